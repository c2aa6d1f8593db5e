import { type Href, router } from 'expo-router';

interface Options {
  open: (href: Href) => void;
  /** Closes this many screens, starting with the visible one. */
  close: (count: number) => void;
}

interface Pick {
  /** The screen that has opened another one to pick something. */
  opener: string | undefined;
  href: string;
  answer: (result: unknown) => void;
  promise: Promise<unknown>;
  /**
   * True if another screen was open above the one that requested the pick. When that one is visible again, the pick is
   * over.
   */
  isServed: boolean;
}

/**
 * Lets a screen open others to pick something, and returns the result to it. Any screen above the opener can answer.
 * When they are all closed without an answer, the pick is cancelled. Picks can be nested.
 */
export function createPickerNavigation({ open, close }: Options) {
  let picks: Pick[] = [];
  let screens: string[] = [];

  const settle = (pick: Pick, result: unknown) => {
    picks = picks.filter(other => other !== pick);
    pick.answer(result);
  };
  const heightAbove = ({ opener }: Pick) => screens.length - 1 - screens.indexOf(opener!);

  return {
    /** Called with the open screens, from the lowest to the visible one. */
    screensAre(now: string[]) {
      screens = now;
      // The newest pick is checked first, because its opener may be a screen that is closing too.
      for (const pick of picks.toReversed()) {
        const isThere = screens.includes(pick.opener!);
        if (isThere && heightAbove(pick) > 0) pick.isServed = true;
        else if (!isThere || pick.isServed) settle(pick, null);
      }
    },

    pick<Result>(href: Href): Promise<Result | null> {
      const opener = screens.at(-1);
      const wanted = JSON.stringify(href);
      const asked = picks.find(pick => pick.opener === opener);
      // The user pressed the button twice before the screen had opened.
      if (asked && !asked.isServed && asked.href === wanted) return asked.promise as Promise<Result | null>;
      if (asked) settle(asked, null);
      let answer: Pick['answer'] = () => {};
      const promise = new Promise<unknown>(resolve => {
        answer = resolve;
      });
      picks = [...picks, { opener, href: wanted, answer, promise, isServed: false }];
      open(href);
      return promise as Promise<Result | null>;
    },

    /** For a screen that opens: returns the function that answers the pick, or null if there is none. */
    serve<Result>(): ((result: Result) => void) | null {
      const pick = picks.at(-1);
      if (!pick) return null;
      return result => {
        if (!picks.includes(pick)) return;
        const height = heightAbove(pick);
        settle(pick, result);
        if (height <= 0) return;
        // The list of screens is updated before the router has closed them, because the opener may start the next pick
        // at once.
        screens = screens.slice(0, -height);
        close(height);
      };
    },
  };
}

export const pickerNavigation = createPickerNavigation({
  open: href => router.push(href),
  close: count => router.dismiss(count),
});

/** Example: `const character = await pick<Character>('/characters/search')` */
export const pick = pickerNavigation.pick;
