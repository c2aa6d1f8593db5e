/*
 * Draws eight set scenes as strings of SVG, each from a moment in time and a stage that carries
 * the told words, the width and whether the film loops. A scene first tests the words with
 * lower-case patterns to pick its variants, then turns time into eased stages, and then joins
 * shapes from back to front, since later strings paint over earlier ones. Nothing is kept between
 * frames, so a frame depends on its arguments alone. The table at the end ties each drawing to the
 * word lists it goes with, and for the horses also to the players it asks for by key.
 */
import { shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { actor, type Beat, flame, type Pose, performed, under } from './actor';
import { clash } from './blades';
import { roleIn } from './casting';
import type { Player, Stage, Tableau } from './kit';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  seen,
  shine,
  sky,
  starlight,
  stormclouds,
  sway,
  times,
} from './kit';
import { hourOf } from './lands';
import { falling, flakes } from './rain';
import { ANYBODY, KIN, WORN } from './words';

/** What everybody has seen once and wants to see again: horses by the sea, a girl on a roof, a longship, an avalanche. */

const isShe = (told: string) => /\b(?:she|her|girl|woman|princess|lady|witch|queen|heroine|ballerina)\b/.test(told);
/**
 * One person word anywhere is enough to put a rider in the saddle, so "a girl and a horse" counts
 * as ridden. There is no i flag, so the words have to arrive in lower case.
 */
const RIDER = /\b(?:cowboy|cowgirl|rider|rides?|riding|knight|princess|prince|girl|boy|man|woman)\b/;

/** Nobody holds them. */
function gallops(time: number, stage: Stage) {
  const { told, player } = stage;
  // The sea is tested before the dry land for both the ground and the dust, so "a cowboy on the
  // beach" gets surf and pale spray rather than cacti and sand.
  const isSea = /\b(?:beach|sea|surf|shore|coast|waves|wet sand|ocean)\b/.test(told);
  const isDry = /\b(?:prairie|canyon|desert|cowboy|cowgirl|wild west|western|plain)\b/.test(told);
  const areMany = /\bhorses\b/.test(told);
  const leaves = /\binto the sunset\b|\brides? (?:off|away)\b/.test(told);
  const hour = hourOf(told, 'sunset');
  // Stays 0 unless the words send the rider away and the film doesn't loop, because a horse that
  // has shrunk into the distance can't join up with its first frame. Only the lone horse reads it;
  // the rows of the herd are fixed.
  const goes = leaves && !stage.isLoop ? time : 0;
  // Lays out count copies, step apart, and slides them left by rounds steps per unit of time. For
  // a seamless loop, rounds must be a multiple of the period in draw: the buttes alternate by i %
  // 2 and move 2 steps, the plants repeat by i % 3 and move 3.
  const flows = (count: number, step: number, rounds: number, draw: (i: number) => string) =>
    times(count, i => {
      const span = count * step;
      // The remainder keeps its sign in JavaScript, so span is added and the remainder taken again
      // to stay within 0 and span. With 6 copies 420 apart, 2 rounds and time 0.5, copy 0 goes
      // from -420 to 2100 of 2520, and is drawn at 840 once half the span is taken off.
      const x = ((((i - time * rounds) * step) % span) + span) % span;
      return place(draw(i), { x: x - span / 2 });
    });
  // Each row holds x, the y of the feet, the height and a coat letter. The rows run from the
  // smallest horse to the largest, so the near ones paint over the far ones; keep that order when
  // adding one. The letters must be keys that players returns.
  const herd = areMany
    ? [
        [-420, 300, 300, 'b'],
        [330, 296, 320, 'c'],
        [40, 330, 380, 'a'],
        [-260, 410, 520, 'c'],
        [300, 424, 560, 'a'],
      ]
    : [[0, mix(410, 300, goes), mix(640, 210, goes), 'a']];
  const scene =
    sky(hour.sky, -450, 190) +
    disc(isDry ? 0 : 260, 60, isDry ? 170 : 110, hour.sun) +
    shine(isDry ? 0 : 260, 60, 620, hour.sun, 0.9) +
    (isSea
      ? rect(-1300, 150, 2600, 170, shade(hour.land, 0.1)) +
        times(12, i =>
          line(
            `M${260 - 130 - ((i * 37) % 90) + 14 * sway(time, 2, i / 7)} ${160 + i * 10}h${170 + ((i * 53) % 130)}`,
            hour.sun,
            6,
            { opacity: 0.5 },
          ),
        ) +
        flows(8, 360, 1, () => line('M-130 300Q-60 272 0 296T130 300', '#FFFFFF', 13, { opacity: 0.75 })) +
        fill('M-1300 306Q0 280 1300 306V1300H-1300Z', '#C89A78') +
        fill('M-1300 306Q0 280 1300 306V350Q0 330 -1300 356Z', '#FFFFFF', { opacity: 0.3 })
      : (isDry
          ? flows(6, 420, 2, i =>
              fill(
                i % 2 ? 'M-150 210L-130 -40H-60L-50 -80H40L50 -40H120L150 210Z' : 'M-110 210L-90 30H80L110 210Z',
                hour.far,
              ),
            )
          : flows(6, 420, 1, () => fill('M-260 230Q-60 70 60 110T280 230Z', hour.far))) +
        fill('M-1300 206Q0 180 1300 206V1300H-1300Z', isDry ? '#C87A4A' : hour.land) +
        flows(12, 260, 3, i =>
          isDry
            ? i % 3
              ? disc(0, 300 + (i % 3) * 30, 40, '#A8623A', 9)
              : line('M0 300V190M0 260H-34V220M0 240H34V196', '#4E6A44', 20)
            : line('M0 300q10 -40 24 -60M10 300q20 -30 40 -40', hour.near, 9),
        )) +
    herd
      .map(([x, y, high, coat], i) => {
        // The rows mix numbers with a letter, so TypeScript types each entry as either, and every
        // use has to convert it.
        const size = Number(high);
        // The shadow stays at the row's own spot while the horse sways and lifts above it. The
        // offsets by i keep the herd from moving in step.
        return (
          under(Number(x), Number(y) + 4, size * 0.3, 0.28) +
          player(String(coat), {
            x: Number(x) + 24 * sway(time, 1, i / 5),
            y: Number(y) - size * 0.02 * Math.abs(sway(time, 4, i / 5)),
            high: size,
            look: 'run',
            step: time * 9 + i * 0.23,
          }) +
          times(9, k => {
            // Each of the nine puffs lives seven times per unit of time, a ninth of a life apart.
            // For a horse 400 high, a puff at half its life is 180 behind, 56 up, 17 in radius and
            // at opacity 0.4. It has faded to nothing when own wraps to 0, so the jump back to the
            // hooves isn't seen.
            const own = (time * 7 + k / 9 + i * 0.2) % 1;
            return disc(
              Number(x) - size * 0.2 - size * 0.5 * own,
              Number(y) - size * 0.14 * Math.sin(own * 3.14),
              size * (0.02 + 0.045 * own),
              isSea ? '#EAF8FF' : isDry ? '#E8B88A' : '#D8CCB0',
              undefined,
              { opacity: 0.8 * (1 - own) },
            );
          })
        );
      })
      .join('');
  // A loop keeps one fixed framing, since a slow push in would snap back at the seam. Otherwise it
  // moves from 1 to 1.06 over the film.
  return (
    seen(scene, stage.isLoop ? 1.02 : mix(1, 1.06, stage.isLoop ? 0 : time), 0, mix(0, -10, stage.isLoop ? 0 : time)) +
    edges(0.45)
  );
}

