/*
 * Turns the words of one comic panel into SVG markup, from places and sizes that were worked out
 * beforehand. Balloons come first, then the caption, then the sound effect, so that each lies over
 * what precedes it. For each balloon, the outline and the length of the tail are computed from its
 * box, its mouth point and the speaker's head.
 */
import { drawTextBlock, escapeXml, SOUND_EFFECT_FONT } from './lettering';
import type { HeadPosition, PanelBox, PanelText, SpeechBalloon } from './panelComposition';
import type { ComicShot } from './shot';

const INK = '#0A0613';

export function letter(
  { noise, isLoud, lit, speech }: ComicShot,
  { caption, balloons, noise: heard }: PanelText,
  heads: readonly HeadPosition[],
  panel: PanelBox,
  seed: number,
): string {
  let drawn = '';
  // Goes from last to first, so that an earlier balloon covers the end of a strip that reaches it
  // from a later one. The index keeps its old meaning, because balloon i has to hold the line
  // speech[i].
  for (const [i, balloon] of [...balloons.entries()].reverse()) {
    const head = heads[speech[i]!.by];
    const speaker = head && { x: panel.x + head.x, y: panel.y + head.y, head };
    drawn += draw(balloon, balloon.isJoined ? undefined : speaker, Boolean(isLoud));
  }
  if (caption) {
    const { block, size, box } = caption;
    drawn += `<rect x="${box.x}" y="${box.y}" width="${box.width}" height="${box.height}" fill="#FFF4D6" stroke="${INK}" stroke-width="4"/>${drawTextBlock(block, box.x + box.width / 2, box.y + box.height / 2, size, `fill="${INK}" font-style="italic"`)}`;
  }
  if (noise && heard) {
    const { size, box } = heard;
    const [x, y] = [box.x + box.width / 2, box.y + box.height * 0.8];
    const tilt = seed % 2 ? -7 : 6;
    const look = `font-family="${SOUND_EFFECT_FONT}" font-size="${size.toFixed(0)}" text-anchor="middle" stroke-linejoin="round"`;
    const word = escapeXml(noise);
    drawn += `<g transform="rotate(${tilt} ${x} ${y})" ${look}><text x="${x}" y="${y}" fill="${INK}" stroke="${INK}" stroke-width="${size * 0.17}">${word}</text><text x="${x}" y="${y}" fill="${lit.tone ?? lit.key}" stroke="#fff" stroke-width="${size * 0.05}" paint-order="stroke">${word}</text></g>`;
  }
  return drawn;
}

interface Speaker {
  x: number;
  y: number;
  head: HeadPosition;
}

/**
 * Distance from a balloon's centre to the head along a unit direction, with `from` relative to the
 * head. Above the head, heights are stretched so that an ellipse counts as a circle: size 100,
 * crown 0.6 and (0, -200) straight down give 140, which is 60 above the centre. A line that misses
 * the head ends where it passes nearest.
 */
function reachTo({ size, crown = 0.6 }: HeadPosition, from: { x: number; y: number }, [dx, dy]: [number, number]) {
  const radius = size * 0.62;
  const flat = from.y < 0 ? 0.62 / crown : 1;
  const [x, y, way] = [from.x, from.y * flat, dy * flat];
  const long = Math.hypot(dx, way);
  const along = -(x * dx + y * way) / long;
  const aside = x ** 2 + y ** 2 - along ** 2;
  return (along - Math.sqrt(Math.max(0, radius ** 2 - aside))) / long;
}

function outlineOf(cx: number, cy: number, rx: number, ry: number, isLoud: boolean) {
  const steps = isLoud ? 34 : 72;
  return Array.from({ length: steps }, (_, i) => {
    const angle = (i / steps) * Math.PI * 2;
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    // A power below 1 pushes the diagonals outwards: 0.707 becomes about 0.763, so the balloon is
    // squarer than an ellipse and has more room for text.
    const round = (value: number) => Math.sign(value) * Math.abs(value) ** 0.78;
    const reach = isLoud && i % 2 ? 0.9 : isLoud ? 1.07 : 1;
    return `${(cx + round(c) * rx * reach).toFixed(1)} ${(cy + round(s) * ry * reach).toFixed(1)}`;
  }).join('L');
}

function draw({ block, box, size, tail: mouth }: SpeechBalloon, speaker: Speaker | undefined, isLoud: boolean) {
  const [cx, cy] = [box.x + box.width / 2, box.y + box.height / 2];
  const [rx, ry] = [box.width / 2, box.height / 2];
  const body = `<path d="M${outlineOf(cx, cy, rx, ry, isLoud)}Z"`;
  let tail = '';
  if (mouth) {
    const [dx, dy] = [mouth.x - cx, mouth.y - cy];
    const far = Math.hypot(dx, dy) || 1;
    const edge = 1 / Math.hypot(dx / far / rx, dy / far / ry);
    const end = speaker
      ? Math.min(reachTo(speaker.head, { x: cx - speaker.x, y: cy - speaker.y }, [dx / far, dy / far]), far * 0.9)
      : far;
    // A tail has to stick out by more than 8, or it is left out. With the mouth exactly at the
    // centre, `edge` is infinite and there is no tail either.
    if (end > edge + 8) {
      const [nx, ny] = [-dy / far, dx / far];
      const wide = Math.min(20, size * 0.6);
      const at = (reach: number, side: number) =>
        `${(cx + (dx / far) * reach + nx * side).toFixed(1)} ${(cy + (dy / far) * reach + ny * side).toFixed(1)}`;
      tail = speaker
        ? `M${at(edge * 0.7, -wide)}Q${at((edge + end) / 2, -wide * 0.2)} ${at(end, wide * 0.4)}Q${at((edge + end) / 2, wide * 0.9)} ${at(edge * 0.7, wide)}Z`
        : `M${at(edge * 0.7, -wide)}L${at(end, -wide)}L${at(end, wide)}L${at(edge * 0.7, wide)}Z`;
    }
  }
  const line = `stroke="${INK}" stroke-width="9" stroke-linejoin="round"`;
  // Tail and body are both painted with outlines first, then again without. The second pass hides
  // the line where they meet, so that they look like one shape.
  return `${tail && `<path d="${tail}" fill="#fff" ${line}/>`}${body} fill="#fff" ${line}/>${tail && `<path d="${tail}" fill="#fff"/>`}${body} fill="#fff"/>${drawTextBlock(block, cx, cy, size, `fill="${INK}"`)}`;
}
