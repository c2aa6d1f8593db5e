import { mix as blend } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { flock } from '../../../kit';
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { framedAs, frameOf, standing } from '../adventure/frame';
import { seenAs } from '../kit';
import { eye } from '../selves/waking';
import { heaven, skyFor } from '../sky/heaven';

/** Whoever is made of stone has only slept; and somebody sits on his shoulder, or has just brushed his face. */

export function colossus(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { tone, hour } = skyFor(scene);
  const brusher = by.find(one => one.isPerson);
  const riders = to.slice(0, 3);
  const isAngel = /\bangel\b/i.test(told);
  const isStatue =
    isAngel || /\b(?:statue|bust|sculpture|gargoyle|stone (?:lion|man|woman|king|queen|warrior))\b/i.test(told);
  const winks = /\bwink/i.test(told);
  const [stirs, opens] = [
    from(0.16, 0.24) * (1 - from(0.46, 0.56)),
    from(0.34, 0.5) * (time > 0.7 && time < 0.735 && !winks ? 0.1 : 1),
  ];
  const rises = brusher || isStatue ? 0 : from(0.2, 0.52);
  const shake = 7 * Math.sin(now * 47) * stirs;
  const big = isTall ? (brusher ? 1.3 : 1.12) : 0.78;
  const stone = tone(brusher ? '#D2AC7A' : '#9C98AC');
  const [light, dark, deep] = [
    blend(stone, '#FFF2DC', 0.28),
    blend(stone, '#2A2040', 0.3),
    blend(stone, '#1A1430', 0.6),
  ];
  const grass = tone('#6AA858');
  const iris = hour === 'night' ? '#FFD24A' : '#E8902A';
  const look = brusher ? 0.7 * from(0.52, 0.6) : -0.8 * from(0.56, 0.64) * (1 - from(0.86, 0.92));
  const skull =
    'M-236 -230C-230 -340 -120 -384 0 -386C120 -384 230 -340 236 -230L250 60C236 190 130 262 60 276H-60C-130 262 -236 190 -250 60Z';
  const winking = winks ? from(0.68, 0.73) * (1 - from(0.84, 0.9)) : 0;
  const speaks = 0.1 + 0.2 * from(0.56, 0.66);
  const head =
    fill(skull, stone) +
    fill(
      'M60 -384C150 -370 230 -330 236 -230L250 60C236 190 130 262 60 276H10C150 220 190 60 170 -120C160 -260 120 -340 60 -384Z',
      dark,
      { opacity: 0.6 },
    ) +
    fill('M-236 -230C-230 -340 -120 -384 0 -386C-120 -360 -180 -300 -196 -200L-200 60L-250 60Z', light) +
    line(
      'M-130 -380L-96 -300L-120 -250M150 -350L120 -286L160 -230M-210 60L-160 100L-180 160M90 250L110 190L80 160',
      deep,
      7,
      { opacity: 0.7 },
    ) +
    fill(
      `M-200 ${-112 - 16 * opens}Q-110 ${-176 - 16 * opens} -24 ${-112 - 6 * opens}L-30 -84Q-110 -124 -196 -80ZM200 ${-112 - 16 * opens}Q110 ${-176 - 16 * opens} 24 ${-112 - 6 * opens}L30 -84Q110 -124 196 -80Z`,
      deep,
    ) +
    eye(-108, -40, 58, opens, stone, iris, look) +
    eye(108, -40, 58, opens * (1 - winking), stone, iris, look) +
    fill('M-22 -70L-56 74Q0 112 56 74L22 -70Z', light) +
    fill('M8 -70L16 92Q44 88 56 74L22 -70Z', dark) +
    fill(
      `M-96 150Q0 ${138 - 20 * from(0.6, 0.7)} 96 150Q${60} ${178 + 70 * speaks} 0 ${180 + 80 * speaks}Q-60 ${178 + 70 * speaks} -96 150Z`,
      deep,
    ) +
    line('M-120 146Q-110 156 -96 152M120 146Q110 156 96 152', deep, 8);
  const moss =
    brusher || isAngel
      ? ''
      : times(13, i =>
          disc(
            -220 + i * 37,
            -330 - 50 * Math.sin((i / 12) * Math.PI) + (i % 2) * 12,
            40,
            i % 2 ? grass : blend(grass, '#1E4A3A', 0.2),
            28,
          ),
        ) +
        times(9, i =>
          line(
            `M${-190 + i * 46} ${-370 - 40 * Math.sin((i / 8) * Math.PI)}q${6 * Math.sin(now * 2 + i)} -20 ${12 * Math.sin(now * 2 + i)} -46`,
            blend(grass, '#FFFFC8', 0.2),
            7,
          ),
        );
  const top = (x: number) => 300 + 0.00042 * x * x;
  const wings = isAngel
    ? [-1, 1]
        .map(side =>
          place(
            times(6, i =>
              fill(
                `M140 ${330 - i * 20}C${300 + i * 50} ${240 - i * 90} ${430 + i * 26} ${120 - i * 110} ${450 - i * 10} ${-60 - i * 90}C${330 - i * 10} ${-20 - i * 60} ${200 + i * 8} ${120 - i * 50} 140 ${330 - i * 20}Z`,
                i % 2 ? light : stone,
              ),
            ),
            { flip: side < 0, turn: side * 30, x: side * 60, y: 40 },
          ),
        )
        .join('')
    : '';
  const shoulders = isStatue
    ? fill('M-420 560C-400 380 -260 300 -120 280H120C260 300 400 380 420 560Z', stone) +
      rect(-470, 540, 940, 120, light, 10) +
      rect(-420, 650, 840, 900, stone) +
      rect(-380, 700, 760, 800, dark, 10, { opacity: 0.4 })
    : fill('M-1100 1600V640C-900 400 -560 320 -300 300L-150 230H150L300 300C560 320 900 400 1100 640V1600Z', stone) +
      fill('M150 230L300 300C560 320 900 400 1100 640V1600H500C560 900 420 480 150 300Z', dark, { opacity: 0.5 }) +
      fill(
        'M-1100 700V620C-900 390 -560 300 -300 282L-280 330C-560 350 -860 440 -1100 700ZM1100 700V620C900 390 560 300 300 282L280 330C560 350 860 440 1100 700Z',
        grass,
      ) +
      line('M-600 460L-520 560L-560 660M560 470L500 590', deep, 9, { opacity: 0.6 });
  const hop = (i: number) => 60 * Math.abs(Math.sin(now * 6 + i)) * stirs;
  const flockOf = riders.length
    ? times(riders.length > 1 ? riders.length : 3, i => {
        const one = riders[i % riders.length]!;
        const x = -300 - i * (isTall ? 86 : 150);
        return one.draw({
          x,
          y: top(x) + 8 - hop(i),
          scale: seenAs(one, 170, 220),
          flip: i % 2 === 0,
          isAloft: true,
          turn: 8 * Math.sin(now * 7 + i) * stirs,
        });
      })
    : '';
  const dust = many(stirs > 0 ? 30 : 0, 6, ({ between }) => {
    const own = Math.min(1, Math.max(0, (time - 0.17) * 2.4 - between(0, 0.5)));
    return own <= 0 || own >= 1
      ? ''
      : disc(between(-260, 260), mix(-300, 700, own ** 1.6), between(8, 26), brusher ? '#F2DCA8' : light, undefined, {
          opacity: 1 - own,
        });
  });
  const ground = high * (isTall ? 0.32 : 0.3);
  const at: Point = [
    isTall ? (riders.length ? 110 : brusher ? -120 : 0) : riders.length ? 130 : -140,
    mix(high * 0.32, 0, rises) + high * (isTall ? (brusher ? -0.16 : -0.06) : 0.02),
  ];
  // Sand up to the cheeks, and somebody with a brush.
  const sand = brusher
    ? fill(
        `M${-wide * 1.3} ${high * 1.4}V${high * 0.3}Q${-wide * 0.6} ${high * 0.16} ${-wide * 0.1} ${high * 0.32}T${wide * 1.3} ${high * 0.24}V${high * 1.4}Z`,
        beam([tone('#F2D296'), tone('#C8965A')], 0, high * 0.2, 0, high),
      ) +
      times(6, i =>
        line(`M${-wide + i * wide * 0.36} ${high * (0.5 + (i % 3) * 0.13)}q120 -30 260 0`, tone('#E0B878'), 8, {
          opacity: 0.7,
        }),
      )
    : '';
  const backs = from(0.42, 0.52);
  const stroke = Math.sin(now * 9);
  const tall = high * (isTall ? 0.74 : 0.9);
  const px = at[0] + 330 * big + 46 * backs;
  const worker = brusher
    ? standing(brusher, tall, {
        x: px,
        y: high * (isTall ? 0.7 : 0.92),
        flip: true,
        hands: backs < 0.3 ? [[px - tall * 0.27, high * 0.7 - tall * 0.62 + 30 * stroke], undefined] : undefined,
        holds: backs < 0.3 ? [held({ name: 'paintbrush' }, { turn: 60 }), undefined] : undefined,
        pose:
          backs < 0.3
            ? { gaze: 0.9, lean: 9, face: 'thinking' }
            : { ...postures.up(now, 0.6), face: 'shocked', lean: -14 * backs, gaze: 0.9, nod: -8 },
      }).drawing
    : '';
  const veil = brusher
    ? many(26, 8, ({ between }) => {
        const own = from(0, 0.34);
        return disc(
          between(-230, 230) + 220 * own,
          between(-330, 240) + 300 * own,
          between(40, 90) * (1 - own),
          '#F0D49A',
          undefined,
          { opacity: 1 - own },
        );
      })
    : '';
  return framedAs(
    frame,
    heaven(scene, ground) +
      fill(
        `M${-wide * 1.3} ${ground + 40}L${-wide * 0.8} ${ground - high * 0.3}L${-wide * 0.3} ${ground - 30}L${wide * 0.4} ${ground - high * 0.24}L${wide * 1.3} ${ground + 30}Z`,
        tone(brusher ? '#D8A878' : '#8A9AC0'),
      ) +
      rect(-wide * 1.3, ground, wide * 2.6, high * 2, tone(brusher ? '#E8C488' : '#7AB06A')) +
      (isStatue
        ? times(12, i =>
            disc(-wide * 1.2 + i * wide * 0.22, ground - 20, 120, tone(i % 2 ? '#3E8450' : '#4E9A5A'), 130),
          )
        : '') +
      place(wings + shoulders + head + moss + veil + flockOf + dust, { x: at[0] + shake, y: at[1], scale: big }) +
      (isStatue || brusher
        ? ''
        : fill(
            `M${-wide * 1.3} ${high * 1.4}V${high * 0.9}Q${-wide * 0.5} ${high * 0.74} 0 ${high * 0.88}T${wide * 1.3} ${high * 0.84}V${high * 1.4}Z`,
            tone('#4E8A52'),
          )) +
      sand +
      worker +
      (/\bbirds?\b/i.test(told) || rises > 0 ? flock(14, 5, from(0.2, 0.9), { y: -high * 0.3, colour: deep }) : ''),
    { push: 0.12, at: [at[0], at[1] - 40] },
  );
}