const _petal = 'M-7 0Q-16 -18 0 -34Q16 -18 7 0Z';
/** They hear the oars first. */
function longships(time: number, stage: Stage) {
  const { told } = stage;
  const areMany = /\b(?:longships|ships|fleet|vikings)\b/.test(told);
  // In a loop the approach is frozen at 0.6, and only the parts driven by time itself go on
  // moving: oars, sail, swell and mist.
  const t = stage.isLoop ? 0.6 : time;
  // Draws a whole ship around its own origin, with the water near y 0, and places it only at the
  // end. That lets the same drawing serve the near ship and the two far ones, with part as its
  // opacity and i as its offset in rhythm.
  const ship = (x: number, y: number, size: number, part: number, i: number) => {
    const pull = (time * 3 + i * 0.13) % 1;
    // One stroke swings the outer ends of the oars by up to 34 either way, three strokes per unit
    // of time. A quarter through a stroke a is 34, so the first oar runs from -200 to -284. All
    // eight share a and therefore pull together.
    const a = 34 * Math.sin(pull * 6.283);
    // The order matters: mast and sail first, then the crew, then the hull, which hides the lower
    // part of their bodies, and last the shields and the oars that hang outside it.
    const drawn =
      line('M0 -30V-420', '#4A3426', 17) +
      fill(
        `M-170 -400H170Q${190 + 14 * sway(time, 2)} -260 170 -130Q0 ${-100 + 9 * sway(time, 2)} -170 -130Q${-150 + 14 * sway(time, 2)} -260 -170 -400Z`,
        '#F0E4CC',
      ) +
      times(4, k => fill(`M${-130 + k * 78} -400h38q10 140 0 282h-38q10 -140 0 -282Z`, '#B8343E', { opacity: 0.9 })) +
      line('M-184 -402H184', '#4A3426', 13) +
      times(
        8,
        k =>
          disc(-210 + k * 60, -70, 20, ['#E0B890', '#D0A078'][k % 2]!) +
          fill(`M${-232 + k * 60} -74Q${-210 + k * 60} -112 ${-188 + k * 60} -74Z`, '#8A94A8') +
          rect(-228 + k * 60, -56, 36, 40, ['#6A4A3A', '#4A5A6A'][k % 2]!, 6),
      ) +
      fill(
        'M-330 -190Q-370 -60 -260 20Q0 90 260 20Q390 -60 350 -230Q340 -270 390 -290Q400 -320 366 -330Q300 -320 306 -250Q320 -110 230 -50H-240Q-300 -90 -290 -180Q-290 -220 -330 -190Z',
        '#7A5034',
      ) +
      fill('M-292 -20Q0 60 300 -20Q280 10 260 20Q0 90 -260 20Q-280 6 -292 -20Z', '#5A3824') +
      disc(366, -304, 7, '#F8E04A') +
      times(
        9,
        k =>
          disc(-226 + k * 58, -24 + 20 * Math.sin((k / 8) * 3.14), 31, ['#C8343E', '#3A6AA8', '#E0B03A'][k % 3]!) +
          disc(-226 + k * 58, -24 + 20 * Math.sin((k / 8) * 3.14), 9, '#D8D0C0'),
      ) +
      times(8, k => line(`M${-200 + k * 58} 20L${-250 + k * 58 - a} 130`, '#A87A4E', 9));
    return `<g opacity="${part.toFixed(2)}">${place(drawn, { x, y: y + 7 * sway(time, 1, i / 3), scale: size, turn: 1.6 * sway(time, 1, i / 3) })}</g>`;
  };
  const near = done(t, 0, 1);
  // Shrinks ships and offsets on a stage narrower than 620: at 310 everything is halved. It is
  // capped at 1, so a wide stage doesn't enlarge the ship.
  const fit = Math.min(1, stage.wide / 620);
  // The two extra ships go in before the first bank of mist, which veils them, while the main ship
  // stands between that bank and the front one. The front bank thins from 0.42 to 0.21 as the ship
  // comes near, and the ship itself fades in from 0.35.
  const scene =
    sky(['#6A7E90', '#9AACB4', '#D4D8D0'], -450, 200) +
    shine(240, -200, 420, '#FFF8E4', 0.7) +
    times(6, i =>
      fill(`M${-1240 + i * 440} 200L${-1040 + i * 440} ${-60 - ((i * 91) % 130)}L${-760 + i * 440} 200Z`, '#8496A0', {
        opacity: 0.5,
      }),
    ) +
    rect(-1300, 190, 2600, 1200, '#5E7A88') +
    (areMany ? ship(-430 * fit, 230, 0.34, 0.55, 1) + ship(440 * fit, 240, 0.4, 0.65, 2) : '') +
    times(5, i => disc(-900 + i * 440 + 60 * sway(time, 1, i / 5), 230, 380, '#E4EAEA', 60, { opacity: 0.5 })) +
    ship(
      mix(-110, 20, near) * fit,
      mix(310, 340, near),
      mix(0.72, 1.02, near) * fit,
      stage.isLoop ? 1 : mix(0.35, 1, done(t, 0.1, 0.5)),
      0,
    ) +
    times(9, i =>
      line(`M${-860 + i * 210 + 24 * sway(time, 1, i / 5)} ${390 + (i % 3) * 24}q40 -14 80 0t80 0`, '#B8CCD0', 7, {
        opacity: 0.7,
      }),
    ) +
    times(7, i =>
      disc(-900 + i * 330 + 90 * sway(time, 1, i / 7), 410, 330, '#E8EEEC', 54, { opacity: 0.42 * (1 - 0.5 * near) }),
    );
  return seen(scene, 1.02) + edges(0.45);
}

