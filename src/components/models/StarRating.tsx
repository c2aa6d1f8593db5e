/*
 * Shows a rating as a row of stars, either as one image or, if editable, as a radio group with a
 * button for each star. Both forms draw their icons with the same helper. The component holds no
 * rating itself: a press only reports the star, and the row changes once the caller passes a new
 * rating.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_STYLES } from '@/constants/textSizes';

interface Props {
  rating?: number;
  maxStars?: number;
  size?: number;
  editable?: boolean;
  /** Receives the pressed star, starting at 1. */
  onRatingChange?: (star: number) => void;
  showCount?: boolean;
  /**
   * Shown only in the read-only form, and left out at 0 even if showCount is set.
   */
  count?: number;
  color?: string;
  emptyColor?: string;
}

export function StarRating({
  rating = 0,
  maxStars = 5,
  size = 20,
  editable = false,
  onRatingChange,
  showCount = false,
  count = 0,
  color = palette.gold[550],
  emptyColor = palette.whiteAlpha[30],
}: Props) {
  const { t } = useTranslation();
  // Any fraction gives a half star: 3.2 fills stars 1 to 3, halves star 4, because Math.ceil(3.2)
  // is 4, and leaves star 5 empty. A whole rating has no half star, since its last star already
  // passes the first test.
  const star = (n: number) => (
    <MaterialCommunityIcons
      name={n <= rating ? 'star' : n === Math.ceil(rating) ? 'star-half-full' : 'star-outline'}
      size={size}
      color={n <= Math.ceil(rating) ? color : emptyColor}
    />
  );
  const nameOf = (stars: number) => t('chatSettings.llms.stars', { count: stars });
  const all = Array.from({ length: maxStars }, (_, i) => i + 1);
  // A radio is checked only if it equals the rating exactly, so 0 or a fraction such as 3.5 leaves
  // all of them unchecked.
  if (editable) {
    return (
      <View role="radiogroup" aria-label={t('chatSettings.llms.yourRating')} style={styles.row}>
        {all.map(n => (
          <PressableElement
            key={n}
            label={nameOf(n)}
            accessibilityRole="radio"
            accessibilityState={{ checked: n === rating }}
            onPress={() => onRatingChange?.(n)}
            style={styles.button}
          >
            {star(n)}
          </PressableElement>
        ))}
      </View>
    );
  }
  // The spoken label rounds to one decimal, so 4.26 is announced as 4.3 although the icons show a
  // half star.
  return (
    <View role="img" aria-label={nameOf(Math.round(rating * 10) / 10)} style={styles.row}>
      {all.map(n => (
        <View key={n}>{star(n)}</View>
      ))}
      {showCount && count > 0 && <Text style={styles.count}>({count})</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  button: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  count: { ...TEXT_STYLES.small, marginLeft: 4 },
});
