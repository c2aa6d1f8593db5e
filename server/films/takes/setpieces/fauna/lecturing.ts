/*
 * Draws one frame of a talk before a screen, with a speaker, a pointer and, except for the
 * weather, rows of listeners. Words in the scene's text choose the board and whether the talk goes
 * down badly. One progress value fills the board and moves the pointer, and is complete before a
 * second one starts the ending, so the reaction follows the whole talk.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { answering, clockOf, isUpright, passerby, shown } from '../kit';

/**
 * Draws a board's contents from how far the talk has come, 0 to 1, and the clock for what keeps
 * moving. It knows nothing of the screen's place, since the caller moves and scales the result.
 */
type Board = (part: number, clock: number) => string;
/** All of these are 560 wide and 360 high. */
const TONES = ['#4A9AC8', '#58B08A', '#E8B23A', '#8A6AB8', '#E8583E'];
/**
 * Takes the direction first and gives back a board, so that it fits where the other two are used
 * directly.
 */
const chart =
  (isDown: boolean): Board =>
  (part, clock) =>
    times(5, i => {
      // Falling bars go from 0.9 down to 0.22, rising ones from 0.26 up to 0.86. They grow from
      // the base line at 318 and are full when the talk is half done.
      const own = isDown ? 0.9 - 0.17 * i : 0.26 + 0.15 * i;
      return rect(
        44 + i * 96,
        318 - 250 * own * Math.min(1, part * 2),
        66,
        250 * own * Math.min(1, part * 2),
        TONES[i]!,
        6,
      );
    }) +
    line('M30 24V322H532', '#5A6474', 8) +
    (() => {
      const at = Math.min(1, part * 1.2);
      // The last point lies outside the board on purpose of the shape: 420 is below its 360, and
      // -40 above its top, so the arrow runs off the chart and trembles there.
      const points: Point[] = isDown
        ? [
            [50, 60],
            [180, 120],
            [260, 96],
            [400, 220],
            [520, 420 + 8 * Math.sin(clock * 9)],
          ]
        : [
            [50, 290],
            [180, 210],
            [260, 236],
            [400, 110],
            [520, -40 + 8 * Math.sin(clock * 9)],
          ];
      // At least two points, because the arrowhead needs a last stretch to take its angle from. At
      // part 0.6, at is 0.72, and 0.72 * 5 rounded up gives four points.
      const many = Math.max(2, Math.ceil(at * 5));
      const way = points.slice(0, many);
      const [a, b] = [way.at(-2)!, way.at(-1)!];
      const turn = (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI;
      return (
        line(`M${way.map(one => one.join(' ')).join('L')}`, '#D8342E', 15) +
        place(fill('M34 0L-20 -30V30Z', '#D8342E'), { x: b[0], y: b[1], turn })
      );
    })();
/**
 * Land and sun are there from the start; only the clouds grow with the talk, to full size after
 * its first third. The rain and the turning sun follow the clock and go on after that.
 */
const weather: Board = (part, clock) =>
  fill('M40 70Q120 10 220 50T420 40Q540 60 520 170T470 320Q340 350 240 320T60 300Q10 180 40 70Z', '#8CCB72') +
  fill('M250 130Q330 90 380 160T330 260Q240 270 220 200Z', '#6AB05A') +
  place(
    disc(0, 0, 42, '#FFD34A') + times(8, i => place(line('M56 0H76', '#FFD34A', 11), { turn: i * 45 + clock * 40 })),
    { x: 140, y: 130 },
  ) +
  [
    [400, 120],
    [300, 250],
  ]
    .map(([x, y], i) =>
      place(
        disc(-30, 0, 34, '#F4F8FC') +
          disc(10, -16, 42, '#FFFFFF') +
          disc(46, 4, 30, '#F4F8FC') +
          times(4, k => line(`M${-34 + k * 26} ${44 + ((clock * 70 + k * 23) % 44)}l-7 20`, '#3A8AD8', 8)),
        { x: x! + 10 * Math.sin(clock + i), y: y!, scale: 1 * Math.min(1, part * 3) },
      ),
    )
    .join('');
/**
 * The writing appears a whole row at a time: none at 0, two rows at 0.3, all four once part is
 * above 0.75.
 */
const sums: Board = (part, _clock) =>
  rect(0, 0, 560, 360, '#2E5A48') +
  [
    'M60 90h60M90 60v60M170 60q60 -20 50 30t-56 50h64',
    'M300 70h80M300 100h80M430 60v70M430 60l-24 24',
    'M70 220q50 -50 100 0t100 0t100 0t100 0',
    'M90 300h380',
  ]
    .slice(0, Math.ceil(part * 4))
    .map(d => line(d, '#F4F8F0', 10))
    .join('');

/** With a stick before a screen, and all they say is there; and in the front rows they fall asleep, laugh or cheer. */
export function lecturing(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const told = beat.told ?? '';
  const one = by[0]!;
  const isWeather = /\bweather|\bforecast/i.test(told);
  const isLesson = /\b(?:lessons?|teach\w*|class|lecture|maths?|school)\b/i.test(told);
  const isDown = /\b(?:down|loss\w*|falls?|crash\w*|fail\w*|bankrupt\w*|worse)\b/i.test(told);
  // Bad news counts as dull by itself, so a falling chart also costs the speaker the cheering at
  // the end.
  const isDull = isDown || /\b(?:asleep|sleep\w*|boring|bored|snor\w*|yawn\w*|nobody)\b/i.test(told);
  // The weather wins over a lesson, and a lesson over the chart, when the text has words for more
  // than one.
  const board = isWeather ? weather : isLesson ? sums : chart(isDown);
  // The board is finished at 0.6, and the ending starts at 0.64.
  const part = from(0.06, 0.6);
  const ends = from(0.64, 0.74);
  const [bx, by0, size] = isTall ? [-340, -1010, 1.02] : [-560, -900, 1.16];
  const [wide, high] = [560 * size, 360 * size];
  const screen =
    rect(bx - 16, by0 - 16, wide + 32, high + 32, '#3A4256', 14) +
    rect(bx, by0, wide, high, isWeather ? '#5AAEE0' : '#FDFCF8', 5) +
    place(board(part, clock), { x: bx, y: by0, scale: size });
  // Moves across the screen with the talk, from 0.2 to 0.86 of its width. The minus before the
  // bracket turns -60 into a way down, so the pointer sinks by 60 with bad news and otherwise
  // climbs by 70.
  const aim: Point = [
    bx + wide * mix(0.2, 0.86, part),
    by0 + high * (0.62 + 0.1 * Math.sin(clock * 3)) - (isDown ? -60 : 70) * part,
  ];
  const sx = isTall ? 190 : 350;
  const sy = isTall ? 20 : 40;
  const tall = isTall ? 850 : 760;
  const talk = Math.floor(clock * 6) % 2 ? 'grin' : 'small';
  // Used for the speaker's hand and for the near end of the stick, which keeps the two together as
  // the hand moves.
  const hand: Point = [sx - 150, sy - tall * 0.62 + 14 * Math.sin(clock * 4)];
  // Three ways to draw the speaker: a person posed and gesturing, an animal sitting with a tie,
  // or, if it can't sit, the thing itself, hopping and fitted by both height and width. A person
  // who is cheered lets go of the pointing hand for the cheer; after a dull talk the hand stays
  // where it was.
  const speaker =
    (one.isPerson
      ? one.draw({
          x: sx,
          y: sy,
          scale: tall / one.tall,
          flip: true,
          hands: ends > 0.5 && !isDull ? undefined : [hand, undefined],
          pose:
            ends > 0.5
              ? { ...answering(isDull ? 'startle' : 'cheer', clock, ends), gaze: 0.5 }
              : {
                  gaze: 0.3,
                  miming: { lips: talk },
                  arms: [
                    [30, 60],
                    [-30 - 14 * Math.sin(clock * 4), -80],
                  ],
                  nod: 4 * Math.sin(clock * 3),
                  face: 'proud',
                },
        })
      : sat(one, {
          x: sx,
          y: sy,
          high: tall * 0.94,
          clock,
          tie: '#C8443E',
          face: ends > 0.5 ? (isDull ? 'guilty' : 'proud') : Math.floor(clock * 5) % 2 ? 'glad' : 'sing',
          flip: true,
          eyes: [0.3, 0],
          nod: 4 * Math.sin(clock * 3),
          paws: [hand, undefined],
        })) ??
    place(one.draw({ scale: Math.min(560 / one.tall, 380 / one.wide), isAloft: true }), {
      x: sx,
      y: sy - 20 * Math.abs(Math.sin(clock * 5)),
      turn: 3 * Math.sin(clock * 4),
    });
  const stick =
    ends > 0.5 ? '' : line(`M${hand.join(' ')}L${aim.join(' ')}`, '#4A2E1E', 12) + disc(aim[0], aim[1], 12, '#E8342E');
  const audience = isWeather ? [] : to.length ? to : [];
  const seats = isTall ? [-270, -90, 90, 270] : [-520, -300, -80, 140, 360, 560];
  const rows = isWeather
    ? ''
    : seats
        .map((x, i) => {
          // Too few listeners are repeated along the seats: with two of them, seats 0, 2 and 4 get
          // the first. The check on the length also avoids a remainder by 0 and puts passers-by
          // there instead.
          const each: Player = audience.length ? audience[i % audience.length]! : passerby(i);
          const y = 300 + (i % 2) * 20 - (ends > 0.4 && !isDull ? 26 * Math.abs(Math.sin(clock * 7 + i)) : 0);
          // Sleep comes in three waves, at 0.2, 0.34 and 0.48, well before the talk is over.
          const sleeps = isDull && time > 0.2 + (i % 3) * 0.14;
          // Seen from behind. The seat number is added to the clock or picks the side, so that
          // neighbours don't move as one.
          const body =
            (each.isPerson
              ? each.draw({
                  x,
                  y: y + 230,
                  scale: 1.04 * (520 / each.tall),
                  isAloft: true,
                  pose: {
                    isBehind: true,
                    lean: sleeps ? (i % 2 ? 13 : -13) : 0,
                    nod: sleeps ? 24 : 0,
                    ...(ends > 0.4 && !isDull
                      ? {
                          arms: [
                            [150, 170],
                            [-150, -170],
                          ],
                        }
                      : {}),
                  },
                })
              : sat(each, { x, y: y + 60, high: 330, clock: clock + i, isBehind: true, lean: sleeps ? 9 : 0 })) ??
            each.draw({
              x,
              y: y - 60 - 20 * Math.sin(clock * 5 + i),
              scale: Math.min(200 / each.tall, 190 / each.wide),
              isAloft: true,
            });
          const snore = sleeps
            ? `<text x="${x + 40}" y="${(y - 330 - 70 * ((clock * 0.6 + i * 0.3) % 1)).toFixed(0)}" font-family="sans-serif" font-weight="bold" font-size="60" fill="#FFFFFF" opacity="0.9">z</text>`
            : '';
          // The seat comes after the body and hides its lower part, and the snore comes last.
          return (
            body +
            rect(x - 96, y + 10, 192, 260, '#3A4A6A', 26) +
            rect(x - 96, y + 10, 192, 34, shade('#3A4A6A', 0.2), 17) +
            snore
          );
        })
        .join('');
  // Without rows the weather picture ends at 0; with them it needs 330 below.
  return shown(
    scene,
    screen + speaker + stick + rows,
    isTall
      ? { left: -380, right: 380, top: -1040, low: isWeather ? 0 : 330 }
      : { left: -620, right: 620, top: -930, low: isWeather ? 0 : 330 },
    {
      glow: shine(bx + wide / 2, by0 + high / 2, 620, '#FFFFFF', 0.25),
    },
  );
}
