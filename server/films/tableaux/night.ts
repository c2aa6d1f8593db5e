/*
 * Draws three night scenes, a street, a corridor and a lantern, each frame as an SVG string. A
 * frame depends on a time, used as 0 to 1 over the shot, and on the stage, whose `told` text is
 * searched for words that switch lights, figures and props on or off. `night` ties each drawing
 * function to its word patterns and, for the street and the corridor, to a `players` function that
 * describes who may appear. The names given there have to be the ones that the drawing asks
 * `stage.player` for.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** What is there when the lights aren't: a street in its sleep, a corridor, and whatever has eyes. */

const WALLS = ['#5E2E5A', '#4E2A62', '#6A3454', '#45285A', '#5A2E66'];
/**
 * Houses pick from here and from `WALLS` with `i % 5`, so both lists need at least five entries.
 */
const DOORS = ['#E0A23A', '#3A8A94', '#D8604A', '#5A9A5E', '#C86A9A'];

/** Somebody who only stands there: seen against the light behind them. */
const watcher = (size: number, tone: string, isSmiling: boolean, hasMilk: boolean) =>
  place(
    fill('M-44 0V-150Q-44 -196 0 -198Q44 -196 44 -150V0Z', tone) +
      disc(0, -232, 36, tone, 40) +
      (isSmiling
        ? line('M-20 -224Q0 -204 20 -224', '#FFF8E4', 7) + disc(-12, -242, 4, '#FFF8E4') + disc(12, -242, 4, '#FFF8E4')
        : '') +
      (hasMilk ? line('M38 -160L66 -128', tone, 20) + fill('M54 -170H84L80 -116H58Z', '#FFFFFF') : ''),
    { scale: size },
  );

