/*
 * Draws a thing as it changes its place: into another's hand, onto or into something, down to the
 * ground or through the air. Some builders show whole figures and others a close view through
 * `insert`, and `twice` joins one of each into a single shot. In each of them the thing passes
 * from being drawn in a hand to being drawn elsewhere at one threshold, and both sides of that
 * switch must use the same value, or it would be seen twice or not at all. The conditions in
 * `passing` come first, since the builders assert that a person and a thing are there.
 */
import { place } from '../../../../art/lib/svg';
import { crouched } from '../../people/actor';
import { drawnOf } from '../drawn';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, holdOf, inHand, insert, large, tabletop, twice } from '../insert';
import { disc, fill, flame, many, mix, type Point, rect, shine, sway, times, under } from '../kit';
import { canOpen, opened } from '../opening';
import { type Player, propOf, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';
import { isSmall } from './grasping';

/** What goes from one hand to the next, onto a table, through the air or to the ground. */

const isTwo = ({ by, to }: Scene) => by[0]?.isPerson === true && to[0] !== undefined && to[0] !== by[0];

/** From one to the other, and both look at it. */
function giving({ by, to, what, from }: Scene): Shown {
  const [one, other] = [by[0]!, to[0]!];
  // The stages overlap: the receiver starts to reach at 0.3, before the giver's hand has arrived
  // at 0.35. Nothing is drawn back until 0.6, so the thing rests between them for a moment.
  const [out, over, back] = [from(0.02, 0.35), from(0.3, 0.5), from(0.6, 0.95)];
  // Whatever is not a person takes this path. It gets no hands and no hold, and the thing is
  // brought to its head instead.
  const isAnimal = !other.isPerson;
  // Whoever is as high as a house bends down to them.
  const huge = isAnimal && other.tall > 620 ? { scale: 620 / other.tall, turn: -13 } : {};
  // The head is measured with the animal standing at x 0. `apart` then shifts the animal so that
  // its head comes to x 60: a head measured at -140 gives 200.
  const muzzle = isAnimal ? other.act({ flip: true, ...huge }).head : [0, 0];
  const apart = isAnimal ? 60 - muzzle[0]! : 165;
  const low = Math.min(one.high, isAnimal ? 1 : other.high);
  // The camera is raised by the taller one's size and its zoom divided by it, so tall figures
  // still fit. The floor of 0.75 keeps two small ones from being enlarged without limit.
  const tallest = Math.max(0.75, one.high, isAnimal ? 0 : other.high);
  // Up is negative, so `Math.max` takes the lower of two heights: 30 below the muzzle, or -420 for
  // a giver of size 1. With a muzzle at -500 it is max(-470, -420) = -420, which stays in the
  // giver's reach. Between people the shorter one sets the height.
  const meet: Point = isAnimal ? [30, Math.max(muzzle[1]! + 30, -420 * one.high)] : [0, -250 * low];
  // The thing changes hands when the receiver's reach is nearly done. With an animal this stays
  // false, so the thing remains in the giver's hand to the end.
  const isPassed = over > 0.95 && !isAnimal;
  // It starts at the meeting point and is drawn in towards the receiver's own body. Before the
  // switch the hand just waits at that point, because `back` is still 0.
  const theirs: Point = [mix(meet[0], apart - 84 * other.high, back), mix(meet[1], -260 * other.high, back)];
  const x = isAnimal ? -120 * one.high : -apart;
  const hold = held(what!, { turn: 4 });
  // The receiver is mirrored, so the hold's turn changes from 4 to -4 to keep the thing tilted the
  // same way in the picture. Once it has passed and `back` is above 0.2, the giver's hand is no
  // longer told where to be.
  return {
    drawing:
      other.draw(
        isAnimal
          ? { x: apart, flip: true, ...huge }
          : {
              x: apart,
              flip: true,
              hands: [undefined, over > 0 ? theirs : undefined],
              holds: [undefined, isPassed ? { ...hold, turn: -4 } : undefined],
              pose: { gaze: 0.6, face: over > 0.6 ? 'glad' : 'calm', nod: 4 * over },
            },
      ) +
      one.draw({
        x,
        hands: [undefined, isPassed && back > 0.2 ? undefined : [mix(x + 84 * one.high, meet[0], out), meet[1]]],
        holds: [undefined, isPassed ? undefined : hold],
        pose: { lean: 5 * out, gaze: 0.8, face: 'glad' },
      }),
    view: {
      x: isAnimal ? 60 : 0,
      y: -300 * tallest,
      zoom: mix(1.25, 1.45, from(0, 1)) / tallest,
    },
    isAlone: true,
  };
}

/** Two hands, and the thing between them. */
function given(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const [out, back] = [from(0, 0.4), from(0.55, 1)];
  // The thing comes in from the left to 0 and is then carried 170 to the right by the receiver.
  // The giver's hand has 420 * `back` taken off again below, so it ends at -250 while the thing
  // ends at 200.
  const x = mix(-420, 0, out) + 170 * back;
  // What hangs from a hand needs room below it.
  const y = 70 - Math.max(0, holdOf(what!.thing!, { size: 0.85 }).foot[1] - 170);
  // The open palm is painted first, so the thing and the giver's hand lie over it. From `back` 0.1
  // on, the giver's hand is flat and empty and the thing is drawn by itself.
  const own = handWith(handOf(to[0]!), 'palm');
  return insert(
    scene,
    shine(0, -60, 480, '#FFF2C4', 0.4) +
      place(own, { x: mix(520, 70, out) + 190 * back, y: mix(y, 70, back) + 30 }) +
      place(
        place(back > 0.1 ? handWith(handOf(by[0]!), 'flat') : inHand(by[0]!, what!.thing!, { size: 0.85 }), {
          flip: true,
        }),
        {
          x: x - 420 * back,
          y,
        },
      ) +
      (back > 0.1 ? place(large(what!, 380, 300), { x: x + 30, y: 96 }) : ''),
  );
}

/**
 * The names must match as a whole, so a longer name that merely contains one of them is not long.
 * These things are laid on their side when they are put down or dropped.
 */
const isLong = (name: string) =>
  /^(?:sword|katana|cutlass|dagger|knife|machete|axe|staff|spear|wrench|hammer|torch|key|pen|pencil|rose|tulip|daisy|sunflower|rifle|flashlight|magicwand)$/.test(
    name,
  );

/** Onto something that stands there: a hand puts it down and goes. */
function placed(scene: Scene): Shown {
  const { by, what, to, from } = scene;
  // Between 0.42 and 0.52 nothing moves: the hand is down and has not let go yet.
  const [down, away] = [from(0, 0.42), from(0.52, 0.85)];
  const isLow = away > 0;
  // What is long lies there.
  const thing = isLong(what!.name) ? { ...what!.thing!, turn: 84 } : what!.thing!;
  const hold = isLong(what!.name) ? ({ grip: 'palm' } as const) : {};
  const { grip, scale, foot } = holdOf(thing, hold);
  // The height of the hand at which the thing's foot touches the surface at 250. A foot 90 below
  // the hand gives 160, and the hand starts 460 above that.
  const rest = 250 - foot[1];
  // `foot[0]` is taken off so that the foot, not the hand, comes down at x -30. That is also where
  // the loose thing is placed after the switch, so it does not jump.
  const hand = { x: -30 - foot[0] + 560 * away, y: mix(rest - 460, rest, down) - 60 * away, turn: mix(-14, 0, down) };
  const { box } = drawnOf(thing);
  const isSeat = to[0] && /^(?:bench|chair|sofa|armchair|bed|bookshelf|rock|stump|altar|piano)$/.test(to[0].name);
  // Furniture from this list is drawn very large and pushed far down, so that its upper part
  // serves as the surface. Any other target is replaced by a plain tabletop.
  const seat = isSeat
    ? place(large(to[0]!, 1500, 1500), { y: 240 + (to[0]!.name === 'bookshelf' ? 900 : 760) })
    : tabletop(scene, 110);
  // With no target, a tabletop appears on flat ground; on other ground there is just the shadow
  // under the thing. The shadow grows with `down`, as the thing comes nearer.
  return insert(
    scene,
    (to.length ? seat : scene.ground === 'flat' ? tabletop(scene, 110) : '') +
      under(-30, 250, box.width * scale * 0.45 * down, 0.25) +
      (isLow
        ? place(large({ thing }, box.width * scale, box.height * scale), { x: -30, y: 250 }) +
          place(handWith(handOf(by[0]!), grip), hand)
        : place(inHand(by[0]!, thing, hold), hand)),
  );
}

/** They go to a table with it. */
function placing({ by, what, to, from, ground, ...scene }: Scene): Shown {
  // A table is taken for granted when indoors on flat ground. Without it and without a target the
  // thing goes to the ground, with `top` at -12.
  const isIndoors = scene.isIndoors && ground === 'flat';
  const [one] = by as [Player];
  const table = to[0];
  /** In a room there is always something to put it on. */
  const isOnTable = table !== undefined || isIndoors;
  const [reach, away] = [from(0.1, 0.6), from(0.7, 0.95)];
  // A target's surface is 0.95 of its height, kept between 200 (360 for a bookshelf) and 420 so
  // that an arm can reach it. A height of 300 gives -285, and one of 600 stops at -420.
  const top = table
    ? -Math.min(420, Math.max(table.name === 'bookshelf' ? 360 : 200, table.tall * 0.95))
    : isIndoors
      ? -250
      : -12;
  const x = table ? 110 + Math.min(220, table.wide / 2) : 110;
  const at: Point = [x - 50, top - 30];
  const hold = held(what!);
  // Crouching is needed just for the ground: it deepens with the reach and is undone as the hand
  // goes away. With something to put it on, this stays 0 and the legs are straight.
  const low = isOnTable ? 0 : reach * (1 - away);
  return {
    drawing:
      (table?.draw({ x: x + 40 }) ?? (isIndoors ? place(propOf({ name: 'table' }, 262), { x: x + 60 }) : '')) +
      one.draw({
        x: -70,
        hands: [
          undefined,
          away > 0
            ? [mix(at[0], 10, away), mix(at[1], -200 * one.high, away)]
            : [mix(20, at[0], reach), mix(-270 * one.high, at[1], reach)],
        ],
        holds: [undefined, away > 0 ? undefined : hold],
        pose: { lean: 8 * reach * (1 - away) + 22 * low, gaze: 0.8, nod: 6 * reach, legs: crouched(low) },
      }) +
      (away > 0 ? place(hold.drawing, { x: at[0], y: top - 18, scale: 1.31 }) : ''),
    view: { x: 60, y: -250, zoom: 1.3 },
    isAlone: true,
  };
}

/** Into what stands open, and it is shut. */
function putInto(scene: Scene): Shown {
  const { by, what, to, from } = scene;
  const [down, shut] = [from(0, 0.5), from(0.66, 0.95)];
  // The third argument is how far it still stands open. The contents are handed over when `down`
  // is 1, the same moment at which the thing in the hand stops being drawn.
  const box = opened(to[0]!.thing!, 480, 1 - shut, down < 1 ? '' : place(large(what!, 280, 200), { y: 60 }));
  const [x, y] = box.mouth;
  // The mouth and edge are measured from the box itself, which stands at 300, hence the 300 added
  // to each. The hand is painted before the box, so it sinks behind the front of it. A flat hand
  // then follows the moving edge while it shuts.
  return insert(
    scene,
    tabletop(scene, 200) +
      (down < 1
        ? place(inHand(by[0]!, what!.thing!, { size: 0.7 }), {
            x: x + 30,
            y: 300 + mix(y - 380, y + 70, down),
            turn: -30,
          })
        : '') +
      under(0, 300, box.wide * 0.5) +
      place(box.drawing, { y: 300 }) +
      (shut > 0 ? place(handWith(handOf(by[0]!), 'flat'), { x: x + 120, y: 300 + box.edge[1], turn: -16 }) : ''),
  );
}

/**
 * Decides whether a dropped thing breaks in `dropped`. `throwing` has a shorter list of its own
 * for targets that burst.
 */
const FRAGILE =
  /^(?:glass|wine|bottle|vase|rosevase|tulipvase|sunflowervase|cup|plate|bowl|testtube|potion|mirror|egg|snowglobe|crystalball|urn|lightbulb|jar|teapot|cocktail|goblet|tray|mugtray|hourglass|lamp)$/;

/** What has burst lies there in pieces, and they fly apart when it does. */
export const shards = (x: number, y: number, part: number, tone: string, size = 1) =>
  part <= 0
    ? ''
    : many(16, 8, ({ between }) => {
        const way = between(-1, 1);
        const out = way * 230 * size * part;
        // The height follows half a sine wave, so a piece starts at `y`, is highest when `part` is
        // 0.5 and is back at `y` when it is 1. The way outwards keeps growing with `part`.
        const up = between(60, 230) * size * Math.sin(Math.PI * Math.min(1, part));
        const r = between(16, 44) * size;
        return place(fill(`M${-r} ${r * 0.4}L${-r * 0.2} ${-r * 0.8}L${r} ${r * 0.1}L${r * 0.2} ${r * 0.6}Z`, tone), {
          x: x + out,
          y: y - up,
          turn: between(0, 360) * part,
        });
      });

/** Out of their hand. */
function dropping({ by, what, from, time }: Scene): Shown {
  const one = by[0]!;
  // Squared, so that it gains speed: at 0.46 half of the time has passed but a quarter of the way,
  // and it lands at 0.62. Anything above 0 counts as let go, which empties the hand and changes
  // the face.
  const fall = Math.min(1, Math.max(0, (time - 0.3) / 0.32)) ** 2;
  const hand: Point = [-40 + 90 * one.high, -290 * one.high];
  const hold = held(what!, { turn: 4 });
  return {
    drawing:
      one.draw({
        x: -40,
        hands: [undefined, hand],
        holds: [undefined, fall > 0 ? undefined : hold],
        pose: { face: fall > 0 ? 'fear' : 'calm', gaze: 0.6, nod: 14 * from(0.3, 0.5) },
      }) +
      (fall > 0
        ? place(hold.drawing, { x: hand[0] + 6, y: mix(hand[1], -24, fall), scale: 1.31, turn: 80 * fall })
        : ''),
    view: { x: 30, y: -270 * one.high, zoom: 1.3 / one.high },
    isAlone: true,
  };
}

/** It hits the ground before us. */
export function dropped(scene: Scene): Shown {
  const { what, time, from } = scene;
  const thing = what!.thing!;
  // The same kind of fall, but it ends at 0.22, so that most of the shot shows what happens on the
  // ground.
  const fall = Math.min(1, time / 0.22) ** 2;
  /** On its side, or with what was on top below. */
  const lies = isLong(thing.name) ? 84 : /^(?:icecream|cake|pie|cupcake|pizza|burger|tray)$/.test(thing.name) ? 174 : 0;
  // It breaks when the fall is complete, so a fragile thing comes down whole and is replaced by
  // pieces on landing.
  const isBroken = FRAGILE.test(thing.name) && fall >= 1;
  // The absolute value of one full sine wave makes two hops between 0.22 and 0.62. The last factor
  // shrinks them, so the second is lower. What breaks does not bounce.
  const bounce = isBroken
    ? 0
    : Math.abs(Math.sin(Math.min(1, Math.max(0, (time - 0.22) / 0.4)) * Math.PI * 2)) * 90 * (1 - from(0.3, 0.65));
  const part = from(0.22, 0.6);
  // The thing's own colour comes first, then one by its name, and then a pale blue for the rest.
  const tone =
    thing.colour ??
    (
      {
        plate: '#F4F0FA',
        cup: '#F4F0FA',
        bowl: '#C83A34',
        vase: '#3A78B8',
        bottle: '#3E8A5A',
        urn: '#B0643A',
      } as Record<string, string>
    )[thing.name] ??
    '#BFE4F2';
  // These leave a puddle under the pieces when they break; a plate or a mirror does not.
  const wet = /^(?:glass|wine|bottle|cup|testtube|potion|bowl|vase|cocktail|goblet)$/.test(thing.name);
  return insert(
    scene,
    under(0, 262, 240 * fall, 0.25) +
      (isBroken
        ? (wet
            ? disc(0, 262, 330 * part, thing.name === 'wine' ? '#9A1426' : '#8AC4E8', 46 * part, { opacity: 0.75 })
            : '') + shards(0, 250, part, tone, 1.8)
        : place(place(large({ thing: { ...thing, turn: lies } }, 460, 380), { y: 190 }), {
            y: mix(-420, 70, fall) - bounce,
            turn: mix(-50, 12, fall) * (1 - part),
          })),
  );
}

/** Where something has gone into the water. */
const splash = ([x, y]: Point, part: number) =>
  times(3, i =>
    disc(x, y, (30 + i * 60) * (0.4 + part), 'none', (7 + i * 11) * (0.4 + part), {
      stroke: '#E8F6FF',
      strokeWidth: 6,
      opacity: 1 - part * 0.7 - i * 0.15,
    }),
  ) +
  many(20, 5, ({ between }) =>
    disc(
      x + between(-120, 120) * part,
      y - between(60, 250) * Math.sin(Math.min(1, part * 1.3) * Math.PI),
      between(6, 17),
      '#E8F6FF',
      undefined,
      {
        opacity: part < 0.77 ? 1 : 0,
      },
    ),
  );

/** They wind up, and it flies in an arc. */
function throwing(scene: Scene): Shown {
  const { by, to, what, time, from, beat, setting } = scene;
  const one = by[0]!;
  const target = to[0];
  /** It is in the wall of a house. */
  const isPane = target?.name === 'window';
  // The arm goes back until 0.24 and comes forward until 0.34. The flight starts at 0.32, at the
  // end of that swing, and hits at 0.68.
  const [back, out] = [from(0, 0.24), from(0.24, 0.34)];
  const fly = Math.min(1, Math.max(0, (time - 0.32) / 0.36));
  /** Into what is seen far behind them. */
  const isFar = !target && /\bvolcano\b/.test(setting);
  // The aim depends on what is there. A person is hit at -330, or at -430 when the face is meant;
  // a thing at half its height but no higher than 300, so 400 gives -200 and 800 gives -300. With
  // no target it lands in the distance, in water, or far to the right.
  const end: Point = target
    ? [330, target.isPerson ? (beat.pose === 'face' ? -430 : -330) : isPane ? -370 : -Math.min(300, target.tall * 0.5)]
    : isFar
      ? [110, -560]
      : beat.way === 'water'
        ? [330, -92]
        : [760, -120];
  // Turns a place on the body into one in the picture: the thrower stands at x -250, and offsets
  // grow with their size.
  const own = (x: number, y: number): Point => [-250 + x * one.high, y * one.high];
  // The inner mix brings the hand from rest to behind the head, the outer one to the point of
  // release. `out` is 0 until `back` is 1, so there is no jump where they join.
  const hand = own(mix(mix(60, -150, back), 110, out), mix(mix(-230, -400, back), -410, out));
  const hold = held(what!, { size: 1.1 });
  // This must equal the end of the hand's path above, since the flight starts here.
  const [sx, sy] = own(110, -410);
  // A straight way with half a sine wave on top, which is 0 at both ends, so start and aim are met
  // exactly. The arc is highest, 300, when there is neither a target nor a distant one.
  const [x, y] = [
    mix(sx, end[0], fly),
    mix(sy, end[1], fly) - (target ? 180 : isFar ? 90 : 300) * Math.sin(fly * Math.PI),
  ];
  const isHit = fly >= 1;
  const isFire = target && /^(?:campfire|fireplace|oven|ashheap)$/.test(target.name);
  // What follows the hit starts at 0.68, just when `fly` reaches 1: flames, pieces, light, or the
  // fall to the ground.
  const after = from(0.68, 0.85);
  // The loose thing has three outcomes after the hit. It vanishes in fire, in water, in the
  // distance or in a target whose name is listed as taking it in. It drops to the ground in front
  // of any other target. With nothing to hit, it stays where its flight ended.
  return {
    drawing:
      (isPane ? rect(200, -640, 420, 640, '#D8B48C') + rect(180, -664, 460, 34, '#9A4A3E', 6) : '') +
      (target?.draw({
        x: 340,
        ...(isPane && { y: -230, isAloft: true }),
        flip: true,
        ...(target.isPerson && {
          pose: { face: isHit ? 'fear' : 'calm', lean: isHit && beat.isAimed ? -12 * after : 0, gaze: 0.6 },
        }),
      }) ?? '') +
      (isHit && isFire
        ? place(flame(time), { x: 340, y: -30, scale: 0.9 + 0.7 * after }) +
          shine(340, -140, 420, '#FFB04A', 0.7 * after)
        : '') +
      (isHit && target && !isFire && /^(?:window|mirror|vase|glass)$/.test(target.name)
        ? shards(340, mix(end[1], -10, after ** 2), after, '#CFEAF8')
        : '') +
      (isHit && isFar ? shine(end[0], end[1], 420 * after, '#FFD27A', 0.9) : '') +
      (isHit && beat.way === 'water' ? splash(end, from(0.68, 0.98)) : '') +
      one.draw({
        x: -250,
        hands: [undefined, fly > 0.5 ? undefined : hand],
        holds: [undefined, fly > 0 ? undefined : hold],
        pose: {
          lean: mix(mix(0, -16, back), 16, out) * (1 - 0.6 * from(0.5, 0.8)),
          gaze: 0.9,
          legs: [
            [24 * out + 6, 10 * out],
            [-22 * out - 6, -14 * out],
          ],
        },
      }) +
      (fly > 0 && !(isHit && (target || isFar || beat.way === 'water'))
        ? place(hold.drawing, { x, y, scale: 1.31 * (isFar ? 1 - 0.8 * fly : 1), turn: 540 * fly })
        : isHit &&
            target &&
            !isFire &&
            !/^(?:window|toilet|trashcan|well|mailbox|bucket|barrel|hole|chest|cauldron|washer|pool|fountain|basket|sack)$/.test(
              target.name,
            )
          ? place(hold.drawing, {
              x: mix(300, 230, after),
              y: mix(end[1], -14, after ** 2),
              scale: 1.31,
              turn: 540 + 80 * after,
            })
          : ''),
    view: { x: mix(-120, 90, from(0.25, 0.65)), y: -290, zoom: 1.12 },
    isAlone: true,
  };
}

/** It comes flying, and their hands close around it. */
function catching({ by, what, time, from }: Scene): Shown {
  const one = by[0]!;
  const fly = Math.min(1, time / 0.42);
  const caught = fly >= 1;
  const down = from(0.45, 0.8);
  const hold = held(what!, { size: 1.1 });
  // The hand is raised to meet the thing until 0.35 and lowered from 0.45 on, after the catch at
  // 0.42.
  const hand: Point = [mix(90, 70, down) * one.high, mix(mix(-330, -480, from(0, 0.35)), -300, down) * one.high];
  // The thing's way ends beside the raised hand, and from that frame on it is drawn as held. The
  // small jump lasts from 0.2 to 0.55, so the catch falls within it.
  return {
    drawing:
      one.draw({
        x: 0,
        y: -50 * Math.sin(Math.min(1, Math.max(0, (time - 0.2) / 0.35)) * Math.PI),
        hands: [[hand[0] + 24, hand[1] + 10], hand],
        holds: [undefined, caught ? hold : undefined],
        pose: { face: caught ? 'laugh' : 'calm', gaze: 0.8, nod: -12 * (1 - down) },
      }) +
      (caught
        ? ''
        : place(hold.drawing, {
            x: mix(760, 90, fly),
            y: mix(-420, -500 * one.high, fly) - 180 * Math.sin(fly * Math.PI),
            scale: 1.31,
            turn: 400 * fly + 4 * sway(time),
          })),
    view: { x: 90 * (1 - down), y: -320 * one.high, zoom: mix(1.1, 1.5 / one.high, down) },
    isAlone: true,
  };
}

/**
 * The builders for these deeds assert both `by[0]` and `what`, so each entry below begins with
 * this test. The limit of 1.1 keeps out things too big to be handled.
 */
const hasIt = ({ by, what }: Scene) =>
  by[0]?.isPerson === true && what !== undefined && !what.isPerson && what.high < 1.1;

/**
 * Something small put into what can open fits both entries of `place`, and the narrower one is
 * listed first.
 */
export const passing: Deeds = {
  give: [
    {
      when: scene => hasIt(scene) && isTwo(scene),
      // The close view of two hands needs a person who receives and a thing small enough;
      // otherwise the view of both figures fills the whole shot.
      play: scene => (scene.to[0]!.isPerson && isSmall(scene.what) ? twice(giving, given, 0.55) : giving)(scene),
    },
  ],
  place: [
    { when: scene => hasIt(scene) && isSmall(scene.what) && canOpen(scene.to[0]?.name ?? ''), play: putInto },
    { when: scene => hasIt(scene) && isSmall(scene.what) && !scene.to[0]?.isPerson, play: twice(placing, placed) },
  ],
  drop: [{ when: hasIt, play: twice(dropping, dropped, 0.5) }],
  throw: [{ when: hasIt, play: throwing }],
  catch: [{ when: hasIt, play: catching }],
};
