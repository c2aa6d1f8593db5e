/*
 * Draws four waterside scenes as SVG markup: a thing thrown off a quay, a thing sinking, a body
 * hauled out on a rope, and a dead hand that still holds something. Each drawing function reads
 * the people, the thing and the light out of `stage.told` with patterns, turns the running time
 * into phases from 0 to 1, and joins its shapes from back to front, so the order of joining is the
 * depth. `quays` ties each function to the patterns and words kept with it. The code here holds no
 * state between frames.
 */
import { beam, place } from '../../../assets/src/lib/svg';
import { afoot, type Spot, type Walker } from './afoot';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { pinch } from './lostfound';
import { backOf, doerOf, isHer, type One, pairIn } from './pair';
import { falling, splashes } from './rain';
import { ANYBODY, WET, WORN } from './words';

/** Harbours at night and in the morning: what is thrown in there, what is pulled out, and what lies on a pier. */

const FOGGY = /\bfog\w*|\bmist\w*/;

/**
 * Eight clouds stand 340 apart and move 340 to the right while `time` runs from 0 to 1, so cloud 0
 * goes from -1350 to -1010, where cloud 1 began. A new spacing has to go into both terms, or the
 * drift no longer ends on the next cloud's place.
 */
export const fog = (time: number, y: number, seed: number, strength: number) =>
  many(8, seed, ({ between }, i) => {
    // It drifts as far as from one cloud to the next, so that a loop has no cut.
    const x = -1350 + i * 340 + 340 * time;
    // The glow is round and is pressed flat by the scale: a radius of 560 stays 560 across but
    // becomes about 157 in height.
    return `<g transform="translate(${x} ${y + between(-24, 24)}) scale(1 0.28)">${shine(0, 0, 560, '#B4C2D8', strength)}</g>`;
  });

/** Cranes, a ship with its lights, and sheds: all of it stands on 0. */
export const port = (time: number, far: string, near: string, isLit: boolean) =>
  times(11, i => rect(-1150 + i * 215, -60 - ((i * 47) % 90), 200, 170, far)) +
  [-760, -420, 650]
    .map((x, i) =>
      place(
        line('M-70 0L-40 -300M70 0L40 -300M-56 -120H56M-46 -220H46', near, 13) +
          rect(-58, -352, 116, 56, near, 5) +
          line(`M-130 -346L30 -380L${i % 2 ? 300 : 340} -500M30 -380L10 -470L320 -500M300 -496V-270`, near, 10) +
          (isLit ? disc(320, -504, 7, '#FF5A4A') + shine(320, -504, 60, '#FF5A4A', 0.7) : ''),
        { x, y: 30, flip: i === 2 },
      ),
    )
    .join('') +
  place(
    fill('M-330 0L-290 84H280L340 -16H210V-60H-330Z', near) +
      rect(-290, -150, 190, 92, far, 6) +
      rect(-230, -214, 50, 66, near) +
      (isLit
        ? times(6, i => rect(-276 + i * 30, -126, 17, 20, '#FFD080', 3)) +
          times(9, i => disc(-240 + i * 62, 8, 6, '#FFD080'))
        : ''),
    { x: 260, y: 24 + 4 * sway(time, 1) },
  );

/**
 * The first row that matches wins, so the order decides when several things are named: "a letter
 * in a bottle" gives the letter, since that row stands above the bottle. The last row matches any
 * character and must stay last; it gives the sack and lets the lookups use `!` on any text that
 * isn't empty. Each picture is drawn round the point where it is held, which is why the suitcase
 * hangs below 0 with its handle there.
 */
const THROWN: readonly (readonly [RegExp, string])[] = [
  [
    /\b(?:suitcase|briefcase|luggage)\b/,
    place(
      rect(-78, 4, 156, 108, '#9A5E36', 10) +
        line('M-26 4V-14H26V4', '#5E3620', 11) +
        rect(-78, 40, 156, 8, '#6A3E22') +
        rect(-44, 34, 15, 22, '#E0B860') +
        rect(30, 34, 15, 22, '#E0B860'),
      {},
    ),
  ],
  [
    /\b(?:pistol|gun|revolver|weapon)\b/,
    fill('M-30 -26H70V4H4L-6 18L-18 56H-50L-40 4Z', '#3A404E') +
      rect(-30, -26, 100, 9, '#8A92A4') +
      line('M0 6q4 20 20 14', '#3A404E', 6),
  ],
  [/\b(?:knife|dagger)\b/, fill('M0 -8H92Q104 2 84 10H0Z', '#E0E6EE') + rect(-50, -10, 54, 22, '#5A3424', 8)],
  [/\b(?:phone|mobile|cell\w*)\b/, rect(-22, -40, 44, 78, '#16181F', 9) + rect(-17, -32, 34, 60, '#7AC8F0', 3)],
  [
    /\bring\b/,
    disc(0, 0, 19, 'none', 19, { stroke: '#F4C84A', strokeWidth: 8 }) + fill('M-12 -22L0 -40L12 -22L0 -10Z', '#DFF4FF'),
  ],
  [
    /\bkeys?\b/,
    disc(-20, 0, 17, 'none', 17, { stroke: '#E8C060', strokeWidth: 9 }) +
      line('M-2 0H48M34 0V17M46 0V19', '#E8C060', 9),
  ],
  [
    /\b(?:letters?|photo\w*|papers?|book|diary)\b/,
    rect(-46, -32, 92, 64, '#F4ECD8', 4) + line('M-46 -32L0 6L46 -32', '#B8A888', 6),
  ],
  [
    /\b(?:bottle|message)\b/,
    fill('M-16 -62H16V-30Q34 -20 34 4V50H-34V4Q-34 -20 -16 -30Z', '#5AA07A') + rect(-14, -78, 28, 20, '#B8865A', 4),
  ],
  [
    /\b(?:flowers?|roses?|bouquet|wreath)\b/,
    line('M0 50V-10M-14 44L-26 -10M14 44L26 -10', '#3E7A4E', 7) +
      [-30, 0, 30].map(x => disc(x, -24, 21, '#E0405A') + disc(x, -24, 9, '#B02A44')).join(''),
  ],
  [/./, fill('M-50 80Q-78 0 -26 -22H26Q78 0 50 80Z', '#5A5248') + line('M-30 -20H30', '#3A342E', 11)],
];

