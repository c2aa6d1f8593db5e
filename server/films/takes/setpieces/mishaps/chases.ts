/*
 * Draws running scenes: after a big thing or a person, after something small, or one group close
 * behind another. The first two are chosen by the first target's kind and height, the third has
 * its own entry point. In each, the scene's time becomes a distance run, which drives the strides
 * drawn by going and is handed to shown as passed, along with the drawing and its bounds. Regular
 * expressions tested on the beat's told text decide whether something stops, leaves or gets
 * caught, so a changed word list changes the staging.
 */
import { isBeast } from '../../deeds/animals/bodies';
import { held } from '../../holding';
import { mix, type Point, place } from '../../kit';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, puffs, rush, seenAs, shown } from '../kit';

/** Somebody runs after a bus, a train, a truck full of ice cream, or a hat that the wind has taken. */

const STOPS = /\b(?:stop(?:s|ped)?|waits?|brakes|lets? (?:him|her|them) in)\b/;
const WRONG =
  /\b(?:isn['’]t|is not|wasn['’]t|wrong|not) (?:even )?(?:his|her|their|the right|the|my) |\bwrong (?:one|bus|train|tram|taxi|car)\b/;
/**
 * Counts only when STOPS finds nothing: a text where the bus "stops" and later "drives off" is
 * staged as stopping.
 */
const LEAVES =
  /\b(?:miss(?:es|ed)?|too late|leaves?|drives? (?:off|away)|pulls? (?:off|away|out)|without (?:him|her|them)|gone|never (?:gets|catches)|doors? clos\w+)\b/;
const CATCHES = /\b(?:catch(?:es)?|caught|grabs?|gets? it|gets? on|jumps? on|at last)\b/;

const PANTING = (clock: number, part: number) => postures.rest(clock, part);

/**
 * Splits on the first target only, so to must not be empty. A person goes to afterVehicle whatever
 * their height; a thing must be taller than 300, and one of exactly 300 is treated like a hat.
 */
export function chasing(scene: Scene): Shown {
  const { to } = scene;
  return to[0]!.isPerson || to[0]!.tall > 300 ? afterVehicle(scene) : afterHat(scene);
}

