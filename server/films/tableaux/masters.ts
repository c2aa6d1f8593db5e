/*
 * Draws five scenes: a master sweeping a temple gate, a balance being filled, a broken cup joined
 * with gold, a muddy team jumping, and a corridor that stretches ahead of a runner. Each function
 * turns time into overlapping progress values and lays drawing strings from back to front inside
 * one camera call. Where people appear, the function asks for them by name and look, and the
 * exported table at the end describes those same names, so both sides must change together. The
 * attack pattern is shared in the same way, between the sweeping scene and its cast.
 */
import { group, place } from '../../../assets/src/lib/svg';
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
  turned,
} from './kit';
import { steam } from './things';

/** Who has done the same for a long time, and does it well: sweeping, weighing, mending, and losing in the rain. */

const INK = { stroke: '#2A1418', strokeWidth: 5 };
const LEAVES = ['#D8402E', '#F07A2E', '#E8A83A', '#B82E36'];
/**
 * Drawn round the origin, so a leaf spins about its own middle when it is turned.
 */
const leaf = (tone: string) => fill('M0 -17Q17 -9 11 8L0 19L-11 8Q-17 -9 0 -17Z', tone);

/** In the gate of a temple on a mountain. Whoever attacks him lies on his back, and the leaves are still to be swept. */
function sweeps(time: number, { told, player, isLoop }: Stage) {
  // In a loop nobody attacks, since a throw has no way back to its beginning. The cast may then
  // still hold the young man, who is just not asked for.
  const isAttacked = ATTACK.test(told) && !isLoop;
  const [comes, thrown] = [done(time, 0.12, 0.42), done(time, 0.42, 0.62)];
  // The same 0.62 at which the throw ends. Move both together, or he lies down in mid-air or hangs
  // on after landing.
  const lies = time >= 0.62;
  // He runs from -980 to -30 and is then carried 610 further, to 580. The half sine lifts him from
  // 350 to 20 at mid-flight. Lying, he is put at 380 without any turn, because the lying look
  // already has him flat. Without an attack he must not be asked for, as the cast leaves him out.
  const young = !isAttacked
    ? ''
    : player('young', {
        x: mix(-980, -30, comes) + 610 * thrown,
        y: 350 - (lies ? -30 : 330 * Math.sin(thrown * Math.PI)),
        high: 470,
        look: lies ? 'lie' : thrown > 0 ? 'flies' : 'run',
        step: time * 9,
        turn: lies ? 0 : 300 * thrown,
      });
  // One stroke moves both the master's body and the leaves on the ground, so they follow the
  // broom.
  const stroke = sway(time, 4);
  // The young man is drawn behind the master while he runs and flies, and in front of him once he
  // lies, which fits his lower place on the ground. A loop gets a fixed camera, while a single run
  // closes in slowly.
  return (
    seen(
      sky(['#E8885E', '#F8C08A', '#FFEBC4'], -450, 200) +
        disc(-330, -190, 96, '#FFF6DC') +
        times(5, i =>
          fill(
            `M${-1300 + i * 420} 260Q${-1130 + i * 420} ${-210 - ((i * 83) % 120)} ${-1080 + i * 420} ${-200 - ((i * 83) % 120)}Q${-960 + i * 420} 20 ${-760 + i * 420} 260Z`,
            i % 2 ? '#A86A7A' : '#BC7E82',
          ),
        ) +
        times(4, i => shine(-700 + i * 460 + 40 * sway(time, 1, i / 4), 190, 380, '#FFF4E4', 0.75)) +
        rect(-1300, 236, 2600, 1000, '#C8A888') +
        times(6, i => line(`M${-1300} ${262 + i * 34}H1300`, '#AE8E72', 5)) +
        // The gate, and the roof over it.
        [-1, 1]
          .map(
            side =>
              rect(side * 370 - 32, -240, 64, 500, '#B8342E', 3, INK) +
              rect(side * 370 - 44, 226, 88, 40, '#5E4A4A', 4, INK),
          )
          .join('') +
        rect(-460, -200, 920, 40, '#A82A2A', 3, INK) +
        fill(
          'M-600 -270Q-470 -290 -400 -390H400Q470 -290 600 -270Q540 -236 460 -240H-460Q-540 -236 -600 -270Z',
          '#34485A',
          INK,
        ) +
        times(15, i => line(`M${-392 + i * 56} -386L${-434 + i * 62} -246`, '#263646', 6)) +
        rect(-90, -232, 180, 76, '#2A1E24', 4, { stroke: '#E0B050', strokeWidth: 8 }) +
        line('M-46 -212v38M-56 -196h24M0 -212v38M-14 -206h28M-14 -182h28M46 -212v38M34 -194h24', '#F0D080', 6) +
        disc(150, 344, 120, '#7A5A4A', 14, { opacity: 0.4 }) +
        (lies ? '' : young) +
        player('master', { x: 150, y: 340, high: 450, look: 'sweep', flip: true, turn: 1.6 * stroke }) +
        (lies ? young : '') +
        // Swept together, and blown about when somebody lands in them.
        many(46, 5, ({ between, pick }) => {
          const [x, y, own] = [between(-250, 20), between(338, 384), between(0.5, 1)];
          // The heap starts to rise at 0.5, shortly before he lands, and has settled by 0.95.
          // Without an attack it is 0, and the leaves just follow the broom.
          const up = isAttacked ? Math.sin(done(time, 0.5, 0.95) * Math.PI) * own : 0;
          // Leaves with a larger own fly higher and outwards: at the peak, own = 1 goes up 260 and
          // 104 to the right, own = 0.5 goes up 130 and 13 to the left.
          return place(leaf(pick(LEAVES)), {
            x: x - 16 * stroke * own + 260 * up * (own - 0.6),
            y: y - 260 * up,
            turn: x * 9 + 300 * up,
          });
        }) +
        many(26, 9, ({ between, next, pick }, i) => {
          // Each leaf falls the whole height once per unit of time from its own starting point, so
          // the air is full from the first frame.
          const own = (next() + time) % 1;
          return place(leaf(pick(LEAVES)), {
            x: between(-900, 900) + 70 * Math.sin(own * 9 + i),
            y: -480 + 940 * own,
            turn: 360 * own + i * 40,
            scale: between(0.7, 1.3),
          });
        }),
      isLoop ? 1.04 : mix(1, 1.12, time),
      isLoop ? 0 : 60 * time,
      isLoop ? 0 : 30 * time,
    ) + edges(0.35)
  );
}
/**
 * Words for the result count too, such as "floor" or "on his back". Both sweeps and the cast test
 * this one pattern; with two different ones, the scene could ask for a young man nobody has
 * described. It may stand below sweeps because it is read when a frame is drawn, after the module
 * has loaded.
 */
