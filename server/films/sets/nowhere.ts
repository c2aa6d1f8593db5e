/*
 * Draws an outdoor set as strings of shapes, stacked in layers from the sky at `far` 1 to the
 * ground at 0. One call to `make` fixes the still layers from the seed of the place. The `alive`
 * it returns is called later with the seconds, and starts from `seed + 9` each time, so only the
 * sines move its lights.
 */
import { along, disc, fill, floor, heavens, type Maker, many, place, pool, ridge, shine, WIDE } from './kit';
import { pane } from './land/buildings';
import { bush, tree, tuft } from './land/plants';

/** Nobody says where it is: a hill above a town, with a path and a tree, in the light of whatever hour it is. */
export const nowhere: Maker = {
  names: 'nowhere',
  make: (_, kit) => {
    // Each scatter and ridge adds its own offset to this seed; a shared one could make their
    // shapes repeat each other.
    const { seed } = kit.where;
    const town = along(15, seed + 4, (_x, random, i) => {
      const [wide, high] = [random.between(70, 120), random.between(70, 170)];
      const roof = random.between(40, 70);
      const wall = kit.tone(['#E8C8A0', '#D89A78', '#C8B8C8'][i % 3]!, 0.5);
      // Up is negative: with `wide` 100, `high` 100 and `roof` 50, the wall goes from -170 to
      // -270, and the roof from there to -320, 10 wider on each side.
      return (
        fill(`M${-wide / 2} -170V${-170 - high}H${wide / 2}V-170Z`, wall) +
        fill(
          `M${-wide / 2 - 10} ${-170 - high}L0 ${-170 - high - roof}L${wide / 2 + 10} ${-170 - high}Z`,
          kit.tone('#A8483A', 0.44),
        ) +
        pane(kit, -11, -150 - high * 0.8, 22, 30, i, 0.4)
      );
    });
    // `aliveFar` 0.5 splits the layers: those at 1, 0.85 and 0.7 are behind the moving lights,
    // those at 0.35 and 0 before them.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        { far: 0.85, drawing: ridge(seed, -190, 230, kit.tone('#6A8AA0', 0.66), { waves: 3 }) },
        { far: 0.7, drawing: ridge(seed + 2, -176, 110, kit.tone('#6E9A80', 0.5), { waves: 4 }) + town },
        {
          far: 0.35,
          drawing:
            ridge(seed + 5, -120, 70, kit.tone('#6A9A58', 0.3), { waves: 2 }) +
            along(6, seed + 6, (_x, random) =>
              place(tree(kit, random.between(380, 520), 0.3, undefined, random), { y: -120 }),
            ) +
            along(12, seed + 7, (_x, { between }) => place(bush(kit, between(110, 190), 0.24), { y: -96 })),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#86B45C', -84, 0.2) +
            fill(
              `M${-WIDE} 26Q${-WIDE / 2} -14 0 18T${WIDE} 26V118Q${WIDE / 2} 150 0 112T${-WIDE} 118Z`,
              kit.tone('#E6CE9C', 0.12),
            ) +
            pool(0, 10, 760, 80, kit.glow, 0.2) +
            along(34, seed + 8, (_x, { between }, i) =>
              place(tuft(kit.tone('#5E8E48'), between(18, 30), 4) + (i % 3 ? '' : disc(4, -30, 7, kit.accent)), {
                y: i % 2 ? between(-70, -16) : between(160, 420),
              }),
            ),
        },
      ],
      // Seeds in the light.
      alive: seconds =>
        many(9, seed + 9, ({ between }, i) =>
          shine(
            between(-900, 900) + 40 * Math.sin(seconds * 0.3 + i),
            between(-820, -60) - 16 * Math.sin(seconds * 0.5 + i * 2),
            between(7, 18),
            kit.glow,
            0.28 + 0.16 * Math.sin(seconds * 0.9 + i),
          ),
        ),
      aliveFar: 0.5,
      light: kit.light,
    };
  },
};
