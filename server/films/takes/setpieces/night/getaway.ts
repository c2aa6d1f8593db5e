/*
 * Draws a bank robbery's escape in up to two halves. First the robbers run out of the door with
 * their sacks; if the told text names a tandem or a bike, the picture then changes to two of them
 * riding it along a moving street. Bank, alarm and flying banknotes are built before that choice
 * and serve both halves. Who the robbers are is settled in one place, so the same pair that runs
 * is the pair that rides.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { signed } from '../adventure/frame';
import { extra, going, puffs } from '../kit';
import { composed, squareOf } from './square';

/** Banks are left in a hurry, and not always by car. */

const sack =
  fill('M-46 0Q-62 -60 -22 -92L-30 -116H30L22 -92Q62 -60 46 0Q0 12 -46 0Z', '#C89A5A') +
  line('M-24 -92H24', '#7A5430', 9) +
  line('M14 -58Q0 -72 -12 -58T0 -42T12 -26Q0 -12 -14 -26M0 -74V-10', '#5A3A1E', 6);

/**
 * The wheels have radius 82 and their centres lie at y -82, so the origin is on the ground between
 * them and callers can give y as the road. When it isn't moving the spokes rest at their plain 45
 * degree steps.
 */
const tandem = (now: number, isMoving: boolean) => {
  const turn = isMoving ? now * 420 : 0;
  const wheel = (x: number) =>
    place(
      `<circle r="82" fill="none" stroke="#22283A" stroke-width="15"/><circle r="70" fill="none" stroke="#C8D0DC" stroke-width="4"/>` +
        times(8, i => place(line('M0 0V-70', '#C8D0DC', 3), { turn: i * 45 + turn })) +
        disc(0, 0, 11, '#8A94A6'),
      { x, y: -82 },
    );
  return (
    wheel(-262) +
    wheel(262) +
    line(
      'M-262 -82L-130 -82L50 -82L190 -250L-160 -250L-262 -82M-160 -250L-130 -82M20 -250L50 -82M190 -250L262 -82M-130 -82L20 -250',
      '#E8485E',
      15,
    ) +
    line('M-166 -250V-276M16 -250V-276M190 -250L178 -330M20 -250L44 -330', '#3A4256', 11) +
    line('M150 -336Q190 -346 214 -316M14 -336Q54 -346 78 -316', '#22283A', 12) +
    rect(-204, -292, 78, 18, '#22283A', 9) +
    rect(-22, -292, 78, 18, '#22283A', 9) +
    disc(-130, -82, 25, '#F4B83E') +
    disc(50, -82, 25, '#F4B83E')
  );
};

/**
 * Two angles for each leg, the second leg half a turn behind the first. The first angle runs
 * between 25 and 79, the second between -44 and 16, a little out of step so the foot goes round
 * instead of back and forth.
 */
const pedalling = (now: number, ahead: number) => {
  const leg = (a: number) => [52 + 27 * Math.sin(a), -14 + 30 * Math.cos(a - 0.5)] as const;
  const a = now * 9 + ahead;
  return [leg(a), leg(a + Math.PI)] as const;
};

