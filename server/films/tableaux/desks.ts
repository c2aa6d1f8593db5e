/*
 * Draws six scenes as strings of SVG: an office, an interrogation, a cell, a typewriter, a
 * magnifying glass and a glass of whisky. Each draw function first tests the story text in `told`
 * with patterns to choose people, colours and events, then works out how far each event has come
 * at this moment, and last joins the shapes into one string. Later shapes cover earlier ones, so
 * the order of the joins is the depth of the picture. The functions store nothing between calls.
 * The patterns are lower case without an i flag, so capitals in `told` do not match. The table at
 * the end ties each function to the words that belong to it.
 */
import { group, place } from '../../../assets/src/lib/svg';
import { afoot, type Walker } from './afoot';
import { type Bust, bust } from './bust';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { pinch } from './lostfound';
import { facing, isHer, type One, oneIn, pairIn, TONES } from './pair';
import { steam } from './things';
import { ANYBODY, WORN } from './words';

/** Rooms where crimes are thought about: an office with blinds, a table with a lamp, a cell, and a desk. */

const FEMALE = /\b(?:woman|she|her|girl|lady|femme|policewoman|female|dame)\b/;
/**
 * Only a colour: `office` hands it to the bust as `hat`, and gives undefined instead when the
 * sleuth is a woman.
 */
const fedora = '#4E3E34';

/** Light that comes through blinds falls on all that is there. */
const stripes = (opacity: number, tone = '#FFE0A0') =>
  times(11, i =>
    fill(`M-900 ${-470 + i * 66}L300 ${-330 + i * 66}V${-304 + i * 66}L-900 ${-440 + i * 66}Z`, tone, { opacity }),
  );

