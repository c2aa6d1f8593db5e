/*
 * Draws a canal from straight above, with a boat that slides out from under a bridge and ducks
 * that make way for it. One number, the way the boat has gone, places the boat and its wake and
 * tells each duck when to move, so they stay in step. The told text chooses the season and the
 * colour of the roof. The bridge is painted after the boat and thereby hides whatever part is
 * still beneath it.
 */
import { place } from '../../../assets/src/lib/svg';
import { disc, edges, fading, fill, line, many, mix, rect, type Stage, seen, sway, type Tableau, times } from './kit';

/** As a bird sees it that doesn't move. */

/** Its bow is at the top: 190 wide and 900 long. */
const narrowboat = (tone: string) =>
  fill('M-95 900V60Q-90 -20 0 -60Q90 -20 95 60V900Z', '#2A2E3A') +
  fill('M-80 890V70Q-74 2 0 -36Q74 2 80 70V890Z', '#7A5238') +
  rect(-72, 130, 144, 640, tone, 10) +
  rect(-58, 146, 116, 608, '#000000', 8, { opacity: 0.14 }) +
  line('M-72 140H72M-72 760H72', '#F4E4B8', 10) +
  times(3, i =>
    place(
      disc(0, 0, 26, '#4E8A4A') +
        times(7, j =>
          disc(20 * Math.cos(j * 0.9), 20 * Math.sin(j * 0.9), 9, ['#E8485A', '#F4C23A', '#F8F4EE'][(i + j) % 3]!),
        ),
      { x: i % 2 ? 30 : -30, y: 230 + i * 100 },
    ),
  ) +
  disc(34, 640, 17, '#2A2A34') +
  disc(34, 640, 9, '#0E0E14') +
  line('M-30 470h60', '#F4ECDC', 20) +
  // Whoever steers, and a hat against the sun.
  disc(0, 830, 44, '#3A5A8A', 36) +
  disc(0, 824, 34, '#E8C87A') +
  disc(0, 824, 17, '#D8B05E') +
  line('M0 850L14 900', '#5A3A2A', 11);

/**
 * It swims towards the top, with its wake below. Beat pulls one arm of the wake longer while the
 * other gets shorter. The colour of the head hangs on the exact text of the brown tone, so that
 * tone must be changed here and at the call together.
 */
const duck = (tone: string, beat: number) =>
  line(`M-10 20Q-30 60 -60 ${90 + beat}M10 20Q30 60 60 ${90 - beat}`, '#FFFFFF', 4, { opacity: 0.5 }) +
  fill('M0 -30Q34 -16 28 24Q16 52 0 60Q-16 52 -28 24Q-34 -16 0 -30Z', tone) +
  line('M-14 0Q-18 24 -4 44M14 0Q18 24 4 44', '#000000', 4, { opacity: 0.2 }) +
  disc(0, -38, 15, tone === '#8A6848' ? '#6E5238' : '#2E6A4E') +
  fill('M-6 -50L0 -68L6 -50Z', '#F0A02E');

