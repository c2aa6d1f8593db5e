/*
 * Fills the place of a route without a screen: emblem, title, one line of text and, outside the
 * tabs, a button that goes back. The route's segments, kept from the first render, decide whether
 * the title comes from `TABS` or `SCREENS`. `children` are rendered last, which lets `PlainTab`
 * and `PlainDetail` add their headers to the same page.
 */
import emblem from '@assets/vesk/splash.png';
import { Image } from 'expo-image';
import { useSegments } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LinearGradientText } from '@/components/kit/LinearGradientText';
import { palette } from '@/constants/palette';
import { goBack } from './goBack';
import { TABS } from './navigation';
import { SCREENS } from './screens';

/**
 * Texts for a route that is found in neither list.
 */
const HOME = { title: 'home.carousel.title', line: 'home.carousel.subtitle' };

/** The page of a route that has no screen yet: what it will be, and the way back. */
export function PlainPage({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  // The segments follow the newest page, also while this one stays below it.
  const [[first, ...rest]] = useState<string[]>(useSegments());
  // A tab is a main screen, so it gets no back button below.
  const isTab = first === '(tabs)';
  // The group `(tabs)` is not part of a tab's name and is dropped: `['(tabs)', 'music']` gives
  // `music`, while `['account', 'setting']` gives `account/setting`.
  const path = isTab ? rest.join('/') : [first, ...rest].join('/');
  // Segments leave out a final `index`, so it is removed from the names in `SCREENS` before
  // comparing. The names in `TABS` are compared as they are.
  const page = isTab
    ? TABS.find(({ name }) => name === path)
    : SCREENS.find(({ name }) => name.replace(/\/index$/, '') === path);
  // Tab entries carry a `labelKey`, screen entries a `title` with options; the `in` check tells
  // the two apart. Without an entry `title` stays undefined, and `??` below picks the text from
  // `HOME`.
  const title = page && ('labelKey' in page ? t(page.labelKey) : t(page.title, page.titleOptions));
  return (
    <View style={styles.page}>
      <Image source={emblem} style={styles.emblem} />
      <LinearGradientText
        accessibilityRole="header"
        text={title ?? t(HOME.title)}
        fontSize={26}
        fontFamily="Poppins-Bold"
        style={styles.title}
      />
      <Text style={styles.line}>{t(page ? 'common.featureComingSoon' : HOME.line)}</Text>
      {!isTab && (
        <Pressable
          accessibilityRole="button"
          onPress={() => goBack()}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.buttonText}>{t('common.goBack')}</Text>
        </Pressable>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: palette.navy[950] },
  emblem: { width: 168, height: 168 },
  title: { marginTop: 8, textAlign: 'center' },
  line: {
    maxWidth: 340,
    marginTop: 6,
    color: palette.blueGray[200],
    fontFamily: 'Poppins-Regular',
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
  },
  button: {
    minHeight: 44,
    marginTop: 28,
    justifyContent: 'center',
    paddingHorizontal: 28,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: palette.blueAlpha[40],
    backgroundColor: palette.blueAlpha[8],
  },
  pressed: { opacity: 0.7 },
  buttonText: { color: palette.blue[100], fontFamily: 'Poppins-Medium', fontSize: 15 },
});
