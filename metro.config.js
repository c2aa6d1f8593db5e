const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The pictures of the 3D models are read by the renderer, not by the platform: their names keep them from it.
config.resolver.assetExts.push('lottie', 'glb', 'xpng', 'xjpg');
// Settings are written into the code: built with other ones, it is other code.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion ?? ''}${JSON.stringify(settings.sort())}`;
module.exports = config;
