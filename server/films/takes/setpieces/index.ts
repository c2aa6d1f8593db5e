import { table } from '../../../kit/table';
import type { Scene } from '../stage';
import { burying } from './daily/digging';
import { outpost, trove } from './daily/finds';
import { making } from './daily/making';
import { peering, selling } from './daily/shops';
import { spraying } from './daily/sprays';
import { floating, sill, sounding } from './daily/still';
import { chess } from './games/chess';
import { dancing } from './games/dances';
import { bouncing, swinging } from './games/play';
import { racing } from './games/races';
import { keeping, scoring } from './games/sports';
import { pelting, plunging, tossing, tugging } from './games/throws';
import { balancing, circling, clawing, laying } from './games/tricks';
import { benching, sheltering } from './hearts/couples';
import { fleeing, parting, pretending } from './hearts/farewells';
import { proposing, reuniting } from './hearts/joys';
import { away } from './hearts/leaving';
import { reading } from './hearts/letters';
import { sharing } from './hearts/shared';
import { smitten } from './hearts/smitten';
import { smashing, waiting } from './hearts/waits';
import type { Setpiece } from './kit';
import { prowl } from './legends/beasts';
import { closing, giant, nest } from './legends/built';
import { flag, gift } from './legends/feats';
import { dragonfire, reborn, roar } from './legends/fire';
import { pursuit } from './legends/hunters';
import { upheld } from './legends/steel';
import { levitating, skyfight, visitors } from './legends/strangers';
import { succour } from './legends/war';
import { fright, radiance, turned } from './legends/wonder';
import { chasing, pursuing } from './mishaps/chases';
import { crashing, tea } from './mishaps/crashes';
import { emerging, icebreak } from './mishaps/doorsteps';
import { slipping, stunting } from './mishaps/falls';
import { flaring, grilling } from './mishaps/fires';
import { balking, hearing, scaring } from './mishaps/frights';
import { catching } from './mishaps/rescues';
import { snatching } from './mishaps/thieves';
import { crossing, splashing } from './mishaps/traffic';
import { treed } from './mishaps/treed';
import { backfiring, blowing, minding } from './mishaps/trouble';
import { flipping } from './out/boards';
import { campfire, tenting } from './out/camp';
import { hooping } from './out/hoops';
import { gliding } from './out/ice';
import { cliffing, gapping } from './out/leaps';
import { launching, puddling } from './out/learning';
import { bagging, cornering } from './out/ring';
import { ledging, sundown } from './out/roofs';
import { busking, singing } from './out/shows';
import { swimming } from './out/swims';
import { clearing, coasting, fetching, summiting } from './out/thrills';
import { wheeling } from './out/wheel';
import { aloft, overbow } from './sky/flight';
import { lifting, releasing } from './sky/lifted';
import { adrift, lightWriting, watching } from './sky/nights';
import { letter, polar } from './sky/quiet';
import { beaming, coiling } from './sky/sightings';
import { beacon, hand, scope } from './sky/sights';
import { impact, maw } from './sky/space';
import { stairway } from './sky/stairs';
import { strike, whirlwind } from './sky/storms';
import { overhead, spectated } from './sky/watched';

/** Composed pictures, by the name that `director/setpieces` knows them by. */
// biome-ignore format: a line for each, so that two who add one don't meet
const pieces: Readonly<Record<string, Setpiece>> = table({
  adrift,
  aloft,
  away,
  backfiring,
  bagging,
  balancing,
  balking,
  beacon,
  beaming,
  benching,
  blowing,
  bouncing,
  burying,
  busking,
  campfire,
  catching,
  chasing,
  chess,
  circling,
  clawing,
  clearing,
  cliffing,
  closing,
  coasting,
  coiling,
  cornering,
  crashing,
  crossing,
  dancing,
  dragonfire,
  fetching,
  emerging,
  flag,
  flaring,
  fleeing,
  flipping,
  floating,
  fright,
  gapping,
  giant,
  gift,
  gliding,
  grilling,
  hand,
  hearing,
  hooping,
  icebreak,
  impact,
  keeping,
  laying,
  launching,
  ledging,
  letter,
  levitating,
  lifting,
  lightWriting,
  making,
  maw,
  minding,
  nest,
  outpost,
  overbow,
  overhead,
  parting,
  peering,
  pelting,
  plunging,
  polar,
  pretending,
  proposing,
  prowl,
  puddling,
  pursuing,
  pursuit,
  racing,
  radiance,
  reading,
  reborn,
  releasing,
  reuniting,
  roar,
  scaring,
  scope,
  scoring,
  selling,
  sharing,
  sheltering,
  sill,
  singing,
  skyfight,
  slipping,
  smashing,
  smitten,
  snatching,
  sounding,
  spectated,
  splashing,
  spraying,
  stairway,
  strike,
  stunting,
  succour,
  summiting,
  sundown,
  swimming,
  swinging,
  tea,
  tenting,
  tossing,
  treed,
  trove,
  tugging,
  turned,
  upheld,
  visitors,
  waiting,
  watching,
  wheeling,
  whirlwind,
});

export const setpieces = {
  setpiece: [
    {
      when: ({ beat }: Scene) => (beat.pose ?? '') in pieces,
      play: (scene: Scene) => pieces[scene.beat.pose!]!(scene),
    },
  ],
} satisfies import('../deeds').Deeds;
