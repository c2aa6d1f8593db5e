/*
 * Draws a playing card on a pillow, with a waking king in its upper half and a sleeping one upside
 * down in the lower. `king` paints both from a colour set and an expression, and the card is then
 * turned, flipped or slid away as one drawing. When the upper king gets out, he is left off the
 * card and drawn again as a free figure with legs, placed so that he starts exactly where he was.
 * Going to bed and dancing both drive that exit, so the later stages follow from it.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  busy,
  drawFlames,
  drawSnores,
  easeWithOvershoot,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { box, circle, parsePathPoints, smooth, sparkPath } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';

interface Dye {
  skin: string;
  hair: string;
  gold: string;
  robe: string;
  lining: string;
  line: string;
}
const AWAKE: Dye = {
  skin: '#FBE3C4',
  hair: '#F2B52C',
  gold: '#F7C52E',
  robe: '#C8202A',
  lining: '#1F5FA8',
  line: '#17130F',
};
/**
 * The skin must differ from the waking set, because `king` compares that colour to choose between
 * the two mouth shapes.
 */
const ASLEEP: Dye = {
  skin: '#C9D6D2',
  hair: '#8FA3A0',
  gold: '#A9B8B0',
  robe: '#2C4A4E',
  lining: '#5A7A7A',
  line: '#17130F',
};

/**
 * Expression values, taken as 0 when left out. `open` scales the height of the eyes and `bare` is
 * how far the crown has come off.
 */
interface Mien {
  open: number;
  look?: number;
  smile?: number;
  talk?: number;
  bare?: number;
}

/**
 * Paints a half figure whose middle of the lower edge is at 0, 0, with the head at negative y. A
 * half turn about that origin therefore makes the opposite half of a card, and legs can be added
 * below without an offset. Later shapes cover earlier ones: the face lies over the hair, and the
 * crown comes last.
 */
function king({ skin, hair, gold, robe, lining, line }: Dye, mien: Mien): string {
  const { open, look = 0, smile = 0, talk = 0, bare = 0 } = mien;
  const shape = (d: string, fill: string, width = 6) =>
    path(d, { fill, stroke: line, strokeWidth: width, strokeLinejoin: 'round' });
  const mark = (d: string, width = 6) =>
    path(d, { fill: 'none', stroke: line, strokeWidth: width, strokeLinecap: 'round' });
  const eyes = [-30, 30]
    .map(
      x =>
        shape(`M${x - 19} -206Q${x} -224 ${x + 19} -206Q${x} -192 ${x - 19} -206Z`, '#FFFFFF', 5) +
        path(circle(x + 5 + look * 9, -206, 7.5), { fill: line }),
    )
    .join('');
  // Opens the eyes by scaling them about their own height, y −206. At 0.1 or below they would be
  // mere slits, so closed lids with lashes are drawn instead.
  const lids =
    open > 0.1
      ? transformAroundPoint(eyes, [0, -206], { wide: 1, tall: open })
      : mark(
          'M-50 -208Q-31 -192 -12 -208M12 -208Q31 -192 50 -208M-42 -198l-4 9M-30 -196v9M-18 -198l-4 9M42 -198l-4 9M30 -196v9M18 -198l-4 9',
          5,
        );
  // A smile raises the ends of the mouth and lowers its middle. For the waking king, going from 0
  // to 1 moves the left end from −146 to −154 and the control point from −138 to −116.
  const isAwake = skin === AWAKE.skin;
  const lips = isAwake
    ? `M${-20 - 12 * smile} ${-146 - 8 * smile}Q2 ${-138 + 22 * smile} ${22 + 12 * smile} ${-148 - 8 * smile}`
    : `M${-18 - 14 * smile} ${-144 - 8 * smile}Q0 ${-144 + 34 * smile} ${18 + 14 * smile} ${-144 - 8 * smile}`;
  const crown = group(
    {},
    shape('M-86 -246L-104 -350L-52 -300L-28 -372L0 -306L28 -372L52 -300L104 -350L86 -246Z', gold),
    shape('M-88 -262H88V-238H-88Z', lining, 5),
    [-104, -28, 28, 104].map((x, i) => shape(circle(x, i % 3 ? -378 : -356, 11), robe, 5)).join(''),
  );
  // An open mouth replaces the lips once `talk` passes 0.05. As soon as `bare` leaves 0, a fringe
  // is added to fill the place under the crown, which hops up, then falls with the cube of `bare`
  // while drifting right and turning.
  return group(
    {},
    shape('M-230 0V-58C-200 -110 -120 -122 -70 -128H70C120 -122 200 -110 230 -58V0Z', robe),
    [-190, -145, 145, 190].map(x => shape(`M${x} -66L${x + 20} -36L${x} -6L${x - 20} -36Z`, gold, 5)).join(''),
    shape('M-92 -132L0 0H-92L-128 -118ZM92 -132L0 0H92L128 -118Z', lining),
    shape('M-56 -128L0 -24L56 -128Z', '#FFFFFF'),
    [-24, 24, 0].map((x, i) => path(circle(x, i === 2 ? -58 : -104, 5), { fill: line })).join(''),
    shape(
      'M-92 -232C-112 -170 -108 -130 -84 -112C-66 -104 -52 -120 -56 -140L-60 -236ZM92 -232C112 -170 108 -130 84 -112C66 -104 52 -120 56 -140L60 -236Z',
      hair,
    ),
    shape('M-66 -252H66C70 -190 62 -128 0 -112C-62 -128 -70 -190 -66 -252Z', skin),
    mark('M-48 -230Q-30 -242 -14 -230M14 -230Q30 -242 48 -230', 7),
    lids,
    mark('M4 -212L12 -172H-6', 5),
    talk > 0.05 ? shape(circle(0, -142, 14, 3 + 15 * talk), '#7A1620', 5) : mark(lips, 6),
    bare > 0 && shape('M-66 -244C-60 -300 60 -300 66 -244Q0 -266 -66 -244Z', hair),
    transformAroundPoint(crown, [0, -246], {
      x: 330 * progressOfMovementStage(bare, 0.25, 1),
      y: -110 * arc(bare * 0.9) + 760 * bare ** 3,
      turn: 200 * progressOfMovementStage(bare, 0.3, 1),
    }),
  );
}