/** "Bank robbers run out of the bank, and their getaway car is a tandem", "… dressed as nuns, with bags of money". */
export function getaway(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from, frame } = square;
  const isRiding = /\b(?:tandem|bicycles?|bikes?)\b/i.test(told);
  // Takes the second group, the costume, and allows one word before it: "dressed as angry nuns"
  // gives "nuns". A plain "in the bank" finds nothing, since a costume from the list has to
  // follow.
  const dress =
    /\b(?:dressed (?:up )?as|disguised as|in|wearing) (\w+ )?(nuns?|clowns?|santas?|pirates?|chefs?|brides?|cowboys?|ballerinas?|astronauts?|grandmas?|knights?|wizards?)\b/i.exec(
      told,
    )?.[2];
  // A costume wins over the scene's own performers, and "nuns" becomes "a nun". Otherwise a
  // missing performer is replaced by the first one, and an empty list by a burglar.
  const robber = (i: number): Player =>
    dress
      ? extra(`a ${dress.toLowerCase().replace(/s$/, '')}`)
      : (scene.by[i] ?? scene.by[0] ?? extra('a burglar in a black mask'));
  // Stays 0 without a bike, so the running half then lasts for the whole scene.
  const rides = isRiding ? from(0.5, 0.56) : 0;
  // Progress of the ride: 0 until 0.6, 0.5 at 0.8, and 1 at the end.
  const away = isRiding ? Math.max(0, scene.time - 0.6) / 0.4 : 0;
  // Columns 2 and 3 of the six are left out because they would stand at -94 and 14, across the
  // edges of the door, which runs from -86 to 46.
  const bank =
    rect(-1400, -1400, 2800, 1700, beam(['#4AA8E8', '#BFE6FA', '#FFF4D8'], 0, -800, 0, 240)) +
    many(12, 4, ({ between }, i) => {
      const up = between(260, 460);
      const x = -980 + i * 170;
      return (
        rect(x, 236 - up, 164, up, i % 2 ? '#C8B0A8' : '#B49AA0') +
        times(8, n => rect(x + 24 + (n % 2) * 70, 264 - up + Math.floor(n / 2) * 70, 40, 42, '#8AB4D0', 3))
      );
    }) +
    rect(-330, -250, 620, 420, '#E8DCC8') +
    fill('M-372 -250H332L-20 -420Z', '#F4EADA') +
    fill('M-300 -264H260L-20 -396Z', '#D8C8B0') +
    rect(-360, -262, 680, 66, '#F4EADA', 4) +
    signed('BANK', -20, -229, 48, '#8A5A2E') +
    rect(-86, -130, 132, 300, '#3A2A3E') +
    times(6, i =>
      i === 2 || i === 3
        ? ''
        : rect(-310 + i * 108, -190, 44, 360, '#FFF8EC', 8) +
          rect(-320 + i * 108, -196, 64, 18, '#D8C8B0') +
          rect(-320 + i * 108, 156, 64, 18, '#D8C8B0'),
    ) +
    times(5, i => rect(-360 - i * 16, 170 + i * 24, 680 + i * 32, 26, i % 2 ? '#E8DCC8' : '#D4C4AE')) +
    rect(-1400, 288, 2800, 1300, beam(['#8A8E9E', '#5A5E72'], 0, 288, 0, 700)) +
    rect(-1400, 288, 2800, 20, '#C8CCD4');
  // Shared by the lamp and by the glow of both halves, so light and lamp flash together.
  const blink = Math.sin(now * 14) > 0 ? 1 : 0.25;
  const alarm = rect(-46, -172, 50, 34, '#E8302E', 10) + disc(-20, -156, 17, '#FF8A7A', undefined, { opacity: blink });
  // Each note has its own speed and its own starting point in a loop, so they don't fall as one
  // sheet. One loop drops it 700, from -260 to 440, and then it begins again at the top.
  const notes = many(24, 8, ({ between }, i) => {
    const own = (now * between(0.3, 0.5) + between(0, 1)) % 1;
    return place(rect(-22, -11, 44, 22, '#7AC47A', 3) + disc(0, 0, 7, '#D8F4D0'), {
      x: between(-380, 380) + 70 * Math.sin(now * 2 + i),
      y: -260 + own * 700,
      turn: 300 * own + i * 30,
    });
  });
  // The running half ends here with its own return; what follows is the ride alone.
  if (rides < 0.5) {
    // Two runners when a tandem waits, since it has two seats, and three otherwise. With a tandem
    // each runs once and stays, the second one 0.12 behind; without it they run in an endless
    // loop, a third of a round apart.
    const runners = [0, 1, 2].slice(0, isRiding ? 2 : 3).map(i => {
      const one = robber(i);
      // Out of the door, down the stairs, and towards us.
      const own = isRiding ? Math.max(0, Math.min(1, scene.time / 0.48 - i * 0.12)) : (now * 0.26 + i * 0.33) % 1;
      // With a tandem the runners end at 130 and -40, beside it; otherwise they fan out to -250,
      // 40 and 270. Place and size follow the same progress, so they grow as they come near.
      const x = mix(-20, (isRiding ? 130 : [-250, 40, 270][i]!) - (isRiding ? i * 170 : 0), own);
      const y = mix(166, 420, own);
      const size = mix(0.55, 1.12, own);
      const tall = one.tall * size;
      // The first of three runners goes left, so both the flip and the side of the sack hand have
      // to be turned round together.
      const seen = going(
        one,
        {
          x,
          y,
          scale: size,
          flip: !isRiding && i === 0,
          hands: [[x + (!isRiding && i === 0 ? -1 : 1) * 86 * size, y - tall * 0.46], undefined],
        },
        now * 560 + i * 130,
        true,
        { face: i % 2 ? 'grin' : 'laugh' },
      );
      // Nothing is drawn in the first hundredth of a run, when a runner has just been put back at
      // the door. The sack's origin is its bottom, so it is set 96 * size below the hand to bring
      // its neck there.
      return {
        y,
        drawing:
          own <= 0.01
            ? ''
            : seen.drawing +
              place(sack, {
                x: seen.near[0],
                y: seen.near[1] + 96 * size,
                scale: size * 0.94,
                turn: 8 * Math.sin(now * 11 + i),
              }),
      };
    });
    // Sorted by y, so whoever is lower on the picture, and thus nearer, covers the others.
    return composed(
      square,
      bank +
        alarm +
        (isRiding ? place(tandem(now, false), { x: 210, y: 470, scale: 0.86 }) : '') +
        runners
          .sort((a, b) => a.y - b.y)
          .map(({ drawing }) => drawing)
          .join('') +
        notes,
      { push: 0.05, up: 10, glow: shine(-20, -156, 330, '#FF4A3A', 0.35 * blink) },
    );
  }
  const x = mix(60, frame.isTall ? 40 : 110, Math.min(1, away));
  const y = 440 + 3 * Math.sin(now * 20);
  const seats: readonly Point[] = [
    [-152, -50],
    [32, -50],
  ];
  // The first seat is the rear one and takes robber 1, so robber 0 sits in front. Hands are given
  // in the picture's own coordinates: for the rear rider -152 + 178 is 26 from the tandem's
  // origin, which falls on the rear handlebar.
  const riders = seats
    .map(([sx, sy], i) => {
      const one = robber(1 - i);
      const size = (one.isPerson ? 0.9 : Math.min(2, 340 / one.tall)) / Math.max(0.7, one.high);
      return one.draw({
        x: x + sx,
        y: y + sy + 6 * Math.sin(now * 9 + i * 2),
        scale: size,
        isAloft: true,
        hands: one.isPerson
          ? [
              [x + sx + 178, y - 326],
              [x + sx + 172, y - 320],
            ]
          : undefined,
        pose: {
          legs: pedalling(now, i * 0.4),
          lean: 16,
          face: i ? 'squeeze' : 'laugh',
          gaze: 0.9,
          wind: 0.7,
          wave: now,
        },
      });
    })
    .join('');
  // The road's travel since now was 0; the street and the stripes both follow it.
  const gone = now * 460;
  // Houses pass at 0.55 of the road's speed and so look farther away. The bank stands unshifted
  // when now is 2.8; one unit later it is 253 to the left.
  const street = place(bank, { x: -((gone - 2.8 * 460) * 0.55), y: 0 });
  // The stripes are 400 apart and shift by the remainder of 400, so the jump back can't be seen.
  // The riders come before the tandem, which puts the frame in front of their legs.
  return composed(
    square,
    street +
      times(9, i => rect(-1500 + i * 400 - (gone % 400), 520, 190, 16, '#F4F0E0')) +
      place(sack, { x: x - 250, y: y - 176, scale: 0.96, turn: -14 + 5 * Math.sin(now * 12) }) +
      riders +
      place(tandem(now, true), { x, y }) +
      puffs(now, x - 330, y, 1, { far: 240 }) +
      notes,
    { push: 0.03, up: 0, glow: shine(-700, -100, 500, '#FF4A3A', 0.3 * blink) },
  );
}
