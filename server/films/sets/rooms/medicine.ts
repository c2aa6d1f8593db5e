/*
 * Draws hospital furniture as makers, functions that take a room's mood and return shapes around
 * the point 0, 0, with negative y going up. Only the bed takes colours from the mood; the others
 * are alike in any room. Monitor and lamp also return light and glow, and the monitor alone moves.
 */
import { disc, fill, line, rect, times } from './kit';
import { haze, rings } from './light';
import type { Maker } from './lit';

/** What hospitals have. It stands on 0, 0 unless it hangs. */

export const hospitalBed: Maker = m => ({
  drawing:
    line('M-230 -90V0M230 -90V0M-230 -50H230', '#A8B4C8', 10) +
    disc(-230, -8, 12, '#4A5470') +
    disc(230, -8, 12, '#4A5470') +
    rect(-250, -230, 20, 150, '#C8D2E2', 6) +
    rect(232, -190, 20, 110, '#C8D2E2', 6) +
    rect(-236, -140, 476, 52, m.pale, 16) +
    rect(-226, -180, 124, 48, '#FFFFFF', 20) +
    fill('M-110 -156Q60 -176 240 -152V-76Q60 -66 -110 -76Z', m.accent) +
    fill('M-110 -156Q-90 -160 -66 -162V-74L-110 -76Z', '#FFFFFF'),
});

/** A screen with a heart that beats, on a stand. */
export const heartMonitor: Maker = () => ({
  drawing:
    rect(-5, -330, 10, 330, '#9AA6BC') +
    disc(0, -6, 46, '#6E7A94', 9) +
    rect(-74, -420, 148, 108, '#2A3450', 8) +
    rect(-64, -410, 128, 80, '#0E2A36'),
  light: rect(-64, -410, 128, 80, '#FFFFFF'),
  glow: haze(0, -370, 150, '#5EF0B0', 0.25),
  // The dot crosses the 128 wide screen at 70 a second and starts again about every 1.8 seconds:
  // at 1 second x is 6, at 2 it is -52. It keeps to the middle line and does not climb the peaks.
  alive: seconds => {
    const x = ((seconds * 70) % 128) - 64;
    return line('M-60 -370H-26L-18 -396L-6 -342L4 -370H60', '#5EF0B0', 4) + disc(x, -370, 4, '#FFFFFF');
  },
});

/**
 * The tube starts at -376, exactly where the bag ends, so both must move together.
 */
export const drip: Maker = () => ({
  drawing:
    rect(-4, -450, 8, 450, '#A8B4C8') +
    disc(0, -5, 40, '#8A96AE', 8) +
    line('M-28 -450H28', '#A8B4C8', 7) +
    rect(8, -446, 40, 70, '#DCEFFA', 10) +
    rect(8, -410, 40, 34, '#9AD4EE', 10) +
    line('M28 -376Q34 -280 70 -230', '#DCEFFA', 3),
});

/** A round lamp over a table, as surgeons have it; it hangs. */
export const surgeonLamp: Maker = () => ({
  drawing:
    line('M0 -1500V-40', '#A8B4C8', 14) +
    disc(0, 0, 150, '#D8E2EE', 46) +
    times(5, i => disc(-96 + i * 48, 10, 19, '#FFFFFF', 11)),
  light: rings(0, 40, 760, '#F2FBFF', 1) + fill('M-130 20H130L360 560H-360Z', '#FFFFFF', { opacity: 0.7 }),
  glow: fill('M-130 20H130L360 560H-360Z', '#DFF4FF', { opacity: 0.14 }) + haze(0, 10, 260, '#DFF4FF', 0.5),
});
