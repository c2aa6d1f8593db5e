/*
 * Draws vehicles that come towards the viewer, as strings around a point on the road. Each one is
 * stacked from back to front, with whoever rides in it put in as a finished drawing between the
 * parts behind and before them. `now` only makes things shake, spin and flash, so the same moment
 * gives the same picture. The car is the one that can be turned: its flank is a drawing of its
 * own, joined to the front at the end.
 */
import { mix as blend, shade } from '../../../../../art/lib/colour';
import { disc, fill, line, place, rect, times } from '../../kit';

/** Cars as those see them whom they come towards: 0, 0 is the road below the middle of the bumper, and they are 400 wide. */

export interface Car {
  /**
   * A police car doesn't use it for the body, which is a fixed pale colour then.
   */
  colour: string;
  /** In seconds. */
  now: number;
  isPolice?: boolean;
  /**
   * It changes nothing but the tint of the headlamps.
   */
  isNight?: boolean;
  /** How far they are turned, from -1 to 1: then one sees their flank. */
  yaw?: number;
  /** Whoever drives, so small that it fits behind the glass. */
  driver?: string;
}

const TYRE = '#16161E';

export function carFront({ colour, now, isPolice, isNight, yaw = 0, driver = '' }: Car) {
  const body = isPolice ? '#EEF2F8' : colour;
  // Both come from `body` and not from `colour`, so the shades of a police car fit its paint.
  const [dark, pale] = [shade(body, 0.34), blend(body, '#FFFFFF', 0.4)];
  const lamp = isNight ? '#FFF6D0' : '#F4F8FF';
  // The body and the flank move with it, but the front tyres are drawn outside of that and stay on
  // the road.
  const bounce = 3 * Math.sin(now * 21);
  const squeeze = 1 - 0.2 * Math.abs(yaw);
  // Below a yaw of 0.2 there is no flank at all. At 0.5 it is 165 long, at 1 it is 330, and it
  // doesn't matter for the length which way the car turns.
  const long = Math.abs(yaw) < 0.2 ? 0 : 330 * Math.abs(yaw);
  // Whatever is farther away is smaller and higher.
  const flank = long
    ? place(
        disc(160 + long * 0.26, -36, 22 + 26 * Math.abs(yaw), TYRE, 46) +
          disc(170 + long * 0.8, -56, 18 + 20 * Math.abs(yaw), TYRE, 38) +
          fill(`M130 -186L104 -304L${104 + long * 0.66} -284L${150 + long * 0.86} -172Z`, dark) +
          fill(
            `M150 -184L122 -284L${96 + long * 0.4} -274V-180ZM${112 + long * 0.42} -180V-273L${108 + long * 0.62} -268L${136 + long * 0.78} -176Z`,
            '#34425E',
          ) +
          fill(
            `M170 -30V-184L${186 + long} -170Q${200 + long} -120 ${186 + long} -66L${160 + long * 0.94} -58Q${170 + long * 0.8} -104 ${170 + long * 0.66} -54L${160 + long * 0.44} -42Q${160 + long * 0.26} -96 ${164 + long * 0.06} -32Z`,
            dark,
          ) +
          disc(160 + long * 0.26, -36, 9 + 12 * Math.abs(yaw), '#B8C0CC', 22) +
          disc(170 + long * 0.8, -56, 8 + 9 * Math.abs(yaw), '#B8C0CC', 18),
        { flip: yaw > 0, y: bounce },
      )
    : '';
  // The order matters: the driver comes after the dark glass, but before the gleam on it and the
  // bonnet, which covers whatever hangs below the window. The two police lights share one clock
  // with their colours swapped, so one is bright while the other is dim, five times a second.
  const front =
    rect(-186, -56, 62, 64, TYRE, 14) +
    rect(124, -56, 62, 64, TYRE, 14) +
    place(
      fill('M-150 -180L-112 -286Q-104 -304 -84 -304H84Q104 -304 112 -286L150 -180Z', body) +
        fill('M-130 -182L-98 -276Q-94 -288 -80 -288H80Q94 -288 98 -276L130 -182Z', '#2E3C58') +
        driver +
        fill('M-130 -182L-98 -276Q-94 -288 -80 -288H-30L-66 -182Z', '#9AB8DC', { opacity: 0.28 }) +
        fill(
          'M-196 -52V-128Q-196 -178 -150 -186H150Q196 -178 196 -128V-52Q196 -28 170 -28H-170Q-196 -28 -196 -52Z',
          body,
        ) +
        fill('M-150 -186H150Q174 -182 186 -160H-186Q-174 -182 -150 -186Z', pale) +
        fill('M-196 -70H196V-52Q196 -28 170 -28H-170Q-196 -28 -196 -52Z', dark) +
        rect(-96, -120, 192, 46, '#20202C', 12) +
        times(5, i => rect(-88, -114 + i * 9, 176, 4, '#4A4A5C', 2)) +
        [-148, 148].map(x => disc(x, -116, 34, '#20202C', 25) + disc(x, -116, 28, lamp, 20)).join('') +
        rect(-40, -62, 80, 24, '#F4F0E0', 5) +
        fill('M-196 -196L-150 -200V-174L-186 -172ZM196 -196L150 -200V-174L186 -172Z', dark) +
        (isPolice
          ? rect(-70, -330, 140, 18, '#20202C', 6) +
            rect(-66, -348, 62, 24, (now * 5) % 1 < 0.5 ? '#FF3A4A' : '#7A2A3A', 8) +
            rect(4, -348, 62, 24, (now * 5) % 1 < 0.5 ? '#2A3A7A' : '#4A8AFF', 8) +
            rect(-150, -160, 300, 12, '#2A4A9A')
          : ''),
      { y: bounce },
    );
  // The flank comes first, so that the front hides where it begins. The squeeze works on the width
  // only: at a full turn it is 0.8, and the front shrinks from 392 to about 314 wide while its
  // height stays.
  return `<g transform="scale(${squeeze.toFixed(3)} 1)">${flank}${front}</g>`;
}

