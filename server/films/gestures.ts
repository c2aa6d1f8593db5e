/*
 * Rewrites a told scene so that feelings, reasons and figures of speech become things that can be
 * seen. asSeen is the way in: the text passes through snug, atUs and faced, then through the pairs
 * in SEEN, and at last through a few replacements that need a look at the word lists. The order
 * matters, because later patterns look for words that earlier ones write, such as "cries" or
 * "smiles proudly". Text that matches no pattern passes through these steps as it was.
 */
import { people } from '../drawing/words';
import { retold } from '../language/filled';
import { bases, byOneOf } from '../language/inflect';
import { snug } from './snug';
import { forms } from './verbs';

/** What people do to each other, to themselves and with their faces, by what is to be seen of it. */

const WHO = "(?:an?|the|his|her|my|their|your) (?:[\\p{L}'’-]{2,14} ){0,2}?[\\p{L}-]{2,14}";
/**
 * Any number of these words in a row, also none. Each takes its space along, so whatever follows
 * in a pattern must start directly with the next word.
 */
const VERY =
  '(?:(?:a (?:bit|little)|so|very|really|rather|extremely|suddenly|completely|totally|all|visibly|clearly|slightly) )*';
/**
 * Looks ahead without taking anything, so the comma or the "and" stays in the text. It also keeps
 * adjectives before a noun out: "looks sad." matches, "looks sad eyes" does not.
 */
const END = '(?=$|[,.;!]| (?:and|while|as|when|but|because|at|in|on|about|that|of|by|lol)\\b)';

/** "Looks embarrassed", "is so tired": the face says it. */
const FACES: readonly (readonly [how: string, seen: string])[] = [
  ['embarrassed|shy|bashful|flustered|awkward', 'smiles shyly'],
  ['ashamed|guilty|sorry', 'sighs guiltily'],
  ['confused|puzzled|baffled|lost|unsure', 'thinks puzzledly'],
  ['nervous|anxious|uneasy|worried|concerned', 'sighs'],
  ['scared|afraid|frightened', 'gasps'],
  ['terrified|horrified', 'gasps terrifiedly'],
  ['shocked|surprised|startled|stunned|pale|as white as a sheet', 'gasps speechlessly'],
  ['sad|upset|heartbroken|devastated|disappointed', 'cries'],
  ['happy|glad|excited|delighted|pleased|relieved|innocent|flattered', 'smiles'],
  ['proud', 'smiles proudly'],
  ['in love', 'smiles lovingly'],
  ['furious|livid|enraged', 'scowls furiously'],
  ['disgusted|grossed out', 'scowls disgustedly'],
  ['angry|mad|annoyed|jealous', 'scowls'],
  ['tired|exhausted|sleepy|bored', 'yawns'],
];

/**
 * The one who feels stands in a lookbehind and is therefore kept: "She looks very sad." becomes
 * "She cries." For "is" the rule is stricter, since it follows so many words: before it must stand
 * he or she, a word with a, an, the or my, or a single word that opens the sentence. So "the boy
 * is sad" becomes "the boy cries", while "his brother is sad" stays. `how` goes into the pattern
 * as it is, with its bars as alternatives.
 */
const felt = (how: string, seen: string): [RegExp, string] => [
  new RegExp(
    `(?<=\\b(?:he|she|[\\p{L}-]{3,14}) )(?:looks?|seems?|feels?|goes|turns|(?<=\\b(?:he|she|(?:an?|the|my) [\\p{L}-]{3,14}) |(?:^|[.;!] )[\\p{L}-]{3,14} )is) ${VERY}(?:${how})${END}`,
    'giu',
  ),
  seen,
];

