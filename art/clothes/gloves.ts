/*
 * Paints a scene on a light canvas: a round velvet table, and four gloved hands reaching from
 * different sides for a diamond in its middle. Both painters take the centre from middle, so table
 * and stone line up; the table fills the whole canvas and has to be painted first. Canvas
 * positions are fractions, while SVG paths use thousandths, hence the factors of 1000. All sizes
 * scale with u.
 */
import { type Canvas, fbm, light, type Mask, smoothstep } from '../lib/light';
import { type Spine, stroke } from '../lib/path';
import { dot, silhouette } from '../places/scenery';

/**
 * A scale below 1 puts the scene right of centre at half height; otherwise it is centred and sits
 * higher up.
 */
const middle = (h: number, u: number): [x: number, y: number] => (u < 1 ? [0.7, h * 0.5] : [0.5, h * 0.335]);

/** A gloved hand that reaches to the right, its longest finger at 0, 0. */
const glove: Spine[] = [
  [
    [-260, -58, 44],
    [-150, -74, 42],
    [-62, -60, 34],
    [-28, -48, 15],
  ],
  [
    [-260, -20, 46],
    [-130, -26, 44],
    [-40, -14, 36],
    [0, -4, 15],
  ],
  [
    [-260, 20, 46],
    [-140, 24, 42],
    [-56, 32, 35],
    [-18, 38, 15],
  ],
  [
    [-260, 56, 42],
    [-170, 70, 38],
    [-104, 76, 31],
    [-70, 78, 13],
  ],
  [
    [-300, -70, 60],
    [-240, -126, 50],
    [-170, -150, 40],
    [-130, -152, 15],
  ],
  [
    [-420, 0, 130],
    [-330, 0, 156],
    [-250, 0, 158],
    [-200, 0, 110],
  ],
];
const sleeve = 'M-1400 -150H-470L-400 -86V86L-470 150H-1400Z';
const cuff = 'M-486 -116H-430V116H-486Z';
const knife = 'M-300 -22H-150L-150 -50H-128V-20L60 -14C110 -8 130 6 140 22H-128V50H-150L-150 22H-300Z';

/** From where each of the four reaches in, in degrees, and how far from the stone the hand stops. */
const thieves = [
  { turn: 24, far: 140, tone: '#3A1230' },
  { turn: 156, far: 150, tone: '#14204A' },
  { turn: -38, far: 146, tone: '#4A0A1E' },
  { turn: 218, far: 196, tone: '#1A1A22', hasKnife: true },
];

/** A round table from above, and what lies on it. */
export function velvetTable(c: Canvas, h: number, u: number) {
  const [x, y] = middle(h, u);
  const [wine, dark] = [light('#C01030'), light('#12020A')];
  c.paint(null, (a, b) => {
    const far = Math.hypot(a - x, b - y) / u;
    const cloth = 0.7 + 0.6 * fbm(a * 7, b * 7, 4, 5);
    // The reversed limits make this brightest in the middle and dark from 0.95 outwards, with
    // noise giving the cloth its nap.
    const near = smoothstep(0.95, 0, far) ** 1.5 * cloth;
    // Goes from 0 to 1 across the table's rim, so the floor beyond keeps 28% of the brightness.
    // The shining ring below is centred on 0.64, the middle of this step.
    const edge = smoothstep(0.62, 0.66, far);
    return [0, 1, 2].map(i => (dark[i]! + wine[i]! * near * 1.1) * (1 - edge * 0.72)) as [number, number, number];
  });
  c.shine(
    c.mask((a, b) => smoothstep(0.02, 0, Math.abs(Math.hypot(a - x, b - y) / u - 0.64))),
    light('#FF5A6A'),
    0.4,
  );
  dot(c, x, y, 0.17 * u, light('#FF9AB0'), 0.45);
}

