/*
 * Fills the free space after the last card of a short shelf with an icon, the shelf's note and an
 * explore button. `Shelf` supplies the note and the icon, while `ShelfFrame` supplies the handler
 * that opens the explore page.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { exploreLinkBackground } from '@/components/kit/look/exploreLinkBackground';
import { PillButton } from '@/components/kit/PillButton';
import { CARD_CONSTANTS } from '@/constants/layout';
import { TEXT_STYLES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';

interface Props {
  note: string;
  icon: ReactNode;
  onPress: () => void;
}

export function ShelfExploreLink({ note, icon, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.rest}>
      {icon}
      <Text style={styles.note}>{note}</Text>
      <PillButton quiet label={t('common.explore')} onPress={onPress} style={styles.button} />
    </View>
  );
}

/**
 * The block takes all the remaining width but at least 260 pixels. Its margins come from the card
 * constants, so that it lines up with the cards beside it.
 */
const styles = StyleSheet.create({
  rest: {
    flex: 1,
    minWidth: 260,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    marginHorizontal: CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2,
    marginBottom: CARD_CONSTANTS.CARD_VERTICAL_MARGINS,
    padding: 20,
    borderRadius: 16,
    ...exploreLinkBackground,
  },
  note: { ...TEXT_STYLES.title, textAlign: 'center', ...webStyle({ textWrap: 'balance' }) },
  button: { minWidth: 220 },
});
