import AsyncStorage from '@react-native-async-storage/async-storage';
import { getLocales } from 'expo-localization';
import i18n, { type BackendModule, type LanguageDetectorAsyncModule, type PostProcessorModule } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { IS_WEB } from '@/constants/platform';
import first from '@/locales/en.first.json';
import { allTexts } from './allTexts';
import { IS_VESK, withSiteName } from './platform';

export type TranslationTable = { [key: string]: string | TranslationTable | TranslationTable[] };
type Loaded = TranslationTable | { default: TranslationTable };

const STORAGE_KEY = '@app_language';
const NAMESPACE = 'translation';

const LOADERS: Record<string, () => Loaded | Promise<Loaded>> = {
  en: allTexts,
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
};

/** The languages of the interface. Their names stand with the constants. */

const isSupported = (code: string | null): code is string => code !== null && Object.hasOwn(LOADERS, code);

const unwrap = (loaded: Loaded) => ('default' in loaded ? loaded.default : loaded) as TranslationTable;

export const getDeviceLocale = () =>
  getLocales()[0]?.languageTag ?? Intl.DateTimeFormat().resolvedOptions().locale ?? 'en';

const CHINESE_REGIONS: Record<string, string> = {
  'zh-CN': 'zh-Hans',
  'zh-SG': 'zh-Hans',
  'zh-TW': 'zh-Hant',
  'zh-HK': 'zh-Hant',
  'zh-MO': 'zh-Hant',
};

/** The supported language nearest to a device's language tag. */
export function normalizeLocale(tag: string) {
  if (tag.startsWith('zh')) {
    return CHINESE_REGIONS[tag] ?? (tag.includes('Hant') && !tag.includes('Hans') ? 'zh-Hant' : 'zh-Hans');
  }
  if (tag === 'pt-BR') return tag;
  const language = tag.replace(/-.*/, '');
  return isSupported(language) ? language : 'en';
}

/** The language for this run only, where the stored choice could not be read. */
let unsaved: string | undefined;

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
      unsaved = 'en';
      return unsaved;
    }
  },
  async cacheUserLanguage(code) {
    const keep = code === unsaved;
    unsaved = undefined;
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
    if (!isSupported(language) || namespace !== NAMESPACE) return {};
    return unwrap(await LOADERS[language]!());
  },
};

const siteName: PostProcessorModule = {
  type: 'postProcessor',
  name: 'siteName',
  process: (text, _key, options, translator) =>
    withSiteName(text, options.lng ?? translator?.language ?? i18n.language ?? ''),
};

let isComplete = false;

i18n
  .use(detector)
  .use(tables)
  .use(siteName)
  .use(initReactI18next)
  .init({
    resources: { en: { [NAMESPACE]: first } },
    partialBundledLanguages: true,
    fallbackLng: 'en',
    showSupportNotice: false,
    ns: NAMESPACE,
    defaultNS: NAMESPACE,
    interpolation: { escapeValue: false },
    // Words that are still on their way leave their place empty: a key is for developers.
    // What has spaces is no key but the words themselves.
    parseMissingKeyHandler: (key, fallback) => fallback ?? (isComplete || key.includes(' ') ? key : ''),
    postProcess: IS_VESK ? [siteName.name] : [],
    react: { useSuspense: false, bindI18nStore: 'added' },
  });

function addTexts(texts: TranslationTable) {
  i18n.addResourceBundle('en', NAMESPACE, texts, true, true);
  isComplete = true;
}

export const hasAllTexts = () => isComplete;

/** Brings in what the first screen does without. Whoever must not be without words waits for this. */
export async function loadAllTexts() {
  if (!isComplete) addTexts(await allTexts());
}
if (!IS_WEB) addTexts(allTexts());

const loading = new Set<string>();

export const isLocaleLoaded = (code: string) => i18n.hasResourceBundle(code, NAMESPACE);

/** Whether a language's texts are at hand now; when they are not, this fetches them for a later call. */
export function ensureLocaleLoaded(code: string) {
  if (!isSupported(code)) return false;
  if (isLocaleLoaded(code)) return true;
  const add = (loaded: Loaded) => i18n.addResourceBundle(code, NAMESPACE, unwrap(loaded), true, true);
  try {
    if (loading.has(code)) return false;
    const loaded = LOADERS[code]!();
    if (!(loaded instanceof Promise)) {
      add(loaded);
      return true;
    }
    loading.add(code);
    loaded
      .then(add)
      .catch(() => {})
      .finally(() => loading.delete(code));
  } catch {
    // The texts of another language stand in.
  }
  return false;
}

export async function changeLanguage(code: string) {
  try {
    await i18n.changeLanguage(code);
    await AsyncStorage.setItem(STORAGE_KEY, code);
  } catch (error) {
    console.error('Error changing language:', error);
  }
}

export async function clearCachedLanguage() {
  try {
    await AsyncStorage.removeItem(STORAGE_KEY);
  } catch (error) {
    console.error('Error clearing cached language:', error);
  }
}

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
