/*
 * Plays feelings, looks, turns and awakenings for scenes in which nobody acting is a person. The
 * table at the end picks a player by deed. Each player poses its figures first, then takes the
 * head position or size from them to aim the camera, since these figures vary widely in size.
 * One-off changes run on from, and loops such as bobbing, spinning or floating signs run on time
 * times seconds. Signs are drawn around a zero point and moved to the head afterwards.
 */
import { table } from '../../../../kit/table';
import type { MienName } from '../../people/miens';
import { snores } from '../abed';
import { disc, fill, line, mix, place, times } from '../kit';
import { feltIn } from '../moods';
import type { Player, Scene, Shown, View } from '../stage';
import type { Deeds } from '.';

/** Animals and things that feel something, look at us, wake up or turn. */

const heart = 'M0 26C-34 4 -34 -26 -14 -28C-6 -28 0 -20 0 -14C0 -20 6 -28 14 -28C34 -26 34 4 0 26Z';
const drop = 'M0 -26C16 0 14 18 0 18C-14 18 -16 0 0 -26Z';
/**
 * The entries have to stay functions: the helpers they call are constants declared further down,
 * and calling them while this table is being built would throw. A mood without an entry simply
 * gets no sign.
 */
const SIGNS: Partial<Record<MienName, (seconds: number) => string>> = {
  love: s => rising(s, '#F0405E', heart),
  tender: s => rising(s, '#F0405E', heart),
  glad: s => rising(s, '#FFD24A', 'M0 -22L6 -6L22 0L6 6L0 22L-6 6L-22 0L-6 -6Z'),
  laugh: s => rising(s, '#FFD24A', 'M0 -22L6 -6L22 0L6 6L0 22L-6 6L-22 0L-6 -6Z'),
  crying: s => falling(s),
  sobbing: s => falling(s),
  sorrow: s => falling(s),
  fear: s => sweating(s),
  scream: s => sweating(s),
  worry: s => sweating(s),
  guilty: s => sweating(s),
  surprise: () => mark('M-8 -60H8L5 8H-5Z', '#FFFFFF') + disc(0, 26, 9, '#FFFFFF'),
  shocked: () => mark('M-8 -60H8L5 8H-5Z', '#FFFFFF') + disc(0, 26, 9, '#FFFFFF'),
  thinking: () =>
    line('M-20 -34Q-18 -62 4 -60Q28 -56 20 -32Q14 -18 0 -10V4', '#FFFFFF', 13) + disc(0, 26, 9, '#FFFFFF'),
  puzzled: () => line('M-20 -34Q-18 -62 4 -60Q28 -56 20 -32Q14 -18 0 -10V4', '#FFFFFF', 13) + disc(0, 26, 9, '#FFFFFF'),
  angry: s => cross(s),
  furious: s => cross(s),
  shout: s => cross(s),
};
const mark = (d: string, tone: string) => fill(d, tone);
/**
 * Four copies run the same loop a quarter apart. Opacity is zero at both ends of the loop, which
 * hides the jump back to the start. After 1 second the copy with i = 2 has part (0.6 + 0.5) % 1 =
 * 0.1, so it is faint and has risen by 12.
 */
const rising = (seconds: number, tone: string, d: string) =>
  times(4, i => {
    const part = (seconds * 0.6 + i / 4) % 1;
    return place(fill(d, tone, { opacity: Math.sin(part * Math.PI) }), {
      x: -90 + i * 60 + 12 * Math.sin(part * 8 + i),
      y: 10 - 120 * part,
      scale: 0.6 + 0.5 * part,
    });
  });
/**
 * Drops alternate between the left and right cheek. The power of 1.5 makes them speed up as they
 * fall, and the cube keeps them nearly opaque until late: halfway down, opacity is still 0.875.
 */
const falling = (seconds: number) =>
  times(4, i => {
    const part = (seconds * 0.9 + i / 4) % 1;
    return place(fill(drop, '#7ACCFF', { opacity: 1 - part ** 3 }), {
      x: i % 2 ? 46 : -46,
      y: 40 + 130 * part ** 1.5,
      scale: 0.8,
    });
  });
/**
 * One drop flies left, one stays in the middle and one flies right. Height follows a shallow arc,
 * from -30 up to -45 at half way and back to -30.
 */
const sweating = (seconds: number) =>
  times(3, i => {
    const part = (seconds * 1.2 + i / 3) % 1;
    return place(fill(drop, '#A8DCFF', { opacity: 1 - part }), {
      x: (i - 1) * (60 + 70 * part),
      y: -30 - 60 * part + 60 * part ** 2,
      turn: (i - 1) * 50,
    });
  });
const cross = (seconds: number) =>
  place(line('M-26 -8Q-8 -8 -8 -26M26 -8Q8 -8 8 -26M-26 10Q-8 10 -8 28M26 10Q8 10 8 28', '#E8303E', 9), {
    scale: 1 + 0.12 * Math.sin(seconds * 12),
  });

