/*
 * Draws five small scenes around things that are kept or left behind, as strings of SVG: untied
 * letters, a photograph in somebody's hands, a music box, a glowing box on a back seat, and
 * washing above a town. Words in stage.told choose hands, age, colours and whether something extra
 * happens. Most scenes turn the film's time into a few overlapping stretches, each from 0 to 1,
 * and derive every position from those, so one stretch can be retimed without redrawing. The hand,
 * the music box, its notes, the glow colour and the back seat are exported for use elsewhere. The
 * table at the end sets each drawing beside its word patterns and vocabulary.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { candle } from './things';

/** What people keep: letters, photographs, a music box, and whatever is on the back seat. */

const wood = (tone: string, shade: string) =>
  rect(-1300, -1300, 2600, 2600, tone) +
  times(9, i => rect(-1300, -440 + i * 112, 2600, 6, shade)) +
  times(12, i => rect(-900 + ((i * 397) % 1800), -440 + (i % 8) * 112, 6, 112, shade));

/**
 * The const assertion makes this a tuple, so SKINS[0] has a definite type and needs no assertion,
 * unlike the lists that are indexed with a remainder.
 */
const SKINS = ['#E8B48E', '#C98F68', '#8E5A3E'] as const;

/** A hand from below, whose fingers are together and whose thumb is towards the middle. */
export const palm = (skin: string, sleeve: string, isOld = false) =>
  fill(
    'M-66 330L-58 120Q-92 40 -74 -30Q-66 -62 -50 -34L-42 16L-40 -88Q-36 -122 -16 -118Q0 -112 0 -86L4 -108Q12 -136 32 -126Q46 -116 42 -84L48 -88Q62 -106 76 -90Q84 -76 78 -40L66 60Q66 110 60 150L62 330Z',
    skin,
  ) +
  line('M0 -84L2 -8M42 -80L38 -4', '#000000', 5, { opacity: 0.22 }) +
  (isOld
    ? line('M-20 66Q10 54 40 70M-16 92Q10 82 42 96M-26 -60Q-18 -64 -10 -60M14 -78Q22 -82 30 -78', '#000000', 4, {
        opacity: 0.2,
      })
    : '') +
  fill('M-84 210H82L96 520H-100Z', sleeve) +
  fill('M-88 210H86V246H-90Z', '#FFFFFF', { opacity: 0.25 });

/**
 * Asks only whether the word occurs, not whom it describes: "old letters" also gives the hands
 * their wrinkles. "Older" doesn't count, "grandma" and "widower" do.
 */
const isOldIn = (told: string) => /\b(?:old|elderly|grandm\w+|grandf\w+|widow\w*)\b/.test(told);
/**
 * "Woman" doesn't set off "man", because the pattern wants whole words. When nobody is mentioned,
 * the second tone is used.
 */
const sleeveIn = (told: string) => (/\b(?:man|he|his|grandf\w+)\b/.test(told) ? '#3A5068' : '#8A4A6A');

/**
 * Everything that differs between sheets comes from the index, so a letter looks the same in every
 * frame. Lines of writing end unevenly: for i = 1 and j = 2 the end is 110 + 125 % 50 = 135.
 * Sheets 0, 3 and 6 carry a stamp, and 6 is the one on top of the pile in letters().
 */
const sheet = (i: number) =>
  rect(-190, -124, 380, 248, i % 2 ? '#F2E4C4' : '#E8D6B0', 6) +
  times(5, j => line(`M-150 ${-62 + j * 32}H${110 + ((i * 31 + j * 47) % 50)}`, '#8A7460', 5, { opacity: 0.7 })) +
  (i % 3
    ? ''
    : rect(120, -108, 48, 58, '#B84A3E', 3) +
      disc(108, -70, 32, 'none', 32, { stroke: '#6A5A6A', strokeWidth: 4, opacity: 0.6 }));

/**
 * Six petals at steps of 60 degrees close the circle, and the yellow middle is drawn last to cover
 * where they meet.
 */
const pressed =
  line('M0 90Q-10 30 0 -30', '#6A7A4A', 8) +
  fill('M-4 50Q-50 30 -60 4Q-20 6 -4 40Z', '#7E8A54') +
  times(6, i =>
    place(fill('M0 0Q-22 -34 0 -62Q22 -34 0 0Z', i % 2 ? '#B0607E' : '#C8789A'), { y: -40, turn: i * 60 }),
  ) +
  disc(0, -40, 13, '#D8A84A');

