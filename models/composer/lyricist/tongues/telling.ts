import { upperFirst } from '../../../language/pronouns';
/** What a wish in another language tells, in sentences of that language. */
export interface Told {
  hero?: Hero;
  said: Said[];
  /** Where nothing is told: what it is about, with all that is said of it. */
  topic?: string;
  /** How old somebody gets. */
  age?: number;
}

export interface Hero {
  /** "Mein kleiner Sohn Emil": as a sentence begins with it. */
  text: string;
  /** What a chorus calls: "Emil". */
  call: string;
  he: 'he' | 'she' | 'it' | 'they';
  /** Somebody's own: "my", "our". */
  isOwn: boolean;
  /** "A woman", "two friends": nobody that the singer knows. */
  isStranger: boolean;
  hasName: boolean;
  /** No flat, and no weather. */
  isSomebody: boolean;
}

/** One thing that is told, as it is said of them, and to them. */
export interface Said {
  of: string;
  to: string;
  /** Whether it is the hero who does it. */
  isTheirs: boolean;
}

/** A rough count, for lines in languages that are written as they are spoken. */
export const beatsIn = (line: string) => (line.toLowerCase().match(/[aeiouyäöüáéíóúàâèêëîïôûœ]+/gu) ?? []).length;

const NBSP = '\u00a0';
/** What stands in quotes is one name. */
export const quoted = (text: string) =>
  text.replace(/[„“”"«»]([^„“”"«»]{2,60})[„“”"«»]/g, (_, name: string) => name.trim().replaceAll(' ', NBSP));
export const unquoted = (text: string) => text.replaceAll(NBSP, ' ');

/** A long sentence in two lines, cut before a word that opens something new. */
export function inLines(sentence: string, joints: RegExp, longest = 13): string[] {
  const words = sentence.split(' ');
  const whole = beatsIn(sentence);
  if (whole <= longest) return [sentence];
  const cuts = words
    .map((word, at) => ({
      at,
      isJoint: joints.test(word),
      off: Math.abs(beatsIn(words.slice(0, at).join(' ')) - whole / 2),
    }))
    .filter(({ at, isJoint }) => isJoint && at > 1 && at < words.length - 1 && !joints.test(words[at - 1]!))
    .sort((a, b) => a.off - b.off);
  const at = cuts[0]?.at;
  if (!at || cuts[0]!.off > whole / 3) return [sentence];
  return [
    words.slice(0, at).join(' ').replace(/,$/, ''),
    ...inLines(upperFirst(words.slice(at).join(' ')), joints, longest),
  ];
}