/** As large as it has to be for its head to be seen. */
export const nearTo = (one: Player, [x, y]: readonly [number, number], part: number, more = 1) => {
  // Zoom shrinks with size and stops at 3.4. A figure 400 tall and 300 wide gives 760 / 400 = 1.9,
  // while one 100 tall would give 7.6 and is held at 3.4. Width counts for only 0.6, so long
  // animals are not pushed too far away. Up is negative, so half the height above the ground is
  // -tall * 0.5.
  const zoom = Math.min(3.4, 760 / Math.max(one.tall, one.wide * 0.6));
  return { x: x * 0.75, y: mix(-one.tall * 0.5, y, 0.55) - 20 / zoom, zoom: zoom * mix(0.95, 1.12 * more, part) };
};
/** Where it is so small, what is behind it is out of focus. */
const seenSo = (drawing: string, view: View): Shown => ({
  drawing,
  view,
  isAlone: true,
  ...(view.zoom > 1.9 && { isNear: true }),
});

/**
 * Shows at most three figures, but the camera follows the first alone. It needs at least one,
 * which the table's condition ensures.
 */
function feeling(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const face = feltIn(scene.beat);
  const now = time * seconds;
  const isShaken = /^(?:fear|scream|furious|shocked|angry|shout)$/.test(face);
  const seen = by.slice(0, 3).map((one, i) => {
    // Centres the row on zero: three narrow figures stand at -220, 0 and 220, two at -110 and 110.
    // Wide ones are spaced by their own width instead.
    const x = (i - (Math.min(3, by.length) - 1) / 2) * Math.max(220, one.wide * 1.1);
    const bounce = /^(?:laugh|glad|cheer|grin|proud)$/.test(face) ? -0.06 * one.tall * Math.abs(Math.sin(now * 6)) : 0;
    return {
      one,
      ...one.act({
        x: x + (isShaken ? 4 * Math.sin(now * 50) : 0),
        y: bounce,
        as: face === 'asleep' ? { gait: 'sleep' } : isShaken && face !== 'fear' ? { isFierce: true } : undefined,
      }),
    };
  });
  const [first] = seen as [(typeof seen)[0]];
  const view = nearTo(first.one, first.head, time);
  const signs = seen
    .map(({ one, head: [x, y] }) => {
      // Dividing the scale by the zoom keeps signs equally large on screen for a mouse or an
      // elephant. Tears start lower than the rest, which hover above the head. An empty sign stays
      // an empty string and leaves no trace in the join.
      const drawn = face === 'asleep' ? snores(now, 0, 0) : (SIGNS[face]?.(now) ?? '');
      const isLow = /^(?:crying|sobbing|sorrow)$/.test(face);
      return (
        drawn && place(drawn, { x, y: isLow ? y + one.tall * 0.1 : y - one.tall * 0.24 - 20, scale: 2.3 / view.zoom })
      );
    })
    .join('');
  return seenSo(seen.map(each => each.drawing).join('') + signs, view);
}

/** It looks at something, or at us: the camera comes near. */
function looking(scene: Scene): Shown {
  const { by, to, time, from } = scene;
  const [one] = by as [Player];
  const turned = from(0.2, 0.42);
  // Whoever tells it is looked at as we are.
  const isAtUs = scene.beat.pose === 'camera' || to.some(({ isPerson, noun }) => isPerson && noun === 'person');
  // Turning is faked by narrowing the drawing to 0.3 of its width and back. The flip changes at
  // turned = 0.5, exactly where it is narrowest, so the swap hardly shows.
  const squeeze = isAtUs ? 1 - 0.7 * Math.sin(turned * Math.PI) : 1;
  const seen = one.act({ flip: isAtUs && turned < 0.5 });
  const whom = to.find(other => !by.includes(other));
  const drawing = `<g transform="scale(${squeeze.toFixed(3)} 1)">${seen.drawing}</g>`;
  // With nobody else to look at, or with us as the target, one figure fills the picture. For us
  // the camera stays at x = 0, the axis of the squeeze, and moves in much further.
  if (!whom || isAtUs)
    return seenSo(drawing, nearTo(one, isAtUs ? [0, seen.head[1]] : seen.head, time, isAtUs ? 1.9 : 1));
  // Half of each width plus a gap of 60. The zoom then takes the tightest of three limits: two
  // figures 200 wide and 300 tall give x = 260, 620 / 300 = 2.07 and 900 / 460 = 1.96, so width
  // decides.
  const x = one.wide / 2 + whom.wide / 2 + 60;
  const high = Math.max(one.tall, whom.tall);
  return {
    drawing: drawing + whom.draw({ x, flip: true }),
    view: { x: x / 2, y: -high * 0.5, zoom: Math.min(2.6, 620 / high, 900 / (x + one.wide)) * mix(1, 1.08, time) },
    isAlone: true,
  };
}

