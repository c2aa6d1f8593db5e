/*
 * Draws two riders in a car that comes up to the top of a big wheel, stops and swings there. A
 * single angle turns spokes, bulbs and all the cars, which makes the wheel move as one stiff
 * thing. The near car is built around its seated riders in layers and then hung by its hook from
 * the rim. Words in the told text choose between fear, a kiss and fireworks, and night changes the
 * sky and the lights.
 */
import { light, shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { loveHeart } from '../kit';
import { landBelow } from '../sky/below';
import { heaven, skyFor } from '../sky/heaven';

/** Two in a car of the big wheel, at its very top, with the town below them. */

const TONES = ['#E8485E', '#F7B83E', '#3EA8C8', '#8A5AD8', '#5AB86A'];

/** What they sit in; its near side hides their knees. Its hook is at 0, -710. */
function car(tone: string, isNight: boolean) {
  // The parts come in three layers so that riders can be drawn after behind and before the near
  // side, which then covers their legs. The roof is moved up by 170, which takes the top of its
  // rod from -540 to the hook at -710.
  const dark = shade(tone, 0.24);
  return {
    behind:
      line('M-268 -90L-232 -560Q0 -620 232 -560L268 -90', '#F4EEE4', 15) +
      fill('M-262 -170Q-240 -110 -230 -20H230Q240 -110 262 -170Z', dark),
    before:
      fill('M-290 -130H290Q296 60 180 96H-180Q-296 60 -290 -130Z', tone) +
      fill('M-290 -130H290L288 -84H-288Z', light(tone, 0.3)) +
      fill('M60 -84H288Q290 60 180 96H40Q120 40 60 -84Z', dark, { opacity: 0.4 }) +
      times(5, i => disc(-200 + i * 100, 8, 17, isNight ? '#FFF0B0' : '#FFF8E4')) +
      line('M-304 -132H304', '#F4EEE4', 18),
    roof:
      place(
        line('M0 -540V-500', '#C8CCD8', 14) +
          fill('M-290 -392Q-250 -500 0 -510Q250 -500 290 -392Q0 -430 -290 -392Z', tone) +
          fill('M-94 -408Q-84 -506 0 -510Q84 -506 94 -408Q0 -424 -94 -408Z', '#FFF4E0'),
        { y: -170 },
      ) +
      times(7, i =>
        disc(
          -246 + i * 82,
          -570 - 26 * Math.cos((i - 3) / 2.4),
          10,
          isNight ? ['#FFE27A', '#FF9AA8'][i % 2]! : '#FFF8E4',
        ),
      ),
  };
}

/**
 * own is the age of the burst from 0 to 1, and nothing is drawn at either end. The cube throws the
 * rays out fast and then slows them: with r = 250 and own = 0.5 they are already 219 out and have
 * sagged 17.5, at opacity 0.75.
 */
const burst = (x: number, y: number, r: number, own: number, tone: string) =>
  own <= 0 || own >= 1
    ? ''
    : shine(x, y, r * 1.3, tone, 0.5 * (1 - own)) +
      times(18, i => {
        const a = (i / 18) * Math.PI * 2;
        const far = r * (1 - (1 - own) ** 3);
        const [dx, dy] = [Math.cos(a), Math.sin(a)];
        return (
          line(
            `M${(x + dx * far * 0.62).toFixed(0)} ${(y + dy * far * 0.62 + 40 * own ** 2).toFixed(0)}L${(x + dx * far).toFixed(0)} ${(y + dy * far + 70 * own ** 2).toFixed(0)}`,
            i % 3 ? tone : '#FFFFFF',
            7,
            { opacity: 1 - own ** 2 },
          ) + disc(x + dx * far, y + dy * far + 70 * own ** 2, 7, '#FFFFFF', 7, { opacity: 1 - own ** 2 })
        );
      });

/**
 * Adding x inside the sine puts hearts at different places out of step with one another.
 */
const heart = (own: number, x: number, y: number, size: number) =>
  loveHeart(own, {
    x: x + 22 * Math.sin(own * 8 + x),
    y: y - 240 * own,
    scale: size * (1 + own * 0.5),
  });

export function wheeling(scene: Scene): Shown {
  const { by, to, beat, time, seconds, from, isNight } = scene;
  const told = beat.told ?? '';
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const now = time * seconds;
  const { tone, glow } = skyFor(scene);
  const isKiss = /\bkiss\w*/.test(told);
  const isScared = /\b(?:grab\w*|scared|afraid|nervous|terrified|heights?|stuck|scream\w*)\b/.test(told);
  const bursts = /\bfireworks?\b/.test(told) ? from(0.5, 0.56) : 0;
  // The tighter of the two limits wins, so the car fits both a wide and an upright canvas.
  const size = Math.min((wide * 1.56) / 640, (high * 1.62) / 860);
  // It comes up, stops, and swings for a while.
  const rises = from(0, 0.36);
  // The swing begins at 0.34, a little before the rise ends at 0.36. It is near 3.9 when stop is
  // 0.06 and dies away by the exponent, after which the small sway on seconds remains.
  const stop = Math.max(0, time - 0.34);
  const swing = 5 * Math.exp(-stop * 4) * Math.sin(stop * 26) + 1.1 * Math.sin(now * 1.3);
  const r = high * 2.5;
  const turn = mix(-0.3, 0, rises);
  // The hub lies far below, so that just the upper arc of the rim is in sight. With high at 500, r
  // is 1250, the hub is at y = 800 and the top of the rim at -450. Angle 0 is that top, and
  // negative angles lie to the left.
  const hub: Point = [0, -high * 0.98 + r + 40];
  const at = (a: number): Point => [hub[0] + Math.sin(a) * r, hub[1] - Math.cos(a) * r];
  const rim = (own: number, width: number, colour: string) =>
    `<circle cx="${hub[0]}" cy="${hub[1]}" r="${own.toFixed(0)}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  const spokes = times(17, i => {
    const a = turn + (i - 8) * 0.15;
    const [x, y] = at(a);
    return line(`M${x.toFixed(0)} ${y.toFixed(0)}L${hub[0]} ${hub[1].toFixed(0)}`, '#E8E4F0', 8, { opacity: 0.34 });
  });
  // Bulbs are half as far apart as spokes, 0.075 against 0.15, so every second one sits on the end
  // of a spoke. Another spacing would break that match.
  const bulbs = times(34, i => {
    const a = turn + (i - 17) * 0.075;
    const [x, y] = at(a);
    const on = isNight ? 0.5 + 0.5 * Math.sin(now * 6 + i * 1.3) : 0.2;
    return (
      disc(x, y, 11, TONES[i % 5]!) + (isNight ? shine(x, y, 52, i % 2 ? '#FFE28A' : '#FF9AB0', 0.35 + 0.55 * on) : '')
    );
  });
  // Angle 0 is left out because the near car hangs there. The hook is 710 above a car's origin, so
  // each is lowered by 710 times its own scale to hang from the rim.
  const others = times(4, i => {
    const a = turn + [-0.6, -0.3, 0.3, 0.6][i]!;
    const [x, y] = at(a);
    const own = car(TONES[(i + 2) % 5]!, isNight);
    return place(own.behind + own.roof + own.before, { x, y: y + 710 * size * 0.5, scale: size * 0.5 });
  });
  // The first two of by and to together, whichever list they come from. Either may be undefined,
  // and sit then gives an empty string.
  const [one, other] = [...by, ...to] as [Player | undefined, Player | undefined];
  const near = from(0.5, 0.64);
  const kiss = isKiss ? from(0.62, 0.7) : 0;
  // side is -1 for left, 1 for right and 0 for someone alone, who then sits in the middle. Fear
  // belongs to the right-hand rider and shows once the car is up, at 0.36. It goes before the
  // kiss, and a kiss scene never turns to cheering at the fireworks.
  const sit = (each: Player | undefined, side: number) =>
    each?.draw({
      x: side * mix(128, isKiss ? 78 : 96, near),
      y: -96,
      scale: Math.min(1.3, 640 / each.tall),
      flip: side > 0,
      isAloft: true,
      hands: each.isPerson
        ? isScared && side > 0
          ? [
              [-40, -250],
              [-30, -220],
            ]
          : near > 0.2
            ? [[side * 6, -190 - (isKiss ? 70 : 0)], undefined]
            : undefined
        : undefined,
      pose: {
        isAloft: true,
        legs: [
          [86, 4],
          [78, -4],
        ],
        gaze: near > 0.3 ? 0.95 : 0.4 * Math.sin(now + side),
        lean: 7 * near,
        nod: near > 0.3 ? 2 : 8,
        face:
          isScared && side > 0 && time > 0.36
            ? 'fear'
            : kiss > 0.3
              ? 'kiss'
              : bursts > 0.3 && !isKiss
                ? 'cheer'
                : near > 0.3
                  ? 'love'
                  : 'laugh',
        wind: 0.16,
        wave: now,
      },
    }) ?? '';
  const own = car('#E8485E', isNight);
  const hook = at(mix(-0.3, 0, rises));
  const love = !isScared && near > 0.7 && one && other;
  // Moving the car down by 710 puts its hook at the origin, so the later turn swings it about the
  // hook and not about its floor. The hearts are inside and swing along; each lives 2.5 seconds, a
  // quarter of that apart.
  const cabin = place(
    own.behind +
      sit(one, other ? -1 : 0) +
      sit(other, 1) +
      own.before +
      own.roof +
      (love ? times(4, i => heart((now * 0.4 + i / 4) % 1, (i - 1.5) * 100, -500, 1.3)) : ''),
    { y: 710 },
  );
  const drawing =
    (isNight
      ? rect(-1600, -1600, 3200, 3200, beam(['#0E1240', '#2A2470', '#7A3E8A'], 0, -high, 0, high * 0.6)) +
        starlight(80, high * 0.4, { time, top: -high, wide: wide * 1.1 })
      : heaven(scene, high * 0.5, !isTall)) +
    (bursts > 0
      ? times(5, i => {
          // A burst repeats after about 0.42 of the take. Adding 1 keeps the value above zero for
          // the last one, which loses 0.88; the remainder of a negative number would stay
          // negative, and burst would draw nothing.
          const part = ((time - 0.5) * 2.4 + 1 - i * 0.22) % 1;
          return time > 0.5 + i * 0.05
            ? burst(
                [-0.62, 0.6, -0.2, 0.8, -0.84][i]! * wide,
                [-0.5, -0.62, -0.8, -0.1, -0.06][i]! * high,
                250,
                part,
                TONES[i]!,
              )
            : '';
        })
      : '') +
    landBelow({ wide, high, horizon: high * 0.46, passed: 300, now, tone, isNight, told: 'town' }) +
    rect(-1600, high * 0.4, 3200, 70, glow, 0, { opacity: 0.18 }) +
    spokes +
    rim(r, 24, '#F4EEE4') +
    rim(r - high * 0.2, 12, '#E8E4F0') +
    bulbs +
    others +
    place(cabin, { x: hook[0], y: hook[1], turn: swing, scale: size });
  return whole(drawing, time, 0.05, isNight ? shine(0, 0, high * 0.8, '#FFD8A0', 0.3) : undefined);
}
