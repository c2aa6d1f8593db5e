/*
 * Draws three departures as SVG strings: a lone walker in the fog, newlyweds running between
 * guests with sparklers, and a jump to light speed seen from the cockpit. In all three one
 * progress value, away, comes or jump, ties together size, position and effects, so that they
 * change in step. Depth comes from the order in which layers are joined, and in the wedding scene
 * that order changes while the couple runs. A loop needs its own timing in each, since its last
 * frame has to lead back into its first.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { isHer, type One, oneIn, pairIn } from './pair';
import { falling } from './rain';
import { type Place, type Pose, standing } from './whole';
import { ANYBODY, WORN } from './words';

/** Ways to go: into the fog, into the night, and beyond the speed of light. */

/** Ten steps, and it's only a hat; twelve, and it's only fog. */
function fogWalk(time: number, stage: Stage) {
  const { told } = stage;
  const named = oneIn(told);
  const isWoman = isHer(told);
  // The years that count as old are 1800 to 1929: 1925 brings the top hat and gas lamps, 1935
  // doesn't.
  const isOld = /\b(?:18\d\d|19[012]\d|victorian|top hat|gas ?lamps?|whitechapel|sherlock|jack the ripper)\b/.test(
    told,
  );
  // The coat's own colour is used when a colour stands before it with at most one word between, as
  // in 'red wool coat'. Otherwise it turns grey.
  const one: One = {
    ...named,
    crown: false,
    isMan: !isWoman,
    coat: /\b(?:red|blue|green|white|black|yellow|grey) (?:\w+ )?(?:coat|cloak|trench ?coat|raincoat)\b/.test(told)
      ? named.coat
      : '#4A4658',
    hair: '#2A2636',
  };
  const comes =
    /\b(?:out of the (?:fog|mist)|comes? (?:out|towards)|towards? (?:us|me|the camera)|appears?|emerg\w*)\b/.test(told);
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // 0 is close to us and 1 is far off; someone who comes runs the same path backwards. The ranges
  // reach past 0 or 1 so that the walk is already under way in the first frame.
  const away = comes ? 1 - done(t, -0.1, 1) : done(t, -0.04, 1.05);
  const at: Place = {
    x: mix(-40, 30, away),
    y: mix(436, 236, away) - 6 * Math.abs(Math.sin(time * 32)),
    scale: mix(0.8, 0.2, away),
  };
  // Despite its name this is the figure's opacity: 1 up close, 0.61 halfway and 0 from about 0.94
  // on, so the fog closes before the walk ends. The clamp keeps it from going negative.
  const hidden = Math.max(0, 1 - 1.1 * away ** 1.5);
  const step = time * 5;
  // Cutting off the negative half of the sine keeps one foot on the ground while the other lifts.
  const pose: Pose = {
    view: comes ? 'front' : 'behind',
    garb: 'casual',
    legs: '#2A2838',
    feet: [
      [-42, -36 * Math.max(0, Math.sin(step * 6.283))],
      [42, -36 * Math.max(0, -Math.sin(step * 6.283))],
    ],
  };
  const coat =
    fill('M-96 -770Q-150 -470 -142 -150H142Q150 -470 96 -770Z', one.coat) +
    fill('M30 -770Q60 -460 50 -150H142Q150 -470 96 -770Z', '#120C26', { opacity: 0.2 }) +
    line(comes ? 'M0 -740V-150' : 'M0 -430V-150M-100 -500H100', '#120C26', 8, { opacity: 0.3 });
  const hat = isOld
    ? rect(-74, -1110, 148, 150, '#1E1A28', 8) +
      rect(-116, -974, 232, 22, '#1E1A28', 10) +
      rect(-74, -1000, 148, 24, '#4A2A36')
    : isWoman
      ? ''
      : fill('M-130 -950Q0 -990 130 -950Q60 -930 0 -930T-130 -950Z', '#2A2636') +
        fill('M-78 -956Q-80 -1040 0 -1036Q80 -1040 78 -956Z', '#2A2636');
  const lampAt = (x: number, y: number, scale: number, lit: number) =>
    place(
      rect(-8, -420, 16, 420, '#22202E') +
        (isOld
          ? fill('M-30 -490L-40 -430H40L30 -490Z', '#FFE4A8') +
            fill('M-44 -492L0 -530L44 -492Z', '#22202E') +
            line('M-40 -430H40M-38 -430L-30 -490M38 -430L30 -490', '#22202E', 7)
          : line('M0 -420Q0 -470 60 -470', '#22202E', 13) + disc(64, -462, 22, '#FFE9B8')) +
        shine(isOld ? 0 : 64, -460, 330, '#FFD894', 0.75 * lit),
      { x, y, scale },
    );
  // Odd seeds drift to the right and even ones to the left. Adding 2700 before the remainder
  // matters for the left: % keeps the sign in JavaScript, so -260 would stay negative, while -260
  // + 2700 gives 2440. Fifteen puffs at steps of 180 fill the 2700 exactly.
  const fog = (y: number, strength: number, seed: number) =>
    many(15, seed, ({ between }, i) =>
      disc(
        -1200 + ((i * 180 + 260 * time * (seed % 2 ? 1 : -1) + 2700) % 2700),
        y + between(-60, 60),
        between(190, 330),
        '#B8C0CC',
        between(50, 100),
        { opacity: strength },
      ),
    );
  const scene =
    sky(['#3E4658', '#6E788A', '#A4ACB8'], -450, 240) +
    times(5, k => {
      // The houses grow by 1.7 at each step, from 1 to about 8.4, and are drawn from far to near
      // so that the closer ones cover the rest.
      const near = 1.7 ** k;
      return [-1, 1]
        .map(
          side =>
            rect(
              side > 0 ? 60 * near : -60 * near - 90 * near,
              -130 * near,
              90 * near,
              150 * near + 90,
              ['#8E96A4', '#7A8292', '#626A7C', '#4A5064', '#343A4E'][k]!,
            ) +
            times(4, i =>
              rect(
                side * (84 + (i % 2) * 34) * near - 8 * near,
                (-104 + Math.floor(i / 2) * 46) * near,
                16 * near,
                26 * near,
                '#FFD894',
                2,
                { opacity: (i + k) % 3 ? 0.14 : 0.7 },
              ),
            ),
        )
        .join('');
    }) +
    rect(-1300, 236, 2600, 1300, '#5E6676') +
    fill('M-66 236H66L760 900H-760Z', '#727A8A') +
    times(8, r => line(`M${-70 - r * 46} ${250 + r * 26}H${70 + r * 46}`, '#5E6676', 4)) +
    lampAt(-130, 262, 0.42, 0.6) +
    fog(236, 0.5, 3) +
    lampAt(230, 320, 0.74, 0.85) +
    `<g opacity="${hidden}">${standing(one, pose, at) + place(coat + hat, at)}</g>` +
    fog(300, 0.2 + 0.5 * away, 4) +
    lampAt(-430, 440, 1.2, 1) +
    fog(430, 0.42, 7) +
    (/\brain\w*/.test(told) ? falling(90, 4, time) : '');
  return seen(scene, mix(1, 1.1, t), 0, mix(0, 0, t)) + edges(0.6);
}

