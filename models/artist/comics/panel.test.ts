/*
 * Checks that a place picture of one pixel still gives a background of exactly 300 by 200 pixels,
 * since the crop taken from it may not shrink to zero.
 */
import sharp from 'sharp';
import { drawPanelBackground } from './panelBackground';

it('draws a panel background of the requested size from a picture of a single pixel', async () => {
  const place = await sharp({ create: { width: 1, height: 1, channels: 3, background: '#345' } })
    .png()
    .toBuffer();
  const lit = { key: '#FFF0DC', shadow: '#3A2E6A', from: 'right', open: 1 } as const;
  // `sharp` accepts a buffer as well as a path, so the pixel needs no file on disk.
  const shot = {
    place: place as unknown as string,
    lit,
    people: [],
    speech: [],
    view: 'wide' as const,
    ground: 'place' as const,
  };
  for (const seed of [0, 1, 2]) {
    const { width, height } = await sharp(await drawPanelBackground(shot, 300, 200, seed)).metadata();
    expect([width, height]).toEqual([300, 200]);
  }
});
