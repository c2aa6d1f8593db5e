import { place } from '../../../../assets/src/lib/svg';
import type { Thing, ThingName } from '../../../drawing/things';
import { crouched } from '../../tableaux/actor';
import { drawnOf } from '../drawn';
import { handWith } from '../hands';
import { held, heldAt } from '../holding';
import { handOf, inHand, insert, large, tabletop, twice } from '../insert';
import { disc, fill, line, many, mix, type Point, rect, shine, sway, times, under } from '../kit';
import { type Player, propOf, type Scene, type Shown, type Staging } from '../stage';

/** What somebody works at: by their tool, or by what they do with their bare hands. */

const thing = (name: string) => ({ name: name as ThingName }) satisfies Thing;
const toolOf = ({ beat, what }: Scene) => beat.tool ?? what?.name ?? '';
const isDoer = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);
const using = (names: RegExp) => (scene: Scene) => isDoer(scene) && names.test(toolOf(scene));
const telling = (words: RegExp) => (scene: Scene) => isDoer(scene) && words.test(scene.beat.told ?? '');

/** There and back, again and again, in seconds. */
const beating = ({ time, seconds }: Scene, each: number, ahead = 0) =>
  Math.sin(((time * seconds) / each + ahead) * 2 * Math.PI);

const dust = (x: number, y: number, { time, seconds }: Scene, tone = '#E4D8C4') =>
  many(14, 9, ({ between }, i) => {
    const at = (time * seconds * 0.9 + i / 14) % 1;
    return disc(x + between(-30, 60) + 110 * at, y - between(20, 90) * at, 6 + 20 * at, tone, undefined, {
      opacity: 0.6 * (1 - at),
    });
  });

/** Several do the same beside each other. */
const each = (scene: Scene, draw: (one: Player, x: number, i: number) => string) => {
  const all = scene.by.slice(0, 3);
  return all.map((one, i) => draw(one, (i - (all.length - 1) / 2) * 330, i)).join('');
};

/** A long handle in both hands; what is at its end goes to and fro on the ground. */
function sweeping(scene: Scene): Shown {
  const swing = beating(scene, 1.1);
  const name = toolOf(scene) || 'broom';
  return {
    drawing: each(scene, (one, x) => {
      const k = one.high;
      const foot: Point = [x + 150 + 62 * swing, -6];
      const top: Point = [x + 34 + 10 * swing, -410 * k];
      const at = (part: number): Point => [mix(foot[0], top[0], part), mix(foot[1], top[1], part)];
      const turn = (Math.atan2(top[0] - foot[0], foot[1] - top[1]) * 180) / Math.PI;
      return (
        dust(foot[0], -10, scene) +
        one.draw({ x, hands: [at(0.52), at(0.78)], pose: { lean: 7 + 3 * swing, gaze: 0.7, nod: 7 } }) +
        place(propOf(thing(name), 470 * k), { x: foot[0], y: foot[1], turn }) +
        place(handle(one), { x: at(0.78)[0], y: at(0.78)[1] })
      );
    }),
    view: { x: 60, y: -250, zoom: mix(1.25, 1.4, scene.time) },
    isAlone: true,
  };
}
/** Their hand, where a handle is drawn over it. */
const handle = (one: Player) => disc(0, 0, 18 * one.high, handOf(one).skin);

