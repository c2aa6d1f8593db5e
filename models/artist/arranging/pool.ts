/*
 * Paints a small pool in front of a drinking animal's mouth. One noisy distance function gives the
 * shoreline for the muddy rim, the water and the rings, so these stay aligned. The rim must be
 * painted before the water, which covers its inner part.
 */
import { mix } from '../../../art/lib/colour';
import { fractalNoise, type LightCanvas, type LinearColour, smoothstep, toLinearColour } from '../../../art/lib/light';
import type { PlaceName } from '../../../art/places/scenes/places';
import type { ScenePalette } from '../../../art/places/scenes/sceneSky';

export const isWatersidePlace = (place: PlaceName) => /^(?:shore|lake|waterfall)$/.test(place);

export function paintWaterForDrinkingAnimal(
  canvas: LightCanvas,
  mouth: { x: number; y: number },
  isLeft: boolean,
  size: number,
  { middle, key, sky }: ScenePalette,
) {
  const side = isLeft ? -1 : 1;
  const wide = Math.max(0.34, size * 0.9);
  // The centre lies ahead of the mouth, so that the mouth is over water: its offsets give
  // hypot(0.74, 0.14 / 0.3), about 0.87, which is inside the shore at 1 before noise.
  const [cx, cy] = [mouth.x + side * wide * 0.74, mouth.y + wide * 0.14];
  // Distance from the centre of a flat ellipse, where 1 is the shore; the noise makes the outline
  // irregular.
  const edge = (x: number, y: number) =>
    Math.hypot((x - cx) / wide, (y - cy) / (wide * 0.3)) + (fractalNoise(x * 7, y * 9, 5, 3) - 0.5) * 0.22;
  const [deep, bright] = [
    toLinearColour(mix(middle, '#1E7A9A', 0.55)),
    toLinearColour(mix(sky.at(-1)!, '#5AB4D0', 0.35)),
  ];
  canvas.paint(
    canvas.mask((x, y) => smoothstep(1.09, 1.03, edge(x, y))),
    toLinearColour(mix(middle, '#6A5A42', 0.6)),
    0.8,
  );
  canvas.paint(
    canvas.mask((x, y) => smoothstep(1.03, 0.99, edge(x, y))),
    (x, y): LinearColour => {
      const wave = 0.5 + 0.5 * Math.sin(y * 240 + fractalNoise(x * 9, y * 30, 3, 2) * 9);
      const part = smoothstep(0.35, 1, wave) * 0.5 + smoothstep(cy + wide * 0.3, cy - wide * 0.3, y) * 0.5;
      return [0, 1, 2].map(k => deep[k]! + (bright[k]! - deep[k]!) * part) as unknown as LinearColour;
    },
  );
  // Rings spread from the mouth at every 0.1 of the pool's width, weaker with distance and gone
  // beyond 3.6 rings. The shore test keeps them off the land.
  const rings = canvas.mask((x, y) => {
    const far = Math.hypot(x - mouth.x, (y - mouth.y) / 0.28) / (wide * 0.1);
    return edge(x, y) < 0.99 && far < 3.6 ? smoothstep(0.72, 1, Math.cos((far - 1) * 2 * Math.PI)) * (1 - far / 4) : 0;
  });
  canvas.shine(rings, toLinearColour(key), 0.7);
}
