/*
 * Turns a short told tale into one of eight animated pictures about two people, or one person
 * alone, returned as SVG markup for a given moment. The table at the end ties each drawing
 * function to the word patterns and vocabulary that go with it. A drawing function reads the tale
 * for cast, place and props, turns time into a few overlapping progress values, and joins shapes
 * into one string in which later pieces cover earlier ones. That string goes through seen for zoom
 * and pan, and edges is added outside it. Nothing is kept between calls, so a frame depends on the
 * time and stage passed in.
 */
import { place } from '../../../assets/src/lib/svg';
import { goldCrown } from './crushes';
import { groundOf, PLACE_WORDS, street } from './grounds';
import { hall as vault } from './ice';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { arm, facing, iceCrown, isHer, type One, oneIn, pairIn, profile } from './pair';
import { falling, flakes, splashes } from './rain';
import { hall, where } from './romance';
import { shelves } from './rooms';
import { hearts } from './things';
import { crownOf, type Place, type Pose, reach, standing, strides, whole } from './whole';
import { ANYBODY, WORN } from './words';

/** Small things that are told to a best friend afterwards, twice. */

const blush = (part: number) => disc(54, 34, 27, '#FF5A6E', 17, { opacity: 0.5 * part });

/** It was in her eyes, he will say. */
function tucksHair(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // A loop has to end where it began, so the cosine carries t from 0 up to 1 at half time and back
  // to 0. At time 0.25 it gives 0.5, at 0.5 it gives 1, and the second half plays the gesture in
  // reverse.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The hand arrives, moves the strand, then sinks away while her eyes come up. The tuck ends at
  // 0.6, exactly where rests begins, so the hand does not drop before the hair is in place.
  const [comes, tucks, looks, rests] = [
    done(t, 0.08, 0.34),
    done(t, 0.36, 0.6),
    done(t, 0.62, 0.72),
    done(t, 0.6, 0.72),
  ];
  // Her head and the loose strand share this placement, because the strand is drawn in the
  // coordinates of her head. Move one without the other and the hair comes off her brow.
  const hers = { x: 176, y: 10, flip: true };
  // A strand of it, from her brow over her cheek, and then behind her ear.
  const strand = place(
    fill(
      `M20 -86Q70 -60 ${mix(92, -6, tucks)} ${mix(10, -20, tucks)}Q${mix(96, -14, tucks)} 70 ${mix(80, -20, tucks)} ${mix(116, 130, tucks)}Q${mix(70, -40, tucks)} 60 ${mix(66, -34, tucks)} 10Q40 -40 0 -70Z`,
      she.hair,
    ),
    hers,
  );
  // The fingertip is in scene coordinates and has to keep up with the strand, which is in hers.
  // Mirrored about 176, the strand's outer point at 92 lies at x 84 and ends at 182, while the
  // finger goes from 96 to 196 on the same tucks value. Changing either path means changing both.
  // The last term lowers the hand by 60 once the tuck is over.
  const finger: Point = [mix(mix(-60, 96, comes), 196, tucks), mix(mix(330, 20, comes), -10, tucks) + 60 * rests];
  // The strand goes over her face and his arm over the strand, so the order of these pieces
  // matters. His sleeve, hand and three finger strokes are all measured from the fingertip, and
  // therefore travel together. Her eyes half close only during the middle of the tuck, and he
  // blinks in the instant around t 0.5.
  const scene =
    where(time, stage, 0) +
    shine(60, -20, 460, '#FFE0C0', 0.3 + 0.3 * looks) +
    place(
      profile(she, {
        gaze: [looks, 0.9 * (1 - looks)],
        shut: tucks > 0.2 && tucks < 0.7 ? 0.6 : 0.1,
        isGlad: looks > 0.3,
        nod: 9 * (1 - looks),
      }) + blush(done(t, 0.4, 0.7)),
      hers,
    ) +
    strand +
    place(profile(he, { isGlad: true, nod: 5, shut: Math.abs(t - 0.5) < 0.02 ? 1 : 0 }), { x: -186, y: -24 }) +
    arm(
      `M-236 240Q${mix(-140, -60, comes)} ${mix(420, 330, comes)} ${finger[0] - 40} ${finger[1] + 40}`,
      finger[0] - 18,
      finger[1] + 20,
      he,
      54,
    ) +
    times(3, i => line(`M${finger[0] - 18} ${finger[1] + 8 + i * 13}l${40 - i * 4} ${-16 + i * 5}`, he.skin, 14)) +
    hearts(time, 0, -190, looks);
  // Zoom and sideways pan run on the same stretch of t, so the view closes in and shifts as one
  // movement. The edges stay outside the zoomed scene.
  return seen(scene, mix(1.1, 1.42, done(t, 0.1, 0.8)), mix(0, 40, done(t, 0.1, 0.8)), 0) + edges(0.5);
}

