const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Textures of 3D models have their own extensions, because the renderer reads them and not the platform.
config.resolver.assetExts.push('lottie', 'glb', 'xpng', 'xjpg');
// The settings are compiled into the code, so each combination needs a cache of its own.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion ?? ''}${JSON.stringify(settings.sort())}`;
module.exports = config;
