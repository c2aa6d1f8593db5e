import { shade } from '../../../assets/src/lib/colour';
import { canWrite, lettering } from '../../../assets/src/lib/letters';
import { place } from '../../../assets/src/lib/svg';
import { actor, type Beat, type Face, flame, headOf, maneOf, type Pose, performed, sword, taper, under } from './actor';
import { clash } from './blades';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import {
  dark,
  disc,
  done,
  edges,
  fading,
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
} from './kit';
import { TONES } from './pair';
import { HATS } from './wardrobe';
import { ANYBODY, KIN, WORN } from './words';
import { breath, type Look, type Snout, scalesOf, wyrmBody, wyrmHead } from './wyrm';

/** Knights, witches, mermaids and mages: what people have told of for as long as they tell. */

const NOT_HER = /\b(?:boy|man|guy|he|his|him|prince|king|knight|father|wizard)\b/;
const heroIn = (told: string, usual = {}) =>
  roleIn(told.replace(/\b(?:\w+ )?(?:dragon|wyvern|unicorn)\b/g, ''), {
    isHer: /\b(?:girl|woman|she|her|princess|queen|witch|lady|heroine)\b/.test(told) || !NOT_HER.test(told),
    ...usual,
  });

/** A dragon from its shoulder up, on the right, whose head is where it is told to be. */
function neighbour(
  told: string,
  head: { x: number; y: number; turn: number },
  snout: Snout,
  size = 1.2,
  usual = 'red',
) {
  const scales = scalesOf(told, usual);
  return (
    wyrmBody(
      [
        [620, 1600, 380],
        [620, 900, 340],
        [610, 520, 300],
        [600, 250, 230],
        [mix(head.x + 330, 560, 0.5), mix(head.y + 60, 20, 0.5), 190],
        [head.x + 130 * size, head.y + 6, 150],
        [head.x + 36 * size, head.y, 124],
      ],
      scales,
      -1,
    ) + place(wyrmHead(scales, snout), { ...head, scale: size, flip: true })
  );
}

const woods = (time: number, isNight: boolean) =>
  sky(isNight ? ['#0E1838', '#24406A', '#5A7A94'] : ['#6AB09A', '#BCE0B4', '#FFF4CC'], -450, 260) +
  (isNight
    ? disc(-330, -280, 80, '#FFF6DC') + shine(-330, -280, 380, '#FFF6DC', 0.5)
    : shine(-260, -300, 620, '#FFFBD8', 0.9)) +
  times(12, i => {
    const x = -960 + i * 176 + ((i * 53) % 70);
    return (
      rect(x, -900, 44 + (i % 3) * 16, 1150, isNight ? '#1A2C4E' : i % 2 ? '#5E8A6A' : '#4E7A60') +
      disc(x + 20, -440, 190, isNight ? '#1E3458' : '#6EA86A', 130)
    );
  }) +
  fill('M-1300 220Q0 170 1300 220V1300H-1300Z', isNight ? '#24405A' : '#86BC62') +
  many(40, 6, ({ between }, i) =>
    line(
      `M${between(-900, 900)} ${between(300, 460)}q${8 * sway(time, 1, i / 9)} -26 ${10 * sway(time, 1, i / 9)} -52`,
      isNight ? '#1A3048' : '#5E9446',
      8,
    ),
  );

/** Fire comes first, and then whoever has waited behind a shield. */
function slays(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const fit = Math.min(1, stage.wide / 680);
  const role = heroIn(told, { coat: '#8A98B0', isArmoured: true, legs: '#5E6A84', shoes: '#4A5468', cloak: '#3A6AB0' });
  const [inhales, fire] = [done(t, 0.06, 0.2), done(t, 0.22, 0.28) * (1 - done(t, 0.5, 0.56))];
  const hit = t > 0.73 ? 1 - done(t, 0.73, 0.88) : 0;
  const hurt = done(t, 0.73, 0.78);
  const ground = 410;
  const shield: Pose['arms'] = [
    [66, 100],
    [-50, -10],
  ];
  const beats: Beat[] = [
    {
      at: 0,
      x: -350,
      y: ground,
      arms: shield,
      face: 'angry',
      gaze: 0.9,
      held: [0, -30],
      legs: [
        [30, 4],
        [-30, -20],
      ],
    },
    {
      at: 0.22,
      x: -350,
      y: ground,
      arms: [
        [78, 112],
        [-50, -10],
      ],
      face: 'angry',
      gaze: 0.9,
      held: [0, -30],
      lean: 6,
      legs: [
        [46, 4],
        [-40, -50],
      ],
    },
    {
      at: 0.56,
      x: -372,
      y: ground,
      arms: [
        [78, 112],
        [-50, -10],
      ],
      face: 'squeeze',
      gaze: 0.9,
      held: [0, -30],
      lean: 12,
      legs: [
        [56, 0],
        [-46, -60],
      ],
    },
    {
      at: 0.66,
      x: -230,
      y: ground - 60,
      arms: [
        [40, 70],
        [206, 178],
      ],
      face: 'shout',
      gaze: 0.9,
      held: [0, -40],
      lean: 4,
      legs: [
        [70, -30],
        [-40, -90],
      ],
    },
    {
      at: 0.73,
      x: -40,
      y: ground - 30,
      arms: [
        [40, 70],
        [110, 112],
      ],
      face: 'shout',
      gaze: 0.9,
      held: [0, 62],
      lean: 18,
      legs: [
        [60, 0],
        [-40, -60],
      ],
    },
    {
      at: 0.9,
      x: -170,
      y: ground,
      arms: [
        [40, 70],
        [206, 178],
      ],
      face: 'cheer',
      gaze: 0.5,
      held: [0, 4],
      legs: [
        [24, 4],
        [-24, -10],
      ],
    },
    {
      at: 1.2,
      x: -170,
      y: ground,
      arms: [
        [40, 70],
        [206, 178],
      ],
      face: 'cheer',
      gaze: 0.5,
      held: [0, 4],
      legs: [
        [24, 4],
        [-24, -10],
      ],
    },
  ];
  const knight = performed(role, beats, t, {
    items: [undefined, sword('#EAF4FF', 200)],
    wind: 0.3 + 0.5 * fire,
    wave: time * 5,
    scale: 1.04,
  });
  const head = {
    x: mix(mix(250, 330, inhales), 320, fire) + 60 * hurt + 330 * done(t, 0.86, 1.1),
    y: mix(mix(-70, -170, inhales), -70, fire) - 90 * hurt,
    turn: mix(mix(-6, 14, inhales), -16, fire) + 20 * hurt,
  };
  const look: Look = hurt > 0.5 ? (t < 0.86 ? 'squeeze' : 'fear') : 'angry';
  const mouth = { x: head.x - 236, y: head.y + 62 };
  const scene =
    sky(['#3A2450', '#A84A5A', '#F8A060', '#FFDC9A'], -450, 230) +
    disc(-60, -60, 120, '#FFF0C4') +
    shine(-60, -60, 620, '#FFE0A0', 0.8) +
    times(8, i =>
      fill(
        `M${-1240 + i * 330} 270L${-1050 + i * 330} ${20 - ((i * 91) % 170)}L${-840 + i * 330} 270Z`,
        i % 2 ? '#6A3A58' : '#7E4460',
      ),
    ) +
    place(
      fill(
        'M-170 0V-170H-200V-220H-160V-196H-110V-220H-60V-196H-20V-300H-50V-350H-10V-326H30V-350H80V-300H50V-196H100V-220H150V-196H190V-220H216V-170H190V0Z',
        '#4E2C4C',
      ),
      { x: -520, y: 250, scale: 0.9 },
    ) +
    (/\bbridge\b/.test(told)
      ? // A gorge, and stone across it.
        fill('M-1300 240L-760 250L-640 900H-1300ZM1300 240L780 250L660 900H1300Z', '#5A3446') +
        fill('M-760 250L-640 900H660L780 250Q0 300 -760 250Z', '#24182E') +
        rect(-1300, 400, 2600, 26, '#A8949C') +
        fill(
          `M-1300 424H1300V900H1180${times(5, i => `Q${1000 - i * 480} 380 ${820 - i * 480} 900H${700 - i * 480}`)}H-1300Z`,
          '#84707C',
        ) +
        times(14, i => rect(-1240 + i * 190, 330, 34, 76, '#94808C', 5)) +
        rect(-1300, 320, 2600, 22, '#A8949C', 6)
      : fill('M-1300 240Q0 210 1300 240V1300H-1300Z', '#5A3446') +
        fill('M-1300 340Q0 300 1300 340V1300H-1300Z', '#472838')) +
    place(
      neighbour(told, head, {
        look,
        jaws: Math.max(fire, 0.3 * inhales, 0.4 * hurt * (1 - done(t, 0.86, 0.9))),
        gaze: [0.8, 0.3],
      }),
      { x: 0 },
    ) +
    under(-250, ground + 4, 120) +
    breath(mouth, { x: knight.far.x + 60, y: knight.far.y }, time, fire) +
    knight.drawing +
    place(
      fill('M-56 -76Q0 -96 56 -76Q60 30 0 92Q-60 30 -56 -76Z', '#C4CEDC') +
        fill('M-44 -66Q0 -82 44 -66Q48 22 0 74Q-48 22 -44 -66Z', '#3A6AB0') +
        line('M0 -74V70M-44 -22H44', '#F4C64A', 13),
      { x: knight.far.x + 14, y: knight.far.y, turn: 4 },
    ) +
    clash(knight.near.x + 190, knight.near.y - 60, hit, 6) +
    many(60, 7, ({ between, next }) => {
      const own = (next() + time * 2) % 1;
      return disc(between(-800, 800), 430 - 840 * own, between(3, 8), '#FFC06A', undefined, {
        opacity: (0.3 + 0.7 * fire) * Math.sin(own * 3.14),
      });
    });
  const shake = fire > 0.5 ? 4 * sway(time, 41) : 0;
  return (
    place(seen(place(scene, { scale: mix(1, fit, 0.7), y: 30 * (1 - fit) }), 1.02, 10, 0), { x: shake, y: shake }) +
    edges(0.5)
  );
}

