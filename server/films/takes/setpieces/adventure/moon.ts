/*
 * Walks a figure over the moon to something that shouldn't be there: a door with a garden behind
 * it, or a prop. The walk, the reaching, the opening and the gladness follow each other as
 * progress values, and the pose, the find and the light are all worked out from them. A door gives
 * light as it opens, while a prop does so once the figure is glad. A small prop may be lifted into
 * the arms, and then it is drawn along with the figure instead of on the ground.
 */
import { beam } from '../../../../../art/lib/svg';
import { framed } from '../../framing';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { moonscape } from '../legends/feats';

/** Somebody finds something up there that can't be there. */

/** A garden on a summer's day, where there should be nothing at all. */
const garden = (now: number) =>
  rect(-130, -440, 260, 440, beam(['#5AB8F0', '#C8F0F8'], 0, -440, 0, -120)) +
  disc(60, -360, 36, '#FFF4B8') +
  fill('M-130 -150Q-60 -210 10 -160T130 -180V0H-130Z', '#7AC86A') +
  fill('M-130 -90Q0 -140 130 -80V0H-130Z', '#4EA858') +
  rect(-66, -250, 20, 130, '#8A5A3A') +
  disc(-56, -276, 62, '#5AB45E') +
  times(
    9,
    i =>
      line(`M${-110 + i * 27} -8v-30`, '#3A8A48', 5) +
      disc(-110 + i * 27 + 2 * Math.sin(now * 2 + i), -42, 11, ['#FF7A9A', '#FFD24A', '#FFFFFF'][i % 3]!),
  ) +
  fill(
    `M${20 + 30 * Math.sin(now)} ${-230 + 14 * Math.cos(now * 1.3)}q14 -14 20 0q12 -12 18 4q-14 10 -38 -4Z`,
    '#FFFFFF',
  );

