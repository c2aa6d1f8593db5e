/*
 * Draws the features of a face as SVG markup: eyes, brows, mouth, cheeks, tears, sweat and
 * glasses. The `mouth` name of the face is first turned into a feeling, whose expression then
 * steers the lids, gaze, brows and lips. Teeth can change the chosen lips before the mouth is
 * drawn. Positions are fixed for a head turned slightly, with a narrower far eye, and the pieces
 * are joined from back to front.
 */
import { animalHeadKinds } from '../creatures/animalHeadKinds';
import { mix } from '../lib/colour';
import { expressionByFeeling, type FacialExpression, type Feeling, type LipShape } from './expressions';
import { drawBrow, eye } from './eyes';
import type { Face } from './face';

/**
 * Centres of the near eye, the far eye and the mouth, then the scale of the eyes. The face is
 * drawn in these fixed coordinates, and cheeks, bags, tears and rims are offset from the eye
 * centres.
 */
const [NEAR, FAR, MOUTH, SIZE] = [[428, 436], [650, 430], [604, 644], 1.12] as const;

/**
 * Mouth names that are missing here fall back to `smile` in `findFeeling`.
 */
const MOUTHS: Record<string, Feeling> = {
  happy02: 'smile',
  happy05: 'laugh',
  happy10: 'smirk',
  happy14: 'calm',
  happy13: 'thinking',
  sad03: 'surprise',
  sad04: 'worry',
  sad05: 'anger',
  sad09: 'sorrow',
};

/**
 * The name of a feeling is taken directly. The wink needs both `happy04` and eyes 15; `happy04`
 * with other eyes is not in the table and so ends as a smile.
 */
export const findFeeling = ({ mouth = '', eyes }: Face): Feeling =>
  mouth in expressionByFeeling
    ? (mouth as Feeling)
    : mouth === 'happy04' && eyes === 15
      ? 'wink'
      : (MOUTHS[mouth] ?? 'smile');

const INK = '#0A0613';
const stroke = (d: string, width: number, colour = INK) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const fill = (d: string, colour: string, line = 9) =>
  `<path d="${d}" fill="${colour}" stroke="${INK}" stroke-width="${line}" stroke-linejoin="round"/>`;

const TEETH = '#FFFDF6';
const LIP = '#8A2A3A';

/**
 * A gap, a gold tooth or braces would lie on a mere line if the lips were closed, so these four
 * closed shapes open into a grin. Fangs and tusks can stick out over closed lips and leave the
 * shape alone.
 */
export const chooseLipsShowingTeeth = ({ teeth }: Face, lips: LipShape): LipShape =>
  (teeth === 'gap' || teeth === 'gold' || teeth === 'braces') && ['smile', 'smirk', 'line', 'small'].includes(lips)
    ? 'grin'
    : lips;

/**
 * The special teeth are placed relative to the mouth's centre and appended after the lips, so they
 * lie on top of the ordinary row of teeth.
 */
