/*
 * Draws a chess board in perspective from which one piece walks off to the right with its bag
 * while the others gape after it. The words of the beat decide who goes and in which colour, and
 * without a match it is the white queen. `piece` draws any figure around its own foot at 0, 0, so
 * the cast and the runaway need only be placed, scaled and turned. The runaway's horizontal
 * position also steers the eyes of those who stay, so it has to be worked out before them.
 */
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';

/** Pieces that have had enough of the game. */

type Kind = 'pawn' | 'rook' | 'bishop' | 'king' | 'queen' | 'knight';
/**
 * Up is negative here. Each outline closes at -204, in the middle of the collar that spans -214 to
 * -194, so a new top must end there too or it floats above its body.
 */
const TOPS: Readonly<Record<Kind, string>> = {
  pawn: 'M0 -330Q62 -330 62 -268Q62 -214 30 -204H-30Q-62 -214 -62 -268Q-62 -330 0 -330Z',
  rook: 'M-66 -350H-34V-324H-16V-350H16V-324H34V-350H66V-290L46 -204H-46L-66 -290Z',
  bishop: 'M0 -400Q70 -320 56 -252Q48 -214 30 -204H-30Q-48 -214 -56 -252Q-70 -320 0 -400Z',
  knight: 'M-50 -204Q-66 -330 14 -384L24 -410L44 -372Q92 -330 96 -276Q70 -262 40 -288Q30 -250 48 -204Z',
  king: 'M-10 -470H10V-444H34V-424H10V-396Q66 -396 72 -340L44 -204H-44L-72 -340Q-66 -396 -10 -396V-424H-34V-444H-10Z',
  queen: 'M-78 -400L-48 -340L-40 -420L-14 -346L0 -436L14 -346L40 -420L48 -340L78 -400L52 -204H-52Z',
};
/**
 * `mouth` is a piece of path that gets appended to a starting point. A `lid` or `tear` of 0 draws
 * nothing at all; above that, `lid` lowers the eyelid and `tear` moves the drop down the cheek.
 */
interface Mood {
  look: number;
  mouth: string;
  lid?: number;
  tear?: number;
}
/** 0, 0 is below its middle; it looks from -1, to the left, to 1. */
const piece = (kind: Kind, isWhite: boolean, { look, mouth, lid = 0, tear = 0 }: Mood) => {
  // Body, shaded right side and mouth. The mouth is dark on a white piece and light on a black
  // one, or it wouldn't show.
  const [tone, dark, ink] = isWhite ? ['#FBF4E6', '#D8C4A8', '#4A3444'] : ['#4A4260', '#2C2640', '#F4ECFA'];
  // A pawn's head reaches only to -330, so its eyes sit lower than those of the rest.
  const y = kind === 'pawn' ? -262 : -286;
  return (
    fill('M-92 0Q-96 -36 -66 -48Q-34 -90 -32 -196H32Q34 -90 66 -48Q96 -36 92 0Q0 20 -92 0Z', tone!) +
    fill('M10 10Q60 8 92 0Q96 -36 66 -48Q34 -90 32 -196H14Q24 -80 10 10Z', dark!) +
    rect(-50, -214, 100, 20, dark!, 9) +
    fill(TOPS[kind], tone!) +
    (kind === 'queen'
      ? [-78, -40, 0, 40, 78].map((x, i) => disc(x, [-404, -424, -440, -424, -404][i]!, 11, '#F2C23A')).join('') +
        line('M-56 -226H56', '#F2C23A', 11)
      : '') +
    [-1, 1]
      .map(side => {
        // The whole eye shifts by 14 with the look and the pupil by 5 more: at a look of 1 the
        // right eye is at 38 and its pupil at 43. The mouth shifts by the same 14, so the face
        // turns as one.
        const x = side * 24 + look * 14;
        // The lid is a patch in the body's own tone, painted over the pupil; at 0.5 its lower edge
        // is 7 above the middle of the eye. Only the left eye weeps.
        return (
          disc(x, y, 14, '#FFFFFF', 17) +
          disc(x + look * 5, y + 2, 7, '#241A2A', 10) +
          (lid ? fill(`M${x - 16} ${y - 20}H${x + 16}V${y - 18 + lid * 22}H${x - 16}Z`, tone!) : '') +
          (tear && side < 0 ? disc(x - 4, y + 20 + tear * 50, 7, '#6AC8F0', 10) : '')
        );
      })
      .join('') +
    line(`M${look * 14} ${y + 32}${mouth}`, ink!, 6)
  );
};
/**
 * These start with a small m because `piece` puts the shifted starting point in front; an absolute
 * move would pin the mouth in one place whatever the look.
 */
const SMILE = 'm-13 0q13 12 26 0';
const FLAT = 'm-11 3h22';
const OH = 'm-7 5q7 -12 14 0q-7 12 -14 0';

