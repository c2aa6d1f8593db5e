/*
 * Builds two short vampire gags as SVG strings for one moment of a scene. Both functions turn the
 * scene's time into overlapping progress values with from, derive positions, faces and opacities
 * from these, and join the layers back to front before handing them to composed. Continuous motion
 * such as turning rays, smoke and candle flames runs on now, while the story itself runs on the
 * scene's time. Nothing is kept between calls, and scene.by must have a first entry because it is
 * used unchecked.
 */
import { beam, clipTo } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { composed, squareOf } from './square';

/** What daylight, and telephones, do to vampires. */

/** "A vampire opens his coffin, sees the sun, and closes it again." */
export function sunstruck(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const one = scene.by[0]!;
  // The stretches overlap on purpose: he starts to sit up at 0.16 while the lid is still opening
  // until 0.22, and the lid starts to fall at 0.66 while he is sinking until 0.68. Moving one pair
  // without its neighbour can leave him sticking out of a closed coffin.
  const [opens, sits, sees, sinks, shuts] = [
    from(0.08, 0.22),
    from(0.16, 0.34),
    from(0.44, 0.5),
    from(0.58, 0.68),
    from(0.66, 0.72),
  ];
  const sun = from(0.2, 0.5);
  // Multiplying the opening by what is left of the closing gives one value that rises, holds at 1
  // and returns to 0. The lid stands fully open from 0.22 to 0.66 and is shut again at 0.72.
  const lid = opens * (1 - shuts);
  const up = sits * (1 - sinks);
  // A jolt that is 10 at time 0.72, 5 at 0.745 and gone at 0.77. The check on shuts is needed
  // because the formula grows the further time lies before 0.72. The same number lifts the lid and
  // shakes the picture.
  const bump = shuts > 0.9 ? 10 * Math.max(0, 1 - (scene.time - 0.72) * 20) : 0;
  const [wx, wy] = [230, -230];
  const wall =
    rect(-1400, -1400, 2800, 1700, beam(['#3A3450', '#6E5A70', '#4E4058'], 0, -700, 0, 260)) +
    many(60, 6, ({ between }) =>
      rect(between(-900, 900), between(-900, 230), between(80, 140), between(34, 52), '#5A4A66', 8, { opacity: 0.5 }),
    ) +
    rect(-1400, 256, 2800, 1300, beam(['#6A5462', '#2E2438'], 0, 256, 0, 760)) +
    times(13, i => line(`M${-900 + i * 150} 258L${-2100 + i * 350} 1500`, '#4A3A4C', 6));
  // The sun's centre climbs from y 30 to y -250, and the clip path ends at y -50, so it starts
  // below the opening and rises behind the hill, which is drawn after it. Rays, disc and face
  // repeat the same mix and have to move together.
  const window =
    fill(
      `M${wx - 150} ${wy + 200}V${wy - 60}Q${wx - 150} ${wy - 220} ${wx} ${wy - 230}Q${wx + 150} ${wy - 220} ${wx + 150} ${wy - 60}V${wy + 200}Z`,
      '#2E2438',
    ) +
    `<g clip-path="${clipTo(`M${wx - 128} ${wy + 180}V${wy - 50}Q${wx - 128} ${wy - 196} ${wx} ${wy - 204}Q${wx + 128} ${wy - 196} ${wx + 128} ${wy - 50}V${wy + 180}Z`)}">${
      rect(
        wx - 200,
        wy - 300,
        400,
        560,
        beam(
          sun > 0.4 ? ['#6AB8F0', '#FFE9A8', '#FFC86A'] : ['#1E2A6E', '#7A5A9A', '#F0986A'],
          0,
          wy - 220,
          0,
          wy + 180,
        ),
      ) +
      times(12, i =>
        place(fill('M-13 -100L0 -170L13 -100Z', '#FFF0A8'), {
          x: wx,
          y: mix(wy + 260, wy - 20, sun),
          turn: i * 30 + now * 16,
        }),
      ) +
      disc(wx, mix(wy + 260, wy - 20, sun), 84, '#FFD03A') +
      disc(wx - 26, mix(wy + 260, wy - 20, sun) - 10, 8, '#8A4A1E', 12) +
      disc(wx + 26, mix(wy + 260, wy - 20, sun) - 10, 8, '#8A4A1E', 12) +
      line(`M${wx - 30} ${mix(wy + 260, wy - 20, sun) + 20}q30 30 60 0`, '#8A4A1E', 8) +
      fill(
        `M${wx - 200} ${wy + 200}V${wy + 130}Q${wx - 60} ${wy + 80} ${wx + 30} ${wy + 130}T${wx + 200} ${wy + 120}V${wy + 200}Z`,
        '#4A7A5A',
      )
    }</g>` +
    line(`M${wx} ${wy - 206}V${wy + 180}M${wx - 128} ${wy}H${wx + 128}`, '#2E2438', 13);
  const ray = fill(`M${wx - 128} ${wy - 60}L${wx + 100} ${wy + 180}L-60 420L-520 300Z`, '#FFE9A0', {
    opacity: 0.36 * sun,
  });
  // Anyone who isn't a person is scaled towards a height of 480, but at most threefold: a height
  // of 240 gives 2, while a height of 100 gives 3 and not 4.8.
  const size = one.isPerson ? 1.3 : Math.min(3, 480 / one.tall);
  const tall = one.tall * size;
  const [x, rim] = [-130, 170];
  // When he is down, y lies 1.02 of his height below the rim, so even the head is hidden; sitting
  // up, it is 0.52, which leaves nearly half of him showing. For a height of 400 that is y 578 and
  // then 378.
  const y = rim + mix(tall * 1.02, tall * 0.52, up);
  const burns = sees * (1 - shuts);
  // The clip cuts him off just under the rim, so that legs don't show below the coffin. His hands
  // rest on the rim until he has noticed the sun, then go up before his face.
  const vampire =
    up > 0.01
      ? `<g clip-path="${clipTo(`M-1500 -1500H1500V${rim + 6}H-1500Z`)}">${one.draw({
          x,
          y,
          scale: size,
          isAloft: true,
          hands: one.isPerson
            ? sees > 0.3
              ? [
                  [x + 96, y - tall * 0.86],
                  [x + 60, y - tall * 0.98],
                ]
              : [
                  [x + 130, rim - 14],
                  [x - 130, rim - 14],
                ]
            : undefined,
          pose: { face: sees > 0.3 ? 'scream' : up > 0.8 ? 'yawn' : 'tired', lean: -12 * sees, gaze: 0.9 },
        })}</g>`
      : '';
  // Smoke outlasts the burning: once the lid has begun to shut it goes on until 0.94, and from
  // halfway through the closing it starts at the rim instead of 300 above it.
  const smoke =
    burns > 0.1 || (shuts > 0 && scene.time < 0.94)
      ? times(9, i => {
          // Nine puffs share one loop, a ninth apart. They fade to nothing as own nears 1, so the
          // jump back to the start isn't seen.
          const own = (now * 0.7 + i / 9) % 1;
          return disc(
            x + 50 * Math.sin(i * 2.2) + 26 * Math.sin(now * 2 + i),
            mix(shuts > 0.5 ? rim - 20 : rim - 300, rim - 620, own),
            16 + 44 * own,
            '#E8E4F0',
            undefined,
            { opacity: 0.5 * (1 - own) },
          );
        })
      : '';
  const wood = ['#7A3E34', '#5A2A2A', '#8E4E3E'];
  const coffin =
    fill(`M-450 ${rim}H190L150 400H-400Z`, wood[0]!) +
    fill(`M-450 ${rim}H190L184 ${rim + 34}H-444Z`, wood[2]!) +
    fill(`M-424 ${rim + 60}H160L136 372H-386Z`, wood[1]!, { opacity: 0.6 }) +
    line('M-130 246V340M-166 276H-94', '#E8B850', 15) +
    [-330, 66].map(px => line(`M${px - 34} 290q34 34 68 0`, '#E8B850', 11)).join('');
  const inside = fill(`M-440 ${rim}Q-130 ${rim - 46} 180 ${rim}Z`, '#3A1420');
  // It leans open at the wall, and comes down with a bang.
  const cover = place(
    fill('M0 0H640L600 -44H36Z', wood[2]!) + fill('M0 0H640L636 26H4Z', wood[1]!) + line('M320 -34V-8', '#E8B850', 9),
    { x: -450, y: rim - 2 - bump, turn: -72 * lid },
  );
  // The order makes the coffin look hollow: he stands between the dark inside and the front
  // boards. The lid is drawn behind him while open and over the front once it is down to 0.02, and
  // the light falls over everything.
  return composed(
    square,
    wall +
      window +
      place(disc(0, 0, 330, '#1A1220', 30, { opacity: 0.5 }), { x: -130, y: 404 }) +
      inside +
      (lid > 0.02 ? cover : '') +
      vampire +
      smoke +
      coffin +
      (lid <= 0.02 ? cover : '') +
      ray,
    {
      push: 0.05,
      near: 1,
      at: [-60, 100],
      up: 20,
      shake: bump,
      glow:
        shine(wx, wy, 560, '#FFDF8A', 0.55 * sun) +
        (burns > 0 ? shine(x, y - tall * 0.8, 260, '#FF9A3A', 0.4 * burns) : ''),
    },
  );
}

