/*
 * Draws eight short animated scenes, most of them set around school or young love, as SVG markup,
 * one frame per call. Each draw function reads the told sentence with regular expressions or the
 * pair helpers to settle who is in the picture, then splits its clock into overlapping stretches
 * with done. Those stretches drive places, poses and faces through mix. The pieces are joined from
 * back to front, so the order of concatenation decides what covers what, and seen frames the
 * result before the edges go on top. No function here keeps state between calls. The table at the
 * end ties each function to the patterns and words that describe it.
 */
import { place } from '../../../assets/src/lib/svg';
import { groundOf, PLACE_WORDS } from './grounds';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, fits, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { arm, backOf, facing, headAside, isHer, type Mien, type One, oneIn, pairIn, profile } from './pair';
import { heart, hearts } from './things';
import { company, type Place, type Pose, reach, standing, strides } from './whole';
import { ANYBODY, WORN } from './words';

/** Days at school and after it that are told at every reunion. */

/** The others of a class, each with a head of their own. */
const CLASS: readonly One[] = [
  { skin: '#8E5A3E', hair: '#221C2C', coat: '#E0803A', isLong: false, isMan: true, isCurly: true },
  { skin: '#F0C4A4', hair: '#C25A2E', coat: '#3E7E5A', isLong: true, isMan: false },
  { skin: '#D89E78', hair: '#2A2030', coat: '#C8485A', isLong: false, isMan: true },
  { skin: '#6E4632', hair: '#1E1824', coat: '#F0BE3A', isLong: true, isMan: false, isCurly: true },
  { skin: '#E8B490', hair: '#E8C06A', coat: '#3A68A8', isLong: false, isMan: true },
];
/**
 * Drawn around its own middle, from -44 to 44 across and -30 to 30 down, so that place can turn it
 * on the spot. The same markup serves for the pile in the locker, the ones in flight and the one
 * held in the hand.
 */
const envelope =
  rect(-44, -30, 88, 60, '#FFF6E8', 4) + line('M-42 -28L0 8L42 -28', '#D8C4B0', 5) + place(heart, { y: 4, scale: 0.5 });

/** It has been locked for one weekend. */
function loveLocker(time: number, stage: Stage) {
  const { told } = stage;
  // The two flags are set as opposites from isHer, overriding what oneIn found, so hair length
  // follows from whether the sentence is about her.
  const one: One = { ...oneIn(told), isMan: !isHer(told), isLong: isHer(told) };
  // As a loop the clock runs from 0.3 to 0.8 while time goes from 0 to 1. The door, done at 0.28,
  // is then open from the first frame.
  const t = stage.isLoop ? 0.3 + 0.5 * time : time;
  // The stretches overlap on purpose of the action: letters start to burst out at 0.22 while the
  // door is still moving until 0.28. Picking one up waits until 0.66, when much of the fall is
  // over, and it also undoes the backward lean and the open mouth, which are multiplied by 1 -
  // picks.
  const [opens, bursts, picks] = [done(t, 0.14, 0.28), done(t, 0.22, 0.34), done(t, 0.66, 0.82)];
  // Kept apart because it is needed twice: standing draws the figure here, and reach needs the
  // same place to turn points of the scene into hand positions. If the two differed, the hands
  // would miss the letters.
  const at: Place = { x: -230, y: 428, scale: 0.82 };
  // The door is faked with two flat shapes. Up to opens 0.5 its front narrows from 240 to 0, so at
  // 0.25 it is 120 wide; after that its back widens from 0 to 190 on the far side of x 270, so at
  // 0.75 it is 95 wide. The flying envelopes are joined after the figure and so pass in front of
  // it.
  const scene =
    groundOf(time, 'school') +
    rect(30, -400, 240, 700, '#1E3E48', 6) +
    rect(44, -386, 212, 672, '#173038') +
    rect(44, -160, 212, 10, '#2A6674') +
    many(opens > 0 ? 30 : 0, 3, ({ between }) =>
      place(envelope, { x: between(80, 220), y: between(-130, 270) + 90 * bursts, turn: between(-70, 70), scale: 0.9 }),
    ) +
    // The door turns towards the wall.
    (opens < 0.5
      ? rect(30, -400, mix(240, 0, opens * 2), 700, '#45949F', 5) +
        rect(mix(230, 30, opens * 2), -70, 14, 60, '#D8E4E4', 5)
      : rect(270, -400, mix(0, 190, opens * 2 - 1), 700, '#3A7E8A', 5)) +
    disc(120, 432, 330 * bursts, '#F4E4D4', 26 * bursts, { opacity: 0.9 }) +
    standing(
      one,
      {
        garb: one.isMan || one.hasTrousers ? 'casual' : 'uniform',
        lean: -12 * bursts * (1 - picks),
        gape: bursts * (1 - picks) * 0.8,
        isGlad: picks > 0.2,
        brow: -0.7 * bursts,
        gaze: [0.4, picks],
        nod: 12 * picks,
        hands: [
          reach(at, [mix(mix(60, -60, bursts), -90, picks), mix(mix(-40, -260, bursts), 20, picks)]),
          reach(at, [mix(mix(20, -40, bursts), -96, picks), mix(mix(-40, -130, bursts), 40, picks)]),
        ],
        holds: picks > 0.3 ? [undefined, place(envelope, { scale: 1.1, turn: -10 })] : undefined,
      },
      at,
    ) +
    many(bursts > 0 ? 46 : 0, 6, ({ between, next }, i) => {
      // Gives this envelope its own flight from 0 to 1, delayed by up to 0.3 times what next
      // returns. With 0.5 it sets off at t 0.35 and lands about 0.385 later, near 0.735. The clamp
      // keeps it lying still afterwards instead of flying on.
      const own = Math.max(0, Math.min(1, (t - 0.2 - 0.3 * next()) * 2.6));
      // One that hasn't set off is left out, or it would hang at its starting point in front of
      // the locker.
      if (own <= 0) return '';
      // The height grows with own squared, so the fall gathers speed, and the sine throws it up by
      // as much as 130 midway. As y grows downwards, Math.min stops it on a floor height between
      // 380 and 440. Falling from 0 to 600, at own 0.5 it is at 150 - 130 = 20.
      return place(envelope, {
        x: mix(between(70, 230), between(-420, 420), own),
        y: Math.min(
          between(380, 440),
          mix(between(-300, 200), between(300, 900), own * own) - 130 * Math.sin(own * Math.PI),
        ),
        turn: own < 1 ? 300 * own + i * 50 : i * 50,
        scale: 0.82,
      });
    }) +
    hearts(time, -150, -270, picks);
  // In a loop the zoom stays at 1.03; told once, the picture closes in slowly from 1 to 1.16, on
  // top of whatever fits asks for.
  return seen(scene, fits(stage, 480) * (stage.isLoop ? 1.03 : mix(1, 1.16, t)), 0, mix(0, -10, t)) + edges(0.4);
}

