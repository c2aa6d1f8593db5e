/*
 * Draws three football films as strings of SVG: an old ground whose lamps come on, a goal and a
 * save. The last two split `time` into shots, rescale each part to its own 0 to 1 with `within`,
 * and both end in the same heap of players. Weather, shirt colour and whether men or women play
 * are read from the words in `told`. Players are asked for by name and look, so the names and
 * looks used in the drawing functions must match those that the `players` entries at the end
 * declare.
 */
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  dark,
  disc,
  done,
  edges,
  fading,
  fill,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
} from './kit';
import { falling, flakes } from './rain';
import { ANYBODY, WORN } from './words';

/** Football in the rain: the ground before anybody is there, and the heap at the end. */

const grandstand = (lit: number) =>
  fill('M-700 60V-60L-640 -150H640L700 -60V60Z', '#1A2030') +
  fill('M-760 -150L-640 -204H640L760 -150Z', '#4A3A3E') +
  times(21, i => line(`M${-640 + i * 64} -204L${-760 + i * 76} -150`, i % 4 === 1 ? '#8A4E38' : '#5E4A4E', 7)) +
  times(5, row =>
    times(27, i =>
      (i * 7 + row * 5) % 11 === 0
        ? ''
        : rect(-650 + i * 49 - row * 3, -110 + row * 32, 36, 18, (i + row) % 9 ? '#5E2C34' : '#A89A90', 4, {
            opacity: 0.35 + 0.65 * lit,
          }),
    ),
  ) +
  [-460, -155, 155, 460].map(x => rect(x - 8, -150, 16, 210, '#2A3246')).join('') +
  times(17, i =>
    rect(-820 + i * 100, 40, 96, 44, ['#8A3A34', '#3A5470', '#A88A3E', '#4A5A54'][i % 4]!, 2, {
      opacity: 0.4 + 0.6 * lit,
    }),
  );

/** Eight lamps on a mast, and the rain in what they light. */
function mast(_time: number, x: number, foot: number, size: number, lit: number) {
  // Two rows of four: lamp 0 is at (-54, -636) and lamp 5 at (-18, -598). Up to 0.05 the glass
  // stays dark grey, and the same limit holds back the beam below, so glass and beam come on
  // together.
  const lamps = times(8, i => {
    const [lx, ly] = [-54 + (i % 4) * 36, -636 + Math.floor(i / 4) * 38];
    return disc(
      lx,
      ly,
      15,
      lit > 0.05 ? '#FFFFFF' : '#3A4258',
      undefined,
      lit > 0.05 ? { opacity: 0.3 + 0.7 * lit } : {},
    );
  });
  // Everything is drawn around the foot of the mast and then scaled, so `foot` is the height of
  // the ground. The beam leans towards the middle of the pitch: for a mast at -420 with size 0.56
  // its right edge reaches -420 + 900 * 0.56, which is 84.
  return place(
    line('M-20 0L-8 -590M20 0L8 -590', '#2A3144', 10) +
      times(9, i => line(`M${-19 + i} ${-i * 64}L${18 - i} ${-64 - i * 64}`, '#2A3144', 5)) +
      rect(-78, -662, 156, 90, '#222838', 6) +
      lamps +
      shine(0, -616, 560, '#E6EFFF', 0.85 * lit) +
      (lit > 0.05
        ? fill(`M-70 -600L${x > 0 ? -900 : -340} 320H${x > 0 ? 340 : 900}L70 -600Z`, '#DCE8FF', {
            opacity: 0.085 * lit,
          })
        : ''),
    { x, y: foot, scale: size },
  );
}

