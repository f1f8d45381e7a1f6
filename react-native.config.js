module.exports = {
  dependencies: {
    // Only Android uses this package. Its iOS code can request "Always" location access, which the insurer would have
    // to justify to the App Store.
    '@react-native-community/geolocation': { platforms: { ios: null } },
  },
};