/** The ribbon comes off, they slide apart, and something falls out. */
function letters(time: number, stage: Stage) {
  const { told } = stage;
  // Untying, sliding and falling are measured on this clock, while the candle and the camera keep
  // to the plain time.
  const t = turned(time, stage);
  // The ribbon drives the hands as well: they move apart by the same amount as the bow comes
  // undone.
  const loose = done(t, 0.14, 0.42);
  // Starts at 0.4, a moment before the ribbon is fully loose at 0.42, so the two movements run
  // into each other without a pause.
  const spread = done(t, 0.4, 0.7);
  // Stays 0 unless a flower, rose, petal or photo is told, and at 0 nothing is drawn. It begins at
  // 0.6, while the sheets are still sliding, and so seems to slip out from among them.
  const falls = /\bflower|\brose|\bpetal|\bphoto/.test(told) ? done(t, 0.6, 0.92) : 0;
  // Decides which of the two things falls. If both a photo and a rose are told, it is the photo.
  const isPhoto = /\bphoto/.test(told);
  const [skin, sleeve, isOld] = [SKINS[0], sleeveIn(told), isOldIn(told)];
  // One drawing serves both hands: side is -1 or 1 and mirrors place, tilt and shape together. As
  // the ribbon loosens, they go from 230 to 420 away from the middle.
  const hand = (side: number) =>
    place(palm(skin, sleeve, isOld), {
      x: side * mix(230, 420, loose),
      y: mix(230, 290, loose),
      turn: side * -20,
      flip: side > 0,
    });
  // The sheets fan out around number 3, which stays in the middle. The outermost one goes from 18
  // to 306 sideways and from 3 to 27 degrees. The straps fade out while the bow's ends sink; its
  // loops vanish at half loose, and from 0.98 on a slack ribbon lies on the table instead. The
  // fallen thing comes last so that it lands on top of hands and paper.
  const scene =
    wood('#8A5638', '#6E422A') +
    shine(-420, -360, 900, '#FFDC9A', 0.5) +
    place(candle(time), { x: -560, y: -150, scale: 0.9 }) +
    disc(0, 40, 330 + 130 * spread, '#000000', 190, { opacity: 0.25 }) +
    times(7, i =>
      place(sheet(i), {
        x: (i - 3) * (6 + 96 * spread),
        y: 10 - i * 7 + 40 * spread * Math.abs(i - 3) * 0.4,
        turn: (i - 3) * (1 + 8 * spread),
        scale: 1.05,
      }),
    ) +
    (loose < 0.98
      ? `<g opacity="${(1 - done(t, 0.34, 0.44)).toFixed(2)}">${rect(-22, -176, 44, 282, '#B82A3E')}${rect(-204, -52, 408, 40, '#B82A3E')}</g>` +
        line(
          `M0 -34Q${-80 - 60 * loose} ${-130 + 60 * loose} ${-110 - 130 * loose} ${-36 + 130 * loose}M0 -34Q${80 + 60 * loose} ${-130 + 60 * loose} ${110 + 130 * loose} ${-36 + 130 * loose}`,
          '#D83A4E',
          21,
        ) +
        (loose < 0.5 ? line('M0 -34Q-110 -120 -100 -40Q-60 0 0 -34Q110 -120 100 -40Q60 0 0 -34', '#D83A4E', 19) : '')
      : line('M-420 250Q-300 190 -200 280T60 330', '#D83A4E', 19)) +
    hand(-1) +
    hand(1) +
    (falls > 0
      ? place(
          isPhoto
            ? rect(-80, -100, 160, 190, '#F8F0DC', 4) +
                rect(-64, -84, 128, 130, '#8A7460') +
                disc(-24, -30, 22, '#D8C0A0') +
                disc(28, -24, 22, '#C8A888') +
                fill('M-60 46Q-56 -6 -24 -8Q4 -4 6 46ZM-4 46Q0 -2 28 -2Q58 2 62 46Z', '#4A3A3A')
            : pressed,
          {
            x: mix(-60, 40, falls) + 50 * Math.sin(falls * 6),
            y: mix(-330, 140, falls),
            turn: mix(-60, 24, falls) + 20 * Math.sin(falls * 8),
            scale: 1.5,
          },
        )
      : '');
  return seen(scene, stage.isLoop ? 1 : mix(0.96, 1.14, time), 0, 20) + edges(0.6);
}

