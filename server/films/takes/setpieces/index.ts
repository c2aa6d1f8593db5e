import { table } from '../../../kit/table';
import type { Scene } from '../stage';
import { chasing } from './chases';
import type { Setpiece } from './kit';
import { bouncing, swinging } from './play';
import { peering, selling } from './shops';
import { keeping, racing, scoring } from './sports';
import { crossing, splashing } from './traffic';

/** Composed pictures, by the name that `director/setpieces` knows them by. */
// biome-ignore format: a line for each, so that two who add one don't meet
const pieces: Readonly<Record<string, Setpiece>> = table({
  bouncing,
  chasing,
  crossing,
  keeping,
  peering,
  racing,
  scoring,
  selling,
  splashing,
  swinging,
});

export const setpieces = {
  setpiece: [
    {
      when: ({ beat, by }: Scene) => by.length > 0 && (beat.pose ?? '') in pieces,
      play: (scene: Scene) => pieces[scene.beat.pose!]!(scene),
    },
  ],
} satisfies import('../deeds').Deeds;
