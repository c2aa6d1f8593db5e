/*
 * Draws the extra marks on a face in two passes: one beneath the eyes, nose and mouth, and one
 * over them. Positions are given in head coordinates and projected with `head.on`, so the marks
 * bend with the surface and follow the turn. Both passes take the eye spacing `apart`, which keeps
 * sockets, bags and tears lined up with the eyes.
 */
import { tubePath } from '../../bodies/limbs';
import { mix } from '../../lib/colour';
import type { FacialExpression } from '../expressions';
import type { Face } from '../face';
import { createEvenSteps, type HeadModel, type HeadSurfacePoint, path } from './headModel';
import { fill, skinLineColour, strokedPath } from './lines';

/**
 * An ellipse in head coordinates, projected point by point, so it narrows towards the edge of a
 * turned head as the face does.
 */
const ring = (head: HeadModel, [x, y]: HeadSurfacePoint, [rx, ry]: HeadSurfacePoint) =>
  `${path(createEvenSteps(0, 360, 28).map(a => head.on(x + rx * Math.cos((a * Math.PI) / 180), y + ry * Math.sin((a * Math.PI) / 180), 0.004)))}Z`;

const [TEAR, SHINE] = ['#8AD4FF', '#E8F8FF'];
/**
 * The point lies 2r above the centre and the round end 1.2r below it: for r 16 that is 32 up and
 * 19.2 down.
 */
const drop = ([x, y]: HeadSurfacePoint, r: number) =>
  `<path d="M${x} ${y - r * 2}C${x + r * 1.5} ${y} ${x + r} ${y + r * 1.2} ${x} ${y + r * 1.2}C${x - r} ${y + r * 1.2} ${x - r * 1.5} ${y} ${x} ${y - r * 2}Z" fill="${TEAR}"/><circle cx="${x - r * 0.3}" cy="${y + r * 0.2}" r="${r * 0.26}" fill="${SHINE}"/>`;

/**
 * These marks are painted before the features, so eyes and mouth stay readable on top of them.
 * Clown paint covers the hollows, and bags lie over both.
 */
export function drawFaceMarksUnderFeatures(
  head: HeadModel,
  { isClown, isDead, skin }: Face,
  mien: FacialExpression,
  apart: number,
): string {
  // Drops the side whose eye has turned out of view, for all marks around the eyes.
  const sides = ([-1, 1] as const).filter(side => head.isSeen(side * 0.4 * apart));
  const hollows = isDead
    ? sides
        .flatMap(side => [
          fill(ring(head, [side * 0.4 * apart, 0.01], [0.31, 0.27]), mix(skin, '#2A1030', 0.55), 0.75),
          fill(ring(head, [side * 0.56, 0.52], [0.14, 0.2]), mix(skin, '#2A1030', 0.5), 0.45),
        ])
        .join('')
    : '';
  const bags = mien.bags
    ? sides
        .map(side => {
          const at = (u: number, v: number) => head.on(side * (0.4 * apart + u * 0.2), v);
          // Both curves meet at 0.1 at the ends and sag in the middle, the lower to 0.25 and the
          // upper to 0.15, which leaves a crescent. The upper one runs backwards so that the
          // joined points form a closed outline.
          const low = createEvenSteps(-1, 1, 8).map(u => at(u, 0.1 + 0.15 * (1 - u * u)));
          const high = createEvenSteps(1, -1, 8).map(u => at(u, 0.1 + 0.05 * (1 - u * u)));
          return fill(`${path([...low, ...high])}Z`, mix(skin, '#4A2A5A', 0.5), 0.55);
        })
        .join('')
    : '';
  const paint = isClown
    ? fill(ring(head, [0, 0.78], [0.52, 0.25]), '#FFFFFF', 0.92) +
      sides.map(side => fill(ring(head, [side * 0.4 * apart, -0.03], [0.27, 0.36]), '#FFFFFF', 0.92)).join('')
    : '';
  return hollows + paint + bags;
}

/**
 * Across, down and radius. The first two are head coordinates, the radius is in drawing units.
 */
const WARTS = [
  [0.44, 0.46, 21],
  [-0.5, 0.56, 17],
  [0.2, 1.08, 19],
  [-0.26, -0.62, 14],
  [0.34, -0.5, 11],
] as const;

/**
 * These marks are painted after the features, so teeth overlap the lips and a clown's ball hides
 * the nose tip.
 */
