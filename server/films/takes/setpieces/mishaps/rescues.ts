/*
 * Draws people holding a cloth below a tree or a balcony, and somebody above who either drops into
 * it or climbs down and walks off past them. The words of the beat choose between the two, and the
 * timings of the way not taken stay at 0. The position of the one above is worked out first,
 * because the holders turn their heads by it and the stars appear over it. The sag of the cloth
 * and the bounce come from one value, so they move together.
 */
import { shade } from '../../../../../art/lib/colour';
import { fill, line, mix, type Point, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, going, isUpright, seenAs, shown, stars } from '../kit';

/** A cloth is held out below a tree, and whoever is up there does what they want. */

const TRUNK = 250;
/**
 * The balcony floor of the house is also at -500, so the same paths start from here in front of
 * either backdrop.
 */
const BRANCH: Point = [TRUNK - 130, -500];
/** Where nobody tells of a tree they come out of a window. */
const house = () =>
  rect(TRUNK - 40, -1900, 1300, 1890, '#E8C8A0') +
  times(
    3,
    i =>
      rect(TRUNK + 90 + i * 260, -1190, 130, 190, '#7AB4D8', 8) +
      rect(TRUNK + 90 + i * 260, -420, 130, 200, '#7AB4D8', 8),
  ) +
  rect(TRUNK - 60, -20, 1300, 30, '#A88A6A') +
  rect(TRUNK - 240, -500, 290, 26, '#8A6A54', 6) +
  times(7, i => line(`M${TRUNK - 226 + i * 42} -500V-640`, '#5A4A54', 7)) +
  line(`M${TRUNK - 236} -640H${TRUNK + 30}`, '#5A4A54', 12) +
  rect(TRUNK - 30, -860, 120, 360, '#5A7A9A', 6);
const tree = () => place(propOf({ name: 'oak' }, 1150), { x: TRUNK, y: 0 });

const FALLS =
  /\b(?:jump(?:s|ed)?|leaps?|falls?|fell|drops?|lands?) (?:in|on|off|out|down|right|from|and|straight|safely)?/;

