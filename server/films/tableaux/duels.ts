/*
 * Draws a sword fight between two people as one string of SVG for a given moment. The wish text
 * picks the two fencers, who of them wins, the kind of blade and the scenery. A fixed table of
 * rounds then says, for each stretch of time, what both do and where their blades meet, and the
 * bodies, hands, blades, sparks and camera are worked out from that row. The players come out as
 * winner and loser, and the drawing asks for them by these names, so both ends must keep them. The
 * names of their looks must also match the ones used in the table.
 */
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  dark,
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
import { grass, hills, hourOf } from './lands';
import { flakes } from './rain';

/** Two blades, and one of them is faster. */

const FENCERS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:grandma|grandmother|granny|old (?:lady|woman))\b/, 'an old woman with a grey bun in a pink cardigan'],
  [/\b(?:grandpa|grandfather|old man|old master)\b/, 'an old man with a white beard in a brown robe'],
  [/\bsamurai\b/, 'a samurai'],
  [/\bknight\b/, 'a knight'],
  [/\bpirate\b/, 'a pirate'],
  [/\bninja\b/, 'a ninja'],
  [/\b(?:viking)\b/, 'a viking'],
  [/\b(?:princess)\b/, 'a young woman with long blonde hair in a blue dress'],
  [/\b(?:queen)\b/, 'a queen'],
  [/\b(?:prince)\b/, 'a young man with blonde hair in a white shirt'],
  [/\b(?:king)\b/, 'a king'],
  [/\b(?:girl)\b/, 'a young woman with a red ponytail in a green shirt'],
  [/\b(?:woman|lady|she|her)\b/, 'a woman with long black hair in a red coat'],
  [/\b(?:boy|guy|man|he|his)\b/, 'a young man with brown hair in a blue coat'],
];
/**
 * These fill the empty places when the wish names fewer than two fencers, so a pair can always be
 * made.
 */
const SPARE = ['a man with a black beard in a black coat', 'a woman with a brown ponytail in a white shirt'];
/**
 * Gives exactly two descriptions, in the order in which the wish names them. "a knight fights a
 * samurai" finds the knight at 2 and the samurai later, so the knight comes first although the
 * samurai stands higher in the list.
 */
const fencersIn = (told: string) => {
  const named = FENCERS.flatMap(([word, one]) => {
    // Only the first place where a pattern matches counts, so one pattern adds at most one fencer
    // however often its word comes up.
    const at = told.search(word);
    return at < 0 ? [] : [[at, one] as const];
  }).sort(([a], [b]) => a - b);
  // The spares go behind the named ones before the cut to two. With nobody named both spares are
  // used, with one named only the bearded man is.
  return [...named.map(([, one]) => one), ...SPARE].slice(0, 2) as [string, string];
};

/** Where their hand is in each look, by parts of how tall they are. */
const HANDS = { guards: [0.23, 0.76], lunges: [0.365, 0.745], lifts: [0.03, 1.05], falls: [0.14, 0.9] } as const;
/**
 * Taken from the keys of HANDS, so a round can only use a stance for which the place of the hand
 * is known.
 */
type Way = keyof typeof HANDS;
/** Who does what until when, and where their blades meet: across, and up. */
const ROUNDS: readonly (readonly [number, Way, Way, number, number])[] = [
  [0.12, 'guards', 'guards', 0, 0.98],
  [0.24, 'lunges', 'guards', 0.06, 0.9],
  [0.36, 'guards', 'lunges', -0.06, 0.84],
  [0.48, 'lifts', 'guards', 0.02, 1.12],
  [0.6, 'guards', 'lifts', -0.04, 1.1],
  [0.72, 'lunges', 'guards', 0.05, 0.82],
  [1.01, 'lunges', 'falls', 0.3, 0.8],
];

/**
 * Tries the ship first, then the dark hall for glowing blades, then open land. A light duel on a
 * deck therefore keeps the deck. The pieces are painted in the order they are joined, from the sky
 * forward.
 */
