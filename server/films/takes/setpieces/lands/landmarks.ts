/*
 * Chooses a well-known building from the city named in told and draws it around x = 0, standing on
 * y = 0 and rising into negative y. The tests run from top to bottom and the first match wins, so
 * a wish with both Paris and London gets the iron tower. With no match the result is an empty
 * string, which can be joined to other markup. When lit is set, the walls take more of the dark
 * tone and lights are added.
 */
import { disc, fill, line, many, rect, shine, times } from '../../kit';
import { blend, type Land } from './kit';

/** By what one knows a city from far away. */
export function landmark({ told, tones, now }: Land, lit: boolean) {
  const iron = blend('#8A6A58', tones.dark, lit ? 0.4 : 0.15);
  if (/\b(?:paris|eiffel)/.test(told))
    return (
      fill('M-150 0Q-70 -150 -50 -260H50Q70 -150 150 0H96Q70 -96 0 -100Q-70 -96 -96 0Z', iron) +
      fill('M-44 -270Q-20 -430 -9 -640H9Q20 -430 44 -270Z', iron) +
      rect(-62, -276, 124, 20, blend(iron, '#FFFFFF', 0.15)) +
      rect(-34, -420, 68, 14, blend(iron, '#FFFFFF', 0.15)) +
      rect(-3, -700, 6, 64, iron) +
      times(9, i =>
        line(
          `M${-120 + i * 9} ${-i * 30}L${120 - i * 9} ${-i * 30 - 30}M${120 - i * 9} ${-i * 30}L${-120 + i * 9} ${-i * 30 - 30}`,
          blend(iron, '#FFFFFF', 0.22),
          3,
          { opacity: i > 3 ? 0.7 : 0 },
        ),
      ) +
      (lit
        ? many(40, 6, ({ between }, i) => {
            // A share of the height, from foot to top. The power follows the curved legs: at 0.5 a
            // light sits about 28 from the middle and 310 up, give or take 8. Clamping at zero
            // keeps a light dark for half of its beat.
            const y = between(0, 1);
            return disc((i % 2 ? 1 : -1) * 130 * (1 - y) ** 2.2 + between(-8, 8), -620 * y, 5, '#FFE6A0', undefined, {
              opacity: Math.max(0, Math.sin(now * 5 + i * 2.4)),
            });
          }) + shine(0, -300, 330, tones.lamp, 0.4)
        : '')
    );
  if (/\blondon|\bbig ben/.test(told))
    return (
      rect(-46, -470, 92, 470, blend('#D8B06A', tones.dark, lit ? 0.35 : 0.05)) +
      rect(10, -470, 36, 470, '#2A1A3A', 0, { opacity: 0.2 }) +
      rect(-58, -500, 116, 120, blend('#E8C47A', tones.dark, lit ? 0.3 : 0.05)) +
      disc(0, -440, 42, '#FFF8E0') +
      line('M0 -440V-470M0 -440L20 -430', '#2A2A3A', 6) +
      fill('M-58 -500L0 -640L58 -500Z', blend('#5A6A70', tones.dark, 0.3)) +
      (lit ? shine(0, -440, 150, '#FFF0C0', 0.6) : '')
    );
  // The window rows step down by 32 from -360 to -40, so the lowest ends 28 above the ground.
  if (/\bnew york|\bmanhattan/.test(told))
    return (
      fill(
        'M-70 0V-380H-50V-460H-30V-530H-12V-610H12V-530H30V-460H50V-380H70V0Z',
        blend('#8A92B0', tones.dark, lit ? 0.5 : 0.1),
      ) +
      line('M0 -610V-700', blend('#8A92B0', tones.dark, 0.4), 7) +
      times(11, i => rect(-54, -360 + i * 32, 108, 12, lit ? tones.lamp : '#DCE8F4', 2, { opacity: 0.55 })) +
      (lit ? shine(0, -560, 120, '#FFB0A0', 0.6) : '')
    );
  return '';
}
