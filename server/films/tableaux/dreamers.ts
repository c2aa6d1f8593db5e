/*
 * Draws four dreamlike pictures as SVG strings: a suited figure on the moon or Mars, someone in a
 * crescent, a whale above roofs or hills, and a train among the stars. The words in stage.told
 * select the variant, time is turned into positions, and the shapes are joined from the farthest
 * to the nearest before seen and edges complete the frame. When the stage loops, steady travel
 * gives way to swings or to whole periods that end where they began. The small builders at the top
 * are shared parts, and the dreamers table connects each drawing to its wording.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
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
import { hills } from './lands';
import { globeOf } from './leavings';
import { limber, type Outfit, type Pose } from './limber';
import { oneIn } from './pair';
import { furOf, headOf, kindIn, suited } from './rodents';
import { planet, stars } from './space';
import { SUIT } from './spacers';

/** What covers are made of: somebody on the moon, a whale above the roofs, and a train that needs no rails. */

const spark = (x: number, y: number, r: number, tone = '#FFF0B0') =>
  shine(x, y, r * 3.4, tone, 0.7) +
  fill(
    `M${x} ${y - r}Q${x + r * 0.16} ${y - r * 0.16} ${x + r} ${y}Q${x + r * 0.16} ${y + r * 0.16} ${x} ${y + r}Q${x - r * 0.16} ${y + r * 0.16} ${x - r} ${y}Q${x - r * 0.16} ${y - r * 0.16} ${x} ${y - r}Z`,
    tone,
  );

/** Somebody in a suit from behind, who sits on the edge of it all. */
const sitsThere = (kind: ReturnType<typeof kindIn>) =>
  fill('M-116 20Q-150 -170 -78 -214H78Q150 -170 116 20Z', SUIT.white) +
  fill('M40 -212Q150 -170 116 20H60Q100 -120 40 -212Z', SUIT.shade) +
  line('M-104 -150Q-160 -80 -150 16', SUIT.white, 56) +
  line('M104 -150Q160 -80 150 16', SUIT.shade, 56) +
  rect(-84, -206, 168, 190, SUIT.shade, 26) +
  rect(-84, -206, 106, 190, '#D4DAE6', 26) +
  rect(-56, -180, 112, 56, SUIT.deep, 12) +
  times(3, i => disc(-32 + i * 32, -152, 9, ['#FF5A4A', '#FFD25A', '#7CE0A0'][i]!)) +
  rect(-84, -70, 168, 17, SUIT.mark) +
  (kind === 'person'
    ? ''
    : kind === 'rabbit'
      ? [-40, 40].map(x => disc(x, -380, 26, '#F4F0EC', 84)).join('')
      : [-1, 1].map(s => fill(`M${s * 24} -340L${s * 92} -396L${s * 88} -290Z`, SUIT.white)).join('')) +
  disc(0, -280, 92, SUIT.white) +
  fill('M26 -368Q92 -350 92 -280Q90 -206 16 -190Q78 -270 26 -368Z', SUIT.shade);

/**
 * The string is built once, when the module loads, and used again in each frame. The body lies
 * around the origin with the neck pointing up, and the turn of 62 then lays it across the player.
 */
const guitar = place(
  disc(0, 34, 62, '#B8642E', 56) +
    disc(0, -34, 46, '#B8642E', 42) +
    disc(0, 4, 21, '#4A2414') +
    rect(-9, -190, 18, 170, '#5E3420') +
    rect(-17, -216, 34, 38, '#3A2014', 6) +
    line('M-4 -190V50M4 -190V50', '#F0E0C0', 2.5),
  { turn: 62 },
);

