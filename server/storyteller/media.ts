import type { MusicSnapshot } from '@/types/chat';
import type { MediaEntry } from '@/types/media';
import type { MediaSnapshot } from '@/types/message';
import type { MusicTrack } from '@/types/music';
import type { StorylineSnapshot } from '@/types/storyline';
import type { Chance } from './chance';

const offered = ({ selectByAI, hidden, url }: MediaEntry) => selectByAI !== false && !hidden && Boolean(url);

const snapshot = (
  { _id, mediaId, url, type, width, height, description }: MediaEntry,
  compositionType: string,
): MediaSnapshot => ({
  _id: mediaId ?? _id,
  url,
  type: type ?? 'image',
  compositionType,
  width,
  height,
  description,
});

/** Whoever speaks most, before a place of the story. */
export function pictures(storyline: StorylineSnapshot, speaker: string, chance: Chance): MediaSnapshot[] {
  const backgrounds = (storyline.media ?? []).filter(entry => entry.compositionType === 'background' && offered(entry));
  const figures = (storyline.characterSnapshots?.find(({ name }) => name === speaker)?.media ?? []).filter(
    entry => offered(entry) && !['background', 'illustration', 'appearance'].includes(entry.compositionType ?? ''),
  );
  return [
    ...(backgrounds.length ? [snapshot(chance.pick(backgrounds), 'background')] : []),
    ...(figures.length ? [snapshot(chance.pick(figures), 'foreground')] : []),
  ];
}

/** The soundtrack moves on every few replies. */
export function soundtrack(tracks: MusicTrack[] | undefined, replies: number): MusicSnapshot | undefined {
  const playable = (tracks ?? []).filter(({ media }) => media?.url);
  if (!playable.length || replies % 4 !== 1) return undefined;
  const track = playable[Math.floor(replies / 4) % playable.length]!;
  return {
    action: 'play',
    title: track.songTitle,
    _musicId: track._id,
    url: track.media!.url,
    imageUrl: track.imageUrl ?? undefined,
    duration: Number(track.media!.duration) || undefined,
    loop: true,
  };
}
