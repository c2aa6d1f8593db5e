/*
 * Holds the music of the sample world as two hand-written lists, the single pieces and the
 * collections made from them. A collection points at its pieces by key and a creator is named
 * through CreatorName, so the lists are joined by plain strings. The compiler checks the creator
 * names, but not the track keys or the covers, which are typed as ordinary strings. Nothing is
 * computed here: play counts, saves and running orders stay as written until somebody edits them.
 */
import type { CreatorName } from './creators';

interface TrackSketch {
  /**
   * Albums refer to a track by this string, so renaming a key means changing it in their track
   * lists too. It must be unique, or such a reference would fit two pieces.
   */
  key: string;
  title: string;
  /**
   * Typed as CreatorName and not as string, so a misspelt creator fails to compile.
   */
  by: CreatorName;
  genres: string[];
  /**
   * A fixed starting figure. The order of the 'top-today' list agrees with these numbers, but is
   * not derived from them.
   */
  plays: number;
  note: string;
  about: string;
  /** The story whose scene is on the cover. */
  cover: string;
}

/**
 * Keys and covers can look alike without being the same thing: the track 'borrowed-winter' has the
 * cover 'borrowed-winters', because the first names the piece and the second a story. When a track
 * is removed, its key has to leave the album lists as well; 'the-ferry', for example, stands both
 * in 'under-and-over' and in 'rainy-windows'. A track may also belong to no collection, as
 * 'baps-at-five' does.
 */
export const tracks: TrackSketch[] = [
  {
    key: 'lamps-going-out',
    title: 'Lamps Going Out',
    by: 'threemoons',
    genres: ['ambient', 'soundtrack'],
    plays: 18320,
    note: 'Slow exploration in the dark, a lamp in hand.',
    about: 'Written for the Ninth Stair. Best on headphones, worst alone.',
    cover: 'orrin-deep',
  },
  {
    key: 'borrowed-winter',
    title: 'Waltz for a Borrowed Winter',
    by: 'threemoons',
    genres: ['orchestral', 'soundtrack'],
    plays: 29114,
    note: 'Balls, bargains, and dancing with somebody dangerous.',
    about: 'In three. Mind the ice.',
    cover: 'borrowed-winters',
  },
  {
    key: 'nine-minutes',
    title: 'Nine Minutes',
    by: 'inkwell',
    genres: ['synthwave', 'electronic'],
    plays: 21877,
    note: 'Chases and countdowns.',
    about: 'Every red light from here to the river.',
    cover: 'kestrel-bridge',
  },
  {
    key: 'rain-in-the-courtyard',
    title: 'Rain in the Courtyard',
    by: 'saltlamp',
    genres: ['lofi', 'jazz'],
    plays: 35240,
    note: 'Quiet evenings, letters, almost saying it.',
    about: 'For reading other people’s windows.',
    cover: 'wrong-window',
  },
  {
    key: 'cold-cloud-mountain',
    title: 'Cold Cloud Mountain',
    by: 'inkwell',
    genres: ['meditation', 'folk'],
    plays: 12090,
    note: 'Training, stillness, dawn on a mountain.',
    about: 'Sweep first. Then listen.',
    cover: 'quiet-fist',
  },
  {
    key: 'the-ferry',
    title: 'The Late Ferry',
    by: 'threemoons',
    genres: ['folk', 'ambient'],
    plays: 16741,
    note: 'Crossings and farewells.',
    about: 'Somebody has to hold the lantern.',
    cover: 'ferrywoman',
  },
  {
    key: 'baps-at-five',
    title: 'Forty Baps at Five',
    by: 'barnaby',
    genres: ['chiptune', 'videogame'],
    plays: 9822,
    note: 'Comedy, baking, harmless disaster.',
    about: 'He wrote it himself. The dough helped.',
    cover: 'villain-probation',
  },
  {
    key: 'nine-thousand-asleep',
    title: 'Nine Thousand Asleep',
    by: 'pennyblack',
    genres: ['ambient', 'electronic'],
    plays: 20455,
    note: 'Space, solitude, tenderness.',
    about: 'Juno plays this in the long corridor.',
    cover: 'quiet-between',
  },
  {
    key: 'something-counts',
    title: 'Something Counts',
    by: 'pennyblack',
    genres: ['horror', 'ambient'],
    plays: 14006,
    note: 'Dread. Someone is in the house.',
    about: 'There are three instruments. You will hear four.',
    cover: 'house-count',
  },
  {
    key: 'up-the-old-iron',
    title: 'Up the Old Iron',
    by: 'inkwell',
    genres: ['epic', 'orchestral'],
    plays: 17603,
    note: 'Battles, last stands, standing up again.',
    about: 'Say please.',
    cover: 'old-iron',
  },
  {
    key: 'saffron-road',
    title: 'The Saffron Road',
    by: 'saltlamp',
    genres: ['folk', 'medieval'],
    plays: 8414,
    note: 'Travel, markets, caravans.',
    about: 'Nine loads. Count them.',
    cover: 'saffron-clerk',
  },
  {
    key: 'velvet-at-midnight',
    title: 'Velvet at Midnight',
    by: 'inkwell',
    genres: ['jazz', 'blues'],
    plays: 15378,
    note: 'Scheming, casinos, trust running out.',
    about: 'One of these notes is going to sell the others.',
    cover: 'velvet-knives',
  },
];

