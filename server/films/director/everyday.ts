import { table } from '../../../kit/table';
import { kindsOf } from '../../../models/language/ancestry';
import { isCreature } from '../doers';
import { thingFor } from '../takes/things';

/** Words of every day that mean something else in a dictionary, hours as people say them, and what stands in brackets. */

const WORDS = table<Readonly<Record<string, string>>>({
  wellies: 'boots',
  wellingtons: 'boots',
  jammies: 'pyjamas',
  pjs: 'pyjamas',
  trainers: 'sneakers',
  brolly: 'umbrella',
  telly: 'television',
  specs: 'glasses',
  tutu: 'ballerina costume',
  hoover: 'vacuum cleaner',
  hoovers: 'vacuum cleaners',
  gulls: 'seagulls',
  doggo: 'dog',
  doggy: 'dog',
  kitty: 'cat',
  hubby: 'husband',
  bestie: 'friend',
  granny: 'grandmother',
  nana: 'grandmother',
  gramps: 'grandfather',
  mommy: 'mother',
  daddy: 'father',
  infront: 'in front of',
  alot: 'a lot',
  aswell: 'as well',
  wanna: 'want to',
  gonna: 'going to',
  til: 'until',
  abt: 'about',
  ppl: 'people',
  titanic: 'steamship',
  kraken: 'giant octopus',
  ferrari: 'sports car',
  lamborghini: 'sports car',
  porsche: 'sports car',
  vespa: 'scooter',
  smth: 'something',
  sth: 'something',
});
/** Only who wears it is in it: else that is an island. */
const JERSEY = /(?<=\b(?:in|wearing|with) (?:(?:an?|the|his|her|my|their) )?(?:\p{L}+ )?)jersey\b/giu;

const NUMBERS = 'one two three four five six seven eight nine ten eleven twelve'.split(' ');
const HOUR = new RegExp(
  `(?<![\\p{L}\\d:])(?:it(?:['’]s| is) )?(?:at )?(?:(?:half past|quarter (?:past|to)|almost|exactly|around) )?(${NUMBERS.join('|')}|\\d{1,2})(?:[:.]\\d\\d)?(?: o['’]?clock)? ?(in the (?:early )?(?:morning|afternoon|evening)|at night|am\\b|pm\\b|a\\.m\\.|p\\.m\\.)`,
  'giu',
);

function hourOf(said: string, part: string): string {
  const number = NUMBERS.indexOf(said.toLowerCase()) + 1 || Number(said);
  const isMorning = /morning|^a/i.test(part) && !/^at/i.test(part);
  const hour = (number % 12) + (isMorning || (/night/i.test(part) && number < 6) || number === 12 ? 0 : 12);
  return hour < 5 || hour >= 21 ? 'at night' : hour < 7 ? 'at dawn' : hour < 18 ? 'by day' : 'in the evening';
}

/** "Leo (7, brown hair, red boots)": Leo with brown hair and red boots. */
const BRACKETS = /(?<=\p{L}) ?\(([^()]{2,80})\)/gu;
function beside(inner: string): string {
  const said = inner
    .split(/, ?/)
    .filter(one => !/^\d+(?: years?(?: old)?)?$|^aged? \d+/.test(one.trim()) && one.trim().split(' ').length <= 4);
  return said.length ? ` with ${said.join(' and ')}` : '';
}

/** The sun in which somebody lies is light, and stands nowhere beside them. */
const SUNLIGHT =
  /(?<=\b(?:in|under) the (?:(?:hot|warm|bright|summer|spring|winter|morning|evening|midday|blazing|burning) )?)sun(?= *(?:$|[,.!?;:]|and\b|while\b|until\b|on\b|with\b|when\b|as\b|but\b))/giu;
/** "Something huge swims past": that is somebody. */
const SOMETHING =
  /\bsomething (huge|big|enormous|giant|gigantic|massive|dark|strange|tiny|small) (?=(?:\p{L}{2,12}[^s\W]s|moves?|is \p{L}+ing)\b)/giu;
/** "A phoenix … and then a baby one": a baby phoenix. */
const ANOTHER =
  /\b(an?|another|the|two|three) ((?:baby|small|smaller|little|tiny|big|bigger|huge|giant|second|young|old|black|white|red|blue|green|golden|real) )ones?\b/giu;
