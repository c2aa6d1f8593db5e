/*
 * Turns the phrases of storytellers into plain sentences about what can be seen. The text goes
 * through dramatised: a library may be added as the place, then the table of fixed phrases is
 * applied, then four patterns deal with names, titles and things held. Those four can't decide by
 * spelling alone in most cases, so they ask what a noun is drawn as, whether that is alive, and
 * which form a verb has. Later steps read what earlier ones wrote, so a new wording in the table
 * has to suit the patterns after it.
 */
import { drawnAs, read } from '../drawing/reading';
import { retold } from '../language/filled';
import { isAlive } from './doers';
import { forms } from './verbs';

/** How authors tell their stories, in words for what is to be seen of it. */

/** What kind of story it is says nothing of any picture. */
const TROPES =
  /(^|[,.;:] ?)(?:(?:an?|the|my) )?(?:enemies|friends|rivals|strangers|haters) to (?:lovers|friends|enemies)(?: (?:story|romance|moment|scene|trope))?(?:$|[,.;:] ?)|(^|[,.;:] ?)(?:slow ?burn|found family|forbidden (?:love|romance)|dark romance|romantasy|one bed|plot twist|mafia romance|angst|fluff|isekai)(?: (?:story|romance|moment|scene|vibes?|trope))?(?:$|[,.;:] ?)/gi;
/**
 * Part of the kissing row near the end of the table: "kisses him on the cheek" becomes "kisses".
 */
const FACE = '(?:face|cheeks?|lips|mouth|forehead|nose)';

/**
 * Narrow rows stand before broad ones that would match as well. "Takes a bite of an apple" becomes
 * "eats an apple"; the broader row alone would make it "eats it of an apple". In the same way two
 * eyes come before eyes in general. In the first row only one of the two groups is ever filled and
 * the other is empty, so '$1$2' puts back whichever separator stood in front: "enemies to lovers,
 * they fight" leaves "they fight". The row for wheels needs a captain, a ship or the like earlier
 * in the same sentence, so a driver at the wheel is left alone.
 */
