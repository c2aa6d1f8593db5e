/*
 * Draws seven short scenes of a couple as strings of SVG markup and lists them in a table beside
 * the word patterns that go with them. A scene function takes a time, used as a fraction from 0 to
 * 1, and a stage whose told text decides who acts and which scenery appears. From the time it
 * derives a few progress values, one per beat of the action, and feeds them to mix to place hands,
 * heads and lights. The pieces are concatenated from back to front, since SVG paints later markup
 * over earlier, then passed through seen, with edges appended outside it. Nothing is kept between
 * calls, so a frame depends on its arguments and not on the frame before it.
 */
import { place } from '../../../assets/src/lib/svg';
import { groundOf, PLACE_WORDS } from './grounds';
import type { Stage, Tableau } from './kit';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Point,
  rect,
  seen,
  shine,
  sky,
  starlight,
  sway,
  times,
} from './kit';
import { arm, backOf, type One, pairIn, plain, profile } from './pair';
import { falling } from './rain';
import { hall, where } from './romance';
import { hearts } from './things';
import { kissing, waltz } from './waltz';
import { ANYBODY, WORN } from './words';

/** Two who are careful with each other, for once. */

/** There is nothing left to say, so he doesn't. */
function holdsFace(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // Up to two words may stand between her and the verb, so "the girl very gently wipes" counts.
  // The second test catches texts that only say whose face it is, such as "his cheek". Neither
  // pattern ignores case, so the text must be in lower case to match.
  const isHers =
    /\b(?:she|girl|woman) (?:\w+ ){0,2}(?:holds?|wipes?|cups?|takes|dries)\b/.test(told) ||
    /\bhis (?:cheeks?|face|tears?)\b/.test(told);
  // From here on "he" is whoever reaches out, on the left, and "she" is whoever is held, on the
  // right. Swapping the people here leaves the drawing below the same for both cases.
  const [he, she] = isHers ? [woman, man] : [man, woman];
  // Wiping or drying implies tears even when none are mentioned. This turns on the drops, the
  // lowered brows and the later smile; without it the held face is glad as soon as the hand is
  // halfway there.
  const isSad = /\b(?:tears?|cr(?:y|ies|ying)|sad|wipes?|dries|weep\w*)\b/.test(told);
  // In a loop the clock swings there and back: 0 at the start, 0.5 at a quarter, 1 at half time
  // and 0 again at the end. The last frame therefore meets the first without a jump.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The three windows don't overlap: the hand arrives, then the thumb wipes, then the smile comes.
  // Keep the gaps if you retime them, because the hand position below adds the wipe on top of a
  // finished approach.
  const [comes, wipes, smiles] = [done(t, 0.1, 0.36), done(t, 0.44, 0.6), done(t, 0.68, 0.8)];
  // The hand starts at (-40, 360), reaches the cheek at (98, 66), and the wipe carries it on to
  // (114, 52). The arm, fingers and thumb are all measured from this point, so they move as one.
  const hand: Point = [mix(-40, 98 + 16 * wipes, comes), mix(360, 66 - 14 * wipes, comes)];
  // The held face is flipped and placed at x 176, so its local x runs leftwards on the stage: the
  // tears at local 70 fall near 106, under the hand. They run on time and not on t, so they don't
  // climb back up when a loop reverses. The two drops are half a cycle apart, fade with the wipe
  // and are dropped once it passes 0.6. The arm and fingers come after both faces so that they lie
  // over the cheek.
  const scene =
    where(time, stage, 0) +
    shine(30, 0, 520, '#FFE0C0', 0.35 + 0.3 * smiles) +
    place(
      profile(plain(she), {
        brow: isSad ? mix(-1, -0.3, smiles) : -0.2,
        isGlad: smiles > 0.4 || (!isSad && comes > 0.5),
        shut: wipes > 0.1 && smiles < 0.3 ? 1 : 0.1,
        nod: mix(12, -4, comes),
        gaze: [0.3, 0.8 * (1 - comes)],
      }) +
        (isSad
          ? times(2, i =>
              wipes > 0.6
                ? ''
                : disc(70 - 4 * i, mix(2, 100, (time * 2 + i / 2) % 1), 7, '#DCF4FF', 11, { opacity: 1 - wipes }),
            )
          : '') +
        disc(54, 34, 27, '#FF5A6E', 17, { opacity: 0.4 * comes }),
      { x: 176, y: 10, flip: true },
    ) +
    place(profile(plain(he), { isGlad: smiles > 0.2, nod: 6, gaze: [0.3, 0.2], brow: isSad ? -0.5 : 0 }), {
      x: -176,
      y: -24,
    }) +
    arm(
      `M-230 240Q${mix(-130, -20, comes)} ${mix(430, 370, comes)} ${hand[0] - 24} ${hand[1] + 64}`,
      hand[0] - 10,
      hand[1] + 36,
      he,
      56,
    ) +
    times(4, i =>
      line(
        `M${hand[0] - 6 + i * 4} ${hand[1] + 34 - i * 6}L${hand[0] + 26 + i * 13} ${hand[1] - 26 + i * 13}`,
        he.skin,
        17,
      ),
    ) +
    line(`M${hand[0] - 14} ${hand[1] + 24}L${hand[0] + 4 + 12 * wipes} ${hand[1] - 34}`, he.skin, 18) +
    hearts(time, 0, -190, smiles);
  // The zoom from 1.1 to 1.46 ends at 0.8, the same moment as the smile.
  return seen(scene, mix(1.1, 1.46, done(t, 0.1, 0.8)), mix(0, 30, t), 0) + edges(0.5);
}

