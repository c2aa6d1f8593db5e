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
import { allTexts } from './allTexts';
import { IS_VESK, withSiteName } from './platform';

export type TranslationTable = { [key: string]: string | TranslationTable | TranslationTable[] };
type Loaded = TranslationTable | { default: TranslationTable };

const STORAGE_KEY = '@app_language';
const NAMESPACE = 'translation';

const LOADERS: Record<string, () => Loaded | Promise<Loaded>> = table({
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
});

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
    return isSupported(language) && namespace === NAMESPACE ? unwrap(await LOADERS[language]!()) : {};
  },
};

const siteName: PostProcessorModule = {
  type: 'postProcessor',
  name: 'siteName',
  process: (text, _key, options, translator) =>
    withSiteName(text, options.lng ?? translator?.language ?? i18n.language ?? ''),
};

/** Large numbers are read in groups, as each language has them. What counts nothing may be a measure or a year. */
const grouped: FormatFunction = (value, _format, language, options) =>
  typeof value === 'number' && Math.abs(value) >= (options?.interpolationkey === 'count' ? 1000 : 10_000)
    ? value.toLocaleString(language)
    : value;

let hasEnglish = false;

/** Whether a language does without the English texts. One whose table is still empty speaks English. */
const speaksForItself = (code: string) =>
  code === 'en' ? hasEnglish : Object.keys(i18n.getResourceBundle(code, NAMESPACE) ?? {}).length > 0;

export const hasAllTexts = () => hasEnglish || (i18n.isInitialized && speaksForItself(i18n.language));

const started = i18n
  .use(detector)
  .use(tables)
  .use(siteName)
  .use(initReactI18next)
  .init({
    resources: { en: { [NAMESPACE]: first } },
    partialBundledLanguages: true,
    fallbackLng: 'en',
    // Brazilian Portuguese has a table of its own, and asks for no second one.
    load: 'currentOnly',
    showSupportNotice: false,
    ns: NAMESPACE,
    defaultNS: NAMESPACE,
    interpolation: { escapeValue: false, alwaysFormat: true, format: grouped },
    // Words that are still on their way leave their place empty: a key is for developers.
    // What has spaces is no key but the words themselves.
    parseMissingKeyHandler(key, fallback) {
      if (fallback !== undefined) return fallback;
      if (hasEnglish || key.includes(' ')) return key;
      // A table that lacks a text has English stand in for it.
      if (hasAllTexts()) loadTable('en').catch(() => {});
      return '';
    },
    postProcess: IS_VESK ? [siteName.name] : [],
    react: { useSuspense: false, bindI18nStore: 'added' },
  });

function addTable(code: string, loaded: Loaded) {
  if (code === 'en') hasEnglish = true;
  i18n.addResourceBundle(code, NAMESPACE, unwrap(loaded), true, true);
}
if (!IS_WEB) addTable('en', allTexts() as Loaded);

/** The tables that are on their way. */
const loading = new Map<string, Promise<void>>();

export const isLocaleLoaded = (code: string) => i18n.hasResourceBundle(code, NAMESPACE);

const isThere = (code: string) => (code === 'en' ? hasEnglish : isLocaleLoaded(code));

async function loadTable(code: string) {
  if (isThere(code) || !isSupported(code)) return;
  const pending = loading.get(code);
  if (pending) return pending;
  const coming = (async () => addTable(code, await LOADERS[code]!()))();
  loading.set(code, coming);
  try {
    await coming;
  } finally {
    loading.delete(code);
  }
}

/** The texts of a language, and the English ones for as long as it has none. Fails where they can't be fetched. */
async function loadTexts(code: string) {
  await loadTable(code);
  if (!speaksForItself(code)) await loadTable('en');
}

/** Brings in what the first screen does without. Whoever must not be without words waits for this. */
export async function loadAllTexts() {
  if (hasAllTexts()) return;
  await started;
  await loadTexts(i18n.language);
}

/** Whether a language's texts are at hand now; when they are not, this fetches them for a later call. */
export function ensureLocaleLoaded(code: string) {
  if (!isSupported(code)) return false;
  if (isLocaleLoaded(code)) return true;
  // Without them the texts of another language stand in.
  loadTable(code).catch(() => {});
  return false;
}

/** Changes nothing, and fails, where the language's texts can't be fetched. */
export async function changeLanguage(code: string) {
  await loadTexts(code);
  await i18n.changeLanguage(code);
}

/** A screen reader takes its voice, and the browser its capitals and line breaks, from the language of the page. */
function nameLanguage() {
  if (i18n.language) document.documentElement.lang = speaksForItself(i18n.language) ? i18n.language : 'en';
}
if (IS_WEB && typeof document !== 'undefined') {
  i18n.on('languageChanged', nameLanguage);
  i18n.store.on('added', nameLanguage);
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
