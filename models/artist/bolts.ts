/*
 * Builds the markup of three projectiles once, when the module loads. Fire and magic share one
 * body and differ in colours and in the head, which is added last so that it covers the trail's
 * end. Storm is a zigzag instead.
 */
import { ball, INK, line, moved, plain, solid, times } from '../../art/creatures/kinds/strokes';

/**
 * Modular steps scatter the nine dots without chance: i = 5 gives x = 70 + 335 % 330 = 75 and y =
 * -104 + 415 % 208 = 103.
 */
const bolt = (trail: string, light: string, head: string) =>
  solid('M40 -26C180 -70 300 -64 430 -74L430 74C300 60 180 40 40 26Z', trail) +
  plain('M90 -10C200 -34 300 -30 440 -40V40C300 26 200 20 90 10Z', light) +
  times(9, i => ball(70 + ((i * 67) % 330), -104 + ((i * 83) % 208), 7 + (i % 3) * 4, i % 2 ? light : trail, false)) +
  head;
const flame = (size: number, fill: string) =>
  moved(
    solid('M-150 -30C-60 -90 20 -96 60 -60C96 -26 96 26 60 60C20 96 -60 90 -150 30C-110 20 -110 -20 -150 -30Z', fill),
    450,
    0,
    size,
  );
export const bolts = {
  fire: bolt('#F2642E', '#FFC24A', flame(1.1, '#F2642E') + flame(0.66, '#FFE06A')),
  magic: bolt('#8A5AF0', '#C8F4FF', ball(450, 0, 84, '#B08AFF') + ball(450, 0, 46, '#F4FFFF', false)),
  storm:
    line('M20 0L150 -60L200 30L330 -50L370 30L520 -20', INK, 44) +
    line('M20 0L150 -60L200 30L330 -50L370 30L520 -20', '#8AD0FF', 30) +
    line('M20 0L150 -60L200 30L330 -50L370 30L520 -20', '#FFFFFF', 13),
};
