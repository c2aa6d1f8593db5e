/*
 * Draws four animated scenes as strings of SVG and exports them in one table, next to the patterns
 * and word lists that describe them. Each drawing function reads the told text again to choose its
 * variant, turns the time into a handful of progress values between 0 and 1, and joins shapes from
 * back to front, so the order of the pieces decides what covers what. The finished scene then goes
 * through the camera helper and gets its border. The code here keeps nothing between frames: a
 * picture follows from the time and the stage it is given. One list of prey serves both the
 * drawing and the request for a player, so the two agree on who is lifted.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { grass, hills } from './lands';
import { globeOf } from './leavings';
import { backOf, oneIn } from './pair';
import { robot } from './robot';
import type { Spot } from './spacers';
import { visage } from './visage';
import { WORN } from './words';

/** Whoever comes from far away, and how one gets there. */

const PREY: readonly (readonly [RegExp, string, number])[] = [
  [/\bcows?\b/, 'a cow', 250],
  [/\bsheep\b/, 'a sheep', 300],
  [/\bpigs?\b/, 'a pig', 300],
  [/\bhorses?\b/, 'a brown horse', 230],
  [/\b(?:cats?|kitten)\b/, 'an orange cat', 420],
  [/\b(?:dogs?|puppy)\b/, 'a dog', 380],
  [/\b(?:cars?|truck)\b/, 'a red car', 190],
  [/\btractor\b/, 'a tractor', 190],
  [/\b(?:farmer|man|boy|guy|he|him)\b/, 'a man in blue overalls with a straw hat', 300],
  [/\b(?:girl|woman|she|her)\b/, 'a woman in a red dress', 300],
  [/./, 'a cow', 250],
];

/**
 * Built around the origin so that the caller can place, tilt and shrink it as one piece. Dome and
 * driver are painted first and the hull after them, which hides the driver's lower half. At lit =
 * 0 the lamp underneath still glows at 0.25, and at 1 it is fully opaque.
 */
const saucer = (time: number, lit: number) =>
  disc(0, -60, 132, '#BFEAF4', 92, { opacity: 0.7 }) +
  fill('M-100 -80Q-70 -140 10 -146Q-50 -110 -60 -60Z', '#FFFFFF', { opacity: 0.55 }) +
  // The driver.
  disc(0, -66, 34, '#8AD86A', 40) +
  disc(-13, -68, 9, '#14201A', 13) +
  disc(13, -68, 9, '#14201A', 13) +
  disc(0, 0, 330, '#5E6C8A', 78) +
  disc(0, -14, 330, '#94A4C0', 66) +
  disc(0, -34, 190, '#C4D0E2', 34) +
  disc(0, 40, 150, '#39445E', 32) +
  disc(0, 46, 116, '#F4FFC0', 21, { opacity: 0.25 + 0.75 * lit }) +
  times(9, i => {
    const x = -264 + i * 66;
    // The lights follow the curve of the rim: at x = 0 this gives 48, and at the outermost x = 264
    // about 28.
    const y = 22 + 26 * (1 - (x / 300) ** 2);
    // The shift of i / 9 lets the brightness run along the row, where equal phases would make the
    // lights blink together.
    return disc(x, y, 14, ['#FFE07A', '#FF8AA0', '#8AF0FF'][i % 3]!, 11, { opacity: 0.5 + 0.5 * sway(time, 6, i / 9) });
  });

/**
 * The arm that waves and its hand are two shapes, so both must use the same 74 + 18 * wave or the
 * hand comes off. As glad goes from 0 to 1 the hand rises from -90 to -224, and the middle of the
 * mouth sinks by 14, which bends a flat line into a smile.
 */
