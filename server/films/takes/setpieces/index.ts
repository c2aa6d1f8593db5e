import { table } from '../../../kit/table';
import { marvels } from '../deeds/marvels';
import type { Scene } from '../stage';
import { lifting, releasing } from './aloft';
import { chasing, pursuing } from './chases';
import { benching, sheltering } from './couples';
import { dancing } from './dances';
import { burying } from './digging';
import { slipping, stunting } from './falls';
import { fleeing, parting, pretending } from './farewells';
import { flaring, grilling } from './fires';
import { balking, hearing, scaring } from './frights';
import { proposing, reuniting } from './joys';
import type { Setpiece } from './kit';
import { reading } from './letters';
import { making } from './making';
import { bouncing, swinging } from './play';
import { racing } from './races';
import { catching } from './rescues';
import { sharing } from './shared';
import { peering, selling } from './shops';
import { beaming, coiling } from './sightings';
import { keeping, scoring } from './sports';
import { spraying } from './sprays';
import { floating, sill, sounding } from './still';
import { snatching } from './thieves';
import { pelting, plunging, tossing, tugging } from './throws';
import { crossing, splashing } from './traffic';
import { treed } from './treed';
import { balancing, circling, clawing, laying } from './tricks';
import { backfiring, blowing, minding } from './trouble';
import { smashing, waiting } from './waits';

/** Composed pictures, by the name that `director/setpieces` knows them by. */
// biome-ignore format: a line for each, so that two who add one don't meet
const pieces: Readonly<Record<string, Setpiece>> = table({
  ...marvels,
  backfiring,
  balancing,
  balking,
  beaming,
  benching,
  blowing,
  bouncing,
  burying,
  catching,
  chasing,
  circling,
  clawing,
  coiling,
  crossing,
  flaring,
  dancing,
  fleeing,
  floating,
  grilling,
  hearing,
  keeping,
  lifting,
  laying,
  making,
  minding,
  parting,
  peering,
  pretending,
  pelting,
  plunging,
  proposing,
  pursuing,
  racing,
  reuniting,
  reading,
  releasing,
  scaring,
  scoring,
  selling,
  sharing,
  sill,
  sounding,
  sheltering,
  slipping,
  smashing,
  snatching,
  splashing,
  spraying,
  stunting,
  swinging,
  tossing,
  treed,
  tugging,
  waiting,
});

export const setpieces = {
  setpiece: [
    {
      when: ({ beat }: Scene) => (beat.pose ?? '') in pieces,
      play: (scene: Scene) => pieces[scene.beat.pose!]!(scene),
    },
  ],
} satisfies import('../deeds').Deeds;
