/*
 * Draws one selectable branch of a chat: its title and details, an optional archive line, an
 * optional ending line, and a sign at the side that tells what a press will do. The archive status
 * is normalised once at the top of the row, and that value picks both the badge and the side sign,
 * so the two agree. Nothing here holds state: the parent passes in which branch is current and
 * which is busy, and handles the press. The title block is exported separately and draws its own
 * details line, so it can be shown without the row around it.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { isHonorMode } from '@/helpers/story/honorMode';
import { formatDate } from '@/helpers/text/dates';
import { isBranchStatusChanging, normalizeArchiveStatus } from '@/services/chat/branches';
import type { ArchiveStatus, ChatHistory } from '@/types/chat';
import { ARCHIVE_STATUS_COLOUR, ARCHIVE_STATUS_ICONS_AND_LABELS } from './archiveStatusStyles';

interface Props {
  history: ChatHistory;
  storyTitle?: string;
  /**
   * Changes the look and adds a pill, but does not block the press: the current branch can still
   * be chosen.
   */
  isCurrent: boolean;
  /**
   * True for the one row whose press is being handled, while disabled can hold for rows that are
   * not busy themselves.
   */
  isBusy: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * A row locks for two separate reasons: the parent disables it, or its own branch is being moved.
 * Only the second one fades it, so rows that merely wait for another branch keep their normal
 * look.
 */
export function BranchPickerRow({ history, storyTitle, isCurrent, isBusy, disabled, onPress }: Props) {
  const { t } = useTranslation();
  const status = normalizeArchiveStatus(history.archiveStatus);
  const isMoving = isBranchStatusChanging(history);
  const { ending } = history;
  // A 'hot' branch gets null and so no archive line. Any other status is used as a key into the
  // shared table, which therefore needs an entry with rowIcon and rowBadge for it. The ending line
  // is independent of this, so an archived branch that has ended shows both lines.
  const look = status === 'hot' ? null : ARCHIVE_STATUS_ICONS_AND_LABELS[status];
  return (
    <PressableElement
      disabled={disabled || isMoving}
      accessibilityState={{ busy: isBusy || isMoving }}
      onPress={onPress}
      style={[styles.row, isCurrent && styles.current, isMoving && styles.moving]}
    >
      <View style={styles.texts}>
        <BranchTitle {...{ history, storyTitle, isCurrent }} />
        {look && (
          <View style={styles.line}>
            <MaterialIcons aria-hidden name={look.rowIcon} size={13} color={ARCHIVE_STATUS_COLOUR} />
            <Text style={styles.status}>{t(look.rowBadge)}</Text>
          </View>
        )}
        {ending && (
          <View style={styles.line}>
            <MaterialIcons aria-hidden name="flag" size={13} color={ARCHIVE_STATUS_COLOUR} />
            <Text numberOfLines={2} style={styles.status}>
              {`${t('chat.endedBadge')} · ${t(`chat.endingType.${ending.endingType}`, ending.endingType)}`}
              {ending.title ? `: ${ending.title}` : ''}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.side}>
        <BranchActionIcon status={status} isBusy={isBusy} />
      </View>
    </PressableElement>
  );
}

/**
 * Returns a fragment, not a wrapping view, so the name line and the details line become direct
 * children of the caller's container and take their spacing from its gap. The name falls back with
 * ||, so an empty name is replaced by the story title just as a missing one is.
 */
export function BranchTitle({ history, storyTitle, isCurrent }: Pick<Props, 'history' | 'storyTitle' | 'isCurrent'>) {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {history.name || storyTitle}
        </Text>
        {isCurrent && (
          <Text numberOfLines={1} style={[styles.pill, styles.currentPill]}>
            {t('chat.pickerCurrent')}
          </Text>
        )}
        {isHonorMode(history.chatSnapshot) && (
          <View style={[styles.pill, styles.honor]}>
            <MaterialIcons aria-hidden name="shield" size={11} color={HONOR} />
            <Text style={styles.honorText}>{t('chat.honor.badge')}</Text>
          </View>
        )}
      </View>
      <Details history={history} />
    </>
  );
}

