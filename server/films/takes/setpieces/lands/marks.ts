import { disc, fill, flame, line, many, mix, place, rect, shine, times } from '../../kit';
import { lightOf } from './heavens';
import { blend, type Land, smoke, tree } from './kit';
import { isLit } from './towns';
import { isRough, spray } from './waters';

/** What stands in a land, or passes through it. */

const short = (value: number) => value.toFixed(1);

/** A long row of camels with their riders, black before the sky. */
function caravan({ wide, low, high, now, isTall, tones, hour }: Land) {
  const tone = hour === 'day' ? '#6E3A2A' : blend(tones.dark, '#3A1A2E', 0.5);
  const count = isTall ? 4 : 6;
  const size = isTall ? 1 : 1.05;
  return times(count, i => {
    const x = mix(1, -1, (i + 0.5) / count) * wide * 1.02 + 46 - now * 16 + 14 * Math.sin(i * 3);
    const y = low + (high - low) * 0.31 + 26 * Math.sin(x / 190);
    const step = now * 2.6 + i * 1.3;
    const leg = (dx: number, late: number) => {
      const a = Math.sin(step + late);
      return line(`M${dx} -74Q${dx + 9 * a} -38 ${short(dx + 20 * a)} 0`, tone, 10);
    };
    const camel =
      leg(-46, 0) +
      leg(-34, 3.1) +
      leg(34, 1.6) +
      leg(46, 4.7) +
      fill('M-66 -78Q-70 -118 -34 -116Q-22 -160 4 -120Q24 -160 42 -114Q70 -112 66 -76Q0 -62 -66 -78Z', tone) +
      line(`M58 -92Q92 -76 92 -118Q92 -146 102 -152`, tone, 17) +
      fill('M92 -166Q104 -172 132 -154Q134 -142 122 -142H94Z', tone) +
      line('M-64 -96q-14 10 -10 34', tone, 6) +
      (i % 2 === 0
        ? fill('M-12 -136Q-16 -196 8 -200Q30 -196 24 -136L36 -110H-20Z', blend(tone, '#B83A3A', 0.4)) +
          disc(8, -208, 15, tone) +
          fill('M-10 -206Q-6 -232 12 -228Q30 -224 26 -200L32 -176L18 -196Z', '#E8D4B8')
        : fill('M-34 -124H38L46 -84H-40Z', blend(tone, '#C8843A', 0.45)) +
          line('M-36 -104H42', blend(tone, '#F0C46A', 0.5), 5));
    // What they throw on the sand when the sun is low.
    const shadow = hour === 'night' ? '' : fill(`M-60 0H60L${-190} 54H${-330}Z`, '#3A1A3E', { opacity: 0.3 });
    return place(shadow + place(camel, { y: -3 * Math.abs(Math.sin(step)), flip: true }), { x, y, scale: size });
  });
}

/** A fire with logs, sparks, and light on whatever is around it. */
export function campfire(now: number, size: number, light = '#FF9A3A') {
  return place(
    shine(0, -40, 420 + 20 * Math.sin(now * 9), light, 0.55) +
      line('M-66 6L54 -16M66 6L-54 -16', '#5A3426', 22) +
      place(flame((now * 1.2) % 1), { x: -30, y: -8, scale: 1.1 }) +
      place(flame((now * 1.2 + 0.4) % 1), { x: 30, y: -8, scale: 1.2 }) +
      place(flame((now * 1.2 + 0.7) % 1), { x: 0, y: -8, scale: 1.9 }) +
      many(16, 4, ({ between }, i) => {
        const own = (now * between(0.3, 0.7) + between(0, 1)) % 1;
        return disc(
          between(-40, 40) + 40 * own * Math.sin(now * 2 + i),
          -60 - 420 * own,
          5 * (1 - own) + 1,
          '#FFC85A',
          undefined,
          { opacity: 1 - own },
        );
      }),
    { scale: size },
  );
}

