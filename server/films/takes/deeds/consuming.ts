/*
 * Draws eating, drinking, pouring and spilling as pictures of one moment in a scene. `consuming`
 * pairs each deed with conditions and the function that plays it, and those conditions secure what
 * the functions take for granted with `!`. A playing function settles which things are in the
 * scene, turns `time` into positions through ramps and sine waves, and joins SVG strings in
 * painting order, so whatever is added later lies on top. No function here keeps anything between
 * moments, so a movement has to be worked out afresh from `time`.
 */
import { group, place } from '../../../../art/lib/svg';
import type { Thing, ThingName } from '../../../../art/things/drawn';
import { table } from '../../../../kit/table';
import { drawnOf } from '../drawn';
import { held, heldAt } from '../holding';
import { inHand, insert, large, tabletop } from '../insert';
import { disc, fill, line, many, mix, type Point, rect, shine, sway, times, under } from '../kit';
import type { Player, Scene, Shown } from '../stage';
import type { Deeds } from '.';
import { spilled } from './crafts';

/** What is eaten, drunk and poured. */

const DRINKS =
  'cup glass goblet wine beer bottle potion juice milk cocktail whisky coconut drinkinghorn testtube teapot drop mugtray bucket'.split(
    ' ',
  );
/**
 * The name must equal a whole entry, but the told words need only start with one of the stems, so
 * "sipping" and "drinks" count as well.
 */
const isDrink = (name: string, told = '') => DRINKS.includes(name) || /\b(?:drink|sip|gulp|swig)/.test(told);
/** These are only at the mouth, and nobody bites into them. */
const SMOKED = new Set(['cigarette', 'tobaccopipe']);
/**
 * Held up whole and never bitten. The smoked ones are spread in, so a new entry in `SMOKED` gets
 * this treatment as well as the smoke in `eating`.
 */
const MOUTHED = new Set([...SMOKED, 'toothbrush', 'whistle', 'lipstick']);
/** These are eaten out of, with a spoon. */
const SPOONED = new Set([
  'bowl',
  'salad',
  'pasta',
  'cauldron',
  'cake',
  'pie',
  'breakfast',
  'plate',
  'sushi',
  'steak',
  'pancakes',
  'weddingcake',
  'dumplings',
  'icecream',
]);

/** Somebody has bitten into it so many times, from the left. */
export function bitten(
  drawing: string,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
  bites: number,
) {
  if (bites <= 0) return drawing;
  // Measured on the shorter side, so a long thin thing isn't swallowed by one bite.
  const r = Math.min(width, height) * 0.3;
  // A bite is three overlapping discs down the drawing, the middle one pushed a little to the
  // right. In a box of 100 by 100 the radius is 30, the first bite has its centres at x 6, 12 and
  // 6, and the next starts 27 further on. The third reaches about x 96, which is why callers stop
  // at 3.
  const holes = times(bites, i =>
    times(3, k => disc(x + width * (0.06 + i * 0.27) + (k % 2) * r * 0.2, y + height * (0.2 + k * 0.27), r, '#000000')),
  );
  // White keeps and black hides. The white reaches 400 beyond the box on each side, so parts that
  // stick out of it aren't cut off.
  return group({ mask: rect(x - 400, y - 400, width + 800, height + 800, '#FFFFFF') + holes }, drawing);
}

/** What these are on a plate. */
const COOKED = table<Partial<Record<string, ThingName>>>({
  chicken: 'chickenleg',
  rooster: 'chickenleg',
  turkey: 'chickenleg',
  duck: 'chickenleg',
  goose: 'chickenleg',
  pig: 'steak',
  cow: 'steak',
  sheep: 'steak',
  deer: 'steak',
});
/**
 * The order decides: a person gets an animal as a dish, while a beast gets it as it is; then comes
 * the thing itself, then the tool of the beat, and last a guess from the told words. It reads
 * `by[0]`, so somebody has to be there.
 */
