/*
 * Draws four night or space scenes as SVG strings, each a function of time, which runs from 0 to
 * 1, and of the stage with its told words. Each drawing first reads those words with patterns to
 * choose colours, figures and props, then works out its movement from time, and joins the shapes
 * from back to front, so the order of the joined strings decides what covers what. Nothing is kept
 * between frames. The table at the end pairs each drawing with the words that belong to it, and
 * the leg and runner helpers serve the roofs alone.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import {
  disc,
  done,
  edges,
  fill,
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
import { falling } from './rain';

/** Over the roofs by night, a road with somebody on it, strange steps on the moon, and a moon out of a book. */

const SCARVES =
  /\b(red|blue|green|yellow|white|black|purple|pink|golden) (?:\w+ )?(?:scarf|cape|cloak|ribbon|bandana)\b/;
/**
 * Every colour that SCARVES can capture needs an entry here, because the lookup in runner asserts
 * that it finds one. The pattern allows one word between colour and cloth, so "red silk scarf"
 * gives red.
 */
const CLOTHS = table<Readonly<Record<string, string>>>({
  red: '#E03A3E',
  blue: '#4A8AE0',
  green: '#3EA868',
  yellow: '#F4C83A',
  white: '#F0F2FA',
  black: '#1A1826',
  purple: '#9A5AD0',
  pink: '#F080B0',
  golden: '#F0B83A',
});

/** From the hip to the foot; both angles are from straight down, in degrees. */
function leg(thigh: number, shin: number, colour: string, shoe: string) {
  // Sine goes to x and cosine to y because the angle is measured from straight down: 0 points to
  // the ground, 90 straight ahead to the right, and a negative angle backwards.
  const at = (x: number, y: number, turn: number, long: number) => {
    const a = (turn * Math.PI) / 180;
    return [x + long * Math.sin(a), y + long * Math.cos(a)] as const;
  };
  // The knee is found first and the shin starts from it, yet the shin's angle is absolute, not
  // relative to the thigh. With both at 0 the foot lies at 0, 158, which is why runner lifts the
  // hip by 160.
  const [kx, ky] = at(0, 0, thigh, 78);
  const [fx, fy] = at(kx, ky, shin, 80);
  return (
    line(`M0 0L${kx} ${ky}L${fx} ${fy}`, colour, 36) +
    place(fill('M-16 -16H12Q40 -8 44 12H-18Z', shoe), { x: fx, y: fy, turn: -shin * 0.6 })
  );
}

const ANIMALS = /\b(fox|cat|wolf|raccoon|rabbit)\b/;
/**
 * An animal added to ANIMALS needs its fur and its lighter second colour here, or it falls back to
 * the skin tone that runner uses for people.
 */
const FURS = table<Readonly<Record<string, readonly [string, string]>>>({
  fox: ['#E8803A', '#FFF0DC'],
  cat: ['#5A5470', '#D8D4E4'],
  wolf: ['#8A94A8', '#E8ECF4'],
  raccoon: ['#8A8494', '#E8E4EC'],
  rabbit: ['#E8DCD4', '#FFFFFF'],
});

