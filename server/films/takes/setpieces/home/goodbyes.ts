/*
 * Plays a farewell in three steps that follow the progress of the scene: something is laid on a
 * table, its owner walks to the door, and the door shuts. Each step has its own stretch of time,
 * and hands, walker, door and light read their state from those stretches alone. Towards the end
 * the box handed to near shrinks around the table, so the camera closes in on what stays behind.
 */
import { disc, fill, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright } from '../kit';
import { boards, near, TOP } from './furnishings';

/** The key lies on the table, the door falls shut, and whoever lived here has gone. */

const key = (glint: number) =>
  disc(-44, 0, 30, '#E8B83A', 18) +
  disc(-44, 0, 14, '#7A5230', 8) +
  rect(-18, -6, 92, 12, '#E8B83A', 4) +
  rect(48, 0, 11, 20, '#C8942A', 2) +
  rect(66, 0, 9, 15, '#C8942A', 2) +
  (glint > 0
    ? place(fill('M0 -34L6 -6L34 0L6 6L0 34L-6 6L-34 0L-6 -6Z', '#FFFFFF', { opacity: glint }), {
        x: -50,
        y: -8,
        scale: 0.7 + 0.3 * glint,
      })
    : '');

export function leavingHome(scene: Scene): Shown {
  const { by, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  // The stretches follow one another without overlapping, and the code below relies on that: the
  // hand is done before the walk, and the walk before the door shuts.
  const [lays, goes, shuts] = [from(0.06, 0.26), from(0.36, 0.66), from(0.68, 0.76)];
  const start = isUpright(scene) ? -90 : -180;
  const door = isUpright(scene) ? 150 : 290;
  // A thing from the scene takes the key's place on the table, unless its name contains key; then
  // the drawn key is used.
  const thing = what?.thing && !/key/.test(what.name) ? what.thing : undefined;
  const spot: Point = [isUpright(scene) ? -70 : -120, TOP - 22];
  // In a wide picture the hand only sinks, from -330 to -272 at x -100; in an upright one it also
  // moves from -10 to -50.
  const hand: Point = [mix(start + 80, spot[0] + 20, lays), mix(-330, spot[1] - 24, lays)];
  // Before the walk the door is opening; once it has begun, only shuts counts: 1 until 0.68 and 0
  // from 0.76 on.
  const open = goes > 0 ? 1 - shuts : from(0.3, 0.38);
  const x = mix(start, door, goes);
  const carries = /\b(?:suitcase|bag|box|backpack)\b/i.test(told);
  // It shares the walker's x and shrinks along the way, but swings only during the walk.
  const bag = carries
    ? place(
        rect(-56, -84, 112, 90, '#9A5A3A', 10) +
          rect(-20, -104, 40, 24, 'none', 8, { stroke: '#6E3E28', strokeWidth: 9 }) +
          rect(-56, -50, 112, 10, '#C8884A'),
        {
          x: x - 66 + 12 * Math.sin(clock * 5) * (goes > 0 && goes < 1 ? 1 : 0),
          y: mix(-20, -60, goes),
          scale: mix(1, 0.82, goes),
        },
      )
    : '';
  // Three states: standing until the walk has really started, then walking and getting smaller,
  // and nothing once the door is reached.
  const walker =
    goes >= 1
      ? ''
      : goes > 0.01
        ? going(one, { x, y: mix(10, -40, goes), scale: mix(1, 0.88, goes) }, goes * 660, false, {
            face: 'sorrow',
            nod: 8,
          }).drawing
        : one.draw({
            x: start,
            y: 10,
            hands: lays < 1 ? [hand, undefined] : undefined,
            pose: { face: 'sorrow', nod: 12, gaze: 0.7, wept: clock },
          });
  // The free edge of the door, measured from the middle of the frame; the other edge stays at 98.
  // Shut gives -96 and covers the opening, half open gives 12, and wide open gives 120, just
  // beyond the hinge.
  const panel = mix(-96, 120, open);
  // The small figure outside is there from the end of the walk until the door has shut. It is
  // painted before the door, so the closing panel covers it.
  const frame =
    rect(door - 122, -600, 244, 574, '#F0DFC0', 4) +
    rect(door - 98, -576, 196, 550, '#FFEBB8') +
    fill(`M${door - 98} -150Q${door} -200 ${door + 98} -140V-26H${door - 98}Z`, '#A8C87A') +
    (goes >= 1 && shuts < 1
      ? place(one.draw({ y: 0, scale: 0.5, isAloft: true, pose: { isBehind: true } }), { x: door - 10, y: -60 })
      : '') +
    fill(`M${door + 98} -576L${door + panel} ${-576 - 30 * open}V${-26 + 40 * open}L${door + 98} -26Z`, '#8A5238') +
    (open < 0.3 ? disc(door - 74, -300, 10, '#F0C860') : '');
  const beam =
    open > 0.02
      ? fill(`M${door - 98} -26H${door + 98}L${door - 160} 300H${door - 560}Z`, '#FFF0B8', { opacity: 0.3 * open })
      : '';
  const wide = isUpright(scene) ? 275 : 440;
  // In the end one sees what was left.
  const closer = from(0.72, 1);
  // The table comes after the walker and stands in front. With closer at 1 a wide picture goes
  // from 880 by 700 to about 546 by 460, and near turns that into a zoom. What was laid down
  // appears at lays 0.6, while the hand is still on its way.
  return near(
    scene,
    frame +
      beam +
      walker +
      bag +
      place(boards(isUpright(scene) ? 190 : 240, '#A8703E'), { x: isUpright(scene) ? -100 : -170, y: 40 }) +
      (lays > 0.6
        ? place(thing ? propOf(thing, 84) : key(closer * (0.5 + 0.5 * Math.sin(clock * 4))), {
            x: spot[0],
            y: spot[1] + (thing ? 44 : 34),
            scale: 1.1,
          })
        : '') +
      times(6, i =>
        disc(
          spot[0] - 160 + i * 60 + 20 * Math.sin(clock + i),
          -420 + ((clock * 20 + i * 70) % 300),
          3,
          '#FFF6D8',
          undefined,
          { opacity: 0.6 * closer },
        ),
      ),
    {
      left: mix(-wide, spot[0] - wide * 0.62, closer),
      right: mix(wide, spot[0] + wide * 0.62, closer),
      top: mix(-640, TOP - 330, closer),
      low: mix(60, TOP + 130, closer),
    },
    { glow: shine(spot[0], spot[1], 260, '#FFE2A0', 0.35 * closer) },
  );
}
