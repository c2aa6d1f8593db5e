/*
 * Gives the pictures for kindling and snuffing: a flame, a smoke, a lamp, or a whole room that
 * turns bright or dark. The table at the end picks a play by what stands in to and by, and that
 * choice is what lets the plays read to[0] or a found lamp without a check of their own. A picture
 * is worked out anew from the scene's time, which from cuts into steps, and nothing is kept
 * between calls. In the close-ups the darkness is joined after the things and the light after the
 * darkness, so the order of the strings matters.
 */
import { place } from '../../../../art/lib/svg';
import type { ThingName } from '../../../../art/things/drawn';
import { table } from '../../../../kit/table';
import { inHand, insert, large, tabletop } from '../insert';
import { disc, fill, flame, line, many, mix, type Point, rect, shine, sway } from '../kit';
import { type Player, propOf, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';

/** What somebody lights, and what goes out. */

const WICKS =
  /^(?:candle|candlestub|candelabra|lantern|jackolantern|cake|torch|campfire|fireplace|ashheap|firewood|cigarette|tobaccopipe|altar|matches|litmatch|paperlantern|fireworks|bomb|oven)$/;
/**
 * Both patterns are anchored at either end, so a name must match whole: streetlamp has its own
 * entry because lamp would not cover it. A lantern counts among the wicks, and so gets a flame and
 * smoke instead of a switch.
 */
const LAMPS =
  /^(?:desklamp|streetlamp|lightbulb|lamp|television|computer|laptop|radio|flashlight|phone|christmastree|machine|robot|lighthouse)$/;

/** Where the fire of it is, by parts of its width and its height. */
const FIRES = table<Partial<Record<string, readonly [number, number]>>>({
  candle: [0, 0.8],
  candlestub: [0, 0.72],
  lantern: [0, 0.42],
  jackolantern: [0, 0.4],
  cigarette: [0.3, 0.2],
  tobaccopipe: [-0.34, 0.62],
  cake: [0, 0.8],
  campfire: [0, 0.35],
  firewood: [0, 0.7],
  torch: [0, 0.7],
});

/**
 * Reaches 1600 to every side of the origin. It dims what was joined before it and leaves bright
 * what comes after, so things go before it, and flames, glows and hands after.
 */
const night = (strength: number) => rect(-1600, -1600, 3200, 3200, '#0A0818', 0, { opacity: strength });

/** A match comes to it, and the dark gives way. */
function lighting(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  // The table has made sure that to is not empty.
  const lit = to[0]!;
  const many3 = to.slice(0, 3);
  // The match arrives, the fire takes, the match leaves. The gaps between the three hold the match
  // at the wick while it catches.
  const [near, on, away] = [from(0, 0.32), from(0.34, 0.52), from(0.6, 0.85)];
  const [fx, fy] = FIRES[lit.name] ?? [0, 0.75];
  const high = 430;
  // Heights count up from the foot at y 270: a candle, at 0.8 of 430, has its wick at 270 - 344 =
  // -74. A name that is not in FIRES gets 0.75, which is -52.5.
  const wick: Point = [fx * high, 270 - fy * high];
  // These lose the flame of their own drawing until the fire has taken to 0.4, or they would burn
  // before the match has done its work.
  const without = /^(?:candle|candlestub|campfire|lantern|jackolantern|torch|cake)$/.test(lit.name) && on < 0.4;
  // Set 260 apart about the middle: three stand at -260, 0 and 260, and one alone at 0, with 560
  // in place of 250 for its size.
  const seen = many3
    .map((one, i) =>
      place(large(one, many3.length > 1 ? 250 : 560, high, without ? { less: ['flame'] } : {}), {
        x: (i - (many3.length - 1) / 2) * 260,
        y: 270,
      }),
    )
    .join('');
  const spark: Point = [mix(420, wick[0] + 26, near) + 380 * away, mix(-40, wick[1] - 10, near) + 120 * away];
  return insert(
    scene,
    tabletop(scene, 150) +
      seen +
      night(mix(0.62, 0.16, on)) +
      shine(wick[0], wick[1], mix(150, 640, on), '#FFB04A', 0.55 + 0.12 * on + 0.05 * sway(time, 7)) +
      (on > 0.1 && !/^(?:cigarette|tobaccopipe)$/.test(lit.name)
        ? place(flame(time), { x: wick[0], y: wick[1] + 16, scale: 0.34 * on * (lit.name === 'campfire' ? 2 : 1) })
        : on > 0.1
          ? disc(wick[0], wick[1], 14, '#FF7A2E')
          : '') +
      (by[0]
        ? place(inHand(by[0], { name: 'litmatch' as ThingName }, { size: 0.55, tilt: -30 }), {
            x: spark[0] + 60,
            y: spark[1] + 96,
            turn: -8,
          })
        : ''),
  );
}

/** It goes out, and smoke is left of it. */
function dousing(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  // What goes out may be in to, or in by when a candle goes out by itself. The table has found a
  // thing in one of the two, hence the assertion below.
  const lit = to.find(one => !one.isPerson) ?? by.find(one => !one.isPerson);
  const out = from(0.36, 0.46);
  // The found thing goes first and is filtered out of the rest, so that it is not drawn twice.
  const many3 = [lit, ...to.filter(one => one !== lit && !one.isPerson)].slice(0, 3) as Player[];
  const [fx, fy] = FIRES[lit!.name] ?? [0, 0.78];
  const high = 430;
  const one = by.find(({ isPerson }) => isPerson);
  // The same spacing as for the things below: whoever changes the 260 must do so in both places,
  // or the flames leave their wicks.
  const spots = many3.map((_, i): Point => [(i - (many3.length - 1) / 2) * 260 + fx * high, 270 - fy * high]);
  return insert(
    scene,
    tabletop(scene, 150) +
      many3
        .map((each, i) =>
          place(large(each, many3.length > 1 ? 250 : 560, high, out > 0.4 ? { less: ['flame'] } : {}), {
            x: (i - (many3.length - 1) / 2) * 260,
            y: 270,
          }),
        )
        .join('') +
      night(mix(0.2, 0.72, out)) +
      spots
        .map(
          ([x, y], i) =>
            shine(x, y, 520 * (1 - out), '#FFB04A', 0.6) +
            (out < 1
              ? place(flame(time, i / 3), {
                  x,
                  y: y + 16,
                  scale: 0.34 * (1 - out),
                  turn: one ? -50 * from(0.2, 0.4) : 0,
                })
              : '') +
            many(9, 3 + i, ({ between }, k) => {
              // Nine puffs, a ninth of the way apart, each rising 330 in two seconds and then
              // starting again. They have faded to nothing at the top, so the jump back is not
              // seen, and the factor out holds the smoke back until the flame begins to go.
              const at = (time * seconds * 0.5 + k / 9) % 1;
              return disc(
                x + between(-8, 8) + 34 * sway(at, 1, i / 3),
                y - 330 * at,
                8 + 30 * at,
                '#D8DCE8',
                undefined,
                { opacity: 0.5 * out * (1 - at) },
              );
            }),
        )
        .join('') +
      (one && out < 0.6 ? breath(from(0.12, 0.34), spots[0]!) : ''),
  );
}
/**
 * Comes from the right: from 330 beside the flame to 50 beside it as part goes from 0 to 1, and
 * clearer on the way.
 */
const breath = (part: number, [x, y]: Point) =>
  many(10, 8, ({ between }) =>
    fill(`M0 0q-60 -8 -120 0q60 8 120 0Z`, '#FFFFFF', {
      opacity: 0.5 * part,
      transform: `translate(${x + 330 - 280 * part + between(-60, 60)} ${y + between(-40, 40)})`,
    }),
  );

/** Behind a hand, and then the first smoke. */
function smoking({ by, to, from, time, seconds }: Scene): Shown {
  const one = by[0]!;
  const k = one.high;
  // Asked first only for where the head is: mouth, tip and match are reckoned from it, and the
  // hand in the real drawing needs the match.
  const { head } = one.act();
  const [near, on, away] = [from(0, 0.3), from(0.32, 0.5), from(0.58, 0.82)];
  const isPipe = to[0]!.name === 'tobaccopipe';
  const mouth: Point = [head[0] + 12 * k, head[1] + 66 * k];
  const tip: Point = [mouth[0] + (isPipe ? 84 : 72) * k, mouth[1] + (isPipe ? 4 : 10)];
  // The hand rises from 160 to 46 below the tip, then drops away. The stick is 38 long, so its end
  // comes within 8 of the tip.
  const match: Point = [
    mix(tip[0] + 60, tip[0] + 8, near) + 40 * away,
    mix(tip[1] + 160, tip[1] + 46, near) + 170 * away,
  ];
  return {
    drawing:
      one.draw({ hands: [undefined, match], pose: { gaze: 0.5, nod: 8 * near * (1 - away), face: 'stern' } }) +
      (isPipe
        ? line(`M${mouth[0]} ${mouth[1]}L${tip[0] - 10} ${tip[1] + 16}`, '#2A1C18', 9) +
          rect(tip[0] - 22, tip[1] - 14, 34, 44, '#6A3A24', 9)
        : line(`M${mouth[0]} ${mouth[1]}L${tip[0]} ${tip[1]}`, '#FBF8F2', 10) +
          line(`M${mouth[0]} ${mouth[1]}l22 3`, '#D88A3A', 10)) +
      disc(tip[0], tip[1], 6, on > 0.2 ? '#FF6A2E' : '#FBF8F2') +
      (away < 1
        ? line(`M${match[0]} ${match[1]}L${match[0] - 4} ${match[1] - 38}`, '#E8C48A', 6) +
          place(flame(time), { x: match[0] - 4, y: match[1] - 34, scale: 0.16 * (1 - away) })
        : '') +
      shine(tip[0], tip[1], mix(mix(90, 260, on), 110, away) * k, '#FFB04A', 0.75) +
      many(10, 4, ({ between }, i) => {
        const at = (time * seconds * 0.42 + i / 10) % 1;
        return disc(
          tip[0] + between(-8, 20) + 40 * sway(at, 0.6),
          tip[1] - 230 * at,
          8 + 26 * at,
          '#E4E8F0',
          undefined,
          { opacity: 0.55 * on * (1 - at) },
        );
      }),
    view: { x: head[0] + 30, y: head[1] + 60 * k, zoom: 2.5 / Math.max(0.65, k) },
    isNear: true,
    isAlone: true,
  };
}

/** All that shines there: by one stroke it is dark, or light. */
const switching =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const { by, others, time, seconds, from } = scene;
    // Only when it goes dark: a flicker in the first half, with the lower half of each wave cut
    // off. The cap of 0.86 below keeps flicker and darkness together from going further.
    const blink = !isOn && time < 0.5 ? Math.max(0, Math.sin(time * seconds * 21)) * 0.4 * from(0.16, 0.3) : 0;
    const on = isOn ? from(0.4, 0.46) : 1 - from(0.46, 0.52);
    // An empty by gets here too, since every holds for an empty list. Then up to three others who
    // are there show it in their faces.
    const all = by.length ? by : others.filter(({ isPerson }) => isPerson).slice(0, 3);
    return {
      drawing: all
        .map((one, i) =>
          one.draw({
            x: (i - (all.length - 1) / 2) * 260,
            pose: { face: isOn ? (on > 0.5 ? 'glad' : 'calm') : on < 0.5 ? 'fear' : 'calm', gaze: 0.4 * sway(time, 1) },
          }),
        )
        .join(''),
      over: rect(-1600, -1600, 3200, 3200, '#06061A', 0, { opacity: Math.min(0.86, 0.86 * (1 - on) + blink) }),
      isAlone: true,
    };
  };

