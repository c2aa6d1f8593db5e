/*
 * Tears a bag open down its side and lets up to 18 things drop out. ripping gets the bag from
 * subjectOf, chooses the contents and hands the finished drawing to lookedAt with its framing;
 * isBag tests the name of that same subject. The tear starts at 0.28 and the pieces at 0.34, so
 * nothing leaves a closed bag.
 */
import { disc, fill, line, many, mix, place } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { lookedAt, subjectOf } from './table';

/** A bag gives way at its seam, and all that was in it is on the ground. */
export function ripping(scene: Scene): Shown {
  const one = subjectOf(scene)!;
  const { from, time, seconds, players, beat } = scene;
  const now = time * seconds;
  // A small thing among the players counts as the contents. Without one, piece is money or an
  // apple, depending on the words of the scene and the name of the bag.
  const inner = players.find(each => !each.isPerson && each !== one && each.high < 0.4);
  const open = from(0.28, 0.5);
  const { wide, tall } = one;
  const isMoney =
    /\b(?:bank|robbe\w*|thie\w*|heist|crew|money)\b/.test(`${beat.told} ${scene.setting}`) ||
    /sack|handbag|suitcase/.test(one.name);
  const piece = inner?.thing ?? { name: (isMoney ? 'money' : 'apple') as 'money' };
  const falls = many(18, 5, ({ between }) => {
    // Pieces start between 0.34 and 0.64 and take a third of the shot, so the last has landed by
    // about 0.97. The square in y speeds up the fall, and the other term lifts the path by up to
    // 0.12 of tall midway.
    const own = Math.min(1, Math.max(0, (time - 0.34 - between(0, 0.3)) * 3));
    const [way, size, turn] = [between(-1, 1), tall * between(0.12, 0.18), between(-200, 200)];
    return own <= 0
      ? ''
      : place(propOf(piece, size), {
          x: wide * 0.1 + way * wide * 0.9 * own,
          y: mix(-tall * 0.36, 0, own * own) - 4 * own * (1 - own) * tall * 0.12,
          turn: turn * own,
        });
  });
  return lookedAt(
    scene,
    one,
    one.draw({ turn: open > 0 && open < 1 ? 1.6 * Math.sin(now * 50) : 0 }) +
      (open > 0
        ? fill(
            `M${-wide * 0.05} ${-tall * 0.56}L${wide * (0.08 + 0.14 * open)} ${-tall * 0.4}L${wide * 0.06} ${-tall * 0.3}L${wide * (0.1 + 0.16 * open)} ${-tall * 0.16}L${wide * 0.02} ${-tall * 0.06}L${-wide * 0.02 * open} ${-tall * 0.26}Z`,
            '#1C1218',
          ) +
          line(
            `M${-wide * 0.05} ${-tall * 0.56}L${wide * 0.06} ${-tall * 0.3}L${wide * 0.02} ${-tall * 0.06}`,
            '#E8D4B0',
            tall * 0.008,
          )
        : '') +
      falls +
      disc(0, 4, wide * 0.5, '#14102A', wide * 0.05, { opacity: 0.2 }),
    { high: 1.3, wide: 2.4, fill: 0.84 },
  );
}
export const isBag = (scene: Scene) =>
  /^(?:sack|backpack|handbag|suitcase|flat-(?:shopping-bags|money-bag)|carton|pillow)$/.test(
    subjectOf(scene)?.name ?? '',
  );
