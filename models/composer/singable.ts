/*
 * Blocks songs in languages that the voice cannot sing, by throwing a bad request error before any
 * result is returned. Lyrics are judged by their own text, whereas a prompt is judged by the
 * language that it asks for, if it names one.
 */
import { badRequest } from '../../kit/errors';
import { detectMessageLanguage } from '../language/detectMessageLanguage';
import { lyricsLanguageForPrompt, SINGABLE_LANGUAGES } from './songLanguages';

const refusal = () =>
  badRequest(
    'Songs can only be sung in English, German, Spanish and French. You can create this one without lyrics. You were not charged.',
  );

export function requireSingableLanguage(lyrics: string) {
  const letters = lyrics.match(/\p{L}/gu) ?? [];
  const known = letters.filter(letter => /\p{Script=Latin}/u.test(letter)).length;
  // An undetected language passes as English, so the share of Latin letters is a second test: 3 of
  // 8 letters is refused (6 < 8), 4 of 8 passes, and so does a text without letters.
  if (!SINGABLE_LANGUAGES.includes(detectMessageLanguage(lyrics) ?? 'en') || known * 2 < letters.length)
    throw refusal();
}

export function requireSupportedPromptLanguage(prompt: string) {
  if (!SINGABLE_LANGUAGES.includes(lyricsLanguageForPrompt(prompt))) throw refusal();
}
