/*
 * Builds a fixed list of sample tracks from a short table of songs. A song holds what its takes
 * share, and the table is flattened once, when the module loads, into one track per take in table
 * order.
 */
import { mediaUrl } from '@/config/platform';
import type { LeanTrack } from '@/types/player';

export interface SampleTrack extends LeanTrack {
  artistName: string;
  /**
   * Counts from 1 within a song.
   */
  take: number;
  genres: readonly string[];
  isVocal: boolean;
  prompt: string;
}

interface Song {
  slug: string;
  title: string;
  by: string;
  genres: readonly string[];
  isVocal: boolean;
  prompt: string;
  /**
   * The file name has no folder or extension, as SAMPLE_TRACKS adds both. Order matters: a take's
   * place gives its number, id and title, so put new takes last to keep existing ids.
   */
  takes: readonly (readonly [file: string, seconds: number])[];
}

/**
 * Slugs must be unique, since they are the only part of an id that tells songs apart.
 */
const SONGS: readonly Song[] = [
  {
    slug: 'blade-of-the-otherworld',
    title: 'Blade of the Otherworld',
    by: 'threemoons',
    genres: ['epic', 'orchestral', 'anime'],
    isVocal: true,
    prompt: 'A full orchestra with choir and taiko drums rides out at dawn, proud and unafraid.',
    takes: [
      ['cold-cloud-mountain', 244],
      ['borrowed-winter', 238],
    ],
  },
  {
    slug: 'tavern-lights',
    title: 'Tavern Lights',
    by: 'threemoons',
    genres: ['folk', 'acoustic', 'soundtrack'],
    isVocal: true,
    prompt: 'Fiddle, guitar and stamping feet by the fire of a crowded inn, warm and a little drunk.',
    takes: [
      ['baps-at-five', 202],
      ['the-ferry', 215],
    ],
  },
  {
    slug: 'midnight-study-session',
    title: 'Midnight Study Session',
    by: 'inkwell',
    genres: ['lofi', 'ambient'],
    isVocal: false,
    prompt: 'Soft piano over dusty drums and rain at the window, sleepy and kind.',
    takes: [
      ['rain-in-the-courtyard', 123],
      ['lamps-going-out', 149],
    ],
  },
  {
    slug: 'phantom-drift',
    title: 'Phantom Drift',
    by: 'inkwell',
    genres: ['phonk', 'electronic'],
    isVocal: false,
    prompt: 'Distorted cowbells and deep bass race through an empty tunnel, dark and fast.',
    takes: [
      ['something-counts', 68],
      ['up-the-old-iron', 132],
    ],
  },
  {
    slug: 'neon-circuit',
    title: 'Neon Circuit',
    by: 'saltlamp',
    genres: ['synthwave', 'electronic'],
    isVocal: false,
    prompt: 'Bright analogue synthesizers above a steady pulse, a night drive through the city.',
    takes: [
      ['nine-minutes', 24],
      ['velvet-at-midnight', 49],
    ],
  },
  {
    slug: 'sakura-rain',
    title: 'Sakura Rain',
    by: 'saltlamp',
    genres: ['jpop', 'pop'],
    isVocal: true,
    prompt: 'A clear voice over piano and light guitars, hopeful as the petals fall.',
    takes: [
      ['saffron-road', 258],
      ['extra-time', 267],
    ],
  },
];

/**
 * The second take of 'tavern-lights' gets the id 'tavern-lights-2', the title 'Tavern Lights (Take
 * 2)', a duration of 215 and the file songs/the-ferry.mp3; a first take keeps the bare title. The
 * rest in song carries isVocal and prompt over unchanged. The joined genres serve as the album
 * title, here 'folk · acoustic · soundtrack', and all tracks share one cover.
 */
export const SAMPLE_TRACKS: readonly SampleTrack[] = SONGS.flatMap(({ slug, title, by, takes, genres, ...song }) =>
  takes.map(([file, duration], i) => ({
    ...song,
    _id: `${slug}-${i + 1}`,
    title: i ? `${title} (Take ${i + 1})` : title,
    artistName: by,
    albumTitle: genres.join(' · '),
    genres,
    take: i + 1,
    url: mediaUrl(`songs/${file}.mp3`),
    imageUrl: mediaUrl('music/amayadori.webp'),
    duration,
  })),
);
