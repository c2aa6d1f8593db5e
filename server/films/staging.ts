import type { Stage } from '../drawing/painting';
import { drawnAs, read } from '../drawing/reading';
import type { Play } from './acting';
import { type Deed, doingIn, goingIn, isFromBehind, isGoing, othersStanceOf, stanceOf, viewsFor } from './deeds';
import { isFromAbove, isRising, seenIn, withoutCamera } from './moves';
import { outsideOf, paneIn } from './pane';

const GOING = new Set<Deed>(['go', 'walk', 'come', 'away']);
/** Where something happens that nobody does in a meadow. */
const [HOME, SEA] = [' in a living room', ' underwater'];
/** Somebody goes there; the camera is asked for something else. */
const LEFTWARD =
  /(?<!\b(?:camera|pans?|shot)\b[^,.;]{0,30})\b(?:to(?:wards?)? (?:the |its |his |her )?left\b|leftwards?\b)/i;
/** The one drawing that looks to the left. */
const BACKWARD = /(?<!\b(?:sports|racing|race|police) )\b(?:cars?|beetle)\b/i;
const OTHERS = /\b(?:hundreds|thousands|dozens|lots|many) (?:of )?(?:others?|other \p{L}+)\b/iu;

/** What there is to be drawn of a description: neither the camera nor what is done. */
export const shownIn = (text: string) =>
  seenIn(doingIn(withoutCamera(text)).seen).replace(/\b(?:says?|asks?|shouts?|whispers?|answers?|replies)\b/gi, ',');

/** "The camera rises until you see the whole city": that is where it is. */
const REVEALED = /\b(?:so|until|to)(?: that)? (?:we |you )?(?:can )?(?:sees?|reveal|show) ((?:the|an?) [^,.;]{3,30})/i;

/** What has to be drawn for a step of a film, and what is played with it. */
export function stagedFrom(text: string) {
  const pane = paneIn(text);
  const { acts: told, seen } = doingIn(withoutCamera(pane ? outsideOf(text) : text));
  const isNearing = /\btowards? (?:the (?:camera|lens|viewer)|us|me)\b/i.test(text);
  const acts = told.map(act => (isNearing && GOING.has(act.deed) ? { ...act, deed: 'approach' as const } : act));
  const shown = seenIn(seen);
  const home = acts.flatMap(({ deed, thing }) =>
    deed === 'snuff' || (deed === 'open' && /^(?:door|window)$/.test(thing ?? '')) ? HOME : deed === 'swim' ? SEA : [],
  )[0];
  const revealed = REVEALED.exec(text)?.[1];
  const where = home ?? (revealed && read(revealed).place ? ` in ${revealed}` : undefined);
  const prompt = where && !read(shown).place ? `${shown.replace(/(?<![.,;\s])[.,;\s]+$/, '')}${where}` : shown;
  // Where nobody is, things stand by themselves all the same: the sea moves, and not what stands in it.
  const isPeopled = (prompt.match(/\p{L}+/gu) ?? []).some(word => drawnAs(word) === 'person');
  const stance = stanceOf(acts) ?? (isPeopled || acts.some(isGoing) ? undefined : 'stand');
  const going = pane ? undefined : goingIn(text);
  const isBehind = isFromBehind(text);
  const wish = {
    prompt,
    isGoing: acts.some(isGoing),
    stance,
    othersStance: othersStanceOf(acts),
    views: viewsFor(acts, isBehind, going === 'around'),
  };
  // What is made in a cup can be seen from above only.
  const isInCup =
    acts.some(({ deed }) => deed === 'form') && /\b(?:coffee|cappuccino|latte|espresso|cup|tea)\b/i.test(text);
  const isSteaming = /\b(?:steam\w*|smok(?:e|ing)|piping hot)\b/i.test(text);
  const playOf = (picture: Uint8Array, stage?: Stage): Play | undefined => {
    if (!stage && !pane && !isInCup) return undefined;
    const empty: Stage = { ground: picture, isOpen: true, actors: [] };
    return {
      ...(stage ?? empty),
      acts,
      going,
      pane,
      isSteaming,
      isBehind,
      isAbove: isFromAbove(text),
      isOverhead: isInCup,
      isRising: isRising(text),
      isGoing: wish.isGoing,
      isLeftward: LEFTWARD.test(text),
      isBackward: BACKWARD.test(prompt),
      hasOthers: OTHERS.test(text),
      isSlow: /\bslow(?:ed)?[ -]?(?:motion|mo)\b/i.test(text),
    };
  };
  return { wish, playOf };
}
