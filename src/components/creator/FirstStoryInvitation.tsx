import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { NightSceneBackground } from './NightSceneBackground';

export function FirstStoryInvitation({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.scene}>
      <NightSceneBackground />
      <View style={styles.words}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('creation.card.storylineDescription')}
        </Text>
        <PillButton
          height={52}
          label={t('creation.card.createStorylineButton')}
          onPress={onPress}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  scene: {
    flexGrow: 1,
    minHeight: 260,
    maxHeight: 340,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 24,
  },
  words: { width: '46%', maxWidth: 460, alignItems: 'flex-start', gap: 22, paddingLeft: 40 },
  title: { color: palette.white, fontFamily: 'Poppins-Bold', fontSize: 28, lineHeight: 38 },
  button: { minWidth: 220 },
});