/** One of them isn't looking at the sky. */
function leansOn(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  const isNight = /\b(?:stars?|night|moon|milky)\b/.test(told);
  const hasCar = /\b(?:car|roof|truck|van|hood)\b/.test(told);
  // A car rules out the sea, so "a car by the beach" gets the hill as its ground.
  const isSea = !hasCar && /\b(?:sea|beach|ocean|water|lake)\b/.test(told);
  // A loop starts with the lean finished and his arm in place; only the background and the hearts
  // still move.
  const t = stage.isLoop ? 1 : time;
  const leans = done(t, 0.24, 0.5);
  const rests = done(t, 0.5, 0.66);
  // Larger y is lower on the stage, so the sun sinks from 10 to 110. In a loop it stays at 60,
  // since a sinking sun would leap back up at the seam.
  const sun = mix(10, 110, stage.isLoop ? 0.5 : time);
  // The shooting star shows while this is under 0.24, which happens once per run, from time 0.5 to
  // about 0.67. At time 0 it is 0.3 and at time 1 it is 0.7, so the star is hidden at both ends of
  // a loop.
  const shot = (time * 1.4 + 0.3) % 1;
  // Sea or hill covers the lower part of the sun, and the car or bench goes in before the couple
  // so that they sit in front of it. The arm is drawn after both backs, because it has to cross
  // hers. Its control points start bunched up at his side and spread towards her as rests grows.
  const scene =
    (isNight
      ? sky(['#0A0E30', '#26306A', '#5A5A94'], -450, 260) +
        starlight(170, 150, { seed: 6, time }) +
        many(90, 5, ({ between }) => {
          // One number sets both x and y, which gathers the dots into a slanting band: -1 gives
          // about (-700, 20) and 1 gives about (700, -360), with up to 70 of scatter in height.
          const far = between(-1, 1);
          return disc(far * 700, -170 - far * 190 + between(-70, 70), between(1, 4), '#DCE4FF', undefined, {
            opacity: 0.5,
          });
        }) +
        (shot < 0.24
          ? line(`M${500 - shot * 2600} ${-380 + shot * 900}l90 -32`, '#FFFFFF', 7, {
              opacity: Math.sin((shot / 0.24) * Math.PI),
            })
          : '')
      : sky(['#4A3A7E', '#E0607A', '#FFA65E', '#FFE0A0'], -450, 190) +
        shine(0, sun, 760, '#FFF0B0', 0.9) +
        disc(0, sun, 110, '#FFF4C8') +
        times(5, i => disc(-640 + i * 320 + 30 * time, -260 + (i % 2) * 130, 170, '#FF8A7A', 13, { opacity: 0.6 }))) +
    (isSea
      ? rect(-1300, 130, 2600, 400, isNight ? '#1E2858' : '#8A4A78') +
        times(8, i =>
          rect(-120 - i * 12 + 22 * sway(time, 1, i / 6), 144 + i * 17, 240 + i * 24, 7, '#FFE0A0', 4, {
            opacity: 0.6,
          }),
        )
      : fill(
          'M-1300 190Q-760 60 -300 160Q160 40 560 150Q900 70 1300 170V1300H-1300Z',
          isNight ? '#141A40' : '#6A3A5E',
        )) +
    fill('M-1300 300Q0 210 1300 300V1300H-1300Z', isNight ? '#0E1230' : '#42284A') +
    (hasCar
      ? fill('M-330 290Q-310 230 -220 226H220Q310 230 330 290L380 420H-380Z', '#C8485A') +
        fill('M-284 300Q-270 256 -210 254H210Q270 256 284 300L310 390H-310Z', '#1E2444') +
        rect(-430, 410, 860, 300, '#B03A4E', 40) +
        [-1, 1].map(side => rect(side * 350 - 50, 430, 100, 40, '#FF6A4A', 12)).join('')
      : rect(-280, 250, 560, 26, '#5A3A34', 8) +
        rect(-250, 270, 22, 220, '#4A2E2A') +
        rect(228, 270, 22, 220, '#4A2E2A')) +
    place(backOf(plain(man), 7 * rests), { x: -92, y: hasCar ? 246 : 262, scale: 0.88 }) +
    place(backOf(plain(woman), mix(3, -20, leans)), {
      x: mix(116, 86, leans),
      y: hasCar ? 246 : 262,
      scale: 0.83,
      turn: -7 * leans,
    }) +
    // His arm is around her by then.
    (rests > 0.02
      ? line(
          `M-170 60Q${mix(-120, 0, rests)} ${mix(150, 128, rests)} ${mix(-80, 146, rests)} ${mix(150, 96, rests)}`,
          '#120C26',
          52,
          { opacity: 0.2 },
        ) +
        disc(mix(-80, 160, rests), mix(150, 92, rests), 22, man.skin, 18) +
        line(
          `M-170 56Q${mix(-120, 0, rests)} ${mix(146, 124, rests)} ${mix(-80, 142, rests)} ${mix(146, 92, rests)}`,
          man.coat,
          46,
        )
      : '') +
    (hasCar || isNight ? '' : rect(-280, 120, 560, 20, '#5A3A34', 8) + rect(-280, 170, 560, 20, '#5A3A34', 8)) +
    hearts(time, 10, -150, rests * 0.8);
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.2, time), 0, mix(0, -10, time)) + edges(0.5);
}

