/*
 * Draws eight animated scenes as strings of SVG and lists them in one table, each beside the word
 * patterns and vocabulary that belong to it. A scene function reads the story's words from `told`
 * to choose people, colours and outcome, then turns `time`, treated as running from 0 to 1, into
 * staged progress values such as `cracks` and `out`. Those values drive the positions, angles and
 * opacities of shapes joined back to front, so the order of the strings decides what hides what.
 * The finished string goes through `seen` for the camera framing, and `edges` is added outside it.
 * No scene keeps state between calls: movement comes from calling again with another `time`.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { arm, backOf, facing, type One, oneIn, pairIn, profile } from './pair';
import { falling } from './rain';
import { ANYBODY } from './words';

/** What every story tells once: a sword in a stone, an egg, a bird of fire, and whoever doesn't look back. */

const sparks = (time: number, count: number, x: number, y: number, wide: number, colour: string, strength = 1) =>
  many(count, 7, ({ between, next }) => {
    // A random starting phase spreads the sparks out, and `time * 2` takes each through two lives
    // per run. With a draw of 0.3 at time 0.4, 1.1 wraps to 0.1. Two is a whole number, so time 1
    // gives the same phase as time 0 and a loop closes without a jump.
    const own = (next() + time * 2) % 1;
    // The sine makes a spark invisible at both ends of its life, which hides the leap from the top
    // back to the start. On the way up it drifts from 0.4 to 1.4 times its sideways offset and
    // shrinks to 40% of its radius.
    return disc(
      x + between(-wide, wide) * (0.4 + own),
      y - 620 * own,
      between(3, 8) * (1 - own * 0.6),
      colour,
      undefined,
      {
        opacity: strength * Math.sin(own * Math.PI),
      },
    );
  });

/** It has waited for this hand. */
function swordstone(time: number, stage: Stage) {
  const { told } = stage;
  const one = oneIn(told);
  // A loop plays the story forwards and then backwards: the cosine gives 0 at time 0, 0.5 at 0.25,
  // 1 at 0.5 and 0 again at 1. The last frame therefore meets the first, with the sword back in
  // the stone.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // A word of failure keeps the sword in, but "finally" overrules it, so "tries and finally pulls
  // it out" counts as success. The patterns have no `i` flag and match lower-case text only.
  const fails = /\b(?:can'?t|cannot|stuck|fails?|tries|doesn'?t)\b/.test(told) && !/\bfinally\b/.test(told);
  // The hand arrives by 0.22, before the pull starts at 0.34. In the failing story the pull is
  // just a sway scaled by 0.04, so the sword twitches in its slot without leaving it.
  const [grips, pulls] = [done(t, 0.04, 0.22), fails ? 0.04 * Math.abs(sway(time, 5)) : done(t, 0.34, 0.78)];
  // The tremble runs on raw `time` so that it stays fast whatever `t` does. It ends once the sword
  // is half out. The scene also uses it as a flag: any value but zero nearly shuts the eyes.
  const strain = t > 0.2 && pulls < 0.5 ? 3 * Math.sin(time * 230) : 0;
  // Sword, arm, fingers and glint all hang on this one point, so they move together. Change the
  // path here and not in a single shape, or the hand comes off the grip.
  const hilt = { x: 150 + strain, y: mix(60, -200, pulls) };
  // Drawn around the hilt, with the tip 372 below it. At full pull the hilt is at -200 and the tip
  // at 172, just above the top of the stone at about 196; at the start the tip lies deep inside,
  // at 432.
  const sword =
    fill('M-17 40H17V330L0 372L-17 330Z', '#DCE6F4') +
    fill('M0 40H17V330L0 372Z', '#A4B4D0') +
    rect(-74, 22, 148, 24, '#E8B43E', 10) +
    rect(-13, -64, 26, 90, '#7A3040', 6) +
    disc(0, -74, 20, '#E8B43E') +
    disc(0, 34, 10, '#5AC8F0');
  // The stone is painted after the sword and so hides the buried blade; painted earlier, it would
  // leave the whole blade in view. The arm follows the stone, and the three short strokes for
  // fingers come after the arm so that they close over the grip.
  const scene =
    sky(['#1E4A4E', '#4A8A6E', '#BCD890'], -450, 300) +
    times(11, i => rect(-1050 + i * 205, -900, 56 + (i % 3) * 22, 1300, i % 2 ? '#28564E' : '#1E463F')) +
    times(12, i => disc(-1050 + i * 190, -420 + (i % 3) * 40, 190, i % 2 ? '#2E6A4E' : '#3E8056', 130)) +
    fill('M-40 -900H340L560 480H-260Z', '#FFF6C0', { opacity: 0.2 + 0.2 * pulls }) +
    fill('M-1300 270Q0 190 1300 270V1300H-1300Z', '#3E6E42') +
    shine(150, 120, 520, '#FFE89A', 0.35 + 0.65 * pulls) +
    place(sword, hilt) +
    fill('M-130 420Q-110 250 20 222L110 200L190 196L300 236Q430 270 450 420Z', '#7E8A98') +
    fill('M190 196L300 236Q430 270 450 420H290Q280 290 190 196Z', '#5A6674') +
    line('M-20 270L60 300L40 370M300 290L260 350', '#4A5462', 6) +
    rect(118, 200, 64, 14, '#3A4250', 7) +
    times(8, i => disc(-100 + i * 76, 416, 60, i % 2 ? '#4E8A4E' : '#5E9A56', 18)) +
    place(profile(one, { isGlad: pulls > 0.7, nod: mix(8, -10, pulls), shut: strain ? 0.8 : 0 }), {
      x: mix(-330, -190, grips),
      y: mix(10, -20, pulls),
      turn: mix(5, -5, pulls),
    }) +
    arm(
      `M${mix(-370, -230, grips)} 220Q-60 ${mix(360, 190, pulls)} ${hilt.x - 30} ${hilt.y - 16}`,
      hilt.x - 6,
      hilt.y - 20,
      one,
    ) +
    place(
      times(3, i => line(`M-18 ${-34 + i * 17}H18`, one.skin, 16)),
      { x: hilt.x, y: hilt.y - 4 },
    ) +
    sparks(time, 46, 150, 240, 190, '#FFF0A8', 0.3 + 0.7 * pulls) +
    shine(hilt.x, hilt.y + 40, 210, '#FFFFFF', 0.6 * done(t, 0.74, 0.86));
  // `edges` stays outside `seen`, so the zoom and the upward shift that follow the sword don't
  // move it.
  return seen(scene, mix(1.04, 1.14, t), 20, mix(10, -20, pulls)) + edges(0.5);
}