/** Somebody who runs to the right: their feet are on 0, 0, and they are some 370 tall. */
function runner(told: string, time: number, step: number, air: number) {
  // Undefined when no animal is named. That one value then decides the head, the tail and the
  // colour of the leading hand.
  const kind = ANIMALS.exec(told)?.[1];
  const [fur, light] = FURS[kind ?? ''] ?? ['#E0AC8A', '#E0AC8A'];
  const cloth = CLOTHS[SCARVES.exec(told)?.[1] ?? 'red']!;
  const [suit, shade] = ['#34365E', '#23244A'];
  // One whole step is a full cycle of both legs. Arms and legs share this swing, so they stay in
  // time with each other.
  const swing = Math.sin(step * Math.PI * 2);
  // The sign puts the legs in opposite halves of the stride, and air blends from running to a
  // fixed split. At a quarter step on the ground the near leg has thigh 52 and shin -10, the far
  // one -52 and -70. Fully in the air they hold 74 and 16, and -52 and -84, whatever the step.
  const limb = (way: number, colour: string) =>
    leg(
      mix(way * swing * 52, way > 0 ? 74 : -52, air),
      mix(way * swing * 30 - 40 - 24 * way * Math.cos(step * Math.PI * 2), way > 0 ? 16 : -84, air),
      colour,
      '#17162E',
    );
  // Each i lags the one before, so a ripple travels along the cloth. Its upper and lower edges use
  // the same i at matching points, which moves them together and keeps the cloth from pinching.
  // Six whole cycles in a film bring it back to its start.
  const wave = (i: number) => 18 * Math.sin(time * Math.PI * 12 + i * 1.3);
  const ears = /rabbit/.test(kind ?? '')
    ? fill('M-34 -40Q-70 -130 -34 -138Q-6 -110 -6 -44ZM6 -44Q0 -130 34 -134Q50 -100 32 -40Z', fur)
    : fill('M-46 -26L-44 -92L-4 -50ZM2 -52L34 -92L42 -26Z', fur) + fill('M-38 -42L-37 -74L-16 -50Z', light);
  const head = kind
    ? ears +
      disc(0, -12, 52, fur, 46) +
      fill('M18 -28Q70 -14 92 8Q70 30 20 28Q0 14 18 -28Z', fur) +
      fill('M4 10Q50 18 92 8Q72 32 24 32Q-6 34 -18 22Z', light) +
      disc(90, 6, 9, '#1A1426') +
      rect(-54, -32, 92, 24, suit, 10) +
      disc(24, -19, 7, '#FFF4C0')
    : disc(0, -14, 50, suit, 54) +
      fill('M-2 -36H46Q54 -20 46 -4H0Z', fur) +
      disc(32, -20, 6, '#1A1426') +
      line('M20 -33L44 -29', '#1A1426', 6);
  // Painted from the far side to the near: tail, far leg and arm, body, near leg and arm, then the
  // streaming cloth, the head and the knot at the neck. Moving a piece in this chain changes what
  // it hides. A rabbit gets no long tail.
  return place(
    (kind && kind !== 'rabbit'
      ? place(
          fill('M0 -16Q-80 -70 -170 -30Q-230 0 -252 -34Q-240 50 -150 52Q-70 50 0 20Z', fur) +
            fill('M-190 -22Q-232 0 -252 -34Q-246 30 -200 46Z', light),
          { x: -16, y: -6, turn: wave(0) * 0.5 + 12 * air },
        )
      : '') +
      limb(-1, shade) +
      line(`M10 -118Q${-30 * swing - 20} -70 ${mix(-70 * swing, -100, air)} -64`, shade, 30) +
      place(
        fill('M-36 14Q-52 -110 -30 -150Q10 -168 40 -140Q44 -50 34 14Z', suit) + rect(-42, -22, 80, 20, cloth, 4),
        {},
      ) +
      limb(1, suit) +
      line(`M14 -120Q${40 * swing + 30} -70 ${mix(84 * swing, 116, air)} ${mix(-70, -116, air)}`, '#424578', 30) +
      disc(mix(84 * swing, 116, air), mix(-70, -116, air), 17, kind ? fur : '#23244A') +
      fill(
        `M-6 -158Q-90 ${-176 + wave(0)} -170 ${-160 + wave(1)}Q-240 ${-150 + wave(2)} -310 ${-176 + wave(3)}L-296 ${-132 + wave(3)}Q-230 ${-112 + wave(2)} -164 ${-122 + wave(1)}Q-80 ${-136 + wave(0)} 0 -130Z`,
        cloth,
      ) +
      place(head, { x: 26, y: -186 }) +
      line('M-16 -146Q16 -126 50 -146', cloth, 30),
    { y: -160, turn: mix(10, 4, air) },
  );
}

