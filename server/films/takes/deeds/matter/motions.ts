/*
 * Picks a movement for an object and draws it. `moving` and `turning` are the ways in for most
 * scenes: they test the subject's name, and sometimes the words of the telling, against lists that
 * overlap, so the first test that fits decides. The chosen function turns running seconds into
 * angles, shifts or squeezes, mostly through sines, and hands the drawing to `lookedAt` for the
 * camera. The clock and the doll set their own close view instead.
 */
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { dollWith } from '../../things/doll';
import { isSmall, lookedAt, subjectOf } from './table';

/** What moves by itself, though nobody touches it: it rocks, swings, ticks, rings, turns and flutters. */

const HANGING =
  /^(?:lantern|paperlantern|bell|cage|key|lightbulb|chandelier|necklace|pocketwatch|sign|dreamcatcher|medal|balance|spider|spiderweb|flat-wind-chime|vine|rope|hook|cradle|flat-aerial-tramway)$/;
/**
 * Several names here stand in other lists as well: the pocketwatch also hangs and the alarm clock
 * also rings. The order of tests in `moving` and `turning` settles which it does.
 */
const CLOCKS =
  /^(?:clock|pocketwatch|alarmclock|grandfatherclock|flat-watch|flat-stopwatch|flat-mantelpiece-clock|clocktower)$/;
const RINGS =
  /^(?:phone|flat-telephone|flat-telephone-receiver|alarmclock|bell|phonebox|walkietalkie|radio|flat-bellhop-bell)$/;
const TREMBLING = /\b(?:trembl\w*|shak\w*|rattl\w*|vibrat\w*|creak\w*|shiver\w*)\b/;

/**
 * The order matters. An alarm clock ticks unless the telling speaks of an alarm or ringing; a bell
 * rings before it can swing, and a cradle rocks although it is also listed as hanging. What fits
 * nowhere trembles.
 */
export function moving(scene: Scene): Shown {
  // The scene must have a subject; the `!` only quiets the type check.
  const one = subjectOf(scene)!;
  const told = scene.beat.told ?? '';
  if (CLOCKS.test(one.name) && !/\b(?:alarm|rings?|ringing)\b/.test(told)) return ticking(scene);
  if (RINGS.test(one.name)) return ringing(scene, one);
  if (one.name === 'swing') return swinging(scene, one);
  if (/^(?:rockingchair|rockinghorse|cradle|rowboat)$/.test(one.name)) return rocking(scene, one);
  if (
    /^(?:curtain|flag|pirateflag|scarf|gown|shirt|towel|tallgrass|wheatear|willow|oak|fir|bush|clothesline|sheetline)$/.test(
      one.name,
    )
  )
    return fluttering(scene, one);
  // A lantern that "rattles" falls through to trembling instead of swinging.
  if (HANGING.test(one.name) && !TREMBLING.test(told)) return pendulum(scene, one);
  return trembling(scene, one);
}

/** To and fro on its runners, slower and slower or for ever. */
function rocking(scene: Scene, one: Player): Shown {
  // Tilt and sideways shift come from the same angle, so it rolls the way it leans: at 7.5 degrees
  // something 100 wide moves 3.
  const a = 7.5 * Math.sin(scene.time * scene.seconds * 2.3);
  return lookedAt(scene, one, one.draw({ x: a * one.wide * 0.004, turn: a }), { high: 1.25, wide: 1.5, push: 0.14 });
}

