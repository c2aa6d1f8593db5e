/*
 * Plays a crime at a table in fixed steps of the scene's time: three nudges, a fall, a crash and
 * the arrival of somebody who is startled. The nudges add up to one number, which places the
 * thing, and the paw takes its place from the thing, so the two stay in touch. Where the fall ends
 * is also where the shards and the puddle start. Soft things skip the crash and stay whole on the
 * ground.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, going, isUpright, seenAs, shown } from '../kit';
import { sat } from './sitter';

/**
 * The whole name must match here, and whatever matches neither breaks nor spills.
 */
const SOFT = /^(?:book|pen|pencil|phone|hat|ball|sock|shoe|teddybear|toy|keys?|remote|letter|paper|fish|cushion|box)$/;
/**
 * Any part of the name is enough here, and it adds a puddle to the shards; soft things never get
 * that far.
 */
const WET = /glass|cup|mug|bottle|vase|bowl|jug|teapot|potion|jar|pot/;

/** With one paw, a little farther each time, and never looking away from us: it falls, and nobody is sorry. */
export function shoving(scene: Scene): Shown {
  const { by, to, what, from, time } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const thing = what ?? to[0]!;
  const isTall = isUpright(scene);
  const top = -230;
  const edge = isTall ? 176 : 220;
  // Height is held between 120 and 190 and the width follows in proportion: a thing 100 tall and
  // 50 wide becomes 120 by 60.
  const high = Math.min(190, Math.max(120, thing.tall));
  const wide = (thing.wide / thing.tall) * high;
  const isSoft = SOFT.test(thing.name);
  // Three nudges, and the last is one too many.
  const pushed = 0.3 * from(0.2, 0.27) + 0.3 * from(0.34, 0.41) + 0.4 * from(0.48, 0.55);
  // With an edge at 220 and a thing 60 wide, the nudges take its middle from 94 to 134, 174 and
  // 228, so only the last one carries it past the edge.
  const x = mix(edge - wide * 0.5 - 96, edge + 8, pushed);
  // The fall begins at 0.53, before the last nudge ends at 0.55, so the thing doesn't hang in the
  // air.
  const falls = Math.min(1, Math.max(0, (time - 0.53) / 0.1));
  const hits = from(0.625, 0.66);
  // Squaring makes it drop faster and faster. It ends at edge + 8 + 62, 40, the same point as spot
  // below; move one and the shards appear beside the fall.
  const at: Point = [x + 62 * falls, top + (40 - top) * falls ** 2];
  const isPushing = time > 0.16 && time < 0.56;
  const paw: Point = [x - wide * 0.5 - 8, top - high * 0.55];
  const looks = time < 0.14 ? 'down' : time > 0.56 && time < 0.74 ? 'after' : 'us';
  const size = isTall ? 560 : 500;
  const cat = { x: -64, y: top + 10 };
  const body =
    sat(one, {
      ...cat,
      high: size,
      clock,
      face: looks === 'us' ? (time > 0.7 ? 'smirk' : 'bored') : looks === 'after' ? 'calm' : 'sly',
      eyes: looks === 'us' ? [-0.15, 0.1] : [0.9, looks === 'after' ? 0.9 : 0.5],
      nod: looks === 'after' ? 9 : 2 * Math.sin(clock * 1.4),
      paws: [undefined, isPushing ? paw : undefined],
    }) ?? one.draw({ ...cat, scale: seenAs(one, 300, 480), turn: isPushing ? 4 : 0, isAloft: true });
  const tone = thing.thing?.colour ?? (/glass|bottle|jar|vase/.test(thing.name) ? '#BFE4F4' : '#EDE4D6');
  const spot: Point = [edge + 70, 40];
  // Eleven pieces spread from -135 to 135 around the spot and are down before hits reaches 1; the
  // white rays vanish when it does.
  const shards =
    hits > 0 && !isSoft
      ? (WET.test(thing.name) ? disc(spot[0], spot[1] + 4, 150 * hits, '#8CCBEA', 24 * hits, { opacity: 0.85 }) : '') +
        times(11, i => {
          const own = Math.min(1, hits * 1.2);
          const far = (i - 5) * 27 * own;
          const up = 120 * Math.sin(own * Math.PI) * (0.5 + (i % 3) * 0.3);
          return place(fill('M-15 0L-4 -34L13 -20L17 0Z', i % 2 ? tone : shade(tone, 0.14)), {
            x: spot[0] + far,
            y: spot[1] + (i % 3) * 9 - up,
            turn: i * 47 + 90 * own,
            scale: 0.8 + (i % 3) * 0.3,
          });
        }) +
        (hits < 1
          ? times(7, i => {
              const a = -Math.PI * (0.08 + i * 0.14);
              return line(
                `M${spot[0] + 90 * Math.cos(a)} ${spot[1] + 90 * Math.sin(a)}l${60 * Math.cos(a)} ${60 * Math.sin(a)}`,
                '#FFFFFF',
                9,
              );
            })
          : '')
      : '';
  // The wobble fades out as the fall tips it over to 105 degrees.
  const vessel = place(propOf(thing.thing ?? { name: 'glass' }, high), {
    x: at[0],
    y: at[1],
    turn: 8 * Math.sin(pushed * 20) * (1 - falls) + 105 * falls,
  });
  const wood = '#B9784A';
  const table =
    rect(-1400, top, 1400 + edge, 34, wood, 8) +
    rect(-1400, top + 34, 1400 + edge - 14, 40, shade(wood, 0.2)) +
    rect(edge - 62, top + 60, 36, 350, shade(wood, 0.3)) +
    rect(isTall ? -300 : -420, top + 60, 36, 350, shade(wood, 0.3));
  // Whose glass that was comes running.
  const owner = scene.others.find(each => each.isPerson) ?? to.find(each => each.isPerson);
  const comes = from(0.66, 0.82);
  const seen = owner
    ? going(owner, { x: mix(isTall ? 620 : 900, isTall ? 240 : 400, comes), y: -60, flip: true }, comes * 400, false, {
        ...answering('startle', clock, comes),
      }).drawing
    : '';
  // The owner is drawn first and so stands behind the table. A breakable thing goes once hits
  // reaches 0.2, when its shards have already begun to fly.
  return shown(
    scene,
    seen + table + body + (hits >= 0.2 && !isSoft ? '' : vessel) + shards,
    isTall ? { left: -270, right: 320, top: -790, low: 80 } : { left: -480, right: 480, top: -850, low: 90 },
  );
}
