/*
 * Draws three night scenes as SVG strings: a house whose windows light up, a snowy landscape under
 * northern lights, and a valley with one lit window. Words in the stage's told text choose
 * colours, buildings, weather and figures, and small helpers supply trees, panes, curtains of
 * light and mist. Time drives the lights and the camera; when the stage is a loop, the lights no
 * longer switch on and the camera stands still, leaving movements that can begin again without a
 * jump. The layers are joined from back to front, and the table at the end pairs the functions
 * with their word patterns.
 */
import { beam, place, stop } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
} from './kit';
import { hills } from './lands';
import { falling, flakes } from './rain';

/** Houses in the dark, and a light in them. */

const isCreepy = (told: string) =>
  /\b(?:creepy|scary|haunted|spooky|eerie|horror|abandoned|ghost\w*|sinister|halloween|derelict)\b/.test(told);

/** Bare, and on its left the wind has been stronger. */
const bareTree = (time: number, colour: string) =>
  place(
    fill('M-26 0Q-10 -140 -30 -260L-6 -250Q4 -140 30 0Z', colour) +
      line(
        'M-18 -190Q-90 -250 -150 -250M-150 -250L-210 -300M-120 -252L-140 -320M-14 -250Q-40 -330 -20 -420M-28 -330L-80 -390M-10 -220Q60 -280 90 -360M70 -310L130 -330M88 -350L70 -420',
        colour,
        11,
      ),
    { turn: 1.4 * sway(time, 1) },
  );

/** Its windows, from the ground to the attic: x, y, and how wide and high. */
const PANES: readonly (readonly [number, number, number, number])[] = [
  [-270, 210, 84, 120],
  [-130, 210, 84, 120],
  [130, 210, 84, 120],
  [270, 210, 84, 120],
  [-270, 20, 84, 120],
  [-90, 20, 84, 120],
  [90, 20, 84, 120],
  [270, 20, 84, 120],
  [-150, -160, 78, 104],
  [150, -160, 78, 104],
];

/**
 * A dark shape with its middle near 0, 0, to be set against a lit window. A child differs by a
 * narrower, lower body and a head 40 lower, not by a smaller head. The raised arm is left out when
 * isStill is true; otherwise it swings about the shoulder, around a tilt of 38.
 */
const waver = (time: number, isChild: boolean, isStill: boolean) => {
  const tone = '#2A1A2E';
  return (
    fill(isChild ? 'M-34 60Q-34 6 0 4Q34 6 34 60Z' : 'M-40 60Q-42 -26 0 -30Q42 -26 40 60Z', tone) +
    disc(0, isChild ? -22 : -62, isChild ? 25 : 25, tone, 28) +
    (isStill
      ? ''
      : place(line('M0 0V-52', tone, 13) + disc(0, -62, 11, tone), {
          x: 26,
          y: isChild ? 22 : -12,
          turn: 38 + 20 * sway(time, 5),
        }))
  );
};

