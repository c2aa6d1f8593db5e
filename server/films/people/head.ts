/*
 * Builds a whole head as three SVG layers from a face and the way it is held. Animals, robots and
 * the like are handed to drawings of their own and scaled to fit, and a head seen from behind has
 * its own short path. For the rest the skull is made first, then the headgear, then the hair, as
 * each needs the one before, and the parts are painted from the skin outwards. Heads are drawn
 * looking right; one that looks left is mirrored at the very end.
 */
import { changed } from '../../../art/heads/changed';
import type { Face } from '../../../art/heads/people';
import { lookOf } from '../../../art/heads/visage/look';
import { mix, rgb, shade } from '../../../art/lib/colour';
import { circle } from '../../../art/lib/path';
import { group } from '../../../art/lib/svg';
import { disc, fill, line } from '../kit';
import { beardOf } from './beards';
import { features } from './face';
import { hairOf } from './hair';
import { gearOf } from './headgear';
import { headIn, napeIn } from './heads';
import { type Mien, type MienName, miens } from './miens';
import { type Skull, skullOf } from './skull';

/** A head in three layers: what hangs behind the body, the head, and what falls over the shoulders. */
export interface Head {
  behind: string;
  on: string;
  before: string;
}

export interface Bearing {
  name: MienName;
  /**
   * Used in place of the one found by name when it is given.
   */
  mien?: Mien;
  /** Where the head is turned, from -1, to the left, to 1; and beyond that from the side. */
  gaze?: number;
  /** Where the eyes look, across and down. */
  eyes?: readonly [number, number];
  /** For how long tears have run, in seconds. */
  wept?: number;
  wind?: number;
  wave?: number;
  isBehind?: boolean;
  /** The light comes from where they look. */
  isLitBefore?: boolean;
}

const DOME = circle(2, -50, 53, 55);
/** With the chin at 0, 0 and the crown at 0, -100. */
export function headOf(given: Face, bearing: Bearing): Head {
  // The usual gaze of 0.42 turns the head about 19 degrees to the right.
  const { name, gaze = 0.42, isBehind, wind = 0, wave = 0, isLitBefore = true } = bearing;
  const mien: Mien = bearing.mien ?? miens[name];
  if (isForeign(given)) return foreign(given, { ...bearing, mien });
  // The order matters: the skin is flushed first, so the hair is compared with the skin that will
  // really be painted.
  const face = framedByHair(flushed(changed(given), mien));
  const look = lookOf(face);
  if (isBehind) return nape(face, bearing);
  // A gaze just below zero still counts as right, so a head looking almost straight ahead is not
  // mirrored.
  const isLeft = gaze < -0.02;
  // Only the size of the gaze counts here, as the side is left to the mirror: 0.5 gives 23
  // degrees, 1 gives 46, and anything beyond is a full profile at 90.
  const skull = skullOf(look, Math.abs(gaze) > 1 ? 90 : Math.abs(gaze) * 46, Boolean(face.lashes));
  // Mirroring turns the shading over as well, so it is swapped beforehand and stays on the same
  // side of the picture. Wind and eyes are negated below for the same reason.
  const isLit = isLeft ? !isLitBefore : isLitBefore;
  const gear = gearOf(face, look, skull);
  // Under glass one sees it, and no wind gets there.
  const isDomed = face.wear?.includes('glassHelmet') === true;
  // Under glass the hair keeps its full height, although the helmet may count as a hat.
  const hair = hairOf(face, look, skull, {
    wind: isDomed ? 0 : isLeft ? -wind : wind,
    wave,
    isCovered: gear.isHat && !isDomed,
  });
  const isShown = !gear.isCovering;
  // Cuts a drawing to the round of the glass. Without such a helmet it gives nothing, so the calls
  // below need no test of their own.
  const domed = (drawing: string) => (isDomed && drawing ? group({ clip: DOME }, drawing) : '');
  const { jaw, lip } = beardOf(face, look, skull);
  const eyes = bearing.eyes ?? mien.gaze ?? [0.25, 0];
  const isMasked = face.wear?.includes('visor');
  // Painted from back to front: the beard on the jaw goes under the features and the one on the
  // lip over them, and tears run over both. Hair follows, then the ear, then the front of the
  // headgear. Under glass all layers of hair have to go in here, since the outer two are left
  // empty for covering gear. Ears that are worn show even when hair or gear would hide the usual
  // ones.
  const on =
    gear.behind +
    domed(hair.behind) +
    (skull.isAside ? fill('M-31 -44Q-24 -18 -21 16H13Q9 2 12 -10Z', shade(face.skin, 0.16)) : '') +
    fill(skull.outline, face.skin) +
    fill(skull.dark(isLit), shade(face.skin, 0.13)) +
    jaw +
    (isMasked ? '' : features(face, look, skull, mien, isLeft ? [-eyes[0], eyes[1]] : eyes)) +
    lip +
    (mien.isWeeping ? tears(skull, bearing.wept ?? 1) : '') +
    (mien.sweat ? drop(skull.at(-58, -66) + 2, -66, 3) : '') +
    (mien.hasTongue ? tongue(skull) : '') +
    (isShown ? hair.on : domed(hair.on + hair.before)) +
    ((isShown || isDomed) && !hair.isOver
      ? ear(face, skull, isLit)
      : face.wear?.includes('ears')
        ? ear(face, skull, isLit)
        : '') +
    gear.before;
  const turned = (drawing: string) => (isLeft && drawing ? `<g transform="scale(-1 1)">${drawing}</g>` : drawing);
  return {
    behind: isShown ? turned(hair.behind) : '',
    on: turned(on),
    before: isShown ? turned(hair.before) : '',
  };
}

