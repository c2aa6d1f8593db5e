/*
 * Draws a station below ground out of strings of shapes, which are joined with + so that what is
 * added later lies over what came before. Small helpers each take a middle x and give a poster, a
 * sign or a tunnel around it, and the farthest layer sets them on a tiled wall. Nearer layers add
 * pillars with lamps under a ceiling, and then the platform. Upward is negative y throughout, and
 * the pieces fit together only through numbers that are repeated between layers.
 */
import { beam, FOOT, fill, line, type Maker, pool, rect, shine, TOP, times, WIDE } from '../kit';
import { sidesOf, sunward } from './plants';

/** Below the ground: tiles, lamps, and a tunnel from which something comes. */
export const underground: Maker = {
  names:
    'subway platform|metro platform|underground platform|subway station|metro station|underground station|tube station',
  hour: 'night',
  make: (_, kit) => {
    // The wall, the rims of the tunnels, the joints of the tiles, the rails and the pillars all
    // take their shades from this one colour, so a change here goes through the wall and the
    // pillars together.
    const [light, own, dark] = sidesOf(kit, '#D8E0DA', 0.12);
    const red = kit.tone(kit.accent, 0.04);
    // x is the middle: at 300 the frame goes from 204 to 396, and the sheet lies 12 inside it on
    // each side. The pale shape ends at -322, which is the lower edge of the sheet (-548 + 226),
    // so these must move together.
    const poster = (x: number, colour: string) =>
      rect(x - 96, -560, 192, 250, kit.dark, 4) +
      rect(x - 84, -548, 168, 226, kit.tone(colour, 0.04)) +
      fill(`M${x - 84} -322L${x - 10} -440L${x + 30} -390L${x + 84} -470V-322Z`, '#FFF2DC', { opacity: 0.8 });
    // The arrow lies at -478, halfway down the board. The two rods end at -640, where the narrow
    // stripe on the wall begins.
    const sign = (x: number) =>
      rect(x - 120, -520, 240, 84, kit.tone('#2A3A7E', 0.04), 12) +
      line(`M${x - 70} -478H${x + 70}M${x + 40} -504L${x + 70} -478L${x + 40} -452`, '#FFF6E0', 13) +
      line(`M${x - 80} -524V-640M${x + 80} -524V-640`, kit.dark, 6);
    // The dark arch is 50 narrower on each side than the one behind it, and that leaves the rim.
    // Five lamps on either side step 22 inward and 30 down while their opacity falls from 0.9 to
    // 0.26, which gives the depth. Both arches reach down to -100, but the band for the rails is
    // added after them from -190 on and covers their feet.
    const tunnel = (x: number) =>
      fill(`M${x - 330} -100V-470Q${x - 320} -760 ${x} -770T${x + 330} -470V-100Z`, own) +
      fill(`M${x - 280} -100V-460Q${x - 270} -706 ${x} -716T${x + 280} -460V-100Z`, '#04040C') +
      times(5, i => rect(x - 270 + i * 22, -420 + i * 30, 10, 22, kit.glow, 4, { opacity: 0.9 - i * 0.16 })) +
      times(5, i => rect(x + 260 - i * 22, -420 + i * 30, 10, 22, kit.glow, 4, { opacity: 0.9 - i * 0.16 }));
    // Lamps and the pools of light below them share the middles -1370 + i * 400, though they are
    // in different layers: the first lamp starts at -1480 and is 220 wide. Change one and the
    // other must follow. The light strip of a pillar is 18 wide, so an offset of 42 ends it flush
    // with the right edge of 60. On the platform, a joint that starts at x 200 ends at 300, so the
    // joints spread from the middle towards the viewer.
    return {
      isIndoors: true,
      ground: 'flat',
      layers: [
        {
          far: 0.5,
          drawing:
            rect(-WIDE, TOP, 2 * WIDE, FOOT - TOP, beam([kit.dark, own, light, own], 0, -1000, 0, -100)) +
            line(
              times(14, i => `M${-WIDE} ${-820 + i * 48}H${WIDE}`) + times(50, i => `M${-WIDE + i * 64} -820V-150`),
              dark,
              4,
              { opacity: 0.5 },
            ) +
            rect(-WIDE, -690, 2 * WIDE, 46, red) +
            rect(-WIDE, -640, 2 * WIDE, 10, kit.tone('#2A3A7E', 0.04)) +
            tunnel(-620) +
            tunnel(980) +
            sign(-60) +
            poster(300, '#2E7AA8') +
            poster(-1200, '#F2B83E') +
            sign(1480) +
            rect(-WIDE, -190, 2 * WIDE, 200, beam([kit.dark, '#04040C'], 0, -190, 0, -100)) +
            rect(-WIDE, -150, 2 * WIDE, 9, light) +
            rect(-WIDE, -118, 2 * WIDE, 9, light),
        },
        {
          far: 0.1,
          drawing:
            times(
              4,
              i =>
                rect(-1230 + i * 800, TOP, 60, 1920, dark) +
                rect(-1230 + i * 800 + (sunward(kit) > 0 ? 42 : 0), TOP, 18, 1920, light),
            ) +
            rect(-WIDE, TOP, 2 * WIDE, -860 - TOP, kit.dark) +
            times(
              8,
              i =>
                rect(-1480 + i * 400, -862, 220, 14, '#FFFBE8', 7) + shine(-1370 + i * 400, -850, 300, kit.glow, 0.5),
            ),
        },
        {
          far: 0,
          drawing:
            rect(
              -WIDE,
              -90,
              2 * WIDE,
              FOOT,
              beam([kit.tone('#9AA0A4', 0.06), kit.tone('#5E6470'), kit.dark], 0, -90, 0, 420),
            ) +
            rect(-WIDE, -78, 2 * WIDE, 18, '#F7C62E') +
            line(
              times(16, i => `M${-WIDE + i * 200} -56L${(-WIDE + i * 200) * 1.5} 400`),
              kit.dark,
              4,
              { opacity: 0.3 },
            ) +
            times(8, i => pool(-1370 + i * 400, 20, 170, 30, kit.glow, 0.3)),
        },
      ],
      light: kit.light,
    };
  },
};