/** The teacher has stopped in the middle of a word. */
function newcomer(time: number, stage: Stage) {
  const { told } = stage;
  // Needs one of the listed phrases with "new", and gives way to any "new girl", "she" or "her"
  // elsewhere in the sentence. "The new boy walks in" gives a boy; "new classmate" matches nothing
  // and gives a girl. The patterns have no i flag, so they expect lower case.
  const isBoy = /\bnew (?:boy|guy|student|kid|prince)\b/.test(told) && !/\bnew girl|\b(?:she|her)\b/.test(told);
  const one: One = { ...oneIn(told), isMan: isBoy, isLong: !isBoy };
  // A loop holds the clock at 0.7, shortly before the walk ends at 0.74 and after the last desk
  // has turned at 0.46. The glints read time itself and so keep moving.
  const t = stage.isLoop ? 0.7 : time;
  const walks = done(t, 0.12, 0.74);
  // The newcomer's place, boy or girl. The light, the glints and the turning heads all take x from
  // here, so they follow along without a clock of their own.
  const hers: Place = { x: mix(-560, 60, walks), y: 246, scale: 0.6 };
  // Switches from the side view with striding feet to the front view with feet at rest and a hand
  // going up. The hand rises from 0.8, after the walk is over at 0.74, so the greeting doesn't
  // start in mid-step.
  const isThere = walks > 0.99;
  // Called straight from map over the five x positions, so i is the index of the desk and picks
  // both the classmate and the delay.
  const desk = (x: number, i: number) => {
    const who = CLASS[i % CLASS.length]!;
    // Heads turn one after another, 0.05 apart: desk 0 from 0.2 to 0.26, desk 4 from 0.4 to 0.46.
    // The drawing swaps at the halfway point from a back to shoulders with a face; nothing in
    // between is drawn.
    const turns = done(t, 0.2 + i * 0.05, 0.26 + i * 0.05);
    // True while the newcomer is still more than 50 to the left of this desk, and it flips the
    // head. At the desk at -330 that changes when hers.x passes -380. At the end, with hers.x at
    // 60, the desks at 260 and 560 still have it set.
    const side = hers.x < x - 50;
    // Every second desk has its mouth a little open, so the row doesn't look like one face
    // repeated.
    const mien: Mien = { gape: i % 2 ? 0.3 : 0, isGlad: true, nod: -4, gaze: [1, -0.4] };
    return (
      place(
        turns < 0.5
          ? backOf(who)
          : fill('M-96 10Q-118 -120 -106 -190Q-92 -256 -30 -264H30Q92 -256 106 -190Q118 -120 96 10Z', who.coat) +
              fill('M-26 -300H26V-240Q0 -226 -26 -240Z', who.skin) +
              place(headAside(who, mien), { y: -350, flip: side, scale: 0.92 }),
        { x, y: 420, scale: 0.78 },
      ) +
      rect(x - 130, 384, 260, 26, '#C88A54', 6) +
      rect(x - 120, 410, 14, 300, '#5A6070') +
      rect(x + 106, 410, 14, 300, '#5A6070')
    );
  };
  // The wall with the board and the door comes first, then the floor, the newcomer and the glints.
  // The desks are joined last, because the class sits nearer to us and must cover the newcomer's
  // legs.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#EAD8B4') +
    rect(-190, -330, 720, 330, '#8A5E3E', 8) +
    rect(-172, -312, 684, 294, '#2E5E4E', 4) +
    line('M-130 -250H40M-130 -206H120M-130 -160H10M260 -250L340 -120H200ZM400 -240q50 40 0 90', '#DCEBDC', 6, {
      opacity: 0.7,
    }) +
    rect(-690, -330, 230, 580, '#8A5E3E', 6) +
    rect(-672, -312, 194, 562, '#BCD8E4') +
    shine(-575, -40, 420, '#FFFFFF', 0.8) +
    rect(-1300, 240, 2600, 1300, '#B88458') +
    rect(-1300, 232, 2600, 12, '#F4E8CC') +
    shine(hers.x, -40, 400, '#FFF4D0', 0.75 * done(t, 0.12, 0.3)) +
    standing(
      one,
      {
        view: isThere ? 'front' : 'aside',
        garb: one.isMan || one.hasTrousers ? 'casual' : 'uniform',
        feet: isThere ? undefined : strides(walks * 4, 80),
        isGlad: true,
        brow: isThere ? -0.5 : 0,
        swing: isThere ? 0 : 0.8,
        hands: isThere
          ? [undefined, [mix(100, 150, done(t, 0.8, 0.86)), mix(-420, -860, done(t, 0.8, 0.86)) + 20 * sway(time, 4)]]
          : [undefined, [60, -600]],
      },
      hers,
    ) +
    many(18, 5, ({ between, next }) => {
      // Each glint goes through two rounds as time goes from 0 to 1, starting at its own point.
      // With next at 0.25 it is at 0.25 again at time 0.5 and at time 1, so a loop closes without
      // a jump.
      const own = (next() + time * 2) % 1;
      // The sine makes the scale zero at both ends of a round, which hides the moment when own
      // springs back from 1 to 0.
      return place(line('M0 -14V14M-14 0H14', '#FFFFFF', 5), {
        x: hers.x + between(-190, 190),
        y: between(-360, 200),
        scale: Math.sin(own * Math.PI) * between(0.5, 1.1),
      });
    }) +
    [-600, -330, -40, 260, 560].map(desk).join('');
  return seen(scene, fits(stage, 600) * (stage.isLoop ? 1.02 : mix(1, 1.1, t)), mix(0, 20, t), 0) + edges(0.4);
}

/**
 * Laid out around 0,0 near the middle of the board, so that in capsUp a thrown cap spins about
 * itself and doesn't swing round a far point. The tassel is painted after the board and hangs to
 * one side, which makes the spin visible.
 */
const mortarboard =
  fill('M-66 10H66V44Q0 66 -66 44Z', '#1E2448') +
  fill('M0 -34L122 8L0 50L-122 8Z', '#2E3668') +
  line('M0 8L92 18V64', '#F0C04A', 6) +
  fill('M82 60H102L106 96H78Z', '#F0C04A');