function mouth([x, y]: readonly [number, number], lips: LipShape, { teeth }: Face) {
  // The outline is drawn again after the teeth, since their row may run over the inner half of the
  // first one.
  const open = (d: string, row: string) => `${fill(d, LIP)}<path d="${row}" fill="${TEETH}"/>${stroke(d, 9)}`;
  const special =
    teeth === 'gap'
      ? `<rect x="${x - 2}" y="${y - 12}" width="17" height="26" fill="${LIP}"/>`
      : teeth === 'braces'
        ? stroke(`M${x - 50} ${y + 1}Q${x} ${y + 12} ${x + 50} ${y - 3}`, 6, '#8A94A8') +
          [-38, -14, 10, 34]
            .map(
              dx =>
                `<rect x="${x + dx - 6}" y="${y - 3}" width="12" height="13" fill="#B8C4D8" stroke="#5A6478" stroke-width="3"/>`,
            )
            .join('')
        : teeth === 'gold'
          ? `<rect x="${x + 4}" y="${y - 11}" width="24" height="25" fill="#F2B82A" stroke="#8A5A10" stroke-width="4"/>`
          : teeth === 'fangs'
            ? fill(`M${x - 44} ${y - 4}h20l-9 34ZM${x + 26} ${y - 4}h20l-9 34Z`, TEETH, 5)
            : teeth === 'tusks'
              ? fill(
                  `M${x - 62} ${y + 26}c-6 -34 0 -62 8 -78c16 20 24 46 22 76ZM${x + 34} ${y + 24}c-4 -14 2 -24 8 -30c10 8 16 18 16 30Z`,
                  TEETH,
                  7,
                )
              : '';
  // The entries are functions, so only the chosen shape is built. The `Record` type makes the
  // compiler demand a drawing for each new `LipShape`.
  const shapes: Record<LipShape, () => string> = {
    smile: () => stroke(`M${x - 56} ${y - 12}C${x - 30} ${y + 26} ${x + 34} ${y + 26} ${x + 54} ${y - 14}`, 10),
    grin: () =>
      open(
        `M${x - 66} ${y - 16}C${x - 20} ${y - 4} ${x + 26} ${y - 6} ${x + 64} ${y - 20}C${x + 54} ${y + 50} ${x - 44} ${y + 54} ${x - 66} ${y - 16}Z`,
        `M${x - 58} ${y - 12}C${x - 20} ${y - 2} ${x + 26} ${y - 4} ${x + 56} ${y - 16}L${x + 46} ${y + 14}C${x + 16} ${y + 20} ${x - 26} ${y + 20} ${x - 46} ${y + 14}Z`,
      ),
    // The tongue is added after `open`, so it covers the dark inside of the mouth.
    laugh: () =>
      open(
        `M${x - 78} ${y - 30}C${x - 20} ${y - 16} ${x + 30} ${y - 18} ${x + 74} ${y - 36}C${x + 68} ${y + 78} ${x - 56} ${y + 84} ${x - 78} ${y - 30}Z`,
        `M${x - 70} ${y - 26}C${x - 20} ${y - 12} ${x + 30} ${y - 14} ${x + 67} ${y - 30}L${x + 62} ${y - 4}C${x + 20} ${y + 6} ${x - 30} ${y + 8} ${x - 64} ${y}Z`,
      ) +
      `<path d="M${x - 34} ${y + 38}C${x - 10} ${y + 14} ${x + 20} ${y + 14} ${x + 36} ${y + 34}C${x + 20} ${y + 54} ${x - 20} ${y + 56} ${x - 34} ${y + 38}Z" fill="#E87A86"/>`,
    smirk: () =>
      stroke(
        `M${x - 48} ${y + 6}C${x - 10} ${y + 18} ${x + 36} ${y + 8} ${x + 56} ${y - 22}M${x + 48} ${y - 32}l18 14`,
        10,
      ),
    line: () => stroke(`M${x - 42} ${y + 4}C${x - 10} ${y + 8} ${x + 20} ${y + 8} ${x + 42} ${y + 2}`, 10),
    small: () => stroke(`M${x - 22} ${y + 4}C${x - 8} ${y - 6} ${x + 8} ${y - 6} ${x + 22} ${y + 2}`, 10),
    round: () =>
      fill(
        `M${x} ${y - 34}C${x + 44} ${y - 34} ${x + 42} ${y + 50} ${x} ${y + 50}C${x - 42} ${y + 50} ${x - 44} ${y - 34} ${x} ${y - 34}Z`,
        LIP,
      ),
    // Each `t` mirrors the previous control point, which makes humps and hollows alternate. Four
    // steps of 28 lead from x - 56 to x + 56.
    wave: () => stroke(`M${x - 56} ${y + 8}q14 -24 28 0t28 0t28 0t28 -2`, 10),
    frown: () => stroke(`M${x - 50} ${y + 22}C${x - 26} ${y - 18} ${x + 28} ${y - 18} ${x + 50} ${y + 20}`, 10),
    wail: () =>
      open(
        `M${x - 62} ${y + 34}C${x - 54} ${y - 38} ${x + 50} ${y - 40} ${x + 60} ${y + 30}C${x + 30} ${y + 18} ${x - 30} ${y + 18} ${x - 62} ${y + 34}Z`,
        `M${x - 42} ${y - 4}C${x - 20} ${y - 24} ${x + 22} ${y - 24} ${x + 42} ${y - 6}Z`,
      ),
    shout: () =>
      open(
        `M${x - 62} ${y - 26}C${x - 20} ${y - 36} ${x + 30} ${y - 38} ${x + 62} ${y - 30}C${x + 66} ${y + 66} ${x - 62} ${y + 70} ${x - 62} ${y - 26}Z`,
        `M${x - 56} ${y - 22}C${x - 20} ${y - 32} ${x + 30} ${y - 32} ${x + 56} ${y - 26}L${x + 52} ${y - 4}C${x + 20} ${y - 10} ${x - 20} ${y - 8} ${x - 52} ${y - 2}Z`,
      ),
    // The bubble is centred to the right of and below the mouth and hides it; no lips are drawn.
    // The white stroke is its glint.
    gum: () =>
      `<circle cx="${x + 34}" cy="${y + 14}" r="72" fill="#FF8AC0" fill-opacity="0.94" stroke="${INK}" stroke-width="10"/>${stroke(`M${x - 4} ${y - 16}q14 -22 36 -24`, 12, '#FFFFFF')}`,
    pout: () =>
      stroke(`M${x - 34} ${y + 12}C${x - 14} ${y - 4} ${x + 16} ${y} ${x + 40} ${y + 2}M${x - 12} ${y + 32}h26`, 12),
  };
  // Only one shape is called; `special` is empty for ordinary teeth.
  return shapes[lips]() + special;
}