/** Towers of stone, or of ice, with lamps in their windows. */
function castle(land: Land) {
  const { told, tones, hour, weather } = land;
  const isIce = /\b(?:ice|icy|frozen|crystal|glass|snow queen)\b/.test(told);
  const isDark = hour === 'night' || weather === 'storm' || /\b(?:dark|haunted|black|vampire|evil)\b/.test(told);
  const [wall, shade, roof] = isIce
    ? ['#D4F2FF', '#8AC8EE', '#5AA4E0']
    : isDark
      ? [blend('#5A5A7A', tones.dark, 0.45), tones.dark, blend('#3A2A50', tones.dark, 0.5)]
      : ['#EADCCB', '#B89C9A', '#C84A5A'];
  const pane = isLit(land) || isIce ? (isIce ? '#FFFFFF' : tones.lamp) : '#5A6A90';
  const tower = (x: number, w: number, h: number) =>
    rect(x - w / 2, -h, w, h, wall) +
    rect(x + w * 0.12, -h, w * 0.38, h, shade) +
    fill(`M${x - w * 0.68} ${-h}L${x} ${short(-h - w * (isIce ? 3 : 1.9))}L${x + w * 0.68} ${-h}Z`, roof) +
    fill(`M${x} ${short(-h - w * (isIce ? 3 : 1.9))}L${x + w * 0.68} ${-h}H${x + w * 0.1}Z`, '#1A1A4A', {
      opacity: 0.2,
    }) +
    rect(x - w * 0.13, -h * 0.82, w * 0.26, w * 0.5, pane, w * 0.13) +
    rect(x - w * 0.13, -h * 0.5, w * 0.26, w * 0.5, pane, w * 0.13);
  return (
    tower(-30, 74, 350) +
    tower(-150, 60, 250) +
    tower(96, 64, 280) +
    tower(190, 52, 180) +
    tower(-222, 46, 150) +
    rect(-236, -130, 440, 130, wall) +
    rect(20, -130, 184, 130, shade, 0, { opacity: 0.4 }) +
    times(12, i => rect(-236 + i * 38, -146, 22, 20, wall)) +
    fill('M-46 0V-62Q-16 -100 14 -62V0Z', isIce ? '#3A7AC0' : '#3A2436') +
    [-180, -120, 70, 140].map(x => rect(x, -92, 18, 34, pane, 9)).join('') +
    (isIce
      ? many(14, 5, ({ between }) =>
          fill(
            `M${short(between(-260, 240))} 12l${short(between(10, 26))} ${short(-between(50, 150))}l${short(between(12, 28))} ${short(140)}Z`,
            '#BFE8FF',
            { opacity: 0.8 },
          ),
        )
      : '')
  );
}

/** Clouds lie around its foot. */
const bank = ({ wide, high, now, tones }: Land) =>
  times(13, i =>
    disc(
      mix(-1.2, 1.2, i / 12) * wide + 12 * Math.sin(now * 0.5 + i),
      30 + 18 * Math.sin(i * 2.1),
      74 + 16 * Math.sin(i * 3.3),
      blend(tones.cloud, tones.sky[3]!, 0.2),
    ),
  ) + rect(-wide * 1.3, 50, wide * 2.6, high * 2, blend(tones.cloud, tones.sky[3]!, 0.2));

/** Small, with a porch, its lamps on, and smoke over the roof. */
function cabin(land: Land) {
  const { tones, isSnowy, now, weather } = land;
  const isWarm = isLit(land) || Boolean(weather) || isSnowy;
  const logs = blend('#9A6238', tones.dark, land.hour === 'night' ? 0.45 : 0.2);
  const pane = isWarm ? tones.lamp : '#8AB4C8';
  return (
    rect(66, -236, 34, 90, blend('#8A6A64', tones.dark, 0.3)) +
    smoke(now, 83, -240, 20, '#E4E4EE', 0.5) +
    rect(-130, -120, 260, 120, logs) +
    times(6, i => line(`M-130 ${-110 + i * 20}H130`, blend(logs, '#1A0E1E', 0.3), 3)) +
    fill('M-130 -120L0 -230L130 -120Z', logs) +
    fill(
      'M-166 -104L0 -246L166 -104L146 -92L0 -214L-146 -92Z',
      isSnowy ? tones.cap : blend('#5A3A3A', tones.dark, 0.4),
    ) +
    rect(-24, -84, 48, 84, blend('#5A2E22', tones.dark, 0.2), 4) +
    disc(14, -42, 4, '#F0C46A') +
    [-98, 48]
      .map(
        x =>
          rect(x - 4, -90, 58, 54, blend(logs, '#FFFFFF', 0.3), 3) +
          rect(x, -86, 50, 46, pane, 2) +
          line(`M${x + 25} -86v46M${x} -63h50`, blend(logs, '#FFFFFF', 0.3), 4),
      )
      .join('') +
    disc(0, -156, 20, pane) +
    (isWarm
      ? [-73, 73].map(x => shine(x, -63, 170, tones.lamp, 0.6)).join('') +
        fill('M-110 2L-60 2L-40 60L-170 60ZM60 2H110L170 60H40Z', tones.lamp, { opacity: 0.3 })
      : '')
  );
}

