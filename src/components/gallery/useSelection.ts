import { useState } from 'react';
import type { ShelfItem } from './shelfItems';

interface Options {
  /** Names the list: what another one no longer shows is not selected any more. */
  listKey: string;
  /** What was picked stays picked, whatever the list shows meanwhile. */
  keeps: boolean;
  startsOn?: boolean;
}

type Picked = ReadonlyMap<string, ShelfItem>;
const NONE: Picked = new Map();

/** The items that somebody has selected, in the order in which they did. */
export function useSelection({ listKey, keeps, startsOn = false }: Options) {
  const [isOn, setOn] = useState(startsOn);
  const [picked, setPicked] = useState(NONE);
  const [of, setOf] = useState(listKey);
  if (of !== listKey) {
    setOf(listKey);
    if (!keeps) setPicked(NONE);
  }
  return {
    isOn,
    picked,
    ids: [...picked.keys()],
    has: (id: string) => picked.has(id),
    start(item?: ShelfItem) {
      setOn(true);
      setPicked(item ? new Map([[item._id, item]]) : NONE);
    },
    end() {
      setOn(false);
      setPicked(NONE);
    },
    toggle(item: ShelfItem) {
      setPicked(now => {
        const next = new Map(now);
        if (!next.delete(item._id)) next.set(item._id, item);
        return next;
      });
    },
    set: (items: readonly ShelfItem[]) => setPicked(new Map(items.map(item => [item._id, item]))),
    clear: () => setPicked(NONE),
  };
}

export type Selection = ReturnType<typeof useSelection>;
