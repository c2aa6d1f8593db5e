import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { onSill } from '../beasts/sill';
import { facedOf } from '../beasts/sitter';
import { answering, clockOf, isUpright, onlookers, puffs, seenAs, shown } from '../kit';

/** Still lives that aren't still: what stands at a window, what floats, and what begins to sound by itself. */

const SKIES = {
  day: ['#6EB4E8', '#CDE8F2', '#7FB46A'],
  dawn: ['#8E9AD8', '#FFC8B0', '#6E9A7A'],
  dusk: ['#4A3A86', '#F08A6A', '#4A5A6A'],
  night: ['#0C1238', '#2C3A80', '#141C3C'],
  wet: ['#48607E', '#9AB2C0', '#4E6E68'],
  wetNight: ['#0A1026', '#28365E', '#10182C'],
} as const;

/** A wide window with its sill, the weather behind it, and on it, large, whatever is told of. */
export function sill(scene: Scene): Shown {
  const { by, to, beat, where } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isNight = where?.hour === 'night';
  const isStormy = /\b(?:\w*storm|thunder|lightning)\b/i.test(told);
  const isWet = isStormy || /\b(?:rain\w*|drizzl\w*|pours?|pouring|downpour)\b/i.test(told);
  const isSnowy = /\b(?:snow\w*|blizzard|winter|christmas)\b/i.test(told);
  const flash = isStormy && clock % 2.6 < 0.22;
  const [high, low, land] = SKIES[isWet ? (isNight ? 'wetNight' : 'wet') : (where?.hour ?? 'day')];
  const [W, T, B] = [620, -1040, -150];
  const sky =
    rect(-W, T, 2 * W, B - T, flash ? '#E8ECFF' : high) +
    rect(-W, T + 330, 2 * W, B - T - 330, flash ? '#F4F6FF' : low, 0, { opacity: 0.75 }) +
    (isNight && !isWet && !isSnowy
      ? many(40, 5, ({ between }) =>
          disc(between(-W, W), between(T, -480), between(2, 5), '#FFFFFF', undefined, { opacity: 0.8 }),
        )
      : '') +
    (isWet || isSnowy
      ? ''
      : isNight
        ? disc(330, T + 190, 70, '#FFF4D0') + disc(360, T + 172, 60, high)
        : disc(330, T + 210, 80, '#FFF0B0')) +
    fill(`M${-W} ${B}V-400Q-300 -520 40 -390T${W} -430V${B}Z`, isSnowy ? (isNight ? '#7A90C8' : '#F0F4FA') : land) +
    times(5, i =>
      place(
        fill('M-60 0L0 -190L60 0Z', isSnowy ? '#5A7A8A' : '#2E5A4E') +
          (isSnowy ? fill('M-30 -96L0 -190L30 -96Q0 -120 -30 -96Z', '#FFFFFF') : ''),
        { x: -480 + i * 240, y: -370 + (i % 2) * 40, scale: 0.9 + (i % 3) * 0.2 },
      ),
    );
  const falls = isWet
    ? // Drops run down the pane, each in its own way.
      many(46, 7, ({ between }, i) => {
        const [x, fast] = [between(-W, W), between(120, 520)];
        const y = T + ((between(0, 900) + clock * fast) % (B - T));
        return (
          line(`M${x} ${y - between(24, 90)}Q${x + 5} ${y - 20} ${x} ${y}`, '#FFFFFF', 5, { opacity: 0.5 }) +
          disc(x, y, 6 + (i % 3) * 2, '#F0F8FF', 9, { opacity: 0.85 })
        );
      }) +
      many(40, 8, ({ between }) => {
        const y = T + ((between(0, 900) + clock * 1500) % (B - T));
        return line(`M${between(-W, W)} ${y}l-10 60`, '#FFFFFF', 3, { opacity: 0.4 });
      })
    : isSnowy
      ? many(60, 9, ({ between }, i) =>
          disc(
            between(-W, W) + 24 * Math.sin(clock + i),
            T + ((between(0, 900) + clock * between(60, 130)) % (B - T)),
            between(5, 12),
            '#FFFFFF',
            undefined,
            { opacity: 0.9 },
          ),
        )
      : '';
  const wood = isNight ? '#8A6A58' : '#F6EEDF';
  const edge = isNight ? '#5E4640' : '#D8C8AE';
  const room = isNight ? '#4A2E3E' : '#D88A6A';
  const frame =
    `<path fill-rule="evenodd" fill="${room}" d="M-2400 -2600H2400V900H-2400ZM${-W} ${T}V${B}H${W}V${T}Z"/>` +
    rect(-W - 34, T - 34, 2 * W + 68, 44, wood) +
    rect(-W - 34, T, 44, B - T, wood) +
    rect(W - 10, T, 44, B - T, wood) +
    rect(-14, T, 28, B - T, wood) +
    rect(-W, T + 330, 2 * W, 22, wood) +
    rect(-W - 90, B - 20, 2 * W + 180, 66, wood, 10) +
    rect(-W - 90, B + 26, 2 * W + 180, 20, edge, 8);
  const drape = (side: number) =>
    fill(
      `M${side * (W + 110)} ${T - 120}H${side * (W - 150)}Q${side * (W - 90)} -700 ${side * (W - 30)} -470Q${side * (W + 20)} -300 ${side * (W - 6)} ${B + 160}H${side * (W + 130)}Z`,
      isNight ? '#8A2E44' : '#C8443E',
    );
  const all = [...by, ...to].slice(0, 4);
  const gap = 760 / Math.max(2, all.length);
  // A candle in a jar is seen through it.
  const isInside = all.length === 2 && /\bin (?:an? |the )?(?:\p{L}+ )?(?:jar|glass|bottle|lantern|bowl)\b/u.test(told);
  const things = all.map((one: Player, i) => {
    const x = all.length === 1 || isInside ? 0 : (i - (all.length - 1) / 2) * gap;
    if (one.isPerson) {
      // On the sill, with their knees up, and their eyes on what is out there.
      return one.draw({
        x,
        y: B + 8,
        scale: 0.92,
        isAloft: true,
        flip: i > 0,
        hands: [
          [x + 96, B - 190],
          [x + 110, B - 170],
        ],
        pose: {
          legs: [
            [96, 30],
            [84, 20],
          ],
          lean: -8,
          gaze: 1,
          nod: -3,
          face: 'tender',
        },
      });
    }
    const high2 = Math.min(440, Math.max(one.isPerson ? 0 : 250, one.tall));
    const isAnimal = /^(?:cat|kitten|dog|puppy|bird|owl|mouse|rabbit|robin|raven|squirrel)$/.test(one.noun);
    const pet = onSill(one, x, B, told, clock, all.length);
    if (pet) return pet;
    const size = Math.min((isInside && !i ? 190 : high2) / one.tall, 430 / one.wide);
    const isHot =
      /^(?:cup|mug|teacup|teapot|coffee|tea|soup|cocoa)$/.test(one.name) || /\b(?:tea|coffee|cocoa)\b/.test(one.noun);
    const isLit = /candle|lantern|lamp|pumpkin|jackolantern/.test(one.name);
    const top = B - one.tall * size;
    return (
      disc(x, B + 2, one.wide * size * 0.5, '#00000040', 12) +
      one.draw({
        x,
        y: B + 4,
        scale: size,
        isAloft: true,
        opacity: isInside && i ? 0.6 : 1,
        turn: isAnimal ? 1.6 * Math.sin(clock * 2) : 0,
        as: isAnimal ? { gait: 'sit' } : {},
      }) +
      (isHot
        ? times(3, k => {
            const own = (clock * 0.4 + k / 3) % 1;
            return line(`M${x - 34 + k * 26} ${top - 90 * own}q16 -26 0 -50q-16 -24 0 -46`, '#FFFFFF', 11, {
              opacity: 0.75 * Math.sin(own * Math.PI),
            });
          })
        : '') +
      (isLit ? shine(x, top + 40, 250 + 16 * Math.sin(clock * 9), '#FFC85A', 0.7) : '')
    );
  });
  // Whoever is alone there is seen from near by.
  const isNear = all.length === 1 && facedOf(all[0]!) !== undefined;
  return {
    drawing: sky + falls + frame + drape(-1) + drape(1) + things.join(''),
    view: {
      x: 0,
      y: isUpright(scene) ? (isNear ? -430 : -400) : -350,
      zoom: (isUpright(scene) ? (isNear ? 1.4 : 1.05) : 1.22) * (1 + 0.12 * scene.time),
      isExact: true,
    },
    isAlone: true,
    hasGround: true,
    ...(isNight && { glow: shine(0, -200, 700, '#FFC88A', 0.3) }),
  };
}