/** He waits for somebody to walk in, and she does. */
function office(time: number, stage: Stage) {
  const { told } = stage;
  // Events such as the door follow `t`, while things that never stop, such as the fan, the neon
  // and the steam, follow the plain `time`.
  const t = turned(time, stage);
  // The nouns count as well as the verbs: a story that only names a dame, visitor, client or femme
  // still gets an entrance.
  const comes = /\b(?:walks? in|enters?|comes? in|walks? into|steps? in|dame|visitor|client|femme)\b/.test(told);
  // The three steps overlap on purpose of the scene: the door starts at 0.14, the visitor at 0.26
  // when it is partly open, and the look up at 0.3. If nobody comes, all three stay 0, so the door
  // is shut, no visitor is drawn and the eyes stay down.
  const open = comes ? done(t, 0.14, 0.34) : 0;
  const step = comes ? done(t, 0.26, 0.6) : 0;
  const look = comes ? done(t, 0.3, 0.42) : 0;
  // Only the words before the first "office" or "desk" tell who sits there, or the whole text if
  // neither occurs. "A woman at her desk" leaves "a woman at her ", which matches. When somebody
  // comes in, female words are taken to mean the visitor, so the sleuth is a man. `split` gives at
  // least one piece, which is why the `!` holds.
  const isWoman = FEMALE.test(told.split(/\b(?:office|desk)\b/)[0]!) && !comes;
  // One number, `look`, moves head, eyes and lids together, so he cannot raise his eyes without
  // turning to the door: at 0 the gaze is [-0.3, 0.8], down at the desk, and at 1 it is [0.9,
  // -0.1], towards the door.
  const sleuth: Bust = {
    skin: '#D8A484',
    hair: /\bold\b/.test(told) ? '#A8A4AC' : '#3A241E',
    coat: '#6E5A44',
    isWoman,
    hat: isWoman ? undefined : fedora,
    turn: mix(-0.2, 0.5, look),
    gaze: [mix(-0.3, 0.9, look), mix(0.8, -0.1, look)],
    lids: mix(0.5, 1, look),
    mouth: -0.2,
  };
  // One word may stand between colour and "dress", so "blue silk dress" gives blue. No match gives
  // red. A colour added to this pattern needs an entry in TONES too, because the lookup below
  // asserts that it is there.
  const dress = /\b(red|blue|green|black|white|purple) (?:\w+ )?dress/.exec(told)?.[1] ?? 'red';
  // Unlike `isWoman`, this searches the whole text, and it matters only when a visitor is drawn.
  const isLady = /\b(?:femme|woman|girl|she|lady|dame|widow)\b/.test(told);
  const visitor: One = {
    skin: '#E4B494',
    hair: isLady ? '#7A2E22' : '#2A2030',
    coat: isLady ? TONES[dress]! : '#2A2E44',
    isLong: isLady,
    isMan: !isLady,
  };
  // Six equal slots over a run, dim in the even ones and bright in the odd: time 0.2 gives slot 1
  // and 0.5. Time 1 gives slot 6, which is dim like slot 0, so a loop closes without a jump. The
  // tube itself gets 0.3 more, so it is never quite dark.
  const neon = Math.floor(time * 6) % 2 ? 0.5 : 0.12;
  // A loop needs whole turns to end where it began: 3 turns are 1080 degrees. The 2.6 turns of a
  // single run end at 936 degrees, which would show as a jump between four blades set 90 degrees
  // apart.
  const fan = 360 * time * (stage.isLoop ? 3 : 2.6);
  // The door is drawn from x 0 inside a group moved to 266, so narrowing it to 0.18 of its width
  // keeps the hinge in place. The visitor comes after the door and stands before it; the bobbing
  // stops once `step` reaches 1. The stripes are laid twice: the first lie on room and visitor,
  // the second also on the sleuth, who is drawn in between. The desk comes later still and gets
  // none.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3A3036') +
    // The window, its blinds, and a sign that never sleeps.
    rect(-700, -350, 520, 430, '#14183A') +
    many(20, 4, ({ between, pick }) =>
      disc(between(-680, -200), between(-330, 60), between(8, 24), pick(['#FFB45A', '#7AD0FF', '#FFE09A']), undefined, {
        opacity: 0.5,
      }),
    ) +
    rect(-640, -260, 60, 220, '#FF4A7A', 8, { opacity: neon + 0.3 }) +
    shine(-610, -150, 460, '#FF4A7A', neon) +
    times(14, i => rect(-710, -350 + i * 31, 540, 15, '#8A7A66')) +
    line('M-640 -350V80M-240 -350V80', '#5A4C40', 5) +
    rect(-720, -370, 560, 24, '#5A4C40') +
    // The door with its pane.
    rect(250, -330, 300, 640, '#2A1E1E', 4) +
    (open > 0 ? rect(266, -314, 268, 610, '#F0C880') + shine(400, -40, 460, '#FFDCA0', 0.7 * open) : '') +
    `<g transform="translate(266 0) scale(${(1 - 0.82 * open).toFixed(3)} 1)">${rect(0, -314, 268, 610, '#6A4430')}${rect(34, -280, 200, 270, '#E8D8A8', 4)}${rect(54, -200, 160, 12, '#3A2A24')}${rect(74, -170, 120, 9, '#3A2A24')}${disc(236, 60, 12, '#E0B860')}</g>` +
    (step > 0
      ? place(facing(visitor, { nod: 4 * sway(time, 2) * (1 - step) - 3, shut: 0.25 }), {
          x: mix(404, 350, step),
          y: mix(-150, -90, step) - 8 * Math.abs(sway(time, 5)) * Number(step < 1),
          scale: mix(0.62, 0.86, step),
        })
      : '') +
    stripes(0.1) +
    // The fan turns under the ceiling.
    place(
      `<g transform="scale(1 0.2)">${place(
        times(4, i => place(rect(-20, 0, 40, 300, '#1E181C', 18), { turn: i * 90 })),
        { turn: fan },
      )}</g>` +
        disc(0, 0, 26, '#1E181C', 15) +
        line('M0 -140V0', '#1E181C', 10),
      { x: 30, y: -352 },
    ) +
    place(bust(sleuth), { x: -250, y: 60, scale: 1.08 }) +
    stripes(0.09) +
    rect(-1300, 250, 2600, 1000, '#5A3422') +
    rect(-1300, 240, 2600, 18, '#8E5A38') +
    place(disc(0, 0, 64, '#9AAEB8', 13) + line('M-14 -8l50 -8', '#F4EEE4', 9) + disc(38, -17, 5, '#FF7A2A'), {
      x: -470,
      y: 290,
    }) +
    place(steam(time, 0.8, '#D8DCE8'), { x: -430, y: 270, scale: 1.5 }) +
    place(
      fill('M-44 -92H44L36 0H-36Z', '#FFFFFF', { opacity: 0.25 }) +
        fill('M-41 -48H41L35 -4H-35Z', '#C8762A') +
        rect(-20, -52, 26, 24, '#FFFFFF', 5, { opacity: 0.6 }),
      { x: 30, y: 316 },
    ) +
    place(
      fill('M-84 0Q-78 -70 -34 -76H34Q78 -70 84 0Z', '#16121A') +
        line('M-84 -86Q0 -112 84 -86', '#16121A', 30) +
        disc(0, -32, 28, '#E8DCC4', 22),
      { x: 200, y: 330 },
    ) +
    place(
      rect(-110, -10, 220, 16, '#F0E8D4', 2) +
        rect(-96, -24, 200, 14, '#E0D4B8', 2) +
        rect(-104, -36, 210, 12, '#F4ECD8', 2),
      { x: -230, y: 340 },
    ) +
    place(
      fill('M-100 -150Q-90 -210 0 -210Q90 -210 100 -150Z', '#2E6A4E') +
        rect(-8, -150, 16, 150, '#B8863E') +
        disc(0, 0, 60, '#B8863E', 12) +
        shine(0, -130, 420, '#FFD890', 0.6),
      { x: -620, y: 300 },
    );
  // The shift ends at 50 if somebody comes and at -60 if not, in step with the zoom. `edges` is
  // joined on outside `seen`, so it does not grow with the scene.
  return seen(scene, mix(1, 1.14, done(t, 0.2, 1)), mix(0, comes ? 50 : -60, done(t, 0.2, 1)), 0) + edges(0.7);
}

