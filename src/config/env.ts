/*
 * Gathers the build's environment variables into one read-only object on import, so that other
 * modules read envConfig instead of process.env. Values mostly pass through setting, which trims
 * them and turns blank ones into undefined, or through normalizeOrigin, which also adds a missing
 * scheme and drops trailing slashes. The defaults after those calls therefore apply to blank
 * variables as well as missing ones. Whether a Firebase key is set decides between a real project
 * and the local server.
 */
import { baseUrl, normalizeOrigin, setting } from './origin';

/**
 * Requires each listed name as a key, though its value may be undefined. Forgetting a key in
 * envConfig is thus a compile error, while leaving its variable unset is not.
 */
type Optional<Name extends string> = Readonly<Record<Name, string | undefined>>;

/**
 * URLs and keys of this deployment's services, fixed at build time. Each comes from an `EXPO_PUBLIC_` variable. If it
 * is missing, the local server is used or the service is disabled.
 */
export type EnvConfig = Readonly<{
  env: string;
  /**
   * True only if the trimmed variable is exactly "production"; "prod" or "Production" gives false.
   */
  production: boolean;
  baseUrl: string;
  /**
   * This and streamUrl fall back to baseUrl, so a single server can fill all three roles.
   */
  globalUrl: string | undefined;
  streamUrl: string;
  /**
   * Everything here except emulatorUrl is handed to the Firebase SDK as its project options, so a
   * new field that isn't such an option must be taken out in firebaseApp.ts too.
   */
  firebase: Optional<
    | 'apiKey'
    | 'authDomain'
    | 'projectId'
    | 'storageBucket'
    | 'messagingSenderId'
    | 'appId'
    | 'measurementId'
    | 'vapidKey'
    | 'databaseURL'
    /** URL of an emulator that replaces the identity and document services. */
    | 'emulatorUrl'
  >;
  apple: Optional<'clientId' | 'redirectURL'>;
  googleClientIds: Optional<'android' | 'ios' | 'web'>;
  googleAdMod: Optional<'interstitial' | 'rewardedInterstitial' | 'rewarded' | 'appOpen' | 'banner'>;
  /**
   * On unless the variable is exactly "false". It is compared untrimmed, so an unset variable, "0"
   * or "FALSE" leaves it on.
   */
  revenueMonsterEnabled: boolean;
  download: Optional<'google' | 'apple'>;
  recaptchaSiteKey: string | undefined;
  turnstileSiteKey: string | undefined;
  /** Address for crash reports; without it, they are dropped. */
  crashReportUrl: string | undefined;
  /** The platform's own referral code, which is ignored in links. */
  ignoredReferralCode: string | undefined;
  /** Model ID for previews of new voices; by default, the server chooses the model. */
  previewSpeechModelId: string | undefined;
  /** External forms for creators; links to missing ones are hidden. */
  forms: Optional<'contest' | 'verification'>;
  help: Optional<'email' | 'whatsapp' | 'facebook' | 'instagram' | 'facebookUrl' | 'instagramUrl' | 'whatsappUrl'>;
}>;

const env = setting(process.env.EXPO_PUBLIC_ENV) ?? 'local';
/**
 * Without a key, the API key becomes "local", the auth domain "localhost" and the emulator URL
 * baseUrl. With one, the last two stay undefined unless they are set themselves, so a real project
 * is not sent to an emulator by default.
 */
const firebaseKey = setting(process.env.EXPO_PUBLIC_FIREBASE_API_KEY);

/**
 * Each variable is written out as process.env.NAME because Expo replaces just such literal
 * accesses in the bundle; a name computed at run time would not be found there.
 */