/** A face that looks down, and what its mouth does by then: 0 for still, 1 for a smile. */
function face(smile: number, { isOld, isMan }: { isOld: boolean; isMan: boolean }) {
  // The order is skin, shadow, hair, dark hair. The two skin tones are repeated in photograph()
  // for the hands, so change them in both places or the hands won't match the face.
  const [skin, shade, hair, dim] = isOld
    ? ['#EBC3A2', '#D09C7C', '#E8E6E2', '#C4C2C4']
    : ['#E8B48E', '#C88E68', '#6A3A26', '#4E2818'];
  // Every line of the expression is a blend on smile. The mouth at 0 is a straight line at 118
  // from -40 to 40; at 1 its corners are at 106, 56 to each side, while the middle is pulled down
  // towards 152. Lids, brows and cheeks follow the same number, so a value in between is a whole
  // expression too. The bun and the back of the hair are drawn before the skin, the fringe after
  // it.
  return (
    (isMan ? '' : disc(0, -236, 74, hair, 62) + line('M-40 -240Q0 -214 40 -240', dim, 7)) +
    fill('M-60 120L-70 300H70L60 120Z', shade) +
    disc(0, -30, 168, hair, 190) +
    [-1, 1].map(side => disc(side * 150, 6, 25, shade, 36)).join('') +
    fill('M-146 -60Q-150 130 -60 186Q0 212 60 186Q150 130 146 -60Q100 -170 0 -172Q-100 -170 -146 -60Z', skin) +
    fill('M60 186Q150 130 146 -60Q130 -110 100 -136Q126 60 20 200Z', shade, { opacity: 0.4 }) +
    fill(
      isMan
        ? 'M-158 -50Q-150 -200 0 -206Q150 -200 158 -50Q120 -130 0 -134Q-120 -130 -158 -50Z'
        : 'M-160 -20Q-170 -200 0 -208Q170 -200 160 -20Q130 -120 20 -150Q-120 -130 -160 -20Z',
      hair,
    ) +
    [-1, 1]
      .map(
        side =>
          // Lids that are lowered, and lift a little with the smile.
          line(
            `M${side * 64 - 34} ${14 - 5 * smile}Q${side * 64} ${36 - 12 * smile} ${side * 64 + 34} ${14 - 5 * smile}`,
            '#4A2E28',
            8,
          ) +
          line(
            `M${side * 64 - 36} ${-38 - 8 * smile}Q${side * 64} ${-56 - 12 * smile} ${side * 64 + 36} ${-38 - 8 * smile}`,
            isOld ? dim : hair,
            10,
          ) +
          (isOld
            ? disc(side * 64, 12, 52, 'none', 46, { stroke: '#8A5A3A', strokeWidth: 7 }) +
              line(`M${side * 116} 4L${side * 150} -6`, '#8A5A3A', 7)
            : '') +
          disc(side * 92, 78, 34, '#E87A6A', 24, { opacity: 0.16 + 0.3 * smile }) +
          (isOld
            ? line(
                `M${side * 112} 40q${side * 16} 8 ${side * 20} 22M${side * (78 + 8 * smile)} 96Q${side * 94} 112 ${side * 82} 136`,
                shade,
                5,
              )
            : ''),
      )
      .join('') +
    (isOld ? line('M-12 12H12', '#8A5A3A', 7) : '') +
    line('M-4 30Q-16 66 6 70', shade, 8) +
    line(
      `M${-40 - 16 * smile} ${118 - 12 * smile}Q0 ${118 + 34 * smile} ${40 + 16 * smile} ${118 - 12 * smile}`,
      '#A84A48',
      10,
    )
  );
}

