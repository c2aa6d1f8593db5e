/*
 * Draws scenes of space travel and robots as SVG strings, one function to a scene. A function
 * reads variations from the told text, derives overlapping stretches of progress from the time,
 * and joins its layers from back to front before the camera framing and the dark edges are put on.
 * Where a loop is asked for, some scenes swap one-way movement for swaying, so that the end can
 * meet the beginning. The exported table connects the functions with their word patterns. Its
 * entries have no players, because the figures are drawn inside the scenes from the imported
 * helpers.
 */
import { circle } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
  mix,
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
import { globeOf } from './leavings';
import { backOf, oneIn } from './pair';
import { SUIT, suitBack } from './spacers';
import { tinkid, tinOf } from './tinfolk';
import { visage } from './visage';
import { WORN } from './words';

/** Rooms far out, who is awake in them, and machines that try something new. */

/** Half of her has always been hers. */
function cyborgeyes(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const one = oneIn(told);
  // A text that names both kinds counts as a cyborg. The choice affects only the metal's colours.
  const isAndroid = /\bandroid|\brobot/.test(told) && !/\bcyborg/.test(told);
  // The eyes open in two halves with a rest between 0.36 and 0.42, like somebody who wakes slowly.
  // The machine part starts at 0.5, before the lids are fully up at 0.54, so the glow grows out of
  // the last of that movement.
  const [opens, boots] = [done(t, 0.24, 0.36) * 0.5 + done(t, 0.42, 0.54) * 0.5, done(t, 0.5, 0.66)];
  const glow = /\bred\b/.test(told) ? '#FF4A3A' : /\bgreen\b/.test(told) ? '#7CFF8A' : '#5AE0FF';
  // A short blink around 0.8. It multiplies the lids of both the living eye and the lens, so they
  // close together.
  const blink = Math.abs(t - 0.8) < 0.014 ? 0.08 : 1;
  // The gaze moves aside by 0.74, stays there through the blink, and is back by 0.9. Both eyes are
  // given this value, and must be, or she would squint.
  const look = 0.8 * (done(t, 0.68, 0.74) - done(t, 0.84, 0.9));
  const [steel, light, deep] = isAndroid ? ['#DCE6F0', '#FFFFFF', '#9AACBE'] : ['#7E8EA0', '#C4D0DC', '#38424E'];
  // Covers only the right half of the face and so has to be painted after visage. The seven rivets
  // take their x from one list and their y from the other by the same index; the lists must stay
  // equally long.
  const plate =
    fill('M12 -104Q112 -96 112 -36Q112 52 62 110Q34 138 14 142L22 96L2 62L18 26L4 -20L20 -60Z', steel) +
    fill('M12 -104Q112 -96 112 -36Q112 -10 106 14Q80 -66 18 -74Z', light) +
    line('M20 -60L60 -56L104 -30M18 26L50 40L96 44M22 96L60 88L78 90', deep, 5) +
    times(7, i => disc([34, 92, 102, 88, 60, 34, 74][i]!, [-84, -66, 4, 66, 112, 124, 20][i]!, 4.5, deep)) +
    disc(52, 0, 36, deep) +
    disc(52, 0, 29, '#0E141C') +
    disc(52 + 7 * look, 0, 19, glow, 19 * opens * blink, { opacity: 0.25 + 0.75 * boots }) +
    disc(52 + 7 * look, 0, 8, '#FFFFFF', 8 * opens * blink, { opacity: boots }) +
    times(3, i => disc(52, 0, 24 + i * 5, 'none', undefined, { stroke: glow, strokeWidth: 2, opacity: 0.5 * boots })) +
    shine(52, 0, 150, glow, 0.85 * boots * blink);
  // The face and the plate share one placed group, so they scale together. The bars of text change
  // width in 30 steps over the run: the first is 60 wide at time 0 and 91 one step later, and the
  // remainder by 150 keeps the widths below 210.
  const scene =
    sky(['#06080F', '#121A2C', '#0A0E1A'], -450, 450) +
    times(
      7,
      i =>
        rect(-900 + i * 290, -470, 13, 940, '#1E2A42') +
        shine(-894 + i * 290, -200 + ((i * 173) % 400), 90, glow, 0.25 + 0.2 * sway(time, 2, i / 7)),
    ) +
    shine(260, 0, 620, glow, 0.3 * boots) +
    times(4, i => line(`M${330 + i * 60} -470Q${300 + i * 40} -200 ${210 + i * 13} ${-40 + i * 20}`, '#2A3852', 17)) +
    place(
      fill('M-260 620Q-240 330 -170 290Q-90 250 -60 214H60Q90 250 170 290Q240 330 260 620Z', '#1E2636') +
        line('M-120 290L-60 400M120 290L60 400', glow, 5, { opacity: 0.6 * boots }) +
        group(
          { clip: 'M-600 -900H600V304L190 290Q80 244 54 210H-54Q-80 244 -190 290L-600 304Z' },
          visage(one, { lids: opens * blink, gaze: [look, 0], iris: '#4A8AB0', smile: 0.02, brow: 0.1 }),
        ) +
        plate,
      { x: 0, y: -10, scale: 1.62 },
    ) +
    // What it sees is written on the air.
    (boots > 0.1
      ? `<g opacity="${(0.75 * boots).toFixed(2)}">${place(disc(0, 0, 120, 'none', undefined, { stroke: glow, strokeWidth: 4, strokeDasharray: '34 20' }), { x: 86, y: -10, turn: 360 * time })}${times(5, i => rect(330, -190 + i * 34, 60 + ((i * 47 + Math.floor(time * 30) * 31) % 150), 11, glow, 4))}${line('M210 -40L300 -130H330', glow, 4)}</g>`
      : '');
  // The picture starts under a shade of 0.34, which lifts in the same two steps as the eyelids.
  return seen(scene, mix(0.92, 1.08, done(t, 0.2, 1)), 0, 0) + dark(0.34 * (1 - opens)) + edges(0.6);
}

