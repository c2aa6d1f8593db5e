/*
 * Draws two discoveries: a container or doorway opened to show what fills it, and a building
 * standing on another world. In the first, the lid, the reaching hand and the flung pieces run on
 * overlapping ramps, and both the hand and the pieces need the mouth position that comes back from
 * opening the vessel. The second is mostly steady, with drifting dust and either a turning beam or
 * a warm light. Both hand their light back apart from the drawing, as glow.
 */
import { framed } from '../../framing';
import { disc, fill, many, mix, place, rect, shine, times } from '../../kit';
import { opened } from '../../opening';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { extra } from '../kit';
import { named } from '../props';

/** What was in it, and what stands where nobody has built anything. */

const TREASURE = /gold|coin|jewel|gem|diamond|treasure|crown|money|pearl/;

/** The lid goes up, and it is full of that; one has to take some out to believe it. */
export function trove(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, beat } = scene;
  const now = time * seconds;
  const one = by[0] ?? extra('a pirate captain');
  // Where one had to dig for it, it lies in its hole.
  const isDug = /\b(?:dig\w*|dug|buried|unearth\w*|pirates?|treasure)\b/i.test(beat.told ?? '');
  // A treasure chest is drawn with its gold in it.
  const vessel = /treasure/.test(to[0]!.name) ? (named('chest') ?? to[0]!) : to[0]!;
  const goods = what!;
  // Anything taller than 380 is treated as something one looks into upright: the goods are strewn
  // up its height, and none are flung or left lying.
  const isDoor = vessel.tall > 380;
  const tall = isDoor ? 520 : 250;
  const open = from(0.14, 0.34);
  const isRich = TREASURE.test(`${goods.name} ${goods.noun}`);
  // The longer side of one piece, which sets a single scale for every copy. In a chest it is 130;
  // in a doorway, wide goods get 150 and others 190, so goods of 300 by 100 are drawn at half
  // size.
  const each = Math.min(isDoor ? 190 : 130, goods.wide > goods.tall ? 150 : 200);
  const scale = each / Math.max(goods.wide, goods.tall);
  const draw = (put: Parameters<Player['draw']>[0]) => goods.draw({ ...put, isAloft: true, scale });
  // In a chest the pile is highest in the middle: at full rise it gains 76 there, but only 28 at
  // 120 to the side.
  const heap = (rise: number) =>
    many(isDoor ? 14 : 22, 6, ({ between }, i) => {
      const x = between(-0.4, 0.4) * (isDoor ? 230 : 300);
      return draw({
        x,
        y: (isDoor ? -between(0, 1) * tall * 0.8 : 40 - (1 - Math.abs(x) / 190) * 76 * rise) + (i % 3) * 8,
        turn: between(-70, 70),
      });
    });
  const { drawing, wide, mouth } = opened(vessel.thing!, tall, open, heap(from(0.3, 0.46)));
  const [grabs, lifts] = [from(0.44, 0.54), from(0.54, 0.72)];
  const size = 540 / one.tall;
  const x = -wide * 0.5 - 120;
  // Two moves in a row: grabs brings the hand from beside the body to the mouth, then lifts
  // carries it up to -470. Until the lid is 0.96 open this is not used, as the hand is on the lid
  // and rises with it.
  const hand = [
    mix(x + 120, mouth[0] - wide * 0.2, grabs) + mix(0, -90, lifts),
    mix(mix(-230, mouth[1] - 20, grabs), -470, lifts),
  ] as const;
  const body = one.draw({
    x,
    y: 30,
    scale: size,
    hands: open < 0.96 ? [undefined, [-wide * 0.4, -tall * (0.8 + 0.3 * open)]] : [undefined, hand],
    pose: {
      gaze: 0.9,
      nod: mix(12, -4, lifts),
      lean: mix(9, -3, lifts),
      face: lifts > 0.6 ? (isRich ? 'cheer' : 'puzzled') : open > 0.7 ? (isRich ? 'love' : 'shocked') : 'grin',
      wave: now,
    },
  });
  // Pieces leave 0.05 apart and each flies for 0.34 of the take, rising and then ending 190 below
  // the mouth.
  const flung = times(5, i => {
    const own = Math.min(1, Math.max(0, (time - 0.36 - i * 0.05) / 0.34));
    return own > 0 && own < 1 && !isDoor
      ? draw({
          x: (i - 2) * 150 * own,
          y: mouth[1] - Math.sin(own * Math.PI) * 300 + own * 190,
          turn: own * 360 * (i % 2 ? 1 : -1),
        })
      : '';
  });
  // A piece lies on the ground only after its flight is over: the first flight ends at 0.70 and
  // its piece lies there from 0.74, the last at 0.90 for both.
  const lying = times(5, i =>
    time > 0.74 + i * 0.04 && !isDoor
      ? draw({ x: (i - 2) * 160 + (i > 1 ? 60 : -60), y: 90 + (i % 2) * 20, turn: 60 + i * 50 })
      : '',
  );
  // The sandy edge comes after the vessel and covers its foot, so that it seems sunk in the hole;
  // the darker discs and the shovel go behind.
  return {
    drawing:
      (isDug
        ? disc(0, 34, wide * 0.78, '#8A6238', 46) +
          disc(0, 40, wide * 0.68, '#5A3E28', 34) +
          place(propOf({ name: 'shovel' }, 330), { x: wide * 0.5 + 120, y: 40, turn: 13 })
        : '') +
      drawing +
      (isDug
        ? fill(
            `M${-wide * 0.86} 66Q${-wide * 0.6} 8 ${-wide * 0.3} 40T${wide * 0.3} 38T${wide * 0.86} 66Q0 100 ${-wide * 0.86} 66Z`,
            '#E8C88A',
          )
        : '') +
      lying +
      body +
      (grabs > 0.9 ? draw({ x: hand[0], y: hand[1] + 90, turn: 9 * Math.sin(now * 4) }) : '') +
      flung,
    glow: isRich ? shine(mouth[0], mouth[1], 420 * open, '#FFD86A', 0.7) : undefined,
    view: framed(scene, { left: x - 190, right: wide * 0.5 + 190, high: 690, fill: 1, push: 0.1 }),
    isAlone: true,
  };
}

