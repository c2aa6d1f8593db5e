import { stagingFor } from '../../takes/deeds';
import { type Shown, sceneOf } from '../../takes/stage';
import type { Cast, Take } from '../../takes/take';

/**
 * Whether somebody or something in a take is to be seen there: if it could be anything else, called by any other word, and the
 * drawing stayed the same, it isn't. So nobody has to say for each staging what it shows.
 */

const MOMENTS = [0.2, 0.5, 0.9];

export function drawnIn(take: Take): string {
  return MOMENTS.map(time => {
    const scene = sceneOf(take, time, 2, 800, 820);
    const staging = stagingFor(scene);
    const shown = staging?.play(scene) ?? '';
    if (typeof shown === 'string') return shown;
    return `${shown.drawing}${shown.over ?? ''}${shown.glow ?? ''}${besideIn(shown)}`;
  }).join('');
}
/** Whoever does nothing stands at the sides, unless a take is for those alone who act. */
const besideIn = ({ isAlone, isNear }: Shown) => (isAlone || isNear ? '' : BESIDE);
const BESIDE = '<!-- others -->';

const untold = (text: string, word: string) => text.split(word).join('it');

/** It has another shape, and no name. */
function disguised(one: Cast, by: string): Cast {
  const noun = 'it';
  const part = { ...one.part, noun, told: noun };
  if (!one.look) return { ...one, noun, told: noun, name: by, thing: { name: by } as Cast['thing'], part };
  const { look } = one;
  const described = look.described && { ...look.described, skin: OTHER, coat: OTHER };
  return { ...one, look: { ...look, skin: OTHER, coat: OTHER, described }, part };
}
const OTHER = '#123456';

export class Witness {
  private readonly whole: string;

  constructor(private readonly take: Take) {
    this.whole = attempt(() => drawnIn(take)) ?? '';
  }

  /** Whether anything would change without that word of what is done. */
  needs(word: string): boolean {
    const { beat } = this.take;
    if (!beat?.told) return false;
    return this.differs({ ...this.take, beat: { ...beat, told: untold(beat.told, word) } });
  }

  /** Of several who are alike none is looked for alone. */
  sees(ids: readonly number[]): boolean {
    const { cast, beat } = this.take;
    const all = ids.map(id => cast[id]!);
    if (!all.length) return false;
    // Whoever stands aside is no part of the staging.
    const isAside = (id: number) =>
      !this.isBusy(id) && !cast[id]!.part.isHidden && !cast[id]!.part.isTool && cast[id]!.part.heldBy === undefined;
    if (this.whole.includes(BESIDE) && ids.some(isAside)) return true;
    const told = beat && { ...beat, told: all.reduce((text, { noun }) => untold(text, noun), beat.told ?? '') };
    const others = cast.map((one, i) =>
      ids.includes(i) ? disguised(one, one.name === 'brick' ? 'cup' : 'brick') : one,
    );
    return this.differs({ ...this.take, beat: told, cast: others });
  }

  private isBusy(id: number) {
    const { by = [], to = [], what } = this.take.beat ?? {};
    return [...by, ...to, what].includes(id);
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