const toolOf = ({ what, beat, by }: Scene): Thing => {
  const told = beat.told ?? '';
  const cooked = by[0]!.isPerson ? COOKED[what?.name ?? ''] : undefined;
  if (cooked) return { name: cooked };
  if (what?.name === 'drop') return { name: 'bottle' };
  return (
    what?.thing ??
    ({
      name: (beat.tool ?? (isDrink('', told) ? 'cup' : /\bsmok/.test(told) ? 'cigarette' : 'sandwich')) as ThingName,
    } as Thing)
  );
};

/** One of those at it: the hand goes up to the mouth, and back. */
function feeding(one: Player, thing: Thing, x: number, flip: boolean, { time, seconds, beat }: Scene, ahead = 0) {
  const side = flip ? -1 : 1;
  const drink = isDrink(thing.name, beat.told);
  // One trip to the mouth takes about 1.7 seconds, rounded to whole trips so that the take ends
  // where a trip ends: 5 seconds give 3. Very short takes still get one.
  const cycles = Math.max(1, Math.round(seconds / 1.7));
  const at = (time * cycles + ahead) % 1;
  // The hand is up and down again within the first 80% of a trip, highest at 0.4, and rests for
  // the remainder. The power below 1 keeps it near the mouth for longer; it needs a base that
  // isn't negative, which the cap at 1 ensures.
  const up = Math.sin(Math.min(1, at * 1.25) * Math.PI) ** 0.7;
  const isSmelled = /\b(?:smell|sniff)/.test(beat.told ?? '');
  // The half added makes the count rise in the middle of a trip, at 0.5, just after the hand was
  // highest, so the bite appears while the food is still at the mouth.
  const bites = drink || isSmelled || MOUTHED.has(thing.name) ? 0 : Math.floor(time * cycles + 0.5 + ahead);
  const spooned = SPOONED.has(thing.name);
  // Posed once only to learn where the head is, since both ends of the hand's way are measured
  // from it. The picture comes from the second `act` below.
  const head = one.act({ x, flip }).head;
  const rest: Point = [x + side * 84 * one.high, head[1] + 138 * one.high];
  const mouth: Point = [head[0] + side * (drink ? 34 : 30) * one.high, head[1] + 42 * one.high];
  const hand: Point = [mix(rest[0], mouth[0], up), mix(rest[1], mouth[1], up)];
  const { drawing, box } = drawnOf(thing.name === 'cup' ? { ...thing, less: ['saucer'] } : thing);
  const own = held(thing, { turn: (drink ? -46 * up : -8) * 1, size: 0.95 });
  // Food becomes at most 54 high or 67.5 wide, whichever limit it meets first: a box of 200 by 100
  // is scaled by 0.3375.
  const scale = 54 / Math.max(box.height, box.width * 0.8);
  // The shift is inside the scaling because it is in the drawing's own units. It puts the hand at
  // the middle, 70% of the way down.
  const bit = place(
    place(bitten(drawing, box, Math.min(3, bites)), { x: -(box.x + box.width / 2), y: -(box.y + box.height * 0.7) }),
    { scale },
  );
  const spoon = held({ name: /^(?:bowl|cauldron)$/.test(thing.name) ? 'spoon' : 'cutlery' } as Thing, {
    turn: -70,
    size: 0.9,
  });
  const far: Point = [x + side * 62 * one.high, head[1] + 160 * one.high];
  return one.act({
    x,
    flip,
    hands: [spooned ? far : undefined, hand],
    holds: spooned
      ? [held(thing, { size: 1.2 }), spoon]
      : [undefined, drink || MOUTHED.has(thing.name) ? own : { drawing: bit, turn: -8 }],
    pose: {
      nod: (drink ? -9 : 2) * up,
      gaze: 0.35,
      face: up > 0.75 ? (drink ? 'shut' : 'calm') : 'glad',
      miming: drink ? undefined : { lips: up > 0.8 ? 'round' : sway(time * seconds, 3) > 0 ? 'small' : 'smile' },
    },
  });
}

