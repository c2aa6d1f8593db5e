/*
 * Describes the legal documents of the application: the look of their cards, their routes and
 * where their text comes from. The list is filtered once, when the module loads, so the gift terms
 * appear only if `SITE.gifts` is on. Labels are kept apart, by document key, as translation keys.
 */
import { SITE } from '@/config/platform';
import { gradients } from './palette';

type DocumentKey = 'terms' | 'privacy' | 'guideline' | 'giftTerms';

export type DocumentEntry = Readonly<{
  key: DocumentKey;
  /** Name of an Ionicons icon. */
  icon: string;
  /**
   * The tuple type demands at least two colours, so a gradient with fewer fails to compile.
   */
  cardColors: readonly [string, string, ...string[]];
  /** ID of the server's page with the text; null if the text is part of the application. */
  pageId: number | null;
  pageIdsByLang?: Readonly<Record<string, number>>;
  route: string;
}>;

const entries: DocumentEntry[] = [
  {
    key: 'terms',
    icon: 'document-text-outline',
    cardColors: gradients.deepBlueToCobalt,
    pageId: 3,
    route: '/terms',
  },
  {
    key: 'privacy',
    icon: 'shield-checkmark-outline',
    cardColors: gradients.deepIndigoToMediumIndigo,
    pageId: 4,
    route: '/privacy',
  },
  {
    key: 'guideline',
    icon: 'book-outline',
    cardColors: gradients.indigoToMediumPurple,
    pageId: 5,
    pageIdsByLang: { ja: 38 },
    route: '/guideline',
  },
  {
    key: 'giftTerms',
    icon: 'gift-outline',
    cardColors: gradients.deepPurpleToMediumPurple,
    pageId: null,
    route: '/gift-terms',
  },
];

export const DOCUMENTS: readonly DocumentEntry[] = entries.filter(entry => entry.key !== 'giftTerms' || SITE.gifts);

/**
 * Covers every key, including 'giftTerms' when that document is filtered out; a new `DocumentKey`
 * doesn't compile until it has a label here.
 */
export const DOCUMENT_LABEL_KEYS: Readonly<Record<DocumentKey, string>> = {
  terms: 'profile.tnc',
  privacy: 'title.privacyPolicy',
  guideline: 'title.contentGuidelines',
  giftTerms: 'title.giftsRedemptionTerms',
};
