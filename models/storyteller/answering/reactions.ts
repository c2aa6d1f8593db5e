import type { Common } from '../../../world/story';
import type { Page } from '../page';

export interface Answer {
  text?: string;
  /** Whether somebody speaks, who needs a paragraph of their own. */
  isSpoken?: boolean;
  isAnswer?: boolean;
  /** Whether it would answer anything of its kind. */
  isCommon?: boolean;
  /** Whether nobody has written it to just this. */
  isMadeUp?: boolean;
  /** Whether it only says that there is no answer. */
  isVague?: boolean;
  /** Whether somebody did as they were told, who is then spoken to. */
  isBidden?: boolean;
  dared?: boolean;
}

const stanceOf: Partial<Record<Common, 'kind' | 'threat' | 'refuse' | 'speech'>> = {
  held: 'kind',
  hurt: 'threat',
  kind: 'kind',
  rude: 'threat',
  refused: 'refuse',
  told: 'speech',
};

/** The story's line for a moment, or that of whoever it concerns. */
export function reaction(page: Page, moment: Common, isFitting = (_line: string) => true): string | undefined {
  const stance = stanceOf[moment];
  const own = () => (stance ? page.fresh(page.who.says?.[stance]) : undefined);
  const isTheirs = page.chance.likely(0.5);
  // What is done to somebody is answered by them, and not by the weather.
  const isByThem = (line: string) => isFitting(line) && (!page.isDoneToThem || /\{who\}/i.test(line));
  return (
    (isTheirs ? own() : undefined) ??
    // Whoever is spoken to speaks, as long as there is something to say.
    (stance ? page.lineFor(moment, line => line.includes('“') && isByThem(line)) : undefined) ??
    own() ??
    page.lineFor(moment, isByThem) ??
    page.moment(moment, isByThem) ??
    page.moment(moment, isFitting)
  );
}