/** One after the other, from the ground up; or one alone. */
function lightsUp(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const creepy = isCreepy(told);
  // One light alone needs a phrase such as "a light" or "one small window", with room for a single
  // word between. Words like "another", "windows" or "all" cancel it, so "one window after
  // another" lights the whole house.
  const isOne =
    /\b(?:one|a|single|only|last) (?:\w+ )?(?:window|light|lamp)\b/.test(told) &&
    !/\b(?:one (?:by|after)|another|windows|all)\b/.test(told);
  // A child's word wins over a grown figure's. A creepy house with a single light gets a figure
  // even when the text names nobody; in other cases without a person, who stays undefined and the
  // attic is empty.
  const who = /\b(?:child|boy|girl|kid)\b/.test(told)
    ? 'child'
    : /\b(?:someone|somebody|figure|silhouette|man|woman|ghost|person|face|shadow|he|she)\b/.test(told) ||
        (creepy && isOne)
      ? 'figure'
      : undefined;
  const waves = /\bwav(?:e|es|ing)\b/.test(told);
  // A factor for a light that has just come on. In a creepy house it jumps between 1 and 0.25 for
  // 0.08 of the film: at 0.09 it is 0.25, since 90 times that rounds down to 8, and at 0.1 it is
  // 1. Otherwise it is 1 and changes nothing.
  const flicker = (from: number) =>
    creepy && time > from && time < from + 0.08 ? (Math.floor(time * 90) % 2 ? 1 : 0.25) : 1;
  // Brightness of pane i. Window 0 comes on from 0.08 to 0.11 and window 9 from 0.53 to 0.56, so
  // the order of PANES, bottom to top, is also the order of lighting. A loop has them all on from
  // the start, and a lone light keeps them all dark.
  const at = (i: number) =>
    isLoop ? Number(!isOne) : isOne ? 0 : done(time, 0.08 + i * 0.05, 0.11 + i * 0.05) * flicker(0.08 + i * 0.05);
  // The attic follows the last window at 0.62, or comes at 0.34 when it is the only light and
  // there is nothing to wait for.
  const atticFrom = isOne ? 0.34 : 0.62;
  const attic = isLoop ? 1 : done(time, atticFrom, atticFrom + 0.04) * flicker(atticFrom);
  // The figure starts to appear 0.08 after the attic light, just when a creepy flicker has ended,
  // so it never fades in against a flashing window.
  const shown = who ? (isLoop ? 1 : done(time, atticFrom + 0.08, atticFrom + 0.16)) : 0;
  const [wall, shade, roof, trim] = creepy
    ? ['#39384C', '#2A2A3E', '#1C1B2C', '#55546A']
    : ['#7A6A7C', '#5E506A', '#3E3350', '#B8A8AC'];
  const glow = creepy ? '#FFC25A' : '#FFD27A';
  // One window, with x and y at its middle. The halo goes first, so that the frame covers its
  // centre; lit glass is laid over the dark glass, and the bars over both. Glass at 0.02 or less
  // is left out altogether.
  const pane = (x: number, y: number, w: number, h: number, lit: number) =>
    shine(x, y, 170, glow, 0.5 * lit) +
    rect(x - w / 2 - 9, y - h / 2 - 9, w + 18, h + 18, trim, 4) +
    rect(x - w / 2, y - h / 2, w, h, creepy ? '#14162A' : '#2A2A48') +
    (lit > 0.02 ? rect(x - w / 2, y - h / 2, w, h, glow, 0, { opacity: lit }) : '') +
    line(`M${x} ${y - h / 2}V${y + h / 2}M${x - w / 2} ${y - h * 0.08}H${x + w / 2}`, trim, 7) +
    rect(x - w / 2 - 16, y + h / 2 + 6, w + 32, 11, trim, 3);
  // How far the camera has come in. A lone light starts the move at 0.1, a whole house only at
  // 0.5, when most windows are on. A loop keeps one fixed value, since a zoom would jump back at
  // each start.
  const near = isLoop ? 0.2 : done(time, isOne ? 0.1 : 0.5, 1);
  // The house is built over the hills and trees, with panes after walls and roofs. The figure goes
  // on top of the attic pane, so the pane's bars are drawn again over it, at half strength; their
  // numbers come from the pane at 0, -272 with size 120 by 138 and must move with it. A child
  // waves in any case, a grown figure only when the text says so. The fence leaves out posts 10 to
  // 12, and its rails stop at 130 either side, to open the path to the door.
  const scene =
    sky(creepy ? ['#0A0C1E', '#1A1E3C', '#3A3A5E'] : ['#2A2A5E', '#6A4A7E', '#D87A6E', '#F8B47A'], -450, 260) +
    (creepy ? disc(-430, -270, 74, '#E4E8F0') + shine(-430, -270, 300, '#C8D4F0', 0.5) : '') +
    starlight(50, -140, { time }) +
    hills(270, creepy ? '#16182C' : '#4A3A5E', 2) +
    place(bareTree(time, creepy ? '#0E0E1C' : '#2E2440'), { x: -560, y: 330, scale: 1.3 }) +
    place(bareTree(time, creepy ? '#0E0E1C' : '#2E2440'), { x: 600, y: 330, scale: 1.1, flip: true }) +
    // The house, with its gable.
    rect(190, -420, 56, 190, shade) +
    rect(180, -430, 76, 22, roof) +
    rect(-350, -70, 700, 400, wall) +
    rect(170, -70, 180, 400, shade, 0, { opacity: 0.5 }) +
    fill('M-400 -66L-330 -236H330L400 -66Z', roof) +
    fill('M-220 -90V-236L0 -446L220 -236V-90Z', wall) +
    fill('M40 -90V-408L220 -236V-90Z', shade, { opacity: 0.4 }) +
    line('M-256 -206L0 -456L256 -206', roof, 34) +
    rect(-370, 106, 740, 16, trim) +
    rect(-220, -92, 440, 12, trim) +
    PANES.map(([x, y, w, h], i) => pane(x, y, w, h, at(i))).join('') +
    // The attic.
    pane(0, -272, 120, 138, attic) +
    (who && shown > 0
      ? `<g opacity="${shown}">${place(waver(time, who === 'child', !waves && who !== 'child'), { x: 0, y: -263, scale: 1 })}</g>` +
        line('M0 -341V-203M-60 -283H60', trim, 5, { opacity: 0.5 })
      : '') +
    rect(-52, 176, 104, 154, creepy ? '#1E1620' : '#5A2E34', 4) +
    disc(30, 258, 7, '#D8B05A') +
    rect(-84, 318, 168, 22, trim, 3) +
    rect(-1300, 330, 2600, 900, creepy ? '#10121E' : '#33304A') +
    fill('M-60 340H60L200 900H-200Z', creepy ? '#24263A' : '#5E5468') +
    times(23, i =>
      Math.abs(i - 11) < 2
        ? ''
        : fill(
            `M${-850 + i * 76} 420V328L${-838 + i * 76} 308L${-826 + i * 76} 328V420Z`,
            creepy ? '#0A0B14' : '#2A2440',
          ),
    ) +
    line('M-1300 350H-130M130 350H1300M-1300 396H-130M130 396H1300', creepy ? '#0A0B14' : '#2A2440', 9) +
    (creepy ? times(4, i => shine(-700 + i * 460 + 60 * sway(time, 1, i / 4), 360, 380, '#8A94B4', 0.3)) : '');
  // With somebody in the attic the camera goes much closer and higher, to bring that window to the
  // viewer; without, it stays wide enough for the whole house.
  return seen(scene, mix(0.93, who ? 1.62 : 1.2, near), 0, mix(0, who ? -170 : -60, near)) + edges(creepy ? 0.75 : 0.5);
}

