import type { ExpoConfig } from 'expo/config';

const edition = process.env.EXPO_PUBLIC_EDITION === 'nuvo' ? 'nuvo' : 'vesk';
const names = { vesk: 'VESKARA', nuvo: 'VELMORA NUVO' };

const config: ExpoConfig = {
  name: names[edition],
  slug: 'veskara',
  scheme: 'veskara',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'dark',
  backgroundColor: '#1B1134',
  icon: './assets/vesk/icon.png',
  android: {
    package: 'app.veskara',
    adaptiveIcon: {
      foregroundImage: './assets/vesk/launcher.png',
      backgroundImage: './assets/vesk/launcherGround.png',
    },
    softwareKeyboardLayoutMode: 'resize',
  },
  ios: { bundleIdentifier: 'app.veskara', supportsTablet: true },
  web: { output: 'single', bundler: 'metro', favicon: './assets/favicon.png' },
  plugins: [
    ['expo-router', { asyncRoutes: { web: true, default: false } }],
    // Music and narration go on with the screen off; nothing here records.
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false }],
    'expo-font',
    'expo-secure-store',
    ['expo-splash-screen', { backgroundColor: '#1B1134', image: './assets/vesk/splash.png', imageWidth: 200 }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
