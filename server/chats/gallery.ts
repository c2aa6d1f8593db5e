import type { Character } from '@/types/character';
import type { MediaRef } from '@/types/common';
import type { ChatGalleryCollection, CollectionSection } from '@/types/gallery';
import type { MediaEntry, MediaRecord } from '@/types/media';
import type { Message, MessageChoice } from '@/types/message';
import type { Store } from '../collections';
import { chatInfo } from './chatInfo';
import { type Branch, changeMessage, messagesOf, type StoredChat, selectedChoice } from './records';

/** What a chat has shown of its story's pictures, and how many it still hides. */
export function collectionOf(store: Store, chat: StoredChat): ChatGalleryCollection {
  const branch = store.branches.need(chat._chatHistoryId);
  const { players = [], storylineSnapshot, storyCharacters = [] } = chatInfo(store, chat);
  const messages = messagesOf(store, branch);
  const shown = new Set(
    messages.flatMap(message => selectedChoice(message)?.mediaSnapshots ?? []).map(({ _id }) => _id),
  );
  const section = (record: Partial<Character> & { _id: string; title?: string }, kind?: string): CollectionSection => {
    const all = (record.media ?? []).filter(({ url }) => url);
    const isOpen = ({ hidden, _id, mediaId }: MediaEntry) => !hidden || shown.has(mediaId ?? _id);
    const media = all.filter(isOpen);
    return {
      _id: record._id,
      kind,
      name: record.name,
      title: record.title,
      cover: record.cover,
      media: media as MediaRecord[],
      lockedMediaCounts: countBy(all.filter(one => !isOpen(one)).map(({ compositionType }) => compositionType)),
      unlockedMediaIds: media.filter(({ hidden }) => hidden).map(({ _id }) => _id),
    };
  };
  const characters = [
    ...players.flatMap(({ characterSnapshot }) =>
      characterSnapshot?._id ? [section({ ...characterSnapshot, _id: characterSnapshot._id }, 'player')] : [],
    ),
    ...(storylineSnapshot?.characterSnapshots ?? []).map(one => section(one, 'character')),
    ...storyCharacters.map(one => section(one, 'story')),
  ];
  const whole = section({ _id: chat._storylineId, media: storylineSnapshot?.media });
  const isDrawn = ({ compositionType }: MediaRecord) => compositionType === 'illustration';
  const { illustration: lockedCount = 0, ...lockedScenes } = whole.lockedMediaCounts;
  const items = whole.media.filter(isDrawn);
  const storyline = { ...whole, media: whole.media.filter(one => !isDrawn(one)), lockedMediaCounts: lockedScenes };
  const sections = [storyline, ...characters];

  const made = storyMediaOf(messages);
  const locked = [...sections.map(one => one.lockedMediaCounts), { illustration: lockedCount }];
  const hidden = locked.flatMap(counts => Object.values(counts)).reduce((sum, count) => sum + count, 0);
  const visible = [...sections.flatMap(({ media }) => media), ...items];
  const collected = visible.filter(one => one.hidden || isDrawn(one)).length;
  const shownBy = countBy(visible.map(({ compositionType }) => compositionType));
  const count = (type: string) =>
    (shownBy[type] ?? 0) + locked.reduce((sum, counts) => sum + ((counts as Record<string, number>)[type] ?? 0), 0);
  return {
    storyline,
    characters,
    illustrations: { items, lockedCount, total: items.length + lockedCount },
    totals: { collected, total: collected + hidden },
    counts: {
      ...Object.fromEntries(
        ['foreground', 'background', 'appearance', 'illustration'].map(type => [type, count(type)]),
      ),
      ...Object.fromEntries(KINDS.map(kind => [kind, made.filter(one => one.kind === kind).length])),
    },
  };
}

function countBy(names: readonly (string | undefined)[]) {
  const counts: Record<string, number> = {};
  for (const name of names) counts[name ?? 'foreground'] = (counts[name ?? 'foreground'] ?? 0) + 1;
  return counts;
}

