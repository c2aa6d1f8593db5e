/*
 * Two scenes in which an animal fights or breathes fire, both worked out anew from the scene's
 * time with no state kept between frames. In the fight a single sine wave drives both bodies, so
 * one side's advance and the other's retreat cannot drift apart. In the fire scene the animal is
 * posed first, because the place of its head sets where the flame starts, and the flame in turn
 * sets where the target stands. Both return a drawing, a separate glow and a framed view.
 */
import { framed } from '../../framing';
import { disc, fill, line, many, mix, type Point, place, shine } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { isBeast } from './bodies';
import { breath } from './fire';

/** Somebody against an animal, or two of them: it comes, they give way, they strike, it gives way. */
export function clashing(scene: Scene): Shown {
  const { by, to, time, seconds, players } = scene;
  // Needs two different players, at least one of them a beast. When both are beasts, the first
  // found is the attacker and the other is the foe.
  const both = [...by, ...to].slice(0, 2) as [Player, Player];
  const beast = both.find(isBeast)!;
  const foe = both.find(one => one !== beast)!;
  const now = time * seconds;
  // There and back, again and again: who is ahead changes.
  const turn = Math.sin(now * 3.4);
  // Each takes one half of the sine wave, so at least one of them is 0 at any moment: a turn of
  // 0.5 gives lunge 0.5 and strike 0, a turn of -0.5 the reverse.
  const [lunge, strike] = [Math.max(0, turn), Math.max(0, -turn)];
  const room = beast.wide * 0.5;
  const reach = foe.isPerson ? foe.tall * 0.5 : foe.wide * 0.5;
  const gap = foe.tall * 0.12;
  // The beast stands to the right of the middle and the foe to the left, and both shift the same
  // way. For a foe 100 tall the gap is 12: a full lunge moves the beast 19.2 to the left and the
  // foe 16, while a full strike moves both 12 to the right.
  const x = gap + room - lunge * gap * 1.6 + strike * gap;
  const at = -gap - reach * 0.6 - lunge * foe.tall * 0.16 + strike * foe.tall * 0.12;
  const weapon = players.find(one =>
    /^(?:sword|katana|spear|axe|cutlass|staff|dagger|trident|lightsword|torch|stick|branch)$/.test(one.name),
  )?.thing;
  // The weapon is looked up among all players, not just the two who fight, and the drawn sword
  // steps in when none is named.
  const blade = weapon ? place(propOf(weapon, 210), { y: 40 }) : SWORD;
  const fighter = foe.isPerson
    ? foe.draw({
        x: at,
        pose: {
          lean: mix(-11 * lunge, 15, strike),
          legs: [
            [mix(30, 46, strike), mix(8, 22, strike)],
            [-34, mix(-20, -46, strike)],
          ],
          arms: [
            [mix(158, 74, strike), mix(176, 88, strike)],
            [mix(40, 70, lunge), mix(108, 130, lunge)],
          ],
          face: lunge > 0.5 ? 'fear' : 'angry',
          gaze: 0.8,
          wind: 0.4 * strike,
          wave: now,
        },
        holds: [{ drawing: blade, turn: mix(-34, 92, strike) }, undefined],
      })
    : foe.draw({ x: at, as: { gait: strike > 0.4 ? 'rear' : 'walk', phase: 0, isFierce: true }, turn: -6 * strike });
  // True near both ends of the swing, so sparks show when either side gets through, and not while
  // they pass the middle.
  const hit = Math.max(strike, lunge) > 0.93;
  const middle: Point = [gap * 0.3, -Math.min(beast.tall * 0.6, foe.tall * 0.72)];
  const size = Math.max(beast.tall, foe.tall);
  return {
    drawing:
      beast.draw({
        x,
        y: -beast.tall * 0.05 * lunge,
        flip: true,
        turn: -7 * lunge + 6 * strike,
        as: { gait: lunge > 0.35 ? 'rear' : 'walk', phase: (now * 0.7) % 1, isFierce: true },
      }) +
      fighter +
      many(14, 5, ({ between }) => {
        const own = (now * 0.9 + between(0, 1)) % 1;
        return disc(
          between(-1, 1) * size * 0.7,
          -own * size * 0.12,
          size * between(0.02, 0.06) * (0.4 + own),
          '#CDBDA4',
          undefined,
          { opacity: 0.4 * (1 - own) },
        );
      }),
    glow: hit
      ? shine(middle[0], middle[1], size * 0.3, '#FFF0B8', 0.9) +
        many(9, 3, ({ between }) => {
          const a = between(0, 6.28);
          return line(
            `M${middle[0] + Math.cos(a) * 20} ${middle[1] + Math.sin(a) * 20}l${Math.cos(a) * size * 0.16} ${Math.sin(a) * size * 0.16}`,
            '#FFF4CC',
            size * 0.008,
          );
        })
      : undefined,
    view: {
      ...framed(scene, {
        left: at - reach - foe.tall * 0.2,
        right: x + room * 1.02,
        high: Math.max(beast.tall * 1.12, foe.tall * 1.2),
        fill: 0.95,
        push: 0.06,
      }),
    },
    isAlone: true,
  };
}
/**
 * The grip lies around the origin, where the hand holds it, and the blade points up to -212. As a
 * constant below its user it is set by the time `clashing` is called, but not while the module is
 * still loading.
 */