export function eating(scene: Scene): Shown {
  const thing = toolOf(scene);
  const all = scene.by.slice(0, 4);
  // Places are spread around 0: two are at -125 and 125 and face each other, three at -250, 0 and
  // 250 with only the last one turned. Each starts 0.35 of a trip after the one before, so they
  // don't move in step.
  const apart = all.length > 1 ? 250 : 0;
  const seen = all.map((one, i) =>
    feeding(one, thing, (i - (all.length - 1) / 2) * apart, all.length > 1 && i >= all.length / 2, scene, i * 0.35),
  );
  const [head] = seen.map(one => one.head);
  const one = all[0]!;
  const smoke = SMOKED.has(thing.name)
    ? many(9, 4, ({ between }, i) => {
        // Nine puffs share one climb of 2.5 seconds, a ninth apart. A puff has faded to nothing at
        // the top, so its jump back down isn't seen.
        const up = (scene.time * scene.seconds * 0.4 + i / 9) % 1;
        return disc(
          head![0] + 60 + between(-20, 30) + 30 * up,
          head![1] + 20 - 260 * up,
          12 + 34 * up,
          '#E8E8F0',
          undefined,
          { opacity: 0.5 * (1 - up) },
        );
      })
    : '';
  return {
    drawing: seen.map(({ drawing }) => drawing).join('') + smoke,
    view:
      all.length === 1
        ? { x: head![0] + 20, y: head![1] + 110 * one.high, zoom: mix(2.1, 2.4, scene.time) / Math.max(0.6, one.high) }
        : { x: 0, y: -300, zoom: all.length === 2 ? 1.5 : 1.15 },
    isNear: all.length === 1,
    isAlone: true,
  };
}

/** An animal with what it eats before its mouth. */
function devouring(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const beast = by[0]!;
  // Small beasts are enlarged to 240 and huge ones reduced to 600: a height of 100 gives 2.4, 300
  // stays as it is, and 1200 gives 0.5.
  const scale = Math.min(Math.max(1, 240 / beast.tall), 600 / beast.tall);
  const cycles = Math.max(2, Math.round(seconds * 1.4));
  const snap = Math.abs(Math.sin(time * cycles * Math.PI));
  const seen = beast.act({ scale, turn: 5 * snap });
  const thing = toolOf(scene);
  const { drawing, box } = drawnOf(thing);
  const high = Math.min(210, Math.max(80, beast.tall * scale * 0.36));
  // Large ones have it before their mouth, small ones on the ground.
  const isTall = seen.head[1] < -260;
  // Up is negative. For a tall beast the food's lower edge is three quarters of its height below
  // the head point, so the food is level with the mouth.
  const low = isTall ? seen.head[1] + high * 0.75 : 0;
  const size = high / Math.max(box.height, box.width * 0.7);
  const bites = Math.floor(time * cycles);
  // What is left after whole bites only. With 4 cycles the holes go 0, 1, 2, 3, as 0.25 * 3.4 is
  // rounded up to 1 and 0.5 * 3.4 to 2.
  const part = Math.max(0, 1 - bites / cycles);
  const x = seen.head[0] + beast.wide * scale * 0.14 + box.width * size * 0.3;
  return {
    drawing:
      (isTall ? '' : under(x, 0, box.width * size * 0.4)) +
      place(
        place(bitten(drawing, box, Math.min(3, Math.ceil((1 - part) * 3.4))), {
          x: -(box.x + box.width / 2),
          y: -(box.y + box.height),
        }),
        { x, y: low, scale: size },
      ) +
      seen.drawing +
      many(9, bites + 2, ({ between }) =>
        disc(x + between(-90, 90), low - high * 0.6 - between(0, 120) * snap, between(4, 9), '#E8C88A', undefined, {
          opacity: snap,
        }),
      ),
    view: isTall
      ? { x: (x + seen.head[0]) / 2 - 20, y: seen.head[1] + 40, zoom: 1.7 }
      : { x: (x + seen.head[0]) / 2 - 40, y: -Math.min(300, beast.tall * scale * 0.5), zoom: 1.7 },
    isAlone: true,
  };
}