/**
 * From 0 for black to 1 for white, as 765 is three times 255. Skin at 0.40 with hair at 0.30 is
 * below 0.46 and differs by less than 0.14, so that hair is darkened.
 */
const lightOf = (colour: string) => rgb(colour).reduce((sum, value) => sum + value, 0) / 765;
/** Brown hair around a brown face is darker than that: one would see neither. */
const framedByHair = (face: Face): Face =>
  lightOf(face.skin) < 0.46 && Math.abs(lightOf(face.skin) - lightOf(face.hairColour)) < 0.14
    ? { ...face, hairColour: mix(face.hairColour, '#140A16', 0.62) }
    : face;

/** Whoever blushes or turns pale has the same hair as before. */
const flushed = (face: Face, { flush }: Mien): Face =>
  flush ? { ...face, skin: mix(face.skin, flush[0], flush[1] * 0.5) } : face;

/** Animals in clothes, robots and the like have heads of their own. */
const isForeign = ({ machine, beast, dragon, isBones, isCyclops, isClown, wear }: Face) =>
  Boolean(
    machine ||
      beast ||
      dragon ||
      isBones ||
      isCyclops ||
      isClown ||
      wear?.includes('snakes') ||
      wear?.includes('cloud'),
  );

/**
 * The expression must already be filled in, as headOf does before calling this.
 */
function foreign(face: Face, { name, mien, gaze, eyes, isBehind }: Bearing): Head {
  const own = isBehind ? { head: napeIn(face), falls: '' } : headIn(face, { name, mien: mien!, gaze, eyes });
  // One knows an animal in clothes by its head.
  const [y, size] = face.beast ? [-42, 0.21] : [-50, 0.136];
  // Read from the right: the point 512, 462 goes to zero, is scaled, and lands at 3 and the given
  // height. Something 100 above it ends 21 higher for an animal and 13.6 for others. An empty
  // drawing stays empty.
  const fitted = (drawing: string) =>
    drawing && `<g transform="translate(3 ${y}) scale(${size}) translate(-512 -462)">${drawing}</g>`;
  return { behind: '', on: fitted(own.head), before: fitted(own.falls) };
}

function ear({ skin, wear, earrings, trim = '#D9A63C' }: Face, skull: Skull, isLit: boolean) {
  const x = skull.isAside ? -5 : skull.at(-84, -46) - 0.6;
  const tone = isLit ? shade(skin, 0.1) : skin;
  // The far ear is seen only below 14 degrees, which is a gaze of about 0.3.
  const both = skull.turn < 14 ? disc(skull.at(88, -46), -46, 4.4, shade(skin, 0.1), 8) : '';
  const jewel = earrings ? disc(x - 0.6, -35, 2.2, trim) : '';
  if (wear?.includes('ears'))
    return fill(`M${x + 4} -38Q${x - 8} -40 ${x - 24} -68Q${x - 4} -66 ${x + 5} -54Z`, tone) + jewel;
  return (
    both +
    disc(x, -46, 5.4, tone, 8.4) +
    line(`M${x - 1.4} -50Q${x + 2.4} -47 ${x - 0.4} -42`, shade(skin, 0.28), 1.3) +
    jewel
  );
}

/** Down the cheeks, one after the other. */
function tears(skull: Skull, wept: number) {
  const at = skull.isAside ? [22] : [skull.at(-26, -42), skull.at(26, -42)];
  return at
    .map((x, i) => {
      // The streak grows with time: 27 long after one second and at its full 30 soon after.
      const long = Math.min(1, wept * 0.8 + 0.1) * 30;
      // Runs from 0 to 1 again and again, about every 1.4 seconds, with the second eye 0.4 ahead
      // so that the drops do not fall together. The power of 1.3 below makes a drop start slowly
      // and gain speed.
      const part = (wept * 0.7 + i * 0.4) % 1;
      return (
        line(
          `M${x} -42Q${x + (i ? 1.6 : -1.6)} ${-42 + long * 0.5} ${x + (i ? 0.6 : -0.8)} ${-42 + long}`,
          '#CFE8F6',
          2.3,
          {
            opacity: 0.85,
          },
        ) + (wept > 0.4 ? drop(x + (i ? 0.8 : -0.8), -40 + 34 * part ** 1.3, 2.6) : '')
      );
    })
    .join('');
}