/** Nobody has ever done this, and both know it. */
function befriends(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const fit = Math.min(1, stage.wide / 680);
  const isNight = /\b(?:night|moon|stars|dark)\b/.test(told);
  const role = heroIn(told);
  const [reaches, comes, touches] = [done(t, 0.1, 0.3), done(t, 0.32, 0.6), done(t, 0.6, 0.66)];
  const backs = 0.5 * done(t, 0.16, 0.24) * (1 - done(t, 0.32, 0.4));
  const ground = 420;
  const child = performed(
    role,
    [
      {
        at: 0,
        x: -330,
        y: ground,
        arms: [
          [20, 10],
          [-20, -10],
        ],
        face: 'calm',
        gaze: 0.9,
      },
      {
        at: 0.3,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [92, 96],
        ],
        face: 'calm',
        gaze: 0.9,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 4,
      },
      {
        at: 0.6,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [94, 98],
        ],
        face: 'shut',
        gaze: 0.6,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 4,
        nod: 6,
      },
      {
        at: 0.76,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [94, 98],
        ],
        face: 'shut',
        gaze: 0.6,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 5,
        nod: 6,
      },
      {
        at: 0.9,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [94, 98],
        ],
        face: 'glad',
        gaze: 0.9,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 5,
        nod: -4,
      },
      {
        at: 1.2,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [94, 98],
        ],
        face: 'glad',
        gaze: 0.9,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 5,
        nod: -4,
      },
    ],
    t,
    { scale: 1.16, wind: 0.1, wave: time * 2 },
  );
  const size = 1.3;
  // Its nose comes to the hand that waits.
  const head = {
    x: mix(330, child.near.x + 312, comes) + 70 * backs,
    y: mix(-120, child.near.y + 34, comes) - 50 * backs + 4 * sway(time, 2),
    turn: mix(4, 0, comes),
  };
  const look: Look =
    touches > 0.5 ? (t > 0.86 ? 'glad' : 'shut') : comes > 0.1 ? 'open' : reaches > 0.2 ? 'fear' : 'angry';
  const scene =
    woods(time, isNight) +
    under(-300, ground + 4, 110) +
    neighbour(told, head, { look, gaze: [0.9, 0.4] }, size, 'black') +
    child.drawing +
    shine(child.near.x + 12, child.near.y, 240, '#FFF4C0', 0.7 * touches) +
    (touches > 0
      ? many(26, 5, ({ between }, i) => {
          const own = ((t - 0.6) * 1.7 + between(0, 0.3)) % 1;
          const a = between(0, 6.28);
          return disc(
            child.near.x + 320 * own * Math.cos(a),
            child.near.y + 240 * own * Math.sin(a) - 90 * own,
            between(4, 9),
            i % 2 ? '#FFF0A0' : '#FFFFFF',
            undefined,
            { opacity: 1 - own },
          );
        })
      : '');
  return (
    seen(
      place(scene, { scale: mix(1, fit, 0.7), y: 30 * (1 - fit) }),
      mix(1, 1.18, done(t, 0.3, 0.8)),
      mix(0, -40, t),
      mix(0, 40, t),
    ) + edges(0.4)
  );
}

/** It is warm, and something knocks. */
function eggkeeper(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.78 : time;
  const role = heroIn(told);
  const scales = scalesOf(
    told,
    /\b(red|blue|purple|golden|white|black|pink)\b(?= (?:\w+ )?egg)/.exec(told)?.[1] ?? 'blue',
  );
  const { tone } = scales;
  const dim = shade(tone, 0.22);
  const [cracks, out] = [done(t, 0.2, 0.5), done(t, 0.54, 0.72)];
  const rocks = t < 0.54 ? 6 * Math.sin(time * 60) * Math.max(0, Math.sin(time * 26)) : 0;
  const face: Face = out > 0.4 ? (t > 0.82 ? 'laugh' : 'cheer') : cracks > 0.2 ? 'fear' : 'glad';
  const crack = 'M-130 6L-86 -26L-50 24L-10 -24L26 20L66 -20L98 16L130 -10';
  const licks = t > 0.84 ? Math.max(0, sway(time, 9)) : 0;
  const hand = (side: number) =>
    place(
      fill(taper({ x: -196, y: 214 }, { x: -282, y: 370 }, 60, 54), shade(role.coat, 0.1)) +
        fill(taper({ x: -282, y: 370 }, { x: -170, y: 206 }, 54, 42), shade(role.coat, 0.1)) +
        fill('M-190 150Q-150 120 -100 170Q-70 200 -40 206Q-50 240 -110 236Q-170 230 -200 200Z', role.skin) +
        times(3, i => line(`M${-112 + i * 22} ${186 + i * 9}l34 ${9 - i * 3}`, shade(role.skin, 0.2), 5)),
      { flip: side > 0 },
    );
  const isCave = /\b(?:cave|night|dark)\b/.test(told);
  const scene =
    woods(time, isCave) +
    place(
      fill('M-50 110Q-210 140 -240 300L-290 900H290L240 300Q210 140 50 110Z', role.coat) +
        fill('M50 110Q210 140 240 300L290 900H150Q190 310 50 110Z', '#0A0820', { opacity: 0.14 }),
      { y: 0 },
    ) +
    place(maneOf(role) + rect(-26, 70, 52, 60, shade(role.skin, 0.12), 14) + headOf(role, { face, gaze: 0 }), {
      y: -80 - 10 * out,
      scale: 1.26,
      turn: 4 * sway(time, 1),
    }) +
    shine(0, 230, 420, '#FFF0B0', 0.4 + 0.5 * cracks) +
    place(
      (out > 0
        ? place(
            fill('M-60 120Q-80 10 -40 -20H40Q80 10 60 120Z', tone) +
              place(wyrmHead(scales, { look: t > 0.8 ? 'glad' : 'open', gaze: [0.2, -0.5], jaws: 0.25 * licks }), {
                x: -34,
                y: -60,
                scale: 0.84,
                turn: -16,
              }),
            { y: mix(120, -10, out), scale: mix(0.7, 1, out) },
          )
        : '') +
        fill(`${crack}Q138 170 0 178Q-138 170 -130 6Z`, tone) +
        fill('M98 16L130 -10Q138 170 0 178Q90 130 98 16Z', dim) +
        disc(-60, 80, 20, dim, 24) +
        disc(20, 110, 24, dim, 26) +
        (out < 1
          ? place(
              fill(`${crack}Q110 -190 0 -196Q-110 -190 -130 6Z`, tone) +
                fill('M50 -172Q112 -120 130 -10L98 16L70 -10Q90 -100 50 -172Z', dim) +
                disc(-50, -80, 20, dim, 24) +
                disc(20, -120, 16, dim, 20),
              {
                x: 290 * out,
                y: -260 * Math.sin(out * 2.4),
                turn: 120 * out,
                scale: 1 - 0.3 * out,
              },
            )
          : '') +
        (cracks > 0 && out === 0 ? line(crack, '#FFF8D0', 10 * cracks) : ''),
      { y: 230, turn: rocks },
    ) +
    hand(-1) +
    hand(1);
  return seen(scene, mix(1, 1.1, t), 0, mix(10, 20, t)) + edges(0.4);
}

