import { place } from '../../../../art/lib/svg';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, inHand, insert, large, only, tabletop, twice } from '../insert';
import { disc, line, many, mix, type Point, rect, shine, sway, times } from '../kit';
import { canOpen, opened } from '../opening';
import { propOf, type Scene, type Shown, type Staging } from '../stage';
import { eating } from './consuming';
import { bellRinging, chopping, drawn, feedingOthers, fishing } from './crafts';
import { examined } from './grasping';
import { atPot, digging, painting, prepared, sweeping, watering } from './tools';
import { beating, each, isDoer, objectsOf, telling, thing, toolOf, using } from './trades';
import { isWritable, PAPERS, typing, writing } from './writing';

/** What somebody works at: by their tool, or by what they do with their bare hands. */

/** It flashes, and there is the picture. */
function photographing(scene: Scene): Shown {
  const { by, from, time } = scene;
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
  };
}
/** Through its finder. */
function framed(scene: Scene): Shown {
  const { to, time } = scene;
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
            y: 170,
            turn: all.length > 1 ? (i - 1) * 7 : 0,
          }),
        )
        .join('') +
      [-1, 1].map(x => corner(x, -1) + corner(x, 1)).join('') +
      disc(-296, -216, 11, '#E0323E') +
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
  const { by, from, time, seconds } = scene;
  const rub: Point = [150 * beating(scene, 0.9), 60 * beating(scene, 0.45)];
  const dirty = objectsOf(scene).find(one => !one.isPerson);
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
  const [a, b] = [beating(scene, 0.9), beating(scene, 0.7, 0.3)];
  const [at] = objectsOf(scene);
  const isLow = at !== undefined && at.high < 0.5;
  const top = at ? -Math.min(330, isLow ? 230 + at.tall : at.tall * 0.8) : -240;
  const name = toolOf(scene);
  const tool = /^(?:|pen|logbook|needle|knitting)$/.test(name)
    ? undefined
    : held(thing(name), { turn: 50 + 24 * a, size: 1.2 });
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

/** What they do, from near by: their hands on the thing, and a tool in one of them. */
function busyNear(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const at = objectsOf(scene).find(one => !one.isPerson);
  if (!at) return busy(scene);
  const hand = handOf(by[0]!);
  const name = toolOf(scene);
  const [a, b] = [beating(scene, 0.9), beating(scene, 0.9, 0.25)];
  const tool =
    name === 'needle'
      ? place(handWith(hand, 'pinch', line('M-60 46L24 -20', '#D8DEE8', 7)), {
          x: 150 + 60 * b,
          y: -10 - 90 * a,
          turn: 14,
        }) + line(`M20 60Q${40 + 60 * b} ${130 - 40 * a} ${94 + 60 * b} ${34 - 90 * a}`, '#E0323E', 5)
      : /^(?:|pen|logbook|knitting)$/.test(name)
        ? place(handWith(hand, 'pinch'), { x: 170 + 34 * a, y: 90 + 26 * b, turn: 20 })
        : place(inHand(by[0]!, thing(name), { size: 0.72, tilt: -76 }), {
            x: 270 + 46 * a,
            y: 50 + 30 * b,
            turn: 10 * a,
          });
  const chips =
    name === 'knife'
      ? many(10, 3, ({ between }, i) => {
          const part = (time * seconds * 1.1 + i / 10) % 1;
          return line(
            `M${60 - between(0, 190) * part} ${40 + 260 * part ** 2 - between(20, 90) * part}q14 -12 26 2`,
            '#E8C48A',
            10,
            { opacity: 1 - part },
          );
        })
      : '';
  return insert(
    scene,
    tabletop(scene, 120) +
      place(large(at, 560, 430), { y: 270, turn: 2 * a }) +
      chips +
      tool +
      place(handWith(hand, 'flat'), { x: -240 - 10 * b, y: 190 + 12 * a, turn: -24, flip: true }),
  );
}

/** One thing after the other goes into it, until it is shut. */
function packing(scene: Scene): Shown {
  const { by, to, time, from } = scene;
  const goods = ['shirt', 'trousers', 'sock', 'logbook'];
  const nth = Math.min(3, Math.floor(time * 4.6));
  const part = (time * 4.6) % 1;
  const shut = from(0.88, 0.98);
  const box = opened(to[0]!.thing!, 480, 1 - shut);
  const inside = goods
    .slice(0, nth)
    .map((name, i) => place(propOf(thing(name), 90), { x: -120 + i * 90, y: 330 + box.mouth[1] }));
  return insert(
    scene,
    tabletop(scene, 200) +
      (shut < 0.5 ? place(box.drawing, { y: 300 }) : '') +
      (shut < 0.5 ? inside.join('') : '') +
      (time < 0.86
        ? place(inHand(by[0]!, thing(goods[nth]!), { size: 0.62 }), {
            x: 60,
            y: 300 + box.mouth[1] - 260 + 240 * part,
            turn: -34,
          })
        : '') +
      cover(box, 300) +
      (shut >= 0.5 ? place(box.drawing, { y: 300 }) : ''),
  );
}
/** The lower part of it, before what goes in. */
const cover = ({ drawing, wide, mouth }: ReturnType<typeof opened>, y: number) =>
  place(only(drawing, -wide, mouth[1] + 60, 2 * wide, 900), { y });

