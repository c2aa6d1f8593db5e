/*
 * Turns a story text and a time into SVG markup for six scenes of crime, mourning, menace and
 * harbour fog. Patterns tested on stage.told settle the weather, the place and the people, and
 * time or a value made from it drives the movement. Some scenes swap time for a fixed value when
 * stage.isLoop is set, so the story stands still while rain, lights or legs go on. People are
 * drawn straight into the markup through helpers such as afoot, not through stage.player. Painting
 * order is depth, and flashes or dark added after seen lie over the finished view. The closing
 * table links each scene to its patterns and words.
 */
import { place } from '../../../assets/src/lib/svg';
import { afoot, type Walker } from './afoot';
import { umbrella } from './brolly';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { backOf, isHer, oneIn, TONES } from './pair';
import { fog, port } from './quays';
import { falling, flakes, splashes } from './rain';
import { ANYBODY, WET, WORN } from './words';

/** What is left of a crime, who stands below a window, who is mourned, and who runs with the money. */

/** He only stands there. With each look he is nearer. */
function watcher(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the moment is held at 0.2, ahead of the first blink, so he stays far off and neither
  // blink nor lightning comes. The rain and the curtains use time itself and go on moving.
  const t = stage.isLoop ? 0.2 : time;
  const isGarden = /\b(?:garden|yard|field|lawn)\b/.test(told);
  // She has to be the one who stands or watches, with at most one word in between, and no man may
  // be in the story. "A woman looks out at a man" therefore still gives a man.
  const isWoman =
    /\b(?:woman|girl|lady) (?:\w+ )?(?:stand|watch|look|star)/.test(told) &&
    !/\bman\b/.test(told.replace(/\bwoman/g, ''));
  // Near-black throughout, so the figure reads as a shadow; the one bright point on it is the eye
  // added in the scene.
  const who: Walker = {
    skin: '#1A1624',
    hair: '#0C0A14',
    coat: '#100D1A',
    legs: '#0C0A14',
    isLong: isWoman,
    isMan: !isWoman,
    hat: isWoman ? undefined : 'fedora',
    cut: 'coat',
  };
  // Lightning, or a blink: and he has moved.
  const blinks = [0.42, 0.72];
  // The place changes in a jump at 0.42 and again at 0.72, the very moments when shut is at its
  // peak.
  const near = t < blinks[0]! ? 0 : t < blinks[1]! ? 1 : 2;
  // A sharp peak around each blink: 1 at its moment, 0 once 0.035 away. At t 0.434 it is 1 - 0.014
  // / 0.035 = 0.6. The leading 0 keeps it from going negative between blinks.
  const shut = Math.max(0, ...blinks.map(at => 1 - Math.abs(t - at) / 0.035));
  // Each place is lower in the picture and taller than the last, which brings him nearer. Index
  // near is 0, 1 or 2, so there must be three entries.
  const spot = [
    { x: 150, y: 130, high: 230 },
    { x: 140, y: 200, high: 340 },
    { x: 130, y: 340, high: 560 },
  ][stage.isLoop ? 0 : near]!;
  const figure = afoot(who, { ...spot, flip: true, mien: { nod: -12 } });
  // The shadow and the eye are worked out from spot, so they follow him at every size; at high 560
  // the eye lies 502 above his feet. In wet weather the blink is a white flash at up to half
  // strength, painted here, behind the room, so it lights only the view outside.
  const scene =
    sky(['#0A0E26', '#1C2650', '#3A4670'], -450, 60) +
    times(
      9,
      i =>
        rect(-900 + i * 210, -190 - ((i * 71) % 90), 196, 320, i % 2 ? '#161C3A' : '#1A2144') +
        (i === 6 ? rect(-830 + i * 210, -130, 44, 60, '#E8A858', 3) : ''),
    ) +
    (isGarden
      ? rect(-1300, 40, 2600, 900, '#16302E') +
        times(22, i => rect(-1000 + i * 96, -20, 60, 96, '#24303E', 6)) +
        times(5, i => disc(-600 + i * 300, 30, 110, '#12262A', 90)) +
        disc(330, -330, 50, '#F0F0E0') +
        shine(330, -330, 360, '#B8C8F0', 0.6)
      : rect(-1300, 60, 2600, 900, '#22284A') +
        rect(-1300, 60, 2600, 12, '#4A5280') +
        rect(150, -330, 17, 470, '#0A0C1E') +
        line('M158 -330Q158 -380 90 -380', '#0A0C1E', 13) +
        disc(84, -366, 26, '#FFF0C0') +
        shine(84, -360, 360, '#FFCF7A', 0.8) +
        fill('M40 -350L-190 460H360L126 -350Z', '#FFDC90', { opacity: 0.14 })) +
    fill(
      `M${spot.x - 30} ${spot.y}L${spot.x - 140} ${spot.y + 160}H${spot.x + 40}L${spot.x + 30} ${spot.y}Z`,
      '#05060F',
      { opacity: 0.4 },
    ) +
    figure.body +
    figure.arm +
    disc(spot.x - spot.high * 0.045, spot.y - spot.high * 0.897, spot.high * 0.008 + 1.5, '#FFF4C8') +
    (WET.test(told) ? falling(150, 4, time, { long: 60 }) : '') +
    rect(-1300, -1300, 2600, 2600, '#E8F0FF', 0, { opacity: WET.test(told) ? 0.5 * shut : 0 });
  // The wall is one big square with the window as an inner outline, and the evenodd rule turns
  // that inner part into a hole. The curtain is drawn once and mirrored for the right side.
  const room =
    fill('M-1400 -1400H1400V1400H-1400ZM-480 -400V320H480V-400Z', '#1C1524', { fillRule: 'evenodd' }) +
    line('M-480 -400V320H480V-400Z', '#4A3A48', 28) +
    line('M0 -400V320M-480 -60H480', '#4A3A48', 15) +
    fill('M-540 330H540L570 366H-570Z', '#5E4A56') +
    [-1, 1]
      .map(side =>
        place(
          fill(`M0 -470H${250 + 8 * sway(time, 1)}Q200 0 ${236 + 10 * sway(time, 1, 0.2)} 430H0Z`, '#5A2E44') +
            times(4, i =>
              fill(`M${30 + i * 52} -470h20Q${36 + i * 46} 0 ${44 + i * 50} 430h-22Z`, '#000000', { opacity: 0.2 }),
            ),
          { x: side * 640, flip: side > 0 },
        ),
      )
      .join('');
  // Only the view outside zooms, while the room keeps its scale of 1.34, so the outside seems to
  // draw closer. In dry weather shut blacks out everything at 0.96, which covers the jump from one
  // place to the next.
  return (
    seen(scene, mix(1.16, 1.26, t), 30, -20) +
    place(room, { scale: 1.34, y: 30 }) +
    rect(-1300, -1300, 2600, 2600, '#05040A', 0, { opacity: WET.test(told) ? 0 : 0.96 * shut }) +
    edges(0.6)
  );
}

