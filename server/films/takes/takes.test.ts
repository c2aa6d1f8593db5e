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
    ['The detective arrests the butler and puts handcuffs on him', ['pose hold']],
    ['He catches her as she falls from the tower', ['hug grab']],
    ['my boss shakes my hand', ['greet']],
    ['The queen crowns the young farmer as the new king', ['pair crowned']],
  ])('people with each other: %s', (wish, deeds) => {
    expect(shownBy(wish)).toEqual(deeds);
  });

  test.each([
    ['A detective opens the old piano and finds a bloody glove inside', ['open', 'take']],
    ['The king takes off his crown and puts it on the head of a shepherd girl', ['doff', 'don']],
    ['The hacker types frantically, then the screen says ACCESS GRANTED', ['work play']],
    ['The witch pours a green potion into the cauldron', ['pour']],
    ['Emma reads the letter and throws it into the fire', ['perform', 'throw']],
  ])('hands and things: %s', (wish, deeds) => {
    expect(shownBy(wish)).toEqual(deeds);
  });
});
