/*
 * Derives the badges, the visibility icon and the engagement grade of a storyline from its fields.
 * The badge list is written as one array of conditional entries in display order, and entries
 * whose condition fails are filtered out at the end. Texts and labels may be translation keys or
 * plain text, so whoever renders them has to handle both.
 */
import { palette } from '@/constants/palette';
import { getEngagementDepth } from '@/helpers/text/grades';
import { capitaliseWord } from '@/helpers/text/words';
import type { Glyph } from '@/types/glyph';
import type { Storyline } from '@/types/storyline';

export type StorylineBadgeKey =
  | 'visibility'
  | 'draft'
  | 'nsfw'
  | 'm17'
  | 'sfw'
  | 'containsMinor'
  | 'monetized'
  | 'featured'
  | 'new'
  | 'gameMaster'
  | 'visualNovel'
  | 'soundtrack'
  | 'audience'
  | 'functions';

export interface StorylineBadge {
  key: StorylineBadgeKey;
  color: string;
  glyph?: Glyph;
  glyphColor?: string;
  /** Text of the badge: a translation key or plain text. */
  text?: string;
  /** The label for screen readers: a translation key or plain text. */
  label: string;
}

export interface StorylineBadgeContext {
  /** True if the page shows an update that is not published yet. */
  isDraft: boolean;
  isFromCampaign: boolean;
  /**
   * Milliseconds since the epoch, the current time by default; a fixed value makes the "new" badge
   * predictable.
   */
  now?: number;
}

/**
 * Three days: 3 × 24 × 60 × 60 × 1000 ms. The comparison is strict, so the badge is gone exactly
 * three days after publication.
 */
const NEW_FOR_MS = 259_200_000;
/** The colour for content that is waiting for a decision or needs a review. */
export const BADGE_WARNING_COLOR = '#B45309';
const TEAL = '#0F766E';

type Visible = Pick<Storyline, 'visibility'>;

/**
 * An undefined visibility reads as private; "public" leads to the key
 * "storylines.visibilityPublic".
 */
export const getVisibilityTextKey = ({ visibility = 'private' }: Visible) =>
  `storylines.visibility${capitaliseWord(visibility)}` as const;

/**
 * Null if the ratio is zero or missing; the icon in the visibility badge then gets no colour from
 * the grade.
 */
export const engagementGradeOfStoryline = ({ engagement }: Storyline) => {
  const grade = getEngagementDepth(engagement?.engagementDepth);
  return grade.ratio ? grade : null;
};

/**
 * Trending takes precedence over the visibility. The badge list passes it for public storylines
 * that are approved, so a public one still waiting for approval shows the globe.
 */
export function getVisibilityIcon({ visibility }: Visible, isTrending = false): Glyph {
  if (isTrending) return ['ion', 'trending-up'];
  return [
    'ion',
    visibility === 'private' ? 'lock-closed-outline' : visibility === 'public' ? 'globe-outline' : 'link-outline',
  ];
}

export const isUpdateRejected = ({ pendingRevision }: Storyline) => pendingRevision?.status === 'rejected';