/** A lamp swings, and so do the shadows. */
function questioned(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Any male word wins: "a policeman questions a woman, he shouts" draws a man in the chair.
  const isWoman = /\b(?:woman|girl|she|lady)\b/.test(told) && !/\b(?:man|he|boy)\b/.test(told);
  const swing = 15 * sway(time, 2);
  // Without a word for swinging or a lamp in the story, the lamp moves by a factor of 3 degrees
  // instead of 15.
  const isStill = !/\bswing\w*|\blamp|\bsway/.test(told);
  const turn = isStill ? 3 * sway(time, 1) : swing;
  // Where the light leaves the lamp. A positive turn is clockwise in SVG, so something hanging
  // below its pivot goes left, hence the minus. At 15 degrees x is about -85 and y about -291.
  // Beam, pool of light and shadow all take their place from this one point, so they keep in step:
  // the pool then lies at -154 and the shadow at +77.
  const foot = { x: -Math.sin((turn * Math.PI) / 180) * 330, y: -610 + 330 * Math.cos((turn * Math.PI) / 180) };
  // A very short window, so that it reads as a blow. It makes the suspect jump by 8, lifts the
  // officer by 40 and tips him by 5 degrees.
  const slam = done(t, 0.5, 0.55);
  // The gaze snaps to the officer as soon as `slam` is above 0, because it is chosen and not
  // blended, while the lids widen with it. The coat takes a colour from the story only if a space
  // follows the colour word; otherwise it is grey.
  const who: Bust = {
    skin: '#D8A484',
    hair: isWoman ? '#5A2A22' : '#2A1E1E',
    coat: /\b(red|blue|green|white|black) /.test(told) ? oneIn(told).coat : '#8A8E98',
    isWoman,
    turn: 0.4 * Math.sin(time * 6.28),
    gaze: [slam ? 0.2 : -0.7 + 0.4 * sway(time, 1), slam ? -0.4 : 0.9],
    lids: mix(0.6, 1.2, slam),
    mouth: -0.7,
  };
  // Seen from behind, and also the pattern for the second officer, who copies it with other hair
  // and another coat.
  const cop: Bust = {
    skin: '#C89878',
    hair: /\b(?:old|grey)\b/.test(told) ? '#A8A4AC' : '#2A1E1C',
    coat: '#2E3A54',
    isBehind: true,
  };
  // The plural alone is enough for two. The first officer then stands 50 further left, and the
  // second stays still when the table is hit.
  const isTwo = /\b(?:two|both|detectives|cops|officers)\b/.test(told);
  // The table hides the lower part of the bust, so the arms and hands are drawn again on top of
  // it, in the suspect's own coat and skin colours. The cuffs must follow the hands, and the
  // officers come after the table because they stand on our side of it. The lamp is last, so its
  // glow lies over everything.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#26363C') +
    times(13, i => times(6, j => rect(-1200 + i * 190 + (j % 2) * 90, -440 + j * 100, 180, 92, '#2C3E44', 4))) +
    rect(-420, -330, 840, 270, '#101A20', 8) +
    fill('M-400 -316H-220L-330 -76H-400ZM-100 -316H-40L-150 -76H-210Z', '#FFFFFF', { opacity: 0.08 }) +
    fill(
      `M${foot.x - 90} ${foot.y}L${foot.x * 2.6 - 640} 700H${foot.x * 2.6 + 640}L${foot.x + 90} ${foot.y}Z`,
      '#FFE9A8',
      { opacity: 0.2 },
    ) +
    // His shadow goes the other way.
    place(disc(0, -110, 120, '#0A1216', 140) + fill('M-280 400Q-270 60 0 40Q270 60 280 400Z', '#0A1216'), {
      x: -foot.x * 0.9,
      y: 20,
    }) +
    place(bust(who), { x: 0, y: 60 - 8 * slam, scale: 1.05 }) +
    rect(-1300, 250, 2600, 1000, '#4A565C') +
    fill('M-620 250H620L760 460H-760Z', '#8A7A66') +
    disc(foot.x * 1.8, 330, 460, '#FFF0C0', 70, { opacity: 0.35 }) +
    // Hands on the table, and what joins them.
    line('M-190 250Q-170 340 -60 330', who.coat, 62) +
    line('M190 250Q170 340 60 330', who.coat, 62) +
    disc(-44, 328, 34, who.skin, 25) +
    disc(44, 328, 34, who.skin, 25) +
    disc(-76, 328, 17, 'none', 33, { stroke: '#C8D0DC', strokeWidth: 10 }) +
    disc(76, 328, 17, 'none', 33, { stroke: '#C8D0DC', strokeWidth: 10 }) +
    line('M-62 346Q0 372 62 346', '#C8D0DC', 8, { strokeDasharray: '12 7' }) +
    place(
      rect(-90, -8, 180, 120, '#F4ECD8', 3) +
        rect(-70, 12, 50, 60, '#8AA0A8') +
        times(4, i => rect(-8, 14 + i * 18, 80 - (i % 2) * 20, 7, '#8A7A6A')),
      { x: 290, y: 310, turn: 6 },
    ) +
    place(bust(cop), { x: isTwo ? -520 : -470, y: mix(330, 290, slam), scale: 1.5, turn: 5 * slam }) +
    (isTwo ? place(bust({ ...cop, hair: '#6A3A2A', coat: '#5A4A3E' }), { x: 540, y: 340, scale: 1.5 }) : '') +
    place(
      line('M0 0V330', '#0A0E12', 7) +
        fill('M-110 390Q-90 310 0 306Q90 310 110 390Z', '#2E5A4E') +
        disc(0, 390, 106, '#FFF6D0', 15) +
        shine(0, 400, 420, '#FFE6A0', 0.75),
      { y: -560, turn },
    );
  return seen(scene, mix(1, 1.16, time), 0, mix(0, 10, time)) + edges(0.75);
}

