/*
 * Draws five uneasy scenes as SVG strings: something pushed under a door, an eye at a keyhole, a
 * knocking fist, a shadow with a knife, and a torch moving through a dark room. Each function gets
 * its story clock t from turned and reads the told text to choose props and whether an optional
 * ending happens. Shapes are joined from back to front, so the order of the pieces decides what
 * hides what; seen then frames them and edges goes on top. The table at the end links each
 * function to its word patterns, and all five entries share the same two word lists.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sway, times, turned } from './kit';
import { pinch } from './lostfound';
import { facing, oneIn } from './pair';
import { ANYBODY, WORN } from './words';

/** Doors, from near: a letter that comes in below one, an eye in its keyhole, a fist, and a torch in what is behind. */

const SLEEVES: readonly (readonly [RegExp, string])[] = [
  [/\b(?:detective|inspector)\b/, '#7A6248'],
  [/\b(?:woman|girl|she|her|lady)\b/, '#8A3A52'],
  [/./, '#3A4258'],
];
/**
 * The first match wins, so a woman who is a detective gets the detective's brown. The last pattern
 * takes whatever text is left and must stay at the end; the ! relies on it, and therefore on the
 * text not being empty.
 */
const sleeveOf = (told: string) => SLEEVES.find(([word]) => word.test(told))![1];

/** Whoever brought it doesn't stay. */
function underdoor(time: number, stage: Stage) {
  const { told } = stage;
  // Every step below is timed on t rather than on the raw time, so the steps keep their order
  // among themselves.
  const t = turned(time, stage);
  const isPhoto = /\bphoto\w*|\bpicture/.test(told);
  const isKey = /\bkey\b/.test(told);
  const slide = done(t, 0.16, 0.46);
  const away = done(t, 0.5, 0.72);
  // The hand comes only if the text has somebody find, pick, take, read or open; otherwise picks
  // stays 0 and the thing is left lying on the floor.
  const picks = /\b(?:finds?|picks?|takes?|reads?|opens?)\b/.test(told) ? done(t, 0.7, 0.86) : 0;
  // A key wins over a photo, and a letter is the default. Each is drawn around its own middle, so
  // that sheet can turn and scale it in place. A letter gets a heart if the text has "red" or
  // "love", and a wax seal if not.
  const thing = isKey
    ? disc(-60, 0, 36, 'none', 36, { stroke: '#E0B04A', strokeWidth: 17 }) +
      line('M-24 0H90M60 0V36M86 0V40', '#E0B04A', 17)
    : isPhoto
      ? rect(-120, -90, 240, 180, '#F4EEE0', 4) +
        rect(-104, -74, 208, 134, '#8AA0A8') +
        disc(0, -20, 30, '#D8A888', 35) +
        fill('M-54 60Q-50 16 0 14Q50 16 54 60Z', '#3A4A6E')
      : rect(-150, -96, 300, 192, '#F8F0DC', 4) +
        line('M-150 -96L0 16L150 -96', '#C8B48A', 8) +
        (/\bred\b|\blove/.test(told)
          ? fill('M0 46C-44 12 -34 -22 -10 -16Q-4 -14 0 -4Q4 -14 10 -16C34 -22 44 12 0 46Z', '#D8304A')
          : disc(0, 10, 24, '#8E1A2A') + disc(0, 10, 13, '#B8283A'));
  // Centred on x, as 46 is half its width. The patches on the floor use the same 700 × away at
  // their upper edge, so both parts of a foot's shadow leave together.
  const shadow = (x: number) => rect(x - 46 - 700 * away, 96, 92, 26, '#2A1810', 8);
  // On the floor the thing is squeezed to half its height, to look as if it lay flat; picks brings
  // it back to full height, straightens it and fades the shadow below. An envelope 192 high is
  // thus about 115 on the floor (192 × 1.2 × 0.5) and 288 in the hand (192 × 1.5). Before slide
  // begins there is nothing to draw.
  const sheet =
    slide > 0
      ? `<g transform="translate(${mix(0, 20, slide)} ${mix(mix(70, 290, slide), 120, picks)}) scale(1 ${mix(0.5, 1, picks)})">${disc(0, 20, 190 * (1 - picks), '#000000', 60 * (1 - picks), { opacity: 0.3 })}${place(thing, { turn: mix(-4, 6, slide) * (1 - picks), scale: mix(0.62, 1.2, slide) + 0.3 * picks })}</g>`
      : '';
  // The sheet has two places in the order. While it slides, it comes before the strip of door at y
  // 40 to 98, which covers it, so it seems to come out from below. Once it is picked up, it comes
  // after that strip and can rise in front of the door. The change doesn't show, because by then
  // the sheet lies around y 290, well clear of the strip.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A3A44') +
    rect(-620, -1300, 1240, 1410, '#6E4230') +
    [-560, 40]
      .map(
        x =>
          rect(x, -900, 520, 560, '#5A3426', 10) +
          rect(x, -270, 520, 320, '#5A3426', 10) +
          line(`M${x + 14} 30V-256H${x + 506}`, '#8E5A40', 8),
      )
      .join('') +
    rect(-690, -1300, 70, 1420, '#8A6A54') +
    rect(620, -1300, 70, 1420, '#8A6A54') +
    // The light of the landing, and two feet in it.
    rect(-620, 96, 1240, 26, '#FFE0A0') +
    shadow(-90) +
    shadow(90) +
    rect(-1300, 120, 2600, 1100, '#3E2A24') +
    times(15, i => line(`M${-700 + i * 100} 120L${-2100 + i * 300} 900`, '#2A1A18', 6)) +
    fill('M-620 122H620L980 700H-980Z', '#FFD890', { opacity: 0.2 }) +
    [-90, 90]
      .map(x =>
        fill(
          `M${x - 46 - 700 * away} 122H${x + 46 - 700 * away}L${x * 1.5 + 90 - 900 * away} 460H${x * 1.5 - 90 - 900 * away}Z`,
          '#1A0E0C',
          { opacity: 0.34 },
        ),
      )
      .join('') +
    (picks > 0 ? '' : sheet) +
    rect(-620, 40, 1240, 58, '#6E4230') +
    rect(-620, 90, 1240, 8, '#3E2218') +
    (picks > 0 ? sheet : '') +
    (t > 0.6 && picks > 0
      ? place(pinch('#DCA888', sleeveOf(told)), { x: mix(700, 190, picks), y: mix(420, 150, picks), turn: 12 })
      : '');
  // The 60 taken off by picks moves the view up along with the thing, which rises from y 290 to
  // 120.
  return seen(scene, mix(1, 1.14, done(t, 0.2, 1)), 0, mix(30, 60, done(t, 0.2, 1)) - 60 * picks) + edges(0.7);
}

