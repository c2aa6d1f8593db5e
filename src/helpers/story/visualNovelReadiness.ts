/*
 * Scores how far a story's pictures suffice for a visual novel. Foreground and background pictures
 * are counted separately, each count is turned into a share of its goal, and the mean of both
 * shares is the total. With characters in the story, the foreground comes from their pictures;
 * without them, it comes from the story's own media.
 */
import type { MediaEntry } from '@/types/media';
import type { Storyline } from '@/types/storyline';

const RECOMMENDED_IMAGE_COUNT = 10;

export interface VisualNovelReadiness {
  totalPercent: number;
  foregroundCount: number;
  backgroundCount: number;
  maxForeground: number;
  hasCharacters: boolean;
  characterBreakdown: { name: string; count: number; max: number }[];
}

/**
 * Pictures without a type are counted too, as they match none of the excluded types.
 */
const without = (media: readonly MediaEntry[], ...types: string[]) =>
  media.filter(({ compositionType = '' }) => !types.includes(compositionType)).length;
const backgrounds = (media: readonly MediaEntry[] = []) =>
  media.filter(({ compositionType }) => compositionType === 'background').length;
const share = (count: number, max: number) => (max ? Math.min((count / max) * 100, 100) : 0);

export function calculateVisualNovelReadiness({
  characterSnapshots: cast = [],
  characters: latest = [],
  media = [],
}: Pick<Storyline, 'characterSnapshots' | 'characters' | 'media'>): VisualNovelReadiness {
  const characterBreakdown = cast.map(snapshot => {
    const now = latest.find(({ _id }) => _id === snapshot._id);
    // An empty list in the latest character is kept, so deleted pictures don't come back from the
    // snapshot.
    const own = now?.media ?? snapshot.media ?? [];
    const count = without(own, 'background', 'appearance', 'illustration');
    return { name: snapshot.name || now?.name || 'Unknown', count, max: RECOMMENDED_IMAGE_COUNT };
  });
  const hasCharacters = cast.length > 0;
  const foregroundCount = hasCharacters
    ? characterBreakdown.reduce((sum, { count }) => sum + Math.min(count, RECOMMENDED_IMAGE_COUNT), 0)
    : without(media, 'background', 'illustration');
  const backgroundCount =
    backgrounds(media) + (hasCharacters ? latest.reduce((sum, one) => sum + backgrounds(one.media), 0) : 0);
  const maxForeground = RECOMMENDED_IMAGE_COUNT * Math.max(1, cast.length);
  const totalPercent = Math.round(
    (share(foregroundCount, maxForeground) + share(backgroundCount, RECOMMENDED_IMAGE_COUNT)) / 2,
  );
  return { totalPercent, foregroundCount, backgroundCount, maxForeground, hasCharacters, characterBreakdown };
}