const heart = 'M0 26C-40 -4 -34 -36 -12 -34C-4 -34 0 -26 0 -20C0 -26 4 -34 12 -34C34 -36 40 -4 0 26Z';
const letter = 'M-22 -34H-8V-6L14 -34H30L8 -6L32 34H15L-2 4L-8 12V34H-22Z';

const PILLOW = smooth(
  parsePathPoints(
    '60 190 .3, 300 216, 700 216, 940 190 .3, 916 400, 916 720, 940 960 .3, 700 934, 300 934, 60 960 .3, 84 720, 84 400',
  ),
);

const QUILT = 'M0 1020C240 990 760 1050 1000 1010V1667H0Z';
const HEM = 'M0 1000C240 970 760 1030 1000 990V1096C760 1136 240 1076 0 1106Z';
/**
 * Used for the free figure alone. The legs begin at y −4 and are placed before the king in the
 * string, so his robe covers the join.
 */
const LEGS =
  path('M-230 -4H230L200 150H-200Z', {
    fill: AWAKE.robe,
    stroke: AWAKE.line,
    strokeWidth: 6,
    strokeLinejoin: 'round',
  }) +
  path('M-200 112H200V152H-200Z', { fill: '#FFFFFF', stroke: AWAKE.line, strokeWidth: 5 }) +
  path('M-130 152H-30V178Q-30 196 -48 196H-150Q-160 160 -130 152ZM130 152H30V178Q30 196 48 196H150Q160 160 130 152Z', {
    fill: AWAKE.lining,
    stroke: AWAKE.line,
    strokeWidth: 5,
  });