/** It has started a thousand metres above, and it doesn't brake. */
function avalanche(time: number, stage: Stage) {
  const { told } = stage;
  const isBoard = /\bsnowboard\w*/.test(told);
  const role = roleIn(told, { isHer: isShe(told), coat: '#F0803A', legs: '#2E4A8A' });
  // Drives the gap, the face, the gaze and the shake together. A loop holds it at 0.5, which means
  // the fearful face and the look back over the shoulder throughout.
  const near = stage.isLoop ? 0.5 : time;
  const bounce = 14 * Math.abs(sway(time, 4));
  // One hop: it leaves the snow at 0.52, is highest at 0.67 and lands at 0.82. The clamp to 0 and
  // 1 keeps the sine from starting further waves before and after it.
  const jump = stage.isLoop ? 0 : Math.sin(Math.max(0, Math.min(1, (time - 0.52) / 0.3)) * Math.PI);
  // The front of the snow cloud. The rider stays at 170 on a wide stage, so the gap closes from
  // 930 to 600 and the cloud never reaches the middle of the drawing.
  const wall = mix(-760, -430, near);
  // Shared by the ground, the trees that lean back against it and the rider's tilt. Change it here
  // only, or they no longer agree.
  const slope = 24;
  const one = actor(
    { ...role, hat: undefined },
    {
      isAloft: true,
      legs: [
        [66, -20],
        [44, -44],
      ],
      arms: [
        [84 + 20 * jump, 110],
        [-70 - 40 * jump, -50],
      ],
      lean: 24,
      face: near > 0.4 ? 'fear' : 'shout',
      gaze: near > 0.3 && near < 0.7 ? -0.9 : 0.8,
      wind: 0.9,
      wave: time * 8,
    },
  ).drawing;
  const gear = isBoard
    ? fill('M-130 0Q-150 -16 -160 -30L-120 -14H150Q180 -18 190 -36Q186 0 150 8H-100Z', '#E0405A')
    : fill('M-120 0H160Q190 -4 204 -26Q196 10 160 14H-120Z', '#E0405A') +
      fill('M-100 18H180Q210 14 224 -8Q216 28 180 32H-100Z', '#B82E4A');
  // Scatters 26 discs from the front of the wall back to 620 behind it. The seed has to give the
  // same draws on each frame, as only churn is meant to move them; adding or reordering a draw in
  // the callback changes the whole cloud.
  const clouds = (seed: number, dx: number, tone: string, size: number) =>
    many(26, seed, ({ between }, i) => {
      const churn = 40 * Math.sin(time * 25 + i * 1.7);
      return disc(wall + dx - between(0, 620), between(-420, 330) + churn, between(90, 190) * size, tone);
    });
  // Two cloud banks overlap: a bluish one, larger and 60 further ahead, then the white one over
  // it, which leaves a shaded rim at the front. The spray behind the rider is dropped once jump
  // passes 0.05, as nothing touches the snow then, and at the top of the hop the tilt eases from
  // 24 to 6.
  const scene =
    sky(['#3E7AC0', '#A8D0EC', '#F4F8FC'], -450, 200) +
    disc(430, -300, 70, '#FFFBE8') +
    times(
      7,
      i =>
        fill(`M${-1100 + i * 340} 300L${-940 + i * 340} ${-260 - ((i * 71) % 130)}L${-740 + i * 340} 300Z`, '#A8BCD8') +
        fill(`M${-940 + i * 340} ${-260 - ((i * 71) % 130)}l-60 130l40 -14l30 34l44 -40l30 20Z`, '#FFFFFF'),
    ) +
    place(
      fill('M-1900 130H1900V1900H-1900Z', '#E8F0FA') +
        times(16, i => {
          // The 16 marks, 260 apart, wrap in a band 4160 wide, centred on 0. At time 0.1 the first
          // has moved 520 to the left, wraps to 3640 and is drawn at 1560.
          const x = ((((i * 260 - time * 5200) % 4160) + 4160) % 4160) - 2080;
          // Every fourth mark is a fir, the others are streaks in the snow. The whole slope is
          // turned by slope, so a fir is turned back by the same angle to stand upright.
          return i % 4 === 1
            ? place(
                times(3, k =>
                  fill(
                    `M${-60 + k * 14} ${-k * 46}L0 ${-100 - k * 46}L${60 - k * 14} ${-k * 46}Z`,
                    k % 2 ? '#3E6A74' : '#34606A',
                  ),
                ),
                { x, y: 150, turn: -slope },
              )
            : line(`M${x} ${170 + (i % 5) * 44}h150`, '#C4D4EA', 9);
        }),
      { turn: slope, y: 60 },
    ) +
    clouds(5, 60, '#D4E0F0', 1.1) +
    clouds(8, 0, '#FFFFFF', 1) +
    place(
      (jump > 0.05
        ? ''
        : times(9, i =>
            disc(-150 - i * 40, -6 - (i % 3) * 20, 24 + i * 6, '#FFFFFF', undefined, { opacity: 0.9 - i * 0.08 }),
          )) +
        place(gear, { y: 6 }) +
        place(one, { x: 0, y: -136, scale: 1.08 }),
      { x: 170 * Math.min(1, stage.wide / 640), y: 190 - bounce - 170 * jump, turn: slope - 18 * jump, scale: 1.05 },
    ) +
    many(70, 4, ({ between, next }) => {
      // Each flake crosses five times per unit of time, starting from its own random point. It
      // moves 1900 to the right and 300 down in one pass, which makes the snow drive along the
      // slope.
      const own = (next() + time * 5) % 1;
      return disc(-900 + 1900 * own, between(-480, 480) + 300 * own, between(5, 15), '#FFFFFF', undefined, {
        opacity: 0.9,
      });
    });
  const shake = 5 * sway(time, 31) * near;
  // The edges are added outside the shaken group, so the frame stays still while the picture
  // trembles.
  return place(seen(scene, 1.04), { x: shake, y: shake }) + edges(0.35);
}

