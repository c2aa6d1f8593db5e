import { framed } from '../../framing';
import { disc, fill, many, mix, place, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { moonscape } from '../legends/feats';

/** With both hands into the ground; and then it grows. */
export function planting(scene: Scene): Shown {
  const { by, what, time, seconds, from, top, setting, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  const one = by[0]!;
  const isMoon = /\bmoon\b/i.test(`${setting} ${told}`);
  const isTree = /tree|oak|palm|pine|fir/.test(what?.name ?? '');
  const [down, pats, grows, glad] = [from(0.12, 0.3), from(0.32, 0.4), from(0.46, 0.82), from(0.6, 0.72)];
  const spot = 130;
  const size = 520 / one.tall;
  const rise = from(0.5, 0.62);
  const x = mix(-70, -120, rise);
  const full = isTree ? 640 : 440;
  const grown = mix(170, full, grows) * (1 + 0.015 * Math.sin(now * 3));
  const base = 34 - 190 * (1 - down);
  const patting = pats * (1 - from(0.5, 0.56));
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
        : undefined,
    pose: {
      legs:
        rise < 0.5
          ? [
              [84, 2],
              [6, -84],
            ]
          : undefined,
      lean: mix(18, -4, rise),
      nod: mix(14, -6, rise),
      gaze: 0.9,
      face: glad > 0.3 ? 'cheer' : 'tender',
      arms: [
        [mix(40, 146, glad), mix(70, 170, glad) + 10 * Math.sin(now * 9)],
        [mix(-30, -146, glad), mix(-30, -170, glad) - 10 * Math.sin(now * 9)],
      ],
    },
    turn: one.isPerson ? 0 : 8 * (1 - rise),
  });
  const soil = isMoon ? ['#8C92AE', '#6C7290'] : ['#8A5E3E', '#6A4630'];
  const plant = what?.thing ? propOf(what.thing, grown) : '';
  const drawing =
    (isMoon ? moonscape(scene) : '') +
    (one.isPerson ? '' : person.drawing) +
    disc(spot, 38, 92, soil[1]!, 17) +
    place(plant, { x: spot, y: base, turn: 3 * Math.sin(now * 2) * grows }) +
    fill(`M${spot - 96} 46Q${spot - 60} ${44 - 34 * down} ${spot} ${42 - 38 * down}T${spot + 96} 46Z`, soil[0]!) +
    (one.isPerson ? person.drawing : '') +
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
