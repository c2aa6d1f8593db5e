/*
 * Draws four street scenes as SVG text, one still per call: a car that lets a man out, walking
 * shoes, a craft flying between towers, and a patrol car stopping at a cabin. Each draw function
 * takes a time and a stage, searches the wording in stage.told for colours, weather and cast, and
 * turns the time into overlapping progress values. It then joins shapes from back to front, so the
 * order of the terms decides what covers what. The saloon serves two scenes and the table at the
 * end ties each scene to its patterns. The code here keeps nothing between calls.
 */
import { beam, place, stop } from '../../../assets/src/lib/svg';
import { afoot, type Walker } from './afoot';
import type { Stage, Tableau } from './kit';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  seen,
  shine,
  sky,
  starlight,
  sway,
  times,
  turned,
} from './kit';
import { blocks } from './lands';
import { pairIn, TONES } from './pair';
import { falling, flakes, splashes } from './rain';
import { ANYBODY, WET, WORN } from './words';

/** Who gets out of a car, who only goes by, and what drives where there is no road. */

const BEAM = beam([stop(0, '#FFF0B8', 1), stop(1, '#FFF0B8', 0)], 396, 0, 1060, 0);

/** From the side, looking to the right: 820 long, with its wheels on 0. */
export function saloon([paint, shade]: readonly [string, string], { turn = 0, lit = 1, door = 0 } = {}) {
  // Only the hub and its spokes take the turn, since a plain round tyre looks the same at any
  // angle. Five spokes stand 72 degrees apart, which closes the circle. The hub is drawn round its
  // own 0,0 and then placed, so it spins about its centre and not about the car.
  const wheel = (x: number) =>
    disc(x, -56, 72, '#0A0A12') +
    disc(x, -56, 56, '#16161F') +
    place(disc(0, 0, 34, '#A8B0C0') + times(5, i => place(rect(-4, -32, 8, 30, '#5A6274', 3), { turn: i * 72 })), {
      x,
      y: -56,
      turn,
    });
  // Paint order matters: shadow, body, glass, wheels, lamps, then the door on top of all. The
  // headlight wedge starts at x 396, where the gradient BEAM also starts, and the gradient has
  // faded out by 1060, before the wedge ends at 1100, so no hard edge shows. Moving one means
  // moving the other. The door's free edge is what opens: at door 0 it lies at x -200 from y -196
  // to -66, at door 1 at x -320 from -186 to -20, longer and lower as it nears the viewer.
  return (
    disc(0, 2, 440, '#000000', 20, { opacity: 0.45 }) +
    fill(
      'M-410 -70Q-420 -160 -340 -176L-226 -186Q-150 -280 -60 -284H70Q160 -280 236 -188Q370 -180 400 -130Q416 -100 408 -66H-400Z',
      paint,
    ) +
    fill('M-410 -96Q0 -78 410 -100L408 -50H-400Z', shade) +
    fill('M-196 -188Q-130 -262 -62 -264H-12V-188ZM14 -188V-264H66Q140 -258 204 -188Z', '#1E2A40') +
    fill('M-170 -188Q-110 -254 -62 -262L-110 -188ZM60 -188L92 -258L116 -248L92 -188Z', '#FFFFFF', { opacity: 0.2 }) +
    line('M-200 -184Q0 -176 214 -184', '#FFFFFF', 5, { opacity: 0.35 }) +
    line('M2 -264V-90M-206 -180Q-226 -130 -206 -90', '#000000', 5, { opacity: 0.35 }) +
    rect(-70, -160, 44, 11, '#C8D0DC', 5) +
    rect(140, -160, 44, 11, '#C8D0DC', 5) +
    wheel(-244) +
    wheel(250) +
    fill('M372 -158Q404 -150 404 -120L366 -124Z', '#FFF4C8') +
    rect(-412, -150, 22, 34, '#FF4A3A', 6) +
    (lit > 0
      ? shine(400, -136, 230, '#FFF0B8', 0.9 * lit) +
        fill('M396 -150L1100 -230V40L396 -112Z', BEAM, { opacity: 0.3 * lit }) +
        shine(-404, -134, 120, '#FF4A3A', 0.7 * lit)
      : '') +
    // It opens towards us.
    (door > 0.02
      ? fill(`M-200 -180L${-200 - 120 * door} ${-196 + 10 * door}V${-66 + 46 * door}L-200 -74Z`, shade) +
        fill(`M-206 -190Q-${196 + 60 * door} -250 ${-160 - 90 * door} -262L${-200 - 116 * door} -194Z`, '#3E5876', {
          opacity: 0.8,
        }) +
        fill('M-196 -184H-6V-78H-196Z', '#3A2A2E') +
        shine(-100, -150, 150, '#FFE0A0', 0.7 * door)
      : '')
  );
}

/**
 * Body paint and lower shade for a car whose colour isn't named. The colour pattern in arrives
 * doesn't list black, so a "black car" gets this pair as well.
 */
const DARK = ['#1E2030', '#0E101C'] as const;