/** One lamp after the other, until there is only the light of home. */
function cabinlights(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The word for going out has to come after the lamps, within 40 characters and without a full
  // stop between them. Otherwise they all stay lit.
  const goOut = /\b(?:lights?|lamps?)\b[^.]{0,40}\b(?:out|off|dark)\b/.test(told);
  // The coat comes after the spread so that the white suit replaces whatever coat the description
  // brought.
  const one = { ...oneIn(told), coat: SUIT.white };
  // Lamps go out from left to right, 0.09 apart, and take 0.02 to do so. The first starts at 0.36
  // and the sixth is out at 0.83.
  const lamp = (i: number) => (goOut ? 1 - done(t, 0.36 + i * 0.09, 0.38 + i * 0.09) : 1);
  // The mean of the six lamps, used for light that belongs to the room as a whole. With three of
  // them out it is 0.5, and the shade over the cabin is 0.36. A change in the number of lamps has
  // to be made here too.
  const all = goOut ? (lamp(0) + lamp(1) + lamp(2) + lamp(3) + lamp(4) + lamp(5)) / 6 : 1;
  // A loop lets the planet swing about the middle; a single run carries it across the window once.
  const drift = stage.isLoop ? 60 * sway(time) : mix(-230, 170, time);
  // The shade is laid over the walls, lamps and buttons but under the porthole, so the planet
  // stays bright as the cabin darkens. The bluish glow around the window grows by the same
  // measure. The 16 bolts are 0.3927 radians apart, a sixteenth of a circle, and the clip keeps
  // stars and planet inside the glass.
  const scene =
    rect(-1400, -1400, 2800, 2800, '#5E6C84') +
    times(9, i => rect(-1300 + i * 300, -1400, 272, 2800, i % 2 ? '#6A7890' : '#64728A', 18)) +
    times(
      6,
      i =>
        rect(-720 + i * 250, -410, 190, 30, '#39455A', 10) +
        rect(-712 + i * 250, -404, 174, 17, '#FFF4D4', 7, { opacity: 0.08 + 0.92 * lamp(i) }) +
        shine(-625 + i * 250, -380, 330, '#FFF0C8', 0.5 * lamp(i)),
    ) +
    times(
      3,
      i =>
        rect(470 + i * 12, -230 + i * 130, 250, 104, '#4A566E', 12) +
        times(5, j =>
          disc(
            500 + i * 12 + j * 44,
            -178 + i * 130,
            10,
            ['#FF6A5A', '#FFD25A', '#7CE0A0', '#7FF0FF'][(i + j) % 4]!,
            10,
            { opacity: 0.3 + 0.7 * all },
          ),
        ),
    ) +
    rect(-1400, 380, 2800, 1000, '#3E4A60') +
    dark(0.72 * (1 - all), '#04060E') +
    place(
      disc(0, 0, 318, '#2E3A50') +
        disc(-4, -6, 308, '#8492A8') +
        times(16, i => disc(287 * Math.cos(i * 0.3927), 287 * Math.sin(i * 0.3927), 12, '#39455A')) +
        group(
          { clip: circle(0, 0, 262) },
          rect(-270, -270, 540, 540, '#04061A'),
          starlight(90, 262, { top: -262, wide: 262, time }),
          place(globeOf(told, time), { x: drift, y: 70, scale: 1.75 }),
        ) +
        disc(0, 0, 262, 'none', undefined, { stroke: '#1A2436', strokeWidth: 17 }) +
        line('M-170 -130Q-120 -196 -40 -214', '#FFFFFF', 13, { opacity: 0.35 }),
      { x: 60, y: -50 },
    ) +
    shine(60 + drift * 0.4, 0, 520, '#8AC8FF', 0.25 + 0.3 * (1 - all)) +
    place(backOf(one, 3 + 2 * sway(time, 1), true), { x: -250, y: 520, scale: 1.22 }) +
    place(rect(-70, -10, 140, 34, SUIT.deep, 14), { x: -250, y: 232, scale: 1.1 }) +
    line('M-330 260Q-350 380 -336 520', '#8AC8FF', 9, { opacity: 0.4 });
  // In a loop the zoom and the shift stay fixed, since a slow push inwards would jump back at the
  // join.
  return (
    seen(
      scene,
      fits(stage, 480) * (stage.isLoop ? 1.04 : mix(1, 1.16, time)),
      stage.isLoop ? 0 : mix(0, 30, time),
      -10,
    ) + edges(0.5)
  );
}

