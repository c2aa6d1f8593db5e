import { type Deed, deedsOf, waysOf } from '../../../language/ancestry';
import { isAlive } from '../../doers';
import { nameOf, object, rolesAt, type Told } from './told';

/** Something is touched or moved: how it is shown hangs on what that is, and on where it gets. */
const HANDLED = 'handle';
/** The same of a way that somebody takes: who overtakes a turtle lays no hand on it. */
const PASSED = 'overtake';

/**
 * What happens in a deed without a row is one of a few kinds: something gets somewhere, somebody reaches for something, speaks,
 * looks or eats. What is only thought, or lasts, shows nothing and has no kind.
 */
export function kindOf(verb: string): string | undefined {
  const deeds = deedsOf(verb).slice(0, 3);
  // What somebody is caught or tied with has to be seen.
  if (waysOf(verb).some(way => /^(?:capture|fasten|bind)$/.test(way))) return undefined;
  for (const [i, deed] of deeds.entries()) {
    // A rarer meaning counts where hands or legs do it.
    if (!deed || (i && !/^(?:motion|touch)$/.test(deed))) continue;
    const ways = waysOf(verb, i + 1);
    const known = KINDS[deed]?.find(([way]) => !way || way.split(' ').some(one => ways.includes(one)));
    if (known) return known[1];
  }
  return undefined;
}

/** By what their dictionary says above them, the first that fits; the last ones are as good as any. */
const KINDS: Partial<Record<Deed, readonly (readonly [string, string])[]>> = {
  motion: [
    ['stop halt', 'stop'],
    ['rise ascend', 'rise'],
    ['fall descend', 'fall'],
    ['tremble shake', 'shake'],
    ['push pull carry lift throw turn transport', HANDLED],
    ['', PASSED],
  ],
  touch: [
    ['strike', 'hit'],
    ['throw', 'throw'],
    ['', HANDLED],
  ],
  talk: [
    ['criticize rebuke reprimand insult threaten', 'argue'],
    ['talk speak say tell ask utter address persuade request', 'speak'],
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
  // "Slips poison into his wine": nobody falls.
  if (told.verb === 'slip' && object(told)?.every(id => !told.by.includes(id)))
    return /\bout of\b/.test(told.rest) ? 'pull' : 'put';
  if (told.verb !== HANDLED && told.verb !== PASSED) return told.verb;
  const what = object(told);
  if (!what) return 'move';
  const { name, high } = told.roles[what[0]!]!;
  if (isAlive(name)) return told.verb === PASSED ? 'pass' : 'poke';
  if (high > 0.75 || nameOf(told, told.by) !== 'person') return 'touch';
  if (rolesAt(told, 'at', 'against', 'through', 'out', 'out of')) return 'throw';
  if (rolesAt(told, ...IN_PLACE)) return 'put';
  return rolesAt(told, 'from', 'off') ? 'take' : 'touch';
}

/** "Tugs at his sleeve": that is what hands are on. */
export const touched = (told: Told): Told =>
  told.verb !== HANDLED || object(told)
    ? told
    : { ...told, named: told.named.map(one => (/^(?:at|on)$/.test(one.lead) ? { ...one, lead: '' } : one)) };

/** Things do these by themselves, and somebody else may bring them about. */
const CAUSED = /^(?:shrink|grow|expand|vanish|disappear|melt|dissolve|sink|explode|wake|levitate|float|hover)$/;

/** "Shrinks a knight": it happens to the knight. */
export function sufferersOf(told: Told): readonly number[] | undefined {
  const whom = CAUSED.test(told.verb) && told.by.length ? object(told) : undefined;
  return whom?.some(id => told.by.includes(id)) ? undefined : whom;
}