/**
 * Each pair is the main tone and its shade. The keys have to cover every colour word in the
 * pattern inside `hatches`, which looks them up with `!`: a word there without an entry here would
 * make the destructuring throw.
 */
const EGGS = table<Readonly<Record<string, readonly [string, string]>>>({
  red: ['#D8504A', '#962E3E'],
  blue: ['#5A9AE0', '#3A62AE'],
  green: ['#5EB47A', '#36805A'],
  golden: ['#F0BE4A', '#C0862A'],
  purple: ['#9A6AD0', '#6A449E'],
  black: ['#4A4866', '#2A283E'],
  white: ['#F0EEF4', '#BCC0D4'],
});

/** It rocks, it cracks, and somebody small looks out. */
function hatches(time: number, stage: Stage) {
  const { told } = stage;
  // A loop holds the story at 0.8, after the dragon is out at 0.74 and before the puff begins at
  // 0.86. Only what runs on raw `time` still moves: the head, the blink and the sparks.
  const t = stage.isLoop ? 0.8 : time;
  // The leftmost colour word wins, wherever it stands: "a golden dragon in a red egg" gives golden
  // for both egg and dragon. With no colour word it is green.
  const [tone, shade] = EGGS[/\b(red|blue|green|golden|purple|black|white)\b/.exec(told)?.[1] ?? 'green']!;
  const [cracks, out] = [done(t, 0.16, 0.5), done(t, 0.52, 0.74)];
  // The slow sine is clipped at zero, so the egg rocks in bursts with rests between them: roughly
  // 0 to 0.12, 0.24 to 0.36, and from 0.48 until it opens. It must be still from 0.52, because
  // both halves of the shell use this angle while they part.
  const rocks = t < 0.52 ? 5 * Math.sin(time * 60) * Math.max(0, Math.sin(time * 26)) : 0;
  // For a moment around 0.82 the eyes are squashed to a tenth of their height. It reads raw
  // `time`, so the dragon blinks in a loop too, where `t` stands still.
  const blink = Math.abs(time - 0.82) < 0.02 ? 0.1 : 1;
  const puff = done(t, 0.86, 1);
  const dragon =
    fill('M-90 300Q-130 120 -70 60H70Q130 120 90 300Z', tone) +
    fill('M-46 300Q-66 140 0 100Q66 140 46 300Z', '#FBE8B8') +
    place(
      fill('M-70 -70Q-130 -150 -96 -196Q-50 -170 -30 -100ZM70 -70Q130 -150 96 -196Q50 -170 30 -100Z', '#FBE8B8') +
        fill('M-124 -10Q-190 -40 -196 -90Q-130 -90 -100 -50ZM124 -10Q190 -40 196 -90Q130 -90 100 -50Z', shade) +
        fill('M-122 -10Q-126 -130 0 -132Q126 -130 122 -10Q120 60 70 84Q0 110 -70 84Q-120 60 -122 -10Z', tone) +
        disc(0, 50, 74, '#FBE8B8', 40) +
        [-1, 1]
          .map(
            side =>
              disc(side * 56, -20, 37, '#FFFFFF', 42 * blink) +
              disc(side * 50, -14, 25, '#2A1E3A', 31 * blink) +
              disc(side * 42, -26, 9, '#FFFFFF', 10 * blink) +
              disc(side * 22, 34, 6, shade) +
              disc(side * 92, 28, 18, '#F08A8A', 11, { opacity: 0.6 }),
          )
          .join('') +
        line('M-26 62Q0 82 26 62', '#8A3A4A', 6) +
        fill('M-16 -134L0 -174L16 -134Z', shade),
      { turn: 7 * sway(time, 2) },
    );
  // This zigzag is left open on purpose. Both halves of the shell start with it and then curve
  // back to its first point, so they fit without a gap, and the same path is stroked as the
  // glowing crack. Change its ends and the curves in `shell` need the same change.
  const crack = 'M-166 20L-110 -22L-70 30L-20 -30L26 26L76 -26L116 20L166 -14';
  const shell = (isTop: boolean) =>
    isTop
      ? fill(`${crack}Q140 -250 0 -256Q-140 -250 -166 20Z`, tone) +
        fill('M60 -226Q140 -160 166 -14L116 20L90 -8Q110 -130 60 -226Z', shade) +
        disc(-70, -120, 24, shade, 30) +
        disc(20, -170, 20, shade, 24) +
        disc(30, -70, 26, shade, 30)
      : fill(`${crack}Q180 220 0 230Q-180 220 -166 20Z`, tone) +
        fill('M116 20L166 -14Q180 220 0 230Q110 180 116 20Z', shade) +
        disc(-90, 100, 28, shade, 32) +
        disc(10, 130, 34, shade, 36);
  // Called twice, once behind the egg and once in front, so that the egg sits in the straw and not
  // on it. Odd and even straws lean opposite ways to look woven.
  const nest = (front: boolean) =>
    times(26, i =>
      line(
        `M${-390 + i * 30} ${front ? 300 + (i % 3) * 26 : 250}q${i % 2 ? 90 : -80} ${front ? -50 : -30} ${i % 2 ? 170 : -150} ${10 + (i % 4) * 12}`,
        ['#8A6238', '#B8864A', '#6A4628'][i % 3]!,
        17,
      ),
    );
  // The dragon goes between the back straw and the shell, so the lower half covers its belly. The
  // lid flies in an arc: halfway out it is at x 200 and y -165, and it lands near x 400 and y 260,
  // turned by 110. The glowing crack shows only until `out` leaves zero, because after that the
  // two edges are no longer together.
  const scene =
    sky(['#241A3A', '#5E3450', '#B8603E'], -450, 400) +
    fill(
      'M-1300 -1300H-500Q-620 -200 -480 100Q-700 400 -600 1300H-1300ZM1300 -1300H520Q640 -160 470 60Q720 400 600 1300H1300Z',
      '#1E1630',
    ) +
    fill('M-1300 290Q0 210 1300 290V1300H-1300Z', '#3A2436') +
    shine(0, 80, 560, '#FFB45A', 0.5 + 0.3 * cracks) +
    nest(false) +
    (out > 0 ? place(dragon, { x: 0, y: mix(120, -70, out), scale: mix(0.66, 1, out) }) : '') +
    place(shell(false), { y: 130, turn: rocks }) +
    place(shell(true), {
      x: 400 * out,
      y: 130 - 360 * Math.sin(out * 3.14) + 130 * out,
      turn: rocks + 110 * out,
      scale: mix(1, 0.86, out),
    }) +
    (cracks > 0 && out === 0
      ? place(
          line(crack, '#FFF4C0', 11 * cracks) +
            line('M-20 -30L-40 -100L-10 -140M76 -26L100 -90M26 26L10 100', '#FFF4C0', 8 * cracks, { opacity: cracks }),
          { y: 130, turn: rocks },
        )
      : '') +
    nest(true) +
    (puff > 0 && puff < 1
      ? times(5, i =>
          disc(20 + i * 50 * puff, 10 - 160 * puff + i * 10, 20 + 46 * puff, i % 2 ? '#FFB04A' : '#FFE08A', undefined, {
            opacity: 0.8 * (1 - puff),
          }),
        )
      : '') +
    sparks(time, 24, 0, 330, 420, '#FFD88A', 0.7);
  return seen(scene, mix(1, 1.14, t), 0, mix(30, 0, out)) + edges(0.55);
}

