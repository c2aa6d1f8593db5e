/*
 * Brings something out of an egg or out of the ground. For an egg it first settles who is inside,
 * by the doers or else by the egg's own words, and then runs through rocking, cracking, the top
 * falling off and the young one rising. For the ground, a bank of earth sinks in front of the
 * thing while clods fly. In both, the order of painting does the hiding: what comes out is drawn
 * before the shell or the earth in front of it.
 */
import { shade } from '../../../../../art/lib/colour';
import { group, place } from '../../../../../art/lib/svg';
import { isCreature } from '../../../doers';
import { insert, tabletop } from '../../insert';
import { disc, fill, line, many, mix, shine, sway, times } from '../../kit';
import { scalesOf } from '../../setpieces/legends/dragon';
import { hatchlingHead } from '../../setpieces/legends/hatchling';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { fitted } from './inside';

/** What comes out of an egg, and what comes out of the earth. */

const SHELL =
  'M0 -430C130 -430 220 -230 220 -120C220 -20 130 40 0 40C-130 40 -220 -20 -220 -120C-220 -230 -130 -430 0 -430Z';
/** Where it breaks, from the left to the right. */
const CRACK = times(9, i => `L${-240 + i * 60} ${-190 + (i % 2 ? -38 : 30)}`).slice(1);

/** A dragon egg has a dragon in it, though nobody says so. */
function youngOf(egg: Player): Player | undefined {
  // Takes the word before the last: "golden dragon egg" gives "dragon". A single word leaves
  // nothing here, and then it is a chick.
  const [before] = egg.told.split(' ').slice(0, -1).reverse();
  const found = (before && beastFor(before)) || thingFor('chick');
  // The young one keeps all else the egg has and gets its own name, drawing and height.
  return found ? playerOf({ ...egg, name: found.thing.name, thing: found.thing, high: found.high }) : undefined;
}
/**
 * A word that names a thing but no creature is turned down, so an egg described by what it is made
 * of doesn't hatch that.
 */
const beastFor = (word: string) => {
  const found = thingFor(word);
  return found && isCreature(found.thing.name) ? found : undefined;
};

