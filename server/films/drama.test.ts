/*
 * Holds two steps to exact sentences: one turns story talk into what is seen, the other turns
 * orders to the film maker into plain happenings.
 */
import { dramatised } from './drama';
import { withoutOrders } from './orders';

// The last row must stay as it is: the woman dances too, and isn't something he has with him.
test.each([
  ['enemies to lovers, they fight', 'they fight'],
  ['he bites her neck', 'he bites her'],
  ['Noor and Ruiz run away', 'Noor and Ruiz both run away'],
  ['Dottie hands Malgrath a tray', 'Dottie gives Malgrath a tray'],
  ['a woman with red hair and a scythe jumps', 'a woman with red hair with a scythe jumps'],
  ['a man with a hat and a woman dance', 'a man with a hat and a woman dance'],
])('%s', (wish, told) => {
  expect(dramatised(wish)).toBe(told);
});

test.each([
  ['make him draw his sword', 'he draws his sword'],
  ['make the water move and the lantern glow', 'the water moves and the lantern glows'],
  ['our cover but the candle flickers', 'the candle flickers'],
  ['she makes a cake', 'she makes a cake'],
])('whoever makes the film is asked for it: %s', (wish, told) => {
  expect(withoutOrders(wish)).toBe(told);
});
