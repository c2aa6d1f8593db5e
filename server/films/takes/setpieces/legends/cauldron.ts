/*
 * Draws somebody stirring a cauldron and what the brew then does. The words of the beat are
 * searched for colours, an ending and small extras, and each of these becomes a progress value
 * that stays at 0 when it is not told. From those values come the hands, the face, the spoon and
 * whatever goes into the pot or leaves it. The pieces are made as strings first and joined at the
 * end, back to front, with the pot split in two so that things can stand inside it. Nothing is
 * remembered from one call to the next.
 */
import { disc, fill, line, many, mix, type Point, place, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, going, isUpright, seenAs, shown } from '../kit';
import { helped, lapping, sisters, sistersOf, sprinkled, tempered, tinted, withoutTurn } from './coven';
import { type Brew, flood, pot, RIM, steam, walker } from './pot';

/** What brews over the fire, who stirs it, and what becomes of it. */

const BREWS: readonly (readonly [said: RegExp, deep: string, light: string])[] = [
  [/\bgreen\b/i, '#3E9E3A', '#9CF05E'],
  [/\b(?:pink|love potion)\b/i, '#D8488E', '#FF9CCB'],
  [/\b(?:purple|violet)\b/i, '#7A3EC0', '#C48CFF'],
  [/\bblue\b/i, '#2A78C8', '#7ED0FF'],
  [/\bred\b/i, '#C0303A', '#FF7A6A'],
  [/\b(?:golden?|yellow)\b/i, '#D89A1E', '#FFE06A'],
  [/\borange\b/i, '#DC6A1E', '#FFB45A'],
  [/\b(?:silver|white)\b/i, '#A8B4C8', '#F4F8FF'],
  [/\bblack\b/i, '#2A2632', '#6A6478'],
];
const SOUP: Brew = ['#D8842A', '#FFC45E'];
/**
 * Soup has a colour of its own and also keeps the cook from looking sly.
 */
const isSoup = (told: string) => /\b(?:soup|stew|porridge|broth|chili|spaghetti|pasta|dinner|ramen)\b/i.test(told);
/** "From green to pink": each colour that is told, in its order. */
function brewsIn(told: string): readonly [Brew, Brew] {
  // Sorted by where the word stands in the text, not by its place in the table: "from green to
  // pink" finds green at 5 and pink at 14, so it starts green.
  const said = BREWS.flatMap(([word, ...tones]) => {
    const at = told.search(word);
    return at < 0 ? [] : [{ at, tones }];
  }).sort((a, b) => a.at - b.at);
  // "From" and "to" count here, but just when two colours are told. With a single one a real verb
  // of change is asked for below, because "to" turns up in many sentences.
  const changes = /\b(?:turns?|changes?|becomes?|goes|from|to)\b/i.test(told);
  const first = isSoup(told) ? SOUP : (['#3E9E3A', '#9CF05E'] as const);
  if (said.length > 1 && changes) return [said[0]!.tones, said[1]!.tones];
  if (said[0] && /\b(?:turns?|changes?|becomes?|goes)\b/i.test(told)) return [first, said[0].tones];
  // Without a change soup keeps its own colour, even if another is named. The same pair is
  // returned twice, and the caller compares the two by identity to see that nothing changes.
  const own = isSoup(told) ? SOUP : (said[0]?.tones ?? first);
  return [own, own];
}

/**
 * The order is a ranking: the first pattern that fits wins, so a cook who laughs while the pot
 * explodes gets the explosion.
 */
const ENDS = {
  bang: /\b(?:explo\w*|blows? up|bang|boom|bursts?|blast\w*|backfir\w*)\b/i,
  over: /\b(?:(?:bubbl|boil|flow|spill|run|foam|froth)\w* (?:all )?over|overflow\w*)\b/i,
  leaves:
    /\b(?:something|slime|creature|blob|goo|monster|eyes?)\b(?: \w+){0,2} (?:comes?|crawls?|climbs?|jumps?|hops?|coming|crawling|climbing)\b|\b(?:soup|potion|brew|stew|porridge|it) (?:\w+ ){0,2}(?:jump|climb|crawl|hop|walk|run|escap|com)\w*(?: \w+)? (?:out|away|off)\b/i,
  heart: /\bhearts?\b/i,
  tastes: /\b(?:tast\w+|tries it|sips?|just soup|only soup|delicious|yummy|licks?)\b/i,
  laughs: /\b(?:laugh\w*|cackl\w*|giggl\w*|evil\w*|wicked\w*)\b/i,
} as const;
type End = keyof typeof ENDS;
/**
 * Gives undefined when no ending is told; then the pot is simply stirred.
 */
