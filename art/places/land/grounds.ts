import { INK_COLOUR, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import {
  mixLinearColours as blend,
  fractalNoise,
  type LinearColour,
  smoothstep,
  toLinearColour,
} from '../../lib/light';
import type { PlacePaintingContext } from '../scenes/sceneSky';
import { paintFlowers, paintGrass, paintLeafyTree } from '../scenes/vegetation';
import { flatShape, paintDrawingLitFromPoint } from '../scenes/walls';
import type { LandscapeParts } from './landscapeParts';
import { createStoneTexture, grassColour, paintFoam, paintLandMass, type TerrainOutline } from './relief';
import { chooseCompositionSide, mirrorForCompositionSide } from './sites';

export function paintGround(view: PlacePaintingContext, land: LandscapeParts, from: number) {
  const { c, h, u, p, seed } = view;
  const green = grassColour(p);
  if (land.ground === 'sand') {
    const sand = mix('#EFCB90', p.middle, p.hasStars ? 0.6 : 0.12);
    const [bright, dark] = [toLinearColour(mix(sand, p.key, 0.3)), toLinearColour(mix(sand, p.shadow, 0.3))];
    const top: TerrainOutline = x => h * from + (fractalNoise(x * 3, 2, seed, 3) - 0.5) * 0.03;
    paintLandMass(view, top, (x, y, deep): LinearColour => {
      const wave = Math.sin(y * 150 + fractalNoise(x * 6, y * 8, seed, 2) * 14) * 0.08;
      return blend(dark, bright, 0.55 + wave + (fractalNoise(x * 5, y * 14, seed + 2, 3) - 0.5) * 0.8 - deep * 0.12);
    });
    if (land.water === 'sea') paintFoam(view, top, 0, 1, 0.9);
    return;
  }
  if (land.ground === 'yard') {
    paintGrass(view, from, green);
    const way = c.mask((x, y) =>
      smoothstep(0, 0.05, y - h * (from + 0.035) - (fractalNoise(x * 6, 3, seed, 3) - 0.5) * 0.05),
    );
    const earth = toLinearColour(mix(p.isSnowy ? '#D8DCE8' : '#C09A68', p.near, p.hasStars ? 0.6 : 0.12));
    c.paint(
      way,
      (x, y): LinearColour =>
        earth.map(one => one * (0.78 + fractalNoise(x * 26, y * 50, seed, 3) * 0.4)) as LinearColour,
      0.9,
    );
    return;
  }
  if (land.ground === 'rock') {
    const top: TerrainOutline = x => {
      const at = mirrorForCompositionSide(view, x);
      const fall = smoothstep(0.24, 0.12, at);
      return h * 0.8 + fall * 0.36 * h + (fractalNoise(x * 6, 1, seed, 3) - 0.5) * 0.025;
    };
    const rock = createStoneTexture(view, 0);
    const [grass, dark] = [toLinearColour(green), toLinearColour(mix(green, p.near, 0.4))];
    paintLandMass(view, top, (x, y, deep): LinearColour => {
      const edge =
        mirrorForCompositionSide(view, x) - 0.27 + (fractalNoise(3, y * 14, seed, 3) - 0.5) * 0.1 - deep * 0.3;
      if (edge > 0 && deep < 0.5)
        return blend(grass, dark, (fractalNoise(x * 30, y * 40, seed, 3) - 0.3) * 0.8 + deep * 0.8);
      return rock(x, y, deep);
    });
    return;
  }
  const marsh = land.ground === 'marsh';
  paintGrass(view, from, marsh ? mix(green, '#5A5A3A', 0.4) : green, { high: marsh ? 1.7 : 1 });
  if (!marsh && !land.water && !p.isSnowy) paintFlowers(view, from + 0.1, ['#FFF2F8', '#F2D25A', '#B89AF8'], 70);
  if (marsh) {
    const pool = toLinearColour(mix(mix('#3E5A5A', p.middle, 0.4), p.near, p.hasStars ? 0.4 : 0.1));
    const shine = toLinearColour(p.sky.at(-1)!);
    c.paint(
      c.mask((x, y) => {
        const near = y / h - from;
        return near < 0.03
          ? 0
          : smoothstep(0.54, 0.6, fractalNoise((x - 0.5) / (0.15 + near) + 3, 1.5 / (0.15 + near), seed + 4, 3));
      }),
      (x, y): LinearColour => blend(pool, shine, smoothstep(0.4, 0.75, fractalNoise(x * 4, y * 50, seed, 3)) * 0.6),
    );
    for (const x of [0.06, 0.9]) paintLeafyTree(view, x, h * (from + 0.08), 0.4 * u, mix(green, '#3E4A34', 0.5));
  }
}

export function paintForestEdge(view: PlacePaintingContext, from: number, isBoth = false) {
  const { h, u, p } = view;
  const leaves = p.isAutumn ? mix('#D8802E', p.near, p.hasStars ? 0.6 : 0.1) : mix(grassColour(p), '#2E6A38', 0.5);
  const near = (way: number) =>
    (
      [
        [0.36, 0.03, 0.2],
        [0.27, 0.055, 0.3],
        [0.15, 0.1, 0.44],
        [0.0, 0.17, 0.66],
      ] as const
    ).map(([x, down, size]) => paintLeafyTree(view, way > 0 ? x : 1 - x, h * (from + down), size * u, leaves));
  near(1);
  if (isBoth) near(-1);
}

export function paintMaize({ c, h, u, p, random }: PlacePaintingContext) {
  const H = h * 1000;
  const leaf = mix('#6E9A3E', p.middle, p.hasStars ? 0.6 : 0.2);
  const stalk = (x: number, y: number, s: number) =>
    `<path d="M${x} ${y}V${y - s}" stroke="${mix(leaf, INK_COLOUR, 0.25)}" stroke-width="${s * 0.03}"/>` +
    repeatDrawing(6, i => {
      const [up, way] = [y - s * (0.16 + i * 0.14), i % 2 ? 1 : -1];
      return flatShape(
        `M${x} ${up}q${way * s * 0.16} ${-s * 0.2} ${way * s * 0.34} ${s * 0.02}q${-way * s * 0.2} ${-s * 0.06} ${-way * s * 0.34} ${s * 0.04}Z`,
        mix(leaf, i % 2 ? '#C8E080' : INK_COLOUR, 0.14),
      );
    }) +
    (random() > 0.4
      ? `<ellipse cx="${x + s * 0.05}" cy="${y - s * 0.56}" rx="${s * 0.035}" ry="${s * 0.1}" fill="#F2C84A"/>`
      : '') +
    `<path d="M${x} ${y - s}l${-s * 0.05} ${-s * 0.1}M${x} ${y - s}v${-s * 0.12}M${x} ${y - s}l${s * 0.05} ${-s * 0.1}" stroke="#D8B468" stroke-width="${s * 0.018}"/>`;
  for (let row = 0; row < 7; row++) {
    const near = (row / 6) ** 1.5;
    const [y, s, free] = [H * (0.66 + near * 0.4), (150 + near * 420) * u, 26 + near * 300];
    const step = s * 0.19;
    const out = repeatDrawing(Math.ceil((520 - free) / step) + 2, i => {
      const off = free + i * step + random() * step * 0.6;
      return (
        stalk(500 - off, y + random() * 12, s * (0.88 + random() * 0.2)) +
        stalk(500 + off, y + random() * 12, s * (0.88 + random() * 0.2))
      );
    });
    paintDrawingLitFromPoint(c, out, p, { x: 0.5, y: h * 0.4 }, 0.5 + row * 0.03);
  }
}

export function paintFootbridge({ c, h, u, p }: PlacePaintingContext) {
  const H = h * 1000;
  const deck = (x: number) => H * (0.868 + 0.022 * Math.sin((x / 1000) * Math.PI));
  const rail = (x: number) => deck(x) - 118 * u - 34 * u * Math.abs(x / 500 - 1) ** 2;
  const way = (line: (x: number) => number) =>
    repeatDrawing(21, i => `${i ? 'L' : 'M'}${i * 50} ${line(i * 50).toFixed(1)}`);
  const rope = (d: string, wide: number) =>
    `<path d="${d}" fill="none" stroke="#4A3020" stroke-width="${wide + 4}"/><path d="${d}" fill="none" stroke="#B8905E" stroke-width="${wide}"/>`;
  paintDrawingLitFromPoint(
    c,
    rope(
      way(x => rail(x) - 16 * u),
      6 * u,
    ) +
      repeatDrawing(
        40,
        i => `<path d="M${i * 26} ${deck(i * 26)}V${rail(i * 26)}" stroke="#8A6440" stroke-width="${3 * u}"/>`,
      ) +
      repeatDrawing(40, i =>
        flatShape(`M${i * 26 - 12} ${deck(i * 26) - 14 * u}h23v${30 * u}h-23Z`, i % 3 ? '#9A7048' : '#86603C'),
      ) +
      rope(
        way(x => deck(x) + 18 * u),
        8 * u,
      ) +
      [84, 916]
        .map(x => flatShape(`M${x - 13} ${deck(x) + 30}V${rail(x) - 50 * u}h26V${deck(x) + 30}Z`, '#6A4A30'))
        .join(''),
    p,
    { x: 0.5, y: h * 0.6 },
    0.6,
  );
}

export function paintSurfline(view: PlacePaintingContext) {
  const { h, seed } = view;
  const top: TerrainOutline = x =>
    h * 0.955 +
    0.1 * Math.sin((x + (chooseCompositionSide(view) > 0 ? 0.1 : 0.4)) * 4.2) +
    (fractalNoise(x * 7, 9, seed, 4) - 0.5) * 0.1;
  paintLandMass(view, top, createStoneTexture(view, 0, { isBare: true, hue: '#5E5A62' }));
  paintFoam(view, top, 0, 1);
}