/** Its seat alone: the frame stands still. */
function swinging(scene: Scene, one: Player): Shown {
  const { time, seconds, others } = scene;
  // A short person among the others sits on the swing, unless the telling says it is empty or that
  // nobody is there.
  const child = others.find(
    each => each.isPerson && each.high < 0.8 && !/\b(?:empty|nobody)\b/.test(scene.beat.told ?? ''),
  );
  // The swing is drawn here from these measures and the subject's own picture is not used. The
  // same numbers go to `lookedAt`, so the camera frames what is really shown.
  const [wide, high] = [480, 560];
  const a = 24 * Math.sin(time * seconds * 2.2);
  // Seat and ropes are drawn hanging down from y 0, the beam, so that a turn about the origin
  // swings them from the top.
  const seat =
    line(`M-52 0V${high - 130}M52 0V${high - 130}`, '#2A2430', 6) +
    rect(-72, high - 136, 144, 18, '#C84A34', 5) +
    (child
      ? place(
          child.draw({
            isAloft: true,
            pose: {
              isAloft: true,
              face: 'laugh',
              legs: [
                [76, 40],
                [70, 30],
              ],
              arms: [
                [150, 170],
                [-150, -170],
              ],
            },
          }),
          { y: high - 130 },
        )
      : '');
  const frame = line(
    `M${-wide / 2} 0L${-wide / 2 + 66} ${-high}L${-wide / 2 + 132} 0M${wide / 2} 0L${wide / 2 - 66} ${-high}L${wide / 2 - 132} 0M${-wide / 2 + 50} ${-high}H${wide / 2 - 50}`,
    '#4E6E8A',
    17,
  );
  // Turn first, lift to the beam second; the other way round the seat would circle about the
  // ground. The minus sign sends the seat to the same side as its shadow.
  return lookedAt(
    scene,
    { ...one, tall: high, wide },
    disc(a * 5, 4, 90, '#1A1428', 12, { opacity: 0.28 }) + place(place(seat, { turn: -a }), { y: -high }) + frame,
    { high: 1.12, wide: 1.35, fill: 0.82, push: 0.12 },
  );
}

/** On a thread, a chain or a bough. */
export function pendulum(scene: Scene, one = subjectOf(scene)!): Shown {
  const { time, seconds, beat } = scene;
  const now = time * seconds;
  // Turning on the thread and swinging on it exclude each other in strength: a turning thing sways
  // by 1.6 degrees, others by 13.
  const isTurning = beat.deed === 'turn' || /\b(?:turn|spin|rotat)/.test(beat.told ?? '');
  const thread = /\bred (?:thread|string|ribbon)/.test(beat.told ?? '') ? '#D8342E' : '#8A7A6A';
  // A flat picture seems to turn when its width follows a cosine, and a negative value shows it
  // mirrored. Below, the width is held to at least 0.05, so that it doesn't thin away edge-on.
  const squeeze = isTurning ? Math.cos(now * 1.3) : 1;
  const a = (isTurning ? 1.6 : 13) * Math.sin(now * 2.1);
  // Lowered by its own height, so its top sits at the origin, where the thread ends.
  const drawn = `<g transform="scale(${(Math.sign(squeeze) * Math.max(0.05, Math.abs(squeeze))).toFixed(3)} 1)">${one.draw({ y: one.tall, isAloft: true })}</g>`;
  const long = one.tall * 1.6;
  // The pivot is set so that the thing hangs clear of the ground: thread and height are added
  // back, and 0.18 of its height is left beneath it at rest.
  return lookedAt(
    scene,
    { ...one, high: 1 },
    place(place(line(`M0 0V${long}`, thread, Math.max(2, one.tall * 0.012)) + place(drawn, { y: long }), { turn: a }), {
      y: -long - one.tall * 1.18,
    }),
    { high: 1.5, wide: 2, fill: 0.86, push: 0.1 },
  );
}

/** With rings of sound, and it hops on the table. */
function ringing(scene: Scene, one: Player): Shown {
  const { time, seconds } = scene;
  const now = time * seconds;
  // Rings for 0.85 of every 1.3 seconds and then pauses. The same switch stills the shaking and
  // hopping and hides the waves.
  const on = now % 1.3 < 0.85 ? 1 : 0;
  const shake = on * 3.2 * Math.sin(now * 90);
  const waves = times(3, i => {
    // The three waves are a third of a cycle apart. Each widens from 0.55 to 1.3 of the height and
    // fades on the way, so its jump back to the start isn't seen.
    const own = (now * 1.8 + i / 3) % 1;
    const r = one.tall * (0.55 + own * 0.75);
    return [-1, 1]
      .map(way =>
        line(
          `M${way * r * 0.86} ${-one.tall * 0.5 - r * 0.5}Q${way * r * 1.16} ${-one.tall * 0.5} ${way * r * 0.86} ${-one.tall * 0.5 + r * 0.5}`,
          '#FFE7A8',
          one.tall * 0.028,
          {
            opacity: on * (1 - own) * 0.9,
          },
        ),
      )
      .join('');
  });
  // The absolute value makes the hop go upwards only, by at most 3% of the height.
  return lookedAt(
    scene,
    one,
    waves + one.draw({ turn: shake, y: -on * Math.abs(Math.sin(now * 45)) * one.tall * 0.03 }),
    { high: 1.3, wide: 2.4, push: 0.16 },
  );
}