const endOf = (told: string) => (Object.keys(ENDS) as End[]).find(one => ENDS[one].test(told));

/**
 * Fixed blots around one point. The part fades them in together, up to an opacity of 0.66.
 */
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

const ADDS = /\b(?:drops?|dropping|adds?|adding|throws?|throwing|puts?|putting|toss\w*|sprinkl\w*|lowers?)\b/i;
const SIPS = /\b(?:drinks?|drank|sips?|slurps?|licks?|laps?|swallows?|tastes?)\b/i;
/**
 * Counts just together with the word "hand", since these verbs alone say little.
 */
const HANDED = /\b(?:comes?|coming|reach\w*|rises?|appears?|emerges?|gives?|hands|passes|offers?)\b/i;
/**
 * Chooses between disgust and delight once the spoon has reached the mouth.
 */
const BAD = /\b(?:salt\w*|face|yuck\w*|disgust\w*|awful|terrible|horrible|turns?|sick|spits?|bad)\b/i;
const WOOD = '#9A6A3E';
const HEART = 'M0 34C-60 -6 -44 -52 -14 -44C-4 -41 0 -30 0 -26C0 -30 4 -41 14 -44C44 -52 60 -6 0 34Z';

/** Round and round, until it does what it does; and whoever stirs it answers. */
export function brewing(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const end = endOf(told);
  // Colours are read from the text after withoutTurn, while the ending and the other words are
  // looked for in the full text.
  const [old, later] = brewsIn(withoutTurn(told));
  const others = sistersOf(by, told);
  const turn = from(0.46, 0.56);
  const brew = turn > 0.5 ? later : old;
  const isUp = isUpright(scene);
  // The size of the pot. What goes through hung is scaled by it; points worked out beside the pot
  // have to be multiplied by it themselves, as rim is.
  const k = isUp ? 0.84 : 1;
  const has = (one: End) => end === one;
  const bang = has('bang') ? from(0.42, 0.47) : 0;
  // Starts where bang is complete. The product bang * (1 - after) therefore swells and dies away,
  // and it drives the wind, the boiling and the flash alike.
  const after = has('bang') ? from(0.47, 0.68) : 0;
  const over = has('over') ? from(0.38, 0.84) : 0;
  const sinks = what !== undefined && ADDS.test(told);
  // A thing either goes in or comes out, never both. One that is told without a word for adding
  // comes out.
  const comes = !sinks && (has('leaves') || what) ? from(0.4, 0.56) : 0;
  // An animal that drinks takes the first place among the guests, and then the cook does not taste
  // as well.
  const isSipped = to[0] && !to[0].isPerson && SIPS.test(told);
  const tastes = has('tastes') && !isSipped ? from(0.24, 0.38) : 0;
  const one = tinted(by[0]!, told, from(0.46, 0.6));
  const laughs = has('laughs') ? from(0.34, 0.44) : 0;
  const isChanged = old !== later || has('heart');
  // Beats everything else below: it throws up the hands, leaves the spoon in the pot and sets the
  // face.
  const isStartled = bang > 0.1 || over > 0.25 || comes > 0.2;
  const x = others.length ? 20 : isUp ? 110 : 140;

  // The spoon goes round in it, and both hands with that.
  const round = clock * 3.4;
  const rim = RIM * k;
  // The lower end goes round in a wide flat ellipse and the upper end in a small one, at the same
  // angle, so the spoon swings like a real one.
  const dip: Point = [x - 10 + 90 * k * Math.cos(round), rim + 4 + 14 * Math.sin(round)];
  const top: Point = [x - 205 * k + 26 * Math.cos(round), rim - 142 + 8 * Math.sin(round)];
  // A point on the spoon, 0 at the top and 1 in the brew. Hands are placed through it, so they
  // keep their grip while it turns.
  const along = (part: number): Point => [mix(top[0], dip[0], part), mix(top[1], dip[1], part)];
  // Small people are enlarged, but within bounds: a high of 1 gives 1.12, and 0.7 or less stays at
  // 1.6.
  const size = one.isPerson ? 1.12 / Math.max(0.7, Math.min(1.1, one.high)) : seenAs(one, 500, 620);
  const px = x - (isUp ? 258 : 350) - (isUp ? 0 : 46) * Math.max(over, comes, bang);
  const [lip, flail] = [[px + 96, -one.tall * size * 0.72] as Point, 20 * Math.sin(clock * 16)];
  // Glides from the grip to the mouth as tastes grows, so the hand does not jump when tasting
  // begins.
  const spoonAt: Point = [mix(along(0.1)[0], lip[0], tastes), mix(along(0.1)[1], lip[1] + 46, tastes)];
  // A thing that already falls into the pot is not passed on, or the helping hand would be given
  // it too.
  const help =
    /\bhand\b/i.test(told) && HANDED.test(told) ? helped(sinks ? undefined : what, brew, clock, x, k, from) : undefined;
  // "The spoon stirs by itself", "and adds salt".
  const isMagic = /\b(?:by itself|on its own)\b/i.test(told);
  const salts = !help && !others.length && /\bsalt\b/i.test(told) ? from(0.6, 0.68) : 0;
  // Fright comes first, then tasting, then stirring. The second hand is the one that holds the
  // spoon, and the drawing of the spoon relies on that while tasting.
  const hands: readonly [Point, Point] = isStartled
    ? [
        [px + 150, -450 - flail],
        [px - 130, -450 + flail],
      ]
    : tastes > 0.05
      ? [[px + 100, rim - 30], spoonAt]
      : [help?.hand ?? along(0.3), along(0.04)];
  const shaker: Point = [x - 60, rim - 190 + 14 * Math.sin(clock * 17)];
  const isWorried = /\b(?:worr\w*|scared|afraid|nervous)\b/i.test(told);
  const isSly =
    !isSoup(told) && /witch|sorcer|warlock/i.test(one.noun) && !/\b(?:cosy|cozy|good|kind|young|little)\b/i.test(told);
  const idle = /\b(?:sad|cry\w*)\b/i.test(told) ? 'sorrow' : isSly ? 'sly' : 'glad';
  // Ranked from the strongest cause down: the taste, a helping hand, a drinking animal, a changed
  // brew, and at last the usual mood.
  const answer =
    tastes > 0.45
      ? BAD.test(told)
        ? 'disgust'
        : 'love'
      : help && help.comes > 0.3
        ? help.takes > 0.6
          ? 'laugh'
          : 'surprise'
        : isSipped && from(0.56, 0.62) > 0.5
          ? 'shocked'
          : isChanged && turn > 0.4
            ? isWorried
              ? 'worry'
              : 'surprise'
            : idle;
  const face = isStartled ? 'shocked' : laughs > 0.3 ? 'laugh' : (tempered(told, clock, 0) ?? answer);
  const seen = one.act({
    x: px,
    y: 20,
    scale: size,
    hands: !one.isPerson || isMagic ? undefined : salts > 0.3 ? [shaker, along(0.04)] : hands,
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
  // Seven pieces 0.9 apart make 6.3, about one full turn, so they ring the pot evenly. They use
  // RIM and not rim, because the pot is scaled afterwards.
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
  const around = sisters(others, told, clock, x, k, tastes);
  // Beside sisters there is no room for guests. Otherwise the first two are taken, without the one
  // who is already drinking.
  const guests = to.slice(isSipped ? 1 : 0, others.length ? 0 : 2).map((other: Player, i) => {
    const jump = isStartled ? 40 * Math.abs(Math.sin(clock * 7 + i)) * (1 - from(0.8, 1)) : 0;
    const put = { x: x + (isUp ? 190 : 390) + i * 150, y: 66 + 20 * i - jump };
    const pet = sat(other, {
      ...put,
      high: 250,
      clock,
      flip: true,
      face: isStartled ? 'shocked' : 'glad',
      eyes: [0.8, -0.5],
    });
    // Whoever sat can seat is done here; the rest are drawn in the ordinary way at the same spot.
    if (pet) return pet;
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
  // Starts 120 below the rim, leaps in an arc and lands beside the pot at 96; from 0.6 on it moves
  // further away.
  const at: Point = [
    x + (isUp ? 70 : 330) * Math.min(1, out * 1.2) + (isUp ? 50 : 110) * gone,
    mix(rim + 120, 96, out ** 2) - 330 * Math.sin(Math.PI * out) ** 0.8,
  ];
  const put = { x: at[0], y: at[1], isAloft: out < 1 };
  const leaver = what
    ? going(what, { ...put, scale: seenAs(what, 250, 360) }, gone * 300).drawing
    : place(walker(clock, brew), { x: at[0], y: at[1], scale: isUp ? 1.1 : 1.3 });
  // Early in the leap it is painted before the front of the pot and so rises from inside; later it
  // is painted over it.
  const isIn = out < 0.4;
  // Out of her hand, over the rim and down into it.
  const [drop, sunk] = [from(0.12, 0.34), from(0.34, 0.46)];
  // It falls in an arc to 40 under the rim and then sinks, hidden by the front of the pot, until
  // sunk reaches 0.6 and it is left out.
  const added =
    what && sinks && sunk < 0.6
      ? what.draw({
          x: mix(px + 130, x + 10, drop),
          y: mix(rim - 200, rim + 40, drop ** 2) - 190 * Math.sin(Math.PI * drop) + 60 * sunk,
          scale: seenAs(what, 150, 210),
          isAloft: true,
        })
      : '';
  const splash = sinks
    ? times(12, i => {
        const own = sunk * (1.1 + (i % 3) * 0.2);
        return own > 0 && own < 1.3
          ? disc(
              x + (i - 5.5) * 30 * own,
              rim - 260 * Math.sin(Math.min(1, own / 1.3) * Math.PI),
              17 - (i % 3) * 3,
              brew[1],
            )
          : '';
      })
    : '';

  // The puffs fly outwards from 90 to at most 420 while they shrink to nothing, so the cloud
  // clears by itself.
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
  // Back to front. Between the two halves of the pot belongs whatever stands in the brew; the
  // spoon moves behind the front half for stirring and before it for tasting.
  const drawing =
    hung(steam(clock, isSmoky ? 1.8 : 1, brew[1], isSmoky ? 1.25 : 0.9)) +
    around.map(({ drawing, isBehind }) => (isBehind ? drawing : '')).join('') +
    seen.drawing +
    hung(behind) +
    (help?.arm ?? '') +
    (comes > 0 && isIn ? leaver : '') +
    (tastes > 0.05 ? '' : spoon) +
    (drop < 1 || sunk > 0 ? added : '') +
    hung(before + flood(over, clock, brew)) +
    splash +
    (tastes > 0.05 ? spoon : '') +
    (help?.gift ?? (salts > 0.3 ? sprinkled(shaker, clock, k) : '')) +
    (isSipped ? lapping(to[0]!, clock, x, k, from) : '') +
    around.map(({ drawing, isBehind }) => (isBehind ? '' : drawing)).join('') +
    guests.join('') +
    (comes > 0 && !isIn ? leaver : '') +
    love +
    (after > 0.05 ? soot([hx + 6, hy + 60 * size * one.high], after) : '') +
    (bang > 0 && after < 1 ? hung(cloud) : '');
  // What became of whoever stood there is what one wants to see.
  const near = has('bang') ? from(0.66, 0.8) : 0;
  const right = isUp ? 350 : to.length || (what && !sinks) || has('leaves') ? 600 : 440;
  // After an explosion the frame closes in on the head from 0.66 to 0.8, when the soot is nearly
  // or fully there. In other scenes near stays 0 and the wide frame holds.
  return shown(
    scene,
    drawing,
    {
      left: mix(isUp ? (others.length ? -370 : -340) : -440, hx - 250, near),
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
