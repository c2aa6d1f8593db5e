/*
 * Plays people who speak, turn round or greet one another. Conditions in the table at the end make
 * sure that people are there before a player reads them without checks. Speech is shown as
 * portraits, chosen by how many speak and who listens, while turns and greetings use standing
 * figures placed around x = 0. Where a shot changes halfway, the choice rests on time alone, so
 * any moment can be drawn without the one before.
 */
import { speaking } from '../../people/miens';
import { present, standing } from '../idle';
import { during } from '../insert';
import { mix, sway } from '../kit';
import { faceIn } from '../moods';
import { portraits, type Sitter, shoulderOf } from '../portrait';
import type { Player, Scene, Shown } from '../stage';
import type { Deeds } from '.';
import { besides } from './feelings';

/** Whoever speaks, turns to somebody, or takes them by the hand. */

/** Gestures of those who talk, one after the other. */
const TALK = [{ acts: [undefined, 'palm'] }, {}, { acts: [undefined, 'heart'] }, { acts: ['palm', 'palm'] }] as const;

/** Nobody smiles at that. */
const GRAVE = /^(?:angry|furious|stern|shout|sorrow|crying|sobbing|worry|fear|scream|shocked|pain|disgust|guilty)$/;

function speaker(scene: Scene, one: Player): Sitter {
  const seconds = scene.time * scene.seconds;
  const face = faceIn(scene);
  // A new gesture every 1.4 seconds. The length of told shifts the start, so that different
  // speakers need not move alike: at 3 seconds with a length of 5, floor(2.14 + 5) % 4 = 3, both
  // palms. The empty entry is a pause without gestures.
  const gesture = TALK[Math.floor(seconds / 1.4 + one.told.length) % TALK.length]!;
  return {
    one,
    face,
    miming: { lips: speaking(seconds, GRAVE.test(face)) },
    gaze: 0.4,
    eyes: [0.35, 0],
    tilt: 3 * Math.sin(seconds * 2.6),
    low: 3 * Math.sin(seconds * 5),
    ...(gesture as Pick<Sitter, 'acts'>),
  };
}

/** What somebody says into an ear. */
function whispering(scene: Scene, one: Player, ear: Player): Shown {
  const { time, seconds, from } = scene;
  // The speaker leans in during the first quarter, and the lips move only once near passes 0.9.
  // The listener glances over at 0.55 and is surprised at 0.6, so the reaction follows the words.
  const near = from(0, 0.24);
  return portraits(
    scene,
    [
      {
        one: ear,
        x: 150,
        gaze: 0.3,
        eyes: [time > 0.55 ? -0.5 : 0.3, 0],
        face: time > 0.6 ? 'surprise' : 'calm',
        size: 1.12,
      },
      {
        one,
        x: mix(-330, -140, near),
        low: 10,
        size: 1.12,
        gaze: 1.6,
        miming: { lips: near > 0.9 ? speaking(time * seconds) : 'line' },
        acts: near > 0.5 ? [undefined, 'mouth'] : undefined,
        tilt: 3,
      },
    ],
    '',
    1.1,
  );
}

function said(scene: Scene): Shown {
  const { by, to, beat, players, time, seconds } = scene;
  const [one] = by as [Player];
  const listeners = to.filter(other => other.isPerson && !by.includes(other));
  // Whoever is addressed comes first; failing that, any other person present will do as listener.
  const [listener] = listeners.length ? listeners : players.filter(other => other.isPerson && !by.includes(other));
  if (beat.pose === 'whisper' && listener) return whispering(scene, one, listener);
  if (by.length > 1) {
    // One speaks, and then the other.
    const turn = Math.floor(time * Math.max(2, seconds / 1.6)) % by.length;
    return portraits(
      scene,
      besides(
        by
          .slice(0, 3)
          .map((each, i) =>
            i === turn ? speaker(scene, each) : { one: each, gaze: 0.6, eyes: [0.6, 0], face: faceIn(scene, 'glad') },
          ),
      ),
    );
  }
  // A lone portrait when nobody listens, when several are addressed and no single shoulder would
  // do, or when under 1.4 seconds leave no room for a cut.
  if (!listener || listeners.length > 1 || seconds < 1.4)
    return portraits(scene, [speaker(scene, one)], '', mix(1, 1.1, time));
  if (time < 0.62) return portraits(scene, [{ ...speaker(scene, one), x: -150 }], shoulderOf(scene, listener));
  // From 0.62 on the view swaps to the listener, seen past the speaker. The remaining stretch gets
  // its own scene, whose time drives the sway.
  const own = during(scene, 0.62, 1);
  return portraits(
    own,
    [{ one: listener, x: 150, flip: true, gaze: 0.4, eyes: [0.5, 0], tilt: 5 * sway(own.time, 1) }],
    shoulderOf(own, one, -1),
  );
}

