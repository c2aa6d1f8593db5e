/*
 * Draws single frames of staged scenes as SVG text, each computed afresh from the Scene it is
 * given, with no state kept between calls. The scene's time is the share of the take that has
 * passed and places the story beats through from(start, end), while time * seconds gives a running
 * clock for waving, flicker and drifting sparks. Up is negative y, and figures are scaled by their
 * own height so that different bodies fill the frame alike. Pieces are joined back to front, so
 * the order of the strings decides what covers what. The actors read from by and to have to be
 * present.
 */
import { beam } from '../../../../../assets/src/lib/svg';
import { disc, fill, flame, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { breath } from '../animals/fire';
import { isWinged } from '../animals/bodies';
import { world } from './space';

/** What somebody is remembered for: a flag on a summit, a crown given away, and the wounded who weren't left alone. */

const middleFor = (top: number, zoom = 1) => (top > 1000 ? -600 : -262) / zoom;

/**
 * The sine phases 0, 1 and 2 run along the cloth, so the wave travels away from the pole. Matching
 * points on the upper and lower edge share a phase, which keeps the cloth's height steady: the far
 * edge stays 134 long, from -322 to -188 plus the same offset. The white stripe reuses these
 * phases, so it has to change with the cloth.
 */
const banner = (now: number, colour: string) =>
  rect(-6, -330, 12, 336, '#E8ECF4', 5) +
  disc(0, -334, 10, '#F2C64A') +
  fill(
    `M6 -322Q70 ${-346 + 14 * Math.sin(now * 5)} 130 ${-318 + 12 * Math.sin(now * 5 + 1)}T236 ${-322 + 14 * Math.sin(now * 5 + 2)}V${-188 + 14 * Math.sin(now * 5 + 2)}Q180 ${-176 + 12 * Math.sin(now * 5 + 1.4)} 130 ${-190 + 12 * Math.sin(now * 5 + 1)}T6 -190Z`,
    colour,
  ) +
  fill(`M6 -270Q70 ${-294 + 14 * Math.sin(now * 5)} 130 ${-266 + 12 * Math.sin(now * 5 + 1)}T236 ${-270 + 14 * Math.sin(now * 5 + 2)}v34Q180 ${-224 + 12 * Math.sin(now * 5 + 1.4)} 130 ${-232 + 12 * Math.sin(now * 5 + 1)}T6 -236Z`, '#FFFFFF', { opacity: 0.85 });

/** The moon as those know it who have been there: grey, under a black sky with the earth in it. */
function moonscape({ time, seconds, side, top }: Scene) {
  const now = time * seconds;
  const isTall = top > 1000;
  const r = isTall ? 190 : 132;
  // Painted from far to near: sky, stars, the earth with its glow, ridge, plain, craters and
  // lander. The ridge takes its bumps from remainders of i rather than from chance, so the skyline
  // is the same in each frame; for i = 2, 74 % 60 gives 14 and a control point at -204.
  return (
    rect(-3000, -3000, 6000, 3000, beam(['#05061A', '#141A44'], 0, -top, 0, -120)) +
    place(starlight(120, 300, { time, top: -900, wide: 1000 }), { y: -360 }) +
    shine(side * 0.5, -top * 0.66, r * 2.1, '#5AA8F0', 0.5) +
    place(world(r, 'earth', now), { x: side * 0.5, y: -top * 0.66 }) +
    fill(`M-3000 -130${times(14, i => `Q${-1400 + i * 210 + 100} ${-190 - ((i * 37) % 60)} ${-1400 + (i + 1) * 210} ${-128 - ((i * 23) % 30)}`)}L3000 -130V900H-3000Z`, '#5E6484') +
    rect(-3000, -110, 6000, 1200, beam(['#A9AFC8', '#7C829E', '#4A5070'], 0, -110, 0, 420)) +
    many(15, 5, ({ between }) => {
      const y = between(-70, 260);
      // Craters lower in the picture count as nearer and grow: at y = -70 the scale is about 0.48,
      // at y = 260 about 1.75.
      const s = 0.4 + (y + 90) / 260;
      return place(disc(0, 0, 74, '#6C7290', 19) + disc(0, 5, 64, '#8C92AE', 13), { x: between(-1, 1) * side * 1.1, y, scale: s });
    }) +
    place(
      rect(-54, -150, 108, 70, '#D8B45A', 8) + fill('M-40 -150L-26 -206H26L40 -150Z', '#C8CCDA') + rect(-14, -190, 28, 22, '#2A3A5A', 5) + line('M-50 -84L-96 0M50 -84L96 0M-20 -80L-26 -10M20 -80L26 -10', '#C8CCDA', 8) + rect(-116, -6, 42, 9, '#C8CCDA', 4) + rect(74, -6, 42, 9, '#C8CCDA', 4),
      { x: -side * 0.66, y: -60, scale: isTall ? 1.1 : 0.9 },
    )
  );
}

/** Into the ground with both hands, and then up with one arm: to home, or to whoever sees it. */
export function flag(scene: Scene): Shown {
  const { by, time, seconds, from, top, setting, beat, what } = scene;
  const now = time * seconds;
  const one = by[0]!;
  // The moon may be named in the setting or in the told text; the word boundaries keep words such
  // as moonlight from matching.
  const isMoon = /\bmoon\b/i.test(`${setting} ${beat.told}`);
  // Three triangular pulses, each 1 at its own moment and 0 from 0.06 away. At time 0.1 the first
  // adds the full 70 to the lift, and at 0.15 the first two give only about 0.17 each, so the pole
  // drops between strokes.
  const rams = [0.1, 0.2, 0.3].map(at => Math.max(0, 1 - Math.abs(time - at) / 0.06));
  const high = time < 0.34 ? 60 * (1 - from(0, 0.34)) + 70 * Math.max(...rams) : 0;
  const size = 520 / one.tall;
  const pole = 120;
  const greets = from(0.5, 0.58);
  const wave = 17 * Math.sin(now * 9) * greets;
  const steps = from(0.36, 0.48);
  const x = mix(20, -70, steps);
  // The hands are tied to the pole with the same lift the banner gets, so both rise and fall
  // together. From 0.36 they are undefined and the arms of the pose take over, just as the steps
  // away begin. On the moon those steps become one hop, 26 high at its middle and back to 0 at
  // both ends.
  const person = one.draw({
    x,
    y: 30 - (isMoon ? 26 * Math.sin(Math.PI * steps) : 0),
    scale: size,
    hands: time < 0.36 ? [[pole, -190 - high], [pole, -260 - high]] : undefined,
    pose: {
      gaze: greets > 0.3 ? 0.7 : 0.9,
      nod: mix(6, -10, greets),
      lean: time < 0.36 ? 8 : -3 * greets,
      face: greets > 0.2 ? 'cheer' : 'stern',
      arms: [
        [mix(14, 132, greets), mix(6, 168, greets) + wave],
        [-16, -8],
      ],
    },
  });
  // The mound goes over the pole's foot and hides where it enters the ground, and the person
  // stands in front of both. The ground flag follows isMoon because moonscape brings its own
  // plain.
  return {
    drawing:
      (isMoon ? moonscape(scene) : '') +
      place(banner(now, what?.thing?.colour ?? '#E0453E'), { x: pole, y: 36 - high, scale: 1.06 }) +
      (time > 0.08 ? disc(pole, 38, 40, isMoon ? '#8C92AE' : '#D8CCBE', 11) : '') +
      person,
    view: { x: 40, y: middleFor(top, 1.1), zoom: mix(1.1, 1.18, time), isExact: true },
    hasGround: isMoon,
    isAlone: true,
  };
}

/** Near enough for both faces: it leaves one hand, and is in another. */
export function gift(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, top, beat } = scene;
  const now = time * seconds;
  const [giver, taker] = [by[0]!, to[0]!];
  // Both the verb and the thing have to fit. A ring or scarf can pass this test, but start also
  // asks for isCrown, so only headgear begins on the giver's head; other things begin at the
  // giver's hand.
  const isWorn = /\b(?:takes? off|removes?|lifts? off)\b/i.test(beat.told ?? '') && /crown|hat|helmet|tiara|ring|necklace|scarf|cap/.test(what?.name ?? '');
  const isCrown = /crown|hat|helmet|tiara|cap|wreath/.test(what?.name ?? '');
  // The three phases follow one another with short rests between. Pass moves nothing: it decides
  // whose hands are on the thing and how the taker looks. Without headgear wears stays 0, so the
  // thing ends its way at the hold point between the two.
  const [lift, pass, wears] = [from(0.1, 0.3), from(0.34, 0.54), isCrown ? from(0.64, 0.84) : 0];
  // Anyone 380 or taller is brought to 520, while smaller ones stay smaller: a height of 200 gives
  // a scale of about 1.37 and a drawn height of about 274.
  const sizes = [giver, taker].map(one => 520 / Math.max(one.tall, 380));
  const [gx, tx] = [-150, 150];
  const heads = [-(giver.tall * sizes[0]!) * 0.98, -(taker.tall * sizes[1]!) * 0.98] as const;
  const hold: Point = [0, -300];
  const start: Point = isWorn && isCrown ? [gx, heads[0] - 4] : [gx + 60, -250];
  const end: Point = [tx, heads[1] - 8];
  // The inner mix brings the thing from start to hold, the outer one from hold to the taker's
  // head. Lift is finished before wears begins, so the second leg leaves from a resting point. The
  // sine adds an arc of 40 halfway: from -300 to -518 the middle is -409, raised to -449.
  const at: Point = [mix(mix(start[0], hold[0], lift), end[0], wears), mix(mix(start[1], hold[1], lift), end[1], wears) - 40 * Math.sin(Math.PI * wears)];
  // Wide things shrink to 96 and narrower ones keep their size: 200 wide gives a scale of 0.48.
  const wide = Math.min(what ? what.wide : 80, 96);
  const thing = what ? what.draw({ x: at[0], y: at[1] + (isCrown ? 26 : 30), scale: wide / what.wide, isAloft: true }) : '';
  const near = (x: number) => [x, at[1] + 24] as Point;
  // The giver lets go at pass 0.9 and the taker reaches in from 0.2, so for a while both hold it
  // and it never hangs in the air during the handover. Both pairs of hands are placed from the
  // thing's own position and follow it.
  const gives = giver.draw({
    x: gx,
    y: 30,
    scale: sizes[0],
    hands: pass < 0.9 ? [near(at[0] - 6), near(at[0] - 30)] : undefined,
    pose: { gaze: 0.95, nod: mix(-4, 7, lift), lean: 4 * lift, face: lift > 0.5 ? 'tender' : 'calm', wind: 0.14, wave: now * 0.5 },
  });
  const takes = taker.draw({
    x: tx,
    y: 30,
    scale: sizes[1],
    flip: true,
    hands: pass > 0.2 && wears < 0.98 ? [near(at[0] + 10), near(at[0] + 32)] : undefined,
    pose: { gaze: 0.95, face: wears > 0.6 || (!isCrown && pass > 0.8) ? 'love' : pass > 0.1 ? 'surprise' : 'calm', nod: 3, wind: 0.14, wave: now * 0.5 + 1 },
  });
  return {
    drawing: gives + takes + thing,
    glow:
      shine(at[0], at[1], 190, '#FFD98A', 0.55 + 0.15 * Math.sin(now * 3)) +
      many(30, 6, ({ between }, i) => {
        // Each spark has its own speed and start, and the remainder sends it back to the bottom
        // after a rise of 760. Its opacity is 0 at both ends of the way, which hides that jump.
        const own = (now * between(0.14, 0.3) + between(0, 1)) % 1;
        return disc(between(-480, 480) + 30 * Math.sin(now + i), 40 - own * 760, between(3, 6), '#FFE7A8', undefined, { opacity: 0.75 * Math.sin(Math.PI * own) });
      }),
    view: { x: 0, y: top > 1000 ? -440 : -320, zoom: mix(top > 1000 ? 1.35 : 1.42, top > 1000 ? 1.5 : 1.6, time), isExact: true },
    isNear: true,
    isAlone: true,
  };
}

