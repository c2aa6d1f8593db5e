/*
 * Gathers mistakes in a story's content as readable messages, one per fault, so an empty list
 * means that these checks found nothing. One function examines the scenes that have options, the
 * other holds the lines of `moments` against rules of form and against the lines of other stories.
 * Faults are returned, not thrown, and the story stays unchanged.
 */
import type { Story, StoryReactionsToCommonActions } from './story';

/**
 * Must be kept in step with the keys of `StoryReactionsToCommonActions` by hand, because the cast
 * keeps the compiler from comparing them.
 */
const two = 'given held hurt taken broken made eaten gone rested left needed kind rude refused told'.split(
  ' ',
) as (keyof StoryReactionsToCommonActions)[];
const MAX_LENGTH = 220;

const PHRASES = 8;

export function findSceneAndChoiceFaults({ storyContent }: Story): string[] {
  const scenes = storyContent.acts.flat().filter(({ ask }) => ask);
  const few = scenes
    .flatMap(({ ask = [] }) => ask)
    .filter(({ on = '' }) => on.split('|').length < PHRASES)
    .map(way => `fewer than ${PHRASES} phrases for "${way.do}"`);
  // One option with an `ending` exempts the scene, even if its other options have none. An empty
  // `ask` passes `every`, so it needs `otherwise` too.
  const open = scenes
    .filter(({ ask = [], otherwise }) => !otherwise && ask.every(({ ending }) => ending === undefined))
    .map(({ text }) => `nothing \`otherwise\` for "${text.slice(0, 50)}…"`);
  return [...few, ...open];
}

export function findReactionFaults(story: Story, others: readonly Story[]): string[] {
  const { moments } = story.storyContent;
  if (!moments) return ['has no moments yet'];
  // The story is left out by identity, so `others` may be the full list that contains it.
  // Otherwise each of its lines would count as a repetition.
  const elsewhere = new Set(
    others
      .filter(other => other !== story)
      .flatMap(({ storyContent }) => Object.values(storyContent.moments ?? {}).flat()),
  );
  const faults = two.flatMap(moment =>
    moments[moment].length < 2 ? [`${moment}: ${moments[moment].length} of 2 lines`] : [],
  );
  const all = Object.entries(moments).flatMap(([moment, lines]) => lines.map(line => ({ moment, line })));
  for (const { moment, line } of all) {
    const wrong = (what: string) => faults.push(`${moment}: ${what}: ${line}`);
    if (/\{(?!who\})/i.test(line)) wrong('a gap that is not {who}');
    if (!/[.!?…。！？][”“*」]*$/.test(line)) wrong('no end');
    // German quotations open with „ and close with “, the mark that opens an English one.
    // Comparing the numbers of “ and ” would report correct German lines, so lines with „ are
    // exempt.
    if (!line.startsWith('„') && line.split('“').length !== line.split('”').length && !line.includes('„'))
      wrong('quotes that do not close');
    if (line.length > MAX_LENGTH) wrong(`longer than ${MAX_LENGTH}`);
    // A line always finds itself in `all`, so only a second match is a repetition. Both places are
    // then reported.
    if (elsewhere.has(line) || all.filter(other => other.line === line).length > 1) wrong('told elsewhere too');
  }
  return faults;
}