/** From far away to right before us, with its light on the water. */
export function floating(scene: Scene): Shown {
  const { by, to, where, beat, from } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const isNight = where?.hour === 'night';
  const [deep, pale] = isNight ? ['#0C1C4A', '#2E4E9A'] : ['#2E7EA8', '#8ED0E0'];
  const near = from(0.02, 0.74);
  const scale = mix(0.34, 1, near);
  const y = mix(-214, -26, near) + 9 * Math.sin(clock * 2.2) * scale;
  const x = mix(isUpright(scene) ? 150 : 330, 0, near) + 40 * Math.sin(near * 7) * (1 - near);
  const size = Math.min(300 / one.tall, 430 / one.wide);
  const tilt = 4 * Math.sin(clock * 1.8);
  const isLit =
    [one, ...to].some(({ name }) => /candle|lantern|lamp/.test(name)) ||
    /\b(?:candles?|lanterns?|glowing)\b/i.test(beat.told ?? '');
  const tall = one.tall * size;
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
  const isMusic = /\b(?:plays?|playing|music|song|melody|tune|sings?|waltz)\b/i.test(told) && !isMachine;
  const starts = from(0.16, 0.28);
  const small = one.tall < 330;
  const size = Math.min((to.length ? 230 : 360) / one.tall, 460 / one.wide);
  const [tall, wide] = [one.tall * size, one.wide * size];
  const table = small && !isMachine;
  const ground = table ? -190 : 20;
  const shake = starts * Math.sin(clock * (isMusic ? 6 : 34)) * (isMusic ? 3 : 4.5);
  const runs = isMachine ? from(0.42, 0.96) : 0;
  const x = mix(0, 230, runs);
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
