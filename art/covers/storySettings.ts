/*
 * Maps each story's key to a backdrop: a `scene` function that paints onto a light canvas, and the
 * `lit` values that go with it. Scenes paint from back to front, so moving a call changes what
 * hides what. Scenery helpers take positions in picture widths, while path strings use thousandths
 * of a width, so `h * 0.6` and `h * 600` name the same height. Simple scenes consist mainly of
 * helper calls; others build their own masks for beams, curtains, floors or eyes. Ten of the
 * entries are imported ready-made.
 */
import { fractalNoise, type LightCanvas, noise, smoothstep, toLinearColour } from '../lib/light';
import {
  drawDot,
  paintCity,
  paintClouds,
  paintFirs,
  paintFog,
  paintRidge,
  paintSilhouette,
  paintSky,
  paintStars,
  paintSunOrMoon,
  paintWater,
} from '../places/scenery';
import { placeSilhouette } from '../places/shapes';
import { fourMilesSetting } from './fourMilesSetting';
import { lastHorseSetting } from './lastHorseSetting';
import { milkRoundSetting } from './milkRoundSetting';
import { noSuchMondaySetting } from './noSuchMondaySetting';
import { schoolOfLosingSetting } from './schoolOfLosingSetting';
import { sevenMinutesSetting } from './sevenMinutesSetting';
import { smallSunSetting } from './smallSunSetting';
import { stormCalledMildredSetting } from './stormCalledMildredSetting';
import type { StorySetting } from './storySetting';
import { tamarindHouseSetting } from './tamarindHouseSetting';
import { upperMarlSetting } from './upperMarlSetting';

/**
 * Draws a light as two dots: a faint halo five times as wide, then a small bright core on top.
 * With the default size of 0.02 the halo measures 0.1, and `strength` scales both.
 */
const lamp = (canvas: LightCanvas, x: number, y: number, colour: string, size = 0.02, strength = 1) => {
  const tone = toLinearColour(colour);
  drawDot(canvas, x, y, size * 5, tone, 0.35 * strength);
  drawDot(canvas, x, y, size, tone, 2.4 * strength);
};

/**
 * Fills the canvas with a boarded wall lit from one spot. `step` is the board width, `x` and `y`
 * the centre of the light and `reach` how far it carries; `across` lays the boards horizontally.
 */
const room = (
  canvas: LightCanvas,
  wall: string,
  lines: string,
  { step = 0.08, x = 0.5, y = 0.5, reach = 0.9, across = false } = {},
) => {
  const [dark, bright] = [toLinearColour(wall), toLinearColour(lines)];
  canvas.paint(null, (u, v) => {
    // Falls from 1 at the light to a floor of 0.05, so far corners keep a little colour instead of
    // going black or negative.
    const near = Math.max(0.05, 1 - Math.hypot(u - x, v - y) / reach);
    const place = ((across ? v : u) / step) % 1;
    // Stays at full strength over the middle 80% of each board and drops out near its edges, which
    // leaves narrow dark seams. Noise supplies the other half of the value, as grain.
    const line = smoothstep(0.06, 0, Math.abs(place - 0.5) - 0.4) * 0.5 + fractalNoise(u * 5, v * 5, 4, 3) * 0.5;
    // The board colour is scaled by `near` squared and so fades faster than the wall: halfway out,
    // `near` is 0.5, the wall keeps 0.9 of its tone and the boards only a quarter.
    return [0, 1, 2].map(c => dark[c]! * (0.4 + near) + bright[c]! * line * near * near) as [number, number, number];
  });
};

