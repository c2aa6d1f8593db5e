import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import type { GiftLeaderboardEntry } from '@/types/tip';
import { Face } from './Face';
import { GiftCounts } from './GiftCounts';
import { gifterAt } from './gifter';

interface Props {
  entry: GiftLeaderboardEntry;
  rank: number;
  onPress: (entry: GiftLeaderboardEntry) => void;
}

/** Somebody below the podium. */
export function GifterRow({ entry, rank, onPress }: Props) {
  const { t } = useTranslation();
  const gifter = gifterAt(entry, rank);
  const name = entry.anonymous ? t('tips.anonymous') : (gifter.username ?? '?');
  return (
    <Press
      accessibilityRole={gifter.id ? 'button' : 'text'}
      disabled={!gifter.id}
      label={`${rank}. ${name}`}
      onPress={() => onPress(entry)}
      style={styles.row}
    >
      <Text style={styles.rank}>{rank}</Text>
      <View style={styles.frame}>
        <Face gifter={gifter} size={42} letterSize={17} />
      </View>
      <View style={styles.middle}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <GiftCounts gifts={entry.gifts ?? []} size={18} />
      </View>
      <Text style={styles.value}>{gifter.value}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: palette.whiteAlpha[20],
  },
  rank: { width: 32, color: palette.blue[100], fontFamily: 'Poppins-Bold', fontSize: 15, textAlign: 'center' },
  frame: { borderWidth: 1, borderRadius: 22, borderColor: palette.whiteAlpha[20] },
  middle: { flex: 1, gap: 3 },
  name: { color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 15 },
  value: { color: palette.green[650], fontFamily: 'Poppins-Bold', fontSize: 15 },
});
