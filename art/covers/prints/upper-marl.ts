/*
 * Draws a potato singing on stage in a ruff and red robe, with a blindfold that can fly off and an
 * audience that throws flowers. The singer is built from the movement amounts in layers: face,
 * blindfold, flung scraps, then clothes. The cover function adds the curtain lines, music notes
 * and audience around it. Several word lists lead to the same amount, so the blindfold can be
 * moved through the potato, the blindfold itself or an unnamed person. Steady motion such as
 * quivering and swaying comes from `seconds`.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  busy,
  drawFlungPieces,
  notes,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { box, circle, smooth } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { drawSvgLine, fill, group, path, place, wrapInSvg } from '../../lib/svg';

export const [GREEN, SKIN, SHADE, WHITE, INK, RED] = ['#0F6B5C', '#E0B06A', '#C08C48', '#FFF9EC', '#17131A', '#C8372E'];

const POTATO = smooth([
  [496, 150],
  [690, 196],
  [790, 380],
  [764, 600],
  [786, 800],
  [700, 1000],
  [500, 1060],
  [306, 1004],
  [214, 810],
  [240, 590],
  [206, 390],
  [306, 204],
]);

/**
 * 13 scallops, each 2 * half / 13 wide, lead exactly from the left end to the right end. The shape
 * then closes along a narrower top edge 90 higher up.
 */
const ruff = (y: number, half: number, deep: number, colour: string) => {
  const folds = 13;
  let d = `M${500 - half} ${y}`;
  for (let i = 0; i < folds; i++) d += `q${half / folds} ${deep} ${(2 * half) / folds} 0`;
  return `${fill(`${d}L${500 + half * 0.8} ${y - 90}H${500 - half * 0.8}Z`, colour)}`;
};

/**
 * The strips are 62 wide but start 49 apart, so they overlap and leave no gaps. The remainder by 7
 * scatters their tops between y 170 and 374 without random numbers.
 */
const FRIES = Array.from({ length: 11 }, (_, i) => {
  const [x, y] = [232 + i * 49, 170 + ((i * 5) % 7) * 34];
  return fill(box(x, y, 62, 1000, 10), i % 2 ? '#FFD35A' : '#F2B838') + fill(box(x + 44, y + 8, 12, 980, 4), '#D99A28');
}).join('');

function eaten(drawing: string, bite: number): string {
  // Bites appear whole, one at a time, when `bite` passes 0.15, 0.35, 0.55 and 0.75. Their radius
  // grows from 130 to 166.
  const bites = [0, 1, 2, 3]
    .filter(i => bite > 0.15 + i * 0.2)
    .map(i => circle([720, 280, 660, 420][i]!, [240, 300, 420, 180][i]!, 130 + 12 * i));
  // White areas of a mask show the drawing and black ones hide it. The white rectangle reaches far
  // past the page so that parts flung outside the face are not cut off.
  return bites.length
    ? group(
        { mask: path('M-900 -900H1900V2600H-900Z', { fill: '#FFFFFF' }) + path(bites.join(''), { fill: '#000000' }) },
        drawing,
      )
    : drawing;
}

/**
 * The right eye alone closes for a wink, and it switches to a curved line once `wink` passes 0.7.
 * `down` lowers the pupils by up to 26 and lifts the brows.
 */
const eyes = (down: number, wink: number) =>
  [390, 610]
    .map(
      x =>
        (wink > 0.7 && x > 500
          ? drawSvgLine(`M${x - 56} 480Q${x} 440 ${x + 56} 480`, 15, INK)
          : fill(circle(x, 472, 62, 68), WHITE) +
            fill(circle(x, 480 + 26 * down, 28, 34), INK) +
            fill(circle(x + 10, 468 + 26 * down, 9), WHITE)) +
        drawSvgLine(`M${x - 74} 400Q${x} ${366 - 14 * down} ${x + 74} 400`, 15, '#8A5A28'),
    )
    .join('');