/** An old ground at night, and one mast after the other. */
function floodlit(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // Here it is a value that hides the function of the same name further down, and it leans the
  // other way: this ground is wet unless snow, clear or dry is mentioned, while the function wants
  // a word for rain or mud.
  const isWet = !/\b(?:snow\w*|clear|dry)\b/.test(told);
  // The lamps start at 0.1, 0.27, 0.44 and 0.61 and stutter for 0.06 before they hold. At 0.15 the
  // first has finished its rise, but floor(16.5) is even, so it shows 0.15 of its light. In a loop
  // all are lit, and the second dips to 0.3 around the middle, well away from the join.
  const at = (i: number) => {
    const from = 0.1 + i * 0.17;
    const flicker = time > from && time < from + 0.06 ? (Math.floor(time * 110) % 2 ? 0.8 : 0.15) : 1;
    return isLoop ? 1 - (i === 1 && Math.abs(time - 0.5) < 0.03 ? 0.7 : 0) : done(time, from, from + 0.03) * flicker;
  };
  // The first and last belong to the near masts and the middle two to the far ones, so the light
  // goes round the ground from near left to near right. `lit` is their average: one mast brings
  // 0.25, and that number colours the grass, stand, puddles and rain.
  const lamps = [0, 1, 2, 3].map(at);
  const lit = lamps.reduce((sum, one) => sum + one, 0) / 4;
  const puddle = (x: number, y: number, wide: number) =>
    disc(x, y, wide, '#8AA4C8', wide * 0.16, { opacity: 0.2 + 0.4 * lit }) +
    times(3, i => {
      // Three rings, a third of a round apart. Each grows from nothing and fades to nothing by the
      // time it starts again, so the restart does not show.
      const own = (time * 5 + i / 3) % 1;
      return disc(x + (i - 1) * wide * 0.5, y, wide * 0.3 * own, 'none', wide * 0.05 * own, {
        stroke: '#EAF2FF',
        strokeWidth: 3,
        opacity: (1 - own) * (0.3 + 0.7 * lit),
      });
    });
  // The strand at y -80 is drawn in two pieces with a gap from -60 to 60, which makes the net look
  // torn. The posts come last and cover the ends of the strands.
  const goal =
    times(15, i => line(`M${-300 + i * 43} -210L${-330 + i * 47} 0`, '#C8D0DC', 2.5, { opacity: 0.2 + 0.5 * lit })) +
    times(6, i =>
      i === 3
        ? line('M-316 -80H-60M60 -80H318', '#C8D0DC', 2.5, { opacity: 0.2 + 0.5 * lit })
        : line(`M${-300 - i * 5} ${-200 + i * 40}H${302 + i * 5}`, '#C8D0DC', 2.5, { opacity: 0.2 + 0.5 * lit }),
    ) +
    line('M-310 40V-214H310V40', lit > 0.1 ? '#F0F2F4' : '#8A92A4', 15);
  // The pitch is painted twice, dark first and then green with an opacity that follows `lit`, so
  // the colour arrives with the lamps. The far masts come before the stand, which hides their
  // feet, and the near ones after goal and puddles.
  const scene =
    sky(['#04060F', '#0C1226', '#1C2642'], -450, 60) +
    times(13, i => rect(-900 + i * 140, -20 - ((i * 53) % 60), 110, 120, '#0C1020')) +
    mast(time, -420, 20, 0.56, lamps[1]!) +
    mast(time, 420, 20, 0.56, lamps[2]!) +
    grandstand(lit) +
    rect(-1300, 82, 2600, 1200, '#16301F') +
    rect(-1300, 82, 2600, 1200, '#4E8E4A', 0, { opacity: 0.85 * lit }) +
    times(9, i =>
      fill(`M${-1300 + i * 290} 82h146L${-2060 + i * 552} 900H${-2340 + i * 552}Z`, '#000000', { opacity: 0.13 }),
    ) +
    line('M-720 84L-1500 500M720 84L1500 500M-430 250H430L560 400H-560Z', '#DCE4E0', 7, { opacity: 0.2 + 0.6 * lit }) +
    many(16, 8, ({ between }) =>
      disc(between(-420, 420), between(262, 420), between(30, 90), '#4A3A26', 13, { opacity: 0.5 }),
    ) +
    place(goal, { x: 0, y: 226, scale: 0.94 }) +
    puddle(-250, 330, 150) +
    puddle(300, 372, 190) +
    puddle(30, 292, 80) +
    place(
      disc(0, 0, 26, '#E8ECF0') + disc(2, 2, 9, '#1E1E28') + disc(-17, -9, 5, '#1E1E28') + disc(16, -12, 5, '#1E1E28'),
      { x: 116, y: 350 },
    ) +
    mast(time, -650, 290, 0.98, lamps[0]!) +
    mast(time, 650, 290, 0.98, lamps[3]!) +
    (isWet
      ? `<g opacity="${0.35 + 0.65 * lit}">${falling(130, 12, time)}</g>`
      : /snow/.test(told)
        ? flakes(time, 90)
        : '');
  return (
    seen(scene, isLoop ? 1.04 : mix(1, 1.1, time), 0, isLoop ? 0 : mix(0, -20, time)) +
    dark(0.3 * (1 - lit)) +
    edges(0.6)
  );
}

