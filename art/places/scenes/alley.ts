/*
 * Paints a narrow alley seen head-on, with three facades on each side leading to a building at the
 * far end. The sky goes down first, then the paving with its puddles, then one combined drawing of
 * back wall, facades, ladder, cables and bins, and last a lamp if it is dark, and fog. Walls and
 * paving meet at end, 0.6 of the way down, so both depend on that one value.
 */
import { darkenColour, INK_COLOUR, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { fractalNoise, type LinearColour, smoothstep, toLinearColour } from '../../lib/light';
import { paintFog } from '../scenery';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky } from './sceneSky';
import { createFacadeGrid, flatShape, paintDrawingLitFromPoint } from './walls';

export const alleyScenes = {
  alley(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    paintSceneSky(view, 0.6);
    const H = h * 1000;
    const [end, late] = [H * 0.6, !isDaylightPalette(p)];
    const tones = ['#8E5A4A', '#7A5E58', '#96684E', '#6E5660'];
    // Gives from at the centre line and to at either side edge, so tops and feet fan out towards
    // the viewer. At x = 250 it has gone 0.42 of the way.
    const run = (x: number, from: number, to: number) =>
      from + (to - from) * Math.min(1, Math.abs(x - 500) / 500) ** 1.25;
    const wall = (side: 1 | -1) =>
      [0, 1, 2].map(i => {
        // Facade 0 is the deepest. Facade 2 ends 530 units from the centre, just past the picture
        // edge, so no gap shows there.
        const at = (k: number) => 500 + side * [78, 150, 290, 530][k]!;
        const { quad } = createFacadeGrid(
          at(i),
          at(i + 1),
          x => run(x, H * (0.2 - i * 0.02), -H * (0.5 + ((i + seed) % 2) * 0.1)),
          x => run(x, end, H * 1.02),
        );
        // The offset of 2 among four tones keeps facing walls from sharing a colour.
        const tone = tones[(i + (side > 0 ? 2 : 0) + seed) % 4]!;
        return (
          quad(0, 0, 1, 1, side > 0 ? darkenColour(tone, 0.2) : tone) +
          repeatDrawing(26, k => quad(((k * 7 + i) % 10) / 10, 0.1 + k * 0.034, 0.09, 0.008, darkenColour(tone, 0.3))) +
          repeatDrawing(8, k => {
            const [a, b] = [0.16 + (k % 2) * 0.44, 0.2 + Math.floor(k / 2) * 0.17];
            // With seed 0, facade 0 has windows 0, 3 and 7 lit after dark.
            const isLit = late && (k * 5 + i * 3 + seed) % 7 < 2;
            return (
              quad(a - 0.03, b - 0.01, 0.26, 0.1, darkenColour(tone, 0.45)) +
              quad(a, b, 0.2, 0.08, isLit ? '#FFC870' : late ? '#1E2230' : '#5E7280')
            );
          }) +
          (i === 1 ? quad(0.3, 0.8, 0.34, 0.2, '#3A2A2A') + quad(0.24, 0.765, 0.46, 0.03, '#5A6470') : '')
        );
      });
    // Spans 410 to 590, wider than the opening of 422 to 578, so the side walls overlap its edges.
    const back =
      flatShape(`M410 ${end + 4}V${H * 0.24}H590V${end + 4}Z`, darkenColour('#77828E', late ? 0.4 : 0.1)) +
      repeatDrawing(8, k =>
        flatShape(
          `M${428 + (k % 4) * 40} ${H * (0.3 + Math.floor(k / 4) * 0.12)}h20v34h-20Z`,
          late && k % 3 ? '#FFD27A' : '#48545E',
        ),
      );
    const ladder = repeatDrawing(3, i => {
      const [y, wide] = [H * (0.16 + i * 0.15), 86 + i * 10];
      return (
        flatShape(`M${786 - i * 8} ${y}h${wide}v10h${-wide}Z`, INK_COLOUR) +
        repeatDrawing(6, k => flatShape(`M${790 - i * 8 + k * (wide / 6)} ${y}v-46h5v46Z`, INK_COLOUR)) +
        `<path d="M${800 - i * 8} ${y}L${850} ${y + H * 0.14}" stroke="${INK_COLOUR}" stroke-width="9"/>`
      );
    });
    const bins =
      flatShape(`M118 ${H * 0.86}l10 -120h104l10 120Z`, '#4E5A60') +
      flatShape(`M112 ${H * 0.86 - 120}h136v-16q-68 -26 -136 0Z`, '#66727A') +
      flatShape(`M40 ${H * 0.89}v-92h84v92Z`, '#9A7248') +
      `<path d="M40 ${H * 0.89 - 46}h84" stroke="#6A4A2E" stroke-width="7"/>`;
    const cables = repeatDrawing(
      3,
      i =>
        `<path d="M${60 + i * 40} ${H * (0.06 + i * 0.08)}Q500 ${H * (0.16 + i * 0.09)} ${900 - i * 30} ${H * (0.04 + i * 0.1)}" fill="none" stroke="${INK_COLOUR}" stroke-width="4"/>`,
    );
    const stone = toLinearColour(mix('#5E5C66', p.near, p.hasStars ? 0.5 : 0.15));
    const shine = toLinearColour(p.sky.at(-1)!);
    c.paint(
      c.mask((_, y) => smoothstep(end / 1000 - 0.002, end / 1000 + 0.002, y)),
      (x, y): LinearColour => {
        // Dividing by near gives the perspective: b falls from 9 to 4.5 over the first 0.1 below
        // end, then only to 3 over the next, so slabs grow towards the viewer.
        const near = 0.1 + (y - end / 1000);
        const [a, b] = [((x - 0.5) / near) * 3, 0.9 / near];
        const joint =
          Math.abs(((a + (Math.floor(b) % 2) * 0.5) % 1) + (a < 0 ? 1 : 0) - 0.5) > 0.46 ||
          Math.abs((b % 1) - 0.5) > 0.44;
        // The noise uses the same perspective, so puddles flatten with distance. Rain or darkness
        // raises their share of sky colour from 0.16 to 0.5.
        const puddle =
          smoothstep(0.6, 0.66, fractalNoise((x - 0.5) / near + 3, 1.2 / near, seed, 3)) *
          (p.isRainy || late ? 0.5 : 0.16);
        const tone = (joint ? 0.62 : 0.9) + fractalNoise(a * 2, b * 2, seed, 2) * 0.3;
        return [0, 1, 2].map(k => stone[k]! * tone * (1 - puddle) + shine[k]! * puddle) as unknown as LinearColour;
      },
    );
    paintDrawingLitFromPoint(
      c,
      back + [0, 1, 2].map(i => wall(-1)[i]! + wall(1)[i]!).join('') + ladder + cables + bins,
      p,
      { x: 0.5, y: h * 0.45 },
      late ? 0.44 : 0.62,
    );
    if (late) paintLamp(c, 0.3, h * 0.36, '#FFC070', 0.012, 0.8);
    paintFog(c, h * 0.5, h * 0.14, p.sky.at(-1)!, { seed, strength: late ? 0.35 : 0.2 });
  },
};