/** They weigh as much as a cat each. */
function moonDance(time: number, stage: Stage) {
  const [man, woman] = pairIn(stage.told);
  // The absolute sine gives three hops per run, touching down at 0, 1/3, 2/3 and 1, so a loop
  // begins and ends on the ground. At time 1/6 the hop is at its full 70.
  const hop = 70 * Math.abs(Math.sin(time * Math.PI * 3));
  // The ground is the top of a huge disc: centre 1290 less radius 1000 puts its crest at y 290.
  // The couple and their shadow share the hop but use it in opposite ways. At the top of a hop the
  // couple stand at 290 instead of 360, while the shadow shrinks from 190 to 134 and stays where
  // it is.
  const scene =
    sky(['#05071C', '#141A48', '#3A3A7E'], -450, 300) +
    starlight(190, 300, { seed: 8, time }) +
    shine(-330, -210, 330, '#8AC8FF', 0.7) +
    disc(-330, -210, 120, '#3A8AD0') +
    fill(
      'M-420 -250Q-380 -330 -300 -320Q-320 -260 -370 -240Q-360 -190 -410 -180Q-440 -210 -420 -250ZM-270 -230Q-220 -250 -216 -190Q-250 -130 -290 -150Z',
      '#5EB46E',
    ) +
    disc(-370, -260, 60, '#FFFFFF', 9, { opacity: 0.7 }) +
    shine(0, 380, 900, '#F4F0DC', 0.6) +
    disc(0, 1290, 1000, '#E4E2D4') +
    [
      [-420, 400, 90],
      [360, 380, 74],
      [-180, 440, 50],
      [560, 440, 100],
      [120, 350, 34],
    ]
      .map(([x, y, r]) => disc(x!, y!, r!, '#C4C2BC', r! * 0.28) + disc(x!, y! + 4, r! * 0.84, '#D4D2C8', r! * 0.2))
      .join('') +
    disc(0, 372, 190 - hop * 0.8, '#3A3A5E', 18, { opacity: 0.4 }) +
    waltz(plain(man), plain(woman), time * 2, { x: 0, y: 360 - hop, scale: 0.68 }) +
    many(30, 4, ({ between, next }) => {
      // Each spark has its own starting phase and climbs 640 per run, wrapping back to the bottom.
      // The sine makes its size 0 at both ends of the climb, so the wrap can't be seen.
      const own = (next() + time) % 1;
      return place(line('M0 -12V12M-12 0H12', '#FFF4C8', 5), {
        x: between(-420, 420),
        y: 330 - 640 * own,
        scale: Math.sin(own * Math.PI),
      });
    });
  return seen(scene, stage.isLoop ? 1.03 : mix(1, 1.14, time), 0, mix(0, 20, time)) + edges(0.5);
}

