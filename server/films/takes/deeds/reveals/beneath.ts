/*
 * Shows what is hidden under something, in one of two ways. Under furniture and the like we look
 * from the floor into the dark, where eyes or a reaching hand appear; a small cover is lifted off
 * a table by a hand. The doers of the scene are what is found, and the first target is what covers
 * it, so both must be there. The elapsed seconds are passed on to keep the swaying at one speed
 * however long the scene is.
 */
import { shade } from '../../../../../art/lib/colour';
import { box } from '../../../../../art/lib/path';
import { group, place } from '../../../../../art/lib/svg';
import { drawnOf } from '../../drawn';
import { handWith } from '../../hands';
import { handOf, insert, large, tabletop } from '../../insert';
import { disc, fill, mix, rect, shine, sway, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { fitted } from './inside';

/** What is under something: in the dark below a bed, or on the table when a hat is lifted. */

const FURNITURE =
  /^(?:bed|table|desk|sofa|armchair|bench|piano|car|cradle|bunk|counter|stage|stairs|bookshelf|sink|bathtub|oven|stove|fridge|wardrobe|tree|oak|boat|rowboat|drawer)$/;
/**
 * The g flag is needed, since matchAll throws without it. Six-digit colours are counted as
 * written, so the same colour in capitals and in small letters counts as two.
 */
const COLOUR = /fill="(#[\dA-F]{6})"/gi;
/** The colour that there is most of, so that one knows below what one is. */
function coatOf({ thing, name }: Player) {
  if (name === 'bed') return '#8E3B4A';
  if (!thing) return '#7A4A5C';
  const count = new Map<string, number>();
  for (const [, tone = ''] of drawnOf(thing).drawing.matchAll(COLOUR)) count.set(tone, (count.get(tone) ?? 0) + 1);
  // The sort is stable, so of two colours used equally often the one drawn first wins; a drawing
  // without a match falls back to the fixed tone.
  return [...count].sort((a, b) => b[1] - a[1])[0]?.[0] ?? '#7A4A5C';
}

/** From the floor: cloth hangs down, it is black behind it, and two eyes open there. */
function below(scene: Scene, found: readonly Player[], above: Player, now: number): Shown {
  const coat = coatOf(above);
  const [eyes, out] = [scene.from(0.12, 0.22), scene.from(0.4, 0.75)];
  // One blink, between 0.30 and 0.34 of the scene, squeezes the eyes to a tenth of their height.
  const blink = Math.abs(scene.time - 0.32) < 0.02 ? 0.1 : 1;
  const isHand = scene.beat.pose === 'reaching';
  const one = found[0]!;
  const [hem, floor] = [-150, 250];
  const eye = (side: number) =>
    disc(side * 62, 40, 34, '#FFD65A', 24 * eyes * blink) + disc(side * 62, 40, 9, '#14101A', 20 * eyes * blink);
  const seen = isHand
    ? place(handWith(handOf(one), 'stretched'), {
        x: mix(60, -60, out) + 8 * sway(now, 1.1),
        y: mix(-260, 160, scene.from(0.15, 0.6)) + 6 * sway(now, 1.7),
        turn: -104 + 6 * sway(now, 0.9),
        scale: 1.15,
      })
    : `<g opacity="${(1 - out).toFixed(2)}">${eye(-1)}${eye(1)}</g>` +
      (out > 0
        ? `<g opacity="${out.toFixed(2)}">${place(fitted(one, 760, 370, now), { y: mix(floor - 30, floor + 30, out), scale: mix(0.8, 1, out) })}</g>`
        : '');
  // The order hides things: the cloth is painted after whatever is seen, so that comes out from
  // behind it. The 17 scallops of 160 each reach from -1360 to 1360.
  return insert(
    scene,
    rect(-1600, -1400, 3200, 2800, '#0C0914') +
      rect(-1600, floor - 60, 3200, 1300, '#3A2A38') +
      rect(-1600, floor - 60, 3200, 60, '#1C1422') +
      disc(0, floor + 60, 620, '#FFDCA0', 90, { opacity: 0.1 }) +
      group({ clip: box(-1600, hem + 10, 3200, 2000) }, seen) +
      rect(-1600, -1600, 3200, 1600 + hem, coat) +
      times(
        17,
        i =>
          fill(`M${-1360 + i * 160} ${hem - 4}q80 66 160 0Z`, i % 2 ? shade(coat, 0.1) : coat) +
          fill(`M${-1290 + i * 160} ${hem + 20}L${-1310 + i * 160} -1000h34Z`, shade(coat, 0.22), { opacity: 0.5 }),
      ) +
      rect(-1600, hem - 16, 3200, 12, shade(coat, 0.3)),
    { zoom: mix(0.92, 1.16, scene.time), y: 40 },
  );
}

/** A hand lifts it, and there it is. */
function lifted(scene: Scene, found: readonly Player[], above: Player, now: number): Shown {
  const up = scene.from(0.15, 0.6);
  // The hand belongs to the first person who isn't among the found; with nobody there, handOf gets
  // an empty object.
  const hand = scene.players.find(one => one.isPerson && !found.includes(one));
  const cover = place(large(above, 640, 470), { y: mix(270, -190, up), x: 80 * up, turn: 16 * up });
  // Cover and hand rise by the same 460, from 270 to -190 and from 60 to -400, and both go 80
  // sideways, so the grip holds. The cover is painted over what is found, and the hand over the
  // cover.
  return insert(
    scene,
    tabletop(scene, 170) +
      disc(0, 272, 260, '#120C1C', 20, { opacity: 0.3 }) +
      shine(0, 130, 420 * up, '#FFF0C8', 0.35) +
      // What is long lies there.
      (found[0]!.tall > found[0]!.wide * 1.8 && !found[0]!.isPerson
        ? place(place(fitted(found[0]!, 420, 400, now), { y: 200 }), { x: 0, y: 240, turn: 84 })
        : place(fitted(found[0]!, 420, 330, now), { y: 268 })) +
      cover +
      place(handWith(handOf(hand ?? {}), 'pinch'), { x: 250 + 80 * up, y: mix(60, -400, up), turn: -18 }),
    { zoom: mix(0.92, 1.12, scene.time), y: 10 },
  );
}

export function beneath(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  const above = to[0]!;
  // Lifting is left for the case where every test fails: the cover is no person, no listed
  // furniture and at most 0.9 high, the one found is no person, and nobody is reaching.
  const isFurniture =
    above.isPerson || by[0]!.isPerson || FURNITURE.test(above.name) || above.high > 0.9 || beat.pose === 'reaching';
  return (isFurniture ? below : lifted)(scene, by, above, time * seconds);
}
