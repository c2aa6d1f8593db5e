/*
 * Draws somebody kneeling with a sword before another, in one of three ways: the sword is laid
 * down, is held upright, or is used by the other to make a knight. The words of the beat decide,
 * together with whether anybody stands there. The kneeler is posed first, since the place of the
 * head tells where the shoulder is, and the other's hand, the blade and a gift are aimed at that.
 * Kneeling, the act itself and the ending follow one another in time and drive both figures.
 */
import { disc, fill, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, seenAs, shown } from '../kit';

/** Somebody with a sword goes down on a knee, and before whom. */

/** Its hilt at 0, 0, and its tip to the right. */
const sword =
  fill('M20 -9H250L282 0L250 9H20Z', '#DCE8F8') +
  fill('M20 0H282L250 9H20Z', '#A8BCDC') +
  rect(8, -40, 15, 80, '#E8B04A', 6) +
  rect(-56, -8, 66, 16, '#7A3E2E', 7) +
  disc(-62, 0, 13, '#E8B04A');

/**
 * Up to 30 characters may stand between verb and sword, but no full stop, so both have to be in
 * one sentence.
 */
const LAYS = /\b(?:puts?|lays?|drops?|places?|sets?|throws?)\b[^.]{0,30}\bsword\b/i;
const DUBS =
  /\b(?:knight(?:s|ed|ing) (?:him|her|them|an?|the|his|my)|dub\w*|accolade|taps?|touch\w* (?:his|her) shoulders?|made a knight|becomes? a knight)\b/i;
const SAD = /\b(?:cry\w*|cries|tears?|weep\w*|sobs?)\b/i;