/** Earth flies, and there is a hole; what is buried there is seen in the end. */
function digging(scene: Scene): Shown {
  const { from, time, seconds, isIndoors } = scene;
  const swing = (time * seconds * 0.8) % 1;
  const [down, up] = [Math.min(1, swing * 2.4), Math.max(0, swing * 2 - 1)];
  const soil = /\b(?:beach|desert|sand|mars)\b/.test(scene.setting)
    ? '#D8AE6A'
    : /\bsnow/.test(scene.setting)
      ? '#F2F7FF'
      : '#6E4A34';
  const deep = from(0, 0.9);
  const heap = fill(`M-130 6Q-90 ${-100 * deep} 0 ${-118 * deep}Q90 ${-90 * deep} 130 6Z`, soil);
  return {
    drawing:
      disc(170, 4, 60 + 70 * deep, '#2A1A14', 12 + 12 * deep) +
      place(heap, { x: 400 }) +
      each(scene, (one, x) => {
        const k = one.high;
        const tip: Point = [x + 190 + 60 * up, mix(-150, 20, down) - 150 * up];
        const grip: Point = [x + 62, mix(-330, -250, down) * k];
        const turn = (Math.atan2(grip[0] - tip[0], tip[1] - grip[1]) * 180) / Math.PI;
        const middle: Point = [mix(tip[0], grip[0], 0.5), mix(tip[1], grip[1], 0.5)];
        return (
          one.draw({
            x: x - 20,
            hands: [middle, grip],
            pose: { lean: 22 - 12 * up, nod: 10, gaze: 0.7, legs: crouched(0.28) },
          }) +
          place(`<g transform="scale(1 -1)">${place(propOf(thing('shovel'), 330 * k), { y: -330 * k })}</g>`, {
            x: tip[0],
            y: tip[1],
            turn: turn + 180,
          }) +
          place(handle(one), { x: grip[0], y: grip[1] })
        );
      }) +
      many(12, 3, ({ between }) =>
        disc(
          mix(230, 400, up) + between(-30, 50),
          -160 * Math.sin(Math.PI * up) - between(0, 80),
          between(5, 14),
          soil,
          undefined,
          { opacity: up > 0 && up < 0.95 ? 1 : 0 },
        ),
      ),
    view: { x: 130, y: -210, zoom: isIndoors ? 1.2 : mix(1.2, 1.35, time) },
    isAlone: true,
  };
}

/** Water runs over what grows. */
function watering(scene: Scene): Shown {
  const { to, by, from, time, seconds } = scene;
  const one = by[0]!;
  const plant = to[0];
  const tall = plant ? Math.max(130, Math.min(420, plant.tall)) : 130;
  const tilt = from(0.05, 0.25);
  const k = one.high;
  const hand: Point = [-10 + 34 * tilt, -Math.min(330 * k, tall + 150)];
  const spout: Point = [hand[0] + 150, hand[1] + 26];
  return {
    drawing:
      (plant
        ? plant.draw({ x: 190, scale: (tall / plant.tall) * (1 + 0.12 * from(0.3, 1)), turn: 1.5 * sway(time, 2) })
        : place(propOf(thing('sprout'), 150), { x: 190 })) +
      one.draw({
        x: -110,
        hands: [undefined, hand],
        holds: [undefined, { ...held(thing('wateringcan'), { size: 1.5, turn: 24 * tilt }) }],
        pose: { lean: 8 * tilt, gaze: 0.8, face: 'glad', nod: 6 },
      }) +
      many(26, 4, ({ between }, i) => {
        const at = (time * seconds * 1.5 + i / 26) % 1;
        const x = spout[0] + between(-6, 14) + 46 * at + between(-16, 16) * at;
        const y = spout[1] + (Math.min(-40, -tall * 0.5) - spout[1]) * at ** 1.6;
        return line(`M${x} ${y}l4 16`, '#7CC4F4', 6, { opacity: tilt });
      }),
    view: { x: 50, y: -230, zoom: mix(1.35, 1.55, from(0, 1)) },
    isAlone: true,
  };
}