/**
 * This pattern finds who does the throwing, cuts the text at the verb and tells which acts come
 * before it. It has no `g` flag, and must not get one: a shared pattern with that flag remembers
 * its last position between calls of `test`.
 */
const THROWS = /\b(?:throw(?:s|ing)?|threw|toss(?:es|ing)?|drops?|dropping|hurls?|flings?|chucks?|dumps?|dumping)\b/;

/** First a look at the watch, perhaps, or a cigarette; then an arm, a splash, and a look around. */
function throwsIn(time: number, stage: Stage) {
  const { told } = stage;
  // `t` times what the figure does, while the plain `time` goes on driving what repeats, such as
  // fog, smoke, rain and the glints on the water.
  const t = turned(time, stage);
  const [he, she] = pairIn(told);
  // If no doer is found, the whole text decides whether it is a woman.
  const isWoman = isHer(doerOf(told, THROWS) || told);
  // The order of the spreads matters. The person from the pair comes first, then the fixed crown,
  // cut and hat replace theirs. The grey coat comes last and only when no garment is named, so
  // that a garment in the text keeps the colour the pair gave it. The word "man" is enough for a
  // fedora, unless the text says "no hat".
  const who: Walker = {
    ...(isWoman ? she : he),
    crown: false,
    cut: 'coat',
    hat:
      !isWoman && !/\bno hat\b/.test(told) && /\b(?:hat|man|detective|spy|gangster|coat)\b/.test(told)
        ? 'fedora'
        : undefined,
    ...(/\b(?:coat|jacket|dress|suit|jumper)\b/.test(told) ? {} : { coat: '#6E7484' }),
  };
  // Only the text from the verb on is searched for the thing. In "a man with a gun throws a ring"
  // the gun lies before the verb, so the ring is drawn although the gun's row comes first. Without
  // a verb the search gives -1, and the whole text is kept.
  const after = told.slice(Math.max(0, told.search(THROWS)));
  const thing = THROWN.find(([word]) => word.test(after))![1];
  // A word for night beats the words for day, so "the night before dawn" is drawn dark.
  const isDay = /\b(?:day|dawn|morning|sunset|sunrise|dusk|evening sun)\b/.test(told) && !/\bnight/.test(told);
  // What they do before it, in the order of the telling.
  const first = [
    { name: 'smoke', at: told.search(/\b(?:cigar\w*|smok\w*)\b/) },
    {
      name: 'watch',
      at: told.search(/\b(?:looks? at (?:his|her|the) (?:pocket ?)?watch|checks? (?:his|her|the) (?:watch|time))\b/),
    },
  ]
    .filter(({ at }) => at >= 0 && at < told.search(THROWS))
    .sort((a, b) => a.at - b.at);
  // Each act before the throw takes a slot of 0.17, and all later phases count from here: 0.06
  // with no act, 0.23 with one, 0.40 with two. Any new phase of the throw should be given relative
  // to `from`, or it will run into those acts.
  const from = 0.06 + 0.17 * first.length;
  // Gives how far an act is on its way, rising to 1, holding, and falling back to 0. In slot 0 it
  // rises from 0.02 to 0.07 and falls from 0.15 to 0.20; in slot 1 the same happens 0.17 later,
  // ending at 0.37. Both ends lie before `from`, so the arm is free when the throw begins.
  const act = (name: string) => {
    const i = first.findIndex(one => one.name === name);
    // An act that is not in the text, or comes after the throw, has no slot and stays at 0.
    return i < 0 ? 0 : done(t, 0.02 + 0.17 * i, 0.07 + 0.17 * i) * (1 - done(t, 0.15 + 0.17 * i, 0.2 + 0.17 * i));
  };
  const smokes = first.some(({ name }) => name === 'smoke');
  const ember = smokes ? done(t, 0.1, 0.14) : 0;
  // The arm goes back until `from` + 0.12 and swings from + 0.13 to + 0.20. The thing leaves at +
  // 0.185, near the end of that swing.
  const back = done(t, from, from + 0.12);
  const swing = done(t, from + 0.13, from + 0.2);
  // The flight lasts 0.2 and ends at `from` + 0.385, which is exactly where `splash` starts. The
  // two numbers belong together: change one alone and the water rises before the thing is there,
  // or too late.
  const fly = Math.min(1, Math.max(0, (t - from - 0.185) / 0.2));
  const splash = Math.min(1, Math.max(0, (t - from - 0.385) / 0.3));
  // Somebody who neither smoked nor looked at a watch looks round in any case, as there is time
  // left for it.
  const about =
    /\blooks? (?:around|round|about|over|back)|\bseen (?:him|her)|\bwatch(?:es|ing) (?:him|her)|\bnobody sees/.test(
      told,
    ) || first.length === 0;
  // Runs from 1 to -1 and back to 1, and is used as a sideways scale, so the figure turns by being
  // mirrored. With no act before, it turns away from 0.56 to 0.61 and back from 0.80 to 0.85.
  // Where the scale would come near 0 it is held at 0.06, so the figure never shrinks to nothing
  // in the turn.
  const face = about ? 1 - 2 * done(t, from + 0.5, from + 0.55) * (1 - done(t, from + 0.74, from + 0.79)) : 1;
  const [x, y] = [-150, 296];
  // What is light is thrown from higher up: the hand goes back to -40 and lets go at -96, while a
  // heavy thing starts at 70 and leaves at -10. Smaller numbers are higher. There is no word end
  // in the pattern, so "keys" and "rings" count too.
  const isLight = /\b(?:ring|key|phone|letter|photo|pistol|gun|revolver|knife|flower|rose|bottle)/.test(after);
  const rest: Spot = [x + 16, 78];
  const aim: Spot = [x - 96, isLight ? -40 : 70];
  const end: Spot = [x + 176, isLight ? -96 : -10];
  const drop = done(t, from + 0.24, from + 0.36);
  const lip: Spot = [x + 72, -214];
  const up = act('smoke');
  // Three cases, tested in this order: the cigarette at the lips, the swing with its
  // follow-through, and the arm at rest or going back. They join without a jump, since a finished
  // `back` and a `swing` of 0 both give `aim`. The sine lifts the hand by 40 in the middle of the
  // swing, and `drop` then brings it down to `rest`.
  const arm: Spot =
    up > 0
      ? [mix(rest[0], lip[0] + 12, up), mix(rest[1], lip[1] + 14, up)]
      : swing > 0
        ? [
            mix(mix(aim[0], end[0], swing), rest[0], drop),
            mix(mix(aim[1], end[1], swing) - 40 * Math.sin(swing * 3.14), rest[1], drop),
          ]
        : [mix(rest[0], aim[0], back), mix(rest[1], aim[1], back)];
  const glance = act('watch');
  // The body leans back by 9, then forward by up to 13, and `drop` straightens it again. The thing
  // is placed at the hand this call returns, not at the `arm` that was asked for, so this has to
  // come before `inHand`. Body and arm come back apart, which lets the thing be drawn between
  // them.
  const one = afoot(who, {
    x,
    y,
    high: 600,
    lean: mix(0, -9, back) * (1 - swing) + 13 * swing * (1 - drop),
    hand: arm,
    far: glance > 0 ? [mix(x + 10, x + 112, glance), mix(80, -104, glance)] : undefined,
    mien: { nod: 14 * glance + 6 * up, shut: 0.15 },
  });
  // Waiting to be thrown, it hangs in the other hand's place: in this one once it is free.
  const inHand =
    up > 0 || (smokes && t < 0.2 && first[0]?.name === 'smoke')
      ? ''
      : place(thing, { x: one.hand[0], y: one.hand[1], turn: -30 * back * (1 - swing), scale: isLight ? 0.86 : 0.8 });
  // The point in the water where the flight ends and from which rings and drops start.
  const [sx, sy] = [430, 388];
  // A straight way from `end` to the water, with a sine that lifts it by 190 halfway. For a light
  // thing the middle would be (228, 146) and becomes (228, -44). At 0 and 1 the sine adds nothing,
  // so it starts at the hand and lands on the water.
  const flying = place(thing, {
    x: mix(end[0], sx, fly),
    y: mix(end[1], sy, fly) - 190 * Math.sin(fly * Math.PI),
    turn: 400 * fly,
    scale: isLight ? 0.86 : 0.8,
  });
  const water =
    splash > 0
      ? times(3, i => {
          // Each ring starts 0.16 after the one before it, so when the first has spread fully the
          // third is only at 0.68.
          const own = Math.max(0, splash - i * 0.16);
          return disc(sx, sy + 6, 260 * own, 'none', 40 * own, {
            stroke: '#DCE8F8',
            strokeWidth: 6,
            opacity: 0.8 * (1 - own),
          });
        }) +
        many(18, 4, ({ between }, i) => {
          // The drops are quicker than the rings: they are up and down again when `splash` is
          // about 0.59, and are then made invisible.
          const own = Math.min(1, splash * 1.7);
          const way = between(-1, 1);
          return disc(
            sx + way * 130 * own,
            sy - between(160, 340) * Math.sin(own * Math.PI),
            17 * (1 - own * 0.6),
            '#E8F2FF',
            i % 2 ? 15 : 10,
            { opacity: own < 1 ? 0.95 : 0 },
          );
        })
      : '';
  const tones = isDay ? ['#5A6A96', '#D89A8A', '#FFD0A0'] : ['#0A1028', '#1C2A4C', '#46587A'];
  // The thing in the hand is part of the mirrored group, but the flying one, the smoke and the
  // splash lie outside it and keep their places when the figure turns. At a `swing` of 0.7 the
  // copy in the hand gives way to the flying one, so the two are not drawn together, and the
  // flying one goes when `fly` reaches 1.
  const scene =
    sky(tones, -450, 190) +
    (isDay
      ? shine(420, 130, 520, '#FFE0B0', 0.8)
      : disc(420, -300, 46, '#DCE4F0', undefined, { opacity: 0.7 }) + shine(420, -300, 260, '#A8B8E0', 0.5)) +
    place(port(time, isDay ? '#7A6E8A' : '#1E2A4A', isDay ? '#5A4E6E' : '#121A34', !isDay), { y: 190 }) +
    rect(-1300, 216, 2600, 1200, isDay ? '#8A7E9A' : '#1E2E50') +
    times(13, i =>
      rect(
        -200 + ((i * 397) % 1000) + 20 * sway(time, 1, i / 7),
        240 + i * 17,
        110 + (i % 4) * 40,
        6,
        isDay ? '#FFE0C0' : '#7A94BC',
        3,
        { opacity: 0.4 },
      ),
    ) +
    (FOGGY.test(told) || !isDay ? fog(time, 200, 3, FOGGY.test(told) ? 0.7 : 0.35) : '') +
    // The quay, with its edge, a bollard and a lamp.
    fill('M-1300 296H60L96 330V900H-1300Z', isDay ? '#6A6070' : '#2A3048') +
    fill('M60 296L96 330V900H60Z', isDay ? '#4E4658' : '#161C30') +
    times(6, i => line(`M${-1200 + i * 230} 298L${-1300 + i * 250} 460`, '#000000', 4, { opacity: 0.25 })) +
    rect(-1300, 292, 1362, 10, isDay ? '#B8A8AC' : '#6A7896') +
    place(rect(-26, -62, 52, 66, '#14182A', 8) + rect(-38, -74, 76, 24, '#1E2438', 10), { x: 6, y: 304 }) +
    rect(-506, -330, 18, 640, '#0E1224') +
    fill('M-560 -330Q-497 -390 -434 -330Z', '#0E1224') +
    disc(-497, -326, 36, '#FFF0C0', 12) +
    shine(-497, -310, 520, '#FFD080', isDay ? 0.2 : 0.7) +
    disc(x, y + 6, 110, '#000000', 13, { opacity: 0.45 }) +
    `<g transform="translate(${x} 0) scale(${(Math.abs(face) < 0.06 ? 0.06 : face).toFixed(3)} 1) translate(${-x} 0)">${
      one.body +
      (smokes && t > 0.08
        ? line(`M${x + 50} -218l40 6`, '#F4EEE4', 8) +
          disc(x + 90, -212, 5, '#FF7A2A') +
          shine(x + 90, -212, 70, '#FF8A3A', 0.8 * ember)
        : '') +
      (swing < 0.7 ? inHand : '') +
      one.arm +
      (up > 0.8 ? shine(x + 98, -220, 160, '#FFB04A', 0.8) + disc(x + 96, -228, 7, '#FFD070', 14) : '')
    }</g>` +
    (smokes && t > 0.14
      ? times(6, i => {
          // Six puffs are spread evenly over one rise, and each rises three whole times while
          // `time` goes from 0 to 1, so the end meets the beginning. A puff has faded to nothing
          // when it jumps back to the cigarette.
          const own = (time * 3 + i / 6) % 1;
          return disc(
            x + 100 + 40 * own + 14 * Math.sin(own * 7 + i),
            -220 - 200 * own,
            10 + 30 * own,
            '#D8DCE8',
            undefined,
            { opacity: 0.3 * (1 - own) },
          );
        })
      : '') +
    (swing >= 0.7 && fly < 1 ? flying : '') +
    water +
    (FOGGY.test(told) ? fog(time, 330, 8, 0.4) : '') +
    (WET.test(told) ? falling(130, 4, time, { long: 60 }) : '');
  // The view moves to the right and a little down while the thing is thrown, and comes closer
  // slowly all the time.
  return (
    seen(
      scene,
      mix(1.08, 1.16, time),
      mix(-40, 70, done(t, from, from + 0.3)),
      mix(10, 36, done(t, from, from + 0.3)),
    ) + edges(0.6)
  );
}

