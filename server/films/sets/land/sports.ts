/*
 * Draws places for play and sport: a playground, which turns into a school yard when the words ask
 * for it, and a stadium, which turns into an ancient arena in the same way. Each make first
 * settles which of the two it is, prepares the pieces it will place, and then stacks layers from
 * the sky to the ground. The stadium's stands are filled by crowd, which depends on the seed of
 * the place, so the same place gets the same people.
 */
import {
  along,
  chance,
  disc,
  fill,
  floor,
  heavens,
  type Kit,
  line,
  type Maker,
  mist,
  place,
  pool,
  ray,
  rect,
  shine,
  times,
  WIDE,
} from '../kit';
import { flag, house } from './buildings';
import { tree } from './plants';

export const playground: Maker = {
  names:
    'playground|school yard|schoolyard|sandpit|swing set|swings|school|kindergarten|campus|football pitch in the park|recess|university|college',
  hour: 'day',
  make: (_, kit) => {
    const red = kit.tone(kit.accent, 0.14);
    const yellow = kit.tone('#F7C23E', 0.14);
    const blue = kit.tone('#3E7AC4', 0.14);
    // One flag decides the background, both floors and the markings. Any word beginning with
    // "school" counts, so "schoolyard" does too; without such a word there are trees and sand.
    const isSchool = kit.says(/\b(?:school\w*|campus|college|university|recess)\b/i);
    // Slide and swing are drawn around their own foot at y 0 and moved to the ground when placed.
    // The rungs are 70 apart, from -60 up to -270, under a platform at -330.
    const slide =
      line('M-130 0V-330M-60 0V-330M-130 -60H-60M-130 -130H-60M-130 -200H-60M-130 -270H-60', blue, 12) +
      fill('M-60 -330Q0 -330 60 -180T220 -30H260V0H200Q110 -20 40 -150T-60 -290Z', red) +
      fill('M-150 -330L-95 -420L-40 -330Z', yellow);
    // The second seat and its ropes end 10 higher than the first, so the two do not hang level.
    // Each seat reaches 10 past its ropes on both sides.
    const swing =
      line('M-190 0L-150 -420H150L190 0M-110 0L-150 -420M110 0L150 -420', yellow, 13) +
      line('M-80 -420V-110M-20 -420V-110M40 -420V-120M100 -420V-120', kit.tone('#3A3A4E', 0.2), 5) +
      rect(-90, -112, 80, 12, red, 4) +
      rect(30, -122, 80, 12, red, 4);
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.7,
          drawing: isSchool
            ? place(house(kit, { wide: 980, high: 330, wall: '#C8704E', roof: '#5A4A5E', far: 0.4, n: 4 }), {
                y: -176,
              }) +
              place(
                rect(-60, -560, 120, 190, kit.tone('#C8704E', 0.4)) +
                  disc(0, -480, 40, kit.tone('#FFF6E4', 0.2)) +
                  line('M0 -480V-506M0 -480L18 -470', kit.dark, 5) +
                  flag(kit, 0, -600, 90, 0.3),
                { y: -130 },
              ) +
              along(6, 6, (_, random) =>
                place(tree(kit, random.between(260, 360), 0.4, undefined, random), { y: -170 }),
              )
            : along(
                11,
                5,
                (_, random) => place(tree(kit, random.between(330, 470), 0.54, undefined, random), { y: -180 }),
                300,
              ),
        },
        {
          far: 0.3,
          drawing:
            floor(kit, isSchool ? '#C4A890' : '#8EB45E', -174, 0.4) +
            place(slide, { x: -560, y: -92 }) +
            place(swing, { x: 570, y: -92 }),
        },
        {
          far: 0,
          drawing:
            floor(kit, isSchool ? '#B89A88' : '#D8BE84', -84, 0.14) +
            (isSchool
              ? line(`M${-WIDE} 30H${WIDE}M-460 -80L-560 300M460 -80L560 300`, kit.tone('#FFF6E4', 0.05), 8, {
                  opacity: 0.7,
                })
              : along(40, 7, (_, { between }) => disc(0, between(-60, 200), 8, kit.tone('#B89A60'), 4))),
        },
      ],
      light: kit.light,
    };
  },
};

