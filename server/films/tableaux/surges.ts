/*
 * Builds six animated scenes as SVG text: a robot rising from the sea, a pet at the wheel, a robot
 * with a pancake, a figure sinking in water, a flock at dusk and a battle in space. Each function
 * first turns stage.told and the time into a few numbers and flags, then joins shapes whose order
 * decides what covers what. Things that must move together read the same number, so such a number
 * is seldom safe to change for one of them alone. Shared helpers supply the characters, planets
 * and hours, and the exported table pairs each function with its word patterns.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  stormclouds,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { hourOf } from './lands';
import { globeOf } from './leavings';
import { type One, oneIn } from './pair';
import { falling } from './rain';
import { robot } from './robot';
import { furOf, headOf, kindIn } from './rodents';
import { planet, stars } from './space';
import { tinkid, tinOf } from './tinfolk';
import { visage } from './visage';
import { WORN } from './words';

/** What comes up, goes down, or goes round; and small drivers and cooks. */

const swell = (y: number, tone: string, high: number, time: number, ahead: number) =>
  fill(
    `M-1400 ${y}${times(10, i => `q70 ${-high * (1 + 0.4 * sway(time, 2, i / 5 + ahead))} 140 0t140 0`)}V1400H-1400Z`,
    tone,
  );

/** It had only gone for a swim, forty years ago. */
function fromsea(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The second argument is the hour to use when the text names none. Its colours are used only
  // without a storm.
  const hour = hourOf(told, 'sunset');
  const isStormy = /\b(?:storm\w*|rain\w*|thunder)\b/.test(told);
  const up = done(t, 0.12, 0.82);
  // The robot trembles sideways only while it is on its way up. Half of the same value moves the
  // whole picture up and down at the end, so both come to rest together.
  const shake = up > 0 && up < 1 ? 4 * Math.sin(time * 210) : 0;
  // The robot's origin climbs from far below the picture to 600, since a smaller y is higher.
  const y = mix(1330, 600, up);
  // Three tones from back to front: the far water behind the robot, the swell at its waterline,
  // and the swell in front of the boat.
  const sea = isStormy ? ['#2A4656', '#1E3644', '#122530'] : ['#3E6E86', '#2C5670', '#1A3A52'];
  const [sealine, size] = [190, 0.98];
  const drip = times(34, i => {
    const x = -250 + i * 15.4;
    const own = (time * 3 + ((i * 37) % 100) / 100) % 1;
    // A rough outline of the robot: beyond 200 from the middle the water runs off the shoulders,
    // 640 up, and nearer in off the head, 960 up. When up is 1, a drop near the middle starts at
    // about -339 and one at x -250 at about 98.
    const top = y - (Math.abs(x) > 200 ? 640 : 960) * size + Math.abs(x) * 0.5;
    // Water from a part above the picture starts at its top edge, so that no drop spends its time
    // out of sight.
    const from = Math.max(top, -450);
    // Parts still under water shed nothing. At the start the top of the head is at about 389,
    // below the sea line at 190, and the first drops come when up passes about 0.27.
    return top < sealine
      ? line(`M${x} ${mix(from, sealine, own)}v${60 + (i % 4) * 26}`, '#DDF4FF', 6, {
          opacity: 0.75 * (up < 1 ? 1 : 0.6),
        })
      : '';
  });
  // The robot stands between the far water and the swell at the sea line, which hides whatever has
  // not yet come up. The factor up * (1 - up) * 4 is 0 at both ends and 1 halfway, so that swell
  // grows from 17 to 47 and calms down again. The eyes have overlapping spans and light one after
  // the other.
  const scene =
    sky(isStormy ? ['#141C2A', '#3A4A5A', '#7A8A90'] : hour.sky, -450, 170) +
    (isStormy ? stormclouds(time) : shine(-420, 60, 620, hour.sun, 0.9) + disc(-420, 80, 70, hour.sun)) +
    rect(-1400, 130, 2800, 1300, sea[0]!) +
    place(
      robot({
        eyes: [done(t, 0.3, 0.36), done(t, 0.34, 0.4)],
        nod: 0.6 * (1 - done(t, 0.5, 0.8)),
        arm: [mix(4, 20, up), -10],
        hasFlowers: false,
        lamps: /\bred\b/.test(told) ? '#FF6A4A' : '#7FF0FF',
      }),
      { x: shake, y, scale: size },
    ) +
    // Weeds, and a crab that has lived there.
    (up > 0.2
      ? times(6, i =>
          line(
            `M${-190 + i * 76} ${y - 690 * size + (i % 2) * 40}q${13 + 8 * sway(time, 2, i / 5)} 60 ${-5} ${130 + (i % 3) * 30}`,
            '#2E6A4A',
            15,
          ),
        )
      : '') +
    drip +
    swell(sealine, sea[1]!, 17 + 30 * up * (1 - up) * 4, time, 0) +
    (up > 0.03 && up < 0.99
      ? many(50, 6, ({ between, next }) => {
          const own = (next() + time * 4) % 1;
          const side = between(-1, 1);
          // Each drop flies an arc that begins and ends at the sea line. At its peak a drop in the
          // middle is 190 above the line, one at the far side only 95, which rounds off the
          // splash.
          return disc(
            side * (300 + 130 * own),
            sealine - 190 * Math.sin(Math.PI * own) * (1 - 0.5 * Math.abs(side)),
            between(7, 20) * (1 - own * 0.5),
            '#F4FCFF',
            undefined,
            { opacity: 0.85 * (1 - own) },
          );
        }) +
        times(4, i =>
          disc(0, sealine + 20, 330 + 110 * ((time * 3 + i / 4) % 1) + i * 30, 'none', 34 + 13 * i, {
            stroke: '#DDF4FF',
            strokeWidth: 9,
            opacity: 0.5,
          }),
        )
      : '') +
    // A boat that would rather be elsewhere.
    place(
      fill('M-90 -20Q-70 30 -30 32H50Q84 26 96 -26Q40 -14 0 -14T-90 -20Z', '#C8503E') +
        rect(-24, -66, 54, 50, '#F4ECDC', 5) +
        rect(-14, -56, 34, 20, '#2E4A5E', 3) +
        line('M40 -18V-110', '#5A4A3E', 7),
      { x: mix(520, 640, t), y: 300 + 14 * sway(time, 3), turn: 9 * sway(time, 3, 0.2), scale: 0.9 },
    ) +
    swell(320, sea[2]!, 26 + 34 * up * (1 - up) * 4, time, 0.4) +
    (isStormy ? falling(140, 4, time, { long: 64 }) : '');
  // The shake is put on outside seen, and edges is added after it, so the darkened border holds
  // still while the picture trembles.
  return (
    place(seen(scene, fits(stage, 460) * mix(1.08, 0.98, up), 0, mix(30, -30, up)), { y: shake * 0.5 }) + edges(0.5)
  );
}

