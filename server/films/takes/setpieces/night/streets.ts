/*
 * Holds two pictures of a city that share no state: a bird walking across a chalk outline, and a
 * stream of figures coming up from the subway. Both work out every position anew from the progress
 * or the clock of the scene, so a frame can be drawn without the one before it. Each joins its
 * layers from the back to the front and leaves the fitting and the camera to composed.
 */
import { beam } from '../../../../../art/lib/svg';
import { held } from '../../holding';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { signed } from '../adventure/frame';
import { extra, going, passerby } from '../kit';
import { composed, squareOf } from './square';

/** What happens in a city, while everybody has somewhere to go. */

/** "A body outline in chalk, and a pigeon walks through it." */
export function outlined(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  // There may be nobody at all. Then the bird is left out, but the prints still appear.
  const one = scene.by[0] ?? scene.to[0];
  // The light of the glow changes between blue and red every 0.63 seconds or so.
  const blue = Math.sin(now * 5) > 0;
  // One path for the whole outline. It is stroked twice, broad in white and thin in grey on top,
  // which makes it look like chalk.
  const body =
    'M-30 -250Q-74 -250 -74 -304Q-74 -362 -22 -362Q30 -362 30 -306Q30 -256 -4 -246L-2 -222Q60 -216 84 -190L176 -262Q214 -282 222 -252Q226 -232 196 -210L92 -118L84 10L136 150Q150 196 186 220Q198 250 160 246L112 238L40 60L4 64L-34 232Q-36 262 -84 256L-118 250Q-122 220 -92 208L-66 40L-72 -110L-168 -60Q-206 -46 -208 -76Q-206 -96 -176 -112L-82 -182Q-66 -214 -30 -222Z';
  // It stops where somebody lay, looks, and goes on.
  const x = mix(mix(-560, 10, from(0, 0.42)), 300, from(0.64, 1));
  // Prints are counted from where the bird is, one every 54 from -620 on. At x 10 that makes 11.
  const walked = Math.floor((x + 620) / 54);
  const marks = times(Math.max(0, walked), i => {
    // Nothing shows left of the chalk or closer than 30 behind the bird. So there are no prints
    // while it stands at 10; at the end, at 300, there are six, from -26 to 244.
    const px = -620 + i * 54;
    return px < -40 || px > x - 30
      ? ''
      : place(line('M0 0L16 -9M0 0H19M0 0L16 9', '#F4F4F8', 5), { x: px, y: 150 + (i % 2) * 26 });
  });
  // The larger of its height and 0.8 of its width becomes 210, but it is never enlarged more than
  // 3.4 times.
  const size = one ? Math.min(3.4, 210 / Math.max(one.tall, one.wide * 0.8)) : 1;
  // The last argument is the place and not the clock, so what going makes of it rests while the
  // bird stands still.
  const bird = one ? going(one, { x, y: 172, scale: size }, x).drawing : '';
  const sign = (n: number, px: number, py: number) =>
    place(
      fill('M-46 0L-30 -84H30L46 0Z', '#F8C83E') +
        signed(String(n), 0, -40, 44, '#2A2434') +
        disc(0, 4, 54, '#14121E', 9, { opacity: 0.4 }),
      { x: px, y: py },
    );
  // The tape comes last and lies over everything, the bird included; it sways by 5 up and down.
  return composed(
    square,
    rect(-1400, -1400, 2800, 2800, beam(['#3E4256', '#5A5E74', '#4A4E64'], 0, -700, 0, 700)) +
      times(9, i => line(`M${-1400} ${-560 + i * 190}H1400`, '#3A3E52', 7)) +
      times(16, i => line(`M${-1280 + i * 190 + ((i * 41) % 30)} -1400V1400`, '#3A3E52', 5, { opacity: 0.6 })) +
      many(60, 4, ({ between }) => disc(between(-900, 900), between(-800, 800), between(2, 6), '#6E7288')) +
      place(line(body, '#FFFFFF', 17, { opacity: 0.94 }) + line(body, '#BFC4D8', 5, { opacity: 0.6 }), {
        x: 20,
        y: 40,
      }) +
      sign(1, -290, -120) +
      sign(2, 320, -250) +
      sign(3, 260, 330) +
      marks +
      bird +
      place(
        rect(-1500, -32, 3000, 64, '#F8C83E') +
          times(20, i => fill(`M${-1480 + i * 150} 32L${-1450 + i * 150} -32h46l-30 64Z`, '#2A2434')),
        { x: 0, y: -400 + 5 * Math.sin(now * 2), turn: -5 },
      ),
    {
      push: 0.08,
      up: 0,
      glow: shine(-620, -500, 760, blue ? '#4A7AFF' : '#FF4A4A', 0.34) + shine(20, 0, 460, '#FFF2D0', 0.14),
    },
  );
}

