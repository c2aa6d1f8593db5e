/*
 * Rewrites phrases that give an animal or a person a trade or a guise into plain words for what is
 * worn and done: "Octopus drummer" becomes "an Octopus playing the drums". TRADES supplies the
 * deed and the clothes, and its keys are built into the patterns as well. withTrades runs the
 * patterns one after the other, each on the text the last one left: colours told later come first,
 * then people in a guise, then animals, with NAMED at the end. Text that fits no pattern comes
 * back as it was.
 */
import { table } from '../../../kit/table';

/** "Octopus drummer", "a hamster chef": the animal does that work, dressed for it, and nobody else is there. */

const BEASTS =
  'cat|kitten|dog|puppy|pug|corgi|poodle|hamster|mouse|rat|rabbit|bunny|fox|bear|polar bear|panda|koala|wolf|lion|tiger|monkey|gorilla|ape|sloth|otter|beaver|badger|raccoon|squirrel|hedgehog|mole|frog|toad|duck|goose|chicken|penguin|owl|raven|crow|parrot|pigeon|pig|cow|sheep|goat|horse|donkey|llama|alpaca|elephant|giraffe|hippo|rhino|crocodile|turtle|lizard|dinosaur|octopus|squid|shark|snail|crab|lobster|dragon|deer|moose|kangaroo';

/** What each of them does, and what one knows them by. */
const TRADES = table<Readonly<Record<string, readonly [does: string, wears?: string]>>>({
  drummer: ['playing the drums'],
  guitarist: ['playing the guitar'],
  pianist: ['playing the piano'],
  violinist: ['playing the violin'],
  fiddler: ['playing the violin'],
  trumpeter: ['playing the trumpet'],
  saxophonist: ['playing the saxophone'],
  cellist: ['playing the cello'],
  accordionist: ['playing the accordion'],
  busker: ['playing the guitar'],
  singer: ['singing into a microphone'],
  rapper: ['singing into a microphone', 'cap'],
  dj: ['dancing at a party', 'headphones'],
  chef: ['stirring a pot', 'chef costume'],
  cook: ['stirring a pot', 'chef costume'],
  baker: ['baking a cake', 'chef costume'],
  detective: ['looking through a magnifying glass', 'detective costume'],
  astronaut: ['floating in space', 'astronaut costume'],
  pirate: ['waving a sword', 'pirate costume'],
  wizard: ['casting a spell', 'wizard costume'],
  witch: ['stirring a cauldron', 'witch costume'],
  knight: ['holding up a sword', 'knight costume'],
  samurai: ['holding up a sword', 'samurai costume'],
  ninja: ['holding up a sword', 'ninja costume'],
  cowboy: ['waving a lasso', 'cowboy costume'],
  king: ['sitting on a throne', 'crown and cape'],
  queen: ['sitting on a throne', 'queen costume'],
  ballerina: ['dancing', 'ballerina costume'],
  dancer: ['dancing', 'ballerina costume'],
  painter: ['painting a picture', 'beret'],
  doctor: ['holding a syringe', 'doctor costume'],
  nurse: ['holding a teddy bear', 'nurse costume'],
  teacher: ['writing on a blackboard', 'suit'],
  professor: ['reading a book', 'glasses'],
  scientist: ['mixing a potion', 'scientist costume'],
  librarian: ['reading a book', 'glasses'],
  postman: ['carrying a letter', 'postman costume'],
  gardener: ['watering flowers', 'hat'],
  farmer: ['watering flowers', 'farmer costume'],
  fisherman: ['fishing', 'hat'],
  waiter: ['carrying a tray', 'waiter costume'],
  boxer: ['boxing', 'shorts'],
  skateboarder: ['riding a skateboard'],
  skater: ['riding a skateboard'],
  businessman: ['reading a newspaper', 'suit'],
  superhero: ['flying', 'superhero costume'],
});

/**
 * The keys of TRADES go in unescaped and are looked up in lower case afterwards, so a new one has
 * to be plain lower-case text. A trade followed by "and" or "or" is left alone. The "ballet" of a
 * "ballet dancer" is matched but not captured, and so falls away.
 */
const NAMED = new RegExp(
  `(?<![\\p{L}'’-])((?:an?|the|my|our|this|some) )?((?:[\\p{L}-]{3,12} )?(?:${BEASTS})) (?:ballet )?(${Object.keys(TRADES).join('|')})(?![\\p{L}'’-]| (?:and|or) )`,
  'giu',
);

/** "A samurai cat", "my boss as a sloth" */
const BEFORE = new RegExp(
  `(?<![\\p{L}'’-])((?:an?|the|my|our|this|some) )?((?:(?!the|an?|my|our)[\\p{L}-]{3,12} )?)(${Object.keys(TRADES)
    .filter(one => TRADES[one]![1])
    .join('|')}) (${BEASTS})(?![\\p{L}'’-])`,
  'giu',
);
/**
 * Captures nothing by itself: a group in here would shift the numbers in AS and PLAYING, where $1
 * has to be the animal or the guise. BEING puts its own group around it.
 */
const SOMEBODY =
  '(?:boss|teacher|neighbou?r|landlord|dad|mum|mom|brother|sister|husband|wife|uncle|aunt|colleague|manager|ex|best friend|friend)';
/**
 * Takes in a suit that is already told of, so that "my boss as a sloth in a suit" doesn't end up
 * with two.
 */