const KINDS = ['lightnovel', 'manga', 'video'] as const;
export type StoryMediaKind = (typeof KINDS)[number];

interface Made {
  kind: StoryMediaKind;
  media: MediaRef & { _id: string; description?: string; imagePrompt?: string };
}

/** What replies were turned into, the newest first. */
export const storyMediaOf = (messages: readonly Message[]): Made[] =>
  messages.flatMap(({ choices }) => choices.flatMap(madeFor)).toReversed();

function madeFor({ mediaSnapshots = [], mangaScenes = [], videoScenes = [] }: MessageChoice): Made[] {
  const of = (kind: StoryMediaKind, all: readonly (MediaRef | undefined)[]) =>
    all.flatMap((media): Made[] => (media?._id && media.url ? [{ kind, media: { ...media, _id: media._id } }] : []));
  const pages = mangaScenes.flatMap(scene => scene.pages ?? []);
  const beats = videoScenes.flatMap(scene => scene.beats ?? []);
  return [
    ...of(
      'lightnovel',
      mediaSnapshots.filter(({ mediaType }) => mediaType === 'light-novel'),
    ),
    ...of(
      'manga',
      pages.map(({ mediaSnapshot, prompt }) => mediaSnapshot && { imagePrompt: prompt, ...mediaSnapshot }),
    ),
    ...of(
      'video',
      beats.map(({ mediaSnapshot, prompt }) => mediaSnapshot && { imagePrompt: prompt, ...mediaSnapshot }),
    ),
  ];
}

const holds = (choice: MessageChoice, id: string) => madeFor(choice).some(({ media }) => media._id === id);

/** The message in which something made for it stands. */
export const messageWith = (store: Store, branch: Branch, id: string): Message | undefined =>
  store.messages
    .where({ _branchId: branch._id }, { holding: id })
    .map(({ message }) => message)
    .find(({ choices }) => choices.some(choice => holds(choice, id)));

const changeMade = (store: Store, branch: Branch, id: string, change: (choice: MessageChoice) => MessageChoice) => {
  const message = messageWith(store, branch, id);
  if (!message) return false;
  const changed = ({ choices, ...rest }: Message) => ({
    ...rest,
    choices: choices.map(choice => (holds(choice, id) ? change(choice) : choice)),
  });
  return Boolean(changeMessage(store, branch, message._id, changed));
};

/** Takes a picture, a page or a clip out of its reply, and a scene of which nothing is left. */
export const removeMade = (store: Store, branch: Branch, id: string) =>
  changeMade(store, branch, id, choice => ({
    ...choice,
    mediaSnapshots: choice.mediaSnapshots?.filter(({ _id }) => _id !== id),
    mangaScenes: choice.mangaScenes?.flatMap(scene => {
      const pages = scene.pages?.filter(({ mediaSnapshot }) => mediaSnapshot?._id !== id);
      return pages?.length ? [{ ...scene, pages }] : [];
    }),
    videoScenes: choice.videoScenes?.flatMap(scene => {
      const beats = scene.beats?.filter(({ mediaSnapshot }) => mediaSnapshot?._id !== id);
      return beats?.length ? [{ ...scene, beats }] : [];
    }),
  }));

/** Puts an edited picture wherever its reply shows it. */
export function replaceMade(store: Store, branch: Branch, { _id, url, width, height, description }: MediaRecord) {
  const news = { url, width, height, description };
  const now = <Media extends { _id?: string } | undefined>(media: Media): Media =>
    media?._id === _id ? { ...media, ...news } : media;
  return changeMade(store, branch, _id, choice => ({
    ...choice,
    mediaSnapshots: choice.mediaSnapshots?.map(now),
    mangaScenes: choice.mangaScenes?.map(scene => ({
      ...scene,
      pages: scene.pages?.map(page => ({ ...page, mediaSnapshot: now(page.mediaSnapshot) })),
    })),
  }));
}
