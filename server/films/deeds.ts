import { drawnAs } from '../drawing/reading';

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
  | 'take'
  | 'throw'
  | 'hug'
  | 'splash'
  | 'build';

/** Something that is done, and whoever does it, by the name of their drawing. */
export interface Act {
  deed: Deed;
  by?: string;
}

interface Word {
  words: RegExp;
  deed?: Deed;
  /** What a picture shows of it: the words themselves, where nothing stands here. */
  seen?: string;
}

/** Some verbs are also things: "slides" would be drawn as two of them on a playground. */
const WORDS: readonly Word[] = [
  {
    words:
      /^\s*(?:an? )?(?:short |movie |film |official )*(?:trailer|teaser|film|video|movie|clip)\b(?: (?:of|for|about|where|in which))?[:,]?/i,
    seen: '',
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
    words:
      /\b(?:fl(?:y|ies)|runs?|drives?|rides?|sails?|swims?|rolls?) (?:off|away)\b|\b(?:blows?|rips?|tears?|carries) (?:it |him |her |them )?away\b|\bescapes?\b/gi,
    deed: 'away',
    seen: 'flying',
  },
  {
    words: /\b(?:arriv(?:es?|ing)|comes(?! down| back)|pulls up|drives up|rolls in|shows up|turns up)\b/gi,
    deed: 'come',
    seen: '',
  },
  {
    words:
      /\b(?:steals?|stealing|grabs?|grabbing|snatch(?:es|ing)?|takes (?=(?:an?|the|his|her)\b)|picks up|catch(?:es|ing)?)\b/gi,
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
  { words: /\b(?:danc(?:es?|ing)|twirl(?:s|ing)?|waltz(?:es|ing)?)\b/gi, deed: 'dance', seen: 'dancing' },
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
  /^(?:finally|then|suddenly|quickly|slowly|happily|softly|gently|almost|just|all|is|are|starts?|begins?|to|tries)$/;

/** Whoever does what the words before it lead to: "the bus comes", but "a dog waits for the bus and jumps". */
function subjectOf(before: string) {
  const words = before.toLowerCase().match(/\p{L}+|,/gu) ?? [];
  const last = words.findLast(word => !HOW.test(word)) ?? '';
  const named = words.map(drawnAs);
  if (/^(?:he|she|they|who)$/.test(last)) return 'person';
  if (last === 'it') return named.findLast(name => name && name !== 'person');
  return drawnAs(last) ?? named.find(Boolean);
}

export function doingIn(text: string): Doing {
  const found: (Act & { at: number })[] = [];
  let seen = text;
  for (const { words, deed, seen: shown } of WORDS) {
    if (seen.search(words) < 0) continue;
    const at = text.search(words);
    if (deed && at >= 0) found.push({ deed, at, by: subjectOf(text.slice(0, at)) });
    if (shown !== undefined)
      seen = seen.replace(words, (_, ...parts) => shown.replace(/\$(\d)/g, (_all, i) => parts[Number(i) - 1] ?? ''));
  }
  return {
    acts: found.sort((a, b) => a.at - b.at).map(({ deed, by }) => ({ deed, by })),
    seen:
      seen
        .replace(/\s+/g, ' ')
        .replace(/\band (?:and|with)\b/g, 'and')
        .replace(/(?: and)? (?=[.,;])| and$/g, '')
        .trim() || text,
  };
}

/** Whether the camera goes along with whoever moves, or around them. */
export const goingIn = (text: string) =>
  /\b(?:circl(?:es|ing)|orbit(?:s|ing)|rotat(?:es|ing)|spins?|revolv(?:es|ing)) (?:slowly )?(?:a?round)\b/i.test(text)
    ? 'around'
    : /\bcamera\b[^.;]{0,40}\b(?:follow|track|travel|go(?:es)? along)|\balongside\b|\btracking shot\b/i.test(text)
      ? 'along'
      : undefined;

/** Whoever does this moves their legs or wings. */
export const isGoing = ({ deed }: Act) => ['go', 'walk', 'land', 'rise', 'come', 'away', 'take'].includes(deed);
