import { deedOf, waysOf } from '../../../language/ancestry';
import { isAlive } from '../../doers';
import { nameOf, object, rolesAt, type Told } from './told';

/** Something is touched or moved: how it is shown hangs on what that is, and on where it gets. */
const HANDLED = 'handle';

/**
 * What happens in a deed without a row is one of a few kinds: something gets somewhere, somebody reaches for something, speaks,
 * looks or eats. What is only thought, or lasts, shows nothing and has no kind.
 */
export function kindOf(verb: string): string | undefined {
  const deed = deedOf(verb);
  const ways = deed ? waysOf(verb) : [];
  // What somebody is caught or tied with has to be seen.
  if (ways.some(way => /^(?:capture|fasten|bind)$/.test(way))) return undefined;
  const known = deed && KINDS[deed]?.find(([way]) => !way || way.split(' ').some(one => ways.includes(one)));
  return known?.[1];
}

/** By what their dictionary says above them, the first that fits; the last ones are as good as any. */
const KINDS: Partial<Record<NonNullable<ReturnType<typeof deedOf>>, readonly (readonly [string, string])[]>> = {
  motion: [
    ['stop halt', 'stop'],
    ['rise ascend', 'rise'],
    ['fall descend', 'fall'],
    ['tremble shake', 'shake'],
    ['', HANDLED],
  ],
  touch: [
    ['strike', 'hit'],
    ['throw', 'throw'],
    ['', HANDLED],
  ],
  talk: [
    ['criticize rebuke reprimand insult threaten', 'argue'],
    ['', 'speak'],
  ],
  perception: [['look see watch examine perceive', 'look']],
  eating: [['eat drink consume ingest swallow', 'eat']],
  contest: [['fight contend attack', 'fight']],
  possession: [
    ['give transfer', 'give'],
    ['take get acquire', 'take'],
  ],
  making: [['', 'build']],
  bodily: [['emit expel eject breathe discharge', 'sneeze']],
  change: [
    ['separate crack shatter', 'break'],
    ['grow expand increase', 'grow'],
    ['shrink contract decrease', 'shrink'],
    ['vanish disappear', 'vanish'],
    ['burn', 'burn'],
    ['open', 'open'],
    ['close', 'close'],
  ],
};

const IN_PLACE = [
  'into',
  'in',
  'inside',
  'onto',
  'on',
  'on top',
  'under',
  'beneath',
  'over',
  'around',
  'behind',
  'beside',
];

/** The known verb that shows what somebody does to something, by what is said beside it. */
export function plainVerbOf(told: Told): string {
  if (told.verb !== HANDLED) return told.verb;
  const what = object(told);
  if (!what) return 'move';
  const { name, high } = told.roles[what[0]!]!;
  if (isAlive(name)) return 'poke';
  if (high > 0.75 || nameOf(told, told.by) !== 'person') return 'touch';
  if (rolesAt(told, 'at', 'against', 'through', 'out', 'out of')) return 'throw';
  if (rolesAt(told, ...IN_PLACE)) return 'put';
  return rolesAt(told, 'from', 'off') ? 'take' : 'touch';
}