/** Bars before the moon, and bars before us. */
function cell(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const closes = /\b(?:clos\w*|shuts?|slams?|locks?|locked)\b/.test(told);
  // With no closing word the bars stand in their final place from the first frame.
  const shut = closes ? done(t, 0.12, 0.42) : 1;
  // The shake starts when the bars arrive and dies away by itself: its reach is 7 at 0.42, 3.5 at
  // 0.47 and 0 at 0.52. If the end of `shut` moves, these bounds must move with it.
  const thud = closes && t > 0.42 && t < 0.52 ? 7 * Math.sin(t * 400) * (0.52 - t) * 10 : 0;
  // "Empty" or "nobody" beats everything else. Otherwise a person word is enough, and so is a
  // closing door: "the cell door slams" gets a prisoner, "an empty cell is locked" does not.
  const hasSomebody =
    !/\b(?:empty|nobody)\b/.test(told) &&
    (/\b(?:prisoner|man|woman|he|she|boy|girl|inmate|thief|king|queen|knight|detective|convict)\b/.test(told) ||
      closes);
  const isWoman = isHer(told);
  // Changes the colours of wall, floor, bench and clothes, and adds the torch.
  const isOldPlace = /\b(?:dungeon|castle|knight|medieval|king|queen|tower|torch)\b/.test(told);
  const up = done(t, 0.3, 0.7);
  // The spread must come first: the fields after it replace the crown, colours and cut that the
  // story's words may have given, so that a king in a dungeon wears prison clothes.
  const who: Walker = {
    ...pairIn(told)[isWoman ? 1 : 0],
    crown: false,
    coat: isOldPlace ? '#8A7A66' : '#E0803A',
    legs: isOldPlace ? '#6A5C4C' : '#D0702E',
    cut: 'jacket',
  };
  // Built in every case but drawn only if `hasSomebody` is true. `up` lifts back and head
  // together, from leaning 20 forward to looking up at the window.
  const man = afoot(who, {
    x: -180,
    y: 380,
    high: 620,
    sits: true,
    lean: mix(20, -4, up),
    hand: [-70, 190],
    far: [-50, 196],
    mien: { nod: mix(20, -18, up), brow: -0.8 },
  });
  // Each bar is a dark rod 28 wide with a lighter strip of 7 on it, and `wide` is the distance
  // from one bar to the next, not the width of a bar.
  const bars = (count: number, from: number, wide: number) =>
    times(
      count,
      i => rect(from + i * wide, -700, 28, 1400, '#1E242E', 8) + rect(from + i * wide + 4, -700, 7, 1400, '#5A6474', 4),
    );
  // The shadows on the floor start at the same x as the window bars, 172 plus 62 for each, and
  // spread to 150 apart at the bottom; move one set and the other must follow. The sliding bars
  // come last, in front of the prisoner. They travel as one group with their rails and lock, from
  // x 900 to -690.
  const scene =
    rect(-1300, -1300, 2600, 2600, isOldPlace ? '#3E4450' : '#46525E') +
    times(9, j =>
      times(12, i =>
        rect(
          -1260 + i * 220 + (j % 2) * 110,
          -450 + j * 90,
          212,
          82,
          (i + j) % 3 ? (isOldPlace ? '#48505C' : '#4E5C68') : isOldPlace ? '#424A56' : '#4A5762',
          6,
        ),
      ),
    ) +
    rect(120, -330, 300, 250, '#0E1638') +
    disc(290, -220, 54, '#FFF6D8') +
    shine(290, -220, 330, '#C8D8FF', 0.7) +
    many(14, 4, ({ between }) => disc(between(130, 410), between(-320, -100), 3, '#FFFFFF')) +
    times(4, i => rect(172 + i * 62, -340, 17, 270, '#1E242E')) +
    line('M112 -338H428V-72H112Z', '#2A323E', 22) +
    // Moonlight, with the shadows of the bars in it.
    fill('M130 -80L-560 460H80L410 -80Z', '#B8CCFF', { opacity: 0.16 }) +
    times(4, i =>
      fill(`M${172 + i * 62} -80L${-420 + i * 150} 460H${-380 + i * 150}L${189 + i * 62} -80Z`, '#1E2430', {
        opacity: 0.3,
      }),
    ) +
    rect(-1300, 360, 2600, 900, isOldPlace ? '#2A303A' : '#323C46') +
    rect(-430, 214, 420, 30, isOldPlace ? '#6A4E34' : '#7A8694', 6) +
    rect(-430, 196, 420, 22, '#A8A090', 8) +
    line('M-400 244V380M-40 244V380', '#2A323E', 15) +
    (hasSomebody ? man.body + man.arm : '') +
    (isOldPlace
      ? place(
          line('M0 60V0', '#3A2A20', 20) +
            fill(`M-22 0Q-34 -50 ${8 * sway(time, 5)} -110Q34 -50 22 0Z`, '#FF9A2E') +
            fill('M-10 0Q-14 -30 0 -60Q14 -30 10 0Z', '#FFF0A0') +
            shine(0, -40, 420, '#FFA84A', 0.7 + 0.06 * sway(time, 7)),
          { x: -600, y: -120 },
        )
      : '') +
    place(
      bars(9, 0, 160) +
        rect(-20, -330, 1420, 26, '#1E242E') +
        rect(-20, 300, 1420, 26, '#1E242E') +
        rect(1180, -60, 110, 150, '#2A323E', 8) +
        disc(1236, 10, 17, '#0A0E14'),
      { x: mix(900, -690, shut) + thud },
    );
  return seen(scene, mix(1, 1.1, time), mix(0, -30, time), 0) + edges(0.7) + dark(0.08);
}