/** They run along a roof and leap over the street to the next, past the moon. */
function roofs(time: number, { told, isLoop }: Stage) {
  const isEast = /\b(?:ninja\w*|samurai|shinobi|kunoichi|japan\w*|edo|tokyo|kyoto|temple|china|chinese)\b/.test(told);
  // A roof and the street after it take up 1700, and the film passes two of them. The count must
  // stay whole, or the last frame would not meet the first in a loop.
  const [far, count] = [1700, 2];
  // The share of the current stretch that is behind them. The 0.2 starts the film in mid-run on a
  // roof; the leaps then last from time 0.165 to 0.4 and from 0.665 to 0.9.
  const run = (time * count + 0.2) % 1;
  // The same progress as a distance that is never wrapped. The roofs subtract it, so the runner
  // stays at x -110 while the street moves. On a roof's own scale the runner is at 60 + 1700 *
  // run: 961 at take-off, near the edge at 1000, and 1760 on landing, which is 60 on the next
  // roof.
  const gone = (time * count + 0.2) * far;
  // Feet leave one roof at its edge and come down on the next.
  const part = Math.min(1, Math.max(0, (run - 0.53) / 0.47));
  // The factor 1.7 with the cap brings the full leaping pose within the first fifth of the jump
  // and holds it until the last fifth, instead of only touching it at the top.
  const air = Math.min(1, Math.sin(part * Math.PI) * 1.7);
  // Height follows half a sine, so it is 0 at both edges and 150 at the middle. At time 0.3 run is
  // 0.8, part about 0.57 and the lift about 146. The small bounce of running is scaled by 1 - air
  // and so disappears during the leap.
  const up = 150 * Math.sin(part * Math.PI);
  const roof = isEast
    ? fill('M-40 0Q60 -4 110 -34H890Q940 -4 1040 0L980 60H20Z', '#3E4A7C') +
      rect(96, -48, 808, 24, '#5E6CA6', 10) +
      times(24, i => line(`M${70 + i * 38} -18V54`, '#2A3260', 7)) +
      line('M-40 2Q60 0 110 -28M1040 2Q940 0 890 -28', '#8A98D0', 9) +
      rect(70, 60, 860, 900, '#2A2A50') +
      times(6, i =>
        i % 3 === 1
          ? rect(110 + i * 136, 110, 96, 150, '#241F42')
          : rect(110 + i * 136, 110, 96, 150, '#FFC46A', 2) +
            line(`M${158 + i * 136} 110V260M${110 + i * 136} 160h96M${110 + i * 136} 210h96`, '#5A3A3A', 5),
      )
    : rect(-10, -26, 1020, 50, '#56609A', 4) +
      rect(20, 24, 960, 900, '#2C2E58') +
      times(7, i => rect(70 + i * 130, 80, 74, 120, i % 3 ? '#1C1E42' : '#FFC870', 3)) +
      rect(720, -130, 90, 104, '#6A4658', 3) +
      rect(706, -146, 118, 22, '#8A5E6C', 3);
  const scene =
    sky(['#0C1038', '#232A66', '#4E4A88', '#8A6496'], -450, 330) +
    starlight(70, 60, { seed: 4, time, top: -700, wide: 1000 }) +
    shine(130, -120, 620, '#FFE8B8', 0.6) +
    disc(130, -120, 236, '#FFF0CC') +
    disc(60, -180, 44, '#EAD6AE') +
    disc(210, -60, 62, '#EAD6AE') +
    disc(180, -230, 26, '#EAD6AE') +
    // What is farther off goes by more slowly, and is back when the film begins anew.
    times(16, i => {
      // Sixteen houses 220 apart fill the cycle of 3520 exactly, so one that wraps round leaves no
      // gap. A remainder keeps the sign of a negative number in JavaScript, hence the second one:
      // at time 1 house 0 goes from -440 to 3080, and stands at 1680.
      const x = -1400 + ((((i * 220 - time * 440) % 3520) + 3520) % 3520);
      const high = 150 + ((i % 2) * 90 + 40);
      return (
        rect(x, 330 - high, 190, 900, i % 2 ? '#34346A' : '#2E2F60') +
        fill(`M${x - 22} ${334 - high}L${x + 95} ${266 - high}L${x + 212} ${334 - high}Z`, '#44447E') +
        rect(x + 40, 370 - high, 30, 40, '#E8A868', 2) +
        rect(x + 116, 370 - high, 30, 40, i % 3 ? '#24244E' : '#E8A868', 2)
      );
    }) +
    times(5, i => place(roof, { x: (Math.floor(gone / far) + i - 2) * far - gone - 170, y: 290 })) +
    place(runner(told, time, time * 12, air), { x: -110, y: 262 - up - (1 - air) * 8 * Math.abs(sway(time, 12)) }) +
    (/\brain\w*/.test(told) ? falling(130, 5, time, { slant: -0.5 }) : '');
  // The zoom creeps in only when the film plays once. A loop holds it at 1.08, since a growing
  // zoom would jump back at the seam.
  return seen(scene, isLoop ? 1.08 : mix(1.02, 1.16, time), -30, 6) + edges(0.5);
}

