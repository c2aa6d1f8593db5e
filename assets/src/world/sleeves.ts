/*
 * Holds a table of covers, each with a function that paints its scene and the settings for light
 * and drifting air that go with it. A scene paints from back to front, so the order of its calls
 * decides what hides what: sky, then things far away, then dark shapes with a bright rim, then
 * glows that must lie on top. Positions given to the helpers are fractions of the picture, while
 * paths written out as text use thousandths, so 0.87 and 870 are the same height. The scenes share
 * no state beyond the canvas they are handed.
 */
import type { Cover } from './covers';
import { type Canvas, fbm, light, noise, smoothstep } from './light';
import { city, clouds, dot, fog, orb, ridge, silhouette, sky, stars, water } from './scenery';
import { shape } from './shapes';

/** Lamps on a wire that hangs between two places. */
function wire(canvas: Canvas, from: [number, number], to: [number, number], colours: string[], count = 9) {
  // Both ends get a lamp, so a count of 9 hangs ten of them. The count must be at least 1, or t
  // would be 0 / 0.
  for (let i = 0; i <= count; i++) {
    const t = i / count;
    // The sine is zero at both ends and one in the middle, so the wire sags by 0.07 halfway; y
    // grows downwards.
    const [x, y] = [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t + Math.sin(t * Math.PI) * 0.07];
    const tone = light(colours[i % colours.length]!);
    // A wide, faint halo first, then a small and much brighter core in the same tone.
    dot(canvas, x, y, 0.035, tone, 0.5);
    dot(canvas, x, y, 0.008, tone, 3);
  }
}

