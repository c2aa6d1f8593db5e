/*
 * Checks that splitPassage cuts a long text into lines that lose nothing and can each be read
 * alone, with their marks complete.
 */
import { splitPassage } from './passageParts';

// Even a short passage is changed a little: its line break becomes a space.
test('a short passage stays whole', () =>
  expect(splitPassage('Rain.\nThen *silence*.')).toEqual(['Rain. Then *silence*.']));

test('a long passage is split into lines without losing any text', () => {
  const passage = 'The lamps go out one after another, as if somebody were walking along the street. '.repeat(6);
  // The passage has 491 characters, which must make two lines.
  const lines = splitPassage(passage);
  expect(lines).toHaveLength(2);
  expect(lines.join(' ')).toBe(passage.trim());
});

test('each line of a split passage has complete quotation marks and emphasis marks', () => {
  const said = 'I have kept your chair, and nobody has dared to sit in it since the night of the storm. '
    .repeat(4)
    .trim();
  const lines = splitPassage(
    `“${said}” says Finn. *He means it. He means it more than he would like anybody to know.*`,
  );
  expect(lines.length).toBeGreaterThan(1);
  for (const line of lines) {
    expect(line.split('“').length).toBe(line.split('”').length);
    // An odd number of pieces means an even number of asterisks, so every emphasis opened in a
    // line is closed there.
    expect(line.split('*').length % 2).toBe(1);
  }
});

test('a split passage keeps German quotation marks, and no spaces are added to Japanese text', () => {
  const german = `„${'Meine Uhr geht vor, seit ich hier aus dem Zug gestiegen bin. '.repeat(5).trim()}“, sagt sie.`;
  const lines = splitPassage(german);
  // Every line opens with the German mark again, and none is closed with the English one.
  expect(lines.map(line => [line[0], line.includes('”')])).toEqual(lines.map(() => ['„', false]));
  expect(splitPassage('「ええ」と言った。「どうぞ」')).toEqual(['「ええ」と言った。「どうぞ」']);
});
