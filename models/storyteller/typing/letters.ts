/**
 * Splits text into lowercase words and tells which letters are vowels or lie close together on a
 * keyboard.
 */
export const lowercaseWordsOf = (text: string): string[] =>
  text
    .toLowerCase()
    .replaceAll('’', "'")
    .match(/[a-z]+(?:'[a-z]+)*/g) ?? [];

const rows = ['qwertyuiop', 'asdfghjkl', 'zxcvbnm'];
/**
 * Each row is shifted by half a key: "s" at 1.5 touches "w" at 1 and "e" at 2.
 */
const places = new Map(rows.flatMap((row, y) => [...row].map((letter, x) => [letter, { x: x + y * 0.5, y }] as const)));

export function isNeighbouringKey(one: string, other: string): boolean {
  const [a, b] = [places.get(one), places.get(other)];
  return a !== undefined && b !== undefined && Math.abs(a.x - b.x) <= 1 && Math.abs(a.y - b.y) <= 1;
}

export const isVowel = (letter: string) => 'aeiouy'.includes(letter);