/** It is as wide as a fingertip, and somebody is in it. */
function keyhole(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const comes = done(t, 0.16, 0.34);
  // The lid has no halfway stage: it is shut within 0.024 of either moment and open otherwise.
  const blink = [0.5, 0.78].some(one => Math.abs(t - one) < 0.024) ? 1 : 0;
  // The gaze holds still until 0.4 and then wanders up to 40 to each side. It runs on the raw
  // time.
  const look = 40 * Math.sin(time * 9) * done(t, 0.4, 0.5);
  // Red is tried before green, and without either word the iris is blue.
  const iris = /\bred\b/.test(told) ? '#D8303A' : /\bgreen\b/.test(told) ? '#4AA86A' : '#6A9AC0';
  // The eye lies over the dark hole and fades in with comes, while the light from the other room
  // fades out by the same value. Its skin fills the lower slot too, and the rim of the hole is
  // traced once more at the end to cover the seam. For a blink, the lower edge of the lid swings
  // from a control point at y -80 down to 90, across the whole white.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4E2E22') +
    times(9, i => line(`M${-900 + i * 220} -500Q${-860 + i * 220} 0 ${-900 + i * 220} 500`, '#3A2018', 10)) +
    rect(-1300, -1300, 820, 2600, '#5E3A2A') +
    rect(-500, -1300, 24, 2600, '#2A1610') +
    fill('M-250 -420Q0 -480 250 -420L230 420Q0 480 -230 420Z', '#8A6428') +
    fill('M-230 -404Q0 -460 230 -404L212 404Q0 460 -212 404Z', '#C89A48') +
    fill('M-230 -404Q-120 -440 -60 -444L-110 440Q-170 430 -212 404Z', '#F0D088', { opacity: 0.5 }) +
    [-370, 370].map(y => disc(0, y, 24, '#8A6428') + line(`M-14 ${y - 10}l28 20`, '#4A3210', 7)).join('') +
    disc(0, -250, 76, '#8A6428', 66) +
    disc(-10, -262, 66, '#E8C070', 56) +
    // The hole: round above, wider below; light from the other room.
    fill('M-120 20A120 120 0 1 1 120 20Q110 80 70 110L130 330H-130L-70 110Q-110 80 -120 20Z', '#140A08') +
    shine(0, 40, 190, '#FFD890', 0.5 * (1 - comes)) +
    (comes > 0
      ? `<g opacity="${comes.toFixed(2)}">${disc(0, 20, 112, '#C89A84', 112)}${fill('M-108 24Q0 -74 108 24Q0 104 -108 24Z', '#FFFFFF')}${disc(look, 20, 46, iris)}${disc(look, 20, 24, '#0A0608')}${disc(look - 14, 4, 11, '#FFFFFF')}${fill(`M-112 24Q0 ${mix(-80, 90, blink)} 112 24Q100 -90 0 -92Q-100 -90 -112 24Z`, '#B88670')}${line(`M-108 24Q0 ${mix(-76, 90, blink)} 108 24`, '#2A1210', 9)}${line('M-60 60Q-40 72 -20 76M30 76Q50 70 66 58', '#C8404A', 4, { opacity: 0.6 })}${fill('M-70 110L-130 330H130L70 110Q0 150 -70 110Z', '#A87660')}</g>`
      : '') +
    line('M-120 20A120 120 0 1 1 120 20Q110 80 70 110L130 330H-130L-70 110Q-110 80 -120 20Z', '#5A3E14', 13);
  return seen(scene, mix(0.8, 1.24, done(t, 0.1, 1)), 0, mix(40, 20, t)) + edges(0.75);
}

