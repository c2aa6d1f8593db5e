/*
 * Draws lights that come on, fail or shine: a single lamp, a row of them, the windows of a house,
 * or a glow out of any thing. lamp and row take the direction first and give back the function
 * that plays a scene. row picks a skyline, a corridor or a shelf from the words and things at
 * hand, and all three ask nth how far each light has got, so the order is the same throughout.
 * Brightness is worked out anew from the scene's time, with 0 for dark and 1 for full; nothing is
 * kept between calls.
 */
import { table } from '../../../../../kit/table';
import { disc, fill, many, mix, place, rect, shine, sway, times } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { isBeast } from '../animals/bodies';
import { lookedAt, subjectOf } from './table';

/** Lamps, windows and candles that light up or go out: one, or one after the other. */

const FLAMES =
  /^(?:candle|candlestub|candelabra|torch|jackolantern|campfire|fireplace|firewood|matches|litmatch|flat-diya-lamp|cake|oven)$/;
const ONE_BY_ONE =
  /\b(?:one (?:by|after) (?:one|another|the other|each other)|each (?:lamp|light)|row|all the (?:lights|lamps|candles|windows)|every (?:light|lamp|window|bottle|candle)|lights of the)\b/;
export const isInRow = ({ beat }: Scene) => beat.pose === 'row' || ONE_BY_ONE.test(beat.told ?? '');

/** Where its fire or its lamp is, by parts of its height. */
const HEART = table<Partial<Record<string, number>>>({
  candle: 0.86,
  candlestub: 0.8,
  torch: 0.78,
  streetlamp: 0.92,
  desklamp: 0.7,
  lantern: 0.42,
  paperlantern: 0.5,
  lighthouse: 0.82,
  campfire: 0.4,
});

/** By itself, or by somebody who is seen elsewhere. */
export const lamp =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const one = subjectOf(scene)!;
    const { time, seconds, from } = scene;
    const now = time * seconds;
    // Undefined outside the flicker, which tells it apart from a low value. Both values inside are
    // above 0, so a plain truth test is enough below.
    const flickers = time > 0.22 && time < 0.44 ? (Math.sin(now * 47) > -0.1 ? 0.8 : 0.25) : undefined;
    const part = from(0.42, 0.47);
    // Lighting turns the flicker round: 0.8 and 0.25 become 0.2 and 0.75, so short flashes break
    // the dark until part reaches 0.1 and takes over. Going out uses them as they are, after a
    // steady 1, and drops to 0 once part is past 0.5.
    const on = isOn ? (flickers && part < 0.1 ? 1 - flickers : part) : part > 0.5 ? 0 : (flickers ?? 1);
    const up = one.tall * (HEART[one.name] ?? 0.55);
    const hasFlame = FLAMES.test(one.name);
    const size = Math.max(one.tall, one.wide);
    // Smoke only for what had a flame, and only after it is out. Each puff lives 1 / 0.55, about
    // 1.8 seconds, and the nine start a ninth of that apart, so the stream has no gaps. They widen
    // and fade as they rise.
    const smoke =
      !isOn && part > 0.5 && hasFlame
        ? many(9, 3, ({ between }, i) => {
            const own = (now * 0.55 + i / 9) % 1;
            return disc(
              between(-4, 4) + size * 0.1 * sway(own, 1, i / 4),
              -up - size * 0.95 * own,
              size * (0.02 + 0.06 * own),
              '#C8CCD8',
              undefined,
              {
                opacity: 0.8 * (1 - own),
              },
            );
          })
        : '';
    const drawn = one.draw({
      as: {
        isLit: on > 0.5,
        lamps: on > 0.5 ? 'all' : 'none',
        ...(hasFlame && on < 0.4 && { less: ['flame', 'candles'] }),
      },
    });
    const shown = lookedAt(scene, one, drawn + smoke, { high: 1.5, wide: 3, fill: 0.78, push: 0.14 });
    // Lies over the whole drawing, smoke included, and goes from 0.62 in the dark to 0.1 in full
    // light. The glow is handed over apart from it and so isn't in the darkened drawing.
    const dim = rect(-9000, -9000, 18000, 18000, '#05040E', 0, { opacity: mix(0.62, 0.1, on) });
    return {
      ...shown,
      drawing: shown.drawing + dim,
      glow:
        shine(
          0,
          -up,
          size * (1.5 + 0.05 * Math.sin(now * 9)) * (0.4 + on * 0.6),
          one.thing?.glow ?? '#FFB45A',
          0.95 * on,
        ) + shine(0, -up, size * 0.34, '#FFF0C4', 0.9 * on),
    };
  };

