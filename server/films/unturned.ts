/*
 * Gathers what a wish asks of the camera that the given scripts don't answer, as phrases such as
 * "the camera shaking". unturnedIn looks for set words over the whole wish, then cuts out each
 * passage about the camera with TOLD and hands it to asideIn, which compares its goal with the
 * settings and roles. An empty list means that nothing was found. isSlow and isDistant stand apart
 * from that and answer yes or no about the wish alone.
 */
import { inEnglish } from './abroad';
import { isFollowing } from './scenes/following';
import { isRound } from './scenes/orbit';
import type { Script } from './scenes/script';

/** What a wish asks of the camera that no stage here shows: a stage is seen from the side. */

const MOVES = /\b(?:camera|drone|shot)\b[^.;,]{0,12}? ((?:roll|flip|shak|wobbl)(?:e?s|ing)\b)/gi;
const ANGLES =
  /\b(?:(?:from )?(?:low|high|dutch)[- ]angles?|fish-?eye(?: lens)?|first[- ]person|over[- ]the[- ]shoulder|split[- ]screen|from (?:high )?(?:above|below)|top[- ]down|bird['’]?s[- ]eye(?: view)?|time-?lapse)(?![\w-])/gi;
/**
 * No g flag here, unlike the patterns for matchAll: with it, test would begin its next search
 * where the last one ended.
 */
const SLOW = /\bslow[- ]?mo(?:tion)?\b|\bslowed down\b/i;
export const isSlow = (wish: string) => SLOW.test(wish);

/** "From far away", "a tiny boat on an endless sea" */
const FAR =
  /\bfrom (?:(?:very|so|really) )?far (?:away|off)\b|\bfrom a (?:great |long |far )?distance\b|\b(?:extreme |very |ultra )(?:wide|long) shot\b|\b(?:tiny|small|little|lonely|lone) [\p{L}-]{3,14}(?: [\p{L}-]{3,14}ing)? (?:alone )?(?:in|on|under|across|through|before|against|below) (?:an?|the) (?:huge|vast|endless|enormous|giant|immense|infinite|gigantic|massive)\b/iu;
export const isDistant = (wish: string) => FAR.test(inEnglish(wish));

/** All that is said of it, up to the next comma. */
const TOLD =
  /(?:^|[,.;]|\b(?:and|while|as)\b) ?((?:(?:the|an?|very|slow|slowly|fast|smooth|then) ){0,3}(?:camera|drone|shot|close-?up|zoom(?:s|ing)?|pan(?:s|ning)?|tilt(?:s|ing)?)\b[^,.;]{0,90})/gi;
const SIDE =
  /\bfrom (?:right )?(?:behind|inside|the (?:front|back|ceiling|floor))\b|\b(?:above|below|underneath|behind|in front of|through) (?:him|her|them|it)\b/i;
/**
 * In "zooms in on the old clock tower" the goal grows from "old" to "tower", since an end or a
 * linking word must follow it.
 */
const GOAL =
  /\b(?:to|onto|on|at|towards?|into) (?:the|an?|his|her|its|their) (?:[\w-]{1,20} ){0,2}?([\w-]{2,20})(?=$| (?:and|as|while|in|on|of|behind|above|at|with|then|until)\b)/i;
const PART =
  /^(?:face|faces|fangs|teeth|wings?|hair|fingers?|sword|weapon|eyes?|hands?|head|feet|mouth|lips|smile|back|left|right|side|top|bottom|end|ground|floor|sky|clouds?|air|space|moon|stars|sun|scene|distance|horizon|background|action|characters?|couple|pair|two|man|woman|boy|girl|viewer|camera|room)$/;

/** Where it is to look, and whether that is there. */
function asideIn(told: string, scripts: readonly Script[]): string | undefined {
  const [from] = SIDE.exec(told) ?? [];
  if (from) return `the camera ${from}`;
  const [, goal] = GOAL.exec(told) ?? [];
  if (!goal || PART.test(goal)) return undefined;
  // Without its last s, "lanterns" finds the noun "lantern". "Glass" becomes "glas", which
  // includes still finds within "glass".
  const one = goal.toLowerCase().replace(/s$/, '');
  const isThere = scripts.some(
    ({ roles, setting }) => setting.includes(one) || roles.some(({ told, noun }) => noun === one || told.includes(one)),
  );
  return isThere ? undefined : `the camera on the ${goal}`;
}

export function unturnedIn(wish: string, scripts: readonly Script[]): string[] {
  // Flowers never bloom that fast.
  const isQuickened = scripts.some(({ beats }) => beats.some(({ deed }) => /^(?:grow|become|vanish)$/.test(deed)));
  const isOrbited = scripts.some(script => script.isOrbited);
  const told = [...wish.matchAll(TOLD)].map(([, all = '']) => all.trim());
  // An empty array adds nothing in flatMap. Passages about going round are skipped in the last row
  // because the row before it has judged them for the whole wish.
  return [
    ...[...wish.matchAll(MOVES)].map(([, move = '']) => `the camera ${move.trim()}`),
    ...[...wish.matchAll(ANGLES)].flatMap(([angle]) => (isQuickened && /lapse/i.test(angle) ? [] : angle)),
    ...(isFollowing(wish) && !scripts.some(({ followed }) => followed !== undefined) ? ['the camera following'] : []),
    ...(isRound(wish) && !isOrbited ? ['the camera going round'] : []),
    ...told.flatMap(one => (isRound(one) ? [] : (asideIn(one, scripts) ?? []))),
  ];
}
