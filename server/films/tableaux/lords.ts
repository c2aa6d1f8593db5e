/*
 * Draws two scenes of a dark lord at work in a bakery: he sets a tray in the shop window and
 * smiles, or he shouts at the old baker and is handed the dough. Each drawer cuts time into
 * stretches, and the stretch decides the pose, the position and the extras of the frame. The poses
 * are asked for by name through served and stage.player, and those names have to exist in the
 * players of the same entry below. The room, the lord and the counter come from the bakers module,
 * so this code mostly settles timing and the order of layers.
 */
import { box } from '../../../assets/src/lib/path';
import { clipTo, place } from '../../../assets/src/lib/svg';
import { bakery, COUNTER, counter, FEET, HIM, INK, LORD, loaf, lord, PLACE, served, TALL } from './bakers';
import {
  disc,
  done,
  edges,
  fading,
  fill,
  line,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sway,
  type Tableau,
  times,
} from './kit';

/** What else a dark lord has to do in a bakery. */

const croissant =
  fill('M-54 10Q-62 -24 -34 -36Q0 -52 34 -36Q62 -24 54 10Q40 14 30 -6Q0 -20 -30 -6Q-40 14 -54 10Z', '#D8893A', {
    ...INK,
    strokeWidth: 4,
  }) + line('M-30 -34L-24 -10M-8 -42L-6 -16M14 -42L12 -16M34 -34L26 -10', '#F4C880', 6);

/**
 * The same box as the lit pane and the frame line in fillsWindow. All three must change together,
 * or the room behind would spill over the wall or stop short of the frame.
 */
const WINDOW = clipTo(box(-560, -330, 1120, 600));

/** A tray goes into the window, and a corner of his mouth goes up. Nobody has ever seen that. */
function fillsWindow(time: number, stage: Stage) {
  const { told } = stage;
  const sets = done(time, 0.1, 0.42);
  const smiles = time > 0.56;
  const isCroissant = !/\b(?:bread|loaf|loaves|cakes?|buns|muffins|pies?)\b/.test(told);
  // Five pieces, 86 apart, from -172 to 172, so the row is centred on the tray and moves and grows
  // with it.
  const goods = times(5, i => place(isCroissant ? croissant : loaf(0, 0, 1.1), { x: -172 + i * 86, y: -10 }));
  // Sinking from 150 to 222 while growing from 0.8 to 1 makes the tray seem to come forward to the
  // glass.
  const tray = place(rect(-230, -6, 460, 20, '#A8B0BC', 6, INK) + goods, {
    x: 0,
    y: mix(150, 222, sets),
    scale: mix(0.8, 1, sets),
  });
  // Everything inside the clipped group is behind the glass: first the room, then the lord, the
  // ledge that hides his lower half, the tray, and the pale reflection over all. He holds the
  // giving pose only while the tray moves, stands until 0.56, then looks proud.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#B85A48') +
    times(14, row =>
      times(15, i =>
        rect(-1290 + i * 180 + (row % 2) * 90, -470 + row * 70, 168, 58, (i + row) % 3 ? '#C4685A' : '#AE5242', 4),
      ),
    ) +
    // The window, and what is behind it.
    rect(-560, -330, 1120, 600, '#F2CE9A') +
    `<g clip-path="${WINDOW}">${place(bakery(time, 700), { y: 60 })}${shine(0, -120, 620, '#FFE0A0', 0.5)}${served(stage, { x: 0, y: FEET + 90, high: TALL, look: smiles ? 'proud' : sets > 0.02 && sets < 0.98 ? 'give' : 'stand' })}${rect(-600, 196, 1200, 130, '#A8663F')}${rect(-600, 196, 1200, 12, '#D89A5E')}${tray}${fill('M-560 -60L-260 -330H-120L-560 80ZM200 270L560 -70V40L330 270Z', '#FFFFFF', { opacity: 0.12 })}</g>` +
    line('M-560 -330H560V270H-560Z', '#3E5A4E', 30) +
    rect(-600, 276, 1200, 34, '#5E7E6E', 6) +
    rect(-640, -450, 1280, 78, '#3E5A4E', 6) +
    `<text x="0" y="-394" font-size="54" font-weight="bold" font-family="serif" letter-spacing="18" text-anchor="middle" fill="#F8E8C0">BAKERY</text>` +
    times(14, i => fill(`M${-630 + i * 90} -372h90v40q-45 40 -90 0Z`, i % 2 ? '#F8F0E0' : '#D8604E')) +
    rect(-1300, 400, 2600, 900, '#8A7A78') +
    (smiles
      ? times(9, i => {
          // Opacity is a sine over the phase, so a spark is invisible at 0 and 1 and its jump back
          // from full size to small is not seen.
          const own = (time * 3 + i / 9) % 1;
          return place(
            fill('M0 -20Q3 -3 20 0Q3 3 0 20Q-3 3 -20 0Q-3 -3 0 -20Z', '#FFF0B0', { opacity: Math.sin(own * Math.PI) }),
            {
              x: 300 * Math.cos(i * 0.7 + 0.4),
              y: -120 + 210 * Math.sin(i * 0.7 + 0.4),
              scale: 0.6 + own,
            },
          );
        })
      : '');
  const near = done(time, 0.44, 0.9);
  return seen(scene, mix(1, 1.3, near), 0, mix(0, -40, near)) + edges(0.45);
}

