/*
 * Draws the takes in which something is opened or shut, and decides which drawing suits a scene.
 * The table at the end pairs conditions with plays under 'open' and 'close': a condition reads who
 * acts, what is acted on and the words told, and its play turns the scene into a drawing. Within a
 * play, progress comes from the scene's from(start, end), so staggered spans put the movements in
 * order, and shutting runs the same progress backwards. Several plays use by[0] and to[0]
 * unchecked and rely on their condition for both. The two functions for things found inside look
 * back to an earlier 'open' beat instead.
 */
import { place } from '../../../../art/lib/svg';
import type { ThingName } from '../../../../art/things/drawn';
import { table } from '../../../../kit/table';
import { lettersIn } from '../../props/writings';
import { handWith } from '../hands';
import { handOf, insert, large, tabletop, textIn, twice } from '../insert';
import { disc, fill, line, many, mix, type Point, rect, shine, sway, times, under } from '../kit';
import { canOpen, isDoored, opened } from '../opening';
import { type Player, playerOf, propOf, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';

/** Whatever somebody opens or shuts: one sees what is inside, or how dark it is there. */

const EMPTY = /\b(?:empty|nothing|nobody|no one)\b/;

/**
 * This holds back only things counted as loose; furniture recorded as inside the opened thing
 * still shows.
 */
const FURNITURE =
  /^(?:table|desk|chair|stool|bench|armchair|sofa|bed|rug|bookshelf|stump|fence|campfire|fireplace|oven)$/;
/** What is in it, and is not told of later: that has a take of its own. */
function contentsOf({ players, others, after, to: [thing] }: Scene) {
  const id = players.indexOf(thing!);
  // Beats name players by index, so a thing counts as told of later if any following beat has it
  // as doer, target or object.
  const isLater = (one: Player) =>
    after.some(({ by, to = [], what }) => [...by, ...to, what].includes(players.indexOf(one)));
  // A small thing with no place given (not on, held, worn or beside anything) is taken to be in
  // whatever is opened. The limit is strict: 0.69 high passes, 0.7 does not.
  const isLoose = ({ part, high, isPerson, name }: Player) =>
    !isPerson &&
    !FURNITURE.test(name) &&
    high < 0.7 &&
    !part.isScenery &&
    [part.on, part.heldBy, part.wornBy, part.beside].every(one => one === undefined);
  return others.filter(one => !isLater(one) && (one.part.inside === id || isLoose(one)));
}

/** They stand side by side on 0, 0, in so much room. */
const side = (all: readonly Player[], wide: number, high: number) =>
  all
    .slice(0, 3)
    .map((one, i, { length }) =>
      place(
        one.draw({
          isAloft: true,
          scale: one.isPerson ? (high * 1.02) / one.tall : Math.min(wide / length / one.wide, high / one.tall),
        }),
        { x: ((i + 0.5) / length - 0.5) * wide },
      ),
    )
    .join('');

/**
 * One number drives both rise and opacity: at part 0 the motes sit at y and are invisible, at 1
 * they are 20 to 240 higher with opacity 0.8.
 */
const motes = (x: number, y: number, part: number, colour = '#FFE9A0') =>
  many(16, 4, ({ between }) => {
    const up = between(20, 240) * part;
    return `<circle cx="${(x + between(-130, 130)).toFixed(1)}" cy="${(y - up).toFixed(1)}" r="${between(3, 8).toFixed(1)}" fill="${colour}" opacity="${(part * 0.8).toFixed(2)}"/>`;
  });

/** What is there where nothing is told of it. */
const USUAL = table<Partial<Record<string, (tall: number) => string>>>({
  // Two things to a shelf, odd ones on the right. With tall at 640 the apple (i = 3) gets shelf 1,
  // so it stands at x 64, y -352, and it is drawn 64 high where the others get 96.
  fridge: tall =>
    [0.28, 0.55, 0.8].map(up => rect(-200, -tall * up, 400, 7, '#A8C4D4')).join('') +
    ['milk', 'cheese', 'jar', 'apple', 'bottle', 'cake']
      .map((name, i) =>
        place(propOf({ name: name as ThingName }, tall * (i === 3 ? 0.1 : 0.15)), {
          x: (i % 2 ? 1 : -1) * tall * 0.1,
          y: -tall * [0.28, 0.55, 0.8][Math.floor(i / 2)]!,
        }),
      )
      .join(''),
  curtain: tall =>
    rect(-tall, -tall * 0.3, tall * 2, tall, '#7CB86A') +
    rect(-7, -tall, 14, tall * 1.1, '#FFFFFF') +
    rect(-tall, -tall * 0.5, tall * 2, 12, '#FFFFFF'),
  // The clothes are 0.42 of the height and start at 0.34, so they end at 0.76, just below the rail
  // at 0.78.
  wardrobe: tall =>
    rect(-200, -tall * 0.78, 400, 8, '#C8963A') +
    ['coat', 'gown', 'shirt']
      .map((name, i) =>
        place(propOf({ name: name as ThingName }, tall * 0.42), { x: (i - 1) * tall * 0.17, y: -tall * 0.34 }),
      )
      .join(''),
});

/** A door, a cupboard or a window: they stand beside it, and it turns in their hand. */
const doorBy =
  (isShut = false) =>
  (scene: Scene): Shown => {
    const { by, from } = scene;
    const thing = scene.to[0]!;
    const one = by[0];
    const part = isShut ? 1 - from(0.2, 0.62) : from(0.2, 0.62);
    // Kept between 420 (520 for a window or curtain) and 640, so that small and huge things both
    // fill the picture: a tall of 300 gives 345 and is raised to 420, one of 600 gives 690 and is
    // cut to 640.
    const tall = Math.min(
      640,
      Math.max(thing.name === 'window' || thing.name === 'curtain' ? 520 : 420, thing.tall * 1.15),
    );
    const low = thing.name === 'window' ? -90 : 0;
    const contents = contentsOf(scene);
    // Contents known from the scene come first; the usual ones are drawn only when there are none,
    // and a thing without an entry stays bare.
    const inner = contents.length ? side(contents, tall * 0.42, tall * 0.6) : (USUAL[thing.name]?.(tall) ?? '');
    const box = opened(thing.thing!, tall, part, inner);
    const x = one ? -70 : 0;
    const stands = x + box.wide * 0.5 + 96;
    // Up is negative here, so the max stops the hand from going more than 330 above the foot of
    // the thing, however high its edge is.
    const hand: Point = [x + box.edge[0], low + Math.max(-330, box.edge[1])];
    // The view moves in only after the door has stopped at 0.62. With somebody there and nothing
    // known inside it goes just 0.4 of the way, ending at a zoom of about 1.43 instead of 1.75.
    const near = from(0.62, 1) * (contents.length || !one ? 1 : 0.4);
    // The opener is drawn after the door and so in front of it. The hand lets go once part passes
    // 0.9, and is not placed on the door at all while it shuts.
    return {
      drawing:
        place(box.drawing, { x, y: low }) +
        (one?.draw({
          x: stands,
          flip: true,
          hands: [undefined, part > 0.9 || isShut ? undefined : hand],
          pose: { lean: 5, gaze: 0.7 },
        }) ?? ''),
      view: { x: mix(x + 70, x + 20, near), y: mix(-290, low + box.mouth[1], near * 0.7), zoom: mix(1.22, 1.75, near) },
      isAlone: true,
    };
  };

/** A chest, a suitcase or a drawer: they bend over it. */
const lidBy =
  (isShut = false) =>
  (scene: Scene): Shown => {
    const { by, to, from } = scene;
    const thing = to[0]!;
    // Opening waits until 0.25, when the reach below is complete, so the lid does not lift before
    // the hand has got to it.
    const part = isShut ? 1 - from(0.2, 0.7) : from(0.25, 0.8);
    const tall = Math.min(420, Math.max(230, thing.tall));
    // No contents are handed over in this wider picture; lidNear is the one that shows them.
    const box = opened(thing.thing!, tall, part);
    // Half the width is added so that a wider box grows away from the person, who stays at -64.
    const x = 40 + box.wide / 2;
    const reach = from(0, 0.25);
    const hand: Point = [x + box.edge[0] - 10, mix(-200, box.edge[1], reach)];
    return {
      drawing:
        under(x, 0, box.wide * 0.5) +
        place(box.drawing, { x }) +
        (isShut ? '' : motes(x, box.mouth[1], part)) +
        (by[0]?.draw({
          x: -64,
          hands: [[hand[0] + 26, hand[1]], hand],
          pose: { lean: 14 * reach, nod: 8 * reach, gaze: 0.8 },
        }) ?? ''),
      view: { x: 70, y: -240, zoom: mix(1.3, 1.5, from(0, 1)) },
      isAlone: true,
    };
  };

/** The same from near by: a hand lifts the lid, and there it is. */
const lidNear =
  (isShut = false) =>
  (scene: Scene): Shown => {
    const { by, to, from, beat, time } = scene;
    const part = isShut ? 1 - from(0.1, 0.6) : from(0.05, 0.45);
    const contents = contentsOf(scene);
    // contentsOf leaves out what a later beat takes, so the box can look bare here although
    // something is still to come out of it. This flag keeps it from passing for empty.
    const isLater = scene.after.some(({ deed, what }) => deed === 'take' && what !== undefined);
    // Words such as "nothing" or "nobody" put out the light even if contents were found. Otherwise
    // it stays dark only with no contents and nothing to be taken later.
    const isEmpty = EMPTY.test(beat.told ?? '') || (!contents.length && !isLater);
    // Whatever was in there comes up to be seen.
    const up = 150 * from(0.4, 0.75) * (isShut ? 0 : 1);
    const box = opened(to[0]!.thing!, 500, part, place(side(contents, 400, 300), { y: -up }));
    const [ex, ey] = [box.edge[0] + box.wide * 0.28, box.edge[1]];
    // The hand slides off to the right from 0.5, after the lid has come to rest at 0.45; when
    // shutting it stays on the lid.
    const away = from(0.5, 0.8) * (isShut ? 0 : 1);
    return insert(
      scene,
      tabletop(scene, 200) +
        under(0, 300, box.wide * 0.5) +
        place(box.drawing, { y: 300 }) +
        (isEmpty || isShut ? '' : shine(0, 300 + box.mouth[1], 460 * part, '#FFE29A', 0.55 + 0.1 * sway(time, 3))) +
        (isLater && !isShut ? motes(0, 300 + box.mouth[1], part) : '') +
        (by[0] ? place(handWith(handOf(by[0]), 'flat'), { x: ex + away * 500, y: 300 + ey - 10, turn: -16 }) : ''),
    );
  };

/**
 * The anchors bind only the first group, so "writing-" matches anywhere in a name.
 */
const PAPER = /^(?:letter|envelope|chart|newspaper)$|writing-/;
const BOOK = /^(?:logbook|tome|closedbook)$/;

/** A sheet that was folded once, in two hands. */
export function unfolded(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  // The word boundary matters: "folds it" runs the sheet backwards, while "unfolds" does not match
  // and opens it. The 'close' entry passes "folds it" for this very reason.
  const part = /\bfold/.test(beat.told ?? '') ? 1 - from(0.2, 0.8) : from(0.05, 0.5);
  const text = textIn(scene);
  const [wide, high] = [600, 440];
  const half = high / 2;
  const lines = many(7, 3, ({ between }, i) =>
    line(`M-240 ${-160 + i * 50}h${i === 6 ? 180 : between(400, 480)}`, '#4A4A6A', 7, { opacity: 0.75 }),
  );
  const sheet = text
    ? place(text, { y: half })
    : rect(-wide / 2, -half, wide, high, '#FFFBEA', 4) +
      (to[0]!.name === 'letter' ? lines : place(large(to[0]!, 460, 340), { y: 170 }));
  const hand = handOf(by[0]!);
  // The sheet is squeezed in height while a flap over its upper half shrinks and fades. At part
  // 0.5 the sheet is at 0.58 of its height and the flap is 110 high at half opacity; at 1 the flap
  // is gone.
  return insert(
    scene,
    place(
      `<g transform="scale(1 ${(0.16 + 0.84 * part).toFixed(3)})">${sheet}</g>` +
        (part < 1
          ? fill(`M${-wide / 2} 0H${wide / 2}V${-half * (1 - part)}H${-wide / 2}Z`, '#E8DFC4', { opacity: 1 - part })
          : ''),
      { y: -20 },
    ) +
      place(handWith(hand, 'pinch'), { x: wide / 2 - 24, y: mix(10, 90, part), turn: 30 }) +
      place(handWith(hand, 'pinch'), { x: -wide / 2 + 24, y: mix(10, 90, part), turn: -30, flip: true }),
  );
}

/** Its cover turns, and light falls out of its pages. */
function bookNear(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const part = from(0.1, 0.5);
  // Writings are left out here because their text is lettered onto the page below.
  const contents = contentsOf(scene).filter(({ thing }) => !/writing-/.test(thing?.name ?? ''));
  const text = textIn(scene);
  const { colour } = to[0]!.thing!;
  const shut = place(propOf({ name: 'tome' as ThingName, colour }, 420), { y: 210 });
  const open = place(propOf({ name: 'logbook' as ThingName, colour }, 420), { y: 210 });
  // The book narrows, is swapped at the half for the open one, and widens again: part 0.25 gives
  // 0.55 of the shut book, 0.75 gives 0.5 of the open one. The floor of 0.06 below keeps it from
  // vanishing at the swap.
  const wide = part < 0.5 ? 1 - part * 1.8 : (part - 0.5) * 2;
  const hand = by[0] && handOf(by[0]);
  return insert(
    scene,
    tabletop(scene, 40) +
      `<g transform="scale(${Math.max(0.06, wide).toFixed(3)} 1)">${part < 0.5 ? shut : open}</g>` +
      (part > 0.5
        ? shine(0, -40, 560 * (part - 0.5) * 2, '#FFE8A8', 0.5 + 0.08 * sway(time, 2)) + motes(0, -20, from(0.4, 1))
        : '') +
      (text ? `<g opacity="${from(0.5, 0.7)}">${lettersIn(text, [-200, -130, -24, 110], '#3A3A5A')}</g>` : '') +
      (contents.length ? place(side(contents, 360, 300), { y: 60, scale: from(0.45, 0.8) || 0.001 }) : '') +
      (hand ? place(handWith(hand, 'flat'), { x: mix(150, 330, part), y: 130, turn: 24 }) : ''),
  );
}

/** A locket: two halves, with somebody in one of them. */
function locket(scene: Scene): Shown {
  const { by, from, players } = scene;
  const part = from(0.1, 0.5);
  // The halves meet at x 0 and scaling works from there, so the left one seems to swing out on a
  // hinge while the right one keeps its full width.
  const half = (side: number, inner: string) =>
    `<g transform="scale(${Math.max(0.05, side < 0 ? part : 1).toFixed(3)} 1)">${disc(side * 128, 0, 128, '#D8A43A', 164)}${disc(side * 128, 0, 106, '#FFF4DC', 142)}${inner}</g>`;
  const other = players.find(one => one.isPerson && one !== by[0]);
  // The pose is worked out first to learn where the head is; shifting by 0.62 of that, the scale
  // of the portrait, brings the head to the middle of the right half. With nobody else in the
  // scene a heart is shown.
  const head = other?.act({ isAloft: true });
  const portrait = head
    ? `<g clip-path="circle(70px)">${place(other!.draw({ isAloft: true }), { x: 128 - head.head[0] * 0.62, y: -head.head[1] * 0.62, scale: 0.62 })}</g>`
    : place(propOf({ name: 'heart' as ThingName }, 130), { x: 128, y: 62 });
  const hand = handOf(by[0]!);
  return insert(
    scene,
    line('M-20 -130Q-120 -420 -420 -560M20 -130Q120 -420 420 -560', '#D8A43A', 9) +
      half(1, portrait) +
      half(-1, '') +
      shine(60, 0, 420 * part, '#FFF0C0', 0.35) +
      place(handWith(hand, 'pinch'), { x: 236, y: 96, turn: 30 }),
  );
}

/** They pull at it, and it turns. */
function lever(scene: Scene): Shown {
  const { by, from } = scene;
  const turn = mix(-38, 40, from(0.25, 0.6));
  const a = (turn * Math.PI) / 180;
  // The fist has to follow the knob, which is turned separately by place. Upright, both are at y
  // -140; at 40 degrees the fist is at about 212, -63.
  const [x, y] = [330 * Math.sin(a), 190 - 330 * Math.cos(a)];
  return insert(
    scene,
    rect(-210, 150, 420, 900, '#56606E', 20) +
      rect(-170, 176, 340, 60, '#2A303A', 30) +
      place(`${rect(-17, -330, 34, 350, '#A8B2C0', 10)}<circle cx="0" cy="-340" r="44" fill="#D83A3A"/>`, {
        y: 200,
        turn,
      }) +
      place(handWith(handOf(by[0]!), 'fist'), { x: x + 4, y: y - 4, turn: turn * 0.4 }),
  );
}

/** A key turns in it, or a wire. */
export function unlocking(scene: Scene): Shown {
  const { by, from } = scene;
  const isPicked = /\bpick/.test(scene.beat.told ?? '');
  // Three steps that do not overlap: the key comes up, turns, and only then the door moves.
  const [near, turn, open] = [from(0, 0.3), from(0.4, 0.62), from(0.74, 0.92)];
  const y = mix(20, 20, near);
  // Door, boards, lock and hand all take the same shift of 900 * open, so they move as one; a part
  // added to the door needs it too.
  return insert(
    scene,
    rect(-1400 - 900 * open, -1400, 1900, 2800, '#8A5A3A') +
      times(4, i => rect(-1060 + i * 380 - 900 * open, -1400, 10, 2800, '#6A4028')) +
      place(
        rect(-130, -230, 260, 460, '#D8A83E', 40) +
          rect(-108, -208, 216, 416, '#E8C25A', 30) +
          `<circle cx="0" cy="0" r="44" fill="#241A14"/>` +
          fill('M-22 20H22L36 130H-36Z', '#241A14'),
        { x: 60 - 900 * open },
      ) +
      place(
        handWith(
          handOf(by[0]!),
          'pinch',
          isPicked
            ? line('M30 -10L-240 0', '#B8C2D0', 12)
            : place(propOf({ name: 'key' as ThingName }, 250), { x: -262, turn: 90 }),
        ),
        { x: mix(700, 306, near) - 900 * open, y, turn: 26 * turn },
      ),
  );
}

/** A small box with a ring in it, held out to somebody. */
function ringbox(scene: Scene): Shown {
  const { by, from } = scene;
  const part = from(0.15, 0.5);
  // Runs from 1 through 0 to -1, so the lid flattens and then stands mirrored above its hinge at y
  // -120. Past the half its lining and the ring are seen.
  const lid = (part * 2 - 1) * -1;
  return insert(
    scene,
    shine(-40, -90, 520 * part, '#FFF2C4', 0.8) +
      place(
        handWith(
          handOf(by[0]!),
          'palm',
          place(
            `<g transform="translate(0 -120) scale(1 ${lid.toFixed(3)})">${rect(-170, 0, 340, 150, part > 0.5 ? '#F4E8E0' : '#A02A44', 26)}</g>` +
              (part > 0.5 ? place(propOf({ name: 'ring' as ThingName }, 190 * from(0.35, 0.6) + 1), { y: -100 }) : '') +
              rect(-176, -128, 352, 130, '#8A2038', 24) +
              rect(-160, -128, 320, 26, '#F4E8E0', 12),
            { x: -30, y: 10 },
          ),
        ),
        { x: 40, y: 150 },
      ),
  );
}
/**
 * A box alone is not enough: there must be a ring in the scene, a kneeling pose before or after,
 * or later words of marrying or proposing.
 */
const isProposal = ({ to, before, after, others, players }: Scene) =>
  /^(?:carton|box|ringbox|gift)$/.test(to[0]?.name ?? '') &&
  ([...others, ...players].some(({ name }) => name === 'ring') ||
    before.some(({ pose }) => pose === 'kneel') ||
    after.some(({ pose, told = '' }) => pose === 'kneel' || /\bmarry|propos/.test(told)));

/** It unfolds, over their head if somebody has it. */
function umbrella(scene: Scene): Shown {
  const { by, to, from } = scene;
  const part = from(0.2, 0.45);
  const wide = (0.16 + 0.84 * part).toFixed(3);
  const drawn = (high: number) => `<g transform="scale(${wide} 1)">${propOf(to[0]!.thing!, high)}</g>`;
  const one = by[0];
  if (!one) return insert(scene, tabletop(scene, 190) + place(drawn(560), { y: 290 }));
  // Hand, umbrella and view all scale with the person's height, so a child of 0.5 holds it at 35,
  // -170.
  const k = one.high;
  const hand: Point = [70 * k, -340 * k];
  return {
    drawing:
      place(drawn(330 * k), { x: hand[0], y: hand[1] + 40 }) +
      one.draw({ hands: [undefined, hand], pose: { nod: -4, gaze: 0.4, face: 'glad' } }),
    view: { x: 20, y: -380 * k, zoom: 1.2 },
    isAlone: true,
  };
}

const BUILDING =
  /^(?:house|cottage|cabin|barn|church|castle|store|tent|mansion|tomb|temple|shed|elevator|wizardtower|castletower|phonebox)$/;
/** Of a house one sees the door. */
const itsDoor = (scene: Scene): Scene => ({
  ...scene,
  to: [
    playerOf({ told: 'a door', noun: 'door', name: 'door', thing: { name: 'door' }, high: 1, part: scene.to[0]!.part }),
  ],
});

/**
 * The latest 'open' beat decides. Without one, or if it has no target, the index is -1 and the
 * result is undefined.
 */
const containerOf = ({ before, players }: Scene) =>
  players[before.findLast(({ deed }) => deed === 'open')?.to?.[0] ?? -1];
/**
 * If a person acts, the newcomers are among the targets, as in "she sees a cat"; otherwise they
 * are the doers themselves. Anything an earlier beat has named is no newcomer.
 */
const newcomersOf = ({ by, to, before, players, by: [doer] }: Scene) =>
  (doer?.isPerson ? to : by).filter(
    one =>
      !one.isPerson &&
      one.high < 1.1 &&
      !before.some(beat => [...beat.by, ...(beat.to ?? []), beat.what].includes(players.indexOf(one))),
  );
/** It is still open, and there they are. */
export function foundInside(scene: Scene): Shown {
  // The container is taken for granted here, so isFoundInside has to hold for the scene first.
  const { from, time } = scene;
  const container = containerOf(scene)!;
  const found = newcomersOf(scene);
  const isDeep = isDoored(container.name);
  const tall = isDeep ? 760 : 480;
  // Fully open from the start. Behind a door the finds stand on the floor, while in a lidded box
  // they are raised by 120.
  const box = opened(
    container.thing!,
    tall,
    1,
    place(side(found, tall * (isDeep ? 0.5 : 0.9), tall * 0.62), { y: isDeep ? 0 : -120 }),
  );
  return insert(
    scene,
    tabletop(scene, 230) +
      place(box.drawing, { y: isDeep ? 400 : 300 }) +
      shine(box.mouth[0], 260 + box.mouth[1], 420 * from(0, 0.3), '#FFF2C4', 0.25 + 0.05 * sway(time, 2)),
    { zoom: mix(1, 1.25, from(0.1, 0.9)) },
  );
}
/** Whoever was in there sees them, or is seen. */
export const isFoundInside = (scene: Scene) =>
  canOpen(containerOf(scene)?.name ?? '') &&
  newcomersOf(scene).length > 0 &&
  (!scene.by[0]?.isPerson || /\b(?:finds?|discovers?|sees?)\b/.test(scene.beat.told ?? ''));

/**
 * Small things with no better match. The plays above have a flag of the same name, which hides
 * this function within them.
 */
const isShut = ({ isPerson, high, name }: Player) =>
  !isPerson && high < 0.62 && !/^(?:boots|shoe|highheels|sandals|hand|sprout)$/.test(name);
/**
 * The conditions below test this first, since they then read to[0] unchecked. Having no doer is
 * allowed; a doer who is not a person is not.
 */
const isDone = ({ by, to }: Scene) => (by.length === 0 || by[0]!.isPerson) && to.length > 0;
/**
 * Asks for a doer as well, because the plays it guards put that person's hands in the picture.
 */
const named = (name: RegExp) => (scene: Scene) =>
  isDone(scene) && scene.by.length > 0 && name.test(scene.to[0]!.thing?.name ?? '');

/**
 * The conditions overlap, and the particular ones stand above the general: a locked chest fits
 * both unlocking and the lid entries. Keep that order when adding one.
 */
export const openings: Deeds = {
  open: [
    { when: named(/^lever$/), play: lever },
    {
      when: scene =>
        isDone(scene) &&
        scene.by.length > 0 &&
        /\b(?:unlock\w*|locks?|locked|keys?|picks?)\b/.test(scene.beat.told ?? '') &&
        !PAPER.test(scene.to[0]!.name),
      play: unlocking,
    },
    { when: scene => isDone(scene) && scene.by.length > 0 && isProposal(scene), play: ringbox },
    { when: named(PAPER), play: unfolded },
    { when: ({ by, to }) => (!by.length || by[0]!.isPerson) && BOOK.test(to[0]?.name ?? ''), play: bookNear },
    { when: named(/^(?:necklace|pocketwatch)$/), play: locket },
    {
      // Drawer, piano and oven are turned away here whatever isDoored says, which leaves them to
      // the canOpen entries.
      when: scene => isDone(scene) && isDoored(scene.to[0]!.name) && !/^(?:drawer|piano|oven)$/.test(scene.to[0]!.name),
      play: doorBy(),
    },
    {
      // With somebody there, the wide picture is joined to the near one; the next entry covers a
      // lid that opens with nobody by it, from near only.
      when: scene => isDone(scene) && scene.by.length > 0 && canOpen(scene.to[0]!.name),
      play: twice(lidBy(), lidNear()),
    },
    { when: scene => isDone(scene) && canOpen(scene.to[0]!.name), play: lidNear() },
    { when: scene => isDone(scene) && scene.to[0]!.name === 'umbrella', play: umbrella },
    { when: scene => isDone(scene) && BUILDING.test(scene.to[0]!.name), play: scene => doorBy()(itsDoor(scene)) },
    // Whatever has no lid that is drawn by itself is lit from within.
    { when: scene => isDone(scene) && isShut(scene.to[0]!), play: lidNear() },
  ],
  close: [
    { when: named(PAPER), play: scene => unfolded({ ...scene, beat: { ...scene.beat, told: 'folds it' } }) },
    {
      when: scene => isDone(scene) && isDoored(scene.to[0]!.name) && !/^(?:drawer|piano|oven)$/.test(scene.to[0]!.name),
      play: doorBy(true),
    },
    { when: scene => isDone(scene) && canOpen(scene.to[0]!.name), play: twice(lidBy(true), lidNear(true)) },
  ],
};
