/*
 * Paints a drawing onto a canvas as if a coloured lamp shone on it, and returns its mask for
 * further effects. The drawing's own colours are brightened, multiplied by a lamp colour between
 * `shadow` and `key`, and finished with a bright edge towards the light. Modelled drawings get
 * their shading from `renderWithShadows` and one even lamp instead.
 */
import { renderWithShadows } from '../bodies/renderWithShadows';
import {
  clamp,
  fractalNoise,
  type LightCanvas,
  type LinearColour,
  mixLinearColours,
  smoothstep,
  toLinearColour,
} from './light';

export interface Lighting {
  from?: 'left' | 'right' | 'above' | 'behind';
  key: string;
  shadow: string;
  /**
   * How much light falls on the side that the viewer sees: 0 shows a silhouette with a bright edge, 1 is full daylight.
   */
  open?: number;
  /**
   * Strength of the bright edge, where 0 leaves it out. Modelled drawings don't use it.
   */
  rim?: number;
  /**
   * The least share of key light at any point, so a value of 1 removes the shaded side.
   */
  even?: number;
  /**
   * Multiplies the painted colours but not the bright edges.
   */
  gain?: number;
  isSnowy?: boolean;
  isModelled?: boolean;
}

/**
 * Blends 35% of the shadow lamp with 65% of the key lamp, then takes away half the colour so that
 * the drawing's own colours survive.
 */
function evenly(key: LinearColour, shadow: LinearColour): LinearColour {
  const lamp = [0, 1, 2].map(c => 0.35 * (0.07 + shadow[c]! * 1.25) + 0.65 * (0.45 + key[c]!)) as LinearColour;
  const grey = lamp[0] * 0.21 + lamp[1] * 0.72 + lamp[2] * 0.07;
  return mixLinearColours(lamp, [grey, grey, grey], 0.5);
}

/**
 * Here `i` counts pixels. A channel sum of 0.04 or less gives 1, 0.1 gives 0.5, and 0.16 or more
 * gives 0.
 */
const darknessAt = (data: ArrayLike<number>, i: number) =>
  smoothstep(0.16, 0.04, data[i * 3]! + data[i * 3 + 1]! + data[i * 3 + 2]!);

export function paintLitDrawing(
  canvas: LightCanvas,
  drawing: string,
  { x = 0.5, y = 0.5, size = 0.4, edge = size }: { x?: number; y?: number; size?: number; edge?: number },
  lit: Lighting,
) {
  if (canvas.isPlain) return canvas.shape(drawing);
  const { from = 'right', open = 0.75, rim = 1, gain = 1, even = 0 } = lit;
  const side = { left: [-1, -0.35], right: [1, -0.35], above: [0, -1], behind: [0, -0.6] }[from] as [number, number];
  const [key, shadow] = [toLinearColour(lit.key), toLinearColour(lit.shadow)];
  const { width } = canvas;
  const { colour, mask } = lit.isModelled ? renderWithShadows(canvas, drawing, shadow) : canvas.drawing(drawing);
  // Here `i` is an index into the colour data, three per pixel. Powers below 1 brighten: 0.8 in
  // general, down to 0.6 where red lies between 0.05 and 0.2, so 0.1 becomes about 0.25.
  const seen = (i: number): LinearColour => {
    const tone = 0.8 - 0.2 * smoothstep(0.012, 0.05, colour[i]!) * smoothstep(0.5, 0.2, colour[i]!);
    return [colour[i]! ** tone, colour[i + 1]! ** tone, colour[i + 2]! ** tone];
  };
  if (lit.isModelled) {
    const lamp = evenly(key, shadow);
    // Must be worked out before painting, while the canvas still holds the background. It is high
    // where drawing and background are both dark.
    const darkness = mask.map((value, i) => value && value * darknessAt(colour, i) * darknessAt(canvas.data, i));
    canvas.paint(mask, (u, v) => {
      const own = seen(canvas.pixelAt(u, v) * 3);
      return [own[0] * lamp[0] * gain, own[1] * lamp[1] * gain, own[2] * lamp[2] * gain];
    });
    // Without a light edge, dark clothes would merge with a dark background.
    if (darkness.some(value => value > 0.5)) {
      const edge = canvas.rim(mask, side[0], side[1], Math.max(0.003, size * 0.012));
      canvas.shine(
        edge.map((value, i) => value * darkness[i]!),
        key,
        0.3,
      );
    }
    return mask;
  }

  canvas.paint(mask, (u, v) => {
    const i =
      (Math.min(canvas.height - 1, Math.floor(v * width)) * width + Math.min(width - 1, Math.floor(u * width))) * 3;
    const [across, down] = [(u - x) / size, (v - y) / size];
    // Positive on the side facing the light and negative on the far side. The noise below makes
    // the border between them uneven.
    const turned = across * side[0] + down * side[1];
    const soft = (fractalNoise(u * 9, v * 9, 5, 3) - 0.5) * 0.2;
    const front = 0.42 * Math.exp(-(across * across + down * down) * 3);
    // The strongest of three lights wins: a soft one at the centre, the even minimum and the
    // directed light.
    const shine = Math.max(front, even, smoothstep(-0.55, 0.6, turned + soft) * open);
    // Darkens the parts far below the centre: at two sizes down, 0.69 of the light is left, and
    // never less than 0.34.
    const sinking = clamp(1.2 - Math.max(0, down - 0.5) * 0.34, 0.34, 1);
    const own = seen(i);
    const lamp = mixLinearColours(
      [0.07 + shadow[0] * 1.25, 0.07 + shadow[1] * 1.25, 0.07 + shadow[2] * 1.25],
      [0.45 + key[0], 0.45 + key[1], 0.45 + key[2]],
      shine,
    );
    return [own[0] * lamp[0] * sinking * gain, own[1] * lamp[1] * sinking * gain, own[2] * lamp[2] * sinking * gain];
  });
  // Edges come after painting, which would otherwise cover them. Light from behind also gets an
  // edge on the left and the right.
  if (rim) {
    canvas.shine(canvas.rim(mask, side[0], side[1], edge * 0.022), key, 1.1 * rim);
    if (from === 'behind') canvas.shine(canvas.rim(mask, 1, -0.2, edge * 0.018), key, 0.9 * rim);
    if (from === 'behind') canvas.shine(canvas.rim(mask, -1, -0.2, edge * 0.018), key, 0.9 * rim);
  }
  return mask;
}
