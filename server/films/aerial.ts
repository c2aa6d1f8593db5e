import { colours } from '../drawing/words';
import { isFromAbove } from './moves';

/** A land seen from straight above, and whatever drives or swims along in it. */
export interface Aerial {
  craft: string;
  colour?: string;
  land: Land;
}
export type Land = 'coast' | 'sea' | 'forest' | 'desert' | 'snow' | 'city' | 'fields';

const NAMES: readonly (readonly [RegExp, string])[] = [
  [/\b(?:trucks?|lorry|vans?|tractors?)\b/i, 'truck'],
  [/\b(?:bus|buses|camper)\b/i, 'bus'],
  [/\b(?:cars?|taxis?|convertibles?|jeeps?|cabs?|vehicles?)\b/i, 'car'],
  [/\b(?:trains?|locomotives?)\b/i, 'train'],
  [/\b(?:boats?|kayaks?|canoes?|rowboats?)\b/i, 'boat'],
  [/\b(?:ships?|yachts?|sailboats?|ferry|ferries)\b/i, 'ship'],
  [/\bwhales?\b/i, 'whale'],
];
export const AFLOAT = new Set(['boat', 'ship', 'whale']);
const LANDS: readonly (readonly [RegExp, Land])[] = [
  [/\b(?:coast\w*|shores?|beach|seaside|sea|ocean|cliffs?)\b/i, 'coast'],
  [/\b(?:forest|woods|jungle|trees)\b/i, 'forest'],
  [/\b(?:desert|dunes?|sand)\b/i, 'desert'],
  [/\b(?:snow\w*|winter|ice|icy)\b/i, 'snow'],
  [/\b(?:city|town|streets?|downtown)\b/i, 'city'],
];

/** What is told of a land and of something in it, where that is seen from above. */
export function aerialIn(text: string): Aerial | undefined {
  if (!isFromAbove(text)) return undefined;
  const [named, craft] = NAMES.map(([words, name]) => [words.exec(text), name] as const).find(([found]) => found) ?? [];
  if (!named || !craft) return undefined;
  // Its colour stands before it.
  const before =
    text
      .slice(Math.max(0, named.index - 40), named.index)
      .toLowerCase()
      .match(/\p{L}+/gu) ?? [];
  const colour = before.map(word => colours.get(word)).findLast(Boolean);
  const land = AFLOAT.has(craft) ? 'sea' : (LANDS.find(([words]) => words.test(text))?.[1] ?? 'fields');
  return { craft, colour, land };
}