/** First what is in their hands, then what it does to their face. */
function photograph(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Moves the camera from the picture up to the face. Until 0.28 there is time to look at the
  // photograph.
  const up = done(t, 0.28, 0.62);
  // Begins at 0.56, just before the camera arrives at 0.62, so the change in the face is caught
  // while it happens.
  const smile = done(t, 0.56, 0.86);
  // Has to agree with how the face is drawn: a man gets no bun and another hairline. "His" is
  // enough, so "his wife's photo" shows a man.
  const isMan = /\b(?:man|he|his|grandf\w+|widower)\b/.test(told);
  // One tone for the jumper and the sleeves, so that the hands in front belong to the body behind.
  const wool = isMan ? '#5A7A6A' : '#9A7AB8';
  // Wider than isOldIn: a lady is taken to be old here, though not for the hands in the other
  // scenes.
  const old = isOldIn(told) || /\b(?:lady|widow\w*)\b/.test(told);
  // Each row mixes a number with strings, so its values are typed as either, hence the many calls
  // to Number and String. The sign of x also picks the clothes. Shoulders reach 74 to each side of
  // 66, that is to 140, and stay inside the print, which ends at 166.
  const picture =
    rect(-190, -150, 380, 330, '#FBF4E0', 6) +
    rect(-166, -126, 332, 240, '#B89A78') +
    [
      [-66, '#4A3228', '#F0D8B8'],
      [66, '#8A5A34', '#E8C8A4'],
    ]
      .map(
        ([x, hair, skin]) =>
          fill(
            `M${Number(x) - 74} 114Q${Number(x) - 70} 16 ${x} 14Q${Number(x) + 70} 16 ${Number(x) + 74} 114Z`,
            Number(x) < 0 ? '#5A4A52' : '#F0E4D4',
          ) +
          disc(Number(x), -34, 46, String(skin), 52) +
          fill(
            `M${Number(x) - 50} -34Q${Number(x) - 48} -96 ${x} -96Q${Number(x) + 48} -96 ${Number(x) + 50} -34Q${Number(x) + 20} -66 ${Number(x) - 50} -34Z`,
            String(hair),
          ) +
          line(`M${Number(x) - 16} -12Q${x} 4 ${Number(x) + 16} -12`, '#7A3A34', 5) +
          disc(Number(x) - 17, -34, 5, '#3A2A2A') +
          disc(Number(x) + 17, -34, 5, '#3A2A2A'),
      )
      .join('');
  // Face and photograph are both in the scene the whole time, 630 apart, and it is the camera that
  // chooses between them. The hands come after the picture so that they hold its edges from the
  // front.
  const scene =
    sky(['#7A5648', '#966E54', '#6E4A3A'], -450, 600) +
    rect(330, -520, 330, 470, '#F8E0B0', 10) +
    line('M330 -520H660V-50H330ZM495 -520V-50M330 -290H660', '#5A3A2E', 17) +
    shine(470, -290, 760, '#FFE8B0', 0.55) +
    times(5, i =>
      rect(-740 + i * 54, -330, 46, 190 - (i % 2) * 24, ['#A84A3E', '#3E6A6A', '#C8964A', '#5A4A7A'][i % 4]!, 4),
    ) +
    rect(-790, -140, 360, 22, '#4A2E24') +
    place(face(smile, { isOld: old, isMan }), { y: -40 + 6 * smile, turn: 3 - 5 * smile }) +
    fill('M-330 1400Q-350 260 -110 190H110Q350 260 330 1400Z', wool) +
    fill('M-60 190L0 420L60 190Z', '#F4ECE0') +
    line('M-60 194L0 430L60 194M0 430V1400', '#00000033', 9) +
    place(picture, { y: 590 + 4 * sway(time, 1), turn: -3 }) +
    [-1, 1]
      .map(side =>
        place(palm(old ? '#EBC3A2' : '#E8B48E', wool, old), {
          x: side * 226,
          y: 680,
          turn: side * -24,
          flip: side > 0,
        }),
      )
      .join('');
  // The view goes from 580 up to 60 and widens from 1.15 to 1.02 on the same number, so a close
  // look at the picture opens into a portrait.
  return seen(scene, mix(1.15, 1.02, up), 0, mix(580, 60, up)) + edges(0.55);
}

/** Its lid is so far up, and somebody small turns round and round; it is 560 wide, and stands on 0. */
export function melodybox(time: number, open: number, turns = 8) {
  // Only its absolute value is used, so she narrows once for each of the turns. With 8 of them the
  // narrowest moment comes first at time 1/16. A whole number makes the last frame match the
  // first.
  const spin = Math.cos(time * Math.PI * turns);
  // Turning is imitated by squeezing her sideways between 1 and 0.25; she never gets thinner, or
  // she would vanish for a moment. The transform is written by hand because it scales x alone.
  const dancer = `<g transform="scale(${(0.25 + 0.75 * Math.abs(spin)).toFixed(3)} 1)">${
    line('M0 0V-80', '#E8C0A8', 11) +
    fill('M-74 -62Q0 -112 74 -62Q40 -36 0 -40Q-40 -36 -74 -62Z', '#F8D8E4') +
    fill('M-20 -78H20L14 -140H-14Z', '#E890B0') +
    line('M-12 -134Q-60 -190 -8 -226M12 -134Q60 -190 8 -226', '#E8C0A8', 9) +
    disc(0, -166, 22, '#F0D0B8') +
    disc(0, -180, 22, '#5A3226', 14) +
    disc(0, -200, 11, '#5A3226')
  }</g>`;
  // The raised lid is stretched upwards by open: at 0.5 its 270 become 135. Below 0.04 it is left
  // out, and the shut lid is shown in its place; above that the shut one is transparent, so the
  // two never overlap. The dancer waits until 0.2 and grows with the lid, which keeps her from
  // sticking out of a box that is hardly open. She is drawn before the front, which hides her
  // feet.
  return (
    (open > 0.04
      ? `<g transform="translate(0 -170) scale(1 ${open.toFixed(3)})">${fill('M-262 0L-240 -270H240L262 0Z', '#7A3A34') + fill('M-222 -16L-204 -246H204L222 -16Z', '#C8D8E8') + fill('M-150 -16L-60 -246H10L-80 -16Z', '#FFFFFF', { opacity: 0.4 })}</g>`
      : '') +
    fill('M-262 -170H262L236 -130H-236Z', '#F0D0D8') +
    (open > 0.2 ? place(dancer, { y: -148, scale: open * 1.15 }) : '') +
    fill('M-280 -150H280L262 0H-262Z', '#9A4A3E') +
    rect(-280, -150, 560, 22, '#D8A85A', 6) +
    rect(-262, -22, 524, 22, '#D8A85A', 6) +
    times(5, i => place(disc(0, 0, 16, '#E8C078') + disc(0, 0, 7, '#9A4A3E'), { x: -180 + i * 90, y: -76 })) +
    place(line('M0 0H46V-44', '#D8A85A', 12) + disc(46, -50, 13, '#F0D090'), { x: 272, y: -70, turn: 0 }) +
    (open < 0.5
      ? fill(`M-288 ${-150 - 40 * open}H288L276 ${-190 - 90 * open}H-276Z`, '#7A3A34', {
          opacity: open > 0.04 ? 0 : 1,
        })
      : '')
  );
}