/**
 * Tried from the top, and the first pattern that fits wins: a story with a gun and a glove shows
 * the gun. The last pattern takes anything else and shows a knife, so new entries belong above it.
 * The drawings are centred near 0, 0 because the scene turns and scales them about that point.
 */
const LYING: readonly (readonly [RegExp, string])[] = [
  [
    /\b(?:watch|pocketwatch)\b/,
    line('M-190 30Q-90 -70 0 -60M0 60Q90 90 190 20', '#7A4A2C', 44) +
      disc(0, 0, 96, '#D8A84A') +
      disc(0, 0, 78, '#FFF6E0') +
      line('M0 0V-50M0 0L36 18', '#2A1E2A', 9) +
      line('M-60 -40L-10 0L-34 50M-10 0L56 -34M-10 0L30 62', '#8A94A4', 5),
  ],
  [
    /\b(?:gun|pistol|revolver)\b/,
    fill('M-160 -50H150V6H-60L-84 26L-112 130H-196L-168 12Z', '#2E323E') +
      rect(-160, -50, 310, 19, '#5A6272', 4) +
      line('M-74 8Q-66 56 -28 48Q-8 38 -14 18', '#2E323E', 11),
  ],
  [
    /\bgloves?\b/,
    rect(-90, -40, 150, 110, '#2A2630', 34) +
      times(4, i => line(`M${-70 + i * 38} -20L${-84 + i * 44} ${-120 - (i % 3) * 12}`, '#2A2630', 32)) +
      line('M50 20Q110 0 126 -50', '#2A2630', 32) +
      rect(-94, 46, 158, 30, '#4A4452', 8),
  ],
  [
    /\bshoes?\b|\bheels?\b/,
    fill('M-130 20L-110 -90Q-90 -130 -40 -104Q40 -50 130 -20Q180 -6 184 20H90Q0 0 -70 -66L-104 20Z', '#C8283E'),
  ],
  [
    /\bglasses\b|\bspectacles\b/,
    [-90, 90]
      .map(
        x =>
          disc(x, 0, 72, '#BFE0F0', 60, { opacity: 0.5 }) +
          disc(x, 0, 72, 'none', 60, { stroke: '#2A2430', strokeWidth: 13 }),
      )
      .join('') +
      line('M-18 -10Q0 -30 18 -10M-162 -10L-240 -60M162 -10L240 -60', '#2A2430', 13) +
      line('M60 -40L100 0L70 44M100 0L140 -20', '#FFFFFF', 5),
  ],
  [
    /\bphone|\bmobile/,
    rect(-62, -120, 124, 240, '#16181F', 20) +
      rect(-50, -100, 100, 196, '#3A5A78', 6) +
      line('M-50 -60L10 0L-30 60M10 0L50 -70M10 0L50 50', '#E0ECF8', 5),
  ],
  [
    /\bletter|\bnote\b|\bphoto/,
    rect(-130, -90, 260, 180, '#F4ECD8', 4) +
      times(5, i => line(`M-104 ${-56 + i * 28}H${[100, 70, 96, 50, 20][i]}`, '#5A5A78', 8)),
  ],
  [
    /./,
    fill('M-40 -24H240Q290 0 190 30H-40Z', '#DCE4EC') +
      line('M-30 -14H220', '#FFFFFF', 6) +
      rect(-200, -30, 170, 62, '#4A2E24', 14) +
      disc(-150, 0, 8, '#C8A060') +
      disc(-90, 0, 8, '#C8A060'),
  ],
];

