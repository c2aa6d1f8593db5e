/*
 * Draws four outdoor scenes of unease: a swing that halts by itself, a scarecrow that turns its
 * head, a walker with a lantern and a many-legged thing behind, and a hand that rises from a
 * grave. Each reads its clock and progress from squareOf, works out the moving parts, and joins
 * its layers from far to near for composed. Drifting mist is shared by three of them. Much of the
 * effect rests on order, both in time, where one change waits for another, and in drawing, where
 * trees or soil must cover what lies behind.
 */
import { beam } from '../../../../../assets/src/lib/svg';
import { held } from '../../holding';
import { disc, fill, flock, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { haze } from '../adventure/frame';
import { composed, squareOf } from './square';

/** Outside, where something moves by itself, or moves behind somebody. */

const mist = (now: number, y: number, tone: string, opacity: number, seed = 4) =>
  many(9, seed, ({ between }, i) => {
    // Adding 1500 before the remainder and taking it off after lets a patch that leaves at 1500
    // come back at -1500. It also keeps the sum above 0 while now is not negative, which matters
    // because % keeps the sign in JavaScript.
    const x = ((between(-1400, 1400) + now * between(20, 54) + 1500) % 3000) - 1500;
    return haze(x, y + between(-50, 50) + 10 * Math.sin(now + i), between(260, 460), between(70, 130), tone, opacity);
  });

/** "An empty swing moves in the fog, and then it stops." */
export function unswung(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const { time } = scene;
  // Only these words bring the sudden halt. Without them the swing goes on to the end, its reach
  // shrinking by no more than a tenth.
  const stops = /\b(?:stops?|still|stands still|halts?)\b/i.test(square.told);
  // From one moment to the next, as if a hand had held it.
  const isStill = stops && time > 0.6;
  const swing = isStill ? 0 : 34 * Math.sin(now * 2.9) * (1 - 0.1 * time);
  // A quick shiver after the halt, at most 1.6 degrees, which is gone at about 0.67. At time 0.63
  // its reach is down to 0.93 degrees.
  const tremble = isStill ? 1.6 * Math.sin(now * 40) * Math.max(0, 1 - (time - 0.6) * 14) : 0;
  // The chains start at the group's origin, which lies on the crossbar, so turning the group
  // swings the seat from where it hangs.
  const seat = place(
    line('M-62 0V520M62 0V520', '#C8CCD8', 7) +
      times(13, i => disc(-62, 20 + i * 40, 5, '#8A90A4', 9) + disc(62, 20 + i * 40, 5, '#8A90A4', 9)) +
      rect(-84, 512, 168, 24, '#B8443E', 8) +
      rect(-84, 512, 168, 9, '#E0685A', 4),
    { x: 0, y: -330, turn: swing + tremble },
  );
  const other = place(line('M-50 0V520M50 0V520', '#9AA0B4', 6) + rect(-70, 512, 140, 20, '#6A5A6E', 8), {
    x: 290,
    y: -330,
    turn: 0.6 * Math.sin(now),
  });
  const frame =
    line('M-330 -330H470', '#4E5A78', 26) +
    line('M-320 -330L-420 320M-320 -330L-250 300M460 -330L400 300M460 -330L560 320', '#4E5A78', 20) +
    line('M-330 -336H470', '#7A88A8', 7);
  // Branches are set as shares of the trunk's height and widened by size, so a far row is the same
  // tree made smaller.
  const trees = (y: number, tone: string, seed: number, size: number) =>
    many(11, seed, ({ between }, i) => {
      const x = -1100 + i * 220 + between(-50, 50);
      const up = between(420, 640) * size;
      return line(
        `M${x} ${y}V${y - up}M${x} ${y - up * 0.5}L${x - 90 * size} ${y - up * 0.9}M${x} ${y - up * 0.4}L${x + 100 * size} ${y - up * 0.84}M${x} ${y - up * 0.7}L${x + 56 * size} ${y - up * 1.04}`,
        tone,
        15 * size,
      );
    });
  // Mist lies between the rows of trees, and the nearer layers get a faster clock, which gives
  // depth. The seat's shadow has a minus because a positive turn carries the seat to the left: at
  // 34 degrees it lies near x -235.
  return composed(
    square,
    rect(-1400, -1400, 2800, 1800, beam(['#5E6E8E', '#9AA8BC', '#C8D0D8'], 0, -800, 0, 260)) +
      disc(-230, -290, 70, '#F0F2EC', undefined, { opacity: 0.6 }) +
      trees(200, '#8A98AE', 5, 0.8) +
      mist(now, 130, '#C8D0DA', 0.5) +
      trees(250, '#66748E', 8, 1) +
      mist(now * 1.3, 210, '#C8D0DA', 0.45, 9) +
      rect(-1400, 250, 2800, 1300, beam(['#7A8A8E', '#3E4E58'], 0, 250, 0, 700)) +
      disc(0, 330, 210, '#4A5A62', 26, { opacity: 0.7 }) +
      other +
      frame +
      seat +
      disc(Math.sin((swing * Math.PI) / 180) * -420, 330, 96, '#2E3A46', 12, { opacity: 0.5 }) +
      mist(now * 1.8, 350, '#D4DAE0', 0.3, 12) +
      mist(now * 2.2, -160, '#D4DAE0', 0.1, 14),
    { push: 0.05, near: 1 + 0.22 * from(0.6, 0.95), at: [0, 150], up: 20 },
  );
}

/** "A scarecrow slowly turns his head to look at us." */
export function strawman(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  // This is a share of the turn and not an angle: -1 looks away and 0 looks straight out. The eyes
  // wait for it, as wakes starts at 0.62, after the turn ends at 0.6.
  const turn = mix(-1, 0, from(0.26, 0.6));
  const wakes = from(0.62, 0.7);
  // Places a feature on a round head: the sine gives its x and the cosine its visible width, with
  // 0 for the far side. At turn -1 the left eye has angle -1.92 and width 0, while the right one
  // sits near x -51 at under half width.
  const round = (at: number) => {
    const a = at + turn * 1.5;
    return [58 * Math.sin(a), Math.max(0, Math.cos(a))] as const;
  };
  const [lx, lw] = round(-0.42);
  const [rx, rw] = round(0.42);
  const [mx, mw] = round(0);
  // Features of width 0.1 or less are left out, here and for the mouth, so nothing is drawn as a
  // sliver at the rim. At turn -1 the mouth's width is 0.07, so the face starts without one.
  const eye = (x: number, w: number) =>
    w <= 0.1
      ? ''
      : fill(`M${x - 17 * w} -10L${x} -28L${x + 17 * w} -10L${x} 4Z`, '#1A1018') +
        disc(x, -11, 8 * w * wakes, '#FFB03A', 9 * wakes);
  const head = place(
    fill('M-64 0Q-72 -84 0 -88Q72 -84 64 0Q58 66 22 76H-22Q-58 66 -64 0Z', '#D8B078') +
      fill('M10 -88Q72 -84 64 0Q58 66 22 76H4Q40 20 10 -88Z', '#B08A54') +
      eye(lx, lw) +
      eye(rx, rw) +
      (mw > 0.1
        ? line(`M${mx - 36 * mw} 34Q${mx} ${42 + 12 * wakes} ${mx + 36 * mw} 34`, '#3A2418', 6) +
          times(5, i => line(`M${mx + (i - 2) * 15 * mw} 28v${18 + 4 * wakes}`, '#3A2418', 4))
        : '') +
      line('M-30 74H30', '#8A5A2E', 13) +
      times(7, i => line(`M${-24 + i * 8} 78l${(i - 3) * 5} 26`, '#F0C860', 6)) +
      fill('M-112 -50Q0 -92 112 -50Q60 -30 0 -36T-112 -50Z', '#4A3428') +
      fill('M-62 -62Q-56 -160 6 -172Q52 -150 62 -62Q0 -84 -62 -62Z', '#5E4232') +
      line('M-60 -70Q0 -92 60 -70', '#A8443E', 11),
    { x: 0, y: -196, turn: 6 * turn + 2 * Math.sin(now * 1.3), scale: 1.16 },
  );
  // The index shifts the phase, so the corners of the coat and the strands of straw do not all
  // move as one.
  const blow = (i: number) => 14 * Math.sin(now * 2 + i * 0.7);
  // Side is -1 or 1 and mirrors the whole arm, straw included, while the colour differs to show
  // which side is in shade.
  const sleeve = (side: number) =>
    fill(`M${side * 60} -110L${side * 300} -96L${side * 296} -30L${side * 70} -20Z`, side < 0 ? '#3A5A7E' : '#2E4A6A') +
    times(7, i => line(`M${side * 296} ${-90 + i * 9}l${side * 44} ${(i - 3) * 9 + blow(i) * 0.3}`, '#F0C860', 7));
  const body =
    rect(-13, -120, 26, 620, '#5A3A26') +
    rect(-330, -78, 660, 20, '#5A3A26', 6) +
    sleeve(-1) +
    sleeve(1) +
    fill(`M-96 -116H96L${120 + blow(0)} 190L70 168L40 196L0 172L-40 198L-74 170L${-118 + blow(1)} 192Z`, '#44688E') +
    fill(`M20 -116H96L${120 + blow(0)} 190L70 168L44 194Z`, '#33547A') +
    rect(-44, -20, 54, 54, '#C8504A', 3) +
    line('M-96 92H104', '#C89A4A', 13);
  // Subtracting x inside the sine makes the gust travel to the right through the field. Stalks
  // lean between -2 and 50 times size, so they nearly always bend the same way.
  const wheat = (y: number, tone: string, ear: string, seed: number, size: number) =>
    many(64, seed, ({ between }, i) => {
      const x = -960 + i * 30 + between(-10, 10);
      const up = between(170, 240) * size;
      const lean = (24 + 26 * Math.sin(now * 2.2 - x * 0.006)) * size;
      return (
        line(`M${x} ${y + 200}Q${x} ${y - up * 0.5} ${x + lean} ${y - up}`, tone, 6 * size) +
        disc(x + lean, y - up - 12, 8 * size, ear, 26 * size)
      );
    });
  // The shape perched on the arm is dropped as soon as wakes leaves 0, shortly after the flock's
  // stretch begins at 0.6. The two eye glows lie outside the head's group, so they repeat its
  // scale of 1.16 and its height by hand. Moving or resizing the head means changing them as well.
  return composed(
    square,
    rect(-1400, -1400, 2800, 1800, beam(['#1E1E4A', '#6A3A6E', '#E8744A', '#FFC870'], 0, -800, 0, 200)) +
      disc(230, 90, 92, '#FFE8A8') +
      many(6, 5, ({ between }) =>
        disc(between(-800, 800) + now * 14, between(-500, -160), between(160, 300), '#8A4A6E', between(14, 30), {
          opacity: 0.6,
        }),
      ) +
      fill('M-1400 170Q-600 90 0 150T1400 130V900H-1400Z', '#6E4A3E') +
      wheat(200, '#A8763A', '#C8964A', 3, 0.7) +
      place(body + head, { x: 0, y: 10 }) +
      flock(12, 7, from(0.6, 0.95), { x: 60, y: -150, size: 1.6, far: 800 }) +
      (wakes > 0
        ? ''
        : place(fill('M-34 0Q-20 -34 14 -34L34 -44L26 -24Q20 4 -10 6L-46 14Z', '#16121E'), {
            x: 250,
            y: -92 + 3 * Math.sin(now * 4),
          })) +
      wheat(330, '#C8903E', '#F0C058', 6, 1) +
      wheat(470, '#8A5E2E', '#B8823E', 9, 1.3),
    {
      push: 0.04,
      near: 1 + 0.42 * from(0.56, 0.86),
      at: [0, -150],
      up: 30,
      glow:
        shine(230, 90, 460, '#FFC070', 0.4) +
        [lx, rx].map(x => shine(x * 1.16, -198, 70, '#FF9A2E', 0.8 * wakes)).join(''),
    },
  );
}

/**
 * It hangs from its own origin, so it can be placed straight at a hand and swing from there.
 */
const paperLantern =
  line('M0 0V26', '#2A1A1E', 5) +
  rect(-24, 24, 48, 12, '#3A1A1E', 4) +
  fill('M-26 36Q-64 74 -26 116H26Q64 74 26 36Z', '#E8302E') +
  fill('M-10 36Q-24 74 -10 116H10Q24 74 10 36Z', '#FF8A5A') +
  rect(-24, 114, 48, 11, '#3A1A1E', 4) +
  line('M0 126V150', '#E8B04A', 5);

/** "A girl with a red lantern in a dark forest, and something moves between the trees behind her." */
export function stalked(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  // This decides more than a colour. A red lantern is drawn here and hung on the hand afterwards,
  // any other is given to the actor to hold, and the beast's eyes take whichever colour contrasts
  // with it.
  const isRed = /\bred\b/i.test(told);
  const tone = isRed ? '#FF5A3A' : '#FFB85A';
  const comes = from(0.2, 0.74);
  // The eyes open while the beast is still coming, and now and then, when the sine passes 0.97,
  // they narrow to a tenth as a blink.
  const opens = from(0.56, 0.64) * (Math.sin(now * 2.3) > 0.97 ? 0.1 : 1);
  // The walker notices only after the eyes are fully open at 0.64. Walking, bobbing and the
  // glances about all give way to this value.
  const hears = from(0.7, 0.76);
  // Roots and branches are measured in w, half the trunk's width, so a thicker tree grows in
  // proportion. The roots spread to 2.6 times w at the height given by low.
  const trunk = (x: number, w: number, colour: string, low: number) =>
    fill(
      `M${x - w} -1400L${x - w * 0.9} ${low - 60}Q${x - w * 1.5} ${low} ${x - w * 2.6} ${low + 16}H${x + w * 2.6}Q${x + w * 1.5} ${low} ${x + w * 0.9} ${low - 60}L${x + w} -1400Z`,
      colour,
    ) +
    line(
      `M${x} ${-330}Q${x + w * 3} ${-400} ${x + w * 6} ${-520}M${x} -190Q${x - w * 3} -260 ${x - w * 5} -350`,
      colour,
      w * 0.6,
    );
  // Trees are spread evenly from -900 to 900 before each is nudged, 150 apart for 13 of them and
  // 300 for 7. A count of 1 would divide by zero.
  const row = (count: number, seed: number, w: number, colour: string, low: number) =>
    many(count, seed, ({ between }, i) =>
      trunk(-900 + (i * 1800) / (count - 1) + between(-40, 40), w * between(0.8, 1.2), colour, low),
    );
  // A body that is higher than the trees let one see, and far too many legs.
  const bx = mix(430, 130, comes);
  // Five legs to a side, each further out than the last, with phases 1.9 apart so that they never
  // step together.
  const legs = times(10, i => {
    const side = i % 2 ? 1 : -1;
    const nth = Math.floor(i / 2);
    const step = Math.sin(now * 3.4 + i * 1.9);
    const knee: Point = [bx + side * (120 + nth * 46), -330 - nth * 16 + 16 * step];
    // A foot leaves the ground only while step is positive, by up to 50, and otherwise stays at y
    // 236 as it slides.
    const foot: Point = [bx + side * (170 + nth * 84) + 30 * step, 236 - Math.max(0, step) * 50];
    return line(`M${bx + side * 50} -210L${knee[0]} ${knee[1]}L${foot[0]} ${foot[1]}`, '#0A0C1A', 20 - nth);
  });
  const eyes = times(8, i => {
    // Two rows of four, with the outer eyes raised more than the inner ones. The sixth, i = 5,
    // lies at bx - 22 and y -204.5.
    const [ex, ey] = [bx - 66 + (i % 4) * 44, -236 + Math.floor(i / 4) * 36 + Math.abs((i % 4) - 1.5) * -9];
    return disc(ex, ey, 12 - (i % 3) * 2, isRed ? '#FFE08A' : '#FF5A3A', (12 - (i % 3) * 2) * opens);
  });
  const beast = legs + disc(bx, -210, 130, '#0A0C1A', 96) + disc(bx + 90, -262, 140, '#0A0C1A', 116) + eyes;
  // A person's scale grows as one.high shrinks, but no further than 1.04 / 0.72, about 1.44.
  // Anyone else is fitted to a height of 330 and enlarged at most three times.
  const size = one.isPerson ? 1.04 / Math.max(0.72, one.high) : Math.min(3, 330 / one.tall);
  const tall = one.tall * size;
  const x = -150 + 26 * Math.sin(now * 0.4);
  const y = 376;
  const step = now * 1.5;
  // Half the drawn height above the feet, so the hand's target suits a small walker as well as a
  // tall one.
  const lantern: Point = [x + 104, y - tall * 0.5];
  // The result gives the drawing and also far, the point where the red lantern hangs and the glow
  // is centred. The walker must therefore be made before the layers are joined.
  const girl = one.act({
    x,
    y: y - 4 * Math.abs(Math.sin(step * 3.1)) * (1 - hears),
    scale: size,
    holds: one.isPerson && !isRed ? [{ ...held({ name: 'lantern' }, { size: 1.5 }), turn: 0 }, undefined] : undefined,
    hands: one.isPerson ? [lantern, undefined] : undefined,
    pose: {
      face: hears > 0.3 ? 'fear' : 'worry',
      gaze: hears > 0.3 ? 0.95 : 0.7 * Math.sin(now * 1.6),
      lean: -5 * hears,
      wind: 0.2,
      wave: now,
      legs:
        hears > 0.2
          ? undefined
          : [
              [9 * Math.sin(step * 3.1), 0],
              [-9 * Math.sin(step * 3.1), -8],
            ],
    },
  });
  // The beast stands between the thin far trees and the thicker near ones, so trunks pass in front
  // of it. The lantern's wide light comes before the walker, who stays clear against it, and the
  // two big trunks and the grass come last as a frame.
  return composed(
    square,
    rect(-1400, -1400, 2800, 1700, beam(['#080C22', '#1A2A4E', '#3A5A6E'], 0, -800, 0, 240)) +
      starlight(40, -300, { time: scene.time, top: -800, wide: 800 }) +
      row(13, 4, 17, '#2A4460', 190) +
      rect(-1400, 190, 2800, 1300, '#22384E') +
      mist(now, 190, '#5A7A8E', 0.24) +
      (comes > 0 ? beast : '') +
      row(7, 9, 36, '#142238', 262) +
      rect(-1400, 258, 2800, 1300, beam(['#182A3C', '#0A1020'], 0, 258, 0, 700)) +
      mist(now * 1.4, 280, '#4A6A7E', 0.16, 8) +
      shine(lantern[0], lantern[1] + 60, 480, isRed ? '#C83A2A' : '#C8802E', 0.6) +
      girl.drawing +
      (isRed ? place(paperLantern, { x: girl.far[0], y: girl.far[1], turn: 5 * Math.sin(now * 2.4) }) : '') +
      trunk(-560, 66, '#060A16', 560) +
      trunk(560, 74, '#060A16', 580) +
      times(12, i =>
        fill(
          `M${-620 + i * 110} 620Q${-600 + i * 110 + 10 * Math.sin(now + i)} ${470 + (i % 3) * 30} ${-570 + i * 110} 620Z`,
          '#060A16',
        ),
      ),
    {
      push: 0.05,
      near: 1 + 0.1 * from(0.6, 0.9),
      at: [0, 0],
      up: 10,
      glow:
        shine(girl.far[0], girl.far[1] + 70, 330, tone, 0.7 + 0.08 * Math.sin(now * 11)) +
        shine(bx, -220, 200, isRed ? '#FFE08A' : '#FF5A3A', 0.3 * opens),
    },
  );
}

/** "A hand comes out of a grave, and finds that somebody has left it a cup of tea." */
export function exhumed(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  // Without such a word there is no saucer, cup or heart, and the hand only waves and clenches.
  const isTea = /\b(?:tea|coffee|cup|mug|cocoa)\b/i.test(told);
  const [rises, gropes, finds, lifts] = [from(0.06, 0.26), from(0.26, 0.5), from(0.5, 0.58), from(0.6, 0.76)];
  // The search grows while the hand gropes and is taken back to 0 as it finds the cup, so the
  // sweeping has ended before the grip is complete.
  const search = gropes * (1 - finds);
  const cupAt: Point = [200, 262];
  // The inner mixes give the place while searching and the place with the cup, and finds leads
  // from one to the other. So x sweeps between -160 and 60, settles at 148 beside the cup, and
  // goes to 10 as it lifts, while y goes from 330 up to 60, pats down by as much as 120, then
  // passes 222 and ends near -60.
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
  const grip = isTea ? finds : 0.5 + 0.5 * Math.sin(now * 5);
  const turn = isTea ? mix(20 * Math.sin(now * 3.4) * search, mix(40, 8, lifts), finds) : 10 * Math.sin(now * 2.2);
  const skin = '#8AB88A';
  const fingers = times(4, i => {
    // Closing the grip draws the fingers together and bends them all one way. Open, they fan from
    // -34 to 26 degrees, and closed, they lie between about 30 and 48.
    const a = ((-34 + i * 20) * (1 - grip * 0.7) * Math.PI) / 180 + grip * 0.7;
    const long = 74 - Math.abs(i - 1.4) * 9;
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
          // Steam is clear at both ends of its climb, so a new wisp starts without a jump.
          const own = (now * 0.5 + i / 3) % 1;
          return line(`M${-18 + i * 18} ${-84 - 90 * own}q14 -16 0 -32t0 -32`, '#FFFFFF', 7, {
            opacity: 0.7 * Math.sin(own * Math.PI),
          });
        }),
      { x, y, turn: tilt, scale: 1.3 },
    );
  const arm =
    line(`M-60 396Q${-70 + hx * 0.2} ${(396 + hy) / 2} ${hx} ${hy + 26}`, '#4A4A5E', 74, { strokeLinecap: 'butt' }) +
    line(`M${hx - 3} ${hy + 70}L${hx} ${hy + 6}`, skin, 48) +
    place(
      fill('M-40 -4Q-46 -70 -34 -76H38Q48 -60 38 -4Q20 14 -20 12Z', skin) +
        fingers +
        line(`M34 -22Q${64 - 14 * grip} -38 ${66 - 20 * grip} ${-70 - 8 * grip}`, skin, 21),
      { x: hx, y: hy, turn },
    );
  const stone =
    fill('M-150 230V-150Q-150 -290 0 -296Q150 -290 150 -150V230Z', '#7A8AA0') +
    fill('M40 -290Q150 -280 150 -150V230H96V-150Q96 -262 40 -290Z', '#5E6C84') +
    line('M-62 -170H40M-74 -110H52M-50 -50H28', '#4A566E', 12) +
    times(6, i => disc(-140 + i * 15, 210 + (i % 2) * 14, 30, '#3E6A4E', 18));
  const ground = fill('M-1400 250Q-500 206 0 232T1400 230V1500H-1400Z', beam(['#2E5A4E', '#142A32'], 0, 220, 0, 700));
  // Clods hop only while the arm is still rising, and the height of the hop grows with rises.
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
  // This nearer heap is drawn over the arm and hides its lower end, so the arm seems to come out
  // of the earth.
  const front =
    fill('M-250 372Q-170 338 -60 346T160 366Q60 420 -60 410T-250 372Z', '#463228') +
    many(14, 9, ({ between }) => disc(between(-200, 110), between(356, 392), between(9, 18), '#5A4236'));
  // Nothing appears until the lift is half done, and from there the scale grows from 0 to 2.4.
  const heart =
    isTea && lifts > 0.5
      ? place(fill('M0 14C-34 -10 -18 -36 0 -18C18 -36 34 -10 0 14Z', '#FF5A78'), {
          x: hx + 10,
          y: hy - 250 - 8 * Math.sin(now * 3),
          scale: 2.4 * (lifts - 0.5) * 2,
        })
      : '';
  // Once finds passes 0.9 the cup belongs to the hand and takes its position from it. The layers
  // below use the same condition twice, once to leave the cup on its saucer and once to draw it in
  // front of the arm. All three must agree, or there would be two cups or none.
  const [cx, cy] = lifts > 0 || finds > 0.9 ? [hx + 62, hy + 8] : cupAt;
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
