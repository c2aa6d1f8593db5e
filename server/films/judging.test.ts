import { verdictFor } from './judging';

const verdict = (wish: string, missing: string[] = []) =>
  verdictFor({ artist: { judge: async () => missing } } as never, wish).catch(({ message }) => message as string);

test('refuses a film without whoever does it, or what it is done to, and names the rest that it will lack', async () => {
  expect(await verdict('A man lights a cigarette in a harbour', ['cigarette'])).toMatch(/can't film a cigarette.*man/);
  expect(await verdict('A man waves beside a cigarette', ['cigarette'])).toEqual(['cigarette']);
  expect(await verdict('The wall of a dam breaks')).toMatch("can't film the wall of a dam");
  expect(await verdict('A robot yodels')).toMatch("can't film how somebody yodels");
});

test('refuses a wish in another language that it would only guess at', async () => {
  expect(await verdict('Eine Lawine schrubbelt auf das Dorf zu')).toMatch('“Lawine” or “schrubbelt”');
  expect(await verdict('Ein Hund springt ins Wasser')).toEqual([]);
});