const ATTACK =
  /\b(?:attack\w*|fight\w*|punch\w*|kick\w*|jump\w*|challeng\w*|floor|on (?:his|her|the) back|thrown?|throws|runs? at|beats?|defeat\w*)\b/;

/** Saffron is weighed when there is no wind. */
function weighs(time: number, stage: Stage) {
  const t = turned(time, stage);
  const { told } = stage;
  const isGold = /\b(?:gold|coins?)\b/.test(told);
  const full = done(t, 0.12, 0.82);
  // The left pan starts high and sinks as it fills. The tilt waits until 0.36, well after the
  // pouring starts at 0.12, as if the weight had to be matched first. The small sway keeps the
  // beam trembling.
  const lean = mix(9, -5, done(t, 0.36, 0.88)) + 0.9 * sway(time, 3);
  const rad = (lean * Math.PI) / 180;
  // Where a beam's end is, with -1 for the left. At a lean of 9 degrees the left end is about 59
  // above the pivot's -250, at -5 degrees about 33 below it. The beam is drawn with the same
  // pivot, half-length of 380 and lean; change one and the pans come off their hooks.
  const end = (side: number) => [side * 380 * Math.cos(rad), -250 + side * 380 * Math.sin(rad)] as const;
  // The pan is moved to the beam's end but not turned, so it hangs straight whatever the tilt.
  // What it holds is drawn before the dish, whose front then hides the bottom of the heap.
  const pan = (side: number, held: string) => {
    const [x, y] = end(side);
    return place(
      line('M0 0L-150 300M0 0L150 300M0 0V290', '#8A5A26', 5) +
        held +
        fill('M-172 296H172Q130 366 0 368Q-130 366 -172 296Z', '#D8A040', INK) +
        line('M-140 316Q-100 350 -20 352', '#FFE0A0', 8),
      { x, y },
    );
  };
  const threads = (count: number, seed: number) =>
    many(count, seed, ({ between, pick }, i) => {
      // The place in the heap, from 0 at the bottom towards 1 at the top. A piece shows once full
      // has reached it.
      const part = i / count;
      // Higher pieces keep closer to the middle, which makes a cone. Piece 75 of 150 stays within
      // 80 of the centre and ends at height 59; at full = 0.5 it has just appeared at about 30, so
      // the heap swells as well as gains pieces.
      const [x, h] = [between(-128, 128) * (1 - part * 0.75), part * 118 * full];
      const tone = pick(isGold ? ['#F2C24A', '#FFE08A', '#D89A2E'] : ['#D83A1E', '#F0602A', '#B8281E', '#F08A2E']);
      return part > full
        ? ''
        : isGold
          ? disc(x, 288 - h, 20, tone, 11, INK)
          : line(`M${x - 17} ${290 - h}q17 ${between(-22, 10)} 36 ${between(-8, 6)}`, tone, 6);
    });
  // The falling stream follows this, because the end of the beam also moves sideways a little as
  // it tilts.
  const [leftX] = end(-1);
  // The pillar is drawn before the pans and the beam, so both pass in front of it. Only the right
  // pan holds the weight; the left gets the heap.
  return (
    seen(
      rect(-1300, -1300, 2600, 2600, '#7A3A3E') +
        fill('M-420 300V-190Q-400 -420 0 -520Q400 -420 420 -190V300Z', '#FFD896') +
        shine(80, -60, 620, '#FFF4CC', 0.9) +
        disc(90, -70, 84, '#FFF8E0') +
        fill('M-420 300V120Q-300 60 -200 110Q-60 30 60 120Q240 50 420 130V300Z', '#D88A5A') +
        times(3, i => fill(`M${-330 + i * 240} 150v-90q40 -74 80 0v90Z`, '#4E8A96')) +
        line('M-420 300V-190Q-400 -420 0 -520Q400 -420 420 -190V300', '#E8B060', 22) +
        rect(-1300, 250, 2600, 1000, '#A83A32') +
        times(22, i => fill(`M${-1300 + i * 120} 330l60 -44l60 44l-60 44Z`, i % 2 ? '#F0C060' : '#2E6A7A')) +
        line('M-1300 264H1300', '#F0C060', 12) +
        // Its pillar and its beam.
        fill('M-120 372Q-110 320 -24 312V-240H24V312Q110 320 120 372Z', '#C08A34', INK) +
        disc(0, -262, 34, '#E8B850', undefined, INK) +
        pan(-1, threads(150, 7)) +
        pan(
          1,
          rect(-52, 200, 104, 94, '#6A6472', 8, INK) +
            rect(-20, 176, 40, 28, '#6A6472', 6, INK) +
            line('M-36 224V270', '#9A94A4', 9),
        ) +
        place(
          fill('M-400 -11Q-200 -26 0 -26Q200 -26 400 -11V11Q200 18 0 22Q-200 18 -400 11Z', '#D8A040', INK) +
            disc(-380, 0, 17, '#FFE0A0', undefined, INK) +
            disc(380, 0, 17, '#FFE0A0', undefined, INK),
          { y: -250, turn: lean },
        ) +
        many(44, 3, ({ between, next, pick }, i) => {
          const own = (next() + time * 4) % 1;
          // The stream runs just while the heap is growing. Without the two limits, grains would
          // fall before the pouring and go on after the pan is full.
          return full <= 0.01 || full >= 0.99
            ? ''
            : place(
                isGold
                  ? disc(0, 0, 18, '#F2C24A', 11, INK)
                  : line('M-17 0q17 -12 34 0', pick(['#D83A1E', '#F0602A', '#F08A2E']), 6),
                { x: leftX + between(-70, 70), y: -560 + 560 * own, turn: i * 50 + 200 * own },
              );
        }),
      stage.isLoop ? 1 : mix(1, 1.2, time),
      stage.isLoop ? 0 : -130 * time,
      stage.isLoop ? 20 : mix(0, 36, time),
    ) + edges(0.5)
  );
}

