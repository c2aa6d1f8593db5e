/*
 * Draws three close moments between two people as SVG strings: a rescue from traffic, a kiss under
 * a lamp, and a touch that melts frost. Each scene gets its pair from pairIn, reads weather and
 * props from the stage's text, and cuts the time into overlapping windows that drive positions,
 * poses and light. Some scenes keep two clocks, one for the story, which a loop can freeze, and
 * one for things that go on moving. The large hand, the rime and the growing circle of spread are
 * exported helpers that the frost scene puts together. The table at the end ties each scene to its
 * patterns and words.
 */
import { circle, stroke, way } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import { SNOWY, street } from './grounds';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { pairIn } from './pair';
import { falling, flakes, splashes } from './rain';
import { bike, car } from './stunts';
import { visage } from './visage';
import { kissing } from './waltz';
import { company, headOf, type Place, reach, strides, whole } from './whole';
import { ANYBODY, WET, WORN } from './words';

/** Moments that last longer than they are: a wrist, a lamp in the rain, the warmth of a hand. */

const bus = (told: string) => {
  // Truck and lorry change only the paint; the body is the same. The headlight is on the right, so
  // it faces right until the caller flips it to drive left.
  const [paint, shade] = /\btruck|\blorry/.test(told) ? ['#3E74B0', '#2A5484'] : ['#D8463E', '#A02E34'];
  return (
    rect(-420, -330, 840, 280, paint, 26) +
    rect(-420, -110, 840, 60, shade, 10) +
    times(6, i => rect(-396 + i * 130, -296, 112, 104, '#CFE4F4', 10)) +
    [-250, 260].map(x => disc(x, -44, 50, '#16161C') + disc(x, -44, 24, '#B8C0C8')).join('') +
    rect(398, -130, 26, 34, '#FFF6C8', 8)
  );
};

