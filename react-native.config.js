module.exports = {
  dependencies: {
    // Only Android uses it. Its iOS half could ask for the position at all times, and the App Store would want a reason.
    '@react-native-community/geolocation': { platforms: { ios: null } },
  },
};
