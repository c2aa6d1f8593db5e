/*
 * Draws four kinds of washing and wiping: water on a face, paint put on a face, a cloth along a
 * blade, and a hand clearing a pane. The faces are portraits, the other two are close inserts with
 * a hand. Movement that repeats runs on seconds, so its pace doesn't depend on the length of the
 * scene, while single events sit at fixed shares of it. The wording and the targets decide which
 * one is played.
 */
import { beam } from '../../../../../art/lib/svg';
import { table } from '../../../../../kit/table';
import { handWith } from '../../hands';
import { handOf, insert, large } from '../../insert';
import { disc, fill, line, many, mix, place, rect, shine, sway } from '../../kit';
import { portraits } from '../../portrait';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Water on a face, a cloth along a blade, and a hand that wipes a window clear. */

function face(scene: Scene): Shown {
  const { by, time, seconds, from } = scene;
  const one = by[0]!;
  const isOver = time > 0.16 && time < 0.56;
  // The 22 drops are spaced evenly along one loop. The power 1.6 lets them gain speed: halfway
  // through, a drop has fallen about 152 of 460. Its opacity reaches 0 as the loop ends, so the
  // jump back to the top isn't seen.
  const drops = many(22, 6, ({ between }, i) => {
    const part = (time * seconds * 0.8 + i / 22) % 1;
    const strength = Math.min(from(0.16, 0.3), 1 - from(0.9, 1));
    return disc(between(-150, 150), between(-120, 40) + 460 * part ** 1.6, between(3, 8), '#CFEAF6', between(6, 14), {
      opacity: 0.85 * strength * (1 - part),
    });
  });
  // The hands are down by 0.66 and the eyes open at 0.74, so the face is free before it looks up.
  return portraits(
    scene,
    [
      {
        one,
        face: time > 0.62 ? 'tender' : 'calm',
        miming: time < 0.74 ? { lids: 'shut' } : undefined,
        acts: time > 0.08 && time < 0.66 ? ['cheek', 'cheek'] : undefined,
        up: Math.min(from(0.06, 0.2), 1 - from(0.56, 0.66)),
        low: isOver ? 14 * Math.sin(time * seconds * 7) : 0,
        tilt: mix(8, -4, from(0.5, 0.8)),
        gaze: 0.25,
      },
    ],
    drops,
  );
}

/**
 * The order matters when several colours are named: the first one in this table wins, not the
 * first in the text, so "white and blue" gives blue.
 */
const TONES = table<Readonly<Record<string, string>>>({
  blue: '#2F62B0',
  red: '#B3302E',
  white: '#F2ECE4',
  black: '#1E1A22',
  green: '#3E7A4A',
  gold: '#D2A244',
  yellow: '#E0B040',
});
/** Stroke after stroke, until they are ready for what comes. */
function painted(scene: Scene): Shown {
  const { by, time, seconds, from, beat } = scene;
  const one = by[0]!;
  // Splitting into whole words keeps "red" from being found inside "covered". With no colour
  // named, the paint is blue.
  const words = beat.told?.split(/\W/) ?? [];
  const word = Object.keys(TONES).find(name => words.includes(name));
  const paint = TONES[word ?? 'blue']!;
  // The paint appears at the moment the hand moves from cheek to mouth below, so keep both at 0.4.
  const isOn = time > 0.4;
  const described = { ...one.look!.described!, ...(isOn && { warpaint: paint }) };
  // Copied at both levels so that the player in the scene stays unpainted. Despite its name, it
  // carries the paint once `isOn` is true.
  const bare = { ...one, look: { ...one.look!, described } };
  return portraits(scene, [
    {
      one: bare,
      face: time > 0.62 ? 'stern' : 'calm',
      gaze: mix(0.4, 0, from(0.6, 0.8)),
      eyes: [0, 0],
      acts: time > 0.1 && time < 0.66 ? [undefined, time < 0.4 ? 'cheek' : 'mouth'] : undefined,
      up: Math.min(from(0.08, 0.24), 1 - from(0.56, 0.66)),
      tilt: 3 * Math.sin(time * seconds * 3) * (1 - from(0.5, 0.7)),
    },
  ]);
}

const BLADE = /^(?:sword|katana|knife|dagger|axe|machete|cutlass|rifle|lightsword)$/;
function blade(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  // Runs from 0 to 1 and back in about 2.9 seconds, starting at x 230 and turning at -330 without
  // a jerk. Cloth and hand both take this `x`.
  const stroke = 0.5 - 0.5 * Math.cos(time * seconds * 2.2);
  const x = mix(230, -330, stroke);
  // Starts again about every 2.2 seconds; the sine in its opacity is 0 at both ends, which hides
  // the leap from right to left.
  const glint = (time * seconds * 0.45) % 1;
  return insert(
    scene,
    place(place(large(to[0]!, 1100, 980), { y: 490 }), { x: -20, y: 40, turn: -84 }) +
      shine(mix(-420, 420, glint), 20, 120, '#FFFFFF', 0.75 * Math.sin(glint * Math.PI)) +
      place(
        fill('M-70 -46Q0 -64 74 -40Q92 20 60 62Q0 84 -62 56Q-92 10 -70 -46Z', '#F4EFE6') +
          line('M-40 -20Q0 -4 44 -18M-44 26Q4 40 46 24', '#D8D0C6', 6),
        {
          x,
          y: 40,
          turn: 5 * sway(time, 3),
        },
      ) +
      place(handWith(handOf(by[0]!), 'flat'), { x: x - 10, y: 30, turn: 12 }),
  );
}