/** It had been counted: there were five of them on board, and all five were asleep. */
function darkcorridor(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Phrases such as "someone is" or "somebody moves" are cut out first, because they may mean the
  // thing in the dark. If nobody else is named, no astronaut is drawn and the corridor is seen
  // empty.
  const isThere = /\b(?:astronaut|cosmonaut|man|woman|she|he|engineer|girl|boy|captain|crew|somebody|someone)\b/.test(
    told.replace(/\b(?:something|somebody|someone) (?:moves|is)/g, ''),
  );
  const glide = mix(0, 1, t);
  // The crossing runs evenly from 0.5 to 0.66. The shape is drawn only strictly between 0 and 1,
  // and after that there is nothing to see until the eyes come.
  const crosses = Math.min(1, Math.max(0, (t - 0.5) / 0.16));
  // Brings the shape back in the middle, lights its eyes, lets it grow from 0.6 to 0.84, and
  // starts the shaking of the view.
  const looks = done(t, 0.78, 0.84);
  // The lamp falters four times, for 0.013 to either side of these moments: twice about the start
  // of the crossing and twice in the empty stretch before the eyes.
  const flick = [0.46, 0.5, 0.7, 0.73].some(at => Math.abs(t - at) < 0.013) ? 0.12 : 1;
  // Twelve ribs share the length of the corridor, and the run moves them on by three places. As
  // they are one place apart, the final set of positions is the same as the first. Sorting puts
  // the farthest first, which matters because nearer ribs have to be painted over them.
  const frames = Array.from({ length: 12 }, (_, i) => ((i + glide * 3) % 12) / 12).sort((a, b) => a - b);
  const rib = (own: number) => {
    // The power makes ribs creep while far off and rush when near: the size is 0.1 at the far end,
    // about 0.42 halfway and close to 1.8 at the viewer.
    const size = 0.1 + 1.7 * own ** 2.4;
    // Ribs get dimmer towards the viewer, so the eye is led to the lit far end.
    const lit = Math.max(0, 1 - own * 0.9);
    return place(
      line('M-330 -470H330L560 -230V230L330 470H-330L-560 230V-230Z', '#0A0F1A', 130) +
        line('M-330 -470H330L560 -230V230L330 470H-330L-560 230V-230Z', '#2E3B52', 84, { opacity: 0.4 + 0.6 * lit }) +
        line('M-330 -440H330L530 -220V220L330 440H-330L-530 220V-220Z', '#7A8CA8', 9, { opacity: 0.3 + 0.5 * lit }) +
        [-1, 1]
          .map(s =>
            rect(s * 545 - 12, -60, 24, 120, s > 0 && Math.round(own * 12) % 4 === 0 ? '#FF4A3A' : '#1A2436', 8),
          )
          .join(''),
      { scale: size },
    );
  };
  // Almost black, so it shows mainly against the pale disc at the end of the corridor. The eyes
  // have no opacity during the crossing, because looks is still 0 then.
  const thing =
    fill('M-60 130Q-70 -40 -26 -80Q-30 -130 0 -134Q30 -130 26 -80Q70 -40 60 130Z', '#020308') +
    line('M-50 -30Q-110 20 -90 110M50 -30Q110 20 90 110', '#020308', 17) +
    [-11, 11]
      .map(x => disc(x, -104, 4.5, '#FF5A4A', 4.5, { opacity: looks }) + shine(x, -104, 34, '#FF5A4A', 0.9 * looks))
      .join('');
  const beam = { x: 10 * sway(time, 2), y: 6 * sway(time, 3) };
  // Ribs below 0.46 are painted before the shape and the others after it, so it stands among them
  // and nearer ribs can cover it. The two filters must keep the same limit, or ribs would be
  // doubled or lost.
  const scene =
    rect(-1400, -1400, 2800, 2800, '#05070E') +
    shine(0, 0, 260, '#3A4E70', 0.7 * flick) +
    disc(0, 0, 62, '#5A6E90', 74, { opacity: 0.75 * flick }) +
    frames
      .filter(own => own < 0.46)
      .map(rib)
      .join('') +
    // As far away as the lamp reaches.
    (crosses > 0 && crosses < 1
      ? place(thing, { x: mix(-190, 190, crosses), y: 10, scale: 0.62 })
      : looks > 0
        ? place(thing, { x: 4, y: 6, scale: mix(0.6, 0.84, looks) })
        : '') +
    frames
      .filter(own => own >= 0.46)
      .map(rib)
      .join('') +
    // The lamp in somebody's hand.
    place(
      disc(0, 0, 330, '#FFF6DC', 330, { opacity: 0.1 * flick }) +
        disc(0, 0, 230, '#FFF6DC', 230, { opacity: 0.1 * flick }) +
        shine(0, 0, 420, '#FFF6DC', 0.24 * flick),
      beam,
    ) +
    times(14, i =>
      disc(-600 + ((i * 173 + 60 * time) % 1200), -300 + ((i * 97) % 600), 4 + (i % 3) * 2, '#C8D4E4', undefined, {
        opacity: 0.5,
      }),
    ) +
    (isThere
      ? place(suitBack(0, { reach: 0.5 }), {
          x: -190 + 10 * sway(time, 1),
          y: 520 + 14 * sway(time, 1, 0.3),
          scale: 0.82,
          turn: 5 * sway(time, 1) - 3 - 4 * looks,
        })
      : '');
  // The tremble is scaled by looks and is therefore absent until the eyes light up. It moves the
  // framed picture as a whole, while the dark edges outside it keep still.
  return place(seen(scene, mix(1, 1.06, time)), { x: 5 * looks * Math.sin(time * 160) }) + edges(0.7);
}

