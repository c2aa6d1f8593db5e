import type { CreatorName } from './creators';

interface AlbumSketch {
  key: string;
  title: string;
  by: CreatorName;
  type: 'album' | 'playlist';
  about: string;
  tracks: string[];
  saves: number;
  chart?: string;
  cover?: string;
}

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
