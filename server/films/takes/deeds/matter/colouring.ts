import { colours } from '../../../../../models/artist/words';
import { disc, many, mix, shine } from '../../kit';
import { faded, type Scene, type Shown } from '../../stage';
import { lookedAt, subjectOf } from './table';

/** "Turns red", "changes from green to pink": the colour that it has in the end, and the one before. */
export function coloursIn({ beat }: Scene): readonly [from: string | undefined, to: string] | undefined {
  const said = /\b(?:turn|chang|go|fade)(?:s|es|ing)? (?:slowly |suddenly )?(?:from (\w+) )?(?:to |into )?(\w+)/.exec(
    beat.told ?? '',
  );
  const end = colours.get(said?.[2] ?? '');
  return end ? [colours.get(said?.[1] ?? ''), end] : undefined;
}

/** The new colour rises in it, with bubbles and a light of its own. */
export function recolouring(scene: Scene): Shown {
  const one = subjectOf(scene)!;
  const { from, time, seconds } = scene;
  const [before, after] = coloursIn(scene)!;
  const part = from(0.25, 0.75);
  const now = time * seconds;
  const size = Math.max(one.tall, one.wide);
  return lookedAt(
    scene,
    one,
    one.draw({ as: before ? { colour: before } : {} }) +
      faded(one.draw({ as: { colour: after }, isAloft: true }), part) +
      many(12, 4, ({ between }, i) => {
        const own = (now * 0.7 + i / 12) % 1;
        return disc(
          between(-0.2, 0.2) * one.wide,
          -one.tall * (0.2 + own * 0.95),
          size * between(0.008, 0.024),
          after,
          undefined,
          { opacity: part * (1 - own) * 0.9 },
        );
      }),
    {
      high: 1.3,
      wide: 1.8,
      push: 0.14,
      glow: shine(
        0,
        -one.tall * 0.4,
        size * mix(0.3, 0.9, part),
        after,
        0.55 * Math.sin(Math.PI * Math.min(1, part * 0.9 + 0.1)),
      ),
    },
  );
}