/** First there is only ash. */
function phoenix(time: number, stage: Stage) {
  // At 0.85 all three stages below are complete, so a loop shows the risen bird beating its wings
  // and never goes back to the ash.
  const t = stage.isLoop ? 0.85 : time;
  // The stages overlap: the ash glows first, the bird starts to rise just before the glow is full,
  // and the wings open while it is already on its way up.
  const [glows, up, wide] = [done(t, 0, 0.24), done(t, 0.2, 0.72), done(t, 0.36, 0.74)];
  // Multiplying by `wide` keeps folded wings still; the beat grows as they open.
  const beat = sway(time, 3) * 9 * wide;
  // Ordered from palest to darkest. The wings read it backwards, so their first and longest row of
  // feathers is the darkest and the shorter, paler rows lie on top of it.
  const TONES = ['#FFE27A', '#FFB03A', '#F26A2A', '#D83A34'];
  // Both wings are built the same way and `flip` mirrors the left one. Folded, every feather is
  // turned by 12; spread, feather `i` is turned by 26 + 13i, from 26 to 104, which opens the fan.
  const wing = (side: number) =>
    place(
      times(4, row =>
        times(7, i =>
          place(fill('M-26 0Q-40 -190 0 -330Q40 -190 26 0Z', TONES[3 - row]!), {
            x: 20 + i * 26,
            turn: mix(12, 26 + i * 13, wide) + beat,
            scale: (1.06 - row * 0.21) * (0.84 + 0.05 * i),
          }),
        ),
      ),
      { x: side * 34, y: 20, flip: side < 0 },
    );
  // Seven feathers fan evenly from -42 to 42. The `i / 7` shifts each one's sway a little, so a
  // ripple passes along the tail instead of all feathers swinging at once.
  const tail = times(7, i =>
    place(fill('M-18 0Q-44 190 0 380Q44 190 18 0Z', TONES[i % 4]!) + disc(0, 330, 17, '#FFF4B8', 24), {
      y: 130,
      turn: -42 + i * 14 + 5 * sway(time, 2, i / 7),
      scale: mix(0.4, 1, wide),
    }),
  );
  const bird =
    tail +
    wing(-1) +
    wing(1) +
    fill('M-70 40Q-80 180 0 230Q80 180 70 40Q50 -60 0 -70Q-50 -60 -70 40Z', '#F2762A') +
    fill('M-40 60Q-44 170 0 206Q44 170 40 60Q20 0 0 -6Q-20 0 -40 60Z', '#FFC44A') +
    times(5, i => place(fill('M-9 0Q-16 -50 0 -96Q16 -50 9 0Z', TONES[i % 3]!), { y: -130, turn: -44 + i * 22 })) +
    disc(0, -96, 52, '#F2762A', 56) +
    fill('M-16 -92H16L0 -46Z', '#FFF0B0') +
    disc(-22, -106, 9, '#2A1420') +
    disc(22, -106, 9, '#2A1420') +
    disc(-19, -109, 3, '#FFFFFF') +
    disc(25, -109, 3, '#FFFFFF');
  // The sine over `i / 12` makes the fire tallest in the middle: a factor of 1.1 at flame 6
  // against 0.6 at the ends. Before the glow starts the product is zero, and the floor of 0.01
  // keeps the scale above it.
  const flames = times(13, i =>
    place(
      fill('M-50 0Q-70 -90 0 -230Q70 -90 50 0Z', TONES[(i + 1) % 4]!) +
        fill('M-24 0Q-30 -50 0 -120Q30 -50 24 0Z', '#FFF0A8'),
      {
        x: -330 + i * 55,
        y: 380,
        scale: Math.max(0.01, glows * (0.6 + 0.5 * Math.sin((i / 12) * 3.14)) * (1 + 0.18 * sway(time, 7, i / 3.3))),
        turn: 6 * sway(time, 5, i / 4),
      },
    ),
  );
  // The flames and the heap of ash are painted after the bird, so it comes up from behind them,
  // growing from 0.2 to 0.92 of its size on the way.
  const scene =
    sky(['#140A1E', '#3A1430', '#8A2E34'], -450, 400) +
    shine(0, mix(340, -40, up), 820, '#FF8A3A', 0.2 + 0.7 * glows) +
    fill('M-1300 370Q0 290 1300 370V1300H-1300Z', '#1E1420') +
    place(bird, { y: mix(430, -60, up) + 12 * sway(time, 3, 0.2), scale: mix(0.2, 0.92, up) }) +
    flames +
    fill('M-460 420Q-300 330 -120 340Q0 300 140 340Q330 330 460 420V520H-460Z', '#4A4248') +
    times(12, i => disc(-380 + i * 70, 400 + (i % 3) * 12, 26, i % 2 ? '#6A6066' : '#38323A', 13)) +
    sparks(time, 80, 0, 400, 480, '#FFD87A', glows);
  // The camera draws back here, from 1.2 to 1, to make room for the wings as they open.
  return seen(scene, mix(1.2, 1, up), 0, mix(110, 0, up)) + edges(0.55);
}

