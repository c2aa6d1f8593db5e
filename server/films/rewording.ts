/*
 * Turns a wish into plain clauses by replacing text again and again, without ever parsing it.
 * `reworded` first has chases told by `pursued`, then gives lone pronouns somebody to stand for,
 * then adds articles left out in a hurry, then runs the `DONE` table from top to bottom, and last
 * the patterns named outside it. Each step reads what the one before has written, so the order is
 * part of the meaning. Where a callback looks words up in `drawnAs` or `forms` and isn't
 * satisfied, it returns its match, and the text stays as it was typed.
 */
import { drawnAs } from '../drawing/reading';
import { isKnownWord } from '../drawing/reading/naming';
import { filled } from '../language/filled';
import { bases, byOneOf } from '../language/inflect';
import { isAlive, isCreature } from './doers';
import { HE, SHE } from './ordinals';
import { pursued } from './pursuits';
import { forms } from './verbs';

/** The same told plainly: who does it, and then what, each in a verb of its own. */

const ONE = '(?:an?|the|his|her|its|their|my|some|two|three|another|one)';
/**
 * An article, up to three words and a last one. The middle is lazy, so it takes as few words as
 * what follows in the pattern allows.
 */
const NAMED = `(?:${ONE} )?(?:[\\p{L}-]+ ){0,3}?[\\p{L}-]+`;
/**
 * Without this, "by a big bear" would end at "big", since that is already enough for the lazy
 * `NAMED`. It only looks ahead, so " in a forest" after the bear stays in the text.
 */
const TILL = '(?=[,.;!]|$| (?:and|while|as|in|on|at|near|by|with|from|through|until|then|during|over|under|into) )';

/**
 * The empty first entry makes each number its own index: "3 wolves" takes `COUNTS[3]` and becomes
 * "three wolves". The rule that reads this matches 1 to 5 only, so a longer range needs more words
 * here too.
 */
const COUNTS = ['', 'one', 'two', 'three', 'four', 'five'];

/** "Eaten" is done by eating, where that is known here. */
function verbOf(done: string) {
  const word = done.toLowerCase();
  // Tried from top to bottom, and the first that is a known plain form wins. "Chased" loses one
  // letter and is "chase", "followed" loses two, "hugged" loses three with its doubled consonant,
  // and "carried" loses three and gets a "y". The word itself is there for verbs like "hit", which
  // don't change.
  const stems = [
    bases.get(word),
    word,
    word.slice(0, -1),
    word.slice(0, -2),
    word.slice(0, -3),
    `${word.slice(0, -3)}y`,
  ];
  // Only the plain form will do, because `byOneOf` makes "chases" out of "chase". Where no stem is
  // known this is undefined, and the caller leaves the sentence as it is.
  return stems.find(stem => stem && forms.get(stem)?.kind === 'many');
}

/** "A pirate ship in a storm" */
const PLACED = `(?:${ONE} )?(?:(?!(?:and|while|as|then|when) )[\\p{L}-]+ ){0,5}?[\\p{L}-]+`;
/** "A man is chased by a bear" */
const SUFFERED = new RegExp(
  `(?<=^|[,.;] ?|\\b(?:and|while|as|then|when) )(${PLACED}) (?:(?:is|are|gets?|getting|being|was) (?:\\p{L}+ly )?(?:being )?(\\p{L}+)|(chased|pursued|hunted|attacked|surrounded)) by (${NAMED})${TILL}`,
  'giu',
);
/**
 * The first group is the whole strike and the second only the last word of what is struck:
 * "lightning strikes an old tree and burns" gives "and the tree burns". The word after "and" has
 * to end in "s", so "and a house burns", which names its own doer, isn't touched.
 */
const AFTER_ALL =
  /(\b(?:lightning|a storm|a bomb) \p{L}+s (?:an?|the) (?:[\p{L}-]+ )?([\p{L}-]+)) and (?=\p{L}+s\b)/giu;
