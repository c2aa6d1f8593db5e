/*
 * Turns words that tell of something written into its size on the stage and into its drawing. In
 * each case writingIn finds the text and what it is written on, and the latter is the key into
 * GROUNDS. From there writingFor gives only the measures, while writingPiece puts the letters over
 * the drawing of the ground. The letters come from lettersOn, which has rowsOf break the text into
 * rows and find their size; lettersIn uses the same way for a room that the caller brings.
 */
import { lettering } from '../../../art/lib/letters';
import { table } from '../../../kit/table';
import { writingIn } from '../written';

/** What somebody has written, and what it is written on. */

interface Ground {
  /**
   * In hundreds of drawing units, before scale: the cake is drawn 150 across, and writingFor makes
   * 1.5 × 0.6 = 0.9 grown people of it.
   */
  wide: number;
  high: number;
  /** So many grown people are as high as its drawing is in hundreds. */
  scale: number;
  /** Where there is room for letters, in the drawing. */
  room: readonly [left: number, top: number, right: number, low: number];
  ink: string;
  /** Around each letter. */
  edge?: string;
  /**
   * SVG in the same units as room. It comes before the letters, so they lie on top of it.
   */
  drawing: string;
  /** It lies on the ground, seen from one side. */
  isFlat?: boolean;
  /** Where it is, when nobody says. */
  home?: string;
}

/**
 * The keys have to be those that writingIn gives as on, since writingPiece takes it for granted
 * that the ground is there. A room belongs to its drawing: that of the board, 20 to 240 across,
 * lies within the green from 12 to 248, and must change when the green does.
 */
