/*
 * Draws a row of animals or people behind a laid table, who sip in turn and then raise their cups
 * towards the end. The words told with the beat decide between tea and birthday, which changes the
 * hats, the pot and where the cake stands. Each guest is built from one x, one height and one cup
 * position, so body, paw, hat and cup move together. The layers are then joined from back to
 * front, and the cloth covers whatever the guests have below its edge.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, confetti, isUpright, shown } from '../kit';
import { sat } from './sitter';

/**
 * Hats and pennants wrap round with a written-out `% 5`, and the four candles index this directly.
 * Another length means changing those places too.
 */
const TONES = ['#E8503A', '#F2C23A', '#4AA8E0', '#8A6AD8', '#5ABA6A'];
/**
 * Its origin is the middle of the brim and the tip is at -112, so whoever places it gives the spot
 * where it rests on the head.
 */
const cone = (tone: string) =>
  fill('M-46 0L0 -112L46 0Q0 16 -46 0Z', tone) +
  line('M-30 -34L34 -10M-16 -70L22 -50', '#FFFFFF', 9) +
  disc(0, -114, 15, '#FFFFFF');

/** Hats, cups and something sweet: they drink to each other, and then to us. */
export function party(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const isTall = isUpright(scene);
  const isTea = /\btea\b/i.test(told);
  const isBirthday = /\bbirthday\b/i.test(told);
  const named = [...by, ...to];
  // Two named give two guests, five give four, or three on an upright picture. A single one gives
  // three, and the modulo below then seats that same player three times. At least one must be
  // named.
  const count = named.length > 1 ? Math.min(named.length, isTall ? 3 : 4) : 3;
  const all: readonly Player[] = Array.from({ length: count }, (_, i) => named[i % named.length]!);
  const top = -250;
  const gap = isTall ? 214 : 250;
  const toast = from(0.56, 0.64);
  const guests = all
    .map((one, i) => {
      // Centred round 0: three guests with a gap of 250 sit at -250, 0 and 250, four at -375,
      // -125, 125 and 375.
      const x = (i - (count - 1) / 2) * gap;
      const isMiddle = i === Math.floor(count / 2);
      const high = isMiddle ? 560 : 490;
      const y = -70 - (toast > 0.5 ? 12 * Math.abs(Math.sin(clock * 7 + i)) : 0);
      // True for one step in three, and `i * 0.7` shifts the guests against each other. At clock 0
      // the first two sip (0 and 0.7 both floor to 0) while the third (1.4) doesn't.
      const sips = toast < 0.1 && Math.floor(clock * 1.1 + i * 0.7) % 3 === 0;
      // Guests right of 60 hold the cup on their left, the others on their right, to match `flip`
      // and `paws` below. With the edge at -250 it rests at -296, is sipped at -400 and is raised
      // to -446.
      const cup = [x + (x > 60 ? -104 : 104), toast > 0.2 ? top - 196 : sips ? top - 150 : top - 46] as const;
      const face =
        toast > 0.4 ? 'cheer' : sips ? 'shut' : (['laugh', 'glad', 'tender'] as const)[(i + Math.floor(clock)) % 3]!;
      // Whoever `sat` gives nothing for is drawn standing instead, with the cup in hand if it is a
      // person.
      const body =
        sat(one, {
          x,
          y,
          high,
          clock: clock + i,
          face,
          flip: x > 60,
          eyes: [i ? -0.4 : 0.6, 0],
          nod: 4 * Math.sin(clock * 2 + i),
          paws: x > 60 ? [[cup[0], cup[1]], undefined] : [undefined, [cup[0], cup[1]]],
        }) ??
        one.draw({
          x,
          y: one.isPerson ? 120 : y,
          scale: one.isPerson ? 1.05 : Math.min(420 / one.tall, 300 / one.wide),
          isAloft: true,
          pose: { face },
          hands: one.isPerson ? [[cup[0], cup[1]], undefined] : undefined,
        });
      return (
        body +
        (isTea && !isBirthday
          ? ''
          : place(cone(TONES[i % 5]!), {
              x: x + 4,
              y: y - high * 0.83,
              scale: 0.95,
              turn: 8 * Math.sin(clock * 2 + i),
            })) +
        place(propOf({ name: 'cup' }, 74), { x: cup[0], y: cup[1] + 40, turn: sips ? -24 : 0 })
      );
    })
    .join('');
  // Must come after the guests: it begins at their laps and hides everything beneath.
  const cloth =
    rect(-1600, top, 3200, 900, '#FBF6F0') +
    times(20, i => disc(-1520 + i * 160, top + 6, 82, i % 2 ? '#F4A8BC' : '#FBF6F0', 54)) +
    rect(-1600, top - 4, 3200, 18, '#F4A8BC');
  const pot =
    fill('M-70 -6Q-92 -112 0 -120Q92 -112 70 -6Q0 12 -70 -6Z', '#5A9AC8') +
    fill('M66 -70Q120 -74 116 -124L136 -128Q144 -48 66 -34Z', '#5A9AC8') +
    line('M-72 -90Q-126 -80 -104 -40Q-92 -20 -66 -26', '#5A9AC8', 15) +
    disc(0, -122, 42, shade('#5A9AC8', 0.16), 12) +
    disc(0, -140, 12, '#F2C23A') +
    times(3, i => disc(-34 + i * 34, -60, 10, '#FFFFFF'));
  // Each wisp is a third of a cycle behind the last. The sine makes it transparent at both ends of
  // its way, so the jump back to the start isn't seen.
  const steam = times(3, i => {
    const own = (clock * 0.5 + i / 3) % 1;
    return line(`M${-114 + i * 14} ${top - 90 - 120 * own}q14 -20 0 -40`, '#FFFFFF', 8, {
      opacity: 0.6 * Math.sin(own * Math.PI),
    });
  });
  const cake =
    rect(-92, -76, 184, 76, '#F6D9A8', 12) +
    fill('M-98 -80H98V-50q-16 30 -33 0t-33 0t-33 0t-33 0t-33 0t-31 0Z', '#F48AB0') +
    times(
      4,
      i =>
        rect(-60 + i * 38, -118, 9, 40, TONES[i]!, 2) +
        disc(-55 + i * 38, -126 + 3 * Math.sin(clock * 11 + i), 8, '#FFB84A', 13),
    ) +
    disc(0, 2, 130, '#FFFFFF', 12);
  const bunting =
    line('M-900 -990Q-450 -860 0 -960Q450 -860 900 -990', '#FFFFFF', 6) +
    times(17, i => {
      const x = -800 + i * 100;
      // Follows the two sags of the string: -955 in the middle, -893 at 450 to either side.
      const y = -955 + 62 * Math.abs(Math.sin((x / 900) * Math.PI));
      return fill(`M${x - 34} ${y - 6}H${x + 34}L${x + 4 * Math.sin(clock * 2 + i)} ${y + 74}Z`, TONES[i % 5]!);
    });
  return shown(
    scene,
    bunting +
      guests +
      cloth +
      (isTea ? place(pot, { x: isTall ? -226 : -360, y: top + 70 }) + steam : '') +
      place(cake, { x: isTea ? 150 : 0, y: top + 104, scale: 1.2 }) +
      times(4, i =>
        place(disc(0, 0, 30, '#E8B86A', 13) + disc(0, -6, 24, '#8A4A34', 9), { x: -70 + i * 44, y: top + 150 }),
      ) +
      confetti(clock, from(0.6, 0.7), { wide: isTall ? 400 : 700, high: 960 }),
    { left: isTall ? -330 : -500, right: isTall ? 330 : 500, top: -870, low: -40 },
    { hasGround: true },
  );
}
