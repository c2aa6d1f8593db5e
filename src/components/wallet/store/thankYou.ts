/*
 * Draws a random joke number and a random reason for the thank-you dialog, independently of each
 * other.
 */
import { SITE } from '@/config/platform';
import { HELP_DISCORD_URL, HELP_PAGE_URLS } from '@/constants/links';

interface Why {
  /** Number at the end of the translation keys. */
  number: 1 | 2 | 3 | 4 | 5 | 6;
  /**
   * Without a link, the dialog offers a close button instead.
   */
  link?: string | null;
}

/**
 * Reason 4 links to the roadmap, so it can only be drawn on sites that have one.
 */
const WHYS: readonly Why[] = [
  { number: 1, link: HELP_PAGE_URLS.earnings },
  { number: 2, link: HELP_PAGE_URLS.pricing },
  { number: 3, link: HELP_PAGE_URLS.mission },
  ...(SITE.roadmap ? [{ number: 4 as const, link: '/roadmap' }] : []),
  { number: 5, link: HELP_DISCORD_URL },
  { number: 6, link: HELP_PAGE_URLS.vision },
];

const GAGS = [1, 2, 3, 4, 5] as const;

const oneOf = <T>(all: readonly T[]) => all[Math.floor(Math.random() * all.length)]!;

export const rollThankYouPick = () => ({ gag: oneOf(GAGS), why: oneOf(WHYS) });
