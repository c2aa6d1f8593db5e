/*
 * Checks that break points in long lines come often enough, change nothing else and can't be seen.
 */
import { addLineBreakPoints, HAIR_SPACE, ZERO_WIDTH_NON_JOINER } from './lineBreaks';

/**
 * Splits by visible characters, the default, so that an emoji joined from several parts counts as
 * one.
 */
const letters = new Intl.Segmenter();

it.each([
  ['Arabic', 'كان المصباح القديم لا يقول شيئا ثم '],
  ['Hindi', 'पुराना दीपक कुछ नहीं बोला '],
  ['Thai', 'ตะเกียงเก่า ไม่พูดอะไรเลย '],
  ['Korean', '오래된 등불은 아무 말도 하지 않았다 '],
  ['Japanese', '古いランプは何も言わなかった。葛\u{E0100}が'],
  ['emoji', '👩🏽‍❤️‍💋‍👩🏿👍🏽☺️'],
  ['characters with combining accents', 'Ậ̃ e\u0301 '],
])('adds invisible break points to a long line of %s', (_, words) => {
  const text = words.repeat(50_000 / words.length);
  const parts = addLineBreakPoints(text).split(ZERO_WIDTH_NON_JOINER);
  expect(Math.max(...parts.map(({ length }) => length))).toBeLessThan(2500);
  // Comparing first keeps a failure from printing two texts of 50,000 characters.
  expect(parts.join('') === text).toBe(true);
  const starts = new Set(Array.from(letters.segment(text), ({ index }) => index));
  let at = 0;
  const seen = parts.slice(0, -1).filter(part => {
    at += part.length;
    // Collects breaks that would show: those inside a character, and those behind a letter of a
    // script listed here, once its accents are removed.
    return !starts.has(at) || /[\p{scx=Arab}\p{scx=Deva}\p{scx=Thai}\p{scx=Latn}]$/u.test(part.replace(/\p{M}+$/u, ''));
  });
  expect(seen.map(part => part.slice(-9))).toEqual([]);
});

it('changes only texts that contain a very long line', () => {
  // Each line has 990 letters, just under the limit, so the text stays unchanged despite its total
  // length.
  const lines = `${'ب'.repeat(990)}\n`.repeat(50);
  const endless = 'ب'.repeat(9000);
  const texts = [lines, `${lines}${endless}`, `${endless}\n${lines}`, `${lines}${endless}\n${lines}`];
  expect(texts.map(text => addLineBreakPoints(text) === text)).toEqual([true, false, false, false]);
  expect(addLineBreakPoints(endless)).toContain(HAIR_SPACE);
});