interface AlbumSketch {
  key: string;
  title: string;
  by: CreatorName;
  /**
   * In the list below, an 'album' holds pieces by its own creator only, while a 'playlist' mixes
   * creators. The type does not enforce this, so it has to be kept by hand.
   */
  type: 'album' | 'playlist';
  about: string;
  /**
   * Keys from the tracks list, in running order. A key may appear in several collections, but a
   * misspelt one compiles without complaint.
   */
  tracks: string[];
  saves: number;
  /**
   * Set only on the collection that stands for a chart. Leave it out for ordinary albums and
   * playlists.
   */
  chart?: string;
  /**
   * A story's slug, as for a track, but optional: the three albums below name one and the two
   * playlists do without, so a reader of this field has to handle undefined.
   */
  cover?: string;
}

/**
 * The 'top-today' list holds the six tracks with the most plays, highest first: 35240, 29114,
 * 21877, 20455, 18320 and 17603. The next one, 'the-ferry' with 16741, just misses it. Since the
 * order is typed in by hand, changing a play count or adding a popular track means updating this
 * list too, or the chart no longer agrees with the numbers.
 */
export const albums: AlbumSketch[] = [
  {
    key: 'under-and-over',
    title: 'Under & Over',
    by: 'threemoons',
    type: 'album',
    about: 'Music for places that are on no map.',
    tracks: ['lamps-going-out', 'borrowed-winter', 'the-ferry'],
    saves: 4120,
    cover: 'borrowed-winters',
  },
  {
    key: 'getaway',
    title: 'Getaway Music',
    by: 'inkwell',
    type: 'album',
    about: 'Drive responsibly.',
    tracks: ['nine-minutes', 'velvet-at-midnight', 'up-the-old-iron', 'cold-cloud-mountain'],
    saves: 3388,
    cover: 'kestrel-bridge',
  },
  {
    key: 'small-hours',
    title: 'Small Hours',
    by: 'pennyblack',
    type: 'album',
    about: 'Two pieces for when you should be asleep.',
    tracks: ['nine-thousand-asleep', 'something-counts'],
    saves: 2950,
    cover: 'quiet-between',
  },
  {
    key: 'rainy-windows',
    title: 'Rainy Windows',
    by: 'saltlamp',
    type: 'playlist',
    about: 'Tea included.',
    tracks: ['rain-in-the-courtyard', 'the-ferry', 'nine-thousand-asleep', 'saffron-road'],
    saves: 5217,
  },
  {
    key: 'top-today',
    title: 'Top Today',
    by: 'threemoons',
    type: 'playlist',
    about: 'What everybody is listening to.',
    tracks: [
      'rain-in-the-courtyard',
      'borrowed-winter',
      'nine-minutes',
      'nine-thousand-asleep',
      'lamps-going-out',
      'up-the-old-iron',
    ],
    saves: 9012,
    chart: 'daily',
  },
];
