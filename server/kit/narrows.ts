interface Options {
  /** One goes on in so many milliseconds. */
  every: number;
  /** Nobody waits for more of them than this. */
  longest: number;
}

/**
 * Where one place asks for far more than people do, one goes on after the other: by turns whoever came last and whoever has
 * waited longest. So whoever asks again as soon as they are answered waits behind themselves, and somebody else who comes
 * mostly passes them. Answers whether it was their turn, or false once they have waited for too long.
 */
export function createNarrows({ every, longest }: Options) {
  const places = new Map<string, ((isTurn: boolean) => void)[]>();

  function letOneGoOn(place: string, isNewest: boolean) {
    const waiting = places.get(place)!;
    const next = isNewest ? waiting.pop() : waiting.shift();
    if (!next) return void places.delete(place);
    next(true);
    setTimeout(letOneGoOn, every, place, !isNewest).unref();
  }

  return (place: string) =>
    new Promise<boolean>(goOn => {
      const waiting = places.get(place) ?? [];
      if (!places.has(place)) setTimeout(letOneGoOn, every, place, true).unref();
      places.set(place, waiting);
      waiting.push(goOn);
      const giveUp = () => {
        const at = waiting.indexOf(goOn);
        if (at < 0) return;
        waiting.splice(at, 1);
        goOn(false);
      };
      setTimeout(giveUp, longest).unref();
    });
}

export type Narrows = ReturnType<typeof createNarrows>;