/** Whoever has done it doesn't turn around. */
function fireball(time: number, stage: Stage) {
  const { told } = stage;
  // The coat has to come after the spread to replace the one found in the text. A suit is grey
  // whatever colour that coat had.
  const one: One = { ...oneIn(told), coat: /\bsuit\b/.test(told) ? '#6A7080' : oneIn(told).coat };
  // A loop stops the blast at 0.7, where `burst` has left zero and the shaking is over; the walk
  // and the sparks carry on from raw `time`.
  const t = stage.isLoop ? 0.7 : time;
  const burst = done(t, 0.22, 0.8);
  // One swing drives the arms, the nod, the lean and the sideways step, so they stay in rhythm.
  // The body rises with its absolute value, which gives two bobs for each full swing, one per
  // foot.
  const step = sway(time, 4);
  // The jolt is strongest when the blast starts, about 7.6 units at 0.22, falls to 2.7 at 0.4 and
  // reaches zero at 0.5, so it ends without a jerk.
  const shake = t > 0.22 && t < 0.5 ? 9 * Math.sin(time * 210) * (0.5 - t) * 3 : 0;
  const isCar = /\bcar|\btruck|\bvan\b/.test(told);
  // Sunglasses are the rule. Words about eyes or tears take them off, since the lenses would cover
  // just what the story speaks of.
  const hasShades = !/\b(?:eyes|crying|sad|cries|glasses off)\b/.test(told);
  // Car and house both stand on y 0, so the scene can put either at the same height on the ground.
  // The eight windows fill two rows of four: number 5 is the second one in the lower row.
  const house = isCar
    ? disc(-110, 0, 42, '#12101A') +
      disc(110, 0, 42, '#12101A') +
      fill('M-210 0V-60Q-190 -90 -130 -94Q-90 -160 -30 -160H50Q110 -156 140 -90L200 -70Q214 -50 210 0Z', '#2A1E2E')
    : rect(-230, -330, 460, 340, '#2A1E2E') +
      fill('M-260 -326L0 -430L260 -326Z', '#1E1424') +
      times(8, i => rect(-190 + (i % 4) * 104, -280 + Math.floor(i / 4) * 130, 62, 80, '#FFB84A', 3));
  // The blast lies over the house and the walker over the blast. The walker grows from 0.74 to
  // 1.16 while stepping from side to side, which reads as coming towards the viewer.
  const scene =
    sky(['#2A1838', '#7A2E40', '#E8743E', '#FFC46A'], -450, 220) +
    shine(0, 60, 980, '#FFA03A', 0.3 + 0.6 * burst) +
    fill('M-1300 180H1300V1300H-1300Z', '#4A2A30') +
    fill('M-90 180H90L900 900H-900Z', '#5E363A') +
    place(house, { y: 190 }) +
    (burst > 0
      ? times(4, layer =>
          many(30, 3 + layer, ({ between }) => {
            // The hottest is in its middle, and in front.
            const turn = between(-3.4, 0.26);
            // Each later layer reaches less far, from 560 for the first to 200 for the last, so
            // the pale core stays inside the dark smoke. The angles lie mostly between -π and 0,
            // which is upwards because y grows downwards.
            const far = between(0.1, 1) * (560 - layer * 120) * burst;
            const size = between(50, 130 - layer * 12) * (0.35 + 0.75 * burst);
            return disc(
              far * 1.4 * Math.cos(turn),
              90 + far * Math.sin(turn),
              size,
              ['#5E2A34', '#D8482E', '#F88A32', '#FFD46A'][layer]!,
            );
          }),
        ) +
        many(26, 8, ({ between }, i) => {
          // One signed number sets both the sideways flight and the spin, so pieces thrown left
          // and right tumble in opposite directions.
          const way = between(-1, 1);
          // A throw with gravity, using `burst` as its clock. With a lift of 600 a piece starts at
          // y 60, is at -45 when `burst` is 0.5 and has dropped to 240 at 1.
          return place(fill('M-16 -12L14 -16L20 10L-10 16Z', i % 3 ? '#1E1420' : '#FFB84A'), {
            x: way * 1100 * burst,
            y: 60 - between(300, 900) * burst + 780 * burst * burst,
            turn: 900 * burst * way,
            scale: between(0.6, 1.9),
          });
        })
      : '') +
    place(
      fill('M-150 210Q-260 480 -230 1000H230Q260 480 150 210Z', one.coat) +
        facing(one, { nod: 2 * step }) +
        line(`M-176 240Q-220 400 ${-196 + 14 * step} 620M176 240Q220 400 ${196 + 14 * step} 620`, one.coat, 66) +
        line('M-150 300V800M150 300V800', '#150E28', 7, { opacity: 0.25 }) +
        (hasShades
          ? fill('M-70 -16H-6Q-8 26 -38 26Q-68 24 -70 -16ZM70 -16H6Q8 26 38 26Q68 24 70 -16Z', '#14101E') +
            line('M-84 -14H84', '#14101E', 8) +
            line('M-56 -6L-40 14M20 -6L36 14', '#FFB46A', 6, { opacity: 0.8 })
          : '') +
        line('M-90 -60Q-96 40 -54 84M-182 220V560', '#FFB45A', 9, { opacity: 0.5 * burst }),
      { x: 12 * step, y: mix(40, -20, t) - 14 * Math.abs(step), scale: mix(0.74, 1.16, t), turn: 1.2 * step },
    ) +
    sparks(time, 60, 0, 420, 800, '#FFD07A', burst);
  // The shake moves the framed picture from outside, while `edges` is added after it and holds
  // still.
  return place(seen(scene, 1.04), { x: shake, y: shake * 0.7 }) + edges(0.5);
}

