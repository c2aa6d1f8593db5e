import { LightCanvas, type PixelMask, renderPixels } from '../../../art/lib/light';

/** This small size is enough to find out which things cover others. */
const CANVAS_WIDTH = 160;
/** Share of the canvas that lies in the picture; the rest shows what is outside the picture's edges. */
export const VISIBLE_CANVAS_SHARE = 0.5;
export const VISIBLE_WIDTH_PX = CANVAS_WIDTH * VISIBLE_CANVAS_SHARE;

export class OutlineCanvas extends LightCanvas {
  override readonly isPlain = true;
  private readonly nothing: PixelMask;

  constructor(depth: number) {
    super(CANVAS_WIDTH, Math.round(CANVAS_WIDTH * depth));
    this.nothing = new Float32Array(this.width * this.height);
  }

  /** Returns -1 if the point is outside the canvas. */
  at(x: number, y: number): number {
    const column = Math.floor((0.5 + (x - 0.5) * VISIBLE_CANVAS_SHARE) * this.width);
    const row = Math.floor((this.depth / 2 + (y - this.depth / 2) * VISIBLE_CANVAS_SHARE) * this.width);
    return column >= 0 && row >= 0 && column < this.width && row < this.height ? row * this.width + column : -1;
  }

  override drawing(text: string) {
    const [x, y] = [(1 - VISIBLE_CANVAS_SHARE) * 500, (1 - VISIBLE_CANVAS_SHARE) * 500 * this.depth];
    const match = `<g transform="translate(${x} ${y}) scale(${VISIBLE_CANVAS_SHARE})">${text}</g>`;
    const pixels = renderPixels(match, this.width, this.height);
    return { colour: this.data, mask: this.nothing.map((_, i) => (pixels[i * 4 + 3]! > 100 ? 1 : 0)) };
  }

  override shape(text: string) {
    return this.drawing(text).mask;
  }

  override mask() {
    return this.nothing;
  }

  override blur(mask: PixelMask) {
    return mask;
  }

  override rim() {
    return this.nothing;
  }

  override paint() {}
  override shine() {}
}
