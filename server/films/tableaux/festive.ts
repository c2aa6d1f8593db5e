/*
 * Draws five scenes for yearly feasts as SVG strings and lists them in a table with the words that
 * call for them. A scene reads the story text with regular expressions to choose its variant,
 * turns time into phases, and joins shapes from back to front. Its people are built here from
 * roleIn with actor or performed, so the table needs no cast. Four scenes that tell a little plot
 * in a loop or end in a camera push treat looping specially, so that the last frame can meet the
 * first. Nothing is kept between frames.
 */
import { place } from '../../../assets/src/lib/svg';
import { actor, type Beat, type Face, flame, performed, under } from './actor';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { flakes } from './rain';
import { ANYBODY, KIN, WORN } from './words';

/** Days that come once a year: a sleigh, a snowman, rockets, and a house that nobody should knock at. */

const isShe = (told: string) => /\b(?:she|her|girl|woman|princess|lady|sister|daughter)\b/.test(told);

/** Roofs under snow, each with somebody awake in it. */
const snowyTown = (y: number, time: number, rounds = 0) =>
  times(16, i => {
    // The houses form a belt of 16 places, 210 apart. One unit of time moves it by four houses for
    // each round, and wall colours and heights repeat every four, so these match again at time 1.
    // The remainder is taken twice because a JavaScript remainder keeps a negative sign: house 0
    // at time 1 is at -840, wraps to 2520 and lands at 840, where house 12 stood. With rounds at 0
    // the town stands still.
    const span = 16 * 210;
    const x = ((((i - time * rounds * 4) * 210) % span) + span) % span;
    const high = 110 + (i % 4) * 34;
    // The wall reaches 300 below the line the house stands on, so no gap shows under the roofs
    // when the town is placed low in the picture.
    return place(
      rect(-78, -high, 156, high + 300, ['#5E4A78', '#4A4A84', '#6A4A70', '#44507E'][i % 4]!) +
        fill(`M-98 ${4 - high}L0 ${-90 - high}L98 ${4 - high}Z`, '#E8EEFA') +
        fill(`M6 ${-84 - high}L98 ${4 - high}H50Z`, '#B8C4E0') +
        rect(34, -high - 84, 24, 50, '#5A3E4E') +
        rect(30, -high - 92, 32, 14, '#FFFFFF', 5) +
        [-46, 14]
          .map(
            at =>
              rect(at, 26 - high, 34, 40, i % 3 ? '#FFD070' : '#3A3A64', 3) +
              line(`M${at + 17} ${26 - high}v40`, '#4A3A5A', 4),
          )
          .join(''),
      { x: x - span / 2, y },
    );
  });

const reindeer = (step: number, isFirst: boolean) => {
  // A step of 1 is one full stride, 6.283 being about two pi. Front and hind leg of a side swing
  // against each other, and the two sides are opposite as well. The darker pair is painted before
  // the body and the lighter after it, which puts one pair on the far side.
  const swing = 34 * Math.sin(step * 6.283);
  const leg = (x: number, a: number, tone: string) => line(`M${x} -60L${x + a} -20L${x + a * 1.6 - 12} 22`, tone, 13);
  return (
    leg(-44, -swing, '#7A4E34') +
    leg(40, swing, '#7A4E34') +
    fill('M-74 -76Q-70 -120 -10 -116L44 -118Q74 -110 66 -70Q40 -46 -20 -50Q-70 -46 -74 -76Z', '#A06A44') +
    disc(-78, -96, 13, '#F4E8DC', 10) +
    leg(-54, swing, '#A06A44') +
    leg(50, -swing, '#A06A44') +
    fill('M34 -100L64 -170L100 -160L70 -84Z', '#A06A44') +
    fill('M54 -190Q70 -212 100 -202L142 -178Q146 -160 126 -156L80 -152Q52 -160 54 -190Z', '#A06A44') +
    disc(138, -170, isFirst ? 14 : 8, isFirst ? '#FF3A3A' : '#3A2430') +
    (isFirst ? shine(138, -170, 90, '#FF5A4A', 0.8) : '') +
    disc(96, -184, 5, '#2A1A20') +
    line('M72 -204L50 -250M62 -228L34 -236M56 -242L66 -268M84 -206L92 -254M90 -232L112 -248', '#E8D0A8', 9) +
    line('M40 -128Q64 -104 84 -122', '#D83A46', 13) +
    disc(62, -112, 8, '#FFD04A')
  );
};