/** "Her face falls", "his jaw drops": nothing falls off. */
const FALLEN: readonly (readonly [RegExp, string])[] = [
  [/\b(his|her) (?:face|smile) (?:falls|drops|fades|crumples|vanishes|disappears|darkens)\b/giu, 'cries'],
  [/\b(his|her) (?:jaw|mouth) (?:drops|falls)(?: open| to the floor)?\b/giu, 'gasps'],
  [/\b(his|her) eyes (?:widen|go wide|get big|bulge)\b/giu, 'gasps'],
  [/\b(his|her) face (?:lights up|brightens)\b/giu, 'smiles'],
];
/**
 * The owner of the face becomes the one who acts, because the whole phrase is replaced: "Her jaw
 * drops open" turns into "she gasps". The new word is in small letters, even where a sentence
 * begins.
 */
const faced = (told: string) =>
  FALLEN.reduce(
    (text, [said, seen]) => text.replace(said, (_, whose: string) => `${/^his$/i.test(whose) ? 'he' : 'she'} ${seen}`),
    told,
  );

/**
 * Pairs of what is said and what is put in its place; $1 and the like bring back captured words.
 * What has to stay but decides whether a pair applies stands in a lookahead or lookbehind.
 * Replacements keep the spaces they took: a pattern that ends in a space needs one at the end of
 * its replacement too, or two words would grow together. Patterns with \p need the u flag. The
 * rows made from FACES come near the end, and the list serves twice: for "looks embarrassed" and
 * for "A soldier, embarrassed, waves", where the word is dropped and what he does remains.
 */
