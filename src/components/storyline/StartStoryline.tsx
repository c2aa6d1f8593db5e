/*
 * Draws the full-screen page from which a storyline is started. The landing object from
 * useStartStorylinePage holds the record, the progress and the actions, and the render picks a
 * view from it: a spinner while loading, an alert on failure, or the cover with the texts, the
 * persona card and the start button. That last view is stacked in source order: a blurred backdrop
 * on wide layouts, the cover and its veil, the scrolling text with the foot, and the header on
 * top.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Flag } from '@/components/kit/Flag';
import { IconButton } from '@/components/kit/IconButton';
import { KeyboardAvoidingContent } from '@/components/kit/keyboard/KeyboardAvoidingContent';
import { BlurredPicture } from '@/components/kit/look/BlurredPicture';
import { TEXT_ON_PICTURE_STYLE } from '@/components/kit/look/textOnPicture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SiteLogo } from '@/components/shell/SiteLogo';
import { SITE } from '@/config/platform';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { getLocalisedField } from '@/helpers/text/localised';
import { askSelection } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { changeInterfaceLanguage } from '@/services/language';
import type { Storyline } from '@/types/storyline';
import { BackgroundSlideshow } from './BackgroundSlideshow';
import { OriginalLanguageNote } from './OriginalLanguageNote';
import { PersonaCard } from './PersonaCard';
import { StorylineKeyFigures } from './StorylineKeyFigures';
import { START_BUTTON_COLOURS } from './StoryStartDialogs';
import { useStartStorylinePage } from './useStartStorylinePage';

export function StartStoryline() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { isWideLayout } = useLayoutContext();
  const landing = useStartStorylinePage();
  // The storyline can be undefined at this point. The failure view copes with that through
  // coverOf, and the check after it narrows the type for the rest of the render.
  const { storyline, failure, shownName, isBusy } = landing;

  // Loading wins over a failure: if both are set, the spinner shows and not the alert.
  if (landing.isLoading) {
    return (
      <View style={[styles.screen, styles.centre]}>
        <Spinner alone size="large" />
        <Text style={styles.waiting}>{t('storylineStart.loading')}</Text>
      </View>
    );
  }
  // A failure replaces the page even when there is a storyline, whose cover then becomes the
  // backdrop. Retry is offered only if the failure isn't final, and Close is then the quiet second
  // button. On a final failure Close is the sole button and is drawn at full strength. An empty
  // title falls back to a translated one, while the message has no fallback.
  if (failure) {
    return (
      <View style={[styles.screen, styles.centre]}>
        <BackgroundSlideshow images={coverOf(storyline)} />
        <View role="alert" style={styles.alert}>
          <Ionicons name="alert-circle-outline" size={40} color={palette.pink[250]} />
          <Text accessibilityRole="header" style={styles.alertTitle}>
            {failure.title || t('storylineStart.errorTitle')}
          </Text>
          <Text style={styles.alertText}>{failure.message}</Text>
          {!failure.isFinal && <PillButton label={t('common.retry')} onPress={landing.tryAgain} style={styles.close} />}
          <PillButton quiet={!failure.isFinal} label={t('common.close')} onPress={leave} style={styles.close} />
        </View>
      </View>
    );
  }
  // Everything below reads the storyline without a check, so a page that neither loads nor failed
  // but has no record draws nothing.
  if (!storyline) return null;
  // The header starts at top + 12 and is 44 high, so it ends at top + 56, and the scrolling
  // content begins at top + 72 to leave 16 clear. The foot keeps the larger of 16 and the bottom
  // inset: an inset of 34 gives 34, and 0 gives 16. While busy, the start button is disabled and
  // holds just a spinner, which has no words, so it gets a label of its own. A video cover is
  // preferred to the picture, which is still passed along with it.
  return (
    <View style={styles.screen}>
      {isWideLayout && (
        <View aria-hidden style={styles.light}>
          <BlurredPicture source={storyline.cover?.url} />
          <View style={styles.veil} />
        </View>
      )}
      <View style={styles.column}>
        <View style={[StyleSheet.absoluteFill, isWideLayout && SOFT_SIDES]}>
          <View style={styles.cover}>
            {storyline.videoCover?.url ? (
              <LoopingVideoCover videoUrl={storyline.videoCover.url} coverImage={storyline.cover?.url} />
            ) : (
              <BackgroundSlideshow images={coverOf(storyline)} />
            )}
            <View style={styles.coverEnd} />
          </View>
          <View style={styles.veil} />
        </View>
        <KeyboardAvoidingContent>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.content, { paddingTop: top + 72 }]}
          >
            <Text accessibilityRole="header" aria-level={1} style={styles.title}>
              {getLocalisedField(storyline, 'title')}
            </Text>
            <Text style={styles.summary}>{landing.summary}</Text>
            <OriginalLanguageNote storyline={storyline} />
            <StorylineKeyFigures storyline={storyline} />
            <PersonaCard landing={landing} />
          </ScrollView>
          <View style={[styles.foot, { paddingBottom: Math.max(16, bottom) }]}>
            <PressableElement
              label={isBusy ? t('storylineStart.starting') : undefined}
              disabled={isBusy}
              accessibilityState={{ busy: isBusy }}
              onPress={landing.start}
              style={styles.start}
            >
              {isBusy ? (
                <Spinner alone />
              ) : (
                <>
                  <Ionicons aria-hidden name="play" size={22} color={palette.white} />
                  <StyledText size="heading">{t('storylineStart.start')}</StyledText>
                  <View style={styles.startName}>
                    <Text style={styles.startLabel}>{t('storylineStart.myNameIs')}</Text>
                    <Text numberOfLines={1} style={styles.name}>
                      {shownName}
                    </Text>
                  </View>
                </>
              )}
            </PressableElement>
          </View>
        </KeyboardAvoidingContent>
        <Header top={top} />
      </View>
    </View>
  );
}

/**
 * Shared by the header's back button and the Close button of the failure view, so that both leave
 * the page in the same way.
 */