/** In the beams somebody stands; they flicker, and the road is empty. */
function onRoad(time: number, stage: Stage) {
  const { told } = stage;
  const near = done(time, 0, 0.62);
  const goes =
    /\b(?:gone|vanish\w*|disappear\w*|nobody|no one|not there|isn't there|flicker\w*|passenger|next (?:second|moment))\b/.test(
      told,
    );
  // Three short blackouts, each 0.022 to either side of its moment: the second lasts from 0.608 to
  // 0.652. They happen only if the words speak of vanishing or flickering.
  const isOff = goes && [0.56, 0.63, 0.7].some(at => Math.abs(time - at) < 0.022);
  // The figure goes at 0.63, the middle of the second blackout, so the change itself is hidden.
  // Moving one of these times means moving the other.
  const isThere = !goes || time < 0.63;
  // The power makes the figure grow slowly far off and quickly close by. Halfway there, near **
  // 1.8 is about 0.29 and the size 0.49. The feet move down the road by the same power below,
  // which keeps the size and the place in step.
  const size = mix(0.2, 1.2, near ** 1.8);
  // A word for a girl or woman wins over one for a man, so a text that names both shows her. If
  // neither is named, the figure also wears the gown.
  const isMan = /\b(?:man|boy|guy|hitchhiker|figure)\b/.test(told) && !/\b(?:girl|woman|lady|child)\b/.test(told);
  // Boy counts here and as a man above, so a boy has trousers and short hair but is drawn at 0.86
  // of the size.
  const isSmall = /\b(?:girl|child|kid|boy|little)\b/.test(told);
  const gown = /\bred (?:dress|coat|raincoat)/.test(told) ? '#C83A44' : isMan ? '#4A5468' : '#E8ECF4';
  const somebody =
    disc(0, 4, 100, '#000000', 14, { opacity: 0.5 }) +
    line('M-24 -70V-6M24 -70V-6', isMan ? '#2A2E40' : '#D8BCB0', isMan ? 34 : 20) +
    line('M-50 -250Q-80 -180 -70 -116M50 -250Q80 -180 70 -116', gown, 28) +
    disc(-70, -104, 14, '#D8BCB0') +
    disc(70, -104, 14, '#D8BCB0') +
    fill(isMan ? 'M-58 -280H58L52 -56H-52Z' : 'M-46 -284H46L88 -56Q0 -36 -88 -56Z', gown) +
    fill(isMan ? 'M20 -280H58L52 -56H26Z' : 'M14 -284H46L88 -56L30 -46Z', '#1A1C38', { opacity: 0.2 }) +
    disc(0, -330, 50, '#E0C8C0', 56) +
    (isMan
      ? fill('M-58 -330Q-60 -396 0 -398Q60 -396 58 -330L40 -356H-40Z', '#1E1A28')
      : fill('M-56 -220Q-74 -396 0 -398Q74 -396 56 -220L30 -226Q42 -330 10 -366Q-42 -330 -30 -226Z', '#1E1A28')) +
    disc(-15, -326, 8, '#14101E', 10) +
    disc(17, -326, 8, '#14101E', 10);
  // This is the distance covered, not a rate. It grows ever more slowly, from 0 to 3 * 0.65 = 1.95
  // at time 0.6, and then stays there, so road marks and trees stand still just before the figure
  // vanishes at 0.63.
  const speed = mix(0, 3, Math.min(time, 0.6) / 0.6 - 0.35 * (Math.min(time, 0.6) / 0.6) ** 2);
  // A trace of light remains in a blackout, so the road does not disappear altogether. The pale
  // edges of the trunks dim by the same value.
  const beams = isOff ? 0.04 : 1;
  const scene =
    sky(['#05070F', '#0C1222', '#1A2438'], -450, 0) +
    rect(-1300, -30, 2600, 1400, '#0C121A') +
    fill('M-46 -30H46L1000 900H-1000Z', '#242A36') +
    `<g opacity="${beams}">${
      fill('M-40 -30H40L820 900H-820Z', '#5E6270') +
      times(9, i => {
        const own = ((i + speed * 3) % 9) / 9;
        const y = -30 + 620 * own ** 2.4;
        return fill(
          `M${-3 - 20 * own ** 2} ${y}H${3 + 20 * own ** 2}L${4 + 30 * own ** 2} ${y + 90 * own ** 2}H${-4 - 30 * own ** 2}Z`,
          '#F0E4B8',
        );
      }) +
      shine(0, 90, 620, '#FFF0C4', 0.5)
    }</g>` +
    // The wood goes by on both sides.
    times(16, i => {
      // Trees come in pairs, eight to a side, and this is how near a pair is: 0 at the horizon, 1
      // beside the car, after which the remainder sends it back to the far end.
      const own = ((Math.floor(i / 2) + speed * 2.6) % 8) / 8;
      // Size and place both rise by powers of own to give depth. At own 0.5 a tree has scale 0.55
      // and stands some 286 from the middle of the road; at 0 it is a speck at 90.
      const [grown, side] = [0.12 + 2.6 * own ** 2.6, i % 2 ? 1 : -1];
      return place(
        rect(-16, -520, 32, 520, '#1E1C28') +
          line(`M${-side * 12} -300V0`, '#8A8478', 7, { opacity: 0.6 * beams }) +
          times(4, j =>
            fill(
              `M0 ${-680 + j * 110}L${100 + j * 26} ${-470 + j * 110}H${-100 - j * 26}Z`,
              j % 2 ? '#1C2A34' : '#16202A',
            ),
          ),
        { x: side * (90 + 900 * own ** 2.2), y: -26 + 330 * own ** 2.2, scale: grown },
      );
    }) +
    (isThere && !isOff
      ? place(somebody, { y: mix(-14, 262, near ** 1.8), scale: size * (isSmall ? 0.86 : 1.06) }) +
        shine(0, mix(-30, 60, near), 300 * size + 60, '#FFF6DC', 0.3)
      : '') +
    (/\brain\w*|\bstorm/.test(told) ? falling(120, 5, time) : '') +
    (isOff ? rect(-1300, -1300, 2600, 2600, '#03040A', 0, { opacity: 0.72 }) : '');
  // Whoever was out there is in here by now.
  const inside =
    /\b(?:passenger|next to (?:him|her|me)|beside (?:him|her|me)|in the (?:car|truck|back)|back ?seat)\b/.test(told)
      ? done(time, 0.74, 0.78)
      : 0;
  // From behind the wheel: hands that tighten on it.
  const shake = goes && time > 0.5 && time < 0.75 ? 4 * Math.sin(time * 260) : 0;
  // Drawn once for the right side; the left hand is its mirror image.
  const hand = (side: number) =>
    place(
      line('M0 0Q60 120 210 260', '#3A3040', 84) +
        disc(0, 0, 40, '#B88468', 36) +
        times(4, i => line(`M-18 ${-24 + i * 16}L16 ${-28 + i * 16}`, i % 2 ? '#A87458' : '#C08C70', 16)),
      { x: side * 226, y: 400, flip: side < 0 },
    );
  // Only the view outside is shaken; the dashboard, wheel and hands hold still before it. The
  // passenger reuses the drawing from the road, enlarged, and fades in from 0.74, after the last
  // blackout has ended at 0.722. The hands come last because they lie over the wheel.
  return (
    place(seen(scene, 1.1, 0, 20), { y: shake }) +
    fill('M-1300 350Q0 270 1300 350V1300H-1300Z', '#0E0F1A') +
    line('M-1300 350Q0 270 1300 350', '#3A4258', 6) +
    place(
      line('M-250 190A250 210 0 0 1 250 190', '#1E1C2A', 40) + line('M-244 180A250 210 0 0 1 244 180', '#4A465E', 7),
      { y: 270 },
    ) +
    (inside > 0
      ? rect(390, -60, 300, 900, '#1A1826', 60) +
        `<g opacity="${inside}">${place(somebody, { x: 520, y: 760, scale: 2.3 })}</g>` +
        shine(470, -10, 330, '#C8D8FF', 0.25 * inside)
      : '') +
    hand(-1) +
    hand(1) +
    edges(0.6)
  );
}