/** A lamp that stands there, by itself or by a finger. */
const lampBy =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const { to, by, from, time } = scene;
    const lamp = to.find(one => !one.isPerson) ?? by.find(one => !one.isPerson)!;
    const on = isOn ? from(0.4, 0.46) : 1 - from(0.46, 0.52);
    return insert(
      scene,
      tabletop(scene, 150) +
        place(large(lamp, 600, 480), { y: 270 }) +
        night(mix(0.7, 0.1, on)) +
        shine(0, -90, 640 * on, lamp.thing?.colour ?? '#FFE29A', 0.7 + 0.05 * sway(time, 3)),
    );
  };

/** Somebody beside it, in the dark; and then one sees their face. */
export const lampOf =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    // Needs a person in by and a thing in to or by. Both are used unchecked, so a caller from
    // elsewhere must look for them first.
    const one = scene.by.find(each => each.isPerson)!;
    const lamp = scene.to.find(each => !each.isPerson) ?? scene.by.find(each => !each.isPerson)!;
    const on = isOn ? scene.from(0.4, 0.46) : 1 - scene.from(0.46, 0.52);
    // The hand is there at 0.4, just as a lamp starts to come on, and draws back from 0.6.
    const reach = scene.from(0.08, 0.4) * (1 - scene.from(0.6, 0.86));
    // Lamp and table shrink with a small person, but less than they do: at a high of 0.5 the lamp
    // is 142.5 instead of 190, and the table about 159 instead of 235.
    const high = 190 * Math.min(1.3, 0.5 + one.high * 0.5);
    const [x, top] = [175, -235 * Math.min(1, 0.35 + one.high * 0.65)];
    return {
      drawing:
        rect(x - 95, top, 190, 16, '#8A5A3C', 4) +
        rect(x - 78, top + 16, 14, -top - 16, '#6A4430') +
        rect(x + 64, top + 16, 14, -top - 16, '#6A4430') +
        lamp.draw({ x, y: top, scale: high / lamp.tall, isAloft: true, as: { isLit: on > 0.5 } }) +
        one.draw({
          x: -20,
          hands: [[mix(40, x - 40, reach), mix(-200 * one.high, top - high * 0.3, reach)], undefined],
          pose: { face: on > 0.5 ? 'glad' : isOn ? 'fear' : 'calm', gaze: 0.7 },
        }) +
        rect(-3000, -3000, 6000, 6000, '#06061A', 0, { opacity: mix(0.72, 0.16, on) }),
      glow: shine(x, top - high * 0.6, 620 * on, lamp.thing?.colour ?? '#FFD98A', 0.85),
      view: { x: 60, y: -250 * Math.max(0.7, one.high), zoom: 1.5 / Math.max(0.75, one.high), isExact: true },
      isAlone: true,
    };
  };

