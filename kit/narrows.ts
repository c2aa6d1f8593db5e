interface Options {
  /** One goes on in so many milliseconds. */
  every: number;
  /** Nobody waits for more of them than this. */
  longest: number;
  /** Where the pause is so long that whoever is not next has waited in vain. */
  isNewestFirst?: boolean;
}

interface Waiting {
  goOn: (isTurn: boolean) => void;
  isFree: boolean;
}

/**
 * Where one place asks for far more than people do, one goes on after the other: by turns whoever came last and whoever has
 * waited longest. So whoever asks again as soon as they are answered waits behind themselves, and somebody else who comes
 * mostly passes them. What costs nothing waits like everything else, and takes nobody's turn. Answers whether it was their
 * turn, or false once they have waited for too long.
 */
export function createNarrows({ every, longest, isNewestFirst = false }: Options) {
  const places = new Map<string, Waiting[]>();

  function letOneGoOn(place: string, isNewest: boolean) {
    const waiting = places.get(place)!;
    if (!waiting.length) return void places.delete(place);
    let fromEnd = isNewest;
    for (let isFree = true; isFree && waiting.length; fromEnd = isNewestFirst || !fromEnd) {
      const next = (fromEnd ? waiting.pop() : waiting.shift())!;
      next.goOn(true);
      isFree = next.isFree;
    }
    setTimeout(letOneGoOn, every, place, fromEnd).unref();
  }

  return (place: string, isFree = false) =>
    new Promise<boolean>(goOn => {
      const waiting = places.get(place) ?? [];
      if (!places.has(place)) setTimeout(letOneGoOn, every, place, true).unref();
      places.set(place, waiting);
      const one = { goOn, isFree };
      waiting.push(one);
      const giveUp = () => {
        const at = waiting.indexOf(one);
        if (at < 0) return;
        waiting.splice(at, 1);
        goOn(false);
      };
      setTimeout(giveUp, longest).unref();
    });
}

export type Narrows = ReturnType<typeof createNarrows>;
