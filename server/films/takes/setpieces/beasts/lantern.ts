/*
 * Draws one moment of a walk through the dark with a light, held in the hand or hung before the
 * head of an animal. The distance gone grows with the clock, drives the steps of the carrier and
 * the friends, and is handed on as the way passed. If the told text names a home, a house slides
 * in from the right and the walk ends there; otherwise it goes on. Season words decide what floats
 * through the air, and the glow is handed over apart from the drawing.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, many, mix, place, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, seenAs, shown } from '../kit';

const LEAVES = ['#E0702A', '#D8A02E', '#B8442A', '#E8B85A'];

/** A light that goes through the dark, the one who carries it, and at the end the window that it was for. */
export function lantern(scene: Scene): Shown {
  const { by, to, what, from, beat, where } = scene;
  const clock = clockOf(scene);
  const told = `${beat.told ?? ''} ${where?.weather ?? ''}`;
  const one = by[0]!;
  const isTall = isUpright(scene);
  const isAutumn = /\b(?:autumn|leaves|fall)\b/i.test(told);
  const isSnowy = /\bsnow\w*|winter\b/i.test(told);
  const isHome = /\b(?:home|house|hut|cottage|burrow|window|door)\b/i.test(told);
  const stops = isHome ? from(0.76, 0.86) : 0;
  // Without a home the walk goes on up to a clock of 99. With one, the way freezes at 250 * 4.1 =
  // 1025.
  const gone = 250 * Math.min(clock, isHome ? 4.1 : 99);
  const size = one.isPerson ? (isTall ? 1.36 : 1.2) : seenAs(one, 320, 520);
  const x = isTall ? -90 : -120;
  const swing = 9 * Math.sin(clock * 3.4);
  // The hand bobs at twice the rate of the swing, once for each way the lantern goes.
  const hand = [x + 132 * size * 0.8, -300 * one.high * size + 8 * Math.sin(clock * 6.8)] as const;
  // Past 0.5 the way handed over is 0 and fixed legs and arms are set for standing; before that
  // the spread of false adds nothing.
  const seen = one.isPerson
    ? going(one, { x, y: 24, scale: size, hands: [[hand[0], hand[1]], undefined] }, stops > 0.5 ? 0 : gone, false, {
        face: stops > 0.4 ? 'cheer' : 'tender',
        gaze: 0.7,
        nod: 3 * Math.sin(clock * 2),
        ...(stops > 0.5 && {
          legs: [
            [7, 3],
            [-7, -3],
          ] as const,
          arms: [
            [16, 8],
            [-16, -8],
          ] as const,
        }),
      })
    : going(one, { x, y: 24, scale: size }, gone);
  const at = one.isPerson ? seen.far : ([seen.head[0] + 60, seen.head[1] + 40] as const);
  const light = propOf(what?.thing ?? { name: 'lantern' }, 150);
  const friends = to
    .slice(0, 2)
    .map(
      (each, i) =>
        going(each, { x: x - 190 - i * 150, y: 10, scale: each.isPerson ? size * 0.86 : seenAs(each, 220, 360) }, gone)
          .drawing,
    )
    .join('');
  const door = mix(isTall ? 900 : 1300, isTall ? 250 : 430, from(0.46, 0.82));
  // The empty string, kept until the house is on its way, also keeps its window from glowing
  // further down. The place of the window, door + 130 and -230, is used for that glow too, so the
  // two must change together.
  const home =
    isHome && from(0.46, 0.82) > 0
      ? fill(`M${door - 170} 10V-330Q${door} -620 ${door + 420} -420V10Z`, '#6A4A36') +
        fill(
          `M${door - 220} -300Q${door - 20} -700 ${door + 460} -430L${door + 440} -350Q${door} -560 ${door - 170} -250Z`,
          isSnowy ? '#F0F6FC' : '#A8523A',
        ) +
        fill(`M${door - 110} 12V-190Q${door - 40} -290 ${door + 30} -190V12Z`, shade('#C8843E', 0.1)) +
        disc(door + 8, -90, 9, '#FFE27A') +
        disc(door + 130, -230, 62, '#FFE08A') +
        line(`M${door + 130} -292V-168M${door + 68} -230H${door + 192}`, '#6A4A36', 10)
      : '';
  // Autumn goes before snow if both are told, and with snow alone nothing is added here.
  const falling = isAutumn
    ? many(26, 8, ({ between, pick }, i) => {
        const own = (clock * between(0.12, 0.24) + between(0, 1)) % 1;
        return place(fill('M-22 0Q0 -19 25 0Q0 19 -22 0Z', pick(LEAVES)), {
          x: between(-500, 620) - 170 * own + 50 * Math.sin(own * 11 + i),
          y: mix(-1100, 60, own),
          turn: own * 500 + i * 40,
          scale: between(0.7, 1.3),
        });
      }) +
      many(34, 9, ({ between, pick }) =>
        place(fill('M-22 0Q0 -13 25 0Q0 13 -22 0Z', pick(LEAVES)), {
          x: ((between(0, 1600) - gone) % 1600) + ((between(0, 1600) - gone) % 1600 < -760 ? 1600 : 0),
          y: between(24, 100),
          turn: between(-30, 30),
        }),
      )
    : isSnowy
      ? ''
      : times(9, i => {
          const a = clock * 0.7 + i * 2.1;
          return disc(
            300 * Math.sin(a * 0.7 + i),
            -240 - 250 * ((i * 0.37) % 1) + 40 * Math.cos(a),
            6,
            '#F8F0A0',
            undefined,
            {
              opacity: 0.5 + 0.5 * Math.sin(clock * 3 + i),
            },
          );
        });
  // One factor serves both lights, so the near shine and the wide glow flicker together, by 5% at
  // most.
  const shiver = 1 + 0.05 * Math.sin(clock * 13);
  // The inner place lowers the light by 118, so that the outer turn swings it from the hand like a
  // pendulum.
  return shown(
    scene,
    home +
      friends +
      seen.drawing +
      shine(at[0], at[1] + 60, 260 * shiver, '#FFC85A', 0.5) +
      place(place(light, { y: 118 }), { x: at[0], y: at[1], turn: swing }) +
      falling,
    { left: isTall ? -310 : -480, right: isTall ? 330 : 520, top: -820, low: 110 },
    {
      passed: gone,
      glow:
        shine(at[0], at[1] + 40, 620 * shiver, '#FFB84A', 0.45) +
        (home ? shine(door + 130, -230, 380, '#FFC85A', 0.6) : ''),
    },
  );
}