/** A number beside it, and a flash. */
function evidence(time: number, stage: Stage) {
  const { told } = stage;
  // Used for the marker only. At 0.5 it has long since landed, so a loop shows it standing.
  const t = stage.isLoop ? 0.5 : time;
  const isBloody = /\bblood\w*|\bmurder\w*|\bkill\w*/.test(told);
  const isStreet = /\b(?:street|road|pavement|ground|alley|outside|rain)\b/.test(told);
  const isSnow = /\bsnow/.test(told);
  // Counts on told holding at least one character, as the last pattern in LYING then fits and find
  // has an entry to return.
  const thing = LYING.find(([word]) => word.test(told))![1];
  const outline = /\bchalk|\boutline/.test(told);
  // Two camera flashes, at 0.34 and 0.66, each gone 0.05 to either side. At time 0.36 this is 0.6,
  // which gives the white sheet an opacity of 0.51. It reads time and not t, so a loop flashes as
  // well.
  const flash = Math.max(0, ...[0.34, 0.66].map(at => 1 - Math.abs(time - at) / 0.05));
  // Runs from 0 to 1 between 0.1 and 0.22 and drops the number from y -600, above the picture, to
  // 190, before the first flash.
  const marker = done(t, 0.1, 0.22);
  // Snow wins over street, and street over the wooden floor, which is what remains when no place
  // is told. The word rain alone also counts as street.
  const floor = isSnow
    ? rect(-1300, -1300, 2600, 2600, '#D0DCEE') +
      many(24, 4, ({ between }) => disc(between(-850, 850), between(-440, 440), between(60, 170), '#E4ECF8', 34))
    : isStreet
      ? rect(-1300, -1300, 2600, 2600, '#343A50') +
        times(9, row =>
          times(11, i =>
            rect(
              -1240 + i * 230 + (row % 2) * 110,
              -460 + row * 106,
              220,
              98,
              (i + row) % 3 ? '#3C4460' : '#424A68',
              20,
            ),
          ),
        )
      : rect(-1300, -1300, 2600, 2600, '#6A4632') +
        times(
          10,
          i =>
            rect(-1300, -450 + i * 96, 2600, 89, i % 2 ? '#74503A' : '#6E4A36') +
            rect(-800 + ((i * 431) % 1500), -450 + i * 96, 6, 89, '#4A2E20'),
        );
  // A chalk outline takes the place of both the object and the ruler. Blood lies beneath either of
  // them. The blue light takes the positive half of the sway and the red light the negative half,
  // so the two take turns and are not lit together.
  const scene =
    floor +
    shine(-300, -300, 900, '#FFE8C0', 0.34) +
    (isBloody
      ? disc(90, 60, 230, '#8E1220', 120) +
        disc(300, 130, 60, '#8E1220', 34) +
        disc(-190, 120, 34, '#8E1220', 20) +
        disc(370, 40, 20, '#8E1220', 13) +
        fill('M-40 20Q60 -20 180 10Q100 40 -40 20Z', '#C83A44', { opacity: 0.6 })
      : '') +
    (outline
      ? place(
          line(
            'M-80 -330Q0 -400 70 -330Q90 -270 50 -230L230 -330L270 -270L110 -130V90L190 390H110L10 150L-90 390H-170L-90 90V-130L-310 -60L-320 -130L-60 -230Q-100 -270 -80 -330Z',
            '#FFFFFF',
            15,
            { opacity: 0.9 },
          ),
          { scale: 0.82, y: 10 },
        )
      : disc(20, 60, 230, '#000000', 60, { opacity: 0.25 }) + place(thing, { x: 0, y: 10, turn: -14, scale: 1.2 })) +
    // A yellow number stands beside it.
    place(
      fill('M-70 0L0 -150L70 0Z', '#F4C83A') +
        fill('M0 -150L70 0L110 -26L30 -160Z', '#C89A1E') +
        line('M-12 -74L6 -88V-26', '#1A1A22', 13),
      { x: 420, y: mix(-600, 190, marker), scale: 1.1 },
    ) +
    (outline
      ? ''
      : place(
          rect(0, 0, 300, 34, '#F4F0E4', 3) +
            times(11, i => line(`M${14 + i * 27} 0v${i % 2 ? 14 : 24}`, '#1A1A22', 5)),
          { x: -230, y: 250, turn: -3 },
        )) +
    (WET.test(told) ? splashes(time, 34, -430, 440, { size: 40, flat: 0.65 }) : '') +
    shine(-700, -300, 760, '#3A7AFF', 0.3 * Math.max(0, sway(time, 4))) +
    shine(700, -300, 760, '#FF3A4A', 0.3 * Math.max(0, -sway(time, 4)));
  // A loop holds the zoom at 1.1, so there is no leap when it starts again. The flash comes after
  // seen and covers the whole frame whatever the zoom.
  return (
    seen(scene, stage.isLoop ? 1.1 : mix(0.96, 1.3, time), 0, 20) +
    rect(-1300, -1300, 2600, 2600, '#FFFFFF', 0, { opacity: 0.85 * flash }) +
    edges(0.65)
  );
}

