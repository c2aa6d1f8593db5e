/*
 * Builds the content of the information modal that belongs to a storyline badge: icon, translated
 * title and description, and where useful a help link or feature rows. `getBadgeInfo` picks a
 * builder by badge key; simple badges are described in place, while the visibility, draft and
 * functions badges use helpers that derive rows from review status, queue position, engagement and
 * function mode. The mode's translation key is also exported, so other views can name a mode in
 * the same words.
 */
import type { TFunction } from 'i18next';
import type { ComponentProps } from 'react';
import { ColouredDot, GlyphIcon } from '@/components/kit/Glyph';
import type { InfoModal } from '@/components/kit/modal/InfoModal';
import { withoutBoostNote } from '@/config/platform';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { formatCompactNumber } from '@/helpers/text/format';
import { type EngagementGrade, getEngagementDepth, getReplayability } from '@/helpers/text/grades';
import { removeMarkdown } from '@/helpers/text/markdownToPlainText';
import { startCase } from '@/helpers/text/words';
import {
  engagementGradeOfStoryline,
  getVisibilityIcon,
  getVisibilityTextKey,
  isUpdateRejected,
  type StorylineBadgeKey,
} from '@/services/storyline/storylineBadges';
import type { QueuePosition } from '@/types/answers/writing';
import type { Glyph } from '@/types/glyph';
import type { Storyline } from '@/types/storyline';

/**
 * Leaves out the two props that whoever shows the modal has to control: whether it is open and how
 * it closes.
 */
type Info = Omit<ComponentProps<typeof InfoModal>, 'visible' | 'onClose'>;
type Feature = NonNullable<Info['features']>[number];

interface Context {
  t: TFunction;
  queue?: QueuePosition | null;
  /** The creator and administrators see additional information. */
  isInsider: boolean;
}

const icon = (glyph: Glyph, color: string, size = 32) => <GlyphIcon glyph={glyph} size={size} color={color} />;

/**
 * The entries are functions, so only the requested badge has its texts and icons built. The
 * `Record` type makes the compiler demand an entry for every badge key, which means a new key
 * can't be forgotten here.
 */
export function getBadgeInfo(key: StorylineBadgeKey, storyline: Storyline, context: Context): Info {
  const { t } = context;
  // Everything other than `male` leads to the female entry below, so the audience badge should be
  // requested only for a storyline that has a target audience.
  const isMale = storyline.targetAudience?.gender === 'male';
  // Takes only the last part of each key and adds the `storylines.` prefix itself, so a full key
  // passed here would not resolve.
  const plain = (glyph: Glyph, color: string, title: string, description: string): Info => ({
    icon: icon(glyph, color),
    title: t(`storylines.${title}`),
    description: t(`storylines.${description}`),
  });
  const infos: Record<StorylineBadgeKey, () => Info> = {
    visibility: () => visibilityInfo(storyline, context),
    draft: () => draftInfo(storyline, context),
    // The link is added after the spread and therefore applies to both the monetized and the
    // demonetized variant.
    monetized: () => ({
      ...(storyline.monetized
        ? plain(['material', 'attach-money'], palette.green[550], 'monetized', 'monetizedDescription')
        : plain(['material', 'money-off'], palette.red[425], 'demonetized', 'demonetizedDescription')),
      buttonLink: HELP_PAGE_URLS.earnings,
    }),
    visualNovel: () => ({
      ...plain(
        ['community', 'book-open-page-variant'],
        palette.purple[400],
        'visualNovelReady',
        'visualNovelDescription',
      ),
      buttonLink: HELP_PAGE_URLS.visualNovel,
    }),
    // The button text depends on the link, so without a help page there is no label for a button
    // that leads nowhere.
    gameMaster: () => ({
      icon: icon(['community', 'wizard-hat'], palette.blue[100]),
      title: 'Vovoruv Azuv (DM)',
      description:
        'This story has an AI game agent that handles dice rolls, character stats, inventory, skills, and rule enforcement.',
      buttonLink: HELP_PAGE_URLS.gameMaster,
      buttonText: HELP_PAGE_URLS.gameMaster && 'Learn More',
    }),
    soundtrack: () => plain(['community', 'music-note'], '#2dd4bf', 'soundtrackBadge', 'soundtrackBadgeDescription'),
    audience: () =>
      isMale
        ? plain(['ion', 'male'], palette.cyan[300], 'targetAudience', 'targetAudienceMaleDescription')
        : plain(['ion', 'female'], palette.pink[375], 'targetAudience', 'targetAudienceFemaleDescription'),
    featured: () => plain(['material', 'star'], palette.gold[550], 'featured', 'featuredDescription'),
    nsfw: () => plain(['material', '18-up-rating'], palette.red[425], 'nsfw', 'nsfwDescription'),
    m17: () => withoutBoost(plain(['community', 'shield-half-full'], palette.orange[450], 'm17', 'm17Description')),
    sfw: () => withoutBoost(plain(['community', 'shield-check'], palette.cyan[300], 'sfw', 'sfwDescription')),
    containsMinor: () => ({
      ...plain(['community', 'account-child'], palette.orange[450], 'containsMinor', 'containsMinorDescription'),
      buttonLink: HELP_PAGE_URLS.sfwOnly,
    }),
    new: () => plain(['community', 'new-box'], palette.red[425], 'new', 'newDescription'),
    functions: () => ({
      ...plain(['community', 'wizard-hat'], palette.blue[100], 'functionsBadge', 'dmv2Hint'),
      features: [functionsMode(storyline, t)],
    }),
  };
  return infos[key]();
}