/** Everybody in it breathes in. */
function row(time: number, stage: Stage) {
  const { told } = stage;
  // `t` times the lights and the doors; the van, the runner, the scroll and the camera follow
  // `time` itself.
  const t = turned(time, stage);
  // A float takes precedence: `openAt` then gives 0, so the houses stay dark, and nobody watches
  // from them.
  const hasFloat = /\b(?:milk float|float|van|truck)\b/.test(told);
  const areDoors = /\bdoors?\b|\bdoorways?\b/.test(told);
  const inTurn = /\bone (?:by one|after)|\bin turn/.test(told);
  // Doors alone are enough for watchers; windows need a word for people or for staring.
  const hasWatchers =
    !hasFloat && (areDoors || /\b(?:every\w*|people|stand\w*|star\w*|watch\w*|neighbou?rs?|faces?)\b/.test(told));
  const isSmiling = /\bsmil/.test(told);
  const hasMilk = /\bglass(?:es)? of milk|\bholding/.test(told);
  // Takes both a verb of moving and a person, so a light that passes doesn't bring in a runner.
  const runs =
    /\bruns?\b|\brunning\b|\bwalks?\b|\bpasses\b/.test(told) && /\b(?:milkman|man|girl|boy|woman|she|he)\b/.test(told);
  const count = 9;
  // The runner stays at x 130 and the street slides left instead, 780 in all, a little over three
  // houses of 245.
  const scroll = runs ? 780 * time : 0;
  // How far house `i` is lit or open, 0 to 1. In turn, house 4 starts at 0.12 + 4 * 0.085 = 0.46
  // and is done at 0.52, and house 8 is done at 0.86; otherwise they all go together from 0.4 to
  // 0.46.
  const openAt = (i: number) => {
    if (hasFloat) return 0;
    const from = inTurn || runs ? 0.12 + i * 0.085 : 0.4;
    return done(t, from, from + 0.06);
  };
  const house = (i: number) => {
    const lit = openAt(i);
    const x = -980 + i * 245;
    // One opening: a dark pane, then light over it as strong as `own`, then a glow and a watcher
    // whose feet are at the middle of the lower edge. Up to 0.02 the glow and the watcher are left
    // out, so dark houses add no needless shapes.
    const inside = (wx: number, wy: number, w: number, h: number, own: number, isDoor: boolean) =>
      rect(wx, wy, w, h, '#171030', 4) +
      rect(wx, wy, w, h, '#FFD06A', 4, { opacity: own }) +
      (own > 0.02 ? shine(wx + w / 2, wy + h / 2, isDoor ? 210 : 150, '#FFC860', 0.42 * own) : '') +
      (hasWatchers && own > 0.02
        ? `<g opacity="${own.toFixed(2)}">${place(watcher(isDoor ? 0.62 : 0.44, '#1A0E24', isSmiling, hasMilk && isDoor), { x: wx + w / 2, y: wy + h })}</g>`
        : '');
    // When the story is about doors the windows stay dark, so the light comes from the doorways
    // alone.
    const up = areDoors ? 0 : lit;
    // An opening door is its leaf squeezed towards its left edge: the group is moved to -88 and
    // the leaf drawn from 0, so scaling keeps the hinge still. At `lit` 0.5 it is 0.56 of its
    // width, and from 0.98 it is dropped and the whole doorway shows. The lit inside has to be
    // drawn before the leaf, which covers it.
    return place(
      rect(-120, -330, 240, 640, WALLS[i % 5]!) +
        rect(84, -330, 36, 640, '#000000', 0, { opacity: 0.14 }) +
        fill('M-134 -322L0 -430L134 -322Z', '#2A163A') +
        rect(54, -440, 34, 90, '#3A2040') +
        inside(-82, -250, 68, 104, up, false) +
        inside(22, -250, 68, 104, up, false) +
        inside(22, -40, 68, 118, up, false) +
        [-82, 22].map(wx => line(`M${wx + 34} -250V-146M${wx} -198H${wx + 68}`, '#E8D8E0', 5)).join('') +
        line('M56 -40V78M22 16H90', '#E8D8E0', 5) +
        (areDoors
          ? inside(-88, 60, 84, 190, lit, true) +
            (lit < 0.98
              ? `<g transform="translate(-88 0) scale(${Math.max(0.12, 1 - 0.88 * lit)} 1)">${rect(0, 60, 84, 190, DOORS[i % 5]!, 4) + disc(68, 158, 6, '#FFE8A0')}</g>`
              : '')
          : rect(-88, 60, 84, 190, DOORS[i % 5]!, 4) +
            disc(-20, 158, 6, '#FFE8A0') +
            rect(-70, 80, 48, 40, '#171030', 4)) +
        rect(-100, 246, 108, 18, '#8A7A92') +
        [-124, -104]
          .map(bx => rect(bx + 0, 216, 14, 34, '#FFFFFF', 5) + rect(bx + 3, 206, 8, 12, '#FFFFFF', 3))
          .join(''),
      { x, y: 0 },
    );
  };
  // Crosses from -1250 to 1250 while the spokes make four full turns, 1440 degrees. The absolute
  // value lets the van bounce to one side of 400 only.
  const van = place(
    disc(0, 4, 270, '#0A0614', 20, { opacity: 0.5 }) +
      fill('M-240 -50V-230H90V-50Z', '#F2EEE4') +
      fill('M-256 -226H106V-250H-256Z', '#3A7AB0') +
      fill('M96 -50V-210H170Q214 -200 226 -120V-50Z', '#3A7AB0') +
      fill('M116 -190H164Q192 -180 200 -124H116Z', '#16223A') +
      times(
        3,
        j =>
          rect(-226 + j * 106, -140, 92, 66, '#C8B48A', 4) +
          times(4, k => rect(-218 + j * 106 + k * 21, -176, 14, 42, '#FFFFFF', 5)),
      ) +
      [-160, 150]
        .map(
          wx =>
            disc(wx, -40, 42, '#14101E') +
            place(disc(0, 0, 22, '#B8C0C8') + line('M0 -18V18M-18 0H18', '#5A626C', 5), {
              x: wx,
              y: -40,
              turn: time * 1440,
            }),
        )
        .join('') +
      disc(222, -76, 13, '#FFF6C8') +
      shine(330, -60, 190, '#FFF0B8', 0.5),
    { x: mix(-1250, 1250, time), y: 400 + 3 * Math.abs(sway(time, 14)), scale: 0.86 },
  );
  // Back to front. The houses move as one group, while each lamp subtracts the same `scroll`
  // itself, so the two stay in step. A runner needs four more houses: the ninth starts at 980 and
  // ends at 200, which would leave the right of the street bare.
  const scene =
    sky(['#150A30', '#3A1A50', '#6A2E5E'], -450, 200) +
    disc(560, -350, 46, '#FFF0CC') +
    starlight(50, -250) +
    place(times(runs ? count + 4 : count, house), { x: -scroll }) +
    rect(-1300, 262, 2600, 50, '#7A6A88') +
    rect(-1300, 312, 2600, 1200, '#2A1C40') +
    rect(-1300, 312, 2600, 10, '#9A8AA8') +
    times(5, i =>
      place(rect(-6, -430, 12, 430, '#1A1028') + disc(0, -438, 20, '#FFE9A8') + shine(0, -438, 240, '#FFD080', 0.5), {
        x: -900 + i * 560 - scroll,
        y: 316,
      }),
    ) +
    (hasFloat ? van : '') +
    (runs ? stage.player('milkman', { x: 130, y: 430, high: 360, look: 'run', step: time * 8 }) : '') +
    (hasWatchers && !runs && /\bmilkman|\bgirl|\bboy|\bchild/.test(told)
      ? stage.player('milkman', { x: 0, y: 440, high: 360, look: 'stare' })
      : '');
  return seen(scene, hasFloat ? 0.92 : mix(0.92, 1.2, done(time, 0.35, 1)), 0, mix(-34, -10, time)) + edges(0.6);
}

