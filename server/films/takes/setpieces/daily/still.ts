/*
 * Builds two short scenes as SVG strings: a thing that drifts over water towards the viewer, and a
 * thing that sounds or starts moving with no hand on it. Both take the first of the scene's actors
 * as the subject, so that list must not be empty, and place up to two others around it. Progress
 * from the scene drives the one-way changes, while the clock drives what repeats. Pieces are
 * joined back to front, so the order of the string decides what covers what, and the result goes
 * to shown with the bounds of the picture.
 */
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { answering, clockOf, isUpright, onlookers, puffs, seenAs, shown } from '../kit';

/** Still lives that aren't still: what floats, and what begins to sound by itself. */

/** From far away to right before us, with its light on the water. */
export function floating(scene: Scene): Shown {
  const { by, to, where, beat, from } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const isNight = where?.hour === 'night';
  const [deep, pale] = isNight ? ['#0C1C4A', '#2E4E9A'] : ['#2E7EA8', '#8ED0E0'];
  // This one progress value steers size, height and sideways drift together, so they arrive at the
  // same moment.
  const near = from(0.02, 0.74);
  const scale = mix(0.34, 1, near);
  // The bob is multiplied by the scale, so it swings about 3 units far off (9 * 0.34) and 9 close
  // up; unscaled, the distant thing would seem to leap.
  const y = mix(-214, -26, near) + 9 * Math.sin(clock * 2.2) * scale;
  // The weaving is weighted by 1 - near, so it dies out and the path ends exactly at x = 0.
  const x = mix(isUpright(scene) ? 150 : 330, 0, near) + 40 * Math.sin(near * 7) * (1 - near);
  // The tighter limit wins: a thing 600 tall and 400 wide gets min(0.5, 1.075) = 0.5 and ends up
  // 300 by 200.
  const size = Math.min(300 / one.tall, 430 / one.wide);
  const tilt = 4 * Math.sin(clock * 1.8);
  const isLit =
    [one, ...to].some(({ name }) => /candle|lantern|lamp/.test(name)) ||
    /\b(?:candles?|lanterns?|glowing)\b/i.test(beat.told ?? '');
  const tall = one.tall * size;
  // Riders are drawn in the hull's own coordinates, before the shared placing, and so they shrink,
  // bob and tilt with it. The first sits left, the second right.
  const riders = to.slice(0, 2).map((each, i) => {
    const own = each.isPerson ? 0.5 : Math.min((tall * 0.62) / each.tall, 150 / each.wide);
    return each.draw({
      x: one.wide * size * (i ? 0.24 : -0.24),
      y: -tall * 0.32,
      scale: own,
      isAloft: true,
      pose: { face: 'glad', gaze: 0.8 },
    });
  });
  const isOpen = /paper/.test(one.name);
  const hull = one.draw({ y: 0, scale: size, isAloft: true });
  // In a paper boat one stands before its sail.
  const body = isOpen && !isLit ? hull + riders.join('') : riders.join('') + hull;
  return shown(
    scene,
    rect(-2400, -230, 4800, 1500, deep) +
      rect(-2400, -230, 4800, 60, pale, 0, { opacity: 0.5 }) +
      many(34, 4, ({ between }, i) => {
        // The power crowds the ripples towards the horizon: 0.5 becomes about 0.33, which puts
        // that ripple at y = -65 with a length near 80. Nearer ones grow longer and thicker.
        const py = between(0, 1) ** 1.6;
        return line(
          `M${between(-900, 900) + 26 * Math.sin(clock * 0.9 + i)} ${-210 + 440 * py}h${30 + 150 * py}`,
          pale,
          3 + 6 * py,
          { opacity: 0.55 },
        );
      }) +
      (isLit
        ? fill(
            `M${x - 40 * scale} ${y}L${x - 90 * scale} ${y + 260 * scale}H${x + 90 * scale}L${x + 40 * scale} ${y}Z`,
            '#FFC85A',
            { opacity: 0.4 },
          )
        : '') +
      place(place(body, { scale: 1 }), { x, y, scale, turn: tilt }) +
      // It sits in the water, and not on it.
      disc(x, y + 6 * scale, one.wide * size * 0.6 * scale, deep, 15 * scale) +
      times(3, i => {
        // Three rings run a third of a cycle apart. Each has faded to nothing when its share
        // reaches 1, so the jump back to the hull goes unseen.
        const own = (clock * 0.5 + i / 3) % 1;
        return `<ellipse cx="${x}" cy="${y + 6 * scale}" rx="${(one.wide * size * 0.6 + 150 * own) * scale}" ry="${(18 + 30 * own) * scale}" fill="none" stroke="${pale}" stroke-width="5" opacity="${(0.8 * (1 - own)).toFixed(2)}"/>`;
      }) +
      (isLit ? shine(x, y - tall * 0.7 * scale, 330 * scale, '#FFC85A', 0.85) : ''),
    { left: isUpright(scene) ? -300 : -400, right: isUpright(scene) ? 300 : 400, top: -430, low: 130 },
    { hasGround: true, ...(isLit && { glow: shine(x, y - 60, 500 * scale, '#FFB84A', 0.5) }) },
  );
}

