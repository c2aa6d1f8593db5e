/*
 * Separates a request for a picture into the scene to draw, the kind of sheet, the lettering and
 * the things that can't be drawn. The main function passes one `scene` string through a row of
 * steps, each of which cuts out or rewrites a part: format and lettering first, then purposes and
 * asides, then feelings and vague wishes, and last the impossible combinations. Later steps rely
 * on the earlier cuts, and several return early. The caller supplies the vocabulary through
 * `isNoun` and `drawnAs`, while the same format patterns also serve to report just the words that
 * name the format.
 */
import { colourByWord, placeByWord } from './words';

/**
 * Posters, cards, covers and the like are recognised as formats too, but carry none of these
 * values, so their scene is drawn without a special sheet.
 */
export type ScenelessPictureFormat = 'plain' | 'sticker' | 'pattern' | 'map' | 'glass';

interface SeparatedPrompt {
  scene: string;
  /**
   * Undefined both when no format was named and when the format has no sheet of its own, and also
   * left out of some results whose main subject is strange.
   */
  sheet?: ScenelessPictureFormat;
  /**
   * Lettering taken out of the prompt. It may be an empty array when the scene was chosen by
   * feeling; elsewhere it is left out if there is none.
   */
  lines?: string[];
  /** Things that can't be drawn. If `isMainStrange` is set, the first one is the subject of the picture. */
  strange: string[];
  isMainStrange?: boolean;
  /**
   * Set when the scene is a ready-made one for a feeling or a vague wish, not the user's own
   * words.
   */
  isFelt?: boolean;
}

/**
 * Words that may stand before the name of a format. Up to four are accepted, each with an optional
 * comma, so "a cute, simple logo" is still read as a logo.
 */
const KINDS =
  "(?:very |really )?(?:treasure|pirate|simple|cute|minimal\\w*|small|little|tiny|funny|cool|nice|round|flat|modern|vintage|retro|old|antique|black|white|colou?rful|happy|beautiful|dark|kawaii|vector|pixel(?: art)?|line ?art|hand[- ]?drawn|watercolou?r|fantasy|birthday|greeting|christmas|easter|valentine'?s?|thank[- ]you|wedding|anniversary|invitation|get[- ]well|phone|mobile|i?phone|desktop|laptop|computer|lock ?screen|screen|book|novel|album|record|concert|movie|film|travel|event|festival|theat(?:re|er)|app|web ?site|channel|team|company|business|seamless|repeating|tileable|fabric|textile|die[- ]cut)";
/**
 * Each pattern is anchored to the start, after an optional request and article, so "a man holding
 * a poster" is not taken for a poster. The closing lookahead rejects longer words, and "map" needs
 * " of" after it, which is left in the text. Trailing words such as "design" are swallowed with
 * the format. Without the `g` flag these objects keep no position, so both functions below can
 * share them.
 */
const FORMATS: [RegExp, ScenelessPictureFormat?][] = (
  [
    [
      '(?:logo|icon|emblem|app icon|favicon|tattoo|colou?ring page|clip ?art|(?:t-?shirt|mug|bag|tote|hoodie) (?:print|design|motif))',
      'plain',
    ],
    ['stickers?', 'sticker'],
    ['(?:pattern|wrapping paper)', 'pattern'],
    ['map(?= of)', 'map'],
    ['(?:stained[- ]glass(?: windows?| panel)?|church windows?)', 'glass'],
    ['(?:wallpaper|poster|flyer|invitation|leaflet|(?:post)?card|cover|banner|profile picture|billboard|screensaver)'],
  ] as [string, ScenelessPictureFormat?][]
).map(([words, sheet]) => [
  new RegExp(
    `^\\s*(?:(?:please )?(?:draw|make|create|paint|design)(?: me)? |i (?:want|need|would like) )?(?:an? |the |my |our )?(?:${KINDS},? ){0,4}${words}(?: (?:idea|design|art|illustration|background))?(?![\\w-])`,
    'i',
  ),
  sheet,
]);

