/*
 * Guesses a place for a person, an animal or a thing from its name alone. The rows of places and
 * words are turned round once, as the module loads, into a lookup from word to place, and homeOf
 * asks that lookup for the whole name, then for its last word, then for the first few kinds of
 * that word. In finding.ts the company is gone through with it, and the first whose place is among
 * the usable names decides. A place written here must therefore be one of the words in some
 * maker's names, or the guess is passed over. A name without a home gives undefined, and the next
 * in the company gets its turn.
 */
import { table } from '../../../kit/table';
import { kindsOf } from '../../../models/language/ancestry';

/** Where somebody is at home of whom nobody says where they are, and where things stand that are only there. */
// biome-ignore format: a place a line
const PLACES: readonly (readonly [place: string, who: string])[] = [
  ['deck', 'pirate|sailor|captain|mast|parrot|helmsman'],
  ['sea', 'whale|gull|seagull|sail|buoy|surfboard|iceberg|kraken'],
  ['under water', 'mermaid|shark|fish|jellyfish|octopus|squid|diver|submarine|coral|seahorse|stingray'],
  ['river', 'ferryman|canoe|beaver|otter|kayak|salmon|fisherman|fishing rod|angler'],
  ['beach', 'castaway|surfer|lifeguard|crab|sandcastle|turtle'],
  ['lighthouse', 'lighthouse keeper'],
  ['space', 'astronaut|cosmonaut|spaceship|spacecraft|comet|satellite|shuttle|ufo|warship'],
  ['alien planet', 'alien|martian|rover'],
  ['desert', 'cowboy|gunslinger|camel|cactus|caravan|tumbleweed|rattlesnake|bandit|outlaw'],
  ['castle', 'knight|dragon|king|queen|prince|princess|jester|wizard|sorcerer|squire|drawbridge|catapult'],
  ['coast', 'viking|longship'],
  ['temple', 'samurai|monk|ninja|geisha|ronin|sensei'],
  ['ruins', 'gladiator|minotaur|gorgon|medusa|centurion|archaeologist|statue'],
  ['farm', 'farmer|cow|pig|hen|chicken|rooster|goose|tractor|haystack|milkmaid|duckling'],
  ['meadow', 'shepherd|sheep|lamb|butterfly|kite|bee|horse|pony|goat|ladybird|rabbit|bunny|hare'],
  ['forest', 'deer|fox|bear|wolf|owl|elf|squirrel|hedgehog|campfire|badger|stag|lumberjack|hunter|ranger|werewolf|acorn|boar|archer|druid|tent|raccoon'],
  ['enchanted forest', 'fairy|unicorn|gnome|pixie|troll|goblin'],
  ['swamp', 'frog|toad|crocodile|alligator|ogre|heron|hag'],
  ['jungle', 'monkey|tiger|gorilla|toucan|panther|explorer|dinosaur|panda|sloth|chameleon|snake|ape'],
  ['savannah', 'lion|lioness|elephant|zebra|giraffe|rhino|rhinoceros|hyena|antelope|cheetah|ostrich|meerkat'],
  ['ice', 'penguin|polar bear|walrus|seal|yeti|husky|snowman|ice skater|skater|sledge|sled|eskimo'],
  ['graveyard', 'zombie|ghost|skeleton|gravedigger|coffin|gravestone|tombstone|vampire|raven|crow|bat|reaper|grim reaper'],
  ['battlefield', 'soldier|army|tank|warrior|general|cannon|barbarian|spartan|legion'],
  ['street', 'stranger|streetlamp|streetlight|lamppost|taxi|bus|policeman|police officer|cop|detective|thief|robber|car|umbrella|busker|superhero|hero|villain|robot|tram|hot dog|postman|paperboy|skateboard|skateboarder|traffic light'],
  ['road', 'lorry|truck|motorcycle|motorbike|biker|hitchhiker|cyclist|bicycle|trucker|van|racing car'],
  ['railway platform', 'train|locomotive|conductor|steam engine'],
  ['clouds', 'wing|sun|cloud|plane|airplane|aeroplane|pilot|eagle|angel|balloon|hot air balloon|parachute|skydiver|pegasus|phoenix|god|goddess|helicopter|stork|falcon|hawk'],
  ['garden', 'gardener|rose|snail|watering can|scarecrow|hummingbird|bride|swing'],
  ['park', 'bench|duck|pigeon|jogger|dog|puppy|pram|picnic basket'],
  ['stadium', 'footballer|goalkeeper|striker|football player|soccer player|referee|athlete|runner|quarterback|football|cheerleader'],
  ['market', 'merchant|juggler|clown|acrobat|ringmaster|carousel|ferris wheel|fortune teller'],
  ['house fire', 'firefighter|fireman|fire engine|fire truck'],
  ['rooftops', 'chimney sweep|chimney|vigilante'],
  ['bedroom', 'bed|pillow|teddy bear|alarm clock|blanket|nightgown'],
  ['kitchen', 'chef|cook|oven|stove|fridge|frying pan|cake|pan|toaster|kettle|saucepan|microwave|whisk|dough'],
  ['living room', 'sofa|couch|armchair|television|tv|fireplace|curtain|carpet|cat|kitten|grandmother|grandma|grandfather|grandpa|granny|jigsaw|christmas tree|vase|family|hamster|goldfish|parcel'],
  ['bathroom', 'bathtub|toothbrush|shower|toilet|rubber duck|razor'],
  ['office', 'desk|boss|laptop|printer|secretary|photocopier|computer|accountant|programmer|hacker|businessman|stapler'],
  ['classroom', 'teacher|pupil|blackboard|student|schoolboy|schoolgirl|professor'],
  ['laboratory', 'scientist|alchemist|test tube|microscope|inventor|beaker'],
  ['library', 'librarian|bookshelf|scholar|book|archivist'],
  ['hospital', 'doctor|nurse|surgeon|patient|stretcher'],
  ['tavern', 'bard|barmaid|innkeeper|bartender|barkeeper|tankard|dwarf|adventurer'],
  ['cafe', 'waiter|waitress|barista|coffee'],
  ['courtroom', 'judge|jury|lawyer|gavel'],
  ['stage', 'singer|dancer|ballerina|magician|pianist|violinist|musician|band|actor|guitarist|drummer|microphone|orchestra|piano|comedian|cellist|rapper|actress|puppet'],
  ['throne room', 'throne|courtier'],
  ['dungeon', 'prisoner|jailer|chain|executioner'],
  ['prison', 'inmate|prison guard|convict'],
  ['workshop', 'carpenter|blacksmith|anvil|mechanic|clockmaker|watchmaker|shoemaker|potter|painter|easel|tailor'],
  ['church', 'priest|nun|vicar|altar|pope'],
];

