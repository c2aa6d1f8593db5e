/*
 * Shows the settings for the generation modes of a chat, or of new chats when `defaultsMode` is
 * set. `useDesk` gathers the settings, model lists, narrator and guarded actions into one context,
 * which the picker and the sections receive as `desk`. The tabs choose which mode's section is
 * shown; switching a mode on in the picker also brings up its section.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { findChosenAdaptationModel } from '@/helpers/story/adaptationModels';
import { useAppSelector } from '@/redux/store';
import { pick } from '@/services/pickerNavigation';
import type { AutoGenMode } from '@/types/chatSettings';
import type { GenerationModel } from '@/types/media';
import type { OnUpdateChat, SettingsTabProps } from '@/types/settingsTabs';
import type { TtsVoice } from '@/types/voice';
import { useBannerScrollHandler } from '../useCollapsingBanner';
import { AdaptationModeTabs } from './AdaptationModeTabs';
import { AutoGenPicker } from './AutoGenPicker';
import type { AdaptationSectionProps, AdaptationSettingsContext } from './adaptationSettingsContext';
import { MusicSection } from './MusicSection';
import { NarrationSection } from './NarrationSection';
import { NarratorVoice } from './NarratorVoice';
import { MangaSection, PictureSection } from './PictureSections';
import { useModelLists } from './useModelLists';
import { VideoSection } from './VideoSection';
import { VisualNovelSection } from './VisualNovelSection';

interface PlayModeTabProps extends SettingsTabProps {
  allImageGenModels?: readonly GenerationModel[];
  onUpdateChat: OnUpdateChat;
  onBindAccount: () => void;
  /** The narrator's voice while the user edits the settings for new chats. */
  defaultNarratorVoice?: TtsVoice | null;
  /**
   * Used in place of `onUpdateChat` when `defaultsMode` is set, as there is no chat then that
   * could store the voice.
   */
  onUpdateDefaultNarratorVoice?: (voice: TtsVoice | null) => void;
}

/**
 * The `Record` type demands a section for each mode, so a mode added to `AutoGenMode` doesn't
 * compile until it has one here.
 */
const SECTIONS: Record<AutoGenMode, (props: AdaptationSectionProps) => React.ReactNode> = {
  narration: NarrationSection,
  lightnovel: PictureSection,
  manga: MangaSection,
  'visual-novel': VisualNovelSection,
  music: MusicSection,
  video: VideoSection,
};
/**
 * The order decides, not that of the chat's own list: a chat with video and manga opens on manga.
 * Music isn't listed, so a chat with music alone opens on narration.
 */
const MODES_BY_OPENING_PRIORITY: readonly AutoGenMode[] = ['narration', 'lightnovel', 'manga', 'visual-novel', 'video'];

export function AdaptationSettingsTab(props: PlayModeTabProps) {
  const { t } = useTranslation();
  // Set when the user was sent here to set up reading aloud.
  const { missing } = useRouteParams<{ missing?: string }>();
  const context = useDesk(props);
  const onScroll = useBannerScrollHandler();
  const { autoGenModes = [] } = props.settings;
  // Worked out once, when the tab mounts. Later changes to the active modes don't move the user to
  // another section by themselves.
  const [mode, setMode] = useState(
    () => MODES_BY_OPENING_PRIORITY.find(one => autoGenModes.includes(one)) ?? 'narration',
  );
  const Section = SECTIONS[mode];
  // The narrator card at the top appears only if the route asks for it, and goes away once a voice
  // is set.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={styles.cards}
    >
      {missing === 'narrator' && !context.narrator.voice && (
        <Card title={t('chatSettings.playMode.narrationModeTitle')} description={t('chat.selectNarratorVoice')}>
          <NarratorVoice desk={context} />
        </Card>
      )}
      <AutoGenPicker desk={context} onSwitchedOn={setMode} />
      <AdaptationModeTabs value={mode} onChange={setMode} />
      <Section key={mode} desk={context} />
    </ScrollView>
  );
}

/**
 * Builds the context for the sections and hides from them whether a chat or the defaults are being
 * edited.
 */
function useDesk({
  chatInfo,
  settings,
  onSettingsUpdate,
  onUpdateChat,
  onBindAccount,
  defaultsMode,
  defaultNarratorVoice,
  onUpdateDefaultNarratorVoice,
}: PlayModeTabProps): AdaptationSettingsContext {
  const user = useAppSelector(({ auth }) => auth.user);
  const lists = useModelLists();
  // Wraps an action so that an anonymous user is asked to bind an account and the action doesn't
  // run. The wrapper returns nothing, so callers can't wait for the result.
  const guarded: AdaptationSettingsContext['guarded'] =
    act =>
    (...args) =>
      void (user?.isAnonymous ? onBindAccount() : act(...args));

  // Models with a single voice support only narration, whatever the setting says.
  const speaker = findChosenAdaptationModel(lists.speech.models, 'speech', settings);
  // A missing `ttsMode` counts as narration and needs no correction. As long as no speech model is
  // found, nothing is judged to be too much.
  const isTooMuch = Boolean(speaker && !speaker.audioBookReady && (settings.ttsMode ?? 'narration') !== 'narration');
  useEffect(() => {
    // Writes the correction into the settings, so that the stored mode matches what the model can
    // do. It doesn't pass through `guarded`, because the user hasn't pressed anything that should
    // ask for an account.
    if (isTooMuch) void onSettingsUpdate({ ttsMode: 'narration' });
  }, [isTooMuch]);

  // The defaults take the whole voice, a chat only its id. Passing null removes the narrator in
  // both cases.
  const setNarrator = (voice: TtsVoice | null) =>
    defaultsMode ? onUpdateDefaultNarratorVoice?.(voice) : onUpdateChat({ _narratorTTSVoiceId: voice?._id ?? null });

  async function chooseNarrator() {
    // The defaults belong to no chat, so the voice list isn't narrowed to a language there.
    const languageCode = defaultsMode ? undefined : chatInfo?.languageCode;
    const voice = await pick<TtsVoice>({ pathname: '/voices', params: { languageCode } });
    // Leaving the picker without a choice changes nothing, neither the setting nor the voice.
    if (!voice) return;
    // Choosing a narrator also switches on the voice for visual novels; removing the narrator
    // doesn't switch it off.
    void onSettingsUpdate({ visualNovelVoice: true });
    await setNarrator(voice);
  }

  // `change` is guarded, whereas `onSettingsUpdate` is handed on as it came. `chatInfo` is null
  // for the defaults, so sections must cope without a chat.
  return {
    chatInfo: defaultsMode ? null : chatInfo,
    settings,
    change: guarded((patch, immediate) => onSettingsUpdate(patch, immediate)),
    onSettingsUpdate,
    guarded,
    lists,
    narrator: {
      voice: defaultsMode ? defaultNarratorVoice : chatInfo?.narratorVoice,
      choose: guarded(chooseNarrator),
      remove: guarded(() => setNarrator(null)),
    },
  };
}

const styles = StyleSheet.create({ cards: { gap: 16, padding: 12, paddingBottom: 48 } });