function backdrop(told: string, time: number, isLight: boolean) {
  if (/\b(?:ship|airship|deck|boat)\b/.test(told)) {
    const flies = /\b(?:fl(?:y|ying|ies)|airship|sky|clouds?)\b/.test(told);
    return (
      sky(['#3A4A86', '#C8788A', '#FFC48A'], -450, 330) +
      shine(-420, 60, 560, '#FFE8B0', 0.9) +
      many(13, 5, ({ between }, i) => {
        // Clouds drift left and come in again on the right. In JavaScript the remainder of a
        // negative number is negative, so 2600 is added and the remainder taken again. A cloud at
        // 100 with time 1 in flight goes to -800, then 1800, and is drawn at 500.
        const x = ((((between(0, 2600) - time * (flies ? 900 : 200)) % 2600) + 2600) % 2600) - 1300;
        // In flight the clouds lie low, about the height of the rail. At sea they stay high, clear
        // of the water that starts at 180.
        const y = flies ? between(60, 300) : between(-380, -160);
        // One cloud is four discs 70 apart, with every second one 30 higher, which gives it an
        // uneven top.
        return times(4, j => disc(x + j * 70 - 100, y - (j % 2) * 30, 74, i % 2 ? '#F4C4B4' : '#FFE4CC', 50));
      }) +
      (flies ? '' : rect(-1300, 180, 2600, 300, '#3E6A8E')) +
      line('M0 330V-900M-420 -330H420', '#4A2E22', 36) +
      fill(
        `M-400 -316H400Q${450 + 30 * sway(time, 2)} -120 380 60Q0 ${100 + 20 * sway(time, 2)} -380 60Q${-340 + 30 * sway(time, 2)} -120 -400 -316Z`,
        '#F0DCC0',
      ) +
      line('M-700 300L-20 -600M700 300L20 -600', '#3A2418', 8) +
      rect(-1300, 196, 2600, 26, '#6A4230') +
      times(17, i => rect(-1240 + i * 150, 210, 22, 120, '#6A4230')) +
      rect(-1300, 318, 2600, 900, '#8A5A3A') +
      times(7, i => rect(-1300, 340 + i * i * 5 + i * 10, 2600, 5, '#6A4230'))
    );
  }
  // Reached only when there is no ship in the wish. The pillars and windows share a step of 240,
  // so each window stays in the gap between two pillars.
  if (isLight)
    return (
      sky(['#06081A', '#141A3E', '#2A2A56'], -450, 330) +
      times(9, i => rect(-1020 + i * 240, -460, 60, 800, '#0A0E24')) +
      times(8, i => rect(-930 + i * 240, -380, 100, 420, '#2E3E7A') + rect(-930 + i * 240, -170, 100, 8, '#0A0E24')) +
      shine(0, 60, 700, '#5A6AC8', 0.4) +
      rect(-1300, 318, 2600, 900, '#0C1026') +
      times(6, i => line(`M${-1000 + i * 400} 800L${-300 + i * 120} 320`, '#2A3468', 5))
    );
  const hour = hourOf(told, 'sunset');
  // The sun is painted before the hills so that they cover its lower part, and the castle stands
  // between the far and the near hills.
  return (
    sky(hour.sky) +
    shine(0, 90, 620, hour.sun, 0.9) +
    disc(0, 90, 130, hour.sun) +
    hills(190, hour.far, 3) +
    (/\b(?:castle|knight|king|prince\w*)\b/.test(told)
      ? place(
          fill(
            'M-200 200V-60H-230V-110H-196V-90H-170V-110H-140V-60H-60V-160H-90V-216H-54V-192H-20V-216H20V-192H54V-216H90V-160H60V-60H140V-110H170V-90H196V-110H230V-60H200V200Z',
            hour.land,
          ),
          { x: 470, y: 60, scale: 0.9 },
        )
      : '') +
    hills(260, hour.land, 1) +
    rect(-1300, 318, 2600, 900, hour.near) +
    grass(330, 120, 50, hour.blade, time)
  );
}

/**
 * Finds the round for this moment, places both bodies, gets the hands from the bodies and the
 * angles of the blades from the hands, and only then joins the picture. Each of these steps needs
 * the one before it.
 */
