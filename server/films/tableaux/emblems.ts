/*
 * Draws four pictures in the manner of a book cover as SVG strings: a crown with a dagger and
 * roses, a face that is half skull, a burning heart held in two hands, and an angel reaching for a
 * demon. Each one reads colours and people from the wish, takes its progress from the time, and
 * joins its layers from back to front. The rose, the leaf and the falling petals are shared by the
 * first two. In a loop the story stands at its end state and only the small repeating movements go
 * on, so nothing has to jump back.
 */
import { box } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import { goldCrown } from './crushes';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { headOn, iceCrown, locks, type One, oneIn, pairIn } from './pair';
import { company, type Place, type Pose, reach } from './whole';
import { ANYBODY, WORN } from './words';

/** What is on the front of a thick book, in gold. */

const rose = ([tone, deep]: readonly [string, string]) =>
  fill('M-60 10Q-80 -40 -40 -60Q0 -84 42 -58Q80 -36 58 12Q30 54 0 54Q-34 54 -60 10Z', deep) +
  fill('M-58 0Q-46 -50 0 -34Q50 -54 58 2Q30 34 0 28Q-36 34 -58 0Z', tone) +
  fill('M-32 -34Q0 -66 32 -34Q24 -6 0 -6Q-26 -8 -32 -34Z', tone) +
  line('M-16 -32Q0 -48 16 -30Q8 -16 -6 -22M-48 -4Q-14 12 0 4Q22 16 48 -6', deep, 6);
/**
 * Grows to the right from 0, 0, so turning it swings it about its stalk. It can be shared as a
 * plain string because nothing in it depends on the wish or the time.
 */
const leaf = fill('M0 0Q40 -50 110 -30Q80 30 0 0Z', '#3E6E4A') + line('M6 -2Q50 -20 96 -26', '#2A4E36', 4);
/**
 * A light tone and a deep one, in the order that rose expects. The falling petals pick from the
 * same pair, so they match the flowers.
 */
const REDS = ['#E0384E', '#9A1A30'] as const;
/**
 * Twenty-six petals over the whole width. The tones are whatever the flowers have, so icy or black
 * roses shed petals of their own colour.
 */
const petals = (time: number, tones: readonly string[]) =>
  many(26, 9, ({ between, next, pick }, i) => {
    // Each petal has its own start and makes one full fall over the time. At the wrap it goes from
    // 520 back to -500, above the picture. With a start of 0.7 and time 0.5 it is at 0.2, which is
    // a height of -296.
    const own = (next() + time) % 1;
    return place(fill('M0 -15Q18 -6 8 14Q-14 14 -12 -6Z', pick(tones)), {
      x: between(-780, 780) + 60 * Math.sin(own * 6.283 + i),
      y: -500 + 1020 * own,
      turn: 500 * own + i * 50,
    });
  });