/** He gets out, and she doesn't step back. */
function arrives(time: number, stage: Stage) {
  const { told } = stage;
  // All the moves below are windows on t, and they overlap on purpose: the car has stopped by 0.2,
  // the door opens from 0.22, he rises from 0.28, walks from 0.44, and the door shuts behind him
  // between 0.52 and 0.6. Shifting one window means checking its neighbours.
  const t = turned(time, stage);
  const [he, she] = pairIn(told);
  const isWet = WET.test(told);
  // She is left out unless some word points to a woman or to the teller ("me"). Her figure is
  // still worked out further down, but it isn't drawn, and both his goal and the framing change
  // with this flag.
  const isAlone = !/\b(?:woman|girl|she|her|lady|wife|lover|heroine|me)\b/.test(told);
  // The looks found in the text are kept only where it names them: a coloured suit keeps he.coat,
  // named hair keeps he.hair. Otherwise he goes dark, whatever pairIn gave him.
  const he2: Walker = {
    ...he,
    crown: false,
    coat: /\b(?:white|blue|grey|gray|red) suit/.test(told) ? he.coat : '#23202E',
    legs: '#1A1824',
    cut: /\bcoat\b/.test(told) ? 'coat' : 'jacket',
    hair: /\b(?:blond|white|silver|red|grey) hair/.test(told) ? he.hair : '#1E1822',
  };
  // One word may stand between colour and dress, so "red silk dress" gives red, while "red long
  // silk dress" gives nothing and the fallbacks below decide.
  const dress = /\b(red|blue|green|yellow|white|black|pink|purple|golden|silver) (?:\w+ )?dress/.exec(told)?.[1];
  // The colour of her dress is settled in this order: a named dress colour found in TONES, then
  // her own coat colour if a coat or jacket is mentioned, then a fixed red.
  const she2: Walker = {
    ...she,
    crown: false,
    cut: 'dress',
    coat: TONES[dress ?? ''] ?? (/\b(?:coat|jacket)\b/.test(told) ? she.coat : '#C8243A'),
  };
  // The window opens at -0.1, so at t 0 the car is already under way and doesn't start from a
  // standstill.
  const drive = done(t, -0.1, 0.2);
  // Opening times the reverse of closing: the first factor brings the door from 0 to 1, the second
  // takes it back to 0. Both windows lie apart, so it stands fully open from 0.32 to 0.52.
  const door = done(t, 0.22, 0.32) * (1 - done(t, 0.52, 0.6));
  const out = done(t, 0.28, 0.44);
  const walk = done(t, 0.44, 0.86);
  const goal = isAlone ? 200 : 190;
  const carX = mix(-1500, -400, drive);
  // He is tied to the car until he walks. The car has been at -400 since 0.2, so the walk leads
  // from -270 to the goal and no late movement of the car can drag him along.
  const x = mix(carX + 130, goal, walk);
  const near = done(t, 0.5, 0.96);
  // Steps follow the walked share and not the clock, so the legs slow down with him. The stride
  // drops to 0 just before the end, at 0.985, to let him stand instead of freezing in mid-step.
  // The lean is greatest as he starts to rise and gone once he is out.
  const man = afoot(he2, {
    x,
    y: mix(352, 396, out),
    high: 590,
    lean: 16 * (1 - out) * Number(out > 0),
    step: walk * 4,
    stride: walk > 0 && walk < 0.985 ? 24 : 0,
    mien: { nod: 5 * near, isGlad: near > 0.9 },
  });
  // She blinks once, with her eyes shut between t 0.58 and 0.62, while he is on his way. The flip
  // turns her to face him, and her nod has the opposite sign to his.
  const her = afoot(she2, {
    x: 420,
    y: 400,
    high: 550,
    flip: true,
    mien: { nod: -7 * near, shut: Math.abs(t - 0.6) < 0.02 ? 1 : 0.1 },
  });
  const paint =
    TONES[
      /\b(red|blue|white|grey|gray|silver|green) (?:\w+ )?(?:car|limousine|limo|sedan|mercedes|bmw)/.exec(told)?.[1] ??
        ''
    ];
  // The man appears in two places in this chain, and the tests exclude each other: while out is
  // below 0.5 he is painted before the car and hidden by it, from 0.5 on he is painted after it
  // with a shadow of his own. Before out starts, neither draws him. The wheels turn by carX
  // itself: at scale 1.02 the hub sits about 57 above the road, and a wheel of that radius rolls
  // one degree for about each unit travelled. The streaks on the road are scattered by a
  // remainder, not at random, so they keep their places: i 5 gives 1985 % 1700 = 285, hence -615.
  const scene =
    sky(['#0C1028', '#222850', '#4A3E68'], -450, 230) +
    blocks(250, {
      high: 330,
      tones: ['#191D40', '#20264C'],
      panes: [3, 2],
      lit: '#E8A858',
      dark: '#14183A',
      every: 4,
    }) +
    // A door with a light over it: that is where she was.
    rect(480, -190, 220, 440, '#3A2A3E', 6) +
    rect(510, -160, 160, 410, '#FFD08A', 4) +
    line('M590 -160V250', '#3A2A3E', 9) +
    fill('M450 -190H730L760 -130H420Z', '#8E2438') +
    shine(590, 0, 460, '#FFC878', 0.55) +
    rect(-1300, 250, 2600, 1100, '#23284A') +
    rect(-1300, 250, 2600, 12, '#5A628A') +
    times(12, i =>
      rect(
        -900 + ((i * 397) % 1700) + 16 * sway(time, 2, i / 7),
        282 + i * 15,
        130 + (i % 4) * 40,
        6,
        i % 3 ? '#FFCF8A' : '#FF7A8A',
        3,
        { opacity: isWet ? 0.35 : 0.1 },
      ),
    ) +
    line('M120 -450V260', '#0A0C1E', 15) +
    disc(120, -420, 24, '#FFF0C0') +
    shine(120, -410, 480, '#FFD890', 0.55) +
    (out > 0 && out < 0.5 ? man.body + man.arm : '') +
    place(saloon(paint ? [paint, '#2A2436'] : DARK, { turn: carX, lit: 1, door }), { x: carX, y: 388, scale: 1.02 }) +
    (isAlone ? '' : disc(420, 404, 90, '#05060F', 11, { opacity: 0.5 }) + her.body + her.arm) +
    (out >= 0.5 ? disc(x, 400, 96, '#05060F', 11, { opacity: 0.5 }) + man.body + man.arm : '') +
    splashes(time, isWet ? 26 : 0, 300, 450) +
    (isWet ? falling(170, 4, time, { long: 64 }) : '');
  // The view closes in as he comes near. With both of them it goes to 1.5 and centres on 300,
  // between his 190 and her 420; alone it stays wider and nearer to him.
  return (
    seen(scene, mix(1, isAlone ? 1.3 : 1.5, near), mix(-40, isAlone ? 160 : 300, near), mix(0, -10, near)) + edges(0.6)
  );
}

