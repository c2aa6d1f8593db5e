import type { Event, Named } from '../../language/grammar/told';

/** Where somebody is of whom nobody says where they are: by what they do, what they have and what they are, in this order. */

/** The first line of which a word is told is meant: trades before furniture, and that before animals. */
const HAUNTS: readonly (readonly [place: string, words: string])[] = [
  ['operating theatre', 'surgeon surgery scalpel'],
  ['hospital', 'nurse doctor patient midwife ambulance stretcher newborn'],
  ['spaceship', 'astronaut cosmonaut spacesuit hyperspace reactor'],
  ['cockpit', 'pilot cockpit'],
  ['space', 'spaceship starship spacecraft rocket galaxy asteroid comet satellite shuttle moon'],
  ['ship deck', 'pirate sailor mast helm anchor deckhand'],
  ['under water', 'diver mermaid shark jellyfish submarine octopus coral'],
  ['church', 'priest bride groom vicar nun altar bishop'],
  ['throne room', 'king queen throne coronation cupbearer courtier emperor empress'],
  ['classroom', 'teacher pupil student blackboard homework classmate maths'],
  ['casino', 'croupier roulette poker'],
  ['tavern', 'orc innkeeper barmaid bard tankard ale dwarf mercenary'],
  ['bar', 'bartender cocktail barkeeper whiskey'],
  ['laboratory', 'scientist experiment microscope laboratory android'],
  ['workshop', 'inventor clockmaker carpenter blacksmith anvil mechanic'],
  ['kitchen', 'chef cook stove oven pan pot dough kettle dumpling bake boil sauce noodle wok'],
  ['restaurant', 'waiter waitress menu'],
  ['bakery', 'baker'],
  ['boxing ring', 'boxer'],
  ['stadium', 'goalkeeper footballer penalty striker runner referee'],
  ['theatre stage', 'ballerina dancer actor actress conductor orchestra audience singer drummer microphone'],
  ['library', 'librarian bookcase bookshelf'],
  ['bank vault', 'safe vault robber burglar'],
  ['witch hut', 'witch cauldron potion warlock'],
  ['wizard tower', 'wizard sorcerer mage magician'],
  ['battlefield', 'soldier trench army battle legion warrior'],
  ['castle courtyard', 'knight squire catapult princess prince'],
  ['desert', 'cowboy gunslinger sheriff caravan genie sandstorm'],
  ['bamboo forest', 'samurai ronin ninja'],
  ['farm', 'farmer tractor stable hay barn scarecrow'],
  ['street', 'detective streetlamp bus taxi motorbike motorcycle policeman busker graffiti bicycle driver'],
  ['airport', 'stewardess'],
  ['lake', 'fisherman canoe rowboat oar'],
  ['ballroom', 'gentleman duchess countess waltz chandelier'],
  ['bedroom', 'bed pillow wardrobe nightcap blanket'],
  ['office', 'boss telephone typewriter desk secretary computer'],
  ['bathroom', 'bathtub shower toothbrush razor'],
  ['abandoned house', 'ghost séance'],
  [
    'living room',
    `sofa armchair lamp curtain carpet rug mirror piano knit photograph grandmother grandma television fireplace letter
    teapot table window clock drawer butler portrait password doll shelf`,
  ],
  ['mountains', 'dragon griffin climber giant avalanche eagle golem'],
  ['graveyard', 'zombie vampire ghoul skeleton'],
  ['jungle', 'monkey tiger explorer jaguar gorilla vine toucan'],
  ['savannah', 'lion elephant giraffe zebra cub'],
  ['snowfield', 'penguin snowman sledge sled skater igloo reindeer'],
  ['beach', 'surfer surfboard sandcastle seagull'],
  ['lake', 'swan duck fish'],
  ['farm', 'cow chicken pig goose donkey pony foal'],
  ['forest', 'wolf bear deer fox owl elf fairy squirrel hedgehog rabbit bunny campfire archer troll unicorn mushroom'],
  ['meadow', 'horse sheep kite shepherd picnic rider'],
  ['park', 'bench'],
  ['garden', 'flower bee butterfly tree swing'],
  ['living room', 'cat kitten family door cup book phone father mother son daughter sister'],
  ['street', 'man woman boy girl hero superhero villain car dog'],
];
const places = new Map(HAUNTS.map(([place, words]) => [place + words, { place, words: new Set(words.split(/\s+/)) }]));

export function hauntOf(named: readonly Named[], events: readonly Event[]): string | undefined {
  // "A man in a chicken costume" has nothing to do with a farm.
  const worn = new Set(named.flatMap(({ bonds }) => bonds.flatMap(({ how, id }) => (how === 'in' ? id : []))));
  const told = new Set(
    [
      ...named.filter(({ id }) => !worn.has(id)).flatMap(({ noun, name }) => [noun, name]),
      ...events.map(({ verb }) => verb),
    ].map(word => word.toLowerCase()),
  );
  for (const { place, words } of places.values()) for (const word of told) if (words.has(word)) return place;
  return undefined;
}