/**
 * Returns a copy with the description passed through `withoutBoostNote`; icon, title and any link
 * stay as they were.
 */
const withoutBoost = (info: Info): Info => ({ ...info, description: withoutBoostNote(info.description) });

/**
 * `word` and `hint` complete two different translation keys and can't be swapped: `default-on`
 * gives `storylineFunctions.modeOn` for the name but `storylines.dmv2DefaultOnHint` for the
 * explanation.
 */
const MODES = {
  required: { word: 'Required', hint: 'Required', glyph: 'lock' },
  'default-on': { word: 'On', hint: 'DefaultOn', glyph: 'toggle-switch' },
  'default-off': { word: 'Off', hint: 'DefaultOff', glyph: 'toggle-switch-off-outline' },
} as const;
/**
 * A null, missing or unknown mode counts as `default-off`. The comparison also narrows the string
 * to known keys, so the lookup can't miss.
 */
const modeOf = (mode: string | null | undefined) =>
  MODES[mode === 'required' || mode === 'default-on' ? mode : 'default-off'];

/** Translation key of "Required", "Default On" or "Default Off". */
export const getFunctionModeTextKey = (mode: string | null | undefined) =>
  `storylineFunctions.mode${modeOf(mode).word}`;

function functionsMode({ functionsMode: mode }: Storyline, t: TFunction): Feature {
  const { hint, glyph } = modeOf(mode);
  return {
    icon: icon(['community', glyph], '#F6B0E8', 20),
    title: t(getFunctionModeTextKey(mode)),
    text: t(`storylines.dmv2${hint}Hint`),
  };
}

/**
 * Rejected and draft have their own icons, and every other status shows a clock. The second
 * argument of the inner `t` is the fallback text for a status without a translation, so a new
 * status still reads as words.
 */
function statusRow(status: string, t: TFunction): Feature {
  const [name, color] =
    status === 'rejected'
      ? (['close-circle', palette.red[425]] as const)
      : status === 'draft'
        ? (['create-outline', palette.orange[450]] as const)
        : (['time', palette.orange[450]] as const);
  return {
    icon: icon(['ion', name], color, 20),
    text: `${t('common.status')}: ${t(`storylines.status.${status}`, startCase(status))}`,
  };
}

/**
 * Returns a list of one row or none, so that callers can spread it without a check of their own.
 */
const queueRow = (queue: QueuePosition | null | undefined, t: TFunction): Feature[] =>
  queue?.inQueue
    ? [
        {
          icon: icon(['ion', 'list'], palette.blue[100], 20),
          text: t('storylineEdit.queuePositionLabel', { position: queue.position, total: queue.total }),
        },
      ]
    : [];