/** A crowd as one sees it from the field: heads in rows, in the colours of two sides. */
const crowd = (kit: Kit, far: number, y: number, rows: number) => {
  const colours = [kit.accent, '#F2E4C8', '#4A6AA8', kit.glow, '#C88A6A', '#2E3048'];
  // One path for each colour, so that a full stand of 12 rows and 150 seats, 1800 people, ends up
  // as six shapes and not thousands.
  const paths = colours.map(() => '');
  const { next } = chance(kit.where.seed + 7);
  for (let row = 0; row < rows; row++)
    for (let i = 0; i < 150; i++) {
      // Odd rows are moved by half a seat, so heads show between those of the row in front.
      const x = -WIDE + ((i + (row % 2) / 2) * 2 * WIDE) / 150;
      // The sine makes blocks in the stand. Where it is positive all six colours can come up;
      // elsewhere 0.6 leaves only the first four. A draw of 0.9 gives 5.4, so colour 5, in one
      // block and 3.24, so colour 3, in the other. The order of the colours therefore matters, and
      // next() must stay below 1.
      const colour = Math.floor(next() * colours.length * (Math.sin(i / 9 + row / 4) > 0 ? 1 : 0.6));
      // The head is an arc that ends 0.1 beside its start, because an SVG arc whose two ends
      // coincide is not drawn at all. The second shape is the shoulders, 20 wide.
      paths[colour] +=
        `M${x.toFixed(0)} ${y - row * 34}a9 10 0 1 1 .1 0ZM${(x - 10).toFixed(0)} ${y + 17 - row * 34}q10 -22 20 0Z`;
    }
  return paths.map((d, i) => fill(d, kit.tone(colours[i]!, far))).join('');
};

export const stadium: Maker = {
  names:
    'stadium|football pitch|football field|soccer field|soccer pitch|pitch|arena|sports field|baseball field|racecourse|tennis court|basketball court|colosseum|running track|olympics|boxing arena|cricket ground|athletic field|playing field|finish line|goal|penalty|world cup|marathon|track and field|gladiator arena',
  hour: 'night',
  make: (_, kit) => {
    const isOld = kit.says(/\b(?:colosseum|gladiators?|roman)\b/i);
    // Ten lamps in two rows of five: number 7 sits at x 0 and y 14, since 7 % 5 is 2 and 7 / 5
    // rounds down to 1. The mast is built once and placed four times.
    const lamps = place(
      line('M0 40V400', kit.tone('#2A3048', 0.3), 16) +
        rect(-110, -60, 220, 104, kit.tone('#2A3048', 0.1), 8) +
        times(10, n => disc(-84 + (n % 5) * 42, -32 + Math.floor(n / 5) * 46, 16, '#FFFDF0')) +
        shine(0, -8, 430, '#FFF8DC', 0.7) +
        ray(0, 0, 130, 640, [180, 900], '#FFF8DC', 0.22),
      { y: -690 },
    );
    const arches = along(20, 2, () => fill('M-50 -430V-540Q0 -610 50 -540V-430Z', kit.tone('#5A3A34', 0.3)));
    // Twelve rows of people reach up to -604, just under the roof's edge; the five of the old
    // arena stop at -366 and leave its arches, from -430 upwards, free. The mown bands grow
    // towards the viewer: band i is 12 * (i + 1) high and the next starts twice that further down,
    // so i 1 runs from -112 to -88 and i 2 begins at -64.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { clouds: 2, sun: isOld ? {} : undefined }) },
        {
          far: 0.7,
          drawing:
            rect(-WIDE, -640, 2 * WIDE, 480, kit.tone(isOld ? '#C8A078' : '#26305A', 0.2)) +
            (isOld ? arches : rect(-WIDE, -664, 2 * WIDE, 36, kit.tone('#6A78A8', 0.2))) +
            crowd(kit, 0.16, -230, isOld ? 5 : 12) +
            (isOld ? '' : times(4, i => place(lamps, { x: -1200 + i * 800 }))) +
            mist(-180, 120, kit.glow, 0.26),
        },
        {
          far: 0.4,
          drawing:
            rect(-WIDE, -206, 2 * WIDE, 76, kit.tone(isOld ? '#A87A58' : kit.accent, 0.14)) +
            rect(-WIDE, -206, 2 * WIDE, 8, kit.tone('#FFF6E4', 0.2)),
        },
        {
          far: 0,
          drawing:
            floor(kit, isOld ? '#E0B87E' : '#4FAE54', -136, 0.26) +
            (isOld
              ? pool(0, 0, 800, 80, kit.glow, 0.3)
              : times(6, i =>
                  rect(-WIDE, -136 + 12 * i * (i + 1), 2 * WIDE, 12 * (i + 1), kit.tone('#8ADA6A', 0.1), 0, {
                    opacity: 0.4,
                  }),
                ) +
                rect(-WIDE, -84, 2 * WIDE, 9, '#FFFFFF', 0, { opacity: 0.7 }) +
                pool(0, 0, 800, 80, kit.glow, 0.25)),
        },
      ],
      light: kit.light,
    };
  },
};