/** Everybody is somebody else tonight. */
function unmasksHer(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // A copy with the crown taken off, which leaves the object from pairIn as it was. The woman is
  // used as she came.
  const he = { ...man, crown: false };
  // Decides whose mask comes off. It needs a female word, at most three words, a taking verb, and
  // then "his mask" within 24 characters with no comma or full stop between. "The girl slowly
  // lifts his mask" passes; "he lifts her mask" does not. Whatever fails here is drawn with him
  // taking hers.
  const isHis =
    /\b(?:she|girl|woman|princess|thief) (?:\w+ ){0,3}(?:takes|pulls|removes|lifts)\b[^.,]{0,24}\bhis mask/.test(told);
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The hand finishes reaching at 0.4 and the mask starts to move at 0.44, so it is held before it
  // lifts. Recognition begins at 0.64, just before the lift ends.
  const [reaches, lifts, knows] = [done(t, 0.14, 0.4), done(t, 0.44, 0.66), done(t, 0.64, 0.74)];
  // Drawn in the coordinates of a head in profile, with the eye hole at (66, -14). The same
  // drawing therefore serves both on the face and loose in the hand, and only the colour tells his
  // from hers.
  const mask = (tone: string) =>
    fill('M20 -42Q60 -58 100 -30Q108 -4 84 10Q60 14 46 -2Q20 2 8 -8Q4 -30 20 -42Z', tone) +
    disc(66, -14, 13, '#1A1226', 9) +
    line('M8 -16L-84 -30', tone, 6) +
    fill('M30 -44Q10 -120 -40 -150Q30 -140 56 -52Z', '#F4E4C0') +
    disc(96, -24, 5, '#F4D070');
  const [lx, rx] = [-170, 170];
  // The point the hand holds, in scene coordinates, starting at the eye hole: -170 + 66 = -104 for
  // his mask, 170 - 66 = 104 for hers, whose face is flipped. Both then go 90 towards the middle
  // and 190 down. Placing the loose mask takes the 66 off again, so it starts at its wearer's own
  // x.
  const taken: Point = isHis ? [lx + 66 + 90 * lifts, -30 + 190 * lifts] : [rx - 66 - 90 * lifts, -20 + 190 * lifts];
  const taker = isHis ? woman : he;
  // The worn mask goes away and the loose one appears on the same test, lifts above 0. The two
  // tests have to stay alike, or a frame would show two masks or none. The arm is drawn last and
  // ends near the taken point, so once reaches is 1 the hand follows the mask down. Hearts are
  // multiplied by 0 when the tale speaks of an enemy, a thief, stealing or a traitor.
  const scene =
    hall(0.25, /\b(?:ice|icy|winter|frozen)\b/.test(told), true, 0) +
    shine(0, -40, 520, '#FFE0B0', 0.4 + 0.3 * knows) +
    place(
      profile(he, { isGlad: knows > 0.5 || !isHis, nod: 4, gape: isHis ? 0 : knows * (1 - done(t, 0.8, 0.9)) * 0.5 }) +
        (isHis && lifts > 0 ? '' : mask('#2E2A4E')),
      { x: lx, y: -20 },
    ) +
    place(
      profile(woman, { isGlad: knows > 0.3, shut: lifts > 0.1 && lifts < 0.7 && !isHis ? 1 : 0, nod: -3 }) +
        (!isHis && lifts > 0 ? '' : mask('#C8324E')) +
        blush(isHis ? 0 : knows),
      { x: rx, y: 10, flip: true },
    ) +
    (lifts > 0
      ? place(mask(isHis ? '#2E2A4E' : '#C8324E'), {
          x: taken[0] + (isHis ? -66 : 66),
          y: taken[1] + 20,
          flip: !isHis,
          turn: (isHis ? 1 : -1) * 24 * lifts,
        })
      : '') +
    (isHis
      ? arm(
          `M${rx + 40} 250Q${rx - 40} 400 ${mix(rx - 20, taken[0] + 40, reaches)} ${mix(340, taken[1] + 50, reaches)}`,
          mix(rx - 30, taken[0] + 26, reaches),
          mix(330, taken[1] + 34, reaches),
          taker,
          48,
        )
      : arm(
          `M${lx - 50} 240Q${lx + 40} 400 ${mix(lx + 20, taken[0] - 40, reaches)} ${mix(340, taken[1] + 50, reaches)}`,
          mix(lx + 30, taken[0] - 26, reaches),
          mix(330, taken[1] + 34, reaches),
          taker,
          56,
        )) +
    hearts(time, 0, -200, knows * Number(!/\b(?:enemy|thief|steal\w*|traitor)\b/.test(told)));
  return seen(scene, mix(1.06, 1.36, done(t, 0.1, 0.7)), 0, mix(20, 0, t)) + edges(0.5);
}

/** He had been looking in that direction anyway. */
function ballSave(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Football is tested before volleyball, so a tale with both gets the football. With neither word
  // the ball is a basketball.
  const kind = /\b(?:football|soccer)\b/.test(told) ? 'foot' : /\bvolley/.test(told) ? 'volley' : 'basket';
  // A loop holds the moment after the catch. At 0.8 the flight, the steps and the slowing are all
  // complete, and of the pieces here only the hearts are still given the running time.
  const t = stage.isLoop ? 0.8 : time;
  // The ball and his run both finish at 0.4, and stops turns true just after. These three times
  // belong together: shift one and he catches air, or the ball halts before he is there.
  const [flies, steps, stops] = [done(t, 0.06, 0.4), done(t, 0.2, 0.4), t > 0.4];
  // Opens after the catch and drives what follows it: the burst of lines fades, her face relaxes,
  // his brow eases and the hearts come.
  const slow = done(t, 0.4, 0.5);
  // Built around (0, 0), so that the turn given when it is placed spins the seams about the middle
  // of the ball.
  const ball =
    kind === 'basket'
      ? disc(0, 0, 44, '#E8843A') + line('M-44 0H44M0 -44V44M-30 -32Q0 0 -30 32M30 -32Q0 0 30 32', '#5A2E1E', 5)
      : disc(0, 0, 42, '#FFFFFF') +
        (kind === 'foot'
          ? fill('M0 -16L15 -5L9 13H-9L-15 -5Z', '#2A2A3A') +
            line('M0 -16V-40M15 -5L38 -14M9 13L24 34M-9 13L-24 34M-15 -5L-38 -14', '#2A2A3A', 6)
          : line('M-40 -10Q0 -20 40 -8M-20 -36Q-10 0 -24 36M20 -36Q30 0 16 38', '#5A8AC8', 6));
  const hers: Place = { x: -130, y: 428, scale: 0.76 };
  // He runs in from far left and ends at x 26, between her at -130 and the ball. His outstretched
  // hand is worked out from this place, so his scale of 0.84 appears again in that sum.
  const his: Place = { x: mix(-560, 26, steps), y: 430, scale: 0.84 };
  // The ball comes from (880, -330) to (168, -236), and the sine lifts it by up to 60 halfway,
  // since smaller y is higher. His hand is aimed at x 26 + 0.84 × 130, about 135, and y 430 - 0.84
  // × 800 = -242. That is 33 short of the ball's centre and so within its radius of 44.
  const at: Point = [mix(880, 168, flies), mix(-330, -236, flies) - 60 * Math.sin(flies * 3.14)];
  // She is drawn first, then he, then the ball, which puts him in front of her and the ball over
  // his palm. Her hands go up only from the second half of the flight until the slowing reaches
  // 0.7. His feet stride while steps is below 1 and are planted afterwards.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#E8D4B0') +
    times(
      6,
      i => rect(-1000 + i * 350, -440, 290, 170, '#CDE8F4', 6) + line(`M${-855 + i * 350} -440v170`, '#FFFFFF', 12),
    ) +
    shine(-300, -330, 700, '#FFFFFF', 0.5) +
    rect(-1300, -60, 2600, 26, '#3E6AA8') +
    rect(470, -330, 190, 130, '#FFFFFF', 6) +
    rect(530, -270, 70, 56, 'none', 0, { stroke: '#E8503A', strokeWidth: 8 }) +
    line('M520 -206H610M526 -204L540 -130M604 -204L590 -130M548 -204L552 -130M582 -204L578 -130', '#E8503A', 7) +
    rect(-1300, 240, 2600, 1300, '#D8A06A') +
    times(11, i => line(`M${-1000 + i * 200} 240L${-2200 + i * 440} 900`, '#C88E5A', 5)) +
    disc(0, 440, 420, 'none', 90, { stroke: '#FFFFFF', strokeWidth: 10 }) +
    shine(120, -200, 420, '#FFF4D0', 0.6 * slow) +
    standing(
      she,
      {
        shut: flies > 0.5 && slow < 0.8 ? 1 : 0,
        gape: flies * (1 - slow) * 0.7,
        isGlad: slow > 0.8,
        brow: -flies * (1 - slow),
        lean: -9 * flies * (1 - slow),
        hands:
          flies > 0.5 && slow < 0.7
            ? [
                [80, -900],
                [70, -880],
              ]
            : [
                [120, -640],
                [100, -630],
              ],
      },
      hers,
    ) +
    standing(
      he,
      {
        garb: /\b(?:jersey|basketball|player)\b/.test(told) ? 'jersey' : undefined,
        feet:
          steps < 1
            ? strides(steps * 2, 120)
            : [
                [60, 0],
                [-50, 0],
              ],
        lean: stops ? 3 : 12,
        isGlad: slow > 0.5,
        brow: 0.5 * (1 - slow),
        hands: [
          undefined,
          steps > 0.4 ? reach(his, [his.x + 0.84 * mix(60, 130, steps), 430 - 0.84 * 800]) : undefined,
        ],
      },
      his,
    ) +
    place(ball, { x: at[0], y: at[1], turn: stops ? 500 + 90 * Math.max(0, 0.6 - t) : 900 * t }) +
    (stops && slow < 1
      ? times(9, i =>
          place(line('M60 0H120', '#FFFFFF', 10, { opacity: 1 - slow }), { x: at[0], y: at[1], turn: i * 40 }),
        )
      : '') +
    hearts(time, hers.x + 20, -380, slow);
  // The camera starts in at 0.36, a little before the catch, and is still closing when the hearts
  // appear.
  const near = done(t, 0.36, 0.84);
  return seen(scene, mix(1, 1.5, near), mix(0, -20, near), mix(0, -150, near)) + edges(0.4);
}