const GROUNDS = table<Readonly<Record<string, Ground>>>({
  sand: {
    scale: 0.8,
    wide: 3.4,
    high: 0.62,
    room: [4, 4, 336, 58],
    ink: '#8A5A2C',
    edge: '#F4DCA4',
    drawing: '',
    isFlat: true,
  },
  snow: {
    scale: 0.8,
    wide: 3.4,
    high: 0.62,
    room: [4, 4, 336, 58],
    ink: '#5E7FB0',
    edge: '#FFFFFF',
    drawing: '',
    isFlat: true,
  },
  sky: { scale: 0.85, wide: 3.4, high: 2.5, room: [6, 30, 334, 130], ink: '#FFFFFF', edge: '#7FA6D0', drawing: '' },
  fire: {
    scale: 0.8,
    home: 'meadow',
    wide: 3,
    high: 1.3,
    room: [6, 20, 294, 124],
    ink: '#FFD24A',
    edge: '#D8481E',
    drawing: '',
  },
  cake: {
    scale: 0.6,
    home: 'livingroom',
    wide: 1.5,
    high: 0.95,
    room: [22, 40, 128, 82],
    ink: '#C8325A',
    drawing:
      '<ellipse cx="75" cy="88" rx="73" ry="6" fill="#C8D2DE"/><path d="M12 30V84Q75 96 138 84V30Z" fill="#FFF2E0"/><ellipse cx="75" cy="30" rx="63" ry="10" fill="#F6A6C0"/><path d="M12 30q8 14 16 3q8 13 16 3q8 12 16 3q8 12 16 1q8 11 16 -1q8 11 15 -2q8 11 15 -2q8 9 16 -5" fill="#F6A6C0" stroke="none"/><path d="M45 30V12M75 32V10M105 30V12" stroke="#5AA0D8" stroke-width="5"/><path d="M45 10q-5 -5 0 -10q5 5 0 10M75 8q-5 -5 0 -8q5 3 0 8M105 10q-5 -5 0 -10q5 5 0 10" fill="#FFC23A" stroke-width="1"/>',
  },
  pane: {
    scale: 0.62,
    home: 'livingroom',
    wide: 2.2,
    high: 2,
    room: [22, 26, 198, 130],
    ink: '#3E5A78',
    drawing:
      '<path d="M4 4H216V178H4Z" fill="#F2EADC"/><path d="M14 14H206V166H14Z" fill="#C2D4E2"/><path d="M30 160q4 -30 2 -50M150 164q-4 -26 0 -40M186 160q3 -22 0 -34" stroke="#9AB4C8" fill="none"/><path d="M-2 176H222V190H-2Z" fill="#F8F2E8"/>',
  },
  board: {
    scale: 0.7,
    home: 'classroom',
    wide: 2.6,
    high: 2,
    room: [20, 20, 240, 112],
    ink: '#FFFFFF',
    drawing:
      '<path d="M40 130L26 198M220 130L234 198" stroke="#8A5632" stroke-width="7"/><path d="M4 4H256V134H4Z" fill="#9A6236"/><path d="M12 12H248V126H12Z" fill="#2E6A4C"/>',
  },
  banner: {
    scale: 0.72,
    wide: 3.6,
    high: 2.3,
    room: [34, 16, 326, 62],
    ink: '#C8323E',
    drawing:
      '<path d="M14 4V228M346 4V228" stroke="#8A5632" stroke-width="7"/><path d="M14 8Q180 24 346 8V66Q180 84 14 66Z" fill="#FFF8E8"/>',
  },
  sign: {
    scale: 0.8,
    wide: 1.5,
    high: 1.35,
    room: [12, 12, 138, 70],
    ink: '#3A2414',
    drawing: '<path d="M70 78H80V133H70Z" fill="#8A5632"/><path d="M3 3H147V80H3Z" fill="#F6E6C4"/>',
  },
  card: {
    scale: 0.62,
    wide: 1.05,
    high: 0.66,
    room: [8, 9, 97, 56],
    ink: '#3A2414',
    drawing: '<path d="M3 3H102V63H3Z" fill="#F2E2BC"/>',
  },
  stone: {
    scale: 0.75,
    home: 'graveyard',
    wide: 1.3,
    high: 1.35,
    room: [20, 34, 110, 96],
    ink: '#3E424C',
    drawing:
      '<path d="M8 132V58Q10 6 65 4T122 58V132Z" fill="#A4A8B2"/><path d="M18 128V60Q20 16 65 14" stroke="#C4C8D0" stroke-width="4" fill="none"/><path d="M0 133Q20 118 36 131T70 130T104 131T130 133Z" fill="#6FA552"/>',
  },
  bark: {
    scale: 0.75,
    wide: 1.9,
    high: 2.5,
    room: [44, 92, 146, 180],
    ink: '#F2D8A8',
    drawing:
      '<path d="M30 248Q46 200 38 150V60H152V150Q144 200 164 248Z" fill="#7E5434"/><path d="M50 240V196M140 236V196M52 84V70M138 84V72" stroke="#5C3A22" stroke-width="4"/><path d="M4 62Q-4 26 34 22Q50 -2 92 6Q136 -6 156 22Q196 28 186 64Q160 88 130 72Q96 92 60 72Q28 88 4 62Z" fill="#5E9E4A"/>',
  },
  wall: {
    scale: 0.72,
    home: 'alley',
    wide: 3.6,
    high: 2.1,
    room: [20, 26, 340, 126],
    ink: '#E0323E',
    edge: '#FFFFFF',
    drawing: `<path d="M2 2H358V208H2Z" fill="#B8705A"/>${Array.from({ length: 8 }, (_, row) => `<path d="M2 ${28 + row * 26}H358${Array.from({ length: 7 }, (_, i) => `M${24 + i * 52 + (row % 2) * 26} ${2 + row * 26}v26`).join('')}" stroke="#965644" stroke-width="2" fill="none"/>`).join('')}`,
  },
  screen: {
    scale: 0.36,
    home: 'livingroom',
    wide: 1,
    high: 1.3,
    room: [16, 30, 84, 96],
    ink: '#FFFFFF',
    drawing:
      '<path d="M10 2H90Q98 2 98 10V120Q98 128 90 128H10Q2 128 2 120V10Q2 2 10 2Z" fill="#232838"/><path d="M8 12H92V116H8Z" fill="#EAF2FC"/><path d="M12 24H88V102H30L18 112V102H12Z" fill="#3E8AE8" stroke="none"/>',
  },
  paper: {
    scale: 0.42,
    home: 'livingroom',
    wide: 0.9,
    high: 0.72,
    room: [10, 12, 80, 60],
    ink: '#3A3A5A',
    drawing: '<path d="M3 3H87V69H3Z" fill="#FFFBEA"/><path d="M74 3L87 16H74Z" fill="#E4DCC0"/>',
  },
});

