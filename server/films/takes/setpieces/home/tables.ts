/*
 * Draws one moment of somebody waiting at a laid table, with an empty chair opposite. The scene's
 * time shortens the candle and turns the clock, while a few overlapping stretches steer sadness,
 * the second plate and the arrival of a friend if there is one. Those values choose the sitter's
 * hands and face, and near() gets the layers in order, with the cloth over the figures and the
 * tableware over the cloth.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, going, isUpright, seenAs } from '../kit';
import { candle, clothed, near, TOP } from './furnishings';

/** A table for two, and only one who sits there. */

const dial = (time: number) =>
  disc(0, 0, 86, '#4A3428') +
  disc(0, 0, 72, '#FFF9EA') +
  times(12, i => place(line('M0 -60V-52', '#3A2C30', 6), { turn: i * 30 })) +
  place(line('M0 0V-34', '#3A2C30', 11), { turn: 210 + time * 95 }) +
  place(line('M0 0V-52', '#3A2C30', 7), { turn: time * 1140 }) +
  disc(0, 0, 8, '#C8343C');

/**
 * Three flattened discs: a shadow 4 lower, the rim, and the hollow at 0.62 of the width.
 */
const plate = (x: number, wide = 76) =>
  disc(x, TOP - 10, wide, '#D8D4DE', 16) +
  disc(x, TOP - 14, wide, '#FFFFFF', 15) +
  disc(x, TOP - 14, wide * 0.62, '#EEEAF2', 9);

const chair = (x: number) =>
  rect(x - 84, -440, 168, 330, '#7A4A34', 26) +
  rect(x - 62, -416, 124, 190, '#B04A48', 18) +
  rect(x - 84, -110, 22, 160, '#5E3828') +
  rect(x + 62, -110, 22, 160, '#5E3828');

/**
 * Counts only together with a word for plates, and at home; then the second plate is laid and
 * later taken up again.
 */
