/*
 * Draws eight animated scenes, from marching armies to the moon tucking in a sleeper, as SVG
 * markup, one frame per call. Each scene searches the told text for words that set its colours,
 * cast and props, turns time into progress with done and mix, and joins its layers from back to
 * front. Several keep a second clock, t, which stands still or runs there and back when the stage
 * loops, so that the end can meet the beginning. People are built by roleIn with actor or
 * performed, while soldiers, cogs, clouds and ships come from small local drawers called many
 * times over. The closing table ties each function to its words.
 */
import { shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { actor, type Beat, type Face, flame, performed, under } from './actor';
import { clash } from './blades';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { flakes } from './rain';
import { ANYBODY, KIN, WORN } from './words';

/** Armies on their way, ships in the sky, and small wonders on a workbench and among flowers. */

const isShe = (told: string) => /\b(?:she|her|girl|woman|princess|lady|witch|queen|teacher|inventor lady)\b/.test(told);

/**
 * The colours of one kind of soldier. Some of them are used on more than one part, so a change
 * here can show in several places.
 */
interface Troop {
  /**
   * The legs use it too, in two darker shades, so that they stand apart from each other and from
   * the body.
   */
  coat: string;
  skin: string;
  /**
   * Also the boss in the middle of the shield.
   */
  helm: string;
  /**
   * Also the plume on the helmet, and the cloth of the banner in legions.
   */
  shield: string;
  /**
   * Widens the body and the legs by 1.24 and leaves the height alone.
   */
  isWide?: boolean;
}
/**
 * Order decides, because legions takes the first match: dark elves come out as elves, since that
 * line stands before the dark one. The closing /./ is the fallback and must stay last, because it
 * is found by its position and not by its pattern.
 */
const TROOPS: readonly (readonly [RegExp, Troop])[] = [
  [/\bromans?\b|\blegion\w*/, { coat: '#B83240', skin: '#E0B08A', helm: '#D8A84A', shield: '#C8343E' }],
  [/\borcs?\b|\bgoblins?\b/, { coat: '#5A4438', skin: '#6EA04E', helm: '#5A6070', shield: '#6A4A34' }],
  [/\bdwar(?:f|ves|fs)\b/, { coat: '#7A4A34', skin: '#E0B08A', helm: '#8A94A8', shield: '#C88A3A', isWide: true }],
  [/\belves\b|\belven\b/, { coat: '#3E8A5A', skin: '#F0CCA8', helm: '#D8E0EC', shield: '#5AA87A' }],
  [/\bskeletons?\b|\bundead\b/, { coat: '#3A3448', skin: '#ECE8DA', helm: '#5A6070', shield: '#4A4458' }],
  [/\bdark|\bblack|\bevil/, { coat: '#2E2A40', skin: '#8A7A8A', helm: '#3E3A52', shield: '#7A2434' }],
  [/./, { coat: '#5A6A94', skin: '#E0B08A', helm: '#B0BACC', shield: '#3A6AB0' }],
];
/**
 * Returns the matching troops in the order of the table, not of the sentence. The index test keeps
 * the fallback out, so the result is empty when no kind is named and the caller has to supply one.
 */
const troopsIn = (told: string) =>
  TROOPS.filter(([word], i) => i < TROOPS.length - 1 && word.test(told)).map(([, troop]) => troop);

/** One of many: 300 high, on 0, 0, to the right. */
const soldier = ({ coat, skin, helm, shield, isWide }: Troop, step: number, charges = 0) => {
  // step counts whole strides, so 0.25 is a widest point: with no charge a is 22, and the feet
  // stand at -22 - 26.4 = -48.4 and 12 + 26.4 = 38.4. At a full charge the swing grows to 38.
  const a = (22 + 16 * charges) * Math.sin(step * 6.283);
  const wide = isWide ? 1.24 : 1;
  return (
    line(`M-14 -120L${-14 - a} -56L${-22 - a * 1.2} 0`, shade(coat, 0.4), 28 * wide) +
    line(`M14 -120L${14 + a} -56L${12 + a * 1.2} 0`, shade(coat, 0.3), 28 * wide) +
    line(
      `M${60 + 20 * charges} ${-170 - 40 * charges}L${mix(66, 190, charges)} ${mix(-360, -230, charges)}`,
      '#8A5E40',
      9,
    ) +
    place(fill('M-10 0L0 -44L10 0Z', '#DCE4F0'), {
      x: mix(66, 190, charges),
      y: mix(-356, -228, charges),
      turn: 70 * charges,
    }) +
    fill(`M${-50 * wide} -110Q${-56 * wide} -226 0 -232Q${56 * wide} -226 ${50 * wide} -110Z`, coat) +
    line(`M40 -206L${70 + 14 * charges} ${-170 - 40 * charges}`, shade(coat, 0.14), 24) +
    disc(4, -266, 44, skin, 42) +
    fill('M-46 -262Q-50 -326 4 -328Q56 -326 52 -262L30 -282H-24Z', helm) +
    fill('M-6 -326Q0 -372 -50 -360Q-70 -340 -60 -310Q-40 -340 -6 -326Z', shield) +
    disc(18, -262, 5, '#1E1626') +
    fill('M-44 -200Q-8 -216 28 -200Q34 -110 -8 -84Q-50 -110 -44 -200Z', shield) +
    disc(-8, -150, 13, helm)
  );
};

/** The ground knows them by their step. */
function legions(time: number, stage: Stage) {
  const { told } = stage;
  const troop = troopsIn(told)[0] ?? TROOPS.at(-1)![1];
  const isCold = /\bsnow\w*|\bwinter|\bice/.test(told);
  const isMisty = /\b(?:mist\w*|fog\w*|forest|woods)\b/.test(told);
  const hasTower = /\b(?:tower|castle|fortress)\b/.test(told);
  const isDark = /\b(?:dark|night|black|evil)\b/.test(told);
  const row = (y: number, size: number, count: number, rounds: number) =>
    times(count, i => {
      const step = 1900 / count;
      // The row is a belt 1900 long, and a soldier moves on by rounds slots between time 0 and 1,
      // so with a whole number the places at the end are those of the start. With 10 soldiers a
      // slot is 190: at time 0.5 and 2 rounds soldier 9 reaches (9 + 1) * 190 = 1900 and wraps to
      // 0, the left edge. The second remainder keeps the result from being negative should rounds
      // be.
      const at = ((((i + time * rounds) * step) % 1900) + 1900) % 1900;
      // The bob repeats the soldier's own step, including the 0.06 by which every other man is
      // ahead, so the body is highest when the legs are widest apart. Every sixth man, starting
      // with the third, carries a banner, which is drawn in the soldier's units and scales with
      // him.
      return place(
        soldier(troop, time * 6 + (i % 2) * 0.06) +
          (i % 6 === 2
            ? line('M-30 -200V-560', '#6A4A38', 10) +
              fill(
                `M-30 -556q60 ${-16 + 12 * sway(time, 4)} 120 0v90q-60 ${16 - 12 * sway(time, 4)} -120 0Z`,
                troop.shield,
              )
            : ''),
        { x: at - 950, y: y - size * 9 * Math.abs(Math.sin((time * 6 + (i % 2) * 0.06) * 6.283)), scale: size },
      );
    });
  // Rows go from the far one, at 250 and size 0.2, to the near one, at 432 and size 0.84, each
  // covering those before. The mist lies between the third and the fourth row, so it veils the
  // distance and leaves the front men clear.
  const scene =
    sky(
      isDark
        ? ['#1A1A30', '#4A4460', '#9A7A7A']
        : isMisty
          ? ['#7A8E98', '#A8B8B8', '#D8DCCC']
          : ['#5A7AA8', '#B8C4CC', '#F4E0C4'],
      -450,
      240,
    ) +
    shine(0, 60, 620, '#FFF0D0', 0.6) +
    (/\bforest|\bwoods/.test(told)
      ? times(14, i => rect(-980 + i * 148, -900, 40 + (i % 3) * 18, 1150, i % 2 ? '#5E7068' : '#6E8078'))
      : times(8, i =>
          fill(
            `M${-1240 + i * 330} 250L${-1050 + i * 330} ${-40 - ((i * 91) % 150)}L${-840 + i * 330} 250Z`,
            isCold ? '#B8C4D8' : '#7A8494',
          ),
        )) +
    (hasTower
      ? place(
          fill(
            'M-90 0L-70 -430L-110 -470L-70 -520L-90 -600L-40 -560L0 -660L40 -560L90 -600L70 -520L110 -470L70 -430L90 0Z',
            '#1E1A2E',
          ) +
            disc(0, -500, 24, '#FF5A3A') +
            shine(0, -500, 170, '#FF5A3A', 0.8),
          { x: 330, y: 250, scale: 0.72 + 0.06 * time },
        )
      : '') +
    fill('M-1300 236Q0 206 1300 236V1300H-1300Z', isCold ? '#DCE4F0' : isMisty ? '#6E7E6E' : '#8A8468') +
    row(250, 0.2, 34, 2) +
    row(282, 0.3, 24, 2) +
    row(330, 0.46, 17, 2) +
    (isMisty
      ? times(5, i => disc(-800 + i * 420 + 60 * sway(time, 1, i / 5), 300, 380, '#E4E8E0', 60, { opacity: 0.5 }))
      : '') +
    row(432, 0.84, 10, 2) +
    (isCold ? flakes(time, 100) : times(9, i => disc(-900 + i * 230, 440, 170, '#D8C8A8', 30, { opacity: 0.25 })));
  // The same six strides as the soldiers, as an absolute value, so the ground jolts twice per
  // stride, twelve times in all. If the 6 changes in row, it has to change here.
  const shake = 3 * Math.abs(Math.sin(time * 6 * 6.283));
  return (
    place(seen(scene, stage.isLoop ? 1.02 : mix(1, 1.1, stage.isLoop ? 0 : time), 0, 10), { y: shake }) + edges(0.5)
  );
}

/** Brass, silk and steam. */
function airships(time: number, stage: Stage) {
  const { told } = stage;
  const isCity = /\b(?:city|town|london|victorian|roofs?)\b/.test(told);
  // A loop holds the ship at the end of its climb, since done(t, 0, 0.8) is complete at 0.8, and
  // leaves the movement to what runs on raw time, such as the propellers, the steam and the
  // clouds.
  const t = stage.isLoop ? 0.8 : time;
  const isNight = /\bnight|\bmoon/.test(told);
  // Shrinks the ship on stages narrower than 640 and never enlarges it: a width of 320 gives 0.5.
  const fit = Math.min(1, stage.wide / 640);
  // The spin is suggested by squeezing the blades sideways with the absolute cosine. The factor
  // stays between 0.3 and 1, so the blades never thin out to a line.
  const prop = (x: number, y: number) =>
    disc(x, y, 17, '#8A5E2E') +
    `<g transform="translate(${x} ${y}) scale(${(0.3 + 0.7 * Math.abs(Math.cos(time * 90))).toFixed(2)} 1)">${fill('M-9 0Q-17 -90 0 -110Q17 -90 9 0Q17 90 0 110Q-17 90 -9 0Z', '#E0B860')}</g>`;
  const ship =
    line('M-260 60L-200 190M-90 84L-90 190M90 84L90 190M260 60L200 190', '#6A4A34', 7) +
    fill('M-480 -20L-600 -130H-520L-420 -70ZM-480 20L-600 130H-520L-420 70ZM-470 -10H-620V10H-470Z', '#A84A3A') +
    fill('M-500 0Q-420 -170 0 -180Q430 -170 520 0Q430 130 0 140Q-420 130 -500 0Z', '#C88A3E') +
    fill('M-500 0Q0 70 520 0Q430 130 0 140Q-420 130 -500 0Z', '#94602A') +
    times(7, i =>
      line(
        `M${-330 + i * 110} ${-166 + Math.abs(i - 3) ** 2 * 5}Q${-300 + i * 100} 0 ${-330 + i * 110} ${128 - Math.abs(i - 3) ** 2 * 4}`,
        '#E8B860',
        8,
      ),
    ) +
    line('M-500 0Q0 60 520 0', '#E8B860', 10) +
    fill('M-230 190H240L200 290Q0 320 -190 290Z', '#7A4E34') +
    rect(-240, 180, 490, 20, '#E8B860', 6) +
    times(6, i => disc(-160 + i * 66, 236, 20, '#FFE08A', undefined, { stroke: '#E8B860', strokeWidth: 6 })) +
    prop(-300, 226) +
    line('M-300 226L-200 230', '#8A5E2E', 12) +
    prop(310, 226) +
    line('M310 226L210 230', '#8A5E2E', 12) +
    times(4, i => {
      const own = (time * 3 + i / 4) % 1;
      return disc(-230 - 200 * own, 150 - 120 * own, 17 + 44 * own, '#FFFFFF', undefined, { opacity: 0.6 * (1 - own) });
    });
  const bank = (y: number, tone: string, size: number, rounds: number) =>
    times(12, i => {
      // Twelve clouds, 260 apart, fill a belt of 3120, so one leaves on the left as another enters
      // on the right. They move by 2 * rounds slots, an even number, because every other cloud
      // sits 26 lower and an odd shift would swap their heights at the seam. With 1 round the
      // first cloud is at -260 at time 0.5, which the added 3120 turns into 2860 before the belt
      // is centred.
      const x = ((((i - time * rounds * 2) * 260) % 3120) + 3120) % 3120;
      return times(4, k =>
        disc(x - 1560 + k * 90 * size, y + (i % 2) * 26 - (k % 2) * 34 * size, 110 * size, tone, 70 * size),
      );
    });
  // The ship is painted after the city or the two far banks of cloud. Away from a city one more
  // bank goes in front of it, so the ship, starting at 420, rises out of the cloud. Over a city
  // there is no such bank and it starts at 330.
  const scene =
    sky(isNight ? ['#14183A', '#3E3E74', '#A87A8A'] : ['#5A7AB0', '#E8B090', '#FFE0A8'], -450, 300) +
    (isNight ? starlight(100, 60, { time }) : '') +
    disc(330, -170, 110, '#FFF4D0') +
    shine(330, -170, 560, '#FFEBB0', 0.85) +
    (isCity
      ? times(15, i => {
          const [x, high] = [-980 + i * 140, 130 + ((i * 83) % 150)];
          return (
            rect(x, 470 - high, 118, 600, ['#5A4458', '#6A5064'][i % 2]!) +
            fill(`M${x - 12} ${474 - high}L${x + 59} ${410 - high}L${x + 130} ${474 - high}Z`, '#3E2E44') +
            rect(x + 84, 400 - high, 20, 60, '#3E2E44') +
            [24, 66].map(a => rect(x + a, 500 - high, 20, 28, '#FFD27A', 2)).join('')
          );
        }) +
        place(
          rect(-50, -520, 100, 700, '#4A3850') +
            fill('M-64 -516L0 -640L64 -516Z', '#2E2238') +
            disc(0, -440, 37, '#FFF0C8') +
            line('M0 -440V-466M0 -440L16 -430', '#2E2238', 6),
          { x: -330, y: 470 },
        )
      : bank(230, isNight ? '#6A6490' : '#F8CDB8', 0.8, 1) + bank(330, isNight ? '#7A74A0' : '#FFE0CC', 1.1, 1)) +
    place(ship, {
      x: mix(-60, 40, t) * fit,
      y: mix(isCity ? 330 : 420, -60, done(t, 0, 0.8)) + 9 * sway(time, 1),
      scale: 0.92 * fit,
      turn: -4 + 2 * sway(time, 1, 0.2),
    }) +
    (isCity ? '' : bank(470, isNight ? '#8A84B0' : '#FFF4E8', 1.4, 2));
  return seen(scene, stage.isLoop ? 1.02 : mix(1.04, 1, t)) + edges(0.4);
}

/** The drawing had said what would happen, on its back. */
function lever(time: number, stage: Stage) {
  const { told } = stage;
  // A loop holds the sequence at 0.8, with the lever down and the machine running in full. The
  // needles, lamps, steam and sparks still move, because they read time directly.
  const t = stage.isLoop ? 0.8 : time;
  const role = roleIn(/\b(?:professor|scientist|inventor)\b/.test(told) ? `${told}` : told, {
    isHer: isShe(told),
    hair: '#F0F0F4',
    hairdo: isShe(told) ? 'bun' : 'spiky',
    coat: '#F0F2F6',
    isLong: true,
    beard: /\bmoustache|\bbeard/.test(told) ? '#F0F0F4' : undefined,
  });
  const burns = /\b(?:moustache|beard|hair)\b[^.]{0,30}\bfire\b|\bfire\b/.test(told) ? done(t, 0.72, 0.8) : 0;
  const explodes = /\bexplo\w*|\bblows? up/.test(told) ? done(t, 0.76, 0.86) : 0;
  const [pulls, runs] = [done(t, 0.14, 0.32), done(t, 0.34, 0.5)];
  // An angle in degrees. Multiplying by runs as well as by the time since 0.34 lets the wheels
  // gather speed instead of starting at full pace: at t = 0.5 it is 900 * 0.16 = 144, and from
  // there it grows by 900 per unit of t.
  const spin = 900 * runs * Math.max(0, t - 0.34);
  // Dividing by the radius gives the rims the same speed, so small wheels turn faster: one of 100
  // turns by 1.2 times spin, one of 84 by about 1.43. way is opposite for wheels that sit next to
  // each other, as it must be for wheels that mesh.
  const cog = (x: number, y: number, r: number, way: number, tone: string) =>
    place(
      times(12, i => place(rect(-r * 0.1, -r * 1.16, r * 0.2, r * 0.3, tone, 3), { turn: i * 30 })) +
        disc(0, 0, r, tone) +
        disc(0, 0, r * 0.72, shade(tone, 0.25)) +
        times(4, i => place(rect(-r * 0.07, -r * 0.8, r * 0.14, r * 1.6, tone), { turn: i * 45 })) +
        disc(0, 0, r * 0.2, shade(tone, 0.4)),
      { x, y, turn: way * spin * (120 / r) },
    );
  const handle = mix(-44, 46, pulls);
  // While the lever moves, both hands travel down with it, a few units apart. Once pulls reaches 1
  // the arms are thrown up, with another spread if there is fire. That choice is a hard switch;
  // only the first pose is blended here.
  const arms: Beat['arms'] =
    pulls < 1
      ? [
          [mix(120, 60, pulls), mix(140, 70, pulls)],
          [mix(130, 70, pulls), mix(140, 72, pulls)],
        ]
      : burns > 0.3
        ? [
            [110, 170],
            [-110, -170],
          ]
        : [
            [140, 165],
            [-140, -165],
          ];
  const face: Face = burns > 0.3 || explodes > 0.3 ? 'fear' : runs > 0.4 ? 'cheer' : 'angry';
  // The pose for this moment is already worked out above, so both beats are the same and sampling
  // them at 0.5 finds nothing to blend. Give them different poses and the figure would stay at one
  // fixed point between the two. The result also tells where the head is, which the flames need.
  const one = performed(
    role,
    [
      { at: 0, x: -400 * Math.min(1, stage.wide / 700), y: 410, arms, face, gaze: 0.9 },
      { at: 1, x: -400 * Math.min(1, stage.wide / 700), y: 410, arms, face, gaze: 0.9 },
    ],
    0.5,
    { scale: 1.16, wind: 0.1 * runs, wave: time * 5 },
  );
  // The lamps come on from left to right: lamp i waits until runs passes i / 6, so the last needs
  // about 0.67, and then they blink, each with its own offset. The needles swing from -100 to 70
  // degrees and tremble in proportion to runs, so they rest while the machine does.
  const machine =
    rect(-60, -230, 720, 650, '#6A5A4A', 24) +
    rect(-30, -200, 660, 590, '#4A3E36', 16) +
    cog(110, -60, 100, 1, '#D8A04A') +
    cog(290, -10, 84, -1, '#C8743A') +
    cog(430, -110, 74, 1, '#E8C06A') +
    cog(500, 60, 100, -1, '#B8843A') +
    cog(170, 160, 84, -1, '#E8C06A') +
    times(
      3,
      i =>
        disc(300 + i * 90, 220, 37, '#F4F0E4') +
        place(line('M0 0V-30', '#D8343E', 6), {
          x: 300 + i * 90,
          y: 220,
          turn: mix(-100, 70, runs) + 24 * sway(time, 9, i / 3) * runs,
        }) +
        disc(300 + i * 90, 220, 37, 'none', undefined, { stroke: '#D8A04A', strokeWidth: 8 }),
    ) +
    times(5, i =>
      disc(
        100 + i * 110,
        330,
        24,
        runs > i / 6 && sway(time, 6, i / 5) > -0.3
          ? ['#FF5A4A', '#FFD24A', '#6AF08A', '#6AC8FF', '#FF8AD0'][i]!
          : '#3A302A',
      ),
    ) +
    [90, 470]
      .map(
        (x, i) =>
          rect(x, -390, 64, 180, '#8A5E3A', 6) +
          rect(x - 10, -400, 84, 24, '#D8A04A', 5) +
          times(5, k => {
            const own = (time * 3 + k / 5 + i * 0.1) % 1;
            return disc(x + 32 + 40 * Math.sin(own * 5 + k), -420 - 300 * own, 26 + 74 * own, '#F4F0F4', undefined, {
              opacity: 0.75 * runs * (1 - own),
            });
          }),
      )
      .join('');
  // Still until runs passes 0.2. It is added to the machine and again to the whole picture, so the
  // machine shakes more than the room around it.
  const shake = runs > 0.2 ? 5 * sway(time, 41) * runs : 0;
  const fit = Math.min(1, stage.wide / 700);
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3A2E44') +
    times(9, i => rect(-1300 + i * 300, -1300, 12, 2600, '#2E2438')) +
    times(
      5,
      i =>
        line(`M${-700 + i * 90} -900V-330`, '#5A4A5A', 5) +
        disc(-700 + i * 90, -310, 20, '#FFE08A') +
        shine(-700 + i * 90, -310, 190, '#FFC86A', 0.4),
    ) +
    rect(-1300, 390, 2600, 1000, '#5A4440') +
    place(machine, { x: (10 + shake) * fit, y: 10, scale: mix(fit, 1, 0.2) }) +
    place(line('M0 0V-170', '#8A94A4', 17) + disc(0, -176, 26, '#E0343E'), { x: -120 * fit, y: 230, turn: handle }) +
    rect(-160 * fit, 220, 80, 180, '#4A3E36', 8) +
    under(-400 * fit, 414, 110) +
    one.drawing +
    (burns > 0
      ? place(flame(time), { x: one.head.x, y: one.head.y + 34, scale: 0.5 * burns }) +
        place(flame(time, 0.4), { x: one.head.x - 20, y: one.head.y + 40, scale: 0.4 * burns })
      : '') +
    (runs > 0.3
      ? many(34, 4 + Math.floor(time * 12), ({ between }) =>
          line(
            `M${between(60, 600) * fit} ${between(-200, 260)}l${between(-40, 40)} ${between(-40, 40)}`,
            '#FFE27A',
            5,
          ),
        )
      : '') +
    (explodes > 0 ? shine(300 * fit, 60, 900 * explodes, '#FFF0B0', 1) : '');
  // White covers the frame once explodes passes 0.5 and clears between 0.84 and 0.96, so the
  // picture is back before the end. The veil and the edges are added outside the shaking scene and
  // stay still.
  return (
    place(seen(scene, mix(1, 1.06, t)), { x: shake, y: shake * 0.6 }) +
    dark(explodes > 0.5 ? 1 - done(t, 0.84, 0.96) : 0, '#FFFFFF') +
    edges(0.5)
  );
}

/** Forty-one feathers, and a key. */
function clockbird(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the story runs forwards and then backwards: time 0.25 gives 0.5, 0.5 gives 1, and
  // time 1 is back at 0. The bird flies home and folds itself up again without a jump.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Awake, then open, then away. The windows do not overlap, so each stage is complete before the
  // next begins and the bird cannot leave with folded wings.
  const [wakes, opens, flies] = [done(t, 0.1, 0.2), done(t, 0.3, 0.5), done(t, 0.58, 1)];
  const beat = flies > 0 ? sway(time, 9) : 0.2 * sway(time, 5) * opens;
  const gold = /\bsilver\b/.test(told) ? '#C8D4E4' : '#E0A84A';
  const dim = shade(gold, 0.3);
  // Seven feathers turn about one shoulder. Folded, they lie close together between -96 and -114
  // degrees; open, they fan out from -70 to 32, 17 degrees apart. Each is a twentieth smaller than
  // the one before, down to 0.7. The far wing is the same drawing, darker and turned by 12 more,
  // so it shows behind the near one.
  const wing = (isFar: boolean) =>
    place(
      times(7, i =>
        place(
          fill('M-12 0Q-20 -130 0 -250Q20 -130 12 0Z', isFar ? dim : i % 2 ? gold : shade(gold, 0.14)) +
            line('M0 -20V-220', dim, 3),
          { turn: mix(-96 - i * 3, -70 + i * 17, opens) + 34 * beat + (isFar ? 12 : 0), scale: 1 - i * 0.05 },
        ),
      ) +
        disc(0, 0, 26, dim) +
        disc(0, 0, 12, gold),
      { x: -14, y: -150 },
    );
  const gear = (x: number, y: number, r: number, way: number) =>
    place(
      times(8, i => place(rect(-3, -r - 6, 6, 10, '#7A4E24'), { turn: i * 45 })) +
        disc(0, 0, r, '#B87A34') +
        disc(0, 0, r * 0.5, '#5A3418'),
      { x, y, turn: way * time * 700 * wakes },
    );
  // The feet stand on 0, 0, so the scene can set the bird on the bench by its y alone. The head
  // hangs at 34 degrees and lifts to -6 as the eye lights up. The far wing is painted first and
  // the near one after the head, which puts the body between them.
  const bird =
    wing(true) +
    fill('M-90 -90L-230 -60L-210 -110L-240 -150L-80 -140Z', dim) +
    fill('M-100 -110Q-90 -200 10 -206Q90 -200 90 -120Q80 -40 0 -34Q-80 -40 -100 -110Z', gold) +
    fill('M20 -206Q90 -200 90 -120Q80 -40 20 -34Q60 -110 20 -206Z', dim) +
    disc(-6, -118, 44, '#5A3418') +
    gear(-20, -126, 20, 1) +
    gear(16, -104, 16, -1) +
    line('M-20 -36L-26 0M20 -36L26 0M-40 2H-10M12 2H42', '#8A5E2E', 9) +
    place(
      disc(0, 0, 54, gold, 50) +
        fill('M44 -10L110 4L44 18Z', '#F0D08A') +
        disc(16, -8, 17, '#2A1E26') +
        disc(16, -8, 11, wakes > 0.5 ? '#6AE8FF' : '#4A3A40') +
        shine(16, -8, 70, '#6AE8FF', 0.8 * wakes) +
        fill('M-30 -44L-40 -90L-8 -50Z', dim),
      { x: 74, y: -226, turn: mix(34, -6, wakes) + 5 * sway(time, 2) },
    ) +
    wing(false) +
    place(
      line('M0 0V-50', dim, 8) +
        disc(-16, -60, 15, 'none', undefined, { stroke: dim, strokeWidth: 8 }) +
        disc(16, -60, 15, 'none', undefined, { stroke: dim, strokeWidth: 8 }),
      { x: -60, y: -196, turn: time * 500 * wakes },
    );
  // The flight goes from the bench at 0, 302 to 460, -160, a point inside the window, which spans
  // 60 to 620 across and -400 to 160 down. The power of 1.4 holds the sideways movement back at
  // first, so the bird rises before it heads out. The clock hands make two whole turns, 12.566
  // being 4 pi, and end where they began.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A3440') +
    rect(60, -400, 560, 560, '#8AB8D8') +
    disc(460, -270, 70, '#FFF6D8') +
    shine(460, -270, 330, '#FFF2C0', 0.9) +
    times(5, i => disc(110 + i * 110, 140, 100, i % 2 ? '#6A9A7A' : '#7AAA84', 84)) +
    line('M60 -400H620V160H60ZM340 -400V160', '#6A4A3A', 26) +
    fill('M60 160L-330 900H420L620 160Z', '#FFF0C0', { opacity: 0.14 }) +
    times(5, i =>
      place(
        disc(0, 0, 50, '#F4ECD8') +
          disc(0, 0, 50, 'none', undefined, { stroke: '#B8843A', strokeWidth: 10 }) +
          line(`M0 0L${30 * Math.sin(time * 12.566 + i)} ${-30 * Math.cos(time * 12.566 + i)}M0 0V-20`, '#3A2A30', 6),
        { x: -640 + (i % 3) * 190, y: -270 + Math.floor(i / 3) * 170 },
      ),
    ) +
    rect(-1300, 300, 2600, 60, '#A8704A') +
    rect(-1300, 356, 2600, 900, '#7A4A34') +
    place(rect(-50, -24, 100, 24, '#B8C0CC', 4) + line('M30 -24L80 -90', '#8A5E3A', 11), { x: -430, y: 300 }) +
    times(5, i =>
      place(
        times(8, k => place(rect(-3, -26, 6, 10, '#B87A34'), { turn: k * 45 })) +
          disc(0, 0, 20, '#D8A04A') +
          disc(0, 0, 8, '#7A4E24'),
        { x: 240 + i * 70, y: 290 - (i % 2) * 4 },
      ),
    ) +
    shine(0, 130, 460, '#FFD890', 0.45) +
    disc(0, 302, 150 * (1 - flies), '#2A1820', 13, { opacity: 0.4 }) +
    place(bird, {
      x: mix(0, 460, flies ** 1.4),
      y: mix(302, -160, flies) - 40 * Math.sin(flies * 3.14),
      scale: mix(1.14, 0.66, flies),
      turn: -14 * Math.sin(flies * 3.14),
    });
  return seen(scene, mix(1.2, 1, flies), mix(0, 60, flies), mix(40, 0, flies)) + edges(0.5);
}

/** They are working, whatever it looks like. */
function fairies(time: number, stage: Stage) {
  const { told } = stage;
  const sneezes = /\bsneez\w*/.test(told);
  const night = /\b(?:night|moon|dark)\b/.test(told);
  // One look for each fairy. The wing and glow colours below are lists of four read with the same
  // index, so a fifth fairy needs an entry in all three.
  const LOOKS = [
    'girl with long pink hair in a green dress',
    'girl with a yellow bun in a pink dress',
    'boy with brown hair in a blue shirt',
    'girl with red braids in a purple dress',
  ];
  // Progress of the burst of glitter: 0 at time 0.52, when the sneezer's face turns to a shout,
  // and 1 at 0.88. Without a sneeze it is -1, and the glitter is drawn only strictly between 0 and
  // 1.
  const puff = sneezes ? Math.max(0, (time - 0.52) / 0.36) : -1;
  const fairy = (i: number) => {
    const a = time * 6.283 * (i % 2 ? 1 : -1) + i * 1.7;
    const still = sneezes && i === 0;
    const [x, y] = still
      ? [-250, -30]
      : [Math.cos(a) * (330 + 40 * (i % 2)), -90 + Math.sin(a) * 170 + 20 * sway(time, 3, i / 4)];
    const flap = Math.abs(Math.sin(time * 120 + i));
    const wings = [-1, 1]
      .map(side =>
        place(
          fill(
            'M0 0Q40 -170 130 -180Q190 -150 150 -70Q100 -10 0 0ZM0 6Q90 10 120 70Q110 120 60 110Q20 80 0 6Z',
            ['#BCF0FF', '#FFD0F0', '#D8FFD0', '#FFF0B0'][i]!,
            { opacity: 0.75 },
          ),
          { flip: side < 0, turn: side * (10 - 34 * flap) },
        ),
      )
      .join('');
    const t = time;
    // Calm, then the tickle, then the sneeze at 0.52, then relief. The nod below switches at the
    // same 0.3 and 0.52, and puff starts at 0.52, so these numbers belong together. The others
    // show one of two happy faces throughout.
    const face: Face = still
      ? t < 0.3
        ? 'calm'
        : t < 0.52
          ? 'squeeze'
          : t < 0.64
            ? 'shout'
            : 'glad'
      : i % 2
        ? 'cheer'
        : 'glad';
    // x follows the cosine of a, so it falls while sin(a) times the direction is positive, and
    // that is when the figure is mirrored. The sneezer does not travel and is not flipped. On
    // narrow stages only x shrinks; the size stays at 0.52.
    return place(
      shine(0, -110, 230, ['#8AE8FF', '#FF9AD8', '#A8F08A', '#FFE27A'][i]!, 0.55) +
        place(wings, { y: -100 }) +
        actor(roleIn(LOOKS[i]!), {
          isAloft: true,
          arms: [
            [70, 110 + 20 * sway(time, 3)],
            [-50, -90],
          ],
          legs: [
            [10, -30],
            [-6, -50],
          ],
          face,
          wind: 0.2,
          wave: time * 4,
          nod: still ? (t > 0.3 && t < 0.52 ? -16 : t < 0.6 && t > 0.52 ? 20 : 0) : 0,
        }).drawing,
      { x: x * Math.min(1, stage.wide / 560), y, scale: 0.52, flip: Math.sin(a) * (i % 2 ? 1 : -1) > 0 && !still },
    );
  };
  // Nine petals, 40 degrees apart, close the ring. The stem grows from 0, 0 up to -330, so size
  // scales the flower from its root and the root stays at 470.
  const flower = (x: number, size: number, tone: string, i: number) =>
    place(
      line(`M0 0Q${-20 + 9 * sway(time, 1, i / 3)} -170 ${9 * sway(time, 1, i / 3)} -330`, '#3E8A4E', 24) +
        fill('M-4 -120Q-120 -150 -150 -230Q-30 -220 -4 -120ZM4 -160Q110 -180 140 -260Q30 -260 4 -160Z', '#5EAE5E') +
        times(9, k =>
          place(fill('M0 0Q-60 -90 0 -180Q60 -90 0 0Z', k % 2 ? tone : shade(tone, 0.12)), {
            y: -340,
            turn: k * 40 + 3 * sway(time, 1),
          }),
        ) +
        disc(0, -340, 50, '#FFD24A') +
        disc(-10, -350, 17, '#FFF0A0'),
      { x, y: 470, scale: size },
    );
  // Fairies 1 and 3 are painted before the big middle flower, 0 and 2 after it, which gives the
  // dance its depth. The glitter spreads mostly to the right of the sneezer, and 130 * puff * puff
  // pulls it down faster and faster, as falling dust would go.
  const scene =
    sky(night ? ['#12204A', '#2E4E7A', '#5A8A8A'] : ['#8AD0C8', '#C8ECC8', '#FFF6D0'], -450, 400) +
    many(24, 5, ({ between }, i) =>
      disc(
        -900 + i * 80,
        between(-300, 330),
        between(70, 170),
        night ? '#1E3E5A' : i % 2 ? '#8AC890' : '#A4D89A',
        undefined,
        { opacity: 0.5 },
      ),
    ) +
    many(40, 6, ({ between, next }, i) =>
      shine(
        between(-800, 800),
        between(-430, 430) + 30 * sway(time, 1, next()),
        20,
        '#FFFBC0',
        0.6 + 0.4 * sway(time, 2, i / 7),
      ),
    ) +
    flower(-470, 0.7, '#F48AB0', 1) +
    flower(480, 0.8, '#B08AF0', 2) +
    [1, 3].map(fairy).join('') +
    flower(0, 1.2, '#FF7A6A', 0) +
    [0, 2].map(fairy).join('') +
    (puff > 0 && puff < 1
      ? many(80, 8, ({ between }, i) =>
          place(
            fill('M0 -16L4 -4L16 0L4 4L0 16L-4 4L-16 0L-4 -4Z', ['#FFE27A', '#FF9AD8', '#8AE8FF', '#FFFFFF'][i % 4]!, {
              opacity: 1 - puff,
            }),
            {
              x: (-190 + between(-0.2, 1) * 620 * puff) * Math.min(1, stage.wide / 560),
              y: -110 + between(-1, 1) * 330 * puff + 130 * puff * puff,
              scale: between(0.6, 1.8),
            },
          ),
        )
      : '') +
    times(19, i =>
      line(
        `M${-900 + i * 100} 480q${9 * sway(time, 1, i / 7)} -70 ${14 * sway(time, 1, i / 7)} ${-120 - (i % 3) * 30}`,
        night ? '#1E4A44' : '#4E9A4E',
        17,
      ),
    );
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.12, stage.isLoop ? 0 : time), 0, -10) + edges(0.35);
}