/** First the shadow of the bridge, then the boat; and ducks, who were there before. */
function fromAbove(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // "Fall" counts only with a space after it, so "falls" doesn't turn the trees orange.
  const isAutumn = /\b(?:autumn|fall(?= )|october|leaves)\b/.test(told);
  const tone = /\b(red|green|blue|yellow)\b(?= (?:\w+ )?(?:boat|narrowboat|barge))/.exec(told)?.[1];
  // With no colour told, the empty key finds nothing and the roof is red.
  const roof = { red: '#B8343E', green: '#2E6A4E', blue: '#34609A', yellow: '#D8A03A' }[tone ?? ''] ?? '#B8343E';
  // The one measure of the boat's progress; the ducks below are timed by it too.
  const goes = mix(230, 1010, time);
  const leaves = isAutumn ? ['#E8842E', '#D8582E', '#F0B03A'] : ['#5A9A4E', '#4A8844', '#6EB05E'];
  // Drawn for the right side and flipped for the left. The side also goes into the second number
  // given to many, 5 or 3, so the two rows of trees aren't mirror images.
  const bank = (side: number) =>
    place(
      rect(250, -1300, 1200, 2600, '#7EAE58') +
        rect(250, -1300, 96, 2600, '#D8C49A') +
        times(27, i => rect(238, -1300 + i * 98, 26, 88, i % 2 ? '#A89A8A' : '#B8AA98', 5)) +
        many(
          30,
          4 + side,
          ({ between }, i) =>
            disc(between(470, 1000), between(-820, 820), between(50, 100), leaves[i % 3]!) +
            disc(between(470, 1000), between(-820, 820), between(20, 46), '#FFFFFF', undefined, { opacity: 0.06 }),
        ),
      { flip: side < 0 },
    );
  // They leave the middle to whoever is larger.
  const ducks = times(6, i => {
    // A duck starts to move when the boat has gone 150 + i * 108 and is done 190 later. The bow's
    // tip is at y 500 - goes, so for duck 5, at y -290, it arrives at 790, while the duck is
    // moving from 690 to 880. Anyone who changes the ducks' spacing has to change these numbers
    // too.
    const own = Math.min(1, Math.max(0, (goes - (150 + i * 108)) / 190));
    const side = i % 2 ? 1 : -1;
    // From 46 off the middle to between 168 and 192: clear of the boat, which reaches 95, and
    // short of the bank's stones at 238.
    const x = mix(side * 46, side * (168 + (i % 3) * 12), own);
    // The turn grows to about 22 degrees at 0.7 of the move and eases back to about 19, as of
    // somebody who has got out of the way.
    return place(duck(i % 2 ? '#8A6848' : '#A8A49A', 12 * sway(time, 6, i / 5)), {
      x,
      y: 230 - i * 104 + 20 * sway(time, 1, i / 6),
      turn: side * mix(0, 62, own * (1 - 0.7 * own)),
      scale: 0.86,
    });
  });
  // From 330 to -450, which is up the picture. The bow's tip, 60 further up, comes out beyond the
  // bridge's far edge at y 180 when goes is 320, about a ninth into the film.
  const boatAt = 560 - goes;
  // Order is depth here: water, wake, ducks, boat, banks, the bridge's shadow, the bridge. Autumn
  // leaves come last, since they fall in front of all of it, and make one whole round in a film.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3E7A80') +
    many(90, 8, ({ between }, i) =>
      line(`M${between(-230, 190)} ${between(-820, 820) + 16 * sway(time, 1, i / 7)}q20 -9 42 0`, '#A8DCD8', 4, {
        opacity: 0.35,
      }),
    ) +
    times(5, i =>
      line(
        `M${-100 - i * 24} ${boatAt + 120 + i * 90}L${-180 - i * 12} ${boatAt + 420 + i * 90}M${100 + i * 24} ${boatAt + 120 + i * 90}L${180 + i * 12} ${boatAt + 420 + i * 90}`,
        '#DCF4F0',
        6,
        { opacity: 0.4 - i * 0.06 },
      ),
    ) +
    ducks +
    place(disc(14, 420, 110, '#000000', 470, { opacity: 0.18 }) + narrowboat(roof), { y: boatAt }) +
    bank(1) +
    bank(-1) +
    rect(-1300, 410, 2600, 80, '#000000', 0, { opacity: 0.25 }) +
    rect(-1300, 180, 2600, 240, '#A89C8C') +
    rect(-1300, 180, 2600, 34, '#C8BCAA') +
    rect(-1300, 386, 2600, 34, '#C8BCAA') +
    times(4, row =>
      times(22, i =>
        rect(-1290 + i * 122 + (row % 2) * 60, 222 + row * 41, 112, 34, (i + row) % 3 ? '#B4A898' : '#9E9282', 5),
      ),
    ) +
    (isAutumn
      ? many(40, 6, ({ between, next, pick }) =>
          place(fill('M0 -17Q17 -9 11 8L0 19L-11 8Q-17 -9 0 -17Z', pick(leaves)), {
            x: between(-230, 230),
            y: -700 + 1400 * ((next() + time) % 1),
            turn: between(0, 360),
          }),
        )
      : '');
  // A loop keeps its zoom, because a growing one would snap back at the start.
  return seen(scene, isLoop ? 1.02 : mix(1.02, 1.1, time), 0, 0) + edges(0.4);
}

export const overheads = {
  canalabove: {
    tells: [
      /\b(?:canal|narrow ?boat|barge|river ?boat|house ?boat)\b/,
      /\b(?:from above|above|drone|bird'?s[- ]eye|top[- ]?down|overhead|aerial)\b/,
    ],
    unless: /\b(?:police\w*|kiss\w*|fight\w*|explo\w*|body|swim\w*|sinks?|venice|gondola|steam|kettle|night)\b/,
    shows:
      'canal boat narrowboat barge riverboat houseboat see seen above drone aerial overhead bird eye top come out go glide pass under below stone bridge duck swan get way move swim aside water green red blue tree leaf leaves autumn old lady woman man steer hat flower english england countryside slow slowly calm bank towpath morning sun sunny',
    draw: fading(fromAbove),
  },
} satisfies Record<string, Tableau>;
