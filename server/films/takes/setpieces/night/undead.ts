/*
 * Holds three pictures of the undead among the living: a hug nobody wants, a door pushed the wrong
 * way, and a queue at a bus stop. Each takes clock, words and progress from squareOf, works out
 * poses from them, joins its layers from the back to the front and ends in composed. Words of the
 * story switch details on, such as the sign on the door, the watch or the bus. Some stages run on
 * shares of the film and some on seconds, so a longer film stretches only the former.
 */
import { beam, clipTo } from '../../../../../assets/src/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { signed } from '../adventure/frame';
import { extra, going, loveHeart, passerby, stars } from '../kit';
import { named } from '../props';
import { LOSES, losing } from './limbs';
import { composed, squareOf } from './square';

/** Those who came back from the dead, and only want what everybody wants. */

/** A street with a park behind it, when the lamps go on. */
const dusk = (now: number) =>
  rect(-1400, -1400, 2800, 1700, beam(['#2E3A7A', '#8A6AA8', '#F0A08A', '#FFD8A0'], 0, -800, 0, 240)) +
  disc(240, 90, 76, '#FFF0C0') +
  many(14, 4, ({ between }, i) => {
    // The width is drawn between 120 and 168 while the step is 150, so some houses overlap and
    // others leave a gap for the sky.
    const [x, up, w] = [-980 + i * 150, between(220, 430), between(120, 168)];
    return (
      rect(x, 230 - up, w, up, i % 2 ? '#5A4A82' : '#4A3E72') +
      times(6, n =>
        rect(x + 20 + (n % 2) * 56, 256 - up + Math.floor(n / 2) * 66, 26, 36, '#FFD98A', 3, {
          opacity: between(0, 1) > 0.4 ? 0.85 : 0.12,
        }),
      )
    );
  }) +
  times(12, i => disc(-1000 + i * 180, 220, 110, i % 2 ? '#3A6A5A' : '#2E5A52', 66 + 3 * Math.sin(now + i))) +
  rect(-1400, 226, 2800, 1300, beam(['#8A8098', '#4A4460'], 0, 226, 0, 700)) +
  times(20, i => line(`M${-1400 + i * 148} 228L${-3200 + i * 340} 1400`, '#6A6280', 4, { opacity: 0.6 })) +
  line('M-1400 300H1400M-1400 430H1400M-1400 640H1400', '#6A6280', 4, { opacity: 0.6 });

/**
 * The post ends at 260, which is on the paving, as that begins at 226.
 */
const lamp = (x: number) =>
  rect(x - 8, -330, 16, 590, '#2A2440', 6) +
  fill(`M${x - 34} -330L${x - 24} -400H${x + 24}L${x + 34} -330Z`, '#FFE9A8');