/** "There you are, Mr Green." */
function frogged(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const back =
    /\bfrog\b[^.]{0,40}\b(?:turns?|becom\w+|transforms?|changes?) (?:back )?into a (?:\w+ )?(?:prince|boy|man)/.test(
      told,
    );
  const isCat = /\bcat\b/.test(told);
  // True when a person ends up as the animal, which is the default. Only a frog or a cat that
  // becomes human turns the story round.
  const toAnimal = !back && !/\bcat\b[^.]{0,30}\binto a (?:boy|girl|man|woman)/.test(told);
  const inClass = /\b(?:teacher|class\w*|school)\b/.test(told);
  // The word before cat or frog is taken out along with it, so the green of a green frog does not
  // reach the person's looks.
  const role = roleIn(told.replace(/\b\w+ (?:cat|frog)\b/g, ''), {
    isHer: isShe(told) && !/\binto a (?:boy|prince|man)\b/.test(told),
    coat: '#7A5AB0',
    isLong: /\bprincess|\bprince|\bwizard/.test(told),
    hat: /\bprince(?:ss)?\b/.test(told) ? 'crown' : undefined,
  });
  // The swap at 0.5 lies between 0.44 and 0.56, where the glow is at full strength and covers it.
  // Move one of these numbers out of step and the change would be seen.
  const [glows, flips] = [done(t, 0.2, 0.44) * (1 - done(t, 0.56, 0.76)), t > 0.5];
  // Equality does the work of four cases. When a person becomes a frog, toAnimal is true: before
  // the middle false === true gives the person, afterwards true === true gives the frog. With
  // toAnimal false the same line starts with the animal and ends with the person.
  const isAnimal = flips === toAnimal;
  const ground = 400;
  const hop = isAnimal ? 60 * Math.abs(Math.sin(time * 19)) * (t > 0.7 || t < 0.2 ? 1 : 0) : 0;
  const blink = Math.abs(((time * 2) % 1) - 0.5) < 0.03 ? 0.1 : 1;
  const animal = isCat
    ? line(`M60 -14Q${150 + 14 * sway(time, 2)} -10 ${130 + 14 * sway(time, 2)} -100`, '#2E2A3A', 30) +
      fill('M-90 0Q-110 -110 -44 -170H44Q110 -110 90 0Z', '#2E2A3A') +
      fill('M-74 -220L-70 -310L-14 -258ZM74 -220L70 -310L14 -258Z', '#2E2A3A') +
      disc(0, -206, 84, '#2E2A3A', 70) +
      [-32, 32].map(x => disc(x, -212, 19, '#FFE27A', 20 * blink) + disc(x, -212, 6, '#14101C', 17 * blink)).join('') +
      fill('M-9 -186H9L0 -174Z', '#E88A9A')
    : fill('M-130 0Q-190 -50 -120 -90Q-90 -60 -70 -10ZM130 0Q190 -50 120 -90Q90 -60 70 -10Z', '#5E9A3E') +
      fill('M-110 -6Q-130 -130 0 -140Q130 -130 110 -6Q0 16 -110 -6Z', '#7AB84E') +
      disc(0, -50, 70, '#E4F0B0', 50) +
      fill('M-90 -130Q-90 -200 0 -200Q90 -200 90 -130Q60 -90 0 -88Q-60 -90 -90 -130Z', '#7AB84E') +
      [-52, 52]
        .map(
          x =>
            disc(x, -200, 34, '#7AB84E') +
            disc(x, -202, 25, '#FFFFFF', 25 * blink) +
            disc(x, -200, 12, '#1E2A1A', 15 * blink),
        )
        .join('') +
      line('M-60 -126Q0 -96 60 -126', '#3E6A2A', 7) +
      line('M-60 0q-30 10 -50 2M60 0q30 10 50 2', '#5E9A3E', 15) +
      (role.hat === 'crown' ? fill('M-40 -214L-50 -270L-22 -246L0 -284L22 -246L50 -270L40 -214Z', '#F4C64A') : '');
  // Only a person who has become an animal leaves clothes on the ground; an animal that is yet to
  // change has none.
  const clothes = isAnimal && toAnimal ? fill('M-190 0Q-200 -50 -90 -44Q0 -70 100 -40Q200 -44 190 0Z', role.coat) : '';
  const person = actor(role, {
    arms:
      glows > 0.3
        ? [
            [110, 150],
            [-110, -150],
          ]
        : [
            [24, 40],
            [-24, -40],
          ],
    face: glows > 0.3 ? 'fear' : flips ? 'cheer' : 'calm',
  }).drawing;
  const folk = [
    'boy with black hair in a red shirt',
    'girl with brown braids in a yellow shirt',
    'boy with red hair in a green shirt',
    'girl with black hair in a blue shirt',
  ]
    .map((one, i) =>
      place(
        actor(roleIn(one), {
          isBehind: true,
          arms:
            t > 0.52
              ? [
                  [140, 165],
                  [-140, -165],
                ]
              : [
                  [16, 8],
                  [-16, -8],
                ],
        }).drawing,
        { x: -500 + i * 333, y: 640 - (t > 0.52 ? 16 * Math.abs(sway(time, 5, i / 4)) : 0), scale: 0.94 },
      ),
    )
    .join('');
  const scene =
    (inClass
      ? rect(-1300, -1300, 2600, 2600, '#C8D8C0') +
        rect(-520, -340, 1040, 420, '#2E5A4A', 8) +
        line('M-520 -340H520V80H-520Z', '#A8744A', 22) +
        line('M-430 -240h240M-430 -180h330M-430 -120h180M200 -220l80 100l80 -100Z', '#E8F0E8', 7) +
        rect(-1300, 300, 2600, 1000, '#B88A64')
      : sky(['#6AB0C8', '#BCE4D0', '#FFF4D0'], -450, 260) +
        times(12, i => disc(-1000 + i * 180, 190, 130 + (i % 3) * 24, i % 2 ? '#7AB87A' : '#94C88A', 100)) +
        fill('M-1300 250Q0 210 1300 250V1300H-1300Z', '#86BC62') +
        disc(460, 400, 260, '#6AB8D0', 44)) +
    under(0, ground + 4, 120) +
    shine(0, 220, 620, '#B0FF8A', 0.9 * glows) +
    place(clothes, { y: ground + 8 }) +
    (isAnimal ? place(animal, { y: ground - hop, scale: 1.1 }) : place(person, { y: ground, scale: 1.24 })) +
    (glows > 0
      ? disc(0, ground - 190, 150 * glows, '#FFFFFF', undefined, { opacity: Math.min(1, glows * 1.2) }) +
        times(9, i =>
          disc(
            120 * Math.cos(i * 0.7 + time * 12),
            ground - 190 + 150 * Math.sin(i * 0.7 + time * 12),
            90 * glows,
            i % 2 ? '#D8FFC0' : '#FFFFFF',
            undefined,
            { opacity: 0.85 * Math.min(1, glows * 1.2) },
          ),
        )
      : '') +
    many(50, 6, ({ between }, i) => {
      // Runs from 0.46 to 0.86 and is clamped at both ends: t = 0.56 gives 0.25. The stars set off
      // just before the swap, inside the glow, and are not drawn at 0 or 1.
      const own = Math.max(0, Math.min(1, (t - 0.46) / 0.4));
      const a = between(0, 6.28);
      return own <= 0 || own >= 1
        ? ''
        : place(
            fill('M0 -16L4 -4L16 0L4 4L0 16L-4 4L-16 0L-4 -4Z', i % 2 ? '#FFE98A' : '#B0FF8A', { opacity: 1 - own }),
            { x: 560 * own * Math.cos(a), y: 210 + 420 * own * Math.sin(a), scale: between(0.7, 1.9) },
          );
    }) +
    (inClass ? folk : '');
  return seen(scene, mix(1, 1.14, t), 0, inClass ? 10 : mix(0, 60, t)) + edges(0.4);
}

