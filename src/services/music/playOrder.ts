/** Shuffling doesn't change the queue itself, and begins with the current track. */
export function createPlayOrder(random = Math.random) {
  let length = 0;
  /** Queue positions in playback order; null if the queue is not shuffled. */
  let order: number[] | null = null;

  const shuffled = (places: number[]) => {
    const left = [...places];
    return places.map(() => left.splice(Math.floor(random() * left.length), 1)[0]!);
  };
  const all = () => Array.from({ length }, (_, place) => place);
  const step = (from: number, by: 1 | -1) => {
    const place = order ? order[order.indexOf(from) + by] : from + by;
    return place !== undefined && place >= 0 && place < length ? place : null;
  };

  return {
    reset(newLength: number, current: number) {
      length = newLength;
      if (order) this.shuffle(true, current);
    },
    shuffle(isOn: boolean, current: number) {
      order = isOn ? [current, ...shuffled(all().filter(place => place !== current))] : null;
    },
    /** Adds tracks at the end; in shuffle mode they are played after the existing ones. */
    grow(by: number) {
      const added = Array.from({ length: by }, (_, i) => length + i);
      length += by;
      order?.push(...shuffled(added));
    },
    cut(from: number, to: number) {
      length -= to - from;
      order = order?.flatMap(place => (place < from ? place : place < to ? [] : place - (to - from))) ?? null;
    },
    next: (from: number) => step(from, 1),
    previous: (from: number) => step(from, -1),
    first: () => (length ? (order?.[0] ?? 0) : null),
  };
}
