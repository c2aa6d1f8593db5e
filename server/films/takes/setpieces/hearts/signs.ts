/*
 * Looks for the words that a sign in the told text is said to bear and draws them in capitals on a
 * board with a post. SAYS picks the words out, signIn filters and wraps them, and the board grows
 * by 62 with each row.
 */
import { canWrite, lettering } from '../../../../../art/lib/letters';
import { line, place, rect } from '../../kit';

/** What people hold up where somebody arrives. */

const SAYS =
  /\b(?:sign|poster|banner|cardboard|board)\b[^.!?"“]{0,20}?(?:says?|saying|reads?|reading|with|:)[:,]? ["“']?(\p{L}[\p{L}\d !?'’-]{1,40})/u;

/** In two or three lines, on a board of some 300; undefined where nobody has written anything. */
export function signIn(told: string): string | undefined {
  const [, said = ''] = SAYS.exec(told) ?? [];
  const words = said
    .toUpperCase()
    .split(/\s+/)
    .filter(word => word && [...word].every(canWrite))
    .slice(0, 5);
  if (!words.length) return undefined;
  const rows: string[] = [];
  for (const word of words) {
    const last = rows.at(-1);
    // A joined row has at most 8 characters with its space: GO and TEAM share one, WELCOME and
    // HOME take two.
    if (last && last.length + word.length < 8) rows[rows.length - 1] = `${last} ${word}`;
    else rows.push(word);
  }
  const high = 40 + rows.length * 62;
  return (
    line('M0 0V90', '#9A7046', 14) +
    rect(-170, -high, 340, high, '#FFFDF4', 10) +
    rect(-160, -high + 10, 320, high - 20, 'none', 8, { stroke: '#E8485E', strokeWidth: 6 }) +
    rows
      .map((row, i) => {
        const { drawing, width } = lettering(row, '#2A2C3C', { hasStars: false });
        // Narrow rows grow by half at most, and wide ones shrink to 280 units inside the board's
        // 340.
        const scale = Math.min(1.5, 280 / Math.max(40, width));
        return place(drawing, { x: (-width * scale) / 2, y: -high + 26 + i * 62, scale });
      })
      .join('')
  );
}