/** There is nobody who could hear it. */
function moonlife(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const kind = kindIn(told);
  const onMars = /\bmars\b|\bred planet/.test(told);
  // Several of these can be true together, and the order of the tests decides. For the hands,
  // playing comes before dancing and dancing before waving, while a jump still sets the height of
  // the hops.
  const [plays, dances, jumps, waves] = [
    /\bguitar|\bplays?\b|\bukulele/.test(told),
    /\bdanc\w*/.test(told),
    /\b(?:jump\w*|hop\w*|bounc\w*|leap\w*)\b/.test(told),
    /\bwav\w*/.test(told),
  ];
  // Sitting is what remains when no other action is named, so a description that only says "looks
  // at the earth" ends here too.
  const sits = !dances && !jumps && !waves && !plays;
  const [land, light, pit] = onMars ? ['#B8603E', '#D8845A', '#7E3A28'] : ['#A4A8B8', '#CCD0DC', '#72768A'];
  // Seen from the moon, the earth is a full globe that turns with time. From Mars it is only a
  // blue dot of radius 12.
  const world = onMars ? disc(0, 0, 12, '#8AC8F8') : globeOf('earth', time);
  // Nearer craters are larger: the factor is 0.6 + (y - 280) / 240, about 0.68 at y 300 and 1.27
  // at y 440. Their x advances in steps of 126, which spreads them over the whole width. Nothing
  // here is derived from time, since the ground must not move.
  const craters = many(14, 6, ({ between }, i) => {
    const [x, y] = [-820 + i * 126, between(300, 440)];
    const r = between(24, 60) * (0.6 + (y - 280) / 240);
    return disc(x, y, r, pit, r * 0.34) + line(`M${x - r} ${y + 2}Q${x} ${y + r * 0.6} ${x + r} ${y + 2}`, light, 5);
  });
  // The height is a parameter because the two pictures place the horizon differently, at 250 for
  // the one who sits and at 236 for the others.
  const land0 = (y: number) =>
    fill(`M-1300 ${y + 20}Q-600 ${y - 50} 0 ${y}Q640 ${y - 40} 1300 ${y + 26}V1300H-1300Z`, land);
  const backdrop =
    rect(-2600, -2600, 5200, 5200, '#05061A') + shine(-300, -300, 760, '#3A3A8A', 0.5) + starlight(160, 300, { time });
  // The seated picture is complete in itself and returns early; all that follows is about hopping,
  // playing and waving.
  if (sits) {
    // The window from -0.1 to 1.1 is wider than the clip, so the world is already rising in the
    // first frame and has not come to rest in the last. A loop lets it sink again instead.
    const up = stage.isLoop ? 0.5 + 0.5 * sway(time) : done(t, -0.1, 1.1);
    // The figure comes before the ground, which then covers its lower edge and makes it sit behind
    // the rim. In the other picture the ground comes first, because there one stands on it.
    const scene =
      backdrop +
      shine(60, -60, 620, '#5AA8F0', onMars ? 0.1 : 0.4) +
      place(world, { x: 60, y: mix(40, -70, up), scale: onMars ? 1.6 : 2.5 }) +
      place(sitsThere(kind), { x: -60, y: 250 + 3 * sway(time, 1), scale: 0.86, turn: -1.5 + 1.5 * sway(time, 1) }) +
      land0(250) +
      craters +
      times(5, i => disc(-330 - i * 70, 300 + i * 22, 22, pit, 8));
    return seen(scene, mix(1.02, 1.14, stage.isLoop ? 0 : time), 0, -10) + edges(0.5);
  }
  // A sixth of what one weighs: whoever goes up stays there for a while.
  const hops = (time * (jumps ? 3 : 4)) % 1;
  // This is the height of a hop, from 0 on the ground over 1 at the middle and back. Jumping at
  // time 0.5 gives (0.5 * 3) % 1 = 0.5, thus high 1 and y 330 - 250 = 80. The number of hops is
  // whole, so the last frame lands where the first one started.
  const high = jumps || dances ? Math.sin(Math.PI * hops) : 0;
  const lean = dances ? 13 * sway(time, 2) : plays ? 4 * sway(time, 4) : 0;
  const y = 330 - (jumps ? 250 : 60) * high;
  // Hand and glove both use this value. The guitar is painted over the suit and hides the hand, so
  // a disc at exactly the hand's position is painted over the strings again.
  const strum = 13 * sway(time, 8);
  // An animal closes its eyes while it plays; a person keeps them open.
  const face = {
    human: oneIn(told),
    gaze: [0.2, 0] as const,
    mouth: jumps || dances ? 0.8 : 0.2,
    shut: plays && kind !== 'person',
  };
  // The shadow stays on the ground and shrinks from 130 to 78 at the top of a hop, which is what
  // shows the height. Dust is drawn only below a height of 0.14, where its opacity, 0.7 * (1 -
  // high * 7), has almost reached 0, so it fades out rather than being cut off. Whoever merely
  // plays or waves keeps high at 0 and has the dust lying still around the feet.
  const scene =
    backdrop +
    place(world, { x: 430, y: -230, scale: onMars ? 1.3 : 1.2 }) +
    land0(236) +
    craters +
    disc(0, 334, 130 * (1 - 0.4 * high), pit, 15, { opacity: 0.7 }) +
    (high < 0.14
      ? many(10, 3, ({ between }) =>
          disc(between(-1, 1) * 190, 330 - between(4, 46), between(5, 12), light, undefined, {
            opacity: 0.7 * (1 - high * 7),
          }),
        )
      : '') +
    place(
      suited(
        kind,
        furOf(told, kind),
        plays
          ? [30 + strum * 0.4, -130 + strum]
          : dances
            ? [150, -240 - 90 * sway(time, 2)]
            : waves
              ? [140 + 26 * sway(time, 4), -390]
              : [150, -290 - 60 * high],
        plays ? [-140, -230] : dances ? [-150, -240 + 90 * sway(time, 2)] : [-150, -150 - 140 * high],
        face,
      ) +
        (plays
          ? place(guitar, { x: -20, y: -130, scale: 0.92 }) + disc(30 + strum * 0.4, -130 + strum, 27, '#7E889C')
          : ''),
      { x: dances ? 60 * sway(time, 1) : 0, y, scale: 0.9, turn: lean },
    ) +
    (plays || dances
      ? times(6, i => {
          // Each note has its own phase, a sixth after the one before, and rises from 60 to -270.
          // Its size follows a half wave that is 0 at both ends, which hides the jump back to the
          // start.
          const own = (time * 2 + i / 6) % 1;
          return place(disc(0, 0, 13, '#FFE07A', 10) + line('M11 -2V-50Q26 -40 28 -22', '#FFE07A', 6), {
            x: (i % 2 ? 1 : -1) * (170 + 60 * Math.sin(own * 6 + i)),
            y: 60 - 330 * own,
            scale: 0.8 * Math.sin(own * Math.PI),
            turn: 14 * Math.sin(own * 9),
          });
        })
      : '');
  // A loop keeps its zoom at 1, since a slow approach would snap back at each restart.
  return seen(scene, mix(1, 1.08, stage.isLoop ? 0 : time), 0, jumps ? -20 : 0) + edges(0.5);
}

