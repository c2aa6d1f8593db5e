/*
 * Finds towns in text and paints their skylines onto a canvas. The main scene picks a town and its
 * sights, then lays down sky, distant buildings, landmarks, trees, water and a stone quay; desert
 * towns branch off early to a scene of their own. Each step paints over the last, so call order is
 * depth. Here h is a ratio to the width, and drawings use h * 1000, while direct painting calls
 * take fractions. Distant things are mixed towards the last sky colour to look hazy.
 */
import { reduceOutlineWidth } from '../../bodies/limbs';
import { darkenColour, lightenColour, repeatDrawing, transformDrawing } from '../../creatures/kinds/drawingKit';
import { worldFamousLandmarks } from '../../creatures/kinds/worldFamousLandmarks';
import { mix } from '../../lib/colour';
import { fractalNoise, type LinearColour, smoothstep, toLinearColour } from '../../lib/light';
import { paintGround } from '../land/grounds';
import { drawDot, paintCity, paintFog, paintGrove, paintWater } from '../scenery';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky } from './sceneSky';
import { PALE_WALL_COLOURS, TOWNS_WITH_LANDMARKS, type TownDrawingDetails, type TownName } from './townSights';
import { block, flatShape, paintDrawingLitFromPoint } from './walls';

const all = Object.entries(TOWNS_WITH_LANDMARKS) as [TownName, TownDrawingDetails][];
/**
 * The lookarounds refuse a letter on either side, so "rom" is found in "nach Rom" but not in
 * "from" or "romance". There is no g flag, so test keeps no position between calls and the
 * expressions can be shared.
 */
const named = all.map(([name, { said }]) => [name, new RegExp(`(?<!\\p{L})(?:${said})(?!\\p{L})`, 'iu')] as const);

/**
 * Returns the first match in table order, not text order: "from London to Paris" gives paris. Text
 * without a known name gives undefined.
 */
export const findTownInText = (text: string): TownName | undefined => named.find(([, words]) => words.test(text))?.[0];
export const isNameOfTown = (town: TownName, word: string) =>
  named.some(([name, words]) => name === town && words.test(word));

export function drawTownSight(name: TownName, x: number, foot: number, size: number) {
  const { sight, tone } = TOWNS_WITH_LANDMARKS[name] as TownDrawingDetails;
  // The offset grows with size so the base stays on foot at any scale: foot 700 and size 1.2 give
  // a y of 520.
  return transformDrawing(reduceOutlineWidth(sight(tone), 0.55), x, foot - 150 * size, size);
}

const PANE = { late: '#FFD07A', day: '#7E9CAE' };

/**
 * Draws one row of houses across the picture, with foot as a share of the height and far as the
 * amount of haze. Callers check that the town has roofs before they call it.
 */
function houses(
  { h, p, seed }: PlacePaintingContext,
  { roofs = '', walls = PALE_WALL_COLOURS }: TownDrawingDetails,
  foot: number,
  size: number,
  far: number,
) {
  const air = (tone: string, part = far) => mix(tone, p.sky.at(-1)!, part);
  const late = !isDaylightPalette(p);
  // Two extra houses and the start at -0.4 carry the row past both edges. With size 62 that is 16
  // + 2 = 18 houses, the last centred near 1029.
  const count = Math.round(1000 / size);
  return repeatDrawing(count + 2, i => {
    // Each house is 4 percent wider than its step, so neighbours overlap and no sky shows between
    // the walls.
    const [x, wide] = [(i - 0.4) * size, size * 1.04];
    // The height is 1.1 to 1.69 times size. That yields three or four rows of three panes: at 1.5,
    // 1.5 / 0.36 rounds down to 4, and the top pane ends at 1.44, still below the eaves. Lit panes
    // skip the haze and keep their full colour.
    const high = size * (1.1 + ((i * 37 + seed * 13) % 60) / 100);
    const y = h * 1000 * foot;
    return (
      block(x, y, wide, high, air(walls[(i * 3 + seed) % walls.length]!)) +
      flatShape(
        `M${x - wide * 0.54} ${y - high}l${wide * 0.12} ${-size * 0.34}h${wide * 0.84}l${wide * 0.12} ${size * 0.34}Z`,
        air(roofs),
      ) +
      ((i + seed) % 3
        ? flatShape(
            `M${x + wide * 0.2} ${y - high - size * 0.3}v${-size * 0.24}h${wide * 0.12}v${size * 0.24}Z`,
            air('#9A6A54'),
          )
        : '') +
      repeatDrawing(Math.floor(high / (size * 0.36)) * 3, k =>
        flatShape(
          `M${x - wide * 0.36 + (k % 3) * wide * 0.27} ${y - size * 0.16 - Math.floor(k / 3) * size * 0.36}h${wide * 0.15}v${-size * 0.2}h${-wide * 0.15}Z`,
          !late ? air(PANE.day, far * 0.8) : (k * 5 + i * 3 + seed) % 5 < 2 ? PANE.late : air('#3A4460', far * 0.4),
        ),
      )
    );
  });
}

