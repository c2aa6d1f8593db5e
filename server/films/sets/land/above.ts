/*
 * Draws places high up: a girder and a ledge over a city, and a balcony over the sea. Each maker
 * returns its layers from the back to the front, sky first and what people stand on last, with
 * that last layer built around y = 0. The girder and the ledge share the same sky and two rows of
 * roofs, while the balcony has its own view, or hands over to the castle wall in old times. The
 * sets built here bring nothing alive of their own, so setFor adds drifting clouds, and birds when
 * it is light.
 */
import { eraOf } from '../era';
import {
  along,
  beam,
  FOOT,
  fill,
  heavens,
  type Kit,
  line,
  type Maker,
  mist,
  place,
  rect,
  ridge,
  times,
  WIDE,
} from '../kit';
import { block, isDark } from './buildings';
import { castleWall } from './castles';
import { sidesOf } from './plants';
import { sea } from './waters';

/** The city from so far above that only its roofs are seen. */
const below = (kit: Kit) => {
  // The count also goes into the seed and into each block's number, so the two rows do not repeat
  // each other. With 24 blocks the step is 3200 / 24, about 133, and a block is 136 to 208 wide
  // after scaling by 0.8, so the houses crowd together with few gaps.
  const roofs = (far: number, count: number, y: number, size: number) =>
    along(
      count,
      kit.where.seed + count,
      (_x, { between }, i) =>
        place(block(kit, { wide: between(170, 260), high: between(300, 640), wall: '#8A7A8A', far, n: i + count }), {
          y,
          scale: size,
        }),
      300,
    );
  // The sky runs down to 200 instead of the usual -190, because no land meets it here. Mist comes
  // after the roofs in each layer so that it lies over them: the far one spans -220 to 300 and is
  // the stronger, which makes the streets fade with depth.
  return [
    { far: 1, drawing: heavens(kit, { sun: { y: -560 }, low: 200 }) },
    { far: 0.93, drawing: roofs(0.6, 24, 120, 0.8) + mist(40, 260, kit.air, 0.7) },
    { far: 0.8, drawing: roofs(0.32, 13, 420, 1.2) + mist(230, 190, kit.air, 0.4) },
  ];
};

/** Men at lunch, high above the city: nothing is below but streets. */
export const steelBeam: Maker = {
  names: 'steel beam|girder|beam above the city|beam high above the city|steel girder|crane arm|scaffolding|scaffold',
  hour: 'day',
  make: (_, kit) => {
    // Three tones of one colour serve as the lit top, the face and the shaded underside.
    const [light, own, dark] = sidesOf(kit, '#7A4E4A', 0.04);
    // The three bands overlap by 2, as from -8 to 12 and from 10 to 62, so that no gap shows the
    // city between them. The rivets are squares of 12 with corners of 6, which makes them round.
    // The two cables end at -2000, the height of TOP, so their upper ends stay out of the picture.
    return {
      isIndoors: false,
      ground: 'roof',
      layers: [
        ...below(kit),
        {
          far: 0,
          drawing:
            rect(-WIDE, -8, 2 * WIDE, 20, light) +
            rect(-WIDE, 10, 2 * WIDE, 52, own) +
            rect(-WIDE, 60, 2 * WIDE, 18, dark) +
            along(40, 2, () => rect(-6, 26, 12, 12, light, 6)) +
            times(2, i => line(`M${i ? 1000 : -900} -4V-2000`, dark, 9)),
        },
      ],
      light: kit.light,
    };
  },
};

