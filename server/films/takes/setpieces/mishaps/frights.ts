/*
 * Draws three scenes about reactions: a scare that ends in flight, news that is read and then
 * felt, and an animal or person who won't be pulled along. Each takes a few spans of the scene's
 * time as its phases and derives poses, hands and props from them, so a picture depends on the
 * scene alone. Hands are given in scene coordinates, not relative to the body, so whatever moves a
 * figure has to be added to its hands as well.
 */
import { held } from '../../holding';
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, confetti, extra, going, isUpright, onlookers, seenAs, shown } from '../kit';

/** Who gets a fright, hears news, or won't come along. */

/** Nobody expects it; then somebody is in the air, and away. */
export function scaring(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  // There must be one in `by` and one in `to`; neither has a fallback here.
  const [one, other] = [by[0]!, to[0]!];
  // The gaps between these spans are the pauses: a short one before the shout, and a longer one,
  // from 0.42 to 0.6, in which the victim hangs in the air.
  const [creeps, boo, flees] = [from(0.06, 0.34), from(0.36, 0.42), from(0.6, 0.86)];
  const size = one.isPerson ? 1.12 : seenAs(one, 420, 660);
  const small = other.isPerson ? 1 : seenAs(other, 240, 420);
  const x = mix(isUpright(scene) ? -420 : -640, -120, creeps);
  // The leap is about 170 high with a tremble of 18, and it fades as the flight begins, taking the
  // burst down with it.
  const jump = boo * (1 - flees) * (170 + 18 * Math.sin(clock * 20));
  // Nine tenths of the scaled height, for the raised hands. Someone 500 tall at 1.12 gives -504,
  // so the hands go up to -564 and -574.
  const head = -one.tall * size * 0.9;
  const scarer = one.draw({
    x,
    y: 10 - 26 * boo,
    scale: size * (1 + 0.12 * boo),
    turn: one.isPerson ? 0 : 5 * Math.sin(clock * 14) * boo,
    hands: one.isPerson
      ? boo > 0.1
        ? [
            [x + 170, head - 60],
            [x - 60, head - 70],
          ]
        : [
            [x + 90, -330],
            [x + 60, -320],
          ]
      : undefined,
    pose: { lean: boo > 0.1 ? 12 : 8, face: flees > 0.2 ? 'laugh' : boo > 0.1 ? 'scream' : 'sly', gaze: 0.9 },
  });
  // Running takes over as soon as `flees` leaves 0, and its end at 620 or 900 is well outside the
  // right edge of the view.
  const victim =
    flees > 0.02
      ? going(other, { x: mix(190, isUpright(scene) ? 620 : 900, flees), y: 40, scale: small }, clock * 900, true, {
          face: 'scream',
          arms: [
            [110, 170],
            [-110, -170],
          ],
        }).drawing
      : other.draw({
          x: 190,
          y: 40 - jump,
          scale: small,
          isAloft: boo > 0.1,
          pose:
            boo > 0.1
              ? {
                  ...answering('startle', clock, boo),
                  legs: [
                    [-40, -80],
                    [50, 90],
                  ],
                  face: 'scream',
                }
              : { face: 'calm', gaze: 0.6, nod: 5 },
        });
  // Nine strokes 0.7 radians apart come to 6.3, almost exactly a full turn, so the ring closes
  // without a gap.
  const burst =
    boo > 0.1
      ? times(9, i =>
          line(
            `M${190 + 190 * Math.cos(i * 0.7)} ${-300 - jump + 250 * Math.sin(i * 0.7)}l${60 * Math.cos(i * 0.7)} ${60 * Math.sin(i * 0.7)}`,
            '#FFE27A',
            12,
            { opacity: 1 - flees },
          ),
        )
      : '';
  return shown(scene, victim + scarer + burst, {
    left: isUpright(scene) ? -340 : -460,
    right: isUpright(scene) ? 360 : 480,
    top: -760,
    low: 70,
  });
}

/**
 * One such word is enough to make the news bad, whatever else the text says.
 */
const BAD =
  /\b(?:bad|sad|terrible|awful|worst|died|dead|death|dies|killed|los[et]|lost|fired|fail\w*|cr(?:y|ies|ying)|tears|sick|cancelled|rejected|breaks? down|collapses?)\b/i;
