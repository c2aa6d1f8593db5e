import { drawnAs } from '../../../models/artist/reading';
import { isFirstName } from '../../../models/language/firstNames';
import { isEnglishWord } from '../../../models/language/wordClasses';
import { inEnglish } from '../abroad';
import { withMedium } from '../medium';
import { withMood } from '../mood';
import { spelled } from '../spelled';
import { titleIn } from '../titles';
import { withAges, withCandles } from './ages';
import { withoutAsides } from './asides';
import { mended } from './broken';
import { withoutCrew } from './crew';
import { dressed } from './dressed';
import { inEveryday } from './everyday';
import type { Look } from './film';
import { inHomes } from './homely';
import { withoutIdioms } from './idioms';
import { asHeAndShe, inLove } from './loving';
import { inPictures } from './moods';
import { withoutOrders } from './orders';
import { withoutManners } from './polite';
import { withoutReasons } from './reasons';
import { remembered } from './remembered';
import { filledWith, isSaying, type Rule, rule, START } from './rules';
import { withWhatItDoes } from './single';
import { happening, sized } from './sized';
import { withoutSlips } from './slips';
import { withTrades } from './trades';

/**
 * What a wish says of its film: what it is for, who asks for it, how the camera stands and in what style it is made. Nobody of that
 * is in the picture; what is left tells what happens.
 */

/** How near one sees it, by words for shots. */
export type Size = 'near' | 'wide' | 'above';

interface Worded {
  told: string;
  look: Look;
  size?: Size;
  /** What the camera is asked for and doesn't do. */
  undone: readonly string[];
}

const CAMERA = '(?:the |a )?(?:camera|shot|film|video|scene|view|lens)';
const SHOT =
  '(?:close[- ]?ups?|shots?|angles?|push(?:es)?(?:[- ]in)?|zoom(?:s)?(?: in| out)?|pan|tilt|dolly(?: back| in| out)?|view|footage|take)';
const HOW =
  '(?:(?:extreme|slow|very|wide|low|high|long|medium|tracking|establishing|overhead|aerial|static|handheld|continuous|one|single|first|last|final|opening|cinematic|dutch|drone|pov|moving|smooth|quick|full|big|beautiful|an?|the|some) )';