/** "Turns a frog into a prince": whoever does so casts a spell. */
const CHANGED = new RegExp(
  `\\b(turn|chang|transform)(?:s|es|ing|e)? (?!into)((?:an?|the|his|her|its|my|some) (?:(?! and )[^,.;]){2,30}?) into (?=${ONE} |\\p{L}+)`,
  'giu',
);
/** "With a volcano erupting" */
const MEANWHILE =
  /,? with ((?:an?|the|two|three|some|his|her|their|my) (?:[\p{L}-]+ ){0,2}?[\p{L}-]+|(?:[\p{L}-]+ )?[\p{L}-]{3,}s(?= \p{L}+ing (?:\p{L}+ )?(?:behind|around|above|over|past) (?:him|her|them|it|me)\b)) (\p{L}+ing)\b/giu;

/** "Gets abducted by aliens": their ship does it. */
const ABDUCTED =
  /((?:an?|the|my|his|her|two|three|some) (?:[\p{L}-]{2,12} ){0,3}?[\p{L}-]{2,14}) (?:gets?|is|are|getting|being|was) (?:abducted|kidnapped|taken|beamed up) by (?:the |an? |some )?(?:aliens?|ufo|spaceship|martians)\b/giu;

/**
 * Each rule works on the result of those above it, so a new one has to be put in with care.
 * "Reaches the top of the mountain" becomes "climbes up the mountain", the next rule makes that
 * "climbs", and a later one "walks up the mountain". "Bows to the crowd" has to lose its crowd
 * before the rule that would make "many people" of it. "Lets a balloon fly" becomes "lets go of a
 * balloon" first, or the rule for "makes" and "lets" would cast a spell on it.
 */
