/*
 * Builds SVG text for two scenes around a single face: a bathroom mirror whose image stops copying
 * the person, and a crowned head before a throne. Each scene function gets a time and a stage,
 * searches the told text for words that choose the details, and turns time into overlapping steps
 * that drive pose, light and camera. The pieces are joined back to front, then framed by the kit's
 * helpers. Both scenes take their person from the same picker, and the exported table ties each
 * function to its word patterns. Nothing is remembered between calls, so one frame can be drawn
 * without the others.
 */
import { place } from '../../../assets/src/lib/svg';
import { crown } from './ice';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { type One, pairIn } from './pair';
import { type Mood, visage } from './visage';

/** Faces that are looked at: in a mirror, which should do what we do, and under a crown. */

const HER = /\b(?:girl|woman|she|her|lady|daughter|sister|queen|princess|empress|witch|mother|herself)\b/;
/**
 * Without an i flag these match lower case only. The word boundaries matter here: they keep the he
 * inside she, or the man inside woman, from counting as him.
 */
const HIM = /\b(?:boy|man|he|his|him|king|prince|emperor|guy|son|brother|himself)\b/;
/** Whoever is named first. */
function oneIn(told: string): One {
  // search gives -1 for no match, so her word needs to be found before the positions are compared.
  // In "a king and his daughter" him is 2 and her is 15, which picks entry 0; with neither word
  // present it is entry 0 as well.
  const [her, him] = [told.search(HER), told.search(HIM)];
  // crown comes after the spread so that it overrides what pairIn found; crowned lays its own
  // crown on the head later.
  return { ...pairIn(told)[her >= 0 && (him < 0 || her < him) ? 1 : 0], crown: false };
}

/** Their back, and the back of their head, which hangs so far. */
const behind = ({ skin, hair, coat, isLong }: One, down: number, turn: number) =>
  fill('M-250 640Q-244 210 -70 170H70Q244 210 250 640Z', coat) +
  fill('M60 170H70Q244 210 250 640H130Q150 260 60 170Z', '#150E28', { opacity: 0.2 }) +
  rect(-46, 70, 92, 124, skin, 20) +
  place(
    disc(-112, 8, 16, skin, 28) +
      disc(112, 8, 16, skin, 28) +
      fill(
        isLong
          ? 'M-122 -10Q-132 -166 0 -168Q132 -166 122 -10Q150 160 118 250Q0 286 -118 250Q-150 160 -122 -10Z'
          : 'M-116 -20Q-124 -166 0 -168Q124 -166 116 -20Q110 92 52 118H-52Q-110 92 -116 -20Z',
        hair,
      ) +
      times(4, i =>
        line(`M${-54 + i * 36} -140Q${-84 + i * 56} -40 ${-60 + i * 40} ${isLong ? 220 : 90}`, '#FFFFFF', 6, {
          opacity: 0.1,
        }),
      ),
    { y: 96 * down, turn },
  );

