import type { MienName } from '../../people/miens';
import { standing, windIn } from '../idle';
import { during, insert, large } from '../insert';
import { disc, fill, line, mix, place, rect, shine, sway } from '../kit';
import { feltIn, moodOf } from '../moods';
import { portraits, seated, shoulderOf } from '../portrait';
import type { Player, Scene, Shown, Staging } from '../stage';
import type { Deeds } from '.';
import { besides, gestureOf } from './feelings';

/** Whoever looks: first their face, and then what they see. */

const isMirror = ({ name }: Player) => /^(?:wallmirror|mirror|handmirror)$/.test(name);

/** What is in their face while they look. */
const faceIn = ({ mood, beat }: Scene): MienName =>
  mood ?? (beat.feel ? feltIn(beat) : undefined) ?? moodOf(beat.told ?? '') ?? 'calm';

/** Their eyes find it, and stay there. */
function facing(scene: Scene, one: Player, [x, y]: readonly [number, number]): Shown {
  const { from, time } = scene;
  const part = from(0.08, 0.3);
  const face = faceIn(scene);
  const isFelt = time > 0.5;
  return portraits(
    scene,
    [
      {
        one,
        face: isFelt ? face : 'calm',
        gaze: 0.3 + 0.5 * part * Math.sign(x || 1) * Math.abs(x),
        eyes: [x * part, y * part],
        tilt: -6 * y * part,
        ...(isFelt && face !== 'calm' && gestureOf(face, one.told)),
        up: from(0.5, 0.68),
      },
    ],
    '',
    mix(1, 1.16, time),
  );
}

/** The thing alone, as they see it. */
function seenThing(scene: Scene, thing: Player): Shown {
  const { time } = scene;
  if (thing.high < 0.8) {
    const glow = shine(0, 0, 520, '#FFF2CC', 0.35);
    return insert(scene, glow + place(large(thing, 560, 460), { y: 230 + 5 * sway(time) }), {
      zoom: mix(1, 1.1, time),
    });
  }
  const zoom = Math.min(1.7, 620 / Math.max(thing.tall, thing.wide * 0.7));
  const y = -Math.min(thing.tall * 0.52, 420);
  return { drawing: thing.draw(), view: { x: 0, y, zoom: mix(zoom * 0.94, zoom * 1.06, time) }, isAlone: true };
}

/** From behind, before what they look at: the land, or the sky. */
function beholding(scene: Scene): Shown {
  const { by, time, seconds, beat } = scene;
  const isUp = beat.way === 'up' || /\b(?:sky|stars?|moon|clouds?|sunset|sunrise|ceiling)\b/.test(beat.told ?? '');
  const drawing = by
    .slice(0, 4)
    .map((one, i) => {
      const x = -230 + i * 210;
      return one.isPerson
        ? standing(scene, one, {
            x,
            y: 60,
            pose: { isBehind: true, nod: isUp ? -9 : 0, wind: windIn(scene) * 1.4, wave: time * seconds },
          }).drawing
        : one.draw({ x, y: 60 });
    })
    .join('');
  return {
    drawing,
    view: { x: mix(-60, 30, time), y: mix(-330, isUp ? -470 : -360, time), zoom: mix(1.24, 1.12, time) },
    isAlone: true,
  };
}

/** Somebody whom they see. */
function seenPerson(scene: Scene, who: readonly Player[]): Shown {
  const isDead = who.some(({ told }) => /\b(?:dead|corpse|body)\b/.test(told));
  return portraits(
    scene,
    besides(
      who
        .slice(0, 3)
        .map(one => ({ one, face: isDead ? ('asleep' as const) : undefined, gaze: -0.3, eyes: [-0.5, 0] as const })),
    ),
    '',
    mix(1, 1.12, scene.time),
  );
}

const directionOf = ({ beat, to }: Scene): readonly [number, number] => {
  const told = beat.told ?? '';
  if (beat.way === 'up' || /\b(?:sky|stars?|moon|ceiling|up)\b/.test(told)) return [0.3, -0.9];
  if (
    beat.way === 'down' ||
    /\b(?:down|hands?|feet|floor|phone|letter|photo)\b/.test(told) ||
    (to[0] && to[0].high < 0.35)
  )
    return [0.3, 0.9];
  return /\bleft\b/.test(told) ? [-0.9, 0] : [0.9, 0];
};

