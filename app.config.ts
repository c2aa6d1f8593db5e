/*
 * Builds the Expo configuration from three public environment variables and exports it. The
 * edition picks the display name, while the slug, scheme, package and icons are the same for both
 * editions. The base URL decides whether Android may send unencrypted traffic, and the site URL is
 * cut down to a host that feeds the links of both Android and iOS. These values are computed when
 * the configuration is evaluated, so changing a variable later has no effect on a finished native
 * build.
 */
import type { ExpoConfig } from 'expo/config';
import { APPLICATION, SHARED_PAGES } from './scripts/appLinks.cjs';

/**
 * A missing or misspelt value falls back to `vesk`; the comparison is exact, so `Nuvo` gives
 * `vesk` too.
 */
const edition = process.env.EXPO_PUBLIC_EDITION === 'nuvo' ? 'nuvo' : 'vesk';
const names = { vesk: 'VESKARA', nuvo: 'VELMORA NUVO' };

/** Only the local server is reached without HTTPS, because it has no certificate. */
const isLocal = /^(http:|$)/i.test(process.env.EXPO_PUBLIC_BASE_URL?.trim() ?? '');

const siteHost = process.env.EXPO_PUBLIC_SITE_URL?.trim().replace(/^https?:\/\/|[:/].*$/gi, '');

/** Fonts of the story text; browsers load them through `readingFace.web.ts`. */
const READING_FONTS = [
  { weight: 400, name: '400Regular/Literata_400Regular' },
  { weight: 700, name: '700Bold/Literata_700Bold' },
  { weight: 400, name: '400Regular_Italic/Literata_400Regular_Italic', style: 'italic' as const },
  { weight: 700, name: '700Bold_Italic/Literata_700Bold_Italic', style: 'italic' as const },
].map(({ name, ...look }) => ({ ...look, path: `./node_modules/@expo-google-fonts/literata/${name}.ttf` }));

/**
 * Without a site host, the intent filters and associated domains are empty lists, so no web links
 * are claimed. Android gets the fonts as one family with weights and styles, iOS just their file
 * paths.
 */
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
    // Some packages request these permissions, but the application doesn't need them.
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
    // Audio continues with the screen off. The application never records through this package.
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
    // The layout is left-to-right in all languages, including Arabic.
    ['expo-localization', { supportsRTL: false }],
    'expo-secure-store',
    ['expo-splash-screen', { backgroundColor: '#1B1134', image: './assets/vesk/splash.png', imageWidth: 200 }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
