import { table } from '../../kit/table';
import { isAlive } from '../doers';
import type { Beat } from './script';
import type { Doing, Told } from './verbs/told';

/** What the ground and the water do that nobody has a hand in: they slide, crack, tremble, or become something else. */

type Hue = readonly [number, number, number];

/** What comes down a slope, and of what it is. */
export const SLIDES = table<Readonly<Record<string, string>>>({
  avalanche: 'snow',
  landslide: 'mud',
  mudslide: 'mud',
  rockslide: 'rocks',
  rockfall: 'rocks',
  lava: 'lava',
  magma: 'lava',
});
export const SLIDING = new RegExp(`(?:^| )(?:${Object.keys(SLIDES).join('|')})s?$`);

/** What land and water become, as people say it. */
const MATTERS: readonly (readonly [words: RegExp, hue: Hue, how?: 'glitter' | 'bloom'])[] = [
  [/\b(?:sparkl\w*|glitter|magic|stars|stardust|diamonds?|light)\b/, [168, 214, 255], 'glitter'],
  [/\b(?:gold|golden|coins|honey)\b/, [242, 190, 62], 'glitter'],
  [/\b(?:silver|mercury|mirror|glass)\b/, [206, 216, 232], 'glitter'],
  [/\b(?:ice|icy|frozen|crystals?)\b/, [206, 236, 252], 'glitter'],
  [/\b(?:flowers?|roses|blossoms?|petals|daisies|tulips)\b/, [96, 168, 78], 'bloom'],
  [/\b(?:snow|milk|cream|white|sugar)\b/, [240, 244, 252]],
  [/\b(?:blood|red|wine|crimson)\b/, [168, 22, 34]],
  [/\b(?:lava|fire|flames|orange)\b/, [246, 104, 30], 'glitter'],
  [/\b(?:chocolate|mud|brown|coffee)\b/, [104, 62, 34]],
  [/\b(?:grass|green|moss|slime)\b/, [92, 190, 74]],
  [/\b(?:pink|bubblegum|candy)\b/, [246, 140, 196]],
  [/\b(?:purple|violet)\b/, [150, 84, 214]],
  [/\b(?:sand|dust|desert|ash|ashes|stone|grey|gray)\b/, [206, 184, 146]],
  [/\b(?:black|oil|ink|darkness|tar)\b/, [26, 24, 34]],
  [/\b(?:water|blue|sea)\b/, [58, 138, 198]],
];
/** The words of a wish for what it becomes, and how that looks. */
export const matterOf = (told = '') => MATTERS.find(([words]) => words.test(told));

const WET = /^(?:water|sea|ocean|river|lake|pond|stream|waves?|puddle|pool|lagoon)s?$/;
const SOLID = /^(?:ground|earth|floor|land|grass|snow|sand|street|road|pavement|ice|dirt|meadow|field|desert)s?$/;
const OPENING = /^(?:crack|split|break|open|burst|shatter|tear|rip|part|crumble)$/;
const TURNING = /^(?:turn|become|change|transform|morph|freeze)$/;

/** They run, and it comes down behind them. */
const fledDown = (who: readonly number[], slide: string): readonly Doing[] => [
  { deed: 'climb', by: who, to: [], way: 'down', isFast: true },
  { deed: 'engulf', pose: slide, by: [], to: who, isMeanwhile: true } as Doing,
];

/** "Runs from an avalanche" */
export function fledFrom(told: Told): readonly Doing[] | undefined {
  const land = told.named.find(
    ({ lead, meant }) => /^(?:away )?(?:from|before)$/.test(lead) && SLIDING.test(meant.land ?? ''),
  );
  const slide = SLIDES[land?.meant.land?.split(' ').at(-1)?.replace(/s$/, '') ?? ''];
  return slide && told.by.length ? fledDown(told.by, slide) : undefined;
}

/** What happens to the land itself, in whatever words. */
export function upheaval({ verb, rest, nature = '', who = [], named, roles }: Told): readonly Doing[] | undefined {
  const near = named.find(({ lead, meant }) => lead !== 'out of' && meant.roles.length && !meant.part)?.meant.roles;
  const slide = SLIDES[nature.replace(/s$/, '')];
  const isAfterSomebody = near?.every(id => isAlive(roles[id]!.name));
  if (slide && near && isAfterSomebody) return fledDown(near, slide);
  if (slide) return [{ deed: 'engulf', pose: slide, by: [], to: near ?? [] }];
  if (/^(?:earth)?quakes?$/.test(nature)) return [{ deed: 'quake', by: [], to: near ?? [] }];
  // What is frozen bears people until it cracks.
  const isWet = WET.test(nature) && !who.some(word => /^(?:frozen|icy|ice)$/.test(word));
  if (!isWet && !SOLID.test(nature) && !WET.test(nature)) return undefined;
  if (/^(?:shake|tremble|quake|rumble|move|vibrate)$/.test(verb) && !isWet) return [{ deed: 'quake', by: [], to: [] }];
  if (OPENING.test(verb) && !isWet)
    return [
      { deed: 'split', by: [], to: near ?? [], ...(/^(?:open|split|part|tear|rip)$/.test(verb) && { pose: 'open' }) },
    ];
  const told = verb === 'freeze' ? ' ice' : rest.split(/[.;]| and | while /)[0]!;
  if (!TURNING.test(verb) || !matterOf(told)) return undefined;
  // "Turns into flowers": they are the ground itself, and stand nowhere else.
  for (const { lead, meant } of named)
    if (/^(?:in)?to$/.test(lead)) for (const id of meant.roles) roles[id]!.isHidden = true;
  return [{ deed: 'alter', by: [], to: [], pose: isWet ? 'water' : 'ground', tool: told.trim() }];
}

/** Nobody is needed for these: the land is enough. */
export const isOfLand = ({ deed }: Pick<Beat, 'deed'>) => /^(?:engulf|quake|split|alter)$/.test(deed);
