/*
 * Builds three bolts as drawing strings when the module loads, each running to the right along y =
 * 0. Later parts of a string lie over earlier ones.
 */
import {
  flatShape,
  INK_COLOUR,
  inkedCircle,
  inkedShape,
  inkLine,
  repeatDrawing,
  transformDrawing,
} from '../../art/creatures/kinds/drawingKit';

const bolt = (trail: string, light: string, head: string) =>
  inkedShape('M40 -26C180 -70 300 -64 430 -74L430 74C300 60 180 40 40 26Z', trail) +
  flatShape('M90 -10C200 -34 300 -30 440 -40V40C300 26 200 20 90 10Z', light) +
  repeatDrawing(9, i =>
    inkedCircle(70 + ((i * 67) % 330), -104 + ((i * 83) % 208), 7 + (i % 3) * 4, i % 2 ? light : trail, false),
  ) +
  head;
const flame = (size: number, fill: string) =>
  transformDrawing(
    inkedShape(
      'M-150 -30C-60 -90 20 -96 60 -60C96 -26 96 26 60 60C20 96 -60 90 -150 30C-110 20 -110 -20 -150 -30Z',
      fill,
    ),
    450,
    0,
    size,
  );
export const magicBoltDrawings = {
  fire: bolt('#F2642E', '#FFC24A', flame(1.1, '#F2642E') + flame(0.66, '#FFE06A')),
  magic: bolt('#8A5AF0', '#C8F4FF', inkedCircle(450, 0, 84, '#B08AFF') + inkedCircle(450, 0, 46, '#F4FFFF', false)),
  storm:
    inkLine('M20 0L150 -60L200 30L330 -50L370 30L520 -20', INK_COLOUR, 44) +
    inkLine('M20 0L150 -60L200 30L330 -50L370 30L520 -20', '#8AD0FF', 30) +
    inkLine('M20 0L150 -60L200 30L330 -50L370 30L520 -20', '#FFFFFF', 13),
};