/** A curtain of light that sways, and is where it was when a film begins anew. */
const veil = (time: number, y: number, high: number, colours: readonly [string, string], ahead: number) =>
  times(64, i => {
    // Dividing by 63, not 64, makes the last strip land exactly on 1, at the right end. Strips lie
    // about 32 apart and are at least 52 wide, so they overlap into one curtain.
    const part = i / 63;
    const x = mix(-1000, 1000, part) + 46 * sway(time, 1, part * 2 + ahead);
    // This is where the strip's lower end hangs, since the strip is placed a full height above it.
    // The wave along part folds the hem, and ahead shifts the folds so that two veils do not move
    // alike.
    const top = y + 74 * Math.sin(part * 7 + ahead * 9) + 34 * sway(time, 1, part * 1.5 + ahead);
    // Three waves are added to a base of 0.3. At their lowest they can take the sum to about
    // -0.14, so the limits further down keep every strip faintly visible and its opacity in range.
    const strength = 0.3 + 0.24 * Math.sin(part * 23 + ahead * 5) + 0.2 * sway(time, 2, part * 3 + ahead);
    return place(
      rect(
        -26,
        0,
        52,
        100,
        beam(
          [stop(0, colours[1], 0), stop(0.45, colours[1], 0.4), stop(0.86, colours[0], 0.95), stop(1, colours[0], 0)],
          0,
          0,
          0,
          100,
        ),
        0,
        {
          opacity: Math.max(0.05, Math.min(0.8, strength)),
        },
      ),
      { x, y: top - high, scale: high / 100 },
    );
  });