/**
 * A word that is not listed reads as undefined; the ?? steps in homeOf count on that to go on to
 * the next guess.
 */
const homes = table<Partial<Record<string, string>>>({});
// The row for 'deck' with 'pirate|sailor' becomes two entries, both giving 'deck'. Because ??=
// keeps what is there, a word listed in two rows would belong to the upper one, so the order of
// rows matters. Words go in just as written: they need small letters and no blanks around the bar,
// or homeOf will not meet them.
for (const [place, who] of PLACES) for (const one of who.split('|')) homes[one] ??= place;

/** By all its words ("polar bear"), by the last ("an old lighthouse keeper"), or by what it is: a mustang is a horse. */
export function homeOf(name: string): string | undefined {
  // The listed words are in small letters, so "Pirate" must be lowered to match.
  const all = name.toLowerCase();
  // Splitting gives at least one piece, even for an empty name, so there is a last one to take.
  const last = all.split(' ').at(-1)!;
  // The exact name goes first because its last word may live elsewhere: "polar bear" gives 'ice',
  // while "bear" alone gives 'forest', and "hot dog" gives 'street', not the 'park' of a dog. "Old
  // pirate" is not listed as a whole and gets 'deck' by its last word. Kinds are cut to NEAR
  // before they are looked up, so a home that belongs to a sixth kind is not found; among the
  // first five, the earliest with a home wins.
  return (
    homes[all] ??
    homes[last] ??
    kindsOf(last)
      .slice(0, NEAR)
      .map(kind => homes[kind])
      .find(Boolean)
  );
}
/** Farther up everything is an animal, or somebody. */
const NEAR = 5;
