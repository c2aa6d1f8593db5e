/*
 * Turns an animal's measurements and colours into an SVG string through drawing functions looked
 * up by name. A call first reshapes a copy of the kind for youth, fear or a dark coat, then passes
 * it to a frontal or curled drawing, or poses it and paints it in layers from back to front. Skin,
 * markings and the kind's own hooks share the posed joints, so they follow one stance. The lookups
 * at the end read the same merged table.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { mix } from '../../lib/colour';
import type { Rectangle } from '../../lib/path';
import { hide } from '../hide';
import { type AnimalGait, createAnimalPose } from './anatomy';
import type { AnimalKind, PosedAnimal } from './animalKind';
import { smallAnimalKinds } from './burrowers';
import { isDarkColour, placeOnAnimalHead, tailColourFor, visibleCoatColour } from './coatDetails';
import { drawCoiledAnimal } from './coil';
import { drawCurledAnimal } from './curled';
import { darkenColour, flatShape, inkedShape, inkLine, lightenColour, markNamedPart } from './drawingKit';
import { drawFrontalHead, hasFrontalFace } from './frontalHead';
import { grazingAnimalKinds } from './grazers';
import {
  type AnimalHeadShape,
  createEarShapes,
  createNoseRidgeShapes,
  createSkullShapes,
  drawAnimalFace,
  drawFarEar,
  drawMuzzle,
  drawNearEar,
  isHangingEar,
  placeJointsOnHead,
} from './heads';
import { huntingAnimalKinds } from './hunters';
import { HORN_PATH, monsters } from './monsters';
import { createFurTufts, drawNeckRuff } from './ruff';

/**
 * Youth comes from proportion: the head grows while the body, neck and nose get shorter. A leg of
 * 100 becomes 70, or 86 with hooves, or stays 100 on a heavy kind; a head of 40 becomes 58, or
 * 44.8 when heavy.
 */
const grownDown = (own: AnimalKind): AnimalKind => ({
  ...own,
  long: own.long * 0.8,
  ...(own.isHeavy && { deep: own.deep * 0.74, thick: own.thick * 0.86 }),
  leg: own.leg * (own.isHeavy ? 1 : own.hoof ? 0.86 : 0.7),
  neck: [own.neck[0] * 0.8, own.neck[1] * 0.7, own.neck[2] * (own.isHeavy ? 0.9 : 1.1)],
  head: own.head * (own.isHeavy ? 1.12 : 1.45),
  nose: [own.nose[0] * 0.62, own.nose[1] * 1.05, own.nose[2] * 0.8],
  ...(own.tail && { tail: own.tail.map(([x, y, r]) => [x * 0.72, y * 0.72, r * 0.9] as const) }),
  isYoung: true,
});

/**
 * Recolours markings the kind already has and adds none, since spreading an absent value does
 * nothing. Socks and tip take the coat itself and so blend in.
 */
const blackened = (own: AnimalKind, coat: string): AnimalKind => ({
  ...own,
  ...(own.muzzle && { muzzle: lightenColour(coat, 0.13) }),
  ...(own.belly && { belly: lightenColour(coat, 0.07) }),
  ...(own.socks && { socks: coat }),
  ...(own.tip && { tip: coat }),
});

/**
 * Tail heights lose their sign before they are halved and shifted, so a y of -40 and one of 40
 * both become 32.
 */
const cowering = (own: AnimalKind): AnimalKind => ({
  ...own,
  leg: own.leg * 0.52,
  neck: [own.neck[0] * 0.66, own.neck[1] * 0.4, own.neck[2]],
  ...(own.tail && { tail: own.tail.map(([x, y, r]) => [x * 0.86, Math.abs(y) * 0.5 + 12, r] as const) }),
});

