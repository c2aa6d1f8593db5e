/*
 * Draws a traffic jam in three layers: a far row of cars, the open car with the one it is about,
 * and a larger near row in front. The driver goes from anger through boredom to giving up, while
 * the horn keeps its own beat on the clock. Unlike a scene handed to a helper for framing, this
 * one returns its own view and flags.
 */
import { cut, disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, isUpright, passerby, seenAs } from '../kit';

/** Nothing moves: whoever has to be somewhere sits in it, with everybody else. */

const COATS = ['#3E7AC8', '#F2B83A', '#E86A5A', '#E8E4EE', '#9A7AC8', '#5AB08A'];
/** It looks to the right; 0, 0 is the middle of the ground below it. */
const car = (tone: string, isOpen: boolean, inside: string) =>
  (isOpen
    ? ''
    : fill('M-150 -120Q-110 -230 -30 -236H60Q130 -230 168 -120Z', tone) +
      fill('M-120 -126Q-90 -208 -24 -210H6V-126ZM28 -126V-210H56Q106 -206 136 -126Z', '#CFE8F6')) +
  cut('M-300 -1200H300V-70H-300Z', inside) +
  fill('M-270 -30Q-282 -118 -214 -126H168Q262 -120 270 -30Z', tone) +
  fill('M-270 -30Q-274 -70 -262 -92H262Q270 -66 270 -30Z', '#1A1430', { opacity: 0.16 }) +
  line('M4 -118V-44', '#1A1430', 4, { opacity: 0.35 }) +
  (isOpen ? fill('M112 -124L150 -210H160L134 -124Z', '#CFE8F6') : '') +
  rect(236, -92, 34, 24, '#FFF2B0', 8) +
  rect(-272, -92, 22, 26, '#FF5A4A', 6) +
  [-160, 160].map(x => disc(x, -32, 48, '#2A2634') + disc(x, -32, 23, '#B8BCCC')).join('');

export function gridlock(scene: Scene): Shown {
  const { by, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const bored = from(0.46, 0.56);
  const gives = from(0.74, 0.84);
  // One beat lasts 1.25 on the clock and sounds for the first 0.22 of it. Hands, face, strokes and
  // headlight glow all read this value, so they act together.
  const honks = (clock * 0.8) % 1 < 0.22 ? 1 : 0;
  // The car gets ahead twice, by 26 and then by 22, so by 48 in the whole scene.
  const creep = 26 * from(0.2, 0.3) + 22 * from(0.62, 0.7);
  const row = (y: number, scale: number, shift: number, first: number) =>
    times(isUp ? 4 : 6, i => {
      // A car is 540 wide and the spacing is 590, both scaled, so the gap stays at 50 times the
      // scale. The rows creep at 0.7 of the open car's way.
      const x = -900 + i * 590 * scale + shift + creep * 0.7;
      const who = passerby(first + i);
      return place(
        car(
          COATS[(first + i) % COATS.length]!,
          false,
          who.draw({ x: 40, y: 60, scale: 0.46, isAloft: true, pose: { face: i % 2 ? 'angry' : 'tired', gaze: 0.8 } }),
        ),
        { x, y, scale },
      );
    });
  const driver = (who: Player) => {
    // The order matters: giving up beats boredom, and boredom beats the horn, so later honks no
    // longer make them shout.
    const face = gives > 0.5 ? 'tired' : bored > 0.4 ? 'bored' : honks ? 'shout' : 'angry';
    const put = { x: -30, y: -56 };
    // `sat` may come back with nothing for some animals, and then the ordinary drawing with a
    // sitting gait is used.
    if (!who.isPerson)
      return (
        sat(who, { ...put, high: 380, clock, face, gaze: 0.6, nod: 12 * gives }) ??
        who.draw({ ...put, scale: seenAs(who, 330, 420), isAloft: true, as: { gait: 'sit' } })
      );
    // People of any height come out about 530 tall, so the fixed hand positions still meet the
    // wheel.
    const size = (1.02 * 520) / who.tall;
    return who.draw({
      ...put,
      y: -20,
      scale: size,
      isAloft: true,
      hands:
        gives > 0.4
          ? [
              [100, -170],
              [60, -330 + 20 * gives],
            ]
          : [
              [104, -190 + 16 * honks],
              [88, -170 + 5 * Math.sin(clock * 14) * bored],
            ],
      pose: {
        isAloft: true,
        legs: [
          [88, 60],
          [84, 56],
        ],
        face,
        gaze: 0.7,
        nod: 4 + 14 * gives,
        lean: mix(4, -6, bored),
        wind: 0.05,
        wave: clock,
      },
    });
  };
  // A fin is too long for a car.
  const fin = /mermaid|merman/.test(one.noun)
    ? place(
        fill(
          'M0 0C30 -60 20 -130 -30 -170C30 -176 50 -150 56 -120C66 -150 96 -170 140 -160C90 -120 80 -50 44 6Z',
          '#2FA88A',
        ),
        { x: -200, y: -110, turn: -16 + 5 * Math.sin(clock * 3), scale: 1.1 },
      )
    : '';
  const notes = times(6, i =>
    honks
      ? line(
          `M${isUp ? 320 : 340} ${-190 - i * 0}m${20 + (i % 3) * 34} ${-40 + i * 16}l38 ${-12 + i * 5}`,
          '#FFF2A8',
          10,
        )
      : '',
  );
  const size = isUp ? 1.16 : 1.1;
  // The near row comes after the open car and covers whatever it overlaps. The view closes in by 7
  // percent over the scene.
  return {
    drawing:
      rect(-3000, -150, 6000, 900, '#4E5068') +
      times(11, i => rect(-1600 + i * 300 + creep, -74, 150, 12, '#F4F0E6', 6)) +
      row(-170, 0.72, -120, 1) +
      place(car('#F06A8A', true, driver(one)) + fin, { x: -10 + creep, y: 60, scale: size }) +
      notes +
      row(430, 1.25, 110, 4) +
      times(7, i => {
        // Seven puffs, a seventh apart, grow from 22 to 62 while they drift back and fade to
        // nothing, so their return to the start doesn't show.
        const own = (clock * 0.4 + i / 7) % 1;
        return disc(-420 * size - 120 * own, 20 - 90 * own, 22 + 40 * own, '#C8C4D0', undefined, {
          opacity: 0.6 * (1 - own),
        });
      }),
    glow: shine(isUp ? 320 : 330, -30, 120, '#FFE9A0', 0.5 + 0.4 * honks),
    view: { x: 20, y: isUp ? -150 : -130, zoom: (isUp ? 1.36 : 1.14) * (1 + 0.07 * scene.time), isExact: true },
    isAlone: true,
    hasGround: true,
  };
}
