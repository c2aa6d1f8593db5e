import { availableParallelism } from 'node:os';

/** A song in its two versions is made by as many at once, with its cover. */
const LEFT_FREE = 3;

/** In seconds: what a place has had made before that hardly counts any more. */
const LATELY = 300;

/** So many times as many seconds, and so many more, are clearly more. */
const [TIMES, MORE] = [3, 5];

const MOST_REMEMBERED = 10_000;

/** A processor that a place has. */
interface Held {
  since: number;
  isShort: boolean;
  /** Leaves it to others from then on. */
  giveWay: () => void;
}

/**
 * What takes long is done by as many processors as there are, whatever it is, and one place may have some of them: those who
 * order films, songs and pictures at once would else have all, and a song for somebody else took four times as long. Nobody
 * waits for a place that has clearly more in work, or has had it lately. Whoever has given somebody work most recently comes
 * last when one is free again.
 */
export function createProcessors(
  most = Math.max(2, availableParallelism() - LEFT_FREE),
  all = Math.max(most, availableParallelism()),
  now = () => performance.now() / 1000,
) {
  const held = new Map<string, Held[]>();
  const isLong = ({ isShort }: Held) => !isShort;
  /** Seconds of work that each place waits for, with what is being done for it. */
  const ordered = new Map<string, number>();
  const had = new Map<string, { seconds: number; at: number }>();
  const goingOn = new Set<() => void>();

  const hadLately = (place: string) => {
    const { seconds, at } = had.get(place) ?? { seconds: 0, at: 0 };
    return seconds * Math.exp((at - now()) / LATELY);
  };
  const weightOf = (place: string) =>
    (held.get(place) ?? []).reduce(
      (sum, { since }) => sum + now() - since,
      hadLately(place) + (ordered.get(place) ?? 0),
    );

  /** Whether this place waits for nothing that is made for the other. */
  const comesBefore = (place: string, other: string) =>
    place !== other && weightOf(other) > TIMES * weightOf(place) + MORE;
  const isLast = (place: string) => [...held.keys()].some(other => comesBefore(other, place));

  return {
    comesBefore,
    /** Whether something is made for others just now who come before this place. */
    isLast,
    /** Is told whenever one is free again. */
    join: (goOn: () => void) => void goingOn.add(goOn),
    /** For something long. */
    hasRoom(place: string) {
      if ((held.get(place) ?? []).filter(isLong).length >= most) return false;
      let others = 0;
      for (const [other, theirs] of held) if (!comesBefore(place, other)) others += theirs.filter(isLong).length;
      return others < all;
    },
    /** So much is to be done for a place, or no longer. */
    order(place: string, work: number) {
      const left = (ordered.get(place) ?? 0) + work;
      if (left > 0.001) ordered.set(place, left);
      else ordered.delete(place);
    },
    /** Answers how it is given back. */
    take(place: string, goOn: () => void, { isShort = false, giveWay = () => {} } = {}) {
      const one = { since: now(), isShort, giveWay };
      held.set(place, [...(held.get(place) ?? []), one]);
      for (const [other, all] of held) if (isLast(other)) for (const { giveWay } of all) giveWay();
      goingOn.delete(goOn);
      goingOn.add(goOn);
      return () => {
        if (had.size > MOST_REMEMBERED) for (const name of had.keys()) if (hadLately(name) < MORE) had.delete(name);
        had.set(place, { seconds: hadLately(place) + now() - one.since, at: now() });
        const left = held.get(place)!.filter(other => other !== one);
        if (left.length) held.set(place, left);
        else held.delete(place);
        for (const goOn of [...goingOn]) goOn();
      };
    },
    /** Nobody gives out work there any more. */
    leave: (goOn: () => void) => void goingOn.delete(goOn),
  };
}

export type Processors = ReturnType<typeof createProcessors>;

/** Those of this machine. */
export const processors = createProcessors();