/** Crooked, black, with one window lit. */
function darkHouse({ tones, now, told }: Land) {
  const wall = blend(tones.dark, '#241A3A', 0.5);
  const isOne = /\b(?:one|single|only|a) (?:\w+ )?(?:lit |lighted |lit up )?(?:window|light)\b/.test(told);
  const lit = (i: number) => (isOne ? i === 2 : Math.sin(now * 1.1 + i * 2.4) > -0.5);
  const panes = [
    [-96, -150],
    [-30, -150],
    [38, -250],
    [-30, -250],
    [90, -120],
    [-96, -70],
    [40, -140],
  ] as const;
  return (
    fill('M-130 0L-124 -190L-142 -186L-64 -290L-8 -200L-10 -290H66L78 -190L126 -170L130 0Z', wall) +
    fill('M-22 -286L28 -400L80 -286Z', blend(wall, '#000010', 0.4)) +
    fill('M-148 -184L-64 -300L14 -192Z', blend(wall, '#000010', 0.4)) +
    rect(88, -240, 20, 76, wall) +
    fill('M-26 0V-60Q0 -92 26 -60V0Z', '#0A0616') +
    panes
      .map(
        ([x, y], i) =>
          rect(x, y, 26, 40, lit(i) ? tones.lamp : '#1A1230', 13) +
          line(`M${x + 13} ${y}v40M${x} ${y + 20}h26`, wall, 3) +
          (lit(i) ? shine(x + 13, y + 20, isOne ? 190 : 80, tones.lamp, 0.7) : ''),
      )
      .join('')
  );
}

function windmill({ now, tones, weather }: Land) {
  const dim = (tone: string) => blend(tone, tones.dark, 0.15);
  return (
    fill('M-50 0L-32 -210H32L50 0Z', dim('#F0E4D0')) +
    fill('M8 0L6 -210H32L50 0Z', dim('#C8B4A0')) +
    fill('M-42 -206Q0 -276 42 -206Z', dim('#A8483A')) +
    rect(-12, -42, 24, 42, dim('#6A4030'), 12) +
    place(
      times(4, i =>
        place(
          rect(-3, -160, 6, 160, dim('#6A4A38')) +
            rect(3, -156, 30, 116, dim('#F8F0E0')) +
            line('M3 -130H33M3 -100H33M3 -70H33', dim('#A88A70'), 3),
          { turn: i * 90 },
        ),
      ),
      { y: -206, turn: now * (weather === 'wind' || weather === 'storm' ? 130 : 46) },
    ) +
    disc(0, -206, 9, dim('#6A4030'))
  );
}

/** Sails before the wind, or a fishing boat; it rocks with the water. */
function boat({ told, now, tones, hour, weather }: Land) {
  const isBig = /\b(?:ships?|pirate|galleon|frigate|barco)\b/.test(told);
  const rough = weather === 'storm' ? 3.4 : 1;
  const isFishing = /\b(?:fishing|trawler|motor|tug)\b/.test(told);
  const wood = blend('#8A4A32', tones.dark, hour === 'night' ? 0.5 : 0.15);
  const cloth = blend('#FFF6E6', tones.hills[2], hour === 'night' ? 0.5 : weather ? 0.25 : 0.05);
  const body = isBig
    ? fill('M-170 -60L-150 -92H-96V-62H100V-96H160L128 10H-128Z', wood) +
      line('M-158 -40H142', '#E8B45A', 6) +
      [-80, 0, 80]
        .map(
          x =>
            line(`M${x} -60V-350`, wood, 9) +
            fill(`M${x - 50} -330Q${x + 30} -270 ${x - 46} -200H${x + 46}Q${x + 90} -270 ${x + 50} -330Z`, cloth) +
            fill(`M${x - 54} -190Q${x + 30} -130 ${x - 50} -74H${x + 50}Q${x + 94} -130 ${x + 54} -190Z`, cloth),
        )
        .join('') +
      fill('M0 -350L46 -338L0 -326Z', '#C8323E')
    : isFishing
      ? fill('M-110 -46H96L120 -66L84 6H-84Z', blend('#2E6E9A', tones.dark, 0.2)) +
        line('M-104 -30H100', '#FFFFFF', 7) +
        rect(-30, -108, 62, 62, cloth, 5) +
        rect(-20, -96, 20, 22, tones.lamp) +
        rect(8, -96, 16, 22, tones.lamp) +
        rect(-38, -114, 78, 10, '#C8423A', 3) +
        line('M-60 -46V-150L-100 -60', wood, 5) +
        shine(2, -84, 90, tones.lamp, 0.5)
      : fill('M-90 -20H90L62 20H-66Z', wood) +
        line('M0 -20V-250', wood, 7) +
        fill('M10 -240Q100 -130 96 -36H10Z', cloth) +
        fill('M-8 -210Q-60 -110 -74 -36H-8Z', blend(cloth, '#C8423A', 0.35));
  return place(body, {
    turn: 2.2 * rough * Math.sin(now * 1.1 * Math.sqrt(rough)),
    y: 5 * rough * Math.sin(now * 1.7),
  });
}

