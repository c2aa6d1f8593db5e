/*
 * Builds a 1000 by 1667 cover in which a huge sleeping face carries a street of houses on its brow
 * and lies under a patchwork blanket. The movement amounts are first combined into shared values
 * for the eyes, breath, head and blanket, and the shapes are then painted from back to front.
 * Houses, face and milkman all take the same head offset, so they travel together. Parts marked
 * with an empty drawing add no shape and only tie further words to movements that are drawn
 * elsewhere.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  drawSnores,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { box, brushStrokePath, circle, smooth } from '../../lib/path';
import { fill, gradientFillBetween, group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';
import { drawMilkmanCover } from './milkman';
import { drawGreetingSleeper, drawSleeperEye, HIDE, MILK, NIGHT } from './sleeper';

const [DEEP, LIT] = ['#7A1F4A', '#FFC94A'];

/**
 * Height of the brow at a given x, a parabola with its top at the middle: x 500 gives 470, x 56
 * gives about 604 and the page edges give 640.
 */
const crown = (x: number) => 470 + ((x - 500) / 500) ** 2 * 170;

/**
 * Drawn around a ground point at 0,0, with the walls running 50 below it. The face is painted
 * after the houses and hides those feet. Sleep is a dark pane faded in over the lit window.
 */
function house(i: number, asleep = 0): string {
  // Spreads the wall heights between 130 and 169 without randomness: house 0 gets 130, house 1
  // gets 167, house 2 gets 164.
  const tall = 130 + ((i * 37) % 40);
  const dark = i % 2 ? '#1E0C30' : '#3A0C2A';
  return (
    fill(`M22 ${-tall - 30}V${-tall - 84}H44V${-tall - 10}Z`, dark) +
    fill(`M-62 50V${-tall}L0 ${-tall - 66}L62 ${-tall}V50Z`, dark) +
    fill(`M-26 ${-tall + 16}H26V${-tall + 78}H-26Z`, LIT) +
    (asleep > 0 ? path(`M-26 ${-tall + 16}H26V${-tall + 78}H-26Z`, { fill: '#2A1440', opacity: asleep }) : '') +
    fill('M-18 50V-42H18V50Z', '#8A2A5A')
  );
}

const word = (marks: string) =>
  fill(circle(0, 0, 62, 43), MILK) +
  fill('M-26 24L-34 78L14 34Z', MILK) +
  path(marks, { fill: 'none', stroke: NIGHT, strokeWidth: 10, strokeLinecap: 'round' });

/**
 * The bubble swells to one and a half times its width as done rises, then vanishes at exactly 1,
 * which reads as a pop.
 */
const said = (drawing: string, at: readonly [number, number], done: number) =>
  transformAroundPoint(drawing, at, { wide: 1 + 0.5 * done, opacity: done < 1 ? 1 : 0 });

const fields = () =>
  Array.from({ length: 48 }, (_, i) => {
    const [column, row] = [i % 6, Math.floor(i / 6)];
    // Odd rows shift 70 to the left so the seams don't line up. Patch 7 is column 1 of row 1 and
    // lands at x 70, y 1308.
    const [x, y] = [column * 180 - 40 - (row % 2) * 70, 1180 + row * 128];
    return place(
      fill(box(0, 0, 180, 128), ['#2E5A5A', '#4A2A6A', '#3A6E5E', '#5E2E66', '#28485E'][(i * 3 + row) % 5]!) +
        path('M10 10H170M10 10V118', {
          fill: 'none',
          stroke: MILK,
          strokeWidth: 4,
          strokeDasharray: '14 13',
          opacity: 0.4,
        }),
      { x, y, turn: -2 },
    );
  }).join('');

/**
 * Four rounded bars around x. The callback gets the finger's index, so each finger can lift with
 * its own delay.
 */
const fingers = (x: number, tap: (i: number) => number) =>
  [-75, -25, 25, 75].map((dx, i) => fill(box(x + dx - 23, 1122 - tap(i), 46, 112, 23), HIDE)).join('');
/**
 * The first argument is ignored; the clock comes from now.seconds. With no movement given, each
 * amount falls back to 0 and the cover is a still picture.
 */