function afterVehicle(scene: Scene): Shown {
  const { by, to, what, beat, from, time, seconds } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const carrier = to[0]!;
  // Shrinks to fit but never enlarges. A carrier 400 tall and 2200 wide in a landscape scene gets
  // min(1, 1.5, 0.5) = 0.5.
  const size = Math.min(1, 600 / carrier.tall, (isUpright(scene) ? 900 : 1100) / carrier.wide);
  const [isStopping, isWrong, isLost] = [STOPS.test(told), WRONG.test(told), LEAVES.test(told) && !STOPS.test(told)];
  // The moment the running ends, as a part of the scene. The 2 lies beyond the end, so without a
  // stop or a departure the cap on ran does not bite.
  const halt = isStopping ? 0.46 : isLost ? 0.52 : 2;
  // Stops growing at halt, so strides and passed freeze together. A stop in a five-second scene
  // ends at 0.46 * 5 * 640 = 1472.
  const ran = Math.min(time, halt) * seconds * 640;
  const stands = isStopping || isLost ? from(halt - 0.05, halt + 0.1) : 0;
  const away = isLost ? from(0.34, 0.86) : 0;
  const half = (carrier.wide * size) / 2;
  // The rear edge of the carrier, not its middle; x adds half the scaled width. Placing by the
  // edge keeps the gap to the runners the same for a short carrier and a long one.
  const edge = mix(isUpright(scene) ? -20 : 40, isStopping ? -70 : -40, from(0.1, 0.5));
  const x = edge + half + away * 1500;
  const bounce = (1 - stands) * 5 * Math.sin(clock * 17);
  // With a wrong vehicle, a second copy of the carrier crosses from -1500 to 1500 late in the
  // scene, drawn first and so behind the other one.
  const passes = isWrong ? from(0.62, 0.98) : 0;
  const looksBack = passes > 0.05;
  const runner = (one: Player, i: number) => {
    const own = ran + i * 90;
    // The first runner closes in along with edge. In landscape the gap begins at 40 + 300 = 340
    // and shrinks to 80 when the carrier stops, but only to 210 otherwise.
    const at = mix(-300 - i * 150, isStopping ? -150 - i * 130 : -250 - i * 150, from(0.05, 0.5));
    const cup = i === 0 && what && !what.isPerson ? held(what) : undefined;
    const holds = [undefined, cup] as const;
    // Standing people get a fixed pose instead of going. The order of the cases matters: looking
    // back at the second vehicle beats sorrow, and relief is left for a stop with neither. Animals
    // and things stay with going, whose distance no longer grows.
    if (stands > 0.3 && one.isPerson) {
      const isSad = isLost || looksBack;
      const pose = looksBack
        ? {
            arms: [
              [70, 168],
              [-70, -168],
            ] as const,
            face: 'shocked' as const,
            nod: -4,
          }
        : isSad
          ? { face: 'sorrow' as const, nod: 12, lean: 6 }
          : { ...PANTING(clock, from(0.5, 0.56)), face: 'glad' as const };
      return one.draw({ x: at, y: 20 + i * 12, pose, holds: looksBack ? undefined : holds });
    }
    // A point in scene coordinates, so it has to include at. The small sine lets the hand bob;
    // every second runner goes without it, which keeps the group from moving alike.
    const reach: Point = [at + 180 * one.high, 20 - one.tall * (0.86 + 0.03 * Math.sin(clock * 9))];
    return going(
      one,
      { x: at, y: 20 + i * 12, hands: i % 2 || !one.isPerson ? undefined : [reach, undefined], holds },
      own,
      true,
      { face: i % 2 ? 'laugh' : /\b(?:kids?|children|ice cream|laugh)/.test(told) ? 'cheer' : 'shout', gaze: 0.9 },
    ).drawing;
  };
  const other = passes > 0 ? carrier.draw({ x: mix(-1500, 1500, passes), y: -70, scale: size * 0.8 }) : '';
  // Order is depth: the runners come last, reversed so that the first of them ends up on top. The
  // puffs follow the rear edge through the same away shift as x and cease once a stop is half
  // settled.
  const drawing =
    other +
    carrier.draw({ x, y: -26 + bounce, scale: size }) +
    puffs(clock, edge + away * 1500 - 10, -30, stands > 0.5 && !isLost ? 0 : 1, { far: 190, size: 40 }) +
    rush(clock, -330, -60, 1 - stands) +
    by.slice(0, 4).map(runner).reverse().join('');
  const room = isUpright(scene) ? { left: -430, right: 330 } : { left: -560, right: 620 };
  return shown(scene, drawing, { ...room, top: -Math.max(600, carrier.tall * size + 40), low: 40 }, { passed: ran });
}

/** It is always a little farther than their hand, and in the end they throw themselves on it. */
function afterHat(scene: Scene): Shown {
  const { by, to, beat, from, time, seconds } = scene;
  const clock = clockOf(scene);
  const thing = to[0]!;
  const isCaught = CATCHES.test(beat.told ?? '');
  const leap = from(0.7, 0.84);
  // Capped at 0.78, in the middle of the leap, so the ground covered stops growing before the
  // runner has landed.
  const ran = Math.min(time, 0.78) * seconds * 620;
  // Enlarges small things and never shrinks one: a longest side of 50 reaches the limit of 2.2, 80
  // gives 1.375, and from 110 up it stays at 1.
  const size = Math.min(2.2, Math.max(1, 110 / Math.max(thing.tall, thing.wide)));
  const hop = Math.abs(Math.sin(clock * 3.1));
  const flown = isCaught ? 0 : from(0.78, 1);
  // The wandering and hopping fade out as leap goes to 1, which settles the thing at 170, -30 when
  // caught. Otherwise it heads for 330, -150 while flown adds 420 right and up, ending at 750,
  // -570, beyond the right bound of 420.
  const at: Point = [
    mix(150 + 70 * Math.sin(clock * 1.9), isCaught ? 170 : 330, leap) + 420 * flown,
    mix(-60 - 250 * hop, isCaught ? -30 : -150, leap) - 420 * flown,
  ];
  const one = by[0]!;
  // Only a person dives: the body turns to 82 degrees while a half sine lifts it, by 150 at
  // mid-leap, and brings it down again. Anyone else keeps the running drawing throughout.
  const runner =
    leap > 0.05 && one.isPerson
      ? one.draw({
          x: mix(-210, -190, leap),
          y: mix(0, -34, leap) - 150 * Math.sin(leap * Math.PI),
          turn: 82 * leap,
          isAloft: true,
          pose: {
            arms: [
              [172, 176],
              [158, 170],
            ],
            legs: [
              [18, -20 + 30 * Math.sin(clock * 9) * (1 - leap)],
              [-14, -40],
            ],
            face: isCaught ? 'cheer' : 'scream',
            gaze: 0.8,
          },
        })
      : going(one, { x: -210, hands: one.isPerson ? [[-20, -one.tall * 0.85], undefined] : undefined }, ran, true, {
          face: 'shout',
          gaze: 0.9,
        }).drawing;
  const drawing =
    rush(clock, -300, -60, 1 - leap) +
    runner +
    by
      .slice(1, 3)
      .map((other, i) => going(other, { x: -390 - i * 150, y: 14 }, ran, true, { face: 'laugh' }).drawing)
      .join('') +
    thing.draw({ x: at[0], y: at[1], scale: size, turn: (1 - leap) * 26 * Math.sin(clock * 4.4), isAloft: true }) +
    place(puffs(clock, -220, 0, 1 - leap), {});
  return shown(scene, drawing, { left: -410, right: 420, top: -620, low: 30 }, { passed: ran });
}