/** Black umbrellas, and one flower. */
function funeral(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Rain is the default here: it falls unless a word beginning with sun or snow is told. It also
  // decides whether anybody has an umbrella.
  const isWet = !/\b(?:sun\w*|snow\w*)\b/.test(told);
  const isSnowing = /\bsnow/.test(told);
  const throws = /\b(?:throws?|drops?|lays?|puts?|places?)\b/.test(told);
  // The colour has to stand directly before rose or flower. "A white rose" looks up white; "a
  // rose" finds no colour and falls back to red.
  const flower = TONES[/\b(white|yellow|pink) (?:rose|flower)/.exec(told)?.[1] ?? 'red']!;
  // The throw comes in three stages that do not overlap: the step forward from 0.06 to 0.36, the
  // reach from 0.36 to 0.5, then the fall from 0.5 to 0.8. Without a throwing word, step and falls
  // stay 0 and the mourner keeps still.
  const step = throws ? done(t, 0.06, 0.36) : 0;
  const falls = throws ? done(t, 0.5, 0.8) : 0;
  // A man needs a male word and a no from isHer; every other story gets a woman.
  const isMan = /\b(?:man|he|boy|son|husband|father)\b/.test(told) && !isHer(told);
  // The spread comes first, so the mourning clothes after it replace whatever oneIn chose.
  const mourner: Walker = {
    ...oneIn(isMan ? 'a man' : 'a woman'),
    crown: false,
    coat: '#1E1C2A',
    cut: isMan ? 'coat' : 'dress',
    legs: '#16141F',
  };
  const x = mix(-430, -240, step);
  // The arm reaches for this point and the flower starts from it, so both must go on using the
  // same value.
  const hand = [x + mix(60, 150, done(t, 0.36, 0.5)), mix(120, 40, done(t, 0.36, 0.5))] as const;
  // The stride is 20 only while step is under way, so the legs are at rest before and after. The
  // far hand is held beside the umbrella's handle, which is placed at x + 44, -66; move one and
  // the other has to follow.
  const her = afoot(mourner, {
    x,
    y: 372,
    high: 600,
    lean: 5 * step,
    step: step * 2,
    stride: step > 0 && step < 1 ? 20 : 0,
    hand: throws ? hand : undefined,
    far: [x + 50, -70],
    mien: { nod: 14, brow: -1, shut: 0.5 },
  });
  // Nine backs in a row, 180 apart. Hair and coats repeat every three and umbrella colours every
  // two, so neighbours differ without any chance being involved. Umbrellas are added only when it
  // is wet.
  const guests = times(9, i => {
    const gx = -720 + i * 180 + (i % 2) * 20;
    return place(
      place(
        backOf(
          {
            skin: '#C89A80',
            hair: ['#2A2030', '#6A646C', '#4A2E24'][i % 3]!,
            coat: ['#23222F', '#1C1B28', '#2A2838'][i % 3]!,
            isLong: i % 3 === 2,
            isMan: i % 3 !== 2,
          },
          6,
          true,
        ),
        { scale: 0.46 },
      ) +
        (isWet
          ? place(umbrella(['#1A1924', '#23222F'][i % 2]!, 1, time), {
              x: 40,
              y: -100 - (i % 3) * 44,
              scale: 0.66 + (i % 2) * 0.1,
            })
          : ''),
      { x: gx, y: 120 + (i % 2) * 12 },
    );
  });
  // Across, the flower moves evenly; downwards it follows the square, so it gathers speed like a
  // falling thing. Halfway, from a hand at -90, 40, it is at x -10 but only at y 126, a quarter of
  // the way down. It ends at y 372, inside the grave.
  const rose = { x: mix(hand[0] + 10, 60, falls), y: mix(hand[1] + 4, 372, falls * falls) };
  // The flower goes between the mourner's body and arm, so it passes in front of the coat but
  // behind the hand that holds it. The guests come before the large stone and the grave, which
  // therefore cover them where they meet.
  const scene =
    sky(isSnowing ? ['#8A98B0', '#B8C4D4', '#DCE4EC'] : ['#4A5468', '#7A8698', '#A4ACB4'], -450, 120) +
    times(7, i =>
      line(
        `M${-900 + i * 300} 120V${-200 - (i % 3) * 60}M${-900 + i * 300} -60L${-990 + i * 300} -190M${-900 + i * 300} -100L${-820 + i * 300} -230`,
        '#3E4656',
        17,
      ),
    ) +
    rect(-1300, 90, 2600, 900, isSnowing ? '#D8E0EC' : '#56665A') +
    [-620, 520, 700]
      .map((gx, i) =>
        place(
          fill('M-50 0V-130Q-50 -190 0 -190Q50 -190 50 -130V0Z', '#8A929E') +
            line('M0 -150V-80M-24 -122H24', '#5E6672', 10),
          { x: gx, y: 150 + i * 10, scale: 0.8 },
        ),
      )
      .join('') +
    guests +
    place(
      fill('M-90 0V-210Q-90 -300 0 -300Q90 -300 90 -210V0Z', '#A4ACB8') +
        fill('M40 -290Q90 -280 90 -210V0H50Z', '#000000', { opacity: 0.14 }) +
        line('M0 -240V-130M-40 -200H40', '#6A727E', 15) +
        times(3, i => rect(-54, -90 + i * 24, 108 - i * 20, 9, '#6A727E', 3)),
      { x: 330, y: 330 },
    ) +
    fill('M-130 330H260L330 420H-200Z', '#1A1614') +
    fill('M-110 344H240L290 404H-160Z', '#3A2A22') +
    rect(-60, 360, 230, 34, '#6A4430', 6) +
    disc(480, 380, 150, '#4E3C30', 50) +
    disc(x, 378, 100, '#1E2420', 12, { opacity: 0.4 }) +
    her.body +
    (throws
      ? place(
          line('M0 0V70', '#3E6A3E', 7) +
            disc(0, -6, 22, flower) +
            disc(0, -6, 11, '#000000', undefined, { opacity: 0.25 }),
          { ...rose, turn: mix(150, 420, falls) },
        )
      : '') +
    her.arm +
    (isWet
      ? place(umbrella('#16151F', 1, time), { x: x + 44, y: -66, turn: 3 }) + falling(170, 4, time, { long: 60 })
      : '') +
    (isSnowing ? flakes(time, 120) : '');
  return seen(scene, mix(1, 1.16, t), mix(0, -50, t), mix(0, 40, t)) + edges(0.6);
}