/** Through mud and fire to whoever lies there; and then one hears nothing any more. */
export function succour(scene: Scene): Shown {
  const { by, to, time, seconds, from, top, side, beat, setting } = scene;
  const now = time * seconds;
  const [one, hurt] = [by[0]!, to[0]!];
  // War words or a year from the 1910s or 1940s, in the text or the setting, turn on the trench,
  // the blasts, the smoke and the shaking camera together. Without them the stage's own ground is
  // left in place.
  const isWar = /\b(?:war|guns?|battle\w*|trench\w*|191\d|194\d|soldiers?|shells?|bomb\w*)\b/i.test(`${beat.told} ${setting}`);
  const hush = /\b(?:quiet|silent|silence|still|stops?|hush)\b/i.test(beat.told ?? '') ? from(0.52, 0.62) : 0;
  const run = from(0, 0.5);
  const kneels = from(0.5, 0.6);
  // Six full strides are tied to the run and not to the clock, so the legs stop exactly when the
  // runner arrives. The bounce uses the absolute sine and therefore comes twice in each stride.
  const step = run * 6;
  const size = 540 / one.tall;
  const x = mix(-side * 1.15, -80, run);
  const blasts = [
    [0.06, -0.5],
    [0.2, 0.62],
    [0.33, -0.1],
    [0.44, 0.4],
  ].map(([at, dx]) => {
    // A blast lasts 0.13 of the take, and own is its age from 0 to 1. Ages outside that range
    // leave before the square root, which would give NaN below 0. The root makes the burst fast at
    // first: at half its age the radius is already about 148 of 210.
    const own = (time - at!) / 0.13;
    if (!isWar || own < 0 || own > 1) return '';
    const r = 210 * Math.sqrt(own);
    return (
      many(13, 5, ({ between }, i) => disc(dx! * side + Math.cos(i * 0.48) * r * 0.7, -150 - Math.abs(Math.sin(i * 0.48)) * r * 1.3, r * between(0.3, 0.5) * (1 - own * 0.4), i % 3 ? '#5A4A44' : '#8A7060')) +
      disc(dx! * side, -180, 150 * (1 - own), '#FFB04A') +
      disc(dx! * side, -180, 84 * (1 - own), '#FFF0C0')
    );
  });
  // The dark veil lies behind the trench and lifts with the hush, from an opacity of 0.4 down to
  // 0.08.
  const ground = isWar
    ? rect(-3000, -3000, 6000, 2850, '#2E2A3A', 0, { opacity: 0.4 * (1 - hush * 0.8) }) +
      fill(`M-3000 -150${times(20, i => `L${-1500 + i * 150} ${-150 - ((i * 41) % 46)}`)}L3000 -150V1200H-3000Z`, '#5A4A40') +
      [-0.82, -0.2, 0.72].map(at => place(line('M0 0L-12 -230M-8 -140L-66 -196M-10 -180L40 -236M-66 -196l-20 -40', '#2A2228', 15), { x: at * side, y: -120 })).join('') +
      rect(-3000, -100, 6000, 1300, beam(['#7A6450', '#54443A', '#2E2628'], 0, -100, 0, 420)) +
      many(18, 8, ({ between }) => {
        const y = between(-60, 240);
        return disc(between(-1.1, 1.1) * side, y, 90 * (0.5 + (y + 60) / 300), '#8E8A92', 13 * (0.5 + (y + 60) / 300), { opacity: 0.5 });
      }) +
      line(times(20, i => `M${-1500 + i * 150} -30l26 -60M${-1474 + i * 150} -30l-26 -60`), '#2A2228', 7) +
      line(`M-1600 -62${times(40, i => `q20 ${i % 2 ? 22 : -22} 40 0`)}`, '#2A2228', 5)
    : '';
  const lies = hurt.draw({
    x: 300,
    y: 70,
    scale: Math.min(1, 500 / hurt.tall),
    turn: mix(-84, -66, kneels),
    isAloft: true,
    pose: { face: kneels > 0.7 ? 'tender' : 'pain', arms: [[20, 10], [-30 - 26 * kneels, -90]], legs: [[8, 3], [-22, -60]], gaze: -0.5 },
  });
  // The run ends at 0.5, where kneeling starts, so the second mix takes over from -80 without a
  // jump. The pose changes at 0.2 of the kneeling and the hands reach out only from 0.5, when the
  // body is already low.
  const comes = one.draw({
    x: mix(x, 16, kneels),
    y: 84 - (run < 1 ? Math.abs(Math.sin(step * 6.283)) * 20 : 0),
    scale: size,
    hands: kneels > 0.5 ? [[150, -100], [110, -70]] : undefined,
    pose:
      kneels > 0.2
        ? { legs: [[80 * kneels, 4], [6, -84 * kneels]], lean: 20 * kneels, nod: 12, gaze: 0.9, face: hush > 0.4 ? 'surprise' : 'worry', wind: 0.1, wave: now }
        : { legs: [[46 * Math.sin(step * 6.283), 20], [-46 * Math.sin(step * 6.283), -50]], arms: [[60 * Math.sin(step * 6.283), 100], [-60 * Math.sin(step * 6.283), -12]], lean: 15, gaze: 0.9, face: 'worry', wind: 0.7, wave: now },
  });
  // The smoke drifts 60 units a second and wraps within a band of 2600, wider than the picture
  // needs at its edges. The camera shake has died down by 0.56, while the hush, if the text asks
  // for one, is still spreading.
  return {
    drawing:
      ground +
      blasts.join('') +
      lies +
      comes +
      (isWar
        ? many(16, 3, ({ between }, i) => disc((((between(0, 2600) + now * 60) % 2600) - 1300), between(-top * 0.6, -60), between(120, 260), i % 2 ? '#8A8490' : '#A49CA4', between(30, 70), { opacity: 0.3 * (1 - 0.7 * hush) }))
        : ''),
    glow: hush > 0 ? place(fill('M-90 0L-420 1500H420L90 0Z', '#FFE9B8', { opacity: 0.34 * hush }), { x: 210, y: -top }) + shine(180, -160, 460, '#FFE9B8', 0.42 * hush) : undefined,
    view: { x: 40 + (isWar ? 5 * Math.sin(now * 60) * (1 - from(0.5, 0.56)) : 0), y: middleFor(top, 1.08), zoom: mix(1.08, 1.24, from(0.4, 1)), isExact: true },
    hasGround: isWar,
    isAlone: true,
  };
}

