/*
 * Stages a hat or helmet on its way between head and chest, in either direction. changing makes
 * one staging for taking off and one for putting on, and both follow a single number, part, which
 * is 1 on the head and 0 at the chest. At the top of that path the hat belongs to the person's
 * look; anywhere else the person is drawn bareheaded and hatAlone supplies the hat as a separate
 * piece. hatOn settles which hat it is, and withHat makes the copies of the person with and
 * without it.
 */
import type { Wear } from '../../../../../art/heads/people';
import { lookOf as seenAs } from '../../../../../art/heads/visage/look';
import { table } from '../../../../../kit/table';
import { gearOf } from '../../../people/headgear';
import { skullOf } from '../../../people/skull';
import { shot } from '../../camera';
import { standing } from '../../idle';
import { mix, type Point, place } from '../../kit';
import { faceIn } from '../../moods';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import type { Deeds } from '..';

/** Hats that are taken off before somebody, put on again, and helmets under which there is somebody. */

/** What is worn by whoever has such a thing on their head. */
const WORN = table<Readonly<Record<string, Wear>>>({
  hat: 'brimmed',
  tophat: 'tophat',
  witchhat: 'pointedHat',
  wizardhat: 'pointedHat',
  cap: 'cap',
  sunhat: 'brimmed',
  cowboyhat: 'brimmed',
  sailorhat: 'watchcap',
  helmet: 'helmet',
  beanie: 'beanie',
  crown: 'crown',
  diadem: 'tiara',
});
const HATS = new Set<string>([
  ...Object.values(WORN),
  'tricorn',
  'fedora',
  'peaked',
  'bowler',
  'newsboy',
  'boater',
  'kettle',
  'visor',
  'glassHelmet',
  'galea',
  'cook',
]);

/** What is told of, if it is no more than a hat their own. */
const hatOn = (one: Player, name = 'hat'): Wear | undefined => {
  // Somebody's own hat wins over the told one as long as both are helmets or neither is: a fedora
  // answers to cap, but for helmet the told one is used. The bare word hat, or a name without an
  // entry, also falls to their own.
  const own = one.look?.described?.wear?.find(worn => HATS.has(worn));
  const told = WORN[name];
  return name === 'hat' || !told || (own && /helmet/i.test(own) === /helmet/.test(name)) ? (own ?? told) : told;
};

function withHat(one: Player, hat: Wear, isOn: boolean): Player {
  const face = one.look!.described!;
  // Every known hat is removed before one is added, so that two never sit on the same head; other
  // things worn are kept.
  const wear = (face.wear ?? []).filter(worn => !HATS.has(worn));
  const described = { ...face, wear: isOn ? [...wear, hat] : wear };
  return playerOf({ ...one, look: { ...one.look!, described } });
}

/** The hat alone, with the middle of its band on 0, 0. */
function hatAlone(one: Player, hat: Wear) {
  // Dressed in nothing but the hat and without glasses, so that no other headgear comes along with
  // it.
  const face = { ...one.look!.described!, wear: [hat] };
  const look = { ...seenAs(face), glasses: undefined };
  const { behind, before } = gearOf(face, look, skullOf(look, 16, Boolean(face.lashes)));
  return place(`<g transform="translate(0 76)">${behind}${before}</g>`, { scale: 0.79 * one.high });
}

const isHelmet = (hat: Wear) => /^(?:helmet|visor|glassHelmet|galea|kettle)$/.test(hat);