/** Somebody will have both before chapter thirty. */
function regalia(time: number, stage: Stage) {
  // Ice and blood are separate choices and can come together. Ice changes the sky, the glow, the
  // crown, the stone in the dagger and the roses. Blood adds only the stain and the drops.
  const { told } = stage;
  const isIcy = /\b(?:ice|icy|frozen|winter|silver)\b/.test(told);
  const isBloody = /\bblood\w*/.test(told);
  // Ice decides first, so frozen roses stay blue even if the wish names white or black ones.
  // Without any of these words they are red.
  const flowers = isIcy
    ? (['#BCE0FA', '#5A94C8'] as const)
    : /\b(?:white|black) roses?/.test(told)
      ? /\bblack/.test(told)
        ? (['#4A4258', '#1E1A2A'] as const)
        : (['#FFFFFF', '#C8C4D4'] as const)
      : REDS;
  // A small cross of light that grows and shrinks. The negative half of the swing is cut to 0,
  // which hides it instead of turning it inside out. The three of them have different shifts, so
  // they light up by turns.
  const glint = (x: number, y: number, ahead: number) =>
    place(line('M0 -40V40M-40 0H40', '#FFFFFF', 7), { x, y, scale: Math.max(0, sway(time, 2, ahead)) });
  // The dagger lies over the crown, and the roses cover the place where the two cross. In a loop
  // the ring of 24 marks turns by 15 degrees, exactly the gap between two of them, so it ends
  // looking as it began.
  const scene =
    sky(isIcy ? ['#0E1A38', '#24406E', '#142448'] : ['#16081A', '#4A1428', '#1E0A1C'], -450, 450) +
    shine(0, -30, 620, isIcy ? '#A8DCFF' : '#FFB46A', 0.55 + 0.07 * sway(time, 1)) +
    [380, 350]
      .map(r => disc(0, 0, r, 'none', r, { stroke: '#D8A84A', strokeWidth: r > 360 ? 7 : 3, opacity: 0.6 }))
      .join('') +
    times(24, i =>
      place(fill('M0 -404L12 -384L0 -364L-12 -384Z', '#D8A84A', { opacity: 0.7 }), {
        turn: i * 15 + (stage.isLoop ? 15 : 8) * time,
      }),
    ) +
    place(isIcy ? iceCrown : goldCrown, { x: 8, y: 120 + 5 * sway(time, 1), scale: 2.3 }) +
    place(
      // The dagger stands on its point.
      fill('M-30 -40L0 400L30 -40Z', '#E4EAF4') +
        fill('M0 -40L0 400L30 -40Z', '#9AA8C0') +
        (isBloody ? fill('M-20 110L0 400L20 110Q10 150 4 120Q-6 170 -20 110Z', '#C8203A') : '') +
        rect(-120, -66, 240, 30, '#D8A84A', 14) +
        disc(-120, -51, 22, '#F0C86A') +
        disc(120, -51, 22, '#F0C86A') +
        rect(-19, -240, 38, 176, '#5A2436', 12) +
        times(5, i => line(`M-19 ${-212 + i * 32}l38 16`, '#D8A84A', 5)) +
        disc(0, -254, 30, '#F0C86A') +
        disc(0, -254, 15, isIcy ? '#5AB4F0' : '#E0384E'),
      { y: -80 + 5 * sway(time, 1), scale: 0.94 },
    ) +
    [
      [-230, 190, 1.5, -20],
      [230, 196, 1.5, 24],
      [-110, 250, 1.25, 8],
      [116, 254, 1.25, -12],
      [-320, 110, 0.95, -40],
      [322, 112, 0.95, 40],
    ]
      .map(([x, y, scale, turn], i) =>
        place(place(leaf, { turn: 20 }) + place(leaf, { flip: true, turn: 160 + i * 9 }) + rose(flowers), {
          x: x!,
          y: y! + 4 * sway(time, 1, i / 6),
          scale: scale!,
          turn: turn!,
        }),
      )
      .join('') +
    (isBloody
      ? times(3, i => {
          // Three drops, each a third of the time behind the last, so one is nearly always on its
          // way.
          const own = (time + i / 3) % 1;
          // The square makes the drop gather speed. Halfway through its time it has gone 40 of the
          // 160, and it is half faded by then. It is invisible when it starts again.
          return disc(0, 390 + 160 * own * own, 9, '#C8203A', 14, { opacity: 1 - own });
        })
      : '') +
    glint(-190, -90, 0) +
    glint(214, -110, 0.4) +
    glint(20, -250, 0.7) +
    petals(time, flowers);
  // A loop keeps the size fixed, because a slow move closer would snap back at each return.
  return seen(scene, stage.isLoop ? 1 : mix(0.96, 1.08, time), 0, 0) + edges(0.6);
}

/**
 * Its middle lies between the eyes, and the sockets are at 34 to either side. The red light in the
 * half-skull scene is set at 34, 0 and depends on this.
 */
const skull =
  fill('M-88 -20Q-96 -116 0 -118Q96 -116 88 -20Q88 20 62 34L56 62H-56L-62 34Q-88 20 -88 -20Z', '#F0E8D8') +
  fill('M-50 60H50L44 106Q0 122 -44 106Z', '#E4DAC6') +
  disc(-34, 0, 27, '#1A1020', 29) +
  disc(34, 0, 27, '#1A1020', 29) +
  fill('M0 20L16 48Q0 40 -16 48Z', '#1A1020') +
  times(7, i => line(`M${-36 + i * 12} 62V90`, '#8A7E70', 4)) +
  line('M-46 76H46', '#8A7E70', 4) +
  line('M40 -96L52 -70L44 -56M-70 -50Q-60 -70 -50 -72', '#B8AC98', 4);