interface Passage {
  wall: string;
  side: string;
  floor: string;
  lamp: string;
  /**
   * Decides what stands along both side walls; the colours are chosen separately.
   */
  kind: 'pods' | 'lockers' | 'doors';
}
/**
 * The first match wins, so a hospital on a spaceship gets pods. What matches nothing gets the warm
 * walls and the red floor.
 */
const passageOf = (told: string): Passage =>
  /\b(?:spaceship|pods?|station|cryo\w*|starship)\b/.test(told)
    ? { wall: '#8A9AB0', side: '#5A6A84', floor: '#3A465C', lamp: '#A8E8FF', kind: 'pods' }
    : /\bschool|\bclassroom/.test(told)
      ? { wall: '#C8B88A', side: '#8E8A62', floor: '#7A6248', lamp: '#FFF0C0', kind: 'lockers' }
      : /\bhospital|\bclinic|\basylum|\bward/.test(told)
        ? { wall: '#B8CCC4', side: '#8AA49C', floor: '#6E8A84', lamp: '#E8FFF0', kind: 'doors' }
        : { wall: '#8A5A4A', side: '#6A4238', floor: '#7A2E34', lamp: '#FFD890', kind: 'doors' };

/** Lamp after lamp, up to us; or somebody who is nearer each time that it flickers. */
/** Whoever wants to be afraid wants somebody there. */
const isScary = (told: string) =>
  /\b(?:creepy|scary|spooky|horror|haunted)\b/.test(told) && !/\b(?:lights?|lamps?|empty|nobody)\b/.test(told);

/**
 * Runs in one of three ways. A figure jumps nearer at each flicker, or the lamps come on from our
 * end, or, when told neither, they go out from the far end. The passage is built from nine
 * segments in perspective, with the figure laid over them.
 */
