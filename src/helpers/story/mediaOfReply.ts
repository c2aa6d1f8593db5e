/*
 * Lists, finds, removes and replaces the media in a reply to the story. Light novel images lie
 * directly in the reply, while manga and video items are nested in the pages and beats of scenes,
 * so listing flattens them into one shape with a kind. Removing and replacing return a new choice
 * and leave the given one unchanged.
 */
import type { MediaRef } from '@/types/common';
import type { MessageChoice } from '@/types/message';

export const STORY_MEDIA_KINDS = ['lightnovel', 'manga', 'video'] as const;
export type StoryMediaKind = (typeof STORY_MEDIA_KINDS)[number];

interface Made {
  kind: StoryMediaKind;
  media: MediaRef & { _id: string; description?: string; imagePrompt?: string };
}

export function listMediaOfReply({ mediaSnapshots = [], mangaScenes = [], videoScenes = [] }: MessageChoice): Made[] {
  // Items without an ID or a URL are skipped, so `hasMediaInReply` doesn't find them either.
  const of = (kind: StoryMediaKind, all: readonly (MediaRef | undefined)[]) =>
    all.flatMap((media): Made[] => (media?._id && media.url ? [{ kind, media: { ...media, _id: media._id } }] : []));
  const pages = mangaScenes.flatMap(scene => scene.pages ?? []);
  const beats = videoScenes.flatMap(scene => scene.beats ?? []);
  // The order is fixed by kind: light novel, manga, video. For the last two, the prompt of the
  // page or beat serves as `imagePrompt` unless the snapshot brings its own.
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

export const hasMediaInReply = (choice: MessageChoice, id: string) =>
  listMediaOfReply(choice).some(({ media }) => media._id === id);

/** Also removes the item's scene if nothing else is left in it. */
export const removeMediaFromReply = (choice: MessageChoice, id: string): MessageChoice => ({
  ...choice,
  mediaSnapshots: choice.mediaSnapshots?.filter(({ _id }) => _id !== id),
  mangaScenes: choice.mangaScenes?.flatMap(scene => {
    // Pages that have no image yet are kept, since their missing ID differs from `id`.
    const pages = scene.pages?.filter(({ mediaSnapshot }) => mediaSnapshot?._id !== id);
    return pages?.length ? [{ ...scene, pages }] : [];
  }),
  videoScenes: choice.videoScenes?.flatMap(scene => {
    const beats = scene.beats?.filter(({ mediaSnapshot }) => mediaSnapshot?._id !== id);
    return beats?.length ? [{ ...scene, beats }] : [];
  }),
});

/**
 * Handles light novel and manga images; video scenes are carried over as they are.
 */
export function replaceEditedMediaInReply(
  choice: MessageChoice,
  edited: MediaRef & { description?: string },
): MessageChoice {
  const { _id, url, width, height, description } = edited;
  // Only these four fields change; the rest of the item, such as its type, is kept. Items with
  // another ID are returned as the same object.
  const now = <Media extends { _id?: string } | undefined>(media: Media): Media =>
    media?._id === _id ? { ...media, url, width, height, description } : media;
  return {
    ...choice,
    mediaSnapshots: choice.mediaSnapshots?.map(now),
    mangaScenes: choice.mangaScenes?.map(scene => ({
      ...scene,
      pages: scene.pages?.map(page => ({ ...page, mediaSnapshot: now(page.mediaSnapshot) })),
    })),
  };
}
