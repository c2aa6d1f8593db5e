/*
 * Seats up to four figures behind one table and lets them do one thing together. sortOf picks that
 * thing from the words, and the choice then runs through all of sharing: how far apart they sit,
 * their faces and hands, and what lies on the table. Each figure is placed by its index, which
 * also shifts its rhythm so that they do not all move alike. The guests are drawn first, then the
 * table over their lower halves, then what is on it. Near the end joy changes faces and hands for
 * all.
 */
import { held } from '../../holding';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, isUpright, shown } from '../kit';

/** Two who do the same, together: at a table with cups, over a book or a game, at a piano. Whoever is small stands on a chair. */

type Sort = 'cups' | 'book' | 'game' | 'piano';
/**
 * The order decides when several fit: "they read a letter at the piano" gives the piano. Whatever
 * fits none of them becomes cups.
 */
const sortOf = (told: string): Sort =>
  /\b(?:piano|keyboard|organ)\b/i.test(told)
    ? 'piano'
    : /\b(?:chess|cards?|poker|checkers|monopoly|board ?game|dominoe?s|scrabble)\b/i.test(told)
      ? 'game'
      : /\b(?:read\w*|book|map|letter|newspaper|stud(?:y|ies|ying))\b/i.test(told)
        ? 'book'
        : 'cups';

/** So high is the table. */
const TOP = -226;

const steam = (clock: number, x: number, y: number) =>
  times(3, i => {
    // The sine below is 0 at both ends of the round, so a wisp is unseen when it jumps back to the
    // bottom.
    const own = (clock * 0.5 + i / 3) % 1;
    return line(`M${x + (i - 1) * 14} ${y - 70 * own}q12 -18 0 -34q-12 -16 0 -32`, '#FFFFFF', 7, {
      opacity: 0.7 * Math.sin(own * Math.PI),
    });
  });
const note = (x: number, y: number, scale: number, opacity: number, tone: string) =>
  place(
    line('M0 0V-44L28 -52V-8', tone, 8, { opacity }) +
      disc(-9, 0, 12, tone, 9, { opacity }) +
      disc(19, -8, 12, tone, 9, { opacity }),
    { x, y, scale },
  );

function table(wide: number, isPiano: boolean) {
  // Every third and seventh black key is only a thin line, which leaves the groups of two and of
  // three.
  if (isPiano)
    return (
      rect(-wide - 20, TOP - 10, 2 * wide + 40, 250, '#2A2230', 14) +
      rect(-wide, TOP + 66, 2 * wide, 14, '#4A3C52', 6) +
      rect(-wide + 10, 14, 44, 40, '#2A2230', 6) +
      rect(wide - 54, 14, 44, 40, '#2A2230', 6) +
      // The keys lie before those who play.
      rect(-wide, TOP - 34, 2 * wide, 34, '#FFFFFF', 5) +
      times(Math.floor(wide / 17), i =>
        rect(-wide + 26 + i * 34, TOP - 34, i % 7 === 2 || i % 7 === 6 ? 3 : 16, 20, '#1C1826', 2),
      )
    );
  return (
    fill(`M${-wide} ${TOP}H${wide}L${wide + 26} 40H${-wide - 26}Z`, '#C8423E') +
    times(5, i => fill(`M${-wide + (i + 0.5) * (wide / 2.5)} ${TOP}l14 266h-46Z`, '#A82E34', { opacity: 0.5 })) +
    rect(-wide - 18, TOP - 16, 2 * wide + 36, 30, '#FFF4E2', 12)
  );
}

function book(clock: number, leaf: number, isMagic: boolean) {
  // Goes from 1 to -1 as leaf goes from 0 to 1 and carries the page from right to left; at 0.5 it
  // stands on edge. Close to both ends it is left out, since it would lie flat on the page below.
  const turn = Math.cos(leaf * Math.PI);
  return (
    fill(
      `M-190 ${TOP - 6}L-160 ${TOP - 74}Q-80 ${TOP - 104} 0 ${TOP - 70}Q80 ${TOP - 104} 160 ${TOP - 74}L190 ${TOP - 6}Z`,
      '#7A3A2A',
    ) +
    fill(
      `M-174 ${TOP - 14}L-150 ${TOP - 76}Q-80 ${TOP - 104} 0 ${TOP - 72}V${TOP - 8}Q-90 ${TOP - 34} -174 ${TOP - 14}Z`,
      '#FFF6E0',
    ) +
    fill(
      `M174 ${TOP - 14}L150 ${TOP - 76}Q80 ${TOP - 104} 0 ${TOP - 72}V${TOP - 8}Q90 ${TOP - 34} 174 ${TOP - 14}Z`,
      '#F4E6C8',
    ) +
    [0, 1, 2]
      .map(i =>
        line(
          `M${-136 - i * 8} ${TOP - 70 + i * 17}Q-80 ${TOP - 90 + i * 17} -22 ${TOP - 66 + i * 17}M${136 + i * 8} ${TOP - 70 + i * 17}Q80 ${TOP - 90 + i * 17} 22 ${TOP - 66 + i * 17}`,
          '#B09A7A',
          5,
        ),
      )
      .join('') +
    (leaf > 0.02 && leaf < 0.98
      ? fill(
          `M0 ${TOP - 72}Q${80 * turn} ${TOP - 170} ${156 * turn} ${TOP - 120}L${176 * turn} ${TOP - 40}Q${80 * turn} ${TOP - 80} 0 ${TOP - 8}Z`,
          '#FFFDF2',
        )
      : '') +
    (isMagic
      ? times(9, i => {
          const own = (clock * 0.45 + i / 9) % 1;
          return place(
            fill('M0 -16L5 -5L16 0L5 5L0 16L-5 5L-16 0L-5 -5Z', ['#FFE27A', '#8AF0D8', '#F0A0F0'][i % 3]!, {
              opacity: 1 - own,
            }),
            { x: (i - 4) * 34 + 26 * Math.sin(own * 6 + i), y: TOP - 90 - 330 * own, scale: 1.5 },
          );
        })
      : '')
  );
}