const DONE: readonly (readonly [RegExp, string | ((...found: string[]) => string)])[] = [
  [/\b(?:an?|the) (skeleton|zombie|orc|goblin|robot|vampire|troll|demon) army\b/gi, 'four $1s'],
  [
    /\b(?:charg|rid|march|head|rush|runn?)(e?s|ing|e)? into battle\b/gi,
    (_, end = '') => `run${end === 'ing' ? 'ning' : end && end !== 'e' ? 's' : ''} across a field`,
  ],
  [
    /\bsword[ -]?fight(s|ing)?\b(?! (?:between|of)\b)(?=$|[,.;]| (?:on|in|at|with|against|over|under|until|while|and)\b)/gi,
    'fight$1 with swords',
  ],
  // That is the last step of a climb.
  [
    /\breach(es|ing)? (?:the )?(?:top|summit|peak) of ((?:an?|the) (?:[\w-]{2,12} )?(?:mountain|hill|volcano|stairs|tower|tree|wall))\b/gi,
    'climb$1 up $2',
  ],
  [/\bclimbes\b/gi, 'climbs'],
  [/\bstomp(s|ing)?\b(?= (?:through|across|over|along|down|towards?|into|around)\b)/gi, 'walk$1'],
  [
    /\bchas(es|ing) (an?|the|his|her) ((?:[\w-]{2,12} )?[\w-]{2,14}) up (an?|the) (?=(?:[\w-]{2,12} )?(?:tree|ladder|lamppost)\b)/gi,
    'chas$1 $2 $3 and the $3 climbs $4 ',
  ],
  [/\b(walk|run|hurr|stroll|limp)(s|ies|ning|ing|ying)?( slowly| quickly)? home\b(?! and\b)/gi, '$1$2$3 to a house'],
  // What somebody wears does that in any wind.
  [
    /(?:,| and| with|, with|, and)? ?(?:\b(?:his|her|the|their|its) )?(?:[\w-]{2,12} )?\b(?:cape|cloak|hair|scarf|coat|dress|robes?|skirt|mane) (?:is |are )?(?:blow|flutter|flow|billow|wav|whipp|fly|stream)(?:s|ing)(?: (?:wildly|gently|softly|behind (?:him|her|them)))?(?: (?:in|with) the (?:wind|breeze))?(?=$|[,.;]| (?:as|while|and)\b)/gi,
    ' in the wind',
  ],
  // Whoever is at its window is in the train.
  [/\b(?:(?:an?|the|his|her) )?(?:open )?windows? of ((?:an?|the|his|her) (?:[\w-]{2,12} )?train)\b/gi, '$1'],
  [
    /(?:\b(?:by|beside|near|next to|against) )?\b(an?|the|his|her|their) ((?:[\w-]{2,12} )?)train (?:carriage )?windows?\b/gi,
    (all, article, looks) => `${/^(?:by|beside|near|next|against) /i.test(all) ? 'at ' : ''}${article} ${looks}train`,
  ],
  [
    /(?= (?:an?|the|his|her))(?<=\btrain\b[^.;]{0,90}\b(?:out of|from|at|through)) (?:an?|the|his|her) (?:[\w-]{2,12} )?window\b/gi,
    ' the train',
  ],
  [ABDUCTED, 'a ufo abducts $1'],
  [/\b([1-5]) (?!s(?:ec|\b)|min|k\b|d\b|%)(?=\p{L}{3})/gu, (_, count) => `${COUNTS[Number(count)]} `],
  [/,? (?:all )?(?:by (?:itself|himself|herself|themselves)|on (?:its|his|her|their) own)\b/gi, ''],
  [
    /\b(?:gets?|is|are|gone?|goes|getting|walks) (?:knocked|punched|struck|beaten|shot) ?(?:out|down|over)?(?! by)(?=[,.;]|$| and)/gi,
    'falls down',
  ],
  [
    /\b((?:fight|battle|duel)(?:s|ing)?) with (?:fireballs?|fire|ice|magic|lightning|spells|wands)\b(?: and (?:fire|ice|magic|lightning|spells)\b)?/gi,
    '$1',
  ],
  [
    /(?<=\b(?:wav|bow|sing|danc|play|speak|talk|perform|smil)(?:e?s|ing|e)?(?: goodbye)?) (?:to|at|for|before|in front of) (?:an? |the |her |his )?(?:[\w-]+ )?(?:audience|public|crowd|fans)\b/gi,
    '',
  ],
  // Who is fled from runs after them.
  [
    /\b((?:an?|the|two|three|his|her) (?:(?!and )[\p{L}-]+ ){0,2}?(?!and )[\p{L}-]+) (?:runs?|running|flees?|fleeing|escapes?) (?:away )?from ((?:an?|the|two|three) (?:[\p{L}-]+ ){0,2}?(?:wolf|wolves|bear|dog|dogs|lion|tiger|monster|zombies?|police|policeman|dragon|dinosaur|trex|ghost|killer|lions|tigers|bears|monsters|policemen|cops?|hunters?|knights?|orcs?|goblins?|vampires?|bull|bees|shark|snake|witch|robots?|alien|aliens|spiders?|giant(?! \p{L})|man|men|soldiers|guards))\b/giu,
    '$2 chases $1',
  ],
  [/\bthe police\b(?! (?:car|man|officer|station|dog))/gi, 'two policemen'],
  [/\b(?:an? |the )?((?:[\w-]+ )?)(?:crowd|mob|horde|audience)\b(?: of people\b)?(?! of\b)/gi, 'many $1people'],
  [
    /\b(?:steps?|stomps?|tramples?|treads?) on ((?:an?|the) (?:[\w-]+ )?(?:house|car|tower|castle|building|city|hut|village))\b/gi,
    'walks and $1 collapses',
  ],
  [/\b(?:on|in|for|under) (?:launch|impact)\b/gi, ''],
  [
    /,? (?:to|and) (?:show|reveal)s? ((?:the|an?) (?:whole |entire )?(?:city|town|village|valley|forest|sea|ocean|desert|island|castle|battlefield))\b/gi,
    ' in $1',
  ],
  [
    /(?<=\b(?:paints?|painting|draws?|drawing)) (?:an?|the|his|her) (?:[\w-]+ )?(?:picture|painting|landscape|view)(?: of [^,.;]{2,40})?/gi,
    '',
  ],
  [
    /\b(?:an? |the )?(\p{L}+) (?:vs\.?|versus) (?:an? |the )?(\p{L}+)(?: (?:fight|battle|duel))?\b/giu,
    'a $1 fights a $2',
  ],
  [
    /\b((?:an? |the )?(?:[\p{L}-]+ ){1,2})stops? ((?:an?|the) (?:[\w-]+ )?(?:car|bus|truck|taxi|train|motorcycle|horse))\b/giu,
    '$2 comes and $1points at it',
  ],
  [
    /\b(?:destroys?|destroying|attacks?|attacking|burns? down|smash(?:es)?|ravages?|invades?) (?:an?|the) ((?:[\w-]+ )?(?:city|town|village))\b/gi,
    'walks through a burning $1',
  ],
  [
    /\b(?:destroys?|destroying|attacks?|attacking|ravages?|invades?) (?:tokyo|new york(?: city)?|london|paris|berlin|los angeles|chicago|rome|moscow)\b/gi,
    'walks through a burning city',
  ],
  [/\blets? ((?:an?|the|his|her|some) [^,.;]{2,30}?) (?:float|fly|sail|swim|go|drift|rise)\b/gi, 'lets go of $1'],
  [
    /\b(?:makes?|lets?) ((?:an?|the|his|her|some) [^,.;]{2,30}?) (disappear|appear|vanish|explode|grow|float|fly|dance|burn|glow|rise)\b/gi,
    (_, what, does) => `casts a spell and ${what} ${byOneOf(does!)}`,
  ],
  [
    /\bmakes? (disappear|appear|vanish|explode|grow|float|fly) ((?:an?|the|his|her|some) (?:[\w-]+ )?[\w-]+)/gi,
    (_, does, what) => `casts a spell and ${what} ${byOneOf(does!)}`,
  ],
  [
    /\b(walks?|runs?|walking|running) away from (?:an?|the) (?:[\w-]+ )?explosion\b[^,.;]*/gi,
    '$1 and a house explodes',
  ],
  [
    /\bclimb(s|ing)? (?:up )?(?=(?:an?|the|some) (?:[\w-]+ )?(?:stairs|staircase|stairway|steps|hill|mountain|dunes?|slope)\b)/gi,
    'walk$1 up ',
  ],
  [
    /\b(?:jump|leap|fall)s? (?:out of|from|off) (?:an?|the|his|her) (?:[\w-]+ )?(?:plane|airplane|aeroplane|helicopter|jet|balloon)\b[^.;]*\bparachute\b/gi,
    'parachutes',
  ],
  [/\bw(ins?|inning) (?:an?|the|his|her) (?:[\w-]+ )?(?:race|game|match|fight|tournament|championship)\b/gi, 'w$1'],
  [
    /(?<!\band (?:an? |the )?)\b(?:an? |the |epic )?(\p{L}+) (?:duel|fight|battle|shoot-?out|gunfight|showdown)\b(?= (?:on|in|at|by)\b|[,.;]|$)/giu,
    (all, who) =>
      /[^s]$/.test(who!) && !/(?:men|people)$/.test(who!) && drawnAs(who!.toLowerCase()) === 'person'
        ? `two ${who}s fight`
        : all!,
  ],
  [
    /\bbreak(s|ing)? (?:free|loose)\b(?: and (?=\p{L}+s\b))?/giu,
    (all, end = '') => (/and $/.test(all!) ? '' : `run${end}`),
  ],
  [
    /\b(?:pull|drag|tow)s? (?:an?|the) ((?:[\w-]+ )?(?:ship|boat|rowboat|sailboat|yacht|submarine)) (?:down|under|below|into the (?:sea|deep|water|depths?|ocean))(?: ?(?:the )?(?:water|sea|waves))?/gi,
    'hugs a $1 and it sinks',
  ],
  [/\b(?:pull|drag)s? it (?:down|under|below|into the (?:sea|deep|water|depths?|ocean))\b/gi, 'it sinks'],
  [
    /\b(?:an?|the) (?:[\w-]{2,12} )?(?:wild)?fire (?:is )?(?:spread(?:s|ing)|rag(?:es|ing)|sweep(?:s|ing)) (?:through|across|over|in) (the|an?) (?=forest|woods|jungle|city|town|village|field)([\w-]{2,12})/gi,
    '$1 $2 is burning',
  ],
  [/\bsneak(s|ing)? up on\b/gi, 'sneak$1 towards'],
  // Vehicles do so, and no camera.
  [
    /(?<=\b(?:car|taxi|cab|truck|van|bus|limousine|limo|jeep|ambulance|carriage|coach|sleigh|train|boat|ship|motorcycle|motorbike|bike|tractor|tank|spaceship|plane)s? (?:slowly |suddenly |then )?)pull(s|ing)? (?=(?:away|off|out)\b)/gi,
    'drive$1 ',
  ],
  [
    /(?<!\b(?:camera|drone|shot|view|slowly|slow|we|and|then|,|\.) )(?<=\p{L} )zoom(s|ing)? (?=(?:off|away|past|by|through|along|down|over|across|up|into|around|towards?)\b)/giu,
    'speed$1 ',
  ],
  [/\b(?:turn|stop)s? (?:a?round )?(?:to|and) (look|stare|watch)(?:es|s)?\b/gi, (_, how) => byOneOf(how!)],
  [/\bfalls? to (?:the|his|her) (?:ground|floor)\b/gi, 'falls down'],
  [/\b(?:falls?|drops?|sinks?) (?:down )?(?:to|on|onto) (?:his|her) knees\b/gi, 'kneels down'],
  [
    /\bstorm(s|ing)? (?=(?:the|an?) (?:\w+ )?(?:beach|castle|city|gates?|village|fortress|hill|palace)\b)/gi,
    'charge$1 across ',
  ],
  [
    /\b((?:an?|the) (?:[\w-]+ )?dragons?) (?:attacks?|destroys?|burns?(?: down)?) (an?|the) ((?:[\w-]+ )?(?:castle|tower|house|ship|palace|fortress))\b/gi,
    '$1 flies over $2 burning $3',
  ],
  [
    /\b(?:do|does|doing|perform|performs|make|makes|making|tak|takes|did) an? (?:[\p{L}-]+ ){0,2}?(jump|flip|backflip|cartwheel|somersault|spin|dance|twirl|leap|bow|handstand|pirouette|sneeze|yawn)\b/giu,
    (_, deed) => `${byOneOf(deed!)}`,
  ],
  [/\b(?:backflips|cartwheels|somersaults|flips|handstands)\b(?! (?:an?|the|his|her))/gi, 'jumps acrobatically'],
  [/\b(?:an? |the )?(?:wild |fast |high-speed )?car chase\b/gi, 'a police car chases a car'],
  [
    /\b(?:an? |the )?(?:[\w-]{2,12} )?(motorcycle|motorbike|bike|horse|snowmobile) chase\b/gi,
    'a man on a $1 chases a woman on a $1',
  ],
  [/\b(?:an? |the )?(?:car|street|formula (?:one|1)) race\b/gi, 'three racing cars race'],
  [
    /\b(?:an? |the )?(snowball|pillow|water balloon) fight (?:between|of|with) ([^,.;]{3,40})/gi,
    (_, what, who) => `${who} throw ${what}s`,
  ],
  [
    /\b(?:an? |the )?(?:[\p{L}-]+ )?(?:sword ?fight|duel) (?:between|of) ([^,.;]{3,40}?)(?=[,.;]|$| (?:in|on|at) )/giu,
    (_, who) => `${who} fight with swords`,
  ],
  [
    /\b(?:an? |the )?(?:[\p{L}-]+ )?(?:fight|battle|boxing match) (?:between|of) ([^,.;]{3,40}?)(?=[,.;]|$| (?:in|on|at) )/giu,
    (_, who) => `${who} fight`,
  ],
  [
    /\bsomething(?= (?:\p{L}+ly )?(?:looks?|comes?|crawls?|appears?|emerges?|stares?|moves?|climbs?|jumps?|runs?|rises?)\b)/giu,
    'a monster',
  ],
  [/\b(?:some|any)(?:one|body)(?= \p{L}+s\b)/giu, 'a man'],
];

