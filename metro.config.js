const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('lottie');
// Settings are written into the code: built with other ones, it is other code.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion ?? ''}${JSON.stringify(settings.sort())}`;
module.exports = config;
