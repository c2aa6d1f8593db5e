/*
 * Builds one face for each sample player when the module loads. The dice are seeded from the
 * player's position in the list, not from the name, so moving a name gives it another face.
 */
import type { AccessoryName, GarmentName } from '../../art/clothes/wear';
import type { Face } from '../../art/heads/face';
import type { FaceShapeName } from '../../art/heads/visage/faceProportions';
import { dice } from '../../art/lib/light';
import { samplePlayers } from '../../world/creators';

const hairColours = ['#1A1418', '#3A2018', '#7A4A2A', '#C4552B', '#E2C27A', '#C9C4D6', '#3EA6A0', '#B04A7A'];
const skins = ['#F6DCC8', '#EEC3A0', '#C98F64', '#8A5A3C', '#5E3A28'];
const colours = ['#3A5A7A', '#7A3A4A', '#4A6A3A', '#5A3A7A', '#C8803A', '#2F4A5A'];
/**
 * Names listed twice are drawn twice as often: a jumper has 2 chances in 6, a coat 1.
 */
const dresses: GarmentName[] = ['jumper', 'hoodie', 'coat', 'suit', 'jumper', 'hoodie'];
const smiles = ['happy01', 'happy02', 'happy04', 'happy05', 'happy10'];

const shapes: FaceShapeName[] = ['round', 'heart', 'long', 'diamond', 'oval', 'small', 'fair', 'gaunt', 'square'];
/**
 * Keyed by the player's position, counted from 0; the others wear nothing extra.
 */
const worn: Record<number, AccessoryName[]> = {
  2: ['beanie'],
  5: ['headphones'],
  9: ['cap'],
  12: ['flower'],
  14: ['brimmed'],
};

export const samplePlayerFaces: Record<string, Face> = Object.fromEntries(
  samplePlayers.map((name, i): [string, Face] => {
    const random = dice(i * 977 + 13);
    // Each pick uses up one number from the dice, so adding, removing or reordering picks changes
    // the features drawn after them. Glasses use a second number only if the first is below 0.3.
    const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
    return [
      name,
      {
        hair: 1 + Math.floor(random() * 48),
        hairColour: pick(hairColours),
        skin: pick(skins),
        eyes: pick([2, 4, 6, 10, 12, 14, 20, 23]),
        brows: pick([2, 3, 5, 7, 9, 10]),
        mouth: pick(smiles),
        ...(random() < 0.3 && { glasses: pick([1, 3, 4] as const) }),
        dress: pick(dresses),
        colour: pick(colours),
        trim: pick(hairColours),
        head: pick([1, 2, 3, 4]),
        nose: pick([1, 2, 3, 4, 5]),
        wear: worn[i],
        look: { shape: shapes[i % shapes.length] },
      },
    ];
  }),
);
