/** Libraries that call native code as soon as they are loaded, which fails in tests. */
const nativeLibraries = /^react-native-(background-geolocation|bluetooth-state-manager)$/;

module.exports = api => {
  // Loads each import on first use, so that the app starts sooner. Tests depend on the order of their
  // imports, so there only these two are lazy.
  const lazyImports = api.env('test') ? name => nativeLibraries.test(name) : () => true;
  // Without the first option, Metro would transform the imports itself and ignore the second.
  const options = { disableImportExportTransform: false, lazyImports };
  return { presets: [['babel-preset-expo', options]] };
};
