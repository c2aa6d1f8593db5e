/*
 * Stands in for a screen that has no content yet: emblem, the screen's own title, a "coming soon"
 * line and a button that goes back. The title is not passed in. It is found by joining the route's
 * segments to a path and looking that path up in `SCREENS`, so a route needs an entry there to
 * show its own name.
 */
import emblem from '@assets/vesk/splash.png';
import { useSegments } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { SCREENS } from '@/constants/screens';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { goBack } from '@/services/goBack';

export function MissingScreenPlaceholder() {
  const { t } = useTranslation();
  // Stored once, because `useSegments` changes when another page opens above this one.
  const [path] = useState(useSegments().join('/'));
  // Segments leave out a final `index`, while the names in `SCREENS` keep it, so it is cut off
  // before comparing: `music/index` becomes `music` and matches the path `music`. Dynamic parts
  // stay in brackets on both sides, as in `storylines/[_storylineId]`. Without a match `screen` is
  // undefined, and the title key below falls back to `title.llmReviews`.
  const screen = SCREENS.find(({ name }) => name.replace(/\/index$/, '') === path);
  return (
    <BodyContainer avoidKeyboard={false}>
      <View style={styles.page}>
        <Picture source={emblem} style={styles.emblem} />
        <LinearGradientText
          accessibilityRole="header"
          text={t(screen?.title ?? 'title.llmReviews', screen?.titleOptions)}
          fontSize={24}
          fontFamily="Poppins-Bold"
          style={styles.title}
        />
        <Text style={styles.line}>{t('common.featureComingSoon')}</Text>
        <PressableElement onPress={() => goBack()} style={styles.button}>
          <Text style={styles.buttonText}>{t('common.goBack')}</Text>
        </PressableElement>
      </View>
    </BodyContainer>
  );
}

/**
 * The button's radius of 99 is more than half its minimum height of 44, so its ends are fully
 * round.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  emblem: { width: 168, height: 168 },
  title: { marginTop: 8, textAlign: 'center', ...webStyle({ textWrap: 'balance' }) },
  line: {
    ...TEXT_SIZES[15],
    maxWidth: 340,
    marginTop: 6,
    color: palette.blueGray[200],
    fontFamily: 'Poppins-Regular',
    textAlign: 'center',
  },
  button: {
    minHeight: 44,
    marginTop: 28,
    justifyContent: 'center',
    paddingHorizontal: 28,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.blueAlpha[40],
    backgroundColor: palette.blueAlpha[8],
  },
  buttonText: { ...TEXT_SIZES[15], color: palette.blue[100], fontFamily: 'Poppins-Medium' },
});
