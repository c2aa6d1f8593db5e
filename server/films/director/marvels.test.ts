/*
 * Runs whole wishes through `reviewed` and checks which composed picture, if any, comes out, so
 * parsing and the order of the finders are tested along with the finders.
 */
import { reviewed } from '.';

const seen = (wish: string) => {
  const { takes, refusal } = reviewed(wish);
  // A refusal is returned in place of a name, so a refused wish fails in both tables instead of
  // passing as undefined.
  return refusal ?? takes.flatMap(({ beat }) => (beat?.deed === 'marvel' ? beat.pose : []))[0];
};

test.each([
  ['A twister carries our neighbour’s car away', 'whirlwind'],
  ['an asteroid smashes into the moon', 'impact'],
  ['a sorceress turns the rude mayor into a goose', 'turned'],
  ['the children open an old chest and green light pours out', 'radiance'],
  ['my grandma opens the box and it is full of spoons', 'trove'],
  ['a lion who is afraid of a little butterfly', 'fright'],
  ['an owl flies over the mountains', 'aloft'],
  ['a wolf with green eyes runs through the snow', 'prowl'],
  ['the cowboy walks away into the sunset', 'away'],
  ['Two old men are playing chess in the park', 'chess'],
])('one picture is composed for all of it: %s', (wish, name) => expect(seen(wish)).toBe(name));

// These use verbs that finders look for, such as `jump`, `turn` and `walk`, and must still match
// none.
test.each([
  'a cat jumps on the table',
  'a boy gives his mother a sandwich',
  'she closes the door and turns off the light',
  'a man walks his dog',
])('what happens every day is told as always: %s', wish => expect(seen(wish)).toBeUndefined());
