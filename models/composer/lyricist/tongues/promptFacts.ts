import { upperFirst } from '../../../language/pronouns';
export interface ForeignPromptFacts {
  hero?: ForeignSongSubject;
  said: ForeignFact[];
  /** Topic and its description, for prompts that contain no fact. */
  topic?: string;
  age?: number;
}

export interface ForeignSongSubject {
  /** Words for the person at the beginning of a sentence, such as "Mein kleiner Sohn Emil". */
  text: string;
  /** Name that the chorus uses, such as "Emil". */
  call: string;
  he: 'he' | 'she' | 'it' | 'they';
  /** The prompt says "my" or "our" before the person. */
  isOwn: boolean;
  /** The user doesn't know the person, as in "a woman" or "two friends". */
  isStranger: boolean;
  hasName: boolean;
  /** The song is about a person or an animal, not about a thing. */
  isSomebody: boolean;
}

/** A fact as a sentence in the third person (`of`) and in the second person (`to`). */
export interface ForeignFact {
  of: string;
  to: string;
  /** The subject of the fact is the person whom the song is about. */
  isTheirs: boolean;
}

export const estimateSyllables = (line: string) =>
  (line.toLowerCase().match(/[aeiouyäöüáéíóúàâèêëîïôûœ]+/gu) ?? []).length;

const NBSP = '\u00a0';
/** Replaces spaces in quoted text by non-breaking ones, so that it is treated as one name. */
export const protectQuotedSpaces = (text: string) =>
  text.replace(/[„“”"«»]([^„“”"«»]{2,60})[„“”"«»]/g, (_, name: string) => name.trim().replaceAll(' ', NBSP));
export const restoreQuotedSpaces = (text: string) => text.replaceAll(NBSP, ' ');

export function splitLongSentence(sentence: string, joints: RegExp, longest = 13): string[] {
  const words = sentence.split(' ');
  const whole = estimateSyllables(sentence);
  if (whole <= longest) return [sentence];
  const cuts = words
    .map((word, at) => ({
      at,
      isJoint: joints.test(word),
      off: Math.abs(estimateSyllables(words.slice(0, at).join(' ')) - whole / 2),
    }))
    .filter(({ at, isJoint }) => isJoint && at > 1 && at < words.length - 1 && !joints.test(words[at - 1]!))
    .sort((a, b) => a.off - b.off);
  const at = cuts[0]?.at;
  if (!at || cuts[0]!.off > whole / 3) return [sentence];
  return [
    words.slice(0, at).join(' ').replace(/,$/, ''),
    ...splitLongSentence(upperFirst(words.slice(at).join(' ')), joints, longest),
  ];
}
