/*
 * Makes two shots of somebody small before something vast: people under the stars, and a submarine
 * in the deep sea. Both turn the scene into a frame, choose a variant, build one string of SVG
 * from back to front and hand it to framedAs, which adds the slow push of the camera and the glow.
 * The sky chooses its variant by words in the told text, the sea by whether the scene has somebody
 * in its to list. Motion comes from now, and the turns of the story from the scene's from, so a
 * moment can be drawn without the one before it.
 */
import { beam, stop } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { world } from '../sky/space';
import { type Frame, flare, framedAs, frameOf, haze, standing, tallAs } from './frame';

/** Small, under all of that. */
export function stargazing(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const isMoon = /\b(?:on|from) the moon\b/i.test(told);
  // Whoever is on the moon sees the Earth even if the text doesn't name it. Without the Earth, a
  // shooting star takes its place further down.
  const hasEarth = isMoon || /\b(?:at|to|sees?|watch\w*|of) (?:the )?(?:planet )?earth\b/i.test(told);
  const waves = /\bwav(?:e|es|ing)\b/i.test(told) ? from(0.3, 0.42) : 0;
  const foot = high * (isTall ? 0.72 : 0.8);
  const all = by.slice(0, 3);
  const tall = high * (isTall ? 0.84 : 1);
  const spread = Math.min(wide * 0.5, tall * 0.5);
  const [ex, ey, r] = [wide * 0.34, -high * (isTall ? 0.46 : 0.4), Math.min(wide, high) * (isTall ? 0.5 : 0.52)];
  // The tallest gets the full height and the others their share of it, but not less than 0.42, so
  // that a very small one can still be seen. Somebody half as high as the tallest is drawn at 0.5.
  // With nobody in the list this is -Infinity, but then nothing reads it.
  const largest = Math.max(...all.map(one => one.high));
  const people = all.map((one, i) => {
    const x = -wide * (all.length > 1 ? 0.3 : 0.36) + i * spread;
    const size = tall * Math.max(0.42, one.high / largest);
    const shake = 17 * Math.sin(now * 9);
    if (!one.isPerson) return one.draw({ x, y: foot, scale: tallAs(one, size * 0.8, wide * 0.7) });
    // The hand goes up with waves, from 0.7 to 1.12 of the figure's size above the feet, while
    // shake moves it 17 to either side. On the moon there is no air, hence no wind.
    return standing(one, size, {
      x,
      y: foot,
      hands: waves > 0.2 ? [[x + size * 0.26 + shake, foot - size * mix(0.7, 1.12, waves)], undefined] : undefined,
      pose: {
        gaze: 0.8,
        nod: -15,
        face: waves > 0.4 ? 'glad' : /\b(?:lonely|sad|alone|last)\b/i.test(told) ? 'worry' : 'tender',
        wind: isMoon ? 0 : 0.14,
        wave: now * 0.6,
      },
    }).drawing;
  });
  // The band's colour fades to nothing at its upper and lower rim, so the ellipse shows no edge.
  // It is drawn level around 0, 0 and then tilted as one piece, with its stars.
  const band = place(
    `<ellipse rx="${(wide * 1.5).toFixed(0)}" ry="${(high * 0.2).toFixed(0)}" fill="${beam([stop(0, '#8A6AE0', 0), stop(0.5, '#A88AF0', 0.42), stop(1, '#6AB0F0', 0)], 0, -high * 0.2, 0, high * 0.2)}"/>` +
      many(130, 7, ({ between }) =>
        disc(between(-1.3, 1.3) * wide, between(-0.13, 0.13) * high, between(2, 6), '#FFFFFF', undefined, {
          opacity: between(0.4, 1),
        }),
      ),
    { y: -high * 0.34, turn: -32 },
  );
  // Over the whole shot the star crosses twice and begins a third time. Its opacity is a half sine
  // that is 0 at both ends of the way, so the jump back to the start can't be seen.
  const shot = (time * 2.2) % 1;
  const land = isMoon ? ['#A9AFC8', '#5E6484'] : ['#2A4A6E', '#12203E'];
  // The Earth and the star come before the hills and the ground, which cover whatever hangs too
  // low. The people come last and stand in front of it all.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(isMoon ? ['#04051A', '#141A44', '#2A3670'] : ['#070B2A', '#1A2A6A', '#5A6AB0'], 0, -high, 0, foot),
    ) +
    starlight(190, foot - 60, { time, top: -high, wide }) +
    band +
    (hasEarth ? shine(ex, ey, r * 1.7, '#5AA8F0', 0.5) + place(world(r, 'earth', now), { x: ex, y: ey }) : '') +
    (hasEarth
      ? ''
      : line(`M${mix(-wide * 0.2, wide * 0.9, shot)} ${mix(-high * 0.9, -high * 0.4, shot)}l-150 -68`, '#FFFFFF', 7, {
          opacity: Math.sin(Math.PI * shot),
        })) +
    (isMoon
      ? ''
      : fill(
          `M${-wide * 1.3} ${foot}V${foot - 130}Q${-wide * 0.6} ${foot - 250} 0 ${foot - 110}T${wide * 1.3} ${foot - 150}V${foot + 20}Z`,
          '#1E3258',
        ) + haze(0, foot - 90, wide * 1.2, 60, '#8AA0E0', 0.35)) +
    fill(
      `M${-wide * 1.3} ${foot + 10}Q${-wide * 0.4} ${foot - 46} ${wide * 0.2} ${foot + 16}T${wide * 1.3} ${foot + 40}V${high * 1.4}H${-wide * 1.3}Z`,
      beam(land, 0, foot, 0, high * 1.1),
    ) +
    (isMoon
      ? many(11, 5, ({ between }) =>
          place(disc(0, 0, 74, '#6C7290', 17) + disc(0, 5, 62, '#8C92AE', 12), {
            x: between(-1, 1) * wide,
            y: between(foot + 50, high),
            scale: between(0.5, 1.3),
          }),
        )
      : times(26, i =>
          line(
            `M${-wide * 1.1 + i * wide * 0.09} ${foot + 44}q6 -30 ${16 + 6 * Math.sin(now * 2 + i)} -${44 + (i % 3) * 16}`,
            '#12203E',
            8,
          ),
        )) +
    people.join('');
  return framedAs(frame, drawing, {
    push: 0.1,
    at: [0, -high * 0.1],
    glow: hasEarth ? flare(ex, ey, r * 1.4, '#8AC8FF', 0.22) : '',
  });
}

