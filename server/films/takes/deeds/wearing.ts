/*
 * Draws, for the current moment of a scene, somebody putting a thing on or taking it off, and says
 * where the camera looks. The `wearing` table pairs conditions on a scene with the function that
 * plays it, and those conditions establish what the plays take for granted with `!`. Most plays
 * come from a factory given `isOn`, so one piece of code serves both directions by running its
 * progress backwards. Small things such as rings and gloves are shown as close-ups of hands,
 * larger ones on the whole figure.
 */
import { place } from '../../../../art/lib/svg';
import { table } from '../../../../kit/table';
import { lookOf } from '../../people/casting';
import { drawnOf } from '../drawn';
import { dressed } from '../dressing';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, insert, large, only, twice } from '../insert';
import { disc, fill, mix, type Point, rect, shine, sway } from '../kit';
import { type Player, playerOf, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';

/** What somebody puts on and takes off: it is a thing in their hands, and then part of them. */

/** Where on them it is, and how large: across, down, and wide in parts of a head. */
const PLACES = table<Record<string, readonly [x: number, y: number, wide: number]>>({
  mask: [4, 2, 1.05],
  gasmask: [4, 26, 1],
  goggles: [4, 0, 1.05],
  spectacles: [4, 0, 1],
  headphones: [0, 10, 1.25],
  scarf: [0, 96, 1.1],
  necklace: [0, 130, 0.8],
  medal: [0, 150, 0.5],
  coat: [0, 250, 1.9],
  shirt: [0, 200, 1.6],
  gown: [0, 300, 1.8],
  helmet: [0, -20, 1.35],
  crown: [0, -92, 1.05],
  tophat: [0, -118, 1.25],
  witchhat: [0, -110, 1.7],
  diadem: [0, -80, 1],
});
/**
 * Width 1 in PLACES equals this many drawing units on a player whose `high` is 1, so a mask at
 * 1.05 comes out 123.9 wide.
 */
const HEAD = 118;

/** Not everybody who has a helmet is a knight. */
const SPACE = {
  box: { x: -100, y: -100, width: 200, height: 200 },
  drawing:
    disc(0, 0, 100, '#EEF2F8') +
    disc(14, 2, 74, '#2E4A78', 66) +
    disc(4, -14, 54, '#5A86C0', 40) +
    disc(-14, -26, 16, '#FFFFFF', 9) +
    rect(-60, 78, 120, 24, '#B8C2D2', 8),
};
const SPORT = {
  box: { x: -100, y: -80, width: 200, height: 130 },
  drawing:
    fill('M-96 30Q-110 -78 0 -80Q110 -78 98 30L60 22Q0 10 -70 24Z', '#D83A3A') +
    fill('M20 -79Q110 -70 98 30L60 22Q70 -30 20 -79Z', '#A82A2E') +
    rect(-10, -78, 20, 92, '#FFFFFF', 4),
};
/**
 * Armour gives undefined on purpose: `drawnAt` then falls through to the thing's own drawing.
 * Without a described look the result is SPORT.
 */
const helmetOf = ({ look }: Player) =>
  look?.described?.dress === 'space' ? SPACE : look?.described?.dress === 'armour' ? undefined : SPORT;

/**
 * The inner `place` moves the middle of the box to the origin first, so the thing scales and turns
 * about its centre and the given point is that centre. SPACE, 200 wide, on a player of `high` 1
 * gets scale 1.35 * 118 / 200, about 0.8. A name missing from PLACES counts as 1.2 heads wide.
 */
function drawnAt(one: Player, what: Player, [x, y]: Point, high: number, turn = 0) {
  const { drawing, box } = (what.name === 'helmet' && helmetOf(one)) || drawnOf(what.thing!);
  const scale = ((PLACES[what.name]?.[2] ?? 1.2) * HEAD * high) / box.width;
  return place(place(drawing, { x: -(box.x + box.width / 2), y: -(box.y + box.height / 2) }), { x, y, scale, turn });
}

/** With both hands up to the head, or down from it. */
const changing =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const { by, what, to, from } = scene;
    const one = by[0]!;
    const thing = what!;
    // 0 is low in the hands, 1 is in place on the body; taking off runs from 1 to 0.
    const part = isOn ? from(0.12, 0.6) : 1 - from(0.25, 0.75);
    const isWorn = part >= 0.995;
    // The hands sink only after the thing has settled at 0.6, and only when putting on. When
    // taking off they keep hold throughout.
    const away = isOn ? from(0.68, 0.9) : 0;
    // The figure is dressed with `false` in both directions because `drawnAt` adds the thing
    // separately on every frame.
    const self = playerOf(dressed(one, thing.name, false));
    const [dx, dy] = PLACES[thing.name] ?? [0, -96];
    const face = isOn && isWorn ? (thing.name === 'mask' ? 'sly' : 'proud') : 'calm';
    const { head } = one.act({ pose: { face } });
    const low: Point = [70 * one.high, head[1] + 190 * one.high];
    const high: Point = [head[0] + dx * one.high, head[1] + dy * one.high];
    // For a mask at `high` 1 the path runs from 190 below the head point to 2 below it, so halfway
    // it is 96 below.
    const at: Point = [mix(low[0], high[0], part), mix(low[1], high[1], part)];
    const half = ((PLACES[thing.name]?.[2] ?? 1.2) * HEAD * one.high) / 2;
    const reach = isWorn ? 1 - away : 1;
    const isIdle = isWorn && reach < 0.05;
    // Somebody else puts it on their head.
    const other = isOn && to[0]?.isPerson && to[0] !== one ? to[0] : undefined;
    // Each hand keeps to its side of the thing, at 0.9 of its half width. As `reach` falls from 1
    // to 0, only their height changes, back to 60 below the starting point.
    const hands: readonly [Point | undefined, Point | undefined] = isIdle
      ? [undefined, undefined]
      : [
          [at[0] + half * 0.9, mix(low[1] + 60, at[1] + 14, reach)],
          [at[0] - half * 0.9, mix(low[1] + 60, at[1] + 14, reach)],
        ];
    // With a helper the wearer moves right to make room. `at` is in the wearer's own coordinates,
    // so whatever is drawn apart from the wearer must add `x`.
    const x = other ? 105 : 0;
    const others = other
      ? other.draw({
          x: -125 * other.high,
          hands: isIdle
            ? undefined
            : [
                [at[0] + x - half, at[1] + 10],
                [at[0] + x - half, at[1] + 20],
              ],
          pose: { gaze: 0.8, face: 'glad', lean: 6 },
        })
      : '';
    // Later drawings cover earlier ones: wearer, thing, then helper. Dividing the zoom by `high`
    // enlarges small players, and the floor of 0.6 limits that.
    return {
      drawing:
        self.draw({
          x,
          hands: other ? undefined : hands,
          pose: {
            face,
            nod: isWorn ? -3 : 4,
            gaze: other ? -0.5 : 0.1,
          },
        }) +
        drawnAt(one, thing, [at[0] + x, at[1]], one.high, (1 - part) * 8) +
        others,
      view: {
        x: other ? 10 : 0,
        y: head[1] + (other ? 120 : 90) * one.high,
        zoom: mix(other ? 1.5 : 1.9, other ? 1.7 : 2.3, from(0, 1)) / Math.max(0.6, one.high),
      },
      isNear: !other,
      isAlone: true,
    };
  };

