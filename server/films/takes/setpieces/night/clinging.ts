/*
 * Draws a giant octopus that rises from the sea, winds its arms around a lighthouse and falls in
 * love. Three overlapping stretches of the scene drive it: rising moves the body, hugging lays the
 * arms, and loving closes the eyes and sends up hearts. The body's position feeds both head and
 * arms, so the arms stay attached while it bobs. Depth comes from the order of drawing alone:
 * head, tower, arms, then the nearer waves.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { tower } from '../adventure/lighthouse';
import { loveHeart } from '../kit';
import { composed, squareOf } from './square';

/** "A giant octopus hugs a lighthouse": it has waited for somebody with a light for a long time. */
export function clinging(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const [rises, hugs, loves] = [from(0, 0.24), from(0.2, 0.52), from(0.5, 0.62)];
  const [tone, dark, pale] = ['#E0607A', '#B03E5E', '#FFB0BE'];
  const x = 110;
  const base = 290;
  // The same sine at the same rate rocks the tower in the last step, so squeezing and swaying keep
  // time. Both are 0 before the hug.
  const squeeze = 6 * Math.sin(now * 3) * hugs;
  const [bx, by] = [-150 + 30 * hugs, mix(620, 190, rises) + 8 * Math.sin(now * 1.8)];
  const bands = times(4, i => {
    // Each arm starts 0.24 later than the one below. The fourth is complete when hugs reaches
    // about 0.96, so all four are closed before the hug ends.
    const part = Math.max(0, Math.min(1, hugs * 1.8 - i * 0.24));
    if (part <= 0) return '';
    const y = base - 110 - i * 132;
    const half = 84 - i * 9 - squeeze;
    const start = `M${bx + 60 + i * 14} ${by + 40 - i * 60}Q${x - half - 110} ${y + 80} ${x - half - 8} ${y + 16}`;
    // Each piece of path carries on from the end of the one before, so the order start, round, tip
    // must stay. The far side appears past 0.5 and the curled tip past 0.85.
    const round = part > 0.5 ? `Q${x} ${y + 62} ${x + half + 14} ${y - 6}` : '';
    const tip =
      part > 0.85
        ? `Q${x + half + 62} ${y - 50} ${x + half + 34} ${y - 86}Q${x + half + 6} ${y - 92} ${x + half + 12} ${y - 62}`
        : '';
    const wide = 50 - i * 5;
    return (
      line(start + round + tip, dark, wide + 8) +
      line(start + round + tip, tone, wide) +
      (part > 0.5
        ? times(6, n => disc(mix(x - half, x + half, n / 5), y + 40 - Math.abs(n - 2.5) ** 2 * 3, 8, pale, 6))
        : '')
    );
  });
  const blink = Math.sin(now * 1.7) > 0.97;
  const eye = (ex: number) =>
    loves > 0.4 || blink
      ? line(`M${ex - 26} -150q26 -30 52 0`, '#3A1428', 11)
      : disc(ex, -150, 32, '#FFFFFF', 36) + disc(ex + 12, -154, 17, '#2A1028') + disc(ex + 18, -162, 6, '#FFFFFF');
  const head = place(
    fill('M-150 70Q-210 -60 -176 -200Q-140 -360 10 -360Q160 -360 180 -200Q200 -60 150 70Z', tone) +
      fill('M-150 70Q-210 -60 -176 -200Q-150 -330 -40 -354Q-130 -200 -80 70Z', dark, { opacity: 0.5 }) +
      many(9, 5, ({ between }) =>
        disc(between(-110, 130), between(-330, -220), between(9, 22), pale, undefined, { opacity: 0.6 }),
      ) +
      eye(-40) +
      eye(76) +
      disc(-84, -98, 26, '#FF8AA0', 16) +
      disc(122, -98, 26, '#FF8AA0', 16) +
      line('M-6 -98Q20 -66 46 -98', '#3A1428', 10),
    { x: bx, y: by, turn: 9 * hugs },
  );
  // One ripple is 240 wide, the same number the shift wraps at, so the jump back cannot be seen.
  // Changing one without the other would make the sea jerk.
  const wave = (y: number, colour: string, speed: number, high: number) =>
    fill(`M${-1700 + ((now * speed) % 240)} ${y}${`q60 ${-high} 120 0t120 0`.repeat(14)}V1600H-1700Z`, colour);
  const hearts = loves
    ? times(8, i => {
        const own = (now * 0.36 + i / 8) % 1;
        return loveHeart(
          own,
          { x: 20 + 230 * Math.sin(i * 2.1), y: -120 - 330 * own, scale: 1.3 + (i % 3) * 0.5 },
          loves,
        );
      })
    : '';
  // The head has to come before the tower and the bands after it, or the arms would not seem to go
  // round.
  return composed(
    square,
    rect(-1400, -1400, 2800, 1700, beam(['#1E2464', '#6A4A9A', '#F08A8A', '#FFD0A0'], 0, -800, 0, 230)) +
      starlight(50, -250, { time: scene.time, top: -800, wide: 900 }) +
      wave(210, '#5A6AB0', 40, 14) +
      wave(250, '#46589E', 60, 18) +
      head +
      fill('M-90 400Q-60 300 20 286H210Q300 300 340 400Z', '#3A3250') +
      place(tower(1, true), { x, y: base, scale: 0.62, turn: 2 * hugs * Math.sin(now * 3) }) +
      bands +
      wave(370, '#34468A', 80, 26) +
      wave(440, '#263672', 100, 30) +
      hearts,
    { push: 0.05, up: 20, glow: shine(x, base - 595, 330, loves > 0.4 ? '#FF9AB0' : '#FFF0B0', 0.75) },
  );
}
