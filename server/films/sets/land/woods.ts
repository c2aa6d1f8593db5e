import { along, beam, disc, fill, floor, heavens, type Kit, type Maker, mist, rect } from '../kit';

/** A trunk as high as the picture, with a crown that nobody sees the end of. */
const trunk = (colour: string, wide: number, lean: number) =>
  fill(
    `M${-wide * 0.9} 10Q${-wide * 0.45} -60 ${-wide * 0.42 + lean * 0.3} -500L${lean - wide * 0.3} -2000H${lean + wide * 0.3}L${wide * 0.42 + lean * 0.3} -500Q${wide * 0.45} -60 ${wide * 1.1} 14Z`,
    colour,
  );

const trees = ({ tone, where }: Kit, far: number, count: number, wide: number, y: number) =>
  along(count, where.seed + count, (_, { between }) => {
    const size = wide * between(0.7, 1.3);
    return `<g transform="translate(0 ${y})">${trunk(tone('#3A2E34', far), size, between(-60, 60))}</g>`;
  });

export const forest: Maker = {
  names: 'forest|wood|woods|woodland|grove',
  hour: 'dawn',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { low: -150, sun: { x: 0 }, clouds: 0 }) },
      { far: 0.8, drawing: trees(kit, 0.8, 26, 44, -150) + mist(-170, 150, kit.air, 0.8) },
      { far: 0.55, drawing: trees(kit, 0.5, 15, 70, -120) + mist(-130, 110, kit.air, 0.7) },
      { far: 0.25, drawing: trees(kit, 0.2, 7, 110, -70) },
      { far: 0, drawing: floor(kit, '#3E6A44', -90, 0.35) },
    ],
    near:
      rect(-1600, -2000, 3200, 1150, beam([kit.dark, kit.dark], 0, 0, 0, 1)) +
      along(26, 4, (_, { between }) => disc(0, -850, between(90, 170), kit.dark, between(40, 90))),
    light: kit.light,
  }),
};
