/*
 * Plays two scenes for a single animal: calling out, and eating or drinking. Both take the first
 * player of `by`, who must be there, and turn the share of the take into elapsed seconds, so that
 * rhythms keep their pace in takes of different length. The drawing is one string in which later
 * parts lie on top. The camera is measured by the animal's own width and height, and the same view
 * then decides whether the shot counts as near.
 */
import { framed, isClose } from '../../framing';
import { disc, line, mix, place, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { isSwimming } from './bodies';
import { crumbs } from './crumbs';

/** What one hears of them: they howl, roar and bark; and how they eat. */

export function roaring(scene: Scene): Shown {
  const { by, time, seconds, from, beat, setting } = scene;
  const [one] = by as [Player, ...Player[]];
  const now = time * seconds;
  const told = `${beat.told ?? ''} ${setting}`;
  const isUp = from(0.12, 0.25) > 0.5;
  const { drawing, head } = one.act({
    as: { gait: isUp ? 'howl' : 'walk', phase: 0, isFierce: /\b(?:roar|growl|hiss|snarl)/.test(told) },
  });
  const [x, y] = head;
  const size = Math.max(one.tall, one.wide * 0.6);
  const rings = isUp
    ? [0, 0.33, 0.66]
        .map(late => {
          // The three strokes run about a third of a cycle apart. After 1 second the second has
          // own = (0.9 + 0.33) % 1 = 0.23, so r is 0.189 of size and the opacity 0.46. It fades to
          // 0 as own wraps, which hides the jump back.
          const own = (now * 0.9 + late) % 1;
          const r = size * (0.12 + 0.3 * own);
          return line(
            `M${x + size * 0.1 + r * 0.5} ${y - r}q${r * 0.55} ${r * 0.7} ${r * 0.06} ${r * 1.5}`,
            '#FFFFFF',
            size * 0.012,
            { opacity: 0.6 * (1 - own) },
          );
        })
        .join('')
    : '';
  const hasMoon = one.name === 'wolf' || /\bmoon\b/.test(told);
  const view = framed(scene, {
    left: -one.wide * 0.62,
    right: one.wide * 0.66,
    high: one.tall * 1.3,
    fill: 0.84,
    push: 0.1,
  });
  const moon = hasMoon
    ? disc(x + size * 0.16, y - size * 0.16, size * 0.3, '#F8F0D8') +
      disc(x + size * 0.06, y - size * 0.24, size * 0.05, '#E4DABC')
    : '';
  return {
    drawing: moon + drawing + rings,
    glow: hasMoon ? shine(x + size * 0.16, y - size * 0.16, size * 0.9, '#FFF2C8', 0.5) : undefined,
    view: { ...view, x: view.x + (isUp && one.high > 1 ? 3 * Math.sin(now * 60) : 0) },
    isNear: isClose(view) && !hasMoon,
    isAlone: true,
  };
}

/** With its head down at it, until nothing is left. */
export function eating(scene: Scene): Shown {
  const { by, to, what, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const food = what ?? to.find(each => each !== one);
  const now = time * seconds;
  const left = 1 - from(0.3, 0.88);
  // The sine is above -0.5 for two thirds of its cycle, so the head is down more than up. In the
  // first fifth it stays down whatever the sine says.
  const isDown = Math.sin(now * 2.6) > -0.5 || time < 0.2;
  const x = one.wide * 0.52;
  // Food is brought to 0.4 of the eater's height, within 0.4 to 2.4 times its own size: an eater
  // of 100 and food of 20 give 2.
  const size = food ? Math.max(0.4, Math.min(2.4, (one.tall * 0.4) / food.tall)) : 1;
  const isStream = /\b(?:stream|river|lake|pond|pool|brook|puddle|water)\b/.test(scene.beat.told ?? '') && !food;
  // Water counts only when there is no food. Food that is a person, or no food at all, ends in the
  // bowl. What is left stops at 0.02, so that the scale does not reach zero.
  const meal = isStream
    ? disc(x + one.wide * 0.35, 10, one.wide * 0.95, '#5AA4C8', one.tall * 0.075) +
      times(3, i => {
        const own = (now * 0.5 + i / 3) % 1;
        return `<ellipse cx="${x.toFixed(0)}" cy="8" rx="${(one.wide * 0.34 * own).toFixed(0)}" ry="${(one.tall * 0.035 * own).toFixed(1)}" fill="none" stroke="#E4F6FF" stroke-width="3" opacity="${(1 - own).toFixed(2)}"/>`;
      })
    : food?.isPerson === false
      ? food.draw(
          isSwimming(one)
            ? { x, y: -one.tall * 0.34, scale: Math.max(0.02, left) * Math.max(1, size), isAloft: true, turn: 12 }
            : { x, scale: Math.max(0.02, left) * size },
        )
      : place(propOf({ name: 'bowl', less: ['steam', 'chopsticks'] }, one.tall * 0.26), { x });
  const view = framed(scene, { left: -one.wide * 0.6, right: one.wide * 0.86, high: one.tall * 1.15, fill: 0.8 });
  return {
    drawing:
      (isStream ? meal : '') +
      one.draw({ as: { gait: isDown ? 'graze' : 'walk', phase: 0 } }) +
      (isStream ? '' : meal + crumbs(x, one.tall, now, isDown)),
    view: { ...view, zoom: view.zoom * mix(1, 1.05, time) },
    isNear: isClose(view),
    isAlone: true,
  };
}