/** It is a little too large, and suits her. */
function wearsCrown(time: number, stage: Stage) {
  const { told } = stage;
  // The word thief says neither he nor she, so it is swapped for one that does before the figure
  // is chosen. "A thief puts on the crown" has no male word and becomes a girl; with "his own
  // head", and nothing that isHer accepts, it becomes a boy.
  const named = oneIn(told.replace(/\bthief\b/g, isHer(told) || !/\b(?:he|boy|man|his)\b/.test(told) ? 'girl' : 'boy'));
  const isIcy = /\b(?:ice|icy|winter|frozen|frost\w*|snow)\b/.test(told);
  // The figure's own crown is switched off because the crown is a separate drawing here that has
  // to travel from hand to head. The coat colour from the tale is kept only when a dress, gown,
  // coat or cloak is mentioned.
  const one: One = {
    ...named,
    crown: false,
    coat: /\b(?:dress|gown|coat|cloak)\b/.test(told) ? named.coat : '#3A3662',
  };
  const crown = isIcy ? iceCrown : goldCrown;
  // A loop shows the finished pose, crowned and seated. The glint on the crown still moves, and in
  // an icy tale the flakes do too.
  const t = stage.isLoop ? 1 : time;
  // The crown is raised, set down on the head, and only then does the figure sit, with a pause
  // from 0.46 to 0.5. The smile waits until the sitting is over.
  const [lifts, sets, sits, smiles] = [done(t, 0.08, 0.3), done(t, 0.3, 0.46), done(t, 0.5, 0.66), done(t, 0.7, 0.8)];
  const at: Place = { x: 0, y: mix(440, 430, sits), scale: 0.82 };
  const isGown = /\b(?:dress|gown|ballgown)\b/.test(told) && !one.isMan;
  // One pose serves twice: to find where the head is, and to draw the figure. Whatever moves the
  // body belongs in here, or the crown will be placed on a head that is somewhere else. The eyes
  // follow the crown up and come level again as it is set.
  const pose: Pose = {
    view: 'front',
    garb: isGown ? 'gown' : 'robe',
    hips: [0, isGown ? 100 * sits : mix(90, 150, sits)],
    isGlad: smiles > 0.2 || lifts > 0.5,
    brow: 0.6 * smiles,
    nod: mix(0, -7, smiles),
    gaze: [0, mix(0, -0.8, lifts) * (1 - sets)],
  };
  // Takes the same pose and place as the drawing below, so the answer already includes the sitting
  // down and the nod.
  const head = crownOf({ ...pose, view: 'front' }, at);
  // The crown rises from y 120 to 130 above the head point, then settles to 16 above it. Being
  // measured from the head, it goes down with the figure when the sitting begins.
  const c: Point = [head.x + 8, mix(mix(120, head.y - 130, lifts), head.y - 16, sets)];
  // Side is -1 or 1. Until the sitting starts, each hand holds the crown 66 out from its middle
  // and 16 below.
  const hand = (side: number): Point => {
    const held = reach(at, [c[0] + side * 66, c[1] + 16]);
    // Sitting moves the hands from the crown to the arms of the throne, in the figure's own
    // coordinates. At scale 0.82 an x of 156 lands about 128 from the middle, and a y of -360
    // lands near 135, which is on the rounded end drawn at 156 with radius 40.
    return [mix(held[0], side * 156, sits), mix(held[1], -360, sits)];
  };
  const [light, deep] = isIcy ? ['#A8D8F8', '#3A6AA8'] : ['#E8B04A', '#7A2E44'];
  // Here vault is the hall from the ice module, renamed because romance has a hall as well. The
  // arms of the throne appear halfway through the sitting and go behind the figure. The crown is
  // drawn after the figure and tilts by the same 7 as the nod, so it leans with the head.
  const scene =
    (isIcy ? vault(0, time) + fill('M-1300 130H1300V1300H-1300Z', '#7EB6DA') : hall(0.2, false, false, 0)) +
    rect(-1300, -1300, 2600, 2600, isIcy ? '#16284E' : '#1A1030', 0, { opacity: 0.3 }) +
    shine(0, -200, 620, isIcy ? '#E0F4FF' : '#FFD08A', 0.7) +
    fill('M-260 456L-180 400H180L260 456Z', deep) +
    place(
      fill(
        'M-190 0V-640Q-190 -720 -130 -740L-106 -812L-62 -752L0 -850L62 -752L106 -812L130 -740Q190 -720 190 -640V0Z',
        light,
      ) +
        fill('M-150 0V-620Q-150 -690 0 -700Q150 -690 150 -620V0Z', deep) +
        times(9, i => disc(-92 + (i % 3) * 92, -610 + Math.floor(i / 3) * 110, 9, light)),
      { y: 420, scale: 0.96 },
    ) +
    (sits > 0.5
      ? [-1, 1]
          .map(side => rect(side * 156 - 32, 110, 64, 320, light, 18) + disc(side * 156, 106, 40, light, 25))
          .join('')
      : '') +
    place(whole(one, { ...pose, hands: [hand(-1), hand(1)] }), at) +
    place(crown, { x: c[0], y: c[1], scale: head.scale * 1.1, turn: mix(0, -7, smiles) }) +
    shine(c[0], c[1] - 30, 150, '#FFFFFF', 0.5 * sets + 0.2 * sway(time, 2)) +
    (isIcy ? flakes(time, 90) : '');
  const near = done(t, 0.3, 0.9);
  return seen(scene, mix(1, 1.3, near), 0, mix(0, -120, near)) + edges(0.55);
}