/** It grows under their hands, from its foot to its top. */
function building(scene: Scene): Shown {
  const { by, to, from } = scene;
  const part = from(0.04, 0.85);
  const hand = handOf(by[0]!);
  const [a, b] = [beating(scene, 0.6), beating(scene, 0.6, 0.4)];
  const top = 290 - 500 * part;
  return insert(
    scene,
    tabletop(scene, 150) +
      only(place(large(to.find(one => !one.isPerson)!, 600, 500), { y: 290 }), -700, top, 1400, 800) +
      place(handWith(hand, 'flat'), { x: 190 + 20 * a, y: Math.max(-150, top + 20) + 24 * b, turn: -10 }) +
      place(handWith(hand, 'flat'), { x: -190 - 20 * b, y: Math.max(-150, top + 20) + 24 * a, turn: 10, flip: true }),
  );
}

const isFeeding = ({ beat, to }: Scene) =>
  beat.pose === 'offer' && Boolean(beat.tool) && to[0] !== undefined && !to[0].isPerson;
/** These get another colour, and everything else a picture. */
const COATED =
  /^(?:wall|brickwall|fence|door|house|cottage|cabin|barn|boat|rowboat|sailboat|ship|bench|chair|table|car|graffitiwall|easel|egg|easteregg|cage|doghouse|gateway)$/;
const MACHINE =
  /^(?:robot|machine|engine|car|motorcycle|bicycle|mech|rocket|spaceship|computer|clock|radio|satellite|ship|airship)$/;
const makes = telling(/\b(?:build\w*|makes?|making|prepar\w*|decorat\w*|arrang\w*)\b/);

export const working: readonly Staging[] = [
  { when: scene => telling(/\bring(?:s|ing)?\b/)(scene) && scene.to[0]?.name === 'bell', play: bellRinging },
  { when: scene => using(/^axe$/)(scene) && !scene.to.some(({ isPerson }) => isPerson), play: chopping },
  { when: using(/^fishingrod$/), play: fishing },
  { when: scene => isDoer(scene) && isFeeding(scene), play: feedingOthers },
  {
    when: scene =>
      telling(/\b(?:draws?|drawing|sketch\w*)\b/)(scene) && scene.to[0] !== undefined && !PAPERS.test(scene.to[0].name),
    play: drawn,
  },
  {
    when: scene =>
      makes(scene) && scene.to.some(({ isPerson, name }) => !isPerson && !MACHINE.test(name)) && !scene.beat.tool,
    play: building,
  },
  { when: using(/^(?:broom|rake|mop)$/), play: sweeping },
  { when: using(/^(?:shovel|pickaxe)$/), play: digging },
  { when: using(/^wateringcan$/), play: watering },
  { when: using(/^spoon$/), play: twice(atPot, prepared) },
  {
    when: scene =>
      using(/^paintbrush$/)(scene) &&
      scene.to[0] !== undefined &&
      (scene.to[0].isPerson || !COATED.test(scene.to[0].name)),
    play: drawn,
  },
  { when: using(/^paintbrush$/), play: painting },
  {
    when: using(/^camera$/),
    play: scene => (scene.to.length ? twice(photographing, framed, 0.5) : photographing)(scene),
  },
  {
    when: scene => isDoer(scene) && scene.to[0]?.name === 'footprint',
    play: scene => examined({ ...scene, what: scene.to[0] }),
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
      (!scene.to[0] || PAPERS.test(scene.to[0].thing?.name ?? '') || isWritable(scene.to[0].name)),
    play: writing,
  },
  { when: using(/^(?:cigarette|tobaccopipe|toothbrush|whistle|cup|glass|lipstick)$/), play: eating },
  { when: scene => isDoer(scene) && scene.to[0]?.name === 'button', play: pressing },
  { when: scene => telling(/\bpack(?:s|ing)?\b/)(scene) && canOpen(scene.to[0]?.name ?? ''), play: packing },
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
    when: scene => isDoer(scene) && objectsOf(scene).some(one => !one.isPerson && one.high < 0.8),
    play: twice(busy, busyNear),
  },
  {
    when: scene =>
      isDoer(scene) &&
      (objectsOf(scene).length > 0 ||
        scene.beat.tool !== undefined ||
        /\b(?:work|stud|practi|prepar)/.test(scene.beat.told ?? '')),
    play: busy,
  },
];