/** Four hundred people look out of the windows. */
function skysaver(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.6 : time;
  // Any of the four road or rail words gives the same drawing of a bus. Without one of them the
  // thing that falls is a plane, and only the plane trails smoke.
  const isBus = /\bbus\b|\bcar\b|\btrain\b|\btruck\b/.test(told);
  const role = roleIn(told, {
    isHer: isShe(told),
    coat: '#2E6AC8',
    legs: '#2E4A9A',
    shoes: '#D8343E',
    cloak: '#D8343E',
  });
  // Two stages that hand over at 0.44: up to there the hero flies up to the falling thing, after
  // it the weight is taken. Position, tilt, arms, face and framing all hang on these two, so the
  // moment of contact has to match in both and in the numbers below.
  const [meets, holds] = [done(t, 0.1, 0.44), done(t, 0.44, 0.8)];
  // Falls from -560 to -90 by the contact, then sinks 90 and later 60 more, ending at 60. A loop
  // sits at 0.6, when the first sinking is over and the second hasn't begun.
  const y = mix(-560, -90, done(t, 0, 0.44)) + 90 * done(t, 0.44, 0.6) + 60 * done(t, 0.7, 1);
  // The tilt eases from 30 to 12 during the fall, and the hold then brings it to 0, so the thing
  // ends level.
  const tilt = mix(30, 12, meets) * (1 - holds);
  const fit = Math.min(1, stage.wide / 700);
  const smoke = times(9, i => {
    const own = (time * 4 + i / 9) % 1;
    return disc(-200 - 260 * own, -40 - 330 * own, 40 + 90 * own, '#3A3444', undefined, { opacity: 0.7 * (1 - own) });
  });
  const thing = isBus
    ? rect(-330, -130, 660, 210, '#E8B03A', 26) +
      rect(-330, 10, 660, 26, '#2A2438') +
      times(
        6,
        i =>
          rect(-300 + i * 100, -96, 78, 74, '#BCE4F4', 8) +
          disc(-262 + i * 100, -50, 22, ['#E8B490', '#C88A62'][i % 2]!),
      ) +
      [-200, 210].map(x => disc(x, 90, 52, '#2A2438') + disc(x, 90, 24, '#A8B0C0')).join('')
    : fill('M-470 -20Q-430 -70 -330 -74H250Q420 -60 470 10Q430 60 280 66H-300Q-430 40 -470 -20Z', '#F4F6FA') +
      fill('M-470 -20Q-200 30 470 10Q430 60 280 66H-300Q-430 40 -470 -20Z', '#C4CEDC') +
      fill('M-440 -50L-530 -190H-450L-350 -74Z', '#3A6AB8') +
      fill('M20 20L-170 190H-80L190 40Z', '#A8B4C8') +
      fill('M40 -70L-60 -170H0L150 -74Z', '#C4CEDC') +
      times(13, i => rect(-290 + i * 44, -44, 20, 26, '#3A4A6A', 8)) +
      fill('M390 -40Q440 -24 458 -4L400 -8Z', '#3A4A6A') +
      rect(-470, -8, 900, 10, '#3A6AB8');
  const one = actor(role, {
    isAloft: true,
    arms: [
      [mix(150, 166, meets), mix(170, 184, meets)],
      [mix(-150, 200, meets), mix(-170, 176, meets)],
    ],
    legs: [
      [14, mix(-20, 30, holds)],
      [-14, mix(-40, -20, holds)],
    ],
    face: holds > 0.7 ? 'glad' : 'squeeze',
    nod: -8,
    wind: 0.3,
    wave: time * 6,
  }).drawing;
  // Repeats the two sinking terms of y. From the contact on, the hero is therefore 290 below the
  // thing at every moment (200 against -90, and at the end 350 against 60). Change one line and
  // the hands come away from the hull.
  const heroY = mix(420, 200, meets) + 90 * done(t, 0.44, 0.6) + 60 * done(t, 0.7, 1);
  // Starts at 0.42 with nearly 8 of travel and shrinks to 0 at 0.66, so it dies away without a
  // jump. The thing and the hero both add it, which keeps them together.
  const shake = t > 0.42 && t < 0.66 ? 8 * sway(time, 41) * (0.66 - t) * 4 : 0;
  // The white ring lives from 0.43 to 0.56. It widens with time and its opacity is down to about
  // 0.01 when it is dropped, so its end doesn't show. The speed lines go once holds passes 0.6.
  const scene =
    sky(['#4A8AD0', '#A8D0EC', '#FFF0D8'], -450, 300) +
    times(6, i =>
      disc(-900 + i * 360 + 40 * sway(time, 1, i / 6), -200 + (i % 3) * 130, 190, '#FFFFFF', 50, { opacity: 0.7 }),
    ) +
    times(15, i => {
      // The house heights come from a remainder and not from a random draw, so they are the same
      // in each frame: 130 for the first, 227 for the second, and below 340 for all.
      const [x, high] = [-980 + i * 136, 130 + ((i * 97) % 210)];
      return (
        rect(x, 470 - high, 120, high + 200, ['#8A9AC0', '#7A8AB4'][i % 2]!) +
        times(8, k => rect(x + 16 + (k % 3) * 32, 490 - high + Math.floor(k / 3) * 44, 18, 24, '#D4E4F4', 2))
      );
    }) +
    place((isBus ? '' : smoke) + thing, { x: 20 * fit, y: y + shake, turn: tilt, scale: fit * 1.02 }) +
    place(one, { x: 20 * fit, y: heroY + shake, scale: 1.05 }) +
    (t > 0.43 && t < 0.56
      ? disc(20 * fit, heroY - 230, 620 * (t - 0.43) * 7, 'none', 130 * (t - 0.43) * 7, {
          stroke: '#FFFFFF',
          strokeWidth: 13,
          opacity: 1 - (t - 0.43) * 7.6,
        })
      : '') +
    times(9, i =>
      holds > 0.6
        ? ''
        : line(`M${-700 + i * 180} ${-430 + ((i * 131 + time * 4000) % 900)}v-120`, '#FFFFFF', 6, { opacity: 0.5 }),
    );
  return seen(scene, mix(1, 1.06, holds), 0, mix(0, 20, holds)) + edges(0.4);
}

/** One breath, one cut, and then the whole forest notices. */
function bamboo(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the clock runs from 0 to 1 and back to 0, so the cut bamboo rises again and the last
  // frame meets the first. At time 0.25 it is 0.5, at time 0.5 it is 1.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Words that name no samurai, ninja or monk get "samurai" put in front, so "a girl with a
  // katana" still gives the casting a fighter to go by.
  const role = roleIn(/\bsamurai|\bninja|\bmonk/.test(told) ? told : `samurai ${told}`, { isHer: isShe(told) });
  // Leaps from 0 to 1 just after 0.4 and fades to 0 at 0.56. The canes only begin to fall at 0.56,
  // so there is a short pause in which nothing seems to have happened.
  const cuts = t > 0.4 ? 1 - done(t, 0.4, 0.56) : 0;
  const falls = done(t, 0.56, 1);
  const ground = 404;
  // Drawn upright with the grip at the origin, since that is the point the hand holds and the
  // blade turns about.
  const blade = place(
    fill('M-6 -14Q-2 -140 16 -246L24 -234Q12 -130 7 -14Z', '#F4FAFF') +
      disc(0, -14, 17, '#D8A83E', 6) +
      rect(-6, -12, 12, 52, '#2A2438', 4),
    {},
  );
  const still: Pose['legs'] = [
    [40, 0],
    [-36, -44],
  ];
  // The slash happens between 0.36 and 0.42, so the flash at 0.4 falls inside the swing; move
  // these times together. The beats up to 0.36 differ only in the lean, and those from 0.76 on are
  // alike, which gives stillness on either side. The last one lies at 1.2, past the end, so a
  // clock at 1 still has a beat on both sides.
  const beats: Beat[] = [
    {
      at: 0,
      y: ground,
      arms: [
        [40, 40],
        [10, 60],
      ],
      held: [0, 232],
      legs: still,
      face: 'shut',
      gaze: 0.4,
      lean: 4,
    },
    {
      at: 0.36,
      y: ground,
      arms: [
        [40, 40],
        [10, 60],
      ],
      held: [0, 232],
      legs: still,
      face: 'shut',
      gaze: 0.4,
      lean: 8,
    },
    {
      at: 0.42,
      y: ground,
      arms: [
        [-50, -30],
        [100, 102],
      ],
      held: [0, 96],
      legs: still,
      face: 'shout',
      gaze: 0.8,
      lean: 12,
    },
    {
      at: 0.58,
      y: ground,
      arms: [
        [-50, -30],
        [104, 104],
      ],
      held: [0, 100],
      legs: still,
      face: 'calm',
      gaze: 0.8,
      lean: 12,
    },
    {
      at: 0.76,
      y: ground,
      arms: [
        [40, 40],
        [10, 60],
      ],
      held: [0, 232],
      legs: [
        [14, 4],
        [-14, -4],
      ],
      face: 'shut',
      gaze: 0.3,
    },
    {
      at: 1.2,
      y: ground,
      arms: [
        [40, 40],
        [10, 60],
      ],
      held: [0, 232],
      legs: [
        [14, 4],
        [-14, -4],
      ],
      face: 'shut',
      gaze: 0.3,
    },
  ];
  // The blade is the second item, and the second number of each held pair is its angle; the first
  // hand is empty.
  const one = performed(role, beats, t, {
    items: [undefined, blade],
    wind: 0.2 + 0.5 * cuts,
    wave: time * 3,
    scale: 1.2,
  });
  // Draws one cane as two pieces that meet at cut: a stump that stays and a top that slides off.
  // As both use the same height, the cane looks whole until its top moves.
  const cane = (x: number, wide: number, tone: string, i: number) => {
    const cut = 170 + ((i * 37) % 60);
    // Canes further from the middle go later. One at x 0 moves at once and is down when falls is
    // 0.625; one at 760 starts at about 0.26 and is down at about 0.89. The factor 1.6 leaves room
    // for the delay, so even a cane at 900 finishes.
    const own = Math.max(0, Math.min(1, falls * 1.6 - (Math.abs(x) / 900) * 0.5));
    const side = i % 2 ? 1 : -1;
    // Draws a length of cane with a joint every 150, starting 60 below its top end. Joints that
    // would lie past the lower end are left out.
    const stalk = (from: number, to: number) =>
      rect(x - wide / 2, from, wide, to - from, tone) +
      rect(x + wide * 0.14, from, wide * 0.36, to - from, '#1E3A2E', 0, { opacity: 0.25 }) +
      times(9, k =>
        from + 60 + k * 150 < to ? rect(x - wide / 2 - 2, from + 60 + k * 150, wide + 4, 8, shade(tone, 0.3), 3) : '',
      );
    // Squaring own makes the top start slowly and gather speed. Halfway it has moved 47.5 sideways
    // and 160 down and has turned 12 degrees about the cut, out of 190, 640 and 34.
    return (
      stalk(cut, 900) +
      `<g transform="translate(${side * 190 * own ** 2} ${640 * own ** 2}) rotate(${side * 34 * own ** 1.5} ${x} ${cut})">${stalk(-900, cut)}${times(3, k => fill(`M${x} ${-300 + k * 130}q${side * 90} -30 ${side * 170} 10q${-side * 90} 20 ${-side * 170} -10Z`, '#6AA84E'))}</g>`
    );
  };
  // Nine canes stand behind the fighter and two thick ones in front, drawn after the flash, so the
  // cut seems to pass between them.
  const scene =
    sky(['#A8D0B0', '#D8ECC8', '#FFFBE0'], -450, 330) +
    shine(0, -100, 760, '#FFFFE8', 0.7) +
    times(17, i => rect(-980 + i * 122, -900, 20, 1700, '#9AC8A0')) +
    fill('M-1300 330Q0 290 1300 330V1300H-1300Z', '#7A9A5A') +
    times(9, i => cane(-760 + i * 190 + ((i * 53) % 60), 36, ['#5E9A5A', '#6EAA62'][i % 2]!, i)) +
    under(0, ground + 4, 150) +
    one.drawing +
    (cuts > 0.02
      ? fill('M-900 150Q0 190 900 130Q0 206 -900 150Z', '#FFFFFF', { opacity: cuts }) +
        line('M-900 156Q0 200 900 136', '#FFFFFF', 5, { opacity: cuts })
      : '') +
    [-620, 640].map((x, i) => cane(x, 74, '#3E7A4A', i + 2)).join('') +
    many(46, 6, ({ between, next }, i) => {
      const own = (next() + time) % 1;
      return place(fill('M0 0Q30 -12 64 0Q30 12 0 0Z', i % 2 ? '#6AA84E' : '#8AC06A'), {
        x: between(-800, 800) + 60 * Math.sin(own * 8),
        y: -480 + 960 * own,
        turn: 300 * own + i * 40,
        scale: between(0.5, 1),
      });
    });
  // Moves in to 1.14 before the cut, then gives back 0.1 as the canes fall. The white flash lasts
  // only while cuts is above 0.85, that is, right after 0.4.
  return (
    seen(scene, mix(1, 1.14, done(t, 0, 0.4)) - 0.1 * falls, 0, mix(0, 20, t)) +
    dark(cuts > 0.85 ? 0.4 : 0, '#FFFFFF') +
    edges(0.4)
  );
}