function sands(view: PlacePaintingContext) {
  const { c, h, u, p, seed } = view;
  paintSceneSky(view, 0.62);
  const H = h * 1000;
  const sand = mix('#E8BE72', p.middle, p.hasStars ? 0.6 : 0.1);
  // Draws the whole triangle in the sunny tone, then lays the dark face over its right part, from
  // the apex to 0.3 * s right of the middle. The apex is 1.22 * s above y.
  const pyramid = (x: number, y: number, s: number, far: number) => {
    const [sunny, dark] = [
      mix(darkenColour(sand, 0.14), p.sky.at(-1)!, far),
      mix(darkenColour(sand, 0.5), p.sky.at(-1)!, far),
    ];
    return (
      flatShape(`M${x - s} ${y}L${x} ${y - s * 1.22}L${x + s} ${y}Z`, sunny) +
      flatShape(`M${x} ${y - s * 1.22}L${x + s} ${y}H${x + s * 0.3}Z`, dark) +
      repeatDrawing(9, i => {
        // t is the share of the height. Each line stops at the edge of the dark face: with s at
        // 100 and t at 0.5 it runs from x - 50 to x + 15.
        const t = (i + 1) / 10;
        return flatShape(
          `M${x - s * (1 - t)} ${y - s * 1.22 * t}H${x + s * 0.3 * (1 - t)}v${s * 0.008}H${x - s * (1 - t)}Z`,
          darkenColour(sunny, 0.14),
        );
      })
    );
  };
  paintDrawingLitFromPoint(
    c,
    pyramid(480, H * 0.635, 130 * u, 0.34) + pyramid(170, H * 0.645, 230 * u, 0.2),
    p,
    { x: 0.5, y: h * 0.4 },
    0.8,
  );
  paintDrawingLitFromPoint(c, pyramid(760, H * 0.665, 370 * u, 0.05), p, { x: 0.5, y: h * 0.4 }, 0.76);
  // The ground comes after the pyramids and before the sphinx, so it can cover their feet while
  // the sphinx stands on top of it.
  paintGround(view, { ground: 'sand' }, 0.645);
  const size = 0.66 * u;
  paintDrawingLitFromPoint(
    c,
    transformDrawing(reduceOutlineWidth(worldFamousLandmarks.sphinx(sand), 0.5), 190, H * 0.735 - 150 * size, size),
    p,
    { x: 0.5, y: h * 0.5 },
    0.72,
  );
  if (!isDaylightPalette(p)) paintLamp(c, 0.2, h * 0.72, '#FFB060', 0.004, 0.3 + (seed % 2) * 0.1);
}

