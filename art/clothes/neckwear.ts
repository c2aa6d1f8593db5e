/*
 * Draws what sits around the neck and sorts it into layers behind the body, on the breast and on
 * the shoulders. The chin position is measured first, because ruff and fur edges are pushed down
 * to stay below it. Those two share a ring of alternating far and near points, which one turns
 * into closed pleats and the other into an open row of tufts. Some pieces have a part in two
 * layers, such as the muffler with its loop in front and its loose end behind.
 */
import { fillAndOutlinePath, fillPath, pointBetween, strokePath } from '../bodies/limbs';
import { chinPosition, measureSkull } from '../bodies/personMeasurements';
import type { Point } from '../bodies/pose';
import { mix, shade } from '../lib/colour';
import type { ClothesDrawingContext } from './mantles';

export function drawNeckwear({ frame, tone, on, n, xy, nx, ny }: ClothesDrawingContext) {
  const { face, build, neck, l, r, k, body, headed } = frame;
  const { colour, trim = '#D9C8F2' } = face;
  // The build is passed along with the face so that the skull is measured for this figure, and
  // headed then scales the size. A chin computed without them could let collars cover the face.
  const head = measureSkull({ ...face, build });
  const chin = chinPosition(head.size * headed);
  const [cx, cy] = [neck[0] + chin[0], neck[1] + chin[1] + head.y];
  // Keeps a point from rising above a limit under the chin. The limit is flat for 24 units either
  // side of the chin, then climbs by 0.6 for each unit further out, so a collar may rise beside
  // the jaw. At k = 1, a point 74 to the side may go up to cy + 14 - 30 = cy - 16; directly under
  // the chin it must stay at cy + 14 or lower.
  const below = ([x, y]: Point): Point => [x, Math.max(y, cy + 14 * k - Math.max(0, Math.abs(x - cx) - 24 * k) * 0.6)];
  // Points around an ellipse, two per lobe, starting at the right and going round by way of the
  // bottom, since y grows downwards. Callers pass wide and high already scaled by k, but low
  // unscaled.
  const frill = (lobes: number, low: number, wide: number, high: number, [out, dip]: Point, turned = 0) =>
    Array.from({ length: lobes * 2 }, (_, i): Point => {
      const turn = (i / (lobes * 2)) * 2 * Math.PI + turned;
      // Odd indices are the crests and even ones the dips. The ruff's pleat lines rely on this
      // when they pick odd points.
      const far = i % 2 ? out : dip;
      return [nx + 4 * k + Math.cos(turn) * wide * far, ny + low * k + Math.sin(turn) * high * far];
    });
  // Treats the points as curve controls and the midpoints between neighbours as the places where
  // curves join, which leaves no corners. It starts halfway between the last point and the first,
  // and the modulo wraps the final curve back there, so the loop closes smoothly. The edge must
  // not be empty.
  const pleated = (edge: readonly Point[]) =>
    `${edge.map((one, i) => `${i ? '' : `M${xy(pointBetween(edge.at(-1)!, one, 0.5))}`}Q${xy(one)} ${xy(pointBetween(one, edge[(i + 1) % edge.length]!, 0.5))}`).join('')}Z`;
  // The outline uses the points after below has moved them, while the pleat lines use the unmoved
  // ring. Only crests lower than ny + 16k get a line, so the strokes stay on the front, each
  // running from 50% to 94% of the way from the middle to its crest.
  const ruff = () => {
    const edge = frill(11, 18, 88 * k, 32 * k, [1.16, 0.88]);
    const linen = tone('ruff', '#F8F4EC');
    return (
      fillAndOutlinePath(pleated(edge.map(below)), linen, 4) +
      strokePath(
        edge
          .filter(([, y], i) => i % 2 && y > ny + 16 * k)
          .map(
            one =>
              `M${xy(pointBetween([nx + 4 * k, ny + 10 * k], one, 0.5))}L${xy(pointBetween([nx + 4 * k, ny + 10 * k], one, 0.94))}`,
          )
          .join(''),
        4 * k,
        shade(linen, 0.24),
      )
    );
  };
  // The back of the standing collar, shaded darker than the wings because it shows the inside. It
  // goes into the behind layer and the wings into breast, so the neck can come between them.
  const collar = () => {
    const cloth = tone('standing', colour);
    return fillAndOutlinePath(
      `M${n(-84, 34)}L${n(-122, -96)}Q${n(-60, -58)} ${n(0, -54)}Q${n(70, -58)} ${n(128, -100)}L${n(92, 34)}Z`,
      shade(cloth, 0.3),
    );
  };
  const wings = () => {
    const cloth = tone('standing', colour);
    return (
      fillAndOutlinePath(`M${n(-124, -98)}L${n(-66, -28)}L${n(-10, 74)}L${n(-62, 58)}L${n(-104, 18)}Z`, cloth, 4) +
      fillAndOutlinePath(`M${n(130, -102)}L${n(72, -30)}L${n(12, 74)}L${n(68, 58)}L${n(110, 16)}Z`, cloth, 4)
    );
  };
  // Width follows the shoulders but never falls below 84 units, so narrow builds still get a full
  // collar.
  const fur = () => {
    const coat = tone('furcollar', trim);
    const wide = Math.max(84 * k, body.shoulders * 0.7);
    // The filter runs after below, so points that the chin limit has pushed down far enough are
    // kept. Sorting by x then turns what remains of the ring into a left-to-right chain, which the
    // path needs because it walks the lower edge once and returns along the neck.
    const edge = frill(15, 24, wide, 60 * k, [1.1, 0.94], 0.1)
      .map(below)
      .filter(([, y]) => y > ny + 12 * k)
      .toSorted(([a], [b]) => a - b);
    // The first point is written bare because it completes the Q segment begun in the outline
    // below. Each later tuft has its control 1.1 times as far from the neck as the midpoint of its
    // two ends, so it bulges outwards.
    const lobes = edge
      .map((one, i) =>
        i ? `Q${xy(pointBetween([nx, ny + 10 * k], pointBetween(edge[i - 1]!, one, 0.5), 1.1))} ${xy(one)}` : xy(one),
      )
      .join('');
    return (
      fillAndOutlinePath(
        `M${n(-44, -22)}Q${xy([edge[0]![0] + 10 * k, ny - 20 * k])} ${lobes}Q${xy([edge.at(-1)![0] - 10 * k, ny - 22 * k])} ${n(52, -24)}Q${n(34, 22)} ${n(4, 34)}Q${n(-26, 22)} ${n(-44, -22)}Z`,
        coat,
      ) +
      strokePath(
        `M${n(-50, 40)}q${6 * k} ${16 * k} ${18 * k} ${20 * k}M${n(10, 44)}q${2 * k} ${16 * k} ${12 * k} ${22 * k}M${n(58, 32)}q${-2 * k} ${14 * k} ${8 * k} ${22 * k}M${n(-80, 18)}q${2 * k} ${12 * k} ${10 * k} ${16 * k}`,
        5 * k,
        shade(coat, 0.22),
      )
    );
  };
  // One loop around the neck serves both names. The wound version also gets a hanging end with
  // fringe, painted before the loop so that its top disappears under the wrap.
  const wool = (name: 'muffler' | 'wound') => {
    const cloth = tone(name, trim);
    return (
      (name === 'wound'
        ? fillAndOutlinePath(
            `M${n(10, 34)}L${n(62, 26)}C${n(74, 120)} ${n(70, 180)} ${n(84, 250)}L${n(26, 258)}C${n(24, 180)} ${n(24, 100)} ${n(10, 34)}Z`,
            cloth,
          ) +
          strokePath(
            `M${n(32, 240)}l${2 * k} ${34 * k}M${n(46, 240)}l${3 * k} ${32 * k}M${n(60, 238)}l${3 * k} ${32 * k}M${n(74, 236)}l${4 * k} ${30 * k}`,
            7 * k,
            cloth,
          )
        : '') +
      fillAndOutlinePath(
        `M${n(-66, -34)}Q${n(4, 4)} ${n(74, -36)}C${n(98, -22)} ${n(96, 26)} ${n(70, 44)}Q${n(4, 74)} ${n(-62, 44)}C${n(-90, 26)} ${n(-90, -20)} ${n(-66, -34)}Z`,
        cloth,
      ) +
      fillPath(`M${n(-80, 0)}Q${n(4, 40)} ${n(88, -2)}Q${n(6, 56)} ${n(-80, 0)}Z`, shade(cloth, 0.24), 0.9)
    );
  };
  // The loose end of the muffler, streaming towards smaller x. It uses the same tone name as the
  // front loop so both match, slightly darkened because it lies behind.
  const flying = () => {
    const cloth = tone('muffler', trim);
    return (
      fillAndOutlinePath(
        `M${n(-40, -20)}C${n(-110, -60)} ${n(-150, 10)} ${n(-236, -34)}L${n(-250, 30)}C${n(-170, 74)} ${n(-110, 10)} ${n(-40, 40)}Z`,
        shade(cloth, 0.1),
      ) +
      fillPath(
        `M${n(-60, 0)}C${n(-120, -14)} ${n(-160, 40)} ${n(-240, 4)}C${n(-160, 56)} ${n(-120, 6)} ${n(-60, 14)}Z`,
        shade(cloth, 0.3),
        0.9,
      )
    );
  };
  // Four leaves per side, set at 0.1, 0.4, 0.7 and 1.0 of the way from beside the neck to the
  // shoulder. Later ones are larger and painted over earlier ones, and alternate leaves take some
  // of the trim colour.
  const leaves = () => {
    const green = tone('leaves', colour);
    return [-1, 1]
      .flatMap(side =>
        [0, 1, 2, 3].map(i => {
          const [x, y] = pointBetween([nx + side * 34 * k, ny + 6 * k], side < 0 ? l : r, 0.1 + i * 0.3);
          // Degrees, opening from 14 next to the neck to 80 at the shoulder. The sign is flipped
          // in the transform because a positive SVG rotation swings a downward leaf to the left.
          const turn = side * (14 + i * 22);
          // The transform applies from right to left: the leaf is scaled and turned about its own
          // origin and only then moved into place. Putting translate last would scale and rotate
          // the position too.
          return `<g transform="translate(${x} ${y}) rotate(${-turn}) scale(${k * (0.9 + i * 0.08)})">${fillAndOutlinePath('M-20 -16C-46 24 -22 74 0 104C22 74 46 24 20 -16Z', i % 2 ? mix(green, trim, 0.3) : shade(green, 0.06), 4)}${strokePath('M0 -8V84', 4, shade(green, 0.3))}</g>`;
        }),
      )
      .join('');
  };
  const moon = () =>
    fillAndOutlinePath(
      `M${n(-150, -210)}C${n(-190, -40)} ${n(-100, 90)} ${n(4, 92)}C${n(110, 90)} ${n(200, -40)} ${n(158, -214)}C${n(140, -90)} ${n(70, -10)} ${n(4, -10)}C${n(-64, -10)} ${n(-132, -90)} ${n(-150, -210)}Z`,
      tone('crescent', trim),
    );
  // Within a layer, later entries paint over earlier ones, so a ruff covers fur and wings, and a
  // scarf covers them all. Pieces not worn add an empty string, so the concatenation needs no
  // checks.
  return {
    breast:
      on('furcollar', fur) +
      on('standing', wings) +
      on('ruff', ruff) +
      on('muffler', () => wool('muffler')) +
      on('wound', () => wool('wound')),
    behind: on('crescent', moon) + on('muffler', flying) + on('standing', collar),
    shoulders: on('leaves', leaves),
  };
}