export function listStorylineBadges(
  storyline: Storyline,
  { isDraft, isFromCampaign, now = Date.now() }: StorylineBadgeContext,
): StorylineBadge[] {
  // An undefined status counts as approved. `monetized` has three cases: true and false each get
  // their own badge once there is a publication date, while undefined gets none.
  const { status = 'approved', visibility, publishedAt, monetized } = storyline;
  const isApproved = status === 'approved';
  // An explicit rating wins over the flag: "m17" together with `nsfw` gives the M badge. Without a
  // rating, `nsfw` gives 18+ and anything else gives sfw.
  const rating = storyline.contentRating ?? (storyline.nsfw ? '18+' : 'sfw');
  // Every audience gender other than "male" gets the female icon and colour; without a gender the
  // badge is left out.
  const isMale = storyline.targetAudience?.gender === 'male';

  // The union names the falsy values that a failed condition can leave behind, such as 0 for an
  // empty playlist array or '' for an empty date. The position in the array is the position on the
  // page, so moving an entry moves its badge.
  const chips: (StorylineBadge | false | null | undefined | '' | 0)[] = [
    {
      key: 'visibility',
      color: isApproved ? palette.whiteAlpha[20] : status === 'rejected' ? palette.red[650] : BADGE_WARNING_COLOR,
      glyph: getVisibilityIcon(storyline, visibility === 'public' && isApproved),
      glyphColor: visibility === 'public' && isApproved ? engagementGradeOfStoryline(storyline)?.color : undefined,
      text: getVisibilityTextKey(storyline),
      label: 'storylines.visibility',
    },
    isDraft &&
      storyline.pendingRevision && {
        key: 'draft',
        color: isUpdateRejected(storyline) ? palette.red[650] : BADGE_WARNING_COLOR,
        glyph: ['community', isUpdateRejected(storyline) ? 'alert-circle-outline' : 'file-edit-outline'],
        text: 'storylines.updateDraft',
        label: 'storylines.pendingUpdateLabel',
      },
    // Visitors from campaigns don't see the badge for adult content, because each campaign chooses its own audience.
    rating === '18+'
      ? !isFromCampaign && { key: 'nsfw', color: palette.red[600], text: '18+', label: 'storylines.nsfw' }
      : rating === 'm17'
        ? { key: 'm17', color: BADGE_WARNING_COLOR, text: 'M', label: 'M17' }
        : {
            key: 'sfw',
            color: palette.ceruleanAlpha[80],
            glyph: ['community', 'shield-check'],
            label: 'storylines.sfw',
          },
    storyline.sfwOnly && {
      key: 'containsMinor',
      color: BADGE_WARNING_COLOR,
      glyph: ['community', 'account-child'],
      label: 'storylines.containsMinor',
    },
    typeof monetized === 'boolean' &&
      publishedAt && {
        key: 'monetized',
        color: monetized ? palette.emeraldAlpha[60] : palette.coralRedAlpha[50],
        glyph: ['material', monetized ? 'attach-money' : 'money-off'],
        label: monetized ? 'storylines.monetized' : 'storylines.demonetized',
      },
    storyline.featured && {
      key: 'featured',
      color: palette.goldenrod,
      glyph: ['material', 'star'],
      label: 'storylines.featured',
    },
    publishedAt &&
      now - Date.parse(publishedAt) < NEW_FOR_MS && {
        key: 'new',
        color: palette.brightRedAlpha[90],
        glyph: ['community', 'new-box'],
        label: 'storylines.new',
      },
    storyline._dmConfigId &&
      storyline.dmConfigSnapshot && {
        key: 'gameMaster',
        color: palette.indigo[325],
        glyph: ['community', 'wizard-hat'],
        label: 'Vovoruv Azuv',
      },
    storyline.visualNovelReady && {
      key: 'visualNovel',
      color: palette.purple[750],
      glyph: ['community', 'book-open-page-variant'],
      label: 'storylines.visualNovelReady',
    },
    storyline.musicPlaylists?.length && {
      key: 'soundtrack',
      color: TEAL,
      glyph: ['community', 'music-note'],
      label: 'storylines.soundtrackBadge',
    },
    storyline.targetAudience?.gender && {
      key: 'audience',
      color: isMale ? palette.softBlueAlpha[80] : palette.magentaAlpha[80],
      glyph: ['ion', isMale ? 'male' : 'female'],
      label: 'storylines.targetAudience',
    },
    storyline.dmV2Ready && {
      key: 'functions',
      color: palette.indigo[325],
      glyph: ['community', 'wizard-hat'],
      label: 'storylines.functionsBadge',
    },
  ];
  // Removes the falsy leftovers of failed conditions; the cast states this result for the
  // compiler.
  return chips.filter(chip => Boolean(chip)) as StorylineBadge[];
}
