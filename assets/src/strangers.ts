import sharp from 'sharp';
import type { PoseName } from './world/body';
import { portraitOf } from './world/figures';
import type { Face } from './world/people';
import { looks } from './world/visage/cast';

/** Who one may be in a story before one has chosen a face, in the light of a story. */
const people: { [name: string]: [Face, story: string, hand: PoseName] } = {
  'girl-1': [
    {
      hair: 42,
      hairColour: '#B5542F',
      skin: '#F6DCC8',
      eyes: 4,
      brows: 2,
      head: 3,
      nose: 5,
      mouth: 'happy13',
      freckles: true,
      dress: 'cloak',
      colour: '#1F4A5E',
      trim: '#F2C27A',
    },
    'saffron-clerk',
    'akimbo',
  ],
  'girl-2': [
    {
      hair: 5,
      hairColour: '#1C1218',
      skin: '#7A4B32',
      eyes: 14,
      brows: 3,
      head: 2,
      nose: 4,
      mouth: 'happy05',
      earrings: 2,
      dress: 'robe',
      colour: '#7A1F56',
      trim: '#F2B46B',
    },
    'quiet-between',
    'explain',
  ],
  'girl-3': [
    {
      build: 'strong',
      hair: 48,
      hairColour: '#2C2840',
      skin: '#EBC7A4',
      eyes: 11,
      brows: 12,
      head: 1,
      nose: 2,
      mouth: 'sad05',
      dress: 'armour',
      colour: '#4A3A9E',
      trim: '#E8C07A',
      wear: ['scar'],
    },
    'map-draws-back',
    'folded',
  ],
  'guy-1': [
    {
      build: 'old',
      hair: 8,
      hairColour: '#B8B2AE',
      skin: '#E9BF9F',
      eyes: 17,
      brows: 9,
      head: 4,
      nose: 3,
      mouth: 'happy06',
      beard: 1,
      dress: 'coat',
      colour: '#27365E',
      trim: '#C9A56B',
    },
    'amayadori',
    'explain',
  ],
  'guy-2': [
    {
      build: 'stout',
      hair: 20,
      hairColour: '#2B2231',
      skin: '#A86F50',
      eyes: 6,
      brows: 7,
      head: 4,
      nose: 4,
      mouth: 'happy08',
      dress: 'jumper',
      colour: '#8A3A2A',
      trim: '#F0C878',
    },
    'old-iron',
    'akimbo',
  ],
  'guy-3': [
    {
      hair: 16,
      hairColour: '#C9C4DC',
      skin: '#F2D6CC',
      eyes: 7,
      brows: 10,
      head: 3,
      nose: 1,
      mouth: 'sad04',
      glasses: 1,
      dress: 'uniform',
      colour: '#2A1F5E',
      trim: '#D9B0FF',
    },
    'second-violin',
    'steeple',
  ],
};

export const strangerFiles = Object.entries(people).map(([name, [face, story, hand]], i) => ({
  file: `default-${name}.webp`,
  make: async () => {
    const picture = await portraitOf({ ...face, look: looks[`stranger/${name}`] }, story, 600, 800, {
      flip: i % 2 === 1,
      hand,
    });
    return sharp(await picture.png().toBuffer())
      .webp({ effort: 6, quality: 70, smartSubsample: true })
      .toBuffer();
  },
}));
