/*
 * Builds three scenes of ice as strings of SVG markup: a crown melting on a cushion, a king who
 * thaws, and a hand that changes from the fingertips down. Each scene first turns time into
 * measures of progress, and the shapes follow those, so that ice shrinks, water spreads and light
 * warms together. The crown and the hall serve the first two scenes and are exported as well. The
 * other figures come from stage.player, and the names and looks asked for there must exist in what
 * the entry's players function returns.
 */
import { group, place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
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

/** What is made of ice, and for how long. */

/** A crown, 240 wide on its rim at 0, 0, of which so much has melted. */
export const crown = (melted: number, colours = ['#E8FAFF', '#A8E0F8', '#6AB4E0']) =>
  fill(
    `M-120 0L-126 ${-64 * (1 - 0.7 * melted)}Q0 ${-30 - 20 * (1 - melted)} 126 ${-64 * (1 - 0.7 * melted)}L120 0Q0 36 -120 0Z`,
    colours[1]!,
  ) +
  times(7, i => {
    const x = -108 + i * 36;
    // Each spike melts at its own pace, between 1.1 and 1.52 times that of the crown, so all are
    // down before melted reaches 1. The cap is needed because the height would turn negative a
    // little beyond 1.
    const own = Math.min(1, melted * (1.1 + ((i * 5) % 4) * 0.14));
    // One height for each of the seven spikes, the tallest in the middle. At melted 0.5 the middle
    // one has own 0.76 and stands about 57 high instead of 196; fully melted, 7 percent is left as
    // a stub.
    const high = [110, 96, 150, 196, 146, 100, 112][i]! * (1 - 0.93 * own);
    // The outer spikes lean outwards by up to 27 and straighten as they sink, so the tip of a stub
    // does not stick out sideways.
    const lean = (i - 3) * 9 * (1 - own);
    // The foot is at 8 in the middle and at -1 on both ends, following the bend of the rim.
    const foot = 8 - Math.abs(i - 3) * 3;
    return (
      fill(
        `M${x - 21} ${foot}L${x - 15} ${-high * 0.5}Q${x + lean} ${-high * (1.1 + 0.1 * own)} ${x + lean + 2} ${-high}L${x + 17} ${-high * 0.45}L${x + 21} ${foot}Z`,
        colours[1]!,
      ) +
      fill(`M${x - 19} ${foot}L${x - 13} ${-high * 0.5}L${x + lean} ${-high}L${x - 2} ${foot}Z`, colours[0]!, {
        opacity: 0.9,
      }) +
      fill(`M${x + 6} ${foot}L${x + lean} ${-high}L${x + 17} ${-high * 0.45}L${x + 21} ${foot}Z`, colours[2]!, {
        opacity: 0.7,
      })
    );
  }) +
  line('M-118 -8Q0 30 118 -8', '#FFFFFF', 9, { opacity: 0.8 }) +
  times(5, i => disc(-84 + i * 42, 5 + (i % 4 ? 8 : 0), 9 * (1 - 0.6 * melted), '#4A8AE0'));

/** Pillars and a vault of ice, which drip. */
export const hall = (warm: number, time: number) =>
  sky(['#1E3E74', '#5A9AD0', '#C4EAF8'], -450, 330) +
  shine(0, -40, 620, '#FFFFFF', 0.75) +
  [0, 1, 2]
    .flatMap(row =>
      [-1, 1].map(side => {
        // Row 0 is the farthest pair and row 2 the nearest. The rows are painted in that order, so
        // near pillars cover far ones. Each of the small tables here needs one entry for every
        // row.
        const [x, wide] = [side * [230, 410, 690][row]!, [46, 80, 150][row]!];
        const foot = [130, 210, 330][row]!;
        return (
          fill(
            `M${x - wide / 2} ${foot}L${x - wide * 0.42} -460H${x + wide * 0.42}L${x + wide / 2} ${foot}Z`,
            ['#9CCCE8', '#7AB8E0', '#5A9ACC'][row]!,
          ) +
          fill(
            `M${x - wide * 0.3} ${foot}L${x - wide * 0.24} -460H${x - wide * 0.04}L${x - wide * 0.1} ${foot}Z`,
            '#E4F8FF',
            { opacity: 0.7 },
          ) +
          fill(
            `M${x - wide * 0.8} ${foot + 20}L${x - wide * 0.5} ${foot - 30}H${x + wide * 0.5}L${x + wide * 0.8} ${foot + 20}Z`,
            '#C4E6F6',
          )
        );
      }),
    )
    .join('') +
  many(34, 6, ({ between }, i) => {
    const x = -860 + i * 52;
    const long = between(50, 190) * (1 - 0.5 * warm);
    // At warm 1 an icicle has lost half its length, whether or not it has come loose.
    const off = between(0.2, 1.1);
    // Each icicle lets go when warm passes its own threshold, and none does below 0.2. The value
    // is squared where it is used, so the fall speeds up: at warm 0.7 with a threshold of 0.5 it
    // is 0.52, which puts the icicle about 406 lower.
    const fall = Math.max(0, warm - off) * 2.6;
    return (
      fill(
        `M${x - 18} ${-460 + 1500 * fall * fall}L${x} ${-460 + long + 1500 * fall * fall}L${x + 18} ${-460 + 1500 * fall * fall}Z`,
        '#E0F6FF',
      ) + (warm > 0.05 ? disc(x, -460 + long + 900 * ((time * 3 + between(0, 1)) % 1), 5, '#DDF6FF', 9) : '')
    );
  });

/** Nobody wears it any more. */
function melts(time: number, stage: Stage) {
  // Stops short of a full melt. At 0.96 the spikes are already stubs, but the corners of the rim
  // still stand about 21 high, so a crown can be recognised in the puddle.
  const gone = turned(time, stage) * 0.96;
  // The hall gets only half of the melting, which keeps most icicles hanging while the crown goes.
  // The puddle lies on the cushion before the crown is set in it, and the falling drops come after
  // both. A throne is built only if the text names one.
  const scene =
    hall(0.5 * gone, time) +
    rect(-1300, 200, 2600, 1100, '#4A86B8') +
    shine(0, 260, 600, '#E8FAFF', 0.5) +
    shine(-420, -300, 640, '#FFD08A', 0.8 * gone) +
    (/\bthrone\b/.test(stage.told)
      ? fill(
          'M-330 260V-300L-270 -420L-200 -320L-100 -440L0 -350L100 -440L200 -320L270 -420L330 -300V260Z',
          '#9CC8E8',
        ) +
        fill('M-270 260V-250Q-260 -300 0 -310Q260 -300 270 -250V260Z', '#5A8EC0') +
        [-1, 1]
          .map(side => rect(side * 390 - 46, 60, 92, 900, '#8ABCE0', 20) + disc(side * 390, 60, 62, '#B4DAF2', 38))
          .join('')
      : '') +
    fill('M-330 196Q0 140 330 196L380 250Q0 330 -380 250Z', '#8A96C0') +
    fill('M-380 250Q0 330 380 250V900H-380Z', '#56608E') +
    times(9, i => line(`M${-320 + i * 80} ${276 + 26 * Math.sin((i / 8) * Math.PI)}V900`, '#46507A', 6)) +
    fill('M-270 200Q-230 120 0 130Q230 120 270 200Q250 262 0 268Q-250 262 -270 200Z', '#7A2A4A') +
    fill('M-250 188Q-210 132 0 140Q210 132 250 188Q160 222 0 222Q-160 222 -250 188Z', '#A8405E') +
    disc(0, 190, 120 + 150 * gone, '#BFEAFA', 14 + 26 * gone, { opacity: 0.8 }) +
    disc(-30, 184, 60 + 80 * gone, '#FFFFFF', 5 + 8 * gone, { opacity: 0.7 }) +
    shine(0, 60, 340, '#C8F0FF', 0.6) +
    place(crown(gone), { y: 180 + 6 * gone, scale: 1.75 }) +
    times(12, i => {
      // Four falls for each pass of time, a whole number, so a loop closes without a jump. The
      // step of 0.37 keeps the drops from falling side by side.
      const own = (time * 4 + i * 0.37) % 1;
      const x = -190 + ((i * 83) % 390);
      // There are no drops until some ice has gone. Squaring own makes them gather speed: halfway
      // through its fall a drop has covered a quarter of the way, from 110 to 139.
      return gone > 0.04 ? disc(x, mix(110, 226, own * own), 7, '#F0FCFF', 11, { opacity: 0.95 }) : '';
    }) +
    // It runs over the edge.
    times(6, i =>
      line(
        `M${-200 + i * 84} ${262 + (i % 3) * 6}v${10 + 190 * Math.max(0, gone - 0.2 - (i % 3) * 0.12)}`,
        '#BFEAFA',
        13,
        { opacity: gone > 0.25 ? 0.9 : 0 },
      ),
    );
  // The flowers are added after everything else, so they stand in front of the cushion, yet still
  // inside seen, so they move with the camera.
  const blooms = /\b(?:flowers?|spring|grass|bloss\w*|blooms?)\b/.test(stage.told) ? spring(time, gone) : '';
  return seen(scene + blooms, stage.isLoop ? 1.1 : mix(1.06, 1.24, time), 0, 20) + edges(0.5);
}

/** What has waited below the ice. */
const spring = (time: number, grown: number) =>
  many(44, 12, ({ between, pick }, i) => {
    const x = -760 + i * 35;
    // Up to 0.5 is taken off to stagger the start. At grown 0.5 the flowers are between 0.3 and
    // 0.8 open. The factor 1.6 makes up for the latest of them: at 0.96 even that one has passed 1
    // and is held there.
    const own = Math.min(1, Math.max(0, grown * 1.6 - between(0, 0.5)));
    // Flowers within 340 of the middle stay at 130 or less, so they do not grow up over the crown.
    // Towards the sides they may reach 280.
    const high = own * (Math.abs(x) < 340 ? between(60, 130) : between(110, 280));
    const lean = 10 * sway(time, 1, i / 9) + between(-14, 14);
    return own <= 0
      ? ''
      : line(`M${x} 470Q${x} ${470 - high * 0.6} ${x + lean} ${470 - high}`, '#4E9A52', 8) +
          place(fill('M0 0Q26 -30 44 -8Q26 8 0 0Z', '#5EAA5A'), { x, y: 470 - high * 0.4, scale: own }) +
          place(
            times(5, k =>
              place(disc(0, -15, 11, pick(['#FFFFFF', '#FFD25A', '#F08AB0', '#B08AF0']), 15), { turn: k * 72 }),
            ) + disc(0, 0, 9, '#FFE9A0'),
            { x: x + lean, y: 470 - high, scale: own },
          );
  });

/** She has what kept all of it cold. */
function thaws(time: number, stage: Stage) {
  const { told } = stage;
  const kisses = /\bkiss\w*/.test(told);
  // The crown changes hands between 0.22 and 0.42, and the thaw sets in at 0.34, while it is still
  // on its way.
  const took = done(time, 0.22, 0.42);
  // Runs on to 1.1, the top of the range from which the icicles draw their thresholds, so that
  // even late ones can let go. Where it serves as an opacity or a strength of light it is capped
  // first.
  const warm = done(time, 0.34, 1) * 1.1;
  // Both figures and both places of the crown are reckoned from these two numbers, so they have to
  // be changed here and not at a single figure.
  const [high, ground] = [640, 400];
  const [she, he] = [-150, 110];
  // The crown's place in her raised hand, as fractions of her height: here about -16, -214. It is
  // not read from the figure, so another pose for "takes", or another x for her, needs new
  // fractions.
  const held = { x: she + 0.21 * high, y: ground - 0.96 * high };
  // The crown's place on his head. It allows for the king standing at he, which is true only
  // without a kiss; with one he stands 60 further right and no crown is drawn.
  const onHead = { x: he - 4, y: ground - 0.95 * high };
  // The crown goes from head to hand in an arc: the sine lifts it by 60 halfway and by nothing at
  // either end, so it starts and lands exactly. The water comes after the figures because it rises
  // past their feet, from 460 to 339 at warm 1.1, and they must stand in it. With a kiss the king
  // bows once took is over 0.4; without one his face changes at warm 0.5.
  const scene =
    hall(warm, time) +
    fill('M-1300 130H1300V1300H-1300Z', '#8AC4E4') +
    times(7, i => line(`M${-900 + i * 300} 900L${-240 + i * 80} 130`, '#B8E0F2', 6)) +
    shine(0, 300, 600, '#FFFFFF', 0.4) +
    shine(-500, -240, 900, '#FFC878', 0.8 * Math.min(1, warm)) +
    fill('M-110 130L-90 -190Q0 -300 90 -190L110 130Z', '#D4F0FC', { opacity: 0.85 }) +
    disc(she, ground, 130, '#3E7AA8', 18, { opacity: 0.4 }) +
    disc(he, ground, 130, '#3E7AA8', 18, { opacity: 0.4 }) +
    stage.player('king', {
      x: he + (kisses ? 60 : 0),
      y: ground,
      high,
      look: kisses && took > 0.4 ? 'bows' : warm > 0.5 ? 'warm' : 'sad',
      flip: true,
    }) +
    stage.player('girl', {
      x: she - (kisses ? 90 : 0),
      y: ground,
      high,
      look: kisses ? 'gives' : time < 0.1 ? 'stands' : 'takes',
    }) +
    (kisses
      ? ''
      : place(crown(0.5 * warm), {
          x: mix(onHead.x, held.x, took),
          y: mix(onHead.y, held.y, took) - 60 * Math.sin(took * Math.PI),
          scale: 0.5,
          turn: -16 * took,
        })) +
    // The floor is a pond by then.
    rect(-1300, 460 - 110 * warm, 2600, 900, '#5AA8D8', 0, { opacity: warm > 0.05 ? 0.7 : 0 }) +
    times(9, i =>
      line(`M${-800 + i * 190 + 20 * sway(time, 1, i / 5)} ${476 - 96 * warm + (i % 3) * 24}h110`, '#E4F8FF', 6, {
        opacity: Math.min(0.8, warm),
      }),
    );
  return seen(scene, mix(1.04, 1.2, time), 0, 10) + edges(0.45);
}

/**
 * Four fingers and a thumb, each a line from the palm to its tip. The highest tip, at -326,
 * decides where the change in freezes has to begin.
 */
const FINGERS = ['M-78 -40L-128 -250', 'M-28 -70L-46 -318', 'M28 -70L40 -326', 'M78 -46L118 -272', 'M84 70L214 -70'];
/**
 * The palette is tone, light, edge and sleeve. The shape does not depend on it, so two hands in
 * different palettes cover each other exactly, and freezes needs that. Each finger is drawn twice,
 * as a thick line and as a thin light one on top.
 */
const hand = ([tone, light, edge, sleeve]: readonly [string, string, string, string]) =>
  fill('M-90 90Q-70 300 -130 1300H190Q110 300 104 90Z', tone) +
  fill('M-106 -40Q-110 130 -70 170H84Q120 110 106 -50Q0 -110 -106 -40Z', tone) +
  FINGERS.map(d => line(d, tone, 56)).join('') +
  FINGERS.map(d => place(line(d, light, 12), { x: -12, y: 4 })).join('') +
  fill('M-120 262Q0 296 128 262Q170 500 260 1300H-200Q-170 500 -120 262Z', sleeve) +
  line('M-120 268Q0 302 128 268', light, 16) +
  line('M-60 30Q10 -10 70 40M-30 150Q-40 80 40 10M-56 -70L-50 -40M0 -84V-50M54 -80L50 -46', edge, 7);

/** First the tips of the fingers. */
function freezes(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Ice comes before fire: a text with both gives an icy hand.
  const isIce = /\b(?:ice|icy|frost\w*|freez\w*|frozen|froze)\b/.test(told);
  const isFire = !isIce && /\b(?:fire|flames?|burn\w*)\b/.test(told);
  // The first match counts, and fire stands before gold, so "golden flames" are orange. An icy
  // hand can still have a green glow behind it, while its sparks stay white.
  const colour = /\bgreen\b/.test(told)
    ? '#5AF08A'
    : /\b(?:purple|violet|pink)\b/.test(told)
      ? '#C07AFF'
      : /\bred\b/.test(told) || isFire
        ? '#FF7A3A'
        : /\b(?:gold\w*|yellow|sun\w*)\b/.test(told)
          ? '#FFD25A'
          : '#7AD8FF';
  // The height the change has reached, with y growing downwards. It starts at -400, clear of the
  // fingertips even with half the width of their stroke, and passes the palm on its way to 520 on
  // the sleeve.
  const front = mix(-400, 520, done(t, 0.12, 0.9));
  const robe = /\b(?:girl|woman|witch|she|her|sorceress)\b/.test(told) ? '#7A3E9A' : '#2E7AC8';
  const skin = ['#E8B48E', '#F8D4B4', '#B87A58', robe] as const;
  // Ice takes the sleeve as well. A glow keeps the robe's colour there, so only the skin seems to
  // change.
  const other = isIce
    ? (['#8ACCF0', '#F0FCFF', '#4A8AC0', '#6AB4E4'] as const)
    : ([colour, '#FFFFFF', '#FFF0D8', robe] as const);
  // The trembling is left out of a loop because 190 is no whole number of turns of the sine, and
  // the hand would jump at the seam.
  const shake = 5 * Math.sin(time * 190) * (t > 0.1 && !stage.isLoop ? 1 : 0);
  // The changed hand lies on the plain one and shows only above front. The clip is moved down by
  // front and the hand inside it up by as much, so the edge travels while the hand stays put. With
  // front at 60, a point at -100 is at -160 inside the clip and shows; one at 100 is at 40 and is
  // cut off.
  const arm =
    hand(skin) +
    place(group({ clip: 'M-900 -2400H900V0H-900Z' }, place(hand(other), { y: -front })), { y: front }) +
    (isIce
      ? many(26, 4, ({ between }, i) => {
          const y = between(-290, 470);
          if (y > front - 20) return '';
          // Sides alternate. A crystal grows as the front moves on: 65 behind it, it has half its
          // length, and from 130 on all of it.
          const [side, long] = [i % 2 ? 1 : -1, between(40, 100) * Math.min(1, (front - y) / 130)];
          // Above -60 the crystals are spread across the fingers; below that they sit at 100,
          // along the edge of the hand.
          const x = side * (y < -60 ? between(20, 120) : 100);
          return fill(
            `M${x - side * 16} ${y}L${x + side * long} ${y - long * 0.9}L${x + side * 18} ${y + 22}Z`,
            i % 3 ? '#DDF6FF' : '#9AD4F4',
          );
        }) + line(`M-130 ${front}l50 -22l40 30l56 -34l44 30l60 -26`, '#FFFFFF', front < -330 ? 0 : 10)
      : shine(0, -80, 480, colour, 0.9 * done(t, 0.12, 0.6)));
  // The mage is painted before the arm, so the hand is nearest to the viewer. His feet are at
  // 1400, far below the picture, which leaves a close view of the upper body.
  const scene =
    sky(isIce ? ['#141A3A', '#2E3E74', '#5A7AB0'] : ['#0E0A1E', '#241A3E', '#3E2A4E']) +
    times(6, i => rect(-900 + i * 330, -600, 90, 1300, '#FFFFFF', 0, { opacity: 0.05 })) +
    shine(200, -100, 640, colour, 0.3 + 0.4 * t) +
    stage.player('mage', { x: -250, y: 1400, high: 1830, look: t > 0.2 ? 'after' : 'before' }) +
    place(arm, { x: 260 + shake, y: 90, scale: 1.08, turn: 10 + 2 * sway(time) }) +
    many(46, 8, ({ between }) => {
      const own = (time * 1.4 + between(0, 1)) % 1;
      // A spark fades as it rises, and all of them are held back until t reaches 0.25, so none
      // flies before the change has begun.
      return disc(
        260 + between(-380, 380),
        300 - 760 * own + between(-80, 80),
        between(3, 9),
        isIce ? '#FFFFFF' : colour,
        undefined,
        {
          opacity: Math.min(1, t * 4) * (1 - own),
        },
      );
    });
  // The whole picture trembles by half of shake, and the arm has its own on top of that, so the
  // hand shakes harder than the room.
  return place(seen(scene, mix(1, 1.1, within(time, 0, 1)), 60, 0), { x: shake * 0.5 }) + edges(0.5);
}

const HALL = 'ice icy winter king queen prince crown head throne hall palace ballroom castle room cold water floor';

/**
 * King and kiss stand in the unless of melts and in the tells of thaws, which keeps the lone crown
 * apart from the king's scene. A change to one of the two lists should be weighed against the
 * other.
 */
export const ice = {
  melts: {
    tells: [/\bcrown\b/, /\b(?:ice|icy|frozen|frost)\b/, /\b(?:melt\w*|thaw\w*|drip\w*)\b/],
    unless: /\b(?:king|queen|girl|she|he|her|his|man|woman|kiss\w*|danc\w*|prince\w*|head)\b/,
    shows:
      'crown ice frost make melt thaw drip drop water puddle pool slowly hall palace throne pillow cushion warm sun fall spring flower blossom grass grow bloom',
    draw: melts,
  },
  thaws: {
    tells: [
      /\b(?:ice|icy|winter|frozen|snow) (?:king|prince)\b|\bking (?:with|of|in) (?:an? |the )?(?:ice|icy|winter)\b/,
      /\b(?:melt\w*|thaw\w*)\b/,
      /\b(?:crown|kiss\w*)\b/,
    ],
    unless: /\b(?:danc\w*|waltz\w*|fight\w*|dragon|sword|sleep\w*|knight|tear)\b/,
    shows: `${HALL} she he her him girl woman princess take steal lift remove pull let kiss hand melt thaw start around all whole drip fall hair off everything`,
    // Holds each look that thaws can ask for: sad, warm and bows for the king, stands, takes and
    // gives for the girl. Only her hair depends on the text, and it is brown unless blonde is
    // named.
    players: told => ({
      king: {
        told: 'a pale young man with white hair in a blue robe',
        looks: {
          sad: { pose: 'stand', feel: 'sorrow' },
          warm: { pose: 'stand', feel: 'smile' },
          bows: { pose: 'bow', feel: 'calm' },
        },
      },
      girl: {
        told: /\bblonde?\b/.test(told)
          ? 'a young woman with long blonde hair in a red dress'
          : 'a young woman with long brown hair in a red dress',
        looks: {
          stands: { pose: 'stand', feel: 'calm' },
          takes: { pose: 'five', feel: 'calm' },
          gives: { pose: 'offer', feel: 'smile' },
        },
      },
    }),
    draw: thaws,
  },
  freezes: {
    tells: [
      /\b(?:hands?|arm|fingers?)\b/,
      /\b(?:turn\w*|becom\w*|freez\w*|froz\w*|glow\w*|lights? up|chang\w*)\b/,
      /\b(?:ice|icy|frost\w*|freez\w*|frozen|glow\w*|magic\w*)\b/,
    ],
    unless:
      /\b(?:robot|window|box|king|kiss\w*|danc\w*|lake|monster|sword|book|holds?|holding|cat|dog|dragon|stone|ring|crystal|lantern|phone|door|zombie|tree|fireflies|jar|potion)\b/,
    shows:
      'mage wizard witch sorcerer magician girl boy man woman hero apprentice hand arm finger turn become freeze glow light change ice frost magic power control lose scream shout first then whole spread start fire flame energy look own palm cry panic elbow shoulder up curse spell',
    // The words that give a purple robe here are the same ones that colour the sleeve in freezes.
    // If the two tests drift apart, the large hand no longer matches the figure it belongs to. The
    // look called after is a shout for ice or panic and otherwise surprise.
    players: told => ({
      mage: {
        told: /\b(?:girl|woman|witch|she|her|sorceress)\b/.test(told)
          ? 'a young woman with long dark hair in a purple robe'
          : /\b(?:old|beard)\b/.test(told)
            ? 'an old man with a white beard in a blue robe'
            : 'a young man with dark hair in a blue robe',
        looks: {
          before: { pose: 'stand', feel: 'surprise' },
          after: {
            pose: 'stand',
            feel: /\b(?:scream\w*|shout\w*|ice|frozen|freez\w*|lose\w*|panic\w*)\b/.test(told) ? 'shout' : 'surprise',
          },
        },
      },
    }),
    draw: freezes,
  },
} satisfies Record<string, Tableau>;
