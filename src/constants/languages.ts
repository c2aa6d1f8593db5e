import { table } from './table';
/** Languages of the interface and of content, each by its native name, in display order. */
export const SUPPORTED_LANGUAGES: Readonly<Record<string, string>> = table({
  en: 'English',
  'zh-Hans': '简体中文',
  'zh-Hant': '繁體中文',
  ms: 'Bahasa Malaysia',
  es: 'Español',
  ja: '日本語',
  ko: '한국어',
  th: 'ภาษาไทย',
  vi: 'Tiếng Việt',
  pt: 'Português',
  'pt-BR': 'Português Brasileiro',
  ru: 'Русский',
  de: 'Deutsch',
  fr: 'Français',
  id: 'Bahasa Indonesia',
  tr: 'Türkçe',
  it: 'Italiano',
  ar: 'العربية',
});

export const SUPPORTED_VOICE_LANGUAGES: Readonly<Record<string, string>> = table({
  en: 'English',
  zh: '中文',
  ja: '日本語',
  ko: '한국어',
  es: 'Español',
  fr: 'Français',
  de: 'Deutsch',
  it: 'Italiano',
  pt: 'Português',
  ru: 'Русский',
  ar: 'العربية',
  tr: 'Türkçe',
  th: 'ภาษาไทย',
  id: 'Bahasa Indonesia',
  ms: 'Bahasa Malaysia',
});

/** Language codes of voices that differ from the interface's code for the same language. */
export const VOICE_LANG_TO_I18N: Readonly<Record<string, string>> = table({ zh: 'zh-Hans' });

export const LANGUAGE_FLAGS: Readonly<Record<string, string>> = table({
  en: '🇺🇸',
  zh: '🇨🇳',
  'zh-Hans': '🇨🇳',
  'zh-Hant': '🇹🇼',
  ms: '🇲🇾',
  es: '🇪🇸',
  ja: '🇯🇵',
  ko: '🇰🇷',
  id: '🇮🇩',
  tl: '🇵🇭',
  th: '🇹🇭',
  vi: '🇻🇳',
  pt: '🇵🇹',
  'pt-BR': '🇧🇷',
  ru: '🇷🇺',
  de: '🇩🇪',
  fr: '🇫🇷',
  tr: '🇹🇷',
  it: '🇮🇹',
  ar: '🇸🇦',
});