/** Round and round, until it is the right green. */
function cauldron(time: number, stage: Stage) {
  const { told } = stage;
  // "Witch" overrules the other words, so "a witch and a boy" still shows her at the pot. The
  // answer picks the first or second of the pair that `pairIn` returns.
  const isMan = /\b(?:wizard|man|he|boy|alchemist)\b/.test(told) && !/\bwitch\b/.test(told);
  // The overrides follow the spread so that they win. The crown goes because a hat is drawn on
  // this head, and the hair found in the text counts only if the story mentions hair.
  const one: One = {
    ...pairIn(told)[isMan ? 0 : 1],
    crown: false,
    coat: '#4A3A7A',
    hair: /\bhair\b/.test(told) ? pairIn(told)[isMan ? 0 : 1].hair : isMan ? '#D4D6E0' : '#C25A2E',
  };
  // The first match decides, so "a purple love potion" is purple and not pink; green is left for
  // everything else. The paler colour of the pair also lights the room, the bubbles and the steam.
  const [glow, deep] = /\bpurple|\bviolet/.test(told)
    ? ['#C07AFF', '#7A3AC0']
    : /\bblue\b/.test(told)
      ? ['#7AD8FF', '#2E8AC8']
      : /\bpink|\blove\b/.test(told)
        ? ['#FF9AC8', '#D84A8A']
        : ['#9AFF7A', '#3EB04A'];
  // Four full turns in one run. The number has to stay whole, or spoon, head and hat would jump
  // when a loop starts again.
  const round = time * 4 * Math.PI * 2;
  // A circle seen from the side: 96 wide but only 15 deep, to match the flat surface of the brew.
  // At time 0.125 the stirrer is half a turn round, at x 74 and y 92. The handle and the hand are
  // both set off from this point.
  const spoon = { x: 170 + 96 * Math.cos(round), y: 92 + 15 * Math.sin(round) };
  const pops = done(turned(time, stage), 0.5, 0.66);
  // `y` is the top of the board, and the things on it are drawn upwards from there. Every third
  // place holds three books, the others a bottle.
  const shelf = (y: number) =>
    rect(-1300, y, 2600, 17, '#6A4632') +
    times(13, i =>
      place(
        i % 3
          ? fill(
              'M-13 -78H13V-50Q40 -30 34 0H-34Q-40 -30 -13 -50Z',
              ['#5AB8A8', '#D8704A', '#8A6AC8', '#E8C04A'][i % 4]!,
            ) + rect(-15, -90, 30, 14, '#B8865A', 3)
          : rect(-36, -70, 20, 70, '#A8404A', 2) +
              rect(-14, -80, 22, 80, '#3A6A7A', 2) +
              rect(10, -64, 20, 64, '#C8963E', 2),
        { x: -960 + i * 160, y },
      ),
    );
  // The figure is painted before the pot, which hides the lower body, and the flames also go
  // behind it. Handle and arm come after the brew so that they reach over the rim. In the wall,
  // every second row of stones is shifted by 100, about half a stone.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E2440') +
    times(40, i =>
      rect(
        -1000 + (i % 10) * 210 + (Math.floor(i / 10) % 2) * 100,
        -460 + Math.floor(i / 10) * 150,
        196,
        138,
        '#382C4C',
        12,
      ),
    ) +
    shelf(-250) +
    shelf(-70) +
    shine(170, 30, 640, glow, 0.6 + 0.1 * sway(time, 3)) +
    place(
      profile(one, { isGlad: true, nod: 7 + 3 * Math.sin(round), shut: Math.abs(time - 0.3) < 0.02 ? 1 : 0 }) +
        place(
          fill('M-150 0Q-20 -50 150 0Q0 40 -150 0Z', '#2E2458') +
            fill('M-86 -10Q-70 -170 -110 -290Q20 -210 84 -14Q0 10 -86 -10Z', '#3E3272') +
            line('M-84 -20Q0 6 82 -24', '#E8B84A', 17),
          { x: -4, y: -84, turn: 4 * Math.sin(round) },
        ),
      { x: -230, y: -20, turn: 4 + 2 * Math.cos(round) },
    ) +
    times(7, i =>
      place(fill('M-30 0Q-40 -50 0 -120Q40 -50 30 0Z', i % 2 ? '#FF8A2E' : '#FFC04A'), {
        x: 20 + i * 50,
        y: 460,
        scale: 1 + 0.2 * sway(time, 7, i / 3),
      }),
    ) +
    fill('M-60 110Q-140 420 80 436H260Q480 420 400 110Z', '#22202E') +
    fill('M300 110H400Q480 420 260 436H200Q370 380 300 110Z', '#14121E') +
    disc(170, 108, 250, '#3A384A', 52) +
    disc(170, 106, 222, deep, 40) +
    disc(170, 104, 150, glow, 24, { opacity: 0.5 }) +
    times(9, i => {
      // The ninths space the bubbles evenly through their lives, so some swell while others
      // vanish. Each lives three times per run.
      const own = (time * 3 + i / 9) % 1;
      // The multiplication by 71 scatters the bubbles without chance: number 5 gives 355, wraps to
      // 55 and lands at x 75. The factor 3.1 stays just under π, so the radius shrinks almost to
      // nothing but never turns negative.
      return disc(20 + ((i * 71) % 300), 104 - 26 * own, 26 * Math.sin(own * 3.1), glow, undefined, {
        stroke: '#FFFFFF',
        strokeWidth: 3,
        opacity: 0.85,
      });
    }) +
    line(`M${spoon.x} ${spoon.y}L${spoon.x - 96} ${spoon.y - 290}`, '#A8764A', 20) +
    arm(`M-280 220Q-180 330 ${spoon.x - 86} ${spoon.y - 176}`, spoon.x - 64, spoon.y - 186, one) +
    times(8, i => {
      const own = (time * 2 + i / 8) % 1;
      // A puff climbs 460, widens from 26 to 92 and thins out to nothing, so its return to the
      // surface isn't seen from above. `pops` at most doubles its strength.
      return disc(60 + i * 32 + 40 * Math.sin(own * 6 + i), 80 - 460 * own, 26 + 66 * own, glow, undefined, {
        opacity: (0.2 + 0.2 * pops) * (1 - own),
      });
    }) +
    sparks(time, 30, 170, 90, 190, '#FFFFFF', 0.4 + 0.6 * pops);
  return seen(scene, mix(1.02, 1.14, turned(time, stage)), 0, 10) + edges(0.5);
}