/**
 * Goes by the name alone, not by whether it burns just now. It looks through by as well, for a
 * lamp that goes out by itself is the doer.
 */
const isLit =
  (names: RegExp) =>
  ({ by, to }: Scene) =>
    [...to, ...by].some(one => !one.isPerson && names.test(one.name));

/**
 * The first that fits is played, so the narrower must come first: lampOf asks for a person besides
 * the lamp, and below lampBy it would not be reached.
 */
export const lights: Deeds = {
  kindle: [
    {
      // Stands above the wicks because both names are in WICKS as well. A cigarette without a
      // person first in by falls through to lighting, and gets an ember there instead of a flame.
      when: ({ by, to }) => by[0]?.isPerson === true && /^(?:cigarette|tobaccopipe)$/.test(to[0]?.name ?? ''),
      play: smoking,
    },
    { when: ({ to }) => to.length > 0 && WICKS.test(to[0]!.name), play: lighting },
    { when: scene => scene.by.some(one => one.isPerson) && isLit(LAMPS)(scene), play: lampOf(true) },
    { when: isLit(LAMPS), play: lampBy(true) },
    { when: ({ to, by }) => to.length === 0 && by.every(one => one.isPerson) && by.length < 5, play: switching(true) },
  ],
  snuff: [
    { when: isLit(WICKS), play: dousing },
    { when: scene => scene.by.some(one => one.isPerson) && isLit(LAMPS)(scene), play: lampOf(false) },
    { when: isLit(LAMPS), play: lampBy(false) },
    { when: ({ to, by }) => to.length === 0 && by.every(one => one.isPerson), play: switching(false) },
  ],
};
void propOf;