/** In a pot that steams, or a pan. */
function cooking(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const turn = (time * seconds * 0.9) % 1;
  const [x, y] = [70 * Math.cos(turn * 6.283), 16 * Math.sin(turn * 6.283)];
  const made = to.find(one => !one.isPerson && one.high < 0.7);
  const isPan = /^(?:pancakes|friedegg|egg|fish|steak)$/.test(made?.name ?? '');
  const toss = Math.max(0, Math.sin(time * seconds * 2.4));
  const steam = many(7, 5, ({ between }, i) => {
    const at = (time * seconds * 0.4 + i / 7) % 1;
    return disc(between(-130, 130) + 30 * sway(at, 1, i), -40 - 340 * at, 26 + 46 * at, '#FFFFFF', undefined, {
      opacity: 0.42 * (1 - at),
    });
  });
  const pot =
    fill('M-230 0H230L206 240Q0 276 -206 240Z', '#4A5464') +
    fill('M120 0H230L206 240Q150 254 100 256Z', '#3A4250') +
    rect(-320, 40, 96, 26, '#3A4250', 12) +
    rect(224, 40, 96, 26, '#3A4250', 12);
  const brew = made?.name === 'potion' ? (made.thing?.colour ?? '#8A4AD0') : '#E8A850';
  return insert(
    scene,
    tabletop(scene, 190) +
      (isPan
        ? place(inHand(by[0]!, thing('pan'), { size: 0.01 }), { x: 420, y: 150 - 24 * toss }) +
          place(
            disc(0, 0, 250, '#3A4250', 44) + disc(0, -8, 222, '#262C38', 34) + rect(236, -16, 250, 28, '#6A4428', 12),
            { y: 160 - 24 * toss, turn: -4 * toss },
          ) +
          place(large(made!, 270, 130), { y: 168 - 330 * toss, turn: 360 * Math.min(1, toss * 0.98) })
        : place(
            disc(0, 0, 230, '#5E6878', 46) +
              disc(0, 6, 208, brew, 36) +
              times(5, i =>
                disc(
                  -140 + i * 70,
                  4 + 10 * sway(time, 3, i / 5),
                  10 + 5 * sway(time, 4, i / 3),
                  '#FFFFFF',
                  undefined,
                  { opacity: 0.35 },
                ),
              ) +
              place(inHand(by[0]!, thing('spoon'), { size: 0.85, tilt: 10 }), { x: x + 60, y: y - 200, turn: 8 }) +
              disc(x * 0.95, 20 + y * 0.5, 60, brew, 14) +
              pot,
            { y: 30 },
          )) +
      steam +
      (made && !isPan && made.name !== 'potion' ? place(large(made, 240, 220), { x: -430, y: 330 }) : ''),
  );
}

/** The one at the stove, before one looks into the pot. */
function atPot(scene: Scene): Shown {
  const { by } = scene;
  const one = by[0]!;
  const k = one.high;
  const stir = beating(scene, 0.8);
  return {
    drawing:
      one.draw({
        x: -70,
        hands: [
          [70, -210 * k],
          [90 + 20 * stir, -270 * k],
        ],
        holds: [undefined, held(thing('spoon'), { turn: 196, size: 1.6 })],
        pose: { lean: 6, nod: 8, gaze: 0.7, face: 'glad' },
      }) +
      rect(10, -170, 250, 190, '#DCE2EA', 10) +
      rect(34, -130, 202, 110, '#3A4250', 8) +
      place(propOf(thing('cauldron'), 130), { x: 132, y: -160 }),
    view: { x: 50, y: -270, zoom: 1.45 },
    isAlone: true,
  };
}

/** Colour grows under the brush. */
function painting(scene: Scene): Shown {
  const { by, to, from } = scene;
  const one = by[0]!;
  const on = to[0];
  const sweep = beating(scene, 1);
  const part = from(0.05, 1);
  const k = one.high;
  const hand: Point = [40 + 60 * part, (-300 + 90 * sweep) * k];
  const tone = '#E0484E';
  const high = Math.max(240, Math.min(430, on?.tall ?? 380));
  const strokes = times(6, i =>
    part * 6 > i
      ? line(`M${70 + i * 46} ${-high + 40}V${-60 - (part * 6 < i + 1 ? 100 : 0)}`, tone, 50, { opacity: 0.92 })
      : '',
  );
  return {
    drawing:
      (on && !/easel/.test(on.name)
        ? on.draw({ x: 210, scale: high / on.tall }) + strokes
        : place(propOf(thing('easel'), 460), { x: 200 })) +
      one.draw({
        x: -90,
        hands: [undefined, hand],
        holds: [undefined, held(thing('paintbrush'), { turn: 30 + 20 * sweep, size: 1.5 })],
        pose: { lean: 6, gaze: 0.8, face: 'glad' },
      }),
    view: { x: 70, y: -260, zoom: 1.3 },
    isAlone: true,
  };
}