const PUTS_BACK = /\b(?:back|away|again)\b/i;
/** The candle burns down, the clock goes round, and the other chair stays as it is; or somebody comes after all. */
export function lonely(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // There has to be somebody in by; an empty list would fail as soon as their height is read.
  const one = by[0]!;
  const [friend] = to;
  // Setting and told text are searched together, so either can make it a restaurant. The bare
  // "caf" covers both cafe and café.
  const isHome = !/restaurant|diner|caf|bar|bistro|pizzeria/i.test(`${scene.setting} ${told}`);
  const clears = isHome && /\bplates?\b/i.test(told) && PUTS_BACK.test(told);
  // Without the plate business these stand at 1 and 0, as if the plate had long been laid.
  const [brings, takes] = clears ? [from(0.1, 0.26), from(0.54, 0.72)] : [1, 0];
  // With a friend the sorrow comes early and lifts from 0.6 on, shortly before joy sets in at
  // 0.64. Alone it grows until 0.56 and stays.
  const sad = friend ? from(0.24, 0.4) * (1 - from(0.6, 0.66)) : from(0.36, 0.56);
  const comes = friend ? from(0.48, 0.68) : 0;
  const joy = friend ? from(0.64, 0.74) : 0;
  const x = isUpright(scene) ? -112 : -180;
  const away = isUpright(scene) ? 132 : 190;
  const size = Math.max(1, 0.82 / one.high);
  // Lifts short sitters so that the top of the head is never lower than -454: a height of 300
  // gives y -154, one of 430 or more gives -24.
  const y = -24 - Math.max(0, 430 - one.tall * size);
  const ring = /\bring\b/i.test(told);
  const look = sad < 0.3 && joy < 0.1 ? Math.sin(clock * 1.4) : 0;
  // The plate travels from -60 to the far place in an arc 60 high. In a wide picture it is at x 65
  // halfway, and when taken up it ends at x 90, 84 above where it lay.
  const second: Point = [mix(-60, away, brings) - 100 * takes, TOP - 60 * Math.sin(brings * Math.PI) - 84 * takes];
  // The hands let go between laying the plate and taking it up; once takes has begun they stay on
  // it to the end.
  const moves = clears && ((brings > 0.02 && brings < 0.98) || takes > 0.02);
  // Hands go by precedence: the plate, then a raised arm for joy, then sorrow, then rest. Tears
  // begin after time 0.55 and are multiplied by 1 - joy, so they are gone when joy is full.
  const sits = one.draw({
    x,
    y,
    scale: size,
    isAloft: true,
    hands: moves
      ? [second, [second[0] - 40, second[1] + 12]]
      : joy > 0.2
        ? [[x + 150, y - one.tall * size * 0.74], undefined]
        : sad > 0.5
          ? [
              [x + 90, TOP - 24],
              [x + 34, TOP - 22],
            ]
          : [
              [x + 96, TOP - 24],
              [x + 50, TOP - 22],
            ],
    holds: undefined,
    pose: {
      face: joy > 0.3 ? 'laugh' : sad > 0.85 ? 'crying' : sad > 0.35 ? 'sorrow' : 'glad',
      gaze: joy > 0.1 ? 0.9 : sad > 0.4 ? 0.7 : 0.8 * look,
      nod: joy > 0.1 ? -5 : 12 * sad + 2 * Math.sin(clock * 0.9),
      lean: 4 * sad,
      wept: Math.max(0, time - 0.55) * 5 * (1 - joy),
    },
  });
  const isPet = friend !== undefined && !friend.isPerson;
  const pet = isPet ? seenAs(friend, 250, 330) : 1;
  // An animal is left out until comes reaches 0.1, then hops up in an arc. A person walks in from
  // x 900 and changes to a standing pose at 1; both poses use away + 20 and -40, so there is no
  // jump.
  const guest = isPet
    ? comes < 0.1
      ? ''
      : friend.draw({
          x: away + 44,
          y: mix(0, TOP + 40, comes) - 60 * Math.sin(comes * Math.PI),
          scale: pet,
          flip: true,
          isAloft: true,
          as: { gait: 'sit' },
        })
    : friend
      ? comes < 1
        ? going(friend, { x: mix(900, away + 20, comes), y: -40, flip: true }, clock * 300, false, { face: 'tender' })
            .drawing
        : friend.draw({
            x: away + 20,
            y: -40,
            flip: true,
            isAloft: true,
            hands: [[away - 130, TOP - 90], undefined],
            pose: { face: 'tender', gaze: 0.9 },
          })
      : '';
  // Burns from 150 down to 34, so 92 is left at half time. The glow is placed by the same length
  // and sinks with the flame.
  const long = mix(150, 34, time);
  const wide = isUpright(scene) ? 250 : 340;
  const flowers = isHome
    ? ''
    : line(`M${away - 120} ${TOP - 16}v-74`, '#4A8A4A', 8) +
      disc(away - 120, TOP - 102, 24, '#D8344A') +
      disc(away - 114, TOP - 106, 12, '#F0707A') +
      rect(away - 138, TOP - 54, 36, 44, '#BFE0EE', 8, { opacity: 0.8 });
  const box = ring
    ? place(
        fill('M-34 0V-30H34V0Z', '#8A1E34') +
          fill('M-34 -30L-28 -62H28L34 -30Z', '#B02A48') +
          line('M-12 -34a12 12 0 1 1 24 0', '#FFD34A', 7) +
          disc(0, -50, 8, '#E8FAFF'),
        { x: x + 104, y: TOP - 12, scale: 1.2 },
      )
    : '';
  // The cloth has to come after guest and sitter to hide their lower halves, and the plates,
  // candle and box after the cloth so that they stand on it.
  return near(
    scene,
    place(dial(time), { x: away, y: -560 }) +
      chair(away) +
      guest +
      sits +
      clothed(wide, isHome ? '#E8B46A' : '#FFF8EA') +
      plate(x + (isUpright(scene) ? 40 : 20)) +
      (clears
        ? place(
            disc(0, 0, 76, '#FFFFFF', mix(15, 30, Math.sin(brings * Math.PI) + takes)) +
              disc(0, 0, 46, shade('#FFFFFF', 0.07), 9),
            { x: second[0], y: second[1] - 14 },
          )
        : plate(away)) +
      place(candle(clock, long), { x: 10, y: TOP - 10 }) +
      flowers +
      box,
    { left: -wide - (isUpright(scene) ? 20 : 90), right: wide + (isUpright(scene) ? 20 : 90), top: -720, low: 0 },
    { glow: shine(10, TOP - long - 30, 330, '#FFC46A', 0.4 + 0.05 * Math.sin(clock * 9)) },
  );
}
