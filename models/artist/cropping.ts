import { Canvas, type Mask } from '../../art/lib/light';

interface Part {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** A part of a picture for a film, cut out along what was drawn there: four bytes a pixel. */
export async function cropped(canvas: Canvas, alpha: Mask, { left, top, width, height }: Part, saturation?: number) {
  const part = new Canvas(width, height);
  for (let row = 0; row < height; row++) {
    const from = (row + top) * canvas.width + left;
    part.data.set(canvas.data.subarray(from * 3, (from + width) * 3), row * width * 3);
  }
  const colour = await (await part.develop({ vignette: 0, grain: 0.004, saturation })).raw().toBuffer();
  const data = new Uint8Array(width * height * 4);
  for (let row = 0, i = 0; row < height; row++)
    for (let column = 0; column < width; column++, i++) {
      for (let c = 0; c < 3; c++) data[i * 4 + c] = colour[i * 3 + c]!;
      data[i * 4 + 3] = Math.round(Math.min(1, alpha[(row + top) * canvas.width + column + left]!) * 255);
    }
  return data;
}