/** The last metres are always the longest. */
function moonrocket(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isRed = /\bmars\b|\bred planet\b/.test(told);
  const [land, light, pit] = isRed ? ['#B8603E', '#E09468', '#7E3A28'] : ['#A0A4B4', '#D0D4E0', '#6E7284'];
  // The window opens before 0, so the rocket is already coming down when the scene begins. It
  // stands at 0.66.
  const down = done(t, -0.2, 0.66);
  // The engine burns a little past the touchdown and is out at 0.7. The later steps rely on that
  // order: the door starts to open at 0.78.
  const burn = 1 - done(t, 0.64, 0.7);
  const legs = done(t, 0.2, 0.36);
  const opens = done(t, 0.78, 0.92);
  const ground = 350;
  // The rocket's own 0 is the base of its hull. At rest that is 276, and the pads of the unfolded
  // legs reach 76 further down to 352, just on the ground line of 350. The legs' length and the 74
  // belong together.
  const y = mix(-90, ground - 74, down);
  const flame = 0.85 + 0.15 * Math.sin(time * 320);
  // Grows as the ground comes near and is cut off with the engine, so dust and glow on the ground
  // end when the flame does.
  const near = done(t, 0.3, 0.62) * burn;
  // The flame and the legs come first and are partly hidden by the hull. Legs spread from 96 to
  // 170 to either side as they unfold. The lit doorway lengthens from its top edge downwards, up
  // to 58.
  const rocket =
    (burn > 0
      ? shine(0, 60, 330, '#FFC06A', burn) +
        fill(`M-60 10Q-70 ${120 * flame} 0 ${230 * flame}Q70 ${120 * flame} 60 10Z`, '#FFA03A', { opacity: burn }) +
        fill(`M-30 10Q-34 70 0 ${130 * flame}Q34 70 30 10Z`, '#FFF6D0', { opacity: burn })
      : '') +
    [-1, 1]
      .map(
        s =>
          line(`M${s * 70} -60L${s * mix(96, 170, legs)} ${mix(-60, 66, legs)}`, '#8A94A8', 17) +
          rect(s * mix(96, 170, legs) - 30, mix(-66, 62, legs), 60, 14, '#5A6478', 6),
      )
      .join('') +
    fill('M-100 0Q-130 -250 -84 -360Q-46 -450 0 -486Q46 -450 84 -360Q130 -250 100 0Z', '#F2F4F8') +
    fill('M34 0Q100 -250 0 -486Q46 -450 84 -360Q130 -250 100 0Z', '#BCC6D4') +
    fill('M-72 -384Q-40 -452 0 -486Q40 -452 72 -384Q0 -360 -72 -384Z', '#E0503E') +
    rect(-112, -90, 224, 20, '#E0503E') +
    disc(0, -270, 46, '#5A6478') +
    disc(0, -270, 34, '#FFE29A') +
    rect(-30, -64, 60, 64, '#39455A', 8) +
    rect(-24, -58, 48, 58 * opens, '#FFE9A8', 5) +
    rect(-60, -6, 120, 20, '#5A6478', 8);
  // The sway of the rocket is multiplied by 1 - down, so it stands upright when it lands, and the
  // tremble ends with the engine. The strip of light from the door starts at y 276 and x 14 to 66,
  // which matches the rocket only in its resting place at x 40.
  const scene =
    rect(-2600, -2600, 5200, 5200, isRed ? '#3A1A26' : '#05060F') +
    starlight(150, 240, { time }) +
    (isRed ? disc(-420, -260, 26, '#E8DCD0') : place(globeOf('earth', time), { x: -430, y: -230, scale: 1.15 })) +
    fill('M-1300 250L-1000 130L-760 210L-520 90L-260 220L140 170L420 230L700 110L980 200L1300 150V500H-1300Z', pit) +
    fill(`M-1300 ${ground - 50}Q-500 ${ground - 100} 0 ${ground - 60}T1300 ${ground - 50}V1400H-1300Z`, land) +
    many(13, 6, ({ between }, i) => {
      // Craters keep an even spacing of 140 across the ground; only their depth in the picture and
      // their size vary.
      const x = -860 + i * 140;
      const yy = between(ground - 10, 440);
      const r = between(26, 60);
      return (
        disc(x, yy, r, pit, r * 0.3) + line(`M${x - r} ${yy + 2}Q${x} ${yy + r * 0.5} ${x + r} ${yy + 2}`, light, 5)
      );
    }) +
    disc(40, ground + 4, 210 * down, '#1A1A2A', 17, { opacity: 0.45 * down }) +
    (near > 0 ? shine(40, ground, 560, '#FFD08A', 0.6 * near) : '') +
    place(rocket, { x: 40 + 4 * burn * Math.sin(time * 300), y, turn: 2.5 * sway(time, 1) * (1 - down) }) +
    (near > 0
      ? many(50, 5, ({ between, next }, i) => {
          // A puff travels outwards three times during the run, to the right for odd numbers and
          // to the left for even ones. Its opacity reaches 0 at the far end, so starting again
          // beside the flame leaves no visible jump.
          const own = (next() + time * 3) % 1;
          return disc(
            40 + (i % 2 ? 1 : -1) * (60 + 620 * own),
            ground + 6 - between(0, 110) * own,
            between(20, 60) * (0.4 + own),
            light,
            undefined,
            { opacity: 0.7 * near * (1 - own) },
          );
        })
      : '') +
    (opens > 0
      ? fill(`M${14} ${ground - 74}H66L${130} ${ground + 40}H${-50}Z`, '#FFE9A8', { opacity: 0.5 * opens })
      : '');
  return seen(scene, fits(stage, 460) * mix(1, 1.1, t), mix(0, 30, t), mix(0, 20, t)) + edges(0.45);
}