const martian = (wave: number, glad: number) =>
  disc(0, 2, 66, '#0A1420', 9, { opacity: 0.4 }) +
  line('M-18 -60V-8M18 -60V-8', '#5AA84A', 19) +
  fill('M-38 -150Q-48 -50 0 -46Q48 -50 38 -150Z', '#6ABE56') +
  line('M-32 -136Q-70 -110 -66 -70', '#6ABE56', 17) +
  line(`M32 -136Q70 -150 ${74 + 18 * wave} ${mix(-90, -220, glad)}`, '#6ABE56', 17) +
  disc(74 + 18 * wave, mix(-90, -224, glad), 14, '#8AD86A') +
  fill('M-84 -226Q-90 -310 0 -314Q90 -310 84 -226Q60 -160 0 -156Q-60 -160 -84 -226Z', '#7ACC62') +
  [-1, 1]
    .map(s =>
      place(disc(0, 0, 24, '#10201A', 34) + disc(-7, -11, 8, '#FFFFFF', 10), { x: s * 36, y: -232, turn: s * 16 }),
    )
    .join('') +
  line(`M-16 -184Q0 ${-184 + 14 * glad} 16 -184`, '#2E5A2A', 6) +
  [-1, 1]
    .map(s => line(`M${s * 34} -306Q${s * 50} -350 ${s * 60} -360`, '#6ABE56', 7) + disc(s * 62, -364, 10, '#FFE07A'))
    .join('');

/** It had only wanted to ask the way. */
function ufofield(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Chooses between two stories: it lands and somebody steps out, or it takes the prey away. The
  // bare word "land" does not count, but "lands", "landed" and "landing" do, and so does a wave, a
  // hello or a little alien.
  const lands =
    /\bland(?:s|ed|ing)\b/.test(told) ||
    /\bwav(?:es?|ing)\b|\bhello\b|\bgreen (?:man|men|alien)|\b(?:little|small|cute) alien/.test(told);
  // The first row that fits wins, so "a farmer and his cow" gives the cow. The last row fits
  // whatever has at least one character, and the exclamation mark relies on that: the told text
  // must not be empty, and the catch-all row must stay last.
  const prey = PREY.find(([word]) => word.test(told))!;
  // The window opens before 0, so a fifth of it has passed at t = 0 and the saucer is already
  // under way in the first picture.
  const comes = done(t, -0.06, 0.24);
  // The beam is a rise multiplied by a fall. When something is taken it is full from 0.34 to 0.82,
  // and the lift from 0.38 to 0.82 lies inside that, so nothing floats up without light. When it
  // lands, the beam is out again by 0.6 and up stays 0.
  const [beam, up] = lands
    ? [done(t, 0.2, 0.3) * (1 - done(t, 0.5, 0.6)), 0]
    : [done(t, 0.26, 0.34) * (1 - done(t, 0.82, 0.87)), done(t, 0.38, 0.82)];
  // The saucer is down at 0.5 before the first step at 0.54, and the greeting starts at 0.7, just
  // before the walk ends. Keep that order if the windows are moved, or somebody climbs out in
  // mid-air.
  const [down, steps, glad] = lands ? [done(t, 0.2, 0.5), done(t, 0.54, 0.72), done(t, 0.7, 0.8)] : [0, 0, 0];
  // This window ends after 1, so the saucer is still flying when the film stops.
  const away = lands ? 0 : done(t, 0.9, 1.06);
  // Beam, prey, legs and visitor take their positions from this one point, so they follow the
  // saucer by themselves. Landed, y is -230 + 360 = 130. The hovering sway is multiplied by 1 -
  // down, which brings it to rest on touchdown.
  const at = {
    x: mix(-900, 0, comes) + 1300 * away,
    y: mix(-330, -230, comes) + 360 * down - 500 * away + 9 * sway(time, 2) * (1 - down),
  };
  // The level shared by the foot of the beam, the prey with its shadow, and the visitor's last
  // step.
  const ground = 372;
  // The prey is painted after the beam and before the saucer, so it vanishes behind the hull, and
  // at up = 1 it is left out altogether. By then a cow of 250 has shrunk towards 35 percent, about
  // 88. The rings in the beam climb five whole rounds while time goes from 0 to 1, so a loop
  // closes without a jump.
  const scene =
    sky(['#060A24', '#16224E', '#3A4A7A'], -450, 250) +
    starlight(130, 120, { time }) +
    disc(-470, -290, 54, '#F4F0D8') +
    hills(200, '#1E2E50', 3) +
    place(
      rect(-90, -130, 180, 140, '#8E3A34') +
        fill('M-110 -124L-60 -190H60L110 -124Z', '#4A2230') +
        rect(-30, -80, 60, 90, '#F0E0C8', 3) +
        line('M-30 -80L30 10M30 -80L-30 10', '#8E3A34', 7) +
        rect(-12, -164, 24, 26, '#FFD890'),
      { x: 470, y: 262, scale: 1.1 },
    ) +
    hills(270, '#1A3440', 1) +
    times(20, i => rect(-1000 + i * 104, 268, 13, 66, '#5A4A44', 3)) +
    rect(-1300, 284, 2600, 8, '#5A4A44') +
    rect(-1300, 330, 2600, 1200, '#16303A') +
    (beam > 0
      ? fill(`M${at.x - 100} ${at.y + 50}H${at.x + 100}L${at.x + 230} ${ground + 10}H${at.x - 230}Z`, '#F0FFB0', {
          opacity: 0.42 * beam,
        }) +
        disc(at.x, ground + 8, 230, '#F8FFC8', 30, { opacity: 0.6 * beam }) +
        times(6, i =>
          disc(
            at.x,
            mix(ground, at.y + 60, (time * 5 + i / 6) % 1),
            mix(220, 100, (time * 5 + i / 6) % 1),
            'none',
            15,
            { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.5 * beam },
          ),
        )
      : '') +
    (lands
      ? ''
      : (up < 0.05 ? disc(0, ground + 2, 100, '#060A14', 12, { opacity: 0.4 }) : '') +
        (up < 1
          ? stage.player('prey', {
              x: 10 * Math.sin(t * 30) * up,
              y: mix(ground, at.y + 150, up),
              high: prey[2] * mix(1, 0.35, up ** 2),
              look: 'stands',
              turn: -26 * up * Math.sin(t * 16 + 1),
            })
          : '')) +
    place(saucer(time, Math.max(beam, down)), {
      ...at,
      turn: (1 - comes) * 11 + away * -14 + 2 * sway(time, 2) * (1 - down),
      scale: mix(1, 0.5, away),
    }) +
    (lands
      ? [-1, 1]
          .map(s => line(`M${at.x + s * 170} ${at.y + 54}L${at.x + s * 230} ${at.y + 54 + 110 * down}`, '#39445E', 17))
          .join('') +
        (steps > 0
          ? shine(at.x, at.y + 90, 260, '#F4FFC0', 0.7 * steps) +
            place(martian(sway(time, 6), glad), {
              x: at.x + 40 * steps,
              y: mix(at.y + 130, ground + 40, steps),
              scale: mix(0.4, 0.9, steps),
            })
          : '')
      : '') +
    grass(446, 120, 76, '#0A1E26', time);
  return seen(scene, fits(stage, 480) * mix(1, 1.08, done(t, 0.3, 0.9)), 0, 20) + edges(0.5);
}