/** There are two billion chimneys, and it is already ten. */
function sleigh(time: number, stage: Stage) {
  const { told } = stage;
  // On a stage narrower than 760 the whole team shrinks in proportion: a width of 380 gives 0.5. A
  // wider stage leaves it at 1. The group's x and the start of the trail of stars use the same
  // factor, so the stars still leave from the sleigh.
  const fit = Math.min(1, stage.wide / 760);
  const santa = roleIn('man with a white beard in a red coat', { legs: '#B82A36', hair: '#FFFFFF' });
  const y = 20 + 36 * sway(time, 1);
  const laughs = /\blaugh\w*|\bho ho|\bwav\w*/.test(told);
  // The driver comes from a fixed description and not from the story, which merely decides whether
  // one arm waves or both stay forward. His drawing is scaled by 0.9 further down, so the position
  // of his head must be scaled by 0.9 too before the cap is set on it, with the same offset of
  // (-20, -96).
  const driver = actor(
    { ...santa, beard: '#FFFFFF' },
    {
      isAloft: true,
      legs: [
        [70, 20],
        [70, 20],
      ],
      arms: [[70, 84], laughs ? [-120, -166 + 20 * sway(time, 6)] : [60, 88]],
      face: 'laugh',
      gaze: 0.4,
      wind: 0.2,
      wave: time * 5,
    },
  );
  const cap =
    fill('M-92 -70Q-80 -170 0 -176Q-110 -230 -190 -130Q-150 -160 -110 -140Q-90 -120 -92 -70Z', '#D83A46') +
    fill('M-90 -66Q-96 -150 0 -160Q96 -150 90 -66Z', '#D83A46') +
    rect(-104, -86, 208, 40, '#FFFFFF', 18) +
    disc(-190, -124, 27, '#FFFFFF');
  // Driver and presents go down first and the red body over them, so he sits inside and not on
  // top. The five presents are stacked by remainder and quotient: three in the lower row at x
  // -206, -154 and -102, and two above them, 46 higher.
  const sled =
    place(driver.drawing, { x: -20, y: -96, scale: 0.9 }) +
    place(cap, { x: -20 + driver.head.x * 0.9, y: -96 + driver.head.y * 0.9, scale: 0.47 }) +
    fill('M-240 -150Q-120 -230 -60 -110L-70 -40H-230Q-270 -90 -240 -150Z', '#7A4A34') +
    times(5, i =>
      place(
        rect(-26, -52, 52, 52, ['#4AA8E0', '#6AC07A', '#F4B83A', '#E86A9A', '#8A6AE0'][i]!, 4) +
          rect(-6, -52, 12, 52, '#FFFFFF') +
          line('M0 -54q-22 -24 -26 -4q4 8 26 4q22 -24 26 -4q-4 8 -26 4', '#FFFFFF', 6),
        { x: -206 + (i % 3) * 52, y: -140 - Math.floor(i / 3) * 46, turn: i * 7 - 12, scale: 0.95 },
      ),
    ) +
    fill(
      'M-270 -120Q-240 -60 -120 -56H60Q110 -64 120 -130Q160 -120 150 -60Q130 20 30 24H-190Q-270 10 -270 -120Z',
      '#C82E3E',
    ) +
    fill('M-190 24Q-270 10 -270 -120Q-250 -70 -210 -58Q-180 0 -150 24Z', '#962030') +
    line('M-262 -110Q-236 -56 -120 -52H60Q104 -60 118 -122', '#FFD04A', 11) +
    line('M-230 66H120Q190 60 190 0M-150 26V66M40 26V66', '#FFD04A', 13);
  const isMoon = !/\bsunset|\bday\b/.test(told);
  // Sunset or day changes the colours of the sky; the great pale disc and the stars stay in either
  // case. The two animals take six strides in a time of 1, a whole number so that a loop closes,
  // and the leading one is 0.4 of a stride ahead so that they do not gallop as one.
  const scene =
    sky(isMoon ? ['#0C1238', '#26347A', '#6A6CB0'] : ['#4A3A7A', '#E0808A', '#FFD09A'], -450, 320) +
    starlight(150, 200, { time }) +
    disc(60, -70, 300, '#FBF4DC') +
    shine(60, -70, 760, '#FFF8E0', 0.5) +
    disc(-40, -150, 44, '#EEE4C8') +
    disc(180, 30, 60, '#EEE4C8') +
    snowyTown(470, time, 1) +
    many(50, 5, ({ between, next }) => {
      // A star begins near the sleigh, drifts back 500 and spreads out to three and a half times
      // its first scatter. It is fully faded when its phase wraps, which hides the return, and two
      // whole rounds in a time of 1 keep the loop closed.
      const own = (next() + time * 2) % 1;
      return place(fill('M0 -15L4 -4L15 0L4 4L0 15L-4 4L-15 0L-4 -4Z', '#FFE98A', { opacity: 1 - own }), {
        x: (-440 - 500 * own) * fit,
        y: y + 60 + between(-90, 90) * (0.4 + own),
        scale: between(0.5, 1.5),
      });
    }) +
    place(
      line('M120 -70L330 -86L620 -96', '#7A4A34', 6) +
        place(reindeer(time * 6, false), { x: 300, y: -20 + 9 * sway(time, 2, 0.2), scale: 0.9 }) +
        place(reindeer(time * 6 + 0.4, true), { x: 530, y: -34 + 9 * sway(time, 2, 0.4), scale: 0.9 }) +
        place(sled, { x: -80, y: 10, scale: 0.95 }),
      { x: -150 * fit, y, turn: -6 + 3 * sway(time, 1, 0.2), scale: 0.98 * fit },
    ) +
    flakes(time, 90);
  return seen(scene, stage.isLoop ? 1 : mix(1, 1.08, stage.isLoop ? 0 : time)) + edges(0.45);
}