/** One goes home, and takes the long way. */
function broomride(time: number, stage: Stage) {
  const { told } = stage;
  const named = roleIn(`witch ${told}`, { isHer: !/\b(?:wizard|boy|man|he)\b/.test(told) });
  // It is harder than it had looked.
  const isShaky = /\b(?:wobbl\w*|first|learn\w*|los(?:es|ing)|shak\w*|clumsy)\b/.test(told);
  const loses = isShaky && !stage.isLoop ? Math.max(0, (time - 0.46) / 0.5) : 0;
  const role = loses > 0 ? { ...named, hat: undefined } : named;
  const hasCat = /\bcat\b|\bkitten\b/.test(told) || !/\b(?:dog|owl|alone)\b/.test(told);
  const isDay = /\b(?:day|sunset|sunny|morning)\b/.test(told);
  const t = stage.isLoop ? 0.5 : time;
  const x = mix(-150, 60, t) * Math.min(1, stage.wide / 600);
  const y = 90 + (isShaky ? 60 * sway(time, 2) : 34 * sway(time, 1)) - 50 * t * (stage.isLoop ? 0 : 1);
  const rider = actor(role, {
    isAloft: true,
    legs: [
      [74, 10],
      [64, -20],
    ],
    arms: [
      [66, 60],
      [50, 70],
    ],
    lean: 16,
    face: isShaky ? 'fear' : /\blaugh\w*|\bcackl\w*/.test(told) ? 'laugh' : 'glad',
    gaze: 0.5,
    nod: -10,
    wind: 0.9,
    wave: time * 6,
  });
  const cat =
    line(`M-30 -20Q-80 -60 ${-60 + 12 * sway(time, 3)} -104`, '#1E1A2A', 15) +
    fill('M-36 6Q-44 -56 0 -64Q44 -56 36 6Z', '#1E1A2A') +
    fill('M-34 -70L-32 -112L-6 -88ZM34 -70L32 -112L6 -88Z', '#1E1A2A') +
    disc(0, -72, 37, '#1E1A2A', 31) +
    disc(-12, -74, 8, '#F4E04A', 9) +
    disc(14, -74, 8, '#F4E04A', 9) +
    disc(-12, -74, 3, '#1E1A2A', 8) +
    disc(14, -74, 3, '#1E1A2A', 8);
  const broom =
    line('M-170 20L250 -16', '#8A5A3A', 17) +
    fill('M-160 4L-330 -34Q-350 20 -336 76L-156 36Z', '#D8A04A') +
    times(5, i => line(`M-170 ${10 + i * 5}L-334 ${-22 + i * 23}`, '#A87434', 6)) +
    rect(-176, 0, 22, 40, '#A83A4A', 5);
  const roofs = times(12, i => {
    const step = 260;
    const at = ((((i - time * 3) * step) % (12 * step)) + 12 * step) % (12 * step);
    const high = 90 + (i % 3) * 40;
    return (
      rect(at - 1560, 470 - high, 170, 400, '#14142E') +
      fill(`M${at - 1590} ${474 - high}L${at - 1475} ${380 - high}L${at - 1360} ${474 - high}Z`, '#0E0E24') +
      rect(at - 1530, 500 - high, 26, 32, '#FFC46A', 2) +
      rect(at - 1450, 500 - high, 26, 32, '#FFC46A', 2)
    );
  });
  const scene =
    sky(isDay ? ['#4A3A7A', '#D8708A', '#FFC08A'] : ['#0C0E30', '#2A2A66', '#6A5A94'], -450, 330) +
    starlight(130, 200, { time }) +
    disc(60, -60, 300, '#F8F0D4') +
    shine(60, -60, 760, '#FFF2D0', 0.5) +
    disc(-50, -140, 46, '#E8DEC0') +
    disc(170, 30, 64, '#E8DEC0') +
    times(5, i =>
      disc(-900 + ((i * 480 - time * 480 + 4800) % 2400) - 300, 200 + (i % 2) * 40, 250, '#8A84C0', 44, {
        opacity: 0.3,
      }),
    ) +
    roofs +
    many(34, 5, ({ between, next }) => {
      const own = (next() + time * 3) % 1;
      return place(
        fill('M0 -15L4 -4L15 0L4 4L0 15L-4 4L-15 0L-4 -4Z', own < 0.5 ? '#FFE98A' : '#C8A8FF', { opacity: 1 - own }),
        { x: x - 300 - 460 * own, y: y + 40 + between(-60, 80) * (0.4 + own), scale: between(0.6, 1.6) },
      );
    }) +
    place(broom + place(rider.drawing, { x: 20, y: -6 }) + (hasCat ? place(cat, { x: -110, y: 6, scale: 0.92 }) : ''), {
      x,
      y,
      turn: -7 + (isShaky ? 17 * sway(time, 3) : 4 * sway(time, 1, 0.2)),
      scale: 1.12 * Math.min(1, stage.wide / 600),
    }) +
    (loses > 0 && loses < 1
      ? place(HATS.wizard(shade(named.coat, 0.2)), {
          x: x + 20 - 620 * loses,
          y: y - 190 - 130 * Math.sin(loses * 3.14) + 260 * loses,
          turn: -400 * loses,
          scale: 0.6,
        })
      : '');
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.1, stage.isLoop ? 0 : time)) + edges(0.5);
}

/** For a moment the sea lets go of her. */
/** Where she lives, light comes only from above. */
function swims(time: number, { told, isLoop, wide }: Stage) {
  const role = roleIn(told, { isHer: !/\b(?:merman|he|boy|man)\b/.test(told), hair: '#D8504A', coat: '#8A5AC8' });
  const fin =
    TONES[/\b(red|blue|green|purple|pink|golden|silver) (?:\w+ )?(?:tail|fin)/.exec(told)?.[1] ?? ''] ?? '#2EC8B0';
  const glows = /\bglow\w*|\bshin\w*|\blight/.test(told);
  const hasWreck = /\b(?:ship|wreck|sunken)\b/.test(told);
  const t = isLoop ? 0.5 : time;
  const wave = sway(time, 3);
  const at = { x: mix(-150, 110, t) * Math.min(1, wide / 640), y: mix(210, -40, t) + 16 * sway(time, 1) };
  const one = actor(role, {
    isAloft: true,
    tail: fin,
    arms: [
      [150, 168],
      [206, 188],
    ],
    legs: [
      [10 * wave, 26 * wave],
      [12 * wave, 34 * wave],
    ],
    face: 'glad',
    gaze: 0.3,
    wind: 0.1,
    wave: time * 3,
  }).drawing;
  const scene =
    sky(['#7AD0E8', '#2E8AC0', '#123E7A', '#0A1E4A'], -450, 420) +
    times(7, i =>
      fill(`M${-460 + i * 170} -900L${-760 + i * 250} 900H${-600 + i * 250}L${-390 + i * 170} -900Z`, '#FFFFFF', {
        opacity: 0.09 + 0.04 * sway(time, 1, i / 7),
      }),
    ) +
    (hasWreck
      ? place(
          fill('M-330 -40L-260 -60L-240 30H220L330 -90Q300 110 180 150H-190Q-310 110 -330 -40Z', '#2E5E8E') +
            line('M-110 20L-150 -260M80 20L60 -190M-210 -200L-80 -230', '#2E5E8E', 19) +
            times(4, i => disc(-130 + i * 90, 70, 17, '#0E2246')),
          { x: 380, y: 270, turn: 13, scale: 0.95 },
        )
      : '') +
    fill('M-1300 420Q-500 330 0 400T1300 390V1300H-1300Z', '#0E2A54') +
    times(17, i => {
      const x = -900 + i * 112;
      const bend = 24 * sway(time, 1, i / 5);
      return line(
        `M${x} 470Q${x + bend} 360 ${x - bend} ${300 - ((i * 53) % 130)}`,
        ['#2E7A6A', '#C85A7A', '#3E9A8A', '#E0904A'][i % 4]!,
        13 + (i % 3) * 5,
      );
    }) +
    times(7, i => {
      const own = (time + i / 7) % 1;
      const side = i % 2 ? 1 : -1;
      return place(fill('M-30 0Q0 -20 26 0L44 -14V14L26 0Q0 20 -30 0Z', ['#FFD24A', '#FF8A6A', '#8AE0FF'][i % 3]!), {
        x: side * (900 - 1800 * own),
        y: -230 + i * 90,
        flip: side < 0,
        scale: 1.1,
      });
    }) +
    (glows ? shine(at.x - 30, at.y + 110, 420, fin, 0.8) : shine(at.x, at.y, 380, '#BCE8FF', 0.35)) +
    place(one, { ...at, turn: 24 + 4 * wave, scale: 1.34 * Math.min(1, wide / 560) }) +
    many(40, 5, ({ between, next }) => {
      const own = (next() + time * 2) % 1;
      return disc(at.x + between(-120, 120) - 30, at.y + 120 - 560 * own, between(4, 13), 'none', undefined, {
        stroke: '#FFFFFF',
        strokeWidth: 3,
        opacity: 0.8 * Math.sin(own * 3.14),
      });
    });
  return seen(scene, isLoop ? 1.02 : mix(1, 1.1, isLoop ? 0 : time)) + edges(0.45);
}

