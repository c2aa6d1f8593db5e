/*
 * Decides by name whether something is alive: a person, an animal whose head area is known, or a
 * creature whose whole name is listed here.
 */
import { findAnimalHeadArea } from '../../art/things/dressing';

const isAlive = (name: string) => name === 'person' || findAnimalHeadArea(name) !== undefined;
export const isLivingCreature = (name: string) => isAlive(name) || CREATURE.test(name);
const CREATURE =
  /^(?:baby|trex|kangaroo|caterpillar|peacock|bat|butterfly|bee|ladybird|dragonfly|spider|ant|snail|owlet|shark|whale|dolphin|jellyfish|seal|axolotl|crab|lobster|seahorse|starfish|fish|ghost|monster|treant|slime|gargoyle|kitsune|octopuskraken|flamingo|swan)$/;
