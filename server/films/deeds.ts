import type { PoseName } from '../../assets/src/world/body';
import { movers } from '../drawing/habits';
import type { ViewName } from '../drawing/painting';
import { phrasesOf } from '../drawing/phrases';
import { drawnAs, isNoun } from '../drawing/reading';

/** What people and animals do in a film, from how it is described. */

export type Deed =
  | 'go'
  | 'walk'
  | 'dance'
  | 'jump'
  | 'fall'
  | 'slide'
  | 'land'
  | 'rise'
  | 'knock'
  | 'fire'
  | 'fight'
  | 'shake'
  | 'vanish'
  | 'appear'
  | 'grow'
  | 'come'
  | 'away'
  | 'hug'
  | 'splash'
  | 'build'
  | 'turn'
  | 'spin'
  | 'stop'
  | 'look'
  | 'howl'
  | 'cheer'
  | 'surge'
  | 'swim'
  | 'climb'
  | 'approach'
  | Handling;

/** What is done with a thing, which moves with it. */
export type Handling =
  | 'open'
  | 'push'
  | 'drag'
  | 'carry'
  | 'pull'
  | 'catch'
  | 'blow'
  | 'over'
  | 'pour'
  | 'light'
  | 'throw'
  | 'eat'
  | 'take'
  | 'onto'
  | 'tip'
  | 'release'
  | 'snuff'
  | 'form'
  | 'raise'
  | 'kick';

/** Something that is done, and whoever does it, by the name of their drawing. */
export interface Act {
  deed: Deed;
  by?: string;
  /** The thing that it is done with, and the one that this comes from or goes to. */
  thing?: string;
  other?: string;
  /** "A child walks to her mother": of several people only the first does it. */
  isOne?: boolean;
}

interface Word {
  words: RegExp;
  deed?: Deed;
  /** What a picture shows of it: the words themselves, where nothing stands here. */
  seen?: string;
}

/** Something follows that it is done with. */
const ONE = '(?= (?:an?|the|his|her|its|their|some|two|three) )';