/** It will be there again the next time that it rains. */
function foggyPane(time: number, stage: Stage) {
  const { told } = stage;
  // Naming a woman isn't enough if a man is the one writing: "he slowly writes her name while she
  // waits" still gives his hand. A text that names nobody also falls to the man.
  const isHers = /\b(?:she|girl|woman)\b/.test(told) && !/\b(?:he|boy|man)\b (?:\w+ )?(?:writes|draws)/.test(told);
  const one = pairIn(told)[isHers ? 1 : 0];
  // A loop shows the heart complete and the hand already gone.
  const t = stage.isLoop ? 1 : time;
  const part = done(t, 0.1, 0.7);
  const leaves = done(t, 0.74, 0.9);
  // The outline has 70 steps, and part decides how many are drawn. It starts in the notch at (0,
  // -85), goes round the right side first, reaches the bottom point (0, 157) at step 35, and
  // closes at step 70. With part at 0.5 there are 36 points, ending exactly at the bottom. The
  // added 1 keeps at least one point in the list, which the next line relies on.
  const edge = Array.from({ length: Math.floor(part * 70) + 1 }, (_, i): Point => {
    const a = (i / 70) * 6.283;
    return [
      11 * 16 * Math.sin(a) ** 3,
      -30 - 11 * (13 * Math.cos(a) - 5 * Math.cos(2 * a) - 2 * Math.cos(3 * a) - Math.cos(4 * a)),
    ];
  });
  const [x, y] = edge.at(-1)!;
  const d = `M${edge.map(([px, py]) => `${px.toFixed(1)} ${py.toFixed(1)}`).join('L')}`;
  // The fingertip sits on the newest point of the outline, so the line seems to come from it. Once
  // leaves starts, after the outline is done, it slides off to (330, 640).
  const tip: Point = [mix(x, 330, leaves), mix(y, 640, leaves)];
  // Night, lights and rain lie behind a half-clear pale sheet, which is the fog. The heart is
  // stroked over that sheet in a colour taken from the sky, so it reads as a place where the fog
  // is wiped away. Moving the sheet after the stroke would fog the heart over again. Drops, frame
  // and sill follow, and the hand comes last, nearest the viewer.
  const scene =
    sky(['#141A40', '#2E3A6E', '#4A4A7E'], -450, 450) +
    many(34, 6, ({ between, pick }, i) =>
      disc(
        between(-850, 850),
        between(-300, 430),
        between(26, 70),
        pick(['#FFC86A', '#FF8A6A', '#8AC8FF', '#FFE9A8']),
        undefined,
        { opacity: 0.4 + 0.1 * sway(time, 2, i / 7) },
      ),
    ) +
    falling(120, 5, time, { long: 50 }) +
    rect(-1300, -1300, 2600, 2600, '#C8D4E8', 0, { opacity: 0.5 }) +
    (part > 0 ? line(d, '#2E3A6E', 42, { opacity: 0.82 }) + line(d, '#FFC88A', 18, { opacity: 0.25 }) : '') +
    // What runs down from it.
    times(6, i => {
      // The six drips hang from points 9, 22, 35, 48, 61 and 4 of the outline, and one is drawn
      // only when the outline has got that far. Point 35, for example, needs part to reach 0.5.
      // The zero fallback keeps the destructuring valid for points not yet there, and it is never
      // drawn. Their windows end after 1, so they are still running when the scene stops.
      const [dx, dy] = edge[Math.floor((i * 13 + 9) % 70)] ?? [0, 0];
      const own = done(t, 0.2 + i * 0.1, 1.1 + i * 0.1);
      return edge.length > (i * 13 + 9) % 70
        ? line(`M${dx} ${dy}v${30 + 190 * own}`, '#2E3A6E', 9, { opacity: 0.7 }) +
            disc(dx, dy + 34 + 190 * own, 9, '#E8F0FF', 12, { opacity: 0.9 })
        : '';
    }) +
    many(50, 8, ({ between, next }) => {
      // Beads of water fall 1000 per run and wrap to the top. The sill, painted later from y 396
      // down, hides the end of the fall.
      const own = (next() + time) % 1;
      return disc(between(-850, 850), -500 + 1000 * own, between(4, 10), '#EEF4FF', undefined, { opacity: 0.6 });
    }) +
    line('M0 -1300V-330M-1300 -420H1300', '#5A4038', 0.01) +
    [-1, 1].map(side => rect(side * 740 - 60, -1300, 120, 2600, '#6A4A40')).join('') +
    rect(-1300, 404, 2600, 900, '#7E5A4C') +
    rect(-1300, 396, 2600, 16, '#A47E6A') +
    arm(
      `M${tip[0] + 300} 760Q${tip[0] + 230} ${tip[1] + 330} ${tip[0] + 86} ${tip[1] + 130}`,
      tip[0] + 66,
      tip[1] + 96,
      one,
      110,
    ) +
    line(`M${tip[0] + 50} ${tip[1] + 74}L${tip[0] + 4} ${tip[1] + 8}`, one.skin, 27) +
    times(3, i => line(`M${tip[0] + 70 + i * 17} ${tip[1] + 70 + i * 9}l-14 -26l-16 16`, one.skin, 25));
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.1, time), 0, 0) + edges(0.5);
}