function trembling(scene: Scene, one: Player): Shown {
  const { time, seconds, from } = scene;
  const now = time * seconds;
  // Starts at 0.4, so that it trembles from the first moment, and grows to full strength.
  const much = 0.4 + 0.6 * from(0.1, 0.8);
  // Big things turn by 0.7 degrees at most where small ones turn by 3, and shed dust to show the
  // force.
  const isLarge = !isSmall(one);
  const dust = many(14, 8, ({ between }) => {
    // Each grain falls from the top to the ground and fades as it goes, then begins again.
    const own = (now * 0.8 + between(0, 1)) % 1;
    return disc(between(-0.5, 0.5) * one.wide, -one.tall * (1 - own), one.tall * 0.008, '#E8DCCB', undefined, {
      opacity: 0.7 * much * (1 - own),
    });
  });
  return lookedAt(
    scene,
    one,
    one.draw({
      x: much * one.wide * 0.006 * Math.sin(now * 83),
      turn: much * (isLarge ? 0.7 : 3) * Math.sin(now * 71),
    }) + (isLarge ? dust : ''),
    { high: 1.25, wide: 1.5, push: 0.2 },
  );
}

/** What the wind has: it leans, and comes back. */
function fluttering(scene: Scene, one: Player): Shown {
  const now = scene.time * scene.seconds;
  // Decides which end is held: plants at the foot, cloth at the top.
  const isRooted = /^(?:tallgrass|wheatear|willow|oak|fir|bush)$/.test(one.name);
  // A slow sway with a quicker, weaker one on top, so the wind doesn't feel like clockwork. Plants
  // reach 11 degrees at most, cloth 13.
  const skew = (isRooted ? 7 : 9) * Math.sin(now * 2.2) + 4 * Math.sin(now * 5.1);
  // A skew leaves the line y 0 where it is. Plants stand on that line already; cloth is first
  // moved down by its height so that its top lies there, skewed, and moved back. Transforms apply
  // from right to left.
  const drawn = isRooted
    ? `<g transform="skewX(${(-skew).toFixed(2)})">${one.draw()}</g>`
    : `<g transform="translate(0 ${-one.tall}) skewX(${skew.toFixed(2)}) translate(0 ${one.tall})">${one.draw({ isAloft: true })}</g>`;
  const wind = many(7, 4, ({ between }) => {
    // Streaks travel three widths and wrap round. At width 100 and 2 seconds, a start of 100 gives
    // 320, wraps to 20 and lands at -130, just left of the picture's middle part.
    const x = ((between(0, 3) * one.wide + now * one.wide * 1.1) % (3 * one.wide)) - 1.5 * one.wide;
    const y = -between(0.1, 1.1) * one.tall;
    return line(`M${x} ${y}q${one.wide * 0.12} ${-one.tall * 0.04} ${one.wide * 0.3} 0`, '#FFFFFF', one.tall * 0.008, {
      opacity: 0.4,
    });
  });
  return lookedAt(scene, one, drawn + wind, { high: 1.2, wide: 1.6 });
}

