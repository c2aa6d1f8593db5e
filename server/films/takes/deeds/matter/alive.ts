/*
 * Draws a thing that has come alive with a moving face, and separately a row of players that rock
 * along on the ground. For the first, the deed, the feeling and the told words of the beat are
 * turned into eye opening, voice, mood, hop and lean at the present moment, and the face and hat
 * are drawn from these. Body, face, hat and cover are joined before they are moved, so they hop
 * and lean as one. Nothing is kept between frames: each picture follows from the scene and its
 * time. The ground is at y 0, and what stands above it has a negative y.
 */
import type { Feeling } from '../../../../../art/heads/feelings';
import { shade } from '../../../../../art/lib/colour';
import { framed, isClose } from '../../framing';
import { disc, fill, line, many, mix, place, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { boardFor, isSmall } from './table';

/** Things that come alive: they get eyes and a mouth, and do with them what others do. */

interface Mien {
  /** How far their eyes are open. */
  open: number;
  /**
   * Sideways look, negative to the left; the pupil moves by this times 0.4 of the eye's half
   * width.
   */
  gaze?: number;
  mood: 'calm' | 'glad' | 'sad' | 'angry' | 'afraid' | 'tired';
  /** How far their mouth is. */
  voice?: number;
}

/** Where a face is on it, by parts of its height and of its smaller side; those not here have it in their middle. */
const FACES: readonly (readonly [names: RegExp, up: number, size: number])[] = [
  [/^(?:oak|fir|willow|blossomtree|appletree|baretree|autumntree)$/, 0.18, 0.2],
  [/^(?:sunflower|daisy|rose|tulip|poppy)$/, 0.76, 0.5],
  [/^(?:statue|armourstand)$/, 0.86, 0.26],
  [/^(?:lamp|desklamp|streetlamp)$/, 0.75, 0.34],
  [/^(?:chair|armchair|sofa)$/, 0.7, 0.4],
];

/** Of these the artist has drawn one. */
const FACED =
  /^(?:doll|robot|snowman|scarecrow|skeleton|teddybear|nutcracker|mask|jackolantern|voodoodoll|skull|manikin|mech|ghost|monster)$/;

/**
 * The face is sized by the smaller side, drawn around its own origin and then lifted into place. A
 * lamp 200 wide and 400 tall gets a size of 200 * 0.34 = 68 and has its face 300 above the ground.
 * Names that are drawn with a face already get an empty string, so that no second one lands on
 * top.
 */
function faceOn(one: Player, { open, gaze = 0, mood, voice = 0 }: Mien) {
  if (FACED.test(one.name)) return '';
  const [, up, part] = FACES.find(([names]) => names.test(one.name)) ?? [undefined, 0.52, 0.62];
  const s = Math.min(one.wide, one.tall) * part;
  // Tilt of the brows as a share of the face: above 0 lifts their inner ends, below 0 presses them
  // down, and the side of the eye mirrors it.
  const brow = { calm: 0, glad: 0.02, sad: 0.09, angry: -0.1, afraid: 0.08, tired: 0 }[mood];
  const eye = (side: number) => {
    const [w, h] = [s * 0.15, s * 0.17 * Math.max(0.06, open)];
    // A pupil needs the eye more than 0.15 open. Below that the lid line sags into a closed curve
    // instead of arching over the eye.
    return place(
      disc(0, 0, w, '#FBF7F0', h) +
        (open > 0.15
          ? disc(gaze * w * 0.4, h * 0.05, w * 0.52, '#1A1622', Math.min(h * 0.92, w * 0.6)) +
            disc(gaze * w * 0.4 + w * 0.16, -h * 0.2, w * 0.14, '#FFFFFF')
          : '') +
        line(
          `M${-w * 1.1} ${open < 0.15 ? 0 : -h * 0.7}Q0 ${open < 0.15 ? h + w * 0.4 : -h * 1.35} ${w * 1.1} ${open < 0.15 ? 0 : -h * 0.7}`,
          '#1A1622',
          s * 0.024,
        ) +
        line(`M${-w} ${-w * 1.7 - side * brow * s}L${w} ${-w * 1.7 + side * brow * s}`, '#1A1622', s * 0.03, {
          opacity: mood === 'calm' ? 0 : 0.9,
        }),
      { x: side * s * 0.25 },
    );
  };
  const m = s * 0.17;
  // Mood shapes the mouth only while it is nearly silent; above 0.06 the voice opens it, whatever
  // the mood.
  const mouth =
    voice > 0.06
      ? disc(0, s * 0.3, m * (0.7 + 0.3 * voice), '#5A1E2A', m * 0.95 * voice) +
        disc(0, s * 0.3 + m * 0.5 * voice, m * 0.45, '#D8707A', m * 0.3 * voice)
      : line(
          mood === 'glad'
            ? `M${-m} ${s * 0.26}Q0 ${s * 0.42} ${m} ${s * 0.26}`
            : mood === 'sad' || mood === 'afraid'
              ? `M${-m * 0.8} ${s * 0.33}Q0 ${s * 0.22} ${m * 0.8} ${s * 0.33}`
              : `M${-m * 0.7} ${s * 0.3}H${m * 0.7}`,
          '#1A1622',
          s * 0.03,
        );
  return place(eye(-1) + eye(1) + mouth, { y: -one.tall * up });
}

const MOODS: readonly (readonly [RegExp, Mien['mood']])[] = [
  [/^(?:smile|laugh|glad|cheer|grin|love|tender|proud|wink|sing|beam)/, 'glad'],
  [/^(?:cry|sorrow|sob|guilt|lonel|sad|hurt)/, 'sad'],
  [/^(?:anger|angry|fur|shout|stern)/, 'angry'],
  [/^(?:fear|scream|worr|shock|surprise|panic)/, 'afraid'],
  [/^(?:tired|asleep|sleep|yawn|bored)/, 'tired'],
];
/**
 * The feeling goes first, matched by how its word begins, and the first row that fits wins. The
 * told words are asked only when no row fits, and can give no mood but sad or calm.
 */
const moodOf = (feel: Feeling | undefined, told: string): Mien['mood'] =>
  MOODS.find(([said]) => said.test(feel ?? ''))?.[1] ?? (/\b(?:sad|cr(?:y|ies))\b/.test(told) ? 'sad' : 'calm');

/** A moon that feels something is full, and has its own light. */
const MOON = { tall: 420, wide: 420 };
const moon = () =>
  disc(0, -210, 210, '#F2ECD8') +
  disc(0, -210, 210, shade('#F2ECD8', 0.16), undefined, { clip: 'M60 -420H400V40H-60C120 -60 150 -320 60 -420Z' }) +
  many(6, 5, ({ between }) =>
    disc(between(-150, 120), -210 + between(-160, 150), between(12, 30), '#DCD2B8', undefined, { opacity: 0.8 }),
  );
/**
 * Twelve rays stand 30 degrees apart and turn 6 degrees a second. The shift comes before the
 * rotation, so they go round the middle of the disc and not round the ground point.
 */
const sun = (now: number) =>
  times(12, i =>
    fill('M-26 -206L0 -268L26 -206Z', '#FFB84A', { transform: `translate(0 -210) rotate(${i * 30 + now * 6})` }),
  ) + disc(0, -210, 190, '#FFD468');

/** What somebody has put on it sits where its head would be. */
function hatOn(one: Player, hat: Player | undefined, part: number) {
  // The part runs from 0 to 1 as the hat comes down: at 0 it hangs 0.8 of the wearer's height too
  // high, at 0.5 still 0.2, and at 1 it sits in place.
  if (!hat) return '';
  const isLow = /^(?:spectacles|goggles|monocle|mask|scarf)$/.test(hat.name);
  const wide = Math.min(one.wide, one.tall) * (isLow ? 0.52 : 0.74);
  const scale = wide / hat.wide;
  const y = isLow ? -one.tall * 0.52 + (hat.tall * scale) / 2 : -one.tall * 0.9 + hat.tall * scale * 0.12;
  return hat.draw({
    x: isLow ? 0 : -wide * 0.06,
    y: y - one.tall * 0.8 * (1 - part) ** 2,
    scale,
    isAloft: true,
    turn: isLow ? 0 : -9,
  });
}

/** Eyes open; then it looks about, speaks, feels something, or puts something on. */
export function living(scene: Scene): Shown {
  const { by, what, players, beat, time, seconds, from, isNight } = scene;
  // At least one player must be in by, as the first is used without a check.
  const [first] = by as [Player, ...Player[]];
  const now = time * seconds;
  const told = beat.told ?? '';
  const isMoon = first.name === 'moon';
  const isSun = first.name === 'sun';
  // Moon and sun keep their player but take the measures of the discs drawn here, so that face,
  // hat and view fit those.
  const one: Player = isMoon || isSun ? { ...first, ...MOON } : first;
  const wakes = beat.deed === 'wake' || beat.deed === 'appear';
  const speaks = beat.deed === 'speak' || beat.deed === 'howl';
  const yawns = /\byawn/.test(told);
  const mood = moodOf(beat.feel, told);
  // The eyes shut for about 0.14 seconds in every 1.7, around second 1.5 of each round.
  const blink = Math.abs((now % 1.7) - 1.5) < 0.07 ? 0.05 : 1;
  const sleepy = mood === 'tired' ? 0.42 : 1;
  const wink = /\bwink/.test(told) && time > 0.5 && time < 0.66;
  const asleep = beat.feel === 'asleep' ? 1 - 0.95 * from(0.3, 0.62) : 1;
  const cover = scene.to.find(each => /blanket|quilt|scarf|pillow/.test(each.name));
  // Falling asleep overrides the rest as soon as it has begun, then waking; yawning, blinking and
  // tiredness count only after those.
  const open =
    asleep < 1
      ? asleep
      : wakes
        ? from(0.26, 0.44) * blink
        : (yawns && time > 0.4 && time < 0.75 ? 0.05 : 1) * blink * sleepy;
  // Two sines of different speed keep speech from looking like a steady beat, and the 0.25 keeps
  // the mouth open between its peaks. A yawn is one swell from 0.36 to 0.78 of the time, widest at
  // 0.57.
  const voice = speaks
    ? 0.25 + 0.75 * Math.abs(Math.sin(now * 9) * Math.sin(now * 4.3))
    : yawns
      ? Math.sin(Math.PI * Math.min(1, Math.max(0, (time - 0.36) / 0.42)))
      : 0;
  // When something is put on, it is the thing named by the beat or else the first target. In other
  // deeds a hat among the players is worn from the start.
  const hat =
    beat.deed === 'don'
      ? (what ?? scene.to[0])
      : players.find(each => /^(?:nightcap|tophat|crown|witchhat)$/.test(each.name) && each !== first);
  const hop = (wakes ? from(0.5, 0.55) : mood === 'glad' ? 1 : 0) * Math.abs(Math.sin(now * 6)) * one.tall * 0.05;
  const lean = mood === 'sad' ? 4 : wakes && time > 0.5 ? 4 * Math.sin(now * 5) : 1.4 * Math.sin(now * 1.7);
  const body = isMoon ? moon() : isSun ? sun(now) : one.draw({ isAloft: true });
  const mien: Mien = { open: wink ? 0.05 : open, gaze: 0.7 * Math.sin(now * 0.9), mood, voice };
  const drawn = place(
    body +
      faceOn(one, mien) +
      hatOn(one, hat, beat.deed === 'don' ? from(0.25, 0.6) : 1) +
      // It is laid over them up to their mouth.
      (cover?.draw({
        y: mix(one.tall * 0.9, one.tall * 0.1, from(0.05, 0.4)),
        scale: Math.min((one.wide * 1.3) / cover.wide, (one.tall * 0.5) / cover.tall),
        isAloft: true,
      }) ?? ''),
    {
      y: -hop,
      turn: lean,
    },
  );
  // A cloud that turns into rain gets less and less.
  const rains = beat.pose === 'rain' ? from(0.4, 0.7) : 0;
  const drops = rains
    ? many(46, 7, ({ between }) => {
        // Each drop loops from 0 to 1 at its own speed and offset, so they don't fall in rows.
        // This relies on the drop getting the same numbers in every frame.
        const own = (now * between(0.7, 1.1) + between(0, 1)) % 1;
        return line(
          `M${between(-0.42, 0.42) * one.wide} ${-one.tall * 0.1 + own * one.tall * 0.9}v${one.tall * 0.07}`,
          '#A8D8F4',
          one.tall * 0.012,
          { opacity: rains * (1 - own * 0.6) },
        );
      })
    : '';
  const view = framed(scene, {
    left: -one.wide * 0.72,
    right: one.wide * 0.72,
    high: one.tall * (hat ? 1.4 : 1.22),
    fill: 0.82,
    push: 0.12,
  });
  const tear =
    mood === 'sad'
      ? times(2, i => {
          // The two tears are half a round apart, each taking two seconds to slide from 0.5 to 0.3
          // of the height while it fades.
          const own = (now * 0.5 + i / 2) % 1;
          return disc(
            (i ? 1 : -1) * one.wide * 0.13,
            -one.tall * mix(0.5, 0.3, own),
            one.tall * 0.012,
            '#A8DCFF',
            one.tall * 0.018,
            { opacity: 1 - own },
          );
        })
      : '';
  // Rain lies behind the body and tears lie in front of it. Moon and sun get no board under them
  // and a fixed height of view.
  return {
    drawing: (isSmall(one) && !isMoon && !isSun ? boardFor(scene, one.tall) : '') + drops + drawn + tear,
    glow:
      isMoon || isSun
        ? shine(0, -210, 620, isSun ? '#FFC45A' : '#E8F0FF', 0.5)
        : wakes && isNight
          ? shine(0, -one.tall * 0.5, one.tall * 0.9 * from(0.2, 0.5), '#FFE2A0', 0.4)
          : undefined,
    view: isMoon || isSun ? { ...view, y: -230, isExact: true } : view,
    isNear: isClose(view) || (isSmall(one) && scene.isIndoors),
    isAlone: true,
  };
}

/** Without legs one rocks from one foot to the other. */
export function waddling(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  // Four at most are shown, and there must be one, since the largest of an empty list is minus
  // infinity.
  const all = by.slice(0, 4);
  const now = time * seconds;
  const size = Math.max(...all.map(one => one.tall));
  const gap = Math.max(...all.map(one => one.wide)) * 1.2;
  const drawing = all
    .map((one, i) => {
      const beat = now * 5.4 + i;
      // The row is centred on a point that drifts to the right: three players stand at -1, 0 and 1
      // gaps from it.
      const x = mix(-0.3, 0.3, time) * size + (i - (all.length - 1) / 2) * gap;
      // Lift and tilt share one beat, so each is highest when it leans furthest and upright when
      // it touches the ground. The next in the row is one radian ahead.
      return one.draw({ x, y: -Math.abs(Math.sin(beat)) * one.tall * 0.05, turn: 7 * Math.sin(beat), isAloft: false });
    })
    .join('');
  const wide = gap * all.length + size * 0.6;
  const view = framed(scene, { left: -wide * 0.6, right: wide * 0.6, high: size * 1.2, fill: 0.84 });
  return { drawing, view, isNear: isClose(view), isAlone: true };
}
