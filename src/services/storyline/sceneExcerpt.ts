/*
 * Collects the first paragraphs of a scene, as plain text, until they are long enough for an
 * excerpt.
 */
import { messagePreviewText } from '@/helpers/text/markdownToPlainText';
import { SENTENCE_END_REGEX } from '@/helpers/text/sentences';

const ENOUGH = 240;
const MAX_COUNT = 420;

export function createSceneExcerpt(scene = ''): string[] {
  const passage: string[] = [];
  let length = 0;
  for (const written of scene.split(/\n\s*\n/)) {
    if (length >= ENOUGH) break;
    const paragraph = messagePreviewText(written).trim();
    if (!paragraph) continue;
    // The limits shrink by what is already there. After 100 characters, the next paragraph may
    // take 320 and needs a sentence end from character 20 on.
    passage.push(
      length + paragraph.length > MAX_COUNT ? cut(paragraph, MAX_COUNT - length, ENOUGH / 2 - length) : paragraph,
    );
    // Adds the uncut length, so the loop stops after a cut.
    length += paragraph.length;
  }
  return passage;
}

function cut(paragraph: string, max: number, least: number) {
  const start = paragraph.slice(0, max);
  const last = [...start.matchAll(SENTENCE_END_REGEX)].at(-1);
  const end = last ? last.index + last[0].length : 0;
  return end > 0 && end >= least ? start.slice(0, end) : `${start.replace(/(?<!\s)\s+\S*$/, '')} …`;
}
