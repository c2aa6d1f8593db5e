/*
 * Turns a clause from the prompt into a `LyricFact`: labels that say which prepared lines fit it,
 * and short phrases to put into those lines. `classifyClause` first decides what sort of subject
 * acts, because the patterns in `KINDS` apply to some subjects and not to others. It then collects
 * the kinds that match and takes the detail `x` from the first match in table order.
 * `findMentionableObject` and `findPlace` read the same verb phrase independently, while
 * `moodSymbolsOfFact` judges subject and verb phrase together. The patterns have no `g` flag, so
 * these shared constants keep no state between calls.
 */
import type { SubjectAndAction } from './clauses';
import { countSyllables, writeNumbersInWords } from './lines';
import { isSongSubject, type NarrativeVoice } from './narrativeVoice';
import { findVerbForm } from './verbs';
import { findFactKindsWithOwnLyrics } from './words/specificActions';

/**
 * A fact from the prompt. Its `kinds` decide which prepared lines can follow it in the song; the other fields fill the
 * placeholders of these lines.
 */
export interface LyricFact {
  /**
   * Kept unchanged, because the search for a chorus phrase compares `who` with the text of the
   * hero and reuses `does`.
   */
  clause: SubjectAndAction;
  kinds: string[];
  /** Detail after the verb, such as "cheese" in "loves cheese". */
  x?: string;
  /** Object of the action, such as "the dog". */
  o?: string;
  /** Mood of the fact, whatever the mood of the song is; "~" means that the fact can be funny. */
  marks?: string;
  /**
   * Includes its preposition, such as "at the beach", so a line must not add another one.
   */
  place?: string;
}

/**
 * Serves two purposes: it sets the mood of the fact to "-+", and it adds the kind "disaster" if
 * the fact has no lyrics of its own.
 */
const DISASTER = /\b(?:flood|war|storm|earthquake|hurricane|plague|hospital|cancer|accident)\b/i;
/**
 * Tested after `SORROW`, which has some of the same words: "was late" is a mishap, but "came too
 * late" is already sorrow.
 */
const MISHAP =
  /\b(?:lost (?:my|our|his|her|the|\d)|loses? (?:my|our|his|her|their)|broke(?: down)?|burn(?:ed|t)|crashed|missed the|forgot|forgets?|spilled|dropped|fell (?:off|into|over|down)|caught fire|fell asleep|got (?:stuck|lost|locked|stolen)|locked|exploded|late|stuck|died on|wrong|tripped|regret|overslept|ran out)\b/i;
/**
 * Some words count only in context. "left him" must end the text, so "left him a note" is not
 * sorrow, and "died" must follow a listed relative, friend or pet, so "my laptop died" is not
 * sorrow either.
 */
const SORROW =
  /\b(?:closes|closing down|cancer|divorced?|apart|lost touch|too (?:quiet|big|silent|late)|betray\w*|left (?:her|him|them)$|lie[sd] to|cheat(?:s|ed) on|lost (?:my|our|his|her|their) (?:house|home|job|farm|savings|sight|hearing)|abandon\w*|murder\w*|drown\w*|misses? (?:his|her|their|my)|two plates|called it off|any ?more|waits?|(?:grand\w+|mother|father|mum|mom|dad|wife|husband|friend|dog|cat) died)\b|\b(?:never (?:meet|see|saw|came|comes?|returns?|returned)|alone|behind|empty|gone|the last time|waiting for)\b/i;
/**
 * Matches whole words, but an apostrophe also ends a word, so "won" is found in "won't". Callers
 * therefore test `NOT` as well.
 */
const JOY =
  /\b(?:fell in love|met|won|proposed|born|married|engaged|found (?:you|each other|love)|first (?:tooth|steps?|kiss|dance|word)|survived|saved)\b/i;