const NOTHING = { told: '', noun: '', part: { told: '', noun: '', name: '', wide: 0.2, high: 0.2 } };
/** Those that are told of, or whatever stands in a row there. */
export const row =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const things = [...scene.to, ...scene.by].filter(one => !one.isPerson && !isBeast(one) && !/window/.test(one.name));
    const told = `${scene.beat.told ?? ''} ${scene.setting}`;
    // City words in the setting count too, so anything with a flame is asked for first: candles in
    // a village are a shelf of candles and not its skyline.
    if (
      /\b(?:city|skyline|skyscrapers?|towers?|apartment|windows|street|town|village)\b/.test(told) &&
      !things.some(one => FLAMES.test(one.name))
    )
      return skyline(scene, isOn);
    if (/\b(?:corridor|hallway|tunnel|ward|hospital)\b/.test(told)) return corridor(scene, isOn);
    const named = /\b(bottle|candle|lantern|jar|lamp|torch|potion|star)s?\b/.exec(told)?.[1];
    // The word is looked up only if the scene brought no things of its own. "The candles, one by
    // one" gives candle, and NOTHING fills in what a player needs besides the thing. If neither
    // way finds anything, the corridor is the last resort, because shelf can't work with an empty
    // list.
    const found = things.length || !named ? undefined : thingFor(named);
    const all = found ? [playerOf({ ...NOTHING, ...found, name: found.thing.name })] : things;
    return all.length ? shelf(scene, all, isOn) : corridor(scene, isOn);
  };

/** How far the nth of so many has got. */
const nth = (time: number, i: number, count: number, isOn: boolean) => {
  // Each light has its own slice of the time, held between 0 and 1. With six of them the first
  // runs from 0.07 to 0.22 and the last from 0.82 to 0.96, so all are finished before the scene
  // ends. Going out keeps the same order and only turns the value round.
  const own = Math.min(1, Math.max(0, (time * 1.12 - 0.08) * count - i));
  return isOn ? own : 1 - own;
};