/** As many rows as make the letters largest. */
function rowsOf(text: string, wide: number, high: number) {
  const words = text.split(' ');
  // The count is only what is aimed at. Words are never split, so three words of six letters,
  // aimed at two rows, still make three.
  const laid = [1, 2, 3, 4].map(count => {
    const rows: string[] = [];
    // An even share of the letters for each row; the 2 added below lets a row run slightly over.
    // "HAPPY BIRTHDAY" has 14: for one row all of it fits into 16, for two rows 14 is more than 7
    // + 2 and it breaks.
    const most = Math.ceil(text.length / count);
    for (const word of words) {
      const last = rows.at(-1);
      if (last !== undefined && `${last} ${word}`.length <= most + 2) rows[rows.length - 1] = `${last} ${word}`;
      else rows.push(word);
    }
    const longest = Math.max(...rows.map(widthOf));
    // Rows are 48 apart and the last needs only 34, hence the 14 taken off: two rows are 82 high.
    // The tighter of width and height decides.
    return { rows, size: Math.min(wide / longest, high / (rows.length * 48 - 14)) };
  });
  // Fewer rows come first and stay unless more of them make the letters over 2 percent larger.
  return laid.reduce((best, one) => (one.size > best.size * 1.02 ? one : best));
}

/**
 * A row that is nothing but a star is drawn as a heart, 40 wide; in any other row stars are left
 * out. This has to agree with what lettersOn draws, or the row would not sit in the middle.
 */
const widthOf = (row: string) => (row === '*' ? 40 : lettering(row.replace(/\*/g, ''), INK).width);
/**
 * Only for measuring: the drawing made with it is thrown away.
 */
const INK = '#000000';
const HEART = 'M20 34C2 20 -2 12 2 5C7 -3 17 -1 20 7C23 -1 33 -3 38 5C42 12 38 20 20 34Z';

/**
 * Reads only room, ink and edge of the ground, which is why lettersIn can fill in the rest with
 * anything.
 */
function lettersOn({ room: [left, top, right, low], ink, edge }: Ground, text: string) {
  const { rows, size } = rowsOf(text, right - left, low - top);
  const whole = size * (rows.length * 48 - 14);
  return rows
    .map((row, i) => {
      const x = (left + right - widthOf(row) * size) / 2;
      // The rows are centred as one block. In the room of the board, two rows of which the longer
      // is 260 wide get the size 220 / 260 = 0.846; the block is 69.4 high, so the first row
      // starts at 31.3 and the second 40.6 below it.
      const y = (top + low - whole) / 2 + i * 48 * size;
      const drawn = (paint: string, weight: number) =>
        row === '*'
          ? `<path d="${HEART}" fill="none" stroke="${paint}" stroke-width="${weight}"/>`
          : lettering(row.replace(/\*/g, ''), paint, { weight }).drawing;
      // The edge is the broader stroke and must come first, or it would cover the ink.
      return `<g transform="translate(${x} ${y}) scale(${size})">${edge ? drawn(edge, 11) : ''}${drawn(ink, 6)}</g>`;
    })
    .join('');
}

/** How large that is which these words tell of, if it is something written. */
export function writingFor(words: string) {
  const ground = GROUNDS[writingIn(words)?.on ?? ''];
  // Undefined when the words tell of nothing written, so this may be asked of any words. The other
  // two functions may not: they need words in which writingIn finds something.
  return (
    ground && {
      name: 'writing',
      wide: ground.wide * ground.scale,
      high: ground.high * ground.scale,
      isFlat: ground.isFlat === true,
      home: ground.home,
    }
  );
}

/** Only its letters, as large as there is room. */
export const lettersIn = (told: string, room: Ground['room'], ink: string, edge?: string) =>
  lettersOn({ room, ink, edge, wide: 0, high: 0, scale: 1, drawing: '' }, writingIn(told)!.text);

/** All of it, in hundredths of what a grown person would be beside it. */
export function writingPiece(told: string) {
  const { on, text } = writingIn(told)!;
  const { wide, high, drawing, ...ground } = GROUNDS[on]!;
  // These measures are without scale, unlike those of writingFor.
  return { wide, high, drawing: drawing + lettersOn({ ...ground, wide, high, drawing }, text) };
}
