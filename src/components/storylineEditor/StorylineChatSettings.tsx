/*
 * Lets an author choose the chat settings and the model that a storyline recommends. The
 * storyline's values are copied into a working copy, which the settings form and the model picker
 * change. Applying writes the copy into the storyline's draft and then finishes, so until then the
 * draft is untouched.
 */
import { type Href, useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { MainSetting } from '@/components/chatSettings/main/MainSetting';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { EditorSubScreen } from '@/components/kit/writing/EditorSubScreen';
import { useEditStoryline } from '@/components/kit/writing/useEditStoryline';
import { useWorkingCopy } from '@/components/kit/writing/useWorkingCopy';
import { api } from '@/helpers/net/api';
import { settingsRecommendedByAuthor } from '@/helpers/story/advisedSettings';
import { pick } from '@/services/pickerNavigation';
import { seedSettings } from '@/services/settings/defaultChatSettings';
import { mergeSettings, removeNullSettings } from '@/services/settings/mergeSettings';
import type { LlmModel, PickedModel } from '@/types/llm';

export function StorylineChatSettings() {
  const { t } = useTranslation();
  const { _storylineId: id } = useRouteParams<{ _storylineId: string }>();
  const edited = useEditStoryline(id);
  const { storyline, draft, isReady } = edited;
  const models = useServerRecord({
    key: 'llms',
    load: async signal => (await api.get<LlmModel[]>('llms', { signal })).data ?? [],
  });
  const isFocused = useIsFocused();
  // Tries a failed model list again when the screen regains focus. The effect depends on the focus
  // alone; with the error as a dependency, a repeated failure could start the next attempt by
  // itself.
  useEffect(() => {
    if (isFocused && models.error) void models.reload();
  }, [isFocused]);
  // No starting value is given until the storyline is ready, so the copy is not seeded from an
  // unloaded record.
  const { copy, change, finish } = useWorkingCopy(
    isReady
      ? { settings: seedSettings(storyline.defaultChatSettings), modelId: storyline._defaultLlmId ?? null }
      : undefined,
    `/storylines/${id}/edit`,
    'chatSettings',
  );

  // These defaults let the code below run while there is no copy yet.
  const { settings = {}, modelId = null } = copy ?? {};

  // A picker closed without a result changes nothing, while a result without a model sets null and
  // so removes the recommendation.
  async function pickModel() {
    const picked = await pick<PickedModel>(`/storylines/llm-picker?selected=${modelId ?? ''}` as Href);
    if (picked) change({ modelId: picked.model?._id ?? null });
  }
  function apply() {
    if (!copy) return;
    // The note about the recommended model is cleared when no model is chosen, since it would
    // describe nothing; otherwise it is left out of the change and stays as it was.
    draft.change({
      defaultChatSettings: settingsRecommendedByAuthor(settings),
      _defaultLlmId: modelId,
      ...(!modelId && { defaultLlmNote: null }),
    });
    // Comes last, after the draft has taken over the values.
    finish();
  }
  return (
    <EditorSubScreen
      hasOwnScroll
      width={720}
      isReady={copy !== undefined}
      error={edited.error}
      reload={edited.reload}
      onReset={() => change({ settings: seedSettings(null), modelId: null })}
      onApply={apply}
    >
      {() => (
        <>
          <StyledText style={styles.about}>{t('storylineDefaultChatSettings.description')}</StyledText>
          <MainSetting
            defaultsMode
            hideCustomPrompts
            hideFunctions
            chatSettingsExpandedByDefault
            chatInfo={null}
            prevPath={`/storylines/${id}/default-chat-settings`}
            settings={removeNullSettings(settings)}
            onSettingsUpdate={async patch => {
              // The form sends just the changed part, which is merged into the whole settings so
              // that the others survive.
              change({ settings: mergeSettings(settings, patch) });
              return true;
            }}
            allLlms={models.value ?? []}
            defaultLlmId={modelId}
            onPressLlmPicker={() => void pickModel()}
          />
        </>
      )}
    </EditorSubScreen>
  );
}

const styles = StyleSheet.create({ about: { paddingTop: 16 } });