/** First it counts, and then it forgets to. */
function robotdances(time: number, stage: Stage) {
  const { told } = stage;
  // Learning is a change from stiff to loose that cannot join up with its own start, so a loop
  // shows the finished dancer throughout.
  const learns = /\blearn\w*|\btries\b|\bpractis\w*|\bpractic\w*/.test(told) && !stage.isLoop;
  const isStreet = /\b(?:street|city|subway|town|rain)\b/.test(told);
  // 1 is the counting robot and 0 the dancer. Arms, tilt, hop and sideways steps are all blended
  // by this, between 0.3 and 0.5.
  const stiff = learns ? 1 - done(time, 0.3, 0.5) : 0;
  // Eight beats make four full swings of the sine, so the body is in the same pose at time 0 and
  // time 1.
  const beat = time * 8;
  const s = Math.sin(beat * Math.PI);
  const c = Math.cos(beat * Math.PI);
  // Two beats make one swing but two hops, since the sign is dropped. A stiff robot lifts 6
  // instead of 46.
  const hop = Math.abs(s) * mix(46, 6, stiff);
  // One turn on the spot, done by narrowing the figure: the cosine goes from 1 through -1, where
  // it is mirrored, back to 1. Loops leave it out.
  const spin = !stage.isLoop && time > 0.7 && time < 0.8 ? Math.cos(((time - 0.7) / 0.1) * Math.PI * 2) : 1;
  // The lights, windows, tiles and notes pick from these with a remainder by 5, so a change in
  // their number has to be made in those places as well.
  const tones = ['#FF5AA0', '#5AD8FF', '#FFD25A', '#9A7AFF', '#7CFF9A'];
  // Advances by one at a beat, and the colours of beams, windows and floor jump along together.
  const step = Math.floor(beat) % 5;
  // The hop raises the robot and shrinks its shadow by the same number. During the turn a width
  // below 0.08 is held at 0.08, so the figure does not vanish when seen edge on. While stiff, the
  // tilt and one arm follow only the sign of the sine and so snap from one pose to the other; once
  // loose, they glide.
  const scene =
    rect(-1300, -1300, 2600, 2600, isStreet ? '#141A34' : '#241A3E') +
    (isStreet
      ? times(
          11,
          i =>
            rect(-1000 + i * 186, 250 - 260 - ((i * 97) % 260), 172, 700, i % 2 ? '#1C2446' : '#222C54') +
            times(9, j =>
              (i + j) % 3
                ? rect(
                    -980 + i * 186 + (j % 3) * 50,
                    20 - ((i * 97) % 260) + Math.floor(j / 3) * 62,
                    28,
                    34,
                    tones[(i + j + step) % 5]!,
                    3,
                    { opacity: 0.7 },
                  )
                : '',
            ),
        )
      : times(9, i => rect(-1000 + i * 230, -460, 210, 730, '#2C2048', 8))) +
    times(5, i =>
      place(fill('M-10 0L-130 900H130L10 0Z', tones[(i + step) % 5]!, { opacity: 0.26 }), {
        x: -560 + i * 280,
        y: -480,
        turn: 20 * sway(time, 2, i / 5),
      }),
    ) +
    place(
      disc(0, 0, 84, '#C8D2E4') +
        times(7, i =>
          times(7, j =>
            rect(-80 + j * 24, -80 + i * 24, 20, 20, (i + j + Math.floor(beat)) % 3 ? '#8A9ABC' : '#FFFFFF', 2, {
              opacity: Math.hypot(-70 + j * 24, -70 + i * 24) < 76 ? 1 : 0,
            }),
          ),
        ) +
        line('M0 -84V-200', '#8A9ABC', 7) +
        shine(0, 0, 260, '#FFFFFF', 0.4),
      { x: 0, y: -330 },
    ) +
    rect(-1300, 262, 2600, 1200, '#1A1430') +
    times(8, i =>
      times(3, j =>
        fill(
          `M${-800 + i * 200 - (i - 4) * -j * 16} ${270 + j * 60}h190l${(i - 3.5) * 14} 54h-196Z`,
          tones[(i * 2 + j + step) % 5]!,
          { opacity: (i + j + step) % 2 ? 0.75 : 0.25 },
        ),
      ),
    ) +
    disc(0, 386, 150 - hop, '#0A0818', 15, { opacity: 0.5 }) +
    `<g transform="translate(${(60 * sway(time, 2) * (1 - stiff)).toFixed(1)} ${(386 - hop).toFixed(1)}) rotate(${(mix(9 * c, 3 * Math.sign(s), stiff)).toFixed(1)}) scale(${(1.14 * (Math.abs(spin) < 0.08 ? 0.08 : spin)).toFixed(2)} 1.14)">${tinkid(
      tinOf(told),
      {
        hands: [
          [mix(-140, -104, stiff), mix(-170 - 100 * s, -130, stiff)],
          [mix(140, 104, stiff), mix(-170 + 100 * s, -130 + 70 * Math.sign(s), stiff)],
        ],
        mood: stiff > 0.5 ? 0 : 1,
        gaze: [0, 0.6],
        tip: mix(12 * s, 5, stiff),
        step: beat * Math.PI,
      },
    )}</g>` +
    times(8, i => {
      // Notes rise by 520 twice in a run, an eighth of a rise apart. Their scale is 0 at both ends
      // of the way, which hides the return to the floor.
      const own = (time * 2 + i / 8) % 1;
      return place(disc(0, 0, 15, tones[i % 5]!, 11) + line('M13 -2V-56Q30 -44 32 -24', tones[i % 5]!, 7), {
        x: (i % 2 ? 1 : -1) * (230 + 90 * Math.sin(own * 6 + i)),
        y: 250 - 520 * own,
        scale: Math.sin(own * Math.PI),
        turn: 16 * Math.sin(own * 9),
      });
    });
  // The picture swells by up to 0.015 with the hops, in time with the beat.
  return seen(scene, fits(stage, 440) * (1.03 + 0.015 * Math.abs(s)), 0, 0) + edges(0.45);
}

