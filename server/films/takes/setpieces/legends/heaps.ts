/*
 * Paints one mound and strews it with papers, books, copies of a given thing, or coins and gems.
 * Words decide which: the noun of the thing if there is one, otherwise what is told and where it
 * happens, and gold if nothing fits. The tests run from the special to the general and the first
 * that fits returns, so their order matters. Only the gold uses the clock.
 */
import { disc, fill, many, place, rect, times } from '../../kit';
import type { Scene } from '../../stage';

/** Whatever lies in a heap, so that somebody large can lie on it. */

const GOLD = ['#F2B83A', '#FFD95E', '#D8942A'];
/** What it lies on shines, or is whatever it has gathered. */
export function heap({ what, side, top, beat, place: site }: Scene, clock: number) {
  // In a tall picture one sees more of it.
  const deep = top > 1000 ? 2.3 : 1;
  const wide = Math.min(side, 900);
  // It reaches 80 beyond wide on both sides and goes down to 700, so the pieces strewn between
  // -wide and wide have ground under them.
  const mound = `M${-wide - 80} 200C${-wide * 0.9} 30 ${-wide * 0.6} 30 ${-wide * 0.4} 24C0 -50 ${wide * 0.4} -40 ${wide * 0.6} 10C${wide * 0.9} 30 ${wide} 90 ${wide + 80} 200V700H${-wide - 80}Z`;
  const hasBooks = what ? /book|novel|dictionar|comic/.test(what.noun) : /librar|bookshop/.test(`${beat.told} ${site}`);
  const isGold = !what || /gold|coin|treasure|jewel|gem|chest/.test(what.noun);
  const isPaper = what !== undefined && /bill|paper|letter|homework|tax|mail|form|book/.test(what.noun);
  // A book matches the pattern for paper too, so it is kept out here and falls through to the next
  // branch: a letter ends here, a novel below.
  if (isPaper && !/book/.test(what.noun))
    return (
      fill(mound, '#D8CFC0') +
      many(130 * deep, 5, ({ between }, i) => {
        const x = between(-wide, wide);
        return place(
          rect(-44, -58, 88, 116, i % 9 === 4 ? '#FFD9D2' : i % 3 ? '#FFFFFF' : '#F0EAE0', 4) +
            times(4, row => rect(-32, -26 + row * 17, row === 3 ? 30 : 62, 6, '#A8A4B4', 3)) +
            rect(-32, -48, 38, 11, what.name === 'brick' ? '#A8A4B4' : '#D8404A', 3),
          { x, y: 50 + between(0, 240) * deep + Math.abs(x) * 0.05, turn: between(-70, 70), scale: between(0.8, 1.15) },
        );
      })
    );
  if (hasBooks)
    return (
      fill(mound, '#6A4A3A') +
      many(90 * deep, 5, ({ between }, i) => {
        const x = between(-wide, wide);
        const tone = ['#B8343E', '#2E6AA8', '#3E8A5A', '#D89A2E', '#7A4AA0', '#2A8A8A'][i % 6]!;
        // Two of three books lie flat with their pages showing, the third shows its cover. As the
        // colours go by i % 6, covers come only in the first and the fourth: book 3 is a cover in
        // '#D89A2E'.
        return place(
          i % 3
            ? rect(-86, -24, 172, 46, tone, 6) + rect(-74, -16, 160, 30, '#F6EEDC', 3) + rect(-86, -24, 30, 46, tone, 6)
            : rect(-60, -80, 120, 160, tone, 7) +
                rect(-42, -56, 84, 26, '#FFE9A8', 4) +
                rect(-54, -80, 10, 160, '#1E1424', 3, { opacity: 0.25 }),
          {
            x,
            y: 40 + between(0, 240) * deep + Math.abs(x) * 0.05,
            turn: between(-26, 26) + (i % 5 ? 0 : 60),
            scale: between(0.85, 1.15),
          },
        );
      })
    );
  if (!isGold && what)
    return (
      fill(mound, '#C8B49A') +
      many(70 * deep, 5, ({ between }, i) => {
        const x = between(-wide, wide);
        // The longer side becomes 175 whatever the thing measures: 350 by 200 gives 0.5, hence 175
        // by 100, before the scatter of 0.8 to 1.2.
        const size = 175 / Math.max(what.tall, what.wide);
        return what.draw({
          x,
          y: 60 + between(0, 190) * deep + Math.abs(x) * 0.06,
          scale: size * between(0.8, 1.2),
          turn: between(-60, 60) + (i % 2 ? 0 : 90),
          isAloft: true,
          // Everybody's has another colour, unless somebody says which.
          ...(!what.thing?.colour && {
            as: { colour: ['#D8434E', '#3E7AC8', '#E8A83A', '#4EA86A', '#9A62C8'][i % 5] },
          }),
        });
      })
    );
  const gems = many(12, 8, ({ between }, i) =>
    place(fill('M-18 -8L-8 -20H8L18 -8L0 18Z', ['#E8404E', '#4AB8F0', '#6ED08A', '#B06AE8'][i % 4]!), {
      x: between(-wide, wide),
      y: between(60, 240),
      turn: between(-40, 40),
      scale: between(0.9, 1.5),
    }),
  );
  return (
    fill(mound, GOLD[2]!) +
    many(230 * deep, 3, ({ between }, i) => {
      const x = between(-wide - 40, wide + 40);
      // The power crowds the coins towards the top: 0.5 becomes 0.41, so the middle coin lies
      // about 130 down and not 160 if deep is 1. The share of x lowers those at the sides, where
      // the mound slopes away.
      const y = 14 + between(0, 1) ** 1.3 * 320 * deep + Math.abs(x) * 0.05;
      // A coin is white for 0.12 out of every 2 units of the clock, and the 0.137 keeps neighbours
      // from flashing together.
      const wink = (clock * 0.5 + i * 0.137) % 1 < 0.06;
      return disc(x, y, between(15, 23), wink ? '#FFFFFF' : GOLD[i % 3]!, between(7, 12));
    }) +
    gems
  );
}