/** "Zombies come out of the subway at rush hour, and nobody notices." */
export function commuting(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now } = square;
  // One and the same figure plays all five of the dead.
  const dead = scene.by[0] ?? extra('a zombie');
  const street =
    rect(-1400, -1400, 2800, 1700, beam(['#5AA0D8', '#BFE0F0', '#FFE8C8'], 0, -800, 0, 240)) +
    many(11, 5, ({ between }, i) => {
      const up = between(380, 700);
      const x = -1000 + i * 185;
      return (
        rect(x, 236 - up, 180, up, ['#9AA8C0', '#B4A8B8', '#8A9AB4'][i % 3]!) +
        times(15, n => rect(x + 18 + (n % 3) * 52, 262 - up + Math.floor(n / 3) * 74, 36, 48, '#DCEAF4', 3))
      );
    }) +
    rect(-1400, 236, 2800, 1300, beam(['#A8ACB8', '#6E7284'], 0, 236, 0, 700));
  const entrance =
    rect(-240, -190, 480, 440, '#2E3A34') +
    rect(-214, -100, 428, 350, '#141A1C') +
    times(7, i => rect(-206 + i * 6, 236 - i * 30, 412 - i * 12, 17, i % 2 ? '#5A6A64' : '#6E7E78')) +
    rect(-262, -196, 524, 96, '#2E8A5A', 10) +
    signed('SUBWAY', 0, -148, 52, '#FFFFFF') +
    [-300, 300].map(x => rect(x - 7, -80, 14, 330, '#2E3A34') + disc(x, -104, 34, '#9AF0B8')).join('');
  // Out of the ground and towards us, one after another; every second one is alive.
  const all = Array.from({ length: 9 }, (_, i) => {
    // Each takes about 6.7 seconds from the stairs to the front and then begins again. A ninth of
    // the way lies between neighbours, so the stream never thins out.
    const own = (now * 0.15 + i / 9) % 1;
    const isDead = i % 2 === 0;
    // How far to the side each one goes, and to which. There must be as many numbers as figures,
    // since a missing one would turn the place into NaN.
    const way = [-1, 0.9, -0.3, 0.5, -0.8, 0.2, 1, -0.5, 0.7][i]!;
    const size = mix(0.5, 1.24, own);
    // The way to the side grows with the square of the progress, so they fan out late: with a way
    // of 1 it is 60 at the start, 177.5 halfway and 530 at the end.
    const [x, y] = [way * 470 * own * own + way * 60, mix(236, 470, own)];
    const one = isDead ? dead : passerby(i + 2);
    // Hands are given in the picture and not from the figure's own origin, which is why x, y and
    // size go into each of them.
    const seen = going(
      one,
      {
        x,
        y,
        scale: size,
        flip: way < 0,
        hands: isDead
          ? [
              [x + Math.sign(way) * 190 * size, y - one.tall * 0.72 * size],
              [x + Math.sign(way) * 176 * size, y - one.tall * 0.64 * size],
            ]
          : [[x + Math.sign(way) * 74 * size, y - one.tall * 0.6 * size], undefined],
        holds: isDead ? undefined : [held({ name: 'phone' }, { size: 1.2 }), undefined],
      },
      now * 230 + i * 60,
      false,
      { face: isDead ? 'calm' : 'bored', nod: isDead ? 6 * Math.sin(now * 3 + i) : 15, gaze: 0.8 },
    );
    // For the first 0.2 seconds a figure is left out, so that it does not pop up on the stairs as
    // soon as it has vanished in front.
    return { y, drawing: own < 0.03 ? '' : seen.drawing };
  });
  // Whoever stands lower is nearer and has to be painted later. Without the sorting, small figures
  // from behind would cover large ones, as their order changes with every new start.
  return composed(
    square,
    street +
      entrance +
      all
        .sort((a, b) => a.y - b.y)
        .map(({ drawing }) => drawing)
        .join(''),
    { push: 0.05, up: 10, glow: shine(0, -100, 330, '#BFFFD8', 0.18) },
  );
}