/** A mirror that is late, or has a will of its own. */
function reflects(time: number, stage: Stage) {
  const { told } = stage;
  // The acts below are timed on t, while the waving hand and the running tap sway on plain time.
  const t = turned(time, stage);
  const one = oneIn(told);
  // Washing changes the whole timetable: the person starts bent over the basin, and the later
  // steps of the image are moved back to follow the look up. The apostrophe may be straight, curly
  // or left out.
  const washes = /\b(?:wash\w*|brush\w*|sink|tap|teeth|doesn['’]?t look up|don['’]?t look up)\b/.test(told);
  const waves = /\bwav(?:es?|ing|ed)\b/.test(told);
  const leaves = /\b(?:turns? away|turned away|turning away|walks? away|leaves?|goes away)\b/.test(told);
  const hasSteam = /\b(?:steam\w*|fog\w*|mist\w*|shower|wip(?:es?|ing|ed))\b/.test(told);
  const isBlink = /\bblink\w*/.test(told);
  // We look up: it doesn't, and then only its eyes do.
  const down = washes ? 1 - done(t, 0.2, 0.36) : 0;
  // The image stays fully bent until 0.6, long after the person is upright at 0.36, and then only
  // rises to 0.55. The same value lowers its head in the glass, by 24 at first and 13.2 at the
  // end.
  const itsDown = washes ? 1 - 0.45 * done(t, 0.6, 0.72) : 0;
  // The moment when the image acts by itself. It drives gaze, lids, the raised hand and the
  // darkening of the room, so moving this window moves all of them together.
  const late = done(t, washes ? 0.56 : 0.42, washes ? 0.66 : 0.56);
  const wicked = done(t, washes ? 0.72 : 0.5, 0.86);
  // The person tips their head by 11 and brings it back by 0.44. The image gets no such turn,
  // which is what shows that it has stopped copying.
  const tilt = washes || leaves ? 0 : 11 * (done(t, 0.1, 0.24) - done(t, 0.34, 0.44));
  // Takes the back from x 330 out to 1100, while the image's gaze slides sideways after it.
  const gone = leaves ? done(t, 0.16, 0.5) : 0;
  // A small jolt towards us once the grin is nearly complete. Somebody who has left cannot be
  // startled, so leaving switches it off.
  const shock = leaves ? 0 : done(t, 0.84, 0.92);
  // When washing, the gaze swings from 1 (down) to -1 (up) from 0.56, before the head starts to
  // lift at 0.6: the eyes lead. Lids go a little past 1 for a stare, and a told blink shuts them
  // between 0.48 and 0.62.
  const mien: Mood = {
    down: itsDown,
    gaze: washes ? [0.3 * late, mix(1, -1, late)] : [mix(0, 0.9, gone) + 0.4 * late, 0.2],
    lids: isBlink && t > 0.48 && t < 0.62 ? 0 : washes ? mix(0.3, 1.15, late) : mix(0.85, 1.1, late),
    brow: 0.7 * wicked,
    grin: wicked,
    iris: '#7A8A94',
  };
  // At late 0 the hand sits at y 560 and its fingertips reach about 560 - 0.8 * 104 = 477, below
  // the glass edge at 300, so the clip hides it. The swing is multiplied by late too, so it waves
  // only as it comes up.
  const hand = waves
    ? place(
        line('M30 330Q60 160 0 20', one.coat, 84) +
          rect(-50, -50, 100, 96, one.skin, 40) +
          times(4, i => line(`M${-34 + i * 23} -30L${-52 + i * 34} -104`, one.skin, 23)) +
          line('M40 10L78 -34', one.skin, 25),
        { x: -206, y: mix(560, 150, late), turn: 16 * sway(time, 4) * late, scale: 0.8 },
      )
    : '';
  // How much of the steam is wiped off; 1 from the start when no steam is told, which leaves the
  // layer out.
  const clear = hasSteam ? done(t, 0.08, 0.36) : 1;
  // Used twice: as the clip for what is seen in the mirror, and as the outer outline of the steam.
  // There the evenodd rule turns the second outline into a hole, whose right side moves from -290
  // to 190 as clear grows.
  const glass = 'M-330 -410H330V300H-330Z';
  // Order is depth. Tiles and frame come first, then the clipped group with image, hand, tint and
  // steam, then the basin, and the person's back last because they stand nearest to us.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3E6468') +
    times(16, i => line(`M${-1200 + i * 150} -1300V1300`, '#2E5054', 6)) +
    times(14, i => line(`M-1300 ${-900 + i * 130}H1300`, '#2E5054', 6)) +
    shine(-100, -460, 760, '#FFF0C0', 0.5) +
    rect(-354, -434, 708, 758, '#D8C8A8', 26) +
    `<g clip-path="path('${glass}')">` +
    rect(-330, -410, 660, 710, '#8AA8A8') +
    rect(150, -320, 150, 700, '#34262C', 4) +
    shine(-160, -380, 460, '#FFF6D8', 0.6) +
    place(
      place(visage(one, mien), { turn: mix(0, 6, wicked) }) +
        fill('M-230 640Q-224 230 -74 186Q0 246 74 186Q224 230 230 640Z', one.coat) +
        line('M-74 186Q0 246 74 186', '#150E28', 9, { opacity: 0.25 }),
      { x: -70, y: -60 + 24 * itsDown, scale: 1.12 },
    ) +
    hand +
    rect(-330, -410, 660, 710, '#5A7A84', 0, { opacity: 0.2 }) +
    (hasSteam && clear < 1
      ? fill(
          `${glass}M-300 ${-130}Q-300 -330 -70 -330Q${mix(-290, 190, clear)} -330 ${mix(-290, 190, clear)} -110Q${mix(-290, 190, clear)} 130 -70 130Q-300 130 -300 -130Z`,
          '#DCE8E8',
          { fillRule: 'evenodd', opacity: 0.9 },
        )
      : '') +
    fill('M-320 -400H-190L-320 -60ZM-130 -400H-90L-320 190V90Z', '#FFFFFF', { opacity: 0.14 }) +
    '</g>' +
    // The basin, and water that runs on.
    rect(-1300, 330, 2600, 900, '#E8E4DC') +
    rect(-1300, 330, 2600, 18, '#FFFFFF') +
    disc(-90, 410, 330, '#C4CCCC', 46) +
    line('M-90 400V318Q-90 280 -40 284V300', '#B8C0C8', 24) +
    (washes ? line(`M-40 306V${400 + 5 * sway(time, 9)}`, '#D8F4FF', 13, { opacity: 0.9 }) : '') +
    place(behind(one, down, tilt), {
      x: mix(330, 1100, gone) + 26 * shock,
      y: 150 + 22 * shock,
      scale: 1.3 + 0.05 * shock,
    });
  return seen(scene, mix(1, 1.16, t), mix(0, -50, t), -30) + dark(0.2 * late, '#0A1420') + edges(mix(0.45, 0.8, late));
}

