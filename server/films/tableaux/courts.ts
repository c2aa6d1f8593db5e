/*
 * Stages three scenes around a ruler: a crown given away, a crown lifted from a sleeper, and an
 * invitation to dance. The told text is first stripped of royal possessives, then read for who is
 * there, whether the court is icy and what else should happen, such as melting or waking. In the
 * two crown scenes the crown is a separate drawing whose path is worked out first, and the hands
 * are then computed from it, so they stay on it wherever it goes. Story steps run on a clock that
 * may be adjusted to the stage, while swaying, drops and snow mostly follow the plain time.
 */
import { place } from '../../../assets/src/lib/svg';
import { castle } from './covers';
import { goldCrown } from './crushes';
import { crown as iceOf, hall as vault } from './ice';
import type { Stage, Tableau } from './kit';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Point,
  rect,
  seen,
  shine,
  sky,
  sway,
  times,
  turned,
} from './kit';
import { iceCrown, type One, pairIn } from './pair';
import { flakes } from './rain';
import { hall } from './romance';
import { guests, waltz } from './waltz';
import { company, crownOf, type Place, type Pose, reach, strides } from './whole';
import { ANYBODY, WORN } from './words';

/** Kings, their crowns, and whoever came for these. */

const ICY = /\b(?:ice|icy|winter|frost\w*|frozen|snow\w*)\b|\bwhite hair/;
/**
 * Turns "the king's crown" into "the king crown", with a straight, a curly or no apostrophe, so
 * "kings" becomes "king" too. A plain "princess" survives, because the pattern wants a word end
 * after the s and "princes" inside it has none.
 */