/** Two in uniform at the edge, a rope, and gulls; and whoever sees it from a window. */
function pulledOut(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isWatched = /\b(?:watch\w*|window|somebody|someone)\b/.test(told);
  const isNight = /\bnight\b/.test(told);
  const lift = done(t, 0.06, 0.56);
  // The tugging dies away as the load comes up. The same value goes into lean, hands, rope and
  // load, which keeps them pulling together.
  const heave = 6 * sway(time, 4) * (1 - lift);
  const police: Walker = {
    skin: '#D89E78',
    hair: '#3A2A34',
    coat: '#24386A',
    isLong: false,
    isMan: true,
    hat: 'cap',
    cut: 'jacket',
    legs: '#1A2848',
  };
  // It rises from 470, under water, to 250, above the edge of the quay at 300. Until `lift`
  // reaches 0.9 a patch in the colour of the water is laid over everything below 386, so the load
  // seems to come out of it.
  const load = { x: 190, y: mix(470, 250, lift) };
  // Both hands are set from `x`, 128 and 146 ahead of it. The rope is drawn further down with
  // fixed numbers that fit this: -250 + 128 = -122 for the one behind and -60 + 146 = 86 for the
  // one in front. Whoever moves a puller has to move the rope as well.
  const puller = (x: number, who: Walker, ahead: number) =>
    afoot(who, {
      x,
      y: 300,
      high: 540,
      lean: -14 - heave * ahead,
      stride: 16,
      step: 0.25,
      hand: [x + 128, -6 + heave],
      far: [x + 146, 14 + heave],
    });
  // The second is the same policeman with another skin, and leans only 0.8 as much with each tug,
  // so that they aren't copies of each other.
  const [a, b] = [puller(-60, police, 1), puller(-250, { ...police, skin: '#B87E5A' }, 0.8)];
  const body =
    // Nothing of them is to be seen but a shape in a wet sheet, and a hand.
    fill('M-180 10Q-190 -54 -110 -62Q-60 -86 0 -66Q90 -84 150 -50Q196 -30 180 14Q60 44 -180 10Z', '#8A98A8') +
    line('M-110 -58Q-90 -20 -116 14M10 -64Q30 -20 0 24M120 -58Q134 -20 110 20', '#5E6C7E', 7) +
    line('M-140 -40Q0 -90 150 -36', '#C8D4DE', 6) +
    line('M-172 4Q-196 44 -190 70', '#C8B4A8', 20) +
    disc(-190, 80, 14, '#C8B4A8', 17);
  // The load comes before the patch of water, and the quay after both. The rope lies over both
  // bodies but under both arms, so that the hands close on it.
  const out =
    sky(isNight ? ['#0A1028', '#22305A', '#4A5A80'] : ['#5A6E9A', '#E0A896', '#FFD8A8'], -450, 170) +
    (isNight ? '' : disc(-420, 110, 70, '#FFF0C8') + shine(-420, 110, 520, '#FFDCA8', 0.8)) +
    place(port(time, isNight ? '#1E2A4A' : '#8A86A0', isNight ? '#121A34' : '#5E5E80', isNight), { y: 170 }) +
    rect(-1300, 196, 2600, 1200, isNight ? '#1E2E50' : '#6E7E9A') +
    times(15, i =>
      rect(
        -900 + ((i * 397) % 1900) + 20 * sway(time, 1, i / 7),
        216 + i * 17,
        120 + (i % 4) * 40,
        6,
        isNight ? '#7A94BC' : '#FFE4C8',
        3,
        { opacity: 0.5 },
      ),
    ) +
    fog(time, 190, 3, 0.4) +
    place(body, { ...load, turn: -7 + heave }) +
    (lift < 0.9 ? rect(-30, 386, 460, 200, isNight ? '#1E2E50' : '#6E7E9A', 0, { opacity: 0.85 }) : '') +
    times(3, i =>
      disc(190, 392, (170 + i * 60) * (1 - lift * 0.6), 'none', 20 + i * 8, {
        stroke: '#DCE8F4',
        strokeWidth: 5,
        opacity: 0.5,
      }),
    ) +
    times(5, i =>
      disc(60 + i * 66, mix(load.y, 396, (time * 5 + i * 0.3) % 1), 5, '#E8F2FF', 12, { opacity: 0.8 * lift }),
    ) +
    // They fly round, and where they were when a film begins anew.
    times(9, i => {
      // One whole round for each film, with the nine gulls spread evenly over the circle.
      const round = (time + i / 9) * Math.PI * 2;
      const beat = 13 * Math.sin(time * 50 + i * 2);
      // The wing tips move by `beat` while the middle stays at 0, so the wings flap and the bird
      // itself doesn't hop.
      return place(line(`M-34 ${-beat}Q-14 ${-beat * 0.2 - 8} 0 0Q14 ${-beat * 0.2 - 8} 34 ${-beat}`, '#FFFFFF', 9), {
        x: 90 + (330 + i * 40) * Math.cos(round),
        y: -180 + (60 + (i % 4) * 30) * Math.sin(round * 1) + (i % 3) * 50,
        scale: 0.7 + (i % 3) * 0.22,
      });
    }) +
    fill('M-1300 300H20L50 330V900H-1300Z', isNight ? '#2A3048' : '#7A7486') +
    fill('M20 300L50 330V900H20Z', isNight ? '#161C30' : '#56506A') +
    rect(-1300, 296, 1322, 10, isNight ? '#6A7896' : '#C8BCC0') +
    b.body +
    a.body +
    line(`M-250 60L-122 ${-4 + heave}L86 ${6 + heave}L${load.x - 60} ${load.y - 50}`, '#D8B880', 9) +
    b.arm +
    a.arm +
    place(
      fill('M-170 0V-50L-116 -60L-80 -108H54L98 -58L170 -46V0Z', '#E8ECF0') +
        fill('M-100 -60L-74 -98H-18V-60ZM-8 -60V-98H46L78 -60Z', '#26344E') +
        rect(-170, -42, 340, 15, '#2A5AC0') +
        disc(-98, 0, 30, '#14161E') +
        disc(98, 0, 30, '#14161E') +
        rect(-40, -122, 32, 15, '#3A7AFF', 5) +
        rect(0, -122, 32, 15, '#3A7AFF', 5) +
        shine(-24, -118, 260, '#3A8AFF', Math.max(0, sway(time, 5))) +
        shine(16, -118, 260, '#3A8AFF', Math.max(0, -sway(time, 5))),
      { x: -560, y: 306 },
    );
  // Without a watcher the harbour alone is the picture, and nothing of the room is built.
  if (!isWatched) return seen(out, mix(1, 1.18, time), mix(0, 60, time), 60) + edges(0.5);
  // Until halfway only the harbour is seen; then, up to 0.9, the view draws back into a room.
  const away = done(t, 0.5, 0.9);
  // At 2.3 the window, 940 wide, measures 2162, and it shrinks to its own size as the harbour
  // behind it shrinks from 1.1 to 0.62. Both follow `away`, so they read as one movement of the
  // camera.
  const zoom = mix(2.3, 1, away);
  const one: One = {
    skin: '#2A2030',
    hair: '#171222',
    coat: '#1E182C',
    isLong: /\b(?:woman|she|girl)\b/.test(told),
    isMan: true,
  };
  // The wall is one path with the window as its second outline, and `evenodd` makes that a hole
  // whichever way round it is drawn. The harbour is seen through it, so the room has to be drawn
  // over the harbour.
  const room =
    fill('M-1400 -1400H1400V1400H-1400ZM-470 -390V290H470V-390Z', '#2A2234', { fillRule: 'evenodd' }) +
    line('M-470 -390V290H470V-390Z', '#4E4258', 30) +
    line('M0 -390V290', '#4E4258', 17) +
    fill('M-530 300H530L560 340H-560Z', '#5E5068') +
    [-1, 1]
      .map(side =>
        place(
          fill('M0 -460H210Q170 0 230 420H0Z', '#5A2E3A') +
            times(3, i =>
              fill(`M${30 + i * 60} -460h22Q${40 + i * 50} 0 ${50 + i * 56} 420h-24Z`, '#000000', { opacity: 0.2 }),
            ),
          { x: side * 620, flip: side > 0 },
        ),
      )
      .join('') +
    place(backOf(one, 3 * sway(time, 1), true), { x: 350, y: 420, scale: 1.3 });
  return (
    place(seen(out, mix(1.1, 0.62, away), mix(60, 0, away), mix(90, 60, away)), {}) +
    (away > 0.01 ? place(room, { scale: zoom }) : '') +
    edges(0.6)
  );
}