/** Both of them run, and the one behind has nearly got there. */
export function pursuing(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, beat } = scene;
  const clock = clockOf(scene);
  const ran = time * seconds * 620;
  // Shifts the pursuers fully but those ahead by only 0.4, so the gap between the leaders breathes
  // by 42 either way. In landscape it is about 500 at first and 60 less by the end, so they never
  // meet.
  const near = 70 * Math.sin(clock * 1.7);
  const wide = isUpright(scene) ? 170 : 250;
  const isGlad = /\b(?:play\w*|game|tag|laugh\w*|fun)\b/.test(beat.told ?? '');
  const size = (one: Player) => (one.isPerson ? 1 : seenAs(one, 230, 560));
  const ahead = to.slice(0, 3).map((one, i) => {
    const x = wide + near * 0.4 + i * 120;
    // The whole result is kept, not just its drawing, because the loot below is hung from the head
    // position that going reports. The i * 90 puts the strides out of step.
    const seen = going(
      one,
      { x, y: 30 - i * 30, scale: size(one), holds: i === 0 && what?.thing ? [undefined, held(what)] : undefined },
      ran + i * 90,
      true,
      {
        face: isGlad ? 'laugh' : 'scream',
        // They look back at it.
        gaze: -0.9,
        lean: 16,
      },
    );
    // Animals have it in their mouth.
    const loot =
      i === 0 && what?.thing && isBeast(one)
        ? place(propOf(what.thing, 66), { x: seen.head[0] + 34, y: seen.head[1] + 84, turn: 8 * Math.sin(clock * 11) })
        : '';
    return seen.drawing + loot;
  });
  const behind = by.slice(0, 4).map((one, i) => {
    // The sun has no legs.
    if (one.name === 'sun') return one.draw({ x: -wide, y: -620, scale: Math.min(1.2, 420 / one.tall), isAloft: true });
    const x = -wide + near + 60 * from(0.5, 1) - i * 130;
    return going(
      one,
      {
        x,
        y: 40 - i * 26,
        scale: size(one),
        hands: one.isPerson && i === 0 ? [[x + 190, -one.tall * 0.82], undefined] : undefined,
      },
      ran + i * 110,
      true,
      {
        face: isGlad ? 'laugh' : 'furious',
        gaze: 0.9,
      },
    ).drawing;
  });
  // Those ahead are painted first and the pursuers over them, each list reversed so that its
  // leader covers the rest.
  return shown(
    scene,
    rush(clock, -wide - 60, 0, 1) +
      [...ahead].reverse().join('') +
      puffs(clock, wide - 60, 20, 1) +
      [...behind].reverse().join('') +
      puffs(clock, -wide - 80, 30, 1),
    { left: -wide - 210, right: wide + 200, top: -640, low: 70 },
    { passed: ran },
  );
}
