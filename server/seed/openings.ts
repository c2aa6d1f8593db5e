/*
 * Prepares the drawn pages and video clips that accompany the opening of some stories. One pass
 * over the openings fills two shared collections: a flat list of media records for the store, and
 * a map from opening text to scenes for lookups. Each page or clip embeds a snapshot of the same
 * media that goes into the list, so both carry the same id.
 */
import type { MediaRecord } from '@/types/media';
import type { MangaPage, MessageChoice, VideoSceneBeat } from '@/types/message';
import { createMediaRef } from '../../kit/mediaRef';
import { createSampleId } from '../../world/ids';
import { getOpeningMediaFilePaths, mangaAndVideoOpenings } from '../../world/openings';
import { stories } from '../../world/stories';
import { sampleCastByStory } from './characters';
import { userId } from './people';
import { isoTimeHoursAgo } from './sampleValues';

type Drawn = Pick<MessageChoice, 'mangaScenes' | 'videoScenes'>;

const PAGE = { type: 'image', width: 800, height: 1200 } as const;
const CLIP = { type: 'video', width: 480, height: 854 } as const;

const records: (MediaRecord & { _id: string })[] = [];
/**
 * The key is the full text of the first opening message, so a changed text finds nothing.
 */
const byScene = new Map<string, Drawn>();

for (const { slug, pages, beats } of mangaAndVideoOpenings) {
  const { by, age, opening } = stories.find(story => story.slug === slug)!;
  const madeAt = isoTimeHoursAgo(24 * age);

  // Adds the record to the shared list and returns the fields that link a page or beat to it.
  // Owner and creation time go only into the stored record, not into the snapshot.
  const addMediaRecord = (file: string, about: Omit<MediaRecord, '_id'>) => {
    const record = { _id: createSampleId('media', file), url: createMediaRef(file), generated: true, ...about };
    records.push({ ...record, _userId: userId(by), createdAt: madeAt });
    return { _mediaId: record._id, mediaSnapshot: record };
  };
  const inputOf = (prompt: string) => {
    // A character counts as present if the prompt contains the name exactly as written, capitals
    // included. Characters without a cover are skipped, since there would be no face to refer to.
    const seen = sampleCastByStory.get(slug)!.filter(({ name = '', cover }) => cover?.url && prompt.includes(name));
    const characters = seen.map(({ _id, name = '', cover }) => ({ _id, name, url: cover!.url! }));
    return { prompt, characters, faces: characters.map(({ url }) => url) };
  };

  // Page numbers start at 1, but file paths are looked up with the index from 0.
  const drawnPages = pages.map((text, i): MangaPage => {
    const { prompt, characters, faces } = inputOf(text);
    return {
      pageNumber: i + 1,
      status: 'completed',
      updatedAt: madeAt,
      prompt,
      characters,
      genInput: { prompt, images: faces },
      ...addMediaRecord(getOpeningMediaFilePaths(slug, i).page, PAGE),
    };
  });
  // The media record is that of the clip; the poster is only its thumbnail and gets no record of
  // its own.
  const videoBeats = beats.map((text, i): VideoSceneBeat => {
    const { prompt, characters, faces } = inputOf(text);
    const { clip, poster } = getOpeningMediaFilePaths(slug, i);
    return {
      _id: createSampleId('beat', `${slug}/${i}`),
      beatNumber: i + 1,
      status: 'completed',
      aspectRatio: '9:16',
      prompt,
      characters,
      genInput: { prompt, referenceImageUrls: faces },
      ...addMediaRecord(clip, { ...CLIP, thumbnailUrl: createMediaRef(poster) }),
    };
  });
  const scene = { status: 'completed', selected: true } as const;
  // Both kinds of scene are stored together and marked as selected. The lookup below hands out a
  // deep copy, so a caller can change its scenes without touching these.
  byScene.set(opening[0]!, {
    mangaScenes: [{ _id: createSampleId('comic', slug), ...scene, createdAt: madeAt, pages: drawnPages }],
    videoScenes: [{ _id: createSampleId('film', slug), ...scene, beats: videoBeats }],
  });
}

export const sampleOpeningRecords = records;

/** The result is empty if the text of the scene was changed. */
export const getOpeningSceneMedia = (scene: string): Drawn => structuredClone(byScene.get(scene) ?? {});