/**
 * Each crack is a flat list of x, y pairs, the first being where the gold starts. The points are
 * the same corners that the shards below are cut along, such as -90, -60 and 110, 40, so a corner
 * has to be moved in both tables or the gold misses the joint.
 */
const CRACKS = [
  [-250, -120, -90, -60, -120, 60, -30, 260],
  [-90, -60, 60, -100, 40, -260],
  [60, -100, 110, 40, 260, 70],
  [110, 40, -120, 60],
] as const;
/** Its shards lie between its cracks. */
const SHARDS: readonly (readonly [string, number, number, number])[] = [
  ['M-300 -300H40L60 -100L-90 -60L-250 -120H-300Z', -270, 150, -64],
  ['M40 -300H300V70H260L110 40L60 -100Z', 300, 150, 58],
  ['M-90 -60L60 -100L110 40L-120 60Z', 40, 190, 150],
  ['M-300 -120H-250L-90 -60L-120 60L-30 260V300H-300Z', -330, 130, -24],
  ['M-120 60L110 40L260 70H300V300H-30V260Z', 190, 70, 22],
];

/** What was broken is worth more than before: gold runs along each crack. */
function golden(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The shards come home by 0.5, which is when the seams begin, so no gold runs over an open gap.
  const whole = done(t, 0.08, 0.5);
  // A bowl or plate loses the handle, but a cup word anywhere in the text keeps it.
  const isBowl = /\b(?:bowl|vase|pot|plate|dish)\b/.test(told) && !/\b(?:cup|mug|teacup)\b/.test(told);
  const tone = /\bblue\b/.test(told) ? '#3A6A9A' : /\b(?:black|dark)\b/.test(told) ? '#3A3444' : '#F4EEE0';
  // Used twice: as the filled body and as the clip for the gold. The clip is needed because one
  // crack runs up to y -260, far above the rim at -170.
  const body = 'M-230 -170H230Q224 60 90 160H-90Q-224 60 -230 -170Z';
  // The whole cup is drawn once per shard and clipped to that piece, so pattern and shading fit
  // together again without any work when the pieces meet.
  const cup =
    (isBowl ? '' : line('M196 -100Q320 -110 286 0Q256 70 170 60', tone, 34)) +
    fill(body, tone, { stroke: '#5A4A54', strokeWidth: 5 }) +
    fill('M90 -170H230Q224 60 90 160H20Q120 40 90 -170Z', '#000000', { opacity: 0.12 }) +
    disc(0, -170, 230, '#D8CCBC', 34, { stroke: '#5A4A54', strokeWidth: 5 });
  const seams = done(t, 0.5, 0.82);
  const gold = CRACKS.map((way, i) => {
    const [x, y, ...rest] = way;
    // Each crack starts a little after the one before. The factor 1.6 lets the fourth finish
    // exactly: 1.6 - 3 * 0.2 = 1. A fifth crack would stop at 0.8 unless the factor grows too.
    const part = Math.max(0, Math.min(1, seams * 1.6 - i * 0.2));
    // The pairs after the first become line segments, so every list needs an even number of
    // values.
    const d = `M${x} ${y}${times(rest.length / 2, j => `L${rest[j * 2]} ${rest[j * 2 + 1]}`)}`;
    // The gold is drawn by lengthening one dash from the crack's start: part = 0.5 shows 280 of
    // it. The longest crack is about 514, so 560 covers it, and the gap of 2000 keeps a second
    // dash from showing. Longer cracks need a larger number.
    return part <= 0
      ? ''
      : line(d, '#E8A82A', 15, { strokeDasharray: `${Math.round(560 * part)} 2000` }) +
          line(d, '#FFE89A', 5, { strokeDasharray: `${Math.round(560 * part)} 2000` });
  }).join('');
  // The shadow and the gold's glow lie below the shards, the seams above them. Steam waits until
  // the seams are nearly done.
  return (
    seen(
      rect(-1300, -1300, 2600, 2600, '#5E2A4A') +
        shine(-280, -340, 800, '#FFC88A', 0.5) +
        rect(-1300, 170, 2600, 1100, '#8A5236') +
        times(5, i => line(`M-1300 ${230 + i * 54}H1300`, '#6E3E28', 6)) +
        disc(0, 262, 330, '#000000', 34, { opacity: 0.3 }) +
        shine(0, 20, 520, '#FFD05A', 0.7 * seams) +
        SHARDS.map(([d, x, y, turn], i) => {
          // The shards leave one after the other, and the last still arrives: 1.5 - 4 * 0.12 =
          // 1.02, cut to 1. With a sixth shard this would end at 0.9 and leave it short of its
          // place.
          const own = Math.max(0, Math.min(1, whole * 1.5 - i * 0.12));
          // Eases both ends of the way: 0.25 becomes about 0.16, while 0.5 stays 0.5.
          const soft = own * own * (3 - 2 * own);
          // Every offset, turn and lift is gone when soft is 1, leaving the piece at 0, 90 and
          // full size. That is exactly where the gold layer is placed, so the two must keep the
          // same y.
          return place(group({ clip: d }, cup), {
            x: x * (1 - soft),
            y: mix(y, 90, soft) - 130 * Math.sin(soft * Math.PI),
            turn: turn * (1 - soft),
            scale: mix(0.86, 1, soft),
          });
        }).join('') +
        place(group({ clip: body }, gold), { y: 90 }) +
        (seams > 0.9 ? place(steam(time, seams * 0.9), { y: -100, scale: 1.3 }) : '') +
        times(8, i => {
          // One glint lasts 0.2 and each starts 0.03 after the last, the first at 0.6. The inner
          // limits hold the sine to a single rise and fall; without them it would swing on and
          // light the glints again.
          const own = Math.max(0, Math.sin(Math.PI * Math.min(1, Math.max(0, (t - 0.6 - i * 0.03) / 0.2))));
          return own <= 0
            ? ''
            : place(fill('M0 -30L6 -6L30 0L6 6L0 30L-6 6L-30 0L-6 -6Z', '#FFF4C0', { opacity: own }), {
                x: -210 + ((i * 137) % 420),
                y: -50 + ((i * 91) % 250),
                scale: own,
              });
        }),
      stage.isLoop ? 1 : mix(0.98, 1.16, time),
      0,
      20,
    ) + edges(0.5)
  );
}

