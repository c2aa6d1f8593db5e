import { skullOf } from '../../art/things/dressing';

/** Who somebody is, as far as it changes what they do. */

const isAlive = (name: string) => name === 'person' || skullOf(name) !== undefined;
/** Bees, snails and peacocks are somebody as well, though no hat fits them. */
export const isCreature = (name: string) => isAlive(name) || CREATURE.test(name);
const CREATURE =
  /^(?:baby|trex|kangaroo|caterpillar|peacock|bat|butterfly|bee|ladybird|dragonfly|spider|ant|snail|owlet|shark|whale|dolphin|jellyfish|seal|axolotl|crab|lobster|seahorse|starfish|fish|ghost|monster|treant|slime|gargoyle|kitsune|octopuskraken|flamingo|swan)$/;