/**
 * A word for a woman outweighs any word for a man, and no word at all also gives women: "he passes
 * to her" makes a team of women.
 */
const isMen = (told: string) =>
  /\b(?:he|his|him|man|men|boys?|men's|mens)\b/.test(told) && !/\b(?:she|her|wom[ae]n\w*|girls?)\b/.test(told);
/**
 * One word may stand between colour and shirt, so "blue football shirts" gives blue. "Blue sky"
 * does not count, and red is used instead.
 */
const shirtIn = (told: string) =>
  /\b(red|blue|yellow|green|white|black|orange|purple|pink)\b(?= (?:\w+ )?(?:shirts?|jerseys?|kits?|team))/.exec(
    told,
  )?.[1] ?? 'red';
const HAIR = ['black', 'blond', 'brown', 'red', 'black', 'brown'];
const kitted = (told: string, hair: string) =>
  `a ${isMen(told) ? 'man' : 'woman'} with ${hair} hair in a ${shirtIn(told)} shirt and white trousers`;
/**
 * The names run from mate0 upwards, and `heap` asks for mate0 to mate3, so `count` must not go
 * below 4. Above 6 the list of hair colours would run out.
 */
const team = (told: string, looks: Player['looks'], count = 4) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i): [string, Player] => [
      `mate${i}`,
      {
        told: kitted(told, HAIR[i]!),
        size: 0.5,
        looks,
      },
    ]),
  );

/**
 * The five outer spots sit at 0.78 of the radius and are 0.2 wide, so they end at 0.98, just
 * inside the edge. The mud is inside the turned group and rolls with the ball.
 */
const ball = (turn: number, r: number) =>
  place(
    disc(0, 0, r, '#F8F8F4') +
      disc(0, 0, r * 0.3, '#1E1E28') +
      times(5, i => place(disc(0, -r * 0.78, r * 0.2, '#1E1E28'), { turn: i * 72 })) +
      disc(r * 0.3, r * 0.3, r * 0.7, '#5A3E22', undefined, { opacity: 0.25 }),
    { turn },
  );

const isWet = (told: string) =>
  /\b(?:rain\w*|pour\w*|wet|storm\w*|chucking|mud\w*|bucketing|tipping|pelting|soak\w*)\b/.test(told);
