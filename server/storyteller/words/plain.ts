import type { Words } from './words';

interface PlainWords
  extends Pick<
    Words,
    'asked' | 'promise' | 'skip' | 'cut' | 'improvise' | 'onward' | 'win' | 'lose' | 'lastly' | 'outside'
  > {
  alone: string[];
  reply: string[];
  thinks: string[];
}

/**
 * Phrases of a language whose sentences the storyteller does not take apart: it answers what is said and done with the
 * story's own lines, and these between them.
 */
export function plain({ alone, reply, thinks, ...rest }: PlainWords): Words {
  const none: string[] = [];
  const deeds = <T>(value: T) => ({
    go: value,
    look: value,
    take: value,
    open: value,
    fight: value,
    hide: value,
    kind: value,
    wait: value,
    feel: value,
    do: value,
  });
  const stances = <T>(value: T) => ({
    question: value,
    agree: value,
    refuse: value,
    kind: value,
    threat: value,
    odd: value,
    wait: value,
    speech: value,
  });
  return {
    ...rest,
    after: deeds(none),
    alone: deeds(alone),
    withThing: none,
    heardOut: none,
    reply: stances(reply),
    thinks: { heard: { ...stances(thinks), act: thinks }, next: thinks, choice: thinks, dice: thinks, end: thinks },
  };
}