/** She is both on Thursdays. */
function halfSkull(time: number, stage: Stage) {
  // Draws the same person twice, once with skin and once as bone, and shows each on its own side
  // of an upright line that moves to the middle.
  const { told } = stage;
  const one: One = { ...oneIn(told) };
  const t = stage.isLoop ? 1 : time;
  // What is below the skin comes from the side.
  const split = mix(130, 0, done(t, 0.1, 0.5));
  // Starts at 0.5, just when the line has reached the middle, so the eye lights up only after the
  // whole half is laid open.
  const glow = done(t, 0.5, 0.66) * (0.8 + 0.2 * sway(time, 2));
  const isHim = one.isMan;
  // The left cut ends and the right one starts at the same line, so there is neither gap nor
  // overlap at any moment. At 130 only a strip on the right shows bone, at 0 it is half and half.
  // The clothes are drawn once, after both, and so they are not split.
  const scene =
    sky(['#0E0A1E', '#2E1640', '#5A1E3E'], -450, 450) +
    shine(0, -40, 620, '#E84A6A', 0.5 + 0.06 * sway(time, 1)) +
    times(16, i =>
      place(fill('M0 -330L20 -470L0 -620L-20 -470Z', '#8A2A4A', { opacity: 0.4 }), {
        y: -10,
        turn: i * 22.5 + 22.5 * time,
      }),
    ) +
    place(
      group(
        { clip: box(-260, -300, 260 + split, 900) },
        locks(one, 0) +
          fill('M-34 50H34V200H-34Z', one.skin) +
          fill('M-34 84Q0 108 34 84V116Q0 136 -34 110Z', '#5A2E4A', { opacity: 0.25 }) +
          headOn(one, { gaze: [0, 0], brow: -0.1 }),
      ) +
        group(
          { clip: box(split, -300, 300, 900) },
          (isHim ? '' : place(locks({ ...one, hair: '#D4CCE0' }, 0), {})) +
            times(6, i => rect(-17, 104 + i * 20, 34, 15, '#E4DAC6', 6)) +
            skull +
            disc(34, 0, 9, '#FF4A5E', undefined, { opacity: glow }) +
            shine(34, 0, 60, '#FF4A5E', glow),
        ) +
        fill('M-40 150Q0 190 40 150Q150 160 158 260L170 900H-170L-158 260Q-150 160 -40 150Z', '#5A1A34') +
        line('M-40 150Q0 190 40 150', '#D8A84A', 5) +
        line(`M${split} -116V106`, '#1A1020', 3, { opacity: split < 80 ? 0.6 : 0 }),
      { y: -10, scale: 2.25, turn: 1.5 * sway(time, 1) },
    ) +
    times(9, i => {
      // Spreads nine roses over a little more than half a circle, from -0.3 to the same amount
      // past the other end. The fifth is right at the top at 0, -280, and the outer two hang down
      // beside the head.
      const a = -0.3 + (i / 8) * (Math.PI + 0.6);
      return place(place(leaf, { turn: 30 + i * 20 }) + rose(i % 2 ? REDS : (['#F07A90', '#B83A56'] as const)), {
        x: -230 * Math.cos(a),
        y: -130 - 150 * Math.sin(a),
        scale: 0.9 + (i % 3) * 0.12,
        turn: i * 40,
      });
    }) +
    petals(time, REDS);
  return seen(scene, stage.isLoop ? 1 : mix(0.96, 1.1, time), 0, 0) + edges(0.6);
}

