import { phrasesOf } from './phrases';
import { blank, isNoun, read } from './reading';
import { isRetouching, retouchOf } from './retouch';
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

const CHANGES = 'its light, colours, crop, frame, weather or style';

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
  const sketch = read(prompt);
  const { people, things, place, hour, weather, accent, look, missing: strange, isMainMissing } = sketch;
  if (strange.length && (isMainMissing || (!(people.length + things.length) && !place)))
    return {
      refusal: `I can't draw ${named(strange[0]!)} yet. Try a person, a place or a creature.`,
      leftOut: strange,
    };
  if (!people.length && !things.length && !place && !hour && !weather && !accent && !look)
    return { refusal: "I can't tell what to draw from this. Try a person, a place or a creature.", leftOut: [] };
  return { leftOut: strange };
}

/** Of a photograph only the whole changes: nobody in it gets a hat. */
function judgePhotograph(prompt: string, count: number): Verdict {
  const phrases = phrasesOf(prompt, tokens => tokens.some(isNoun));
  const wanted = phrases
    .filter(({ tokens }) => !isRetouching(tokens.join(' ')))
    .flatMap(({ tokens }) => tokens.filter(token => isNoun(token) && !places.has(token)).slice(-1));
  const strange = [...new Set([...wanted, ...read(prompt, blank()).missing])];
  const canDo = Object.keys(retouchOf(prompt)).length > 0;
  if (count > 1 && !canDo)
    return { refusal: `I can't put photographs together yet. Of one of them I can change ${CHANGES}.`, leftOut: [] };
  if (canDo) return { leftOut: strange };
  const what = strange.length
    ? `I can't change or add ${listed(strange)} in a picture that wasn't drawn here.`
    : 'Nothing in this picture would change.';
  return { refusal: `${what} I can change ${CHANGES}.`, leftOut: strange };
}