/** What it plays can be seen. */
export const melody = (time: number, open: number) =>
  times(9, i => {
    // Nine notes, evenly spread over one climb, and two climbs in a film. At time 1 each is back
    // where it began.
    const part = (time * 2 + i / 9) % 1;
    const tone = ['#FFD88A', '#FF9AB8', '#9AD8FF'][i % 3]!;
    // The sine shrinks a note to almost nothing at both ends of its climb, so the leap from -450
    // back to -110 isn't seen. The same product contains open, so a shut box gives only specks.
    // The small amount added keeps the scale above 0.
    return place(disc(0, 0, 17, tone, 13) + line('M15 -4V-66Q40 -58 38 -36', tone, 8), {
      x: (i - 4) * 60 + 60 * Math.sin(part * 5 + i),
      y: -110 - 340 * part,
      scale: (0.5 + 0.6 * part) * Math.sin(part * Math.PI) * open + 0.001,
    });
  });

/** Its lid goes up, somebody small turns round and round, and what it plays can be seen. */
function musicbox(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // In a loop the lid is up from the start, since a lid that opens would have to shut again at the
  // seam.
  const open = stage.isLoop ? 1 : done(t, 0.08, 0.34);
  // "Opens" calls for hands even if no person is named, because somebody has to lift the lid.
  // Otherwise the box plays alone.
  const hands = /\b(?:he|she|man|woman|girl|boy|lady|hands?|grandm\w+|grandf\w+|opens)\b/.test(told);
  // The notes are drawn after the box and so float in front of the lid. Light and hands both
  // follow open: the glow grows as the hands draw back and down, which leaves the view of the
  // dancer free.
  const scene =
    sky(['#2A1A34', '#4A2A44', '#6A3A48']) +
    shine(0, -150, 760, '#FFC88A', 0.3 + 0.35 * open) +
    rect(-1300, 250, 2600, 1100, '#5A3426') +
    rect(-1300, 250, 2600, 13, '#7E4E36') +
    disc(0, 330, 430, '#000000', 40, { opacity: 0.4 }) +
    place(melodybox(time, open), { y: 330, scale: 1.1 }) +
    melody(time, open) +
    (hands
      ? [-1, 1]
          .map(side =>
            place(palm(SKINS[0], sleeveIn(told), isOldIn(told)), {
              x: side * mix(330, 420, open),
              y: mix(300, 360, open),
              turn: side * -14,
              flip: side > 0,
              scale: 0.86,
            }),
          )
          .join('')
      : '');
  return seen(scene, stage.isLoop ? 1 : mix(0.95, 1.16, time), 0, mix(20, 0, time)) + edges(0.62);
}

/**
 * The front of a cardboard box, which the seat scene uses with its own darker flank and lighter
 * top unless metal is told.
 */
const CARGO = '#B4854E';

/** The colour in which something glows that is on a seat. */
export const glowOf = (told: string) =>
  /\bblue\b/.test(told)
    ? '#5AC0FF'
    : /\bgreen\b/.test(told)
      ? '#7AFF9A'
      : /\bred\b/.test(told)
        ? '#FF6A5A'
        : /\bpurple\b/.test(told)
          ? '#B07AFF'
          : '#FFD070';