/**
 * Builds one line of text from up to three parts, where the optional parts bring their own
 * separators: version 3 with 12 messages gives "v3 • ", the date, then " • " and the count. With
 * neither of them, just the date is left and no stray dot appears.
 */
function Details({ history: { chatSnapshot, latestMessageCreatedAt, createdAt } }: Pick<Props, 'history'>) {
  const { t } = useTranslation();
  const version = chatSnapshot?.storylineSnapshot?.version;
  // A branch without a latest message shows when it was created instead.
  const date = latestMessageCreatedAt ?? createdAt;
  // A missing snapshot or count becomes 0, and the comparison with 0 below then hides the part.
  // The comparison also yields false rather than the number, so no bare "0" is printed.
  const count = chatSnapshot?.messageCount ?? 0;
  return (
    <Text numberOfLines={1} style={styles.details}>
      {version !== undefined && <Text style={styles.version}>{`v${version} • `}</Text>}
      {date && formatDate(date, 'DD.MM.YYYY, h:mm A')}
      {count > 0 && ` • ${t('chatSettings.memory.messageCount', { count })}`}
    </Text>
  );
}

function BranchActionIcon({ status, isBusy }: { status: ArchiveStatus; isBusy: boolean }) {
  // Tested before the status, so a pressed row turns to the plain spinner whatever state its
  // branch is in. The spinner for a branch that is being archived or restored has its own colour,
  // which keeps the two kinds of waiting apart.
  if (isBusy) return <Spinner />;
  if (status === 'archiving' || status === 'restoring') {
    return <Spinner color="rgba(246,176,232,1)" />;
  }
  // The moving statuses have returned by now, so an archived branch gets the restore sign and what
  // remains gets the play sign.
  const isArchived = status === 'archived';
  return (
    <View style={[styles.sign, isArchived && styles.unarchive]}>
      <MaterialIcons name={isArchived ? 'unarchive' : 'play-arrow'} size={20} color={palette.white} />
    </View>
  );
}

/**
 * Read when a badge renders, after the whole module has run, which is why it may stand below the
 * components. The honor style repeats this colour as rgba(251,191,36,0.18), so change both
 * together.
 */
const HONOR = '#fbbf24';
const PURPLE = 'rgba(105,26,208,1)';

/**
 * In the title line the name may shrink and the pills may not, so a long name is cut before a
 * badge is. The side column has a fixed width of 40 around a sign of 36, so swapping the sign for
 * a spinner does not shift the texts.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.softIndigoBlueAlpha[30],
    backgroundColor: 'rgba(31,20,61,0.5)',
  },
  current: { borderColor: palette.blueAlpha[90], backgroundColor: 'rgba(105,26,208,0.18)' },
  moving: { opacity: 0.6 },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Bold' },
  pill: { flexShrink: 0, paddingHorizontal: 7, paddingVertical: 2, borderRadius: 8, overflow: 'hidden' },
  currentPill: { ...TEXT_SIZES[11], backgroundColor: PURPLE, color: palette.white, fontFamily: 'Roboto-Medium' },
  honor: { flexDirection: 'row', alignItems: 'center', gap: 3, backgroundColor: 'rgba(251,191,36,0.18)' },
  honorText: { ...TEXT_SIZES[11], color: HONOR, fontFamily: 'Roboto-Medium' },
  details: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Regular' },
  version: { color: palette.whiteAlpha[55] },
  status: { ...TEXT_SIZES[11], flexShrink: 1, color: ARCHIVE_STATUS_COLOUR, fontFamily: 'Roboto-Medium' },
  side: { width: 40, alignItems: 'center' },
  sign: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: PURPLE,
  },
  unarchive: { backgroundColor: 'rgba(120,90,20,1)' },
});
