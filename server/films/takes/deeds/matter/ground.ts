/*
 * Draws four things that happen to the ground or rise from something hot: smoke and steam, a
 * quake, a breaking bridge and a new ground spreading over the old. People named in the scene come
 * first; failing them, visible players stand in, three at the most, and the quake, bridge and
 * spreading ground also work with nobody. Words in the beat and setting choose colours and
 * variants, while the clock alone moves the picture.
 */
import { group } from '../../../../../art/lib/svg';
import { groundOf } from '../../grounds';
import { disc, fill, line, many, mix, place, rect, shine } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { stepping } from '../moving';
import { lookedAt, subjectOf } from './table';

/** The ground opens, or becomes another one; bridges snap, and steam rises from what is hot. */

const people = ({ by, to, players }: Scene) => {
  const told = [...by, ...to].filter(one => one.isPerson);
  return (told.length ? told : players.filter(one => one.isPerson && !one.part.isHidden)).slice(0, 3);
};

/** Steam out of a kettle, smoke out of a chimney. */
export function fuming(scene: Scene): Shown {
  // Needs a scene for which subjectOf finds something, as its size is read at once.
  const one = subjectOf(scene)!;
  const now = scene.time * scene.seconds;
  const { wide, tall } = one;
  // Words of fire aren't enough for dark smoke: the thing must also be under 1.3 high, so a tall
  // chimney keeps its pale cloud.
  const isBlack = /\b(?:smoke|smoking|burnt|fire)\b/.test(scene.beat.told ?? '') && one.high < 1.3;
  // A kettle has a spout.
  const x = /^teapot$/.test(one.name) ? wide * 0.44 : wide * 0.08;
  const y = /^teapot$/.test(one.name) ? -tall * 0.7 : -tall * 0.96;
  const cloud = many(13, 4, ({ between }, i) => {
    // Thirteen puffs share one loop of about 2.4 seconds, each a thirteenth further on. Their
    // opacity is 0 at both ends of the loop, which hides the jump from the top back to the
    // opening.
    const own = (now * 0.42 + i / 13) % 1;
    return disc(
      x + tall * (0.22 * own + 0.1 * Math.sin(now * 1.5 + i + own * 4)) + between(-4, 4),
      y - tall * 1.05 * own,
      tall * (0.05 + 0.17 * own),
      isBlack ? '#4A4652' : '#F6F2EC',
      undefined,
      {
        opacity: (isBlack ? 0.7 : 0.6) * Math.min(1, own * 5) * (1 - own),
      },
    );
  });
  const shake = one.high < 0.5 ? 0.9 * Math.sin(now * 40) : 0;
  return lookedAt(scene, one, one.draw({ turn: shake }) + cloud, { high: 1.9, wide: 1.9, fill: 0.82, push: 0.1 });
}

/**
 * The upper edge rises and the lower one sinks as w grows, most of all near the middle. At w 0 a
 * thin crack is already there; at 110 the point at x 40 has gone from 34 up to -32 and the one at
 * x 60 from 60 down to 137.
 */
const CRACK = (w: number) =>
  `M-1500 60L-900 ${50 - w * 0.2}L-520 ${30 - w * 0.4}L-260 ${64 - w * 0.5}L40 ${34 - w * 0.6}L360 ${66 - w * 0.5}L900 40L1500 52L900 ${58 + w * 0.2}L380 ${74 + w * 0.4}L60 ${60 + w * 0.7}L-240 ${82 + w * 0.5}L-500 ${54 + w * 0.5}L-900 ${66 + w * 0.2}Z`;

/** It shakes, and then there is a gap in it; on ice, the water below is black. */
export function quaking(scene: Scene): Shown {
  const { from, time, seconds, setting, beat, players } = scene;
  const now = time * seconds;
  const isIce =
    /\b(?:ice|frozen|lake)\b/.test(`${beat.told} ${setting}`) || players.some(({ name }) => name === 'icewall');
  const part = from(0.12, 0.85);
  // Applied to the camera, not to the figures, so the whole picture trembles. It builds up over
  // the first third of the opening and has died away by the end.
  const shake = 9 * Math.sin(now * 47) * Math.min(1, part * 3) * (1 - from(0.85, 1));
  const all = people(scene);
  const veins = isIce
    ? many(13, 9, ({ between }) => {
        const x = between(-900, 900);
        // Veins spread from the middle outwards: at x 0 one is complete by part 0.63, while at x
        // 700 it starts at 0.31 and is complete at 0.94.
        const own = Math.min(1, Math.max(0, part * 1.6 - Math.abs(x) / 1400));
        return line(
          `M${x} 50l${between(-90, 90) * own} ${between(-60, -20) * own}l${between(-70, 70) * own} ${between(-40, 0) * own}M${x} 70l${between(-120, 120) * own} ${between(30, 90) * own}`,
          '#F4FCFF',
          6,
        );
      })
    : '';
  return {
    drawing:
      fill(CRACK(110 * part), isIce ? '#DDF2FA' : '#6A4A36') +
      fill(CRACK(78 * part), isIce ? '#0E2A40' : '#150B10') +
      veins +
      all
        .map((one, i) =>
          one.draw({
            x: (i - (all.length - 1) / 2) * 330 - 140 * (all.length === 1 ? 1 : 0),
            y: -14,
            pose: {
              face: 'fear',
              arms: [
                [90, 120],
                [-90, -120],
              ],
              lean: 8 * Math.sin(now * 9),
            },
          }),
        )
        .join('') +
      (isIce
        ? ''
        : many(16, 4, ({ between }) =>
            disc(between(-800, 800), -between(0, 190) * part, between(16, 50), '#C0AE98', undefined, {
              opacity: 0.5 * (1 - from(0.8, 1)),
            }),
          )),
    glow:
      !isIce && /\b(?:lava|volcano|hell|fire)\b/.test(`${beat.told} ${setting}`)
        ? shine(0, 80, 900 * part, '#FF6A2A', 0.8)
        : undefined,
    view: { x: shake, y: -300 + shake * 0.7, zoom: 1.08, isExact: true },
    isAlone: true,
  };
}