function corridor(time: number, stage: Stage) {
  const { told } = stage;
  const { wall, side, floor, lamp, kind } = passageOf(told);
  const t = turned(time, stage);
  const goOn = /\b(?:come|comes|go|goes|turn|turns|switch\w*|light) (?:slowly )?(?:on|up)\b/.test(told);
  const hasFigure =
    isScary(told) ||
    /\b(?:girl|woman|man|boy|figure|somebody|someone|child|clown|ghost|shape|nun|student)\b/.test(told);
  const isNearer = hasFigure && (isScary(told) || /\b(?:closer|nearer|near|close|blink\w*|flicker\w*)\b/.test(told));
  const goOut = !isNearer && !goOn;
  const count = 9;
  // A loop doesn't walk, since its last frame would otherwise be nearer than its first.
  const walk = stage.isLoop ? 0 : 0.34 * time;
  // Scale of the edge between segments, by distance: edge 0 is 1 / 0.42, about 2.4, and edge 9 is
  // 1 / 6, about 0.17. `walk` has to stay under 0.42, or the nearest edge divides by zero or turns
  // over; at its most, 0.34, that edge is already at 12.5.
  const at = (i: number) => 1 / (0.42 + i * 0.62 - walk);
  const wide = 470;
  const high = 330;
  // Where nobody comes nearer, each lamp has its moment, from the far end.
  const litAt = (i: number) => {
    // Turns the count round so that the farthest lamp comes first: lamp 8 has order 0 and goes out
    // from 0.1 to 0.13, lamp 0 has 8 / 9 and goes at about 0.79.
    const order = (count - 1 - i) / count;
    // All the lamps drop together around each flicker. `flickers` is declared further down, which
    // works because nothing calls `litAt` before `rings` is built.
    if (isNearer) return flickers.some(one => time > one - 0.05 && time < one + 0.03) ? 0.04 : 0.9;
    const part = done(t, 0.1 + order * 0.78, 0.13 + order * 0.78);
    // Coming on uses `i` itself, so the lamp nearest to us is first, the opposite of going out.
    return goOn ? 0.05 + 0.95 * done(t, 0.1 + (i / count) * 0.78, 0.13 + (i / count) * 0.78) : 1 - part;
  };
  // Four flickers make five places for the figure; the list behind `place0` needs one entry more
  // than this one.
  const flickers = [0.3, 0.52, 0.74, 0.9];
  const passed = flickers.filter(one => time > one).length;
  // From the far segment to the near one, so that nearer walls cover what is behind them.
  const rings = Array.from({ length: count }, (_, j) => count - 1 - j).map(i => {
    // The far edge of one segment is the near edge of the next, so the walls meet without a gap.
    const [near, far] = [at(i), at(i + 1)];
    const lit = litAt(i);
    const [x0, x1, y0, y1, f0, f1] = [
      wide * near,
      wide * far,
      -high * near,
      -high * far,
      high * 1.1 * near,
      high * 1.1 * far,
    ];
    // What stands on one wall, with `s` 1 for the right and -1 for the left. It fills the segment
    // from 0.2 to 0.8 of its depth, and its corners are mixed between the near and far edges so
    // that it leans with the perspective.
    const panel = (s: number) => {
      const [a, b] = [mix(x0, x1, 0.2) * s, mix(x0, x1, 0.8) * s];
      const [ta, tb] = [
        mix(y0, y1, 0.2) * (kind === 'doors' ? 0.5 : 0.66),
        mix(y0, y1, 0.8) * (kind === 'doors' ? 0.5 : 0.66),
      ];
      const [fa, fb] = [mix(f0, f1, 0.2), mix(f0, f1, 0.8)];
      const tone =
        kind === 'pods' ? '#24344E' : kind === 'lockers' ? ['#3A7A86', '#A8563E', '#4A6A9A'][i % 3]! : '#4A2E28';
      return (
        fill(`M${a} ${ta}L${b} ${tb}V${fb}L${a} ${fa}Z`, tone) +
        (kind === 'pods'
          ? fill(
              `M${mix(a, b, 0.16)} ${mix(ta, tb, 0.16) * 0.8}L${mix(a, b, 0.84)} ${mix(ta, tb, 0.84) * 0.8}V${fb * 0.7}L${mix(a, b, 0.16)} ${fa * 0.7}Z`,
              '#7AD8F0',
              { opacity: 0.3 + 0.5 * lit },
            ) +
            disc(mix(a, b, 0.5), mix(ta, tb, 0.5) * 0.45, Math.abs(b - a) * 0.15, '#1E3046', 26 * mix(near, far, 0.5)) +
            fill(
              `M${mix(a, b, 0.3)} ${mix(fa, fb, 0.3) * 0.62}Q${mix(a, b, 0.5)} ${mix(ta, tb, 0.5) * 0.5} ${mix(a, b, 0.7)} ${mix(fa, fb, 0.7) * 0.62}Z`,
              '#1E3046',
            )
          : kind === 'lockers'
            ? line(`M${mix(a, b, 0.5)} ${mix(ta, tb, 0.5)}V${mix(fa, fb, 0.5)}`, '#1E1A22', 3 * near)
            : disc(mix(a, b, 0.8), mix(fa, fb, 0.8) * 0.36, 7 * near, '#E8C870'))
      );
    };
    // Walls, panels and lamp first, then the darkness over them. Its path is the near rectangle
    // with the far one inside, and 'evenodd' leaves the inner one open: without it a dark segment
    // would also black out the lit ones beyond it.
    return (
      fill(`M${-x0} ${y0}H${x0}L${x1} ${y1}H${-x1}Z`, wall) +
      fill(`M${-x0} ${f0}H${x0}L${x1} ${f1}H${-x1}Z`, floor) +
      fill(`M${-x0} ${y0}L${-x1} ${y1}V${f1}L${-x0} ${f0}Z`, side) +
      fill(`M${x0} ${y0}L${x1} ${y1}V${f1}L${x0} ${f0}Z`, side) +
      panel(1) +
      panel(-1) +
      fill(`M${-x0 * 0.26} ${mix(y0, y1, 0.3)}H${x0 * 0.26}L${x1 * 0.28} ${mix(y0, y1, 0.75)}H${-x1 * 0.28}Z`, lamp, {
        opacity: 0.12 + 0.88 * lit,
      }) +
      // What no lamp reaches is dark.
      fill(`M${-x0} ${y0}H${x0}V${f0}H${-x0}ZM${-x1} ${y1}V${f1}H${x1}V${y1}Z`, '#04040A', {
        opacity: 0.86 * (1 - lit),
        fillRule: 'evenodd',
      }) +
      (lit > 0.05 ? shine(0, mix(y0, y1, 0.5), 250 * near, lamp, 0.4 * lit) : '')
    );
  });
  const end = at(count);
  const last = litAt(count - 1);
  // Distance in segments, one step for each flicker passed. Through the formula of `at`, without
  // `walk`, 6.2 gives a size of 0.23, a figure about 131 high, and 0.1 gives 2.07, about 1160
  // high.
  const place0 = isNearer ? [6.2, 4.1, 2.4, 1.1, 0.1][passed]! : 5;
  const size = 1 / (0.42 + place0 * 0.62);
  const isBack = /\bback to\b|\bfrom behind/.test(told);
  // The same window as in `litAt`; change both together. It opens before the flicker and closes
  // after it, so the figure is away at the moment when `passed` goes up, and the jump isn't seen.
  const isDark = isNearer && flickers.some(one => time > one - 0.05 && time < one + 0.03);
  // Stands at 1.08 where the floor is at 1.1, both scaled, so the feet stay on the ground at any
  // distance. From the third flicker's time on it faces us, even if told to have its back to us.
  const figure =
    hasFigure && !isDark
      ? stage.player('figure', {
          x: 0,
          y: high * 1.08 * size,
          high: 560 * size,
          look: passed >= 3 ? 'faces' : isBack ? 'back' : 'stands',
        })
      : '';
  const scene =
    rect(-1300, -1300, 2600, 2600, '#04040A') +
    rect(-wide * end, -high * end, 2 * wide * end, high * 2.1 * end, side) +
    rect(-wide * end * 0.4, -high * end * 0.5, wide * end * 0.8, high * 1.6 * end, '#1E1418') +
    rect(-wide * end, -high * end, 2 * wide * end, high * 2.1 * end, '#04040A', 0, { opacity: 0.9 * (1 - last) }) +
    rings.join('') +
    figure;
  // Shakes the whole picture by up to 6 either way once the third flicker has passed.
  const tremble = isNearer && passed >= 3 ? 6 * Math.sin(time * 300) : 0;
  return (
    place(seen(scene, 1.05, 0, 20), { x: tremble }) +
    (isNearer ? dark(isDark ? 0.82 : 0.22) : '') +
    (goOut ? dark(0.75 * done(t, 0.9, 1)) : '') +
    edges(0.7)
  );
}