/**
 * The plays rely on this check for `by[0]`, `what` and `what.thing`.
 */
const isWearable = ({ by, what }: Scene) => by[0]?.isPerson === true && what?.thing !== undefined && what.high < 0.9;

/** On a finger, or off it. */
const ringed =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const { by, to, what, from } = scene;
    const part = isOn ? from(0.1, 0.6) : 1 - from(0.25, 0.75);
    const other = isOn && to[0]?.isPerson ? to[0] : by[0]!;
    // The ring hand travels from 260 to -150 when putting on and back when taking off; the glint
    // below uses the same `x` to stay with it.
    const x = mix(260, -150, part);
    const ring = place(large(what!, 150, 150), { x: 0, y: 74, turn: 84 });
    return insert(
      scene,
      place(handWith(handOf(other), 'point'), { x: 60, y: 40, flip: true }) +
        place(handWith(handOf(by[0]!), 'pinch', ring), { x: x + 20, y: 30, turn: 24 }) +
        shine(x, 20, 260 * from(0.5, 0.8), '#FFF2C4', 0.7),
    );
  };

const GLOVE = '#3E5A78';
/** Over the fingers, up to the wrist. */
const gloved =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const { by, what, from } = scene;
    const hand = handOf(by[0]!);
    const part = isOn ? from(0.1, 0.75) : 1 - from(0.2, 0.85);
    const tone = what!.thing?.colour ?? GLOVE;
    const edge = mix(-30, 340, part);
    const own = (look: typeof hand) => place(handWith(look, 'flat'), { x: 30, y: 20 });
    // The same hand is drawn twice in one spot, bare and then in the glove's colour, clipped at
    // `edge`. The clip starts at -900 and is 900 + `edge` wide, so its right side moves from -30
    // to 340, with the pinching hand 10 ahead.
    return insert(
      scene,
      own(hand) +
        only(own({ ...hand, skin: tone }), -900, -500, 900 + edge, 1000) +
        place(handWith(hand, 'pinch'), { x: edge + 10, y: -40, turn: -70 }),
    );
  };