/** It has no licence, and nobody has told it about the carpet. */
function smalldriver(time: number, stage: Stage) {
  const { told } = stage;
  const kind = kindIn(told);
  const fur = furOf(told, kind);
  // The pattern allows one word between colour and vehicle: "blue toy car" is blue, but "blue
  // little toy car" does not match. Then exec gives null, the empty list takes its place, and the
  // default red applies.
  const [, said = 'red'] =
    /\b(red|blue|yellow|green|pink|orange|black|white)\b (?:\w+ )?(?:car|truck|bus|scooter|convertible|motorcycle)/.exec(
      told,
    ) ?? [];
  // The cast only quiets the type checker, as said may be any of the eight colours. A colour added
  // to the pattern but not to this table falls back to red.
  const [tone, deep] = (
    {
      red: ['#E0423A', '#9A2428'],
      blue: ['#3E86D0', '#245488'],
      yellow: ['#F4C03A', '#B8821E'],
      green: ['#4EA85A', '#2E6E3A'],
      pink: ['#F08AB0', '#B84E7A'],
      orange: ['#F08A34', '#B0581A'],
      black: ['#3A3A4A', '#1E1E2A'],
      white: ['#F0EEE8', '#B8B4AC'],
    } as const
  )[said as 'red'] ?? ['#E0423A', '#9A2428'];
  const isOutside = /\b(?:street|road|city|park|garden|beach|highway|desert)\b/.test(told);
  const gone = time * 2400;
  // A small rattle on the road, plus one jump between time 0.45 and 0.6 that peaks at 90 when time
  // is 0.525. A loop has no jump, and for the same reason no slipper is drawn in it.
  const bump =
    6 * Math.abs(Math.sin(time * 60)) +
    (time > 0.45 && time < 0.6 && !stage.isLoop ? 90 * Math.sin(((time - 0.45) / 0.15) * Math.PI) : 0);
  // Uses the same span as the jump: -13 at take-off, 0 at the top and 13 on landing, so the nose
  // points up and then down. The two spans must be changed together.
  const tilt =
    time > 0.45 && time < 0.6 && !stage.isLoop ? -13 * Math.cos(((time - 0.45) / 0.15) * Math.PI) : 1.5 * sway(time, 9);
  // Slides a thing left and brings it back on the right; adding wide before the second remainder
  // keeps the result from going negative. Callers pass the number of things times their spacing as
  // wide, as in 12 * 260 = 3120 for the road marks, so the row closes without a gap. At time 0.5
  // the first mark is at 360. A speed below 1 is for things further off.
  const roll = (x: number, wide: number, speed = 1) => ((((x - gone * speed) % wide) + wide) % wide) - wide / 2;
  const wheel = (x: number) =>
    disc(x, 0, 54, '#23222C') +
    disc(x, 0, 32, '#E8E4DC') +
    place(line('M-22 0H22M0 -22V22', '#8A8894', 7), { x, turn: time * 2600 });
  // The driver comes first and the bodywork after, so the car hides its lower half. The sunglasses
  // are placed by the car and not by the head, so they need moving if the head's position or scale
  // changes.
  const car =
    place(headOf(kind, fur, { gaze: [0.8, 0], mouth: 0.5 + 0.4 * sway(time, 4) }), {
      x: -10,
      y: -126,
      scale: 0.82,
      turn: 3 * sway(time, 6),
    }) +
    (/\b(?:sunglasses|cool|glasses)\b/.test(told)
      ? rect(-66, -256, 58, 36, '#1A1822', 13) +
        rect(6, -256, 58, 36, '#1A1822', 13) +
        line('M-10 -244H8', '#1A1822', 8)
      : '') +
    fill('M-70 -40Q-84 -140 -10 -146Q70 -140 60 -40Z', fur[0]) +
    fill('M90 -96L150 -180H166L130 -90Z', '#BFE8F8', { opacity: 0.75 }) +
    line('M70 -80L104 -122', '#2A2A36', 9) +
    place(disc(0, 0, 34, 'none', 42, { stroke: '#2A2A36', strokeWidth: 10 }), { x: 108, y: -126, turn: 24 }) +
    line('M40 -100Q80 -96 104 -120', fur[0], 30) +
    disc(106, -122, 17, '#F0A0A0') +
    fill(
      'M-260 -20Q-270 -96 -190 -100H-80Q-70 -60 -20 -58H70Q110 -60 130 -92Q250 -90 266 -20Q260 14 240 14H-240Q-260 10 -260 -20Z',
      tone,
    ) +
    fill('M-262 -24H266Q260 14 240 14H-240Q-260 10 -262 -24Z', deep) +
    disc(246, -50, 19, '#FFF8D0', 22) +
    shine(270, -50, 130, '#FFF0B0', 0.7) +
    disc(-250, -54, 10, '#FF8A6A', 15) +
    place(disc(0, 0, 24, '#FFF6E4') + fill('M0 13Q-20 -2 -13 -13Q-5 -19 0 -9Q5 -19 13 -13Q20 -2 0 13Z', tone), {
      x: 0,
      y: -22,
    }) +
    place(wheel(-160) + wheel(160), { y: 14 });
  // Wall stripes move at 0.3, sofas and lamps at 0.5 and the floor at full speed, which gives the
  // room its depth. The slipper covers 2400 in a run, the same as the floor, and is at x 100 when
  // the jump starts and at -80 at its top, so its start of 1180 is tied to the time of the jump.
  const home =
    rect(-1400, -1400, 2800, 1640, '#F0D8B4') +
    times(16, i => rect(roll(i * 180, 2880, 0.3), -460, 54, 640, '#E8C89C', 0, { opacity: 0.6 })) +
    times(2, i =>
      place(
        rect(-170, -190, 340, 150, '#C8643E', 40) +
          rect(-210, -120, 90, 190, '#D87A50', 34) +
          rect(120, -120, 90, 190, '#D87A50', 34) +
          rect(-130, -70, 260, 110, '#E08A5E', 20) +
          rect(-180, 50, 30, 46, '#5A3A2A') +
          rect(150, 50, 30, 46, '#5A3A2A'),
        { x: roll(i * 1500 + 300, 3000, 0.5), y: 160, scale: 1.5 },
      ),
    ) +
    times(2, i =>
      place(
        line('M0 0V-430', '#8A6A4A', 15) +
          fill('M-100 -410L-60 -540H60L100 -410Z', '#FFE29A') +
          shine(0, -450, 330, '#FFE8B0', 0.6) +
          disc(0, 0, 74, '#5A3A2A', 13),
        { x: roll(i * 1500 + 1000, 3000, 0.5), y: 250 },
      ),
    ) +
    rect(-1400, 236, 2800, 20, '#FFF6E4') +
    rect(-1400, 256, 2800, 1300, '#B87E4E') +
    times(16, i => line(`M${roll(i * 240, 3840)} 256l-190 400`, '#9A663A', 7)) +
    times(2, i => fill(`M${roll(i * 1900 + 500, 3800)} 330h900l-90 110h-990Z`, '#5A8A9A')) +
    // Somebody's slipper makes a good ramp.
    (stage.isLoop
      ? ''
      : place(fill('M-140 0Q-150 -60 -60 -74Q60 -80 150 -10V0Z', '#7A5AA0') + fill('M-140 0H150V14H-140Z', '#F0E4D0'), {
          x: mix(0, -2400, time) + 1180,
          y: 420,
        }));
  const road =
    sky(['#5AACDC', '#B4E0EE', '#F4F4DC'], -450, 230) +
    times(9, i =>
      place(rect(-16, -120, 32, 130, '#7A5236') + disc(0, -190, 110, i % 2 ? '#5EA85A' : '#7ABE66', 120), {
        x: roll(i * 330, 2970, 0.4),
        y: 240,
      }),
    ) +
    rect(-1400, 230, 2800, 1400, '#7ABE5E') +
    rect(-1400, 300, 2800, 230, '#5E6474') +
    times(12, i => rect(roll(i * 260, 3120), 400, 130, 13, '#F4F0DC', 4));
  // The shadow stays on the ground and shrinks as the car leaves it, from 280 to about 190 at the
  // top of the jump.
  const scene =
    (isOutside ? road : home) +
    disc(0, 424, 280 - bump, '#2A1A14', 17, { opacity: 0.35 }) +
    place(car, { x: 20 * sway(time, 1), y: 362 - bump, turn: tilt, scale: 1.06 }) +
    times(6, i =>
      line(`M${-330 - ((time * 900 + i * 90) % 420)} ${180 + i * 36}h-110`, '#FFFFFF', 8, { opacity: 0.6 }),
    );
  return seen(scene, fits(stage, 420) * 1.04, 0, 30) + edges(0.35);
}

