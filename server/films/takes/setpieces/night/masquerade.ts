/*
 * Draws two scenes in the same ballroom: a dancing pair who rob each other, and somebody who hides
 * gloves in a piano. In both, the places of the hands are worked out first, then given to the
 * figures and also to the things they hold, so that a wallet or a glove stays with its hand. What
 * is hidden is a matter of order: figures are taken apart into layers, or a thing is moved behind
 * the piano halfway through. The dancers are stock figures, whoever the scene names, but the
 * second scene needs somebody of its own.
 */
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { faded, type Scene, type Shown } from '../../stage';
import { extra, passerby } from '../kit';
import { ballroom, grand } from './ballroom';
import { composed, squareOf } from './square';

/** People of good society, and what they do with their hands. */

const wallet = (tone: string) =>
  rect(-34, -24, 68, 48, tone, 7) +
  rect(-34, -6, 68, 8, '#2A1418', 0, { opacity: 0.4 }) +
  rect(16, -8, 22, 17, '#F0C860', 5) +
  rect(-22, -32, 44, 12, '#8AD08A', 2);
/**
 * The pupils sit 4 to the right of the eyes, so the mask has a direction and must be flipped for
 * whoever faces left.
 */
const mask = (tone: string) =>
  fill('M-50 -14Q-24 -30 0 -14Q24 -30 50 -14Q56 18 24 20Q8 18 0 4Q-8 18 -24 20Q-56 18 -50 -14Z', tone) +
  disc(-22, 0, 11, '#FFFFFF', 7) +
  disc(22, 0, 11, '#FFFFFF', 7) +
  disc(-18, 0, 5, '#1A1020') +
  disc(26, 0, 5, '#1A1020');

/** "Two spies at a masked ball, and each steals the other's wallet." */
export function pickpockets(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const [one, other] = [extra('a man in a black tuxedo'), extra('a woman in a red ball gown')];
  const [reaches, takes, smiles] = [from(0.16, 0.4), from(0.46, 0.66), from(0.7, 0.78)];
  const sway = Math.sin(now * 1.7);
  // Both sway by the same amount and stay 190 apart; otherwise the joined hands and the reach
  // round the back would not fit.
  const [ax, bx, y] = [-94 + 16 * sway, 96 + 16 * sway, 380];
  const joined: Point = [10 + 16 * sway, -44 - 8 * sway];
  // Behind the other's back, into the other's pocket, and out again.
  const his: Point = [mix(bx - 10, mix(bx + 58, bx + 98, takes), reaches), mix(40, mix(96, 30, takes), reaches)];
  // With no sway, hers goes from -84, 50 round his back to -152, 110, and comes out at -194, 40.
  const hers: Point = [mix(ax + 10, mix(ax - 58, ax - 100, takes), reaches), mix(50, mix(110, 40, takes), reaches)];
  const man = one.act({
    x: ax,
    y,
    scale: 1.22,
    hands: [his, joined],
    pose: { face: smiles > 0.3 ? 'smirk' : 'tender', gaze: smiles > 0.3 ? 0.3 : 0.9, lean: 3 * sway },
  });
  const woman = other.act({
    x: bx,
    y,
    scale: 1.16,
    flip: true,
    hands: [hers, joined],
    pose: {
      face: smiles > 0.3 ? 'smirk' : 'tender',
      gaze: smiles > 0.3 ? 0.3 : 0.9,
      lean: -3 * sway,
      wind: 0.2,
      wave: now,
    },
  });
  // Apart, the two can be woven into each other. A figure that has no layers goes in whole as the
  // body, with nothing behind or before it.
  const [manBack = '', manBody = '', manArm = ''] = man.layers?.() ?? ['', man.drawing];
  const [womanBack = '', womanBody = '', womanArm = ''] = woman.layers?.() ?? ['', woman.drawing];
  const crowd = [-390, -250, 260, 400]
    .map((x, i) =>
      faded(
        passerby(i + 2).draw({
          x: x + 20 * Math.sin(now * 1.4 + i),
          y: 262,
          scale: 0.8,
          flip: i % 2 > 0,
          pose: { lean: 4 * Math.sin(now * 1.7 + i) },
        }),
        0.75,
      ),
    )
    .join('');
  // The wallet shows up when the reach is nearly done and keeps to the thief's hand from then on.
  const stolen = (at: Point, tone: string) =>
    reaches > 0.8
      ? place(wallet(tone), { x: at[0], y: at[1], scale: 0.9, turn: 10 * Math.sin(now * 4) }) +
        (smiles > 0.2
          ? times(5, i => {
              // 1.26 is about a fifth of a full turn, so the five sparks stand evenly round the
              // wallet, from 62 to 82 away from its middle.
              const a = i * 1.26 + now * 2;
              return line(
                `M${at[0] + 62 * Math.cos(a)} ${at[1] + 62 * Math.sin(a)}l${20 * Math.cos(a)} ${20 * Math.sin(a)}`,
                '#FFE27A',
                7,
              );
            })
          : '')
      : '';
  const worn = ([x, py]: Point, tone: string, flip: boolean) =>
    place(mask(tone), { x: x + (flip ? -14 : 14), y: py + 2, flip, scale: 0.94 });
  // Both bodies come before either arm, so each arm lies over the other dancer. The masks follow
  // the heads, and the wallets come last, to be seen in front of everything.
  return composed(
    square,
    ballroom(now, scene.time, false) +
      crowd +
      manBack +
      womanBack +
      manBody +
      womanBody +
      womanArm +
      manArm +
      worn(man.head, '#1E1A2E', false) +
      worn(woman.head, '#F0C040', true) +
      stolen(his, '#8A4A2E') +
      stolen(hers, '#3A3A5E'),
    { push: 0.05, near: 1 + 0.4 * takes, at: [0, 10], up: 10, glow: shine(30, -340, 520, '#FFD890', 0.5) },
  );
}