/** "A vampire tries to take a selfie": on the telephone there is only the wall behind him. */
export function unphotographed(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const one = scene.by[0]!;
  const [poses, snaps, looks, sad] = [from(0.04, 0.16), from(0.3, 0.34), from(0.42, 0.54), from(0.66, 0.74)];
  // Two separate flashes, at 0.24 and 0.32. The first has died by about 0.273 and the second
  // begins at about 0.282, so they don't add up.
  const flash = Math.max(0, 1 - Math.abs(scene.time - 0.32) * 26) + Math.max(0, 1 - Math.abs(scene.time - 0.24) * 30);
  // Draws the wall for the room as well as for the telephone's screen, so both show the same
  // picture and the same flicker. The flag adds the floor, which the screen leaves out.
  const back = (isShown: boolean) =>
    rect(-1400, -1400, 2800, 1700, beam(['#2A1A3A', '#6A2E4E', '#3E2038'], 0, -700, 0, 260)) +
    times(20, i => rect(-1390 + i * 142, -1400, 60, 1700, '#8A3E5E', 0, { opacity: 0.3 })) +
    place(
      rect(-84, -110, 168, 220, '#C89A4A', 8) +
        rect(-66, -92, 132, 184, '#2A2A44') +
        fill('M-50 92Q-46 20 0 16T50 92Z', '#8A2A3A') +
        disc(0, -20, 34, '#E8E0E4', 42) +
        fill('M-34 -34Q0 -90 34 -34L0 -52Z', '#14101C'),
      { x: -300, y: -230 },
    ) +
    [250, 380]
      .map(
        (x, i) =>
          rect(x - 9, -190, 18, 100, '#F4ECD8') +
          fill(
            `M${x - 13} -196Q${x} ${-250 - 7 * Math.sin(now * 11 + i)} ${x + 13} -196Q${x} -184 ${x - 13} -196Z`,
            '#FFC84A',
          ) +
          rect(x - 30, -92, 60, 14, '#C89A4A', 6),
      )
      .join('') +
    rect(200, -80, 230, 16, '#5A3040', 5) +
    (isShown ? rect(-1400, 250, 2800, 1300, beam(['#5A3448', '#241428'], 0, 250, 0, 700)) : '');
  const size = one.isPerson ? 1.34 : Math.min(3, 500 / one.tall);
  const tall = one.tall * size;
  const [x, y] = [-96, 470];
  // The telephone comes down from just above the head to 0.62 of the height as he looks at it. The
  // hand is placed from this point, so it follows along.
  const phone: Point = [mix(x + 190, x + 176, looks), mix(y - tall * 1.02, y - tall * 0.62, looks)];
  const person = one.draw({
    x,
    y,
    scale: size,
    isAloft: true,
    hands: one.isPerson
      ? [[phone[0], phone[1] + 46], poses > 0.5 && looks < 0.4 ? [x - 100, y - tall * 0.82] : undefined]
      : undefined,
    pose: {
      face: looks > 0.5 ? (sad > 0.4 ? 'sorrow' : 'puzzled') : snaps > 0 ? 'wink' : 'grin',
      gaze: 0.9,
      nod: looks > 0.4 ? 10 : -5,
      lean: looks > 0.4 ? 4 : -5 + 3 * Math.sin(now * 2),
    },
  });
  // At first one sees its back; then what it has taken.
  const grown = looks;
  // The wall is shrunk to 0.42 and cut to the display. The player is deliberately not drawn here;
  // that is the joke.
  const screen = `<g clip-path="${clipTo('M-62 -116H62V116H-62Z')}">${place(back(false), { x: 60, y: 60, scale: 0.42 })}</g>`;
  // The back of the telephone stays at the hand until grown reaches 0.1. Then the front takes its
  // place and flies from the hand to a fixed spot, growing from 0.6 towards 1.62.
  const device =
    grown < 0.1
      ? place(
          rect(-40, -74, 80, 148, '#1A1A24', 14) +
            disc(-18, -50, 9, '#4A5A7A') +
            disc(-18, -26, 9, '#4A5A7A') +
            disc(14, -50, 5, '#FFF4C8'),
          { x: phone[0], y: phone[1], turn: -8 },
        )
      : place(
          rect(-74, -138, 148, 276, '#14141C', 22) +
            screen +
            // Where a face should be, the telephone looks for one.
            line('M-40 -50V-70H-20M40 -50V-70H20M-40 20V40H-20M40 20V40H20', '#FFE04A', 5, {
              opacity: 0.5 + 0.5 * Math.sin(now * 6),
            }) +
            line('M-12 -26Q-8 -42 6 -38T8 -14Q0 -8 0 2M0 16V17', '#FFFFFF', 7),
          {
            x: mix(phone[0], 196, grown),
            y: mix(phone[1], -10, grown),
            scale: mix(0.6, 1.62, grown),
            turn: mix(-8, 5, grown),
          },
        );
  return composed(
    square,
    back(true) +
      person +
      device +
      (flash > 0 ? rect(-1500, -1500, 3000, 3000, '#FFFFFF', 0, { opacity: 0.8 * Math.min(1, flash) }) : ''),
    { push: 0.05, up: 10, glow: shine(315, -220, 330, '#FFC070', 0.4) + shine(196, -10, 330, '#BFD4FF', 0.16 * grown) },
  );
}
