import { normalizeLocale } from '@/config/i18n';

/** The code may contain a region, such as "pt-BR"; unknown codes are returned unchanged. */
export function findLanguageName(code: string, names: Readonly<Record<string, string>>) {
  const known = code.startsWith('zh') ? normalizeLocale(code) : names[code] ? code : code.replace(/-.*/, '');
  return names[known] ?? code;
}