/** She goes on her way, and there are steps that nobody can have made. */
function footprints(time: number, stage: Stage) {
  const { told } = stage;
  // All the movement of the walker, light, prints and camera follows t. The stars alone take the
  // plain time.
  const t = turned(time, stage);
  const isRed = /\bmars\b|\bred planet\b/.test(told);
  const [land, near, pit, light] = isRed
    ? ['#A85A3E', '#C8744E', '#6A3028', '#F0A87A']
    : ['#7A7E90', '#A4A8B8', '#4A4E62', '#E0E4F0'];
  const isBeast = /\b(?:monster|creature|alien|animal|claw\w*|paw|dinosaur|giant|huge)\b/.test(told);
  // The three stages overlap on purpose of the timing: the light starts to swing round at 0.26
  // while she still walks, and she sinks down from 0.5, before it has settled at 0.6. Every pose
  // below is a blend of these values.
  const [comes, kneels, finds] = [done(t, 0, 0.34), done(t, 0.5, 0.72), done(t, 0.26, 0.6)];
  // One print around 0, 0: three claws for a beast, otherwise a bare sole with toes that get
  // smaller across the foot. The trail below mirrors every second one, so a single drawing serves
  // for left and right.
  const print = isBeast
    ? fill('M0 40Q-50 30 -34 -10L-62 -62L-20 -32L0 -84L20 -32L62 -62L34 -10Q50 30 0 40Z', pit)
    : fill('M-26 30Q-30 66 2 66Q30 64 24 26Q20 4 32 -20Q30 -48 -4 -46Q-38 -40 -32 -10Z', pit) +
      times(5, i => disc(-26 + i * 15, -62 + Math.abs(i - 1) * 5, 10 - i * 1.2, pit, 12 - i * 1.3)) +
      line('M-22 40Q-20 62 4 62', light, 5, { opacity: 0.6 });
  // Three full strides over the walk. The sine is 0 again when comes reaches 1, so her legs end
  // straight beneath her; a factor that is not whole would stop her in mid-stride.
  const step = Math.sin(comes * Math.PI * 6) * (1 - finds);
  const suit = '#ECEEF6';
  const astronaut =
    disc(0, 6, 130, '#000000', 18, { opacity: 0.35 }) +
    line(`M-36 -150L${-44 - 26 * step} ${mix(-74, -60, kneels)}L${-44 - 16 * step} -16`, '#C4C8D8', 62) +
    line(`M36 -150L${44 + 26 * step} -74L${46 + 16 * step} -16`, suit, 62) +
    place(
      rect(-106, -350, 90, 200, '#9AA0B6', 22) +
        fill('M-70 -130Q-86 -330 -40 -350H40Q86 -330 70 -130Z', suit) +
        rect(-66, -176, 134, 26, '#E8703A', 8) +
        rect(0, -286, 60, 60, '#B8BED0', 8) +
        disc(16, -262, 8, '#E8504A') +
        disc(42, -262, 8, '#5AC8F0') +
        line(`M-10 -310Q50 -250 ${mix(90, 128, finds)} ${mix(-180, -230, finds)}`, '#D4D8E6', 50) +
        rect(mix(90, 128, finds) - 8, mix(-196, -246, finds), 66, 28, '#4A5068', 6) +
        disc(4, -410, 86, suit) +
        fill('M0 -474Q86 -470 84 -404Q80 -346 6 -350Q30 -410 0 -474Z', '#E8A84A') +
        fill('M34 -460Q72 -448 72 -410Q50 -420 34 -460Z', '#FFF0C0'),
      { turn: mix(2, 15, finds) + 5 * kneels },
    );
  // Her body and the beam of her lamp both start from this point, so they cannot drift apart. The
  // absolute value dips her twice in each stride, once for each leg.
  const where = { x: mix(-780, -300, comes), y: 300 + 8 * Math.abs(step) };
  const scene =
    rect(-1300, -1300, 2600, 2600, isRed ? '#3A1C2A' : '#05060F') +
    starlight(110, 40, { seed: 8, time, top: -800, wide: 1100 }) +
    (isRed
      ? disc(330, -250, 46, '#E8DCD0')
      : shine(330, -240, 300, '#5AA8F0', 0.5) +
        disc(330, -240, 128, '#3A7AD0') +
        fill('M250 -330Q320 -340 340 -290Q300 -250 320 -210Q280 -170 230 -190Q210 -270 250 -330Z', '#5EAE7A') +
        fill('M370 -220Q430 -250 448 -200Q420 -150 380 -146Q350 -190 370 -220Z', '#5EAE7A') +
        line('M232 -270Q330 -230 420 -290M250 -170Q330 -200 430 -160', '#FFFFFF', 12, { opacity: 0.75 }) +
        fill('M330 -368A128 128 0 0 1 330 -112Q420 -240 330 -368Z', '#05060F', { opacity: 0.4 })) +
    fill('M-1300 60Q-900 -30 -600 50Q-300 0 0 54Q300 -20 640 40Q900 -20 1300 60V1300H-1300Z', land) +
    fill('M-1300 150Q-500 60 100 110Q700 70 1300 150V1300H-1300Z', near) +
    many(12, 5, ({ between }) => {
      const [x, y] = [between(-1000, 1000), between(150, 210)];
      // The same flat oval is laid again in a light tone 5 lower, which reads as the rim of a
      // hollow.
      return disc(x, y, 50, pit, 9, { opacity: 0.5 }) + disc(x, y + 5, 50, light, 7, { opacity: 0.3 });
    }) +
    fill(`M${where.x + 190} ${where.y - 190}L250 110L330 420Z`, '#FFF6C8', { opacity: 0.12 * finds }) +
    disc(290, 262, 400, '#FFF6C8', 190, { opacity: 0.34 * finds }) +
    // They come over the hill, and end before her.
    times(9, i => {
      // From 0 at the far end to 1 by her feet, bunched towards the distance: the middle print is
      // at 0.35, not 0.5. The nearest shows first, from finds 0 on, and the farthest only from
      // about 0.43, so the trail appears to lead away from her. Far prints are painted first and
      // the nearer lie over them.
      const own = (i / 8) ** 1.5;
      return place(
        `<g transform="scale(1 0.5)" opacity="${Math.min(1, Math.max(0, finds * 3 - (8 - i) * 0.16)).toFixed(2)}">${place(print, { turn: 24, flip: i % 2 === 1 })}</g>`,
        {
          x: mix(420, 130, own) + (i % 2 ? 1 : -1) * mix(10, 60, own),
          y: mix(122, 372, own),
          scale: mix(0.22, 1.25, own),
        },
      );
    }) +
    place(astronaut, where);
  return seen(scene, mix(1, 1.2, done(t, 0.4, 1)), mix(0, 40, t), mix(0, 40, t)) + edges(0.5);
}

