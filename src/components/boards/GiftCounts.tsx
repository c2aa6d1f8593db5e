/*
 * Shows received gifts as a wrapping row of pictures, each followed by its count, such as x3. With
 * no gifts it renders nothing, so the parent gets no empty row. A gift without a picture still
 * shows its count. The caller sets the picture size, while the count text keeps its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { ReceivedGift } from '@/types/common';

export function GiftCounts({ gifts, size }: { gifts: readonly ReceivedGift[]; size: number }) {
  if (!gifts.length) return null;
  return (
    <View style={styles.gifts}>
      {gifts.map(({ _tipId, imageUrl, count }) => (
        <View key={_tipId} style={styles.gift}>
          {imageUrl && <Picture source={imageUrl} style={{ width: size, height: size }} />}
          <Text style={styles.count}>x{count}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  gifts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 2 },
  gift: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  count: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium' },
});
