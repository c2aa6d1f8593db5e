/*
 * Sorts carriers by name into road, rail, sea and air, and reads space, fog and storm out of a
 * scene's words. The tests look at `by` as a whole, so a single one of another kind makes them
 * fail. `fitted` builds on them: in space it turns hulled ships into spaceships, which then fail
 * `atSea` and pass `inAir`.
 */
import { type Player, playerOf, type Scene } from '../../stage';

/** What carries people, and on what. */

const ROAD =
  /^(?:car|sportscar|convertible|taxi|policecar|truck|digger|firetruck|bus|van|ambulance|tractor|tank|carriage|carriages|motorcycle|bicycle|scooter|cart|skateboard|shoppingcart|wheelbarrow|sled|wheelchair|flat-(?:auto-rickshaw|pickup-truck|sport-utility-vehicle|minibus|racing-car|articulated-lorry|delivery-truck|trolleybus|kick-scooter|motorized-wheelchair))$/;
const RAIL = /^(?:train|tram|flat-(?:bullet-train|railway-car|monorail))$/;
const SEA =
  /^(?:ship|longship|sailboat|narrowboat|rowboat|steamship|cargoship|canoe|submarine|paperboat|surfboard|bottlemail|flat-(?:speedboat|passenger-ship))$/;
const AIR =
  /^(?:airplane|biplane|helicopter|airballoon|airship|ufo|rocket|spaceship|satellite|orbitalstation|flyingcarpet|broom|kite|paperplane|balloon|balloons|paperlantern|comet|flat-(?:small-airplane|aerial-tramway))$/;

/**
 * A mount counts before its rider, so a person on a bicycle is judged as a bicycle.
 */
export const carrierOf = (one: Player) => one.mount?.name ?? one.name;
/**
 * `every` is true for an empty list, so the length check is what keeps a scene without actors from
 * matching.
 */
const all =
  (kind: RegExp) =>
  ({ by }: Scene) =>
    by.length > 0 && by.every(one => kind.test(carrierOf(one)));
export const onRoad = all(ROAD);
export const onRails = all(RAIL);
export const atSea = all(SEA);
export const inAir = all(AIR);
export const areRidden = ({ by }: Scene) => by.length > 0 && by.every(one => one.mount);

/** Ships among the stars have no sails. */
export function fitted(scene: Scene): Scene {
  // When nothing needs changing the same scene object comes back. A hull in `to` alone does not
  // start the change.
  if (!isInSpace(scene) || !scene.by.some(one => HULLED.test(one.name))) return scene;
  const as = (one: Player) =>
    HULLED.test(one.name)
      ? playerOf({
          ...one,
          name: 'spaceship',
          thing: { ...one.thing, name: 'spaceship' },
          high: Math.max(1, one.high * 0.5),
        })
      : one;
  // Both sides are converted, so that two fighting ships still match each other; `others` stay as
  // they are.
  return { ...scene, by: scene.by.map(as), to: scene.to.map(as) };
}
const HULLED = /^(?:ship|longship|steamship|cargoship|sailboat)$/;

const SPACED = /\b(?:space|galaxy|orbit|planets?|nebula|cosmos|universe|stars?|asteroids?|hyperspace|colony)\b/;
/**
 * Words may stand anywhere in the setting or the told text, but `place` must match as a whole.
 */
export const isInSpace = ({ setting, place, beat }: Scene) =>
  SPACED.test(`${setting} ${beat.told ?? ''}`) || /^(?:space|galaxy|orbit)$/.test(place);
export const isFoggy = ({ setting, beat }: Scene) =>
  /\b(?:fog\w*|mist\w*|haze)\b/.test(`${setting} ${beat.told ?? ''}`);
export const isStormy = ({ setting, beat }: Scene) =>
  /\b(?:storm\w*|thunder\w*|tempest|hurricane|huge waves)\b/.test(`${setting} ${beat.told ?? ''}`) ||
  beat.pose === 'breakers';