/** Three times, and a light goes on. */
function knocks(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const hits = [0.2, 0.32, 0.44];
  const near = Math.min(...hits.map(one => Math.abs(t - one)));
  // A triangular pulse: 1 at a knock, 0 from 0.05 away. At t 0.225 the nearest knock is 0.025 off,
  // so hit is 0.5. The knocks are 0.12 apart, more than two half-widths, so the hand draws back
  // fully between them.
  const hit = Math.max(0, 1 - near / 0.05);
  // The light comes on after the last knock at 0.44, and the door moves only later, from 0.72, if
  // the text has a word that starts with "open".
  const lit = done(t, 0.6, 0.64);
  const opens = /\bopen\w*/.test(told) ? done(t, 0.72, 0.94) : 0;
  // The hand has arrived before the first pulse starts at 0.15, and it leaves from 0.52, after the
  // last one ends at 0.49. Moving these times into the pulses would mix the strokes with the way
  // in or out.
  const come = done(t, 0, 0.12);
  const leaves = done(t, 0.52, 0.64);
  // Holds the colour word found right before "door", if it is one of these four.
  const green = /\b(red|blue|white|black) door/.exec(told)?.[1];
  // The first tone is for the door, the second for its panels. Any other door, a green one
  // included, finds no key and falls back to the green pair.
  const tone = {
    red: ['#9A2E34', '#7A2028'],
    blue: ['#2E5A8A', '#22466E'],
    white: ['#D8DCE0', '#B8BEC8'],
    black: ['#2A2C38', '#1C1E28'],
  }[green ?? ''] ?? ['#2E6A5A', '#225246'];
  const guest = { ...oneIn('a woman'), coat: '#5A4A6E' };
  // The door is drawn from its left edge at 0 and then moved to -310, so scaling its width turns
  // it on that side: fully open, 620 shrinks to about 174. The bright room and the woman come
  // before it, so it uncovers them. The fist meets the wood at 20, 0 when hit is 1 and waits at
  // 110, 70 between knocks. Its sleeve is chosen only from the words before "door", so in "a man
  // knocks on the door and a woman opens" she doesn't colour it.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A2E46') +
    times(11, j =>
      times(9, i =>
        rect(-1260 + i * 300 + (j % 2) * 150, -470 + j * 90, 290, 82, (i + j) % 3 ? '#333852' : '#2E334C', 5),
      ),
    ) +
    rect(-350, -900, 700, 1500, '#C8C0B0') +
    rect(-310, -860, 620, 1420, '#14101A') +
    (opens > 0
      ? rect(-310, -860, 620, 1420, '#F0C880') + place(facing(guest, { shut: 0 }), { x: 90, y: -60, scale: 1.02 })
      : '') +
    `<g transform="translate(-310 0) scale(${(1 - 0.72 * opens).toFixed(3)} 1)">${rect(0, -860, 620, 1420, tone[0]!)}${rect(60, -330, 220, 330, tone[1]!, 8)}${rect(340, -330, 220, 330, tone[1]!, 8)}${rect(60, 60, 220, 400, tone[1]!, 8)}${rect(340, 60, 220, 400, tone[1]!, 8)}${disc(310, -196, 17, lit > 0.5 ? '#FFF0B8' : '#E0B860')}${disc(560, 70, 30, '#E0B860')}${disc(552, 62, 12, '#FFF0C0')}${rect(250, 4, 120, 34, '#E0B860', 6)}</g>` +
    (lit > 0
      ? shine(0, -196, 220, '#FFE6A0', 0.8 * lit) +
        rect(-310, 440, 620, 14, '#FFE0A0', 0, { opacity: lit }) +
        shine(0, 440, 460, '#FFD890', 0.5 * lit)
      : '') +
    shine(560, -400, 520, '#FFCF7A', 0.5) +
    rect(520, -420, 80, 130, '#1A1420', 10) +
    rect(534, -404, 52, 96, '#FFE9A8', 6) +
    (hit > 0.05
      ? times(7, i =>
          place(line('M0 -120V-170', '#FFF4D0', 12, { opacity: hit }), { x: -20, y: -60, turn: -90 + i * 30 }),
        )
      : '') +
    // A fist, with its knuckles towards the wood.
    place(
      line('M140 520L60 130', sleeveOf(told.replace(/\bdoor\b.*/, '')), 170) +
        line('M84 210L66 120', '#E8E4DC', 116) +
        fill('M-76 -40Q-80 -100 -20 -104H80Q130 -96 128 -20Q124 90 70 130H-10Q-66 90 -76 -40Z', '#DCA888') +
        times(
          4,
          i =>
            rect(-78 + i * 50, -116, 46, 96, i % 2 ? '#D29C7C' : '#DCA888', 21) +
            line(`M${-70 + i * 50} -56h30`, '#A8705A', 5),
        ) +
        line('M-70 0Q0 30 60 4', '#CC9676', 42),
      {
        x: mix(500, 20, come) + 90 * (1 - hit) * (1 - leaves) + 700 * leaves,
        y: mix(400, 0, come) + 70 * (1 - hit),
        turn: -12 * (1 - hit) - 14,
        scale: 1.05,
      },
    );
  // Each knock jolts the picture by 4 sideways; edges is outside, so the border stays still.
  return place(seen(scene, mix(1, 1.1, t), 0, 0), { x: 4 * hit }) + edges(0.7);
}