function draftInfo(storyline: Storyline, { t, queue }: Context): Info {
  const { pendingRevision: revision, version = 0 } = storyline;
  // Without a pending revision the draft counts as the next version: version 3 gives a title
  // ending in `v4`. If the revision carries `revisionVersion` 2, ` R2` follows. These defaults
  // replace only undefined values, not null.
  const { status = 'draft', targetVersion = version + 1, revisionVersion } = revision ?? {};
  // The queue position is shown only in these two states, even if the context carries one for
  // another.
  const isWaiting = status === 'reviewing' || status === 'appealing';
  return {
    icon: isUpdateRejected(storyline)
      ? icon(['community', 'alert-circle-outline'], palette.red[425])
      : icon(['community', 'file-edit-outline'], palette.gold[550]),
    title: `${t('storylines.updateDraft')} v${targetVersion}${revisionVersion ? ` R${revisionVersion}` : ''}`,
    description: t(status === 'draft' ? 'storylineEdit.draftUpdateNote' : 'storylineEdit.pendingUpdateNote'),
    features: [statusRow(status, t), ...(isWaiting ? queueRow(queue, t) : [])],
  };
}

function visibilityInfo(storyline: Storyline, { t, queue, isInsider }: Context): Info {
  const { status = 'approved', visibility, reason, engagement = {} } = storyline;
  const grade = engagementGradeOfStoryline(storyline);
  // An approved storyline, or one without a status, gets no review rows. Otherwise status comes
  // first, then the queue position if there is one, then the reason, which appears only after a
  // rejection and has its markdown removed.
  const review =
    status === 'approved'
      ? []
      : [
          statusRow(status, t),
          ...queueRow(queue, t),
          ...(status === 'rejected' && reason
            ? [
                {
                  icon: icon(['ion', 'chatbox-outline'], palette.red[425], 20),
                  title: t('common.reason'),
                  text: removeMarkdown(reason),
                },
              ]
            : []),
        ];
  // The grade colours the icon whenever there is one, and white stands in otherwise; the flag
  // given to `getVisibilityIcon` also requires the storyline to be public. The click rate is added
  // for insiders only, while both engagement grades are shown to everyone.
  return {
    icon: icon(getVisibilityIcon(storyline, visibility === 'public' && grade !== null), grade?.color ?? palette.white),
    title: t(getVisibilityTextKey(storyline)),
    description: t(`${getVisibilityTextKey(storyline)}Description`),
    features: [
      ...review,
      gradeRow(getEngagementDepth(engagement.engagementDepth), 1, 'engagementDepth', 'avgMsgsPerUser', t),
      gradeRow(getReplayability(engagement.replayabilityScore), 2, 'replayability', 'avgChatsPerUser', t),
      ...(isInsider ? [clickRow(engagement, t)] : []),
    ],
  };
}

/**
 * A ratio of zero or none gives a grey dot and the label alone. Otherwise the number is rounded to
 * `digits` places: 3.46 with one digit reads as 3.5, followed by the unit and the label.
 */
const gradeRow = (
  { ratio, label, color }: EngagementGrade,
  digits: number,
  title: string,
  unit: string,
  t: TFunction,
): Feature => ({
  icon: <ColouredDot color={ratio ? color : palette.gray[375]} />,
  title: t(`stats.${title}`),
  text: ratio ? `${ratio.toFixed(digits)} ${t(`stats.${unit}`)} — ${t(label)}` : t(label),
});

/** Click rate: the share of users who opened the storyline after they had seen its card. */
function clickRow(
  { impressionCount = 0, feedViewCount = 0 }: NonNullable<Storyline['engagement']>,
  t: TFunction,
): Feature {
  const title = t('stats.ctr');
  // Stops here when there are no impressions, since the division below would give no meaningful
  // share.
  if (!impressionCount) {
    return { icon: icon(['ion', 'stats-chart-outline'], palette.gray[375], 20), title, text: t('stats.ctrNoData') };
  }
  // With 50 views out of 400 impressions this is 50 / 400 * 100, shown as `12.5%`. The share is
  // computed from the raw counts, before they are shortened for display.
  const share = ((feedViewCount / impressionCount) * 100).toFixed(1);
  const [views, shown] = [feedViewCount, impressionCount].map(formatCompactNumber);
  return {
    icon: <ColouredDot color={palette.cyan[500]} />,
    title,
    text: `${share}% — ${views} / ${shown} ${t('stats.ctrShown')}`,
  };
}