/** The earth is moved from below. */
function gravehand(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The earth bulges fully by 0.4, before the hand starts through it at 0.42. The fingers close
  // only from 0.66, when the arm has been up for a while.
  const [stirs, out] = [done(t, 0.1, 0.4), done(t, 0.42, 0.54)];
  const grabs = done(t, 0.66, 0.82);
  const isBone = /\b(?:skelet\w*|bones?)\b/.test(told);
  // Bones change the two colours and nothing else; the hand keeps its shape.
  const [skin, dim] = isBone ? ['#F0EAD8', '#B8B09A'] : ['#8AB08A', '#56785E'];
  // The middle fingers reach higher than the outer ones, -168 against -152. As `grabs` grows, all
  // four tips come down to -96 and draw closer together, which bends the strokes into a claw.
  const hand =
    fill('M-50 560L-42 40H42L54 560Z', skin) +
    fill('M10 40H42L54 560H20Z', dim) +
    disc(0, 6, 68, skin, 72) +
    [-62, -24, 16, 54]
      .map((x, i) =>
        line(
          `M${x * 0.8} -30Q${x * 1.2} ${-110 + grabs * 30} ${x * mix(1.5, 1.1, grabs)} ${mix(-176 + Math.abs(i - 1.5) * 16, -96, grabs)}`,
          i % 2 ? skin : dim,
          27,
        ),
      )
      .join('') +
    line(`M50 20Q110 0 ${mix(130, 90, grabs)} ${mix(-60, -40, grabs)}`, skin, 28) +
    line('M-62 210L-20 190L0 226L36 190L58 214', '#3A4A3E', 26);
  // `i` chooses the look: a remainder of 1 by three gives a cross, the rest a rounded slab, and
  // the tilt falls between -6 and 6. Number 9 is kept for the main stone, upright and with carved
  // lines. The row behind uses 0 to 7, so it can't take that number by accident.
  const stone = (x: number, y: number, size: number, i: number) =>
    place(
      (i % 3 === 1
        ? fill('M-26 0V-150H-80V-196H-26V-250H26V-196H80V-150H26V0Z', '#4A5474')
        : fill('M-90 0V-170Q-90 -250 0 -254Q90 -250 90 -170V0Z', '#56607E') +
          fill('M50 -236Q90 -220 90 -170V0H60Z', '#3A4260')) +
        (i === 9 ? line('M-50 -170H50M-40 -130H40M0 -222V-192M-14 -210H14', '#2E3652', 9) : ''),
      { x, y, scale: size, turn: i === 9 ? 0 : ((i * 37) % 13) - 6 },
    );
  // The mound is painted after the hand, so the arm seems to come out of the earth; the other way
  // round it would lie on top. The hand trembles until it grabs.
  const scene =
    sky(['#0A1028', '#22305A', '#4A6080'], -450, 160) +
    disc(290, -250, 100, '#F4F2DC') +
    shine(290, -250, 460, '#D8E4FF', 0.6) +
    line(
      'M-620 200Q-560 -60 -640 -260M-600 -40Q-500 -140 -420 -150M-620 -130Q-720 -220 -800 -230M-500 -134L-470 -220',
      '#0E1428',
      30,
    ) +
    fill('M-1300 130Q0 60 1300 130V1300H-1300Z', '#1E3042') +
    times(8, i => stone(-780 + i * 224, 160 + (i % 2) * 24, 0.5, i)) +
    fill('M-1300 250Q0 190 1300 250V1300H-1300Z', '#2A3E42') +
    stone(-150, 290, 1.6, 9) +
    (out > 0
      ? place(hand, { x: 130 + 3 * Math.sin(time * 130) * (1 - grabs), y: mix(640, 180, out), turn: mix(0, 7, grabs) })
      : '') +
    fill(
      `M-130 430Q${20} ${400 - 70 * stirs} 130 ${396 - 50 * stirs}Q270 ${400 - 60 * stirs} 420 430V700H-130Z`,
      '#4A3A36',
    ) +
    many(20, 4, ({ between }) =>
      disc(between(-110, 400), between(400, 450) - 20 * stirs, between(12, 34), '#5E4A42', 14),
    ) +
    many(30, 5, ({ between }, i) => {
      // Two kinds of motion: while the ground only stirs, the clods hop again and again, and once
      // the hand is coming they fly a single time, from 0.42 to 0.72. `out` above zero means `t`
      // is past 0.42, so the fraction can't be negative, and `Math.min` stops it at 1.
      const own = out > 0 ? Math.min(1, (t - 0.42) / 0.3) : (time * 5 + i / 30) % 1;
      const way = between(-1, 1);
      const high = out > 0 ? between(200, 520) : 34 * stirs;
      // `4 * own * (1 - own)` is 0 at both ends and 1 in the middle, so `high` is the true top of
      // the arc. Clods are hidden after landing and before the earth has begun to move.
      return disc(
        130 + way * (out > 0 ? 380 * own : 150),
        390 - high * 4 * own * (1 - own),
        between(6, 20),
        '#5E4A42',
        undefined,
        { opacity: own >= 1 || stirs < 0.05 ? 0 : 1 },
      );
    }) +
    times(7, i =>
      disc(-900 + i * 300 + 60 * sway(time, 1, i / 7), 400 + (i % 2) * 50, 260, '#B8CCE0', 34, { opacity: 0.13 }),
    ) +
    (/\brain\w*|\bstorm/.test(told) ? falling(150, 4, time) : '');
  // The camera closes in and shifts as it goes, towards the hand to the right of the stone.
  return seen(scene, mix(1, 1.2, t), mix(0, 60, t), mix(0, 50, t)) + edges(0.6);
}

/** One breath, and it is dark. */
function wishcake(time: number, stage: Stage) {
  const { told } = stage;
  const one = oneIn(told);
  // In a loop the evening runs forwards and then back, so the candles light again by themselves
  // before the next round.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Each product is a plateau: the first factor raises it, the second lets it down. At 0.3 the
  // wish is at its full height; it is over by 0.4, just before the breath begins at 0.42.
  const [wishes, blows] = [
    done(t, 0.12, 0.2) * (1 - done(t, 0.34, 0.4)),
    done(t, 0.42, 0.48) * (1 - done(t, 0.72, 0.78)),
  ];
  // Someone alone gets the cake and candles but no bunting and no balloons.
  const isAlone = /\b(?:alone|lonely|sad|nobody)\b/.test(told);
  const count = 7;
  // The flames die one after another from left to right. The first goes from 0.48 to 0.51 and the
  // seventh from 0.672 to 0.702, all while the breath is at full strength. More candles would need
  // a longer breath, a longer `lit` and a new starting x.
  const outs = (i: number) => done(t, 0.48 + i * 0.032, 0.51 + i * 0.032);
  // The light of the room fades over the whole row of candles and a little beyond, so some glow
  // remains when the last flame goes.
  const lit = 1 - done(t, 0.48, 0.74);
  const candles = times(count, i => {
    const x = -150 + i * 50;
    const out = outs(i);
    // A burning candle shrinks its flame as `out` rises, and neighbours lean opposite ways in the
    // breath. Smoke replaces the flame only at exactly 1, so the two are never drawn on one wick
    // together.
    return (
      rect(x - 8, 46, 16, 76, ['#F4709A', '#5AB8E0', '#F4C04A'][i % 3]!, 3) +
      (out < 1
        ? place(fill('M0 0Q-17 -20 0 -56Q17 -20 0 0Z', '#FF9A2E') + fill('M0 -2Q-8 -14 0 -34Q8 -14 0 -2Z', '#FFF4B8'), {
            x,
            y: 44,
            turn: 6 * sway(time, 4, i / 5) + 46 * blows * (i % 2 ? 1 : -1) * 0.5,
            scale: 1 - out,
          })
        : times(3, k => {
            const own = (time * 2 + k / 3) % 1;
            return disc(x + 10 * Math.sin(own * 8 + i), 36 - 170 * own, 6 + 15 * own, '#D8DCF0', undefined, {
              opacity: 0.4 * (1 - own),
            });
          }))
    );
  });
  // The face comes before the table and the cake, so it bends down behind them when it blows. The
  // dark sheet goes last because it has to dim everything, up to an opacity of 0.28 when no light
  // is left.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3A2A50') +
    (isAlone
      ? ''
      : times(13, i =>
          place(fill('M-44 0H44L0 74Z', ['#F4709A', '#5AB8E0', '#F4C04A', '#7AC88A'][i % 4]!), {
            x: -900 + i * 150,
            y: -360 + 26 * Math.sin(i * 1.05),
          }),
        ) +
        [-520, -420, 440, 550]
          .map(
            (x, i) =>
              line(`M${x} -40Q${x + 14} 160 ${x} 400`, '#D8D0E8', 4) +
              disc(
                x,
                -110 + (i % 2) * 60 + 9 * sway(time, 1, i / 4),
                70,
                ['#E8605A', '#F4C04A', '#5AA8E0', '#8A6AC8'][i]!,
                84,
              ),
          )
          .join('')) +
    shine(0, 40, 760, '#FFC070', 0.15 + 0.75 * lit) +
    place(
      facing(one, { shut: Math.max(wishes, blows > 0.5 ? 0.45 : 0), isGlad: blows < 0.1, nod: 2 * sway(time, 1) }) +
        (blows > 0.05 ? disc(0, 60, 22, one.skin, 14) + disc(0, 62, 13 * blows, '#8A3044', 14 * blows) : ''),
      {
        y: -150 + 34 * blows,
        scale: 1.2,
      },
    ) +
    fill('M-1300 330H1300V1300H-1300Z', '#8A5A4A') +
    disc(0, 370, 330, '#F0EAF4', 40) +
    rect(-250, 200, 500, 160, '#F8D8C0', 16) +
    rect(-250, 262, 500, 26, '#E8708A') +
    rect(-200, 116, 400, 100, '#FFF0E4', 16) +
    times(10, i => disc(-225 + i * 50, 206, 29, '#F490AC', 26)) +
    times(8, i => disc(-175 + i * 50, 122, 27, '#FFFFFF', 20)) +
    times(9, i => disc(-216 + i * 54, 326, 13, ['#F4C04A', '#5AB8E0', '#E8605A'][i % 3]!)) +
    candles +
    shine(0, 20, 300, '#FFE0A0', 0.7 * lit) +
    rect(-1300, -1300, 2600, 2600, '#141030', 0, { opacity: 0.28 * (1 - lit) });
  return seen(scene, mix(1, 1.14, t), 0, 10) + edges(0.5);
}