/** They have drawn, one all, and are covered in mud. */
function muddy(time: number, { told, player }: Stage) {
  const isWet = !/\b(?:sun|sunny|sunshine|summer)\b/.test(told);
  const xs = [-560, -280, 0, 280, 560];
  // Draws one player with her shadow and mud. The index picks the figure, the phase of the jump
  // and the seed for the mud, so the spots differ between players but keep their places from frame
  // to frame.
  const one = (i: number, x: number, y: number, high: number) => {
    // The absolute value makes a bounce: she leaves the ground and comes back to it, and does not
    // sink below y.
    const up = 76 * Math.abs(sway(time, 2, i * 0.13));
    return (
      disc(x, y + 4, 110 - up * 0.5, '#2E4A2A', 13, { opacity: 0.5 }) +
      player(`one${i % 5}`, { x, y: y - up, high, look: 'cheers' }) +
      many(13, 3 + i, ({ between }) =>
        disc(x + between(-40, 40), y - up - high * between(0.36, 0.68), between(5, 15), '#6A4426', between(4, 12)),
      )
    );
  };
  // The back row is smaller, higher up and drawn first. It starts at index 1, so its players are
  // out of step with the ones near them in front.
  return (
    seen(
      sky(isWet ? ['#5E6E86', '#94A2AE', '#C4CCC8'] : ['#4E9BD0', '#BCE0EA'], -450, 60) +
        rect(-1300, -60, 2600, 160, '#4E5A62') +
        times(
          12,
          i =>
            disc(-880 + i * 160, -56 + (i % 3) * 12, 24, ['#D8A888', '#8A5A3E', '#E8C0A0'][i % 3]!) +
            rect(-912 + i * 160, -30 + (i % 3) * 12, 64, 90, ['#B84A4A', '#3A6A9A', '#D8A040'][i % 3]!, 18),
        ) +
        rect(-1300, 50, 2600, 22, '#E8E8E0') +
        rect(-1300, 72, 2600, 1100, '#5A8A42') +
        times(4, i => rect(-1300 + i * 720, 72, 360, 1100, '#64964A')) +
        line('M-330 90V-260H330V90', '#FFFFFF', 15) +
        times(10, i => line(`M${-300 + i * 66} -250V84`, '#FFFFFF', 2, { opacity: 0.5 })) +
        times(7, i => disc(-780 + i * 260, 300 + (i % 3) * 46, 150, '#6A4426', 22, { opacity: 0.85 })) +
        [-420, -140, 140, 420].map((x, i) => one(i + 1, x, 286, 420)).join('') +
        xs.map((x, i) => one(i, x, 400, 480)).join('') +
        (isWet
          ? many(120, 3, ({ between, next }, i) => {
              // The drops fall four, five or six times per unit of time. Whole numbers bring each
              // one back to its start when a loop closes.
              const own = (next() + time * (4 + (i % 3))) % 1;
              return line(`M${between(-950, 1050) - 60 * own} ${-500 + 1000 * own}l-8 44`, '#E4EEFA', 3, {
                opacity: 0.5,
              });
            })
          : ''),
      1.02,
      0,
      0,
    ) + edges(0.35)
  );
}