function mermaid(time: number, stage: Stage) {
  const { told } = stage;
  if (/\b(?:swim\w*|underwater|under water|sunken|deep|surface|wreck|coral|reef)\b/.test(told))
    return swims(time, stage);
  const isNight = !/\b(?:day|sun\w*|morning|beach)\b/.test(told);
  const leaps = !/\b(?:sits?|sitting|sing\w*|comb\w*|rock)\b/.test(told);
  const role = roleIn(told, { isHer: !/\b(?:merman|he|boy|man)\b/.test(told), hair: '#D8504A', coat: '#8A5AC8' });
  const fin =
    TONES[/\b(red|blue|green|purple|pink|golden|silver) (?:\w+ )?(?:tail|fin)/.exec(told)?.[1] ?? ''] ?? '#2EA89A';
  const t = time;
  const part = Math.max(0, Math.min(1, (t - 0.16) / 0.62));
  const sea = 170;
  const out = leaps ? Math.sin(part * Math.PI) : 1;
  const at = leaps
    ? { x: mix(-330, 330, part) * Math.min(1, stage.wide / 640), y: sea + 170 - 480 * out }
    : { x: 10, y: 92 };
  const pose: Pose = leaps
    ? {
        arms: [
          [160, 174],
          [204, 186],
        ],
        legs: [
          [-10, -30],
          [mix(10, -20, part), mix(40, -60, part)],
        ],
        face: part > 0.3 ? 'cheer' : 'shut',
        gaze: 0.4,
        lean: 0,
      }
    : {
        arms: [
          [30, 70],
          [-50, 40 + 12 * sway(time, 2)],
        ],
        legs: [
          [60, 40],
          [70, 34 + 12 * sway(time, 1)],
        ],
        face: /\bsing\w*/.test(told) ? (sway(time, 3) > 0 ? 'cheer' : 'shut') : 'glad',
        gaze: 0.3,
      };
  const one = actor(role, { ...pose, isAloft: true, tail: fin, wind: leaps ? 0.5 : 0.2, wave: time * 4 }).drawing;
  const splash = (x: number, from: number) => {
    const own = (t - from) / 0.26;
    return own <= 0 || own >= 1
      ? ''
      : many(44, 7, ({ between }) => {
          const way = between(-1, 1);
          return disc(
            x + way * 240 * own,
            sea + 20 - between(200, 460) * 4 * own * (1 - own) * (1 - 0.5 * Math.abs(way)),
            between(6, 17) * (1 - 0.4 * own),
            '#E8FAFF',
            undefined,
            { opacity: 1 - own * 0.5 },
          );
        }) + disc(x, sea + 30, 260 * own, 'none', 34 * own, { stroke: '#E8FAFF', strokeWidth: 8, opacity: 1 - own });
  };
  const fit = Math.min(1, stage.wide / 640);
  const scene =
    sky(isNight ? ['#0E1440', '#2E3E86', '#7A7AB8'] : ['#4AA0D8', '#BCE4EC', '#FFF0CC'], -450, sea) +
    (isNight ? starlight(110, 60, { time }) : '') +
    disc(0, -110, 190, isNight ? '#F8F2DC' : '#FFFBE0') +
    shine(0, -110, 620, isNight ? '#E4E8FF' : '#FFF6C8', 0.6) +
    rect(-1300, sea, 2600, 1200, isNight ? '#1E3A78' : '#2E94B0') +
    times(26, i =>
      line(
        `M${-60 - ((i * 37) % 130) + 14 * sway(time, 2, i / 7)} ${sea + 12 + i * 13}h${120 + ((i * 53) % 170)}`,
        isNight ? '#DCE4FF' : '#FFFFFF',
        6,
        { opacity: 0.35 },
      ),
    ) +
    (leaps ? place(one, { ...at, turn: mix(30, 150, part), scale: 1.2 * fit }) : '') +
    fill(
      `M-1300 ${sea + 130}${times(14, i => `q50 ${-26 + 9 * sway(time, 2, i / 4)} 100 0t100 0`)}V1300H-1300Z`,
      isNight ? '#17306A' : '#2784A4',
    ) +
    (leaps
      ? splash(-330 * fit, 0.14) + splash(330 * fit, 0.74)
      : fill('M-330 470L-280 300L-170 220L60 196L210 250L290 340L340 470Z', '#5A5A7E') +
        fill('M60 196L210 250L290 340L340 470H170L120 300Z', '#444468') +
        place(one, { x: -10, y: 176, scale: 1.24 })) +
    fill(
      `M-1300 ${sea + 240}${times(14, i => `q50 ${26 + 9 * sway(time, 2, i / 4)} 100 0t100 0`)}V1300H-1300Z`,
      isNight ? '#122858' : '#1F7492',
    );
  return seen(scene, mix(1, 1.08, stage.isLoop ? 0 : time), 0, 0) + edges(0.45);
}

const SPELLS = ['#5AC8FF', '#FF6A4A', '#7AF08A', '#C07AFF', '#FFD04A'];
const SPELL = /\b(blue|red|green|purple|golden|yellow) (?:\w+ )?(?:magic|light|spell|beam|energy|lightning)/g;
const toned = (word: string | undefined, usual: string) =>
  ({ blue: SPELLS[0], red: SPELLS[1], green: SPELLS[2], purple: SPELLS[3], golden: SPELLS[4], yellow: SPELLS[4] })[
    word ?? ''
  ] ?? usual;

/** Light against light, and one of them has more breath. */
function spellduel(time: number, stage: Stage) {
  const { told } = stage;
  const [first = '', second = ''] = told.split(/\b(?:vs\.?|versus|against|fight(?:s|ing)?|duel(?:s|ing)?|and an?)\b/);
  const kind = /\b(?:witch\w*)\b/.test(told) ? 'witch' : 'wizard';
  const named = [...told.matchAll(SPELL)].map(([, word]) => word);
  const [ours, theirs] = [toned(named[0], SPELLS[0]!), toned(named[1], SPELLS[1]!)];
  const one = roleIn(
    /\b(?:witch|wizard|mage|sorcer|boy|girl)/.test(first) && !/\btwo\b/.test(first)
      ? `${kind} ${first}`
      : `${kind} with a white beard in a blue robe`,
  );
  const two = roleIn(
    /\b(?:witch|wizard|mage|sorcer|boy|girl)/.test(second)
      ? `${kind} ${second}`
      : `${kind} with black hair in a purple robe`,
  );
  const wide = Math.min(430, stage.wide - 150);
  const t = stage.isLoop ? 0.5 + 0.1 * sway(time) : time;
  const [casts, ends] = [done(t, 0.14, 0.24), stage.isLoop ? 0 : done(t, 0.8, 0.86)];
  const push = mix(0, 0.62, done(t, 0.6, 0.8)) + 0.16 * sway(time, 2) * casts * (1 - done(t, 0.6, 0.7));
  const ground = 400;
  const cast: Beat = {
    at: 0.24,
    arms: [
      [60, 100],
      [96, 96],
    ],
    legs: [
      [46, 4],
      [-40, -46],
    ],
    lean: 10,
    face: 'shout',
    gaze: 0.9,
    held: [0, 84],
  };
  const waits: Beat = {
    at: 0,
    arms: [
      [30, 60],
      [-30, 20],
    ],
    face: 'angry',
    gaze: 0.9,
    held: [0, 20],
    legs: [
      [24, 4],
      [-24, -10],
    ],
  };
  const wand = line('M0 20V-96', '#7A5238', 9) + disc(0, -98, 7, '#FFFFFF');
  const a = performed(
    one,
    [
      { ...waits, x: -wide, y: ground },
      { ...cast, x: -wide, y: ground },
      { ...cast, at: 0.84, x: -wide, y: ground },
      { ...waits, at: 0.96, x: -wide, y: ground, face: 'smirk' },
    ],
    t,
    { items: [undefined, wand], wind: 0.6 * casts, wave: time * 5, scale: 1.06 },
  );
  const b = performed(
    two,
    [
      { ...waits, x: wide, y: ground },
      { ...cast, x: wide, y: ground },
      { ...cast, at: 0.82, x: wide + 30, y: ground },
      {
        at: 1,
        x: wide + 420,
        y: ground - 150,
        spin: 260,
        arms: [
          [130, 160],
          [-130, -160],
        ],
        legs: [
          [60, 10],
          [-40, -70],
        ],
        face: 'fear',
        held: [0, 120],
      },
    ],
    t,
    { items: [undefined, wand], wind: 0.6 * casts, wave: time * 5 + 0.4, scale: 1.06, flip: true },
  );
  const tip = (x: number, y: number, side: number) => ({ x: x + side * 100, y: y + 10 });
  const [from, to] = [tip(a.near.x, a.near.y, 1), tip(b.near.x, b.near.y, -1)];
  const mid = { x: mix(from.x, to.x, 0.5 + 0.5 * push), y: mix(from.y, to.y, 0.5) };
  const beam = (p: { x: number; y: number }, tone: string, seed: number) => {
    const d = `M${p.x} ${p.y}${[0.25, 0.5, 0.75].map((k, i) => `L${mix(p.x, mid.x, k)} ${mix(p.y, mid.y, k) + 24 * Math.sin(time * 90 + i * 2 + seed)}`).join('')}L${mid.x} ${mid.y}`;
    return (
      line(d, tone, 40, { opacity: 0.4 * casts * (1 - ends) }) +
      line(d, tone, 20, { opacity: casts * (1 - ends) }) +
      line(d, '#FFFFFF', 8, { opacity: casts * (1 - ends) })
    );
  };
  const scene =
    sky(['#12102E', '#2E2458', '#6A4078'], -450, 260) +
    times(
      7,
      i =>
        rect(-960 + i * 310, -900, 80, 1180, '#1E1840') +
        fill(`M${-850 + i * 310} 200V-180Q${-770 + i * 310} -330 ${-690 + i * 310} -180V200Z`, '#4A3A80', {
          opacity: 0.6,
        }),
    ) +
    rect(-1300, 250, 2600, 1200, '#2A2048') +
    times(9, i => line(`M${-300 + i * 75} 250L${-1300 + i * 325} 900`, '#3E3064', 6)) +
    shine(mid.x, mid.y, 620, '#FFFFFF', 0.45 * casts * (1 - ends)) +
    under(-wide, ground + 4, 100) +
    under(wide, ground + 4, 100, 0.32 * (1 - ends)) +
    b.drawing +
    a.drawing +
    beam(from, ours, 0) +
    beam(to, theirs, 3) +
    (casts > 0 && ends < 1
      ? clash(mid.x, mid.y, (0.6 + 0.3 * Math.abs(sway(time, 9))) * casts * (1 - ends), 3 + Math.floor(time * 16))
      : '') +
    (ends > 0 ? shine(wide, 100, 620, ours, 1 - done(t, 0.86, 1)) : '');
  const shake = casts > 0.5 && ends < 0.5 ? 4 * sway(time, 37) : 0;
  return (
    place(seen(scene, stage.isLoop ? 1.04 : mix(1, 1.12, stage.isLoop ? 0 : time)), { x: shake, y: shake }) +
    dark(0.6 * done(t, 0.8, 0.83) * (1 - done(t, 0.84, 0.92)), '#FFFFFF') +
    edges(0.5)
  );
}

