/*
 * Draws two scenes as strings of SVG, six passengers in a dining car and a boat on a canal, from
 * the told words and a time that runs from 0 to 1. The exported table ties a scene's word patterns
 * to its cast and its draw function. The cast names players and their looks, and the draw function
 * asks for them by those same names, so a key or a look has to change in both places. Both draw
 * functions read their switches from the told words, derive positions from time, and join shapes
 * from back to front, since later shapes cover earlier ones.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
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

/** On the way by train and by boat: everybody confesses, and nobody hurries. */

const INK = { stroke: '#2A1418', strokeWidth: 5 };

/**
 * Its foot is at 0, 0 and it grows upwards, so the caller can stand it on a table with one offset.
 */
const tableLamp = (time: number) =>
  rect(-5, -66, 10, 66, '#C8963E') +
  disc(0, -2, 24, '#C8963E', 7) +
  fill('M-36 -58L-20 -106H20L36 -58Z', '#F0A84A', INK) +
  shine(0, -70, 190, '#FFD08A', 0.55 + 0.03 * sway(time, 3));

/** The dining car of a night train: wood, brass, lamps, and snow behind the panes. */
function dining(time: number, { told, player, isLoop }: Stage) {
  // A loop folds time so that it ends as it began: t is 0 at both ends, reaches 1 near time 0.385
  // and stays there until about 0.615. At time 0.1 it is 0.26, still short of the 0.42 at which
  // the hands go up.
  const t = isLoop ? Math.min(1, 2.6 * Math.min(time, 1 - time)) : time;
  const isUp = t > 0.42;
  // One small hop while the hands go up. The sine is 0 when its progress is 0 and again when it is
  // 1, so the guests leave and regain their height smoothly, at most 12 higher in between.
  const jump = 12 * Math.sin(Math.PI * done(t, 0.42, 0.56));
  const isStill = /\bstuck\b|\bstopp?e?d?\b/.test(told);
  const windows = times(4, i => {
    // The panes are 300 wide and start at -800, -388, 24 and 436, which leaves 112 of wall between
    // neighbours for frames and curtains.
    const x = -800 + i * 412;
    return (
      rect(x, -330, 300, 250, '#16244E', 10, { stroke: '#C8963E', strokeWidth: 13 }) +
      many(26, 4 + i, ({ between, next }) => {
        // Both are shares of the pane, not lengths, so the remainder after 1 brings a flake that
        // leaves on one side back in on the other.
        const [left, down] = [next(), next()];
        // A train that is stuck or stopped loses the sideways rush, but the snow still falls,
        // since that uses time itself. Four passes across and two down are whole numbers, so the
        // flakes are back at their start when time is 1.
        const go = isStill ? 0 : time * 4;
        return disc(
          x + 12 + 276 * ((left + go) % 1),
          -320 + 230 * ((down + time * 2) % 1),
          between(3, 7),
          '#F4F8FF',
          undefined,
          { opacity: 0.9 },
        );
      }) +
      rect(x + 6, -112, 288, 26, '#E4ECFA', 8) +
      fill(`M${x - 18} -346H${x + 78}Q${x + 60} -220 ${x - 18} -150Z`, '#A82A36', INK) +
      fill(`M${x + 318} -346H${x + 222}Q${x + 240} -220 ${x + 318} -150Z`, '#A82A36', INK)
    );
  });
  // A seat's index makes the player's name, guest0 to guest5, so this list must not grow longer
  // than GUESTS.
  const seats = [-650, -390, -130, 130, 390, 650];
  return (
    seen(
      rect(-1200, -1200, 2400, 2400, '#5E2E22') +
        rect(-1200, -420, 2400, 22, '#C8963E') +
        times(13, i => rect(-1170 + i * 200, -390, 6, 700, '#4A2018')) +
        windows +
        rect(-1200, -40, 2400, 14, '#C8963E') +
        times(3, i => shine(-560 + i * 560, -430, 420, '#FFD08A', 0.5)) +
        seats
          .map((x, i) =>
            player(`guest${i}`, {
              x,
              y: 404 - (isUp ? jump : 0),
              high: 590,
              look: isUp ? 'raise' : 'wait',
            }),
          )
          .join('') +
        [-520, 0, 520]
          .map(x =>
            place(
              fill('M-226 0H226L240 330H-240Z', '#FFF8EA', INK) +
                times(5, i => line(`M${-160 + i * 80} 34L${-170 + i * 86} 300`, '#DCCFBC', 6)) +
                disc(0, 0, 232, '#FFFDF4', 22, INK) +
                place(tableLamp(time), { y: -2 }) +
                [-130, 130]
                  .map(
                    cup =>
                      disc(cup, 0, 48, '#FFFFFF', 9, INK) +
                      fill(
                        `M${cup - 25} -38H${cup + 25}Q${cup + 22} -4 ${cup} -3Q${cup - 22} -4 ${cup - 25} -38Z`,
                        '#3A6A9A',
                        INK,
                      ),
                  )
                  .join(''),
              { x, y: 210 },
            ),
          )
          .join(''),
      mix(1.16, 1.02, done(t, 0.3, 0.7)),
      0,
      mix(30, 0, done(t, 0.3, 0.7)),
    ) + edges(0.5)
  );
}

