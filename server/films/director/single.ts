/*
 * Gives a bare wish of one or two words something to do, so that there is a deed to film. A wish
 * with weather or an hour of the day behind it is tried first and takes its verb from the short
 * list of deeds that need nothing else; otherwise the long list is asked, first for one, then for
 * several. A wish that fits no list, or that names a mood, comes back as it was typed.
 */
import { table } from '../../../kit/table';
import { beastNamed } from '../../../models/artist/beasts';

/** Whoever types a single word wants to see what that is known for. */
const KNOWN_FOR: readonly (readonly [nouns: string, does: string])[] = [
  ['volcano', 'erupts'],
  ['rocket spaceship', 'takes off'],
  ['tornado hurricane cyclone twister', 'comes towards a farm'],
  ['horse pony stallion mustang', 'gallops over a meadow'],
  ['unicorn', 'jumps over a rainbow'],
  ['wolf werewolf', 'howls at the moon'],
  ['train', 'drives through the mountains'],
  ['plane airplane', 'flies above the clouds'],
  ['bird eagle hawk falcon owl gull', 'flies over the land'],
  ['ship sailboat', 'sails through the waves'],
  ['whale dolphin', 'jumps out of the sea'],
  ['frog rabbit bunny kangaroo', 'hops over a meadow'],
  ['penguin', 'waddles through the snow'],
  ['lion tiger bear', 'roars'],
  ['robot ballerina dancer', 'dances'],
  ['ghost', 'floats through an old house at night'],
  ['witch', 'flies over a village at night on her broom'],
  ['wizard', 'casts a spell'],
  ['ninja', 'jumps over the roofs'],
  ['singer', 'sings on a stage'],
  ['car taxi', 'drives along the coast at sunset'],
  ['mermaid', 'combs her hair on a rock'],
  ['shark turtle', 'swims through the sea'],
  ['knight', 'fights a dragon'],
  ['samurai ronin', 'cuts an apple in the air'],
  ['detective', 'lights a pipe under a street lamp'],
  ['zombie mummy', 'walks through a graveyard at night'],
  ['clown juggler', 'juggles'],

  ['pirate', 'digs up a treasure chest'],
  ['astronaut', 'walks on the moon'],
  ['dinosaur', 'roars'],
  ['dog puppy', 'runs after a ball'],
  ['cat kitten', 'pushes a glass off the table'],
  ['baby', 'laughs'],
  ['elephant', 'sprays water'],
  ['snowman', 'waves'],
  ['princess prince', 'dances in a ballroom'],
  ['angel', 'flies above the clouds'],
  ['doll', 'turns its head in a dark room'],
  ['balloon', 'flies away over the roofs'],
  ['lighthouse', 'shines in a storm'],
  ['fox', 'runs through the snow'],
  ['butterfly', 'lands on a flower'],
  ['octopus', 'plays the drums'],
  ['squirrel hamster', 'eats a nut'],
  ['vampire', 'opens his coffin at night'],
  ['skeleton', 'dances in a graveyard'],
  ['queen king', 'sits on a throne'],
  ['tractor', 'drives over a field'],
  ['surfer', 'rides a giant wave'],
  ['skateboarder', 'jumps over a bench'],
  ['hedgehog', 'walks through autumn leaves with an umbrella'],
];
/**
 * Each noun of a row becomes a key of its own, split at the spaces: "wolf werewolf" gives two keys
 * with one deed. So a noun of two words can't stand in the list, and of a noun in two rows the
 * later row would win.
 */
const does = table(
  Object.fromEntries(KNOWN_FOR.flatMap(([nouns, verb]) => nouns.split(' ').map(noun => [noun, verb]))),
);

/** "Samurai in the rain": what they do without anything but what they have with them. */
const BY_ITSELF = table(
  Object.fromEntries(
    [
      ['samurai ronin knight', 'draws his sword'],
      ['wolf werewolf', 'howls'],
      ['horse pony stallion mustang', 'gallops'],
      ['dog puppy', 'runs'],
      ['robot ballerina dancer', 'dances'],
    ].flatMap(([nouns, verb]) => nouns!.split(' ').map(noun => [noun, verb])),
  ),
);
/**
 * The look keeps the space behind it and the place the space before it, so the parts can be put
 * together again without adding any.
 */
const OUT_IN =
  /^\W*(?:(an?|the|my) )?((?:\p{L}{3,12} )?)(\p{L}{3,12})( (?:in|at|under) (?:the |an? )?(?:heavy |pouring |deep |falling )?(?:rain|snow|storm|fog|night|sunset|sunrise|moonlight|dusk|dawn|moon|stars|wind))\W*$/iu;

const ONE = /^\W*(?:(an?|the|my) )?((?:\p{L}{3,12} )?)(\p{L}{3,12})\W*$/iu;

/**
 * The space before the end belongs to it, since what is tested is the captured word with its
 * space.
 */
const MOODS =
  /^(?:grumpy|angry|sad|lonely|sleepy|tired|happy|smug|proud|bored|surprised|shocked|confused|scared|nervous|shy|annoyed|cute|fat|chubby|fluffy) $/i;

/** "Flies", "pushes", "dances": several do it. */
const forMany = (verb: string) => verb.replace(/ies$/, 'y').replace(/(?<=sh|ch|ss|x)es$|s$/, '');

export function withWhatItDoes(wish: string): string {
  // Without a match all parts fall back to their defaults, and the empty noun finds no deed.
  const [, theirs = 'a', looks = '', who = '', where = ''] = OUT_IN.exec(wish) ?? [];
  const own = BY_ITSELF[who.toLowerCase()];
  // "Samurai in the rain" has no article and no look, and becomes "a Samurai draws his sword in
  // the rain".
  if (own && !MOODS.test(looks)) return `${theirs} ${looks}${who} ${own}${where}`;
  const [, article = 'a', how = '', noun = ''] = ONE.exec(wish) ?? [];
  // A samurai cat does what samurai do.
  const verb =
    (how !== 'baby ' && beastNamed(noun.toLowerCase()) && does[how.trim().toLowerCase()]) || does[noun.toLowerCase()];
  // "cats" isn't in the list, but "cat" is, once the last s is off.
  const all = does[noun.toLowerCase().replace(/s$/, '')];
  // Only the first word of the deed is changed: "cats" becomes "cats push a glass off the table".
  // No article is put before several.
  if (!verb && all && !MOODS.test(how)) return `${how}${noun} ${all.replace(/^\w+/, forMany)}`;
  // Of a grumpy one, one wants to see the face.
  return verb && !MOODS.test(how) ? `${article} ${how}${noun} ${verb}` : wish;
}