/** A flame, and what would like it to be out. */
function pinched(time: number, stage: Stage) {
  // Two stories share the lantern. With a hand, fingers close in, the flame goes out and eyes open
  // in the dark; without one, the lantern swings widely and stays lit while eyes or a face appear.
  const { told } = stage;
  const t = turned(time, stage);
  const isHand = /\b(?:hand|fingers?)\b/.test(told);
  // The flame starts to go at 0.66, just before the fingers arrive at 0.68, and is out at 0.72.
  // The eyes wait until 0.8, so there is a moment of plain darkness between.
  const isOut = isHand ? done(t, 0.66, 0.72) : 0;
  const near = isHand ? done(t, 0.1, 0.68) : 0;
  const eyes = isHand ? done(t, 0.8, 0.92) : done(t, 0.4, 0.55);
  const isFace = /\bface\b/.test(told);
  const lit = 1 - isOut;
  const swing = 13 * sway(time, 2) * (isHand ? 0.25 : 1);
  const rings = [620, 470, 340, 220, 120]
    .map((r, i) =>
      disc(
        0,
        10,
        r * (1 + 0.02 * sway(time, 3, i / 5)),
        ['#2A1A5A', '#4A2466', '#8A3A5A', '#D8682E', '#FFB84A'][i]!,
        undefined,
        { opacity: lit * 0.8 },
      ),
    )
    .join('');
  // One shape for both sides, flipped for the right. As `near` goes from 0 to 1 it moves from 330
  // out and 260 up to 26 out and 10 up.
  const finger = (side: number) =>
    place(
      fill(
        'M-900 -760Q-420 -560 -210 -270Q-110 -130 -46 -30Q-16 26 -56 44Q-96 52 -140 6Q-340 -190 -640 -270Q-900 -330 -1100 -320V-800Z',
        '#07051A',
      ) + fill('M-128 -70Q-80 -40 -58 14Q-70 34 -100 10Q-140 -24 -128 -70Z', '#6A5AC0', { opacity: 0.75 }),
      { x: side * mix(330, 26, near), y: mix(-260, -10, near), flip: side > 0 },
    );
  // The outer group turns about its own origin at the top, y -500, and the lantern hangs 330 below
  // it, so it swings like a pendulum rather than spinning in place.
  const lantern = place(
    line('M0 0V330', '#2A2238', 8) +
      place(
        line('M-46 0Q0 -70 46 0', '#C89A4A', 10) +
          fill('M-76 0H76L60 -26H-60Z', '#A87A34') +
          rect(-66, 0, 132, 170, '#FFD070', 10, { opacity: 0.16 + 0.3 * lit }) +
          line('M-66 0V170M0 0V170M66 0V170', '#A87A34', 8) +
          fill('M0 40Q-36 96 0 134Q36 96 0 40Z', '#FF9A3A', { opacity: lit }) +
          fill('M0 74Q-17 104 0 128Q17 104 0 74Z', '#FFF2B0', { opacity: lit }) +
          rect(-84, 168, 168, 26, '#A87A34', 6) +
          shine(0, 90, 520, '#FFB84A', 0.75 * lit),
        { y: 330 },
      ),
    { y: -500, turn: swing },
  );
  const face = isFace
    ? `<g opacity="${eyes.toFixed(2)}">${fill('M-560 620Q-640 -60 -420 -330Q-200 -500 0 -500Q200 -500 420 -330Q640 -60 560 620Z', '#1A1440') + disc(-210, -120, 92, '#07051A', 60) + disc(210, -120, 92, '#07051A', 60) + disc(-200, -116, 34, '#E8F0FF') + disc(220, -116, 34, '#E8F0FF') + fill('M-240 210Q0 320 240 210Q130 400 0 400Q-130 400 -240 210Z', '#07051A')}</g>`
    : '';
  // Pairs of eyes as x, y and size: one pair with a hand, four without. Their height grows with
  // `eyes`, so they open from a slit while they fade in. A face has eyes of its own, so this is
  // empty then.
  const many0 = isFace
    ? ''
    : [
        [-430, -120, 1],
        [460, 30, 0.8],
        [-560, 220, 0.6],
        [330, -290, 0.6],
      ]
        .slice(0, isHand ? 1 : 4)
        .map(([x, y, s]) =>
          [-44, 44]
            .map(
              dx =>
                disc(x! + dx * s!, y!, 17 * s!, '#E8F0FF', 24 * s! * eyes, { opacity: eyes }) +
                disc(x! + dx * s!, y!, 6 * s!, '#07051A', 14 * s! * eyes),
            )
            .join(''),
        )
        .join('');
  const scene =
    rect(-1300, -1300, 2600, 2600, '#0A0720') +
    face +
    (isHand ? rings : '') +
    (isHand || /\beyes?\b|\bsomething|\bface/.test(told) ? many0 : '') +
    lantern +
    (isHand ? finger(-1) + finger(1) : '');
  // The eyes are drawn a second time above the darkness, which would otherwise dim them by 0.62
  // just when they should shine.
  return (
    seen(scene, mix(1, 1.12, stage.isLoop ? 0 : time), 0, 0) +
    dark(0.62 * isOut) +
    (isOut > 0 ? place(many0, {}) : '') +
    edges(0.7)
  );
}

