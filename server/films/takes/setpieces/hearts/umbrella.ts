/*
 * Builds an umbrella as one drawing string: a stick used in both states, and with it either a
 * whole canopy with a shaded right side or loose panels on bent ribs. The clock moves the broken
 * one alone.
 */
import { shade } from '../../../../../art/lib/colour';
import { fill, line } from '../../kit';

/** Its handle begins at 0, 0. A broken one has turned inside out, and lets the rain in. */
export function umbrella(tone: string, isBroken: boolean, clock: number) {
  const ribs = [-1, -0.6, -0.2, 0.2, 0.6, 1];
  const flap = 12 * Math.sin(clock * 9);
  const stick = line('M0 0V-250', '#6A4A34', 11) + line('M0 0V24Q0 46 -20 46', '#6A4A34', 11);
  if (!isBroken)
    return (
      stick +
      fill(
        'M-300 -190Q-280 -390 0 -400Q280 -390 300 -190Q250 -226 200 -190Q150 -226 100 -190Q50 -226 0 -190Q-50 -226 -100 -190Q-150 -226 -200 -190Q-250 -226 -300 -190Z',
        tone,
      ) +
      fill('M0 -400Q280 -390 300 -190Q250 -226 200 -190Q170 -330 0 -400Z', shade(tone, 0.18)) +
      line('M0 -398V-430', '#6A4A34', 9)
    );
  // Where the cloth ends on a rib. Ribs and panels both ask here, so they stay joined: 0.2 gives
  // 58, -390, and 1 gives 290, -430 plus the flap, which sways just the tips beyond 0.5.
  const rim = (at: number) => [at * 290, -430 + 50 * (1 - Math.abs(at)) + (at > 0.5 ? flap * 1.5 : 0)] as const;
  const panel = (from: number, to: number, tone2: string) => {
    const [[ax, ay], [bx, by]] = [rim(from), rim(to)];
    return fill(
      `M0 -226Q${ax * 0.7} -240 ${ax} ${ay}Q${(ax + bx) / 2} ${(ay + by) / 2 + 34} ${bx} ${by}Q${bx * 0.7} -240 0 -226Z`,
      tone2,
    );
  };
  // No panel spans 0.2 to 0.6; the torn piece drawn last hangs there.
  return (
    panel(-1, -0.6, shade(tone, 0.24)) +
    panel(-0.6, -0.2, tone) +
    panel(-0.2, 0.2, shade(tone, 0.1)) +
    panel(0.6, 1, shade(tone, 0.24)) +
    stick +
    ribs.map(at => line(`M0 -228Q${at * 200} -240 ${rim(at)[0]} ${rim(at)[1] - 16}`, '#4A4654', 6)).join('') +
    // One piece of it hangs in the wind.
    fill(`M60 -236Q130 -238 176 -300L${214 + flap} -210L${150 + flap * 2} -150Q110 -190 60 -236Z`, shade(tone, 0.16))
  );
}
