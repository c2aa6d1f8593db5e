/*
 * Builds the help screen from a hero banner, the contact and social panels, the translated
 * questions and, for staff, developer tools. The questions and tools are prepared once as elements
 * and then placed in one of two trees. Desktop shows a fixed hero beside a scrolling column and
 * hides the navigation header. Other layouts scroll the hero with the content beneath a
 * transparent header, and the scroll position decides when that header gets a background.
 */
import background from '@assets/helpBackground.webp';
import { LinearGradient } from 'expo-linear-gradient';
import { Stack } from 'expo-router';
import { Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsStaff } from '@/components/developer/StaffOnly';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { ScrolledHeaderBackground, useIsScrolledPast } from '@/components/kit/look/ScrolledHeaderBackground';
import { Picture } from '@/components/kit/Picture';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { goBack } from '@/services/goBack';
import { ContactPanel, QuickAnswers, SocialMediaPanel } from './HelpPanels';

/** Loaded on demand, because few users may see these tools. */
const DevTools = lazyComponent(async () => (await import('@/components/developer/DevTools')).DevTools);

/**
 * The shape expected of each translated question. The translations are cast to it and not checked
 * at run time.
 */
interface Question {
  q: string;
  a: string;
}

export function HelpScreen() {
  const { t } = useTranslation();
  const { isDesktopLayout, isWideLayout } = useLayoutContext();
  // Translations may contain the questions as an array or an object.
  const faq = Object.values(t('help.faq', { returnObjects: true, defaultValue: [] }) as Record<string, Question>);
  // Also decides whether the tools' code is loaded at all, since the lazy import starts only when
  // the component is first rendered.
  const isStaff = useIsStaff();
  // Only the scroll view outside the desktop layout reports to this handler, and the header
  // background it controls is drawn only there too.
  const { isPast, onScroll } = useIsScrolledPast(90);
  // With no translated questions the default empty array gives a length of 0, so this is false and
  // React draws nothing in its place.
  const answers = faq.length > 0 && <QuickAnswers title={t('help.answer')} items={faq} />;
  // The tools get their own Suspense boundary with an empty fallback, so the rest of the screen
  // stays visible while they load.
  const tools = isStaff && (
    <Suspense fallback={null}>
      <DevTools inPairs={isWideLayout && !isDesktopLayout} />
    </Suspense>
  );
  // The tools change place with the layout: last on desktop and on narrow screens, but before the
  // questions on wide ones. The two opposite conditions around the answers ensure that they appear
  // only once in the scrolling layout.
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen options={{ headerShown: !isDesktopLayout, headerTransparent: true, headerStyle: styles.header }} />
      {isDesktopLayout ? (
        <View style={styles.sides}>
          <Hero isSide />
          <ScrollView style={styles.side} contentContainerStyle={styles.content}>
            <ContactPanel />
            <SocialMediaPanel />
            {answers}
            {tools}
          </ScrollView>
        </View>
      ) : (
        <ScrollView showsVerticalScrollIndicator={isWideLayout} scrollEventThrottle={32} onScroll={onScroll}>
          <Hero height={isWideLayout ? 240 : 200} />
          <View style={styles.content}>
            <View style={isWideLayout && styles.pair}>
              <ContactPanel />
              <SocialMediaPanel />
            </View>
            {isWideLayout && tools}
            {answers}
            {!isWideLayout && tools}
          </View>
        </ScrollView>
      )}
      {!isDesktopLayout && <ScrolledHeaderBackground isShown={isPast} />}
    </BodyContainer>
  );
}

/**
 * The picture and gradient come first and fill the banner, so the text is painted over them. At
 * the side the hero brings its own back button, because the navigation header is hidden there. On
 * top of the page it adds 44 to the safe area inset, which keeps the text clear of the transparent
 * header: an inset of 20 gives a padding of 64.
 */
function Hero({ height, isSide = false }: { height?: number; isSide?: boolean }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={isSide ? styles.sideHero : [styles.hero, { minHeight: height, paddingTop: top + 44 }]}>
      <Picture source={background} contentFit="cover" style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={gradients.navyToTransparentToNavy}
        locations={[0, 0.3, 1]}
        style={StyleSheet.absoluteFill}
      />
      {isSide && (
        <IconButton icon="chevron-back" label={t('common.back')} onPress={() => goBack()} style={styles.back} />
      )}
      <LinearGradientText
        accessibilityRole="header"
        text={t('help.hello')}
        fontSize={isSide ? 40 : 32}
        colors={['#CEB0F6', '#FFA8A8']}
      />
      <Text style={styles.description}>{t('help.description')}</Text>
    </View>
  );
}

/**
 * The transparent header colour lets the hero show through until the scrolled background appears.
 * The content style is shared by both layouts, so a change to its width or padding affects the
 * desktop column and the scrolling page alike.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: palette.transparent },
  sides: { flex: 1, flexDirection: 'row' },
  side: { flex: 1 },
  content: {
    width: '100%',
    maxWidth: CONSTRAINED_WIDTH + 160,
    alignSelf: 'center',
    gap: 28,
    paddingHorizontal: 16,
    paddingTop: 24,
    paddingBottom: 64,
  },
  pair: { flexDirection: 'row', gap: 16 },
  hero: { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 16 },
  sideHero: { width: '45%', justifyContent: 'flex-end', padding: 40 },
  back: { position: 'absolute', top: 20, left: 20, backgroundColor: palette.blackAlpha[40] },
  description: { ...TEXT_SIZES[18], color: palette.white },
});
