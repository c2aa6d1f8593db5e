/*
 * Puts the readers of all kinds of picture into one list whose order is their priority: a reader
 * near the top takes a wish before any further down is asked, so moving a line can change which
 * picture a wish gets. Most modules give a whole list that is spread in place. Those that export
 * single readers have them named one by one in the block that goes through `alone`, together with
 * the legends. `dads` and `plainer` each give two lists, so that `placed` and `unwilling` can
 * stand further up than the rest of their module.
 */
import { abroad } from './abroad';
import { adventures } from './adventures';
import { albums } from './albums';
import { beasts } from './beasts';
import { carried } from './carried';
import { childhood } from './childhood';
import { chores } from './chores';
import { dads, placed } from './dads';
import { crashing, tea } from './encounters';
import { families } from './families';
import { fauna } from './fauna';
import { feats } from './feats';
import { feelings } from './feelings';
import { fields } from './fields';
import { outpost, trove } from './finds';
import { dragonfire, impact, maw, reborn, strike, whirlwind } from './forces';
import { chess, flag, gift, roar, succour } from './glories';
import { hearth } from './hearth';
import { smitten } from './hearts';
import { home } from './home';
import { joys } from './joys';
import { engulf, land } from './lands';
import { legends } from './legends';
import { mishaps } from './mishaps';
import { nightfall } from './nightfall';
import { adrift, emerging, icebreak, lightWriting, watching } from './nights';
import { outdoors } from './outdoors';
import { outings } from './outings';
import { outside } from './outside';
import { papers } from './papers';
import { plain } from './plain';
import { plainer, unwilling } from './plainer';
import type { Reader } from './reading';
import { rests } from './rests';
import { selves } from './selves';
import { beacon, hand, overhead, scope, spectated, upheld } from './sights';
import { closing, fright, giant, letter, nest, polar, radiance, turned } from './spells';
import { sports } from './sports';
import { sprays } from './sprays';
import { still } from './still';
import { levitating, pursuit, skyfight, visitors } from './strangers';
import { thrills } from './thrills';
import { tidings } from './tidings';
import { together } from './together';
import { tricks } from './tricks';
import { trouble } from './trouble';
import { vendors } from './vendors';
import { vows } from './vows';
import { waits } from './waits';
import { aloft, away, overbow, prowl, stairway } from './ways';
import { weddings } from './weddings';

/** What one goes to see a film for: nothing else is in that picture. */
const alone =
  (read: Reader): Reader =>
  reading => {
    // When nothing is found, undefined goes through as it is, so the next reader still gets its
    // turn. Otherwise a copy is returned and the reader's own object stays untouched. `isAlone`
    // comes after the spread, so it overrides whatever the reader said about it, while the pose,
    // the events and the cast places remain the same.
    const found = read(reading);
    return found && { ...found, isAlone: true };
  };

/** By what one knows each of the pictures that are composed as a whole: the first that finds its own is it. */
// biome-ignore format: a line for each kind, so that two who add one don't meet
export const readers: readonly Reader[] = [
  ...fauna,
  ...vows,
  ...weddings,
  ...placed,
  ...nightfall,
  ...outings,
  ...adventures,
  ...[
    ...legends,
    whirlwind, maw, impact, strike,
    reborn, dragonfire,
    lightWriting, watching, adrift, icebreak,
    crashing, tea, smitten,
    radiance, emerging, trove, outpost, turned, fright, closing,
    engulf, land, overbow, aloft, stairway, nest, giant,
    scope, hand, beacon, upheld, overhead, spectated,
    polar, letter, flag, gift, succour, chess, roar,
    away, prowl, visitors, skyfight, pursuit, levitating,
  ].map(alone),
  ...carried,
  ...fields,
  ...beasts,
  ...home,
  ...papers,
  ...rests,
  ...dads,
  ...chores,
  ...hearth,
  ...tidings,
  ...feelings,
  ...albums,
  ...childhood,
  ...families,
  ...outside,
  ...abroad,
  ...thrills,
  ...selves,
  ...unwilling,
  ...sports,
  ...joys,
  ...mishaps,
  ...outdoors,
  ...sprays,
  ...feats,
  ...together,
  ...vendors,
  ...waits,
  ...plain,
  ...plainer,
  ...still,
  ...trouble,
  ...tricks,
];