export function catching(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  // Climbing or walking down, off or away overrules a falling verb: "jumps up and walks away"
  // gives no fall.
  const falls = FALLS.test(told) && !/\b(?:climbs?|walks?) (?:down|off|away)\b/.test(told);
  const holders = by.slice(0, 4);
  const [small] = to;
  const size = small ? (small.isPerson ? 0.8 : seenAs(small, 160, 260)) : 1;
  const cloth = what?.thing?.colour ?? '#F4EEE0';
  const [near, far] = isUpright(scene) ? [250, 190] : [290, 220];
  const middle = -70;
  // The fall runs from 0.4 to 0.54 of the scene, and the bounce below counts from that same 0.54,
  // so the two must be changed together.
  const drop = falls ? Math.min(1, Math.max(0, (time - 0.4) / 0.14)) : 0;
  // The sine gives a touch of the cloth about every 0.185, near 0.725 and 0.91, while the second
  // factor shrinks the bounces to nothing by about 0.925.
  const bounce = drop >= 1 ? Math.abs(Math.sin((time - 0.54) * 17)) * Math.max(0, 1 - (time - 0.54) * 2.6) : 0;
  // Deepest, at 60, when the bounce is 0 and the weight rests in the cloth. Before the landing it
  // only sways between 16 and 28.
  const sag = drop >= 1 ? 60 * (1 - bounce) : 22 + 6 * Math.sin(clock * 3);
  // Down the trunk, paw after paw, and past all of them.
  const climbs = falls ? 0 : from(0.36, 0.62);
  const walks = falls ? 0 : Math.max(0, (time - 0.62) / 0.38);
  let drawn = '';
  let seenAt: Point = BRANCH;
  if (small) {
    const half = (small.wide * size) / 2;
    // The order of these tests matters: `climbs` stays above 0 once the climb is over, so walking
    // has to be asked about first. After the landing, a bounce of 0.5 gives a sag of 30 and a
    // height of -250 + 15 - 120 = -355.
    if (drop > 0)
      seenAt = [
        mix(BRANCH[0] - 90, middle, drop),
        drop < 1 ? mix(BRANCH[1], -250, drop ** 2) : -250 + sag * 0.5 - 240 * bounce,
      ];
    else if (walks > 0) seenAt = [mix(TRUNK - 70, -330, walks), 88];
    else if (climbs > 0)
      seenAt =
        climbs < 0.3
          ? [mix(BRANCH[0] - 60, TRUNK - 30, climbs / 0.3), BRANCH[1]]
          : [TRUNK - 20, mix(BRANCH[1], 40, (climbs - 0.3) / 0.7)];
    else seenAt = [BRANCH[0] - 60, BRANCH[1]];
    const put = { x: seenAt[0], y: seenAt[1], scale: size, flip: true };
    const isDown = climbs > 0.3 && walks <= 0;
    drawn =
      walks > 0
        ? going(small, put, clock * 210).drawing
        : small.draw({
            ...put,
            isAloft: true,
            turn: isDown ? -78 : drop > 0 ? 12 * Math.sin(clock * 9) : 0,
            x: put.x + (isDown ? half * 0.4 : 0),
            pose: {
              face: drop >= 1 ? 'laugh' : 'fear',
              arms: [
                [120, 150],
                [-120, -150],
              ],
            },
          });
  }
  // Even numbers stand on the left and odd ones on the right. With more than two holders, the
  // first two go to the back, smaller and higher up. The number must therefore count through both
  // rows, not start again for the front.
  const stand = (one: Player, i: number) => {
    const side = i % 2 ? 1 : -1;
    const isBack = i < 2 && holders.length > 2;
    const x = middle + side * (isBack ? far : near);
    const y = isBack ? -74 : 26;
    const scale = isBack ? 0.86 : 1;
    // These are the same points as the corners of the cloth further down. Change one without the
    // other and the hands let go of it.
    const edge: Point = [middle + side * (isBack ? far - 92 : near - 104), isBack ? -286 : -236];
    // Their eyes go with it.
    const up = Math.max(-26, Math.min(24, (seenAt[1] + 420) / 22));
    const done0 = falls ? drop >= 1 : walks > 0.15;
    const pose = done0 ? answering(falls ? 'cheer' : 'look', clock, from(0.66, 0.78), i) : {};
    // The bounce is also 0 for an instant near 0.725, when the cloth is still in use, and the time
    // limit keeps them from letting go then.
    const lets = falls ? bounce < 0.05 && time > 0.78 : false;
    return one.draw({
      x,
      y,
      scale,
      flip: side > 0,
      hands: lets ? undefined : [edge, [edge[0] + side * 26, edge[1] + 16]],
      pose: {
        ...pose,
        nod: up,
        gaze: 0.7,
        lean: 5,
        face: done0 ? (falls ? 'cheer' : 'puzzled') : 'calm',
        arms: lets ? pose.arms : undefined,
      },
    });
  };
  const [l, r, bl, br] = [middle - near + 104, middle + near - 104, middle - far + 92, middle + far - 92];
  // A curve of this kind reaches only halfway to its control point, so a sag of 60 puts the
  // control 144 lower and the middle of the edge 72 lower. The second shape is the darker front
  // hem, 22 deep.
  const sheet =
    fill(
      `M${l} -236Q${middle} ${-236 + sag * 2.4} ${r} -236L${br} -286Q${middle} ${-286 + sag * 1.5} ${bl} -286Z`,
      cloth,
    ) +
    fill(
      `M${l} -236Q${middle} ${-236 + sag * 2.4} ${r} -236V-214Q${middle} ${-214 + sag * 2.4} ${l} -214Z`,
      shade(cloth, 0.22),
    );
  const behind = holders.length > 2 ? holders.slice(0, 2) : [];
  const front = holders.length > 2 ? holders.slice(2) : holders;
  // The one from above is drawn exactly once, at a depth that fits: behind everybody while up
  // there, between the cloth and the front holders when falling, before everybody when walking
  // off. `drop` and `walks` can't both be above 0, as `falls` holds one of them at 0.
  return shown(
    scene,
    (/\b(?:balcon\w+|window|house|building|burning|roof)\b/.test(told) ? house() : tree()) +
      (drop <= 0 && walks <= 0 ? drawn : '') +
      behind.map(stand).join('') +
      sheet +
      (drop > 0 ? drawn : '') +
      front.map((one, i) => stand(one, i + behind.length)).join('') +
      (walks > 0 ? drawn : '') +
      (drop >= 1 ? stars(clock, seenAt[0], seenAt[1] - 160, from(0.56, 0.62) * (1 - from(0.8, 0.9))) : ''),
    { left: isUpright(scene) ? -390 : -560, right: isUpright(scene) ? 430 : 600, top: -900, low: 110 },
  );
}