/** Nobody is watching, except for one. */
function dancesAlone(time: number, stage: Stage) {
  const { told } = stage;
  // The tale decides this over whatever oneIn chose: unless isHer finds a her in it, the dancer is
  // drawn as a man.
  const one: One = { ...oneIn(told), isMan: !isHer(told) };
  const isInside = /\b(?:room|bedroom|kitchen|home|living)\b/.test(told);
  // A loop makes three whole turns and so closes facing the way it began; a single showing makes
  // three and a half. The remainder is how far the present turn has got, from 0 up to but not
  // including 1.
  const turns = (time * (stage.isLoop ? 3 : 3.5)) % 1;
  // A turn is shown as four still views, a quarter each. The two side views share one drawing, and
  // the fourth quarter is mirrored when placed. At time 0.3 in a loop, turns is 0.9, the index is
  // 3, and the dancer is seen from the side, flipped.
  const view = (['front', 'aside', 'behind', 'aside'] as const)[Math.floor(turns * 4)]!;
  const wide = 60 * sway(time, 3);
  // The absolute value gives a hop on both halves of the sway and keeps the dancer from sinking
  // below the floor. The shadow's radius shrinks by the same amount as the hop rises.
  const jump = 40 * Math.abs(sway(time, 3));
  // Cut off at 0, so that the foot lifts and comes back to the ground but does not go through it.
  const kick = -70 * Math.max(0, sway(time, 3, 0.1));
  // Indoors there are notes in the air; anywhere else there is a street lamp with rain, splashes
  // and drops kicked up around the feet. The drops follow the same sideways sway as the dancer, so
  // they stay with the feet.
  const scene =
    (isInside
      ? groundOf(time, 'room night')
      : street(told) +
        line('M-330 300V-300Q-330 -360 -270 -360', '#0E1028', 15) +
        disc(-256, -352, 26, '#FFF4D0') +
        shine(-256, -352, 420, '#FFD890', 0.7) +
        disc(0, 430, 430, '#FFE0A8', 50, { opacity: 0.28 })) +
    shine(0, -40, 520, '#FFE0C0', 0.4) +
    disc(0, 428, 130 - jump, '#120C26', 13, { opacity: 0.35 }) +
    place(
      whole(one, {
        view,
        isGlad: true,
        gape: 0.4 + 0.3 * sway(time, 3),
        shut: Math.sin(time * 15) > 0.2 ? 1 : 0,
        nod: 9 * sway(time, 3),
        swing: 2.6,
        garb: one.isMan || one.hasTrousers ? 'casual' : 'dress',
        hands:
          view === 'aside'
            ? [
                [230 + wide, -800],
                [-190 - wide, -860],
              ]
            : [
                [-280, -880 - wide],
                [280, -880 + wide],
              ],
        feet:
          view === 'aside'
            ? [
                [110, kick],
                [-60, 0],
              ]
            : [
                [-50, 0],
                [70, kick],
              ],
      }),
      { x: 60 * sway(time, 1), y: 424 - jump, scale: 0.78, flip: Math.floor(turns * 4) === 3 },
    ) +
    (isInside
      ? times(5, i => {
          // Five notes a fifth of a cycle apart, each climbing 420 and starting again. The sine
          // makes their size nearly 0 at both ends, which hides the jump back down.
          const own = (time * 2 + i / 5) % 1;
          return place(disc(0, 0, 14, '#FFE9A8', 11) + line('M12 0V-54Q34 -44 34 -24', '#FFE9A8', 6), {
            x: -300 + 150 * i + 30 * Math.sin(own * 8),
            y: 100 - 420 * own,
            scale: Math.sin(own * 3.14),
          });
        })
      : splashes(time, 34, 300, 446) +
        many(20, 4, ({ between, next }) => {
          // Each drop starts at its own point in the cycle and repeats five times as time goes
          // from 0 to 1. It spreads outwards, goes up and down by 110, and has faded out when it
          // starts over.
          const own = (next() + time * 5) % 1;
          return disc(
            60 * sway(time, 1) + between(-120, 120) * (1 + own),
            420 - 110 * Math.sin(own * 3.14),
            between(4, 10),
            '#DCE8FF',
            undefined,
            { opacity: 0.9 * (1 - own) },
          );
        }) +
        falling(170, 4, time, { long: 60 }));
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.18, time), 0, mix(0, -20, time)) + edges(0.5);
}

