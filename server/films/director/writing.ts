/*
 * Finds the first word for a paper or screen and the first short quotation in a sentence, and
 * returns them as one thing to draw, with its height. Without both of them there is nothing to
 * return.
 */
import type { ThingName } from '../../../art/things/drawn';
import { writingFor } from '../props/writings';
import type { Found } from '../takes/things';
import { withWritings, writingIn } from '../written';

/** "A note saying “Too late.”": that is to be read on it. */

const PAPERS =
  /\b(?:note|letter|sign|paper|card|postcard|telegram|poster|label|banner|book|page|ticket|newspaper|screen|phone|board|blackboard|billboard|message|invitation)\b/i;

export function writtenFor(told: string, says = /["“]([^"”]{1,40})["”]/.exec(told)?.[1]): Found | undefined {
  const [on] = PAPERS.exec(told) ?? [];
  if (!on || !says) return undefined;
  // Closing marks are cut first, so “Too late.” is passed on as "Too late".
  const name = withWritings(`a ${on} saying "${says.replace(/(?<![.!?])[.!?]+$/, '')}"`)
    .split(' ')
    .find(word => writingIn(word));
  const size = name && writingFor(name);
  return size ? { thing: { name: name as ThingName }, high: size.high, as: on } : undefined;
}