/** It was only the hat that had been missing. */
function snowman(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the plot runs forwards and then backwards: t is 0 at time 0, 1 at 0.5 and 0 again at
  // 1. The last frame thus meets the first without a cut. Swaying, hopping and snowfall use the
  // plain time, so they do not slow down where the plot turns.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const melts = /\bmelt\w*/.test(told) ? done(t, 0.3, 0.9) : 0;
  const hasKid = !melts && /\b(?:girl|boy|kid|child\w*|she|he|builds?|me)\b/.test(told);
  const role = roleIn(told, { isHer: isShe(told), coat: '#E0503E', scarf: '#F4C64A' });
  // The hat goes on between 0.1 and 0.32, and he wakes between 0.4 and 0.5, after it is in place.
  // Melting starts at 0.3, so it is already above 0 by the time he could wake and keeps wakes at
  // 0. Everything that shows life, the wave, the hop and the open mouth, waits for wakes to pass
  // 0.5.
  const [puts, wakes] = [done(t, 0.1, 0.32), melts ? 0 : done(t, 0.4, 0.5)];
  const waves = wakes > 0.5 ? sway(time, 5) : 0;
  const blinks = Math.abs(t - 0.56) < 0.02 || Math.abs(t - 0.6) < 0.02;
  const hop = wakes > 0.5 ? 16 * Math.abs(sway(time, 3)) : 0;
  const hat =
    rect(-66, -110, 132, 100, '#2E2A42', 8) +
    rect(-104, -20, 208, 24, '#2E2A42', 10) +
    rect(-67, -46, 134, 24, '#D83A46');
  const x = hasKid ? 150 : 0;
  // His height, from 1 down to 0.2. It scales the drawing about the ground, since his base lies at
  // the origin, while his width grows by up to 0.3 so that he spreads as he sinks.
  const squash = 1 - 0.8 * melts;
  // The right arm is blended by wakes from hanging to raised, and waves is added to its outer
  // points, so the elbow holds still while the hand moves. The mouth changes at 0.5 from five
  // pebbles on a curve to an open shape, with no blend between them.
  const man =
    disc(0, -110, 170, '#F4F8FF', 140) +
    disc(30, -96, 140, '#D4DEF2', 116, { opacity: 0.5 }) +
    disc(0, -290, 122, '#F4F8FF', 106) +
    disc(22, -280, 98, '#D4DEF2', 86, { opacity: 0.5 }) +
    [-330, -280, -230].map(y => disc(0, y, 12, '#2A2438')).join('') +
    line(
      `M-108 -310L-210 ${-330 + 10 * waves}L-250 ${-390 + 16 * waves}M-210 ${-330 + 10 * waves}L-262 ${-334 + 10 * waves}`,
      '#6A4632',
      13,
    ) +
    line(
      `M108 -310L${mix(204, 190, wakes)} ${mix(-300, -400, wakes)}L${mix(250, 206, wakes) + 44 * waves} ${mix(-270, -490, wakes)}M${mix(204, 190, wakes)} ${mix(-300, -400, wakes)}L${mix(256, 250, wakes) + 30 * waves} ${mix(-316, -450, wakes)}`,
      '#6A4632',
      13,
    ) +
    disc(0, -436, 92, '#F4F8FF', 84) +
    fill('M-84 -376Q0 -340 84 -376L78 -340Q0 -306 -78 -340ZM40 -340L70 -240L110 -250L76 -350Z', '#D83A46') +
    (blinks
      ? line('M-46 -454h30M16 -454h30', '#2A2438', 8)
      : disc(-32, -454, 13, '#2A2438', mix(13, 17, wakes)) +
        disc(32, -454, 13, '#2A2438', mix(13, 17, wakes)) +
        (wakes > 0.4 ? disc(-28, -460, 5, '#FFFFFF') + disc(36, -460, 5, '#FFFFFF') : '')) +
    fill('M-8 -440L96 -424L-6 -412Z', '#FF8A2E') +
    (wakes > 0.5
      ? fill('M-40 -402Q0 -390 40 -402Q30 -364 0 -362Q-30 -364 -40 -402Z', '#5A2438')
      : times(5, i => disc(-36 + i * 18, -396 + 9 * Math.sin((i / 4) * 3.14), 6, '#2A2438')));
  // The hat must ride on a head that moves, so it repeats the sums used for the body: 516 is just
  // under his full height of 520, multiplied by the same squash and lifted by the same hop.
  // Without a child it starts 260 higher, at y -376, and settles at -116; when he has melted it
  // rests at about 297. With a child it starts 190 above the head.
  const hatAt = { x: x + 4, y: 400 - (516 * 1 - 0) * squash - hop - (hasKid ? 190 * (1 - puts) : 260 * (1 - puts)) };
  // The moments are tied to the plot above. The child reaches up highest at 0.3, as the hat
  // arrives at 0.32, steps back by 0.42, takes fright at 0.54, just after he has woken, and cheers
  // from 0.72. The last entry repeats that pose at 1.2, beyond the largest t, so the cheer holds
  // to the end. They follow t and not time, so in a loop the child also goes backwards with him.
  const kid = hasKid
    ? performed(
        role,
        [
          {
            at: 0,
            x: -170,
            y: 410,
            arms: [
              [150, 168],
              [206, 176],
            ],
            face: 'glad',
            gaze: 0.8,
          },
          {
            at: 0.3,
            x: -70,
            y: 380,
            arms: [
              [140, 150],
              [150, 146],
            ],
            face: 'glad',
            gaze: 0.9,
            nod: -12,
          },
          {
            at: 0.42,
            x: -190,
            y: 410,
            arms: [
              [30, 40],
              [-30, -40],
            ],
            face: 'calm',
            gaze: 0.9,
          },
          {
            at: 0.54,
            x: -230,
            y: 410,
            arms: [
              [110, 150],
              [-110, -150],
            ],
            face: 'fear',
            gaze: 0.9,
            lean: -8,
          },
          {
            at: 0.72,
            x: -220,
            y: 410,
            arms: [
              [150, 170],
              [-150, -170],
            ],
            face: 'cheer',
            gaze: 0.7,
          },
          {
            at: 1.2,
            x: -220,
            y: 410,
            arms: [
              [150, 170],
              [-150, -170],
            ],
            face: 'cheer',
            gaze: 0.7,
          },
        ] satisfies Beat[],
        t,
        { scale: 0.84, wind: 0.1, wave: time * 2 },
      )
    : undefined;
  const isNight = /\b(?:night|moon|evening|christmas)\b/.test(told);
  // The hat is painted after the body and the child after the hat, so raised hands cover the brim.
  // A glow swells and fades while he is waking, strongest halfway through. When he melts, sun
  // takes the place of snowfall, and the shadow under him widens from 210 to 340 and turns to the
  // blue of a puddle.
  const scene =
    sky(isNight ? ['#14205A', '#4A5CA4', '#A8A8D8'] : ['#7AB4E0', '#C8E0F0', '#FFF4E4'], -450, 240) +
    (isNight ? starlight(100, 100, { time }) : '') +
    (melts ? disc(-330, -280, 110, '#FFE27A') + shine(-330, -280, 520, '#FFF0A8', 0.9) : '') +
    times(11, i =>
      place(
        rect(-9, -20, 18, 30, '#5A4234') +
          times(
            4,
            k =>
              fill(
                `M${-90 + k * 18} ${-k * 60 - 10}L0 ${-130 - k * 60}L${90 - k * 18} ${-k * 60 - 10}Z`,
                isNight ? '#34508A' : '#7AA8A4',
              ) +
              fill(
                `M${-38 + k * 8} ${-74 - k * 60}L0 ${-130 - k * 60}L${38 - k * 8} ${-74 - k * 60}L0 ${-84 - k * 60}Z`,
                '#FFFFFF',
              ),
          ),
        { x: -900 + i * 180, y: 240 + (i % 3) * 12, scale: 0.7 + (i % 3) * 0.14 },
      ),
    ) +
    fill('M-1300 240Q-400 190 200 240T1300 230V1300H-1300Z', isNight ? '#C4D0F0' : '#F4F8FE') +
    fill('M-1300 400Q0 360 1300 400V1300H-1300Z', isNight ? '#DCE4FA' : '#FFFFFF') +
    disc(x, 406, 210 + 130 * melts, melts ? '#8AC4E8' : '#A8B8DC', 24, { opacity: 0.5 }) +
    `<g transform="translate(${x} ${400 - hop}) scale(${(1 + 0.3 * melts).toFixed(3)} ${squash.toFixed(3)})">${man}</g>` +
    place(hat, { x: hatAt.x, y: hatAt.y + 0, turn: 5 * waves + 14 * melts }) +
    (kid ? under(-200, 412, 80, 0.2) + kid.drawing : '') +
    (wakes > 0 && wakes < 1 ? shine(x, 60, 520, '#FFF6C8', 0.9 * Math.sin(wakes * 3.14)) : '') +
    (melts ? '' : flakes(time, 100));
  return seen(scene, mix(1, 1.1, t), mix(0, x * 0.3, t), 0) + edges(0.35);
}

