import { lookOf, whoIs } from '../../people/casting';
import type { Role } from '../../script';
import { stagingFor } from '../../takes/deeds';
import { type Shown, sceneOf } from '../../takes/stage';
import type { Act, Cast, Take } from '../../takes/take';
import { drawnWhole } from '../../takes/whole';

/**
 * Whether somebody or something in a picture is to be seen there: if it could be anything else, called by any other word, and the
 * drawing stayed the same, it isn't. So nobody has to say for each staging what it shows.
 */

const MOMENTS = [0.2, 0.5, 0.9];

function drawnIn(take: Take): string {
  const { acts } = take;
  if (acts)
    return (
      acts
        // Whoever becomes something else is themselves only before it.
        .flatMap(({ from, till, take: { beat } }) =>
          (beat?.deed === 'become' ? [0.08, 0.4, 0.85] : [0.4, 0.85]).map(part => from + (till - from) * part),
        )
        .map(time => drawnWhole(sceneOf(take, time, 5, 800, 820)))
        .join('')
    );
  return MOMENTS.map(time => {
    const scene = sceneOf(take, time, 2, 800, 820);
    const shown = stagingFor(scene)?.play(scene) ?? '';
    if (typeof shown === 'string') return shown;
    return `${shown.drawing}${shown.over ?? ''}${shown.glow ?? ''}${besideIn(shown)}`;
  }).join('');
}
/** Whoever does nothing stands at the sides, unless a take is for those alone who act. */
const besideIn = ({ isAlone, isNear }: Shown) => (isAlone || isNear ? '' : BESIDE);
const BESIDE = '<!-- others -->';

const untold = (text: string, word: string) => text.split(word).join('it');
const withoutWords = (take: Take, words: readonly string[]): Take => ({
  ...take,
  beat: take.beat && { ...take.beat, told: words.reduce(untold, take.beat.told ?? '') },
});

/** It has another shape, and no name. */
function disguised(one: Cast): Cast {
  const [noun, name] = ['it', one.name === 'brick' ? 'cup' : 'brick'];
  const part = { ...one.part, noun, told: noun };
  if (!one.look) return { ...one, noun, told: noun, name, thing: { name } as Cast['thing'], part };
  return { ...one, look: stranger(), part };
}
/** Like nobody whom people ask for. */
const STRANGER: Role = { told: 'a fat old man in a red coat', noun: 'man', name: 'person', wide: 0.5, high: 1 };
let known: Cast['look'];
const stranger = () => (known ??= lookOf(whoIs(STRANGER)));

export class Witness {
  private readonly whole: string;

  constructor(private readonly take: Take) {
    this.whole = attempt(() => drawnIn(take)) ?? '';
  }

  /** Whether anything would change without that word of what is done. */
  needs(word: string): boolean {
    return this.differs(this.inActs(this.take, one => withoutWords(one, [word])));
  }

  /** Whether anything is to be seen of it. */
  shows(act: Act): boolean {
    const { acts = [], cast } = this.take;
    const { beat } = act.take;
    // Whoever sleeps from the beginning does so without any change.
    const isAsleep = beat?.feel === 'asleep' && beat.by.every(id => cast[act.ids[id] ?? -1]?.part.isAsleep);
    const idle = { ...act, take: { ...act.take, beat: undefined } };
    // Whoever is only there is seen without doing anything.
    return (
      !beat ||
      /^(?:stay|look)$/.test(beat.deed) ||
      isAsleep ||
      this.differs({ ...this.take, acts: acts.map(one => (one === act ? idle : one)) })
    );
  }

  /** Of several who are alike none is looked for alone. */
  sees(ids: readonly number[]): boolean {
    const { cast, acts } = this.take;
    if (!ids.length) return false;
    // Whoever stands aside is no part of the staging.
    if (!acts && this.whole.includes(BESIDE) && ids.some(id => this.isAside(id))) return true;
    const words = ids.map(id => cast[id]!.noun);
    const hidden = (all: readonly Cast[], those: readonly number[]) =>
      all.map((one, i) => (those.includes(i) ? disguised(one) : one));
    return this.differs({
      ...this.inActs(this.take, (one, own) =>
        withoutWords(
          {
            ...one,
            cast: hidden(
              one.cast,
              ids.map(id => own.indexOf(id)),
            ),
          },
          words,
        ),
      ),
      cast: hidden(cast, ids),
    });
  }

  private isAside(id: number) {
    const { cast, beat } = this.take;
    const { by = [], to = [], what } = beat ?? {};
    const { isHidden, isTool, heldBy } = cast[id]!.part;
    return ![...by, ...to, what].includes(id) && !isHidden && !isTool && heldBy === undefined;
  }

  private inActs(take: Take, change: (take: Take, ids: readonly number[]) => Take): Take {
    if (!take.acts)
      return change(
        take,
        take.cast.map((_, id) => id),
      );
    return { ...take, acts: take.acts.map(act => ({ ...act, take: change(act.take, act.ids) })) };
  }

  private differs(other: Take) {
    const drawn = attempt(() => drawnIn(other));
    // What can't even be played without it needs it.
    return drawn === undefined || drawn !== this.whole;
  }
}

function attempt<T>(make: () => T): T | undefined {
  try {
    return make();
  } catch {
    return undefined;
  }
}