/** He only has to say it once. */
function stormstaff(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const kind = isShe(told) && !/\bwizard\b/.test(told) ? 'witch' : 'wizard';
  // The foes are taken out of the words before casting, so that they don't shape the hero: "a
  // wizard fights an army of orcs" becomes "wizard a wizard fights an". The foes are drawn by orc
  // instead.
  const role = roleIn(`${kind} ${told.replace(/\borcs?\b|\bgoblins?\b|\barmy of \w+/g, '')}`, { cloak: '#3A3A6E' });
  // The staff is fully up at 0.34, before the first strike at 0.44. These four times drive the
  // flash, the bolts, the shake and the fate of the orcs, so change them only here.
  const [lifts, hits] = [done(t, 0.14, 0.34), [0.44, 0.6, 0.74, 0.86]];
  // Each strike flares to 1 and fades over 0.1. The strikes are at least 0.12 apart, so one flash
  // is over before the next, and the maximum simply picks the one that is burning.
  const strike = Math.max(...hits.map(at => (t >= at ? 1 - done(t, at, at + 0.1) : 0)));
  const staff =
    rect(-7, -230, 14, 400, '#8A5E40', 6) +
    disc(0, -240, 30, '#8AD8FF') +
    disc(-8, -248, 10, '#FFFFFF') +
    line('M-24 -214Q-44 -260 -10 -280M24 -214Q44 -260 10 -280', '#8A5E40', 11);
  const ground = 420;
  // The pose changes between 0.14 and 0.34 only and is then held nearly still. The x is the same
  // in all beats and must match the rock and the shadow in the scene, or the feet leave the
  // ground.
  const one = performed(
    role,
    [
      {
        at: 0,
        x: -330 * Math.min(1, stage.wide / 640),
        y: ground,
        arms: [
          [20, 10],
          [40, 80],
        ],
        held: [0, 0],
        face: 'calm',
        gaze: 0.9,
      },
      {
        at: 0.14,
        x: -330 * Math.min(1, stage.wide / 640),
        y: ground,
        arms: [
          [20, 10],
          [40, 80],
        ],
        held: [0, 0],
        face: 'angry',
        gaze: 0.9,
      },
      {
        at: 0.34,
        x: -330 * Math.min(1, stage.wide / 640),
        y: ground,
        arms: [
          [110, 130],
          [204, 176],
        ],
        held: [0, 10],
        face: 'shout',
        gaze: 0.9,
        legs: [
          [26, 4],
          [-26, -12],
        ],
      },
      {
        at: 1.1,
        x: -330 * Math.min(1, stage.wide / 640),
        y: ground,
        arms: [
          [100, 110],
          [204, 176],
        ],
        held: [0, 10],
        face: 'shout',
        gaze: 0.9,
        legs: [
          [26, 4],
          [-26, -12],
        ],
      },
    ],
    t,
    { items: [undefined, staff], wind: 0.3 + 0.4 * lifts, wave: time * 5, scale: 1.14 },
  );
  const orc = (i: number) => {
    // The orcs stand in three rows of nine, each row 46 lower and 0.1 larger. Orc 10 gets x 50, y
    // 296 and size 0.52. Later orcs are nearer and paint over earlier ones.
    const [x, y, size] = [-60 + ((i * 97) % 860), 250 + Math.floor(i / 9) * 46, 0.42 + Math.floor(i / 9) * 0.1];
    // Every fourth orc shares a strike, so each bolt clears orcs from all over the field and not
    // just where it lands.
    const at = hits[i % 4]!;
    // Runs from 0 to 1 within a quarter of the clock after the strike, and the orc is then left
    // out. For the last strike at 0.86 it only reaches 0.56 by the end, so those orcs are still in
    // the air.
    const own = t > at ? Math.min(1, (t - at) * 4) : 0;
    const step = 16 * Math.sin((time * 5 + i * 0.31) * 6.283);
    return own >= 1
      ? ''
      : place(
          line(`M-20 -120L${-26 - step} 0M20 -120L${26 + step} 0`, '#3A3040', 30) +
            fill('M-60 -110Q-70 -260 0 -270Q70 -260 60 -110Z', '#4A3A34') +
            line(`M-50 -230L-110 ${-190 + step}M50 -230L100 -270L120 -350`, '#6A9A4E', 26) +
            line('M112 -320L140 -440', '#7A5A44', 10) +
            fill('M120 -440L180 -470L190 -400L140 -400Z', '#A8B0BC') +
            disc(0, -300, 52, '#6A9A4E', 48) +
            fill('M-50 -310L-96 -336L-46 -286ZM50 -310L96 -336L46 -286Z', '#6A9A4E') +
            disc(-20, -306, 9, '#FFE04A') +
            disc(16, -306, 9, '#FFE04A') +
            fill('M-24 -276L-16 -300L-8 -276ZM8 -276L16 -300L24 -276Z', '#FFF8E4'),
          {
            x: (x - 60 * t + 420 * own) * Math.min(1, stage.wide / 640) + 40,
            y: y - 330 * Math.sin(own * 3.14),
            scale: size,
            flip: true,
            turn: 300 * own,
          },
        );
  };
  const bolt = (x: number, at: number) => {
    // Fades in the same way as strike, so the bolt and the light on the scene go out together.
    // Below 0.02 nothing is drawn.
    const own = t >= at ? 1 - done(t, at, at + 0.1) : 0;
    return own <= 0.02
      ? ''
      : line(`M${x + 60} -470l-50 190l56 -10l-80 200l60 -8l-60 210`, '#FFFFFF', 17, { opacity: own }) +
          line(`M${x + 60} -470l-50 190l56 -10l-80 200l60 -8l-60 210`, '#9AB8FF', 44, { opacity: 0.35 * own }) +
          clash(x - 20, 300, own, Math.floor(at * 100));
  };
  // The list of bolt positions is matched to hits by index, so the two must stay equally long. The
  // glow takes its place from one.near, which means performed has to run before the scene is put
  // together.
  const scene =
    sky(['#12142A', '#2E3A5E', '#6A7084'], -450, 260) +
    stormclouds(time) +
    shine(100, -380, 620, '#9AB8FF', 0.3 * lifts + 0.5 * strike) +
    times(8, i =>
      fill(`M${-1240 + i * 330} 280L${-1050 + i * 330} ${20 - ((i * 91) % 150)}L${-840 + i * 330} 280Z`, '#2A3248'),
    ) +
    fill('M-1300 240Q0 210 1300 240V1300H-1300Z', '#3A4048') +
    times(27, orc) +
    [60, 330, 500, 210].map((x, i) => bolt(x * Math.min(1, stage.wide / 640), hits[i]!)).join('') +
    fill('M-1300 470L-700 410L-160 400L-60 470L0 1300H-1300Z', '#262A38') +
    under(-330 * Math.min(1, stage.wide / 640), ground + 2, 120) +
    one.drawing +
    shine(one.near.x, one.near.y - 270, 190, '#8AD8FF', lifts * (0.6 + 0.4 * strike)) +
    falling(130, 4, time);
  const shake = strike > 0.4 ? 8 * sway(time, 43) * strike : 0;
  return (
    place(seen(scene, mix(1, 1.06, t)), { x: shake, y: shake }) + dark(strike > 0.85 ? 0.35 : 0, '#E4ECFF') + edges(0.5)
  );
}

