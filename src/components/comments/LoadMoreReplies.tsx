/*
 * Shows a pill that requests further replies of a thread and tells how many are still to come.
 * While loading, it swaps the arrow for a spinner and the count for a waiting text.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  /** Number of replies that are not loaded yet. */
  count: number;
  onPress: () => void;
  /**
   * The parent holds this state. While it is true the button is disabled, so that a second press
   * does not start the same request again.
   */
  isLoading?: boolean;
}

export function LoadMoreReplies({ count, onPress, isLoading = false }: Props) {
  const { t } = useTranslation();
  // Zero or a negative count renders nothing, so callers can pass a computed difference such as 5
  // - 5 without checking it first.
  if (count <= 0) return null;
  return (
    <PressableElement
      disabled={isLoading}
      accessibilityState={{ busy: isLoading }}
      onPress={onPress}
      style={styles.pill}
    >
      {isLoading ? (
        <Spinner color={palette.pink[600]} />
      ) : (
        <MaterialIcons name="subdirectory-arrow-right" size={14} color={palette.blueGray[200]} />
      )}
      <Text style={styles.text}>{isLoading ? t('common.loadingReplies') : t('common.loadMoreReplies', { count })}</Text>
      {!isLoading && <MaterialIcons name="expand-more" size={16} color={palette.blueGray[200]} />}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 6,
    marginLeft: 28,
    paddingHorizontal: 14,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.pinkAlpha[40],
    backgroundColor: palette.navy[650],
  },
  text: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
});
