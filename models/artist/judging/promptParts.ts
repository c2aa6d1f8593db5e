import { baseFormsOfIrregularVerbs } from '../../language/inflect';
import { findWordMeanings } from '../../language/meanings';
import { wordClassFrequenciesOf } from '../../language/wordClasses';
import { ARTIST_STYLE_PATTERN } from '../phrases';
import { findPictureFormat, purposes } from '../promptFormat';
import { findDrawingForNoun, isKnownWord } from '../reading/wordMeanings';
import { parseArtStyle } from '../retouch';
import { simplifyWording } from '../simplifyWording';
import { PICTURE_REQUEST_PATTERN } from '../splitPromptAndSpeech';
import { translateToEnglish } from '../translateToEnglish';
import { isIgnorableWord, isNounEndingInIng } from '../unknownWords';
import { colourByWord, placeByWord } from '../words';
import { isFiniteVerb } from './verbs';
import { BODY_PART_WORDS } from './visibilityWords';

export interface PromptPart {
  kind: 'noun' | 'deed';
  text: string;
  from: number;
  to: number;
  /** Main word of the part, such as "dog" in "a small brown dog". */
  head: string;
  /** Preposition before the part. "to" marks the object of an action, and an empty text its subject. */
  lead: string;
  /** Number of the clause; commas and sentences begin a new one. */
  clause: number;
  /** The prompt excludes this part, as in "without a hat". */
  isLess?: boolean;
  /** The part is only additional information, such as "potions" in "a shop that sells potions". */
  isAside?: boolean;
  isForeign?: boolean;
}

export interface SplitPrompt {
  said: string;
  /** The prompt, translated into English. */
  text: string;
  /** The same text, with phrases such as "a picture of" replaced by spaces, so that positions stay the same. */
  spoken: string;
  isTranslated: boolean;
  parts: PromptPart[];
}

const set = (text: string) => new Set(text.trim().split(/\s+/));
const LEADS = set(`
  in on at by near under underneath beneath below over above behind beside besides between into onto through across around along inside outside within against toward towards
  from to of with without for during before after among amid amidst upon atop past off down up like as about out
`);
const ARTICLES = set(
  'a an the my his her its their our your some this that these those both all each every another one two three four five six seven eight nine ten many several few lots',
);
const LINKS = set(
  'is are was were be been being am has have had got who which that while when where whose it he she they we i you him them me and or but so because than then if until who’s it’s he’s she’s they’re we’re i’m also just not',
);
const LESS = set('no without minus');
const IDLE = set('maybe perhaps please just very really quite so too rather somehow clearly only even still');
const JOINED: [RegExp, string][] = [
  [/^on top of\b/i, 'on'],
  [/^in (?:the )?(?:far )?(?:background|foreground|distance)\b/i, 'with'],
  [/^(?:in front|ahead) of\b/i, 'before'],
  [/^(?:next|close) to\b/i, 'beside'],
  [/^round (?=(?:an?|the|his|her|their|its|my|your) )/i, 'around'],
  [/^(?:out|instead|because|full|made|inside|outside) of\b/i, 'of'],
  [/^(?:surrounded|covered|followed|lit|chased|guarded) (?:by|in|with)\b/i, 'with'],
];
const MEASURE =
  /^(?:lots?|bits?|pair|group|crowd|class|bunch|piles?|stacks?|heap|rows?|piece|slice|cups?|glass|mug|bottle|plate|bowl|basket|box|bag|bucket|jar|fields?|kind|sort|type|flock|herd|pack|school|swarm|family|portrait|photo|picture|painting|drawing|image|view|scene|close-?up|silhouette|game|back|top|end|edge|side|middle|shores?|banks?|set|team|army|hundreds|thousands|dozens|millions|couple|number|time|cloud|pot)$/;
export const TRAILING_ADVERBS =
  /^(?:backstage|late|home|upstairs|downstairs|away|together|alone|everywhere|around|outside|inside|there|here|up|down|out|off|aside|asleep|awake|too|ever|lol|past|back|forward|deep|high|low|far|close)$/;
const NOUNS =
  /^(?:evening|morning|king|viking|ring|earring|wing|spring|string|swing|piercing|thing|something|anything|nothing|everything|ceiling|clothing|wedding|lightning|lighting|stocking|pudding|herring|duckling|sibling|darling|sterling|during|clearing)s?$/;
const DONE =
  /^(?:hidden|broken|frozen|fallen|written|taken|driven|stolen|woven|built|wound|made|dressed|lost|caught|seen|stuck|left|overgrown)$/;

const isAdverb = (word: string) => {
  const { adverb = 0, noun = 0, verb = 0, adjective = 0 } = wordClassFrequenciesOf(word);
  return adverb > 0 && adverb >= noun + verb + adjective;
};

const isPassiveVerb = (word: string) => {
  const { verb = 0, adjective = 0 } = wordClassFrequenciesOf(word);
  return verb > adjective || (baseFormsOfIrregularVerbs.has(word) && verb > 0);
};