export const drawSingingPotato = (now: MovementProgress = {}) => {
  const { sing = 0, note = 0, off = 0, wink = 0, fries = 0, bow = 0, hush = 0, cry = 0, dance = 0, seconds = 0 } = now;
  // The number is fixed so that the spots keep their places when the cover is drawn again for the
  // next moment.
  const random = createDrawingRandom(19);
  const spots = Array.from({ length: 15 }, () => {
    const [x, y] = [random.between(270, 730), random.between(220, 1000)];
    return `M${x - 16} ${y}q16 ${random.between(10, 18)} 32 0`;
  });
  const [long, dancing] = [busy(note), busy(dance)];
  const quiver = Math.sin(seconds * 38) * long;
  // While singing at full strength this swings between 0.04 and 0.28, making the mouth taller and
  // narrower in quick pulses.
  const phrase = sing * (0.16 + 0.12 * Math.sin(seconds * 17));
  const fried = progressOfMovementStage(fries, 0.3, 0.6);
  const mouth = group(
    {},
    fill(circle(500, 778, 104, 132), INK),
    group(
      { clip: circle(500, 778, 104, 132) },
      fill(circle(500, 896 - 10 * quiver, 84, 64), RED),
      fill('M420 640H580V682H420Z', WHITE),
    ),
  );
  // Either silence or a bow shuts the mouth during its first 0.4. The open mouth is flattened
  // towards zero height, then replaced by a line when this reaches exactly 1.
  const closed = progressOfMovementStage(Math.max(hush, bow), 0, 0.4);
  const low = arc(bow);
  // The potato turns into chips partway through `fries`, inside the 0.3 to 0.6 stage, as the
  // scraps begin to fly. Eyes are drawn only once the blindfold starts to move or a wink begins,
  // since it covers them until then.
  const head = group(
    {},
    fried > 0.5 ? FRIES : fill(POTATO, SKIN),
    fried <= 0.5 &&
      group(
        { clip: POTATO },
        path('M620 120C760 300 700 560 720 760C730 900 640 1000 480 1090L900 1100V100Z', {
          fill: SHADE,
          opacity: 0.55,
        }),
        drawSvgLine(spots.join(''), 10, '#A87436'),
      ),
    (off > 0 || wink > 0) && eyes(low, wink),
    closed === 1
      ? drawSvgLine('M420 770Q500 830 580 770', 18, INK)
      : transformAroundPoint(mouth, [500, 720], {
          wide: 1 - 0.3 * closed + 0.12 * long - phrase * 0.4,
          tall: (1 - closed) * (1 + phrase - 0.3 * sing + 0.24 * long + 0.03 * quiver),
        }),
    cry > 0 &&
      [380, 620]
        .map((x, i) => {
          // The two tears are half a cycle apart, and each slides down 420 in 1.25 seconds before
          // starting again.
          const part = (seconds * 0.8 + i / 2) % 1;
          return path(`M${x} ${530 + 420 * part}q-34 58 0 74q34 -16 0 -74Z`, {
            fill: '#7AC8F2',
            opacity: progressOfMovementStage(cry, 0, 0.2),
          });
        })
        .join(''),
  );
  // Squared progress makes the blindfold start slowly and leave fast: at 0.5 it has moved 225 of
  // its 900 sideways. A wink lifts it by up to 190 to show the eye, and that lift fades as it
  // comes off.
  const blindfold = transformAroundPoint(
    place(fill('M-330 -66H330V66H-330Z', INK), { x: 500, y: 472, turn: -3 }),
    [500, 472],
    {
      x: 900 * off ** 2,
      y: -70 * arc(off) - 760 * off ** 2 - 190 * wink * (1 - off),
      turn: 260 * off ** 1.5,
    },
  );
  const nod = {
    x: 5 * quiver + 40 * dancing * Math.sin(seconds * 5),
    y: 210 * low - 26 * long - 50 * dancing * Math.abs(Math.sin(seconds * 5)),
    turn: -4 * sing * Math.sin(seconds * 2.6) - 3 * long + 7 * dancing * Math.sin(seconds * 5),
    wide: 1 + 0.1 * low,
    tall: 1 - 0.2 * low + 0.05 * long,
  };
  // The bites cut through the face and blindfold together but leave the clothes whole. The robe is
  // drawn after the head, so it hides the head's lower edge, and it has its own gentler movement
  // anchored at the page bottom.
  return group(
    {},
    transformAroundPoint(eaten(head + blindfold, now.bite ?? 0), [500, 1040], {
      ...nod,
      wide: nod.wide * (1 + 0.14 * Math.sin(seconds * 30) * arc(fries * 1.6)),
    }),
    drawFlungPieces([500, 600], progressOfMovementStage(fries, 0.4, 1), {
      colours: ['#FFD35A', WHITE, SHADE],
      far: 800,
      count: 34,
      size: 22,
    }),
    transformAroundPoint(
      ruff(1120, 420, 76, '#D9D2C2') +
        ruff(1070, 400, 76, WHITE) +
        fill('M150 1150C300 1076 700 1076 850 1150C930 1280 980 1460 1010 1667H-10C20 1460 70 1280 150 1150Z', RED) +
        drawSvgLine('M330 1220C300 1380 290 1520 290 1667M670 1220C700 1380 710 1520 710 1667', 12, '#A42A24') +
        fill('M500 1130L440 1200L500 1270L560 1200Z', WHITE),
      [500, 1667],
      { y: 60 * low, wide: 1 + 0.02 * (long + phrase), turn: 2 * dancing * Math.sin(seconds * 5) },
    ),
  );
};

