import type { Paint } from './lit';

/** Homes differ: each film has one of these, or what the room has of its own. One strong colour, and whatever goes with it. */

const paint = (colours: string): Paint => {
  const [wall, trim, floor, wood, accent, pale] = colours.split(' ') as [
    string,
    string,
    string,
    string,
    string,
    string,
  ];
  return { wall, trim, floor, wood, accent, pale };
};

export const PAINTS: readonly Paint[] = [
  // Cobalt and lemon.
  paint('#3A62C8 #24409A #B8845E #7A4A3E #FFC93E #FFF4D8'),
  // Wine and honey: deep enough that a red coat stands out.
  paint('#7E2448 #5A1A38 #B87E5A #6A3238 #F6BC5E #FFF2DE'),
  // Violet and gold.
  paint('#7A52B4 #54388E #A06E6A #6A3E58 #F6B83A #FBEBD8'),
  // Forest and pink.
  paint('#2E7E62 #1F5C4E #B47E58 #74483A #FF8A94 #FBEEDC'),
  // Mustard and navy.
  paint('#E8AE3A #B87E2E #9E6848 #5E3E4A #2A4A94 #FFF4DA'),
  // Teal and coral; the other way round faces would be lost.
  paint('#2A909A #1C6C7C #B88468 #7E4A44 #FF8A62 #FFF2E4'),
];
