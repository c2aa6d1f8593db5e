/*
 * Draws one frame of a looping picture: a fist with a broom before a row of nested gates, while
 * leaves fall. The parts are strings made once at load, and quietFist computes the motion from
 * time, where 1 is a full round, so times 0 and 1 give the same frame. Gates are solid shapes
 * painted from the largest to the smallest, each leaving a border of the last in view.
 */
import { named } from '../../lib/named';
import { box, smooth } from '../../lib/path';
import { beam, group, path, place, svg } from '../../lib/svg';

const [X, INK, STRAW, SKIN, DEEP, RED] = [500, '#4A0812', '#FFC83A', '#FFD9AE', '#E09A68', '#D8282E'];
const fill = (d: string, colour: string) => path(d, { fill: colour });
const line = (d: string, strokeWidth: number, stroke = INK) =>
  path(d, { fill: 'none', stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round' });

/**
 * Here wide is half the width. For 470 and 60 the posts stand at x 30 and 970 from y 134, and the
 * roof tips reach -48 and 1048, off the page. The foot at 1700 lies below the page as well.
 */
const gate = (wide: number, top: number) => {
  const [eaves, post] = [wide + 44, top + 74];
  return `M${X - wide} 1700V${post}L${X - eaves} ${post}Q${X - eaves - 10} ${top + 20} ${X - eaves - 34} ${top - 12}Q${X} ${top + 44} ${X + eaves + 34} ${top - 12}Q${X + eaves + 10} ${top + 20} ${X + eaves} ${post}L${X + wide} ${post}V1700Z`;
};
/** Seven doors, the nearest first, and the light behind them. */
const doors = ['#74101E', '#8A1826', '#C22A2A', '#DE442C', '#F2703A', '#FF8E3A', '#FFB85A', '#FFF0B8'];

const broom = group(
  {},
  fill(box(-17, -310, 34, 1010, 17), '#9A5224') + fill(box(-17, -310, 13, 1010, 6), '#C47C3E'),
  fill(
    'M-40 -300C-44 -380 -112 -470 -136 -680L-96 -664L-64 -690L-30 -668L0 -694L30 -668L64 -690L96 -664L136 -680C112 -470 44 -380 40 -300Z',
    STRAW,
  ),
  [-92, -52, -18, 18, 52, 92].map(x => line(`M${x * 0.3} -330Q${x * 0.5} -460 ${x} -630`, 9, '#E8A04A')).join(''),
  fill(`${box(-62, -396, 124, 30, 12)}${box(-50, -336, 100, 30, 12)}`, RED),
);

/**
 * Sleeve, palm, fingers, then the thumb across them. Fingers 98 wide stand 102 apart, from -153 to
 * 153, which leaves a gap of 4.
 */
const fist = group(
  {},
  // The sleeve of a robe that has swept a great many steps.
  fill('M-150 330H150L330 1100H-330Z', '#7A1424') + fill(box(-172, 300, 344, 74, 30), STRAW),
  fill(
    smooth([
      [-196, -60],
      [-186, 120],
      [-128, 230],
      [-118, 330, 0],
      [118, 330, 0],
      [130, 230],
      [196, 110],
      [196, -60],
    ]),
    DEEP,
  ),
  [0, 1, 2, 3]
    .map(i =>
      place(fill(box(-49, -118, 98, 236, 46), SKIN) + line('M-20 -74Q0 -88 20 -74', 8, DEEP), {
        x: -153 + i * 102,
        y: [-66, -84, -80, -56][i],
      }),
    )
    .join(''),
  place(
    fill(box(-30, -10, 300, 112, 54), DEEP) +
      fill(box(-30, -22, 300, 108, 54), SKIN) +
      fill(box(178, -4, 78, 52, 26), '#FFF0DC'),
    { x: -176, y: 70, turn: -5 },
  ),
);

const leaf = fill('M0 -60C40 -40 50 10 0 66C-50 10 -40 -40 0 -60ZM-3 50L0 100L5 50Z', '#E8342A');

/** Seven doors, and what has never lost a fight behind the last: a fist with a broom in it. */
export const quietFist = (time = 0.3) => {
  const round = Math.sin(time * Math.PI * 2);
  // Order matters: the first two leaves are painted behind the broom and fist, the other two in
  // front.
  const falling = [
    [120, 0.1, 40],
    [870, 0.2, -30],
    [250, 0.62, 100],
    [760, 0.86, 10],
  ].map(([x, from, turn]) => {
    // How far the leaf has fallen, from 0 up to 1. With time 0.3, a start of 0.86 wraps to 0.16
    // and y is 192.4. The fall runs from -110 to 1780, out of sight at both ends whatever the
    // turn, so the jump back is not seen.
    const t = (from! + time) % 1;
    return place(leaf, {
      x: x! + Math.sin((t + from!) * Math.PI * 2) * 46,
      y: -110 + t * 1890,
      turn: turn! + round * 26,
    });
  });
  // The eighth colour is the light behind the doors, which is why i === 7 gets a gradient; that
  // number must follow the length of doors.
  return svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', '#5A0C18'),
    doors
      .map((colour, i) =>
        fill(gate(470 - i * 44, 60 + i * 52), i === 7 ? beam([colour, '#FFD07A'], 0, 400, 0, 1300) : colour),
      )
      .join(''),
    named('leaf', falling.slice(0, 2).join('')),
    named('broom', place(broom, { x: 446, y: 650, turn: 44 + round * 3, scale: 0.94 })),
    named('fist hand arm', place(fist, { x: 440, y: 710, scale: 1.02 })),
    named('leaf', falling.slice(2).join('')),
  );
};
