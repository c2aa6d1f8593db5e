import { group } from '../../../../../assets/src/lib/svg';
import { disc, fill, flame, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, going, isUpright, seenAs, shown } from '../kit';

/** What brews over the fire, who stirs it, and what becomes of it. */

const BREWS: readonly (readonly [said: string, deep: string, light: string])[] = [
  ['green', '#3E9E3A', '#9CF05E'],
  ['pink', '#D8488E', '#FF9CCB'],
  ['purple|violet', '#7A3EC0', '#C48CFF'],
  ['blue', '#2A78C8', '#7ED0FF'],
  ['red', '#C0303A', '#FF7A6A'],
  ['golden?|yellow', '#D89A1E', '#FFE06A'],
  ['orange', '#DC6A1E', '#FFB45A'],
  ['silver|white', '#A8B4C8', '#F4F8FF'],
  ['black', '#2A2632', '#6A6478'],
];
type Brew = readonly [string, string];
const SOUP: Brew = ['#D8842A', '#FFC45E'];
const isSoup = (told: string) => /\b(?:soup|stew|porridge|broth|chili|spaghetti|pasta|dinner|ramen)\b/i.test(told);
/** "From green to pink": each colour that is told, in its order. */
function brewsIn(told: string): readonly [Brew, Brew] {
  const said = BREWS.flatMap(([word, ...tones]) => {
    const at = told.search(new RegExp(`\\b(?:${word})\\b`, 'i'));
    return at < 0 ? [] : [{ at, tones }];
  }).sort((a, b) => a.at - b.at);
  const changes = /\b(?:turns?|changes?|becomes?|goes|from|to)\b/i.test(told);
  const first = isSoup(told) ? SOUP : (['#3E9E3A', '#9CF05E'] as const);
  if (said.length > 1 && changes) return [said[0]!.tones, said[1]!.tones];
  if (said[0] && /\b(?:turns?|changes?|becomes?|goes)\b/i.test(told)) return [first, said[0].tones];
  const own = isSoup(told) ? SOUP : (said[0]?.tones ?? first);
  return [own, own];
}

const ENDS = {
  bang: /\b(?:explo\w*|blows? up|bang|boom|bursts?|blast\w*|backfir\w*)\b/i,
  over: /\b(?:(?:bubbl|boil|flow|spill|run|foam|froth)\w* (?:all )?over|overflow\w*)\b/i,
  leaves:
    /\b(?:soup|potion|brew|stew|porridge|it) (?:\w+ ){0,2}(?:jump|climb|crawl|hop|walk|run|escap|com)\w*(?: \w+)? (?:out|away|off)\b/i,
  heart: /\bhearts?\b/i,
  tastes: /\b(?:tast\w+|tries it|sips?|just soup|only soup|delicious|yummy|licks?)\b/i,
  laughs: /\b(?:laugh\w*|cackl\w*|giggl\w*|evil\w*|wicked\w*)\b/i,
} as const;
type End = keyof typeof ENDS;
const endOf = (told: string) => (Object.keys(ENDS) as End[]).find(one => ENDS[one].test(told));

const [RIM, LOW, HALF] = [-280, -30, 210];

/** With its fire below; what is in it can be seen over its rim. */
function pot(clock: number, [deep, light]: Brew, brew: string, wild: number) {
  const iron = '#2E2A3A';
  const fire = times(7, i =>
    place(flame((clock * 1.3 + i * 0.23) % 1), {
      x: -150 + i * 50,
      y: 26 + (i % 2) * 10,
      scale: 0.7 + 0.25 * Math.sin(i * 2.1) ** 2,
    }),
  );
  const logs = [-120, -30, 60].map((x, i) => rect(x, 14 + (i % 2) * 8, 110, 22, i % 2 ? '#6A4028' : '#7E4E30', 11));
  const belly = `M${-HALF} ${RIM}C${-HALF - 60} ${RIM + 130} ${-HALF + 10} ${LOW} 0 ${LOW}C${HALF - 10} ${LOW} ${HALF + 60} ${RIM + 130} ${HALF} ${RIM}Z`;
  const bubbles = times(9, i => {
    const own = (clock * (0.7 + wild * 0.7) + i * 0.29) % 1;
    const x = HALF * 0.78 * Math.sin(i * 2.4);
    const r = (10 + 13 * Math.abs(Math.sin(i * 1.7))) * (1 + wild) * Math.sin(Math.PI * own) ** 0.6;
    return (
      disc(x, RIM - 4 - 20 * own * (1 + wild), r, light) + disc(x - r * 0.3, RIM - 8 - 20 * own, r * 0.26, '#FFFFFF')
    );
  });
  return {
    behind: disc(0, RIM, HALF, '#191622', 46) + disc(0, RIM + 4, HALF * 0.92, deep, 37) + brew + bubbles,
    before:
      logs.join('') +
      rect(-150, LOW - 40, 26, 84, iron, 8) +
      rect(124, LOW - 40, 26, 84, iron, 8) +
      fire +
      fill(`${belly}M${-HALF} ${RIM}A${HALF} 46 0 0 0 ${HALF} ${RIM}Z`, iron) +
      fill(
        `M${HALF * 0.5} ${RIM + 60}C${HALF * 0.86} ${RIM + 120} ${HALF * 0.6} ${LOW - 50} ${HALF * 0.2} ${LOW - 16}C${HALF * 0.9} ${LOW - 30} ${HALF + 34} ${RIM + 130} ${HALF * 0.94} ${RIM + 40}Z`,
        '#4A4460',
      ) +
      fill(
        `M${-HALF - 16} ${RIM - 4}A${HALF + 16} 52 0 0 0 ${HALF + 16} ${RIM - 4}L${HALF} ${RIM}A${HALF} 40 0 0 1 ${-HALF} ${RIM}Z`,
        '#56506E',
      ) +
      line(`M${-HALF - 8} ${RIM + 60}q-46 14 -16 66`, '#56506E', 13) +
      line(`M${HALF + 8} ${RIM + 60}q46 14 16 66`, '#56506E', 13),
    /** Where a belly like that is hidden by what runs down. */
    belly,
  };
}

