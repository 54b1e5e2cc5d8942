/** These call the phone's native half as soon as they run, which no test has. */
const phoneLibraries = /^react-native-(background-geolocation|bluetooth-state-manager)$/;

module.exports = api => {
  // Each module runs when it is first used. Otherwise the app would start by running every
  // component that `react-native` has. Tests need theirs in the order in which they are written.
  const isLazy = api.env('test') ? name => phoneLibraries.test(name) : () => true;
  const lazily = { disableImportExportTransform: false, lazyImports: isLazy };
  return { presets: [['babel-preset-expo', lazily]] };
};