const flower = (colour: string) =>
  drawSvgLine('M0 0C10 50 6 90 -8 140', 9, '#2F8A4A') +
  [0, 1, 2, 3, 4].map(i => fill(circle(Math.cos(i * 1.257) * 28, Math.sin(i * 1.257) * 28, 25), colour)).join('') +
  fill(circle(0, 0, 16), '#FFD23F');

const audience = (thrown: number, seconds: number) => {
  const flowers = Array.from({ length: 14 }, (_, i) => {
    // Two flowers share each of seven start times, from 0.1 to 0.52. The last pair lands at 0.97,
    // just before the movement ends.
    const part = progressOfMovementStage(thrown, 0.1 + (i % 7) * 0.07, 0.55 + (i % 7) * 0.07);
    // Multiplying and taking remainders scatters the start and landing points but gives the same
    // ones on every redraw.
    const [from, to] = [((i * 331) % 1000) + 0, 120 + ((i * 211) % 760)];
    return part
      ? place(flower(['#FF8FB4', '#FFFFFF', '#FF5A5A', '#C88AF2'][i % 4]!), {
          x: from + (to - from) * part,
          y: 1420 - 300 * part - (700 + (i % 3) * 130) * arc(part) + (i % 4) * 30 * part,
          turn: 60 * (i % 5) + 500 * part,
        })
      : '';
  });
  // The heads rise from 300 below during the first fifth of the throwing, then bob, each out of
  // step with the next.
  const heads = Array.from({ length: 7 }, (_, i) => {
    const [x, y] = [
      i * 165,
      1330 - 36 * Math.abs(Math.sin(seconds * 6 + i)) + 300 * (1 - progressOfMovementStage(thrown, 0, 0.2)),
    ];
    return fill(
      `${circle(x, y, 62, 72)}M${x - 110} ${y + 400}V${y + 130}Q${x} ${y + 30} ${x + 110} ${y + 130}V${y + 400}Z`,
      '#082E28',
    );
  });
  return flowers.join('') + heads.join('');
};

/**
 * The first argument is not used. The notes follow whichever is stronger, singing or a held note,
 * and the audience is left out while `thrown` is 0.
 */
export const drawUpperMarlCover = (_ = 0, now: MovementProgress = {}) =>
  wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', GREEN),
    [250, 310, 370, 430, 490]
      .map(y => drawSvgLine(`M-20 ${y}C260 ${y - 60} 700 ${y + 70} 1020 ${y}`, 6, '#2C8A78'))
      .join(''),
    ...[
      [96, 330],
      [874, 452],
      [940, 300],
    ].map(([x, y]) =>
      group({}, fill(circle(x!, y!, 27, 20), WHITE), drawSvgLine(`M${x! + 24} ${y! - 4}V${y! - 130}`, 9, WHITE)),
    ),
    notes(500, 760, now.seconds ?? 0, WHITE, Math.max(now.sing ?? 0, busy(now.note ?? 0))),
    markMovablePart('potato singer witness hero face mouth head voice eye', drawSingingPotato(now), {
      keeps: { sing: 'sing talk speak perform say sound', wink: 'wink blink peek' },
      does: {
        bite: 'eat bite bitten munch nibbl',
        bow: 'bow nod curts thank',
        fries: 'fri chip peel slic cut cook mash',
        off: 'tak remov los see look wak open',
        note: 'hold hit high long scream shout yell belt note roar',
        hush: 'clos shut stop silent quiet swallow sleep',
        cry: 'cry cri weep sob',
        dance: 'danc jump hop sway',
      },
    }),
    markMovablePart('blindfold band mask strip bar', '', { does: { off: 'fl fall com slip drop off burst rip tear' } }),
    markMovablePart('someone somebody', '', {
      does: { bite: 'eat bite munch', off: 'tak remov pull', thrown: 'throw clap' },
    }),
    markMovablePart('audience crowd people fan public flower rose everybody', '', {
      does: { thrown: 'go wild danc jump scream throw toss clap cheer applau fl rain fall com' },
    }),
    now.thrown ? audience(now.thrown, now.seconds ?? 0) : '',
  );