/** A letter, or a phone; and then one sees in all of them what it says. */
export function hearing(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isBad = BAD.test(told);
  const isCalled = /\b(?:phone|call\w*|text|message|hears?)\b/i.test(told);
  const thing = what?.thing ?? { name: isCalled ? ('phone' as const) : ('letter' as const) };
  const knows = from(0.36, 0.46);
  // Good news makes them hop and bad news keeps them on the ground. Taking the absolute value of
  // the sine makes every half wave a hop, so they don't sink below the floor.
  const jump = isBad ? 0 : 120 * Math.abs(Math.sin(clock * 4.4)) * knows;
  const tall = one.tall;
  const down = isBad ? from(0.5, 0.66) : 0;
  // Past 0.3 of `knows` the two kinds of news part. Good news keeps the letter or phone in a
  // raised hand, and `jump` is added to both hands so that they rise with the body. Bad news lets
  // go of it, brings the hands to the face at 0.84 of the height and lowers them to 0.62 as the
  // legs fold.
  const body = one.draw({
    y: 40 - jump,
    isAloft: jump > 4,
    hands:
      knows < 0.3
        ? isCalled
          ? [[56, -tall * 0.86], undefined]
          : [
              [96, -tall * 0.7],
              [70, -tall * 0.69],
            ]
        : isBad
          ? [
              [40, -tall * mix(0.84, 0.62, down)],
              [16, -tall * mix(0.84, 0.62, down)],
            ]
          : [
              [130, -tall * 1.14 - jump],
              [-120, -tall * 1.12 - jump],
            ],
    holds: knows < 0.3 || !isBad ? [held(thing, { size: 1.3 }), undefined] : undefined,
    pose: {
      face: knows < 0.3 ? 'calm' : isBad ? 'crying' : 'cheer',
      wept: isBad ? knows * 3 : 0,
      nod: knows < 0.3 ? 10 : isBad ? 18 : -8,
      lean: isBad ? 14 * knows : 0,
      legs:
        down > 0.05
          ? [
              [84 * down, 2],
              [6, -84 * down],
            ]
          : jump > 30
            ? [
                [-30, -80],
                [40, 10],
              ]
            : undefined,
    },
  });
  // The first guest stands on the right and is flipped, the second on the left and is not, so the
  // two are mirrored around the one with the news.
  const guests = to.slice(0, 2).map((each, i) =>
    each.draw({
      x: i ? -240 : 230,
      y: 20,
      flip: !i,
      scale: each.isPerson ? 1 : seenAs(each, 240, 400),
      pose: answering(isBad ? 'look' : 'cheer', clock, knows, i),
    }),
  );
  return shown(
    scene,
    (isBad || scene.isIndoors
      ? ''
      : onlookers(scene, { xs: isUpright(scene) ? [-300, 300] : [-430, 430], y: -70, how: 'clap', part: knows })) +
      guests.join('') +
      body +
      (isBad ? '' : confetti(clock, knows)),
    { left: isUpright(scene) ? -340 : -430, right: isUpright(scene) ? 340 : 430, top: -690, low: isBad ? 40 : 60 },
  );
}

/** They pull, and it doesn't come; and in the end they sit on the ground, and it doesn't. */
export function balking(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const beast: Player = by[0]!;
  const owner = to.find(one => one.isPerson) ?? extra('a man in a blue jacket');
  const size = beast.isPerson ? 1 : seenAs(beast, 300, 520);
  const [pulls, slips] = [from(0.1, 0.3), from(0.62, 0.72)];
  // The swaying grows with the pulling and dies out as the owner slips. The beast moves by 8 and
  // the owner by 12 on the same wave, so they rock in step.
  const tug = Math.sin(clock * 7) * pulls * (1 - slips);
  const x = isUpright(scene) ? -150 : -190;
  const put = {
    x: x + 8 * tug,
    y: 36,
    scale: size,
    turn: -13 * pulls * (1 - slips),
    as: { gait: slips > 0.5 ? ('sit' as const) : undefined },
    pose: { lean: -16 * pulls, face: slips > 0.5 ? ('proud' as const) : ('shut' as const) },
  };
  // The rope is tied to the head that `act` reports, so the pose must be settled before the rope
  // is drawn.
  const seen = beast.act(put);
  const ox = (isUpright(scene) ? 180 : 230) + 12 * tug;
  const hand: Point = [ox - 110, -230 + 60 * slips];
  // Legs and lean change at 0.3, the same moment the rope goes, and the hands follow at 0.4, one
  // of them down towards the ground.
  const pulling = owner.draw({
    x: ox + 60 * slips,
    y: 40 + 10 * slips,
    flip: true,
    turn: 0,
    hands:
      slips > 0.4
        ? [
            [ox - 30, -150],
            [ox + 130, -40],
          ]
        : [hand, [hand[0] + 30, hand[1] - 6]],
    pose:
      slips > 0.3
        ? {
            legs: [
              [88, 84],
              [80, 70],
            ],
            lean: -16,
            face: 'shocked',
          }
        : {
            lean: -26 * pulls,
            legs: [
              [34, 20],
              [-10, -24],
            ],
            face: 'furious',
            gaze: 0.8,
          },
  });
  // Where they were meant to go, drawn behind everyone. Washing is tested before caves, so a text
  // with both gets the tub. The two lights in the dark blink out whenever the sine falls to -0.8
  // or below.
  const goal = /\b(?:bath|bathe|wash\w*|shower)\b/i.test(told)
    ? place(propOf({ name: 'bathtub' }, 260), { x: isUpright(scene) ? 330 : 470, y: -60 })
    : /\b(?:cave|tunnel|den|dark)\b/i.test(told)
      ? fill(`M${ox} 10Q${ox} -560 ${ox + 270} -580Q${ox + 520} -560 ${ox + 540} 10Z`, '#5A5262') +
        fill(`M${ox + 60} 10Q${ox + 60} -460 ${ox + 270} -470Q${ox + 470} -450 ${ox + 480} 10Z`, '#120C1C') +
        (Math.sin(clock * 2) > -0.8 ? disc(ox + 240, -270, 12, '#FFE27A') + disc(ox + 300, -270, 12, '#FFE27A') : '')
      : '';
  const rope = slips > 0.3 ? '' : line(`M${seen.head[0]} ${seen.head[1] + 40}L${hand[0]} ${hand[1]}`, '#8A5A34', 11);
  return shown(scene, goal + seen.drawing + rope + pulling, {
    left: isUpright(scene) ? -350 : -470,
    right: isUpright(scene) ? 360 : 520,
    top: -640,
    low: 80,
  });
}
