/*
 * Draws two street scenes as SVG text, one frame per call: an old person who leaves a bank with a
 * trolley, and somebody who runs from a flock of birds. Each scene picks colours, pace and props
 * from words in the told text, and works out positions from the time, keeping nothing between
 * frames. Shapes are joined from back to front, since later ones cover earlier ones. The exported
 * table ties each scene to its patterns, its figure and its draw function; the names of figures
 * and looks there have to agree with those the scenes ask for.
 */
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  disc,
  done,
  edges,
  fading,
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
  sway,
  type Tableau,
  times,
} from './kit';
import { isHer } from './pair';
import { ANYBODY, WORN } from './words';

/** People who are in a hurry, or ought to be. */

const note = (turn: number, scale: number) =>
  place(rect(-34, -18, 68, 36, '#7ABA7E', 4) + rect(-27, -12, 54, 24, '#9AD09A', 2) + disc(0, 0, 9, '#4E8A56'), {
    turn,
    scale,
  });

/** A bag on wheels, in the pattern of a kilt; its handle ends at 70, -230. */
const trolley = (told: string, roll: number) => {
  // The colour must stand right before the bag, with at most one word between: "blue shopping
  // trolley" gives blue, but "a blue coat and a trolley" gives nothing. Red needs no branch of its
  // own below, because it is also what an untold colour falls back to.
  const tone = /\b(blue|green|red|yellow)\b(?= (?:\w+ )?(?:trolley|cart|tartan))/.exec(told)?.[1];
  const [cloth, dark] =
    tone === 'blue'
      ? ['#3A64A8', '#1E3A6E']
      : tone === 'green'
        ? ['#3E7E54', '#1E4E34']
        : tone === 'yellow'
          ? ['#E0B03A', '#9A6A1E']
          : ['#C8323E', '#7A1824'];
  // Handle and contents come first, so that the cloth and the dark rim cover their lower ends.
  // Seven notes fan out from -70 to 56 degrees at three heights; if nothing is said of money,
  // robbing or running, two plain shapes stick out instead. Even stripes are wide and dark, odd
  // ones narrow and light. The wheel comes last and takes roll as degrees.
  return (
    line('M44 -20L74 -230H96', '#5A6070', 11) +
    (/\b(?:money|cash|banknotes?|notes|stuffed|robb\w*|legs|run\w*|heist|pounds|dollars)\b/.test(told)
      ? times(7, i => place(note(0, 1.1), { x: -48 + i * 15, y: -212 - (i % 3) * 14, turn: -70 + i * 21 }))
      : fill('M-40 -206Q-46 -280 -16 -270Q-6 -240 -14 -206Z', '#5A9A4A') +
        fill('M0 -206L26 -290L42 -284L30 -206Z', '#D8A050')) +
    fill('M-62 -204H58L48 -18H-52Z', cloth) +
    times(3, i =>
      line(`M${-34 + i * 34} -202L${-30 + i * 31} -20`, i % 2 ? '#F4E8C8' : dark, i % 2 ? 5 : 14, { opacity: 0.85 }),
    ) +
    times(4, i =>
      line(`M${-60 + i * 2} ${-176 + i * 44}H${56 - i * 2}`, i % 2 ? '#F4E8C8' : dark, i % 2 ? 5 : 14, {
        opacity: 0.85,
      }),
    ) +
    fill('M-70 -218H66L60 -192H-64Z', dark) +
    place(disc(0, 0, 27, '#2A2A34') + disc(0, 0, 11, '#C8CCD4') + line('M-18 0H18M0 -18V18', '#8A90A0', 5), {
      x: -20,
      y: -8,
      turn: roll,
    })
  );
};

/**
 * Each door leaf is drawn to the left of its hinge at 0, then moved to 112 or -112 and mirrored by
 * its side. Opening squeezes it towards the hinge: 112 wide at 0, about 84 at 0.3 and about 18 at
 * 1. The lower limit of 0.16 keeps a leaf from vanishing or flipping over if open ever goes beyond
 * 1. The alarm adds a glow and arcs, and shakes the bell.
 */