/** They look the other way: to us, or away from us. */
function turning(scene: Scene): Shown {
  const { by, to, time, seconds, from, beat } = scene;
  const [one] = by as [Player];
  const isAway = /\b(?:away|(?:his|her|their) back|leaves)\b/.test(beat.told ?? '');
  const part = from(0.22, 0.5);
  // Width goes from 1 down to 0.12 and back: part = 0.25 gives 0.5. Front and back are exchanged
  // at part = 0.5, where the figure is thinnest, and the floor of 0.12 keeps it from disappearing.
  const thin = Math.max(0.12, Math.abs(1 - 2 * part));
  const isBehind = isAway ? part > 0.5 : part < 0.5;
  const seen = standing(scene, one, {
    pose: { isBehind, face: faceIn(scene), gaze: 0.3, wind: 0.24 * Math.sin(part * Math.PI), wave: time * seconds },
  });
  const others = to
    .filter(other => other.isPerson && other !== one)
    .slice(0, 2)
    .map(
      (other, i) =>
        present(scene, other, { x: -280 - i * 150, pose: { gaze: 0.8, face: isAway ? 'sorrow' : 'calm' } }).drawing,
    )
    .join('');
  return {
    drawing: `${others}<g transform="translate(${others ? 90 : 0} 0) scale(${thin.toFixed(3)} 1)">${seen.drawing}</g>`,
    view: { x: others ? -40 : 0, y: mix(-340, seen.head[1] + 70, part), zoom: mix(1.25, others ? 1.4 : 2, part) },
    isAlone: true,
  };
}

/** Hand in hand. */
function greeting(scene: Scene): Shown {
  const { by, to, time, seconds, from, beat } = scene;
  const [one] = by as [Player];
  // Two who greet each other may both be in by with nobody in to, hence the second choice.
  const other = to.find(each => each !== one) ?? by[1]!;
  const part = from(0.05, 0.32);
  const isFive = beat.pose === 'five';
  // The shake starts at 0.35, just after they have come together at 0.32, and dies away between
  // 0.75 and 0.9. A high five has none.
  const shake = isFive ? 0 : 14 * Math.sin(time * seconds * 9) * from(0.35, 0.45) * (1 - from(0.75, 0.9));
  const x = mix(230, 128, part);
  // Measured by the shorter of the two, so that both can reach it. One shared point goes to both
  // figures, which is what makes their hands meet.
  const y = (isFive ? -440 : -250) * Math.min(one.high, other.high) + shake;
  const hand = part > 0.5 ? ([0, y] as const) : undefined;
  const face = faceIn(scene);
  const own = face === 'calm' ? 'glad' : face;
  const left = standing(scene, one, { x: -x, hands: [hand, undefined], pose: { gaze: 0.8, face: own } });
  const right = standing(scene, other, { x, flip: true, hands: [hand, undefined], pose: { gaze: 0.8, face: own } });
  return {
    drawing: left.drawing + right.drawing,
    view: { x: 0, y: -350 * Math.max(one.high, other.high), zoom: mix(1.4, 1.7, time) },
    isAlone: true,
  };
}

const isByPeople = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);

export const talking: Deeds = {
  speak: [{ when: isByPeople, play: said }],
  turn: [{ when: scene => isByPeople(scene) && scene.by.length === 1, play: turning }],
  greet: [
    {
      when: ({ by, to }) =>
        [...by, ...to].filter(one => one.isPerson).length > 1 && [...by, ...to].every(one => one.isPerson),
      play: greeting,
    },
  ],
};