/**
 * Shared by the shows lists of the two scenes that play on board, so both know the same words for
 * a ship.
 */
const SHIP = 'spaceship ship space station spacecraft starship';

/**
 * The patterns expect lower-case text, as none of them has a case flag.
 */
export const cabins = {
  cyborgeyes: {
    tells: [
      /\b(?:cyborgs?|android|half robot|half machine)\b/,
      /\beyes?\b/,
      /\b(?:opens?|opening|glow\w*|wak\w*|turns?|lights?|close[- ]?up|blink\w*|flicker\w*)\b/,
    ],
    unless: /\b(?:pod|capsule|cryo\w*|fight\w*|army|city|field|leans?|runs?|two|lab|scientist)\b/,
    shows: `${WORN} woman man girl boy her his cyborg android half robot machine eye open glow wake turn light up close-up close blink flicker red blue green one first time slowly metal look camera activate boot scan`,
    draw: cyborgeyes,
  },
  cabinlights: {
    tells: [
      /\b(?:astronaut|cosmonaut)\b/,
      /\b(?:window|porthole|viewport)\b/,
      /\b(?:looks?|looking|star(?:es|ing)|watch\w*|gaz\w*)\b/,
    ],
    unless:
      /\b(?:break\w*|explod\w*|smaller|bigger|frost\w*|writ\w*|hand ?-?prints?|alien|something|someone|tomato\w*|plant\w*|cockpit|knock\w*|face|two|hamster|cat|dog|wav\w*)\b/,
    shows: `${WORN} ${SHIP} astronaut cosmonaut look stare watch gaze out of round window porthole viewport glass earth planet moon mars saturn star drift pass behind light lamp cabin go turn off out one by other dark alone lonely sad home miss push-in push slow float inside`,
    draw: cabinlights,
  },
  darkcorridor: {
    tells: [
      /\b(?:corridor|hallway|tunnel|passage)\b/,
      /\b(?:astronaut|cosmonaut|spaceship|space ?ship|space ?station|starship|spacecraft)\b/,
      /\b(?:something|shape|shadow|creature|figure|alien|monster|moves?|dark)\b/,
    ],
    unless:
      /\b(?:pods?|capsules?|robot woman|run(?:s|ning)?|alarm|hand ?-?prints?|window|fight\w*|shoots?|train|two|crew runs|lights? come)\b/,
    shows: `${WORN} ${SHIP} astronaut cosmonaut engineer captain man woman float drift walk go down through long dark corridor hallway tunnel passage something move far end shape shadow creature figure alien monster appear flashlight torch light flicker empty scary see there`,
    draw: darkcorridor,
  },
  moonrocket: {
    tells: [
      /\b(?:rockets?|lander|lunar module|spaceship|space ?ship)\b/,
      /\b(?:moon|mars|red planet)\b/,
      /\b(?:lands?|landing|touch\w* down|sets? down|arriv\w*)\b/,
    ],
    unless:
      /\b(?:flag|hamster|cat|dog|astronaut|man|woman|girl|boy|crash\w*|alien\w*|robot|window|cockpit|inside|ocean|water|fleet|storm)\b/,
    shows:
      'rocket lander lunar module spaceship ship moon mars red planet land touch down set arrive slowly dust first time surface earth star leg door open light flame engine crater small',
    draw: moonrocket,
  },
  robotdances: {
    tells: [/\b(?:robots?|droid|android)\b/, /\b(?:danc\w*|disco|breakdanc\w*|moonwalk\w*)\b/],
    unless: /\b(?:giant|huge|girl|boy|man|woman|couple|two|cat|dog|fight\w*|field|army|grandma|people)\b/,
    shows:
      'robot droid android dance disco breakdance moonwalk learn try practise practice little small cute old rusty street city club party room floor music light night alone happy funny star',
    draw: robotdances,
  },
} satisfies Record<string, Tableau>;