/**
 * Returns the literal opening words that name the format and its purpose, or an empty string. "A
 * logo for a bakery with a cup" gives "A logo for a bakery". Slicing by the length of the format
 * works because the patterns are anchored to the start.
 */
export function findPictureFormat(prompt: string) {
  const format = FORMATS.map(([words]) => words.exec(prompt)?.[0]).find(Boolean) ?? '';
  const [purpose = ''] = format
    ? (/^ (?:for|für|para|pour) (?:(?! (?:with|featuring|showing|mit|con|avec)\b)[^,.;:"“(])*/i.exec(
        prompt.slice(format.length),
      ) ?? [])
    : [];
  return format + purpose;
}

/**
 * After "so", one of these subjects and a verb such as "can" mark a purpose. The cut then runs
 * across commas to the next full stop or semicolon.
 */
const PEOPLE = 'i|we|you|he|she|it|they|people|everyone';
/** Phrases that name the purpose or the recipient of the picture; they are not drawn. */
export const purposes = [
  /\b(?:as an? (?:gift|present) )?for (?:my|our)\b(?:(?!\b(?:with|of|about|showing|in|on|at|featuring|called|named)\b)[^,.;:!?"“(])*/gi,
  new RegExp(`\\bso(?: that)? (?:${PEOPLE}) (?:can|could|have|has|will|know|don't)\\b[^.;]*`, 'gi'),
  /(?<=\b(?:illustration|picture|drawing|image|painting|artwork|scene) )(?:for|from) (?:an?|the) (?:[\w'’-]{2,14} ){0,2}(?:novel|book|story|comic|magazine|album|game|film|movie)\b/gi,
  /\bleav(?:e|ing) (?:me |us |some |enough |a (?:little|bit of) |plenty of )?(?:empty |blank )?(?:room|space)\b[^.;!?]*/gi,
  /\b(?:he|she|they|who)(?:'s| is| are)? (?:turn(?:s|ing)?|will be|is|becomes) \d+(?: years old)?\b/gi,
  /\b(?:of|from|in|for) (?:my|our) (?:[\w-]+ ){0,2}?(?:novel|book|story|game|film|movie|comic|campaign|series|screenplay)\b/gi,
];
/**
 * The exact views come first: in "a knight seen from behind on a horse" just "seen from behind"
 * goes and the horse stays. The open-ended rule further down would cut everything up to the next
 * punctuation mark.
 */
const ASIDES = [
  /\b(?:seen|viewed|photographed|shot) from (?:behind|the (?:back|side|front))\b/gi,
  ...purposes,
  /\b(?:seen|viewed|photographed|shot) (?:from|through)\b[^,.;]*/gi,
  // Comparisons are not drawn, as in "a wave as tall as a tower".
  /\bas (?:tall|big|large|high|small|tiny|long|wide|old|bright|white|black|red|blue|thin|strong) as (?:(?:an?|the|my|his|her) )?[\w-]+/gi,
];

const CLUB =
  /\bfor (?:an?|the|our|my) (?:[\w&-]{1,20} ){0,5}(?:club|company|band|shop|store|team|school|business|brand)\b/gi;

const SIGNS: [RegExp, string][] = [
  [/\bbak(?:ery|er)\b/, 'croissant'],
  [/\b(?:coffee|cafe|café|tea ?(?:room|house))\b/, 'cup'],
  [/\b(?:florist|flower|garden\w*)\b/, 'sunflower'],
  [/\b(?:barber|hair\w*|tailor\w*)\b/, 'scissors'],
  [/\b(?:restaurant|diner|catering|bistro)\b/, 'cutlery'],
  [/\b(?:gym|fitness)\b/, 'dumbbell'],
  [/\b(?:photo\w*)\b/, 'camera'],
  [/\b(?:book ?(?:shop|store|club)|librar\w+|publisher)\b/, 'book'],
  [/\b(?:brewery|pub|bar)\b/, 'beer'],
  [/\b(?:music|band|record)\b/, 'notes'],
  [/\b(?:pets?|vet\w*|kennel)\b/, 'dog'],
  [/\b(?:toy\w*)\b/, 'teddybear'],
  [/\b(?:carpent\w+|hardware|repair|builder|construction)\b/, 'hammer'],
  [/\b(?:travel|airline)\b/, 'airplane'],
  [/\b(?:sail\w*|yacht|marina)\b/, 'anchor'],
  [/\b(?:farm|dairy)\b/, 'cow'],
  [/\b(?:school|kindergarten|stationery)\b/, 'pencil'],
];

/**
 * The patterns are matched against the whole cleaned text, not a part of it. The outer group is
 * needed because `^` and `$` are put around the source, and without it they would bind to the
 * first and last alternative.
 */
const SCENES_BY_FEELING: [RegExp, string][] = [
  [
    /(?:loneliness|solitude|being alone|isolation|missing someone)/,
    'a sad person sitting on a bench at night in a park',
  ],
  [/(?:sadness|grief|sorrow|heartbreak|melancholy|depression)/, 'a sad person sitting on a bench in the rain'],
  [/(?:happiness|joy|bliss)/, 'a laughing child dancing in a meadow on a sunny day with balloons'],
  [/(?:freedom|liberty)/, 'an eagle flying over mountains at dawn'],
  [/(?:fear|dread|anxiety)/, 'a frightened child holding a lantern in a dark forest at night'],
  [/(?:love|tenderness)/, 'a man and a woman dancing at sunset by the lake'],
  [/(?:hope|optimism)/, 'a child holding a lantern in a field at dawn'],
  [/(?:peace|calm|serenity|silence)/, 'a rowboat on a lake at dawn in mist'],
  [/(?:friendship)/, 'two children sitting on a bench in a meadow'],
  [/(?:courage|bravery)/, 'a girl fighting a dragon'],
];

/**
 * Anchored to the start but open at the end, so "draw me something cheerful" passes and its
 * remaining words decide the mood.
 */
const VAGUE =
  /^\W*(?:(?:please|just|draw|make|paint|show|me|a picture of|i want)\s+)*(?:something|anything|whatever|surprise me|(?:the|a|that) (?:feeling|mood))\b/i;
/**
 * Word stems in order of priority: "warm colours" meets the colour row before the cosy one. The
 * last row accepts any character, so a vague prompt gets a scene even if no mood is named.
 */
const MOODS: [RegExp, string][] = [
  [
    /sunday (?:evening|night)|monday|school tomorrow|homework|exams?/i,
    'a sad boy sitting at a desk with a book in a bedroom at dusk',
  ],
  [/happ|cheer|joy|fun|colou?r|bright|birthday/i, 'a laughing girl holding balloons in a meadow on a sunny day'],
  [/co[sz]y|warm|comfort|home/i, 'a cat sleeping on an armchair in a livingroom at dusk'],
  [/sad|lonel|miss|blue|tired/i, 'a sad person sitting on a bench in the rain'],
  [/calm|peace|quiet|relax|still|sooth/i, 'a rowboat on a lake at dawn in mist'],
  [/scary|spooky|creepy|dark|horror/i, 'a ghost in a dark forest at night'],
  [/summer|holiday|vacation|beach/i, 'a sandcastle and a ball on a beach on a sunny day'],
  [/christmas|winter|snow/i, 'a snowman and a christmastree in the snow'],
  [/romantic|love/i, 'a man and a woman dancing at sunset by the lake'],
  [/autumn|october/i, 'a fox on a path in an autumn forest'],
  [/./, 'a unicorn in a forest at night with fireflies'],
];
/**
 * Takes the scene for the first matching mood and moves it to a place from the prompt, if the last
 * word of an "in the ..." phrase is in `placeByWord`. If "garden" is, "something cheerful in the
 * garden" gives "a laughing girl holding balloons in the garden".
 */
function chooseMoodScene(prompt: string) {
  const shown = MOODS.find(([words]) => words.test(prompt))![1];
  const where = [
    ...prompt.matchAll(/\b(?:in|on|at|under|by) (?:an?|the|my|our) (?:[\w-]{2,14} ){0,2}([\w-]{2,14})/gi),
  ].find(([, place]) => placeByWord.has(place!.toLowerCase()));
  // Cuts the ready-made scene at its first place phrase, so "a sad person sitting on a bench in
  // the rain" keeps just "a sad person sitting" before the new place.
  const [what] = shown.split(/ (?:in|on|at) (?:an?|the) /);
  return where ? `${what} ${where[0]}` : shown;
}

const LOVED =
  /\b(?:who|that|she|he|they) (?:really |just |always )?(?:loves?|likes?|adores?|is (?:crazy|mad) about|is into) ([^,.;]+)/i;
/**
 * Tested on the full prompt, because "birthday" in "a birthday card" is part of the format and has
 * already left the scene.
 */
const OCCASIONS: [RegExp, string][] = [
  [/birthday/i, 'a cake and balloons'],
  [/wedding|anniversary|valentine/i, 'a bouquet'],
  [/christmas/i, 'a christmastree'],
  [/thank|get[- ]well|greeting/i, 'a bouquet'],
];

const MONTHS =
  'jan(?:uary)?|feb(?:ruary)?|march|april|may|june|july|aug(?:ust)?|sept(?:ember)?|oct(?:ober)?|nov(?:ember)?|dec(?:ember)?';
/**
 * A month counts as a date only with a day beside it, as in "3rd of June" or "May 12"; "in May"
 * stays in the scene.
 */
const DATE = new RegExp(
  `\\b(?:\\d{1,2}(?:st|nd|rd|th)? (?:of )?(?:${MONTHS})|(?:${MONTHS}) \\d{1,2}(?:st|nd|rd|th)?)\\b`,
  'i',
);
/**
 * Captured as the first group of `QUOTED`, which shows whether a quotation was announced as
 * lettering. It is removed together with the quotation.
 */
const LEADS =
  '(?:(?:with |and )?(?:the |a )?(?:text|words?|title|caption|slogan|message|inscription|name|lettering)|(?:that |which )?(?:says|saying|reads|reading)|(?:called|named|titled|entitled))\\s*:?\\s*';
const QUOTED = new RegExp(`(${LEADS})?["“„«]([^"“”„»]{1,60})["”“»]`, 'gi');
/**
 * Case matters here: the name must begin with a capital, and goes on through capitals and small
 * linking words. "A café called Blue Moon near the sea" gives "Blue Moon".
 */
const CALLED = /\b(?:called|named|titled)\s+(\p{Lu}[\p{L}'’]*(?:\s+(?:&|and|of|the|\p{Lu}[\p{L}'’]*))*)/u;

/**
 * The "made of" pattern skips these, so "a castle made of ice" stays in the scene while "a house
 * made of books" is cut.
 */
const MATERIALS =
  'ice|glass|crystal|water|gold|fire|lava|flames|stone|metal|steel|iron|silver|wood|chocolate|mud|leather|clouds?|snow|paper|bones?|marble|smoke|mist|fog|shadows?|steam|vapou?r|sand|gingerbread';
/** Such as "a house made of books". */
const UNDRAWABLE_COMBINATIONS: RegExp[] = [
  new RegExp(
    `\\b(?:(?:that|which|who) )?(?:(?:is|are) )?(?:made|built|built up|constructed|woven|knitted)(?: entirely| completely| only)?(?: out)? (?:of|from) (?!(?:${MATERIALS})\\b)(?:old |colou?rful |many |an? )?([\\w-]+)`,
    'i',
  ),
  /\b(?:(?:that|which|who) )?(?:(?:is|are) )?(?:(?:shaped|built|made|carved|designed|cut|folded) (?:like|to look like|into)|in the (?:shape|form) of|looks? (?:just |exactly )?like|looking like|resembling|secretly) (?:(?:an?|the|his|her) )?([\w-]+)/i,
  /\bon (chicken|bird|spider) (?:legs|feet)\b/i,
  /\bhalf[- ][\w]+,?(?: and)? half[- ]([\w]+)/i,
  /\bwith the (?:head|body|face|wings|legs|tail|shell) of an? ([\w-]+)/i,
  /\bwith an? ([\w-]+) (?:for|as|instead of) (?:an?|his|her|its|the) (?:head|face|body|nose|hair|legs?|arms?|hands?)\b/i,
];
/**
 * The third group is what the thing turns into; the first tells a contrast such as "but" from a
 * plain "and" or a comma.
 */
const TWIST =
  /(?:,|\b(but|and|where|except)) the ([\w-]+) (?:is|are) (?:actually |really )?(?:made of )?(?:an? |the )?([\w-]+)\b/i;
const BONES = /\b([\w-]+) skeletons?\b/i;

/**
 * Finds one impossible combination and returns its phrase, the scene without it and whether it is
 * the main subject, or undefined if there is none. The listed patterns take precedence over a
 * twist, and a twist over a skeleton, wherever they stand in the text.
 */
function removeCombinations(scene: string, drawnAs: (word: string) => string | undefined) {
  // People and colours don't count as things here, so "the sky is green" is no twist.
  const isThing = (word = '') =>
    ![undefined, 'person'].includes(drawnAs(word.toLowerCase())) && !colourByWord.has(word);
  // "Made" or "built" is enough even if the material is unknown to `drawnAs`; the other patterns
  // need a drawable thing in their first group.
  const both = UNDRAWABLE_COMBINATIONS.map(words => words.exec(scene)).find(
    found => found && (isThing(found[1]) || /made|built/.test(found[0])),
  );
  const twist = TWIST.exec(scene);
  const bones = BONES.exec(scene);
  const found = both ?? (isThing(twist?.[3]) ? twist : isThing(bones?.[1]) ? bones : undefined);
  if (!found) return undefined;
  const before = scene.slice(0, found.index);
  // The clause begins after the last punctuation mark before the match. In "a beach, a house made
  // of books" that is 9; without a mark the added 0 is used.
  const start = Math.max(...[...before.matchAll(/[,.;:]\s*/g)].map(cut => cut.index + cut[0].length), 0);
  const lead = before.slice(start);
  // The combination is the main subject if its clause opens the scene and no linking word precedes
  // it. "A house made of books" qualifies; "a queen on a throne made of roots" doesn't, because of
  // "on".
  const isFirst = !before.slice(0, start).trim() && !/\b(?:with|holding|wearing|and|on|in|one|some)\b/i.test(lead);
  // "A forest, but the trees are books" is reported as "the trees as books". A contrast makes it
  // the main point, while "and" or a bare comma makes it a side matter.
  if (found === twist) {
    const phrase = found[0]
      .replace(/^(?:,|but|and|where|except)\s*/i, '')
      .replace(/ (?:is|are) (?:actually |really )?(?:made of )?/i, ' as ');
    return {
      phrase,
      isMain: Boolean(found[1] && found[1] !== 'and'),
      rest: `${before},${scene.slice(found.index + found[0].length)}`,
    };
  }
  // A clause starting with "one" or "some" has no noun to keep, so it goes as a whole: "three
  // cats, one with the head of a fish" leaves the cats.
  const isOwn = /^\s*(?:one|some)\b/i.test(lead);
  const clause = isFirst || isOwn ? start : found.index;
  // The message names the whole combination, such as "throne made of roots" in "a queen on a throne made of roots".
  const noun =
    /(?<![\w-])(?:[\w-]+ ){1,2}$/.exec(lead.replace(/^.*\b(?:an?|the|with|and|on|in|his|her)\b/i, ''))?.[0] ?? '';
  const end = found.index + found[0].length;
  const from = isFirst || isOwn ? clause : found.index - noun.length;
  return {
    phrase: scene.slice(from, end).trim(),
    isMain: isFirst,
    rest: `${scene.slice(0, isFirst ? found.index : clause)} ${scene.slice(end)}`,
  };
}

/**
 * Extra words are taken into the name until a preposition or "and" follows, so "the inside of a
 * blue whale at night" captures "blue whale".
 */
const INSIDE =
  /\b(?:the )?(?:inside|interior|belly|stomach) of (?:an?|the|my|our) ([\w-]+(?: (?!under|with|in|at|on|and|by|of|full|during)[\w-]+)*)/i;
const ROOMS =
  /\b(?:house|castle|church|ship|train|cave|room|shop|barn|tent|car|bus|palace|temple|spaceship|tower|cabin|home|cottage|mall)$/i;
const UPSIDE_DOWN = /\b(?:\w+ )?(?:hang(?:s|ing)? |stand(?:s|ing)? |built )?upside[- ]down\b/i;

const ROOF = /\bon (?:the|its) roof\b/i;
/**
 * Replaces "the roof" with the first vehicle or building named before it: "a van with a canoe on
 * the roof" becomes "a van with a canoe on the van". If there is no roof or no such word, the
 * scene comes back unchanged.
 */
function roofed(scene: string) {
  const at = scene.search(ROOF);
  const [vehicle] =
    scene
      .slice(0, Math.max(0, at))
      .match(
        /\b(?:van|car|bus|truck|taxi|camper|tram|train|jeep|storefront|cottage|cabin|house|hut|castle|church|barn)\b/i,
      ) ?? [];
  return vehicle ? scene.replace(ROOF, () => `on the ${vehicle}`) : scene;
}

const DETAIL =
  /\b(?:extreme |macro )?close[- ]?ups? (?:shot )?(?:of|on) (?:the |an? |his |her |their )?(?:\w+ )?(?:hands?|eyes?|feet|foot|mouth|lips|ears?|paws?|fingers?)\b/i;

const LAP =
  /\bwith (an? [\w-]{2,20}(?: [\w-]{2,20})?) (?:on|in) (?:his|her|their|my|the) (?:lap|knees|arms?|hands?|chest|belly|stomach|shoulders?)\b/gi;
const THROUGH = /\b(?:through|outside|out of|behind) (?:the|a|his|her|their) window\b/i;

/** `isNoun` returns whether a word names a visible thing; `drawnAs` returns the drawing for a word. */
export function splitContentAndFormat(
  said: string,
  isNoun: (word: string) => boolean,
  drawnAs: (word: string) => string | undefined,
): SeparatedPrompt {
  // Wider than the check of the same name in `removeCombinations`: a person counts as a thing
  // here.
  const isThing = (word: string) => drawnAs(word) !== undefined;
  const strange: string[] = [];
  // The format patterns look at the start of the text, so "something for my" must go before
  // "birthday card" can be recognised.
  const prompt = said.replace(
    /^\s*(?:something|anything|a picture|an image|a design) for (?:an?|my|our|the) (?=(?:[\w-]+ )?(?:invitation|card|poster|wallpaper|cover|logo|flyer)\b)/i,
    '',
  );
  const format = FORMATS.find(([words]) => words.test(prompt));
  const sheet = format?.[1];
  const lines: string[] = [];
  // In a named format any quotation is lettering; otherwise it must be announced, as by "saying".
  // The comma left behind keeps the neighbouring words in separate clauses.
  let scene = prompt.replace(QUOTED, (match: string, lead: string | undefined, line: string) => {
    if (!format && !lead) return match;
    lines.push(line.trim());
    return ',';
  });
  if (format) {
    scene = scene.replace(format[0], ' ');
    // A name after "called" is used as lettering just when nothing was quoted.
    if (!lines.length)
      scene = scene.replace(CALLED, (_, line: string) => {
        lines.push(line);
        return ',';
      });
    const date = DATE.exec(scene)?.[0];
    if (date) {
      scene = scene.replace(date, () => '');
      // The date leaves the scene in either case, but is printed only beside other lettering.
      if (lines.length) lines.push(date);
    }
    const [, purpose = ''] = /^\s*for ((?:(?! (?:with|featuring|showing)\b)[^,.;:])*)/i.exec(scene) ?? [];
    if (sheet === 'plain' || sheet === 'sticker') {
      const words = purpose.toLowerCase().replace(/\b(?:shop|store|company|business|club|service|repair)s?\b/g, '');
      // Tells whether the purpose can be drawn itself, as a dog for a dog club. Books, coffee,
      // flowers, toys and pets are excepted, so that `SIGNS` decides for them.
      const isSeen = words.split(/[^\p{L}]+/u).some(isThing) && !/\b(?:book|coffee|flower|toy|pet)\b/.test(words);
      const sign = SIGNS.find(([kind]) => kind.test(purpose.toLowerCase()))?.[1];
      const isSaid = scene
        .replace(purpose, '')
        .toLowerCase()
        .split(/[^\p{L}]+/u)
        .some(isThing);
      // If the rest of the scene already names something drawable, the purpose is dropped.
      // Otherwise its own words are used, or else the sign: if "bakery" can't be drawn, "a logo
      // for a bakery" leaves "a croissant"-like content in the form of the bare word "croissant".
      if (purpose)
        scene = scene.replace(purpose, () => (isSaid ? '' : isSeen ? words : (sign ?? ''))).replace(/^\s*for /i, '');
      scene = scene.replace(CLUB, ' ');
    } else
      scene = scene
        .replace(/^\s*for (?:[\w'’]{1,20} ){0,3}(?:books?|novels?|stor(?:y|ies)|albums?|magazines?)\b/i, ' ')
        .replace(/\bfor (?:an?|the)\b(?:(?!\b(?:with|of|showing)\b)[^,.;:])*/gi, ' ');
  }
  const loved = format && LOVED.exec(prompt)?.[1];
  // Added behind a comma before the asides are cut. In "a card for my mum who loves horses" the
  // cut from "for my" stops at that comma, so the horses remain.
  if (loved) scene += `, ${loved}`;
  scene = scene.replace(LAP, (_, thing: string) => `holding ${thing}`);
  for (const purpose of ASIDES) scene = scene.replace(purpose, ' ');
  // A function and not a value, since the scene changes between its calls.
  const isEmpty = () => !scene.split(/[^\p{L}]+/u).some(word => isNoun(word.toLowerCase()));
  const occasion = format && !lines.length && OCCASIONS.find(([words]) => words.test(prompt))?.[1];
  const [, goal] = /\bfor (?:an? |the )?([\w ]+)/i.exec(prompt) ?? [];
  if (format && isEmpty()) {
    // Fills a scene that has no noun left: first the moon as sole goal, then the occasion, then
    // the words after "for".
    if (/^moon$/i.test(goal?.trim() ?? '')) scene += ', a rocket on the moonscape';
    else if (occasion) scene += `, ${occasion}`;
    else if (!lines.length && goal?.split(' ').some(word => isNoun(word.toLowerCase()))) scene += `, ${goal}`;
  }
  // As a last resort the nouns of the lettering become the picture, in reverse order: if both are
  // nouns, "Cat Sun" gives "a sun and a cat".
  if (format && !scene.split(/[^\p{L}]+/u).some(word => isNoun(word.toLowerCase())))
    scene += `, ${lines
      .flatMap(line => line.toLowerCase().split(/[^\p{L}]+/u))
      .filter(isNoun)
      .reverse()
      .map(word => `a ${word}`)
      .join(' and ')}`;
  // Strips framing words and punctuation, so "A picture of loneliness." is reduced to "loneliness"
  // for the whole-text comparison below.
  const felt = scene
    .slice(0, 80)
    .toLowerCase()
    .replace(/\b(?:what|the feeling of|a picture of|looks? like|feels? like)\b/g, ' ')
    .replace(/[^\p{L}]+/gu, ' ')
    .trim();
  const shown = SCENES_BY_FEELING.find(([words]) => new RegExp(`^${words.source}$`).test(felt));
  if (shown) return { scene: shown[1], sheet, lines, strange, isFelt: true };
  // A vague opening counts only if nothing drawable follows; "something with a dog" goes on as an
  // ordinary scene if the dog can be drawn.
  if (
    VAGUE.test(scene) &&
    !scene
      .toLowerCase()
      .split(/[^\p{L}]+/u)
      .some(isThing)
  )
    return { scene: chooseMoodScene(scene), sheet, lines, strange, isFelt: true };
  // Beside a chessboard these words mean pieces: "two knights on a chessboard" becomes "two chess
  // pieces on a chessboard".
  if (/\bchess ?board/i.test(scene))
    scene = scene.replace(/\b(?:king|queen|knight|bishop|rook|pawn)(s?)\b/gi, 'chess piece$1');
  const inside = INSIDE.exec(scene);
  const within = inside?.[1]?.toLowerCase() ?? '';
  // Rooms, vehicles and known places have an interior that can be a scene. For anything else, such
  // as a whale, the inside is returned as the strange main subject.
  if (inside && !ROOMS.test(within) && !placeByWord.has(within.split(' ').at(-1)!))
    return { scene, strange: [`the inside of a ${within}`], isMainStrange: true };
  if (UPSIDE_DOWN.test(scene) && !/\b(?:reading|holding|wearing)\b/i.test(scene))
    return { scene, strange: ['anything upside down'], isMainStrange: true };
  const detail = DETAIL.exec(scene)?.[0];
  if (detail) {
    strange.push(detail);
    scene = scene.replace(detail, () => ' ');
    // With a noun left, the picture goes ahead without the close-up; otherwise the close-up was
    // the subject.
    if (!isEmpty()) return { scene, sheet, ...(lines.length && { lines }), strange };
    return { scene, strange, isMainStrange: true };
  }
  const both = removeCombinations(scene, drawnAs);
  if (both?.isMain) return { scene: both.rest, sheet, strange: [both.phrase], isMainStrange: true };
  if (both) {
    strange.push(both.phrase);
    scene = both.rest;
  }
  const full = /\b([\w-]+) full of [^,.;]+/i.exec(scene);
  // A container that is neither a noun nor a place is cut with its contents, unless it opens the
  // scene.
  if (full && !isNoun(full[1]!.toLowerCase()) && !placeByWord.has(full[1]!.toLowerCase()) && full.index > 0) {
    strange.push(full[0]);
    scene = scene.replace(full[0], () => ' ');
  }
  const view = THROUGH.exec(scene);
  // With furniture or a room named, the view is indoors. The first noun after the window is
  // reported as "... outside", and the text from the window onwards gives way to a living room.
  if (view && /\b(?:desk|table|bed|sofa|couch|armchair|kitchen|room)\b/i.test(scene)) {
    const rest = scene.slice(view.index + view[0].length);
    const sight = rest.match(/[\p{L}-]+/gu)?.find(isNoun);
    if (sight) strange.push(`${sight.toLowerCase()} outside`);
    scene = `${scene.slice(0, view.index)}, in a livingroom`;
  }
  return { scene: roofed(scene), sheet, ...(lines.length && { lines }), strange };
}
