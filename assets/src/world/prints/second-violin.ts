/*
 * Paints a violin so close up that its two sound holes read as two people leaning together. Only
 * one hole, one edge and one half of the waist are drawn; the other side is made by placing the
 * same drawing with flip. The wood comes first, then its grain and a glow, then the edges, the
 * holes and the bridge, and the strings last, since they run over everything else.
 */
import { named } from '../../lib/named';
import { circle, type Spine, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, stop, svg } from '../../lib/svg';

const [BLACK, WOOD, GLOW, WINE] = ['#1A0A08', '#C2571A', '#F2A03A', '#5A0E18'];
/**
 * All parts of a figure share one black, so the strokes can overlap without a visible seam.
 */
const hole = (spine: Spine) => path(stroke(spine), { fill: BLACK });

/** One of the two holes of a violin: somebody who leans over to the other. */
const figure = group(
  {},
  path(circle(-112, -322, 43), { fill: BLACK }),
  hole([
    [-128, -268, 18],
    [-146, -214, 54],
    [-176, -120, 60],
    [-216, 0, 42],
    [-226, 110, 50],
    [-200, 230, 34],
    [-176, 330, 22],
    [-196, 402, 13],
    [-236, 408, 6],
  ]),
  hole([
    [-232, 100, 40],
    [-244, 220, 30],
    [-276, 320, 18],
    [-318, 352, 12],
    [-342, 322, 5],
  ]),
  hole([
    [-142, -212, 26],
    [-118, -110, 24],
    [-62, -84, 17],
    [-8, -118, 15],
  ]),
  // The two nicks that every such hole has.
  path('M-250 -20L-196 -6L-250 10ZM-160 -34L-206 -18L-160 -4Z', { fill: BLACK }),
);

function grain(): string {
  // Made anew in each call, so the grain shares no state with anything else. A strip takes 20
  // numbers: 18 for its points, one for its colour and one for the gap to the next. Another draw
  // in between would shift all that follow.
  const random = chance(6);
  let lines = '';
  for (let x = 20; x < 990; x += random.between(9, 22)) {
    // Nine points, 215 apart, run from -20 to 1700, so both ends of a strip lie beyond the sheet.
    const spine: Spine = Array.from({ length: 9 }, (_, i) => [
      x + random.between(-3, 3),
      i * 215 - 20,
      random.between(0.6, 4.4),
    ]);
    lines += path(stroke(spine), { fill: random.next() > 0.5 ? '#8A3208' : '#E88A34', opacity: 0.42 });
  }
  return lines;
}

/** The waist of the instrument, from the left; the other side is its mirror. */
const edge = (inset: number) =>
  `M${-60 + inset} -20C${20 + inset} 60 ${60 + inset} 130 ${64 + inset} 196C${70 + inset} 236 ${100 + inset} 250 ${112 + inset} 236` +
  `C${60 + inset} 420 ${62 + inset} 720 ${104 + inset} 884C${84 + inset} 876 ${54 + inset} 900 ${40 + inset} 950C${-20 + inset} 1100 ${-60 + inset} 1250 ${-70 + inset} 1700`;

/** A violin so near that its two holes are two people. */
export const secondViolin = () => {
  // edge(0) is closed by way of x -300, so the fill covers what lies outside the instrument, not
  // the wood. The inset moves the whole curve sideways: the two lines at 6 and 34 run parallel to
  // the edge, further in.
  const side = (flip: boolean) =>
    place(
      path(`${edge(0)}H-300V-20Z`, { fill: WINE }) +
        path(edge(6), { fill: 'none', stroke: '#3A0E08', strokeWidth: 22 }) +
        path(edge(34), { fill: 'none', stroke: '#2A0C06', strokeWidth: 7 }),
      { x: flip ? 1000 : 0, flip },
    );
  const strings = [-66, -22, 22, 66].map((x, i) => {
    // The strings spread on their way down: the first goes from 447.2 at the top to 424.1 at the
    // bottom. They also get thinner from left to right, from 8 to 4.1.
    const [top, low] = [500 + x * 0.8, 500 + x * 1.15];
    return (
      path(`M${top + 9} 0L${low + 11} 1700`, { fill: 'none', stroke: '#5A1E08', strokeWidth: 9, opacity: 0.5 }) +
      path(`M${top} 0L${low} 1700`, {
        fill: 'none',
        stroke: beam(['#FFFFFF', '#F2DFC0', '#A88A6A'], 0, 100, 0, 1500),
        strokeWidth: 8 - i * 1.3,
      })
    );
  });
  // Drawn twice from the same outline, first dark and blurred as its own shadow, then in wood.
  const bridge =
    'M300 1420L330 1330C360 1270 420 1250 500 1248C580 1250 640 1270 670 1330L700 1420H600L584 1370C560 1340 440 1340 416 1370L400 1420Z';
  // Both figures stand at x 500, so they mirror each other about the middle; their hands end at
  // 492 and 508. The glow keeps one colour in both stops and changes the opacity alone, so that it
  // fades out without a rim.
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: lamp([GLOW, '#DC7A26', WOOD, '#7A2A0C'], 500, 500, 980) }),
    grain(),
    path('M0 0H1000V1667H0Z', { fill: lamp([stop(0, '#FFE2A0', 0.6), stop(1, '#FFE2A0', 0)], 500, 430, 420) }),
    side(false),
    side(true),
    place(group({ opacity: 0.35 }, figure), { x: 510, y: 600 }),
    named('man musician figure hand', place(figure, { x: 500, y: 590 })),
    named('man musician figure hand @left', place(figure, { x: 500, y: 590, flip: true })),
    path(bridge, { fill: '#4A1A08', blur: 10, opacity: 0.6 }),
    path(bridge, { fill: '#E8C088', stroke: '#5A2A10', strokeWidth: 6 }),
    named('string', strings.join('')),
  );
};