/** Frost, dust or steam goes from a pane, and one sees through. */
function pane(scene: Scene): Shown {
  const { by, time, seconds, isNight, setting, beat } = scene;
  const told = `${beat.told ?? ''} ${setting}`;
  const isSpace = /\b(?:space|station|ship|module|airlock)\b/.test(told);
  const isDark = isNight || isSpace;
  // The wiping is finished at 0.8 of the scene, and the last fifth shows the cleared view.
  const part = Math.min(1, time * 1.25);
  const turns = 3.2;
  // Swings from side to side while sinking evenly: it begins at (-250, -230) and ends, after 3.2
  // swings, near (-77, 190).
  const at = (t: number): [number, number] => [
    mix(-250, 250, 0.5 + 0.5 * Math.sin(t * turns * 6.283 - 1.57)),
    mix(-230, 190, t),
  ];
  // The 60 points are spread over the part wiped so far, and the last one is exactly `at(part)`.
  // That is where the hand is put, so the clear track ends under it.
  const way = Array.from({ length: 60 }, (_, i) => at((i / 59) * part));
  const outside = isDark
    ? beam(['#0E1438', '#3A3A78'], 0, -440, 0, 400)
    : beam(['#8CC4E4', '#F6E4C0'], 0, -440, 0, 400);
  const stars = isDark
    ? many(50, 4, ({ between }) =>
        disc(between(-680, 680), between(-430, 400), between(2, 5), '#FFFFFF', undefined, { opacity: 0.8 }),
      )
    : '';
  const hill = isSpace
    ? disc(240, 120, 190, '#C8783E') + disc(200, 90, 180, '#E09A54', 170, { opacity: 0.5 })
    : fill('M-800 240Q-300 110 100 210Q430 280 800 180V700H-800Z', isDark ? '#1A2350' : '#7FA66E');
  // Drawn black and 150 wide in the mask below, where white keeps the frost and black removes it.
  const d = `M${way.map(([x, y]) => `${x.toFixed(0)} ${y.toFixed(0)}`).join('L')}`;
  const [hx, hy] = at(part);
  // What is wiped is cut out of the frost.
  const frost = `<mask id="wiped"><rect x="-900" y="-700" width="1800" height="1400" fill="#FFF"/>${line(d, '#000000', 150)}</mask><g mask="url(#wiped)">${rect(-900, -700, 1800, 1400, /\bdust|dirt/.test(told) ? '#B8A48A' : '#E4F0F6', 0, { opacity: 0.93 })}${many(
    40,
    9,
    ({ between }) =>
      line(`M${between(-700, 700)} ${between(-440, 420)}l${between(-40, 40)} ${between(-40, 40)}`, '#FFFFFF', 5, {
        opacity: 0.7,
      }),
  )}</g>`;
  // The frame is drawn after the frost and hides its outer edge, and the hand comes last.
  // `isWhole` has to follow the spread to override whatever `insert` returns under that name.
  return {
    ...insert(
      scene,
      rect(-900, -700, 1800, 1400, outside) +
        stars +
        hill +
        frost +
        line('M-640 -430H640V430H-640Z', '#3A3440', 90) +
        place(handWith(handOf(by[0]!), 'flat'), { x: hx, y: hy + 6 * Math.sin(time * seconds * 9), turn: 18 }),
    ),
    isWhole: true,
  };
}

const WASH = /\b(?:wash\w*|rins\w*|splash\w*|clean\w*|wip\w+|polish\w*|scrub\w*|rub\w*|breath\w* on)\b/;
const isWashing = ({ by, beat }: Scene) => by[0]?.isPerson === true && WASH.test(beat.told ?? '');
const named =
  (name: RegExp) =>
  ({ to }: Scene) =>
    to.some((one: Player) => name.test(one.name));

/**
 * Painting is recognised by its own phrase and needs a described person, since the paint is added
 * to the description. The other three need a washing verb; the face also requires that no person
 * is among the targets, while a pane may be a target or just be mentioned.
 */
export const washing: Deeds = {
  work: [
    {
      when: ({ by, beat }) =>
        by.length === 1 &&
        by[0]!.look?.described !== undefined &&
        /\bpaint\w* (?:his|her|their) (?:own )?(?:face|cheeks?)\b/.test(beat.told ?? ''),
      play: painted,
    },
    {
      when: scene =>
        isWashing(scene) &&
        /\b(?:face|cheeks?|eyes|tears|forehead|brow|hands?|hair)\b/.test(scene.beat.told ?? '') &&
        !scene.to.some(one => one.isPerson),
      play: face,
    },
    { when: scene => isWashing(scene) && named(BLADE)(scene), play: blade },
    {
      when: scene =>
        isWashing(scene) &&
        (named(/^(?:window|nightwindow|porthole|mirror)$/)(scene) ||
          /\b(?:window|glass|pane|porthole|mirror|visor|windshield)\b/.test(scene.beat.told ?? '')),
      play: pane,
    },
  ],
};
