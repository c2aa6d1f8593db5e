/*
 * Draws what is worn on or marked into a face: mask, eyepatch, flower, scar and glasses, as SVG
 * markup. Points are given in face coordinates and projected through the head model, so the items
 * turn with the head. drawFaceAccessories joins its parts in a fixed order, with later ones on
 * top, while drawGlasses is a separate call with its own colour. Items that are not worn add an
 * empty string.
 */
import type { AccessoryName } from '../../clothes/wear';
import { mix } from '../../lib/colour';
import type { Face } from '../face';
import { createEvenSteps, type HeadModel, type HeadSurfacePoint, path } from './headModel';
import { clipToPath, fill, strokedPath } from './lines';
import { eyeKinds, type FaceLook } from './look';

/**
 * Within this module it colours the eyepatch and its strap; drawGlasses takes its frame colour
 * from the caller.
 */
export const GLASSES_RIM_COLOUR = '#1A1220';

export function drawFaceAccessories(
  head: HeadModel,
  outline: string,
  { wear = [], trim, skin, markSide, isScarHigh }: Face,
): string {
  // Left and right are swapped, because the person faces the viewer.
  const side = markSide === 'left' ? 1 : -1;
  const has = (one: AccessoryName) => wear.includes(one);
  const cloth = mix(trim ?? '#2A2036', '#1E1A2A', 0.5);
  const [a, b, c] = [head.on(-0.9, 0.16), head.on(0, 0.1), head.on(0.9, 0.16)];
  // The ellipse is centred at 0.4 on the marked side, whatever the distance between the eyes.
  const patch = createEvenSteps(0, 360, 24).map(t =>
    head.on(side * 0.4 + 0.26 * Math.cos((t * Math.PI) / 180), 0.02 + 0.25 * Math.sin((t * Math.PI) / 180), 0.03),
  );
  // The high scar runs from the brow across the eye to the cheek; the other one stays on the
  // cheek. The x values are mirrored by side below.
  const way = isScarHigh
    ? ([
        [0.3, -0.42],
        [0.42, 0],
        [0.5, 0.5],
      ] as const)
    : ([
        [0.3, 0.3],
        [0.46, 0.5],
        [0.56, 0.74],
      ] as const);
  const cut = path(way.map(([x, y]) => head.on(side * x, y)));
  // The mask shape reaches far beyond the head on purpose: clipping to the outline gives it its
  // sides and lower edge.
  return (
    (has('mask')
      ? clipToPath(
          outline,
          fill(`M0 ${a[1]}L${a.join(' ')}Q${b[0]} ${b[1] - 60} ${c.join(' ')}L1000 ${c[1]}V1100H0Z`, cloth) +
            fill(
              `M0 ${a[1]}L${a.join(' ')}Q${a[0] + 70} ${a[1] + 160} ${b[0] - 40} 900H0Z`,
              mix(cloth, '#0A0613', 0.45),
            ) +
            strokedPath(path([head.on(-0.4, 0.66), head.on(0, 0.72), head.on(0.5, 0.62)]), '#0A0613', 7, 0.4),
        )
      : '') +
    (has('eyepatch')
      ? strokedPath(
          path(
            [[0.95, 0.1] as const, [0.4, -0.1] as const, [-0.2, -0.5] as const, [-0.7, -0.8] as const].map(([x, y]) =>
              head.on(side * x, y),
            ),
          ),
          GLASSES_RIM_COLOUR,
          15,
        ) + fill(`${path(patch)}Z`, GLASSES_RIM_COLOUR)
      : '') +
    (has('flower') ? bloom(head.on(-0.84, -0.46), trim ?? '#F2C23A') : '') +
    (has('scar')
      ? strokedPath(cut, mix(skin, '#7A2430', 0.7), 17) + strokedPath(cut, mix(skin, '#FFE0D8', 0.5), 6)
      : '')
  );
}

