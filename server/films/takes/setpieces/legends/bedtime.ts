/*
 * Plays one scene at a bed: eyes shine in the dark below, a monster comes out, and whoever is
 * above leans down to it, with a gift or a book if there is one. The words of the beat choose who
 * is scared, who gives and what else is there. Three progresses, for peeking, turning and ending,
 * set nearly all that moves, and the place of the monster is shared by its eyes, paws, book,
 * pillow and hearts. The pieces are joined from back to front at the end.
 */
import { mix as blend, shade } from '../../../../../art/lib/colour';
import { group } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, shown, younger } from '../kit';

/** Who lives under a bed, and who sleeps in it. */

type Fur = readonly [coat: string, dark: string, light: string];
/** What it would wear, as fur. */
function furOf(one: Player, nth = 0): Fur {
  const own = one.look?.described?.colour ?? one.thing?.colour ?? '#7A5AC8';
  // Any colour is drawn well over halfway to violet, or to teal for a second monster, so that two
  // of them differ even when they start from the same colour.
  const coat = blend(own, nth ? '#3EB8B0' : '#8A5AE8', 0.62);
  return [coat, shade(coat, 0.32), blend(coat, '#FFFFFF', 0.4)];
}
interface Feels {
  isScared?: boolean;
  isGlad?: boolean;
  look?: number;
}
/** Its head and its shoulders, some 260 wide; 0, 0 is its chin on the floor. */
function shaggy(clock: number, [fur, dark, light]: Fur, { isScared, isGlad, look = 0 }: Feels) {
  // Fear shakes the whole head by 4 to either side, about seven times in each unit of the clock.
  const shake = isScared ? 4 * Math.sin(clock * 46) : 0;
  // The tufts stand on the upper half of a circle around 0, -92, from about 191 to 349 degrees.
  // Adding 90 to the angle points each tip outwards: the middle one, at 270, is turned by a full
  // 360 and stands upright.
  const tuft = times(9, i => {
    const a = Math.PI * (1.06 + i * 0.11);
    return place(fill('M-22 20L0 -34L22 20Z', fur), {
      x: 118 * Math.cos(a),
      y: -92 + 118 * Math.sin(a),
      turn: (a * 180) / Math.PI + 90,
    });
  });
  // Fear makes the pupils small and raises the inner ends of the brows, which is why their slope
  // depends on the sign of x. Gladness pushes a cheek of fur over the lower part of the eye.
  const eye = (x: number) =>
    disc(x, -116, 37, '#FFFFFF', 39) +
    disc(x + 11 * look, -112, isScared ? 10 : 17, '#241C34') +
    disc(x + 11 * look - 5, -119, isScared ? 3 : 6, '#FFFFFF') +
    (isGlad ? fill(`M${x - 40} -96Q${x} -122 ${x + 40} -96V-70H${x - 40}Z`, fur) : '') +
    (isScared ? line(`M${x - 30} ${x < 0 ? -158 : -172}L${x + 30} ${x < 0 ? -172 : -158}`, dark, 9) : '');
  const mouth = isScared
    ? line('M-34 -42q9 -12 18 0t18 0t18 0t14 0', '#3A1E44', 8)
    : fill(`M-58 -62Q0 ${isGlad ? 22 : -4} 58 -62Q0 -46 -58 -62Z`, '#3A1E44') +
      fill('M-40 -57l9 22l11 -19ZM40 -57l-9 22l-11 -19Z', '#FFFFFF') +
      (isGlad ? disc(0, -26, 20, '#F07A94', 9) : '');
  // Horns and tufts come before the head, which hides their roots.
  return place(
    fill('M-84 -176C-108 -196 -122 -224 -112 -246C-92 -232 -68 -214 -58 -192Z', '#F4E0B4') +
      fill('M84 -176C108 -196 122 -224 112 -246C92 -232 68 -214 58 -192Z', '#F4E0B4') +
      tuft +
      fill('M-132 0C-150 -130 -80 -206 0 -206C80 -206 150 -130 132 0Z', fur) +
      fill('M-132 0C-140 -70 -126 -120 -96 -156C-104 -90 -96 -40 -70 0Z', dark, { opacity: 0.5 }) +
      disc(0, -40, 78, light, 44, { opacity: 0.5 }) +
      eye(-46) +
      eye(46) +
      mouth,
    { x: shake },
  );
}
const paw = ([x, y]: Point, [fur]: Fur) =>
  disc(x, y, 34, fur, 27) + times(3, i => fill(`M${x - 24 + i * 18} ${y - 18}l6 -18l8 18Z`, '#F4E0B4'));