const board = (move: number) =>
  fill(`M-170 ${TOP - 8}L-130 ${TOP - 56}H130L170 ${TOP - 8}Z`, '#F2DCB2') +
  times(4, row =>
    times(8, i => {
      if ((row + i) % 2) return '';
      // Gives the edges of the squares for a row line r, wider towards the front: four squares are
      // 130 at the back and 170 at r 4, just as wide as the board itself.
      const at = (n: number, r: number) => (n - 4) * (32.5 + r * 2.5);
      const y = (r: number) => TOP - 56 + r * 12;
      return fill(
        `M${at(i, row)} ${y(row)}H${at(i + 1, row)}L${at(i + 1, row + 1)} ${y(row + 1)}H${at(i, row + 1)}Z`,
        '#8A5230',
      );
    }),
  ) +
  [-118, -70, 74, 122]
    .map((x, i) => {
      // Only the second piece moves, from -70 to 34, with a hop of 80 at half way.
      const [px, py] = i === 1 ? [mix(x, 34, move), TOP - 26 - 80 * Math.sin(move * Math.PI)] : [x, TOP - 26];
      const tone = i < 2 ? '#FFF6E2' : '#2E2836';
      return (
        fill(
          `M${px - 17} ${py}Q${px - 8} ${py - 30} ${px - 9} ${py - 48}H${px + 9}Q${px + 8} ${py - 30} ${px + 17} ${py}Z`,
          tone,
        ) + disc(px, py - 56, 13, tone)
      );
    })
    .join('');