/**
 * The order is the seating order: the first becomes guest0 and gets the leftmost place, at -650.
 */
const GUESTS = [
  'a countess with red hair in a white fur coat',
  'a man with a moustache in a brown suit',
  'an old woman in a black dress with glasses',
  'a man with a grey beard in a blue uniform',
  'a young woman with black hair in a green dress',
  'an old man with a bow tie in a black suit',
];

/**
 * The foot is at x, y. The trunk reaches a little below it, where the grass that canal draws after
 * the trees hides its end.
 */
const tree = (x: number, y: number, size: number, tone: string) =>
  rect(x - 9 * size, y - 110 * size, 18 * size, 120 * size, '#6A4A3A') +
  disc(x, y - 190 * size, 92 * size, tone, 110 * size) +
  disc(x - 60 * size, y - 150 * size, 62 * size, tone);

/** The longest boat for the slowest flight: it goes to the right, and its stern is at 0, 0. */
const narrowboat = (time: number) =>
  // Her cabin, with a pot of flowers for each window.
  fill('M150 -172H1240V-30H150Z', '#B8342E', INK) +
  rect(132, -192, 1130, 24, '#2A5A4A', 6, INK) +
  times(5, i => disc(270 + i * 200, -104, 36, '#FFE7A8', undefined, { stroke: '#E0B040', strokeWidth: 11 })) +
  times(4, i =>
    place(
      disc(-16, -36, 15, '#F2707E') +
        disc(12, -42, 16, '#FFD05A') +
        disc(0, -26, 15, '#5A9A4A') +
        rect(-24, -22, 48, 24, '#C8743E', 3, INK),
      { x: 360 + i * 200, y: -190 },
    ),
  ) +
  rect(206, -270, 30, 84, '#2A2430', 3, INK) +
  rect(200, -276, 42, 13, '#E0B040', 3) +
  times(4, i => {
    // Four puffs, a quarter of the way apart, rise twice in a scene. They fade to nothing as own
    // nears 1, which hides the jump back to the funnel.
    const own = (time * 2 + i / 4) % 1;
    return disc(220 - 130 * own, -290 - 130 * own, 15 + 32 * own, '#FFFFFF', undefined, { opacity: 0.65 * (1 - own) });
  }) +
  fill('M-96 -70H1400V26H-20Q-86 20 -96 -70Z', '#1E3E5A', INK) +
  line('M-80 -52H1400', '#E0B040', 9) +
  times(3, i => disc(40 + i * 46, -18, 12, ['#F2707E', '#FFD05A', '#F2707E'][i]!));