/** With its lamp before it and all its windows lit, through whatever land. */
function train({ told, wide, low, high, now, tones, isTall, isSnowy, hour }: Land) {
  const y = low + (high - low) * (isTall ? 0.7 : 0.74);
  const isSteam = !/\b(?:bullet|express|high-speed|metro|modern)\b/.test(told);
  const size = isTall ? 1.75 : 1.7;
  const x = mix(-wide * 0.3, wide * 0.42, now / 5);
  const red = blend('#B8323E', tones.dark, hour === 'night' ? 0.35 : 0.1);
  const wheel = (cx: number, r: number) =>
    place(disc(0, 0, r, '#1E1A2E') + line(`M${-r * 0.7} 0H${r * 0.7}M0 ${-r * 0.7}V${r * 0.7}`, '#8A8AA0', 4), {
      x: cx,
      y: -r,
      turn: now * 210,
    });
  const wagon = (i: number) =>
    place(
      rect(-128, -128, 252, 104, i % 2 ? red : blend(red, '#2A4A6A', 0.6), 10) +
        rect(-132, -138, 260, 16, '#2A2438', 8) +
        times(5, k => rect(-112 + k * 47, -104, 33, 38, tones.lamp, 4)) +
        shine(0, -86, 190, tones.lamp, 0.35) +
        wheel(-80, 17) +
        wheel(80, 17),
      { x: -310 - i * 268 },
    );
  const engine = isSteam
    ? rect(-110, -160, 92, 132, red, 8) +
      rect(-118, -172, 108, 16, '#2A2438', 6) +
      rect(-94, -142, 56, 46, tones.lamp, 4) +
      rect(-24, -118, 172, 84, '#2E2A40', 38) +
      fill('M92 -116L84 -178H128L120 -116Z', '#2E2A40') +
      rect(30, -136, 28, 24, '#D8A84A', 10) +
      fill('M140 -40L186 0H120Z', red) +
      wheel(-70, 30) +
      wheel(2, 30) +
      wheel(72, 30) +
      smoke(now * 4, 106, -180, 30, '#F0F0F8', 0.85).replaceAll('NaN', '0')
    : fill('M-150 -28V-134H70Q170 -120 186 -28Z', red) +
      fill('M84 -118Q140 -108 158 -72H84Z', '#1E2A4A') +
      times(3, k => rect(-130 + k * 62, -110, 44, 40, tones.lamp, 5));
  return (
    rect(-wide * 1.2, y - 4, wide * 2.4, high, isSnowy ? tones.grass[0] : blend(tones.hills[2], tones.dark, 0.3)) +
    times(30, i => rect(-wide * 1.2 + i * 36, y - 2, 20, 9, '#4A3A44')) +
    rect(-wide * 1.2, y - 6, wide * 2.4, 6, '#8A8AA0') +
    place(
      times(4, wagon) +
        engine +
        fill('M160 -76L900 -190V60Z', '#FFF0B0', { opacity: 0.26 }) +
        shine(156, -76, 130, '#FFF0B0', 0.9),
      { x, y: y - 5, scale: size },
    )
  );
}

/** Arched and red, over a pond, with blossom above it. */
function bridge({ wide, high, low, now, isTall }: Land, tones: Land['tones'], isRed: boolean) {
  const y = low + (high - low) * 0.56;
  const w = wide * (isTall ? 0.86 : 0.62);
  const tone = isRed ? '#D83A32' : blend(tones.rock[0], '#8A7A70', 0.4);
  const shade = isRed ? '#8E1E2A' : blend(tones.rock[1], '#4A4450', 0.4);
  const up = (x: number) => -w * 0.34 * (1 - (x / w) ** 2);
  const arc = (dy: number) => `M${-w} ${dy}Q0 ${short(-w * 0.68 + dy)} ${w} ${dy}`;
  const span =
    fill(`${arc(0)}V46Q0 ${short(-w * 0.56 + 46)} ${-w} 46Z`, tone) +
    line(arc(22), shade, 9) +
    times(13, i => {
      const x = mix(-w, w, i / 12);
      return rect(x - 6, short2(up(x) - 74), 12, 78, i % 3 ? tone : shade, 3);
    }) +
    line(arc(-72), tone, 15) +
    line(arc(-38), tone, 8);
  return place(`<g opacity="0.3">${place(span, { y: 120 }).replace('scale(1 1)', 'scale(1 -0.7)')}</g>${span}`, {
    y: y + 2 * Math.sin(now * 0),
  });
}
const short2 = (value: number) => Math.round(value);