/** One light in all that dark; and then another one looks back. */
/** What lies down there, in the light of a lamp. */
function seabed(found: Player, { wide, high, now }: Frame, x: number, lit: number) {
  const floor = high * 0.74;
  // The smaller of the two scales wins, so that what was found fits both ways. With high 800 and
  // wide 500, something 400 tall and 900 wide could grow 1.6 times by its height, but its width
  // allows only 0.58.
  const scale = Math.min((high * 0.8) / found.tall, (wide * 1.05) / found.wide);
  return (
    fill(
      `M${-wide * 1.3} ${floor}Q${-wide * 0.4} ${floor - 70} ${wide * 0.2} ${floor - 10}T${wide * 1.3} ${floor - 40}V${high * 1.4}H${-wide * 1.3}Z`,
      '#2A5A6E',
    ) +
    disc(x, floor + 30, wide * 0.62, '#E8D69A', high * 0.1, { opacity: 0.25 + 0.4 * lit }) +
    times(7, i =>
      line(
        `M${-wide + i * wide * 0.33} ${floor + 40}q${24 * Math.sin(now * 1.4 + i)} -90 0 -${150 + (i % 3) * 50}`,
        '#2E8A6A',
        17,
      ),
    ) +
    found.draw({ x, y: floor + 40, scale, flip: true, isAloft: true })
  );
}

/** Yellow, with three windows and a lamp: 0, 0 is its middle, and it is 400 long. */
export const submarine =
  fill('M-190 -20Q-180 -86 -60 -90H70Q180 -84 196 -10Q180 66 70 72H-60Q-180 70 -190 -20Z', '#F2C23A') +
  fill('M-186 10Q-100 40 60 34T194 4Q176 66 70 72H-60Q-176 68 -186 10Z', '#C8902A') +
  rect(-50, -146, 92, 62, '#F2C23A', 12) +
  line('M10 -146V-192H44', '#C8902A', 13) +
  [-90, -6, 78].map(px => disc(px, -16, 32, '#C8902A') + disc(px, -16, 24, '#FFF0B0')).join('') +
  place(fill('M-8 -46Q20 -30 0 0Q20 30 -8 46Z', '#C8902A'), { x: -206, y: 0 }) +
  disc(196, -6, 17, '#FFFBE0');

