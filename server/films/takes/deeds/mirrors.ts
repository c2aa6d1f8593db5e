/*
 * Draws a framed mirror with somebody's flipped portrait in the glass and their shoulder in front
 * of it. Both exported stagings end in the same drawing function: one may add a stranger behind
 * the person, the other gives the reflection a face of its own. Their tests make sure of the
 * person that is then taken from `by` unchecked.
 */
import type { MienName } from '../../people/miens';
import { insert } from '../insert';
import { disc, fill, line, mix, place, rect } from '../kit';
import { faceIn, feltIn } from '../moods';
import { seated, shoulderOf } from '../portrait';
import type { Player, Scene, Shown, Staging } from '../stage';

/** Mirrors, and whoever is in them. */

const isMirror = ({ name }: Player) => /^(?:wallmirror|mirror|handmirror)$/.test(name);

const FRAME = '#C89A4A';
/** A mirror that shows somebody, and whoever else is behind them. */
function mirrored(scene: Scene, one: Player, { face, other }: { face?: MienName; other?: Player } = {}): Shown {
  const { time, players, from } = scene;
  // Looks through the earlier beats too, so a mirror that broke before stays cracked.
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
  const own = seated(scene, { one, face: face ?? faceIn(scene), gaze: 0, eyes: [0, 0] }, 2);
  const cracks = isCracked
    ? line(
        'M60 -420L20 -180L120 -40L70 150L190 420M20 -180L-180 -90L-330 -120M70 150L-120 240L-330 200M120 -40L330 -80',
        '#FFFFFF',
        5,
        { opacity: 0.8 },
      )
    : '';
  // The clip keeps portrait, stranger and cracks inside the glass. The person moves to the left
  // only if a stranger needs the room.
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

export const intoMirror: Staging = {
  when: scene =>
    isByPerson(scene) &&
    glassIn(scene) !== undefined &&
    /\b(?:mirror|reflection|glass|herself|himself|themselves)\b/.test(scene.beat.told ?? ''),
  play: scene => {
    const { by, players } = scene;
    const [one] = by as [Player];
    // A stranger is another person said to be in the glass or behind this one; somebody's
    // reflection isn't one.
    const stranger = players.find(
      other =>
        other.isPerson &&
        other !== one &&
        (other.part.inGlass !== undefined || other.part.behind === players.indexOf(one)) &&
        other.part.reflects === undefined,
    );
    return mirrored(scene, one, { other: stranger });
  },
};

/** What somebody's reflection does by itself. */
export const byReflection: Staging = {
  when: ({ by }) => by.length === 1 && by[0]!.part.reflects !== undefined,
  play: scene => {
    const [one] = scene.by as [Player];
    const face = feltIn(scene.beat);
    // Calm for the first quarter, so that the change is noticed; after that a glad face turns
    // wicked and others stay as they are.
    return mirrored(scene, one, { face: scene.time < 0.25 ? 'calm' : /^(?:glad|grin)$/.test(face) ? 'wicked' : face });
  },
};
