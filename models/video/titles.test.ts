/*
 * Checks that a title is cut out of a prompt without harming the scene, and that it is blended
 * into raw frames only near the end. Rows with `undefined` as the title are counterexamples:
 * quoted speech and the mere mention of a text leave the prompt as it is.
 */
import { drawTitleOverPicture, separateTitleFromPrompt } from './titles';

test.each([
  ['a wolf howls, then the title "Blood Moon" appears', 'a wolf howls', 'Blood Moon'],
  ['a ship burns, text: “No one comes back”', 'a ship burns', 'No one comes back'],
  ['a lion roars, title: Kingdom of Ash', 'a lion roars', 'Kingdom of Ash'],
  ['a lion roars, the title is Kingdom of Ash', 'a lion roars', 'Kingdom of Ash'],
  ['a lion roars, then the title ASHBORN appears in flames', 'a lion roars', 'ASHBORN'],
  ['The title THE LAST OATH burns itself into old paper', 'burns itself into old paper', 'THE LAST OATH'],
  ['"The End" appears over the sunset', 'the sunset', 'The End'],
  ['happy birthday video for my sister Lucia, she loves penguins', 'penguins', 'happy birthday, Lucia'],
  ['Happy birthday!', 'a birthday cake with candles and balloons', 'Happy birthday'],
  ['he says "Kneel!" and leaves', 'he says "Kneel!" and leaves', undefined],
  ['a girl reads a text on her phone', 'a girl reads a text on her phone', undefined],
])('a title to display is separated from the rest of the prompt: %s', (prompt, text, title) => {
  // `toEqual` ignores undefined properties, but a surplus title or `isUnnamed: true` fails here.
  expect(separateTitleFromPrompt(prompt)).toEqual(title ? { told: text, title } : { told: text });
});

test('a title without a text is removed from the prompt and reported as unnamed', () => {
  expect(separateTitleFromPrompt('she closes the book and the title appears')).toEqual({
    told: 'she closes the book',
    isUnnamed: true,
  });
});

test('a title appears only towards the end of a video', async () => {
  const [width, height] = [160, 90];
  const write = await drawTitleOverPicture('Blood Moon', width, height);
  const brightest = (part: number) => {
    // All channels start at 40, so an untouched frame has 40 as its maximum, and darkening alone
    // can't raise it.
    const frame = Buffer.alloc(width * height * 3, 40);
    write(frame, part);
    return Math.max(...frame);
  };
  // By default the title starts at 1 - 0.36 = 0.64 of the video, so nothing may change at 0.4.
  expect(brightest(0.4)).toBe(40);
  expect(brightest(1)).toBeGreaterThan(200);
});