export const drawMilkRoundCover = (_ = 0, now: MovementProgress = {}) => {
  const { wake = 0, doze = 0, shut = 0, breathe = 0, sneeze = 0, yawn = 0, talk = 0, smile = 0, seconds = 0 } = now;
  const {
    pop = 0,
    flick = 0,
    set = 0,
    rise = 0,
    hide = 0,
    slip = 0,
    look = 0,
    shake = 0,
    greet = 0,
    drum = 0,
    night = 0,
    hop = 0,
    fly = 0,
    puff = 0,
  } = now;
  // The blast of the sneeze: it builds from 0.42 to 0.5, holds fully until 0.6 and has died away
  // by 0.9.
  const blown = progressOfMovementStage(sneeze, 0.42, 0.5) * (1 - progressOfMovementStage(sneeze, 0.6, 0.9));
  // Looking around also opens the eyes, within the first quarter of the movement, so the gaze has
  // something to show in a sleeper. Doze closes them again whichever of the two opened them.
  const up = Math.max(wake, progressOfMovementStage(look, 0, 0.25)) * (1 - doze);
  // Shut works both ways. On open eyes it closes them, so up 1 and shut 1 give 0; on a sleeper the
  // same movement opens them to 0.8, which keeps a blink visible. A sleeper's eyes also part
  // slightly ahead of a sneeze and close once the blast begins.
  const open =
    up > 0
      ? up * (1 - shut) * (1 - arc(yawn))
      : Math.max(0.8 * shut, blown > 0 ? 0 : 0.3 * arc(progressOfMovementStage(sneeze, 0.1, 0.45)));
  const gaze = look * Math.sin(seconds * 2.6);
  // The breath drawn in before the blast. It overlaps the start of blown by a little, so the head
  // goes from rising to dropping without a pause.
  const gasp = arc(progressOfMovementStage(sneeze, 0, 0.44));
  const chat = talk * Math.abs(Math.sin(seconds * 9));
  // One offset for all that rests on the head. Negative y is upwards, so rise, gasp, breathe and
  // yawn lift it while the blast pushes it down.
  const head = {
    x: 18 * shake * Math.sin(seconds * 9),
    y: -150 * rise - 26 * gasp + 44 * blown - 14 * breathe - 40 * arc(yawn),
    turn: 3 * shake * Math.sin(seconds * 9),
  };
  // The larger of breathe and puff counts, so the two don't add up; with the blast the moustache
  // reaches at most 1.42 times its size.
  const whiskers = 1 + 0.12 * Math.max(breathe, puff) + 0.3 * blown;
  // The blanket is drawn down to y 2300 because hide and breathe together lift it by 606. Its
  // lower edge is then at 1694, still below the page end at 1667.
  const cover = { y: -560 * hide + 420 * slip - 46 * breathe };
  const row = [56, 184, 312, 440, 568, 696, 824, 952].map((x, i) => {
    // The remainders stagger the throw so the street doesn't move as one block: house 5 flies up
    // from 0.48 to 0.89 of the sneeze.
    const thrown = arc(progressOfMovementStage(sneeze, 0.42 + (i % 3) * 0.03, 0.85 + (i % 4) * 0.04));
    // The negative half of the sine is cut off, so a house stands on the ground between jumps
    // instead of sinking into the brow.
    const jump = Math.max(0, Math.sin(seconds * 8 + i * 1.9)) * hop;
    // Multiplying by 5 modulo 8 gives the eight houses eight different places in the take-off
    // order: 0, 5, 2, 7, 4, 1, 6, 3. The last one leaves at 0.49 and is done at 0.99, inside the
    // movement. Nightfall instead runs from left to right, 0.11 apart.
    return transformAroundPoint(
      place(
        house(
          i,
          Math.max(
            progressOfMovementStage(night, i * 0.11, i * 0.11 + 0.16),
            flick * Math.max(0, Math.sin(seconds * 5 + i * 2.3)),
          ),
        ),
        { x, y: crown(x), turn: (x - 500) * 0.04 },
      ),
      [x, crown(x)],
      {
        y:
          -190 * thrown -
          70 * jump -
          900 * progressOfMovementStage(fly, ((i * 5) % 8) * 0.07, 0.5 + ((i * 5) % 8) * 0.07) ** 1.5,
        turn: (i % 2 ? 24 : -20) * Math.max(thrown, fly),
      },
    );
  });
  // Argument order is paint order: the face covers the feet of the houses, the blanket covers the
  // chin, and the hands lie on the blanket. The milkman takes the head's shift but not its tilt.
  // Once greet passes 0.02 the right-hand fingers are left out, because the greeting arm is drawn
  // on that side. The hands follow the blanket when it is pulled up, but stay where they are as
  // soon as slip begins.
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', radialGradientFill(['#8A2F78', '#4E1A5C', NIGHT], 500, 420, 760)),
    markMovablePart(
      'moon',
      transformAroundPoint(fill('M850 78A66 66 0 1 1 776 176A60 60 0 0 0 850 78Z', MILK), [800, 130], { y: 560 * set }),
      {
        does: { set: 'set sink down go mov' },
      },
    ),
    markMovablePart(
      'house street town village home roof building neighbour everybody everyone',
      transformAroundPoint(row.join(''), [500, 900], head),
      {
        does: {
          night: 'asleep sleep dark off out',
          fly: 'fly fli flew',
          hop: 'jump hop danc shak trembl bounc wak mov wobbl wiggl',
        },
      },
    ),
    markMovablePart('window light lamp', '', {
      does: { flick: 'on switch flicker blink light flash', night: 'dark off out dim' },
    }),
    markMovablePart('zzz snore snoring', '', { keeps: { breathe: 'com fly ris out float' } }),
    markMovablePart(
      'bubble word speech',
      said(place(word('M-26 0H26'), { x: 150, y: 250 }), [150, 250], progressOfMovementStage(pop, 0.1, 0.3)) +
        said(
          place(word('M-32 0H-4M14 0H32'), { x: 372, y: 150, scale: 1.1 }),
          [372, 150],
          progressOfMovementStage(pop, 0.35, 0.55),
        ) +
        said(place(word('M-26 0H26'), { x: 610, y: 176 }), [610, 176], progressOfMovementStage(pop, 0.6, 0.8)),
      { does: { pop: 'pop burst vanish disappear' } },
    ),
    markMovablePart(
      'giant hero man face head monster creature sleeper guy person grandpa troll',
      transformAroundPoint(
        fill(`${circle(10, 800, 96, 130)}${circle(990, 800, 96, 130)}`, DEEP) +
          fill(
            smooth([
              [-20, 700],
              [110, 540],
              [300, 482],
              [500, 468],
              [700, 482],
              [890, 540],
              [1020, 700],
              [980, 1040],
              [760, 1290],
              [500, 1350],
              [240, 1290],
              [20, 1040],
            ]),
            gradientFillBetween([HIDE, '#C87092', DEEP], 0, 470, 0, 1300),
          ) +
          drawSleeperEye(272, 1, open, gaze) +
          drawSleeperEye(728, -1, open, gaze) +
          transformAroundPoint(
            fill(circle(500, 822, 92, 70), '#EDA6B4') + fill(circle(474, 796, 34, 18), '#F9CCD0'),
            [500, 822],
            {
              wide: 1 + 0.1 * gasp + 0.06 * breathe,
            },
          ) +
          fill(`${circle(150, 880 - 20 * smile, 96, 62)}${circle(850, 880 - 20 * smile, 96, 62)}`, '#E0708C') +
          transformAroundPoint(
            fill(
              brushStrokePath([
                [180, 586, 6],
                [270, 552, 26],
                [370, 572, 6],
              ]) +
                brushStrokePath([
                  [820, 586, 6],
                  [730, 552, 26],
                  [630, 572, 6],
                ]),
              '#8E3A66',
            ),
            [500, 570],
            { y: -34 * Math.max(wake * (1 - doze), gasp, arc(yawn)) },
          ) +
          transformAroundPoint(
            fill(
              'M500 916C420 880 300 890 236 990C300 972 330 1010 380 1004C430 998 450 970 500 984C550 970 570 998 620 1004C670 1010 700 972 764 990C700 890 580 880 500 916Z',
              MILK,
            ),
            [500, 930],
            { wide: whiskers, tall: whiskers, y: -12 * smile, turn: 4 * puff * Math.sin(seconds * 12) },
          ) +
          fill(
            smile > 0
              ? `M${424 - 50 * smile} ${1050 - 26 * smile}Q500 ${1050 + 14 * smile} ${576 + 50 * smile} ${1050 - 26 * smile}Q500 ${1098 + 60 * smile} ${424 - 50 * smile} ${1050 - 26 * smile}Z`
              : circle(
                  500,
                  1054 + 18 * Math.max(breathe, arc(yawn)),
                  76 + 26 * blown - 22 * chat + 24 * arc(yawn),
                  44 + 14 * breathe + 40 * Math.max(gasp, blown) - 26 * chat + 74 * arc(yawn),
                ),
            NIGHT,
          ),
        [500, 900],
        head,
      ),
      {
        does: {
          doze: 'asleep back lie lies lay',
          yawn: 'yawn',
          greet: 'wav greet',
          look: 'look glanc watch',
          wake: 'wak woke open awak aliv stare',
          sneeze: 'sneez cough hiccup',
          hide: 'hid cover pull under',
          rise: 'stand sit get gets stood ris up lift',
          smile: 'smil grin laugh happ',
        },
        keeps: {
          breathe: 'snor breath sleep dream rest',
          shut: 'blink wink',
          talk: 'talk swallow speak say sing mumbl murmur mutter eat chew kiss scream shout',

          shake: 'shak nod turn mov danc roll',
        },
      },
    ),
    markMovablePart('eye lid', '', {
      does: { doze: 'clos shut', wake: 'open wak look star wide' },
      keeps: { shut: 'blink wink', look: 'mov roll glanc' },
    }),
    markMovablePart('mouth lip', '', {
      does: { yawn: 'yawn', smile: 'smil grin' },
      keeps: { talk: 'open mov talk speak say clos sing chew lick smack' },
    }),
    markMovablePart('moustache mustache whisker beard nose', '', {
      keeps: { puff: 'mov wiggl twitch blow wav shak flutter curl danc' },
    }),
    now.cross ? transformAroundPoint(drawMilkmanCover(seconds, now.cross), [500, 900], { ...head, turn: 0 }) : '',
    markMovablePart('milkman milk cart deliverer dairyman', '', {
      does: { cross: 'walk cross go push com deliver bring pass run tiptoe sneak arriv mov rid driv make pull climb' },
    }),
    drawFlungPieces([500, 1060], progressOfMovementStage(sneeze, 0.46, 0.95), {
      colours: [MILK, '#9AD8E8'],
      size: 13,
      up: 260,
      far: 620,
    }),
    drawSnores(610, 900, seconds, MILK, progressOfMovementStage(breathe, 0, 0.2) * (1 - wake)),
    markMovablePart(
      'blanket quilt cover duvet lawn field bed bedspread sheet patchwork',
      transformAroundPoint(
        fill('M-20 1170C240 1110 760 1110 1020 1170V2300H-20Z', '#2E5A5A') +
          group({ clip: 'M-20 1170C240 1110 760 1110 1020 1170V2300H-20Z' }, fields()) +
          fill('M-20 1170C240 1110 760 1110 1020 1170V1276C760 1216 240 1216 -20 1276Z', MILK),
        [500, 1170],
        cover,
      ),
      {
        does: { hide: 'pull over cover', slip: 'fall slip off slid drop down' },
        keeps: { breathe: 'ris mov go breath heav lift wav up' },
      },
    ),
    greet > 0.02 &&
      transformAroundPoint(drawGreetingSleeper(16 * Math.sin(seconds * 7)), [850, 1240], {
        y: 420 * (1 - progressOfMovementStage(greet, 0, 0.3)),
      }),
    markMovablePart(
      'hand finger',
      transformAroundPoint(
        fingers(196, i => drum * 34 * Math.max(0, Math.sin(seconds * 9 - i * 0.9))) +
          (greet > 0.02 ? '' : fingers(804, i => drum * 34 * Math.max(0, Math.sin(seconds * 9 + i * 0.9)))),
        [500, 1170],
        { y: cover.y * (slip > 0 ? 0 : 1) },
      ),
      { does: { hide: 'pull', greet: 'wav greet' }, keeps: { drum: 'mov drum tap wiggl danc twitch' } },
    ),
  );
};