/** In so short a time there is but one picture: over their shoulder. */
const SHORT = 1.7;
function looking(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  const [one] = by as [Player];
  const whom = to.filter(other => !by.includes(other));
  const people = whom.filter(({ isPerson }) => isPerson);
  const [thing] = whom.filter(({ isPerson }) => !isPerson);
  const isKnown = scene.before.some(earlier => earlier.by.some(id => scene.beat.by.includes(id)));
  const second = (own: Scene) =>
    people.length ? seenPerson(own, people) : thing ? seenThing(own, thing) : beholding(own);
  // What they see there is in their face.
  if (!whom.length && (scene.mood || beat.feel)) return facing(scene, one, directionOf(scene));
  if (seconds < SHORT) {
    if (people.length === 1)
      return portraits(scene, [{ one: people[0]!, x: -140, gaze: 0.4, eyes: [0.6, 0] }], shoulderOf(scene, one));
    return isKnown && whom.length ? second(scene) : facing(scene, one, directionOf(scene));
  }
  return time < 0.46 ? facing(during(scene, 0, 0.46), one, directionOf(scene)) : second(during(scene, 0.46, 1));
}

/** Straight at us, and nearer and nearer. */
function regarding(scene: Scene): Shown {
  const { by, time } = scene;
  const [one] = by as [Player];
  const face = faceIn(scene);
  return portraits(
    scene,
    [{ one, face: face === 'calm' ? 'stern' : face, gaze: 0, eyes: [0, 0] }],
    '',
    mix(0.9, 1.35, time),
  );
}

const FRAME = '#C89A4A';
/** A mirror that shows somebody, and whoever else is behind them. */
export function mirrored(
  scene: Scene,
  one: Player,
  { face, other, isOdd }: { face?: MienName; other?: Player; isOdd?: boolean } = {},
): Shown {
  const { time, players, from } = scene;
  const isCracked = players.some(
    player =>
      isMirror(player) &&
      /crack|broken|shatter/.test([player.told, ...[...scene.before, scene.beat].map(({ told }) => told)].join(' ')),
  );
  const glass = 'M-330 -420H330V900H-330Z';
  const inside = other
    ? place(seated(scene, { one: other, face: 'stern', gaze: 0, eyes: [0, 0] }, 2), {
        x: 150,
        y: -70,
        scale: mix(0.7, 0.82, time),
      })
    : '';
  const own = seated(scene, { one, face: face ?? faceIn(scene), gaze: 0, eyes: [0, isOdd ? 0.1 : 0] }, 2);
  const cracks = isCracked
    ? line(
        'M60 -420L20 -180L120 -40L70 150L190 420M20 -180L-180 -90L-330 -120M70 150L-120 240L-330 200M120 -40L330 -80',
        '#FFFFFF',
        5,
        { opacity: 0.8 },
      )
    : '';
  const drawing =
    rect(-366, -456, 732, 1500, FRAME, 26) +
    fill(glass, '#B9D4DE') +
    `<clipPath id="glass"><path d="${glass}"/></clipPath><g clip-path="url(#glass)">${disc(0, -100, 500, '#D6E8EE')}${inside}${place(own, { flip: true, x: other ? -70 : 0 })}${line('M-300 -120L-60 -400M-300 20L40 -380', '#FFFFFF', 26, { opacity: 0.28 })}${cracks}</g>`;
  return insert(
    scene,
    place(drawing, { x: 60, y: 20 }) + place(shoulderOf(scene, one, -1), { x: mix(-40, -70, from(0, 1)) }),
    { zoom: mix(1, 1.1, time) },
  );
}

const isByPerson = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);
const glassIn = ({ players }: Scene) => players.find(isMirror);

const intoMirror: Staging = {
  when: scene =>
    isByPerson(scene) &&
    glassIn(scene) !== undefined &&
    /\b(?:mirror|reflection|glass|herself|himself|themselves)\b/.test(scene.beat.told ?? ''),
  play: scene => {
    const { by, players } = scene;
    const [one] = by as [Player];
    const stranger = players.find(
      other =>
        other.isPerson &&
        other !== one &&
        (other.part.inGlass !== undefined || /behind/.test(scene.beat.told ?? '')) &&
        other.part.reflects === undefined,
    );
    return mirrored(scene, one, { other: stranger });
  },
};

/** What somebody's reflection does by itself. */
const byReflection: Staging = {
  when: ({ by }) => by.length === 1 && by[0]!.part.reflects !== undefined,
  play: scene => {
    const [one] = scene.by as [Player];
    return mirrored(scene, one, {
      face: scene.time < 0.25 ? 'calm' : feltIn(scene.beat) === 'glad' ? 'sly' : feltIn(scene.beat),
      isOdd: true,
    });
  },
};

export const looks: Deeds = {
  feel: [byReflection],
  look: [
    { when: scene => isByPerson(scene) && scene.beat.pose === 'camera', play: regarding },
    intoMirror,
    { when: isByPerson, play: looking },
  ],
};
