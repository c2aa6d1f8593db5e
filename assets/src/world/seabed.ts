/*
 * Paints a cover on which a rider gallops along the shore while the sea stands up like a wall
 * behind a church. The scene goes from far to near: sky, sun, standing sea, church, houses, water;
 * behind then adds the horse and the spray. Positions on the canvas are fractions of its width,
 * and markup uses the same measure times 1000. FAR fixes the horizon on which sea, church and
 * houses all stand.
 */
import { body } from './body';
import type { Cover } from './covers';
import { type Canvas, clamp, fbm, light, mix, smoothstep } from './light';
import { playerFaces } from './players';
import { place } from './portrait';
import { clouds, dot, orb, silhouette, sky, water } from './scenery';

const ink = 'stroke="#0A0613" stroke-width="11" stroke-linejoin="round" stroke-linecap="round"';
const part = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${ink}/>`;
/**
 * The same line twice, 74 wide in dark and 52 in colour, which leaves a rim of 11 on either side.
 */
const leg = (d: string, fill: string) =>
  `<path d="${d}" fill="none" stroke="#0A0613" stroke-width="74" stroke-linejoin="round" stroke-linecap="round"/><path d="${d}" fill="none" stroke="${fill}" stroke-width="52" stroke-linejoin="round" stroke-linecap="round"/>`;

/** A mare at full stretch with her rider: the ground at 0, and she runs to the right. */
function galloping() {
  const [near, far, mane] = ['#EDE4DC', '#B4A8B0', '#6A5A72'];
  // Far legs come first and near legs after the trunk, so that it covers the tops of the far ones
  // only. The rider goes on last, over saddle and rein.
  return [
    leg('M210 -430L330 -290L250 -160', far),
    leg('M-210 -420L-170 -250L-300 -110', far),
    part('M-290 -530C-400 -600 -480 -500 -600 -540C-540 -440 -430 -400 -300 -450Z', mane),
    part(
      'M-310 -500C-290 -590 -150 -580 -30 -560C80 -560 150 -620 220 -610C320 -570 320 -440 250 -380C120 -330 -60 -360 -180 -350C-290 -350 -330 -420 -310 -500Z',
      near,
    ),
    part('M150 -610C220 -700 290 -800 350 -860L450 -770C410 -660 350 -520 270 -430C200 -440 150 -520 150 -610Z', near),
    part(
      'M340 -860C370 -905 420 -900 455 -875L600 -745C615 -715 595 -685 560 -688L460 -715C410 -735 370 -780 340 -860Z',
      near,
    ),
    part('M365 -872L360 -955L412 -893Z', near),
    part('M350 -900C280 -890 160 -800 90 -640C130 -650 140 -630 150 -600C200 -690 280 -790 360 -850Z', mane),
    '<circle cx="452" cy="-822" r="15" fill="#FFFFFF" stroke="#0A0613" stroke-width="7"/>',
    `<path d="M580 -722l-14 10" fill="none" ${ink}/>`,
    leg('M235 -420L420 -380L500 -230', near),
    leg('M-250 -430L-340 -280L-490 -210', near),
    part('M-70 -572C-20 -540 60 -545 110 -590L120 -470C60 -450 -20 -450 -70 -470Z', '#8A2F3A'),
    `<path d="M250 -720C330 -700 400 -720 470 -745" fill="none" ${ink}/>`,
    `<g transform="translate(10 -150)">${body(playerFaces['last-horse']!, { pose: 'ride' })}</g>`,
  ].join('');
}

const lit = { key: '#FFD8A0', shadow: '#4A4A8A', from: 'left', open: 0.9 } as const;

/** Where the bottom of the sea meets the sky, in heights of the picture. */
const FAR = 0.4;

/** The sea, which stands and waits behind the church. */
function standingSea(c: Canvas, h: number, u: number) {
  // The upper edge of the sea. Before the noise it swings between 0.25 and 0.35 of u above the
  // horizon; y grows downwards, hence the minus.
  const top = (x: number) => h * FAR - (0.3 + 0.05 * Math.sin(x * 5 + 1) + 0.05 * fbm(x * 6, 3, 8, 4)) * u;
  // The product of two edges: it fades in within 0.006 below the top and is gone 0.004 below the
  // horizon.
  const wall = c.mask((x, y) => smoothstep(0, 0.006, y - top(x)) * smoothstep(0.004, 0, y - h * FAR));
  const [deep, thin] = [light('#0C4A56'), light('#5AD0B0')];
  c.paint(wall, (x, y) => {
    // 0 at the foot and 1 at a height of 0.36 u. The power keeps the lower part dark: halfway up,
    // the share of the thin colour is about 0.26 before the noise.
    const high = clamp((h * FAR - y) / (0.36 * u));
    // The noise changes faster across than down, which draws it out into upright streaks.
    return mix(deep, thin, high ** 1.6 * 0.8 + 0.35 * fbm(x * 14, y * 3, 5, 4));
  });
  // A bright line along the crest, gone 0.016 u to either side and broken up by fine noise.
  c.shine(
    c.mask((x, y) => smoothstep(0.016 * u, 0, Math.abs(y - top(x))) * (0.4 + fbm(x * 30, y * 30, 2, 3))),
    light('#F4FFF6'),
    1.3,
  );
}

export const lastHorseCover: Cover = {
  scene: (c, h, u) => {
    sky(c, ['#2A2A62', '#8A4A86', '#F29A78', '#FFE0A8'], h * FAR);
    clouds(c, '#FFC0A0', { seed: 23, to: h * 0.3, cover: 0.5, strength: 0.5, flat: 3.4 });
    orb(c, 0.2, h * FAR - 0.4 * u, 0.07 * u, '#FFF0C0', { glow: 0.9 });
    standingSea(c, h, u);
    const church = `<g transform="translate(330 ${h * FAR * 1000 + 6}) scale(${u})"><path d="M-60 0V-130L50 -196L160 -130V0ZM-130 0V-250L-92 -400L-54 -250V0Z"/><path d="M-96 -396h8v-44h-8ZM-108 -428h32v8h-32Z"/></g>`;
    silhouette(c, church, '#1E2238', { rim: '#FFD8A0', from: [-1, -0.5] });
    // A small strong light and a wide faint one on the same spot. 0.092 and 0.215 are 92 and 215
    // in the church's own drawing, the middle of the tower just under its roof, so they have to
    // move with it.
    dot(c, 0.33 - 0.092 * u, h * FAR - 0.215 * u, 0.016 * u, light('#FFC860'), 2.6);
    dot(c, 0.33 - 0.092 * u, h * FAR - 0.215 * u, 0.07 * u, light('#FFB050'), 0.6);
    // The gap from 0.1 to 0.62 leaves room for the church at 0.33.
    for (const x of [0.02, 0.1, 0.62, 0.71, 0.8, 0.89, 0.97])
      silhouette(
        c,
        `<path transform="translate(${x * 1000} ${h * FAR * 1000 + 5}) scale(${u})" d="M-34 0V-46L0 -78L34 -46V0Z"/>`,
        '#2A2A48',
        { rim: '#FFD8A0', from: [-1, -0.5], strength: 0.7 },
      );
    // Starts 0.004 below the horizon, just where the standing sea has faded out.
    water(c, h * FAR + 0.004, '#8A6A6A', { ripple: 0.35, mirror: 0.7 });
  },
  behind: (c, h, u) => {
    // foot is the ground under the hooves. The drawing is scaled by tall, so its 1000 units come
    // to 0.56 u.
    const [x, foot, tall] = [0.56, h * 0.58, 0.56 * u];
    place(
      c,
      `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${tall}) rotate(-4)">${galloping()}</g>`,
      { x, y: foot - tall * 0.6, size: tall * 0.9, edge: tall * 0.4 },
      lit,
    );
    for (let i = 0; i < 46; i++) {
      // 37 shares no factor with 100, so the 46 drops get 46 different places, and the same ones
      // each time. Taking off 0.62 puts more of them behind her: from about 0.81 of tall on the
      // left to 0.48 on the right.
      const away = ((i * 37) % 100) / 100;
      dot(
        c,
        x + (away - 0.62) * tall * 1.3,
        foot - ((i * 53) % 30) * 0.005 * tall,
        (0.004 + (i % 4) * 0.002) * u,
        light('#FFF0DC'),
        0.9,
      );
    }
  },
  figures: [{ face: 'last-horse/nolwenn', x: 0.13, foot: 0.62, tall: 0.4, pose: 'stand', turn: 'behind' }],
  lit,
  air: ['dust', '#FFF0D0', { count: 90 }],
};
