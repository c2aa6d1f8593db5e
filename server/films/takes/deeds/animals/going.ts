/*
 * Scenes of animals that walk, follow, leap or fly. For walking and level flight the figures keep
 * their places in the picture, and the distance covered is handed on as `passed`, while the same
 * distance drives their steps and whatever their feet throw up. Leaps and take-offs move the
 * figures themselves instead and report no distance. Words in the told text choose variants such
 * as snow tracks, spray or a rising flight. A layout always comes before the view, because the
 * frame is fitted to its bounds.
 */
import { framed, inPack, inRow, isClose } from '../../framing';
import { disc, fill, flock, many, mix, sway } from '../../kit';
import type { Player, Scene, Shown, View } from '../../stage';
import { clouds, repeated } from '../../ways';
import { isHasty } from '../moving';
import { gathered, onWing, paceOf, stepOf } from './bodies';

/** Animals on their way: the camera goes with them, as near as they are small. */

const seen = (drawing: string, view: View, more: Partial<Shown> = {}): Shown => ({
  drawing,
  view,
  isAlone: true,
  ...more,
});

/**
 * The beat may have no text, so the setting alone can still decide about snow, water or clouds.
 */
const toldOf = ({ beat, setting }: Scene) => `${beat.told ?? ''} ${setting}`;

/** What flies up behind their feet, or lies there after them. */
function wake(scene: Scene, gone: number, left: number, size: number, isFast: boolean) {
  const told = toldOf(scene);
  // Tracks end near the left side of the group, so they appear behind the animals and not in front
  // of them.
  const tracks = /\bsnow|\btracks\b|\bfootprints\b|\bwinter\b/.test(told)
    ? repeated(size * 0.42, gone, (x, i) =>
        x < left + size * 0.3 ? disc(x, i % 2 ? 5 : 13, size * 0.05, '#6E86B4', size * 0.022, { opacity: 0.6 }) : '',
      )
    : '';
  if (!isFast) return tracks;
  // The words have no closing boundary, so "rain" also matches "raining". Water is tested before
  // snow and wins the colour when both are told.
  const isWet = /\b(?:wave|surf|beach|water|sea|river|shore|rain|puddle)/.test(told);
  const tone = isWet ? '#E4F4FF' : /\bsnow/.test(told) ? '#FFFFFF' : '#D8C4A0';
  return (
    tracks +
    many(isWet ? 26 : 14, 4, ({ between }, i) => {
      // Driven by distance and not by time, so dust keeps pace with the feet. One loop takes 700
      // units, and the index spreads the specks out: at 700, speck 2 is at 0.274 of its way.
      const own = (gone / 700 + i * 0.137) % 1;
      return disc(
        left + size * 0.5 - own * size * between(0.5, 1.1),
        -own * (1 - own) * size * between(0.3, isWet ? 1.5 : 0.7),
        size * between(0.014, isWet ? 0.03 : 0.075) * (0.5 + own),
        tone,
        undefined,
        { opacity: (isWet ? 0.9 : 0.4) * (1 - own) },
      );
    })
  );
}

/** What it carries hangs from its mouth, or lies on its back. */
function carrying(what: Player | undefined, [x, y]: readonly [number, number], one: Player) {
  if (!what) return '';
  // Aims at 80% of the carrier's height within limits: for a carrier 200 tall, a load of 100 gets
  // 1.6, one of 50 stops at 2 and one of 800 at 0.5. The load hangs below the mouth, but at least
  // 4 above the ground.
  const scale = Math.min(2, Math.max(0.5, (one.tall * 0.8) / what.tall));
  return what.draw({ x: x + one.wide * 0.08, y: Math.min(-4, y + what.tall * scale * 0.92), scale, isAloft: true });
}

