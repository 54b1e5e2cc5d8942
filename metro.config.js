const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The compiled files contain the settings. With the settings in the cache key, no build reuses
// files that were compiled with other settings.
const publicSettings = Object.entries(process.env).filter(
  ([name]) => name.startsWith('EXPO_PUBLIC_') || name === 'ROUTES',
);
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(publicSettings))
  .update(readFileSync(`${__dirname}/app.config.ts`))
  .digest('hex');

// Loads each module on first use, so that the start only loads what the first screen needs.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// For zxing-wasm, which reads QR codes in the browser.
config.resolver.assetExts.push('wasm');

module.exports = config;