/** Letters in a window of light, so long as they have to be. */
const written = (text: string, x: number, y: number, widest: number, high: number, tone: string) => {
  const said = [...text.toUpperCase()].filter(canWrite).join('') || 'LEVEL UP';
  const size = Math.min(high / 34, widest / lettering(said, tone).width);
  return place(lettering(said, tone, { weight: 5, hasStars: false }).drawing, {
    x: x - (lettering(said, tone).width * size) / 2,
    y,
    scale: size,
  });
};

/** Nobody else can see it. */
function levelup(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.8 : time;
  const role = roleIn(told, {
    isHer: /\b(?:girl|woman|she|her|heroine|princess)\b/.test(told),
    hairdo: /\b(?:girl|woman|she|her|heroine|princess)\b/.test(told) ? 'long' : 'spiky',
    coat: '#3A4A7A',
  });
  const [opens, fills] = [done(t, 0.18, 0.3), done(t, 0.36, 0.62)];
  const level = /\blevel (\d{1,4})\b/.exec(told)?.[1] ?? '2';
  const head = /\bquest\b/.test(told)
    ? 'NEW QUEST'
    : /\bskill\b/.test(told)
      ? 'NEW SKILL'
      : /\bgame over\b/.test(told)
        ? 'GAME OVER'
        : /\bsystem\b/.test(told) && !/\blevel/.test(told)
          ? 'SYSTEM'
          : 'LEVEL UP';
  const face: Face = opens < 0.3 ? 'calm' : fills < 0.9 ? 'fear' : 'smirk';
  const fit = Math.min(1, stage.wide / 700);
  const [px, py] = [mix(40, 250, fit), mix(-230, -110, fit)];
  const tone = /\bred (?:window|screen|panel|text)/.test(told)
    ? '#FF7A6A'
    : /\bgolden|\bgold\b/.test(told)
      ? '#FFD86A'
      : '#7AE0FF';
  const panel =
    fill('M-300 -190H270L300 -160V190H-270L-300 160Z', '#0E2A54', { opacity: 0.82 }) +
    line('M-300 -190H270L300 -160V190H-270L-300 160Z', tone, 7) +
    line('M-286 -110H286', tone, 4, { opacity: 0.6 }) +
    written(head, 0, -172, 420, 46, '#FFFFFF') +
    (head === 'LEVEL UP'
      ? written(`${Number(level) - 1}`, -110, -84, 120, 40, tone) +
        line('M-30 -64H30M12 -82L32 -64L12 -46', '#FFFFFF', 7) +
        written(level, 110, -84, 120, 40, tone)
      : '') +
    ['STR', 'MAG', 'HP']
      .map((name, i) => {
        const y = -10 + i * 58;
        return (
          written(name, -226, y, 90, 28, tone) +
          rect(-160, y + 2, 400, 26, '#1E4A7E', 8) +
          rect(
            -160,
            y + 2,
            400 * Math.max(0.06, [0.5, 0.7, 0.96][i]! * fills),
            26,
            ['#FF9A6A', '#B08AFF', '#7AF0A0'][i]!,
            8,
          )
        );
      })
      .join('');
  const isCave = /\b(?:dungeon|cave|night|dark)\b/.test(told);
  const scene =
    sky(isCave ? ['#100E24', '#241E44', '#3E3060'] : ['#3E5A94', '#8AA0C8', '#E8C8B8'], -450, 300) +
    times(9, i =>
      fill(
        `M${-1200 + i * 290} 500L${-1020 + i * 290} ${60 - ((i * 91) % 170)}L${-820 + i * 290} 500Z`,
        isCave ? '#1A1634' : '#6A7AA4',
      ),
    ) +
    shine(px, py, 760, tone, 0.55 * opens) +
    place(
      maneOf(role, { wind: 0.2 * opens, wave: time * 3 }) +
        fill('M-50 110Q-210 140 -240 300L-290 900H290L240 300Q210 140 50 110Z', role.coat) +
        fill('M50 110Q210 140 240 300L290 900H150Q190 310 50 110Z', '#0A0820', { opacity: 0.2 }) +
        rect(-28, 64, 56, 74, shade(role.skin, 0.12), 14) +
        headOf(role, { face, gaze: 0.8 * fit, nod: -3 * opens }),
      { x: mix(0, -330, fit), y: mix(210, 60, fit), scale: 1.34 },
    ) +
    (opens > 0
      ? `<g opacity="${(opens * (0.94 + 0.06 * sway(time, 6))).toFixed(2)}">${place(panel, { x: px, y: py + 7 * sway(time, 1), scale: (0.4 + 0.6 * opens) * 1.12 })}</g>`
      : '') +
    many(40, 5, ({ between, next }) => {
      const own = (next() + time) % 1;
      return rect(between(-800, 800), 430 - 900 * own, 9, 9, tone, 2, { opacity: 0.7 * opens * Math.sin(own * 3.14) });
    });
  return seen(scene, mix(1, 1.08, t)) + edges(0.45);
}

