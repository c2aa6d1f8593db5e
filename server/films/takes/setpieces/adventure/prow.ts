/*
 * Brings a sailing ship out of the fog straight towards the viewer, with a captain at the rail who
 * salutes once she is near. The ship is put together in her own coordinates, with 0, 0 at the
 * water before the bow, and then placed, scaled and rolled as one group. The value come, which
 * runs over the first 0.62 of the shot, sets her size and height and thins the fog. The lamps'
 * glow is laid on separately from the same position and size.
 */
import { shade } from '../../../../../art/lib/colour';
import { beam, stop } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { inRole } from '../beasts/roles';
import { flare, framedAs, frameOf, haze, standing } from './frame';
import { sea, spray } from './water';

/** First there is only fog, then a lantern, and then somebody who is in command. */

const WOOD = '#7A4A30';
const skull =
  disc(0, -20, 46, '#F4EEE0', 44) +
  rect(-26, 8, 52, 34, '#F4EEE0', 8) +
  disc(-17, -18, 12, '#1A1626') +
  disc(17, -18, 12, '#1A1626') +
  fill('M-5 4L0 -8L5 4Z', '#1A1626') +
  line('M-84 70L84 34M-84 34L84 70', '#F4EEE0', 13);

/** Her sails from before, one above the other: 0, 0 is the deck. */
const rigging = (now: number, isPirate: boolean) => {
  const cloth = isPirate ? '#2E2A3A' : '#F0E8D8';
  const sail = (y: number, wide: number, high: number) => {
    // Using the sail's own y as the phase keeps the three sails from filling at the same moment.
    const full = 16 * Math.sin(now * 1.3 + y);
    return (
      rect(-wide / 2 - 30, y - high - 8, wide + 60, 14, '#4A2E22', 6) +
      fill(
        `M${-wide / 2} ${y - high}H${wide / 2}Q${wide / 2 + 30} ${y - high / 2} ${wide / 2 + 16} ${y}Q0 ${y + 50 + full} ${-wide / 2 - 16} ${y}Q${-wide / 2 - 30} ${y - high / 2} ${-wide / 2} ${y - high}Z`,
        cloth,
      ) +
      fill(
        `M${wide * 0.1} ${y - high}H${wide / 2}Q${wide / 2 + 30} ${y - high / 2} ${wide / 2 + 16} ${y}Q${wide * 0.3} ${y + 30 + full} ${wide * 0.1} ${y + 24 + full}Z`,
        shade(cloth, 0.16),
      )
    );
  };
  // The mast and ropes come first, then the sails from the top down, so that a lower yard lies
  // over the hem above it where they meet.
  return (
    rect(-13, -1030, 26, 1040, '#4A2E22', 8) +
    line('M-330 0L0 -1000L330 0M-250 0L0 -800L250 0', '#2A1E22', 5) +
    sail(-760, 260, 170) +
    sail(-520, 400, 210) +
    sail(-210, 540, 270) +
    (isPirate ? place(skull, { y: -350 + 8 * Math.sin(now * 1.3), scale: 1.25 }) : '') +
    fill(
      `M10 -1020Q60 ${-1050 + 14 * Math.sin(now * 5)} 130 -1016V-950Q70 ${-970 + 14 * Math.sin(now * 5)} 10 -950Z`,
      isPirate ? '#14121C' : '#C8484A',
    )
  );
};

/** Her bow comes towards us: 0, 0 is the water before it. */
const bow =
  fill('M-310 -420Q-300 -110 -50 40Q0 66 50 40Q300 -110 310 -420Z', WOOD) +
  fill('M0 60Q26 58 50 40Q300 -110 310 -420H60Q40 -160 0 60Z', shade(WOOD, 0.26)) +
  times(5, i =>
    line(`M${-296 + i * 14} ${-350 + i * 64}Q0 ${-250 + i * 66} ${296 - i * 14} ${-350 + i * 64}`, shade(WOOD, 0.4), 6),
  ) +
  line('M-306 -390Q0 -290 306 -390', '#E0AE4A', 13) +
  line('M0 60V-330', shade(WOOD, 0.5), 20) +
  // Whoever is carved there has seen it all.
  fill('M-34 -300Q-46 -210 0 -170Q46 -210 34 -300Z', '#E0AE4A') +
  disc(0, -318, 32, '#E0AE4A') +
  disc(-170, -210, 22, '#2A1E22') +
  disc(170, -210, 22, '#1E161C');