/** Nobody should be in the house. */
function handle(time: number, stage: Stage) {
  const t = turned(time, stage);
  // Two tries. The first presses to 0.6, holds until 0.4 and is let go by 0.46; the second goes
  // all the way between 0.56 and 0.74. At 34 degrees for a full press, that makes 20.4 and then
  // 34. The turn is negative because the lever points left, and that sends its end down.
  const down = done(t, 0.14, 0.34) * (1 - done(t, 0.4, 0.46)) * 0.6 + done(t, 0.56, 0.74);
  // Starts at 0.78, after the second press is complete at 0.74, so the door does not give way
  // before the handle is down.
  const open = done(t, 0.78, 1);
  // A rattle of at most 4 units to either side while the handle is let go. The sine takes radians,
  // so a tenth of the time holds nearly five swings.
  const shake = t > 0.4 && t < 0.5 ? 4 * Math.sin(t * 300) : 0;
  // The door narrows about x -1300, its hinge side, because it is moved there, scaled and moved
  // back. Its free edge goes from 500 to 320, and the lit gap starts 20 further left throughout,
  // so no crack shows between them. The lock plate is outside that group, so it is not squeezed
  // and shifts by a distance of its own. Gap, figure and light are left out until open is above 0.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#1E2438') +
    rect(520, -1300, 900, 2600, '#2A3250') +
    // A gap, a light, and who stands in it.
    (open > 0
      ? rect(mix(480, 300, open), -1300, 260, 2600, '#B8C8F0') +
        place(fill('M-60 620Q-80 100 -20 60Q-50 -110 30 -120Q110 -110 80 60Q140 100 120 620Z', '#0A0C16'), {
          x: mix(560, 420, open),
          y: 40,
        })
      : '') +
    `<g transform="translate(-1300 0) scale(${(1 - 0.1 * open).toFixed(3)} 1) translate(1300 0)">${rect(-1300, -1300, 1800, 2600, '#6A4630')}${times(9, i => line(`M${-1200 + i * 200} -500Q${-1170 + i * 200} 0 ${-1200 + i * 200} 500`, '#5A3A28', 9))}${rect(-1180, -420, 900, 840, '#5E3E2A', 10)}${line('M-290 410V-410H-1170', '#845A3E', 10)}${rect(470, -1300, 30, 2600, '#4A2E20')}</g>` +
    place(
      rect(-74, -250, 148, 500, '#B8863E', 30) +
        rect(-56, -232, 60, 464, '#E0B45E', 22, { opacity: 0.5 }) +
        fill('M-24 120A24 24 0 1 1 24 120L14 190H-14Z', '#1A100A') +
        [-216, 216].map(y => disc(0, y, 13, '#7A5420')).join('') +
        place(
          disc(0, 0, 56, '#E0B45E') +
            line('M0 0H-270Q-310 0 -316 30', '#C8963E', 54) +
            line('M-10 -12H-262', '#F8DCA0', 11) +
            disc(0, 0, 34, '#F0CC78'),
          { y: -60, turn: -34 * down },
        ),
      { x: 250 - 60 * open + shake, y: 20 },
    ) +
    shine(-500, -420, 760, '#8AA8F0', 0.3) +
    (open > 0
      ? fill(`M${mix(480, 300, open)} -500L-900 900H${mix(480, 540, open)}Z`, '#B8C8F0', { opacity: 0.1 * open })
      : '');
  // The push in towards the handle ends at 0.8, just as the door begins to give.
  return seen(scene, mix(1, 1.26, done(t, 0, 0.8)), mix(0, 120, done(t, 0, 0.8)), 0) + edges(0.78);
}

