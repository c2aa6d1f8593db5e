/*
 * Draws seven one-off daring scenes as SVG strings and holds the table that ties each of them to
 * the words of a story. A scene function gets a time and a Stage, cuts the time into phases laid
 * out between 0 and 1, and derives positions, sizes and poses from those phases, so a frame
 * depends on its arguments and on nothing remembered from the frame before. Markup is joined from
 * back to front, since SVG paints later shapes over earlier ones. The table at the end supplies
 * the words, the cast and the draw function, and the names in its casts have to agree with the
 * names the scenes ask the stage for.
 */
import { circle } from '../../../assets/src/lib/path';
import { clipTo, place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  disc,
  done,
  edges,
  fill,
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
import { floater } from './spacers';

/** What somebody dares once, with everybody looking or nobody at all. */

const she = (told: string) => /\b(?:woman|girl|she|her|daughter|lady)\b/.test(told);

/**
 * Built once when the module loads and shared by each call of adrift. It has the same centre and
 * radius as the blue disc painted there (330, 900, 640), so the patches of land and white stop at
 * the planet's rim. Move or resize one and the other must follow.
 */
const globe = clipTo(circle(330, 900, 640));

/** The line is as long as it is, and then it isn't. */
function adrift(time: number, stage: Stage) {
  const { told } = stage;
  const breaks = /\b(?:break\w*|snap\w*|rips?|tears?|lost|loses?|drift\w*|away|cut)\b/.test(told);
  // A line that holds gets 2, a moment past the end of a 0 to 1 time, so the test below never
  // switches over and gone stays 0. A line that breaks does so at 0.42, exactly where the first
  // drift finishes: far is then 1 and gone starts from 0, which keeps the figure from jumping
  // between the two movements.
  const at = breaks ? 0.42 : 2;
  const far = time < at ? done(time, 0, 0.42) : 1;
  const gone = breaks ? within(time, at, 1) : 0;
  // Two movements are added together. The first carries the figure from (-180, 40) to (200, -30)
  // on the line; the second adds up to 330 sideways and 130 upwards once it is loose, ending at
  // (530, -160).
  const [x, y] = [mix(-180, 200, far) + 330 * gone, mix(40, -30, far) - 130 * gone];
  // Until only a dot is left.
  const isDot = /\b(?:dots?|smaller|tiny|disappear\w*|vanish\w*|speck|never seen)\b/.test(told);
  // The dot shrinks by a constant ratio, not by a constant amount: 560 at the break, about 71 when
  // gone is 0.5 and about 9 at the end. Otherwise the figure goes evenly from 560 to 210. Both
  // formulas give 560 while gone is 0, so a story that mentions a dot but no break keeps its
  // figure at full size.
  const size = isDot ? 560 * 0.016 ** gone : mix(560, 210, gone);
  const hatch = { x: -590, y: 90 };
  const loose = mix(0, 1, Math.min(1, gone * 4));
  // After the break there are two pieces, one fixed at the hatch with a swinging free end and one
  // trailing from the figure, whose lengths follow size and whose stroke thins below a size of 300
  // (4.5 at 150). Before it there is one curve. Its control point rises from y 330 to y 60, so the
  // line hangs deep at first and is nearly straight when far is 1, where the middle of the chord
  // lies at y 30.
  const tether =
    breaks && gone > 0
      ? line(
          `M${hatch.x} ${hatch.y}Q${-400 + 30 * sway(time, 3)} ${200 - 60 * loose} ${-210 - 60 * loose} ${90 + 90 * sway(time, 3, 0.2)}`,
          '#F4F0E0',
          9,
        ) +
        line(
          `M${x - size * 0.04} ${y + size * 0.04}q${-0.2 * size} ${0.1 * size} ${-0.3 * size} ${(-0.06 + 0.12 * sway(time, 3)) * size}`,
          '#F4F0E0',
          9 * Math.min(1, size / 300),
        )
      : line(`M${hatch.x} ${hatch.y}Q${(hatch.x + x) / 2} ${mix(330, 60, far)} ${x - 20} ${y}`, '#F4F0E0', 9);
  // The order is sky, planet, ship, line, figure. The line goes over the ship because it starts at
  // the hatch, and under the figure so that its end is hidden there. The white dot is scaled by
  // gone in both its glow and its radius, so it adds nothing visible until the line has parted.
  const scene =
    sky(['#03040E', '#080A22', '#120E2E']) +
    starlight(150, 460) +
    shine(330, 700, 900, '#5AB0F0', 0.5) +
    disc(330, 900, 640, '#2E78B8') +
    `<g clip-path="${globe}">${times(9, i => fill(`M${-300 + i * 130} ${340 + ((i * 71) % 130)}q60 -50 150 -10t110 30q-60 60 -150 40t-110 -60Z`, i % 2 ? '#4E9A5E' : '#FFFFFF', { opacity: i % 2 ? 1 : 0.75 }))}</g>` +
    place(
      rect(-420, -260, 560, 520, '#A8B2BE', 40) +
        rect(-420, -260, 560, 150, '#C8D2DC', 40) +
        times(6, i => rect(-400 + i * 90, -250, 8, 500, '#8A94A0')) +
        disc(60, 0, 150, '#39424E') +
        disc(60, 0, 122, '#F2C86A') +
        shine(60, 0, 260, '#FFD890', 0.6) +
        rect(-380, -420, 30, 170, '#8A94A0') +
        rect(-620, -460, 420, 60, '#2E5AA8') +
        times(7, i => rect(-610 + i * 60, -456, 6, 52, '#8AB0E8')),
      { x: -760, y: 80, turn: 4 * sway(time, 1) * 0.4 },
    ) +
    tether +
    place(floater(gone > 0.02 ? [-206, -120] : [-120, 30], sway(time, 3)), {
      x,
      y,
      scale: size / 520,
      turn: -8 + 12 * sway(time, 1) + 230 * gone * gone,
    }) +
    (isDot ? shine(x, y, 20 + size * 0.3, '#FFFFFF', 0.7 * gone) + disc(x, y, 4 * gone, '#FFFFFF') : '');
  return seen(scene, mix(1.04, 1, gone), mix(-60, 60, far) + 90 * gone, -20) + edges(0.55);
}

/** Through smoke, and out of the door. */
function rescue(time: number, stage: Stage) {
  const out = done(time, 0.1, 0.8);
  // The hero's height, which the drawing of the hero below works out again with the same mix. The
  // rescued one is hung on this number: 0.17 of it to the side, 0.34 of it up and 0.86 of it tall.
  // At the start that means 380, with the passenger about 129 above the hero's feet; at the end
  // 760 and about 258. Change the hero's height in one place alone and the passenger slides off
  // the arm.
  const tall = mix(380, 760, out);
  const flames = (x: number, y: number, size: number, seed: number) =>
    many(15, seed, ({ between }, i) => {
      // Each blob has its own phase, and the remainder sends it back to the base when it reaches
      // the top. Five rises fit in a time of 1, a whole number, so the fire at time 1 matches the
      // fire at time 0. The colour index adds one for odd blobs: those run from the second colour
      // to the fourth, while even blobs run from the first to the third, which mixes the shades at
      // any height.
      const own = (time * 5 + between(0, 1)) % 1;
      return disc(
        x + between(-46, 46) * size,
        y - 190 * own * size,
        between(22, 46) * size * (1 - own * 0.7),
        ['#FFF0A8', '#FFC040', '#FF8A2E', '#D8481E'][Math.min(3, Math.floor(own * 3 + (i % 2)))]!,
        undefined,
        { opacity: 1 - own * 0.6 },
      );
    }) + shine(x, y - 60, 260 * size, '#FF9A3A', 0.6);
  // The fire on the roof and in the windows is painted before the doorway, and the smoke before
  // the ground. Hero and passenger come after all of that, so they seem to walk out in front of
  // the house, and the passenger follows the hero in order to lie over the arm. Sparks are last
  // and pass in front of everybody.
  const scene =
    sky(['#0E1024', '#3A2034', '#8A4030'], -450, 330) +
    shine(0, -60, 1000, '#FF8A3A', 0.5) +
    rect(-560, -260, 1120, 640, '#7A4A3A') +
    times(10, i => rect(-560, -240 + i * 62, 1120, 5, '#63392C')) +
    fill('M-640 -250L0 -560L640 -250Z', '#3A2426') +
    [-420, 300]
      .map(
        (x, i) =>
          rect(x, -150, 130, 170, '#FFB84A') +
          line(`M${x} -150H${x + 130}V20H${x}ZM${x + 65} -150V20M${x} -65H${x + 130}`, '#4A2A22', 11) +
          flames(x + 65, -120, 1.1, 4 + i),
      )
      .join('') +
    flames(-200, -400, 1.5, 7) +
    flames(190, -420, 1.7, 8) +
    flames(0, -500, 1.4, 9) +
    rect(-120, -60, 240, 440, '#FFC860') +
    flames(-60, 330, 1, 5) +
    flames(70, 330, 1, 6) +
    line('M-124 380V-64H124V380', '#4A2A22', 20) +
    many(36, 11, ({ between }) => {
      // A puff widens from half its drawn size to one and a half times that while it rises 330 and
      // drifts 90 to the side. Its opacity reaches 0 just as the phase wraps, so the return to the
      // roof is not seen as a jump.
      const own = (time * 2 + between(0, 1)) % 1;
      return disc(
        between(-520, 520) + 90 * own,
        -260 - 330 * own,
        between(50, 110) * (0.5 + own),
        '#2A2228',
        undefined,
        { opacity: 0.5 * (1 - own) },
      );
    }) +
    rect(-1300, 376, 2600, 900, '#2E2A30') +
    shine(0, 400, 620, '#FF9A4A', 0.4) +
    stage.player('hero', {
      x: mix(0, -40, out),
      y: mix(378, 560, out),
      high: mix(380, 760, out),
      look: 'carries',
      step: time * 5,
    }) +
    // On his arm, with their head beside his.
    stage.player('saved', {
      x: mix(0, -40, out) + 0.17 * tall,
      y: mix(378, 560, out) - 0.34 * tall,
      high: 0.86 * tall,
      look: 'a',
      flip: true,
    }) +
    many(40, 13, ({ between }) => {
      const own = (time * 2 + between(0, 1)) % 1;
      return disc(between(-700, 700), 400 - 850 * own, between(2, 6), '#FFC060', undefined, { opacity: 1 - own });
    });
  // The tremble of two units is put around the finished picture, while the darkened edges are
  // added outside it. The border therefore stays still while the scene shakes.
  return place(seen(scene, 1.03, 0, 0), { x: 2 * Math.sin(time * 200) }) + edges(0.6);
}

/** Three times round, and one foot. */
function skating(time: number, stage: Stage) {
  const fly = within(time, 0.36, 0.66);
  // Height follows half a sine wave: 0 at take-off, 1 when fly is 0.5 (time 0.51) and 0 again at
  // landing. It lifts the skater by up to 210 and shrinks the shadow on the ice from 90 to 54 with
  // the same number, so the two stay in step.
  const up = fly > 0 && fly < 1 ? Math.sin(fly * Math.PI) : 0;
  const x = mix(-460, 360, done(time, 0, 1));
  // Six times pi is three whole turns. The cosine serves as a horizontal scale, so it starts and
  // ends at 1 and the figure meets its gliding and landing poses without a flip. Negative values
  // mirror the drawing, which reads as the figure turned away.
  const spin = fly > 0 && fly < 1 ? Math.cos(fly * Math.PI * 6) : 1;
  // The skater is drawn at the origin and moved into place by the group further down. That group
  // scales before it translates, so the spin narrows the figure about its own axis; with x already
  // in the drawing the figure would swing across the rink. The width is held at 0.14 or more,
  // since a scale near 0 would make the figure vanish edge-on: a cosine of 0.05 is drawn as 0.14.
  const drawing = stage.player('skater', {
    x: 0,
    y: 0,
    high: 560,
    look: fly <= 0 ? 'glides' : fly < 1 ? 'spins' : 'lands',
  });
  // A camera flash appears in the crowd where the sum of seat, row and time step divides by 29;
  // the step changes twelve times in a time of 1, so the flashes hop about. The roses wait high
  // above at y -538, because their drop of 330 is tripled until their turn comes. From 0.74 on,
  // 0.012 apart, each starts from y 122 and reaches the ice at 452 about 0.14 later; the ninth is
  // down by about 0.98.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#141A34') +
    times(7, r =>
      times(
        30,
        i =>
          disc(-1000 + i * 70 + (r % 2) * 34, -330 + r * 54, 19, ['#2A3056', '#343A62', '#242A4C'][(i + r) % 3]!) +
          ((i * 7 + r * 3 + Math.floor(time * 12)) % 29 ? '' : shine(-1000 + i * 70, -330 + r * 54, 60, '#FFFFFF', 1)),
      ),
    ) +
    rect(-1300, 90, 2600, 60, '#E4ECF4') +
    rect(-1300, 144, 2600, 1200, '#A8D0EC') +
    times(16, i => line(`M${-1200 + ((i * 397) % 2300)} ${180 + i * 17}q120 -14 260 0`, '#DCF0FC', 5)) +
    fill(`M${x - 60} -1000L${x + 60} -1000L${x + 330} 420H${x - 330}Z`, '#F0F4FF', { opacity: 0.2 }) +
    disc(x, 392, 330, '#FFFFFF', 46, { opacity: 0.5 }) +
    disc(x, 394, 90 * (1 - 0.4 * up), '#3A6A94', 11, { opacity: 0.5 }) +
    line(`M-520 396Q${(x - 520) / 2} 420 ${x - 30} 396`, '#FFFFFF', 6) +
    `<g transform="translate(${x.toFixed(1)} ${(390 - 210 * up).toFixed(1)}) scale(${(Math.abs(spin) < 0.14 ? 0.14 : spin).toFixed(3)} 1)">${drawing}</g>` +
    (time > 0.66 && time < 0.8
      ? many(26, 5, ({ between }) => {
          // The chips share one clock that begins at 0.66, the moment the jump ends, so they burst
          // from the landing foot. They spread up to 150 sideways and 90 upwards and have faded
          // out by 0.8, where the surrounding test drops them.
          const own = within(time, 0.66, 0.8);
          return disc(
            x + between(-1, 1) * 150 * own,
            392 - between(0, 90) * own,
            between(4, 11),
            '#FFFFFF',
            undefined,
            { opacity: 1 - own },
          );
        })
      : '') +
    times(9, i =>
      place(line('M0 0q8 -40 30 -60', '#3E8A4E', 6) + disc(32, -64, 13, '#E2304A'), {
        x: -640 + i * 160,
        y: 452 - 330 * Math.max(0, 1 - Math.max(0, time - 0.74 - i * 0.012) * 7) * (time > 0.74 + i * 0.012 ? 1 : 3),
        turn: i * 40,
      }),
    );
  return seen(scene, 1.08, x * 0.35, -10) + edges(0.55);
}

/** It is hot on both sides of it. */
function hoop(time: number, stage: Stage) {
  const { told } = stage;
  const isBeast = /\b(?:lion|tiger|dog|horse|wolf|cat)\b/.test(told);
  const fly = within(time, 0.26, 0.76);
  // The run-up ends at -360 and the leap begins there, so the two pieces join at 0.26. Halfway
  // through the leap x is 35, almost the middle of the hoop at 30. The height below is a parabola
  // that is 404 at both ends and rises by 340 times 0.72 at that same halfway point, to about y
  // 159.
  const x = time < 0.26 ? mix(-760, -360, time / 0.26) : mix(-360, 430, fly);
  const y = 404 - 340 * 4 * fly * (1 - fly) * 0.72;
  // The first argument does two jobs: it is handed to many, and the value 4 selects the left half
  // of the ellipse while another value selects the right. The radii 120 and 250 around (30, -30)
  // match the two arcs drawn for the hoop, so the flames sit on its rim. For the left half the
  // first flame is at the bottom, (30, 220), and the twelfth of 22 is at the far left, x -90.
  const ringOf = (from: number, count: number) =>
    many(count, from, ({ between }, i) => {
      const a = from === 4 ? Math.PI / 2 + (i / count) * Math.PI : -Math.PI / 2 + (i / count) * Math.PI;
      const own = (time * 6 + between(0, 1)) % 1;
      return disc(
        30 + 120 * Math.cos(a),
        -30 + 250 * Math.sin(a) - 100 * own,
        40 * (1 - own * 0.7),
        ['#FFF0A8', '#FFC040', '#FF8A2E', '#E0561E'][Math.min(3, Math.floor(own * 3 + (i % 2)))]!,
        undefined,
        { opacity: 1 - own * 0.6 },
      );
    });
  const leaper = stage.player('leaper', {
    x,
    y,
    high: isBeast ? 330 : 430,
    look: time < 0.26 || fly >= 1 ? 'runs' : 'flies',
    step: time * 8,
    turn: isBeast ? mix(-20, 22, fly) : 0,
  });
  // The left half of the hoop and its flames go behind the leaper and the right half in front.
  // That split is what makes the body pass through the ring and not across it, so the leaper has
  // to stay between the two arcs.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A1238') +
    times(22, i =>
      fill(`M0 -620L${-1900 + i * 172} 700H${-1815 + i * 172}Z`, i % 2 ? '#8E2440' : '#E4C298', { opacity: 0.42 }),
    ) +
    times(3, r =>
      times(24, i =>
        disc(-960 + i * 84 + (r % 2) * 40, 130 + r * 50, 24, ['#3A1C40', '#4A2448', '#2E1636'][(i + r) % 3]!),
      ),
    ) +
    rect(-1300, 270, 2600, 40, '#C8343A') +
    times(16, i => rect(-1290 + i * 170, 276, 100, 28, '#F2C25A', 4)) +
    rect(-1300, 310, 2600, 1200, '#C8965A') +
    shine(30, -30, 620, '#FF9A3A', 0.7) +
    line('M30 230V410M-50 412H110', '#39424E', 17) +
    line('M30 -280A120 250 0 0 0 30 220', '#8A2A1E', 22) +
    ringOf(4, 22) +
    disc(x, 408, 90, '#6A4426', 13, { opacity: 0.4 }) +
    leaper +
    line('M30 -280A120 250 0 0 1 30 220', '#8A2A1E', 22) +
    ringOf(5, 22);
  return seen(scene, 1.1, mix(-80, 80, time), 10) + edges(0.55);
}

/** There is room for somebody down there. */
function underBed(time: number, stage: Stage) {
  // The bend comes first and is finished at 0.5, and the eyes begin to open at 0.6, which leaves a
  // short stillness between them. The child's look tests the eyes before the bend, because the
  // bend is still complete when the eyes appear and would otherwise win.
  const look = done(time, 0.28, 0.5);
  const eyes = done(time, 0.6, 0.74);
  const breath = 1 + 0.05 * sway(time, 3);
  // The dark space under the bed is painted before the creature, and the torch beam after it, so
  // the light falls over both. Each eye is an ellipse whose upright radius grows from 0 to 29,
  // which opens it like a lid. The beam loses half its strength as the eyes open, from an opacity
  // of 0.2 to 0.1. Breathing scales the body alone; eyes and teeth keep their size.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#1E2444') +
    times(16, i => rect(-1250 + i * 164, -1300, 60, 2600, '#222A4C')) +
    rect(420, -360, 260, 320, '#3A5AA0') +
    line('M420 -360H680V-40H420ZM550 -360V-40M420 -200H680', '#6A5A6A', 15) +
    disc(610, -280, 30, '#F4F0D8') +
    rect(-1300, 360, 2600, 1200, '#3A2A34') +
    times(9, i => line(`M${-1300} ${376 + i * i * 5}H1300`, '#2E2028', 5)) +
    rect(-560, -40, 1020, 150, '#7A5AA0', 30) +
    rect(-560, 70, 1020, 60, '#5A3E2E', 10) +
    rect(-600, -190, 60, 570, '#5A3E2E', 14) +
    rect(440, -60, 50, 440, '#5A3E2E', 14) +
    rect(-540, -90, 260, 90, '#E4E8F4', 40) +
    rect(-540, 130, 980, 230, '#05040C') +
    (eyes > 0
      ? `<g opacity="${eyes.toFixed(2)}">${place(fill('M-220 120Q-240 -60 -90 -80Q0 -110 90 -80Q240 -60 220 120Z', '#100C22'), { x: -170, y: 238, scale: breath })}${[-236, -104].map(px => disc(px, 226, 29, '#FFE04A', 29 * eyes) + disc(px + 6, 226, 9, '#05040C', 22) + shine(px, 226, 110, '#FFE04A', 0.5)).join('')}${times(7, i => fill(`M${-236 + i * 22} 290l11 26l11 -26Z`, '#E4E8F4'))}</g>`
      : '') +
    fill('M180 330L-640 110V420L180 350Z', '#FFF0B8', { opacity: 0.2 * look * (1 - 0.5 * eyes) }) +
    stage.player('child', {
      x: 250,
      y: 440,
      high: 760,
      look: eyes > 0.4 ? 'fears' : look > 0.3 ? 'bends' : 'stands',
      flip: true,
    });
  // Zoom and both shifts run on the same eased time, so the camera moves in one line towards the
  // space under the bed. The shake lasts while the eyes are partly open and stops once they are
  // fully open.
  return (
    place(
      seen(scene, mix(1, 1.26, done(time, 0.2, 1)), mix(0, -60, done(time, 0.2, 1)), mix(0, 110, done(time, 0.2, 1))),
      { x: eyes > 0 && eyes < 1 ? 4 * Math.sin(time * 300) : 0 },
    ) + edges(0.7)
  );
}

/** He has let go long ago. */
function lesson(time: number, stage: Stage) {
  const { told } = stage;
  const go = time > 0.4;
  // The distance ridden. The bicycle hardly moves in the picture; road, trees and wheels are all
  // driven by this number instead, so a change of speed here keeps them together. The father falls
  // behind by a separate amount, up to 520 after he has let go.
  const gone = time * 1500;
  const apart = done(time, 0.42, 1) * 520;
  const turn = gone * 1.1;
  const wheel = (x: number) =>
    place(
      disc(0, 0, 74, 'none', undefined, { stroke: '#2A2A34', strokeWidth: 13 }) +
        times(6, i => place(rect(-2, -68, 4, 136, '#A8B0BC'), { turn: i * 30 })),
      { x, y: -76, turn },
    );
  const tree = (i: number) =>
    rect(-16, -150, 32, 160, '#7A5236') +
    disc(0, -230, 110, i % 2 ? '#5E9A4A' : '#6EAA54', 120) +
    disc(-40, -270, 60, '#7EBA62');
  const passing = (speed: number, count: number, step: number, y: number, size: number) =>
    times(count, i => {
      // The row is a belt as long as all its trees, and a tree leaving on the left comes back on
      // the right. The remainder in JavaScript keeps the sign of a negative number, so the span is
      // added and the remainder taken again. With nine trees 300 apart the span is 2700: at time 1
      // and speed 0.4 the first tree is at -600, wraps to 2100 and is placed at 750. The farther
      // row moves at half the speed of the nearer one, which gives depth.
      const span = count * step;
      return place(tree(i), { x: ((((i * step - gone * speed) % span) + span) % span) - span / 2, y, scale: size });
    });
  const wobble = go ? 2.4 * sway(time, 4) : 5 * sway(time, 5);
  // The bicycle and its rider are one group, turned about a point on the ground, so the wobble
  // rocks them on their tyres. In a loop the group keeps its x, because the slow gain of 60 would
  // make it jump back when the film starts over.
  const scene =
    sky(['#5AA8DC', '#B8E0F0', '#FBF4DC'], -450, 200) +
    shine(420, -160, 460, '#FFF8DC', 0.9) +
    fill('M-1300 190Q-600 130 0 180T1300 170V900H-1300Z', '#9AC87A') +
    passing(0.4, 9, 300, 220, 0.7) +
    rect(-1300, 250, 2600, 1200, '#86B860') +
    passing(0.8, 8, 420, 300, 1.1) +
    rect(-1300, 330, 2600, 150, '#D8C49A') +
    times(20, i => {
      const x = ((((i * 180 - gone) % 3600) + 3600) % 3600) - 1800;
      return disc(x, 360 + (i % 4) * 26, 12, '#C0AA80', 5);
    }) +
    stage.player('dad', {
      x: mix(-130, -190, done(time, 0.4, 0.5)) - apart,
      y: 420,
      high: 640,
      look: !go ? 'runs' : time > 0.7 ? 'cheers' : 'stops',
      step: time * 7,
    }) +
    place(
      disc(0, 4, 170, '#8A7A54', 11, { opacity: 0.4 }) +
        wheel(-110) +
        wheel(130) +
        line('M-110 -76L-30 -160L90 -170L10 -70L-30 -160M-110 -76H10M130 -76L90 -190L130 -204', '#E2503A', 14) +
        rect(-66, -186, 74, 15, '#2A2A34', 7) +
        stage.player('child', { x: -30, y: -46, high: 560, look: 'rides' }),
      { x: 130 + (stage.isLoop ? 0 : 60 * time), y: 420, turn: wobble },
    );
  // The evening tint is laid over the finished picture and outside the camera move, so it covers
  // the frame evenly at any zoom, and the darkened edges go on top.
  return (
    seen(scene, mix(1.14, 1, done(time, 0.4, 0.9)), mix(60, -20, done(time, 0.4, 0.9)), 40) +
    (/\bsunset|\bevening/.test(told) ? rect(-1300, -1300, 2600, 2600, '#FF8A4A', 0, { opacity: 0.2 }) : '') +
    edges(0.4)
  );
}

/** Beyond the last line that anybody has drawn. */
function brink(time: number, stage: Stage) {
  // The story of the voyage runs on t, while waves, rocking and falling water sway on the plain
  // time and keep moving whatever t does.
  const t = turned(time, stage);
  const sail = done(t, 0, 0.56);
  const fall = within(t, 0.56, 1);
  // The ship sails to 330, then gets a push of 100 within the first third of the fall, and another
  // 120 over the whole of it where it is placed. The drop grows with the square of fall, 225 at
  // the halfway point and 900 at the end, so it tips over the rim slowly and then plunges. The
  // tilt is complete when fall is 0.625.
  const x = mix(-520, 330, sail) + 100 * Math.min(1, fall * 3);
  const waves = times(8, r =>
    times(14, i =>
      line(
        `M${-760 + i * 84 + (r % 2) * 40} ${-270 + r * 74 + 4 * sway(time, 2, (i + r) / 7)}q15 -15 30 0t30 0`,
        '#4E8A84',
        5,
      ),
    ),
  );
  const ship =
    line('M-90 0Q-80 60 -30 66H50Q96 56 110 -10Z', '#3A2618', 8) +
    fill('M-90 0Q-80 60 -30 66H50Q96 56 110 -10Z', '#A8683E') +
    line('M-30 0V-170M40 -4V-150', '#3A2618', 9) +
    fill('M-24 -160Q60 -110 -24 -20ZM46 -140Q120 -100 46 -24Z', '#FFF8E4') +
    fill('M-30 -170H40L16 -152L40 -134H-30Z', '#B8281E');
  // The outline of the map appears twice, first dark and shifted by (18, 26) as a shadow, then in
  // colour, so both paths must be edited alike. The dashed course runs to just behind the ship and
  // is dropped as soon as the fall begins.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#140C10') +
    many(80, 3, ({ between }) =>
      disc(between(-900, 900), between(-460, 460), between(1, 3), '#FFE9C0', undefined, { opacity: 0.6 }),
    ) +
    place(
      fill(
        'M-900 -400H420L396 -330L430 -250L400 -160L436 -60L404 40L440 130L406 220L430 310L410 400H-900Z',
        '#0A0608',
        { opacity: 0.6 },
      ),
      { x: 18, y: 26 },
    ) +
    fill('M-900 -400H420L396 -330L430 -250L400 -160L436 -60L404 40L440 130L406 220L430 310L410 400H-900Z', '#A8D4C0') +
    line('M-860 -360H370V360H-860', '#3A6A64', 6) +
    waves +
    times(5, i =>
      line(
        `M${412 + (i % 2) * 16} ${-90 + i * 44}q60 30 76 ${190 + i * 20 + 30 * sway(time, 3, i / 5)}`,
        '#7AC0B8',
        17,
        { opacity: 0.8 },
      ),
    ) +
    place(line('M0 -80V80M-80 0H80', '#3A2618', 5) + fill('M0 -76L14 0L0 76L-14 0Z', '#B8281E'), { x: -640, y: -220 }) +
    (fall > 0 ? '' : line(`M-800 60Q${(x - 800) / 2} 110 ${x - 100} 70`, '#B8281E', 9, { strokeDasharray: '22 16' })) +
    place(ship, {
      x: x + 120 * fall,
      y: 40 + 8 * sway(time, 3) + 900 * fall * fall,
      turn: 4 * sway(time, 2) + 110 * Math.min(1, fall * 1.6),
      scale: 1.25,
    });
  return seen(scene, mix(1.02, 1.2, sail), mix(0, 200, sail), mix(0, 60, fall)) + edges(0.6);
}

/**
 * An entry joins the patterns and words that describe a scene to its draw function and, where the
 * scene has figures, to its cast. The keys under players and looks are the strings that the scenes
 * pass to stage.player, so renaming one means renaming the other. The patterns carry no g flag, so
 * testing them again and again leaves no position behind. With satisfies each entry is checked as
 * a Tableau while the table keeps its own exact keys.
 */
export const feats = {
  adrift: {
    tells: [
      /\b(?:astronaut|spaceman|cosmonaut|miner)\b/,
      /\b(?:float\w*|drift\w*|tether|rope|spacewalk|airlock|line)\b/,
    ],
    unless:
      /\b(?:moon|mars|plants?|dog|cat|alien|inside|window|writes?|shak\w*|two|robot|wrench|corridor|catch\w*|miss(?:es)?)\b/,
    shows:
      'astronaut spaceman cosmonaut float drift tether dot speck become get small smaller disappear vanish between rope spacewalk airlock line break snap rip tear lose cut away space earth star ship spaceship station out helmet alone reach hand asteroid hold grip slowly safety cable',
    draw: adrift,
  },
  rescue: {
    tells: [
      /\b(?:firefighter|fireman|firewoman|hero)\b/,
      /\b(?:carr\w+|rescu\w*|sav\w*|brings?|out of)\b/,
      /\b(?:burning|fire|flames|house|building)\b/,
    ],
    unless: /\b(?:ladder|helicopter|tree|superhero|river|water)\b/,
    shows:
      'firefighter fireman firewoman hero carry rescue save bring run walk out burn fire flame house building child girl boy baby dog cat kitten puppy smoke arm door woman man explode behind',
    // Words for the rescued child are removed before asking whether the hero is a woman. For "a
    // firefighter carries a girl" the word girl would otherwise turn the firefighter into a woman.
    // The passenger is the first that fits of dog, cat and boy, and a girl if none does; animals
    // get a sitting gait in place of a pose.
    players: told => ({
      hero: {
        told: she(told.replace(/child|girl|baby/g, '')) ? 'a woman firefighter' : 'a firefighter',
        looks: { carries: { pose: 'carry', feel: 'worry' } },
      },
      saved: {
        told: /\bdog|\bpuppy/.test(told)
          ? 'a small dog'
          : /\bcat|\bkitten/.test(told)
            ? 'an orange cat'
            : /\bboy/.test(told)
              ? 'a boy in a blue shirt'
              : 'a girl in a yellow dress',
        looks: { a: /\bdog|\bpuppy|\bcat|\bkitten/.test(told) ? { gait: 'sit' } : { pose: 'sit', feel: 'worry' } },
      },
    }),
    draw: rescue,
  },
  skating: {
    tells: [/\bfigure skat\w*|\bice skat\w*|\bskater\b/, /\b(?:jump\w*|spin\w*|axel|turns?|lands?|ice|pirouette)\b/],
    unless: /\b(?:lake|pond|falls?|couple|two|cat|dog|penguin|skateboard\w*|hockey|kids|children)\b/,
    shows:
      'figure skater skate skating ice jump triple axel spin turn land pirouette leg foot one spotlight arena crowd audience rose rink olympic woman girl man dress perfect',
    // A male word counts when no female word stands beside it. A story with both, or with neither,
    // gets the young woman.
    players: told => ({
      skater: {
        told:
          /\b(?:man|boy|he)\b/.test(told) && !she(told)
            ? 'a young man with black hair in blue'
            : 'a young woman with a dark bun in a short blue dress',
        looks: {
          glides: { pose: 'slide', feel: 'smile' },
          spins: { pose: 'hold', feel: 'calm' },
          lands: { pose: 'pirouette', feel: 'smile' },
        },
      },
    }),
    draw: skating,
  },
  hoop: {
    tells: [
      /\b(?:ring|hoop)s? of fire|\b(?:burning|flaming|fiery) (?:ring|hoop)/,
      /\b(?:jump\w*|leap\w*|through|dives?)\b/,
    ],
    unless: /\b(?:car|motor\w*|dolphin|dragon|fish)\b/,
    shows:
      'ring hoop fire burn flame jump leap through dive acrobat lion tiger dog horse wolf cat circus trapeze artist tamer tent audience woman man girl boy',
    players: told => {
      // Takes the first animal named, or undefined when there is none, which leads to a human
      // acrobat. The word list is the same as the one in hoop, where it sets height and tilt; add
      // an animal to one list alone and its drawing and its flight no longer agree.
      const kind = /\b(lion|tiger|dog|horse|wolf|cat)\b/.exec(told)?.[1];
      const leaper: Player = kind
        ? { told: `a ${kind}`, size: 0.6, looks: { runs: { gait: 'run', count: 4 }, flies: { gait: 'run' } } }
        : {
            told:
              /\b(?:man|boy|he)\b/.test(told) && !she(told)
                ? 'a man with black hair in red'
                : 'a woman with black hair in a red leotard',
            size: 0.7,
            looks: { runs: { pose: 'run', count: 6 }, flies: { pose: 'dive', feel: 'smile' } },
          };
      return { leaper };
    },
    draw: hoop,
  },
  underBed: {
    tells: [/\bunder (?:the|her|his|my|a) bed\b/, /\b(?:look\w*|something|monster|eyes|breath\w*|hid\w*|hand)\b/],
    unless: /\b(?:cat|dog|shoes?|suitcase|cash|money|gift|hides under)\b/,
    shows:
      'under bed look something monster eye breathe hide girl boy child kid woman man torch flashlight night dark see little bedroom room kneel bend glow find shine there teddy',
    // The word girl outweighs he and his, so "a girl looks under his bed" shows a girl. With no
    // hint at all it is a girl too.
    players: told => ({
      child: {
        told:
          /\bboy|\bhe\b|\bhis\b/.test(told) && !/\bgirl/.test(told)
            ? 'a boy with brown hair in a blue shirt'
            : 'a girl with black curly hair in a yellow dress',
        looks: {
          stands: { pose: 'stand', feel: 'worry' },
          bends: { pose: 'tend', feel: 'thinking' },
          fears: { pose: 'recoil', feel: 'fear' },
        },
      },
    }),
    draw: underBed,
  },
  lesson: {
    tells: [
      /\b(?:bike|bicycle|cycl\w*)\b/,
      /\b(?:dad|father|mum|mom|mother|grandpa|grandfather|parent)\b/,
      /\b(?:teach\w*|learn\w*|lets? go|holds?|rid\w*|first)\b/,
    ],
    unless: /\b(?:falls?|crash\w*|behind him|rain|gift|motorbike)\b/,
    shows:
      'bike bicycle cycle dad father mum mom mother grandpa grandfather parent daughter son girl boy child kid teach learn let go hold ride notice run push first time park sunset summer alone seat without realise proud laugh help',
    players: told => ({
      dad: {
        told: /\b(?:mum|mom|mother)\b/.test(told)
          ? 'a woman with brown hair in a green jumper'
          : /\bgrand/.test(told)
            ? 'an old man with a white beard in a green jumper'
            : 'a man with a brown beard in a green jumper',
        looks: {
          runs: { pose: 'run', feel: 'smile', count: 6 },
          stops: { pose: 'stand', feel: 'smile' },
          cheers: { pose: 'up', feel: 'laugh' },
        },
      },
      child: {
        told: /\b(?:son|boy)\b/.test(told)
          ? 'a boy with brown hair in a red shirt'
          : 'a girl with brown pigtails in a red shirt',
        looks: { rides: { pose: 'ride', feel: 'laugh' } },
      },
    }),
    draw: lesson,
  },
  brink: {
    tells: [/\b(?:ship|boat)\b/, /\b(?:edge|end) of (?:the )?(?:map|world|chart|earth)\b/],
    shows: 'ship boat sail fall over edge end map world chart earth sea ocean drop pirate off water waterfall flat',
    draw: brink,
  },
} satisfies Record<string, Tableau>;
