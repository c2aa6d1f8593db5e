import type { ExpoConfig } from 'expo/config';
import { APPLICATION, SHARED_PAGES } from './scripts/appLinks.cjs';

const edition = process.env.EXPO_PUBLIC_EDITION === 'nuvo' ? 'nuvo' : 'vesk';
const names = { vesk: 'VESKARA', nuvo: 'VELMORA NUVO' };

/** The server is this machine's own, which no certificate vouches for. Any other is spoken to over the secure scheme. */
const isLocal = /^(http:|$)/i.test(process.env.EXPO_PUBLIC_BASE_URL?.trim() ?? '');

const siteHost = process.env.EXPO_PUBLIC_SITE_URL?.trim().replace(/^https?:\/\/|[:/].*$/gi, '');

/** The face of the stories, which the browser gets from `readingFace.web.ts`. */
const READING_FONTS = [
  { weight: 400, name: '400Regular/Literata_400Regular' },
  { weight: 700, name: '700Bold/Literata_700Bold' },
  { weight: 400, name: '400Regular_Italic/Literata_400Regular_Italic', style: 'italic' as const },
  { weight: 700, name: '700Bold_Italic/Literata_700Bold_Italic', style: 'italic' as const },
].map(({ name, ...look }) => ({ ...look, path: `./node_modules/@expo-google-fonts/literata/${name}.ttf` }));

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
    package: APPLICATION,
    adaptiveIcon: {
      foregroundImage: './assets/vesk/launcher.png',
      backgroundImage: './assets/vesk/launcherGround.png',
    },
    softwareKeyboardLayoutMode: 'resize',
    // Packages ask for these; nothing here lies over other applications or plans a notification.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.RECEIVE_BOOT_COMPLETED'],
    intentFilters: siteHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: SHARED_PAGES.map(pathPrefix => ({ scheme: 'https', host: siteHost, pathPrefix })),
          },
        ]
      : [],
  },
  ios: {
    bundleIdentifier: APPLICATION,
    supportsTablet: true,
    associatedDomains: siteHost ? [`applinks:${siteHost}`] : [],
  },
  web: { output: 'single', bundler: 'metro', favicon: './assets/favicon.png' },
  plugins: [
    ['expo-router', { asyncRoutes: { web: true, default: false } }],
    // Music and narration go on with the screen off; nothing here records.
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false, cameraPermission: false }],
    ['expo-build-properties', { android: { usesCleartextTraffic: isLocal } }],
    [
      'expo-font',
      {
        android: { fonts: [{ fontFamily: 'Literata', fontDefinitions: READING_FONTS }] },
        ios: { fonts: READING_FONTS.map(({ path }) => path) },
      },
    ],
    // Screens stay as they are laid out, also in Arabic.
    ['expo-localization', { supportsRTL: false }],
    'expo-secure-store',
    ['expo-splash-screen', { backgroundColor: '#1B1134', image: './assets/vesk/splash.png', imageWidth: 200 }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
