import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { TFunction } from 'i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { getOrdinalSuffix } from '@/helpers/text/text';
import type { GiftLeaderboardEntry } from '@/types/tip';
import { Face } from './Face';
import { GiftCounts } from './GiftCounts';
import { gifterAt } from './gifter';

interface Props {
  entry: GiftLeaderboardEntry;
  rank: 1 | 2 | 3;
  t: TFunction;
  onPress: (entry: GiftLeaderboardEntry) => void;
  cardWidth: number;
}

const LOOKS = {
  1: { color: palette.gold[550], fade: gradients.podiumGoldFade, size: 72, letterSize: 26 },
  2: { color: palette.gray[200], fade: gradients.podiumSilverFade, size: 56, letterSize: 20 },
  3: { color: palette.orange[800], fade: gradients.podiumBronzeFade, size: 56, letterSize: 20 },
} as const;

/** One of the three who have given most. */
export function PodiumGifter({ entry, rank, t, onPress, cardWidth }: Props) {
  const { color, fade, size, letterSize } = LOOKS[rank];
  const gifter = gifterAt(entry, rank);
  const place = `${rank}${getOrdinalSuffix(rank)}`;
  const name = entry.anonymous ? t('tips.anonymous') : (gifter.username ?? '?');
  return (
    <CardLink
      disabled={!gifter.id}
      accessibilityLabel={`${place} ${t('common.place')}, ${name}, ${gifter.value}`}
      onPress={() => onPress(entry)}
      style={[styles.card, gradientStyle('to bottom', ...fade), { width: cardWidth }, rank === 1 && styles.first]}
    >
      <View style={styles.content}>
        {rank === 1 && <MaterialCommunityIcons name="crown" size={28} color={color} />}
        <View style={[styles.place, { backgroundColor: color }]}>
          <Text style={styles.placeText}>{place}</Text>
        </View>
        <View
          style={[
            styles.ring,
            gradientStyle('135deg', color, `${color}66`),
            { width: size + 8, height: size + 8, borderRadius: size / 2 + 4 },
          ]}
        >
          <Face gifter={gifter} size={size} letterSize={letterSize} />
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={[styles.value, { color }]}>{gifter.value}</Text>
        <GiftCounts gifts={entry.gifts?.slice(0, 3) ?? []} size={14} />
      </View>
    </CardLink>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 4, borderRadius: 16 },
  content: { alignItems: 'center', gap: 6, paddingHorizontal: 4, paddingVertical: 12 },
  first: { marginBottom: 16 },
  place: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 10 },
  placeText: { color: palette.black, fontFamily: 'Poppins-Bold', fontSize: 12 },
  ring: { alignItems: 'center', justifyContent: 'center' },
  name: { maxWidth: 100, color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 12, textAlign: 'center' },
  value: { fontFamily: 'Poppins-Bold', fontSize: 14 },
});