/** A bench and a rear window, with the lights of a city that go by. */
export function backseat(time: number) {
  const lights = times(16, i => {
    // Sixteen lights at steps of 173 fill exactly 2768, so the row has no gap where it wraps, and
    // one film carries it round once. For i = 8 at time 0.5 the sum is 2768, which wraps to 0 and
    // gives x = -1384. If the number of lights or their spacing changes, the width has to change
    // with it.
    const x = ((i * 173 + time * 2768) % 2768) - 1384;
    return disc(
      x,
      -290 + ((i * 67) % 150),
      22 + (i % 3) * 12,
      ['#FFB45A', '#FF6A7A', '#7AD0FF', '#FFE09A'][i % 4]!,
      undefined,
      { opacity: 0.65 },
    );
  });
  // The houses cover 1300 in a film and the lights 2768, so the houses look further away. The car
  // body is a full sheet with the window's outline in the same path; the even-odd rule leaves that
  // outline open. Both outlines run the same way round, so without the rule the window would be
  // filled in. The seats are drawn after it because they stand in front of the glass.
  return (
    rect(-1300, -1300, 2600, 2600, '#0E1230') +
    times(11, i => rect(((i * 260 + time * 1300) % 2860) - 1430, -420 + ((i * 53) % 120), 190, 500, '#1A2048')) +
    lights +
    // The body of the car around its rear window.
    fill('M-1300 -1300H1300V1300H-1300ZM-560 -370Q0 -420 560 -370L640 -130Q0 -170 -640 -130Z', '#1C1A2A', {
      fillRule: 'evenodd',
    }) +
    line('M-560 -370Q0 -420 560 -370L640 -130Q0 -170 -640 -130Z', '#2E2C40', 15) +
    fill('M-760 -60Q0 -130 760 -60L820 480H-820Z', '#4A2E34') +
    [-430, 0, 430]
      .map(
        x =>
          rect(x - 190, -140, 380, 330, '#5E3A40', 50) +
          times(3, i => line(`M${x - 100 + i * 100} -110V160`, '#4A2C32', 7)),
      )
      .join('') +
    [-430, 430].map(x => rect(x - 90, -214, 180, 100, '#5E3A40', 40)).join('') +
    fill('M-860 190Q0 130 860 190V700H-860Z', '#6A444A') +
    fill('M-860 190Q0 130 860 190V222Q0 162 -860 222Z', '#7E545A')
  );
}

/** Seen from the front seats: belts, a bench, and the lights of a city that go by. */
function seat(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Without the word the box stays shut for the whole film; with it the lid waits until the
  // middle.
  const opens = /\bopens?\b|\bopening\b/.test(told) ? done(t, 0.5, 0.72) : 0;
  const glow = glowOf(told);
  // A lid that doesn't close, and what is below it wakes.
  const grows = /\bbrighter\b|\bgap\b|\bcrack\b/.test(told) ? 0.06 + 0.94 * done(t, 0.1, 0.95) : 0;
  // Three tones for front, side and lid, with the side the darkest, so a flat drawing looks like a
  // solid box.
  const [front, flank, top] = /\b(?:metal|steel|iron)\b/.test(told)
    ? ['#7A8698', '#566072', '#9AA6B8']
    : [CARGO, '#8E6436', '#C89A60'];
  // The slow beat is scaled by the gap, if there is one: the factor goes from 0.36 at the start to
  // 1.3 at the end. An open lid adds up to 0.4 on top. With no gap, sway at 0 and the lid fully
  // open it is 0.6 + 0.4 = 1.
  const pulse = (0.6 + 0.25 * sway(time, 3)) * (grows > 0 ? 0.3 + grows : 1) + 0.4 * opens;
  // Four lamps go by in a film. The value runs from -450 to 450, and the stripe is drawn only
  // between -150 and 150, so it crosses the box for a third of the time. At time 0.125 it is at 0,
  // in the middle.
  const passes = ((time * 4) % 1) * 900 - 450;
  // Grows from a quarter to full strength by 0.4, then drops to 0.4 of that once the lid is open,
  // as if what shook it had got out.
  const shaking = (0.25 + 0.75 * done(t, 0.1, 0.4)) * (1 - 0.6 * opens);
  // The three shakes have different rates, 31, 23 and 19, so the rattle doesn't look like one
  // regular swing. The absolute value lets the box only hop up from the seat, never sink into it.
  // At opens = 0.05 the closed lid gives way to two flaps, and the glowing gap goes with it,
  // because it belongs to the closed lid. The belts are last, being nearest to us.
  const scene =
    backseat(time) +
    shine(0, 130, 560, glow, pulse) +
    place(
      disc(0, 118, 230, '#000000', 24, { opacity: 0.45 }) +
        (opens > 0 ? fill('M-150 -130L-420 -900H420L150 -130Z', glow, { opacity: 0.5 * opens }) : '') +
        rect(-180, -110, 360, 230, front, 6) +
        rect(110, -110, 70, 230, flank, 6) +
        (opens < 0.05
          ? fill('M-180 -110H180L150 -160H-150Z', top) +
            (grows > 0
              ? rect(-178, -116, 356, mix(5, 20, grows), glow, 3) +
                rect(-170, -112, 340, mix(2, 9, grows), '#FFFFFF', 2) +
                fill('M-178 -110H178L420 300H-420Z', glow, { opacity: 0.3 * grows }) +
                // A street lamp goes over it, and the next.
                (Math.abs(passes) < 150 ? rect(passes - 34, -108, 68, 226, '#FFE0A0', 0, { opacity: 0.4 }) : '')
              : line('M0 -158V-60', glow, 11))
          : [-1, 1]
              .map(side =>
                fill(
                  `M${side * 180} -110L${side * mix(0, 330, opens)} ${mix(-112, -190, opens)}L${side * mix(10, 300, opens)} ${mix(-150, -220, opens)}L${side * 150} -150Z`,
                  top,
                ),
              )
              .join('') + disc(0, -124, 160, '#FFFFFF', 24, { opacity: opens })) +
        line('M-180 -20H110', glow, 5, { opacity: pulse }) +
        rect(-130, 30, 110, 50, '#F0E4C8', 3) +
        line('M-116 46H-40M-116 62H-60', '#6A5A4A', 5),
      {
        x: 7 * shaking * sway(time, 31),
        y: 110 - 5 * Math.abs(sway(time, 23)) * shaking,
        turn: 2.6 * shaking * sway(time, 19),
      },
    ) +
    line('M-620 -60Q-420 120 -330 330M620 -60Q420 120 330 330', '#22202E', 26);
  // A loop uses 0 in place of time, which holds the camera at its starting point.
  return seen(scene, mix(1, 1.28, stage.isLoop ? 0 : time), 0, mix(0, 50, stage.isLoop ? 0 : time)) + edges(0.62);
}