/** Some verbs are also things: "slides" would be drawn as two of them on a playground. */
const WORDS: readonly Word[] = [
  {
    words:
      /^\s*(?:an? )?(?:short |movie |film |official )*(?:trailer|teaser|film|video|movie|clip)\b(?: (?:of|for|about|where|in which))?[:,]?/i,
    seen: '',
  },
  { words: /\b(?:a|the) red planet\b/gi, seen: 'mars' },
  { words: /\bwooden (?=(?:front |old |heavy )?(?:doors?|gates?|chests?|tables?)\b)/gi, seen: 'brown ' },
  { words: /,? \b(?:because|as if|as though) (?:he|she|it|they|somebody|someone|something)\b[^,.;]*/gi, seen: '' },
  {
    words:
      /\b(?:jump|leap|hop|climb|spring|pounc|bound|fl)(?:y|ies|e?s|ing)?(?: (?:down|up|off|over))?(?: from ((?:an?|the|his|her|its) [^,.;]{2,30}?))? (?:onto|on to|on top of|up on)\b/gi,
    deed: 'onto',
    seen: 'and $1 and',
  },
  {
    words: new RegExp(
      `\\b(?:knock|tip|push|kick)(?:e?s|ing)? over${ONE}|\\b(?:spill|upset)(?:s|ting|ing)?(?: over)?${ONE}`,
      'gi',
    ),
    deed: 'tip',
    seen: 'and',
  },
  {
    words: /\b(?:knock|tip|push|kick)(?:e?s|ing)? ((?:an?|the|his|her|its) [^,.;]{2,30}?) over\b(?! (?:an?|the)\b)/gi,
    deed: 'tip',
    seen: 'and $1',
  },
  {
    words: new RegExp(`\\b(?:lets? go of|letting go of|releas(?:es?|ing)|sets? free|drops|dropping)${ONE}`, 'gi'),
    deed: 'release',
    seen: 'and',
  },
  {
    words:
      /,? (?:and )?(?:it|they) (?:slowly |gently )?(?:floats?|fl(?:y|ies)|rises?|drifts?|soars?)(?: (?:up|away|off|high|higher))+(?: (?:in)?to (?:the )?(?:air|sky|night sky|(?:hundreds|thousands|dozens|lots) of (?:others|other [\p{L}]+)))?/giu,
    seen: '',
  },
  {
    words: new RegExp(
      `\\b(?:raises?|raising|lifts?|lifting|holds? up|holding up)(?: up)?${ONE}(?! \\w+ heads?\\b)`,
      'gi',
    ),
    deed: 'raise',
    seen: 'and',
  },
  {
    words:
      /\b(?:leav(?:es?|ing)|departs?(?: from)?)(?= (?:an?|the|his|her) (?:[\w-]+ )?(?:station|platform|harbou?r|port|pier|airport|garage|stage|forest|village|castle)\b)/gi,
    deed: 'away',
    seen: 'in',
  },
  {
    words: /\bblow(?:s|ing)? out (?:(?:[\w-]+ ){0,3}candles? (?:on|of) )?/gi,
    deed: 'snuff',
    seen: 'and ',
  },
  {
    words:
      /,? (?:and |while )?(?:everybody|everyone|people|the (?:crowd|guests|family|audience|others)|(?:all )?(?:his|her|their|the) (?:friends|family|parents|guests))(?: around (?:him|her|them))? (?:claps?|cheers?|applauds?|waves?(?! at)|clapping|cheering|waving)\b/gi,
    deed: 'cheer',
    seen: ' and two people',
  },
  {
    words: /\bmak(?:es?|ing) (?=an? (?:[\w-]+ )?(?:heart|star|flower|leaf|swan|smiley)\b)/gi,
    deed: 'form',
    seen: 'and ',
  },
  {
    words: /\bturn(?:s|ing)? (?:back |a?round\b|towards? (?:us|me|the camera)\b|to (?:us|the camera)\b)/gi,
    deed: 'turn',
    seen: '',
  },
  {
    words:
      /\b(?:lifts?|raises?|turns?|lowers?|tilts?) (?:his|her|its|their) heads?\b|\b(?:looks?|looking|stares?|staring) (?:right |straight |directly |back )*(?:at|into) (?:us|you|me|the (?:camera|lens|viewer))\b|\blooks? (?:a?round|back|up)(?= *(?:$|[,.;]| and))/gi,
    deed: 'look',
    seen: '',
  },
  { words: /\b(?:stops?|halts?|pauses?)(?= *(?:$|[,.;]| and | at | in | to ))/gi, deed: 'stop', seen: '' },
  {
    words: /\b(?:spins?|spinning|twirl(?:s|ing)?|pirouett(?:es?|ing)|whirl(?:s|ing)?)(?: a?round)?\b/gi,
    deed: 'spin',
    seen: 'dancing',
  },
  {
    words:
      /((?:(?<![\w-])[\w-]+ )?waves?) (?:(?:crash|break|smash|pound|slam|hit)(?:es|s|ing)?|are (?:crash|break)ing)(?: (?:against|onto?|over|into) ((?:an?|the|some) (?:[\w-]+ )*?\p{L}+)(?= in | at | on | during |[.,;]|$))?/giu,
    deed: 'surge',
    seen: '$2 and $1',
  },
  {
    words: /\b(?:breath(?:es?|ing)|spit(?:s|ting)?|spew(?:s|ing)?) (?:out )?(?:fire|flames)\b/gi,
    deed: 'fire',
    seen: '',
  },
  {
    words:
      /\b(?:knock|push|kick|shove|sweep|throw)(?:e?s|ing)? ([^,.;]{2,60}?) (?:off|down from) ((?:the|an?|his|her) [\p{L} ]{2,30}?)(?=[,.;]| and |$)/giu,
    deed: 'knock',
    seen: 'on $2 beside $1 on $2',
  },
  {
    words: /\b(?:jump|leap|hop|vault|skip|bound)(?:s|ing)? (?:up )?(?:and )?over\b/gi,
    deed: 'over',
    seen: 'and',
  },
  {
    words: /\b(?:blow(?:s|ing)?) (?:[\w-]+ ){0,3}bubbles\b/gi,
    deed: 'blow',
    seen: '',
  },
  {
    words:
      /\b(?:pull|draw|lift|bring|fish|grab|get|tak)(?:e|es|s|ing)?(?: out)? ((?:an?|the|his|her|its|some) [^,.;]{2,50}?) (?:out of|out from|from inside) (?=(?:an?|the|his|her|its)\b)/gi,
    deed: 'pull',
    seen: 'and $1 beside ',
  },
  {
    words: new RegExp(`\\b(?:pull|drag|tow|haul)(?:s|ing)?${ONE}`, 'gi'),
    deed: 'drag',
    seen: 'and',
  },
  {
    words: new RegExp(`\\b(?:push(?:es|ing)?|shov(?:es|ing)|nudg(?:es|ing)|roll(?:s|ing)?)${ONE}`, 'gi'),
    deed: 'push',
    seen: 'and',
  },
  { words: new RegExp(`\\bcarr(?:y|ies|ying)${ONE}`, 'gi'), deed: 'carry', seen: 'and' },
  { words: new RegExp(`\\bcatch(?:es|ing)?${ONE}`, 'gi'), deed: 'catch', seen: 'and' },
  {
    words: new RegExp(`\\b(?:open|opens|opening|unlocks|unlocking|unwraps|unwrapping)(?: up)?${ONE}`, 'gi'),
    deed: 'open',
    seen: 'and',
  },
  { words: /(?<=\w )\b(?:opens|swings open|creaks open|is opened)\b/gi, deed: 'open', seen: '' },
  {
    words: new RegExp(`\\b(?:blow|puff)(?:s|ing)?(?: (?:on|out|at|into))?${ONE}`, 'gi'),
    deed: 'blow',
    seen: 'and',
  },
  { words: new RegExp(`\\b(?:lights|lighting|ignites)${ONE}`, 'gi'), deed: 'light', seen: 'and' },
  {
    words: /\b(?:waters|watering)(?= (?:an?|the|his|her|its|their|some|\p{L}+s)\b)/giu,
    deed: 'pour',
    seen: 'and a wateringcan and',
  },
  {
    words:
      /\b(?:pours?|pouring) (?:(?:some|the|hot|cold|steamed|warm) )*(milk|cream|wine|champagne|juice) (?:in|into|onto|over|on)\b/gi,
    deed: 'pour',
    seen: 'and a $1 and',
  },
  {
    words: /\b(?:pours|pouring) (?:[\w-]+ ){1,4}?(?:in|into|onto|over|on)\b/gi,
    deed: 'pour',
    seen: 'and a teapot and',
  },
  {
    words: new RegExp(
      `\\b(?:eat|drink|lick|sip|nibbl|munch)(?:s|es|ing)?(?: (?:from|on|at))?${ONE}|\\bbit(?:es|ing)(?: into)?${ONE}`,
      'gi',
    ),
    deed: 'eat',
    seen: 'and',
  },
  { words: /\bread(?:s|ing)(?: from)?(?= (?:an?|the|his|her|their) )/gi, seen: 'sitting with' },
  {
    words: /\b(?<=\b(?:s?he|they|who|is|are|child|girl|boy|man|woman|\w+er) )read(?:s|ing)\b/gi,
    seen: 'sitting with a book',
  },
  { words: /\bhowl(?:s|ing)?(?: at)?\b/gi, deed: 'howl', seen: 'and' },
  {
    words: /\b(?:float|drift|glid)(?:e?s|ing)?(?= (?:slowly |gently )?(?:down|along|across|past)\b)/gi,
    deed: 'go',
    seen: '',
  },
  {
    words: /\btak(?:es|ing) (?:his|her|its|their|a few) (?:very )?(?:first )?steps\b/gi,
    deed: 'walk',
    seen: 'walking',
  },
  { words: /\b(?:huge|big|giant|high|enormous|towering|wild) waves\b/gi, deed: 'surge' },
  { words: /\bkick(?:s|ing)?(?= (?:an?|the|his|her|its) )/gi, deed: 'kick', seen: 'and' },
  {
    // What rises by itself is seen as it does.
    words:
      /\b(?:ris(?:es?|ing)|floats?|floating|climbs?|soars?)(?= (?:slowly |gently )?(?:up|over|above|high|higher|from|into|in)\b)/gi,
    deed: 'climb',
    seen: '',
  },
  { words: /\b(?:swims?|swimming|dives?|diving)\b/gi, deed: 'swim' },
  { words: /\b(?:runs?|running|drives?|driving|rides?|riding|gallops?) (?:off|away)\b/gi, deed: 'away', seen: '' },
  {
    words:
      /\b(?:fl(?:y|ies)|sails?|swims?|rolls?) (?:off|away)\b|\b(?:blows?|rips?|tears?|carries) (?:it |him |her |them )?away\b|\bescapes?\b/gi,
    deed: 'away',
    seen: 'flying',
  },
  {
    words: /\b(?:arriv(?:es?|ing)|comes(?! down| back)|pulls up|drives up|rolls in|shows up|turns up)\b/gi,
    deed: 'come',
    seen: '',
  },
  {
    words: /\b(?:steals?|stealing|grabs?|grabbing|snatch(?:es|ing)?|takes (?=(?:an?|the|his|her)\b)|picks up)\b/gi,
    deed: 'take',
    seen: 'and',
  },
  { words: /\b(?:hugs?|hugging|embrac(?:es?|ing)|kiss(?:es|ing)?|cuddl(?:es?|ing))\b/gi, deed: 'hug', seen: 'and' },
  { words: /\b(?:splash(?:es|ing)?|spray(?:s|ing)?|squirt(?:s|ing)?)\b/gi, deed: 'splash', seen: 'and' },
  { words: /\b(?:builds?|building|makes?|making)(?= (?:an?|the)\b)/gi, deed: 'build', seen: 'with' },
  {
    words: /\b(?:throws?|throwing|toss(?:es|ing)?|kicks?|kicking)(?= (?:an?|the|his|her|it)\b)/gi,
    deed: 'throw',
    seen: 'with',
  },
  {
    words:
      /\b(?:slips?|slipping|trips?|tripping|stumbles?|stumbling|topples?|toppling|collaps(?:es?|ing))\b|\bfalls? (?:over|down)\b/gi,
    deed: 'fall',
    seen: '',
  },
  {
    words:
      /\b(?:slides?|sliding|glides?|gliding|skids?)(?= (?:into|down|across|over|along|off|away|past|towards?)\b)/gi,
    deed: 'slide',
    seen: '',
  },
  {
    words:
      /\b(?:lands?|landing)(?= (?:on|in|at|near|before|beside|next|softly|gently))|\btouch(?:es|ing)? down\b|\bcomes? down\b/gi,
    deed: 'land',
    seen: '',
  },
  {
    words:
      /\b(?:tak(?:es?|ing) off|lift(?:s|ing)? off|blast(?:s|ing)? off|launch(?:es|ing)?|ris(?:es?|ing) into|soars? into)\b/gi,
    deed: 'rise',
    seen: 'in',
  },
  {
    words: /\b(?:vanish(?:es|ing)?|disappear(?:s|ing)?|fad(?:es?|ing) away|dissolv(?:es?|ing))\b/gi,
    deed: 'vanish',
    seen: '',
  },
  { words: /\b(?:appear(?:s|ing)?|emerg(?:es?|ing)|materiali[sz]es?)\b/gi, deed: 'appear', seen: '' },
  { words: /\bgrow(?:s|ing)?(?: (?:bigger|larger|huge|taller))?\b/gi, deed: 'grow', seen: '' },
  { words: /\b(?:trembl(?:es?|ing)|shiver(?:s|ing)?|shudder(?:s|ing)?)\b/gi, deed: 'shake', seen: '' },
  { words: /\b(?:danc(?:es?|ing)|waltz(?:es|ing)?)\b/gi, deed: 'dance', seen: 'dancing' },
  { words: /\b(?:jump(?:s|ing)?|leap(?:s|ing)?|hop(?:s|ping)?|bounc(?:es?|ing)|skip(?:s|ping)?)\b/gi, deed: 'jump' },
  {
    words: /\b(?:fight(?:s|ing)?|duel(?:s|ling|ing)?|spar(?:s|ring)?|box(?:es|ing)(?= (?:with|against|each)))\b/gi,
    deed: 'fight',
    seen: 'fighting',
  },
  {
    words:
      /\b(?:walk(?:s|ing)?|stroll(?:s|ing)?|wander(?:s|ing)?|march(?:es|ing)?|waddl(?:es?|ing)|hik(?:es?|ing)|crawl(?:s|ing)?|creep(?:s|ing)?|sneak(?:s|ing)?)\b/gi,
    deed: 'walk',
    seen: 'walking',
  },
  {
    words:
      /\b(?:runs?|running|jog(?:s|ging)?|sprint(?:s|ing)?|fle(?:es|eing)|chas(?:es?|ing)|rac(?:es?|ing)|rushes|rushing)\b/gi,
    deed: 'go',
    seen: 'running',
  },
  {
    words:
      /\b(?:rides?|riding|gallop(?:s|ing)?|driv(?:es?|ing)|cycl(?:es|ing)|sail(?:s|ing)|swims?|swimming|row(?:s|ing)|fl(?:y|ies|ying)|soar(?:s|ing)?|travel(?:s|ling|ing)|speed(?:s|ing)|cross(?:es|ing)(?= (?:the|an?)\b))\b/gi,
    deed: 'go',
  },
  {
    words: /\bfeed(?:s|ing)? ([^,.;]{2,40}?) on ((?:the|an?|his|her) [\p{L} ]{2,30}?)(?=[,.;]| in | at |$)/giu,
    seen: 'on $2 feeding $1',
  },
  { words: /\b(?:feed(?:s|ing)?|offer(?:s|ing)?|giv(?:es?|ing))\b/gi, seen: 'feeding' },
  { words: /\b(?:stir(?:s|ring)?|mix(?:es|ing)|brew(?:s|ing)|cook(?:s|ing)(?= [a-z]))\b/gi, seen: 'stirring' },
  { words: /\bwav(?:es?|ing)(?= (?:at|to|goodbye|hello|her|his|their|from)\b)|\bcheer(?:s|ing)\b/gi, seen: 'waving' },
  { words: /\bcrash(?:es|ing)? (?:against|onto?|over)\b/gi, seen: 'and' },
];