/** They have never needed to go anywhere. */
function jellyfish(time: number, stage: Stage) {
  const { told } = stage;
  // A single jellyfish is meant by "a", "one" or "the" with up to two words before the name, as in
  // "one big pink jellyfish". Otherwise, or with "floating in", five are drawn.
  const one = /\b(?:a|one|the) (?:\w+ ){0,2}jelly ?fish\b/.test(told) && !/\bfloating in\b/.test(told);
  const TONES = ['#FF9AD8', '#8AD8FF', '#C8A0FF', '#9AF0D8', '#FFC89A'];
  const jelly = (x: number, y: number, size: number, i: number) => {
    // Two squeezes per unit of time, offset by i so that the animals don't beat together.
    const pulse = sway(time, 2, i * 0.17);
    const tone = TONES[i % 5]!;
    // Width and height work against each other: at pulse 1 the bell is 94 by 134, at pulse -1 it
    // is 126 by 106. The placement lifts it by 12 at the narrow end, so each squeeze seems to push
    // it upward.
    const [wide, high] = [110 - 16 * pulse, 120 + 14 * pulse];
    // The bell is painted after the tentacles so that it covers their upper ends.
    return place(
      shine(0, 0, 330, tone, 0.6) +
        times(7, k => {
          const x0 = -70 + k * 23;
          // The phase grows by 1 from each point of the strand to the next, so the bend travels
          // along it. T mirrors the previous control point, which keeps the curve smooth without
          // another one being given.
          return line(
            `M${x0} 10Q${x0 + 30 * Math.sin(time * 6.283 + k)} 130 ${x0 - 20 * Math.sin(time * 6.283 + k + 1)} 230T${x0 + 24 * Math.sin(time * 6.283 + k + 2)} ${330 + (k % 3) * 50}`,
            tone,
            5 + (k % 2) * 4,
            { opacity: 0.55 },
          );
        }) +
        times(3, k =>
          line(`M${-34 + k * 34} 10Q${-60 + k * 50} 100 ${-30 + k * 34} 170T${-40 + k * 36} 260`, '#FFFFFF', 13, {
            opacity: 0.3,
          }),
        ) +
        fill(
          `M${-wide} 16Q${-wide - 10} ${-high} 0 ${-high}Q${wide + 10} ${-high} ${wide} 16Q${wide * 0.7} 40 ${wide * 0.5} 14Q${wide * 0.25} 40 0 14Q${-wide * 0.25} 40 ${-wide * 0.5} 14Q${-wide * 0.7} 40 ${-wide} 16Z`,
          tone,
          { opacity: 0.82 },
        ) +
        fill(
          `M${-wide * 0.6} -10Q${-wide * 0.6} ${-high * 0.8} 0 ${-high * 0.82}Q${wide * 0.3} ${-high * 0.8} ${wide * 0.3} -30Q0 -10 ${-wide * 0.6} -10Z`,
          '#FFFFFF',
          { opacity: 0.35 },
        ),
      {
        x: x + 30 * sway(time, 1, i / 5),
        y: y + 26 * sway(time, 1, i * 0.23) - 12 * pulse,
        scale: size,
        turn: 7 * sway(time, 1, i / 3),
      },
    );
  };
  // The bubbles rise from 480 to -480 and start again below. Over a time of 1 each comes back to
  // its own starting point, so a loop has no seam.
  const scene =
    sky(['#0E2A5E', '#0A1A40', '#060C22'], -450, 450) +
    times(6, i =>
      fill(`M${-500 + i * 210} -900L${-700 + i * 260} 900H${-560 + i * 260}L${-440 + i * 210} -900Z`, '#8AC0F0', {
        opacity: 0.07 + 0.03 * sway(time, 1, i / 6),
      }),
    ) +
    many(60, 5, ({ between, next }) =>
      disc(between(-900, 900), 480 - 960 * ((next() + time) % 1), between(2, 6), '#BCE4FF', undefined, {
        opacity: 0.5,
      }),
    ) +
    (one
      ? jelly(0, -110, 1.5, 1)
      : jelly(-560, -200, 0.6, 3) +
        jelly(560, -60, 0.66, 2) +
        jelly(-300, 60, 0.9, 0) +
        jelly(330, -240, 0.8, 4) +
        jelly(30, -90, 1.25, 1));
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.12, stage.isLoop ? 0 : time)) + edges(0.55);
}