/** Line after line, until somebody looks over their shoulder. */
function typewriter(time: number, stage: Stage) {
  const { told } = stage;
  // With 22 letters to a line this makes exactly two lines in a run. The sheet has nine rows with
  // six filled at the start, so more than 66 strokes would run past the last row.
  const strokes = 44;
  // The whole part counts the letters struck and the fraction says how far the present stroke is.
  // At time 0.3 it is 13.2: letter 13, column 13 of the first new line, and `hit` is 1 because 0.2
  // lies in the first half.
  const now = time * strokes;
  const letters = Math.floor(now);
  const perLine = 22;
  const [row, column] = [Math.floor(letters / perLine), letters % perLine];
  const hit = now % 1 < 0.5 ? 1 : 0;
  const isWoman = isHer(told);
  const skin = '#DCA888';
  // The carriage goes left by about 17.3 for each letter, from 190 to about -173, and jumps back
  // to 190 when the column returns to 0. The letters are 16 apart, so the place being typed stays
  // near the middle, between about 14 and -13.
  const shift = 190 - (column / perLine) * 380;
  // Rows before 6 + `row` are full, and that row is filled up to `column`. The remainder test
  // leaves blanks that depend only on the place, so the text does not change from frame to frame.
  // It blanks every second place in rows 0, 3 and 6, and none in the others.
  const lines = times(9, i =>
    times(perLine, j =>
      i < 6 + row || (i === 6 + row && j < column)
        ? (i * 7 + j * 3) % 6 === 0
          ? ''
          : rect(-176 + j * 16, -300 + i * 30, 12, 12, '#2A2634', 2)
        : '',
    ),
  );
  const key = (i: number, j: number) => {
    // Keys are numbered 0 to 29, ten to a row. 7 and 30 share no factor, so 30 strokes in a row
    // reach 30 different keys before the pattern repeats. Letter 13 gives 91 % 30 = 1, the second
    // key of the top row.
    const isDown = hit && (letters * 7) % 30 === i + j * 10;
    return place(
      disc(0, 6, 30, '#0E0C14', 20) +
        disc(0, isDown ? 4 : -4, 28, '#E8DCC4', 19) +
        rect(-6, (isDown ? 4 : -4) - 6, 12, 11, '#3A3040', 2),
      { x: -300 + i * 66 + j * 18, y: 210 + j * 48 },
    );
  };
  const hand = (x: number, way: number) => {
    // The hands take turns: the left one goes down on odd letters and the right one on even
    // letters, and only during the first half of a stroke. One finger, `letters % 4`, gets the
    // full 14, while the whole hand sinks by 0.3 of it.
    const down = (letters + (way > 0 ? 1 : 0)) % 2 && hit ? 14 : 0;
    return place(
      line('M120 420Q90 240 40 150', isWoman ? '#A83A52' : '#3E4A66', 120) +
        fill('M-50 60Q-40 -20 30 -26Q100 -14 96 80Q80 170 20 176Q-40 150 -50 60Z', skin) +
        times(4, i =>
          line(
            `M${-30 + i * 34} 20Q${-46 + i * 30} -40 ${-52 + i * 30} ${-30 + (i === letters % 4 ? down : 0)}`,
            i % 2 ? '#D09C7C' : skin,
            27,
          ),
        ) +
        line('M90 90Q130 60 110 20', skin, 27),
      { x: x * 1, y: 300 + down * 0.3, flip: way > 0 },
    );
  };
  // The sheet grows upwards by 30 for each line while its lower edge stays at 40. The letters rise
  // by the same 30, so the line being typed remains at one height above the roller. Sheet and
  // roller share `shift`; the body and the keys do not move.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#241C28') +
    shine(-520, -330, 760, '#FFC070', 0.55) +
    rect(-1300, 60, 2600, 1300, '#5A3624') +
    rect(-1300, 52, 2600, 15, '#8E5A3A') +
    place(
      fill('M-100 -150Q-90 -220 0 -220Q90 -220 100 -150Z', '#2E6A4E') +
        rect(-8, -150, 16, 160, '#B8863E') +
        disc(0, 10, 66, '#B8863E', 13) +
        shine(0, -130, 460, '#FFD890', 0.7),
      { x: -610, y: 90 },
    ) +
    place(fill('M-44 -92H44L36 0H-36Z', '#FFFFFF', { opacity: 0.25 }) + fill('M-41 -48H41L35 -4H-35Z', '#C8762A'), {
      x: 590,
      y: 130,
    }) +
    // The sheet goes with the carriage, and up with each line.
    place(rect(-210, -420 - row * 30, 420, 460 + row * 30, '#F8F0DC', 3) + place(lines, { y: -20 - row * 30 }), {
      x: shift,
      y: 10,
    }) +
    place(
      rect(-330, -24, 660, 58, '#1A1822', 24) +
        disc(-350, 4, 28, '#4A4656', 34) +
        disc(350, 4, 28, '#4A4656', 34) +
        line('M-350 -14L-430 -60', '#C8D0DC', 11),
      { x: shift },
    ) +
    fill('M-380 50H380L470 400Q0 460 -470 400Z', '#2E4A4E') +
    fill('M-380 50H380L396 110Q0 150 -396 110Z', '#3E6064') +
    rect(-90, 74, 180, 34, '#E0B860', 6) +
    (hit
      ? line(`M0 150L0 40`, '#C8D0DC', 9)
      : times(5, i => line(`M${-60 + i * 30} 160L${-34 + i * 17} 120`, '#C8D0DC', 6))) +
    times(3, j => times(10, i => key(i, j))) +
    rect(-200, 356, 400, 26, '#E8DCC4', 12) +
    // Nobody has to sit there.
    (/\b(?:itself|ghost|on its own|nobody|invisible)\b/.test(told) ? '' : hand(-250, -1) + hand(250, 1));
  // A loop holds its zoom at 1.02, since a growing one would jump back at the start.
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.12, time), 0, mix(0, -20, time)) + edges(0.7);
}

