import { dressed } from '../../dressing';
import { disc, fill, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { playerOf, propOf, type Scene, type Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, extra, isUpright, seenAs, shown } from '../kit';

/** Whoever sits on a throne, and whoever is before it. */

const [GOLD, DEEP, RED] = ['#F2C04A', '#C88E2A', '#B8283E'];
const seat =
  rect(-330, -34, 660, 120, '#8A7E9A', 8) +
  rect(-250, -92, 500, 70, '#A69AB4', 8) +
  rect(-74, -92, 148, 190, RED) +
  fill('M-150 -96V-560C-150 -650 -90 -690 0 -740C90 -690 150 -650 150 -560V-96Z', GOLD) +
  fill('M-116 -96V-550C-116 -620 -70 -650 0 -690C70 -650 116 -620 116 -550V-96Z', RED) +
  disc(0, -716, 34, '#FFE58A') +
  disc(0, -716, 19, '#4AB0E8') +
  [-150, 150].map(x => disc(x, -590, 27, '#FFE58A')).join('');
const arms = [-1, 1]
  .map(side => rect(side * 168 - 26, -300, 52, 206, GOLD, 8) + rect(side * 168 - 38, -320, 76, 42, DEEP, 18))
  .join('');

const HALL = ['an old man', 'a young woman', 'a man', 'an old woman', 'a young man', 'a woman'].map(
  one => `${one} in a medieval gown`,
);
const CROWNS = /\b(?:puts?|places?|sets?|crowns?)\b[^.]*\b(?:crown|herself|himself)\b/i;

const MATTERS: readonly (readonly [RegExp, readonly [string, string, string]])[] = [
  [/ic[ey]/i, ['#CFEFFC', '#8AC4E4', '#5A9ED0']],
  [/bone|skull/i, ['#F0E8D6', '#C8BCA4', '#4A3A4E']],
  [/wood/i, ['#A8744A', '#7A4E30', '#5E8A4E']],
  [/iron|sword|silver|stone/i, ['#9AA2B4', '#6A7286', '#3A3E52']],
];
/** They sit there, and all others are smaller; but for one, at times. */
export function enthroned(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const except = to[0];
  const isCrowning = by[0]!.isPerson && CROWNS.test(told) && /\bown\b|\bherself\b|\bhimself\b/i.test(told);
  const one = isCrowning ? playerOf(dressed(by[0]!, 'crown', false)) : by[0]!;
  const sits = isCrowning ? 0 : /\b(?:sits? down|takes? (?:a|her|his) seat)\b/i.test(told) ? from(0.04, 0.24) : 1;
  const bows = from(0.3, 0.5);
  const sees = from(0.58, 0.68);
  const size = one.isPerson ? 590 / one.tall : seenAs(one, 430, 560);
  // "She slowly opens her eyes": then one is near enough to see that.
  const wakes = /\bopens? (?:her|his|its|their) eyes\b/i.test(told) ? from(0.5, 0.6) : undefined;
  const isRegal =
    /queen|king|princess|prince|emperor|empress/.test(one.noun) ||
    (one.isPerson && !/\b(?:crown\w*|king|queen|rul\w+|emperor|empress)\b/i.test(told));
  // "And slowly smiles at the camera": then one is near enough to see that, too.
  const smiles = one.isPerson && /\b(?:smil\w*|grins?|smirks?)\b/i.test(told) ? from(0.5, 0.64) : undefined;
  const up = from(0.3, 0.52);
  const down = from(0.56, 0.68);
  const lift: Point = [20, mix(-330, -760, up) + 74 * down];
  const seen = one.isPerson
    ? one.act({
        x: sits > 0.5 ? -6 : -10,
        y: mix(-60, -236, sits),
        scale: size,
        isAloft: sits > 0.02,
        hands:
          isCrowning && down < 1
            ? [
                [lift[0] + 50, lift[1] + 30],
                [lift[0] - 40, lift[1] + 30],
              ]
            : undefined,
        pose:
          sits > 0.02
            ? {
                isAloft: true,
                legs: [
                  [mix(7, 82, sits), mix(3, 2, sits)],
                  [mix(-7, 74, sits), mix(-3, -4, sits)],
                ],
                arms: [
                  [40, 66],
                  [-34, 30],
                ],
                face:
                  smiles !== undefined
                    ? smiles > 0.3
                      ? /vampire|evil|wicked|demon|villain/i.test(`${told} ${one.told}`)
                        ? 'wicked'
                        : 'smirk'
                      : 'stern'
                    : wakes !== undefined
                      ? wakes > 0.5
                        ? 'stern'
                        : 'shut'
                      : except && sees > 0.4
                        ? 'surprise'
                        : bows > 0.6
                          ? 'proud'
                          : 'calm',
                gaze: except ? 0.5 : 0.2,
                nod: except && sees > 0.4 ? 10 : 0,
              }
            : { face: down > 0.6 ? 'proud' : 'stern', gaze: 0.2 },
      })
    : (() => {
        const put = { x: 0, y: -196 + 4 * Math.sin(clock * 2) };
        const pet = sat(one, {
          ...put,
          high: 500,
          clock,
          face: bows > 0.6 ? 'proud' : 'bored',
          nod: 3 * Math.sin(clock),
        });
        const plain = one.act({ ...put, scale: size, isAloft: true, as: { gait: 'sit' } });
        return pet ? { ...plain, drawing: pet, head: [4, put.y - 360] as Point } : plain;
      })();
  const [hx, hy] = seen.head;
  // Whoever isn't born with one wears it all the same.
  const crown = isCrowning
    ? place(propOf({ name: 'crown' }, 84), { x: mix(lift[0] + 4, hx, down), y: mix(lift[1] + 50, hy - 14, down) })
    : isRegal
      ? ''
      : place(propOf({ name: 'crown' }, one.isPerson ? 84 : Math.max(64, one.tall * size * 0.24)), {
          x: hx,
          y: hy - (one.isPerson ? 20 : one.tall * size * 0.1),
          turn: one.isPerson ? 0 : 6,
        });
  const xs = isUp ? [-350, -236, 236, 350, -300, 300] : [-580, -420, 420, 580, -310, 310];
  const crowd = (nth: number) => {
    const x = xs[nth]!;
    const row = nth > 3 ? 1 : 0;
    if (except && nth === 4) return '';
    const late = Math.min(1, Math.max(0, bows * 1.4 - nth * 0.07));
    return extra(HALL[nth]!).draw({
      x,
      y: 130 + row * 110,
      scale: isUp ? 0.74 : 0.86,
      flip: x > 0,
      pose: { ...(nth % 2 ? postures.kneel(clock, late) : postures.bow(clock, late)), face: 'calm' },
    });
  };
  const rebel = except?.draw({
    x: isUp ? -250 : -300,
    y: 240,
    scale: Math.min(1, 470 / except.tall),
    pose: { ...(bows > 0.4 ? postures.folded() : {}), face: bows > 0.5 ? 'stern' : 'calm', gaze: 0.8, nod: -8 },
  });
  // "On a throne of ice", "of bones".
  const [, own = '', whole = ''] = /\b(\w+) throne(?: (?:made |out )*of ((?:\w+ )?\w+))?/i.exec(told) ?? [];
  const matter = `${own} ${whole}`;
  const tones = MATTERS.find(([word]) => word.test(matter))?.[1];
  const throned = (drawing: string) =>
    tones
      ? drawing
          .replaceAll(GOLD, () => tones[0])
          .replaceAll(DEEP, () => tones[1])
          .replaceAll(RED, () => tones[2])
          .replaceAll('#FFE58A', () => tones[0])
      : drawing;
  const isAlone =
    /\b(?:alone|empty hall|opens? (?:her|his) eyes|nobody)\b/i.test(told) ||
    (smiles !== undefined && !/\b(?:bow|kneel|crowd|court|everyone|everybody|people)/i.test(told));
  const near = isCrowning ? from(0.6, 0.86) * 0.3 : 0;
  const face = wakes === undefined && !(smiles !== undefined && isAlone) ? 0 : from(0.08, 0.5) * 0.92;
  return shown(
    scene,
    throned(seat) + seen.drawing + throned(arms) + crown + (isAlone ? '' : times(6, crowd)) + (rebel ?? ''),
    {
      left: mix(mix(isUp ? -410 : -690, -300, near), hx - 150, face),
      right: mix(mix(isUp ? 410 : 690, 300, near), hx + 150, face),
      top: mix(mix(-800, -850, near), hy - 130, face),
      low: mix(mix(260, 100, near), hy + 190, face),
    },
    { glow: shine(0, isCrowning ? lift[1] : hy, 420, '#FFE2A0', 0.28 + 0.5 * down * (isCrowning ? 1 : 0)) },
  );
}
