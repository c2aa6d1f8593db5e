/*
 * Opens a piece of furniture or wall like a door and shows stairs in the dark behind it. passage
 * brings the hiding player to a fixed height, draws the opening and the steps first and lays the
 * player over them, so they are covered until it moves. One value, part, then drives the swing,
 * the dust, the light and the zoom.
 */
import { framed } from '../../framing';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';

/** What no one takes for a door: it swings or slides aside, and there are steps down into the dark. */
export function passage(scene: Scene): Shown {
  const { to, by, others, time, seconds, from } = scene;
  // Such a player has to be in to or by, as others isn't searched; without one, reading its size
  // below throws.
  const wall = [...to, ...by].find(one => isHidingDoor(one))!;
  const finder = [...by, ...others].find(one => one.isPerson);
  const now = time * seconds;
  const part = from(0.22, 0.82);
  const tall = 640;
  const scale = tall / wall.tall;
  const wide = wall.wide * scale;
  const shake = part > 0 && part < 1 ? 2 * Math.sin(now * 60) : 0;
  // Each step is 0.07 narrower and starts 0.035 further in, so the stack stays centred.
  const steps = times(6, i =>
    rect(
      -wide * 0.42 + i * wide * 0.035,
      -tall * 0.13 + i * -tall * 0.055,
      wide * (0.84 - i * 0.07),
      tall * 0.055,
      i % 2 ? '#4E4258' : '#5C4E66',
    ),
  );
  const view = framed(scene, {
    left: -wide * (finder ? 1 : 0.7),
    right: wide * 0.9,
    high: tall * 1.08,
    fill: 0.86,
    push: 0,
  });
  // The transform works from the right: the player's left edge is brought to zero, then it is
  // squeezed, slanted and put back, which makes that edge the hinge. It stops at 0.13 of its
  // width, so a sliver stays in sight.
  return {
    drawing:
      rect(-wide / 2, -tall, wide, tall, '#120E1C') +
      fill(`M${-wide * 0.42} 0V${-tall * 0.66}Q0 ${-tall * 1.02} ${wide * 0.42} ${-tall * 0.66}V0Z`, '#2E2438') +
      steps +
      place(line('M0 0V-40', '#6A4A34', 9), { x: wide * 0.24, y: -tall * 0.56 }) +
      `<g transform="translate(${(-wide / 2 + shake).toFixed(1)} 0) skewY(${(-7 * part).toFixed(2)}) scale(${Math.max(0.13, 1 - 0.87 * part).toFixed(3)} 1) translate(${(wide / 2).toFixed(1)} 0)">${wall.draw({ scale, isAloft: true })}</g>` +
      many(14, 6, ({ between }) => {
        const own = (now * 0.5 + between(0, 1)) % 1;
        return disc(between(-0.5, 0.5) * wide, -between(0, 1) * tall + 60 * own, between(3, 8), '#D8CCBC', undefined, {
          opacity: 0.6 * part * (1 - own),
        });
      }) +
      (finder
        ? finder.draw({
            x: -wide * 0.82,
            y: 20,
            pose: part > 0.2 ? { face: 'surprise', gaze: 0.9, lean: -4 } : { gaze: 0.8 },
          })
        : ''),
    glow: shine(wide * 0.24, -tall * 0.62, wide * 0.8 * part, '#FFA84A', (0.75 + 0.06 * Math.sin(now * 11)) * part),
    view: { ...view, zoom: view.zoom * mix(1, 1.16, part) },
    isAlone: true,
  };
}

export const isHidingDoor = ({ name }: Player) =>
  /^(?:bookshelf|painting|wardrobe|fireplace|statue|rock|wall|stonewall|grandfatherclock|wallmirror|mirror|tombstone)$/.test(
    name,
  );