/** Nobody has heard him; we have. */
function knifeShadow(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // These words put a woman in an armchair on the left. Without them the room is empty and only
  // the shadow is shown.
  const hasVictim = /\b(?:behind|sleep\w*|woman|girl|she|her|victim|reads?|shower)\b/.test(told);
  // The shadow comes first and the arm follows: lift starts at 0.44, while the figure is still
  // growing, and ends at 0.82.
  const up = done(t, 0.1, 0.62);
  const lift = done(t, 0.44, 0.82);
  const one = { ...oneIn(hasVictim ? 'a woman' : told), crown: false };
  // Three dips of the lamp. One value halves the glow on the wall and adds a darkness of 0.15 over
  // the whole picture, so both happen together.
  const flick = [0.3, 0.36, 0.7].some(at => Math.abs(time - at) < 0.015) ? 0.5 : 1;
  const shade = {};
  // The figure is painted in a single colour, so its overlapping parts read as one shadow. It
  // grows from 0.7 to 1.1 as it moves in from the right. The arm is drawn pointing up and turned
  // at the shoulder: at -150 it hangs down, at -60 it is raised to the left, towards the chair.
  // The floor is painted later and cuts the shadow off at y 310, so it stays on the wall. A
  // sleeper has closed eyes and no book.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#B89A6A') +
    times(15, i => rect(-1290 + i * 180, -1300, 74, 2600, '#A88A5C')) +
    times(15, i => times(7, j => fill(`M${-1160 + i * 180} ${-460 + j * 150}l17 26l-17 26l-17 -26Z`, '#8E7048'))) +
    shine(-330, 330, 1000, '#FFE6B0', 0.6 * flick) +
    rect(-660, -300, 200, 250, '#6A4A2A', 6) +
    rect(-636, -276, 152, 202, '#7A8A84') +
    disc(-560, -190, 34, '#C8A488', 40) +
    // He is still on the stairs; his shadow isn't.
    place(
      disc(0, -330, 92, '#1A1014', 108, shade) +
        fill('M-130 -350Q0 -420 130 -350Q90 -320 0 -334Q-90 -320 -130 -350Z', '#1A1014') +
        fill('M-210 700L-190 -120Q-180 -220 0 -232Q180 -220 190 -120L210 700Z', '#1A1014', shade) +
        place(
          line('M0 0L-30 -250', '#1A1014', 84, shade) +
            disc(-34, -270, 50, '#1A1014', undefined, shade) +
            fill('M-70 -290L-96 -560Q-40 -520 -20 -290Z', '#1A1014') +
            rect(-78, -310, 70, 26, '#1A1014'),
          { x: -170, y: -130, turn: mix(-150, -60, lift) },
        ),
      { x: mix(900, 260, up), y: mix(260, 90, up), scale: mix(0.7, 1.1, up) },
    ) +
    rect(-1300, 330, 2600, 1000, '#4A2E24') +
    rect(-1300, 310, 2600, 30, '#7A5238') +
    (hasVictim
      ? rect(-640, 60, 480, 700, '#7A3A44', 80) +
        rect(-610, 90, 420, 700, '#8E4A52', 70) +
        place(facing(one, { isGlad: true, shut: /\bsleep/.test(told) ? 1 : 0.7, nod: 8 + 2 * sway(time, 1) }), {
          x: -400,
          y: 60,
          scale: 0.98,
        }) +
        (/\bsleep/.test(told)
          ? ''
          : place(
              fill('M-130 -70L0 -40L130 -70V70L0 100L-130 70Z', '#3A5A8A') +
                fill('M-116 -60L0 -32L116 -60V56L0 84L-116 56Z', '#F8F0DC') +
                line('M0 -32V84', '#C8B89A', 6),
              { x: -400, y: 350 },
            ))
      : '');
  // The view drifts a little left if there is somebody in the chair, and right towards the shadow
  // if not.
  return seen(scene, mix(1, 1.14, t), mix(0, hasVictim ? -30 : 60, t), 0) + edges(0.75) + dark(0.3 * (1 - flick));
}

