/*
 * Paints three city backdrops from back to front: sky, distant buildings, haze, nearer buildings,
 * then ground or foreground details. Each scene builds SVG strings in a space 1000 units wide and
 * H = h * 1000 high and hands them to paintDrawingLitFromPoint, while masks, fog and light points
 * use x from 0 to 1 and y from 0 to h. Later calls cover earlier ones, so call order is depth
 * order. Repeated details vary by remainders of an index; the rest comes from the view's random
 * function, so adding or moving a random() call changes what later calls receive.
 */
import { darkenColour, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { dimLight, fractalNoise, smoothstep, toLinearColour } from '../../lib/light';
import { paintFog, paintRidge } from '../scenery';
import { drawGlasstower, rows } from './cityBuildings';
import { isDaylightPalette, type PlacePaintingContext, paintSceneSky } from './sceneSky';
import { drawTownSight } from './towns';
import { paintGrass, paintLeafyTree } from './vegetation';
import { block, drawArch, flatShape, paintDrawingLitFromPoint } from './walls';

export const fantasySkylineScenes = {
  futurecity(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSceneSky(view, 0.74);
    const H = h * 1000;
    // Only colours and lighting strengths depend on this flag; the layout is the same by day and
    // by night.
    const late = !isDaylightPalette(p);
    const pane = late ? '#8AF0FF' : '#E8FCFF';
    const tones = late ? ['#4A5E9A', '#5E6EB0', '#3E4E8A', '#6A5AA0'] : ['#6E9EBE', '#8AB4C8', '#5A8AB0', '#9AB8C4'];
    paintRidge(c, h * 0.72, p.far, { height: 0.1 * u, seed, sharp: 0.2, mist: p.sky.at(-1) });
    const back = rows(view, drawGlasstower, { tones, pane, top: 0.7, low: 0.8, rise: 0.03, size: 92 });
    paintDrawingLitFromPoint(c, back, p, { x: 0.5, y: h * 0.4 }, late ? 0.62 : 0.8);
    paintFog(c, h * 0.74, h * 0.12, p.sky.at(-1)!, { seed, strength: 0.45 });
    // Each entry holds the centre x, the size before scaling by u, and the index handed to
    // drawGlasstower.
    const near = [
      [70, 150, 25],
      [270, 104, 12],
      [742, 112, 17],
      [934, 160, 40],
    ] as const;
    // A quadratic curve reaches only half of its control offset, so the top edge peaks 22u above y
    // and the lower edge 6.5u above it. The deck is therefore 13u thick at its ends and 15.5u in
    // the middle.
    const bridge = (x: number, to: number, y: number) =>
      flatShape(
        `M${x} ${y}Q${(x + to) / 2} ${y - 44 * u} ${to} ${y}v${13 * u}Q${(x + to) / 2} ${y - 26 * u} ${x} ${y + 13 * u}Z`,
        late ? '#8A9ACC' : '#C8DCE8',
      );
    // The bridges come first in the string so that the towers, drawn after them, cover their ends.
    // Bridge x values match the tower centres in `near` closely, so moving a tower means moving
    // its bridge too.
    const front =
      bridge(60, 290, H * 0.62) +
      bridge(720, 950, H * 0.57) +
      bridge(270, 742, H * 0.72) +
      near.map(([x, s, i]) => drawGlasstower(x, H * 0.9, s * u, i, late ? '#34406E' : '#4E7EA4', pane)).join('');
    paintDrawingLitFromPoint(c, front, p, { x: 0.5, y: h * 0.5 }, late ? 0.62 : 0.8);
    const cars = repeatDrawing(9, i => {
      // Multiplying by 0.618 and keeping the fraction spreads the heights without clustering: cars
      // 0, 1 and 2 land at about 0.20, 0.46 and 0.30 of H. Only x and size are random.
      const [x, y, s] = [60 + random() * 880, H * (0.2 + ((i * 0.618) % 1) * 0.42), (10 + random() * 15) * u];
      // The sign puts the light trail behind the car: odd cars trail to the left, even ones to the
      // right. The body outline itself isn't mirrored.
      const way = i % 2 ? 1 : -1;
      return (
        `<path d="M${x - way * s} ${y}l${-way * s * 6} ${s * 0.2}" stroke="${i % 2 ? '#FF7AB0' : '#7AF0FF'}" stroke-width="${s * 0.24}" opacity="0.7"/>` +
        flatShape(
          `M${x - s} ${y}q${s * 0.1} ${-s * 0.44} ${s * 0.7} ${-s * 0.5}q${s * 0.9} 0 ${s * 1.3} ${s * 0.5}q${-s} ${s * 0.4} ${-s * 2} 0Z`,
          '#F4F6FF',
        )
      );
    });
    paintDrawingLitFromPoint(c, cars, { ...p, key: '#FFFFFF' }, { x: 0.5, y: h * 0.4 }, 0.9);
    const tone = toLinearColour(mix(late ? '#2A3260' : '#8AA0AE', p.near, 0.2));
    // The added |x - 0.5| term makes the ground edge start slightly higher at the sides than in
    // the middle. Brightness grows downwards and outwards, from about 0.8 at the centre of the
    // edge to about 1.1 in the bottom corners.
    c.paint(
      c.mask((x, y) => smoothstep(h * 0.855, h * 0.865, y + Math.abs(x - 0.5) * 0.03)),
      (x, y) => dimLight(tone, 0.8 + (y / h - 0.86) * 1.4 + Math.abs(x - 0.5) * 0.2),
    );
    // The strips spread from 410 and 590 at the ground edge to 30 and 970 below the picture, which
    // gives the perspective. Their white stroke only makes coverage; the visible colour comes from
    // the two calls below.
    const strips = [-1, 1].map(
      side =>
        `<path d="M${500 + side * 90} ${H * 0.862}L${500 + side * 470} ${H + 10}" stroke="#fff" stroke-width="9"/>`,
    );
    const glow = c.shape(strips.join(''));
    // The blurred halo goes down first so that the sharp strip painted next stays crisp on top of
    // it.
    c.shine(c.blur(glow, 0.02), toLinearColour(late ? '#4AD8FF' : '#FFFFFF'), late ? 0.9 : 0.3);
    c.paint(glow, toLinearColour('#D8FAFF', late ? 1.5 : 1));
  },
  steamcity(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    // Only the sky is browned. This palette feeds the sky and the distance fade of the towers,
    // while the lighting calls still get the unchanged p.
    const brown = {
      ...p,
      sky: [mix(p.sky[0]!, '#5A3A2E', 0.5), mix(p.sky[1]!, '#B8804A', 0.5), mix(p.sky.at(-1)!, '#F2CE94', 0.6)],
    };
    paintSceneSky({ ...view, p: brown }, 0.76);
    const H = h * 1000;
    const pane = isDaylightPalette(p) ? '#FFE2A0' : '#FFC860';
    // Ten teeth at 36 degree steps close the circle. Each tooth runs from 0.82r to 1.22r, so its
    // root hides under the disc, and the gear needs 1.22r of room. The spokes reach 0.7r, past the
    // dark 0.62r centre, so they join the rim.
    const gear = (x: number, y: number, r: number, tone: string) =>
      repeatDrawing(
        10,
        i =>
          `<path transform="translate(${x} ${y}) rotate(${i * 36})" d="M${-r * 0.16} ${-r * 1.22}h${r * 0.32}v${r * 0.4}h${-r * 0.32}Z" fill="${tone}"/>`,
      ) +
      `<circle cx="${x}" cy="${y}" r="${r}" fill="${tone}"/><circle cx="${x}" cy="${y}" r="${r * 0.62}" fill="${darkenColour(tone, 0.4)}"/><path d="M${x - r * 0.7} ${y}h${r * 1.4}M${x} ${y - r * 0.7}v${r * 1.4}" stroke="${tone}" stroke-width="${r * 0.2}"/><circle cx="${x}" cy="${y}" r="${r * 0.22}" fill="${lightenColour(tone, 0.3)}"/>`;
    // Filled by tower() as a side effect for odd indexes, so it must be read only after all the
    // rows have been built.
    const steam: [number, number, number][] = [];
    const tower = (x: number, y: number, s: number, i: number, part: number) => {
      // `part` runs from 0 in the back row to 1 in the front row, so the mix towards the sky
      // colour shrinks to nothing as towers come nearer.
      const tone = mix(['#9A5A3E', '#B8804A', '#7A5A4A', '#A86A48'][i % 4]!, brown.sky.at(-1)!, 0.5 * (1 - part));
      const brass = mix('#D8A04A', brown.sky.at(-1)!, 0.4 * (1 - part));
      const high = s * (1.6 + (i % 5) * 0.5);
      const top = y - high;
      if (i % 2) steam.push([x + s * 0.3, top - s * 0.6, s]);
      // The chimney is drawn before the body, which hides its foot. It ends 0.64s above the roof
      // line, just over the point stored for the steam.
      return (
        (i % 2 ? block(x + s * 0.3, top + s * 0.1, s * 0.18, s * 0.74, darkenColour(tone, 0.2)) : '') +
        block(x, y, s, high, tone) +
        (i % 3 === 0
          ? `<path d="M${x - s * 0.5} ${top}a${s * 0.5} ${s * 0.5} 0 0 1 ${s} 0Z" fill="${brass}"/><path d="M${x} ${top - s * 0.48}v${-s * 0.5}" stroke="${brass}" stroke-width="${s * 0.06}"/>`
          : i % 3 === 1
            ? flatShape(
                `M${x - s * 0.6} ${top + 2}L${x - s * 0.2} ${top - s * 0.6}H${x + s * 0.2}L${x + s * 0.6} ${top + 2}Z`,
                darkenColour(brass, 0.3),
              )
            : flatShape(`M${x - s * 0.58} ${top}h${s * 1.16}v${-s * 0.14}h${-s * 1.16}Z`, brass)) +
        repeatDrawing(Math.floor(high / (s * 0.46)) * 3, k =>
          (k * 5 + i) % 4
            ? drawArch(
                x - s * 0.3 + (k % 3) * s * 0.3,
                y - s * 0.2 - Math.floor(k / 3) * s * 0.46,
                s * 0.15,
                s * 0.26,
                pane,
              )
            : '',
        ) +
        (i % 4 === 0 ? gear(x, top + s * 0.5, s * 0.26, brass) : '') +
        flatShape(`M${x - s * 0.5} ${y - high * 0.5}h${s}v${s * 0.06}h${-s}Z`, brass)
      );
    };
    // Rows must stay ordered from far to near: each has a lower foot line, larger towers and fewer
    // of them, and covers the row before.
    for (const [row, [low, size, count]] of (
      [
        [0.72, 84, 13],
        [0.78, 118, 9],
        [0.88, 176, 6],
      ] as const
    ).entries()) {
      const part = row / 2;
      paintDrawingLitFromPoint(
        c,
        repeatDrawing(count, i =>
          tower(((i + 0.5) / count) * 1060 - 30 + (random() - 0.5) * 24, H * low, size * u, i * 3 + row + seed, part),
        ),
        p,
        { x: 0.5, y: h * 0.4 },
        0.66,
      );
      // Drawn between the middle and front rows, so the front towers can stand before the town
      // sight.
      if (p.town && row === 1)
        paintDrawingLitFromPoint(c, drawTownSight(p.town, 720, H * 0.84, 1.1 * u), p, { x: 0.6, y: h * 0.4 }, 0.66);
      if (row < 2) paintFog(c, h * (low - 0.03), h * 0.1, '#E8C49A', { seed: seed + row, strength: 0.45 });
    }
    paintRidge(c, h * 0.88, mix('#6A4632', p.near, 0.3), { height: 0.01, seed, sharp: 0 });
    // Six puffs per chimney grow from 0.12s to 0.42s and fade from 0.6 to 0.15. Drift uses n * n
    // while the rise is linear, so the plume bends sideways as it climbs.
    const puffs = steam.map(([x, y, s]) =>
      repeatDrawing(
        6,
        n =>
          `<circle cx="${x + n * n * s * 0.05}" cy="${y - n * s * 0.26}" r="${s * (0.12 + n * 0.06)}" fill="#F8EEE0" opacity="${0.6 - n * 0.09}"/>`,
      ),
    );
    paintDrawingLitFromPoint(c, puffs.join(''), { ...p, isSnowy: false }, { x: 0.5, y: h * 0.3 }, 0.8);
    paintDrawingLitFromPoint(
      c,
      gear(120, H * 0.96, 150 * u, '#B8803A') +
        gear(330, H * 1.01, 96 * u, '#D8A04A') +
        gear(900, H * 0.98, 170 * u, '#A87038'),
      p,
      { x: 0.5, y: h * 0.5 },
      0.56,
    );
  },
  fallencity(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    // The sun position is kept for the rays at the very end.
    const sun = paintSceneSky(view, 0.7);
    const H = h * 1000;
    const old = { ...p, isRuined: true, isOvergrown: true };
    const pane = '#3A4450';
    const tower = (x: number, foot: number, wide: number, high: number, tone: string) => {
      // Window cells are fitted to whole numbers: a 150u wide tower gets 5 columns, and never
      // fewer than 3. Dividing back by the rounded counts lets the grid fill the wall exactly.
      const [columns, floors] = [Math.max(3, Math.round(wide / (30 * u))), Math.round(high / (48 * u))];
      const [a, b] = [wide / columns, high / floors];
      return (
        block(x, foot, wide, high, tone) +
        repeatDrawing(columns * floors, i => {
          const [k, row] = [i % columns, Math.floor(i / columns)];
          // One place in six is blank wall. Of the rest, those whose index divides by 7 take the
          // dark wall tone instead of the pane colour.
          return (i * 7 + seed) % 6 === 0
            ? ''
            : flatShape(
                `M${x - wide / 2 + (k + 0.22) * a} ${foot - row * b - b * 0.24}v${-b * 0.52}h${a * 0.56}v${b * 0.52}Z`,
                (i * 5) % 7 ? pane : darkenColour(tone, 0.5),
              );
        })
      );
    };
    const back = [90, 250, 390, 520, 640, 780, 930].map((x, i) =>
      tower(
        x,
        H * 0.74,
        (96 + random() * 40) * u,
        H * (0.26 + ((i * 5) % 7) * 0.04),
        mix('#8E9AA0', p.sky.at(-1)!, 0.45),
      ),
    );
    paintDrawingLitFromPoint(c, back.join(''), { ...old, isOvergrown: false }, { x: 0.5, y: h * 0.4 }, 0.7);
    paintFog(c, h * 0.62, h * 0.16, p.sky.at(-1)!, { seed, strength: 0.5 });
    for (const [x, wide, high, tone] of [
      [330, 150, 0.34, '#A89A8C'],
      [690, 160, 0.38, '#8C9498'],
      [80, 250, 0.56, '#9A8E84'],
      [930, 260, 0.6, '#A0A09A'],
    ] as const)
      paintDrawingLitFromPoint(c, tower(x, H * 0.8, wide * u, H * high, tone), old, { x: 0.5, y: h * 0.4 }, 0.66);
    const green = mix(p.middle, isDaylightPalette(p) ? '#6E9E4E' : '#5A7A42', 0.6);
    // Painted after the towers because their feet, at 0.8 of H, lie below the 0.775 line where the
    // road begins.
    paintGrass(view, 0.775, green);
    const road = c.shape(`<path d="M430 ${H * 0.775}H570L900 ${H + 10}H100Z"/>`);
    const tone = toLinearColour(mix('#6A6A6E', p.shadow, 0.25));
    // Noise above 0.6 removes the road entirely and lets the grass show; between 0.5 and 0.6 it
    // thins out. Sampling y more densely than x flattens the patches. Both arrays must come from
    // the same canvas, since they are matched by index.
    const cracked = c.mask((x, y) => smoothstep(0.5, 0.6, fractalNoise(x * 9, y * 22, seed, 4)));
    c.paint(road.map((one, i) => one * (1 - cracked[i]!)) as typeof road, tone, 0.9);
    const wreck = (x: number, y: number, s: number, body: string) =>
      flatShape(
        `M${x - s} ${y}q${-s * 0.06} ${-s * 0.36} ${s * 0.3} ${-s * 0.42}q${s * 0.2} ${-s * 0.34} ${s * 0.62} ${-s * 0.34}t${s * 0.6} ${s * 0.36}q${s * 0.44} ${s * 0.04} ${s * 0.44} ${s * 0.4}Z`,
        body,
      ) +
      flatShape(
        `M${x - s * 0.46} ${y - s * 0.42}q${s * 0.16} ${-s * 0.22} ${s * 0.4} ${-s * 0.24}v${s * 0.24}ZM${x + s * 0.04} ${y - s * 0.66}q${s * 0.26} 0 ${s * 0.4} ${s * 0.24}h${-s * 0.4}Z`,
        pane,
      ) +
      `<circle cx="${x - s * 0.5}" cy="${y}" r="${s * 0.17}" fill="#2A2630"/><circle cx="${x + s * 0.52}" cy="${y}" r="${s * 0.17}" fill="#2A2630"/>`;
    // isRuined is switched off for the cars but isOvergrown stays on. The second car is smaller
    // and higher up, which makes it look further away.
    paintDrawingLitFromPoint(
      c,
      wreck(300, H * 0.87, 96 * u, '#9A5A40'),
      { ...old, isRuined: false },
      { x: 0.5, y: h * 0.5 },
      0.7,
    );
    paintDrawingLitFromPoint(
      c,
      wreck(704, H * 0.82, 66 * u, '#5A7A8A'),
      { ...old, isRuined: false },
      { x: 0.5, y: h * 0.5 },
      0.7,
    );
    paintLeafyTree(view, 0.94, h * 0.88, 0.42 * u, mix(green, '#3E7A34', 0.5));
    // Comes last so that the rays fall across everything painted before.
    c.rays(sun.x, sun.y, toLinearColour(p.sun), 0.4);
  },
};
