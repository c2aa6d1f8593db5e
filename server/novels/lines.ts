import { quotationsIn } from '../language/quotes';
import { sentencesIn } from '../language/sentences';

/** As much as reads well at once, under a picture. */
const LONGEST = 210;
/** One sentence a little over it is better than two halves. */
const SLACK = 1.25;

/** A passage in pieces of about the same length, cut between its sentences. Speech that goes on is opened again. */
export function linesOf(passage: string): string[] {
  const text = passage.replace(/\s+/g, ' ').trim();
  const pieces = Math.ceil(text.length / (LONGEST * SLACK));
  const wanted = text.length / pieces;
  const lines: string[] = [];
  let line = '';
  for (const sentence of sentencesIn(text)) {
    const longer = line ? `${line} ${sentence}` : sentence;
    const isFull = line && longer.length > wanted * 1.15;
    if (isFull) lines.push(line);
    line = isFull ? sentence : longer;
  }
  const quotations = quotationsIn(text);
  let end = 0;
  return [...lines, line].map(one => {
    const start = text.indexOf(one, end);
    end = start + one.length;
    const before = quotations.find(said => said.start < start && start < said.end);
    const after = quotations.find(said => said.start < end && (end < said.end || !said.isClosed));
    return `${before?.open ?? ''}${one}${after?.close ?? ''}`;
  });
}
