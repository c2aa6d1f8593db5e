/*
 * Draws somebody running off with a heaped shopping cart while goods tumble out behind and the
 * shop slides away. The runner hardly moves across the picture; speed comes from `gone`, the
 * distance run, which drives both stride and wheels. Cart, heap and lost goods are placed from
 * `handle`, which is placed from the runner, so moving the runner moves the lot. Words of theft in
 * the told text add a furious keeper and a flashing alarm.
 */
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, extra, going, isUpright, puffs, shown } from '../kit';
import { onTwoLegs } from './upright';

/** Out of the door with all of it, and one after the other falls off. */
export function carting(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const told = beat.told ?? '';
  const one = onTwoLegs(by[0]!);
  const isStolen = /\b(?:stol\w*|steal\w*|thief|rob\w*|heist|loot|escap\w*|without paying)\b/i.test(told);
  // A cart or trolley is not loaded into itself: for those, or when there is no thing at all, the
  // load is donuts.
  const load = what?.thing && !/cart|trolley/.test(what.name) ? what.thing : ({ name: 'donut' } as const);
  const tall = isTall ? 520 : 500;
  const gone = clock * 460;
  const x = mix(isTall ? -200 : -380, isTall ? -110 : -60, from(0, 0.6));
  const y = 20;
  const handle: Point = [x + tall * 0.36, y - tall * 0.5];
  // The absolute value makes the cart's load hop upwards from rest, by 0 to 6 units, and not sink
  // below it.
  const jolt = 6 * Math.abs(Math.sin(clock * 13));
  const cx = handle[0] + 26;
  // Rows of 7, 5, 4 and 1 make up the 17, so the total, the row starts and the counts must be
  // changed together. For i = 8 the row is 1, nth is 1 and count is 5, which puts the piece 46
  // left of the middle. Higher rows jolt more, the top one 1.9 times as much as the bottom.
  const heap = many(17, 4, ({ between }, i) => {
    const row = i < 7 ? 0 : i < 12 ? 1 : i < 16 ? 2 : 3;
    const nth = i - [0, 7, 12, 16][row]!;
    const count = [7, 5, 4, 1][row]!;
    return place(propOf(load, 96), {
      x: cx + 148 + (nth - (count - 1) / 2) * 46,
      y: y - 196 - row * 58 - jolt * (1 + row * 0.3),
      turn: between(-40, 40) + 3 * Math.sin(clock * 11 + i),
    });
  });
  // The heap comes first so that the pale side and the wires lie over it and it looks held inside.
  const cart =
    heap +
    fill(`M${cx + 4} ${y - 290}H${cx + 306}L${cx + 270} ${y - 110}H${cx + 50}Z`, '#DDE4EE', { opacity: 0.34 }) +
    times(6, i => line(`M${cx + 20 + i * 54} ${y - 288}L${cx + 60 + i * 42} ${y - 112}`, '#C8D2E0', 8)) +
    times(4, i => line(`M${cx + 6 + i * 14} ${y - 288 + i * 58}H${cx + 304 - i * 11}`, '#C8D2E0', 8)) +
    line(
      `M${handle[0] - 20} ${handle[1]}L${cx + 6} ${y - 288}M${cx + 50} ${y - 110}L${cx + 30} ${y - 46}H${cx + 280}`,
      '#8A96A8',
      13,
    ) +
    line(`M${handle[0] - 34} ${handle[1]}h44`, '#E8443A', 19) +
    [cx + 56, cx + 262]
      .map(wx =>
        place(disc(0, 0, 25, '#2A3040') + disc(0, 0, 11, '#C8D2E0') + line('M-18 0H18', '#8A96A8', 5), {
          x: wx,
          y: y - 22,
          turn: gone * 1.4,
        }),
      )
      .join('');
  // Five pieces share one loop, a fifth apart. A piece starts 210 up at the cart, travels 560 to
  // the left, and its bounces shrink with 1 - own until it is on the ground as the loop restarts.
  const lost = times(5, i => {
    const own = (clock * 0.7 + i / 5) % 1;
    return place(propOf(load, 84), {
      x: cx + 40 - 560 * own,
      y: y - 4 - 210 * Math.abs(Math.cos(own * 7)) * (1 - own),
      turn: -360 * own,
    });
  });
  const body = going(one, { x, y, scale: tall / one.tall, hands: [[handle[0] - 14, handle[1]], handle] }, gone, true, {
    face: Math.sin(clock * 2) > 0 ? 'wicked' : 'laugh',
    gaze: Math.sin(clock * 1.4) > 0.5 ? -0.5 : 0.7,
    lean: 14,
  }).drawing;
  const keeper = to.find(each => each.isPerson) ?? extra('a man in a green apron');
  // The keeper closes in but stays behind: on a wide picture he ends at -480 while the runner ends
  // at -60. He stands 60 higher and is painted earlier, which sets him further back.
  const chase = isStolen
    ? going(
        keeper,
        {
          x: mix(isTall ? -700 : -1000, isTall ? -350 : -480, from(0.3, 0.7)),
          y: -60,
          scale: (isTall ? 560 : 600) / keeper.tall,
        },
        gone,
        true,
        { ...answering('startle', clock, 1), face: 'furious', gaze: 0.9 },
      ).drawing
    : '';
  // The shop it comes from goes by behind it.
  const back = from(0, 0.8) * (isTall ? 520 : 760);
  const dx = (isTall ? -250 : -420) - back;
  const shop =
    rect(dx - 900, -900, 1500, 900, '#E8EEF4') +
    rect(dx - 900, -900, 1500, 170, '#E8443A') +
    `<text x="${dx + 250}" y="-782" text-anchor="middle" font-family="sans-serif" font-weight="800" font-size="92" fill="#FFFFFF">SUPERMARKET</text>` +
    rect(dx - 220, -640, 540, 640, '#FFF2C8') +
    times(
      4,
      i =>
        rect(dx - 200, -560 + i * 130, 500, 16, '#B8C4D0') +
        times(8, k =>
          rect(
            dx - 190 + k * 62,
            -560 + i * 130 - 66,
            44,
            66,
            ['#E8703A', '#4AA85A', '#3A86D8', '#F2C23A'][(i + k) % 4]!,
            6,
          ),
        ),
    ) +
    rect(dx - 260, -650, 50, 650, '#8AB4C8') +
    rect(dx + 310, -650, 50, 650, '#8AB4C8') +
    (isStolen
      ? disc(dx + 440, -560, 38, Math.sin(clock * 16) > 0 ? '#FF3A2E' : '#7A1A18') +
        shine(dx + 440, -560, 260, '#FF5A3A', 0.5 + 0.5 * Math.sin(clock * 16))
      : '');
  return shown(
    scene,
    shop + chase + lost + body + cart + puffs(clock, x - 60, y, 0.9),
    isTall ? { left: -370, right: 390, top: -800, low: 70 } : { left: -620, right: 640, top: -760, low: 70 },
  );
}
