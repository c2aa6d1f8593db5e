/*
 * Draws a lily pad afloat on a lake as SVG strings, either with a lone banjo player on it or with
 * a meeting of three that a passing fly interrupts. Words in the beat's text choose between the
 * two. The scene's time drives the plot (fly arrives, tongues shoot out, fly is gone), while the
 * clock drives loops such as bobbing, strumming and ripples. Nothing is kept between calls, so a
 * frame follows from the scene it is given. The pieces are joined back to front, because later SVG
 * covers earlier SVG.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, done, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/** What is done on a lily pad: music, and business. */

const pad = (r: number) =>
  disc(0, r * 0.05, r * 1.04, '#1E4A5A', r * 0.26, { opacity: 0.4 }) +
  fill(`M${r * 0.94} ${-r * 0.06}A${r} ${r * 0.24} 0 1 0 ${r * 0.86} ${r * 0.12}L${r * 0.2} ${r * 0.02}Z`, '#4E9A4A') +
  fill(`M${r * 0.88} ${-r * 0.07}A${r * 0.94} ${r * 0.21} 0 1 0 ${r * 0.8} ${r * 0.08}L${r * 0.16} 0Z`, '#6ABA58') +
  times(7, i => {
    // The seven veins run from 0.5 to 5.42 radians, which leaves the space around angle 0 free for
    // the notch cut into the pad's right side. The sine gets 0.18 against the cosine's 0.8 so that
    // the veins lie in the same flattened perspective as the leaf.
    const a = 0.5 + i * 0.82;
    return line(`M0 0L${(r * 0.8 * Math.cos(a)).toFixed(0)} ${(r * 0.18 * Math.sin(a)).toFixed(0)}`, '#4E9A4A', 6);
  });
/**
 * The petals fan from -72 to 72 degrees in steps of 24 about the shared base at the origin, and
 * the yellow disc hides the point where they meet.
 */
const lily = (size: number) =>
  place(
    times(7, i =>
      place(fill('M0 0Q-30 -60 0 -110Q30 -60 0 0Z', i % 2 ? '#F8B4D0' : '#FBD0E2'), { turn: -72 + i * 24 }),
    ) + disc(0, -10, 20, '#FFD85A', 12),
    { scale: size },
  );
const note = (x: number, y: number, tone: string, scale: number, opacity: number) =>
  place(
    `<g opacity="${opacity.toFixed(2)}">${disc(0, 0, 17, tone, 13)}${line('M15 -2V-70Q40 -66 42 -40', tone, 9)}</g>`,
    { x, y, scale },
  );

/**
 * The origin is the middle of the drum and the neck rises to the right, so the caller places the
 * banjo by its drum and can work out points on the neck from there.
 */
const banjo =
  line('M0 0L210 -86', '#8A5A34', 26) +
  disc(0, 0, 76, '#8A5A34') +
  disc(0, 0, 62, '#FBF2DE') +
  line('M-40 16L200 -82M-36 26L206 -74', '#9A9AA8', 4) +
  times(3, i => line(`M${180 + i * 12} ${-92 - i * 5}l-8 -18`, '#E8D8B0', 7));

/**
 * The player, the banjo and two loose hands are placed separately and meet only through the shared
 * points here. At a scale of high / 560 the neck's tip lies 0.375 high to the right and 0.154 high
 * up, and the fretting hand at 0.34 and 0.14 rests just short of it. Changing the banjo's scale or
 * neck means moving that point too.
 */
