/*
 * Draws short takes in which people greet, toast or whisper, each worked out anew from the scene's
 * current time. The table at the end pairs a test on the scene with the function that plays it.
 * Handshake, high five and hand-holding share one staging: the caller says how high the hands
 * meet, and gets back the meeting point and the shorter height for effects and framing. Handshake
 * and toast each join a wide view with a near one.
 */
import { place } from '../../../../art/lib/svg';
import type { ThingName } from '../../../../art/things/drawn';
import type { Bend } from '../../people/actor';
import { cheekOf, entwined, levelWith, lipsOf, withHeadAt, withLipsAt } from '../couples';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, inHand, insert, twice } from '../insert';
import { disc, fill, line, many, mix, type Point, shine } from '../kit';
import type { Player, Put, Scene, Shown } from '../stage';
import { areTwo, pairOf } from './embraces';
import { clash } from './fights';

/** Hands that meet, cups that meet, and words for one ear. */

const STEP: readonly [Bend, Bend] = [
  [16, 6],
  [-18, -14],
];
/** Two who stand before each other, with one hand of each in the middle. */
function facing(
  scene: Scene,
  meet: (time: number) => readonly [x: number, up: number],
  face: 'glad' | 'laugh' | 'stern',
) {
  const [one, other] = pairOf(scene);
  const reach = scene.from(0.04, 0.34);
  // Meeting heights are shares of the shorter one's height, so the taller one reaches down. With
  // 400 and 300, a share of 0.55 puts the hands 165 above the ground.
  const low = Math.min(one.tall, other.tall);
  const [mx, up] = meet(scene.time);
  const apart = 126;
  const side = (who: Player, flip: boolean) => {
    const way = flip ? -1 : 1;
    // Smaller people stand nearer to the middle: a high of 1 gives 126 to the side, 0.5 gives
    // about 91.
    const x = -way * apart * (0.45 + 0.55 * who.high);
    const rest: Point = [x + way * 56 * who.high, -who.tall * 0.42];
    // With heights 400 and 300 the taller nods by 8 and the shorter by -8. With 340 and 300 only
    // the shorter does, as 340 isn't more than 60 above; equals don't nod.
    return who.draw({
      x,
      flip,
      hands: [[mix(rest[0], mx, reach), mix(rest[1], -low * up, reach)], undefined],
      pose: {
        legs: STEP,
        gaze: 0.8,
        lean: 4 * reach,
        face,
        nod: who.tall > low + 60 ? 8 : who.tall < low + 1 && one.tall !== other.tall ? -8 : 0,
      },
    });
  };
  // This is where the hands end up, not where they are while reach is below 1, so an effect placed
  // here has to wait.
  return { drawing: side(one, false) + side(other, true), meet: [mx, -low * up] as Point, low };
}

const isFormal = ({ beat, setting }: Scene) =>
  /\b(?:boss|deal|treaty|peace|business|enemy|rival|truce|handshake)\b/.test(`${beat.told} ${setting}`);
function shaking(scene: Scene): Shown {
  const { time, seconds, from } = scene;
  // Time times seconds is the time elapsed, so the pace doesn't depend on the length of the take.
  // The swing sets in at 0.34, when the reach ends, and has died down by 0.95; for a low of 400 it
  // is at most 10 either way.
  const shake = 0.025 * Math.sin(time * seconds * 11) * from(0.34, 0.4) * (1 - from(0.8, 0.95));
  const { drawing, low } = facing(scene, () => [0, 0.55 + shake], isFormal(scene) ? 'stern' : 'glad');
  return { drawing, view: { x: 0, y: -low * 0.6, zoom: mix(1.3, 1.6, from(0, 1)) }, isAlone: true };
}
/** Two hands, one in the other. */
function shaken(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const near = scene.from(0, 0.25);
  const shake = 16 * Math.sin(scene.time * scene.seconds * 11) * near;
  return insert(
    scene,
    place(handWith(handOf(other), 'fist'), { x: mix(420, 4, near), y: shake }) +
      place(place(handWith(handOf(one), 'flat'), { flip: true }), { x: mix(-460, 16, near), y: 10 + shake, turn: -4 }),
  );
}

/** Up, and their palms meet. */
function highFive(scene: Scene): Shown {
  const { from, time } = scene;
  // The palms rise from 0.62 to 1.02 of the shorter height. The flash is held at 0 until 0.4,
  // because 1 - from(0.4, 0.62) alone would be 1 before they meet.
  const { drawing, meet, low } = facing(scene, () => [0, mix(0.62, 1.02, from(0.1, 0.38))], 'laugh');
  return {
    drawing: drawing + clash(meet[0], meet[1] - 10, time < 0.4 ? 0 : 1 - from(0.4, 0.62), 0.8),
    view: { x: 0, y: -low * 0.66, zoom: mix(1.25, 1.5, from(0.1, 0.5)) },
    isAlone: true,
  };
}

