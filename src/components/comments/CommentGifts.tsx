/*
 * Shows the gifts of a tip comment as a wrapping row of pictures, with a gold count beside each.
 * It renders nothing when no gift can be shown.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { UserComment } from '@/types/comment';

export function CommentGifts({ tip }: Pick<UserComment, 'tip'>) {
  // A missing tip gives an empty list, and a gift without a name or picture is dropped, so the row
  // below can use both without checks.
  const gifts = tip?.tips.filter(({ _tipId: gift }) => gift?.name && gift.imageUrl) ?? [];
  if (!gifts.length) return null;
  return (
    <View style={styles.row}>
      {gifts.map(({ _tipId: { name, imageUrl }, quantity }) => (
        <View key={name} role="img" aria-label={`${name} x${quantity}`} style={styles.gift}>
          <Picture source={imageUrl} style={styles.picture} />
          {quantity > 0 && <Text style={styles.count}>x{quantity}</Text>}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, paddingVertical: 4 },
  gift: { flexDirection: 'row', alignItems: 'flex-start' },
  picture: { width: 28, height: 28 },
  count: { ...TEXT_SIZES[12], color: palette.goldenrod, fontWeight: 'bold' },
});