/**
 * The colours start at 60, the height of the water's surface in `sinks`; if the surface moves,
 * this has to move with it.
 */
const DEPTHS = beam(['#2E6A78', '#1A4258', '#0A1C30', '#050A16'], 0, 60, 0, 1200);

/** Through the surface, and on down: what is thrown away is still somewhere. */
function sinks(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the thing hangs still at 0.6, well under water, while weeds, light and bubbles go on
  // with `time`.
  const t = stage.isLoop ? 0.6 : time;
  const thing = THROWN.find(([word]) => word.test(told))![1];
  const isBloody = /\bblood\w*/.test(told);
  const isWoman = /\b(?:woman|she|her|girl)\b/.test(told);
  const glove = /\bglove/.test(told);
  // Two phases meet at 0.3: `drop` is the fall through the air from 0.16 on, `down` the sinking
  // from there to the end.
  const drop = Math.min(1, Math.max(0, (t - 0.16) / 0.14));
  const down = Math.max(0, (t - 0.3) / 0.7);
  // The fall gets faster because `drop` is squared, and ends at 60, where the sinking begins, so
  // there is no jump. At `t` = 0.65 `down` is 0.5 and the height about 639. At the end it is 1140,
  // just above the floor, whose top is at 1200.
  const at = { x: 30 * Math.sin(down * 9), y: t < 0.3 ? mix(-190, 60, drop * drop) : 60 + 1080 * down ** 0.9 };
  // The camera waits until the thing is under water, then follows at 0.93 of its way. At a depth
  // of 639 it stands at about 538, so the thing slips slowly lower in the picture as well.
  const camera = Math.max(0, at.y - 60) * 0.93;
  const splash = Math.max(0, Math.min(1, (t - 0.29) / 0.2));
  // The whole depth, from the houses to the floor, is one tall picture that stands still; only the
  // view in the last line moves down over it.
  const scene =
    rect(-1300, -1300, 2600, 1360, '#141C36') +
    times(
      11,
      i =>
        rect(-1150 + i * 215, -330 - ((i * 83) % 90), 200, 420, i % 2 ? '#1C2648' : '#222C50') +
        rect(-1110 + i * 215, -250 + (i % 3) * 60, 30, 46, i % 2 ? '#FFC870' : '#161E3C', 3),
    ) +
    shine(420, -300, 460, '#FFD890', 0.5) +
    // Below it is green and then black.
    rect(-1300, 60, 2600, 2200, DEPTHS) +
    times(5, i =>
      fill(`M${-560 + i * 260} 60h90L${-760 + i * 330} 1100h-150Z`, '#BFE8F0', {
        opacity: 0.07 + 0.02 * sway(time, 1, i / 5),
      }),
    ) +
    rect(-1300, 54, 2600, 12, '#9AC8DC', 0, { opacity: 0.8 }) +
    times(9, i =>
      rect(-800 + i * 190 + 16 * sway(time, 2, i / 5), 72 + (i % 3) * 17, 120, 6, '#9AC8DC', 3, { opacity: 0.4 }),
    ) +
    // Its floor, and who lies there already.
    disc(0, 1330, 1200, '#1A2A30', 130) +
    times(14, i =>
      line(
        `M${-900 + i * 140} 1250Q${-880 + i * 140 + 30 * sway(time, 1, i / 6)} 1130 ${-910 + i * 140 + 50 * sway(time, 1, i / 6)} ${1010 + (i % 4) * 40}`,
        '#24504A',
        17,
      ),
    ) +
    place(
      disc(0, 0, 90, 'none', 90, { stroke: '#3A4A50', strokeWidth: 10 }) +
        disc(230, 0, 90, 'none', 90, { stroke: '#3A4A50', strokeWidth: 10 }) +
        line('M0 0L90 -110H190L230 0M90 -110L120 0L190 -110', '#3A4A50', 11),
      { x: -520, y: 1190, turn: -14 },
    ) +
    (isBloody && down > 0
      ? times(11, i => {
          // The trail uses the same sine as the thing, but for an earlier `down`, so it hangs
          // along the way the thing has swayed. It grows to its full length, up to 300 behind,
          // during the first third of the sinking. Both sines must keep the factors 30 and 9 in
          // common.
          const own = i / 11;
          return disc(
            30 * Math.sin((down - own * 0.3) * 9) + 20 * Math.sin(i * 2),
            at.y - 30 - own * 330 * Math.min(1, down * 3),
            17 + 40 * own,
            '#B8202E',
            undefined,
            { opacity: 0.5 * (1 - own) },
          );
        })
      : '') +
    (down > 0
      ? many(34, 5, ({ between, next }) => {
          // Each bubble starts at its own point of the rise and makes three whole rises, fading
          // out before it begins again at the thing.
          const own = (next() + time * 3) % 1;
          return disc(
            at.x + between(-60, 60) + 20 * Math.sin(own * 14),
            at.y - 40 - 420 * own,
            between(4, 13) * (1 - own * 0.4),
            'none',
            undefined,
            { stroke: '#CDF0F8', strokeWidth: 3, opacity: 0.8 * (1 - own) },
          );
        })
      : '') +
    place(thing, { ...at, turn: mix(-40, 70, drop) + 200 * down, scale: 1.9 }) +
    (splash > 0 && splash < 1
      ? many(24, 4, ({ between }) =>
          disc(
            between(-1, 1) * 190 * splash,
            56 - between(60, 260) * Math.sin(splash * Math.PI),
            between(6, 15),
            '#E8F6FF',
          ),
        ) + disc(0, 60, 330 * splash, 'none', 26 * splash, { stroke: '#E8F6FF', strokeWidth: 7, opacity: 1 - splash })
      : '') +
    place(pinch(glove ? '#23202C' : isWoman ? '#E8B898' : '#DCA888', isWoman ? '#8A3A52' : '#3A4258', glove), {
      x: 16 + 420 * done(t, 0.24, 0.44),
      y: -210 - 200 * done(t, 0.24, 0.44),
      turn: -26 + 9 * drop,
    });
  return seen(scene, mix(1, 1.1, t), 0, camera) + edges(0.65);
}

