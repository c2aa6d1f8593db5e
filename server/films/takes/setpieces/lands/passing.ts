/*
 * Draws three things that move: a row of camels, a vessel and a train. Steps, rocking and turning
 * wheels follow from now, so nothing is remembered from one frame to the next. Camels and train
 * find their own place between low and high, while the boat is drawn around its own origin and
 * leaves its place on the water to the caller. Words in told choose the kind of boat and train.
 */
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import { blend, type Land, smoke } from './kit';

/** What passes through a land: camels, boats and trains. */

const short = (value: number) => value.toFixed(1);

/** A long row of camels with their riders, black before the sky. */
export function caravan({ wide, low, high, now, isTall, tones, hour }: Land) {
  const tone = hour === 'day' ? '#6E3A2A' : blend(tones.dark, '#3A1A2E', 0.5);
  const count = isTall ? 4 : 6;
  const size = isTall ? 1 : 1.05;
  return times(count, i => {
    // Spreads the row from right to left and moves it left by 16 a second. Four camels start from
    // shares 0.75, 0.25, -0.25 and -0.75, and the sine makes the gaps uneven.
    const x = mix(1, -1, (i + 0.5) / count) * wide * 1.02 + 46 - now * 16 + 14 * Math.sin(i * 3);
    // The height depends on x, so a camel climbs and sinks over the dunes as it walks on.
    const y = low + (high - low) * 0.31 + 26 * Math.sin(x / 190);
    const step = now * 2.6 + i * 1.3;
    const leg = (dx: number, late: number) => {
      // The hip stays fixed while the knee swings by 9 and the foot by 20. The delays 0 and 3.1,
      // then 1.6 and 4.7, set the two legs of a pair about half a cycle apart.
      const a = Math.sin(step + late);
      return line(`M${dx} -74Q${dx + 9 * a} -38 ${short(dx + 20 * a)} 0`, tone, 10);
    };
    // Drawn facing right and flipped when placed, because the row walks left. Even ones carry a
    // rider, odd ones a load.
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
    // The shadow stays outside the bobbing group, so it lies still on the sand and is not flipped.
    // The absolute value lets the body rise by up to 3 but never sink below its feet.
    return place(shadow + place(camel, { y: -3 * Math.abs(Math.sin(step)), flip: true }), { x, y, scale: size });
  });
}

/** Sails before the wind, or a fishing boat; it rocks with the water. */
export function boat({ told, now, tones, hour, weather }: Land) {
  const isBig = /\b(?:ships?|pirate|galleon|frigate|barco)\b/.test(told);
  // A storm raises the swing from 2.2 to about 7.5. The speed of the roll takes the square root,
  // about 1.8 times, so the boat heaves harder without hurrying as much.
  const rough = weather === 'storm' ? 3.4 : 1;
  const isFishing = /\b(?:fishing|trawler|motor|tug)\b/.test(told);
  const wood = blend('#8A4A32', tones.dark, hour === 'night' ? 0.5 : 0.15);
  const cloth = blend('#FFF6E6', tones.hills[2], hour === 'night' ? 0.5 : weather ? 0.25 : 0.05);
  // A big ship is tested first, so a wish that names both a ship and fishing gets the three masts.
  // With neither, it is a small sailing boat.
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
export function train({ told, wide, low, high, now, tones, isTall, isSnowy, hour }: Land) {
  const y = low + (high - low) * (isTall ? 0.7 : 0.74);
  // Steam is the default; one of these words is needed for the smooth engine.
  const isSteam = !/\b(?:bullet|express|high-speed|metro|modern)\b/.test(told);
  const size = isTall ? 1.75 : 1.7;
  // Runs from -0.3 to 0.42 of the width in the first five seconds.
  const x = mix(-wide * 0.3, wide * 0.42, now / 5);
  const red = blend('#B8323E', tones.dark, hour === 'night' ? 0.35 : 0.1);
  // Raised by its own radius, so that wheels of any size rest on the rail at y = 0. The cross of
  // spokes is what lets the turning be seen.
  const wheel = (cx: number, r: number) =>
    place(disc(0, 0, r, '#1E1A2E') + line(`M${-r * 0.7} 0H${r * 0.7}M0 ${-r * 0.7}V${r * 0.7}`, '#8A8AA0', 4), {
      x: cx,
      y: -r,
      turn: now * 210,
    });
  // Wagons hang behind to the left, 268 apart; the roof is 260 wide, so 8 stay free between two
  // roofs. The third one, i = 2, is at -846.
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
  // Both engines face right and end at x = 186, so the one headlight below fits either.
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
  // The ground comes first and hides what lies below the track, then sleepers, rail and train. The
  // train is lifted by 5 to stand on top of the rail.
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
