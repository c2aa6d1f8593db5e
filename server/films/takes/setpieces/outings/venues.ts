/*
 * Builds the surroundings for somebody who plays: a station platform, a sinking ship, a street
 * with a window, and the roof of a car. Each function takes a `Recital` and returns one string of
 * shapes, painted back to front. The player is a callback that draws at a given height around 0,
 * 0, so a venue decides size, place and tilt without knowing who plays or what. `scene.time` moves
 * the story of the shot, and `now` drives what repeats.
 */
import { box } from '../../../../../art/lib/path';
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { cut, disc, fill, flame, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import { type Player, propOf, type Scene } from '../../stage';
import { thingFor } from '../../things';
import type { Canvas } from '../canvas';
import { going, loveHeart, passerby } from '../kit';
import { scenery } from '../lands';
import { landIn } from '../lands/setting';

/** Where somebody plays: on a platform, on a ship that goes down, up to a window, and on a car. */

export interface Recital extends Canvas {
  scene: Scene;
  /**
   * Expected in lower case: the patterns that search it here don't ignore case.
   */
  told: string;
  now: number;
  /** Whoever plays, on 0, 0 and as tall as asked. */
  player: (high: number) => string;
  /**
   * The platform shows nobody in this place when it is left out, while the serenade falls back on
   * a passerby.
   */
  listener?: Player;
}

export function platform({ scene, wide, high, isTall, told, now, player, listener }: Recital) {
  const { time } = scene;
  // The power makes the train pull out slowly: halfway through it has gone 2.8 of `wide`, not 4.5.
  // The full 9 takes the last car from -4.82 to 4.18, well out on the right.
  const goes = within(time, 0.14, 0.66) ** 1.7 * wide * 9;
  const floor = high * 0.5;
  // Four cars in a row, each 1.54 of `wide` behind the one before, which leaves a small gap as a
  // car is 1.5 long. One window in three stays empty, and adding `car` shifts which one from car
  // to car.
  const train = times(4, car =>
    place(
      rect(0, -high * 0.74, wide * 1.5, high * 0.78, '#C8D4E0', 36) +
        rect(0, -high * 0.16, wide * 1.5, high * 0.1, '#D8403E') +
        times(
          4,
          i =>
            rect(wide * (0.08 + i * 0.36), -high * 0.62, wide * 0.28, high * 0.34, '#FFEFC0', 16) +
            ((i + car) % 3
              ? disc(wide * (0.2 + i * 0.36), -high * 0.38, 42, '#5A4A5E', 50) +
                rect(wide * (0.2 + i * 0.36) - 60, -high * 0.33, 120, high * 0.05, '#5A4A5E', 20)
              : ''),
        ),
      { x: -wide * 1.6 - car * wide * 1.54 + goes + wide * 1.4, y: floor },
    ),
  );
  const rush = /\b(?:commuters?|rush\w*|people|crowds?|passengers)\b/.test(told)
    ? times(5, i => {
        // Odd ones go right and even ones left, which `flip` below has to match. The second
        // remainder brings negative positions back into the range, so people who leave on one side
        // return on the other.
        const x =
          ((((i * 0.43 * wide * 2.6 + (i % 2 ? 1 : -1) * now * 520) % (wide * 2.8)) + wide * 2.8) % (wide * 2.8)) -
          wide * 1.4;
        return `<g opacity="0.72">${going(passerby(i), { x, y: high * (0.66 + 0.03 * (i % 2)), scale: (high * 0.78) / 520, flip: i % 2 === 0 }, now * 420 + i * 90, true, { face: 'stern' }).drawing}</g>`;
      })
    : '';
  // The listener walks in until this reaches 1, then is drawn standing. Both drawings use the same
  // end point and scale, so there is no jump at the change.
  const stops = within(time, 0.3, 0.5);
  const child = listener
    ? stops < 1
      ? going(
          listener,
          { x: mix(wide * 1.3, wide * 0.46, stops), y: high * 0.95, scale: (high * 1.04) / 520, flip: true },
          now * 260,
        ).drawing
      : listener.draw({
          x: wide * 0.46,
          y: high * 0.95,
          scale: (high * 1.04) / 520,
          flip: true,
          pose: { face: 'tender', nod: -8, gaze: 0.7 },
        })
    : '';
  // The train comes after the back wall and before the platform floor, so the floor hides its
  // lower edge. The rush is painted before the player and passes behind.
  return (
    rect(-1700, -1700, 3400, 3400, beam(['#101828', '#28405A', '#1A2A40'], 0, -high, 0, floor)) +
    times(9, row => line(`M-1700 ${-high + row * high * 0.17}H1700`, '#3A587A', 3, { opacity: 0.5 })) +
    times(13, i => line(`M${-wide * 1.2 + i * wide * 0.2} ${-high}V${floor}`, '#3A587A', 3, { opacity: 0.5 })) +
    rect(-1700, floor - high * 0.12, 3400, high * 0.2, '#0A101C') +
    place(disc(0, 0, 84, '#F4F0E4') + line('M0 0V-54M0 0L34 20', '#2A2A3A', 9) + disc(0, 0, 9, '#D8403E'), {
      x: wide * 0.56,
      y: -high * 0.62,
      scale: isTall ? 1 : 0.8,
    }) +
    train +
    rect(-1700, floor, 3400, 1400, beam(['#5A6478', '#343C50'], 0, floor, 0, high)) +
    rect(-1700, floor + 14, 3400, 20, '#F2C23A') +
    [-0.8, 0, 0.8]
      .map(x =>
        fill(
          `M${x * wide - 60} ${-high * 1.1}H${x * wide + 60}L${x * wide + wide * 0.5} ${high}H${x * wide - wide * 0.5}Z`,
          '#FFF0C0',
          { opacity: 0.07 },
        ),
      )
      .join('') +
    rush +
    place(player(high * 1.12), { x: -wide * 0.2, y: high * 0.9 }) +
    child +
    // What the last train has left.
    place(fill('M-40 0L34 -16L44 14L-30 26Z', '#F4F0E4') + line('M-22 6L28 -4M-18 14L20 6', '#8A8694', 4), {
      x: mix(wide * 0.7, wide * 0.1, time),
      y: high * 0.84 - 60 * Math.abs(Math.sin(now * 2)),
      turn: now * 90,
    })
  );
}

export function sinking({ scene, wide, high, now, player }: Recital) {
  const { time } = scene;
  // The list grows from 3 to 11 degrees over the shot, with a slow roll on top.
  const tilt = mix(3, 11, time) + 1.2 * Math.sin(now * 1.3);
  // The water climbs as the shot goes on, since a smaller y is higher up. Float and foam are
  // placed from it and rise along.
  const level = mix(high * 0.86, high * 0.62, time);
  // Drawn level and turned as a whole afterwards, so deck, cabin, funnel and rail stay square to
  // each other.
  const ship =
    rect(-wide * 1.7, high * 0.5, wide * 3.4, high * 1.4, '#A87A4E') +
    times(9, i => line(`M${-wide * 1.7} ${high * (0.56 + i * 0.09)}H${wide * 1.7}`, '#7E5632', 5)) +
    rect(-wide * 1.5, -high * 0.34, wide * 1.3, high * 0.86, '#F0E8DA', 14) +
    times(
      3,
      i =>
        disc(-wide * 1.24 + i * wide * 0.4, -high * 0.02, 54, '#8A6A3E') +
        disc(-wide * 1.24 + i * wide * 0.4, -high * 0.02, 42, '#FFE08A'),
    ) +
    fill(
      `M${-wide * 0.98} ${-high * 0.34}L${-wide * 0.92} ${-high * 1.2}H${-wide * 0.5}L${-wide * 0.46} ${-high * 0.34}Z`,
      '#C8442E',
    ) +
    rect(-wide * 0.95, -high * 0.98, wide * 0.47, high * 0.12, '#1E1A2A') +
    line(
      `M${-wide * 0.2} ${high * 0.2}H${wide * 1.7}M${-wide * 0.2} ${high * 0.34}H${wide * 1.7}${times(6, i => `M${i * wide * 0.3} ${high * 0.2}V${high * 0.52}`)}`,
      '#F4F0E8',
      12,
    );
  // A surface of 24 curves, each 144 wide, filled down to 1400. Together they span 3456, a little
  // more than the 3400 of the backdrop, so no edge shows on the right. Control points swing by 34
  // and joints by 12, and the `i` in the sine keeps neighbours out of step.
  const waves = (y: number, tone: string, speed: number, opacity: number) =>
    fill(
      `M-1700 1400V${y}${times(24, i => `Q${-1700 + (i + 0.5) * 144} ${(y + 34 * Math.sin(now * speed + i * 1.7)).toFixed(0)} ${-1700 + (i + 1) * 144} ${(y + 12 * Math.sin(now * speed + i)).toFixed(0)}`)}V1400Z`,
      tone,
      { opacity },
    );
  // The far water lies behind the ship and stays put, while the two near surfaces come after the
  // player. The first of them is partly see-through, so the deck and legs still show as they go
  // under. The player takes 0.3 of the tilt and so stays more upright than the ship.
  return (
    rect(-1700, -1700, 3400, 3400, beam(['#050A20', '#14284E', '#2E5480'], 0, -high, 0, high * 0.5)) +
    starlight(120, high * 0.3, { time, top: -high, wide: wide * 1.1 }) +
    waves(high * 0.36, '#16365E', 1.1, 1) +
    place(ship, { turn: tilt }) +
    place(player(high * 1.16), { x: wide * 0.16, y: high * 0.9, turn: tilt * 0.3 }) +
    waves(level, '#1E5A86', 1.7, 0.82) +
    place(
      disc(0, 0, 74, '#F4F0EA', 30) +
        disc(0, -4, 38, '#1E5A86', 13) +
        rect(-74, -8, 30, 16, '#E0403A', 6) +
        rect(44, -8, 30, 16, '#E0403A', 6),
      { x: -wide * 0.56 + 40 * Math.sin(now * 0.7), y: level + 60 + 12 * Math.sin(now * 1.9), turn: 7 * Math.sin(now) },
    ) +
    waves(level + high * 0.16, '#123E66', 2.1, 0.9) +
    times(10, i =>
      line(
        `M${-wide + i * wide * 0.22} ${level + 26 + (i % 4) * 40}q22 ${12 * Math.sin(now * 2 + i)} 44 0t44 0`,
        '#BFE6FA',
        6,
        { opacity: 0.6 },
      ),
    )
  );
}

/** From a balcony or a roof, up to somebody on the other side of the street. */
export function serenade({ scene, wide, high, isTall, told, now, player, listener }: Recital) {
  const { time, from } = scene;
  const claps = /\bclap\w*|\bapplau\w*|\bcheer\w*/.test(told);
  const isRoof = /\broof\w*\b/.test(told);
  const guest = listener ?? passerby(4);
  // The shutters open first and are done by 0.42; the gladness starts at 0.44. That order matters,
  // as the hearts should find a window with somebody in it.
  const opens = from(0.26, 0.42);
  const glad = from(0.44, 0.56);
  // Centre, width and height of the window. Frame, guest, shutters, sill and flowers are placed
  // from these four, so they move together.
  const [wx, wy, ww, wh] = [wide * 0.56, -high * 0.3, wide * 0.5, high * (isTall ? 0.52 : 0.7)];
  const floor = high * 0.42;
  // The light goes on at 0.1 and the guest appears from 0.2, while the shutters still hide most of
  // the opening. The cut ends at the sill, which hides the body below, but starts half a window
  // height above the opening, so a tall head isn't clipped. Taking at least 480 as the height
  // keeps a small guest from being blown up to fill the window.
  const window =
    rect(wx - ww / 2 - 14, wy - wh / 2 - 14, ww + 28, wh + 28, '#F0DCC0', 8) +
    rect(wx - ww / 2, wy - wh / 2, ww, wh, opens > 0.1 ? '#FFE7A8' : '#5A5470') +
    (opens > 0.2
      ? cut(
          box(wx - ww / 2, wy - wh, ww, wh * 1.5),
          guest.draw({
            x: wx + mix(ww * 0.5, 0, from(0.3, 0.44)),
            y: wy + wh / 2 + 230 * ((wh * 1.25) / 520),
            scale: (wh * 1.4) / Math.max(480, guest.tall),
            flip: true,
            isAloft: true,
            hands: [
              [wx - ww * 0.24, wy + wh / 2 - 10],
              [wx + ww * 0.16, wy + wh / 2 - 10],
            ],
            pose: { face: glad > 0.5 ? 'love' : 'surprise', gaze: 0.7, nod: 8, lean: 6 + 3 * Math.sin(now * 2) },
          }),
        )
      : '');
  // Hinged on the outer edge of the window and drawn outwards from there. A horizontal scale of -1
  // folds the right one inwards to the middle, which is closed; at 0.72 it lies on the wall. In
  // between it passes 0, where the shutter is seen edge on. `side` mirrors this for the left one.
  const shutter = (side: number) =>
    `<g transform="translate(${wx + (side * ww) / 2} ${wy}) scale(${(side * mix(-1, 0.72, opens)).toFixed(3)} 1)">${rect(0, -wh / 2 - 4, ww / 2, wh + 8, '#4E8A7A', 6) + times(9, i => rect(14, -wh / 2 + 16 + (i * wh) / 9.4, ww / 2 - 28, 12, '#3A6E62', 4))}</g>`;
  const wall = (x: number, w: number, top: number, tone: string, dark: string) =>
    rect(x, top, w, 2400, tone) +
    times(7, i => rect(x + w * 0.1 + (i % 2) * w * 0.4, top + 90 + i * 180, 64, 20, dark, 5, { opacity: 0.5 }));
  // Painted after the player, who therefore stands behind it. It belongs to the balcony and is
  // left out on a roof.
  const rail =
    times(12, i => line(`M${-wide * 1.1 + i * wide * 0.108} ${floor - high * 0.24}V${floor}`, '#1E1A30', 9)) +
    line(`M${-wide * 1.2} ${floor - high * 0.24}H${wide * 0.12}`, '#1E1A30', 16);
  const crowd = claps
    ? times(7, i => {
        // `hit` swings between 0 and 16, so the hands are 12 from the middle at their closest and
        // 28 at their widest. Adding `i` keeps the clapping from falling in step.
        const [x, hit] = [-wide + (i + 0.5) * wide * 0.29, 16 * Math.abs(Math.sin(now * 9 + i))];
        return (
          disc(x, high * 0.88, 44, '#1A1430', 50) +
          rect(x - 74, high * 0.93, 148, 300, '#1A1430', 44) +
          line(
            `M${x - 54} ${high}Q${x - 84} ${high * 0.86} ${x - 12 - hit} ${high * 0.78}M${x + 54} ${high}Q${x + 84} ${high * 0.86} ${x + 12 + hit} ${high * 0.78}`,
            '#1A1430',
            24,
          )
        );
      })
    : '';
  // The house comes before the shutters and the sill flowers, the player's own ledge after them,
  // and the clapping heads last, as they are nearest.
  return (
    rect(-1700, -1700, 3400, 3400, beam(['#141038', '#4A2E6E', '#B85A7A'], 0, -high, 0, high)) +
    starlight(80, 0, { time, top: -high, wide: wide * 1.1 }) +
    disc(-wide * 0.2, -high * 0.74, 74, '#FFF4D0') +
    times(
      7,
      i =>
        rect(-wide * 0.5 + i * wide * 0.14, high * (0.1 + 0.12 * ((i * 3) % 4)), wide * 0.15, 1500, '#3A2458') +
        rect(-wide * 0.46 + i * wide * 0.14, high * (0.2 + 0.12 * ((i * 3) % 4)), 20, 28, '#FFD27A', 3),
    ) +
    wall(wide * 0.2, wide * 2, -high * 1.3, '#C88A6E', '#8A5446') +
    window +
    shutter(-1) +
    shutter(1) +
    rect(wx - ww / 2 - 30, wy + wh / 2 + 2, ww + 60, 26, '#F0DCC0', 6) +
    times(5, i => disc(wx - ww * 0.4 + i * ww * 0.2, wy + wh / 2 - 8, 22, ['#F2486A', '#FFB04A', '#F27AA0'][i % 3]!)) +
    (isRoof
      ? fill(`M-1700 ${floor + 40}H${-wide * 0.02}L${wide * 0.14} ${floor + 90}V2000H-1700Z`, '#8A3E44') +
        times(30, i => line(`M${-wide * 1.2 + i * wide * 0.044} ${floor + 50}v40`, '#6A2A36', 6)) +
        rect(-wide * 0.96, floor - high * 0.3, 90, high * 0.36, '#6A3440')
      : wall(-1700, 1700 - wide * 0.16, floor + 30, '#A8706A', '#6E4046') +
        rect(-1700, floor - 4, 1700 + wide * 0.14, 44, '#E8D0B8', 8)) +
    place(player(high * (isTall ? 0.92 : 1.05)), { x: -wide * 0.5, y: floor + (isRoof ? 46 : 0) }) +
    (isRoof ? '' : rail) +
    (glad > 0
      ? times(5, i => {
          // Five hearts share one cycle, a fifth apart. Each goes from the player's side to the
          // window, lifted by an arc that is 0 at both ends and 0.2 of `high` at the middle.
          const own = (now * 0.4 + i / 5) % 1;
          return loveHeart(
            own,
            {
              x: mix(-wide * 0.2, wx, own) + 30 * Math.sin(own * 8 + i),
              y: mix(0, wy - 60, own) - high * 0.2 * Math.sin(own * Math.PI),
              scale: 1.5,
            },
            glad,
          );
        })
      : '') +
    crowd
  );
}

export function onCar({ scene, wide, high, isTall, told, now, player }: Recital) {
  const own = landIn(scene, 'city');
  const burns = /\b(?:burn\w*|fire|flames|ablaze)\b/.test(told);
  const car = propOf(thingFor('car')!.thing, high * 0.5);
  // Half of `high` is taken off here because the car was asked for at that size; change both
  // together. The result is 0.46 of `high`, and the player is set 0.03 lower, at 0.49, to stand on
  // the roof and not above it.
  const roof = high * 0.96 - high * 0.5;
  // Glow, flames and sparks are painted before the road and the car, so the fire stays in the
  // background and the player is clear of it.
  return (
    scenery(own) +
    (burns
      ? shine(0, high * 0.2, wide * 1.4, '#FF6A2A', 0.75) +
        times(15, i =>
          place(flame((now * 1.2 + i * 0.31) % 1), {
            x: -wide * 1.05 + i * wide * 0.15,
            y: high * (0.34 + 0.1 * (i % 3)),
            scale: 2.2 + (i % 4) * 0.9,
          }),
        ) +
        many(50, 3, ({ between }, i) => {
          // Each spark has its own speed and starting point. It rises from 0.5 of `high` to the
          // top and is fully faded when it wraps round to 0.
          const up = (now * between(0.2, 0.5) + between(0, 1)) % 1;
          return disc(
            between(-1, 1) * wide + 30 * Math.sin(now + i),
            mix(high * 0.5, -high, up),
            between(3, 9),
            i % 2 ? '#FFD36A' : '#FF8A3A',
            undefined,
            { opacity: 1 - up },
          );
        })
      : '') +
    rect(-1700, high * 0.84, 3400, 900, '#1C1A2A') +
    place(car, { y: high * 0.97 }) +
    place(player(high * (isTall ? 1.04 : 1.1)), { x: -wide * 0.03, y: roof + high * 0.03 })
  );
}