/** Whoever is only called a dragon does what dragons do: it rears up, and the sky is on fire. */
export function roar(scene: Scene): Shown {
  const { by, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const one = by[0]!;
  const isTall = top > 1000;
  // The tighter of the two limits wins, so neither wings nor neck leave the frame: with side 500
  // in a wide picture, a body 600 wide and 400 tall gets 1 from its width and 1.5 from its height,
  // and takes 1.
  const size = Math.min((side * (isTall ? 1.66 : 1.2)) / one.wide, (isTall ? 900 : 600) / one.tall);
  const rears = from(0.16, 0.34);
  // Rises, holds at 1 from 0.46 to 0.9 and falls again. Breath, red sky, tremble and embers are
  // multiplied by it and fade together; the flames on the ground are not, and burn on.
  const fire = from(0.36, 0.46) * (1 - from(0.9, 0.98));
  const beat = isWinged(one) && rears > 0.05;
  const body = one.act({
    x: -side * 0.16,
    y: 40 - 26 * rears,
    scale: size,
    isAloft: false,
    turn: -13 * rears + 1.4 * Math.sin(now * 19) * fire,
    as: beat ? { gait: 'run', phase: (0.25 + 0.1 * Math.sin(now * 3)) % 1 } : { gait: 'stand', phase: 0 },
  });
  // The mouth is worked out from the head that act returns, so the body has to be posed first. The
  // offsets are shares of the drawn size and fit small and large bodies alike.
  const mouth: Point = [body.head[0] + one.wide * size * 0.05, body.head[1] + one.tall * size * 0.08];
  const aim: Point = [side * 1.05, mouth[1] - (isTall ? 330 : 130)];
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#1E0A1E', 0, { opacity: 0.3 * fire }) +
      (fire > 0.15 ? breath(mouth, aim, fire, now / 3, 1.25) : '') +
      body.drawing +
      many(13, 4, ({ between }, i) => place(flame((now * 1.2 + i * 0.2) % 1), { x: mix(side * 0.4, side * 1.1, i / 12), y: 60 + between(-20, 50), scale: Math.max(0.01, from(0.6, 0.8) * between(0.4, 0.9)) })),
    glow:
      shine(mix(mouth[0], aim[0], 0.5), mouth[1] - 60, side * 0.9, '#FF7A2A', 0.6 * fire) +
      many(44, 8, ({ between }) => {
        const own = (now * between(0.3, 0.7) + between(0, 1)) % 1;
        return disc(between(-1, 1) * side, 60 - own * top, between(3, 8), '#FFC46A', undefined, { opacity: fire * (1 - own) });
      }),
    view: { x: 4 * Math.sin(now * 50) * fire, y: middleFor(top), zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}

/**
 * Each outline stands on y = 0, so a piece is placed by the point where it touches the board. The
 * index wraps by 3, which lets callers simply count upwards.
 */
const PIECES = ['M-13 0H13L9 -8L6 -30Q12 -38 0 -46Q-12 -38 -6 -30L-9 -8Z', 'M-14 0H14L10 -10L8 -42H13V-56H6V-50H3V-56H-3V-50H-6V-56H-13V-42H-8L-10 -10Z', 'M-14 0H14L10 -10Q6 -40 14 -60L5 -52L0 -66L-5 -52L-14 -60Q-6 -40 -10 -10Z'];
const piece = (kind: number, x: number, y: number, colour: string, scale = 1) => place(fill(PIECES[kind % 3]!, colour) + fill(PIECES[kind % 3]!, '#000000', { opacity: 0.12, transform: 'translate(4 0) scale(.5 1)' }), { x, y, scale });

/** Over a board; and whoever cheats does so while the other looks at the sky. */
export function chess(scene: Scene): Shown {
  const { by, time, seconds, from, top, beat } = scene;
  const now = time * seconds;
  const [left, right] = by as [Player, Player];
  const cheats = /\bcheat\w*|\bsteals?\b|\btricks?\b/i.test(beat.told ?? '');
  // The theft, 0.40 to 0.54, lies inside the time the arm points at the sky, and the whistling
  // starts once that arm is down. In an honest game all three stay 0, which closes the branches
  // that depend on them.
  const [points, steals, whistles] = cheats ? [from(0.24, 0.34) * (1 - from(0.66, 0.74)), from(0.4, 0.54), from(0.74, 0.84)] : [0, 0, 0];
  const moves = cheats ? from(0.02, 0.16) : from(0.1, 0.34);
  const answers = cheats ? 0 : from(0.5, 0.74);
  const table = -215;
  const cell = (col: number, row: number): Point => [-140 + col * 40 + (row - 3.5) * -3 * (col - 3.5) * 0.3, table + 6 + row * 9];
  const board = times(8, row => times(8, col => {
    const [x, y] = cell(col, row);
    return fill(`M${x - 20} ${y}H${x + 20}L${x + 20} ${y + 9}H${x - 20}Z`, (row + col) % 2 ? '#5A3A2A' : '#F4E4C8');
  }));
  const set = times(5, i => piece(i, -130 + (i % 3) * 34, table + 18 + i * 11, '#FFFFFF', 1.05) + piece(i + 1, 74 + (i % 3) * 34, table + 18 + i * 11, '#2E2A3A', 1.05));
  // Lifted in an arc from the board to the thief's side: halfway it is at 93, -232, which is 70
  // above the straight path.
  const queen: Point = [mix(36, 150, steals), mix(table + 30, -140, steals) - 70 * Math.sin(Math.PI * steals)];
  const mover: Point = [mix(-70, 0, moves), table + 40 - 50 * Math.sin(Math.PI * moves)];
  const sizes = by.map(one => Math.min(1.1, 530 / one.tall));
  const a = left.act({
    x: -270,
    y: 70,
    scale: sizes[0],
    hands: [undefined, moves > 0 && moves < 1 ? [mover[0], mover[1] - 40] : cheats && time > 0.2 ? undefined : [-150, table - 8]],
    pose: {
      gaze: mix(0.9, -0.4, points),
      nod: mix(10, -15, points),
      face: whistles > 0.6 ? 'puzzled' : points > 0.4 ? 'surprise' : 'thinking',
      lean: 5,
    },
  });
  // The branches for the second hand are tried in order: stealing, answering, whistling, resting
  // on the table. Stealing and answering can't meet, since one needs a cheat and the other an
  // honest game. While it carries the piece, the hand keeps 30 above it.
  const b = right.act({
    x: 270,
    y: 70,
    scale: sizes[1],
    flip: true,
    hands: [
      points > 0.1 ? [150, mix(table, -620, points)] : undefined,
      steals > 0 && steals < 1 ? [queen[0], queen[1] - 30] : answers > 0 && answers < 1 ? [mix(90, 30, answers), table - 20 - 40 * Math.sin(Math.PI * answers)] : whistles > 0 ? undefined : [150, table - 8],
    ],
    pose: {
      gaze: whistles > 0.3 ? -0.6 : 0.9,
      nod: whistles > 0.3 ? -10 : 8,
      face: cheats ? (whistles > 0.4 ? 'kiss' : 'sly') : 'thinking',
      lean: 5,
    },
  });
  // The players come before the table, which hides their lower bodies, and the moving pieces come
  // after the board. The stolen piece is left out from 0.96 of the theft, as if it had gone into a
  // pocket.
  return {
    drawing:
      a.drawing +
      b.drawing +
      fill(`M-200 ${table + 92}L-170 ${table}H170L200 ${table + 92}Z`, '#8A5A3A') +
      rect(-200, table + 90, 400, 20, '#6A4028', 5) +
      rect(-30, table + 108, 60, 190, '#6A4028') +
      fill('M-110 84Q0 30 110 84Z', '#5A3420') +
      board +
      set +
      piece(0, mover[0], mover[1], '#FFFFFF', 1.2) +
      (cheats && steals < 0.96 ? piece(2, queen[0], queen[1], '#F2C64A', 1.35) : cheats ? '' : piece(2, 36, table + 34, '#2E2A3A', 1.3)) +
      (whistles > 0.3
        ? times(2, i => {
            const own = (now * 0.7 + i * 0.5) % 1;
            return place(disc(0, 0, 9, '#FFFFFF', 7) + line('M8 -2V-36q12 4 14 14', '#FFFFFF', 5), { x: 210 - 60 * own, y: -500 - 90 * own, scale: 1.1 * Math.sin(Math.PI * own) });
          })
        : ''),
    view: { x: 0, y: middleFor(top, 1.16) - 20, zoom: mix(1.16, 1.24, time), isExact: true },
    isAlone: true,
  };
}

