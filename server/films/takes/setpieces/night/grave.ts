/*
 * Draws one moment of a hand pushing up out of a grave, as joined strings of SVG. The told
 * sentence picks between two plays: the hand gropes about, finds a cup and lifts it, or it just
 * sways in the air with its fingers moving. The hand's place, grip and turn are worked out first
 * from the time, and the arm, the lifted cup, the heart and the warm glow all hang on them. What
 * comes later in the final sum covers what comes before it.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { mist } from './mist';
import { composed, squareOf } from './square';

/** What is left for the dead. */

/** "A hand comes out of a grave, and finds that somebody has left it a cup of tea." */
export function exhumed(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  // Whole words only, so "steam" or "cupboard" does not bring out the cup.
  const isTea = /\b(?:tea|coffee|cup|mug|cocoa)\b/i.test(told);
  const [rises, gropes, finds, lifts] = [from(0.06, 0.26), from(0.26, 0.5), from(0.5, 0.58), from(0.6, 0.76)];
  // Swells while the hand gropes and fades as it finds, so the swinging is gone by the time the
  // hand must rest on the cup.
  const search = gropes * (1 - finds);
  const cupAt: Point = [200, 262];
  // With tea, the inner mixes are the groping hand and the hand at the cup, and finds blends one
  // into the other. At full search x swings between -160 and 60 and y between 60 and 180; once
  // found, the hand stands at 148, 222, and lifting takes it to about 10, -60. A smaller y is
  // higher up.
  const [hx, hy] = isTea
    ? [
        mix(mix(-50, -50 + 110 * Math.sin(now * 3.4), search), mix(cupAt[0] - 52, 10, lifts), finds),
        mix(
          mix(330, 60, rises) + 120 * search * Math.abs(Math.sin(now * 3.4)),
          mix(cupAt[1] - 40, -60 + 8 * Math.sin(now * 2), lifts),
          finds,
        ),
      ]
    : [-20 + 26 * Math.sin(now * 2.2), mix(330, -40, rises) + 10 * Math.sin(now * 3)];
  const isGlad = /\bthumbs?\b/i.test(told);
  // 0 is an open hand and 1 a closed one. Without tea or thumbs it opens and closes for as long as
  // the scene lasts.
  const grip = isTea ? finds : isGlad ? from(0.4, 0.5) : 0.5 + 0.5 * Math.sin(now * 5);
  const turn = isTea ? mix(20 * Math.sin(now * 3.4) * search, mix(40, 8, lifts), finds) : 10 * Math.sin(now * 2.2);
  const skin = '#8AB88A';
  const fingers = times(4, i => {
    // An open hand fans its fingers at -34, -14, 6 and 26 degrees. Closing keeps 30% of that
    // spread and leans them all over by 0.7 radians, so the first goes from -34 to about 30
    // degrees.
    const a = ((-34 + i * 20) * (1 - grip * 0.7) * Math.PI) / 180 + grip * 0.7;
    // The second finger is the longest at 70.4. For a thumbs-up the fingers shrink to 34% as the
    // grip closes, which reads as a fist.
    const long = (74 - Math.abs(i - 1.4) * 9) * (isGlad ? 1 - 0.66 * grip : 1);
    const [fx, fy] = [-30 + i * 20, -62];
    return (
      line(`M${fx} ${fy}L${fx + Math.sin(a) * long} ${fy - Math.cos(a) * long}`, skin, 21) +
      disc(fx + Math.sin(a) * (long + 4), fy - Math.cos(a) * (long + 4), 6, '#E8F0D8')
    );
  });
  const cup = (x: number, y: number, tilt: number) =>
    place(
      fill('M-44 -66H44Q44 -2 12 2H-12Q-44 -2 -44 -66Z', '#FFF8EC') +
        line('M-42 -52Q-80 -54 -70 -28Q-60 -10 -34 -14', '#FFF8EC', 11) +
        disc(0, -66, 44, '#B8683A', 9) +
        disc(0, -32, 13, '#E8587A') +
        times(3, i => {
          // Three wisps a third of a cycle apart. The opacity is nothing at both ends of the
          // cycle, so the jump back to the start can't be seen.
          const own = (now * 0.5 + i / 3) % 1;
          return line(`M${-18 + i * 18} ${-84 - 90 * own}q14 -16 0 -32t0 -32`, '#FFFFFF', 7, {
            opacity: 0.7 * Math.sin(own * Math.PI),
          });
        }),
      { x, y, turn: tilt, scale: 1.3 },
    );
  // The sleeve starts at a fixed point in the earth and ends at the hand, so it stretches and
  // bends by itself wherever the hand goes.
  const arm =
    line(`M-60 396Q${-70 + hx * 0.2} ${(396 + hy) / 2} ${hx} ${hy + 26}`, '#4A4A5E', 74, { strokeLinecap: 'butt' }) +
    line(`M${hx - 3} ${hy + 70}L${hx} ${hy + 6}`, skin, 48) +
    place(
      fill('M-40 -4Q-46 -70 -34 -76H38Q48 -60 38 -4Q20 14 -20 12Z', skin) +
        fingers +
        line(
          isGlad
            ? `M30 -40Q${50 - 8 * grip} -70 ${62 - 18 * grip} ${-76 - 56 * grip}`
            : `M34 -22Q${64 - 14 * grip} -38 ${66 - 20 * grip} ${-70 - 8 * grip}`,
          skin,
          21,
        ),
      { x: hx, y: hy, turn },
    );
  const stone =
    fill('M-150 230V-150Q-150 -290 0 -296Q150 -290 150 -150V230Z', '#7A8AA0') +
    fill('M40 -290Q150 -280 150 -150V230H96V-150Q96 -262 40 -290Z', '#5E6C84') +
    line('M-62 -170H40M-74 -110H52M-50 -50H28', '#4A566E', 12) +
    times(6, i => disc(-140 + i * 15, 210 + (i % 2) * 14, 30, '#3E6A4E', 18));
  const ground = fill('M-1400 250Q-500 206 0 232T1400 230V1500H-1400Z', beam(['#2E5A4E', '#142A32'], 0, 220, 0, 700));
  // The clods hop only during the rise: the hop has no height at rises 0, and from 1 on they lie
  // still.
  const soil =
    fill('M-270 350Q-190 262 -50 268Q110 262 170 350Q60 410 -60 400T-270 350Z', '#5A4236') +
    many(30, 5, ({ between }, i) =>
      disc(
        between(-230, 130),
        between(300, 384) - (rises < 1 ? 60 * rises * Math.abs(Math.sin(now * 6 + i)) : 0),
        between(8, 20),
        i % 2 ? '#6E5242' : '#463228',
      ),
    );
  // Drawn after the arm, to hide where the sleeve ends in the ground.
  const front =
    fill('M-250 372Q-170 338 -60 346T160 366Q60 420 -60 410T-250 372Z', '#463228') +
    many(14, 9, ({ between }) => disc(between(-200, 110), between(356, 392), between(9, 18), '#5A4236'));
  // Grows out of nothing in the second half of the lift: at lifts 0.75 the scale is 1.2, at 1 it
  // is 2.4.
  const heart =
    isTea && lifts > 0.5
      ? place(fill('M0 14C-34 -10 -18 -36 0 -18C18 -36 34 -10 0 14Z', '#FF5A78'), {
          x: hx + 10,
          y: hy - 250 - 8 * Math.sin(now * 3),
          scale: 2.4 * (lifts - 0.5) * 2,
        })
      : '';
  // Once found, the cup hangs on the hand. The same test stands twice in the sum below and must
  // stay the same in all three places, or the cup is drawn twice, or not at all, or away from its
  // glow.
  const [cx, cy] = lifts > 0 || finds > 0.9 ? [hx + 62, hy + 8] : cupAt;
  // Until it is found the cup stands behind the arm; after that it is drawn in front of the arm
  // and the near earth.
  return composed(
    square,
    rect(-1400, -1400, 2800, 1700, beam(['#0A1230', '#22406A', '#4A7A7E'], 0, -800, 0, 240)) +
      starlight(70, 0, { time: scene.time, top: -800, wide: 900 }) +
      disc(250, -310, 84, '#F4F0D0') +
      times(9, i =>
        place(fill('M-40 0V-90Q-40 -130 0 -130Q40 -130 40 -90V0Z', '#35506A'), {
          x: -760 + i * 190,
          y: 240,
          turn: ((i * 37) % 13) - 6,
          scale: 0.8,
        }),
      ) +
      mist(now, 210, '#6A9AA0', 0.2) +
      ground +
      place(stone, { x: -50, y: 40 }) +
      soil +
      (isTea ? disc(cupAt[0], 272, 84, '#E8E0D0', 14) + (lifts > 0 || finds > 0.9 ? '' : cup(cupAt[0], 264, 0)) : '') +
      (rises > 0.02 ? arm : '') +
      front +
      (isTea && (lifts > 0 || finds > 0.9) ? cup(cx, cy, 4 * Math.sin(now * 2)) : '') +
      heart,
    {
      push: 0.05,
      near: 1 + 0.12 * lifts,
      at: [40, 60],
      up: 20,
      glow: shine(250, -310, 300, '#F4F0D0', 0.4) + (isTea ? shine(cx, cy - 40, 240, '#FFD08A', 0.45) : ''),
    },
  );
}