const PAPERS = /^(?:letter|logbook|newspaper|tome|closedbook|envelope)$|writing-/;
/** Line after line, and what is to be read is there in the end. */
export function writing(scene: Scene): Shown {
  const { by, to, players, from } = scene;
  const text = [...to, ...players].find(one => /writing-/.test(one.thing?.name ?? ''));
  const part = from(0.02, 0.96);
  const isQuill =
    players.some(({ name }) => name === 'quill') || /\b(?:castle|hall|hut|tavern|cellar)/.test(scene.setting);
  const rows = 6;
  const row = Math.min(rows - 1, Math.floor(part * rows));
  const at = part * rows - row;
  const [left, wide] = [-250, 480];
  const ink = times(row + 1, i =>
    line(
      `M${left} ${-110 + i * 58}${times(Math.round(24 * (i < row ? 1 : at)), k => `q${5} ${k % 3 ? -13 : 13} ${wide / 24} ${k % 4 === 3 ? 2 : 0}`)}`,
      '#3A3A5A',
      6,
    ),
  );
  const shown = text ? group(left - 50, part * (wide + 140), place(large(text, 640, 460), { y: 220 })) : ink;
  const nib: Point = text
    ? [left - 40 + part * (wide + 120), 10 + 20 * sway(part, 9)]
    : [left + at * wide, -110 + row * 58];
  const blank = text ? '' : rect(-300, -190, 600, 470, '#FFFBEA', 6);
  return insert(
    scene,
    tabletop(scene, -60) +
      blank +
      shown +
      place(
        inHand(by[0] ?? { look: undefined }, thing(isQuill ? 'quill' : 'pen'), { size: 0.72, tilt: 22, grip: 'pinch' }),
        { x: nib[0] + 74, y: nib[1] - 56, turn: 26 },
      ),
  );
}
/** Only so much of it, from the left. */
const group = (x: number, wide: number, drawing: string) =>
  `<svg x="${x}" y="-700" width="${Math.max(1, wide).toFixed(0)}" height="1400" viewBox="${x} -700 ${Math.max(1, wide).toFixed(0)} 1400">${drawing}</svg>`;

/** Two hands on the keys, in the light of the screen. */
function typing(scene: Scene): Shown {
  const { by, players, time, seconds } = scene;
  const hand = handOf(by[0]!);
  const text = players.find(one => /writing-/.test(one.thing?.name ?? ''));
  const isOld = players.some(({ name }) => name === 'typewriter');
  const hit = (ahead: number) => 14 * Math.max(0, Math.sin((time * seconds * 3.4 + ahead) * 6.283));
  const done = scene.from(0, 0.9);
  const screen = isOld
    ? place(propOf(thing('typewriter'), 470), { y: 170 })
    : rect(-330, -400, 660, 400, '#232838', 16) +
      rect(-306, -376, 612, 352, '#12202E') +
      (text && done > 0.6
        ? place(large(text, 560, 330), { y: -30 })
        : times(9, i =>
            done * 9 > i
              ? line(
                  `M-276 ${-346 + i * 37}h${[300, 420, 180, 360, 500, 240, 400, 140, 320][i]}`,
                  i % 3 ? '#5AE08A' : '#8AD8F4',
                  9,
                )
              : '',
          )) +
      shine(0, -200, 620, '#8AD8F4', 0.25) +
      fill('M-390 20H390L450 230H-450Z', '#4A5264') +
      times(4, r => times(13, i => rect(-366 - r * 13 + i * (55 + r * 2), 34 + r * 46, 46 + r * 2, 36, '#8A94A8', 6)));
  return insert(
    scene,
    tabletop(scene, 0) +
      screen +
      place(handWith(hand, 'flat'), { x: 110, y: 150 - hit(0), turn: 58 }) +
      place(handWith(hand, 'flat'), { x: -110, y: 150 - hit(0.4), turn: -58, flip: true }),
  );
}

/** It flashes, and there is the picture. */
function photographing(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const one = by[0]!;
  const { head } = one.act();
  const flash = Math.max(0, 1 - Math.abs(time - 0.62) * 12);
  const camera: Point = [head[0] + 18, head[1] + 26 * one.high];
  return {
    drawing:
      one.draw({
        hands: [
          [camera[0] + 66, camera[1] + 24],
          [camera[0] - 40, camera[1] + 30],
        ],
        pose: { gaze: 0.3, nod: 4 * from(0, 0.3) },
      }) +
      place(propOf(thing('camera'), 104 * one.high), { x: camera[0], y: camera[1] + 50 * one.high }) +
      disc(camera[0] - 46, camera[1] + 30, 17, handOf(one).skin) +
      disc(camera[0] + 62, camera[1] + 30, 17, handOf(one).skin) +
      shine(camera[0], camera[1], 900 * flash, '#FFFFFF', 1),
    view: { x: 20, y: head[1] + 90, zoom: 1.9 },
    isNear: true,
    isAlone: true,
    ...(to.length < 0 && {}),
  };
}
/** Through its finder. */
function framed(scene: Scene): Shown {
  const { to, time, from } = scene;
  const flash = Math.max(0, 1 - Math.abs(time - 0.5) * 8);
  const corner = (x: number, y: number) =>
    line(`M${x * 330} ${y * 250 - y * 90}V${y * 250}H${x * 330 - x * 110}`, '#FFFFFF', 14);
  const all = to.slice(0, 3);
  return insert(
    scene,
    (all[0]!.high < 0.5 ? tabletop(scene, 60) : '') +
      all
        .map((one, i) =>
          place(one.isPerson ? one.draw({ isAloft: true, scale: 0.8 }) : large(one, 460 / all.length ** 0.5, 400), {
            x: (i - (all.length - 1) / 2) * 230,
            y: 210,
            turn: all.length > 1 ? (i - 1) * 7 : 0,
          }),
        )
        .join('') +
      [-1, 1].map(x => corner(x, -1) + corner(x, 1)).join('') +
      disc(-300 + 0 * from(0, 1), -214, 11, '#E0323E') +
      rect(-1400, -1400, 2800, 2800, '#FFFFFF', 0, { opacity: flash }),
  );
}

