/*
 * Draws a cathedral front with its steps, and a village on fire. The cathedral maker turns a kit
 * into a set, whose layers run from the sky at far 1 to the ground at far 0, each with one drawing
 * string. Strings are joined with +, and SVG paints later shapes over earlier ones, so the order
 * of the parts matters. The fire maker draws nothing itself: it borrows the village and passes it
 * through asTold.
 */
import {
  along,
  fill,
  floor,
  heavens,
  type Kit,
  kitFor,
  line,
  type Maker,
  mist,
  place,
  pool,
  rect,
  times,
} from '../kit';
import { house, isDark, lantern } from './buildings';
import { village } from './country';
import { sidesOf, sunward } from './plants';
import { asTold } from './states';

/**
 * The point x, y is the middle of the sill. The sides rise straight for 60 percent of the height
 * and then bend to a point at y - high; the bars come last so that they lie over the glass.
 */
const window = (kit: Kit, x: number, y: number, wide: number, high: number) => {
  const glass = isDark(kit) ? kit.glow : kit.tone('#3E5A8A', 0.16);
  return (
    fill(
      `M${x - wide / 2} ${y}V${y - high * 0.6}Q${x - wide * 0.4} ${y - high * 0.86} ${x} ${y - high}Q${x + wide * 0.4} ${y - high * 0.86} ${x + wide / 2} ${y - high * 0.6}V${y}Z`,
      glass,
    ) + line(`M${x} ${y}V${y - high}M${x - wide / 2} ${y - high * 0.4}H${x + wide / 2}`, kit.tone('#4A4258', 0.16), 5)
  );
};

/** Two towers, a rose of glass between them, and steps that lead up to the doors. */
export const cathedral: Maker = {
  names:
    'cathedral|cathedral step|cathedral steps|church steps|cathedral square|notre dame|basilica|minster|church front',
  hour: 'dusk',
  make: (_, kit) => {
    const [light, own, dark] = sidesOf(kit, '#A89AA0', 0.2);
    const way = sunward(kit);
    // Sills at -230 and -440 stand 30 above the bands at -200 and -410. The lit strip ends flush
    // with the wall on the sun's side: x + 62 + 48 is x + 110.
    const tower = (x: number) =>
      rect(x - 110, -640, 220, 650, own) +
      rect(way > 0 ? x + 62 : x - 110, -640, 48, 650, light) +
      times(3, i => rect(x - 118, -200 - i * 210, 236, 16, light)) +
      window(kit, x, -440, 74, 170) +
      window(kit, x, -230, 74, 160) +
      times(4, i => fill(`M${x - 116 + i * 62} -640l20 -70l20 70Z`, own)) +
      fill(`M${x - 80} -640L${x} -900L${x + 80} -640Z`, dark);
    // Twelve spokes, 30 degrees apart, run from the centre of the rose and stop at 92, inside its
    // ring of radius 96. For i = 3 the end is 0 -360.
    const rays = Array.from({ length: 12 }, (_x, i) => {
      const a = (i * Math.PI) / 6;
      return `M0 -452L${(Math.cos(a) * 92).toFixed(0)} ${(-452 + Math.sin(a) * 92).toFixed(0)}`;
    }).join('');
    const front =
      rect(-230, -560, 460, 570, own) +
      fill('M-230 -556L0 -700L230 -556Z', light) +
      fill('M-96 -452a96 96 0 1 1 192 0a96 96 0 1 1 -192 0Z', isDark(kit) ? kit.glow : kit.tone(kit.accent, 0.2)) +
      line(
        `${rays}M-96 -452a96 96 0 1 1 192 0a96 96 0 1 1 -192 0ZM-40 -452a40 40 0 1 1 80 0a40 40 0 1 1 -80 0Z`,
        dark,
        7,
      ) +
      times(
        3,
        i =>
          fill(
            `M${-176 + i * 130} 8V-150Q${-166 + i * 130} -222 ${-130 + i * 130} -250Q${-94 + i * 130} -222 ${-84 + i * 130} -150V8Z`,
            light,
          ) +
          fill(
            `M${-164 + i * 130} 8V-140Q${-156 + i * 130} -200 ${-130 + i * 130} -226Q${-104 + i * 130} -200 ${-96 + i * 130} -140V8Z`,
            i === 1 && isDark(kit) ? kit.glow : kit.dark,
          ),
      );
    // Towers at -340 and 340 are 110 wide to each side, so their inner edges at -230 and 230 meet
    // the front. Each step is 18 lower than the last but 20 high, and the overlap of 2 leaves no
    // gap.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { x: sunward(kit) * 560 } }) },
        {
          far: 0.85,
          drawing:
            along(12, 6, (_x, { between }, i) =>
              place(house(kit, { wide: between(260, 340), high: between(240, 400), far: 0.6, n: i, isOld: true }), {
                y: -170,
                scale: 0.6,
              }),
            ) + mist(-190, 120, kit.air, 0.7),
        },
        { far: 0.55, drawing: place(tower(-340) + tower(340) + front, { y: -190 }) },
        {
          far: 0.3,
          drawing:
            times(6, i => rect(-640 - i * 40, -196 + i * 18, 1280 + i * 80, 20, i % 2 ? own : light)) +
            times(2, i => place(lantern(kit, 420, 0.1), { x: i ? 760 : -760, y: -90 })),
        },
        { far: 0, drawing: floor(kit, '#A8989C', -92, 0.16) + pool(0, 0, 700, 70, kit.glow, 0.3) },
      ],
      light: kit.light,
    };
  },
};

/** Where firemen are if nobody says where. */
export const fire: Maker = {
  names: 'house fire|fire scene|burning street',
  hour: 'night',
  // Only asTold gets the second kit, whose told text is replaced; the village itself is drawn with
  // the caller's kit. The spread makes a copy, so the caller's where keeps its own text.
  make: (where, kit) => asTold(village.make(where, kit), kitFor({ ...where, told: 'a burning village' })),
};