/** Only the screens are awake. */
function hacker(time: number, stage: Stage) {
  const { told } = stage;
  const one: One = { ...oneIn(told), coat: '#23243A' };
  // The hood is on unless the story speaks of hair, which it would cover.
  const isHooded = !/\bhair\b/.test(told);
  const t = turned(time, stage);
  // The message on the middle screen needs a word about how it ends; without one this stays 0 and
  // the code just keeps scrolling.
  const isIn = /\b(?:access|in|granted|succe\w*|alarm|caught|denied)\b/.test(told) ? done(t, 0.72, 0.78) : 0;
  const isBad = /\b(?:alarm|caught|denied|red)\b/.test(told);
  // The alarm colour waits until the message is half in, so a story of being caught looks normal
  // until about 0.75. Screens, keyboard glow and the light on the shoulders all take this value
  // and so turn red together.
  const colour = isBad && isIn > 0.5 ? '#FF5A4A' : /\bblue\b/.test(told) ? '#6AC8FF' : '#5AF08A';
  // `x` and `y` are the centre. Lines stand 21 apart with one left out for the margin: a height of
  // 400 gives 18 lines, the last ending 18 above the lower edge. Each screen passes its own seed
  // so that the three don't show the same text.
  const screen = (x: number, y: number, wide: number, high: number, seed: number) =>
    rect(x - wide / 2 - 14, y - high / 2 - 14, wide + 28, high + 28, '#10121E', 10) +
    rect(x - wide / 2, y - high / 2, wide, high, '#0A2420', 4) +
    many(Math.floor(high / 21) - 1, seed, ({ between }, i) => {
      const row = (i + Math.floor(time * 36)) % 9;
      const long = between(0.2, 0.8) * (0.5 + 0.5 * Math.abs(Math.sin(row * 2.1 + seed)));
      // The largest indent is 58 and a line takes at most 0.8 of the width less 90, so the text
      // stays inside the frame.
      return rect(x - wide / 2 + 18 + (row % 3) * 20, y - high / 2 + 16 + i * 21, (wide - 90) * long, 9, colour, 3, {
        opacity: 0.5 + 0.5 * ((i + row) % 2),
      });
    }) +
    shine(x, y, wide * 0.9, colour, 0.28);
  // The shift of a quarter keeps the two hands out of step. The absolute value lets them only rise
  // from the keys and never sink through the desk.
  const type = (side: number) => Math.abs(sway(time, 14, side * 0.25));
  // The figure is painted after screens, desk and arms, because we look over its shoulders. Only
  // the two strokes of screen light lie on top of it.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#0E1020') +
    times(9, i => line(`M${-900 + i * 220} -600Q${-860 + i * 220} -300 ${-940 + i * 220} -60`, '#1A1E34', 13)) +
    screen(-520, -110, 360, 300, 3) +
    screen(520, -110, 360, 300, 5) +
    screen(0, -140, 580, 400, 7) +
    (isIn > 0
      ? rect(-210, -210, 420, 110, '#0A1A1A', 8) +
        line('M-210 -210H210V-100H-210Z', colour, 8) +
        (isBad ? line('M-26 -181L26 -129M26 -181L-26 -129', colour, 17) : line('M-34 -156L-8 -130L40 -182', colour, 17))
      : '') +
    rect(-1300, 150, 2600, 40, '#3A3048') +
    rect(-1300, 190, 2600, 900, '#1A1828') +
    rect(-230, 120, 460, 34, '#2A2C44', 8) +
    times(14, i => rect(-212 + i * 31, 126, 23, 12, '#5A6088', 3)) +
    place(rect(-34, -70, 68, 70, '#D8504A', 8) + line('M34 -56q30 4 24 28q-6 14 -24 12', '#D8504A', 9), {
      x: 420,
      y: 150,
    }) +
    shine(0, 130, 420, colour, 0.3) +
    [-1, 1]
      .map(side =>
        arm(
          `M${side * 130} 330Q${side * 290} 300 ${side * 130} ${160 - 9 * type(side)}`,
          side * 112,
          140 - 12 * type(side),
          one,
          62,
        ),
      )
      .join('') +
    place(
      backOf(one, 2 * sway(time, 2), true) +
        (isHooded
          ? place(
              fill('M-84 -40Q-96 -180 0 -184Q96 -180 84 -40Q90 40 0 52Q-90 40 -84 -40Z', '#2E304C') +
                line('M0 -180Q8 -60 0 46', '#1A1C30', 7),
              { y: -262, turn: 2 * sway(time, 2) },
            )
          : ''),
      { y: 490, scale: 1.36 },
    ) +
    line('M-128 160Q-150 60 -90 -30M128 160Q150 60 90 -30', colour, 6, { opacity: 0.4 });
  return seen(scene, mix(1, 1.16, t), 0, mix(0, -20, t)) + edges(0.6);
}

