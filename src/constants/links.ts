/*
 * Collects the addresses of help pages, communities and example media, each of which a deployment
 * can set through an environment variable. Where a variable gives no value, some constants fall
 * back to a default and the others stay empty, so their users must handle a missing link. Expo
 * replaces `process.env.EXPO_PUBLIC_…` in the source text while bundling, so each name must be
 * written out in full; a name put together at run time would not be found.
 */
import { setting } from '@/config/origin';
import { mediaUrl, SITE, SITE_URL, siteLink } from '@/config/platform';
import { SAMPLE_VISUAL_NOVEL_ID } from './exampleNovel';

/** Image of characters and personas without a cover. */
export const DEFAULT_PROFILE_PHOTO =
  setting(process.env.EXPO_PUBLIC_DEFAULT_PROFILE_PHOTO) ?? mediaUrl('defaults/profile.webp');

export const HELP_DISCORD_URL = setting(process.env.EXPO_PUBLIC_DISCORD_URL) ?? 'https://discord.com';
export const HELP_REDDIT_URL = setting(process.env.EXPO_PUBLIC_REDDIT_URL) ?? 'https://www.reddit.com';
export const HELP_YOUTUBE_URL = setting(process.env.EXPO_PUBLIC_YOUTUBE_URL) ?? 'https://www.youtube.com';
export const ABOUT_US_LINKTREE_URL = setting(process.env.EXPO_PUBLIC_ARTIST_URL) ?? 'https://linktr.ee';
/** The assistant's own website, for users who could not be signed in there automatically. */
export const ASSISTANT_URL = setting(process.env.EXPO_PUBLIC_ASSISTANT_URL);
/**
 * The configured address wins. Otherwise, if the documentation address is just the site's own
 * root, the link goes to the site's help page; if it is a separate address, the path of the
 * article is appended. That path has no leading slash, so `SITE.docsUrl` must end with one.
 */
export const HELP_TOKENS_URL =
  setting(process.env.EXPO_PUBLIC_HELP_TOKENS_URL) ??
  (SITE.docsUrl === `${SITE_URL}/`
    ? siteLink('/help')
    : `${SITE.docsUrl}books/your-guide-to-velmora-nuvo/page/what-are-tokens`);

/** Help centre pages. Links to pages that this deployment doesn't have are hidden. */
export const HELP_PAGE_URLS = {
  chat: setting(process.env.EXPO_PUBLIC_HELP_CHAT_URL),
  credits: setting(process.env.EXPO_PUBLIC_HELP_CREDITS_URL),
  memory: setting(process.env.EXPO_PUBLIC_HELP_MEMORY_URL),
  earnings: setting(process.env.EXPO_PUBLIC_HELP_EARNINGS_URL),
  pricing: setting(process.env.EXPO_PUBLIC_HELP_PRICING_URL),
  mission: setting(process.env.EXPO_PUBLIC_HELP_MISSION_URL),
  vision: setting(process.env.EXPO_PUBLIC_HELP_VISION_URL),
  visualNovel: setting(process.env.EXPO_PUBLIC_HELP_VISUAL_NOVEL_URL),
  models: setting(process.env.EXPO_PUBLIC_HELP_MODELS_URL),
  gameMaster: setting(process.env.EXPO_PUBLIC_HELP_GAME_MASTER_URL),
  sfwOnly: setting(process.env.EXPO_PUBLIC_HELP_SFW_ONLY_URL),
  characters: setting(process.env.EXPO_PUBLIC_HELP_CHARACTERS_URL),
  guides: setting(process.env.EXPO_PUBLIC_HELP_GUIDES_URL),
  storylines: setting(process.env.EXPO_PUBLIC_HELP_STORYLINES_URL),
  ratings: setting(process.env.EXPO_PUBLIC_HELP_RATINGS_URL),
  trailers: setting(process.env.EXPO_PUBLIC_HELP_TRAILERS_URL),
  videoCovers: setting(process.env.EXPO_PUBLIC_HELP_VIDEO_COVERS_URL),
};

export const EXAMPLE_VISUAL_NOVEL_ID = setting(process.env.EXPO_PUBLIC_EXAMPLE_VISUAL_NOVEL) ?? SAMPLE_VISUAL_NOVEL_ID;

/** Example of a picture that shows a character's whole outfit. */
export const LOADOUT_EXAMPLE_URL = setting(process.env.EXPO_PUBLIC_LOADOUT_EXAMPLE);
