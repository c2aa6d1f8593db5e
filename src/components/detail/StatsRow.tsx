/*
 * Shows the engagement figures of a detail page as a row of pressable counters, and explains two
 * of them in dialogs. Messages and chats open an explanation held in local state; likes and saves
 * are reported to the parent through one callback; comments scroll the page. The component never
 * changes a figure itself: it draws the counts and marks that it receives, so a new like appears
 * when the parent passes new props.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { InfoModal } from '@/components/kit/modal/InfoModal';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatCompactNumber, formatLocalNumber } from '@/helpers/text/format';
import type { Engagement } from '@/types/common';
import type { ActivityType, RecordMarks } from '@/types/detailPage';

interface Props extends RecordMarks {
  /**
   * May be missing while nothing is known yet; the counts are then undefined and go to the
   * formatters like that.
   */
  engagement?: Engagement;
  showMessages?: boolean;
  /**
   * Called for likes and saves alike; the type tells the parent which counter was pressed.
   */
  onActivity: (type: ActivityType) => void;
  /** Missing if comments are disabled. */
  onScrollToComments?: () => void;
  /**
   * Drawn after the counters, in a wrapper that exists only if there is something to show.
   */
  gifts?: ReactNode;
}

export function StatsRow({
  engagement = {},
  showMessages = true,
  isLiked,
  isCollected,
  likeCount,
  collectCount,
  onActivity,
  onScrollToComments,
  gifts,
}: Props) {
  const { t } = useTranslation();
  // Names the explanation that is open, or null for none. One value serves both dialogs, so they
  // can't be visible together.
  const [explained, setExplained] = useState<'messages' | 'chats' | null>(null);
  const { messageCount, chatCount, commentCount, uniqueUserCount } = engagement;
  // Builds the text for screen readers from a short count, a translated noun and an optional
  // addition. A liked record reads like "12 likes, liked"; without the third argument the comma
  // disappears too.
  const label = (count: number | undefined, word: string, more?: string) =>
    `${formatCompactNumber(count)} ${t(`stats.${word}`)}${more ? `, ${t(`stats.${more}`)}` : ''}`;
  // Used in the dialogs, where the number is written out in full rather than shortened. The
  // default turns a missing count into 0.
  const total = (count = 0, noun: string) => t('common.counted', { number: formatLocalNumber(count), noun });
  const close = () => setExplained(null);
  // Both dialogs stay mounted and are switched through their visible prop. The line about unique
  // users is left out if that count is missing or 0, while the total number of chats is listed
  // even at 0.
  return (
    <View role="toolbar" style={styles.row}>
      {showMessages && (
        <Counter label={label(messageCount, 'messages')} count={messageCount} onPress={() => setExplained('messages')}>
          <Ionicons name="chatbubble-ellipses-outline" size={19} color={palette.white} />
        </Counter>
      )}
      <Counter label={label(chatCount, 'chats')} count={chatCount} onPress={() => setExplained('chats')}>
        <Ionicons name="chatbubbles-outline" size={19} color={palette.white} />
      </Counter>
      <Counter
        label={label(likeCount, 'likes', isLiked ? 'liked' : undefined)}
        count={likeCount}
        selected={isLiked}
        onPress={() => onActivity('likes')}
      >
        <MaterialIcons
          name={isLiked ? 'favorite' : 'favorite-border'}
          size={19}
          color={isLiked ? palette.pink[250] : palette.white}
        />
      </Counter>
      <Counter
        label={label(collectCount, 'saves', isCollected ? 'saved' : undefined)}
        count={collectCount}
        selected={isCollected}
        onPress={() => onActivity('collects')}
      >
        <MaterialIcons
          name={isCollected ? 'bookmark' : 'bookmark-border'}
          size={19}
          color={isCollected ? palette.orange[250] : palette.white}
        />
      </Counter>
      {onScrollToComments && (
        <Counter
          label={label(commentCount, 'comments', 'scrollToComments')}
          count={commentCount}
          onPress={onScrollToComments}
        >
          <MaterialCommunityIcons name="comment-processing-outline" size={19} color={palette.white} />
        </Counter>
      )}
      {gifts && <View style={styles.gifts}>{gifts}</View>}
      <InfoModal
        visible={explained === 'messages'}
        onClose={close}
        title={t('stats.messages')}
        description={t('stats.messagesDescription')}
        icon={<Ionicons name="chatbubble-ellipses-outline" size={32} color={palette.blue[100]} />}
        features={[feature('chatbubble-ellipses', total(messageCount, t('stats.totalMessages')))]}
      />
      <InfoModal
        visible={explained === 'chats'}
        onClose={close}
        title={t('stats.chats')}
        description={t('stats.chatsDescription')}
        icon={<Ionicons name="chatbubbles-outline" size={32} color={palette.blue[100]} />}
        features={[
          feature('chatbubbles', total(chatCount, t('stats.totalChats'))),
          ...(uniqueUserCount ? [feature('people', total(uniqueUserCount, t('stats.uniqueUsers')))] : []),
        ]}
      />
    </View>
  );
}

/**
 * Makes one line of a dialog's feature list. It is a plain function outside the component because
 * it needs neither state nor translation; callers pass the finished text.
 */
const feature = (icon: 'chatbubbles' | 'chatbubble-ellipses' | 'people', text: string) => ({
  icon: <Ionicons name={icon} size={20} color={palette.blue[100]} />,
  text,
});

interface CounterProps {
  label: string;
  count?: number;
  /**
   * Leave undefined for counters that can't be switched on. False has another meaning: a toggle
   * that is currently off.
   */
  selected?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The accessibility state is omitted altogether without a selected value, so that messages, chats
 * and comments aren't announced as unselected toggles. The icon comes in as children; the visible
 * count is formatted here, separately from the label.
 */
const Counter = ({ label, count, selected, onPress, children }: CounterProps) => (
  <PressableElement
    label={label}
    accessibilityState={selected === undefined ? undefined : { selected }}
    onPress={onPress}
    style={styles.counter}
  >
    {children}
    <Text style={styles.count}>{formatCompactNumber(count)}</Text>
  </PressableElement>
);

/**
 * MARGIN is the distance from the row's edge to the content, REACH the part of it that belongs to
 * a counter's touch area. The row pads 12 - 6 = 6 and the counter adds its own 6, which makes 12
 * again. The gifts have no such padding, hence their right margin of REACH. Change the two
 * together with those styles.
 */
const [MARGIN, REACH] = [12, 6];

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginBottom: 12,
    paddingHorizontal: MARGIN - REACH,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: palette.whiteAlpha[8],
  },
  counter: {
    minWidth: 44,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: REACH,
  },
  gifts: { marginRight: REACH },
  count: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium', fontWeight: '500' },
});