/** Hand in hand, and they look at each other. */
function holdingHands(scene: Scene): Shown {
  const { drawing, low } = facing(scene, () => [0, 0.42], 'glad');
  return { drawing, view: { x: 0, y: -low * 0.56, zoom: mix(1.3, 1.7, scene.from(0, 1)) }, isAlone: true };
}

/** Of wood, with foam on it; the hand is around its handle. */
const tankard = (size: number) =>
  place(
    line('M0 -28H30M0 26H30', '#8A96A4', 12) +
      fill('M20 -56H112L106 58H26Z', '#A86A38') +
      fill('M84 -56H112L106 58H82Z', '#8A5228') +
      fill('M19 -36H113L112 -22H20ZM23 26H109L108 40H24Z', '#8A96A4') +
      fill(
        'M12 -54Q16 -86 42 -80Q62 -104 86 -82Q118 -88 120 -58Q112 -40 98 -52Q86 -36 72 -52Q50 -34 40 -52Q22 -40 12 -54Z',
        '#FFF8E8',
      ),
    { scale: size },
  );
const TIPPLE = /^(?:cup|wine|cocktail|goblet|glass|bottle|beer|teacup|mugtray)$/;
const isTavern = (scene: Scene) =>
  drinkIn(scene) === 'cup' && !/\b(?:tea|coffee|cocoa|chocolate)\b/.test(scene.beat.told ?? '');
/**
 * A tool goes before the players, and a tool that is no drink skips the search among them: with a
 * sword as tool and a bottle standing by, the setting decides. Castle words are tested before
 * tavern words.
 */
const drinkIn = ({ beat, players, setting }: Scene): ThingName => {
  const told = beat.tool ?? players.find(({ name }) => TIPPLE.test(name))?.name;
  if (told && TIPPLE.test(told)) return told as ThingName;
  return /\b(?:castle|hall|throne|palace)\b/.test(setting)
    ? 'goblet'
    : /\b(?:tavern|inn|pub|ship|deck|camp)\b/.test(setting)
      ? 'cup'
      : 'wine';
};

/** Everybody raises one, and they meet above the middle. */
function toasting(scene: Scene): Shown {
  const { players, by, from } = scene;
  const all = players.filter(one => one.isPerson).slice(0, 5);
  // With fewer than two people among the players the doers are taken instead. They must not be
  // empty then, as the lowest height of nobody is Infinity.
  const seen = all.length > 1 ? all : by;
  const up = from(0.08, 0.36);
  const room = Math.min(210, 760 / seen.length);
  const drink = isTavern(scene) ? { drawing: tankard(0.52), turn: 0 } : held({ name: drinkIn(scene) }, { size: 0.95 });
  const low = Math.min(...seen.map(({ tall }) => tall));
  const drawing = seen
    .map((one, i) => {
      const at = (i - (seen.length - 1) / 2) * room;
      const flip = at > 1;
      const way = flip ? -1 : 1;
      const isMiddle = Math.abs(at) < 2;
      const rest: Point = [at + way * 60 * one.high, -one.tall * 0.56];
      const aside = seen.length % 2 ? 106 : isTavern(scene) ? 78 : 26;
      // Each cup stops on its owner's side of the middle. Of five, the outer ones at 304 stop at
      // about 128, but those at 152 stop at 106, since 0.42 of 152 is less than that.
      const meet: Point = [isMiddle ? 56 : -way * Math.max(aside, Math.abs(at) * 0.42), -low * 0.99];
      // y goes along with the picture because it decides the layers: the middle one, 30 higher up,
      // is sorted first and so stands behind the others.
      return {
        y: isMiddle && seen.length > 2 ? -30 : 0,
        one: one.draw({
          x: at,
          y: isMiddle && seen.length > 2 ? -30 : 0,
          flip,
          hands: [[mix(rest[0], meet[0], up), mix(rest[1], meet[1], up)], undefined],
          holds: [{ ...drink, turn: 10 * up }, undefined],
          pose: { gaze: isMiddle ? 0 : 0.7, face: up > 0.5 ? 'laugh' : 'glad', nod: -5 * up },
        }),
      };
    })
    .sort((a, b) => a.y - b.y)
    .map(({ one }) => one)
    .join('');
  return {
    drawing: drawing + clash(0, -low * 1.12, scene.time < 0.36 ? 0 : 0.8 * (1 - from(0.36, 0.56)), 0.6, '#FFFFFF'),
    view: { x: 0, y: -low * 0.72, zoom: mix(1.15, 1.4, from(0, 0.6)) },
    isAlone: true,
  };
}
/** The cups from near by. */
function clinked(scene: Scene): Shown {
  // The doers come first, then other people of the scene; if there is only one, both hands are
  // theirs.
  const [one, other = one] = [...scene.by, ...scene.players.filter(who => who.isPerson && !scene.by.includes(who))] as [
    Player,
    Player,
  ];
  const near = scene.from(0, 0.3);
  const reach = isTavern(scene) ? 312 : 128;
  const cup = (who: Player) =>
    isTavern(scene)
      ? handWith(handOf(who), 'fist', place(tankard(2.1), { x: -46, flip: true }))
      : inHand(who, { name: drinkIn(scene), less: ['saucer'] }, { size: 0.85, grip: 'fist' });
  // The recoil of the knock: 0 until 0.28, 26 at 0.38, 0 again from 0.48. It moves the left cup to
  // the left and the right one to the right.
  const bump = 26 * Math.sin(Math.min(1, Math.max(0, (scene.time - 0.28) / 0.2)) * Math.PI);
  return insert(
    scene,
    shine(0, -120, 520 * near, '#FFF2C4', 0.6) +
      place(place(cup(one), { flip: true }), { x: mix(-700, -reach, near) - bump, y: 110, turn: 8 }) +
      place(cup(other), { x: mix(700, reach, near) + bump, y: 110, turn: -8 }) +
      many(14, 6, ({ between }) => {
        // Drops rise on half a sine and have faded out when they end 160 below their start.
        // Without the test for 0 they would hang there before the knock.
        const part = scene.from(0.3, 0.85);
        return part <= 0
          ? ''
          : disc(
              between(-220, 220) * part,
              -190 - between(60, 260) * Math.sin(part * Math.PI) + 160 * part,
              between(6, 17),
              '#F4C45A',
              undefined,
              { opacity: 1 - part },
            );
      }),
  );
}

