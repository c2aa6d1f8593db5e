/*
 * Draws the close view of somebody writing by hand or typing, as a picture for one moment of the
 * scene. How far the text has got follows from the scene's time alone, and nothing is kept from
 * one call to the next. Writing first settles the words, then the ground under them, then the hand
 * and its tool, and these are stacked in that order. Words that are known are shown as letters;
 * otherwise wavy lines stand for them.
 */
import { place } from '../../../../art/lib/svg';
import { table } from '../../../../kit/table';
import { lettersIn } from '../../props/writings';
import { withWritings, writingIn } from '../../written';
import { handWith } from '../hands';
import { handOf, inHand, insert, only, penIn, tabletop, textIn } from '../insert';
import { fill, line, type Point, rect, shine, sway, times } from '../kit';
import { propOf, type Scene, type Shown } from '../stage';

import { thing } from './trades';

/** What is written, by hand, on keys, or on a wall. */

export const PAPERS = /^(?:letter|logbook|newspaper|tome|closedbook|envelope)$|writing-/;

/** On what it is written: all that is seen is of that. */
const GROUNDS = table<Partial<Record<string, { ground: string; ink: string; edge?: string; tool?: string }>>>({
  wall: {
    ground:
      rect(-1400, -1400, 2800, 2800, '#B8705A') +
      times(30, row =>
        line(
          `M-1400 ${-1180 + row * 80}H1400${times(14, i => `M${-1350 + i * 200 + (row % 2) * 100} ${-1180 + row * 80}v80`)}`,
          '#965644',
          7,
        ),
      ),
    ink: '#E0323E',
    edge: '#FFFFFF',
    tool: 'paintbrush',
  },
  board: {
    ground: rect(-1400, -1400, 2800, 2800, '#2E6A4C') + rect(-1400, 330, 2800, 60, '#9A6236'),
    ink: '#FFFFFF',
    tool: 'pencil',
  },
  pane: { ground: rect(-1400, -1400, 2800, 2800, '#DCEBF5', 0, { opacity: 0.55 }), ink: '#3E5A78' },
  stone: { ground: rect(-1400, -1400, 2800, 2800, '#A4A8B2'), ink: '#3E424C', tool: 'knife' },
  bark: {
    ground:
      rect(-1400, -1400, 2800, 2800, '#7E5434') +
      times(26, i => line(`M${-1300 + i * 104} -1400q30 700 0 2800`, '#5C3A22', 9)),
    ink: '#F2D8A8',
    tool: 'knife',
  },
  sand: { ground: '', ink: '#8A5A2C', edge: '#F4DCA4' },
  snow: { ground: '', ink: '#5E7FB0', edge: '#FFFFFF' },
});

/**
 * The whole name has to match, and the second entry has to be a key of GROUNDS, or paper is drawn
 * instead. Board, sand and snow are missing here, so only a text that names them leads there.
 */
const SURFACES: readonly (readonly [RegExp, string])[] = [
  [/^(?:window|mirror|nightwindow)$/, 'pane'],
  [/^(?:wall|brickwall|door|house|fence)$/, 'wall'],
  [/^(?:oak|baretree|bench|appletree|stump)$/, 'bark'],
  [/^(?:rock|tombstone|statue)$/, 'stone'],
];

/**
 * A desk has no ground of its own: without a text, writing on it shows paper on a table.
 */
export const isWritable = (name: string) => name === 'desk' || SURFACES.some(([names]) => names.test(name));