/** It doesn't hurt, which is how one knows. */
function burningHeart(time: number, stage: Stage) {
  // Hands, fire and heart are drawn around a common middle. The heart rises with its flames into
  // place, while the hands are there from the start.
  const { told } = stage;
  const isIcy = /\b(?:ice|icy|frozen|blue|cold)\b/.test(told);
  // The hands take their skin from the second person of the pair, and both are the same, so they
  // belong to one body.
  const skin = pairIn(told)[1].skin;
  // From the outer flame to the core. The heart, the tongues and the sparks all use these three,
  // so ice needs no other change to them.
  const [hot, mid, pale] = isIcy ? ['#3A8AE0', '#7AC8FF', '#E4F6FF'] : ['#F0502E', '#FF9A3A', '#FFF0A8'];
  // Two pushes shortly after each other, the first stronger, as in a real heartbeat. The negative
  // halves are cut off, so the heart swells from its normal size and never gets smaller than that.
  const beat = 1 + 0.06 * Math.max(0, sway(time, 5)) + 0.04 * Math.max(0, sway(time, 5, 0.16));
  const rises = stage.isLoop ? 1 : done(time, 0, 0.3);
  // Number 3 is the middle one: it stands upright and highest, and the others lean outwards and
  // sit 20 lower for each step away. The inner five are called with 1 to 5 and so stay even on
  // both sides.
  const tongue = (i: number, wide: number, tone: string, high: number) =>
    place(fill('M-60 0Q-70 -90 -20 -170Q-26 -230 10 -300Q20 -200 54 -140Q76 -60 60 0Z', tone), {
      x: -150 + i * wide,
      y: -30 + 50 * Math.abs(i - 3) * 0.4,
      scale: high * (1 + 0.16 * sway(time, 5, i / 5)),
      turn: (i - 3) * 7 + 7 * sway(time, 4, i / 6),
    });
  // Drawn for the right side and mirrored for the left. The sleeve, wrist and palm come first and
  // the thumb last, so the thumb lies on top.
  const hand = (side: number) =>
    place(
      line('M330 700L210 350', '#2A1A34', 170) +
        line('M230 400L150 270', skin, 112) +
        fill('M-6 330Q-14 250 60 232Q150 208 186 96Q200 56 228 62Q258 72 250 128Q232 330 90 350Q30 356 -6 330Z', skin) +
        line('M34 262Q150 236 204 116M60 292Q176 260 226 140M96 320Q196 284 240 170', '#120C26', 5, { opacity: 0.15 }) +
        line('M150 268Q120 214 66 200', skin, 42) +
        disc(60, 198, 13, '#FFFFFF', 9, { opacity: 0.35 }),
      { flip: side < 0 },
    );
  // Three rows of flame get smaller and paler: two behind the heart and one in front of it. The
  // hands come after that, so the heart seems to rest in them.
  const scene =
    sky(['#0A0818', '#1E1030', isIcy ? '#142C50' : '#3A1424'], -450, 450) +
    shine(0, -10, 760, mid, 0.75 + 0.08 * sway(time, 5)) +
    place(
      times(7, i => tongue(i, 50, hot, 1.05)) +
        times(6, i => tongue(i, 58, mid, 0.8)) +
        fill('M0 190Q-230 30 -170 -90Q-110 -180 0 -70Q110 -180 170 -90Q230 30 0 190Z', hot) +
        fill('M0 160Q-190 20 -140 -76Q-96 -140 0 -40Q96 -140 140 -76Q190 20 0 160Z', mid) +
        fill('M0 120Q-120 10 -90 -46Q-56 -80 0 -10Q56 -80 90 -46Q120 10 0 120Z', pale) +
        times(5, i => tongue(i + 1, 50, i % 2 ? pale : mid, 0.42)),
      { y: mix(300, 10, rises), scale: beat },
    ) +
    hand(1) +
    hand(-1) +
    many(60, 7, ({ between, next, pick }) => {
      // Two whole climbs over the time, each spark from its own start, so the stream joins up in a
      // loop.
      const own = (next() + time * 2) % 1;
      // Climbs from 200 to -500 with a light sideways sway and fades on the way. At the top it
      // can't be seen any more, which hides the jump back down.
      return disc(
        between(-330, 330) + 50 * Math.sin(own * 9),
        200 - 700 * own,
        between(2, 7),
        pick([mid, pale]),
        undefined,
        { opacity: 1 - own },
      );
    });
  return seen(scene, stage.isLoop ? 1 : mix(0.98, 1.1, time), 0, 0) + edges(0.6);
}

/**
 * Gives one wing that spreads to the right from 0, 0. For a pair the caller adds a mirrored second
 * one. Two tones are needed, since both forms use the first and the second.
 */
export const wing = (time: number, tones: readonly string[], isBat: boolean) => {
  const beat = 7 * sway(time, 1);
  // The bat's wing is one skin with ribs and turns as a whole. The feathered one is nine feathers
  // fanned from -66 to 46 degrees, getting shorter down to 0.4. The beat moves the lowest only a
  // third as much as the top one, so the wing bends.
  return isBat
    ? place(
        fill('M0 0Q90 -230 330 -330Q310 -220 380 -130Q300 -130 290 -30Q220 -60 180 40Q130 -10 60 90Z', tones[0]!) +
          line(
            'M0 0Q90 -230 330 -330M40 -40Q190 -170 380 -130M40 -10Q160 -70 290 -30M30 20Q100 -10 180 40',
            tones[1]!,
            11,
          ),
        { turn: beat },
      )
    : times(9, i =>
        place(fill('M0 -20Q190 -64 400 -10Q200 50 0 24Z', tones[i % 2]!), {
          turn: -66 + i * 14 + beat * (1 - i / 12),
          scale: 1 - i * 0.075,
        }),
      );
};

