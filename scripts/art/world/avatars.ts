/*
 * Paints square avatars for sample users. The index of a user alone decides the background, side,
 * size, lean and gesture, so the same index gives the same arrangement, and moving a user in the
 * list changes their picture.
 */
import type { PortraitLayout } from '../../../art/covers/posters/portraitLayout';
import { paintPortraitWithHands } from '../../../art/covers/posters/portraitWithHands';
import type { Face } from '../../../art/heads/face';
import { FLAT_PRINT_SETTINGS, paintOntoCanvas } from '../../../art/lib/flatPrint';
import { LightCanvas } from '../../../art/lib/light';
import {
  drawChequersBackground,
  drawDiscBackground,
  drawDotsBackground,
  drawNightBackground,
  drawRaysBackground,
  drawRingsBackground,
  drawStripesBackground,
  drawTwoColourBackground,
} from '../../../art/places/portraitBackgrounds';

const GROUNDS = [
  drawDiscBackground(440)({ ground: '#F2C040', tone: '#F2C040', mark: '#F28A3A' }),
  drawRaysBackground({ ground: '#3A9AC8', tone: '#4AA6D0', mark: '#5AB8E0' }),
  drawStripesBackground(30)({ ground: '#E8607A', tone: '#EC7088', mark: '#F2849A' }),
  drawNightBackground([780, 230, 110])({ ground: '#2A2468', tone: '#4A448A', mark: '#F2E6C8' }),
  drawDotsBackground({ ground: '#F2E2C0', tone: '#EAD2A8', mark: '#E0703A' }),
  drawRingsBackground({ ground: '#1E7A70', tone: '#2A887C', mark: '#3AA898' }),
  drawChequersBackground({ ground: '#8A5AC8', tone: '#9464D0', mark: '#9E72D8' }),
  drawTwoColourBackground(240)({ ground: '#2E5A3A', tone: '#2E5A3A', mark: '#8AC05A' }),
];
/**
 * Seven entries against eight backgrounds: as the two lengths share no factor, a pairing of
 * background and gesture comes back only after 56 avatars. Adding an eighth entry would tie each
 * gesture to one background.
 */
const ACTS: readonly PortraitLayout['acts'][] = [
  undefined,
  [undefined, 'chin'],
  undefined,
  ['rest'],
  [undefined, 'cheek'],
  undefined,
  [undefined, 'rest'],
];

/**
 * For index 9 this gives background 1, the left side, size 1.16, a lean of 4 * 4 - 8 = 8 and no
 * gesture. Size takes the values 1.16, 1.28 and 1.40, and lean runs from -8 to 8 in steps of 4.
 */
export function drawSampleUserAvatar(face: Face, i: number, width: number) {
  const canvas = new LightCanvas(width, width);
  paintOntoCanvas(canvas, GROUNDS[i % GROUNDS.length]!);
  const isLeft = i % 2 === 1;
  const size = 1.16 + (i % 3) * 0.12;
  paintPortraitWithHands(canvas, face, {
    at: [500, 500, size],
    isLeft,
    lean: (i % 5) * 4 - 8,
    acts: ACTS[i % ACTS.length],
  });
  return canvas.develop(FLAT_PRINT_SETTINGS);
}