const bank = (time: number, open: number, alarm: boolean) =>
  rect(-760, -430, 1520, 760, '#E4D8C0') +
  fill('M-800 -330L0 -560L800 -330Z', '#D0C2A6') +
  rect(-800, -336, 1600, 70, '#F0E6D0') +
  `<text x="0" y="-282" font-size="60" font-weight="bold" font-family="serif" letter-spacing="26" text-anchor="middle" fill="#6E5A3A">BANK</text>` +
  [-640, -400, -200, 200, 400, 640]
    .map(
      x =>
        rect(x - 38, -266, 76, 560, '#F4ECDA') +
        rect(x + 12, -266, 26, 560, '#D4C6AA') +
        rect(x - 54, -272, 108, 30, '#F0E6D0', 4) +
        rect(x - 54, 280, 108, 40, '#D8CAAE', 4),
    )
    .join('') +
  [-520, 520]
    .map(x => rect(x - 56, -180, 112, 300, '#5E7A8A', 4) + line(`M${x} -180V120M${x - 56} -30H${x + 56}`, '#D8CAAE', 9))
    .join('') +
  rect(-130, -200, 260, 520, '#4A3A34') +
  rect(-112, -180, 224, 500, '#FFE8B4') +
  [-1, 1]
    .map(
      side =>
        `<g transform="translate(${side * 112} 0) scale(${side * Math.max(0.16, 1 - 0.84 * open)} 1)">${rect(-112, -180, 112, 500, '#7A4A30') + rect(-94, -156, 76, 190, '#A8C8D0', 4) + rect(-94, 60, 76, 220, '#66391F', 4) + disc(-98, 40, 9, '#E8C060')}</g>`,
    )
    .join('') +
  place(
    disc(0, 0, 40, '#B82E34') +
      disc(-8, -10, 15, '#E8707A') +
      (alarm
        ? shine(0, 0, 260, '#FF4A3A', 0.45 + 0.4 * sway(time, 9)) +
          [-1, 1]
            .map(side =>
              line(`M${side * 54} -26q${side * 16} 26 0 52M${side * 78} -38q${side * 24} 38 0 76`, '#FF6A5A', 8),
            )
            .join('')
        : ''),
    { x: 0, y: -232, turn: alarm ? 7 * sway(time, 22) : 0, scale: 0.8 },
  );

