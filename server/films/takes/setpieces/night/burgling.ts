/*
 * Plays a break-in: the window slides up, a burglar climbs through, a bird on a perch speaks, and
 * the burglar freezes with raised hands. The times are set together at the start, so each step
 * leads to the next. The burglar is drawn once, but his place among the layers changes partway
 * through the climb, from behind the sash to in front of the room. The speech bubble takes its
 * words from the scene's text and its size from those words.
 */
import { beam, clipTo } from '../../../../../art/lib/svg';
import { disc, fill, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { signed } from '../adventure/frame';
import { named } from '../props';
import { composed, squareOf } from './square';

/** Burglars, and who is at home. */

const SAID =
  /\b(?:says?|said|screams?|shouts?|yells?|squawks?|asks?|whispers?|croaks?|calls?)(?: out)?:? ["“'‘]?(?!(?:that|to|at|and|for|it|him|her)\b)([a-z ]{2,22})/i;

/** "A burglar climbs in through the window, and the parrot says good evening." */
export function burgling(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from, frame } = square;
  const one = scene.by[0]!;
  const bird = scene.to[0] ?? named('parrot')!;
  // Takes what follows the verb, so "says good evening." gives "good" and "evening". The pattern
  // refuses words such as "that" or "to" there, and if nothing matches the bird says "hello".
  // Anything after the third word is dropped to keep the bubble small.
  const words = (SAID.exec(told)?.[1] ?? 'hello').trim().split(' ').slice(0, 3);
  const [opens, climbs, speaks, freezes] = [from(0, 0.12), from(0.12, 0.42), from(0.46, 0.52), from(0.52, 0.58)];
  const [left, right, top, low] = [-410, -110, -290, 120];
  // Painted inside `room` after the frame. The sash isn't included, because it has to be able to
  // cover the burglar.
  const night =
    rect(left, top, right - left, low - top, beam(['#0E1850', '#3A56A8'], 0, top, 0, low)) +
    starlight(24, -40, { time: scene.time, top: top + 10, wide: 0 }) +
    many(16, 4, ({ between }) =>
      disc(between(left + 10, right - 10), between(top + 10, 0), between(1.5, 4), '#FFFFFF'),
    ) +
    disc(left + 84, top + 90, 40, '#FFF6D0') +
    fill(`M${left} ${low}V40Q${left + 90} -10 ${left + 170} 50T${right} 30V${low}Z`, '#16224E');
  const room =
    rect(-1400, -1400, 2800, 1720, beam(['#2E2A56', '#5E4A78', '#46386A'], 0, -700, 0, 300)) +
    times(24, i => rect(-1380 + i * 118, -1400, 40, 1720, '#7A5E96', 0, { opacity: 0.22 })) +
    rect(left - 22, top - 22, right - left + 44, low - top + 44, '#E8DCE8', 6) +
    night +
    rect(-1400, 300, 2800, 34, '#2A2048') +
    rect(-1400, 332, 2800, 1300, beam(['#6E4E5E', '#2E2040'], 0, 332, 0, 800)) +
    fill('M-300 430Q0 380 420 420L520 560H-420Z', '#A84A5A', { opacity: 0.7 }) +
    place(
      rect(-70, -90, 140, 180, '#C89A4A', 6) +
        rect(-56, -76, 112, 152, '#4A6A7E') +
        disc(0, -16, 30, '#F0C8A0', 36) +
        fill('M-44 76Q-40 24 0 22T44 76Z', '#8A3A4A'),
      { x: 40, y: -230 },
    );
  // The pane shrinks from 210 to 64 and the bar rises from 200 to 54 below the top, so the gap
  // opens underneath.
  const sash =
    rect(left, top, right - left, mix(210, 64, opens), '#9AC4E8', 0, { opacity: 0.28 }) +
    rect(left, top + mix(200, 54, opens), right - left, 17, '#FFFFFF', 4);
  // `side` mirrors one shape for both curtains. They hang still until the window opens, since the
  // draught is scaled by `opens`.
  const curtains = [-1, 1]
    .map(side => {
      const x = side < 0 ? left - 20 : right + 20;
      const blow = 26 * opens * Math.sin(now * 2.2 + side);
      return fill(
        `M${x - side * -14} ${top - 44}H${x - side * 76}Q${x - side * 60 + blow} -60 ${x - side * 30 + blow} 180H${x + side * 18}Z`,
        '#C8506A',
      );
    })
    .join('');
  const size = one.isPerson ? 1.08 : Math.min(2.6, 420 / one.tall);
  const tall = one.tall * size;
  // One leg over the sill, and then he stands there.
  const [x, y] = [mix(-330, -150, climbs), mix(low + tall * 0.42, 392, climbs) - 120 * Math.sin(climbs * Math.PI)];
  // From here on he is neither clipped nor covered by the sash. Changing it too early would show
  // his legs over the wall below the window.
  const isIn = climbs > 0.36;
  // Freezing outranks climbing in the choice of hands. While he climbs, one hand holds on near the
  // window's left edge, and the bent legs are given only between 0.04 and 0.9, so he starts and
  // ends in his usual stance.
  const thief = one.draw({
    x,
    y,
    scale: size,
    isAloft: climbs < 0.98,
    hands: one.isPerson
      ? freezes > 0.2
        ? [
            [x + 120, y - tall * 1.02],
            [x - 120, y - tall * 1.02],
          ]
        : climbs < 0.9
          ? [
              [x + 90, y - tall * 0.6],
              [left + 50, 30],
            ]
          : [[x + 110, y - tall * 0.5], undefined]
      : undefined,
    pose: {
      face: freezes > 0.2 ? 'shocked' : 'sly',
      gaze: 0.95,
      lean: freezes > 0.2 ? -6 : 12,
      ...(climbs > 0.04 &&
        climbs < 0.9 && {
          legs: [
            [mix(86, 40, climbs), mix(10, 0, climbs)],
            [-20, -50],
          ] as const,
        }),
    },
  });
  const outside = isIn ? thief : `<g clip-path="${clipTo(`M${left} ${top}H${right}V${low}H${left}Z`)}">${thief}</g>`;
  const [px, py] = [250, 60];
  // The bird is fitted to 210, with its width counted at 0.8, and grows by no more than 2.4.
  const scale = Math.min(2.4, 210 / Math.max(bird.tall, bird.wide * 0.8));
  const perch =
    rect(px - 8, py, 16, 330, '#C89A4A', 6) +
    rect(px - 90, py - 6, 180, 16, '#A8743A', 8) +
    disc(px, py + 332, 70, '#8A5E30', 14);
  // A parrot is lowered by 0.3 of its height to sit on the bar, and other birds stand on it. It
  // rocks only once it speaks.
  const parrot = bird.draw({
    x: px,
    y: py + (bird.name === 'parrot' ? 0.3 * bird.tall * scale : 0),
    scale,
    flip: true,
    isAloft: true,
    turn: 6 * Math.sin(now * 7) * speaks,
  });
  const wide = Math.max(...words.map(word => word.length));
  // The longest word sets the size: 7 letters would allow 60 and are held at 54, while 10 letters
  // get 42.
  const letter = Math.min(54, 420 / Math.max(5, wide));
  const high = words.length * (letter + 20) + 34;
  const half = Math.max(100, wide * letter * 0.46 + 34);
  // In a tall frame the bubble moves left until its right side is at 420 or less. For "good
  // evening" half the width is about 208, so it sits at 212 instead of 250, and the tail is bent
  // back towards the bird.
  const bx = frame.isTall ? Math.min(px, 420 - half) : px;
  // The box is drawn upwards from its origin, so scaling by `speaks` makes it grow out of the
  // tail.
  const bubble =
    speaks > 0.02
      ? place(
          rect(-half, -high, half * 2, high, '#FFFFFF', 38) +
            fill(`M-20 -6L${px - bx - 10} 62L34 -6Z`, '#FFFFFF') +
            words
              .map((word, i) => signed(word, 0, -high + 26 + letter / 2 + i * (letter + 20), letter, '#3A2A5E'))
              .join(''),
          { x: bx, y: py - bird.tall * scale - 66, scale: speaks },
        )
      : '';
  return composed(
    square,
    room + (isIn ? sash + curtains + perch + parrot + outside : outside + sash + curtains + perch + parrot) + bubble,
    {
      push: 0.05,
      near: 1,
      at: [60, 0],
      up: 10,
      glow: shine(px, py - 80, 340, '#FFE0A0', 0.25 + 0.3 * speaks) + shine(left + 150, -100, 330, '#9AB8FF', 0.3),
    },
  );
}
