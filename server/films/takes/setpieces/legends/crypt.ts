import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { bat } from './bats';

/** Who sleeps by day, and gets up when it is dark. */

const [WOOD, DARK, SILK] = ['#6A3E2A', '#43241C', '#B01E38'];

/** The lid slides, somebody sits up, and one sees their teeth. */
export function rising(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const [slides, rises, sees] = [from(0.04, 0.28), from(0.26, 0.56), from(0.6, 0.68)];
  const size = 620 / one.tall;
  const hip: Point = [-30, -150];
  const body = one.act({
    x: hip[0],
    y: hip[1],
    scale: size,
    turn: -86 * (1 - rises),
    isAloft: true,
    pose: {
      isAloft: true,
      face: sees > 0.4 ? 'wicked' : 'shut',
      gaze: sees > 0.4 ? 0.4 : 0,
      legs: [
        [88 * rises, 0],
        [86 * rises, 0],
      ],
      // His arms are crossed as long as he sleeps.
      arms:
        sees > 0.4
          ? [
              [mix(30, 108, sees), mix(-110, 60, sees)],
              [mix(-30, -108, sees), mix(110, -60, sees)],
            ]
          : [
              [34, -118],
              [-34, 118],
            ],
      wind: 0.2 * sees,
      wave: clock,
    },
  });
  const [left, right, edge] = [-470, 430, -190];
  const inside =
    fill(`M${left + 30} ${edge - 44}H${right - 60}L${right} ${edge}H${left}Z`, DARK) +
    fill(`M${left + 50} ${edge - 36}H${right - 76}L${right - 30} ${edge}H${left + 20}Z`, SILK);
  const front =
    fill(`M${left} ${edge}H${right}L${right - 40} 60H${left + 40}Z`, WOOD) +
    fill(`M${left} ${edge}H${right}L${right - 6} ${edge + 30}H${left + 6}Z`, '#8A5638') +
    fill(`M${left + 40} 60L${left + 34} 34H${right - 34}L${right - 40} 60Z`, DARK) +
    rect(-14, edge + 56, 28, 128, '#D8A83E', 4) +
    rect(-50, edge + 88, 100, 28, '#D8A83E', 4) +
    times(2, i => line(`M${i ? 190 : -290} ${edge + 110}q40 40 80 0`, '#D8A83E', 12));
  // It leans against the far side at last.
  const lid = place(
    fill('M-450 -30H430L396 26H-416Z', '#7E4A32') +
      fill('M-416 26H396L392 48H-412Z', DARK) +
      rect(-60, -12, 160, 18, '#D8A83E', 4),
    { x: -20 + 330 * slides, y: edge - 36 + 50 * slides ** 2, turn: 15 * slides },
  );
  const bats = times(7, i => {
    const own = Math.max(0, from(0.5, 1) * 1.3 - i * 0.05);
    return own > 0
      ? place(bat(clock * 5 + i), {
          x: (i - 3) * 40 + (i % 2 ? -1 : 1) * 460 * own * (0.5 + (i % 3) * 0.3),
          y: -330 - 480 * own - (i % 3) * 70,
          scale: 0.6 + 0.7 * own,
        })
      : '';
  });
  const fog = times(7, i =>
    disc(-620 + i * 210 + 30 * Math.sin(clock * 0.7 + i), 90, 190, '#C8C4E8', 44, { opacity: 0.3 }),
  );
  const guests = to.slice(0, 2).map((other, i) =>
    other.draw({
      x: (isUp ? 330 : 590) + i * 130,
      y: 90,
      flip: true,
      scale: Math.min(0.9, 440 / other.tall),
      pose: { face: sees > 0.3 ? 'scream' : 'worry', lean: -8 * sees, gaze: 0.9 },
    }),
  );
  const isOpen = slides > 0.5;
  return shown(
    scene,
    rect(-3000, -3000, 6000, 6000, '#140A2A', 0, { opacity: 0.3 }) +
      bats +
      inside +
      (isOpen ? lid : '') +
      (slides > 0.25 ? body.drawing : '') +
      front +
      (isOpen ? '' : lid) +
      fog +
      guests.join(''),
    isUp ? { left: -400, right: 330, top: -700, low: 130 } : { left: -660, right: 640, top: -660, low: 130 },
    { glow: shine(hip[0], -420, 460, '#E84A5A', 0.3 * sees) },
  );
}

