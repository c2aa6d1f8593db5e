/*
 * Checks that colours disappear from style attributes inside tags, while other declarations and
 * plain text stay.
 */
import { stripInlineColors } from './inlineColours';

// The last two rows guard the tag pattern: text that only looks like an attribute, and a lone "<",
// must remain.
test.each([
  ['<span style="color: red; font-weight: bold">a</span>', '<span style="font-weight: bold">a</span>'],
  ['<p style="color:#000">a</p>', '<p>a</p>'],
  ['<span class="x" STYLE=" Color : blue;;">a</span>', '<span class="x">a</span>'],
  ['<p style="background-color: white; padding: 4px; margin: 0">a</p>', '<p style="padding: 4px; margin: 0">a</p>'],
  ['style="color: red" is no tag', 'style="color: red" is no tag'],
  ['<p>1 < 2</p><b style="color:red">b</b>', '<p>1 < 2</p><b>b</b>'],
])('inline colours are removed from %s', (page, shown) => {
  expect(stripInlineColors(page)).toBe(shown);
});
