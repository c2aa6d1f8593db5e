/*
 * Turns groups of limbs into one filled, shaded outline, returned as SVG strings. hide takes the
 * outline from a shared cache, then clips the marks and the shadow to it.
 */
import { OUTLINE_COLOUR, strokePath } from '../bodies/limbs';
import { type BodyPartShape, outlineAroundLimbs, type SkinOutline } from '../bodies/skinOutline';
import { mix } from '../lib/colour';

interface Layer {
  limbs: readonly BodyPartShape[];
  fill: string;
  marks?: string;
  soft?: number;
  isFar?: boolean;
  over?: readonly BodyPartShape[];
}

const KEPT = 400;
const skins = new Map<string, SkinOutline>();
function getCachedOutline(limbs: readonly BodyPartShape[], soft = 12): SkinOutline {
  const key = `${soft}${limbs.map(({ joints, near = 0 }) => `${near}:${joints}`).join(';')}`;
  const found = skins.get(key) ?? outlineAroundLimbs(limbs, soft);
  // Setting the key again moves it to the end of the map, so the first key is the least recently
  // used one and is dropped beyond 400.
  skins.delete(key);
  skins.set(key, found);
  if (skins.size > KEPT) skins.delete(skins.keys().next().value!);
  return found;
}

export function clipToOutline(outline: string, drawing: string) {
  // The id is computed from the path, so the same outline gives the same markup again.
  let name = 7;
  for (let i = 0; i < outline.length; i += 3) name = (name * 31 + outline.charCodeAt(i)) % 0x7f_ff_ff_ff;
  return `<clipPath id="h${name}"><path d="${outline}"/></clipPath><g clip-path="url(#h${name})">${drawing}</g>`;
}

const shaded = (d: string) => `<path d="${d}" fill="${OUTLINE_COLOUR}" fill-opacity="0.3" data-form="dark"/>`;

export function hide({ limbs, fill, marks = '', soft, isFar, over }: Layer): string {
  const { outline, shade } = getCachedOutline(limbs, soft);
  const crease = strokePath(outline, 6, mix(fill, '#1A1030', 0.36));
  // The shadow is shifted 8 left and 6 down and shows only inside the shape in `over`.
  const cast = over
    ? clipToOutline(getCachedOutline(over).outline, `<g transform="translate(-8 6)">${shaded(outline)}</g>${crease}`)
    : '';
  return `${cast}<path d="${outline}" fill="${fill}" stroke="${OUTLINE_COLOUR}" stroke-width="7" stroke-linejoin="round" data-form="lit"/>${clipToOutline(outline, marks + shaded(isFar ? outline : shade))}`;
}
