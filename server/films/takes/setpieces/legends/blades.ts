/*
 * Draws three scenes of magic: a sword stuck in stone or ice, a sword lifted out of a lake, and a
 * duel of two beams. The two sword scenes share one sword drawing and take their colour from
 * magicOf, while the duel reads its two colours out of the told text. Each scene turns the clock
 * and some ramps into positions, stacks its layers so that nearer things hide farther ones, and
 * hands the result to shown with a frame for upright or wide pictures. Light goes in separately as
 * glow.
 */
import { group } from '../../../../../art/lib/svg';
import { magicOf } from '../../deeds/matter/magic';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, isUpright, shown } from '../kit';

/** Swords that wait for somebody, and spells that meet. */

/** Upright on its tip at 0, 0: some 560 high. */
export const greatsword = (glow: string, light: number) =>
  fill('M-26 -420V-60L0 0L26 -60V-420Z', '#DCE8F8') +
  fill('M0 -420V0L26 -60V-420Z', '#A8BCDC') +
  rect(-5, -410, 10, 330, glow, 5, { opacity: 0.4 + 0.6 * light }) +
  fill('M-118 -424C-90 -454 90 -454 118 -424L96 -402C70 -416 -70 -416 -96 -402Z', '#E8B04A') +
  disc(-112, -420, 17, '#FFD87A') +
  disc(112, -420, 17, '#FFD87A') +
  rect(-16, -540, 32, 112, '#7A3E2E', 10) +
  times(4, i => line(`M-15 ${-446 - i * 24}l30 -12`, '#E8B04A', 6)) +
  disc(0, -556, 28, '#E8B04A') +
  disc(0, -556, 15, glow);

/** With moss at its foot, some 190 high. */
export const boulder =
  fill('M-330 80L-290 -60L-190 -150L-60 -186L80 -180L210 -130L300 -30L340 80Z', '#7E7A92') +
  fill('M80 -180L210 -130L300 -30L340 80H90L130 -60Z', '#5C5872') +
  fill('M-290 -60L-190 -150L-60 -186L80 -180L-40 -140L-170 -100Z', '#A09CB4') +
  line('M-20 -176l-26 60l36 40l-14 60M40 -176l30 50', '#46425A', 7) +
  times(6, i => disc(-250 + i * 100, 60 - (i % 2) * 20, 40, '#5A9A5A', 17));

