/*
 * Two scenes with teeth: a fight in which the beast attacks, is struck and perhaps falls, and a
 * dragon that roars by itself. In the fight a few overlapping steps drive both sides, so a step of
 * fire bends the beast forward and pushes the fighter back at the same time. The dragon's head is
 * set first, its mouth is worked out from that, and the breath goes from the mouth to the shield
 * or the ground. Beasts that are no dragons go through the same steps, but charge instead of
 * breathing fire.
 */
import { breath } from '../../deeds/animals/fire';
import { held } from '../../holding';
import { fill, flame, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown, stars } from '../kit';
import { named } from '../props';
import { dragonAt } from './dragon';

/** Somebody small with a sword, and something large with teeth. */

const WINS =
  /\b(?:slay\w*|kill\w*|defeat\w*|beats?|wins?|victor\w*|conquer\w*|sav(?:es?|ing)|rescu\w*|stab\w*|vanquish\w*)\b/i;

/** It comes at them, they hold; then it is their turn. */
export function slaying(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  // The first of those addressed is the beast and must be there, as its name is read at once.
  // Whoever comes after it is to be saved, and that may be nobody.
  const [one, beast, ...saved] = [by[0]!, ...to] as [Player, Player, ...Player[]];
  const isDragon = beast.name === 'dragon';
  // Without a word of victory this stays 0, and everything it multiplies falls away: the blow is
  // struck, but the beast does not drop.
  const wins = WINS.test(beat.told ?? '') ? from(0.78, 0.88) : 0;
  const rears = from(0, 0.16);
  // The fire is full from 0.27 to 0.5 and out at 0.58, the very moment the counterblow begins.
  const fire = from(0.2, 0.27) * (1 - from(0.5, 0.58));
  const strikes = from(0.58, 0.68);
  // The blow itself stays at 1 once made; this is its impact, which is gone again by 0.82.
  const hit = strikes * (1 - from(0.7, 0.82));
  const size = (isUp ? 400 : 430) / one.tall;
  // Fire drives the fighter 34 back and the blow carries them 90 forward: upright from -290 to
  // -324, and then to -200.
  const px = (isUp ? -290 : -430) + 90 * strikes - 34 * fire;
  const back = one.tall * size;

  const k = isUp ? 0.98 : 1;
  const x = isUp ? 460 : 440;
  const head: Point = [
    -250 - 20 * fire + 70 * strikes + 70 * wins,
    mix(-300, -520, rears) + 150 * fire + 90 * strikes + 330 * wins + 10 * Math.sin(clock * 2.3),
  ];
  // The head is in the dragon's own measure, and this turns it into the picture's. It has to use
  // the x, the 40 and the scale with which the dragon is placed below, or the fire would leave
  // from beside the mouth. In a wide picture, reared up and at full fire, a head at -270, -370
  // gives a mouth at -160, -260.
  const mouth: Point = [x + (head[0] - 330) * k, 40 + (head[1] + 70) * k];
  // The smaller ratio wins, so the beast fits both ways. One 200 high and 400 wide, in a wide
  // picture, gets the lesser of 3.2 and 2.
  const large = Math.min((isUp ? 760 : 640) / beast.tall, (isUp ? 620 : 800) / beast.wide);
  // For a beast without fire, the same step is a charge of 120 towards the fighter, and the blow
  // throws it 50 back.
  const lunge = 120 * fire - 50 * strikes;
  const foe = isDragon
    ? place(
        dragonAt(
          beast,
          clock,
          head,
          { jaw: Math.max(0.85 * fire, 0.3 * hit), lid: Math.max(wins, 0.7 * hit), gaze: -1 },
          -14 * fire + 9 * strikes,
        ),
        { x, y: 40, scale: k },
      )
    : beast.draw({
        x: (isUp ? 190 : 240) - lunge + 30 * wins,
        y: 40 - 40 * Math.sin(Math.PI * fire),
        scale: large,
        flip: true,
        turn: 9 * fire - 10 * strikes + (wins > 0 ? -76 * wins : 0),
        isAloft: wins > 0,
        as: { gait: fire > 0.2 ? 'run' : 'stand', phase: (clock * 1.2) % 1 },
        pose: { face: strikes > 0.4 ? 'shocked' : 'furious' },
      });

  const guard = isDragon && fire > 0.02;
  // Without a shield drawing the hand is left undefined and nothing is put in front of it.
  const shield = named('shield')?.draw({ scale: 1, isAloft: true });
  const shieldAt: Point = [px + 118, -back * 0.5 + 50];
  const sword = held({ name: 'sword' }, { turn: mix(24, 62, strikes), size: 1.15 });
  // The sword hand swings from 40 behind to 150 in front and comes down as it goes: in a wide
  // picture from about -379 to -258. The face spread in at the end replaces the one chosen above
  // it, because it comes later; when there is no win, spreading false adds nothing.
  const fighter = one.act({
    x: px,
    y: 60,
    scale: size,
    hands: [
      shield ? [shieldAt[0] - 26, shieldAt[1] - 10] : undefined,
      [px + mix(-40, 150, strikes), 60 - back * mix(1.02, 0.74, strikes) - 40 * wins],
    ],
    holds: [undefined, sword],
    pose: {
      gaze: 0.95,
      nod: -8,
      face: wins > 0.4 ? 'cheer' : guard ? 'squeeze' : strikes > 0.3 ? 'shout' : 'stern',
      lean: mix(4, 13, strikes) - 10 * fire - 12 * wins,
      legs: [
        [32, 4],
        [-24, -30],
      ],
      wind: -0.5 * fire + 0.2,
      wave: clock,
      ...(wins > 0.5 && { face: postures.up(clock, 1).face }),
    },
  });
  // Drawn apart from the fighter, so that it can lie over the hand that carries it.
  const shieldSeen = shield ? place(shield, { x: shieldAt[0], y: shieldAt[1] + 76, scale: 0.86, turn: -4 * fire }) : '';
  // Fire breaks on a shield, and goes by at both sides.
  const parts =
    isDragon && fire > 0.3
      ? [-1, 1]
          .flatMap(side =>
            ['#F2542A', '#FFA23A', '#FFE27A'].map((tone, i) => {
              // The three tones lie on one another, each shorter and narrower than the last: 300,
              // 230 and 160 long, 150, 106 and 62 wide. So the brightest ends up in the middle.
              const [far, wide] = [(300 - i * 70) * fire, 150 - i * 44];
              const flicker = 22 * Math.sin(clock * 23 + i * 2 + side);
              return fill(
                `M${shieldAt[0] + 60} ${shieldAt[1] + 10}q-10 ${side * wide} ${-far * 0.5} ${side * wide}q${-far * 0.3} 0 ${-far * 0.5} ${side * (30 + flicker)}q${far * 0.3} ${side * -20} ${far * 0.44} ${side * -56}q${far * 0.3} ${side * -20} ${far * 0.5} ${side * -wide * 0.6}Z`,
                tone,
              );
            }),
          )
          .join('')
      : '';
  const spark: Point = [px + 290, 60 - back * 0.95];
  // Sixteen points, by turns 92 and 34 from the middle, make a star with eight rays. It grows and
  // shrinks with the impact.
  const clash =
    hit > 0.05
      ? place(
          fill(
            `${times(16, i => {
              const [a, r] = [(i * Math.PI) / 8, i % 2 ? 34 : 92];
              return `${i ? 'L' : 'M'}${r * Math.cos(a)} ${r * Math.sin(a)}`;
            })}Z`,
            '#FFF6C8',
          ),
          { x: spark[0], y: spark[1], scale: hit * 1.2, turn: clock * 60 },
        )
      : '';
  // Whoever is saved is behind them.
  const behind = saved.slice(0, 2).map((each, i) =>
    each.draw({
      x: (isUp ? -420 : -640) + i * 90,
      y: 20,
      scale: (each.isPerson ? 390 : 260) / each.tall,
      pose: {
        face: wins > 0.4 || strikes > 0.9 ? 'cheer' : 'fear',
        gaze: 0.9,
        lean: -8 * fire,
        ...(wins > 0.4 ? { arms: postures.up(clock, 1).arms } : {}),
      },
    }),
  );
  // These have no step that puts them out, so the ground burns on after the breath has ended. The
  // floor of 0.01 keeps the scale above zero before they are lit.
  const embers = times(5, i =>
    isDragon
      ? place(flame((clock * 1.3 + i * 0.23) % 1), {
          x: px - 120 + i * 78,
          y: 96 + (i % 2) * 18,
          scale: Math.max(0.01, from(0.3, 0.44) * (0.6 + 0.3 * Math.sin(i * 2))),
        })
      : '',
  );
  // The breath lies behind the fighter, while the shield and the parted flames lie in front.
  // Upright, the frame reaches further left when somebody is being saved, as they stand there.
  return shown(
    scene,
    rect(-3000, -3000, 6000, 6000, '#2A0E2E', 0, { opacity: 0.26 * Math.max(rears, fire) }) +
      behind.join('') +
      foe +
      (guard ? breath(mouth, [shieldAt[0] + 44, shieldAt[1]], fire, clock / 3, 0.9) : '') +
      fighter.drawing +
      shieldSeen +
      parts +
      embers +
      clash +
      stars(clock, mouth[0] + 200, mouth[1] - 190, isDragon ? Math.max(wins, hit) : 0),
    isUp
      ? { left: saved.length ? -500 : -440, right: 390, top: -770, low: 130 }
      : { left: -700, right: 760, top: -720, low: 130 },
    { glow: isDragon ? shine(shieldAt[0] + 60, shieldAt[1], 560 * fire, '#FF8A3A', 0.8) : undefined },
  );
}

