import { portraitHeadPosition } from '../covers/figures';
import { renderPixels } from '../lib/light';
import { type FaceName, faces } from './faces';
import { drawPersonToWaistAt } from './portrait';

// If a close-up is clipped far outside the picture, the renderer ends the whole process instead of throwing an error.
test.each([9 / 16, 3 / 4, 1])('a close-up is rendered without a crash in a picture with the aspect ratio %d', depth => {
  const [width, height] = [80, Math.round(80 * depth)];
  const names: FaceName[] = ['hollin-moor/ottoline', 'kestrel-bridge/wren', 'orrin-deep/ilse', 'flat-nine/milo'];
  for (const name of names)
    for (const hand of [undefined, 'swear', 'clasp'] as const) {
      const pixels = renderPixels(
        drawPersonToWaistAt(faces[name], { ...portraitHeadPosition(depth), hand }),
        width,
        height,
      );
      expect(pixels).toHaveLength(width * height * 4);
      expect(pixels[(Math.round(height * 0.46) * width + width / 2) * 4 + 3]).toBe(255);
    }
});
