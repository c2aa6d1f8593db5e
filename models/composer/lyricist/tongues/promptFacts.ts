import { upperFirst } from '../../../language/pronouns';
/** The facts of a prompt, as sentences in its own language. */
export interface ForeignPromptFacts {
  hero?: ForeignSongSubject;
  said: ForeignFact[];
  /** The topic with its description, for prompts without facts. */
  topic?: string;
  /** The new age on a birthday. */
  age?: number;
}

export interface ForeignSongSubject {
  /** As the beginning of a sentence: "Mein kleiner Sohn Emil". */
  text: string;
  /** The name for the chorus: "Emil". */
  call: string;
  he: 'he' | 'she' | 'it' | 'they';
  /** The phrase contains "my" or "our". */
  isOwn: boolean;
  /** An unknown person, such as "a woman" or "two friends". */
  isStranger: boolean;
  hasName: boolean;
  /** A person or an animal, not a thing. */
  isSomebody: boolean;
}

/** A fact about the person, in the third and in the second person. */
export interface ForeignFact {
  of: string;
  to: string;
  /** The main person is the subject. */
  isTheirs: boolean;
}

/** Roughly counts syllables by their vowels. */
export const estimateSyllables = (line: string) =>
  (line.toLowerCase().match(/[aeiouyäöüáéíóúàâèêëîïôûœ]+/gu) ?? []).length;

const NBSP = '\u00a0';
/** Joins quoted text with non-breaking spaces, because it is one name. */
export const protectQuotedSpaces = (text: string) =>
  text.replace(/[„“”"«»]([^„“”"«»]{2,60})[„“”"«»]/g, (_, name: string) => name.trim().replaceAll(' ', NBSP));
export const restoreQuotedSpaces = (text: string) => text.replaceAll(NBSP, ' ');

/** Splits a long sentence into two lines, before a conjunction. */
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