export const metropolisScenes = {
  metropolis(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    // A view without a town falls back to Paris.
    const name = p.town ?? 'paris';
    const usual: TownDrawingDetails = TOWNS_WITH_LANDMARKS[name];
    // The own-key test keeps inherited names such as "toString" from being taken for a landmark.
    const own =
      p.sight && Object.hasOwn(worldFamousLandmarks, p.sight)
        ? worldFamousLandmarks[p.sight as keyof typeof worldFamousLandmarks]
        : undefined;
    // A separately requested landmark takes the main spot and the town's usual sight moves to the
    // second one. Liberty in New York puts the spire behind it. The tone is dropped because it
    // belonged to the usual sight. Asking for the usual sight changes nothing, so Tokyo's tower
    // stays red.
    const town: TownDrawingDetails =
      own && own !== usual.sight ? { ...usual, sight: own, also: usual.sight, tone: undefined } : usual;
    // This must come before the sky is painted, as the desert scene paints its own.
    if (town.isDesert) return sands(view);
    paintSceneSky(view, 0.66);
    const H = h * 1000;
    const late = !isDaylightPalette(p);
    if (town.hasPeak) {
      const [snow, rock] = [mix('#FFFFFF', p.sky.at(-1)!, 0.3), mix('#7E92B4', p.sky.at(-1)!, 0.45)];
      const peak =
        flatShape(`M60 ${H * 0.7}Q270 ${H * 0.56} 340 ${H * 0.44}H410Q480 ${H * 0.56} 690 ${H * 0.7}Z`, rock) +
        flatShape(
          `M340 ${H * 0.44}H410Q432 ${H * 0.49} 460 ${H * 0.52}l-26 -6l-20 22l-24 -20l-18 26l-22 -24l-20 14l-34 -2Q320 ${H * 0.49} 340 ${H * 0.44}Z`,
          snow,
        );
      paintDrawingLitFromPoint(c, peak, p, { x: 0.5, y: h * 0.4 }, 0.8);
    }
    // Both branches lay a far row and then fog over it. The nearer row of houses waits until the
    // second landmark is in, whereas the nearer city blocks are painted here at once.
    if (town.roofs) {
      paintDrawingLitFromPoint(c, houses(view, town, 0.7, 62 * u, 0.5), p, { x: 0.5, y: h * 0.4 }, late ? 0.5 : 0.8);
      paintFog(c, h * 0.62, h * 0.09, p.sky.at(-1)!, { seed, strength: 0.4 });
    } else {
      const lit = late ? 0.4 : 0.14;
      paintCity(c, h * 0.72, mix(p.far, p.sky.at(-1)!, 0.35), {
        height: 0.5 * u,
        seed,
        count: 19,
        windows: p.glow,
        lit,
        strength: 0.6,
      });
      paintFog(c, h * 0.58, h * 0.12, p.sky.at(-1)!, { seed, strength: 0.4 });
      paintCity(c, h * 0.72, mix(p.middle, '#6E7E9A', 0.5), {
        height: 0.3 * u,
        seed: seed + 7,
        count: 13,
        windows: p.glow,
        lit,
      });
    }
    const put = (drawing: string, x: number, size: number) =>
      paintDrawingLitFromPoint(
        c,
        transformDrawing(reduceOutlineWidth(drawing, 0.55), x, H * 0.712 - 150 * size, size),
        p,
        { x: 0.6, y: h * 0.42 },
        late ? 0.62 : 0.78,
      );
    // In towns with roofs the near houses are painted afterwards and hide the foot of this
    // landmark, which is drawn larger there, at 0.92 against 0.7.
    if (town.also) put(town.also(town.alsoTone), 190, (town.roofs ? 0.92 : 0.7) * u);
    if (town.roofs)
      paintDrawingLitFromPoint(
        c,
        houses(view, town, 0.712, 84 * u, 0.16),
        p,
        { x: 0.5, y: h * 0.5 },
        late ? 0.42 : 0.74,
      );
    if (late) drawDot(c, 0.76, h * 0.6, 0.26, toLinearColour(p.glow), 0.3);
    // Painted after both rows of buildings so that nothing but the trees, water and quay can
    // overlap the main sight.
    put(town.sight(town.tone), 760, town.size * u);
    paintGrove(
      c,
      h * 0.716,
      mix(p.isSnowy ? '#C8D4E4' : p.isAutumn ? '#C8782E' : '#4E7E4A', p.near, late ? 0.5 : 0.15),
      {
        size: 0.05 * u,
        count: 26,
        seed,
        lit: p.key,
      },
    );
    paintWater(c, h * 0.722, mix(mix(p.middle, '#2E6E8A', 0.5), p.near, p.hasStars ? 0.3 : 0), {
      ripple: 0.7,
      mirror: 0.8,
      seed,
    });
    // Goes last, as the paving and railing are the foreground over the water.
    quay(view);
  },
};