/** Nothing that somebody has with them does this. */
const BODILY = /^(?:stand|sit|walk|run|kneel|look|stare|wait|fight|dance|hold|wear|ride|march|climb)$/;
/**
 * The word right before "eyes" has to be something `drawnAs` knows, or the phrase is left alone:
 * "the dragon eyes glow" is "a dragon glares".
 */
const EYES = /\b(?:(?:an?|the) )?(\p{L}+) eyes (?:are )?glow(?:ing|s)?\b/iu;
/**
 * "A horse race in the desert" becomes "three horses race in the desert". Here "race" may also be
 * the verb already, so the callback leaves whatever begins with a number. That also spares "three
 * racing cars race", which `DONE` has just written for a car race.
 */
const RACE = /\b(?:(?:an?|the) )?((?:[\p{L}-]+ ){1,3})race\b(?=$|[,.;]| (?:at|in|on|through|over|across) )/iu;
/** Who looks out sits at the window, and it is seen what falls outside. */
const LOOKING =
  /\b(?:looks?|looking|stares?|staring|gaz(?:es?|ing)|watch(?:es|ing)?|sits?|sitting) (?:out |outside )?(?:of |through |at |by |from )?(?:an?|the|his|her) windows?\b([^.]*?)\b(snow|rain)\w*[^,.;]*/i;

