const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const project = resolve(__dirname, '../../..');
config.watchFolders = [resolve(project, 'node_modules')];
config.resolver.nodeModulesPaths = [resolve(project, 'node_modules')];

module.exports = config;