/** Nobody gets their own back. */
function capsUp(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? time : time;
  // Moves the arms up, opens the mouths and starts the jumping. The caps leave at 0.24, in the
  // middle of this stretch, while the hands are still rising.
  const throws = done(t, 0.2, 0.3);
  const [he, she] = pairIn(told);
  // Matched by index with xs: 0 to 2 are the front row with her in the middle, 3 to 6 the back row
  // with him at 240. His crown is taken off because a cap goes on his head. The five from CLASS
  // appear once each.
  const group: readonly One[] = [CLASS[0]!, she, CLASS[4]!, { ...he, crown: false }, CLASS[3]!, CLASS[1]!, CLASS[2]!];
  // Change the order here only together with group. The caps are also placed from this list, and
  // the test i < 3 below counts on the front row coming first.
  const xs = [-480, 0, 480, 240, -240, 720, -720];
  const scene =
    sky(['#4AA0E4', '#BCE0F4'], -450, 200) +
    shine(-420, -330, 560, '#FFF4C0', 0.9) +
    times(5, i => disc(-760 + i * 380 + 40 * time, -260 + (i % 2) * 130, 150, '#FFFFFF', 34, { opacity: 0.7 })) +
    rect(-560, -130, 1120, 400, '#E4CDA8') +
    fill('M-600 -130L0 -330L600 -130Z', '#C8A880') +
    times(7, i => rect(-500 + i * 160, -120, 40, 400, '#F6E8CC')) +
    rect(-600, -140, 1200, 24, '#F6E8CC') +
    disc(0, -200, 40, '#F6E8CC') +
    line('M0 -200V-226M0 -200L18 -192', '#5A4A3A', 6) +
    rect(-1300, 240, 2600, 1300, '#6EAA5A') +
    [5, 6, 3, 4, 0, 2, 1]
      .map(i => {
        // The index comes from the painting order above, not from the order of group: the back row
        // 5, 6, 3, 4 goes down first, then 0 and 2, and she, as 1, goes over everybody.
        const one = group[i]!;
        const x = xs[i]!;
        // The front row stands lower and larger than the back row. The caps use the same pair of
        // values further down, and both must change together or the caps won't sit on the heads.
        const [y, scale] = i < 3 ? [130, 0.86] : [70, 0.74];
        // Math.abs turns the wave into hops that touch the ground between them, at most 34 high.
        // Adding i puts the people out of step, and throws keeps them standing until 0.2.
        const jump = 34 * Math.abs(Math.sin(time * 12 + i)) * throws;
        const up = mix(-20, -230, throws);
        // Replaces the coat colour alone; skin and hair stay, so the people can still be told
        // apart in the same gown.
        const gown: One = { ...one, coat: '#28306A' };
        return place(
          [-1, 1]
            .map(side => {
              // The hands go outwards from 96 to 168 and up from -20 to -230 as throws completes,
              // with a tremble of 20 that differs per person and per side. The curve of the arm
              // below ends at this point, so the two stay joined.
              const [hx, hy]: Point = [side * mix(96, 168, throws), up + 20 * Math.sin(time * 14 + i + side)];
              return arm(`M${side * 130} 240Q${side * 270} ${mix(190, 60, throws)} ${hx} ${hy}`, hx, hy - 44, gown, 56);
            })
            .join('') +
            facing(gown, {
              isGlad: true,
              gape: 0.3 + 0.5 * throws,
              gaze: [0, -throws],
              nod: 4 * Math.sin(time * 9 + i),
            }) +
            fill('M-60 150L-30 130L0 330L30 130L60 150L20 420H-20Z', '#F0C04A'),
          { x, y: y - jump, scale },
        );
      })
      .join('') +
    // They go up with whoever threw them, and come down wherever they like.
    xs
      .map((x, i) => {
        const [y, scale] = i < 3 ? [130, 0.86] : [70, 0.74];
        const own = done(t, 0.2, 0.3) * 0 + Math.max(0, Math.min(1.1, (t - 0.24) / 0.72));
        // A parabola lifts each cap: 4 * h * own * (1 - own) * 0.9 peaks at own 0.5, with h at
        // 420, 490 or 560 by i % 3. For i 0 that is 378, reached at t 0.6. Past own 1, at t 0.96,
        // the term turns negative and the cap sinks below where it began. The sideways drift comes
        // from i, so it is the same in each frame.
        return place(mortarboard, {
          x: x + (((i * 83) % 160) - 80) * own,
          y: y - 104 * scale - (t < 0.24 ? 30 * throws : 30) - 4 * (420 + (i % 3) * 70) * own * (1 - own) * 0.9,
          scale,
          turn: own > 0 ? (i % 2 ? 1 : -1) * 560 * own : 0,
        });
      })
      .join('') +
    many(throws > 0 ? 90 : 0, 7, ({ between, pick }, i) => {
      // Uses the moment the caps leave as its zero. Speeds from 0.9 to 1.5 spread the pieces out,
      // and there is no upper clamp, so the fast ones fall on past own 1.
      const own = (t - 0.24) * between(0.9, 1.5);
      // The ninety pieces are asked for from t 0.2, but until 0.24 own is negative and nothing may
      // be drawn. Afterwards each rises and falls: at own 0.5 with a height of 500, y is 330 - 550
      // = -220.
      return own < 0
        ? ''
        : place(rect(-8, -5, 16, 10, pick(['#F0C04A', '#E8505A', '#4AB0E0', '#FFFFFF', '#7AC86A'])), {
            x: between(-850, 850),
            y: mix(200, 460, own) - 4 * between(420, 640) * own * (1.05 - own),
            turn: 900 * own + i * 30,
          });
    });
  // The camera draws back from 1.08 to 1 as the throw begins, which gives the caps room above the
  // heads.
  return seen(scene, stage.isLoop ? 1.02 : mix(1.08, 1, done(t, 0.2, 0.5)), 0, mix(20, 0, throws)) + edges(0.3);
}