/**
 * The first match wins, so order counts: a bloody footprint is shown as a footprint. The last
 * pattern takes any other text and must stay last; it needs at least one character. The drawings
 * are centred on 0, 0, because `lens` places each of them twice at different sizes.
 */
const PRINTS: readonly (readonly [RegExp, string])[] = [
  [
    /\bfoot ?prints?\b|\bshoe ?prints?\b/,
    place(
      fill(
        'M-60 -190Q-80 -110 -50 -20Q0 10 50 -20Q80 -120 50 -200Q0 -230 -60 -190ZM-46 20Q-56 90 0 110Q56 90 46 20Q0 50 -46 20Z',
        '#3A2A22',
      ) + times(5, i => line(`M-50 ${-170 + i * 34}H52`, '#6E5240', 9)),
      {},
    ),
  ],
  [
    /\bmap\b/,
    rect(-300, -230, 600, 460, '#E8D4A0', 4) +
      fill('M-200 -90Q-60 -190 80 -110Q210 -60 150 60Q40 160 -100 100Q-240 40 -200 -90Z', '#A8C088') +
      line('M-180 60Q-60 -40 60 20T160 -60', '#C8303A', 9, { strokeDasharray: '20 15' }) +
      line('M140 -84l44 44M184 -84l-44 44', '#C8303A', 13),
  ],
  [
    /\bblood|\bstain/,
    disc(0, 0, 130, '#8E1220', 96) +
      disc(120, 60, 34, '#8E1220', 24) +
      disc(-150, -50, 22, '#8E1220', 17) +
      disc(60, -110, 17, '#8E1220'),
  ],
  [
    /./,
    times(7, i =>
      line(
        `M${-20 - i * 15} ${90 + i * 6}Q${-34 - i * 18} ${-70 - i * 17} 0 ${-70 - i * 18}Q${34 + i * 18} ${-70 - i * 17} ${20 + i * 15} ${90 + i * 6}`,
        '#3A3440',
        8,
        { strokeDasharray: `${70 + i * 13} 9` },
      ),
    ) + line('M-6 90Q-20 -40 0 -44Q20 -40 6 60', '#3A3440', 8),
  ],
];

/** Through the glass it is large enough to have a name. */
function lens(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const print = PRINTS.find(([word]) => word.test(told))![1];
  // Tested apart from PRINTS, and more loosely: it chooses earth instead of a sheet of paper on a
  // table, so a new print found on the ground needs a word here too.
  const isGround = /\bfoot|\bshoe/.test(told);
  const come = done(t, 0.04, 0.4);
  // The centre of the glass. Rim, shadow, handle and hand hang on it, and so does the offset of
  // the enlarged print.
  const at = { x: mix(520, 0, come) + 14 * sway(time, 1), y: mix(260, -20, come) + 10 * sway(time, 2) };
  // Inside the glass, coordinates count from its centre, so the print lies at minus the position
  // of the glass, times 1.9. At the start, near (520, 260), that is about (-988, -532), outside
  // the round clip of 226, so the glass shows only the ground. At the end it is about (0, 0), and
  // the print fills the glass at scale 1.7 against 0.8 below.
  const scene =
    rect(-1300, -1300, 2600, 2600, isGround ? '#6E5240' : '#4A3226') +
    (isGround
      ? many(90, 3, ({ between }) =>
          disc(between(-850, 850), between(-440, 440), between(4, 22), '#7E6250', undefined, { opacity: 0.6 }),
        )
      : times(8, i => rect(-1300, -450 + i * 120, 2600, 5, '#2E1E18', 0, { opacity: 0.6 })) +
        place(rect(-360, -280, 720, 560, '#F0E8D4', 4), { turn: -3 })) +
    shine(-330, -360, 860, '#FFE0A8', 0.4) +
    place(print, { x: 0, y: -20, scale: 0.8 }) +
    disc(at.x + 14, at.y + 24, 250, '#000000', 250, { opacity: 0.22 }) +
    // What is below the glass is larger, wherever it is.
    place(
      group(
        { clip: 'M-226 0A226 226 0 1 1 226 0A226 226 0 1 1 -226 0Z' },
        rect(-300, -300, 600, 600, isGround ? '#7E6250' : '#F8F2E2') +
          place(print, { x: -at.x * 1.9, y: (-20 - at.y) * 1.9, scale: 1.7 }),
      ) +
        disc(0, 0, 232, 'none', 232, { stroke: '#B8863E', strokeWidth: 28 }) +
        disc(0, 0, 232, 'none', 232, { stroke: '#F0D088', strokeWidth: 7 }) +
        line('M-150 -100Q-110 -170 -30 -184', '#FFFFFF', 15, { opacity: 0.6 }) +
        line('M172 172L330 330', '#B8863E', 34) +
        line('M250 250L460 460', '#5A2E22', 54),
      at,
    ) +
    place(pinch('#DCA888', /\b(?:detective|inspector|sherlock)\b/.test(told) ? '#7A6248' : '#3A4258'), {
      x: at.x + 330,
      y: at.y + 330,
      turn: 24,
    });
  // The zoom waits until 0.4, the moment when the glass has arrived.
  return seen(scene, mix(1, 1.2, done(t, 0.4, 1)), 0, 0) + edges(0.65);
}

