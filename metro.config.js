const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the transformed files: without them in the cache's name an old
// build's settings would come back silently.
const publicSettings = Object.entries(process.env).filter(
  ([name]) => name.startsWith('EXPO_PUBLIC_') || name === 'ROUTES',
);
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(publicSettings))
  .update(readFileSync(`${__dirname}/app.config.ts`))
  .digest('hex');

// A module runs when it is first used, so that the start pays for the first screen only.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The browser's QR code reader.
config.resolver.assetExts.push('wasm');

module.exports = config;