/**
 * This is the resting pose of somebody who sits in the crescent. The drawing spreads it, replaces
 * the feet in each frame to make them kick, and replaces the hands only when there is a book to
 * hold.
 */
const CHILD: Pose = {
  lean: -4,
  hands: [
    [92, -66],
    [80, -74],
  ],
  feet: [
    [96, 96],
    [80, 104],
  ],
  toes: [20, 24],
};

/** What bites up there is bright. */
function crescent(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const kind = kindIn(told);
  const [fishes, reads, sleeps] = [
    /\bfish\w*|\bcatch\w*|\bhook\w*/.test(told),
    /\bread\w*|\bbook\b/.test(told),
    /\bsleep\w*|\basleep/.test(told),
  ];
  // A girl takes precedence if both are mentioned. The word boundary keeps "woman" from counting
  // as "man".
  const isBoy = /\b(?:boy|man|prince)\b/.test(told) && !/\bgirl\b/.test(told);
  const one = oneIn(told);
  // The feet take this with opposite signs, so one swings forward while the other goes back. The
  // paws of an animal do the same up and down.
  const kick = 16 * sway(time, 2);
  // The catch has two steps, a bite from 0.42 to 0.52 and the pull from 0.54 to 0.84. Without
  // fishing both stay 0.
  const bite = fishes ? done(t, 0.42, 0.52) : 0;
  const pulls = fishes ? done(t, 0.54, 0.84) : 0;
  // The tip of the rod trembles as the bite sets in, by up to 26, and the factor 1 - pulls calms
  // it again while the catch comes up.
  const rod = { x: 330, y: -130 + 26 * bite * Math.sin(time * 90) * (1 - pulls) };
  // The catch rises from 250 to -60, which is still 70 below the resting tip of the rod. The line
  // ends 34 above the centre of the star, so a short piece of it remains visible at the end.
  const prey = { x: 330 - 60 * pulls, y: mix(250, -60, pulls) + 8 * sway(time, 2) };
  const dress = isBoy ? '#3E6AA8' : '#E8707E';
  // Without trousers the legs take the colour of the skin, and the skirt is added over the
  // finished body afterwards. The long hair moves gently at its lower end, while the boy's short
  // hair is rigid.
  const outfit: Outfit = {
    skin: one.skin,
    shade: '#C88E68',
    top: dress,
    legs: isBoy ? '#2E3E6A' : one.skin,
    far: isBoy ? '#22305A' : '#C88E68',
    shoes: '#F4E8D0',
    mood: 1,
    hair: isBoy
      ? fill('M-40 14Q-52 -50 4 -48Q42 -46 40 -14Q16 -30 -6 -18Q-14 6 -40 14Z', one.hair)
      : fill(`M-36 90Q-66 -50 4 -50Q42 -46 40 -12Q16 -30 -4 -18Q-6 30 ${-10 + 6 * sway(time, 1)} 96Z`, one.hair),
  };
  // A person is a jointed figure in an outfit, whereas an animal is put together from rounded
  // shapes around a head of its kind. Their origins differ, which is why the places further down,
  // for the seat and for the book, depend on kind as well.
  const who =
    kind === 'person'
      ? place(
          limber(outfit, {
            ...CHILD,
            feet: [
              [96 + kick * 0.4, 92 - kick * 0.3],
              [82 - kick * 0.4, 100 + kick * 0.3],
            ],
            hands: reads
              ? [
                  [74, -70],
                  [80, -80],
                ]
              : CHILD.hands,
          }) + (isBoy ? '' : fill('M-34 -16Q10 -40 40 -10L84 30L40 62Q-20 50 -34 -16Z', dress)),
          { x: -40, y: -10, scale: 1.12 },
        )
      : place(
          fill('M-84 40Q-100 -90 0 -110Q100 -90 84 40Z', furOf(told, kind)[0]) +
            disc(10, -20, 46, furOf(told, kind)[1], 52) +
            [-30, 44].map((x, i) => disc(x, 44 + (i ? kick : -kick) * 0.4, 27, furOf(told, kind)[1], 19)).join('') +
            place(headOf(kind, furOf(told, kind), { gaze: [0.8, fishes ? 0.6 : -0.2], shut: sleeps }), {
              x: 4,
              y: -84,
              scale: 0.66,
            }) +
            line('M60 -50L100 -66', furOf(told, kind)[0], 30),
          { x: -30, y: -6 },
        );
  // Two sickles lie over each other: the paler one leaves a bright inner edge, and the darker one
  // gives the body its depth. The spots are flattened to 0.8 of their width to follow the curve.
  const moon =
    shine(-60, 0, 640, '#FFE9A8', 0.55) +
    fill('M60 -360A370 370 0 1 0 330 190A320 320 0 0 1 -90 30Q-120 -210 60 -360Z', '#FFE7A0') +
    fill('M60 -360A370 370 0 1 0 330 190Q120 330 -120 220Q-330 90 -270 -110Q-190 -290 60 -360Z', '#F4CE74') +
    [
      [-230, 40, 30],
      [-150, 190, 22],
      [40, 262, 26],
      [-210, -130, 17],
    ]
      .map(([x, y, r]) => disc(x!, y!, r!, '#E0B456', r! * 0.8))
      .join('');
  // Moon, sitter, rod, line, catch and book share one group, so they rock and tilt as one piece;
  // anything moved out of it would slide off the moon. The loose stars and the clouds stay outside
  // and have their own motion. The remainder by 260 scatters the heights of the stars: for the
  // first three it gives 0, 173 and 86.
  const scene =
    sky(['#0E1240', '#2E2E7A', '#6A4E9E', '#C88AB0'], -450, 450) +
    starlight(170, 460, { time }) +
    times(5, i => spark(-620 + i * 310, -330 + ((i * 173) % 260), 15 + 6 * sway(time, 2, i / 5))) +
    place(
      moon +
        place(who, { x: 62, y: kind === 'person' ? 76 : 50 }) +
        (fishes
          ? line(`M114 -14Q230 -150 ${rod.x} ${rod.y}`, '#8A5A36', 11) +
            line(`M${rod.x} ${rod.y}L${prey.x} ${prey.y - 34}`, '#FFFFFF', 3.5) +
            spark(prey.x, prey.y, 46 + 6 * bite, '#FFF2B0')
          : '') +
        (reads
          ? place(
              fill('M0 0L-60 -18V40L0 56L60 40V-18Z', '#F8F0DC') +
                line('M0 0V56', '#B8A888', 5) +
                fill('M-66 -14V46L0 64L66 46V-14L60 -18V40L0 56L-60 40V-18Z', '#B84A4A'),
              { x: 118, y: kind === 'person' ? -10 : -40 },
            )
          : ''),
      { x: -20, y: 10 + 10 * sway(time, 1), turn: 3 * sway(time, 1), scale: 1 },
    ) +
    // Others that are still down there.
    (fishes
      ? times(7, i =>
          spark(
            120 + i * 90 + 24 * sway(time, 1, i / 7),
            340 + (i % 3) * 46,
            22 + (i % 2) * 8,
            i % 2 ? '#AEE4FF' : '#FFF0B0',
          ),
        )
      : '') +
    times(7, i =>
      place(disc(0, 0, 170, '#E8C4DC', 60) + disc(120, 16, 120, '#E8C4DC', 46) + disc(-110, 20, 130, '#E8C4DC', 44), {
        x: -820 + i * 270 + 20 * sway(time, 1, i / 7),
        y: 440 + (i % 2) * 34,
      }),
    );
  return seen(scene, fits(stage, 430) * mix(1, 1.08, stage.isLoop ? 0 : time), 0, 0) + edges(0.42);
}

