import { findQuotations } from '../../models/language/quotes';
import { splitSentencesKeepingMarkup } from '../../models/language/sentences';

const MAX_TEXT_LENGTH_BELOW_IMAGE = 210;
/** A single sentence may be longer by this factor before it is split. */
const SLACK = 1.25;

/** If dialogue is split, the next part starts with a new quotation mark. */
export function splitPassage(passage: string): string[] {
  const text = passage.replace(/\s+/g, ' ').trim();
  const pieces = Math.ceil(text.length / (MAX_TEXT_LENGTH_BELOW_IMAGE * SLACK));
  const wanted = text.length / pieces;
  const starts = [0];
  let at = 0;
  for (const sentence of splitSentencesKeepingMarkup(text)) {
    const start = text.indexOf(sentence, at);
    at = start + sentence.length;
    if (start > starts.at(-1)! && at - starts.at(-1)! > wanted * 1.15) starts.push(start);
  }
  const quotations = findQuotations(text);
  return starts.map((start, i) => {
    const line = text.slice(start, starts[i + 1]).trimEnd();
    const end = start + line.length;
    const before = quotations.find(said => said.start < start && start < said.end);
    const after = quotations.find(said => said.start < end && (end < said.end || !said.isClosed));
    return `${before?.open ?? ''}${line}${after?.close ?? ''}`;
  });
}