export function abyss(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  const [goes, opens] = [from(0, 0.44), from(0.5, 0.62)];
  // The lid falls to a tenth for 0.18 seconds around second 3.9. This counts seconds and not
  // shares of the shot, so a shot that ends sooner has no blink.
  const blink = opens * (Math.abs(now - 3.9) < 0.09 ? 0.1 : 1);
  const r = Math.min(wide, high) * (isTall ? 0.56 : 0.62);
  const [found] = scene.to;
  // What was found lies low and the submarine hangs above it; the eye is higher up and the
  // submarine starts below. The lamp's ray thus points down in the one case and up in the other.
  const [ex, ey] = [wide * (isTall ? 0.2 : 0.34), found ? high * 0.46 : -high * (isTall ? 0.26 : 0.1)];
  const [x, y] = [
    mix(-wide * 0.9, -wide * (isTall ? 0.4 : 0.5), goes),
    high * (found ? -0.3 : isTall ? 0.42 : 0.4) + 12 * Math.sin(now * 1.5),
  ];
  const size = isTall ? 1.15 : 0.95;
  // In radians, from the submarine's middle; place wants degrees, so it is converted below. With
  // wide and high both 1000, in a frame that isn't tall, the ray settles near -31 degrees, which
  // is upwards because y grows downwards.
  const ray = Math.atan2(ey - y, ex - x);
  // What one took for the wall of the sea.
  const eye = found
    ? ''
    : fill(
        `M${ex - r * 1.9} ${high * 1.3}Q${ex - r * 1.9} ${ey - r * 1.2} ${ex} ${ey - r * 1.5}Q${wide * 1.2} ${ey - r * 1.7} ${wide * 1.4} ${ey}V${high * 1.3}Z`,
        '#123A4E',
        { opacity: 0.35 + 0.5 * opens },
      ) +
      many(16, 9, ({ between }) =>
        disc(ex + between(-1.4, 1.6) * r, ey + between(-1, 1.8) * r, between(14, 46), '#1E5264', undefined, {
          opacity: 0.25 + 0.4 * opens,
        }),
      ) +
      place(
        `<clipPath id="lid"><ellipse rx="${(r * 0.98).toFixed(0)}" ry="${Math.max(opens > 0 ? 3 : 0, r * 0.72 * blink).toFixed(0)}"/></clipPath><ellipse rx="${(r * 1.08).toFixed(0)}" ry="${(opens > 0 ? Math.max(9, r * 0.82 * Math.max(blink, 0.06)) : 0).toFixed(0)}" fill="#0A2430"/><g clip-path="url(#lid)">${
          disc(0, 0, r, '#FFD24A') +
          times(18, i => place(line(`M0 ${-r * 0.3}V${-r * 0.92}`, '#E08A2E', 13), { turn: i * 20 })) +
          disc(0, 0, r * 0.62, '#F2A83A', undefined, { opacity: 0.7 }) +
          `<ellipse cx="${(-r * 0.14 * opens).toFixed(0)}" cy="${(r * 0.06).toFixed(0)}" rx="${(r * 0.15).toFixed(0)}" ry="${(r * 0.58).toFixed(0)}" fill="#0A0A18"/>` +
          disc(-r * 0.3, -r * 0.28, r * 0.11, '#FFFFFF')
        }</g>`,
        { x: ex, y: ey },
      );
  // The specks rise 40 units a second and come in again from below. The remainder keeps the sign
  // of its left side, so 20 * high is added to hold that side above 0; with high 500 this lasts
  // for 250 seconds.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#0E3A5E', '#08203E', '#040C1E'], 0, -high, 0, high)) +
    many(30, 5, ({ between }) =>
      disc(
        between(-1, 1) * wide,
        ((between(0, 2) * high - now * 40 + 20 * high) % (2 * high)) - high,
        between(2, 6),
        '#8AC8E0',
        undefined,
        { opacity: 0.5 },
      ),
    ) +
    place(fill('M0 -16L1500 -230V230L0 16Z', beam([stop(0, '#FFF4C0', 0.6), stop(1, '#FFF4C0', 0)], 0, 0, 1300, 0)), {
      x: x + 196 * size,
      y: y - 6,
      turn: (ray * 180) / Math.PI,
    }) +
    (found ? seabed(found, frame, ex, opens) : eye) +
    place(submarine, { x, y, scale: size, turn: 3 * Math.sin(now * 1.3) - 7 * opens }) +
    times(8, i => {
      // Eight bubbles, an eighth of the way apart, leave from behind the propeller. They have
      // faded to nothing when own falls back to 0.
      const own = (now * 0.6 + i / 8) % 1;
      return disc(x - 210 * size - 40 * own, y - 340 * own, 8 + 14 * own, '#C8F0FF', undefined, {
        opacity: 0.6 * (1 - own),
      });
    });
  // The sea trembles only for the eye, from its opening on, and calms down between 0.7 and 0.84.
  // The first flare follows blink, so its light goes down with the lid.
  return framedAs(frame, drawing, {
    push: 0.12,
    at: [ex * 0.5, ey],
    shake: found ? 0 : 6 * opens * (1 - from(0.7, 0.84)),
    glow: flare(ex, ey, r * 1.5, '#FFD24A', 0.4 * blink) + flare(x + 196 * size, y, 170, '#FFF4C0', 0.9),
  });
}