const WORDS: readonly Rule[] = [
  // "Please show", "I would like to see", "could you make a film where"
  rule(`^\\W{0,3}(?:hi|hello|hey|please|ok|okay|so)[,!]? (?=\\p{L})`),
  rule(
    `${START}(?:(?:can|could|would|will) you )?(?:please )?(?:(?:show|make|create|generate|draw|film|animate|give|imagine|do)(?: me| us)? )(?=(?:an?|the|my|his|her|our|some|two|three|how|\\p{Lu})\\b)(?:(?:an?|the|some) (?:short |little |\\d+ ?-?seconds? )?(?:video|film|clip|scene|movie|animation|shot|loop) (?:of|where|with|in which|about|showing) )?`,
  ),
  rule(`${START}I(?: would|['’]d)? (?:like|love|want|wish|need)(?: to)? (?:see|have|get|watch) `),
  rule(`${START}I(?: would|['’]d) (?:really |just )?(?:like|love) (?=(?:an?|some|two|three) )`),
  // "The moment when", "the scene where", "the moment we just played:"
  rule(
    `${START}(?:the |that |this )?(?:moment|scene|part|bit) (?:we|I) (?:just |have just )?(?:played|wrote|had)\\s?[:,–-] ?`,
  ),
  rule(`${START}(?:the |that |this )?(?:very )?(?:moment|scene|part|bit|second) (?:when|where|in which|that) `),
  rule(`(?<=^|[.!?] )(?:the )?([\\p{L}-]{3,16}) scene\\. `, 'In the $1. '),
  rule(`${START}(?:the |that |this )?(?:moment|scene|part|bit) (?:just now|before|earlier|again) (?:when|where) `),
  rule(`${START}hold on [\\p{L} ]{3,24}(?=\\.|$)`),
  rule(`(?:,| and then| and|,? then)? ?\\b(?:boom|bang|wham|pow|zap|poof|kaboom|whoosh|swish)\\b[!,.]* ?`, '. '),
  // "Cover for a thriller.", "for my daughter's story", "Moving cover for my novel:"
  rule(
    `${START}(?:for |as )?(?:an? |the |my )?(?:moving |animated |living |book )*(?:cover|trailer|teaser|intro|poster|opening(?: shot| scene| sequence)?|thumbnail)(?: (?:for|of) (?:an?|the|my|our|his|her)(?: [\\p{L}'’-]{2,16}){1,3})?(?: [“"][^“”"]{1,40}[”"])?\\s?(?:[:.,–-]|$) ?`,
  ),
  rule(`${START}for (?:an?|the|my|our|his|her)(?: [\\p{L}'’-]{2,16}){1,3}(?:[:.,–-] ?|$)(?=|\\p{L})`),
  rule(`${START}(?:my|our|the) (?:main )?(?:character|hero|heroine|protagonist) is (?=an?\\b)`),
  rule(`${START}my (?:story|book|novel|film) is set (?:in|on) (?=an?|the)`, 'On '),
  rule(`(?:^|[.,;] ?)(?:portrait|landscape|square|vertical) (?:format|shape)(?:\\. ?|$)`, '. '),
  rule(`${START}(?:loopable|seamless|a loop|loop)(?: please)?[.,!:]? ?`),
  // "Shot 1:", "Cut to wide:", "Rack focus to"
  rule(`${START}(?:shot|scene|take|part) (?:\\d+|one|two|three)\\s?[:.,–-] ?`),
  rule(
    `${START}(?:then )?(?:cut|smash cut|fade|dissolve|back) to (?:(?:a )?(?:wide|close|near|black)(?: shot)?\\s?[:,.–-] ?)?`,
  ),
  rule(`${START}rack focus (?:to|on) `),
  // "Camera starts on a chess board, tilts up to an old man thinking, and drifts past him to"
  rule(`${START}${CAMERA} (?:slowly )?(?:starts?|begins?|opens?|is|stays|rests?) (?:close )?(?:on|with|at|in|from) `),
  rule(
    `(?:,| and|, and|, then|${START}${CAMERA}) (?:slowly |then )?(?:tilts?|pans?|drifts?|glides?|zooms?|pushes|pulls(?= (?:back|out|up|away))|dollies|moves?|swings?|follows?|tracks?|travels?|cranes?)(?: slowly)?(?: up| down| in| out| back| over| along| across| left| right| past (?:him|her|it|them))* (?:to|on|onto|into|at|towards?) (?=an?\\b|the\\b|his\\b|her\\b|two\\b)`,
    '. ',
  ),
  // "Low angle on", "a close-up of", "Tracking shot, handheld, following"
  rule(
    `${START}${HOW}{0,4}${SHOT}(?:, (?:handheld|slow|smooth|steady|shaky))*,? (?:following|showing|of|on|through|from|over|across|to|at|in) `,
  ),
  rule(`${START}(?:close|near|focus) (?:up )?on `),
  rule(`${START}${HOW}{0,4}${SHOT}(?=[.,:]|$)[.,:]? ?`),
  rule(`, ${HOW}{0,3}${SHOT}(?=[.,]|$)`),
  rule(`, (?:handheld|very slow|super slow|(?:in )?slow[- ]?mo(?:tion)?|real[- ]?time|time[- ]?lapse)(?=[.,]|$)`),
  rule(` in (?:super |extreme |ultra )?slow[- ]?mo(?:tion)?(?=\\b)`),
  rule(`(?:^|[.,] ?)(?:seen|viewed|filmed|shot) from (?:the )?[\\p{L}-]{3,12}(?=[.,]|$)`),
  // "Through blinds we see a man"
  rule(`${START}through [\\p{L} -]{3,30} (?:we|you|one|I) (?:can )?see `),
  rule(
    `(?:,| and|, and)? (?:until |then |when |as )?(?:we|you) (?:can |now |suddenly )?see (?=an?\\b|the\\b|two\\b|how\\b|that\\b|his\\b|her\\b|many\\b)`,
    '. ',
  ),
  rule(`${START}we (?:can |now )?see (?=an?\\b|the\\b|two\\b)`),
  rule(` (?:towards?|up to) (?:the )?(?:camera|lens|viewer|us)\\b`, ' closer'),
  rule(
    `,? (?:the )?camera (?:slowly )?(?:goes|moves|flies|dives|zooms|glides) (?:in|into|through|inside) (?:it|him|her|them)(?: and|,)? `,
    '. ',
  ),
  // "35mm grain, warm tungsten", "picture book style", "super epic", "not scary, more sad and sweet"
  rule(
    `(?:^|[.,!] ?)(?:35 ?mm|16 ?mm|8 ?mm|film)? ?(?:grain|grainy|film look|warm tungsten|tungsten|bokeh|lens flare|4k|8k|hd)(?=[.,!]|$)`,
  ),
  rule(
    `(?:^|[.,!] ?)(?:in )?(?:an? )?(?:[\\p{L}\\d'’-]{2,12} ){1,3}(?:style|look|vibes?|aesthetic|mood|feeling|atmosphere)(?=[.,:!]|$)[:]?`,
  ),
  rule(
    `(?:^|[.,!] ?)(?:black and white|super epic|very epic|epic|cinematic|calm|slow|very slow|wholesome|just cosy|so cute)(?=[.,!]|$)`,
  ),
  rule(`[.,] not (?:scary|sad|funny|creepy|too \\p{L}{3,10})\\b[^.]{0,40}(?=\\.|$)`),
  // "My character Tamsin", "our heroine Wren": nobody with a cape.
  [
    /(?<![\p{L}'’])(?:[Mm]y|[Oo]ur|[Tt]he) (?:main |brave |young )?(?:character|hero|heroine|protagonist|oc|OC|mc|MC)[, ]+(?:called |named )?(?=\p{Lu})/gu,
    '',
  ],
  rule(`(?<![\\p{L}'’])(?:my|our|the) (?:main |brave |young )?(?:heroine)(?=[ ,.])`, 'the young woman'),
  rule(`(?<![\\p{L}'’])(?:my|our) (?:main |brave |young )?(?:hero|protagonist|mc|character)(?=[ ,.])`, 'the young man'),
];

const SIZES: readonly (readonly [RegExp, Size])[] = [
  [/\b(?:from (?:high )?above|overhead|top[- ]down|bird['’]?s[- ]eye)\b/i, 'above'],
  [/\b(?:close[- ]?up|close on|macro)\b/i, 'near'],
  [/\b(?:wide shot|wide:|long shot|aerial|establishing)\b/i, 'wide'],
];
/** Nobody here does these. */
const UNDONE =
  /\b(?:(?:low|high|dutch)[- ]angles?|from (?:high )?above|from below|overhead|bird['’]?s[- ]eye view|tracking shot|handheld|rack focus|fish-?eye|time-?lapse|one continuous take|pov|dolly (?:zoom|back|in|out))\b/gi;
/** "You hear breathing": nobody sees that. */
const HEARD =
  /(?:,| and|, and|\.) (?:all )?(?:you|we|one) (?:can )?(?:only |just |still )?hear ((?:(?:an?|the|some|somebody|someone) )?[\p{L}’' ]{3,50}?)(?=[.,;!?]|$)/giu;
const SLOW = /\bslow[- ]?mo(?:tion)?\b/i;

/** "Longships push through the ice": nobody is called that. */
const FIRST = /(?<=^|[.!?] )\p{Lu}\p{Ll}{2,}(?=s? )/gu;
const isName = (word: string) =>
  isFirstName(word.toLowerCase()) || !(isEnglishWord(word.toLowerCase()) || drawnAs(word.toLowerCase()));

/** "EXT. BORDER CROSSING, DAWN.": screenplays say so where and when it is. */
const HEADING =
  /(?<=^|[.!?:;] |\n)(?:int|ext|int\.?\/ext|i\/e)(?!\p{L})(?:\.|:| [-–—])? ?([\p{L}][\p{L}\d'’ ]{2,40}?)(?:\s?[,./–—-]+ ?(?:(early|late) )?(day|night|dawn|dusk|evening|morning|afternoon|sunset|sunrise|noon|midnight|continuous|later|same)\b)?(?:\s?[.:–—-]+|$) ?/giu;
const asHeaded = (wish: string) =>
  wish.replace(HEADING, (_, said: string, _how?: string, hour = '') => {
    const place = said.toLowerCase().replace(/(?<=border) crossing$/, '');
    return /^(?:continuous|later|same)?$/i.test(hour)
      ? `In the ${place}. `
      : `In the ${place} at ${hour.toLowerCase()}. `;
  });

/** Each of them reads what the one before has made of the wish. */
const PLAINER: readonly ((wish: string) => string)[] = [
  mended,
  withoutSlips,
  withoutOrders,
  remembered,
  withAges,
  asHeAndShe,
  inEveryday,
  withoutAsides,
  withoutReasons,
  sized,
  happening,
  dressed,
  withTrades,
  inHomes,
  inLove,
  withoutIdioms,
];

/** Said of the film, and of no cow. */
const GREY =
  /\b(?:black[- ](?:and|&)[- ]white|b&w|monochrome)(?=$|[.,;:!]| (?:films?|movies?|noir|style|look|like|please|and (?:rain|fog)\w*)\b)/i;

/** In old prints; whatever ignores case takes it for an s, and then no table knows the word. */
const LONG_S = /ſ/g;

/** So much of a wish is read. */
const LONGEST = 1200;

export function worded(wish: string): Worded {
  const heard: string[] = [];
  const { told: untitled, title } = titleIn(
    inPictures(
      withoutManners(wish.slice(0, LONGEST).replace(LONG_S, 's').replace(/\s+/g, ' ').trim()).replace(
        HEARD,
        (_, sound: string) => {
          heard.push(sound);
          return '';
        },
      ),
    ),
  );
  const { told: made, medium } = withMedium(inEnglish(asHeaded(untitled)));
  const { told: plain, said } = withoutCrew(PLAINER.reduce((told, said) => said(told), made));
  let told = plain;
  for (const [pattern, instead] of WORDS) {
    const left = told.replace(pattern, (_, ...found: unknown[]) => filledWith(instead, found)).trim();
    // A film of nothing but film words is one of these.
    if (!isSaying(left)) continue;
    said.push(...(told.match(pattern) ?? []));
    told = left;
  }
  // Whoever goes silent in it makes no silent film.
  const mood = GREY.test(wish)
    ? 'grey'
    : said.length
      ? withMood(`${said.join('. ')}. Somebody stands there`).mood
      : undefined;
  told = told
    .replace(/^[\s.,;:!–-]+/, '')
    .replace(/(?<!\s)\s*\.(?:\s*[.,])+/g, '.')
    .replace(/\s+/g, ' ');
  return {
    told: withCandles(withWhatItDoes(spelled(told)), wish).replace(FIRST, word =>
      isName(word) ? word : word.toLowerCase(),
    ),
    look: { title, mood, medium, ...(SLOW.test(wish) && { isSlow: true }) },
    size: SIZES.find(([words]) => words.test(wish))?.[1],
    undone: [...heard, ...new Set((wish.match(UNDONE) ?? []).map(one => one.toLowerCase()))],
  };
}