/** The one behind the other, and the dark comes towards us. */
function corridor(scene: Scene, isOn: boolean): Shown {
  const { time, seconds, by } = scene;
  const count = 7;
  const now = time * seconds;
  const walker = by.find(one => one.isPerson);
  // Frame 6 is the nearest with 1500, frame 0 the far end with 1500 / 5.32, about 282. As nth
  // begins with 0, the change starts at the far end and comes forward.
  const size = (i: number) => 1500 / (1 + (count - 1 - i) * 0.72);
  const middle = -330;
  const frame = (i: number) => {
    const s = size(i);
    return { left: -s * 0.62, right: s * 0.62, top: middle - s * 0.36, low: middle + s * 0.34 };
  };
  const parts = times(count - 1, i => {
    const [a, b] = [frame(i), frame(i + 1)];
    const on = nth(time, i, count - 1, isOn) * (Math.sin(now * 31 + i * 5) > -0.96 ? 1 : 0.5);
    const wall = (d: string, tone: string) => fill(d, tone) + fill(d, '#05060E', { opacity: 0.94 * (1 - on) });
    return (
      wall(`M${a.left} ${a.top}L${b.left} ${b.top}V${b.low}L${a.left} ${a.low}Z`, i % 2 ? '#8FB0A8' : '#9ABAB0') +
      wall(`M${a.right} ${a.top}L${b.right} ${b.top}V${b.low}L${a.right} ${a.low}Z`, i % 2 ? '#6E9088' : '#789A92') +
      wall(`M${a.left} ${a.low}H${a.right}L${b.right} ${b.low}H${b.left}Z`, i % 2 ? '#4E6A6A' : '#567474') +
      wall(`M${a.left} ${a.top}H${a.right}L${b.right} ${b.top}H${b.left}Z`, '#B4CCC4') +
      // A door on each side.
      [-1, 1]
        .map(way => {
          // For -1 the factor keeps the left edge as it is, for 1 it mirrors it to the right. The
          // door takes 0.3 to 0.72 of the wall's depth, and its corners follow the same
          // perspective.
          const [x1, x2] = [mix(a.left, b.left, 0.3) * -way, mix(a.left, b.left, 0.72) * -way];
          const [y1, y2] = [
            mix(a.top, b.top, 0.3) * 0.78 + middle * 0.22,
            mix(a.top, b.top, 0.72) * 0.78 + middle * 0.22,
          ];
          const [l1, l2] = [mix(a.low, b.low, 0.3), mix(a.low, b.low, 0.72)];
          return wall(`M${x1} ${y1}L${x2} ${y2}V${l2}L${x1} ${l1}Z`, '#3E5A60');
        })
        .join('') +
      fill(
        `M${a.left * 0.24} ${mix(a.top, b.top, 0.42)}H${a.right * 0.24}L${b.right * 0.24} ${mix(a.top, b.top, 0.8)}H${b.left * 0.24}Z`,
        on > 0.4 ? '#F4FFF6' : '#28343A',
      )
    );
  });
  const end = frame(0);
  const glow = times(count - 1, i => {
    const a = frame(i);
    return shine(0, a.top + 20, size(i) * 0.42, '#D8FFE8', 0.5 * nth(time, i, count - 1, isOn));
  });
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#05060E') +
      rect(end.left, end.top, end.right - end.left, end.low - end.top, '#0A0E16') +
      parts +
      (walker ? walker.draw({ y: frame(4).low - 10, scale: 0.78, pose: { isBehind: !isOn, face: 'fear' } }) : ''),
    glow,
    view: { x: 0, y: middle, zoom: mix(1.02, 1.12, time), isExact: true },
    isWhole: true,
    isAlone: true,
  };
}

/** Windows of a city, house after house. */
function skyline(scene: Scene, isOn: boolean): Shown {
  const { time, by } = scene;
  const watcher = by.find(one => one.isPerson);
  const houses = many(13, 21, ({ between }, i) => {
    const [x, high, wide] = [-980 + i * 158, between(300, 690), between(120, 168)];
    // Lights come on from left to right. They go out from both ends at once: houses 0 and 12 get
    // rank 0 and the middle one, 6, gets rank 12 and is the last. A house changes as a whole at
    // the half.
    const lit = nth(time, isOn ? i : 12 - Math.abs(i - 6) * 2, 13, isOn) > 0.5;
    const tone = i % 2 ? '#141A34' : '#1A2140';
    return (
      rect(x, -high, wide, high + 80, tone) +
      times(Math.floor(high / 46) * 4, k => {
        // Works out to one dark column in each house, the one where k % 4 equals i % 4. Being
        // plain arithmetic, it leaves the same windows dark in every picture.
        const awake = (k * 7 + i * 5) % 4 !== 0;
        return rect(
          x + 14 + (k % 4) * (wide - 24) * 0.25,
          -high + 20 + Math.floor(k / 4) * 46,
          18,
          24,
          lit && awake ? '#FFD27A' : '#232B4E',
          2,
        );
      })
    );
  });
  return {
    drawing:
      houses +
      rect(-2400, 0, 4800, 700, '#0C1022') +
      (watcher ? watcher.draw({ x: -330, y: 40, pose: { isBehind: true } }) : ''),
    view: { x: 0, y: -330, zoom: mix(1.02, 1.1, time), isExact: true },
    isAlone: true,
  };
}

