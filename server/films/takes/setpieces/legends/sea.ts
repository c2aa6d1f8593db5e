/*
 * Two pictures at sea are worked out here from the progress of a scene: a find on the sea floor
 * that is picked up, and a rescue beside a sinking ship. Steps taken from the scene run from 0 to
 * 1 and overlap or follow one another, and places, poses and faces are mixed from them. Nothing is
 * kept between calls, so a moment can be drawn by itself. Figures are posed after the points they
 * must touch are known, and the order in which the pieces are joined decides what covers what.
 */
import { held } from '../../holding';
import { disc, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { clockOf, isUpright, seenAs } from '../kit';
import { named } from '../props';
import { heaven, skyFor } from '../sky/heaven';
import { waves } from './mermaids';

/** What is found on the ground of the sea, and who is brought up from there. */

const RINGS = /phone|telephone|alarm|clock|bell/;
/** It lies in the sand; she has never seen anything like it. */
export function seafind(scene: Scene): Shown {
  const { by, what, from, beat } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const [one, thing] = [by[0]!, what!];
  const isPhone = /phone/.test(`${thing.name} ${thing.noun}`);
  // Two things must agree: the find is something that can ring, and the told sentence says that it
  // does. "The phone buzzes" shakes it; a phone that merely lies there keeps still, and so does a
  // shell that "calls".
  const rings =
    RINGS.test(`${thing.name} ${thing.noun}`) && /\b(?:r[iau]ng\w*|buzz\w*|vibrat\w*|calls?)\b/i.test(beat.told ?? '');
  // Dividing by her own height makes any figure equally large: 1.42 * 520 is about 738 units
  // upright, 1.16 * 520 about 603 otherwise.
  const size = (isUp ? 1.42 : 1.16) * (520 / one.tall);
  // Swimming in, diving and lifting follow one another without overlap. For anything but a phone
  // the last step stays 0, so the tests on it further down never bring the find to her ear.
  const [comes, dives, lifts, hears] = [
    from(0, 0.26),
    from(0.26, 0.4),
    from(0.44, 0.6),
    isPhone ? from(0.74, 0.84) : 0,
  ];
  const spot: Point = [isUp ? 150 : 190, 26];
  const x = mix(isUp ? -620 : -900, isUp ? -90 : -60, comes);
  // Whoever has a fin is told from the hip.
  const hip = one.tall * size * 0.46;
  // The dive takes her from -330 down to -60, and the lift then raises her by the hip less 30. In
  // an upright picture the hip is about 340, so she ends near -370, give or take 10 for the
  // bobbing.
  const y = mix(-330, -60, dives) - (hip - 30) * lifts + 10 * Math.sin(clock * 1.8);
  // She tips to 62 at the end of the dive and is straight again when the lift is done. The legs
  // divide by the same 62 to get a share from 0 to 1, so the two numbers must change together.
  const lean = 62 * dives * (1 - lifts);
  // This first posing is for the head alone. The find is carried to her face, and her hands are
  // then put on the find, so the face has to be known before she is posed in earnest below.
  const head = one.act({ x, y, scale: size, isAloft: true, pose: { isAloft: true } }).head;
  const tall = one.tall * size;
  const face: Point = [head[0] + tall * 0.2, head[1] + tall * 0.07];
  const ear: Point = [head[0] + tall * 0.06, head[1] + 6];
  // Either 0 or 1: it rings for 55 hundredths of a beat and rests for the remainder. At clock 0.4
  // the beat stands at 0.44 and it shakes; at 0.6 it stands at 0.66 and is quiet. Halfway to the
  // ear it stops for good.
  const shake = rings && hears < 0.5 && (clock * 1.1) % 1 < 0.55 ? 1 : 0;
  // The inner mix goes from the sand to the face, the outer one from there to the ear. With both
  // steps at 0 it lies 40 above the spot; the shaking is added last, so it works at whatever place
  // has been reached.
  const at: Point = [
    mix(mix(spot[0], face[0], lifts), ear[0], hears) + 5 * shake * Math.sin(clock * 60),
    mix(mix(spot[1] - 40, face[1], lifts), ear[1], hears) - 10 * shake * Math.abs(Math.sin(clock * 22)),
  ];
  const kick = 16 * Math.sin(clock * 4);
  const reaches = from(0.36, 0.43);
  // Until the lift begins the hands are left undefined and the arms of the pose count. Then both
  // hands follow the find, and the second lets go once a phone is on its way to the ear.
  const seen = one.act({
    x,
    y,
    scale: size,
    isAloft: true,
    turn: 48 * (1 - dives),
    hands: reaches > 0.1 && lifts > 0.02 ? [at, hears > 0.3 ? undefined : [at[0] - 46, at[1] + 26]] : undefined,
    pose: {
      isAloft: true,
      lean,
      legs: [
        [mix(-8, -70, lean / 62) + kick * 0.5, mix(-14, -88, lean / 62) + kick],
        [mix(-8, -70, lean / 62) + kick * 0.5, mix(-14, -88, lean / 62) + kick],
      ],
      arms: [
        [70 + 20 * Math.sin(clock * 3), 90],
        [-40, -70],
      ],
      face:
        hears > 0.5
          ? from(0.88, 0.93) > 0.5
            ? 'laugh'
            : 'surprise'
          : lifts > 0.5
            ? rings
              ? 'shocked'
              : 'love'
            : 'puzzled',
      gaze: 0.9,
      nod: lifts > 0.5 ? 4 : 12,
      wind: 0.5,
      wave: clock,
    },
  });
  const small = seenAs(thing, 90, isPhone ? 118 : 170);
  // Near the ear the phone is swapped for the drawing made for a hand. Other finds keep their own
  // drawing to the end, because their hearing step is 0.
  const drawn =
    lifts > 0.9 && hears > 0.3
      ? place(held(thing, { size: 1.2 }).drawing, { x: at[0], y: at[1] + 10, turn: -14 })
      : thing.draw({
          x: at[0],
          y: at[1] + 46,
          scale: small,
          isAloft: true,
          turn: mix(-18, 6, lifts) + 7 * shake * Math.sin(clock * 50),
        });
  const arcs =
    rings && hears < 0.5
      ? times(6, i => {
          // Even numbers go left and odd ones right, in pairs at radius 70, 104 and 138. The pairs
          // fade outwards as 1, 0.75 and 0.5, and vanish between two rings because the shake is a
          // factor.
          const [side, r] = [i % 2 ? 1 : -1, 70 + Math.floor(i / 2) * 34];
          return line(
            `M${at[0] + side * r * 0.8} ${at[1] - r * 0.6}Q${at[0] + side * r * 1.25} ${at[1]} ${at[0] + side * r * 0.8} ${at[1] + r * 0.6}`,
            '#FFF2A8',
            9,
            { opacity: shake * (1 - Math.floor(i / 2) * 0.25) },
          );
        })
      : '';
  const bubbles = times(16, i => {
    // The sixteenths spread the bubbles along the way up. The sine in the opacity is 0 at both
    // ends, so nobody sees a bubble jump from the top back to her head.
    const own = (clock * 0.32 + i / 16) % 1;
    return disc(
      seen.head[0] + 30 + 26 * Math.sin(i * 3 + clock),
      seen.head[1] + 20 - 700 * own,
      7 + (i % 3) * 6,
      '#E6FAFF',
      undefined,
      { opacity: 0.6 * Math.sin(Math.PI * own) },
    );
  });
  // Everybody down there wants to know who it is.
  const fish = ['clownfish', 'fish', 'fish']
    .flatMap(noun => named(noun) ?? named('fish') ?? [])
    .map((each, i) =>
      each.draw({
        x: mix(isUp ? 760 : 1100, (isUp ? 230 : 390) + i * 70, from(0.4 + i * 0.05, 0.7 + i * 0.05)),
        y: -300 - i * 130 + 14 * Math.sin(clock * 2 + i),
        scale: seenAs(each, 90, 130),
        flip: true,
        isAloft: true,
      }),
    );
  return {
    drawing:
      disc(spot[0], 44, 130, '#E8D8A8', 24, { opacity: 0.6 }) + fish.join('') + seen.drawing + drawn + arcs + bubbles,
    glow: shine(at[0], at[1], 230 + 40 * shake, rings || isPhone ? '#BFF0FF' : '#FFE9A8', 0.5 + 0.3 * shake),
    view: { x: 20, y: isUp ? -420 : -330, zoom: (isUp ? 1.32 : 1.1) * (1 + 0.14 * scene.time), isExact: true },
    isAlone: true,
  };
}

/** The ship goes down, and somebody holds him who was on it. */
export function sealift(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  // Progress times length gives a running time, so waves and flailing arms keep their pace however
  // long the scene lasts.
  const now = time * seconds;
  const { tone, hour } = skyFor(scene);
  const sea = high * 0.02;
  // One swell is shared by him, her, the foam and the waves. With a swell of their own the two
  // would slide against the water they float in.
  const heave = 26 * Math.sin(now * 1.7);
  const [one, other] = [by[0]!, to[0]!];
  const size = (isTall ? 1.9 : 1.3) * (520 / one.tall);
  const tall = one.tall * size;
  const line0 = high * (isTall ? 0.4 : 0.46);
  const [rises, holds, looks] = [from(0.24, 0.4), from(0.42, 0.54), from(0.66, 0.74)];
  // He goes under, and comes up again in her arms.
  const sinks = from(0.06, 0.3) * (1 - from(0.32, 0.5));
  // His feet are 0.56 of a height below the near water line, so about half of him is under.
  // Sinking adds up to 200, and being held brings him 60 higher and over to her.
  const him: Point = [mix(wide * 0.3, 200, holds), line0 + tall * 0.56 + 200 * sinks + heave - 60 * holds];
  const her: Point = [mix(-wide * 0.6, -120, rises), line0 + tall * mix(0.7, 0.06, rises) + heave];
  // He is scaled to her height, whatever his own is. The lower bound of 1 keeps a height of zero
  // from dividing.
  const sailor = other.act({
    x: him[0],
    y: him[1],
    scale: (size * one.tall) / Math.max(other.tall, 1),
    isAloft: true,
    flip: true,
    turn: mix(0, -13, holds),
    pose: {
      face: looks > 0.5 ? 'love' : holds > 0.4 ? 'tired' : 'scream',
      nod: holds > 0.4 ? 8 : -14,
      gaze: 0.8,
      arms:
        holds > 0.4
          ? [
              [40, 90],
              [-30, 40],
            ]
          : [
              [150 + 16 * Math.sin(now * 9), 170],
              [-150 + 16 * Math.sin(now * 8), -170],
            ],
    },
  });
  // Her hands are reckoned from where he is, so he must be placed first; they then follow him
  // through swell and sinking.
  const mermaid = one.act({
    x: her[0],
    y: her[1],
    scale: size,
    isAloft: true,
    hands:
      holds > 0.1
        ? [
            [him[0] + 46, him[1] - tall * 0.56],
            [him[0] + 10, him[1] - tall * 0.5],
          ]
        : undefined,
    pose: {
      isAloft: true,
      gaze: 0.9,
      nod: 6,
      face: looks > 0.4 ? 'tender' : 'stern',
      arms: [
        [90, 110],
        [-30, -60],
      ],
      wind: 0.8,
      wave: now,
    },
  });
  // Her arm is around him, and one sees both of their faces.
  const [behind = '', body = '', before = ''] = mermaid.layers?.() ?? [mermaid.drawing];
  // Once she holds him he goes between her body and her front layer. A figure without layers lands
  // whole in the first part and the others stay empty, so he is then drawn over her.
  const both = holds > 0.1 ? behind + body + sailor.drawing + before : sailor.drawing + mermaid.drawing;
  const ship = named('sailing ship') ?? named('ship');
  const goes = from(0, 1);
  // With neither ship to be found this is undefined and nothing is drawn. It goes down by 0.24 of
  // the ship's own height over the whole scene, while its tilt grows from 17 to 30.
  const wreck = ship?.draw({
    x: wide * (isTall ? 0.24 : 0.42),
    y: sea + 90 + ship.tall * 0.24 * goes,
    scale: (wide * (isTall ? 1.3 : 0.8)) / ship.wide,
    isAloft: true,
    flip: true,
    turn: 17 + 13 * goes + 2 * Math.sin(now * 2),
  });
  // Three colours from the far water to the near, one for each of the three waves below.
  const blue =
    hour === 'night' ? ['#2E4A7E', '#26406E', '#1E325C'] : [tone('#3E7E9E'), tone('#2E6A8E'), tone('#245A7E')];
  const planks = times(5, i =>
    place(rect(-90, -13, 180, 26, tone('#8A5A38'), 8), {
      x: -wide * 0.8 + i * wide * 0.4 + 14 * Math.sin(now + i),
      y: line0 - 60 + (i % 2) * 90 + 22 * Math.sin(now * 1.7 + i),
      turn: 12 * Math.sin(now * 1.4 + i * 2),
    }),
  );
  const foam = many(26, 6, ({ between }, i) =>
    disc(
      between(-1.1, 1.1) * wide,
      line0 + between(-10, 50) + heave * 0.6 + 10 * Math.sin(now * 3 + i),
      between(14, 40),
      '#E6F6FF',
      between(6, 13),
      { opacity: 0.6 },
    ),
  );
  // A drop rises 200 and falls back in one round, fading all the while, so it is gone when the
  // round starts anew.
  const spray = many(24, 9, ({ between }, i) => {
    const own = (now * between(0.7, 1.1) + i * 0.17) % 1;
    return disc(between(-1, 1) * wide, line0 - 200 * Math.sin(Math.PI * own), between(5, 13), '#E6F6FF', undefined, {
      opacity: 0.7 * (1 - own),
    });
  });
  // From back to front. The middle wave covers the foot of the wreck, and the nearest is laid over
  // the two people; that is what makes him go under when he is merely moved down.
  return whole(
    heaven(scene, sea, false) +
      rect(-1700, -1700, 3400, 3400, '#141C3A', 0, { opacity: 0.4 }) +
      waves(canvas, sea - 40 + heave * 0.5, now * 2, blue.slice(0, 1), 60) +
      (wreck ?? '') +
      waves(canvas, sea + high * 0.16 - heave, now * 2.4 + 1, blue.slice(1, 2), 60) +
      planks +
      both +
      waves(canvas, line0 + heave, now * 2 + 2, [blue[2]!], 60) +
      foam +
      spray,
    time,
    0.14,
    shine(him[0] - 40, line0 - tall * 0.2, 420, '#FFE9C0', 0.3 * looks),
    [10, line0 - tall * 0.2],
  );
}