/** Four hands, one diamond; three of them are empty. */
export function fourThieves(c: Canvas, h: number, u: number) {
  const [x, y] = middle(h, u);
  const lit = (mask: Mask, tone: string, strength: number) => {
    c.paint(mask, (a, b) => {
      // Light falls off with distance from the stone down to a floor of 0.22. At strength 1.2 it
      // is 1.42 in the centre and about 0.66 at distance 0.3.
      const glow = 0.22 + Math.exp(-((Math.hypot(a - x, b - y) / u / 0.3) ** 1.6)) * strength;
      const [r, g, blue] = light(tone, glow * (0.8 + 0.4 * fbm(a * 22, b * 22, 3, 3)) * 2.2);
      return [r, g, blue];
    });
  };
  for (const { turn, far, tone, hasKnife } of thieves) {
    // The transforms apply from right to left: pull the hand back by far, turn it, scale it, then
    // move it to the centre. With far 140 the longest finger stops 140 units from the middle,
    // outside the stone's radius of 98.
    const at = (d: string) =>
      `<path transform="translate(${x * 1000} ${y * 1000}) scale(${u}) rotate(${turn}) translate(${-far} 0)" d="${d}"/>`;
    // Points from the hand towards the stone, so the rim light falls on the side facing it and the
    // shadow can be pushed the other way.
    const [dx, dy] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
    const edge = (mask: Mask, strength: number) => c.shine(c.rim(mask, dx, dy, 0.008 * u), light('#FFC0D0'), strength);
    // Sleeve and glove are joined into one path before blurring, so the hand casts a single soft
    // shadow. It is painted before the arm, which then covers most of it.
    const shadow = c.blur(c.shape(at(`${sleeve}${glove.map(stroke).join('')}`)), 0.02 * u);
    c.paint(c.shift(shadow, -dx * 0.02 * u, 0.022 * u), light('#0A0006'), 0.6);
    const arm = c.shape(at(sleeve));
    lit(arm, '#0E0A14', 0.6);
    edge(arm, 0.4);
    lit(c.shape(at(cuff)), '#E8E0EA', 0.4);
    if (hasKnife)
      silhouette(c, at(knife), '#C8D4E4', { rim: '#FFFFFF', from: [0, -1], width: 0.004 * u, strength: 1.4 });
    // The order of glove matters here: the hand with the knife skips the first four entries, its
    // outstretched fingers, and keeps the last two.
    for (const finger of glove.slice(hasKnife ? 4 : 0)) {
      const part = c.shape(at(stroke(finger)));
      lit(part, tone, 1.2);
      edge(part, 0.7);
    }
    // Four curled fingers replace the skipped ones. Painted after the knife and palm, they close
    // over the handle.
    if (hasKnife)
      for (const offset of [-46, -14, 18, 48]) {
        const part = c.shape(
          at(
            stroke([
              [-250 + offset, -62, 34],
              [-232 + offset, 0, 42],
              [-250 + offset, 58, 30],
            ]),
          ),
        );
        lit(part, tone, 1.2);
        edge(part, 0.7);
      }
  }
  const stone = (d: string, colour: string, strength = 1) =>
    c.paint(
      c.shape(`<path transform="translate(${x * 1000} ${y * 1000}) scale(${u * 0.98})" d="${d}"/>`),
      light(colour, strength),
    );
  // Places point i of eight on a circle of radius r. The offset of 0.39 is about half a step,
  // which turns flat sides to the top and bottom, and half values of i fall midway between
  // corners.
  const at = (i: number, r: number) =>
    `${Math.cos((i * Math.PI) / 4 + 0.39) * r} ${Math.sin((i * Math.PI) / 4 + 0.39) * r}`;
  // Eight sides and a table, seen from above.
  stone(`M${[0, 1, 2, 3, 4, 5, 6, 7].map(i => at(i, 100)).join('L')}Z`, '#1A0A20');
  // Each turn fills one side with two triangles, one based on the outer edge and one on the inner,
  // which together close the ring from 52 to 92. Point 8 lands on point 0, so no wrap is needed,
  // and the four colours repeat so that opposite sides match.
  for (let i = 0; i < 8; i++) {
    stone(
      `M${at(i, 92)}L${at(i + 1, 92)}L${at(i + 0.5, 52)}Z`,
      ['#FFFFFF', '#FFB0C8', '#FFE8F0', '#E86A94'][i % 4]!,
      1.4,
    );
    stone(
      `M${at(i, 92)}L${at(i + 0.5, 52)}L${at(i - 0.5, 52)}Z`,
      ['#FFD8E6', '#FFFFFF', '#F28AB0', '#FFF0F6'][i % 4]!,
      1.3,
    );
  }
  // Radius 53 overlaps the inner points at 52 by one unit, so no dark gap shows between the ring
  // and the table.
  stone(`M${[0, 1, 2, 3, 4, 5, 6, 7].map(i => at(i + 0.5, 53)).join('L')}Z`, '#F0F8FF', 1.1);
  dot(c, x - 0.02 * u, y - 0.03 * u, 0.02 * u, light('#FFFFFF'), 1.6);
}
