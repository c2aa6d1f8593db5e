/*
 * Lays a heading and a single button over a night scene. The scene fills the whole box behind
 * them, while the words keep to its left part, because the picture is anchored at its right edge
 * and has its moon and buildings there. A press only calls onPress, so the parent decides what
 * follows.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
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

/**
 * The overflow rule cuts the picture to the rounded corners, since the picture itself is a plain
 * rectangle.
 */
const styles = StyleSheet.create({
  scene: {
    flexGrow: 1,
    minHeight: 260,
    maxHeight: 340,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 20,
  },
  words: { width: '46%', maxWidth: 460, alignItems: 'flex-start', gap: 22, paddingLeft: 40 },
  title: { ...TEXT_SIZES[28], color: palette.white, fontFamily: 'Poppins-Bold' },
  button: { minWidth: 220 },
});