/** A waterfall from a cliff, with mist at its foot. */
export function fall(land: Land, x: number, top: number, foot: number, w: number) {
  const { now, tones } = land;
  return (
    rect(x - w / 2, top, w, foot - top, blend(tones.water[0], '#FFFFFF', 0.35), w * 0.06) +
    many(30, 15, ({ between }) => {
      const [dx, long] = [between(-0.48, 0.48) * w, between(0.1, 0.3) * (foot - top)];
      const y = top + ((between(0, 1) * (foot - top) + now * 420) % (foot - top));
      return line(
        `M${short(x + dx)} ${short(y)}V${short(Math.min(foot, y + long))}`,
        between(0, 1) > 0.5 ? '#FFFFFF' : tones.water[1],
        7,
        { opacity: 0.6 },
      );
    }) +
    times(11, i =>
      disc(
        x + mix(-0.75, 0.75, i / 10) * w,
        foot + 8 * Math.sin(now * 3 + i * 2),
        w * (0.13 + 0.05 * Math.sin(now * 4 + i)),
        '#FFFFFF',
        undefined,
        { opacity: 0.75 },
      ),
    )
  );
}

/** So high in the ground of a land stands what is named there. */
export function marks(land: Land, ground: string): string {
  const { told, wide, high, low, tones, isTall, now, isSnowy } = land;
  const span = high - low;
  const has = (words: RegExp) => words.test(told);
  const at = (drawing: string, x: number, y: number, scale: number) =>
    place(drawing, { x: x * wide, y: low + y * span, scale });
  const size = isTall ? 1 : 0.92;
  const isWet = /^(?:sea|lake|beach)$/.test(ground);
  const hill = (up: number, tone: string) =>
    fill(`M-520 420Q-260 ${-up * 0.3} -120 -6Q0 -26 130 -6Q280 ${-up * 0.3} 560 420Z`, tone);
  const light = lightOf(land);
  return [
    has(/\b(?:castles?|palaces?|fortress|kingdom)\b/) &&
      at(
        (ground === 'clouds' || isWet
          ? ''
          : hill(60, isSnowy ? tones.grass[0] : blend(tones.hills[2], tones.dark, 0.2))) + castle(land),
        0,
        ground === 'clouds' ? 0.3 : 0.42,
        1.5 * size,
      ) + (ground === 'clouds' ? at(bank(land), 0, 0.34, 1) : ''),
    has(/\b(?:haunted|black|dark|creepy|spooky|abandoned|old) (?:\w+ )?house\b|\b(?:mansion|manor)\b/) &&
      at(hill(80, tones.dark) + darkHouse(land), 0.05, 0.42, 1.3 * size),
    has(/\b(?:cabins?|cottages?|huts?|lodge|little house|small house|lonely house)\b/) &&
      at(cabin(land), isWet ? -0.4 : 0, isWet ? 0.16 : 0.72, (isWet ? 0.8 : 1.5) * size),
    has(/\bwindmills?\b/) && at(windmill(land), -0.2, 0.4, 1.7 * size),
    has(/\bcaravans?|\bcamels\b/) && caravan(land),
    has(/\bbridges?\b/) && bridge(land, tones, has(/\bred\b|\bjapan/)),
    has(/\b(?:trains?|locomotive)\b/) && train(land),
    isWet &&
      has(/\b(?:boats?|ships?|sailboats?|yachts?|barco|galleon)\b/) &&
      place(boat(land), {
        x: wide * (-0.1 + 0.03 * now),
        y: low + span * (isRough(land) ? 0.42 : 0.34),
        scale: 1.25 * size,
      }) + (isRough(land) ? spray(now, wide * 0.3, low + span * 0.46, 90) : ''),
    has(/\b(?:campfires?|bonfires?)\b/) && at(campfire(now, 1), 0, 0.78, 1.3 * size),
    has(/\b(?:lone|lonely|single|one|old|big) tree\b/) &&
      at(tree(0, 0, 420, tones.leaf, tones.wood, 0.012 * Math.sin(now)), light ? -0.25 : 0, 0.6, 1.2 * size),
  ]
    .filter(Boolean)
    .join('');
}
