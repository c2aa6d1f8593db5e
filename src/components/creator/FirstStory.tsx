/*
 * Draws a broad picture with a title and a button on its left side. The component holds no state
 * and does not check the layout or the user: whoever renders it decides when it fits, and
 * `onPress` decides what the button does.
 */
import picture from '@assets/StorylineCreation.png';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/** Where a wide page of somebody who has made nothing yet would be empty, it invites them. */
export function FirstStory({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  // Later children are painted over earlier ones, so the order has to stay picture, shade, words.
  // With the shade last, it would darken the title and the button as well.
  return (
    <View style={styles.scene}>
      <Picture source={picture} contentFit="cover" contentPosition="right" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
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
 * The shade keeps its full strength over the first 10% of the width and has faded out at 70%, so
 * the words lie on its darker part. They take 46% of the width up to a limit of 460: a scene 900
 * wide gives them 414, and one 1100 wide gives 460 rather than 506.
 */
const styles = StyleSheet.create({
  scene: {
    flexGrow: 1,
    minHeight: 260,
    // So broad that the castle stands beside the words.
    maxHeight: 290,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 24,
  },
  shade: gradientStyle('to right', `${palette.blackAlpha[60]} 10%`, 'rgba(0,0,0,0) 70%'),
  words: { width: '46%', maxWidth: 460, alignItems: 'flex-start', gap: 22, paddingLeft: 40 },
  title: { color: palette.white, fontFamily: 'Poppins-Bold', fontSize: 28, lineHeight: 38 },
  button: { minWidth: 220 },
});