/** It rocks and cracks; the upper half falls off, and somebody looks at the world. */
export function hatching(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const egg = to[0] ?? by.find(one => /egg/.test(one.name));
  // A doer who isn't the egg is the one who hatches; one is made up if there is an egg but no such
  // doer.
  const young = by.find(one => one !== egg) ?? (egg && youngOf(egg));
  const now = time * seconds;
  const coat = egg?.thing?.colour ?? young?.thing?.colour ?? (young?.name === 'dragon' ? '#5E9E7A' : '#EFE3CC');
  const [cracks, off] = [from(0.08, 0.4), from(0.42, 0.62)];
  // The rocking grows from 0.05 on and is damped as the top comes off, so the lower half stands
  // still afterwards.
  const shake = (1 - off) * 4 * sway(now, 2.6) * from(0.05, 0.3);
  const shell =
    fill(SHELL, coat) +
    fill('M0 -430C-130 -430 -220 -230 -220 -120C-220 -20 -130 40 0 40C-90 -30 -120 -260 0 -430Z', shade(coat, 0.22)) +
    // No two kinds have the same spots.
    many(16, 6 + (egg?.name.length ?? 0), ({ between }) =>
      disc(between(-150, 170), between(-340, -10), between(8, 24), shade(coat, 0.16), undefined, { opacity: 0.7 }),
    ) +
    fill('M60 -380C120 -330 150 -250 156 -200C120 -240 90 -310 60 -380Z', '#FFFFFF', { opacity: 0.4 });
  // The crack runs from x -240 to 240, a little wider than the shell's 220 on each side, so both
  // clips share that edge and leave no gap. The pale rim appears once the halves separate.
  const half = (isTop: boolean) =>
    group({ clip: `M${CRACK}V${isTop ? -900 : 300}H-240Z` }, shell) + (off > 0 ? line(`M${CRACK}`, '#FFF8E8', 7) : '');
  const up = from(0.45, 0.85);
  // The dash draws the crack from left to right: its gap of 900 is longer than the whole line,
  // about 726, so no second dash shows. The top hops before it falls: halfway it is 165 to the
  // side and 45 up, at the end 330 to the side and 420 down. The young one is clipped below -150
  // and covered by the lower half, so it seems to rise from inside.
  return insert(
    scene,
    tabletop(scene, 230) +
      disc(0, 300, 250, '#120C1C', 26, { opacity: 0.35 }) +
      shine(0, 60, 460 * (cracks * 0.5 + up * 0.5), '#FFE6A0', 0.5 * cracks) +
      place(
        (off > 0 ? fill(`M${CRACK}Q0 -60 -240 -160Z`, shade(coat, 0.6)) : '') +
          (young && off > 0
            ? group(
                { clip: `M-900 -1400H900V-150H-900Z` },
                young.name === 'dragon'
                  ? place(
                      hatchlingHead(scalesOf({ colour: coat }), {
                        isGlad: true,
                        gaze: sway(now, 0.5),
                        lid: up < 0.5 ? 1 : 0,
                      }),
                      {
                        x: 30,
                        y: mix(260, -130, up),
                        turn: 4 * sway(now, 0.8),
                        scale: 1.15,
                      },
                    )
                  : place(fitted(young, 430, 400, now), { y: mix(230, -170, up), turn: 3 * sway(now, 0.8) }),
              )
            : '') +
          half(false) +
          place(half(true), { x: 330 * off, y: 420 * off ** 2 - 150 * Math.sin(off * Math.PI), turn: 74 * off }) +
          (off === 0 ? line(`M${CRACK}`, '#2A1A1E', 7, { strokeDasharray: `${700 * cracks} 900` }) : ''),
        { y: 262, turn: shake },
      ),
    { zoom: mix(0.86, 1.04, time), y: -20 },
  );
}

/** Earth flies off, and one sees what has lain there. */
export function unearthed(scene: Scene): Shown {
  const { by, what, to, time, seconds, from } = scene;
  // What is named as the thing comes first, then the target, then the doer; at least one of them
  // has to be there.
  const found = what ?? to[0] ?? by[0]!;
  const now = time * seconds;
  // This one progress sinks the bank in front, lifts the thing from 330 to 190, brings up the glow
  // and fades the clods.
  const free = from(0.08, 0.7);
  const earth = scene.isIndoors ? '#7A5A40' : '#6A4630';
  return insert(
    scene,
    fill('M-1600 -40Q0 -150 1600 -40V1400H-1600Z', earth) +
      disc(0, 90, 520, shade(earth, 0.4), 210) +
      disc(0, 110, 460, shade(earth, 0.58), 176) +
      shine(0, 40, 420 * free, '#FFE6A8', 0.4) +
      place(fitted(found, 520, 400, now), { y: mix(330, 190, free), turn: -9 }) +
      fill(`M-560 ${mix(-60, 150, free)}Q0 ${mix(-160, 250, free)} 560 ${mix(-60, 150, free)}V1400H-560Z`, earth) +
      fill('M-1600 230Q-300 120 0 230Q300 330 1600 190V1400H-1600Z', shade(earth, 0.16)) +
      many(26, 5, ({ between }) => {
        // Each clod has its own speed and start. It leaves at 140, is highest at about 31 when its
        // age is 0.42, and falls to 240, spreading outwards on the way.
        const age = (now * between(0.6, 1.2) + between(0, 1)) % 1;
        return disc(
          between(-240, 240) * (1 + 1.6 * age),
          140 - 520 * age + 620 * age * age,
          between(6, 18),
          shade(earth, 0.25),
          undefined,
          { opacity: 1 - free },
        );
      }),
    { zoom: mix(0.9, 1.12, time) },
  );
}