function beast(
  kind: AnimalKind,
  asked = kind.coat,
  wanted: AnimalGait = 'stand',
  phase?: number,
  isYoung = false,
): string {
  const [isAfraid, isShut] = [wanted === 'cower', wanted === 'blind'];
  // Cowering is posed as standing and blindness as running; the two flags carry the mood on to the
  // face.
  const gait = isAfraid ? 'stand' : isShut ? 'run' : wanted;
  const grown = isYoung ? grownDown(kind) : kind;
  // Cowering works on the already shrunken young animal, so the factors multiply: a leg of 100 on
  // a light kind without hooves goes to 70, then to 36.4.
  const given = isAfraid ? cowering(grown) : grown;
  const coat = visibleCoatColour(asked);
  // Darkness is judged on the colour asked for, because coat has already been through
  // visibleCoatColour.
  const own = isDarkColour(asked) ? blackened(given, coat) : given;
  if (gait === 'face') return drawFrontalHead(own, coat);
  // Hoofed, heavy and stiff kinds fall through and sleep in an ordinary pose instead.
  if (gait === 'sleep' && !own.hoof && !own.isHeavy && !own.isStiff) return drawCurledAnimal(own, coat);
  const { deep, thick, nose, hoof } = own;
  const {
    trunk,
    far,
    tail,
    head: [x, y],
    turn,
    shoulder,
    hip,
    feet,
  } = createAnimalPose(own, gait, phase);
  const head: AnimalHeadShape = { x, y, r: own.head, turn };
  // Swings hanging ears with the run: 9 degrees at phase 0, 22 at 0.25 and -4 at 0.75. Without a
  // phase they keep the head's turn.
  const flap =
    gait === 'run' && phase !== undefined && isHangingEar(own.ears) ? 9 + 13 * Math.sin(2 * Math.PI * phase) : 0;
  const ears: AnimalHeadShape = { ...head, turn: turn + flap };
  const [isDown, howls] = [gait === 'lie' || gait === 'sleep', gait === 'howl'];
  const sits = !hoof && (gait === 'sit' || howls);
  // A cowering animal counts as down for the hooks, but the local isDown stays false, so its
  // hooves are still drawn.
  const at: PosedAnimal = {
    ...head,
    shoulder,
    hip,
    feet,
    deep,
    coat,
    phase,
    isRunning: gait === 'run',
    isDown: isDown || isAfraid,
    isAsleep: gait === 'sleep',
    isYoung,
    tail,
  };
  const [tip, low] = [0.35 * own.head + nose[0], 0.18 * own.head + nose[2]];
  const jaw: BodyPartShape[] = howls
    ? [
        {
          joints: placeJointsOnHead(
            head,
            [
              [own.head * 0.1, own.head * 0.3, own.head * 0.66],
              [tip - nose[0] * 0.22, low + nose[1] * 2.1, nose[1] * 0.55],
            ],
            1,
          ),
        },
      ]
    : [];
  // These parts form one skin in a single hide call. Hanging ears stay out because they are drawn
  // separately with the flapping turn; here they would appear a second time, unmoved.
  const limbs = [
    ...trunk,
    ...createSkullShapes(head, nose),
    ...(own.isScaly ? createNoseRidgeShapes(head, nose) : []),
    ...jaw,
    ...(isHangingEar(own.ears) ? [] : createEarShapes(head, own.ears)),
    ...(own.fur ? createFurTufts(own, at, own.fur, sits) : []),
  ];
  const [[sx, sy], [hx, hy]] = [shoulder, hip];
  const pale = own.belly
    ? flatShape(
        tubePath(
          ...placeJointsOnHead(head, [[own.head * 0.3, own.head * 0.75, own.head * 0.4]], 1),
          [(x + sx) / 2 + own.neck[2] * 0.75, (y + sy) / 2 + own.neck[2] * 0.4, own.neck[2] * 0.5],
          [sx + deep * 0.75, sy + deep * 0.35, deep * 0.42],
          [sx - deep * 0.1, sy + deep * 1.1, deep * 0.34],
          [hx + deep * 0.9, hy + deep * 0.92, deep * 0.22],
        ),
        own.belly,
      )
    : '';
  const isHorse = Boolean(hoof) && own.ears === 'horse' && !own.noseColour;
  const muzzle = drawMuzzle(head, nose, own.muzzle ?? (isHorse ? darkenColour(coat, 0.24) : undefined));
  const socks = own.socks
    ? feet
        .map(([[fx, fy], [kx, ky]]) =>
          flatShape(tubePath([fx, fy, thick * 1.5], [(fx + kx) / 2, (fy + ky) / 2, thick * 1.3]), own.socks!),
        )
        .join('')
    : '';
  const hooves =
    hoof && !isDown
      ? feet
          .map(([[fx, fy]]) =>
            flatShape(
              tubePath(
                [fx - thick * 1.1, fy + thick * 0.2, thick * 0.62],
                [fx + thick * 1.1, fy + thick * 0.2, thick * 0.62],
              ),
              hoof,
            ),
          )
          .join('')
      : '';
  const inner = mix(coat, isDarkColour(asked) ? '#8A6A88' : '#E89A94', 0.5);
  const brush = tail.length
    ? markNamedPart(
        'tail',
        hide({
          limbs: [{ joints: tail }],
          fill: tailColourFor(own, coat),
          marks: ends(tail, own),
        }),
      )
    : '';
  const others = Array.from({ length: own.others ?? 0 }, (_, i) => neckOf(own, at, i)).join('');
  // Later pieces cover earlier ones, so this order is the depth order. When sitting, the trunk
  // parts from index 2 on are painted again over the body, the first of them without its first
  // joint, and they carry the socks again because the repaint would cover them.
  return (
    (own.behind?.(at) ?? '') +
    others +
    hide({ limbs: far, fill: darkenColour(coat, 0.2), isFar: true }) +
    brush +
    drawFarEar(ears, own.ears, coat) +
    hide({ limbs, fill: coat, marks: pale + socks + hooves + muzzle + (own.marks?.(at) ?? '') }) +
    (sits
      ? trunk
          .slice(2)
          .map(({ joints }, k) =>
            hide({ limbs: [{ joints: joints.slice(k ? 0 : 1) }], fill: coat, marks: socks, over: limbs }),
          )
          .join('')
      : '') +
    (own.ruff ? drawNeckRuff(own, at, own.ruff, jaw) : '') +
    (own.hair?.(at) ?? '') +
    drawNearEar(ears, own.ears, coat, inner, limbs) +
    drawAnimalFace(head, { ...own, coat, howls, isHorse, isAfraid, isBlind: isShut, isAsleep: gait === 'sleep' }) +
    (own.front?.(at) ?? '')
  );
}

