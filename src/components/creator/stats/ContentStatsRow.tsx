/*
 * Renders one ranked row of content statistics, for a voice or for a storyline or character. Raw
 * numbers are first turned into display texts, which then serve both the visible figures and the
 * spoken label, so the two agree. The visible part is built once and wrapped at the end: a voice
 * becomes a plain labelled group, anything else a link to its page.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { CONTENT_STAT_ITEMS, VOICE_STAT_ITEMS } from '@/constants/statistics';
import { TEXT_SIZES } from '@/constants/textSizes';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { parseAmount } from '@/helpers/text/decimal';
import { formatDuration, formatNumber } from '@/helpers/text/format';
import type { ContentKind, ContentStats } from '@/types/statistics';

interface Props {
  item: ContentStats;
  kind: ContentKind;
  rank: number;
  /**
   * Adds the voice figures to a row that isn't a voice. A voice shows them regardless.
   */
  withVoice?: boolean;
}

export function ContentStatsRow({ item, kind, rank, withVoice = false }: Props) {
  const { t } = useTranslation();
  const isVoice = kind === 'voice';
  // `||` rather than `??`, so that an empty name also moves on to the title and then to the
  // "untitled" text.
  const title = item.name || item.title || t(isVoice ? 'topVoice.untitled' : 'topPerforming.untitled');
  // A cover object without a URL counts as no picture, so `coverCardUrl` is called just for covers
  // that have one.
  const picture = isVoice ? item.imageUrl : item.cover?.url && coverCardUrl(item.cover);
  // Voices show the first three items and other content the first two, so the order of
  // `VOICE_STAT_ITEMS` matters. A missing count reads as 0.
  const heard = VOICE_STAT_ITEMS.slice(0, isVoice ? 3 : 2).map(({ icon, dataKey, labelKey, isDuration }) => ({
    icon,
    text: isDuration ? formatDuration(item[dataKey]) : `${formatNumber(item[dataKey] ?? 0)} ${t(labelKey ?? '')}`,
  }));
  const figures = figuresOf(item);
  // Read out as a single sentence in place of the separate texts, whose bare numbers would mean
  // little without their icons.
  const spoken = isVoice
    ? [`${t('topVoice.rank')} ${rank}`, title, ...heard.map(({ text }) => text)]
    : [
        `${t('topPerforming.rank')} ${rank}`,
        title,
        t(kind === 'storyline' ? 'topPerforming.storyline' : 'topPerforming.character'),
        `${figures.chatCount} ${t('topPerforming.chats')}`,
        `${figures.messageCount} ${t('topPerforming.messages')}`,
        `${figures.likeCount} ${t('topPerforming.likes')}`,
      ];
  const content = (
    <>
      <Text style={styles.rank}>{`#${rank}`}</Text>
      {picture ? <Picture source={picture} contentFit="cover" style={styles.cover} /> : null}
      <View style={styles.words}>
        <StyledText size="label" numberOfLines={1}>
          {title}
        </StyledText>
        {(isVoice || withVoice) && <Stats items={heard} />}
        {!isVoice && <Stats items={CONTENT_STAT_ITEMS.map(({ icon, key }) => ({ icon, text: figures[key] }))} />}
      </View>
    </>
  );
  // A voice row leads nowhere, so it has to return before a page address is made for it.
  if (isVoice) {
    return (
      <View role="group" aria-label={spoken.join(', ')} style={styles.row}>
        {content}
      </View>
    );
  }
  // Any kind but a storyline is treated as a character here. `as const` keeps the literal pattern
  // of the address in its type, which typed routes need.
  const page = kind === 'storyline' ? (`/storylines/${item._id}` as const) : (`/characters/${item._id}` as const);
  return (
    <CardLink
      href={page}
      accessibilityLabel={spoken.join(', ')}
      accessibilityHint={t('topPerforming.viewDetails')}
      onPress={() => router.push(page)}
      style={styles.card}
    >
      <View style={styles.row}>{content}</View>
    </CardLink>
  );
}

/**
 * The property names must match the keys in `CONTENT_STAT_ITEMS`, which look the figures up.
 * Missing numbers become 0, and earnings that can't be parsed give "0.0000", because `|| 0` also
 * catches NaN. An amount of 1.5 reads "1.5000".
 */
const figuresOf = ({ engagement = {}, totalMessages, uniqueUsers, totalEarnings }: ContentStats) => ({
  chatCount: formatNumber(engagement.chatCount ?? 0),
  messageCount: formatNumber(totalMessages ?? 0),
  uniqueUsers: formatNumber(uniqueUsers ?? 0),
  likeCount: formatNumber(engagement.likeCount ?? 0),
  commentCount: formatNumber(engagement.commentCount ?? 0),
  collectCount: formatNumber(engagement.collectCount ?? 0),
  earnings: (parseAmount(totalEarnings) || 0).toFixed(4),
});

/**
 * The icon doubles as the React key, so no two items in one group may share an icon.
 */
const Stats = ({ items }: { items: readonly { icon: keyof typeof Ionicons.glyphMap; text: string }[] }) => (
  <View style={styles.stats}>
    {items.map(({ icon, text }) => (
      <View key={icon} style={styles.stat}>
        <Ionicons aria-hidden name={icon} size={13} color={palette.blue[100]} />
        <StyledText size="small">{text}</StyledText>
      </View>
    ))}
  </View>
);

/**
 * The rank's line height equals its height of 32, which centres the number vertically in its
 * badge.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 12 },
  row: { flex: 1, minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  rank: {
    ...TEXT_SIZES[12],
    minWidth: 32,
    height: 32,
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 99,
    color: palette.white,
    backgroundColor: palette.indigo[475],
    fontFamily: 'Poppins-Bold',
    lineHeight: 32,
    textAlign: 'center',
  },
  cover: { width: 56, height: 56, borderRadius: 12 },
  words: { flex: 1, gap: 5 },
  stats: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  stat: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