/** He has commanded legions. She has more dough. */
function ordered(time: number, stage: Stage) {
  // The beats must not overlap: he booms until 0.46, the dough crosses from 0.52 to 0.7, and he
  // kneads after 0.78.
  const booms = time > 0.08 && time < 0.46;
  const gives = done(time, 0.52, 0.7);
  const kneads = time > 0.78;
  // Only the positive half of the swing presses, so the dough rests between two pushes.
  const press = kneads ? Math.max(0, sway(time, 9)) : 0;
  // The lump flies in an arc from her side to his. Halfway it is at x -43 and 110 above its
  // resting height.
  const lump = { x: mix(-186, 100, gives), y: COUNTER + 36 - 110 * Math.sin(gives * Math.PI) };
  // Kneading is tested before gives, because gives stays at 1 afterwards and would keep him in the
  // sorry look. A full press widens the lump from 104 to 130 and flattens it from 50 to 36, while
  // its centre drops by 12, so its underside hardly moves. He sinks by 14 with the same press.
  return (
    seen(
      bakery(time, 640) +
        served(stage, {
          x: 150,
          y: FEET - (booms ? 24 : 0) + 14 * press,
          high: TALL * (booms ? 1.08 : 1),
          look: booms ? 'boom' : kneads ? 'knead' : gives > 0 ? 'sorry' : 'stand',
          flip: true,
          turn: booms ? 1.6 * Math.sin(time * 130) : 0,
        }) +
        counter() +
        stage.player('baker', { x: -360, y: 480, high: 450, look: gives > 0 && gives < 1 ? 'gives' : 'bored' }) +
        (booms
          ? times(7, i =>
              line(
                `M${-30 - 40 * Math.abs(i - 3)} ${-330 + i * 62}l${-90 - 20 * Math.sin(time * 200 + i)} ${(i - 3) * 14}`,
                '#FFF4D8',
                12,
                { opacity: 0.8 },
              ),
            )
          : '') +
        place(
          disc(0, -44 + 12 * press, 104 + 26 * press, '#F6E2BC', 50 - 14 * press, INK) +
            line('M-40 -58Q-10 -40 26 -62', '#DDBE8E', 8),
          lump,
        ),
      mix(1.02, 1.12, time) + (booms ? 0.02 : 0),
      -60,
      10,
    ) + edges(booms ? 0.62 : 0.4)
  );
}

/**
 * The third pattern of lordordered allows up to 30 characters between the giving and the thing,
 * but no full stop, so "hands him the dough" matches and a thing named in the next sentence does
 * not.
 */
export const lords = {
  lordwindow: {
    tells: [
      LORD,
      /\b(?:window|display)\b/,
      /\b(?:croissants?|bread|loaf|loaves|cakes?|tray|buns|pastr\w+|pies?|muffins)\b/,
    ],
    unless: /\b(?:knead\w*|icing|cat|sword|army|breaks?|throws?|burn\w*|oven|scold\w*|cry|cries)\b/,
    shows: `${HIM} ${PLACE} window display croissant bread loaf loaves cake tray bun pastry pastries pie muffin put place set smile first time ever life huge scare scary proud street`,
    // These keys are the looks that fillsWindow asks for; a new look there needs its key here.
    players: told => ({
      lord: lord(told, {
        stand: { pose: 'stand', feel: 'anger' },
        give: { pose: 'offer', feel: 'thinking' },
        proud: { pose: 'clasp', feel: 'smile' },
      }),
    }),
    draw: fading(fillsWindow),
  },
  lordordered: {
    tells: [
      LORD,
      /\b(?:yell\w*|shout\w*|scream\w*|roar\w*|says?|boast\w*|threaten\w*|command\w*)\b/,
      /\b(?:hands?|gives?|giving|passes)\b[^.]{0,30}\b(?:dough|flour|apron|rolling pin|broom)\b/,
    ],
    unless: /\b(?:customers?|cat|sword|oven|explo\w*|castle)\b/,
    shows: `${HIM} ${PLACE} yell shout scream roar say boast threaten command legion army world conquer destroy old little tiny lady woman grandma granny baker boss she hand give pass more just dough apron unimpressed impress back`,
    // The lord's four looks and the baker's two are the names that ordered passes on, so rename
    // them in both places.
    players: told => ({
      lord: lord(told, {
        stand: { pose: 'stand', feel: 'anger' },
        boom: { pose: 'up', feel: 'shout' },
        sorry: { pose: 'clasp', feel: 'sorrow' },
        knead: { pose: 'work', feel: 'thinking' },
      }),
      baker: {
        told: 'an old woman with grey hair in a white apron',
        size: 0.55,
        looks: { bored: { pose: 'stand', feel: 'bored' }, gives: { pose: 'offer', feel: 'calm' } },
      },
    }),
    draw: fading(ordered),
  },
} satisfies Record<string, Tableau>;