const AS = new RegExp(
  `(?<![\\p{L}'’-])(?:my|our|the) ${SOMEBODY} as an? ((?:[\\p{L}-]{3,12} )?(?:${BEASTS}))(?![\\p{L}'’-])(?: in (?:an?|his|her) suit)?`,
  'giu',
);
/** "My boss as a clown" is a clown, and as a potato he is in the costume of one. */
const PLAYING = new RegExp(
  `(?<![\\p{L}'’-])(?:my|our|the) ${SOMEBODY} as an? (clown|baby|toddler|jester|mime|vampire|zombie|robot|caveman)(?![\\p{L}'’-])`,
  'giu',
);
const BEING = new RegExp(
  `(?<![\\p{L}'’-])(?:my|our|the) (${SOMEBODY}) as an? (potato|banana|carrot|tomato|pumpkin|pickle|pineapple|strawberry|hot ?dog|croissant|pizza|cactus|avocado|onion|egg|sausage|burger)(?![\\p{L}'’-])`,
  'giu',
);
/**
 * Decides between "a woman" and "a man" for BEING; whoever isn't listed here, such as a boss or a
 * friend, becomes a man.
 */
const HER = /^(?:mum|mom|sister|wife|aunt)$/i;

const LIKE = new RegExp(
  `(?<![\\p{L}'’-])((?:my|our|the|an?) (?:[\\p{L}-]{3,12} )?(?:${BEASTS})) (?:as|dressed as|dressed up as|dressed like) an? (${Object.keys(TRADES).join('|')})(?![\\p{L}'’-])`,
  'giu',
);

/**
 * Also without a group of its own, because LATER captures it twice, for one colour or size and for
 * a second.
 */
const TONE =
  '(?:orange|black|white|grey|gray|brown|red|ginger|golden|yellow|green|blue|pink|purple|fat|chubby|big|huge|small|little|tiny|fluffy|old|young|thin|skinny)';
/** "My cat as a king, he is orange and fat": that is said of the cat. */
const LATER = new RegExp(
  `^((?:my|our|the|an?) )((?:${BEASTS})(?!\\p{L})[^.!?;]{0,120}?)[,.] (?:he|she|it)(?:['’]s| is) (${TONE})(?:(?:,| and|, and) (${TONE}))?(?=[.!,]|$)`,
  'iu',
);

export function withTrades(given: string): string {
  // LATER has to run before LIKE, which changes the words it leans on: "My cat as a king, he is
  // orange" becomes "My orange cat as a king", and LIKE makes that "My orange cat in a crown and
  // cape".
  const wish = given
    .replace(
      LATER,
      (_, article: string, beast: string, one: string, other = '') =>
        `${/^an?/i.test(article) ? 'a ' : article}${other && `${other} `}${one} ${beast}`,
    )
    .replace(AS, 'a $1 in a suit')
    .replace(PLAYING, 'a $1')
    .replace(
      BEING,
      (_, who: string, what: string) => `a ${HER.test(who) ? 'woman' : 'man'} in a ${what.toLowerCase()} costume`,
    )
    .replace(LIKE, (whole: string, who: string, trade: string) => {
      // Whoever is on a throne has a crown there.
      if (/^(?:king|queen)$/i.test(trade) && /\bthrone\b/i.test(given)) return whole;
      // Trades without clothes of their own, such as the drummer, get a suit here, or nothing
      // would be left of the guise.
      const wears = TRADES[trade.toLowerCase()]![1] ?? 'suit';
      // What ends in "s" takes no article: "in glasses", but "in a beret".
      return `${who} in ${/s$/.test(wears) ? '' : 'a '}${wears}`;
    })
    .replace(BEFORE, (whole: string, article = '', how: string, trade: string, beast: string, at: number) => {
      // BEFORE is built just from trades that have clothes, so the empty default is never what is
      // worn.
      const [does, wears = ''] = TRADES[trade.toLowerCase()]!;
      const isAll = /^[\s.!?,]*$/.test(given.slice(at + whole.length)) && given.slice(0, at).split(' ').length < 4;
      return `${article || 'a '}${how}${beast} in ${/s$/.test(wears) ? '' : 'a '}${wears}${isAll ? ` ${does}` : ''}`;
    });
  // Works on the finished wish, so that the offset and the slices below count in the same text. An
  // article that isn't there arrives as undefined and becomes ''.
  return wish.replace(NAMED, (whole: string, article = '', beast: string, trade: string, at: number) => {
    const [does, wears] = TRADES[trade.toLowerCase()]!;
    // True if nothing but blanks and punctuation follows and at most two words come before.
    // "Please draw " splits into three pieces, the last one empty, and passes; "Can you draw "
    // makes four and doesn't.
    const isAll = /^[\s.!?,]*$/.test(wish.slice(at + whole.length)) && wish.slice(0, at).split(' ').length < 4;
    // Stays empty for trades without clothes. In a longer wish a "hamster singer" is then left as
    // written, while a "hamster chef" is at least dressed.
    const dressed = wears ? ` in ${/s$/.test(wears) ? '' : 'a '}${wears}` : '';
    const who = `${article || (/^[aeiou]/i.test(beast) ? 'an ' : 'a ')}${beast}${dressed}`;
    // Music is seen, whatever else is told of them.
    return isAll || /^playing/.test(does) ? `${who} ${does}` : dressed ? who : whole;
  });
}