function music(scene: Scene, one: Player, x: number, y: number, high: number) {
  const clock = clockOf(scene);
  // One sine moves the strumming hand up and down by 0.05 of the height, quicker than the nod and
  // the sway.
  const strum = Math.sin(clock * 13);
  const heart: Point = [x - high * 0.04, y - high * 0.26];
  const end: Point = [heart[0] + high * 0.34, heart[1] - high * 0.14];
  return (
    (sat(one, {
      x,
      y,
      high,
      clock,
      face: Math.sin(clock * 2.2) > -0.2 ? 'sing' : 'laugh',
      eyes: [0.2, 0],
      nod: 7 * Math.sin(clock * 6.5),
      lean: 3 * Math.sin(clock * 3.2),
    }) ?? one.draw({ x, y, scale: high / one.tall })) +
    place(banjo, { x: heart[0], y: heart[1], scale: high / 560 }) +
    disc(heart[0] + 6, heart[1] + strum * high * 0.05, high * 0.055, shade('#6AB84A', 0.1)) +
    disc(end[0], end[1], high * 0.05, shade('#6AB84A', 0.1)) +
    times(7, i => {
      // Each note has its own phase from 0 to 1, a seventh apart, and takes 2.5 clock units to
      // rise. Its opacity is the sine of half a turn, so it is zero at both ends and the jump back
      // to the start isn't seen.
      const own = (clock * 0.4 + i / 7) % 1;
      return note(
        x + high * (0.3 + 0.3 * Math.sin(i * 2 + own * 4)) - high * 0.2 * (i % 3),
        y - high * (0.5 + own * 0.95),
        ['#FFD34A', '#FFFFFF', '#FF8AB8'][i % 3]!,
        0.9 + own * 0.6,
        Math.sin(own * Math.PI),
      );
    })
  );
}

/**
 * One tie for each seat of the meeting, looked up by seat number, so more seats would need more
 * colours.
 */
const TIES = ['#C8443E', '#2E6FA8', '#E0A030'];

