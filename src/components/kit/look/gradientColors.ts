import { palette } from '@/constants/palette';

const channels = (colour: string) => {
  const hex = colour.replace('#', '');
  return [0, 2, 4].map(at => Number.parseInt(hex.slice(at, at + 2), 16));
};

export function createIntermediateColors(from: string, to: string, count: number) {
  if (count <= 1) return [to];
  const start = channels(from);
  const end = channels(to);
  return Array.from({ length: count }, (_, i) => {
    const mixed = start.map((value, channel) => Math.round(value + (i / (count - 1)) * (end[channel]! - value)));
    return `#${mixed.map(value => value.toString(16).padStart(2, '0')).join('')}`;
  });
}

export function interpolateGradient(colors: readonly string[], count: number): string[] {
  if (colors.length < 2) return [colors[0] ?? palette.black];
  const pairs = colors.length - 1;
  const share = Math.floor(count / pairs);
  return colors.slice(1).flatMap((to, i) => {
    const steps = createIntermediateColors(colors[i]!, to, i === pairs - 1 ? share + (count % pairs) : share);
    return i === 0 ? steps : steps.slice(1);
  });
}

export function splitTextByColours(text: string, colors: readonly string[]) {
  const length = Math.max(1, Math.floor(text.length / colors.length));
  const runs: { text: string; color: string }[] = [];
  let start = 0;
  for (const [i, color] of colors.entries()) {
    if (start >= text.length) break;
    const end = i === colors.length - 1 ? text.length : afterWholeCharacter(text, start + length);
    runs.push({ text: text.slice(start, end), color });
    start = end;
  }
  return runs;
}

/** An emoji consists of two UTF-16 units, which must not be separated. */
const afterWholeCharacter = (text: string, at: number) => (/[\uDC00-\uDFFF]/.test(text.charAt(at)) ? at + 1 : at);