const SWORD =
  fill('M-8 -16H8V-190L0 -212L-8 -190Z', '#EAF1F8') +
  fill('M-27 -24H27V-13H-27Z', '#C8963A') +
  fill('M-6 -16H6V26H-6Z', '#4E2E22');

/** Fire from its mouth, over somebody, or over the land. */
export function blazing(scene: Scene): Shown {
  const { by, to, what, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const goal = to.find(each => each !== one) ?? what;
  const now = time * seconds;
  const { drawing, head } = one.act({ as: { gait: 'walk', phase: 0, isFierce: true }, turn: -2 * from(0.1, 0.25) });
  const mouth: Point = [head[0] + one.wide * 0.13, head[1] + one.tall * 0.04];
  // A target is scaled to at most 80% of the animal's height and never enlarged beyond 1.2. For an
  // animal 500 tall, a target of 800 gets 0.5, and one of 200 would get 2 but stays at 1.2.
  const size = goal ? Math.min(1.2, (one.tall * 0.8) / goal.tall) : 1;
  const x = mouth[0] + one.wide * (goal ? 0.62 : 0.7);
  const aim: Point = goal ? [x, -goal.tall * size * 0.5] : [x, -one.tall * 0.1];
  // The flame grows with the first factor and is drawn back into the mouth by the second near the
  // end. The target starts to burn at 0.46, after the flame has reached it at 0.42.
  const part = from(0.2, 0.42) * (1 - from(0.9, 1));
  const burns = from(0.46, 0.7);
  return {
    drawing:
      (goal?.draw({
        x,
        scale: size,
        flip: goal.isPerson,
        as: { isBurning: burns > 0.3 },
        pose: {
          face: 'fear',
          lean: -9 * burns,
          arms: [
            [-130, -150],
            [130, 150],
          ],
        },
      }) ?? '') +
      drawing +
      breath(mouth, aim, part, now / 4, one.tall / 900),
    glow:
      shine(mouth[0], mouth[1], one.tall * 0.5 * part, '#FFB04A', 0.8) +
      shine(aim[0], aim[1], one.tall * 0.8 * part, '#FF8A2E', 0.7),
    view: framed(scene, {
      left: -one.wide * 0.5,
      right: x + (goal ? goal.wide * size * 0.5 : 40),
      high: one.tall * 1.06,
      fill: 0.94,
      push: 0.05,
    }),
    isAlone: true,
  };
}
