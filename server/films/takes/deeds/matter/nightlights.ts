/*
 * Draws a house wall with one window whose light may change, beams that sweep the sky, and ropes
 * that fall loose. Each function builds its Shown from the scene alone. Slow swaying follows time
 * * seconds, while the switching of the light and the fall of the ropes follow time, so they keep
 * their place in a shot of any length.
 */
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { faded, type Scene, type Shown } from '../../stage';

/** Light that is seen from far away: a window in a dark house, and beams that look for something in the sky. */

/** A wall by night. Somebody stands behind the only window with light, and then one doesn't know any more. */
export function litWindow(scene: Scene): Shown {
  const { time, seconds, from, beat, others, by, to } = scene;
  const now = time * seconds;
  const isOut = beat.deed === 'snuff' || /\b(?:goes?|going|went|turns?) (?:out|off|dark)\b/.test(beat.told ?? '');
  const flips = from(0.46, 0.5);
  const flicker = isOut && time > 0.38 && time < 0.46 ? 0.55 : 1;
  const isOnlyThere = beat.deed === 'stay' || beat.deed === 'look';
  // A deed of stay or look keeps the light full, whatever the text says. Otherwise it changes
  // between 0.46 and 0.5, to dark if isOut and to bright if not. Only a light that is going out
  // flickers first, at 0.55.
  const on = isOnlyThere ? 1 : (isOut ? 1 - flips : flips) * flicker;
  const who = [...by, ...to, ...others].find(one => one.isPerson);
  const [w, h] = [190, 270];
  // inner is laid over the light but under the bars, so the figure appears behind the window
  // cross.
  const pane = (x: number, y: number, light: number, inner = '') =>
    rect(x - w / 2 - 16, y - h - 16, w + 32, h + 32, '#2E2A40', 3) +
    rect(x - w / 2, y - h, w, h, '#1A1E34') +
    (light > 0 ? rect(x - w / 2, y - h, w, h, '#FFC862', 0, { opacity: light }) : '') +
    inner +
    line(`M${x} ${y - h}V${y}M${x - w / 2} ${y - h * 0.62}H${x + w / 2}`, '#2E2A40', 11) +
    rect(x - w / 2 - 26, y + 10, w + 52, 16, '#3C3650', 3);
  // The clip rect repeats the middle pane, from -460 to -190, and has to move with it. The colour
  // matrix turns every colour into one dark tone and keeps the alpha, which leaves a silhouette.
  // Half the drawn height is below the sill: at tall 300 the figure is 252 high and 126 of it is
  // hidden.
  const shadow = who
    ? `<clipPath id="lit"><rect x="${-w / 2}" y="${-460}" width="${w}" height="${h}"/></clipPath><filter id="dark"><feColorMatrix values="0 0 0 0 0.12 0 0 0 0 0.07 0 0 0 0 0.08 0 0 0 1 0"/></filter><g clip-path="url(#lit)" opacity="${on.toFixed(2)}"><g filter="url(#dark)">${who.draw({ x: 22 + 10 * Math.sin(now * 0.8), y: -460 + h + who.tall * 0.42, isAloft: true, scale: 0.84 })}</g></g>`
    : '';
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#14142A') +
      many(90, 7, ({ between }) =>
        rect(between(-1100, 1100), -Math.round(between(0, 26)) * 44 + 160, between(60, 120), 20, '#1C1C36', 2, {
          opacity: 0.8,
        }),
      ) +
      [-520, 520].map(x => pane(x, -190, 0)).join('') +
      [-520, 0, 520].map(x => pane(x, -690, 0) + pane(x, 300, 0)).join('') +
      pane(0, -190, on, shadow),
    glow: shine(0, -330, 560 * on, '#FFB04A', 0.62 * on),
    view: { x: 0, y: -330, zoom: mix(0.98, 1.2, time), isExact: true },
    isWhole: true,
    isAlone: true,
  };
}

/** They cross above the roofs, and for a moment one of them has found something. */
export function searching(scene: Scene): Shown {
  const { time, seconds, by, to, others } = scene;
  const now = time * seconds;
  const people = [...by, ...to, ...others].filter(one => one.isPerson).slice(0, 2);
  const beams = times(4, i => {
    // The beams swing 24 degrees to either side of -58, -20, 18 and 56, and the 1.9 per beam keeps
    // them out of step.
    const a = -58 + i * 38 + 24 * Math.sin(now * 0.8 + i * 1.9);
    return place(
      fill('M-9 0L-110 -1700H110L9 0Z', '#DCE8FF', { opacity: 0.26 }) +
        fill('M-4 0L-46 -1700H46L4 0Z', '#FFFFFF', { opacity: 0.2 }),
      { x: -640 + i * 430, y: -30, turn: a },
    );
  });
  // These pale patches stay where the seed puts them. The beams pass over them by their own swing
  // and don't aim.
  const found = many(5, 4, ({ between }) =>
    disc(between(-700, 700), between(-900, -640), between(120, 220), '#AEBEE0', between(24, 44), { opacity: 0.28 }),
  );
  return {
    drawing:
      found +
      people
        .map((one, i) => faded(one.draw({ x: -120 + i * 170, y: 40, pose: { isBehind: true, nod: -6 } }), 1))
        .join(''),
    glow: beams,
    view: { x: 0, y: -390, zoom: mix(1, 1.08, time), isExact: true },
    isAlone: true,
  };
}

/** Long and loose: whatever they held is free. */
export function ropes(scene: Scene): Shown {
  const { time, seconds } = scene;
  const now = time * seconds;
  const drawing = times(5, i => {
    const x = -560 + i * 280;
    // Rope i lets go at time 0.072 * i and falls ever faster. The clamp has to come before the
    // square, or the negative value of a waiting rope would turn positive and move it early. At
    // the end the first has dropped about 2344 and the last 1188.
    const gone = Math.max(0, time * 1.25 - i * 0.09) ** 2 * 1500;
    const bend = 60 * Math.sin(now * 3 + i);
    // The thin dashed line follows the curve of the thick one, so the two paths must change
    // together.
    return (
      line(
        `M${x} ${-1100 + gone}C${x + bend} ${-860 + gone} ${x - bend} ${-640 + gone} ${x + bend * 0.5} ${-420 + gone}q${18} 26 ${-8} 44`,
        '#C89A62',
        13,
      ) +
      line(
        `M${x} ${-1100 + gone}C${x + bend} ${-860 + gone} ${x - bend} ${-640 + gone} ${x + bend * 0.5} ${-420 + gone}`,
        '#8A6238',
        3,
        { strokeDasharray: '10 14' },
      )
    );
  });
  return { drawing, view: { x: 0, y: -360, zoom: 1.02, isExact: true }, isAlone: true };
}
