/*
 * Draws a giant eye in layered water, with a small domed station on the sea bed in front of it.
 * One sine wave taken from `time` drives the pupil and the station's lamp, so they pulse together,
 * while the glowing rings run off the same clock at twice the pace. The movement amounts bend the
 * lid outline and shift the eyeball, which is clipped to that outline.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { box, circle, parsePathPoints, smooth } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';

const [X, Y] = [500, 560];
const [ICE, GLOW, DARK, GOLD] = ['#DFF8F6', '#7CF2E0', '#06202E', '#FFC24A'];
const DEPTHS = ['#8FDCDC', '#4FB8C2', '#2390A4', '#136C86', '#0C4C68', '#08344C'];

const dome = (wide: number) =>
  path(`M${-wide} 0C${-wide} ${-wide * 1.1} ${wide} ${-wide * 1.1} ${wide} 0Z`, { fill: DARK }) +
  path([-0.6, -0.2, 0.2, 0.6].map(part => box(part * wide - 11, -wide * 0.4, 22, 26, 8)).join(''), { fill: GOLD });

export const drawTideglassCover = (time = 0, { shut = 0, look = 0, down = 0, wide = 0 }: MovementProgress = {}) => {
  const beat = Math.sin(time * Math.PI * 2);
  const rings = Array.from({ length: 6 }, (_, i) => {
    // Each ring travels one sixth of the way out and then jumps back, just as the ring behind it
    // reaches that spot, so the flow looks endless. Opacity is 0 at both ends, which hides rings
    // appearing and vanishing.
    const far = (i + ((time * 2) % 1)) / 6;
    return path(circle(X, Y, 70 + far * 270), {
      fill: 'none',
      stroke: ICE,
      strokeWidth: 13,
      opacity: Math.sin(far * Math.PI),
    });
  });
  const layers = DEPTHS.map((colour, i) => {
    const y = 130 + i * 180;
    return path(
      smooth(
        parsePathPoints(
          `-60 ${y} .3, 180 ${y - 26}, 420 ${y + 20}, 700 ${y - 22}, 1060 ${y + 10} .3, 1060 1700 0, -60 1700 0`,
        ),
      ),
      { fill: colour },
    );
  });
  // The beat moves the pupil's curve handles between 48 and 76, and `wide` stretches them by up to
  // 1.9.
  const slit = (62 + beat * 14) * (1 + wide * 0.9);
  // `shut` pulls both lid handles towards the eye's middle line. At 1 both equal 560, so the
  // outline collapses and the clip hides the eyeball. Fully wide gives 180 and 940.
  const [up, low] = [250 - wide * 70, 870 + wide * 70].map(y => Y + (y - Y) * (1 - shut));
  const lids = `M60 ${Y}C220 ${up} 780 ${up} 940 ${Y}C780 ${low} 220 ${low} 60 ${Y}Z`;
  // The clip sits outside the shifted group, so the lids stay still while the eyeball moves behind
  // them. The dark sea bed shapes follow the eye and cover its lower surroundings.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: ICE }),
    layers.join(''),
    markMovablePart(
      'eye hero creature monster',
      path(lids, { fill: ICE }) +
        group(
          { clip: lids },
          group(
            { transform: `translate(${look * -120} ${down * 110})` },
            path(circle(X, Y, 290), { fill: '#0E7C8C' }),
            path(circle(X, Y, 250), { fill: '#18A8A8' }),
            path(circle(X, Y, 170), { fill: GLOW }),
            rings.join(''),
            path(
              `M${X} ${Y - 236}C${X + slit} ${Y - 90} ${X + slit} ${Y + 90} ${X} ${Y + 236}C${X - slit} ${Y + 90} ${X - slit} ${Y - 90} ${X} ${Y - 236}Z`,
              { fill: DARK },
            ),
          ),
        ),
      {
        keeps: { shut: 'blink wink' },
        does: { shut: 'clos shut sleep', down: 'down', look: 'look glanc turn', wide: 'open wak widen star' },
      },
    ),
    path(smooth(parsePathPoints('-60 1130 .3, 200 1090, 500 1060, 800 1090, 1060 1120 .3, 1060 1700 0, -60 1700 0')), {
      fill: DARK,
    }),
    path(smooth(parsePathPoints('-60 1280 .3, 240 1240, 560 1300, 840 1250, 1060 1290 .3, 1060 1700 0, -60 1700 0')), {
      fill: '#0A3042',
    }),
    path(smooth(parsePathPoints('-60 1450 .3, 200 1480, 520 1420, 800 1470, 1060 1430 .3, 1060 1700 0, -60 1700 0')), {
      fill: '#0E4256',
    }),
    path('M380 1050H640V1066H380Z', { fill: DARK }) +
      path('M500 1070V930', { stroke: DARK, strokeWidth: 12 }) +
      path(circle(500, 924, 15 + beat * 3), { fill: GOLD }),
    markMovablePart(
      'house station dome building',
      place(dome(92), { x: 372, y: 1084 }) + place(dome(74), { x: 630, y: 1084 }),
    ),
  );
};