/** Those have windows of their own. */
const ABOARD = /\b(?:train|tram|subway|bus|taxi|plane|ferry)\b/i;

/** "Man throws phone against wall": in a hurry nobody types articles. */
const BRIEF = /\b(\p{L}+) (\p{L}+s) (\p{L}+)\b/gu;
/**
 * Words that take no "a": whatever ends in "s" or "ing", what can't be counted, and small words
 * like "down" that belong to the verb.
 */
const MASS =
  /(?:s|ing)$|^(?:fire|water|snow|rain|milk|wine|beer|coffee|tea|bread|money|food|music|home|school|work|football|soccer|tennis|basketball|magic|light|lightning|hair|down|up|out|off|wood|grass|smoke|ice|gold|lava)$/i;
/**
 * Runs after `withSomebody`, so that "he throws phone" has already become "a man throws phone" and
 * gets its article here too.
 */
const withArticles = (text: string) =>
  text.replace(BRIEF, (all, who: string, does: string, what: string) => {
    // Three words in a row prove little. The first has to be something that can be drawn, and the
    // second the form of a verb that goes with one doer, or a plural noun would pass for a deed.
    const isToldSo = drawnAs(who.toLowerCase()) && forms.get(does.toLowerCase())?.kind === 'one';
    const thing = isToldSo && !MASS.test(what) ? drawnAs(what.toLowerCase()) : undefined;
    // A word that `forms` holds as well may be another deed and not a thing, so it gets no
    // article.
    return thing && !forms.has(what.toLowerCase()) ? `${who} ${does} a ${what}` : all;
  });

