/*
 * Stages somebody fighting a door with a sign on it, while an old woman comes to look through its
 * glass. The clock now splits the attempt into three phases, and the phase picks the position, the
 * pose and how hard the door rattles. Wall, door, window guest and person are built as separate
 * strings, then joined from back to front for composed, which also gets a shake on impact.
 */
import { beam, clipTo } from '../../../../../art/lib/svg';
import { fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { signed } from '../adventure/frame';
import { extra, going, stars } from '../kit';
import { composed, squareOf } from './square';

/** Doors that say what to do. */

const clipOf = (x: number, y: number, w: number, h: number) =>
  clipTo(`M${Math.round(x)} ${Math.round(y)}h${Math.round(w)}v${Math.round(h)}h${-Math.round(w)}Z`);

/** "A zombie tries to open a door that says pull." */
export function mistaken(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from, frame } = square;
  const one = scene.by[0]!;
  // PULL is the default. The word push in the text gives PUSH unless the text also says that the
  // sign reads pull: "tries to push a door marked pull" stays PULL, "a door marked push" becomes
  // PUSH.
  const says = /\bpush\b/i.test(told) && !/\bsays? pull|marked pull|sign pull/i.test(told) ? 'PUSH' : 'PULL';
  const size = one.isPerson ? 1.2 : Math.min(3, 440 / one.tall);
  const [left, right, top, low] = [40, 330, -310, 320];
  // With both hands, with the shoulder, with a run, and then with the forehead.
  const phase = now < 1.5 ? 0 : now < 3.1 ? 1 : 2;
  const push = Math.abs(Math.sin(now * 4.2));
  // One run-up and return lasts 0.8 of now: at 1.5 run is 1 and x is -330, at 1.9 it is 0 and x is
  // -30 at the door, at 2.3 it is 1 again. The second blow falls at 2.7, and the phase ends at
  // 3.1.
  const run = phase === 1 ? Math.abs(Math.cos(((now - 1.5) / 0.8) * Math.PI)) : 0;
  const hits = phase === 1 && run < 0.16;
  const tired = from(0.64, 0.7);
  const x = phase === 1 ? mix(-30, -330, run) : phase === 2 ? mix(-60, -64, tired) : -110 - 18 * push;
  const shake = (phase === 0 ? 3 * push : hits ? 9 : 0) * Math.sin(now * 60);
  const tall = one.tall * size;
  // In the running phase the sine is negative on the way back, as from 1.9 to 2.3, and the figure
  // turns round then. Asking for run above 0.2 keeps it facing the door at the blow.
  const person =
    phase === 1
      ? going(
          one,
          { x, y: 350, scale: size, flip: run > 0.2 && Math.sin(((now - 1.5) / 0.8) * Math.PI * 2) < 0 },
          now * 500,
          true,
          { face: 'squeeze', lean: 20 },
        ).drawing
      : one.draw({
          x,
          y: 350,
          scale: size,
          hands: one.isPerson
            ? phase === 0
              ? [
                  [left + 6, 350 - tall * 0.66],
                  [left + 4, 350 - tall * 0.54],
                ]
              : [[left + 6, 350 - tall * 0.5], undefined]
            : undefined,
          pose: {
            lean: phase === 0 ? 18 + 7 * push : 17,
            face: phase === 0 ? 'squeeze' : 'sorrow',
            gaze: 0.95,
            nod: phase === 2 ? 16 + 7 * Math.abs(Math.sin(now * 3.4)) : 0,
            legs:
              phase === 0
                ? [
                    [-30 - 5 * push, -12],
                    [30, 6],
                  ]
                : undefined,
          },
        });
  const glass = beam(['#8AC4DC', '#D8F0F4'], left, top, right, low);
  const door = place(
    rect(left, top, right - left, low - top, '#C8503E', 8) +
      rect(left + 34, top + 34, right - left - 68, 200, glass, 6) +
      fill(`M${left + 50} ${top + 220}L${left + 170} ${top + 44}h40L${left + 90} ${top + 220}Z`, '#FFFFFF', {
        opacity: 0.4,
      }) +
      rect(left + 34, top + 258, right - left - 68, 96, '#FFF6DC', 8) +
      signed(says, (left + right) / 2, top + 306, 62, '#B8342A') +
      rect(left + 18, top + 380, 16, 130, '#F0C860', 8),
    { x: shake },
  );
  const wall =
    rect(-1400, -1400, 2800, 1740, beam(['#E8B878', '#D89A64'], 0, -700, 0, 320)) +
    many(44, 6, ({ between }) => rect(between(-900, 900), between(-900, 250), 84, 34, '#C4824E', 4, { opacity: 0.6 })) +
    rect(left - 26, top - 30, right - left + 52, low - top + 30, '#7A3A30') +
    fill(`M${left - 130} ${top - 56}H${right + 110}L${right + 150} ${top + 24}H${left - 170}Z`, '#3E8A8A') +
    times(5, i => fill(`M${left - 130 + i * 106} ${top - 56}h53l8 80h-61Z`, '#F4EFE0')) +
    rect(-1400, 318, 2800, 1200, beam(['#A8988E', '#6A5E66'], 0, 318, 0, 800)) +
    line('M-1400 470H1400', '#8A7C7C', 5);
  // Somebody has been inside all the time.
  const guest = from(0.3, 0.4);
  // She slides from x 390, beyond the pane's right edge at 296, to 211 inside it.
  const looks = guest
    ? place(
        extra('an old woman').draw({
          x: 0,
          y: 0,
          scale: 0.84,
          isAloft: true,
          flip: true,
          pose: { face: phase === 2 ? 'laugh' : 'puzzled', gaze: 0.9, nod: 4 * Math.sin(now * 8) },
        }),
        {
          x: mix(right + 60, (left + right) / 2 + 26, guest),
          y: top + 440,
        },
      )
    : '';
  // The clip sits inside the group that is later shifted by the door's shake, so window edge and
  // guest rattle along with the door.
  const pane = looks ? `<g clip-path="${clipOf(left + 34, top + 34, right - left - 68, 200)}">${looks}</g>` : '';
  return composed(
    square,
    wall +
      door +
      place(pane, { x: shake }) +
      person +
      (hits || (phase === 2 && tired < 1) ? stars(now, 0, 350 - tall - 10) : ''),
    {
      push: 0.06,
      at: [60, 0],
      up: frame.isTall ? 20 : 0,
      shake: hits ? 8 : 0,
    },
  );
}