/** The towels have been folded into swans. They kiss. */
function oneBed(time: number, stage: Stage) {
  const { told } = stage;
  const [man, she] = pairIn(told);
  const he = { ...man, crown: false };
  // In a loop the cosine takes the story forwards and then backwards: t is 0 at time 0, 0.5 at
  // 0.25, 1 at 0.5 and 0 again at the end. First and last frame agree, so nobody jumps back to the
  // door.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The beats follow one another with short rests: in by 0.24, the bed noticed by 0.34, a look at
  // each other by 0.56, eyes away by 0.78. Later beats cancel earlier ones through factors such as
  // 1 - looks.
  const [enters, sees, looks, aside] = [done(t, 0, 0.24), done(t, 0.26, 0.34), done(t, 0.48, 0.56), done(t, 0.7, 0.78)];
  // Called with the direction of the other person. He gets 1: his eyes go down to the bed as sees
  // reaches 1, then sideways to 1 as looks does, and with aside at 1 they end at 1 - 2 = -1, away
  // from her, and 0.6 up.
  const gaze = (side: number): readonly [number, number] => [
    side * (looks - 2 * aside),
    sees * (1 - looks) - aside * 0.6,
  ];
  // Decides the walls alone: dark planks for these words, striped wallpaper for all others. Door,
  // lamps and bed are the same in both.
  const isInn = /\b(?:inn|tavern|medieval|knight|cabin|cottage)\b/.test(told);
  const bag = (tone: string) =>
    rect(-56, 20, 112, 150, tone, 12) +
    line('M-24 20V0H24V20', '#2A2234', 9) +
    line('M-30 26V164M30 26V164', '#000000', 6, { opacity: 0.2 });
  // Looks to the right, with the beak on that side. The second swan on the bed is the same shape
  // flipped, which makes the two face each other.
  const swan =
    fill('M-70 0Q-84 -44 -40 -50Q-10 -52 14 -34Q30 -70 4 -96Q-8 -120 18 -122Q44 -118 38 -86Q60 -30 40 0Z', '#FFFFFF') +
    fill('M36 -112L60 -102L36 -98Z', '#F0A04A');
  // Blush for both cheeks, given in the measures of a face and faded by part. It is placed over
  // the finished figure, so its caller has to find the head.
  const red = (part: number) =>
    disc(-50, 38, 26, '#FF5A6E', 17, { opacity: 0.6 * part }) +
    disc(50, 38, 26, '#FF5A6E', 17, { opacity: 0.6 * part });
  // Side is -1 for him on the left and 1 for her on the right, and flips gaze, nod and the hand
  // with the bag. Without as const the rows would be plain arrays, and each unpacked value would
  // have the mixed type of all columns.
  const folk = (
    [
      [he, -1, -160, 0.7, '#3E5A7A'],
      [she, 1, 160, 0.665, '#C85A7A'],
    ] as const
  )
    .map(([one, side, x, scale, tone]) => {
      // Coming in, they grow from 0.8 to full size and move apart from half their distance, which
      // reads as walking towards us. The sine gives the bob of the steps; multiplied by enters, it
      // stops when they do.
      const at: Place = {
        x: x * mix(0.5, 0.9, enters),
        y: mix(276, 320, enters) - 8 * Math.abs(Math.sin(enters * 12)),
        scale: scale * mix(0.8, 1, enters),
      };
      // Bags go in the outer hands, first slot for him and second for her. His second hand is
      // therefore free, and it alone rises once aside passes 0.3.
      const pose: Pose = {
        view: 'front',
        garb: 'casual',
        gaze: gaze(-side),
        brow: -0.8 * sees,
        gape: sees * (1 - looks) * 0.5,
        nod: side * -7 * looks * (1 - aside) + side * 6 * aside,
        isGlad: aside > 0.5,
        holds: side < 0 ? [bag(tone), undefined] : [undefined, bag(tone)],
        hands: aside > 0.3 && side < 0 ? [undefined, [mix(110, 40, aside), mix(-480, -830, aside)]] : undefined,
      };
      // The blush is set 904 figure units above the point the figure stands on, so the distance
      // must be multiplied by the scale: at 0.7 it is 632.8. The exclamation marks after scale are
      // needed because Place has it as optional, though it is set just above.
      return (
        standing(one, pose, at) +
        place(red(looks), { x: at.x, y: at.y - 0.904 * 1000 * at.scale!, scale: 0.74 * at.scale! })
      );
    })
    .join('');
  // The two are joined after the door and before the bed, so they stand in the room behind it and
  // the bed hides their legs. The mark between them shows from the first glance at the bed until
  // looks reaches 0.5.
  const scene =
    rect(-1300, -1300, 2600, 2600, isInn ? '#7A5238' : '#B87A74') +
    (isInn
      ? times(12, i => line(`M${-1000 + i * 180} -900V300`, '#5E3E2A', 9))
      : times(26, i => rect(-1300 + i * 104, -900, 50, 1200, '#C88A82'))) +
    rect(-230, -390, 460, 660, '#5A3A34', 6) +
    rect(-206, -366, 412, 640, '#F0D8A0') +
    shine(0, -90, 520, '#FFE9B8', 0.6) +
    [-520, 520]
      .map(
        x =>
          rect(x - 60, 90, 120, 240, '#6A4236', 6) +
          fill(`M${x - 54} 20L${x - 34} -60H${x + 34}L${x + 54} 20Z`, '#FFE9B0') +
          rect(x - 6, 20, 12, 70, '#D8A860') +
          shine(x, -10, 330, '#FFD890', 0.7),
      )
      .join('') +
    rect(-1300, 270, 2600, 1300, '#8A4E4A') +
    folk +
    // The one bed.
    fill('M-400 190Q0 150 400 190L560 900H-560Z', '#F6F0F4') +
    fill('M-420 300Q0 256 420 300L570 900H-570Z', '#C83A54') +
    fill('M-420 300Q0 256 420 300L428 336Q0 292 -428 336Z', '#FFFFFF') +
    place(swan, { x: -76, y: 286, scale: 1.05 }) +
    place(swan, { x: 76, y: 286, scale: 1.05, flip: true }) +
    many(20, 5, ({ between }) =>
      place(disc(0, 0, 12, '#FF8AA0', 7), { x: between(-380, 380), y: between(345, 445), turn: between(0, 180) }),
    ) +
    hearts(time, 0, 150, sees) +
    (sees > 0 && looks < 0.5
      ? place(line('M0 -40V0', '#FFFFFF', 15) + disc(0, 24, 9, '#FFFFFF'), {
          x: 0,
          y: -250,
          scale: 1 + 0.1 * sway(time, 6),
        })
      : '');
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.16, done(t, 0.3, 0.8)), 0, mix(0, -20, t)) + edges(0.45);
}

/** It isn't even a secret. */
function whispers(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // Allows up to two words between the person and the verb. "She leans and whispers" counts, "she
  // leans in and whispers" has three and falls back to him. If he is found whispering too, he
  // wins.
  const isHers =
    /\b(?:she|girl|woman|queen|princess|sister|her friend) (?:\w+ ){0,2}whispers?\b/.test(told) &&
    !/\bhe (?:\w+ ){0,2}whispers?\b/.test(told);
  // One whispers and is drawn in profile on the left; other listens, facing us. He loses his crown
  // when he whispers, but keeps it as the listener.
  const [one, other] = isHers ? [woman, man] : [{ ...man, crown: false }, woman];
  // Turns the listener's face from a blush with hearts to an open mouth and raised brows. The word
  // "secret" is enough, so "whispers a secret" gets the shocked version.
  const isBad = /\b(?:secret|shock\w*|afraid|scared|pale|threat\w*|gasps?|evil|traitor|enemy|villain)\b/.test(told);
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Says is a plain switch, since the mouth flutters or rests. The listener starts to react at
  // 0.46, well before the whisper ends at 0.66, so the words seem to sink in while they are
  // spoken.
  const [leans, says, hears] = [done(t, 0.06, 0.3), t > 0.3 && t < 0.66, done(t, 0.46, 0.58)];
  const back = done(t, 0.72, 0.86);
  // Leaning in goes all the way, drawing back only half: after 0.86 near rests at 0.5 and his.x at
  // -244. The hand is drawn while near is above 0.5, so it is gone once the whisperer has settled.
  const near = leans * (1 - 0.5 * back);
  const his = { x: mix(-330, -158, near), y: mix(-40, -20, near) };
  // The listener's eyes go to -1, towards the whisperer, while leans grows, and as hears takes
  // over they move to 0.5 on the other side. The hand comes after both heads in the markup,
  // because it has to cover the mouth and the ear.
  const scene =
    groundOf(time, told) +
    rect(-1300, -1300, 2600, 2600, '#1A1030', 0, { opacity: 0.25 }) +
    shine(60, -20, 560, '#FFE0C0', 0.4) +
    place(
      facing(other, {
        gaze: [mix(0, -1, leans) * (1 - hears) + 0.5 * hears, 0.2],
        gape: isBad ? hears * 0.6 : 0,
        isGlad: !isBad && hears > 0.4,
        brow: isBad ? -hears : -0.2,
        shut: !isBad && t > 0.6 && t < 0.74 ? 1 : 0,
        nod: -5 * leans + 8 * hears,
      }) +
        (isBad
          ? ''
          : disc(-50, 38, 30, '#FF5A6E', 20, { opacity: 0.65 * hears }) +
            disc(50, 38, 30, '#FF5A6E', 20, { opacity: 0.65 * hears })),
      { x: 90, y: 0, scale: 1.16 },
    ) +
    place(
      profile(one, {
        gape: says ? 0.2 + 0.25 * Math.abs(Math.sin(time * 50)) : 0,
        isGlad: !says,
        shut: near > 0.7 ? 0.5 : 0,
        nod: 7 * near,
      }),
      { ...his, scale: 1.12 },
    ) +
    // The hand that keeps it between them.
    (near > 0.5
      ? arm(`M${his.x - 60} 290Q${his.x + 70} 390 ${his.x + 118} 150`, his.x + 122, 118, one, 62) +
        times(4, i =>
          line(`M${his.x + 104 + i * 14} 112L${his.x + 100 + i * 17} ${62 + Math.abs(i - 1.4) * 9}`, one.skin, 17),
        ) +
        line(`M${his.x + 112} 100V78M${his.x + 127} 100V76M${his.x + 142} 100V78`, '#120C26', 3, { opacity: 0.22 })
      : '') +
    (isBad ? '' : hearts(time, 150, -190, hears));
  return seen(scene, mix(1, 1.26, done(t, 0.1, 0.7)), mix(0, 10, t), mix(0, -10, t)) + edges(0.5);
}