/** Somebody lies in the chair with an open mouth, and whoever has to look into it sees what is there. */
export function dentistry(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const [one, dentist] = [by[0]!, to[0]!];
  const isFanged = /vampire|dracula|shark|crocodile|wolf|lion|tiger|monster|dragon|dinosaur|piranha|bear|orc/.test(
    `${one.noun} ${one.name}`,
  );
  const isPatientAfraid =
    /\b(?:patient|he|she|vampire|kid|boy|girl) (?:is |looks )?(?:so |very |really )?(?:scared|afraid|nervous|terrified)\b/i.test(
      told,
    ) && !/\b(?:dentist) (?:is |looks )?(?:\w+ )?(?:scared|afraid|nervous|terrified)\b/i.test(told);
  const [opens, leans, sees] = [from(0.06, 0.2), from(0.16, 0.42), from(0.5, 0.58)];
  const shakes = isFanged && !isPatientAfraid ? sees : 0;
  const tremble = 6 * shakes * Math.sin(clock * 50);
  const size = one.isPerson ? 560 / one.tall : Math.min(480 / one.tall, 560 / one.wide);
  const hip: Point = [-70, -210];
  const patient = one.isPerson
    ? one.act({
        x: hip[0],
        y: hip[1],
        scale: size,
        turn: -34,
        isAloft: true,
        pose: {
          isAloft: true,
          face: opens > 0.4 ? (isPatientAfraid ? 'scream' : 'sing') : isPatientAfraid ? 'fear' : 'calm',
          gaze: 0.7,
          nod: -8,
          legs: [
            [104, 26],
            [98, 34],
          ],
          arms: [
            [40, 78],
            [20, 70],
          ],
        },
      })
    : one.act({ x: -110, y: -150, scale: size, isAloft: true, as: { gait: 'sit' } });
  const [hx, hy] = patient.head;
  const [mouth, blue, pale] = [[hx + 30, hy + 66] as Point, '#4AB0B8', '#DFF4F2'];
  const chair =
    rect(-120, -70, 70, 120, '#8A94A8', 8) +
    rect(-190, 30, 210, 34, '#6A7488', 14) +
    place(rect(-70, -360, 96, 380, blue, 40) + rect(-56, -430, 70, 90, pale, 26), {
      x: hip[0] - 36,
      y: hip[1] + 60,
      turn: -34,
    }) +
    rect(hip[0] - 90, hip[1] + 12, 300, 66, blue, 30) +
    place(rect(-10, -30, 230, 56, blue, 26), { x: hip[0] + 180, y: hip[1] + 50, turn: 50 });
  const arm = line(`M${hip[0] - 30} ${hip[1] - 70}h150`, '#8A94A8', 24);
  const dx = mouth[0] + (isUp ? 330 : 370) + 50 * shakes;
  const near: Point = [
    mix(dx - 120, mouth[0] + 84, leans) + tremble + 50 * shakes,
    mix(-300, mouth[1] - 10, leans) - 30 * shakes,
  ];
  const dentistSeen = dentist.act({
    x: dx + tremble,
    y: 40,
    scale: 590 / dentist.tall,
    flip: true,
    hands: [[near[0] + 30, near[1] + 60], near],
    pose: {
      face: shakes > 0.3 ? 'scream' : leans > 0.5 ? 'thinking' : 'glad',
      gaze: 0.9,
      lean: 12 * leans * (1 - shakes) - 8 * shakes,
      nod: 6,
    },
  });
  const tool =
    line(`M${near[0]} ${near[1]}L${near[0] - 70} ${near[1] + 8}`, '#C8D0DC', 9) +
    disc(near[0] - 80, near[1] + 9, 17, '#F4F8FF') +
    disc(near[0] - 80, near[1] + 9, 12, '#A8D8E8');
  // What the little mirror shows, as large as it looks to whoever holds it.
  const view = from(0.44, 0.56);
  const [vx, vy] = [mouth[0] + (isUp ? 90 : 60), mouth[1] - 290];
  const teeth = times(8, i => {
    const long = isFanged && (one.isPerson ? i === 2 || i === 5 : true) ? 78 : 34;
    const x = -112 + i * 28;
    return long > 40 ? fill(`M${x} -46h28l-14 ${long}Z`, '#FFFFFF') : rect(x + 1, -46, 26, long, '#FFFFFF', 7);
  });
  const glass =
    view > 0.02
      ? place(
          disc(0, 0, 158, '#C8D0DC') +
            disc(0, 0, 140, '#7A1E38') +
            disc(0, 74, 84, '#E8707E', 46) +
            fill('M-126 -60Q0 -130 126 -60L118 -40H-118Z', '#E8808E') +
            teeth +
            times(8, i => rect(-92 + i * 23, 78 - 9 * Math.sin((i / 7) * Math.PI) * -1, 21, 26, '#FFFFFF', 6)) +
            (isFanged
              ? place(fill('M0 -30L7 -7L30 0L7 7L0 30L-7 7L-30 0L-7 -7Z', '#FFF6B0'), {
                  x: -42,
                  y: 8,
                  scale: 0.6 + 0.5 * Math.abs(Math.sin(clock * 4)),
                })
              : ''),
          { x: vx, y: vy, scale: view * (isUp ? 0.9 : 1) },
        ) + line(`M${vx + 20} ${vy + 150 * view}L${near[0] - 80} ${near[1] - 10}`, '#C8D0DC', 7, { opacity: view })
      : '';
  const lamp =
    line(`M${mouth[0] - 150} -900V-700L${mouth[0] - 70} -640`, '#A8B2C4', 16) +
    place(fill('M-70 0Q0 -60 70 0L54 22H-54Z', '#E8EEF4') + rect(-46, 16, 92, 14, '#FFF4B8', 6), {
      x: mouth[0] - 60,
      y: -620,
      turn: 8,
    });
  const guests = to
    .slice(1, 3)
    .map((other, i) =>
      other.draw({ x: -430 - i * 120, y: 0, scale: 0.8, pose: { face: shakes > 0.3 ? 'laugh' : 'calm', gaze: 0.8 } }),
    );
  return shown(
    scene,
    guests.join('') + lamp + chair + patient.drawing + arm + dentistSeen.drawing + tool + glass,
    isUp ? { left: -380, right: 370, top: -740, low: 80 } : { left: -560, right: 600, top: -760, low: 80 },
    { glow: shine(mouth[0], mouth[1], 280, '#FFF6C8', 0.45) },
  );
}