function bloom([x, y]: HeadSurfacePoint, colour: string) {
  // The remainder is 0 for 0, 144 and 288, so three petals are tinted and two keep the plain
  // colour.
  const petals = [0, 72, 144, 216, 288].map(
    turn =>
      `<ellipse cy="-56" rx="46" ry="54" fill="${turn % 144 ? colour : mix(colour, '#7A2440', 0.14)}" transform="rotate(${turn})"/>`,
  );
  return `<g transform="translate(${x.toFixed()} ${y.toFixed()})">${petals.join('')}<circle r="30" fill="${mix(colour, '#5A2A10', 0.6)}"/></g>`;
}

export function drawGlasses(head: HeadModel, look: FaceLook, colour: string, isDark: boolean): string {
  const kind = look.glasses;
  if (!kind) return '';
  // Half width, half height, corner power and downward shift. A power of 2 gives an ellipse,
  // higher ones a squarer rim.
  const [rx, ry, power, drop] = {
    round: [0.25, 0.26, 2, 0],
    square: [0.27, 0.2, 5, 0],
    half: [0.22, 0.13, 3, 0.17],
    cat: [0.27, 0.19, 3, 0],
    large: [0.33, 0.31, 2.6, 0.03],
    small: [0.17, 0.15, 2, 0.1],
    monocle: [0.24, 0.25, 2, 0.02],
  }[kind] as [number, number, number, number];
  const { apart: far } = eyeKinds[look.eyes];
  const apart = 0.4 * far;
  // The third coordinate shrinks with the square of x, from 1.02 at the nose to 0.97 at x = 0.4,
  // so the frame bends back around the face.
  const place = (x: number, y: number) => head.seen(x, head.low(y), 1.02 - 0.3 * x * x);
  const tint = isDark ? 0.95 : 0.2;
  const rim = (side: number) =>
    `${path(
      createEvenSteps(0, 360, 40).map((a): HeadSurfacePoint => {
        const t = (a * Math.PI) / 180;
        const [c, s] = [Math.cos(t), Math.sin(t)];
        const round = (v: number) => Math.sign(v) * Math.abs(v) ** (2 / power);
        return place(
          side * (apart + rx * round(c)),
          0.015 + drop + ry * round(s) - (kind === 'cat' && c > 0.3 && s < 0 ? 0.07 : 0),
        );
      }),
    )}Z`;
  if (kind === 'monocle') {
    // Takes side -1 when that eye is visible, else the other. The chain starts at 0.3, just under
    // the ring, whose lowest point is 0.285.
    const side = head.isSeen(-apart) ? -1 : 1;
    const [x, y] = place(side * apart, 0.3);
    return (
      fill(rim(side), '#FFFFFF', tint) +
      strokedPath(rim(side), '#D8A83A', 13) +
      strokedPath(`M${x} ${y}q${side * 40} 90 ${side * 14} 190`, '#D8A83A', 6)
    );
  }
  // Lenses on a hidden side are left out; the bridge further down needs both eyes in view.
  const sides = ([-1, 1] as const).filter(side => head.isSeen(side * apart));
  // The head's own width at level 0 places the far end of the temple arm, which is drawn on side
  // -1 only.
  const { wide } = head.own(0);
  return (
    sides
      .map(
        side =>
          fill(rim(side), isDark ? '#14101C' : '#FFFFFF', tint) +
          strokedPath(rim(side), colour, kind === 'small' || kind === 'half' ? 9 : 13),
      )
      .join('') +
    (head.isSeen(apart) && head.isSeen(-apart)
      ? strokedPath(path([place(-(apart - rx), drop), place(0, drop - 0.045), place(apart - rx, drop)]), colour, 10)
      : '') +
    (head.isSeen(-wide * 0.9) || head.isSeen(-apart)
      ? strokedPath(path([place(-(apart + rx), drop - 0.04), head.seen(-wide * 1.01, -0.06, 0)]), colour, 10)
      : '')
  );
}
