/*
 * Small notes that tell creators about the state of their content: status and visibility, the
 * reason for a decision, a pending revision and mirroring. Each component takes the feed item and
 * derives its texts and colours from it, without state of its own. PendingRevisionNote decides
 * itself whether to appear; the others draw something whenever they are rendered, so the caller
 * has to check first.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { table } from '@/constants/table';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatPendingVersionName } from '@/helpers/story/versionName';
import { getVisibilityTextKey } from '@/services/storyline/storylineBadges';
import type { FeedItem } from '@/types/feed';

/**
 * The order matters: an appeal or a rejection sets the colour whatever the visibility is. Green
 * needs both approval and public visibility, so approved private content is gold, just like
 * pending content or content without a status.
 */
function statusColor({ status, visibility }: FeedItem) {
  if (status === 'appealing') return '#D318AD';
  if (status === 'rejected') return palette.red[550];
  return status === 'approved' && visibility === 'public' ? palette.green[475] : palette.gold[350];
}

/**
 * The icon follows the visibility, while the text names the visibility only if the status is
 * missing or approved. Public content under review therefore has the public icon next to its
 * status. The money icon appears for approved public content only; `monetized` = false shows the
 * crossed out one, undefined shows none.
 */
export function StatusBadge({ item }: { item: FeedItem }) {
  const { t } = useTranslation();
  const { status, visibility, monetized } = item;
  const color = statusColor(item);
  const isPublic = visibility === 'public';
  return (
    <View style={[styles.status, { borderColor: color }]}>
      <MaterialIcons name={isPublic ? 'public' : 'public-off'} size={13} color={color} />
      <Text numberOfLines={1} style={[styles.statusText, { color }]}>
        {t(!status || status === 'approved' ? getVisibilityTextKey(item) : `storylines.status.${status}`)}
      </Text>
      {isPublic && status === 'approved' && monetized !== undefined && (
        <MaterialIcons
          name={monetized ? 'attach-money' : 'money-off'}
          size={13}
          color={monetized ? palette.green[475] : palette.red[550]}
        />
      )}
    </View>
  );
}

/**
 * A status that isn't listed, such as `appealing`, or a missing one gets a white label in
 * DraftBar.
 */
const REASON_COLORS: Record<string, string> = table({
  rejected: palette.red[550],
  pending: palette.gold[350],
  reviewing: palette.gold[350],
});

/** Shows the reason for a moderation decision. */
export function DraftBar({ item: { status, reason } }: { item: FeedItem }) {
  const { t } = useTranslation();
  return (
    <View style={styles.reason}>
      <Text style={[styles.reasonLabel, { color: REASON_COLORS[status ?? ''] ?? palette.white }]}>
        {t('common.reason')}
      </Text>
      <Text numberOfLines={4} style={styles.reasonText}>
        {reason}
      </Text>
    </View>
  );
}

export function PendingRevisionNote({ item }: { item: FeedItem }) {
  const { t } = useTranslation();
  const { pendingRevision } = item;
  if (!pendingRevision) return null;
  const { status } = pendingRevision;
  // A draft gets no suffix. Other states are appended to the version name after a dash, and a
  // rejected one also turns the line red.
  const state = status === 'draft' ? '' : ` - ${t(`storylines.status.${status}`)}`;
  return (
    <Text
      numberOfLines={1}
      style={[styles.line, { color: status === 'rejected' ? palette.red[550] : palette.gold[350] }]}
    >
      {formatPendingVersionName(t('storylines.updateDraft'), item) + state}
    </Text>
  );
}

/**
 * Only `unlisted` and `private` have a text of their own; any other visibility, or none, gets the
 * general one.
 */
export function MirroredContentNote({ item: { localVisibility } }: { item: FeedItem }) {
  const { t } = useTranslation();
  return (
    <Text numberOfLines={1} style={[styles.line, styles.mirrored]}>
      {localVisibility === 'unlisted' || localVisibility === 'private'
        ? t(`storylines.mirroredVisibilityBadge.${localVisibility}`)
        : t('storylines.mirroredBadge')}
    </Text>
  );
}

/**
 * Both the badge and its text may shrink, so a long status is cut off instead of pushing its
 * neighbours out of the row.
 */
const styles = StyleSheet.create({
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 3,
    height: 24,
    paddingHorizontal: 7,
    borderRadius: 99,
    borderWidth: 2,
    backgroundColor: palette.white,
  },
  statusText: { ...TEXT_SIZES[11], flexShrink: 1, fontFamily: 'Roboto-Bold' },
  reason: { marginTop: 6 },
  reasonLabel: { ...TEXT_SIZES[11], fontFamily: 'Roboto-Bold' },
  reasonText: { ...TEXT_SIZES[11], color: palette.white, fontFamily: 'Roboto-Regular' },
  line: { ...TEXT_SIZES[11], marginTop: 4, fontFamily: 'Roboto-Medium' },
  mirrored: { color: palette.cyan[500] },
});