/**
 * Each set runs from light to dark and is handed to crown as it is, so a new one should keep three
 * tones in that order.
 */
const CROWNS = {
  ice: ['#E8FAFF', '#A8E0F8', '#6AB4E0'],
  gold: ['#FFF0B0', '#F0BE4A', '#B87A24'],
  black: ['#6A607A', '#3A3248', '#1E1828'],
  silver: ['#FFFFFF', '#C8D0DC', '#8A94A8'],
};

/** Whoever wears it, from very near: what they feel is all that happens. */
function crowned(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isIcy = /\b(?:ice|icy|frozen|frost\w*|snow|winter)\b/.test(told);
  const isEvil = /\b(?:evil|wicked|dark|cruel|villain\w*|angry|black crown|mad)\b/.test(told);
  const own = oneIn(told);
  const isOld = /\b(?:old|elderly|grey-haired)\b/.test(told);
  // Old age decides the hair before ice does, and ice whitens it only if the text says nothing
  // about hair.
  const one: One = {
    ...own,
    skin: isIcy ? '#F2DCD8' : own.skin,
    hair: isOld ? '#D8DAE0' : isIcy && !/\bhair\b/.test(told) ? '#DCE8F8' : own.hair,
  };
  // Ice wins over evil, evil over silver, and gold is what remains. A "wicked ice queen" thus gets
  // the ice crown and the blue robe, but still frowns, because mood asks for evil first.
  const tones = isIcy ? CROWNS.ice : isEvil ? CROWNS.black : /\bsilver\b/.test(told) ? CROWNS.silver : CROWNS.gold;
  const robe = isIcy ? '#3A6AB0' : isEvil ? '#3A1A34' : one.isMan ? '#8E2A3A' : '#6A3A8A';
  const smiles = /\b(?:smil\w*|grin\w*|laugh\w*|happy|proud\w*)\b/.test(told);
  const weeps = /\b(?:tears?|cry|cries|crying|weep\w*|sob\w*)\b/.test(told);
  const puts = /\b(?:puts?|coronation|crowned|crowning|plac\w+|gets? (?:his|her|the) crown|receiv\w*)\b/.test(told);
  const drips = /\b(?:drops?|drips?|dripping|melt\w*|thaw\w*)\b/.test(told);
  // A loop keeps the face raised throughout unless the text speaks of looking up or raising;
  // otherwise the face comes up between 0.14 and 0.46.
  const looksUp = stage.isLoop && !/\blooks? up|\braises?|\blifts?/.test(told) ? 1 : done(t, 0.14, 0.46);
  const glad = smiles ? done(t, 0.52, 0.8) : 0;
  // Two blinks, each within 0.018 of its moment. At time 0.51 the distance is 0.01 and the lids
  // shrink to a tenth; at 0.53 they are open again.
  const blink = [0.5, 0.86].some(at => Math.abs(time - at) < 0.018) ? 0.1 : 1;
  // How far the crown has been lowered. Without a coronation it is 1, already on the head.
  const set = puts ? done(t, 0.14, 0.56) : 1;
  // During a coronation the head stays bowed at 0.7 until 0.6, after the crown has landed at 0.56,
  // and is upright at 0.78.
  const down = puts ? 0.7 - 0.7 * done(t, 0.6, 0.78) : 0.8 * (1 - looksUp);
  const isSad = isIcy || weeps || /\b(?:sad\w*|lonely|alone|sorrow\w*|sigh\w*)\b/.test(told);
  // Negative is a sad brow, positive an angry one. A growing smile takes the sadness back to 0,
  // but leaves the evil brow alone.
  const mood = isEvil ? 0.9 : (isSad ? -0.8 : -0.2) * (1 - glad);
  // The crown follows the bowed head by 20 * down. It starts at -520 + 14 = -506, lands at -122 +
  // 14 = -108 and rides up to -122 as the head lifts.
  const high = { x: 0, y: mix(-520, -122, set) + 20 * down };
  // One hand drawn twice, mirrored by side. Both keep to the crown's height until 0.62, open
  // outwards from 0.58 and then rise out of the picture, so they must not start before set is
  // complete.
  const hands = puts
    ? [-1, 1]
        .map(side =>
          place(
            line('M60 -20Q250 -80 330 -520', isIcy ? '#E4ECF8' : '#E8D8B8', 100) +
              rect(-18, -46, 90, 74, '#D89E78', 32) +
              times(3, i => line(`M8 ${-30 + i * 24}L-26 ${-26 + i * 23}`, '#D89E78', 22)),
            { x: side * mix(128, 150, done(t, 0.58, 0.66)), y: high.y - 12 - 460 * done(t, 0.62, 0.8), flip: side < 0 },
          ),
        )
        .join('')
    : '';
  // It gathers on the rim, lets go, and has all of the light in it.
  const grown = done(t, 0.16, 0.5);
  // Zero until 0.52, when the bead is fully grown, and squared later so that the drop speeds up.
  // At 0.73 it is 0.5, which puts the bead at -84 + 12 + 155 = 83.
  const fall = Math.max(0, (time - 0.52) / 0.42);
  // One drop for two uses: the tear on the cheek and the meltwater from the rim, told apart by
  // size.
  const bead = (x: number, y: number, size: number) =>
    place(
      fill('M0 -40Q26 0 20 18Q12 34 0 34Q-12 34 -20 18Q-26 0 0 -40Z', '#9AD8F8') +
        disc(-7, 12, 6, '#FFFFFF', 10) +
        shine(0, 6, 74, '#E4F8FF', 0.7),
      { x, y, scale: size },
    );
  // Slides the tear from (-58, 34) to (-68, 154), with a wet line behind it. At 0 neither is
  // drawn.
  const tear = weeps ? done(t, 0.5, 0.94) : 0;
  const windows = times(5, i =>
    place(
      fill('M-90 420V-160Q-90 -300 0 -350Q90 -300 90 -160V420Z', isIcy ? '#CFEEFC' : isEvil ? '#A83A34' : '#FFD890') +
        line('M0 -350V420M-90 -120H90M-90 100H90', isIcy ? '#5A8ABC' : '#4A2A34', 12),
      { x: -720 + i * 360 },
    ),
  );
  // The crown goes over the face and the hands over the crown, all inside one turning group so
  // they tilt together. The collar comes after that group and covers the neck.
  const scene =
    sky(
      isIcy
        ? ['#2A4E86', '#5A8EC4', '#8ABCE0']
        : isEvil
          ? ['#0E0814', '#2A1424', '#4A1E2A']
          : ['#2E1A30', '#5A2E3E', '#8A4E42'],
    ) +
    windows +
    shine(-300, -200, 760, isIcy ? '#F0FCFF' : isEvil ? '#E8503A' : '#FFDE9A', 0.6) +
    // The back of the throne.
    fill('M-300 900V-180Q-300 -420 0 -520Q300 -420 300 -180V900Z', isIcy ? '#7AB4DC' : '#4A2430') +
    fill('M-250 900V-160Q-250 -370 0 -460Q250 -370 250 -160V900Z', isIcy ? '#3E72AA' : isEvil ? '#24101E' : '#7A2A3A') +
    place(
      fill('M-420 800Q-400 270 -90 196Q0 262 90 196Q400 270 420 800Z', robe) +
        place(
          visage(one, {
            down,
            gaze: [0, mix(0.9, weeps ? 0.1 : -0.25, looksUp)],
            lids: mix(0.45, isEvil ? 0.8 : 1, looksUp) * blink,
            smile: isEvil && smiles ? glad : smiles ? mix(-0.5, 0.9, glad) : isSad || isEvil ? -0.6 : 0.3,
            brow: mood,
            isOld,
            iris: isIcy ? '#4A9AE0' : isEvil ? '#C84A34' : '#6A5A3A',
          }) +
            (tear > 0
              ? bead(-58 - 10 * tear, 34 + 120 * tear, 0.42) +
                line(`M-58 30L${-60 - 8 * tear} ${24 + 116 * tear}`, '#E4F8FF', 6, { opacity: 0.6 })
              : '') +
            place(crown(drips ? 0.12 * t : 0, tones), { ...high, scale: 0.98 }) +
            hands +
            (drips
              ? times(4, i =>
                  line(`M${-80 + i * 54} ${-112 + 9 * (i % 2)}v${16 + 12 * grown}`, '#D4F2FF', 9, { opacity: 0.8 }),
                ) + (fall < 1.6 ? bead(44, -84 + 12 * grown + 620 * fall * fall, 0.4 + 0.6 * grown) : '')
              : ''),
          { turn: -4 * (1 - looksUp) + 1.2 * sway(time, 1) },
        ) +
        line('M-300 330Q-190 230 -84 204Q0 300 84 204Q190 230 300 330', isEvil ? '#1A1420' : '#F8F4EE', 92) +
        many(isEvil ? 0 : 13, 4, ({ between }, i) =>
          disc(-290 + i * 48, 224 + Math.abs(i - 6) * 13 + between(-10, 10), 7, '#3A3040', 12),
        ),
      { y: 70 + 5 * sway(time, 1) },
    ) +
    many(isIcy ? 80 : 40, 9, ({ between, next }, i) => {
      // Snow falls at one or two crossings a film, while sparks and dust rise at one. Adding 2
      // keeps the sum positive, since % keeps the sign: 0.3 - 0.8 + 2 = 1.5 leaves 0.5, so y is 0.
      const y = -500 + 1000 * ((next() + time * (isIcy ? 1 + (i % 2) : -1) + 2) % 1);
      return disc(
        between(-900, 900) + 20 * sway(time, 1, i * 0.3),
        y,
        between(2, isIcy ? 9 : 5),
        isIcy ? '#FFFFFF' : isEvil ? '#FF8A4A' : '#FFE8B0',
        undefined,
        { opacity: 0.7 },
      );
    });
  return seen(scene, stage.isLoop ? 1.42 : mix(1.14, 1.4, time), 0, mix(-20, 10, time)) + edges(0.55);
}