/** Nobody has told it where the sea is. */
function skywhale(time: number, stage: Stage) {
  const { told } = stage;
  // Day is tested before sunset wherever colours are chosen, so a text with both is drawn by day.
  // With neither of them it is night.
  const isDay = /\b(?:day|morning|noon|sunny|dawn)\b/.test(told);
  const isSunset = /\b(?:sunset|evening|dusk)\b/.test(told);
  // Despite its name this decides between rolling hills and a town. Hills need a word of landscape
  // and no word of a settlement: "above the clouds" gives hills, "above the clouds over a city"
  // gives houses, and so does a text with neither.
  const overSea =
    /\b(?:clouds|mountains?|forest|field|desert)\b/.test(told) && !/\bcity|\btown|\broof|\bvillage/.test(told);
  const tones = isDay
    ? ['#5AA8DC', '#A8DCF0', '#F8F0DC']
    : isSunset
      ? ['#4A3A8A', '#D86A7E', '#FFC48A']
      : ['#0A1038', '#2A2E78', '#7A5AA4'];
  // A white or ghostly whale keeps its pale colours at any hour. Otherwise only the day has a
  // palette of its own, and sunset shares the one of the night.
  const [hide, belly, deep] = /\bwhite\b|\bghost/.test(told)
    ? ['#DCE6F4', '#FFFFFF', '#A8B8D0']
    : isDay
      ? ['#4A7EA8', '#DCEAF2', '#2E5A80']
      : ['#3A4A9A', '#B8C8F4', '#242E6A'];
  const glow = !isDay;
  // The head is on the left, so travelling from 250 to -210 means swimming forwards. A loop only
  // drifts by 40 around the middle, because the way back would have to be swum tail first.
  const x = stage.isLoop ? 40 * sway(time) : mix(250, -210, time);
  // One beat moves tail and flipper together, the flipper a little less.
  const beat = 17 * sway(time, 2);
  const flipper = place(fill('M0 0Q-60 90 -170 150Q-120 30 -50 -16Z', deep), { x: -40, y: 70, turn: beat * 0.9 });
  // The tail comes first, so that the body covers the joint around which it turns. Belly, grooves,
  // eye and flipper follow on top of the body, and all coordinates are relative to the middle of
  // the whale.
  const whale =
    place(fill('M0 0Q120 -50 190 -150Q210 -60 150 10Q220 60 230 150Q140 110 0 40Z', hide), {
      x: 420,
      y: -46,
      turn: beat,
    }) +
    fill(
      'M-470 10Q-480 -130 -300 -186Q-90 -240 130 -170Q330 -100 450 -50Q450 0 420 10Q230 60 40 130Q-180 190 -360 130Q-460 90 -470 10Z',
      hide,
    ) +
    fill('M-468 30Q-300 74 -120 70Q60 60 210 60Q120 104 40 130Q-180 190 -360 130Q-454 96 -468 30Z', belly) +
    times(8, i =>
      line(`M${-430 + i * 26} ${56 + i * 4}Q${-230 + i * 34} ${104 + i * 3} ${-40 + i * 30} ${92 - i * 2}`, deep, 5, {
        opacity: 0.4,
      }),
    ) +
    fill('M60 -190Q120 -250 180 -240Q170 -190 190 -150Z', deep) +
    disc(-330, 6, 15, '#0A1020') +
    disc(-335, 1, 5, '#FFFFFF') +
    line('M-468 34Q-400 66 -318 52', deep, 7) +
    flipper +
    (glow
      ? many(46, 6, ({ between }, i) => {
          // The lights begin lower the farther they are from the middle: at 380 to either side the
          // upper limit sinks by 45.6. This follows the back, which slopes down at both ends, and
          // keeps them from floating beside the whale.
          const px = between(-380, 380);
          return disc(
            px,
            -150 + Math.abs(px) * 0.12 + between(0, 130),
            between(3, 8),
            i % 3 ? '#FFFFFF' : '#9AF0FF',
            undefined,
            { opacity: 0.5 + 0.45 * sway(time, 2, i / 9) },
          );
        })
      : '');
  // One row of houses stands on the line yy. The scene calls it twice with another size and seed,
  // so that the front row is not a copy of the one behind.
  const city = (yy: number, tone: string, size: number, seed: number) =>
    times(17, i => {
      // The heights look random but are computed, so the skyline is the same in each frame. With
      // seed 3 the first house gets 291 % 130 = 31, thus 121, and the second 388 % 130 = 128, thus
      // 218, both before scaling by size.
      const high = (90 + (((i + seed) * 97) % 130)) * size;
      const px = -960 + i * 120;
      return (
        rect(px, yy - high, 112, high + 300, tone) +
        ((i + seed) % 3
          ? fill(`M${px - 8} ${yy - high}L${px + 56} ${yy - high - 60 * size}L${px + 120} ${yy - high}Z`, tone)
          : '') +
        times(6, j =>
          (i * 5 + j * 3 + seed) % 3
            ? ''
            : rect(
                px + 16 + (j % 3) * 30,
                yy - high + 24 + Math.floor(j / 3) * 46,
                16,
                24,
                isDay ? '#E8F4FA' : '#FFD27A',
                3,
              ),
        )
      );
    });
  // The opacity belongs to each of the three discs and not to the cloud as a whole, so the cloud
  // is denser where they overlap.
  const cloud = (cx: number, cy: number, size: number, opacity: number) =>
    place(
      disc(0, 0, 120, '#FFFFFF', 42, { opacity }) +
        disc(90, 12, 90, '#FFFFFF', 32, { opacity }) +
        disc(-90, 14, 90, '#FFFFFF', 32, { opacity }),
      { x: cx, y: cy, scale: size },
    );
  // The whale swims between two layers: distant clouds and the paler row lie behind it, nearer
  // clouds and the darker row in front. The clouds of the two layers drift in opposite directions,
  // which adds depth. The small figure on the roof exists only where there are houses to stand on.
  const scene =
    sky(tones, -450, 330) +
    (isDay
      ? shine(460, -280, 420, '#FFF8D8', 0.8)
      : starlight(isSunset ? 50 : 150, 160, { time }) +
        shine(380, -240, 460, '#FFF4D8', 0.6) +
        disc(380, -240, 104, '#FFF4DC')) +
    times(4, i =>
      cloud(-760 + i * 480 - 50 * (stage.isLoop ? sway(time) : time), -150 + (i % 2) * 210, 1.1, isDay ? 0.7 : 0.22),
    ) +
    (overSea
      ? hills(250, isDay ? '#6A94A4' : '#2A2E6A', 4)
      : city(280, isDay ? '#9AB4C8' : isSunset ? '#7A4A7E' : '#2A2E66', 1, 3)) +
    place(whale, { x, y: -70 + 26 * sway(time, 1), scale: 0.94, flip: false, turn: -3 + 3 * sway(time, 1, 0.25) }) +
    times(3, i =>
      cloud(
        -560 + i * 560 + 70 * (stage.isLoop ? sway(time, 1, 0.3) : time),
        120 + (i % 2) * 40,
        1.3,
        isDay ? 0.8 : 0.25,
      ),
    ) +
    (overSea
      ? hills(370, isDay ? '#3E6A7A' : '#181C4A', 1)
      : city(430, isDay ? '#5E7E98' : isSunset ? '#4A2C5E' : '#161A44', 1.25, 8)) +
    // Whoever is still awake is on a roof.
    (overSea
      ? ''
      : place(
          line('M-8 -40L-12 0M8 -40L12 0', '#14102A', 11) +
            fill('M-17 -86Q0 -96 17 -86L14 -36H-14Z', '#E8604A') +
            disc(0, -102, 15, '#C88E68', 17) +
            line('M14 -80L40 -116', '#E8604A', 9),
          { x: -120, y: 264, scale: 0.9 },
        ));
  return seen(scene, fits(stage, 620) * 1.04, 0, 0) + edges(0.42);
}

