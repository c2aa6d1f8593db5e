/*
 * Describes what a change gets from its caller: functions that edit or extend the texts, and the
 * speaker. A plain string as result is a reason, not a text.
 */
import type { PersonaFieldName } from '../form';
import type { PersonaTextChanges } from '../plan';
import type { GrammaticalPerson } from './grammaticalPerson';

export type NoChangeReason = 'same' | 'notThere' | 'short' | 'nothing';

export interface PersonaEditContext {
  wherever: (
    make: (text: string) => string | undefined,
    fields?: readonly PersonaFieldName[],
  ) => PersonaTextChanges | undefined;
  adding: (text: string, topic: 'habits' | 'ties') => PersonaTextChanges | NoChangeReason;
  speaker: GrammaticalPerson;
  field?: PersonaFieldName;
}
