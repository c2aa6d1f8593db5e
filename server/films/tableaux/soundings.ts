/*
 * Draws five scenes as SVG text, each from a time and a stage whose told line picks colours,
 * figures and extras by word patterns. Sonar runs on the raw time; the other four pass it through
 * turned and cut the result into overlapping windows with done, so one action leads into the next.
 * Pieces are joined as strings, and since SVG paints in order, a later piece covers an earlier
 * one. Each scene is then framed by seen and finished with edges. The scope face is shared by two
 * scenes and the open palm by two others, and the exported record ties each drawing function to
 * the words that belong to it.
 */
import { circle } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import {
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
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { globeOf } from './leavings';
import { backOf, HAIRS, type One, oneIn } from './pair';
import { MANE, visage } from './visage';
import { WORN } from './words';

/** Whoever listens long enough in the dark gets an answer. */

const PHOSPHORS: readonly (readonly [RegExp, readonly [string, string, string]])[] = [
  [/\b(?:orange|amber|yellow) (?:\w+ )?(?:sonar|radar|screen|display|light)/, ['#3A1E06', '#FFB04A', '#FFE8B8']],
  [/\bblue (?:\w+ )?(?:sonar|radar|screen|display|light)/, ['#06203E', '#5AC0FF', '#DCF4FF']],
  [/\bred (?:\w+ )?(?:sonar|radar|screen|display|light)/, ['#36080A', '#FF6A5A', '#FFD8D0']],
  [/./, ['#052A1C', '#4AF0A0', '#D8FFEA']],
];
/**
 * Takes the first row whose pattern matches, so amber wins over blue and blue over red when a line
 * names several. One other word may stand between colour and noun, as in "amber round screen". The
 * last row matches any character and gives green, which means told must hold at least one
 * character for the lookup to succeed.
 */
const phosphorOf = (told: string) => PHOSPHORS.find(([word]) => word.test(told))![1];

/**
 * Each pair is a bearing in degrees, clockwise from straight up, and a distance from the centre.
 * The distances stay inside the 372 reach of the beam. A scene asking for fewer echoes takes them
 * from the front, so the order decides which one appears alone.
 */
const ECHOES: readonly (readonly [number, number])[] = [
  [62, 232],
  [205, 150],
  [282, 290],
  [130, 320],
];

/** 760 wide. Whatever the line meets is bright, and then it is gone. */
function screen(time: number, [deep, glow, white]: readonly [string, string, string], count = 1) {
  // One unit of time is one full turn, so times 0 and 1 give the same picture and a loop closes
  // without a jump.
  const angle = time * 360;
  // The afterglow is 36 wedges, each about 4 degrees wide and stepped 3.6 degrees back, so
  // neighbours overlap and leave no dark slits. The extra 4 puts the front edge of the first wedge
  // on the beam itself. Change the wedge width, the step and that offset together.
  return (
    disc(0, 0, 380, deep) +
    shine(0, 0, 380, glow, 0.22) +
    times(36, i =>
      place(fill('M0 0L0 -372A372 372 0 0 1 26 -371Z', glow, { opacity: 0.44 * (1 - i / 36) ** 1.6 }), {
        turn: angle - i * 3.6 - 4,
      }),
    ) +
    times(4, i => disc(0, 0, 94 * (i + 1), 'none', undefined, { stroke: glow, strokeWidth: 3, opacity: 0.42 })) +
    line('M-372 0H372M0 -372V372', glow, 3, { opacity: 0.42 }) +
    times(36, i => place(line(`M0 -372V${i % 3 ? -358 : -344}`, glow, 3, { opacity: 0.7 }), { turn: i * 10 })) +
    place(line('M0 0V-372', white, 6), { turn: angle }) +
    disc(0, 0, 9, white) +
    ECHOES.slice(0, count)
      .map(([at, far]) => {
        // Degrees since the beam last crossed this echo, from 0 up to 360. JavaScript's remainder
        // keeps the sign, so 360 is added before the second remainder: at time 0 the echo at 62
        // gives -62, then 298, meaning it was passed long ago rather than not yet.
        const since = (((angle - at) % 360) + 360) % 360;
        // Brightness falls from 1 at the crossing to 0 at 250 degrees. Halfway, at 125, it is
        // about 0.41, and for the last 110 degrees of the turn the echo stays dark until the beam
        // comes round again.
        const lit = since < 250 ? (1 - since / 250) ** 1.3 : 0;
        // Sine gives x and negated cosine gives y because the bearing starts at the top and SVG's
        // y grows downward. The first echo, 62 degrees at 232, lands near (205, -109), which is
        // where the beam points when since is 0.
        const [x, y] = [far * Math.sin((at * Math.PI) / 180), -far * Math.cos((at * Math.PI) / 180)];
        // The ring spreads during the first 70 degrees after the crossing, its radius growing from
        // 18 to 78 while it fades. At 35 degrees it has radius 48 and opacity 0.4.
        const ring = since / 70;
        // Below one hundredth the echo could not be seen, so its shapes are left out. The ring can
        // sit inside this test because brightness is still about 0.65 when the ring ends.
        return lit > 0.01
          ? shine(x, y, 120, glow, 0.95 * lit) +
              disc(x, y, 17, white, undefined, { opacity: lit }) +
              (ring < 1
                ? disc(x, y, 18 + 60 * ring, 'none', undefined, {
                    stroke: white,
                    strokeWidth: 4,
                    opacity: 0.8 * (1 - ring),
                  })
                : '')
          : '';
      })
      .join('')
  );
}

/**
 * Builds a metal housing around the shared scope face and fits it to the stage. It uses time
 * directly, without turned, because the beam already comes back to its start after one unit.
 */
function sonar(time: number, stage: Stage) {
  const { told } = stage;
  const tones = phosphorOf(told);
  // The plural words are tested first, so "blips" or "several" gives four echoes; "a second blip"
  // gives two, and a line with none of these gives one.
  const count = /\b(?:dots|blips|echoes|many|several)\b/.test(told)
    ? 4
    : /\b(?:two|second) (?:\w+ )?(?:dot|blip)/.test(told)
      ? 2
      : 1;
  const breath = 0.5 + 0.5 * sway(time, 1);
  // The layers go wall, glow, housing, bolts, scope, glass streak and knobs. Scaled by 1.02 the
  // scope has a radius of about 388, so the dark ring drawn after it, 16 wide at radius 388,
  // covers its rim. Changing that scale means moving the ring too.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#1C262A') +
    times(7, i => rect(-1300, -1300 + i * 400, 2600, 6, '#131B1E')) +
    shine(0, 0, 900, tones[1], 0.28 + 0.04 * breath) +
    disc(0, 14, 438, '#06090A', undefined, { opacity: 0.6 }) +
    disc(0, 0, 432, '#3E4A4E') +
    disc(-6, -8, 424, '#6A787C') +
    disc(0, 0, 404, '#232C30') +
    times(12, i => {
      // Twelve bolts stand 30 degrees apart, shifted by 0.26 radians, about 15 degrees, so none
      // sits exactly on the vertical or horizontal axis. Their radius of 414 is the middle of the
      // band between the 404 and 424 discs.
      const a = (i * Math.PI) / 6 + 0.26;
      const [x, y] = [414 * Math.cos(a), 414 * Math.sin(a)];
      return disc(x, y, 11, '#A8B4B6') + place(line('M-7 0H7', '#2A3438', 4), { x, y, turn: i * 47 });
    }) +
    place(screen(time, tones, count), { scale: 1.02 }) +
    // Old glass is thick, and somebody has wiped it for thirty years.
    fill('M-300 -190Q-190 -330 -10 -340Q-170 -270 -240 -130Q-300 -140 -300 -190Z', '#FFFFFF', { opacity: 0.1 }) +
    disc(0, 0, 388, 'none', undefined, { stroke: '#0A1012', strokeWidth: 16 }) +
    [-1, 1]
      .map(side =>
        times(
          3,
          i =>
            disc(side * 590, -210 + i * 210, 62, '#12191C') +
            disc(side * 590, -214 + i * 210, 50, '#4A565A') +
            place(line('M0 -14V-44', '#E8ECE4', 8), { x: side * 590, y: -214 + i * 210, turn: side * 40 + i * 64 }),
        ),
      )
      .join('');
  return seen(scene, 1.02 * fits(stage, 460)) + edges(0.6);
}

/**
 * The same arc is stroked twice, 34 wide in dark and then 22 in colour, which leaves an outline of
 * 6 on both sides. The band is kept apart from the ear cups because listener moves it behind the
 * head while the cups stay in front.
 */
const band = (tone: string) =>
  line('M-140 16A144 172 0 0 1 140 16', '#14181E', 34) + line('M-140 16A144 172 0 0 1 140 16', tone, 22);
/**
 * The coloured cup sits 6 further out than the dark one, so the dark edge shows 14 wide towards
 * the head and 2 wide outside. That reads as a cushion against the ear, mirrored by the sign s.
 */
const cans = (tone: string) =>
  [-1, 1]
    .map(s => rect(s * 142 - 34, -46, 68, 128, '#14181E', 28) + rect(s * 148 - 26, -34, 52, 104, tone, 22))
    .join('');

/**
 * A closed hand: the fingers are 22 thick and 21 apart, so they meet without gaps, and a faint
 * crease near the lower edge of each keeps them readable as separate fingers.
 */
const grip = (skin: string) =>
  rect(-34, -44, 68, 92, skin, 30) +
  times(
    4,
    i => line(`M-26 ${-30 + i * 21}H22`, skin, 22) + line(`M-20 ${-20 + i * 21}H24`, '#5A2E3A', 3, { opacity: 0.3 }),
  );

/** She writes down what she hears, until she hears something else. */
function listener(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const tones = phosphorOf(told);
  const one = oneIn(told);
  const isSpace = /\b(?:space\w*|stars?|planet|orbit|moon)\b/.test(told);
  const takesOff = /\b(?:take|takes|taking|took|remov\w*|pull\w*|lower\w*)\b/.test(told);
  // She stops writing first, then lowers the headphones if the line says so, then looks round.
  // Without the lowering, off stays 0 and the look moves up from 0.68 to 0.48, so no idle gap is
  // left where that action would have been.
  const [stop, off, look] = [
    done(t, 0.28, 0.34),
    takesOff ? done(t, 0.42, 0.66) : 0,
    done(t, takesOff ? 0.68 : 0.48, takesOff ? 0.84 : 0.66),
  ];
  // Rises to 1 by 0.44 and falls again from 0.68. The headphones move between 0.42 and 0.66, so
  // the hands are almost there when the movement begins and let go after it has ended. Shift these
  // windows together with off.
  const hands = takesOff ? done(t, 0.34, 0.44) * (1 - done(t, 0.68, 0.78)) : 0;
  // A fast shake of about 25 strokes per unit of time, scaled by 1 - stop, so the pencil comes to
  // rest as she stops writing.
  const scribble = (1 - stop) * Math.sin(time * 160);
  const blink = [0.2, 0.62].some(at => Math.abs(t - at) < 0.016) ? 0.1 : 1;
  // The sine term delays the fall without changing where it ends: halfway the headphones are 64
  // down instead of 98, and at the end the full 196, around the neck. They shrink to 0.8 on the
  // way.
  const set = { y: -34 * Math.sin(Math.PI * off) + 196 * off, scale: mix(1, 0.8, off) };
  const portholeAt = { x: 430, y: -110 };
  // In the sea view the body and its eye start left of the 190 circle that clips them: with look
  // at 0 the eye reaches no further than -296. They slide in as she turns, and the eye is fully
  // open once look passes one third. The space view has stars and no creature.
  const beyond = isSpace
    ? disc(0, 0, 190, '#070A22') + starlight(40, 190, { top: -190, wide: 190 })
    : disc(0, 0, 190, '#04202E') +
      shine(60, -40, 210, '#2E8A98', 0.45) +
      // It is so large that only its side goes by.
      disc(mix(-420, 60, look), 60, 170, '#0A3442', 96) +
      disc(mix(-330, 150, look), 34, 13 * Math.min(1, look * 3), '#D8FFF4') +
      shine(mix(-330, 150, look), 34, 70, '#8AFFE0', look) +
      many(16, 4, ({ between, next }) =>
        disc(between(-170, 170), 180 - 360 * ((next() + time * 2) % 1), between(3, 9), 'none', undefined, {
          stroke: '#BFF0F0',
          strokeWidth: 3,
          opacity: 0.6,
        }),
      );
  // Until off reaches 0.35 the band is painted over the hair; after that it is painted before the
  // face, so it passes behind the neck. The cups come last in both cases. Band and cups share the
  // same placement, which keeps them attached to each other.
  const head = place(
    (off > 0.35 ? place(band('#C8503E'), set) : '') +
      group(
        { clip: MANE },
        visage(one, {
          gaze: [mix(-0.5 * (1 - stop), 1, look), mix(0.9 * (1 - stop), -0.1, look)],
          lids: mix(0.5, 1, stop) * blink,
          smile: -0.1,
          brow: -0.5 * stop,
          isOld: /\b(?:old|elderly)\b/.test(told),
        }),
      ) +
      (off > 0.35 ? '' : place(band('#C8503E'), set)) +
      place(cans('#C8503E'), set),
    { x: 16 * look, turn: mix(5 * (1 - stop), 7, look) },
  );
  // Draws one sleeve and hand, with side -1 or 1. The target is worked out from the current offset
  // and scale of the headphones, so the hands follow them down. At rest the hand lies at y 520,
  // about 470 in the scene, where the desk painted later hides it.
  const arm = (side: number) => {
    const [x, y] = [side * 150 * set.scale, 20 + set.y];
    const [hx, hy] = [mix(side < 0 ? -150 : 190, x + side * 26, hands), mix(520, y, hands)];
    return (
      line(
        `M${side * 210} 340Q${side * mix(300, 340, hands)} ${mix(520, 330, hands)} ${hx} ${hy + 30}`,
        '#14202A',
        96,
        { opacity: 0.3 },
      ) +
      line(`M${side * 210} 340Q${side * mix(300, 340, hands)} ${mix(520, 330, hands)} ${hx} ${hy + 30}`, one.coat, 82) +
      place(grip(one.skin), { x: hx, y: hy, flip: side > 0 })
    );
  };
  // The desk must come after the figure, because it hides her resting arms. The hand that writes
  // is a separate drawing on top of the desk, shown while hands is under 0.05; after that a loose
  // pencil takes its place, so she doesn't seem to have three hands. The fourth written line fades
  // in with stop. The small scope runs 1.4 times faster, except in a loop, where it must end on a
  // whole turn.
  const scene =
    rect(-1300, -1300, 2600, 2600, isSpace ? '#1E2432' : '#0E2630') +
    times(8, i => rect(-1260 + i * 330, -1300, 300, 2600, isSpace ? '#252C3C' : '#12303C', 12)) +
    times(24, i => disc(-1240 + (i % 8) * 330, -390 + Math.floor(i / 8) * 300, 8, '#2E5260')) +
    line('M-1300 -390H1300M-1300 -350H1300', '#2A4A56', 20) +
    place(
      disc(0, 0, 232, '#2E5260') +
        times(12, i => disc(211 * Math.cos(i * 0.5236), 211 * Math.sin(i * 0.5236), 10, '#12303C')) +
        group({ clip: circle(0, 0, 190) }, beyond) +
        disc(0, 0, 190, 'none', undefined, { stroke: '#0A1C24', strokeWidth: 15 }),
      portholeAt,
    ) +
    place(
      fill('M-250 900Q-250 330 -190 286Q-80 240 -54 206H54Q80 240 190 286Q250 330 250 900Z', one.coat) +
        fill('M60 210Q80 240 190 286Q250 330 250 900H150Q160 420 60 210Z', '#0A1420', { opacity: 0.3 }) +
        head +
        arm(-1) +
        arm(1),
      { x: -60, y: -40, scale: 0.98 },
    ) +
    // All of her light comes from what she watches.
    shine(-420, 210, 620, tones[1], 0.5 + 0.08 * sway(time, 2)) +
    rect(-1300, 330, 2600, 900, '#0A1A22') +
    rect(-1300, 322, 2600, 16, '#3A6470') +
    place(
      disc(0, 0, 214, '#0A1216') +
        disc(-3, -5, 204, '#4A5A60') +
        place(screen(stage.isLoop ? time : time * 1.4, tones), { scale: 0.49 }),
      { x: -470, y: 190 },
    ) +
    place(
      fill('M-150 70L-118 -46H126L170 70Z', '#F0E8D4') +
        times(4, i =>
          line(`M${-96 - i * 9} ${-22 + i * 22}H${mix(40, 100, ((i * 37) % 10) / 10)}`, '#5A6A78', 5, {
            opacity: i < 3 ? 0.7 : 0.7 * stop,
          }),
        ),
      { x: 70, y: 372 },
    ) +
    (hands < 0.05
      ? place(
          line('M0 0L-60 60', '#E8B84A', 11) +
            place(grip(one.skin), { x: 18, y: -14, turn: 50, scale: 0.86 }) +
            line('M40 -20Q160 40 220 140', one.coat, 76),
          { x: 120 + 16 * scribble, y: 330 + 5 * scribble },
        )
      : line('M20 372L120 400', '#E8B84A', 11));
  // The zoom and drift follow the raw time, not t. A looping stage gets a fixed zoom of 1.03,
  // since a growing one would snap back at the seam.
  return (
    seen(
      scene,
      fits(stage, 660) * (stage.isLoop ? 1.03 : mix(1, 1.22, done(time, 0, 1))),
      mix(0, 20, time),
      mix(0, -40, time),
    ) + edges(0.6)
  );
}

/**
 * A diver or a small submarine, both facing right with their front close to x 100. The caller puts
 * the lamp and its beams there, so a new shape has to end at the same place.
 */
const small = (told: string, time: number) =>
  /\b(?:diver|swimmer|scuba)\b/.test(told)
    ? line('M-60 10L-120 -8L-164 10M-60 16L-116 30L-160 40', '#28384A', 22) +
      fill('M-170 -10L-210 -16L-176 22ZM-164 30L-206 50L-160 52Z', '#E8703A') +
      line('M-60 12L34 0', '#28384A', 46) +
      rect(-50, -38, 84, 30, '#E0B03A', 14) +
      disc(66, -6, 26, '#28384A') +
      fill('M66 -22H94V8H70Z', '#9AE0F0') +
      line('M20 14L80 44', '#28384A', 18)
    : fill('M-110 0Q-110 -42 -60 -44H44Q102 -40 104 0Q102 40 44 44H-60Q-110 42 -110 0Z', '#F2B83A') +
      fill('M-108 10Q-104 42 -60 44H44Q100 40 103 8Z', '#B8821E') +
      rect(-34, -76, 62, 36, '#F2B83A', 10) +
      line('M0 -76V-104H18', '#B8821E', 8) +
      [-40, 6, 50].map(x => disc(x, -4, 15, '#FFF4C8', undefined, { stroke: '#7A5A1E', strokeWidth: 7 })).join('') +
      fill(`M-112 0L-140 ${-30 * sway(time, 9)}V${30 * sway(time, 9)}Z`, '#7A5A1E');

/** It had taken that for the sea bed. */
function hugeeye(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const skin = '#06141E';
  const isRed = /\bred\b/.test(told);
  // Red is accepted from anywhere in the line, while green and blue count only when they stand
  // directly before "eye". Otherwise the iris is amber. The second colour also tints the glow over
  // the whole scene.
  const [iris, inner, ray] = isRed
    ? ['#C83A2A', '#FF8A4A', '#6E1A1A']
    : /\bgreen eye/.test(told)
      ? ['#3E9A4A', '#C8F06A', '#1E4A2A']
      : /\bblue eye/.test(told)
        ? ['#2E7AC0', '#8AE0FF', '#14406E']
        : ['#D8902A', '#FFE07A', '#7A4414'];
  // The lid opens in two stages with a pause between them: 0.34 of the way, then the remaining
  // 0.66. The last term is a slow half blink that takes a full opening of 1 down to 0.55 at its
  // middle and back.
  const open =
    done(t, 0.34, 0.5) * 0.34 + done(t, 0.54, 0.74) * 0.66 - 0.9 * Math.sin(Math.PI * done(t, 0.84, 0.9)) * 0.5;
  const look = done(t, 0.72, 0.82);
  // Narrows the pupil from 64 to about 35 across while its height stays the same, so it closes to
  // a slit as the eye turns to the lamp.
  const narrow = mix(1, 0.55, done(t, 0.7, 0.86));
  const eye =
    disc(0, 0, 440, '#E8DCC0', 260) +
    shine(0, 0, 440, '#FFF0C0', 0.5) +
    place(
      disc(0, 0, 236, ray) +
        disc(0, 0, 222, iris) +
        times(44, i =>
          place(line(`M0 -${70 + (i % 3) * 20}V-212`, i % 2 ? inner : ray, 7, { opacity: 0.55 }), { turn: i * 8.18 }),
        ) +
        disc(0, 0, 120, inner, undefined, { opacity: 0.45 }) +
        disc(0, 0, 64 * narrow, '#05070C', 196) +
        disc(-80, -96, 34, '#FFFFFF', 26, { opacity: 0.85 }),
      { x: mix(0, -70, look), y: mix(0, 40, look) },
    ) +
    times(9, i =>
      line(
        `M${-430 + i * 12} ${-10 + i * 6}q${60 + i * 9} ${(i % 3) * 16 - 20} ${120 + i * 6} ${i * 4 - 12}`,
        '#B8503A',
        4,
        { opacity: 0.35 },
      ),
    );
  // These are control points, and a quadratic curve reaches only half way to its control point.
  // Fully open, the upper lid rises 260, exactly the half height of the eyeball, and the lower
  // drops 235, so it still covers a sliver of the bottom.
  const up = -520 * open;
  const low = 470 * open;
  // Both lids have the same colour as the background, so the closed eye can't be told from the
  // dark. They overlap by 2 at the middle to keep a bright seam from showing. The rim lines reach
  // full strength once open passes one ninth; the folds are faintly there even when it is shut.
  const lids =
    fill(`M-1400 -1400H1400V0H470Q0 ${up} -470 0H-1400Z`, skin) +
    fill(`M-1400 1400H1400V-2H470Q0 ${low} -470 -2H-1400Z`, skin) +
    line(`M-470 0Q0 ${up} 470 0`, '#1E4450', 20, { opacity: Math.min(1, Math.max(0, open * 9)) }) +
    line(`M-470 0Q0 ${low} 470 0`, '#163540', 15, { opacity: Math.min(1, Math.max(0, open * 9)) }) +
    // Folds, which are seen once there is light to see them by.
    times(5, i =>
      line(
        `M${-520 - i * 26} ${-16 - i * 16}Q0 ${up - 90 - i * 64} ${520 + i * 26} ${-16 - i * 16}`,
        '#2A5A68',
        9 - i,
        { opacity: (0.5 - i * 0.08) * (0.25 + 0.75 * open) },
      ),
    ) +
    times(4, i =>
      line(`M${-500 - i * 26} ${24 + i * 16}Q0 ${low + 90 + i * 60} ${500 + i * 26} ${24 + i * 16}`, '#1E4652', 8 - i, {
        opacity: (0.45 - i * 0.09) * (0.25 + 0.75 * open),
      }),
    );
  const hasIce = /\b(?:ice|icy|frozen|arctic|antarctic|europa)\b/.test(told);
  // Uses the same words as small, which chooses the shape, because the scale below depends on
  // which shape was drawn. Keep the two patterns alike.
  const isDiver = /\b(?:diver|swimmer|scuba)\b/.test(told);
  const back = done(t, 0.78, 0.94);
  // Drifts right from -330 to -210 in the first half, then draws back 60 once the eye has found
  // it, all the while bobbing.
  const boat = { x: mix(-330, -210, done(t, 0, 0.5)) - 60 * back, y: 290 + 8 * sway(time, 2) };
  // The eye comes before its lids, which cover what is not yet open, and the small craft comes
  // after both, so it passes in front of the eye.
  const scene =
    rect(-1400, -1400, 2800, 2800, skin) +
    place(eye, { x: 90, y: -50 }) +
    place(lids, { x: 90, y: -50 }) +
    shine(90, -50, 760, inner, 0.34 * open) +
    (hasIce
      ? fill(
          'M-1400 -390L-1000 -330L-760 -392L-460 -326L-180 -386L120 -336L420 -392L700 -330L1000 -390L1400 -350V-1400H-1400Z',
          '#7AB4C8',
        ) + fill('M-1400 -420L-700 -392L0 -426L700 -394L1400 -420V-1400H-1400Z', '#D0EAF2')
      : '') +
    place(
      fill('M96 -8L2400 -480V500L96 14Z', '#FFF4C0', { opacity: 0.2 }) +
        fill('M96 -4L2400 -230V250L96 10Z', '#FFF8D8', { opacity: 0.2 }) +
        small(told, time) +
        disc(100, 2, 10, '#FFFFFF') +
        shine(100, 2, 80, '#FFFFFF', 0.9),
      { ...boat, scale: isDiver ? 0.74 : 0.82, turn: 3 * sway(time, 1) },
    ) +
    many(24, 7, ({ between, next }) => {
      // Each bubble's progress from 0 to 1, running through twice per unit of time. The bubbles
      // spread and fade as it grows, so the jump back to the start happens when they are
      // invisible.
      const own = (next() + time * 2) % 1;
      return disc(boat.x - 90 + between(-30, 30) * own, boat.y - 20 - 420 * own, between(3, 8), 'none', undefined, {
        stroke: '#BFE8F0',
        strokeWidth: 3,
        opacity: 0.7 * (1 - own),
      });
    }) +
    many(60, 5, ({ between }) =>
      disc(
        between(-900, 900) + 14 * sway(time, 1, between(0, 1)),
        between(-320, 450),
        between(1.5, 4),
        '#A8D8E0',
        undefined,
        { opacity: 0.45 },
      ),
    );
  // The shake fades in at 0.34, as the lid first moves, and is gone by 0.7. It wraps the framed
  // scene and leaves out the edges, so the picture trembles inside a steady border.
  return (
    place(seen(scene, fits(stage, 600) * mix(1.1, 1, done(t, 0.3, 0.7)), 0, 0), {
      x: 4 * Math.sin(time * 150) * done(t, 0.34, 0.4) * (1 - done(t, 0.6, 0.7)),
    }) + edges(0.55)
  );
}

/** Flat on the glass, with its palm on 0, 0 and the arm below. */
const openhand = (tone: string, { long = 1, count = 4, web = '', isPrint = false } = {}) =>
  (web
    ? fill(
        `M-112 ${-150 * long}Q-50 ${-110 * long} -40 ${-190 * long}Q0 ${-120 * long} 40 ${-190 * long}Q50 ${-110 * long} 112 ${-150 * long}L70 20H-70Z`,
        web,
      )
    : '') +
  (isPrint ? '' : line('M0 70V190', tone, 82)) +
  rect(-70, -66, 140, 150, tone, 58) +
  times(count, i => {
    // Spreads the fingers evenly from -1 to 1: four give -1, -1/3, 1/3 and 1. The division needs a
    // count of at least 2, as a single finger would give NaN.
    const own = (i / (count - 1)) * 2 - 1;
    // Squaring own makes the outer fingers shorter, 124 against about 147 for the inner two,
    // before long stretches them.
    return line(`M${own * 48} -30L${own * 78} ${-(150 - 26 * own * own) * long}`, tone, 35);
  }) +
  line(`M50 30L118 ${-34 * long}`, tone, 37);

/**
 * Gives a child a brighter coat, unless the line puts a colour directly before a garment, in which
 * case the coat from oneIn stays. The change is made on a copy, so the object oneIn returned is
 * left as it was.
 */
const childIn = (told: string): One => {
  const one = oneIn(told);
  return /\b(?:boy|girl|child|kid)\b/.test(told) &&
    !/\b(?:red|blue|green|yellow|white|black|pink) (?:coat|jumper|sweater|shirt|jacket|dress)/.test(told)
    ? { ...one, coat: one.isMan ? '#D8503E' : '#E8B03A' }
    : one;
};

/** It has never seen a hand so small. */
function tankhand(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const one = childIn(told);
  const isThere =
    /\b(?:boy|girl|child|kid|man|woman|scientist|he|she|his|her|i|my|somebody|someone|diver|visitor)\b/.test(told);
  const isSmall = /\b(?:boy|girl|child|kid|small|little)\b/.test(told);
  // The visitor's hand is flat on the glass by 0.22, before the creature starts to move at 0.24.
  // The glow begins at 0.56, a little before the creature arrives at 0.62, so the light seems to
  // answer the touch.
  const [put, comes, meets] = [done(t, 0.06, 0.22), done(t, 0.24, 0.62), done(t, 0.56, 0.74)];
  // The meeting point on the glass. Both hands, the glow and the spreading ring are placed from
  // it, so moving it moves the whole encounter.
  const spot = { x: -10, y: 60 };
  const glow = '#7CFFE4';
  const freckles = many(16, 8, ({ between }) =>
    disc(between(-150, 150), between(-250, -190), between(4, 10), glow, undefined, { opacity: 0.75 }),
  );
  const blink = Math.abs(t - 0.5) < 0.02 ? 0.1 : 1;
  const isMermaid = /\b(?:mermaid|merman|siren|nymph)\b/.test(told);
  const mane = /\b(red|blonde?|black|green|blue|white|purple) hair/.exec(told)?.[1];
  // Starts from the ordinary woman and replaces what differs. A named hair colour that HAIRS lacks
  // falls back to sea green, and no named colour gives red. Long hair is turned off here because
  // the drifting locks are drawn separately.
  const her: One = {
    ...oneIn('woman'),
    skin: '#E4BE9E',
    hair: mane ? (HAIRS[mane] ?? '#3E9A7A') : '#D8583A',
    isLong: false,
    isMan: false,
  };
  // One lock of hair, odd numbers on the right and even on the left. The number also shifts the
  // phase of the drift, so the locks don't move as one.
  const lock = (i: number) => {
    const side = i % 2 ? 1 : -1;
    const drift = 34 * sway(time, 1, i / 9);
    return line(
      `M${side * (40 + i * 7)} -120Q${side * (190 + i * 10)} ${-190 + i * 24 + drift} ${side * (230 + i * 6)} ${-40 + i * 36}T${side * (250 - i * 9)} ${150 + i * 24 - drift}`,
      her.hair,
      46 - i * 2,
    );
  };
  // All ten locks go behind the body, then 1, 3, 5 and 7 are drawn again after the face. Those are
  // odd, so hair falls in front on the right side alone, exactly over the copies behind it.
  const mermaid =
    times(10, lock) +
    fill('M-130 250Q-150 430 -60 560Q40 700 240 720L330 640Q180 640 120 520Q150 400 130 250Z', '#2E9A8A') +
    times(14, i => disc(-80 + (i % 4) * 54, 330 + Math.floor(i / 4) * 52, 24, '#5AC8A8', 17, { opacity: 0.6 })) +
    fill('M-46 120H46Q60 170 150 196Q176 260 130 330H-130Q-176 260 -150 196Q-60 170 -46 120Z', her.skin) +
    [-62, 62]
      .map(
        x =>
          fill(`M${x - 52} 262Q${x - 46} 196 ${x} 190Q${x + 46} 196 ${x + 52} 262Q${x} 292 ${x - 52} 262Z`, '#A86AC0') +
          line(`M${x} 196V276M${x - 22} 204L${x - 12} 274M${x + 22} 204L${x + 12} 274`, '#7A4496', 5),
      )
      .join('') +
    visage(her, { gaze: [-0.7, 0.5], lids: blink, smile: 0.2 + 0.7 * meets, iris: '#2E9A8A' }) +
    times(4, i => lock(i * 2 + 1)) +
    disc(-80, -120, 22, '#FFB0C8') +
    disc(-80, -120, 8, '#FFE07A');
  // Blinking squashes the height of the eyes and both their highlights together. The mouth curve
  // deepens from 48 to 84 with meets, so the smile comes with the touch.
  const monster =
    fill('M-190 700Q-230 240 -150 120H150Q230 240 190 700Z', '#2A7A8E') +
    times(3, i =>
      [-1, 1]
        .map(s =>
          line(
            `M${s * 190} ${-110 + i * 50}Q${s * (280 + 10 * sway(time, 2, i / 3))} ${-170 + i * 40} ${s * (330 - i * 16)} ${-130 + i * 74 + 14 * sway(time, 2, i / 4)}`,
            '#E88AA8',
            24 - i * 3,
          ),
        )
        .join(''),
    ) +
    fill('M-210 -70Q-210 -280 0 -286Q210 -280 210 -70Q200 120 0 130Q-200 120 -210 -70Z', '#3A93A4') +
    fill('M70 -280Q210 -250 210 -70Q200 120 20 130Q160 0 70 -280Z', '#1E5A70', { opacity: 0.5 }) +
    freckles +
    [-1, 1]
      .map(
        s =>
          disc(s * 104, -70, 58, '#0A1A26', 64 * blink) +
          disc(s * 104 - 16, -92, 19, '#FFFFFF', 20 * blink) +
          disc(s * 104 + 16, -50, 9, '#FFFFFF', 9 * blink),
      )
      .join('') +
    line(`M-46 44Q0 ${48 + 36 * meets} 46 44`, '#123E50', 10);
  const creature = isMermaid ? mermaid : monster;
  // Where the creature's palm is now. It ends 6 right of and 6 above the meeting point, so it
  // rests almost squarely behind the visitor's. The arm's lower end is computed from this x and
  // bends as the hand travels.
  const reach = { x: mix(330, spot.x + 6, comes), y: mix(430, spot.y - 6, comes) };
  // The creature and its arm share one group opacity, rising from 0.12 to 1, so they emerge from
  // the murk as one body without overlaps showing through. Glass, glow and sill follow, and the
  // visitor last, on the near side. The visitor's palm is scaled 0.6 against 1.32 for the
  // monster's, less than half its size.
  const scene =
    sky(['#1A7A90', '#0E506A', '#062A40'], -450, 420) +
    times(5, i =>
      fill(`M${-560 + i * 270} -600h90l${110} 1300h-260Z`, '#9AF0F0', { opacity: 0.07 + 0.02 * sway(time, 1, i / 5) }),
    ) +
    times(9, i =>
      line(
        `M${-860 + i * 210} 500Q${-880 + i * 210 + 26 * sway(time, 1, i / 6)} 360 ${-850 + i * 210 + 40 * sway(time, 1, i / 6)} ${250 + (i % 3) * 40}`,
        '#0E4A4E',
        26,
      ),
    ) +
    `<g opacity="${mix(0.12, 1, done(t, 0.2, 0.5)).toFixed(2)}">${place(creature, { x: mix(330, 210, comes), y: mix(-60, -96, comes) + 8 * sway(time, 1), scale: mix(0.66, 0.9, comes), turn: mix(10, -5, comes) })}${
      comes > 0.05
        ? place(
            line(`M0 150Q60 330 ${240 - reach.x * 0.2} 420`, isMermaid ? her.skin : '#2A7A8E', isMermaid ? 70 : 96) +
              (isMermaid
                ? openhand('#F0CDB0', { long: 1.06 })
                : openhand('#4AB0BE', { long: 1.16, count: 4, web: '#2A8496' })),
            { ...reach, scale: isMermaid ? 0.92 : 1.32, turn: mix(40, -6, comes) },
          )
        : ''
    }</g>` +
    many(40, 3, ({ between, next }) =>
      disc(between(-900, 900), 480 - 960 * ((next() + time * 2) % 1), between(3, 11), 'none', undefined, {
        stroke: '#CFF8F4',
        strokeWidth: 3,
        opacity: 0.5,
      }),
    ) +
    // The glass, and the room on this side of it.
    fill('M-560 -450H-420L-760 450H-900ZM-380 -450H-340L-680 450H-720Z', '#FFFFFF', { opacity: 0.07 }) +
    shine(spot.x, spot.y - 30, 420, glow, 0.75 * meets) +
    (meets > 0.02 && meets < 1
      ? disc(spot.x, spot.y - 30, 120 + 330 * meets, 'none', undefined, {
          stroke: '#E4FFF8',
          strokeWidth: 9,
          opacity: 1 - meets,
        })
      : '') +
    rect(-1300, 396, 2600, 900, '#0A1622') +
    rect(-1300, 386, 2600, 16, '#2E5264') +
    (isThere
      ? place(backOf(one, -4, true), { x: -250, y: 470, scale: isSmall ? 0.92 : 1.12 }) +
        place(
          line(`M-150 210Q-60 250 0 160`, '#0A1422', 64, { opacity: 0.25 }) +
            line('M-160 200Q-60 240 -2 150', one.coat, 58) +
            place(openhand(one.skin), { scale: 0.6 }),
          { x: mix(spot.x - 90, spot.x, put), y: mix(spot.y + 190, spot.y, put), scale: 1 },
        )
      : '');
  return seen(scene, fits(stage, 480) * mix(1, 1.08, done(t, 0.1, 1)), mix(0, 20, t), mix(0, -10, t)) + edges(0.5);
}

/** Nobody can have been out there. */
function handprint(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const one = oneIn(told);
  const isSea = /\b(?:sea|ocean|underwater|submarine)\b/.test(told);
  const [finds, puts] = [done(t, 0.1, 0.44), done(t, 0.6, 0.8)];
  // The porthole, the end of the torch beam and the final place of the hand are all set from this
  // point.
  const print = { x: 130, y: -40 };
  // The beam sweeps from the lower left to the print and keeps trembling slightly once there, as a
  // hand-held light would.
  const beam = { x: mix(-620, print.x, finds) + 8 * sway(time, 2), y: mix(130, print.y, finds) + 6 * sway(time, 3) };
  const glass = circle(0, 0, 330);
  const isWeightless = !isSea;
  // Inside the clip the order is the outside view, thin frost, then the print, which has no wrist
  // so that it reads as a mark and not a hand. Its centre falls at about (130, -21) in the scene.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3E4A5C') +
    times(9, i => rect(-1260 + i * 300, -1300, 270, 2600, i % 2 ? '#46546A' : '#424E62', 16)) +
    times(4, i => line(`M-1300 ${-420 + i * 34}H1300`, '#2A3444', 17)) +
    place(
      disc(0, 0, 400, '#2A3444') +
        disc(-4, -6, 390, '#76859A') +
        times(16, i => disc(362 * Math.cos(i * 0.3927), 362 * Math.sin(i * 0.3927), 13, '#2A3444')) +
        group(
          { clip: glass },
          isSea
            ? rect(-400, -400, 800, 800, '#052436')
            : rect(-400, -400, 800, 800, '#05071A') +
                starlight(90, 330, { top: -330, wide: 330, time }) +
                place(globeOf(told, time), { x: 190, y: 290, scale: 1.9 }),
          // Frost, and what has melted it from the other side.
          rect(-400, -400, 800, 800, '#CFE4F0', 0, { opacity: 0.2 }),
          group(
            { opacity: 0.8 },
            place(openhand('#DCEEF8', { long: 1.1, isPrint: true }), { x: 0, y: 20, turn: 8, scale: 1.05 }),
          ),
        ) +
        disc(0, 0, 330, 'none', undefined, { stroke: '#1A2230', strokeWidth: 16 }),
      { x: print.x, y: print.y, scale: 0.94 },
    );
  // Darkens everything outside a circle that follows the beam: the even-odd rule leaves the circle
  // empty within a huge square. Three of these with growing radii make a soft edge. The scene
  // keeps 0.6 of its light past 300, 0.33 past 340 and about 0.15 past 390.
  const hole = (r: number, opacity: number) =>
    place(fill(`M-3000 -3000H3000V3000H-3000Z${circle(0, 0, r)}`, '#04060E', { fillRule: 'evenodd', opacity }), beam);
  // The figure and her hand are drawn after the darkness, so it doesn't dim them. The hand settles
  // at (132, -18), within a few units of the print, and the pale glow starts at 0.78, just before
  // it arrives.
  return (
    seen(
      scene +
        hole(300, 0.4) +
        hole(340, 0.45) +
        hole(390, 0.55) +
        shine(beam.x, beam.y, 330, '#FFF6D8', 0.28) +
        place(place(backOf(one, mix(0, 5, finds), true), { turn: isWeightless ? mix(-10, 5, finds) : 0 }), {
          x: mix(-560, -270, finds),
          y: 430 + 12 * sway(time, 1),
          scale: 1.16,
        }) +
        (puts > 0
          ? place(
              line('M-250 330Q-90 330 0 150', '#0A1422', 76, { opacity: 0.3 }) +
                line('M-260 320Q-90 320 -2 150', one.coat, 68) +
                openhand(one.skin, { long: 1.02 }),
              {
                x: mix(print.x - 150, print.x + 2, puts),
                y: mix(print.y + 330, print.y + 22, puts),
                turn: 6,
                scale: 0.96,
              },
            ) + shine(print.x, print.y, 300, '#BFF0FF', 0.4 * done(t, 0.78, 0.9))
          : ''),
      fits(stage, 560) * mix(1, 1.2, done(t, 0.2, 1)),
      mix(0, 70, finds),
      mix(0, -20, finds),
    ) + edges(0.6)
  );
}

/**
 * The patterns are lower case without an ignore-case flag, so they expect lower-case text, and
 * they have no global flag, so repeated tests carry no position over. Neighbouring entries depend
 * on each other's words: "headphones" is in sonar's unless and listener's tells, "porthole" in
 * tankhand's unless and handprint's tells. The satisfies clause checks each entry's shape while
 * keeping the exact keys.
 */
export const soundings = {
  sonar: {
    tells: [/\b(?:sonar|radar)\b/],
    unless:
      /\b(?:man|woman|girl|boy|she|he|her|officer|captain|crew|headphones|ship|submarine surfac\w*|plane|whale|monster|hand)\b/,
    shows:
      'sonar radar screen display monitor line turn rotate sweep spin circle beam dot point blip echo appear fade vanish disappear go nothing else old round green amber orange submarine underwater ping loop repeat blink glass',
    draw: sonar,
  },
  listener: {
    tells: [
      /\b(?:headphones?|headset|earphones)\b/,
      /\b(?:sonar|radar|submarine|underwater|station|signal|radio|listen\w*|deep[- ]sea|space\w*)\b/,
    ],
    unless: /\b(?:bus|train|music|song|dj|dances?|couple|two|share\w*|friend|studio|concert|robot)\b/,
    shows: `${WORN} woman man girl boy officer operator scientist engineer headphone headphones headset earphone underwater submarine deep sea ocean station base dark sonar radar screen green light lit write note notebook stop take remove pull lower off look window porthole turn listen hear signal radio sound desk sit alone night push-in push zoom camera slow strange noise pencil pen paper`,
    draw: listener,
  },
  hugeeye: {
    tells: [
      /\beyes?\b/,
      /\b(?:submarine|sub|submersible|diver|scuba|ocean|deep|underwater|sea|abyss)\b/,
      /\b(?:huge|giant|enormous|massive|gigantic|big|colossal)\b/,
      /\b(?:opens?|appear\w*|look\w*|watch\w*|star(?:e|es|ing)|behind|blink\w*|awake\w*|wake\w*)\b/,
    ],
    unless:
      /\b(?:octopus|squid|kraken|whale|shark|face|hand|robot|window|boat|pirate\w*|girl|boy|couple|beach|storm)\b/,
    shows:
      'deep black dark ocean sea water underwater under ice abyss trench submarine sub submersible diver scuba lamp light lit huge giant eye open appear look watch stare blink wake awake behind creature monster something one very small tiny little yellow slow slowly beam bottom swim float drift torch',
    draw: hugeeye,
  },
  tankhand: {
    tells: [
      /\b(?:hands?|palms?)\b/,
      /\b(?:tank|aquarium|glass)\b/,
      /\b(?:creature|monster|mermaid|alien|thing|being|animal)\b/,
    ],
    unless: /\b(?:submarine|station|porthole|spaceship|breaks?|cracks?|attack\w*|scream\w*|knock\w*|kiss\w*)\b/,
    shows: `${WORN} boy girl child kid man woman scientist he she press put lay place touch hold hand palm glass big large huge water tank aquarium side creature monster mermaid alien thing being animal same place spot other also copy mimic meet window lab laboratory museum against come swim finger small little`,
    draw: tankhand,
  },
  handprint: {
    tells: [/\b(?:hand ?-?prints?|palm ?prints?|print of a hand)\b/, /\b(?:window|glass|porthole|outside|viewport)\b/],
    unless: /\b(?:blood\w*|car|bathroom|shower|house|crime|detective|police|child's|baby|bus)\b/,
    shows: `${WORN} woman man girl boy engineer astronaut cosmonaut captain officer she he year float drift dark corridor hallway ship spaceship station flashlight torch light lamp window glass porthole viewport find discover see hand handprint print palm outside from put lay place press own space frost ice alone it on same spot`,
    draw: handprint,
  },
} satisfies Record<string, Tableau>;