function canal(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  // Handing something over has a beginning and an end, so a loop leaves it out and keeps to plain
  // steering.
  const hands = /\b(?:sandwich\w*|hands|offers?|gives?|passes|food|cake)\b/.test(told) && !isLoop;
  const isDusk = /\b(?:evening|sunset|dusk)\b/.test(told);
  const isMisty = /\b(?:mist\w*|fog\w*|dawn|morning)\b/.test(told);
  // POLICE is declared further down. Reading it here works because this runs when the scene is
  // drawn, after the module has loaded.
  const police = POLICE.test(told);
  // The handover has three parts: walking up to 0.3, offering up to 0.56, and walking on with the
  // sandwich. given and offers are never true together.
  const given = hands && time > 0.56;
  const offers = hands && time > 0.3 && time <= 0.56;
  // Nobody can take a sandwich and walk on.
  const way = hands ? 0.3 * done(time, 0, 0.3) + 0.5 * done(time, 0.56, 1) : time;
  // Moves scenery to the left and wraps it after long. The wrap stays unseen for a row that
  // repeats over that length: trees stand 240 apart in two alternating kinds, so theirs is 480,
  // and the bushes, 110 apart, take 220. While way stands still during an offer, the scenery stops
  // too, and so do the officer's steps.
  const gone = (speed: number, long: number) => -long * ((way * speed) % 1);
  const bob = 3 * sway(time, 2);
  const x = -210;
  return (
    seen(
      sky(isDusk ? ['#5A5A9A', '#F09A6A', '#FFD898'] : ['#7EC0E0', '#C4E6EC', '#FFF4D0'], -450, 120) +
        disc(420, -250, 62, '#FFF8D8') +
        times(12, i => tree(-1200 + i * 240 + gone(1, 480), 60, 0.9 + (i % 2) * 0.22, i % 2 ? '#5E9A5E' : '#78AE62')) +
        rect(-1300, 30, 2600, 110, '#4E8A4A') +
        times(24, i => disc(-1300 + i * 110 + gone(2, 220), 36, 66, i % 2 ? '#3E7A42' : '#468646', 40)) +
        rect(-1300, 96, 2600, 90, '#D8B888') +
        times(30, i => rect(-1300 + i * 100 + gone(4, 200), 120 + (i % 2) * 30, 44, 7, '#C09E70', 3)) +
        (police
          ? player('police', {
              x: x - 190,
              y: 172,
              high: 440,
              look: given ? (time < 0.62 ? 'eats' : 'carries') : offers ? 'takes' : 'walk',
              step: way * 6,
            })
          : '') +
        rect(-1300, 184, 2600, 22, '#8A7A6A') +
        rect(-1300, 206, 2600, 900, isDusk ? '#6A6A8E' : '#4E9AA0') +
        times(34, i =>
          rect(-1300 + i * 90 + gone(2 + (i % 2), 180), 232 + (i % 6) * 40, 70, 6, '#CDE8E4', 3, { opacity: 0.5 }),
        ) +
        place(
          player('driver', { x: 20, y: 0, high: 440, look: offers ? 'offer' : 'steer', flip: true }) +
            narrowboat(time) +
            line('M-92 -140L-14 -176', '#8A5A36', 13) +
            line('M-92 -140V-30', '#2A2430', 11),
          { x, y: 300 + bob },
        ) +
        times(2, i =>
          place(
            fill(
              'M-44 0Q-50 -26 -20 -24Q6 -22 12 -52Q30 -66 38 -46L56 -40L38 -34Q40 6 0 8Q-30 10 -44 0Z',
              i ? '#F8F4E8' : '#FFFFFF',
            ) +
              fill('M38 -46L60 -40L38 -34Z', '#F09A3A') +
              disc(28, -48, 4, '#1E1420'),
            { x: 60 + i * 120 + 60 * time, y: 408 + i * 16 + 4 * sway(time, 3, i / 2), scale: 1 - i * 0.25 },
          ),
        ) +
        (isMisty ? times(4, i => shine(-600 + i * 420 + 40 * sway(time, 1, i / 4), 190, 420, '#FFFFFF', 0.4)) : ''),
      mix(1.06, 1.16, isLoop ? 0 : time),
      mix(20, -90, isLoop ? 0 : time),
      10,
    ) + edges(0.3)
  );
}
/**
 * Changes the officer's mood in three of the four looks; the moment of taking the sandwich stays a
 * surprise.
 */
const CROSS = /\b(?:cross|angry|grumpy|annoyed|furious|stern|frown\w*)\b/;
/**
 * Used for drawing the officer and for casting one. Both have to agree, or the drawing would ask
 * for a player that was not cast.
 */
const POLICE = /\b(?:police\w*|cops?|constable|officer|bobby)\b/;

/**
 * The satisfies at the end checks the entries against Tableau and still keeps the exact keys in
 * the type.
 */