/** One sees only the shoes, and where they go. */
function shoes(time: number, stage: Stage) {
  const { told } = stage;
  // Heels win over the rest. A woman gets them even if no shoe is named, unless boots, sneakers or
  // trainers are mentioned; what is neither heels nor boots ends as a laced shoe.
  const isHeels =
    /\b(?:heels?|stilettos?|pumps)\b/.test(told) ||
    (/\b(?:woman|lady|she|girl)\b/.test(told) && !/\b(?:boots|sneakers|trainers)\b/.test(told));
  const isBoots = !isHeels && /\b(?:boots|soldier|cowboy|wellies)\b/.test(told);
  const named =
    /\b(red|blue|green|yellow|white|black|pink|purple|golden|silver|brown) (?:high )?(?:\w+ )?(?:heels?|shoes?|boots|sneakers|pumps|stilettos)/.exec(
      told,
    )?.[1];
  const tone = TONES[named ?? ''] ?? (isHeels ? '#D0283C' : '#2E2630');
  const isWet = WET.test(told);
  const hasPuddle = /\bpuddle/.test(told);
  const isSnowy = /\bsnow/.test(told);
  // Any text that isn't wet gets fog too, even when it names none, so a dry street has something
  // moving in it.
  const isFoggy = /\bfog\w*|\bmist/.test(told) || !isWet;
  // With heels the leg is bare, otherwise it is a trouser leg. The leg below picks the one or the
  // other by the same flag.
  const [skin, cloth] = isHeels ? ['#E0AE90', '#E0AE90'] : ['#343A54', '#343A54'];
  // A foot stands while the other one goes by it.
  const [pace, count] = [560, 4];
  // The count has to stay even for a loop: each foot's cycle takes two steps, so 4 steps are two
  // whole cycles and the pose at time 1 equals that at 0. With 3 the feet would end up swapped.
  const gone = time * count;
  // In a loop the walker stays in the middle; otherwise the body crosses the picture from left to
  // right once.
  const body = stage.isLoop ? 0 : mix(-700, 820, time);
  const foot = (side: number) => {
    // The feet share one cycle, half a turn apart, so one is on the ground while the other swings.
    const own = gone / 2 + side * 0.5;
    const [whole, part] = [Math.floor(own), own - Math.floor(own)];
    const moved = part < 0.5 ? 0 : done(part, 0.5, 1);
    const air = part < 0.5 ? 0 : Math.sin(((part - 0.5) / 0.5) * Math.PI);
    // The place relative to the body. In the standing half it slides back evenly from 140 to -140,
    // and in the swing the growing "moved" carries it forward to 140 again, where the next cycle
    // picks it up without a jump. For side 0 at time 0.1, own is 0.2, so it is 0 - 112 + 140 = 28.
    const at = (whole + moved) * pace * 1 - own * pace + pace * 0.25;
    // The heel starts to rise at 0.38, before the foot leaves the ground at 0.5, and tips up to 34
    // degrees; from 0.86 the toe points up by at most 13 for the landing. Both are half sine waves
    // that begin and end at 0, so the angle never jumps. The value "down" runs from 0 to 1 just
    // after the foot lands and then rests at 1, which means no splash; a puddle makes that span
    // longer.
    return {
      x: body + at,
      up: 84 * air,
      tip:
        part > 0.38 && part < 0.72
          ? 34 * Math.sin(((part - 0.38) / 0.34) * Math.PI)
          : part > 0.86
            ? -13 * Math.sin(((part - 0.86) / 0.14) * Math.PI)
            : 0,
      down: part < (hasPuddle ? 0.3 : 0.12) ? part / (hasPuddle ? 0.3 : 0.12) : 1,
    };
  };
  // All three shoes point right and have the ground at 0, so the same placing and tipping fits
  // each of them. Keep that if another is added, and check the ankle height in leg, which differs
  // for heels.
  const shoe = isHeels
    ? fill('M-96 0L-82 -92Q-70 -128 -28 -108Q30 -60 96 -30Q140 -20 146 0H60Q0 -14 -50 -74L-78 0Z', tone) +
      fill('M-82 -92Q-70 -128 -28 -108Q0 -84 34 -62Q-20 -70 -62 -112Z', '#000000', { opacity: 0.2 })
    : isBoots
      ? fill('M-90 0V-300H52V-120Q70 -80 150 -62Q178 -46 172 0Z', tone) +
        rect(-96, -6, 274, 26, '#14101A', 6) +
        line('M-90 -270H52M50 -180L-20 -170M56 -140L-10 -126', '#000000', 8, { opacity: 0.3 })
      : fill('M-92 0V-66Q-90 -112 -36 -104L40 -84Q80 -60 150 -48Q176 -36 170 0Z', tone) +
        rect(-96, -6, 274, 22, '#14101A', 6) +
        line('M6 -84L30 -64M34 -76L56 -56', '#FFFFFF', 7, { opacity: 0.6 });
  const leg = (side: number) => {
    const { x, up, tip, down } = foot(side);
    const y = 330 + side * 22 - up;
    // Pulls the top of the leg back towards the body: a foot 140 ahead gives -50.4, so the thigh
    // stays near the hip while the foot reaches out.
    const lean = (body - x) * 0.36;
    // The shoe is rotated but the leg isn't, so the ankle has to follow the heel by hand. At a tip
    // of 34 it moves back by 20.4 and up by 40.8. A negative tip only shifts it sideways, as the
    // heel then stays down.
    const ankle = { x: x - 50 - tip * 0.6, y: y - (isHeels ? 112 : 90) - Math.max(0, tip) * 1.2 };
    // The shadow keeps to the ground and shrinks as the foot rises, from 150 to 108. Seven drops
    // fly apart from the landing foot; the middle one reaches 80 high, the outer ones a quarter of
    // that. For side 1 the leg's outline is written out a second time as a dark veil, so a change
    // to one path has to be made in the other, or the shade will no longer fit the leg.
    return (
      disc(x + 20, 340 + side * 22, 150 - up * 0.5, '#05060F', 15, { opacity: 0.5 }) +
      (isWet && down < 1
        ? times(7, i =>
            disc(
              x + (i - 3) * 50 * down,
              330 + side * 22 - 80 * Math.sin(down * 3.14) * (1 - Math.abs(i - 3) / 4),
              8,
              '#DCE8FF',
              13,
            ),
          )
        : '') +
      fill(
        `M${ankle.x - 25} ${ankle.y + 30}Q${ankle.x - 30 + lean * 0.2} ${ankle.y - 130} ${ankle.x - 74 + lean * 0.5} ${ankle.y - 280}Q${ankle.x - 60 + lean} ${ankle.y - 480} ${ankle.x - 80 + lean} ${ankle.y - 900}H${ankle.x + 110 + lean}Q${ankle.x + 80 + lean} ${ankle.y - 460} ${ankle.x + 62 + lean * 0.5} ${ankle.y - 300}Q${ankle.x + 40 + lean * 0.2} ${ankle.y - 130} ${ankle.x + 28} ${ankle.y + 30}Z`,
        isHeels ? skin : cloth,
      ) +
      (side
        ? fill(
            `M${ankle.x - 25} ${ankle.y + 30}Q${ankle.x - 30 + lean * 0.2} ${ankle.y - 130} ${ankle.x - 74 + lean * 0.5} ${ankle.y - 280}Q${ankle.x - 60 + lean} ${ankle.y - 480} ${ankle.x - 80 + lean} ${ankle.y - 900}H${ankle.x + 110 + lean}Q${ankle.x + 80 + lean} ${ankle.y - 460} ${ankle.x + 62 + lean * 0.5} ${ankle.y - 300}Q${ankle.x + 40 + lean * 0.2} ${ankle.y - 130} ${ankle.x + 28} ${ankle.y + 30}Z`,
            '#120C26',
            { opacity: 0.22 },
          )
        : '') +
      place(shoe, { x, y, turn: tip })
    );
  };
  // Ground comes in layers: paving, lamp light, rear fog, then snow, which hides the paving under
  // it, then the puddle. Leg 1 precedes leg 0 so that the shaded one lies behind. The light
  // streaks widen by 28 and move left by 14 each, which keeps them centred under the lamp at 343.
  // The front fog drifts by 460, its own spacing, so at time 1 each bank but the last stands where
  // the next one began. Fog in the text holds back the falling rain, while the splashes stay.
  const scene =
    sky(['#101830', '#2A3A58', '#5A6C86'], -450, 200) +
    times(9, i => rect(-1150 + i * 290, -450, 250, 640, i % 2 ? '#1E2A44' : '#24324E', 0, { opacity: 0.7 })) +
    rect(330, -900, 26, 1100, '#0C1020') +
    disc(343, -430, 60, '#FFF4D0') +
    shine(343, -400, 760, '#FFD890', 0.8) +
    rect(-1300, 180, 2600, 1200, '#2A3450') +
    times(7, row =>
      times(15, i =>
        rect(
          -1350 + i * 190 + (row % 2) * 90,
          190 + row * row * 6 + row * 20,
          176,
          20 + row * 9,
          (i + row) % 3 ? '#36425E' : '#3E4A68',
          12,
        ),
      ),
    ) +
    times(8, i =>
      rect(343 - 90 - i * 14 + 14 * sway(time, 2, i / 5), 214 + i * 28, 180 + i * 28, 8, '#FFD890', 4, {
        opacity: 0.42 - i * 0.04,
      }),
    ) +
    (isFoggy
      ? times(
          7,
          i =>
            `<g transform="translate(${-1200 + i * 380 + 380 * time} ${150 + (i % 2) * 60}) scale(1 0.3)">${shine(0, 0, 620, '#C4D0E4', 0.5)}</g>`,
        )
      : '') +
    (isSnowy
      ? rect(-1300, 180, 2600, 1200, '#B8C8E4') +
        times(9, i => disc(-900 + i * 230, 250 + (i % 3) * 60, 170, '#D0DCF0', 24))
      : '') +
    (hasPuddle
      ? disc(60, 356, 560, '#7A94C0', 44) +
        disc(60, 352, 540, '#4A6490', 36) +
        rect(200, 340, 200, 8, '#FFD890', 4, { opacity: 0.6 })
      : '') +
    leg(1) +
    leg(0) +
    (isFoggy
      ? times(
          6,
          i =>
            `<g transform="translate(${-1300 + i * 460 + 460 * time} ${430}) scale(1 0.2)">${shine(0, 0, 660, '#C4D0E4', 0.5)}</g>`,
        )
      : '') +
    (isSnowy ? flakes(time, 120) : '') +
    (isWet && !/\bfog/.test(told) ? falling(140, 4, time, { long: 64 }) : '');
  // The framing never moves here; all the motion is in the feet and the weather.
  return seen(scene, 1, 0, 0) + edges(0.65);
}