/** One hand, in time. */
function pullsBack(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const isHerRescue = /\b(?:she|girl|woman) (?:\w+ )?(?:pulls?|grabs?|yanks?|drags?|saves?)/.test(told);
  // From here on the roles matter, not who is who. He is the rescuer unless the text has her doing
  // the pulling, with at most one word between, as in "she quickly grabs".
  const [saver, saved] = isHerRescue ? [she, he] : [he, she];
  // A loop holds the story at 0.8, when the rescue is over and the pair stand face to face.
  // Breath, rain and other small motions still follow the real time, so the picture isn't dead.
  const t = stage.isLoop ? 0.8 : time;
  const isBike = /\b(?:bikes?|motor\w*|bicycle|scooter|cyclist|moped)\b/.test(told);
  const isBus = /\b(?:bus|truck|lorry|tram|van)\b/.test(told);
  const isWet = WET.test(told);
  const isCampus = /\b(?:college|school|campus|university|gate)\b/.test(told);
  // Each step hands over to the next: she walks until 0.26, the grab runs from 0.2 to 0.3, the
  // pull from 0.3 to 0.42, the turn from 0.4 to 0.5. The walk must be over before the pull starts,
  // since her place is worked out from one and then the other.
  const [steps, grabs, pulls, turns] = [done(t, 0, 0.26), done(t, 0.2, 0.3), done(t, 0.3, 0.42), done(t, 0.4, 0.5)];
  // The vehicle passes the middle at 0.5, which is t = 0.24 + 0.18 = 0.42, the moment the pull is
  // complete. It isn't limited to 0 to 1; outside that range the vehicle is off the picture and
  // isn't drawn. In a loop, t = 0.8 gives 1.56, so it is long gone.
  const hit = (t - 0.24) / 0.36;
  const x = mix(1350, -1350, hit);
  // What has nearly happened takes its time to be over.
  const slow = time < 0.5 ? time : 0.5 + (time - 0.5) * 0.2;
  // The larger of the two values wins, so he never slides back between grab and pull. With an even
  // mix, the full grab brings him from -250 to about -162; he waits there until the pull passes
  // 0.6, then goes on to -104.
  const his: Place = { x: mix(-250, -104, Math.max(grabs * 0.6, pulls)), y: 336, scale: 0.74 };
  // The inner mix is the walk into the road, the outer one the pull back from wherever the walk
  // has brought her: x goes from -60 to 96 to 62. Larger y and scale mean nearer to the viewer, so
  // she steps out towards the traffic and is drawn back.
  const hers: Place = {
    x: mix(mix(-60, 96, steps), 62, pulls),
    y: mix(mix(330, 392, steps), 340, pulls),
    scale: mix(mix(0.7, 0.76, steps), 0.7, pulls),
    flip: turns > 0.4,
  };
  // One point in the scene for both hands. His hand and hers are each led to it through reach with
  // their own place, so the grip holds while both bodies move.
  const wrist: Point = [mix(mix(-60, 10, grabs), -18, turns), mix(mix(60, 20, grabs), 30, turns)];
  const walk = steps < 1 ? steps * 2.2 : 0.06;
  // Zero until they turn to each other. It is taken from his height and added to hers, so they
  // breathe against each other.
  const breath = 3 * sway(slow, 3) * turns;
  // Only a bike needs someone drawn on it. The helmet finds the head through headOf with the same
  // hips and lean as the body, so a change to the pose must be made in all three spots or the
  // helmet floats off.
  const rider = isBike
    ? place(
        whole(
          { skin: '#C88A62', hair: '#1C1A26', coat: '#2E3448', isLong: false, isMan: true },
          {
            hips: [0, 195],
            lean: 25,
            hands: [
              [410, -400],
              [404, -396],
            ],
            feet: [
              [150, -20],
              [139, -5],
            ],
            gape: 1,
            brow: -1,
          },
        ) +
          place(
            fill('M-104 10Q-118 -130 0 -134Q118 -130 108 -40L30 -46Q20 20 -30 70Q-90 60 -104 10Z', '#F0F2F6') +
              line('M-100 -30Q0 -60 104 -50', '#D8463E', 12),
            {
              x: headOf({ hips: [0, 195], lean: 25 })[0],
              y: headOf({ hips: [0, 195], lean: 25 })[1],
              scale: 0.78,
              turn: 10,
            },
          ),
        { x: -40, y: -60, scale: 0.38 },
      )
    : '';
  const spin = time * 2600;
  // Bike is tested first, then bus, then car, so a text with both a bike and a bus gets the bike.
  // A car is also what remains when neither is named.
  const vehicle = place(isBike ? bike(told, spin, rider) : isBus ? bus(told) : car(told, spin), {
    x,
    y: 462,
    scale: isBike ? 1.7 : isBus ? 1.3 : 1.5,
    flip: true,
  });
  // The vehicle is painted after the pair and so passes in front of them, close to the viewer.
  // Everything that belongs to it, such as its streaks, headlight glow and spray, is skipped while
  // it is more than 1300 from the middle. Rain or snow comes last, over all of it, and falls by
  // the slowed clock.
  const scene =
    street(told) +
    (isCampus
      ? [-360, 360]
          .map(
            px =>
              rect(px - 34, -260, 68, 500, '#8A6070') +
              rect(px - 46, -286, 92, 30, '#D8C0B8', 4) +
              disc(px, -312, 30, '#FFE8B0') +
              shine(px, -312, 220, '#FFD890', 0.7),
          )
          .join('') +
        line('M-360 -230Q0 -420 360 -230', '#1E2248', 20) +
        line('M-360 -180Q0 -370 360 -180', '#1E2248', 10) +
        times(11, i => line(`M${-330 + i * 66} ${-196 - 120 * Math.sin(((i + 0.5) / 11) * 3.14)}v40`, '#1E2248', 8))
      : shine(-300, -260, 420, '#FFD890', 0.5) +
        line('M-330 240V-300Q-330 -350 -270 -350', '#14142C', 14) +
        disc(-262, -340, 26, '#FFF4D0')) +
    rect(-1300, 352, 2600, 1200, '#1A1E42') +
    rect(-1300, 344, 2600, 14, '#8A90C0') +
    times(7, i => rect(-900 + i * 300, 436, 150, 12, '#E8E4F0', 3, { opacity: 0.5 })) +
    (isWet
      ? times(12, i =>
          disc(-800 + i * 150, 300 + (i % 3) * 56, 90, '#8A9AD8', 9, { opacity: 0.22 + 0.08 * sway(slow, 3, i / 7) }),
        )
      : '') +
    shine(0, -20, 520, '#FFD8B0', 0.15 + 0.4 * turns) +
    company([
      [
        saver,
        {
          garb: isCampus && !saver.isMan ? 'uniform' : undefined,
          feet:
            pulls > 0
              ? [
                  [40, 0],
                  [-60, 0],
                ]
              : strides(grabs * 0.9, 70),
          lean: 12 * grabs * (1 - turns) - 9 * pulls * (1 - turns),
          gape: grabs > 0 && turns < 0.6 ? 0.7 : 0,
          brow: turns > 0.8 ? -0.3 : -0.7,
          nod: 8 * turns,
          hands: [turns > 0.2 ? reach(his, [hers.x + 8, 336 - 0.74 * 620]) : undefined, reach(his, wrist)],
        },
        { ...his, y: his.y - breath },
      ],
      [
        saved,
        {
          feet:
            pulls > 0
              ? [
                  [30, 0],
                  [-40, turns < 1 ? -30 : 0],
                ]
              : strides(walk, 60),
          lean: -12 * pulls * (1 - turns),
          nod: turns > 0.4 ? -8 : 10 * (1 - pulls),
          gape: pulls * (1 - turns) + (turns > 0.5 ? 0.25 : 0),
          brow: -pulls,
          swing: 1.6 * pulls * (1 - turns),
          hands: [
            turns > 0.4 ? reach(hers, [his.x + 30, 336 - 0.74 * 680]) : undefined,
            grabs > 0.3 ? reach(hers, [wrist[0] + 6, wrist[1] + 2]) : [70, -640],
          ],
        },
        { ...hers, y: hers.y + breath },
      ],
    ]) +
    (Math.abs(x) < 1300
      ? vehicle +
        times(9, i => line(`M${x + 330} ${120 + i * 34}h${140 + ((i * 61) % 190)}`, '#FFFFFF', 6, { opacity: 0.5 })) +
        shine(x - 280, 390, 380, '#FFF2C0', 0.7) +
        (isWet
          ? many(22, 3, ({ between }) =>
              disc(x + between(-40, 330), 440 - between(0, 90), between(4, 12), '#D8E8FF', undefined, { opacity: 0.7 }),
            )
          : '')
      : '') +
    (isWet ? falling(140, 4, slow, { long: turns > 0.5 ? 34 : 60 }) : SNOWY.test(told) ? flakes(slow) : '');
  // The camera waits until 0.52, just after the turn, before it moves in on the two; a loop starts
  // already close.
  const near = stage.isLoop ? 1 : done(t, 0.52, 0.9);
  // The shake covers a hit from 0.34 to 0.66, about t 0.36 to 0.48, while the vehicle rushes by. A
  // loop never gets there and stays still.
  const shake = Math.abs(hit - 0.5) < 0.16 ? 7 * Math.sin(time * 260) : 0;
  return place(seen(scene, mix(1.02, 1.85, near), mix(0, -20, near), mix(10, -290, near)), { x: shake }) + edges(0.5);
}