/** A face, and hands that really go: "backwards" as fast as time can run. */
export function ticking(scene: Scene): Shown {
  const { time, seconds, beat, from } = scene;
  const one = subjectOf(scene)!;
  const told = beat.told ?? '';
  const now = time * seconds;
  const isBack = /\bback/.test(told);
  // "Still" means stopped, except in "still ticking" or "still going".
  const stops = /\b(?:stops?|stopped|still|stands)\b/.test(told) && !/\bstill (?:ticking|going)/.test(told);
  const fast = isBack || /\b(?:fast|spin|rac)/.test(told);
  // Two ticks a second, with the movement in the first fifth of each and rest after it. At 1.05
  // seconds this is 2.5, in mid-jump; from 1.1 to 1.5 it stays at 3.
  const tick = Math.floor(now * 2) + Math.min(1, (now * 2 - Math.floor(now * 2)) * 5);
  // Degrees for the minute hand. Fast time gathers speed through the power of 1.3 and wins over
  // stopping; a stopping clock slows to 24 degrees by 0.4 of the scene and stays there; otherwise
  // a tick is 6 degrees, one mark on the dial.
  const gone = fast
    ? (isBack ? -1 : 1) * now ** 1.3 * 360
    : stops
      ? 24 * (1 - (1 - Math.min(1, time / 0.4)) ** 2)
      : tick * 6;
  const gold = /pocket|necklace/.test(one.name) ? '#D8A43A' : (one.thing?.colour ?? '#6E4A34');
  // Drawn pointing straight up with a short tail below the pivot, so `turn` is simply degrees
  // clockwise from twelve.
  const hand = (long: number, wide: number, turn: number, tone = '#1E1A26') =>
    place(fill(`M${-wide} 16L0 ${-long}L${wide} 16Z`, tone), { turn });
  // The hour hand takes a twelfth of the minute hand's movement. The thin red hand goes ten times
  // as far, but only three times in fast scenes, where the minute hand is already racing.
  const face =
    disc(0, 0, 214, gold) +
    disc(0, 0, 214, '#000000', undefined, { opacity: 0.18, clip: 'M0 -300H300V300H0Z' }) +
    disc(0, 0, 182, '#F8F0DC') +
    times(60, i =>
      place(rect(-(i % 5 ? 1.6 : 4), -172, i % 5 ? 3.2 : 8, i % 5 ? 10 : 24, '#2A2430'), { turn: i * 6 }),
    ) +
    hand(104, 9, 312 + gone / 12) +
    hand(146, 7, 96 + gone) +
    hand(158, 2.4, fast ? gone * 3 : gone * 10, '#C8342E') +
    disc(0, 0, 12, '#C8342E');
  const isWatch = /pocketwatch/.test(one.name);
  const body = isWatch
    ? line('M0 -214V-262', '#B88A2E', 26) +
      `<circle cx="0" cy="-284" r="30" fill="none" stroke="#D8A43A" stroke-width="13"/>`
    : '';
  return {
    drawing: place(body + face, { y: -360, turn: isBack ? 0 : 0.6 * Math.sin(now * 6.3) }),
    view: { x: 0, y: -360, zoom: mix(1.5, 1.68, from(0, 1)), isExact: true },
    isNear: true,
    isAlone: true,
  };
}

/**
 * Things with a front: in `turning` they come round once to face us instead of spinning.
 */
const FACED =
  /^(?:doll|robot|snowman|scarecrow|statue|skeleton|teddybear|nutcracker|armourstand|voodoodoll|skull|manikin)$/;