/**
 * satisfies checks each entry against Tableau yet keeps the exact keys. The words under unless in
 * reflects name things its bathroom cannot show, such as lakes, animals or a second person.
 */
export const selves = {
  reflects: {
    tells: [
      /\breflections?\b/,
      /\b(?:smil\w*|grin\w*|wav(?:es?|ing|ed)|blink\w*|wink\w*|star(?:es?|ing|ed)|different\w*|late|delayed|still|stays?|stops?|mov\w*|cop(?:y|ies)|follow\w*|laugh\w*|looking at|looks? (?:back|up|at)|looking back|wrong|doesn['’]?t|does not|doesnt|don['’]?t|dont|isn['’]?t)\b/,
    ],
    unless:
      /\b(?:no reflection|brush\w*|comb\w*|lake|pond|puddle|river|water surface|moon|stars|car|cat|dog|vampire|breaks?|shatter\w*|steps? out|climbs?|doctor|patient|psychiatrist|behind|older|younger|monster|skeleton|window|wolf|knight)\b/,
    shows:
      'reflection mirror bathroom boy girl man woman child kid guy lady he she him her person somebody teenager student i my wash hand brush tooth teeth sink tap water face look do lift raise head smile grin wave blink wink stare move stay copy follow laugh turn walk away leave back delay wrong wipe steam fog shower creepy horror scary evil normal itself himself herself own different late notice slow down see comb hair',
    draw: reflects,
  },
  crowned: {
    tells: [
      /\b(?:king|queen|prince|princess|emperor|empress)\b/,
      /\b(?:crown\w*|throne|coronation|close[- ]?up|portrait|face|tears?)\b/,
      /\b(?:look\w*|smil\w*|grin\w*|cry|cries|crying|weep\w*|tears?|drops?|drip\w*|star(?:es?|ing)|head|sits?|sitting|puts?|plac\w+|wears?|wearing|crowned|coronation|rais\w*|lifts?|opens?|alone|sad|close[- ]?up|portrait)\b/,
    ],
    unless:
      /\b(?:evil|dark|bones|villain\w*|demon|vampire|wicked|and (?:a|the|his|her) (?:queen|king|knight|girl|boy|woman|man|prince|princess)|girl|two|kiss\w*|danc\w*|steals?|stole|takes?|throws?|takes off|takes it off|dragon|swords?|fight\w*|army|battle|kneel\w*|frogs?|cat|dog|horse|skeleton|ghost|child\w*|poison\w*|letter|window|dies|dead|murder\w*|walks?|runs?|stands? up|gets? up|bread|falls off|breaks?|eats?|drinks?|mirror|lion|shadow|crowd|tower|hides?|sleep\w*|asleep|floor|cushion|pillow)\b/,
    shows:
      'king queen prince princess emperor empress crown ice frost winter gold silver throne hall palace castle coronation close closeup close-up portrait face head eye tear drop water drip melt fall cheek look up raise lift smile grin cry weep stare sit put place wear open one alone sad he she him her his camera snow jewel robe fur cloak hair slow bit little new young single roll run down own first hand',
    draw: crowned,
  },
} satisfies Record<string, Tableau>;
