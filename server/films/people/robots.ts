/*
 * Draws a machine in armour as SVG text, from joints that were worked out beforehand. Tubes run
 * between the joints, discs cover them, and a claw ends each arm; the belly is drawn around 0, 0
 * at the hips, with y growing downwards. A mien and its name become eyes and a mouth, which are
 * then set into the screen of the head, or left out when it is seen from behind. The result comes
 * in three layers, far arm, body and near arm, so that a caller can put something between them.
 * Nothing is remembered from one call to the next.
 */
import type { Face } from '../../../art/heads/people';
import { light, mix, shade } from '../../../art/lib/colour';
import { place } from '../../../art/lib/svg';
import { disc, fill, line, rect, times } from '../kit';
import type { Held } from './figure';
import type { Frame } from './frames';
import type { Spot } from './limbs';
import type { Mien, MienName } from './miens';

/** Robots as children draw them: a large head with a screen in it, a round belly, and arms that one could bend. */

interface Built {
  face: Face;
  frame: Frame;
  /**
   * In this and the other pairs, 0 is the far side, drawn in the darker tone, and 1 the near one.
   */
  hips: readonly Spot[];
  knees: readonly Spot[];
  feet: readonly Spot[];
  shoulders: readonly Spot[];
  elbows: readonly Spot[];
  hands: readonly Spot[];
  neck: Spot;
  holds: readonly (Held | undefined)[];
  /**
   * Here it does no more than make the lamp on the head blink.
   */
  wave: number;
  /**
   * In degrees. It turns the belly alone; head and limbs are drawn at the places given, so those
   * must have the lean in them already.
   */
  lean: number;
}

/** Whoever wears something over it is drawn in that. */
export const isRiveted = ({ machine, dress, wear = [], isLively }: Face) =>
  Boolean(machine && isLively && dress === 'armour') && !wear.length;

/**
 * The first match wins, so order matters: "an old red robot" is red, since "old" stands in the
 * last row. The word boundaries keep "old" from being found within "golden". None of these has the
 * g flag, with which test would remember where it stopped.
 */
const METALS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:gold|golden|brass)\b/i, '#E8B23E'],
  [/\b(?:copper|bronze)\b/i, '#C87A4A'],
  [/\b(?:red|scarlet|crimson)\b/i, '#D8484A'],
  [/\bblue\b/i, '#4A8AD0'],
  [/\bgreen\b/i, '#5AA86A'],
  [/\b(?:pink|rose)\b/i, '#F09AB8'],
  [/\byellow\b/i, '#F2C440'],
  [/\borange\b/i, '#F0883E'],
  [/\b(?:purple|violet)\b/i, '#9A6AC8'],
  [/\b(?:black|dark)\b/i, '#4A4E62'],
  [/\bwhite\b/i, '#EEF0F2'],
  [/\b(?:silver|gr[ae]y|steel|iron|metal|war|battle|old)\b/i, '#9AA6B8'],
];
/**
 * For a text that names no metal or colour. A seed of 7 gives 7 % 5 = 2, the third paint; the seed
 * must be a whole number and not negative, or there is nothing at that index.
 */
const PAINTS = ['#7AC4BC', '#F0B24E', '#E88A6A', '#8FB4DC', '#EDE4D0'];
/** As it was painted, or as somebody says. */
export const paintOf = (told: string, seed: number) =>
  METALS.find(([word]) => word.test(told))?.[1] ?? PAINTS[seed % PAINTS.length]!;

const GLOW = '#6AF4FF';
const HEART = 'M0 15C-22 0 -15 -17 -6 -15Q0 -14 0 -7Q0 -14 6 -15C15 -17 22 0 0 15Z';