const SEEN: readonly (readonly [RegExp, string])[] = [
  // What a face does.
  [/\bglares at\b/giu, 'stares sternly at'],
  [/\bglare at\b/giu, 'stare sternly at'],
  [/\bglaring at\b/giu, 'staring sternly at'],
  [/\b(?:crosses|folds) (?:his|her|their) arms\b/giu, 'armfolds'],
  [/\b(?:crossing|folding) (?:his|her|their) arms\b/giu, 'armfolding'],
  [/\b(?:(?:suddenly )?(?:has|gets) an? (?:\p{L}+ )?idea)\b/giu, 'ideates'],
  [/\b(?:remembers|misses|imagines|daydreams (?:of|about)) (?=(?:an?|the|his|her|their) )/giu, 'thinks about '],
  [/\bthink(s|ing)? of (?=(?:an?|the|his|her|their|my) )/giu, 'think$1 about '],
  [/\brolls? (?:his|her|its|their|my) eyes\b/giu, 'sighs boredly'],
  [/\brolling (?:his|her|its|their|my) eyes\b/giu, 'sighing boredly'],
  [
    /\b(?:pulls?|makes?) (?:an? |the )?(?:(?:disgusted|funny|silly|weird|grumpy|sour|angry|stupid) )?faces?\b(?=$|[.,;!]| (?:at|and|in|when|because) )/giu,
    'scowls disgustedly',
  ],
  [/\bgrimac(?:es|ing)\b/giu, 'scowls disgustedly'],
  [/\bsticks? (?:out (?:his|her|its|their) tongue|(?:his|her|its|their) tongue out)\b/giu, 'grins teasingly'],
  [/\bbites? (?:on )?(?:his|her|their) (?:lower |bottom )?lips?\b/giu, 'sighs nervously'],
  [/\btilts? (?:his|her|its|their) head(?: to (?:the|one) side)?\b/giu, 'wonders'],
  [/\bshakes (?:his|her|its|their) heads?\b/giu, 'denies it'],
  [/\bshaking (?:his|her|its|their) heads?\b/giu, 'denying it'],
  [
    /\b(?:confess|profess|declar)(?:es|ing)? (?:his|her|their) (?:undying |secret )?(?:love|feelings) (?:to|for)\b/giu,
    'speaks lovingly to',
  ],
  // Whom somebody tells something is seen, and not what that is.
  [
    /\btell(s|ing)? ((?:an?|the|his|her|their|my) (?:[\p{L}-]{2,12} )?[\p{L}-]{3,14}?|him|her|them|me) (?:an?|the|his|her|some|about) (?:[\p{L}-]{2,12} ){0,2}(?:news|truth|story|stories|secret|joke|lie|plan|diagnosis|results?|rumou?r|gossip|legend|tale)s?\b/giu,
    'speaks to $2',
  ],
  [/\b(behind|with|holding) an? (?:paper |hand |silk |folding )?fan\b(?! of)/giu, '$1 a handfan'],
  [
    /\bfan(?:s|ning) (?=(?:an?|the|his|her) (?:[\p{L}-]{2,12} )?(?:[\p{L}-]{3,14})\b|him\b|her\b)/giu,
    'holds a handfan beside ',
  ],
  // Nobody sees what it is like.
  [
    /(?<=\b\p{L}{2,14} (?:at|to|with|on|around|past|like|into) [^,.;]{2,40}) like (?:he|she|it|they)(?:['’]s| is| are| was| were| has| had| owns?| means?| wants?)\b[^,.;]*/giu,
    '',
  ],
  // A face that doesn't smile has to be seen.
  [
    /,? (?:but |and )?(?:(?:is )?not (?:even )?smiling|unsmiling|without (?:a smile|smiling))(?=$|[.,;!]| (?:in|on|at|while)\b)/gi,
    ' and sighs',
  ],
  // It is seen from what flies away then.
  [
    /\blets? go(?: of (?:it|them))?(?=,? and (?:the|his|her|its|their) [\p{L}-]{3,14} (?:flies|floats|drifts|rises|fly|float|drift)\b)/giu,
    'looks up',
  ],
  // "Holding hands look up": they do, and one has the hand of the other.
  [
    /,? (?:(?:who are|are) )?holding hands,? (?!(?:on|in|at|by|along|under|through|and|while|as|beside|near|during) )(\p{L}{3,12}\b[^,.;!]{0,50}?)(?=$|[,.;!]| (?:and|while|as|then) )/giu,
    ' $1 hand in hand',
  ],
  // Up, whoever or whatever does it.
  [
    /\b(?:gets?|is|are|getting|being) (?:lifted|carried|pulled|swept|blown|picked|hoisted) (?:right |straight |high )?(?:up(?! by)|off (?:the ground|his feet|her feet|their feet)|(?:up )?into the (?:air|sky))(?: by the (?:wind|storm|kite|balloons?))?/giu,
    'flies up into the sky',
  ],
  // "Half of his sandwich": of that.
  [
    /\b(?:half|most|the rest|the last|a bit|a bite|a piece|some) of (?=(?:his|her|their|my|its) [\p{L}-]{3,14}\b)/giu,
    '',
  ],
  [/\bhalf (?=(?:his|her|their|my|its|an?|the) [\p{L}-]{3,14}\b)/giu, ''],
  // Whoever is on the phone speaks with it.
  [/\b(?:is |are )?(?:busy |still )?on (?:the|his|her) phone\b(?! (?:table|screen))/giu, 'speaks with a phone'],
  [
    /\b(?:sees|notices|spots) (?=(?:an?|the|his) (?:[\p{L}-]{2,12} )?shadow\b)([^,.;]{3,40})/giu,
    'turns around and $1 grows',
  ],
  // It is seen in their faces.
  [/,? with (?:(?:his|her|their) )?(?:wide |big )?open (?:mouths?|eyes)\b/giu, ''],
  // "Having a staring contest": they stare at each other.
  [
    /\b(?:hav(?:e|ing)|has|in the middle of) an? star(?:e|ing) (?:contest|competition|match|battle)\b/giu,
    'staring at each other',
  ],
  [/\b(?:hav(?:e|ing)|has) an? ((?:\p{L}{2,10} )?\p{L}{2,12}ing) (?:contest|competition|match|battle)\b/giu, '$1'],
  [
    /\bwip(?:es?|ing) (?:away )?(?:the |her |his )?tears? (?:off|from) ((?:an?|the|his|her|my) [\p{L}-]{3,14})['’]?s (?:face|cheeks?|eyes?)\b/giu,
    'strokes $1',
  ],
  [/\bwip(?:es?|ing) (?:away )?(?:his|her|the) (?:own )?tears?(?: away)?\b/giu, 'cries'],
  // "Puts a plaster on her teddy"
  [
    /\b(?:put|stick|place|lay)(?:s|ting|ing)? (?:an? |the )?(?:little |new )?(?:band-?aids?|plasters?|bandages?) (?:on|onto|over|around) /giu,
    'bandages ',
  ],
  // Under the helmet there is a woman, and not beside it.
  [
    /\b(an?|the|one) ((?:[\p{L}-]{2,12} )?[\p{L}-]{3,14}) (takes? off|removes?|lifts?|pulls? off) (?:his|her|the|their) (helmet|mask|hood|hat|visor),?(?: and| but)? (?:it is|it['’]?s|she is|she['’]?s|its) (?:actually |really |secretly )?(?:an? )?(?:young |beautiful )?(?:woman|girl|lady|she)\b/giu,
    '$1 female $2 $3 her $4 and smiles',
  ],
  // Whoever tries not to is about to.
  [/\btr(?:y|ies|ying) (?:(?:so|very|really) )?(?:hard )?not to (?:smile|laugh|grin)\b/gi, 'smiles'],
  [/\btr(?:y|ies|ying) (?:(?:so|very|really) )?(?:hard )?not to (?:cry|weep)\b/gi, 'cries'],
  [
    new RegExp(
      `\\btr(?:y|ies|ying) (?:(?:so|very|really) )?(?:hard )?not to [\\p{L}-]{2,14}(?: (?:${WHO}|anything|anyone))?${END}`,
      'giu',
    ),
    'tiptoes',
  ],
  [/\btr(?:y|ies|ying) (?:(?:so|very|really) )?hard to /gi, 'tries to '],
  [/\bt(?:ies|ying) (?:up |back )?(his|her) hair(?: up| back)?\b/gi, 'combs $1 hair'],
  [/ over ?ni(?:ght|te)\b/gi, ' at night'],
  // What somebody pretends to do is what is seen.
  [/\bpretend(?:s|ing)? to be asleep\b/gi, 'sleeps'],
  // Behind a door that shuts.
  [
    /\b(?:get|gets|getting|got|are|is) (?:accidentally )?(?:locked|trapped|shut)(?: up)? (?:in|inside) (an?|the|his|her|their) ([\w-]{2,14}(?: (?!(?:at|in|on|and|while|with|by|for|together|until|then|as|all|during|after)\b)[\w-]{2,14})?)\b/gi,
    'stand in $1 $2 and a door closes',
  ],
  [/\b(?:push|pull|slide|yank|shove|swing)(?:s|es|ing)? open (?=(?:an?|the|his|her|their) )/gi, 'opens '],
  [/(?<=\b(?:I|we|you) )(?:light|strike) (?:an?|the|one|another) (?:[\w-]{2,10} )?match\b/gi, 'pull out a litmatch'],
  [/\b(?:light|strik)(?:s|es|ing) (?:an?|the|one|his|her|another) (?:[\w-]{2,10} )?match\b/gi, 'pulls out a litmatch'],
  [
    /\bhang(?:s|ing)? (?:out|up) (?:the |her |his |their |some )?(?:(?:white|clean|wet|big|fresh) )*(?:sheets?|washing|laundry|clothes|linen)\b(?: to dry)?|\bhang(?:s|ing)? (?:the |her |his |their |some )?(?:(?:white|clean|wet|big|fresh) )*(?:sheets?|washing|laundry|clothes|linen) (?:out|up|to dry)\b/gi,
    'touches a sheetline',
  ],
  [/\b(?:keep)(?:s|ing)? (?=(?:the|his|her|an?|one) [\p{L}-]{2,14}(?:$|[,.;]| (?:and|in|for)\b))/giu, 'holds '],
  [
    new RegExp(
      `\\bsell(?:s|ing)? ((?:(?:an?|the|his|her|some|hot|fresh) )*(?:[\\p{L}-]{2,12} )?[\\p{L}-]{2,14})(?: to (${WHO}))?${END}`,
      'giu',
    ),
    'holds $1',
  ],
  [/\btap(?:es|ing) (?=(?:an?|the|his|her|some) [\p{L}-]{2,14} (?:to|on|onto)\b)/giu, 'pins '],
  [
    /\bmak(?:es?|ing) (?:(?:an?|some|the|his|her) )?((?:[\p{L}-]{2,10} )?(?:toast|pancakes?|waffles?|eggs?|omelettes?|noodles|pasta|soup|stew|popcorn|pizza))\b(?! (?:in|at) )/giu,
    'bakes $1 in the kitchen',
  ],
  [
    /\b(pick(?:s|ing)? up|find(?:s|ing)?|los(?:es|ing)|drop(?:s|ping)?) (an?|the|his|her) (?:(?:single|small|little|red|tiny) )*button\b/gi,
    '$1 $2 shirtbutton',
  ],
  [/\bforget(?:s|ting)? (?:his|her|their|the) (?:lines?|words|text|lyrics|speech)\b/gi, 'gasps'],
  [/(\bhold(?:s|ing)? out [^,.;]{3,30}) to be \p{L}{3,12}ed\b/giu, '$1'],
  [/\bgiv(es|ing) back (?=(?:an?|the|his|her) [\p{L}-]{2,14}(?:$|[,.;]| (?:and|in|on|at|while)\b))/giu, 'holds out '],
  [/\bdeal(?:s|ing)? (?:out )?(?:the |some |his |her )?cards\b/gi, 'lays cards on a desk'],
  [/\bhold(s|ing)? out (?:both |his |her |their )+(?:wrists|hands|arms)\b/gi, 'gestures'],
  [/\bnew kid\b/gi, 'boy'],
  [/\bplay(s|ing)? one (\p{L}{3,12}) together\b/giu, 'play$1 a $2'],
  [/\bconstable(s?)\b(?! \p{Lu})/gu, 'police officer$1'],
  // Why she is looked at was before.
  [/\b((?:at|to|from|with|for) (?:an?|the|his|her) [\p{L}-]{2,14}) who ha[sd] just [^,.;]{3,40}/giu, '$1'],
  [/\bstops? (?:rowing|walking|running|dancing|playing|fighting|working|writing|reading)\b/gi, 'stops'],
  [/(?<=\band then (?:they|he|she) )stop (?:and |to )?(?:just )?(?=look|stare)/gi, ''],
  // What isn't done isn't seen.
  [
    /(^|[.!] )(?:nobody|no one|no-one) (?:speaks|moves|talks|cheers|looks|cares|notices|says a word|says anything)[.!]?/gi,
    '$1',
  ],
  [/\b(?:he|she)(?: is|['’]?s) not \p{L}{2,12}ing,? (?:but )?(?=(?:he|she)\b)/giu, ''],
  [/\b(?:police|crime scene|barrier|caution) tape\b/gi, 'rope'],
  ...FACES.map(([how, seen]) => felt(how, seen)),
  // "A soldier, embarrassed, waves": what he does is seen.
  [new RegExp(`(?<=\\p{L}), ${VERY}(?:${FACES.map(([how]) => how).join('|')})(?=, \\p{L})`, 'giu'), ''],
  [/\bdo(?:es|ing)? (?:an? |some )?(?:kick ?flips?|ollies?|skateboard tricks?)\b/gi, 'jumps on a skateboard'],
];

/** "Julian and me playing": both of them do. */
const WITH_ME = /\b(\p{Lu}\p{Ll}{1,14}) and (?:me|i|myself) (\p{L}{2,12}ing)\b/gu;

/** "The wallet he stole": that was before. */
const STOLEN =
  /\b((?:the|an?|his|her) [\p{L}-]{3,14}) (?:that |which )?(?:he|she|they) (?:had |has )?(\p{L}{3,12})(?= and |[,.;]|$)/giu;
/**
 * "The wallet he stole" shrinks to "The wallet" if `bases` knows "stole" and `forms` does not. A
 * word found in both, or in neither, leaves the phrase whole. STOLEN allows one word after the
 * article, so "the old wallet he stole" isn't touched, and neither is "the wallet he stole from
 * her", as the verb must be followed by "and", a mark or the end.
 */
const asItIs = (all: string, what: string, done: string) =>
  bases.has(done.toLowerCase()) && !forms.has(done.toLowerCase()) ? what : all;
/** "She pulls away": no camera does. */
const PULLS =
  /\b(\p{L}{2,14}) pull(s|ing)? (?:away|back|free)\b(?! (?:an?|the|some|his|her) )(?: from (him|her|them|it)\b)?/giu;
/**
 * Somebody must be doing it: a pronoun, a word in `people` or one with a capital. For other words,
 * `all` gives the text back unchanged. "She pulls away from him" becomes "She steps back", without
 * the "from him" that PULLS took along. The ending is kept, with a second p for "stepping"; a bare
 * "pull" has none, hence the default.
 */
const stepsBack = (all: string, who: string, how = '') =>
  /^(?:he|she|they)$/i.test(who) || people.has(who.toLowerCase()) || /^\p{Lu}\p{Ll}/u.test(who)
    ? `${who} step${how === 'ing' ? 'p' : ''}${how} back`
    : all;

/** "He looks up at me": nobody else is there who tells it. */
const AT_US =
  /\b(?:look|star|gaz|glanc|peek|peer)(e?s|ing|e)? (?:\p{L}+ly |up |back |over |straight |right |directly )*(?:at|towards?|in ?to) (?:me|us|you|the (?:camera|viewer|reader|lens|audience))\b/giu;
/**
 * One such word may be the "me" of "at me" itself; a second one means that the teller takes part,
 * and then the text stays. "He looks up at me" becomes "He regards", but "My dog looks at me" is
 * left alone. The ending carries over: "staring" gives "regarding", "glances" gives "regards", and
 * the e of "stare" is dropped. `match` gives null when there is none, hence the empty list.
 */
const atUs = (told: string) =>
  (told.match(/\b(?:i|me|we|us|my|you)\b/giu) ?? []).length > 1
    ? told
    : told.replace(AT_US, (_, how = '') => `regard${how === 'ing' ? how : how && how !== 'e' ? 's' : ''}`);

/** "Has just found a sword": that moment is the film. */
const JUST = /\b(?:has|have) just (\p{L}{3,12})\b/giu;

/** Why somebody feels it isn't seen. */
const WHY =
  /\b((?:smiles|scowls|cries|sighs|yawns|gasps|thinks)(?: \p{L}+ly)?) because (?:he|she|it|they|nobody|everyone|everybody) [^.;!?]*/giu;

/**
 * WHY has to come after SEEN, as it looks for the verbs written there: "She is sad because he
 * left" is first "She cries because he left" and then "She cries". In the same way "is proud of
 * her son" becomes "smiles proudly of her son", which the next step turns into "at".
 */
export const asSeen = (told: string) =>
  retold(faced(atUs(snug(told))), SEEN)
    .replace(WHY, '$1')
    .replace(/\b(smiles (?:proudly|lovingly)) of\b/giu, '$1 at')
    .replace(PULLS, stepsBack)
    .replace(STOLEN, asItIs)
    .replace(WITH_ME, (_, name: string, doing: string) => {
      const stem = doing.slice(0, -3);
      // Tries the three ways in which "ing" is added, and takes the first that `forms` lists as
      // "many". "Playing" gives play at once, "making" gives mak, then make, and "running" gives
      // runn, runne, then run.
      const plain = [stem, `${stem}e`, stem.slice(0, -1)].find(one => forms.get(one)?.kind === 'many');
      // The teller becomes "a person". Without a plain verb the "ing" form stays: "Julian and a
      // person playing".
      return `${name} and a person ${plain ? `both ${plain}` : doing}`;
    })
    .replace(JUST, (all, done: string) => {
      // With a plain form known, "has just found" as a whole gives way to what byOneOf makes of
      // it; otherwise the words stay.
      const plain = bases.get(done.toLowerCase());
      return plain ? byOneOf(plain) : all;
    });
