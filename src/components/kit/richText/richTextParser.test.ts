/*
 * Turns short Markdown and HTML sources into blocks and compares them with a compact notation, so
 * that one string shows nesting, formats and order. The table-driven cases go through `read`,
 * which builds a fresh parser per call, so nothing remembered from one case reaches the next. The
 * streaming tests instead keep one parser and feed it longer and longer text, because what it
 * remembers between calls is part of what they check. Other cases compare only the plain text of
 * the blocks, or the time taken.
 */
import { HAIR_SPACE } from '@/helpers/text/lineBreaks';
import { measureCpuMs } from '../../../../scripts/cpuTime';
import { getPlainTextOfBlock, replaceBlankBlocksWithSourceText } from './blockText';
import { createRichTextParser } from './richTextParser';
import type { FormattedTextRun, RichTextBlock } from './richTextTree';

/** Short notation for the parsed blocks: `p("plain" q"said")`. */
const show = (blocks: readonly RichTextBlock[]): string => blocks.map(showBlock).join(' ');

/**
 * Containers go back through `show`, so nesting appears as brackets. Items and cells are parted by
 * `|`, table rows by `/`. Styles, picture sizes, the head flag and the open state of a fold are
 * left out, so a change in those does not fail a test that uses this notation.
 */
function showBlock(block: RichTextBlock): string {
  switch (block.kind) {
    case 'text':
      return `${block.tag}(${block.runs.map(showRun).join(' ')})`;
    case 'box':
      return `${block.tag}[${show(block.children)}]`;
    case 'list':
      // A bulleted list has no start and prints as `list[`, while one that begins at 3 prints as
      // `list3[`.
      return `list${block.start ?? ''}[${block.items.map(show).join(' | ')}]`;
    case 'table':
      return `table[${block.rows.map(row => row.cells.map(cell => show(cell.children)).join(' | ')).join(' / ')}]`;
    case 'fold':
      return `fold[${show(block.summary)}: ${show(block.children)}]`;
    case 'code':
      return `code(${JSON.stringify(block.text)})`;
    case 'picture':
      return `${block.markdown ? 'picture' : 'img'}(${block.src})`;
    case 'video':
      return `video(${block.src})`;
    case 'rule':
      return 'rule';
  }
}

/**
 * Formats come outermost first, so `strong.em"c"` is italic text within bold text. Quotation marks
 * in the text are not escaped: `q""Go,""` is a dialogue run whose text is `"Go,"` with its own
 * marks.
 */
const showRun = ({ text, marks, emoji }: FormattedTextRun) =>
  marks.map(mark => mark.tag).join('.') + (emoji ? text : `"${text.replaceAll('\n', '⏎')}"`);

/**
 * The given options are spread last and so override the defaults, which stand for a finished text
 * with dialogue marked.
 */
const read = (source: string, options: { growing?: boolean; speech?: boolean; spoken?: string } = {}) =>
  show(createRichTextParser({ growing: false, speech: true, fontSize: 18, ...options })(source, options.spoken));

