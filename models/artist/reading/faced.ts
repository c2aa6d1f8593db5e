/*
 * Puts a face on the things of a sketch that has no people, either because the text says "with a
 * face" or because a feeling word stands before a noun. The word caught by either pattern becomes
 * a sad or angry mood, with happy as the fallback. The result goes into a new array on the things
 * whose name matches.
 */
import type { Mood } from '../../../art/creatures/kinds/faced';
import { skullOf } from '../../../art/things/dressing';
import { tallOf } from '../../../art/things/habits';
import { things } from '../nouns';
import { lookUp } from './naming';
import type { Sketch } from './sketch';

const MOODS: [RegExp, Mood][] = [
  [/^(?:sad|crying|unhappy|worried|lonely)$/, 'sad'],
  [/^(?:angry|evil|grumpy|furious|scary|mean|wicked)$/, 'angry'],
];
const moodOf = (word = ''): Mood => MOODS.find(([words]) => words.test(word))?.[1] ?? 'happy';

const OWN =
  /^(?:jackolantern|scarecrow|snowman|robot|toyrobot|ghost|teddybear|doll|mummy|skeleton|monster|mirror|magicmirror|manikin|baby|clock|alarmclock|statue|skull\w*|mask|sphinx|totem)$/;
const WITH = /\bwith an? (?:(\w{3,10}) ){0,2}(?:face|smile)\b/;
const FELT =
  /\b(smiling|laughing|happy(?! (?:birthday|new|ending))|sad|crying|angry|grumpy|furious) (\w{3,14})(?: (\w{3,14}))?\b/;

/** Gives a face to things that have none, such as "a potato with a face". */
export function faced(sketch: Sketch, said: string) {
  if (sketch.people.length) return;
  const [, look] = WITH.exec(said) ?? [];
  const [, feeling, first = '', second = ''] = FELT.exec(said) ?? [];
  const name = WITH.test(said) ? sketch.things[0]?.name : (lookUp(things, second) ?? lookUp(things, first));
  if (!name || OWN.test(name) || skullOf(name)) return;
  // A feeling word alone gives no face to a thing of height 1.9 or more; "with a face" has no such
  // limit.
  if (!WITH.test(said) && tallOf(name) >= 1.9) return;
  sketch.things = sketch.things.map(one => (one.name === name ? { ...one, face: moodOf(look ?? feeling) } : one));
}