/** He had not taken the phone out of his pocket. */
function poolPush(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // She does the pushing unless the sentence gives it to him and not to her, with up to two words
  // between person and verb. "He suddenly pushes her" makes it him; "they push each other" leaves
  // it with her.
  const isHis =
    /\b(?:he|boy|man|boyfriend) (?:\w+ ){0,2}(?:push\w*|throws?|shoves?)\b/.test(told) &&
    !/\bshe (?:\w+ ){0,2}(?:push\w*|shoves?)\b/.test(told);
  // From here on roles count, not sexes: one pushes and other goes in. The names hers and his
  // below mean the places of these two, so hers can hold the man.
  const [one, other] = isHis ? [man, woman] : [woman, man];
  // Words that mean the pusher goes in as well. They change the whole second half: a second fall,
  // splash and head in the water, and perhaps hearts.
  const isBoth = /\b(?:pulls?|both|with (?:him|her)|drags?|together)\b/.test(told);
  // A loop shows the end, with the fall and the splashes over. The swimming, the laughing and the
  // waves run on time itself and so go on moving.
  const t = stage.isLoop ? 0.95 : time;
  // Falling starts at 0.32, before the push is finished at 0.34, so the bodies seem to touch. The
  // second fall begins at 0.4, when the first is under way, and nobody comes up before 0.66.
  const [creeps, pushes, falls, follows, up] = [
    done(t, 0, 0.24),
    done(t, 0.26, 0.34),
    done(t, 0.32, 0.5),
    done(t, 0.4, 0.58),
    done(t, 0.66, 0.8),
  ];
  // Height of the surface. The drops start from it and come back to it, and the front sheet of
  // water is drawn from it, so all three move together.
  const water = 300;
  // Without isBoth the weight of the last mix is 0, so the pusher stops at the edge at x -190.
  // With it, x runs on to 190 and y grows with the square of follows, slow first and then fast: at
  // 0.5 it has dropped 115 of the 460.
  const hers: Place = {
    x: mix(mix(-560, -190, creeps), isBoth ? 190 : -150, follows * Number(isBoth)),
    y: 290 + (isBoth ? 460 * follows ** 2 : 0),
    scale: 0.62,
    turn: isBoth ? 76 * follows : 0,
  };
  const his: Place = { x: mix(-30, 330, falls), y: 290 + 470 * falls ** 2, scale: 0.66, turn: 82 * falls };
  // Lasts 1 / 3.2 of the clock, about 0.31: the one from 0.46 is over shortly after 0.77. Outside
  // that span it gives an empty string. A drop climbs to its own height, between 120 and 430, at
  // own 0.5, and is back at the surface at own 1.
  const splash = (x: number, from: number) => {
    const own = (t - from) * 3.2;
    return own <= 0 || own >= 1
      ? ''
      : many(34, Math.round(x), ({ between }) =>
          disc(
            x + between(-230, 230) * own,
            water - 4 * between(120, 430) * own * (1 - own),
            between(7, 20),
            '#E4F8FF',
            undefined,
            { opacity: 1 - own * 0.6 },
          ),
        );
  };
  // The one who has come up again, head and shoulders, rising from y 460 to 165. The delay late
  // keeps two swimmers from surfacing and bobbing in step.
  const wet = (who: One, x: number, flip: boolean, late: number) => {
    const rise = done(t, 0.66 + late, 0.76 + late);
    // Before the rise nothing may be drawn, since the sheet of water is slightly see-through and a
    // waiting figure would show beneath it.
    return rise <= 0
      ? ''
      : place(
          fill('M-90 110Q-80 70 0 74Q80 70 90 110L96 300H-96Z', who.coat) +
            fill('M-30 50H30V110H-30Z', who.skin) +
            headAside(
              { ...who, crown: false },
              {
                isGlad: true,
                gape: 0.7 + 0.3 * sway(time, 5),
                shut: Math.sin(time * 17) > 0 ? 1 : 0,
                nod: 5 * sway(time, 3),
              },
            ) +
            times(4, i => disc(-60 + i * 40, -60 + ((time * 900 + i * 70) % 200), 6, '#E4F8FF', 10)),
          { x, y: mix(460, 165, rise) + 9 * sway(time, 2, late * 3), flip, scale: 0.9 },
        );
  };
  // Until up reaches 0.1 the falling figures are drawn, each dropped once its fall is complete;
  // after that the pusher alone stands laughing, or nobody if both went in. The swimmers must be
  // joined before the sheet of water so that it covers them from the surface down. Hearts need
  // isBoth and no mention of brother, sister or friends.
  const scene =
    sky(['#48A8E8', '#C8EAF4'], -450, 150) +
    shine(360, -330, 560, '#FFF4B8', 1) +
    disc(360, -330, 64, '#FFF8D0') +
    times(7, i => disc(-900 + i * 300, 170, 210, i % 2 ? '#4E9A5E' : '#5EAA6A', 130)) +
    rect(-1300, 150, 2600, 1300, '#F0E0C0') +
    [-620, -420]
      .map(x =>
        place(
          line('M-60 0V-50M60 0V-50', '#FFFFFF', 9) + fill('M-90 -50H60L120 -130L140 -120L80 -34H-90Z', '#E8505A'),
          { x, y: 226 },
        ),
      )
      .join('') +
    fill('M60 250H1300V1300H60Z', '#2E9AC8') +
    fill('M30 236H1300V262H30Z', '#FFFFFF') +
    (up < 0.1
      ? (falls < 1
          ? standing(
              { ...other, crown: false },
              {
                isGlad: pushes < 0.2,
                gape: pushes,
                lean: 14 * pushes * (1 - falls),
                hands:
                  pushes > 0.2
                    ? [[260, -900], isBoth ? reach(his, [hers.x + 70, hers.y - 470]) : [-200, -860]]
                    : undefined,
              },
              { ...his, isAloft: falls > 0 },
            )
          : '') +
        (!isBoth || follows < 1
          ? standing(
              { ...one, crown: false },
              {
                feet:
                  creeps < 1
                    ? strides(creeps * 3, 60)
                    : [
                        [60, 0],
                        [-50, 0],
                      ],
                lean: 14 * pushes,
                isGlad: follows < 0.2 || !isBoth,
                gape: isBoth && follows > 0.1 ? 1 : 0.5 * falls,
                hands:
                  pushes > 0
                    ? [
                        [mix(90, 240, pushes), -700],
                        [mix(90, 230, pushes), -680],
                      ]
                    : [
                        [110, -640],
                        [100, -630],
                      ],
              },
              { ...hers, isAloft: isBoth && follows > 0 },
            )
          : '')
      : isBoth
        ? ''
        : standing(
            one,
            {
              isGlad: true,
              gape: 0.8,
              lean: 12 + 4 * sway(time, 3),
              shut: 1,
              hands: [
                [60, -560],
                [50, -550],
              ],
            },
            hers,
          )) +
    wet(other, isBoth ? 430 : 300, true, 0.02) +
    (isBoth ? wet(one, 150, false, 0.06) : '') +
    // Whoever is in there is behind the water.
    fill(`M60 ${water}Q300 ${water + 14 * sway(time, 2)} 600 ${water}T1300 ${water}V1300H60Z`, '#4AB8E0', {
      opacity: 0.86,
    }) +
    times(8, i =>
      line(`M${110 + ((i * 190) % 720)} ${330 + (i % 4) * 34}q30 -14 60 0t60 0`, '#C8F0FC', 7, { opacity: 0.7 }),
    ) +
    splash(330, 0.46) +
    (isBoth ? splash(200, 0.54) : '') +
    hearts(time, 270, 60, isBoth ? up * Number(!/\b(?:brother|sister|friends)\b/.test(told)) : 0);
  // Zoom and shift wait for up, so the push and the fall are seen in full width before the picture
  // moves in on the heads in the water.
  return (
    seen(scene, fits(stage, 600) * (stage.isLoop ? 1.1 : mix(1, 1.2, up)), mix(0, 90, up), mix(0, 50, up)) + edges(0.35)
  );
}

