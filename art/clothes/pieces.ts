/*
 * Collects the extra pieces worn over a garment and returns them as named layers to be painted at
 * different depths. It first works out which pieces apply and where the neck lies, and packs that
 * into the context shared with the mantle and neckwear drawing. Pieces drawn here, such as
 * epaulettes, puffs, tails and a draped coat, use the same helpers. Last, the position of the
 * hands and the presence of a mantle decide which layer each piece goes into.
 */
import { fillAndOutlinePath, fillPath, pointBetween } from '../bodies/limbs';
import type { PersonMeasurements } from '../bodies/personMeasurements';
import type { Point } from '../bodies/pose';
import { mix, shade } from '../lib/colour';
import { type ClothesDrawingContext, drawShoulderCapes } from './mantles';
import { drawNeckwear } from './neckwear';

export function drawClothingPieces(frame: PersonMeasurements, isHidden: boolean) {
  const { face, pose, at, neck, hip, l, r, k, body } = frame;
  const { figure, colour, trim = '#D9C8F2', dress } = face;
  // Pieces belong to the dress they were made for. When the face wears another dress, the set is
  // empty and nothing extra is drawn.
  const pieces = figure?.dress === dress ? (figure.pieces ?? {}) : {};
  const { skull = 1, nape } = body;
  // Lowers the neck reference once nape drops below -8, by an amount that grows with skull. With
  // nape -28 and skull 1 the shift is 20 * 1 = 20; with nape at -8 or above it is 0.
  const [nx, ny] = [neck[0], neck[1] + Math.max(0, -nape - 8) * (0.6 + skull * 0.4)];
  // An entry without a colour of its own falls back to the usual one. Being worn is decided
  // separately in on, which tests for undefined only.
  const tone: ClothesDrawingContext['tone'] = (name, usual) => pieces[name] || usual;
  const on: ClothesDrawingContext['on'] = (name, draw) => (pieces[name] === undefined ? '' : draw());
  const xy = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
  const n = (x: number, y: number) => xy([nx + x * k, ny + y * k]);
  const place: ClothesDrawingContext = { frame, tone, on, xy, n, nx, ny };

  // Positive dx points away from the body on both sides, so one set of numbers draws both
  // shoulders as mirror images.
  const fromShoulder = (side: -1 | 1) => {
    const [x, y] = side < 0 ? l : r;
    return (dx: number, dy: number) => xy([x + side * dx * k, y + dy * k]);
  };
  const epaulette = (side: -1 | 1) => {
    const gold = tone('epaulettes', trim);
    const p = fromShoulder(side);
    // Six zigzag points running inwards from 23 to -22, alternating between 60 and 48 down, which
    // form the ragged lower edge of the fringe.
    const fringe = Array.from({ length: 6 }, (_, i) => `L${p(23 - i * 9, i % 2 ? 48 : 60)}`).join('');
    return (
      fillAndOutlinePath(`M${p(24, 12)}L${p(28, 48)}${fringe}L${p(-26, 14)}Z`, shade(gold, 0.16), 4) +
      fillAndOutlinePath(
        `M${p(-58, -18)}C${p(-34, -22)} ${p(4, -14)} ${p(22, 2)}Q${p(32, 16)} ${p(22, 26)}C${p(0, 22)} ${p(-34, 14)} ${p(-56, 8)}Z`,
        gold,
        4,
      )
    );
  };
  // Centred 30% of the way from the shoulder to the first joint of the arm, so it moves with the
  // pose. The offsets in p are fractions of 50k by 58k, not plain units.
  const puff = (i: 0 | 1) => {
    const side = i ? 1 : -1;
    const [x, y] = pointBetween(i ? r : l, at(pose.arms[i][0]), 0.3);
    const cloth = tone('puffs', colour);
    const [w, h] = [50 * k, 58 * k];
    const p = (dx: number, dy: number) => xy([x + side * dx * w, y + dy * h]);
    const pleat = (dx: number) =>
      `M${p(dx * 0.4, -0.8)}Q${p(dx * 1.2, 0)} ${p(dx * 0.5, 0.86)}Q${p(dx * 0.8, 0)} ${p(dx * 0.4, -0.8)}Z`;
    return (
      fillAndOutlinePath(
        `M${p(-0.7, -0.86)}C${p(0.1, -1.4)} ${p(1.3, -0.7)} ${p(1.16, 0.2)}C${p(1.08, 0.8)} ${p(0.4, 1.1)} ${p(-0.1, 1)}C${p(-0.7, 0.9)} ${p(-1, 0)} ${p(-0.7, -0.86)}Z`,
        cloth,
      ) + fillPath([-0.5, 0.1, 0.7].map(pleat).join(''), shade(cloth, 0.22), 0.9)
    );
  };
  // Width follows hips and rump together, so the tails clear the figure they hang behind. They
  // sweep out towards smaller x only.
  const tails = () => {
    const cloth = shade(tone('tails', colour), 0.1);
    const [hx, hy] = hip;
    const out = body.hips + body.rump;
    return fillAndOutlinePath(
      `M${xy([hx - out * 0.7, hy - 50 * k])}C${xy([hx - out - 60 * k, hy - 20 * k])} ${xy([hx - out - 50 * k, hy + 120 * k])} ${xy([hx - out - 74 * k, hy + 270 * k])}L${xy([hx - out * 0.3, hy + 220 * k])}L${xy([hx + out * 0.5, hy])}Z`,
      cloth,
    );
  };
  const coat = tone('draped', colour);
  // Shared by the back of the coat and its front edges, so that both end at about the same height.
  const coatFoot = hip[1] + 250 * k;
  const hung = () => {
    const [left, right, foot] = [l[0] - 46 * k, r[0] + 46 * k, coatFoot];
    return fillAndOutlinePath(
      `M${n(-40, -10)}L${xy([l[0] - 18 * k, l[1] - 12 * k])}L${xy([left, foot])}Q${xy([hip[0], foot + 26 * k])} ${xy([right, foot])}L${xy([r[0] + 18 * k, r[1] - 12 * k])}L${n(46, -10)}Z`,
      shade(coat, 0.24),
    );
  };
  const lapel = (side: -1 | 1) => {
    const p = fromShoulder(side);
    // Dividing by k turns the drop into the unscaled units that p expects, since p multiplies by k
    // again. With k = 0.5, a shoulder at -400 and the foot at -100, this is 600, and p returns to
    // -400 + 300 = -100.
    const long = (coatFoot - (side < 0 ? l : r)[1]) / k;
    return (
      fillAndOutlinePath(
        `M${n(side * 42, -16)}L${p(18, -18)}Q${p(38, 20)} ${p(46, long)}L${p(4, long + 8)}Q${p(12, 130)} ${p(-22, 34)}L${n(side * 50, 40)}Z`,
        coat,
      ) +
      fillAndOutlinePath(
        `M${n(side * 40, -30)}L${n(side * 72, -8)}L${p(-16, 40)}L${p(-30, 110)}L${n(side * 44, 44)}Z`,
        mix(coat, '#FFF4E6', 0.1),
        4,
      )
    );
  };
  // The context must be complete by now: both calls use its helpers at once, not later.
  const { drawing: mantle, isOut, isOnElbow, foot, cloth } = drawShoulderCapes(place);
  const { breast, behind, shoulders } = drawNeckwear(place);
  const puffs = on('puffs', () => puff(0) + puff(1));
  const lapels = on('draped', () => lapel(-1) + lapel(1));
  // One hand higher than 130 units below the right shoulder is enough to count as raised, and that
  // changes the layering for both sides.
  const isRaised = pose.arms.some(([, hand]) => at(hand)[1] < r[1] + 130 * k);
  // Each group lands in exactly one layer, so nothing is painted twice. Neckwear joins the mantle
  // if there is one; otherwise it goes into breast when a hand is raised and into over when not.
  // Puffs go into breast when isHidden is set, else into raised or over. Lapels switch between
  // breast and over, and shoulder leaves between raised and over, by the hands alone. An empty
  // mantle string stays empty, so callers can test it.
  return {
    isOut,
    isOnElbow,
    foot,
    cloth,
    mantle: mantle && mantle + breast,
    behind: behind + on('tails', tails) + on('draped', hung),
    breast: (mantle || !isRaised ? '' : breast) + (isHidden ? puffs : '') + (isRaised ? lapels : ''),
    raised: isRaised ? shoulders + (isHidden ? '' : puffs) : '',
    over:
      (isHidden || isRaised ? '' : puffs) +
      (mantle || isRaised ? '' : breast) +
      (isRaised ? '' : shoulders + lapels) +
      on('epaulettes', () => epaulette(-1) + epaulette(1)),
  };
}