/** From the head to the chest, or back: with one hand by its brim, a helmet with both. */
const changing =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const { by, to, what, from } = scene;
    const one = by[0]!;
    const hat = hatOn(one, what?.name)!;
    const k = one.high;
    const other = to.find(who => who.isPerson && who !== one);
    const x = other ? -135 : 0;
    const reach = from(0.04, 0.24);
    // Taking off runs the same path backwards, from 1 to 0, and starts at 0.26, just after reach
    // has brought the hand to the brim at 0.24.
    const part = isOn ? from(0.12, 0.52) : 1 - from(0.26, 0.62);
    // Decides who draws the hat, the figure or the loose piece, so that it is there exactly once
    // in a frame.
    const isWorn = isOn ? part >= 0.995 : part > 0.995;
    const both = isHelmet(hat);
    const bow = isOn || both ? 0 : from(0.55, 0.78);
    const bare = withHat(one, hat, isWorn);
    const pose = {
      lean: 9 * bow,
      nod: 9 * bow - (both ? 3 : 0),
      gaze: other ? 0.7 : 0.3,
      face: part < 0.4 && !isOn ? faceIn(scene, 'tender') : scene.mood,
    };
    // A first pass without hands, in the pose of the final one, tells where the head is once it
    // has bowed.
    const { head } = bare.act({ x, pose });
    const band: Point = [head[0] - 2, head[1] - 22 * k];
    const chest: Point = both ? [x + 62 * k, -300 * k] : [x + 24 * k, -318 * k];
    // The sine bends the path sideways: halfway the hat is 40 off the straight line, at both ends
    // it is on it.
    const at: Point = [mix(chest[0], band[0], part) + 40 * Math.sin(part * Math.PI), mix(chest[1], band[1], part)];
    const isBack = isOn && isWorn;
    const away = isBack ? from(0.6, 0.8) : 0;
    const rest: Point = [x + 30, -236 * k];
    // Only a hat still worn while the hand is on its way needs the second case; otherwise the hand
    // goes wherever the hat goes.
    const hand: Point =
      isOn || !isWorn || reach >= 1
        ? [at[0] + 34 * k, at[1] + 5]
        : [mix(x + 60, at[0] + 34 * k, reach), mix(-250 * k, at[1] + 5, reach)];
    const own: Point = [mix(hand[0], rest[0], away), mix(hand[1], rest[1], away)];
    const drawn = bare.act({
      x,
      hands: [
        away >= 1 ? undefined : own,
        both && away < 1 ? [at[0] - 36 * k, mix(at[1] + 5, rest[1], away)] : undefined,
      ],
      pose,
    });
    const friend = other
      ? standing(scene, other, {
          x: 135,
          flip: true,
          pose: { gaze: 0.7, nod: 7 * Math.sin(Math.PI * from(0.66, 0.95)), face: part < 0.5 ? 'tender' : 'calm' },
        }).drawing
      : '';
    const thing = isWorn ? '' : place(hatAlone(one, hat), { x: at[0], y: at[1], turn: (1 - part) * (both ? 0 : 12) });
    // The layers are put together out of their usual order, so that the loose hat lies over the
    // body and the layer called behind lies over the hat.
    const [behind, body, before] = drawn.layers!();
    return shot(scene, friend + body! + before! + thing + behind!, other ? [one, other] : [one], {
      size: other ? 'waist' : both ? 'chest' : 'waist',
      nearer: both ? 1.2 : 1.1,
    });
  };

/**
 * With no hat named, the person must be wearing one; the name none has no entry, so hatOn can
 * answer only with their own.
 */
const isHat = ({ by, what }: Scene) =>
  by[0]?.isPerson === true &&
  (what
    ? WORN[what.name] !== undefined || /\b(?:hat|cap|helmet|bonnet)$/.test(what.noun)
    : hatOn(by[0], 'none') !== undefined);

export const hats: Deeds = {
  doff: [{ when: isHat, play: changing(false) }],
  don: [
    { when: scene => isHat(scene) && !scene.to.some(one => one.isPerson && one !== scene.by[0]), play: changing(true) },
  ],
  wield: [
    {
      // Wielding covers many things, so the words must speak of taking off, tipping or lifting.
      when: scene =>
        isHat(scene) &&
        /\b(?:takes? off|removes?|tips|raises|lifts) (?:his|her|their|the)\b/.test(scene.beat.told ?? ''),
      play: changing(false),
    },
  ],
};
