/*
 * Shows the music hub: one screen whose route parameter decides whether discovery, library or
 * search fills the page. Choosing a section only changes that parameter, so the URL remains the
 * single source of the active section. Search text lives in this component rather than in the
 * search section, so it survives a visit to another section. On layouts other than desktop a
 * header adds the back button, the section title and a switch for the floating music button.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchField } from '@/components/kit/form/SearchField';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SEARCH_DEBOUNCE_MS } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { fontSizeToFitLine } from '@/helpers/look/fontSizeToFit';
import { setMusicBallDisabled } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { EmptyMusicList } from '../EmptyMusicList';
import { MusicLibraryScreen } from '../MusicLibraryScreen';
import { MusicPageLayout } from '../MusicPageLayout';
import { isMusicHubSection, MUSIC_HUB_SECTIONS } from '../musicHubSections';
import { MusicDiscovery } from './MusicDiscovery';
import { MusicSearchResults } from './MusicSearchResults';

/**
 * Only the active section is mounted, so changing sections unmounts the previous one along with
 * its local state.
 */
export function MusicHubScreen() {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  const { section, term: initial } = useRouteParams<{ section?: string; term?: string }>();
  // The parameter comes from the URL and may be absent or unknown; ?section=abc, for example,
  // opens home. After this check active is a listed key, so the title lookup below can rely on
  // finding its entry.
  const active = isMusicHubSection(section) ? section : 'home';
  // There are two versions of the search: text follows each keystroke and feeds the field, while
  // term trails it by the debounce pause and drives the request. The route's term prefills both
  // the field and the search, so a link can open results directly. The field takes focus by itself
  // only if it has no text yet, which keeps the keyboard from covering results that were linked
  // to.
  const { text, setText, term } = useSearchText({ pause: SEARCH_DEBOUNCE_MS, initial });
  return (
    <MusicPageLayout active={active} onSelect={section => router.setParams({ section })}>
      {!isDesktopLayout && <Header title={t(MUSIC_HUB_SECTIONS.find(({ key }) => key === active)!.titleKey)} />}
      <View style={[styles.section, isDesktopLayout && styles.wide]}>
        {active === 'home' && <MusicDiscovery />}
        {active === 'library' && <MusicLibraryScreen />}
        {active === 'search' && (
          <>
            <View style={styles.search}>
              <SearchField
                autoFocus={!text}
                label={t('music.search.placeholder')}
                value={text}
                onChangeText={setText}
              />
            </View>
            {term ? (
              <MusicSearchResults query={term} />
            ) : (
              <View style={styles.hint}>
                <EmptyMusicList icon="music-note" text={t('music.hub.searchHint')} />
              </View>
            )}
          </>
        )}
      </View>
    </MusicPageLayout>
  );
}

/**
 * Adds the top safe-area inset to its own padding, so the buttons stay below the status bar or
 * notch. The title's font size is computed from its text, because translated titles differ in
 * length and must fit on one line between two controls.
 */
function Header({ title }: { title: string }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + 8 }]}>
      <IconButton icon="chevron-back" size={26} label={t('common.back')} onPress={() => goBack('/explore')} />
      <View style={styles.words}>
        <Text style={styles.area}>{t('common.music')}</Text>
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          style={[styles.title, { fontSize: fontSizeToFitLine(title, 12, 20) }]}
        >
          {title}
        </Text>
      </View>
      <FloatingButtonSwitch />
    </View>
  );
}

/**
 * Toggles a setting in the Redux store, so other parts of the app that read it follow at once. The
 * setting is stored in the negative: true means the floating button is hidden.
 */
function FloatingButtonSwitch() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isHidden = useAppSelector(({ setting }) => setting.musicBallDisabled);
  function press() {
    // isHidden still holds the value from before the press, here and in the message below. If it
    // was true, false is dispatched and the message says the button was enabled.
    dispatch(setMusicBallDisabled(!isHidden));
    showMessage(t(isHidden ? 'music.hub.ballEnabled' : 'music.hub.ballDisabled'));
  }
  return (
    <PressableElement onPress={press} style={[styles.bubble, isHidden && styles.dimmed]}>
      <Ionicons aria-hidden name={isHidden ? 'eye-off-outline' : 'eye-outline'} size={17} color={palette.white} />
      <Text style={styles.bubbleText}>{t(isHidden ? 'music.hub.showBubble' : 'music.hub.hideBubble')}</Text>
    </PressableElement>
  );
}

/**
 * In words, minWidth 0 lets the title column shrink, so a long title is cut off instead of pushing
 * the switch out of the header.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingBottom: 6, paddingHorizontal: 8 },
  words: { flex: 1, minWidth: 0 },
  area: { ...TEXT_SIZES[12], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  title: { color: palette.white, fontFamily: 'Poppins-Medium', lineHeight: 27 },
  bubble: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 8 },
  dimmed: { opacity: 0.7 },
  bubbleText: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium' },
  section: { flex: 1 },
  wide: { paddingTop: 12 },
  search: { width: '100%', maxWidth: 720, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 10 },
  hint: { flex: 1, justifyContent: 'center' },
});
