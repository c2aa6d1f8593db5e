/*
 * Shows a picture beside a quiet button that opens `/explore`; apart from translations it depends
 * on no data, so it needs no loading or error state.
 */
import welcoming from '@assets/vesk/renvi/renvi_joy.webp';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { exploreLinkBackground } from '@/components/kit/look/exploreLinkBackground';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { ACTIVITY_CARD_CONSTANTS } from '@/constants/layout';

/** This card fills the empty cell when the grid has an odd number of chats. */
export function NewStoriesLinkCard() {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <Picture source={welcoming} contentFit="contain" style={styles.picture} />
      <PillButton
        quiet
        label={t('characters.exploreButton')}
        onPress={() => router.navigate('/explore')}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The height is that of a desktop chat card, so both fit one grid row. The button takes the width
 * left over by the 150 wide picture, up to 260.
 */
const styles = StyleSheet.create({
  card: {
    height: ACTIVITY_CARD_CONSTANTS.CARD_HEIGHT_DESKTOP,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    borderRadius: 16,
    ...exploreLinkBackground,
  },
  picture: { width: 150, height: 180 },
  button: { flex: 1, maxWidth: 260 },
});
