/*
 * Draws people kneading behind a table and then what they have made, chosen from the told text.
 * One value, ready, leads the change: as it rises, the kneading, the dough and the white puffs die
 * away and the finished goods hop up on their board. The cooks are worked out first and give a
 * figure and a piece of dough each, kept apart because the table and its flour have to be drawn
 * between the two.
 */
import type { ThingName } from '../../../../../art/things/drawn';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, isUpright, seenAs } from '../kit';
import { boards, near, steam, TOP } from './furnishings';

/** Hands in dough, flour on everybody's nose, and then it's done: bread, cookies, dumplings, a cake. */

const MADE: readonly (readonly [RegExp, ThingName, number])[] = [
  [/\bcookies?|biscuits?|gingerbread\b/i, 'cookie', 5],
  [/\bcupcakes?|muffins?\b/i, 'cupcake', 4],
  [/\bpizzas?\b/i, 'pizza', 1],
  [/\bcakes?\b/i, 'cake', 1],
  [/\b(?:pies?|tarts?)\b/i, 'pie', 1],
  [/\bpancakes?\b/i, 'pancakes', 1],
  [/\bcroissants?\b/i, 'croissant', 4],
];
const DUMPLINGS = /\b(?:dumplings?|ravioli|pierogi|gyoza|tortellini|wontons?)\b/i;

const dumpling = (x: number, y: number, size = 1) =>
  place(
    fill('M-40 0Q-44 -34 0 -40Q44 -34 40 0Q0 14 -40 0Z', '#FBEBCB') +
      fill('M8 -38Q44 -34 40 0Q18 8 4 6Q30 -12 8 -38Z', '#E8CF9E') +
      times(5, i => line(`M${-22 + i * 11} -36v13`, '#D9B981', 4)),
    { x, y, scale: size },
  );
const loaf = (x: number, y: number) =>
  place(
    fill('M-120 0Q-136 -74 -60 -92Q0 -106 60 -92Q136 -74 120 0Z', '#D8914A') +
      fill('M40 -96Q136 -80 120 0H60Q96 -50 40 -96Z', '#BC7434') +
      [-56, 0, 56].map(at => line(`M${at - 18} -84Q${at + 6} -60 ${at + 4} -28`, '#F8DCA4', 13)).join(''),
    { x, y },
  );

/** What comes out of an oven, on 0, 0. */
export function goods(told: string) {
  // The first match in MADE wins, so "cake and pizza" gives a pizza. Dumplings outrank them all,
  // and a text that names none of these gives a loaf.
  const found = MADE.find(([words]) => words.test(told));
  const name = found && thingFor(found[1])?.thing;
  if (DUMPLINGS.test(told))
    return (
      disc(0, 0, 190, '#FFFFFF', 22) +
      [-116, -58, 0, 58, 116].map(at => dumpling(at, -8)).join('') +
      [-86, -28, 30, 88].map(at => dumpling(at, -40)).join('')
    );
  // Several are drawn smaller and share 330 units: five cookies are 66 apart, from -132 to 132. A
  // single one sits at 0.
  const [, , count = 1] = found ?? [];
  return name
    ? times(count, i =>
        place(propOf(name, count > 1 ? 92 : 168), {
          x: (i - (count - 1) / 2) * (330 / Math.max(2, count)),
        }),
      )
    : loaf(0, 0);
}

/** What lies there in the end, and how it smells. */
function finished(told: string, clock: number, part: number) {
  if (part <= 0) return '';
  const y = TOP - 16;
  // It springs up by 46 half way and is back on the table when part reaches 1, growing from 0.8 to
  // full size.
  return place(
    rect(-190, y - 12, 380, 16, '#8A6A5A', 8) + place(goods(told), { y: y - 8 }) + steam(clock, 0, y - 150, 1.3),
    { y: -46 * Math.sin(Math.min(1, part) * Math.PI), scale: mix(0.8, 1, part) },
  );
}

