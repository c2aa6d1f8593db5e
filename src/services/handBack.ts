import { type Href, router } from 'expo-router';

interface Options {
  open: (href: Href) => void;
  /** Closes the topmost screens, so many of them. */
  close: (count: number) => void;
}

interface Pick {
  /** The screen that asked. */
  opener: string | undefined;
  href: string;
  answer: (result: unknown) => void;
  promise: Promise<unknown>;
  /** Whether something has been open above the opener since it asked. */
  isServed: boolean;
}

/**
 * Lets a screen have something picked on others, and keeps every pick with the screen that asked for it. Whoever is open
 * above it may answer, however many screens further; a pick whose screens have all closed again was abandoned. A screen
 * that serves a pick may ask for one of its own meanwhile.
 */
export function createPicks({ open, close }: Options) {
  let picks: Pick[] = [];
  let screens: string[] = [];

  const settle = (pick: Pick, result: unknown) => {
    picks = picks.filter(other => other !== pick);
    pick.answer(result);
  };
  const heightAbove = ({ opener }: Pick) => screens.length - 1 - screens.indexOf(opener!);

  return {
    /** The open screens, from the lowest to the one that is shown. */
    screensAre(now: string[]) {
      screens = now;
      // The newest first: it was asked for by a screen that may itself be closing.
      for (const pick of picks.toReversed()) {
        const isThere = screens.includes(pick.opener!);
        if (isThere && heightAbove(pick) > 0) pick.isServed = true;
        else if (!isThere || pick.isServed) settle(pick, null);
      }
    },

    /** Opens a screen to pick something; null when it was left without a pick. */
    pick<Result>(href: Href): Promise<Result | null> {
      const opener = screens.at(-1);
      const wanted = JSON.stringify(href);
      const asked = picks.find(pick => pick.opener === opener);
      // A second press on the button, before the first has led anywhere.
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

    /** For a screen that opens now: how it answers whoever asked, null when nobody did. */
    serve<Result>(): ((result: Result) => void) | null {
      const pick = picks.at(-1);
      if (!pick) return null;
      return result => {
        if (!picks.includes(pick)) return;
        const height = heightAbove(pick);
        settle(pick, result);
        if (height <= 0) return;
        // Whoever asked may ask for the next thing at once, before the router has closed anything.
        screens = screens.slice(0, -height);
        close(height);
      };
    },
  };
}

export const picks = createPicks({ open: href => router.push(href), close: count => router.dismiss(count) });

/** `const character = await pick<Character>('/characters/search')` */
export const pick = picks.pick;
