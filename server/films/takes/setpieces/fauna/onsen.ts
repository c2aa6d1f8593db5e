/*
 * Sets a bather in a wooden tub in the mountains, with a fruit or a towel on its head, while snow
 * falls and a bird lands on top. A capybara has its own drawing here; anyone else is seated by the
 * shared sitter or, failing that, drawn plainly. Positions hang on two heights, the rim of the tub
 * and the top of the head, and one bob moves bather, headgear and bird alike. The sense of being
 * in the water comes purely from paint order: water behind the body, then a strip of water and the
 * tub in front.
 */
import { disc, done, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/** Blunt, brown and above it all. */
const capybara = (clock: number, shut: number) =>
  fill('M-150 60C-176 -80 -150 -210 -84 -236Q0 -262 92 -232C168 -204 196 -110 186 -34Q176 40 110 60Z', '#A8744A') +
  fill('M20 -120Q110 -150 176 -96Q206 -20 172 30Q90 56 26 30Z', '#8E5E3A') +
  [-96, 48].map(x => disc(x, -238, 31, '#7A4E30', 27) + disc(x, -234, 17, '#5A3822', 14)).join('') +
  disc(150, -78, 13, '#3A2418', 9) +
  disc(106, -84, 13, '#3A2418', 9) +
  line('M84 -8Q124 14 164 -14', '#5A3822', 8) +
  [-62, 34]
    .map(
      x =>
        disc(x, -142, 19, '#2A1A14', 17) +
        disc(x + 6, -148, 5, '#FFFFFF') +
        rect(x - 26, -166, 52, 16 + 18 * shut, '#A8744A') +
        line(`M${x - 22} ${-150 + 18 * shut}H${x + 22}`, '#5A3822', 7),
    )
    .join('') +
  times(3, i => line(`M${30 + i * 8} ${-44 + i * 13}h-60`, '#6A4630', 3, { opacity: 0.5 + 0.1 * Math.sin(clock) }));

/** Up to the neck in hot water, with something on the head. Snow falls, a bird comes; it is all the same. */
export function onsen(scene: Scene): Shown {
  const { by, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const land = landIn(scene, 'mountains');
  const { wide, high } = land;
  const unit = Math.min(wide, high);
  const one = by[0]!;
  const rim = high * 0.36;
  const [rx, ry] = [unit * 0.88, unit * 0.2];
  // Body, headgear and bird all add this same value; leave it out of one of them and that one
  // slides against the others.
  const bob = 6 * Math.sin(clock * 1.5);
  const isOwn = /capybara/.test(`${one.noun} ${one.name} ${told}`);
  // Sets how far the capybara's lids come down, each lid being 16 + 18 * shut high. At 0.35 that
  // is about 22, roughly half the eye; the brief blink to 0.65 makes it about 28; at 1 it is 34
  // and leaves only a sliver at the bottom.
  const shut = time > 0.7 ? 1 : 0.35 + 0.3 * (Math.sin(clock * 1.3) > 0.9 ? 1 : 0);
  // The two bodies reach different heights above the rim, so the headgear and the bird need a
  // separate value for each.
  const top = isOwn ? rim - unit * 0.56 : rim - unit * 0.62;
  const body = isOwn
    ? place(capybara(clock, shut), { x: -unit * 0.02, y: rim + bob - unit * 0.04, scale: (unit / 520) * 1.1 })
    : (sat(one, {
        x: 0,
        y: rim + unit * 0.42 + bob,
        high: unit * 1.2,
        clock,
        face: time > 0.6 ? 'shut' : 'tender',
        nod: 2 * Math.sin(clock),
      }) ?? one.draw({ x: 0, y: rim + unit * 0.2, scale: (unit * 0.9) / one.tall }));
  const fruit = /\b(orange|lemon|apple|duck|yuzu|mandarin|tangerine)\b/.exec(told)?.[1];
  // The orange tone is also the fallback when no fruit is named, because the fruits floating in
  // the tub are drawn in every case.
  const tone = fruit === 'lemon' || fruit === 'yuzu' ? '#FFE04A' : fruit === 'apple' ? '#E8443A' : '#FF9A2E';
  const orange =
    disc(0, -46, 50, tone, 46) +
    disc(-16, -62, 13, '#FFFFFF', 9, { opacity: 0.6 }) +
    fill('M0 -88Q30 -116 52 -92Q26 -78 0 -88Z', '#4AA85A') +
    line('M0 -90v-12', '#5A3A20', 7);
  const towel =
    rect(-74, -46, 148, 30, '#FFFFFF', 12) + rect(-70, -22, 140, 28, '#E4ECF8', 12) + rect(-74, -36, 148, 7, '#5AA8E0');
  // The top edge follows the near half of the rim ellipse, which leaves the opening free for the
  // water. Staves start on that same curve: the middle one, at about 0, begins a full ry below the
  // rim, and the outermost, at -0.92, only about 0.39 of ry below. The clamp to 0 keeps the root
  // from getting a negative number if the spacing is changed.
  const tub =
    fill(
      `M${-rx} ${rim}L${-rx * 0.9} ${high * 1.2}H${rx * 0.9}L${rx} ${rim}A${rx} ${ry} 0 0 1 ${-rx} ${rim}Z`,
      '#B07A4A',
    ) +
    times(13, i =>
      line(
        `M${(-0.92 + i * 0.153) * rx} ${rim + ry * Math.sqrt(Math.max(0, 1 - (-0.92 + i * 0.153) ** 2))}V${high * 1.2}`,
        '#8A5A34',
        7,
      ),
    ) +
    fill(
      `M${-rx * 0.975} ${rim + unit * 0.2}A${rx} ${ry} 0 0 0 ${rx * 0.975} ${rim + unit * 0.2}l-4 44A${rx} ${ry} 0 0 1 ${-rx * 0.97} ${rim + unit * 0.3}Z`,
      '#5A6474',
    );
  const water =
    disc(0, rim, rx, '#8A5A34', ry) +
    disc(0, rim + 8, rx * 0.94, '#7CC4DC', ry * 0.9) +
    times(4, i => {
      const own = (clock * 0.35 + i / 4) % 1;
      return `<ellipse cx="0" cy="${rim + 12}" rx="${(unit * (0.4 + 0.4 * own)).toFixed(0)}" ry="${(ry * (0.4 + 0.4 * own)).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="5" opacity="${(0.6 * (1 - own)).toFixed(2)}"/>`;
    });
  // Painted after the body, this strip covers the place where the bather enters the water.
  const front = `<ellipse cx="0" cy="${rim + ry * 0.5}" rx="${rx * 0.6}" ry="${ry * 0.4}" fill="#7CC4DC" opacity="0.9"/>`;
  // The third fruit sits lower on the ellipse and so looks nearer; the differing phases keep the
  // three from bobbing in step.
  const floating = [-0.62, 0.6, 0.3]
    .map((at, i) =>
      place(orange, {
        x: at * rx,
        y: rim + ry * (i === 2 ? 0.74 : 0.36) + 5 * Math.sin(clock * 1.7 + i * 2),
        scale: unit / 760,
      }),
    )
    .join('');
  const lands = done(time, 0.46, 0.6);
  // The wing beats and the bird faces left only while it is on its way in from the right. Once
  // lands reaches 1 the wing folds and the bird turns round, resting just above the headgear.
  const bird =
    lands > 0
      ? place(
          disc(0, -34, 40, '#5AA8E8', 34) +
            disc(30, -66, 25, '#5AA8E8') +
            fill('M50 -70l28 8l-26 10Z', '#F2A02E') +
            disc(38, -72, 5, '#1A1A24') +
            fill(`M-20 -40Q-60 ${-70 - 40 * Math.abs(Math.sin(clock * 22)) * (lands < 1 ? 1 : 0)} -70 -26Z`, '#3A86C8'),
          {
            x: mix(wide, 6, lands),
            y: mix(-high * 0.9, top - unit * 0.18, lands) + bob,
            scale: unit / 620,
            flip: lands < 1,
          },
        )
      : '';
  const steam = many(16, 5, ({ between }, i) => {
    const own = (clock * 0.25 + i / 16) % 1;
    return disc(
      between(-0.9, 0.9) * rx + 30 * Math.sin(own * 5 + i),
      rim - own * unit * 1.1,
      unit * (0.05 + 0.1 * own),
      '#FFFFFF',
      undefined,
      { opacity: 0.34 * Math.sin(own * Math.PI) },
    );
  });
  // The remainder wraps each flake inside a band 2.2 times high, and the subtraction centres that
  // band: with high at 500, a fall of 1200 becomes 100 and then -450, back near the upper edge.
  const flakes = many(60, 9, ({ between }, i) =>
    disc(
      between(-1.1, 1.1) * wide + 30 * Math.sin(clock + i),
      ((between(0, 2.2) * high + clock * between(50, 130)) % (2.2 * high)) - 1.1 * high,
      between(3, 9),
      '#FFFFFF',
      undefined,
      { opacity: 0.85 },
    ),
  );
  // The tub must come after body and fruits, since its front wall hides what hangs below the rim.
  // Steam, bird and snow lie in front of it all.
  return {
    ...whole(
      painted(land) +
        water +
        body +
        place(fruit || isOwn ? orange : towel, { x: 6, y: top + bob + unit * 0.03, scale: unit / 560 }) +
        front +
        floating +
        tub +
        steam +
        bird +
        flakes,
      time,
      0.1,
      undefined,
      [0, rim - unit * 0.4],
    ),
    isLit: true,
  };
}