/** It is the only light in the street, and they stand below it. */
function lampKiss(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // A loop holds the kiss at its end, while the real time is passed along beside it for whatever
  // should keep moving.
  const t = stage.isLoop ? 1 : time;
  // Rain beats snow when both are named. Snow, dry and wet then exclude one another: snow brings
  // flakes and a brighter pool of light, wet brings falling rain, splashes and streaks of
  // reflection, and dry brings none of these.
  const isSnowing = SNOWY.test(told) && !/\brain/.test(told);
  const isDry = !isSnowing && !WET.test(told);
  // First the street is darkened, then the lamp and its two cones of light go over it, the narrow
  // one inside the wide one so that the middle is brighter. The pair come after the light and the
  // weather after the pair, so it falls in front of them.
  const scene =
    street(told) +
    rect(-1300, -1300, 2600, 2600, '#0C1030', 0, { opacity: 0.3 }) +
    line('M-250 300V-360Q-250 -424 -170 -424H-60', '#0E1028', 17) +
    rect(-274, 268, 48, 40, '#0E1028', 6) +
    fill('M-60 -430H60L86 -384H-86Z', '#0E1028') +
    fill('M-70 -384H70L400 452H-400Z', '#FFE6A0', { opacity: 0.2 }) +
    fill('M-44 -384H44L250 440H-250Z', '#FFF0C0', { opacity: 0.18 }) +
    shine(0, -376, 300, '#FFF2C8', 0.9) +
    disc(0, -384, 66, '#FFFBE4', 17) +
    disc(0, 430, 400, '#FFE6A8', 52, { opacity: isSnowing ? 0.5 : 0.3 }) +
    (isDry || isSnowing
      ? ''
      : times(8, i => rect(-150 - 20 * sway(time, 2, i / 3), 436 + i * 12, 300, 6, '#FFE9B0', 3, { opacity: 0.3 })) +
        splashes(time, 26, 300, 446)) +
    kissing(he, she, t, time, told) +
    (isSnowing ? flakes(time) : isDry ? '' : falling(170, 4, time, { long: 62 }));
  // A loop stays halfway in, at a zoom of 1.375 with an even mix, since a moving camera would jump
  // at each restart.
  const near = stage.isLoop ? 0.5 : done(t, 0.2, 0.86);
  return seen(scene, mix(1, 1.75, near), 0, mix(0, -230, near)) + edges(0.55);
}