/** From here on, everything falls in one direction. */
function blackhole(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const hasShip = /\b(?:space ?ship|ship|starship|rocket|spacecraft|probe|shuttle)\b/.test(told);
  const hasAstronaut = /\bastronaut\b/.test(told);
  // A world falls in only if neither ship nor astronaut is told of. Further down the astronaut is
  // preferred to the ship, so "an astronaut leaves the spaceship" shows the astronaut, and "a
  // rocket near a planet" shows the rocket.
  const hasWorld = /\b(?:planet|earth|world|moon|mars|sun|star)\b/.test(told) && !hasShip && !hasAstronaut;
  // With nobody named, fall stays 0, the falling shape becomes an empty string and the hole is
  // shown by itself.
  const fall = hasShip || hasWorld || hasAstronaut ? done(t, 0.02, 0.92) : 0;
  // The angle grows by 8.4 radians, about one and a third turns, slowly at first because of the
  // power. It ends at 11, where the cosine is almost 0 and the sine almost -1. With r = 60 that is
  // a point near (0, -24) on the far side, so the last of the fall is hidden by the black disc.
  // Other numbers here could leave the thing in front of the hole at the end.
  const a = 2.6 + 8.4 * fall ** 1.7;
  const r = mix(640, 60, fall ** 1.4);
  // The factor 0.4 flattens the circle into an orbit seen at a slant. At the start, with r = 640
  // and a = 2.6, this is about (-548, 132).
  const at: Spot = [r * Math.cos(a), r * 0.4 * Math.sin(a)];
  // A negative sine means above the middle on the screen, which counts as the far half of the
  // orbit.
  const isBehind = Math.sin(a) < 0;
  // Gives one half of the glowing disc, made of thirty arcs: the lower half for near and the upper
  // for far. They are separate so that the hole can be painted between them.
  const swirl = (isNear: boolean) =>
    times(30, i => {
      const own = i / 30;
      // The smallest arc starts at 215, outside the black disc of 190.
      const rad = mix(215, 560, own);
      const d = isNear
        ? `M${-rad} 0A${rad} ${rad * 0.23} 0 0 0 ${rad} 0`
        : `M${-rad} 0A${rad} ${rad * 0.23} 0 0 1 ${rad} 0`;
      // The offset must be a whole number of dash periods for the loop to close. For i = 1 the
      // dashes are 97 + 21 = 118 long, and the last bracket gives 68 + 37 + 13 = 118 as well. That
      // is shifted 6 times, or 708, as time goes from 0 to 1. Change the dash lengths and that
      // bracket together. The rounding keeps the count whole, from 6 for the inner arcs down to 2
      // for the outer.
      return line(d, ['#FFFBE8', '#FFE09A', '#FFB04A', '#F0702E', '#A8382A'][Math.min(4, Math.floor(own * 5))]!, 13, {
        opacity: 0.9 - 0.6 * own,
        strokeDasharray: `${60 + ((i * 37) % 130)} ${8 + ((i * 13) % 22)}`,
        strokeDashoffset: -time * Math.round(mix(6, 2, own)) * (68 + ((i * 37) % 130) + ((i * 13) % 22)),
      });
    });
  const size = mix(1, 0.04, fall ** 1.6);
  // The fourth power saves the stretching for the end: halfway through the fall it is only about
  // 1.16, while size has already dropped to about 0.68.
  const stretch = 1 + 2.6 * fall ** 4;
  const thing = hasWorld
    ? place(globeOf(told, time), { scale: 0.9 })
    : hasAstronaut
      ? disc(0, -34, 26, '#F4F6FA') +
        fill('M-24 -10H24L18 50H-18Z', '#F4F6FA') +
        line('M-20 0L-54 -20M20 0L54 -20M-10 50L-24 90M10 50L24 90', '#F4F6FA', 15) +
        disc(4, -34, 16, '#E8A84A')
      : fill('M-90 -26H10L90 0L10 26H-90Z', '#C8D2DE') +
        fill('M-90 4H76L10 26H-90Z', '#7E8A9C') +
        fill('M-90 -26L-120 -64H-60L-30 -26Z', '#E0703A') +
        shine(-100, 0, 70, '#8AE0FF', 0.9);
  // The scale comes last in the transform and so acts first, on the shape's own axes. That
  // stretches the thing along its own length before it is turned to follow the orbit.
  const falls =
    fall > 0
      ? `<g transform="translate(${at[0].toFixed(1)} ${at[1].toFixed(1)}) rotate(${((a * 180) / Math.PI + 90).toFixed(1)}) scale(${(size * stretch).toFixed(3)} ${size.toFixed(3)})">${thing}</g>`
      : '';
  // The halos are painted before the black disc and fade outwards, from opacity 0.85 at radius 196
  // to 0.21 at the ninth. The thin bright ring comes last, or the disc would cover its inner edge.
  const hole =
    // What is behind it is seen above it, as its light is bent.
    times(9, i =>
      disc(0, 0, 196 + i * 9, 'none', undefined, {
        stroke: ['#FFFBE8', '#FFE09A', '#FFB04A', '#F0702E'][Math.min(3, Math.floor(i / 2.2))]!,
        strokeWidth: 11,
        opacity: 0.85 - i * 0.085,
      }),
    ) +
    disc(0, 0, 190, '#000004') +
    disc(0, 0, 192, 'none', undefined, { stroke: '#FFF8E0', strokeWidth: 5 });
  // The order here makes the depth: far half, hole, near half. The falling thing is put in exactly
  // one of two places, before the hole or after the near half, depending on isBehind.
  const scene =
    sky(['#040416', '#0C0A2A', '#1A0E34']) +
    starlight(190, 460, { time }) +
    shine(0, 0, 820, '#F0803A', 0.5) +
    place(swirl(false) + (isBehind ? falls : '') + hole + swirl(true) + (isBehind ? '' : falls), {
      turn: -13,
      scale: 1.04,
    }) +
    many(50, 8, ({ between, next }) => {
      // The fraction runs round twice per film. A speck starts at the rim with opacity 0, so its
      // jump from the middle back to the outside is not noticed.
      const own = (next() + time * 2) % 1;
      const b = between(0, 6.283) + own * 5;
      const far = 760 * (1 - own);
      return disc(far * Math.cos(b), far * 0.42 * Math.sin(b), 5 * (1 - own) + 1, '#FFE8C0', undefined, {
        opacity: own,
      });
    });
  // A loop holds the zoom factor at 1.02, because a camera that kept moving would snap back at the
  // start of the next round.
  return seen(scene, fits(stage, 600) * mix(0.94, 1.14, stage.isLoop ? 0.4 : time), 0, 0) + edges(0.5);
}