/** Nobody suspects her. Left, right, and away. */
function robs(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  // A loop has to end as it began, so nobody bolts in one. The pattern also takes "hurry", which
  // is why "no hurry" has to be ruled out separately.
  const runs =
    !isLoop &&
    /\b(?:legs it|leg(?:s|ging)|runs?|running|sprint\w*|bolts?|dash\w*|flees?|fleeing|escap\w*|scarper\w*|speeds?|hurr\w*|peg(?:s|ging))\b/.test(
      told,
    ) &&
    !/\bno hurry\b/.test(told);
  // Whoever runs looks about first, even if the text doesn't say so; that sets the length of the
  // pause below.
  const looks = /\blooks? (?:to the )?(?:left|right|around|both)\b/.test(told) || runs;
  // Two stretches of the film: coming out of the door, then going off to the right. Coming ends at
  // 0.3. Going starts at 0.58 for a runner, at 0.5 for somebody who looks about, and otherwise at
  // 0.3, without a pause. A loop skips the door and walks throughout.
  const [comes, goes] = isLoop
    ? [1, time]
    : [done(time, 0.04, 0.3), runs ? within(time, 0.58, 1) : within(time, looks ? 0.5 : 0.3, 1)];
  // The power makes a run start slowly and gather speed: a quarter through it she is at 1500 *
  // 0.125, about 188, and halfway at about 530. A walk is even.
  const way = runs ? 1500 * goes ** 1.5 : 620 * goes;
  const step = time * (runs ? 13 : 8);
  const moving = isLoop || (time > 0.04 && comes < 1) || goes > 0;
  // Feet move down the picture and the figure grows from 390 to 540, which reads as stepping from
  // the doorway towards us.
  const [y, high] = [mix(330, 414, comes), mix(390, 540, comes)];
  const lean = runs && goes > 0 ? 5 : 0;
  // These three names are the keys of the lady's looks in the table below; a new one has to be
  // added there too.
  const look = goes > 0 || isLoop ? (runs ? 'runs' : 'walks') : comes < 1 ? 'walks' : 'stands';
  // She faces left from her arrival until 0.44, then right again until she goes. Both stretches
  // need the pause that looks gives her, so a walker who doesn't look about is never flipped.
  const left = looks && goes === 0 && comes >= 1 && time < 0.44;
  // The bell waits until she is on her way: at once for a runner, after a fifth of the way for a
  // walker. It also needs a word such as "money" or "run"; "dashes" alone makes her run in
  // silence.
  const alarm =
    goes > (runs ? 0 : 0.2) &&
    /\b(?:money|cash|banknotes?|rob\w*|stuffed|legs|alarm|heist|thief|steal\w*|run\w*)\b/.test(told);
  const x = 40 + way;
  // The absolute value makes the trolley hop up from the ground and never sink into it.
  const bump = runs && goes > 0 ? 12 * Math.abs(sway(time, 15)) : moving ? 3 * Math.abs(sway(time, 9)) : 0;
  // The view lags 4% behind her outside a loop, so she gains a little on it: after a whole run of
  // 1500 she is 60 further to the right in the picture than at the start. In a loop she keeps her
  // place.
  const follow = isLoop ? x : way * 0.96;
  // The sky moves with the view, so it can't run out while the street slides by. Roof heights come
  // from i * 71 % 120, which looks uneven (0, 71, 22, 93) yet is the same in each frame. Windows
  // go four to a house: number 7 is in house 1, right column, lower row, at x 1210. The bank is
  // painted over the houses' near ends.
  const street =
    place(sky(['#6AB0DC', '#B8DCEC', '#F0F4E8'], -450, 200), { x: follow }) +
    times(9, i =>
      rect(700 + i * 330, -300 - ((i * 71) % 120), 310, 720, ['#C88A6A', '#D8B07A', '#A8B4A0', '#C49A9A'][i % 4]!),
    ) +
    times(36, i =>
      rect(
        740 + Math.floor(i / 4) * 330 + (i % 2) * 140,
        -210 + Math.floor((i % 4) / 2) * 200,
        84,
        120,
        i % 5 ? '#5E7A8A' : '#F8E0A0',
        4,
      ),
    ) +
    times(5, i => rect(-1100 - i * 330, -300 - ((i * 71) % 120), 310, 720, ['#D8B07A', '#C88A6A'][i % 2]!)) +
    bank(time, isLoop ? 0.3 : Math.max(comes, 0.2), alarm) +
    rect(-3000, 320, 8000, 34, '#C8BCA8') +
    rect(-3000, 350, 8000, 900, '#B4A894') +
    times(40, i => line(`M${-2000 + i * 160} 354L${-2090 + i * 160} 900`, '#A09480', 5));
  // The trolley is painted before her and so passes behind her. Its distance and size both follow
  // high / 540, so that the handle stays by her hand while she grows: at the door, where high is
  // 390, everything is at 0.72.
  const her = place(
    disc(0, 4, 110, '#5A5044', 14, { opacity: 0.45 }) +
      place(trolley(told, way), {
        x: (runs && goes > 0 ? -128 : -150) * (high / 540),
        y: -bump,
        scale: 0.92 * (high / 540),
        turn: runs && goes > 0 ? -9 + 5 * sway(time, 14) : -6,
      }) +
      player('lady', { x: 0, y: 0, high, look, step, flip: left, turn: lean }),
    { x, y },
  );
  const notes =
    runs && goes > 0
      ? many(26, 5, ({ between, next }) => {
          // The life of one note, from 0 to 1, run through three times in a film. The starting
          // share has to be the same for a note in each frame, or it would jump about.
          const own = (next() + time * 3) % 1;
          // It leaves 170 behind her, rises on half a sine and ends 190 lower than it began: from
          // y 190, a note with a rise of 240 is at 45 halfway and at 380 when it starts anew.
          return place(note(own * 700, between(0.8, 1.3)), {
            x: x - 170 - between(60, 640) * own,
            y: 190 - between(-30, 240) * Math.sin(own * Math.PI) + 190 * own,
          });
        }) +
        times(6, i =>
          line(`M${x - 300 - i * 40} ${60 + i * 52}h-${170 + (i % 3) * 60}`, '#FFFFFF', 7, { opacity: 0.6 }),
        )
      : '';
  // Notes are painted over the street but under her. The edges are added outside the zoom, so they
  // stay with the frame.
  return seen(street + notes + her, mix(1, 1.16, done(time, 0.2, 0.5)), follow + 10, 40) + edges(0.35);
}

