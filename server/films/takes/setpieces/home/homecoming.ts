import { shade } from '../../../../../art/lib/colour';
import { cheekOf, entwined, levelWith, withHeadAt } from '../../couples';
import { holding } from '../../deeds/embraces';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, extra, going, isUpright, loveHeart, seenAs } from '../kit';
import { near } from './furnishings';

/** The door opens, and there stands somebody whom nobody expected any more. */

const HIGH = 660;
function doorway(open: number) {
  const tone = '#8A5238';
  return (
    rect(-158, -HIGH - 30, 316, HIGH + 40, '#F0DFC0', 6) +
    rect(-130, -HIGH, 260, HIGH + 6, '#FFE9B0') +
    fill(`M-130 -170Q-40 -230 130 -150V6H-130Z`, '#A8C87A') +
    disc(52, -470, 46, '#FFF8DC') +
    // It opens towards us.
    fill(
      `M130 ${-HIGH}L${mix(-130, 214, open)} ${-HIGH - 44 * Math.sin(open * Math.PI * 0.5)}V${6 + 56 * Math.sin(open * Math.PI * 0.5)}L130 6Z`,
      open > 0.5 ? shade(tone, 0.12) : tone,
    ) +
    (open < 0.5 ? disc(mix(-100, 40, open * 2), -300, 12, '#F0C860') : '')
  );
}
/** All that somebody has who was away for so long. */
const kitbag = (x: number, y: number, turn = 0) =>
  place(
    rect(-46, -150, 92, 150, '#6E7A4E', 24) +
      rect(-46, -118, 92, 12, '#4E5838') +
      rect(-46, -46, 92, 12, '#4E5838') +
      line('M-30 -148Q0 -196 30 -148', '#4E5838', 10),
    { x, y, turn },
  );