const stadium = (time: number, told: string, cheers: number) =>
  sky(['#0C1430', '#243260', '#4A5A88'], -450, -60) +
  rect(-1300, -300, 2600, 380, '#1A2138') +
  times(6, row =>
    times(32, i => {
      const x = -1000 + i * 66 + (row % 2) * 30;
      // `cheers` runs from 0, seated, to 1, a hop of up to 20. The absolute value keeps people
      // from sinking below their seats, and the shift by seat and row stops them from jumping all
      // at once.
      const up = cheers * 20 * Math.abs(sway(time, 6, i * 0.17 + row * 0.3));
      return (
        fill(
          `M${x - 24} ${-220 + row * 48 - up}q0 -40 24 -42q24 2 24 42Z`,
          ['#7A3A48', '#34507A', '#9A8448', '#7A7A84'][(i * 5 + row) % 4]!,
        ) + disc(x, -276 + row * 48 - up, 14, ['#C8A080', '#7A5038', '#B08060'][(i + row) % 3]!)
      );
    }),
  ) +
  [-1, 1].map(side => shine(side * 700, -440, 620, '#E8F0FF', 0.65)).join('') +
  rect(-1300, 60, 2600, 44, '#C8CCD4') +
  times(10, i => rect(-1280 + i * 262, 68, 240, 28, ['#A8343A', '#2E4E88', '#B8903A'][i % 3]!, 3)) +
  rect(-1300, 100, 2600, 1200, isWet(told) ? '#55703C' : '#4E9A4A') +
  (isWet(told)
    ? many(30, 4, ({ between }) =>
        disc(between(-900, 900), between(130, 460), between(60, 190), '#6A4E2E', between(12, 26), { opacity: 0.75 }),
      )
    : '');

/**
 * Outside 0 to 1, and at both ends, there is nothing, so callers can pass their progress without
 * checking it. The drops spread evenly sideways while `part * (1 - part)` lifts them and brings
 * them down: with size 260, half way, the highest are 195 up.
 */
const splash = (part: number, x: number, y: number, size: number, tone = '#6A4E2E', seed = 3) =>
  part <= 0 || part >= 1
    ? ''
    : many(20, seed, ({ between }) =>
        disc(
          x + between(-1, 1) * size * part,
          y - between(0.3, 1) * size * 3 * part * (1 - part),
          between(6, 18) * (1 - 0.5 * part),
          tone,
        ),
      );

/** Where each of them comes to lie, and how. */
const HEAP: readonly (readonly [number, number, number, 'piles' | 'lies' | 'cheers', boolean])[] = [
  [-120, 0, 4, 'piles', false],
  [130, -10, -5, 'piles', true],
  [-40, -78, -8, 'piles', false],
  [70, -126, 9, 'piles', true],
  [-10, -176, 0, 'cheers', false],
];

/** One after the other, until nobody sees who is below. */
function heap(part: number, time: number, { player, told }: Stage, first: string) {
  // Each jump takes 0.18 and the next begins 0.13 later, so they overlap: the first runs from 0.1
  // to 0.28 and the fifth from 0.62 to 0.8. The order of the list is also the order of drawing, so
  // the later ones lie on top.
  const jumps = HEAP.map((one, i) => ({ one, i, own: done(part, 0.1 + i * 0.13, 0.28 + i * 0.13) }));
  // Whoever is named in `first` needs the looks `kneels` and `lies`, and goes down at 0.16, while
  // the first jumper is still on the way. The splashes are drawn after all the bodies, and each
  // waits until its jumper has landed.
  return (
    disc(0, 414, 330, '#2A2A1A', 22, { opacity: 0.45 }) +
    player(first, { x: 0, y: 410, high: 460, look: part > 0.16 ? 'lies' : 'kneels' }) +
    jumps
      .map(({ one: [x, up, turn, look, flip], i, own }) => {
        // They come in from the side on which they will lie and face that way until they land.
        // With x 130 and up -10, half way through, the jumper is 190 above the resting height of
        // 400, at y 210. There are five places and four mates, so the fifth is mate0 once more.
        const from = (x < 0 ? -1 : 1) * 900;
        return own <= 0
          ? ''
          : player(`mate${i % 4}`, {
              x: mix(from, x, own),
              y: 410 + up - 190 * Math.sin(own * Math.PI),
              high: 460,
              look: own < 0.35 ? 'runs' : look,
              step: time * 9 + i / 5,
              flip: own < 1 ? from > 0 : flip,
              turn: (own < 1 ? 0 : turn) + 3 * sway(time, 8, i / 5),
            });
      })
      .join('') +
    jumps
      .map(({ i, own }) =>
        isWet(told)
          ? splash(
              own >= 1 ? within(part, 0.28 + i * 0.13, 0.46 + i * 0.13) : 0,
              (i - 2) * 90,
              400,
              190,
              '#6A4E2E',
              i + 2,
            )
          : '',
      )
      .join('')
  );
}