/** What lies at its bottom has no bottom. */
function suckedin(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const role = roleIn(told, { coat: '#2E9AA8', legs: '#3A4A9A' });
  const [opens, pulls, gone] = [done(t, 0.18, 0.3), done(t, 0.42, 0.56), done(t, 0.56, 0.76)];
  const shuts = done(t, 0.82, 0.88);
  const lid = opens * (1 - shuts);
  const glow = '#B06AFF';
  const chest = { x: 150, y: 350 };
  const beats: Beat[] = [
    {
      at: 0,
      x: -250,
      y: 420,
      arms: [
        [40, 60],
        [30, 40],
      ],
      face: 'glad',
      gaze: 0.9,
    },
    {
      at: 0.18,
      x: -130,
      y: 420,
      arms: [
        [70, 80],
        [60, 84],
      ],
      face: 'glad',
      gaze: 0.9,
      lean: 20,
      legs: [
        [30, 4],
        [-24, -20],
      ],
    },
    {
      at: 0.3,
      x: -170,
      y: 420,
      arms: [
        [100, 140],
        [-60, -100],
      ],
      face: 'fear',
      gaze: 0.9,
      lean: -12,
      legs: [
        [20, 4],
        [-24, -10],
      ],
    },
    {
      at: 0.42,
      x: -180,
      y: 420,
      arms: [
        [90, 100],
        [-80, -110],
      ],
      face: 'fear',
      gaze: 0.9,
      lean: 14,
      legs: [
        [-10, -20],
        [-40, -50],
      ],
    },
    {
      at: 0.56,
      x: -30,
      y: 250,
      arms: [
        [100, 96],
        [80, 84],
      ],
      face: 'fear',
      gaze: 0.9,
      spin: 60,
      legs: [
        [-10, -30],
        [10, -20],
      ],
    },
    {
      at: 0.76,
      x: chest.x,
      y: chest.y + 60,
      arms: [
        [130, 140],
        [120, 130],
      ],
      face: 'fear',
      spin: 170,
      legs: [
        [-16, 10],
        [16, -10],
      ],
    },
    {
      at: 1.1,
      x: chest.x,
      y: chest.y + 200,
      arms: [
        [130, 140],
        [120, 130],
      ],
      spin: 180,
      legs: [
        [-16, 10],
        [16, -10],
      ],
    },
  ];
  const body = performed(role, beats, t, { wind: 0.2 + 0.6 * pulls, wave: time * 7, scale: mix(1.14, 0.4, gone) });
  const swirl = times(6, i =>
    place(
      line(
        `M${130 - i * 19} 0A${130 - i * 19} ${52 - i * 8} 0 0 1 ${-(130 - i * 19) * 0.4} ${(52 - i * 8) * 0.9}`,
        i % 2 ? '#FFFFFF' : glow,
        11,
      ),
      { turn: 0 },
    ),
  );
  const isCave = /\b(?:cave|dungeon|mine|temple)\b/.test(told);
  const scene =
    (isCave
      ? sky(['#1C1830', '#3A3050', '#5E4A5E'], -450, 300) +
        times(11, i =>
          fill(
            `M${-1000 + i * 190} -900L${-900 + i * 190} ${-330 + ((i * 83) % 130)}L${-800 + i * 190} -900Z`,
            '#17132A',
          ),
        )
      : woods(time, /\bnight|\bdark/.test(told))) +
    (isCave ? fill('M-1300 270Q0 230 1300 270V1300H-1300Z', '#3E3248') : '') +
    disc(chest.x, 424, 230, '#0A0814', 24, { opacity: 0.35 }) +
    place(
      fill(`M-190 -110L-176 ${-110 - 170 * lid}Q0 ${-150 - 210 * lid} 176 ${-110 - 170 * lid}L190 -110Z`, '#6E4428') +
        line(`M-176 ${-110 - 170 * lid}Q0 ${-150 - 210 * lid} 176 ${-110 - 170 * lid}`, '#E8B84A', 15),
      chest,
    ) +
    (lid > 0.1
      ? fill(
          `M${chest.x - 180} ${chest.y - 110}L${chest.x - 420} -900H${chest.x + 420}L${chest.x + 180} ${chest.y - 110}Z`,
          glow,
          { opacity: 0.3 * lid },
        ) +
        shine(chest.x, chest.y - 130, 520, glow, 0.9 * lid) +
        disc(chest.x, chest.y - 112, 180, '#1A0A30', 50 * lid) +
        place(swirl, { x: chest.x, y: chest.y - 112, scale: lid })
      : '') +
    (gone < 1 ? body.drawing : '') +
    many(40, 5, ({ between, next }) => {
      const own = (next() + time * 3) % 1;
      const [a, far] = [between(-3.1, 0), mix(700, 30, own)];
      return line(
        `M${chest.x + far * Math.cos(a)} ${chest.y - 110 + far * Math.sin(a)}l${34 * Math.cos(a)} ${34 * Math.sin(a)}`,
        '#E8D0FF',
        6,
        { opacity: 0.8 * lid * own },
      );
    }) +
    place(
      rect(-190, -110, 380, 180, '#8A5A36', 12) +
        rect(60, -110, 130, 180, '#6E4428', 12) +
        rect(-196, -116, 392, 24, '#E8B84A', 6) +
        [-150, 120].map(x => rect(x, -110, 30, 180, '#E8B84A', 4)).join('') +
        rect(-26, -120, 52, 62, '#F4D06A', 8) +
        disc(0, -94, 9, '#4A2E1E') +
        (shuts > 0 && shuts < 1 ? line('M-240 -160L-290 -200M240 -160L290 -200', '#FFFFFF', 9) : ''),
      { ...chest, x: chest.x + (gone > 0.2 && gone < 1 ? 5 * Math.sin(time * 200) : 0) },
    ) +
    // All that is left of him.
    (t > 0.88 ? place(fill('M-14 -14H11Q36 -6 38 12H-16Z', role.shoes), { x: -40, y: 418, scale: 1.3, turn: 8 }) : '');
  return seen(scene, mix(1, 1.12, done(t, 0.1, 0.5)), 30, 20) + edges(0.45);
}

/** He had been standing there a moment ago. */
function batform(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isHer = /\b(?:she|her|woman|girl|lady|queen)\b/.test(told);
  const role = roleIn(told, {
    isHer,
    skin: '#F0DCD8',
    hair: '#1E1826',
    coat: '#3A2A44',
    legs: '#1E1828',
    cloak: '#B02438',
    shoes: '#1E1828',
  });
  const [sweeps, turns] = [done(t, 0.16, 0.36), done(t, 0.4, 0.5)];
  const away = Math.max(0, (t - 0.46) / 0.54);
  const bat = (size: number, beat: number) =>
    place(
      fill(
        `M0 -6Q-40 ${-50 - 30 * beat} -110 ${-34 - 44 * beat}Q-84 ${-10 - 20 * beat} -86 14Q-60 0 -40 20Q-20 6 0 26Q20 6 40 20Q60 0 86 14Q84 ${-10 - 20 * beat} 110 ${-34 - 44 * beat}Q40 ${-50 - 30 * beat} 0 -6Z`,
        '#1A1426',
      ) +
        disc(0, 0, 19, '#1A1426', 24) +
        fill('M-15 -12L-13 -38L0 -18L13 -38L15 -12Z', '#1A1426') +
        disc(-7, -4, 4, '#FF4A4A') +
        disc(7, -4, 4, '#FF4A4A'),
      { scale: size },
    );
  const arms: Pose['arms'] = [
    [mix(20, 96, sweeps) - 60 * done(t, 0.36, 0.44), mix(10, 120, sweeps)],
    [mix(-20, -96, sweeps) + 60 * done(t, 0.36, 0.44), mix(-10, -120, sweeps)],
  ];
  const ground = 392;
  const cape = 70 + 150 * sweeps;
  const one =
    fill(
      `M-40 -286Q${-cape} -250 ${-cape - 60} -30Q-40 10 0 -10Q40 10 ${cape + 60} -30Q${cape} -250 40 -286Z`,
      '#B02438',
    ) +
    fill(
      `M-40 -286Q${-cape} -250 ${-cape - 60} -30Q${-cape} -40 ${-cape * 0.5} -16Q-60 -160 -40 -286ZM40 -286Q${cape} -250 ${cape + 60} -30Q${cape} -40 ${cape * 0.5} -16Q60 -160 40 -286Z`,
      '#1E1628',
    ) +
    actor({ ...role, cloak: undefined }, { arms, face: t > 0.1 ? 'smirk' : 'calm' }).drawing;
  const scene =
    sky(['#0E0C24', '#2A2050', '#5E3A6A'], -450, 260) +
    starlight(90, 100, { time }) +
    disc(120, -150, 250, '#F8ECD8') +
    shine(120, -150, 700, '#FFE4E0', 0.45) +
    disc(40, -220, 40, '#E8D8C0') +
    disc(220, -80, 54, '#E8D8C0') +
    times(
      9,
      i =>
        rect(-980 + i * 230, 140 - ((i * 83) % 130), 130, 500, '#17122C') +
        fill(
          `M${-1000 + i * 230} ${144 - ((i * 83) % 130)}L${-915 + i * 230} ${10 - ((i * 83) % 130)}L${-830 + i * 230} ${144 - ((i * 83) % 130)}Z`,
          '#120E24',
        ),
    ) +
    rect(-1300, 388, 2600, 900, '#3A3250') +
    rect(-1300, 380, 2600, 26, '#5A5078') +
    times(13, i => rect(-1280 + i * 210, 300, 90, 96, i === 6 ? 'none' : '#3A3250', 4)) +
    under(0, ground, 120 * (1 - turns)) +
    (turns < 1
      ? `<g opacity="${(1 - turns).toFixed(2)}">${place(one, { y: ground, scale: mix(1.24, 0.9, turns) })}</g>`
      : '') +
    (turns > 0
      ? times(6, i =>
          disc(Math.cos(i) * 120 * turns, 190 + Math.sin(i) * 110 * turns, 130 * turns, '#4A3A66', undefined, {
            opacity: 0.55 * (1 - done(t, 0.5, 0.7)),
          }),
        )
      : '') +
    (turns > 0.3
      ? many(15, 6, ({ between }, i) => {
          const [late, way] = [between(0, 0.2), between(-1, 1)];
          const own = Math.max(0, away - late * 0.5);
          return place(bat(i === 0 ? 1.5 : between(0.4, 0.9), Math.sin(time * 90 + i * 2)), {
            x: (i === 0 ? 0.3 : way) * 1150 * own,
            y: 200 - (i === 0 ? 560 : between(200, 1000)) * own + 20 * Math.sin(time * 30 + i),
            turn: 14 * Math.sin(time * 20 + i),
            scale: Math.min(1, turns * 1.4),
          });
        })
      : '');
  return seen(scene, mix(1.06, 1, turns), 0, mix(30, 0, turns)) + edges(0.55);
}

