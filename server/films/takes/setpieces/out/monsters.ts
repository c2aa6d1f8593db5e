/*
 * Draws two loud street scenes one frame at a time: a truck that leaps off a ramp onto a row of
 * cars, and a fire engine that puts out a burning house. scene.time drives the steps of the story,
 * and clockOf(scene) drives what turns, swings or flickers; nothing is kept between calls. The
 * parts are strings, joined from back to front and handed to shown with the bounds of the view, so
 * the order of joining decides what covers what.
 */
import { shade } from '../../../../../art/lib/colour';
import { within } from '../../../easing';
import { disc, fill, flame, line, mix, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, onlookers, puffs, shown } from '../kit';
import { tyre } from './tractors';

/** On wheels as tall as a man, over everything that was parked there; and a red one that comes with all its lights. */

const TONES: readonly (readonly [RegExp, string])[] = [
  [/\bblue\b/i, '#2E6AD8'],
  [/\bgreen\b/i, '#3E9A4A'],
  [/\byellow\b/i, '#F2B82E'],
  [/\bblack\b/i, '#34303E'],
  [/\bpink\b/i, '#F07AB0'],
  [/\borange\b/i, '#F0822E'],
];

export function crushing(scene: Scene): Shown {
  const { by, from, time } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  // The first row of TONES that matches wins, not the first colour in the text: "a black and blue
  // truck" comes out blue. With no match it's red.
  const tone = TONES.find(([word]) => word.test(told))?.[1] ?? '#D8343E';
  const one = by[0] ?? extra('a man with a red cap');
  const wide = isTall ? 420 : 640;
  const [rolls, air, lands] = [within(time, 0, 0.24), within(time, 0.24, 0.6), from(0.6, 0.66)];
  // rolls is full at 0.24, just where air begins, so the inner mix holds still while the outer one
  // carries the truck across. With wide at 640 it goes from -900 to about -358, flies to 192, and
  // slides on to 232 as lands fills up.
  const x = mix(mix(-wide - 260, -wide * 0.56, rolls), wide * 0.3, air) + 40 * lands;
  // Half a sine: the leap starts and ends at 0 with 430 in the middle. Afterwards 46 is left,
  // since the truck stands on the cars.
  const up = Math.sin(air * Math.PI) * 430 + (air >= 1 ? 46 : 0);
  // In the air the nose goes from raised to lowered. On the ground it's a shake of 3 at most,
  // which dies away between 0.8 and 0.9.
  const turn = air > 0 && air < 1 ? mix(-19, 16, air) : 3 * Math.sin(clock * 9) * (1 - from(0.8, 0.9));
  const crushed = lands;
  const size = isTall ? 0.86 : 1;
  // Cars from the third on take the weight and end at half their height; the first two lose only 8
  // percent. The scale sits inside place, so it works from the car's own origin, before the car is
  // moved into the row.
  const cars = times(isTall ? 4 : 5, i =>
    place(
      `<g transform="scale(1 ${mix(1, i > 1 ? 0.5 : 0.92, crushed).toFixed(2)})">${propOf({ name: 'car', colour: ['#3E7AD0', '#F2B82E', '#5AA06A', '#8A5AC8', '#E8E4F0'][i] }, 120)}</g>`,
      { x: (i - (isTall ? 1.2 : 1.7)) * 170, y: 36 },
    ),
  );
  const driver = one.draw({
    x: 20,
    y: -150,
    scale: Math.min(0.5, 260 / one.tall),
    isAloft: true,
    pose: {
      isAloft: true,
      legs: [
        [92, 60],
        [86, 50],
      ],
      face: 'cheer',
      gaze: 0.6,
      arms: [
        [60, 90],
        [-30, -60],
      ],
    },
  });
  const truck =
    rect(-60, -316, 150, 92, '#2E3A58', 10) +
    driver +
    fill('M-230 -140V-226H-70L-44 -330H96L140 -226H236Q250 -226 250 -206V-140Z', tone) +
    fill('M-50 -236L-30 -308H82L112 -236Z', '#BFE8F8', { opacity: 0.45 }) +
    fill('M-230 -140V-176H250V-140Z', shade(tone, 0.26)) +
    fill('M-210 -190Q-150 -214 -110 -180Q-60 -216 -20 -178Q40 -216 90 -176Q40 -186 0 -160H-210Z', '#F2C22E') +
    rect(-190, -142, 400, 26, '#3A3444', 6) +
    line('M-150 -120L-120 -80M150 -120L120 -80M-110 -120L-150 -80M110 -120L150 -80', '#8A94A8', 12) +
    disc(246, -196, 15, '#FFF6CC') +
    rect(-238, -380, 12, 160, '#8A94A8', 4) +
    (time < 0.7 ? place(flame((clock * 1.3) % 1), { x: -232, y: -376, scale: 0.5 }) : '') +
    [-150, 160].map(wx => place(tyre(104, clock * 400), { x: wx, y: -100 })).join('');
  // Dust comes at 0.8 while the truck rolls up, stops in the air, and is back at full strength on
  // landing, to fade out by 0.9.
  return shown(
    { ...scene, others: [] },
    times(
      3,
      row =>
        rect(-1600, -420 + row * 110, 3200, 110, row % 2 ? '#5A6488' : '#6A7498') +
        onlookers(scene, {
          xs: Array.from({ length: isTall ? 9 : 13 }, (_, i) => (i - (isTall ? 4 : 6)) * 104 + (row % 2) * 50),
          y: -320 + row * 110,
          scale: 0.42,
          how: air > 0 ? 'cheer' : 'look',
          part: air > 0 ? 1 : 0.4,
        }),
    ) +
      rect(-1600, -96, 3200, 46, '#F2C22E') +
      times(16, i => fill(`M${-900 + i * 120} -96h60l-40 46h-60Z`, '#2A2636')) +
      rect(-1600, -52, 3200, 700, '#A8744A') +
      fill(`M${-wide - 300} 60H${-wide * 0.4}L${-wide * 0.4} -60Z`, '#8A5A36') +
      cars +
      place(truck, { x, y: 60 - up, scale: size, turn }) +
      puffs(clock, x, 40, air >= 1 ? 1 - from(0.7, 0.9) : rolls < 1 ? 0.8 : 0, {
        colour: '#D8B48A',
        far: 260,
        size: 60,
        count: 8,
      }),
    { left: -wide, right: wide, top: -760, low: 150 },
  );
}

