/*
 * Shows the gifts that a record has received, each as a picture with a count, in one evenly spaced
 * row that can open the leaderboard.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatCompactNumber } from '@/helpers/text/format';
import { giftAccessibilityLabel } from '@/helpers/wallet/giftSelection';
import type { ReceivedGift } from '@/types/common';

interface Props {
  gifts?: readonly ReceivedGift[];
  /**
   * Without it the row is display only and contains no button.
   */
  onPress?: () => void;
}

export function GiftsRow({ gifts = [], onPress }: Props) {
  const { t } = useTranslation();
  // An empty or missing list takes no space, not even the row's minimum height.
  if (!gifts.length) return null;
  // The view acts as one image with a spoken label, so picture and number aren't read separately.
  // The tip id is the key and must be unique within the list.
  const row = gifts.map(gift => (
    <View key={gift._tipId} role="img" aria-label={giftAccessibilityLabel(gift, t)} style={styles.gift}>
      <Picture source={gift.imageUrl} style={styles.picture} />
      <Text style={styles.count}>{formatCompactNumber(gift.count)}</Text>
    </View>
  ));
  // The button is an invisible layer across the whole row. It comes last so that it lies above the
  // gifts and receives the touches, and being absolutely positioned it doesn't disturb their
  // spacing.
  return (
    <View style={styles.row}>
      {row}
      {onPress && (
        <PressableElement label={t('tips.giftLeaderboard')} onPress={onPress} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginBottom: 8,
    paddingHorizontal: 12,
  },
  gift: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 26, height: 26 },
  count: { ...TEXT_SIZES[12], color: palette.whiteAlpha[60], fontFamily: 'Roboto-Regular' },
});