// Some results depend on what surrounds a line. In the case with `#three`, the `====` stays text,
// because only the first line of a block is checked for an underline, and here that line is
// followed by `Four`. The code block without an end stays a paragraph since the text is complete;
// while streaming it would be code.
it.each([
  ['One\ntwo\n\nThree', 'p("One⏎two") p("Three")'],
  ['a **b *c*** ~~d~~ __e__ _f_', 'p("a " strong"b " strong.em"c" " " del"d" " " u"e" " " em"f")'],
  ['snake_case_name, 5*3*2, sh*t, 2 * 3 * 4', 'p("snake_case_name, 5*3*2, sh*t, 2 * 3 * 4")'],
  ['`_a_ <b>` \\*no\\* [a *link*](javascript:alert(1))', 'p(code"_a_ <b>" " *no* " a"a " a.em"link")'],
  ['Yes :heart: at 10:30:45 &amp; &eacute;&#39;', 'p("Yes " :heart: " at 10:30:45 & é\'")'],
  ['"Go," she said. “Now!” 「はい」', 'p(q""Go,"" " she said. " q""Now!"" " " q"「はい」")'],
  ['«Bonjour», *"so" she thinks*', 'p(q"«Bonjour»" ", " em.q""so"" em" she thinks")'],
  ['"I am *very* sure" <b title="x">y</b>', 'p(q""I am " q.em"very" q" sure"" " " strong"y")'],
  ['5\'10" tall, and "glad"', 'p("5\'10" tall, and " q""glad"")'],
  ['"Two\n\nthings," he said. "Well?"', 'p(q""Two") p(q"things,"" " he said. " q""Well?"")'],
  ['One "lone mark', 'p("One "lone mark")'],
  ['# One\n## Two ##\n#three\nFour\n====', 'h1("One") h2("Two") p("#three⏎Four⏎====")'],
  ['Left.\n***\nRight.\n\n- - -', 'p("Left.") rule p("Right.") rule'],
  ['So:\n- a\n  1. b\n- c\nEnd', 'p("So:") list[div("a") list1[div("b")] | div("c")] p("End")'],
  ['3. c\n\n4. d\n\n> *q*\n> r', 'list3[div("c") | div("d")] blockquote[p(em"q" "⏎r")]'],
  ['Bag:\n| a | b |\n|--|:-:|\n| **1** | |', 'p("Bag:") table[div("a") | div("b") / div(strong"1") | ]'],
  ['```js\na *b*\n\n"c"\n```\nd', 'code("a *b*\\n\\n\\"c\\"") p("d")'],
  ['```\nnot closed', 'p("```⏎not closed")'],
  ['a ![x](https://m/a.png =9x9) b', 'p("a") picture(https://m/a.png) p("b")'],
  [
    '![x](HTTPS://m/a.MP4?b=1)\n<video><source src="https://m/b.mp4"></video>',
    'video(HTTPS://m/a.MP4?b=1) video(https://m/b.mp4)',
  ],
  ['<video src="https://m/a.webm"></video>![x](javascript:x) <img src="https://m/a.png">', 'img(https://m/a.png)'],
  ['<div>a\nb<br>\n<p>c</p></div>d', 'div("a b") p("c") p("d")'],
  ['<div style="color:red">\n\n**a**\n\n</div>', 'div[p(strong"a")]'],
  ['<t>a\n\nb</t>\n\nc', 'p(t"a") p(t"b") p("c")'],
  ['<ul><li>a<li>b</ul><table><tr><td>c</table>', 'list[div("a") | div("b")] table[div("c")]'],
  ['<details><summary>Who?</summary>\n\n*Him*\n\n</details>', 'fold[div("Who?"): p(em"Him")]'],
  ['<pre>a\n  b\n\n</pre><custom>c</custom> <3 d', 'code("a\\n  b") p("c <3 d")'],
  ['a<h>b\n\nc</h>d<!-- e --><script>f()</script><style>g</style><iframe src="x">h</iframe>', 'p("ad")'],
  ['a <h>forgotten\n\nb `<script>`', 'p("a") p("b " code"<script>")'],
  ['<a href="javascript:x" onclick="x">a</a><img src=x onerror=x><b style="display:none">c</b>', 'p(a"a")'],
])('parses %j into blocks', (source, tree) => {
  expect(read(source)).toBe(tree);
});

// A lookup in a plain object would find these inherited names and return a function or an object
// instead of nothing. A style with such a name must therefore give the same blocks as an empty
// style.
it.each(['constructor', '__proto__', 'toString', 'valueOf'])(
  'does not take %s, a property of every object, for a known tag or style',
  name => {
    const parse = createRichTextParser({ growing: false, speech: true, fontSize: 18 });
    for (const tag of ['p', 'div', 'span', 'td'])
      expect(parse(`<${tag} style="${name}:1;font-size:${name}">a</${tag}>`)).toEqual(
        parse(`<${tag} style="">a</${tag}>`),
      );
    // An inherited function that slipped into the output as text would print its source, which
    // contains these words.
    expect(read(`<${name}>a</${name}> &${name}; :${name}:`)).not.toContain('native code');
  },
);

// The added closing mark is a run of its own, hence `q""wait" q"""`. Curly and angled marks become
// straight ones while text grows. The single star after `**bold` is held back, but the `***` on
// its own line is already a scene break and must stay.
it.each([
  ['He said "wait', 'p("He said " q""wait" q""")'],
  ['«Oui» „ja“', 'p(q""Oui"" " " q""ja"")'],
  ['A **bold and *thin', 'p("A " strong"bold and " strong.em"thin")'],
  ['A **bold*', 'p("A " strong"bold")'],
  ['*She leaves.\n\nHe stays.', 'p(em"She leaves.") p("He stays.")'],
  ['* a\n* b', 'list[div("a") | div("b")]'],
  ['End.\n\n***', 'p("End.") rule'],
  ['Use `code', 'p("Use " code"code")'],
  ['```js\nconst a', 'code("const a")'],
  ['See [the har](https://m/x', 'p("See the har")'],
  ['See ![the har](https://m/x', 'p("See")'],
  ['<div class="a">b</div><span sty', 'div("b")'],
])('closes open formatting while text is streamed: %j', (source, tree) => {
  expect(read(source, { growing: true })).toBe(tree);
});

it('allows line breaks within endless words of any script, but not within normal words', () => {
  // The cast lets the options omit `speech`, which then counts as off. This parser hides the outer
  // `read` and returns blocks, not notation.
  const read = createRichTextParser({ fontSize: 16, growing: false } as never);
  const text = (source: string) => read(source).map(getPlainTextOfBlock).join('');
  for (const endless of ['*a', 'ᠮᠣ', 'กา', 'កោ', 'ب']) {
    const parts = text(endless.repeat(25_000)).split(HAIR_SPACE);
    expect(Math.max(...parts.map(({ length }) => length))).toBeLessThanOrEqual(221);
    // Combining marks stay with their letter.
    expect(parts.filter(part => /^\p{M}/u.test(part))).toEqual([]);
  }
  // Tens of thousands of marks on a single letter must shrink to a handful, while the words around
  // them stay.
  for (const mark of ['\u0301', '\u05B0', '\u{1F3FB}', '\u0301\u200D'])
    expect(text(`ZEBRA a${mark.repeat(39_000)} b`).length).toBeLessThan(30);
  for (const word of ['שָּׁלוֹם', 'Ậ̃', 'ผู้', '👩🏽‍❤️‍💋‍👩🏿']) expect(text(word)).toBe(word);
  expect(text(`See https://veskara.example/${'a'.repeat(90)} now`)).not.toContain(HAIR_SPACE);
  // Lines can already break between these characters, so 1,200 of them without a space need no
  // help.
  expect(text('終わらない文'.repeat(200))).not.toContain(HAIR_SPACE);
});