/** Masks, bags, and a trail that anybody could follow. */
function robbers(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the robbers hold their places as at 0.5, when all of them are out of the door; legs,
  // banknotes and lights run on time.
  const t = stage.isLoop ? 0.5 : time;
  const isClown = /\bclown/.test(told);
  const hasPolice = /\bpolice|\bsiren/.test(told);
  // The word two settles it first, then a single robber or thief, and anything else means three.
  // The lists of coats and clown hair have three entries, so a larger count would need longer
  // lists.
  const count = /\btwo\b/.test(told) ? 2 : /\b(?:one|a) (?:masked )?(?:robber|thief)\b/.test(told) ? 1 : 3;
  const coats = ['#23222F', '#3A2A34', '#2A3444'];
  const runner = (i: number) => {
    // Each one leaves the bank 0.1 after the one before.
    const from = 0.08 + i * 0.1;
    // Stretches what is left of the time to 0 to 1, so late starters finish at the same moment.
    // For the second, from is 0.18, and at t 0.59 run is 0.41 / 0.82 = 0.5.
    const run = Math.max(0, t - from) / (1 - from);
    // Before his start there is no robber at all, so nobody stands waiting in the doorway.
    if (run <= 0) return '';
    // The window is wider than run, from -0.1 to 1.05, so he is already under way when he appears
    // and has not come to rest at the end. The goals lie 250 apart, with the first robber in
    // front.
    const x = mix(-420, 560 - i * 250, done(run, -0.1, 1.05));
    // He comes down from the door to the street in the first fifth of his run and stays at 388
    // after that.
    const y = mix(300, 388, Math.min(1, run * 5));
    const one: Walker = {
      skin: isClown ? '#F8F4F0' : '#1E1C28',
      hair: isClown ? ['#E0503E', '#3E8AC8', '#4AA85A'][i]! : '#1E1C28',
      coat: coats[i]!,
      legs: '#1E2030',
      isLong: false,
      isMan: true,
      cut: 'jacket',
    };
    // Legs go by time, so they keep running in a loop, and the 0.3 for each robber keeps the group
    // out of step.
    const drawn = afoot(one, {
      x,
      y,
      high: 560,
      lean: 13,
      step: time * 7.3 + i * 0.3,
      stride: 44,
      hand: [x + 70, y - 150],
      mien: { isGlad: isClown },
    });
    // The bag hangs from the hand that afoot returns and not from the point it was asked for, so
    // it stays with the arm as drawn.
    const [hx, hy] = drawn.hand;
    return (
      disc(x, y + 6, 90, '#1A1420', 11, { opacity: 0.35 }) +
      drawn.body +
      (isClown
        ? disc(x + 52, y - 494, 12, '#E8303A')
        : rect(x + 14, y - 518, 34, 13, '#E8C8A8', 5) + disc(x + 36, y - 511, 4, '#1A1018')) +
      place(
        fill('M-70 110Q-100 20 -30 -10H30Q100 20 70 110Q0 136 -70 110Z', '#C8A86A') +
          line('M-34 -6H34', '#8A6A34', 10) +
          line('M12 34Q-20 26 -14 48Q14 58 12 74Q0 88 -18 78M0 24V92', '#5E7A3A', 7) +
          fill('M-10 -14l-24 -26h34l10 20l18 -24l10 30z', '#7AB87A'),
        { x: hx, y: hy + 8 },
      ) +
      drawn.arm +
      times(7, k => {
        // Where a banknote is on its way, from 0 at the bag to 1 when it is gone and starts over.
        // The offsets for k and i spread the notes out. Because time is multiplied by 4, a whole
        // number, the trail meets itself when time goes from 1 back to 0.
        const own = (time * 4 + k * 0.17 + i * 0.3) % 1;
        // Over its course a note drifts 330 back and 150 down, with a sine on top for the flutter.
        return place(rect(-24, -11, 48, 22, k % 2 ? '#7AB87A' : '#9AD09A', 2) + disc(0, 0, 6, '#E8F4E0'), {
          x: hx - 30 - 330 * own,
          y: hy - 60 + 50 * Math.sin(own * 9 + k) + 150 * own,
          turn: own * 700 + k * 40,
        });
      })
    );
  };
  // The sign over the door is made of strokes, so it needs no font. With police or an alarm told,
  // the glow at the door grows from 190 to 330; the quieter version still blinks. The robbers are
  // added from last to first, so the leader is painted on top where they overlap.
  const scene =
    sky(['#6AA8D8', '#B8D8E8', '#F4E8D0'], -450, 200) +
    rect(-900, -330, 900, 660, '#D8CCB8') +
    fill('M-940 -320H40L-30 -430H-870Z', '#B8AA94') +
    times(
      5,
      i =>
        rect(-850 + i * 195, -300, 56, 620, '#F0E8D8') +
        rect(-862 + i * 195, -310, 80, 22, '#FFFFFF') +
        rect(-862 + i * 195, 300, 80, 24, '#FFFFFF'),
    ) +
    rect(-520, -70, 190, 400, '#3A2E38') +
    rect(-505, -55, 160, 385, '#FFE0A0') +
    place(
      line(
        'M0 0V60H20Q40 58 40 44Q40 30 20 30H0M0 0H17Q34 2 34 15Q34 30 17 30M66 60L88 0L110 60M74 40H102M130 60V0L168 60V0M192 0V60M224 0L194 32L228 60',
        '#6A5A44',
        11,
      ),
      { x: -548, y: -400, scale: 1 },
    ) +
    times(
      5,
      i =>
        rect(60 + i * 230, -260 - ((i * 83) % 120), 214, 640, ['#C88A6A', '#A8B0BC', '#D8A880'][i % 3]!) +
        times(4, j => rect(94 + i * 230 + (j % 2) * 86, -210 + Math.floor(j / 2) * 130, 50, 74, '#5E6A80', 3)),
    ) +
    rect(-1300, 320, 2600, 900, '#8A8C98') +
    rect(-1300, 320, 2600, 14, '#C8CAD2') +
    (hasPolice || /\balarm\b/.test(told)
      ? shine(-425, -180, 330, '#FF3A3A', 0.8 * Math.max(0, sway(time, 6)))
      : disc(-425, -120, 20, '#E0303A') + shine(-425, -120, 190, '#FF3A3A', 0.8 * Math.max(0, sway(time, 6)))) +
    place(
      rect(-230, -230, 460, 220, '#E8E8EC', 20) +
        rect(-210, -210, 170, 90, '#3A4A64', 10) +
        rect(-20, -216, 230, 196, '#23222F', 6) +
        disc(-140, 0, 46, '#1A1A24') +
        disc(140, 0, 46, '#1A1A24') +
        disc(-140, 0, 20, '#8A90A0') +
        disc(140, 0, 20, '#8A90A0'),
      { x: 600, y: 350, flip: true },
    ) +
    times(count, i => runner(count - 1 - i)) +
    (hasPolice
      ? shine(-800, 100, 700, '#3A7AFF', 0.7 * Math.max(0, sway(time, 5))) +
        shine(800, 100, 700, '#FF3A4A', 0.7 * Math.max(0, -sway(time, 5)))
      : '');
  // The place around seen shakes the finished view up and down by a small amount, while the edges
  // stay still.
  return place(seen(scene, mix(1, 1.08, time), mix(-40, 30, time), 10), { y: 2 * sway(time, 9) }) + edges(0.45);
}