function duel(time: number, stage: Stage) {
  const { told } = stage;
  const isLight = /\b(?:light ?sab\w*|laser|glowing|energy|light|plasma)\b/.test(told);
  // A loop plays only the part before 0.72, squeezed over the whole time, so nobody ever falls in
  // it. Time 0.5 becomes 0.36, which is the start of the fourth round.
  const at = stage.isLoop ? (time * 0.72) % 0.72 : time;
  // The first round that ends after this moment is the current one. The last ends at 1.01, not 1,
  // so that time 1 still finds it. The lower bound of 0 covers the -1 that findIndex gives when
  // nothing fits.
  const i = Math.max(
    0,
    ROUNDS.findIndex(([till]) => at < till),
  );
  const [till, mine, theirs, cross, up] = ROUNDS[i]!;
  // The table holds only the ends, so a round starts where the one before it ended, and the first
  // starts at 0.
  const from = i ? ROUNDS[i - 1]![0] : 0;
  // How tall the fencers are, and the height on the picture where their feet stand. The shares in
  // HANDS and ROUNDS are multiplied by the first and taken up from the second.
  const [high, ground] = [520, 390];
  const isOver = i === ROUNDS.length - 1;
  // Whoever wins is on the left, wherever the wish names them.
  const part = within(at, from, Math.min(till, from + 0.05));
  // Both bodies, the meeting point and the camera use this same shift, so the pair moves to and
  // fro without changing the distance between them.
  const sway1 = 26 * Math.sin(at * 21);
  // A lunge brings a body 26 nearer to the other. In the last round the loser is also driven back
  // by 210, so from 215 he ends at 425, before the common shift.
  const [a, b] = [
    -215 + sway1 + (mine === 'lunges' ? 26 * part : 0),
    215 + sway1 + (isOver ? 210 * done(at, from, from + 0.1) : 0) - (theirs === 'lunges' ? 26 * part : 0),
  ];
  // In the second round 0.06 and 0.9 put this 31.2 to the right of the middle and at a height of
  // 390 - 468 = -78. Up is negative here.
  const clash = { x: sway1 + cross * high, y: ground - up * high };
  // The side is 1 for the fencer who faces right and -1 for the mirrored one. On guard the hand is
  // 119.6 in front of the body and at 390 - 395.2 = -5.2.
  const hand = (x: number, way: Way, side: number) => ({
    x: x + side * HANDS[way][0] * high,
    y: ground - HANDS[way][1] * high,
  });
  // Drawn lying along the x axis with the grip at 0, 0, so the turn is simply the direction in
  // which it points, in degrees. The colour matters only for glowing blades. Their halo is set 160
  // along the blade, which is why the turn is changed into radians there.
  const blade = (grip: { x: number; y: number }, colour: string, turn: number) =>
    place(
      isLight
        ? line('M20 0H330', colour, 30, { opacity: 0.45 }) +
            line('M20 0H330', '#FFFFFF', 13) +
            rect(-34, -9, 60, 18, '#8A94A4', 6)
        : fill('M14 -8H300L336 0L300 8H14Z', '#EEF4FA') +
            line('M20 2H310', '#9AAABC', 4) +
            rect(6, -34, 13, 68, '#E0AE3E', 5) +
            rect(-44, -8, 52, 16, '#6A3E24', 7),
      { ...grip, turn },
    ) +
    (isLight
      ? shine(
          grip.x + 160 * Math.cos((turn * Math.PI) / 180),
          grip.y + 160 * Math.sin((turn * Math.PI) / 180),
          300,
          colour,
          0.45,
        )
      : '');
  // The angle from a grip to the meeting point, in degrees because the turn of a blade is given in
  // degrees. Both blades use it, so they cross in the same spot whatever the two stances are.
  const towards = (grip: { x: number; y: number }) => (Math.atan2(clash.y - grip.y, clash.x - grip.x) * 180) / Math.PI;
  const [left, right] = [hand(a, mine, 1), hand(b, theirs, -1)];
  // Each blade starts a round 60 degrees away from the meeting point and closes in as the round
  // gets under way. The right one adds this and the left one takes it off, so that both come down
  // from above.
  const swing = (1 - part) * 60;
  // The first colour belongs to the winner. Only a wish with both red and green changes it from
  // blue to green, and the loser has red in either case.
  const [one, two] = /\bred\b/.test(told) && /\bgreen\b/.test(told) ? ['#4AF07A', '#FF4A4A'] : ['#5AB4FF', '#FF4A4A'];
  // How far the defeat has gone. It is read only in the last round, where it times the flying
  // sword, the change of looks and the slow move closer.
  const lost = within(at, from, 1);
  // No sparks in the opening round or in the last one. In between it begins to fade 0.04 into the
  // round and is gone at 0.1, before the shortest round of 0.12 is over.
  const spark = i > 0 && !isOver ? 1 - within(at, from + 0.04, from + 0.1) : 0;
  // Later pieces cover earlier ones: the loser stands behind the winner, and both blades lie over
  // the bodies. In the last round the loser's blade leaves the hand, rises in an arc and spins,
  // while the winner's comes to rest nearly level.
  const scene =
    backdrop(told, time, isLight) +
    disc(a, ground + 4, 120, '#0A0814', 14, { opacity: 0.4 }) +
    disc(b, ground + 4, 120, '#0A0814', 14, { opacity: 0.4 }) +
    stage.player('loser', { x: b, y: ground, high, look: isOver && lost > 0.4 ? 'yields' : theirs, flip: true }) +
    stage.player('winner', { x: a, y: ground, high, look: isOver && lost > 0.55 ? 'wins' : mine }) +
    (isOver
      ? blade(
          { x: right.x + 330 * lost, y: right.y - 620 * Math.sin(Math.min(1, lost * 1.3) * Math.PI * 0.5) },
          two,
          -120 + 900 * lost,
        ) + blade(left, one, mix(-20, 4, lost))
      : blade(right, two, towards(right) + swing) + blade(left, one, towards(left) - swing)) +
    (spark > 0 && part >= 0.9
      ? shine(clash.x, clash.y, 230 * spark, '#FFF0B0', 1) +
        many(15, i + 2, ({ between }) => {
          const angle = between(0, 6.3);
          // As the spark fades from 1 to 0 the factor grows from 0.2 to 1.2, so a piece with a
          // reach of 100 flies from 20 out to 120.
          const far = between(60, 190) * (1.2 - spark);
          return line(
            `M${clash.x + far * Math.cos(angle)} ${clash.y + far * Math.sin(angle)}l${26 * Math.cos(angle)} ${26 * Math.sin(angle)}`,
            '#FFE08A',
            7,
            { opacity: spark },
          );
        })
      : '') +
    (/\brain/.test(told)
      ? many(90, 4, ({ between }) =>
          line(`M${between(-900, 900)} ${-500 + ((between(0, 1) + time * 7) % 1) * 1000}l-12 60`, '#DCE8FF', 4, {
            opacity: 0.5,
          }),
        )
      : '') +
    (/\bsnow/.test(told) ? flakes(time, 90) : '');
  // The camera follows 0.6 of the common shift, so some of the movement remains visible. Only the
  // end moves closer, starting from the same 1.12 as the fight, so there is no jump between the
  // two.
  return (
    seen(scene, isOver ? mix(1.12, 1.2, lost) : 1.12, sway1 * 0.6, 10) +
    (spark > 0.9 ? dark(0.12, '#FFFFFF') : '') +
    edges(0.5)
  );
}

