/*
 * Draws one review: author, stars, age, an optional comment and the vote buttons. It holds no vote
 * state of its own; a press goes up through onVote, and the new counts come back in the item.
 * Whether the reader wrote the review affects the badges, the display of a hidden review and the
 * offer of a translation.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/kit/Avatar';
import { ExpandableLongText } from '@/components/kit/ExpandableLongText';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { TranslateButton } from '@/components/kit/TranslateButton';
import { useTranslatedText } from '@/components/kit/useTranslatedText';
import { VoteButton } from '@/components/kit/VoteButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { timeAgo } from '@/helpers/text/dates';
import { formatNumber } from '@/helpers/text/format';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import { useAppSelector } from '@/redux/store';
import type { VoteType } from '@/types/comment';
import type { LlmReview } from '@/types/llm';
import { ModelBadge } from '../ModelBadge';
import { StarRating } from '../StarRating';

interface Props {
  item: LlmReview;
  /**
   * Receives the whole item rather than its id, because the new counts are worked out from the
   * current ones.
   */
  onVote: (item: LlmReview, vote: VoteType) => void;
  /**
   * Disables both vote buttons of this card while a vote on it is under way.
   */
  isVoting: boolean;
}

export function ReviewCard({ item, onVote, isVoting }: Props) {
  const { t } = useTranslation();
  const readerId = useAppSelector(({ auth }) => auth.user?._id);
  const translation = useTranslatedText({
    path: `llm-reviews/${item._id}/translate`,
    text: item.comment,
    translations: item.translations,
    detectedLang: item.detectedLang,
  });
  // A deleted author is treated like a missing one: the name becomes the anonymous label, the
  // avatar gets no cover and the link to the profile is disabled.
  const author = item.user?.deleted ? undefined : item.user;
  // Both ids are compared as strings, so a difference in type doesn't matter. The undefined check
  // comes first because two missing ids would both become the text undefined and match, making a
  // signed-out reader the author.
  const isOwn = readerId !== undefined && String(item._userId) === String(readerId);
  // A pending review is marked for whoever sees it, but a hidden one only for its author. The mark
  // is a badge plus a faded card.
  const isPending = item.pendingReview || (item.hidden && isOwn);
  // Missing statistics count as 0, and the message badge is left out at 0.
  const messages = item.authorStats?.messageCount ?? 0;
  const name = author?.username ?? t('chatSettings.llms.anonymous');
  return (
    <View style={[styles.card, isPending && styles.pending]}>
      <View style={styles.head}>
        <PressableElement label={name} disabled={!author} href={author && `/creator/${author._id}`}>
          <Avatar cover={author?.cover} size={44} />
        </PressableElement>
        <View style={styles.words}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {isOwn && <ModelBadge color={palette.blue[100]} text={t('chatSettings.llms.you')} />}
            {isPending && (
              <ModelBadge color={palette.orange[375]} text={toLocalUpperCase(t('comments.pendingReviewBadge'))} />
            )}
          </View>
          <View style={styles.line}>
            <StarRating rating={item.rating} size={14} />
            <StyledText size="note">{timeAgo(item.createdAt)}</StyledText>
          </View>
        </View>
        {messages > 0 && (
          <View
            role="img"
            aria-label={t('chatSettings.llms.messagesSent', { count: messages })}
            style={styles.messages}
          >
            <Ionicons name="chatbubble-ellipses" size={13} color={palette.green[575]} />
            <Text style={styles.messagesText}>{formatNumber(messages)}</Text>
          </View>
        )}
      </View>
      {Boolean(item.comment) && (
        <ExpandableLongText>
          <Text style={styles.comment}>{translation.text}</Text>
        </ExpandableLongText>
      )}
      <View style={styles.foot}>
        {VOTES.map(([vote, count, color]) => (
          <VoteButton
            key={vote}
            vote={vote}
            count={item[count]}
            isGiven={item.userVote === vote}
            color={color}
            disabled={isVoting}
            onPress={() => onVote(item, vote)}
          />
        ))}
        {translation.isOffered && readerId !== undefined && !isOwn && <TranslateButton {...translation} />}
      </View>
    </View>
  );
}

/**
 * Each entry holds the vote to send, the item field with its count and the button colour, in
 * display order. With as const the field names stay literal types, so item[count] is checked
 * against LlmReview; plain strings would lose that.
 */
const VOTES = [
  ['up-vote', 'upVoteCount', palette.green[575]],
  ['down-vote', 'downVoteCount', palette.red[275]],
] as const;

/**
 * The name may shrink, so a long one is cut off before it pushes the badges out of the line.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 14,
    paddingBottom: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.navy[650],
  },
  pending: { opacity: 0.55 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...TEXT_STYLES.label, flexShrink: 1 },
  messages: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: palette.limeAlpha[20],
  },
  messagesText: { ...TEXT_SIZES[13], color: palette.green[575] },
  comment: { ...TEXT_SIZES[15], color: palette.whiteAlpha[90] },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: -10 },
});
