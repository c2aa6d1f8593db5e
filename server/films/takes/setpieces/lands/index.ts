/*
 * Turns a scene without people into one picture. land has the scene read once by landIn and hands
 * the result to painted, which lays moving things over what scenery returns: sky, ground, fire and
 * marks, in that order. The name of the ground picks its painter from a table, and patterns on the
 * told words add the rest.
 */
import { table } from '../../../../../kit/table';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { cave, underwater } from './deeps';
import { blaze } from './disasters';
import { fireflies } from './extras';
import { cloudsea, desert, lake, mountains, river } from './grounds';
import { field, forest } from './growing';
import { balloons, birds, heaven, leaves } from './heavens';
import { island } from './island';
import { fogs, type Land } from './kit';
import { marks } from './marks';
import { space } from './planets';
import { landIn } from './setting';
import { city, village } from './towns';
import { beach, sea } from './waters';
import { garden, harbour, jungle } from './wilds';

/**
 * scenery calls the entry without a check, so a ground that landIn can return needs one here.
 */
const grounds: Readonly<Record<string, (land: Land) => string>> = table({
  beach,
  cave,
  city,
  clouds: cloudsea,
  desert,
  field,
  forest,
  garden,
  harbour,
  island,
  jungle,
  lake,
  mountains,
  river,
  sea,
  space,
  underwater,
  village,
});
/** These have no sky of their own, or none at all; and these have all that stands there. */
const CLOSED = /^(?:cave|forest|space|jungle|underwater)$/;
/**
 * Grounds in this list get neither marks nor drifting leaves.
 */
const COMPOSED = /^(?:cave|garden|harbour|island|jungle|space|underwater)$/;

/**
 * Fits "wildfire" and "a house on fire", but not "fireplace", "campfire" or "fireflies".
 */
const BURNS = /\b(?:forest|bush|wild|wood|grass)?\s?fires?\b(?! ?place)|\b(?:burning|ablaze|in flames|on fire)\b/;

/** Its sky, its ground and all that stands there: people are drawn before it. */
export const scenery = (own: ReturnType<typeof landIn>) =>
  (CLOSED.test(own.ground) ? '' : heaven(own)) +
  grounds[own.ground]!(own) +
  (BURNS.test(own.told) ? blaze(own) : '') +
  (COMPOSED.test(own.ground) ? '' : marks(own, own.ground));

/** A land in which nobody is, painted as one picture. */
export function land(scene: Scene): Shown {
  const own = landIn(scene);
  // isLit stands after the spread, so it holds whatever whole returns.
  return { ...whole(painted(own), own.time, 0.09, undefined, [0, own.low * 0.6]), isLit: true };
}

/** With all that flies, falls and drifts there. */
export function painted(own: ReturnType<typeof landIn>): string {
  // White gulls come to sea, beach and harbour unasked, except in a storm or at night; when named,
  // they come anyway. The forest gets no fog at the end because it lays its own between its trees.
  const { told, ground, weather, hour } = own;
  return (
    scenery(own) +
    (/airballoons?\b|\bballoons over\b/.test(told) ? balloons(own) : '') +
    ((own.isAutumn || /\b(?:leaf|leaves)\b/.test(told)) && !COMPOSED.test(ground) ? leaves(own) : '') +
    (/\b(?:gulls?|seagulls?)\b/.test(told) ||
    (/^(?:sea|beach|harbour)$/.test(ground) && weather !== 'storm' && hour !== 'night')
      ? birds(own, /\b(?:one|a|single) (?:sea)?gull/.test(told) ? 1 : 5, '#FFFFFF', 1.1)
      : '') +
    (/\bfirefl(?:y|ies)|\bglow ?worms?/.test(told) ? fireflies(own) : '') +
    (/\b(?:birds?|crows?|ravens?|swallows|geese)\b/.test(told) ? birds(own, 11, own.tones.dark, 1.1) : '') +
    (weather === 'fog' && ground !== 'forest' ? fogs(own, -0.1, 0.9, 0.42, 10) : '')
  );
}
