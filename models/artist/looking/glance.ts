import { Canvas, type Mask, pixelsOf } from '../../../art/lib/light';

/** So many pixels are enough to see what stands before what. */
const ACROSS = 160;
/** How much of what is seen is the picture; the rest lies beyond its edges. */
export const FRAMED = 0.5;
/** So many of them are in the picture. */
export const FRAME = ACROSS * FRAMED;

/** A picture in outlines only, with what its edges cut off: whatever is drawn on it leaves nothing but its mask. */
export class Glance extends Canvas {
  override readonly isPlain = true;
  private readonly nothing: Mask;

  constructor(depth: number) {
    super(ACROSS, Math.round(ACROSS * depth));
    this.nothing = new Float32Array(this.width * this.height);
  }

  /** Which pixel of a mask a place of the picture is in, if it is seen at all. */
  at(x: number, y: number): number {
    const column = Math.floor((0.5 + (x - 0.5) * FRAMED) * this.width);
    const row = Math.floor((this.depth / 2 + (y - this.depth / 2) * FRAMED) * this.width);
    return column >= 0 && row >= 0 && column < this.width && row < this.height ? row * this.width + column : -1;
  }

  override drawing(text: string) {
    const [x, y] = [(1 - FRAMED) * 500, (1 - FRAMED) * 500 * this.depth];
    const whole = `<g transform="translate(${x} ${y}) scale(${FRAMED})">${text}</g>`;
    const pixels = pixelsOf(whole, this.width, this.height);
    return { colour: this.data, mask: this.nothing.map((_, i) => (pixels[i * 4 + 3]! > 100 ? 1 : 0)) };
  }

  override shape(text: string) {
    return this.drawing(text).mask;
  }

  override mask() {
    return this.nothing;
  }

  override blur(mask: Mask) {
    return mask;
  }

  override rim() {
    return this.nothing;
  }

  override paint() {}
  override shine() {}
}
