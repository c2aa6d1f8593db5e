/*
 * Makes the default character pictures, one WebP file for each entry of a table of people. An
 * entry holds a face, the story whose colours it takes and the placing of the figure. The story
 * recolours the clothes first, and the result goes to both the background and the portrait, so
 * that the two are painted from the same face. Nothing is painted until make is called.
 */
import sharp from 'sharp';
import { paintPortraitBackground } from '../../art/covers/figures';
import { recolourClothesForStory } from '../../art/covers/palettes';
import type { PortraitLayout } from '../../art/covers/posters/portraitLayout';
import { paintPortraitWithHands } from '../../art/covers/posters/portraitWithHands';
import type { Face } from '../../art/heads/face';
import { castFaceLooks } from '../../art/heads/visage/cast';
import { FLAT_PRINT_SETTINGS } from '../../art/lib/flatPrint';
import { LightCanvas } from '../../art/lib/light';

/**
 * The key does two jobs: it names the file, so that girl-1 becomes default-girl-1.webp, and it
 * finds the look under stranger/girl-1 in castFaceLooks. Renaming a person therefore needs the
 * same change there, or the look is undefined.
 */
const people: { [name: string]: [Face, story: string, poster: PortraitLayout] } = {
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
    { at: [500, 560, 1.3], acts: [undefined, 'rest'] },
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
    { at: [500, 560, 1.25], isLeft: true, lean: -5 },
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
      mouth: 'happy10',
      dress: 'armour',
      colour: '#4A3A9E',
      trim: '#E8C07A',
      wear: ['scar'],
    },
    'map-draws-back',
    { at: [500, 540, 1.3], acts: ['fist'] },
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
    { at: [500, 540, 1.25], isLeft: true, acts: [undefined, 'chin'] },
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
    { at: [500, 560, 1.25], lean: 5 },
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
      mouth: 'happy13',
      glasses: 1,
      dress: 'uniform',
      colour: '#2A1F5E',
      trim: '#D9B0FF',
    },
    'second-violin',
    { at: [500, 540, 1.3], isLeft: true, acts: [undefined, 'rest'] },
  ],
};

export const defaultCharacterPictureFiles = Object.entries(people).map(([name, [face, story, poster]]) => ({
  file: `default-${name}.webp`,
  make: async () => {
    const canvas = new LightCanvas(600, 800);
    // The look is added after the spread, so it would replace one given in the table. The spread
    // also makes a new object, which leaves the table's face without the added look.
    const worn = recolourClothesForStory(story, { ...face, look: castFaceLooks[`stranger/${name}`] });
    // The background has to come first, because the figure is painted over it on the same canvas.
    paintPortraitBackground(canvas, story, worn);
    paintPortraitWithHands(canvas, worn, poster);
    const picture = await canvas.develop(FLAT_PRINT_SETTINGS);
    // The PNG between the two steps loses no detail, so only the WebP encoding at quality 70 costs
    // any.
    return sharp(await picture.png().toBuffer())
      .webp({ effort: 6, quality: 70, smartSubsample: true })
      .toBuffer();
  },
}));
