/*
 * Shortens a persona text towards 70 percent of its length by dropping whole sentences, working
 * back from the end. Sentences that open a line are dropped last, and the very first one stays.
 * With fewer than three sentences none is dropped; the longest one loses its last part instead.
 */
import { upperFirst } from '../../language/pronouns';
import { joined, splitSentenceIntoParts } from './clauses';
import { rewriteSentences, splitPositionedSentences } from './sentences';

const SHARE_KEPT_WHEN_SHORTENED = 0.7;

/** Returns undefined if the text is too short to be cut. */
export function shortenPersonaText(text: string): string | undefined {
  const all = splitPositionedSentences(text);
  const gone = new Set<number>();
  let length = text.length;
  const isFirstOfLine = (at: number) => at === 0 || all[at]!.before === all[at]!.label;
  const last = all.map((_, i) => i).reverse();
  for (const at of [...last.filter(i => !isFirstOfLine(i)), ...last.filter(i => i > 0 && isFirstOfLine(i))]) {
    if (length <= text.length * SHARE_KEPT_WHEN_SHORTENED || all.length - gone.size < 3) break;
    gone.add(at);
    // `text` lacks the end mark and the gap, so 2 is added for them: in 100 characters, dropping a
    // 29-character sentence leaves 69 and ends the loop.
    length -= all[at]!.text.length + 2;
  }
  if (gone.size) return rewriteSentences(text, (sentence, at) => (gone.has(at) ? undefined : sentence.text));
  const longest = Math.max(...all.map(sentence => sentence.text.length));
  const now = rewriteSentences(text, ({ text: sentence }) => {
    const parts = splitSentenceIntoParts(sentence);
    if (sentence.length < longest) return sentence;
    const tail = sentence.search(
      / (?:who|which|with|because|since|when|after) (?!.* (?:who|which|with|because|since|when|after) )/,
    );
    // A sentence of one part is cut before its last opener, but only if at least 12 characters
    // remain.
    if (parts.length < 2) return tail > 11 ? sentence.slice(0, tail) : sentence;
    const kept = parts.slice(0, -1);
    const end = kept.at(-1)!;
    if (kept.length > 1 && end.joint === ', ' && end.kind !== 'clause')
      kept[kept.length - 1] = { ...end, joint: ' and ' };
    return upperFirst(joined(kept));
  });
  return now === text ? undefined : now;
}