/** One behind the other: whoever leads is ahead. */
export function going(scene: Scene): Shown {
  const { by, what, time, seconds } = scene;
  const isFast = isHasty(scene);
  const pack = inPack(gathered(by).slice(0, 7), scene);
  if (pack) {
    const { spots, left, right, high } = pack;
    // One distance for the whole pack, paced by its last member, keeps them together. The offset
    // of 90 for each index only shifts their steps, so that they don't walk in time; their places
    // come from the spots.
    const gone = time * seconds * paceOf(spots.at(-1)!.one, isFast);
    const drawing = spots
      .map(({ one, x, y, scale }, i) => one.draw(stepOf(one, gone + i * 90, isFast, { x, y, scale })))
      .join('');
    const view = framed(scene, { left, right, high, fill: 0.9 });
    return seen(wake(scene, gone, left, high, isFast) + drawing, view, { passed: gone, isNear: isClose(view) });
  }
  const { spots, left, right, high } = inRow(gathered(by).slice(0, 7));
  const gone = time * seconds * paceOf(spots[0]!.one, isFast);
  const drawing = spots
    .map(({ one, x }, i) => {
      // The head is known once the animal is posed, so the load is drawn after it. Only the first
      // in the row carries something.
      const { drawing: own, head } = one.act(stepOf(one, gone + i * 90, isFast, { x }));
      return own + (i === 0 ? carrying(what, head, one) : '');
    })
    .join('');
  // A single player that was gathered into several may overfill the stage, as the edges of a herd
  // needn't be seen. Rows of more than three are fitted closely, and shorter ones get more air
  // unless the stage is tall.
  const view = framed(scene, {
    left: left - high * 0.5,
    right: right + high * 0.7,
    high: high * 1.25,
    fill: by.length === 1 && spots.length > 1 ? 1.3 : spots.length > 3 ? 0.92 : scene.top > 1000 ? 1 : 0.74,
  });
  return seen(wake(scene, gone, left, Math.min(right - left, high * 1.6), isFast) + drawing, view, {
    passed: gone,
    isNear: isClose(view),
  });
}

/** Behind somebody who doesn't look round, or does. */
export function following(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const [leader] = to as [Player, ...Player[]];
  const pets = by.slice(0, 5);
  // The floor of 0.6 keeps a small leader at 180 units a second or more, so the walk doesn't come
  // to a near standstill.
  const gone = time * seconds * 300 * Math.max(0.6, leader.high);
  const { spots, left, right, high } = inRow([leader, ...pets], 0.06);
  // Rises and then falls again, so the leader looks back for a while and turns away before the
  // end.
  const looks = from(0.45, 0.6) - from(0.8, 0.92);
  const drawing = spots
    .map(({ one, x }, i) =>
      one.draw(
        one.isPerson
          ? {
              x,
              pose: {
                legs: [
                  [26 * Math.sin((gone / 330) * 6.28), -8],
                  [-26 * Math.sin((gone / 330) * 6.28), -14],
                ],
                gaze: -0.9 * looks,
                face: looks > 0.3 ? 'glad' : 'calm',
              },
            }
          : stepOf(one, gone + i * 120, false, { x }),
      ),
    )
    .join('');
  return seen(drawing, framed(scene, { left: left - 60, right: right + 60, high, fill: 0.8 }), { passed: gone });
}

/** Off the ground, over whatever is told, and down on the other side. */
export function leaping(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const [hurdle, second] = to.filter(each => each !== one);
  const size = Math.max(one.tall, one.wide);
  // The jump lasts from 0.26 to 0.7 of the scene and is clamped outside: at 0.48 it is half done.
  const part = Math.min(1, Math.max(0, (time - 0.26) / 0.44));
  // From one to the other, where two are told of; else over the first, or over nothing.
  const isOver = !second;
  // A hurdle is drawn at no more than 1.6 times the animal's size. For an animal of 200, one of
  // 500 becomes 320 high, at a scale of 0.64.
  const high = hurdle ? Math.min(hurdle.tall, size * 1.6) : 0;
  const scale = hurdle ? high / hurdle.tall : 1;
  const far = size * 1.15 + (hurdle ? hurdle.wide * scale * 0.55 : 0);
  const level = isOver ? 0 : -high * 0.94;
  // Seconds before take-off count as negative and those after landing as positive, with 0 in
  // between. The run therefore joins the jump at both ends without a jerk. On top of something it
  // is cut to a fifth, so that there is less ground to run out of.
  const run = time < 0.26 ? (time - 0.26) * seconds : time > 0.7 ? (time - 0.7) * seconds : 0;
  const x = mix(-far, far, part) + run * paceOf(one, true) * 0.5 * (isOver ? 1 : 0.2);
  const top = isOver ? high + size * 0.5 : size * 0.6;
  // The parabola is 0 at both ends and 1 in the middle. Over a hurdle 320 high, an animal of 200
  // rises 420 and clears it by 100.
  const y = level - 4 * part * (1 - part) * top;
  const inAir = part > 0 && part < 1;
  const drawn = one.draw(
    inAir
      ? { x, y, isAloft: true, turn: mix(-24, 26, part), as: { gait: 'run', phase: 0.5 } }
      : stepOf(one, x, true, { x, y: level, isAloft: !isOver }),
  );
  // The second one is scaled to the same height as the first, since take-off and landing share one
  // `level`.
  const sides = isOver
    ? (hurdle?.draw({ scale }) ?? '')
    : hurdle!.draw({ x: -far, scale }) + second!.draw({ x: far, scale: high / second!.tall });
  const reach = far + size * 0.7 + (isOver ? 0 : hurdle!.wide * scale * 0.4);
  const view = framed(scene, { left: -reach, right: reach, high: high + size * 1.5, fill: 0.92, push: 0 });
  return seen(sides + drawn, view, { isNear: isClose(view) });
}