/** A house, a tree or a phone box on another world: with the stars behind it, and a light that is on. */
const WHERE = /\b([a-z]+) on (?:the )?(?:planet )?(?:mars|moon|saturn|venus|jupiter)\b/i;
/**
 * With nobody named, the building comes from the words, as in "phone on the moon", or else is a
 * house. The word found must be one that named knows, since the result is used unchecked.
 */
export function outpost(scene: Scene): Shown {
  const { by, to, time, seconds, side, top, beat } = scene;
  const now = time * seconds;
  const isTall = top > 1000;
  const one = to[0] ?? named(WHERE.exec(beat.told ?? '')?.[1] ?? 'house')!;
  const size = Math.min((isTall ? 1040 : 590) / one.tall, (side * 1.1) / one.wide);
  const [x, high] = [side * 0.16, one.tall * size];
  const isLighthouse = /lighthouse/.test(`${one.name} ${beat.told}`);
  const turn = now * 50;
  // A beam turning on a flat circle, seen from the side: the cosine shortens it to nothing at 90
  // degrees, where it is also faintest, and at 0 it is 1700 long with an opacity of 0.66. Two of
  // them, 180 apart, make the lamp.
  const ray = (a: number) => {
    const wide = Math.cos((a * Math.PI) / 180);
    return fill(`M0 -12L${1700 * wide} ${-150 - 60 * Math.abs(wide)}V${150 + 60 * Math.abs(wide)}L0 12Z`, '#FFF1C0', {
      opacity: 0.16 + 0.5 * Math.abs(wide),
    });
  };
  const people = by.slice(0, 2).map((person, i) =>
    person.draw({
      x: -side * 0.42 + i * 150,
      y: 90,
      scale: Math.min(0.9, 420 / person.tall),
      pose: { gaze: 0.9, nod: -6, wind: 0.1, wave: now },
    }),
  );
  return {
    drawing:
      one.draw({ x, y: 30, scale: size }) +
      disc(x, 34, one.wide * size * 0.6, '#2A1020', 22, { opacity: 0.25 }) +
      people.join('') +
      many(26, 6, ({ between }) => {
        // The remainder wraps each streak from the right end back to the left, over a stretch of
        // 2600 that takes nearly 14 seconds to cross.
        const at = ((between(0, 2600) + now * 190) % 2600) - 1300;
        return rect(at, between(-120, 140), between(30, 90), 3, '#FFE0C0', 2, { opacity: 0.35 });
      }),
    glow: isLighthouse
      ? place(ray(turn) + ray(turn + 180), { x, y: 30 - high * 0.88 }) + shine(x, 30 - high * 0.88, 240, '#FFF1C0', 0.9)
      : shine(x, -high * 0.4, high * 0.6, '#FFD890', 0.4),
    view: { x: 0, y: isTall ? -600 : -262, zoom: mix(1, 1.1, time), isExact: true },
    isAlone: true,
  };
}