/** The recipe says to turn it. It doesn't say where it has to land. */
function robotcook(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const tin = tinOf(told);
  // The misspelling is there because told may contain it. These words decide whether the second
  // toss ends overhead or back in the pan.
  const sticks = /\b(?:ceiling|celing|sticks?|stuck|wall)\b/.test(told);
  const flips = [0.18, 0.46];
  // Progress of each toss, held between 0 and 1. The flights last 0.2 each, so they run from t
  // 0.18 to 0.38 and from 0.46 to 0.66.
  const part = flips.map(at => Math.min(1, Math.max(0, (t - at) / 0.2)));
  // The toss that counts now. At 0.46 the second takes over at 0, so between the flights the first
  // one stays at 1 and the pancake lies in the pan.
  const last = t < 0.46 ? part[0]! : part[1]!;
  const isAir = last > 0 && last < 1;
  // 0.56 is the middle of the second flight, where its arc is highest. There the flight has
  // reached -404, and the stuck pancake starts from -404 too, so it does not jump when one rule
  // hands over to the other.
  const stuck = sticks && t > 0.56;
  const falls = sticks ? done(t, 0.84, 0.93) : 0;
  // The pan jerks up by at most 46 in the first 0.3 of a flight. The hand that holds it and the
  // resting pancake both read pan[1], so they go along.
  const pan: readonly [number, number] = [
    196,
    -150 - (isAir && last < 0.3 ? 46 * Math.sin((last / 0.3) * Math.PI) : 0),
  ];
  const high = stuck ? 1 : Math.sin(Math.PI * last);
  // Squaring falls makes the drop start slowly and gain speed: halfway through it has covered only
  // a quarter of the way, to -293.
  const at = { x: 70 + 196, y: stuck ? mix(-404, 40, falls ** 2) : mix(150, sticks && t > 0.46 ? -404 : -190, high) };
  // The argument is how round the pancake looks. Near 0.2 it is seen almost edge on, as in the
  // pan, and near 1 from above; in the air it swings between 0.25 and 0.95 to look like tumbling.
  const cake = (round: number) =>
    disc(0, 0, 74, '#B8742E', 74 * round) +
    disc(0, -4, 68, '#F0B860', 66 * round) +
    disc(-20, -8, 24, '#D8943E', 22 * round);
  // The pan is inside the robot's own group, while the pancake is outside and placed in scene
  // coordinates, so moving or scaling the robot leaves the pancake behind. A strip in the
  // counter's colour is painted over the robot's lower part, so that it stands behind the counter.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#F4E0BC') +
    times(9, i =>
      times(6, j => rect(-1000 + i * 230, -330 + j * 92, 222, 84, (i + j) % 2 ? '#F8EACC' : '#FFF4DE', 6)),
    ) +
    rect(-1300, -1300, 2600, 880, '#E8D4B0') +
    rect(-1300, -424, 2600, 13, '#C8A878') +
    place(
      rect(-150, -150, 300, 250, '#8AD0EC', 6) +
        disc(60, -60, 34, '#FFF8D0') +
        fill('M-150 50Q-60 0 20 40T150 30V100H-150Z', '#7AB866') +
        line('M-150 -150H150V100H-150ZM0 -150V100M-150 -20H150', '#FFFFFF', 15),
      { x: -420, y: -150 },
    ) +
    times(4, i =>
      place(line('M0 0V70', '#5A4A44', 9) + disc(0, 100, 34, ['#C8503E', '#3E7A8E', '#E0A83A', '#5A9A5E'][i]!, 30), {
        x: 390 + i * 86,
        y: -360,
      }),
    ) +
    line('M350 -362H690', '#8A6A4A', 13) +
    rect(-1300, 262, 2600, 900, '#4E8A8E') +
    rect(-1300, 240, 2600, 28, '#FFF6E4', 4) +
    times(8, i => rect(-960 + i * 250, 300, 220, 300, '#5E9CA0', 8)) +
    // The stove, and a plate with those that went well.
    rect(130, 226, 300, 18, '#2E3240', 6) +
    [190, 340].map(x => disc(x, 224, 50, '#FF8A3A', 7, { opacity: 0.8 + 0.2 * sway(time, 7) })).join('') +
    disc(-330, 234, 120, '#FFFFFF', 15) +
    times(4, i => disc(-330, 222 - i * 15, 84, '#B8742E', 13) + disc(-330, 218 - i * 15, 80, '#F0B860', 11)) +
    rect(-350, 150, 36, 24, '#FFE88A', 5) +
    place(
      tinkid(tin, {
        hands: [
          [-110, stuck ? -230 : -130],
          [150, pan[1] + 6],
        ],
        gaze: [isAir || stuck ? 0.7 : 0.6, isAir || stuck ? -1 : 0.5],
        mood: stuck ? (falls > 0.9 ? 1 : 0) : isAir ? 0 : 0.8,
        tip: isAir || stuck ? -8 : 4,
        blink: Math.abs(t - 0.42) < 0.014,
      }) +
        // It has an apron, as one has.
        fill('M-56 -176H56L70 -62Q0 -40 -70 -62Z', '#F4F0E4') +
        fill('M0 -96Q-26 -116 -17 -132Q-7 -139 0 -126Q7 -139 17 -132Q26 -116 0 -96Z', '#E8604A') +
        place(rect(-60, -9, 74, 17, '#4A3A34', 7) + disc(84, 0, 84, '#3A3E4E', 19) + disc(84, -5, 74, '#23262E', 13), {
          x: pan[0] - 10,
          y: pan[1],
        }),
      { x: 0, y: 300, scale: 1.02 },
    ) +
    rect(-120, 268, 240, 40, '#4E8A8E') +
    place(cake(isAir ? 0.25 + 0.7 * Math.abs(Math.cos(last * 9)) : stuck && falls < 0.1 ? 0.22 : 0.2), {
      x: at.x,
      y: isAir || stuck ? at.y : 132 + (pan[1] + 150),
      turn: isAir ? 20 * Math.sin(last * 12) : 0,
    }) +
    (stuck && falls > 0 && falls < 1 ? '' : '') +
    (isAir || stuck
      ? ''
      : times(4, i => {
          const own = (time * 3 + i / 4) % 1;
          // The sine takes each wisp of steam from nothing to 0.6 and back to nothing, so it is
          // invisible at the moment it starts again from below.
          return line(`M${230 + i * 24} ${96 - 130 * own}q13 -20 0 -40t0 -40`, '#FFFFFF', 9, {
            opacity: 0.6 * Math.sin(own * Math.PI),
          });
        }));
  return seen(scene, fits(stage, 480) * mix(1.02, 1.1, t), 30, 0) + edges(0.35);
}