/** Through the air with the land far below, up from the ground, or away: they are seen until the end. */
export function flying(scene: Scene): Shown {
  const { by, beat, time, seconds, from } = scene;
  const told = beat.told ?? '';
  // "Over" wins against the rising words: "up over the hills" is a flight already under way, not a
  // start from the ground.
  const isRising = /\b(?:up|off|away|from|out|ris\w+|lift\w*|takes? flight)\b/.test(told) && !/\bover\b/.test(told);
  const all = gathered(by).slice(0, 7);
  const size = Math.max(...all.map(one => Math.max(one.wide, one.tall)));
  const now = time * seconds;
  // Seven animals give rows of three, as the root is rounded up.
  const [rise, far] = [isRising ? from(0.08, 0.9) ** 1.2 : 1, Math.ceil(Math.sqrt(all.length))];
  const reach = size * (0.7 + 0.46 * (all.length - 1));
  const drawing = all
    .map((one, i) => {
      // Each one starts a little after the one before. The lag is never made up, so the seventh
      // ends at 0.7 of its way and the group stays strung out.
      const late = Math.max(0, rise - i * 0.05);
      const [row, column] = [Math.floor(i / far), i % far];
      const x = (column - (far - 1) / 2) * -size * 1.25 - row * size * 0.5;
      const y = -size * (0.75 + row * 0.95 + (column % 2) * 0.34);
      const put = isRising
        ? {
            x: x + mix(-size * 0.7, size * 0.55, late),
            y: mix(0, y - size * 0.3, late),
            turn: -16 * Math.sin(Math.PI * late),
            scale: mix(1, 0.8, late),
          }
        : { x, y: y + size * 0.07 * sway(time, 2, i / 4), turn: -3 };
      // On the ground they stand apart, and not all of them see the danger at once.
      const sits = {
        x: (i - (all.length - 1) / 2) * -size * 0.62,
        y: (i % 2) * size * 0.05,
        flip: i % 3 === 1,
        as: { gait: 'stand' as const },
      };
      // Whoever hasn't started yet is still drawn standing, which makes the start run through the
      // group one by one.
      return one.draw(isRising && late <= 0.01 ? sits : onWing(one, now + i * 0.17, put));
    })
    .join('');
  const isSwarm = all.some(one => one.part.isCrowd) || all.length > 4;
  const swarm = isSwarm
    ? flock(26, 7, isRising ? rise : 0.4 + 0.3 * time, {
        y: -size * (isRising ? 0.4 : 1.6),
        size: size / 90,
        far: reach * 1.2,
        colour: all[0]!.thing?.colour ?? '#1C1826',
      })
    : '';
  // A take-off keeps the land still, as the birds themselves cross the picture.
  const passed = isRising ? 0 : now * 520;
  const view = framed(scene, {
    left: -reach * 0.92,
    right: reach * 0.92,
    high: size * (1.3 + 0.6 * Math.floor((all.length - 1) / far)) + (isRising ? size * 0.85 : 0),
    fill: 0.95,
    push: isRising ? 0 : 0.1,
  });
  const middle = -size * (0.95 + 0.35 * Math.floor((all.length - 1) / far));
  const isHigh = /\bcloud|\bsky\b|\bair\b/.test(toldOf(scene)) || scene.ground === 'air';
  // The scale undoes the zoom of the view, so clouds keep their size however close the animals are
  // shown.
  const air = isHigh
    ? `<g transform="translate(0 ${middle.toFixed(0)}) scale(${(1 / view.zoom).toFixed(3)})">${clouds(passed, '#F4ECE4')}</g>`
    : '';
  // The land gets half the distance of the clouds, so it seems further away. A level flight is
  // centred on the rows, while a take-off keeps the framed view with the ground in it.
  return seen(air + swarm + drawing, isRising ? view : { ...view, y: middle }, { passed: passed * 0.5 });
}

/** Feathers or leaves that whirl where somebody was. */
export const whirl = (x: number, y: number, size: number, part: number, colour: string) =>
  part <= 0 || part >= 1
    ? ''
    : many(9, 8, ({ between }) => {
        // Full travel in units of `size`, reached as `part` goes to 1. The squared term adds a
        // fall that starts slowly: at 0.5 it is an eighth of `size`.
        const [dx, dy] = [between(-1, 1), between(-0.6, 0.5)];
        return fill('M-9 0Q0 -7 12 0Q0 5 -9 0Z', colour, {
          opacity: 1 - part,
          transform: `translate(${x + dx * size * part} ${y + dy * size * part + size * 0.5 * part ** 2}) rotate(${between(0, 360) + 200 * part})`,
        });
      });
