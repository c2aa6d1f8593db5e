import { shade } from '../../../../../art/lib/colour';
import { shot } from '../../camera';
import { sitting, standing } from '../../idle';
import { disc, fill, line, mix, type Point, rect, shine, times } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { seatFor } from './sitting';

/** Work of patient hands: wool that becomes a scarf, thread that goes through cloth, iron that glows under a hammer. */

/** They sit there with it in their lap, and it grows. */
function knitting(scene: Scene): Shown {
  const { by, time, seconds, beat } = scene;
  const one = by[0]!;
  const k = one.high;
  const isSewing = /\b(?:sew\w*|stitch\w*|embroider\w*|darn\w*|mend\w*)\b/.test(beat.told ?? '');
  const beatOf = Math.sin(time * seconds * (isSewing ? 3 : 9));
  const tone = ['#B4543C', '#C8913A', '#4E7A72'][one.told.length % 3]!;
  const seat = seatFor(scene, one);
  const at = sitting(scene, one, { ...seat, draw: () => '' });
  const lap: Point = [at.head[0] + 74 * k, at.head[1] + 150 * k];
  const hands: readonly [Point, Point] = [
    [lap[0] + 26 + 4 * beatOf, lap[1] - 4 - 5 * beatOf - (isSewing ? 34 * Math.max(0, beatOf) : 0)],
    [lap[0] - 24 - 4 * beatOf, lap[1] + 4 + 5 * beatOf],
  ];
  const seen = sitting(scene, one, seat, {
    hands,
    pose: { nod: 15, gaze: 0.45, eyes: [0.3, 0.9], face: faceIn(scene, 'tender') },
  });
  const long = mix(60, 130, time);
  const knit =
    fill(
      `M${lap[0] - 36} ${lap[1] - 4}H${lap[0] + 34}L${lap[0] + 42} ${lap[1] + long}Q${lap[0]} ${lap[1] + long + 10} ${lap[0] - 40} ${lap[1] + long}Z`,
      tone,
    ) +
    times(Math.floor(long / 13), i =>
      line(`M${lap[0] - 34} ${lap[1] + 10 + i * 13}H${lap[0] + 36}`, shade(tone, 0.2), 2.4),
    );
  const needles = isSewing
    ? line(`M${hands[0][0]} ${hands[0][1]}L${hands[0][0] - 10} ${hands[0][1] + 22}`, '#E8ECF2', 3) +
      line(
        `M${hands[0][0] - 10} ${hands[0][1] + 22}Q${lap[0] + 6} ${lap[1] + 30} ${lap[0] - 6} ${lap[1] + 12}`,
        '#F2ECE0',
        1.8,
      )
    : line(`M${hands[0][0] + 34} ${hands[0][1] - 34}L${hands[1][0] + 6} ${hands[1][1] + 2}`, '#E6DCC8', 4.6) +
      line(`M${hands[1][0] - 34} ${hands[1][1] - 34}L${hands[0][0] - 6} ${hands[0][1] + 2}`, '#E6DCC8', 4.6);
  const ball: Point = [lap[0] + 150 * k, -28];
  const yarn = isSewing
    ? ''
    : line(`M${hands[0][0]} ${hands[0][1]}Q${lap[0] + 120} ${lap[1] + 90} ${ball[0]} ${ball[1] - 20}`, tone, 3) +
      disc(ball[0], ball[1], 28, tone) +
      line(
        `M${ball[0] - 22} ${ball[1] - 8}Q${ball[0]} ${ball[1] + 12} ${ball[0] + 22} ${ball[1] - 10}M${ball[0] - 14} ${ball[1] - 20}Q${ball[0] + 4} ${ball[1]} ${ball[0] + 10} ${ball[1] + 22}`,
        shade(tone, 0.24),
        3,
      );
  return {
    drawing: yarn + seen.drawing + knit + needles,
    view: { x: at.head[0] + 46, y: at.head[1] + 92 * k, zoom: mix(1.9, 2.3, time) / Math.max(0.75, k) },
    isAlone: true,
  };
}

