/*
 * Shows a letter being destroyed, either close up in a fireplace or in somebody's hands, where it
 * burns or is torn. One progress value drives both the burnt page and the height of the flames at
 * its edge, so the two have to be changed together. The told words decide about a name to read, a
 * seal, a fall into the fire, tearing, and a sink or table. Sparks and scraps are worked out from
 * the time alone, with nothing kept between frames.
 */
import { canWrite, lettering } from '../../../../../art/lib/letters';
import { handWith } from '../../hands';
import { handOf } from '../../insert';
import { disc, done, fill, flame, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { near } from './furnishings';
import { page } from './lettered';

/** What becomes of a letter: it burns alone, or in somebody's hand, it is torn, or it goes down the river as a boat. */

const NAME = /\b(?:name|word|words|signed|signature)s? (?:of |is |was )?["“]?(\p{Lu}\p{L}{1,10})/u;

/** From so near that one can read it, as long as there is any of it. */
export function ashes(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const [, name = ''] = NAME.exec(told) ?? [];
  // The name has to be there first, since every is true for an empty list. A single letter that
  // can't be drawn drops the whole word, and the page is shown without it.
  const word =
    name && [...name.toUpperCase()].every(canWrite)
      ? lettering(name.toUpperCase(), '#5A2A3E', { hasStars: false })
      : undefined;
  const isSealed = /\bseal\b|\bwax\b/i.test(told);
  const falls = /\b(?:falls?|drops?|lets?|throws?|tosse[sd]|puts?)\b/i.test(told) ? from(0.02, 0.22) : 1;
  // With a word the burning stops at 0.56. The flame line is then at 90 - 190 * 0.56 = -16.4 on
  // the page, still below the word's patch, which reaches from -80 to -36. Without one it goes on
  // to 0.74.
  const burns = mix(0.04, word ? 0.56 : 0.74, done(time, falls < 1 ? 0.24 : 0.05, 0.98));
  const size = 2.5;
  // Squared so that the fall gets faster: halfway through, the letter has come only a quarter of
  // the way, to -907.5. When no fall is told, falls is 1 and it lies at -330 from the start.
  const y = mix(-1100, -330, falls * falls);
  const edge = y + (90 - 190 * burns) * size;
  const melts = from(0.4, 0.95);
  const seal = isSealed
    ? line(`M-20 ${-30}V${-30 + 96 * melts}M14 ${-30}V${-30 + 60 * melts}`, '#B8283A', 16) +
      disc(0, -34, 34 + 6 * melts, '#C8344A', 34 - 8 * melts) +
      disc(0, -34, 20, '#9A1E34', 20 - 6 * melts)
    : '';
  // A wide word is shrunk to 100 units; the lower limit of 60 keeps a short one from being
  // enlarged by more than 100 / 60.
  const letter = place(
    page(burns, false) +
      (word
        ? rect(-58, -80, 116, 44, '#FFFBEE') +
          place(word.drawing, { x: -50, y: -76, scale: 100 / Math.max(60, word.width) })
        : '') +
      seal,
    { x: 6 * Math.sin(clock * 2), y, scale: size, turn: mix(-34, -5, falls) + 1.5 * Math.sin(clock * 1.7) },
  );
  // Whoever lets it go is seen by their hand.
  const hand =
    falls < 1 || from(0.2, 0.4) < 1
      ? place(handWith(handOf(by[0] ?? {}), 'pinch'), { x: 70, y: -640 - 500 * from(0.16, 0.4), scale: 0.9, turn: -52 })
      : '';
  const bricks = times(12, row =>
    times(9, i =>
      rect(-700 + i * 156 - (row % 2) * 78, -1040 + row * 84, 148, 76, (row * 3 + i) % 4 ? '#3E1E1C' : '#4A2622', 6),
    ),
  );
  const sparks = many(26, 4, ({ between }, i) => {
    const own = (clock * between(0.3, 0.6) + between(0, 1)) % 1;
    return disc(
      between(-240, 240) + 40 * Math.sin(own * 7 + i),
      -60 - 900 * own,
      between(3, 8),
      i % 3 ? '#FFB84A' : '#FFE29A',
      undefined,
      {
        opacity: 1 - own,
      },
    );
  });
  // Spreads the flames evenly from -300 to 300. It divides by count - 1, so count has to be at
  // least 2.
  const fire = (scale: number, low: number, count: number) =>
    times(count, i =>
      place(flame(clock * 0.8, i * 0.19), {
        x: -300 + (i * 600) / (count - 1),
        y: low,
        scale: scale * (0.8 + 0.34 * ((i * 7) % 3)),
      }),
    );
  // The letter lies between two fires, the large one behind it and the small one in front with the
  // logs. Flames at its edge wait until it has landed.
  return near(
    scene,
    rect(-3000, -3000, 6000, 6000, '#1A0C10') +
      bricks +
      fire(2.1, -40, 7) +
      letter +
      (/\b(?:hands?|lets?|drops?|throws?)\b/i.test(told) ? hand : '') +
      (falls >= 1
        ? times(5, i => place(flame(clock, i * 0.27), { x: -150 + i * 74, y: edge + 26, scale: 0.72 + 0.2 * (i % 2) }))
        : '') +
      line('M-340 -30L300 -96M-300 -96L340 -24', '#5A3420', 74) +
      line('M-330 -40L290 -104', '#7A4A2C', 16) +
      fire(0.9, 10, 8) +
      sparks,
    { left: -262, right: 262, top: -730, low: -20 },
    { glow: shine(0, -200, 760, '#FF9A3A', 0.42 + 0.06 * Math.sin(clock * 10)) },
  );
}

/** Where they stand, and not by a fire: it burns between their fingers, or it is in pieces; and the wind takes what is left. */
export function undoing(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isTall = isUpright(scene);
  // Any told word that starts with burn rules out tearing, so the page then burns.
  const tears = /\b(?:tears?|tearing|rips?|ripping|shreds?|torn)\b/i.test(told) && !/\bburn/i.test(told);
  const isSink = /\bsink\b/i.test(told);
  const isTable = !isSink && /\b(?:table|desk|counter)\b/i.test(told);
  const undone = from(0.18, 0.66);
  const lets = from(0.66, 0.72);
  const turns = from(0.76, 0.86);
  const x = -70;
  const board = isSink || isTable;
  const hand: Point = [x + 150, -one.tall * 0.78];
  const apart = tears ? from(0.18, 0.28) : 0;
  const looksUp = !/\b(?:look up|doesn['’]t look|watch\w*)\b/i.test(told);
  const seen = one.draw({
    x,
    y: 30,
    scale: 1,
    hands: tears
      ? [
          [x + 90 + 74 * apart, hand[1] + 110 - 30 * apart],
          [x + 90 - 66 * apart, hand[1] + 110 - 10 * apart],
        ]
      : [[mix(hand[0], x + 110, turns), mix(hand[1], board ? -262 : -220, turns)], undefined],
    pose: {
      face: /\b(?:cr(?:y|ies|ying)|tears (?:run|in|down)|shak\w*|sad)\b/i.test(told)
        ? 'crying'
        : turns > 0.5 && looksUp
          ? 'stern'
          : 'sorrow',
      gaze: 0.9,
      nod: mix(6, isSink ? 16 : -2, lets),
      wind: 0.24 + 0.08 * Math.sin(clock * 2),
      wave: clock,
      wept: /\bcr(?:y|ies|ying)\b/i.test(told) ? undone * 3 : 0,
    },
  });
  // Both halves have the same jagged edge, one path running down it and the other up, so they look
  // like one sheet. Their middles move from 20 to 152 apart. Past the middle of letting go they
  // vanish, and the scraps carry on.
  const sheet = tears
    ? [-1, 1]
        .map(side =>
          lets > 0.5
            ? ''
            : place(
                fill(
                  side < 0
                    ? 'M-64 -84H0L-10 -50L6 -20L-8 14L4 50L-4 84H-64Z'
                    : 'M0 -84H64V84H-4L4 50L-8 14L6 -20L-10 -50Z',
                  '#FFFBEE',
                ) + times(5, i => line(side < 0 ? `M-50 ${-56 + i * 24}H-16` : `M14 ${-56 + i * 24}H50`, '#6A6478', 5)),
                {
                  x: x + 96 + side * (10 + 66 * apart),
                  y: hand[1] + 84 - 14 * apart,
                  scale: 0.72,
                  turn: side * 18 * apart,
                },
              ),
        )
        .join('')
    : lets > 0.5
      ? ''
      : place(page(undone, false), {
          x: hand[0] + 8,
          y: hand[1] + 62,
          scale: 0.8 * (1 - 0.3 * Math.max(0, undone - 0.7) * 3),
          turn: 4,
        });
  // The same line as in the fireplace, at this page's scale of 0.8: it climbs from 72 below the
  // page's middle to 80 above it.
  const edge = hand[1] + 62 + (90 - 190 * undone) * 0.8;
  const burning =
    !tears && undone > 0.01 && lets < 0.5
      ? times(3, i => place(flame(clock, i * 0.3), { x: hand[0] - 24 + i * 32, y: edge + 16, scale: 0.56 }))
      : '';
  // Ash goes up, and torn paper down, and all of it away from her.
  const scraps = many(tears ? 34 : 22, 8, ({ between }, i) => {
    // Each scrap starts late by half of this value and then runs at its own speed; it is drawn
    // only while own is above 0 and up to 1.5. Ash with late = 0.4 and speed 2 starts at 0.24 +
    // 0.2 = 0.44 and is at 0.5 by 0.69.
    const late = between(0, tears ? 0.2 : 0.5);
    const own = Math.max(0, time - (tears ? 0.66 : 0.24) - late * 0.5) * between(1.6, 2.6);
    if (own <= 0 || own > 1.5) return '';
    // At a sink everything runs together at the basin, and is there once own reaches 1 / 1.4,
    // about 0.71.
    const at: Point = isSink
      ? [mix(hand[0], 120, Math.min(1, own * 1.4)) + between(-30, 30), mix(hand[1] + 60, -236, Math.min(1, own * 1.4))]
      : [
          hand[0] - (tears ? 60 : 0) + between(0, 260) * own + 26 * Math.sin(own * 8 + i),
          hand[1] + 40 + (tears ? 560 * own * between(0.5, 1.1) : -300 * own * between(0.3, 1)),
        ];
    return place(rect(-9, -7, 18, 14, tears ? '#FFFBEE' : i % 3 ? '#3A3038' : '#FF9A4A', 2), {
      x: at[0],
      y: at[1],
      turn: 300 * own + i * 40,
      scale: tears ? 1.3 : 1 - 0.4 * Math.min(1, own),
    });
  });
  // Painted over the figure, so it hides the legs, but under the sheet and scraps.
  const counter = board
    ? rect(-700, -230, 1400, 400, '#7A5A44') +
      rect(-720, -246, 1440, 30, '#D8CCB8', 6) +
      times(6, i => rect(-600 + i * 220, -190, 200, 300, '#8A6850', 6)) +
      (isSink
        ? disc(120, -238, 116, '#9AA4AE', 16) +
          disc(120, -236, 96, '#5E6872', 11) +
          line('M236 -240V-350Q236 -386 196 -380L180 -352', '#C4CCD4', 17)
        : '')
    : '';
  // At a sink one comes nearer.
  const framed = board ? near : shown;
  // The glow belongs to the flames: it goes out when the page is let go, and torn paper has none.
  // It is at full strength once a fifth has burnt.
  return framed(
    scene,
    seen + counter + sheet + burning + scraps,
    board
      ? { left: isTall ? -210 : -400, right: isTall ? 250 : 440, top: -600, low: -60 }
      : { left: isTall ? -262 : -420, right: isTall ? 262 : 460, top: -640, low: 60 },
    tears || lets > 0.5
      ? {}
      : { glow: shine(hand[0], edge, 300, '#FFB04A', 0.5 * Math.min(1, undone * 5) + 0.05 * Math.sin(clock * 11)) },
  );
}