/** He had promised not to cry before her father does. */
function liftsVeil(time: number, stage: Stage) {
  const [man, woman] = pairIn(stage.told);
  const he: One = { ...plain(man), coat: '#262A48' };
  // Her coat is made white for the dress, and her hair goes up in a bun unless it is long.
  const she: One = { ...woman, coat: '#F6F2F8', hasBun: !woman.isLong };
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The reach is a rise multiplied by a fall: up by 0.3, before the lift begins at 0.34, and going
  // down only from 0.62, when the lift is over. This keeps the hand on the hem for the whole lift.
  const [reaches, lifts, smiles] = [
    done(t, 0.08, 0.3) * (1 - done(t, 0.62, 0.74)),
    done(t, 0.34, 0.62),
    done(t, 0.64, 0.76),
  ];
  // The hem of it goes over her head, with his hand.
  const hem: Point = [mix(96, -70, lifts), mix(250, -150, lifts) - 230 * Math.sin(lifts * Math.PI) * 0.8];
  // The hem is in her own coordinates and the hand in the stage's. She is flipped at (176, 10), so
  // x becomes 176 minus the local x and y gains 10: the hem at (96, 250) puts the hand at (80,
  // 260). If she is moved, these two numbers must move with her. Halfway up, the sine term lifts
  // the hem to (13, -134) instead of (13, 50), which takes it in an arc over her head.
  const hand: Point = [176 - hem[0], hem[1] + 10];
  const scene =
    hall(0.25, false, false, 0) +
    rect(-1300, -1300, 2600, 2600, '#FFF0E0', 0, { opacity: 0.2 }) +
    times(19, i => {
      // Nineteen flowers over eighteen steps put one on each foot of the arch, at x -430 and 430
      // with y 60, and the tenth at the top, at y -390.
      const a = (i / 18) * Math.PI;
      return (
        disc(-430 * Math.cos(a), 60 - 450 * Math.sin(a), 54, ['#FFFFFF', '#FFD8E0', '#9ABF8A'][i % 3]!) +
        disc(-430 * Math.cos(a) + 14, 54 - 450 * Math.sin(a), 22, ['#F4E4E8', '#F8A8C0', '#7AA86E'][i % 3]!)
      );
    }) +
    shine(20, -20, 560, '#FFF4DC', 0.6) +
    place(
      profile(she, {
        isGlad: smiles > 0.1,
        gaze: [0.3, 1 - lifts],
        nod: 10 * (1 - lifts),
        shut: lifts > 0.3 && lifts < 0.8 ? 1 : 0.1,
      }) +
        disc(54, 34, 27, '#FF5A6E', 17, { opacity: 0.45 * smiles }) +
        fill(
          `M-20 -122Q${mix(90, -10, lifts)} ${mix(-130, -150, lifts)} ${mix(116, -30, lifts)} ${mix(-20, -130, lifts)}L${hem[0] + 20} ${hem[1]}L${hem[0] - 60} ${hem[1] + 20}Q-130 330 -190 460Q-190 60 -110 -60Q-80 -120 -20 -122Z`,
          '#FFFFFF',
          { opacity: 0.5 },
        ) +
        times(5, i => disc(-70 + i * 22, -106 - 16 * Math.sin((i / 4) * Math.PI), 15, i % 2 ? '#FFD8E0' : '#FFFFFF')),
      { x: 176, y: 10, flip: true },
    ) +
    place(
      profile(he, { isGlad: true, nod: 4 }) +
        fill('M30 150L66 320L10 190Z', '#FFFFFF') +
        disc(-40, 290, 22, '#FFFFFF') +
        disc(-40, 290, 9, '#F8A8C0'),
      { x: -186, y: -24 },
    ) +
    arm(
      `M-236 240Q${mix(-130, -60, reaches)} ${mix(430, 330, reaches)} ${mix(-40, hand[0] - 46, reaches)} ${mix(400, hand[1] + 46, reaches)}`,
      mix(-30, hand[0] - 20, reaches),
      mix(380, hand[1] + 18, reaches),
      he,
      54,
    ) +
    hearts(time, 0, -170, smiles);
  return seen(scene, mix(1.02, 1.28, done(t, 0.2, 0.8)), 0, mix(20, 0, t)) + edges(0.4);
}