/**
 * Again the first match wins and the last row catches the rest, here with a tram ticket. These are
 * drawn larger than the things for throwing, as they are seen close by: the ring of the key has a
 * radius of 44 instead of 17.
 */
const HELD: readonly (readonly [RegExp, string])[] = [
  [
    /\bkeys?\b/,
    disc(-90, 0, 44, 'none', 44, { stroke: '#E0B04A', strokeWidth: 20 }) +
      line('M-46 0H100M64 0V44M96 0V50', '#E0B04A', 20),
  ],
  [
    /\bring\b/,
    disc(0, 0, 44, 'none', 44, { stroke: '#F4C84A', strokeWidth: 17 }) +
      fill('M-26 -50L0 -88L26 -50L0 -26Z', '#DFF4FF'),
  ],
  [
    /\b(?:photo\w*|picture)\b/,
    rect(-110, -80, 220, 160, '#F4EEE0', 4) +
      rect(-96, -66, 192, 118, '#8AA0A8') +
      disc(0, -20, 27, '#D8A484', 32) +
      fill('M-60 52Q-54 10 0 8Q54 10 60 52Z', '#3A3446'),
  ],
  [
    /\b(?:rose|flower)\b/,
    line('M-130 20Q0 30 90 -10', '#3E7A4E', 13) + disc(110, -20, 44, '#C8283E') + disc(110, -20, 24, '#8E1A2E'),
  ],
  [
    /\b(?:letter|note|paper|envelope)\b/,
    rect(-120, -72, 240, 144, '#F4ECD8', 4) + line('M-120 -72L0 16L120 -72', '#B8A888', 8),
  ],
  [
    /\b(?:watch|pocketwatch)\b/,
    disc(0, 0, 64, '#D8A84A') + disc(0, 0, 50, '#FFF6E0') + line('M0 0V-34M0 0L22 12', '#2A1E2A', 8),
  ],
  [/\b(?:coins?|chip)\b/, disc(0, 0, 44, '#E8C050', 40) + disc(0, 0, 30, '#C8963A', 27)],
  [
    /./,
    // A ticket, with holes at its edge and a hole from the conductor.
    fill('M-140 -66H140V66H-140Z', '#F0D898') +
      line('M-140 -66V66M140 -66V66', '#C8A060', 6, { strokeDasharray: '4 15' }) +
      rect(-116, -46, 232, 92, 'none', 4, { stroke: '#A8443A', strokeWidth: 6 }) +
      // A tram on it, so that everybody sees what it is for.
      rect(-70, -22, 104, 42, '#A8443A', 8) +
      times(3, i => rect(-62 + i * 31, -14, 24, 17, '#F0D898', 2)) +
      disc(-46, 24, 8, '#A8443A') +
      disc(10, 24, 8, '#A8443A') +
      line('M-18 -22L0 -38', '#A8443A', 5) +
      disc(80, 0, 13, '#4A4450'),
  ],
];