export interface Doing {
  acts: Act[];
  /** The same as a picture can show it. */
  seen: string;
}

const HOW =
  /^(?:finally|then|suddenly|quickly|slowly|happily|softly|gently|almost|just|all|is|are|starts?|begins?|to|tries|going|up|out|down)$/;
/** What moves by itself, and is nobody. */
const NATURE =
  /^(?:light|sunlight|steam|smoke|sparks?|seeds?|rain|raindrops|snow|dust|hills?|fields|leaves|water|waves?|wind|clouds?|mist|fog|petals?|embers|bubbles|flames?|fire|music|shadows?|scenery|landscape|world|tears?|camera)$/;

/** Whoever does what the words before it lead to: "the bus comes", but "a dog waits for the bus and jumps". */
function subjectOf(before: string) {
  const words = before.toLowerCase().match(/\p{L}+|,/gu) ?? [];
  const last = words.findLast(word => !HOW.test(word)) ?? '';
  if (NATURE.test(last)) return null;
  const named = words.map(drawnAs);
  if (/^(?:he|she|they|who)$/.test(last)) return 'person';
  // "…, the pancake flies up": whatever that is, it is none of the others.
  if (/(?:^|, |\band )the (?:[\p{L}-]+ )?[\p{L}-]+ *$/iu.test(before) && !drawnAs(last)) return null;
  if (last === 'it') return named.findLast(name => name && name !== 'person');
  const isAble = (name: string | undefined) => name === 'person' || movers.has(name ?? '');
  const own = drawnAs(last);
  return isAble(own) ? own : (named.find(isAble) ?? own ?? named.find(Boolean));
}

