import { table } from '../../../kit/table';
import { MODAL_VERBS } from './functionWords';
import type { ParsedEvent } from './parsedText';

const set = (words: string) => new Set(words.trim().split(/\s+/));

export const AUXILIARY_VERBS = new Set(['be', 'have', 'do', ...MODAL_VERBS]);
export const CONTINUATION_VERBS = set('keep continue seem use appear manage happen suppose');
/** Verbs for what should happen, as in "is supposed to leave". */
export const OBLIGATION_VERBS = set('suppose mean expect allow force schedule');
export const START_AND_STOP_VERBS = set('start begin stop keep continue finish go come quit resume');

export const EVENT_PHASE_OF_VERB: Partial<Record<string, ParsedEvent['phase']>> = table({
  start: 'start',
  begin: 'start',
  stop: 'stop',
  quit: 'stop',
  finish: 'stop',
  try: 'try',
  want: 'try',
  attempt: 'try',
  hope: 'try',
  plan: 'try',
  need: 'try',
  dare: 'try',
  struggle: 'try',
});

/** Verbs after which the object can do something, as in "sees her leave". */
export const PERCEPTION_VERBS = set('see watch hear feel');
export const PERMISSION_VERBS = set('let make help have');
export const VERBS_WITH_ACTING_OBJECT = set(`
  let make help have see watch hear feel notice find catch ask tell teach order force allow want invite show get
`);

/** Verbs that can be followed by a whole clause, as in "realises it is too late". */
export const KNOWLEDGE_VERBS = set(`
  know think say realise realize notice believe hope wish swear dream find see hear feel guess pretend understand remember
`);

/** Verbs that describe a state, as in "looks worried". "Goes silent", in contrast, is an event. */
export const STATE_VERBS = set('look seem stay feel remain smell taste sound');
export const CHANGE_OF_STATE_VERBS = set('be become get turn go stand sit lie come keep grow fall run freeze');

export const GIVING_VERBS = set(`
  give hand pass show tell teach offer send bring throw say whisper read sing sell lend feed return slide toss explain
  write speak talk
`);
export const MAKING_VERBS = set('make buy build pour draw');

export const PLACEMENT_VERBS = set(`
  put turn switch pull try bring take let hand knock push throw have call kick roll flip hang fill win cut
`);
