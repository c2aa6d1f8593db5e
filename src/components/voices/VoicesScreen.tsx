/*
 * Puts the public voices, the user's own voices and the user's generated speech on three tabs. It
 * holds the state that the tabs share, namely the search text and the voice filters, so switching
 * tabs keeps both. Route parameters choose the first tab and the starting language. The screen can
 * also act as a picker for the screen that opened it, and the mode parameter then decides whether
 * a voice or a piece of speech is handed back.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CreationShortcuts } from '@/components/gallery/CreationShortcuts';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { SearchField } from '@/components/kit/form/SearchField';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { TabPages } from '@/components/kit/tabs/TabPages';
import { useReturnSelectionToOpener } from '@/components/kit/useReturnSelectionToOpener';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { i18n } from '@/config/i18n';
import { useAppSelector } from '@/redux/store';
import type { AudioGeneration, TtsVoice } from '@/types/voice';
import { AudioGenerationScene } from './AudioGenerationScene';
import { useOwnAudioGenerations } from './useOwnAudioGenerations';
import { useOwnVoiceCount, type VoiceFilterValues } from './useVoices';
import { VOICES_MAX_WIDTH, VoiceListTab } from './VoiceListTab';

interface Params {
  languageCode?: string;
  /**
   * Compared with the known tab keys; any other value is ignored.
   */
  tab?: string;
  /** "select" picks generated speech instead of a voice. */
  mode?: string;
  /** Id of generated speech that a notification has linked to. */
  openMediaId?: string;
}

/**
 * The order here is the order on screen. The Tab type is derived from this list, and the titles
 * below must have an entry for each key.
 */
const TABS = ['public', 'my', 'generations'] as const;
type Tab = (typeof TABS)[number];
const TAB_WIDTH = 126;

/**
 * Drops the region, so 'pt-BR' becomes 'pt' and a plain 'en' stays 'en'. split returns at least
 * one element for a text separator, which is why the assertion holds.
 */
const languageOf = (code: string) => code.split('-')[0]!;

export function VoicesScreen() {
  const { t } = useTranslation();
  const params = useRouteParams<Params>();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Waits until sign-in has settled, so a user whose session is still being restored does not see
  // the sign-in prompt flash up.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const handBack = useReturnSelectionToOpener<TtsVoice | AudioGeneration>();
  // The mode counts only if there is an opener to return to. With "select" in the route but no
  // opener, the screen works as an ordinary browser.
  const isForAudioGenerations = params.mode === 'select' && handBack !== null;
  const search = useSearchText();
  // Worked out on the first render only, so later parameter changes do not pull the user off a
  // chosen tab. A valid tab parameter wins over openMediaId: 'my' together with a media id opens
  // 'my', while the id alone opens 'generations'.
  const [tab, setTab] = useState<Tab>(
    () => TABS.find(key => key === params.tab) ?? (params.openMediaId ? 'generations' : 'public'),
  );
  // The || operator also skips an empty string, so the route's code, then the interface language,
  // then 'en' is tried. The filters always hold a language from the start, as the filter type
  // needs one.
  const [wish, setWish] = useState<VoiceFilterValues>({
    language: languageOf(params.languageCode || i18n.language || 'en'),
  });
  // Counted with the current filters, so the number in the tab title follows them.
  const own = useOwnVoiceCount(userId, wish);
  const audioGenerations = useOwnAudioGenerations(search.term);

  // One element is used in all three tabs, which is why they show the same search text.
  const header = (
    <View style={styles.head}>
      <CreationShortcuts mediaType="speech" />
      <SearchField label={t('voice.search.placeholder')} value={search.text} onChangeText={search.setText} />
    </View>
  );
  // An unknown count leaves the title bare, while 0 is shown as "(0)", so a number still loading
  // is not mistaken for none.
  const counted = (title: string, count: number | undefined) => (count === undefined ? title : `${title} (${count})`);
  const titles = {
    public: t('voice.tabs.community'),
    my: counted(t('voice.tabs.myVoice'), own.count),
    generations: counted(t('voice.tabs.myGenerations'), audioGenerations.total),
  };
  // Signed-out users can use the public tab and get the sign-in prompt on the other two. At most
  // one kind of list receives handBack: the speech list in "select" mode, otherwise the voice
  // lists. A null handBack becomes undefined, which the lists read as not picking. The tab width
  // limit is 1120 - 24 = 1096, which leaves out the 12 of padding on either side of the voice
  // list.
  return (
    <BodyContainer avoidKeyboard={false}>
      <TabPages
        tabs={TABS.map(key => ({ key, title: titles[key] }))}
        titleWidth={TAB_WIDTH}
        widest={VOICES_MAX_WIDTH - 24}
        value={tab}
        onChange={setTab}
        render={key =>
          isSignedOut && key !== 'public' ? (
            <SignInPrompt text={t('creation.loginToView')} />
          ) : key === 'generations' ? (
            <AudioGenerationScene
              list={audioGenerations}
              header={header}
              onPick={isForAudioGenerations ? handBack : undefined}
            />
          ) : (
            <VoiceListTab
              isOwn={key === 'my'}
              term={search.term}
              wish={wish}
              onWish={setWish}
              header={header}
              onPick={isForAudioGenerations ? undefined : (handBack ?? undefined)}
              isForRecitals={isForAudioGenerations}
              onCountChanged={own.reload}
            />
          )
        }
      />
    </BodyContainer>
  );
}

const styles = StyleSheet.create({ head: { gap: 12 } });