/** Somebody will find sparks in her hair until Thursday. */
function sparklers(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const t = stage.isLoop ? 0.55 : time;
  // A loop holds them near 0.62, running on the spot, because arriving would leave a jump at the
  // seam.
  const comes = stage.isLoop ? 0.62 + 0.03 * sway(time, 1) : done(t, -0.1, 1);
  const step = time * (stage.isLoop ? 5 : 7);
  const scale = mix(0.34, 0.8, comes);
  const y = mix(230, 432, comes);
  const bob = (ahead: number) => -22 * scale * Math.abs(Math.sin((step + ahead) * 6.283));
  const star = (x: number, sy: number, size: number, i: number) =>
    shine(x, sy, 120 * size, '#FFE08A', 0.9) +
    times(11, k =>
      place(
        line(`M${8 * size} 0H${(30 + 26 * Math.abs(Math.sin(time * 50 + k * 3 + i))) * size}`, '#FFF4C0', 4 * size),
        { x, y: sy, turn: k * 32.7 + time * 900 + i * 20 },
      ),
    );
  const row = (k: number) => {
    const near = [0.32, 0.46, 0.68, 1][k]!;
    return [-1, 1]
      .map(side => {
        const at: Place = { x: side * (110 + near * 360), y: 216 + near * 226, scale: near * 0.74, flip: side > 0 };
        const one: One = {
          skin: ['#D89E78', '#8A5A40', '#F0C8A8', '#C88A62'][(k + (side > 0 ? 1 : 0)) % 4]!,
          hair: ['#3A2A34', '#B8743A', '#221C2C'][(k * 2 + (side > 0 ? 1 : 0)) % 3]!,
          coat: ['#3E5A9A', '#8A4A7A', '#3E7A72', '#9A5A4A'][(k + (side > 0 ? 2 : 0)) % 4]!,
          isMan: (k + (side > 0 ? 1 : 0)) % 2 === 0,
          isLong: (k + (side > 0 ? 1 : 0)) % 2 === 1,
        };
        // The sparks are drawn outside the figure, so the hand's place is worked out again. The
        // stick ends at 150 + 30 and -960 - 120 in the figure's units, and the star sits just
        // beyond, at 186 and -1090, with the same sway. x changes sign with flip. Moving the hand
        // means moving the star.
        return (
          standing(
            one,
            {
              garb: one.isMan ? 'suit' : 'gown',
              isGlad: true,
              gape: 0.6,
              hands: [undefined, [150, -960 + 30 * sway(time, 3, k / 4)]],
              holds: [undefined, line('M0 0L30 -120', '#8A8490', 6)],
            },
            at,
          ) +
          star(
            at.x + (at.flip ? -1 : 1) * 186 * at.scale!,
            at.y - (1090 - 30 * sway(time, 3, k / 4)) * at.scale!,
            near * 1.2,
            k + (side > 0 ? 5 : 0),
          )
        );
      })
      .join('');
  };
  const couple = (i: number) => {
    const one = i ? { ...she, coat: '#FBFBFF' } : { ...he, coat: '#2E3454' };
    const ahead = i ? 0.25 : 0;
    // The inner hands meet in the middle: his is at (-105.6 + 116) * scale, hers at (105.6 -
    // 110.2) * scale, a few units apart at x 0. Change the spacing or her 0.95 and they let go.
    return standing(
      one,
      {
        view: 'front',
        garb: i ? 'gown' : 'suit',
        isGlad: true,
        gape: 0.7,
        shut: Math.sin(time * 20 + i * 2) > 0.7 ? 1 : 0,
        nod: 5 * Math.sin((step + ahead) * 6.283),
        swing: 1.6 * Math.sin(step * 6.283),
        feet: [
          [-42, -90 * Math.max(0, Math.sin((step + ahead) * 6.283))],
          [42, -90 * Math.max(0, -Math.sin((step + ahead) * 6.283))],
        ],
        hands: i
          ? [
              [-116, -520],
              [170, -930],
            ]
          : [
              [-170, -900],
              [116, -520],
            ],
      },
      { x: (i ? 96 : -96) * scale * 1.1, y: y + bob(ahead), scale: i ? scale * 0.95 : scale },
    );
  };
  // Guests the couple has passed are drawn before them, the others after, so the two run through
  // the tunnel and not over it. The two lists use opposite tests on the same limits, which draws
  // rows 0 to 2 once each. Row 3 stays in front.
  const scene =
    sky(['#0E1034', '#26285A', '#5A4070'], -450, 240) +
    starlight(90, 60, { time }) +
    rect(-150, -60, 300, 290, '#3A3460') +
    fill('M-170 -56L0 -170L170 -56Z', '#2E2A50') +
    rect(-44, 60, 88, 170, '#FFD890') +
    shine(0, 130, 330, '#FFD890', 0.7) +
    times(13, i => disc(-960 + i * 160, 170, 130, i % 2 ? '#1A2246' : '#202A50', 150)) +
    rect(-1300, 226, 2600, 1300, '#2E3054') +
    fill('M-60 226H60L560 900H-560Z', '#5A4A62') +
    [0, 1, 2].map(k => (k === 0 || comes > [0, 0.36, 0.62][k]! ? row(k) : '')).join('') +
    couple(0) +
    couple(1) +
    [1, 2].map(k => (comes > [0, 0.36, 0.62][k]! ? '' : row(k))).join('') +
    row(3) +
    many(90, 6, ({ between, next }) => {
      // The fall grows with the square of own, 82.5 of 330 at the halfway point, and the spark has
      // faded out by the time it starts again.
      const own = (next() + time * 3) % 1;
      const side = between(0, 1) > 0.5 ? 1 : -1;
      return disc(
        side * between(160, 640) + 40 * own,
        between(-330, 0) + 330 * own * own,
        between(2, 6),
        '#FFE9A0',
        undefined,
        { opacity: 1 - own },
      );
    });
  return seen(scene, 1.02, 0, 0) + edges(0.5);
}