/** Nine on each side, and one lantern. */
function cannonade(time: number, stage: Stage) {
  const { told } = stage;
  const fit = Math.min(1, stage.wide / 680);
  const isNight = /\bnight|\bmoon|\bdark/.test(told);
  const hasFoe = /\b(?:at|against|another|other|enemy|battle|two|ships|navy|fight\w*|hits?|sinks?)\b/.test(told);
  // The moments at which a gun goes off, with a longer pause after the fourth. Each shot takes 0.2
  // in all, so the last one, at 0.72, is over by 0.92 and nothing hangs in the air at the end.
  const shots = [0.16, 0.24, 0.32, 0.4, 0.56, 0.64, 0.72];
  // The strongest kick still going. A shot sets it to 1 and it fades within 0.08, the shortest
  // distance between two shots, so one kick ends as the next begins. The test on time keeps guns
  // that have not fired out of it.
  const recoil = Math.max(...shots.map(at => (time > at ? 1 - done(time, at, at + 0.08) : 0)));
  const sail = (x: number, y: number, w: number, h: number, tone: string) =>
    fill(
      `M${x - w / 2} ${y}H${x + w / 2}Q${x + w / 2 + 30 + 9 * sway(time, 2)} ${y + h / 2} ${x + w / 2 - 8} ${y + h}H${x - w / 2 + 8}Q${x - w / 2 + 30} ${y + h / 2} ${x - w / 2} ${y}Z`,
      tone,
    ) + line(`M${x - w / 2 - 12} ${y}H${x + w / 2 + 12}`, '#4A3226', 12);
  // Seven gun ports, 84 apart, each with a barrel ending at -200 + 84 * i. The shots in the scene
  // repeat that -200 and 84, so the guns cannot be moved here alone.
  const vessel = (tone: string, cloth: string, isPirate: boolean) =>
    [-190, 20, 210].map((x, i) => rect(x - 9, -470 + (i === 1 ? -40 : 0), 18, 480, '#5A3C2C')).join('') +
    sail(-190, -420, 180, 120, cloth) +
    sail(-190, -280, 230, 170, cloth) +
    sail(20, -460, 190, 130, cloth) +
    sail(20, -310, 250, 200, isPirate ? '#2A2638' : cloth) +
    sail(210, -400, 160, 110, cloth) +
    sail(210, -270, 200, 160, cloth) +
    (isPirate
      ? disc(40, -216, 34, '#F4F0E4', 32) +
        rect(24, -196, 32, 24, '#F4F0E4', 5) +
        disc(28, -216, 9, '#2A2638') +
        disc(52, -216, 9, '#2A2638')
      : '') +
    fill('M-400 -110H-250V-20H330L440 -80Q400 90 290 140H-290Q-400 80 -400 -110Z', tone) +
    fill('M-380 20Q0 60 400 10Q370 100 290 140H-290Q-360 100 -380 20Z', shade(tone, 0.25)) +
    line('M-250 -20H330L440 -80M-390 10Q0 50 410 0', '#E8B84A', 8) +
    times(7, i => rect(-250 + i * 84, 24, 36, 32, '#1E1420', 4) + rect(-244 + i * 84, 32, 44, 16, '#3A3A48', 5));
  // The hit on the far ship, lit 0.1 after each shot, just before the ball ends its flight of 0.6
  // * 0.2 = 0.12.
  const foeHit = Math.max(0, ...shots.map(at => (time > at + 0.1 ? 1 - done(time, at + 0.1, at + 0.24) : 0)));
  const sinks = hasFoe ? done(time, 0.66, 1) : 0;
  // One wave is 200 wide, a crest drawn by q and a trough that t mirrors from it, so fifteen of
  // them reach from -1400 to 1600. ahead shifts the phase, which keeps the two seas from moving
  // alike.
  const sea = (y: number, tone: string, ahead: number) =>
    fill(
      `M-1400 ${y + 9 * sway(time, 1, ahead)}${times(15, i => `q50 ${-26 + 9 * sway(time, 2, i / 4 + ahead)} 100 0t100 0`)}V1300H-1400Z`,
      tone,
    );
  const scene =
    sky(isNight ? ['#0E1434', '#2E3E6E', '#6A6A8A'] : ['#4A7AB0', '#C8C4B8', '#FFE0A8'], -450, 200) +
    (isNight ? starlight(100, 60, { time }) : '') +
    disc(-330, -230, 80, '#FFF4D0') +
    rect(-1300, 190, 2600, 1200, isNight ? '#1E3058' : '#3E7A94') +
    (hasFoe
      ? place(vessel('#4A5A7A', '#F0E8D8', false), {
          x: 430 * fit,
          y: 200 + 190 * sinks,
          scale: 0.5,
          flip: true,
          turn: 16 * sinks,
        }) +
        (foeHit > 0 ? clash(400 * fit, 150, foeHit, 5) : '') +
        times(6, i => {
          const own = (time * 3 + i / 6) % 1;
          return disc(420 * fit + 50 * own, 110 - 260 * own, 30 + 70 * own, '#2E2A34', undefined, {
            opacity: 0.6 * done(time, 0.3, 0.5) * (1 - own),
          });
        })
      : '') +
    sea(230, isNight ? '#2A4070' : '#4E8AA0', 0.2) +
    place(vessel('#7A4A34', '#F0DCC0', true), {
      x: (-150 - 16 * recoil) * fit,
      y: 300 + 9 * sway(time, 1),
      scale: 0.98 * fit,
      turn: -2.5 * recoil + 1.5 * sway(time, 1),
    }) +
    shots
      .map((at, i) => {
        const own = (time - at) / 0.2;
        // The muzzle of the gun: the ship's place, -150, plus the end of the barrel, all shrunk by
        // fit. On a full-width stage gun 0 fires from -350.
        const [x, y] = [(-150 + (-200 + (i % 7) * 84)) * fit, 350];
        // Three stages share own: the muzzle flash up to 0.3, the ball up to 0.6, and smoke
        // thinning out until 1. The ball goes straight from gun to target with an arc of 190 on
        // top. Half-way, on a full-width stage, the ball from gun 0 is at x = 40 and y = 250 - 190
        // = 60.
        return own <= 0 || own >= 1
          ? ''
          : (own < 0.3
              ? shine(x + 30, y, 190, '#FFC04A', 1 - own * 3) + disc(x + 24, y, 40 * (1 - own * 2), '#FFF0B0')
              : '') +
              times(4, k =>
                disc(x + 30 + k * 26 * own, y + 10 - 90 * own - k * 14, 30 + 80 * own, '#E8E4E0', undefined, {
                  opacity: 0.75 * (1 - own),
                }),
              ) +
              (own < 0.6
                ? disc(
                    mix(x, 430 * fit, own / 0.6),
                    mix(y, 150, own / 0.6) - 190 * Math.sin((own / 0.6) * 3.14),
                    13,
                    '#1E1A24',
                  )
                : '');
      })
      .join('') +
    sea(400, isNight ? '#182A50' : '#346E88', 0.5);
  const shake = recoil > 0.5 ? 6 * sway(time, 41) * recoil : 0;
  return (
    place(seen(scene, stage.isLoop ? 1 : mix(1, 1.06, stage.isLoop ? 0 : time)), { x: shake, y: shake }) + edges(0.45)
  );
}