/** "A zombie just wants a hug, and everybody runs away." */
export function spurned(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  // Whoever stretches out their arms. The picture cannot do without them, so by must not be empty.
  const one = scene.by[0]!;
  // Arms, flight and grief follow each other with short rests between: nothing new starts from
  // 0.24 to 0.26 or from 0.56 to 0.64.
  const [opens, flees, sad] = [from(0.08, 0.24), from(0.26, 0.56), from(0.64, 0.76)];
  // Things and animals are no part of the crowd, and neither is the one it runs from.
  const named = [...scene.to, ...scene.others].filter(each => each.isPerson && each !== one);
  // Places are handed out in this order, so the first two people named stand on the left and the
  // next two on the right. From index 4 on they stand higher up at 236, which is further away.
  const crowd = [-392, -262, 250, 372, -330, 318].map((x, i) => {
    const each = named[i] ?? passerby(i + 1);
    const way = x < 0 ? -1 : 1;
    // Delays of 0, 0.22 and 0.44 keep them from leaving all at once. Clamping holds the early ones
    // at their goal, 620 further out, while the last catch up.
    const own = Math.max(0, Math.min(1, flees * 1.5 - (i % 3) * 0.22));
    const y = i > 3 ? 236 : 268 + (i % 2) * 22;
    // Before their turn they face the middle and lean back as the arms open; afterwards they face
    // outwards, the way they run. Hence the two opposite rules for flip.
    return own > 0
      ? going(each, { x: x + way * 620 * own, y, flip: way < 0, scale: 0.96 }, now * 620 + i * 90, true, {
          face: 'scream',
          arms: [
            [120 + 20 * Math.sin(now * 15 + i), 160],
            [-120 + 20 * Math.sin(now * 15 + i), -160],
          ],
        }).drawing
      : each.draw({
          x,
          y,
          flip: x > 0,
          scale: 0.96,
          pose: { face: opens > 0.5 ? 'shocked' : 'calm', gaze: 0.9, lean: -7 * opens },
        });
  });
  // A person has a fixed scale. Anything else takes the smallest of three limits, so neither
  // height nor width outgrows the middle of the picture.
  const size = one.isPerson ? 1.24 : Math.min(3, 520 / one.tall, 560 / one.wide);
  const [x, y] = [0, 356];
  // The height as drawn. Arms, bubble and heart are measured by it, so they fit figures of any
  // size.
  const tall = one.tall * size;
  const step = Math.sin(now * 2.6);
  // Wide open, and then they hang down again.
  const arm = (side: number): Point => [
    x + side * mix(mix(60, 214, opens), 74, sad),
    y - tall * mix(mix(0.42, 0.8 + 0.03 * step, opens), 0.4, sad),
  ];
  // The swaying is multiplied by what is left of the joy, so it comes to rest as sad reaches 1.
  // Hands are passed only for a person.
  const person = one.act({
    x: x + 12 * step * (1 - sad),
    y,
    scale: size,
    hands: one.isPerson ? [arm(1), arm(-1)] : undefined,
    pose: {
      face: sad > 0.4 ? 'crying' : flees > 0.7 ? 'worry' : 'glad',
      gaze: sad > 0.3 ? 0.15 : 0.5 * Math.sin(now * 1.5),
      nod: mix(2 * step, 15, sad),
      lean: mix(3 * step, 5, sad),
    },
  });
  // A product of two stages: the first lets the bubble grow, the second takes it back. Below 0.02
  // it is not drawn at all.
  const wish = opens * (1 - from(0.56, 0.66));
  const bubble =
    wish > 0.02
      ? place(
          fill(
            'M-112 -70Q-112 -128 0 -128Q112 -128 112 -70Q112 -14 0 -14Q-20 -14 -34 -16L-70 22L-62 -24Q-112 -38 -112 -70Z',
            '#FFFFFF',
          ) + loveHeart(0, { x: 0, y: -62, scale: 1.7 + 0.16 * Math.sin(now * 6) }),
          { x: x + 140, y: y - tall - 10, scale: wish },
        )
      : '';
  // Two halves, the right one shifted by 8 and turned by 14, leave the crack between them.
  const broken = sad
    ? place(
        fill('M0 14C-34 -10 -18 -36 0 -18L-7 -6L5 2Z', '#8A4A6A') +
          place(fill('M0 14C34 -10 18 -36 0 -18L-7 -6L5 2Z', '#8A4A6A'), { x: 8, y: 2, turn: 14 }),
        { x: x + 6, y: y - tall - 50 + 8 * Math.sin(now * 2), scale: 2.2 * sad },
      )
    : '';
  // What those have left who were in a hurry.
  const left =
    flees > 0.3
      ? place(fill('M-34 0Q-30 -26 0 -26T34 0Z', '#3A2E5A') + rect(-50, -4, 100, 9, '#3A2E5A', 4), {
          x: -250,
          y: 372,
          turn: -8,
        }) +
        place(rect(-40, -50, 80, 50, '#B8543E', 8) + line('M-20 -50Q0 -80 20 -50', '#7A3428', 7), {
          x: 268,
          y: 396,
          turn: 12,
        })
      : '';
  // The camera comes nearer by up to 16 percent as the sadness grows, towards the same point that
  // at names.
  return composed(
    square,
    dusk(now) + lamp(-430) + lamp(436) + crowd.join('') + left + person.drawing + bubble + broken,
    {
      push: 0.04,
      near: 1 + 0.16 * sad,
      at: [0, 60],
      up: 20,
      glow: shine(-430, -360, 260, '#FFE2A0', 0.5) + shine(436, -360, 260, '#FFE2A0', 0.5),
    },
  );
}

