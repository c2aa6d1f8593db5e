import { isCreature } from '../doers';
import { stagingFor } from '../takes/deeds';
import { sceneOf } from '../takes/stage';
import type { Take } from '../takes/take';
import { actFor } from '../takes/whole/acts';
import { isStageable } from '../takes/whole/staged';
import type { Company } from './cast';
import type { Moment } from './moments';
import type { Doing } from './rows';
import { takeOf } from './takes';

/** These are about hands: from where everybody is seen, one would see somebody who stands there. */
const HANDS = /^(?:work|break)$/;

/** These have to be seen from where one sees all of the way up, or down. */
const FRAMED = /^(?:dive|hoist|pelt)$/;
const TOLD = /\b(?:tuck\w*|cuts?|cutting|slic\w+|carv\w+|chops?|chopping)\b/;
const isFramed = ({ deed, told = '' }: Doing) =>
  FRAMED.test(deed) || (/^(?:break|place)$/.test(deed) && TOLD.test(told));

/** Whether a deed can only be seen from near by: then it has a picture of its own, and those before and after it another. */
export function isNearOnly(moment: Moment, company: Company, moments: readonly Moment[]): boolean {
  const { deed, by } = moment.doing;
  const isSomebody = (id: number) => company.cast[id]!.look !== undefined || isCreature(company.cast[id]!.name);
  if (!by.some(isSomebody) || (actFor(deed) && !HANDS.test(deed) && !isFramed(moment.doing))) return false;
  const { take } = takeOf(moment, company, moments);
  if (take.beat?.deed !== deed) return false;
  return (
    FRAMED.test(deed) ||
    !isStageable({ take, ids: take.cast.map((_, id) => id), ties: [], from: 0, till: 1 }, sceneOf(take, 0, 2, 800, 820))
  );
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

/** A glove comes off a hand that one sees, after whoever does it. */
const isGloved = ({ beat, cast }: Take) =>
  /^(?:don|doff)$/.test(beat?.deed ?? '') && beat?.what !== undefined && cast[beat.what]?.name === 'glove';