/**
 * Shared by the five scenes that show a person. The egg, the phoenix and the grave leave it out
 * and list only their own words.
 */
const WHO = `${ANYBODY} hero heroine knight young old squire farmer`;

/**
 * `satisfies` checks every entry against `Tableau` yet keeps the exact keys in the type. No
 * pattern has the `g` flag, so none remembers a position between uses. When a drawing learns to
 * react to a new word, look at that entry's `unless` and `shows` as well, so that the lists and
 * the picture still agree.
 */
export const legends = {
  swordstone: {
    tells: [
      /\b(?:sword|excalibur|blade)\b/,
      /\b(?:stone|rock|altar)\b/,
      /\b(?:pull\w*|draws?|drawing|takes?|out|stuck|remov\w*|lifts?)\b/,
    ],
    unless: /\b(?:fight\w*|dragon|cat|dog|smash\w*|breaks?|giant|throws?|goblin|robot|two|duel)\b/,
    shows: `${WHO} sword excalibur blade stone rock altar hood pull draw take out stick remove lift hand grip forest wood glade light glow legendary magic try finally anvil`,
    draw: swordstone,
  },
  hatches: {
    tells: [
      /\beggs?\b/,
      /\b(?:hatch\w*|crack\w*|breaks?|breaking|opens?|comes? out|pops? out)\b/,
      /\b(?:dragons?|dinosaurs?|hatch\w*|magic\w*|giant)\b/,
    ],
    unless:
      /\b(?:chick\w*|hen|duck\w*|bird|penguin|turtle|easter|pan|breakfast|alien|steals?|snake|spider|three|two|girl|boy|he|she|man|woman|crocodile)\b/,
    shows:
      'egg hatch crack break open come pop out dragon dinosaur baby little tiny cute magic magical giant nest cave shell peek look eye first time head fire breathe smoke puff straw golden',
    draw: hatches,
  },
  phoenix: {
    tells: [/\b(?:phoenix|firebird|fire bird|bird of fire)\b/],
    unless: /\b(?:fight\w*|girl|boy|man|woman|he|she|wand|city|arizona|rides?|riding|tears?|dragon|castle)\b/,
    shows:
      'phoenix firebird bird fire ash rise reborn rebirth flame burn wing spread open fly up feather glow red golden spark born again night sky burst',
    draw: phoenix,
  },
  fireball: {
    tells: [
      /\b(?:explo\w*|blows? up|burning|burns|on fire|in flames|fire)\b/,
      /\b(?:walk\w*|stroll\w*|strid\w*|stand\w*|looks? at)\b/,
      /\b(?:behind|away|without (?:looking|turning)|back)\b/,
    ],
    unless:
      /\b(?:dragon|two|three|four|heroes|adventurers|party|they|dog|cat|robot|house plant|firefighter|fireplace|witch|forest|campfire|candle|kiss\w*|child|plane|ship|spaceship|bonfire|villager\w*|city|kitchen|planet)\b/,
    shows: `${WHO} explode explosion blow up burn fire flame walk stroll stride stand away behind back without turn car truck van building house warehouse sunglass suit grey coat calm calmly cool action spy agent everything get out leather jacket slow villain`,
    draw: fireball,
  },
  cauldron: {
    tells: [
      /\b(?:cauldron|potion|brew\w*)\b/,
      /\b(?:witch|wizard|stir\w*|brew\w*|bubbl\w*|mix\w*|alchemist|cook\w*|boil\w*)\b/,
    ],
    unless:
      /\b(?:explo\w*|drinks?|cat|frog|three|two|falls?|coffee|beer|tea|school|students?|class|dragon|sells?|shop|love potion to|children|kids)\b/,
    shows: `${WHO} witch wizard alchemist cauldron potion brew stir bubble mix cook boil spoon ladle green purple glow smoke steam hut cottage kitchen magic magical hat pot bottle shelf halloween spell laugh big black over`,
    draw: cauldron,
  },
  gravehand: {
    tells: [
      /\b(?:graves?|gravestone|tombstone|graveyard|cemetery|tomb)\b/,
      /\b(?:hands?|zombies?|undead|skeletons?)\b/,
      /\b(?:out|burst\w*|ris\w*|break\w*|com\w*|reach\w*|shoots? up|claw\w*|crawl\w*|appear\w*)\b/,
    ],
    unless:
      /\b(?:flowers?|girl|boy|man|woman|he|she|danc\w*|hold\w*|army|dozens|hundreds|fight\w*|two|dog|cat|priest|digs?|letter)\b/,
    shows:
      'grave gravestone tombstone graveyard cemetery tomb hand zombie undead skeleton bone finger out burst rise break come reach shoot up claw crawl appear earth soil dirt ground suddenly moon moonlight fog old horror halloween scary dead full',
    draw: gravehand,
  },
  wishcake: {
    tells: [/\bcandles?\b/, /\b(?:blow\w*|wish\w*|birthday)\b/, /\b(?:cake|birthday|wish\w*)\b/],
    unless:
      /\b(?:two|dog|cat|robot|villain|dragon|explo\w*|ghost|face into|throws?|lord|monster|alien|clown|power|party guests)\b/,
    shows: `${WHO} candle blow out make wish birthday cake party alone dark close eye smoke grandma granny mum mom dad grandpa happy lonely sad last one`,
    draw: wishcake,
  },
  hacker: {
    tells: [/\b(?:hack(?:er|ers|s|ing)?|coder|programmer)\b/],
    unless:
      /\b(?:two|team|fight\w*|runs?|running|street|car|train|police|robot|dog|cat|axe|roof|gun|outside|cafe|prison)\b/,
    shows: `${WHO} hacker hack coder programmer code type keyboard computer screen monitor laptop dark room basement green line scroll hood hoodie glow neon system bank server mainframe access grant deny alarm red into break cyberpunk fast sit front late`,
    draw: hacker,
  },
} satisfies Record<string, Tableau>;
