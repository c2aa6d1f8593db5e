/*
 * Paints a storm over a row of houses and exports the result as a cover. The scene lays down sky,
 * cloud arms and pressure lines first and the street after them; the hair is a separate layer, and
 * the near layer repeats the street and adds rain. EYE ties the storm and the roots of the hair
 * together, and STREET decides where sky ends, houses stand and grass begins. Paint functions and
 * masks work in widths of the picture, drawn paths in thousandths of it, hence the many factors of
 * 1000.
 */
import type { Cover } from './covers';
import { type Canvas, clamp, dice, fbm, light, mix, smoothstep } from './light';
import { place } from './portrait';
import { dot } from './scenery';

const ink = 'stroke="#0A0613" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"';
const part = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${ink}/>`;
const lit = { key: '#FFF6C0', shadow: '#4A5A9A', from: 'right', open: 0.9 } as const;

/** Where the street stands, in heights of the picture, and the middle of the storm. */
const STREET = 0.6;
/**
 * The first number is used as it is, the second is multiplied by h before use. The figure has the
 * same 0.35 as its x, so moving the eye means moving her too.
 */
const EYE = [0.35, 0.17] as const;

/** A storm as the weather map has it: arms of cloud round an eye, and the lines of equal pressure. */
function depression(c: Canvas, h: number, u: number) {
  const [x, y] = [EYE[0], EYE[1] * h];
  // Two blends meet at half height: 0.25 is midway through the first, 0.75 midway through the
  // second, and at 0.5 both give the same green, so no edge shows.
  c.paint(null, (_, v) => {
    const at = clamp(v / (h * STREET));
    return at < 0.5
      ? mix(light('#3C4C7A'), light('#8AA07A'), at * 2)
      : mix(light('#8AA07A'), light('#FFE45A', 1.1), at * 2 - 1);
  });
  // The angle is doubled to get two arms, which also hides the jump of atan2, since it becomes two
  // whole turns. The logarithm winds them: each doubling of far + 0.04 shifts the phase by 4.6 ×
  // 0.69, about 3.2, a quarter turn of an arm. The 0.04 keeps the logarithm finite in the middle.
  const arms = c.mask((v, w) => {
    const [dx, dy] = [(v - x) / u, ((w - y) / u) * 1.15];
    const far = Math.hypot(dx, dy);
    const turn = Math.atan2(dy, dx) * 2 - Math.log(far + 0.04) * 4.6;
    const rough = fbm(v * 6 + far * 3, w * 6, 31, 5);
    return (
      smoothstep(-0.2, 0.55, Math.cos(turn) + (rough - 0.5) * 2.4) *
      smoothstep(0.06, 0.2, far) *
      smoothstep(1.25, 0.35, far)
    );
  });
  c.paint(
    arms,
    (v, w) => mix(light('#46527E'), light('#E8F0FF'), smoothstep(0.36, 0.66, fbm(v * 8, w * 11, 4, 5))),
    0.94,
  );
  c.paint(
    c.mask((v, w) => {
      const far = Math.hypot((v - x) / u, ((w - y) / u) * 1.15) + (fbm(v * 2, w * 2, 17, 2) - 0.5) * 0.16;
      // Lines fall where far × 7 ends in .5, so at 0.071, 0.214, 0.357 and on. The second factor
      // is zero below 0.12, which drops the first of them and keeps the eye empty.
      return smoothstep(0.035, 0.0, Math.abs(((far * 7) % 1) - 0.5)) * smoothstep(0.12, 0.25, far) * 0.75;
    }),
    light('#26305A'),
  );
}

/** A street of small houses, each with its own roof, and flowerpots before one of them. */
function street(c: Canvas, h: number, u: number) {
  const foot = h * STREET * 1000;
  // A fresh dice with a fixed seed on each call: the street is drawn twice, and both times the
  // houses must get the same heights.
  const random = dice(12);
  const walls = ['#F2D8B8', '#E8A88A', '#F6F0E0', '#B8D0C8', '#F2C878', '#E8DCEC'];
  const roofs = ['#B8483A', '#5A4A6E', '#8A4A3A', '#3E5A78'];
  let houses = '';
  const lamps: [number, number][] = [];
  for (let i = 0; i < 8; i++) {
    const [x, wide, tall] = [-20 + i * 132 * u, 118 * u, (74 + random() * 26) * u];
    const top = foot - tall;
    // Later parts cover earlier ones. The chimney comes first so that the roof hides its foot, and
    // the walls run 30 below the street line, where the grass is painted over them.
    houses +=
      part(`M${x + wide * 0.66} ${top - 30 * u}v${-44 * u}h${17 * u}v${50 * u}Z`, '#8A5A4A') +
      part(`M${x} ${foot + 30}V${top}H${x + wide}V${foot + 30}Z`, walls[i % walls.length]!) +
      part(
        `M${x - 9 * u} ${top}L${x + wide * 0.5} ${top - 62 * u}L${x + wide + 9 * u} ${top}Z`,
        roofs[i % roofs.length]!,
      ) +
      part(`M${x + wide * 0.12} ${foot + 2}v${-46 * u}h${25 * u}v${46 * u}Z`, roofs[(i + 1) % roofs.length]!) +
      part(`M${x + wide * 0.5} ${top + 18 * u}h${34 * u}v${28 * u}h${-34 * u}Z`, '#FFE08A');
    // The middle of the lit window, 17 and 32 being half its width and its top plus half its
    // height, turned from thousandths into widths for dot.
    lamps.push([(x + wide * 0.5 + 17 * u) / 1000, (top + 32 * u) / 1000]);
  }
  const pots = [0, 1, 2]
    .map(i => {
      const x = (768 + i * 34) * (u === 1 ? 1 : u);
      const flower = [-11, 0, 11]
        .map(
          (dx, j) =>
            `<circle cx="${x + dx * u}" cy="${foot - (34 + (j % 2) * 13) * u}" r="${10 * u}" fill="#F03A3A" stroke="#0A0613" stroke-width="4"/>`,
        )
        .join('');
      return part(`M${x - 13 * u} ${foot - 22 * u}h${26 * u}l${-5 * u} ${26 * u}h${-16 * u}Z`, '#D8743A') + flower;
    })
    .join('');
  place(c, houses + pots, { x: 0.5, y: foot / 1000, size: 1.2, edge: 0.3 * u }, { ...lit, open: 1 });
  for (const [x, y] of lamps) dot(c, x, y, 0.022 * u, light('#FFD060'), 0.5);
  c.paint(
    c.mask((_, y) => smoothstep(0, 0.004, y - h * STREET)),
    (x, y) =>
      mix(
        light('#5A8A4A'),
        light('#1A4A3A'),
        clamp((y - h * STREET) / (h * 0.2) + (fbm(x * 7, y * 7, 3, 3) - 0.5) * 0.2),
      ),
  );
  // The pots reach 4 * u below the street line, where the grass has just covered them, so they are
  // drawn once more on top.
  place(c, pots, { x: 0.8, y: foot / 1000, size: 0.4 * u, edge: 0.1 * u }, { ...lit, open: 1 });
}

/** A watering can, tipped, as the right hand holds it. */
const can =
  '<g transform="translate(34 26) rotate(24) scale(0.86)">' +
  `<path d="M-66 -10C-120 -96 -10 -150 52 -52" fill="none" stroke="#0A0613" stroke-width="26" stroke-linecap="round"/><path d="M-66 -10C-120 -96 -10 -150 52 -52" fill="none" stroke="#E8443A" stroke-width="13" stroke-linecap="round"/>` +
  part('M62 40L176 -48L192 -30L76 78Z', '#D8342E') +
  part('M160 -74L214 -14L196 0L146 -58Z', '#FFD24A') +
  part('M-70 -52H66L78 84H-82Z', '#F0503E') +
  `<path d="M-76 -14H72" stroke="#0A0613" stroke-opacity="0.5" stroke-width="7"/></g>`;

/** Her hair goes sideways, and out of the picture. */
function mane(c: Canvas, h: number, u: number) {
  const locks = [
    'M20 -110C-40 -160 -100 -90 -165 -130C-210 -158 -245 -140 -286 -178C-262 -102 -212 -112 -168 -86C-110 -52 -60 -90 0 -46Z',
    'M0 -62C-74 -94 -120 -28 -190 -58C-236 -76 -262 -50 -304 -72C-276 -8 -230 -24 -186 -8C-120 14 -74 -28 0 12Z',
    'M4 -8C-66 -18 -100 44 -166 28C-214 16 -240 54 -290 44C-252 96 -210 74 -162 86C-100 100 -56 50 6 62Z',
    'M12 50C-46 48 -74 100 -128 96C-166 94 -190 124 -226 118C-194 154 -154 140 -122 142C-74 144 -38 108 14 98Z',
  ];
  const [x, y] = [EYE[0] - 0.04 * u, EYE[1] * h];
  place(
    c,
    `<g transform="translate(${x * 1000} ${y * 1000}) scale(${u})">${locks.map(lock => part(lock, '#E4ECFA')).join('')}</g>`,
    { x: x - 0.1, y, size: 0.6 * u, edge: 0.25 * u },
    lit,
  );
}

export const stormCalledMildredCover: Cover = {
  scene: (c, h, u) => {
    depression(c, h, u);
    street(c, h, u);
  },
  behind: mane,
  figures: [{ face: 'storm-called-mildred/mildred', x: 0.35, foot: 0.735, tall: 1.06, pose: 'reach', held: can }],
  near: (c, h, u) => {
    const random = dice(5);
    let drops = '';
    // Drops spread as they fall: within 20 of 838 at the top, within 85 of 814 at the bottom. They
    // start no lower than 0.583 of the height, just above the street.
    for (let i = 0; i < 150; i++) {
      const fall = random();
      const x = 838 + (random() - 0.5) * (40 + fall * 130) - fall * 24;
      const y = h * 1000 * 0.268 + fall * h * 1000 * (STREET - 0.285);
      drops += `<path opacity="${0.5 + random() * 0.5}" d="M${x} ${y}l-2 ${14 + random() * 16}" stroke="#fff" stroke-width="${2.4 + random() * 2}" stroke-linecap="round"/>`;
    }
    // Drawn again to lie over whatever was painted since the scene, in exactly the same place.
    street(c, h, u);
    // The drops sit at fixed positions that do not scale with u, so they are painted only at full
    // scale.
    if (u === 1) c.paint(c.shape(drops), light('#F4FBFF', 1.2));
  },
  lit,
  air: ['leaves', '#4A5A3A', { count: 26 }],
};
