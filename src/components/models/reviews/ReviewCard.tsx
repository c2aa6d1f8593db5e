import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { Press } from '@/components/kit/Press';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { hasScreen } from '@/constants/screens';
import { timeAgo } from '@/helpers/text/dates';
import { formatNumber } from '@/helpers/text/format';
import { useAppSelector } from '@/redux/store';
import type { LlmReview } from '@/types/llm';
import { ModelBadge } from '../ModelBadge';
import { StarRating } from '../StarRating';
import { useCommentTranslation } from './useCommentTranslation';
import type { Vote } from './votes';

interface Props {
  item: LlmReview;
  onVote: (item: LlmReview, vote: Vote) => void;
  isVoting: boolean;
}

/** What one player thinks of a model. */
export function ReviewCard({ item, onVote, isVoting }: Props) {
  const { t } = useTranslation();
  const readerId = useAppSelector(({ auth }) => auth.user?._id);
  const translation = useCommentTranslation(item);
  const author = item.user?.deleted ? undefined : item.user;
  const isOwn = readerId !== undefined && String(item._userId) === String(readerId);
  const isPending = item.pendingReview || (item.hidden && isOwn);
  const messages = item.authorStats?.messageCount ?? 0;
  const name = author?.username ?? t('chatSettings.llms.anonymous');
  return (
    <View style={[styles.card, isPending && styles.pending]}>
      <View style={styles.head}>
        <Press
          label={name}
          accessibilityRole="link"
          disabled={!author || !hasScreen('creator/[_creatorId]/index')}
          onPress={() => router.push(`/creator/${author!._id}` as Href)}
          style={styles.avatar}
        >
          {author?.cover?.url ? (
            <Picture source={author.cover.url} contentFit="cover" style={styles.face} />
          ) : (
            <Ionicons name="person" size={20} color={palette.whiteAlpha[70]} />
          )}
        </Press>
        <View style={styles.words}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {isOwn && <ModelBadge color={palette.blue[100]} text={t('chatSettings.llms.you')} />}
            {isPending && (
              <ModelBadge color={palette.orange[375]} text={t('comments.pendingReviewBadge').toUpperCase()} />
            )}
          </View>
          <View style={styles.line}>
            <StarRating rating={item.rating} size={14} />
            <Text style={styles.quiet}>{timeAgo(item.createdAt)}</Text>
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
      {Boolean(item.comment) && <Text style={styles.comment}>{translation.text}</Text>}
      <View style={styles.foot}>
        <VoteButton vote="up-vote" {...{ item, onVote, isVoting }} />
        <VoteButton vote="down-vote" {...{ item, onVote, isVoting }} />
        {translation.isOffered && readerId !== undefined && !isOwn && (
          <Press disabled={translation.isBusy} onPress={translation.toggle} style={styles.translate}>
            {translation.isBusy ? (
              <Spinner />
            ) : (
              <Text style={styles.translateText}>
                {t(translation.isShown ? 'comments.showOriginal' : 'comments.translate')}
              </Text>
            )}
          </Press>
        )}
      </View>
    </View>
  );
}

const LOOKS = {
  'up-vote': { icon: 'thumb-up', count: 'upVoteCount', label: 'upVote', color: palette.green[575] },
  'down-vote': { icon: 'thumb-down', count: 'downVoteCount', label: 'downVote', color: palette.red[275] },
} as const;

function VoteButton({ item, onVote, isVoting, vote }: Props & { vote: Vote }) {
  const { t } = useTranslation();
  const { icon, count, label, color } = LOOKS[vote];
  const isGiven = item.userVote === vote;
  const shown = formatNumber(item[count] ?? 0);
  const tint = isGiven ? color : palette.whiteAlpha[70];
  return (
    <Press
      label={`${t(`chatSettings.llms.${label}`)}, ${shown}`}
      accessibilityState={{ selected: isGiven }}
      disabled={isVoting}
      onPress={() => onVote(item, vote)}
      style={[styles.vote, isGiven && { backgroundColor: `${color}26` }]}
    >
      <MaterialCommunityIcons name={isGiven ? icon : `${icon}-outline`} size={18} color={tint} />
      <Text style={[styles.votes, { color: tint }]}>{shown}</Text>
    </Press>
  );
}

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
  avatar: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 22,
    backgroundColor: palette.whiteAlpha[12],
  },
  face: { width: 44, height: 44 },
  words: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 15.5 },
  quiet: { color: palette.whiteAlpha[70], fontSize: 13 },
  messages: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: palette.limeAlpha[20],
  },
  messagesText: { color: palette.green[575], fontSize: 12.5 },
  comment: { color: palette.whiteAlpha[90], fontSize: 15, lineHeight: 22 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: -10 },
  vote: {
    minWidth: 56,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 22,
  },
  votes: { fontSize: 13.5, fontVariant: ['tabular-nums'] },
  translate: { minWidth: 90, minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  translateText: { color: palette.blue[100], fontSize: 14 },
});