/** Palm up, and what was never given back. */
function deadHand(time: number, stage: Stage) {
  const { told } = stage;
  const isWoman = /\b(?:woman|lady|girl|her)\b/.test(told);
  const isSnow = /\bsnow\b/.test(told);
  const isFloor = /\b(?:floor|carpet|room|office|marble|hotel)\b/.test(told);
  // A loop stays at one distance; otherwise the view comes closer from beginning to end.
  const t = stage.isLoop ? 0.6 : done(time, 0, 1);
  const [skin, deep, sleeve] = [isWoman ? '#D8C4BC' : '#CDB4A6', '#9A8280', isWoman ? '#7A2E44' : '#3A4258'];
  const thing = HELD.find(([word]) => word.test(told.replace(/\b(?:hand|dead|body|pier|man|woman)\b/g, '')))![1];
  // Drawn along its own axis from the knuckle at 0, then turned into place. The dark line is 6
  // wider than the skin over it, which leaves an edge of 3 on either side. A finger 190 long gets
  // its crease at about 87 and the pale oval at 196.
  const finger = (x: number, y: number, turn: number, long: number, wide: number) =>
    place(
      line(`M0 0Q${long * 0.5} -13 ${long} 10`, deep, wide + 6) +
        line(`M0 0Q${long * 0.5} -13 ${long} 10`, skin, wide) +
        line(`M${long * 0.46} -${wide * 0.3}v${wide * 0.6}`, deep, 5, { opacity: 0.5 }) +
        disc(long + 6, 10, wide * 0.26, '#F0DCD4', wide * 0.34),
      { x, y, turn },
    );
  // Snow is asked for first, so a text with both snow and a floor gets snow; with neither, it is a
  // pier. The boards are 100 high and lie 112 apart, and the dark ground shows through the 12
  // between them.
  const planks = isSnow
    ? rect(-1300, -1300, 2600, 2600, '#C8D4E8') +
      many(30, 4, ({ between }) => disc(between(-900, 900), between(-450, 450), between(60, 160), '#E4ECF8', 30))
    : isFloor
      ? rect(-1300, -1300, 2600, 2600, '#5A2E38') +
        times(9, i =>
          times(6, j => place(fill('M0 -50L34 0L0 50L-34 0Z', '#7A4048'), { x: -860 + i * 215, y: -400 + j * 170 })),
        )
      : rect(-1300, -1300, 2600, 2600, '#3E4658') +
        times(
          9,
          i =>
            rect(-1300, -450 + i * 112, 2600, 100, i % 2 ? '#56607A' : '#4E586E', 4) +
            line(
              `M-900 ${-400 + i * 112}Q-200 ${-420 + i * 112} 300 ${-396 + i * 112}T1000 ${-404 + i * 112}`,
              '#3E4658',
              4,
              { opacity: 0.6 },
            ) +
            disc(-700 + ((i * 331) % 1300), -400 + i * 112, 7, '#1E2434'),
        );
  // One finger is drawn before the palm and so starts from under it, the other three after it. The
  // thing comes next and the thumb last: in any other order the hand would not close round it.
  // Bare planks count as wet even if the text says nothing of rain, while floor and snow need a
  // word for it.
  const scene =
    planks +
    (isFloor || isSnow
      ? ''
      : many(40, 5, ({ between }) =>
          disc(between(-850, 850), between(-430, 430), between(5, 18), '#A8BCD8', undefined, { opacity: 0.4 }),
        )) +
    shine(420, -420, 720, '#B8C8F0', 0.4) +
    // Its shadow lies below it.
    place(disc(0, 0, 330, '#0A0C18', 92, { opacity: 0.4 }), { x: -20, y: 110, turn: -8 }) +
    place(
      line('M-900 130L-330 40', sleeve, 230) +
        line('M-900 70L-330 -20', '#FFFFFF', 13, { opacity: 0.1 }) +
        line('M-346 -66L-314 144', '#E8E4DC', 44) +
        line('M-300 40L-170 22', skin, 130) +
        finger(40, 96, 24, 190, 50) +
        fill('M-210 -52Q-110 -110 10 -96Q90 -80 96 0Q96 110 20 134Q-100 150 -214 92Z', skin) +
        fill('M-214 92Q-100 150 20 134Q70 118 88 60Q20 110 -60 96Q-140 88 -214 40Z', deep, { opacity: 0.4 }) +
        line('M-90 -60Q-20 -10 -50 90M10 -60Q-40 -20 -130 -20', deep, 7, { opacity: 0.6 }) +
        finger(76, 46, 9, 232, 54) +
        finger(84, -10, -5, 246, 54) +
        finger(64, -62, -19, 216, 52) +
        place(thing, { x: 130, y: -14, turn: -14, scale: 1.05 }) +
        // The thumb keeps it.
        line('M-110 -84Q-20 -170 74 -96', deep, 68) +
        line('M-110 -84Q-20 -170 74 -96', skin, 61) +
        disc(82, -90, 17, '#F0DCD4', 21),
      { x: -30, y: 30 },
    ) +
    (WET.test(told) || !(isFloor || isSnow) ? splashes(time, 16, -400, 430, { size: 34, flat: 0.65 }) : '') +
    (isFloor ? '' : fog(time, 300, 5, 0.22));
  // The view ends at (90, 14), almost on the thing, which lies at -30 + 130 = 100 and 30 - 14 =
  // 16. If the hand or the thing is moved, these numbers should follow.
  return seen(scene, mix(0.84, 1.5, t), mix(-60, 90, t), mix(10, 14, t)) + edges(0.75);
}