/** One cloud, however many puffs it is made of. */
const steam = (clock: number, part: number, colour: string, size = 1) =>
  [1, 0.62]
    .map((inner, nth) =>
      group(
        { opacity: Math.min(0.9, (nth ? 0.3 : 0.42) * part) },
        times(13, i => {
          const own = (clock * 0.2 + i / 13) % 1;
          return disc(
            110 * Math.sin(i * 2.6) * (0.3 + own) + 40 * Math.sin(clock * 0.8 + own * 6) - nth * 16,
            RIM - 10 - 520 * own - nth * 14,
            (40 + 74 * Math.sin(Math.PI * own ** 0.8)) * size * inner * Math.min(1, 5 * (1 - own)),
            nth ? '#FFFFFF' : colour,
          );
        }),
      ),
    )
    .join('');

/** It runs down on all sides, and out over the floor. */
function flood(part: number, clock: number, [deep, light]: Brew) {
  if (part <= 0) return '';
  const sheet = (tone: string, far: number, nth: number) => {
    const tongues = times(7, i => {
      const [left, wide] = [-HALF - 24 + i * 67, 67];
      const long = far * part * (0.55 + 0.45 * Math.sin(i * 2.3 + nth * 2) ** 2) + 8 * Math.sin(clock * 4 + i);
      return `C${left + 4} ${RIM + long * 1.32} ${left + wide * 0.86} ${RIM + long * 1.32} ${left + wide} ${RIM + long * 0.5}`;
    });
    return fill(`M${-HALF - 24} ${RIM - 20}V${RIM + far * part * 0.5}${tongues}V${RIM - 20}Z`, tone);
  };
  const crown = (tone: string, up: number) =>
    times(10, i =>
      disc(
        -212 + i * 47,
        RIM - 6 - up * part * (1 + 0.5 * Math.sin(clock * 4 + i * 2)),
        34 + 16 * Math.sin(i * 3) ** 2,
        tone,
      ),
    );
  const wide = Math.max(0, part - 0.4) * 1.66;
  const pool = disc(0, 34, 470 * wide, deep, 50 * wide) + disc(-60, 26, 330 * wide, light, 24 * wide);
  return pool + sheet(deep, 330, 0) + sheet(light, 210, 1) + crown(deep, 34) + crown(light, 12);
}

/** It has had enough of the pot: two legs, two eyes, and it goes. */
function walker(clock: number, [deep, light]: Brew) {
  const step = Math.sin(clock * 10);
  return (
    line(`M-34 -40L${-34 + 26 * step} 0h20`, deep, 15) +
    line(`M34 -40L${34 - 26 * step} 0h20`, deep, 15) +
    fill(
      `M-96 -50C-116 -150 -70 -${206 + 9 * step} 0 -${214 + 9 * step}C74 -${206 + 9 * step} 116 -140 96 -50C70 -20 -70 -20 -96 -50Z`,
      deep,
    ) +
    fill('M-70 -120C-66 -176 -34 -196 0 -198C-40 -180 -50 -150 -50 -112Z', light) +
    disc(14, -142, 21, '#FFFFFF') +
    disc(64, -142, 19, '#FFFFFF') +
    disc(23, -140, 9, '#241C2C') +
    disc(71, -140, 9, '#241C2C') +
    line('M26 -96q20 15 42 -2', '#241C2C', 7)
  );
}