/** Both have been told to be home by twelve. */
function angelDemon(time: number, stage: Stage) {
  // First the hands find each other, then the two turn their eyes and smile. Both figures use one
  // function for their pose with the side reversed, so they mirror each other.
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // Unless the wish says that he is the angel or she is the demon, the woman is the angel and the
  // man the demon.
  const isHeAngel =
    /\b(?:he is|boy is|male|boy|man) (?:an )?angel\b/.test(told) ||
    /\b(?:she is|girl is|female|girl|woman) (?:a )?(?:demon|devil)\b/.test(told);
  // Keeps the person from the wish but replaces the hair and coat and takes off any crown, so that
  // the halo has its place and light stands against dark. The demon is treated in the same way.
  const angel: One = { ...(isHeAngel ? man : woman), crown: false, coat: '#F6F4FA', hair: '#E8C87A' };
  const demon: One = { ...(isHeAngel ? woman : man), crown: false, coat: '#3A1A2E', hair: '#1E1628' };
  const t = stage.isLoop ? 1 : time;
  // The look starts at 0.5, after the hands have met at 0.42. In a loop both are complete from the
  // first moment.
  const [reaches, looks] = [done(t, 0.1, 0.42), done(t, 0.5, 0.62)];
  // Both stand equally far from the middle and at the same scale. The reach of the hands counts on
  // this, as does everything hung on the figures: wings, halo and horns.
  const left: Place = { x: -190, y: 420, scale: 0.78 };
  const right: Place = { x: 190, y: 420, scale: 0.78 };
  const float = 8 * sway(time, 1);
  // The side is the direction towards the other one: 1 for the figure on the left, -1 for the one
  // on the right. It turns the eyes and the head and decides which hand is stretched out. The
  // hands end at -6 and 6 at a height of 76, where the light between them is drawn.
  const pose = (side: number, hold: boolean, garb: Pose['garb']): Pose => ({
    view: 'front',
    garb,
    isGlad: looks > 0.4,
    gaze: [side * looks, 0],
    nod: side * 7 * looks,
    swing: 0.6 * sway(time, 1),
    hands:
      side > 0
        ? [undefined, hold ? reach(left, [mix(-100, -6, reaches), mix(200, 76, reaches)]) : undefined]
        : [hold ? reach(right, [mix(100, 6, reaches), mix(200, 76, reaches)]) : undefined, undefined],
  });
  // The two worlds meet at 0, and each is cut to its own half, so no cloud drifts into hell and no
  // flame into heaven. The wings go before the figures and lie behind them, while the halo and
  // horns go after and lie on top.
  const scene =
    rect(-1300, -1300, 1300, 2600, '#A8D4F4') +
    rect(0, -1300, 1300, 2600, '#4A1226') +
    shine(-330, -260, 620, '#FFFBE0', 0.9) +
    shine(330, 330, 620, '#FF6A2E', 0.8 + 0.06 * sway(time, 5)) +
    group(
      { clip: box(-1300, -1300, 1300, 2600) },
      times(12, i =>
        disc(-900 + i * 84, 400 - (i % 3) * 40 + 8 * sway(time, 1, i / 5), 130, '#FFFFFF', 84, { opacity: 0.85 }),
      ) + times(5, i => disc(-820 + i * 190, -240 + (i % 2) * 160, 130, '#FFFFFF', 30, { opacity: 0.6 })),
    ) +
    group(
      { clip: box(0, -1300, 1300, 2600) },
      times(9, i =>
        fill(`M${20 + i * 110} -500l46 ${150 + ((i * 67) % 130)}l46 ${-150 - ((i * 67) % 130)}Z`, '#2A0A18'),
      ) +
        times(11, i =>
          place(
            fill('M0 0Q-70 -90 -20 -180Q-16 -230 10 -280Q30 -180 60 -120Q80 -50 0 0Z', i % 2 ? '#FF8A2E' : '#E84A24'),
            { x: 30 + i * 84, y: 460, scale: 0.8 + ((i * 37) % 40) / 80 + 0.12 * sway(time, 5, i / 7) },
          ),
        ),
    ) +
    place(
      wing(time, ['#FFFFFF', '#DCE8F8'], false) + place(wing(time, ['#FFFFFF', '#DCE8F8'], false), { flip: true }),
      { x: left.x, y: 20 + float, scale: 0.74 },
    ) +
    place(wing(time, ['#2A1020', '#6A2438'], true) + place(wing(time, ['#2A1020', '#6A2438'], true), { flip: true }), {
      x: right.x,
      y: 10 - float,
      scale: 0.8,
    }) +
    company([
      [angel, pose(1, true, angel.isMan ? 'robe' : 'gown'), left],
      [demon, pose(-1, true, demon.isMan ? 'suit' : 'gown'), right],
    ]) +
    disc(left.x, -376 + float, 62, 'none', 15, { stroke: '#FFD85A', strokeWidth: 11 }) +
    [-1, 1]
      .map(side =>
        place(fill('M10 0Q50 -16 44 -74Q20 -40 -8 -26Z', '#C83A4E'), {
          x: right.x + side * 26,
          y: -342,
          flip: side < 0,
        }),
      )
      .join('') +
    shine(0, 76, 190, '#FFFFFF', 0.9 * reaches) +
    many(40, 6, ({ between, next }) => {
      const own = (next() + time) % 1;
      const x = between(-760, 760);
      // The same progress makes feathers sink on the left and embers rise on the right. At 0.5 a
      // feather is at 0 and an ember at -10. The embers fade on the way up, and both start again
      // beyond the figures.
      return x < 0
        ? place(fill('M0 -22Q14 0 0 22Q-10 0 0 -22Z', '#FFFFFF'), { x, y: -480 + 960 * own, turn: 200 * own + 40 })
        : disc(x, 460 - 940 * own, 5, '#FFB04A', undefined, { opacity: 1 - own });
    });
  return seen(scene, stage.isLoop ? 1 : mix(1, 1.12, time), 0, mix(0, -20, time)) + edges(0.4);
}

