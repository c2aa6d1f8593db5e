import { table } from '../../../kit/table';

/** By what one knows somebody's trade, even if they are a cat. */
export const HATS = table<Readonly<Record<string, string>>>({
  samurai: 'helmet',
  knight: 'helmet',
  viking: 'helmet',
  soldier: 'helmet',
  wizard: 'witchhat',
  witch: 'witchhat',
  sorcerer: 'witchhat',
  magician: 'tophat',
  gentleman: 'tophat',
  detective: 'tophat',
  cowboy: 'tophat',
  pirate: 'tophat',
  king: 'crown',
  emperor: 'crown',
  prince: 'crown',
  princess: 'crown',
  dancer: 'crown',
  ballerina: 'crown',
  captain: 'flat-billed-cap',
  policeman: 'flat-billed-cap',
  postman: 'flat-billed-cap',
  professor: 'spectacles',
  librarian: 'spectacles',
});
