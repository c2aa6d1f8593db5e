/*
 * Lets a reply use the codex: general entries yield facts that can be told at once, while letters
 * and other documents are opened as pages. A reader belongs to one turn and remembers which pages
 * it has opened, so that a page is read through the read_codex function at most once.
 */
import { applyCodexChanges, type CodexEntryState } from '../codex';
import { isRelatedWord } from '../reading';
import { ModelFunctionExecutor } from '../remote/functionExecutor';
import type { ReplyPart } from '../replyInProgress';
import type { Turn } from '../turn';
import type { StoryFact } from './facts';
import { findMainWordsOfSentence, isSentence, kindOfStatement } from './statementKinds';
import { splitAuthorText } from './statements';

/**
 * Goes by the title alone; factsOfCodex leaves these entries out and document looks for them.
 */
const isDocument = ({ title }: CodexEntryState) =>
  /\b(?:letter|note|diary|journal|page|essay|list|telegram|postcard|newspaper|article|poem|message|will|contract|report|log|sign|scroll|e-?mail|recipe)\b/i.test(
    title,
  );

/** Whether the entry may only be read at a certain moment: "Read only when {{user}} holds the letter." */
const isLocked = ({ description, unlockable, spoiler }: CodexEntryState) =>
  unlockable === true || spoiler === true || /\b(?:when(?:ever)?|if|after|once)\b/i.test(description);

/** Only sentences that players may read at any time are returned. */
export const factsOfCodex = (codex: Parameters<typeof applyCodexChanges>[0]): StoryFact[] =>
  applyCodexChanges(codex)
    .filter(one => !one.hidden && !one.writable && !isLocked(one) && !isDocument(one))
    .flatMap(({ slug, title, content }) =>
      splitAuthorText(content).flatMap((one): StoryFact[] =>
        isSentence(one.text) && kindOfStatement(one) === 'open'
          ? [
              {
                text: one.text.replace(
                  /^It (?=(?:lies|is|was|has|stands|hangs|smells|leaks|belongs)\b)/,
                  () => `${title} `,
                ),
                block: `codex-${slug}`,
                slug,
                title,
              },
            ]
          : [],
      ),
    );

const MAX_DOCUMENT_CHARACTERS = 900;

/**
 * Hidden and writable entries are left out from the start, so neither open nor document can reach
 * them.
 */
export function createCodexReader(turn: Turn) {
  const game = new ModelFunctionExecutor(turn);
  const pages = (turn.codex ?? []).filter(({ hidden, writable }) => !hidden && !writable);
  const read = new Set<string>();
  const open = (slug: string): ReplyPart[] => {
    const page = pages.find(one => one.slug === slug);
    // No steps are returned for an unknown slug, a page already read or a turn without read_codex.
    if (!page || page.isRead || read.has(slug) || !turn.functions.includes('read_codex')) return [];
    // Added before the id is built, so that the first read ends in 1 and each later one gets its
    // own number.
    read.add(slug);
    const id = `call-${turn.messages.length}-${turn.attempt}-read-${read.size}`;
    const { call, fields } = game.play(id, 'read_codex', JSON.stringify({ slugs: [slug] }));
    return [{ call }, ...(fields ? [{ fields }] : [])];
  };
  return {
    open,
    // Returns the first document whose title shares a related word with the typed text. A page
    // that was read before still returns its text, but no steps.
    document(typedText: string): { steps: ReplyPart[]; text: string } | undefined {
      const about = findMainWordsOfSentence(typedText);
      const page = pages.find(
        one =>
          isDocument(one) &&
          (one.isRead || !isLocked(one)) &&
          findMainWordsOfSentence(one.title).some(topic => about.some(word => isRelatedWord(word, topic))),
      );
      return page && { steps: open(page.slug), text: page.content.slice(0, MAX_DOCUMENT_CHARACTERS).trim() };
    },
  };
}
export type CodexReader = ReturnType<typeof createCodexReader>;
