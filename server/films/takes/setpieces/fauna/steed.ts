/*
 * Draws a small rider galloping on a mount through a landscape that rushes past. Knightly words in
 * the beat's text add the costume, the raised arm, the flag and a castle to the setting. The rider
 * stays near the middle, and the sense of speed comes from the dust, the streaks and the grass
 * running leftwards. Body, flag and dust share the same x, foot and size, so they keep together at
 * different picture sizes.
 */
import { disc, fill, line, many, mix, place, times } from '../../kit';
import { mounted } from '../../mounts';
import { playerOf, type Scene, type Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { blades, blend } from '../lands/kit';
import { landIn } from '../lands/setting';
import { onTwoLegs } from './upright';

/** Small knights have small horses, and as much honour as others. */
export function steed(scene: Scene): Shown {
  const { by, to, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const isKnight = /\bknights?\b|\barmou?r\b|\bbattle\b|\blance\b/.test(told);
  const given = landIn(scene, /\bbeach\b/.test(told) ? 'beach' : /\bforest\b/.test(told) ? 'forest' : 'field');
  // The castle is asked for by adding a word to a copy of the landscape, whose text painted then
  // receives.
  const land = isKnight ? { ...given, told: `${given.told} castle` } : given;
  const { wide, high, isTall, tones } = land;
  const small = onTwoLegs(by[0]!, isKnight ? 'in a knight costume' : '');
  // However tiny a knight is, one wants to see the face.
  const rider = small.tall < 400 ? playerOf({ ...small, high: 0.8 }) : small;
  // A mount is sought first among those addressed, then among the other actors, leaving out the
  // rider. If nobody brings one, a hound is ridden.
  const carrier = to.find(one => one.thing) ?? by.find(one => one !== by[0] && one.thing);
  const mount = carrier?.thing ?? ({ name: 'hound' } as const);
  const foot = high * 0.72;
  const gone = clock * 1.9;
  // The group is reckoned as 620 wide and 900 high, and the tighter limit wins. With wide 800 and
  // high 450 in a wide picture, the limits are 1.16 and 0.65, so 0.65 is used.
  const size = Math.min((wide * (isTall ? 1.5 : 0.9)) / 620, (high * 1.3) / 900);
  const x = mix(-0.14, 0.12, time) * wide;
  const body = place(
    mounted({ ...rider, mount }, {}, gone, true, {
      face: time > 0.6 ? 'cheer' : 'stern',
      gaze: 0.7,
      arms: isKnight
        ? [
            [40, 70],
            [-128 + 8 * Math.sin(clock * 6), -170],
          ]
        : undefined,
    }),
    { x, y: foot, scale: size, turn: 3 * Math.sin(gone * 6.28) },
  );
  // The three free corners of the cloth follow one sine with phases 0, 1 and 2, so the ripple runs
  // along it. The pole bobs on the gallop's own phase, and the absolute value gives it two lifts
  // for each rocking of the body.
  const flag = isKnight
    ? place(
        line('M0 90V-330', '#7A5636', 15) +
          fill(
            `M0 -330Q-90 ${-350 + 16 * Math.sin(clock * 9)} -200 ${-318 + 20 * Math.sin(clock * 9 + 1)}L-150 -270L-200 ${-216 + 20 * Math.sin(clock * 9 + 2)}Q-90 ${-250 + 16 * Math.sin(clock * 9)} 0 -226Z`,
            '#D8343E',
          ) +
          disc(-70, -282, 22, '#FFD85A'),
        { x: x - 40 * size, y: foot - 640 * size + 10 * Math.abs(Math.sin(gone * 6.28)), scale: size * 0.9, turn: 12 },
      )
    : '';
  // The puffs start 120 behind the rider and trail back to 540, growing and rising while they fade
  // to nothing.
  const dust = many(30, 5, ({ between }, i) => {
    const own = (clock * 1.3 + i / 30) % 1;
    return disc(
      x - (120 + 420 * own) * size,
      foot - between(0, 130) * own * size,
      (12 + 40 * own) * size,
      blend(tones.grass[0], '#FFFFFF', 0.6),
      undefined,
      { opacity: 0.5 * (1 - own) },
    );
  });
  // A streak crosses from 1.1 to -1.3 wide and is transparent at both ends, which hides its
  // return. Steps of 0.37 in phase keep the six from lining up.
  const rush = times(6, i => {
    const own = (clock * 1.6 + i * 0.37) % 1;
    return line(
      `M${((1.1 - 2.4 * own) * wide).toFixed(0)} ${(foot - (120 + i * 110) * size).toFixed(0)}h${-120 * size}`,
      '#FFFFFF',
      7,
      { opacity: 0.5 * Math.sin(own * Math.PI) },
    );
  });
  // The background slides from 0.04 to -0.04 wide during the scene, and is enlarged by 1.08 to
  // have some edge to spare. The grass in front moves 300 per clock unit and wraps after 60, five
  // times as often.
  return {
    ...whole(
      place(painted(land), { x: -wide * 0.08 * (time - 0.5), scale: 1.08 }) +
        flag +
        body +
        dust +
        rush +
        place(blades(land, tones.dark, { up: high * 0.22, count: 60 }), { x: -((clock * 300) % 60) }),
      time,
      0.06,
      undefined,
      [0, high * 0.2],
    ),
    isLit: true,
  };
}