const CLAUSE = /[.;:]|, |\b(?:until|while|as|then)\b|\band (?=(?:(?:an?|the|his|her) \p{L}+ )?\p{L}+s\b(?! and| of))/u;

/** The things that words name, as they are drawn. */
const thingsIn = (text: string) =>
  phrasesOf(text.split(CLAUSE)[0]!, tokens => tokens.some(isNoun)).flatMap(({ tokens }) => {
    const name = tokens.map(drawnAs).findLast(Boolean);
    return name && name !== 'person' ? name : [];
  });

const HANDLINGS = new Set<Deed>(
  'open push drag carry pull catch blow over pour light throw eat take onto tip release snuff form raise kick'.split(
    ' ',
  ) as Handling[],
);
export const isHandling = (deed: Deed): deed is Handling => HANDLINGS.has(deed);

/** On a table somebody tiny walks between what lies there. */
const TINY = /\b(?:tiny|miniature|thumb-sized|inch-high|toy-sized)\b/i;
const ON_TABLE =
  /\b(?:across|on|over|along) (?:an?|the|his|her|my) (?:[\w-]+ )?(?:table|desk|counter|worktop|shelf|windowsill)\b/i;
function asTiny(text: string, isPerson: boolean) {
  if (!TINY.test(text) || !ON_TABLE.test(text)) return text;
  const near = text.replace(ON_TABLE, 'on the tabletop').replace(TINY, '');
  // Beside mice things are large anyway.
  return isPerson ? near.replace(/\band (an?|the|his|her) (?:giant |huge )?/g, 'and $1 colossal ') : near;
}

