/*
 * Lays out the main tab of the chat settings as one scrolling column of cards, either for a chat
 * or, in defaultsMode, for the default settings. It resolves the model once and passes it on with
 * the typed context limit in a shared section object, so that the cards agree on both. Parts that
 * need a real chat, such as memory, characters and action buttons, are left out in defaultsMode or
 * while chatInfo is missing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { MemorySection } from '@/components/memory/MemorySection';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { honorModeOffered } from '@/helpers/story/honorMode';
import { ChatCharacters } from '../sheets/ChatCharacters';
import { GenerationSettingsCard } from '../sheets/GenerationSettingsCard';
import { useBannerScrollHandler } from '../useCollapsingBanner';
import { ChatActionButtons } from './ChatActionButtons';
import { CustomPromptsCard } from './CustomPromptsCard';
import { GameMasterCards } from './GameMasterCards';
import { HonorModeCard } from './HonorModeCard';
import { ModelSection } from './ModelSection';
import type { MainSectionProps, MainSettingProps } from './mainSettingProps';
import { StorytellerFunctionCards } from './StorytellerFunctionCards';
import { useScrollToMemory } from './useScrollToMemory';

export function MainSetting(props: MainSettingProps) {
  const { chatInfo, settings, onSettingsUpdate, defaultsMode = false, allLlms = [], defaultLlmId = null } = props;
  // The id from the route stands in for chatInfo._id where the memory section needs a chat id and
  // chatInfo has none.
  const { _chatId } = useRouteParams<{ _chatId: string }>();
  const stored = settings.contextLimitOverride;
  const [limitText, onLimitText] = useTypedNumber(stored);
  const memory = useScrollToMemory(!defaultsMode);
  const onScroll = useBannerScrollHandler();
  // Defaults mode looks the model up by id, so it stays null while no default is chosen or the id
  // isn't in allLlms. A chat uses the model that came with chatInfo.
  const model = (defaultsMode ? allLlms.find(({ _id }) => _id === defaultLlmId) : chatInfo?.llm) ?? null;
  // The text being typed lives here, not in the generation card, because the model card's context
  // estimate must follow it before it is saved. The spread comes first so that the values after it
  // win.
  const section: MainSectionProps = { ...props, model, limitText, onLimitText };
  // Without a default model there is nothing to attach generation settings to, so that card is
  // hidden in defaultsMode until one is picked.
  const isWritable = !defaultsMode || defaultLlmId !== null;
  return (
    <ScrollView
      ref={memory.scroll}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={styles.sections}
    >
      <ModelSection {...section} />
      {chatInfo && !defaultsMode && <GameMasterCards {...section} chatInfo={chatInfo} />}
      {honorModeOffered(chatInfo) && !defaultsMode && (
        <HonorModeCard chatInfo={chatInfo!} {...{ settings, onSettingsUpdate }} />
      )}
      {!props.hideCustomPrompts && <CustomPromptsCard {...{ chatInfo, settings, onSettingsUpdate, defaultsMode }} />}
      {isWritable && <GenerationSettingsCard {...section} />}
      {!props.hideFunctions && <StorytellerFunctionCards {...section} />}
      {!defaultsMode && chatInfo && (
        <>
          <TutorialTarget id="memorySection" borderRadius={16} onLayout={memory.onLayout}>
            <MemorySection
              chatId={chatInfo._id ?? _chatId}
              chatInfo={chatInfo}
              isExpanded={memory.isExpanded}
              onToggleExpanded={memory.toggle}
              onSettingsUpdate={onSettingsUpdate}
              onGoToMessage={props.onGoToMessage}
              onFocusList={memory.scrollTo}
              allLlms={allLlms}
            />
          </TutorialTarget>
          <ChatCharacters {...section} />
          <ChatActionButtons {...props} chatInfo={chatInfo} />
        </>
      )}
    </ScrollView>
  );
}

/** A value from elsewhere replaces the typed text only if the number differs. */
function useTypedNumber(value: number | null | undefined) {
  // 0, null and undefined all appear as an empty field.
  const [text, setText] = useState(value ? String(value) : '');
  const [known, setKnown] = useState(value);
  // Setting state during render makes React render again at once, before the outdated text reaches
  // the screen. Recording the new value in known ends the repetition.
  if (value !== known) {
    setKnown(value);
    // Typing "0500" may store 500; the numbers match, so the text stays as typed. If the stored
    // value then becomes 800, the text turns into "800". An empty field counts as 0 and therefore
    // matches a cleared limit.
    if (Number(text) !== (value ?? 0)) setText(value ? String(value) : '');
  }
  return [text, setText] as const;
}

const styles = StyleSheet.create({ sections: { gap: 16, padding: 12, paddingBottom: 48 } });