/** The brakes have never worked, and neither of them has said so. */
function bikeRide(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Blossom is the default and gives way to autumn, snow, night or the sea.
  const isPink = !/\b(?:autumn|fall|snow\w*|night|sea|beach)\b/.test(told);
  const isAutumn = /\b(?:autumn|fall|leaves)\b/.test(told);
  const isSea = /\b(?:sea|beach|coast|ocean)\b/.test(told);
  // Autumn is asked first, so a tale with "leaves" but no season still gets autumn colours
  // although isPink is true. The same three colours serve the trees and whatever blows past.
  const leaf = isAutumn
    ? ['#E8843E', '#D8503E', '#F0B84A']
    : isPink
      ? ['#F8B4C8', '#F49AB4', '#FFD0DC']
      : ['#7EB860', '#94C870', '#6AA852'];
  // Five turns of the pedals while time goes from 0 to 1, in radians. The wheels make the same
  // five turns, written as 1800 degrees.
  const pedal = time * 5 * 6.283;
  // How far the road has gone by. The hills use a fifth of it and the road marks 1.2 times as
  // much, which makes near things pass faster than far ones.
  const gone = time * 2400;
  // The small quick bounce is his, and the frame and wheels do not share it. Her hands are aimed
  // at points on his body taken from here, so they bounce along and keep their hold. Those sums
  // repeat his scale of 0.62, which has to change with this one.
  const at: Place = { x: 30, y: 424 + 3 * Math.sin(time * 60), scale: 0.62, isAloft: true };
  const seat: Place = { x: -150, y: 474, scale: 0.58, isAloft: true };
  // Nine spokes 40 degrees apart fill the circle, and the whole wheel turns as one piece.
  const wheel = (x: number) =>
    place(
      disc(0, 0, 96, 'none', undefined, { stroke: '#2A2A3A', strokeWidth: 13 }) +
        times(9, i => place(line('M0 0V-90', '#B8C0CC', 3), { turn: i * 40 })) +
        disc(0, 0, 10, '#5A6478'),
      { x, y: 330, turn: time * 1800 },
    );
  // A foot goes round a circle of radius 62 in his own coordinates. The two calls are given 3.14
  // and 0, half a turn apart, so one foot is up while the other is down. The circle's centre comes
  // out near (55, 347) in the scene, close to the hub of the pedals at (40, 330).
  const foot = (ahead: number): Point => [40 + 62 * Math.cos(pedal + ahead), -124 + 62 * Math.sin(pedal + ahead)];
  // Drawn in scene coordinates, with its ends on the wheel centres at x -170 and 200. Moving a
  // wheel means moving these points too.
  const frame =
    line(
      'M-170 330L-40 150L160 160M-40 150L40 330L160 160M-170 330H40M200 330L150 110L190 96M-52 120H-16',
      '#3E8A9A',
      14,
    ) +
    rect(-80, 104, 84, 20, '#5A3428', 10) +
    rect(-220, 196, 130, 14, '#5A6478', 5) +
    disc(40, 330, 22, '#B8C0CC') +
    fill('M170 110H260L246 190H184Z', '#C89A5E') +
    times(4, i => disc(186 + i * 20, 104, 15, ['#F08AA8', '#FFFFFF', '#F4C83A'][i % 3]!));
  const trees = times(7, i => {
    // Seven trees 420 apart make 2940, which is why that is the number it wraps at: the gap stays
    // even as a tree leaves on the left and comes back on the right. At the start the seventh
    // stands at 1300 - 2520 = -1220. The hills (11 × 260) and the road marks (7 × 430) follow the
    // same rule, so count, spacing and remainder change together.
    const x = 1300 - ((i * 420 + gone) % 2940);
    return place(
      line('M0 420Q-14 200 0 0M0 160Q-60 80 -110 60M0 110Q60 50 100 20', '#6A4450', 40) +
        times(13, k => disc(-170 + ((k * 97) % 350), -190 + ((k * 61) % 260), 96, leaf[k % 3]!)),
      { x, y: -60 },
    );
  });
  // The frame goes over her and under him. Long hair is a separate shape, waving behind her in
  // scene coordinates, and is left out when hers is not long. By the sea, water takes the place of
  // the hills and the trees are dropped.
  const scene =
    sky(['#6AB0E4', '#C4E4F4', '#FFF0E0'], -450, 250) +
    shine(380, -260, 480, '#FFFBE0', 0.8) +
    (isSea
      ? rect(-1300, 60, 2600, 200, '#4E9AC4') +
        times(5, i =>
          rect(-700 + i * 330 + 30 * sway(time, 1, i / 5), 90 + (i % 3) * 40, 230, 8, '#BFE4F4', 4, { opacity: 0.7 }),
        )
      : times(11, i => disc(1300 - ((i * 260 + gone * 0.2) % 2860), 210, 150, i % 2 ? '#9AC88A' : '#A8D498', 120))) +
    (isSea ? '' : trees) +
    rect(-1300, 250, 2600, 1300, '#A8C878') +
    rect(-1300, 360, 2600, 1300, '#D8C8B0') +
    times(7, i => rect(1300 - ((i * 430 + gone * 1.2) % 3010), 440, 170, 12, '#FFFFFF', 5, { opacity: 0.6 })) +
    disc(0, 430, 330, '#120C26', 15, { opacity: 0.28 }) +
    wheel(-170) +
    wheel(200) +
    // She sits behind him, and holds on a little more than she has to.
    place(
      whole(she, {
        isGlad: true,
        nod: -12,
        hips: [0, 0],
        lean: 6,
        swing: -1.5,
        feet: [
          [150, -190 + 14 * sway(time, 4)],
          [130, -170 - 14 * sway(time, 4)],
        ],
        hands: [reach(seat, [at.x + 14, at.y - 0.62 * 640]), reach(seat, [at.x + 22, at.y - 0.62 * 600])],
      }),
      seat,
    ) +
    frame +
    place(
      whole(he, {
        isGlad: true,
        lean: 17,
        hips: [-90, -10],
        feet: [foot(3.14), foot(0)],
        hands: [
          [240, -510],
          [226, -500],
        ],
      }),
      at,
    ) +
    (she.isLong
      ? fill(
          `M-156 -92Q-250 ${-100 + 16 * sway(time, 3)} -330 ${-60 - 20 * sway(time, 3)}Q-270 ${-40 + 14 * sway(time, 3)} -290 ${-10 + 16 * sway(time, 3)}Q-210 10 -150 30Z`,
          she.hair,
        )
      : '') +
    many(50, 9, ({ between, next, pick }, i) => {
      // Petals cross from right to left two or three times, depending on whether their number is
      // even or odd. Both are whole numbers, so at time 1 each is back where it was at time 0.
      const own = (next() + time * (2 + (i % 2))) % 1;
      return place(disc(0, 0, 11, pick(leaf), 6), {
        x: 950 - 1900 * own,
        y: between(-430, 430) + 40 * Math.sin(own * 9 + i),
        turn: 900 * own + i * 40,
      });
    });
  return seen(scene, 1.04, 0, mix(10, 0, time)) + edges(0.35);
}