const ONE_PERSON =
  /^(?:an?|the|my|his|her|little|old|young) (?!couple|pair|group|crowd|family|band)(?!.*\b(?:and|two|three|they|both|people)\b)/i;

export function doingIn(text: string): Doing {
  const found: (Act & { at: number })[] = [];
  let seen = text;
  // What is understood is not read again as something else.
  let left = text;
  for (const { words, deed, seen: shown } of WORDS) {
    const said = new RegExp(words.source, words.flags.replace('g', '')).exec(left);
    if (!said) continue;
    const { index: at } = said;
    const by = subjectOf(text.slice(0, at));
    if (deed && by !== null) {
      const after = left.slice(at + said[0].length);
      const named = !isHandling(deed)
        ? []
        : thingsIn(shown?.includes('$1') ? left.slice(at) : shown?.startsWith('and a ') ? `${shown}${after}` : after);
      // "The door opens": it does so by itself.
      const isAlone = deed === 'open' && shown === '';
      const inOrder = isAlone ? thingsIn(text.slice(0, at)) : named;
      // "From the shelf onto the desk": where it leads to is what counts.
      const [thing, ...more] = deed === 'onto' && said[1] ? inOrder.toReversed() : inOrder;
      const other = more.find(name => name !== thing);
      // A river is no thing to leap over, and still one leaps.
      const done = deed === 'over' && !thing ? 'jump' : deed;
      found.push({
        deed: done,
        at,
        by: isAlone ? thing : by,
        ...(by === 'person' && deed !== 'cheer' && ONE_PERSON.test(text.slice(0, at)) && { isOne: true }),
        ...(thing && { thing }),
        ...(other && !isAlone && { other }),
      });
    }
    left = left.replace(words, all => ' '.repeat(all.length));
    if (shown !== undefined)
      seen = seen.replace(words, (_, ...parts) => shown.replace(/\$(\d)/g, (_all, i) => parts[Number(i) - 1] ?? ''));
  }
  const acts = found.sort((a, b) => a.at - b.at).map(({ at: _, ...act }) => act);
  for (const [i, act] of acts.entries()) {
    // What is made of milk is made in the cup.
    if (act.deed === 'form') act.other = acts[i - 1]?.other ?? acts[i - 1]?.thing;
    // A train that only stops has come from somewhere.
    if (act.deed === 'stop' && acts.length === 1) act.deed = 'come';
  }
  // Whoever steals something goes away with it.
  const isStolen = acts.some(({ deed }) => deed === 'take');
  return {
    acts: isStolen ? acts.filter(({ deed }) => !['go', 'walk', 'away'].includes(deed)) : acts,
    seen:
      asTiny(isStolen ? seen.replace(/\bfrom (?=(?:an?|the)\b)/, 'on ') : seen, acts[0]?.by === 'person')
        .replace(/\s+/g, ' ')
        .replace(/\band (?:and|with)\b/g, 'and')
        .replace(/(?: and)? (?=[.,;])|,? and ?$/g, '')
        .trim() || text,
  };
}