/**
 * These three lists are shared by the entries below and are put together with spaces, so they have
 * to remain plain words with spaces between them.
 */
const WHO = `${ANYBODY} policeman policewoman police officer spy mobster mafia boss gangster killer murderer detective`;
const LOOK = `${WORN} night dark evening old camera slow crime noir`;
const WATER = 'harbour harbor port quay dock pier water river sea canal lake bridge hamburg';

/**
 * `sinks` and `throwsin` share the verbs of throwing. The first also names a hand, sinking or the
 * bottom, and has looking around under `unless`, since that is what `throwsIn` acts out.
 * `satisfies` checks each entry against `Tableau` but keeps the four exact keys in the type.
 */
export const quays = {
  sinks: {
    tells: [
      THROWS,
      /\b(?:water|river|sea|harbou?r|canal|lake|ocean)\b/,
      /\b(?:hand|sinks?|sinking|under ?water|bottom|bloody|watch it)\b/,
    ],
    unless:
      /\b(?:stones?|net|anchor|fish\w*|dog|cat|robot|himself|herself|boat|ship|titanic|child|ball|coat|cigarette|looks? (?:around|round))\b/,
    shows: `${WHO} ${LOOK} ${WATER} hand throw toss drop hurl fling suitcase briefcase pistol gun revolver weapon knife dagger phone mobile ring key letter photo book bottle flower rose wedding bloody blood bridge into sink underwater bottom watch let go glove gloved ground deep bubble`,
    draw: sinks,
  },
  throwsin: {
    tells: [THROWS, /\b(?:water|river|sea|harbou?r|canal|lake|ocean|dock|bay|pier|quay|jetty)\b/],
    unless:
      /\b(?:stones?|pebbles?|net|anchor|fish\w*|dog|cat|robot|himself|herself|boat|ship|two|child|ball|bridge explodes|coins? (?:in|into) (?:the|a) (?:fountain|well)|kiss\w*|rope|snow\w*|lifebelt|him in|her in|pirate\w*|message in a bottle)\b/,
    shows: `${WHO} ${LOOK} ${WATER} fog mist rain throw toss drop hurl fling chuck dump suitcase briefcase luggage pistol gun revolver weapon knife dagger phone mobile ring key letter photo paper book diary bottle flower rose bouquet wreath bag sack into in look around round check whether see notice watch cigarette lighter light smoke lamp edge stand walk leave crane splash sink wedding engagement diamond jetty ocean`,
    draw: throwsIn,
  },
  pulledout: {
    tells: [
      /\b(?:police\w*|cops?|officers?|divers?|detectives?)\b/,
      /\b(?:body|corpse|dead (?:man|woman|body|person))\b/,
      /\b(?:harbou?r|river|water|canal|lake|sea|dock)\b/,
      /\b(?:pull\w*|out of|drag\w*|fish\w*|lift\w*|recover\w*|haul\w*|finds?|found|discover\w*)\b/,
    ],
    unless: /\b(?:tape|sheet|tent|car boot|trunk|swimming pool|bath\w*|dog|snow)\b/,
    shows: `${WHO} ${LOOK} ${WATER} diver boat body corpse dead find discover pull drag fish lift recover haul out rope dawn morning sunrise gull seagull bird everywhere camera back reveal see watch window behind above look mist fog blue light flash car`,
    draw: pulledOut,
  },
  deadhand: {
    tells: [
      /\bhands?\b/,
      /\b(?:dead|corpse|body|lifeless|murdered|victim\w*)\b/,
      /\b(?:holds?|holding|clutch\w*|grips?|gripping|in it|with|lies|lying)\b/,
    ],
    unless: /\b(?:grave|zombie\w*|sheet|picks?|takes?|skeleton|water|bed|dig\w*|finds?|pull\w*)\b/,
    shows: `${WHO} ${LOOK} ${WATER} dead corpse body lifeless murdered victim lie hold clutch grip ticket tram train key ring photo photograph picture rose flower letter note paper envelope watch coin chip floor carpet marble hotel snow wet plank near nearer closer zoom ground still wooden rain`,
    draw: deadHand,
  },
} satisfies Record<string, Tableau>;
