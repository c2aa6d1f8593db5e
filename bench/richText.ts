// Measures whether a streamed reply renders more slowly the longer it gets.
import { median, report, withBrowserAndServer } from './_browser';
import { buildPage } from './_page';

/**
 * Makes 10 parts of 100 steps each. `LENGTH` should stay a multiple of `PART`, and `PART` of
 * `STEP`; otherwise a part would end before its last characters are shown, or the last part would
 * be shorter than the first.
 */
const LENGTH = 20_000;
const STEP = 20;
const PART = 2_000;
const ROUNDS = 7;

/**
 * The source of the page that is built for this measurement. `flushSync` makes React render before
 * `show` returns, and reading `offsetHeight` forces the layout, so the time around a call of
 * `show` includes both.
 */
const page = `
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { store } from '@/redux/store';

export default function Page() {
  const [text, setText] = useState('');
  globalThis.show = next => {
    flushSync(() => setText(next));
    return document.body.offsetHeight;
  };
  return (
    <Provider store={store}>
      <ScrollView>
        <CustomMarkdown autoWrapDialogue applyTextColors>{text}</CustomMarkdown>
      </ScrollView>
    </Provider>
  );
}
`;

/**
 * The replacement joins lines that are wrapped only in this source: `the` and `arch` become `the
 * arch`. Blank lines and list items stay, because they don't have a word character on both sides
 * of a line break.
 */
const scene =
  `The rain has not stopped for three days, and the canal has begun to climb the steps of the customs house. Under the
arch of the old bridge a single lantern burns.

"You came," Ilse says. *She is thinner than I remember.* She unfolds a scrap of oilcloth and lays it flat upon the
parapet. Inside is a **key of black iron**, no longer than your thumb. "Do you know what this opens?"

- Take the key
- Throw it into the canal

`.replace(/(\w)\n(\w)/g, '$1 $2');
const reply = scene.repeat(Math.ceil(LENGTH / scene.length)).slice(0, LENGTH);

declare global {
  // It has to be `var`, since `let` and `const` don't add a property to the type of `globalThis`.
  var show: (text: string) => number;
}

async function main() {
  const webDir = buildPage('rich-text', page, ['src', 'assets', 'babel.config.js', 'tsconfig.json']);
  await withBrowserAndServer(
    async ({ browser, server }) => {
      const tab = await browser.newPage({ viewport: { width: 390, height: 844 } });
      await tab.goto(server.url);
      await tab.waitForFunction(() => 'show' in globalThis);
      /** Renders a growing reply; returns the milliseconds for each part of it. */
      const tell = () =>
        tab.evaluate(
          ([text, step, part]) => {
            // Empties the page, so that each run grows the reply from nothing.
            show('');
            const times: number[] = [];
            for (let from = 0; from < text.length; from += part) {
              const start = performance.now();
              // Shows the whole text so far at each step, as a stream does: the part from 2,000
              // shows 2,020 characters, then 2,040, up to 4,000.
              for (let end = from + step; end <= from + part; end += step) show(text.slice(0, end));
              times.push(performance.now() - start);
            }
            // Guards against measuring a page that renders nothing. The tenth that may be lacking
            // leaves room for Markdown marks such as `**`, which don't appear as text.
            if (document.body.textContent.length < text.length * 0.9) throw new Error('The reply is not on the page.');
            return times;
          },
          [reply, STEP, PART] as const,
        );
      // The first run is thrown away, so that the browser has already run this code when the
      // counted rounds begin.
      await tell();
      const rounds: number[][] = [];
      for (let i = 0; i < ROUNDS; i++) rounds.push(await tell());
      // Compares the first 2,000 characters of the reply with its last 2,000. If the cost of a
      // step didn't depend on the length, the ratio would be near 1.
      const first = median(rounds.map(times => times[0]!));
      const last = median(rounds.map(times => times.at(-1)!));
      // A part has 100 steps, so 250 ms for a part is reported as 2.50 ms for a step.
      const perStep = (time: number) => `${((time * STEP) / PART).toFixed(2)} ms`;
      report(
        `A step of a reply of ${LENGTH} characters, its end against its beginning`,
        last / first,
        2,
        `${perStep(last)} to ${perStep(first)}`,
      );
    },
    { webDir },
  );
}

void main();