/**
 * Word, body, wings and tail, beak, and size. The first match wins, so a text with both geese and
 * gulls shows geese. The last row matches any character and must stay last, or it would hide the
 * rows after it; the lookup relies on it to find something.
 */
const BIRDS: readonly (readonly [RegExp, string, string, string, number])[] = [
  [/\b(?:geese|goose|swans?)\b/, '#F4F2EE', '#C4C8D0', '#F0902E', 1.5],
  [/\b(?:seagulls?|gulls?)\b/, '#F6F6F4', '#9AA4B4', '#F0B02E', 1.15],
  [/\b(?:ducks?)\b/, '#8A6A4A', '#5E7A5A', '#F0A02E', 1.05],
  [/\b(?:chickens?|hens?)\b/, '#E8DCC8', '#C06A3A', '#F0B02E', 1.1],
  [/\b(?:crows?|ravens?)\b/, '#2E2A38', '#1C1A26', '#4A4652', 1.1],
  [/./, '#8A94AC', '#56607A', '#D8A080', 1],
];

/** Its beak is on the right, and it beats its wings. */
const bird = ([, tone, deep, beak]: (typeof BIRDS)[number], beat: number) => {
  // One whole beat is a full circle, so beats can grow without limit. At the top of it the near
  // wing's tip is at y -124, at the bottom at 108. The far wing is painted before the body and the
  // near one after it.
  const up = Math.sin(beat * 6.283);
  return (
    fill(`M-6 -14Q-40 ${-70 * up - 20} -78 ${-92 * up - 10}Q-60 ${-30 * up} -40 -6Z`, deep) +
    fill('M-50 -6L-104 -20L-98 6L-46 8Z', deep) +
    fill('M-60 0Q-40 -30 10 -26Q30 -50 52 -42Q70 -34 64 -14Q50 22 0 26Q-44 22 -60 0Z', tone) +
    fill('M62 -32L86 -20L62 -16Z', beak) +
    disc(50, -28, 6, '#F2A03A') +
    disc(51, -28, 3.4, '#16121C') +
    fill(`M18 -12Q-6 ${-84 * up - 16} -46 ${-116 * up - 8}Q-50 ${-40 * up} -30 2Z`, deep) +
    line(`M-4 ${-16 - 20 * up}Q-20 ${-60 * up - 10} -40 ${-92 * up - 8}`, tone, 6)
  );
};

/** How far before somebody who runs their fist is, in each moment of their step. */
const FIST = [176, 176, 90, 176, 176, 150, 90, 150];