/** Ice that turns in a glass. */
function whisky(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop every event counts as over: the glass is full, the stream is gone and the bottle has
  // been moved away. Only the ice, the lights and the smoke still move, as they follow `time`.
  const t = stage.isLoop ? 1 : time;
  const pours = /\bpour\w*|\bfill\w*/.test(told);
  // Measured upwards from the foot of the glass, so more negative is fuller: -10 is nearly empty
  // and -150 is full. Without pouring it is full from the start.
  const level = pours ? mix(-10, -150, done(t, 0.1, 0.7)) : -150;
  const cube = (x: number, y: number, turn: number) =>
    place(
      rect(-52, -52, 104, 104, '#FFFFFF', 17, { opacity: 0.45 }) +
        line('M-36 -36H20M-36 -36V10', '#FFFFFF', 8, { opacity: 0.8 }),
      { x, y, turn },
    );
  // The glass widens upwards, so the drink widens with its level: half its width is 166 at 0 and
  // 178 at -150, and the surface uses the same sum to meet the sides. The cubes are placed from
  // `level` and rise with it. The stream ends at 330 + `level`, because the glass stands at y 330;
  // it runs from 0.12 to 0.72, close to the filling time, while the bottle leaves only from 0.74.
  const scene =
    sky(['#14101E', '#2A1E2E', '#4A2E30'], -450, 100) +
    many(24, 4, ({ between, pick }, i) =>
      disc(
        between(-850, 850),
        between(-400, 20),
        between(20, 60),
        pick(['#FFB45A', '#FF6A5A', '#7AD0FF', '#FFE09A']),
        undefined,
        { opacity: 0.22 + 0.08 * sway(time, 1, i / 7) },
      ),
    ) +
    rect(-1300, 100, 2600, 1200, '#4E2C1E') +
    rect(-1300, 92, 2600, 15, '#8A5232') +
    times(5, i => rect(-1300, 170 + i * 62, 2600, 4, '#2E1810', 0, { opacity: 0.6 })) +
    shine(0, 160, 620, '#FFB45A', 0.5) +
    disc(0, 336, 230, '#000000', 26, { opacity: 0.45 }) +
    disc(40, 350, 300, '#E0902E', 26, { opacity: 0.25 }) +
    place(
      fill('M-190 -300H190L164 0Q0 26 -164 0Z', '#FFFFFF', { opacity: 0.16 }) +
        fill(`M${-166 + level * 0.08} ${level}H${166 - level * 0.08}L156 -22Q0 4 -156 -22Z`, '#C8701E') +
        disc(0, level, 166 - level * 0.08, '#F0A848', 17) +
        cube(-60 + 8 * sway(time, 1), level + 34, 12 + 5 * sway(time, 1)) +
        cube(64 + 7 * sway(time, 1, 0.4), level + 20, -17 + 5 * sway(time, 1, 0.3)) +
        fill('M-158 -30Q0 -6 158 -30L150 0Q0 26 -150 0Z', '#FFFFFF', { opacity: 0.3 }) +
        line('M-166 -270L-146 -50', '#FFFFFF', 13, { opacity: 0.6 }) +
        line('M150 -270L140 -150', '#FFFFFF', 8, { opacity: 0.4 }),
      { y: 330 },
    ) +
    (pours
      ? place(
          fill('M-60 0V-260Q-60 -330 -24 -350V-460H24V-350Q60 -330 60 -260V0Z', '#7A4A22', { opacity: 0.9 }) +
            rect(-52, -220, 104, 130, '#F0E4C4', 4),
          { x: mix(700, 420, done(t, 0, 0.1)) + 400 * done(t, 0.74, 0.9), y: -120, turn: -118 },
        ) + (t > 0.12 && t < 0.72 ? line(`M8 -330Q-8 -100 -6 ${330 + level}`, '#E0902E', 17) : '')
      : '') +
    (/\b(?:cigar\w*|smok\w*|ashtray)\b/.test(told)
      ? place(
          disc(0, 0, 110, '#7A94A0', 22) +
            disc(0, -6, 84, '#2E4450', 14) +
            line('M-10 -14L100 -34', '#F4EEE4', 15) +
            disc(104, -35, 8, '#FF7A2A'),
          { x: 440, y: 320 },
        ) + place(steam(time, 1, '#D8DCE8'), { x: 540, y: 280, scale: 1.8 })
      : '') +
    (/\b(?:gun|pistol|revolver)\b/.test(told)
      ? place(
          fill('M-150 -44H130V4H-60L-84 22L-108 90H-186L-160 10Z', '#2E323E') + rect(-150, -44, 280, 15, '#5A6272', 4),
          { x: -440, y: 330 },
        )
      : '');
  // A loop uses fixed values for zoom and shift, 1.08 and 18, so that its ends meet.
  return seen(scene, stage.isLoop ? 1.08 : mix(1, 1.24, time), 0, mix(0, 60, stage.isLoop ? 0.3 : time)) + edges(0.65);
}