export function fealty(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const [one, other] = [by[0]!, to[0]];
  const [kneels, turn, ends] = [from(0.06, 0.3), from(0.42, 0.6), from(0.64, 0.76)];
  const dubs = DUBS.test(told);
  // Dubbing goes first if the words speak of both. With nobody to kneel before, the sword is laid
  // down whatever the words say.
  const lays = !dubs && (LAYS.test(told) || !other);
  const x = other ? (isUp ? -170 : -210) : -40;
  const size = 590 / one.tall;
  const ox = isUp ? 190 : 230;
  const child = other ? other.tall < 430 : false;
  // Sizes are set by kind: a person under 430 is drawn 440 high and any other 620, so one 220 tall
  // gets the scale 2 and one 500 tall 1.24.
  const large = other ? (other.isPerson ? (child ? 440 : 620) / other.tall : seenAs(other, 380, 560)) : 1;

  // They come down with it, and lay it before whoever stands there.
  const rest: Point = [x + 60, 66];
  // Where the hilt is while the sword stands on its tip. It sinks with the kneeler to -270; at 84
  // degrees and a scale of 1.12 the blade reaches 314 further down, to 44, just above the ground.
  const up: Point = [x + 84, mix(-330, -270, kneels)];
  const [sx, sy] = lays ? [mix(up[0], rest[0], turn), mix(up[1], rest[1], turn)] : up;
  // From here the hand lets go, and the sword stays where it lies.
  const isLetGo = lays && ends > 0.3;
  const hold: Point = [sx + 6, sy];
  const legs = postures.kneel(clock, kneels);
  // The hands follow the sword as long as it is held; when dubbed, or after letting go, the arms
  // get a fixed pose instead. With a gift the head comes up again at the end, by 26.
  const kneeler = one.act({
    x,
    y: 60,
    scale: size,
    hands: dubs || isLetGo ? undefined : [undefined, hold],
    pose: {
      legs: legs.legs,
      lean: 8 * kneels + (lays ? 16 * turn * (1 - ends) : 0),
      nod: mix(0, dubs ? 18 : 14, kneels) - (what ? 26 * ends : child ? 18 * ends : 0),
      gaze: 0.9,
      face: what
        ? ends > 0.4
          ? 'surprise'
          : 'stern'
        : dubs || ends > 0.5
          ? ends > 0.5
            ? 'tender'
            : 'shut'
          : 'stern',
      ...(dubs || isLetGo
        ? {
            arms: [
              [40, 84],
              [-14, 60],
            ] as const,
          }
        : {}),
      wind: 0.2,
      wave: clock * 0.5,
    },
  });
  // Turns from 84 degrees to flat while it is laid down. It is empty when dubbing, as the sword is
  // then in the other's hand and would be seen twice.
  const blade = dubs ? '' : place(sword, { x: sx, y: sy, turn: lays ? mix(84, 0, turn) : 84, scale: 1.12 });
  const [hx, hy] = kneeler.head;
  const shoulder: Point = [hx - 6, hy + 150 * size * one.high * 0.9];
  // One full wave during the act. Its absolute value lifts the hand twice, by 90 at a quarter and
  // at three quarters, and in between it is down at the shoulder.
  const swing = dubs ? Math.sin(Math.max(0, turn) * Math.PI * 2) : 0;
  const reach: Point = other
    ? dubs
      ? [
          mix(ox - 120, shoulder[0] + 260, from(0.32, 0.44)),
          mix(-330, shoulder[1] - 30 - 90 * Math.abs(swing), from(0.32, 0.44)),
        ]
      : [mix(ox - 80, shoulder[0] + 44, ends), mix(-260, shoulder[1] - 4, ends)]
    : [0, 0];
  // Travels from the giver to the kneeler along with turn.
  const gift: Point = [mix(ox - 100, hx + 150, turn), mix(-300, hy + 190, turn)];
  const isSad = SAD.test(told);
  // A gift takes the hand before anything else, and is let go halfway through the ending; without
  // one the hand goes to reach. Those who are no persons get neither hands nor sword.
  const stands = other?.act({
    x: ox,
    y: 40,
    scale: large,
    flip: true,
    hands: other.isPerson ? [undefined, what ? (ends < 0.5 ? gift : undefined) : reach] : undefined,
    holds: dubs && other.isPerson ? [undefined, { drawing: place(sword, { turn: 0 }), turn: 84 }] : undefined,
    pose: {
      gaze: 0.8,
      nod: child ? 0 : 12,
      lean: 6 * ends,
      face: isSad ? 'crying' : ends > 0.4 ? (child ? 'glad' : 'tender') : child ? 'surprise' : 'calm',
      wind: 0.16,
      wave: clock * 0.5 + 1,
    },
  });
  // Kept between 104 and 150 high, so that a ring can be seen and a large thing doesn't cover the
  // faces.
  const given = what
    ? place(propOf(what.thing!, Math.min(150, Math.max(104, what.tall))), { x: gift[0] - 4, y: gift[1] + 52 })
    : '';
  // At most three more onlookers, as the first in to is the one before whom they kneel.
  const guests = to.slice(1, 4).map((guest, i) =>
    guest.draw({
      x: (isUp ? 330 : 470) + i * 120,
      y: -40,
      flip: true,
      scale: 0.86,
      pose: { face: 'calm', gaze: 0.8 },
    }),
  );
  // Motes that rise by 620 and are clear at both ends of their way, so that nobody sees them start
  // over. They come with the ending.
  const light = times(14, i => {
    const own = (clock * 0.22 + i / 14) % 1;
    return disc(x - 260 + i * 50, 40 - 620 * own, 4, '#FFE9B0', undefined, {
      opacity: 0.7 * ends * Math.sin(Math.PI * own),
    });
  });
  return shown(
    scene,
    guests.join('') + (stands?.drawing ?? '') + kneeler.drawing + blade + given,
    isUp ? { left: -360, right: 330, top: -690, low: 130 } : { left: -520, right: 520, top: -660, low: 120 },
    {
      glow:
        light +
        shine(dubs ? shoulder[0] : rest[0] + 130, dubs ? shoulder[1] : rest[1] - 10, 240, '#FFE2A0', 0.45 * ends),
    },
  );
}
