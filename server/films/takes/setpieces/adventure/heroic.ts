/*
 * Draws a hero who drops from the sky, lands on a knee and a fist, cracks the street and stands up
 * again. The moment of impact splits the scene: before it `falls` drives the figure, after it
 * `hit` measures the time since landing and drives cracks, slabs, shock ring, dust, flash and
 * shake. The rising has a window of its own on the scene's clock. The crowd reads both, first
 * startled, then cheering.
 */
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, place, rect, shine } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { extra, onlookers } from '../kit';
import { skyFor } from '../sky/heaven';
import { framedAs, frameOf, haze, houses, standing } from './frame';

/**
 * Keys are in lower case because `caped` lowers the word before it looks it up. Being a Map, it
 * finds nothing for words such as "constructor", which a plain object would inherit.
 */
const CAPES = new Map(
  Object.entries({
    blue: '#2E6AD8',
    green: '#3E9A4A',
    black: '#2A2636',
    yellow: '#F2C22E',
    white: '#F4F4FA',
    purple: '#8A4AC8',
    pink: '#F07AB0',
    gold: '#E0A82E',
    golden: '#E0A82E',
    orange: '#F0822E',
    silver: '#B8C0D0',
    red: '#D8343A',
  }),
);
/** "Blue cape": whoever is told of wears it. */
function caped(one: Player, told: string): Player {
  // Takes the one word directly before "cape" or "cloak", so "long red cape" gives "red". An
  // unknown word, or a player without a described look, returns the player as is. Otherwise the
  // nested objects are copied, and the original player keeps its own cape.
  const face = one.look?.described;
  const cape = CAPES.get(/\b(\w+) (?:cape|cloak)\b/i.exec(told)?.[1]?.toLowerCase() ?? '');
  return face && cape ? playerOf({ ...one, look: { ...one.look!, described: { ...face, cape } } }) : one;
}