/** The nearest star isn't near any more, and then it is. */
function hyperspace(time: number, stage: Stage) {
  const { told } = stage;
  const one = oneIn(told.replace(/\bpilot\b/g, isHer(told) ? 'woman' : 'man'));
  // At 0.75 the hand, the lever and the jump have all finished, so a loop shows steady flight.
  const t = stage.isLoop ? 0.75 : time;
  const [grabs, pushes, jump] = [done(t, 0.1, 0.24), done(t, 0.3, 0.42), done(t, 0.4, 0.58)];
  const stars = many(150, 6, ({ between, next, pick }) => {
    const a = between(0, 6.28);
    const own = (next() + time * (1 + 5 * Math.min(1, jump))) % 1;
    const r = 30 + 900 * own ** 2;
    // Streaks grow with both the jump and the distance: before it they are 3 long, and in full
    // flight a star at own = 0.5 starts at r = 255 and is 283 long.
    const long = 3 + 560 * jump * own;
    return line(
      `M${Math.cos(a) * r} ${Math.sin(a) * r}L${Math.cos(a) * (r + long)} ${Math.sin(a) * (r + long)}`,
      pick(['#FFFFFF', '#BFE0FF', '#8AB8FF', '#FFE9D0']),
      2 + 5 * own,
      { opacity: 0.4 + 0.6 * own },
    );
  });
  const lever = mix(0, -74, pushes);
  const shake = 7 * Math.sin(time * 230) * jump * (1 - done(t, 0.8, 1) * 0.6);
  // The window frame is painted after the stars and cuts them off at its edge. The flash is a half
  // sine over jump, brightest in the middle of it. The glove's height ends at 320 + lever, the
  // value the handle moves by, so once the hand has arrived at 0.24 the two travel together from
  // 0.3 on.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#05071A') +
    shine(0, -70, mix(160, 760, jump), '#7AB0FF', 0.3 + 0.6 * jump) +
    place(stars, { y: -70 }) +
    (jump > 0 && jump < 1 ? shine(0, -70, 900, '#FFFFFF', 0.9 * Math.sin(jump * 3.14)) : '') +
    // The frame of the window, and all that blinks.
    fill('M-1300 -1300H1300V-340L620 -420H-620L-1300 -340ZM-1300 190L-640 230H640L1300 190V1300H-1300Z', '#1E2438') +
    line('M-620 -420L-760 240M620 -420L760 240M-150 -420L-190 232M150 -420L190 232', '#1E2438', 34) +
    line('M-640 230H640', '#4A5678', 13) +
    times(26, i =>
      rect(
        -600 + (i % 13) * 92,
        262 + Math.floor(i / 13) * 46,
        60,
        26,
        ['#E8504A', '#F4C04A', '#5AC8F0', '#6AE08A'][(i * 3 + Math.floor(time * 14)) % 4]!,
        5,
        { opacity: (i + Math.floor(time * 20)) % 3 ? 0.85 : 0.3 },
      ),
    ) +
    [-430, 430]
      .map(
        (x, i) =>
          disc(x, 400, 62, '#12162A') +
          disc(x, 400, 54, 'none', undefined, { stroke: '#5AC8F0', strokeWidth: 5 }) +
          place(line('M0 0V-42', '#F4C04A', 7), {
            x,
            y: 400,
            turn: mix(-110, 110, i ? jump : grabs) + 6 * sway(time, 6),
          }),
      )
      .join('') +
    rect(96, 300, 90, 250, '#12162A', 20) +
    line(`M141 420V${320 + lever}`, '#8A94B0', 24) +
    rect(96, 296 + lever, 90, 40, '#E8504A', 14) +
    place(
      line('M40 40L330 380', one.coat === '#B83A4A' || one.coat === '#3A5A84' ? '#E87A3A' : one.coat, 118) +
        fill('M-60 -30Q-70 -64 -30 -66H40Q84 -60 86 -10Q84 44 30 52Q-40 54 -60 -30Z', '#3A4258') +
        times(4, i => line(`M${-46 + i * 26} -54v50`, '#2A3044', 6)) +
        rect(70, 40, 90, 26, '#F4F0E4', 8),
      { x: mix(420, 150, grabs), y: mix(640, 320 + lever, grabs), turn: mix(20, 0, grabs) },
    ) +
    shine(0, 240, 700, '#7AB0FF', 0.25 * jump);
  // No shake in a loop: time * 230 isn't a whole number of turns, so the picture would jerk at the
  // seam. edges stays outside and holds still.
  return (
    place(seen(scene, mix(1, 1.12, jump), 0, 0), { x: stage.isLoop ? 0 : shake, y: stage.isLoop ? 0 : shake * 0.6 }) +
    edges(0.5)
  );
}