const plain = (told: string) => told.replace(/\b(king|queen|prince|princess)['’]?s\b/g, '$1');

/**
 * The ruler goes with garb and the other person with dress. Crown holds the finished drawing,
 * which the scenes place themselves.
 */
interface Court {
  ruler: One;
  garb: Pose['garb'];
  other: One;
  dress: Pose['garb'];
  crown: string;
  isIcy: boolean;
}

function courtIn(told: string): Court {
  // A queen rules only if no king or prince is mentioned. With both in the text he is the ruler
  // and she becomes the other, in a gown.
  const isQueen = /\b(?:queen|princess)\b/.test(told) && !/\b(?:king|prince)\b/.test(told);
  // White hair alone is enough for an icy court, even if the text has no word for cold.
  const isIcy = ICY.test(told);
  const [he, she] = pairIn(told);
  const [one, guest] = isQueen ? [she, he] : [he, she];
  const isDressed = /\b(?:dress|gown|ballgown|coat|cloak|jacket|suit)\b/.test(told);
  const isNamed = /\bhair\b/.test(told);
  // Both people get crown: false, since the crown travels on its own and would otherwise stay on a
  // head as well. The later spread overrides what pairIn chose: an icy king keeps his colours, an
  // icy queen gets pale hair unless hair is mentioned, and a warm court replaces that same pale
  // hair with brown.
  return {
    isIcy,
    crown: isIcy ? iceCrown : goldCrown,
    ruler: {
      ...one,
      crown: false,
      ...(isIcy
        ? isQueen
          ? { hair: isNamed ? one.hair : '#D6E4FA', coat: '#7C9CCC' }
          : {}
        : { hair: isNamed && one.hair !== '#D6E4FA' ? one.hair : '#4A2E2A', coat: '#8A2E48', skin: '#E4B090' }),
    },
    garb: isQueen ? 'gown' : 'robe',
    other: { ...guest, crown: false, coat: isDressed ? guest.coat : '#3E3A66' },
    dress: guest.isMan ? 'casual' : /\b(?:dress|gown|ballgown|ball|princess|queen)\b/.test(told) ? 'gown' : 'casual',
  };
}

/** Green comes from where they stand. */
const meadow = (time: number, grown: number) =>
  grown <= 0.01
    ? ''
    : disc(0, 440, 1000 * grown, '#7CB85E', 250 * grown) +
      disc(0, 450, 880 * grown, '#8FC86A', 200 * grown) +
      many(90, 7, ({ between, pick }, i) => {
        const [x, y] = [between(-800, 800), between(250, 450)];
        // The green spreads outwards from the middle, and each tuft waits for it. With grown at
        // 0.5 the edge is at 500: a tuft at x = 300 has 200 / 260, about 0.77 of its height, and
        // one at 600 isn't drawn yet.
        const own = Math.min(1, (1000 * grown - Math.abs(x)) / 260);
        const high = own * between(26, 58);
        const lean = 5 * sway(time, 2, i / 9);
        return own <= 0
          ? ''
          : line(
              `M${x} ${y}q${lean} ${-high * 0.6} ${lean * 2} ${-high}M${x - 9} ${y}q-3 ${-high * 0.4} -9 ${-high * 0.7}M${x + 9} ${y}q3 ${-high * 0.4} 9 ${-high * 0.6}`,
              '#4E8E48',
              5,
            ) +
              (i % 3 ? '' : disc(x + lean * 2, y - high, 9 * own, pick(['#FFFFFF', '#FFD25A', '#F08AB0', '#A88AF0'])));
      });

/** Drops of a hall that melts. */
const dripping = (time: number, melts: number) =>
  melts <= 0
    ? ''
    : many(60, 5, ({ between, next }) => {
        // Each drop has its own starting offset and falls from -450 to 310, then begins again at
        // the top. Three falls fit between time 0 and 1, so the last moment matches the first.
        const y = -450 + 760 * ((next() + time * 3) % 1);
        return disc(between(-900, 900), y, 5, '#E8F8FF', 14, { opacity: 0.85 * melts });
      });

/** It was heavy. Whoever came to steal it may have it. */
function givesCrown(time: number, stage: Stage) {
  const told = plain(stage.told);
  const { ruler, garb, other, dress, crown, isIcy } = courtIn(told);
  // Any hint of a second person brings one in. "The king takes off his crown" leaves him alone,
  // but "her crown" doesn't, because her is on the list.
  const isAlone = !/\b(?:girl|woman|she|her|thief|princess|lady|boy|queen|him|to a|son|daughter)\b/.test(told);
  const t = turned(time, stage);
  const melts = /\b(?:melt\w*|thaw\w*|spring|warm\w*|grass|green)\b/.test(told) ? done(t, 0.42, 0.95) : 0;
  const grown = /\b(?:grass|green|flowers?|spring|garden)\b/.test(told) ? done(t, 0.5, 1) : 0;
  const stops = /\bsnow\w*[^.]{0,30}\b(?:stop\w*|end\w*)|\bstop\w*[^.]{0,14}\bsnow/.test(told);
  // Putting the crown on a head needs somebody to wear it, hence the test for being alone.
  const crowns = /\b(?:on|onto|upon) (?:her|his|the [\w-]{3,9}) head|\bcrowns (?:her|him|the)\b/.test(told) && !isAlone;
  // He lifts, then gives, then lets go at 0.62. The other's hands arrive by 0.58, so the crown
  // isn't left hanging between them.
  const [lifts, gives, lets] = [done(t, 0.06, 0.22), done(t, 0.28, 0.54), done(t, 0.62, 0.76)];
  const at: Place = { x: isAlone ? 0 : -172, y: 424, scale: 0.76 };
  const hers: Place = { x: 176, y: 426, scale: 0.72, flip: true };
  const pose: Pose = { view: isAlone ? 'front' : 'aside', garb };
  const worn = crownOf(pose, at);
  // Where the crown ends up: before his chest if he is alone, on the other's head if it is put
  // there, or else between the two, drifting from 20 to 62 as he lets go.
  const [px, py] = isAlone ? [0, -60] : crowns ? [crownOf({}, hers).x, crownOf({}, hers).y] : [mix(20, 62, lets), -120];
  const top = isAlone ? { ...worn, x: 0, y: worn.y - 10 } : worn;
  // Sideways runs ahead of downwards. With gives at 0.5 the crown has made 0.85 of its way across
  // but only about a third of its way down. The lift of 34 fades as it is handed over, and the arc
  // of 90 for a crowning is 0 at both ends.
  const c: Point = [
    // Around his face, and not through it.
    mix(top.x, px, Math.min(1, gives * 1.7)),
    mix(top.y, py, gives ** 1.6) -
      34 * Math.sin(lifts * 1.57) * (1 - gives) -
      (crowns ? 90 * Math.sin(gives * 3.14) : 0),
  ];
  // Rises as he takes hold and falls as he lets go. If he is alone, hand uses lifts instead, and
  // he keeps the crown.
  const hold = lifts * (1 - lets);
  const hand = (i: 0 | 1): Point => {
    const side = isAlone ? (i ? 74 : -74) : i ? -66 : -34;
    // The crown's point is in the scene, while resting hands are given in the figure's own
    // measure. Passing it through reach with the figure's place makes the two fit to be mixed.
    const [gx, gy] = reach(at, [c[0] + side, c[1] + (isAlone ? 22 : 20)]);
    const [rx, ry] = isAlone ? [i ? 114 : -114, -476] : [i ? 16 : 42, -476];
    return isAlone ? [mix(rx, gx, lifts), mix(ry, gy, lifts)] : [mix(rx, gx, hold), mix(ry, gy, hold)];
  };
  // Someone being crowned doesn't reach for it; the hands stay at rest and the head bows instead.
  const takes = crowns ? 0 : done(t, 0.42, 0.58);
  const her = (i: 0 | 1): Point => {
    const [gx, gy] = reach(hers, [c[0] + (i ? 78 : 44), c[1] + 22]);
    return [mix(i ? 16 : 42, gx, takes), mix(-476, gy, takes)];
  };
  const isSad = /\b(?:sad|tired|weary|cry\w*)\b/.test(told);
  // It doesn't outlast him.
  const drips = isIcy && /\b(?:it|crown) (?:\w+ )?melts?\b/.test(told) ? Math.max(0.01, done(t, 0.56, 0.98)) : 0;
  const folk: Parameters<typeof company>[0] = [
    [
      ruler,
      {
        ...pose,
        hands: [hand(0), hand(1)],
        isGlad: t > 0.5,
        brow: isSad || t < 0.4 ? -0.8 : 0,
        nod: isAlone ? 0 : 4 * gives,
        lean: isAlone ? 0 : 5 * gives * (1 - lets),
      },
      at,
    ],
    ...(isAlone
      ? []
      : [
          [
            other,
            {
              garb: dress,
              hands: [her(0), her(1)],
              isGlad: lets > 0.5,
              gape: 0.7 * gives * (1 - lets),
              nod: crowns ? 12 * gives : 0,
            },
            hers,
          ] as const,
        ]),
  ];
  // When the snow is to stop, its clock follows t up to 0.42, creeps on by 0.1 until 0.8 and then
  // stands still, so the flakes slow down and hang in the air while clear fades them.
  const still = stops ? Math.min(t, 0.42) + 0.1 * done(t, 0.42, 0.8) : time;
  const clear = stops ? done(t, 0.55, 0.95) : 0;
  // The open air has to be tested before the icy hall: a text where snow stops contains the word
  // snow and is therefore icy too, and the hall would win.
  const place0 = stops
    ? sky(['#56688E', '#8C9CBC', '#C8D2E2'], -450, 260) +
      rect(-1300, -1300, 2600, 2600, '#5AA8E4', 0, { opacity: 0.7 * clear }) +
      shine(430, -300, 620, '#FFF0B8', 0.95 * clear) +
      disc(430, -300, 62 * clear, '#FFFBE4') +
      place(castle(0.4), { x: -330, y: 190, scale: 0.8 }) +
      fill('M-1300 180Q-600 110 0 176Q700 120 1300 190V1300H-1300Z', '#DDE8F6') +
      fill('M-1300 290Q-500 240 200 300Q800 260 1300 300V1300H-1300Z', '#F2F7FD')
    : isIcy
      ? vault(0.9 * melts, time) +
        fill('M-1300 130H1300V1300H-1300Z', '#8AC4E4') +
        shine(0, 300, 600, '#FFFFFF', 0.4) +
        shine(-500, -240, 900, '#FFC878', 0.75 * melts)
      : hall(0.2, false, false, 0);
  // Moves in until 0.5 and gives back 70 per cent at the end, so the zoom goes from 1 up to 1.24
  // and settles near 1.07, leaving room for what grows or melts.
  const near = done(t, 0.1, 0.5) * (1 - 0.7 * done(t, 0.7, 1));
  // A crown that melts uses the ice drawing from the first moment, as drips starts at 0.01 and not
  // at 0; the drawing isn't swapped halfway. Flakes are left out as soon as melting begins.
  return (
    seen(
      place0 +
        meadow(time, grown) +
        shine(c[0], c[1], 260, '#FFFFFF', 0.35 + 0.1 * sway(time, 2)) +
        company(
          folk,
          place(drips > 0 ? iceOf(drips) : crown, {
            x: c[0],
            y: c[1],
            scale: worn.scale * (drips > 0 ? 0.7 : 1),
            turn: isAlone ? 0 : -6 * (1 - gives),
          }) +
            (drips > 0
              ? times(5, i => disc(c[0] - 44 + i * 22, c[1] + 10 + 180 * ((time * 3 + i * 0.37) % 1), 5, '#DDF4FF', 9))
              : ''),
        ) +
        dripping(time, melts) +
        (isIcy && !melts ? flakes(still, 110, 1 - clear) : ''),
      mix(1, 1.24, near),
      mix(0, isAlone ? 0 : 10, near),
      mix(0, -70, near),
    ) + edges(0.45)
  );
}

/** It is nearly hers when his eyes open. */
function offSleeper(time: number, stage: Stage) {
  const told = plain(stage.told);
  const { ruler, garb, other, dress, crown, isIcy } = courtIn(told);
  const t = turned(time, stage);
  // Stays 0 unless the text speaks of waking, eyes, catching or the like. Then the sleeper goes on
  // sleeping to the end, and the snoring marks go on too.
  const wakes = /\b(?:wakes?|waking|eyes?|catch\w*|caught|grabs?|smiles?|says?)\b/.test(told) ? done(t, 0.7, 0.76) : 0;
  const melts = /\b(?:melt\w*|thaw\w*|drip\w*|collaps\w*)\b/.test(told) ? done(t, 0.62, 1) : 0;
  // The hands close on the crown by 0.38 and it leaves the head at 0.42. Lifting any earlier would
  // move it before it is held.
  const [comes, grasps, lifts] = [done(t, 0, 0.26), done(t, 0.22, 0.38), done(t, 0.42, 0.64)];
  const breath = 5 * sway(time, 2) * (1 - wakes);
  const at: Place = { x: 130, y: 430, scale: 0.9 };
  const sits: Pose = {
    view: 'front',
    garb,
    hips: [0, 118 + breath],
    lean: mix(-7, 0, wakes),
    nod: mix(-9, 0, wakes),
    shut: wakes > 0.4 ? 0 : 1,
    gaze: [-1, 0],
    isGlad: /\bsmil\w*|\bsays?\b/.test(told) && wakes > 0.5,
  };
  // Computed from the sleeping pose, breath included, so the crown rises and sinks with the
  // sleeper until it is taken.
  const worn = crownOf({ ...sits, view: 'front' }, at);
  // Up first, then aside and down. At half the lift the crown is about 33 above its worn height,
  // although it started only 14 above; at the end it is 150 below, over by the thief.
  const c: Point = [
    mix(worn.x + 4, -36, lifts ** 1.5),
    mix(worn.y - 14, worn.y + 150, lifts ** 2) - 60 * Math.sin(lifts * 3.14),
  ];
  const hers: Place = { x: mix(-640, -215, comes), y: 428, scale: 0.82 };
  // Back to 0 on arrival, which ends the walk in a standing pose.
  const step = comes < 1 ? comes * 3 : 0;
  const free: readonly [Point, Point] = [
    [130, -620],
    [96, -600],
  ];
  // From the raised, empty hands to the crown. Once grasps is 1 the hands depend on the crown
  // alone and follow it wherever it goes.
  const hand = (i: 0 | 1): Point => {
    const [gx, gy] = reach(hers, [c[0] + (i ? -86 : -34), c[1] + 22]);
    return [mix(free[i][0], gx, grasps), mix(free[i][1], gy, grasps)];
  };
  const [light, deep] = isIcy ? ['#A8D8F8', '#3A6AA8'] : ['#E8B04A', '#7A2E44'];
  // The nine studs fill a grid of three by three: i = 5 falls in the last column of the second
  // row, at 92, -500.
  const throne =
    fill(
      'M-190 0V-640Q-190 -720 -130 -740L-106 -812L-62 -752L0 -850L62 -752L106 -812L130 -740Q190 -720 190 -640V0Z',
      light,
    ) +
    fill('M-150 0V-620Q-150 -690 0 -700Q150 -690 150 -620V0Z', deep) +
    times(9, i => disc(-92 + (i % 3) * 92, -610 + Math.floor(i / 3) * 110, 9, light));
  // Kept apart from the throne because the throne is drawn before the people and the arms are
  // handed to company together with the crown. Both use the same place and scale and have to keep
  // them, or the seat comes apart.
  const rest = [-1, 1]
    .map(side => rect(side * 160 - 34, -330, 68, 340, light, 18) + disc(side * 160, -336, 42, light, 26))
    .join('');
  const scene =
    (isIcy
      ? vault(0.9 * melts, time) +
        fill('M-1300 130H1300V1300H-1300Z', '#7EB6DA') +
        rect(-1300, -1300, 2600, 2600, '#16284E', 0, { opacity: 0.34 * (1 - melts) })
      : hall(0.2, false, false, 0) + rect(-1300, -1300, 2600, 2600, '#1A1030', 0, { opacity: 0.4 })) +
    shine(90, -220, 620, isIcy ? '#E0F4FF' : '#FFD08A', 0.6) +
    fill('M-160 452L-90 402H350L420 452Z', deep) +
    place(throne, { x: 130, y: 420, scale: 0.95 }) +
    company(
      [
        [
          ruler,
          {
            ...sits,
            hands: [
              [-150, -376],
              [150, -376],
            ],
          },
          at,
        ],
        [
          other,
          {
            garb: dress,
            feet: strides(step),
            hands: [hand(0), hand(1)],
            lean: 5 + 4 * grasps,
            isGlad: lifts > 0.3 && wakes < 0.3,
            gape: wakes,
            brow: wakes ? -1 : 0,
            swing: comes < 1 ? sway(time, 3) : 0,
          },
          { ...hers, y: hers.y - (comes < 1 ? 7 * Math.abs(sway(time, 6)) : 0) },
        ],
      ],
      place(rest, { x: 130, y: 420, scale: 0.95 }) +
        place(crown, {
          x: c[0],
          y: c[1],
          scale: worn.scale * 1.05,
          turn: mix(sits.lean ?? 0, -14, lifts) + 1.4 * sway(time, 6) * grasps * (1 - wakes),
        }),
    ) +
    (wakes
      ? ''
      : times(3, i => {
          // The three marks are a third of a cycle apart, so one is always on its way while
          // another starts. Each drifts up by 150 and is largest around the middle.
          const own = (time * 2 + i / 3) % 1;
          return place(line('M-14 -14H14L-14 14H14', '#FFFFFF', 7), {
            x: 250 + 60 * own,
            y: -210 - 150 * own,
            scale: 0.5 + own * 0.7 * Math.sin(own * 3.1),
          });
        })) +
    dripping(time, melts);
  // Melting pulls the view back to a fifth of the approach, so the hall can be seen coming down in
  // drops.
  const near = done(t, 0.3, 0.72) * (1 - 0.8 * melts);
  return seen(scene, mix(0.96, 1.42, near), mix(0, -10, near), mix(0, -130, near)) + edges(0.55);
}

/** He holds out his hand, she takes it, and everybody looks. */
function asksToDance(time: number, stage: Stage) {
  const told = plain(stage.told);
  const { isIcy } = courtIn(told);
  const [man, she] = pairIn(told);
  const isKing = /\b(?:king|prince)\b/.test(told);
  // The same red and brown that courtIn gives a warm ruler, so a king looks alike in all three
  // scenes. In an icy court he stays as pairIn made him.
  const he = isKing && !isIcy ? { ...man, crown: false, coat: '#8A2E48', hair: '#4A2E2A' } : man;
  const garbs = [isKing ? 'robe' : 'suit', she.isMan ? 'suit' : 'gown'] as const;
  const melts = /\bmelt\w*/.test(told) ? done(time, 0.5, 1) : 0;
  // A loop starts with the invitation already over, so bows, takes and nears are all 1 and only
  // the dancing is left.
  const t = stage.isLoop ? 1 : time;
  const [bows, takes, nears] = [done(t, 0.03, 0.16), done(t, 0.2, 0.32), done(t, 0.34, 0.44)];
  // In a loop the pair makes two whole turns, which brings the end back to the start. Otherwise
  // turning begins at 0.44, exactly when the two have come together, and makes a little more than
  // one turn.
  const turns = stage.isLoop ? time * 2 : Math.max(0, (time - 0.44) * 1.9);
  const [scale, y] = [0.77, 424];
  const apart = mix(200, 92 * scale, nears);
  const [his, hers]: readonly [Place, Place] = [
    { x: -apart, y, scale },
    { x: apart, y, scale: scale * 0.95, flip: true },
  ];
  const meet: Point = [mix(14, 0, nears), mix(-100, y - 690 * scale, nears)];
  // Up to the first turn the two are posed by hand, and after that waltz takes over with the same
  // people, middle, scale and garbs. The second hand of each is left undefined until they draw
  // near, then goes towards the partner.
  const two =
    turns > 0
      ? waltz(he, she, turns, { x: 0, y, scale }, garbs)
      : company([
          [
            he,
            {
              garb: garbs[0],
              lean: 15 * bows * (1 - takes),
              isGlad: true,
              hands: [
                reach(his, [mix(-130, meet[0] - 22, bows), mix(20, meet[1], bows)]),
                nears > 0 ? reach(his, [mix(-150, hers.x, nears), mix(30, y - 625 * scale, nears)]) : undefined,
              ],
            },
            his,
          ],
          [
            she,
            {
              garb: garbs[1],
              lean: 6 * takes * (1 - nears),
              isGlad: takes > 0.3,
              hands: [
                reach(hers, [mix(190, meet[0] + 22, takes), mix(30, meet[1] - 6, takes)]),
                nears > 0 ? reach(hers, [mix(190, his.x, nears), mix(30, y - 775 * scale, nears)]) : undefined,
              ],
            },
            hers,
          ],
        ]);
  // The guests lie under the tinted layer and the couple above it, so the crowd looks dimmer than
  // the two who dance.
  const scene =
    hall(0.25 + 0.03 * sway(time, 1), isIcy, false, melts) +
    (/\b(?:alone|empty|nobody)\b/.test(told) ? '' : guests(time)) +
    rect(-1300, -1300, 2600, 2600, isIcy ? '#1E3A6E' : '#2E1434', 0, { opacity: 0.16 }) +
    shine(0, 120, 700, isIcy ? '#E4F6FF' : '#FFE0A8', 0.6) +
    disc(0, y + 4, 420, '#FFFFFF', 50, { opacity: 0.22 }) +
    two +
    (isIcy ? flakes(time, 70) : '');
  // A loop has t at 1, which makes this 0 and keeps the view from moving.
  const near = done(t, 0, 0.3) * (1 - done(t, 0.42, 0.6));
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.16, near), 0, mix(0, -20, near)) + edges(0.5);
}