/** It took him eleven tries and all of his money. */
function teddyWon(time: number, stage: Stage) {
  const { told } = stage;
  const [man, she] = pairIn(told);
  const he = { ...man, crown: false };
  // A loop shows the finished hug, with the lights, the wheel and a slight rocking of the bear
  // still moving by time.
  const t = stage.isLoop ? 1 : time;
  // The hug begins at 0.52, after the bear has arrived at 0.5; the two must not overlap, because
  // her hands are placed from where the bear is.
  const [gives, hugs] = [done(t, 0.2, 0.5), done(t, 0.52, 0.68)];
  // Main colour first, lighter one for belly, muzzle, paws and inner ears second. The first match
  // wins, so "a pink and white bear" comes out pink, and a sentence with none of the three colours
  // gives brown.
  const fur = /\bpink\b/.test(told)
    ? ['#F4A0BC', '#FBD0DC']
    : /\bwhite\b/.test(told)
      ? ['#F0ECE8', '#FFFFFF']
      : /\bblue\b/.test(told)
        ? ['#7AAEE0', '#C4DCF4']
        : ['#B8784A', '#E8C096'];
  // Stands on its own zero point, with the feet ending at about 12 and the ears at -448, so
  // placing it means saying where it sits. Later pieces cover earlier ones: the belly has to
  // follow the body, and the face the head.
  const teddy =
    disc(-76, -128, 74, fur[0]!, 46) +
    disc(76, -128, 74, fur[0]!, 46) +
    disc(0, -160, 120, fur[0]!, 140) +
    disc(0, -150, 74, fur[1]!, 92) +
    disc(-74, -42, 54, fur[0]!) +
    disc(74, -42, 54, fur[0]!) +
    disc(-76, -36, 30, fur[1]!) +
    disc(76, -36, 30, fur[1]!) +
    disc(-74, -412, 36, fur[0]!) +
    disc(74, -412, 36, fur[0]!) +
    disc(-74, -410, 19, fur[1]!) +
    disc(74, -410, 19, fur[1]!) +
    disc(0, -344, 104, fur[0]!, 94) +
    disc(0, -312, 46, fur[1]!, 36) +
    disc(0, -330, 16, '#3A2430', 11) +
    line('M0 -322V-308Q-14 -294 -24 -304M0 -308Q14 -294 24 -304', '#3A2430', 5) +
    disc(-40, -362, 10, '#2A1A24') +
    disc(40, -362, 10, '#2A1A24') +
    fill('M0 -252L-54 -280V-224ZM0 -252L54 -280V-224Z', '#E83A50') +
    disc(0, -252, 13, '#C82A40');
  const his: Place = { x: -250, y: 428, scale: 0.82 };
  // Flipped so that she faces him. Her hands are still given as points of the scene, through reach
  // with this same place.
  const hers: Place = { x: 220, y: 428, scale: 0.76, flip: true };
  // Goes from him to her in a shallow arc, lifted by 60 in the middle: at gives 0.5 it is at 3,
  // 280. Both pairs of hands are reckoned from this point, so they stay on the bear while it
  // moves.
  const bear: Point = [mix(-110, 116, gives), mix(330, 350, gives) - 60 * Math.sin(gives * Math.PI)];
  // The spokes are turned by place, while the cabins are set by sine and cosine from the same
  // angle. That keeps the cabins at the ends of the spokes yet upright, hanging 16 below. Change
  // the speed in both places or they come apart.
  const scene =
    sky(['#141048', '#4A2A78', '#C85A8A'], -450, 260) +
    place(
      disc(0, 0, 250, 'none', 250, { stroke: '#F0A0C8', strokeWidth: 10 }) +
        times(8, i => place(line('M0 0V-250', '#F0A0C8', 6, { opacity: 0.8 }), { turn: i * 45 + 45 * time })) +
        times(8, i => {
          const angle = ((i * 45 + 45 * time) * Math.PI) / 180;
          return disc(
            250 * Math.sin(angle),
            -250 * Math.cos(angle) + 16,
            30,
            ['#FFD04A', '#4AC8E0', '#FF6A8A'][i % 3]!,
            25,
          );
        }),
      { x: 430, y: -90 },
    ) +
    line('M430 -90L330 250M430 -90L530 250', '#F0A0C8', 13) +
    // The stall, with all that he didn't win.
    rect(-760, -250, 520, 560, '#6A2A4A') +
    times(8, i =>
      place(
        disc(0, -20, 30, ['#F4A0BC', '#7AAEE0', '#F0D04A', '#9AD08A'][i % 4]!) +
          disc(-20, -48, 12, ['#F4A0BC', '#7AAEE0', '#F0D04A', '#9AD08A'][i % 4]!) +
          disc(20, -48, 12, ['#F4A0BC', '#7AAEE0', '#F0D04A', '#9AD08A'][i % 4]!),
        { x: -690 + (i % 4) * 126, y: -60 + Math.floor(i / 4) * 130 },
      ),
    ) +
    times(9, i => fill(`M${-790 + i * 64} -330h64l-6 110q-26 30 -52 0Z`, i % 2 ? '#FFFFFF' : '#E8405A')) +
    rect(-780, 150, 560, 170, '#C8486A', 6) +
    times(5, i => disc(-720 + i * 110, 236, 26, '#FFD04A')) +
    times(
      19,
      i =>
        disc(-900 + i * 100, -390 + 40 * Math.sin(i * 1.05), 11, ['#FFE08A', '#FF9AB0', '#9AE0FF'][i % 3]!, undefined, {
          opacity: 0.7 + 0.3 * sway(time, 4, i / 3),
        }) + shine(-900 + i * 100, -390 + 40 * Math.sin(i * 1.05), 60, '#FFE08A', 0.5),
    ) +
    rect(-1300, 280, 2600, 1300, '#4A2E5A') +
    shine(0, 60, 620, '#FFC8A0', 0.45) +
    company(
      [
        [
          he,
          {
            isGlad: true,
            lean: 6 * gives * (1 - hugs),
            hands:
              hugs > 0.3
                ? [undefined, [40, mix(-640, -880, hugs)]]
                : [reach(his, [bear[0] - 50, bear[1] - 190]), reach(his, [bear[0] - 90, bear[1] - 120])],
          },
          his,
        ],
        [
          she,
          {
            isGlad: true,
            gape: gives * (1 - hugs) * 0.8,
            shut: hugs > 0.5 ? 1 : 0,
            nod: 9 * hugs,
            lean: 5 * hugs,
            hands:
              gives > 0.2
                ? [
                    reach(hers, [mix(bear[0] + 90, bear[0] - 20, hugs), bear[1] - 170]),
                    reach(hers, [mix(bear[0] + 90, bear[0] - 10, hugs), bear[1] - 130]),
                  ]
                : [
                    [150, -800],
                    [130, -790],
                  ],
          },
          hers,
        ],
      ],
      place(teddy, { x: bear[0], y: bear[1], turn: 5 * sway(time, 1) * hugs, scale: 1.2 }),
    ) +
    hearts(time, 130, -260, hugs);
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.14, done(t, 0.3, 0.8)), mix(0, 20, t), 0) + edges(0.45);
}

