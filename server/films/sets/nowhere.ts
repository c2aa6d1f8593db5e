import { beam, floor, type Maker, mist, pool, rect, TOP, WIDE } from './kit';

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
      light: kit.light,
    };
  },
};