/** Line after line, and what is to be read is there in the end. */
export function writing(scene: Scene): Shown {
  const { by, players, from, beat } = scene;
  const told = withWritings(beat.told ?? '');
  const text = textIn(scene) ?? (writingIn(told) ? told : undefined);
  // A text decides the ground by itself, and the target counts only without one. Whatever textIn
  // gives must be readable by writingIn, as its result isn't checked here.
  const on =
    GROUNDS[text ? writingIn(text)!.on : (SURFACES.find(([names]) => names.test(scene.to[0]?.name ?? ''))?.[1] ?? '')];
  const part = from(0.02, 0.92);
  // This matters only on paper, since a ground brings its own tool or none.
  const isQuill =
    players.some(({ name }) => name === 'quill') || /\b(?:castle|hall|hut|tavern|cellar)/.test(scene.setting);
  // Held at 5 so that the end still falls in the sixth row, with `at` being 1. At a part of 0.6,
  // three rows are full and the fourth has round(24 * 0.6) = 14 of its 24 waves.
  const row = Math.min(5, Math.floor(part * 6));
  const at = part * 6 - row;
  const [left, wide] = [-270, 540];
  const lines = times(row + 1, i =>
    line(
      `M${left} ${-150 + i * 64}${times(Math.round(24 * (i < row ? 1 : at)), k => `q5 ${k % 3 ? -13 : 13} ${wide / 24} ${k % 4 === 3 ? 2 : 0}`)}`,
      on ? on.ink : '#3A3A5A',
      on ? 14 : 7,
    ),
  );
  // All letters are laid out from the start and uncovered from left to right, so none of them
  // moves while more appear.
  const letters =
    text &&
    only(
      lettersIn(text, [-300, -170, 300, 170], on ? on.ink : '#3A3A5A', on ? on.edge : undefined),
      -330,
      -500,
      part * 660,
      1000,
    );
  // The tip has to keep up with what is uncovered: both are at 0 when half is done, and never more
  // than 10 apart.
  const nib: Point = text ? [-320 + part * 640, 10 + 50 * sway(part, 11)] : [left + at * wide, -150 + row * 64];
  // A ground without a tool, such as sand, leaves this undefined, and a pointing finger writes.
  const tool = on ? on.tool : isQuill ? 'quill' : 'pen';
  const writer = by[0] ?? {};
  const hand =
    tool === 'knife'
      ? place(inHand(writer, thing(tool), { size: 0.6, tilt: 205 }), { x: nib[0] + 70, y: nib[1] - 120, turn: 20 })
      : tool
        ? place(penIn(writer, tool), { x: nib[0], y: nib[1], turn: 14 })
        : place(handWith(handOf(writer), 'point'), { x: nib[0] + 10, y: nib[1], turn: 26 });
  return insert(
    scene,
    (on ? on.ground : tabletop(scene, -60) + rect(-350, -230, 700, 500, '#FFFBEA', 6)) + (letters ?? lines) + hand,
  );
}
/** Two hands on the keys, in the light of the screen. */
export function typing(scene: Scene): Shown {
  const { by, players, time, seconds } = scene;
  const hand = handOf(by[0]!);
  const text = textIn(scene);
  const isOld = players.some(({ name }) => name === 'typewriter');
  // How far a hand is lifted, from 0 to 14, 3.4 times a second. Negative halves of the wave become
  // 0, so it rests on the keys half the time; the other hand is 0.4 of a turn ahead.
  const hit = (ahead: number) => 14 * Math.max(0, Math.sin((time * seconds * 3.4 + ahead) * 6.283));
  const done = scene.from(0, 0.9);
  // Lines come one by one: at 0.5, five of the nine are there. A known text replaces them all past
  // 0.6, but a typewriter shows neither.
  const screen = isOld
    ? place(propOf(thing('typewriter'), 470), { y: 170 })
    : rect(-330, -400, 660, 400, '#232838', 16) +
      rect(-306, -376, 612, 352, '#12202E') +
      (text && done > 0.6
        ? lettersIn(text, [-270, -340, 270, -60], '#5AF08A')
        : times(9, i =>
            done * 9 > i
              ? line(
                  `M-276 ${-346 + i * 37}h${[300, 420, 180, 360, 500, 240, 400, 140, 320][i]}`,
                  i % 3 ? '#5AE08A' : '#8AD8F4',
                  9,
                )
              : '',
          )) +
      shine(0, -200, 620, '#8AD8F4', 0.25) +
      fill('M-390 20H390L450 230H-450Z', '#4A5264') +
      times(4, r => times(13, i => rect(-366 - r * 13 + i * (55 + r * 2), 34 + r * 46, 46 + r * 2, 36, '#8A94A8', 6)));
  return insert(
    scene,
    tabletop(scene, 0) +
      screen +
      place(handWith(hand, 'flat'), { x: 110, y: 150 - hit(0), turn: 58 }) +
      place(handWith(hand, 'flat'), { x: -110, y: 150 - hit(0.4), turn: -58, flip: true }),
  );
}
