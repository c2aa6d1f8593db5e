/*
 * Draws one moment of a wordless bar scene. Ramps over parts of the shot, taken from the scene,
 * drive the entrance, the hop onto the stool, the glass and the drink, and each figure's hands and
 * face are chosen from the same ramps, so that they keep time with the props. The layers are
 * joined from back to front, with the bartender behind the counter and the guest before it.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, seenAs, shown } from '../kit';
import { sat } from './sitter';

const WOOD = '#9A5E34';

/** As every joke begins: somebody takes a stool, a glass slides along the counter, and nobody says a word. */
export function barroom(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  // The first person addressed tends the bar; without one, an extra does.
  const keeper = to.find(each => each.isPerson) ?? extra('a bartender');
  const comes = from(0.02, 0.3);
  const up = from(0.3, 0.38);
  const top = -300;
  const gx = isTall ? -130 : -190;
  const x = mix(isTall ? -620 : -900, gx, comes);
  // Bounces while walking in, and is exactly 0 once `comes` is 1, so the jump starts from a still
  // body.
  const hop = comes < 1 ? 26 * Math.abs(Math.sin(clock * 9)) : 0;
  // An arc onto the stool: halfway, y is -45 - 90 = -135, and it ends at -150.
  const y = mix(60, -150, up) - 90 * Math.sin(Math.PI * up) - hop;
  const slide = from(0.44, 0.58);
  const glass: Point = [mix(isTall ? 150 : 260, gx + 96, slide), top];
  // Up over 0.66 to 0.74 and down again over 0.86 to 0.92. The product of the two ramps stays at 1
  // in between.
  const drinks = from(0.66, 0.74) * (1 - from(0.86, 0.92));
  // The hand and the drawn glass both use this point, so the paw stays on the glass as it goes up
  // 190 and comes back.
  const held: Point = [mix(glass[0], gx + 60, drinks), mix(glass[1], top - 190, drinks)];
  const high = isTall ? 470 : 450;
  // Whoever can't be seated by `sat` is drawn in the ordinary way instead. A person is then set
  // 130 lower than an animal and keeps natural size.
  const guest =
    sat(one, {
      x,
      y,
      high,
      clock,
      face: drinks > 0.5 ? 'shut' : time > 0.9 ? 'wink' : up > 0.5 ? 'glad' : 'calm',
      eyes: [0.8, -0.1],
      lean: comes < 1 ? 5 * Math.sin(clock * 9) : -4 * drinks,
      nod: -12 * drinks,
      paws:
        slide > 0.9
          ? [undefined, [held[0] - 8, held[1] - 34]]
          : up > 0.9
            ? [undefined, [gx + 100, top - 10]]
            : undefined,
    }) ??
    one.draw({
      x,
      y: one.isPerson ? y + 130 : y,
      scale: one.isPerson ? 1 : seenAs(one, 330, 440),
      isAloft: up > 0,
      pose: { face: drinks > 0.5 ? 'shut' : 'glad', gaze: 0.8 },
      hands: one.isPerson && slide > 0.9 ? [[held[0] - 8, held[1] - 34], undefined] : undefined,
    });
  const stares = from(0.3, 0.4);
  const bx = isTall ? 150 : 250;
  // The polishing dies away as the bartender begins to stare, because the swing is multiplied by
  // what is left of it.
  const rub = 16 * Math.sin(clock * 9) * (1 - stares);
  const pushes = from(0.4, 0.46) * (1 - from(0.56, 0.62));
  const bartender = keeper.draw({
    x: bx,
    y: -110,
    scale: 1.06,
    flip: true,
    isAloft: true,
    hands:
      pushes > 0.2
        ? [
            [mix(bx - 60, glass[0] + 40, 0.4), top - 30],
            [bx - 30, -390],
          ]
        : [
            [bx - 60 + rub, -400],
            [bx - 30 - rub, -390],
          ],
    pose: {
      face: stares > 0.4 ? (time > 0.8 ? 'puzzled' : 'surprise') : 'calm',
      gaze: 0.8,
      nod: stares > 0.4 ? 7 : 3,
      lean: 6 * stares,
    },
  });
  // The bottles stand on their boards, since each is drawn upward from the y of its row. Steps of
  // 3 through five colours give 0, 3, 1, 4, 2, so neighbours differ, and the second row starts one
  // colour on.
  const shelf = times(
    2,
    row =>
      rect(-900, -760 + row * 170, 1800, 16, shade(WOOD, 0.3)) +
      times(24, i =>
        place(
          rect(-14, -92, 28, 92, ['#5AA86A', '#C8743E', '#4A8AC8', '#E0B84A', '#A84A6A'][(i * 3 + row) % 5]!, 8) +
            rect(-6, -122, 12, 34, '#E8E0D0', 3),
          {
            x: -860 + i * 74,
            y: -760 + row * 170,
            scale: 0.86 + (i % 3) * 0.08,
          },
        ),
      ),
  );
  const counter =
    rect(-1600, top, 3200, 36, shade(WOOD, -0.1)) +
    rect(-1600, top + 34, 3200, 700, WOOD) +
    times(15, i => rect(-1500 + i * 210, top + 70, 160, 260, shade(WOOD, 0.16), 12)) +
    rect(-1600, 20, 3200, 22, '#D8A83E', 8);
  const stool =
    rect(gx - 74, -170, 148, 28, '#C8443E', 14) +
    line(`M${gx} -146V70M${gx - 66} 78H${gx + 66}M${gx - 46} -30H${gx + 46}`, '#C8CCD6', 15);
  const drink = place(propOf({ name: 'glass' }, 92), { x: held[0], y: held[1], turn: 40 * drinks });
  // The balloon opens at 0.78 and its dots follow at 0.80, 0.84 and 0.88.
  const dots =
    time > 0.78
      ? fill(`M${bx - 40} -800q0 -70 90 -70t90 70t-90 66h-26l-34 34l4 -38q-34 -14 -34 -62Z`, '#FFFFFF') +
        times(3, i => (time > 0.8 + i * 0.04 ? disc(bx + 14 + i * 36, -806, 10, '#2A2434') : ''))
      : '';
  return shown(
    scene,
    shelf + bartender + counter + stool + guest + (time > 0.4 ? drink : '') + dots,
    { left: isTall ? -320 : -500, right: isTall ? 330 : 500, top: -890, low: 100 },
    { hasGround: true },
  );
}
