module.exports = {
  dependencies: {
    // The iOS code can request "Always" location access, which the insurer would have to justify to the App Store.
    '@react-native-community/geolocation': { platforms: { ios: null } },
  },
};