/** Everybody counts, and then nobody says anything. */
function fireworks(time: number, stage: Stage) {
  const { told } = stage;
  // Two people are looked for first and rule out the single watcher, so "a boy and his girlfriend"
  // gives a pair although boy is there too. If neither test fits, a crowd of dark shapes watches
  // instead.
  const isPair = /\b(?:couple|two|they|kiss\w*|together|friends|lovers|him and her|boyfriend|girlfriend)\b/.test(told);
  const isAlone = !isPair && /\b(?:girl|boy|man|woman|child|kid|she|he|me|alone|princess)\b/.test(told);
  const isSea = /\b(?:sea|lake|river|beach|water|harbou?r|boat)\b/.test(told);
  const isCastle = /\bcastle|\bpalace/.test(told);
  const TONES = ['#FF6A7A', '#FFD24A', '#6AD8FF', '#8AF08A', '#C88AFF', '#FFA04A'];
  const bloom = (i: number) => {
    // Each of the seven rockets flies twice in a time of 1, a seventh of a round apart, so
    // something is in the air in any frame. The first 0.24 of a round is the climb and the rest
    // the burst. For rocket 0 at time 0.06 the phase is 0.12, the climb is half done and its head
    // is at y 65, between 330 and -200.
    const own = (time * 2 + i / 7) % 1;
    // Place and size come from three lists of seven, looked up without a check, so the index has
    // to stay between 0 and 6. An eighth rocket needs an eighth value in each of them, and the
    // sevenths in the timing need changing as well.
    const [x, y, size] = [
      [-420, 300, -90, 470, -250, 130, -560][i]!,
      [-200, -250, -310, -120, -60, -120, -330][i]!,
      [1, 1.1, 1.3, 0.8, 0.7, 0.9, 0.8][i]!,
    ];
    const tone = TONES[i % 6]!;
    if (own < 0.24) {
      const up = own / 0.24;
      return (
        line(`M${x} ${mix(330, y, up) + 70}L${x} ${mix(330, y, up)}`, '#FFF0C0', 7, { opacity: 0.9 }) +
        shine(x, mix(330, y, up), 40, '#FFFFFF', 0.9)
      );
    }
    const part = (own - 0.24) / 0.76;
    // The burst shoots out and then slows: at half its time it has covered 0.875 of its reach,
    // about 219 for a size of 1. Brightness goes the other way and is still 0.75 at that point.
    // The sparks also sag with the square of the time, their tips by 70 and their tails by 50, so
    // the streaks bend downwards as they die.
    const far = 250 * size * (1 - (1 - part) ** 3);
    const fades = 1 - part ** 2;
    return (
      shine(x, y, 420 * size, tone, 0.55 * fades * (1 - part)) +
      times(22, k => {
        const a = (k / 22) * 6.283;
        const [px, py] = [x + far * Math.cos(a), y + far * Math.sin(a) + 70 * part * part];
        return (
          line(
            `M${x + far * 0.74 * Math.cos(a)} ${y + far * 0.74 * Math.sin(a) + 50 * part * part}L${px} ${py}`,
            tone,
            6,
            { opacity: fades },
          ) + disc(px, py, 6, '#FFFFFF', undefined, { opacity: fades })
        );
      }) +
      times(12, k => {
        const a = (k / 12) * 6.283 + 0.2;
        return disc(
          x + far * 0.5 * Math.cos(a),
          y + far * 0.5 * Math.sin(a) + 50 * part * part,
          5,
          TONES[(i + 2) % 6]!,
          undefined,
          { opacity: fades },
        );
      })
    );
  };
  // The light thrown on the water, taken from the brightest rocket. A rocket counts as 1 at phase
  // 0.28, just after it has opened, and as 0 about 0.083 to either side; at 0.30 it gives 0.76.
  // Since times returns one string, the numbers are written with spaces between them and read back
  // before the largest is taken. The phase formula is the one in bloom and must be changed with
  // it.
  const flash = Math.max(
    ...times(7, i => `${Math.max(0, 1 - Math.abs(((time * 2 + i / 7) % 1) - 0.28) * 12)} `)
      .trim()
      .split(' ')
      .map(Number),
  );
  // The parameter told hides the story text of the same name, but isPair still refers to the
  // story. In a pair the sign of gaze picks which arm is lifted: 1 raises the first and -1 the
  // second, so the two figures, standing at -66 and 70, each reach to the side where the other is.
  const watcher = (x: number, told: string, gaze: number) =>
    place(
      actor(roleIn(told), {
        isBehind: true,
        nod: -8,
        gaze,
        arms: isPair
          ? [
              [gaze > 0 ? 50 : 16, gaze > 0 ? 76 : 8],
              [gaze < 0 ? -50 : -16, gaze < 0 ? -76 : -8],
            ]
          : [
              [16, 8],
              [-16, -8],
            ],
      }).drawing,
      { x, y: 430, scale: 1.04 },
    );
  // Rockets are painted before the city, the castle and the hill, so they climb from behind the
  // roofs. The sea covers the foot of the city from y 250, and its streaks brighten with flash
  // from an opacity of 0.25 to 0.55. "Two girls" changes the first watcher and "two boys" the
  // second, which gives two of a kind; otherwise a man and a girl stand there.
  const scene =
    sky(['#0A0C26', '#1E2050', '#4A3A70'], -450, 280) +
    starlight(70, 100, { time }) +
    times(7, bloom) +
    times(18, i => {
      const [x, high] = [-960 + i * 110, 70 + ((i * 83) % 150)];
      return (
        rect(x, 250 - high, 96, high + 60, '#17173A') +
        times(6, k =>
          (k + i) % 3 ? '' : rect(x + 14 + (k % 2) * 40, 268 - high + Math.floor(k / 2) * 34, 18, 20, '#FFCE7A', 2),
        )
      );
    }) +
    (isCastle
      ? place(
          fill(
            'M-170 0V-170H-200V-220H-160V-196H-110V-220H-60V-196H-20V-330L10 -420L40 -330V-196H100V-220H150V-196H190V-220H216V-170H190V0Z',
            '#22224E',
          ),
          { y: 250, scale: 1.2 },
        )
      : '') +
    (isSea
      ? rect(-1300, 250, 2600, 1100, '#141838') +
        times(34, i =>
          line(
            `M${-800 + ((i * 197) % 1600) + 12 * sway(time, 2, i / 7)} ${268 + (i % 9) * 20}h${40 + (i % 5) * 22}`,
            TONES[i % 6]!,
            6,
            { opacity: 0.25 + 0.3 * flash },
          ),
        )
      : '') +
    fill('M-1300 390Q0 340 1300 390V1300H-1300Z', '#0E0E28') +
    (isPair
      ? watcher(
          -66,
          /\btwo (?:girls|women)\b/.test(told)
            ? 'girl with black hair in a red coat'
            : 'man with dark hair in a blue coat',
          1,
        ) +
        watcher(
          70,
          /\btwo (?:boys|men|guys)\b/.test(told)
            ? 'man with brown hair in a green coat'
            : 'girl with long red hair in a yellow coat',
          -1,
        )
      : isAlone
        ? watcher(0, told, 0)
        : many(19, 6, ({ between }, i) => {
            const [x, y] = [-860 + i * 96 + between(-20, 20), 430 + between(-10, 30)];
            return (
              disc(x, y - 120, 34, '#080818', 38) +
              fill(
                `M${x - 60} ${y + 60}Q${x - 60} ${y - 70} ${x} ${y - 78}Q${x + 60} ${y - 70} ${x + 60} ${y + 60}Z`,
                '#080818',
              )
            );
          }));
  // The slow push towards the sky is left out of a loop, because its last frame would be larger
  // than its first and the cut would show.
  return (
    seen(scene, stage.isLoop ? 1.02 : mix(1, 1.1, stage.isLoop ? 0 : time), 0, mix(0, 10, stage.isLoop ? 0 : time)) +
    edges(0.45)
  );
}