/** Blow after blow, with sparks. */
function hammering(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const blow = (time * seconds * 1.25) % 1;
  const up = blow < 0.55 ? Math.sin((blow / 0.55) * (Math.PI / 2)) : 1 - ((blow - 0.55) / 0.14) ** 2;
  const lifted = Math.max(0, Math.min(1, up));
  const hit = blow > 0.69 ? 1 - (blow - 0.69) / 0.31 : 0;
  const work = to.find(one => !one.isPerson && one.name !== 'anvil');
  const isHot = /\b(?:anvil|forge|smith|sword|horseshoe|glowing)\b/.test(`${scene.beat.told} ${scene.setting}`);
  return insert(
    scene,
    (isHot ? place(propOf(thing('anvil'), 330), { y: 420 }) : tabletop(scene, 130)) +
      (work
        ? place(place(large(work, 520, 460), { y: 0 }), {
            y: isHot ? 130 : 260,
            x: isHot ? -220 : 0,
            turn: isHot ? 88 : 0,
          })
        : '') +
      shine(0, 100, 300 + 260 * hit, '#FFC45A', (isHot ? 0.35 : 0) + 0.5 * hit) +
      many(16, 4, ({ between }) => {
        const way = between(-1, 1);
        return line(`M${way * 60} ${90 - 30 * hit}l${way * 60} ${-between(20, 110)}`, '#FFE07A', 7, {
          opacity: hit,
          transform: `translate(${way * 260 * (1 - hit)} ${-160 * (1 - hit)})`,
        });
      }) +
      place(inHand(by[0]!, thing('hammer'), { size: 0.85, tilt: -50 }), {
        x: 290,
        y: mix(90, -150, lifted),
        turn: 34 * lifted,
      }),
  );
}

/** It yields to a finger, and lights up. */
export function pressing(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const [near, down] = [from(0, 0.35), from(0.35, 0.46) * (1 - 0.6 * from(0.6, 0.75))];
  const isBell = /\b(?:door ?bell|rings?)\b/.test(scene.beat.told ?? '');
  const tone = to[0]?.thing?.colour ?? '#D83A3A';
  const lit = from(0.42, 0.52);
  const plate = isBell
    ? rect(-120, -220, 240, 440, '#C8963A', 30) + rect(-96, -196, 192, 392, '#E8BE5A', 22)
    : rect(-260, -230, 520, 470, '#5A6474', 26) +
      rect(-230, -200, 460, 410, '#8792A4', 18) +
      times(4, i => disc(i % 2 ? 200 : -200, i < 2 ? -170 : 180, 12, '#4A5464'));
  return insert(
    scene,
    plate +
      disc(0, 0, 132, '#2E3440') +
      disc(0, 0, 118, tone) +
      disc(0, -26 + 20 * down, 102, tone, 92) +
      disc(-26, -60 + 20 * down, 40, '#FFFFFF', 22, { opacity: 0.4 }) +
      shine(0, 0, 540 * lit, isBell ? '#FFF0B0' : tone, 0.75 + 0.2 * sway(time, 5)) +
      place(handWith(handOf(by[0]!), 'point'), { x: mix(520, 10, near), y: mix(170, -6 + 18 * down, near), turn: 16 }),
  );
}