/** "A penguin falls off the iceberg, the others laugh": the other penguins. */
const OTHERS = /\bthe others\b/giu;
const animalBefore = (wish: string, at: number) =>
  (
    wish
      .slice(Math.max(0, at - 120), at)
      .toLowerCase()
      .match(/\p{L}+/gu) ?? []
  ).findLast(word => kindsOf(word).includes('animal') && !kindsOf(word).includes('person'));
const withOthers = (wish: string) =>
  wish.replace(OTHERS, (all: string, at: number) => {
    const noun = animalBefore(wish, at);
    return noun ? `the other ${noun.replace(/s$/, '')}s` : all;
  });

/** In what they drive, and who comes along. */
const DRIVER = /\b(taxi|cab|bus|truck) driver(?= (?:gives|picks up|drives))/giu;

const asNamed = (wish: string) =>
  wish.replace(ANOTHER, (all: string, which: string, how: string, at: number) => {
    const before =
      wish
        .slice(Math.max(0, at - 120), at)
        .toLowerCase()
        .match(/\p{L}+/gu) ?? [];
    const noun = before.findLast(
      word => kindsOf(word).includes('animal') || isCreature(thingFor(word)?.thing.name ?? ''),
    );
    return noun ? `${which} ${how}${noun}` : all;
  });
/** "Cowboy vs cowboy": there are two of them. */
const ALIKE = /\b(?:an? )?(\p{L}{3,16}) (?:vs\.?|versus|against) (?:an? |another )?\1\b/giu;
/** "Samurai fight in the rain": one of them fights nobody. */
const EACH_OTHER =
  /(?<=^|[.,:;!?] |\band |\bof )(samurai|ronin|ninja)(?= (?:fight(?:ing)?|duel(?:ing)?|clash|battle)(?! (?:an?|the|his|with an?)\b)(?!\p{L}))/giu;
const BALLOONS = /\bhot[- ]air[- ]balloon(s?)\b( (?:over|above|across)\b)?/giu;
/** "A ufo lands" is no land of anybody. */
const SAUCER = /\b(?:ufo|flying saucer)(?= (?:lands?|has landed|landed|is landing)\b)/giu;
const REX = /\bt[- .]{0,2}rex(?:es)?\b/giu;