/** It is quiet here, and the light is a long way up. */
function sinksdown(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const own = oneIn(told);
  // The face gets a copy without long hair, because the floating hair is drawn here by mane. The
  // original is left unchanged, and its isMan decides whether there is any mane.
  const one: One = { ...own, isLong: false };
  // The eyes stay shut unless the text speaks of eyes or opening. The light over the face uses the
  // same value and comes up with them.
  const opens = /\b(?:opens?|eyes)\b/.test(told) ? done(t, 0.6, 0.72) : 0;
  // In a loop the depth drifts about the middle, because a steady descent would jump back at the
  // restart.
  const down = stage.isLoop ? 0.5 + 0.3 * sway(time) : t;
  // The colour must stand right before the garment: "red dress" is red, while "red silk dress"
  // finds nothing and becomes white below.
  const dress = /\b(red|blue|green|yellow|black|white|pink|purple) (?:dress|gown|coat)/.exec(told)?.[1];
  // Each colour in the pattern has an entry here, and white is the fallback, which is what makes
  // the ! hold. A new colour has to be added in both places.
  const coat = (
    {
      red: '#C8404A',
      blue: '#3E6AB0',
      green: '#3E8A66',
      yellow: '#E8B84A',
      black: '#2A2A3A',
      white: '#F0F2FA',
      pink: '#E88AA8',
      purple: '#7A5AA8',
    } as Readonly<Record<string, string>>
  )[dress ?? 'white']!;
  // It goes up where she goes down.
  const mane = (size: number, tone: string, ahead: number) =>
    place(
      fill(
        'M-114 -10Q-210 -130 -262 -290Q-196 -262 -176 -206Q-190 -350 -128 -450Q-84 -380 -86 -318Q-50 -440 26 -496Q34 -410 24 -340Q86 -450 172 -440Q124 -360 122 -288Q196 -330 268 -280Q190 -150 114 -10Z',
        tone,
      ) +
        line(
          'M-70 -130Q-120 -230 -130 -350M-20 -150Q-20 -280 14 -400M40 -140Q80 -260 130 -380M80 -120Q150 -200 200 -250',
          '#FFFFFF',
          6,
          {
            opacity: 0.14,
          },
        ),
      { scale: size, turn: 5 * sway(time, 1, ahead) },
    );
  // Two manes of different size and phase, with a faint shadow between them, give the hair depth,
  // and the face goes on last. For s = -1 and 1 the same lines make both arms. Forearm, palm and
  // fingers repeat one sway term, and a change in only one of them would take the hand off the
  // arm.
  const figure =
    (own.isMan
      ? ''
      : mane(1.1, one.hair, 0.3) + disc(0, -170, 190, '#0A2A4A', 190, { opacity: 0.12 }) + mane(0.94, one.hair, 0)) +
    fill(
      `M-150 900Q-250 ${560 + 30 * sway(time, 1)} -170 300Q-90 256 -56 214H56Q90 256 170 300Q250 ${560 - 30 * sway(time, 1)} 150 900Z`,
      coat,
    ) +
    fill('M60 218Q90 256 170 300Q240 560 150 900H70Q150 520 60 218Z', '#0A2A4A', { opacity: 0.25 }) +
    [-1, 1]
      .map(
        s =>
          line(
            `M${s * 150} 320Q${s * (300 + 14 * sway(time, 1))} 250 ${s * 370} ${70 + 26 * sway(time, 1, s * 0.2)}`,
            one.skin,
            58,
          ) +
          disc(s * 376, 44 + 26 * sway(time, 1, s * 0.2), 34, one.skin, 40) +
          times(4, i =>
            line(`M${s * (360 + i * 11)} ${30 + 26 * sway(time, 1, s * 0.2)}l${s * (i * 8 - 8)} -52`, one.skin, 14),
          ),
      )
      .join('') +
    visage(one, { lids: opens, gaze: [0, -0.3], smile: -0.05, brow: -0.2, iris: '#3E9AC0' });
  // The figure itself moves only from y -20 to 40. The sense of sinking comes mostly from the
  // surroundings: the sky's upper edge and the bright surface move up, bubbles rise, and the blue
  // veil over everything thickens from 0.08 to 0.2.
  const scene =
    sky(['#8AE4EC', '#2E9ABC', '#0E4E7E', '#04203E'], -450 - 200 * down, 460) +
    shine(0, -560 + 60 * (1 - down), 760, '#F4FFFA', 0.85) +
    times(8, i =>
      fill(`M${-330 + i * 90} -700h60L${-760 + i * 260 + 40 * sway(time, 1, i / 8)} 900h-190Z`, '#E4FFFA', {
        opacity: 0.1 + 0.05 * sway(time, 1, i / 5),
      }),
    ) +
    place(figure, { x: 0, y: mix(-20, 40, down) + 8 * sway(time, 1), scale: 0.78, turn: 7 + 4 * sway(time, 1) }) +
    rect(-1300, -1300, 2600, 2600, '#0E5A8A', 0, { opacity: 0.08 + 0.12 * down }) +
    many(60, 5, ({ between, next }) =>
      disc(between(-520, 520) * 0.8, 480 - 1000 * ((next() + time * 2) % 1), between(3, 14), 'none', undefined, {
        stroke: '#F0FFFF',
        strokeWidth: 3.5,
        opacity: 0.65,
      }),
    ) +
    shine(0, -60, 420, '#CFF8FF', 0.35 * opens);
  // A loop keeps a fixed zoom of about 1.05 in place of the slow approach to 1.16.
  return seen(scene, mix(1, 1.16, stage.isLoop ? 0.3 : done(t, 0.3, 1)), 0, mix(0, -30, t)) + edges(0.55);
}