/** Shirts and sheets above an evening town: the wind is all that happens. */
function washing(time: number, stage: Stage) {
  const cloth = (i: number) => {
    // How far the middle of the cloth is blown aside. The index shifts the phase, so the gust
    // passes along the line instead of moving all pieces at once.
    const a = 17 * sway(time, 2, i * 0.17);
    // The hem swings wider than the middle, 26 against 17, and 0.12 apart in phase. That makes the
    // cloth ripple; with equal values it would tilt like a board.
    const b = 26 * sway(time, 2, i * 0.17 + 0.12);
    const tone = ['#F4F0E4', '#E8705A', '#5AA0B0', '#F0C060', '#F4F0E4', '#8A6AA8'][i % 6]!;
    // Width and height of a sheet, a shirt and a towel-sized piece in turn. The assertion is
    // needed because the lists would otherwise be typed as arrays of any length.
    const [w, h] = [
      [150, 230],
      [116, 170],
      [96, 190],
    ][i % 3]! as [number, number];
    // A remainder of 1 gives a shirt, so pieces 1 and 4 of the seven on the line have sleeves. The
    // upper edge contains neither of the two swings and so stays on the line; sleeves take 0.4 of
    // the smaller one.
    const shape =
      i % 3 === 1
        ? `M-60 0H60L${108 + a * 0.4} 56L${80 + a * 0.4} 84L${52 + a * 0.4} 58Q${60 + a} 120 ${54 + b} ${h}Q0 ${h + 14} ${-54 + b} ${h}Q${-56 + a} 120 ${-52 + a * 0.4} 58L${-80 + a * 0.4} 84L${-108 + a * 0.4} 56Z`
        : `M${-w / 2} 0H${w / 2}Q${w / 2 + a} ${h * 0.5} ${w / 2 + b} ${h}Q${b} ${h + 16} ${-w / 2 + b} ${h}Q${-w / 2 + a} ${h * 0.5} ${-w / 2} 0Z`;
    // The fold is a faint dark band that bends with the same two swings as the cloth, so it stays
    // within it. Pegs don't move, and for a shirt they sit closer, at 46, to catch its shoulders.
    return (
      fill(shape, tone) +
      fill(`M${-8} 0Q${a * 0.6} ${h * 0.5} ${b} ${h}H${b + 20}Q${a * 0.7 + 24} ${h * 0.5} 14 0Z`, '#000000', {
        opacity: 0.08,
      }) +
      [-1, 1].map(side => rect(side * (i % 3 === 1 ? 46 : w / 2 - 10) - 5, -14, 10, 30, '#C8965A', 3)).join('')
    );
  };
  // Cloths hang along a shallow curve: number 3 is lowest at -174, the first and the last are at
  // about -206. The town is drawn before them and the railing after, so the washing is between the
  // houses and us.
  const scene =
    sky(['#5A5A9A', '#E88A7A', '#FBD08A'], -450, 160) +
    disc(330, 30, 92, '#FFF0C0') +
    shine(330, 30, 560, '#FFE0A0', 0.6) +
    times(15, i => {
      // Roof heights look random but are fixed by the index: i = 1 gives 120 + 71 = 191, i = 2
      // gives 120 + 142 = 262. The walls are 141 wide at steps of 140, and that one unit of
      // overlap keeps light from showing in the joints.
      const [x, h] = [-1000 + i * 140, 120 + ((i * 71) % 170)];
      return (
        rect(x, 190 - h, 141, 900, i % 2 ? '#6A4A72' : '#7A5278') +
        fill(`M${x - 8} ${190 - h}L${x + 66} ${150 - h}L${x + 140} ${190 - h}Z`, '#A8544E') +
        times(4, j =>
          (i + j * 3) % 3 ? '' : rect(x + 24 + (j % 2) * 50, 214 - h + Math.floor(j / 2) * 56, 24, 32, '#FFD88A', 2),
        )
      );
    }) +
    line('M-900 -236Q0 -170 900 -236', '#4A3A4A', 6) +
    times(7, i => place(cloth(i), { x: -660 + i * 216, y: -236 + 62 * (1 - ((i - 3) / 4.2) ** 2) })) +
    // The railing, with whatever grows there.
    rect(-1300, 250, 2600, 20, '#3A2A44') +
    times(34, i => rect(-1000 + i * 60, 262, 10, 400, '#3A2A44')) +
    times(4, i =>
      place(
        times(6, j => disc(-66 + j * 26, -66 - (j % 2) * 22, 17, j % 3 ? '#E8506A' : '#FFB0B8')) +
          times(7, j => disc(-72 + j * 24, -44, 21, '#3E7A54')) +
          fill('M-86 -34H86L70 30H-70Z', '#B8603E'),
        { x: -630 + i * 420, y: 256, turn: 0.8 * sway(time, 2, i / 4) },
      ),
    ) +
    many(5, 3, ({ between }, i) => {
      // Each bird starts at its own point and crosses the full 1900 once in a film, from -950 to
      // 950, so at time 1 it is back at its start.
      const x = ((between(0, 1) + time + i * 0.2) % 1) * 1900 - 950;
      // The wings are two small arcs whose height changes with the sway, nine beats to a film. The
      // index shifts the beat so the birds don't flap in step.
      return line(
        `M${x - 17} ${-330 + i * 24}q9 ${-10 + 6 * sway(time, 9, i / 5)} 17 2q9 ${-12 + 6 * sway(time, 9, i / 5)} 17 -2`,
        '#3A2A44',
        5,
      );
    });
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.12, time), 0, 10) + edges(0.45);
}