const glove =
  fill(
    'M-24 30Q-32 -10 -26 -34Q-22 -50 -10 -44L-6 -16L0 -52Q8 -60 14 -48L16 -14Q30 -30 36 -18Q34 6 22 30Z',
    '#1A1622',
  ) + rect(-26, 26, 50, 12, '#3A3244', 4);

/** "The murderer takes off his gloves, folds them, and puts them in the piano." */
export function concealing(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  // The spans don't overlap: the gloves must be folded before they are put away, and inside before
  // the piano shuts.
  const [off, folds, puts, shuts] = [from(0.06, 0.24), from(0.26, 0.42), from(0.46, 0.64), from(0.7, 0.8)];
  // Without gloves in the sentence the hands make the same moves with nothing in them.
  const isGlove = /\bgloves?\b/i.test(told);
  const [x, y] = [-190, 380];
  const size = one.isPerson ? 1.24 : Math.min(3, 460 / one.tall);
  const inside: Point = [150, 128];
  const low: Point = [x + 120, 60];
  // Two mixes in a row: from -70, 60 over to 140, 58 above the piano, then to 60, 110 while it
  // shuts. The second starts only when the first is done, so there is no jump.
  const hand: Point = [
    mix(mix(low[0], inside[0] - 10, puts), 60, shuts),
    mix(mix(low[1], inside[1] - 70, puts), 110, shuts),
  ];
  // Rises to 1 as the glove is pulled off and sinks again as the hands come together to fold.
  const pull = off * (1 - folds);
  const seen = one.act({
    x,
    y,
    scale: size,
    hands: one.isPerson
      ? [hand, puts > 0.1 ? undefined : [low[0] - 46 - 50 * pull, low[1] + 26 - 30 * pull]]
      : undefined,
    pose: {
      face: shuts > 0.6 ? 'wicked' : 'stern',
      gaze: shuts > 0.6 ? 0.2 : 0.9,
      nod: shuts > 0.6 ? 0 : 9,
      lean: 12 * puts * (1 - shuts),
    },
  });
  // At half of folds the two gloves give way to one flat packet. It travels with puts from the
  // hand to the piano and, from 0.6 on, sinks another 60, down to 188.
  const thing = isGlove
    ? folds < 0.5
      ? place(glove, { x: hand[0] + 6, y: hand[1] - 10, scale: 0.95, turn: 20 }) +
        place(glove, { x: low[0] - 50 - 60 * pull, y: low[1] + 20 - 40 * pull, scale: 0.95, turn: -30 - 40 * pull })
      : place(rect(-36, -22, 72, 40, '#1A1622', 8) + rect(-36, -4, 72, 7, '#4A4054'), {
          x: mix(hand[0] + 8, inside[0], puts),
          y: mix(hand[1] - 8, inside[1] + 60 * from(0.6, 0.68), puts),
        })
    : '';
  // The packet is drawn before the piano once puts passes 0.6 and after it until then. That change
  // of order is what makes it vanish inside.
  return composed(
    square,
    ballroom(now, scene.time, true) +
      seen.drawing +
      (folds >= 0.5 && puts > 0.6 ? thing : '') +
      place(grand(1 - shuts), { x: 70, y: 380 }) +
      (folds >= 0.5 && puts > 0.6 ? '' : thing),
    {
      push: 0.05,
      near: 1 + 0.16 * from(0.3, 0.6),
      at: [20, 40],
      up: 10,
      glow: shine(-330, -120, 460, '#8AA8F8', 0.3) + shine(60, -340, 360, '#FFC870', 0.3),
    },
  );
}
