import type { Call } from '../kit/area';
import { ApiError } from '../kit/errors';

interface Words {
  text: string;
  language?: string;
  /** The same in other languages, as far as anybody knows. */
  known?: Record<string, string>;
}

/** What somebody has written, in the language of whoever reads it. Unless it came with a translation, a model makes it. */
export async function translated(
  { teller }: Pick<Call, 'teller'>,
  { text, language, known = {} }: Words,
  lang: string,
) {
  if (language === lang) return { sameLanguage: true };
  if (Object.hasOwn(known, lang)) return { content: known[lang] };
  if (!teller.translate) throw new ApiError(501, 'There is no translation of this yet.');
  return { content: await teller.translate(text, lang) };
}
