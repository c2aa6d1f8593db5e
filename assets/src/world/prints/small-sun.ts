/*
 * Draws a freezing sun in a knitted hat and scarf, with snow behind it and icicles in front. sun()
 * is called twice, and named() gets the second, warm one as its `other`; the two differ only in
 * the glow and the mouth. Everything about the sun is drawn around 0 0 and then moved, tilted and
 * scaled as one, so hat, scarf and face keep together.
 */
import { named } from '../../lib/named';
import { circle, type Point, polygon } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, lamp, path, place, stop, svg } from '../../lib/svg';

const [NIGHT, SUN, RAY, RED, WHITE, INK] = ['#15375C', '#FFB52E', '#F2842A', '#D8352C', '#FFF7E8', '#2A1A26'];
const fill = (d: string, colour: string) => path(d, { fill: colour });
const line = (d: string, width: number, colour: string) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

/**
 * Worked out once, when the module loads, and used for both suns.
 */
const rays = Array.from({ length: 16 }, (_, i) => {
  // Sixteen equal steps of about 0.39; the extra 0.1 turns the whole wreath a little, so that no
  // ray points exactly along an axis.
  const angle = (i / 16) * Math.PI * 2 + 0.1;
  const at = (turn: number, reach: number): Point => [Math.cos(angle + turn) * reach, Math.sin(angle + turn) * reach];
  // The foot of a ray is at 262, inside the disc's radius of 270, so the disc painted later hides
  // it and no gap shows. Even rays reach 392, odd ones 356.
  return polygon([at(-0.14, 262), at(0, i % 2 ? 356 : 392), at(0.14, 262)]);
}).join('');

/** Stitches, row upon row. */
const knitted = (from: number, to: number, rows: number[], colour: string) =>
  rows
    .map(y => {
      let d = '';
      // A stitch is a V 26 wide, and the next begins 34 further on. The check is made at the start
      // of a stitch, so the last one may run past `to`: from -230 to 230 it begins at 212 and ends
      // at 238.
      for (let x = from; x < to; x += 34) d += `M${x} ${y}l13 20l13 -20`;
      return line(d, 7, colour);
    })
    .join('');

/**
 * Both the fill and the clip of the hat, so its bands and stitches may be drawn too wide and are
 * cut to shape.
 */
const HAT = 'M-214 -150C-210 -330 -110 -420 0 -420C110 -420 210 -330 214 -150Z';
/**
 * Laid over the hat's lower edge. Its stitches have no clip, so their range stops at 210, and the
 * last one ends at 212, still on the brim.
 */
const BRIM = 'M-244 -176C-120 -226 120 -226 244 -176L236 -96C110 -144 -110 -144 -236 -96Z';
/**
 * Fill and clip again: the stripes are plain upright bars, and the scarf gives them their ends.
 */
const SCARF = 'M-262 128C-140 226 140 226 262 128L246 222C130 322 -130 322 -246 222Z';

/** Its teeth chatter, until it is warm. */
const sun = (isWarm = false) =>
  place(
    group(
      {},
      isWarm ? fill(circle(0, 0, 640), lamp([stop(0, SUN, 0.7), stop(1, SUN, 0)], 0, 0, 640)) : '',
      fill(rays, RAY),
      fill(circle(0, 0, 270), SUN),
      // Its cheeks are the warmest place for light years.
      fill(circle(-150, 66, 46, 34) + circle(150, 66, 46, 34), '#FF8E5A'),
      line('M-124 14C-108 -8 -80 -8 -64 14M64 14C80 -8 108 -8 124 14', 15, INK),
      line(isWarm ? 'M-64 76Q0 150 64 76' : 'M-58 92L-38 74L-19 92L0 74L19 92L38 74L58 92', 13, INK),
      group(
        { clip: HAT },
        fill(HAT, RED),
        fill('M-260 -300H260V-240H-260ZM-260 -400H260V-352H-260Z', WHITE),
        knitted(-230, 230, [-334, -226], '#B82620'),
      ),
      fill(BRIM, WHITE),
      knitted(-222, 210, [-178, -150], '#E6D6BE'),
      fill(circle(0, -440, 66), WHITE),
      line('M-40 -470L-8 -448M30 -486L12 -452M52 -430L18 -434M-46 -420L-14 -430M6 -396L4 -424', 9, '#E6D6BE'),
      fill('M-190 226L-150 470L-42 452L-74 250Z', '#2E8A6A'),
      line('M-142 470l-6 44M-112 466l-2 44M-82 460l4 44M-54 456l8 42', 11, '#2E8A6A'),
      fill('M-182 300L-172 352L-60 336L-68 288ZM-164 396L-156 436L-44 420L-50 380Z', '#F4D35A'),
      fill(SCARF, '#37A37E'),
      group(
        { clip: SCARF },
        fill('M-200 80H-150V340H-200ZM-60 80H-10V340H-60ZM80 80H130V340H80ZM208 80H250V340H208Z', '#F4D35A'),
      ),
    ),
    { x: 500, y: 600, turn: -5, scale: 1.04 },
  );

/** A star whose heating is off. Somebody has lent it a hat. */
export const smallSun = () => {
  const random = chance(12);
  // Arguments are worked out from left to right, so each flake takes its x, its y and then its
  // size from the generator. Changing that order changes the whole snowfall.
  const snow = Array.from({ length: 90 }, () =>
    circle(random.between(0, 1000), random.between(0, 1667), random.between(3, 10)),
  );
  // The snow goes below the sun, which hides the flakes behind it; the ice goes on last and hangs
  // in front of both.
  return svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', NIGHT),
    fill(circle(500, 560, 470), '#1C4672'),
    named('snow snowflake', path(snow.join(''), { fill: WHITE, opacity: 0.85 })),
    named('sun star face', sun(), { other: sun(true) }),
    // What drips from a sun freezes.
    fill(
      'M0 0H1000V34C960 40 952 150 940 150C928 150 920 44 880 40C850 38 846 96 836 96C824 96 820 42 760 36L690 32C660 34 654 190 640 190C626 190 622 40 580 36H420C396 38 392 120 380 120C368 120 362 40 330 36L210 34C190 36 184 160 170 160C156 160 150 40 110 38C80 38 76 84 66 84C56 84 50 40 0 40Z',
      '#BFE6F4',
    ),
  );
};
