/*
 * Sets up i18next: which language is used, where its texts come from, and how numbers and names in
 * them appear. At startup, the detector takes the stored language or else the device's, and
 * i18next fetches its table through the backend defined here. Later loads go through loadTable,
 * which adds the table itself and lets parallel callers share one request. Outside browsers, the
 * full English texts are added on import; in browsers, only a first part is there, and hasEnglish
 * tells when the rest has come.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { getLocales } from 'expo-localization';
import i18n, {
  type BackendModule,
  type FormatFunction,
  type LanguageDetectorAsyncModule,
  type PostProcessorModule,
} from 'i18next';
import { initReactI18next } from 'react-i18next';
import { IS_WEB } from '@/constants/platform';
import { table } from '@/constants/table';
import first from '@/locales/en.first.json';
import { getEnglishTexts } from './allTexts';
import { IS_VESK, withSiteName } from './platform';

export type TranslationTable = { [key: string]: string | TranslationTable | TranslationTable[] };
/**
 * A table comes either bare or as the default export of an imported module, and unwrap accepts
 * both. A table must therefore not have a top-level key named "default".
 */
type Loaded = TranslationTable | { default: TranslationTable };

const STORAGE_KEY = '@app_language';
const NAMESPACE = 'translation';

/**
 * The keys are the supported languages. Each import sits in its own function, so a table is loaded
 * only when its language is needed.
 */
const LOADERS: Record<string, () => Loaded | Promise<Loaded>> = table({
  en: getEnglishTexts,
  es: () => import('@/locales/es.json'),
  ms: () => import('@/locales/ms.json'),
  'zh-Hans': () => import('@/locales/zh-Hans.json'),
  'zh-Hant': () => import('@/locales/zh-Hant.json'),
  id: () => import('@/locales/id.json'),
  ja: () => import('@/locales/ja.json'),
  th: () => import('@/locales/th.json'),
  vi: () => import('@/locales/vi.json'),
  ko: () => import('@/locales/ko.json'),
  pt: () => import('@/locales/pt.json'),
  'pt-BR': () => import('@/locales/pt-BR.json'),
  ru: () => import('@/locales/ru.json'),
  de: () => import('@/locales/de.json'),
  fr: () => import('@/locales/fr.json'),
  tr: () => import('@/locales/tr.json'),
  it: () => import('@/locales/it.json'),
  ar: () => import('@/locales/ar.json'),
});

/**
 * Checks own keys only, so that a stored value such as "toString" doesn't pass as a language.
 */
const isSupported = (code: string | null): code is string => code !== null && Object.hasOwn(LOADERS, code);

const unwrap = (loaded: Loaded) => ('default' in loaded ? loaded.default : loaded) as TranslationTable;

export const getDeviceLocale = () =>
  getLocales()[0]?.languageTag ?? Intl.DateTimeFormat().resolvedOptions().locale ?? 'en';

const CHINESE_REGIONS: Record<string, string> = table({
  'zh-CN': 'zh-Hans',
  'zh-SG': 'zh-Hans',
  'zh-TW': 'zh-Hant',
  'zh-HK': 'zh-Hant',
  'zh-MO': 'zh-Hant',
});

/**
 * Maps a device's language tag to a key of LOADERS. For example, zh-TW is found in the region
 * table, zh-Hant-MY isn't but names its script, and plain zh becomes zh-Hans. Other languages lose
 * their region: es-419 becomes es, and nl-NL becomes en because nl has no table.
 */
export function normalizeLocale(tag: string) {
  if (tag.startsWith('zh')) {
    return CHINESE_REGIONS[tag] ?? (tag.includes('Hant') && !tag.includes('Hans') ? 'zh-Hant' : 'zh-Hans');
  }
  // Must come before the region is cut off, which would turn it into pt.
  if (tag === 'pt-BR') return tag;
  const language = tag.replace(/-.*/, '');
  return isSupported(language) ? language : 'en';
}

/**
 * Set when storage fails during detection, so that the following cacheUserLanguage call doesn't
 * save the makeshift English over the user's real choice. That call clears it, so choosing English
 * later is stored as usual.
 */
let temporaryLanguage: string | undefined;

const detector: LanguageDetectorAsyncModule = {
  type: 'languageDetector',
  async: true,
  async detect() {
    try {
      const stored = await AsyncStorage.getItem(STORAGE_KEY);
      if (isSupported(stored)) return stored;
      const detected = normalizeLocale(getDeviceLocale());
      await AsyncStorage.setItem(STORAGE_KEY, detected);
      return detected;
    } catch {
      temporaryLanguage = 'en';
      return temporaryLanguage;
    }
  },
  async cacheUserLanguage(code) {
    const keep = code === temporaryLanguage;
    temporaryLanguage = undefined;
    if (keep) return;
    try {
      await AsyncStorage.setItem(STORAGE_KEY, code);
    } catch (error) {
      console.error('Error caching language:', error);
    }
  },
};

const tables: BackendModule = {
  type: 'backend',
  init() {},
  async read(language, namespace) {
    return isSupported(language) && namespace === NAMESPACE ? unwrap(await LOADERS[language]!()) : {};
  },
};

const siteName: PostProcessorModule = {
  type: 'postProcessor',
  name: 'siteName',
  // A call may ask for another language than the current one, so its own lng option comes first.
  process: (text, _key, options, translator) =>
    withSiteName(text, options.lng ?? translator?.language ?? i18n.language ?? ''),
};

/**
 * Separators follow the language, but digits stay 0 to 9 even where a locale, such as some Arabic
 * ones, would use others.
 */
