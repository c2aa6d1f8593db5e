/*
 * Stages a proposal from the words of beat.told, first choosing who is asked and handing lost
 * rings and pairs that courting takes to other functions. After that a row of overlapping spans
 * leads from kneeling and asking to the answer, the giving and the embrace. The pair is drawn in
 * one of two ways, apart or in each other's arms, and each way also sets gem and eyes, by which
 * the ring, the glow and the hearts find their places. perched puts all of it into the picture.
 */
import { cheekOf, entwined, levelWith, lipsOf, withHeadAt, withLipsAt } from '../../couples';
import { isWinged } from '../../deeds/animals/bodies';
import { holding } from '../../deeds/embraces';
import { mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { type Put, propOf, type Scene, type Shown } from '../../stage';
import { fireworks } from '../home/kisses';
import { clockOf, confetti, extra, going, isUpright, loveHeart, onlookers, seenAs } from '../kit';
import { courting } from './courting';
import { perched, perchIn } from './perches';
import { box, isLost, losing, ring } from './rings';

/** On one knee with a ring, an answer, the ring on a finger; and then they are in each other's arms. */

const REFUSES =
  /\b(?:says? no|refus\w*|runs? (?:away|off)|walks? (?:away|off)|leaves|slaps?|turns? (?:him|her) down|laughs? at|throws? (?:it|(?:the|his|her) ring))\b/;
const SHE = /\b(?:she|woman|girl|girlfriend|wife|lady|princess)\b/i;
const KNEELS = /\b(?:propos\w*|knee\w*|marry|engage\w*)\b/i;
const MANY =
  /\b(?:crowd\w*|everybody|everyone|people|restaurant|stadium|friends|family|applau\w*|claps?|clapping|cheer\w*|strangers|passers|flash ?mob|audience|guests|party)\b/i;

const hearts = (clock: number, x: number, y: number, part: number) =>
  part <= 0
    ? ''
    : times(4, i => {
        // The four hearts are a quarter of a round apart, so while one fades in at the bottom
        // another is already high up.
        const own = (clock * 0.42 + i / 4) % 1;
        return loveHeart(
          own,
          { x: x + (i - 1.5) * 84 + 16 * Math.sin(own * 8), y: y - 170 * own, scale: 0.9 + own * 0.5 },
          part,
        );
      });

export function proposing(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // Whoever is asked is a person if there is one, then an animal without wings, and else somebody
  // made up. A gull alone in to is therefore never asked, and stays free to be the thief that
  // isLost looks for.
  const one = by[0]!;
  // "A man kneels down with a ring": one sees before whom.
  const other =
    to.find(each => each.isPerson) ??
    to.find(each => !isWinged(each)) ??
    extra(`a young ${SHE.test(one.told) ? 'man' : 'woman'}`);
  // This has to come first: a told ring that falls or is stolen needs its own course of events,
  // and courting might take the scene before it.
  if (isLost(scene)) return losing(scene, one, other);
  const pets = courting(scene, one, other);
  if (pets) return pets;
  // Here it only matters whether there is a perch at all, for crowd, night sky and running off
  // have no room on one. perched works out the same perch again from the same words and clock.
  const perch = perchIn(told, clock);
  const no = REFUSES.test(told);
  const isEarly = /\bbefore (?:he|she|they) (?:can|could|even|has|had|opens?|says?|asks?)\b/i.test(told);
  const isSeen = !perch && (MANY.test(told) || scene.others.some(each => each.isPerson));
  const isFire = /\bfireworks?\b/i.test(told);
  const kneels = KNEELS.test(told) ? from(0.12, 0.24) : 0;
  const asks = from(0.2, 0.3);
  const answer = isEarly ? from(0.32, 0.38) : from(0.4, 0.48);
  // No ring goes over to the finger after a refusal, when the answer comes before the question, or
  // when something else is held out in place of the ring.
  const gives = no || isEarly || what ? 0 : from(0.48, 0.58);
  const holds = no || !other.isPerson || !one.isPerson ? 0 : from(0.7, 0.78);
  const away = no && !/\bthrows?\b/i.test(told) ? from(0.62, 1) : 0;
  const size = other.isPerson ? 1 : seenAs(other, 280, 460);
  const wide = 118;
  const cries = /\b(?:cr(?:y|ies|ying)|tears?|weep\w*)\b/i.test(told);
  const isKiss = /\bkiss\w*/i.test(told);
  const offer: Point = [-wide + 112, -one.tall * mix(0.6, 0.56, kneels)];
  const finger: Point = [14, -other.tall * 0.54];
  let pair = '';
  let gem: Point | undefined;
  // A first guess at eye height, which also places the hands on the cheeks. The embrace replaces
  // it with the real height, so that the hearts rise from there.
  let eyes = -other.tall * size * 0.88;
  if (holds > 0.05) {
    const close = holds;
    const rock = 2.2 * Math.sin(clock * 2.4);
    // Collects where each of the two stands. Below, the first entry is read as one and the second
    // as other, so the order in which the callback runs matters.
    const puts: Put[] = [];
    const [a, held] = holding(
      [one, other],
      (who, friend, flip) => {
        const { legs, lean, y } = levelWith(who, friend, close);
        const put: Put = {
          y: y + 30,
          flip,
          pose: {
            legs,
            lean: lean + 3 + (flip ? -rock : rock),
            nod: isKiss ? 2 : 6,
            gaze: isKiss ? 2 : 0.8,
            face: isKiss && close > 0.9 ? 'kiss' : flip ? (cries ? 'moved' : 'laugh') : 'tender',
          },
        };
        // The one that is not flipped comes from the left and the flipped one from the right. For
        // a kiss the lips start 70 from the middle and meet at 0; otherwise the heads stop at the
        // distance cheekOf gives.
        const side = flip ? 1 : -1;
        const x = isKiss
          ? withLipsAt(who, side * mix(70, 0, close), put)
          : withHeadAt(who, side * mix(110, cheekOf(who), close), put);
        puts.push({ ...put, x });
        return { ...put, x };
      },
      close,
    );
    // The hand with the ring lies where one sees it, and on nobody's face.
    const back = puts[0]!.x! - 20;
    // Taken from the smaller of the two, so that the hands do not land too high on a short
    // partner.
    const low = Math.min(one.tall, other.tall);
    // Only once the embrace is nearly closed is other drawn anew with both hands on the back of
    // one; until then the arms from holding do.
    const b =
      close < 0.95
        ? held
        : other.act({
            ...puts[1],
            hands: [
              [back, -low * 0.58],
              [back - 10, -low * 0.64],
            ],
          });
    pair = entwined(a, b);
    gem = b.near;
    eyes = (isKiss ? lipsOf(one, a) : a.head)[1];
  } else {
    // The hand goes from the offer to the finger: with gives at 0.5 it is at x 4, midway between
    // -6 and 14.
    const hand: Point = gives > 0.05 ? [mix(offer[0], finger[0], gives), mix(offer[1], finger[1] + 8, gives)] : offer;
    const left = one.draw({
      x: -wide,
      y: 30,
      hands: asks > 0.1 ? [hand, [hand[0] - 26, hand[1] + 22]] : undefined,
      pose: {
        legs: kneels > 0.05 ? postures.kneel(0, kneels).legs : undefined,
        face: answer > 0.3 ? (no ? 'crying' : 'laugh') : 'love',
        gaze: 0.9,
        nod: -10 * kneels,
        wept: no ? answer * 2 : 0,
      },
    });
    const cheeks: readonly [Point, Point] = [
      [wide - 40, eyes + 62],
      [wide + 26, eyes + 66],
    ];
    // After a refusal the other runs off, but on a perch stays and only makes the face.
    const right =
      away > 0.02 && !perch
        ? going(other, { x: wide + 620 * away, y: 30, scale: size }, clock * 420, true, { face: 'scream' }).drawing
        : other.draw({
            x: wide,
            y: 30 - (answer > 0.4 && !no && gives < 0.1 ? 12 * Math.abs(Math.sin(clock * 6)) : 0),
            scale: size,
            flip: true,
            hands: other.isPerson && asks > 0.4 && !no ? (answer > 0.4 ? [finger, cheeks[1]] : cheeks) : undefined,
            pose: {
              face: no
                ? answer > 0.2
                  ? 'disgust'
                  : 'surprise'
                : answer > 0.3
                  ? cries
                    ? 'moved'
                    : 'laugh'
                  : asks > 0.3
                    ? 'surprise'
                    : 'glad',
              gaze: 0.8,
              nod: 10 * kneels,
              wept: cries && !no ? answer * 2 : 0,
            },
          });
    pair = left + right;
    if (asks > 0.2)
      pair += what?.thing
        ? place(propOf(what.thing, Math.min(90, Math.max(54, what.tall))), { x: hand[0] + 14, y: hand[1] + 10 })
        : gives > 0.05
          ? ''
          : box([hand[0] + 14, hand[1] - 4], !isEarly);
    // Before it is given the ring hovers over the open box, and afterwards it sits at the hand.
    // With an early answer the box stays shut and no ring shows in it.
    if (asks > 0.2 && !isEarly && !what) gem = gives > 0.05 ? [hand[0] + 8, hand[1] - 8] : [hand[0] + 14, hand[1] - 30];
  }
  // High over the edge, and everybody can see where it goes.
  const flies = /\bthrows?\b/i.test(told) && no ? from(0.6, 0.92) : 0;
  // The sine is highest when flies is about 0.69, and at 1 the ring is still some 254 up and 210
  // to the side, so it is never seen to land.
  if (flies > 0 && gem) gem = [gem[0] + 210 * flies, gem[1] - 330 * Math.sin(flies * Math.PI * 0.72)];
  const side = isUpright(scene) ? 240 : 400;
  // Later parts lie over earlier ones: the onlookers are behind the pair, and the ring is over it,
  // so that no hand covers it.
  return perched(
    scene,
    (isFire && !perch ? rect(-3000, -3000, 6000, 6000, '#141038', 0, { opacity: 0.5 }) : '') +
      (isFire ? fireworks(clock, from(0.36, 0.44), -540) : '') +
      (isSeen
        ? onlookers(scene, {
            xs: isUpright(scene) ? [-250, 262] : [-370, -250, 262, 380],
            y: -76,
            scale: 0.8,
            how: answer > 0.2 ? (no ? 'startle' : 'cheer') : 'look',
            part: Math.max(0.2, answer),
          })
        : '') +
      pair +
      (gem ? ring(gem, clock) : '') +
      hearts(clock, 0, eyes - 90, no ? 0 : from(0.42, 0.52)) +
      (isSeen && !no ? confetti(clock, answer) : ''),
    { left: -side, right: side, top: -610, low: 56 },
    { glow: gem ? shine(gem[0], gem[1] - 10, 110, '#FFF4C8', 0.45) : '' },
  );
}
