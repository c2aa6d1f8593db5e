import { asFilmed, plainly } from '../manner';
import { toldInOrder } from '../moves';
import { scenesIn } from '../scenes';
import { takesOf } from './casting';

/** By which deeds a wish is shown, a take for each. */
const shownBy = (wish: string) =>
  takesOf(scenesIn(toldInOrder(plainly(asFilmed(wish))), 3) ?? [])?.map(({ beat }) =>
    [beat?.deed, beat?.pose].filter(Boolean).join(' '),
  );

describe('what is told becomes takes', () => {
  test.each([
    ['The knight kisses the princess on the balcony at night', ['hug kiss']],
    ['two gladiators fight with swords', ['fight']],
    ['the queen pushes the knight off the balcony', ['strike push', 'fall']],
    ['The elf archer shoots an arrow at the troll', ['shoot']],
    ['three friends toast in the tavern', ['toast']],
  ])('people with each other: %s', (wish, deeds) => {
    expect(shownBy(wish)).toEqual(deeds);
  });
});