/** She only wanted to close her eyes for a moment. */
function coversSleeper(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // He is the sleeper only when a male word is followed, within three words, by sleeping.
  // Otherwise she sleeps and he does the covering.
  const isHis = /\b(?:he|boy|man) (?:\w+ ){0,3}(?:sleeps?|asleep|falls? asleep)\b/.test(told);
  const [kind, sleeper] = isHis ? [she, he] : [he, she];
  const isBlanket = /\bblanket\b/.test(told);
  // A blanket has its own colour and denim is blue. Any other jacket takes the colour of the coat
  // of the one who gives it.
  const tone = isBlanket ? '#C86A8A' : /\bdenim\b/.test(told) ? '#5A86B8' : kind.coat;
  // A loop shows the sleeper already covered. The breathing, the letters floating up and the
  // hearts go on.
  const t = stage.isLoop ? 1 : time;
  const [comes, lays, looks] = [done(t, 0, 0.26), done(t, 0.34, 0.66), done(t, 0.7, 0.84)];
  // Added to the back, the head and, as it is laid down, the jacket, so that they rise together.
  // Leave it out of one and that piece would slide against the others.
  const breath = 4 * sway(time, 1);
  const isLibrary = !/\b(?:home|kitchen|office|train|sofa)\b/.test(told);
  // Someone who gives a jacket away no longer has it on, so a pale shirt colour replaces the coat.
  // With a blanket the coat stays.
  const bare: One = { ...kind, coat: isBlanket ? kind.coat : '#E4E0EC' };
  const jacket =
    fill('M-250 20Q-230 -120 -90 -140Q0 -164 90 -140Q230 -120 250 20Q270 130 240 200H-240Q-270 130 -250 20Z', tone) +
    fill('M60 -144Q230 -120 250 20Q270 130 240 200H120Q160 20 60 -144Z', '#120C26', { opacity: 0.18 }) +
    (isBlanket
      ? times(5, i => line(`M${-200 + i * 100} -90V190`, '#FFFFFF', 9, { opacity: 0.3 }))
      : line('M-70 -140Q0 -90 70 -140', '#120C26', 12, { opacity: 0.3 }));
  // The giver is painted before the desk, which hides the lower half of the figure. Then come the
  // sleeper's back, the jacket over it, and the head and near arm on top, so the jacket covers the
  // shoulders and not the face. The sleeper's head is drawn with no coat because the body is
  // already there. The giver's hands move in on the same two steps as the jacket and are gone once
  // it is all but laid.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A2E2E') +
    (isLibrary
      ? shelves(-1048, 9)
      : rect(-420, -380, 330, 330, '#F4E4CC', 6) +
        rect(-400, -360, 290, 290, '#1E2654') +
        disc(-180, -290, 30, '#FFF4D0')) +
    rect(-1300, -1300, 2600, 2600, '#1E1028', 0, { opacity: 0.36 }) +
    shine(330, 20, 620, '#FFD08A', 0.75) +
    // He hardly breathes.
    place(facing(bare, { shut: 0.2, gaze: [0.3, 1], nod: 7 - 3 * lays, isGlad: lays > 0.4 }), {
      x: mix(-640, -150, comes),
      y: -130 + 40 * lays - 10 * Math.abs(Math.sin(comes * 12)),
      scale: 0.98,
    }) +
    rect(-1300, 250, 2600, 1300, '#9A5E3C') +
    rect(-1300, 242, 2600, 18, '#C08458') +
    place(
      rect(-34, -8, 68, 10, '#B8863E', 4) +
        line('M0 -8V-110', '#B8863E', 9) +
        fill('M-84 -100Q-74 -156 0 -158Q74 -156 84 -100Z', '#3E8A5E') +
        rect(-84, -104, 168, 10, '#FFF0B0', 4),
      { x: 420, y: 250, scale: 1.2 },
    ) +
    fill(`M-150 262Q-140 ${80 + breath} 60 ${70 + breath}H200Q360 90 380 262Z`, sleeper.coat) +
    line('M380 262Q300 214 120 250', sleeper.coat, 74) +
    place(jacket, {
      x: mix(mix(-700, -150, comes), 160, lays),
      y: mix(230, 150 + breath, lays) - 120 * Math.sin(lays * 3.14),
      turn: mix(-14, 4, lays),
      scale: mix(0.7, 0.76, lays),
    }) +
    place(facing({ ...sleeper, coat: 'none' }, { shut: 1, isGlad: true }), {
      x: 96,
      y: 120 + breath,
      turn: 58,
      scale: 0.98,
    }) +
    line('M-110 262Q20 200 190 240', sleeper.coat, 74) +
    disc(212, 246, 27, sleeper.skin, 19) +
    (lays < 0.98
      ? [-1, 1]
          .map(side =>
            disc(
              mix(mix(-700, -150, comes), 278, lays) + side * mix(110, 130, lays),
              mix(180, 60, lays) - 120 * Math.sin(lays * 3.14),
              26,
              kind.skin,
              21,
            ),
          )
          .join('')
      : '') +
    place(rect(-100, -22, 200, 22, '#3E7A9A', 4) + rect(-90, -44, 186, 22, '#C8485A', 4), { x: -420, y: 250 }) +
    times(3, i => {
      // Three letters a third of a cycle apart drift up and to the right from the sleeper, twice
      // over as time goes from 0 to 1.
      const own = (time * 2 + i / 3) % 1;
      return place(line('M-13 -13H13L-13 13H13', '#FFFFFF', 7), {
        x: 270 + 60 * own,
        y: 20 - 150 * own,
        scale: 0.5 + own * 0.7 * Math.sin(own * 3.1),
      });
    }) +
    hearts(time, -140, -300, looks);
  return seen(scene, mix(1, 1.16, done(t, 0.2, 0.8)), 0, mix(0, 20, t)) + edges(0.6);
}