/**
 * Four tiers from the bottom up, so that each covers the top of the one below, with snow on the
 * upper part of each. The foot of the tree is at 0, 0, which lets the callers stand it on the
 * ground at any scale.
 */
const pine = (tone: string, snow: string) =>
  times(4, i => {
    // Each tier is 52 higher and 17 narrower to a side: the half widths are 78, 61, 44 and 27.
    // More than five tiers would turn the width negative.
    const [y, w] = [-i * 52, 78 - i * 17];
    return (
      fill(`M${-w} ${y}Q0 ${y + 16} ${w} ${y}L0 ${y - 96}Z`, tone) +
      fill(
        `M${-w * 0.5} ${y - 42}Q${-w * 0.2} ${y - 28} 0 ${y - 40}Q${w * 0.24} ${y - 26} ${w * 0.5} ${y - 42}L0 ${y - 96}Z`,
        snow,
        { opacity: 0.85 },
      )
    );
  });

/** Green light over the snow, and a warm one below. */
function northern(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isPurple = /\b(?:purple|pink|violet|red aurora)\b/.test(told);
  // A colour counts only when a house word follows it with at most two words between. "Red wooden
  // cabin" gives red, while "blue sky over the cabin" gives nothing, because three words stand
  // between.
  const tone = /\b(red|blue|yellow|brown|wooden|white)\b(?= (?:\w+ ){0,2}(?:cabin|house|hut|cottage))/.exec(told)?.[1];
  // A cabin is there when the text names a dwelling, and also when it names no landscape. So the
  // bare northern lights get one, a lake alone does not, and a cabin by a lake does.
  const hasCabin =
    /\b(?:cabin|house|hut|cottage|lodge|chalet|igloo|tent|village|home)\b/.test(told) ||
    !/\b(?:lake|mountains?|forest|sea|ocean)\b/.test(told);
  // Red is the last case, so it serves both for a cabin called red and for one without a colour.
  const [wall, shade] =
    tone === 'blue'
      ? ['#3E6AA0', '#2A4A78']
      : tone === 'yellow'
        ? ['#D8A03E', '#A8742A']
        : tone === 'brown' || tone === 'wooden'
          ? ['#8A5636', '#643C24']
          : tone === 'white'
            ? ['#D8DCE4', '#A8B0C0']
            : ['#B8323A', '#842030'];
  const glow = 0.5 + 0.14 * sway(time, 1);
  // The cabin stands on 0, 0, with its planks cut to the slope of the gable: the middle one
  // reaches up to -266, while the outermost stop at -156, where the max keeps them from going
  // below the eaves.
  const cabin =
    rect(118, -330, 44, 110, '#4A4458') +
    rect(110, -338, 60, 22, '#F0F4FA', 8) +
    // Smoke that rises for ever.
    many(15, 6, ({ next, between }, i) => {
      // A puff's own place in its rise, with a different start for each. Time counts double, so
      // every puff makes two whole rises and is back where it began at the end of the film. Its
      // opacity is 0 at the bottom and at the top, which hides the jump from one to the other.
      const own = (next() + time * 2) % 1;
      return disc(
        140 + 130 * own ** 1.3 + 16 * Math.sin(own * 9 + i),
        -322 - 340 * own,
        15 + 46 * own,
        '#C8D8E4',
        between(14, 20) + 40 * own,
        {
          opacity: 0.4 * Math.min(1, 6 * own) * (1 - own),
        },
      );
    }) +
    rect(-190, -160, 380, 170, wall) +
    fill('M-190 -160L0 -296L190 -160Z', wall) +
    rect(60, -160, 130, 170, shade, 0, { opacity: 0.45 }) +
    times(9, i =>
      line(`M${-176 + i * 44} ${-156 - Math.max(0, 110 - Math.abs(-176 + i * 44) * 0.66)}V8`, shade, 4, {
        opacity: 0.6,
      }),
    ) +
    line('M-228 -134L0 -302L228 -134', '#F4F8FC', 34) +
    line('M-220 -118L0 -280L220 -118', '#2E2A40', 10) +
    [-110, 110]
      .map(
        x =>
          rect(x - 46, -124, 92, 84, '#F4F0E8', 3) +
          rect(x - 37, -115, 74, 66, '#FFD070') +
          line(`M${x} -115V-49M${x - 37} -82H${x + 37}`, '#F4F0E8', 6) +
          shine(x, -82, 180, '#FFC860', 0.5 + 0.04 * sway(time, 5)),
      )
      .join('') +
    rect(-32, -110, 64, 120, '#F4F0E8', 3) +
    rect(-24, -102, 48, 112, '#5A3426') +
    disc(14, -44, 5, '#E8C060') +
    disc(0, -226, 20, '#FFD070');
  // The veils come before the mountains, so their hems vanish behind the peaks. Snow on the ground
  // takes a tint to match the purple or green above. Without a cabin its warm pool of light goes
  // too, and the path is kept in the drawing at opacity 0.
  const scene =
    sky(['#040A1E', '#0A1A38', '#123454', '#1E5060'], -450, 200) +
    starlight(140, 120, { seed: 5, time }) +
    veil(time, 40, 470, isPurple ? ['#D87AF0', '#5A6AF0'] : ['#5AF0A0', '#4A8AE8'], 0.1) +
    veil(time, -60, 380, isPurple ? ['#8AF0D0', '#B86AF0'] : ['#8AFFC0', '#A86AE0'], 0.55) +
    shine(-200, -60, 700, isPurple ? '#B87AF0' : '#5AF0A0', 0.3 * glow) +
    fill(
      'M-1300 260L-960 -10L-760 120L-480 -70L-210 130L40 30L330 160L620 -50L860 110L1300 -20V400H-1300Z',
      '#16304A',
    ) +
    fill(
      'M-960 -10L-860 54L-920 80L-1010 60ZM-480 -70L-370 10L-450 40L-560 20ZM620 -50L720 20L650 50L520 20Z',
      '#B8E4E0',
      { opacity: 0.7 },
    ) +
    hills(236, '#3E7484', 1) +
    times(13, i =>
      place(pine('#12303E', '#6AA8AC'), {
        x: -960 + i * 160,
        y: 236 + ((i * 37) % 30),
        scale: 0.62 + ((i * 29) % 30) / 100,
      }),
    ) +
    hills(300, '#9AD0D0', 3) +
    disc(-180, 330, 620, isPurple ? '#D8B8F0' : '#B8F0DC', 60, { opacity: 0.35 + 0.2 * glow }) +
    (hasCabin
      ? disc(0, 316, 290, '#FFD890', 36, { opacity: 0.45 }) + place(cabin, { x: 0, y: 306, scale: 1.12 })
      : '') +
    place(pine('#0E2834', '#B8E8E4'), { x: -400, y: 372, scale: 1.5 }) +
    place(pine('#0E2834', '#B8E8E4'), { x: 430, y: 380, scale: 1.7 }) +
    place(pine('#0E2834', '#B8E8E4'), { x: -640, y: 420, scale: 1.9 }) +
    fill('M-1300 392Q-700 350 -120 396T1300 370V1300H-1300Z', '#D4F0EE') +
    fill('M-40 400Q10 360 16 322H44Q40 380 120 440Q190 500 170 900H-80Q60 560 -40 400Z', '#A8CCD4', {
      opacity: hasCabin ? 0.7 : 0,
    });
  // A loop gets a fixed camera, because a slow zoom would snap back whenever the film starts
  // again.
  return seen(scene, isLoop ? 1.03 : mix(1, 1.12, time), 0, isLoop ? 0 : mix(0, 30, time)) + edges(0.45);
}

