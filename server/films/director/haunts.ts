import { kindsOf } from '../../../models/language/ancestry';
import type { Event, Named } from '../../../models/language/grammar/told';
import { thingFor } from '../takes/things';
import { isIndoors } from './places';

/** Where somebody is of whom nobody says where they are: by what they do, what they have and what they are, in this order. */

type Places = readonly (readonly [place: string, words: string])[];

/** The first line of which a word is told is meant. People are mostly where they work. */
const TRADES: Places = [
  ['cherry blossoms', 'blossom sakura petal'],
  ['tomb', 'archaeologist mummy sarcophagus'],
  ['party', 'birthday'],
  ['living room', 'homecoming'],
  // "Sunset beach couple walking"
  ['beach', 'beach'],
  ['jungle', 'jungle'],
  ['desert', 'desert'],
  ['rooftop', 'rooftop'],
  ['beach', 'surf surfer surfboard'],
  ['nursery', 'crib cot cradle pacifier'],
  ['border crossing', 'barrier passport customs'],
  ['courtroom', 'judge jury witness defendant lawyer gavel prosecutor verdict'],
  ['operating theatre', 'surgeon surgery scalpel'],
  ['hospital', 'nurse doctor patient midwife ambulance stretcher newborn'],
  ['spaceship', 'astronaut cosmonaut spacesuit hyperspace reactor pod cryosleep'],
  ['cockpit', 'pilot cockpit'],
  ['space', 'spaceship starship spacecraft rocket galaxy asteroid comet satellite shuttle moon'],
  // Nobody sees these from a sofa.
  ['hill', 'firework fireworks rainbow aurora ufo eclipse tornado'],
  ['ship deck', 'pirate sailor mast helm anchor deckhand'],
  ['lake', 'fisherman ferryman canoe rowboat oar'],
  ['under water', 'diver mermaid shark jellyfish submarine octopus coral'],
  ['church', 'choir priest bride groom vicar nun altar bishop'],
  ['throne room', 'king queen throne coronation cupbearer courtier emperor empress'],
  ['classroom', 'class teacher pupil student blackboard homework classmate maths'],
  ['casino', 'croupier roulette poker'],
  ['tavern', 'orc innkeeper barmaid bard tankard ale dwarf mercenary'],
  ['bar', 'bartender cocktail barkeeper whiskey'],
  ['laboratory', 'scientist experiment microscope laboratory android'],
  ['street', 'handbag purse pickpocket'],
  ['dungeon', 'rogue thief lockpick'],
  ['forge', 'blacksmith anvil'],
  ['workshop', 'inventor clockmaker carpenter mechanic glassblower potter cobbler tailor'],
  ['kitchen', 'chef cook stove fridge oven pan pot dough kettle dumpling bake boil sauce noodle wok'],
  ['restaurant', 'waiter waitress menu'],
  ['bakery', 'baker'],
  ['boxing ring', 'boxer'],
  ['church', 'bouquet bridesmaid'],
  ['playground', 'basketball seesaw sandbox sandpit slide'],
  ['stadium', 'football soccer goalkeeper footballer penalty striker player runner referee'],
  ['theatre stage', 'ballerina dancer actor actress conductor orchestra audience singer drummer microphone'],
  ['library', 'librarian bookcase bookshelf'],
  ['bank vault', 'safe vault robber burglar'],
  ['witch hut', 'witch cauldron potion warlock'],
  ['wizard tower', 'wizard sorcerer mage magician'],
  ['battlefield', 'soldier trench army battle legion warrior'],
  ['castle courtyard', 'knight squire catapult princess prince'],
  ['desert', 'cowboy gunslinger sheriff caravan genie sandstorm'],
  ['bamboo forest', 'samurai ronin ninja panda'],
  ['control room', 'hacker'],
  ['farm', 'farmer tractor stable hay barn scarecrow'],
  [
    'street',
    'fountain pedestrian pavement mailman postman newspaperboy mime neighbour neighbor detective streetlamp bus taxi motorbike motorcycle bike scooter policeman busker graffiti bicycle skateboard skateboarder driver firefighter fireman',
  ],
  ['airport', 'stewardess'],
  ['ballroom', 'gentleman duchess countess waltz chandelier'],
  ['hair salon', 'hairdresser barber haircut hairstylist'],
  ['dentist', 'dentist'],
  ['kitchen', 'microwave toaster dishwasher pancake popcorn'],
  ['living room', 'sofa couch armchair tv television telly fireplace babysitter windowsill'],
];

