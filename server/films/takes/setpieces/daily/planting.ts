/*
 * Draws somebody kneeling to set a plant in the ground, pat the soil, step back and watch it grow,
 * with watering, singing or sitting down added when the words ask for them. The steps are
 * overlapping stretches of one scene, so shifting one means checking its neighbours. The person is
 * posed first, because the can and its water hang on the hand position that comes back from that.
 * Soil, plant, person and water are then layered, and the light around the plant strengthens with
 * its growth.
 */
import { framed } from '../../framing';
import { disc, fill, line, many, mix, place, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { can } from '../adventure/watering';
import { isElsewhere, moonscape, soilOf } from '../legends/feats';
import { isFruit, vine } from './vines';

/** With both hands into the ground; it is watered, if somebody says so, and then it grows. */
export function planting(scene: Scene): Shown {
  const { by, what, time, seconds, from, top, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  const one = by[0]!;
  const isMoon = isElsewhere(scene);
  const waters = /\bwater(?:s|ing)?\b/i.test(told);
  const sings = /\bsing(?:s|ing)?\b/i.test(told) && time > 0.3;
  const rests = /\b(?:sits?|sitting|waits?|waiting|lies down)\b/i.test(told);
  const isTree = /tree|oak|palm|pine|fir/.test(what?.name ?? '');
  // The plant goes down, is patted in, and then grows. With water the growth waits until 0.46, the
  // moment at which the can is fully tipped, so that it follows the watering.
  const [down, pats, grows] = [from(0.08, 0.22), from(0.23, 0.3), from(waters ? 0.46 : 0.4, 0.76)];
  const pours = waters ? from(0.4, 0.46) * (1 - from(0.6, 0.65)) : 0;
  const sits = rests ? from(0.66, 0.76) : 0;
  const glad = rests ? 0 : from(0.62, 0.72);
  const spot = 130;
  // Everybody is brought to a height of 520, whatever their own, so the fixed distances to the
  // hole fit them all.
  const size = 520 / one.tall;
  const rise = from(0.3, 0.4);
  const x = mix(-70, waters || rests ? -150 : -120, rise);
  const full = isTree ? 640 : 440;
  const grown = mix(170, full, grows) * (1 + 0.015 * Math.sin(now * 3));
  // The foot of the plant starts at 34 - 190 = -156, in the air, and ends at 34, just under the
  // rim of the soil.
  const base = 34 - 190 * (1 - down);
  const patting = pats * (1 - from(0.3, 0.34));
  // While the plant goes down, the hand keeps 30 above its foot; as pats rises it lets go and
  // beats around 20, at ground level.
  const hand = mix(base - 30, 20 + 20 * Math.sin(now * 13) * patting, pats);
  const person = one.act({
    x,
    y: 36 - 24 * Math.abs(Math.sin(now * 4)) * glad,
    scale: size,
    hands:
      one.isPerson && rise < 0.5
        ? [
            [spot - 26, hand],
            [spot - 60, hand + 6],
          ]
        : pours > 0.02
          ? [[x + 118, -one.tall * size * 0.56], undefined]
          : undefined,
    pose: {
      legs:
        sits > 0.02
          ? [
              [mix(7, 96, sits), mix(3, 60, sits)],
              [mix(-7, 84, sits), mix(-3, 40, sits)],
            ]
          : rise < 0.5
            ? [
                [84, 2],
                [6, -84],
              ]
            : undefined,
      lean: mix(mix(18, -4, rise), -7, sits),
      nod: mix(14, -6, rise),
      gaze: 0.9,
      face: sings ? 'sing' : glad > 0.3 ? 'cheer' : 'tender',
      arms: [
        [mix(40, 146, glad) + 14 * sits, mix(70, 170, glad) + 10 * Math.sin(now * 9) * (1 - sits)],
        [mix(-30, -146, glad), mix(-30, -170, glad) - 10 * Math.sin(now * 9) * (1 - sits)],
      ],
    },
    turn: one.isPerson ? 0 : 8 * (1 - rise),
  });
  const soil = isMoon ? soilOf(scene) : ['#8A5E3E', '#6A4630'];
  // A vine is given its final height and the growth separately; other things are simply scaled to
  // the height reached so far.
  const plant = !what?.thing
    ? ''
    : isFruit(what.name)
      ? vine(what.thing, full * 0.9, grows, now)
      : propOf(what.thing, grown);
  // The order makes the depth: the mound comes after the plant and hides its foot. Whoever is no
  // person stays behind the plant, while a person kneels in front of it.
  const drawing =
    (isMoon ? moonscape(scene) : '') +
    (one.isPerson ? '' : person.drawing) +
    disc(spot, 38, 92, soil[1]!, 17) +
    place(plant, { x: spot, y: base, turn: 3 * Math.sin(now * 2) * grows }) +
    fill(`M${spot - 96} 46Q${spot - 60} ${44 - 34 * down} ${spot} ${42 - 38 * down}T${spot + 96} 46Z`, soil[0]!) +
    (one.isPerson ? person.drawing : '') +
    (pours > 0.02
      ? place(can('#3E9AA8'), { x: person.far[0] + 40, y: person.far[1] + 58, scale: 0.86 * pours, turn: 30 * pours }) +
        many(26, 4, ({ between }) => {
          // Each drop falls with the square of its own time, from the spout to the ground at 20:
          // halfway through, it has done a quarter of the way.
          const own = (now * 1.7 + between(0, 1)) % 1;
          const [wx, wy] = [person.far[0] + 176 + between(-14, 30) * own, person.far[1] + 70];
          return line(`M${wx} ${wy + own * own * (20 - wy)}v${14 + 18 * own}`, '#8AD4F8', 6, { opacity: 0.85 * pours });
        })
      : '') +
    times(8, i => {
      const own = (now * 0.6 + i / 8) % 1;
      return disc(spot + (i % 2 ? 1 : -1) * (30 + 90 * own), 30 - 60 * own, 9 * (1 - own), soil[0]!, undefined, {
        opacity: patting,
      });
    });
  return {
    drawing,
    glow:
      shine(spot, base - grown * 0.8, 320 * grows, '#FFF0A8', 0.6 * grows) +
      many(20, 6, ({ between }, i) => {
        const own = (now * between(0.3, 0.6) + between(0, 1)) % 1;
        return disc(
          spot + between(-190, 190),
          20 - full * 1.2 * own,
          between(4, 8),
          i % 2 ? '#FFF6C8' : '#FFD0E4',
          undefined,
          { opacity: grows * (1 - own) },
        );
      }),
    view: framed(scene, {
      left: isMoon && top > 1000 ? -250 : -270,
      right: 330,
      high: isTree ? 760 : 660,
      fill: 0.98,
      push: 0.07,
    }),
    hasGround: isMoon,
    isAlone: true,
  };
}