/** On an anvil, with sparks at each blow. */
function forging(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  const wave = (time * seconds * 1.15) % 1;
  const down = wave < 0.55 ? 0 : wave < 0.68 ? (wave - 0.55) / 0.13 : 1 - (wave - 0.68) / 0.32;
  const hit = wave > 0.66 && wave < 0.9 ? 1 - (wave - 0.66) / 0.24 : 0;
  const [x, y] = [128 * k, -222 * k];
  const hand: Point = [x - mix(64, 26, down), mix(-470 * k, y - 26, down)];
  const anvil =
    rect(x - 56, -64, 150, 64, '#4A3628', 6) +
    fill(
      `M${x - 84} ${y + 6}H${x + 110}L${x + 64} ${y + 44}H${x + 44}V-64H${x - 18}V${y + 44}H${x - 40}Q${x - 80} ${y + 34} ${x - 84} ${y + 6}Z`,
      '#3E4350',
    ) +
    fill(`M${x - 84} ${y + 6}H${x + 110}L${x + 100} ${y + 16}H${x - 80}Z`, '#7C8594');
  const isBlade = /sword|knife|dagger|blade|katana|axe/.test(to[0]?.name ?? 'sword');
  const iron = isBlade
    ? fill(`M${x - 120} ${y - 9}H${x + 70}L${x + 96} ${y - 2}L${x + 70} ${y + 5}H${x - 120}Z`, '#F2682C') +
      rect(x - 40, y - 8, 90, 7, '#FFD27A', 3)
    : fill(`M${x - 40} ${y - 14}H${x + 50}V${y + 5}H${x - 40}Z`, '#F2682C');
  const sparks = hit
    ? times(12, i => {
        const a = -0.2 - (i / 12) * 2.8;
        const far = (1 - hit) * (80 + (i % 4) * 40) + 14;
        return line(
          `M${x + 6 + far * Math.cos(a)} ${y - 8 + far * Math.sin(a)}l${12 * Math.cos(a)} ${12 * Math.sin(a)}`,
          '#FFD98A',
          4,
          { opacity: hit },
        );
      })
    : '';
  const hammer = {
    drawing: line('M0 26V-66', '#7A5236', 8) + rect(-25, -86, 50, 28, '#8A93A2', 4),
    turn: mix(-34, 62, down),
  };
  const seen = standing(scene, one, {
    hands: [[x - 96, y + 2], hand],
    holds: [undefined, hammer],
    pose: { lean: mix(2, 11, down), gaze: 0.7, nod: 8, face: faceIn(scene, 'stern') },
  });
  return shot(scene, shine(x, y, 330, '#FF9A4A', 0.5 + 0.4 * hit) + anvil + iron + seen.drawing + sparks, [one], {
    x: 60,
    size: 'knees',
    nearer: 1.18,
  });
}

/** Stroke after stroke through their hair. */
function brushing(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  const stroke = (time * seconds * 0.62) % 1;
  const seen = standing(scene, one, { pose: { gaze: 0.3 } });
  const [hx, hy] = seen.head;
  const hand: Point = [hx - mix(44, 66, stroke) * k, hy + mix(-26, 120, Math.min(1, stroke * 1.3)) * k];
  const brush = {
    drawing:
      rect(-6, -4, 12, 44, '#6A4630', 6) +
      rect(-13, -52, 26, 52, '#7A5236', 12) +
      times(5, i => line(`M12 ${-46 + i * 10}h10`, '#2A2226', 2.4)),
    turn: 12,
  };
  const own = standing(scene, one, {
    hands: [undefined, hand],
    holds: [undefined, brush],
    pose: { gaze: 0.3, nod: 5, eyes: [0.5, 0], face: faceIn(scene, 'calm') },
  });
  return shot(scene, own.drawing, [one], { size: 'chest', nearer: 1.12 });
}

const using =
  (tool: RegExp, told: RegExp) =>
  ({ by, beat, to }: Scene) =>
    by.length === 1 &&
    by[0]!.isPerson &&
    !to.some((other: Player) => other.isPerson) &&
    (tool.test(beat.tool ?? '') || told.test(beat.told ?? ''));

export const needlework: Deeds = {
  work: [
    {
      when: using(/^(?:knitting|needle)$/, /\b(?:knit\w*|sew(?:s|ing|n)?|stitch\w*|embroider\w*|crochet\w*)\b/),
      play: knitting,
    },
    {
      when: scene =>
        using(/^forge$/, /\b(?:forg(?:es?|ing)|blacksmith|anvil)\b/)(scene) ||
        (scene.beat.tool === 'hammer' && /smith/.test(scene.by[0]?.told ?? '')),
      play: forging,
    },
    { when: using(/^hairbrush$/, /\b(?:brush|comb)\w* (?:her|his|their) (?:\w+ )?hair\b/), play: brushing },
  ],
};