/** It was meant for the tree. */
function snowball(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // The second test is needed because the first allows three words in between. "He laughs when she
  // throws" satisfies the first, though the throw is hers; the second catches that and makes her
  // the thrower. She is also the one when the tale does not say.
  const isHis =
    /\b(?:he|boy) (?:\w+ ){0,3}(?:throws?|hits?)\b/.test(told) &&
    !/\b(?:she|girl) (?:\w+ ){0,3}(?:throws?|hits?)\b/.test(told);
  const [thrower, hit] = isHis ? [he, she] : [she, he];
  // Unlike a held pose, a loop here replays the whole throw from the start.
  const t = stage.isLoop ? (time * 1) % 1 : time;
  // Wind up, throw, hit, and a wait before the wiping starts at 0.58. In that pause the snow stays
  // on the face.
  const [winds, throws, lands, wipes] = [
    done(t, 0.04, 0.2),
    done(t, 0.22, 0.28),
    done(t, 0.42, 0.46),
    done(t, 0.58, 0.68),
  ];
  // The flight begins just before the arm has finished and ends just after the hit has started, so
  // the ball is not missing between hand and face.
  const flies = done(t, 0.27, 0.43);
  const first: Place = { x: -250, y: 424, scale: 0.78 };
  const second: Place = { x: 240, y: 424, scale: 0.82, flip: true };
  // The face of the one who is hit, about (191, -298) in the scene. It repeats the place, scale
  // and flip of the second figure, with a minus because that one is mirrored, and must be changed
  // along with it. The flight, the splat and the scattered snow all use it.
  const face: Point = [240 - 0.82 * 60, 424 - 0.82 * 880];
  // In the thrower's own coordinates: back and up to (-190, -900), then forward to (250, -820). At
  // scale 0.78 that ends near (-55, -216) in the scene, close to where the flying ball sets out at
  // (-60, -240).
  const hand: Point = [mix(mix(60, -190, winds), 250, throws), mix(mix(-560, -900, winds), -820, throws)];
  // The ball is drawn in three ways in turn: in the hand, in flight, and as snow on the face that
  // shrinks to a fifth while it is wiped. After the hit the thrower bends over with closed eyes
  // and both hands in front. Hearts are left out when the tale is about children, brothers or
  // sisters.
  const scene =
    groundOf(time, `park snow ${/\bnight\b/.test(told) ? 'night' : ''}`) +
    shine(0, -40, 560, '#FFFFFF', 0.3) +
    [-430, 470]
      .map((x, i) =>
        place(
          disc(0, -50, 90, '#F4F8FD', 80) +
            disc(0, -170, 62, '#F4F8FD', 58) +
            disc(0, -262, 44, '#F4F8FD') +
            fill('M0 -262L46 -252L0 -248Z', '#F08A3A') +
            disc(-14, -276, 5, '#2A2434') +
            disc(14, -276, 5, '#2A2434') +
            line('M-30 -226H30', '#D8404A', 17),
          { x, y: 330, scale: i ? 0.7 : 0.9 },
        ),
      )
      .join('') +
    standing(
      thrower,
      {
        garb: 'casual',
        legs: '#4A5478',
        isGlad: true,
        gape: lands * 0.9,
        lean: -9 * winds * (1 - throws) + 16 * throws * (1 - lands) - 6 * lands,
        feet: [
          [60, 0],
          [-60, 0],
        ],
        hands:
          lands > 0.5
            ? [
                [40, -620],
                [50, -600],
              ]
            : [[120, -700], hand],
        holds: throws < 0.8 ? [undefined, disc(6, -8, 26, '#FFFFFF')] : undefined,
        shut: lands > 0.5 ? 1 : 0,
      },
      first,
    ) +
    standing(
      hit,
      {
        garb: 'casual',
        legs: '#3E4668',
        gape: flies > 0.2 && lands < 1 ? 0.6 : 0.5 * (1 - wipes),
        isGlad: wipes > 0.4,
        shut: lands > 0 && wipes < 0.5 ? 1 : 0,
        lean: -13 * lands * (1 - wipes),
        brow: lands * (1 - wipes) * -1,
        hands:
          wipes > 0
            ? [undefined, [mix(16, 120, Math.sin(wipes * 3.14)), mix(-476, -860, Math.sin(wipes * 3.14))]]
            : undefined,
      },
      second,
    ) +
    (flies > 0 && lands < 0.5
      ? disc(mix(-60, face[0], flies), mix(-240, face[1], flies) - 90 * Math.sin(flies * 3.14), 26, '#FFFFFF')
      : '') +
    (lands > 0
      ? disc(face[0] + 14, face[1], 46 * (1 - 0.8 * wipes), '#FFFFFF', 42 * (1 - 0.8 * wipes)) +
        disc(face[0] + 50, face[1] - 40, 26 * (1 - wipes), '#FFFFFF')
      : '') +
    many(lands > 0 ? 30 : 0, 6, ({ between }) => {
      // One progress value moves all the pieces. They spread out, rise on the sine and drop by 330
      // times the square, so falling wins: a piece thrown up by 100 is 17.5 above its start
      // halfway and 330 below at the end, by which time it is invisible.
      const own = done(t, 0.42, 0.72);
      return disc(
        face[0] + between(-190, 130) * own,
        face[1] - between(-60, 160) * Math.sin(own * 3.14) + 330 * own * own,
        between(5, 17),
        '#FFFFFF',
        undefined,
        { opacity: 1 - own },
      );
    }) +
    hearts(time, 0, -330, wipes * Number(!/\b(?:kids?|children|brothers?|sisters?)\b/.test(told))) +
    flakes(time, 130);
  return seen(scene, mix(1, 1.16, done(t, 0.3, 0.7)), 0, mix(0, -30, t)) + edges(0.4);
}

