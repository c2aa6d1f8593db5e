/*
 * Draws two lake scenes for one moment in time, each as a string of SVG: a bird of prey taking a
 * fish, and an angler in a boat at dawn. Each function reads the told text for variants, turns
 * time into a story clock t, derives positions from it and then joins the layers from back to
 * front. The story follows t, while ripples, drips and rocking run on time itself. The finished
 * scene goes through seen for the framing, with edges laid on top. The table at the end ties each
 * function to its word patterns.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, flock, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { falling } from './rain';

/** A lake in the morning: who fishes there, with a rod or with claws. */

/** It has looked at that fish for a while. */
function eagleCatch(time: number, stage: Stage) {
  const { told } = stage;
  // This changes the three colours only; the shape and the flight stay the same.
  const isOsprey = /\b(?:osprey|falcon|hawk)\b/.test(told);
  // In a loop t goes from 0 to 1 at half time and back again, so the dive is played backwards and
  // the last frame meets the first.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The grab begins at 0.42, before the dive ends at 0.46, and the climb waits until 0.5. Between
  // 0.46 and 0.5 the bird stays at the water.
  const [dives, grabs, climbs] = [done(t, 0, 0.46), done(t, 0.42, 0.5), done(t, 0.5, 1)];
  // Both halves have to agree at the switch at 0.46: the dive ends at x 0 and y 190, and the climb
  // starts there. Change one and the bird jumps.
  const x = t < 0.46 ? mix(-620, 0, dives) : mix(0, 480, climbs);
  // The power makes the dive start flat and end steep. With dives at 0.5 it is about 0.31, so y is
  // near -170 instead of -70.
  const y = t < 0.46 ? mix(-330, 190, dives ** 1.7) : mix(190, -230, climbs);
  // Wings are nearly still in the glide, fully raised from 0.3 to brake, and beat on time itself
  // once the climb begins.
  const flap = t < 0.3 ? 0.2 : t < 0.5 ? 1 : 0.5 + 0.5 * sway(time, 5);
  const [body, dark, headTone] = isOsprey ? ['#8A6A52', '#5E4638', '#C8B098'] : ['#5A3E32', '#3E2A26', '#FFFFFF'];
  // Both are swept back, and the far one is darker.
  const wing = (side: number, tone: string) => {
    // This is the height of the wing tip; the feather points hang at fixed distances below it. The
    // side factor stretches x alone, so -0.62 gives a shorter far wing than -0.9.
    const up = mix(-110, -290, flap);
    return (
      fill(
        `M${side * 20} -20Q${side * 150} ${up - 60} ${side * 350} ${up}L${side * 330} ${up + 40}L${side * 360} ${up + 60}L${side * 310} ${up + 80}L${side * 330} ${up + 110}Q${side * 190} ${mix(40, -90, flap)} ${side * 30} 50Z`,
        tone,
      ) + line(`M${side * 60} 0Q${side * 170} ${up + 20} ${side * 310} ${up + 40}`, '#120C16', 6, { opacity: 0.2 })
    );
  };
  // The legs are fully out at 0.42, just as the grab starts.
  const legs = mix(0.2, 1, done(t, 0.28, 0.42));
  // It is drawn around its own origin because it is placed twice, once in the water and once under
  // the claws.
  const fish =
    fill('M-110 0Q-50 -44 30 -30Q70 -20 96 0Q70 22 30 30Q-50 44 -110 0Z', '#9AB8C8') +
    fill('M-96 0L-160 -40V40Z', '#7A9AAC') +
    fill('M-100 4Q-20 34 90 4Q40 36 -20 34Z', '#E4F0F4') +
    disc(62, -8, 7, '#1E2A34') +
    line('M30 -26Q20 0 30 26', '#5E7E90', 5);
  // The far wing has to come first and the near one after body and legs, or the bird would seem to
  // be seen from both sides at once.
  const bird =
    wing(-0.62, dark) +
    fill('M-150 30L-230 10L-226 70L-130 62Z', headTone) +
    fill('M-160 46Q-60 -50 70 -44Q140 -40 150 -10Q90 60 -60 74Q-140 74 -160 46Z', body) +
    line(`M10 60L${10 + 30 * legs} ${60 + 90 * legs}M50 54L${54 + 30 * legs} ${54 + 92 * legs}`, '#F2B83A', 15) +
    [10, 54]
      .map(fx =>
        times(3, i => line(`M${fx + 30 * legs} ${58 + 90 * legs}q${-14 + i * 16} 10 ${-18 + i * 20} 30`, '#3A2A24', 9)),
      )
      .join('') +
    wing(-0.9, body) +
    fill('M110 -40Q130 -84 186 -80Q226 -70 224 -40Q190 -14 130 -6Z', headTone) +
    fill('M216 -60Q262 -56 256 -20Q236 -34 214 -34Z', '#F2B83A') +
    disc(194, -54, 7, '#1A1216') +
    line('M180 -68L212 -60', '#1A1216', 6);
  // Until 0.46 a sheet of translucent water lies over the fish, which makes it look submerged. The
  // shadow on the lake grows as the bird nears 300: at y 190 its radius is about 131, and more
  // than 600 away it is nothing.
  const scene =
    sky(['#6A9AC8', '#B4D4E4', '#F4E8CC'], -450, 150) +
    shine(-330, -60, 560, '#FFF6D8', 0.8) +
    fill('M-1300 150L-960 -160L-700 -20L-420 -250L-60 20L330 -190L700 10L1300 -130V260H-1300Z', '#7E9AB0') +
    fill('M-420 -250L-340 -180L-400 -150L-480 -190ZM330 -190L400 -140L320 -110L260 -140Z', '#F4F8FB') +
    times(19, i =>
      fill(
        `M${-1000 + i * 112} ${40 - (i % 3) * 26}L${-950 + i * 112} 190H${-1050 + i * 112}Z`,
        i % 2 ? '#3E6A5E' : '#34584E',
      ),
    ) +
    rect(-1300, 180, 2600, 1300, '#4E8AA4') +
    times(9, i =>
      rect(-900 + i * 220 + 40 * sway(time, 1, i / 6), 210 + (i % 5) * 44, 230, 8, '#A4D0DE', 4, { opacity: 0.6 }),
    ) +
    (t < 0.46
      ? place(fish, { x: 30 + 40 * sway(time, 2), y: 330, scale: 0.7 }) +
        rect(-1300, 270, 2600, 900, '#4E8AA4', 0, { opacity: 0.45 })
      : '') +
    disc(x, 300, 160 * (1 - Math.min(1, Math.abs(300 - y) / 600)), '#1E3E50', 16, { opacity: 0.3 }) +
    (grabs > 0 ? place(fish, { x: x + 56, y: y + 216, turn: 10 * sway(time, 7), scale: 0.9 }) : '') +
    place(bird, { x, y, turn: t < 0.46 ? mix(22, 4, dives) : mix(-4, -22, climbs), scale: 1.02 }) +
    many(grabs > 0 ? 46 : 0, 6, ({ between }) => {
      // All drops share this progress. Each rises from 330 and falls back along half a sine wave,
      // fading as it goes, so nothing is left to remove at the end.
      const own = done(t, 0.43, 0.8);
      return disc(
        between(-260, 260) * own + 20,
        330 - between(80, 460) * Math.sin(own * 3.14),
        between(5, 20) * (1 - own * 0.5),
        '#EAF6FB',
        undefined,
        { opacity: 1 - own },
      );
    }) +
    times(3, i =>
      disc(20, 340, 330 * done(t, 0.44 + i * 0.08, 1), 'none', 40 * done(t, 0.44 + i * 0.08, 1), {
        stroke: '#EAF6FB',
        strokeWidth: 7,
        opacity: t > 0.44 + i * 0.08 ? 1 - done(t, 0.5, 1) : 0,
      }),
    ) +
    (grabs > 0
      ? many(9, 3, ({ between, next }) => {
          // Each drip has its own starting phase, and four whole rounds fit into time 0 to 1, so a
          // loop closes without a jump.
          const own = (next() + time * 4) % 1;
          return disc(x + between(-30, 130), y + 240 + 200 * own, 6, '#EAF6FB', 11, { opacity: 1 - own });
        })
      : '');
  // The zoom goes up to 1.16 with the grab and eases back to 1.08 in the climb, while the second
  // offset returns from 30 to 0.
  return (
    seen(scene, mix(1, 1.16, grabs) - 0.08 * climbs, mix(0, 20, grabs), mix(0, 30, grabs) - 30 * climbs) + edges(0.4)
  );
}