export function baking(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const all = [...by, ...to].slice(0, 4);
  const gap = isUpright(scene) ? (all.length > 2 ? 165 : 205) : all.length > 2 ? 215 : 250;
  // Half the table's width, with room for all: four in an upright picture need 165 * 4 / 2 + 40 =
  // 370, while one alone still gets 240.
  const wide = Math.max(isUpright(scene) ? 240 : 370, (gap * all.length) / 2 + 40);
  const ready = from(0.56, 0.68);
  const isDumplings = DUMPLINGS.test(told);
  const smokes = /\b(?:smok\w*|burn\w*|burnt|black)\b/i.test(told);
  const glad = smokes ? 0 : ready;
  // "And the little boy steals a piece"
  const steals = /\b(?:steals?|stealing|snatch\w*|nibbl\w*|sneaks?)\b/i.test(told);
  // Rests at 0 until the clock shows 3.2, then goes smoothly to 1 at the mouth and back in about
  // 1.85. It moves a hand just when ready is past 0.5.
  const bite = steals ? 0.5 - 0.5 * Math.cos(Math.max(0, clock - 3.2) * 3.4) : 0;
  const heads: Point[] = [];
  const cooks = all.map((one: Player, i) => {
    const x = (i - (all.length - 1) / 2) * gap;
    const flip = all.length > 1 ? x > 0 : false;
    const side = flip ? -1 : 1;
    const size = one.isPerson ? Math.max(1, 0.8 / one.high) : seenAs(one, 380, 560);
    const tall = one.tall * size;
    // Short cooks are lifted so that they show above the table: one 340 tall gets -124, which puts
    // the top at -464. Those under 0.8 in height end 40 lower and so still look small.
    const y = -24 - Math.max(0, (one.high < 0.8 ? 400 : 440) - tall);
    const press = Math.sin(clock * 5 + i * 0.9) * (1 - ready);
    // The spot where this one kneads, 76 ahead in the direction faced, or the middle for one
    // alone. Hands and dough both follow it.
    const at = all.length > 1 ? x + side * 76 : 0;
    // If the text tells of stealing, a person other than the first moves one hand between the
    // goods and the mouth once they are ready. The others throw up both hands, higher when it
    // smokes.
    const seen = one.act({
      x,
      y: y + 6 * Math.max(0, press),
      scale: size,
      flip,
      isAloft: true,
      hands: one.isPerson
        ? i > 0 && steals
          ? [
              ready > 0.5
                ? [mix(at, x + side * 24, bite), mix(TOP - 80, y - tall * 0.8, bite)]
                : [at + 34 + 12 * press, TOP - 40 - 13 * press],
              undefined,
            ]
          : ready > 0.5
            ? [
                [x - 92, y - tall * (smokes ? 0.86 : 0.78) - 12 * Math.sin(clock * 7 + i)],
                [x + 92, y - tall * (smokes ? 0.86 : 0.78) + 12 * Math.sin(clock * 7 + i)],
              ]
            : [
                [at + 34 + 12 * press, TOP - 40 - 13 * press],
                [at - 34 + 12 * press, TOP - 36 + 13 * press],
              ]
        : undefined,
      pose: {
        gaze: ready > 0.4 ? 0.5 : all.length > 1 && Math.sin(clock * 1.3 + i * 2) > 0.4 ? 1 : 0.5,
        nod: ready > 0.4 ? -3 : 12 + 3 * press,
        lean: 5 * Math.max(0, press),
        face: ready > 0.4 ? (smokes ? 'shocked' : 'laugh') : Math.sin(clock * 1.3 + i * 2) > 0.4 ? 'laugh' : 'glad',
      },
    });
    heads.push(seen.head);
    const way = flip ? -1 : 1;
    const flour = one.isPerson
      ? disc(seen.head[0] + way * 30, seen.head[1] + 34, 12, '#FFFFFF', 9, { opacity: 0.9 }) +
        disc(seen.head[0] - way * 8, seen.head[1] + 42, 9, '#FFFFFF', 7, { opacity: 0.8 })
      : '';
    // Pressing flattens the lump: at press 1 its radii are 83 across and 26 down, against 74 and
    // 33 at rest.
    const dough =
      ready < 0.5
        ? isDumplings
          ? dumpling(at, TOP - 14, 1 + 0.06 * press)
          : disc(at, TOP - 38 + 6 * press, 74 + 9 * press, '#F7E3BC', 33 - 7 * press) +
            disc(at - 14, TOP - 46 + 6 * press, 46, '#FFF1D2', 14)
        : '';
    return { drawing: seen.drawing + flour, dough };
  });
  const puffs = times(6, i => {
    const own = (clock * 0.8 + i / 6) % 1;
    return disc((i - 2.5) * 110 + 30 * own, TOP - 30 - 130 * own, 22 + 40 * own, '#FFFFFF', undefined, {
      opacity: 0.55 * (1 - own) * (1 - ready),
    });
  });
  const flour = many(26, 5, ({ between }) =>
    disc(between(-wide + 40, wide - 40), TOP - between(0, 9), between(8, 34), '#FFFFFF', between(3, 7), {
      opacity: 0.9,
    }),
  );
  const smoke = smokes
    ? times(12, i => {
        // Each cloud is a twelfth of a round apart from the next, rises by 520 and fades to
        // nothing, so its return to the table isn't seen.
        const own = (clock * 0.4 + i / 12) % 1;
        return disc(
          (i % 4) * 60 - 90 + 90 * own * (i % 2 ? 1 : -1),
          TOP - 60 - 520 * own,
          50 + 90 * own,
          '#4A4650',
          undefined,
          {
            opacity: 0.75 * (1 - own) * Math.max(0.2, ready),
          },
        );
      })
    : '';
  const sun = /\bsun\w*|\bmorning\b/i.test(told)
    ? fill('M620 -980L900 -760L120 200H-360Z', '#FFEFB0', { opacity: 0.3 })
    : '';
  // Cooks come before the table in the drawing, dough and goods after it, so that hands end up
  // behind and food on top. Sunlight takes precedence over the warm glow of the goods, and burnt
  // ones have no glow of their own.
  return near(
    scene,
    sun +
      smoke +
      cooks.map(({ drawing }) => drawing).join('') +
      boards(wide) +
      flour +
      rect(-wide + 20, TOP - 92, 66, 76, '#F2F2F6', 10) +
      rect(-wide + 20, TOP - 70, 66, 26, '#D8543C') +
      place(rect(-70, -14, 140, 28, '#C88A52', 14) + rect(-100, -6, 200, 12, '#A86E3E', 6), {
        x: wide - 100,
        y: TOP - 26,
        turn: -6,
      }) +
      cooks.map(({ dough }) => dough).join('') +
      puffs +
      finished(told, clock, ready),
    { left: -wide + 10, right: wide - 10, top: -600, low: TOP + 130 },
    sun
      ? { glow: shine(260, -480, 600, '#FFE39A', 0.35) }
      : glad
        ? { glow: shine(0, TOP - 60, 260, '#FFE2A0', 0.25 * glad) }
        : {},
  );
}