const LOOK = `${ANYBODY} ${WORN}`;

/**
 * 'outside' stands under unless for hyperspace because that picture is drawn from the pilot's
 * seat. fogwalk takes both going and coming, and fogWalk picks the direction from the text itself.
 */
export const farewells = {
  fogwalk: {
    tells: [
      /\b(?:fog\w*|mist\w*)\b/,
      /\b(?:street|alley|lane|london|gas ?lamps?|lamps?|bridge|pavement|road|city|night)\b/,
      /\b(?:walk\w*|hurr\w*|disappear\w*|swallow\w*|vanish\w*|goes|steps?|appears?|emerg\w*|comes?)\b/,
    ],
    unless:
      /\b(?:boat|ship|train|car|dog|cat|wolf|horse\w*|zombie\w*|heels|shoes|two|couple|robot|cornfield|flashlight|forest|woods|lighthouse|detective|lights? (?:a|his|her)|gun|knife|lantern|harbour|suitcase|ghost|river|stairs|station|carriage|monster)\b/,
    shows: `${LOOK} fog mist street alley lane london city night lamp gas gaslamp lamplight walk hurry away until disappear swallow vanish go step come out appear emerge top trench trenchcoat cloak bridge pavement across victorian cane dark figure stranger alone`,
    draw: fogWalk,
  },
  sparklers: {
    tells: [/\bsparklers?\b/, /\b(?:newlyweds?|couple|bride|wedding|groom|run\w*|two|they|husband|married)\b/],
    unless: /\b(?:cake|child\w*|kids?|dog|birthday|new year|beach|writ\w*|draws?|cat)\b/,
    shows: `${LOOK} newlywed bride groom wedding married sparkler run laugh night guest through between under tunnel hold hand spark happy cheer light exit`,
    draw: sparklers,
  },
  hyperspace: {
    tells: [
      /\b(?:hyper ?space|hyper ?drive|warp|light ?speed|speed of light|stars? (?:stretch\w*|turn into|become|streak\w*)|jumps? to)\b/,
      /\b(?:pilot|ship|space\w*|cockpit|throttle|lever|stars?|captain|jump\w*)\b/,
    ],
    unless: /\b(?:cat|dog|hamster|train|horse|battle|car|enterprise|city|crash\w*|alien|robot|outside|bed)\b/,
    shows: `${LOOK} hyperspace hyperdrive warp lightspeed speed light star stretch turn become streak line pilot captain ship spaceship spacecraft starship space cockpit throttle lever jump pull push hit visor down young window blue tunnel go`,
    draw: hyperspace,
  },
} satisfies Record<string, Tableau>;
