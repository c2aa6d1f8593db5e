import { ensureLocaleLoaded, i18n } from '@/config/i18n';
import { toSecondPerson } from './secondPerson';

const valueAt = (record: unknown, path: string) =>
  path.split('.').reduce<unknown>((value, key) => (value as Record<string, unknown> | null | undefined)?.[key], record);

/**
 * `field` may be a path; `prefix` names the nested record that contains it. An empty text also counts, because the
 * author left the field empty.
 */
export function getLocalisedField<T = string>(
  record: object | null | undefined,
  field: string,
  prefix = '',
): T | undefined {
  const base = prefix && `${prefix}.`;
  const copies = ['locale.data', 'localeSnapshot.data', `searchFields.${i18n.language}`].map(
    copy => `${copy}.${field}`,
  );
  for (const path of [...copies, field]) {
    const value = valueAt(record, base + path);
    if (value !== undefined) return value as T;
  }
}

/** Screen readers need the language to use the right voice. */
export const textLanguageProps = (language: string | undefined): object => ({
  lang: language,
  accessibilityLanguage: language,
});

export const languageOfRecord = (record: { languageCode?: string; locale?: unknown; localeSnapshot?: unknown }) =>
  valueAt(record, 'locale.data') || valueAt(record, 'localeSnapshot.data') ? i18n.language : record.languageCode;

type Player = { defaultCharacter?: { name?: string } | null } | null | undefined;

function nameOfPlayer(user: Player, language: string | undefined) {
  if (user?.defaultCharacter?.name) return user.defaultCharacter.name;
  const key = 'leaderboard.you';
  const known = language && ensureLocaleLoaded(language) && i18n.exists(key, { lng: language, fallbackLng: false });
  return i18n.t(key, known ? { lng: language } : {});
}

function fillNames(text: string, names: Record<string, string | undefined>, write: (name: string) => string) {
  return text.replace(/\{\{(user|char)\}\}/g, (placeholder, who) => {
    const name = names[who];
    return name === undefined ? placeholder : write(name);
  });
}

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
const escapeMarkup = (text: string) => text.replace(/[&<>"']/g, character => ENTITIES[character]!);

const replacer =
  (write: (name: string) => string) =>
  <T extends string | null | undefined>(text: T, user?: Player, character?: object | null, language?: string) => {
    type Filled = T extends string ? string : string | undefined;
    if (!text?.includes('{{')) return text as string as Filled;
    const isSpokenTo = !user?.defaultCharacter?.name && /^en\b/.test(language ?? i18n.language);
    const names = {
      user: isSpokenTo ? undefined : nameOfPlayer(user, language),
      char: character ? getLocalisedField<string>(character, 'name') : undefined,
    };
    return fillNames(isSpokenTo ? toSecondPerson(text, write) : text, names, write) as Filled;
  };

/** Replaces "{{user}}" and "{{char}}" in plain text, inputs and prompts. `language` is the language of the text. */
export const replaceUserPlainText = replacer(name => name);

/** Replaces "{{user}}" and "{{char}}" in rich text, with highlighted names. */
export const replaceUser = replacer(name => `<span style="color: orange">${escapeMarkup(name)}</span>`);

export const isValidObjectId = (value: unknown): value is string =>
  typeof value === 'string' && /^[0-9a-f]{24}$/i.test(value);