/** The white queen takes her bag and goes; all of them look after her. */
export function deserting(scene: Scene): Shown {
  const { time, seconds, from } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const told = (scene.beat.told ?? '').toLowerCase();
  // At most one word may stand between the piece and its verb, so "the knight quietly leaves"
  // gives the knight. Without a match the empty list leaves `who` undefined, and the queen steps
  // in below.
  const [, who] =
    /\b(pawn|rook|bishop|knight|king)s? (?:\w+ )?(?:walk|leav|go|run|jump|step|climb|quit)/.exec(told) ?? [];
  const kind = (who ?? 'queen') as Kind;
  const isWhite = !/\bblack (?:queen|king|pawn|rook|bishop|knight)\b/.test(told);
  const size = (high * (isTall ? 0.94 : 1.1)) / 440;
  const [top, foot] = [-high * 0.16, high * 0.66];
  const edge = wide * 0.36;
  // The power makes near rows deeper than far ones: the first takes about 10% of the board's
  // depth, the last about 21%.
  const row = (r: number) => mix(top, foot, (r / 6) ** 1.3);
  // Column 8 lies on `edge` in every row, so the right side of the board is upright and the
  // columns fan out to the left, from 0.16 of `wide` at the back to 0.36 in front.
  const at = (c: number, r: number) => edge + (c - 8) * wide * mix(0.16, 0.36, r / 6);
  const squares = times(6, r =>
    times(8, c =>
      fill(
        `M${at(c, r)} ${row(r)}H${at(c + 1, r)}L${at(c + 1, r + 1)} ${row(r + 1)}H${at(c, r + 1)}Z`,
        (r + c) % 2 ? '#5E3A34' : '#F2DFC0',
      ),
    ),
  );
  const goes = within(time, 0.2, 0.92);
  const down = from(0.56, 0.64);
  const x = mix(-wide * 0.34, wide * 0.74, goes);
  // Three movements added up: the way down from the board to the ledge, the small hops of walking,
  // and a leap of 90 that is zero at both ends of the drop. The hops stop when the walk is over,
  // so it stands still before and after.
  const y =
    mix(high * 0.6, high * 0.86, down) -
    20 * Math.abs(Math.sin(now * 6.5)) * (goes > 0 && goes < 1 ? 1 : 0) -
    90 * Math.sin(down * Math.PI);
  const look = Math.max(-1, Math.min(1, (x - 0) / (wide * 0.5)));
  const shock = time > 0.3;
  const others: readonly (readonly [Kind, boolean, number, number, number])[] = [
    ['rook', false, -0.62, 0.1, 0.36],
    ['king', false, -0.24, 0.1, 0.38],
    ['knight', false, 0.1, 0.1, 0.36],
    ['pawn', false, -0.5, 0.22, 0.42],
    ['pawn', false, 0.02, 0.22, 0.42],
    ['bishop', true, -0.84, 0.46, 0.6],
    ['king', true, -0.74, 0.72, 0.86],
    ['pawn', true, -0.12, 0.44, 0.52],
  ];
  // Whoever leaves is taken out of the cast, or it would be seen twice. The white queen isn't
  // listed, so when she goes all of them stay.
  const rest = others
    .filter(([one, white]) => !(one === kind && white === isWhite))
    .map(([one, white, px, py, s], i) => {
      // The index shifts the phase, so they don't all bounce at once.
      const hop = shock ? 8 * Math.abs(Math.sin(now * 5 + i)) * (1 - from(0.5, 0.7)) : 0;
      // A figure further left looks further right: the rook at -0.62 adds about 0.55 to the common
      // look, the knight at 0.1 adds 0.26. The sum is clamped again because the eyes are drawn for
      // -1 to 1.
      return place(
        piece(one, white, {
          look: Math.max(-1, Math.min(1, look + 0.3 - px * 0.4)),
          mouth: shock ? OH : FLAT,
          tear: one === 'king' && white ? from(0.72, 0.96) : 0,
        }),
        {
          x: px * wide,
          y: (py * 1.24 - 0.24) * high - hop,
          scale: size * s,
          turn: shock ? 3 * Math.sin(now * 2 + i) : 0,
        },
      );
    })
    .join('');
  // Same rate as the hops in `y`, so the legs are furthest out when the body is highest.
  const step = Math.sin(now * 6.5);
  // The legs come first so that the body covers their upper ends; arm and bag come last and lie
  // over it.
  const runaway = place(
    line(`M-34 -10L${-34 + 20 * step} 34M34 -10L${34 - 20 * step} 34`, isWhite ? '#D8C4A8' : '#2C2640', 20) +
      piece(kind, isWhite, {
        look: time < 0.12 ? 0 : 0.8,
        mouth: time < 0.14 ? FLAT : SMILE,
        lid: time < 0.18 ? 0.5 : 0.15,
      }) +
      line('M56 -150Q104 -130 104 -96', isWhite ? '#D8C4A8' : '#2C2640', 17) +
      rect(62, -92, 86, 66, '#C8503E', 9) +
      rect(62, -68, 86, 9, '#F2C23A'),
    { x, y, scale: size * mix(0.86, 1, down), turn: goes > 0 && goes < 1 ? 5 * step : 0 },
  );
  // Painted from back to front. The glow lies exactly where the runaway began, and the shadow
  // comes after the others but before the runaway, so it never darkens the one who casts it.
  return {
    ...whole(
      rect(-1700, -1700, 3400, 3400, beam(['#2A1E3A', '#5A344A', '#8A5448'], 0, -high, 0, high)) +
        many(14, 5, ({ between }) =>
          shine(between(-1, 1) * wide, between(-1, -0.1) * high, between(60, 150), '#FFC88A', 0.3),
        ) +
        rect(-1700, -high * 0.12, 3400, 1700, beam(['#7A4A34', '#4E2C24'], 0, 0, 0, high)) +
        squares +
        fill(`M${edge} ${top}L${edge} ${top}L${edge + 26} ${top + 30}V${foot + 76}H${edge}Z`, '#3A2224') +
        rect(-1700, foot, 1700 + edge + 4, 62, '#8A5238') +
        rect(-1700, foot, 1700 + edge + 4, 14, '#B8764E') +
        // Where she stood it is empty.
        shine(-wide * 0.34, high * 0.6, 160, '#FFF2C0', 0.6 * from(0.4, 0.6)) +
        rest +
        disc(x, y + 20 * size, 100 * size, '#1A0E16', 16 * size, { opacity: 0.3 }) +
        runaway,
      time,
      0.06,
    ),
    isLit: true,
  };
}