const NEON = ['#FF4AA0', '#4AE0FF', '#FFB04A', '#8A6AFF', '#5AFFB0'];

/** What flies there, to the right; some 560 long. */
function craft(told: string, time: number) {
  // Drawn with its nozzle at 0 and the flame to the left, behind a craft that flies right. Only
  // the outer flame flickers; the white core keeps its length.
  const jet = (x: number, y: number) =>
    place(
      fill(`M0 -20L${-170 - 30 * sway(time, 11)} 0L0 20Z`, '#4AE0FF', { opacity: 0.85 }) +
        fill('M0 -11L-80 0L0 11Z', '#FFFFFF') +
        shine(-30, 0, 170, '#4AC8FF', 0.9),
      { x, y },
    );
  // These come before the bodies in all three branches, so that the hull covers their upper part
  // and they seem to sit underneath.
  const pads = [-150, 140]
    .map(x => disc(x, 96, 66, '#1E2236', 20) + disc(x, 104, 52, '#6AF0FF', 11) + shine(x, 120, 190, '#4AE0FF', 0.8))
    .join('');
  // Only the skin follows the text; the driver's hair and jacket are fixed.
  const [he] = pairIn(told);
  const driver = (x: number, y: number) =>
    place(
      disc(0, -30, 30, he.skin, 34) +
        fill('M-32 -30Q-36 -72 0 -72Q36 -72 30 -40Q0 -52 -32 -30Z', '#2A1E2C') +
        fill('M-44 70Q-40 6 0 4Q40 6 44 70Z', '#C8A24A'),
      { x, y },
    );
  // The branches are tried in order and the first match returns: rickshaw, then bike, then car. A
  // text that names several gets the earliest of these, and one that names none, such as "flying
  // vehicle", gets the car.
  if (/\brickshaws?\b|\bauto ?rickshaw|\btuk ?-?tuk/.test(told))
    return (
      jet(-236, 40) +
      pads +
      fill('M-230 80V-60Q-230 -150 -150 -160H60Q120 -150 150 -60L236 -16Q256 20 240 80Z', '#F2C23A') +
      fill('M-230 10H246Q252 50 240 80H-230Z', '#2E8A54') +
      fill('M-196 -6V-110H-40V-6Z', '#1E2A40') +
      fill('M-16 -6V-116H66Q96 -100 124 -6Z', '#2E4A66') +
      driver(40, -36) +
      fill('M-240 -140Q-220 -196 -120 -196H60Q130 -190 140 -140Z', '#1E1A28') +
      line('M-16 -140V60M126 -10L150 60', '#1E1A28', 11) +
      disc(238, 14, 18, '#FFF4C8') +
      shine(250, 14, 250, '#FFF0B0', 0.8) +
      times(7, i => disc(-200 + i * 52, -146, 8, i % 2 ? '#FF8A3A' : '#F4627A'))
    );
  if (/\bmotor ?(?:bike|cycle)|\bbike\b|\bscooter/.test(told))
    return (
      jet(-220, 30) +
      pads +
      fill('M-240 30Q-150 -40 -40 -16L60 -50L200 10Q260 40 200 64H-170Q-240 60 -240 30Z', '#D8304A') +
      fill('M-170 64H200Q120 96 -90 90Z', '#2A2E44') +
      place(
        line('M0 0L70 70L30 120', '#23283E', 40) +
          fill('M-44 10Q-40 -110 40 -130Q76 -90 40 14Z', '#2E3450') +
          line('M34 -100L120 -40', '#2E3450', 32) +
          disc(66, -160, 42, '#3A4266', 44) +
          fill('M76 -180H108Q112 -150 100 -140H78Z', '#5AE8FF'),
        { x: -40, y: -20 },
      ) +
      shine(230, 30, 230, '#FFF0B0', 0.8)
    );
  const isPolice = /\bpolice|\bcop\b/.test(told);
  const isTaxi = /\btaxi|\bcab\b/.test(told);
  const named = /\b(red|blue|green|yellow|white|black|pink|purple|silver|orange) (?:\w+ )?(?:car|taxi|cab)/.exec(
    told,
  )?.[1];
  // A named colour comes before the livery, so a "green taxi" is green but still gets its checks
  // and roof sign.
  const tone = TONES[named ?? ''] ?? (isPolice ? '#E8ECF4' : isTaxi ? '#F2C23A' : '#C8304A');
  // The driver sits between two layers of the same windscreen: the dark one behind, a thin blue
  // one over the face as glass. The police lights use the two halves of one wave, so while one
  // glows the other is at 0.
  return (
    jet(-290, 10) +
    pads +
    fill('M-290 60Q-310 -20 -230 -40L-130 -60Q-80 -130 20 -130Q110 -130 160 -50Q270 -30 296 20Q300 50 270 66Z', tone) +
    fill('M-292 20Q0 50 298 20Q300 50 270 66L-290 60Z', '#14182C', { opacity: 0.55 }) +
    fill('M-100 -60Q-60 -112 14 -112V-56ZM34 -56V-112Q96 -106 128 -50Z', '#1E3048') +
    driver(60, -50) +
    fill('M34 -56V-112Q96 -106 128 -50Z', '#7AD0F0', { opacity: 0.3 }) +
    (isTaxi
      ? times(9, i => rect(-250 + i * 52, -8 + (i % 2) * 17, 26, 17, '#1A1A24')) + rect(-16, -160, 90, 30, '#FFF0B0', 8)
      : '') +
    (isPolice
      ? rect(-20, -156, 50, 26, '#FF3A4A', 8) +
        rect(34, -156, 50, 26, '#3A7AFF', 8) +
        shine(4, -150, 200, '#FF3A4A', Math.max(0, sway(time, 5))) +
        shine(60, -150, 200, '#3A7AFF', Math.max(0, -sway(time, 5)))
      : '') +
    disc(286, 16, 17, '#FFF4C8') +
    shine(300, 16, 260, '#FFF0B0', 0.8)
  );
}