/**
 * The text lists stops in threes: x, y and a width, which shrinks along a finger, as in 54, 47,
 * 32. The hand below is a pile of such limbs in one tone, so their overlaps merge; the sleeve
 * comes late in order to cover the arm.
 */
const limb = (text: string, tone: string) => fill(stroke(way(text)), tone);
/** A hand that reaches to the right, its fingertips some 240 from 0, 0, and the sleeve behind it. */
export const largeHand = (skin: string, shade: string, sleeve: string) =>
  limb('-900 90 190, -520 40 160, -250 10 118, -96 0 104', skin) +
  limb('20 54 46, 104 70 40, 172 76 28', skin) +
  limb('40 28 52, 140 42 45, 222 46 31', skin) +
  limb('46 0 54, 152 2 47, 246 8 32', skin) +
  limb('40 -28 54, 136 -40 46, 222 -32 31', skin) +
  limb('-140 2 106, -60 0 140, 40 8 128, 84 10 96', skin) +
  limb('-96 -36 60, -20 -92 50, 60 -112 34', skin) +
  line('M62 -14L148 -19L214 -14M60 15L140 22L212 27M46 42L110 56L160 61', shade, 5, { opacity: 0.55 }) +
  line('M132 -52q8 8 6 18M146 -8q9 8 6 18M134 34q8 7 5 16M-20 -66q10 6 14 16', shade, 4, { opacity: 0.4 }) +
  disc(218, -36, 14, '#FFFFFF', 8, { opacity: 0.4 }) +
  disc(242, 4, 14, '#FFFFFF', 8, { opacity: 0.4 }) +
  disc(218, 42, 13, '#FFFFFF', 7, { opacity: 0.4 }) +
  limb('-1000 110 300, -560 50 250, -300 16 196', sleeve) +
  limb('-330 20 204, -290 14 200', shade);

/** What frost leaves where it is. */
export const rime = (places: readonly Point[]) =>
  places
    .map(([x, y], i) =>
      place(
        times(3, k => place(line('M0 -22V22M-7 -15L0 -8L7 -15M-7 15L0 8L7 15', '#FFFFFF', 4), { turn: k * 60 })),
        { x, y, scale: 0.45 + ((i * 37) % 50) / 90, turn: i * 23 },
      ),
    )
    .join('');