/** Nobody leads. */
function starlings(time: number, stage: Stage) {
  const { told } = stage;
  const hour = hourOf(told, 'sunset');
  const count = 900;
  // All 900 birds become one path, stroked once by line further down, and not 900 separate
  // elements. That is why they share one colour and one width.
  const birds = many(count, 11, ({ between, next }, i) => {
    const a = (i / count) * Math.PI * 2 + next() * 0.7;
    // The square root spreads the birds evenly over the disc. Without it they would crowd in the
    // middle: 0.25 gives a radius of 0.5, and the inner half of the radius holds a quarter of the
    // area.
    const r = Math.sqrt(next());
    // One full turn for a whole run. The flock's shape uses w only once or twice over, in whole
    // multiples, so it closes on itself; a factor such as 1.5 would break that.
    const w = time * Math.PI * 2;
    // A cloud that folds into itself, and is what it was in the end.
    const bend = Math.sin(a * 2 + w) * 0.45 + Math.sin(a * 3 - w * 2) * 0.25;
    const x = 430 * r * Math.cos(a) * (1 + 0.45 * Math.sin(w + r)) + 210 * Math.sin(w + a * 0.4) + between(-14, 14);
    // x must be known first, because the slow wave depends on where the bird is. Neighbours
    // therefore rise together, and the wave runs along the flock.
    const y = -110 + 190 * r * Math.sin(a) * (1 + bend) + 90 * Math.sin(w * 2 + x / 330) + between(-9, 9);
    const size = 3.2 + 2.6 * r * (0.6 + 0.4 * Math.sin(w + a));
    // Adding i gives each bird its own moment in the wing beat, so they do not all flap at once.
    const beat = Math.sin(time * 180 + i) * size * 0.9;
    // Three points make a bird: wing tip, body, wing tip. With size 4 the tips are 6.8 to each
    // side, above the body when beat is positive and below it when negative. One decimal keeps the
    // text of 900 birds short.
    return `M${(x - size * 1.7).toFixed(1)} ${(y - beat).toFixed(1)}L${x.toFixed(1)} ${y.toFixed(1)}L${(x + size * 1.7).toFixed(1)} ${(y - beat).toFixed(1)}`;
  });
  const reeds = times(80, i => {
    const x = -1000 + i * 25;
    const lean = 9 * sway(time, 1, i / 17);
    // Every third reed carries a head. It repeats the expression for the tip's height, 300 + ((i *
    // 37) % 90), and has to follow it to stay on the stalk.
    return (
      line(`M${x} 480L${x + lean} ${300 + ((i * 37) % 90)}`, '#1E1A2A', 5) +
      (i % 3 ? '' : line(`M${x + lean} ${300 + ((i * 37) % 90)}v-34`, '#3A2A2E', 13))
    );
  });
  // In the reflection, a bar's left edge goes back by 20 for every 40 it gains in width, so the
  // bars widen about the same middle, 290, as they come nearer and grow fainter.
  const scene =
    sky(hour.sky, -450, 240) +
    shine(260, 170, 640, hour.sun, 0.95) +
    disc(260, 190, 70, hour.sun) +
    times(5, i =>
      rect(-900 + i * 380 + 20 * sway(time, 1, i / 5), -330 + i * 84, 420, 13, hour.haze, 7, { opacity: 0.35 }),
    ) +
    fill('M-1300 250Q-800 216 -300 244T700 236T1300 250V300H-1300Z', hour.far) +
    rect(-1300, 264, 2600, 1200, hour.land) +
    rect(-1300, 290, 2600, 110, hour.haze, 0, { opacity: 0.5 }) +
    times(10, i =>
      rect(260 - 20 * i + 12 * sway(time, 2, i / 5), 296 + i * 10, 60 + i * 40, 5, hour.sun, 3, {
        opacity: 0.7 - i * 0.05,
      }),
    ) +
    line(birds, '#15131F', 3.4) +
    reeds;
  return seen(scene, fits(stage, 560) * 1.02, 0, 10) + edges(0.45);
}

