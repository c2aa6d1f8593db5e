/*
 * Explains the two kinds of credit in a note that the user can dismiss. The text is a single
 * translation with markers in it, and each marker is replaced by the picture of its coin.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useCreditTypesExplanation } from '@/components/kit/credit/useCreditTypesExplanation';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { palette } from '@/constants/palette';
import { table } from '@/constants/table';
import { TEXT_SIZES } from '@/constants/textSizes';

/**
 * The keys must match the markers in the split expression below, brackets included; a marker
 * without an entry here would appear as plain text.
 */
const coins: Record<string, number> = table({
  '[mana]': CREDIT_CURRENCY_ICONS.free,
  '[arcane]': CREDIT_CURRENCY_ICONS.paid,
});

export function CreditTypesNote() {
  const { t } = useTranslation();
  const { isShown, dismiss } = useCreditTypesExplanation();
  if (!isShown) return null;
  // The capturing group makes `split` keep the markers: "a [mana] b" gives "a ", "[mana]" and "
  // b". Translators can thus place the coins anywhere in the sentence. Index keys are enough, as
  // the parts carry no state.
  return (
    <View style={styles.note}>
      <Text style={styles.text}>
        {t('store.currencyNote')
          .split(/(\[mana\]|\[arcane\])/)
          .map((part, i) =>
            coins[part] ? <Picture key={i} source={coins[part]} style={styles.coin} /> : <Text key={i}>{part}</Text>,
          )}
      </Text>
      <IconButton icon="close" size={18} label={t('common.close')} onPress={dismiss} />
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingLeft: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.darkNavyAlpha[80],
  },
  text: {
    ...TEXT_SIZES[14],
    flex: 1,
    paddingVertical: 12,
    color: palette.whiteAlpha[90],
    fontFamily: 'Roboto-Regular',
  },
  coin: { width: 18, height: 18, marginHorizontal: 2, verticalAlign: 'middle' } as object,
});