/** She breathes out, and then it is already there. */
function archer(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isFiery = /\b(?:fire|flam\w*|burning)\b/.test(told);
  const isMagic = /\b(?:magic\w*|glow\w*|light)\b/.test(told);
  const role = heroIn(/\b(?:elf|hunter|archer|ranger)\b/.test(told) ? told : `elf ${told}`, {
    coat: '#3E8A5A',
    legs: '#5A4436',
  });
  const [draws, flies, hits] = [
    done(t, 0.08, 0.4),
    Math.max(0, Math.min(1, (t - 0.5) / 0.24)),
    t > 0.74 ? 1 - done(t, 0.74, 0.98) : 0,
  ];
  const loosed = t > 0.5;
  const far = 1690;
  const ground = 410;
  const pull = loosed ? 0 : draws;
  const one = performed(
    role,
    [
      {
        at: 0,
        x: -130,
        y: ground,
        arms: [
          [86, 90],
          [70, 84],
        ],
        gaze: 0.9,
        face: 'calm',
        legs: [
          [26, 4],
          [-28, -14],
        ],
      },
      {
        at: 0.4,
        x: -130,
        y: ground,
        arms: [
          [90, 92],
          [-70, 96],
        ],
        gaze: 0.95,
        face: 'angry',
        lean: -4,
        legs: [
          [30, 4],
          [-32, -18],
        ],
      },
      {
        at: 0.5,
        x: -130,
        y: ground,
        arms: [
          [90, 92],
          [-72, 96],
        ],
        gaze: 0.95,
        face: 'angry',
        lean: -4,
        legs: [
          [30, 4],
          [-32, -18],
        ],
      },
      {
        at: 0.54,
        x: -130,
        y: ground,
        arms: [
          [90, 92],
          [-96, -60],
        ],
        gaze: 0.95,
        face: 'calm',
        lean: -4,
        legs: [
          [30, 4],
          [-32, -18],
        ],
      },
      {
        at: 1.1,
        x: -130,
        y: ground,
        arms: [
          [80, 88],
          [-60, -30],
        ],
        gaze: 0.95,
        face: 'smirk',
        legs: [
          [30, 4],
          [-32, -18],
        ],
      },
    ],
    t,
    { scale: 1.3, wind: 0.25, wave: time * 3 },
  );
  const grip = one.far;
  const nock = { x: mix(grip.x - 16, one.near.x, pull), y: mix(grip.y, one.near.y, pull) };
  const bow =
    line(
      `M${grip.x - 20} ${grip.y - 210}Q${grip.x + 60} ${grip.y - 110} ${grip.x + 8} ${grip.y}Q${grip.x + 60} ${grip.y + 110} ${grip.x - 20} ${grip.y + 210}`,
      '#8A5A36',
      15,
    ) + line(`M${grip.x - 20} ${grip.y - 210}L${nock.x} ${nock.y}L${grip.x - 20} ${grip.y + 210}`, '#F4ECDC', 4);
  const arrow = (x: number, y: number) =>
    place(
      (isFiery ? place(flame(time), { x: 210, y: 30, turn: -80, scale: 0.5 }) : '') +
        (isMagic ? shine(200, 0, 110, '#8AF0FF', 0.9) : '') +
        line('M0 0H200', '#D8B88A', 8) +
        fill('M196 -15L238 0L196 15Z', '#C4CEDC') +
        fill('M0 0L-20 -17H20L40 0L20 17H-20Z', '#E8505A'),
      { x, y },
    );
  const at = { x: nock.x + far * flies, y: nock.y + 30 * flies * flies };
  const target = 1900;
  const tree = (x: number, size: number) =>
    rect(x - 30 * size, -900, 60 * size, 1190, '#4E6E54') + disc(x, -420, 230 * size, '#6A9E62', 170 * size);
  const look = done(t, 0.52, 0.72);
  const scene =
    times(20, i => tree(-900 + i * 190, 0.8 + (i % 3) * 0.2)) +
    rect(-1400, 260, 5200, 1200, '#7FB262') +
    times(60, i => line(`M${-1200 + i * 70} ${320 + ((i * 53) % 130)}q8 -26 12 -50`, '#5E9446', 8)) +
    place(
      rect(-12, -40, 24, 420, '#7A5238') +
        [150, 112, 74, 36].map((r, i) => disc(0, -60, r * 0.72, i % 2 ? '#F8F0E0' : '#D8484A', r)).join('') +
        (hits > 0 || t > 0.74 ? place(arrow(-210, 0), { y: -60 + 0, turn: 4 * Math.sin(time * 160) * hits }) : ''),
      { x: target, y: 60 },
    ) +
    under(-130, ground + 4, 130) +
    one.drawing +
    bow +
    (t < 0.74 ? arrow(loosed ? at.x : nock.x, loosed ? at.y : nock.y) : '') +
    (flies > 0 && flies < 1
      ? times(4, i => line(`M${at.x - 60 - i * 90} ${at.y - 30 + i * 20}h-160`, '#FFFFFF', 6, { opacity: 0.6 }))
      : '');
  return (
    sky(['#6AB0C8', '#CCE8D4', '#FFF6D0'], -450, 260) +
    shine(-300, -300, 620, '#FFFBE0', 0.8) +
    seen(
      scene,
      mix(mix(1, 1.2, draws), 1.1, look),
      mix(mix(0, 40, draws), target - 90, look),
      mix(mix(0, 20, draws), 0, look),
    ) +
    (hits > 0 ? clash(60, -2, hits * 0.8, 4) : '') +
    edges(0.35)
  );
}

/** It has been seen three times in a thousand years. */
function unicorn(time: number, stage: Stage) {
  const { told, player } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const hasFriend = /\b(?:girl|boy|princess|prince|woman|man|child|kid|she|he|elf|witch|me)\b/.test(told);
  const isNight = !/\b(?:day|sun\w*|morning|meadow|rainbow)\b/.test(told);
  const role = heroIn(told);
  const fit = Math.min(1, stage.wide / 640);
  const comes = done(t, 0, 0.5);
  const x = mix(640, hasFriend ? 150 : 20, comes);
  const touch = hasFriend ? done(t, 0.6, 0.72) : 0;
  const ground = 400;
  const friend = hasFriend
    ? performed(
        role,
        [
          {
            at: 0,
            x: -250,
            y: ground,
            arms: [
              [20, 10],
              [-20, -10],
            ],
            face: 'calm',
            gaze: 0.9,
          },
          {
            at: 0.3,
            x: -250,
            y: ground,
            arms: [
              [60, 120],
              [-20, -10],
            ],
            face: 'fear',
            gaze: 0.9,
          },
          {
            at: 0.56,
            x: -240,
            y: ground,
            arms: [
              [30, 20],
              [60, 80],
            ],
            face: 'glad',
            gaze: 0.9,
          },
          {
            at: 0.72,
            x: -220,
            y: ground,
            arms: [
              [30, 20],
              [96, 104],
            ],
            face: 'glad',
            gaze: 0.9,
            lean: 6,
            legs: [
              [24, 4],
              [-24, -14],
            ],
          },
          {
            at: 1.2,
            x: -220,
            y: ground,
            arms: [
              [30, 20],
              [96, 104],
            ],
            face: 'cheer',
            gaze: 0.9,
            lean: 6,
            legs: [
              [24, 4],
              [-24, -14],
            ],
          },
        ],
        t,
        { scale: 1.06, wind: 0.1, wave: time * 2 },
      )
    : undefined;
  const scene =
    woods(time, isNight) +
    shine(x, 120, 620, '#FFF0FF', 0.6) +
    times(6, i => disc(-900 + i * 340 + 60 * sway(time, 1, i / 6), 300, 320, '#FFFFFF', 44, { opacity: 0.25 })) +
    under(x, ground + 10, 190, 0.25) +
    player('unicorn', {
      x,
      y: ground + 10,
      high: hasFriend ? 620 : 760,
      look: comes < 1 ? 'walk' : 'stand',
      step: t * 7,
      flip: true,
    }) +
    (friend
      ? under(-230, ground + 4, 90) + friend.drawing + shine(friend.near.x, friend.near.y, 220, '#FFF4C0', 0.7 * touch)
      : '') +
    many(46, 5, ({ between, next }, i) => {
      const own = (next() + time) % 1;
      return place(
        fill('M0 -15L4 -4L15 0L4 4L0 15L-4 4L-15 0L-4 -4Z', ['#FFF0A8', '#FFB8E0', '#B8E0FF'][i % 3]!, {
          opacity: Math.sin(own * 3.14),
        }),
        { x: x + between(-420, 420), y: 420 - 700 * own, scale: between(0.6, 1.5) },
      );
    });
  return (
    seen(
      place(scene, { scale: mix(1, fit, 0.7), y: 40 * (1 - fit) }),
      mix(1, 1.14, t),
      mix(0, hasFriend ? -20 : 20, t),
      20,
    ) + edges(0.45)
  );
}