/** A drawing as far as something has spread from there: `part` of 1000. */
export const spread = (drawing: string, [x, y]: Point, part: number) =>
  part <= 0.001
    ? ''
    : place(
        group(
          { clip: circle(0, 0, 100) },
          place(drawing, { x: -x / (10 * part), y: -y / (10 * part), scale: 1 / (10 * part) }),
        ),
        { x, y, scale: 10 * part },
      );

/**
 * Water exists only while something melts: none before the thaw has begun and none once it is all
 * but done. The drops spread wider as the melted part grows.
 */
const drops = (time: number, [x, y]: Point, part: number) =>
  part <= 0.02 || part >= 0.98
    ? ''
    : many(26, 5, ({ between, next }) => {
        const own = (next() + time * 3) % 1;
        // The square makes a drop start slowly and speed up as it falls, 430 in all. It has faded
        // out by the time its phase wraps, so its return to the top doesn't show.
        return disc(x + between(-420, 420) * part, y + 40 + 430 * own * own, 7, '#DDF4FF', 11, {
          opacity: 0.9 * (1 - own),
        });
      });

/** She isn't afraid of the cold, and it gives in. */
function warmTouch(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // She is the cold one only if a frost word follows "her" or "she" within 24 characters, and no
  // "his", "he" or "him" stands up to 40 characters before one, all within a sentence. "Her hand
  // melts his icy skin" passes the first test through "icy" but fails the second through "his", so
  // he is the cold one.
  const isHers =
    /\b(?:her|she)\b[^.]{0,24}\b(?:frost\w*|frozen|ice|icy)\b/.test(told) &&
    !/\b(?:his|he|him)\b[^.]{0,40}\b(?:frost\w*|frozen|ice|icy)\b/.test(told);
  const [cold, warm] = isHers ? [she, he] : [he, she];
  const isFace = /\b(?:face|cheek|skin)\b/.test(told);
  // A loop goes out and back on a cosine: 0 at the start, 1 halfway, 0 at the end. The frost melts
  // and returns, and the ends meet.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The hand has arrived by 0.36 and the thaw starts at 0.38, so nothing melts before it is
  // touched.
  const [comes, melts] = [done(t, 0.04, 0.36), done(t, 0.38, 0.94)];
  // The background starts cold, and a warm layer over it grows with the thaw to half strength.
  const back =
    sky(['#16244E', '#34568E', '#86A8CC'], -450, 450) +
    rect(-1300, -1300, 2600, 2600, '#E8946A', 0, { opacity: 0.5 * melts }) +
    many(34, 8, ({ between }, i) =>
      disc(between(-850, 850), between(-430, 430), between(16, 54), i % 3 ? '#FFFFFF' : '#FFD9A0', undefined, {
        opacity: 0.1 + 0.05 * sway(time, 1, i / 9),
      }),
    );
  // A face, cheek or skin in the text gives a portrait and returns here; every other text goes on
  // to the two hands below.
  if (isFace) {
    // Measured in the face's own units, as spread needs it. Out in the scene the face's position
    // and scale are applied first: -90 + 92 * 1.62 = 59 across, and -10 + 66 * 1.62 = 97 down.
    const cheek: Point = [92, 66];
    // Both the frozen and the warm face get this same mood. If they differed, eyes and mouth would
    // not meet at the border of the melted circle. The lids drop to 0.1 for a while in the middle
    // of the thaw, and the smile and brow ease along with it.
    const mood = {
      gaze: [0.6, 0.1] as const,
      lids: melts > 0.55 && melts < 0.8 ? 0.1 : mix(0.72, 0.95, melts),
      smile: mix(-0.5, 0.8, melts),
      brow: mix(-0.9, -0.2, melts),
      iris: '#6AA8D8',
    };
    const hair = cold.hair;
    const face = visage({ ...cold, skin: '#E8BC9C', hair }, mood);
    // The same face in a paler skin, with rime on top. The warm one is laid over it through a
    // circle that grows from the cheek, so the frost needs no fading of its own: it is simply
    // covered.
    const frozen =
      visage({ ...cold, skin: '#D2E3F0', hair }, mood) +
      rime([
        [-70, -60],
        [-86, 40],
        [-30, -104],
        [60, -96],
        [80, 20],
        [-50, 110],
        [40, 118],
        [-100, -10],
        [20, -60],
        [96, -40],
        [0, 60],
        [70, 76],
      ]);
    const at = { x: -90, y: -10, scale: 1.62 };
    const robe =
      fill(
        'M-620 900Q-560 330 -210 290Q-90 370 30 290Q380 330 440 900Z',
        cold.coat === '#3A5A84' ? '#4A6A9A' : cold.coat,
      ) + line('M-214 296Q-90 380 34 296', '#F0F6FF', 40);
    // The hand's origin ends at 59 + 150 = 209, to the right of the cheek, because the hand is
    // flipped and its fingers reach left from there.
    const reachX = mix(760, at.x + cheek[0] * 1.62 + 150, comes);
    // The melted circle stops growing at a part of 0.42, reached when the thaw is at about 0.91.
    // Flakes thin out as the warmth spreads and are gone at the end.
    return (
      seen(
        back +
          robe +
          place(frozen + spread(face, cheek, Math.min(0.42, melts * 0.46)), at) +
          shine(at.x + cheek[0] * 1.62, at.y + cheek[1] * 1.62, 380, '#FFD08A', 0.75 * melts) +
          place(largeHand(warm.skin, '#A8604E', warm.coat), {
            x: reachX,
            y: mix(330, 190, comes),
            scale: 0.86,
            turn: 24 - 3 * sway(time, 1) * (1 - melts),
            flip: true,
          }) +
          drops(time, [-60, 160], melts) +
          flakes(time, 90, 0.8 * (1 - melts)),
        mix(0.98, 1.16, t),
        mix(0, 10, t),
        mix(0, 20, t),
      ) + edges(0.45)
    );
  }
  const touch: Point = [0, 10];
  // The clasp starts after the thaw has begun. While it closes, the cold hand's trembling dies
  // away, as it is multiplied by 1 - held.
  const held = done(t, 0.46, 0.74);
  // Chosen so that the fingertips meet the touch point: with the origin at -238 and a scale of
  // 1.02, a spot 238 along the hand lands at about x 5.
  const mine = { x: mix(-330, -238 + 8 * held, comes), y: 20, scale: 1.02, turn: -5 + 2 * sway(time, 1) * (1 - held) };
  // The warm hand comes in flipped from the right and first stops at 248, where its tips, 240 *
  // 0.98 away, are at about 13. Then it slides on to 150, over the cold fingers, turning a touch
  // into a hold.
  const near = {
    x: mix(640, mix(248, 150, held), comes),
    y: mix(60, mix(2, -20, held), comes),
    scale: 0.98,
    turn: 5,
    flip: true,
  };
  // One shape in two sets of colours, so the living hand fits exactly over the frozen one when it
  // is uncovered. Only the frozen one has rime.
  const [own, frozen] = [
    largeHand(cold.skin, '#9A5A48', cold.coat),
    largeHand('#A8D2EE', '#5A92C0', '#7CA8D4') +
      rime([
        [-60, -10],
        [20, 20],
        [-130, 20],
        [120, -36],
        [170, 10],
        [110, 50],
        [-20, -84],
        [60, -16],
        [-220, 0],
        [210, 40],
        [-300, 30],
        [40, 60],
      ]),
  ];
  const spikes = many(15, 4, ({ between }, i) => {
    const x = -300 + i * 34;
    // Icicles further to the right, near the fingertips, shrink first. The last one is gone when
    // the thaw is at 0.48, the first at 0.67. The maximum with 0 keeps them from growing downwards
    // afterwards.
    const high = between(26, 74) * Math.max(0, 1 - melts * 1.5 - i * 0.02);
    return fill(`M${x - 11} -44L${x + 4} ${-44 - high}L${x + 13} -40Z`, i % 2 ? '#E4F6FF' : '#9CD0F0');
  });
  // The spikes are painted before the frozen hand, which hides their feet. The living hand then
  // spreads from 238, 0, near the fingertips, up to a radius of 1000 in the hand's units, so the
  // warmth travels up towards the sleeve. The other hand lies on top of both.
  return (
    seen(
      back +
        shine(touch[0], touch[1], 520, '#FFD08A', 0.85 * done(t, 0.36, 0.7)) +
        place(spikes + frozen + spread(own, [238, 0], Math.min(1, melts * 1.05)), mine) +
        place(largeHand(warm.skin, '#A8604E', warm.coat), near) +
        drops(time, touch, melts) +
        flakes(time, 90, 0.8 * (1 - melts)),
      mix(1, 1.2, t),
      mix(0, 20, t),
      0,
    ) + edges(0.5)
  );
}