const envConfig: EnvConfig = {
  env,
  production: env === 'production',
  baseUrl,
  globalUrl: normalizeOrigin(process.env.EXPO_PUBLIC_GLOBAL_URL) ?? baseUrl,
  streamUrl: normalizeOrigin(process.env.EXPO_PUBLIC_STREAM_URL) ?? baseUrl,
  firebase: {
    apiKey: firebaseKey ?? 'local',
    authDomain: setting(process.env.EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN) ?? (firebaseKey ? undefined : 'localhost'),
    projectId: setting(process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID) ?? 'veskara-local',
    storageBucket: setting(process.env.EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET),
    messagingSenderId: setting(process.env.EXPO_PUBLIC_FIREBASE_MESSAGING_SENDER_ID),
    appId: setting(process.env.EXPO_PUBLIC_FIREBASE_APP_ID),
    measurementId: setting(process.env.EXPO_PUBLIC_FIREBASE_MEASUREMENT_ID),
    vapidKey: setting(process.env.EXPO_PUBLIC_FIREBASE_VAPID_KEY),
    databaseURL: process.env.EXPO_PUBLIC_FIREBASE_DATABASE_URL ?? '',
    emulatorUrl: normalizeOrigin(process.env.EXPO_PUBLIC_FIREBASE_EMULATOR_URL) ?? (firebaseKey ? undefined : baseUrl),
  },
  apple: {
    clientId: setting(process.env.EXPO_PUBLIC_APPLE_CLIENT_ID),
    redirectURL: setting(process.env.EXPO_PUBLIC_APPLE_REDIRECT_URL),
  },
  googleClientIds: {
    android: setting(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_ANDROID),
    ios: setting(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS),
    web: setting(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB),
  },
  googleAdMod: {
    interstitial: setting(process.env.EXPO_PUBLIC_AD_INTERSTITIAL),
    rewardedInterstitial: setting(process.env.EXPO_PUBLIC_AD_REWARDED_INTERSTITIAL),
    rewarded: setting(process.env.EXPO_PUBLIC_AD_REWARDED),
    appOpen: setting(process.env.EXPO_PUBLIC_AD_APP_OPEN),
    banner: setting(process.env.EXPO_PUBLIC_AD_BANNER),
  },
  revenueMonsterEnabled: process.env.EXPO_PUBLIC_REVENUE_MONSTER_ENABLED !== 'false',
  download: {
    google: setting(process.env.EXPO_PUBLIC_DOWNLOAD_GOOGLE),
    apple: setting(process.env.EXPO_PUBLIC_DOWNLOAD_APPLE),
  },
  recaptchaSiteKey: setting(process.env.EXPO_PUBLIC_RECAPTCHA_SITE_KEY),
  turnstileSiteKey: setting(process.env.EXPO_PUBLIC_TURNSTILE_SITE_KEY),
  crashReportUrl: setting(process.env.EXPO_PUBLIC_CRASH_REPORT_URL),
  ignoredReferralCode: setting(process.env.EXPO_PUBLIC_IGNORED_REFERRAL_CODE),
  previewSpeechModelId: setting(process.env.EXPO_PUBLIC_PREVIEW_SPEECH_MODEL),
  forms: {
    contest: setting(process.env.EXPO_PUBLIC_CONTEST_FORM_URL),
    verification: setting(process.env.EXPO_PUBLIC_VERIFICATION_FORM_URL),
  },
  help: {
    email: setting(process.env.EXPO_PUBLIC_HELP_EMAIL) ?? 'support@veskara.example',
    whatsapp: setting(process.env.EXPO_PUBLIC_HELP_WHATSAPP),
    facebook: setting(process.env.EXPO_PUBLIC_HELP_FACEBOOK),
    instagram: setting(process.env.EXPO_PUBLIC_HELP_INSTAGRAM),
    facebookUrl: setting(process.env.EXPO_PUBLIC_HELP_FACEBOOK_URL),
    instagramUrl: setting(process.env.EXPO_PUBLIC_HELP_INSTAGRAM_URL),
    whatsappUrl: setting(process.env.EXPO_PUBLIC_HELP_WHATSAPP_URL),
  },
};

export default envConfig;