/** She has looked for the scissors for a year. */
function cutsHair(time: number, stage: Stage) {
  const { told } = stage;
  // Set by hand whatever the sentence says, because the scene needs long hair to cut.
  const one: One = { ...oneIn(told), isMan: false, isLong: true };
  // At 0.2 the scissors are close to the hair and the first cut, at 0.3, hasn't come. A loop
  // therefore shows her hesitating, with the blades opening and closing.
  const t = stage.isLoop ? 0.2 : time;
  // The first two cuts shorten the left and the right side. The third changes no outline and lets
  // one more lock fall on the right.
  const snips = [0.3, 0.5, 0.66];
  const [left, right] = [t > snips[0]!, t > snips[1]!];
  const smiles = done(t, 0.76, 0.86);
  // Sad is the default; one of these words removes the tears and the worried brow from the start.
  const isSad = !/\b(?:happy|smil\w*|laugh\w*|free)\b/.test(told);
  const lock = fill('M-30 -90Q34 -60 20 10Q14 70 34 110Q-20 110 -36 60Q-52 -20 -30 -90Z', one.hair);
  // Both outlines share the top and differ in length, ending at 110 when cut and 344 when not. The
  // change is sudden, at the very moment a lock starts to fall there. The face is drawn with
  // isLong off, or its own long hair would show behind a cut side.
  const side = (s: number, isCut: boolean) =>
    place(
      fill(
        isCut
          ? 'M0 -126Q104 -124 98 -20Q112 40 92 96L40 110L0 60Z'
          : 'M0 -126Q104 -124 98 -20Q128 130 112 330L20 344L0 60Z',
        one.hair,
      ),
      { flip: s < 0 },
    );
  // The hand changes sides at 0.42, exactly when near is 0 in both of the formulas below, so the
  // jump across isn't seen.
  const at = t < 0.42 ? -1 : 1;
  // One approach and retreat per side. Near is full from 0.24 to 0.36 and from 0.48 to 0.7, which
  // covers all three cuts; moving a cut outside these spans would have hair fall with no scissors
  // at it. Below 0.02 arm and scissors are left out.
  const near =
    t < 0.42 ? done(t, 0.1, 0.24) * (1 - done(t, 0.36, 0.42)) : done(t, 0.42, 0.48) * (1 - done(t, 0.7, 0.78));
  // Swings each blade between 2 and 30 degrees from the middle, about seven times over. It reads
  // time instead of t, so it also works in a loop, where t stands still.
  const open = 16 + 14 * Math.cos(time * 44);
  const scissors =
    place(line('M0 0L0 -100', '#DCE4F0', 13) + disc(0, 30, 22, 'none', 27, { stroke: '#E8405A', strokeWidth: 11 }), {
      turn: -open,
      x: -8,
    }) +
    place(line('M0 0L0 -100', '#BCC8DC', 13) + disc(0, 30, 22, 'none', 27, { stroke: '#E8405A', strokeWidth: 11 }), {
      turn: open,
      x: 8,
    }) +
    disc(0, 0, 8, '#5A6478');
  // Far out and low at near 0, at the hair with 168 across and 170 down at near 1. Arm and
  // scissors are both placed from it, which keeps the grip in the hand.
  const hand: Point = [at * mix(330, 168, near), mix(420, 170, near)];
  const scene =
    rect(-1300, -1300, 2600, 2600, '#8AA8A8') +
    times(14, c =>
      times(9, r => rect(-1100 + c * 160, -700 + r * 120, 152, 112, (c + r) % 3 ? '#98B8B6' : '#A4C4C0', 4)),
    ) +
    rect(-340, -430, 680, 740, '#F0E0C4', 30) +
    rect(-312, -402, 624, 690, '#3E4A6A', 16) +
    shine(0, -60, 520, '#FFE9CC', 0.6) +
    [-1, 1]
      .map(s =>
        times(
          4,
          i => disc(s * 326, -330 + i * 180, 17, '#FFF8DC') + shine(s * 326, -330 + i * 180, 110, '#FFF0B8', 0.7),
        ),
      )
      .join('') +
    place(
      side(-1, left) +
        side(1, right) +
        facing(
          { ...one, isLong: false },
          {
            brow: isSad ? mix(0.6, -0.2, smiles) : -0.2,
            isGlad: smiles > 0.5,
            gaze: [near > 0.3 ? at * 0.8 : 0, near * 0.5],
            nod: at * 5 * near,
          },
        ) +
        (isSad && smiles < 0.9
          ? times(2, i =>
              disc((i ? 1 : -1) * 40, mix(24, 90, (time * 2 + i / 2) % 1), 7, '#CDEBFF', 11, {
                opacity: 0.9 * (1 - smiles),
              }),
            )
          : ''),
      { x: 0, y: -110, scale: 1.1 },
    ) +
    (near > 0.02
      ? arm(
          `M${at * 150} 420Q${at * 330} 400 ${hand[0] + at * 30} ${hand[1] + 60}`,
          hand[0] + at * 16,
          hand[1] + 40,
          one,
          62,
        ) + place(scissors, { x: hand[0], y: hand[1] - 10, turn: at * -66, scale: 1.1 })
      : '') +
    snips
      .map((from, i) => {
        // A lock falls for 1 / 2.6 of the clock, about 0.38. The first is gone by 0.69, while the
        // last, cut at 0.66, is still on its way at t 1.
        const own = (t - from) * 2.6;
        // Own squared makes it drop faster and faster: halfway through its time it has come a
        // quarter of the way, from 130 to 227.5. The washstand is joined afterwards, so the lock
        // vanishes behind it.
        return own <= 0 || own >= 1
          ? ''
          : place(lock, {
              x: (i ? 1 : -1) * (96 + 26 * own),
              y: mix(130, 520, own * own),
              turn: 120 * own * (i ? 1 : -1),
            });
      })
      .join('') +
    rect(-1300, 330, 2600, 1300, '#F4F0EC') +
    rect(-1300, 322, 2600, 14, '#D8D0CC') +
    many(left ? 9 : 0, 4, ({ between }) =>
      place(lock, { x: between(-300, -20), y: between(370, 420), turn: between(60, 120), scale: 0.5 }),
    ) +
    many(right ? 9 : 0, 5, ({ between }) =>
      place(lock, { x: between(20, 300), y: between(370, 420), turn: between(60, 120), scale: 0.5 }),
    );
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.2, t), 0, mix(0, -40, t)) + edges(0.45);
}