/** Whoever is only called a dragon does what dragons do. */
export function dragonRoars(scene: Scene): Shown {
  // The head rises first and the fire follows, then burns until close to the end. There is no
  // opponent, so the breath is aimed at the ground ahead.
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const rears = from(0.04, 0.3);
  const fire = from(0.36, 0.44) * (1 - from(0.88, 0.96));
  const [x, k] = [isUp ? 430 : 400, isUp ? 1.06 : 1.1];
  const head: Point = [-250 - 30 * fire, mix(-180, -500, rears) + 40 * fire + 8 * Math.sin(clock * 2.2)];
  // As in the fight, this repeats the x, the 60 and the scale the dragon is placed with; change
  // one and the other must follow.
  const mouth: Point = [x + (head[0] - 320) * k, 60 + (head[1] + 74) * k];
  const aim: Point = [mouth[0] - (isUp ? 260 : 520), mouth[1] + 330];
  // Reared up, the jaw stands open by 0.2, and the fire takes it over to 0.95 without a jump,
  // since one share falls as the other grows. The nine flames spread 320 to either side of the
  // point aimed at.
  return shown(
    scene,
    rect(-3000, -3000, 6000, 6000, '#1E0A1E', 0, { opacity: 0.32 * fire }) +
      place(
        dragonAt(
          by[0]!,
          clock,
          head,
          { jaw: 0.95 * fire + 0.2 * rears * (1 - fire), lid: 0, gaze: -1 },
          10 * rears * (1 - fire) - 16 * fire,
        ),
        {
          x,
          y: 60,
          scale: k,
        },
      ) +
      breath(mouth, aim, fire, clock / 3, 1.3) +
      many(9, 4, ({ between }, i) =>
        place(flame((clock * 1.2 + i * 0.2) % 1), {
          x: aim[0] + (i - 4) * 80,
          y: 90 + between(-20, 50),
          scale: Math.max(0.01, from(0.5, 0.7) * between(0.7, 1.4)),
        }),
      ),
    isUp ? { left: -460, right: 440, top: -760, low: 130 } : { left: -820, right: 780, top: -720, low: 130 },
    {
      glow:
        shine(aim[0], aim[1] - 60, 700, '#FF7A2A', 0.7 * fire) +
        shine(mouth[0], mouth[1], 260, '#FFC46A', 0.5 * fire * (1 - 0.1 * time)),
    },
  );
}