/** Rows of small houses on a hill, and somebody who is still awake. */
function valley(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isSnow = /\bsnow\w*|\bwinter/.test(told);
  const hasMine = /\b(?:coal|mine|mining|miners?|pit|colliery|welsh|wales)\b/.test(told);
  // The window comes on at 0.2 and, until 0.3, flickers between 0.4 and full. After that it burns
  // steadily. In a loop it is lit throughout and only breathes, between about 0.8 and 0.92.
  const lit = isLoop
    ? 0.86 + 0.06 * sway(time, 3)
    : done(time, 0.2, 0.24) * (time < 0.3 ? (Math.floor(time * 90) % 2 ? 1 : 0.4) : 1);
  // A terrace of small houses that climbs 5 for every 92 along, both multiplied by size. The house
  // whose number equals light gets a lit window; -1 matches no house and leaves the row dark.
  const row = (count: number, size: number, tone: string, light: number) =>
    times(count, i =>
      place(
        rect(-45, -70, 90, 80, tone) +
          fill('M-50 -68L-34 -112H54L48 -68Z', isSnow ? '#8A98B8' : '#12141F') +
          rect(20, -134, 16, 34, '#12141F') +
          rect(-30, -56, 20, 24, '#0A0C14') +
          rect(12, -56, 20, 24, '#0A0C14') +
          rect(-8, -24, 17, 34, '#0A0C14') +
          (i === light
            ? rect(12, -56, 20, 24, '#FFC85A', 0, { opacity: lit }) + line('M22 -56V-32', '#5A3A1E', 3)
            : ''),
        { x: i * 92 * size, y: -i * 5 * size, scale: size },
      ),
    );
  // Six lines through the hub, 30 degrees apart, make twelve spokes. The wheel turns 60 degrees in
  // the film, a whole number of gaps between spokes, so a loop starts again on the same picture.
  // Its hub at -290 sits on the top of the frame drawn for the mine.
  const wheel = place(
    times(6, i => place(line('M-60 0H60', '#0A0C16', 6), { turn: i * 30 + 60 * time })) +
      disc(0, 0, 62, 'none', 62, { stroke: '#0A0C16', strokeWidth: 11 }),
    { y: -290 },
  );
  // The halo at 66, 211 belongs to the lit window of house 5 in the nearer row. That house stands
  // at 38, 267.5, and its window's middle is 22 right and 44 up, times 1.3, which gives about
  // 66.6, 210.3. Change the row's place, size or lit house and the halo must follow. A mine puts
  // the wheel on the skyline, otherwise a pointed tower stands there, and snow goes before rain
  // when both are named.
  const scene =
    sky(['#05070F', '#0E1424', '#26304A'], -450, 130) +
    starlight(70, -120, { time }) +
    disc(430, -290, 56, '#D8DEE8') +
    shine(430, -290, 340, '#A8B8D8', 0.4) +
    hills(-20, '#161E32', 3) +
    hills(90, '#111828', 1) +
    times(5, i => cloudBand(time, -760 + i * 380, 120, i)) +
    (hasMine
      ? place(
          wheel +
            line('M-90 0L-12 -290L90 0M-50 -150H48M-12 -290L170 0', '#0A0C16', 15) +
            rect(90, -90, 190, 100, '#0A0C16'),
          { x: -500, y: 170 },
        )
      : place(fill('M-34 0V-170L0 -290L34 -170V0ZM34 -90H190V0H34Z', '#0A0C16'), { x: -500, y: 170 })) +
    place(row(9, 0.92, '#1E2436', -1), { x: -190, y: 150 }) +
    fill('M-1300 190Q-400 120 1300 100V1300H-1300Z', '#0E1420') +
    place(row(11, 1.3, '#262C40', 5), { x: -560, y: 300 }) +
    shine(66, 211, 190, '#FFB84A', 0.85 * lit) +
    fill('M-1300 330Q-200 290 1300 230V1300H-1300Z', isSnow ? '#4A5878' : '#0A0E18') +
    line('M-700 470Q-200 380 300 366T1000 300', isSnow ? '#6A7898' : '#1A2030', 34) +
    times(6, i => cloudBand(time, -840 + i * 330, 380, i + 3)) +
    (isSnow ? flakes(time, 90) : /\brain/.test(told) ? falling(90, 12, time) : '');
  const near = isLoop ? 0.2 : done(time, 0.2, 1);
  // The camera closes in while the picture shifts, ending on the lit window and not on the middle
  // of the valley.
  return seen(scene, mix(1.1, 1.7, near), mix(0, 60, near), mix(30, 130, near)) + edges(0.62);
}
/**
 * A faint wide glow that drifts sideways, used as mist. The number i only shifts its rhythm, so
 * that neighbours do not drift in step. It can stand below valley because it is called only when a
 * scene is drawn, after the module has loaded.
 */
