/*
 * Turns a character from outside the sample stories into the shape of a sample character, with
 * stock gestures and, if a description gives a sentence, one answer about the past.
 */
import type { Character } from '@/types/character';
import type { SampleCharacter } from '../../world/story';
import { narrationNameOf } from './names';

/**
 * Tags and formatting signs go first. Text without a closing mark gives an empty string, and then
 * `knows` stays empty.
 */
const firstSentence = (text = '') =>
  /^[\s\S]*?[.!?…](?=\s|$)/.exec(text.replace(/<[^<>]+>|[*_#>]/g, '').trim())?.[0] ?? '';

export function convertToSampleCharacter(character: Partial<Character> & { _id: string }): SampleCharacter {
  const name = character.name ?? 'Somebody';
  const short = narrationNameOf({ name });
  // The sentence is quoted inside the character's own speech, so its double quotes become single
  // ones.
  const about = firstSentence(character.descriptionSummary || character.description)
    .replaceAll('“', '‘')
    .replaceAll('”', '’');
  return {
    key: character._id,
    name,
    summary: character.descriptionSummary ?? '',
    about: character.description ?? '',
    does: [
      `${short} looks at you a moment longer than the moment needs.`,
      `${short} straightens something that was straight.`,
      `${short} starts a sentence, and keeps it.`,
    ],
    knows: about
      ? {
          'yourself|your story|past': `“What do people say about me?” asks ${short}. “‘${about}’ That’s the short version. I’ve been trying to live up to the long one.”`,
        }
      : {},
  };
}