/** What is on its screen. */
function shownOn({ lids, lips, isWeeping }: Mien, name: MienName, gaze: number, eyes?: readonly [number, number]) {
  // Where they look, up to 4 units off when a value is 1. Hearts and laughing arcs follow it
  // sideways only.
  const [dx, dy] = [(eyes?.[0] ?? 0) * 4, (eyes?.[1] ?? 0) * 4];
  const isDown = /^(?:sorrow|crying|sobbing|worry|guilty|tired|fear|pain)$/.test(name);
  const isCross = /^(?:angry|furious|stern|shout|wicked)$/.test(name);
  const eye = (side: number) => {
    const x = side * 19 + dx;
    if (name === 'love') return place(fill(HEART, '#FF6A8A'), { x, y: -2, scale: 0.86 });
    if (/^(?:laugh|cheer|glad|proud|grin)$/.test(name) && lids !== 'wide')
      return line(`M${x - 9} 3Q${x} -13 ${x + 9} 3`, GLOW, 5);
    if (/^(?:laugh|cheer)$/.test(name)) return line(`M${x - 10} 4Q${x} -16 ${x + 10} 4`, GLOW, 5.4);
    if (lids === 'shut') return line(`M${x - 8} 0H${x + 8}`, GLOW, 4.4);
    // Reached only when no heart, arc or shut line was returned above; so a name such as love
    // keeps its eyes through a blink.
    const high = lids === 'wide' ? 13 : lids === 'half' || lids === 'slit' ? 6 : 10;
    return (
      disc(x, dy, lids === 'wide' ? 10 : 8.4, GLOW, high) +
      disc(x + 2.6, dy - high * 0.36, 2.6, '#FFFFFF') +
      (isCross ? line(`M${x - side * 12} -5L${x + side * 10} -14`, GLOW, 4) : '') +
      (isDown ? line(`M${x - side * 10} -15L${x + side * 12} -9`, GLOW, 3.4) : '')
    );
  };
  // Open lips come first, whatever the mood. Otherwise the name decides: corners down, a flat
  // line, or a smile for any name in neither list, calm among them.
  const mouth =
    lips === 'round' || lips === 'shout' || lips === 'wail'
      ? disc(0, 18, 5.4, GLOW, 6.6)
      : lips === 'laugh'
        ? fill('M-11 13H11Q8 25 0 25T-11 13Z', GLOW)
        : line(isDown ? 'M-9 21Q0 13 9 21' : isCross ? 'M-9 18H9' : 'M-10 15Q0 24 10 15', GLOW, 3.8);
  // The features slide within the screen, and the screen itself slides on the head: a gaze of 0.3
  // moves them 2.1 here and 2.1 again in headOf, which makes them seem to lie on something round.
  return place(
    eye(-1) +
      eye(1) +
      mouth +
      (isWeeping ? fill('M-19 12q7 12 0 17q-8 -5 0 -17ZM21 14q6 11 0 15q-7 -4 0 -15Z', '#A8E8FF') : ''),
    { x: gaze * 7 },
  );
}

/** On its neck at 0, 0. */
function headOf(tone: string, screen: string, gaze: number, wave: number, isBehind: boolean) {
  const dark = shade(tone, 0.28);
  // Held to 7 either way, so that the screen, 42 to each side, ends at 49 and stays within the
  // head, which ends at 54.
  const turn = Math.max(-1, Math.min(1, gaze)) * 7;
  return (
    line('M0 -88V-106', dark, 4) +
    disc(0, -111, 7, Math.sin(wave * 9) > 0.4 ? '#FFE27A' : '#FF7A5A') +
    rect(-11, -8, 22, 14, dark, 4) +
    disc(-55, -46, 8, dark, 15) +
    disc(55, -46, 8, shade(tone, 0.4), 15) +
    rect(-54, -90, 108, 86, tone, 27) +
    fill('M10 -90H27Q54 -90 54 -63V-31Q54 -4 27 -4H-8Q40 -14 38 -52Q36 -80 10 -90Z', dark, { opacity: 0.42 }) +
    (isBehind
      ? line('M-30 -66H30M-30 -50H30M-30 -34H30', dark, 5)
      : rect(-42 + turn, -75, 84, 57, '#182238', 18) +
        fill(`M${-36 + turn} -70H${-6 + turn}L${-30 + turn} -26H${-36 + turn}Z`, '#3A4E78', { opacity: 0.5 }) +
        place(screen, { x: turn, y: -48 }))
  );
}

/**
 * A dark line with paler rings on it. The rings are a little broader than the line, 7.3 against
 * 6.5 from the middle at a width of 13, which gives the ribbed edge.
 */
const tube = (a: Spot, b: Spot, wide: number, tone: string) => {
  const far = Math.hypot(b.x - a.x, b.y - a.y) || 1;
  // About one ring for 11 units: a tube of 55 gets five, and even the shortest gets two.
  const count = Math.max(2, Math.round(far / 11));
  return (
    line(`M${a.x.toFixed(1)} ${a.y.toFixed(1)}L${b.x.toFixed(1)} ${b.y.toFixed(1)}`, shade(tone, 0.34), wide) +
    times(count, i => {
      // Half a step in, so that rings don't sit on the joints: five of them lie at 0.1, 0.3, 0.5,
      // 0.7 and 0.9.
      const part = (i + 0.5) / count;
      return disc(a.x + (b.x - a.x) * part, a.y + (b.y - a.y) * part, wide * 0.56, shade(tone, 0.12));
    })
  );
};

/** Two fingers and a thumb, around whatever it holds. */
function clawOf(elbow: Spot, hand: Spot, tone: string, isClosed: boolean) {
  // The claw is drawn pointing down and turned to go on from the forearm: straight down gives 0,
  // and an arm stretched to the right gives -90.
  const turn = (-Math.atan2(hand.x - elbow.x, hand.y - elbow.y) * 180) / Math.PI;
  const out = isClosed ? 4 : 10;
  return place(
    line(`M-5 0Q${-out - 5} 8 ${-out * 0.6} 19M5 0Q${out + 5} 8 ${out * 0.6} 19`, tone, 7.4) +
      disc(0, -3, 11.4, tone) +
      disc(0, -3, 5, shade(tone, 0.4)),
    { ...hand, turn },
  );
}

/**
 * Hands back strings that must be laid down in the order behind, body, before.
 */