/**
 * The first match wins, so the order matters: 'school girl' has to come before plain 'girl' to get
 * the uniform, and a ghost girl is a ghost.
 */
const FIGURES: readonly (readonly [RegExp, string])[] = [
  [/\bclown/, 'a clown'],
  [/\bghost/, 'a ghost'],
  [/\bnun\b/, 'a nun'],
  [/\bstudent|\bschool ?girl/, 'a girl with long black hair in a school uniform'],
  [/\bgirl|\bchild|\bdaughter/, 'a girl with long black hair in a white dress'],
  [/\bwoman|\blady|\bbride/, 'a woman with long black hair in a white dress'],
  [/\bboy/, 'a boy in black'],
];

export const night = {
  row: {
    tells: [
      /\b(?:street|row|houses|neighbou?rhood|village)\b/,
      /\b(?:windows?|doors?|doorways?|milk float)\b|\bfloat\b/,
      /\b(?:light\w*|lit|open\w*|stand\w*|star\w*|smil\w*|driv\w*|pass\w*|goes|humm\w*|roll\w*)\b/,
    ],
    unless:
      /\b(?:cat|dog|rain|snow|car chase|train|cafe|shop|bakery|baby|burn\w*|explo\w*|day|sunny|love|letter|kiss\w*|knocks?|cowboys?|two people|christmas|only one)\b/,
    shows:
      'street row house neighbourhood neighborhood neighbor neighbour window door doorway milk float van milkman girl boy light lit open stand stare smile drive pass go everyone everybody people person watch look hold glass pyjama sleep lamp run walk village face camera same electric silhouette wake appear inside bottle',
    // Describes somebody only when the text names a person, otherwise nobody. The looks 'run' and
    // 'stare' are the ones `row` asks for.
    players: (told): Record<string, Player> =>
      /\b(?:milkman|man|girl|boy|woman|she|he|child)\b/.test(told)
        ? {
            milkman: {
              told: /\bgirl|\bchild/.test(told)
                ? 'a girl in pyjamas'
                : /\bwoman|\bshe\b/.test(told)
                  ? 'a woman in a white coat and a cap'
                  : 'a man in a white coat and a cap',
              size: 0.45,
              looks: { run: { pose: 'run', feel: 'fear', count: 6 }, stare: { turn: 'behind', pose: 'stand' } },
            },
          }
        : {},
    draw: row,
  },
  corridor: {
    tells: [
      /\b(?:corridor|hallway|passage|hall)\b/,
      /\b(?:lights?|lamps?|creepy|scary|spooky|horror|haunted)\b|\bflicker\w*|\bblink\w*/,
      /\b(?:go\w*|turn\w*|come\w*|closer|nearer|near|close|flicker\w*|blink\w*|out|off|on|creepy|scary|spooky|horror|haunted)\b/,
    ],
    unless:
      /\b(?:runs?|running|walk\w* (?:to|towards?|past)|robot|animatronic|dog|cat|door|ball|king|dance\w*|two|nurse|hand|longer|mirror|eyes|three|four|fourth)\b/,
    shows:
      'corridor hallway hall passage light lamp go turn come switch flicker blink stand end back figure girl woman man boy child student somebody someone clown ghost nun shape hospital school clinic asylum ward spaceship starship station pod sleep cryopod row camera walk flashlight torch abandon camp hotel building house long close near hair dress move hundred dozen apartment creepy scary spooky horror haunt office old empty dark night',
    players: (told): Record<string, Player> => {
      // Keep this in step with `hasFigure` in `corridor`: each word that brings a figure there has
      // to find a description here, or the drawing asks for a player who isn't described. A scary
      // text that names nobody falls through to the woman in white.
      const found =
        FIGURES.find(([word]) => word.test(told))?.[1] ??
        (/\b(?:man|figure|somebody|someone|shape)\b/.test(told)
          ? 'a man in a black coat'
          : isScary(told)
            ? 'a woman with long black hair in a white dress'
            : undefined);
      return found
        ? {
            figure: {
              told: found,
              looks: {
                stands: { pose: 'stand', feel: 'calm' },
                faces: { pose: 'stand', feel: 'anger' },
                back: { pose: 'stand', turn: 'behind' },
              },
            },
          }
        : {};
    },
    draw: corridor,
  },
  pinched: {
    tells: [
      /\b(?:lantern|lamp|flame|candle|dark|darkness)\b/,
      /\b(?:hand|fingers?|eyes?|face|swing\w*)\b/,
      /\b(?:dark\w*|shadow|black|pinch\w*|put\w* out|reach\w*|open\w*|appear\w*|swing\w*)\b/,
    ],
    unless:
      /\b(?:in (?:her|his|my) (?:hands?|palm)|magic|robot|boat|boy|man|street|room|animatronic|corridor|hallway|bear|river|water|cat|dog|pirate|forest|writes?|phone|snow|cave|city|monster|door|window|stairs)\b/,
    shows:
      'lantern lamp flame candle light dark darkness shadow hand finger eye face swing pinch put reach open appear giant oil make hold go out woman girl lamplighter ilse something swallow blow take touch grab close move',
    draw: pinched,
  },
} satisfies Record<string, Tableau>;
