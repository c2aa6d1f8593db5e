import { isCreature } from '../doers';
import { stagingFor } from '../takes/deeds';
import { sceneOf } from '../takes/stage';
import type { Take } from '../takes/take';
import { actFor } from '../takes/whole/acts';
import { isOwnWay } from '../takes/whole/moment';
import { isStageable, isUnseen } from '../takes/whole/staged';
import type { Company } from './cast';
import type { Moment } from './moments';
import type { Doing } from './rows';
import { takeOf } from './takes';

/** These are about hands: from where everybody is seen, one would see somebody who stands there. */
const HANDS = /^(?:work|break)$/;

/** These have to be seen from where one sees all of the way up, or down. */
const FRAMED = /^(?:dive|hoist|pelt)$/;
const ROWS = /\b(?:row(?:s|ing|ed)?|paddl\w+) (?:an?|the|his|her|their|our|my|across|over|through)\b/;
const HIGH = /\b(?:lift\w*|heav\w+)\b|\bout of (?:an?|the|his|her) (?:\p{L}+ )?(?:hat|bag|box)\b/u;
const BLAST = /\b(?:explo\w+|bl[eo]w\w* up)\b/;
const TOLD = /\b(?:tuck\w*|cuts?|cutting|slic\w+|carv\w+|chops?|chopping)\b/;
const isFramed = ({ deed, told = '' }: Doing) =>
  FRAMED.test(deed) ||
  (/^(?:break|place)$/.test(deed) && TOLD.test(told)) ||
  (/^(?:go|leave)$/.test(deed) && BLAST.test(told)) ||
  (deed === 'go' && ROWS.test(told)) ||
  // Out of a hat, and over somebody's head.
  (/^(?:take|haul|handle|push)$/.test(deed) && HIGH.test(told));

const BENEATH =
  /\b(?:something|shadow|shape|thing|creature|monster)\b.{1,40}\b(?:under|beneath|below)\b.{1,20}\b(?:ice|water|boat|surface|sea|lake|waves)\b/;

/** Whether a deed can only be seen from near by: then it has a picture of its own, and those before and after it another. */
export function isNearOnly(moment: Moment, company: Company, moments: readonly Moment[]): boolean {
  const { deed, by } = moment.doing;
  const isSomebody = (id: number) => company.cast[id]!.look !== undefined || isCreature(company.cast[id]!.name);
  // A sun that falls asleep has a face, and what swims under the ice is seen through it.
  const isFaced = by.length === 1 && !isSomebody(by[0]!) && /^(?:feel|speak|wake|look)$/.test(deed);
  if (
    isFaced ||
    (/^(?:go|pass)$/.test(deed) && BENEATH.test(moment.doing.told ?? '')) ||
    (deed === 'quake' && /\bvolcano\b/.test(moment.doing.told ?? ''))
  )
    return takeOf(moment, company, moments).take.beat?.deed === deed;
  if (
    !by.some(isSomebody) ||
    (actFor(deed) && !HANDS.test(deed) && !isFramed(moment.doing) && !isOwnWay(moment.doing) && deed !== 'hug')
  )
    return false;
  const { take } = takeOf(moment, company, moments);
  if (take.beat?.deed !== deed) return false;
  // A kiss for somebody in bed is given there.
  const before = moments[moments.indexOf(moment) - 1]?.doing;
  if (isFramed(moment.doing) || (deed === 'hug' && before && /\btuck/.test(before.told ?? ''))) return true;
  if (deed === 'hug') return false;
  const act = { take, ids: take.cast.map((_, id) => id), ties: [], from: 0, till: 1 };
  const scene = sceneOf(take, 0, 2, 800, 820);
  // A witch who stirs is more than a hand with a spoon, and a blackboard is no sheet of paper.
  const [thing] = take.beat.to ?? [];
  const isShown =
    thing !== undefined && (HANDS.test(deed) || (take.cast[thing]!.high > 0.5 && !take.cast[thing]!.look));
  return !isStageable(act, scene) && !(isShown && isUnseen(act, scene));
}

/** Some are played from so near by that one doesn't see who does it. */
export function isTorn(take: Take) {
  const nearAt = (time: number) => {
    const scene = sceneOf(take, time, 3, 800, 820);
    const shown = stagingFor(scene)?.play(scene);
    return typeof shown === 'object' && shown.isNear === true && !shown.isWhole;
  };
  return (
    take.beat !== undefined &&
    take.beat.deed !== 'stay' &&
    !isGloved(take) &&
    take.cast.some(({ look }) => look) &&
    [0.1, 0.5, 0.9].some(nearAt)
  );
}

/** A door that breaks by itself, though somebody breaks it. */
export function isWithoutDoer(take: Take) {
  const by = take.beat?.by ?? [];
  if (!by.some(id => take.cast[id]!.look) || !actFor(take.beat!.deed) || isGloved(take)) return false;
  const act = { take, ids: take.cast.map((_, id) => id), ties: [], from: 0, till: 1 };
  return isUnseen(act, sceneOf(take, 0, 2, 800, 820));
}

/** A glove comes off a hand that one sees, after whoever does it. */
const isGloved = ({ beat, cast }: Take) =>
  /^(?:don|doff)$/.test(beat?.deed ?? '') && beat?.what !== undefined && cast[beat.what]?.name === 'glove';
