/*
 * Builds the contact options for help pages as plain data: translated labels, icons and URLs. One
 * function groups channels by topic and drops topics without a channel; the other returns a flat
 * list of social media pages. Both take the translation function as an argument and share the
 * Discord and Reddit builders, so those two entries are the same in either list.
 */
import type { TFunction } from 'i18next';
import envConfig from '@/config/env';
import { IS_VESK, SITE } from '@/config/platform';
import { HELP_DISCORD_URL, HELP_REDDIT_URL, HELP_YOUTUBE_URL } from '@/constants/links';
import type { Glyph } from '@/types/glyph';

export interface HelpContactChannel {
  key: string;
  label: string;
  desc?: string;
  icon: Glyph;
  iconBg?: string;
  url: string;
}

export interface HelpContactCategory {
  key: string;
  label: string;
  icon: Glyph;
  note?: string;
  channels: HelpContactChannel[];
  secondaryChannels: HelpContactChannel[];
}

interface Edition {
  socials: boolean;
  email: string | undefined;
}

/**
 * Worked out once, when the module loads. It is only a default, so a caller can pass another
 * edition and get the categories for that one.
 */
const ownEdition: Edition = { socials: SITE.socials, email: IS_VESK ? SITE.contactEmail : envConfig.help.email };

const shortened = (url: string) => url.replace(/^https?:\/\/(www\.)?/, '');

const discord = (t: TFunction): HelpContactChannel => ({
  key: 'discord',
  label: t('help.discord'),
  desc: shortened(HELP_DISCORD_URL),
  icon: ['ion', 'logo-discord'],
  iconBg: '#5865F2',
  url: HELP_DISCORD_URL,
});
const reddit = (t: TFunction): HelpContactChannel => ({
  key: 'reddit',
  label: t('help.reddit'),
  desc: shortened(HELP_REDDIT_URL),
  icon: ['ion', 'logo-reddit'],
  iconBg: '#D93A00',
  url: HELP_REDDIT_URL,
});

/**
 * An edition passed in replaces the default as a whole, so a caller has to give both fields.
 */
export function listContactCategories(t: TFunction, { socials, email }: Edition = ownEdition): HelpContactCategory[] {
  // An empty address counts as none, just like undefined, so no bare "mailto:" link can arise.
  const mail: HelpContactChannel[] = email
    ? [{ key: 'email', label: t('help.email'), desc: email, icon: ['ion', 'mail'], url: `mailto:${email}` }]
    : [];
  // Without community links, email moves up to be the main channel. That is why the technical
  // category adds it as a secondary channel only when socials is true; otherwise it would be
  // listed twice.
  const community = socials ? [discord(t), reddit(t)] : mail;
  const categories: HelpContactCategory[] = [
    {
      key: 'questions',
      label: t('help.categoryQuestions'),
      icon: ['community', 'help-circle-outline'],
      channels: community,
      secondaryChannels: [],
    },
    {
      key: 'technical',
      label: t('help.categoryTechnical'),
      icon: ['community', 'wrench-outline'],
      note: socials ? t('help.categoryTechnicalNote') : undefined,
      channels: community,
      secondaryChannels: socials ? mail : [],
    },
    {
      key: 'feedback',
      label: t('help.categoryFeedback'),
      icon: ['community', 'lightbulb-on-outline'],
      channels: community,
      secondaryChannels: [],
    },
    {
      key: 'payment',
      label: t('help.categoryPayment'),
      icon: ['community', 'credit-card-outline'],
      channels: mail,
      secondaryChannels: [],
    },
  ];
  // Payment can be reached by email alone, so with community links but no address three categories
  // remain, and with neither the list is empty.
  return categories.filter(({ channels, secondaryChannels }) => channels.length + secondaryChannels.length > 0);
}

export function listSocialMediaChannels(t: TFunction): HelpContactChannel[] {
  if (!SITE.socials) return [];
  const { facebook, facebookUrl, instagram, instagramUrl } = envConfig.help;
  // Facebook and Instagram need both a name and a URL in the config. A missing one leaves false in
  // its place, which keeps the order of the others, and the filter at the end removes it.
  const places: (HelpContactChannel | false)[] = [
    discord(t),
    Boolean(facebook && facebookUrl) && {
      key: 'facebook',
      label: t('help.facebook'),
      desc: facebook,
      icon: ['ion', 'logo-facebook'],
      iconBg: '#1877F2',
      url: facebookUrl!,
    },
    Boolean(instagram && instagramUrl) && {
      key: 'instagram',
      label: t('help.instagram'),
      desc: instagram,
      icon: ['ion', 'logo-instagram'],
      iconBg: '#C13584',
      url: instagramUrl!,
    },
    reddit(t),
    {
      key: 'youtube',
      label: t('help.youtube'),
      desc: shortened(HELP_YOUTUBE_URL),
      icon: ['ion', 'logo-youtube'],
      iconBg: '#CC0000',
      url: HELP_YOUTUBE_URL,
    },
  ];
  return places.filter(place => place !== false);
}