/** Only the sparks make no noise out there either. */
function spacebattle(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const explodes = !/\b(?:no explosions?|nobody)\b/.test(told);
  // 0 until t 0.6, then up to 1 at the end; t 0.8 gives 0.5. The whole explosion is measured by
  // it, and it stays 0 when the text asks for no explosion.
  const blast = explodes ? Math.max(0, (t - 0.6) / 0.4) : 0;
  // Drawn with the nose to the right and the engines at the left. The enemy ship is the same
  // drawing in other colours, flipped where it is placed.
  const cruiser = (tone: string, light: string, deep: string, glow: string) =>
    [-40, 0, 40].map(y => shine(-390, y, 110, glow, 0.9) + disc(-372, y, 17, '#FFFFFF', 15)).join('') +
    fill('M-370 -70H-120L200 -40L420 0L200 50L-120 84H-370Z', tone) +
    fill('M-370 -70H-120L200 -40L420 0H-370Z', light) +
    fill('M-220 -70L-170 -150H-30L20 -60Z', deep) +
    rect(-140, -136, 76, 22, '#FFE08A', 5) +
    times(15, i => rect(-320 + i * 40, 18 + (i % 2) * 20, 20, 9, i % 4 ? '#FFE08A' : deep, 3)) +
    times(4, i => line(`M${-230 + i * 130} -74v-30`, deep, 13) + line(`M${-230 + i * 130} 82v24`, deep, 13));
  const [one, other] = [
    { x: -330 + 30 * time, y: -90 },
    { x: 400 - 30 * time, y: 90 },
  ];
  const shots = times(16, i => {
    const own = (time * 6 + i * 0.37) % 1;
    const isOurs = i % 2 === 0;
    // Soon after the blast begins the losing ship stops firing, while the other side's shots go
    // on.
    if (blast > 0.1 && !isOurs) return '';
    const [from, to] = isOurs ? [one, other] : [other, one];
    // The offset spreads the shots over 90 units around the line between the ships. The flash at
    // the end repeats it, so it lights up where that shot arrives, 120 short of the target's
    // middle.
    const [x, y] = [mix(from.x, to.x, own), mix(from.y, to.y, own) + ((i * 47) % 90) - 45];
    const tone = isOurs ? '#5AF0FF' : '#FF5A5A';
    return (
      line(`M${x} ${y}l${isOurs ? 84 : -84} ${isOurs ? 20 : -20}`, tone, 11) +
      line(`M${x} ${y}l${isOurs ? 84 : -84} ${isOurs ? 20 : -20}`, '#FFFFFF', 4) +
      (own > 0.93 ? shine(to.x - (isOurs ? 120 : -120), to.y + ((i * 47) % 90) - 45, 130, '#FFD890', 1) : '')
    );
  });
  const fighter = (i: number) => {
    // Odd fighters cross twice in a run and even ones once, and 0.19 keeps them from starting
    // together.
    const own = (time * (1 + (i % 2)) + i * 0.19) % 1;
    const s = i % 2 ? 1 : -1;
    // Even fighters have s = -1, which turns both their path and their drawing round, so they fly
    // from right to left. The cosine in turn is the slope of the sine in y, so the nose tips with
    // the rise and fall.
    return place(
      shine(-34, 0, 40, s > 0 ? '#5AF0FF' : '#FF7A5A', 0.9) +
        fill('M-30 -7L-44 -26H-14L34 0L-14 26H-44L-30 7Z', s > 0 ? '#D8E0EA' : '#8A5A6A'),
      {
        x: s * (-900 + 1800 * own),
        y: -330 + ((i * 131) % 640) + 60 * Math.sin(own * 7 + i),
        flip: s < 0,
        turn: s * 20 * Math.cos(own * 7 + i),
        scale: 0.8 + (i % 3) * 0.3,
      },
    );
  };
  // The test for the named planets occurs twice, once for the drawing and once for its scale, and
  // both must list the same names. The enemy ship vanishes when blast reaches 0.25, at t 0.7, by
  // which time the glow, fire and wreckage are painted over its place.
  const scene =
    sky(['#06051A', '#180E3A', '#2E1448']) +
    shine(420, -220, 640, '#9A3A8A', 0.4) +
    shine(-480, 240, 560, '#2E5AB0', 0.4) +
    stars(40 * time, 3, 180, 1.6) +
    place(/\b(?:saturn|jupiter|mars)\b/.test(told) ? planet(told, time) : globeOf(told, time), {
      x: -60,
      y: 560,
      scale: /\b(?:saturn|jupiter|mars)\b/.test(told) ? 0.8 : 3.6,
    }) +
    times(9, fighter) +
    shots +
    place(cruiser('#8A98AC', '#C8D4E2', '#4A566C', '#5AE0FF'), { ...one, scale: 0.78, turn: 7 }) +
    (blast < 0.25
      ? place(cruiser('#6A4450', '#9A6A74', '#3A2430', '#FF7A4A'), { ...other, scale: 0.78, turn: 7, flip: true })
      : '') +
    (blast > 0
      ? shine(other.x, other.y, 300 + 620 * blast, '#FFD070', 1.2 * (1 - blast)) +
        disc(other.x, other.y, 90 + 640 * blast, 'none', 30 + 190 * blast, {
          stroke: '#FFF0C0',
          strokeWidth: 26 * (1 - blast),
          opacity: 1 - blast,
        }) +
        many(60, 6, ({ between }) =>
          disc(
            other.x + between(-1, 1) * 460 * blast,
            other.y + between(-1, 1) * 300 * blast,
            between(30, 100) * (1 - blast * 0.75),
            blast < 0.2 ? '#FFF8D0' : blast < 0.55 ? '#FFB84A' : '#C8503A',
            undefined,
            { opacity: 1 - blast },
          ),
        ) +
        many(26, 7, ({ between }, i) =>
          place(fill('M-30 -14L34 -6L14 22Z', i % 2 ? '#9A6A74' : '#3A2430'), {
            x: other.x + between(-1, 1) * 760 * blast,
            y: other.y + between(-1, 1) * 500 * blast,
            turn: 620 * blast + i * 30,
          }),
        )
      : '');
  // The shake is strongest at the start and dies away as blast nears 1. The white flash lasts only
  // while blast is below 0.08, up to about t 0.63, and lies outside the shaken group, so it covers
  // the frame evenly.
  return (
    place(seen(scene, fits(stage, 640) * 1.03), { x: blast > 0 ? 12 * Math.sin(time * 390) * (1 - blast) : 0 }) +
    dark(blast > 0 && blast < 0.08 ? 0.7 : 0, '#FFFFFF') +
    edges(0.45)
  );
}