/** It stops at every star that is on the timetable. */
function startrain(time: number, stage: Stage) {
  const { told } = stage;
  // Steam is the rule, and only a word such as modern or metro brings the smooth engine. The
  // colours of the carriage roofs and trims follow this choice too.
  const isSteam = !/\b(?:modern|bullet|futuristic|metro|subway|fast)\b/.test(told);
  const [tone, deep, trim] = isSteam ? ['#B8404A', '#6E1F2E', '#F0C050'] : ['#DCE4F0', '#8A9AB4', '#4AB0E8'];
  // This is the one measure for the turning of all wheels. Carriages multiply it by 90 degrees and
  // the steam engine by 70, so its larger wheels turn more slowly.
  const roll = time * 12;
  // The index selects the colour, the phase of the rocking and the empty seats. In carriage 1 the
  // third window has (1 + 2) % 3 = 0 and stays empty. The bar on the right reaches from 150 to
  // 190, which is just where the roof of the next carriage begins at a spacing of 350; a change of
  // that spacing needs a new bar.
  const car = (x: number, i: number) =>
    place(
      rect(-150, -176, 300, 150, i % 2 ? '#2E6A7E' : '#3A5A9A', 16) +
        rect(-160, -190, 320, 22, deep, 9) +
        rect(-150, -58, 300, 12, trim) +
        times(
          4,
          j =>
            rect(-130 + j * 68, -150, 52, 62, '#FFE29A', 8) +
            shine(-104 + j * 68, -120, 90, '#FFD070', 0.35) +
            ((i + j) % 3
              ? disc(-104 + j * 68, -112, 13, '#3A2430', 15) +
                fill(`M${-126 + j * 68} -88q0 -16 22 -16q22 0 22 16Z`, '#3A2430')
              : ''),
        ) +
        [-90, 90]
          .map(
            wx =>
              disc(wx, -20, 26, '#14182A') +
              disc(wx, -20, 15, trim) +
              place(line('M-14 0H14', '#14182A', 5), { x: wx, y: -20, turn: roll * 90 }),
          )
          .join('') +
        line('M150 -44H190', '#14182A', 11),
      { x, y: 7 * sway(time, 2, i / 4) },
    );
  // The rod between the wheels rises and falls with them: 70 degrees are about 1.22 in radians,
  // the unit that Math.sin expects. If the turn of the wheels is changed, this factor must change
  // too, or the rod falls out of step.
  const engine = isSteam
    ? rect(-150, -236, 130, 210, tone, 12) +
      rect(-166, -252, 162, 24, deep, 9) +
      rect(-128, -212, 86, 76, '#FFE29A', 9) +
      rect(-30, -176, 250, 140, tone, 60) +
      rect(-30, -176, 250, 36, '#E07078', 26) +
      [30, 110, 180].map(x => rect(x, -176, 11, 140, trim)).join('') +
      fill('M130 -176L120 -262H180L170 -176Z', deep) +
      rect(110, -276, 80, 20, trim, 7) +
      disc(40, -184, 27, trim, 22) +
      fill('M210 -60L290 -14H200Z', trim) +
      disc(222, -110, 26, '#FFF8D8') +
      shine(240, -110, 300, '#FFF0B0', 0.8) +
      fill('M240 -120L760 -230V40L240 -96Z', '#FFF4C0', { opacity: 0.16 }) +
      [-96, 10, 96, 176]
        .map(
          (x, i) =>
            disc(x, -18, i ? 34 : 42, '#14182A') +
            disc(x, -18, i ? 23 : 30, trim) +
            place(line('M-26 0H26M0 -26V26', '#14182A', 6), { x, y: -18, turn: roll * 70 }),
        )
        .join('') +
      line(`M10 ${-18 + 15 * Math.sin(roll * 1.22)}H176`, '#C8D0E0', 10)
    : fill('M-170 -180H90Q250 -160 300 -50Q300 -26 270 -26H-170Z', tone) +
      fill('M110 -160Q220 -140 262 -76H120Z', '#2A4A6E') +
      rect(-170, -70, 460, 13, trim) +
      times(4, i => rect(-150 + i * 62, -150, 46, 52, '#FFE29A', 10)) +
      disc(276, -50, 13, '#FFF8D8') +
      shine(290, -50, 260, '#CFF0FF', 0.8);
  const trail = (gone: number) =>
    times(30, i => {
      // Thirty sparks at a distance of 70 fill exactly the 2100 at which they wrap, so there is no
      // gap when one leaves on the left and returns at 900. A loop moves them by 2100 in all and
      // ends on the picture it began with.
      const x = 900 - ((i * 70 + gone) % 2100);
      return spark(x, 118 + 26 * Math.sin(x / 260) + 12, 9 + (i % 3) * 4, i % 2 ? '#FFE9A0' : '#AEE4FF');
    });
  // The whole description is handed to planet if it names a known body; if not, the word saturn
  // takes its place.
  const world = /\b(?:saturn|jupiter|mars|moon|earth)\b/.test(told) ? told : 'saturn';
  // Two layers of stars give the speed: the first lies behind the train and moves slowly, the
  // second is added after it and rushes past in front. Smoke comes before carriages and engine
  // within their group, so it trails behind them and still tilts with the train.
  const scene =
    sky(['#070A2A', '#221E62', '#5A3A8E'], -450, 450) +
    shine(-420, -160, 640, '#8A4AB0', 0.45) +
    shine(430, 240, 620, '#2E7AB0', 0.45) +
    stars(stage.isLoop ? 2200 * time : 700 * time, 3, 200, 1.7) +
    place(planet(world, 0.5 + 0.5 * sway(time)), { x: stage.isLoop ? 330 : mix(470, 260, time), y: -190, scale: 0.4 }) +
    line('M-1200 150Q-600 90 0 132T1200 120', '#FFE9A0', 5, { opacity: 0.5 }) +
    trail(stage.isLoop ? 2100 * time : 1400 * time) +
    place(
      (isSteam
        ? times(11, i => {
            // The eleven puffs are spread evenly over one cycle, and time runs through four of
            // them. A puff grows from 22 to 96 while its opacity falls to 0, so it has vanished by
            // the time it starts again at the chimney.
            const own = (time * 4 + i / 11) % 1;
            return disc(
              150 - 760 * own,
              -300 - 90 * Math.sin(own * 2.4),
              22 + 74 * own,
              i % 2 ? '#C8B8F0' : '#F0E8FF',
              undefined,
              { opacity: 0.55 * (1 - own) },
            );
          })
        : '') +
        car(-1040, 3) +
        car(-690, 2) +
        car(-340, 1) +
        engine,
      {
        x: 230 + (stage.isLoop ? 14 * sway(time) : mix(-90, 90, time)),
        y: 130 + 10 * sway(time, 1),
        turn: -4 + 1.5 * sway(time, 1),
        scale: 0.92,
      },
    ) +
    stars(stage.isLoop ? 4400 * time : 2600 * time, 9, 26, 3);
  return seen(scene, fits(stage, 560) * 1.04, stage.wide < 600 ? 60 : 0, 0) + edges(0.45);
}