const COLOURS = table<Readonly<Record<string, string>>>({
  red: '#E0303A',
  blue: '#3A7AE0',
  green: '#4AB05A',
  yellow: '#F2C93A',
  black: '#2A2630',
  white: '#F8F6F2',
  pink: '#F08AB8',
  purple: '#8A4AC8',
  orange: '#F08A2E',
  gold: '#E8B43A',
  golden: '#E8B43A',
});
/** Round and round, or only its head. */
function turning(scene: Scene): Shown {
  const { by, time, seconds, beat, from } = scene;
  const [one] = by as [Player];
  const told = beat.told ?? '';
  const view = nearTo(one, [0, -one.tall * 0.6], time);
  // Takes the single word after the verb. "Turns red" finds a colour, whereas "turns around"
  // yields a word outside the table and goes on to the turns below.
  const colour = /\b(?:turns?|turning|goes) (\w+)/.exec(told)?.[1];
  if (colour && COLOURS[colour]) {
    const part = from(0.2, 0.7);
    // The new colour fades in on top of a fully opaque figure, so nothing behind it shines through
    // during the change.
    const before = one.draw({ as: { colour: '#B8D08A' } });
    const after = one.draw({ as: { colour: COLOURS[colour] } });
    return seenSo(`${before}<g opacity="${part.toFixed(2)}">${after}</g>`, view);
  }
  // The camera pose makes the look go towards us. The scene is copied, so the caller's own beat
  // stays as it was.
  if (/\bhead\b/.test(told)) return looking({ ...scene, beat: { ...beat, pose: 'camera' } });
  const around = time * seconds;
  // What lies flat or hangs in space turns like a wheel, and all else around itself.
  if (
    /^(?:record|wheel|newspaper|orbitalstation|planet|earth|compass|cog|gear|coin|propeller|pizza|windmill|ferriswheel|globe|fan)$/.test(
      one.name,
    )
  ) {
    const speed = /newspaper|propeller/.test(one.name) ? 300 : 70;
    const size = one.name === 'newspaper' ? mix(0.2, 1, from(0, 0.7)) : 1;
    // A newspaper makes two full turns while it grows and comes to rest upright at 0.7. The others
    // keep spinning, at 70 degrees a second or 300 for a propeller, about the middle of their
    // height.
    const turn = one.name === 'newspaper' ? 720 * (1 - from(0, 0.7)) : around * speed;
    const drawing = `<g transform="rotate(${turn.toFixed(1)} 0 ${(-one.tall / 2).toFixed(1)})">${one.draw({ isAloft: true, scale: size })}</g>`;
    return seenSo(drawing, view);
  }
  // The cosine serves as width, and a negative one mirrors the drawing to show the other side.
  // Widths under 0.08 are held there so that the figure never vanishes edge-on.
  const wide = Math.cos(around * 2.4);
  return {
    drawing: `<g transform="scale(${(Math.abs(wide) < 0.08 ? 0.08 : wide).toFixed(3)} 1)">${one.draw()}</g>`,
    view,
    isAlone: true,
  };
}

/** It stretches, and is there. */
function waking(scene: Scene): Shown {
  const { by, time, from } = scene;
  const [one] = by as [Player];
  const up = from(0.35, 0.6);
  // First taller, then shorter, and back to 1 when up reaches 1. At up = 0.25 the height is 1.144
  // and the width 0.856, so the bulk looks about the same. Snores stop at 0.2, before the sleeping
  // pose ends at 0.4.
  const stretch = 1 + 0.16 * Math.sin(up * Math.PI * 2) * (1 - up * 0.4);
  const seen = one.act({ as: up < 0.4 ? { gait: 'sleep' } : undefined });
  const drawing = `<g transform="scale(${(2 - stretch).toFixed(3)} ${stretch.toFixed(3)})">${seen.drawing}</g>`;
  return {
    drawing:
      drawing +
      (up < 0.2
        ? place(snores(time * scene.seconds, 0, 0), {
            x: seen.head[0],
            y: seen.head[1] - one.tall * 0.2,
            scale: one.high,
          })
        : ''),
    view: nearTo(one, seen.head, time),
    isAlone: true,
  };
}

/**
 * The length check matters, because every is true for an empty list and the players read the first
 * figure without asking.
 */
const isByThings = ({ by }: Scene) => by.length > 0 && by.every(one => !one.isPerson);

export const spirited: Deeds = {
  feel: [{ when: isByThings, play: feeling }],
  look: [{ when: isByThings, play: looking }],
  turn: [{ when: scene => isByThings(scene) && scene.by.length === 1, play: turning }],
  wake: [{ when: scene => isByThings(scene) && scene.by.length === 1, play: waking }],
  pose: [{ when: scene => isByThings(scene) && scene.beat.feel !== undefined, play: feeling }],
};
