/*
 * Gives each mood the parts of a face that express it; satisfies checks them against Face but
 * keeps the literal keys, so MoodName allows just these names.
 */
import type { Face } from './face';

export const faceMoods = {
  smile: { mouth: 'happy02', eyes: 20 },
  laugh: { mouth: 'happy05', eyes: 19 },
  smirk: { mouth: 'happy10', brows: 11 },
  calm: { mouth: 'happy14', eyes: 17 },
  thinking: { mouth: 'happy13', eyes: 5, brows: 11 },
  surprise: { mouth: 'sad03', eyes: 2, brows: 9 },
  worry: { mouth: 'sad04', eyes: 21, brows: 1 },
  anger: { mouth: 'sad05', eyes: 8, brows: 13 },
  sorrow: { mouth: 'sad09', eyes: 1, brows: 1 },
  wink: { mouth: 'happy04', eyes: 15, brows: 5 },
} satisfies Record<string, Partial<Face>>;

export type MoodName = keyof typeof faceMoods;