/**
 * Only the two moon pictures use this list, as the whale and the train have no animal to choose.
 */
const BEASTS = 'hamster mouse rat cat kitten dog puppy rabbit bunny';

/**
 * The two pictures with a moon are close in wording, and unless draws the line between them:
 * moonlife lists the crescent there, while crescent lists the astronaut, the space suit and Mars.
 * Anyone who widens one of these patterns should look at the other. As with the words for guitar,
 * book or locomotive, a detail that a drawing tests for belongs in shows too.
 */
export const dreamers = {
  moonlife: {
    tells: [
      /\b(?:astronaut|cosmonaut|spaceman|space ?suit|cat|dog|rabbit|hamster|bunny)\b/,
      /\b(?:moon|mars)\b/,
      /\b(?:sit\w*|look\w*|watch\w*|danc\w*|jump\w*|hop\w*|bounc\w*|guitar|wav\w*|alone|lonely|stand\w*|rests?)\b/,
    ],
    unless:
      /\b(?:flag|land(?:s|ing)|plants?|footprints?|tracks|finds?|discover\w*|horse|helmet|alien\w*|rover|door|full moon|moonlight|under the moon|howl\w*|two|couple|girl|boy|roof|window|crescent|robot|drives?|rocket|at the moon|cheese|walks away|forest|clan)\b/,
    shows: `${BEASTS} astronaut cosmonaut spaceman man woman space suit spacesuit moon mars sit look watch earth star rest dance jump hop bounce leap play guitar ukulele music song sing wave alone lonely planet edge crater rock gravity rise earthrise home miss think blue back behind far away`,
    draw: moonlife,
  },
  crescent: {
    tells: [
      /\bmoon\b/,
      /\b(?:girl|boy|child|kid|cat|kitten|bear|rabbit|bunny|mouse|prince|princess|hamster|dog|woman|man)\b/,
      /\b(?:sit\w*|fish\w*|read\w*|sleep\w*|swing\w*)\b/,
      /\b(?:on (?:the|a) (?:\w+ )?(?:crescent|moon|half moon)|crescent)\b/,
    ],
    unless:
      /\b(?:astronaut|space ?suit|flag|rocket|land(?:s|ing)|mars|roof|window|bench|robot|alien|two|helmet|cheese|full moon|earth)\b/,
    shows: `${BEASTS} girl boy child kid little prince princess woman man sit fish catch hook star rod line read book sleep dream swing leg moon crescent half night sky cloud cosy cozy magic on from`,
    draw: crescent,
  },
  skywhale: {
    tells: [
      /\bwhales?\b/,
      /\b(?:sky|clouds|air|fly|flies|flying|floats? (?:over|above)|above (?:the|a) (?:city|town|roofs|village|clouds))\b/,
    ],
    unless:
      /\b(?:ship|boat|submarine|sea|ocean|underwater|jumps? out|breach\w*|harpoon|man|woman|astronaut|dragon|rider|rides)\b/,
    shows:
      'whale giant huge blue white ghost swim fly float drift glide sky cloud air over above between city town village roof house building street night sunset evening star moon dream magic surreal glow through slow girl boy child people watch look up mountain forest',
    draw: skywhale,
  },
  startrain: {
    tells: [
      /\btrain\b/,
      /\b(?:space|stars|galaxy|galaxies|milky way|universe|cosmos|planets?|cosmic|saturn|sky|clouds)\b/,
      /\b(?:travel\w*|fl(?:y|ies|ying)|driv\w*|goes|rid\w*|through|pass\w*|cross\w*|runs?|steam\w*|glid\w*)\b/,
    ],
    unless:
      /\b(?:inside|window|man|woman|girl|boy|station|platform|jump\w*|fight\w*|roof|passengers? (?:look|sleep)|bench|crash\w*|bridge|snow\w*|mountains?|looks)\b/,
    shows:
      'train space star galaxy milky way universe cosmos cosmic planet saturn jupiter mars moon earth sky cloud travel fly drive go ride through pass cross run steam old locomotive express glide night light window magic dream track rail ring past between modern bullet',
    draw: startrain,
  },
} satisfies Record<string, Tableau>;
