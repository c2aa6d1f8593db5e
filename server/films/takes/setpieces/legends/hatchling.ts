/*
 * Paints a young dragon from a set of colours, a clock and a mood. The body painter draws tail,
 * wings, belly and paws, then hands colours and mood on to the head painter and puts the result on
 * top. The clock moves only the wings and the tip of the tail; eyes and mouth follow the mood
 * alone, so the caller has to animate those. Nothing is kept between calls: the same arguments
 * give the same picture.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, place, times } from '../../kit';
import type { Mood, Scales } from './dragon';

/** A dragon of some weeks: mostly head, and mostly eyes. It looks to the left. */

/** Its chin is at 0, 0, its mouth at -120, -40. */
export function hatchlingHead(
  { coat, dark, light, belly, horn }: Scales,
  { lid = 0, jaw = 0, gaze = -0.5, isGlad }: Mood,
) {
  // A lid above 1 would make the heights of the eye negative, so it is cut off there.
  const shut = Math.min(1, lid);
  // An eye closes by losing height while its width stays. With r 46 the white is 53.5 high at lid
  // 0 and 27.8 at lid 0.5. From 0.85 on the pupil gives way to a curved lash line, as it would be
  // a mere sliver by then. A gaze of -1 moves the pupil 16.6 to the left.
  const eye = (x: number, y: number, r: number) =>
    disc(x, y, r, '#FFFFFF', r * 1.12 * (1 - shut) + 2) +
    (shut < 0.85
      ? disc(x + r * 0.36 * gaze, y + 2, r * 0.62, '#3A2A1E', r * 0.74 * (1 - shut)) +
        disc(x + r * 0.36 * gaze - r * 0.2, y - r * 0.3 * (1 - shut), r * 0.24, '#FFFFFF', r * 0.24 * (1 - shut))
      : line(`M${x - r} ${y}q${r} ${r * 0.7} ${2 * r} 0`, shade(dark, 0.5), 8));
  // Painted from back to front: the far horn and the ear first, the near horn and the spikes last.
  // The chin sinks by 26 * jaw and tilts with it; the coat comes after it and covers its upper
  // part, so no gap opens at the cheek. The mouth shows above a jaw of 0.05 and the tooth below
  // 0.1, so for a moment both are there.
  return (
    place(fill('M-14 20C-24 -30 -6 -62 22 -78C34 -40 30 0 16 24Z', horn), { x: -20, y: -236, turn: -8 }) +
    // Ears like small wings.
    fill(
      'M90 -150C150 -210 210 -214 250 -190C226 -176 226 -156 236 -136C200 -144 180 -124 184 -104C150 -112 120 -100 100 -86Z',
      dark,
    ) +
    fill('M100 -146C150 -186 196 -194 226 -186C190 -170 140 -140 112 -104Z', light) +
    (jaw > 0.05
      ? fill(`M-166 -60C-150 ${-30 + 80 * jaw} -70 ${-10 + 80 * jaw} -20 -46Z`, '#7A1E34') +
        fill(`M-130 -50C-116 ${-34 + 60 * jaw} -80 ${-20 + 60 * jaw} -50 -46Z`, '#F07A94')
      : '') +
    place(fill('M-160 -58C-140 -10 -70 14 0 0C50 -14 60 -50 30 -60Z', belly), { y: 26 * jaw, turn: -9 * jaw }) +
    fill(
      'M112 -130C116 -220 50 -262 -20 -256C-90 -250 -116 -196 -126 -150C-176 -146 -206 -120 -200 -90C-194 -62 -150 -52 -100 -48C-40 -40 40 -26 86 -60C106 -76 112 -100 112 -130Z',
      coat,
    ) +
    fill('M60 -214C20 -262 -70 -262 -102 -206C-70 -232 0 -236 60 -214Z', light) +
    fill(
      'M86 -60C40 -26 -40 -40 -100 -48C-150 -52 -194 -62 -200 -86C-120 -64 20 -50 104 -104C102 -84 96 -70 86 -60Z',
      dark,
      { opacity: 0.4 },
    ) +
    disc(-176, -112, 8, shade(dark, 0.4), 6) +
    line(isGlad ? 'M-190 -80C-140 -60 -70 -62 -40 -84' : 'M-190 -78C-140 -68 -90 -66 -50 -72', shade(dark, 0.45), 6) +
    (jaw < 0.1 ? fill('M-150 -68l8 17l10 -15Z', '#FFFFFF') : '') +
    eye(-62, -150, 46) +
    disc(4, -92, 22, '#FF8A8A', 13, { opacity: 0.5 }) +
    place(fill('M-16 20C-24 -34 0 -66 34 -80C44 -40 36 2 18 26Z', horn), { x: 34, y: -234, turn: 14 }) +
    times(3, i => place(fill('M-12 10L2 -24L14 10Z', horn), { x: 92 + i * 14, y: -196 + i * 40, turn: 50 + i * 14 }))
  );
}

/** It sits there, some 480 high, 0, 0 below its middle; the head is drawn at `HEAD`. */
const HEAD = [-30, -210] as const;
export function hatchling(scales: Scales, clock: number, mood: Mood, { turn = 0, lift = 0 } = {}) {
  const { coat, dark, light, belly, horn } = scales;
  const flap = 12 * Math.sin(clock * 5);
  // Its root is at 0, 0, so the turn given to it below swings it from the shoulder and not about
  // its middle.
  const wing = (tone: string, edge: string) =>
    fill('M0 0C30 -90 110 -150 190 -150C170 -110 176 -80 190 -56C150 -66 130 -40 134 -10C100 -26 60 -10 40 20Z', tone) +
    line('M0 0C30 -90 110 -150 190 -150', edge, 13);
  // The order is the depth: tail and far wing, then body and paws, then the near wing, and the
  // head over all of it. The far wing turns by -18 - flap and the near one by flap, so they swing
  // in opposite directions. A lift of 1 sets the head 30 higher.
  return (
    fill('M90 -60C190 -70 260 -20 250 40C246 80 190 84 120 66C190 50 200 20 130 10Z', dark) +
    place(fill('M-16 0L30 -44L56 8L20 26Z', horn), { x: 236, y: 6, turn: 30 + 9 * Math.sin(clock * 3) }) +
    place(wing(shade(dark, 0.15), dark), { x: 30, y: -176, turn: -18 - flap, scale: 0.9 }) +
    fill('M-110 66C-150 -60 -110 -220 10 -226C120 -220 160 -60 130 66Z', coat) +
    fill('M-108 62C-138 -50 -110 -180 -40 -206C0 -150 10 -20 -10 66Z', belly) +
    times(5, i => line(`M${-114 + i * 3} ${-130 + i * 40}q54 16 112 0`, shade(belly, 0.18), 5)) +
    fill('M40 70C20 -10 70 -60 120 -50C170 -30 170 50 160 70Z', dark, { opacity: 0.35 }) +
    fill('M-20 72C-10 30 60 20 110 34V72Z', coat) +
    fill('M-130 74C-124 40 -70 34 -40 50V74Z', coat) +
    times(3, i =>
      fill(`M${-136 + i * 26} 76q-18 -4 -14 -20q18 0 24 20ZM${-22 + i * 28} 76q-18 -4 -14 -20q18 0 24 20Z`, horn),
    ) +
    fill('M-100 -130C-130 -90 -126 -50 -96 -40C-76 -60 -70 -100 -70 -130Z', coat) +
    place(wing(dark, light), { x: 60, y: -170, turn: flap }) +
    place(hatchlingHead(scales, mood), { x: HEAD[0], y: mix(HEAD[1], HEAD[1] - 30, lift), turn })
  );
}