/** The bridge on which they stand breaks in the middle, and they run. */
export function snapping(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const part = from(0.25, 0.8);
  // The ground is overridden with the bridge whatever the scene names. Both halves below reuse
  // this one drawing, each clipped to its side.
  const { behind, front = '' } = groundOf({ ...scene, ground: 'bridge' }, 0, time);
  // The inner shift puts the pivot at x, 900 out from the break, so the broken ends drop. Squaring
  // part makes the fall gather speed. At part 1 the left end is some 743 lower and the right one
  // some 287, which is why the runners are placed on the right.
  const half = (clip: string, turn: number, x: number) =>
    place(place(group({ clip }, behind + front), { x: -x }), { x, y: 240 * part ** 2, turn: turn * part });
  const shake = 6 * Math.sin(time * seconds * 40) * (1 - part);
  return {
    drawing:
      half('M-3000 -900H-20L10 60L-30 900H-3000Z', 34, -900) +
      half('M3000 -900H10L-10 60L30 900H3000Z', -3, 900) +
      people(scene)
        .map(
          (one, i) =>
            stepping(one, 200 + i * 190 + 260 * time, shake, {
              isFast: true,
              gone: time * 1900,
              ahead: i * 0.3,
              face: 'fear',
            }).drawing,
        )
        .join('') +
      many(14, 3, ({ between }) =>
        part <= 0
          ? ''
          : rect(
              between(-160, 120) - 90 * part,
              between(-20, 10) + 800 * part ** 2 * between(0.6, 1.2),
              52,
              18,
              '#8F6238',
              4,
            ),
      ),
    view: { x: 60, y: people(scene).length ? -250 : -130, zoom: 1.12, isExact: true },
    hasGround: true,
    isAlone: true,
  };
}

/**
 * The first matching row wins, so a snowy meadow counts as grass. The order also matters to
 * altering, which takes row 0 as its fallback and grows blades for rows 0 and 1.
 */
const GROUNDS: readonly (readonly [RegExp, tone: string, deep: string])[] = [
  [/grass|green|forest|meadow|bloom|flower/, '#6AB84A', '#4A9236'],
  [/gold|wheat|corn/, '#EFC04A', '#C08A2E'],
  [/ice|snow|frost|froz|white/, '#E4F2FF', '#A8CCEC'],
  [/lava|fire/, '#FF8A3A', '#C83A1E'],
  [/water|sea/, '#5AB8E0', '#2A78B8'],
];

/** A new ground runs over the old one, from whoever stands there to the horizon. */
export function altering(scene: Scene): Shown {
  const { from, time, seconds, beat } = scene;
  const told = `${beat.tool ?? ''} ${beat.told ?? ''}`;
  const [, tone, deep] = GROUNDS.find(([said]) => said.test(told)) ?? GROUNDS[0]!;
  const part = from(0.08, 0.86);
  const wide = 1500 * part;
  const now = time * seconds;
  const grows = tone === GROUNDS[0]![1] || tone === GROUNDS[1]![1];
  const blades = grows
    ? many(130, 5, ({ between }, i) => {
        const [x, deepness] = [between(-1, 1) * wide, between(0, 1)];
        // Nearer blades are taller, and those at the rim reach about half the height of those in
        // the middle. Adding 1 to wide avoids dividing by zero before the ground has begun to
        // spread.
        const high = (40 + 110 * deepness) * Math.min(1, part * 1.5) * (1 - Math.abs(x) / (wide + 1) / 2);
        const bend = 9 * Math.sin(now * 1.8 + x / 160);
        const y = -60 + 150 * deepness;
        return fill(
          `M${x - 5} ${y}Q${x + bend * 0.5} ${y - high * 0.7} ${x + bend} ${y - high}Q${x + 7} ${y - high * 0.4} ${x + 6} ${y}Z`,
          i % 2 ? tone : deep,
        );
      })
    : '';
  const all = people(scene);
  return {
    drawing:
      disc(0, 30, wide, deep, wide * 0.12) +
      disc(0, 24, wide * 0.97, tone, wide * 0.11) +
      blades +
      all
        .map((one: Player, i) =>
          one.draw({
            x: (i - (all.length - 1) / 2) * 320,
            y: 20,
            pose: { face: 'surprise', gaze: 0.4 * Math.sin(now) },
          }),
        )
        .join(''),
    glow: shine(0, 0, mix(200, 900, part), tone, 0.35 * Math.sin(Math.PI * part)),
    view: { x: 0, y: -320, zoom: mix(1.18, 1, part), isExact: true },
    isAlone: true,
  };
}
