/*
 * Draws a wrapping row of numbered tabs, one for each index below count, and reports a press
 * through onChoose. It keeps no selection of its own: the caller passes chosen back in, and the
 * tab with that index is highlighted.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  count: number;
  /**
   * Zero-based, like the index given to onChoose. Only the visible number and the label add one,
   * so index 2 shows as #3.
   */
  chosen: number;
  onChoose: (index: number) => void;
}

export function ScenarioPicker({ count, chosen, onChoose }: Props) {
  const { t } = useTranslation();
  // With zero or one entry there is nothing to switch between, so the row is left out together
  // with its bottom margin.
  if (count < 2) return null;
  return (
    <View role="tablist" style={styles.row}>
      {Array.from({ length: count }, (_, i) => (
        <PressableElement
          key={i}
          label={t('storylines.scenarioNumber', { number: i + 1 })}
          accessibilityRole="tab"
          accessibilityState={{ selected: i === chosen }}
          hitSlop={4}
          onPress={() => onChoose(i)}
          style={[styles.scene, i === chosen && styles.chosen]}
        >
          <Text style={[styles.number, i === chosen && styles.chosenNumber]}>#{i + 1}</Text>
        </PressableElement>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 12 },
  scene: {
    minWidth: 44,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
  },
  chosen: { backgroundColor: palette.white },
  number: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium' },
  chosenNumber: { color: palette.black },
});