const leave = () => goBack('/explore');

/**
 * Gives the slideshow a list of one picture, or an empty list when the storyline, its cover or the
 * cover's address is missing.
 */
const coverOf = (storyline: Storyline | undefined) => (storyline?.cover?.url ? [storyline.cover.url] : []);

/**
 * Must stay the last child of the column to lie above the scrolling text. Its row spans the width
 * but is box-none, so touches between the buttons reach the content underneath.
 */
function Header({ top }: { top: number }) {
  const { t, i18n: shown } = useTranslation();
  const choose = async () => {
    // The map of languages becomes a list of options keyed by language code: an entry en with the
    // title English would turn into { key: 'en', title: 'English' }. The answer is therefore a
    // code that can be passed straight on.
    const code = await askSelection({
      title: t('profile.changeLanguage'),
      options: Object.entries(SUPPORTED_LANGUAGES).map(([key, title]) => ({ key, title })),
      selectedKey: shown.language,
    });
    // Without a code the language stays as it is.
    if (code) await changeInterfaceLanguage(code);
  };
  return (
    <View style={[styles.header, { top: top + 12 }]}>
      <IconButton icon="chevron-back" label={t('common.back')} onPress={leave} style={styles.round} />
      <View style={styles.brand}>
        <SiteLogo iconSize={28} logoSize={SITE.logoCompact ?? { width: 120, height: 24 }} />
      </View>
      <PressableElement label={t('profile.changeLanguage')} onPress={choose} style={styles.round}>
        <Flag language={shown.language} size={20} />
      </PressableElement>
    </View>
  );
}

/**
 * Fades the left and right edges of the cover over 72 pixels each, so that on wide layouts it
 * blends into the blurred backdrop. In a column 600 pixels wide the picture is fully opaque from
 * 72 to 528.
 */
const SOFT_SIDES = webStyle({
  maskImage: 'linear-gradient(to right, transparent, black 72px calc(100% - 72px), transparent)',
});

/**
 * The cover keeps a ratio of 3 to 5, so a column 300 wide gets a picture 500 high, capped at the
 * column's height. coverEnd turns its last 30% black to hide the lower edge against the black
 * screen, and veil darkens the lower part behind the white texts. In content, flexGrow with
 * flex-end pushes short texts down to the foot, while long ones scroll. In title, textShadowRadius
 * follows the spread style so that it wins. START_BUTTON_COLOURS is read while this module loads,
 * so StoryStartDialogs must not import this module back.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: palette.black },
  light: { ...StyleSheet.absoluteFill, overflow: 'hidden', opacity: 0.7, pointerEvents: 'none' },
  centre: { justifyContent: 'center', gap: 16, padding: 24 },
  waiting: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80] },
  alert: {
    width: '100%',
    maxWidth: 400,
    alignItems: 'center',
    gap: 10,
    padding: 24,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy900Alpha[92],
  },
  alertTitle: { ...TEXT_SIZES[18], color: palette.white, fontFamily: 'Poppins-Bold', textAlign: 'center' },
  alertText: { ...TEXT_STYLES.text, textAlign: 'center' },
  close: { minWidth: 160, marginTop: 8 },
  column: { flex: 1, width: '100%', maxWidth: CONSTRAINED_WIDTH, overflow: 'hidden' },
  veil: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    ...gradientStyle(
      'to bottom',
      `${palette.blackAlpha[0]} 0%`,
      `${palette.blackAlpha[0]} 30%`,
      `${palette.blackAlpha[70]} 55%`,
      `${palette.blackAlpha[95]} 100%`,
    ),
  },
  cover: { width: '100%', maxHeight: '100%', aspectRatio: 3 / 5 },
  coverEnd: {
    ...StyleSheet.absoluteFill,
    ...gradientStyle('to bottom', `${palette.blackAlpha[0]} 70%`, palette.black),
  },
  content: { flexGrow: 1, justifyContent: 'flex-end', gap: 10, paddingHorizontal: 20, paddingBottom: 14 },
  title: {
    color: palette.white,
    fontFamily: 'Poppins-Bold',
    ...TEXT_SIZES[28],
    ...TEXT_ON_PICTURE_STYLE,
    textShadowRadius: 12,
    ...webStyle({ textWrap: 'balance' }),
  },
  summary: {
    ...TEXT_ON_PICTURE_STYLE,
    ...TEXT_SIZES[15],
    color: palette.white,
    fontFamily: 'Roboto-Regular',
    ...webStyle({ textWrap: 'pretty' }),
  },
  header: {
    position: 'absolute',
    right: 16,
    left: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  brand: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[40],
  },
  round: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[40],
  },
  foot: { paddingHorizontal: 20, paddingTop: 4 },
  start: {
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 24,
    borderRadius: 99,
    boxShadow: `0 4px 32px ${palette.brandBlueAlpha[100]}`,
    ...gradientStyle('to right', ...START_BUTTON_COLOURS),
  },
  startName: {
    flexShrink: 1,
    marginLeft: 8,
    paddingLeft: 16,
    borderLeftWidth: 1,
    borderLeftColor: palette.whiteAlpha[40],
  },
  startLabel: { ...TEXT_SIZES[12], color: palette.white },
  name: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Roboto-Bold' },
});