export function sharing(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // Those in by come first, so they are the ones who stay when there are more than four.
  const all = [...by, ...to].slice(0, 4);
  const sort = sortOf(told);
  const gap = all.length > 2 ? 220 : sort === 'cups' ? 300 : 270;
  // Half the width of the table: two with cups get 330, four guests 470, and one alone still gets
  // 290.
  const wide = Math.max(290, (gap * all.length) / 2 + 30);
  const joy = from(0.62, 0.74);
  const move = from(0.3, 0.46);
  const isHot = /\b(?:tea|coffee|hot|cocoa|soup)\b/i.test(told);
  // A dish that is eaten. Things to drink from do not count, for then the teapot stands there and
  // the cups are in their hands.
  const meal =
    sort === 'cups' && what && !/^(?:cup|mug|teapot|bottle|wine|beer|glass)$/.test(what.name) ? what : undefined;
  const cups: string[] = [];
  const guests = all.map((one: Player, i) => {
    // Spreads them evenly around 0, so two with cups sit at -150 and 150. Those right of the
    // middle are flipped, and side points from each towards the middle.
    const x = (i - (all.length - 1) / 2) * gap;
    const flip = x > 0;
    const side = flip ? -1 : 1;
    // They drink in turns, and then all together.
    const sip = Math.max(0, Math.sin(clock * 1.5 + i * Math.PI)) * (1 - joy);
    // All of a dragon has no room there, and its head is enough.
    const size = one.isPerson ? Math.max(1, 0.82 / one.high) : Math.min(620, Math.max(440, one.tall)) / one.tall;
    // Height as drawn. Animals are brought to between 440 and 620, so one of 900 becomes 620.
    const tall = one.tall * size;
    // A person who is short is lifted until the head is level with the others: at 300 high the
    // feet are at -154, and the top is at -454, the same as for one of 430.
    const y = one.isPerson
      ? -24 - Math.max(0, 430 - tall)
      : -Math.max(20, 400 - tall) - 12 * Math.abs(Math.sin(clock * 3 + i)) * joy;
    const face =
      sort === 'game'
        ? joy > 0.3
          ? i % 2
            ? 'shocked'
            : 'laugh'
          : 'thinking'
        : joy > 0.3
          ? 'laugh'
          : sip > 0.5
            ? 'shut'
            : 'glad';
    // Between the table and the mouth. A sip brings it all the way and closer to the body; in the
    // joy at the end it stays up at 0.8 of the way.
    const cup: Point = [x + side * (78 - 40 * sip), mix(TOP - 50, y - tall * 0.82, Math.max(sip, joy * 0.8))];
    if (!one.isPerson) {
      if (sort === 'cups')
        cups.push(
          place(propOf({ name: 'cup' }, 92), { x: x + side * 86, y: TOP }) +
            (isHot ? steam(clock + i, x + side * 76, TOP - 96) : ''),
        );
      const bend = sort === 'piano' ? 5 * Math.sin(clock * 5 + i) : 9 * sip;
      const put = { y, scale: size, flip, isAloft: true, as: { gait: 'sit' as const } };
      // Animals have their heads to one side of where they stand, so act is asked first where the
      // head is, and the body is moved by that much to bring the head to x.
      return one.draw({ ...put, x: x - one.act(put).head[0], turn: side * bend });
    }
    if (sort === 'cups' && isHot) cups.push(steam(clock + i, cup[0], cup[1] - 40));
    // The hand strikes the keys where the sine passes 0 and is up to 26 higher in between. The two
    // values of late keep the hands from striking together.
    const beatAt = (late: number) => TOP - 40 - 26 * Math.abs(Math.sin(clock * 6 + late + i));
    // Undefined leaves a hand to the figure itself. The book is held at its outer edge, counted
    // from the middle of the table and not from x. In a game the first player's hand goes along
    // with the moving piece, and in the end both hands go up.
    const hands: [Point | undefined, Point | undefined] =
      sort === 'piano'
        ? [
            [x + side * 16 + 40 * Math.sin(clock * 2 + i), beatAt(1)],
            [x + side * 96 + 30 * Math.sin(clock * 1.6), beatAt(0)],
          ]
        : sort === 'cups'
          ? [undefined, cup]
          : sort === 'book'
            ? [undefined, [side * -120, TOP - 50]]
            : joy > 0.3
              ? [
                  [x - 90, y - tall * 0.9],
                  [x + 90, y - tall * 0.9],
                ]
              : [undefined, [mix(x + side * 60, -20, i ? 0 : move), TOP - 70]];
    // In a game those with an even index win: they lean back and laugh while the others are
    // shocked.
    return one.draw({
      x,
      y,
      scale: size,
      flip,
      isAloft: true,
      hands,
      ...(sort === 'cups' && { holds: [undefined, held({ name: 'cup' }, { size: 1.35 })] as const }),
      pose: {
        gaze: 0.8,
        nod: sort === 'book' ? 15 - 12 * joy : sip * -8,
        face,
        ...(joy > 0.3 && sort === 'game' && !(i % 2) ? { lean: answering('laugh', clock, joy).lean } : {}),
      },
    });
  });
  const music =
    sort === 'piano'
      ? times(8, i => {
          // Each note fades as it rises and is gone at the top, which hides its jump back to the
          // keys.
          const own = (clock * 0.4 + i / 8) % 1;
          return note(
            (i - 3.5) * 96 + 34 * Math.sin(own * 7),
            TOP - 130 - 440 * own,
            1.3,
            1 - own,
            i % 2 ? '#FFE27A' : '#FFFFFF',
          );
        })
      : '';
  const isMagic = /\b(?:spell\w*|magic\w*|potions?|fairy|witch|wizard)\b/i.test(told);
  // The book also sparkles when joy is past half, even with no magic told; the glow around it
  // needs the words. A meal shrinks to 0.65 of its size as it is eaten.
  const on =
    sort === 'book'
      ? book(clock, (clock * 0.45) % 1, isMagic || joy > 0.5)
      : sort === 'game'
        ? board(move)
        : meal
          ? disc(0, TOP - 8, 110, '#FFFFFF', 17) +
            place(propOf(meal.thing!, Math.min(150, Math.max(100, meal.tall))), {
              y: TOP - 10,
              scale: 1 - 0.35 * from(0.2, 0.9),
            })
          : sort === 'cups'
            ? place(propOf({ name: 'teapot' }, 100), { y: TOP }) + disc(0, TOP - 4, 1, '#FFFFFF')
            : '';
  const order = sort === 'piano' ? guests.join('') + table(wide, true) : guests.join('') + table(wide, false);
  // The lower edge at -40 lies above the foot of the table, so what is under it need not be drawn.
  return shown(
    scene,
    order + on + cups.join('') + music,
    { left: -wide - (isUpright(scene) ? 20 : 90), right: wide + (isUpright(scene) ? 20 : 90), top: -600, low: -40 },
    sort === 'book' && isMagic ? { glow: shine(0, TOP - 90, 340, '#B0F0D0', 0.5) } : {},
  );
}