export function moonfind(scene: Scene): Shown {
  const { by, what, from, time, seconds, top, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  const one = by[0]!;
  // Without a prop the find is a door, and so is a prop with "door" or "gate" anywhere in its
  // name.
  const isDoor = what === undefined || /door|gate/.test(what.name);
  // `opens` stays 0 for a prop, so whatever hangs on the leaf can use it without asking what was
  // found.
  const [comes, near, opens, glad] = [from(0, 0.3), from(0.34, 0.46), isDoor ? from(0.5, 0.78) : 0, from(0.6, 0.76)];
  const spot = 150;
  // Everybody comes out 520 tall, whatever size they are drawn at.
  const size = 520 / one.tall;
  const x = mix(-420, -110, comes);
  // Drops to 0 on arrival, which stops both the stride and the hop at once.
  const steps = comes < 1 ? 1 : 0;
  const stride = Math.sin(now * 5) * steps;
  // The absolute value turns both halves of the wave into a hop upwards, so the figure never dips
  // below the ground.
  const hop = Math.abs(Math.sin(now * 5)) * 40 * steps;
  const thing = isDoor ? undefined : what;
  // Kept between 210 and 560: a prop 100 tall would get 130 and is raised to 210, one of 300 gets
  // 390, one of 500 is held at 560. A door leaves it at 0.
  const high = thing ? Math.min(560, Math.max(210, thing.tall * 1.3)) : 0;
  const isLow = high > 0 && high < 330;
  // Only a low prop makes them kneel. They are up again by 0.66, so the gladness that starts at
  // 0.6 is mostly seen standing.
  const kneels = isLow ? near * (1 - from(0.6, 0.66)) : 0;
  // The handle goes from x 54 to -16 as the door opens, and the hand follows it.
  const handle = [spot - 96 - 70 * opens, -190] as const;
  // Needs a small prop as well as a word for holding it; otherwise it stays 0 and the prop remains
  // on the ground.
  const hugs = thing && thing.high < 0.8 && /\b(?:hug|cuddl|pick|hold|take)\w*\b/i.test(told) ? from(0.62, 0.74) : 0;
  // Holding comes first, then reaching, and that ends the moment gladness starts, so the arm
  // angles can show it. The legs switch between kneeling and walking at 0.5 instead of blending.
  const person = one.draw({
    x,
    y: 34 - hop,
    scale: size,
    hands:
      hugs > 0.2
        ? [
            [x + 96, -262],
            [x + 90, -196],
          ]
        : near > 0.3 && !glad
          ? [isDoor ? [handle[0], handle[1]] : [spot - 70, -high * 0.5], undefined]
          : undefined,
    pose: {
      legs:
        kneels > 0.5
          ? [
              [84, 2],
              [6, -84],
            ]
          : [
              [14 + 30 * stride, 6],
              [-14 - 30 * stride, -14],
            ],
      arms: [
        [mix(24, 64, glad), mix(20, 110, glad)],
        [mix(-24, -58, glad), mix(-20, -120, glad)],
      ],
      gaze: 0.95,
      face: glad > 0.3 ? (/\bscar|fear|afraid|run/i.test(told) ? 'fear' : 'surprise') : near > 0.3 ? 'puzzled' : 'calm',
      felt: glad,
      lean: isDoor ? -5 * glad : 4 * near,
    },
  });
  // The leaf swings to us, and is seen from its edge.
  const wide = 242 * Math.cos((opens * 74 * Math.PI) / 180);
  // The leaf is hinged at x 120 and narrows with the cosine, from 242 to about 67 at 74 degrees,
  // while its free edge grows taller as it nears us. The garden is always there, cut to the
  // opening, and the leaf painted over it hides it until it swings.
  const door = isDoor
    ? place(
        rect(-146, -470, 292, 476, '#6A3E2A', 8) +
          rect(-122, -446, 244, 452, '#FFF8D8') +
          `<clipPath id="ajar"><path d="M-120 -444H120V4H-120Z"/></clipPath><g clip-path="url(#ajar)">${garden(now)}</g>` +
          fill(`M120 -444L${120 - wide} ${-444 - 40 * opens}V${4 + 26 * opens}L120 4Z`, '#C8484A') +
          fill(
            `M${120 - wide * 0.14} ${-410 - 4 * opens}L${120 - wide * 0.86} ${-410 - 32 * opens}V${-250 - 8 * opens}L${120 - wide * 0.14} -250ZM${120 - wide * 0.14} -210L${120 - wide * 0.86} ${-210 + 4 * opens}V${-40 + 18 * opens}L${120 - wide * 0.14} -40Z`,
            '#A83238',
          ) +
          disc(120 - wide * 0.86, -222, 12, '#F2C84A'),
        { x: spot + 30, y: 30 },
      )
    : '';
  // The light on the ground, the shine and the drifting specks all hang on this one value, so
  // nothing glows before there is a reason.
  const lit = isDoor ? opens : glad;
  return {
    drawing:
      moonscape(scene) +
      (lit > 0
        ? fill(`M${spot - 90} 30H${spot + 150}L${spot + 250} 330H${spot - 420}Z`, '#FFF4C0', {
            opacity: isDoor ? 0.4 * lit : 0,
          })
        : '') +
      (thing && !hugs
        ? disc(spot, 34, thing.wide * 0.5, '#6C7290', 14) +
          place(propOf(thing.thing!, high), { x: spot + 20, y: 34, turn: 2 * Math.sin(now * 2) * glad })
        : '') +
      door +
      times(6, i => (comes > i / 6 ? disc(-420 + i * 52, 52 + (i % 2) * 12, 17, '#6C7290', 6) : '')) +
      (hugs && thing
        ? place(propOf(thing.thing!, Math.min(high, 250)), {
            x: mix(spot + 20, x + 104, hugs),
            y: mix(34, -120, hugs),
            turn: 4 * Math.sin(now * 3),
          }) + person
        : person),
    glow:
      shine(spot + 20, isDoor ? -230 : 30 - high * 0.6, (isDoor ? 520 : 340) * lit, '#FFF0B0', 0.8 * lit) +
      many(lit > 0 ? 24 : 0, 6, ({ between }, i) => {
        // Each speck runs from 0 to 1 at its own speed and then starts over, so they don't move as
        // one.
        const own = (now * between(0.2, 0.5) + between(0, 1)) % 1;
        // It drifts to the left and upwards, and is fully faded at the end of its run, which hides
        // the jump back.
        return disc(
          spot + between(-90, 90) - 260 * own,
          -60 - 320 * between(0, 1) * own,
          between(4, 9),
          i % 2 ? '#FFF6C8' : '#FFD0E4',
          undefined,
          { opacity: lit * (1 - own) },
        );
      }),
    view: framed(scene, { left: top > 1000 ? -235 : -300, right: 350, high: 690, fill: 0.98, push: 0.1 }),
    hasGround: true,
    isAlone: true,
  };
}
