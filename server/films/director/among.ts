import type { Take } from '../takes/take';
import { isTorn, isWithoutDoer } from './near';

/** What has a picture of its own, and yet is better seen where everybody is drawn with what is theirs. */

/** A child or a puppy that comes to somebody is met with open arms. */
const isAwaited = ({ beat, cast }: Take) =>
  beat?.deed === 'approach' &&
  (beat.to ?? []).some(id => cast[id]!.look && cast[id]!.high > 0.85) &&
  beat.by.every(id => cast[id]!.high < 0.62);

/** Where it rings is half of why one listens. */
const isRinging = ({ beat, cast, where }: Take) =>
  beat?.deed === 'shake' && where !== undefined && beat.by.some(id => /phone|clock|bell/.test(cast[id]!.name));

/** What is larger than a table is on none when somebody knocks it over. */
const isToppled = ({ beat, cast }: Take) =>
  beat?.deed === 'tip' && ((beat.to ?? []).some(id => cast[id]!.high > 0.6) || beat.by.some(id => cast[id]!.look));

/** What flies from one to the other is seen with both. */
const isCaught = ({ beat, cast }: Take) =>
  beat?.deed === 'throw' && /\b(?:catch|caught)/.test(beat.told ?? '') && (beat.to ?? []).some(id => cast[id]!.look);

/** What an animal has with it is only seen where everybody is drawn with what is theirs. */
const isLaden = ({ cast }: Take) =>
  cast.some(({ part }) => part.heldBy !== undefined && !cast[part.heldBy]?.look && cast[part.heldBy]);

const WITH_OTHERS = [isLaden, isAwaited, isCaught, isToppled, isRinging, isTorn, isWithoutDoer];
export const isAmongOthers = (take: Take): boolean => WITH_OTHERS.some(isSo => isSo(take));