export function drawFaceMarksOverFeatures(
  head: HeadModel,
  face: Face,
  mien: FacialExpression,
  apart: number,
  tip: number,
): string {
  const { teeth, skin, isClown, warts } = face;
  // The outline is stroked first and the fill laid over its inner half, leaving about 4 of the 8
  // units visible.
  const ivory = (...joints: Parameters<typeof tubePath>) =>
    strokedPath(tubePath(...joints), skinLineColour(skin), 8) + fill(tubePath(...joints), '#FFF8E4');
  const sides = [-1, 1] as const;
  // A face has one kind of teeth at most. Tusks rise from 0.84 to 0.6, past the mouth, while fangs
  // point down from 0.78 to 0.89; the last number of each joint is its thickness, which tapers to
  // the tip.
  const shown =
    teeth === 'tusks'
      ? sides
          .map(side =>
            ivory(
              [...head.on(side * 0.25, 0.84), 15],
              [...head.on(side * 0.29, 0.72), 13],
              [...head.on(side * 0.27, 0.6), 3],
            ),
          )
          .join('')
      : teeth === 'fangs'
        ? sides
            .map(side =>
              fill(tubePath([...head.on(side * 0.15, 0.78), 9], [...head.on(side * 0.14, 0.89), 2]), '#FFFFFF'),
            )
            .join('')
        : teeth === 'gap'
          ? fill(
              `${path([head.on(0.02, 0.78), head.on(0.1, 0.78), head.on(0.1, 0.86), head.on(0.02, 0.86)])}Z`,
              '#5A1428',
            )
          : teeth === 'gold'
            ? fill(
                `${path([head.on(0.03, 0.78), head.on(0.13, 0.78), head.on(0.12, 0.87), head.on(0.04, 0.87)])}Z`,
                '#F2B82A',
              )
            : teeth === 'braces'
              ? strokedPath(
                  path(createEvenSteps(-0.26, 0.26, 10).map(x => head.on(x, 0.83 - x * x * 0.5))),
                  '#8A94A8',
                  6,
                ) +
                createEvenSteps(-0.2, 0.2, 4)
                  .map(x => head.on(x, 0.83 - x * x * 0.5))
                  .map(([x, y]) => `<rect x="${x - 6}" y="${y - 7}" width="12" height="14" fill="#B8C4D8"/>`)
                  .join('')
              : '';
  const tears = mien.tears
    ? sides
        .filter(side => head.isSeen(side * 0.4 * apart))
        .map(side => {
          // Slightly further out than the eye's centre at 0.4, so the tear runs down the outer
          // cheek. The track bulges outwards by 5 percent halfway and then turns in again.
          const x = side * 0.44 * apart;
          const way = [head.on(x, 0.13), head.on(x * 1.05, 0.4), head.on(x * 0.98, 0.62)];
          return (
            strokedPath(path(way), TEAR, 17, 0.9) +
            strokedPath(path(way), SHINE, 5, 0.9) +
            drop(head.on(x * 0.98, 0.7), 16)
          );
        })
        .join('')
    : '';
  // `tip` is the height of the nose tip, so the ball follows the chosen nose as well as the turn.
  const [nx, ny] = head.around(head.own, 0, tip);
  const ball = isClown
    ? `<circle cx="${nx}" cy="${ny}" r="46" fill="#E0282E"/><circle cx="${nx - 14}" cy="${ny - 16}" r="12" fill="#FFFFFF" fill-opacity="0.8"/>`
    : '';
  const sweat = mien.sweat ? drop(head.on(-0.72, -0.36, 0.03), 20) : '';
  // Warts out of view are skipped. The highlight has 0.66 of the radius and sits up and to the
  // right: radius 21 gives 13.9, moved by about 4 and 5.
  const bumps = warts
    ? WARTS.filter(([x, y]) => head.isSeen(x, y))
        .map(([x, y, r]) => {
          const [cx, cy] = head.on(x, y, 0.01);
          return `<circle cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" r="${r}" fill="${mix(skin, '#5A2A3A', 0.42)}"/><circle cx="${(cx + r * 0.2).toFixed(1)}" cy="${(cy - r * 0.24).toFixed(1)}" r="${(r * 0.66).toFixed(1)}" fill="${mix(skin, '#FFE8D8', 0.2)}"/>`;
        })
        .join('')
    : '';
  return shown + tears + ball + sweat + bumps;
}
