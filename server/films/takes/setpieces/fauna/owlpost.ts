/*
 * Flies a bird with a load across a snowy mountain scene to a cabin, where it settles beside its
 * delivery while a child comes up behind the lit window. The flight ends shortly before the switch
 * to the landed state, and that switch changes bird and load together: from wings and strings to a
 * seated figure and a parcel on the ground. Cabin, window, landing place and child share the
 * cabin's centre and one unit of length, so they keep their proportions on a wide or an upright
 * picture.
 */
import { onWing } from '../../deeds/animals/bodies';
import { cut, disc, done, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { whole } from '../canvas';
import { clockOf, extra } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/**
 * The origin is the middle of the bottom edge, so the same drawing can stand on the ground or hang
 * from the strings.
 */
const parcel =
  rect(-70, -110, 140, 110, '#C88A4E', 8) +
  rect(-14, -110, 28, 110, '#E8443A') +
  rect(-70, -66, 140, 24, '#E8443A') +
  fill('M0 -110Q-60 -170 -66 -126Q-40 -100 0 -110Q60 -170 66 -126Q40 -100 0 -110Z', '#FF6A5A');

/** Over the snow to the one window that is lit; and behind it somebody has waited for that. */
export function owlpost(scene: Scene): Shown {
  const { by, to, what, time } = scene;
  const clock = clockOf(scene);
  const land = landIn(scene, 'mountains');
  const { wide, high, isTall } = land;
  const unit = Math.min(wide, high);
  const one = by[0]!;
  const foot = high * 0.74;
  // Lengths around the cabin are multiples of this: at unit 900 it is 2, and the 640-wide front
  // becomes 1280.
  const u = unit / 450;
  const hx = wide * (isTall ? 0.3 : 0.34);
  const sill: Point = [hx - 60 * u, foot - 250 * u];
  const comes = done(time, 0.02, 0.5);
  const lands = time > 0.52;
  // The scene's own thing is carried if it has one, and the parcel otherwise. A letter keeps its
  // size after landing, while other loads grow by a quarter.
  const load = what?.thing ? propOf(what.thing, 110) : parcel;
  const isLetter = /letter|envelope|card|mail/.test(`${what?.noun ?? ''}`);
  const cabin =
    rect(hx - 300 * u, foot - 420 * u, 640 * u, 440 * u, '#7A4E34') +
    times(9, i => line(`M${hx - 300 * u} ${foot - (400 - i * 48) * u}h${640 * u}`, '#5E3A26', 7 * u)) +
    fill(
      `M${hx - 390 * u} ${foot - 400 * u}L${hx + 20 * u} ${foot - 720 * u}L${hx + 430 * u} ${foot - 400 * u}Z`,
      '#5A3226',
    ) +
    fill(
      `M${hx - 400 * u} ${foot - 396 * u}L${hx + 20 * u} ${foot - 740 * u}L${hx + 440 * u} ${foot - 396 * u}Q${hx + 330 * u} ${foot - 420 * u} ${hx + 250 * u} ${foot - 470 * u}Q${hx + 120 * u} ${foot - 560 * u} ${hx + 20 * u} ${foot - 640 * u}Q${hx - 90 * u} ${foot - 560 * u} ${hx - 220 * u} ${foot - 460 * u}Q${hx - 310 * u} ${foot - 410 * u} ${hx - 400 * u} ${foot - 396 * u}Z`,
      '#F2F7FD',
    ) +
    rect(hx + 190 * u, foot - 740 * u, 70 * u, 190 * u, '#6A4436') +
    rect(hx + 178 * u, foot - 760 * u, 94 * u, 30 * u, '#F2F7FD', 10);
  const smoke = times(5, i => {
    const own = (clock * 0.26 + i / 5) % 1;
    return disc(hx + 225 * u + 90 * own, foot - (780 + 260 * own) * u, (20 + 54 * own) * u, '#D8E0F0', undefined, {
      opacity: 0.6 * (1 - own),
    });
  });
  const [wx, wy, ww, wh] = [hx - 170 * u, foot - 340 * u, 270 * u, 220 * u];
  const child = to.find(each => each.isPerson) ?? extra('a little girl in a red pullover');
  const seen = done(time, 0.5, 0.64);
  // The child is 430 units tall and starts with its feet 430 below the window's lower edge, so the
  // head is just out of sight. Rising to 250 brings 180 units of it into a window 220 high.
  const face = child.draw({
    x: wx + ww * 0.62,
    y: wy + wh + mix(430, 250, seen) * u,
    scale: (430 * u) / child.tall,
    isAloft: true,
    flip: true,
    pose: {
      face: seen > 0.6 ? 'cheer' : 'calm',
      gaze: 0.7,
      arms:
        seen > 0.7
          ? [
              [150, 168],
              [-150, -168],
            ]
          : undefined,
    },
  });
  // One outline serves as both the glass and the clipping shape for the child, so the two can't
  // drift apart.
  const pane = `M${wx.toFixed(0)} ${wy.toFixed(0)}h${ww.toFixed(0)}v${wh.toFixed(0)}h${(-ww).toFixed(0)}Z`;
  // The clipped child goes between the glass and the bars: behind the frame, but in front of the
  // light and the little tree.
  const window =
    shine(wx + ww / 2, wy + wh / 2, 560 * u, '#FFC85A', 0.85) +
    fill(pane, '#FFD98A') +
    fill(`M${wx + 20} ${wy + wh}v${-110 * u}l${36 * u} ${-70 * u}l${36 * u} ${70 * u}v${110 * u}Z`, '#3E8A4E') +
    times(4, i =>
      disc(wx + 20 + (20 + i * 16) * u, wy + wh - (40 + (i % 2) * 40) * u, 8 * u, ['#E8443A', '#FFE04A'][i % 2]!),
    ) +
    cut(pane, face) +
    line(`M${wx} ${wy}h${ww}v${wh}h${-ww}ZM${wx + ww / 2} ${wy}v${wh}M${wx} ${wy + wh / 2}h${ww}`, '#F4ECE0', 13 * u) +
    rect(wx - 24 * u, wy + wh, ww + 48 * u, 22 * u, '#F2F7FD', 9);
  // The power of 1.3 makes the height lag behind the way across: halfway over, only about 0.41 of
  // the descent is done. The sine adds a rise in mid-flight that is gone at both ends, and the
  // flutter fades to nothing on arrival.
  const at: Point = [
    mix(-wide * 1.15, sill[0] - 130 * u, comes),
    mix(-high * 0.62, sill[1] + 40 * u, comes ** 1.3) -
      60 * Math.sin(comes * Math.PI) +
      12 * Math.sin(clock * 6) * (1 - comes),
  ];
  // Width counts for only 0.7, so a broad bird is not shrunk as much as a tall one.
  const size = (330 * u) / Math.max(one.tall, one.wide * 0.7);
  const ground = foot + 34 * u;
  const px = wx + ww * 0.2;
  // On the ground the bird stands 200 units left of the load, clear of the window. In the air it
  // is drawn 1.3 times larger.
  const owl = lands
    ? (sat(one, {
        x: px - 200 * u,
        y: ground,
        high: 360 * u,
        clock,
        face: time > 0.8 ? 'wink' : 'proud',
        eyes: [0.5, -0.2],
        nod: 6 * Math.sin(clock * 2.6),
      }) ?? one.draw({ x: px - 200 * u, y: ground, scale: size }))
    : one.draw(onWing(one, clock, { x: at[0], y: at[1], scale: size * 1.3 }));
  // In flight the load hangs below the bird on two strings and swings a little; both are placed
  // from the bird's position and follow its path.
  const drop = lands
    ? place(load, { x: px, y: ground + 6, scale: (isLetter ? 1 : 1.25) * u, turn: 4 })
    : line(
        `M${at[0]} ${at[1] - 20}L${at[0] - 30 * u} ${at[1] + 60 * u}M${at[0]} ${at[1] - 20}L${at[0] + 30 * u} ${at[1] + 60 * u}`,
        '#E8D8B0',
        6,
      ) + place(load, { x: at[0], y: at[1] + 150 * u, scale: u, turn: 9 * Math.sin(clock * 4) });
  const snow = fill(
    `M${-wide * 1.3} ${foot + 10 * u}Q${-wide * 0.4} ${foot - 40 * u} ${wide * 0.2} ${foot + 12 * u}T${wide * 1.3} ${foot}V${high * 1.4}H${-wide * 1.3}Z`,
    '#E8F0FA',
  );
  const flakes = many(90, 4, ({ between }, i) =>
    disc(
      between(-1.1, 1.1) * wide + 30 * Math.sin(clock + i),
      ((between(0, 2.2) * high + clock * between(60, 150)) % (2.2 * high)) - 1.1 * high,
      between(3, 9),
      '#FFFFFF',
      undefined,
      { opacity: 0.9 },
    ),
  );
  // The near snow is laid over the foot of the cabin, which reaches 20 units below the ground
  // line, and before load and bird, which must stand on top of it.
  return {
    ...whole(
      painted({ ...land, isSnowy: true }) +
        snow +
        cabin +
        smoke +
        window +
        snowFront(wide, foot, u) +
        drop +
        owl +
        flakes,
      time,
      0.1,
      undefined,
      [hx - 60, foot - 200 * u],
    ),
    isLit: true,
  };
}

/**
 * This constant is set after the function that uses it. That works because it is read only when a
 * scene is drawn, by which time the module has finished loading; a call during loading would
 * throw.
 */
const snowFront = (wide: number, foot: number, u: number) =>
  fill(
    `M${-wide * 1.3} ${foot + 50 * u}Q${-wide * 0.2} ${foot - 6 * u} ${wide * 0.5} ${foot + 16 * u}T${wide * 1.3} ${foot + 20 * u}V${foot + 1600}H${-wide * 1.3}Z`,
    '#FFFFFF',
  );