export const drawSecondShadowCover = (_ = 0, now: MovementProgress = {}) => {
  const { blink = 0, shut = 0, wake = 0, smile = 0, talk = 0, look = 0, crown: bare = 0, seconds = 0 } = now;
  const { turn = 0, flip = 0, bed = 0, dance = 0 } = now;
  // Lying down and dancing need the king off the card, so the first 45% of `bed` or the first 30%
  // of `dance` counts as getting out. The largest value wins, so movements can overlap without
  // undoing each other.
  const out = Math.max(now.out ?? 0, progressOfMovementStage(bed, 0, 0.45), progressOfMovementStage(dance, 0, 0.3));
  // Overlaps the end of the exit, which is complete at 0.45, so the king moves from the jump into
  // the bed without a pause. His eyes then close between 0.75 and 0.95.
  const lying = progressOfMovementStage(bed, 0.35, 0.8);
  const speech = talk * Math.abs(Math.sin(seconds * 8));
  const gaze = look * Math.sin(seconds * 3);
  const open = 1 - Math.max(blink, shut, progressOfMovementStage(bed, 0.75, 0.95));
  const awake = king(AWAKE, { open, smile, talk: speech, look: gaze, bare });
  // Smile and speech are multiplied by `wake`, so the grey king shows neither while asleep, and
  // blinking matters to him only as far as he is awake.
  const asleep = king(ASLEEP, { open: wake * (1 - blink), smile: smile * wake, talk: speech * wake, look: gaze });
  const corner = (colour: string) =>
    place(path(letter, { fill: colour }), { x: -262, y: -352, scale: 0.95 }) +
    place(path(heart, { fill: colour }), { x: -262, y: -276, scale: 0.92 * (1 + 0.4 * (now.beat ?? 0)) });
  // The upper half is left empty as soon as `out` is above 0, because the free figure takes over.
  // Normally the king is clipped to his half; with the crown coming off the clip is dropped, or
  // the crown would be cut at the frame. The dark bar covers the line where the halves meet.
  const face = group(
    {},
    path(box(-310, -408, 620, 816, 38), { fill: '#FFFAEC', stroke: '#D8C8A4', strokeWidth: 4 }),
    path(box(-226, -392, 452, 784, 8), { fill: 'none', stroke: '#1F5FA8', strokeWidth: 5 }),
    out === 0 && (bare ? awake : group({ clip: box(-226, -392, 452, 392) }, place(awake, {}))),
    group(
      { clip: box(-226, 0, 452, 392) },
      path(box(-226, 0, 452, 392), { fill: '#DDE3DA' }),
      place(asleep, { turn: 180 }),
    ),
    path('M-226 -4H226V4H-226Z', { fill: '#17130F' }),
    corner('#C8202A'),
    place(corner('#2C4A4E'), { turn: 180 }),
  );
  const back =
    path(box(-310, -408, 620, 816, 38), { fill: '#FFFAEC', stroke: '#D8C8A4', strokeWidth: 4 }) +
    path(box(-274, -372, 548, 744, 20), { fill: '#1F5FA8' }) +
    path(
      Array.from({ length: 24 }, (_, i) =>
        sparkPath(-206 + (i % 4) * 137, -310 + Math.floor(i / 4) * 124, 52, 0.3),
      ).join(''),
      {
        fill: '#F7C52E',
      },
    );
  // Acts as the visible width of the turning card: 1 at the start, 0 halfway, −1 at the end. Its
  // sign chooses front or back, and its size is kept at 0.02 or more so the card never collapses
  // to zero width.
  const over = Math.cos(flip * Math.PI);
  const card =
    over === 1
      ? face
      : transformAroundPoint(over > 0 ? face : back, [0, 0], { wide: Math.max(0.02, Math.abs(over)), tall: 1 });
  // Six motifs to a row over eleven rows, with every second row shifted by 100, half the spacing.
  // The crowns on the quilt are offset in the same way by 110 of 220.
  const damask = Array.from({ length: 66 }, (_, i) => {
    const [x, y] = [(i % 6) * 200 + (Math.floor(i / 6) % 2) * 100, Math.floor(i / 6) * 160];
    return path(sparkPath(x, y, 74, 0.3, 0.7), { fill: '#0F4434' }) + path(circle(x, y, 12), { fill: '#0A2E24' });
  }).join('');
  const crowns = Array.from({ length: 15 }, (_, i) => {
    const [x, y] = [(i % 5) * 220 + (Math.floor(i / 5) % 2) * 110 + 10, 1230 + Math.floor(i / 5) * 160];
    return `M${x - 40} ${y}L${x - 50} ${y - 52}L${x - 22} ${y - 28}L${x} ${y - 62}L${x + 22} ${y - 28}L${x + 50} ${y - 52}L${x + 40} ${y}Z`;
  });
  // Kept as one string because it is painted twice: once under the card and again over the king
  // when he is in bed.
  const quilt =
    path(QUILT, { fill: '#A81A2C' }) + path(HEM, { fill: '#F4F7FA' }) + path(crowns.join(''), { fill: '#D9A42A' });
  const [leap, spun] = [easeWithOvershoot(progressOfMovementStage(out, 0.1, 0.9)), -7 + 180 * turn];
  // Starts at 500, 590, the place of the card. With the leap complete he stands at 350, 1190;
  // lying down brings him back to x 500 and up to 590 + 600 − 250 = 940. The `arc` terms shape the
  // path between these places, and the dance adds a bounce that only goes upwards.
  const [x, y] = [
    500 - 150 * leap * (1 - lying),
    590 +
      600 * leap -
      340 * arc(out) -
      250 * lying -
      200 * arc(lying) -
      70 * busy(dance) * Math.abs(Math.sin(seconds * 6)),
  ];
  // Begins with the card's own tilt `spun` and loses it as the leap proceeds, so the change from
  // printed to free figure does not show and he ends upright. The value is `false` while `out` is
  // 0, which is why it is replaced by an empty string where the drawings are joined.
  const risen =
    out > 0 &&
    place(LEGS + awake, {
      x,
      y,
      turn: spun * (1 - leap) + (4 * arc(out) + 13 * busy(dance)) * Math.sin(seconds * 6),
      scale: 1 - 0.06 * leap,
    });
  // Snoring begins late in either way of falling asleep, when the eyes are nearly closed.
  const dreams = Math.max(progressOfMovementStage(bed, 0.85, 1), progressOfMovementStage(shut, 0.7, 1));
  // Order decides what hides what. The card's shadow lies on the quilt and fades as the card
  // leaves or turns edge-on. While the card slides off to the right, the quilt is painted again
  // from `lying` 0.3 onwards, over the king but beneath flames and snores. The parts for the
  // sleeper, crown and heart are empty: their shapes belong to the card, and they reach it by
  // using the same keys in `now`, so a half `turn` asked of the sleeper turns the whole card and
  // brings him to the top.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: '#0F5A44' }),
    damask,
    path('M0 760H1000V1200H0Z', { fill: '#DCE6EE' }),
    path(PILLOW, { fill: '#0A2E24', opacity: 0.5, transform: 'translate(0 26)' }),
    path(PILLOW, { fill: '#8FB4D8' }),
    path(PILLOW, { fill: 'none', stroke: '#F7C52E', strokeWidth: 10, transform: 'translate(40 43) scale(0.92)' }),
    quilt,
    path(box(214, 226, 620, 816, 38), {
      fill: '#06201A',
      blur: 16,
      opacity: 0.45 * (1 - lying) * Math.abs(over),
      transform: `rotate(${spun} 520 630)`,
    }),
    markMovablePart(
      'king card hero eye face',
      transformAroundPoint(place(card, { x: 500, y: 590, turn: spun }), [500, 590], {
        x: 960 * lying,
        y: 160 * lying ** 2,
        turn: 40 * lying,
      }) +
        (risen || '') +
        (lying > 0.3 ? quilt : '') +
        (now.burn
          ? [300, 420, 540, 660, 770]
              .map((x, i) =>
                place(drawFlames(seconds + i, 5 * progressOfMovementStage(now.burn ?? 0, i * 0.08, 0.5 + i * 0.08)), {
                  x,
                  y: 1000 - i * 24,
                  turn: -90,
                }),
              )
              .join('')
          : '') +
        drawSnores(620, 500, seconds, '#FFFAEC', dreams),
      {
        keeps: { blink: 'blink wink', talk: 'talk speak say sing laugh yawn shout', look: 'look glanc watch' },
        does: {
          burn: 'fire burn flam',
          dance: 'danc',
          bed: 'bed lie lay blanket',
          shut: 'asleep sleep doz clos shut snor',
          crown: 'tak remov doff los put giv',
          out: 'out climb step leav escap emerg walk jump stand hop',
          turn: 'turn rotat upside swap switch trad spin',
          flip: 'flip',
          wake: 'wak open',
          smile: 'smil grin happ cheer',
        },
      },
    ),
    markMovablePart('sleeper grey gray shadow sleeping lower bottom second', '', {
      does: { turn: 'turn top up', wake: 'wak open com get look stir', smile: 'smil grin' },
    }),
    markMovablePart('crown', '', { does: { crown: 'fall drop slip slid fly roll com' } }),
    markMovablePart('heart', '', { keeps: { beat: 'beat puls throb glow' } }),
  );
};
