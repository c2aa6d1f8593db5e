/*
 * Draws people who make music, read, write or look into a crystal ball, and instruments that play
 * without anybody. The table at the end picks a play by the name of the thing, which is what or
 * else the first in to. Most of the plays first pose the person once to learn where the head is,
 * and then place hands, thing and view from that point, so that short and tall people both fit.
 * Whatever must lie in front of the thing, such as fingers, is drawn again after it.
 */
import { place } from '../../../../art/lib/svg';
import type { Thing, ThingName } from '../../../../art/things/drawn';
import { lettersIn } from '../../props/writings';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, insert, large, tabletop, textIn, twice } from '../insert';
import { disc, fill, line, many, mix, type Point, rect, shine, sway, times } from '../kit';
import { propOf, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';
import { writing } from './writing';

/** Whoever makes music, and whoever reads. */

const thing = (name: string, more: Partial<Thing> = {}) => ({ ...more, name: name as ThingName }) satisfies Thing;

/** Notes that rise from there, each in its own time. */
const notes = (x: number, y: number, { time, seconds }: Scene, size = 1) =>
  many(7, 5, ({ between }, i) => {
    // Seven notes share one cycle, each a seventh of it behind the next, so they leave one after
    // another. The remainder sends a note back to the start when it reaches 1.
    const at = (time * seconds * 0.42 + i / 7) % 1;
    const own = {
      x: x + between(-90, 160) * size + 40 * sway(at, 1, i / 5),
      y: y - (40 + 330 * at) * size,
      turn: 16 * sway(at, 1),
    };
    // A note fades in over the first quarter of its way and out over the last third, so its jump
    // back to the start is not seen. At 0.1 it has an opacity of 0.4, and at 0.9 of 0.3.
    return `<g opacity="${Math.min(1, 4 * at, 3 * (1 - at)).toFixed(2)}">${place(propOf(thing('notes', { colour: ['#FFE07A', '#FFFFFF', '#FFB0C8'][i % 3] }), between(44, 70) * size), own)}</g>`;
  });

const STRINGS = /^(?:guitar|electricguitar|cello|harp)$/;
const BLOWN = /^(?:flute|trumpet|saxophone|harmonica|whistle|bagpipes|megaphone|microphone|drinkinghorn)$/;

/** With their back to us, at an upright one. */
function atKeys(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  // The shift is a part of a whole swing, because 6.283 is a full turn. With 0 and 0.5 the two
  // hands therefore go opposite ways.
  const hit = (ahead: number) => 12 * Math.sin((time * seconds * 1.7 + ahead) * 6.283);
  const one = by[0];
  // Black keys are left out after the third and seventh of every seven white ones, as on a real
  // piano. The person is drawn after the piano because they sit in front of it, and without a
  // person the piano is drawn alone.
  return {
    drawing:
      place(
        fill('M-230 0V-330H230V0Z', '#5E3626') +
          rect(-244, -346, 488, 22, '#7A4A34', 6) +
          rect(-196, -300, 392, 96, '#70422E', 8) +
          rect(-236, -176, 472, 26, '#FBF6EA') +
          times(30, i => rect(-236 + i * 15.7, -176, 2, 26, '#8A8078')) +
          times(29, i => ([2, 6].includes(i % 7) ? '' : rect(-226 + i * 15.7, -176, 9, 15, '#1C1618'))) +
          rect(-240, -150, 480, 22, '#4A2A1E', 4),
        { scale: 1.12 },
      ) +
      place(propOf(thing('letter'), 60), { y: -246 }) +
      (one?.draw({
        y: 30,
        hands: [
          [90 + hit(0), -190 - hit(0.3)],
          [-90 + hit(0.5), -190 - hit(0.7)],
        ],
        pose: { isBehind: true, lean: 2 * sway(time, 2), nod: 4 * sway(time, 3) },
      }) ?? '') +
      (one ? rect(-80, -70, 160, 26, '#A83240', 10) : '') +
      notes(0, -380, scene),
    view: { x: 0, y: -290, zoom: 1.3 },
    isAlone: true,
  };
}

/** The keys go down, whether somebody plays or nobody. */
function keysNear(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const beat = time * seconds * 3;
  // Each key has its own shift of 2.4, which scatters the pressed ones. A sine is above 0.86 for
  // about a sixth of its time, so few keys are down at once.
  const played = (i: number) => Math.sin(beat * 1.7 + i * 2.4) > 0.86;
  // Black keys ask with 31 added, so they do not simply go down with the white key of the same
  // number. A pressed white key moves 12 down and gets darker, a black one moves 10.
  const keys =
    times(15, i => rect(-750 + i * 100, -40 + (played(i) ? 12 : 0), 96, 420, played(i) ? '#E8DCC8' : '#FFFDF6', 8)) +
    times(14, i =>
      [2, 6].includes(i % 7) ? '' : rect(-682 + i * 100, -40 + (played(i + 31) ? 10 : 0), 60, 240, '#221C26', 6),
    );
  // This is not a hand when the piano itself is the one that acts, and then the keys move with no
  // hands above them.
  const hand = by[0]?.isPerson && handOf(by[0]);
  const at = (ahead: number) => 60 * Math.sin(beat * 0.5 + ahead);
  return insert(
    scene,
    rect(-1400, -760, 2800, 740, '#5E3626') +
      rect(-1400, -60, 2800, 30, '#A83240') +
      rect(-1400, 380, 2800, 900, '#4A2A1E') +
      keys +
      (hand
        ? place(handWith(hand, 'flat'), { x: 190 + at(0), y: 190 - 16 * Math.sin(beat * 2), turn: 72 }) +
          place(handWith(hand, 'flat'), { x: -190 + at(2), y: 190 + 16 * Math.sin(beat * 2), turn: -72, flip: true })
        : '') +
      notes(0, -60, scene, 1.6),
  );
}

/**
 * Tests and plays both ask here, so they agree on which thing is meant.
 */
const instrumentOf = ({ what, to }: Scene) => what ?? to[0];

export function playing(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const kind = instrumentOf(scene)!;
  const one = by[0]!;
  const k = one.high;
  const stroke = Math.sin(time * seconds * 9);
  // The head is measured in the plain pose, before any lean or nod, and everything below is placed
  // from it. The instrument therefore keeps its place while the player sways.
  const head = one.act().head;
  const pose = { lean: 3 * sway(time, 2), nod: 5 * sway(time, 2), face: 'shut' as const };
  const chest: Point = [head[0], head[1] + 190 * k];
  let drawing: string;
  if (BLOWN.test(kind.name)) {
    const mouth: Point = [head[0] + 44 * k, head[1] + 66 * k];
    // Small instruments are held up at the mouth and are 78 high for a height of 1. The others
    // hang lower and are 190 high.
    const isUp = /^(?:trumpet|harmonica|whistle|flute|megaphone)$/.test(kind.name);
    const high = (isUp ? 78 : 190) * k;
    const body = place(
      propOf(kind.thing!, high),
      isUp ? { x: mouth[0] + 76 * k, y: mouth[1] + high * 0.5 } : { x: mouth[0] + 46 * k, y: mouth[1] + high * 0.9 },
    );
    drawing =
      one.draw({
        hands: [
          [mouth[0] + 100 * k, mouth[1] + 26],
          [mouth[0] + 50 * k, mouth[1] + 26],
        ],
        pose: { ...pose, gaze: 0.5 },
      }) + body;
  } else if (kind.name === 'violin') {
    const chin: Point = [head[0] + 40 * k, head[1] + 112 * k];
    // The same shift goes into the hand and both ends of the bow, so the bow slides with the hand
    // and keeps its slant.
    const bow = 44 * stroke;
    drawing =
      one.draw({
        hands: [
          [chin[0] + 130 * k, chin[1] - 6],
          [chin[0] + 10 + bow, chin[1] + 66],
        ],
        pose: { ...pose, gaze: 0.4, nod: 9 },
      }) +
      place(place(propOf(kind.thing!, 250 * k), { y: 125 * k }), { x: chin[0] + 40 * k, y: chin[1], turn: 78 }) +
      line(`M${chin[0] + 10 + bow} ${chin[1] + 66}L${chin[0] + 90 + bow} ${chin[1] - 130}`, '#6A4026', 7);
  } else if (kind.name === 'drum' || kind.name === 'xylophone') {
    // The hand rests while the sine is below zero. A shift of 3.1 is close to half a turn, so one
    // hand strikes while the other waits. The sticks use the same heights as the hands, from -290
    // up to -370.
    const hit = (ahead: number) => Math.max(0, Math.sin(time * seconds * 12 + ahead));
    drawing =
      one.draw({
        hands: [
          [60, (-290 - 80 * hit(0)) * k],
          [-60, (-290 - 80 * hit(3.1)) * k],
        ],
        holds: [held(thing('magicwand'), { turn: 200, size: 0.01 }), undefined],
        pose: { ...pose, face: 'laugh' },
      }) +
      place(propOf(kind.thing!, 220), {}) +
      line(`M${60} ${(-290 - 80 * hit(0)) * k}L20 -200M-60 ${(-290 - 80 * hit(3.1)) * k}L-20 -200`, '#C89A5A', 10);
  } else {
    // Whatever no earlier branch has taken comes here, so a new name in MUSIC is drawn this way
    // unless it gets a branch. A cello or harp stands on the floor, a guitar lies across the
    // chest, and things such as an accordion are held between both hands.
    const isTall = /^(?:cello|harp)$/.test(kind.name);
    const high = (isTall ? 430 : 330) * k;
    const at: Point = isTall ? [30, 0] : [chest[0] - 26, chest[1] + 60 * k];
    const turn = isTall ? 8 : STRINGS.test(kind.name) ? 58 : 0;
    const isHeld = STRINGS.test(kind.name);
    const neck: Point = isTall ? [40, -high * 0.8] : [at[0] + 190 * k, at[1] - 120 * k];
    // The strumming hand goes sideways by 30 on a standing instrument and up and down by 26 on a
    // guitar.
    const strum: Point = isTall ? [10 + 30 * stroke, -high * 0.4] : [at[0] + 6, at[1] - 14 + 26 * stroke];
    // The instrument covers the hands of the player, so for strings both are drawn again on top as
    // discs of skin. A guitar also needs a piece of sleeve from the shoulder to the strumming
    // hand.
    drawing =
      one.draw({
        hands: isHeld
          ? [neck, strum]
          : [
              [at[0] + 110, at[1]],
              [at[0] - 90 - 14 * stroke, at[1]],
            ],
        pose,
      }) +
      place(
        place(propOf(kind.thing!, isHeld ? high : Math.min(200, high)), { y: isTall ? 0 : isHeld ? high * 0.26 : 60 }),
        { x: at[0], y: at[1], turn },
      ) +
      (isHeld
        ? [neck, strum].map(([x, y]) => disc(x, y, 18 * k, handOf(one).skin)).join('') +
          (isTall
            ? ''
            : line(`M${strum[0]} ${strum[1]}L${head[0] - 54 * k} ${head[1] + 128 * k}`, handOf(one).coat, 34 * k))
        : '');
  }
  // Taller players get less zoom and shorter ones more. The floor of 0.65 limits that: at a height
  // of 0.5 the zoom begins at about 2.3 and not at 3.
  return {
    drawing: drawing + notes(head[0] + 90, head[1] - 10, scene),
    view: { x: 40, y: head[1] + 120 * k, zoom: mix(1.5, 1.75, time) / Math.max(0.65, k) },
    isAlone: true,
  };
}

/** They make music in a row. */
const band = (scene: Scene): Shown => {
  const { by, time } = scene;
  const kind = instrumentOf(scene)!;
  const all = by.slice(0, 4);
  return {
    drawing:
      all
        .map((one, i) => {
          // The row is centred on 0, so four players stand at -420, -140, 140 and 420.
          const x = (i - (all.length - 1) / 2) * 280;
          return one.draw({
            x,
            hands: [
              [x + 70, -300],
              [x + 30, -260 + 20 * sway(time, 6, i / 3)],
            ],
            holds: [undefined, held(kind, { turn: 40, size: 1.3 })],
            pose: { nod: 5 * sway(time, 3, i / 4), face: 'glad' },
          });
        })
        .join('') + notes(0, -500, scene),
    isAlone: true,
  };
};

/** The book in their hands, and their eyes go along its lines. */
function reading(scene: Scene): Shown {
  const { by, time, seconds, beat } = scene;
  const one = by[0]!;
  const k = one.high;
  const { head } = one.act();
  // A logbook stands in when the scene has no such thing, as can happen when the beat merely names
  // one as its tool.
  const given = instrumentOf(scene)?.thing ?? thing('logbook');
  // Nobody reads playing cards.
  const kind = given.name === 'cards' ? thing('letter') : given;
  const at: Point = [head[0] + 30, head[1] + 220 * k];
  // This runs from 0 to 1 and starts again, so the eyes go along a line and jump back to the next.
  // Inside this function the name hides the imported line.
  const line = (time * seconds * 0.7) % 1;
  const isSad = /\b(?:cr(?:y|ies)|tears|sad|goodbye)\b/.test(beat.told ?? '');
  const isFlat = /^(?:letter|newspaper|chart|envelope)$|writing-/.test(kind.name);
  // The book is drawn over the hands, and two discs of skin at the same sideways distances, -70
  // and 74, bring the fingers back in front of it.
  return {
    drawing:
      one.draw({
        hands: [
          [at[0] + 74, at[1] + 26],
          [at[0] - 70, at[1] + 26],
        ],
        pose: { nod: 9, gaze: 0.15, eyes: [mix(-0.7, 0.8, line), 0.8], face: isSad ? 'sorrow' : 'thinking' },
      }) +
      place(propOf(kind, (isFlat ? 130 : 118) * k), { x: at[0], y: at[1] + 54 * k }) +
      [-70, 74].map(x => disc(at[0] + x, at[1] + 30, 17 * k, handOf(one).skin)).join(''),
    view: { x: 20, y: head[1] + 110 * k, zoom: mix(2, 2.2, time) / Math.max(0.65, k) },
    isNear: true,
    isAlone: true,
  };
}

/** What stands there, over their shoulder. */
function pageNear(scene: Scene): Shown {
  const { by, from } = scene;
  const kind = instrumentOf(scene);
  const text = textIn(scene);
  const isBook = !kind || /^(?:logbook|tome|closedbook)$/.test(kind.name);
  const hand = handOf(by[0]!);
  // Real text goes before everything else. Without it a book is drawn open, and a letter or cards
  // become a sheet with seven strokes for writing, the last one short like the end of a paragraph.
  const sheet = text
    ? rect(-330, -460, 660, 460, '#FFFBEA', 5) + lettersIn(text, [-290, -410, 290, -60], '#3A3A5A')
    : isBook
      ? propOf(thing('logbook', { colour: kind?.thing?.colour }), 500)
      : /^(?:letter|cards)$/.test(kind.name)
        ? rect(-300, -460, 600, 460, '#FFFBEA', 5) +
          times(7, i =>
            line(`M-250 ${-400 + i * 54}h${i === 6 ? 180 : [470, 500, 440, 490, 460, 500][i]}`, '#4A4A6A', 8, {
              opacity: 0.8,
            }),
          )
        : large(kind, 620, 500);
  return insert(
    scene,
    place(sheet, { y: 230, scale: mix(0.94, 1, from(0, 1)) }) +
      place(handWith(hand, 'pinch'), { x: 310, y: 130, turn: 34 }) +
      place(handWith(hand, 'pinch'), { x: -310, y: 130, turn: -34, flip: true }),
  );
}

/** Light and smoke move in it, and on the face above it. */
function gazing(scene: Scene): Shown {
  const { by, time, from } = scene;
  const one = by[0]!;
  const k = one.high;
  const { head } = one.act();
  // This is the height of the table, 330 below the head for a height of 1. Hands, light, ball and
  // smoke are all placed from it, so they move together if it changes.
  const y = head[1] + 330 * k;
  const glow = 0.6 + 0.2 * sway(time, 2);
  return {
    drawing:
      one.draw({
        hands: [
          [130, y - 90 + 14 * sway(time, 2)],
          [-130, y - 90 + 14 * sway(time, 2, 0.4)],
        ],
        pose: { nod: 12, face: 'thinking', eyes: [0, 1] },
      }) +
      rect(-900, y + 4, 1800, 600, '#5A2A5E') +
      shine(0, y - 90, 380 * from(0, 0.4), '#C8A0FF', glow) +
      place(propOf(thing('crystalball'), 190), { y: y + 20 }) +
      many(9, 3, ({ between }, i) =>
        disc(
          60 * Math.sin(time * 6 + i),
          y - 96 + 44 * Math.cos(time * 5 + i * 2),
          between(8, 24),
          '#FFFFFF',
          undefined,
          { opacity: 0.35 },
        ),
      ),
    view: { x: 0, y: head[1] + 150 * k, zoom: 1.75 },
    isNear: true,
    isAlone: true,
  };
}

/** Nobody plays it, and it plays. */
function byItself(scene: Scene): Shown {
  const { by, time } = scene;
  const kind = by[0]!;
  return insert(
    scene,
    tabletop(scene, 130) +
      place(large(kind, 620, 480), { y: 270, turn: 1.4 * sway(time, 6) }) +
      notes(0, -140, scene, 1.5),
  );
}

/**
 * The first actor must be a person. A missing thing gives an empty name, which none of the
 * patterns used here accepts.
 */
const named = (name: RegExp) => (scene: Scene) =>
  scene.by[0]?.isPerson === true && name.test(instrumentOf(scene)?.thing?.name ?? '');
const READ =
  /^(?:letter|logbook|tome|closedbook|newspaper|chart|envelope|wanted|passport|ticket|tarotcard|bookstack)$|writing-/;
/**
 * Every name in STRINGS and BLOWN is here too. The piano is not, because it has plays of its own.
 */
const MUSIC =
  /^(?:guitar|electricguitar|cello|harp|violin|drum|xylophone|flute|trumpet|saxophone|harmonica|whistle|bagpipes|megaphone|microphone|accordion|tambourine|bell|drinkinghorn|musicbox)$/;

/**
 * The entry for a band stands before the general one for music, whose test also holds for a group.
 */
export const performing: Deeds = {
  perform: [
    { when: named(/^piano$/), play: twice(atKeys, keysNear) },
    { when: ({ by }) => by[0]?.name === 'piano', play: keysNear },
    { when: ({ by }) => by[0] !== undefined && !by[0].isPerson && MUSIC.test(by[0].name), play: byItself },
    { when: named(/^crystalball$/), play: gazing },
    { when: scene => named(MUSIC)(scene) && scene.by.length > 1, play: band },
    { when: named(MUSIC), play: playing },
    {
      when: scene => named(READ)(scene) || (scene.beat.tool === 'logbook' && scene.by[0]?.isPerson === true),
      play: twice(reading, pageNear),
    },
  ],
  write: [
    {
      // Writing may have nobody who does it, but if somebody is there, the first must be a person.
      when: ({ by, to, what }) =>
        (by.length === 0 || by[0]!.isPerson) && [...to, what].some(one => /writing-/.test(one?.thing?.name ?? '')),
      play: writing,
    },
  ],
};