/** It grins because it knows who is behind you. */
function pumpkins(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Once the candles are burning their strength flickers around 0.85. The flicker runs on plain
  // time, so it goes on evenly when a loop turns the plot back.
  const lit = done(t, 0.14, 0.24) * (0.85 + 0.15 * sway(time, 7));
  const hasGhosts = /\bghosts?\b|\bspirits?\b/.test(told);
  const out = hasGhosts ? done(t, 0.36, 0.9) : 0;
  const pumpkin = (size: number, x: number, y: number, late: number, i: number) => {
    // Each pumpkin multiplies the common light by its own start, so none can be lit before the
    // rest of the scene is. The large one starts at 0.14, the others at 0.24 and 0.32, and each
    // takes 0.06. The carved face changes from brown to yellow at once when this passes 0.05,
    // while the glow around it grows smoothly.
    const own = lit * done(t, late, late + 0.06);
    const glow = own > 0.05 ? '#FFE27A' : '#5A2A1A';
    return place(
      disc(0, 10, 170, '#0A0814', 18, { opacity: 0.45 }) +
        [-110, 110, -58, 58, 0]
          .map((at, k) =>
            disc(
              at,
              -100,
              k < 2 ? 74 : k < 4 ? 86 : 80,
              ['#C85A1E', '#C85A1E', '#E0702A', '#E0702A', '#F08A3A'][k]!,
              108,
            ),
          )
          .join('') +
        fill('M-16 -196Q-20 -250 20 -262L40 -246Q10 -234 18 -196Z', '#5E8A3A') +
        fill('M-104 -116L-66 -168L-34 -112ZM104 -116L66 -168L34 -112ZM-14 -86L0 -112L14 -86Z', glow) +
        fill('M-116 -72L-80 -52L-60 -72L-34 -46L0 -66L34 -46L60 -72L80 -52L116 -72Q80 10 0 10Q-80 10 -116 -72Z', glow) +
        shine(0, -70, 330, '#FFB04A', 0.75 * own),
      { x, y, scale: size, turn: [0, -4, 5][i]! + 1.5 * sway(time, 3, i / 3) * own },
    );
  };
  const ghost = (i: number) => {
    // The ghosts leave one after another: each is held back by another 0.2, and the factor 1.5
    // gives the last of them time to finish. They are fully out when out reaches about 0.67, 0.8
    // and 0.93. The clamp keeps a waiting ghost at 0, where it is not drawn, and a risen one at 1,
    // so it does not climb past its place.
    const own = Math.max(0, Math.min(1, out * 1.5 - i * 0.2));
    const [x, y] = [[-330, 60, 380][i]! + 30 * sway(time, 1, i / 3), mix(260, [-170, -230, -140][i]!, own)];
    return own <= 0
      ? ''
      : place(
          fill(
            `M-80 110Q-100 -90 0 -96Q100 -90 80 110Q${60 + 9 * sway(time, 4)} 80 40 110Q20 140 0 110Q-20 80 -40 110Q${-60 + 9 * sway(time, 4)} 140 -80 110Z`,
            '#F0F4FF',
            { opacity: 0.92 * own },
          ) +
            disc(-28, -20, 13, '#1E1A34', 19) +
            disc(28, -20, 13, '#1E1A34', 19) +
            disc(0, 26, 15, '#1E1A34', 20),
          { x, y, scale: 1.05, turn: 7 * sway(time, 1, i / 3) },
        );
  };
  // The ghosts come after the fence and before the pumpkins, so they rise from behind the faces.
  // The big pumpkin is painted last of the three and stands in front, with pale mist over its
  // foot. One window of the house is lit from the start, and the other comes on when lit passes
  // 0.5, in time with the candles.
  const scene =
    sky(['#120E2E', '#3A2060', '#8A3E6A'], -450, 260) +
    disc(280, -230, 150, '#FFE9B8') +
    shine(280, -230, 520, '#FFE0A0', 0.6) +
    times(5, i =>
      fill('M0 -6Q-30 -44 -80 -30Q-56 -6 -60 14Q-30 0 0 24Q30 0 60 14Q56 -6 80 -30Q30 -44 0 -6Z', '#120E22', {
        transform: `translate(${-500 + ((i * 260 + time * 500) % 1300)} ${-260 + (i % 3) * 70}) scale(0.7 ${(0.6 + 0.3 * Math.sin(time * 60 + i)).toFixed(2)})`,
      }),
    ) +
    place(
      rect(-170, -330, 340, 340, '#1C1634') +
        fill('M-210 -320L0 -500L210 -320Z', '#140F28') +
        rect(90, -520, 44, 120, '#1C1634') +
        rect(-30, -110, 60, 120, '#0E0A1E', 6) +
        [-120, 70]
          .map(
            (at, i) =>
              rect(at, -260, 60, 76, i || lit > 0.5 ? '#FFC24A' : '#2A2244', 4) +
              line(`M${at + 30} -260v76M${at} -222h60`, '#1C1634', 6),
          )
          .join(''),
      { x: -330, y: 250, scale: 0.98 },
    ) +
    line('M560 300Q600 60 540 -130M580 120Q660 30 740 40M574 40Q500 -40 440 -40M550 -80L600 -180', '#120E22', 34) +
    fill('M-1300 240Q0 190 1300 240V1300H-1300Z', '#2A1E40') +
    times(19, i => place(fill('M-9 0V-110L0 -130L9 -110V0Z', '#1A1430'), { x: -900 + i * 100, y: 290 })) +
    line('M-1300 230H1300', '#1A1430', 11) +
    [0, 1, 2].map(ghost).join('') +
    pumpkin(0.62, -330, 380, 0.24, 1) +
    pumpkin(0.7, 350, 392, 0.32, 2) +
    pumpkin(1.14, 0, 424, 0.14, 0) +
    times(6, i => disc(-900 + i * 340 + 60 * sway(time, 1, i / 6), 420, 300, '#B8A0E0', 36, { opacity: 0.16 }));
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.16, t), 0, mix(0, 30, t)) + edges(0.6);
}