it('does not mark quoted speech when that is disabled', () => {
  expect(read('"a" *b*', { speech: false })).toBe('p(""a" " em"b")');
});

// Only the first of two equal passages is marked. A passage may span blocks, even across a scene
// break that it does not contain, and may end within dialogue, which then splits into a marked and
// an unmarked run. A passage that is not found marks nothing.
it.each([
  ['Run. Run.', 'Run.', 'p(mark"Run." " Run.")'],
  ['# One\n\n- *two* three', '# One\n\n- *two*', 'h1(mark"One") list[div(mark.em"two" " three")]'],
  ['She "says so" now', 'She "says', 'p(mark"She " mark.q""says" q" so"" " now")'],
  ['“One.”\n\n***\n\n“Two.” Three.', '“One.”\n“Two.”', 'p(mark.q""One."") rule p(mark.q""Two."" " Three.")'],
  ['Other words', 'Run.', 'p("Other words")'],
])('marks the passage that is read aloud in %j', (source, spoken, tree) => {
  expect(read(source, { spoken })).toBe(tree);
});

it('never hides text that was already visible while more is streamed', () => {
  const text = [
    '<t>📍 The old bridge</t>\n\n## Night\n"You *came*," Ilse says, **very** quietly. `Hm.`',
    '- Take the __key__\n- Leave\n\n***\n\n> *Count them ~~twice~~ thrice.*\n\n```js\nknock();\n```',
    '<div style="color:red">HP <b>10</b></div>\n\n<details><summary>Why?</summary>Because.</details>End',
  ].join('\n\n');
  const parse = createRichTextParser({ growing: true, speech: true, fontSize: 18 });
  // White space is removed because line breaks and block borders may still shift as the text
  // grows.
  const shownAt = (length: number) =>
    parse(text.slice(0, length)).map(getPlainTextOfBlock).join('').replace(/\s+/g, '');
  const match = shownAt(text.length);
  // Every prefix goes through the same parser, so blocks remembered from the shorter text are
  // tested along with fresh ones.
  for (let length = 0; length < text.length; length++) {
    // The closing quotation mark is added at the end of streaming text.
    expect(match).toContain(shownAt(length).replace(/"$/, ''));
  }
});

it('reuses the parsed blocks of earlier text while more is streamed', () => {
  const parse = createRichTextParser({ growing: true, speech: true, fontSize: 18 });
  const before = parse('One.\n\n<div>\n\nTwo.\n\nThr');
  const after = parse('One.\n\n<div>\n\nTwo.\n\nThree.\n\n</div>\n\nFour');
  expect(after[0]).toBe(before[0]);
  // The text of the `<div>` has changed, so the element is read again, but the paragraph inside it
  // is remembered under its own key. `toBe` demands the same object, not an equal one.
  expect(after[1]).toBe(before[1]);
  expect(show(after)).toBe('p("One.") p("Two.") p("Three.") p("Four")');
});

it('parses long malicious input in less than 1.5 s', async () => {
  // The list is split at spaces, so `_` stands for a space within a snippet.
  const hostile = '<div> <li> <h> [[ *a  `a <!-- "a 「 “ «“”» >  | |\n <a_b=" <video_ ![ <code> ** <td><td_'.split(' ');
  const slow: string[] = [];
  for (const part of hostile) {
    // Two spaces in a row in the list yield an empty snippet. Without the lower bound of 1 the
    // count would be infinite and `repeat` would throw.
    const text = part.replace('_', ' ').repeat(40_000 / Math.max(1, part.length));
    if ((await measureCpuMs(() => read(text))) > 1500) slow.push(part);
  }
  // Comparing the collected snippets, instead of failing at the first, names each slow one in the
  // message.
  expect(slow).toEqual([]);
});

// Text in a tag that normally shows nothing comes back, but hidden `<h>` text is replaced by an
// ellipsis, so that it is not given away. An empty source stays empty.
it.each([
  ['<title>Chapter One</title>', 'Chapter One'],
  ['<!-- The door opens.', 'The door opens.'],
  ['<table>Hi</table>', 'Hi'],
  ['<Hi there>', '<Hi there>'],
  ['<h>The butler did it.</h>', '…'],
  ['*Hi*', 'Hi'],
  ['', ''],
])('never shows a reply that has text as empty: %j', (source, shown) => {
  const parse = createRichTextParser({ growing: true, speech: true, fontSize: 18 });
  expect(replaceBlankBlocksWithSourceText(parse(source), source).map(getPlainTextOfBlock).join('')).toBe(shown);
});