/** Only its head does, and then one sees what it is like. */
function dollTurning(scene: Scene, one: Player): Shown {
  const { time, seconds, from, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  // The head comes from 82 degrees aside to straight ahead, with a shiver added just while it
  // moves. What follows is staged on this: the camera closes in from 0.5, a smile may come from
  // 0.64, and the glow comes last.
  const turn = -82 * (1 - from(0.16, 0.52)) + (time > 0.16 && time < 0.52 ? 1.4 * Math.sin(now * 34) : 0);
  const isKind = /\b(?:smil|grin|laugh|wink|giggl)\w*/.test(told);
  const smile = isKind ? from(0.64, 0.82) : 0;
  const near = from(0.5, 0.95);
  // Scales the doll as if it were drawn 110 high, to match the subject's height.
  const k = one.tall / 110;
  return {
    drawing: place(dollWith({ turn, smile, glow: from(0.86, 0.92) }), { scale: k }),
    view: { x: 0, y: mix(-one.tall * 0.5, -one.tall * 0.7, near), zoom: mix(3.1, 5.6, near), isExact: true },
    isNear: true,
    isAlone: true,
  };
}

/** It looked elsewhere. */
function facingUs(scene: Scene, one: Player): Shown {
  const { time, seconds, from } = scene;
  if (one.name === 'doll') return dollTurning(scene, one);
  const turn = from(0.38, 0.56);
  // Runs from -1, mirrored, to 1, the right way round. The drawn width never falls below 0.42, so
  // it flips over instead of vanishing, and `|| 1` covers the exact zero, whose sign would
  // otherwise give no width.
  const squeeze = -1 + 2 * turn;
  const drawn = one.draw({ turn: turn > 0 && turn < 1 ? 1.6 * Math.sin(time * seconds * 30) : 0 });
  const shown = lookedAt(
    scene,
    one,
    `<g transform="scale(${(Math.sign(squeeze || 1) * Math.max(0.42, Math.abs(squeeze))).toFixed(3)} 1)">${drawn}</g>`,
    { high: 1.2, wide: 1.6, push: 0 },
  );
  // The close-up waits until the turn is done. `lookedAt` is asked for no push of its own, and its
  // view is then moved towards the face and enlarged by up to 1.75.
  const near = from(0.56, 1);
  const view = shown.view!;
  return { ...shown, view: { ...view, y: mix(view.y, -one.tall * 0.72, near), zoom: view.zoom * mix(1, 1.75, near) } };
}

/** Drum beside drum, and they hop with it. */
function drumming(scene: Scene, all: readonly Player[]): Shown {
  const { time, seconds } = scene;
  const now = time * seconds;
  const [one] = all as [Player, ...Player[]];
  // At least three stand in the row. The first one is drawn for all places; the others count only
  // towards the number.
  const count = Math.max(3, all.length);
  const gap = one.wide * 1.04;
  const drawing = times(count, i => {
    // Each starts 0.28 seconds after its left neighbour. Until then `since` is 0 and it stands
    // still, and `on` eases the shaking in over 0.625 seconds.
    const since = Math.max(0, now - i * 0.28);
    const on = Math.min(1, since * 1.6);
    const x = (i - (count - 1) / 2) * gap;
    const [cy, r] = [-one.tall * 0.42, one.wide * 0.27];
    const drum =
      disc(0, 0, r, '#1C3A54') +
      times(5, k =>
        place(disc(r * 0.56, 0, r * 0.26, ['#E8543E', '#F4E6CC', '#4AA0C8', '#E8B84A', '#9A6AC8'][k]!, r * 0.17), {
          turn: k * 72 + since * 420,
        }),
      ) +
      disc(0, 0, r, '#BFE4F4', undefined, { opacity: 0.25 });
    return place(one.draw({ turn: on * 1.2 * Math.sin(since * 47 + i) }) + place(drum, { y: cy }), {
      x,
      y: -Math.abs(Math.sin(since * 23)) * 7 * on,
    });
  });
  // The width of the whole row replaces that of one machine, so that the camera takes in all of
  // them.
  return lookedAt(scene, { ...one, wide: gap * count }, drawing, { high: 1.3, wide: 1.08, fill: 0.86 });
}

const WHEELS =
  /^(?:gear|wheel|windmill|record|ferriswheel|compass|tire|pinwheel|flat-.*disk|yarn|spinningtop|earth|planet|carousel)$/;
/** Round and round: as a wheel, or as seen from all sides. */
export function turning(scene: Scene): Shown {
  // The special cases come first: the carousel is also in `WHEELS` and would otherwise spin flat
  // like a disc, and a pocketwatch would hang instead of showing its hands.
  const one = subjectOf(scene)!;
  const { time, seconds, beat } = scene;
  const now = time * seconds;
  if (CLOCKS.test(one.name)) return ticking(scene);
  if (HANGING.test(one.name)) return pendulum(scene, one);
  const fast = /\b(?:fast|wild|spin)/.test(beat.told ?? '') ? 2.4 : 1;
  if (one.name === 'carousel') return carousel(scene, one);
  if (one.name === 'washer') return drumming(scene, [...scene.by, ...scene.to]);
  if (FACED.test(one.name)) return facingUs(scene, one);
  if (WHEELS.test(one.name)) {
    // Moved down by half its height, so that its centre lies on the origin, then turned, then
    // lifted back. Without the first step it would wheel about its foot. It makes 80 degrees a
    // second, or 192 when fast.
    const wheel = place(place(one.draw({ isAloft: true }), { y: one.tall / 2 }), { turn: now * 80 * fast });
    return lookedAt(scene, one, place(wheel, { y: -one.tall / 2 }), { high: 1.2, wide: 1.4, push: 0.1 });
  }
  // A big thing that is no wheel doesn't spin; it shakes where it stands.
  if (!isSmall(one)) return trembling(scene, one);
  const squeeze = Math.cos(now * 1.7 * fast);
  return lookedAt(
    scene,
    one,
    `<g transform="scale(${(Math.sign(squeeze) * Math.max(0.06, Math.abs(squeeze))).toFixed(3)} 1)">${one.draw()}</g>`,
    { high: 1.25, wide: 1.5 },
  );
}

/** Its horses pass before and behind the pole, and its lamps are lit. */
function carousel(scene: Scene, one: Player): Shown {
  const { time, seconds } = scene;
  const now = time * seconds;
  // The square makes it gather speed: about 1.1 radians after 2 seconds and 6 after 5, nearly a
  // full round.
  const turn = now * now * 0.22 + now * 0.1;
  const horse = (i: number) => {
    const a = turn + (i * Math.PI * 2) / 7;
    // Seen from the side, the circle becomes a sine across and a cosine for depth: `near` is 1 in
    // front and -1 at the back.
    const [x, near] = [Math.sin(a) * 330, Math.cos(a)];
    const y = -70 + near * 24 - 26 * Math.sin(turn * 4 + i * 2);
    // One colour for each of the seven horses; with more horses this list has to grow too.
    const tone = ['#F4ECE0', '#D8A06A', '#8A5A44', '#F4ECE0', '#C86A6A', '#E8D8B8', '#6A5A78'][i]!;
    return {
      near,
      drawing:
        line(`M${x} -420V-20`, '#E8C45A', 7) +
        place(
          fill(
            'M-52 -44C-30 -66 10 -62 30 -60L54 -104L74 -96L66 -72L84 -62L80 -48L58 -52L50 -20L40 22H28L26 -18H-26L-34 24H-46L-46 -20Q-70 -10 -76 14Q-84 -30 -52 -44Z',
            near > 0 ? tone : '#5A4A60',
          ) + rect(-14, -66, 34, 20, '#C8342E', 6),
          { x, y: y - 60, flip: near < 0, scale: 0.8 + 0.3 * near },
        ),
    };
  };
  // Farthest first, since later drawings cover earlier ones.
  const horses = Array.from({ length: 7 }, (_, i) => horse(i)).sort((a, b) => a.near - b.near);
  const stripes = times(12, i =>
    fill(`M0 -690L${-440 + i * 73.4} -440H${-440 + (i + 1) * 73.4}Z`, i % 2 ? '#F4E6CC' : '#C8403A'),
  );
  // Lamps alternate by place, and the step of five a second swaps bright and dim along the row.
  const lamps = times(13, i =>
    disc(-432 + i * 72, -424 + 8 * Math.sin(i), 10, (i + Math.floor(now * 5)) % 2 ? '#FFE9A0' : '#E8A84A'),
  );
  // The pole is drawn between the horses behind it and those in front. The two filters split at 0,
  // so no horse is lost or drawn twice.
  return {
    ...lookedAt(
      scene,
      { ...one, tall: 700, wide: 900, high: 3 },
      rect(-400, -34, 800, 40, '#8A3A44', 8) +
        horses
          .filter(({ near }) => near < 0)
          .map(({ drawing }) => drawing)
          .join('') +
        rect(-40, -430, 80, 400, '#D8B060') +
        horses
          .filter(({ near }) => near >= 0)
          .map(({ drawing }) => drawing)
          .join('') +
        stripes +
        rect(-444, -446, 888, 34, '#8A3A44', 6) +
        lamps +
        fill('M0 -740L46 -724L0 -708V-680H-6V-740Z', '#E8C45A'),
      { high: 1.1, wide: 1.15, fill: 0.88, push: 0.1 },
    ),
  };
}