const soot = ([x, y]: Point, part: number) =>
  [
    [-30, -10, 24],
    [20, -34, 20],
    [34, 10, 22],
    [-14, 32, 20],
    [-8, -52, 24],
    [8, 4, 13],
  ]
    .map(([dx, dy, r]) => disc(x + dx!, y + dy!, r!, '#22301E', r! * 0.8, { opacity: 0.66 * part }))
    .join('');

const WOOD = '#9A6A3E';
const HEART = 'M0 34C-60 -6 -44 -52 -14 -44C-4 -41 0 -30 0 -26C0 -30 4 -41 14 -44C44 -52 60 -6 0 34Z';

/** Round and round, until it does what it does; and whoever stirs it answers. */
export function brewing(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const end = endOf(told);
  const [old, later] = brewsIn(told);
  const turn = from(0.46, 0.56);
  const brew = turn > 0.5 ? later : old;
  const isUp = isUpright(scene);
  const k = isUp ? 0.84 : 1;
  const has = (one: End) => end === one;
  const bang = has('bang') ? from(0.42, 0.47) : 0;
  const after = has('bang') ? from(0.47, 0.68) : 0;
  const over = has('over') ? from(0.38, 0.84) : 0;
  const comes = has('leaves') || what ? from(0.4, 0.56) : 0;
  const tastes = has('tastes') ? from(0.42, 0.56) : 0;
  const laughs = has('laughs') ? from(0.34, 0.44) : 0;
  const isChanged = old !== later || has('heart');
  const isStartled = bang > 0.1 || over > 0.25 || comes > 0.2;
  const x = isUp ? 110 : 140;

  // The spoon goes round in it, and both hands with that.
  const round = clock * 3.4;
  const rim = RIM * k;
  const dip: Point = [x - 10 + 90 * k * Math.cos(round), rim + 4 + 14 * Math.sin(round)];
  const top: Point = [x - 205 * k + 26 * Math.cos(round), rim - 142 + 8 * Math.sin(round)];
  const along = (part: number): Point => [mix(top[0], dip[0], part), mix(top[1], dip[1], part)];
  const size = one.isPerson ? 1.12 / Math.max(0.7, Math.min(1.1, one.high)) : seenAs(one, 500, 620);
  const px = x - (isUp ? 258 : 350) - (isUp ? 0 : 46) * Math.max(over, comes, bang);
  const [lip, flail] = [[px + 96, -one.tall * size * 0.72] as Point, 20 * Math.sin(clock * 16)];
  const spoonAt: Point = [mix(along(0.1)[0], lip[0], tastes), mix(along(0.1)[1], lip[1] + 46, tastes)];
  const hands: readonly [Point, Point] = isStartled
    ? [
        [px + 150, -450 - flail],
        [px - 130, -450 + flail],
      ]
    : tastes > 0.05
      ? [[px + 100, rim - 30], spoonAt]
      : [along(0.3), along(0.04)];
  const isWorried = /\b(?:worr\w*|scared|afraid|nervous)\b/i.test(told);
  const isSly =
    !isSoup(told) && /witch|sorcer|warlock/i.test(one.noun) && !/\b(?:cosy|cozy|good|kind|young|little)\b/i.test(told);
  const idle = /\b(?:sad|cry\w*)\b/i.test(told) ? 'sorrow' : isSly ? 'sly' : 'glad';
  const answer = tastes > 0.6 ? 'love' : isChanged && turn > 0.4 ? (isWorried ? 'worry' : 'surprise') : idle;
  const face = isStartled ? 'shocked' : laughs > 0.3 ? 'laugh' : answer;
  const seen = one.act({
    x: px,
    y: 20,
    scale: size,
    hands: one.isPerson ? hands : undefined,
    pose: {
      face,
      gaze: 0.6,
      nod: laughs > 0.3 ? -14 + 5 * Math.sin(clock * 13) : isStartled ? -6 : 4,
      lean: isStartled ? -9 : laughs > 0.3 ? -5 + 2 * Math.sin(clock * 13) : 3 + 2 * Math.sin(round),
      wind: 0.1 + bang * (1 - after),
      wave: clock,
    },
  });
  const [sx, sy] = hands[1];
  const spoon = isStartled
    ? line(`M${x} ${rim}L${x - 100} ${rim - 150}`, WOOD, 17)
    : tastes > 0.05
      ? line(`M${sx + 20} ${sy - 24}L${sx + 150} ${sy + 34}`, WOOD, 15) +
        disc(sx + 14, sy - 27, 29, '#B88450', 18) +
        disc(sx + 14, sy - 31, 22, brew[1], 12)
      : line(`M${dip[0]} ${dip[1]}L${top[0]} ${top[1]}`, WOOD, 17);
  const bits = isSoup(told)
    ? times(7, i => {
        const a = clock * 0.9 + i * 0.9;
        const tone = ['#F4E4B0', '#F0602A', '#6EB84A'][i % 3]!;
        return disc(146 * Math.cos(a), RIM + 2 + 24 * Math.sin(a), 24, tone, 13);
      })
    : '';
  const { behind, before } = pot(clock, brew, bits, Math.max(over, bang * (1 - after), 0.4 * turn));
  const hung = (drawing: string) => place(drawing, { x, scale: k });

  // Whoever else is there sits at the other side, and sees it.
  const guests = to.slice(0, 2).map((other: Player, i) => {
    const jump = isStartled ? 40 * Math.abs(Math.sin(clock * 7 + i)) * (1 - from(0.8, 1)) : 0;
    return other.draw({
      x: x + (isUp ? 190 : 390) + i * 150,
      y: 66 + 20 * i - jump,
      scale: other.isPerson ? 0.9 : seenAs(other, isUp ? 170 : 230, 330),
      flip: true,
      pose: { face: isStartled ? 'shocked' : 'glad', gaze: 0.8, lean: isStartled ? -8 : 0 },
      as: { gait: isStartled ? 'stand' : 'sit' },
    });
  });

  // What comes out of it goes its own way.
  const out = from(0.42, 0.58);
  const gone = from(0.6, 1);
  const at: Point = [
    x + (isUp ? 170 : 330) * Math.min(1, out * 1.2) + (isUp ? 40 : 110) * gone,
    mix(rim + 120, 74, out ** 2) - 330 * Math.sin(Math.PI * out) ** 0.8,
  ];
  const put = { x: at[0], y: at[1], isAloft: out < 1 };
  const leaver = what
    ? going(what, { ...put, scale: seenAs(what, 250, 360) }, gone * 300).drawing
    : place(walker(clock, brew), { x: at[0], y: at[1], scale: isUp ? 1.1 : 1.3 });
  const isIn = out < 0.4;

  const cloud = many(24, 5, ({ between }, i) => {
    const a = between(0, 6.283);
    const far = (90 + 330 * after ** 0.6) * between(0.4, 1);
    const size = between(70, 130) * Math.min(1, bang * 1.4) * (1 - after) ** 0.7;
    return disc(
      Math.cos(a) * far,
      RIM - 90 - 170 * after + Math.sin(a) * far * 0.8,
      size,
      [brew[1], brew[0], '#F2FFE6'][i % 3]!,
    );
  });
  const love =
    has('heart') && turn > 0
      ? place(fill(HEART, '#FF7AB0') + disc(-16, -22, 9, '#FFD0E4'), {
          x: x + 16 * Math.sin(clock * 2),
          y: rim - 60 - 210 * from(0.5, 0.9),
          scale: 0.4 + 2.1 * from(0.5, 0.78) + 0.1 * Math.sin(clock * 7),
        })
      : '';
  const isSmoky = after > 0 || /\b(?:smoke|steam|fog|vapou?r)\b/i.test(told);
  const [hx, hy] = seen.head;
  const drawing =
    hung(steam(clock, isSmoky ? 1.8 : 1, brew[1], isSmoky ? 1.25 : 0.9)) +
    seen.drawing +
    hung(behind) +
    (comes > 0 && isIn ? leaver : '') +
    (tastes > 0.05 ? '' : spoon) +
    hung(before + flood(over, clock, brew)) +
    (tastes > 0.05 ? spoon : '') +
    guests.join('') +
    (comes > 0 && !isIn ? leaver : '') +
    love +
    (after > 0.05 ? soot([hx + 6, hy + 60 * size * one.high], after) : '') +
    (bang > 0 && after < 1 ? hung(cloud) : '');
  // What became of whoever stood there is what one wants to see.
  const near = has('bang') ? from(0.66, 0.8) : 0;
  const right = isUp ? 350 : to.length || what || has('leaves') ? 600 : 440;
  return shown(
    scene,
    drawing,
    {
      left: mix(isUp ? -340 : -440, hx - 250, near),
      right: mix(right, hx + 330, near),
      top: mix(-740, hy - 110, near),
      low: mix(70, hy + 420, near),
    },
    {
      glow:
        shine(x, rim - 40, 330 + 40 * Math.sin(clock * 4), brew[1], 0.42) +
        shine(x, 10, 300, '#FF9A3E', 0.4 + 0.06 * Math.sin(clock * 17)) +
        shine(x, rim - 120, 1000, '#F4FFC8', bang * (1 - after)),
    },
  );
}
