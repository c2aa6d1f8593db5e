/*
 * Draws three scenes as SVG text: two dated photographs laid on a table, a hand that finds a
 * pocket empty in a crowd, and a trailer cut together from up to three shots. The first two run
 * their story on t from turned and overlap short ramps of it, so that one movement starts as
 * another ends. The trailer instead looks up where its words stand in the told text, and shows the
 * matching shots in that order. Nothing changes between calls, as the constants up here are just
 * read.
 */
import { lettering } from '../../../assets/src/lib/letters';
import { group, place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { afoot, type Walker } from './afoot';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { pinch } from './lostfound';
import { arm, facing, isHer, type One, oneIn, pairIn } from './pair';
import { falling } from './rain';
import { ANYBODY, WORN } from './words';

/** What proves something: two photographs, a pocket that is empty, and the shots of a crime story. */

const AGES = /\b(\d{2,4}|forty|fifty|sixty|thirty|twenty|hundred|a hundred)\b (?:\w+ )?years?\b/;
/**
 * The words that AGES can capture. A match starts as far left as it can, so "a hundred years"
 * yields "a hundred" and not "hundred", and both keys are needed. A word added to AGES but not
 * here would count as 40.
 */
const APART = table<Readonly<Record<string, number>>>({
  twenty: 20,
  thirty: 30,
  forty: 40,
  fifty: 50,
  sixty: 60,
  hundred: 100,
  'a hundred': 100,
});

/** The same face, and a date on each. */
function photos(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isWoman = /\b(?:woman|girl|lady)\b/.test(told);
  const [word = '40'] = AGES.exec(told)?.slice(1) ?? [];
  // Without a match the word is '40'. Words go through APART and digits through Number, while NaN
  // or 0 falls back to 40. So "fifty long years" gives 50, "00 years" gives 40 and "1000 years" is
  // cut to 300.
  const apart = Math.min(300, APART[word] ?? (Number(word) || 40));
  const last = 2024;
  const years = [last - apart, last];
  const he: One = { ...pairIn(told)[isWoman ? 1 : 0], crown: false, hair: '#2A1E28' };
  const [one, two] = [done(t, 0.02, 0.26), done(t, 0.4, 0.64)];
  // Number 0 is the old print and 1 the new one. The clip keeps the scene and the shoulders inside
  // the frame. The face and the short stroke on it are the same in both; just coat and skin tone
  // differ, and the old print gets a brown sheet over the face as well. The year is centred by its
  // measured width.
  const photo = (i: number) => {
    const isOld = i === 0;
    const year = lettering(String(years[i]), '#6A5A4A', { weight: 6, hasStars: false });
    return (
      rect(-178, -226, 356, 470, '#000000', 6, { opacity: 0.28, transform: 'translate(9 12)' }) +
      rect(-178, -226, 356, 470, isOld ? '#EADCBC' : '#FFFFFF', 6) +
      group(
        { clip: 'M-152 -200H152V150H-152Z' },
        isOld
          ? rect(-152, -200, 304, 350, '#C0A47A') +
              rect(-152, -90, 304, 240, '#A88A60') +
              times(4, c => rect(-140 + c * 74, -200, 30, 350, '#B8945E'))
          : sky(['#5AA8E0', '#C8E8F4'], -200, 60) +
              times(
                5,
                i2 =>
                  rect(-152 + i2 * 64, -130 - ((i2 * 53) % 70), 56, 400, i2 % 2 ? '#7A9AB8' : '#94B0C8') +
                  times(4, j => rect(-144 + i2 * 64 + (j % 2) * 22, -100 + Math.floor(j / 2) * 40, 14, 24, '#E8F4FF')),
              ) +
              rect(-152, 60, 304, 100, '#6A7A84'),
        place(facing({ ...he, coat: isOld ? '#4A3E34' : '#3A6AA8', skin: isOld ? '#D8B48A' : he.skin }, {}), {
          y: -10,
          scale: 0.78,
        }) + line('M32 24l16 -26', '#A8604E', 5),
        isOld ? rect(-152, -200, 304, 350, '#B8905A', 0, { opacity: 0.3 }) : '',
      ) +
      place(year.drawing, { x: -year.width / 2, y: 178 }) +
      (isOld ? line('M-178 -170L-120 -226M178 200L130 244M-60 -226L-30 -150', '#C8B48A', 5) : '')
    );
  };
  const at = [
    { x: -270, y: mix(900, 20, one), turn: mix(-26, -5, one) },
    { x: mix(700, 210, two), y: mix(760, 10, two), turn: mix(30, 4, two) },
  ];
  // The hand rides along with photo i through at, then slips away to the lower right from till to
  // till + 0.14. Each till is 0.01 after its photo comes to rest, so the first hand lets go at
  // 0.27 and is gone at 0.41.
  const hand = (part: number, i: number, till: number) => {
    const gone = done(t, till, till + 0.14);
    return part > 0 && gone < 1
      ? place(pinch('#DCA888', '#7A6248'), { x: at[i]!.x + 150 + 500 * gone, y: at[i]!.y + 120 + 420 * gone, turn: 26 })
      : '';
  };
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A2E22') +
    times(
      9,
      i =>
        rect(-1300, -450 + i * 112, 2600, 5, '#2E1A14', 0, { opacity: 0.6 }) +
        line(
          `M-900 ${-396 + i * 112}Q-200 ${-420 + i * 112} 300 ${-392 + i * 112}T1000 ${-400 + i * 112}`,
          '#3A2218',
          4,
          { opacity: 0.6 },
        ),
    ) +
    shine(-60, -60, 820, '#FFD08A', 0.6) +
    place(photo(0), at[0]) +
    hand(one, 0, 0.27) +
    place(photo(1), at[1]) +
    hand(two, 1, 0.65) +
    disc(-700, -360, 130, '#D8C8A8') +
    disc(-700, -360, 100, '#4A2A1E');
  return (
    seen(scene, mix(1, 1.22, done(t, 0.66, 1)), mix(0, -30, done(t, 0.66, 1)), mix(0, -40, done(t, 0.66, 1))) +
    edges(0.65)
  );
}

/** A crowd, a pocket, and nothing in it. */
function pocket(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isWoman = isHer(told) || !/\b(?:he|man|boy|his|guy)\b/.test(told);
  // The added word gives oneIn a woman to find even where the text names nobody, since isWoman is
  // also true when no male word occurs.
  const one: One = { ...oneIn(isWoman ? `${told} woman` : told), crown: false };
  const hasBus = /\bbus\b/.test(told);
  const hasCase = /\bsuitcase|\bluggage|\bbag\b/.test(told);
  const isNight = /\bnight|\bevening/.test(told);
  const into = done(t, 0.2, 0.34);
  const knows = done(t, 0.46, 0.54);
  const out = done(t, 0.56, 0.7);
  // Rises as the hand goes in and falls back to 0 as it comes out, so the rummaging in dig and the
  // bent head both end with it.
  const search = into * (1 - out);
  const dig = 9 * sway(time, 7) * search;
  const thief: One = { skin: '#B87E5A', hair: '#221C2C', coat: '#3A4A3E', isLong: false, isMan: true };
  const tones = ['#E0803A', '#3E8A7A', '#C8464E', '#7A5A9A', '#E0B04A', '#3A6AA8'];
  // Whoever passes by comes again from the other side.
  const crowd = (y: number, scale: number, seed: number, count: number) =>
    times(count, i => {
      const way = i % 2 ? 1 : -1;
      // Share of the way across, spaced evenly by i / count and wrapped at 1, so the street looks
      // the same at time 1 as at 0. With i 2, count 8, seed 0 and time 0.5 it is 0.75; even
      // walkers go left, so x is -575.
      const part = (time + i / count + seed) % 1;
      // seed also shifts the coat colours, and seed * 10 must be a whole number: 0.3 moves them by
      // three, but 0.35 would point between two entries and find none.
      const who: Walker = {
        skin: ['#B87E5A', '#D89E78', '#8A5A44'][i % 3]!,
        hair: ['#221C2C', '#3A2A34', '#C0C4D0'][(i + 1) % 3]!,
        coat: tones[(i + seed * 10) % 6]!,
        isLong: i % 3 === 1,
        isMan: i % 3 !== 1,
        cut: i % 3 === 1 ? 'dress' : 'jacket',
        legs: '#3A3A54',
      };
      const walker = afoot(who, {
        x: way * (-1150 + 2300 * part),
        y,
        high: 620 * scale,
        flip: way < 0,
        step: time * 9 + i * 0.3,
        stride: 23,
      });
      return walker.body + walker.arm;
    });
  // i from 0 to 2 picks the wood, the fruit and the awning together. The fruit lies in two rows of
  // seven: j 9 is the third of the upper row, at -40, -60.
  const stall = (x: number, i: number) =>
    place(
      rect(-150, -20, 300, 170, ['#8A5A3A', '#7A4A5A', '#5A6A4A'][i % 3]!) +
        times(14, j =>
          disc(
            -124 + (j % 7) * 42,
            -30 - Math.floor(j / 7) * 30,
            24,
            [
              ['#F08A2E', '#E84A3A'],
              ['#F2C83A', '#7AB84A'],
              ['#D83A5A', '#B83AA0'],
            ][i % 3]![j % 2]!,
          ),
        ) +
        rect(-160, -250, 12, 400, '#5A3E2E') +
        rect(148, -250, 12, 400, '#5A3E2E') +
        times(6, j =>
          fill(
            `M${-180 + j * 60} -260h60l6 66q-36 22 -72 0z`,
            j % 2 ? '#FFF4DC' : ['#E0503E', '#2E8A84', '#E8A03A'][i % 3]!,
          ),
        ),
      { x, y: 120 },
    );
  // Shared by the arm and the fingers, so they stay joined. The hand sinks to y 372, inside the
  // pocket that begins at 360, and out then lifts it by 190 to 182.
  const hand = { x: mix(150, 128, into) + dig, y: mix(390, 372, into) - 190 * out };
  // Back to front, so order hides things: the arm comes before the pocket, which covers the hand
  // while it is inside, and the pulled-out lining and the fingers come after it. The thief shows
  // from 0.5, just as knows is rising, and stands behind the main figure. The wide eyes are a
  // second layer over the face; they repeat its place, scale and nod, and a change to one must be
  // made to the other or they slide off. With a bus, the middle stall is left out.
  const scene =
    sky(isNight ? ['#1A1E48', '#4A3A6E', '#C8706A'] : ['#6AB0DC', '#BCE0E8', '#FFEBC0'], -450, 120) +
    times(
      8,
      i =>
        rect(-1000 + i * 260, -230 - ((i * 71) % 130), 240, 600, ['#D8A078', '#E8C090', '#C88A7A'][i % 3]!) +
        times(4, j => rect(-960 + i * 260 + (j % 2) * 100, -190 + Math.floor(j / 2) * 110, 50, 70, '#6A4A5A', 3)),
    ) +
    (hasBus
      ? place(
          rect(-520, -330, 1040, 400, '#F4BE2E', 40) +
            rect(-520, -60, 1040, 26, '#C8442E') +
            times(
              6,
              i =>
                rect(-490 + i * 150, -290, 124, 140, '#2E4A66', 12) +
                fill(`M${-480 + i * 150} -290h50l-36 140h-14z`, '#FFFFFF', { opacity: 0.2 }),
            ) +
            rect(410, -290, 84, 340, '#3A5A78', 8) +
            line('M452 -290V50', '#F4BE2E', 8) +
            disc(-330, 76, 66, '#1A1A24') +
            disc(-330, 76, 30, '#9AA0B0') +
            disc(260, 76, 66, '#1A1A24') +
            disc(260, 76, 30, '#9AA0B0'),
          { x: -330 - 900 * done(t, 0.3, 1.1), y: 140 },
        )
      : '') +
    stall(-560, 0) +
    stall(520, 1) +
    (hasBus ? '' : stall(0, 2)) +
    rect(-1300, 230, 2600, 1100, isNight ? '#6A4E5E' : '#C89A74') +
    crowd(300, 0.62, 0, 8) +
    crowd(350, 0.78, 0.3, 5) +
    // He who has it goes, and looks at it.
    (t > 0.5
      ? place(
          facing(thief, { isGlad: true, nod: 14 }) +
            arm('M-130 240Q-60 330 -10 230', 0, 214, thief, 54) +
            rect(-24, 130, 48, 84, '#16181F', 9) +
            rect(-18, 138, 36, 66, '#9AE0FF', 4),
          { x: mix(330, 560, done(t, 0.5, 1)), y: 60, scale: 0.52 },
        )
      : '') +
    place(facing(one, { isGlad: false, nod: mix(0, 9, search) - 5 * out + 6 * knows * sway(time, 3) * (1 - out) }), {
      x: -60,
      y: -40,
      scale: 1.12,
    }) +
    (knows > 0.4
      ? place(
          disc(-34, 2, 17, '#FFFFFF', 20) +
            disc(-34, 3, 8, '#2A1E2C') +
            disc(34, 2, 17, '#FFFFFF', 20) +
            disc(34, 3, 8, '#2A1E2C') +
            disc(0, 64, 12, '#7A2A34', 17),
          { x: -60, y: -40, scale: 1.12, turn: mix(0, 9, search) - 5 * out + 6 * knows * sway(time, 3) * (1 - out) },
        )
      : '') +
    // The pocket, and the hand that finds nothing there.
    (out < 0.1
      ? arm(`M120 210Q240 300 ${hand.x + 20} ${hand.y - 20}`, hand.x, hand.y, one, 64)
      : arm(`M120 210Q260 ${mix(320, 330, out)} ${hand.x + 50} ${hand.y + 40}`, hand.x + 40, hand.y, one, 64)) +
    fill('M14 360H146L136 470H24Z', one.coat) +
    line('M14 360H146L136 470H24Z', '#150E28', 7, { opacity: 0.35 }) +
    (out > 0
      ? fill(
          `M30 362Q70 ${362 + 70 * out} 130 362L118 ${372 + 80 * out}Q76 ${390 + 90 * out} 40 ${372 + 80 * out}Z`,
          '#F4F0EA',
        ) + times(4, i => line(`M${hand.x + 26 + i * 12} ${hand.y - 10}l${(i - 1.5) * 7} -34`, one.skin, 13))
      : '') +
    (hasCase
      ? place(
          rect(-90, 0, 180, 200, '#2E8A84', 14) +
            line('M-30 0V-80H30V0', '#3A3A48', 10) +
            times(3, i => rect(-60 + i * 50, 14, 12, 170, '#236A66', 5)),
          { x: -330, y: 290 },
        ) + arm('M-230 200Q-330 240 -330 216', -330, 212, one, 58)
      : '');
  return seen(scene, mix(1, 1.18, knows), mix(0, 10, knows), mix(0, -10, knows)) + edges(0.45);
}

/**
 * A pattern and its picture. Order matters just for the last entry, which teaser falls back on
 * when no pattern matches. The pictures get the time of the whole trailer, not of their own shot,
 * so a shot in the middle starts with its movement already under way.
 */
const SHOTS: readonly (readonly [RegExp, (time: number, told: string) => string])[] = [
  [
    /\bshoes?\b[^.,]{0,30}\b(?:stairs?|steps?)\b|\bstairs?\b/,
    time => {
      const step = (i: number) =>
        rect(-1300, -330 + i * 150, 2600, 150, i % 2 ? '#4A5266' : '#424A5E') +
        rect(-1300, -330 + i * 150, 2600, 20, '#7A869E');
      const shoe = (x: number, y: number, turn: number) =>
        place(
          fill('M-110 0V-60Q-104 -110 -44 -100L50 -76Q100 -56 180 -44Q206 -30 196 0Z', '#2A2028') +
            fill('M-100 -70Q-70 -100 -30 -92Q-50 -60 -96 -50Z', '#0E0A10') +
            line('M10 -78l22 24M38 -70l20 22M64 -60l18 20', '#E8DCC8', 7) +
            rect(-114, -6, 314, 17, '#14101A', 5) +
            line('M-60 -20Q40 -30 150 -24', '#9AB0D0', 8, { opacity: 0.6 }),
          { x, y, turn },
        );
      // Each drop falls five times while time goes from 0 to 1, from y -10 to 270. At time 0.1 the
      // drop with i 2 has 1.04 % 1 = 0.04 behind it and is at about y 1.
      return (
        times(7, i => step(i - 1)) +
        shine(-360, -330, 760, '#B8D0F8', 0.5) +
        disc(30, 130, 420, '#7A94BC', 22, { opacity: 0.5 }) +
        shoe(-150, 118, 0) +
        shoe(130, 124, 9) +
        times(5, i => disc(-200 + i * 120, mix(-10, 270, (time * 5 + i * 0.27) % 1), 6, '#DCE8FF', 13)) +
        times(3, i => disc(20, 132 + i * 9, 300 - i * 60, '#B8CCE8', 11, { opacity: 0.3 }))
      );
    },
  ],
  [
    /\b(?:detective|man|woman|inspector|he|she)\b[^.,]{0,30}\brun\w*|\brun\w*/,
    (time, told) => {
      const gone = time * 5200;
      const who: Walker = {
        ...oneIn(told),
        crown: false,
        coat: '#8A6E4E',
        cut: 'coat',
        hat: isHer(told) ? undefined : 'fedora',
        legs: '#2E3048',
      };
      // The runner stays at x 0; the houses and the marks on the road move past instead, both by
      // gone.
      const runner = afoot(who, { x: 0, y: 372, high: 660, lean: 14, step: time * 7.3, stride: 44, mien: { nod: -4 } });
      return (
        rect(-1300, -1300, 2600, 2600, '#1E2444') +
        times(9, i => {
          // A remainder in JavaScript keeps the minus sign, so 2970 is added and the remainder
          // taken again. 2970 is nine houses of 330, which lets a house that leaves on the left
          // come back on the right without a gap. With i 0 and time 0.1, -520 becomes 2450 and x
          // is 950.
          const x = -1500 + ((((i * 330 - gone) % 2970) + 2970) % 2970);
          return (
            rect(x, -600, 320, 960, i % 2 ? '#2E3256' : '#363A60') +
            rect(x + 50, -230, 90, 150, i % 3 ? '#1A1E3C' : '#FFC870', 4) +
            rect(x + 190, -60, 100, 420, '#1A1E3C', 4) +
            (i % 3 === 1 ? shine(x + 160, -260, 330, '#FFCF7A', 0.6) + disc(x + 160, -270, 20, '#FFF0C0') : '')
          );
        }) +
        rect(-1300, 360, 2600, 900, '#141830') +
        times(9, i =>
          rect(-900 + ((((i * 260 - gone) % 2340) + 2340) % 2340), 384 + (i % 3) * 17, 130, 6, '#8A9AC8', 3, {
            opacity: 0.4,
          }),
        ) +
        disc(0, 404, 120, '#000000', 13, { opacity: 0.5 }) +
        runner.body +
        runner.arm +
        falling(120, 4, time, { long: 60, slant: -0.4 })
      );
    },
  ],
  [
    /\b(?:harbou?r|port|docks?|pier|quay)\b/,
    time =>
      sky(['#1A2440', '#44587A', '#8A9CB0'], -450, 130) +
      times(4, i =>
        place(
          line('M-70 0L-40 -300M70 0L40 -300M-56 -120H56M-130 -346L30 -380L320 -500M300 -496V-270', '#1E2A44', 15) +
            rect(-58, -352, 116, 56, '#1E2A44', 5) +
            disc(320, -504, 8, '#FF5A4A'),
          { x: -620 + i * 360, y: 140 },
        ),
      ) +
      rect(-1300, 130, 2600, 900, '#34466A') +
      place(
        fill('M-330 0L-290 104H280L340 -16H210V-60H-330Z', '#141C34') +
          rect(-290, -170, 190, 112, '#1E2A4A', 6) +
          times(6, i => rect(-276 + i * 30, -130, 17, 22, '#FFD080', 3)),
        { x: mix(-160, 40, time), y: 170 + 5 * sway(time, 2), scale: 1.2 },
      ) +
      times(
        9,
        i =>
          `<g transform="translate(${-1350 + i * 320 + 320 * time} ${[90, 230, 370][i % 3]}) scale(1 0.3)">${shine(0, 0, 620, '#C4D0E0', 0.75)}</g>`,
      ),
  ],
];

/** A trailer tells three things, and each has its own picture. */
function teaser(time: number, { told }: Stage) {
  // search gives the place of the first match, or -1 for none, which the filter drops. In "a dock,
  // a shoe on the stairs, a man runs" the places are 2, 10 and 32, so the harbour comes first,
  // then the stairs, then the runner, who counts from "man" and not from "runs".
  const shots = SHOTS.map(([word, draw]) => ({ at: told.search(word), draw }))
    .filter(({ at }) => at >= 0)
    .sort((a, b) => a.at - b.at);
  // Keeps the list from being empty, as the lines below need at least one shot.
  if (!shots.length) shots.push({ at: 0, draw: SHOTS.at(-1)![1] });
  // The time is split evenly among the shots. With three of them, time 0.5 gives 1.5, so part is 1
  // and own is 0.5. At time 1 the floor would give 3, one past the end, and min holds it at 2.
  const part = Math.min(shots.length - 1, Math.floor(time * shots.length));
  const own = time * shots.length - part;
  // A later shot opens under a black sheet that clears over its first 0.08: at own 0.02 the sheet
  // is 0.75 opaque. The first shot has none, so the trailer doesn't begin in the dark.
  const cut = part > 0 && own < 0.08 ? 1 - own / 0.08 : 0;
  return (
    seen(shots[part]!.draw(time, told), mix(1, 1.12, own), 0, 0) +
    edges(0.7) +
    rect(-1300, -1300, 2600, 2600, '#05030C', 0, { opacity: cut })
  );
}

const WHO = `${ANYBODY} detective vampire police`;
/**
 * Joined after WHO at the head of the shows text in all three entries below.
 */
const LOOK = `${WORN} old young slow crime`;

/**
 * The teaser's three patterns cover the same places and actions as SHOTS, but its run pattern
 * needs a person before the verb, whereas SHOTS also takes a bare run.
 */
export const proofs = {
  photos: {
    tells: [
      /\b(?:photos?|photographs?|pictures?)\b/,
      /\b(?:same (?:man|woman|person|face|guy|girl)|(?:did not|didn'?t|never|hasn'?t|not) (?:become |get |got |grow |grown |aged?|ageing|aging|older)+|hasn'?t aged)\b/,
    ],
    unless: /\b(?:mirror|wall|board|burn\w*|window|dog|cat|cries|crying|phone|museum|painting)\b/,
    shows: `${WHO} ${LOOK} photo photograph picture two second first one another both same put lay place table desk look age become get grow year forty fifty hundred between apart later vampire immortal show next beside date`,
    draw: photos,
  },
  emptypocket: {
    tells: [
      /\b(?:phone|wallet|purse|passport|money|ticket)\b/,
      /\b(?:gone|stolen|missing|disappeared|lost|loses?|not there|isn'?t there|pickpocket\w*|steals?)\b/,
      /\b(?:pocket\w*|bag|market|crowd\w*|street|bus|bazaar|station)\b/,
    ],
    unless:
      /\b(?:dog|cat|monkey|magpie|robot|school|ghost|dead|runs? after|chas\w*|bank|library|two girls|grandma|found|beach)\b/,
    shows: `${WHO} ${LOOK} phone wallet purse passport money ticket go steal miss disappear lose pickpocket thief pocket bag suitcase luggage market crowd crowded street bus bazaar station yellow get off step out put reach into realise realize notice check search busy city indian find empty`,
    draw: pocket,
  },
  teaser: {
    tells: [
      /\b(?:harbou?r|port|docks?|pier|quay)\b/,
      /\bstairs?\b/,
      /\b(?:detective|inspector|man|woman|he|she)\b[^.,]{0,30}\brun\w*/,
    ],
    unless: /\b(?:robot|dragon|dog|cat|beach|school|spaceship)\b/,
    shows: `${WHO} ${LOOK} harbour harbor port dock pier quay fog mist pair wet shoe stair step run narrow street alley night rain crime novel end lie stand`,
    draw: teaser,
  },
} satisfies Record<string, Tableau>;
