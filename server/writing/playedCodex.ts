/*
 * Serves the codex of a running chat to its player and stores the player's changes to writable
 * entries. Reading and writing share one function that builds the player's view, so an entry can
 * be changed only if that view shows it as unlocked and writable. Edits are saved on the chat's
 * branch, not in the story, and remember the message after which they were made.
 */
import { countTokens } from '@/helpers/text/tokens';
import type { WritingAnswers } from '@/types/answers/writing';
import type { ChatCodexEntry } from '@/types/functions';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest, forbidden, notFound } from '../../kit/errors';
import { textUpTo } from '../../kit/shape';
import { createNameInserter } from '../../models/language/placeholders';
import type { CodexEntryState } from '../../models/storyteller/codex';
import { findLastMessage, requireUnchangedChat } from '../chats/records';
import { createStorytellerInput } from '../chats/storytellerInput';
import type { Branch } from '../chats/types';

const MAX_LENGTH = 20_000;
/** Number of characters that inserted names may add to all entries together. */
const MAX_NAMES = 200_000;

export const chatCodexRoutes = defineApiArea<WritingAnswers>(({ get, put }) => {
  get('chats/:chatId/codex', async ({ params, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    return { entries: await entriesOf(call, branch) };
  });

  put('chats/:chatId/codex/:slug', { body: { content: textUpTo(MAX_LENGTH) } }, async ({ params, body, ...call }) => {
    const { store, counter } = call;
    // The search runs over the player's view, in which locked entries have placeholder slugs.
    // Asking for the real slug of such an entry therefore gives "not found" and doesn't confirm
    // that it exists.
    const entry = (await entriesOf(call, requireUnchangedChat(call, params.chatId).branch)).find(
      ({ slug }) => slug === params.slug,
    );
    if (!entry) throw notFound('This entry');
    // Locked and hidden entries have no unlocked field in this view, so they are refused here even
    // if they are writable.
    if (!entry.writable || !entry.unlocked) throw forbidden('Only the storyteller can edit this entry.');
    const content = body.content.trim();
    if (!content) throw badRequest('An entry can’t be empty.');
    return counter.counted(call, haste =>
      store.together(() => {
        const tokens = haste(() => countTokens(content));
        // The chat is checked again inside the transaction, because it may have changed while the
        // entries were being built and the tokens counted.
        const { branch } = requireUnchangedChat(call, params.chatId);
        const { codexEdits = [] } = branch;
        const after = findLastMessage(store, branch, () => true)?._id;
        // The earlier edit of this entry is dropped, so a branch holds at most one player edit per
        // slug after each write.
        const others = codexEdits.filter(({ slug }) => slug !== entry.slug);
        store.branches.change(branch._id, { codexEdits: [...others, { slug: entry.slug, content, after }] });
        return { tokens };
      }),
    );
  });
});

type Reading = Pick<Call, 'store' | 'counter' | 'request'>;

async function entriesOf(call: Reading, branch: Branch): Promise<ChatCodexEntry[]> {
  const { codex = [], player, guests = [], storyline } = await createStorytellerInput(call.store, branch);
  // One inserter serves all entries, so the limit applies to their sum and not to each entry.
  const fill = createNameInserter({ user: player.name, char: storyline.characterSnapshots?.[0]?.name }, MAX_NAMES);
  // The content is counted before names are inserted. The counts have the same order as the codex
  // and are read by index below.
  const counts = await call.counter.counted(call, haste =>
    haste(() => codex.map(({ content }) => countTokens(content))),
  );
  // The author of a secret story still sees the hidden titles when playing it.
  const isSecret = storyline.secretMode === true && storyline._userId !== branch._userId;
  return codex.map((page, i) => {
    const { slug, title, description, category, content, writable, hidden, spoiler, _characterIds } = page;
    const shared = { slug, category, hidden, writable, spoiler, aiCreated: page.isNew };
    // The slug is hidden, because it is made from the title, which must stay hidden too.
    if (isLocked(page)) return { ...shared, slug: `?${i}`, title: '', locked: true };
    const tokens = counts[i];
    // Hidden entries return without a description, content or unlocked field; in a secret story
    // the title and slug are withheld too.
    if (hidden)
      return isSecret ? { ...shared, slug: `?${i}`, title: '', tokens } : { ...shared, title: fill(title), tokens };
    // Entries that are always in the storyteller's prompt are unlocked from the start.
    const unlocked = Boolean(page.isRead || writable);
    return {
      ...shared,
      title: fill(title),
      description: fill(description),
      tokens,
      unlocked,
      ...(unlocked && { content: fill(content) }),
      characters: guests
        .filter(({ _id }) => _characterIds.includes(_id))
        .map(({ _id, name = '', cover }) => ({ _id, name, image: cover?.url })),
    };
  });
}

/**
 * An entry that isn't unlockable is not locked. It may still have no content in the view until it
 * is read.
 */
const isLocked = ({ unlockable, isRead }: CodexEntryState) => Boolean(unlockable && !isRead);