/** It floats, with whoever sits on it; and when a fly comes by, no meeting is so important. */
export function lilypad(scene: Scene): Shown {
  const { by, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const land = landIn(scene, 'lake');
  const { wide, high, isTall } = land;
  // Sizes hang on the shorter side, so that the same numbers fit wide and tall pictures.
  const unit = Math.min(wide, high);
  const isMeeting = /\b(?:meetings?|business|conference|suits?|office|negotiat\w*)\b/.test(told);
  // The bob enters foot, and through it the pad, the sitters, the bags, the board and the rings
  // rise and sink together. The two small side pads use it directly with opposite signs, so they
  // move against one another.
  const bob = 8 * Math.sin(clock * 1.7);
  const foot = high * 0.62 + bob;
  // The fly has arrived by 0.62, tongues are out after 0.66 and up to 0.74, and then fly and
  // tongues vanish together. Keep these times in that order, or the tongues will reach for a fly
  // that is still on its way.
  const fly = done(time, 0.44, 0.62);
  const bites = time > 0.66;
  const caught = time > 0.74;
  // Both tongue tips and fly use this one jittering point, which is why they stay joined.
  const fx = mix(wide * 1.1, unit * 0.1, fly) + 20 * Math.sin(clock * 9);
  const fy = -high * (isTall ? 0.16 : 0.3) + 40 * Math.sin(clock * 6);
  const count = isMeeting ? 3 : 1;
  // Seats are filled by going round the players again when there are too few: two players take the
  // three seats as 0, 1, 0. There must be at least one player, since the result is taken as
  // present.
  const all = Array.from({ length: count }, (_, i) => by[i % by.length]!);
  const drawn = all.map((one, i) => {
    // Seats 0, 1 and 2 fall left, centre and right. The centre one is larger, sits a tenth of a
    // unit higher and gets order 0 below, so it is painted first and the other two overlap it.
    const x = isMeeting ? (i - 1) * unit * (isTall ? 0.58 : 0.62) : 0;
    const tall = isMeeting ? unit * (i === 1 ? 0.84 : 0.74) : unit * 1.16;
    const y = foot + (i === 1 ? -unit * 0.1 : 0);
    if (!isMeeting) return { order: 0, drawing: music(scene, one, x, y, tall) };
    // Sleep touches only the right-hand seat: that sitter keeps the sleeping face through the
    // whole fly business and puts out no tongue.
    const dozes = /\b(?:asleep|sleep\w*|doz\w*)\b/.test(told) && time > 0.2;
    // The tongue starts at 0.52 of the sitter's height and bends through a control point halfway
    // across and 60 below the fly.
    const tongue =
      bites && !caught && !(dozes && i === 2)
        ? line(`M${x} ${y - tall * 0.52}Q${(x + fx) / 2} ${fy + 60} ${fx} ${fy}`, '#F0607A', 19)
        : '';
    // The face is picked by the first case that fits: sleep, then the fly being gone, then its
    // approach, then ordinary business, where the centre sitter switches faces five times per
    // clock unit as if talking.
    return {
      order: i === 1 ? 0 : 1,
      drawing:
        (sat(one, {
          x,
          y,
          high: tall,
          clock: clock + i,
          tie: TIES[i]!,
          flip: x > 0,
          face:
            dozes && i === 2
              ? 'asleep'
              : caught
                ? i === 1
                  ? 'proud'
                  : 'bored'
                : fly > 0.3
                  ? 'surprise'
                  : i === 1
                    ? Math.floor(clock * 5) % 2
                      ? 'glad'
                      : 'sing'
                    : 'thinking',
          eyes: fly > 0.2 && !caught ? [x > 0 ? -0.6 : 0.6, -0.9] : [0.5, 0],
          nod: 3 * Math.sin(clock * 2.4 + i),
        }) ?? one.draw({ x, y, scale: tall / one.tall })) + tongue,
    };
  });
  const wings = `<g opacity="0.8">${disc(-15, -16, 18, '#E8F4FF', 9)}${disc(15, -16, 18, '#E8F4FF', 9)}</g>`;
  const insect =
    isMeeting && fly > 0 && !caught
      ? place(disc(0, 0, 16, '#2A2A34', 12) + wings, { x: fx, y: fy, scale: unit / 450 })
      : '';
  const bx = isTall ? unit * 0.52 : unit * 1.24;
  // The bars grow upwards because top and height change together and their sum stays at -250. The
  // last bar is 68 high with its top at -318 at time 1/6, and reaches its full 136 at time 1/3.
  const board = isMeeting
    ? place(
        line('M0 0V-420M-60 0L0 -260L60 0', '#7A5A3A', 15) +
          rect(-150, -440, 300, 220, '#FDFCF4', 8) +
          times(4, i =>
            rect(
              -118 + i * 62,
              -250 - 34 * (i + 1) * Math.min(1, time * 3),
              44,
              34 * (i + 1) * Math.min(1, time * 3),
              ['#4AA85A', '#E8B23A', '#3A86D8', '#E8443A'][i]!,
              4,
            ),
          ),
        {
          x: isTall ? -unit * 0.02 : bx,
          y: foot - unit * (isTall ? 0.72 : 0),
          scale: (unit / 450) * (isTall ? 0.9 : 1),
        },
      )
    : '';
  const bags = isMeeting
    ? [-0.34, 0.36]
        .map(at =>
          place(
            rect(-52, -66, 104, 66, '#7A4A2A', 9) +
              line('M-20 -66v-16h40v16', '#5A341C', 9) +
              rect(-9, -46, 18, 16, '#E8C05A', 3),
            { x: unit * at, y: foot + unit * 0.07, scale: unit / 520 },
          ),
        )
        .join('')
    : '';
  // A ring has faded to nothing by the time it is widest, at 1.5 units, so its restart at the
  // pad's edge doesn't show as a jump outwards.
  const rings = times(4, i => {
    const own = (clock * 0.3 + i / 4) % 1;
    return `<ellipse cx="0" cy="${(foot + 6).toFixed(0)}" rx="${(unit * (1 + 0.5 * own)).toFixed(0)}" ry="${(unit * (0.25 + 0.13 * own)).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="5" opacity="${(0.5 * (1 - own)).toFixed(2)}"/>`;
  });
  const lights = many(18, 7, ({ between }, i) =>
    disc(
      between(-1, 1) * wide + 30 * Math.sin(clock + i),
      between(-0.3, 0.7) * high + 20 * Math.sin(clock * 1.3 + i * 2),
      6,
      '#FFF0A0',
      undefined,
      { opacity: 0.5 + 0.5 * Math.sin(clock * 3 + i * 2) },
    ),
  );
  return {
    ...whole(
      painted(land) +
        rings +
        place(pad(unit * (isMeeting ? 1.08 : 0.86)), { y: foot + unit * 0.02 }) +
        board +
        drawn
          .toSorted((a, b) => a.order - b.order)
          .map(one => one.drawing)
          .join('') +
        bags +
        insect +
        place(pad(unit * 0.3) + lily(1.2), { x: -wide * 0.72, y: high * 0.9 - bob }) +
        place(pad(unit * 0.22) + lily(0.9), { x: wide * 0.8, y: high * 0.84 + bob }) +
        lights,
      time,
      0.08,
      undefined,
      [0, high * 0.2],
    ),
    isLit: true,
  };
}