interface Token {
  word: string;
  from: number;
  to: number;
}

function hideUndrawablePhrases(text: string): string {
  let rest = text;
  const hide = (found: string | undefined) => {
    if (found) rest = rest.replace(found, () => ','.padEnd(found.length));
  };
  hide(findPictureFormat(text));
  for (const [line] of text.matchAll(/["“„«][^"”“»]*["”“»]/g)) hide(line);
  for (const words of [...purposes, ARTIST_STYLE_PATTERN]) for (const [found] of rest.matchAll(words)) hide(found);
  // Negated actions need not be visible, as in "she can't look at him".
  for (const [found] of rest.matchAll(/\b\p{L}{2,6}n['’]t(?: \p{L}+)?/gu)) hide(found);
  // In "the moment when a bridge falls", only the falling bridge must be visible.
  hide(
    /\bthe (?:exact |very )?(?:moment|instant|second|scene|part) (?:(?:when|where|that) )?(?=\p{L})/iu.exec(rest)?.[0],
  );
  hide(PICTURE_REQUEST_PATTERN.exec(rest)?.[0]);
  hide(/\bon (?:earth|purpose)\b/i.exec(rest)?.[0]);
  hide(/\b(?:falling |being |madly )?in love\b/i.exec(rest)?.[0]);
  return rest;
}

export function splitPromptIntoParts(prompt: string): SplitPrompt {
  const english = translateToEnglish(prompt);
  const isTranslated = english !== prompt;
  const text = isTranslated ? simplifyWording(english) : prompt;
  const spoken = hideUndrawablePhrases(text);
  const tokens: Token[] = [...spoken.matchAll(/[\p{L}\p{N}][\p{L}\p{N}'’-]*|[,.;:!?()\n–—]/gu)].map(
    ({ 0: word, index }) => ({ word: word.toLowerCase().replace(/['’]s$/, ''), from: index, to: index + word.length }),
  );
  const parts: PromptPart[] = [];
  let run: Token[] = [];
  let lead = '';
  let clause = 0;
  let isLess = false;
  let isAside = false;
  let isTheirs = false;
  let start: number | undefined;
  const isNamed = (word: string) => findDrawingForNoun(word) !== undefined || placeByWord.has(word);
  const isQuality = (word: string) => {
    const { adjective = 0, noun = 0, verb = 0 } = wordClassFrequenciesOf(word);
    return adjective > noun + verb && !isNamed(word) && !isKnownWord(word);
  };
  const isGerman = /\b(?:eine?[nmr]?|der|die|das|und|mit|im)\b/i.test(prompt);
  const isForeign = ({ word, from }: Token) =>
    isTranslated &&
    word.length > (/^\p{sc=Han}/u.test(word) ? 0 : 2) &&
    !(isNamed(word) || isKnownWord(word) || isIgnorableWord(word) || parseArtStyle(word).style) &&
    (isGerman || !/^\p{Lu}/u.test(text.slice(from))) &&
    prompt.toLowerCase().includes(word);
  const end = () => {
    for (const one of run.filter(isForeign))
      parts.push({
        kind: 'noun',
        text: one.word,
        from: one.from,
        to: one.to,
        head: one.word,
        lead: 'to',
        clause,
        isForeign: true,
      });
    run = run.filter(one => !isForeign(one));
    while (run.length > 1 && (TRAILING_ADVERBS.test(run.at(-1)!.word) || isAdverb(run.at(-1)!.word))) run.pop();
    const of = run.findIndex(({ word }, i) => word === 'of' && !MEASURE.test(run[i - 1]?.word ?? ''));
    const own = of > 0 ? run.slice(0, of) : run;
    const known = own.findLast(({ word }) => isNamed(word));
    // Unknown words after "my dog" are names, as in "my dog Rex".
    if (isTheirs && !known && start === undefined && run.length === 1) {
      run = [];
      return;
    }
    // In "a small but cozy room", "but cozy" only describes the room.
    if (run.length === 1 && /\b(?:but|yet) $/i.test(text.slice(0, run[0]!.from)) && isQuality(run[0]!.word)) {
      run = [];
      return;
    }
    // "A wolf pack" means several wolves.
    const isPack = /^(?:packs?|herd|flock|swarm|family|families)$/.test(own.at(-1)?.word ?? '');
    const head =
      (isPack && isNamed(own.at(-2)?.word ?? '') ? own.at(-2) : undefined) ??
      (isTranslated || isTheirs ? known : undefined) ??
      own.at(-1);
    if (head)
      parts.push({
        kind: 'noun',
        text: text.slice(run[0]!.from, run.at(-1)!.to),
        from: start ?? run[0]!.from,
        to: run.at(-1)!.to,
        head: head.word,
        lead,
        clause,
        ...(isLess && { isLess }),
        ...(isAside && { isAside }),
      });
    run = [];
    start = undefined;
  };
  for (let i = 0; i < tokens.length; i++) {
    const token = tokens[i]!;
    const { word } = token;
    const next = tokens[i + 1]?.word ?? '';
    if (/^[^\p{L}\p{N}]/u.test(word)) {
      end();
      lead = '';
      isLess = false;
      isAside = false;
      isTheirs = false;
      clause++;
      continue;
    }
    const joined = JOINED.find(([words]) => words.test(spoken.slice(token.from)));
    if (joined) {
      const [found] = joined[0].exec(spoken.slice(token.from))!;
      end();
      lead = joined[1];
      while (tokens[i + 1] && tokens[i + 1]!.from < token.from + found.length) i++;
      continue;
    }
    // "A bowl of ramen" is one thing, but "a crowd of zombies" only means the zombies.
    if (word === 'of' && run.length) {
      if (MEASURE.test(run.at(-1)!.word) && findDrawingForNoun(run.at(-1)!.word) === undefined) run = [];
      else run.push(token);
      while (ARTICLES.has(tokens[i + 1]?.word ?? '')) i++;
      continue;
    }
    if (LESS.has(word)) {
      end();
      isLess = true;
      lead = 'with';
      continue;
    }
    if (ARTICLES.has(word) && !(word === 'that' && run.length)) {
      end();
      isTheirs = /^(?:my|our)$/.test(word) || (isTheirs && word === 'two');
      start = token.from;
      continue;
    }
    // In "hands him the ring", the ring is the object.
    if (/^(?:him|them|me|us)$/.test(word) && !run.length && lead === 'to') continue;
    if (LINKS.has(word) || (word === 'that' && run.length)) {
      end();
      if (word !== 'and' && word !== 'or') lead = '';
      // In "light in the windows and a deer", "in" doesn't apply to the deer.
      else if (lead && lead !== 'to') lead = 'with';
      else if (parts.at(-1)?.kind === 'deed') lead = '';
      isAside = /^(?:that|which|whose|where)$/.test(word) || (isAside && word !== 'while');
      continue;
    }
    const isOpen = !run.length;
    const before = tokens[i - 1]?.word ?? '';
    const isGerund =
      /^\p{L}{2,}ing$/u.test(word) &&
      (!NOUNS.test(word) || (word === 'lighting' && ARTICLES.has(next))) &&
      !isNounEndingInIng(word) &&
      !(
        /^\p{L}/u.test(next) &&
        !LEADS.has(next) &&
        !TRAILING_ADVERBS.test(next) &&
        findWordMeanings(`${word} ${next}`).length
      ) &&
      next !== 'hood' &&
      (!/^(?:paint|draw|build)ing$/.test(word) || /^\p{L}/u.test(next)) &&
      (findDrawingForNoun(word) === undefined || ARTICLES.has(next));
    // In "a sleeping cat", "sleeping" describes the cat and is not an action of its own.
    const isSaidOf =
      isGerund &&
      !ARTICLES.has(next) &&
      run.every(
        one =>
          colourByWord.has(one.word) ||
          (isIgnorableWord(one.word) && !/s$/.test(one.word) && !BODY_PART_WORDS.test(one.word)),
      ) &&
      (start !== undefined ||
        // In "old fishing village", "fishing" belongs to the noun.
        (run.length > 0 && parts.at(-1)?.clause !== clause && isNamed(next)) ||
        (isTranslated && lead === '' && /^\p{L}/u.test(next) && !LEADS.has(next) && !ARTICLES.has(next)) ||
        (/^(?:in|with|of|for|by|under|among|through)$/.test(lead) &&
          /^\p{L}/u.test(next) &&
          !LEADS.has(next) &&
          !ARTICLES.has(next)));
    // In "a bird learning to fly", "fly" is the action that must be visible.
    const isTold = !isGerund && isOpen && lead === 'to' && before === 'to' && isFiniteVerb(word);
    const isPast =
      (/[^e]ed$/.test(word) || DONE.test(word)) &&
      ((run.length > 0 && LEADS.has(next)) || (/^(?:is|are|was|were|being|been)$/.test(before) && isPassiveVerb(word)));
    if ((isGerund && !isSaidOf) || isTold || isPast) {
      end();
      parts.push({
        kind: 'deed',
        text: text.slice(token.from, token.to),
        from: token.from,
        to: token.to,
        head: word,
        lead: '',
        clause,
        ...(isAside && { isAside }),
      });
      lead = 'to';
      isLess = false;
      continue;
    }
    if (LEADS.has(word)) {
      end();
      lead = word;
      continue;
    }
    if (IDLE.has(word)) continue;
    // In "the watch lies open", "lies" is not an action; it only connects the watch with "open".
    if (!isOpen && /^(?:lies|sits|stands|hangs|rests|leans)$/.test(word)) {
      end();
      lead = '';
      continue;
    }
    if (isOpen && (TRAILING_ADVERBS.test(word) || isAdverb(word)) && !isNamed(word)) continue;
    run.push(token);
  }
  end();
  return { said: prompt, text, spoken, isTranslated, parts };
}
