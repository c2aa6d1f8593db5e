import { normalizeLocale } from '@/config/i18n';

/** Name of a language, for different forms of its code; unknown languages return their own name. */
export function findLanguageName(code: string, names: Readonly<Record<string, string>>) {
  const known = code.startsWith('zh') ? normalizeLocale(code) : names[code] ? code : code.replace(/-.*/, '');
  return names[known] ?? code;
}