const isMonster = ({ noun }: Player) => /monster|creature|beast/.test(noun);
/**
 * Whoever is not a monster by noun is drawn as they are, but brought to about 230 tall so as to
 * fit under the bed: at 460 tall and a scale of 1.02 that is 0.51.
 */
const monsterAt = (one: Player, clock: number, [x, y]: Point, scale: number, feels: Feels) =>
  isMonster(one)
    ? place(shaggy(clock, furOf(one), feels), { x, y, scale })
    : one.draw({
        x,
        y,
        scale: (230 * scale) / one.tall,
        pose: { face: feels.isScared ? 'fear' : feels.isGlad ? 'glad' : 'calm' },
      });

/**
 * The word for fear has to follow the monster within 40 characters and the same sentence. "The
 * monster is shy" matches, but "the boy is scared of the monster" does not.
 */
const SCARED =
  /\bmonster\b[^.]{0,40}\b(?:scared|afraid|frightened|terrified|shy|crying|cries|trembl\w+|hid(?:es?|ing))\b/i;
const READS = /\b(?:read(?:s|ing)?|stor(?:y|ies)|book)\b/i;
const SMALLER = /\b(?:smaller|baby|tucks?|tucking|tiny) (?:\w+ ){0,3}monster\b/i;

/**
 * Here the monster is the one who gives, which turns round the way of the gift.
 */
const BACK =
  /\b(?:monster|creature|beast)\b[^.!?]{0,60}\b(?:gives?|hands?|offers?|brings?|passes|returns?|lends?|shows?)\b/i;