/** She hits it, it goes where no hand reaches, and they all jump on her. */
function topcorner(time: number, stage: Stage) {
  const { told, player } = stage;
  const wet = isWet(told) ? falling(120, 12, time) : '';
  if (time < 0.22) {
    // The run ends at 0.1 and the kick begins at 0.11. Until then the ball waits at (110, 380),
    // because its path hangs on `kicks` alone; the scorer stops at -80, just short of it.
    const [runs, kicks] = [within(time, 0, 0.1), within(time, 0.11, 0.22)];
    return (
      seen(
        stadium(time, told, 0.2) +
          disc(-60, 412, 130, '#2A2A1A', 15, { opacity: 0.5 }) +
          player('scorer', {
            x: mix(-420, -80, runs),
            y: 408,
            high: 610,
            look: kicks > 0 ? 'kicks' : 'runs',
            step: time * 14,
          }) +
          place(ball(time * 2000, 44), { x: mix(110, 900, kicks), y: mix(380, -160, kicks) }) +
          splash(within(time, 0.11, 0.25), 90, 420, 260) +
          wet,
        1.04 + time * 0.3,
      ) + edges(0.45)
    );
  }
  if (time < 0.46) {
    const [flies, hits] = [within(time, 0.22, 0.33), within(time, 0.33, 0.46)];
    const [x, y] = [mix(-700, 250, flies), mix(330, -190, flies)];
    // The net is pushed out fast and settles slowly. The sine is full when `hits` is 1 / 2.4,
    // about 0.42, where the bulge is 79, and at the end it has eased to 50. Before the ball
    // arrives it is 0, so the net hangs straight.
    const bulge = Math.sin(Math.min(1, hits * 2.4) * Math.PI * 0.5) * (1 - 0.5 * hits) * 100;
    // The push is strongest at (270, -200) and fades with distance: 200 units away about 37
    // percent is left. Both sets of strands use this same function, so they bend as one net
    // although their points do not coincide.
    const pull = (nx: number, ny: number) => bulge * Math.exp(-((nx - 270) ** 2 + (ny + 200) ** 2) / 40000);
    const net = (across: boolean) =>
      times(across ? 17 : 22, i => {
        const d = times(across ? 22 : 27, j => {
          const [nx, ny] = across ? [-900 + j * 64, -330 + i * 50] : [-900 + i * 64, -330 + j * 36];
          const own = pull(nx, ny);
          return `${j ? 'L' : 'M'}${nx + own * 0.7} ${ny - own * 0.5}`;
        });
        return line(d, '#F4F6F8', 4, { opacity: 0.75 });
      });
    return (
      seen(
        stadium(time, told, hits) +
          player('keeper', {
            x: mix(-500, -160, flies),
            y: mix(420, 200, flies) + 160 * hits,
            high: 520,
            look: 'dives',
          }) +
          net(true) +
          net(false) +
          line('M460 900V-340H-1300', '#FFFFFF', 40) +
          line('M474 900V-354', '#C8D0DC', 10) +
          place(ball(time * 1600, 62), { x: x + bulge * 0.5, y: y - bulge * 0.3 + 420 * Math.max(0, hits - 0.45) }) +
          splash(hits, 300, -200, 300, '#E8F2FF', 6) +
          wet,
        mix(1, 1.1, within(time, 0.22, 0.46)),
        40,
        -20,
      ) + edges(0.45)
    );
  }
  // The rest of the film is stretched to 0 to 1, since `heap` counts in its own time. The last
  // jumper lands at 0.8 of it, which is about 0.89 of the whole film and leaves a moment to look
  // at the pile.
  const part = within(time, 0.46, 1);
  return (
    seen(stadium(time, told, 1) + heap(part, time, stage, 'scorer') + wet, mix(1.04, 1.2, part), 0, mix(20, 60, part)) +
    edges(0.45)
  );
}