/** Over and over it, until it shines. */
function washing(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  const rub: Point = [150 * beating(scene, 0.9), 60 * beating(scene, 0.45)];
  const dirty = to.find(one => !one.isPerson);
  const isDry = /\b(?:brush|dust|polish|wipe|sand)/.test(scene.beat.told ?? '');
  return insert(
    scene,
    tabletop(scene, 110) +
      place(dirty ? large(dirty, 560, 430) : large({ thing: thing('plate') }, 560, 300), { y: 260 }) +
      (isDry
        ? many(20, 5, ({ between }) =>
            disc(between(-280, 280), between(-120, 240), between(14, 40), '#D8B07A', undefined, {
              opacity: 0.8 * (1 - from(0.2, 0.9)),
            }),
          )
        : many(26, 5, ({ between }, i) => {
            const at = (time * seconds * 0.3 + i / 26) % 1;
            return disc(between(-330, 330), 230 - between(0, 200) - 240 * at, between(12, 36), '#FFFFFF', undefined, {
              opacity: 0.65 * (1 - at),
              stroke: '#9AD0F0',
              strokeWidth: 3,
            });
          })) +
      shine(-60, 40, 420 * from(0.6, 1), '#FFFFFF', 0.55) +
      place(rect(-80, -40, 150, 76, isDry ? '#C83A52' : '#F2D24A', 24), { x: rub[0], y: 90 + rub[1] }) +
      place(handWith(handOf(by[0]!), 'flat'), { x: rub[0] - 10, y: 60 + rub[1], turn: 14 }),
  );
}

/** With a wrench at what is broken: screws turn and sparks fly. */
function repairing(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const turn = 30 * beating(scene, 0.9);
  const hit = Math.max(0, beating(scene, 0.9));
  const broken = to[0];
  const near = broken?.isPerson ? broken.act() : undefined;
  const object = near
    ? place(near.drawing, { x: -near.head[0] * 1.5, y: 40 - (near.head[1] + 190 * broken!.high) * 1.5, scale: 1.5 })
    : broken
      ? place(large(broken, 660, 520), { y: 300 })
      : place(propOf(thing('engine'), 460), { y: 300 });
  return insert(
    scene,
    (near ? '' : tabletop(scene, 150)) +
      object +
      many(12, Math.floor(time * seconds * 2), ({ between }) =>
        line(`M${between(-30, 30)} ${between(10, 40)}l${between(-70, 70)} ${between(-90, 60)}`, '#FFE07A', 7, {
          opacity: hit,
        }),
      ) +
      shine(0, 20, 240 * hit, '#FFD87A', 0.7) +
      place(inHand(by[0]!, thing('wrench'), { size: 0.8, tilt: -62 }), { x: 260, y: 60, turn: turn * 0.6 }),
  );
}

/** A finger comes to it, and it answers with light. */
function touching(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const touched = to[0]!;
  const near = from(0.05, 0.5);
  const lit = from(0.5, 0.75);
  const seen = touched.isPerson ? touched.act() : undefined;
  return insert(
    scene,
    place(
      seen
        ? place(seen.drawing, { x: -seen.head[0] * 1.7, y: -seen.head[1] * 1.7, scale: 1.7 })
        : place(large(touched, 620, 560), { y: 300 }),
      { x: -150 },
    ) +
      times(3, i =>
        disc(30, 20, 60 + 200 * ((lit + i / 3) % 1), 'none', undefined, {
          stroke: '#FFFFFF',
          strokeWidth: 6,
          opacity: lit * (1 - ((lit + i / 3) % 1)),
        }),
      ) +
      place(handWith(handOf(by[0] ?? { look: undefined }), 'point'), {
        x: mix(560, 30, near),
        y: 20 + 6 * sway(time, 2),
        turn: 10,
      }),
  );
}

