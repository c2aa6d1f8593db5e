/*
 * Shows a painter at an easel while a picture appears on the canvas and the model sits beside it.
 * The likeness is complete from the start; strips in the canvas colour lie over it and shrink as
 * part grows. The same part gives the brush tip, and the tip gives the painter's grip, so
 * uncovering, brush and hand stay together. A second span, done0, starts after the painting has
 * ended and changes the faces.
 */
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, isUpright, seenAs, shown } from '../kit';

/** Stroke by stroke it comes onto the canvas, while whoever is on it sits still; and it is a likeness. */
export function easel(scene: Scene): Shown {
  const { by, to, what, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const painter = by[0]!;
  // The painter is passed over even if named again among the others; failing any other player,
  // what is taken. With neither, the canvas gets a sun and a hill and nobody sits beside it.
  const model = [...to, ...by.slice(1)].find(one => one !== painter) ?? what;
  const part = from(0.1, 0.68);
  // cx is the middle of the canvas, but cy is its top edge.
  const [cx, cy, wide, high] = isTall ? [130, -820, 400, 460] : [160, -780, 440, 440];
  // The clock is held at 0 here, so the painted animal keeps still while the live one further down
  // moves. A person skips sat and goes to draw; a thing that is no person becomes a prop if sat
  // gives nothing.
  const likeness = model
    ? ((model.isPerson
        ? undefined
        : sat(model, { x: cx, y: cy + high - 40, high: high * 0.82, clock: 0, face: 'proud' })) ??
      (model.thing && !model.isPerson
        ? place(propOf(model.thing, high * 0.66), { x: cx, y: cy + high - 60 })
        : model.draw({
            x: cx,
            y: cy + high + 120,
            scale: (high * 1.3) / model.tall,
            isAloft: true,
            pose: { face: 'proud' },
          })))
    : disc(cx, cy + 140, 70, '#FFD34A') +
      fill(`M${cx - 180} ${cy + high - 40}Q${cx - 40} ${cy + 200} ${cx + 180} ${cy + high - 40}Z`, '#6ABA58');
  const frame = `M${cx - wide / 2} ${cy}h${wide}v${high}h${-wide}Z`;
  // From above it is painted down, row by row.
  const rows = times(9, i => {
    // With part 0.5, part * 9 is 4.5: rows 0 to 3 are bare, row 4 is half covered and the rest are
    // hidden. Even rows open from the left and odd ones from the right, like a brush going to and
    // fro. The strips overlap by a little so that no seam shows the picture early.
    const y = cy + (i * high) / 9;
    const own = Math.min(1, Math.max(0, part * 9 - i));
    return own >= 1
      ? ''
      : rect(cx - wide / 2 + (i % 2 ? 0 : wide * own), y - 1, wide * (1 - own), high / 9 + 2, '#FFFDF4');
  });
  // At part 1 the product is 9, one past the last row, hence the cap at 8.
  const row = Math.min(8, Math.floor(part * 9));
  const along = (part * 9) % 1;
  // This must turn at the same rows as the strips: at part 0.5 the row is 4 and the tip is in the
  // very middle of the canvas. Once part is 1 the brush rests to the left of it.
  const tip: Point =
    part < 1
      ? [cx - wide / 2 + wide * (row % 2 ? 1 - along : along), cy + ((row + 0.5) * high) / 9]
      : [cx - wide / 2 - 60, cy + high * 0.6];
  const px = isTall ? -190 : -260;
  const tall = isTall ? 620 : 640;
  const done0 = from(0.7, 0.78);
  // The hand goes 60 percent of the way from the body to the tip, and the brush spans what is
  // left.
  const grip: Point = [mix(px + tall * 0.2, tip[0], 0.6), mix(-tall * 0.5, tip[1], 0.6)];
  // The same grip is the second of the paws in sat but the first of the hands in draw.
  const body =
    (painter.isPerson
      ? undefined
      : sat(painter, {
          x: px,
          y: 40,
          high: tall,
          clock,
          face: done0 > 0.4 ? 'proud' : 'thinking',
          eyes: done0 > 0.4 ? [0, 0] : [0.9, -0.5],
          nod: 3 * Math.sin(clock * 3),
          paws: [undefined, grip],
        })) ??
    painter.draw({
      x: px,
      y: 40,
      scale: painter.isPerson ? 600 / painter.tall : seenAs(painter, 420, 500),
      hands: [grip, undefined],
      pose: { face: done0 > 0.4 ? 'proud' : 'thinking', gaze: done0 > 0.4 ? 0.2 : 0.9 },
    });
  // The paint changes with the row and comes round again after four, so row 4 has the colour of
  // row 0.
  const brush =
    line(`M${grip.join(' ')}L${tip.join(' ')}`, '#8A5A34', 13) +
    disc(tip[0], tip[1], 17, ['#E8443A', '#3A86D8', '#F2C23A', '#4AA85A'][row % 4]!);
  // It is set by the seated height, tall, and not by the head itself, so a change of tall or of
  // the body's y has to keep the two in step.
  const beret = painter.isPerson
    ? ''
    : place(fill('M-104 0Q-120 -70 0 -74Q124 -70 104 0Q0 24 -104 0Z', '#C8283A') + line('M0 -72v-20', '#C8283A', 12), {
        x: px - 8,
        y: 40 - tall * 0.82,
        turn: -9,
        scale: 0.95,
      });
  const palette = place(
    fill('M-100 0C-100 -60 100 -70 110 -6C114 50 40 30 20 44C0 66 -100 60 -100 0Z', '#D8A868') +
      times(5, i =>
        disc(-66 + i * 34, -12 - (i % 2) * 14, 14, ['#E8443A', '#F2C23A', '#4AA85A', '#3A86D8', '#FFFFFF'][i]!),
      ),
    { x: px - tall * 0.2, y: -tall * 0.28, turn: 10 },
  );
  const legs =
    line(`M${cx - 150} 30L${cx - 40} ${cy - 60}M${cx + 150} 30L${cx + 40} ${cy - 60}`, '#9A6A3E', 22) +
    rect(cx - wide / 2 - 30, cy + high, wide + 60, 26, '#8A5A34', 6);
  const sitter = model
    ? ((model.isPerson
        ? undefined
        : sat(model, {
            x: isTall ? 300 : 520,
            y: 90,
            high: 210,
            clock,
            face: done0 > 0.4 ? 'love' : 'proud',
            flip: true,
          })) ??
      model.draw({ x: isTall ? 330 : 520, y: 60, scale: model.isPerson ? 0.8 : seenAs(model, 130, 220), flip: true }))
    : '';
  // The strips must come after the likeness, or nothing would be hidden; the frame comes after
  // both and covers their edges. Body, palette and brush stand in front of the canvas. Past 0.8
  // six rays fan out above it, from -75 to 75 degrees.
  return shown(
    scene,
    legs +
      fill(frame, '#FFFDF4') +
      likeness +
      rows +
      line(frame, '#B07A4A', 20) +
      body +
      beret +
      palette +
      brush +
      sitter +
      (time > 0.8
        ? times(6, i => place(line('M0 -40V-74', '#FFE27A', 11), { x: cx, y: cy - 60, turn: -75 + i * 30 }))
        : ''),
    isTall ? { left: -400, right: 400, top: -940, low: 120 } : { left: -640, right: 680, top: -880, low: 120 },
  );
}
