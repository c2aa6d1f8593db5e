import { table } from '../../kit/table';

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
  king: ['sitting on a throne', 'king costume'],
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

const NAMED = new RegExp(
  `(?<![\\p{L}'’-])((?:an?|the|my|our|this|some) )?((?:[\\p{L}-]{3,12} )?(?:${BEASTS})) (?:ballet )?(${Object.keys(TRADES).join('|')})(?![\\p{L}'’-]| (?:and|or) )`,
  'giu',
);

export function withTrades(wish: string): string {
  return wish.replace(NAMED, (whole: string, article = '', beast: string, trade: string, at: number) => {
    const [does, wears] = TRADES[trade.toLowerCase()]!;
    const isAll = /^[\s.!?,]*$/.test(wish.slice(at + whole.length)) && wish.slice(0, at).split(' ').length < 4;
    const dressed = wears ? ` in ${/s$/.test(wears) ? '' : 'a '}${wears}` : '';
    const who = `${article || (/^[aeiou]/i.test(beast) ? 'an ' : 'a ')}${beast}${dressed}`;
    return isAll ? `${who} ${does}` : dressed ? who : whole;
  });
}