const WHO = `${ANYBODY} thief ruler emperor everybody everyone`;
const LOOK = `${WORN} ballgown young throne palace castle hall ice icy winter golden robe`;

/**
 * These entries have no players, unlike tableaux that ask the stage for figures: the scenes draw
 * their people themselves, through company and waltz.
 */
export const courts = {
  givescrown: {
    tells: [
      /\bcrown\b/,
      /\b(?:king|queen|prince|princess|ruler)\b|\b(?:his|her) (?:ice |icy |golden )?crown\b/,
      /\b(?:takes? (?:off|of) (?:his|her|the|their)|takes? (?:his|her|the) crown off|gives?|puts?|hands?|offers?|lays?|crowns|removes?)\b/,
    ],
    unless:
      /\b(?:off (?:the|his|her) (?:\w+ )?(?:king|queen|prince|head)|kiss\w*|sleep\w*|asleep|danc\w*|throws?|dragon|sword|fight\w*|kneel\w*|bishop|coronation|steals? (?:it|the|his|her|a)(?! crown to)|dog|cat|floor|table|pillow|wakes?|frog|baby|queen and|king and)\b(?<!came to steal it)/,
    shows: `${WHO} ${LOOK} take off remove give put place hand offer lay crown come steal melt thaw grass green flower spring snow stop fall under around behind look tired sad smile start grow water drip warm sun back free own servant peasant beggar stranger everything turn`,
    draw: givesCrown,
  },
  offsleeper: {
    tells: [
      /\bcrown\b/,
      /\b(?:steal\w*|stole|takes?|taking|snatch\w*|lifts?|grabs?|swip\w*|nicks?|pinch\w*|pulls?|slips?|rob\w*|remov\w*)\b/,
      /\b(?:sleep\w*|asleep|naps?|napping|snor\w*|dozing|dreaming)\b/,
    ],
    unless: /\b(?:danc\w*|kiss\w*|dragon|cat|dog|monkey|magpie|mouse|bed|guards?|robot)\b/,
    shows: `${WHO} ${LOOK} crown steal take snatch lift grab swipe nick pinch pull slip rob remove off sneak tiptoe creep up come sleep asleep nap snore doze dream eye open wake suddenly catch while ask melt thaw start whole`,
    draw: offSleeper,
  },
  askstodance: {
    tells: [
      /\b(?:danc\w*|waltz\w*)\b/,
      /\b(?:gives?|asks?|asking|holds? out|offers?|invites?|reach\w*|takes?|begin|start|guests|every(?:one|body)|with|and)\b/,
      /\b(?:king|prince|duke|ball|ballroom|palace|castle|hall|gown|masquerade)\b/,
    ],
    unless:
      /\b(?:steal\w*|stole|kiss\w*|prom|stairs|library|airport|sword|dragon|robot|skeletons?|ghosts?|refus\w*|alone|camera|(?:to|asks?|invites?) (?:me|us|you)|two (?:men|women|boys|girls)|melts? the|kills?|dog|cat|crown\b(?= (?:from|off)))\b/,
    shows: `${WHO} ${LOOK} duke dance waltz ask invite offer give reach hold out take begin start look watch stare everybody people guest crowd ball ballroom floor snow melt make of turn spin around together bow nervous masquerade mask shock shocked gasp human with`,
    draw: asksToDance,
  },
} satisfies Record<string, Tableau>;