/** A story is told here, or it will be. */
function campfire(time: number, stage: Stage) {
  const { told } = stage;
  const isCold = /\b(?:snow\w*|winter|cold|ice)\b/.test(told);
  const isBeach = /\b(?:beach|sea|lake)\b/.test(told);
  const folk =
    /\b(?:friends|people|they|family|kids|children|scouts|adventurers|couple|two|girl|boy|man|woman|cowboy|he|she)\b/.test(
      told,
    );
  // Only looked at when folk is true, and each of its words is also in that list; a new word here
  // must be added there too. A group is always the same three people, while one person is cast
  // from the told words.
  const group = /\b(?:friends|people|they|family|kids|children|scouts|adventurers)\b/.test(told);
  // The common pose. Each sitter spreads it and sets a nod and a face of their own over it.
  const sits: Pose = {
    isAloft: true,
    legs: [
      [84, 20],
      [74, 10],
    ],
    arms: [
      [60, 100],
      [50, 94],
    ],
    face: 'glad',
    gaze: 0.6,
    nod: 3 * sway(time, 1),
  };
  // The flip is done in an inner placement and the position in an outer one, so the figure is
  // mirrored without its x being mirrored too. That turns those on the right the other way from
  // those on the left, with the fire between them. Only number 1 laughs, at the height of the
  // sway.
  const one = (told: string, x: number, i: number) =>
    place(
      place(
        actor(roleIn(told), {
          ...sits,
          nod: 4 * sway(time, 1, i / 3),
          face: i === 1 && sway(time, 2) > 0.3 ? 'laugh' : 'glad',
        }).drawing,
        { flip: x > 0 },
      ),
      { x, y: 330, scale: 1.04 },
    );
  // The fire comes after the people and the stones, so its glow falls over them. The five flames
  // are matched to their sizes by index, with the largest, 1.66, last and in the middle. Snow on
  // the ground wins over a beach when the words name both.
  const scene =
    sky(isCold ? ['#0C1438', '#2A3E7A', '#7A84B0'] : ['#0A1030', '#22346A', '#5A4A7A'], -450, 300) +
    starlight(230, 200, { time, seed: 5 }) +
    fill('M-900 -360Q-200 -90 900 -450V-310Q-100 60 -900 -190Z', '#B8B0F0', { opacity: 0.11 }) +
    times(13, i => {
      const x = -960 + i * 160;
      // A fir is four triangles, each 84 higher and 20 narrower on either side than the one below,
      // so the half-width goes from 110 to 50. The snow cap uses the same top point as its
      // triangle and must move with it.
      return times(
        4,
        k =>
          fill(
            `M${x - 110 + k * 20} ${310 - k * 84}L${x} ${150 - k * 84}L${x + 110 - k * 20} ${310 - k * 84}Z`,
            '#121C3E',
          ) +
          (isCold
            ? fill(
                `M${x - 44 + k * 8} ${214 - k * 84}L${x} ${150 - k * 84}L${x + 44 - k * 8} ${214 - k * 84}L${x} ${200 - k * 84}Z`,
                '#C8D4F0',
              )
            : ''),
      );
    }) +
    (isBeach ? rect(-1300, 270, 2600, 300, '#1E3468') : '') +
    fill('M-1300 300Q0 260 1300 300V1300H-1300Z', isCold ? '#A8B8E0' : isBeach ? '#8A7A7A' : '#26304E') +
    place(
      fill('M-170 0L0 -230L170 0Z', '#C8743E') +
        fill('M0 -230L170 0H60Z', '#94502A') +
        fill('M-50 0L0 -190L50 0Z', '#3A2230'),
      { x: 480, y: 316, scale: 0.9 },
    ) +
    shine(0, 330, 760, '#FF9A4A', 0.65 + 0.06 * sway(time, 5)) +
    disc(0, 420, 320, '#FFB86A', 40, { opacity: 0.35 }) +
    (folk
      ? group
        ? one('girl with long red hair in a green jumper', -330, 0) +
          one('boy with black hair in a blue jumper', 330, 1) +
          one('man with a brown beard in a red shirt', -520, 2)
        : one(told, -300, 0)
      : '') +
    times(8, i => disc(-130 + i * 37, 430 + 9 * Math.sin(i * 1.9), 30, '#5E5A70', 22)) +
    [-28, 28, 0]
      .map(turn =>
        place(rect(-130, -15, 260, 30, '#6A4430', 14) + disc(-130, 0, 14, '#D8A878') + disc(130, 0, 14, '#D8A878'), {
          y: 408,
          turn,
        }),
      )
      .join('') +
    [-70, 70, -26, 30, 0]
      .map((x, i) => place(flame(time, i * 0.23), { x, y: 410, scale: [0.9, 0.86, 1.3, 1.2, 1.66][i]! }))
      .join('') +
    shine(0, 300, 330, '#FFE0A0', 0.7) +
    many(60, 6, ({ between, next }) => {
      // Each spark rises twice per unit of time, from 330 to -470, while it spreads out and
      // shrinks to half. The sine makes it invisible at both ends of its life, which hides the
      // wrap.
      const own = (next() + time * 2) % 1;
      return disc(
        between(-80, 80) * (1 + 2 * own) + 40 * Math.sin(own * 9),
        330 - 800 * own,
        between(3, 7) * (1 - own * 0.5),
        '#FFD27A',
        undefined,
        { opacity: Math.sin(own * 3.14) },
      );
    }) +
    (isCold ? flakes(time, 70) : '');
  return (
    seen(scene, stage.isLoop ? 1.04 : mix(1, 1.16, stage.isLoop ? 0 : time), 0, mix(0, 20, stage.isLoop ? 0 : time)) +
    edges(0.55)
  );
}

const FOLK = `${ANYBODY} ${WORN} ${KIN}`;
/**
 * The coats used when the words name no colour and nobody rides. The keys are the letters in the
 * rows of the herd, so a new letter there needs an entry here.
 */
const COATS = table<Readonly<Record<string, string>>>({ a: 'white', b: 'black', c: 'brown' });

/**
 * With satisfies each entry is checked as a Tableau while the exact keys stay known to the
 * compiler. The word lists are separate from the patterns inside the drawings, so a word added
 * here changes nothing in a picture until its function tests for it too.
 */