/**
 * People, clothes and places, put in front of the shows text of all eight entries, so a word added
 * here reaches each of them.
 */
const LOOK = `${ANYBODY} ${WORN} ${PLACE_WORDS}`;

/**
 * Several words here are read again by the draw functions: "pulls" in poolpush makes both fall in,
 * and a colour in teddywon picks the fur. Extend the patterns in both places. In unless stand
 * words that would turn the sentence into another picture, such as a snake in the locker or a
 * barber with the scissors. With satisfies each entry is checked as a Tableau while the exact keys
 * stay known to the type checker.
 */
export const dares = {
  lovelocker: {
    tells: [/\blocker\b/, /\b(?:letters?|notes?|valentines?|envelopes?|cards?)\b/],
    unless: /\b(?:puts?|slides?|slips?|leaves|hides?|steals?|snake|body|burn\w*|dog|cat|threat\w*)\b/,
    shows: `${LOOK} locker letter note valentine envelope card open fall out hundred thousand full pour burst everywhere secret admirer surprise shock many pink floor day`,
    draw: loveLocker,
  },
  newcomer: {
    tells: [
      /\bnew (?:girl|boy|student|kid|guy|classmate)\b/,
      /\b(?:class\w*|school|door)\b/,
      /\b(?:turns?|heads?|look\w*|star(?:e|es|ing)|walks? in\w*|enters?|comes? in\w*|everyone|everybody)\b/,
    ],
    unless:
      /\b(?:cafeteria|canteen|tray|robot|alien|vampire|ghost|locker|gun|dog|cat|corridor|bus|fight\w*|bull\w*|monster|fangs?|hallway)\b/,
    shows: `${LOOK} new classmate class classroom walk in into enter come step door turn everyone everybody whole look stare first day slow motion whisper teacher introduce boyish popular quiet wave shy desk`,
    draw: newcomer,
  },
  capsup: {
    tells: [
      /\bgraduat\w*\b/,
      /\b(?:hats?|caps?|throw\w*|air|day|party|ceremony|friends|students?|celebrat\w*|jump\w*)\b/,
    ],
    unless:
      /\b(?:alone|robot|dog|cat|grandm\w*|stage|trips?|falls? off|kiss\w*|dies|ghost|speech|cr(?:y|ies|ying)|empty|mother|father)\b/,
    shows: `${LOOK} graduation graduate graduating hat cap throw toss go fly up in air day party ceremony celebrate celebration jump cheer happy together all last class student high diploma confetti everybody everyone slow motion blue sky laugh`,
    draw: capsUp,
  },
  onebed: {
    tells: [/\b(?:only|just|there'?s|there is) (?:\w+ ){0,2}(?:one|a single) bed\b|\bone bed\b/],
    unless: /\b(?:three|dog|cat|kids?|children|bears?|sleep\w*|jump\w*|ghost)\b/,
    shows: `${LOOK} hotel motel inn tavern cabin room only one single bed just there both stare look at each other it enter open door walk in find see realise realize awkward blush embarrassed enemy rival share suitcase bag reception`,
    draw: oneBed,
  },
  whispers: {
    tells: [/\bwhisper\w*\b/, /\b(?:ear|blush\w*|secret|something|red|laughs?|smil\w*)\b/],
    unless:
      /\b(?:ghost|horse|dog|cat|wall|doll|dark(?:ness)?|voice|voices|wind|tree|kids|children|grave|phone|forest|demon|witch|dragon|dying|crowd|class)\b/,
    shows: `${LOOK} whisper ear secret something into blush go turn red laugh giggle smile lean close near shock gasp pale enemy friend softly party ball`,
    draw: whispers,
  },
  poolpush: {
    tells: [/\b(?:push\w*|shov\w*|throws?|pulls?)\b/, /\b(?:pool|swimming pool)\b/],
    unless: /\b(?:dog|cat|table|car|body|murder\w*|robot|shark|baby|grandm\w*|rescu\w*|drown\w*|blood|wedding|bride)\b/,
    shows: `${LOOK} push shove throw pull drag fall pool swimming swim water in into with both together laugh summer party splash wet clothes back revenge then`,
    draw: poolPush,
  },
  teddywon: {
    tells: [
      /\b(?:teddy(?: ?bear)?|stuffed (?:animal|bear|toy)|plush\w*)\b/,
      /\b(?:wins?|won|gives?|fair|carnival|funfair|amusement|prize|shooting)\b/,
    ],
    unless:
      /\b(?:child|kid|little|baby|toddler|dog|alive|comes to life|evil|horror|old|lost|steals?|claw|machine|hospital|grandm\w*|grandf\w*|soldier)\b/,
    shows: `${LOOK} teddy bear stuffed animal toy plush plushie win give get prize fair carnival funfair amusement fairground stand stall shoot huge giant big enormous pink blue white hug present gift wheel date first for`,
    draw: teddyWon,
  },
  cutshair: {
    tells: [/\bcut(?:s|ting)?\b/, /\bhair\b/, /\b(?:her own|mirror|her (?:\w+ )?hair|scissors|bathroom|off)\b/],
    unless:
      /\b(?:barber\w*|hairdresser|salon|his hair|sword|knife|dagger|katana|blade|mother|father|dog|beard|rapunzel|prince|samurai|bandage|paper|forest|river|soldier|army)\b/,
    shows: `${LOOK} cut off short long own mirror scissors bathroom cry tear look break up breakup front new start fall sink floor angry sad herself breakdown lock braid`,
    draw: cutsHair,
  },
} satisfies Record<string, Tableau>;