function quay({ c, h, u, p, seed }: PlacePaintingContext) {
  const H = h * 1000;
  const late = !isDaylightPalette(p);
  const stone = toLinearColour(p.isSnowy ? '#EEF2FC' : mix('#B8AEA4', p.near, p.hasStars ? 0.45 : 0.08));
  const [key, shadow] = [toLinearColour(p.key), toLinearColour(p.shadow)];
  const top = h * 0.8;
  c.paint(
    c.mask((_, y) => smoothstep(top - 0.001, top + 0.002, y)),
    (x, y): LinearColour => {
      // Dividing by this distance makes the slabs shrink towards the far edge, and starting at
      // 0.16 keeps it above zero.
      const near = 0.16 + (y - top);
      // At the far edge the sideways term reaches about -5 on the left, so adding 40 keeps a
      // positive and its remainder by 1 between 0 and 1.
      const [a, b] = [((x - 0.5) / near) * 1.6 + 40, 1.1 / near];
      // Odd rows shift by half a slab, as in brickwork. A point within 0.025 of a slab's side or
      // 0.045 of its end counts as a joint; snow hides the joints below.
      const joint = Math.abs(((a + (Math.floor(b) % 2) * 0.5) % 1) - 0.5) > 0.475 || Math.abs((b % 1) - 0.5) > 0.455;
      const tone = (joint && !p.isSnowy ? 0.74 : 0.94) + (fractalNoise(a * 2, b * 2, seed, 3) - 0.5) * 0.22;
      return [0, 1, 2].map(
        k => stone[k]! * tone * (0.34 + key[k]! * 0.55 + shadow[k]! * 0.24),
      ) as unknown as LinearColour;
    },
  );
  // low lies just under the paving's edge at 0.8, so the railing stands on the stone while its top
  // overlaps the water.
  const [rail, low, tone] = [H * 0.752, H * 0.806, '#D4CABC'];
  const posts = repeatDrawing(27, i => {
    const x = 8 + i * 38;
    return flatShape(
      `M${x - 7} ${low}q-5 ${-(low - rail) * 0.5} 0 ${-(low - rail)}h14q5 ${(low - rail) * 0.5} 0 ${low - rail}Z`,
      i % 2 ? tone : darkenColour(tone, 0.08),
    );
  });
  // These positions serve both the lamp posts and their glow, so the two stay together.
  const lamps = [64, 936];
  const lantern = (x: number) => {
    const s = u;
    return (
      flatShape(
        `M${x - 7 * s} ${low}V${low - 330 * s}h${14 * s}V${low}ZM${x - 20 * s} ${low}v${-24 * s}h${40 * s}v${24 * s}Z`,
        '#2E3444',
      ) +
      flatShape(
        `M${x - 22 * s} ${low - 392 * s}h${44 * s}l${-9 * s} ${62 * s}h${-26 * s}Z`,
        late ? '#FFECB0' : '#DCE8EC',
      ) +
      flatShape(`M${x - 30 * s} ${low - 390 * s}L${x} ${low - 424 * s}L${x + 30 * s} ${low - 390 * s}Z`, '#2E3444')
    );
  };
  paintDrawingLitFromPoint(
    c,
    posts +
      flatShape(`M-10 ${rail - 8}H1010v20H-10Z`, lightenColour(tone, 0.3)) +
      flatShape(`M-10 ${rail + 8}H1010v8H-10Z`, darkenColour(tone, 0.25)) +
      flatShape(`M-10 ${low - 8}H1010v18H-10Z`, darkenColour(tone, 0.12)) +
      lamps.map(lantern).join(''),
    { ...p, isOvergrown: false },
    { x: 0.5, y: h * 0.6 },
    late ? 0.5 : 0.72,
  );
  // The lamp glass spans 330 to 392 above low, so 362 puts the glow at about its middle. By day
  // the glass is pale and no glow is added.
  if (late)
    for (const x of lamps) drawDot(c, x / 1000, (low - 362 * u) / 1000, 0.13 * u, toLinearColour('#FFC870'), 0.7);
}
