import { drawingOf, isDrawn, type Thing } from '../../../../../art/things/drawn';
import { knowing } from '../../../../../kit/knowing';
import { isCreature } from '../../../doers';
import { type Player, type Put, playerOf } from '../../stage';
import { isFlatBeast } from '../../things/flats';

/** How animals go, stand and fly, whatever they are drawn as. */

export const isBeast = ({ isPerson, name }: Player) =>
  !isPerson && (isCreature(name) || isFlatBeast(name) || /^(?:troll|yeti|monkey)$/.test(name));
export const isWinged = ({ isPerson, name }: Player) => !isPerson && WINGED.test(name);
const WINGED =
  /^(?:dragon|griffin|pegasus|phoenix|eagle|raven|parrot|sparrow|robin|bluebird|dove|seagull|goose|mallard|duck|swan|stork|heron|owl|tawny|bat|hummingbird|toucan|flamingo|butterfly|bee|dragonfly|ladybird|crow|pelican|fly|flat-mosquito|flat-fly)$/;
export const isSwimming = ({ name }: Player) => SWIMMING.test(name);
const SWIMMING =
  /^(?:fish|shark|whale|dolphin|octopus|octopuskraken|jellyfish|seahorse|axolotl|turtle|seal|starfish|flat-tropical-fish|flat-blowfish)$/;

/** Whether its drawing has legs that go. */
const steps = knowing(300, name => {
  const at = (phase: number) => drawingOf({ name, gait: 'walk', phase } as Thing);
  return isDrawn(name) && at(0.1) !== at(0.6);
});

/** In the middle of a step; whoever has no legs that go hops along. */
export function stepOf(one: Player, gone: number, isFast: boolean, put: Put = {}): Put {
  const step = gone / (isFast ? 540 : 330) / Math.max(0.22, one.high);
  const phase = ((step % 1) + 1) % 1;
  if (steps(one.name)) return { ...put, as: { ...put.as, gait: isFast ? 'run' : 'walk', phase } };
  const up = Math.abs(Math.sin(phase * 2 * Math.PI));
  return { ...put, y: (put.y ?? 0) - up * one.tall * (isFast ? 0.14 : 0.06), turn: 3 * Math.sin(phase * 2 * Math.PI) };
}

/** So far it gets in a second. */
export const paceOf = (one: Player, isFast: boolean) => (isFast ? 900 : 300) * Math.sqrt(Math.max(0.16, one.high));

/** With its wings up or down. */
export const onWing = (one: Player, seconds: number, put: Put = {}): Put => ({
  ...put,
  isAloft: true,
  as: { ...put.as, gait: 'run', phase: (seconds * (one.high > 0.8 ? 0.9 : 2.4)) % 1 },
});

/** Small ones are seen from near by, and what they do has to be seen from there. */
export const lift = (seconds: number, one: Player) => 0.012 * one.tall * Math.sin(seconds * 2.6);

/** Hoofed animals stand where others would sit. */
export const sitting = ({ name }: Player) => (GRAZING.test(name) ? 'walk' : 'sit');
const GRAZING =
  /^(?:horse|donkey|cow|bull|deer|moose|camel|giraffe|zebra|unicorn|pegasus|sheep|goat|pig|elephant|rhino|hippo|fawn)$/;

/** "A caravan", "a herd": the one who stands for it isn't alone. */
export function gathered(by: readonly Player[]): readonly Player[] {
  const [one] = by;
  if (by.length !== 1 || !one || !(GROUPS.test(one.part.noun) || GROUPS.test(one.noun) || one.part.isCrowd)) return by;
  return [1, 0.94, 1.04, 0.9, 0.98].map(size => (size === 1 ? one : playerOf({ ...one, high: one.high * size })));
}
const GROUPS = /^(?:caravan|herd|pack|flock|swarm|school|pod|team|pride|colony|gaggle|parade)s?$/;