/** A circle of light, and what is just beyond it. */
function torchlight(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The opening words up to the torch are cut away first, so the person who holds it doesn't count
  // as a find. "Someone with a torch searches the basement", in lower case, leaves " searches the
  // basement" and finds nobody, although "someone" is on the list.
  const finds = /\b(?:finds?|sees?|figure|ghost|girl in|someone|somebody|face|doll|eyes|monster|body|something)\b/.test(
    told.replace(/^[^,]*?\b(?:with|holding) (?:a|his|her) (?:flashlight|torch)/, ''),
  );
  const isDoll = /\bdoll\b/.test(told);
  // Along the wall, back once more, and then into the corner.
  const stops = [[-520, -60], [-120, -150], [240, 40], [-330, 90], finds ? [410, -20] : [60, -40]] as const;
  // Five stops make four legs, each about 0.217 of t. Staying below 4 keeps i at 3 or less, so
  // stops[i + 1] exists; from t 0.87 on, the light rests at the last stop.
  const part = Math.min(3.999, t * 4.6);
  const i = Math.floor(part);
  // The light pauses for a tenth at both ends of a leg. At t 0.5, part is 2.3, so it is on the way
  // from 240, 40 back to -330, 90.
  const own = done(part - i, 0.1, 0.9);
  const [a, b] = [stops[i]!, stops[i + 1]!];
  const at = { x: mix(a[0], b[0], own) + 9 * sway(time, 5), y: mix(a[1], b[1], own) + 8 * sway(time, 4) };
  // The shock waits for the light: at 0.86 part is 3.956, past the 0.9 where the last leg is
  // complete.
  const there = finds ? done(t, 0.86, 0.9) : 0;
  const shake = there > 0 ? 5 * Math.sin(time * 160) : 0;
  const who = { skin: '#C8CCD0', hair: '#16121C', coat: isDoll ? '#8A3A4A' : '#D8DCE0', isLong: true, isMan: false };
  // A huge rectangle and a circle of radius 290 in one path. With the evenodd rule the circle
  // becomes a hole, so the path is the darkness around the light. The rectangle travels with the
  // light, and its size keeps its edges far outside the picture.
  const hole = 'M-3400 -3400H3400V3400H-3400ZM-290 0A290 290 0 1 0 290 0A290 290 0 1 0 -290 0Z';
  // Three of these, at 304, 278 and 252, overlap slightly with their strokes of 30 and get fainter
  // inwards, which softens the rim of the hole.
  const ring = (r: number, opacity: number) =>
    disc(0, 0, r, 'none', r, { stroke: '#040308', strokeWidth: 30, opacity });
  // Everything in the room, the figure too, is painted before the darkness, which covers it
  // outside the circle. The figure stands at x 490 from the beginning, only 80 from the last stop.
  // The torch and hand come after the darkness, or it would swallow them. The torch turns with the
  // light, held between -50 and 30: at x -520 the sum gives about -56, which becomes -50.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#6A6456') +
    times(13, i2 => rect(-1290 + i2 * 210, -1300, 90, 2600, '#5E584A')) +
    fill(
      'M-700 -450L-640 -300L-700 -210L-600 -60L-660 40L-640 -450ZM300 -450L330 -330L290 -250L350 -150L380 -450Z',
      '#3E382E',
    ) +
    rect(-640, -230, 230, 290, '#4A3220', 6) +
    rect(-614, -204, 178, 238, '#8A8474') +
    disc(-525, -110, 44, '#C8B49A', 52) +
    fill('M-600 34Q-590 -50 -525 -54Q-460 -50 -450 34Z', '#2A2430') +
    line('M-548 -116l14 8M-516 -108l14 -8', '#1A1018', 7) +
    // A window with boards, a chair, a cupboard.
    rect(-250, -330, 270, 330, '#2A3448') +
    place(rect(-170, -24, 340, 48, '#7A5A3E', 4), { x: -114, y: -230, turn: 9 }) +
    place(rect(-170, -24, 340, 48, '#6A4C34', 4), { x: -114, y: -110, turn: -8 }) +
    rect(130, -170, 200, 480, '#4E3626', 6) +
    line('M230 -160V300', '#2E1E16', 6) +
    disc(216, 60, 8, '#B8985A') +
    disc(244, 60, 8, '#B8985A') +
    line('M-430 310V70M-430 190H-290V310M-430 110H-400', '#4A3020', 22) +
    rect(-1300, 300, 2600, 900, '#3E342A') +
    many(14, 4, ({ between }) =>
      place(fill('M-40 0L0 -17L44 4L8 20Z', '#5A5042'), {
        x: between(-750, 750),
        y: between(330, 430),
        turn: between(0, 180),
      }),
    ) +
    (finds
      ? place(
          facing(who, { shut: 0, nod: 12 }) +
            disc(-34, 2, 16, '#0A0608', 19) +
            disc(34, 2, 16, '#0A0608', 19) +
            disc(-34, 2, 4, '#FFFFFF') +
            disc(34, 2, 4, '#FFFFFF') +
            (isDoll ? disc(-50, 38, 20, '#E8506A', 14) + disc(50, 38, 20, '#E8506A', 14) : ''),
          { x: 490, y: 0, scale: isDoll ? 0.6 : 0.86 },
        )
      : '') +
    shine(at.x, at.y, 330, '#FFF4D0', 0.5) +
    many(20, 6, ({ between }) =>
      disc(at.x + between(-200, 200), at.y + between(-200, 200) + 20 * sway(time, 1), 3, '#FFFFFF', undefined, {
        opacity: 0.6,
      }),
    ) +
    place(
      fill(hole, '#040308', { fillRule: 'evenodd', opacity: 0.92 }) + ring(304, 0.5) + ring(278, 0.4) + ring(252, 0.22),
      at,
    ) +
    // The torch, and the beam to the wall.
    fill(`M330 560L${at.x - 150} ${at.y + 110}L${at.x + 190} ${at.y + 90}L430 560Z`, '#FFF4D0', { opacity: 0.07 }) +
    place(
      rect(-40, -10, 80, 260, '#2A2E3A', 16) +
        fill('M-66 -60H66L44 0H-44Z', '#3A4052') +
        disc(0, -62, 64, '#FFF8DC', 17) +
        times(4, i2 => line(`M-46 ${50 + i2 * 34}h80`, i2 % 2 ? '#CC9676' : '#DCA888', 32)),
      { x: 380, y: 380, turn: Math.max(-50, Math.min(30, (at.x - 380) / 16)) },
    );
  // As the find is revealed, the view jumps closer and towards its corner, and the picture
  // trembles; edges stays steady.
  return place(seen(scene, mix(1, 1.06, t) + 0.14 * there, 120 * there, 0), { x: shake, y: shake * 0.6 }) + edges(0.5);
}