/** How people stand who do something with a thing. */
const STANCES: Record<Handling, PoseName> = {
  open: 'reach',
  push: 'walk',
  drag: 'walk',
  carry: 'walk',
  pull: 'reach',
  catch: 'reach',
  blow: 'reach',
  over: 'run',
  pour: 'reach',
  light: 'reach',
  throw: 'reach',
  eat: 'reach',
  take: 'walk',
  onto: 'run',
  tip: 'reach',
  release: 'reach',
  snuff: 'lean',
  form: 'reach',
  raise: 'reach',
  kick: 'run',
};
/** Whoever does this is seen whole, however they stand. */
const WHOLE = new Set<Deed>([
  'build',
  'turn',
  'look',
  'howl',
  'cheer',
  'surge',
  'vanish',
  'appear',
  'rise',
  'fall',
  'shake',
]);
export const stanceOf = (acts: readonly Act[]): PoseName | undefined =>
  (acts.some(({ deed }) => deed === 'hug') ? 'hug' : undefined) ??
  acts.flatMap(({ deed }) => (isHandling(deed) ? STANCES[deed] : []))[0] ??
  (acts.some(({ deed }) => WHOLE.has(deed)) && !acts.some(isGoing) ? 'stand' : undefined);

/** What those do who look on. */
export const othersStanceOf = (acts: readonly Act[]): PoseName | undefined =>
  acts.some(({ deed }) => deed === 'cheer') ? 'up' : undefined;

