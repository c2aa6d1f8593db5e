import { beam, floor, type Maker, many, mist, pool, rect, shine, TOP, WIDE } from './kit';

/** Nobody says where it is: dark colour, and light behind whoever is there. */
export const nowhere: Maker = {
  names: 'nowhere',
  make: (_, kit) => {
    const [top, , low] = kit.sky;
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        {
          far: 1,
          drawing:
            rect(-WIDE, TOP, 2 * WIDE, 3000, beam([kit.dark, top, kit.tone(low, 0)], 0, -1200, 0, -40)) +
            pool(0, -300, 900, 640, kit.glow, 0.55),
        },
        {
          far: 0,
          drawing: floor(kit, top, -60, 0.35) + mist(-60, 70, kit.glow, 0.18) + pool(0, 20, 760, 90, kit.glow, 0.35),
        },
      ],
      // Dust in the light.
      alive: seconds =>
        many(22, kit.where.seed + 9, ({ between }, i) =>
          shine(
            between(-900, 900) + 40 * Math.sin(seconds * 0.3 + i),
            between(-820, -60) - 16 * Math.sin(seconds * 0.5 + i * 2),
            between(7, 22),
            kit.glow,
            0.28 + 0.16 * Math.sin(seconds * 0.9 + i),
          ),
        ),
      aliveFar: 0.5,
      light: kit.light,
    };
  },
};