/** With a rider, from the front: as narrow as a person. */
export const bikeFront = (colour: string, now: number, rider: string, lean: number) =>
  place(
    rect(-22, -120, 44, 128, TYRE, 20) +
      rect(-9, -116, 18, 118, '#4A4A5C', 8) +
      rider +
      fill('M-56 -230Q0 -268 56 -230L38 -136Q0 -112 -38 -136Z', colour) +
      fill('M-56 -230Q0 -268 56 -230L50 -204Q0 -236 -50 -204Z', blend(colour, '#FFFFFF', 0.4)) +
      disc(0, -182, 25, '#20202C', 22) +
      disc(0, -182, 20, '#FFFBE0', 17) +
      line('M-92 -252L-46 -232M92 -252L46 -232', '#20202C', 12),
    { turn: lean, y: 2 * Math.sin(now * 24) },
  );

/** Rotors in a square, and a red eye. */
export const drone = (x: number, y: number, size: number, now: number) =>
  place(
    line('M-66 -16L66 16M-66 16L66 -16', '#2A2C3E', 9) +
      [-66, 66]
        .map(dx =>
          [-16, 16]
            .map(dy => disc(dx, dy - 8, 36 * Math.abs(Math.sin(now * 40 + dx)) + 8, '#C8D4F0', 6, { opacity: 0.6 }))
            .join(''),
        )
        .join('') +
      disc(0, 0, 30, '#2A2C3E', 22) +
      disc(0, 6, 11, '#FF4A4A'),
    { x, y, scale: size, turn: 6 * Math.sin(now * 2 + x) },
  );

/** Full of somebody: a basket on wheels from before, as wide as a car. */
export const trolleyFront = (colour: string, now: number, rider: string) =>
  place(
    [-120, 120].map(x => disc(x, -22 + 4 * Math.sin(now * 31 + x), 26, TYRE) + disc(x, -22, 11, '#B8C0CC')).join('') +
      line('M-120 -40L-150 -110M120 -40L150 -110M-130 -60H130', '#8A94A8', 13) +
      rider +
      fill('M-190 -300H190L150 -100H-150Z', '#DCE4F0', { opacity: 0.3 }) +
      times(9, i => line(`M${-180 + i * 45} -300L${-142 + i * 35.5} -100`, '#A8B2C4', 8)) +
      times(5, i => line(`M${-188 + i * 9} ${-296 + i * 48}H${188 - i * 9}`, '#A8B2C4', 8)) +
      line('M-196 -304H196', colour, 24) +
      line('M-150 -100H150', '#8A94A8', 12),
    { y: 5 * Math.sin(now * 26), turn: 2 * Math.sin(now * 13) },
  );