/** They pull at it with the other hand, finger by finger. */
const pulling =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const { by, what, from, time, seconds } = scene;
    const one = by[0]!;
    const k = one.high;
    const face = one.look?.described;
    const gloves = what!.thing?.colour ?? GLOVE;
    // When taking off, the gloves have to be put into the look first, which needs a described
    // look; otherwise the player is drawn unchanged.
    const self = face && !isOn ? playerOf({ ...one, look: lookOf({ ...face, gloves }) }) : one;
    const up = from(0, 0.4);
    // Cutting off the negative half of the sine gives tugs with pauses between them, and `up`
    // keeps them at zero until the hands have risen.
    const pull = 9 * Math.max(0, Math.sin(time * seconds * 7)) * up;
    return {
      drawing: self.draw({
        hands: [
          [mix(30, 62, up) * k + pull, mix(-220, -292, up) * k - pull],
          [mix(10, 40, up) * k, mix(-220, -284, up) * k],
        ],
        pose: { nod: 7 * up, gaze: 0.4, face: 'calm' },
      }),
      view: { x: 0, y: -330 * k, zoom: mix(1.6, 1.8, from(0, 1)) / Math.max(0.65, k) },
      isAlone: true,
    };
  };

/** Behind their back, where we see it. */
export function hiddenBehind({ by, what, from, time }: Scene): Shown {
  const one = by[0]!;
  const k = one.high;
  const back = from(0.1, 0.45);
  const hand: Point = [mix(-120, -14, back) * k, mix(-250, -232, back) * k];
  return {
    drawing: one.draw({
      hands: [[36 * k, -226 * k], hand],
      holds: [undefined, held(what!, { size: 1.3, turn: 4 * sway(time, 2) })],
      pose: { isBehind: true, nod: 3 * sway(time, 1) },
    }),
    view: { x: 0, y: -300 * k, zoom: mix(1.5, 1.9, from(0, 1)) / Math.max(0.65, k) },
    isAlone: true,
  };
}

/**
 * `isWearable` must come first, since it guarantees that `what` exists before its name is read.
 */
const worn = (name: RegExp) => (scene: Scene) => isWearable(scene) && name.test(scene.what!.name);

export const wearing: Deeds = {
  wield: [
    {
      when: scene => isWearable(scene) && /\b(?:takes? off|removes?)\b/.test(scene.beat.told ?? ''),
      play: changing(false),
    },
  ],
  don: [
    { when: worn(/^ring$/), play: ringed(true) },
    { when: worn(/^glove$/), play: twice(pulling(true), gloved(true)) },
    { when: isWearable, play: changing(true) },
  ],
  doff: [
    { when: worn(/^ring$/), play: ringed(false) },
    { when: worn(/^glove$/), play: twice(pulling(false), gloved(false)) },
    { when: isWearable, play: changing(false) },
  ],
  place: [
    {
      when: scene => worn(/^ring$/)(scene) && /\bfinger/.test(scene.beat.told ?? ''),
      // The wording sets the direction: "off" or "from" in the told text plays it coming off,
      // anything else going on.
      play: scene => ringed(!/\boff\b|\bfrom\b/.test(scene.beat.told ?? ''))(scene),
    },
    { when: scene => isWearable(scene) && scene.beat.pose === 'pocket', play: hiddenBehind },
  ],
};