/** Under the tree there is one that moves. */
function present(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const role = roleIn(told, { isHer: !/\b(?:boy|he|his|man)\b/.test(told), coat: '#3A8A6A' });
  // The first animal that fits wins, in the order kitten, dragon, puppy. If the story names none,
  // a glow comes out of the box. The animal's shapes are still put together then, in the puppy's
  // colours, but they are not used.
  const pet = /\bkitten|\bcat\b/.test(told)
    ? 'kitten'
    : /\bdragon\b/.test(told)
      ? 'dragon'
      : /\bpuppy|\bdog\b/.test(told)
        ? 'puppy'
        : 'light';
  // The lid is off at 0.52 and what is inside starts to rise at 0.54, so nothing pushes through a
  // closed box. The face follows the same clock: calm until 0.34, startled while the lid goes,
  // cheering once the rise is past 0.3.
  const [opens, out] = [done(t, 0.36, 0.52), done(t, 0.54, 0.7)];
  // A fast shake multiplied by a slow wave that is cut off below 0, so the box rattles in bursts
  // and is quiet between them. Playing forwards, the first burst ends at about 0.1 and the next
  // runs from about 0.21 to 0.31, just before the lid opens.
  const wobbles = t < 0.34 ? 5 * Math.sin(time * 70) * Math.max(0, Math.sin(time * 30)) : 0;
  const face: Face = t < 0.34 ? 'calm' : out > 0.3 ? 'cheer' : 'fear';
  const [fur, dim] =
    pet === 'kitten' ? ['#F0A04A', '#C8742A'] : pet === 'dragon' ? ['#5EB46A', '#3A8A4E'] : ['#C8925E', '#8A5A3A'];
  const animal =
    fill('M-56 90Q-66 10 0 0Q66 10 56 90Z', fur) +
    (pet === 'kitten'
      ? fill('M-72 -60L-66 -136L-14 -100ZM72 -60L66 -136L14 -100Z', fur)
      : pet === 'dragon'
        ? fill('M-44 -90L-70 -150L-16 -104ZM44 -90L70 -150L16 -104Z', '#F6E8C8')
        : fill('M-60 -90Q-130 -80 -112 10Q-84 16 -60 -40ZM60 -90Q130 -80 112 10Q84 16 60 -40Z', dim)) +
    disc(0, -46, 82, fur, 72) +
    disc(0, -20, 42, '#FFF4E4', 30) +
    disc(-30, -56, 13, '#2A1E26', 16) +
    disc(30, -56, 13, '#2A1E26', 16) +
    disc(-26, -62, 5, '#FFFFFF') +
    disc(34, -62, 5, '#FFFFFF') +
    disc(0, -30, 11, '#3A2430', 8) +
    line('M-14 -14Q0 -2 14 -14', '#3A2430', 5) +
    line('M-50 10Q0 34 50 10', '#D83A46', 13) +
    disc(0, 28, 10, '#FFD04A');
  // The animal is painted before the box, so the front hides its lower half while it rises from 40
  // to -150 and it seems to come from inside. The lid belongs to the same group as the box and
  // shares its rattle. It flies along a sine arc, highest when opens is about 0.71 and some 190
  // up, then sinks a little to come to rest at x 150, tilted by 70.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#7A3E4A') +
    times(13, i => rect(-1300 + i * 210, -1300, 100, 2600, '#84464F')) +
    place(
      rect(-20, -60, 40, 80, '#6A4632') +
        times(4, i =>
          fill(
            `M${-230 + i * 44} ${-i * 120 - 40}Q0 ${-i * 120 - 10} ${230 - i * 44} ${-i * 120 - 40}L0 ${-250 - i * 120}Z`,
            i % 2 ? '#2E7A54' : '#37885E',
          ),
        ) +
        times(22, i =>
          disc(
            (((i * 67) % 300) - 150) * (1 - Math.floor(i / 6) * 0.2),
            -70 - Math.floor(i / 6) * 122 - (i % 3) * 16,
            12,
            ['#FF5A5A', '#FFD24A', '#6AC8FF', '#FFFFFF'][i % 4]!,
            undefined,
            { opacity: 0.6 + 0.4 * Math.abs(sway(time, 2, i / 7)) },
          ),
        ) +
        fill('M0 -680L17 -636L62 -634L27 -606L40 -562L0 -588L-40 -562L-27 -606L-62 -634L-17 -636Z', '#FFD84A') +
        shine(0, -620, 190, '#FFF0A0', 0.7),
      { x: -430, y: 330, scale: 0.98 },
    ) +
    place(
      rect(-150, -230, 300, 280, '#5A3038', 8) +
        rect(-100, -150, 200, 200, '#1E1218', 8) +
        [-44, 0, 44].map((x, i) => place(flame(time, i * 0.3), { x, y: 46, scale: 0.5 })).join('') +
        rect(-176, -252, 352, 34, '#7A4A4A', 6) +
        times(
          3,
          i =>
            fill(`M${-100 + i * 90} -220h44v74q20 20 -6 26h-38Z`, ['#D83A46', '#3E8A6A', '#D83A46'][i]!) +
            rect(-104 + i * 90, -224, 52, 17, '#FFFFFF', 6),
        ),
      { x: 520, y: 230, scale: 1.05 },
    ) +
    shine(520, 180, 420, '#FFA84A', 0.5) +
    fill('M-1300 300H1300V1300H-1300Z', '#8A5A44') +
    disc(60, 430, 560, '#B83A4A', 74) +
    disc(60, 426, 500, '#D05A62', 58) +
    place(
      actor(role, {
        isAloft: true,
        legs: [
          [86, 76],
          [78, 96],
        ],
        arms:
          out > 0.3
            ? [
                [110, 150],
                [-110, -150],
              ]
            : [
                [60, 90],
                [50, 84],
              ],
        face,
        gaze: 0.8,
      }).drawing,
      { x: -90, y: 400, scale: 1.16 },
    ) +
    place(
      (out > 0
        ? pet === 'light'
          ? shine(0, -130, 420, '#FFF0A0', out)
          : place(animal, { y: mix(40, -150, out), scale: 1.02, turn: 5 * sway(time, 3) })
        : '') +
        (opens > 0 ? shine(0, -110, 420, '#FFE8A0', 0.8 * opens) : '') +
        rect(-110, -120, 220, 150, '#3A78C8', 6) +
        rect(50, -120, 60, 150, '#2A5A9A', 6) +
        rect(-18, -120, 36, 150, '#FFD04A') +
        place(
          rect(-122, -40, 244, 44, '#4A8AD8', 6) +
            rect(-18, -40, 36, 44, '#FFD04A') +
            line('M0 -42q-50 -60 -64 -16q10 20 64 16q50 -60 64 -16q-10 20 -64 16', '#FFD04A', 13),
          { x: 150 * opens, y: -110 - 190 * Math.sin(opens * 2.2), turn: wobbles * 0.6 + 70 * opens },
        ),
      { x: 210, y: 424, turn: wobbles },
    ) +
    many(30, 6, ({ between, next }) => {
      // The sparks are invisible at both ends of their rise, so neither the start at y 330 nor the
      // wrap at the top shows. Multiplying by opens keeps them out of the picture while the lid is
      // on.
      const own = (next() + time) % 1;
      return disc(210 + between(-200, 200), 330 - 500 * own, between(3, 7), '#FFF0A8', undefined, {
        opacity: opens * Math.sin(own * 3.14),
      });
    });
  // Zoom and shift run on t and not on time, so in a loop the camera comes back to where it began
  // without a special case.
  return seen(scene, mix(1, 1.14, t), mix(0, 60, t), mix(0, 50, t)) + edges(0.45);
}