/** Square scenes for music that no story stands behind. */
export const sleeves: Record<string, Cover> = {
  rooftop: {
    scene: c => {
      sky(c, ['#140B38', '#4A1E6E', '#D0487A', '#FFA066'], 0.72);
      stars(c, { to: 0.3, count: 160 });
      orb(c, 0.7, 0.56, 0.13, '#FFD08A', { glow: 0.9 });
      city(c, 0.9, '#3A1850', { height: 0.5, seed: 14, count: 15, windows: '#FFC070', lit: 0.25 });
      wire(c, [-0.02, 0.3], [1.02, 0.24], ['#FFD27A', '#FF7AB0', '#7AE0FF']);
      const people = [
        shape('fighter', 0.16, 0.87, 0.27),
        shape('lady', 0.34, 0.87, 0.25),
        shape('walker', 0.5, 0.87, 0.26),
        shape('child', 0.62, 0.87, 0.24),
        shape('fighter', 0.8, 0.87, 0.28, true),
      ].join('');
      // The people and the roof go in as one drawing, so the rim follows their common outline. The
      // people are placed at 870, slightly below the roof's edge at 862, which leaves no gap under
      // them.
      silhouette(c, `${people}<path d="M-10 862H1010V1100H-10Z"/>`, '#150A26', { rim: '#FFB070', from: [0.4, -1] });
    },
    lit: { key: '#FFB070', shadow: '#4A1E6E', from: 'right' },
    air: ['embers', '#FFC07A', { count: 40 }],
  },
  tunnel: {
    scene: c => {
      c.paint(null, light('#050812'));
      // Distance into the tunnel is the inverse of distance from its far end, so even steps in
      // depth crowd together towards the middle. The 0.02 prevents a division by zero and caps the
      // depth at 6.5.
      const depth = (x: number, y: number) => 0.13 / Math.max(0.02, Math.hypot(x - 0.56, (y - 0.5) * 1.15));
      c.shine(
        c.mask((x, y) => {
          const far = depth(x, y);
          const ring = smoothstep(0.8, 1, Math.cos(far * 9));
          // Rings lie where far × 9 is a whole number of turns: far 0.70 and 1.40, or about 0.19
          // and 0.09 from the centre. The third would be at 2.09, past the 1.9 where the fade
          // reaches zero, and the orb below fills that middle.
          return ring * smoothstep(1.9, 0.5, far) * (0.5 + 0.5 * noise(Math.atan2(y - 0.5, x - 0.56) * 3, far * 4, 2));
        }),
        light('#35D0FF'),
        1.1,
      );
      orb(c, 0.56, 0.5, 0.075, '#DFF6FF', { glow: 1.3, strength: 1.8 });
      c.rays(0.56, 0.5, light('#5AC8FF'), 0.9);
      silhouette(c, shape('walker', 0.55, 0.86, 0.5) + shape('child', 0.3, 0.93, 0.44), '#02040A', {
        rim: '#9AE6FF',
        from: [0.2, -0.7],
      });
    },
    lit: { key: '#9AE6FF', shadow: '#0A1A3A', from: 'above' },
    air: ['dust', '#9AE6FF', { count: 60 }],
  },
  foundry: {
    scene: c => {
      sky(c, ['#0A0508', '#2A0A10', '#8A2010', '#FF7A20'], 0.95);
      clouds(c, '#FF5A20', { seed: 31, to: 0.7, cover: 0.5, strength: 0.5 });
      ridge(c, 0.8, '#1E080C', { height: 0.12, seed: 6, mist: '#C03A10' });
      silhouette(c, shape('robot', 0.5, 0.94, 0.78), '#0C0406', { rim: '#FFA050', from: [0.8, -0.5], strength: 1.6 });
      // The glow comes after the robot, otherwise the dark shape would cover it.
      dot(c, 0.5, 0.42, 0.07, light('#FFB040'), 1.2);
      c.rays(0.5, 0.9, light('#FF7A30'), 0.7);
    },
    lit: { key: '#FFA050', shadow: '#2A0A10', from: 'right' },
    air: ['embers', '#FF9A3A', { count: 130 }],
  },
  sunrises: {
    scene: c => {
      sky(c, ['#2A2A7A', '#8A5AC8', '#FF9AC0', '#FFE0B0'], 0.62);
      clouds(c, '#FFD0E0', { seed: 17, to: 0.55, cover: 0.45, strength: 0.6 });
      orb(c, 0.34, 0.5, 0.13, '#FFF0C0', { glow: 1 });
      orb(c, 0.68, 0.33, 0.065, '#FFB0D8', { glow: 0.8 });
      ridge(c, 0.64, '#6A4AA0', { height: 0.07, seed: 12, mist: '#FFB0D0' });
      // The water begins at the same 0.64 as the ridge. Change both together, or the shore comes
      // apart.
      water(c, 0.64, '#5A4AB0', { ripple: 0.9 });
      silhouette(c, shape('bird', 0.56, 0.24, 0.07) + shape('bird', 0.63, 0.2, 0.05), '#4A2A70');
    },
    lit: { key: '#FFE0B0', shadow: '#5A4AB0', from: 'left' },
    air: ['petals', '#FFD8E8', { count: 26 }],
  },
  tram: {
    scene: c => {
      sky(c, ['#0A0E2E', '#1E2A66', '#5A3A8A'], 0.8);
      city(c, 0.72, '#141A44', {
        height: 0.6,
        seed: 27,
        count: 11,
        windows: '#FFD080',
        lit: 0.4,
        signs: ['#FF4A9A', '#3AE0FF', '#FFB03A'],
      });
      // One path for the body, the bracket on its roof and the wire across the whole picture; the
      // bracket's tip at 452 just meets the wire, which ends at 451.
      const car =
        '<path d="M150 750V560Q150 520 190 520H810Q850 520 850 560V750ZM440 520L500 452L560 520L552 524L500 466L448 524ZM-10 446H1010V451H-10Z"/>';
      silhouette(c, car, '#141030', { rim: '#FF7AC0' });
      let panes = '';
      // Six panes of 94 with gaps of 15. The last one ends at 819, inside the body's edge at 850.
      for (let i = 0; i < 6; i++) panes += `<path d="M${180 + i * 109} 562h94v84h-94Z"/>`;
      const glow = c.shape(panes);
      c.paint(glow, light('#FFD48A', 1.25));
      c.shine(c.blur(glow, 0.03), light('#FFA050'), 0.5);
      // The passenger fits in the fifth pane, which runs from 616 to 710, and ends at its sill at
      // 646. It must follow the panes to stand dark against them.
      silhouette(
        c,
        '<path d="M640 646V612Q640 600 652 598Q640 572 658 570Q676 572 664 598Q680 600 680 612V646Z"/>',
        '#2A1436',
      );
      dot(c, 0.83, 0.7, 0.02, light('#FFF0D0'), 2.5);
      // Painted last, just under the car's lower edge at 0.75, so that everything it should mirror
      // is already on the canvas.
      water(c, 0.77, '#0E1236', { ripple: 0.6, mirror: 0.85 });
    },
    lit: { key: '#FF7AC0', shadow: '#1E2A66', from: 'above' },
    air: ['rain', '#BFD0FF', { count: 70, strength: 0.45 }],
  },
  landing: {
    scene: c => {
      c.paint(null, (x, y) => {
        const near = Math.max(0.05, 1 - Math.hypot(x - 0.62, y - 0.42) / 0.95);
        const plaster = 0.8 + 0.4 * fbm(x * 6, y * 6, 5, 4);
        // Red and green fall with the square of nearness, blue only in proportion. At near 1 the
        // wall is 0.34, 0.1, 0.09; at 0.5 it is 0.085, 0.025, 0.045, so the dark corners turn
        // cooler.
        return [0.34 * near * near * plaster, 0.1 * near * plaster * near, 0.09 * near * plaster];
      });
      const door = c.shape('<path d="M520 190h210v520h-210Z"/>');
      c.paint(door, light('#FFC070', 1.5));
      c.shine(c.blur(door, 0.06), light('#FF9050'), 0.7);
      let steps = '';
      // Each step is 40 high but 43 above the last, which leaves a thin slit between them. The
      // seventh has its top at 712, right under the door's foot at 710.
      for (let i = 0; i < 7; i++) steps += `M${-20 + i * 75} ${1010 - i * 43}H1010V${970 - i * 43}H${-20 + i * 75}Z`;
      silhouette(c, `<path d="${steps}"/>`, '#1C0A10', { rim: '#FFA860', from: [0.3, -1], width: 0.005 });
      silhouette(c, shape('lady', 0.63, 0.72, 0.42), '#1A070C', { rim: '#FFD09A', from: [0.5, -0.4] });
    },
    lit: { key: '#FFC070', shadow: '#4A1420', from: 'right' },
    air: ['dust', '#FFD8A0', { count: 70 }],
  },
  shade: {
    scene: c => {
      sky(c, ['#1FA0B8', '#7AD8D0', '#FFF0C0'], 0.6);
      orb(c, 0.28, 0.3, 0.09, '#FFF6D8', { glow: 0.7 });
      ridge(c, 0.6, '#3A8A80', { height: 0.16, seed: 21, scale: 1.3, sharp: 0.2, mist: '#A0E0D0' });
      water(c, 0.6, '#1A90A8', { ripple: 0.8 });
      silhouette(c, '<path d="M-10 850C300 800 700 810 1010 880V1100H-10Z"/>', '#E8C88A');
      silhouette(c, '<path d="M735 470L745 468L790 890H778Z"/>', '#6A4A3A');
      const canopy = c.shape('<path d="M470 560C500 400 690 330 800 390C900 440 960 500 975 590Z"/>');
      const stripes = [light('#FFF4DC'), light('#F0503A')];
      // Stripes fan out from a point near the top, each 1 / 4.5 radians wide, with the angle
      // counted from straight down. Adding 40 keeps the index positive, as a negative remainder
      // would find no colour. Straight down gives 40, the pale stripe; an angle of 0.3 gives 41,
      // the red one.
      c.paint(canopy, (x, y) => stripes[Math.floor(Math.atan2(x - 0.74, y - 0.34) * 4.5 + 40) % 2]!);
      c.shine(c.rim(canopy, -0.6, -1), light('#FFF6D0'), 0.6);
      silhouette(c, shape('lady', 0.6, 0.9, 0.25) + shape('walker', 0.69, 0.9, 0.26), '#2A4A50', {
        rim: '#FFF6D0',
        from: [-1, -0.5],
      });
    },
    lit: { key: '#FFF0C0', shadow: '#1A6A80', from: 'left' },
    air: ['leaves', '#2A7A60', { count: 16 }],
  },
  sprinkles: {
    scene: c => {
      sky(c, ['#FF5AC8', '#B06AFF', '#5AD8FF'], 1);
      const hills: [string, number, number][] = [
        ['#FFC0EC', 0.62, 3],
        ['#FFF0A8', 0.74, 7],
        ['#A8FFE0', 0.88, 11],
      ];
      orb(c, 0.5, 0.36, 0.17, '#FFFFFF', { glow: 0.7, strength: 1.2 });
      // The hills are listed from far to near, and each one covers the foot of the one before.
      for (const [colour, y, seed] of hills) ridge(c, y, colour, { height: 0.13, seed, scale: 1.4, sharp: 0 });
      silhouette(c, shape('house', 0.3, 0.72, 0.2), '#8A3AC0', { rim: '#FFFFFF', from: [0.7, -0.7] });
      silhouette(c, shape('dragon', 0.66, 0.8, 0.36), '#6A2AA8', { rim: '#FFFFFF', from: [-0.5, -0.8] });
    },
    lit: { key: '#FFFFFF', shadow: '#B06AFF', from: 'above' },
    air: ['petals', '#FFF06A', { count: 70 }],
  },
  anvil: {
    scene: c => {
      sky(c, ['#05070E', '#1A2436', '#4A5A70'], 0.8);
      clouds(c, '#8AA0C0', { seed: 44, to: 0.62, cover: 0.6, strength: 0.5, flat: 3 });
      const bolt = c.shape(
        '<path d="M508 0L470 170L520 180L452 330L500 338L478 420L560 300L508 292L572 150L520 142L560 0Z"/>',
      );
      // The blurred glow goes under the sharp bolt, so the bolt keeps its hard edge.
      c.shine(c.blur(bolt, 0.05), light('#8AC0FF'), 1.6);
      c.paint(bolt, light('#F4FAFF', 2.2));
      ridge(c, 0.78, '#0C1220', { height: 0.24, seed: 15, lit: '#6A90C0', mist: '#3A4C68' });
      silhouette(
        c,
        '<path d="M462 556H498V860H462ZM412 532Q480 552 548 532L544 558H416ZM472 462H488V540H472ZM480 436a17 17 0 1 0 1 0Z"/>',
        '#04060C',
        { rim: '#CFE6FF', from: [0.3, -1], strength: 1.6 },
      );
      silhouette(c, '<path d="M-10 880C300 800 660 800 1010 890V1100H-10Z"/>', '#04060C', { rim: '#5A80B0' });
    },
    lit: { key: '#CFE6FF', shadow: '#1A2436', from: 'above' },
    air: ['rain', '#BFD8FF', { count: 90, strength: 0.5 }],
  },
  stoop: {
    scene: c => {
      sky(c, ['#F0A040', '#E86A3A', '#A83A4A'], 0.7);
      city(c, 0.8, '#5A1E38', { height: 0.62, seed: 33, count: 7, windows: '#FFD890', lit: 0.3 });
      fog(c, 0.55, 0.3, '#FF9A50', { strength: 0.4 });
      silhouette(
        c,
        `${shape('walker', 0.2, 0.84, 0.36)}${shape('fighter', 0.82, 0.84, 0.36, true)}<path d="M-10 830H1010V1100H-10Z"/>`,
        '#240C1C',
        { rim: '#FFC070', from: [0.3, -1] },
      );
    },
    things: [{ thing: 'radio', x: 0.5, y: 0.77, size: 0.42 }],
    lit: { key: '#FFC070', shadow: '#5A1E38', from: 'above' },
    air: ['dust', '#FFE0A0', { count: 70 }],
  },
};