/**
 * Expects a face whose colours are final, because iris and hair colour go straight into the
 * markup. It keeps no state and returns a fragment without an enclosing `svg` element.
 */
export function drawFacialFeatures(face: Face): string {
  // `otherIris` defaults to `iris` after that has received its own default, so both eyes match
  // unless the face names a second colour.
  const { build, hairColour, glasses, iris = '#5A3A24', otherIris = iris } = face;
  const look: FacialExpression = expressionByFeeling[findFeeling(face)];
  const isChild = build === 'child';
  const [[nx, ny], [fx, fy]] = [NEAR, FAR];
  const [tilt, lift] = look.brow;
  // The brow's height is the eye's y less a scaled distance and the lift. For a smiling adult, the
  // near brow lies at 436 - 68 * 1.12 - 4, about 355.8; a child's distance of 74 places it higher.
  // Age, lashes and childhood also decide the thickness.
  const brows = face.hasNoBrows
    ? ''
    : (
        [
          [nx, ny, 1, 1],
          [fx, fy, 0.8, -1],
        ] as const
      )
        .map(([x, y, part, nose]) =>
          drawBrow({
            x,
            y: y - (isChild ? 74 : 68) * SIZE - lift,
            part,
            nose,
            tilt,
            thick: build === 'old' ? 19 : face.lashes || isChild ? 10 : 18,
            colour: browOf(hairColour),
          }),
        )
        .join('');
  // The `||` binds before the `?`, so children have red cheeks whatever they feel; other faces
  // keep a faint tint.
  const blush = look.blush || isChild ? 0.26 : 0.08;
  // An animal's coat gets no blush.
  const cheeks = face.beast
    ? ''
    : `<g fill="#E0483E" fill-opacity="${blush}"><ellipse cx="${nx - 18}" cy="${ny + 96}" rx="54" ry="32"/><ellipse cx="${fx + 26}" cy="${fy + 92}" rx="34" ry="30"/></g>`;
  // Each bag is a crescent between two curves with common ends below the eye, narrowed for the far
  // one.
  const bags = look.bags
    ? [
        [nx, ny, 1],
        [fx, fy, 0.8],
      ]
        .map(
          ([x, y, part]) =>
            `<path d="M${x! - 42 * part!} ${y! + 44}Q${x} ${y! + 96} ${x! + 42 * part!} ${y! + 42}Q${x} ${y! + 62} ${x! - 42 * part!} ${y! + 44}Z" fill="#5A3A6A" fill-opacity="0.5"/>`,
        )
        .join('')
    : '';
  // A drop with its tip 2r above y and its round end 1.2r below; tears and sweat share it.
  const drop = (x: number, y: number, r: number) =>
    `<path d="M${x} ${y - r * 2}C${x + r * 1.5} ${y} ${x + r} ${y + r * 1.2} ${x} ${y + r * 1.2}C${x - r} ${y + r * 1.2} ${x - r * 1.5} ${y} ${x} ${y - r * 2}Z" fill="#8AD4FF" stroke="${INK}" stroke-width="6"/>`;
  // The near stream ends at y 616, and the drop added after it, with its tip at 592, covers that
  // end.
  const tears = look.tears
    ? stroke(
        `M${nx - 16} ${ny + 50}C${nx - 24} ${ny + 100} ${nx - 20} ${ny + 140} ${nx - 30} ${ny + 180}M${fx + 12} ${fy + 50}C${fx + 20} ${fy + 90} ${fx + 14} ${fy + 130} ${fx + 16} ${fy + 160}`,
        24,
        '#7ACCFF',
      ) + drop(nx - 34, ny + 196, 20)
    : '';
  // Kinds 4 and 5 have rectangular lenses, the others oval ones; kind 2 is dark and nearly opaque.
  // The last stroke adds the bridge between the lenses and the near arm, which runs left to x 300.
  const rims = glasses
    ? (
        [
          [nx, ny, 1],
          [fx, fy, 0.78],
        ] as const
      )
        .map(([x, y, part]) =>
          glasses === 4 || glasses === 5
            ? `<rect x="${x - 74 * part}" y="${y - 56}" width="${148 * part}" height="112" rx="22" fill="#E0F4FF" fill-opacity="0.16" stroke="${INK}" stroke-width="15"/>`
            : `<ellipse cx="${x}" cy="${y}" rx="${76 * part}" ry="76" fill="${glasses === 2 ? '#14101C' : '#E0F4FF'}" fill-opacity="${glasses === 2 ? 0.94 : 0.16}" stroke="${INK}" stroke-width="15"/>`,
        )
        .join('') +
      stroke(
        `M${nx + 76} ${ny - 10}Q${(nx + fx) / 2 + 16} ${ny - 34} ${fx - 58} ${fy - 8}M${nx - 76} ${ny - 6}L300 ${ny - 30}`,
        14,
      )
    : '';
  const common = { size: SIZE, gaze: look.gaze, lashes: face.lashes };
  // Later pieces cover earlier ones, so the glasses come last and lie over eyes, brows and tears.
  // In a wink, the near eye is given `open` and only the far eye closes. The mouth is left out for
  // owls, elephants and beasts whose kind has no ears, except the frog.
  return (
    cheeks +
    bags +
    eye({ ...common, x: nx, y: ny, part: 1, nose: 1, lids: look.lids === 'wink' ? 'open' : look.lids, iris }) +
    eye({ ...common, x: fx, y: fy, part: 0.8, nose: -1, lids: look.lids, iris: otherIris }) +
    (face.beast && animalHeadKinds[face.beast].ears === 'none' && face.beast !== 'frog'
      ? ''
      : face.beast === 'owl' || face.beast === 'elephant'
        ? ''
        : mouth(MOUTH, chooseLipsShowingTeeth(face, look.lips), face)) +
    brows +
    tears +
    (look.sweat ? drop(336, 330, 24) + drop(300, 420, 15) : '') +
    rims
  );
}

/**
 * Mixing in a dark brown keeps the brows related to the hair yet visible when the hair is pale.
 */
const browOf = (hair: string) => mix(hair, '#2E1A16', 0.5);