/** Cranes, and then hardly any. */
function harbourfog(time: number, stage: Stage) {
  const { told } = stage;
  // Without one of these words it is night, which also changes the port, the water and the ship.
  const isDay = /\b(?:dawn|morning|sunrise|day)\b/.test(told);
  // The fog thickens from 0.3 to 0.95 over the film; a loop keeps 0.6 so that its ends agree.
  const thick = stage.isLoop ? 0.6 : mix(0.3, 0.95, time);
  // All three banks of fog are painted last, over the ship and the port, so thick governs how much
  // of both can be seen. The ship grows from 0.6 to 0.98 as it comes in. The horn's three rings
  // are a third of a cycle apart and fade as they widen: a third of the way through, a ring has a
  // radius of 200 and an opacity of about 0.27.
  const scene =
    sky(isDay ? ['#7A8AA0', '#A8B4C0', '#D8D8D4'] : ['#101A34', '#2E4062', '#6A7E98'], -450, 160) +
    place(port(time, isDay ? '#7A869A' : '#22305A', isDay ? '#56627A' : '#141E3C', !isDay), { y: 160 }) +
    rect(-1300, 186, 2600, 1200, isDay ? '#7E8E9E' : '#26385E') +
    times(15, i =>
      rect(
        -900 + ((i * 397) % 1900) + 20 * sway(time, 1, i / 7),
        206 + i * 17,
        120 + (i % 4) * 40,
        6,
        isDay ? '#C8D4DC' : '#7A94BC',
        3,
        { opacity: 0.5 },
      ),
    ) +
    // It comes out of it, with a light at its mast.
    place(
      fill('M-430 -40H390L300 130H-330Z', isDay ? '#3E4A60' : '#0E1630') +
        rect(-330, -170, 300, 132, isDay ? '#C8CCD0' : '#26345A', 8) +
        rect(-270, -250, 170, 82, isDay ? '#B8BCC4' : '#1E2A4C', 6) +
        rect(-210, -350, 70, 104, '#8A2E34') +
        line('M170 -40V-330', '#0E1630', 13) +
        disc(170, -336, 13, '#FFF4C8') +
        shine(170, -336, 360, '#FFE6A0', 0.9) +
        times(7, i => disc(-300 + i * 42, -110, 12, '#FFD080')) +
        line('M-390 20H350', '#C8404A', 10),
      {
        x: stage.isLoop ? 0 : mix(330, -60, time),
        y: 260 + 6 * sway(time, 1),
        scale: stage.isLoop ? 0.9 : mix(0.6, 0.98, time),
      },
    ) +
    (/\bhorn\b/.test(told)
      ? times(3, i =>
          disc(mix(230, -240, time), -30, 90 + 330 * ((time * 3 + i / 3) % 1), 'none', undefined, {
            stroke: '#FFFFFF',
            strokeWidth: 7,
            opacity: 0.4 * (1 - ((time * 3 + i / 3) % 1)),
          }),
        )
      : '') +
    fog(time, 60, 3, thick) +
    fog(time, 190, 5, thick) +
    fog(time, 330, 8, thick);
  return seen(scene, mix(1.02, 1.1, stage.isLoop ? 0.5 : time), 0, 0) + edges(0.55);
}

/**
 * Shared words for the scenes with people in them; like LOOK, they are joined into the shows lists
 * with spaces.
 */