/** Of light, and still the way she was. */
function hologram(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Asks who the hologram is of, with room for one word in between, as in "of her old father". If
  // nothing fits, a woman is drawn.
  const isMan =
    /\b(?:of (?:a|his|her|the) (?:\w+ )?(?:man|father|dad|husband|son|king|grandfather|brother|boy))\b|\bhologram man\b/.test(
      told,
    );
  // The hologram's own subject is cut out before looking for a spectator. "A girl watches a
  // hologram of her mother" still has the girl left, while "a hologram of her mother" has nobody,
  // and then no back is drawn in front.
  const onlooker =
    /\b(?:he|she|girl|boy|woman|man|daughter|son|father|mother|child|somebody|someone|detective|captain)\b/.test(
      told.replace(/\bhologram (?:of )?(?:an?|his|her|the)? ?(?:\w+ )?\w+/, ''),
    );
  // Dark at first, then a stutter, then steady. During the stutter an odd count gives 0.75 and an
  // even one 0.15: t = 0.15 gives 19 and is bright, t = 0.16 gives 20 and is dim.
  const on = t < 0.12 ? 0 : t < 0.24 ? (Math.floor(t * 130) % 2 ? 0.75 : 0.15) : 1;
  const ends = /\b(?:disappear\w*|vanish\w*|goodbye|farewell|fades?|gone|turns? off|flickers? out)\b/.test(told)
    ? done(t, 0.84, 0.97)
    : 0;
  // Three short faults of 0.026 each, which halve the light and push the figure 16 to the side.
  const glitch = [0.4, 0.66, 0.8].some(at => Math.abs(t - at) < 0.013) ? 1 : 0;
  // One brightness for figure, beam, glow, motes and lamp, so that they flicker and go out
  // together. Being a product, it is 0 as soon as the lamp is off or the ending is complete.
  const lit = on * (1 - ends) * (glitch ? 0.5 : 0.92 + 0.08 * sway(time, 7));
  const smiles = done(t, 0.44, 0.6);
  const waves = done(t, 0.54, 0.66);
  const blue = { skin: '#9AE8FF', hair: '#3A9ADA', coat: '#5AC0F0', isLong: !isMan, isMan };
  // The swing of the hand is multiplied by waves, so the arm hangs still until it begins to rise.
  const body =
    fill('M-230 620Q-220 350 -170 296Q-90 250 -58 214H58Q90 250 170 296Q220 350 230 620Q0 690 -230 620Z', blue.coat) +
    line('M-170 300Q-150 420 -156 600M170 300Q150 420 156 600', '#2E7ABA', 9, { opacity: 0.6 }) +
    visage(blue, { gaze: [0, 0.3], smile: smiles * 0.9, iris: '#1E6AB0', brow: -0.4, lids: 0.9 }) +
    place(
      line('M0 230Q20 130 0 60', blue.coat, 64) +
        rect(-34, -34, 68, 82, blue.skin, 26) +
        times(4, i => line(`M${-24 + i * 16} -20L${-34 + i * 22} -76`, blue.skin, 15)) +
        line('M30 10L56 -20', blue.skin, 15),
      { x: 216, y: mix(560, 160, waves), turn: 14 + 13 * waves * sway(time, 4) },
    );
  // The dark stripes lie in the same group as the figure and fade with it. There are 34 of them,
  // 20 apart, which makes the 680 they wrap at, and 260 per film is 13 whole gaps, so neither the
  // wrap nor the loop shows. The spectator is painted last, in front of the lamp.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#0C1222') +
    times(8, i => rect(-1260 + i * 330, -1300, 300, 2600, '#111A2E', 10)) +
    times(
      3,
      i =>
        rect(-760 + i * 60, -330 + i * 190, 250, 12, '#1E2A44', 4) +
        times(5, j =>
          rect(
            -740 + i * 60 + j * 44,
            -400 + i * 190 + (j % 2) * 14,
            30,
            70 - (j % 2) * 14,
            ['#2A3A5C', '#34284A', '#1E3A4A'][(i + j) % 3]!,
            3,
          ),
        ),
    ) +
    shine(0, 40, 760, '#3AA8E8', 0.5 * lit) +
    rect(-1300, 330, 2600, 1300, '#0A0F1C') +
    // The lamp that she comes from.
    fill(`M-90 366H90L${250} -420H${-250}Z`, '#5AC8F8', { opacity: 0.16 * lit }) +
    `<g opacity="${(0.8 * lit).toFixed(2)}">${place(body, { x: 16 * glitch, y: -90 + 5 * sway(time, 1), scale: 0.64 })}${times(34, i => rect(-230, -330 + ((i * 20 + time * 260) % 680), 460, 4, '#0C2A4A', 0, { opacity: 0.42 }))}</g>` +
    many(20, 5, ({ between, next }) =>
      disc(between(-200, 200), 350 - 660 * ((next() + time * 2) % 1), between(2, 5), '#CFF4FF', undefined, {
        opacity: 0.8 * lit,
      }),
    ) +
    disc(0, 388, 190, '#05080F', 26) +
    disc(0, 376, 170, '#39465E', 30) +
    disc(0, 366, 130, '#1A2236', 21) +
    disc(0, 364, 104, '#AEF0FF', 15, { opacity: 0.3 + 0.7 * lit }) +
    (onlooker
      ? shine(-330, 160, 260, '#5AC8F8', 0.24 * lit) +
        place(backOf(oneIn(told.replace(/\bhologram of (?:an?|his|her|the) (?:\w+ )?\w+/, '')), 6 * smiles, true), {
          x: -350,
          y: 520,
          scale: 1.12,
        })
      : '');
  return seen(scene, fits(stage, 480) * mix(1, 1.14, stage.isLoop ? 0 : time), 0, -20) + edges(0.6);
}