/** Every evening, down all of those rungs. */
function moonladder(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isBear = /\bbear\b/.test(told);
  const [climbs, tucks] = [done(t, 0, 0.56), done(t, 0.6, 0.84)];
  const role = roleIn(told.replace(/\bmoon\b/g, ''), { isHer: !/\b(?:boy|he|his)\b/.test(told) });
  const at = {
    x: mix(-330, -190, climbs),
    y: mix(-270, 110, climbs) + 9 * Math.abs(sway(time, 5)) * (climbs < 1 ? 1 : 0),
  };
  // One drawing serves both arms. With tucks the hand on side 1 goes from 130 out to 260, towards
  // the quilt, while the other stays at -130. During the climb the hands move up and down out of
  // step, by side / 4.
  const arm = (side: number) =>
    line(
      `M${side * 90} 20Q${side * mix(150, 170, tucks)} ${mix(60, 40, tucks)} ${side > 0 ? mix(130, 260, tucks) : -130} ${mix(climbs < 1 ? 30 + 24 * sway(time, 5, side / 4) : 90, side > 0 ? 130 : 60, tucks)}`,
      '#F4E4A8',
      24,
    );
  const moon =
    line(`M-40 100L${-46 - 9 * sway(time, 5)} 170M40 100L${46 - 9 * sway(time, 5)} 170`, '#E8D48A', 24) +
    arm(-1) +
    disc(0, 0, 124, '#FBEDB8') +
    disc(-50, -44, 17, '#EEDC98') +
    disc(60, 50, 24, '#EEDC98') +
    disc(50, -64, 12, '#EEDC98') +
    (tucks > 0.5
      ? line('M-50 -6Q-34 8 -18 -6M18 -6Q34 8 50 -6', '#7A5A3A', 7)
      : disc(-32, -8, 9, '#4A3A30', 12) + disc(36, -8, 9, '#4A3A30', 12)) +
    line('M-24 34Q2 58 28 34', '#7A5A3A', 7) +
    disc(-60, 22, 16, '#F4B8A0', 10, { opacity: 0.6 }) +
    disc(64, 22, 16, '#F4B8A0', 10, { opacity: 0.6 }) +
    fill('M-100 -70Q-60 -200 90 -190Q170 -150 150 -90Q120 -140 60 -120Q0 -110 -100 -70Z', '#7A8AD8') +
    disc(154, -84, 20, '#FFFFFF') +
    arm(1);
  // The quilt starts 90 to the right and 27 too low, and slides home on the same tucks that
  // stretches the moon's arm, so the arm seems to pull it.
  const quilt = mix(90, 0, tucks);
  // A bear needs only this head, the rest being under the quilt. For anybody else it is empty, and
  // the scene lays a whole actor on their back or side with a turn of -90 instead.
  const sleeperHead = isBear
    ? disc(-60, -66, 30, '#A8744A') +
      disc(60, -66, 30, '#A8744A') +
      disc(0, 0, 84, '#A8744A', 76) +
      disc(0, 24, 40, '#E4C49A', 30) +
      disc(0, 12, 13, '#3A2420', 9) +
      line('M-48 -10Q-34 2 -20 -10M20 -10Q34 2 48 -10', '#3A2420', 6)
    : '';
  const scene =
    sky(['#16205A', '#34449A', '#7A78C0'], -450, 330) +
    starlight(170, 100, { time }) +
    shine(at.x, at.y, 420, '#FFF4C0', 0.7) +
    rect(-1300, 230, 2600, 1100, '#4A4484') +
    line('M-400 -900L-270 420M-300 -900L-170 420', '#E8C88A', 17) +
    times(13, i => line(`M${-392 + i * 10.4} ${-810 + i * 96}h98`, '#E8C88A', 13)) +
    place(moon, { ...at, scale: 0.98, turn: 4 * sway(time, 2) }) +
    rect(-40, 90, 40, 330, '#8A5A4A', 14) +
    rect(620, 190, 34, 230, '#8A5A4A', 14) +
    rect(-20, 270, 660, 110, '#A8705A', 12) +
    rect(0, 170, 200, 120, '#FFFFFF', 40) +
    place(isBear ? sleeperHead : '', { x: 110, y: 180 + 3 * sway(time, 2) }) +
    (isBear
      ? ''
      : place(actor(role, { isAloft: true, face: 'shut' }).drawing, { x: 330, y: 236, turn: -90, scale: 0.9 })) +
    place(
      fill(`M190 200Q330 ${150 + 7 * sway(time, 2)} 620 210L650 330H170Z`, '#E87A8A') +
        times(5, i => fill(`M${250 + i * 76} 230l14 -24l14 24l-14 24Z`, '#FFE0A0')) +
        line('M190 200L170 330', '#FFFFFF', 15),
      { x: quilt, y: quilt * 0.3 },
    ) +
    rect(-40, 376, 700, 30, '#8A5A4A', 8) +
    place(
      rect(-50, -90, 100, 130, '#8A5A4A', 6) + disc(0, -130, 34, '#FFE8A0', 44) + rect(-7, -100, 14, 20, '#C8A07A'),
      { x: -480, y: 380 },
    ) +
    many(24, 5, ({ between, next }) => {
      // The stars rise by 800 and then start again at the bottom. The half sine makes them
      // invisible at both ends, so the wrap does not show.
      const own = (next() + time) % 1;
      return place(fill('M0 -16L4 -4L16 0L4 4L0 16L-4 4L-16 0L-4 -4Z', '#FFF4C0', { opacity: Math.sin(own * 3.14) }), {
        x: between(-600, 600),
        y: 400 - 800 * own,
        scale: between(0.4, 1.1),
      });
    });
  const fit = Math.min(1, stage.wide / 640);
  // Only 0.7 of the shrinking is applied: a stage 320 wide gives a fit of 0.5 but a scale of 0.65
  // and a shift of 20 to the left, so the moon and the bed stay large.
  return (
    seen(place(scene, { scale: mix(1, fit, 0.7), x: -40 * (1 - fit) }), mix(1, 1.1, t), mix(0, 60, t), mix(0, 40, t)) +
    edges(0.4)
  );
}