/** The longer he runs, the longer it gets. */
function longer(time: number, { player, isLoop }: Stage) {
  // The distance to the end wall, in door spacings. It grows from 3.4 to 22 during a single run,
  // which is the whole trick; a loop keeps it at 12 so that its ends fit.
  const far = isLoop ? 12 : mix(3.4, 22, done(time, 0.1, 1));
  // The size of things at depth z: 1 at z = 0, about 0.32 at 3.4 and 0.07 at 22. The formula
  // breaks down near z = -1.6, so depths behind the viewer have to be kept well above that.
  const at = (z: number) => 1 / (1 + z * 0.62);
  // Six spacings pass per unit of time. Being whole and a multiple of three, it brings both the
  // doors and the lit ones among them back to where they began.
  const gone = time * 6;
  // A flat piece of side wall between two depths. Its near edge is held at -0.9, where things are
  // about 2.3 times their size, so it does not blow up as it passes the viewer.
  const wall = (side: number, from: number, to: number, low: number, top: number, tone: string) => {
    const [a, b] = [at(Math.max(-0.9, from)), at(to)];
    return fill(
      `M${side * 640 * a} ${low * a}L${side * 640 * b} ${low * b}V${top * b}L${side * 640 * a} ${top * a}Z`,
      tone,
    );
  };
  const doors = times(26, k => {
    // The count runs from the farthest door to the nearest, so near ones cover far ones. The
    // fraction slides them all forward until the next whole step.
    const z = 25 - k - (gone % 1);
    // Leaves out doors that would show beyond the end wall, and those already passed.
    if (z + 0.5 > far || z < -0.9) return '';
    const isLit = Math.round(k + Math.floor(gone)) % 3 === 0;
    // Frame, door and pane are three pieces of wall, each set in a little from the one before, so
    // they narrow with distance together. The ceiling lamp is scaled by the same depth.
    return (
      [-1, 1]
        .map(
          side =>
            wall(side, z, z + 0.5, 430, -210, '#2A1A36') +
            wall(side, z + 0.05, z + 0.45, 430, -180, isLit ? '#FFC870' : '#5E3A5A') +
            wall(side, z + 0.09, z + 0.41, 90, -130, isLit ? '#FFE4A8' : '#6E4868'),
        )
        .join('') + disc(0, -440 * at(z), 60 * at(z), '#FFE9B8', 11 * at(z))
    );
  });
  const end = at(far);
  // Walls, floor and ceiling all run to 0, 0, and their edges have the same slopes as the end
  // wall's corners: 430 to 640 below, 460 to 640 above. The end wall can thus shrink from about
  // 206 to 44 in half-width and still meet them. The runner keeps his place in front; the corridor
  // moves, not he.
  return (
    seen(
      rect(-1300, -1300, 2600, 2600, '#1A1430') +
        fill('M-3200 -2300L0 0L-3200 2150Z', '#3A2A56') +
        fill('M3200 -2300L0 0L3200 2150Z', '#33244E') +
        fill('M-3200 2150L0 0L3200 2150Z', '#7A4A4E') +
        fill('M-1100 2150L0 0L1100 2150Z', '#A83A4A') +
        place(
          rect(-640, -460, 1280, 890, '#4A3668') +
            rect(-150, -210, 300, 640, '#FFD88A') +
            disc(0, -330, 76, '#FFF4DC') +
            line('M0 -330V-386M0 -330V-372', '#2A1A36', 12),
          { scale: end },
        ) +
        doors +
        shine(0, 0, 300 * end + 120, '#FFD88A', 0.5) +
        disc(0, 396, 110, '#2A1020', 15, { opacity: 0.5 }) +
        player('runner', {
          x: 14 * sway(time, 3),
          y: 392 - 12 * Math.abs(sway(time, 5)),
          high: 520,
          look: 'run',
          step: time * 10,
        }),
      1,
      0,
      0,
    ) + edges(0.6)
  );
}