/** Somebody has hung it there on purpose, and is standing under it. */
function mistletoe(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // A loop holds the pose of 0.8, after the hearts have come in, while the real time still drives
  // the lights, the sway and the kiss.
  const t = stage.isLoop ? 0.8 : time;
  // The room is fixed as an indoor night whatever the text says. The tree and parcels stand behind
  // the couple; the sprig hangs in front and swings about its own ribbon.
  const scene =
    groundOf(time, 'room night') +
    place(
      times(5, i =>
        fill(`M0 ${-560 + i * 100}L${86 + i * 30} ${-390 + i * 100}H${-86 - i * 30}Z`, i % 2 ? '#2E7A52' : '#3A8A5E'),
      ) +
        rect(-20, 10, 40, 60, '#6A4234') +
        times(22, i => {
          // Remainders scatter the 22 baubles without any random source, so they keep their places
          // from frame to frame.
          const [x, y] = [((i * 67) % 200) - 100, -430 + ((i * 97) % 420)];
          // The factor narrows the spread towards the top to follow the tree: about 0.35 at y -430
          // and 1.2 near y -11. Bauble 3 starts at (-99, -139) and is drawn at x about -95. Every
          // third one also gets a glow.
          return (
            disc((x * (y + 600)) / 480, y, 12, ['#FFD04A', '#E8405A', '#8AC8FF', '#FFFFFF'][i % 4]!, undefined, {
              opacity: 0.7 + 0.3 * sway(time, 3, i / 5),
            }) + (i % 3 ? '' : shine((x * (y + 600)) / 480, y, 50, '#FFE08A', 0.7))
          );
        }) +
        fill('M0 -610L14 -574L52 -572L22 -548L32 -512L0 -534L-32 -512L-22 -548L-52 -572L-14 -574Z', '#FFD04A'),
      { x: 430, y: 330, scale: 0.96 },
    ) +
    times(
      3,
      i =>
        rect(340 + i * 76, 350 - (i % 2) * 14, 66, 60 + (i % 2) * 14, ['#E8405A', '#4A8AC8', '#F0C04A'][i]!, 4) +
        rect(368 + i * 76, 350 - (i % 2) * 14, 10, 60 + (i % 2) * 14, '#FFFFFF'),
    ) +
    shine(0, -60, 520, '#FFD8A0', 0.5) +
    place(kissing(plain(man), plain(woman), t, time, told), { y: 60, scale: 0.86 }) +
    place(
      line('M0 -600V0', '#E8405A', 9) +
        [-1, 1]
          .map(side =>
            times(4, i =>
              place(fill('M0 0Q34 40 8 120Q-30 50 0 0Z', i % 2 ? '#5EAA6A' : '#3E8A52'), {
                turn: side * (14 + i * 24),
              }),
            ),
          )
          .join('') +
        disc(-12, 40, 14, '#FFFFFF') +
        disc(14, 34, 14, '#F4F4F0') +
        disc(2, 60, 14, '#FFFFFF') +
        fill('M0 0L-50 -30V26ZM0 0L50 -30V26Z', '#E8405A'),
      { y: -440, scale: 0.9, turn: 4 * sway(time, 1) },
    ) +
    hearts(time, 150, -130, done(t, 0.56, 0.7));
  return seen(scene, mix(1, 1.18, done(t, 0.3, 0.9)), 0, mix(0, -60, done(t, 0.3, 0.9))) + edges(0.5);
}

