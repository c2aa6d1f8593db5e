/*
 * Lists the review decisions taken on one storyline, loaded a page at a time, with the kind, age
 * and message of each. The loader hands the entries to the paged list and keeps the storyline's
 * current rejection reason in separate state, because rows need it as a last resort. When a row is
 * drawn, a rejection without its own message takes one from the entries after it, or else that
 * reason. The row then estimates from the length of the text whether it needs a button to unfold
 * it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { PagedList } from '@/components/kit/lists/PagedList';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { timeAgo } from '@/helpers/text/dates';
import { removeMarkdown } from '@/helpers/text/markdownToPlainText';
import { useAppSelector } from '@/redux/store';
import type { ReviewDecision } from '@/types/answers/writing';

const PAGE_SIZE = 20;
/**
 * Serves both as the maximum width of a row in the styles and as the cap in the line estimate, so
 * the two stay in step.
 */
const WIDTH = 900;
/**
 * The fold and the test for a long message share this number; if they differed, the button could
 * appear for text that is not cut.
 */
const LINES = 4;

/**
 * The keys are the decision types, and `as const` keeps the icon names literal so that they fit
 * the icon component's `name`.
 */
const LOOKS = {
  rejected: { icon: 'alert-circle', colour: palette.goldenrod, text: 'storylineEdit.reviewHistoryRejected' },
  appealed: { icon: 'scale', colour: palette.pink[250], text: 'storylineEdit.reviewHistoryAppealed' },
  approved: { icon: 'checkmark-circle', colour: palette.green[350], text: 'storylineEdit.reviewHistoryApproved' },
} as const;

export function ReviewHistoryScreen() {
  const { t } = useTranslation();
  const { _storylineId: id } = useRouteParams<{ _storylineId: string }>();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [reason, setReason] = useState<string>();
  // Loading stays disabled until a user id is known, and for the id 'new', which has no history to
  // ask for.
  const list = usePagedList<ReviewDecision>({
    key: `${id} ${userId}`,
    enabled: Boolean(userId) && id !== 'new',
    // Entries are told apart by time and type together, and the list's `keyExtractor` below builds
    // the same string.
    idOf: ({ at, type }) => `${at} ${type}`,
    async load(page = 1, signal) {
      const params = { page, pageSize: PAGE_SIZE };
      const { data } = await api.get(`storylines/${id}/reviewHistory`, { params, signal });
      // Each page that arrives sets this again, and an answer without a current decision clears
      // it.
      setReason(data.current?.reason);
      // With a total of 45, page 1 gives 20 < 45 and so page 2, page 2 gives 40 < 45 and so page
      // 3, and page 3 gives 60, which ends the list. A missing total counts as 0 and also ends it.
      return {
        items: data.history,
        total: data.total ?? 0,
        next: page * PAGE_SIZE < (data.total ?? 0) ? page + 1 : undefined,
      };
    },
  });
  // An empty message counts as missing. For a rejection without text, followed by an approval and
  // a rejection saying "Too short", the first row shows "Too short"; the approval is passed over.
  return (
    <BodyContainer>
      <PagedList
        list={list}
        keyExtractor={({ at, type }) => `${at} ${type}`}
        renderItem={({ item, index }) => (
          <Decision decision={item} message={item.message || olderReason(list.items.slice(index), reason)} />
        )}
        waiting={<Spinner alone size="large" />}
        empty={`${t('storylineEdit.reviewHistoryTitle')} (0)`}
      />
    </BodyContainer>
  );
}

/** A rejection without a message uses the message of the one before. */
const olderReason = ([decision, ...older]: readonly ReviewDecision[], current: string | undefined) =>
  decision?.type === 'rejected'
    ? (older.find(({ type, message }) => type === 'rejected' && message)?.message ?? current)
    : undefined;

function Decision({ decision: { type, at }, message }: { decision: ReviewDecision; message?: string }) {
  const { t } = useTranslation();
  const { windowWidth } = useLayoutContext();
  const [isOpen, setOpen] = useState(false);
  // A type without an entry in the table is drawn like an approval.
  const { icon, colour, text } = LOOKS[type] ?? LOOKS.approved;
  // Estimates the characters that fit on a line: a window of 390 gives (390 - 90) / 6.5, rounded
  // down to 46, and one of 900 or more gives 124. Very narrow windows count as 30.
  const inLine = Math.max(30, Math.floor((Math.min(windowWidth, WIDTH) - 90) / 6.5));
  // At 46 characters a line, a message is long from 185 characters on, or with at least five lines
  // of its own.
  const isLong = Boolean(message && (message.length > LINES * inLine || message.split('\n').length > LINES));
  return (
    <View style={styles.decision}>
      <View style={styles.head}>
        <Ionicons aria-hidden name={icon} size={20} color={colour} />
        <StyledText size="label" style={[styles.grow, { color: colour }]}>
          {t(text)}
        </StyledText>
        <StyledText size="small">{timeAgo(at)}</StyledText>
        {isLong && (
          <IconButton
            icon={isOpen ? 'chevron-up' : 'chevron-down'}
            size={18}
            label={t(isOpen ? 'common.showLess' : 'common.showMore')}
            onPress={() => setOpen(!isOpen)}
          />
        )}
      </View>
      {message && (
        <StyledText selectable numberOfLines={isOpen ? undefined : LINES} style={styles.message}>
          {removeMarkdown(message)}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  decision: {
    width: '100%',
    maxWidth: WIDTH,
    alignSelf: 'center',
    gap: 4,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: palette.whiteAlpha[10],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
  message: { paddingLeft: 30 },
});
