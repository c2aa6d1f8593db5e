import { accountsOf } from './accounts';
import { phrasesOf } from './phrases';
import { isNoun, read } from './reading';
import { isRetouching } from './retouch';
import { listed, named } from './unknown';
import { places } from './words';

/** What is to be said of a wish before anything is paid for it. */
export interface Verdict {
  /** Why nothing is made. */
  refusal?: string;
  /** What the picture will lack, as people named it. */
  leftOut: string[];
}

interface About {
  /** The picture to be changed was not drawn here. */
  isPhotograph?: boolean;
  photographs?: number;
  /** After the words the picture would be what it is. */
  isSame?: boolean;
  missing?: string[];
}

export function judge(prompt: string, { isPhotograph, photographs = 0, isSame, missing }: About): Verdict {
  if (isPhotograph) return judgePhotograph(prompt, photographs);
  if (missing) {
    if (!isSame) return { leftOut: missing };
    const [strange] = missing;
    const refusal = strange
      ? `I can't draw ${named(strange)} yet. Try somebody's look, the place or the light.`
      : 'Nothing in this picture would change. Say what should be different, such as the hair, the coat, the place or the light.';
    return { refusal, leftOut: missing };
  }
  const {
    people,
    things,
    swarm,
    field,
    place,
    hour,
    weather,
    accent,
    look,
    missing: strange,
    isMainMissing,
    impossible,
  } = read(prompt, undefined, undefined, true);
  const { unseen, share, main, deed, kept } = accountsOf(prompt);
  // One word is named with what was said of it: "the spiral staircase".
  const phrases = strange.filter(one => one.includes(' '));
  const leftOut = [...phrases, ...unseen.filter(one => !phrases.some(phrase => isSaidIn(one, phrase)))];
  const isNothing = !people.length && !things.length && !place && !swarm && !field;
  const [first] = strange.filter(one => !one.includes(' '));
  const lost = first && (isMainMissing || isNothing) ? unseen.find(one => isSaidIn(first, one)) : undefined;
  const about = impossible ?? lost ?? deed ?? (people.length ? undefined : main);
  if (about) return { refusal: `I can't draw ${named(about)} yet. Try a person, a place or a creature.`, leftOut };
  if (kept && people.length + things.length < 2) return { refusal: `I can't leave out the ${kept} yet.`, leftOut };
  if (isNothing && !hour && !weather && !accent && !look)
    return { refusal: "I can't tell what to draw from this. Try a person, a place or a creature.", leftOut: [] };
  if (share < LEAST && leftOut.length >= MANY)
    return { refusal: `Too much of this would be missing: ${leftOut.slice(0, MANY).join(', ')}.`, leftOut };
  return { leftOut };
}

/** A picture that shows less of what was said is another picture. */
const LEAST = 0.5;
const MANY = 5;

const isSaidIn = (words: string, phrase: string) =>
  words
    .toLowerCase()
    .split(' ')
    .some(word => word.length > 3 && phrase.toLowerCase().split(' ').includes(word));

/** Of a photograph only the whole changes: nobody in it gets a hat. */
function judgePhotograph(prompt: string, count: number): Verdict {
  const wanted = phrasesOf(prompt, tokens => tokens.some(isNoun))
    .filter(({ tokens }) => !isRetouching(tokens.join(' ')))
    .flatMap(({ tokens }) => tokens.filter(token => isNoun(token) && !places.has(token)).slice(-1));
  const strange = read(prompt).missing.filter(word => !isRetouching(word));
  const leftOut = [...new Set([...wanted, ...strange])];
  if (isRetouching(prompt)) return { leftOut };
  const only = `Of a picture that wasn't drawn here I can only change the light, the colours, the crop, the frame, the weather and the style`;
  if (count > 1) return { refusal: `${only}: I can't put two together yet.`, leftOut };
  return { refusal: `${only}${leftOut.length ? `, not the ${listed(leftOut)}` : ''}.`, leftOut };
}