/** The wall will not be finished today. */
function dabsNose(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  const isPaint = /\bpaint\w*/.test(told);
  // Only the first colour named counts: "blue and yellow" gives blue, and any other first colour,
  // or none, gives yellow. Without paint, cream and cake words give pale pink, and flour or dough
  // white. The same tone is used for the wall, the fingertips, the noses and the splashes.
  const tone = isPaint
    ? /\b(?:yellow|blue|green|pink|red)\b/.exec(told)?.[0] === 'blue'
      ? '#4A9AE0'
      : '#F4C03A'
    : /\b(?:ice cream|cream|cake|frosting)\b/.test(told)
      ? '#FFD8E4'
      : '#FFFFFF';
  // A loop covers only 0.3 to 0.6, so his nose is already marked and the laughing at 0.72 isn't
  // reached.
  const t = stage.isLoop ? 0.3 + 0.3 * time : time;
  const [dabs, back, blinks] = [done(t, 0.1, 0.28), done(t, 0.32, 0.44), done(t, 0.3, 0.36)];
  const [pays, ends] = [done(t, 0.54, 0.66), done(t, 0.7, 0.78)];
  // The inner mix brings the finger to the nose and the outer one takes it away. This works
  // because back starts at 0.32, after dabs ends at 0.28. Her hand goes from (60, 360) to (-70,
  // -6), next to his nose at about (-82, -16), and then down to (80, 360). His hand answers in the
  // same way below.
  const hers: Point = [mix(mix(60, -70, dabs), 80, back), mix(mix(360, -6, dabs), 360, back)];
  const his: Point = [mix(mix(-60, 76, pays), -70, ends), mix(mix(380, 40, pays), 380, ends)];
  // The mark appears at once when the finger has all but arrived. It is in the face's local
  // coordinates, so it must stay inside the same place call as the profile; that way one function
  // serves both the plain and the flipped face.
  const spot = (part: number) => (part < 0.9 ? '' : disc(104, 8, 21, tone, 18) + disc(84, 40, 8, tone));
  const laughs = done(t, 0.72, 0.8);
  // The painted strips are 96 wide, stop at x 96 and end at uneven heights between y 140 and 369,
  // so the wall looks half done. The second hand is drawn over the first, and both over the faces.
  const scene =
    (isPaint
      ? rect(-1300, -1300, 2600, 2600, '#EDE4DC') +
        times(14, i => rect(-1300 + i * 100, -1300, 96, 1180 + ((i * 89) % 230) + 260, tone, 40)) +
        rect(500, -330, 260, 560, '#EDE4DC') +
        line('M560 420L470 -300M700 420L620 -300M548 300H676M530 140H656M510 -20H640', '#B8864E', 17)
      : rect(-1300, -1300, 2600, 2600, '#BCD8CC') +
        times(9, i =>
          times(5, k => rect(-1080 + i * 240, -440 + k * 120, 232, 112, k % 2 ? '#C8E4D8' : '#D4ECE0', 4)),
        ) +
        rect(-700, -330, 420, 190, '#E8A46A', 8) +
        rect(330, -330, 420, 190, '#E8A46A', 8) +
        line('M-490 -330V-140M540 -330V-140', '#B8744A', 7) +
        rect(-1300, 380, 2600, 900, '#E8C8A0')) +
    shine(0, -30, 560, '#FFF4DC', 0.5) +
    place(
      profile(plain(man), {
        isGlad: laughs > 0.3 || pays > 0.2,
        gape: blinks * (1 - pays) * 0.5 + laughs * 0.6,
        shut: laughs > 0.5 ? 1 : blinks > 0 && blinks < 1 ? 1 : 0,
        gaze: [1.2 * blinks * (1 - pays), 0.6 * blinks * (1 - pays)],
        nod: -6 * blinks + 6 * pays,
      }) + spot(dabs),
      { x: -186, y: -24 },
    ) +
    place(
      profile(plain(woman), {
        isGlad: true,
        gape: (back * (1 - pays) + laughs) * 0.7,
        shut: laughs > 0.5 || (pays > 0.7 && laughs < 0.1) ? 1 : 0,
        nod: 5 * sway(time, 3) * laughs,
      }) + spot(pays),
      { x: 186, y: 10, flip: true },
    ) +
    arm(`M236 260Q120 420 ${hers[0] + 50} ${hers[1] + 50}`, hers[0] + 26, hers[1] + 26, woman, 50) +
    line(`M${hers[0] + 22} ${hers[1] + 20}L${hers[0] - 12} ${hers[1] - 4}`, woman.skin, 15) +
    disc(hers[0] - 14, hers[1] - 5, 10, tone) +
    arm(`M-236 240Q-110 420 ${his[0] - 50} ${his[1] + 50}`, his[0] - 26, his[1] + 26, man, 56) +
    line(`M${his[0] - 22} ${his[1] + 20}L${his[0] + 12} ${his[1] - 4}`, man.skin, 16) +
    disc(his[0] + 14, his[1] - 5, 10, tone) +
    many(laughs > 0 ? 60 : 0, 5, ({ between }) => {
      // The splash follows a parabola: it leaves y 300 when own is 0, peaks at 0.525 and is back
      // at 300 at 1.05. A strength of 400 rises 441, to y -141. The random factor on own keeps the
      // drops from moving in step, and the count is 0 until the laughing starts.
      const own = done(t, 0.72, 1.1) * between(0.7, 1.2);
      return disc(
        between(-330, 330) * (0.4 + own),
        300 - 4 * between(260, 460) * own * (1.05 - own),
        between(5, 16),
        tone,
        undefined,
        { opacity: 1 - 0.6 * own },
      );
    }) +
    hearts(time, 0, -200, laughs);
  return seen(scene, mix(1.04, 1.3, done(t, 0.1, 0.6)), 0, 0) + edges(0.35);
}