/** Between towers that have no ground. */
function skylane(time: number, stage: Stage) {
  const { told } = stage;
  const isWet = WET.test(told);
  const towers = (
    count: number,
    speed: number,
    wide: number,
    tones: readonly [string, string],
    seed: number,
    isNear: boolean,
  ) => {
    // The row is as long as all its towers side by side, 14 * 190 = 2660 for the far one, and
    // wraps round at its ends. Both ends must lie outside the view, or a tower would be seen to
    // jump from left to right.
    const span = count * wide;
    return many(count, seed, ({ between, next, pick }, i) => {
      // The remainder is taken twice because % keeps the minus sign in JavaScript. For the first
      // far tower at time 0.25: -665 % 2660 is -665, plus 2660 is 1995, so x is 665. Speeds have
      // to be whole numbers for a loop, as the row then returns to its start at time 1.
      const x = -span / 2 + ((((i * wide - time * span * speed) % span) + span) % span);
      // None of these draws depends on time, only the place does, so a tower can keep its height
      // and sign while it moves.
      const top = -between(200, 520);
      const own = pick(NEON);
      const isSign = next() < 0.6;
      // The windows fill three columns and end at 0.48 of the width, short of the side wall that
      // starts at 0.56. The far rows get 14 windows, so their lowest line has only two.
      return place(
        rect(0, top, wide * 0.74, 1500, tones[0]) +
          rect(wide * 0.56, top, wide * 0.18, 1500, tones[1]) +
          times(isNear ? 18 : 14, j => {
            // Leaves every fourth window dark, and starts at another one from tower to tower: for
            // i 0 these are j 0, 4, 8 and so on.
            const isLit = (i * 7 + j * 5) % 4 !== 0;
            return rect(
              wide * (0.07 + (j % 3) * 0.16),
              top + 40 + Math.floor(j / 3) * 110,
              wide * 0.09,
              56,
              isLit ? ((i + j) % 3 ? '#FFD07A' : '#7AD8FF') : '#141634',
              3,
              { opacity: isNear ? 0.9 : 0.6 },
            );
          }) +
          (isSign
            ? rect(wide * 0.1, -130 + (i % 3) * 120, wide * 0.4, wide * 0.17, '#120E28', 8) +
              line(`M${wide * 0.14} ${-130 + (i % 3) * 120 + wide * 0.085}H${wide * 0.46}`, own, wide * 0.06, {
                opacity: 0.8 + 0.2 * sway(time, 3, i / 5),
                strokeDasharray: `${wide * 0.07} ${wide * 0.045}`,
              }) +
              shine(wide * 0.3, -110 + (i % 3) * 120, wide * 0.5, own, 0.45)
            : rect(wide * 0.74, -200 + (i % 2) * 100, wide * 0.09, wide * 0.7, own, 6) +
              shine(wide * 0.78, -90 + (i % 2) * 100, wide * 0.5, own, 0.5)),
        { x },
      );
    });
  };
  // In a loop the tilt is one full wave and ends where it began. Otherwise the craft swings over
  // once from -9 to 6, with a small wobble on top.
  const bank = stage.isLoop ? 4 * sway(time, 1) : mix(-9, 6, done(time, 0.2, 0.8)) + 2 * sway(time, 2);
  const other = (i: number) => {
    // Traffic goes the other way, from 1200 to -1200, twice in the given time. The 0.37 spreads
    // the three out, and the whole number 2 lets a loop close.
    const x = 1200 - 2400 * ((time * 2 + i * 0.37) % 1);
    return place(
      fill('M-50 10Q-40 -16 0 -18Q40 -16 50 10Z', '#2A2E50') +
        disc(-52, 4, 7, '#FFF4C8') +
        disc(52, 4, 6, '#FF4A4A') +
        shine(-54, 4, 90, '#FFF0B0', 0.7),
      { x, y: -250 + i * 130, scale: 0.8 + i * 0.14 },
    );
  };
  // Depth comes from the order and the speed: slow far towers, traffic, haze, then near towers
  // that cover twice their longer row in the same time, and the craft before them all.
  const scene =
    sky(['#100A2E', '#3A1A5E', '#A83A78', '#FF8A6A'], -450, 460) +
    shine(120, 240, 700, '#FF6AA0', 0.5) +
    towers(14, 1, 190, ['#2E1E56', '#3A2666'], 4, false) +
    times(3, other) +
    times(6, i => disc(-900 + i * 380, 430, 420, '#C85A9A', 90, { opacity: 0.25 })) +
    towers(7, 2, 400, ['#1A1440', '#241A52'], 9, true) +
    place(craft(told, time), {
      x: stage.isLoop ? 0 : mix(-330, 90, done(time, 0, 1)),
      y: 30 + 26 * sway(time, 2),
      turn: bank,
      scale: 1.16,
    }) +
    (isWet ? falling(190, 4, time, { long: 70, slant: -0.6 }) : '');
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.12, time), 0, 0) + edges(0.55);
}

