import type { Feeling } from '../../art/heads/feelings';
import { pronounIn } from '../../models/language/pronouns';
import { quotationsIn, withoutSpeech } from '../../models/language/quotes';

/** What the faces in a given picture do. It stays as it is, and nobody needs a stage for that. */

export interface Mime {
  feel: Feeling;
  /** Only hers, or only his. */
  she?: boolean;
  /** Parts of the film's time. */
  from: number;
  till: number;
}

/** Faces one after the other, by parts of the time that the deed takes; the last one stays. */
type Course = readonly (readonly [feel: Feeling | undefined, from: number])[];

const held = (feel: Feeling): Course => [[feel, 0.15]];
const SHUT: Course = [
  ['asleep', 0.05],
  [undefined, 0.6],
];
const COURSES: readonly (readonly [RegExp, Course])[] = [
  [/\beyes?\b[^.,;]{0,24}\bopen|\bopen(?:s|ing)?\b[^.,;]{0,16}\beyes?\b|\bw(?:akes?|aking) up\b/i, SHUT],
  [
    /\bclos(?:es?|ing) (?:his|her|their|both) eyes\b|\beyes? (?:slowly )?(?:close|shut)\b|\bfalls? asleep\b/i,
    held('asleep'),
  ],
  [
    /\bblink/i,
    [
      ['asleep', 0.3],
      [undefined, 0.38],
      ['asleep', 0.6],
      [undefined, 0.68],
    ],
  ],
  [
    /\bwink/i,
    [
      ['wink', 0.3],
      [undefined, 0.75],
    ],
  ],
  [/\b(?:laugh|giggl|chuckl|cackl)/i, held('laugh')],
  [/\bsmirk/i, held('smirk')],
  [/\b(?:smil|grin)(?:e?s|ing|e)\b/i, held('grin')],
  [/\b(?:cr(?:y|ies|ying)|weep\w*|sob\w*|tears?)\b/i, held('crying')],
  [/\b(?:gasp|shocked|surpris)|\beyes (?:widen|go wide)/i, held('surprise')],
  [/\b(?:scared|afraid|frightened|terrified|panics?)\b/i, held('fear')],
  [/\b(?:frown|scowl|glare)|\b(?:angry|angrily|furious|mad)\b/i, held('anger')],
  [/\b(?:shout|scream|yell)/i, held('shout')],
  [/\bsing(?:s|ing)?\b/i, held('sing')],
  [/\b(?:sad|sadly|sighs?|sorrow)\b/i, held('sorrow')],
  [/\brais\w{1,3} (?:an?|one|his|her) (?:eye ?)?brows?\b|\blooks? (?:up|away|aside)\b|\bthink/i, held('thinking')],
];
const SPEAKING = /\b(?:says?|speaks?|talks?|tells?|whispers?|mutters?)\b/i;
/** So often lips open in the time that somebody speaks. */
const WORDS = 7;
const spoken: Course = Array.from({ length: 2 * WORDS }, (_, i) => [i % 2 ? undefined : 'grin', i / (2 * WORDS)]);

const courseOf = (told: string) =>
  quotationsIn(told).length || SPEAKING.test(told) ? spoken : COURSES.find(([words]) => words.test(told))?.[1];

/** Before that part of the film the picture is seen as it is, and a loop is back at it after the last. */
const [FIRST, LAST] = [0.1, 0.94];
const BLINK_S = 0.17;
/** Whoever does nothing else is alive. */
const BLINKS = [0.3, 0.72];

/** Nothing, if somebody there does more than that. */
export function mimesIn(
  prompt: string,
  { isLoop, deeds = [] }: { isLoop: boolean; deeds?: readonly string[] },
): Mime[] | undefined {
  if (!isLoop && deeds.some(told => !courseOf(told))) return undefined;
  const parts = (
    quotationsIn(prompt).length ? [prompt] : withoutSpeech(prompt, ' ').split(/[.,;:!?]|\b(?:and|then|while|as)\b/i)
  ).flatMap(told => {
    const course = courseOf(told);
    return course ? [{ course, pronoun: pronounIn(told) }] : [];
  });
  const mimes: Mime[] = [];
  const length = (LAST - FIRST) / parts.length;
  for (const [i, { course, pronoun }] of parts.entries()) {
    const end = i === parts.length - 1 && !isLoop ? 1 : FIRST + (i + 1) * length;
    for (const [k, [feel, from]] of course.entries())
      if (feel)
        mimes.push({
          feel,
          ...(pronoun && { she: pronoun === 'she' }),
          from: FIRST + (i + from) * length,
          till: k < course.length - 1 ? FIRST + (i + course[k + 1]![1]) * length : end,
        });
  }
  return mimes;
}

/** The same, with eyes that close for a moment wherever nothing else is in a face. */
export function withBlinks(mimes: readonly Mime[], seconds: number): Mime[] {
  const free = BLINKS.filter(at => mimes.every(({ from, till }) => at < from - 0.05 || at > till + 0.05));
  return [...mimes, ...free.map((from): Mime => ({ feel: 'asleep', from, till: from + BLINK_S / seconds }))];
}