/** It plays, rings, strikes or starts, and nobody has touched it. */
export function sounding(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isMachine =
    /^(?:hoover|lawnmower|tractor|car|chainsaw|robot|sewingmachine|washingmachine|motorcycle|toaster)$/.test(one.name);
  // A machine is excluded even if the text says it plays, so notes and machine puffs don't appear
  // together.
  const isMusic = /\b(?:plays?|playing|music|song|melody|tune|sings?|waltz)\b/i.test(told) && !isMachine;
  const starts = from(0.16, 0.28);
  const small = one.tall < 330;
  // With guests in the picture the height limit falls from 360 to 230, which leaves them room.
  const size = Math.min((to.length ? 230 : 360) / one.tall, 460 / one.wide);
  const [tall, wide] = [one.tall * size, one.wide * size];
  const table = small && !isMachine;
  // For a small thing this is the top edge of the table drawn below, so the two numbers have to
  // change together.
  const ground = table ? -190 : 20;
  // Multiplying by starts keeps the thing still until it begins. Music sways slowly by up to 3,
  // other things rattle fast by up to 4.5; the drawing lifts it by the absolute value, so it hops
  // and never sinks into its support.
  const shake = starts * Math.sin(clock * (isMusic ? 6 : 34)) * (isMusic ? 3 : 4.5);
  const runs = isMachine ? from(0.42, 0.96) : 0;
  const x = mix(0, 230, runs);
  // Notes and steam leave from here, near the top right of the thing, and follow it when a machine
  // rolls away.
  const mouth: Point = [x + wide * 0.2, ground - tall * 0.8];
  const notes = isMusic
    ? times(9, i => {
        const own = (clock * 0.45 + i / 9) % 1;
        const tone = i % 2 ? '#FFE27A' : '#FFFFFF';
        return place(line('M0 0V-46L28 -54V-8', tone, 8) + disc(-9, 0, 12, tone, 9) + disc(19, -8, 12, tone, 9), {
          x: mouth[0] + (i % 2 ? 1 : -1) * 250 * own + 20 * Math.sin(own * 9),
          y: mouth[1] - 300 * own,
          scale: 0.7 + own * 0.8,
        });
      })
    : isMachine
      ? ''
      : times(6, i => {
          // Six arcs form three pairs: the lowest bit of i picks the side, and i >> 1 gives both
          // sides one phase. Arcs 4 and 5, for example, both run at 2/3.
          const [side, own] = [i % 2 ? 1 : -1, (clock * 1.1 + (i >> 1) / 3) % 1];
          const r = wide * 0.55 + 190 * own;
          return `<path d="M${x + side * r * 0.8} ${ground - tall * 0.5 - r * 0.55}Q${x + side * r * 1.25} ${ground - tall * 0.5} ${x + side * r * 0.8} ${ground - tall * 0.5 + r * 0.55}" fill="none" stroke="#FFE27A" stroke-width="12" stroke-linecap="round" opacity="${(1 - own).toFixed(2)}"/>`;
        });
  const guests = to.slice(0, 2).map((each, i) =>
    each.draw({
      x: i ? -400 : isUpright(scene) ? -270 : -350,
      y: 30,
      scale: each.isPerson ? 1 : seenAs(each, 260, 440),
      pose: isMusic ? answering('look', clock, starts, i) : answering('startle', clock, starts, i),
    }),
  );
  return shown(
    scene,
    (table
      ? rect(-330, -190, 660, 34, '#8A5A3C', 10) +
        rect(-290, -160, 36, 200, '#6E4630') +
        rect(254, -160, 36, 200, '#6E4630')
      : '') +
      (/\bnobody\b|\bby (?:itself|themselves)\b/.test(told) || to.length
        ? ''
        : onlookers(scene, { xs: [], part: starts })) +
      guests.join('') +
      one.draw({ x: x + shake, y: ground - Math.abs(shake) * 1.5, scale: size, turn: shake * 0.9 }) +
      (starts > 0.3 ? notes : '') +
      (isMachine ? puffs(clock, x - wide * 0.5, ground - tall * 0.3, starts, { colour: '#E8E4EC' }) : '') +
      (/\bkettle|teapot|whistl\w+|steam/i.test(told)
        ? puffs(clock, mouth[0] + 60, mouth[1], starts, { far: -120, colour: '#FFFFFF' })
        : ''),
    { left: isUpright(scene) ? -330 : -440, right: isUpright(scene) ? 330 : 440, top: table ? -690 : -520, low: 60 },
    /\b(?:cursed|haunted|ghost\w*|magic\w*|creepy)\b/i.test(told)
      ? { glow: shine(x, ground - tall * 0.5, 380, '#9AF0C0', 0.7 * starts) }
      : {},
  );
}
