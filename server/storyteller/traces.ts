import type { Page } from './page';

/**
 * What the player did to something a turn or two ago is still to be seen, as long as the story has stayed where it was
 * done: `stayed` is for how many replies.
 */
export function traceOf(page: Page, stayed: number): string | undefined {
  const { traces } = page.words;
  if (!traces || page.abroad || stayed < 1) return undefined;
  const newest = page.reading.slots.thing;
  for (const { deed, slots } of page.earlier(Math.min(stayed, 2))) {
    const { thing } = slots;
    // "It" may be anything by now.
    if (!deed || !thing || thing === newest || /^(?:it|them|everything)$|\{who\}/.test(thing)) continue;
    const phrase = page.fresh(traces[deed]?.filter(text => !text.includes('{there}') || slots.there));
    if (phrase) return page.fill(phrase, slots);
  }
  return undefined;
}