/**
 * The position gives the name, from one0 to one4. muddy counts its names in fives, so a shorter
 * list would leave it asking for somebody who isn't described.
 */
const TEAM = ['with black hair', 'with red hair', 'with blond hair', 'with short brown hair', 'with long black hair'];

export const masters = {
  broomMaster: {
    tells: [/\bsweep\w*\b/, /\b(?:master|monk|leaves|temple|old man|sensei|shaolin)\b/],
    unless: /\b(?:street|kitchen|shop|floor of|chimney|woman|girl|witch|robot|snow|cat|dog|school)\b/,
    shows:
      'old kung fu martial art master monk sensei shaolin man young guy fighter boy student pupil warrior sweep leaf leave leaves autumn fall broom temple gate courtyard mountain attack challenge jump fight kick punch throw land lie back ground still keep calm continue second yard red peaceful wind blow run try beat defeat end up',
    // The master is there every time, the young man just when the attack pattern matches. His
    // looks are the three stages sweeps asks for: run, flies and lie.
    players: (told): Readonly<Record<string, Player>> => ({
      master: {
        told: 'an old bald man with a white beard in a brown robe',
        size: 0.7,
        looks: { sweep: { pose: 'work', feel: 'calm', turn: 'side', holds: 'broom' } },
      },
      ...(ATTACK.test(told)
        ? {
            young: {
              told: 'a young man with black hair in a red tunic',
              size: 0.7,
              looks: {
                run: { pose: 'run', feel: 'anger', turn: 'side', count: 8 },
                flies: { pose: 'recoil', feel: 'surprise', turn: 'side' },
                lie: { pose: 'lie', feel: 'surprise' },
              },
            },
          }
        : {}),
    }),
    draw: sweeps,
  },
  weighs: {
    tells: [/\b(?:saffron|spices?|gold|coins?)\b/, /\b(?:scales?|weigh\w*|balance)\b/],
    unless: /\b(?:dragon|thief|fish|bathroom|lady justice|feather|heart|falls over|explod\w*|fight\w*|camels?)\b/,
    shows:
      'saffron spice gold coin scale weigh balance pan brass old fall pour trickle close bazaar market dawn merchant thread red tip sink slow weight samarkand put',
    draw: weighs,
  },
  golden: {
    tells: [
      /\b(?:cup|mug|teacup|bowl|vase|pottery|kintsugi|plate)\b/,
      /\b(?:gold\w*|mend\w*|repair\w*|together|kintsugi|whole again)\b/,
    ],
    unless:
      /\b(?:world cup|trophy|championship|man|woman|girl|boy|he|she|hands|cat|dog|lady|drinks?|two|football|golden cup)\b/,
    shows:
      'cup mug teacup bowl vase plate pottery kintsugi broken break shard piece crack seam gold golden mend repair fix come together back put itself whole again glue fill flow table tea steam shine glow white blue black porcelain ceramic line magic fly join',
    draw: golden,
  },
  muddy: {
    tells: [/\b(?:football|soccer|team|footballers)\b/, /\bmud\w*\b/],
    unless: /\b(?:tackle\w*|penalty|goalkeeper|dog|fight\w*|rugby|one player|alone|cries|crying|men's)\b/,
    shows:
      'football soccer team woman women lady girl footballer player mud muddy cover celebrate cheer jump hug win draw drawn lose match game world cup rain pitch happy laugh final whistle like they field end after scream shout',
    players: () =>
      Object.fromEntries(
        TEAM.map((hair, i) => [
          `one${i}`,
          {
            told: `a woman ${hair} in a red football shirt and white shorts`,
            size: 0.6,
            looks: { cheers: { pose: 'up', feel: 'laugh' } },
          },
        ]),
      ),
    draw: muddy,
  },
  longer: {
    tells: [
      /\b(?:corridor|hallway)\b/,
      /\b(?:longer|stretch\w*|endless|never ends?|infinite)\b/,
      /\b(?:run\w*|boy|girl|man|woman|student)\b/,
    ],
    unless:
      /\b(?:monster|chas\w*|ghost|spaceship|hospital|two|behind (?:him|her)|zombies?|dog|robot|walks?|walking|door opens|creature)\b/,
    shows:
      'school corridor hallway midnight get grow long longer stretch endless infinite end never run boy girl man woman student door hair blazer jacket uniform inside out lamp light red clock down through boarding reach try late front',
    players: told => {
      // The first word found in this order decides, so a text with a girl and a man gives the
      // girl, and one with nobody gives the boy. The word boundaries keep "woman" from counting as
      // "man".
      const who = /\bgirl\b/.test(told)
        ? 'a girl'
        : /\bwoman\b/.test(told)
          ? 'a woman'
          : /\bman\b/.test(told)
            ? 'a man'
            : 'a boy';
      // The colour has to stand right before "hair", and the lookahead leaves that word out of the
      // result: "long black hair" gives "black". Without a match the hair is red.
      const hair = /\b(?:black|blond|blonde|brown|white)\b(?= hair)/.exec(told)?.[0] ?? 'red';
      return {
        runner: {
          told: `${who} with ${hair} hair in a purple jacket and grey trousers`,
          size: 0.7,
          looks: { run: { pose: 'run', turn: 'behind', count: 8 } },
        },
      };
    },
    draw: longer,
  },
} satisfies Record<string, Tableau>;
