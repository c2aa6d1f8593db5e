/*
 * Draws one gifter below the podium as a pressable line with rank, portrait, name, gift counts and
 * total value. describeGifter prepares the sender's details, and the press hands the whole entry
 * back to the parent, which decides where to go.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GiftCounts } from '@/components/boards/GiftCounts';
import { RoundPortrait } from '@/components/boards/RoundPortrait';
import { CardLink } from '@/components/feed/CardLink';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { giftAccessibilityLabel } from '@/helpers/wallet/giftSelection';
import type { GiftLeaderboardEntry } from '@/types/tip';
import { describeGifter } from './describeGifter';

interface Props {
  entry: GiftLeaderboardEntry;
  rank: number;
  onPress: (entry: GiftLeaderboardEntry) => void;
}

export function GifterRow({ entry, rank, onPress }: Props) {
  const { t } = useTranslation();
  // The rank goes in only to help choose the portrait colour; the number shown comes straight from
  // the prop.
  const gifter = describeGifter(entry, rank);
  // An anonymous entry gets the translated word, and a sender without a username gets a question
  // mark.
  const name = entry.anonymous ? t('tips.anonymous') : (gifter.username ?? '?');
  const gifts = entry.gifts ?? [];
  // The link is disabled without an id, which covers anonymous gifters as well as entries whose
  // sender is missing. Its label joins the row into one phrase for screen readers, for example "4.
  // Ada", then the value, then one part for each gift, separated by commas.
  return (
    <CardLink
      disabled={!gifter.id}
      accessibilityLabel={[
        `${rank}. ${name}`,
        gifter.value,
        ...gifts.map(gift => giftAccessibilityLabel(gift, t)),
      ].join(', ')}
      onPress={() => onPress(entry)}
      style={styles.row}
    >
      <View style={styles.line}>
        <Text style={styles.rank}>{rank}</Text>
        <View style={styles.frame}>
          <RoundPortrait portrait={gifter} size={42} letterSize={17} />
        </View>
        <View style={styles.middle}>
          <View style={styles.title}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {entry.anonymous && <Text style={styles.badge}>{t('tips.anonymous')}</Text>}
          </View>
          <GiftCounts gifts={gifts} size={18} />
        </View>
        <Text style={styles.value}>{gifter.value}</Text>
      </View>
    </CardLink>
  );
}

/**
 * The fixed rank width keeps the portraits in one column whether the rank has one digit or three.
 * The name may shrink and is cut to one line, which leaves room for the badge beside it.
 */
const styles = StyleSheet.create({
  row: {
    marginHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: palette.whiteAlpha[20],
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 68, paddingVertical: 10 },
  rank: { ...TEXT_SIZES[15], width: 32, color: palette.blue[100], fontFamily: 'Poppins-Bold', textAlign: 'center' },
  frame: { borderWidth: 1, borderRadius: 20, borderColor: palette.whiteAlpha[20] },
  middle: { flex: 1, gap: 3 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white, fontFamily: 'Poppins-Medium' },
  badge: {
    ...TEXT_SIZES[11],
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 6,
    backgroundColor: palette.whiteAlpha[10],
    color: palette.gray[200],
    fontFamily: 'Roboto-Medium',
  },
  value: { ...TEXT_SIZES[15], color: palette.green[650], fontFamily: 'Poppins-Bold' },
});