/** It comes at her, she doesn't look, and it is a save. */
function eyesShut(time: number, stage: Stage) {
  const { told, player } = stage;
  const wet = isWet(told) ? falling(120, 12, time) : '';
  const net =
    times(27, i => line(`M${-640 + i * 49} -250V200`, '#FFFFFF', 2.6, { opacity: 0.5 })) +
    times(10, i => line(`M-640 ${-240 + i * 49}H640`, '#FFFFFF', 2.6, { opacity: 0.5 })) +
    line('M-650 210V-262H650V210', '#FFFFFF', 20);
  if (time < 0.6) {
    // The ball flies from 0.16 to 0.3, the flash of the hit shows until 0.38, and the keeper keeps
    // the look `shuts` until 0.42, so the save is over before that face changes.
    const [flies, after] = [within(time, 0.16, 0.3), within(time, 0.3, 0.5)];
    const hit = time > 0.3 && time < 0.38 ? 1 : 0;
    // The two paths meet at (40, 60) when `time` is 0.3, so the ball does not jump; change one end
    // and the other has to follow. Squaring `after` holds back the fall while the sine lifts the
    // ball: half way it is at y 60 + 83 - 60, still only 83, and it ends at 392.
    const at = {
      x: time < 0.3 ? mix(-330, 40, flies) : mix(40, 330, after),
      y: time < 0.3 ? mix(520, 60, flies) : mix(60, 392, after * after) - 60 * Math.sin(after * Math.PI),
      r: time < 0.3 ? mix(120, 48, flies) : 46,
    };
    return (
      seen(
        stadium(time, told, after) +
          net +
          disc(0, 416, 130, '#2A2A1A', 16, { opacity: 0.5 }) +
          player('keeper', {
            x: 12 * hit * Math.sin(time * 300),
            y: 412,
            high: 600,
            look: time < 0.1 ? 'fears' : time < 0.42 ? 'shuts' : time < 0.5 ? 'wonders' : 'cheers',
          }) +
          (time > 0.1 ? place(ball(time * 900, at.r), at) : '') +
          (hit
            ? place(
                times(11, i =>
                  line(
                    `M${70 * Math.cos(i * 0.57)} ${70 * Math.sin(i * 0.57)}L${130 * Math.cos(i * 0.57)} ${130 * Math.sin(i * 0.57)}`,
                    '#FFE9A0',
                    11,
                  ),
                ),
                {
                  x: 40,
                  y: 60,
                },
              )
            : '') +
          wet,
        mix(1, 1.08, time / 0.6),
        0,
        20,
      ) + edges(0.45)
    );
  }
  // `heap` starts at 0.1 here instead of 0. Nobody moves in its first tenth, so the first jumper
  // sets off as soon as this shot begins.
  const part = within(time, 0.6, 1);
  return (
    seen(
      stadium(time, told, 1) + net + heap(0.1 + 0.9 * part, time, stage, 'keeper') + wet,
      mix(1.06, 1.18, part),
      0,
      40,
    ) + edges(0.45)
  );
}

/**
 * The line break is part of this string, so the words are not parted by single spaces alone.
 */
const GROUND = `${ANYBODY} women womens mens ${WORN} football soccer match game stadium ground pitch field grass mud rain storm pour wet puddle night evening floodlight light lamp crowd fan stand team minute final cup
  penalty goal net post ball corner top last old run down rusty empty abandoned local village league championship`;
const PLAYED =
  'striker player footballer goalie goalkeeper keeper score shoot shot smash smack hit kick strike blast curl slot bury put past defender two fly save catch stop block pile jump dive hug celebrate celebration teammate mate everyone everybody cheer shut close eye accident whole cross chuck winner equaliser equalizer all';
/**
 * "Score" is enough only if "team" follows within 80 characters on the same line, which leaves out
 * scores in other senses. The remaining words count on their own.
 */
const FOOTBALL =
  /\bscores?\b(?=.{0,80}\bteam)|\b(?:football\w*|soccer|goalies?|goal ?keepers?|keeper|striker|penalty|goal)\b/;