const FOLK = `${ANYBODY} ${WORN} ${KIN} vs versus hero heroine young elf witch wizard mage knight warrior viking`;
const DRAGON = /\b(?:dragons?|wyvern)\b/;

export const wonders = {
  dragonslayer: {
    tells: [
      DRAGON,
      /\b(?:fight\w*|battl\w*|slay\w*|kill\w*|attack\w*|vs\.?|versus|against|fac(?:e|es|ing)|defeat\w*|shield)\b/,
      /\b(?:knight|hero|heroine|warrior|girl|boy|prince|princess|man|woman|viking|he|she|me|i|oc|samurai)\b/,
    ],
    unless:
      /\b(?:two dragons|dragons fight|rid(?:e|es|ing)|army|goose|geese|egg|wizard|mage|ninja|signs?|village|cat|robot|ship|cake|sleep\w*|gold|ice|his dragon|her dragon|my dragon|wolf)\b/,
    shows: `${FOLK} dragon wyvern castle front fight battle slay kill attack face defeat shield bridge gorge sword fire flame breathe breath spit block hide behind armour armor strike hit mountain ruin epic big huge giant win brave sunset red green black roar cape cloak samurai princess save`,
    draw: slays,
  },
  dragontouch: {
    tells: [
      DRAGON,
      /\b(?:touch\w*|pets?|pat(?:s|ting)?|strok\w*|hand|meets?|meeting|befriend\w*|friends?|nose|trust\w*|tam(?:e|es|ing))\b/,
      /\b(?:girl|boy|child|kid|man|woman|he|she|princess|prince|knight|viking|me|i|elf|hero|heroine)\b/,
    ],
    unless:
      /\b(?:goose|rid(?:e|es|ing)|fl(?:y|ies|ying)|fight\w*|attack\w*|egg|castle|gold|fire|sleep\w*|asleep|salesman|sells?|kettle|witch|old lady|cake|neck|signs?)\b/,
    shows: `${FOLK} dragon wyvern touch pet pat stroke hand meet befriend friend nose snout trust tame reach put lay first time forest wood black big huge wild gentle gently scared afraid close eye slow become baby viking look each other`,
    draw: befriends,
  },
  eggkeeper: {
    tells: [
      /\beggs?\b/,
      /\b(?:dragon|magic\w*|hatch\w*)\b/,
      /\b(?:girl|boy|child|kid|man|woman|he|she|princess|prince|her|his|my|me|witch|elf|i)\b/,
    ],
    unless:
      /\b(?:chick\w*|hen|easter|pan|breakfast|steals?|thief|snake|spider|frie[sd]|cook\w*|eats?|penguin|dinosaur|three|dozens|volcano|nest)\b/,
    shows: `${FOLK} egg dragon hatch crack break open hold arm lap hand baby little tiny cute come pop out look smile laugh magic magical find forest cave glow shell blue red purple golden first time move shake warm`,
    draw: eggkeeper,
  },
  broomride: {
    tells: [
      /\b(?:witch\w*|wizard|girl|boy|she|he)\b/,
      /\bbroom\w*\b|\bwitch\w*\b[^.,]{0,20}\bfl(?:y|ies|ying|ys)\b/,
      /\b(?:fl(?:y|ies|ying|ys)|rid(?:e|es|ing)|moon|sky|over|through|on (?:a|her|his|the))\b/,
    ],
    unless:
      /\b(?:sweep\w*|falls?|crash\w*|fight\w*|match|race|quidditch|two|three|learn\w*|dog|owl|dragon|rain|storm)\b/,
    shows: `${FOLK} witch broom broomstick fly ride moon full night star sky over through past town village city roof cat kitten black halloween laugh cackle flight young wobble chimney lose cloud hat magic magical sunset house forest with`,
    draw: broomride,
  },
  mermaid: {
    tells: [/\b(?:mermaids?|merman|siren)\b/],
    unless:
      /\b(?:sailor|prince|boat|shark|fight\w*|two|kiss\w*|aquarium|tank|bath\w*|pirate|legs|city|castle|cave|hair dryer|fisherman|net|friends|dolphins?)\b/,
    shows: `${FOLK} mermaid merman siren underwater under surface up sunken ship wreck coral reef fish glow deep jump leap sit rock sing song comb out of water sea ocean wave moon moonlight night star sunset tail fin green blue purple red swim splash dive long beautiful look beach stone cliff`,
    draw: fading(mermaid),
  },
  spellduel: {
    tells: [
      /\b(?:wizards?|witch(?:es)?|mages?|sorcer\w+|magicians?)\b/,
      /\b(?:fight\w*|duel\w*|battl\w*|vs\.?|versus|against)\b/,
    ],
    unless:
      /\b(?:dragon|knight|army|robot|cats?|ninja|swords?|monster|zombies|food|cake|demon|chess|goblins?|snake|wolf)\b/,
    shows: `${FOLK} witches sorcerer sorceress magician fight duel battle against magic spell beam light lightning energy wand staff two other each another evil dark good young old castle hall hit shoot cast explode explosion win epic red blue green purple red-haired`,
    draw: spellduel,
  },
  levelup: {
    tells: [
      /\b(?:levels? up|level \d+|status (?:window|screen|panel)|system (?:window|message|screen|panel|notification)|(?:blue|floating|holographic|game) (?:window|screen|panel|interface)|new (?:quest|skill)|isekai|litrpg)\b/,
    ],
    unless: /\b(?:two|dragon|monster|fight\w*|car|computer|office|phone|tv|cat|dog|arcade|console)\b/,
    shows: `${FOLK} player gamer character level up status system window screen panel message notification interface blue float floating holographic hologram game appear pop front new quest skill isekai litrpg dungeon cave forest see read get surprised say text air hunter system`,
    draw: levelup,
  },
  suckedin: {
    tells: [
      /\b(?:chest|box|trunk|book|crate)\b/,
      /\b(?:portal|suck\w*|pull\w* (?:him|her|me|them|in)|swallow\w*|vortex)\b/,
      /\b(?:open\w*|suck\w*|pull\w*|jumps? in|falls? in|swallow\w*)\b/,
    ],
    unless: /\b(?:book|dog|cat|two|suitcase|car|train|robot|vacuum|dragon|snake)\b/,
    shows: `${FOLK} player miner minecraft steve blocky chest box trunk crate treasure open look portal vortex inside suck pull swallow get in into purple glow light cave dungeon mine temple forest find old disappear there`,
    draw: suckedin,
  },
  batform: {
    tells: [
      /\b(?:vampires?|dracula|count)\b/,
      /\bbats?\b/,
      /\b(?:turn\w*|transform\w*|becom\w*|chang\w*|fl(?:y|ies|ying)|into)\b/,
    ],
    unless: /\b(?:two|girl and|kiss\w*|bites?|fight\w*|dentist|baseball|garlic|coffin|dog|cat)\b/,
    shows: `${FOLK} vampire dracula count bat turn transform become change into fly away off swarm cloud night moon full castle roof balcony tower cape cloak black red smoke halloween hundred many`,
    draw: batform,
  },
  archer: {
    tells: [
      /\b(?:archer|bow|arrow|elf|hunter|ranger)\b/,
      /\b(?:shoot\w*|shot|fires?|firing|releas\w*|lets? (?:go|fly)|draws?|aim\w*|loos\w*|target)\b/,
      /\b(?:arrows?|bow|target|bullseye)\b/,
    ],
    unless:
      /\b(?:violin|army|dragon|horse|cupid|heart|deer|apple|two|gun|rain bow|rainbow|orcs?|wolf|castle|monster|tied|hair)\b/,
    shows: `${FOLK} archer hunter ranger bow arrow shoot fire release let go fly draw aim loose target bullseye hit middle centre center forest wood tree breath slow string magic glow light flame burn green hood cloak perfect`,
    draw: archer,
  },
  unicorn: {
    tells: [/\bunicorns?\b/],
    unless:
      /\b(?:fl(?:y|ies|ying)|wings|two|fight\w*|city|beach|cloud|poop|dragon|rid(?:e|es|ing)|office|sea|herd|robot|jump\w*|gallop\w*|runs?|drinks?|sleep\w*|baby)\b/,
    shows: `${FOLK} unicorn horn mane white silver golden pink forest wood tree glade clearing meadow lake mist fog night moon star magic magical glow sparkle light step walk come out stand look touch stroke pet meet see find hand nose appear enchanted beautiful fairy tale lost`,
    players: () => ({
      unicorn: {
        told: 'a white unicorn',
        size: 0.8,
        looks: { walk: { gait: 'walk', count: 8 }, stand: { gait: 'stand' } },
      },
    }),
    draw: unicorn,
  },
} satisfies Record<string, Tableau>;