/**
 * Places an extra neck and head relative to the main one. With a head of 40, index 0 sits 60
 * further along x and 46 lower, while later indexes sit 52 back and 68 higher, so two extras get
 * separate places.
 */
function neckOf(own: AnimalKind, at: PosedAnimal, i: number) {
  const {
    shoulder: [sx, sy],
    deep,
    coat,
  } = at;
  const [dx, dy, turn] = i ? [-own.head * 1.3, -own.head * 1.7, -14] : [own.head * 1.5, own.head * 1.15, 16];
  const head: AnimalHeadShape = { x: at.x + dx, y: at.y + dy, r: own.head * 0.92, turn: at.turn + turn };
  const tone = darkenColour(coat, 0.14);
  const limbs: BodyPartShape[] = [
    {
      joints: [
        [sx, sy, deep * 0.66],
        [(sx + head.x) / 2 + (i ? -10 : 14), (sy + head.y) / 2 - (i ? 0 : 6), own.neck[2] * 1.05],
        [head.x - head.r * 0.2, head.y + head.r * 0.1, own.neck[2] * 0.9],
      ],
    },
    ...createSkullShapes(head, own.nose),
    ...createEarShapes(head, own.ears),
  ];
  const horn = own.ears === 'none' ? placeOnAnimalHead(head, inkedShape(HORN_PATH, '#E0CE9A')) : '';
  return hide({ limbs, fill: tone }) + drawAnimalFace(head, { ...own, coat: tone }) + horn;
}

function ends(tail: readonly Joint[], { tip, rings }: AnimalKind) {
  // A tip takes precedence over rings. It spans the last two joints and doubles the end radius, so
  // the colour covers the whole end.
  if (tip)
    return flatShape(tubePath(...tail.slice(-2).map(([x, y, r], i) => [x, y, i ? r * 2 : r * 0.9] as const)), tip);
  if (!rings) return '';
  return tail
    .slice(1)
    .flatMap(([x, y, r], i) => {
      const [px, py] = tail[i]!;
      return [0.45, 0.95].map(part => {
        const [mx, my] = [px + (x - px) * part, py + (y - py) * part];
        // The fallback of 1 avoids dividing by zero when two joints coincide; the ring then has no
        // length.
        const long = Math.hypot(x - px, y - py) || 1;
        // Half a ring, at right angles to the tail: a step of 30 by 40 with radius 10 gives -12 by
        // 9, which is 1.5 radii long.
        const [ox, oy] = [(-(y - py) / long) * r * 1.5, ((x - px) / long) * r * 1.5];
        return inkLine(`M${mx - ox} ${my - oy}L${mx + ox} ${my + oy}`, rings, 11);
      });
    })
    .join('');
}

/**
 * On a shared name the later group wins. Using satisfies checks the entries yet keeps their names
 * for the type of animalDrawings.
 */
const kinds = { ...huntingAnimalKinds, ...grazingAnimalKinds, ...smallAnimalKinds, ...monsters } satisfies Record<
  string,
  AnimalKind
>;

/**
 * The own-property test runs first, so an inherited name such as toString gives false.
 */
export const canFaceViewer = (name: string) =>
  Object.hasOwn(kinds, name) && hasFrontalFace((kinds as Record<string, AnimalKind>)[name]!);

/**
 * Poses the animal without drawing it and returns its head circle, or undefined for an unknown
 * name. The frontal view has one fixed circle whatever the kind. Youth must be passed here too, or
 * the circle keeps the adult size.
 */
export function findHeadAreaOfAnimalKind(name: string, gait?: AnimalGait, isYoung = false) {
  const kind = (kinds as Record<string, AnimalKind>)[name];
  if (!kind) return undefined;
  if (gait === 'face') return { x: 0, y: -26, r: 84 };
  const own = isYoung ? grownDown(kind) : kind;
  const {
    head: [x, y],
  } = createAnimalPose(own, gait ?? 'stand');
  return { x, y, r: own.head };
}

/**
 * Omitted arguments arrive as undefined and trigger the defaults of beast: own coat, standing,
 * adult. The cast restores the names that Object.fromEntries loses.
 */
export const animalDrawings = Object.fromEntries(
  Object.entries(kinds).map(([name, own]) => [
    name,
    (colour?: string, gait?: AnimalGait, phase?: number, isYoung?: boolean) => beast(own, colour, gait, phase, isYoung),
  ]),
) as Record<keyof typeof kinds, (colour?: string, gait?: AnimalGait, phase?: number, isYoung?: boolean) => string>;

export function drawAnimalWrappedAroundThing(
  name: string,
  colour: string | undefined,
  box: Rectangle,
  isAsleep: boolean,
) {
  const own = (kinds as Record<string, AnimalKind>)[name];
  return own && drawCoiledAnimal(own, colour ?? own.coat, box, isAsleep);
}

export const animalCoatColour = (name: string) => (kinds as Record<string, AnimalKind>)[name]?.coat;