export const storySettings: Record<string, StorySetting> = {
  'hollin-moor': {
    scene: (c, h, u) => {
      paintSky(c, ['#0B0A26', '#2A1D5E', '#6A3F96', '#C07FA8'], h * 0.62);
      paintStars(c, { to: h * 0.45 });
      // Clouds follow the stars so that they can veil them, and the moon follows both.
      paintClouds(c, '#8A6AD0', { seed: 4, from: h * 0.1, to: h * 0.6, cover: 0.4, strength: 0.5 });
      paintSunOrMoon(c, 0.76, h * 0.2, 0.1 * u, '#F4E6FF', { craters: 0.25, glow: 0.7 });
      paintRidge(c, h * 0.54, '#221A48', { height: 0.12 * u, seed: 3, mist: '#6A4C98' });
      paintSilhouette(c, placeSilhouette('castle', 0.42, h * 0.54, 0.5 * u), '#120D2C', {
        rim: '#A88AF0',
        from: [1, -0.6],
      });
      // Castle windows, painted after the silhouette so they shine on its face. Each y is lifted
      // by 0.08 before scaling, so 0.5 lands at `h * 0.42`.
      for (const [x, y] of [
        [0.3, 0.5],
        [0.36, 0.54],
        [0.47, 0.44],
        [0.5, 0.52],
        [0.58, 0.55],
        [0.4, 0.57],
      ] as const)
        lamp(c, x, h * (y - 0.08), '#FFC46A', 0.006 * u, 0.8);
      // The firs come last and stand lower than the castle's base line, so they form the
      // foreground.
      paintFirs(c, h * 0.645, '#0B0920', { size: 0.14 * u, seed: 9 });
    },
    lit: { key: '#D8B4FF', shadow: '#3A2E9A', from: 'right', open: 0.85 },
  },
  'kestrel-bridge': {
    scene: (c, h, u) => {
      paintSky(c, ['#1A0F2A', '#5A1F3A', '#D04A2A', '#FFB050'], h * 0.6);
      paintClouds(c, '#FF7A3A', { seed: 12, from: 0, to: h * 0.55, cover: 0.45, strength: 0.5, flat: 3.5 });
      paintSunOrMoon(c, 0.62, h * 0.5, 0.12 * u, '#FFE0A0', { glow: 1.1 });
      paintCity(c, h * 0.64, '#3A1730', { height: 0.28 * u, seed: 8, count: 22, windows: '#FFB060', lit: 0.2 });
      paintSilhouette(c, placeSilhouette('bridge', 0.5, h * 0.6, 0.5 * u), '#1A0C1C', { rim: '#FF9A4A' });
      paintWater(c, h * 0.66, '#2A1026', { ripple: 1.2 });
      // The rays start from the sun's own coordinates; move one and the other must follow.
      c.rays(0.62, h * 0.5, toLinearColour('#FF9A50'), 0.8);
    },
    lit: { key: '#FFB060', shadow: '#5A2A6A', from: 'right', open: 0.8 },
  },
  'wrong-window': {
    scene: (c, h, u) => {
      paintSky(c, ['#16233F', '#2A3F66', '#4A5A7E'], h);
      // The base line sits just below the picture at 1.02 of its height, so no street shows
      // beneath the four tall buildings.
      paintCity(c, h * 1.02, '#1A2440', {
        height: 0.95 * h,
        seed: 21,
        count: 4,
        windows: '#FFC880',
        lit: 0.42,
        strength: 0.9,
      });
      // The lit window. The same shape is painted sharp and then blurred for its glow, so the two
      // cannot drift apart.
      const glow = c.shape(`<path d="M410 ${h * 210}h420v${h * 320}h-420Z"/>`);
      c.paint(glow, toLinearColour('#FFC070', 1.3));
      c.shine(c.blur(glow, 0.05 * u), toLinearColour('#FF9A50'), 0.8);
      // The sill overlaps the bottom of the window, which runs from `h * 210` to `h * 530`.
      paintSilhouette(c, `<path d="M410 ${h * 520}h420v14h-420Z"/>`, '#3A2230');
      paintFog(c, h * 0.7, h * 0.35, '#3A4A70', { strength: 0.5 });
    },
    lit: { key: '#FFBE7A', shadow: '#3A5AA0', from: 'right', open: 0.85 },
  },
  'second-violin': {
    scene: (c, h, u) => {
      paintSky(c, ['#12060C', '#3A0E1C', '#6A1A26'], h);
      // Three stage beams as top position, tilt and power. The outer two tilt inwards, and the
      // middle one is the strongest.
      for (const [x, tilt, power] of [
        [0.2, 0.12, 0.9],
        [0.5, 0, 1.3],
        [0.82, -0.13, 0.9],
      ] as const)
        c.shine(
          c.mask((a, b) => smoothstep(0.05 + b * 0.17, 0, Math.abs(a - x - tilt * b)) * Math.exp(-b * 1.1)),
          toLinearColour('#FFD29A'),
          power,
        );
      // Curtains at both sides with an uneven inner edge. The sine makes the pleats, and its range
      // of 0.1 to 1 keeps some cloth visible in the folds.
      const folds = c.mask((a, b) =>
        a < 0.16 + 0.03 * noise(b * 4, 1) || a > 0.86 - 0.03 * noise(b * 3, 5) ? 0.55 + 0.45 * Math.sin(a * 190) : 0,
      );
      c.paint(folds, toLinearColour('#7A1226'), 0.9);
      let seats = '';
      // Nine heads in a row from 0.08 to 0.92, the odd ones slightly lower. They are gathered into
      // one string and painted in a single call.
      for (let i = 0; i < 9; i++)
        seats += placeSilhouette('child', 0.08 + i * 0.105, h * 0.8 + (i % 2) * 0.02, 0.24 * u);
      paintSilhouette(c, seats, '#14060C', { rim: '#FFB878', strength: 0.7 });
    },
    lit: { key: '#FFD2A0', shadow: '#6A1F44', from: 'above', open: 0.8 },
  },
  'borrowed-winters': {
    scene: (c, h, u) => {
      paintSky(c, ['#0C1838', '#23457E', '#7AAEDC', '#E6F2FF'], h * 0.7);
      paintStars(c, { to: h * 0.3, count: 200 });
      c.shine(
        c.mask((x, y) => {
          // Noise shifts x before the sine, which bends straight stripes into waving curtains of
          // light. The result lies between 0 and 1.
          const band = Math.sin((x + fractalNoise(x * 2, y * 1.2, 3, 3) * 0.9) * 7) * 0.5 + 0.5;
          // Cubing narrows the bright bands, since 0.5 drops to 0.125. The two smoothsteps fade
          // the light out near the top edge and again towards `h * 0.55`.
          return band ** 3 * smoothstep(h * 0.55, h * 0.08, y) * smoothstep(0, h * 0.12, y);
        }),
        toLinearColour('#5AF0C8'),
        0.55,
      );
      paintRidge(c, h * 0.6, '#5A86B8', { height: 0.34 * u, seed: 5, scale: 1.6, lit: '#DCEEFF', mist: '#CFE4F8' });
      paintSilhouette(c, placeSilhouette('castle', 0.3, h * 0.67, 0.4 * u), '#2A4A7A', {
        rim: '#F0F8FF',
        from: [1, -0.5],
      });
      // A paler, lower ridge painted after the castle, which places the castle between two ranges.
      paintRidge(c, h * 0.74, '#C4DCF2', { height: 0.1 * u, seed: 14, sharp: 0.2, lit: '#FFFFFF' });
    },
    lit: { key: '#D4ECFF', shadow: '#3A5AB8', from: 'left', open: 0.85 },
  },
  'thorn-ambassador': {
    scene: (c, h, u) => {
      paintSky(c, ['#061A18', '#0F4A3A', '#4A9A5A', '#D8E88A'], h * 0.75);
      paintSunOrMoon(c, 0.4, h * 0.34, 0.2 * u, '#F2F8B0', { glow: 0.9, strength: 1.3 });
      let thorns = '';
      // The first four stems rise from the left and the last three from the right. `lean` flips
      // the sign of the offsets, so both groups bend towards the middle.
      for (let i = 0; i < 7; i++) {
        const x = i < 4 ? i * 55 - 30 : 1030 - (i - 4) * 60;
        const lean = i < 4 ? 1 : -1;
        thorns += `<path d="M${x} ${h * 1000}C${x + lean * 90} ${h * 700} ${x - lean * 70} ${h * 420} ${x + lean * 150} ${h * 60}" fill="none" stroke="#000" stroke-width="${24 - (i % 4) * 4}"/>`;
        for (let k = 1; k < 9; k++)
          thorns += `<path d="M${x + lean * (20 + k * 6)} ${h * (1000 - k * 100)}l${lean * 62} -34l-${lean * 40} 52Z"/>`;
      }
      paintSilhouette(c, thorns, '#04140F', { rim: '#C8F27A', from: [0.2, -0.6], width: 0.006 });
      // Fog goes over the stems, so their lower parts sink into it while the tops stay sharp.
      paintFog(c, h * 0.6, h * 0.4, '#3A8A5A', { strength: 0.6 });
      c.rays(0.4, h * 0.34, toLinearColour('#D8F28A'), 0.7);
    },
    lit: { key: '#E2F59A', shadow: '#12604E', from: 'left', open: 0.8 },
  },
  'orrin-deep': {
    scene: (c, h, u) => {
      paintSky(c, ['#0A0E22', '#16204A', '#2A2A5A', '#5A3A3A'], h);
      paintClouds(c, '#3A4A9A', { seed: 31, from: 0, to: h, cover: 0.4, strength: 0.35 });
      // Three layers from far to near, with darker tones and larger houses each time: `near` runs
      // 0.5, 0.85, 1.2.
      for (const [layer, tone] of ['#1E2750', '#141A3A', '#0A0D20'].entries()) {
        const near = 0.5 + layer * 0.35;
        let hanging = '';
        const doors: [number, number][] = [];
        for (let i = 0; i < 7; i++) {
          const x = (i * 0.153 + layer * 0.061 + 0.03) % 1;
          // The remainder keeps the houses between 0.2 and 0.62 of the height. The layer's own
          // offset shifts the pattern so that the layers do not line up.
          const foot = h * (0.2 + ((i * 0.29 + layer * 0.17) % 0.42));
          const size = 0.085 * near * u;
          // One hanging house: a cable from the top edge to the roof, the house itself, and a
          // wedge pointing down from its floor.
          hanging += `<path d="M${x * 1000 - 2} 0h4v${foot * 1000 - size * 800}h-4Z"/>${placeSilhouette('house', x, foot, size)}<path d="M${x * 1000 - size * 420} ${foot * 1000}h${size * 840}l${-size * 420} ${size * 500}Z"/>`;
          doors.push([x, foot - size * 0.24]);
        }
        paintSilhouette(c, hanging, tone, { rim: '#FFA24A', from: [0.3, 1], strength: 0.5, width: 0.004 });
        // Lights go on before the next layer is painted, so nearer houses can cover the lights
        // behind them.
        for (const [x, y] of doors) lamp(c, x, y, '#FFB04A', 0.011 * near * u, 1.1);
      }
      c.paint(
        c.mask((x, y) => smoothstep(0, 0.02, h * 0.03 + h * 0.11 * fractalNoise(x * 5, 2, 9, 5) ** 2 * 3 - y)),
        toLinearColour('#05060F'),
      );
      paintFog(c, h * 0.7, h * 0.3, '#7A4630', { strength: 0.35 });
    },
    lit: { key: '#FFA850', shadow: '#20305E', from: 'left', open: 0.95 },
  },
  'used-dragon': {
    scene: (c, h, u) => {
      paintSky(c, ['#2A7AB8', '#6AC0E0', '#FFE6A0'], h * 0.7);
      paintClouds(c, '#FFFFFF', { seed: 3, from: h * 0.05, to: h * 0.6, cover: 0.45, strength: 0.9 });
      paintRidge(c, h * 0.62, '#5AA06A', { height: 0.1 * u, seed: 4, sharp: 0.1 });
      // `flags` holds the rope first; the loop then replaces it with one pennant at a time,
      // because each needs its own colour.
      let flags = '<path d="M-10 260C250 380 700 380 1010 230" fill="none" stroke="#000" stroke-width="5"/>';
      const colours = ['#E0453A', '#F2B43A', '#3A8AD0', '#E86AA0'];
      paintSilhouette(c, flags, '#5A3A2A');
      for (let i = 0; i < 12; i++) {
        const x = 30 + i * 84;
        // Follows the sag of the rope closely without solving its curve. The division maps the
        // rope's span, -10 to 1010, onto half a sine wave, which reaches 355 in the middle where
        // the rope is at about 346.
        const y = 260 + 95 * Math.sin(((x + 10) / 1020) * Math.PI);
        flags = `<path d="M${x} ${y}h58l-29 74Z"/>`;
        paintSilhouette(c, flags, colours[i % 4]!);
      }
      let sign = `<path d="M90 ${h * 500}h300v130h-300ZM225 ${h * 500 + 125}h26v300h-26Z"/>`;
      paintSilhouette(c, sign, '#8A4A22', { rim: '#FFE0A0', from: [1, -1] });
      // Replaces the board outline with the two strips of lettering, so the board is not painted
      // again in the pale colour.
      sign = `<path d="M130 ${h * 500 + 36}h220v14h-220ZM130 ${h * 500 + 68}h160v14h-160Z"/>`;
      paintSilhouette(c, sign, '#FFE8B8');
      // The near hill comes after the sign so that the post appears planted behind it.
      paintRidge(c, h * 0.66, '#3A7A4A', { height: 0.05 * u, seed: 8, sharp: 0 });
    },
    lit: { key: '#FFE2A8', shadow: '#4A7AB0', from: 'right', open: 1, rim: 0.6 },
  },
  'villain-probation': {
    scene: (c, h, u) => {
      room(c, '#5A2E22', '#E8A05A', { step: 0.13, x: 0.7, y: h * 0.35, reach: 1.3, across: true });
      let loaves = '';
      for (let shelf = 0; shelf < 4; shelf++)
        for (let i = 0; i < 7; i++)
          loaves += `<ellipse cx="${70 + i * 145 + (shelf % 2) * 40}" cy="${h * (140 + shelf * 130) - 34}" rx="${52 + (i % 3) * 8}" ry="34"/>`;
      paintSilhouette(c, loaves, '#B8682A', { rim: '#FFDf9A', from: [0.4, -1], strength: 0.8 });
      // Boards follow the loaves and start exactly at the line the loaves rest on.
      for (let shelf = 0; shelf < 4; shelf++)
        paintSilhouette(c, `<path d="M0 ${h * (140 + shelf * 130)}h1000v16h-1000Z"/>`, '#3A1C14');
      lamp(c, 0.78, h * 0.16, '#FFD08A', 0.05 * u, 1.2);
      c.paint(c.shape(`<path d="M0 ${h * 655}H1000V3000H0Z"/>`), (x, y) => {
        // Perspective for the tiles, with depth measured from the floor's top edge at `h * 0.655`.
        // Rows grow towards the viewer: `down` is 5 at the edge and 3.3 a tenth of a width lower.
        const [across, down] = [(x - 0.5) / (0.3 + (y - h * 0.655) * 1.3), 1 / (0.2 + (y - h * 0.655))];
        // Compares with 0 rather than 1 because `across` is negative left of centre, and in
        // JavaScript -3 % 2 is -1.
        const isDark = (Math.floor(across * 7) + Math.floor(down * 2.4)) % 2 !== 0;
        // A pool of light around x = 0.6 near the back of the floor; the 0.2 keeps the far corners
        // from going black.
        const tone = (isDark ? 0.4 : 0.66) * (0.2 + 0.9 * Math.exp(-Math.hypot(x - 0.6, (y - h * 0.68) * 1.4) * 1.9));
        return [tone * 0.9, tone * 0.55, tone * 0.34];
      });
      // This strip runs from `h * 640` to `h * 655`, ending exactly where the floor begins, and so
      // frames that edge.
      paintSilhouette(c, `<path d="M0 ${h * 640}h1000v${h * 15}h-1000Z"/>`, '#2A120E', {
        rim: '#FFD08A',
        strength: 0.5,
      });
    },
    lit: { key: '#FFD09A', shadow: '#6A3A7A', from: 'right', open: 0.95 },
  },
  'map-draws-back': {
    scene: (c, h, u) => {
      paintSky(c, ['#123A5A', '#2A8AA0', '#F2B870', '#FFE6B0'], h * 0.58);
      paintClouds(c, '#FFD8A8', { seed: 9, from: 0, to: h * 0.5, cover: 0.5, strength: 0.6 });
      paintSunOrMoon(c, 0.34, h * 0.3, 0.09 * u, '#FFF2C8', { glow: 1 });
      paintRidge(c, h * 0.4, '#4A8A94', { height: 0.12 * u, seed: 6, mist: '#F2C890' });
      // The ship, the far ridge and the water share the line `h * 0.4`; changing the horizon means
      // changing the three together.
      paintSilhouette(c, placeSilhouette('ship', 0.74, h * 0.4, 0.36 * u), '#1A2A3A', {
        rim: '#FFDC9A',
        from: [-1, -0.4],
      });
      paintWater(c, h * 0.4, '#0F4A5E', { ripple: 1.3 });
    },
    lit: { key: '#FFD49A', shadow: '#1F5A8A', from: 'left', open: 0.9 },
  },
  'last-season': {
    scene: (c, h, u) => {
      paintSky(c, ['#1A0610', '#4A0F22', '#2A0A18'], h);
      // The mask ignores height, so the folds hang straight down. The inner sine shifts the phase
      // and makes their widths uneven; the strength stays between 0.05 and 0.85.
      const folds = c.mask(a => 0.45 + 0.4 * Math.sin(a * 95 + Math.sin(a * 13) * 3));
      c.paint(folds, toLinearColour('#B3182E'), 0.85);
      c.shine(
        c.mask((a, b) => smoothstep(0.42, 0.1, Math.hypot((a - 0.5) * 0.9, (b - h * 0.42) * 0.8))),
        toLinearColour('#FFE0B0'),
        0.45,
      );
      let bulbs = '';
      // Twelve footlight bulbs from x = 45 to 958, spaced by 83.
      for (let i = 0; i < 12; i++) bulbs += `<circle cx="${45 + i * 83}" cy="${h * 95}" r="${13 * u}"/>`;
      const mask = c.shape(bulbs);
      // The blurred copy goes first, which keeps the bulbs crisp on top of their own glow.
      c.shine(c.blur(mask, 0.03), toLinearColour('#FFB040'), 2.2);
      c.paint(mask, toLinearColour('#FFF2C8', 2));
    },
    lit: { key: '#FFE2B8', shadow: '#7A1F4A', from: 'above', open: 0.95 },
  },
  tideglass: {
    scene: (c, h, u) => {
      paintSky(c, ['#BFF4FF', '#3AB0CC', '#0C5A7E', '#04202E', '#020A12'], h);
      c.shine(
        c.mask(
          (x, y) =>
            smoothstep(0.55, 0.8, fractalNoise(((x - 0.5) / (0.35 + y * 0.7)) * 3 + 4, y * 0.7, 5, 3)) *
            Math.exp(-y * 1.9),
        ),
        toLinearColour('#D8FBFF'),
        1,
      );
      paintRidge(c, h * 0.86, '#04141E', { height: 0.16 * u, seed: 7, scale: 3 });
      const station = `<path d="M120 ${h * 760}C120 ${h * 760 - 150} 420 ${h * 760 - 150} 420 ${h * 760}ZM400 ${h * 760 - 50}h220v36h-220ZM600 ${h * 760}C600 ${h * 760 - 110} 840 ${h * 760 - 110} 840 ${h * 760}ZM255 ${h * 760 - 230}h16v130h-16ZM104 ${h * 760 - 6}h334v22l-40 26H144l-40 -26ZM584 ${h * 760 - 6}h272v22l-36 24H620l-36 -24Z"/>`;
      paintSilhouette(c, station, '#082230', { rim: '#9AF2FF', width: 0.006 });
      // Portholes along the station, painted after its silhouette. The gap between 0.36 and 0.66
      // leaves out the connecting tunnel.
      for (const x of [0.18, 0.24, 0.3, 0.36, 0.66, 0.72, 0.78]) lamp(c, x, h * 0.745, '#FFD27A', 0.008 * u);
      const [ex, ey, er] = [0.5, h * 0.5, 0.33 * u];
      const eye = c.mask((x, y) => {
        // A distance whose vertical weight is 1 at the centre and grows towards the sides, which
        // pinches a circle into an almond shape.
        const far = Math.hypot(x - ex, (y - ey) * (1.5 - 0.5 * Math.cos((x - ex) * 4)));
        // Keeps a ring only: it fades in between 0.3 and 0.45 of the radius and out again over the
        // last 8%.
        const iris = smoothstep(er, er * 0.92, far) * smoothstep(er * 0.3, er * 0.45, far);
        // Reading the noise by angle, with little change along the radius, turns it into streaks
        // that run outwards from the pupil.
        return iris * (0.35 + 0.9 * fractalNoise(Math.atan2(y - ey, x - ex) * 7, far * 5, 3, 4)) * 0.9;
      });
      c.shine(c.blur(eye, 0.05), toLinearColour('#3AE8E0'), 0.5);
      c.shine(eye, toLinearColour('#5AFFE8'), 0.42);
      // A vertical slit, widest at the centre. The squared term takes up the allowance as y moves
      // away, so it closes to nothing one eye radius above and below.
      const slit = c.mask((x, y) =>
        smoothstep(er * 0.16, er * 0.1, Math.abs(x - ex) + ((y - ey) / er) ** 2 * er * 0.16),
      );
      c.paint(slit, toLinearColour('#01060A'), 0.95);
    },
    lit: { key: '#A8F4FF', shadow: '#0F5A7E', from: 'above', open: 0.75 },
  },
  'quiet-between': {
    scene: (c, h, u) => {
      paintSky(c, ['#06040F', '#120A2E', '#1A0F3A'], h);
      paintClouds(c, '#7A3AE0', { seed: 2, cover: 0.45, strength: 0.9, flat: 1.1, scale: 2 });
      paintClouds(c, '#E04A9A', { seed: 13, cover: 0.36, strength: 0.8, flat: 1.1, scale: 2.2 });
      paintStars(c, { count: 900, strength: 1.2 });
      paintSunOrMoon(c, 0.62, h * 0.3, 0.34 * u, '#6A4AE0', { phase: 0.35, strength: 0.9, glow: 0.6, halo: 2 });
      // A frame with an oval hole: under the even-odd rule the inner outline is cut out of the
      // outer one. The outer edges lie 50 units outside the picture, so no rim shows along its
      // border.
      const window = `<path fill-rule="evenodd" d="M-50 -50h1100v${h * 1000 + 100}h-1100ZM500 ${h * 60}C${820} ${h * 60} 930 ${h * 260} 930 ${h * 480}C930 ${h * 760} 800 ${h * 930} 500 ${h * 930}C200 ${h * 930} 70 ${h * 760} 70 ${h * 480}C70 ${h * 260} 180 ${h * 60} 500 ${h * 60}Z"/>`;
      paintSilhouette(c, window, '#100C20', { rim: '#9A7AF2', from: [0, 1], width: 0.01 });
      paintSilhouette(c, `<path d="M-20 ${h * 625}H1020V3000H-20Z"/>`, '#0C0818', { rim: '#9A7AF2', strength: 0.8 });
    },
    lit: { key: '#C8A8FF', shadow: '#3A1F8A', from: 'right', open: 0.8 },
  },
  'house-count': {
    scene: (c, h, u) => {
      paintSky(c, ['#08080E', '#1A1A26', '#3A2E36', '#6A3A34'], h * 0.7);
      paintClouds(c, '#4A4450', { seed: 6, to: h * 0.6, cover: 0.5, strength: 0.5 });
      paintSilhouette(
        c,
        placeSilhouette('tree', 0.12, h * 0.76, 0.6 * u) + placeSilhouette('tree', 0.93, h * 0.78, 0.7 * u, true),
        '#0A090E',
      );
      // Origin and scale of the house plan. The plan is centred on x = 330, so subtracting `330 *
      // u` keeps it in the middle at any scale.
      const [left, foot, size] = [500 - 330 * u, h * 790, u];
      // Turns plan coordinates into path coordinates. Plan y counts upwards from the ground, hence
      // the minus; with u = 1, `at(330, 0)` becomes 500 and `h * 790`.
      const at = (x: number, y: number) => `${left + x * size} ${foot - y * size}`;
      paintSilhouette(
        c,
        `<path d="M${at(30, 0)}L${at(30, 560)}L${at(-30, 545)}L${at(190, 800)}L${at(290, 700)}L${at(290, 930)}L${at(330, 1010)}L${at(370, 930)}L${at(370, 730)}L${at(480, 850)}L${at(690, 545)}L${at(630, 560)}L${at(630, 0)}Z"/>`,
        '#0B0911',
        { rim: '#B8705A', strength: 0.9 },
      );
      // Window positions in the house plan; the third value marks the single red one.
      for (const [x, y, red] of [
        [90, 420, 0],
        [200, 420, 0],
        [420, 420, 0],
        [530, 420, 0],
        [90, 200, 0],
        [530, 200, 0],
        [170, 620, 0],
        [465, 640, 1],
        [312, 840, 0],
      ] as const) {
        // The plan point is the upper left corner, because the path then runs downwards: a pane
        // given at 420 covers 420 to 334.
        const pane = c.shape(`<path d="M${at(x, y)}h${46 * size}v${86 * size}h${-46 * size}Z"/>`);
        c.shine(c.blur(pane, 0.025), toLinearColour(red ? '#FF1F3A' : '#FFA84A'), 1.5);
        c.paint(pane, toLinearColour(red ? '#FF4A5A' : '#FFCF8A', 1.5));
      }
      // Stands the child inside the red window. In plan units that is x = 330 + 145 = 475 and y =
      // 585, while the pane covers 465 to 511 and 554 to 640. It must follow the panes to show as
      // a shape against the light.
      paintSilhouette(c, placeSilhouette('child', 0.5 + 0.145 * u, foot / 1000 - 0.585 * u, 0.085 * u), '#1A0208');
      // 110 wide from 275, so centred on 330, and 190 high from the ground up.
      const door = c.shape(`<path d="M${at(275, 190)}h${110 * size}v${190 * size}h${-110 * size}Z"/>`);
      c.shine(c.blur(door, 0.05), toLinearColour('#FF8A4A'), 1.3);
      c.paint(door, toLinearColour('#FFD8A0', 1.5));
      paintRidge(c, h * 0.81, '#08070C', { height: 0.03 * u, seed: 2, sharp: 0.2 });
      // Light from the door along the ground. It widens below `h * 0.79`, starts softly there and
      // has faded out by the bottom edge.
      const path = c.mask(
        (x, y) =>
          smoothstep(0.05 + (y - h * 0.79) * 0.5, 0, Math.abs(x - 0.5)) *
          smoothstep(h * 0.79, h * 0.8, y) *
          smoothstep(h, h * 0.8, y),
      );
      c.shine(path, toLinearColour('#FF9A5A'), 0.5);
      // The walker comes after the strip of light, so the figure stands out dark against it.
      paintSilhouette(c, placeSilhouette('walker', 0.5, h * 0.9, 0.2 * u), '#040308', { rim: '#FFB878' });
      paintFog(c, h * 0.8, h * 0.2, '#3A2A38', { strength: 0.5 });
    },
    lit: { key: '#FFA070', shadow: '#3A3A5E', from: 'left', open: 0.55 },
  },
  'flat-nine': {
    scene: (c, h) => {
      paintSky(c, ['#0A0F0A', '#1A2418', '#0C100C'], h);
      const [cx, cy] = [0.5, h * 0.4];
      const walls = c.mask((x, y) => {
        // Taking the larger of the two distances gives nested rectangles instead of circles,
        // reaching 1 at the side and bottom edges: the outline of a corridor.
        const far = Math.max(Math.abs(x - cx) / 0.5, Math.abs(y - cy) / (h * 0.6));
        // Dividing by the distance crowds the bands towards the far end, as in perspective; 0.08
        // avoids a division by zero at the centre.
        return (0.25 + 0.75 * smoothstep(0.1, 0.9, far)) * (0.7 + 0.3 * Math.sin(10 / (far + 0.08)));
      });
      c.paint(walls, toLinearColour('#4A5A3A'), 0.6);
      const door = c.shape(`<path d="M430 ${h * 300}h140v${h * 200}h-140Z"/>`);
      c.paint(door, toLinearColour('#16100C'));
      // Light leaks along the door's right side and beneath it. The strips overlap the door's
      // edges, so they are painted after it.
      const crack = c.shape(`<path d="M562 ${h * 300}h9v${h * 200}h-9ZM430 ${h * 500 - 7}h140v8h-140Z"/>`);
      c.shine(c.blur(crack, 0.03), toLinearColour('#E8FF7A'), 2.6);
      c.paint(crack, toLinearColour('#F8FFC0', 2.5));
      // Ceiling lights shrink and dim towards the far end: at y = 0.05 the size is 0.0175 and the
      // strength 0.7, at 0.22 they are 0.009 and 0.36.
      for (const y of [0.05, 0.14, 0.22]) lamp(c, 0.5, h * y, '#D8E88A', 0.02 - y * 0.05, 0.8 - y * 2);
    },
    lit: { key: '#E4F58A', shadow: '#1F3A2E', from: 'behind', open: 0.5 },
  },
  'ninth-log': {
    scene: (c, h, u) => {
      paintSky(c, ['#0A1420', '#1F3A4E', '#4A7080', '#A8B8B0'], h * 0.62);
      paintClouds(c, '#8AA6B0', { seed: 17, to: h * 0.6, cover: 0.55, strength: 0.45, flat: 3 });
      paintRidge(c, h * 0.57, '#14222C', { height: 0.1 * u, seed: 15, scale: 3 });
      paintSilhouette(c, placeSilhouette('lighthouse', 0.74, h * 0.54, 0.66 * u), '#0E1820', {
        rim: '#C8E0E8',
        from: [-1, -0.3],
      });
      // Height of the lantern, 0.53 of the 0.66 scale above the lighthouse base. The beam and the
      // lamp both use it.
      const top = h * 0.54 - 0.53 * u;
      c.shine(
        c.mask(
          (x, y) =>
            smoothstep(0.045 + Math.max(0, 0.74 - x) * 0.2, 0, Math.abs(y - top + (0.74 - x) * 0.18)) *
            (x < 0.74 ? 1 : 0),
        ),
        toLinearColour('#FFF0B0'),
        0.9,
      );
      lamp(c, 0.74, top, '#FFF2B8', 0.03 * u, 1.5);
      // The sea follows the beam and the tower, and the shore below follows the sea, so each
      // nearer layer overlaps the last.
      paintWater(c, h * 0.56, '#0C2430', { ripple: 2 });
      paintSilhouette(
        c,
        `<path d="M-20 ${h * 615}C60 ${h * 594} 180 ${h * 590} 300 ${h * 594}L360 ${h * 606}L420 ${h * 604}L520 ${h * 640}L640 ${h * 650}L800 ${h * 700}L1020 ${h * 720}V3000H-20Z"/>`,
        '#0A141A',
        { rim: '#C8E0E8', strength: 0.6 },
      );
    },
    lit: { key: '#FFEBB0', shadow: '#2A5A74', from: 'right', open: 0.75 },
  },
  'snow-line': {
    scene: (c, h, u) => {
      paintSky(c, ['#0A1030', '#23366A', '#6A7AB0', '#D8C8DC'], h * 0.6);
      paintRidge(c, h * 0.52, '#3A4A80', { height: 0.3 * u, seed: 23, scale: 1.8, lit: '#C8D8F8', mist: '#A8B0D8' });
      paintFirs(c, h * 0.6, '#16204A', { size: 0.12 * u, seed: 5 });
      paintSilhouette(c, placeSilhouette('train', 0.42, h * 0.66, 0.4 * u), '#0C1024', { rim: '#FFD89A' });
      for (let i = 0; i < 10; i++) {
        // Carriage windows, measured upwards from `h * 660`, the train's own base line, so their
        // height follows the train when `u` changes.
        const pane = c.shape(`<path d="M${40 + i * 32} ${h * 660 - 90 * u}h20v${34 * u}h-20Z"/>`);
        c.shine(c.blur(pane, 0.012), toLinearColour('#FFB85A'), 1);
        c.paint(pane, toLinearColour('#FFDC9A', 1.6));
      }
      // Clouds are laid over the train here instead of going behind it, and the snow ridge then
      // closes off the foreground.
      paintClouds(c, '#F0E8F8', { seed: 3, from: h * 0.38, to: h * 0.58, cover: 0.4, strength: 0.4 });
      paintRidge(c, h * 0.68, '#B8C4E6', { height: 0.03 * u, seed: 9, sharp: 0, lit: '#FFFFFF' });
    },
    lit: { key: '#FFD8A0', shadow: '#3A4AA8', from: 'left', open: 0.85 },
  },
  interpreter: {
    scene: (c, h) => {
      paintSky(c, ['#0E1418', '#2A3A40', '#1A2226'], h);
      c.paint(
        c.mask(
          (x, y) =>
            (Math.floor(y / 0.055) % 2 ? 0.9 : 0) * smoothstep(h * 0.65, h * 0.4, y) * (x > 0.08 && x < 0.92 ? 1 : 0.2),
        ),
        toLinearColour('#E0C890'),
        0.8,
      );
      c.shine(
        c.mask((x, y) => smoothstep(0.5, 0, Math.hypot(x - 0.7, (y - h * 0.25) * 0.8))),
        toLinearColour('#FFDFA0'),
        0.5,
      );
      let table = `<path d="M-20 ${h * 760}L1020 ${h * 700}V3000H-20Z"/>`;
      paintSilhouette(c, table, '#1A1210', { rim: '#FFD28A' });
      // Emptied before reuse, otherwise the table top would be painted a second time along with
      // the microphones.
      table = '';
      for (let i = 0; i < 4; i++)
        table += `<path d="M${130 + i * 240} ${h * (755 - i * 14)}v-120l-24 -26h48l-24 26"  stroke="#000" stroke-width="7"/>`;
      paintSilhouette(c, table, '#0C0A0C', { rim: '#FFE0A0' });
    },
    lit: { key: '#FFDDA0', shadow: '#2A4A5E', from: 'right', open: 0.85 },
  },
  'plum-third': {
    scene: (c, h, u) => {
      paintSky(c, ['#F28A6A', '#FFC08A', '#FFE6B8'], h * 0.6);
      paintCity(c, h * 0.7, '#C8705A', {
        height: 0.5 * u,
        seed: 33,
        count: 8,
        windows: '#FFF0C0',
        lit: 0.3,
        strength: 0.7,
      });
      const shop = `<path d="M60 ${h * 420}h880v${h * 460}h-880Z"/>`;
      paintSilhouette(c, shop, '#7A3A3A', { rim: '#FFE8C0' });
      const pane = c.shape(`<path d="M110 ${h * 520}h780v${h * 330}h-780Z"/>`);
      c.shine(c.blur(pane, 0.06), toLinearColour('#FFB060'), 0.8);
      c.paint(pane, toLinearColour('#FFD898', 1.1));
      // Ten awning strips of 88 fill the shop front's 880 exactly. They follow the window, so
      // their scalloped ends hang over its upper part.
      for (let i = 0; i < 10; i++)
        paintSilhouette(
          c,
          `<path d="M${60 + i * 88} ${h * 420}h88v90c-20 30 -68 30 -88 0Z"/>`,
          i % 2 ? '#F6E8D0' : '#C8453A',
          { rim: '#FFFFFF', strength: 0.2 },
        );
      for (const x of [0.2, 0.42, 0.64, 0.84]) lamp(c, x, h * 0.58, '#FFF0C0', 0.018 * u, 0.8);
      paintSilhouette(c, placeSilhouette('tree', 0.96, h * 0.9, 0.8 * u), '#5A2A34');
    },
    lit: { key: '#FFE2B0', shadow: '#A0506A', from: 'right', open: 1, rim: 0.7 },
  },
  ferrywoman: {
    scene: (c, h, u) => {
      paintSky(c, ['#06121A', '#0F3A40', '#3A7A74', '#A8C8A8'], h * 0.56);
      paintCity(c, h * 0.46, '#0C2A30', { height: 0.3 * u, seed: 41, count: 20, windows: '#A8FFE0', lit: 0.16 });
      paintSunOrMoon(c, 0.34, h * 0.22, 0.09 * u, '#E6FFE8', { craters: 0.3 });
      // Fog settles over the foot of the city before the water is painted; a second bank then lies
      // on the water itself.
      paintFog(c, h * 0.4, h * 0.14, '#7AB8A8');
      paintWater(c, h * 0.46, '#062028', { ripple: 0.8 });
      paintFog(c, h * 0.7, h * 0.25, '#1F5A58', { strength: 0.6 });
    },
    lit: { key: '#9AFFDA', shadow: '#0F4A5A', from: 'left', open: 0.85 },
  },
  'quiet-fist': {
    scene: (c, h, u) => {
      paintSky(c, ['#5A1420', '#C83A2A', '#FF8A3A', '#FFD88A'], h * 0.62);
      paintSunOrMoon(c, 0.5, h * 0.36, 0.26 * u, '#FFF0B8', { glow: 0.7, strength: 1.5 });
      paintRidge(c, h * 0.54, '#B8503A', { height: 0.24 * u, seed: 4, scale: 2.2, mist: '#FFB070' });
      paintSilhouette(c, placeSilhouette('temple', 0.2, h * 0.5, 0.3 * u), '#6A1F26', {
        rim: '#FFD88A',
        from: [1, -0.5],
      });
      // A thin dark ridge across the front, lower than the temple and painted after it.
      paintRidge(c, h * 0.625, '#4A1420', { height: 0.02 * u, seed: 18, scale: 3 });
    },
    lit: { key: '#FFC880', shadow: '#6A1F4A', from: 'left', open: 0.85 },
  },
  'broken-sky': {
    scene: (c, h, u) => {
      paintSky(c, ['#14235E', '#2A5AA8', '#7AB0D8', '#F2C8D8'], h * 0.85);
      const crack = `<path d="M520 -20L480 ${h * 120}L560 ${h * 180}L500 ${h * 280}L600 ${h * 350}L555 ${h * 470}L640 ${h * 340}L560 ${h * 270}L620 ${h * 170}L545 ${h * 110}L600 -20ZM500 ${h * 280}L350 ${h * 330}L250 ${h * 300}L360 ${h * 315}ZM600 ${h * 180}L760 ${h * 230}L880 ${h * 190}L770 ${h * 212}Z"/>`;
      // One mask serves both the pink glow and the bright core, so the glow keeps to the crack.
      const mask = c.shape(crack);
      c.shine(c.blur(mask, 0.06 * u), toLinearColour('#FFB8F0'), 1.4);
      c.paint(mask, toLinearColour('#FFF4FF', 2.4));
      // Floating rocks as x, height, size and `seed`. The seed feeds no random numbers; it only
      // singles out the rock that carries no temple.
      for (const [x, y, size, seed] of [
        [0.2, 0.5, 0.3, 3],
        [0.82, 0.42, 0.24, 8],
        [0.55, 0.68, 0.4, 5],
      ] as const) {
        // The top bulges slightly between two points 0.6 of the size to either side, and the
        // underside tapers to a point. Only the depth scales with `u`: for size 0.3 and u = 1 it
        // reaches 228 units below the top.
        const rock = `<path d="M${(x - size * 0.6) * 1000} ${h * y * 1000}C${x * 1000 - 60} ${h * y * 1000 - 40} ${x * 1000 + 80} ${h * y * 1000 - 50} ${(x + size * 0.6) * 1000} ${h * y * 1000}L${x * 1000 + size * 200} ${h * y * 1000 + size * 420 * u}L${x * 1000 - 20} ${h * y * 1000 + size * 760 * u}L${x * 1000 - size * 260} ${h * y * 1000 + size * 300 * u}Z"/>`;
        paintSilhouette(c, rock, '#3A6A8A', { rim: '#FFFFFF', from: [0.3, -1] });
        paintSilhouette(c, seed === 5 ? '' : placeSilhouette('temple', x, h * y - 0.012, size * 0.6 * u), '#2A4A74', {
          rim: '#FFF0D0',
        });
      }
      paintClouds(c, '#FFE0EC', { seed: 7, from: h * 0.5, to: h, cover: 0.42, strength: 0.45, flat: 3 });
    },
    lit: { key: '#FFD8E0', shadow: '#3A5AB0', from: 'left', open: 0.7 },
  },
  'old-iron': {
    scene: (c, h, u) => {
      paintSky(c, ['#2A1A1A', '#7A3A22', '#E88A3A', '#FFD28A'], h * 0.66);
      paintClouds(c, '#FFA050', { seed: 22, to: h * 0.6, cover: 0.45, strength: 0.5 });
      paintSunOrMoon(c, 0.2, h * 0.4, 0.08 * u, '#FFF0C0');
      paintRidge(c, h * 0.64, '#8A4A2A', { height: 0.1 * u, seed: 9, mist: '#FFB060' });
      // The second limit matters in low pictures: with feet at `h * 0.66` and at most `h * 0.55`
      // of height, the robot's scale leaves 0.11 of the picture above it.
      const tall = Math.min(0.98 * u, h * 0.55);
      paintSilhouette(c, placeSilhouette('oneArmedRobot', 0.6, h * 0.66, tall), '#2A1E22', {
        rim: '#FFB85A',
        from: [-1, -0.6],
        width: 0.012,
        strength: 1.5,
      });
      // The eyes are placed as fractions of `tall`, so they stay on the head when the height limit
      // applies.
      lamp(c, 0.6 - tall * 0.034, h * 0.66 - tall * 0.93, '#5AF0FF', 0.014 * u, 1.5);
      lamp(c, 0.6 + tall * 0.034, h * 0.66 - tall * 0.93, '#5AF0FF', 0.014 * u, 1.5);
      paintRidge(c, h * 0.68, '#1F1418', { height: 0.06 * u, seed: 12, scale: 4 });
      c.rays(0.2, h * 0.4, toLinearColour('#FFA050'), 0.7);
    },
    lit: { key: '#FFC070', shadow: '#5A3A5E', from: 'left', open: 0.85 },
  },
  'fallow-road': {
    scene: (c, h, u) => {
      paintSky(c, ['#0C1A2E', '#1F4A5A', '#3A7A6A'], h * 0.6);
      // Two floodlight masts, one at each side; `lean` has opposite signs so that both beams cross
      // the pitch inwards.
      for (const [x, lean] of [
        [0.14, 0.25],
        [0.86, -0.25],
      ] as const) {
        let lamps = '';
        // Twelve lamps in three rows of four, 40 apart. The columns run from -60 to +60, which
        // centres them on the mast.
        for (let i = 0; i < 12; i++)
          lamps += `<circle cx="${x * 1000 - 60 + (i % 4) * 40}" cy="${h * 130 + Math.floor(i / 4) * 40}" r="14"/>`;
        paintSilhouette(c, `<path d="M${x * 1000 - 8} ${h * 130}h16v${h * 500}h-16Z"/>`, '#0A1418');
        const mask = c.shape(lamps);
        c.shine(c.blur(mask, 0.08), toLinearColour('#E8FFF2'), 3);
        c.paint(mask, toLinearColour('#FFFFFF', 3));
        c.shine(
          c.mask((a, b) => smoothstep(0.1 + b * 0.3, 0, Math.abs(a - x - lean * b)) * Math.exp(-b * 1.4)),
          toLinearColour('#D8FFE8'),
          0.5,
        );
      }
      paintCity(c, h * 0.58, '#0F2430', { height: 0.14 * u, seed: 14, count: 20, windows: '#FFD890', lit: 0.3 });
      c.paint(
        c.mask(
          (x, y) =>
            smoothstep(h * 0.57, h * 0.59, y) *
            (0.75 + 0.25 * Math.sign(Math.sin(((x - 0.5) / (0.1 + (y - h * 0.5))) * 9))),
        ),
        toLinearColour('#2E8A46'),
      );
      paintSilhouette(c, `<path fill-rule="evenodd" d="M330 ${h * 620}v-150h340v150h-12v-138h-316v138Z"/>`, '#FFFFFF');
    },
    lit: { key: '#F0FFF0', shadow: '#1F5A7A', from: 'left', open: 0.95 },
  },
  'room-zero': {
    scene: (c, h, u) => {
      paintSky(c, ['#E8ECF2', '#B8C4D0', '#7A8A9E'], h);
      const [cx, cy] = [0.5, h * 0.4];
      // Counts down so the largest frame is painted first and each smaller one lies on top;
      // counting up would leave only the biggest visible.
      for (let i = 9; i > 0; i--) {
        const size = 0.07 * i * 1.25;
        // Each frame turns 4 degrees more than the one around it, from 0 for the outermost to 32
        // for the smallest, which gives the twist.
        const turn = (9 - i) * 4;
        const frame = `<g transform="rotate(${turn} ${cx * 1000} ${cy * 1000})"><path d="M${(cx - size) * 1000} ${(cy - size * 1.35) * 1000}h${size * 2000}v${size * 2700}h${-size * 2000}Z"/></g>`;
        paintSilhouette(c, frame, i % 2 ? '#DCE2EA' : '#9AA8B8', { rim: '#FFFFFF', strength: 0.5 });
      }
      lamp(c, cx, cy, '#FF3A4A', 0.02 * u, 0.9);
      c.paint(
        c.mask((_, y) => smoothstep(h * 0.5, h, y)),
        toLinearColour('#3A4658'),
        0.8,
      );
    },
    lit: { key: '#FFFFFF', shadow: '#7A8AA8', from: 'left', open: 0.85, rim: 0.7 },
  },
  'saffron-clerk': {
    scene: (c, h, u) => {
      paintSky(c, ['#2A1A4E', '#8A3A5E', '#F2884A', '#FFD890'], h * 0.62);
      paintStars(c, { to: h * 0.3, count: 160 });
      paintSunOrMoon(c, 0.74, h * 0.47, 0.1 * u, '#FFF0C0');
      // An onion dome standing on `h * 600`: `size` is half its width, and the tip rises 2.7 times
      // that above the base.
      const dome = (x: number, size: number) =>
        `<path d="M${x - size} ${h * 600}v${-size * 0.9}C${x - size} ${h * 600 - size * 2} ${x - 8} ${h * 600 - size * 2.1} ${x} ${h * 600 - size * 2.7}C${x + 8} ${h * 600 - size * 2.1} ${x + size} ${h * 600 - size * 2} ${x + size} ${h * 600 - size * 0.9}v${size * 0.9}Z"/>`;
      // Towers beside and between the domes. With u = 1 the first dome ends at 195 + 82 = 277,
      // clear of the tower whose edge is at 289.
      const towers = [90, 300, 470]
        .map(x => `<path d="M${x - 11} ${h * 610}v${-330 * u}l11 -50l11 50v${330 * u}Z"/>`)
        .join('');
      paintSilhouette(c, dome(195, 82 * u) + dome(385, 62 * u) + towers, '#5A2A4A', {
        rim: '#FFD08A',
        from: [1, -0.5],
      });
      paintRidge(c, h * 0.66, '#B8602E', { height: 0.08 * u, seed: 3, sharp: 0, scale: 1.4, lit: '#FFC070' });
      paintRidge(c, h * 0.82, '#6A2E22', { height: 0.08 * u, seed: 7, sharp: 0, scale: 1.3 });
      c.rays(0.74, h * 0.47, toLinearColour('#FFB060'), 0.6);
    },
    lit: { key: '#FFD08A', shadow: '#7A2A5E', from: 'right', open: 0.9 },
  },
  'velvet-knives': {
    scene: (c, h, u) => {
      paintSky(c, ['#0A0410', '#2A0A1E', '#5A1030', '#1A0612'], h);
      c.shine(
        c.mask((x, y) => smoothstep(0.45, 0, Math.hypot(x - 0.5, (y - h * 0.25) * 0.9))),
        toLinearColour('#E02A4A'),
        0.5,
      );
      let blades = '';
      // A fan of nine knives from -72 to 72 degrees, 18 apart, so the fifth points straight up.
      // SVG applies the transforms from right to left: scale, shift up by 40, turn, then move to
      // the hub.
      for (let i = 0; i < 9; i++)
        blades += `<g transform="translate(500 ${h * 250}) rotate(${-72 + i * 18}) translate(0 -40) scale(${7.4 * u})"><path d="M-2.6 0L-2 -58L0 -70L2 -58L2.6 0ZM-7 1L7 1L7 4L-7 4Z"/></g>`;
      paintSilhouette(c, blades, '#2A1A2A', { rim: '#FFC0C8', from: [0.6, -0.6], width: 0.006, strength: 1.7 });
      paintClouds(c, '#A0203A', { seed: 8, cover: 0.3, strength: 0.5, flat: 1 });
      paintSilhouette(c, `<path d="M-20 ${h * 640}H1020V3000H-20Z"/>`, '#14060E', { rim: '#E02A4A', strength: 0.7 });
    },
    lit: { key: '#FF9AA8', shadow: '#3A1F6A', from: 'right', open: 0.75 },
  },
  'second-shadow': {
    scene: (c, h, u) => {
      paintSky(c, ['#0C0F0E', '#1F2E26', '#3A4A2E'], h);
      const panes = c.mask((x, y) => {
        const [a, b] = [Math.abs(x - 0.5), y / h];
        // A window with a curved top: the upper edge drops from 0.1 at the centre to about 0.235
        // at the sides, where `a` reaches 0.26.
        const arch = a < 0.26 && b > 0.1 + a * a * 2 && b < 0.66 ? 1 : 0;
        // Cuts dark bars between the panes at intervals of 87 across and 120 down.
        return arch * (Math.abs((x * 1000) % 87) > 5 && Math.abs((y * 1000) % 120) > 6 ? 1 : 0);
      });
      c.paint(panes, (x, y) =>
        toLinearColour(['#E8B83A', '#C83A2E', '#3A8A6A', '#F2D88A'][Math.floor(noise(x * 12, y * 9, 3) * 3.99)]!, 1.1),
      );
      c.rays(0.5, h * 0.2, toLinearColour('#FFDC8A'), 1.3, 0.2);
      paintSilhouette(c, placeSilhouette('throne', 0.5, h * 0.82, 0.62 * u), '#0A0C0A', { rim: '#FFD070' });
    },
    lit: { key: '#FFDC8A', shadow: '#1F4A3E', from: 'behind', open: 0.7 },
  },
  luciernaga: {
    scene: (c, h, u) => {
      paintSky(c, ['#0E1030', '#3A1F5E', '#8A2F5E', '#E8704A'], h * 0.7);
      paintStars(c, { to: h * 0.4 });
      for (let i = 0; i < 12; i++) {
        // Left and right edges of one tent stripe. The roof and the wall below share them, so the
        // stripes meet at the eaves.
        const [a, b] = [40 + i * 77, 40 + (i + 1) * 77];
        paintSilhouette(
          c,
          `<path d="M500 ${h * 360}L${a} ${h * 600}L${b} ${h * 600}Z"/>`,
          i % 2 ? '#F2DCC0' : '#C8262E',
          {
            rim: '#FFF0C8',
            strength: 0.15,
          },
        );
        paintSilhouette(c, `<path d="M${a} ${h * 600}H${b}V${h * 760}H${a}Z"/>`, i % 2 ? '#C8A890' : '#8A1420');
      }
      // A string of bulbs along the eaves at `h * 0.6`, with a small sine wobble so the line does
      // not look ruled.
      for (let i = 0; i < 15; i++)
        lamp(c, 0.03 + i * 0.068, h * (0.6 + 0.012 * Math.sin(i * 2)), '#FFD860', 0.013 * u, 1.1);
      lamp(c, 0.5, h * 0.355, '#FFE88A', 0.03 * u);
      // The ground ridge follows the tent and covers the lower edge of its walls, which end at `h
      // * 0.76`.
      paintRidge(c, h * 0.765, '#1A0A1E', { height: 0.02, seed: 6, sharp: 0 });
    },
    lit: { key: '#FFE0A0', shadow: '#7A2A7A', from: 'above', open: 0.95 },
  },
  amayadori: {
    scene: (c, h, u) => {
      paintSky(c, ['#3A5A7A', '#6A8A9E', '#A8BCC0'], h * 0.6);
      paintRidge(c, h * 0.44, '#4A6E7E', { height: 0.16 * u, seed: 5, sharp: 0.3, mist: '#A8C0C8' });
      paintFirs(c, h * 0.5, '#2A4A56', { size: 0.1 * u, seed: 3 });
      // The shelter: a sloping roof and two posts. The posts begin inside the roof band, so no gap
      // shows at the joint.
      paintSilhouette(
        c,
        `<path d="M-20 ${h * 230}L1020 ${h * 180}V${h * 235}L-20 ${h * 290}ZM90 ${h * 250}h26v${h * 350}h-26ZM870 ${h * 220}h26v${h * 360}h-26Z"/>`,
        '#24323E',
        { rim: '#E8F2F4' },
      );
      // Painted after the posts, whose feet reach slightly below this edge and are hidden by it.
      paintSilhouette(c, `<path d="M-20 ${h * 600}L1020 ${h * 570}V3000H-20Z"/>`, '#3A4A56', { rim: '#D8E8EC' });
      lamp(c, 0.5, h * 0.3, '#FFE0A0', 0.03 * u, 1.2);
      paintWater(c, h * 0.66, '#2A3E4A', { ripple: 0.6, mirror: 0.6 });
    },
    lit: { key: '#FFE8B8', shadow: '#4A7A9A', from: 'above', open: 0.95, rim: 0.7 },
  },
  lindenau: {
    scene: (c, h, u) => {
      paintSky(c, ['#1A1420', '#3A2A3A', '#5A3A2E'], h);
      // Draws one cogwheel at a centre with an outer radius; tooth length, rim and spokes are
      // fractions of `r`, so wheels of different sizes keep the same proportions.
      const ring = (x: number, y: number, r: number, teeth: number, colour: string) => {
        // Two circles under the even-odd rule leave a rim from 0.72 to 1 of the radius. Each
        // circle takes two half arcs, because one SVG arc cannot return to its starting point.
        let wheel = `<path fill-rule="evenodd" d="M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0ZM${x - r * 0.72} ${y}a${r * 0.72} ${r * 0.72} 0 1 0 ${1.44 * r} 0a${r * 0.72} ${r * 0.72} 0 1 0 ${-1.44 * r} 0Z"/>`;
        for (let i = 0; i < teeth; i++)
          wheel += `<path transform="rotate(${(i * 360) / teeth} ${x} ${y})" d="M${x - r * 0.07} ${y - r * 1.12}h${r * 0.14}v${r * 0.2}h${-r * 0.14}Z"/>`;
        for (let i = 0; i < 5; i++)
          wheel += `<path transform="rotate(${i * 72 + 12} ${x} ${y})" d="M${x - r * 0.05} ${y - r * 0.76}h${r * 0.1}v${r * 0.76}h${-r * 0.1}Z"/>`;
        paintSilhouette(c, wheel, colour, { rim: '#FFD890', from: [-0.6, -1], width: 0.006 });
      };
      // Wheels are painted in call order, so a later one covers an earlier one wherever they
      // overlap.
      ring(240, h * 260, 230 * u, 22, '#6A4426');
      ring(690, h * 380, 300 * u, 28, '#8A5A2E');
      ring(420, h * 560, 150 * u, 16, '#5A3820');
      ring(860, h * 130, 140 * u, 14, '#4A3020');
      lamp(c, 0.2, h * 0.12, '#FFC870', 0.05 * u, 1.1);
    },
    lit: { key: '#FFD890', shadow: '#4A3A7A', from: 'left', open: 0.9 },
  },
  'tamarind-house': tamarindHouseSetting,
  'last-horse': lastHorseSetting,
  'school-of-losing': schoolOfLosingSetting,
  'small-sun': smallSunSetting,
  'milk-round': milkRoundSetting,
  'seven-minutes': sevenMinutesSetting,
  'no-such-monday': noSuchMondaySetting,
  'upper-marl': upperMarlSetting,
  'four-miles': fourMilesSetting,
  'storm-called-mildred': stormCalledMildredSetting,
};