const NOT = /\b(?:not|never|\w+n't)\b/;

/**
 * Sort of subject, which decides the patterns that are tried: "died" gives the kind "died" for "my
 * mother" (`them`) but "conked" for "the laptop" (`it`). The lower-case form also becomes part of
 * a kind, as in "themDoes" or "iDid", so renaming a member changes these kinds.
 */
type Doer = 'them' | 'it' | 'I' | 'we';

/**
 * Kinds of facts. Each has possible subjects, and a pattern for the verb; the text after the verb is the detail `x`.
 */
const KINDS: readonly (readonly [kind: string, doer: readonly Doer[], said: RegExp])[] = [
  [
    'bereft',
    ['I', 'we'],
    /^(?:have |had )?(?:lost|buried|said goodbye to) (?:my|our|him|her|you\b) ?(?:\S+ )?(?:bab(?:y|ies)|child|son|daughter|twins?|little one|mother|father|mum|mom|dad|wife|husband|brother|sister|friend|dog|cat|grand\w+)\b|^(?:have )?had a miscarriage\b/,
  ],
  ['died', ['them'], /^(?:has |have |was )?(?:just |sadly |suddenly )?(?:died|passed away|left us|put to sleep)\b ?/],
  [
    'died',
    ['it'],
    /^took (?:my|our) (?:\S+ )?(?:mother|father|mum|mom|dad|wife|husband|brother|sister|son|daughter|friend|dog|cat|grand\w+)$/,
  ],
  ['turns', ['them'], /^(?:turns|turned|is turning|will be|becomes|is|are) (?=\d{1,3}\b(?! (?:minutes|hours|days)))/],
  ['fears', ['them', 'I'], /^(?:is |are |was |am )?(?:\S+ )?(?:(?:afraid|scared|terrified|frightened) of|fears?) /],
  ['hates', ['them', 'I', 'we'], /^(?:hates?|can't stand|despises?|detests?) (?!me\b|us\b)/],
  [
    'loves',
    ['them'],
    /^(?:loves?|likes?|adores?|enjoys?|(?:is|are) (?:crazy|mad|nuts) about|(?:is|are) obsessed with|can't live without) (?!me\b|us\b|to\b)/,
  ],
  ['loves', ['them'], /^(?:loves?|likes?|adores?|enjoys?) to /],
  ['loved', ['them'], /^(?:loved|liked|adored|enjoyed) (?!me\b|us\b)/],
  ['cheats', ['them'], /^(?:always |still )?cheats? at\b/],
  [
    'treats',
    ['them'],
    /^(?:always |still )?(?:makes?|bakes?|cooks?|baked|made|cooked) (?:me |us )?(?:(?:the|a|an|his|her|their|my) )?(?:\S+ )?(?:\S+ )?(?:pancakes|waffles|cakes?|pies?|soups?|bread|biscuits|cookies|dumplings|jam|stew|lasagne|noodles|goulash|pasta|omelette|croquettes|salad|breakfast)\b/,
  ],
  ['jokes', ['them'], /^(?:always |still )?(?:tells?|told) .*\bjokes?\b/],
  [
    'texted',
    ['them'],
    /^(?:left|dumped|broke up with|ditched) me by (?:text|phone|e-?mail|letter|message|voice ?mail|post-?it)\b/,
  ],
  [
    'hurts',
    ['them'],
    /^(?:is |are )?(?:getting (?:a )?divorced?|going through a (?:divorce|break-?up)|heartbroken)\b|^(?:lost|was) (?:his|her|their) job\b|^(?:split up|broke up) with\b/,
  ],
  ['tooMuch', ['it'], /^(?:was|were|got) (?:\S+ )?too \p{Ll}+/u],
  ['closes', ['it'], /^(?:is |are )?(?:clos(?:es?|ing|ed)|being torn down|torn down|shut(?:s|ting)? down)\b/],
  [
    'feels',
    ['them'],
    /^(?:is|are) (?:so |very |a bit |a little )?(?:excited|scared|nervous|worried|shy|happy|proud)\b(?! of)/,
  ],
  ['aged', ['them'], /^(?:was|were) (?=\d{1,2}\b)/],
  [
    'left',
    ['them'],
    /^(?:has |have |just )?(?:left|dumped|ditched|cheated on|broke up with|lied to|ghosted|forgot) me\b/,
  ],
  ['took', ['them'], /^(?:took|stole|kept|got|has stolen) (?=(?:my|our|the|all)\b)/],
  ['keeps', ['them'], /^still (?:has|have|uses?|wears?|owes?|drives?|got|keeps?) (?=(?:me|my|our|the)\b)/],
  ['met', ['them', 'we', 'I'], /^(?:first |once )?(?:met|fell in love|found each other)\b/],
  ['taught', ['them'], /^taught (?:me|us)\b/],
  ['retires', ['them'], /^retire[sd]?\b/],
  [
    'moves',
    ['them'],
    /^(?:moves?|moving|is moving|is leaving|leaves|emigrates|goes|is going|are moving|moved) (?:away |back |off )?(?:to|for) (?=\p{Lu}|the )/u,
  ],
  ['leftHome', ['them'], /^(?:has |have |just )*(?:left home|moved out)\b/],
  ['patient', ['them'], /^never (?:once |ever )?(?:complain|moan|grumble)/],
  ['leaves', ['them'], /^(?:moves|is moving|is leaving|leaves|are moving)\b/],
  ['waited', ['them'], /^(?:waited|was waiting) (?:for (?:me|us)|at|by|up)\b/],
  [
    'long',
    ['them', 'we'],
    /^(?:has |have |had )?(?:waited|been waiting) .*\b(?:years|months|decades|so long|forever) to (?:get|be|see|marry|meet)\b/,
  ],
  ['beaten', ['them', 'it'], /^loses the fight$/],
  [
    'gave',
    ['them'],
    /\b(?:so (?:that )?(?:I|we|he|she|they) could|worked .* for (?:me|us)\b|raised (?:me|us)|brought (?:me|us) up)\b/,
  ],
  [
    'saved',
    ['them'],
    /^(?:saved|carried me|held my hand|stayed with (?:me|us)|sat with (?:me|us)|believed in (?:me|us)|looked after|took care of|helped|stood by)\b/,
  ],
  [
    'ill',
    ['them'],
    /^(?:has|have|got|is|are|forgets?|forgot) (?:\S+ )?(?:dementia|alzheimer\S*|cancer|ill|sick|dying|in (?:the )?hospital|(?:my|our|everyone's) names?)\b/i,
  ],
  ['gift', ['them'], /^(?:lent|gave|bought|brought|wrote|made|sang|baked|knitted|built) (?:me|us)\b/],
  ['ahead', ['them'], /^(?:is |are )?(?:starting|starts?|begins?|beginning)\b/],
  ['overcame', ['them'], /^(?:survived|beat|overcame|fought|recovered)\b/],
  ['failed', ['them'], /^(?:failed|came last|flunked)\b/],
  ['loses', ['them'], /^(?:loses|lost) (?:his|her|their|the|everything)\b/],
  [
    'ahead',
    ['them'],
    /^(?:has|have|starts?|takes?|plays?) .*\b(?:tests?|exams?|match|interview|race|audition|operation|surgery|concert|competition|marathon|fight|first day|new job)\b/,
  ],
  [
    'holds out',
    ['them', 'we', 'I'],
    /\b(?:never|don't|won't) (?:ever )?(?:give|gave|gives|back|backs) (?:up|in|down)\b/,
  ],
  ['conked', ['it'], /^(?:just |suddenly |finally )?(?:died|crashed|exploded|gave up|blew up|packed up)\b/],
  ['was', ['them'], /^(?:was|were|used to be|worked as)(?: once)? (?=an? )/],
  ['job', ['them'], /^(?:is|are|works as|work as) (?=an? )/],
  ['cried', ['I', 'we'], /^(?:cried|wept)\b/],
  ['drives it', ['them', 'I'], /\bpassed (?:my|his|her|their|the) driving\b/],
  ['waitsForMe', ['them'], /^(?:always )?waits? for me\b/],
  ['waits', ['them'], /^(?:waits?|is waiting|are waiting)\b/],
  ['late', ['them'], /\b(?:is|are|was|comes?|turns? up|shows? up|arrives?) (?:\S+ )?late\b/],
  [
    'noise',
    ['them'],
    /^(?:plays?|practi[sc]es?|drills?|hammers?|mows?|sings?|shouts?|vacuums?|parties|stomps?) .*\b(?:midnight|night|six|seven|morning|\d ?am|sundays?|all day)\b/i,
  ],
  [
    'fails',
    ['it'],
    /^(?:won't|can't|doesn't|never|refuses|keeps|is (?:always|broken|late|slow|dead|stuck|jammed)|breaks|jams|freezes|crashes|stops)\b/,
  ],
  [
    'silence',
    ['them'],
    /^(?:won't|doesn't|don't|never|refuses to|stopped|hasn't) (?:answer|call|talk|speak|write|repl)\w* ?(?:to |back|my |me|us|our |$)/,
  ],
  ['refuses', ['them'], /^(?:won't|refuses to|never (?:fixes|answers|pays|listens|calls|does|cleans|washes|helps))\b/],
  ['fumbles', ['them'], /^(?:can't|cannot|couldn't|never learned to|never learnt to)\b/],
  [
    'wants',
    ['them', 'I', 'we'],
    /^(?:wants?|dreams?|hopes?|wishes|wish|plans?|learns?|is learning|am learning|tries|try|is trying|am trying) (?:to|of) /,
  ],
  ['together', ['them'], /\b(?:still|have been|has been) (?:together|married|in love)\b/],
  ['state', ['them'], /^(?:is|are|was|were) (?!\S+ing\b)/],
  ['won', ['them', 'it', 'we', 'I'], /^(?:won|beat|scored)\b/],
  [
    'home',
    ['them', 'we'],
    /^(?:now )?(?:has|have) (?!\p{L}+ed\b).*\b(?:kids|children|sons?|daughters?|house|home|garden|dogs?|cats?|twins)\b/u,
  ],
  ['off', ['them'], /^(?:is |are )?(?:going (?:on|back)|off to|changing jobs)\b/],
  ['proposed', ['them'], /^proposed to me\b/],
  [
    'hard',
    ['I', 'we'],
    /\b(?:(?:hard|tough|bad|difficult|long) (?:year|times?|days?|winter|week|month)s?|hanging on|getting through|keep going)\b/,
  ],
  ['must', ['them', 'I', 'we'], /^(?:has|have|had) to\b/],
  ['finished', ['I'], /\b(?:(?:was|came|am) last\b.*\bfinished|marathon|finish line)\b/],
  ['has', ['them'], /^(?:now )?(?:has|have)\b(?! (?:been|\p{L}+ed)\b)/u],

  [
    'sorry',
    ['I'],
    /^(?:forgot|burned|burnt|broke|ruined|missed|lied|shouted|yelled|crashed|spilled|lost) (?:\S+ )?(?:your|her|his|our|to|at)\b/,
  ],
  ['sorry', ['I'], /^(?:burned|burnt|ruined) /],
  ['sorry', ['I'], /\b(?:sorry|cheated|my fault|was wrong)\b/],
  ['childhood', ['I', 'we'], /^(?:grew up|was born|come from|am from|was a (?:kid|child)|used to (?:play|live))\b/],
  ['misses', ['I', 'we'], /^(?:miss|still love|can't forget|can't stop thinking)\b/],
  [
    'movesOut',
    ['I', 'we'],
    /^(?:am|are) moving (?:from|to|into|house|office)\b|\b(?:moving out|moved out|leaving (?:home|my)|left home|selling (?:my|our|the) (?:\S+ )?(?:house|home|flat|farm))\b/,
  ],
  [
    'broke',
    ['I', 'we'],
    /\b(?:broke(?: (?:until|before|again|three|two|and|till|all|since|at)|$)|no money|payday|overdraft|instant noodles|can't afford|poor)\b/,
  ],
  [
    'sleepless',
    ['I', 'we'],
    /\b(?:can't (?:\S+ )?sleep|awake|insomnia|(?:panic|anxiety)|overthink\w*|can't breathe)\b/,
  ],
  [
    'early',
    ['I', 'we'],
    /\b(?:get(?:ting)? up|wak(?:e|ing)|run(?:ning)?|train(?:ing)?|lift(?:ing)?|work(?:ing)? out|hit the gym|climb(?:ing)?)\b/,
  ],
  [
    'drives',
    ['I', 'we'],
    /\b(?:driv(?:e|ing)|rid(?:e|ing)|cruis(?:e|ing)|walk(?:ing)?|wander(?:ing)?|travel(?:l?ing)?) /,
  ],
  ['shared', ['we', 'I'], /^(?:shared|lived (?:together|with)|were (?:roommates|flatmates)|went to school|sat next)\b/],
  [
    'fought',
    ['we', 'I'],
    /^(?:had|have had|fought|argued|fell out|quarrell?ed) (?:an? )?(?:(?:\S+ )?(?:fight|row|argument|quarrel|fallout) )?(?:with (?:her|him|you|them) )?(?:about|over) /,
  ],
  [
    'silent',
    ['we', 'I'],
    /^(?:haven't|have not|don't|never|stopped) (?:really )?(?:talk\w*|speak\w*|spoken|seen|see|met|call|called|written)\b/,
  ],
  ['argue', ['we'], /^(?:argue|fight|bicker|disagree|quarrel)\b/],
  ['years', ['we'], /^have been (?:married|together)\b/],
  ['survived', ['we', 'I'], /^(?:survived|made it|got through|finished|passed)\b/],
  [
    'lose',
    ['we'],
    /\b(?:lose|never win|(?<!\b(?:got|get|gets|were|are) )lost (?!(?:in|on|at) |(?:my|our|the|his|her|their|a)\b(?! (?:game|match|final|cup|league)))|last place|(?:come|came|finish) last|(?:have not|haven't|have never|never) won)\b/,
  ],
  ['sea', ['we', 'I'], /^live (?:by|near|on) the (?:sea|beach|coast|ocean|lake|river)\b/],
  ['ready', ['we'], /^(?:painted|built|bought|prepared|knitted|chose)\b/],
  [
    'forUs',
    ['them'],
    /^(?!(?:broke|stole|lost|forgot|burn\w*|left|hit|ate|took|ruined|crashed|called|told|hated|sold)\b)\p{L}+(?:ed|ght|ve|de|t|ng|d|k|w)\b.*\b(?:me|us|my|our)\b/u,
  ],
  ['loveIt', ['I', 'we'], /^(?:love|like|adore|need|want)\b/],
];

/**
 * Removes a single adverb, so that patterns anchored at the verb can match: "secretly loves
 * cheese" is also tried as "loves cheese".
 */
const ADVERB = /^(?:\w+ly|always|still|once|also|just|only|now|even) /;
/**
 * Takes any number of the listed adverbs and then one more word, which is assumed to be the verb.
 * The final space is required, so a verb with nothing after it does not match.
 */
const VERBS = /^(?:(?:always|never|still|just|once|often|secretly|only|also|now|really|actually|constantly) )*\S+ /;
/**
 * Second part of a verb such as "takes off the hat", which has to go before "the hat" is at the
 * start.
 */
const PARTICLE = /^(?:up|down|off|out|away|over|on|in|at|about|for|with|around|through|into|from|back) /;
/**
 * Cuts from the first word that starts a new part of the sentence. The lookbehind spares such a
 * word directly after "the" or a possessive: in "the last train in May", "last" stays and the cut
 * comes at "in".
 */
const ENDS =
  /(?<!\b(?:the|my|our|his|her|their)) (?:in|on|at|to|for|from|with|when|while|because|so|until|till|after|before|again|every|all|as|like|into|over|up|down|out|off|away|back|home|by|about|than|once|since|who|that|if|during|through|and|but|instead|himself|herself|themselves|twice|three|each|next|last|yesterday|today|tonight)\b.*$/;

/** Matches verbs that need a second verb at the end, as in "lets the dragon go". */
const HAS_DO = /^(?:\w+ly )?(?:lets?|makes?|made|helps?|helped|watch(?:es|ed)?|sees|saw|hears?|heard) /;

/**
 * Narrows the verb phrase down to an object that a later line can name again, and gives up with
 * `undefined` at the first sign that there is none. For example, "took the last train in May"
 * loses "took", then "in May", and leaves "the last train".
 */
function findMentionableObject(does: string) {
  // States have no object. "got", "felt" and similar verbs count as states unless an article or a
  // possessive follows: "got lost" ends here, while "got the dog" goes on.
  if (
    /^(?:\S+ )?(?:is|are|was|were|am|(?:got|gets|felt|feels|looks?|became) (?!(?:my|our|the|his|her|their|an?)\b))\b/.test(
      does,
    )
  )
    return undefined;
  const rest = does.replace(VERBS, '').replace(PARTICLE, '');
  // Nothing was removed, so there is no text after the verb, as in "sleeps".
  if (rest === does) return undefined;
  // The words after these verbs are not taken as an object, even if they look like one: without
  // this check, "sings songs" would give "songs".
  if (
    /^(?:\S+ )?(?:laughs?|snores?|sleeps?|comes?|goes|waits?|runs?|sings?|dances?|talks?|works?|lives?|smiles?)\b/.test(
      does,
    )
  )
    return undefined;
  // The added space lets `ENDS` match at the very first word too: "listens to the radio" becomes
  // empty here instead of giving "to the radio".
  const match = ` ${rest}`.replace(ENDS, '').replace(/,.*/, '').trim();
  const words = match.split(' ');
  // Drops the second verb: "lets the dragon go" gives "the dragon". The length check protects
  // phrases without a second verb, such as "the dog" in "hears the dog".
  const thing = HAS_DO.test(does) && words.length > 2 ? words.slice(0, -1).join(' ') : match;
  // Accepts a phrase with an article or possessive, or one lower-case word. "old trains" and a
  // name such as "Paris" are therefore dropped.
  if (
    !thing ||
    !/^(?:the|my|our|an?|his|her|their) |^\p{Ll}+(?:s|fish|pizza|cheese|cake|coffee|tea|noodles)?$/u.test(thing)
  )
    return undefined;
  // Removes single words that pass the previous check but name no thing, such as "me", "home",
  // "slowly" or "shouting". The pattern must match the whole text, so longer phrases are not
  // affected.
  if (
    /^(?:me|us|him|them|it|her|you|everybody|everyone|nobody|late|lost|home|online|more|less|nothing|something|everything|alone|abroad|together|outside|well|apart|better|one|two|three|four|five|six|seven|eight|nine|ten|noon|midnight|love|\p{L}+ly|\p{L}+ing|\p{L}+ed)$/u.test(
      thing,
    )
  )
    return undefined;
  // Later lines can't mention the object if it is a person or a time.
  if (NO_THING.test(thing)) return undefined;
  // A phrase of more than six syllables is given up, not shortened, since a cut could leave half a
  // name for the object.
  return countSyllables(thing) <= 6 ? thing : undefined;
}

/**
 * Looks at the last word, because it is the one that says what the phrase is about: "my mother" is
 * rejected, but "my mother's car" is kept.
 */
const NO_THING =
  /\b(?:cousin|colleague|neighbou?r|uncle|aunt|co-?worker|ex|stolen|known|seen|been|done|gone|taken|come|become|dementia|cancer|illness|mum|mom|dad|mother|father|parents|wife|husband|brother|sister|son|daughter|boss|friends?|kids?|children|man|woman|people|nights?|days?|years?|hours?|times?|once|exams?|jobs?|life|lives|way|school|work|home|team|company|everything|anything|things|lot|bit|best|same|names?|word|words|much|little|fun|part|end|hand|hands|accounts|company|office)$/i;

/**
 * Finds the first "in", "at" or "on" with an article. It needs a space in front, so a place at the
 * very start of the text is not found, and neither is one with a possessive, such as "in my
 * kitchen".
 */
function findPlace(does: string) {
  // Takes up to three words after the article and then cuts what doesn't belong: "lost his keys at
  // the beach when drunk" first gives "at the beach when drunk", then "at the beach".
  const place = / ((?:in|at|on) (?:an?|the) (?:\p{L}+ ){0,2}\p{L}+)/u.exec(does)?.[1]?.replace(ENDS_PLACE, '');
  return place && countSyllables(place) <= 5 ? place : undefined;
}
/**
 * Needs a space before the word, so the preposition that starts the place itself is never cut off.
 */
const ENDS_PLACE = / (?:when|while|because|and|to|in|at|on|for|of|with|last|\d+)\b.*$/;

const PET =
  /\b(?:cat|kitten|dog|puppy|horse|pony|goat|parrot|bird|budgie|hamster|rabbit|bunny|goldfish|fish|turtle|tortoise|snail|ferret|guinea pig|husky|labrador|poodle|beagle|dachshund|donkey|llama|lizard|snake|rat|mouse|chicken|hen|duck|pig|retriever|terrier|pug|collie)\b/i;
/**
 * The pet can be anywhere after "my" or "our", so "my old dog" counts and "the dog" doesn't.
 * Missing text gives false.
 */
export const isPhraseAboutOwnPet = (text = '') => /^(?:my|our) /i.test(text) && PET.test(text);

/**
 * Has the same effect as a mishap: an annoyance is marked as something that can be funny.
 */
const COMPLAINT =
  /\b(?:yells?|shouts?|complains?|nobody|boring|broken|dirty|stupid|terrible|worst|ticket|queue|traffic)\b/i;

/**
 * The order decides when several patterns match: "lost his job" is both a mishap and a sorrow, and
 * must get "-+" so that it isn't treated as a joke. Joy is refused when the text has a negation.
 * Text without a match gives an empty string, not `undefined`.
 */
export const moodSymbolsOfFact = (text: string) =>
  DISASTER.test(text) || SORROW.test(text)
    ? '-+'
    : JOY.test(text) && !NOT.test(text)
      ? '+'
      : MISHAP.test(text) || COMPLAINT.test(text)
        ? '~'
        : '';

/**
 * Collects everything the song can use from one clause. For "turns 40" with a person as the hero,
 * the pattern of "turns" removes the verb and leaves "40", which is written in words as `x`, and
 * "turns" is added to the kinds.
 */
export function classifyClause(clause: SubjectAndAction, voice: NarrativeVoice): LyricFact {
  const { who, does } = clause;
  const isTheirs = isSongSubject(clause, voice.hero);
  // The narrator is checked first, then the hero, and other subjects are judged by their words:
  // "the bus driver" is `them`, "the bus" is `it`. The `!` relies on `isSongSubject` being false
  // when there is no hero.
  const doer: Doer =
    who === 'I' || who === 'we'
      ? who
      : isTheirs
        ? voice.hero!.isSomebody
          ? 'them'
          : 'it'
        : /^(?:he|she|they|you)$/.test(who) ||
            /\b(?:man|woman|driver|friend|mother|father|mum|mom|dad|wife|husband|brother|sister|parents|people|someone|somebody|boss|neighbou?r)\b/i.test(
              who,
            )
          ? 'them'
          : 'it';
  const withoutAdverb = does.replace(ADVERB, '');
  const tellings = KINDS.flatMap(([kind, doers, said]) => {
    // The full text is tried before the one without its adverb, because some patterns need the
    // adverb. "still has my bike" matches "keeps" as it stands, and "has" once "still" is gone.
    const text = doers.includes(doer) ? [does, withoutAdverb].find(one => said.test(one)) : undefined;
    return text === undefined ? [] : [{ kind, rest: text.replace(said, '') }];
  });
  // First word that isn't an adverb. If there is none, the empty string is looked up as the verb.
  const verb =
    does
      .split(' ')
      .find(word => !/^(?:always|never|still|just|once|often|only|even|also|really|now|then|\S+ly)$/.test(word)) ?? '';
  const isPast = /^(?:was|were)$/.test(verb) || findVerbForm(verb) === 'past';
  // The order of `KINDS` matters here: "is scared of dogs" matches both "fears" and "state", and
  // the detail is "dogs" because "fears" comes first. Moving an entry can change `x`.
  const rest = tellings[0]?.rest;
  // Cuts time, place and reason from the detail: "pancakes on Sundays" becomes "pancakes". Because
  // of the added space, a detail that begins with such a word becomes empty, as with "in the
  // garden" from "is in the garden", and `x` is then left out.
  const x =
    rest &&
    ` ${rest}`
      .replace(
        / (?:next|this|last|on|in|for|because|since|when|while|after|before|until|so|every|at|today|tomorrow|with all)\b.*$/,
        '',
      )
      .trim();
  // General kind for facts that match nothing more precise, such as "themDoes" or "itDid".
  const usual = `${doer.toLowerCase()}${isPast ? 'Did' : 'Does'}`;
  const pet = isTheirs && isPhraseAboutOwnPet(voice.hero!.text) ? [isPast ? 'petDid' : 'pet'] : [];
  // A past habit: "always was late" adds "used", because the verb found behind the adverb is
  // "was".
  const isAlways = doer === 'them' && isPast && /^(?:always|often)\b/.test(does) ? ['used'] : [];
  // Holds for a narrator who lost a person or a pet. It overrides all other kinds, including
  // "any", so that no general or cheerful line is chosen for this fact.
  const isLoss = tellings.some(({ kind }) => kind === 'bereft');
  const close = isLoss ? [] : findFactKindsWithOwnLyrics(does);
  // Facts with lyrics of their own don't need the general "disaster" lines. The subject is tested
  // too, because the disaster can be the one that acts, as in "the flood took the bridge".
  const isDisaster = !close.length && DISASTER.test(`${who} ${does}`);
  // Spreading an empty or false value adds nothing, so `x` is missing when there is no detail or
  // it has more than seven syllables, whereas `o` and `place` can be present as `undefined`.
  return {
    clause,
    kinds: isLoss
      ? ['bereft']
      : [
          ...close,
          ...isAlways,
          ...tellings.map(({ kind }) => kind),
          ...(isDisaster ? ['disaster'] : []),
          ...(JOY.test(does) && !NOT.test(does) && /^(?:I|we)$/.test(who) ? ['joy'] : []),
          ...pet,

          usual,
          'any',
        ],
    ...(x && countSyllables(x) <= 7 && { x: writeNumbersInWords(x) }),
    o: findMentionableObject(does),
    place: findPlace(does),
    marks: moodSymbolsOfFact(`${who} ${does}`),
  };
}