/** Two eyes in the dark under it; then one sees whose they are. */
export function underbed(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  // Whoever is read to is a child, and is there.
  const isRead = READS.test(told) && (!to[0] || /^(?:kid|child|son|daughter|boy|girl)$/.test(to[0].noun));
  // For reading there is always a child, made up if nobody is named. Otherwise the second one may
  // be missing, and then the bed stays empty.
  const [monster, child] = [by[0]!, isRead ? younger(to[0] ?? extra('a little boy in blue pyjamas')) : to[0]];
  const isScared = SCARED.test(told);
  const reads = READS.test(told);
  // These follow one another: it peeks out, then the gift or the book comes, then the mood
  // settles.
  const [peeks, turn, ends] = [from(0.16, 0.34), from(0.46, 0.66), from(0.66, 0.76)];
  const [left, right, top] = [-430, 450, -300];
  const wood = '#B87A4A';

  const bed =
    rect(right - 30, top - 250, 60, 330, wood, 16) +
    rect(left - 20, top - 70, 46, 380, wood, 14) +
    rect(left, top + 56, right - left, 44, '#8E5A36') +
    fill(
      `M${right - 230} ${top - 20}C${right - 250} ${top - 110} ${right - 40} ${top - 120} ${right - 34} ${top - 10}Z`,
      '#FFFFFF',
    ) +
    rect(left + 10, top - 16, right - left - 30, 78, '#F4E8DC', 20);
  // Painted after whoever sits in the bed, so it covers their legs.
  const quilt =
    fill(
      `M${left + 4} ${top + 96}C${left - 8} ${top - 10} ${left + 60} ${top - 54} ${left + 300} ${top - 62}L${right - 210} ${top - 54}V${top + 84}C${right - 300} ${top + 112} ${left + 260} ${top + 66} ${left + 4} ${top + 96}Z`,
      '#4A7EC8',
    ) + times(9, i => disc(left + 70 + (i % 5) * 112, top - 16 + (i > 4 ? 50 : 0), 13, '#FFD95E'));
  const cave = rect(left + 16, top + 96, right - left - 20, 260, '#120E26', 8);

  // It comes out as far as it dares.
  const at: Point = [mix(-110, isUp ? -150 : -190, peeks), mix(50, 70, peeks)];
  // A scared one calms down halfway through the last progress, just after gladness begins, so
  // there is no plain face between the two.
  const feels: Feels = { isScared: isScared && ends < 0.5, isGlad: ends > 0.4, look: child ? 0.6 : 0 };
  // They lie where the head drawn by shaggy has its eyes, 46 to either side and 116 up, so the
  // head fades in around them. They are left out from 0.7 on, when it shows well enough.
  const eyes =
    peeks < 0.7
      ? [-46, 46]
          .map(
            x =>
              disc(at[0] + x, at[1] - 116, 30 * Math.min(1, from(0.02, 0.08) * 2), '#FFE25A') +
              disc(at[0] + x + 6, at[1] - 114, 11, '#120E26'),
          )
          .join('')
      : '';
  const light = what ? shine(at[0] + 150, -70, 300, '#FFE08A', 0.7 * turn) : '';

  // Whoever sleeps above leans over the edge.
  const hip: Point = [isUp ? 120 : 150, top - 30];
  // From the bed down to it, or up from below.
  const down = what && BACK.test(told) ? 1 - turn : turn;
  // The gift hangs from this hand: down is 0 up at the bed and 1 beside the monster. Upright, it
  // goes from 30, -430 to 0, -100, or the other way when the monster gives. With nothing to give,
  // the hand rests on the edge.
  const hand: Point = what
    ? [mix(hip[0] - 90, at[0] + 150, down), mix(top - 130, -100, down)]
    : [hip[0] - 130, top - 20];
  const leans = mix(0, -22, from(0.3, 0.5));
  // From 330 tall on, everyone is brought to 540. Smaller ones stay small: at 200 the scale is 1.8
  // * 0.61, about 1.09, which makes 218.
  const sitter = child?.act({
    x: hip[0],
    y: hip[1],
    scale: (540 / Math.max(300, child.tall)) * Math.min(1, child.tall / 330),
    flip: true,
    isAloft: true,
    hands: child.isPerson ? [[hip[0] - 100, top - 40], hand] : undefined,
    pose: {
      isAloft: true,
      lean: -leans,
      nod: 12 * from(0.3, 0.5),
      gaze: 0.9,
      face: ends > 0.3 ? 'glad' : peeks > 0.5 ? (isScared ? 'surprise' : 'shocked') : 'worry',
      legs: [
        [88, 0],
        [84, 0],
      ],
    },
  });
  const gift = what
    ? place(propOf(what.thing!, Math.min(150, Math.max(96, what.tall))), { x: hand[0] - 6, y: hand[1] + 56 })
    : '';
  // The book grows from nothing with the same progress that brightens the beam of the torch, and
  // it is left out while it would be too small to see.
  const book =
    reads && turn > 0.05
      ? fill(`M${at[0] + 330} 70L${at[0] + 50} -60L${at[0] - 90} 40L${at[0] + 60} 100Z`, '#FFF4B0', {
          opacity: 0.4 * turn,
        }) +
        place(
          fill('M-104 0L-96 -66Q-44 -84 0 -62Q44 -84 96 -66L104 0Q50 -16 0 6Q-50 -16 -104 0Z', '#C8503E') +
            fill('M-92 -10L-86 -68Q-42 -84 0 -62V-2Q-46 -20 -92 -10Z', '#FFFDF0') +
            fill('M92 -10L86 -68Q42 -84 0 -62V-2Q46 -20 92 -10Z', '#F0E8D4') +
            times(3, i => line(`M-72 ${-56 + i * 14}q28 -6 56 2M72 ${-56 + i * 14}q-28 -6 -56 2`, '#B8AC98', 4)),
          { x: at[0], y: 108, scale: 1.05 * turn },
        ) +
        place(
          rect(-12, -16, 100, 32, '#D8404A', 10) +
            fill('M-12 -16L-52 -28V28L-12 16Z', '#A82C3A') +
            rect(-60, -28, 12, 56, '#FFF6C0', 4),
          {
            x: at[0] + 300,
            y: 80,
            turn: 9,
          },
        )
      : '';
  // Without a second monster in the cast, the first one lends its colour, and the 1 shifts it to
  // teal.
  const little =
    by[1] || SMALLER.test(told)
      ? place(
          place(shaggy(clock + 2, furOf(by[1] ?? monster, 1), { isGlad: true }), { scale: 0.46, y: -26 }) +
            fill('M-90 20C-96 -44 90 -44 92 20Z', '#E8705A') +
            rect(-96, 12, 192, 16, '#8E5A36', 6),
          { x: at[0] + 230, y: 66 },
        )
      : '';
  // "Hides behind the pillow."
  const pillow = /\bpillow\b/i.test(told)
    ? fill(`M${at[0] - 120} 88C${at[0] - 150} -20 ${at[0] + 130} -30 ${at[0] + 124} 88Z`, '#FFFFFF') +
      fill(
        `M${at[0] - 120} 88C${at[0] - 132} 40 ${at[0] - 110} 0 ${at[0] - 60} -10C${at[0] - 90} 30 ${at[0] - 80} 70 ${at[0] - 70} 88Z`,
        '#D8DCF0',
      )
    : '';
  const others = to.slice(1, 2).map(one =>
    one.draw({
      x: isUp ? 330 : 600,
      y: -10,
      flip: true,
      scale: Math.min(1, 560 / one.tall),
      pose: { face: 'tender', lean: 14, nod: 10 },
    }),
  );
  // The three are a third of a loop apart. Each rises by 170, and its opacity is zero at both ends
  // of the loop, so the jump back down is not seen.
  const hearts = times(3, i => {
    const own = (clock * 0.4 + i / 3) % 1;
    return place(
      fill('M0 18C-32 -4 -24 -28 -8 -24C-2 -22 0 -16 0 -14C0 -16 2 -22 8 -24C24 -28 32 -4 0 18Z', '#FF8AA8', {
        opacity: ends * Math.sin(Math.PI * own),
      }),
      {
        x: at[0] + 40 + 60 * Math.sin(i * 2),
        y: -150 - 170 * own,
        scale: 1 + own,
      },
    );
  });
  // The dark under the bed covers the lower edge of the quilt, and the monster comes over that
  // dark. The paws are painted after the book and the pillow, so they seem to hold them.
  return shown(
    scene,
    others.join('') +
      bed +
      (sitter?.drawing ?? '') +
      quilt +
      cave +
      eyes +
      (peeks > 0.05 ? group({ opacity: peeks }, monsterAt(monster, clock, at, 1.02, feels)) : '') +
      little +
      pillow +
      book +
      (peeks > 0.6 ? paw([at[0] - 116, 84], furOf(monster)) + paw([at[0] + 112, 84], furOf(monster)) : '') +
      gift +
      hearts,
    isUp ? { left: -400, right: 400, top: -650, low: 150 } : { left: -600, right: 640, top: -650, low: 150 },
    { glow: light + (reads ? shine(at[0] + 40, 20, 320, '#FFF0A8', 0.6 * turn) : '') },
  );
}
