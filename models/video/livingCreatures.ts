import { findAnimalHeadArea } from '../../art/things/dressing';

/** This file finds out what kind of being a name means, because its movements depend on that. */

const isAlive = (name: string) => name === 'person' || findAnimalHeadArea(name) !== undefined;
/** Whether a name means a living being, including animals such as bees, snails and peacocks. */
export const isLivingCreature = (name: string) => isAlive(name) || CREATURE.test(name);
const CREATURE =
  /^(?:baby|trex|kangaroo|caterpillar|peacock|bat|butterfly|bee|ladybird|dragonfly|spider|ant|snail|owlet|shark|whale|dolphin|jellyfish|seal|axolotl|crab|lobster|seahorse|starfish|fish|ghost|monster|treant|slime|gargoyle|kitsune|octopuskraken|flamingo|swan)$/;