/**
 * These shared words open the shows list of every entry below, so a change here reaches all seven.
 */
const LOOK = `${ANYBODY} ${WORN} ${PLACE_WORDS}`;

/**
 * The draw functions read the text again with patterns of their own, so widening tells may call
 * for a change there too: a new verb for holding a face, say, also belongs in the test for who is
 * holding it. All patterns expect lower case. The satisfies check holds entries to the Tableau
 * shape while keeping their exact keys in the type.
 */
export const tender = {
  holdsface: {
    tells: [
      /\b(?:holds?|cups?|takes|wipes?|dries|strokes?|caress\w*)\b/,
      /\b(?:face|cheeks?|tears?)\b/,
      /\b(?:hands?|thumb|fingers?|tears?|cheeks?)\b/,
    ],
    unless:
      /\b(?:slap\w*|mirror|dog|cat|mother|father|child|baby|grand\w*|frost\w*|ice|ghost|mask|paint|kiss\w*|robot|clown|her own|his own|alone|phone|knife|soldier|letter|window|grave|vampire)\b/,
    shows: `${LOOK} hold cup take wipe dry stroke caress tear cry thumb finger gently softly away look each other sad close both from`,
    draw: holdsFace,
  },
  leanson: {
    tells: [
      /\b(?:head on (?:his|her)|leans?|lean on|side by side|sit|lie|lying|roof of (?:the|a|his|her) car|car roof)\b/,
      /\b(?:shoulder|car|truck)\b/,
      /\b(?:sunset|sunrise|stars?|sky|sea|horizon|moon)\b/,
    ],
    unless:
      /\b(?:train|bus|plane|cat|dog|parrot|robot|alone|soldier|driv\w*|chas\w*|crash\w*|monkey|devil|grave|kiss\w*|city|shooting at)\b/,
    shows: `${LOOK} lean put rest shoulder watch look sunset sunrise star sky sea horizon sit lie roof top car truck side by together bench hill shooting milky way silent quiet talk his her their they`,
    draw: leansOn,
  },
  moondance: {
    tells: [/\bdanc\w*\b/, /\bon the (?:surface of the )?moon\b/],
    unless: /\b(?:astronauts?|robot|cat|dog|cow|alien|rabbit|bear|alone|disco|space ?suits?|hamster|penguin)\b/,
    shows: `${LOOK} dance waltz turn spin surface earth space float slow together`,
    draw: moonDance,
  },
  foggypane: {
    tells: [
      /\b(?:writes?|draws?|writing|drawing)\b/,
      /\b(?:foggy|fogged|steamy|steamed|misty|frosted|wet) (?:\w+ )?(?:window|glass|mirror|pane)\b|\b(?:window|glass)\b.*\b(?:fog|breath|steam)\b/,
    ],
    unless: /\b(?:ghost|help|killer|blood|horror|child|kid|demon|invisible|nobody)\b/,
    shows: `${LOOK} write draw name heart foggy fogged steamy steamed misty wet window glass mirror pane finger breath fog steam train bus car drop run down`,
    draw: foggyPane,
  },
  liftsveil: {
    tells: [/\bveil\b/, /\b(?:lifts?|raises?|pulls? back|takes? off|removes?|opens?)\b/],
    unless:
      /\b(?:ghost|skeleton|dead|robot|monster|wrong|runs?|zombie|dog|cat|widow|black veil|witch|corpse|mirror|alone)\b/,
    shows: `${LOOK} veil lift raise pull back take off remove bride groom wedding church altar white flower cry smile gently see first time`,
    draw: liftsVeil,
  },
  mistletoe: {
    tells: [/\bmistletoe\b/],
    unless: /\b(?:dog|cat|robot|druid|grand\w*|alone|vampire|santa|elf|frog)\b/,
    shows: `${LOOK} mistletoe kiss under christmas eve tree stand look up awkward blush meet party first light present warm snow`,
    draw: mistletoe,
  },
  dabsnose: {
    tells: [
      /\b(?:paint|flour|ice cream|cream|frosting|dough)\b/,
      /\b(?:nose|fight|cheek|throws?|face)\b/,
      /\b(?:his|her|their|together|couple|they|fight|each other)\b/,
    ],
    unless:
      /\b(?:food fight|canteen|dog|cat|clown|robot|child|kids?|children|grand\w*|mother|father|baby|portrait|war paint|army|soldier|pie|cafeteria|chef|painter|museum)\b/,
    shows: `${LOOK} paint painting wall flour ice cream frosting dough cake bake baking cook cooking kitchen nose fight put dab smear throw get on laugh together fun each other yellow new apartment messy`,
    draw: dabsNose,
  },
} satisfies Record<string, Tableau>;