/**
 * Words for people, clothes and places that the scenes have in common. Each entry below puts them
 * in front of its own.
 */
const LOOK = `${ANYBODY} ${WORN} ${PLACE_WORDS}`;

/**
 * Each entry joins patterns that speak for a scene, patterns that speak against it, the words it
 * can show, and the function that draws it. The patterns are in lower case and do not ignore case,
 * so they fit lower-case text. A drawing function reads the tale again for its details, so a new
 * word in the patterns may need a place there too. The satisfies check holds entries to Tableau
 * while keeping the exact keys in the type.
 */
export const flirts = {
  tuckshair: {
    tells: [
      /\b(?:hair|strand|lock|curl)\b/,
      /\bbehind (?:her|his) ear\b|\bout of (?:her|his) (?:face|eyes)\b|\bfrom (?:her|his) (?:face|eyes)\b/,
    ],
    unless: /\b(?:herself|himself|mother|barber|hairdresser|pencil|cigarette|phone|wind blows|cat)\b/,
    shows: `${LOOK} strand lock curl tuck put brush push move behind ear out from face gently blush look each other close`,
    draw: tucksHair,
  },
  unmaskher: {
    tells: [
      /\bmasks?\b/,
      /\b(?:masquerade|ball|ballroom|danc\w*|prince|princess|palace|king)\b/,
      /\b(?:takes? off|pulls?|removes?|lifts?|off|falls? off|recogni\w*)\b/,
    ],
    unless:
      /\b(?:ninja|gas mask|fox mask|villain|superhero|robber|bank|oxygen|doctor|phantom|horror|killer|white mask|sleeping)\b/,
    shows: `${LOOK} mask masquerade dance take off pull remove lift fall recognise recognize see reveal who really thief guest enemy shock masked midnight`,
    draw: unmasksHer,
  },
  ballsave: {
    tells: [
      /\b(?:ball|basketball|football|volleyball)\b/,
      /\b(?:catch\w*|caught|stops?|blocks?|saves?|protects?)\b/,
      /\b(?:hits?|her (?:face|head)|before|flies|flying|towards? (?:her|him)|almost)\b/,
    ],
    unless:
      /\b(?:goal\w*|keeper|penalty|dog|cat|team|score\w*|ballroom|crystal|dragon|fire|cannon|snow|magic|wrecking|bowling|prom)\b/,
    shows: `${LOOK} basketball football volleyball ball catch stop block save protect hit head before fly toward almost nearly gym court player jersey yard last second hand inch slow motion front just`,
    draw: ballSave,
  },
  wearscrown: {
    tells: [
      /\bcrown\b/,
      /\b(?:her own head|his own head|on (?:her|his) head|tries on|puts on|puts? (?:it|the crown|the \w+ crown|the king'?s crown) on|wears?|wearing)\b/,
      /\b(?:thief|girl|she|rogue|assassin|servant)\b/,
    ],
    unless:
      /\b(?:gives?|he puts|king puts|queen puts|coronation|bishop|flower crown|paper crown|cat|dog|baby|danc\w*|sleep\w*|asleep|frog|lion|old king|wedding|ice king|winter king|a king|the king (?:takes|gives|puts)|prince)\b/,
    shows: `${LOOK} thief rogue assassin servant crown put try wear own head sit throne smirk grin smile steal ice golden king queen down leg cross like`,
    draw: wearsCrown,
  },
  dancesalone: {
    tells: [
      /\bdanc\w*\b/,
      /\b(?:alone|by (?:her|him)self|nobody|no one|loud music|in the rain|barefoot)\b/,
      /\b(?:girl|woman|she|boy|man|he)\b/,
    ],
    unless:
      /\b(?:ballerina|ballet|two|couple|they|together|with (?:a|the|her|his)|king|queen|robot|ghost|cat|dog|skeleton|stage|wedding|grandm\w*|street dancers|subway|breakdanc\w*|knight|ballroom)\b/,
    shows: `${LOOK} dance alone herself himself nobody watch loud music song turn spin jump barefoot puddle happy free laugh headphone wet umbrella`,
    draw: dancesAlone,
  },
  bikeride: {
    tells: [
      /\b(?:bicycle|bike|cycl\w*)\b/,
      /\b(?:two|couple|behind him|on the back|together|holds on|hugs? him|they|boy and (?:a )?girl|girlfriend|her on)\b/,
    ],
    unless:
      /\b(?:motor\w*|race|crash\w*|pull\w*|police|mountain bike|lean\w*|wall|stolen|steals?|falls?|child\w*|kids|dog|et\b|moon|gate|hits?|bmx)\b/,
    shows: `${LOOK} bicycle bike ride cycle two back behind hold sit pedal hug wind blow road coast countryside home after leaf laugh together friend girlfriend boyfriend basket flower`,
    draw: bikeRide,
  },
  coverssleeper: {
    tells: [
      /\b(?:jacket|coat|hoodie|blanket|jumper|sweater)\b/,
      /\b(?:sleep\w*|asleep)\b/,
      /\b(?:puts?|cover\w*|lays?|plac\w*|over|wraps?|gives?)\b/,
    ],
    unless:
      /\b(?:dog|cat|homeless|child\w*|kid|baby|mother|grandm\w*|tent|train|bus|soldier|robot|dragon|bench|street|king|station|car|bear)\b/,
    shows: `${LOOK} jacket coat hoodie blanket jumper sweater sleep asleep fall put cover lay place over wrap shoulder library desk table study book night quietly gently lamp exam head`,
    draw: coversSleeper,
  },
  snowballhit: {
    tells: [/\bsnow ?balls?\b/, /\b(?:throws?|hits?|fight\w*|face|laugh\w*)\b/],
    unless: /\b(?:window|teacher|hat|dog|cat|penguin\w*|army|giant|avalanche|robot|castle|car|yeti|old man|elf)\b/,
    shows: `${LOOK} snowball throw hit fight face laugh snowman fun brother sister kid run back happy`,
    draw: snowball,
  },
} satisfies Record<string, Tableau>;