/**
 * "Lets go of a balloon and he flies away": "he" becomes "it" here, or a man would be put in to
 * fly. At most twelve characters may stand between the thing and the "and" or comma, and the verb
 * has to be one of rising, falling or bursting.
 */
const FREED =
  /(\b(?:balloon|kite|lantern|ball|rocket|boat|ship)\b[^.;]{0,12}(?:\band|,)) s?he (?=(?:fl[iy]|ris|float|fall|explod|burst|sink)\w*)/gi;

/**
 * "Her" counts only where it means the woman herself, as in "kisses her in the rain"; in "her hat"
 * it has to stay. There is no `g` flag, so only the first place gets the noun and later pronouns
 * point back to it.
 */
const HER = /\bshe\b|\bher\b(?=$|[,.;]| (?:and|in|on|at|with|from|to|while|as|then|until|an?|the|his)\b)/i;
/**
 * The first word of a sentence has a capital as well, so whatever matches is a name only if
 * `isKnownWord` doesn't know it.
 */
const NAMED_ONE = /(?:^|[^\p{L}])(\p{Lu}\p{Ll}{2,16})\b/gu;
/** Somebody of whom nothing else is said is somebody all the same: "a man kneels, she cries". */
function withSomebody(told: string) {
  // A balloon may be "he" in other languages.
  const text = told.replace(FREED, '$1 it ');
  // Everybody who is told of with a noun, in lower case; `isAnew` compares them with the pronoun.
  const people = [...text.matchAll(/\p{L}+/gu)]
    .map(([word]) => word.toLowerCase())
    .filter(word => drawnAs(word) === 'person');
  // "A werewolf chases a woman, he": no other man.
  const hasOther = [...text.replace(/\bt[- ]rex\b|\btyrannosaurus\b/gi, 'trex').matchAll(/\p{L}+/gu)].some(([word]) => {
    // "T-rex" has been made one word before this, because the search for letters would split it at
    // the hyphen. Any creature that isn't a person may be what the pronoun means.
    const name = drawnAs(word.toLowerCase());
    return name !== undefined && name !== 'person' && isCreature(name);
  });
  // "Dottie bows to Malgrath, he smiles": he has a name.
  const hasName = [...text.matchAll(NAMED_ONE)].some(([, name = '']) => !isKnownWord(name.toLowerCase()));
  // A pronoun is somebody new only if nothing told so far can be meant by it: no creature, no name
  // standing alone, and no person outside `others`. In "a man kneels, she cries" the man is one of
  // `HE`, so she is new. In "a baker waves, he leaves" the baker isn't one of `SHE`, so he is the
  // baker. With nobody told at all, `every` holds for the empty list, and "he smiles" becomes "a
  // man smiles".
  const isAnew = (pronoun: RegExp, others: RegExp) =>
    !hasOther && !(hasName && !people.length) && pronoun.test(text) && people.every(word => others.test(word));
  // Where no person is named, whoever is missing isn't to be seen either: "he dances without her"
  // is "a man dances".
  const plain = people.length ? text : text.replace(/ without (?:him|her)\b/i, '');
  // "Behind her, she turns": she is named there already.
  if (isAnew(/\bhe\b/i, SHE)) return plain.replace(/\b(?:he|him)\b/i, 'a man');
  // If nobody is new, `text` is returned and not `plain`, so "without him" stays in.
  return isAnew(/\bshe\b/i, HE) ? plain.replace(HER, 'a woman') : text;
}