/** Its pages open, and the moon and the stars come out of them. */
function moonbook(time: number, stage: Stage) {
  const { told } = stage;
  // A loop skips the opening and keeps the book open with the moon up, as neither could be undone
  // at the seam. The bobbing and the sparks still follow time.
  const t = stage.isLoop ? 1 : time;
  // Both start above 0, so the first frame already has a half-open glow and a small moon low
  // behind the book. The book is open by 0.26, while the moon goes on rising until 0.66.
  const [opens, rises] = [mix(0.45, 1, done(t, 0, 0.26)), mix(0.16, 1, done(t, 0.04, 0.66))];
  // A told sun wins even where the moon is named as well: the disc turns golden and loses its
  // craters.
  const hasMoon = !/\bsun\b/.test(told);
  const lit = hasMoon ? '#FFF2C8' : '#FFD05A';
  const page = (side: number) =>
    place(
      fill('M0 0Q150 -70 360 -30L400 70Q170 40 0 104Z', '#F8E8C4') +
        fill('M0 0Q60 -30 110 -38L120 56Q50 74 0 104Z', '#B88A5A', { opacity: 0.28 }) +
        times(4, i =>
          line(`M${110 + i * 4} ${-10 + i * 19}Q240 ${-38 + i * 19} ${336 + i * 9} ${-8 + i * 19}`, '#B89468', 4, {
            opacity: 0.7,
          }),
        ),
      { flip: side < 0 },
    );
  // The halo and the disc share this place, so the bobbing moves them as one.
  const moon = { x: 0, y: mix(250, -170, rises) + 10 * sway(time, 1) };
  const scene =
    sky(['#0A0E36', '#241F66', '#54338A', '#A8568E'], -450, 420) +
    starlight(120, 300, { seed: 5, time, top: -900, wide: 1000 }) +
    fill('M-1300 300Q-700 130 -300 290Q0 230 340 280Q800 120 1300 300V1300H-1300Z', '#2A1E5A') +
    fill('M-1300 400Q-500 310 0 340Q600 300 1300 400V1300H-1300Z', '#1A1440') +
    shine(0, 260, 520, '#FFC870', 0.8 * opens) +
    fill('M-210 290L-420 -600H420L210 290Z', '#FFE8A8', { opacity: 0.07 * opens }) +
    shine(moon.x, moon.y, 520 * rises, lit, 0.75) +
    place(
      disc(0, 0, 150, lit) +
        (hasMoon
          ? disc(-50, -46, 30, '#E4CFA0') +
            disc(56, 20, 40, '#E4CFA0') +
            disc(-26, 74, 20, '#E4CFA0') +
            disc(44, -78, 16, '#E4CFA0')
          : '') +
        line('M-120 -60A134 134 0 0 1 -20 -133', '#FFFFFF', 9, { opacity: 0.8 }),
      { ...moon, scale: Math.max(0.02, rises) },
    ) +
    // What was written in it goes up around the moon.
    times(44, i => {
      // Each spark makes two whole trips in a film and starts 1/44 of a trip after the one before.
      // The stream is thus evenly filled, and its end meets its beginning.
      const own = (time * 2 + i / 44) % 1;
      // The remainder sets the sparks on four arms about a quarter turn apart, and 7 radians wind
      // each a little more than once round on its way up.
      const turn = own * 7 + (i % 4) * 1.57;
      const wide = mix(30, 380, own);
      // The sine is 0 at both ends of a trip, so a spark has shrunk to nothing when it jumps from
      // the top back to the book. The remainder gives three sizes: 0.5, 0.85 and 1.2.
      const size = (0.5 + (i % 3) * 0.35) * Math.sin(own * Math.PI) * opens;
      return size < 0.02
        ? ''
        : place(fill('M0 -26L6 -6L26 0L6 6L0 26L-6 6L-26 0L-6 -6Z', ['#FFF4C0', '#FFC8E8', '#B8E4FF'][i % 3]!), {
            x: wide * Math.cos(turn),
            y: 270 - 620 * own + 50 * Math.sin(turn),
            scale: size,
          });
    }) +
    disc(0, 420, 430, '#000000', 26, { opacity: 0.4 }) +
    place(
      fill('M0 122Q170 60 418 90L372 -24H-372L-418 90Q-170 60 0 122Z', '#8A3048') +
        line('M-418 90Q-170 60 0 122Q170 60 418 90', '#F0C060', 9) +
        page(-1) +
        page(1) +
        line('M0 0V104', '#A87A4E', 6),
      { y: 310, scale: mix(0.94, 1, opens) },
    ) +
    shine(0, 300, 260, '#FFF4D0', 0.7 * opens);
  return seen(scene, mix(1, 1.06, t), 0, 0) + edges(0.45);
}