/**
 * The exclusions keep apart things that share a word. "Box" rules out the letters, since it
 * belongs to the music box and the back seat, and "machine" rules out washing indoors. Only the
 * plural "letters" counts. The seat and the washing show nobody, so people are excluded there,
 * while the photograph asks for a person. Keep these lists in step with what each scene can draw.
 */
export const keepsakes = {
  letters: {
    tells: [/\bletters\b/, /\b(?:bundle|unt(?:ie|y)\w*|ribbon|stack|pile|old|reads?|hands?)\b/],
    unless:
      /\b(?:burn\w*|fire|tears?|mailbox|locker|postman|window|writes?|typewriter|suitcase|box|drops?|puddle|throws?|neon|sign)\b/,
    shows:
      'letter bundle hand untie untying ribbon string bow stack pile old love table press flower rose petal photo photograph fall drop out woman man girl lady grandmother grandfather open slide candle loosen pull desk',
    draw: letters,
  },
  photograph: {
    tells: [
      /\b(?:photo|photograph|picture)\b/,
      /\b(?:look\w*|hold\w*|smil\w*|gaz\w*)\b/,
      /\b(?:lady|woman|man|grandm\w+|grandf\w+|widow\w*|girl|she|he)\b/,
    ],
    unless:
      /\b(?:board|wall|dead|detective|tears?|burn\w*|takes? a|camera|cr(?:y|ies|ying)|police|army|moves|alive|mirror|shocked|scream\w*)\b/,
    shows:
      'photo photograph picture look hold smile gaze lady woman man grandmother grandfather widow widower girl old hand window see think remember chair slow young family husband wife',
    draw: photograph,
  },
  musicbox: {
    tells: [/\bmusic(?:al)? box\b/],
    unless: /\b(?:mends?|repairs?|fix\w*|breaks?|ghost|doll|shop)\b/,
    shows:
      'music musical box open play turn dancer ballerina spin melody song tune old man woman girl lady grandfather grandmother hand lid again year well bit wind crank table night loop dance small',
    draw: musicbox,
  },
  seat: {
    tells: [/\bbox\b/, /\b(?:back ?seat|seat of (?:a|the|his|her) (?:car|taxi|truck)|inside (?:of )?(?:the|a) car)\b/],
    unless: /\b(?:he|she|man|woman|driver|girl|boy|dog|gift)\b/,
    shows:
      'metal steel iron gap crack lid get bright street lamp out over under box cardboard back seat backseat car taxi inside glow shake tremble rattle open light city pass outside night blue green red drive camera window jump',
    draw: seat,
  },
  washing: {
    tells: [
      /\b(?:clothes|laundry|washing|shirts|sheets|linen)\b/,
      /\b(?:dry\w*|line|balcony|wind|breeze|hang\w*|flutter\w*)\b/,
    ],
    unless: /\b(?:he|she|man|woman|girl|boy|grandm\w+|mother|cat|machine|steals?|ghost)\b/,
    shows:
      'clothes laundry washing shirt sheet linen dry line balcony wind breeze hang flutter move evening sunset town city roof rooftop flower pot small loop end without bird italian naples old street',
    draw: washing,
  },
} satisfies Record<string, Tableau>;