/**
 * Four of these looks carry the names of the stances, because a round hands its stance straight on
 * as the look. The other two are for the end, one for each side. Both fencers get the full set, as
 * either may win.
 */
const fencer = (told: string): Player => ({
  told,
  looks: {
    guards: { pose: 'guard', feel: 'anger' },
    lunges: { pose: 'punch', feel: 'shout' },
    lifts: { pose: 'cleave', feel: 'shout' },
    falls: { pose: 'recoil', feel: 'surprise' },
    yields: { pose: 'up', feel: 'fear' },
    wins: { pose: 'punch', feel: 'smile' },
  },
});

export const duels = {
  duel: {
    tells: [
      /\b(?:sword\w*|light ?sab\w*|sab(?:er|re)s?|blades?|katanas?|duel\w*|rapiers?|fenc(?:e|ing|ers?)|laser swords?)\b/,
      /\b(?:fight\w*|duel\w*|battl\w*|clash\w*|fenc\w*|cross\w*|spar\w*|vs|versus|against)\b/,
    ],
    unless:
      /\b(?:dragons?|army|armies|monsters?|wolf|wolves|robots?|train|horses?|roof\w*|zombies?|orcs?|demons?|shadow|boss|skeletons?|alone|dies|killed|stabs?|kiss\w*|pistols?|guns?|wizards?|cats?|dogs?|three|four|lightning|spoons?|baguettes?|bread|umbrellas?|chess|dance\w*)\b/,
    shows:
      'sword swordfight swordsman lightsaber lightsabre saber sabre blade katana rapier duel duelist fence fencing fencer laser fight battle clash cross spar grandma grandmother granny lady old grandpa grandfather master samurai knight pirate ninja viking princess queen prince king girl woman man guy boy win lose beat flying ship airship deck cloud castle field hill rain snow spark fly epic two against one enemy rival friend energy plasma beam hall',
    // The one who is named first wins unless the wish says otherwise. "a knight loses to a pirate"
    // gives the pirate as the winner and the knight as the loser.
    players: told => {
      const [first, second] = fencersIn(told);
      // Words of losing turn the two round only when no old person or master is named.
      const swaps =
        !/\b(?:grandma|grandmother|granny|old (?:lady|woman|man|master))\b/.test(told) &&
        /\b(?:loses|is losing)\b/.test(told);
      // This looks at the description that was picked, not at the wish, so "granny" counts too, as
      // her description starts with an old woman. If she is named second and the wish speaks of
      // winning, she is the winner.
      const old = /\bold (?:wo)?man/.test(second);
      return swaps || (old && /\bwin/.test(told))
        ? { winner: fencer(second), loser: fencer(first) }
        : { winner: fencer(first), loser: fencer(second) };
    },
    draw: duel,
  },
} satisfies Record<string, Tableau>;