/**
 * The words to avoid name things the drawings cannot show: roofs has one runner under a night sky,
 * so "two" and "daylight" are among them. Conversely, a word that a drawing reacts to, such as
 * rain over the roofs, is listed in what it shows. Change a drawing and its lists together.
 */
export const leaps = {
  roofs: {
    tells: [
      /\b(?:roofs?|rooftops?|roof-?tops?|between (?:the )?buildings|building to building)\b/,
      /\b(?:jump\w*|leap\w*|runs?|running|sprint\w*|hop\w*|parkour|dash\w*)\b/,
      /\b(?:ninjas?|thief|burglar|assassin|fox|cat|shinobi|kunoichi|spy|rogue|hero|heroine|vigilante|samurai|masked|wolf|rabbit|raccoon)\b/,
    ],
    unless:
      /\b(?:train|fights?|fighting|falls?|chas\w*|two|three|dragon|police|santa|sun|daylight|steals?|dog|kiss\w*)\b/,
    shows:
      'roof rooftop jump leap run sprint hop parkour dash land ninja thief burglar assassin fox cat shinobi kunoichi spy rogue hero heroine vigilante samurai wolf rabbit raccoon scarf moon star city town street tokyo kyoto edo japan house building man woman girl boy mask across over flutter wind gap other rain next silently quick fast cloak cape hood hooded paris london rome venice vampire',
    draw: roofs,
  },
  onroad: {
    tells: [
      /\b(?:car|truck|lorry|van|driv\w*|headlights?|headlamps?)\b/,
      /\b(?:girl|woman|child|kid|boy|man|lady|figure|hitchhiker|somebody|someone)\b/,
      /\b(?:stand\w*|appear\w*|middle|ahead|in (?:the|my|our|his|her) headlights)\b/,
      /\b(?:road|highway|street|motorway)\b/,
      /\b(?:night|dark|headlights?|headlamps?|ghost\w*|midnight)\b/,
    ],
    unless:
      /\b(?:taxi|police|two|dog|deer|kiss\w*|umbrella|beside (?:the|his|her) (?:car|truck)|gets? (?:out|in)|race|bus stop|detective)\b/,
    shows:
      'car truck lorry van drive driver trucker headlight headlamp light beam hit catch girl woman child kid boy man lady figure hitchhiker somebody someone ghost stand appear middle road highway street motorway dark forest wood lonely empty flicker vanish disappear white dress gown hair scary horror creepy rain fog wheel passenger seat sit inside back suddenly pale ahead blink next',
    draw: onRoad,
  },
  footprints: {
    tells: [
      /\b(?:astronauts?|cosmonaut|space(?:man|woman)|explorer)\b/,
      /\b(?:foot ?prints?|tracks|foot ?steps|prints)\b/,
    ],
    unless: /\b(?:snow|beach|jungle|desert|dog|two|ship|corridor)\b/,
    shows:
      'astronaut cosmonaut spaceman spacewoman explorer footprint footstep foot track print moon mars planet surface dust find discover spot follow notice alone human bare barefoot alien creature monster animal claw paw giant huge strange woman man girl other earth star space own belong hers his theirs mine lead kneel crouch stop somebody someone else torch fresh red',
    draw: footprints,
  },
  moonbook: {
    tells: [
      /\bbooks?\b/,
      /\b(?:moon|magic\w*|stars|galaxy|fairy ?tale|enchanted|spell)\b/,
      /\b(?:book|cover|open\w*|glow\w*|pages?)\b/,
    ],
    unless:
      /\b(?:he|she|her|him|girl|boy|man|woman|witch|wizard|cat|dog|owl|dragon|library|child|kid|people|shop|school|king|queen|fox|shelf|books fly|flying books|burn\w*|my (?:love|crime|horror) (?:story|book))\b/,
    shows:
      'book magic magical moon star light sparkle galaxy page open rise float fly fairy tale fairytale fantasy cover enchanted spell sky old ancient title dreamy dream sun come pour lie swirl dust',
    draw: moonbook,
  },
} satisfies Record<string, Tableau>;