/**
 * Words for people, shared by the entries that can show somebody. `whisky` leaves them out, as it
 * draws no person and names people under `unless`.
 */
const WHO = `${ANYBODY} detective inspector police policeman policewoman officer suspect prisoner lawyer client`;
const LOOK = `${WORN} night dark old slow noir crime rain`;

/**
 * `satisfies` checks each entry against Tableau but keeps the exact keys, so a misspelt scene name
 * fails to compile. In `cell`, "bars" speaks for the scene and the single "bar" against it, so
 * keep the two apart when editing. None of the patterns has a g flag; with one, `test` would
 * remember its position and could give different answers for the same text.
 */
export const desks = {
  office: {
    tells: [
      /\b(?:detective|inspector|investigator|private eye|noir|femme fatale|dame|blinds)\b/,
      /\b(?:office|desk|dame|blinds)\b/,
    ],
    unless:
      /\b(?:gun|body|board|photo\w*|window|puts?|two|runs?|robot|cat|dog|burn\w*|police station|phone rings|sleep\w*|letter|diner|knife)\b/,
    shows: `${WHO} ${LOOK} investigator private eye femme fatale office desk sit wait ceiling fan blind smoke cigarette whisky whiskey lamp light neon sign city walk in into enter come step visitor widow new case door look up late feet dame shadow curl throw stripe wall red word take off private`,
    draw: office,
  },
  questioned: {
    tells: [
      /\b(?:interrogat\w*|suspects?|questions?|questioning|questioned)\b/,
      /\b(?:room|table|lamp|detectives?|police\w*|suspect|inspector|cops?|officers?|light)\b/,
    ],
    unless: /\b(?:board|photo\w*|walks? in|runs?|chas\w*|school|teacher|train|robot|alien|quiz|everybody|passengers)\b/,
    shows: `${WHO} ${LOOK} interrogation interrogate question room table lamp swing sway over light cop two sit across handcuff handcuffed slam hand silent talk confess mirror shadow sweat nervous murder killer`,
    draw: questioned,
  },
  cell: {
    tells: [
      /\b(?:prison\w*|jail\w*|cell|dungeon|bars|inmate|convict)\b/,
      /\b(?:sits?|sitting|looks?|looking|moon|window|clos\w*|shuts?|slams?|alone|bars|locked|door|waits?)\b/,
    ],
    unless:
      /\b(?:bars? of (?:gold|chocolate)|escap\w*|digs?|tunnel|dragon|cat|dog|mouse|rat|two|skeleton|keys?|cell phone|phone|walks?|runs?|fight\w*|sells?|bar\b|spaceship|monster)\b/,
    shows: `${WHO} ${LOOK} prison jail cell dungeon bar inmate convict sit look moon moonlight window close shut slam alone lock door wait bench bunk bed star stone castle torch thief king queen knight innocent behind through up steel`,
    draw: cell,
  },
  typewriter: {
    tells: [/\btypewriter\b/],
    unless: /\b(?:cat|blood|burn\w*|throws?|shop|robot|falls?|monkey)\b/,
    shows: `${WHO} ${LOOK} typewriter type write hand finger key page paper letter line word novel book writer author itself own ghost story alone table desk lamp whisky coffee close-up closeup loop late vintage`,
    draw: typewriter,
  },
  lens: {
    tells: [/\b(?:magnifying glass|magnifier|loupe)\b/],
    unless: /\b(?:ants?|burn\w*|sun|eye|child|kid|cat|dog|insects?|bug)\b/,
    shows: `${WHO} ${LOOK} magnifying glass magnifier loupe fingerprint print footprint shoeprint map blood stain clue trace look hold over move through find see ground mud table sherlock holmes examine study inspect close-up closeup`,
    draw: lens,
  },
  whisky: {
    tells: [/\b(?:whisk(?:e)?y|bourbon|scotch)\b/, /\b(?:glass|ice|tumbler|pour\w*|table|bar|desk)\b/],
    unless:
      /\b(?:man|woman|he|she|girl|boy|detective|drinks?|poison\w*|throws?|breaks?|gun on|cowboy|friends|two|powder)\b/,
    shows: `${LOOK} whisky whiskey bourbon scotch glass ice cube tumbler pour fill table bar desk bottle cigarette cigar smoke ashtray gun pistol revolver lamp light turn melt clink calm lonely counter wood amber loop next beside`,
    draw: whisky,
  },
} satisfies Record<string, Tableau>;
