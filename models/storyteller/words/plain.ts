import type { Words } from './words';

interface PlainWords
  extends Pick<
    Words,
    'plain' | 'changed' | 'moves' | 'talked' | 'decided' | 'ended' | 'skip' | 'cut' | 'improvise' | 'outside'
  > {
  thinks: string[];
}

/**
 * Phrases of a language whose sentences the storyteller does not take apart: it answers what is said and done with the
 * story's own lines, and these between them.
 */
export function plain({ thinks, ...rest }: PlainWords): Words {
  const heard = {
    question: thinks,
    agree: thinks,
    refuse: thinks,
    kind: thinks,
    threat: thinks,
    odd: thinks,
    wait: thinks,
    speech: thinks,
    act: thinks,
  };
  return {
    ...rest,
    thinks: { heard, next: thinks, choice: thinks, dice: thinks, end: thinks },
  };
}