/** They want what he has, or had. */
function pursued(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  const kind = BIRDS.find(([word]) => word.test(told))!;
  const drops = !isLoop && /\b(?:drops?|dropping|spills?|loses?)\b/.test(told);
  // Until this leaves 0, the cup is held: its x adds the FIST entry for the current eighth of the
  // step to the runner's x. At time 0.1 the step is 1.2, so the entry is number 1, 176. The 12
  // used there has to equal the one in the runner's step, or the cup drifts out of his hand. At 1
  // the cup is gone.
  const falls = drops ? within(time, 0.32, 0.5) : 0;
  // The runner stays near x 230 and the world passes him; this is the ground covered.
  const way = time * 3200;
  // How far the flock has caught up. A loop holds it halfway, since a flock that closes in
  // couldn't start again without a jump.
  const near = isLoop ? 0.5 : done(time, 0, 0.9);
  const isPark = /\b(?:car park|parking)\b/.test(told);
  // "Car park" contains "park", so the paved kind has to be ruled out first.
  const isGreen = /\b(?:park|meadow|field|beach|farm)\b/.test(told) && !isPark;
  const car = (i: number) => {
    const tone = ['#C8484A', '#4A7AA8', '#E0B04A', '#E8E8E4', '#5A8A6A'][i % 5]!;
    return (
      fill(
        'M-180 0V-52Q-176 -76 -130 -80L-86 -136Q-78 -146 -60 -146H56Q74 -146 88 -134L134 -82Q178 -76 182 -48V0Z',
        tone,
      ) +
      fill('M-104 -82L-70 -126H-8V-82ZM8 -82V-126H58L98 -82Z', '#BFE0EC') +
      disc(-106, 0, 36, '#24242E') +
      disc(108, 0, 36, '#24242E') +
      disc(-106, 0, 15, '#C8CCD4') +
      disc(108, 0, 15, '#C8CCD4')
    );
  };
  // An endless row of things that pass to the left. A speed below 1 makes them seem further off:
  // houses take 0.3, cars 0.6, marks on the ground 1.
  const passing = (gap: number, speed: number, count: number, draw: (i: number) => string) =>
    times(count, i => {
      const all = gap * count;
      // The remainder is taken twice because in JavaScript it keeps the sign of a negative number.
      // With ten things 300 apart and 1600 covered, thing 0 is at -1600, which becomes 1400 and
      // then -100. Results run from -all / 2 up to all / 2, so the row has to be wider than the
      // picture, or things would pop in at the edge.
      const x = ((((i * gap - way * speed) % all) + all) % all) - all / 2;
      return place(draw(i), { x });
    });
  const scene =
    sky(['#5AA4D8', '#A8D4EC', '#F0F4E4'], -450, 160) +
    passing(300, 0.3, 8, i =>
      isGreen
        ? disc(0, 90, 190, i % 2 ? '#6EA05A' : '#5E9250', 130)
        : rect(-146, -210 - ((i * 71) % 130), 292, 400, ['#C8A88A', '#B4BCC4', '#D0B4A0', '#A8B4B8'][i % 4]!) +
          times(6, j => rect(-112 + (j % 3) * 84, -160 + Math.floor(j / 3) * 110, 56, 70, '#6A8A9C', 3)),
    ) +
    rect(-1300, 170, 2600, 1200, isGreen ? '#8ABA62' : '#8A8E98') +
    (isGreen ? '' : passing(420, 0.6, 6, i => place(car(i), { y: 236, scale: 0.92 }))) +
    passing(300, 1, 10, () =>
      isGreen
        ? fill('M-10 400L0 350L10 400L24 360L26 402Z', '#6A9A4A')
        : fill('M-40 300H-22L-70 900H-110Z', '#F4F4EE', { opacity: 0.85 }),
    ) +
    many(34, 7, ({ between }, i) => {
      // Places for the flock end at x -90, well behind the runner; only the four birds painted
      // after him get close.
      const [bx, by] = [between(-1000, -90), between(-390, 270)];
      const depth = between(0.7, 1.25);
      // Each bird starts 560 further back and closes that gap as near grows. The shares of i shift
      // the swaying from bird to bird, so that they don't move as one.
      return place(bird(kind, time * 15 + i * 0.37), {
        x: mix(bx - 560, bx, near) + 34 * sway(time, 3, i / 7),
        y: by + 26 * sway(time, 4, i / 5),
        scale: depth * kind[4],
        turn: -6 + 10 * sway(time, 3, i / 4),
      });
    }) +
    disc(230, 416, 120, '#3A3E48', 14, { opacity: 0.5 }) +
    player('runner', { x: 230 + 20 * sway(time, 2), y: 412, high: 620, look: 'runs', step: time * 12, turn: 4 }) +
    (drops
      ? (falls < 1
          ? place(
              fill('M-26 -44H26L19 40H-19Z', '#F4F0E8') +
                rect(-30, -54, 60, 14, '#6A4A3A', 4) +
                fill('M-24 -20H24L21 14H-21Z', '#B07A4A'),
              {
                // As long as he has it, it is where his fist is.
                x: mix(230 + 20 * sway(time, 2) + FIST[Math.floor(((time * 12) % 1) * 8)]!, -700, falls ** 1.2),
                y: mix(-76, 400, falls * falls),
                turn: 8 - 300 * falls,
              },
            )
          : '') +
        many(22, 3, ({ between }) =>
          falls > 0.05 && time < 0.66
            ? disc(
                mix(400, -800, within(time, 0.32, 0.6)) + between(-150, 150) * within(time, 0.32, 0.6),
                mix(-50, 410, within(time, 0.32, 0.56) ** 2) - between(0, 90),
                between(5, 15),
                '#6A3E22',
              )
            : '',
        )
      : '') +
    // The fastest are already there.
    times(4, i =>
      place(bird(kind, time * 15 + i * 0.27), {
        x: mix(-900, [60, 150, 20, 300][i]!, near) + 24 * sway(time, 4, i / 4),
        y: [-150, -250, 60, -290][i]! + 20 * sway(time, 5, i / 3),
        scale: 1.3 * kind[4],
        turn: 10,
      }),
    ) +
    many(14, 9, ({ between, next }) => {
      // Three whole rounds in a film, so these bits end where they began and don't jump when a
      // loop starts over.
      const own = (next() + time * 3) % 1;
      return place(fill('M0 -16Q9 0 0 18Q-9 0 0 -16Z', kind[1]), {
        x: between(-600, 400) - 300 * own,
        y: between(-300, 100) + 260 * own,
        turn: 400 * own,
      });
    });
  // The whole scene trembles a little with the running; the edges stay still.
  return place(seen(scene, 1.04, 20, 10), { y: 4 * sway(time, 12) }) + edges(0.3);
}

