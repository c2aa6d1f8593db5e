/*
 * Draws craft that arrive, fight each other, blow up or are let go from a hand. Each function
 * works out its phases from the scene's progress, such as flight, impact and blast, and leaves out
 * what hasn't begun or is over. Light goes into glow, apart from the solid drawing, in the duel
 * and the explosion. Craft come in very different sizes, so they are scaled or framed by their own
 * measures first.
 */
import { SMOKES } from '../../../script';
import { framed } from '../../framing';
import { disc, fill, flame, line, many, mix, place, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { explosion, puff, smoke, starlines } from '../../ways';
import { isInSpace } from './kinds';

/** Fleets, battles among the stars, and what blows up. */

/** Out of the clouds or out of nowhere, larger and larger. */
export function arriving(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const now = time * seconds;
  const inSpace = isInSpace(scene);
  // More than three craft, a crowd or a word for many makes it a fleet, which is drawn as 17 ships
  // however few players there are. The ships reuse the players in turn, so by must not be empty.
  const isFleet =
    by.length > 3 ||
    by.some(one => one.part.isCrowd) ||
    /\b(?:fleet|armada|squadron|hundreds?|dozens?)\b/.test(scene.beat.told ?? '');
  const [lead] = by as [Player, ...Player[]];
  const size = Math.max(lead.wide, lead.tall);
  const jumps = /\b(?:hyperspace|warp|jump\w*)\b/.test(scene.beat.told ?? '');
  const ships = many(isFleet ? 17 : Math.min(3, by.length), 13, ({ between }, i) => {
    const one = by[i % by.length]!;
    const near = isFleet ? between(0.12, 0.5) : 1 / (1 + i * 0.4);
    const start = isFleet ? between(0, 0.5) : 0.05;
    // With a jump a ship is there within a tenth of the scene, at full scale and with a streak
    // behind it. Otherwise it takes 0.6 and grows from a fifth of its scale.
    const part = from(start, jumps ? start + 0.1 : start + 0.6);
    if (part <= 0) return '';
    // The lead's larger side becomes 900 units at near = 1. The others use the same measure, so
    // their sizes relative to the lead survive. Without a fleet, near is 1, 0.71 and 0.56 for the
    // three ships.
    const k = (900 / size) * near;
    const [x, y] = [
      isFleet ? between(-620, 620) : i * (i % 2 ? 330 : -330),
      isFleet ? between(-760, -130) : -360 - i * 60,
    ];
    const streak = jumps && part < 1 ? line(`M${x - 900 * (1 - part)} ${y - 20}H${x}`, '#CFE4FF', 16 * near) : '';
    return (
      streak +
      one.draw({
        x: x + now * 12 * near,
        y: y + (one.tall * k) / 2,
        scale: k * (jumps ? 1 : mix(0.2, 1, part ** 1.4)),
        isAloft: true,
        opacity: Math.min(1, part * 3),
      })
    );
  });
  const veil = inSpace
    ? ''
    : many(9, 5, ({ between }) =>
        puff(
          between(-1, 1) * (180 + 900 * from(0.15, 0.9)),
          between(-700, -200),
          between(150, 300),
          '#F4EEE8',
          0.9 * (1 - from(0.4, 0.9)),
        ),
      );
  return { drawing: ships + veil, view: { x: 0, y: -380, zoom: mix(1, 1.06, time), isExact: true }, isAlone: true };
}

/** Light from one to the other, until one of them has had enough. */
export function duelling(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const [one, second] = by as [Player, ...Player[]];
  const other = to[0] ?? second!;
  const now = time * seconds;
  // Makes a craft 560 units wide but never enlarges it more than 1.4 times: 1120 wide gives 0.5,
  // and 200 wide stops at 1.4.
  const k = (of: Player) => Math.min(1.4, 560 / of.wide);
  const [a, b] = [
    { x: -440, y: -190 + 40 * Math.sin(now * 1.7) },
    { x: 440, y: -430 + 40 * Math.sin(now * 1.3 + 2) },
  ];
  const shots = times(9, i => {
    // A shot starts every 0.22 seconds, flies while own is below 1 and then glows at its goal
    // until 1.2. That glow starts with a radius of 120 and shrinks to nothing.
    const own = now * 1.5 - i * 0.33;
    if (own < 0 || own > 1.2) return '';
    const [start, end] = i % 2 ? [b, a] : [a, b];
    const at = Math.min(1, own);
    const [x, y] = [mix(start.x, end.x, at), mix(start.y, end.y, at) - 70];
    return at < 1
      ? line(`M${x} ${y}l${(end.x - start.x) * 0.09} ${(end.y - start.y) * 0.09}`, i % 2 ? '#FF5A4A' : '#7AF0A0', 13)
      : shine(x, y, 120 * (1.2 - own) * 5, '#FFD08A', 0.9);
  });
  // The blast begins at time 0.74, and below 0 it hasn't started. The loser is dropped at 0.4,
  // about time 0.845, while the explosion is still going on over it.
  const end = (time - 0.74) * 3.8;
  return {
    drawing:
      starlines(now * 420, 0.12) +
      one.draw({ ...a, scale: k(one), isAloft: true, turn: 5 * Math.sin(now * 1.7) }) +
      (end < 0.4
        ? other.draw({
            ...b,
            scale: k(other),
            flip: true,
            isAloft: true,
            turn: 7 * Math.sin(now * 1.3),
            as: { isCracked: time > 0.55 },
          })
        : '') +
      explosion(b.x, b.y - 70, 260, end),
    glow: shots + (end > 0 && end < 1 ? shine(b.x, b.y - 70, 700 * (1 - end), '#FFC47A', 0.9) : ''),
    view: { x: 0, y: -370, zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}

/** Light, fire, and little is left. */
export function exploding(scene: Scene): Shown {
  const { to, by, from, time, seconds, beat } = scene;
  const one = (to.find(each => !each.isPerson) ?? by[0])!;
  const now = time * seconds;
  const size = Math.max(one.tall, one.wide * 0.8);
  const part = from(0.26, 1.05);
  // A colour without an entry in SMOKES leaves colour undefined. The smoke is then dark and flames
  // are drawn, which coloured smoke goes without.
  const tone = SMOKES[beat.colour ?? ''];
  const colour = tone && `rgb(${tone.join()})`;
  // Before the blast there is a faint tremble of 0.4 percent of size. The blast starts a stronger
  // one that dies away quickly, to about a twentieth at part 0.5. The view shakes by the same
  // amount.
  const shake = part > 0 ? size * 0.03 * Math.exp(-part * 6) * Math.sin(now * 60) : size * 0.004 * Math.sin(now * 50);
  const view = framed(scene, { left: -size * 1.2, right: size * 1.2, high: size * 1.9, fill: 0.92, push: 0 });
  return {
    drawing:
      (part < 0.08 ? one.draw({ x: shake }) : one.draw({ as: { isCracked: true, isAged: true }, turn: -4 })) +
      (part > 0.1 && !colour
        ? place(flame(now), { x: -size * 0.26, scale: size / 520 }) +
          place(flame(now, 0.4), { x: size * 0.2, scale: size / 640 })
        : '') +
      explosion(0, -one.tall * 0.5, size * 0.72, part, { colour }) +
      (part > 0.2
        ? smoke(0, -one.tall * 0.8, now * 0.4, {
            colour: colour ?? '#3E3A44',
            size: size * 0.2,
            drift: size * 0.2,
            rise: size * 1.2,
            count: 9,
          })
        : '') +
      many(12, 8, ({ between }) => {
        // Pieces fly on a parabola, with the part * part term as gravity. For up = 1 a piece is
        // highest at part 0.375 and back at its starting height at 0.75.
        const [way, up] = [between(-1, 1), between(0.5, 1.3)];
        return part <= 0
          ? ''
          : fill('M-8 0L2 -12L12 2L0 9Z', '#2E2A34', {
              transform: `translate(${way * size * 1.3 * part} ${-one.tall * 0.5 - up * size * 1.8 * part + size * 2.4 * part * part}) rotate(${700 * part}) scale(${(size / 260).toFixed(2)})`,
            });
      }) +
      disc(0, 4, size * 0.5 * Math.min(1, part * 4), '#1C1620', size * 0.06, { opacity: 0.5 }),
    glow: part > 0 && part < 0.7 ? shine(0, -one.tall * 0.5, size * 2.2 * (1 - part), '#FFD9A0', 1 - part) : undefined,
    view: { ...view, x: shake, y: view.y + shake },
    isAlone: true,
  };
}

/** Out of somebody's hand, and they look after it. */
export function released(scene: Scene): Shown {
  const { by, to, others, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  // The owner is the first person among the targets and then the others. There has to be one,
  // since the drawing is measured from their height.
  const owner = [...to, ...others].find(each => each.isPerson)!;
  const part = from(0.25, 1) ** 1.3;
  const hand = [owner.tall * 0.2, -owner.tall * 0.86] as const;
  // Small things are enlarged to about a third of the owner's height so that they can be seen: 100
  // tall beside an owner of 600 gives 2.04. Larger things keep their size.
  const k = Math.max(1, (owner.tall * 0.34) / one.tall);
  const view = framed(scene, {
    left: -owner.tall * 0.7,
    right: owner.tall * 0.9,
    high: owner.tall * 2,
    fill: 0.95,
    push: 0,
  });
  return {
    drawing:
      owner.draw({
        x: -40,
        hands: [undefined, part > 0 ? [hand[0] + 14, -owner.tall * 0.8] : hand],
        pose: { gaze: 0.4, nod: -12 * Math.min(1, part * 2), face: 'tender' },
      }) +
      one.draw({
        x: hand[0] + owner.tall * 0.4 * part,
        y: hand[1] - owner.tall * 0.72 * part,
        isAloft: true,
        turn: 7 * Math.sin(time * seconds * 2),
        scale: k,
      }),
    view,
    isAlone: true,
  };
}
