/*
 * Builds an indoor pool as one SVG string and returns it with a lamp position and a glow colour.
 * The water, the lane lines and the small blocks at the far edge share a helper that turns a share
 * of the pool's width at a given depth into an x. Later shapes cover earlier ones, so the pale rim
 * comes before the water and the lines after it.
 */
import type { RoomDrawingFunction } from './walls';
import { drawRoomShell, flatShape, roomOutlinedShape } from './walls';

export const bathScenes = {
  poolhall: (_, { h }) => {
    const [far, near] = [h * 0.46, h * 0.83];
    // Half the pool's width is 270 at far and 460 at near, centred on x 500. Part 0 therefore runs
    // from x 230 to 40, and part 1 from 770 to 960.
    const across = (part: number, y: number) => {
      const wide = 270 + ((y - far) / (near - far)) * 190;
      return 500 + (part - 0.5) * 2 * wide;
    };
    const band = (from: number, to: number, tone: string) =>
      flatShape(
        `M${across(from, far)} ${far}L${across(to, far)} ${far}L${across(to, near)} ${near}L${across(from, near)} ${near}Z`,
        tone,
      );
    return {
      drawing:
        drawRoomShell(h / 1000, { wall: '#9CC4CC', floor: '#C8D6D8', far: [0.18, 0.06, 0.82, 0.41], tiles: true }) +
        [230, 370, 510, 650]
          .map(x => roomOutlinedShape(`M${x} ${h * 0.1}h116v${h * 0.18}h-116Z`, '#2C4866', 4))
          .join('') +
        flatShape(`M180 ${h * 0.34}H820v${h * 0.022}H180Z`, '#3E7E9C') +
        roomOutlinedShape(
          `M${across(-0.03, far)} ${far - 6}L${across(1.03, far)} ${far - 6}L${across(1.03, near)} ${near + 10}L${across(-0.03, near)} ${near + 10}Z`,
          '#EEF4F4',
          4,
        ) +
        band(0, 1, '#2E86A8') +
        [0.2, 0.4, 0.6, 0.8].map(part => band(part - 0.006, part + 0.006, '#1E5E80')).join('') +
        flatShape(`M786 ${far + 8}V${h * 0.24}h7V${far + 8}ZM812 ${far + 8}V${h * 0.24}h7V${far + 8}Z`, '#5A7484') +
        [0.29, 0.33, 0.37, 0.41].map(part => flatShape(`M790 ${h * part}h26v5h-26Z`, '#5A7484')).join('') +
        roomOutlinedShape(`M640 ${h * 0.26}H824v12H640Z`, '#F2F6F6', 3) +
        [0.1, 0.3, 0.5, 0.7, 0.9]
          .map(part => roomOutlinedShape(`M${across(part, far) - 14} ${far - 8}v-22h28v22Z`, '#F4F8F8', 3))
          .join(''),
      lamp: { x: 0.5, y: (h * 0.2) / 1000 },
      glow: '#BFE8F4',
    };
  },
} satisfies Record<string, RoomDrawingFunction>;
