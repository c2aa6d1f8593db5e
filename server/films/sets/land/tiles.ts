/*
 * Draws a tiled ridge with the roofs of a town behind it. Everything near is measured from TOP,
 * and the rows of tiles from ROW as well, so the two numbers move the whole roof together. Its
 * ground is 'roof' and not 'flat', which keeps off the snow, leaves and wrecks that are laid on
 * flat ground.
 */
import { FOOT, fill, heavens, line, type Maker, mist, place, rect, times, WIDE } from '../kit';
import { blocks } from './city';
import { sidesOf } from './plants';

/** So high is a row of tiles. */
const ROW = 46;
/** They stand on it, just before the ridge. */
const TOP = -44;

/** The ridge of a house among others: whoever is there is plainly on a roof. */
export const tiledRoof: Maker = {
  names: 'roof|tiled roof|house roof|ridge of a roof|roof of a house|town roof|village roof|chimney|chimney top',
  hour: 'dusk',
  make: (_, kit) => {
    const [light, own, dark] = sidesOf(kit, '#A8523E', 0.03);
    const [bright, brick, deep] = sidesOf(kit, '#8A5A4E', 0.06);
    // x is the middle of the house and y the height of its eaves. The chimney is drawn before the
    // roof, which overlaps its foot; the lit strip and the window follow on top.
    const gable = (x: number, y: number, wide: number, high: number, far: number) => {
      const [lit, roof] = sidesOf(kit, '#96503E', far);
      const [side, brickwork] = [x + wide * 0.2, kit.tone('#7E5448', far)];
      return (
        rect(side, y - high * 0.96, wide * 0.11, high * 0.6, brickwork) +
        fill(`M${x - wide / 2} ${y + 16}L${x} ${y - high}L${x + wide / 2} ${y + 16}V900H${x - wide / 2}Z`, roof) +
        fill(
          `M${x - wide / 2} ${y + 16}L${x} ${y - high}L${x + 14} ${y - high + 16}L${x - wide / 2 + 46} ${y + 16}Z`,
          lit,
        ) +
        fill(`M${x - 52} ${y - high * 0.3}L${x} ${y - high * 0.62}L${x + 52} ${y - high * 0.3}Z`, brickwork) +
        rect(x - 34, y - high * 0.32, 68, 66, kit.glow, 3) +
        rect(x - 3, y - high * 0.32, 6, 66, brickwork)
      );
    };
    // It reaches 20 below its own origin, so that the roof, drawn after it, hides the foot.
    const stack =
      rect(-58, -250, 116, 270, brick) +
      rect(-58, -250, 34, 270, bright) +
      rect(-72, -272, 144, 30, deep, 4) +
      times(2, i => rect(-46 + i * 52, -320, 38, 52, own, 6));
    return {
      isIndoors: false,
      ground: 'roof',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 110, y: -480 }, low: 60 }) },
        { far: 0.92, drawing: blocks(kit, 0.72, 24, 260, [180, 420]) + mist(60, 230, kit.air, 0.7) },
        {
          far: 0.6,
          drawing:
            times(7, i => gable(-1350 + i * 450, -60 + (i % 3) * 30, 470, 200 + (i % 2) * 40, 0.34)) +
            mist(150, 160, kit.air, 0.4),
        },
        {
          far: 0,
          drawing:
            place(stack, { x: -690, y: TOP + 10 }) +
            place(stack, { x: 900, y: TOP + 10, scale: 0.86 }) +
            rect(-WIDE, TOP + 4, 2 * WIDE, FOOT, own) +
            times(11, row =>
              times(Math.ceil((2 * WIDE) / 62), i => {
                // Odd rows move by 31, half a tile. That bares a strip at the left edge, where the
                // plain roof underneath shows through.
                const x = -WIDE + i * 62 + (row % 2) * 31;
                const y = TOP + 22 + row * ROW;
                // The sides are 34 long and the curve sags 11 more, 45 in all, just within a row
                // of 46. The shades follow from i and row alone, so they do not flicker between
                // drawings. In row 0, tile 5 is dark and 11 is light; tile 0 meets both tests and
                // the light one wins.
                return fill(
                  `M${x} ${y}h60v${ROW - 12}q-30 22 -60 0Z`,
                  (i * 7 + row * 5) % 11 === 0 ? light : (i + row * 3) % 5 === 0 ? dark : own,
                );
              }),
            ) +
            times(11, row => line(`M${-WIDE} ${TOP + 22 + row * ROW}H${WIDE}`, dark, 5)) +
            times(Math.ceil((2 * WIDE) / 92), i => rect(-WIDE + i * 92, TOP - 12, 88, 36, light, 16)),
        },
      ],
      light: kit.light,
    };
  },
};
