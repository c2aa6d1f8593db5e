/*
 * Gives faces to things in a sketch without people, for wordings such as "with a smile" or "a
 * grumpy teapot". A pattern finds the mood word, the thing's name is looked up, and things that
 * have a face of their own or an animal's head are left out. Matching things are replaced by
 * copies with a `face`.
 */
import type { ThingFaceMood } from '../../../art/creatures/kinds/thingFaces';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { thingHeight } from '../../../art/things/thingProperties';
import { thingByWord } from '../nouns';
import type { Sketch } from './sketch';
import { lookUpSingularWord } from './wordMeanings';

const MOODS: [RegExp, ThingFaceMood][] = [
  [/^(?:sad|crying|unhappy|worried|lonely)$/, 'sad'],
  [/^(?:angry|evil|grumpy|furious|scary|mean|wicked)$/, 'angry'],
];
const moodOf = (word = ''): ThingFaceMood => MOODS.find(([words]) => words.test(word))?.[1] ?? 'happy';

const OWN =
  /^(?:jackolantern|scarecrow|snowman|robot|toyrobot|ghost|teddybear|doll|mummy|skeleton|monster|mirror|magicmirror|manikin|baby|clock|alarmclock|statue|skull\w*|mask|sphinx|totem)$/;
const WITH = /\bwith an? (?:(\w{3,10}) ){0,2}(?:face|smile)\b/;
const FELT =
  /\b(smiling|laughing|happy(?! (?:birthday|new|ending))|sad|crying|angry|grumpy|furious) (\w{3,14})(?: (\w{3,14}))?\b/;

export function readFacesOnThings(sketch: Sketch, said: string) {
  if (sketch.people.length) return;
  const [, look] = WITH.exec(said) ?? [];
  const [, feeling, first = '', second = ''] = FELT.exec(said) ?? [];
  // The second word is tried first, since in "happy little teapot" the noun comes last. In "happy
  // teapot sings", the lookup falls back to the first.
  const name = WITH.test(said)
    ? sketch.things[0]?.name
    : (lookUpSingularWord(thingByWord, second) ?? lookUpSingularWord(thingByWord, first));
  if (!name || OWN.test(name) || findAnimalHeadArea(name)) return;
  if (!WITH.test(said) && thingHeight(name) >= 1.9) return;
  sketch.things = sketch.things.map(one => (one.name === name ? { ...one, face: moodOf(look ?? feeling) } : one));
}