/**
 * Words that people use about a cover and not about what is on it. They begin the list of each of
 * the four scenes below, so a word added here counts for all of them.
 */
const ASKED =
  'cover story book novel wattpad something background make need want vibe aesthetic mood title fantasy dark romance romantasy loop epic beautiful';

/**
 * The three scenes with people in them also add the shared words for persons, and the two with
 * clothes add those for what is worn. The crown and dagger has neither.
 */
export const emblems = {
  regalia: {
    tells: [
      /\bcrown\b/,
      /\b(?:dagger|sword|knife|blade|roses?)\b/,
      /\b(?:cover|dagger and|roses?|and a (?:dagger|sword|knife|crown)|background)\b/,
    ],
    unless:
      /\b(?:girl|boy|man|woman|king|queen|prince|princess|she|he|they|knight|melt\w*|head|thief|wears?|throne|cat|dog|dragon|skull|puts?|gives?)\b/,
    shows: `${ASKED} crown dagger sword knife blade rose thorn petal fall blood bloody drip gold golden silver ice icy frozen black white red velvet with float glow winter`,
    draw: regalia,
  },
  halfskull: {
    tells: [/\bskull\b|\bskeleton\b/, /\bhalf\b/, /\b(?:face|girl|woman|boy|man|her|his)\b/],
    unless: /\b(?:pirate|buried|dog|cat|dragon|robot|biker|danc\w*|museum|cake|eaten|cyborg)\b/,
    shows: `${ASKED} ${ANYBODY} ${WORN} half skull skeleton bone rose flower day dead catrina other with turn into beautiful glow`,
    draw: halfSkull,
  },
  burningheart: {
    tells: [/\bheart\b/, /\b(?:burning|on fire|flames?|flaming|fire)\b/],
    unless:
      /\b(?:robot|broken|steals?|stolen|witch|dragon|chest|house|forest|letter|tattoo|knife|stab\w*|kids?|tin|eats?|king|queen|he|she)\b/,
    shows: `${ASKED} ${ANYBODY} heart burning burn on fire flame flaming hand hold pair two beat beating blue ice spark ember palm glow black`,
    draw: burningHeart,
  },
  angeldemon: {
    tells: [/\bangel\b/, /\b(?:demon|devil)\b/],
    unless:
      /\b(?:shoulders?|fight\w*|kill\w*|sword|baby|cat|dog|chess|war|battle|whisper\w*|cards?|poker|kiss\w*|danc\w*|cupid|fallen|three)\b/,
    shows: `${ASKED} ${ANYBODY} ${WORN} angel demon devil hold hand touch reach stand next each other love forbidden fall in wing white black heaven hell halo horn cloud fire between and together`,
    draw: angelDemon,
  },
} satisfies Record<string, Tableau>;