const BEHIND =
  /\b(?:camera|shot|drone|we|seen|filmed|view)\b[^.;]{0,40}\bbehind (?:him|her|them|it|the \w+)\b|\bfrom behind\b|\bover (?:his|her|their) shoulder\b/i;
/** Whether the camera stands behind whoever it is about. */
export const isFromBehind = (text: string) => BEHIND.test(text);

/** From where else people have to be seen for what they do. */
export function viewsFor(acts: readonly Act[], isBehind: boolean, isAround: boolean): ViewName[] {
  const stops = acts.some(isGoing) && acts.some(({ deed }) => deed === 'stop' || deed === 'turn' || deed === 'look');
  const isSpun = isAround || acts.some(({ deed }) => deed === 'spin');
  return [
    ...(isBehind || isSpun ? (['behind'] as const) : []),
    ...(stops ? (['stood'] as const) : []),
    ...(stops && isBehind ? (['stoodBehind'] as const) : []),
  ];
}

/** Whether the camera goes along with whoever moves, or around them. */
export const goingIn = (text: string) =>
  /\b(?:camera|drone|shot)\b[^.;]{0,30}\b(?:circl(?:es|ing)|orbit(?:s|ing)|rotat(?:es|ing)|spins?|revolv(?:es|ing)|fl(?:y|ies|ying)|mov(?:es?|ing)|goes|going|turns) (?:slowly )?(?:a?round|(?=him|her|it|them))\b|\b(?:circl(?:es|ing)|orbit(?:s|ing)|revolv(?:es|ing)) (?:slowly )?a?round\b/i.test(
    text,
  )
    ? 'around'
    : /\bcamera\b[^.;]{0,40}\b(?:follow|track|travel|go(?:es)? along|next to|beside|behind|with (?:him|her|it|them)\b)|\balongside\b|\btracking shot\b/i.test(
          text,
        )
      ? 'along'
      : undefined;

/** Whoever does this moves their legs or wings. */
export const isGoing = ({ deed }: Act) => GOING.has(deed);
const GOING = new Set<Deed>(
  'go walk land rise come away take push drag carry catch over onto kick swim approach'.split(' ') as Deed[],
);
