/*
 * Serves visual novels to readers, along with a random choice of their background pictures. Both
 * routes look among the fixed samples first and then go through `openBook`, which finds the branch
 * and settles two separate rights: whether the novel may be read, and whether the story behind it
 * may be shown. The finished chapters are gathered from the chat messages, and cast and places are
 * derived from them. A private novel gives an empty answer, while a missing or deleted one is
 * reported as not found.
 */
import type { VisualNovelChapter } from '@/types/message';
import type { VisualNovelBook } from '@/types/visualNovel';
import { defineApiArea } from '../../kit/area';
import { notFound } from '../../kit/errors';
import { RateLimiter } from '../../kit/rateLimiter';
import { clientId } from '../../kit/requestContext';
import { number, optional } from '../../kit/shape';
import { readMessages, selectedChoice } from '../chats/records';
import type { Branch } from '../chats/types';
import { MARKER_OF_MESSAGES_WITH_VISUAL_NOVEL } from '../chats/types';
import type { Store } from '../collections';
import { canReadWork } from '../feeds/visibility';
import { sampleVisualNovels } from '../seed/novels';
import { getPublicProfile } from '../users/user';

interface Reader {
  store: Store;
  user: { _id: string } | null;
}

const MAX_PICTURES = 20;

/**
 * One count per key in 24 hours. The key joins client and branch, so the same client still counts
 * once for each other novel.
 */
const readersCountedToday = new RateLimiter(1, 24 * 3600_000);

export const novels = defineApiArea(({ get }) => {
  get('visual-novel/:historyId', { access: 'anyone' }, async ({ params, ...reader }): Promise<VisualNovelBook> => {
    // Samples are returned as they are, without a check of rights and without counting a view.
    const known = sampleVisualNovels.get(params.historyId);
    if (known) return known;
    const { branch, isOwn, isOpen, isStoryOpen } = openBook(reader, params.historyId);
    if (!isOpen) return { visibility: 'private', visualNovels: [] };
    const { store } = reader;
    const { storylineSnapshot: story, languageCode } = branch.play;
    const chapters = await chaptersOf(store, branch);
    // Only the player sees the prices.
    const visualNovels = isOwn ? chapters : chapters.map(({ imageGenUsages: _, ...chapter }) => chapter);
    const player = store.users.get(branch._userId);
    // The player's own record is used directly, others get the public profile. If the player no
    // longer exists, the empty object leaves all three fields undefined instead of failing.
    const { _id, username, cover } = (player && !isOwn ? getPublicProfile(player) : player) ?? {};
    // `isOwn` is tested first, so players neither raise the count of their own novel nor use up an
    // entry in the limiter.
    const isNew = !isOwn && readersCountedToday.take(`${clientId()} ${branch._id}`);
    // The new view is already included in the answer: with 4 stored views a new reader sees 5, and
    // the same reader sees 5 again later that day.
    const viewCount = (branch.novelViews ?? 0) + Number(isNew);
    if (isNew) store.branches.change(branch._id, { novelViews: viewCount });
    return {
      visibility: branch.visualNovelVisibility ?? 'private',
      visualNovels,
      storylineSnapshot:
        story && isStoryOpen
          ? {
              _id: story._id,
              title: story.title,
              plotSummary: story.plotSummary,
              searchFields: story.searchFields,
              localeSnapshot: story.localeSnapshot,
            }
          : undefined,
      owner: { _id, username, cover: cover ?? undefined },
      characters: castOf(branch, visualNovels, isStoryOpen),
      languageCode,
      viewCount,
    };
  });

  get(
    'visual-novel/:historyId/random/backgrounds',
    { access: 'anyone', query: { limit: optional(number) } },
    async ({ params, query, ...reader }) => {
      const pictures = await placesOf(reader, params.historyId);
      // Each picture gets its random number once, before sorting. Drawing numbers inside the
      // comparison would make it contradict itself and skew the order.
      const shuffled = pictures.map(url => ({ url, at: Math.random() })).sort((a, b) => a.at - b.at);
      // Without a limit up to 10 pictures are returned. A limit of 50 is cut to `MAX_PICTURES`,
      // which is 20.
      return { data: shuffled.slice(0, Math.min(MAX_PICTURES, query.limit ?? 10)).map(({ url }) => ({ url })) };
    },
  );
});

/** The id may be that of a branch, or of a chat, which stands for its open branch. */
function openBook({ store, user }: Reader, id: string) {
  const branch = store.branches.get(id) ?? store.branches.get(store.chats.get(id)?._chatHistoryId);
  // The check for undefined matters: without it, a missing branch and a reader who isn't signed in
  // would both give undefined and count as a match.
  const isOwn = branch !== undefined && branch._userId === user?._id;
  const isThere = branch && !branch.deletedAt && !store.chats.get(branch._chatId)?.deletedAt;
  if (!isThere) throw notFound('This visual novel');
  // The right is judged by the story as it is stored now, not by the copy in the branch. If the
  // story is gone from the store, its data is shown to the player alone.
  const story = store.storylines.get(branch.play.storylineSnapshot?._id);
  return {
    branch,
    isOwn,
    isOpen: isOwn || branch.visualNovelVisibility === 'public',
    // Whether the reader may see the story's other data. The visual novel belongs to the player, but the story to its
    // author.
    isStoryOpen: isOwn || (story !== undefined && canReadWork(user, story)),
  };
}

/**
 * Takes at most one chapter per message: the last one of the selected choice that is no longer
 * streaming. Messages without such a chapter drop out because `flatMap` removes the empty array.
 */
const chaptersOf = async (store: Store, branch: Branch): Promise<VisualNovelChapter[]> =>
  (await readMessages(store, branch, MARKER_OF_MESSAGES_WITH_VISUAL_NOVEL)).flatMap(
    message => selectedChoice(message)?.visualNovels?.findLast(({ streaming }) => !streaming) ?? [],
  );

/** If the story is private, only data from the visual novel is used. */
function castOf({ play }: Branch, chapters: readonly VisualNovelChapter[], isStoryOpen: boolean) {
  const speakers = new Set(chapters.flatMap(({ scenes = [] }) => scenes.map(({ speaker }) => speaker)));
  const cast = play.storylineSnapshot?.characterSnapshots ?? [];
  // Speakers are character ids or 'narrator'. If nobody in the cast has a line and the story is
  // open, the whole cast is listed instead.
  const heard = cast.filter(({ _id }) => speakers.has(_id));
  if (!isStoryOpen) return heard.map(({ name }) => ({ name }));
  return (heard.length ? heard : cast).map(({ name, cover }) => ({ name, firstMedia: cover }));
}

/**
 * Scenes of a chapter share their background, so the set is needed to list each picture once.
 */
const placesIn = (chapters: readonly VisualNovelChapter[] = []) => [
  ...new Set(chapters.flatMap(({ scenes = [] }) => scenes.flatMap(scene => scene.backgroundMediaUrl || []))),
];

async function placesOf(reader: Reader, id: string) {
  const known = sampleVisualNovels.get(id);
  if (known) return placesIn(known.visualNovels);
  const { branch, isOpen, isStoryOpen } = openBook(reader, id);
  if (!isOpen) return [];
  // With a closed story, the pictures come from the chapters themselves. Otherwise they come from
  // the story's media, including places that no scene has used.
  if (!isStoryOpen) return placesIn(await chaptersOf(reader.store, branch));
  const { media = [] } = branch.play.storylineSnapshot ?? {};
  return media.flatMap(({ url, type, hidden, compositionType }) =>
    url && compositionType === 'background' && type !== 'video' && !hidden ? url : [],
  );
}