/** Where a high house ends. */
export const ledge: Maker = {
  names:
    'ledge|skyscraper edge|edge of a skyscraper|skyscraper ledge|building edge|skyscraper roof|roof edge|top of a skyscraper|window ledge',
  hour: 'dusk',
  make: (_, kit) => {
    const [light, own, dark] = sidesOf(kit, '#9A8A92', 0.03);
    // The beast looks to the right, with its snout at 140, -128. The wing is a second, darker
    // shape laid over its back.
    const beast =
      fill(
        'M-60 0Q-70 -70 -20 -96Q-40 -150 10 -168L4 -200L34 -172Q78 -170 96 -138L140 -128L98 -112Q84 -92 60 -88Q84 -50 76 0Z',
        own,
      ) + fill('M-40 -60Q-130 -120 -170 -210Q-80 -190 -14 -96Z', dark);
    // The left beast faces the middle as drawn, and the right one is flipped to face it too. Both
    // come before the ledge, whose top band starts at -6 and hides their feet. Below 100 the wall
    // covers the roofs behind it.
    return {
      isIndoors: false,
      ground: 'roof',
      layers: [
        ...below(kit),
        {
          far: 0,
          drawing:
            times(2, i => place(beast, { x: i ? 980 : -620, y: 4, flip: i > 0 })) +
            rect(-WIDE, -6, 2 * WIDE, 26, light) +
            rect(-WIDE, 18, 2 * WIDE, 40, own) +
            along(40, 2, () => rect(-22, 56, 44, 46, own) + rect(-22, 56, 44, 9, dark)) +
            rect(-WIDE, 100, 2 * WIDE, FOOT, beam([dark, kit.dark], 0, 100, 0, 330)),
        },
      ],
      light: kit.light,
    };
  },
};

/** A balcony over the sea, with the lights of a town along the shore. */
export const balcony: Maker = {
  names: 'balcony|hotel balcony|apartment balcony|sea view|veranda|roof terrace|sun deck|poolside',
  hour: 'dusk',
  make: (where, kit) => {
    const era = eraOf(kit);
    // This comes before anything is drawn, and the same where and kit are passed on, so the castle
    // wall gets the whole film as it was told.
    if (era === 'medieval' || era === 'ancient') return castleWall.make(where, kit);
    const [light, own, dark] = sidesOf(kit, '#F4E6D4', 0.04);
    // Nine leaves fan out from one point, the middle one highest: with high = 230 it ends at -297,
    // the outermost at about -187 and 136 to either side. The pot is drawn after them, so its rim,
    // from -108 to -88, hides where they start.
    const pot = (x: number, high: number) =>
      place(
        times(9, i =>
          line(
            `M0 -90Q${(i - 4) * 16} ${-90 - high * 0.7} ${(i - 4) * 34} ${-90 - high * (0.9 - Math.abs(i - 4) * 0.12)}`,
            kit.tone(i % 2 ? '#3E8A5E' : '#2E6E52'),
            13,
          ),
        ) +
          fill('M-52 -96H52L38 6H-38Z', kit.tone('#C8643E', 0.04)) +
          rect(-58, -108, 116, 20, kit.tone('#E08A5E', 0.04), 5),
        { x, y: 10 },
      );
    // The hills need their own foot at -150: by default a ridge is filled down to FOOT and would
    // cover the sea. The balusters reach from -136 to -30, and both ends vanish under what is
    // drawn later, the rail down to -132 and the floor from -34. The floor's lines run outward by
    // 1.6, from -800 to -1280 for instance, which makes it seem to come towards the viewer.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 110 }, low: -150 }) },
        {
          far: 0.92,
          drawing:
            sea(kit, -160) +
            ridge(kit.where.seed, -156, 210, kit.tone('#5A5A7E', 0.5), { waves: 2, foot: -150 }) +
            along(40, 5, (_x, { between }) =>
              rect(
                -10,
                -160 - between(0, 60),
                between(14, 30),
                between(14, 34),
                isDark(kit) ? kit.glow : kit.tone('#F2E2CC', 0.4),
                2,
              ),
            ),
        },
        {
          far: 0,
          drawing:
            along(40, 2, () => fill('M-9 -30q-20 -46 0 -72q-12 -24 2 -34h14q14 10 2 34q20 26 0 72Z', own)) +
            rect(-WIDE, -158, 2 * WIDE, 26, light, 4) +
            rect(-WIDE, -134, 2 * WIDE, 6, dark, 0, { opacity: 0.4 }) +
            rect(-WIDE, -34, 2 * WIDE, FOOT, beam([own, kit.tone('#B89A8A'), kit.dark], 0, -34, 0, 560)) +
            line(
              times(20, i => `M${-WIDE + i * 160} -30L${(-WIDE + i * 160) * 1.6} 400`),
              dark,
              4,
              { opacity: 0.4 },
            ) +
            times(2, i => pot(i ? 1050 : -560, 230)),
        },
      ],
      light: kit.light,
    };
  },
};