/** Down out of the sky, on one knee and one fist; and the street remembers it. */
export function groundbreaking(scene: Scene): Shown {
  const { by, from, time } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  const { sky, hour } = skyFor(scene);
  const isDark = hour === 'night';
  const one = caped(by[0] ?? extra('a superhero with a red cape'), scene.beat.told ?? '');
  const HIT = 0.24;
  // The power makes the fall speed up: halfway through the window only about a third of the way is
  // covered.
  const falls = within(time, 0.02, HIT) ** 1.6;
  const hit = Math.max(0, time - HIT);
  const [cracks, rises] = [within(hit, 0, 0.12), from(0.62, 0.78)];
  const street = high * 0.26;
  const foot = high * 0.72;
  const tall = high * (isTall ? 1.1 : 1.26);
  // Full kneeling starts at once on impact and is undone by `rises`. The fist stays pinned to the
  // ground while this is above 0.6, then lets go as the hero gets up.
  const kneels = hit > 0 ? 1 - rises : 0;
  const fist = [tall * 0.2, foot + 6] as const;
  const hero = standing(one, tall, {
    y: mix(-high * 1.2, foot, falls),
    isAloft: falls < 1,
    hands: kneels > 0.6 ? [fist, undefined] : undefined,
    pose: {
      face: 'stern',
      gaze: 0.4,
      nod: 22 * kneels * (1 - from(0.46, 0.56)) - 4 * rises,
      lean: 24 * kneels,
      legs:
        falls < 1
          ? [
              [40, -30],
              [10, -60],
            ]
          : [
              [mix(12, 86, kneels), mix(6, 4, kneels)],
              [mix(-12, 4, kneels), mix(-8, -84, kneels)],
            ],
      arms: [
        [mix(36, 20, kneels), mix(-30, 6, kneels)],
        [mix(-36, -104, Math.max(kneels, 1 - falls)), mix(30, -100, Math.max(kneels, 1 - falls))],
      ],
      wind: falls < 1 ? 1 : mix(0.9, 0.4, within(hit, 0, 0.4)),
      wave: now * 1.6,
    },
  });
  // Thirteen cracks leave the centre at even angles, in five jagged pieces. `cracks` is only a
  // factor on the distance, so the pattern grows without changing shape, as long as `between`
  // repeats its values from frame to frame. The 0.34 flattens the circle onto the ground.
  const rift = many(13, 7, ({ between }, i) => {
    const a = (i / 13) * 6.283 + 0.2;
    let [x, y] = [0, 0];
    let d = '';
    for (let n = 1; n <= 5; n++) {
      const far = (n / 5) * cracks * wide * between(0.7, 1.15);
      const [nx, ny] = [Math.cos(a + between(-0.16, 0.16)) * far, Math.sin(a + between(-0.16, 0.16)) * far * 0.34];
      d += `M${x.toFixed(0)} ${y.toFixed(0)}L${nx.toFixed(0)} ${ny.toFixed(0)}`;
      [x, y] = [nx, ny];
    }
    return line(d, '#1A1626', 15 - (i % 3) * 4);
  });
  // A half sine throws the slabs up and has them down again 0.24 after impact, with the peak at
  // 0.12. Their spin depends on the height, so they come to rest at a fixed angle and stay lying
  // there.
  const slabs = many(hit > 0 ? 16 : 0, 4, ({ between }, i) => {
    const a = (i / 16) * 6.283;
    const up = Math.max(0, Math.sin(Math.min(1, hit / 0.24) * Math.PI)) * between(60, 260);
    return place(fill('M-40 -12L10 -24L44 -4L16 18L-30 14Z', i % 2 ? '#7A7488' : '#5E586C'), {
      x: Math.cos(a) * wide * between(0.24, 0.6) * Math.min(1, hit * 8),
      y: foot + 10 + Math.sin(a) * wide * 0.16 - up,
      turn: up * between(-0.5, 0.5) + i * 20,
      scale: between(0.6, 1.5),
    });
  });
  // Runs from 0 to 1 in the first 0.2 after impact. The ring grows while its stroke and opacity
  // shrink to nothing, so it ends without a visible cut.
  const ring = hit > 0 && hit < 0.2 ? hit / 0.2 : 0;
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, street)) +
    shine(0, street - 100, wide, sky[2], 0.8) +
    houses(frame, {
      y: street,
      high: high * 0.9,
      colour: isDark ? '#262E5A' : '#8A8EA8',
      seed: 5,
      share: isDark ? 0.5 : 0.2,
      step: 210,
    }) +
    houses(frame, {
      y: street,
      high: high * 0.5,
      colour: isDark ? '#1A2046' : '#6A6E8A',
      seed: 11,
      share: isDark ? 0.5 : 0.25,
      step: 160,
    }) +
    onlookers(scene, {
      xs: isTall
        ? [-wide * 0.8, wide * 0.8, -wide * 0.52, wide * 0.54]
        : [-wide * 0.8, wide * 0.8, -wide * 0.62, wide * 0.6, -wide * 0.46, wide * 0.44],
      y: street + high * 0.12,
      scale: high * 0.00115,
      how: rises > 0.3 ? 'cheer' : 'startle',
      part: hit > 0 ? Math.min(1, hit * 12) : 0,
    }) +
    rect(-wide * 1.3, street + high * 0.12, wide * 2.6, high * 2, beam(['#8A8498', '#4A4658'], 0, street, 0, high)) +
    fill(`M-20 ${street + high * 0.12}H20L90 ${high * 1.3}H-90Z`, '#F4ECD0', { opacity: 0.5 }) +
    (hit > 0 ? place(disc(0, 0, wide * 0.42 * cracks, '#3A3448', wide * 0.13 * cracks) + rift, { y: foot + 10 }) : '') +
    slabs +
    (falls < 1
      ? line(
          `M-40 ${-high * 1.3}V${mix(-high * 1.6, foot - tall, falls)}M40 ${-high * 1.3}V${mix(-high * 1.7, foot - tall * 1.1, falls)}`,
          '#FFFFFF',
          12,
          { opacity: 0.6 },
        )
      : '') +
    hero.drawing +
    (ring > 0
      ? `<ellipse cx="0" cy="${foot.toFixed(0)}" rx="${(wide * 1.5 * ring).toFixed(0)}" ry="${(wide * 0.44 * ring).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="${(46 * (1 - ring)).toFixed(0)}" opacity="${(1 - ring).toFixed(2)}"/>`
      : '') +
    many(hit > 0 && hit < 0.5 ? 16 : 0, 9, ({ between }, i) => {
      // The dust widens, lifts and fades over 0.5 of the scene's time, and its opacity is 0 when
      // the count drops to none.
      const own = hit / 0.5;
      return haze(
        (i % 2 ? 1 : -1) * wide * (0.2 + own * between(0.6, 1.3)),
        foot - 40 * own,
        130 + 190 * own,
        60 + 90 * own,
        '#E8E0D8',
        0.8 * (1 - own),
      );
    });
  // The flash starts at 0.5 and loses 8 per unit of time. At the cut-off of 0.06 it is down to
  // 0.02; a later cut-off would soon make the opacity negative.
  return framedAs(frame, drawing, {
    push: 0.12,
    at: [0, foot - tall * 0.4],
    shake: hit > 0 ? 24 * Math.max(0, 1 - hit / 0.2) : 0,
    glow: hit > 0 && hit < 0.06 ? rect(-2000, -2000, 4000, 4000, '#FFFFFF', 0, { opacity: 0.5 - hit * 8 }) : '',
  });
}