/**
 * Words for people that the snowman, fireworks and present entries share. The parts are joined by
 * spaces like the words written after them, so a space must stay between this and what follows.
 */
const FOLK = `${ANYBODY} ${WORN} ${KIN} me children`;

/**
 * The patterns under tells name the subject and, in three of the entries, also what happens to it;
 * unless lists words that belong to another kind of picture. A scene that learns a new detail,
 * such as another pet in present, needs it both in its own patterns and in the words here. The
 * keys are kept exact by satisfies, which checks the entries without widening them.
 */
export const festive = {
  sleigh: {
    tells: [
      /\b(?:santa\w*|father christmas|st\.? nicholas)\b/,
      /\b(?:sleigh|sled|reindeer\w*|fl(?:y|ies|ying|ys)|sky|rides?|riding|rooftops?)\b/,
    ],
    unless: /\b(?:chimney|falls?|stuck|crash\w*|two|fight\w*|beach|motor\w*|car|dragon|zombies)\b/,
    shows:
      'santa claus father christmas nicholas sleigh sled reindeer rudolph fly flying sky ride over through past roof rooftop town village city moon snow snowy night star present gift laugh ho wave magic red nose eve loop merry',
    draw: sleigh,
  },
  snowman: {
    tells: [/\b(?:snowman|snow man)\b/],
    unless:
      /\b(?:fight\w*|army|dog|cat|two|car|fl(?:y|ies|ying)|monster|beach|sledge|skis?|danc\w*|robot|kiss\w*|runs?|evil|scary)\b/,
    shows: `${FOLK} snowman snow man come alive live life wake move wave smile blink wink build hat put scarf carrot nose garden winter night christmas melt sun warm cold surprise laugh magic magical eye open hop stand sad slowly`,
    draw: snowman,
  },
  fireworks: {
    tells: [/\bfire ?works?\b/],
    unless:
      /\b(?:dogs?|cats?|explod\w* in|factory|dragon|kitchen|battle|car|rocket ship|shop|fight\w*|cr(?:y|ies|ying)|astronaut|propos\w*|ring|kneel\w*)\b/,
    shows: `${FOLK} firework fireworks rocket explode explosion sky city town sea lake river beach water harbour harbor castle palace roof night new year eve midnight watch look up stand hold hand kiss together alone people crowd everybody celebrate celebration colourful colorful light over above reflection loop`,
    draw: fireworks,
  },
  pumpkins: {
    tells: [/\b(?:pumpkins?|jack-?o'?-?lanterns?|halloween)\b/],
    unless:
      /\b(?:soup|pie|carv\w*|girl|boy|man|woman|witch|vampire|skeletons?|cat|dog|costume|trick|children|kids|carriage|cinderella|throws?|explod\w*|candy|party|dance\w*)\b/,
    shows:
      'pumpkin jack-o-lantern jack lantern halloween light up lit glow grin smile laugh scary creepy spooky house haunted night moon bat ghost spirit fly come out candle flame flicker old garden porch fence fog face evil field tree loop',
    draw: pumpkins,
  },
  present: {
    tells: [
      /\b(?:presents?|gifts?|box|for (?:christmas|xmas|(?:his|her|my) birthday))\b/,
      /\b(?:christmas|tree|birthday|xmas|unwrap\w*|wrapped)\b/,
      /\b(?:open\w*|unwrap\w*|jumps? out|comes? out|finds?|gets?|inside|moves?)\b/,
    ],
    unless: /\b(?:two|steals?|thief|bomb|robot|empty|snake|ring|fight\w*|santa|grinch|car|cake|candles?)\b/,
    shows: `${FOLK} present gift box christmas xmas tree birthday morning open unwrap wrap jump come out find get inside move puppy dog kitten cat dragon baby little small surprise happy laugh fireplace under ribbon bow magic light`,
    draw: present,
  },
} satisfies Record<string, Tableau>;