/**
 * `found` holds the match, its groups, and then the position and the whole text. What a callback
 * returns is put in literally, so `$1` in a string has to be filled in here. A group that took no
 * part is undefined in spite of the type, which is why rules with optional groups have defaults
 * like `end = ''`.
 */
const putPlainly = (plain: (typeof DONE)[number][1], found: string[]) =>
  typeof plain === 'string' ? filled(plain, found) : plain(...found);

/** A wish in which every deed has somebody who does it. */
export const reworded = (wish: string) =>
  DONE.reduce(
    (text, [words, plain]) => text.replace(words, (...found) => putPlainly(plain, found)),
    withArticles(withSomebody(pursued(wish))),
  )
    .replace(EYES, (all, who: string) => (drawnAs(who.toLowerCase()) ? `a ${who} glares` : all))
    .replace(RACE, (all, who: string) =>
      !/^(?:two|three|four|five|six|many|some)\b/i.test(who) && drawnAs(who.trim().split(' ').at(-1)!.toLowerCase())
        ? `three ${who.trim()}s race`
        : all,
    )
    .replace(LOOKING, (all, between: string, falls: string, _at, whole: string) =>
      ABOARD.test(whole)
        ? all
        : `sits on a windowsill${/^ (?:with|beside) [^,.;]{2,30}/.exec(between)?.[0] ?? ''}, ${falls.toLowerCase()} falling outside`,
    )
    .replace(SUFFERED, (all, who: string, done: string | undefined, known: string, by: string) => {
      // `done` is empty where there was no "is" or "gets", as in "a man chased by a bear"; then
      // the verb is in `known`.
      const verb = verbOf(done ?? known);
      // The doer comes to the front: "a man is chased by a bear" is "a bear chases a man". A bare
      // article after "by" names nobody, so that is left.
      return verb && !/^(?:an?|the)$/i.test(by) ? `${by} ${byOneOf(verb)} ${who}` : all;
    })
    // "Lightning strikes a tree and burns": the tree does.
    .replace(AFTER_ALL, (_, struck: string, what: string) => `${struck} and the ${what} `)
    .replace(CHANGED, (_, _verb, what: string) => `casts a spell and ${what} turns into `)
    .replace(MEANWHILE, (all, who: string, doing: string) => {
      // "With a volcano erupting" looks up "erupting" and goes on with its plain form,
      // `verb.verb`.
      const verb = forms.get(doing.toLowerCase());
      // "A warrior with a red cape standing there": he stands, and not the cape.
      const isThing = !isAlive(drawnAs(who.split(' ').at(-1)!.toLowerCase()) ?? '');
      const isTheirs = isThing && (/^(?:his|her|their|my) /i.test(who) || (verb && BODILY.test(verb.verb)));
      // The match has eaten " with ", so the space and a joining word are put back: "with two
      // dragons flying" is " and two dragons fly", with the plain form for several. Somebody's own
      // companion gets "while" instead.
      return verb?.kind === 'ing' && !isTheirs
        ? ` ${/^(?:his|her|their|my) /i.test(who) ? 'while' : 'and'} ${who} ${/(?:[^s]s|people|men)$/.test(who) ? verb.verb : byOneOf(verb.verb)}`
        : all;
    });