export function homecoming(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const family = to.length ? to.slice(0, 4) : [extra('a young woman')];
  const [first, ...others] = family as [Player, ...Player[]];
  const isStrange = /\b(?:recogni[sz]e|don['’]?t know|strangers?|forgot\w*)\b/i.test(told);
  const open = from(0.1, 0.24);
  const sees = from(0.24, 0.32);
  const known = from(isStrange ? 0.5 : 0.4, isStrange ? 0.58 : 0.46);
  const runs = from(isStrange ? 0.56 : 0.46, isStrange ? 0.72 : 0.64);
  const holds = runs >= 1;
  const door = isUpright(scene) ? 112 : 190;
  const start = isUpright(scene) ? -150 : -260;
  const rock = 2 * Math.sin(clock * 2.4);
  const cooks = /\b(?:soup|cook\w*|stove|dinner|kitchen|bak\w*)\b/i.test(told);
  const drops = cooks ? sees : 0;
  const beast = !first.isPerson;
  let pair = '';
  if (holds && !beast) {
    const [a, b] = holding([first, one], (who, friend, flip) => {
      const { legs, lean, y } = levelWith(who, friend);
      const put = {
        y: y + 30,
        flip,
        pose: {
          legs,
          lean: lean + 3 + (flip ? -rock : rock),
          nod: 8,
          face: flip ? ('tender' as const) : ('moved' as const),
          gaze: 0.7,
          wept: (scene.time - 0.6) * 4,
        },
      };
      return { ...put, x: door - 40 + withHeadAt(who, (flip ? 1 : -1) * cheekOf(who), put) };
    });
    pair = entwined(a, b);
  } else {
    // To whoever goes mad with joy one has to come down.
    const kneels = beast ? from(0.62, 0.7) : 0;
    const stands = one.draw({
      x: door,
      y: 24,
      flip: true,
      hands:
        runs > 0.2 || beast
          ? [
              [door - 130, -one.tall * mix(0.66, 0.46, kneels)],
              [door - 110, -one.tall * mix(0.56, 0.34, kneels)],
            ]
          : undefined,
      pose: {
        legs: kneels > 0.05 ? postures.kneel(0, kneels).legs : undefined,
        face: kneels > 0.4 ? 'laugh' : known > 0.4 ? 'love' : sees > 0.4 ? 'tender' : 'tired',
        gaze: 0.8,
        nod: 4 + 5 * kneels,
      },
    });
    const x = mix(start, door - 120, runs);
    const size = beast ? seenAs(first, 300, 440) : 1;
    const shock: [Point, Point] = [
      [x + 30, -first.tall * 0.82],
      [x - 10, -first.tall * 0.8],
    ];
    pair =
      stands +
      (runs > 0.02 && runs < 1
        ? going(first, { x, y: 34, scale: size }, clock * 460, true, {
            face: 'cheer',
            arms: [
              [110, 100],
              [80, 96],
            ],
          }).drawing
        : first.draw({
            x,
            y: 34 - (beast && holds ? 46 * Math.abs(Math.sin(clock * 7)) : 0),
            scale: size,
            turn: beast && holds ? -30 - 9 * Math.sin(clock * 7) : 0,
            isAloft: beast && holds,
            as: beast && holds ? { gait: 'run', phase: (clock * 2.6) % 1 } : undefined,
            flip: sees < 0.3 && !beast,
            hands:
              first.isPerson && sees > 0.5
                ? shock
                : cooks && sees < 0.5
                  ? [
                      [x - 96, -260],
                      [x - 70, -250 + 10 * Math.sin(clock * 5)],
                    ]
                  : undefined,
            pose: {
              face: known > 0.5 ? 'moved' : sees > 0.3 ? (isStrange ? 'puzzled' : 'shocked') : 'calm',
              gaze: 0.9,
              nod: sees < 0.3 ? 10 : -2,
            },
          }));
  }
  const rest = others.map((each, i) => {
    const home = start - 20 + (i - 1) * 96 + (i === 0 ? 30 : 0);
    const size = each.isPerson ? 1 : seenAs(each, 190, 330);
    const x = mix(home, door - 170 - i * 84, runs);
    return runs > 0.02 && !holds
      ? going(each, { x, y: 64 + i * 12, scale: size }, clock * 480 + i * 60, true, {
          face: 'cheer',
          arms: [
            [110, 100],
            [80, 96],
          ],
        }).drawing
      : each.draw({
          x,
          y: 64 + i * 12 - (holds ? 26 * Math.abs(Math.sin(clock * 6 + i)) : 0),
          scale: size,
          hands:
            holds && each.isPerson
              ? [
                  [x + 96, -each.tall * 0.86],
                  [x + 84, -each.tall * 0.7],
                ]
              : undefined,
          pose: {
            face: holds ? 'laugh' : known > 0.5 ? 'love' : sees > 0.3 ? (isStrange ? 'worry' : 'shocked') : 'calm',
            gaze: 0.9,
            lean: isStrange && known < 0.3 ? -5 * sees : 3 * runs,
          },
        });
  });
  const pot = cooks
    ? place(
        rect(-110, -190, 220, 220, '#E8E2D6', 8) +
          rect(-118, -204, 236, 20, '#4A4A56', 6) +
          fill('M-66 -204H66V-274H-66Z', '#C8483C') +
          disc(0, -274, 66, '#E8A04A', 13) +
          times(3, i => {
            const own = (clock * 0.5 + i / 3) % 1;
            return line(`M${-24 + i * 24} ${-290 - 100 * own}q12 -20 0 -38`, '#FFFFFF', 8, {
              opacity: 0.7 * (1 - own),
            });
          }),
        { x: start - 110, y: 0 },
      ) +
      (drops > 0
        ? place(disc(0, 0, 18, '#B8BCC8') + line('M0 0L60 -8', '#B8BCC8', 9), {
            x: start - 30,
            y: mix(-240, 60, drops),
            turn: 190 * drops,
          })
        : '')
    : '';
  const light = fill(
    `M${door - 130} 6H${door + 130}L${door - 60 - 260 * open} 420H${door - 520 * open - 130}Z`,
    '#FFF0B8',
    { opacity: 0.35 * open },
  );
  const wide = isUpright(scene) ? 300 : 480;
  return near(
    scene,
    place(doorway(open), { x: door, y: -10 }) +
      light +
      pot +
      (open > 0.3 ? kitbag(door + (holds ? 110 : 70), 50, holds ? 78 : 0) : '') +
      (open > 0.25 || holds ? pair : '') +
      (open <= 0.25
        ? first.draw({
            x: start,
            y: 34,
            scale: beast ? seenAs(first, 220, 380) : 1,
            flip: !beast,
            hands: cooks
              ? [
                  [start - 96, -260],
                  [start - 70, -250 + 10 * Math.sin(clock * 5)],
                ]
              : undefined,
            pose: { nod: 10, face: 'calm' },
          })
        : '') +
      rest.join('') +
      (beast && holds
        ? times(3, i => {
            const own = (clock * 0.45 + i / 3) % 1;
            return loveHeart(own, { x: door - 150 + i * 60, y: -380 - 200 * own, scale: 1.1 });
          })
        : ''),
    { left: -wide, right: wide, top: -700, low: 100 },
    { glow: shine(door, -320, 420, '#FFE9A8', 0.4 * open) },
  );
}
