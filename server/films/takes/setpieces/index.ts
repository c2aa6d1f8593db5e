/*
 * Gathers the composed pictures into one table and offers them to the caller as a single deed. The
 * first eight entries of `groups` are ready-made records, and the last is built here from the
 * single imports, so that the imported name itself is the key. At load they are merged into
 * `pieces`, and after that a scene takes one path: `when` looks up the beat's `pose` in the table,
 * and `play` calls the picture found there with the whole scene. A picture that is imported but
 * put in no group can't be reached by its pose.
 */
import { table } from '../../../../kit/table';
import type { Scene } from '../stage';
import { adventure } from './adventure';
import { beasts } from './beasts';
import { burying } from './daily/digging';
import { outpost, trove } from './daily/finds';
import { making } from './daily/making';
import { planting } from './daily/planting';
import { peering, selling } from './daily/shops';
import { sill } from './daily/sill';
import { spraying } from './daily/sprays';
import { floating, sounding } from './daily/still';
import { fauna } from './fauna';
import { chess } from './games/chess';
import { dancing } from './games/dances';
import { plunging } from './games/falling';
import { keeping } from './games/keeper';
import { bouncing, swinging } from './games/play';
import { racing } from './games/races';
import { scoring } from './games/sports';
import { pelting, tossing, tugging } from './games/throws';
import { balancing, circling, clawing, laying } from './games/tricks';
import { winning } from './games/trophy';
import { benching, sheltering } from './hearts/couples';
import { fleeing, parting, pretending } from './hearts/farewells';
import { reuniting } from './hearts/joys';
import { away } from './hearts/leaving';
import { reading } from './hearts/letters';
import { proposing } from './hearts/proposing';
import { sharing } from './hearts/shared';
import { smitten } from './hearts/smitten';
import { smashing, waiting } from './hearts/waits';
import { atHome } from './home';
import type { Setpiece } from './kit';
import { land } from './lands';
import { engulf } from './lands/disasters';
import { legends } from './legends';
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
import { blowing } from './mishaps/gusts';
import { gridlock } from './mishaps/jam';
import { machining } from './mishaps/machines';
import { catching } from './mishaps/rescues';
import { snatching } from './mishaps/thieves';
import { thrown } from './mishaps/thrown';
import { crossing, splashing } from './mishaps/traffic';
import { treed } from './mishaps/treed';
import { backfiring, minding } from './mishaps/trouble';
import { night } from './night';
import { outside } from './out';
import { outings } from './outings';
import { flushed } from './selves/birds';
import { candles, corridor } from './selves/flames';
import { ashore, hourglass } from './selves/glasses';
import { lastleaf, seasons, sprouting } from './selves/growth';
import { pages, underdoor } from './selves/paper';
import { waking } from './selves/waking';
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

/** Composed pictures, by the name that `director/setpieces` knows them by: each name is there once. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const groups: readonly Readonly<Record<string, Setpiece>>[] = [
  adventure,
  beasts,
  fauna,
  atHome,
  legends,
  night,
  outside,
  outings,
  {
    adrift,
    aloft,
    ashore,
    away,
    backfiring,
    balancing,
    balking,
    beacon,
    beaming,
    benching,
    blowing,
    bouncing,
    burying,
    candles,
    catching,
    chasing,
    chess,
    circling,
    clawing,
    closing,
    coiling,
    corridor,
    crashing,
    crossing,
    dancing,
    dragonfire,
    emerging,
    engulf,
    flag,
    flaring,
    fleeing,
    floating,
    flushed,
    fright,
    giant,
    gift,
    grilling,
    hand,
    hearing,
    hourglass,
    icebreak,
    impact,
    keeping,
    land,
    lastleaf,
    laying,
    letter,
    levitating,
    lifting,
    lightWriting,
    gridlock,
    machining,
    making,
    maw,
    minding,
    nest,
    outpost,
    overbow,
    overhead,
    pages,
    parting,
    peering,
    pelting,
    planting,
    plunging,
    polar,
    pretending,
    proposing,
    prowl,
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
    seasons,
    selling,
    sharing,
    sheltering,
    sill,
    skyfight,
    slipping,
    smashing,
    smitten,
    snatching,
    sounding,
    spectated,
    splashing,
    spraying,
    sprouting,
    stairway,
    strike,
    stunting,
    succour,
    swinging,
    tea,
    thrown,
    tossing,
    treed,
    trove,
    tugging,
    turned,
    underdoor,
    upheld,
    visitors,
    waiting,
    waking,
    watching,
    whirlwind,
    winning,
  },
];
/**
 * The merge runs once, when the module loads, into a fresh object, so the records in `groups` stay
 * as they are, and a key added to one of them later doesn't arrive here. With `Object.assign` the
 * later group wins: if `beasts` and the last record both had a key `land`, the one from the last
 * record would be played and nothing would be reported. That is why a name has to be unique over
 * all the groups and not just within its own.
 */
const pieces = table<Readonly<Record<string, Setpiece>>>(Object.assign({}, ...groups));

/**
 * `satisfies` checks the shape against `Deeds` but keeps the narrower type, so whoever imports
 * this still sees that there is a `setpiece` key with a list of one entry.
 */
export const setpieces = {
  setpiece: [
    {
      // This test is what makes the two `!` in `play` hold: a pose that is a key of `pieces` is
      // neither missing nor without a function, so `play` may only be called for a scene that has
      // passed here. The `?? ''` is needed because `in` turns its left side into a key, and a
      // missing pose would otherwise be looked up as the word "undefined". Keys are compared
      // letter for letter: `lightWriting` is found, `lightwriting` isn't.
      when: ({ beat }: Scene) => (beat.pose ?? '') in pieces,
      play: (scene: Scene) => pieces[scene.beat.pose!]!(scene),
    },
  ],
} satisfies import('../deeds').Deeds;