export const aboard = {
  dining: {
    tells: [
      /\b(?:dining car|restaurant car|train|express|carriage)\b/,
      /\b(?:passengers?|everybody|everyone|suspects?|guests?|all of them)\b/,
      /\b(?:rais\w*|hands?|confess\w*|murder\w*|guilty|admits?|did it)\b/,
    ],
    unless:
      /\b(?:fight\w*|roof|explod\w*|robot|bandits?|zombies?|piano|platform|station|runs?|dances?|phone|kiss\w*|crash\w*|sheet)\b/,
    shows:
      'dining restaurant car carriage train express luxury orient old passenger guest suspect everybody everyone raise lift put hand arm up same time once confess murder murderer murdered killer kill guilty admit say snow stuck stop table lamp window tea night twenties detective case dinner sit ask do say it who man coat',
    // Builds guest0 to guest5 from GUESTS. The looks wait and raise are the two that dining
    // switches between.
    players: () =>
      Object.fromEntries(
        GUESTS.map((told, i) => [
          `guest${i}`,
          { told, size: 0.7, looks: { wait: { pose: 'stand', feel: 'calm' }, raise: { pose: 'wave', feel: 'proud' } } },
        ]),
      ),
    draw: dining,
  },
  canal: {
    tells: [
      /\b(?:narrow ?boat|canal|barge|house ?boat)\b|\bboat\b(?=[^.]{0,60}\b(?:police\w*|constable)\b)/,
      /\b(?:lady|woman|granny|grandma|gran|grandmother|pensioner|robber|police\w*|cop|chase\w*|getaway|steer\w*|co[sz]y|flowers|slow\w*|peaceful|calm|countryside|ducks?)\b/,
    ],
    unless:
      /\b(?:kettle|venice|gondola|inside|drown\w*|body|swim\w*|falls?|jump\w*|explod\w*|kiss\w*|detective|two men|night|sleep\w*|rowing|rows)\b/,
    shows:
      'uniform cross angry grumpy annoyed stern frown still mug tea cup coffee sunny narrowboat narrow boat canal barge houseboat houseboat old elderly lady woman granny grandma gran grandmother pensioner robber bank rob steer drive go slow policewoman policeman police constable officer cop walk towpath path alongside next beside chase escape flee getaway follow pursue hand offer give pass take accept lean reach over thank deck path side sandwich food duck tree water morning evening mist fog england english countryside smoke chimney flower speed mile hour four arrest catch grab nick pinch swipe snatch help herself himself mum mom mother daughter tow stroll',
    // The driver is cast in any case, the officer only when POLICE matches. A plain "police" or
    // "officer" gives the policewoman, while "policeman" or "bobby" gives the man. A mention of
    // tea or coffee puts a cup in the driver's hand while she steers, but not while she offers,
    // when she holds the sandwich.
    players: (told): Readonly<Record<string, Player>> => ({
      driver: {
        told: 'an old woman with white hair in a yellow raincoat',
        size: 0.6,
        looks: {
          steer: { pose: 'stand', feel: 'smile', ...(/\b(?:tea|mug|cup|coffee)\b/.test(told) && { holds: 'cup' }) },
          offer: { pose: 'offer', feel: 'smile', turn: 'side', holds: 'sandwich' },
        },
      },
      ...(POLICE.test(told)
        ? {
            police: {
              told: /\bpoliceman\b|\bbobby\b/.test(told) ? 'a policeman' : 'a policewoman with a brown ponytail',
              size: 0.6,
              looks: {
                walk: { pose: 'walk', feel: CROSS.test(told) ? 'anger' : 'bored', turn: 'side', count: 8 },
                takes: { pose: 'offer', feel: 'surprise', turn: 'side' },
                carries: {
                  pose: 'walk',
                  feel: CROSS.test(told) ? 'anger' : 'smile',
                  turn: 'side',
                  holds: 'sandwich',
                  count: 8,
                },
                eats: { pose: 'eat', feel: CROSS.test(told) ? 'anger' : 'smile', turn: 'side', holds: 'sandwich' },
              },
            },
          }
        : {}),
    }),
    draw: canal,
  },
} satisfies Record<string, Tableau>;