/** A hand before the mouth, right at an ear. */
function whispering(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const { from, time, seconds } = scene;
  const near = from(0.02, 0.3);
  const { legs, lean, y } = levelWith(one, other);
  const hears = from(0.5, 0.62);
  const put: Put = {
    y: levelWith(other, one).y,
    flip: true,
    pose: {
      gaze: 0.25,
      eyes: [0.7 - 0.7 * hears, 0],
      face: hears > 0.5 ? 'surprise' : 'thinking',
      legs: levelWith(other, one).legs,
    },
  };
  // The listener is placed first, since the whisperer is fitted to this head. The place is worked
  // out from the same put that is then drawn, so the two must stay alike.
  const there = other.act({ ...put, x: withHeadAt(other, 50, put) });
  const own: Put = {
    y,
    pose: {
      legs,
      lean: lean + 4,
      gaze: 2,
      face: 'calm',
      miming: { lips: Math.floor(time * seconds * 8) % 3 ? 'small' : 'round' },
    },
  };
  const x = withLipsAt(one, there.head[0] - cheekOf(other) - mix(110, 12, near), own);
  // Acted once without the hand to learn where the lips are, then again with the hand put there; x
  // and pose have to be the same both times.
  const lips = lipsOf(one, one.act({ ...own, x }));
  const seen = one.act({ ...own, x, hands: [[lips[0] + 2, lips[1] - 4], undefined] });
  const waves = [0, 1, 2]
    .map(i => {
      const part = (time * seconds * 0.9 + i / 3) % 1;
      return line(
        `M${lips[0] + 14 + part * 26} ${lips[1] - 12 - part * 14}q${10 + part * 8} ${12 + part * 14} 0 ${24 + part * 28}`,
        '#FFFFFF',
        4,
        { opacity: near * (1 - part) },
      );
    })
    .join('');
  return {
    drawing: entwined(there, seen) + waves,
    view: { x: 0, y: there.head[1] + 34, zoom: mix(2, 2.5, from(0, 1)) },
    isNear: true,
    isAlone: true,
  };
}

/**
 * Takes undefined too, so a scene without doers fails the test for a toast instead of breaking it.
 */
const isPerson = (one?: Player) => one?.isPerson === true;
const isHolding = ({ beat }: Scene) =>
  /\b(?:handholds?|hand in hand|holds? (?:\w+ )?hands?|holding hands|takes? (?:his|her|their) hand|grabs? (?:his|her|their|the \w+'s) hand|hold (?:his|her) hand)\b/.test(
    beat.told ?? '',
  );

export const greetings = {
  greet: [
    { when: (scene: Scene) => areTwo(scene) && scene.beat.pose === 'five', play: highFive },
    { when: (scene: Scene) => areTwo(scene) && isHolding(scene), play: holdingHands },
    { when: areTwo, play: twice(shaking, shaken, 0.56) },
  ],
  toast: [
    {
      when: ({ players, by }: Scene) => isPerson(by[0]) && players.filter(isPerson).length > 1,
      play: twice(toasting, clinked, 0.5),
    },
  ],
  speak: [{ when: (scene: Scene) => areTwo(scene) && scene.beat.pose === 'whisper', play: whispering }],
} satisfies import('.').Deeds;
