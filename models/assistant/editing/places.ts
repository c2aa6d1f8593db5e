/*
 * Describes what an editing step works with: `wherever` takes a rewrite that may return undefined,
 * and `adding` gives texts or a reason.
 */
import type { FieldName } from '../form';
import type { Texts } from '../plan';
import type { Speaker } from './speaker';

/** Why a requested change had no effect. */
export type Reason = 'same' | 'notThere' | 'short' | 'nothing';

export interface Places {
  wherever: (make: (text: string) => string | undefined, fields?: readonly FieldName[]) => Texts | undefined;
  adding: (told: string, topic: 'habits' | 'ties') => Texts | Reason;
  speaker: Speaker;
  field?: FieldName;
}