/** Here they come: and a minute later nothing burns any more. */
export function sirens(scene: Scene): Shown {
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  // These steps don't overlap: the engine stands at 0.34, the water waits for 0.42, and the fire
  // shrinks from 0.6 on. The firefighter and the nozzle are reckoned from x and count on the
  // engine standing still by then.
  const [comes, sprays, out] = [from(0, 0.34), from(0.42, 0.5), from(0.6, 0.86)];
  const wide = isTall ? 400 : 620;
  const x = mix(-wide * 2.4, isTall ? -150 : -230, comes);
  const house = isTall ? 250 : 330;
  const on = (clock * 5) % 1 < 0.5;
  const one = by[0] ?? extra('a firefighter');
  const engine =
    fill('M-280 -70V-236H120V-300H250Q282 -296 290 -220L300 -70Z', '#D8282E') +
    fill('M-280 -70V-104H298L300 -70Z', '#F4F4FA') +
    rect(150, -284, 100, 82, '#BFE8F8', 8) +
    times(4, i => rect(-262 + i * 92, -220, 80, 90, '#A81E26', 6)) +
    rect(-290, -282, 400, 15, '#D8DCE8', 4) +
    rect(-290, -258, 400, 11, '#D8DCE8', 4) +
    times(9, i => rect(-280 + i * 44, -282, 9, 34, '#D8DCE8')) +
    rect(166, -330, 36, 28, on ? '#5AA0FF' : '#1E3A7A', 8) +
    rect(210, -330, 36, 28, on ? '#1E3A7A' : '#5AA0FF', 8) +
    disc(296, -120, 13, '#FFF6CC') +
    [-190, 190].map(wx => place(tyre(58, comes < 1 ? clock * 500 : 0, '#D8DCE8'), { x: wx, y: -56 })).join('');
  const nozzle = [x + 150, isTall ? -300 : -340] as const;
  // Thirty drops share one path, spaced by i / 30, and start again at the nozzle when own wraps.
  // On the broad view a drop at own 0.5 is at 155, -585: the middle of the straight line, lifted
  // by 250. They stay at 0.9 until time passes 0.86, then vanish at once because out is full.
  const water = times(sprays > 0.1 ? 30 : 0, i => {
    const own = (clock * 1.4 + i / 30) % 1;
    return disc(
      mix(nozzle[0] + 60, house, own),
      mix(nozzle[1], -330, own) - 250 * Math.sin(own * Math.PI),
      13 + 12 * own,
      i % 2 ? '#BFE8FC' : '#8AD0F4',
      undefined,
      { opacity: 0.9 * (1 - out * (time > 0.86 ? 1 : 0)) },
    );
  });
  // Nobody is up there before sprays begins. The hands hold the nozzle until out reaches 0.95;
  // after that they're left undefined and the pose gives the arms, one of them waving.
  const fighter =
    sprays > 0
      ? one.draw({
          x: x + 70,
          y: isTall ? -174 : -214,
          scale: Math.min(0.62, 320 / one.tall),
          isAloft: true,
          hands:
            out < 0.95
              ? [
                  [nozzle[0] + 20, nozzle[1] + 10],
                  [nozzle[0] - 20, nozzle[1] + 24],
                ]
              : undefined,
          pose: {
            face: out > 0.9 ? 'cheer' : 'stern',
            gaze: 0.9,
            arms: [
              [150, 170],
              [-150, -170 + 14 * Math.sin(clock * 9)],
            ],
          },
        })
      : '';
  // Runs the end of the fire: the windows glow above 0.2, and the flames shrink with it until
  // they're left out at 0.03.
  const burning = 1 - out;
  const home =
    rect(-150, -330, 300, 330, '#E8D0B0', 6) +
    fill('M-180 -320L0 -470L180 -320Z', '#A8483E') +
    [-80, 80].map(wx => rect(wx - 42, -260, 84, 90, burning > 0.2 ? '#FF9A3A' : '#5A6A84', 6)).join('') +
    rect(-34, -120, 68, 120, '#7A4A34', 6);
  const fires =
    burning > 0.03
      ? times(7, i =>
          place(flame((clock * 0.9 + i * 0.21) % 1), {
            x: -140 + i * 46,
            y: -300 - (i % 3) * 50,
            scale: burning * (0.9 + (i % 3) * 0.3),
          }),
        )
      : '';
  // The smoke goes on after the fire but turns white at out 0.5. A puff has faded to nothing when
  // own wraps, so its jump back down isn't seen.
  const smoke = times(9, i => {
    const own = (clock * 0.4 + i / 9) % 1;
    return disc(
      house - 40 + 60 * Math.sin(own * 5 + i),
      -440 - 330 * own,
      34 + 80 * own,
      out > 0.5 ? '#F0F0F4' : '#4A4450',
      undefined,
      { opacity: 0.6 * (1 - own) },
    );
  });
  return shown(
    { ...scene, others: [] },
    smoke +
      place(home + fires, { x: house, y: 10, scale: isTall ? 0.9 : 1.1 }) +
      place(engine, { x, y: 70 + (comes < 1 ? 4 * Math.sin(clock * 21) : 0), scale: isTall ? 0.86 : 1 }) +
      fighter +
      water,
    { left: -wide, right: wide, top: -740, low: 130 },
    { passed: comes < 1 ? comes * 900 : 900 },
  );
}