/** Of logs, with a porch; it stands on 0. */
const cabin = (isLit: boolean) =>
  rect(-230, -190, 460, 190, '#7A4E3A') +
  times(7, i => rect(-230, -190 + i * 28, 460, 5, '#5E3A2C')) +
  fill('M-280 -180L0 -350L280 -180Z', '#4A2E34') +
  rect(110, -350, 50, 110, '#5E4A4A') +
  rect(-40, -130, 84, 130, '#3A2428', 4) +
  disc(30, -62, 6, '#E8C870') +
  [-170, 100]
    .map(
      x =>
        rect(x, -140, 80, 74, isLit ? '#FFD890' : '#2E3E56', 4) + line(`M${x + 40} -140v74M${x} -104h80`, '#3A2428', 6),
    )
    .join('') +
  rect(-270, -8, 540, 22, '#5E4238') +
  line('M-250 -8V-90H-60M60 -90H250V-8', '#8A6248', 9);

/** Blue and red on the water, and a house that hears it come. */
function patrol(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isNight = /\bnight|\bmidnight/.test(told);
  const hasLake = /\blake|\briver|\bsea\b|\bbeach/.test(told);
  const isAmbulance = /\bambulance/.test(told);
  // The car begins a little way into its approach and halts at 0.5; the lit window at 0.56 and the
  // officer from 0.62 depend on that order.
  const come = done(t, -0.04, 0.5);
  const x = mix(-1350, -190, come);
  // Cutting off the lower half of the wave leaves a dark pause between flashes, and the power
  // makes each one sharper. Half a wave ahead gives the other lamp, so 0 and 0.5 take turns.
  // Lamps, lake and surroundings all use this, which keeps their glow in step.
  const flash = (ahead: number) => Math.max(0, sway(time, 6, ahead)) ** 1.5;
  const gets = done(t, 0.62, 0.74);
  const isLit = t > 0.56;
  // The walk would end at 1.06, so he is still on his way to the cabin when the scene is over. His
  // stride starts at 0.73, just after he begins to move.
  const officer = afoot(
    {
      skin: '#D89E78',
      hair: '#4A342E',
      coat: isAmbulance ? '#E8F0F0' : '#8A7048',
      isLong: false,
      isMan: !/\b(?:woman|she|her)\b/.test(told),
      hat: isAmbulance ? undefined : 'fedora',
      cut: 'jacket',
      legs: isAmbulance ? '#2E5A4A' : '#3E3426',
    },
    {
      x: mix(-120, 250, done(t, 0.72, 1.06)),
      y: 330,
      high: 330,
      step: done(t, 0.72, 1.1) * 3,
      stride: t > 0.73 ? 22 : 0,
    },
  );
  // An ambulance has two blue lamps, a police car a red and a blue one. They sit above the
  // saloon's roof in its own measures, so they have to be placed together with it.
  const lights = (at: number) =>
    rect(at - 62, -312, 124, 13, '#2A2E3A', 4) +
    rect(at - 58, -340, 54, 30, isAmbulance ? '#3A7AFF' : '#FF3A3A', 8) +
    rect(at + 4, -340, 54, 30, '#3A7AFF', 8) +
    shine(at - 30, -326, 420, isAmbulance ? '#3A7AFF' : '#FF3A3A', flash(0)) +
    shine(at + 30, -326, 420, '#3A7AFF', flash(0.5));
  const star =
    times(5, i => place(fill('M-13 0L0 -40L13 0Z', '#E8B840'), { x: -96, y: -126, turn: i * 72 })) +
    disc(-96, -126, 15, '#E8B840');
  // The small shaking lasts only while the car rolls and stops with it. Badge and lamps are inside
  // the group, so they shrink to 0.72 and shake with the body.
  const car = place(
    saloon(isAmbulance ? ['#F4F6FA', '#E0503E'] : ['#F0F2F6', '#3E4A5E'], { turn: x * 0.9, lit: 1 }) +
      (isAmbulance ? rect(-120, -150, 50, 17, '#E0303E') + rect(-104, -166, 17, 50, '#E0303E') : star) +
      lights(0),
    {
      x,
      y: 366 + (come < 1 ? 3 * sway(time, 14) : 0),
      scale: 0.72,
    },
  );
  // The officer is painted before the car, so he comes out from behind it. The nine trees take
  // their x from a list of nine, and a higher count would need more entries, or x would be
  // undefined. The dust behind the car thins out from 0.4 to 0.56, as it comes to rest.
  const scene =
    sky(isNight ? ['#0A1030', '#20305E', '#465A86'] : ['#4E5E96', '#E8907E', '#FFD08A', '#FFEBB8'], -450, 130) +
    (isNight ? starlight(60, 0, { time }) : disc(-330, 60, 84, '#FFF6D0') + shine(-330, 60, 620, '#FFD898', 0.9)) +
    fill(
      'M-1300 130L-900 -60L-600 60L-260 -110L60 50L360 -90L760 60L1300 -70V300H-1300Z',
      isNight ? '#1A2A4A' : '#8A7096',
    ) +
    (hasLake
      ? rect(-1300, 128, 2600, 130, isNight ? '#2A4068' : '#E8A88E') +
        times(9, i =>
          rect(
            -480 + i * 12 + 16 * sway(time, 2, i / 6),
            140 + i * 12,
            300 - i * 20,
            6,
            isNight ? '#8AA8D8' : '#FFF0C0',
            3,
            { opacity: 0.7 },
          ),
        ) +
        rect(-1300, 128, 2600, 130, '#FF4A4A', 0, { opacity: 0.14 * flash(0) }) +
        rect(-1300, 128, 2600, 130, '#4A8AFF', 0, { opacity: 0.16 * flash(0.5) })
      : '') +
    times(9, i =>
      place(
        times(3, j =>
          fill(
            `M${-70 + j * 16} ${-30 - j * 74}L0 ${-150 - j * 74}L${70 - j * 16} ${-30 - j * 74}Z`,
            isNight ? '#12262E' : '#3E4E56',
          ),
        ) + rect(-9, -34, 18, 40, '#2A2028'),
        { x: [-850, -730, -620, 690, 800, 900, 220, 130, -520][i]!, y: 244 + (i % 3) * 12, scale: 1 + (i % 3) * 0.2 },
      ),
    ) +
    rect(-1300, 236, 2600, 1100, isNight ? '#1E2C36' : '#6E6A54') +
    fill('M-1300 310H1300V420H-1300Z', isNight ? '#2E3648' : '#A88A6E') +
    place(cabin(isLit), { x: 440, y: 286, scale: 1.16 }) +
    (isLit ? shine(440, 170, 330, '#FFD890', 0.4) : '') +
    shine(x, 130, 900, '#FF4A4A', 0.22 * flash(0)) +
    shine(x, 130, 900, '#4A8AFF', 0.25 * flash(0.5)) +
    (gets > 0 ? officer.body + officer.arm : '') +
    car +
    times(5, i =>
      disc(x - 330 - i * 70 + 30 * sway(time, 3, i / 4), 350, 50 + i * 13, isNight ? '#4A5468' : '#D8BC98', 24, {
        opacity: 0.4 * (1 - done(t, 0.4, 0.56)),
      }),
    );
  // The view drifts from the arriving car towards the cabin and closes in slightly, so the lit
  // windows and the walking officer stay in the picture.
  return seen(scene, mix(1, 1.16, done(t, 0.3, 1)), mix(-40, 60, done(t, 0.2, 0.9)), 30) + edges(0.5);
}