/** "You wake up": whoever the film is for is in it, unless they only look on. */
const SUBJECT = String.raw`(?<=^|[.,:;] |\b(?:and|as|while|when|then|where) )you`;
const YOU = new RegExp(
  `${SUBJECT}(?:['’]re| are)? (?!can |see |could |hear |will |know |have |should |notice |don)\\p{L}`,
  'iu',
);
const MINE = table<Readonly<Record<string, string>>>({ your: 'my', "you're": 'I am', yourself: 'myself' });
const withMe = (wish: string) =>
  YOU.test(wish)
    ? wish
        .replace(/\b(?:your|you['’]re|yourself)\b/gi, word => MINE[word.toLowerCase().replace('’', "'")] ?? word)
        .replace(/\byou are\b/gi, 'I am')
        .replace(new RegExp(`${SUBJECT}\\b`, 'giu'), 'I')
        .replace(/\byou\b/gi, 'me')
    : wish;

/** "A spy called Mr. Pell": nobody calls him. */
const CALLED = /(?<=\p{Ll},?) (?:who is )?(?:called|named) (?:(?:Mr|Mrs|Ms|Dr)\.? )?(?=\p{Lu}\p{Ll})/gu;

/** "A frog wearing a crown playing the guitar": the crown plays nothing. */
const WEARING =
  /(?<=\p{L} )wearing (?=(?:\p{L}+ ){1,4}?(?!(?:during|evening|morning|wedding|riding|sleeping|string)\b)\p{L}{2,}ing\b)/giu;
/** "Dressed as an astronaut": no astronaut is there. */
const DRESSED =
  /\bdressed(?: up)? (?:as|like) (an? )((?:\p{L}+ )??\p{L}+?)(?=[.,;!?]|$| (?:in|on|at|with|and|who|from|over|through|to|is|are)\b| \p{L}+ing\b| (?!claus\b|is\b)\p{L}+[^s\W]s \p{L})/giu;

/** "A garden in June": nobody of that name is there. */
const MONTH =
  /(?<=\bin (?:early |late |mid[- ])?)(?:(march|april|may)|(june|july|august)|(september|october|november)|(?:december|january|february))(?=$|[ .,!?;])/giu;
const seasonOf = (_: string, spring?: string, summer?: string, autumn?: string) =>
  spring ? 'spring' : summer ? 'summer' : autumn ? 'autumn' : 'winter';

/** "My dog is a brown dachshund, can you make him fly": one dog, who flies. */
const PET =
  /(?<=^|[.!?] )(?:my|our) (?:dog|cat|pet|puppy|kitten|rabbit|bunny|hamster|horse|pony|parrot|guinea pig|tortoise) is (?=an? )/giu;
const MADE =
  /(?:^|(?<![,.;!?])[,.;!?]* )(?:and )?(?:can|could|would|will) (?:you|u) (?:please )?(?:make|have|let) (him|her|it|them) (?=\p{L})/giu;
const DOERS = table<Readonly<Record<string, string>>>({ him: 'He', her: 'She', it: 'It', them: 'They' });

/** Whoever only types capitals shouts no names. */
const quietly = (wish: string) => (/\p{Ll}/u.test(wish) ? wish : wish.toLowerCase());

export const inEveryday = (wish: string): string =>
  asNamed(withOthers(withMe(quietly(wish))))
    // Nobody opens a chest of flesh and bones.
    .replace(/\b((?:old|wooden|dusty|locked|heavy|iron|golden|rusty|big|small|little) )chest\b/giu, '$1trunk')
    .replace(CALLED, ' ')
    .replace(MONTH, seasonOf)
    .replace(PET, '')
    .replace(MADE, (_, who: string) => `. ${DOERS[who.toLowerCase()]} can `)
    .replace(WEARING, 'in ')
    .replace(DRESSED, (_, one: string, who: string) => `in ${one}${who} costume`)
    .replace(BRACKETS, (_, inner: string) => beside(inner))
    .replace(HOUR, (_, said: string, part: string) => hourOf(said, part))
    .replace(JERSEY, 'sweater')
    .replace(SOMETHING, 'a $1 creature ')
    .replace(ALIKE, 'two $1s fight')
    .replace(EACH_OTHER, 'two $1')
    .replace(
      BALLOONS,
      (_, many: string, way = '', at: number, wish: string) =>
        `airballoon${many}${way && !/\bin an? $/i.test(wish.slice(0, at)) ? ` fly${many ? '' : 's'}` : ''}${way}`,
    )
    .replace(SUNLIGHT, 'sunshine')
    .replace(REX, 'tyrannosaurus')
    .replace(SAUCER, 'spaceship')
    .replace(DRIVER, 'driver in a $1')
    // Where nobody speaks of camels, people live in it.
    .replace(/\bcaravan(?=s?\b)/giu, word =>
      /\b(?:camels?|deserts?|merchants?|silk road|oasis|dunes?)\b/i.test(wish) ? word : 'camper van',
    )
    .replace(
      /\b(?:pedalo|pedal boat|swan boat)s?\b(?: (?:shaped|that looks) like a swan| in the shape of a swan)?/giu,
      'swan boat',
    )
    // With a long neck, as everybody has seen it.
    .replace(/\b(?:(?:sea|lake|water|loch ness) (?:monster|serpent|beast)|nessie|leviathan)\b/giu, 'dinosaur')
    .replace(/\bon board\b/giu, 'aboard')
    .replace(/\b(?:water[- ]?ski|wakeboard|windsurf|kitesurf|bodyboard)(ing|s)?\b/giu, (_, end = '') => `surf${end}`)
    .replace(/\b(?:message|letter|note) in a bottle\b/giu, 'bottlemail')
    .replace(/\bferris wheel/giu, 'ferriswheel')
    .replace(/(?<=\bsurfers?\b.{1,60}) (his|her|their|the) board\b/giu, ' $1 surfboard')
    // "She STANDS UP": that is no sign.
    .replace(/(?<=\p{Ll}[ ,.!?]{1,2})\p{Lu}{4,20}(?=[ ,.!?]{1,3}\p{Ll}|[.!?]*$)/gu, word => word.toLowerCase())
    .replace(/(?<=\b(?:[Ss]he|[Hh]e|[Ii]t|[Tt]hey|I) )\p{Lu}{2,20}(?: \p{Lu}{2,20})*\b/gu, words => words.toLowerCase())
    .replace(/\p{L}+/gu, word => WORDS[word.toLowerCase()] ?? word);