/** The street lamps go out one after the other, and not because it is morning. */
function citygiant(time: number, stage: Stage) {
  const { told } = stage;
  const isDay = /\b(?:day|morning|noon|sunny)\b/.test(told);
  // Must stay even: step swings through one full left and right in two steps, so an odd number
  // would end the loop on the wrong foot.
  const steps = 4;
  const phase = time * steps;
  const step = Math.sin(phase * Math.PI);
  // Jumps to 1 as each step begins and is gone after about 0.22 of it; at phase 1.1 it is 0.55.
  // The dust, the cars and the shaking picture all take their jolt from it.
  const thud = Math.max(0, 1 - (phase % 1) * 4.5);
  // The window reaches past both ends, so the giant is already walking in the first picture and
  // has not arrived in the last. A loop keeps him at one distance, where he steps on the spot.
  const far = stage.isLoop ? 0.6 : done(time, -0.3, 1.15);
  const size = mix(0.62, 0.94, far);
  const lamps = /\bred (?:eyes|lights)|\bevil|\bangry|\battack/.test(told) ? '#FF6A4A' : '#7FF0FF';
  // Here x is the left edge and high is measured up from 400. Windows stand in four columns and
  // nine rows, and the remainder test leaves one column blank, which shifts with i: the first for
  // i = 0, the second for i = 1.
  const tower = (x: number, high: number, i: number, isNear: boolean) =>
    rect(x, 400 - high, 170, high + 900, isDay ? (isNear ? '#5E6E86' : '#8E9EB4') : isNear ? '#10142A' : '#1E2648') +
    times(36, j =>
      (i * 7 + j * 5) % 4
        ? rect(
            x + 16 + (j % 4) * 36,
            424 - high + Math.floor(j / 4) * 56,
            22,
            32,
            isDay ? '#CFE0EC' : (i + j) % 3 ? '#FFCF7A' : '#8AC8F0',
            2,
            { opacity: isNear ? 0.95 : 0.7 },
          )
        : '',
    );
  // The giant is painted after the far towers and before the near ones and the road, and that
  // alone puts him between the houses.
  const scene =
    sky(isDay ? ['#5E96C0', '#B4D0E0', '#F0E8D8'] : ['#080B22', '#1C2450', '#54487E'], -450, 300) +
    (isDay ? '' : shine(0, 100, 760, '#8A6AC0', 0.4)) +
    times(9, i => tower(-830 + i * 186, 330 + ((i * 131) % 230), i, false)) +
    (isDay
      ? ''
      : [-1, 1]
          .map(s =>
            place(fill('M-16 0L-130 -1000H130L16 0Z', '#FFF8D8', { opacity: 0.14 }), {
              x: s * 420,
              y: 330,
              turn: s * -16 + 13 * sway(time, 1, s * 0.2),
            }),
          )
          .join('')) +
    place(
      robot({
        step,
        lamps,
        eyes: [1, 1],
        isWhole: true,
        arm: [12 + 12 * step, -16],
        other: [12 - 12 * step, -16],
        hasFlowers: false,
        isRusty: /\b(?:old|rust\w*)\b/.test(told),
        tip: 2 * step,
        gaze: [0.5 * sway(time, 1), 0.4],
      }),
      { x: 14 * step, y: mix(400, 470, far), scale: size * 0.92 },
    ) +
    shine(0, 430, 500, isDay ? '#C8B8A0' : '#8A8AB0', 0.5 * thud) +
    [-1, 1]
      .map(
        s =>
          tower(s > 0 ? 380 : -550, 480 - (s > 0 ? 60 : 0), s + 3, true) + tower(s > 0 ? 600 : -770, 640, s + 6, true),
      )
      .join('') +
    rect(-1300, 396, 2600, 900, isDay ? '#6E7482' : '#181C30') +
    // Whoever has a car has turned round by now.
    times(7, i => {
      // Cars set out 90 from the middle and drive outwards, odd ones to the right and even ones to
      // the left, where flip turns them round. Two whole rounds per film let the loop close.
      const own = (time * 2 + i / 7) % 1;
      const s = i % 2 ? 1 : -1;
      return place(
        rect(-40, -24, 80, 19, ['#C8504A', '#4A8AB0', '#E0B04A', '#E8E4E0'][i % 4]!, 7) +
          fill('M-24 -24L-12 -42H16L28 -24Z', '#22283A') +
          disc(-22, -5, 8, '#0A0C14') +
          disc(24, -5, 8, '#0A0C14') +
          shine(46, -14, 70, '#FFF0B0', isDay ? 0 : 0.8),
        {
          x: s * (90 + 900 * own),
          y: 424 + (i % 3) * 13 - 12 * thud,
          flip: s < 0,
          turn: 4 * thud * (i % 2 ? 1 : -1),
          scale: 1.1,
        },
      );
    }) +
    place(
      rect(-70, -16, 110, 32, '#2A3044', 14) +
        line('M40 -4L120 -12', '#2A3044', 9) +
        rect(-110 * Math.abs(Math.cos(time * 190)), -32, 220 * Math.abs(Math.cos(time * 190)), 5, '#8A94A8') +
        disc(-56, 2, 9, '#8AD8F0') +
        disc(120, -12, 9, '#FF5A4A', 9, { opacity: sway(time, 6) > 0 ? 1 : 0.2 }),
      { x: mix(420, -420, stage.isLoop ? 0.5 + 0.5 * sway(time) : time), y: -270 + 20 * sway(time, 2), scale: 0.9 },
    );
  // The shake is laid around the finished picture and fades with thud. The border is added outside
  // of it and so stays still.
  return (
    place(seen(scene, 1.03), { x: 5 * thud * Math.sin(time * 260), y: 11 * thud * Math.cos(time * 300) }) + edges(0.5)
  );
}