export const classics = {
  gallops: {
    tells: [
      /\b(?:horses?|stallion|mustangs?|cowboy|cowgirl)\b/,
      /\b(?:gallop\w*|run|runs|running|rides?|riding|rac(?:e|es|ing)|on (?:a|his|her|the) horse)\b/,
      /\b(?:beach|sea|shore|sand|surf|sunset|sunrise|prairie|canyon|desert|plains?|wild|meadow|field|dust|waves|away|horizon|free\w*)\b/,
    ],
    unless:
      /\b(?:unicorn|knights|army|chas\w*|bandits?|train|carriage|groom|robot|blind|jump\w*|seen from above|from above|overtak\w*|city|stops?|castle|fence|drives?|shoot\w*|two|dog|cat|moon walk|river bed|mare is)\b/,
    shows: `${FOLK} horse stallion mustang cowboy cowgirl rider gallop run ride race beach sea shore sand surf wet sunset sunrise prairie canyon desert plain wild meadow field dust wave away horizon into off free freedom herd mane wind white black brown across along through water splash west western sun alone lone come in behind`,
    // Builds one player for each coat letter. The drawing asks for the look "run" by name, so both
    // the letters and that name are a contract between the two.
    players: (told): Readonly<Record<string, Player>> => {
      // Takes a colour only if the horse follows directly or after one more word, so "white wild
      // horse" gives white, while "a white dress on a horse" gives none.
      const tone = /\b(white|black|brown|grey)\b(?= (?:\w+ )?(?:horse|stallion|mustang))/.exec(told)?.[1];
      const isRidden = RIDER.test(told.replace(/\bwild\b/g, ''));
      // Cowgirl and cowboy come first wherever they stand; after them the first person word in the
      // text counts. Words such as "rider" name nobody in particular and fall back to "a man".
      const who = /\bcowgirl\b/.test(told)
        ? 'a cowgirl'
        : /\bcowboy\b/.test(told)
          ? 'a cowboy'
          : `a ${/\b(knight|princess|prince|girl|boy|man|woman)\b/.exec(told)?.[1] ?? 'man'}`;
      return Object.fromEntries(
        Object.entries(COATS).map(([key, usual]): [string, Player] => {
          // A named colour goes to all three horses. Without one, ridden horses are all brown, and
          // free ones keep their usual white, black and brown.
          const horse = `a ${tone ?? (isRidden ? 'brown' : usual)} horse`;
          // With a rider the player is the person and the horse is only the mount of the run;
          // without one the horse itself is the player.
          return [
            key,
            isRidden
              ? { told: who, size: 0.8, looks: { run: { mount: horse, gait: 'run', count: 10 } } }
              : { told: horse, size: 0.8, looks: { run: { gait: 'run', count: 10 } } },
          ];
        }),
      );
    },
    draw: gallops,
  },
  longships: {
    tells: [
      /\b(?:longships?|viking (?:ships?|boats?)|vikings)\b/,
      /\b(?:mist|fog|oars?|row\w*|sail\w*|sea|water|fjord|com(?:e|es|ing)|slid\w*|horn|emerg\w*|appear\w*)\b/,
    ],
    unless:
      /\b(?:burn\w*|fire|fight\w*|battle|storm|dragon|kraken|funeral|sink\w*|beach|land(?:s|ing)?|village|girl|drink\w*|feast)\b/,
    shows:
      'longship long viking ship boat fleet mist fog oar row sail sea water fjord come slide horn emerge appear out of through move time rhythm together sound dawn morning silent slowly mountain shield warrior crew epic glide in',
    draw: longships,
  },
  avalanche: {
    tells: [/\bavalanche\b/, /\b(?:ski\w*|snowboard\w*|rac\w*|rid\w*|escap\w*|behind|chas\w*|down|fle(?:e|es|eing))\b/],
    unless: /\b(?:dog|cabin|train|car|village|buried|rescue\w*|two|helicopter|yeti)\b/,
    shows: `${FOLK} avalanche flee ski skier skiing snowboard snowboarder race ride escape outrun behind chase down mountain slope snow right jump fast speed camera follow side from close epic come`,
    draw: avalanche,
  },
  skysaver: {
    tells: [
      /\b(?:plane|airplane|aeroplane|jet|bus|airliner)\b/,
      /\b(?:catch\w*|caught|sav(?:e|es|ing)|hold\w*|stops?|lifts?|carr\w+)\b/,
      /\b(?:superhero\w*|cape|hero|heroine|woman|man|girl|boy|she|he|super\w*)\b/,
      /\b(?:falling|falls?|crash\w*|cape|superhero\w*|super\w*)\b/,
    ],
    unless:
      /\b(?:misses|ticket|stop at|late|paper plane|pilot|train|kiss\w*|station|seat|driver|friends?|suitcase|school bus|runs?)\b/,
    shows: `${FOLK} superhero superheroine superman superwoman super hero heroine plane airplane aeroplane jet airliner bus catch save hold stop lift carry fall crash out sky city bare hand last second sweat fly up mid air passenger just boot slide asphalt ground street people scream inside`,
    draw: skysaver,
  },
  bamboo: {
    tells: [
      /\bbamboo\b/,
      /\b(?:samurai|ninja|sword|katana|blade|master|monk)\b/,
      /\b(?:cut\w*|draws?|drawing|pull\w*|slash\w*|slic\w*|swing\w*|falls?|stand\w*)\b/,
    ],
    unless: /\b(?:fights?|two|vs|panda|tiger|army|battle|duel|rain of)\b/,
    shows: `${FOLK} bamboo forest samurai ninja master monk sword katana blade cut draw pull slash slice swing fall stand all everything one single then eye shut close breath wind leaf slow silent half`,
    draw: bamboo,
  },
  stormstaff: {
    tells: [
      /\b(?:wizard|mage|witch|sorcer\w+)\b/,
      /\b(?:lightning|thunder\w*|storm)\b/,
      /\b(?:army|orcs?|goblins?|enem\w+|soldiers|staff|strik\w*|hits?|calls?|down|summon\w*)\b/,
    ],
    unless: /\b(?:dragon|castle|duel|two|potion|cat|tower|ship|vs|versus|book|skeletons?)\b/,
    shows: `${FOLK} wizard mage witch sorcerer sorceress lightning thunder storm army orc goblin enemy soldier staff raise lift strike hit come down call summon sky from bolt destroy spell magic battle field cloud epic hold`,
    draw: stormstaff,
  },
  jellyfish: {
    tells: [/\bjelly ?fish(?:es)?\b/],
    unless:
      /\b(?:girl|boy|man|woman|diver|city|sky|eats?|fish tank|aquarium|sting\w*|giant|room|mermaid|whale|turtle|sandwich|beach)\b/,
    shows:
      'jellyfish jelly fish float glow drift swim dark sea ocean deep water light dreamy slow slowly blue pink purple colorful colourful loop calm up underwater bubble move through neon',
    draw: jellyfish,
  },
  campfire: {
    tells: [/\b(?:campfire|camp fire|bonfire)\b/],
    unless:
      /\b(?:guitar|danc\w*|crowd|witch\w*|dress|burns? the|wolf|bear|ghost|monster|kiss\w*|coffee|heard|marshmallow|village|ritual|jump\w*|story|sleep\w*|dragon|horror)\b/,
    shows: `${FOLK} campfire camp fire bonfire spark flame fly up star sky snow winter night forest wood tree tent beach sea lake sit around warm cozy cosy crackle burn loop family kid children scout adventurer cowboy people laugh talk talking under milky way mountain old log`,
    draw: campfire,
  },
} satisfies Record<string, Tableau>;