/**
 * Words are parted by single spaces and joined into the lists below. Only arrives and shoes take
 * this one; skylane and patrol make do with LOOK.
 */
const WHO = `${ANYBODY} boss mafia mafioso gangster billionaire ceo vampire heroine lady`;
const LOOK = `${WORN} night evening rain wet street city lamp light`;

/**
 * The patterns written here have no flag for ignoring case, so they match lower-case text only.
 * The draw functions search the text again with patterns of their own: a new word added to "tells"
 * changes nothing in the picture until the function knows it too. The "satisfies" checks each
 * entry against Tableau and still keeps the four exact keys in the type.
 */
export const kerbs = {
  arrives: {
    tells: [
      /\b(?:car|limousine|limo|mercedes|bmw|sedan|rolls royce|mafia\w*|boss|ceo|billionaire|gangster)\b/,
      /\b(?:gets? out|getting out|steps? out|stepping out|climbs? out|comes? out|emerges|walks? (?:up )?(?:to|towards?|over))\b/,
      /\b(?:boss|mafia\w*|man|ceo|billionaire|gangster|he|guy|prince|vampire)\b/,
    ],
    unless:
      /\b(?:police|detective|cops?|dog|cat|robot|child|kid|explo\w*|crash\w*|taxi|desert|forest|gun|shoots?|two men|bank|red carpet|alien|zombie\w*|spaceship|flying|trunk|boot)\b/,
    shows: `${WHO} ${LOOK} car limousine limo mercedes bmw sedan get step climb come emerge out door open walk go toward towards over to meet stop front suit dress red afraid scare fear move still black expensive dark hotel club slow tall hot dangerous`,
    draw: arrives,
  },
  shoes: {
    tells: [
      /\b(?:heels?|stilettos?|shoes?|boots|feet|sneakers)\b/,
      /\b(?:walk\w*|go(?:es)? by|pass\w*|steps?|stepping|strid\w*|click\w*|stroll\w*|on (?:the |a )?(?:wet |dark |rainy )?(?:street|pavement|asphalt|sidewalk))\b/,
      /\b(?:only|just|close-?up|fog\w*|street|pavement|sidewalk|puddle\w*|wet|lamp|high heels|nothing but)\b/,
    ],
    unless:
      /\b(?:stairs|dog|cat|bed|monster|barefoot|beach|danc\w*|glass slipper|horse|giant|dragon|kitchen|two|puts? on|takes? off|runs?|breaks?|sand|forest|shop|elevator|lift|follow\w*)\b/,
    shows: `${WHO} ${LOOK} high heel stiletto shoe boot foot sneaker pump walk go by pass step stride click stroll see only just close closeup close-up fog mist pavement sidewalk puddle splash snow winter asphalt tarmac cobblestone leg alone slow sound past camera one`,
    draw: shoes,
  },
  skylane: {
    tells: [
      /\b(?:fl(?:y|ies|ying)|hover\w*|floating)\b/,
      /\b(?:cars?|taxi|cab|rickshaws?|autorickshaw|tuk ?-?tuk|motor ?(?:bike|cycle)|bike|vehicles?|police car)\b/,
      /\b(?:cyberpunk|neon|futuristic|future|sci-?fi|skyscrapers|buildings|20[4-9]\d|2[1-9]\d\d|megacity)\b/,
    ],
    unless:
      /\b(?:crash\w*|explo\w*|chas\w*|traffic jam|family|lifts? off|robot|dragon|girl|woman|she|two people|desert|space ?ship|alien|bridge|lands?|falls?)\b/,
    shows: `${LOOK} fly hover float car taxi cab rickshaw autorickshaw auto tuk bike motorbike motorcycle vehicle police cyberpunk neon sign futuristic future year skyscraper tall high building tower between through mumbai tokyo delhi hong kong london york seoul bangkok megacity everywhere heavy monsoon driver man past above traffic hologram flycar one`,
    draw: skylane,
  },
  patrol: {
    tells: [
      /\b(?:sheriff'?s?|police car|patrol car|cop car|ambulance|squad car|police)\b/,
      /\b(?:pull\w* (?:up|in)|arriv\w*|driv\w* (?:up|to)|stops?|comes?|coming|approach\w*)\b/,
      /\b(?:house|cabin|home|farm\w*|cottage|lake)\b/,
    ],
    unless:
      /\b(?:chas\w*|shoot\w*|gun|explo\w*|robber\w*|body|corpse|tape|dog|cat|alien|ufo|burn\w*|fire|arrests?|flat|apartment|two|runs?|helicopter)\b/,
    shows: `${LOOK} sheriff deputy police policeman officer patrol cop squad ambulance car pull up arrive drive stop come approach house cabin home farm farmhouse cottage lake river front light flash blue red siren sunrise dawn morning sunset wood wooden forest early quiet get out walk door small town`,
    draw: patrol,
  },
} satisfies Record<string, Tableau>;