const STREET = `${ANYBODY} ${WORN} street town city sunny morning day pavement road door sun seventy seventies fifty sixty eighty hundred year funny comedy humor`;

/**
 * Checked against Tableau without being widened to it, so the two keys stay known to the type
 * checker.
 */
export const outings = {
  trolley: {
    tells: [
      /\bbank\b|\bbag of (?:cash|money)\b/,
      /\b(?:old|elderly|seventies|eighties|sixties|grandm\w+|granny|gran|nan|pensioner|oap|little lady|trolley)\b/,
      /\b(?:trolley|money|cash|banknotes?|notes|robb?\w*|rob|runs?|legs|leaves|walks?|comes?)\b/,
    ],
    unless:
      /\b(?:river|gun|police car|chas\w*|fight\w*|dies|inside the bank|vault|masked|dog|cat|two|gang|canal|shoot\w*|explo\w*)\b/,
    shows: `${STREET} bank trolley shopping cart tartan bag money cash banknote note pound dollar pull drag wheel full stuff fill rob robber robbery robbed steal thief heist alarm ring come walk leave exit out run leg sprint bolt dash flee escape look left right around hurry slow calm grandma grandmother granny gran nan pensioner headscarf just there`,
    // The figure is called lady whoever it turns out to be, because the scene asks for it by that
    // name. A word for a man anywhere in the text changes the description, not the key.
    players: told => ({
      lady: {
        told: /\b(?:man|grandpa|grandfather|grandad|he)\b/.test(told)
          ? 'an old man with a white moustache in a brown coat'
          : 'an old woman with grey hair and glasses in a purple coat',
        size: 0.62,
        looks: {
          walks: { pose: 'walk', feel: 'smile', count: 8 },
          runs: { pose: 'run', feel: 'laugh', count: 8 },
          stands: { pose: 'stand', feel: 'calm' },
        },
      },
    }),
    draw: fading(robs),
  },
  pursued: {
    tells: [
      /\b(?:pigeons?|geese|goose|swans?|seagulls?|gulls?|ducks|chickens|hens|crows|ravens)\b/,
      /\b(?:after|chas\w*|behind|follow\w*|attack\w*|from)\b/,
      /\b(?:runs?|running|ran|leg(?:s|ging)|chas\w*|sprint\w*|flee\w*|escap\w*|pegging)\b/,
      /\b(?:man|woman|guy|bloke|lady|boy|girl|businessman|he|she|someone|somebody|postman|me|i)\b/,
    ],
    unless: /\b(?:dragon|dog|cat|boat|car chase|bike|bicycle|house|window|king|knight|two|they|ship|kitchen)\b/,
    shows: `${STREET} pigeon goose geese swan seagull gull duck chicken hen crow raven bird flock fifty hundred fly chase follow attack run leg sprint flee escape keep after behind drop spill coffee cup sandwich chip bread car park parking lot bloke businessman postman business scream panic angry wild keep`,
    // A word for a woman is tried before the postman. The 8 pictures of the run have to match the
    // eight entries of FIST, which follow the fist from one to the next.
    players: (told): Record<string, Player> => ({
      runner: {
        told: isHer(told)
          ? 'a woman with brown hair in a blue jacket'
          : /\bpostman|\bmailman/.test(told)
            ? 'a postman'
            : 'a man with dark hair in a grey suit',
        size: 0.7,
        looks: {
          runs: { pose: 'run', feel: 'fear', count: 8 },
        },
      },
    }),
    draw: fading(pursued),
  },
} satisfies Record<string, Tableau>;
