/*
 * Checks the inline CSS parser with tables of CSS strings and expected styles. The first table
 * uses the phone settings and compares the whole result, so an ignored property must leave no
 * trace. The second uses the browser settings and compares only the listed properties.
 */
import { parseInlineCss } from './css';

/**
 * Flattens both styles into one object. With a surrounding font size of 20, a line height of 1.2
 * is 24 and 0.5em is 10. An undefined result becomes an empty object.
 */
const read = (css: string, web = false) => {
  const { text, box } = parseInlineCss(css, { fontSize: 20, web }) ?? {};
  return { ...text, ...box };
};

// The limit for min-width explains two empty results: 300px is above 200, and so is 13em, which is
// 13 × 16 = 208.
it.each([
  ['color: #FFF; color: expression(1)', { color: '#fff' }],
  ['font-size:0px;', { fontSize: 1 }],
  ['FONT-SIZE : 0.0em !important', { fontSize: 1 }],
  ['font-size:0.5em', { fontSize: 10 }],
  ['font: 9px x; font-family: "Courier New", monospace', { fontFamily: 'monospace' }],
  ['line-height: 1.2; text-decoration: underline dotted', { lineHeight: 24, textDecorationLine: 'underline' }],
  ['margin: 0 auto 2px', { marginTop: 0, marginRight: 0, marginBottom: 2, marginLeft: 0 }],
  [
    'margin: -400px 4px; margin-left: -9em; gap: -9px',
    { marginTop: 0, marginRight: 4, marginBottom: 0, marginLeft: 0, gap: 0 },
  ],
  ['min-width:300px', {}],
  ['min-width:13em', {}],
  ['min-width:150px', { minWidth: 150 }],
  ['min-width:50%', { minWidth: '50%' }],
  ['width:500px', {}],
  ['border: 1px solid rgba(0, 0, 0, 0.5)', { borderWidth: 1, borderStyle: 'solid', borderColor: 'rgba(0,0,0,0.5)' }],
  // Limits, so that content below stays reachable
  [
    'height: 9000000px; padding: 99999%; font-size: 90000px; line-height: 99999',
    {
      ...{ height: 1000, fontSize: 300, lineHeight: 400 },
      ...{ paddingTop: '100%', paddingRight: '100%', paddingBottom: '100%', paddingLeft: '100%' },
    },
  ],
  // Properties that could cover the page or load a file
  ['position:fixed; z-index:9; transform:scale(9); background:url(https://x/y)', {}],
])('parses the inline CSS %j', (css, style) => {
  expect(read(css)).toEqual(style);
});

it.each([
  ['width:500px; margin:0 auto', { width: 500, maxWidth: '100%', marginLeft: 'auto', marginRight: 'auto' }],
  ['width:80%', { width: '80%' }],
  ['margin-left:auto', { marginLeft: 0 }],
])('parses the width and margins of %j in a browser', (css, style) => {
  expect(read(css, true)).toMatchObject(style);
});