const FOLK = `${ANYBODY} ${WORN} ${KIN}`;
const TROOP =
  'army armies soldier legion legionary legionnaire roman orc goblin dwarf dwarfs dwarves elf elves elven skeleton undead knight warrior enemy';

/**
 * Where shows begins with FOLK, as in lever, frogged and moonladder, the shared words for people
 * are added to the scene's own. The patterns expect lower-case text, having no i flag. A new scene
 * needs its function above and an entry here, and satisfies reports one whose shape does not fit.
 */
export const marches = {
  legions: {
    tells: [
      /\b(?:army|legions?|soldiers|troops|romans|knights|orcs)\b/,
      /\b(?:march\w*|walk\w*|advanc\w*|mov\w*|com(?:e|es|ing))\b/,
    ],
    unless:
      /\b(?:alone|lone|one knight|single|in front|dragons?|behind her|sand|robots?|fight\w*|battle|charg\w*|she|he|girl|boy|her|his|him|castle falls|two|ants|toy|penguins?|street|parade|home|letter|party|ninjas?)\b/,
    shows: `${TROOP} troop march walk advance move come across through over towards toward snow snowy plain forest wood misty mist fog black dark tower castle fortress mountain field flag banner drum camera fly epic step huge endless thousand spear shield winter night dawn`,
    draw: legions,
  },
  airships: {
    tells: [/\b(?:airships?|zeppelins?|dirigibles?|blimps?)\b/],
    unless:
      /\b(?:pirates?|captain|fight\w*|duel|burn\w*|crash\w*|explo\w*|he|she|girl|boy|man|woman|aliens?|hindenburg|lands?|two|dragon)\b/,
    shows:
      'airship zeppelin dirigible blimp rise fly float drift glide out of cloud sky over above city town victorian london roof steam steampunk smoke gear cog propeller turn brass copper golden sunset sunrise night moon slowly huge old clock tower loop engine',
    draw: airships,
  },
  lever: {
    tells: [
      /\b(?:inventor|scientist|professor|engineer)\b/,
      /\b(?:lever|switch|button|machine|invention)\b/,
      /\b(?:pull\w*|press\w*|turn\w* on|start\w*|switch\w*|push\w*|flips?|works?|shak\w*|spark\w*|steam|explo\w*)\b/,
    ],
    unless:
      /\b(?:robot|time machine|frankenstein|monster|cat|dog|coffee|two|dragon|phone|car|rocket|lightning|shrinks?|toast)\b/,
    shows: `${FOLK} inventor scientist professor engineer mad crazy lever switch button machine invention pull press turn on start push flip work shake spark steam explode explosion smoke moustache mustache beard hair catch fire gear cog wheel everything move moving workshop laboratory lab big huge laugh light flash`,
    draw: lever,
  },
  clockbird: {
    tells: [/\b(?:clockwork|mechanical|wind-?up|brass|metal)\b/, /\b(?:bird|sparrow|raven|owl|nightingale|robin)\b/],
    unless: /\b(?:girl|boy|man|woman|he|she|dragon|fight\w*|battle|breaks?|falls?|two|flock)\b/,
    shows:
      'clockwork mechanical wind-up brass metal golden silver bird sparrow raven owl nightingale robin wake fly away off out window open unfold spread wing shake workbench bench table watchmaker workshop gear key turn eye light old little small sing tick',
    draw: clockbird,
  },
  fairies: {
    tells: [
      /\b(?:fairies|pixies|fairy)\b/,
      /\b(?:flowers?|garden|forest|fl(?:y|ies|ying)|danc\w*|glitter|dust|meadow|mushrooms?|roses?)\b/,
    ],
    unless:
      /\b(?:wings? open|opens? her wings|godmother|tooth|lights|tale|girl (?:sees|finds|meets)|child|fight\w*|dragon|jar|wand|cinderella|kitchen|prince|cake|cat|human|queen)\b/,
    shows:
      'fairy fairies pixie fly around flower garden forest dance glitter dust meadow mushroom rose magic magical glow light night moon sneeze one little tiny small loop sparkle play laugh wing butterfly spring summer',
    draw: fairies,
  },
  frogged: {
    tells: [
      /\b(?:frog|toad|cat)\b/,
      /\b(?:turn\w* (?:back )?into|transform\w* into|becom\w*|chang\w* into|turned into)\b/,
      /\b(?:teacher|prince|princess|boy|girl|man|woman|boss|wizard|witch|king|he|she|brother|sister|human)\b/,
    ],
    unless: /\b(?:dragon|wolf|tiger|lion|robot|statue|bat|kiss\w*|fights?|lady frog|two|potion|drinks?)\b/,
    shows: `${FOLK} frog toad cat black green turn transform become change into back teacher boss wizard witch human suddenly front whole class classroom school student everybody laugh poof magic magical spell light glow flash hop pond meadow`,
    draw: frogged,
  },
  cannonade: {
    tells: [
      /\b(?:ships?|galleon|frigate)\b/,
      /\b(?:cannons?|broadside|cannonballs?|naval battle|sea battle|fires? at)\b/,
    ],
    unless:
      /\b(?:space\w*|lasers?|dragon|castle|kraken|girl|boy|he|she|cat|circus|island|fort|submarine|war ?ship 1\d|battleship)\b/,
    shows:
      'ship galleon frigate pirate fire cannon broadside cannonball shoot shot sea ocean naval battle fight attack navy enemy another other two each smoke wave night moon storm sunset sink hit epic explosion sail flag against',
    draw: cannonade,
  },
  moonladder: {
    tells: [
      /\bmoon\b/,
      /\b(?:ladder|climbs? down|comes? down|tuck\w*)\b/,
      /\b(?:bed|tuck\w*|child|bear|sleep\w*|boy|girl|asleep|blanket)\b/,
    ],
    unless: /\b(?:astronaut|wolf|rocket|thief|cat|two|sun|steals?)\b/,
    shows: `${FOLK} moon ladder climb come down tuck bed sleep asleep child bear teddy blanket night star goodnight watercolor watercolour picture book storybook style little kiss pillow`,
    draw: moonladder,
  },
} satisfies Record<string, Tableau>;