const TONES = table<Record<string, string>>({
  wine: '#9A1426',
  goblet: '#9A1426',
  milk: '#FBFAF6',
  beer: '#E8A83A',
  juice: '#F2842E',
  cup: '#7A4A2A',
  teapot: '#B0743A',
  bowl: '#E8A850',
  glass: '#8AC8F0',
  wateringcan: '#8AC8F0',
  bucket: '#8AC8F0',
  bottle: '#9A1426',
  whisky: '#C8742A',
});
/**
 * Used only when there is nothing to pour into: "wine" then means a bottle over a wine glass. If a
 * bowl is there, the glass of wine itself is tilted over it.
 */
const FROM = table<Record<string, ThingName>>({
  wine: 'bottle',
  cup: 'teapot',
  glass: 'bottle',
  beer: 'bottle',
  goblet: 'bottle',
});
const INTO = table<Record<string, string>>({
  wine: 'wine',
  cup: 'cup',
  glass: 'glass',
  beer: 'beer',
  goblet: 'goblet',
});

/** It runs out of what the hand tilts, into what stands there, or onto somebody. */
function pouring(scene: Scene): Shown {
  const { by, what, to, from, time, seconds } = scene;
  const [given, into] = [what!.name, to.find(one => !one.isPerson)];
  const source: Thing = FROM[given] && !into ? { name: FROM[given] } : what!.thing!;
  const vessel: Thing = into?.thing ?? { name: (INTO[given] ?? 'glass') as ThingName };
  const tone = what!.thing?.colour ?? TONES[given] ?? '#5AE0A0';
  const tilt = from(0.02, 0.28);
  // It starts to run shortly before the tilt is complete at 0.28, and has stopped by 0.94.
  const flow = from(0.24, 0.36) * (1 - from(0.86, 0.94));
  const large1 = vessel.name === 'cauldron' || (into?.high ?? 0) > 0.5;
  const room = large1 ? ([620, 380] as const) : ([300, 300] as const);
  const { box } = drawnOf(vessel);
  const high = box.height * Math.min(room[0] / box.width, room[1] / box.height);
  // The height of the rim, with the vessel standing on 290. A square box in the smaller room is
  // 300 high, so its rim is at 8, and that of a cup at 74.
  const top = 290 - high * (vessel.name === 'cup' ? 0.72 : 0.94);
  // It turns in the hand until its mouth is over the other.
  const bottle = drawnOf(source).box;
  const long = bottle.height * Math.min(430 / bottle.width, 360 / bottle.height);
  const angle = -112 * tilt;
  const neck = long * (1 - heldAt(source.name)) * 0.98;
  const a = (angle * Math.PI) / 180;
  const lip: Point = [0, -150 + 40 * tilt];
  // The mouth is fixed first and the hand is worked out from it, so the stream keeps its place at
  // x 0 while the bottle turns. With a neck of 200 the hand starts 200 straight below the mouth;
  // at -112 degrees it is about 185 to the right and 75 above it.
  const grip: Point = [lip[0] - neck * Math.sin(a), lip[1] + neck * Math.cos(a)];
  const drops = times(8, i => {
    const at = (time * seconds * 1.6 + i / 8) % 1;
    return disc(lip[0] + 3 * Math.sin(i * 2), mix(lip[1], top, at), 9, '#FFFFFF', undefined, { opacity: 0.4 * flow });
  });
  const level = from(0.35, 0.9);
  // The stream ends half way down the vessel and is painted before it, so the vessel covers that
  // end.
  return insert(
    scene,
    tabletop(scene, 150) +
      under(0, 290, 150) +
      line(
        `M${lip[0]} ${lip[1]}Q${lip[0] - 8} ${(lip[1] + top) / 2} ${lip[0]} ${top + high * 0.5}`,
        tone,
        26 * flow || 0.01,
      ) +
      drops +
      place(large({ thing: vessel }, ...room), { y: 290 }) +
      (large1 ? shine(0, top, 420 * level, tone, 0.5) : '') +
      many(12, 6, ({ between }) =>
        disc(
          between(-70, 70) * (0.3 + flow),
          top - between(0, 70) * Math.abs(sway(time, 5)),
          between(3, 9),
          tone,
          undefined,
          { opacity: flow },
        ),
      ) +
      place(
        inHand(by[0]!, source, {
          size: long / Math.min((560 * bottle.height) / bottle.width, 560),
          tilt: angle,
          grip: 'fist',
        }),
        {
          x: mix(grip[0] + 190, grip[0], tilt),
          y: grip[1],
        },
      ),
  );
}