/**
 * hasShip in the black hole scene knows these words too, so one of them is enough to get a ship
 * drawn. A new word belongs in both places.
 */
const SHIPS = 'spaceship ship starship spacecraft rocket shuttle probe';

/**
 * The player is asked for under the name "prey" with the look "stands", and ufofield calls for it
 * by exactly those two names. Both sides search the same list in the same way, so the height used
 * in the drawing belongs to the creature that was asked for.
 */
export const visitors = {
  ufofield: {
    tells: [
      /\b(?:ufo|flying saucer|saucer|aliens?|alien ship|alien spaceship)\b/,
      /\b(?:beam\w*|abduct\w*|takes?|taking|steals?|stealing|kidnap\w*|land(?:s|ed|ing)|lift\w*|suck\w*|wav(?:es?|ing)|catch\w*|cows?|farm\w*|field|cornfield)\b/,
    ],
    unless:
      /\b(?:city|pancakes?|diner|trucks?|park(?:s|ing)|planet|astronaut|fight\w*|war|attack\w*|egg|pod|hand|moon|mars|water|ocean|sea|kitchen|bedroom|school|lab|queen|baby|crash\w*|invasion|dances?)\b/,
    shows:
      'ufo flying saucer alien ship spaceship cow sheep pig horse cat kitten dog puppy car tractor farmer man boy guy girl woman beam light abduct take steal kidnap land lift suck pull up wave hello say catch fly away farm field cornfield corn barn meadow night star little small green funny cute come out open from above go grass fence sky hover appear',
    players: told => {
      const [, who] = PREY.find(([word]) => word.test(told))!;
      return { prey: { told: who, size: 0.5, looks: { stands: {} } } } satisfies Readonly<Record<string, Player>>;
    },
    draw: ufofield,
  },
  blackhole: {
    tells: [/\bblack ?holes?\b/],
    unless: /\b(?:man|woman|girl|boy|robot|cat|dog|kitchen|street|room|city|fight\w*)\b/,
    shows: `${SHIPS} black hole blackhole swallow eat suck pull fall enter fly into near towards toward close planet earth world moon mars sun star astronaut space galaxy light ring glow rotate spin turn disappear vanish swirl around orbit bend gravity slow universe everything`,
    draw: blackhole,
  },
  hologram: {
    tells: [/\bholo(?:gram|graphic|grams)\b/],
    unless:
      /\b(?:city|street|map|planet|dragon|cat|dog|fight\w*|two|dances?|taxi|neon|billboard|advert\w*|concert|whale|fish)\b/,
    shows: `${WORN} hologram holographic woman man girl boy mother father daughter son wife husband king queen grandmother grandfather brother sister friend princess dead appear flicker glow say goodbye farewell wave smile speak message room dark night table blue light disappear vanish fade turn off on look watch in front old lab spaceship last touch`,
    draw: hologram,
  },
  citygiant: {
    tells: [
      /\b(?:robot|mech|mecha)\b/,
      /\b(?:giant|huge|big|enormous|massive|colossal|gigantic)\b/,
      /\b(?:city|street|streets|downtown|skyscrapers|tokyo|new york|town)\b/,
    ],
    unless:
      /\b(?:fight\w*|vs|versus|battle|monster|kaiju|girl|boy|cat|kitten|dog|protect\w*|saves?|shield\w*|two|hand over|missile\w*|small|builds?|builder|sleeps?|football|inside|plays?|holds?|carr\w*|dance\w*|dragon|godzilla)\b/,
    shows:
      'robot mech mecha giant huge big enormous massive colossal gigantic old rusty walk stomp march step go come stride attack destroy through over between city street downtown skyscraper tokyo york town building night day people run flee car shake tremble ground earthquake searchlight helicopter eye red glow evil angry slow foot metal',
    draw: citygiant,
  },
} satisfies Record<string, Tableau>;