/** "A zombie tries to open a door that says pull." */
export function mistaken(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from, frame } = square;
  const one = scene.by[0]!;
  // The sign reads PULL unless the story has the word push and does not say that the sign reads
  // pull. "A door that says push" gives PUSH; "they push a door that says pull" stays with PULL.
  const says = /\bpush\b/i.test(told) && !/\bsays? pull|marked pull|sign pull/i.test(told) ? 'PUSH' : 'PULL';
  const size = one.isPerson ? 1.2 : Math.min(3, 440 / one.tall);
  // The edges of the door. Wall, window, sign and hands are all measured from these, so the door
  // can be moved here alone; the place of the one who pushes is set apart from it.
  const [left, right, top, low] = [40, 330, -310, 320];
  // With both hands, with the shoulder, with a run, and then with the forehead.
  const phase = now < 1.5 ? 0 : now < 3.1 ? 1 : 2;
  const push = Math.abs(Math.sin(now * 4.2));
  // The distance from the door, from 1 far away to 0 against it. Two runs of 0.8 seconds fill the
  // second phase exactly, so the door is hit at 1.9 and at 2.7 seconds.
  const run = phase === 1 ? Math.abs(Math.cos(((now - 1.5) / 0.8) * Math.PI)) : 0;
  // True for about 0.08 seconds around each blow. Door, stars and camera all react to it.
  const hits = phase === 1 && run < 0.16;
  const tired = from(0.64, 0.7);
  // At the second phase the run decides, from -330 up to -30. With the hands it is a rocking
  // between -110 and -128, and at the end hardly any movement.
  const x = phase === 1 ? mix(-30, -330, run) : phase === 2 ? mix(-60, -64, tired) : -110 - 18 * push;
  // Sideways only, and 0 in the last phase, when the forehead does not move the door.
  const shake = (phase === 0 ? 3 * push : hits ? 9 : 0) * Math.sin(now * 60);
  const tall = one.tall * size;
  // The runs need going for the legs. The sine is negative in the second half of each run, so the
  // figure turns round on the way back, but not while it is still close to the door.
  const person =
    phase === 1
      ? going(
          one,
          { x, y: 350, scale: size, flip: run > 0.2 && Math.sin(((now - 1.5) / 0.8) * Math.PI * 2) < 0 },
          now * 500,
          true,
          { face: 'squeeze', lean: 20 },
        ).drawing
      : one.draw({
          x,
          y: 350,
          scale: size,
          hands: one.isPerson
            ? phase === 0
              ? [
                  [left + 6, 350 - tall * 0.66],
                  [left + 4, 350 - tall * 0.54],
                ]
              : [[left + 6, 350 - tall * 0.5], undefined]
            : undefined,
          pose: {
            lean: phase === 0 ? 18 + 7 * push : 17,
            face: phase === 0 ? 'squeeze' : 'sorrow',
            gaze: 0.95,
            nod: phase === 2 ? 16 + 7 * Math.abs(Math.sin(now * 3.4)) : 0,
            legs:
              phase === 0
                ? [
                    [-30 - 5 * push, -12],
                    [30, 6],
                  ]
                : undefined,
          },
        });
  const glass = beam(['#8AC4DC', '#D8F0F4'], left, top, right, low);
  // All parts of the door are moved by the shake as one. The pane with the guest gets the same
  // shift later, or she would slip out of her window.
  const door = place(
    rect(left, top, right - left, low - top, '#C8503E', 8) +
      rect(left + 34, top + 34, right - left - 68, 200, glass, 6) +
      fill(`M${left + 50} ${top + 220}L${left + 170} ${top + 44}h40L${left + 90} ${top + 220}Z`, '#FFFFFF', {
        opacity: 0.4,
      }) +
      rect(left + 34, top + 258, right - left - 68, 96, '#FFF6DC', 8) +
      signed(says, (left + right) / 2, top + 306, 62, '#B8342A') +
      rect(left + 18, top + 380, 16, 130, '#F0C860', 8),
    { x: shake },
  );
  const wall =
    rect(-1400, -1400, 2800, 1740, beam(['#E8B878', '#D89A64'], 0, -700, 0, 320)) +
    many(44, 6, ({ between }) => rect(between(-900, 900), between(-900, 250), 84, 34, '#C4824E', 4, { opacity: 0.6 })) +
    rect(left - 26, top - 30, right - left + 52, low - top + 30, '#7A3A30') +
    fill(`M${left - 130} ${top - 56}H${right + 110}L${right + 150} ${top + 24}H${left - 170}Z`, '#3E8A8A') +
    times(5, i => fill(`M${left - 130 + i * 106} ${top - 56}h53l8 80h-61Z`, '#F4EFE0')) +
    rect(-1400, 318, 2800, 1200, beam(['#A8988E', '#6A5E66'], 0, 318, 0, 800)) +
    line('M-1400 470H1400', '#8A7C7C', 5);
  // Somebody has been inside all the time.
  const guest = from(0.3, 0.4);
  // Drawn at 0, 0 and placed afterwards, so that she can slide in from beyond the right edge, from
  // 390 to 211.
  const looks = guest
    ? place(
        extra('an old woman').draw({
          x: 0,
          y: 0,
          scale: 0.84,
          isAloft: true,
          flip: true,
          pose: { face: phase === 2 ? 'laugh' : 'puzzled', gaze: 0.9, nod: 4 * Math.sin(now * 8) },
        }),
        {
          x: mix(right + 60, (left + right) / 2 + 26, guest),
          y: top + 440,
        },
      )
    : '';
  // Cuts the guest off at the window, which is 222 by 200 from 74, -276; otherwise she would be
  // seen in front of the door and the wall. With no guest there is no empty group either.
  const pane = looks ? `<g clip-path="${clipOf(left + 34, top + 34, right - left - 68, 200)}">${looks}</g>` : '';
  // Stars show at each blow, and then in the last phase until tired has reached 1.
  return composed(
    square,
    wall +
      door +
      place(pane, { x: shake }) +
      person +
      (hits || (phase === 2 && tired < 1) ? stars(now, 0, 350 - tall - 10) : ''),
    {
      push: 0.06,
      at: [60, 0],
      up: frame.isTall ? 20 : 0,
      shake: hits ? 8 : 0,
    },
  );
}
/**
 * Makes a closed rectangle for clipping, in whole numbers. It stands below the function that uses
 * it, which works because it is called only once the module has loaded.
 */
