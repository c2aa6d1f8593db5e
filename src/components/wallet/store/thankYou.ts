import { SITE } from '@/config/platform';
import { HELP_DISCORD_URL, HELP_PAGES } from '@/constants/links';

interface Why {
  /** Number at the end of the translation keys. */
  number: 1 | 2 | 3 | 4 | 5 | 6;
  /** Page with more information; some deployments have none. */
  link?: string | null;
}

const WHYS: readonly Why[] = [
  { number: 1, link: HELP_PAGES.earnings },
  { number: 2, link: HELP_PAGES.pricing },
  { number: 3, link: HELP_PAGES.mission },
  ...(SITE.roadmap ? [{ number: 4 as const, link: '/roadmap' }] : []),
  { number: 5, link: HELP_DISCORD_URL },
  { number: 6, link: HELP_PAGES.vision },
];

const GAGS = [1, 2, 3, 4, 5] as const;

const oneOf = <T>(all: readonly T[]) => all[Math.floor(Math.random() * all.length)]!;

/** Selects a random thank-you message. */
export const rollThankYouPick = () => ({ gag: oneOf(GAGS), why: oneOf(WHYS) });
