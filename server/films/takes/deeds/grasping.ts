/*
 * Shows how something is taken: lifted from the ground, pulled from a box, a stone, a shelf or a
 * branch, lifted off somebody, or merely looked at or come upon. Some takes show whole figures,
 * others a close-up with only the hand. They share one device: progress values for reaching and
 * for lifting, and a switch at which the thing ceases to be drawn in its old place and is drawn in
 * the hand instead. The table at the end goes from special cases to general ones, and its tests
 * guarantee the thing and the owner that the functions then use unchecked.
 */
import { place } from '../../../../art/lib/svg';
import type { ThingName } from '../../../../art/things/drawn';
import { crouched } from '../../people/actor';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, holdOf, inHand, insert, large, only, tabletop, twice } from '../insert';
import { disc, fill, mix, type Point, shine, sway, under } from '../kit';
import { canOpen, opened } from '../opening';
import { type Player, propOf, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';

/** What is taken and found. */

/** It fits into one hand, or two. */
export const isSmall = (one?: Player): one is Player => one !== undefined && !one.isPerson && one.high < 0.62;
const isOne = ({ by }: Scene) => by[0]?.isPerson === true;

/** The box, chest or drawer out of which something comes. */
export const sourceOf = ({ what, to: [source], players, before }: Scene) => {
  // What the sentence names comes first, then the place where the thing is known to be, and last
  // whatever was opened most recently. The indices are compared with undefined because 0 is a
  // valid player.
  const inside = what?.part.inside;
  const opened = before.findLast(({ deed }) => deed === 'open')?.to?.[0];
  return (
    source ??
    (inside === undefined ? undefined : players[inside]) ??
    (opened === undefined ? undefined : players[opened])
  );
};

/** It lies on the ground as large as one can see it there. */
const lying = (one: Player, x: number, y = 0) =>
  one.draw({ x, y, scale: Math.max(1, 72 / Math.max(one.tall, one.wide * 0.6)) });

/** Down to it, and up again with it in the hand. */
function picking({ by, what, from }: Scene): Shown {
  const [one] = by as [Player];
  // The hand is down at 0.4 and goes up from 0.55, and this pause lets one see the grip. Bending
  // follows from both values: it grows with the first and is undone by the second.
  const [down, up] = [from(0.05, 0.4), from(0.55, 0.95)];
  const low = down * (1 - up);
  const x = 96;
  // The inner mix leads the hand down to the thing, the outer one from there up to the chest.
  // While the second is still at 0, only the way down counts.
  const hand: Point = [
    mix(mix(x - 30, x, down), -50 + 130 * one.high, up),
    mix(mix(-220 * one.high, -14, down), -290 * one.high, up),
  ];
  // From this moment the thing is in the hand and no longer on the ground. Both places ask the
  // same flag, so it is never seen twice or not at all.
  const isHeld = up > 0;
  const seen = one.act({
    x: -50,
    hands: [undefined, hand],
    holds: [undefined, isHeld ? held(what!, { turn: -6 * up }) : undefined],
    pose: { legs: crouched(low), lean: 26 * low + 3, nod: 10 * low, gaze: 0.8, face: up > 0.6 ? 'surprise' : 'calm' },
  });
  return {
    drawing: (isHeld ? '' : lying(what!, x)) + seen.drawing,
    view: { x: 20, y: -250, zoom: mix(1.25, 1.4, from(0, 1)) },
    isAlone: true,
  };
}

/** The hand brings it up, and one sees what it is. */
function shown(scene: Scene): Shown {
  const { by, what, from, time } = scene;
  const up = from(0, 0.35);
  // What hangs from a hand needs room below it.
  const level = 90 - Math.max(0, holdOf(what!.thing!).foot[1] - 170);
  // The hand rises from 620, below its final place, to that level. A thing that reaches 270 below
  // the grip ends at 90 - 100 = -10, while anything up to 170 stays at 90.
  return insert(
    scene,
    shine(-60, -60, 520 * up, '#FFF2C4', 0.5 * up) +
      place(inHand(by[0]!, what!.thing!), { x: 40, y: mix(620, level, up) + 8 * sway(time, 1), turn: mix(14, -3, up) }),
  );
}

/** Out of what stands open. */
function outOf(scene: Scene): Shown {
  const { by, from } = scene;
  // The test for this take has already found a source that can be opened, so both are there.
  const [source, what] = [sourceOf(scene)!, scene.what!];
  const [reach, up] = [from(0, 0.35), from(0.42, 0.9)];
  // The thing lies in the box only until the hand starts to lift it, as from then on it is drawn
  // with the hand.
  const box = opened(source.thing!, source.name === 'tophat' ? 380 : 520, 1, up > 0 ? '' : large(what, 320, 250));
  const [x, y] = box.mouth;
  // The mouth is measured from the foot of the box, which stands at 300, so that is added here.
  // The hand comes from 560 above the mouth, dips 20 into it and rises again, but never beyond
  // -140, where a tall box would otherwise send it.
  const hand = {
    x: x + 60 + 20 * up,
    y: 300 + mix(mix(y - 560, y + 20, reach), Math.max(y - 170, -440), up),
    turn: mix(-52, -18, up),
  };
  // Until the lift begins the hand is empty and pinches, and afterwards it holds the thing. Both
  // use the same position, so the change happens without a jump.
  return insert(
    scene,
    tabletop(scene, 200) +
      under(0, 300, box.wide * 0.5) +
      place(box.drawing, { y: 300 }) +
      (up > 0
        ? shine(x, 300 + y - 200, 420 * up, '#FFF2C4', 0.45) + place(inHand(by[0]!, what.thing!, { size: 0.95 }), hand)
        : place(handWith(handOf(by[0]!), 'pinch'), hand)),
  );
}

/** It is stuck in there by its point, and light breaks out when it comes loose. */
function drawnOut(scene: Scene): Shown {
  const { by, to, what, from, time } = scene;
  const up = from(0.3, 0.8);
  const { foot, scale } = holdOf(what!.thing!);
  // The trembling sets in before the blade moves and fades as it comes out, so there is none left
  // at the end.
  const strain = (1 - up) * from(0.05, 0.2);
  const y = mix(-130, -350, up) + strain * 5 * Math.sin(time * 90);
  const stone = 250 - 240;
  // The blade points down, and what is below the stone's edge is in it.
  const blade = place(inHand(by[0]!, what!.thing!, { tilt: 180 }), { x: 10, y });
  // The blade is cut off at 36, a little below the stone's upper edge, so its point seems to be
  // inside. The stone and the dark slit are drawn over that cut and hide it. The view climbs along
  // with the blade.
  return insert(
    scene,
    shine(0, stone, 620 * up, '#FFF0B0', 0.8) +
      only(blade, -1700, -1700, 3400, 1700 + stone + 26) +
      place(large(to[0]!, 760, 420), { y: 430 }) +
      fill(`M-46 ${stone + 20}Q0 ${stone + 4} 46 ${stone + 20}Q0 ${stone + 36} -46 ${stone + 20}Z`, '#241C2A', {
        opacity: 0.75,
      }) +
      (up > 0.9 ? shine(10, y + foot[1] * 0.2, 300 * scale, '#FFFFFF', 0.5) : ''),
    { y: -30 - 130 * up },
  );
}

const SURFACE =
  /^(?:table|desk|bookshelf|bench|bed|chair|sofa|armchair|altar|marketstand|store|stool|plate|tray|breadtray|piano|rug|blanket|evidenceboard|wall)$/;
const PLANT = /tree$|^(?:oak|bush|rosebush|fir|palm|willow|cactus)$/;

/** Off what it lies on, or off a branch. */
function offIt(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const [reach, up] = [from(0, 0.35), from(0.42, 0.85)];
  const isPlant = PLANT.test(to[0]?.name ?? '');
  const { foot, scale, grip } = holdOf(what!.thing!);
  // This is the height of the hand at which the foot of the thing touches the surface at 250, or
  // hangs at 60 on a plant. The thing is drawn there before it is held, too, so it does not move
  // when the hand closes.
  const rest = (isPlant ? 60 : 250) - foot[1];
  // The hand has arrived at 0.35 and lifts only from 0.42, so it holds the thing for a moment
  // first.
  const isHeld = reach >= 1;
  const x = -30 - foot[0];
  // The hand comes in from 480 to the right. Off a surface it goes up by 230, from a plant it
  // pulls down by 190.
  const hand = {
    x: mix(x + 480, x, reach) + 70 * up,
    y: mix(rest - 40, rest, reach) + (isPlant ? 190 : -230) * up,
    turn: -6 * up,
  };
  const leaves = place(large(to[0] ?? what!, 2300, 2300), { y: 1250 });
  return insert(
    scene,
    (isPlant ? leaves : tabletop(scene, 110)) +
      (isPlant ? '' : under(-30, 252, 150 * (1 - up), 0.25)) +
      (isHeld
        ? place(inHand(by[0]!, what!.thing!), hand)
        : place(large(what!, 9999, scale * 300), { x: -30, y: rest + foot[1] }) +
          place(handWith(handOf(by[0]!), grip), hand)),
  );
}

/** Out of the hand or the pocket of somebody who may not notice. */
function offSomebody({ by, to, what, from, beat }: Scene): Shown {
  const [one, other] = [by[0]!, to[0]!];
  // Theft can be told by the verb, and taking from a sleeper counts as secret in any case. It
  // decides on the faces and on whether the owner has their back turned.
  const isSecret = /\b(?:steal|pick|nick|pinch|snatch|rob)/.test(beat.told ?? '') || other.part.isAsleep;
  const [out, back] = [from(0.1, 0.45), from(0.5, 0.85)];
  // A person keeps their size, but a thing must fit into 520 by 560: one that is 800 tall is drawn
  // at 0.65.
  const size = other.isPerson ? 1 : Math.min(1, 520 / other.tall, 560 / other.wide);
  const apart = other.isPerson ? 110 : other.wide * size * 0.45 + 40;
  const theirs: Point = [
    other.isPerson ? 50 : apart - other.wide * size * 0.36,
    other.isPerson ? -240 * other.high : -Math.min(200, other.tall * size * 0.4),
  ];
  const own: Point = [-60, -290 * one.high];
  const isTaken = back > 0;
  const hold = held(what!);
  // Until the hand goes back, the thing is drawn at its owner's place, and after that in the
  // taker's hand. The hand's way is again two mixes, out to the owner and back to the chest.
  return {
    drawing:
      other.draw({
        x: apart + 30,
        scale: size,
        flip: !isSecret || !other.isPerson,
        hands: other.isPerson ? [undefined, isTaken ? undefined : theirs] : undefined,
        as: other.part.isAsleep ? { gait: 'sleep' } : undefined,
        pose: { face: isSecret ? 'calm' : isTaken ? 'shocked' : 'calm', gaze: isSecret ? 0.9 : 0.5 },
      }) +
      (isTaken ? '' : place(hold.drawing, { x: theirs[0], y: theirs[1], scale: 1.31 })) +
      one.draw({
        x: -130,
        hands: [undefined, [mix(mix(-50, theirs[0], out), own[0], back), mix(mix(-240, theirs[1], out), own[1], back)]],
        holds: [undefined, isTaken ? hold : undefined],
        pose: { lean: 12 * out * (1 - back), gaze: 0.8, face: isSecret ? 'sly' : 'glad' },
      }),
    view: { x: 0, y: -270, zoom: mix(1.25, 1.4, from(0, 1)) },
    isAlone: true,
  };
}

/** A lens goes over it: nobody takes a footprint with them. */
export function examined(scene: Scene): Shown {
  const { by, what, from, time } = scene;
  const x = mix(420, 0, from(0.05, 0.4)) + 30 * sway(time, 1);
  // The hand needs something to hold, so it is given a button too small to be seen, and the fist
  // looks empty. The handle is drawn over it last and follows the lens, as both are placed from
  // the same x.
  return insert(
    scene,
    place(large(what!, 640, 300), { y: 190 }) +
      place(disc(0, 0, 150, '#DCEFFA', undefined, { opacity: 0.3, stroke: '#C8963A', strokeWidth: 20 }), { x, y: 60 }) +
      place(inHand(by[0]!, { name: 'shirtbutton' as ThingName }, { size: 0.01, grip: 'fist' }), {
        x: x + 190,
        y: 270,
        turn: 24,
      }) +
      fill('M0 0L26 -10L120 130L90 150Z', '#6A4026', { transform: `translate(${x + 92} 176)` }),
  );
}

/** They come upon somebody who lies or sits there. */
function comingUpon({ by, what, from, time, seconds }: Scene): Shown {
  const [one, found] = [by[0]!, what!];
  const near = from(0, 0.5);
  const low = from(0.5, 0.8);
  const step = time * seconds * 1.1;
  const x = mix(-560, -150, near);
  // The legs walk until the way is all but done and crouch afterwards. The crouch starts from 0.5,
  // when the approach has ended, so the two don't mix.
  const isWalking = near < 0.98;
  // People keep their size. Large things are reduced, so one that is 600 tall is drawn at 0.7, and
  // small ones grow by 1.2 at most.
  const scale = found.isPerson ? 1 : Math.min(1.2, 420 / Math.max(found.tall, found.wide * 0.7));
  return {
    drawing:
      found.draw(
        found.isPerson
          ? { x: 160, y: -24, turn: -86, isAloft: true, pose: { face: 'shut' } }
          : { x: 190, scale, flip: true },
      ) +
      one.draw({
        x,
        hands: low > 0.3 ? [undefined, [x + 150, -110 * one.high]] : undefined,
        pose: {
          legs: isWalking
            ? [
                [24 * Math.sin(step * 6.283), 0],
                [-24 * Math.sin(step * 6.283), -10],
              ]
            : crouched(0.8 * low),
          lean: 16 * low,
          gaze: 0.8,
          face: near > 0.6 ? 'surprise' : 'calm',
        },
      }),
    view: { x: 30, y: -230, zoom: mix(1.15, 1.45, from(0.3, 1)) },
    isAlone: true,
  };
}

/** To their ear. */
function answering({ by, from, time, seconds }: Scene): Shown {
  const one = by[0]!;
  const up = from(0.1, 0.4);
  // The figure is worked out once at rest to find its head, and the phone is then led to the ear
  // from there. All distances are multiplied by the height, so it fits a child, too.
  const { head } = one.act();
  const k = one.high;
  const hand: Point = [mix(60 * k, head[0] - 74 * k, up), mix(head[1] + 210 * k, head[1] + 40 * k, up)];
  return {
    drawing: one.draw({
      hands: [undefined, hand],
      holds: [undefined, { drawing: place(propOf({ name: 'phone' as ThingName }, 74), { y: 30 }), turn: 8 }],
      pose: {
        gaze: 0.3,
        nod: 3 * sway(time, 1),
        face: up < 1 ? 'calm' : (time * seconds) % 1.2 < 0.7 ? 'calm' : 'worry',
      },
    }),
    view: { x: 0, y: head[1] + 80 * k, zoom: mix(1.9, 2.3, from(0, 1)) / Math.max(0.65, k) },
    isNear: true,
    isAlone: true,
  };
}

const STUCK = /^(?:rock|anvil|stump|altar|tombstone|runestone|barrel|oak|icewall|iceberg)$/;
const LONG = /^(?:sword|katana|cutlass|dagger|knife|axe|staff|spear|trident|machete)$/;
const isTaking = (scene: Scene) => isOne(scene) && isSmall(scene.what);
/**
 * This builds a test from a list of names: something small is taken, and the first thing it is
 * taken from is on that list.
 */
const off = (names: RegExp) => (scene: Scene) => isTaking(scene) && names.test(scene.to[0]?.name ?? '');

export const grasping: Deeds = {
  take: [
    {
      when: scene =>
        isOne(scene) && scene.what?.name === 'phone' && /\b(?:picks? up|answers?)\b/.test(scene.beat.told ?? ''),
      play: answering,
    },
    { when: scene => isTaking(scene) && scene.what!.name === 'footprint', play: examined },
    { when: scene => isTaking(scene) && canOpen(sourceOf(scene)?.name ?? ''), play: outOf },
    { when: scene => off(STUCK)(scene) && LONG.test(scene.what!.name), play: drawnOut },
    {
      // An owner is a person or something of some height. Names that other entries deal with are
      // excluded, and so is a window.
      when: scene =>
        isTaking(scene) &&
        scene.to[0] !== undefined &&
        (scene.to[0].isPerson || scene.to[0].high > 0.3) &&
        !STUCK.test(scene.to[0].name) &&
        !SURFACE.test(scene.to[0].name) &&
        !PLANT.test(scene.to[0].name) &&
        scene.to[0].name !== 'window',
      play: offSomebody,
    },
    { when: scene => off(SURFACE)(scene) || off(PLANT)(scene), play: offIt },
    { when: isTaking, play: twice(picking, shown) },
    {
      // What is left is too large for the hand, or a person. The doers themselves are excluded,
      // since nobody comes upon themselves.
      when: scene => isOne(scene) && scene.what !== undefined && !scene.by.includes(scene.what) && scene.what.high < 3,
      play: comingUpon,
    },
  ],
};
