/*
 * Builds three moving pictures as strings of SVG markup, worked out afresh from the time and the
 * story text in stage.told. Words in the text choose the variant, such as running or walking, a
 * light that comes on or goes out, a dry tower or a drowned one, while time places whatever moves.
 * The functions keep no state of their own between calls. Strings added later paint over earlier
 * ones, so the order of the additions is the order of depth. The table at the end ties each
 * drawing function to its patterns, its word list and, for two of them, the person in it.
 */
import { clipTo, place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** What is inside a tower: its stairs, its light, and its bell. */

const who = (told: string): string =>
  /\b(?:inspector|pryce|maud)\b/.test(told) || (/\bdetective\b/.test(told) && /\b(?:woman|she|her)\b/.test(told))
    ? 'a woman with brown hair in a yellow scarf'
    : /\bkeeper\b/.test(told) && !/\b(?:she|her|woman)\b/.test(told)
      ? 'an old man with a grey beard in a dark blue coat'
      : /\bgirl\b/.test(told)
        ? 'a girl with brown hair in a red coat'
        : /\bboy\b/.test(told)
          ? 'a boy with brown hair in a red jumper'
          : /\b(?:woman|she|her|lady)\b/.test(told)
            ? 'a woman with dark hair in a long coat'
            : 'a man with dark hair in a long coat';

/** Round and round, with a lantern. */
function spiral(time: number, stage: Stage) {
  // The patterns have no i flag, so told must arrive in lower case for its words to be found.
  const { told } = stage;
  // With no word boundary at the end, running, hurries and rushed count too.
  const isFast = /\brun|\bhurr|\brush|\bflee/.test(told);
  const isDown = /\bdown\b/.test(told);
  // One full turn climbs 520 units in 16 steps, so a step lies 32.5 above the one before it.
  const [turns, steps, rise] = [isFast ? 1.7 : 1, 16, 520];
  // Turns made so far, negative on the way down. Walking, at time 0.5, this is 0.58 going up and
  // -0.42 going down.
  const gone = (isDown ? -1 : 1) * turns * time + 0.08;
  // Somebody goes round the pillar, and the stairs come down past it.
  const angle = gone * Math.PI * 2;
  // The sine serves as depth: above zero is the near side of the pillar. It decides the painting
  // order, the shade and the size further down.
  const at = (a: number) => ({ x: 470 * Math.cos(a), depth: Math.sin(a) });
  // Four turns of steps, from 1.5 turns below the zero angle to almost 2.5 above it. Those far
  // outside the picture are dropped, and the rest are sorted so that far steps are painted first
  // and near ones cover them.
  const stairs = Array.from({ length: steps * 4 }, (_, i) => {
    const a = ((i - steps * 1.5) / steps) * Math.PI * 2;
    // The step at the climber's own angle sits at y 250, and the others are measured from there.
    // At gone 0.58, step 32 has an angle of half a turn, so y is 250 + 0.08 * 520 = 291.6, a
    // little below. As angle grows, the whole stair sinks.
    const y = 250 - ((a - angle) / (Math.PI * 2)) * rise;
    return { own: a, y, ...at(a) };
  })
    .filter(({ y }) => y > -620 && y < 900)
    .sort((a, b) => a.depth - b.depth);
  const step = ({ own, y, depth }: { own: number; y: number; depth: number }) => {
    // The far edge reaches 0.04 radians into the next step, so that no gap shows between
    // neighbours.
    const [b, c] = [at(own), at(own + (Math.PI * 2) / steps + 0.04)];
    // Near edges are pushed down and far ones up, by at most 60, which makes the round stair look
    // seen from slightly above.
    const [dy, ey] = [60 * b.depth, 60 * c.depth];
    const tone = depth > 0 ? '#8A7A6A' : '#5E5450';
    return (
      fill(`M0 ${y}L${b.x} ${y + dy}L${c.x} ${y + ey}Z`, tone) +
      fill(`M${b.x} ${y + dy}L${c.x} ${y + ey}v34L${b.x} ${y + dy + 34}Z`, depth > 0 ? '#4E4440' : '#3A3232')
    );
  };
  // The climber keeps 0.2 radians ahead of the angle that the stairs are measured from.
  const me = at(angle + 0.2);
  const high = 400 + 60 * me.depth;
  // The figure is flipped exactly when x is falling. Going up, that happens on the near side, and
  // going down, on the far side, so comparing the side with isDown covers all four cases.
  const person =
    shine(me.x * 0.78, 60, 430, '#FFC46A', 0.6) +
    stage.player('climber', {
      x: me.x * 0.74,
      y: 262 + 46 * me.depth,
      high,
      look: isFast ? 'runs' : 'walks',
      step: time * (isFast ? 9 : 5),
      flip: me.depth > 0 !== isDown,
    });
  // The pillar goes between the far steps and the near ones, and the climber is added on whichever
  // side depth puts them. The wall shifts by gone * rise, the same pace as the stairs. Its wrap at
  // 220 is two rows of 110, so the staggered joints meet again.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A2A34') +
    times(12, row =>
      times(17, i =>
        rect(
          -1260 + i * 156 + (row % 2) * 78,
          -600 + row * 110 + ((gone * rise) % 220),
          146,
          100,
          (i + row) % 3 ? '#343440' : '#2E2E3A',
          8,
        ),
      ),
    ) +
    times(3, i =>
      place(rect(-44, -80, 88, 150, '#16243E', 44) + line('M0 -80V70M-44 0H44', '#4A4650', 7), {
        x: i % 2 ? 520 : -560,
        y: -640 + i * 480 + ((gone * rise) % 480),
      }),
    ) +
    stairs
      .filter(({ depth }) => depth <= 0)
      .map(step)
      .join('') +
    (me.depth <= 0 ? person : '') +
    rect(-50, -1300, 100, 2600, '#6E625A') +
    rect(-50, -1300, 34, 2600, '#8A7C70') +
    stairs
      .filter(({ depth }) => depth > 0)
      .map(step)
      .join('') +
    (me.depth > 0 ? person : '');
  return seen(scene, 1.1, 0, 30) + edges(0.72);
}

/** The great light at the top, and who lights it. */
function beacon(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // From 0 for dark to 1 for fully lit. It scales the beam, lamp and glow, and its inverse darkens
  // the whole picture at the end.
  const lit = /\b(?:goes|go) out\b|\bputs? out\b|\bswitch\w* off/.test(told)
    ? 1 - done(t, 0.42, 0.5)
    : done(t, 0.4, 0.5);
  const hasShip = /\bship|\bboat/.test(told);
  const angle = (time * 1.6) % 1;
  // The beam's sideways reach: 1 is full right, -1 full left, and near 0 it points along the line
  // of sight.
  const across = Math.cos(angle * Math.PI * 2);
  // The beam swaps sides through the sign of across, and its opacity falls to nothing as across
  // nears 0, which hides the jump. Its end also widens there: 420 high when across is 1, 720 when
  // it is 0.5. It starts at 40, -60, where the lamp is, so the two must be moved together. The
  // keeper changes look at 0.36, just before the light changes.
  const scene =
    sky(['#0A1026', '#1A2850', '#34487A'], -450, 200) +
    starlight(70, 130) +
    rect(-1300, 150, 2600, 900, '#12244A') +
    times(14, i => line(`M${-1200 + ((i * 391) % 2400)} ${170 + i * 13}h130`, '#3A5688', 5)) +
    (hasShip
      ? place(
          fill('M-120 0H130L104 44H-92Z', '#0A1020') +
            line('M-50 0V-130M40 0V-150', '#0A1020', 7) +
            fill('M-42 -124Q10 -80 -42 -20ZM48 -144Q106 -90 48 -20Z', '#C8C8D4') +
            disc(110, -10, 7, '#FFD070') +
            shine(110, -10, 60, '#FFD070', 0.8),
          { x: mix(-800, -330, time), y: 160 },
        )
      : '') +
    fill(
      `M40 -60L${1800 * Math.sign(across)} ${-260 - 300 * (1 - Math.abs(across))}V${160 + 300 * (1 - Math.abs(across))}Z`,
      '#FFF0B4',
      { opacity: 0.4 * lit * Math.min(1, 2 * Math.abs(across)) },
    ) +
    // Panes all round, and the lamp in the middle.
    times(9, i => rect(-830 + i * 207 - 9, -1300, 18, 1600, '#2E3846')) +
    rect(-1300, -330, 2600, 16, '#2E3846') +
    rect(-1300, 250, 2600, 40, '#4A3A34') +
    rect(-1300, 290, 2600, 1200, '#2E2428') +
    place(
      rect(-90, 150, 180, 260, '#8A6A34', 10) +
        rect(-140, 130, 280, 34, '#B8904A', 8) +
        fill('M-130 130Q-190 -60 -130 -250H130Q190 -60 130 130Z', '#BFE0E8', { opacity: 0.35 + 0.2 * lit }) +
        times(9, i =>
          line(
            `M${-140 - 22 * Math.sin((i / 8) * Math.PI)} ${-240 + i * 45}Q0 ${-222 + i * 45} ${140 + 22 * Math.sin((i / 8) * Math.PI)} ${-240 + i * 45}`,
            '#E4F6FA',
            5,
            { opacity: 0.7 },
          ),
        ) +
        disc(0, -60, 46, '#FFF6D0', 70, { opacity: lit }) +
        shine(0, -60, 760, '#FFE9A0', 0.95 * lit) +
        fill('M-140 -250H140L60 -320H-60Z', '#B8904A') +
        rect(-140, -262, 280, 18, '#8A6A34'),
      { x: 40, y: 0 },
    ) +
    stage.player('keeper', { x: -300, y: 470, high: 700, look: t < 0.36 ? 'turns' : 'looks' });
  return seen(scene, mix(1, 1.1, time), 0, 0) + dark(0.3 * (1 - lit)) + edges(0.6);
}

/**
 * One arch centred on x 0 serves both windows, since each is drawn inside a group moved 560 to its
 * side. The stone outline in the bell scene repeats these numbers and has to change with them.
 */
const arch = clipTo('M-166 330V-120A166 190 0 0 1 166 -120V330Z');

/** It rings, and nobody has the rope. */
function bell(time: number, stage: Stage) {
  const { told } = stage;
  // The single word sea is enough to put the tower under water, and that wins over night when the
  // view is chosen.
  const isSunken = /\bdrowned|\bsunken|\bsea\b|\bunderwater|\bseaweed/.test(told);
  const swing = 30 * sway(time, 2);
  // Stays at zero until the swing passes 0.82 of its measure, so the sound marks show only near
  // the ends. At 0.92 it is 0.5. It must use the same sway as swing to stay in time with the bell.
  const struck = Math.max(0, Math.abs(sway(time, 2)) - 0.82) * 5;
  const view = isSunken
    ? ['#2A5A66', '#4E8A8E', '#8AB8AE']
    : /\bnight/.test(told)
      ? ['#0A1026', '#1E2C58', '#3A4E84']
      : ['#5A88B8', '#A8C8DC', '#F4E4C4'];
  // The clapper is painted before the bell, so that the metal hides all but its lower end. The
  // rope is outside the turned group, so it follows swing by its own factors.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#5E5A5A') +
    times(12, row =>
      times(15, i =>
        rect(
          -1230 + i * 172 + (row % 2) * 86,
          -620 + row * 110,
          162,
          100,
          (i * 3 + row) % 4 ? '#6A6666' : '#575354',
          6,
        ),
      ),
    ) +
    [-1, 1]
      .map(
        side =>
          `<g transform="translate(${side * 560} 0)"><g clip-path="${arch}">${sky(view, -330, 300)}${isSunken ? times(9, i => line(`M-200 ${-240 + i * 66 + 8 * sway(time, 2, i / 4)}q50 -22 100 0t100 0t100 0t100 0`, '#CFE8DC', 5, { opacity: 0.4 })) : ''}</g></g>`,
      )
      .join('') +
    [-1, 1]
      .map(side => line(`M${side * 560 - 166} 330V-120A166 190 0 0 1 ${side * 560 + 166} -120V330`, '#3E3A3C', 26))
      .join('') +
    rect(-1300, 330, 2600, 40, '#3E3A3C') +
    rect(-1300, 370, 2600, 900, '#4A3A30') +
    rect(-480, -450, 960, 60, '#5A3A26', 8) +
    place(
      rect(-30, -16, 60, 90, '#3A2A22', 8) +
        line(`M0 180L${-swing * 3.4} 420`, '#2A2022', 22) +
        disc(-swing * 3.4, 424, 40, '#2A2022') +
        fill(
          'M-60 70Q-110 90 -130 220Q-150 340 -230 400H230Q150 340 130 220Q110 90 60 70Z',
          isSunken ? '#5A8A72' : '#C8923A',
        ) +
        fill(
          'M-60 70Q-110 90 -130 220Q-150 340 -230 400H-130Q-60 300 -50 160Q-40 90 -10 70Z',
          isSunken ? '#7AAE90' : '#F0C468',
        ) +
        rect(-236, 392, 472, 34, isSunken ? '#3E6A56' : '#9A6A24', 14) +
        line('M-140 250Q0 282 140 250', isSunken ? '#3E6A56' : '#9A6A24', 9) +
        (isSunken ? times(5, i => line(`M${-170 + i * 84} 400q14 40 -4 ${80 + (i % 3) * 30}`, '#2E5A4C', 11)) : ''),
      { y: -410, turn: swing },
    ) +
    line(`M230 -400Q${250 + swing * 2} -60 ${236 + swing * 2.6} 360`, '#C8A878', 13) +
    [0, 1, 2]
      .map(i =>
        [-1, 1]
          .map(side =>
            line(
              `M${side * (330 + i * 60)} ${-120 - i * 24}Q${side * (390 + i * 76)} 20 ${side * (330 + i * 60)} ${160 + i * 24}`,
              '#FFF4CC',
              10,
              { opacity: Math.min(1, struck) * (0.8 - i * 0.22) },
            ),
          )
          .join(''),
      )
      .join('');
  return seen(scene, mix(1, 1.08, time), 0, 10) + edges(0.62);
}

/**
 * Joined to the front of each shows list below with a space, so it has to stay plain words parted
 * by spaces.
 */
const INSIDE =
  'tower lighthouse church stone wall window night sea storm wind light lamp lantern candle beam rain moon star dark';

/**
 * The names under players and looks must match what the drawing function passes to stage.player,
 * as with climber and walks. The satisfies clause checks the shape of the entries and still keeps
 * their exact keys.
 */
export const towers = {
  spiral: {
    tells: [
      /\b(?:spiral|winding|lighthouse|tower|round)\b/,
      /\b(?:stairs|staircase|steps|stairway)\b/,
      /\b(?:climb\w*|run\w*|walk\w*|go\w*|up|down|hurr\w*|rush\w*|flee\w*)\b/,
    ],
    unless:
      /\b(?:school|underground|cavern|boat|river|gallows|clock|palace|castle|dress|slipper|kiss\w*|dog|cat|two|falls?|monster|follow\w*|chas\w*)\b/,
    shows: `${INSIDE} spiral wind stair staircase step stairway climb run walk go hurry rush flee woman man girl boy inspector detective keeper lady hold carry top scarf coat torch behind hear`,
    // The cases in who are tried from the top, so an inspector wins over any other word, and a
    // keeper is the old man unless she, her or woman is told.
    players: told => ({
      climber: {
        told: who(told),
        looks: {
          walks: { pose: 'walk', holds: 'lantern', count: 6 },
          runs: { pose: 'run', holds: 'lantern', feel: 'worry', count: 6 },
        },
      },
    }),
    draw: spiral,
  },
  beacon: {
    tells: [
      /\blighthouse\b/,
      /\b(?:keeper|man|woman|girl|boy|inspector)\b/,
      /\b(?:lights|turns? on|switch\w*|lamp|top)\b/,
    ],
    unless:
      /\b(?:railing|stairs|steps|boat|row\w*|beam comes|writes?|logbook|table|punch\w*|meet\w*|runs?|front of|kiss\w*|outside the)\b/,
    shows: `${INSIDE} keeper man woman girl boy inspector light turn switch lamp top big great ship boat pass look go outside`,
    // Adding the word keeper makes a plain man at the lighthouse come out as the old man with the
    // grey beard. A woman still gets past that case and is matched further down.
    players: told => ({
      keeper: {
        told: who(`${told} keeper`),
        looks: { turns: { pose: 'cook', feel: 'calm' }, looks: { pose: 'salute', feel: 'smile' } },
      },
    }),
    draw: beacon,
  },
  bell: {
    tells: [
      /\bbells?\b/,
      /\b(?:rings?|ringing|swing\w*|toll\w*|start\w*)\b/,
      /\b(?:church|tower|itself|nobody|no one|old|sea)\b/,
    ],
    unless:
      /\b(?:door ?bell|school|man pulls|woman|she|he|reception|bicycle|cow|cat|shop|wedding|quasimodo|phone|children|horses?|spoon)\b/,
    shows: `${INSIDE} bell ring swing toll start rope pull nobody itself drown sunken seaweed village old empty alone sound hear tide ruin floor bottom`,
    draw: bell,
  },
} satisfies Record<string, Tableau>;