export function riveted(
  { face, frame, hips, knees, feet, shoulders, elbows, hands, neck, holds, wave, lean }: Built,
  {
    mien,
    name,
    gaze = 0.3,
    eyes,
    isBehind = false,
    tilt,
  }: { mien: Mien; name: MienName; gaze?: number; eyes?: readonly [number, number]; isBehind?: boolean; tilt: number },
) {
  const { isRusty } = face as { isRusty?: boolean };
  const paint = isRusty ? mix(face.colour, '#B4622E', 0.62) : face.colour;
  const [dark, pale] = [shade(paint, 0.26), light(paint, 0.36)];
  const { wide, trunk, head } = frame;
  // What is held goes first, so that the claw closes over it; the discs come after the tubes and
  // hide where they end.
  const arm = (i: number) => {
    const tone = i ? paint : dark;
    return (
      (holds[i] ? place(holds[i].drawing, { ...hands[i]!, turn: holds[i].turn }) : '') +
      tube(shoulders[i]!, elbows[i]!, 13, '#8A94A8') +
      tube(elbows[i]!, hands[i]!, 12, '#8A94A8') +
      disc(shoulders[i]!.x, shoulders[i]!.y, 15, tone) +
      disc(elbows[i]!.x, elbows[i]!.y, 9, tone) +
      clawOf(elbows[i]!, hands[i]!, tone, Boolean(holds[i]))
    );
  };
  const leg = (i: number) => {
    const tone = i ? paint : dark;
    const foot = feet[i]!;
    return (
      tube(hips[i]!, knees[i]!, 17, '#8A94A8') +
      tube(knees[i]!, foot, 16, '#8A94A8') +
      disc(knees[i]!.x, knees[i]!.y, 11.4, tone) +
      fill(
        `M${foot.x - 20} ${foot.y + 12}Q${foot.x - 20} ${foot.y - 14} ${foot.x + 4} ${foot.y - 14}Q${foot.x + 28} ${foot.y - 12} ${foot.x + 31} ${foot.y + 12}Z`,
        tone,
      ) +
      rect(foot.x - 21, foot.y + 7, 53, 6, shade(tone, 0.4), 2)
    );
  };
  // The belly follows only half of how broad the frame is: wide at 1.4 gives 43 * 1.2 = 51.6, not
  // 60.2. Its height follows the trunk in full.
  const [half, up] = [43 * (0.5 + 0.5 * wide), 116 * trunk];
  // Heights go with the trunk, so the spots keep their places on a shorter belly: at 0.8, the one
  // at -84 moves to -67.2.
  const rust = isRusty
    ? [
        [-24, -30, 12],
        [18, -84, 9],
        [26, -16, 8],
        [-8, -100, 7],
      ]
        .map(([x, y, r]) => disc(x!, y! * trunk, r!, '#7A3E22', r! * 0.7, { opacity: 0.55 }))
        .join('')
    : '';
  const body = place(
    fill(
      `M${-half * 0.84} ${-up}H${half * 0.84}Q${half * 1.12} ${-up} ${half * 1.14} ${-up * 0.6}Q${half * 1.16} 4 ${half * 0.66} 12H${-half * 0.66}Q${-half * 1.16} 4 ${-half * 1.14} ${-up * 0.6}Q${-half * 1.12} ${-up} ${-half * 0.84} ${-up}Z`,
      paint,
    ) +
      fill(
        `M${half * 0.2} ${-up}H${half * 0.84}Q${half * 1.12} ${-up} ${half * 1.14} ${-up * 0.6}Q${half * 1.16} 4 ${half * 0.66} 12H${-half * 0.1}Q${half * 0.7} ${-up * 0.2} ${half * 0.2} ${-up}Z`,
        dark,
        { opacity: 0.5 },
      ) +
      (isBehind
        ? rect(-half * 0.6, -up * 0.84, half * 1.2, up * 0.5, dark, 9)
        : rect(-half * 0.66, -up * 0.8, half * 1.32, up * 0.46, pale, 10) +
          disc(
            -half * 0.3,
            -up * 0.57,
            9.4,
            /^(?:love|tender|blush|glad|cheer|laugh)$/.test(name) ? '#FF7A8A' : '#FFC84A',
          ) +
          times(3, i => rect(half * 0.06, -up * 0.7 + i * 12, half * 0.44, 5.4, dark, 2.6)) +
          [-0.56, 0.56].map(x => disc(half * x, -up * 0.14, 3.4, dark)).join('')) +
      rust,
    { turn: lean },
  );
  // Heads differ less than their frames do: 1.42 gives the full 0.82, and 1 gives 0.65 where plain
  // proportion would give 0.58.
  const skull = place(
    headOf(isRusty ? mix(paint, '#E0B08A', 0.2) : paint, shownOn(mien, name, gaze, eyes), gaze, wave, isBehind),
    {
      ...neck,
      scale: 0.82 * (0.3 + 0.7 * (head / 1.42)),
      turn: tilt,
    },
  );
  // Within the body, legs come before the belly, which covers the hips, and the skull comes last.
  return { behind: arm(0), body: leg(0) + leg(1) + body + skull, before: arm(1) };
}