/** Whatever it is, they stand at it and both hands are busy. */
function busy(scene: Scene): Shown {
  const { to, by, beat } = scene;
  const [a, b] = [beating(scene, 0.9), beating(scene, 0.7, 0.3)];
  const at = to.find(one => !by.includes(one));
  const isLow = at !== undefined && at.high < 0.5;
  const top = at ? -Math.min(330, isLow ? 230 + at.tall : at.tall * 0.8) : -240;
  const tool =
    beat.tool && !/^(?:pen|logbook)$/.test(beat.tool)
      ? held(thing(beat.tool), { turn: 50 + 24 * a, size: 1.2 })
      : undefined;
  const x = 120 + Math.min(240, (at?.wide ?? 120) * 0.4);
  return {
    drawing:
      (isLow || !at ? place(propOf(thing('table'), 230), { x: x + 20 }) : '') +
      (at
        ? at.isPerson
          ? at.draw({ x: x + 30, flip: true })
          : at.draw({ x, y: isLow ? -212 : 0, scale: isLow ? Math.max(1, 90 / at.tall) : 1 })
        : '') +
      each(scene, (one, own) =>
        one.draw({
          x: own - 80,
          hands: [
            [own + 60 + 24 * b, (top + 24 * a) * one.high],
            [own + 36 + 24 * a, (top + 30 * b) * one.high],
          ],
          holds: [undefined, tool],
          pose: { lean: 9, nod: 8, gaze: 0.8 },
        }),
      ),
    view: { x: 70, y: -270, zoom: mix(1.3, 1.5, scene.time) },
    isAlone: true,
  };
}

/** What they do, from near by: their hands on the thing. */
function busyNear(scene: Scene): Shown {
  const { to, by, beat } = scene;
  const at = to.find(one => !one.isPerson);
  if (!at) return busy(scene);
  const hand = handOf(by[0]!);
  const tool = beat.tool && !/^(?:pen|logbook)$/.test(beat.tool) ? thing(beat.tool) : undefined;
  const [a, b] = [beating(scene, 0.8), beating(scene, 0.8, 0.4)];
  return insert(
    scene,
    tabletop(scene, 120) +
      place(large(at, 560, 430), { y: 270 }) +
      (tool
        ? place(inHand(by[0]!, tool, { size: 0.75, tilt: -40 }), { x: 250 + 40 * a, y: 60 + 40 * b, turn: 12 * a })
        : place(handWith(hand, 'pinch'), { x: 170 + 34 * a, y: 90 + 26 * b, turn: 20 })) +
      place(handWith(hand, 'flat'), { x: -240 - 10 * b, y: 190 + 12 * a, turn: -24, flip: true }),
  );
}

export const working: readonly Staging[] = [
  { when: using(/^(?:broom|rake|mop)$/), play: sweeping },
  { when: using(/^(?:shovel|pickaxe)$/), play: digging },
  { when: using(/^wateringcan$/), play: watering },
  { when: using(/^spoon$/), play: twice(atPot, cooking) },
  { when: using(/^paintbrush$/), play: painting },
  {
    when: using(/^camera$/),
    play: scene => (scene.to.length ? twice(photographing, framed, 0.5) : photographing)(scene),
  },
  { when: using(/^hammer$/), play: hammering },
  {
    when: scene =>
      isDoer(scene) &&
      (/^(?:typewriter|computer|laptop)$/.test(scene.to[0]?.name ?? '') ||
        /\b(?:types?|typing|hack\w*|codes?|coding)\b/.test(scene.beat.told ?? '')),
    play: typing,
  },
  {
    when: scene =>
      using(/^(?:pen|quill|pencil)$/)(scene) &&
      (!scene.to[0] || PAPERS.test(scene.to[0].thing?.name ?? '') || scene.to[0].name === 'desk'),
    play: writing,
  },
  { when: scene => isDoer(scene) && scene.to[0]?.name === 'button', play: pressing },
  {
    when: telling(/\b(?:wash\w*|clean\w*|scrub\w*|polish\w*|wip\w+|brush\w* \w+ off|dust\w*|rins\w*)\b/),
    play: washing,
  },
  {
    when: telling(/\b(?:repair\w*|fix\w*|mend\w*|build\w*|assembl\w*|tinker\w*|invent\w*|install\w*)\b/),
    play: repairing,
  },
  {
    when: scene =>
      scene.to.length > 0 &&
      /\b(?:touch\w*|strok\w*|pet(?:s|ting)?|pok\w+|feels?)\b/.test(scene.beat.told ?? '') &&
      (isDoer(scene) || !scene.by.length),
    play: touching,
  },
  {
    when: scene => isDoer(scene) && scene.to.some(one => !one.isPerson && one.high < 0.7),
    play: twice(busy, busyNear),
  },
  { when: isDoer, play: busy },
];
void drawnOf;
void heldAt;
void under;