/**
 * These two lists open the shows text of all five entries below, so a word added here counts for
 * every one of them. They are joined with a space, which keeps the last word of one from running
 * into the first of the next.
 */
const WHO = `${ANYBODY} police policeman policewoman officer detective inspector neighbour killer murderer`;
const LOOK = `${WORN} night midnight dark old creepy scary horror house home room hotel apartment flat`;

/**
 * The patterns have no i flag and expect lower-case text. "Under the old door" passes the first
 * one, but it allows just one word before "door", so "under the big old door" doesn't. For the
 * knocks, a form of "knock" is enough beside "door", while "bang" has to be followed by "on the
 * door" or the like.
 */
export const doorways = {
  underdoor: {
    tells: [
      /\bunder (?:the|her|his|my|a|their)? ?(?:\w+ )?door\b/,
      /\b(?:letter|note|envelope|paper|photo\w*|key|message)\b/,
    ],
    unless: /\b(?:cat|dog|mouse|water|smoke|blood|hand|fingers|light only|train|car)\b/,
    shows: `${WHO} ${LOOK} letter note envelope paper photo photograph key message door under slide push slip come find pick take read open secret love red shadow foot hallway floor leave`,
    draw: underdoor,
  },
  keyhole: {
    tells: [/\bkeyhole\b/, /\b(?:eyes?|watch\w*|look\w*|peek\w*|peep\w*|spy\w*|spies|star\w*)\b/],
    unless: /\b(?:cat|dog|alice|key turns|mouse)\b/,
    shows: `${WHO} ${LOOK} keyhole door eye watch look peek peep spy stare through appear blink move red green blue behind other side lock`,
    draw: keyhole,
  },
  knocks: {
    tells: [/\bknock\w*|\bbang\w* on (?:the|a|her|his) door/, /\bdoor\b/],
    unless:
      /\b(?:phone|train|car|breaks?|zombie\w*|robot|dog|cat|alien|window|coffin|santa|pizza|two|down the door|elevator|lift|kids|children|runs?)\b/,
    shows: `${WHO} ${LOOK} knock bang hand fist door three time open light go on red blue white black green peephole late somebody answer wait rain`,
    draw: knocks,
  },
  knifeshadow: {
    tells: [/\b(?:knife|dagger|blade)\b/, /\bshadow\b/],
    unless: /\b(?:sword|samurai|fight\w*|two|kitchen knife falls|ninja|king|dragon|steals?)\b/,
    shows: `${WHO} ${LOOK} knife dagger blade shadow wall raise rise lift hold appear behind sleep read chair armchair victim stair grow come near hand figure wallpaper lamp`,
    draw: knifeShadow,
  },
  torchlight: {
    tells: [
      /\b(?:flashlight|torch|torchlight)\b/,
      /\b(?:dark\w*|room|house|basement|cellar|attic|abandoned|search\w*|walks? in\w*|enters?)\b/,
    ],
    unless:
      /\b(?:corridor|hallway|forest|woods|tunnel|cave|wall (?:at|by) night|medieval|dungeon|prompter|stage|burning torch|flames?|olympic|book|tent|bed|ship|two|child|kid|dog|cat|castle|knight|spaceship|underwater|zombies|exercise)\b/,
    shows: `${WHO} ${LOOK} flashlight explore exploring hospital school asylum hotel torch torchlight basement cellar attic abandoned search walk enter go come into in through find see figure ghost face doll eye monster body something someone corner suddenly light beam shine look around haunted empty wall stand`,
    draw: torchlight,
  },
} satisfies Record<string, Tableau>;
