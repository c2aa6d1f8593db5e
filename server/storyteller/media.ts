import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { MusicSnapshot } from '@/types/chat';
import type { MediaEntry } from '@/types/media';
import type { MediaSnapshot } from '@/types/message';
import type { MusicTrack } from '@/types/music';
import type { StorylineSnapshot } from '@/types/storyline';
import { mediaRef } from '../media/addresses';

const offered = ({ selectByAI, url }: MediaEntry) => selectByAI !== false && Boolean(url);

const snapshot = (
  { _id, mediaId, url, type, width, height, description, hidden }: MediaEntry,
  compositionType: string,
): MediaSnapshot => ({
  _id: mediaId ?? _id,
  url,
  type: type ?? 'image',
  compositionType,
  width,
  height,
  description,
  // The story reveals what its pages keep back.
  ...(hidden && { hidden }),
});

/** Words of a passage, and the mood that a picture of the speaker may be described with. */
const moods: [RegExp, string][] = [
  [/\b(laugh|grin|delight|giggl)/i, 'laugh'],
  [/\b(cry|crying|tears|weep|sob|howl)/i, 'sorrow'],
  [/\b(furious|anger|angry|shout|roar|glare|hiss)/i, 'anger'],
  [/\b(stares|gasp|astonish|startled|suddenly)/i, 'surprise'],
  [/\b(afraid|frighten|shak|trembl|white)/i, 'worry'],
  [/\b(smile|smiling|kind|warm|gentl)/i, 'smile'],
  [/\b(thinks?|considers?|frown|pause)/i, 'thinking'],
  [/\bwink/i, 'wink'],
  [/\b(smirk|sly|dryly|amused|teas)/i, 'smirk'],
];

export const moodIn = (text: string) => moods.find(([words]) => words.test(text))?.[1];

/** The speaker as the passage leaves them; plainly, when there is no such picture. */
export function figureFor(figures: MediaEntry[], text: string): MediaEntry | undefined {
  const mood = moodIn(text);
  return figures.find(({ description = '' }) => mood && description.endsWith(`, ${mood}`)) ?? figures[0];
}

/** Whoever speaks most, before a place of the story; the light changes every few replies. */
export function pictures(
  storyline: StorylineSnapshot,
  speaker: string,
  text: string,
  replies: number,
): MediaSnapshot[] {
  const backgrounds = (storyline.media ?? []).filter(entry => entry.compositionType === 'background' && offered(entry));
  const figures = (storyline.characterSnapshots?.find(({ name }) => name === speaker)?.media ?? []).filter(
    entry => offered(entry) && !['background', 'illustration', 'appearance'].includes(entry.compositionType ?? ''),
  );
  const figure = figureFor(figures, text);
  return [
    ...(backgrounds.length ? [snapshot(backgrounds[Math.floor(replies / 4) % backgrounds.length]!, 'background')] : []),
    ...(figure ? [snapshot(figure, 'foreground')] : []),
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

const FACES = 'faces/readers';
const faces = readdirSync(join(__dirname, '..', 'world', 'media', FACES)).filter(file => file.endsWith('.webp'));

/** A face for somebody whom the player has just thought of: the same one each time. */
export const faceFor = (name: string) =>
  mediaRef(`${FACES}/${faces[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % faces.length]}`);