/**
 * In the kiss entry, "hand" matches its unless pattern except when " on" or " in" follows: "kisses
 * her hand" matches, "his hands on her waist" doesn't. The final word boundary matters here, since
 * without it "hands on" would match through its first four letters.
 */
export const sparks = {
  pullsback: {
    tells: [
      /\b(?:pulls?|yanks?|drags?|grabs?|saves?|catch\w*|tugs?)\b/,
      /\b(?:bikes?|motor\w*|bicycle|scooter|car|bus|truck|taxi|cyclist|van|traffic|tram)\b/,
      /\b(?:wrist|arm|back|hand|away|way|saves?|before|road|street)\b/,
    ],
    unless:
      /\b(?:two (?:boys|men|cops) |explo\w*|police|thief|gun|dog|cat|child|kid|baby|train tracks|out of the (?:car|bus|water)|into (?:the|a|his) (?:car|van|bus)|hair|tow|rope|robot|monster|zombie\w*|dinosaur|cliff|superhero|racing|race|out of (?:his|the) pocket)\b/,
    shows: `${ANYBODY} ${WORN} pull yank drag grab save catch tug wrist back away bike motorbike motorcycle bicycle scooter car bus truck taxi cyclist van traffic tram hit stare look at each other rain rainy college school campus gate street road pavement sidewalk crossing city slow motion heart breath close just before almost nearly wet night out way cross walk step front cross get phone text without`,
    draw: pullsBack,
  },
  lampkiss: {
    tells: [
      /\bkiss\w*\b/,
      /\b(?:street ?lights?|street ?lamps?|lamp ?posts?|lamps?|lantern|rain\w*|first kiss|snow\w*|street)\b/,
    ],
    unless:
      /\b(?:hands?(?! (?:on|in))|forehead|cheek|neck|almost|nearly|about to|vampire|frog|king|queen|prince|princess|knight|dog|cat|train|station|bench|car|boat|roof|steals?|slaps?|window|goodbye|elevator|lift|umbrella|baby|ghost|astronaut|beach|forest|kitchen|barn|dance\w*|ballroom|palace|school|courtyard|library|gun|knife|bus|bridge|mistletoe)\b/,
    shows: `${ANYBODY} ${WORN} kiss first streetlight streetlamp lamppost lamp lantern light rain rainy snow storm street city night evening under below tall short curly denim wet soak pour meet come hug hold close lip romantic lover boyfriend girlfriend puddle finally`,
    draw: lampKiss,
  },
  warmtouch: {
    tells: [
      /\b(?:frost\w*|ice|icy|frozen|snow)\b/,
      /\b(?:melt\w*|thaw\w*|warm\w*|defrost\w*)\b/,
      /\b(?:touch\w*|hands?|holds?|strok\w*|finger\w*|caress\w*)\b/,
      /\b(?:he|she|his|her|him|hands|skin|face|cheek)\b/,
    ],
    unless:
      /\b(?:crown|kiss\w*|danc\w*|cream|palace|castle|snowman|lake|window|heart|dragon|wolf|sword|throne|tree|flower|robot|dog|cat|house)\b/,
    shows: `${ANYBODY} ${WORN} two frost ice snow cold skin touch stroke caress finger palm melt thaw warm start turn water drop close-up close closeup cover freeze romantic slow spread back`,
    draw: warmTouch,
  },
} satisfies Record<string, Tableau>;