const cloudBand = (time: number, x: number, y: number, i: number) =>
  shine(x + 50 * sway(time, 1, i / 6), y, 300, '#8A9ABC', 0.2);

/**
 * None of these entries has players, since the only figure here is the dark shape that lightsUp
 * draws for itself. A key need not be spelled like its function: lightsup leads to lightsUp.
 */
export const eves = {
  lightsup: {
    tells: [
      /\b(?:house|mansion|manor|villa|home|castle|farmhouse)\b/,
      /\b(?:windows?|attic|lights?)\b/,
      /\b(?:lights? up|lit|lights? (?:go|goes|come|comes|turn\w*)|turns? on|switch\w*|one (?:by|after)|glow\w*|on)\b/,
    ],
    unless:
      /\b(?:aurora|northern|valley|street|row|christmas|fire|burn\w*|explo\w*|flood|walks?|legs|snow globe|inside|kitchen|dog|cat|car|robot|ufo|block|kiss\w*|dragon|opposite|knocks?|lighthouse|hand|torch|lightning|party|disco)\b/,
    shows:
      'house mansion manor villa home castle farmhouse window light lit up go come turn switch one after another ground floor storey first attic roof top child boy girl kid someone somebody figure silhouette man woman ghost person face shadow stand wave look appear see creepy scary haunted spooky eerie horror abandoned old big victorian hill tree moon fog mist dark darkness glow flicker single only empty curtain garden fence family suddenly lamp slow',
    draw: lightsUp,
  },
  northern: {
    tells: [/\b(?:northern lights?|aurora\w*|polar lights?)\b/],
    unless:
      /\b(?:wolf|wolves|couple|kiss\w*|reindeer|dog|cat|ship|boat|city|plane|proposes?|she|he|man|woman|girl|boy|bear|fox|whale|dragon|train|astronaut|princess|two|people)\b/,
    shows:
      'northern light aurora borealis polar cabin house hut cottage lodge chalet chimney smoke snow snowy pine tree forest mountain sky star green purple pink violet red blue wooden wood little small tiny window norway iceland finland lake frozen ice lapland sweden alaska arctic winter cold go round repeat end endless dance move sway shine glow warm cosy cozy over above night fjord quiet lonely village rise',
    draw: northern,
  },
  valley: {
    tells: [
      /\b(?:valley|village|hillside|town|moor|mountains?)\b/,
      /\b(?:one|a|single|lone|only|last) (?:\w+ ){0,2}(?:windows?|light|lamp)\b/,
      /\b(?:night|dark|midnight|evening|black)\b/,
    ],
    unless:
      /\b(?:man|woman|girl|boy|he|she|street|train|car|dog|cat|wolf|dragon|kiss\w*|on fire|ufo|lighthouse|explo\w*|sea|boat|block|flats?|apartments?|castle|people|door)\b/,
    shows:
      'valley village hillside town moor mountain hill wales welsh coal mine mining miner pit colliery chapel church house cottage terrace row one single lone only last window light lamp lit burn go on glow dark black night moon fog mist rain snow winter novel crime cover book title letter white fade appear trailer smoke roof quiet slow',
    draw: valley,
  },
} satisfies Record<string, Tableau>;
