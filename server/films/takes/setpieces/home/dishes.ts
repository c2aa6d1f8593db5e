/*
 * Draws one moment of somebody washing up, worked out afresh from the scene on each call, with
 * nothing kept in between. The clock is cut into equal cycles, one plate to a cycle: first it is
 * scrubbed over the sink, then it flies to the rack. Whole cycles set how many plates stand on
 * either side, and the rest of the cycle moves the hands and the plate in the air, so these stay
 * in step. The words told set the pace, the face and how high the plates fly.
 */
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, isUpright, shown } from '../kit';

/** A tower of plates at one side, a clean one at the other, and foam between them: each does it in their own way. */

const plate = (tone: string, isDirty: boolean) =>
  disc(0, -7, 62, tone, 12) +
  disc(0, -10, 44, '#FFFFFF', 7, { opacity: 0.6 }) +
  (isDirty ? disc(-14, -12, 16, '#B8683A', 4) + disc(16, -9, 11, '#D8A43A', 3) : '');
const upright = (tone: string) => disc(0, 0, 54, tone) + disc(0, 0, 36, '#FFFFFF', undefined, { opacity: 0.7 });
const TONES = ['#BFD8F0', '#F4E4C8', '#F0C0B8', '#C8E4C8'];

export function dishwashing(scene: Scene): Shown {
  const { by } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0] ?? extra('a man in an apron');
  const isNinja = /\b(?:ninjas?|samurai|superhero|fast|acrobat\w*|juggl\w*)\b/i.test(`${told} ${one.told}`);
  // The ninja words win, so somebody both fast and tired is not drawn tired.
  const isTired = /\b(?:tired|3 ?am|night|sad|bored|alone|late)\b/i.test(told) && !isNinja;
  // So many a second.
  const pace = isNinja ? 2.1 : 0.9;
  // At clock 5 the calm pace gives 4.5: four plates are through, and the fifth is halfway in its
  // cycle. The tower then shows 7 - 4 = 3 and the rack 5.
  const done = clock * pace;
  const own = done % 1;
  const nth = Math.floor(done);
  const total = isNinja ? 13 : 7;
  // One dirty plate stays however long the scene runs, so the tower doesn't vanish.
  const left = Math.max(1, total - nth);
  const counter = -210;
  const [sx, rx] = [isTall ? -250 : -310, isTall ? 250 : 320];
  // Tall people are shrunk to 560 and small ones grow by 6 percent at most: 700 gives 0.8, 400
  // gives 1.06.
  const size = Math.min(1.06, 560 / one.tall);
  const scrubs = Math.sin(clock * (isNinja ? 24 : 9));
  // The first 55 percent of a cycle is scrubbing. Hands, gaze and plate all hang on this one flag
  // and must change together.
  const washed = own < 0.55;
  const hands = washed
    ? ([
        [30 + 20 * scrubs, counter - 60],
        [-34 - 16 * scrubs, counter - 52],
      ] as const)
    : ([
        [
          mix(40, 130, (own - 0.55) / 0.45),
          counter - 90 - (isNinja ? 130 : 30) * Math.sin(((own - 0.55) / 0.45) * Math.PI),
        ],
        [-90, counter - 70],
      ] as const);
  const person = one.act({
    x: 0,
    y: 10,
    scale: size,
    hands,
    pose: {
      face: isNinja ? 'stern' : isTired ? 'tired' : 'glad',
      nod: isNinja ? 0 : 10,
      gaze: washed ? 0.1 : 0.8,
      lean: 3 * scrubs * (isNinja ? 1 : 0.4),
      wind: isNinja ? 0.6 : 0,
      wave: clock,
    },
  });
  // Runs from 0 to 1 over the throw and is 0 while scrubbing: own 0.775 gives 0.5, the top of the
  // arc. The hands use the same 0.55 and 0.45, so change them together.
  const flies = Math.max(0, (own - 0.55) / 0.45);
  const air = washed
    ? place(upright(TONES[nth % 4]!), { x: 0, y: counter - 66, turn: 30 * scrubs, scale: 0.8 })
    : place(upright(TONES[nth % 4]!), {
        x: mix(60, rx, flies),
        y: mix(counter - 90, counter - 60, flies) - (isNinja ? 420 : 90) * Math.sin(flies * Math.PI),
        turn: isNinja ? flies * 720 : flies * 20,
        scale: 0.8,
      });
  // A bubble's place follows from its number and the clock alone, without chance, so the same
  // moment gives the same foam. Bubbles fade to nothing as they rise, which hides the jump back to
  // the sink.
  const foam = times(16, i => {
    const a = (clock * 0.4 + i / 16) % 1;
    return (
      disc(-130 + ((i * 47) % 260), counter - 6 - (i % 3) * 14, 26 - (i % 4) * 4, '#FFFFFF') +
      disc(
        -90 + ((i * 71) % 190) + 26 * Math.sin(a * 8),
        counter - 30 - 420 * a,
        9 + (i % 4) * 5,
        '#DDF4FF',
        undefined,
        { opacity: 0.7 * (1 - a) },
      )
    );
  });
  // What comes later covers what came before: the counter hides the legs, and the plate in the air
  // passes before the rack.
  return shown(
    { ...scene, others: [] },
    person.drawing +
      rect(-1600, counter, 3200, 34, '#E8DCCB', 6) +
      rect(-1600, counter + 34, 3200, 500, '#7A9AA8') +
      times(
        9,
        i =>
          rect(-900 + i * 210, counter + 70, 180, 180, '#8FB0BE', 10) +
          disc(-900 + i * 210 + 150, counter + 150, 8, '#E8DCCB'),
      ) +
      fill(`M-170 ${counter + 2}H170L150 ${counter + 60}H-150Z`, '#B8C4CE') +
      foam +
      times(left, i =>
        place(plate(TONES[i % 4]!, true), {
          x: sx + 5 * Math.sin(clock * 2 + i),
          y: counter - i * 22,
          turn: 2 * Math.sin(clock * 1.7 + i),
        }),
      ) +
      rect(rx - 90, counter - 16, 190, 14, '#A8B4C0', 4) +
      times(Math.min(9, nth + 1), i =>
        place(upright(TONES[i % 4]!), { x: rx - 70 + i * 20, y: counter - 62, scale: 0.8 }),
      ) +
      air +
      // What runs doesn't stop.
      line(`M-150 ${counter - 10}V${counter - 170}Q-150 ${counter - 220} -104 ${counter - 216}`, '#C8D0D8', 17) +
      line(`M-100 ${counter - 206}V${counter - 10}`, '#BFE8F8', 11, { opacity: 0.8 }) +
      (isNinja && !washed
        ? times(4, i =>
            line(
              `M${mix(60, rx, flies) - 60 - i * 34} ${counter - 200 - 300 * Math.sin(flies * Math.PI) + i * 26}h-60`,
              '#FFFFFF',
              6,
              { opacity: 0.6 },
            ),
          )
        : ''),
    { left: isTall ? -360 : -560, right: isTall ? 360 : 560, top: -780, low: 30 },
  );
}