/** By what stands there, and then by who lives there. */
const HOMES: Places = [
  ['park', 'bench'],
  ['shop', 'counter cashier till customer shopkeeper'],
  ['clouds', 'fly soar glide'],
  ['school hallway', 'locker'],
  ['bedroom', 'bed pillow wardrobe nightcap blanket'],
  ['office', 'boss telephone typewriter desk secretary computer'],
  ['bathroom', 'bathtub shower toothbrush razor shave'],
  [
    'kitchen',
    'pizza plate glass mug pie butter jam pasta cookie biscuit burger milk soup sandwich breakfast cereal cheese potato onion egg omelette toast spaghetti salad',
  ],
  ['abandoned house', 'ghost séance'],
  [
    'living room',
    `sofa chair armchair lamp curtain carpet rug mirror piano knit photograph grandmother grandma television fireplace letter
    teapot table window clock drawer butler portrait password doll shelf candle cake`,
  ],
  ['ship deck', 'captain'],
  ['sea', 'dolphin whale orca seal boat ship raft sailboat lifeboat galleon'],
  ['mountains', 'phoenix dragon griffin climber giant avalanche eagle golem'],
  ['graveyard', 'zombie vampire ghoul skeleton'],
  ['jungle', 'monkey tiger explorer jaguar gorilla vine toucan'],
  ['savannah', 'lion elephant giraffe zebra cub'],
  ['snowfield', 'polar arctic penguin snowman sledge sled skater igloo reindeer'],
  ['beach', 'surfer surfboard sandcastle seagull'],
  ['lake', 'swan duck fish'],
  ['farm', 'cow chicken pig goose donkey pony foal'],
  [
    'forest',
    'treant werewolf slime wolf bear deer fox owl elf fairy squirrel hedgehog rabbit bunny campfire tent archer troll unicorn mushroom',
  ],
  ['meadow', 'horse sheep kite balloon shepherd picnic rider'],
  ['garden', 'flower bee butterfly tree swing'],
  [
    'living room',
    'floor baby toddler cat kitten family door cup book phone guitar vase uncle aunt grandpa grandfather father mother son daughter sister',
  ],
  ['street', 'superhero villain car'],
  ['park', 'dog'],
  ['attic', 'chest trunk'],
];
const sets = (places: Places) => places.map(([place, words]) => ({ place, words: new Set(words.split(/\s+/)) }));
const [trades, homes] = [sets(TRADES), sets(HOMES)];

/** By their trade, or by what else is told, if nobody works there. */
export function hauntsOf(all: readonly Named[], events: readonly Event[], isOut = false) {
  // Whoever howls at the moon isn't there, and a tiny dragon may be anywhere.
  // The moon that somebody looks at is where it always is.
  const seen = new Set(
    events.flatMap(({ verb, where, what }) =>
      /^(?:look|stare|gaze|howl|watch|see|point)$/.test(verb) ? [...where.map(({ id }) => id), ...what] : [],
    ),
  );
  const named = all.filter(
    ({ id, kind, noun, qualities }) =>
      !(seen.has(id) && /^(?:moon|stars?|planet|sun)$/.test(noun)) &&
      (kind !== 'weather' || noun === 'sandstorm') &&
      !qualities.includes('tiny'),
  );
  // "A man in a chicken costume" has nothing to do with a farm.
  const worn = new Set(named.flatMap(({ bonds }) => bonds.flatMap(({ how, id }) => (how === 'in' ? id : []))));
  const told = new Set(
    [
      // A teddy bear lives in no forest.
      ...named
        .filter(({ id }) => !worn.has(id))
        .flatMap(one =>
          one.name !== one.noun &&
          !/^(?:table|chair|bed|lamp|desk)$/.test(one.noun) &&
          thingFor(one.name)?.as === one.name
            ? one.name
            : [one.noun, ...one.name.split(' ')],
        ),
      ...named.flatMap(one => (one.kind === 'person' ? one.name.split(' ') : [])),
      // What flies out of a box isn't in the clouds, and whoever flies a kite is on the ground.
      // Feathers and books that fly about do so in a room.
      ...events.flatMap(({ verb, particle, how, what, by }) =>
        (/^(?:fly|soar|glide)$/.test(verb) && by.length > 0 && by.every(id => LOOSE.test(all[id]!.noun))) ||
        (verb === 'slide' && by.every(id => all[id]!.kind !== 'person')) ||
        particle === 'out' ||
        how.includes('out') ||
        what.some(id => /^(?:kite|drone)$/.test(all[id]!.noun))
          ? []
          : verb,
      ),
      // A soldier who comes home isn't at war.
      ...events.map(({ told: words }) =>
        /\b(?:comes?|came|coming|gets?|returns?) home\b/.test(words) ? 'homecoming' : '',
      ),
      ...events.map(({ told: words }) => (/\bbrush\w* (?:\w+ )?teeth\b/.test(words) ? 'toothbrush' : '')),
      // A polar bear is in no wood.
      ...named.flatMap(({ qualities }) => qualities.filter(one => /^(?:polar|arctic)$/.test(one))),
    ].map(word => word.toLowerCase().replace(/(?<=\p{L}{3})folk$/u, '')),
  );
  // A mustang is a horse.
  const kinds = new Set(named.filter(({ kind }) => kind === 'animal').flatMap(({ noun }) => kindsOf(noun).slice(0, 8)));
  // Whatever comes up beside a ship does so at sea.
  const words = [...told].flatMap(one => one.split(' '));
  const isAfloat =
    words.some(one => SWIMMING.test(one)) && words.some(one => FLOATING.test(one) || /^(?:surf|wave)$/.test(one));
  const among = (all: typeof homes, words: ReadonlySet<string>) =>
    all.find(one => !(isOut && isIndoors(one.place)) && [...words].some(word => one.words.has(word)))?.place;
  // Of people alone nobody knows where they are: then light and colour are enough.
  const anywhere = named.some(({ kind, noun }) => kind === 'animal' || noun.endsWith('folk')) ? 'forest' : undefined;
  return { trade: isAfloat ? 'sea' : among(trades, told), home: among(homes, told) ?? among(homes, kinds) ?? anywhere };
}

const LOOSE =
  /^(?:feathers?|pillows?|books?|papers?|plates?|chairs?|knife|knives|letters?|spaghetti|food|popcorn|furniture|cards?|socks?|toys?)$/;
const SWIMMING = /^(?:sharks?|whale|orca|octopus|squid|kraken|dolphin|jellyfish|mermaid|serpent|narwhal)$/;
const FLOATING = /^(?:ship|boat|rowboat|sailboat|galleon|raft|ferry|canoe|kayak|yacht|lifeboat|steamship|surfboard)$/;