/** There is one in there who has been laughing at him since May. */
function dawnFishing(time: number, stage: Stage) {
  const { told } = stage;
  const jumps = /\bjump\w*|\bleap\w*/.test(told);
  // A pull bends the rod, shakes the boat and also brings the fish up, even when no jump is told
  // of.
  const pulls = /\b(?:pull\w*|catch\w*|big fish|bites?)\b/.test(told);
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The fish is drawn only strictly between 0 and 1. It leaves the water at 350, is at about 50
  // half way, and comes down again. The splash runs twice in that time, first where the fish came
  // out and then, from 0.5 on, where it goes in.
  const leap = done(t, 0.34, 0.74);
  // Without a pull the rod just sways a little around 0.12.
  const bend = pulls ? done(t, 0.24, 0.5) : 0.12 + 0.05 * sway(time, 1);
  // The quick shaking is multiplied by 0 unless something pulls.
  const rock = 1.4 * sway(time, 1) + 3 * bend * sway(time, 5) * Number(pulls);
  // Measured in the boat's own coordinates. At bend 0 it is at 268, -120 and at bend 1 at 208, 90.
  // The rod ends here and the fishing line begins here, so both follow the same bend.
  const tip = { x: 268 - 60 * bend, y: -120 + 210 * bend };
  // Where the line meets the water, in scene coordinates; it is drawn towards the boat as the rod
  // bends.
  const sinks = { x: mix(400, 330, bend), y: 250 };
  const fish =
    fill('M-80 0Q-36 -34 24 -22Q54 -14 72 0Q54 16 24 22Q-36 34 -80 0Z', '#3A3E5A') +
    fill('M-70 0L-120 -32V32Z', '#3A3E5A') +
    disc(46, -6, 5, '#FFE9B8');
  // Man, rod and hull are one drawing, so that a single turn rocks them together.
  const boat =
    fill('M-230 30Q-210 96 -130 100H140Q220 96 250 14Q140 40 0 40T-230 30Z', '#2A2440') +
    line('M-226 34Q0 54 246 18', '#4A3E5E', 9) +
    // He has a hat, and time.
    fill('M-60 40Q-76 -60 -30 -84Q20 -90 30 -40L36 40Z', '#2E2A46') +
    disc(4, -112, 32, '#3A2E44', 34) +
    fill('M-56 -122Q4 -150 70 -116Q30 -104 4 -106T-56 -122Z', '#221C36') +
    fill('M-28 -126Q-26 -170 8 -170Q40 -168 40 -122Z', '#221C36') +
    line('M10 -50L86 -46', '#2E2A46', 26) +
    line(`M60 -30Q${170 - 20 * bend} ${-130 + 40 * bend} ${tip.x} ${tip.y}`, '#221C36', 8);
  // The fishing line is outside the boat drawing, so it repeats the boat's scale of 1.05 and its
  // height of 250 by hand. With bend 0 it starts at about 281, 124. Whoever changes how the boat
  // is placed has to change this too. The two rings on the water are half a round apart, so one is
  // still widening when the other begins again.
  const scene =
    sky(['#5A5A94', '#E08A84', '#FFCB94', '#FFE9BC'], -450, 120) +
    shine(-200, 70, 680, '#FFF4C8', 0.95) +
    disc(-200, 70, 96, '#FFF8DC') +
    fill('M-1300 120Q-900 20 -560 90Q-300 30 0 96Q400 10 760 84Q1000 40 1300 100V200H-1300Z', '#8A6A8A') +
    fill('M-1300 124Q-700 80 -200 116T1300 110V190H-1300Z', '#6E5478') +
    rect(-1300, 130, 2600, 1300, '#C8848A') +
    rect(-1300, 260, 2600, 1300, '#7A5A86', 0, { opacity: 0.55 }) +
    times(11, i =>
      rect(-330 - i * 12 + 30 * sway(time, 1, i / 6), 142 + i * 28, 260 + i * 24, 9, '#FFF0C4', 5, {
        opacity: 0.65 - i * 0.04,
      }),
    ) +
    many(9, 3, ({ between }, i) =>
      disc(-1100 + ((i * 260 + 90 * time) % 2300), between(110, 170), between(200, 330), '#FFE4D0', 26, {
        opacity: 0.4,
      }),
    ) +
    disc(30, 352, 300, '#2A2440', 24, { opacity: 0.4 }) +
    place(boat, { x: 0, y: 250 + 5 * sway(time, 1), turn: rock, scale: 1.05 }) +
    line(`M${tip.x * 1.05} ${250 + tip.y * 1.05}L${sinks.x} ${sinks.y + 70}`, '#FFF4DC', 3) +
    times(2, i =>
      disc(sinks.x, sinks.y + 74, 40 + 60 * ((time * 2 + i / 2) % 1), 'none', 8 + 12 * ((time * 2 + i / 2) % 1), {
        stroke: '#FFF4DC',
        strokeWidth: 4,
        opacity: 1 - ((time * 2 + i / 2) % 1),
      }),
    ) +
    (jumps || pulls
      ? (leap > 0 && leap < 1
          ? place(fish, {
              x: mix(-460, -200, leap) + (pulls ? 640 : 0),
              y: 350 - 300 * Math.sin(leap * 3.14),
              turn: mix(-60, 60, leap),
              scale: pulls ? 1.5 : 1.1,
            })
          : '') +
        many(leap > 0 && leap < 1 ? 20 : 0, 6, ({ between }) =>
          disc(
            (leap < 0.5 ? -460 : -200) + (pulls ? 640 : 0) + between(-70, 70),
            350 - between(10, 120) * Math.sin(((leap * 2) % 1) * 3.14),
            between(4, 11),
            '#FFF4E4',
            undefined,
            { opacity: 0.8 },
          ),
        )
      : '') +
    (/\brain/.test(told) ? falling(70, 4, time) : '') +
    flock(6, 3, (time * 0.6 + 0.1) % 1, { x: 300, y: -60, far: 500, size: 0.6, colour: '#4A3A5E' });
  return seen(scene, mix(1, 1.14, time), 0, 10) + edges(0.45);
}