const clipOf = (x: number, y: number, w: number, h: number) =>
  clipTo(`M${Math.round(x)} ${Math.round(y)}h${Math.round(w)}v${Math.round(h)}h${-Math.round(w)}Z`);

/** "Zombies wait politely for the bus." */
export function queueing(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from, frame } = square;
  // Five at most fit in front of the shelter; whoever comes after them is not drawn.
  const few = scene.by.slice(0, 5);
  const isMany = few.length > 1;
  const all: readonly Player[] = few;
  // Stays 0 in any story that does not match LOSES.
  const falls = LOSES.test(told) ? from(0.56, 0.7) : 0;
  // A story that matches LOSES brings the watch along, even when it does not mention one.
  const watch = /\b(?:watch|time|late)\b/i.test(told) || falls > 0 || LOSES.test(told);
  const comes = from(0.62, 0.9);
  const size = isMany ? 1.02 : 1.2;
  // The gap between neighbours, narrowed once they would need more than 640: four still get 150,
  // five get 128.
  const room = isMany ? Math.min(150, 640 / all.length) : 0;
  // The arm goes up between 0.26 and 0.36 and down again in the last tenth.
  const checks = watch ? from(0.26, 0.36) * (1 - from(0.9, 1)) : 0;
  // Takes a queue of two or more and the word bus. In a story that matches LOSES, falls leaves 0
  // at 0.56, before the bus would set off at 0.62, so it never comes.
  const bus = /\bbus\b/i.test(told) && !falls && isMany ? named('bus') : undefined;
  const people = all.map((one, i) => {
    // The first one stands at the right, nearest to the sign, as the gap counts backwards: three
    // of them stand at 120, -30 and -180.
    const x = (i - (all.length - 1) / 2) * -room - (isMany ? 30 : 50);
    const y = 330 + (i % 2) * 8;
    const isFirst = i === 0;
    const step = Math.sin(now * 1.7 + i * 1.4);
    const tall = one.tall * size;
    // In the coordinates of the picture, as the hand is led there and the dial is painted on the
    // same spot.
    const wrist: Point = [x + 52, y - tall * 0.64];
    // Only the first one looks at the watch or is surprised; the others sway, each with a phase of
    // their own.
    const put = {
      x,
      y,
      scale: one.isPerson ? size : Math.min(2.4, 380 / one.tall),
      hands: one.isPerson && isFirst && checks > 0.2 ? ([falls ? wrist : wrist, undefined] as const) : undefined,
      pose: {
        face: isFirst && falls > 0.2 ? ('surprise' as const) : i % 3 === 1 ? ('bored' as const) : ('calm' as const),
        gaze: isFirst && checks > 0.3 ? 0.4 : 0.85,
        nod: isFirst && (checks > 0.3 || falls) ? 15 + 6 * falls : 3 * step,
        lean: 2.4 * step,
      },
    };
    // Waits until checks is above 0.3, while the hand is led there from 0.2 on, so the watch does
    // not appear before the arm. It goes as soon as anything falls.
    const dial =
      isFirst && checks > 0.3 && falls <= 0
        ? disc(wrist[0], wrist[1], 22, '#E0B04A') +
          disc(wrist[0], wrist[1], 16, '#FFFDF4') +
          line(`M${wrist[0]} ${wrist[1]}v-11M${wrist[0]} ${wrist[1]}l8 4`, '#2A2C38', 4)
        : '';
    // Just the first one can lose something, so only that one goes through losing. The dial is
    // added after the figure and lies on top of the wrist.
    return (isFirst ? losing(one, put, falls) : one.draw(put)) + dial;
  });
  const sky =
    rect(-1400, -1400, 2800, 1700, beam(['#101A44', '#2E4A7A', '#5A9A8A'], 0, -800, 0, 240)) +
    starlight(70, 0, { time: scene.time, top: -800, wide: 900 }) +
    disc(-210, -300, 96, '#F4F0D0') +
    disc(-240, -320, 16, '#DCD6B0') +
    disc(-180, -270, 24, '#DCD6B0');
  // Hills, gravestones and road overlap from the back to the front; the ground at 232 covers the
  // feet of the hills and stones, which end at 236 and 238.
  const land =
    times(9, i =>
      fill(`M${-1000 + i * 240} 236L${-900 + i * 240} ${30 + (i % 3) * 30}L${-800 + i * 240} 236Z`, '#1E3A4A'),
    ) +
    times(9, i =>
      place(
        fill('M-24 0V-52Q-24 -78 0 -78Q24 -78 24 -52V0Z', '#4A6A7A') + line('M0 -62V-30M-11 -50H11', '#2E4A5A', 5),
        { x: -760 + i * 190, y: 238, turn: (i % 3) * 5 - 5 },
      ),
    ) +
    rect(-1400, 232, 2800, 1300, beam(['#4A5A6A', '#262E42'], 0, 232, 0, 700)) +
    rect(-1400, 396, 2800, 16, '#8A98A4') +
    rect(-1400, 412, 2800, 1200, '#2A3040') +
    times(9, i => rect(-1100 + i * 260, 500, 130, 14, '#E8E4C8'));
  const shelter =
    rect(-300, -96, 12, 350, '#5A6E82') +
    rect(250, -96, 12, 350, '#5A6E82') +
    rect(-294, -70, 550, 250, '#9AD0E0', 0, { opacity: 0.22 }) +
    fill('M-330 -130H300L280 -92H-310Z', '#C8503E') +
    rect(-250, 160, 300, 18, '#8A5A3A', 6) +
    rect(346, -210, 14, 500, '#8A98A4', 6) +
    disc(353, -240, 62, '#F4B83E') +
    rect(316, -268, 74, 50, '#2A3450', 10) +
    rect(324, -260, 58, 22, '#BFE4F4', 4) +
    disc(332, -214, 8, '#2A3450') +
    disc(374, -214, 8, '#2A3450');
  const bats = times(4, i => {
    // They cross from -500 to 600 in ten seconds and start again at the left. The 260 between them
    // keeps them apart.
    const [bx, by] = [-500 + ((now * 110 + i * 260) % 1100), -470 + i * 46 + 20 * Math.sin(now * 2 + i)];
    // Moves only the tips and upper edges of the wings, up and down by 16, while the body keeps
    // its place.
    const flap = 16 * Math.sin(now * 15 + i);
    return fill(
      `M${bx} ${by}Q${bx - 20} ${by - 14 - flap} ${bx - 46} ${by - flap}Q${bx - 24} ${by + 4} ${bx} ${by + 12}Q${bx + 24} ${by + 4} ${bx + 46} ${by - flap}Q${bx + 20} ${by - 14 - flap} ${bx} ${by}Z`,
      '#141A34',
    );
  });
  // It drives in from far left and is scaled to a height of 520. In a tall film it stops further
  // to the right, as less is seen at the sides.
  const arrives = bus
    ? bus.draw({ x: mix(-1500, frame.isTall ? -250 : -360, comes), y: 640, scale: 520 / bus.tall, isAloft: true })
    : '';
  // The queue is painted from its end, so the first one, with the watch, covers those behind. The
  // copy keeps people in order, since reverse changes an array in place. The bus comes last and
  // passes in front of everybody.
  return composed(square, sky + bats + land + shelter + [...people].reverse().join('') + arrives, {
    push: 0.06,
    near: 1 + 0.16 * falls,
    at: [-40, 120],
    up: 20,
    glow: shine(-20, -60, 420, '#BFE8D8', 0.28) + shine(-210, -300, 260, '#F4F0D0', 0.35),
  });
}