export const groupDigits = (value: number, language: string | undefined) =>
  value.toLocaleString(language, { numberingSystem: 'latn' });

/**
 * Adds thousands separators. Numbers that aren't counts get them only from 10,000, because smaller ones may be years.
 */
const grouped: FormatFunction = (value, _format, language, options) =>
  typeof value === 'number' && Math.abs(value) >= (options?.interpolationkey === 'count' ? 1000 : 10_000)
    ? groupDigits(value, language)
    : value;

/**
 * The en bundle exists from the start with the first texts only, so its presence doesn't show
 * whether English is complete.
 */
let hasEnglish = false;

/**
 * A table that loaded but is empty counts as no texts, which makes loadTexts fetch English as
 * well.
 */
const hasOwnTexts = (code: string) =>
  code === 'en' ? hasEnglish : Object.keys(i18n.getResourceBundle(code, NAMESPACE) ?? {}).length > 0;

export const areAllTextsLoaded = () => hasEnglish || (i18n.isInitialized && hasOwnTexts(i18n.language));

const started = i18n
  .use(detector)
  .use(tables)
  .use(siteName)
  .use(initReactI18next)
  .init({
    resources: { en: { [NAMESPACE]: first } },
    partialBundledLanguages: true,
    fallbackLng: 'en',
    // Regional languages such as Brazilian Portuguese have complete translations, so their base language isn't loaded.
    load: 'currentOnly',
    showSupportNotice: false,
    ns: NAMESPACE,
    defaultNS: NAMESPACE,
    interpolation: { escapeValue: false, alwaysFormat: true, format: grouped },
    // While translations load, missing texts are empty instead of showing their key. A key with spaces is the text
    // itself and is shown.
    parseMissingKeyHandler(key, fallback) {
      if (fallback !== undefined) return fallback;
      // Once English is complete, a key still missing exists nowhere, so the key itself is shown.
      if (hasEnglish || key.includes(' ')) return key;
      // English texts are shown where a translation is missing.
      if (areAllTextsLoaded()) loadTable('en').catch(() => {});
      return '';
    },
    postProcess: IS_VESK ? [siteName.name] : [],
    react: { useSuspense: false, bindI18nStore: 'added' },
  });

function addTable(code: string, loaded: Loaded) {
  // Set before the bundle is added, because adding it emits "added" at once, and listeners such as
  // nameLanguage already read this flag.
  if (code === 'en') hasEnglish = true;
  i18n.addResourceBundle(code, NAMESPACE, unwrap(loaded), true, true);
}
if (!IS_WEB) addTable('en', getEnglishTexts() as Loaded);

const loadingTables = new Map<string, Promise<void>>();

export const isLocaleLoaded = (code: string) => i18n.hasResourceBundle(code, NAMESPACE);

const isThere = (code: string) => (code === 'en' ? hasEnglish : isLocaleLoaded(code));

async function loadTable(code: string) {
  if (isThere(code) || !isSupported(code)) return;
  const pending = loadingTables.get(code);
  if (pending) return pending;
  // The async wrapper turns an error thrown directly by a loader into a rejection. Nothing is
  // awaited between the lookup above and the set below, so two callers can't both start a load.
  const coming = (async () => addTable(code, await LOADERS[code]!()))();
  loadingTables.set(code, coming);
  try {
    await coming;
  } finally {
    // Also runs after a failure, so that the next call tries again instead of receiving the old
    // rejection.
    loadingTables.delete(code);
  }
}

async function loadTexts(code: string) {
  await loadTable(code);
  if (!hasOwnTexts(code)) await loadTable('en');
}

/** Loads the texts that the first screen doesn't need. Await this before using texts outside of components. */
export async function loadAllTexts() {
  if (areAllTextsLoaded()) return;
  // Until initialization ends, i18n.language isn't known.
  await started;
  await loadTexts(i18n.language);
}

/** Returns whether a language's texts are loaded; if not, starts loading them. */
export function ensureLocaleLoaded(code: string) {
  if (!isSupported(code)) return false;
  if (isLocaleLoaded(code)) return true;
  // On failure, texts in the fallback language are shown.
  loadTable(code).catch(() => {});
  return false;
}

/** Rejects without changing the language if its texts can't be loaded. */
export async function changeLanguage(code: string) {
  await loadTexts(code);
  await i18n.changeLanguage(code);
}

/** Screen readers, upper case and line breaks depend on the page's language attribute. */
function nameLanguage() {
  // While a language has no texts of its own, the page shows English, and the attribute must say
  // so. It is updated on both events below, since either the language or its texts may arrive
  // last.
  if (i18n.language) document.documentElement.lang = hasOwnTexts(i18n.language) ? i18n.language : 'en';
}
// Web code may also be rendered on a server, where there is no document.
if (IS_WEB && typeof document !== 'undefined') {
  i18n.on('languageChanged', nameLanguage);
  i18n.store.on('added', nameLanguage);
}

/**
 * The current language stays active; the device's language is detected again at the next start.
 */
export async function clearCachedLanguage() {
  try {
    await AsyncStorage.removeItem(STORAGE_KEY);
  } catch (error) {
    console.error('Error clearing cached language:', error);
  }
}

/**
 * Returns null both when nothing is stored and when reading fails. The code isn't checked against
 * the supported languages.
 */
export async function getCachedLanguage() {
  try {
    return await AsyncStorage.getItem(STORAGE_KEY);
  } catch (error) {
    console.error('Error getting cached language:', error);
    return null;
  }
}

export { i18n };
export default i18n;