/** Onto somebody, who has it on their clothes. */
function spilling(scene: Scene): Shown {
  const { by, what, to, from } = scene;
  const [one, other] = [by[0]!, to[0]!];
  const tilt = from(0.1, 0.35);
  const wet = from(0.34, 0.6);
  const tone = what!.thing?.colour ?? TONES[what!.name] ?? '#C8642A';
  const seen = other.act({
    x: 130,
    flip: true,
    pose: {
      face: wet > 0.4 ? 'shocked' : 'calm',
      lean: -8 * wet,
      arms: [
        [40 * wet, 70 * wet],
        [-40 * wet, -70 * wet],
      ],
    },
  });
  // Taken from the posed head, so the stain follows the body as it leans back.
  const chest: Point = [seen.head[0] - 4, seen.head[1] + 190 * other.high];
  return {
    drawing:
      seen.drawing +
      (wet > 0
        ? fill(
            `M-40 -46Q-10 -70 20 -50Q56 -54 44 -14Q52 30 30 60Q20 76 14 40Q4 84 -10 50Q-22 66 -30 30Q-56 -6 -40 -46Z`,
            tone,
            { transform: `translate(${chest[0]} ${chest[1]}) scale(${wet * other.high})` },
          )
        : '') +
      one.draw({
        x: -130,
        hands: [undefined, [-130 + 118, -320 * one.high]],
        holds: [undefined, held(what!, { turn: 96 * tilt, size: 1.2 })],
        pose: { lean: 12 * tilt, face: wet > 0.3 ? 'fear' : 'calm', gaze: 0.8 },
      }) +
      many(14, 5, ({ between }) =>
        disc(
          mix(20, chest[0], between(0, 1)),
          mix(-330, chest[1], between(0, 1)) + 20 * between(-1, 1),
          between(5, 12),
          tone,
          undefined,
          { opacity: tilt * (1 - wet) },
        ),
      ),
    view: { x: 10, y: -320, zoom: mix(1.35, 1.6, from(0.2, 0.7)) },
    isAlone: true,
  };
}

/**
 * Conditions overlap, and the narrower ones are listed first: whatever suits `spilling` would suit
 * `pouring` too. A mixed company of people and animals fails the first test for eating and gets
 * `devouring`, which shows only the first of them.
 */
export const consuming: Deeds = {
  eat: [
    { when: ({ by }) => by.length > 0 && by.every(one => one.isPerson), play: eating },
    { when: ({ by, what }) => by.length > 0 && !what?.isPerson, play: devouring },
  ],
  pour: [
    {
      // Nobody has to be named as the doer here, so `spilled` draws a hand only if there is a
      // person.
      when: ({ what, to, beat }) =>
        Boolean(what?.thing) && !to.length && /\b(?:spill|knock|upset)/.test(beat.told ?? ''),
      play: spilled,
    },
    {
      // Somebody who pours for themselves isn't spilled on, and is left to `pouring`.
      when: ({ by, what, to }) =>
        by[0]?.isPerson === true && Boolean(what?.thing) && to[0]?.isPerson === true && to[0] !== by[0],
      play: spilling,
    },
    { when: ({ by, what }) => by[0]?.isPerson === true && Boolean(what?.thing), play: pouring },
  ],
};