/** In its stone or in the ice, and it shines though nobody is there. */
export function stuck(scene: Scene): Shown {
  const { beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const isIce = /\b(?:ice|icy|frozen|glacier|crystal)\b/i.test(told);
  const colour = magicOf(scene);
  const pulse = 0.5 + 0.5 * Math.sin(clock * 2.6);
  // Once the ramp is full this breathes between 0.55 and 1, so the blade never goes dark again.
  // Rays, halo and sparks all follow it.
  const light = from(0.04, 0.4) * (0.55 + 0.45 * pulse);
  // Twelve rays at 30 degrees close the full circle, turning slowly around a point halfway up the
  // blade.
  const rays = times(12, i =>
    place(fill('M0 0L1300 -60V60Z', colour, { opacity: 0.07 + 0.15 * light }), { y: -330, turn: i * 30 + clock * 6 }),
  );
  const stone = isIce
    ? fill('M-300 70L-260 -150L-170 -330L-60 -400L70 -390L190 -300L270 -140L310 70Z', '#BFE8F8', { opacity: 0.72 }) +
      fill('M-260 -150L-170 -330L-60 -400L-100 -190L-170 70H-300Z', '#FFFFFF', { opacity: 0.5 }) +
      fill('M190 -300L270 -140L310 70H150L110 -180Z', '#7AB8DC', { opacity: 0.5 }) +
      line('M-60 -396L-20 -260L-70 -130M70 -386L60 -300L120 -200M-170 -320L-120 -250', '#FFFFFF', 6, { opacity: 0.8 })
    : boulder;
  // In stone the tip stands at -90 while the boulder's top is near -183, so about 90 of the blade
  // is hidden in it.
  const sword = place(greatsword(colour, light), { y: isIce ? 20 : -90, scale: isIce ? 0.94 : 1 });
  // The stone or ice is painted over the sword. In ice the sword is painted once more on top, half
  // clear and pulsing, so it seems to shine through.
  return shown(
    scene,
    rays + sword + stone + (isIce ? group({ opacity: 0.5 + 0.3 * pulse }, sword) : ''),
    isUp ? { left: -370, right: 370, top: -760, low: 100 } : { left: -560, right: 560, top: -720, low: 100 },
    {
      glow:
        shine(0, -330, 380 + 130 * light, colour, 0.3 + 0.5 * light) +
        many(40, 6, ({ between }, i) => {
          const own = (clock * between(0.1, 0.3) + between(0, 1)) % 1;
          return disc(between(-380, 380) + 24 * Math.sin(clock + i), 60 - 800 * own, between(3, 8), colour, undefined, {
            opacity: light * Math.sin(Math.PI * own),
          });
        }),
    },
  );
}

/** Out of still water comes an arm, and it has a sword. */
export function offered(scene: Scene): Shown {
  const { from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const colour = magicOf(scene);
  const up = from(0.1, 0.62);
  // Starts 900 below its final place. In an upright picture the sword's tip is then at 199, well
  // under the lake's edge at -20, so nothing shows too early.
  const rise = mix(900, 0, up);
  const water = -30;
  const arm =
    fill('M-46 60C-54 -60 -50 -170 -34 -236H34C50 -170 54 -60 46 60Z', '#EBC0A0') +
    fill('M8 60C20 -60 20 -170 12 -236H34C50 -170 54 -60 46 60Z', '#D09A7E') +
    fill('M-66 70C-76 0 -60 -70 -54 -96Q0 -70 54 -96C60 -70 76 0 66 70Z', '#E8F2F8') +
    times(5, i => line(`M${-44 + i * 22} -74v${90 + (i % 2) * 20}`, '#C0D4E4', 5)) +
    fill('M-48 -226C-60 -290 -36 -322 0 -322C36 -322 60 -290 48 -226Z', '#EBC0A0');
  // These go over the sword's grip, while the palm lies behind them, so that the fist closes
  // around it.
  const fingers = times(4, i => rect(-52 + i * 4, -314 + i * 23, 100 - i * 5, 25, i % 2 ? '#E2B494' : '#EBC0A0', 12));
  // A scale of -1 turns the sword over, tip to the sky. Its grip then runs from -352 to -240 and
  // falls within the fist, which spans -322 to -226. Changing the length of the grip or the arm
  // means changing the -780 too.
  const hand = place(
    place(greatsword(colour, 0.6 + 0.4 * Math.sin(clock * 3)), { y: -780, scale: -1 }) + arm + fingers,
    { y: water + rise, scale: isUp ? 0.86 : 0.66 },
  );
  // Each ring widens from 70 to 500 while it fades to nothing, so its restart at the middle is
  // hidden by the rings still spreading.
  const rings = times(5, i => {
    const own = (clock * 0.3 + i / 5) % 1;
    return `<ellipse cx="0" cy="${water + 10}" rx="${70 + 430 * own}" ry="${14 + 76 * own}" fill="none" stroke="#FFFFFF" stroke-width="6" opacity="${(0.6 * (1 - own)).toFixed(2)}"/>`;
  });
  // Painted after the hand, the lake hides whatever part of the arm is still below its edge.
  const lake =
    rect(-3000, water + 10, 6000, 1600, '#2E7A9A') +
    times(16, i =>
      line(
        `M${-800 + ((i * 230) % 1600) + 20 * Math.sin(clock + i)} ${water + 50 + (i % 6) * 34}h${90 + (i % 3) * 40}`,
        '#8ACCE0',
        6,
        { opacity: 0.5 },
      ),
    );
  // Drops fall from as high as the arm has risen, up to 330, and fade on the way. While up is 0
  // they cannot be seen.
  const drops = times(10, i => {
    const own = (clock * 0.8 + i / 10) % 1;
    return disc((i - 5) * 26, water - 330 * up * (1 - own) + 20, 7, '#DDF4FF', 11, { opacity: up * (1 - own) });
  });
  // When the magic has the colour #8AD4FF the halo turns a warm yellow instead, and any other
  // colour is kept. The halo climbs along with the arm.
  return shown(
    scene,
    hand + lake + rings + drops,
    isUp ? { left: -400, right: 400, top: -980, low: 190 } : { left: -640, right: 640, top: -760, low: 160 },
    {
      glow: shine(0, water - 560 + rise, 520, colour === '#8AD4FF' ? '#FFF0B8' : colour, 0.65 * up),
      hasGround: true,
    },
  );
}

/**
 * The order of this list does not settle who gets which colour; the place of the word in the text
 * does.
 */
const TONES: readonly (readonly [RegExp, string])[] = [
  [/\bgreen\b/i, '#7AF05A'],
  [/\bblue\b/i, '#5AB4FF'],
  [/\bred\b/i, '#FF5A4A'],
  [/\b(?:purple|violet)\b/i, '#B07AFF'],
  [/\b(?:golden?|yellow)\b/i, '#FFD84A'],
  [/\bpink\b/i, '#FF8AC8'],
  [/\b(?:fire|flames?)\b/i, '#FF8A3A'],
  [/\b(?:ice|frost|lightning)\b/i, '#9AE0FF'],
];
export const butterfly = (beat: number, tone: string) => {
  // Wings narrow to 0.35 of their width and open again, twice in each turn of the sine. The body
  // is outside the scaled group and keeps its width.
  const open = 0.35 + 0.65 * Math.abs(Math.sin(beat));
  return place(
    `<g transform="scale(${open.toFixed(2)} 1)">${fill('M0 0C-20 -44 -66 -50 -64 -14C-62 6 -26 8 0 0C-30 8 -50 26 -36 42C-22 54 -4 26 0 0ZM0 0C20 -44 66 -50 64 -14C62 6 26 8 0 0C30 8 50 26 36 42C22 54 4 26 0 0Z', tone)}</g>` +
      rect(-4, -18, 8, 44, '#3A2A3A', 4),
  );
};

/** Two beams meet between them, this way and that; then one is stronger. */
export function spellduel(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  // "Green fire" is green, and "blue lightning" blue.
  const named = told.replace(
    /\b(green|blue|red|purple|violet|golden?|yellow|pink) (?:fire|flames?|lightning|ice|magic|light)\b/gi,
    (_, colour: string) => colour,
  );
  // Words that are absent give -1 and drop out, and the rest are sorted by where they stand.
  // "Green fire against blue lightning" has become "green against blue", so a is green and b is
  // blue.
  const said = TONES.map(([word, tone]) => ({ at: named.search(word), tone }))
    .filter(({ at }) => at >= 0)
    .sort((a, b) => a.at - b.at);
  // With no colour told they are blue and orange. If fire is the single one named, b turns blue,
  // since its usual orange would look too much like a.
  const [a = '#5AB4FF', b = a === '#FF8A3A' ? '#5AB4FF' : '#FF7A4A'] = said.map(({ tone }) => tone);
  const flutters = /\bbutterfl(?:y|ies)\b/i.test(told);
  const one = by[0]!;
  const other =
    by[1] ?? to[0] ?? extra(one.noun === 'witch' ? 'an old sorcerer in a red robe' : 'a sorceress in a red robe');
  const gap = isUp ? 352 : 540;
  const [raise, meet] = [from(0.04, 0.2), from(0.2, 0.32)];
  const wins = from(0.78, 0.88);
  // Above 0 the meeting point moves towards the right caster. It sways by up to 0.34 and the
  // swaying dies as wins grows, leaving the left one to win. With butterflies it stays at 0.1
  // until then.
  const push = flutters ? 0.1 : 0.34 * Math.sin(clock * 2.2) * (1 - wins) + wins * 1.05;
  const size = isUp ? 1.2 : 1.16;
  const wand = (turn: number, tone: string) => ({
    drawing: rect(-5, -120, 10, 132, '#6A4326', 4) + disc(0, -124, 13, tone),
    turn,
  });
  // The left side always wins, so the losing pose is for side 1 alone. Scaling by 520 / tall makes
  // both casters equally high whatever their own size, and the loser's hand is let go while the
  // wand tips over to 120.
  const caster = (who: typeof one, side: -1 | 1) => {
    const x = side * gap;
    const isLosing = side > 0 && wins > 0.2;
    return who.act({
      x: x + (isLosing ? -10 * wins : 0),
      y: 50,
      flip: side > 0,
      scale: (size * 520) / who.tall,
      hands: isLosing ? undefined : [undefined, [x - side * mix(50, isUp ? 62 : 130, raise), mix(-280, -420, raise)]],
      holds: [undefined, wand(isLosing ? 120 : mix(10, 74, raise), side < 0 ? a : b)],
      pose: {
        face: isLosing ? (flutters ? 'surprise' : 'shocked') : wins > 0.4 && side < 0 ? 'proud' : 'furious',
        lean: isLosing ? -18 * wins : 9 * meet,
        gaze: 0.9,
        legs: [
          [28, 2],
          [-24, -18],
        ],
        wind: -0.9 * meet,
        wave: clock,
      },
    });
  };
  const [left, right] = [caster(one, -1), caster(other, 1)];
  // The wand's tip is 124 from the hand and turns to 74 degrees, which puts it some 119 across and
  // 34 up. The fixed step of 108 and 40 starts the beam close to that.
  const from1 = [left.near[0] + 108, left.near[1] - 40] as const;
  const from2 = [right.near[0] - 108, right.near[1] - 40] as const;
  // Starts from the middle between both wands. With these at -400 and 400, a push of 0.34 gives
  // 136.
  const mx = mix(mix(from1[0], from2[0], 0.5), push > 0 ? from2[0] : from1[0], Math.abs(push));
  const my = (from1[1] + from2[1]) / 2;
  const bolt = (x1: number, y1: number, tone: string, seed: number) => {
    const path = times(9, i => {
      const t = i / 8;
      // The first and last points stay still, so the zigzag remains joined to the wand and to the
      // meeting point.
      const jag = i === 0 || i === 8 ? 0 : 30 * Math.sin(clock * 40 + i * 5 + seed);
      return `${i ? 'L' : 'M'}${mix(x1, mx, t * meet)} ${mix(y1, my, t) + jag}`;
    });
    return (
      line(path, tone, 72, { opacity: 0.36 }) +
      line(path, tone, 34, { opacity: 0.9 }) +
      line(path, '#FFFFFF', 9, { opacity: 0.7 })
    );
  };
  const isOver = wins > 0.92;
  // Long and short radii take turns over 20 points, which makes a star of ten spikes.
  const burst = place(
    fill(
      `${times(20, i => {
        const [angle, r] = [(i * Math.PI) / 10, i % 2 ? 34 : 72 + 14 * Math.sin(clock * 30 + i)];
        return `${i ? 'L' : 'M'}${r * Math.cos(angle)} ${r * Math.sin(angle)}`;
      })}Z`,
      '#FFFFFF',
    ),
    { x: mx, y: my, scale: meet * (0.9 + 0.6 * wins), turn: clock * 40 },
  );
  const flock = flutters
    ? many(20, 5, ({ between }, i) => {
        // The late start differs by up to 0.2, and the factor 1.2 makes up for it, so even the
        // last butterfly gets its full distance by the end.
        const own = Math.max(0, from(0.42, 1) * 1.2 - between(0, 0.2));
        return own > 0
          ? place(butterfly(clock * 9 + i, ['#FFB24A', '#FF7A9C', '#7AC8FF', '#B08AF0'][i % 4]!), {
              x: mx + between(-1, 1) * gap * 1.1 * own,
              y: my - between(-0.3, 1) * 460 * own,
              scale: between(0.8, 1.5) * Math.min(1, own * 3),
              turn: between(-30, 30),
            })
          : '';
      })
    : '';
  // Butterflies replace the beams from the middle of the scene. Without them the beams last until
  // the win is nearly complete.
  const shots =
    flutters && scene.time > 0.5
      ? ''
      : isOver
        ? ''
        : bolt(from1[0], from1[1], a, 0) + bolt(from2[0], from2[1], b, 3) + burst;
  // The dark sheet lies under the casters but over the place behind them, so the beams in the glow
  // stand out.
  return shown(
    scene,
    rect(-3000, -3000, 6000, 6000, '#0E0A2E', 0, { opacity: 0.36 * meet }) + left.drawing + right.drawing + flock,
    isUp ? { left: -430, right: 430, top: -760, low: 110 } : { left: -660, right: 660, top: -640, low: 110 },
    {
      glow:
        shine(from1[0], from1[1], 210 * raise, a, 0.6) +
        shine(from2[0], from2[1], 210 * raise * (1 - wins), b, 0.6) +
        (meet > 0.02 ? shots : '') +
        // All of the place has the colours of their magic.
        shine(-gap, my, 760, a, 0.5 * meet * (0.8 + 0.2 * Math.sin(clock * 37))) +
        shine(gap, my, 760, b, 0.5 * meet * (1 - wins) * (0.8 + 0.2 * Math.sin(clock * 31))) +
        (meet > 0.5 && !isOver
          ? many(26, 9, ({ between }, i) => {
              const own = (clock * between(1.2, 2.2) + i * 0.13) % 1;
              const angle = between(0, 6.283);
              // Sparks fly from 70 to 400 away from the meeting point and are fully clear when
              // they start again.
              const far = 70 + 330 * own;
              return line(
                `M${mx + Math.cos(angle) * far} ${my + Math.sin(angle) * far}l${Math.cos(angle) * 40} ${Math.sin(angle) * 40}`,
                i % 2 ? a : b,
                9,
                { opacity: 1 - own },
              );
            }) +
            times(4, i => {
              // Four branches reach down to y 60, at -195, -65, 65 and 195 from the meeting point,
              // two in either colour.
              const [x1, tone] = [mx + (i - 1.5) * 130, i < 2 ? a : b];
              const path = times(
                6,
                n =>
                  `${n ? 'L' : 'M'}${mix(mx, x1, n / 5) + 34 * Math.sin(clock * 47 + n * 4 + i)} ${mix(my, 60, n / 5)}`,
              );
              // Each branch shows for half of its cycle, and neighbours take turns, so two of the
              // four are lit at any moment.
              return (clock * 5 + i) % 2 < 1
                ? line(path, tone, 12, { opacity: 0.7 }) + line(path, '#FFFFFF', 4, { opacity: 0.7 })
                : '';
            })
          : '') +
        shine(mx, my, 300 * meet * (1 - from(0.9, 0.98)), '#FFFFFF', 0.4),
    },
  );
}