export function foggy(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const isPirate = /\bpirates?\b/i.test(told);
  const one = inRole(by[0], isPirate ? 'a pirate captain' : 'a sea captain');
  const come = from(0, 0.62);
  const horizon = -high * 0.02;
  // The bow is about 640 across in its own measures. On a landscape frame with wide 640 the scale
  // grows from 0.31 to 0.86.
  const size = (mix(0.36, 1, come) * wide * (isTall ? 1.5 : 0.86)) / 640;
  const y = mix(horizon + 60, high * (isTall ? 0.62 : 0.7), come);
  const roll = 2.6 * Math.sin(now * 1.2);
  // This starts at 0.66, after the ship has arrived at 0.62, so the salute is given from a ship
  // that no longer grows.
  const greets = from(0.66, 0.76);
  const tall = 330;
  const swell = { horizon, high: 20, far: '#8AA0A8', near: '#2E4A56', foam: '#E4F0F0' };
  // Each bank drifts right at its own speed, from 24 to 92, and wraps after 2.8 wide. Adding 4.2
  // wide keeps the sum positive, since the draw can be as low as -1.4 wide; the last subtraction
  // centres the range around 0.
  const fog = (seed: number, low: number, top: number, opacity: number) =>
    many(18, seed, ({ between }, i) =>
      haze(
        ((between(-1.4, 1.4) * wide + now * (24 + i * 4) + 4.2 * wide) % (2.8 * wide)) - 1.4 * wide,
        between(top, low),
        between(280, 560),
        between(70, 150),
        '#DCE6E6',
        opacity,
      ),
    );
  // The salute is spread in first, so the gaze, face, wind and wave given here win over whatever
  // it sets for them.
  const captain = standing(one, tall, {
    y: -330,
    isAloft: true,
    pose: {
      ...(greets > 0 ? postures.salute(now, greets) : {}),
      gaze: 0.15,
      face: greets > 0.3 ? 'proud' : 'stern',
      wind: 0.5,
      wave: now,
    },
  });
  const lamps = [-262, 262] as const;
  // The order hides the joins: the captain stands before the sails, and the railing and bow are
  // painted over the legs.
  const ship =
    place(rigging(now, isPirate), { y: -400, scale: 0.82 }) +
    captain.drawing +
    // Before their feet is the rail.
    times(9, i => rect(-292 + i * 70, -446, 16, 70, '#5A3424', 6)) +
    line('M-318 -440Q0 -398 318 -440', '#8A5A3A', 22) +
    bow +
    lamps.map(x => rect(x - 20, -520, 40, 60, '#3A2A2E', 8) + rect(x - 13, -512, 26, 44, '#FFD27A', 5)).join('');
  // The sea is drawn in two parts with the ship between them, so the nearer waves cover her
  // waterline. The pale veil over her fades to nothing as come reaches 1, and the two sprays run
  // half a cycle apart so that they don't burst together.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#4E6470', '#9AB0B4', '#D4DEDC'], 0, -high, 0, horizon),
    ) +
    disc(wide * 0.5, -high * 0.66, 66, '#F4F4E4', undefined, { opacity: 0.7 }) +
    sea(frame, swell, 0, 3) +
    fog(3, horizon + 60, -high * 0.7, 0.3) +
    `<g opacity="${mix(0.16, 1, from(0.04, 0.5)).toFixed(2)}">${place(ship, { y, scale: size, turn: roll })}</g>` +
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam([stop(0, '#C4D2D2', 1), stop(1, '#C4D2D2', 0.6)], 0, -high, 0, high),
      0,
      {
        opacity: 0.5 * (1 - come),
      },
    ) +
    sea(frame, swell, 4) +
    spray(-110 * size, y + 20, 420 * size, (now * 0.7) % 1) +
    spray(120 * size, y + 20, 420 * size, (now * 0.7 + 0.5) % 1, 8) +
    fog(8, high, horizon + 120, mix(0.6, 0.2, come));
  // The lamp panes are centred 490 above the ship's origin, which is why the flares use y - 490 *
  // size.
  return framedAs(frame, drawing, {
    push: 0.07,
    glow: lamps
      .map(x => flare(x * size, y - 490 * size, 190 * size + 50, '#FFD27A', 0.8 + 0.1 * Math.sin(now * 5)))
      .join(''),
  });
}