/**
 * The tip is two radii above the given point and the bottom 1.2 below it.
 */
const drop = (x: number, y: number, r: number) =>
  fill(
    `M${x} ${y - r * 2}C${x + r * 1.6} ${y} ${x + r} ${y + r * 1.2} ${x} ${y + r * 1.2}C${x - r} ${y + r * 1.2} ${x - r * 1.6} ${y} ${x} ${y - r * 2}Z`,
    '#A8DCF6',
  );

const tongue = (skull: Skull) => {
  const x = skull.isAside ? 30 : skull.at(0, -16) * 1.04;
  return fill(`M${x - 4} -14H${x + 4}V-5Q${x} -1 ${x - 4} -5Z`, '#D8626E');
};

const clothTone = (face: Face, cloth: string) =>
  cloth === 'headscarf' ? (face.trim ?? '#B8503E') : cloth === 'veil' ? '#F4F0F2' : face.colour;

const CLOTHS = /^(?:hood|coif|headscarf|wimple|keffiyeh|nemes|veil)$/;
/** The same head from behind. */
function nape(face: Face, { wind = 0, wave = 0 }: Bearing): Head {
  const look = lookOf(face);
  // With no turn the back of the head is symmetrical, so the gaze plays no part here.
  const skull = skullOf(look, 0, Boolean(face.lashes));
  // Glasses are taken out of the face, its look and the resolved look alike, so that none are
  // drawn on the back of the head.
  const gear = gearOf(
    { ...face, glasses: undefined, look: { ...face.look, glasses: undefined } },
    { ...look, glasses: undefined },
    skull,
  );
  // If several cloths are worn, the first in the list decides the shape and the colour.
  const cloth = face.wear?.find(name => CLOTHS.test(name));
  const hair = hairOf(face, look, skull, { wind, wave, isCovered: gear.isHat });
  const isBald = look.hair === 'bald' || look.hair === 'receding' || look.hair === 'wisp';
  const { skin, hairColour } = face;
  const dark = shade(hairColour, 0.2);
  const ears = [-1, 1].map(side => disc(side * 37, -46, 5, shade(skin, 0.08), 8)).join('');
  const round =
    'M0 -105C32 -105 39 -78 38 -56C37 -40 30 -30 17 -20H-17C-30 -30 -37 -40 -38 -56C-39 -78 -32 -105 0 -105Z';
  const isLong = hair.isOver && hair.behind !== '';
  const strands = isLong
    ? 'M-4 -100Q-26 -70 -24 -6M4 -100Q22 -70 20 -6M0 -98Q-4 -50 -2 4M-16 -96Q-36 -60 -34 -10M16 -96Q34 -60 32 -10'
    : 'M-2 -88Q-20 -72 -22 -46M4 -90Q22 -74 24 -48M1 -84Q-6 -58 -8 -30M5 -84Q12 -58 10 -30';
  // A cloth hides the head entirely, so no hair or ears are drawn with it. A bald head shows skin
  // with a low band of hair. Otherwise the round of hair covers the hairline made for the front,
  // and long hair adds a fall over the neck and hides the ears.
  const back = cloth
    ? fill('M0 -122Q54 -116 50 -50Q52 0 58 24H-58Q-52 0 -50 -50Q-54 -116 0 -122Z', clothTone(face, cloth)) +
      line('M-18 -100Q-30 -40 -26 20M20 -96Q32 -40 28 20', shade(clothTone(face, cloth), 0.2), 2)
    : isBald
      ? ears + fill(round, skin) + fill('M-38 -62Q0 -44 38 -62Q37 -40 17 -20H-17Q-37 -40 -38 -62Z', hairColour)
      : (isLong ? '' : ears) +
        hair.behind +
        hair.on +
        fill(round, hairColour) +
        (isLong ? fill('M-38 -60C-42 -20 -40 0 -36 12Q0 22 36 12C40 0 42 -20 38 -60Z', hairColour) : '') +
        line(strands, dark, 1.7);
  // A cloth has been painted above already, so its front is not laid over it.
  const hat = gear.isHat && !cloth ? gear.before : '';
  return { behind: '', on: fill('M-12 -24H12V16H-12Z', shade(skin, 0.14)) + back + hat, before: '' };
}