/** Bottles, candles or lamps on a shelf; whoever passes them lights them. */
function shelf(scene: Scene, things: readonly Player[], isOn: boolean): Shown {
  const { time, seconds, by, players } = scene;
  const count = 6;
  const now = time * seconds;
  const walker = [...by, ...players].find(one => !things.includes(one) && (one.isPerson || isBeast(one)));
  const size = 190;
  const gap = 200;
  const colours = ['#7AE0C8', '#FFB45A', '#B88AF0', '#FF8AA0', '#8AC8FF', '#FFE07A'];
  const isFire = things.some(one => FLAMES.test(one.name) || /lamp|lantern|light/.test(one.name));
  const at = (i: number) => (i - (count - 1) / 2) * gap;
  // Things repeat until there are six: two of them alternate. The list mustn't be empty, which row
  // sees to before it calls.
  const drawn = times(count, i => {
    const one = things[i % things.length]!;
    const on = nth(time, i, count, isOn);
    return one.draw({
      x: at(i),
      scale: size / one.tall,
      as: { ...(isFire ? (on < 0.5 ? { less: ['flame'] } : {}) : { colour: colours[i] }), isLit: on > 0.5 },
    });
  });
  const animal = walker && !walker.isPerson ? walker : undefined;
  // Goes from -700 to 640 in step with nth. The first light stands at -500 and comes on while x
  // runs from about -604 to -405; the last, at 500, while it runs from about 393 to 592. Changing
  // the timing in one place would part the animal from its lights.
  const x = mix(at(0) - gap, at(count - 1) + gap * 0.7, time);
  return {
    drawing:
      rect(-1600, 0, 3200, 34, '#5E3E2E') +
      rect(-1600, 34, 3200, 16, '#3A261E') +
      drawn +
      (animal
        ? animal.draw({ x, scale: Math.min(2.2, 230 / animal.tall), as: { gait: 'walk', phase: (now * 1.1) % 1 } })
        : '') +
      rect(-4000, -4000, 8000, 8000, '#05040E', 0, { opacity: 0.3 }),
    glow: times(count, i => {
      const on = nth(time, i, count, isOn);
      const tone = isFire ? '#FFB45A' : colours[i]!;
      return shine(at(i), -size * 0.55, size * 1.05 * on, tone, 0.85 * on);
    }),
    view: { x: 0, y: -100, zoom: mix(1.28, 1.36, time), isExact: true },
    isNear: true,
    isAlone: true,
  };
}

/** Windows of a house, and in the end somebody's shadow in one. */
export function windows(scene: Scene): Shown {
  const one = subjectOf(scene)!;
  const { from } = scene;
  const on = from(0.3, 0.36);
  const isOut =
    scene.beat.deed === 'snuff' || /\b(?:goes?|go|going|turns?) (?:out|off|dark)\b/.test(scene.beat.told ?? '');
  // A hard switch at the middle of the ramp, so the drawing and the glow change in the same
  // moment.
  const isLit = isOut ? on < 0.5 : on > 0.5;
  const shown = lookedAt(scene, one, one.draw({ as: { lamps: isLit ? 'one' : 'none', isLit } }), {
    high: 1.12,
    wide: 1.4,
    push: 0.2,
  });
  return {
    ...shown,
    glow: isLit ? shine(one.wide * 0.12, -one.tall * 0.45, one.tall * 0.36, '#FFC45A', 0.65) : undefined,
  };
}