/**
 * These are the looks that `heap` asks of the mates: they run in, then pile or cheer. A new look
 * in the list of places needs an entry here too.
 */
const tumbling: Player['looks'] = {
  runs: { pose: 'run', feel: 'laugh', count: 6 },
  piles: { pose: 'dive', feel: 'laugh' },
  cheers: { pose: 'up', feel: 'laugh' },
};

export const pitches = {
  floodlit: {
    tells: [
      /\b(?:football|soccer|stadium|sports?|rugby)\b/,
      /\b(?:floodlights?|flood lights?|lights?|lamps?)\b/,
      /\b(?:on|one (?:by|after)|night|flicker\w*|empty|old)\b/,
    ],
    unless:
      /\b(?:scor\w*|goal|striker|player|kicks?|boy|girl|man|woman|he|she|dog|cat|team|tent|circus|ufo|kiss\w*|crowd|fans|women's|fireworks|christmas)\b/,
    shows: `${GROUND} come go turn switch on one after other by flicker snow fog mist bulb mast tower buzz slowly four warm`,
    draw: floodlit,
  },
  topcorner: {
    tells: [
      FOOTBALL,
      /\b(?:scor\w*|smash\w*|smack\w*|shoot\w*|shot|goal|hits?|kicks?|blasts?|slots?|top corner|winner)\b/,
      /\b(?:pile\w*|jump\w* on|on top of|celebrat\w*|hug\w*|top corner|last[ -]minute|team-?mates?|whole team|mob\w*)\b/,
    ],
    unless:
      /\b(?:sav(?:e|es|ed|ing)|basketball|hockey|dog|cat|robot|american|table|kids|tent|circus|dragon|misses|grandma|own goal|window)\b/,
    shows: `${GROUND} ${PLAYED}`,
    // The keeper has a single look because she is seen in the middle shot alone. The scorer needs
    // two looks for the kick and two more for the bottom of the heap.
    players: told => {
      return {
        ...team(told, tumbling),
        scorer: {
          told: kitted(told, 'red'),
          size: 0.75,
          looks: {
            runs: { pose: 'run', count: 6 },
            kicks: { pose: 'kick', feel: 'shout' },
            kneels: { pose: 'up', feel: 'laugh' },
            lies: { pose: 'lie', feel: 'laugh' },
          },
        },
        keeper: {
          told: `a ${isMen(told) ? 'man' : 'woman'} with blond hair in a yellow shirt and black trousers`,
          size: 0.56,
          looks: { dives: { pose: 'dive', feel: 'worry' } },
        },
      };
    },
    draw: fading(topcorner),
  },
  eyesshut: {
    tells: [
      /\b(?:goalies?|goal ?keepers?|keeper)\b/,
      /\b(?:sav(?:e|es|ed|ing)|stops?|blocks?|catch\w*)\b/,
      /\b(?:eyes?|accident\w*|pile\w*|on top of|whole team|celebrat\w*|anyway|luck\w*|face)\b/,
    ],
    unless: /\b(?:hockey|dog|cat|robot|zoo|bee|grandma|dragon|horse)\b/,
    shows: `${GROUND} ${PLAYED}`,
    // This time the keeper is the one below, so she has `kneels` and `lies` besides the four faces
    // of the save. There is no scorer, as the shot comes from nobody who is seen.
    players: told => ({
      ...team(told, tumbling),
      keeper: {
        told: `a ${isMen(told) ? 'man' : 'woman'} with blond hair in a yellow shirt and black trousers`,
        size: 0.66,
        looks: {
          fears: { pose: 'guard', feel: 'fear' },
          shuts: { pose: 'guard', feel: 'asleep' },
          wonders: { pose: 'stand', feel: 'surprise' },
          cheers: { pose: 'up', feel: 'laugh' },
          kneels: { pose: 'up', feel: 'laugh' },
          lies: { pose: 'lie', feel: 'laugh' },
        },
      },
    }),
    draw: fading(eyesShut),
  },
} satisfies Record<string, Tableau>;
