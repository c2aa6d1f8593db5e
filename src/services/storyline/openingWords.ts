/*
 * Shortens the start of a scene to a single line of preview text.
 */
import { messagePreviewText } from '@/helpers/text/text';

const ENOUGH = 240;
const MOST = 420;
const SENTENCE_END = /[.!?…。！？]["'”’»」』]*/g;

/** How a scene begins, as one passage that ends with a sentence. */
export function openingWords(scene = '') {
  let passage = '';
  for (const paragraph of scene.split(/\n\s*\n/)) {
    if (passage.length >= ENOUGH) break;
    passage = `${passage} ${messagePreviewText(paragraph)}`.trim();
  }
  if (passage.length <= MOST) return passage;
  const start = passage.slice(0, MOST);
  const last = [...start.matchAll(SENTENCE_END)].at(-1);
  const end = last ? last.index + last[0].length : 0;
  // A sentence that ends before character 120 would leave too little, so the text is then cut
  // after a whole word and gets an ellipsis.
  return end >= ENOUGH / 2 ? start.slice(0, end) : `${start.replace(/\s+\S*$/, '')} …`;
}