/** Light out of whatever it is, in waves. */
export function glowing(scene: Scene): Shown {
  const one = subjectOf(scene)!;
  const { time, seconds, from, beat } = scene;
  const now = time * seconds;
  const blinks = beat.deed === 'flicker' || beat.pose === 'blink';
  // Two sines of unlike speed are added, so the gaps come unevenly and don't look like a beat.
  // Without blinking the light rises once and then breathes between 0.8 and 1 of its strength.
  const on = blinks
    ? Math.sin(now * 17) + Math.sin(now * 9.7) > -0.3
      ? 1
      : 0.1
    : from(0.08, 0.5) * (0.9 + 0.1 * Math.sin(now * 4));
  // The first colour in the list that is named wins, so red beats gold if both are told. After
  // that comes the thing's own colour, then a pale yellow.
  const told = GLOWS.find(([said]) => said.test(`${beat.told} ${one.told}`))?.[1];
  const colour = told ?? one.thing?.colour ?? '#FFE08A';
  const size = Math.max(one.wide, one.tall);
  if (one.name === 'lighthouse') return beacon(scene, one);
  const shown = lookedAt(scene, one, one.draw({ as: { isLit: false } }), { high: 1.45, wide: 2, push: 0.16 });
  const rays = times(10, i =>
    place(
      fill(`M-${size * 0.03} 0L0 ${-size * (1 + 0.12 * Math.sin(now * 2 + i))}L${size * 0.03} 0Z`, colour, {
        opacity: 0.2 * on,
      }),
      { turn: i * 36 + now * 9 },
    ),
  );
  return {
    ...shown,
    glow:
      place(rays, { y: -one.tall * 0.5 }) +
      shine(0, -one.tall * 0.5, size * 1.15 * (0.5 + 0.5 * on), colour, 0.9 * on) +
      shine(0, -one.tall * 0.5, size * 0.45, '#FFFFFF', 0.45 * on) +
      many(18, 4, ({ between }) => {
        const own = (now * 0.35 + between(0, 1)) % 1;
        return disc(
          between(-0.6, 0.6) * size,
          -one.tall * between(0.1, 0.8) - size * 0.7 * own,
          size * 0.012,
          colour,
          undefined,
          { opacity: on * (1 - own) },
        );
      }),
  };
}

/** Its light goes round: at us, over the sea, and away. */
function beacon(scene: Scene, one: Player): Shown {
  const a = scene.time * Math.PI * 2;
  const up = -one.tall * 0.82;
  const beam = (more: number) => {
    // The cosine is the beam's reach to the side, the sine how much it points at us. The sixth
    // power keeps the flare small until the beam nearly faces us: at 0.5 it adds under 0.01 of the
    // tower's height, at 1 a full 0.5.
    const [x, near] = [Math.cos(a + more), Math.sin(a + more)];
    const far = one.tall * 2.6 * x;
    return (
      fill(
        `M0 ${up}L${far} ${up - one.tall * (0.1 + 0.2 * Math.max(0, near))}V${up + one.tall * (0.12 + 0.24 * Math.max(0, near))}Z`,
        '#FFEFB8',
        { opacity: 0.18 + 0.3 * Math.abs(x) },
      ) + shine(0, up, one.tall * (0.16 + 0.5 * Math.max(0, near) ** 6), '#FFF4CC', 0.9)
    );
  };
  // Two beams half a turn apart, and one turn in a scene, so the flare comes twice, at 0.25 and at
  // 0.75.
  return {
    ...lookedAt(scene, one, one.draw(), { high: 1.2, wide: 4, fill: 0.9, push: 0 }),
    glow: beam(0) + beam(Math.PI),
  };
}

const GLOWS: readonly (readonly [RegExp, string])[] = [
  [/\bred\b/, '#FF4A3A'],
  [/\bblue\b/, '#5AB8FF'],
  [/\bgreen\b/, '#6AF08A'],
  [/\b(?:purple|violet)\b/, '#B87AFF'],
  [/\bwhite\b/, '#FFFFFF'],
  [/\b(?:golden|gold|warm)\b/, '#FFD86A'],
  [/\bpink\b/, '#FF8AC8'],
];
