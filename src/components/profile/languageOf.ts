import { normalizeLocale } from '@/config/i18n';

/** The name of a language, whatever form its code has; one without a name speaks for itself. */
export function languageOf(code: string, names: Readonly<Record<string, string>>) {
  const known = code.startsWith('zh') ? normalizeLocale(code) : names[code] ? code : code.replace(/-.*/, '');
  return names[known] ?? code;
}