const WHO = `${ANYBODY} robber thief police detective forensic mourner family widow`;
const LOOK = `${WORN} night dark old creepy scary slowly slow rain`;

/**
 * None of these entries has players, since the scenes draw their own figures. The key is separate
 * from the function's name, as with bankrobbers, which is drawn by robbers, so renaming one does
 * not rename the other.
 */
export const traces = {
  watcher: {
    tells: [
      /\b(?:man|woman|someone|somebody|figure|stranger|shadow|he|girl)\b/,
      /\b(?:stand\w*|watch\w*|star\w*|looks? up)\b/,
      /\b(?:garden|yard|lawn|outside (?:the|her|his|my) (?:window|house)|(?:from|across) the street|(?:her|my|his|the) window|under a (?:street ?)?(?:lamp|light))\b/,
      /\b(?:window|garden|yard|watch\w*|house)\b/,
    ],
    unless:
      /\b(?:cat|dog|letter|smok\w*|cigar\w*|train|bus|car|flat|block|opposite|sings?|guitar|serenad\w*|rose|kiss\w*|snowman|inside|lightning|falls?|jumps?|climbs?|detective|from the harbou?r|body|fete|alien|ufo|scarecrow|plants?|flowers?|police|ghost in|looks? out of the window (?:at|into) the|rain on|child\w*|kids?|phone|mirror|curtain)\b/,
    shows: `${WHO} ${LOOK} stand watch stare look up garden yard lawn outside window house street across from under lamp streetlamp light still figure stranger shadow see near nearer closer come home`,
    draw: watcher,
  },
  evidence: {
    tells: [
      /\b(?:knife|dagger|gun|pistol|revolver|gloves?|watch|shoes?|glasses|phone|outline|evidence|weapon|heel)\b/,
      /\b(?:on the (?:\w+ )?(?:floor|ground|street|carpet|pavement|road)|crime scene|evidence|chalk|in the snow)\b/,
    ],
    unless:
      /\b(?:man|he|she|picks?|takes?|hand|table|throws?|walk\w*|dances?|runs?|hears?|puts?|kitchen|cinderella|glass slipper|cat|dog|footprints?|watch(?:es|ing)|police (?:officer|car)|drops? (?:her|his)|rings?|buzz\w*)\b/,
    shows: `${LOOK} knife dagger gun pistol revolver glove watch pocketwatch shoe heel glass glasses phone outline evidence weapon floor ground street carpet pavement road crime scene chalk snow lie bloody blood break broken murder body number marker flash photo camera close-up closeup wet red stop`,
    draw: evidence,
  },
  funeral: {
    tells: [
      /\b(?:funeral|burial|cemetery|graveyard|grave|coffin)\b/,
      /\b(?:umbrellas?|rain\w*|rose|flowers?|mourn\w*|black|cr(?:y|ies|ying)|people|family|snow\w*)\b/,
    ],
    unless:
      /\b(?:zombie\w*|hand|vampire|ghost|digs?|dragon|cat|dog|dances?|viking|fire|burn\w*|opens?|wakes?|pet|hamster|skeleton|night|moon)\b/,
    shows: `${WHO} ${LOOK} funeral burial cemetery graveyard grave gravestone coffin umbrella rose flower mourn black cry people stand around throw drop lay put place onto into red white last goodbye tree priest wet silent everyone`,
    draw: funeral,
  },
  handle: {
    tells: [
      /\b(?:door ?handle|door ?knob|doorknob|handle of the door)\b/,
      /\b(?:mov\w*|turn\w*|press\w*|goes down|shak\w*|rattl\w*)\b/,
    ],
    unless: /\b(?:cat|dog|car|hand turns|he|she|locker|monkey|child)\b/,
    shows: `${LOOK} door handle knob doorknob move turn press go down shake rattle itself open bedroom room someone somebody close-up closeup light outside`,
    draw: handle,
  },
  bankrobbers: {
    tells: [/\bbank\b/, /\b(?:robb\w*|masks?|masked|thie(?:f|ves)|heist|bags|money|gang)\b/],
    unless:
      /\b(?:river ?bank|vault|laser\w*|rope|drill\w*|hostages?|inside|cat|dog|goose|narrowboat|canal|dragon|piggy|grandma|granny|old (?:lady|woman)|western|cowboys?|horse)\b/,
    shows: `${WHO} ${LOOK} bank rob robbery mask masked clown heist bag money gang run out escape van door open blow fly over street three two alarm siren city day all everywhere people wait getaway`,
    draw: robbers,
  },
  harbourfog: {
    tells: [/\b(?:harbou?r|port|docks?)\b/, /\b(?:fog\w*|mist\w*)\b/],
    unless:
      /\b(?:man|woman|detective|he|she|girl|boy|body|police|throws?|boat with|pirates?|monster|viking\w*|dog|cat|people|stairs|runs?|somebody|someone)\b/,
    shows: `${LOOK} harbour harbor port dock fog mist foggy misty roll come over ship horn crane light water morning dawn sea boat hamburg quiet calm loop steamer tanker appear out cover in thick city quay`,
    draw: harbourfog,
  },
} satisfies Record<string, Tableau>;