const PETS = 'hamster gerbil guinea pig mouse rat cat kitten kitty dog puppy rabbit bunny';

/**
 * No entry has players, because the characters here are drawn by helpers such as robot, tinkid and
 * visage. In the unless pattern of fromsea the closing \b belongs to the last choice alone, so the
 * other words match as beginnings too: "dogs" counts as "dog". The look-ahead there lets plain
 * "water" through and catches it only before "the plant" or "a flower".
 */
export const surges = {
  fromsea: {
    tells: [
      /\b(?:robot|mech|mecha|machine)\b/,
      /\b(?:sea|ocean|water|lake|waves|harbou?r)\b/,
      /\b(?:out of|from (?:under )?the|emerg\w*|rises?|rising|comes? up|gets? up|surfac\w*|stands? up)\b/,
    ],
    unless:
      /\b(?:girl|boy|fight\w*|vs|small|little|city|dog|fish\w*|submarine|monster|kaiju|waters?\b(?= (?:the|a) (?:plant|flower)))/,
    shows:
      'robot mech mecha machine giant huge old rusty enormous rise come get stand up emerge surface out of from under sea ocean water lake wave harbour harbor slowly storm rain drip weed seaweed boat ship eye lamp light red sunset night epic one arm',
    draw: fromsea,
  },
  smalldriver: {
    tells: [
      /\b(?:hamsters?|gerbil|guinea pigs?|mouse|cats?|kitten|dogs?|puppy|rabbits?|bunny)\b/,
      /\b(?:driv\w*|rid(?:es|ing)|steer\w*|rac(?:es|ing)|behind the wheel)\b/,
      /\b(?:car|truck|convertible|race ?car|toy car)\b/,
    ],
    unless:
      /\b(?:man|woman|girl|boy|dad|mom|mum|police|chas\w*|crash\w*|explod\w*|two|window|passenger|back seat|hit by|space)\b/,
    shows: `${PETS} drive ride steer race car truck convertible toy tiny little small fast living room house home floor carpet sofa street road city park garden beach highway desert through around wheel sunglasses glasses cool jump slipper ramp funny cute fat`,
    draw: smalldriver,
  },
  robotcook: {
    tells: [
      /\b(?:robots?|android|droid)\b/,
      /\b(?:cook\w*|mak(?:es|ing)|bak\w*|fr(?:y|ies|ying)|flips?|pancakes?|breakfast|kitchen)\b/,
      /\b(?:pancakes?|breakfast|eggs?|dinner|kitchen|food|omelett?e|crepes?|lunch)\b/,
    ],
    unless: /\b(?:giant|huge|girl|boy|man|woman|fight\w*|burn\w*|fire|explod\w*|cat|dog|two|robot vs)\b/,
    shows:
      'robot android droid cook make bake fry flip throw toss try learn pancake breakfast egg dinner kitchen food omelette omelet crepe lunch pan stove ceiling celing wall stick stuck land fall one little small cute old rusty apron morning fail air high',
    draw: robotcook,
  },
  sinksdown: {
    tells: [
      /\b(?:underwater|under ?water|sinks?|sinking|drown\w*|deep|submerged)\b/,
      /\b(?:girl|woman|man|boy|she|he|princess|lady)\b/,
      /\b(?:sinks?|sinking|float\w*|drown\w*|drift\w*|opens? (?:her|his) eyes|falls?)\b/,
    ],
    unless:
      /\b(?:ship|boat|submarine|car|mermaid|shark|monster|diver|creature|hand|station|astronaut|ice|kiss\w*|two|robot|train|whale|titanic|saves?|rescue\w*|armou?r)\b/,
    shows: `${WORN} girl woman man boy lady princess underwater under water sea ocean lake deep dark sink drown float drift fall down slowly slow open close eye hair light sun ray bubble surface above through come blue beautiful calm dream white red`,
    draw: sinksdown,
  },
  starlings: {
    tells: [
      /\b(?:starlings?|murmuration|flock(?:s)? of birds|thousands of birds|birds)\b/,
      /\b(?:murmuration|shapes?|patterns?|swirl\w*|starlings?|danc\w*|thousands)\b/,
    ],
    unless: /\b(?:robot|scarecrow|statue|attack\w*|man|woman|girl|boy|car|telephone|wires?|tree|hitchcock|feather)\b/,
    shows:
      'starling murmuration flock bird thousand hundred form make shape pattern swirl dance fly turn above over marsh lake field reed sea sunset evening dusk sky winter cloud pier together wave',
    draw: starlings,
  },
  spacebattle: {
    tells: [
      /\bspace\b|\b(?:spaceships?|starships?|battleships?|star ?fleet|galaxy)\b/,
      /\b(?:battle|war|fights?|fighting|attack\w*)\b/,
    ],
    unless:
      /\b(?:astronaut|man|woman|girl|boy|robots?|alien queen|asteroids?|hamster|cat|dog|city|inside|captain|pilot|cockpit|sword\w*|knight|sea|ocean|ground)\b/,
    shows:
      'space battle war fight attack spaceship ship starship battleship fleet fighter laser beam shoot fire explode explosion big huge epic one two enemy planet earth saturn jupiter mars star galaxy destroy hit blow up',
    draw: spacebattle,
  },
} satisfies Record<string, Tableau>;