const ROWS: readonly (readonly [RegExp, string])[] = [
  [TROPES, '$1$2'],
  [
    /\bsink(?:s|ing)? (?:in|into|under|below) (?:the )?(?:black|dark) water\b/gi,
    'falls into the lake and sinks at night',
  ],
  [
    /\bsink(?:s|ing)? (?:in|into|under|below) (?:the )?(?:(?:deep|cold|still|icy) )?water\b/gi,
    'falls into the lake and sinks',
  ],
  [
    /\b(?:all )?(?:of )?(?:the )?(?:city |town |street )?lights (?:(?:in|of) the (?:city|town|village|street|house) )?(?:suddenly |slowly )?(?:go|turn|switch|shut) (?:off|out|dark)\b(?: (?:behind|around|above) (?:him|her|them))?( one (?:after (?:the other|another)|by one))?(?: towards? (?:us|me|the camera))?/gi,
    'the lights go out$1',
  ],
  [
    /[,.]?(?: and)? (?:when|as|after) the last (?:one|light|lamp) (?:goes|dies|is gone|is out)(?: out| off)?,? (?:then )?/gi,
    ' and ',
  ],
  // Nobody knows who that is.
  [
    /\b(?:something|someone|somebody|a (?:dark )?(?:figure|shape|shadow)) (?:is |stands |suddenly ){0,2}(?:standing |sitting |waiting )?there\b(?! (?:are|is|was)\b)/gi,
    'a man in a black hooded cloak appears',
  ],
  [
    /\bsomething (?:is )?(?:just )?(standing|sitting|waiting|crouching) (?=(?:in|at|behind|by|on|under|outside|beside|over) )/gi,
    'a man in a black hooded cloak is $1 ',
  ],
  // Nobody sees smoke become solid: it shows something.
  [
    /\b(?:the |its )?(smoke|steam|mist|fog) (?:slowly )?(?:turns into|changes into|becomes|forms|takes the shape of|looks like) (an? (?!skull\b)[\w-]{3,14})\b/gi,
    '$2 appears in the $1',
  ],
  // Nobody sees more of it than that.
  [/\b(?:bites?(?: into)? his neck|(?:drinks?|sucks?) his blood)\b/gi, 'bites him'],
  [/\b(?:bites?(?: into)? her neck|(?:drinks?|sucks?) her blood)\b/gi, 'bites her'],
  [
    /\btakes? (?:an? )?(?:big |small |huge |first |little )?bites?(?: (?:out )?(?:of|from))?(?= (?:an?|the|his|her|it)\b)/gi,
    'eats',
  ],
  [/\btakes? (?:an? )?(?:big |small |huge |first |little )?bites?\b/gi, 'eats it'],
  [
    /\btakes? (?:an? )?(?:big |small |last |long |little )?(?:sips?|gulps?)(?: (?:of|from))?(?= (?:an?|the|his|her)\b)/gi,
    'drinks',
  ],
  [/\b(?:and|then|but),? (?:suddenly )?(he|she|it)(?:'s| is) gone\b/gi, 'and $1 vanishes'],
  [/\b(?:show|bar|flash)(?:s|es|ing)? (?:his|her) (?:fangs|teeth)\b/gi, 'laughs'],
  [
    /\b(?:slam|bang|pound|smash|hammer)(?:s|es|ing)? (?:his|her|their|both) (?:fists?|hands?) (?:down )?(?:on|onto|against|into) /gi,
    'hits ',
  ],
  [/\b(?:one|he|she) takes the other(?:'s|’s| one's)? hand\b/gi, 'they hold hands'],
  [/\btakes? his hand\b/gi, 'handholds him'],
  [/\btakes? her hand\b/gi, 'handholds her'],
  // "Gives me a hug": nobody has one in their hand.
  [
    /\bgives? (him|her|me|them|(?:the|an?|his|her|my) (?:[\w-]{2,12} )?[\w-]{2,12}) an? (?:[\w-]{3,8} )?hug\b/gi,
    'hugs $1',
  ],
  [
    /\bgives? (him|her|me|them|(?:the|an?|his|her|my) (?:[\w-]{2,12} )?[\w-]{2,12}) an? (?:[\w-]{3,8} )?kiss\b/gi,
    'kisses $1',
  ],
  [
    /\b(?:(?:an?|the|one|some|many) )?(?:[\w-]{2,12} )?hands? (?:suddenly |slowly )?(?:reach(?:es)?|com(?:es?)|shoots?|ris(?:es?)|emerges?|breaks?|grabs?)(?: up| out)* (?:out of|from|through) (?:an?|the) (?:[\w-]{2,12} )?(grave|ground|earth|soil|dirt|tomb|snow|sand)\b/gi,
    'a hand bursts out of a $1',
  ],
  [
    /\bthe (?:whole |entire )?(?:city|town|village|street|house|room|castle|hall|world|place|library|school|theat(?:er|re)) (?:goes|turns|becomes|falls|gets) (?:completely |all |pitch )?(?:dark|black)\b/gi,
    'the lights go out',
  ],
  [/\beverything (?:goes|turns|becomes|gets) (?:completely |all |pitch )?(?:dark|black)\b/gi, 'the lights go out'],
  [/\bgold (?:shines|glows|glitters|gleams) (?=(?:on|in|over) )/gi, 'golden light shines '],
  [/\b(put|lay|place)s? (?:some |the |fresh |white |red )?flowers (?=(?:on|at|before|onto) )/gi, '$1s a bouquet '],
  [
    /\b(?:at|behind|holding|gripping|grips|holds|turns) the (?:wheel|helm)\b(?! of)(?<=\b(?:captain|pirate|sailor|helmsman|skipper|storm|ship|sea)\b[^.]{0,80})/gi,
    'beside a wheel on the deck of a ship',
  ],
  [
    /,? (?:right |just |shortly )?(?:before|during|after|(?<=^\W{0,3}an? [a-z-]{3,14} )in) the (?:war|battle|end|apocalypse|wedding|funeral)\b(?= ?(?:$|[,.;]))/gi,
    '',
  ],
  [
    /\b(?:two|one pair of|a pair of) (?:(?:glowing|red|yellow|green|huge|big|bright|white) ){1,2}eyes (?:slowly |suddenly )?(?:open|appear|glow|light up|watch|stare|look|shine|blink)\b(?: out)?(?: (?:of|at|in|from|behind) (?:her|him|them|the (?:dark|darkness|shadows?)(?= *(?:$|[,.;!]| and ))))?/gi,
    'something lurks alone',
  ],
  [
    /\b(?:an? |some |many )?(?:pairs? of )?(?:(?:glowing|red|yellow|green|huge|big|bright|white) ){1,2}eyes (?:slowly |suddenly )?(?:open|appear|glow|light up|watch|stare|look|shine|blink)\b(?: out)?(?: (?:of|at|in|from|behind) (?:her|him|them|the (?:dark|darkness|shadows?)(?= *(?:$|[,.;!]| and ))))?/gi,
    'something lurks',
  ],
  [/\bout of (?:the|her|his|their) (?:own )?wedding\b/gi, 'out of the church'],
  [
    /\b(?:an? |the )?(?:[\w-]{2,12} )?alarms? (?:goes off|go off|rings?|starts?|sounds?|blares?)\b/gi,
    'the lights flash',
  ],
  [/\bplays (?:one|a single|a|the last|some|the first) (?:[\w-]{2,12} )?notes?\b/gi, 'plays'],
  [/\b[eé]clairs?\b/gi, 'cake'],
  [/\blooks? sorry\b/gi, 'looks sad'],
  // Nobody gets on top of these.
  [/\b(?:jump|leap|hop|dive)(s?) (?:in|into|through) (?=(?:an?|the|his|her) (?:[\w-]{2,14} )?portal\b)/gi, 'enter$1 '],
  // What is behind a door is the next picture.
  [/\b(doors?|gates?|curtains?)( [^.]{1,30})?\. behind (?:it|them) (is|are|stands?|waits?) /gi, '$1$2, behind it $3 '],
  // A kiss that is only named is given, too.
  [
    /(^|[.,;:] ?)(?:(?:an?|the|their|one) )?(?:(?:first|last|final|secret|stolen|forbidden|passionate|goodbye|long|slow) ){1,2}kiss\b/gi,
    '$1a man and a woman kiss',
  ],
  [/\band falls? in love(?: with (?:him|her|it|each other|the \w+))?\b/gi, 'and smiles'],
  [new RegExp(`\\bkiss(es|ing)? (?:him|her) on the ${FACE}\\b`, 'gi'), 'kisses'],
  [/\b(?:into|against|onto) (?:the|his|her|some) lockers?\b/gi, 'to the ground'],
];

/** "With purple hair and a scythe jumps": all of that is with whoever does. */
const BOTH = /\bwith ([^,.;]{2,40}?) and ((?:an?|his|her) )([\p{L}-]{2,14}) ([\p{L}-]{2,14})(?: ([\p{L}-]{2,14}))?/giu;
/**
 * Tells whether the noun is a thing and the word after it a verb for one doer, as in "scythe
 * jumps". Then the verb belongs to whoever has the scythe. A person can jump without help, so a
 * noun drawn as a person gives false. The verb may be missing, because the pattern's last word is
 * optional; the empty string stands in for it.
 */
const isDone = (noun: string, verb = '') =>
  forms.get(verb.toLowerCase())?.kind === 'one' && drawnAs(noun.toLowerCase()) !== 'person';
/** "Dottie hands Malgrath a tray" */
const HANDS = /(?<=\p{Lu}\p{Ll}{1,16} )hands (?=\p{Lu}\p{Ll}|him |her |them |an? |the )/gu;
/** "Brisket the dragon": there is one of them. */
const TITLED = /\b\p{Lu}\p{Ll}{1,16}(?:,)? the (?=(\p{Ll}{3,14})\b)/gu;
/** "Noor and Ruiz run" */
const NAMES = /(?<=^|[.,;:!] ?)(\p{Lu}\p{Ll}{1,16} and \p{Lu}\p{Ll}{1,16}) (?=(\p{Ll}{2,14})\b)/gu;

/**
 * Only "dark academia" brings in the library, and only if no place is read from the text. Up to
 * six closing marks or spaces go first, so "a girl reads, dark academia." is continued as "a girl
 * reads, dark academia in a library" and not after a full stop.
 */
export function dramatised(text: string) {
  // Where such stories are at home.
  const wish =
    /\bdark academia\b/i.test(text) && !read(text).place ? `${text.replace(/[.,;\s]{1,6}$/, '')} in a library` : text;
  // "With red hair and a scythe jumps" gives "red hair" as the first part, "scythe" and "jumps" as
  // the next words, and becomes "with red hair with a scythe jumps". With an adjective, as in "a
  // long scythe jumps", noun and verb are one word further on, hence the second check. The inner
  // replacement is a function so that a dollar sign in the wish stays plain text. "Both" is added
  // only before a verb for many: "Noor and Ruiz run" becomes "Noor and Ruiz both run".
  return retold(wish, ROWS)
    .replace(HANDS, 'gives ')
    .replace(TITLED, (all, noun: string) => {
      // The noun is only looked at ahead of the match, so it stays when the name goes: "Brisket
      // the dragon" becomes "the dragon". People count as alive as well and have to be ruled out
      // by themselves, or they would lose their names. A noun without a drawing changes nothing.
      const drawing = drawnAs(noun);
      return drawing && drawing !== 'person' && isAlive(drawing) ? 'the ' : all;
    })
    .replace(BOTH, (all, one: string, _article, first: string, second: string, third?: string) =>
      (isDone(first, second) || isDone(second, third)) && !isAlive(drawnAs(first) ?? '')
        ? all.replace(`${one} and `, () => `${one} with `)
        : all,
    )
    .replace(NAMES, (all, names: string, verb: string) => (forms.get(verb)?.kind === 'many' ? `${names} both ` : all));
}