/**
 * The eagle among the excluded words keeps the entries apart: "an eagle takes a fish from the lake
 * at dawn" fits all three dawnfishing patterns as well. The satisfies clause checks each entry
 * against Tableau and still keeps the exact keys.
 */
export const lakes = {
  eaglecatch: {
    tells: [/\b(?:eagle|osprey|hawk|falcon|bird of prey)\b/, /\b(?:fish|salmon|trout)\b/],
    unless: /\b(?:chips|restaurant|market|bear|cat|man|boy|girl|robot|ship|steals?)\b/,
    shows:
      'eagle osprey hawk falcon bird prey fish salmon trout lake river water sea come down swoop dive catch grab snatch fly away out surface slow motion claw talon mountain please',
    draw: eagleCatch,
  },
  dawnfishing: {
    tells: [
      /\bfish(?:es|ing|erman|er)?\b/,
      /\b(?:lake|river|boat|pond|sea)\b/,
      /\b(?:sunrise|dawn|morning|sunset|misty?|fog\w*|calm|early|evening|quiet|jump\w*)\b/,
    ],
    unless:
      /\b(?:eagle|bear|cat|trawler|storm|net|whale|mermaid|shark|harbour|dead|body|market|ice|children|kids|dog|monster|waits? for|pulls the man)\b/,
    shows:
      'fish fishing fisherman fisher man old grandfather lake river boat pond sea sunrise dawn morning sunset mist fog calm early evening quiet rod line sit jump leap pull big catch bite water sun alone hat peaceful loop',
    draw: dawnFishing,
  },
} satisfies Record<string, Tableau>;
