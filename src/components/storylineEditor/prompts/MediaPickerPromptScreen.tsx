/*
 * Edits the three media picker prompts of a storyline and the model that runs them. It loads the
 * storyline and the platform's standard texts, and merges them into a working copy once both have
 * arrived. Typing, choosing a model and resetting change that copy alone. Applying writes the
 * result to the storyline draft, with null for the default model, and then finishes the working
 * copy. Texts over their token limit block applying.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useTokenCount } from '@/components/kit/form/useTokenCount';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { CollapsibleGuide, Tip } from '@/components/kit/writing/CollapsibleGuide';
import { EditorSubScreen } from '@/components/kit/writing/EditorSubScreen';
import { useEditStoryline } from '@/components/kit/writing/useEditStoryline';
import { useWorkingCopy } from '@/components/kit/writing/useWorkingCopy';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { customTextOrNull } from '@/helpers/story/customText';
import { hasIllustrations } from '@/helpers/story/mediaPicker';
import type { MediaPickerDefaults } from '@/types/answers/writing';
import { MediaPickerModelList } from './MediaPickerModelList';
import { PromptCustomizedBadge, PromptField, PromptNotice } from './PromptParts';

/**
 * Limits in tokens. The keys match the text fields of the working copy, so one name finds both the
 * text and its limit.
 */
const MAX_TOKENS = { prompt: 2000, music: 1000, illustration: 1000 };
/**
 * Limit in characters for each field, enforced while typing. It is separate from the token limits:
 * a text of 16,000 characters or fewer can still have too many tokens.
 */
const MAX_LENGTH = 16_000;

export function MediaPickerPromptScreen() {
  const { t } = useTranslation();
  const { _storylineId: id } = useRouteParams<{ _storylineId: string }>();
  const edited = useEditStoryline(id);
  const { storyline, draft, isReady } = edited;
  const house = useServerRecord<MediaPickerDefaults>({
    key: 'media picker',
    load: async signal => (await api.get('storylines/tools/media-picker-prompt', { signal })).data,
  });
  const standard = house.value;
  // The copy stays undefined until both the storyline and the standard texts are there. Starting
  // it earlier would fill the fields with blanks in place of the stored or standard text. An empty
  // or missing stored prompt shows the standard one, so the user always edits the text that
  // applies.
  const { copy, change, finish } = useWorkingCopy(
    standard && isReady
      ? {
          prompt: storyline.mediaPickerPrompt || standard.prompt || '',
          music: storyline.musicPickerPrompt || standard.musicPrompt || '',
          illustration: storyline.illustrationPickerPrompt || standard.illustrationPrompt || '',
          modelGroup: storyline.mediaPickerModelGroup ?? null,
        }
      : undefined,
    `/storylines/${id}/edit`,
    'mediaPrompts',
  );
  // These defaults cover the renders before the copy exists, because the token counts below have
  // to be computed on every render.
  const { prompt = '', music = '', illustration = '', modelGroup = null } = copy ?? {};
  // The counts are collected in an array and not joined with `||`. useTokenCount is a hook, and
  // short-circuiting would skip later calls as soon as one text is too long, which breaks React's
  // rule that hooks run in the same order on every render.
  const isOver = [
    useTokenCount(prompt) > MAX_TOKENS.prompt,
    useTokenCount(music) > MAX_TOKENS.music,
    useTokenCount(illustration) > MAX_TOKENS.illustration,
  ].includes(true);
  const { models = [], model, fallbackModel } = standard ?? {};
  // Undefined while loading, or if no model is flagged as the default.
  const usual = models.find(({ mediaPickerDefault }) => mediaPickerDefault);
  // The values to store, worked out on every render because the badge needs them too: a text that
  // yields null counts as not customized.
  const own = {
    mediaPickerPrompt: customTextOrNull(prompt, standard?.prompt ?? ''),
    musicPickerPrompt: customTextOrNull(music, standard?.musicPrompt ?? ''),
    illustrationPickerPrompt: customTextOrNull(illustration, standard?.illustrationPrompt ?? ''),
  };

  // Puts the standard texts and the default model into the working copy. The draft keeps its old
  // values until the user applies.
  const reset = () =>
    change({
      prompt: standard?.prompt ?? '',
      music: standard?.musicPrompt ?? '',
      illustration: standard?.illustrationPrompt ?? '',
      modelGroup: null,
    });
  function apply() {
    // Repeats the condition behind canApply, so a text that is too long can't reach the draft
    // however this is called.
    if (isOver) return;
    // Choosing the default model explicitly is stored like choosing none. With a default group
    // "g1", both "g1" and null are saved as null, and "g2" is saved as it is.
    draft.change({ ...own, mediaPickerModelGroup: modelGroup === usual?.group ? null : modelGroup });
    finish();
  }
  // Builds the props that the three prompt fields share. The name serves as the key in the working
  // copy and in MAX_TOKENS, so a new field needs an entry in both.
  const field = (name: 'prompt' | 'music' | 'illustration', value: string, minHeight: number) => ({
    value,
    onChangeText: (text: string) => change({ [name]: text }),
    maxTokens: MAX_TOKENS[name],
    maxLength: MAX_LENGTH,
    minHeight,
    overLimit: t('mediaPickerPrompt.overLimit', { max: MAX_TOKENS[name] }),
  });
  // If both loads fail, the storyline's error is shown first and the retry reloads the storyline;
  // the standard texts get their turn after that. The placeholders in double braces are passed to
  // the translation as values because i18next would treat them as its own variables if they stood
  // in the translated text.
  return (
    <EditorSubScreen
      isReady={copy !== undefined}
      error={edited.error ?? house.error}
      reload={edited.error ? edited.reload : house.reload}
      canApply={!isOver}
      onReset={reset}
      onApply={apply}
    >
      {() => (
        <>
          <StyledText>{t('mediaPickerPrompt.description')}</StyledText>
          <PromptCustomizedBadge isCustomized={Boolean(modelGroup) || Object.values(own).some(Boolean)} />
          <CollapsibleGuide title={t('mediaPickerPrompt.guideTitle')}>
            <StyledText size="note">{`1. ${t('mediaPickerPrompt.guideStep1')}`}</StyledText>
            <StyledText size="note">{t('mediaPickerPrompt.guideIllustration')}</StyledText>
            <StyledText size="note">{`2. ${t('mediaPickerPrompt.guideStep2')}`}</StyledText>
            <View style={styles.example}>
              <StyledText size="small" style={styles.mono}>
                {t('mediaPickerPrompt.guideExample')}
              </StyledText>
            </View>
            <StyledText size="note">{`3. ${t('mediaPickerPrompt.guideStep3')}`}</StyledText>
            <StyledText size="note">
              {`4. ${t('mediaPickerPrompt.hint', {
                charVar: '{{characterOptions}}',
                bgVar: '{{backgroundOptions}}',
                illVar: '{{illustrationOptions}}',
                musicVar: '{{musicOptions}}',
              })}`}
            </StyledText>
            {model && (
              <StyledText size="note">{`5. ${t('mediaPickerPrompt.guideModel', { model, fallback: fallbackModel })}`}</StyledText>
            )}
            <StyledText size="note">{t('mediaPickerPrompt.guideIsolation')}</StyledText>
            <Tip>{t('mediaPickerPrompt.guideTip')}</Tip>
          </CollapsibleGuide>
          {models.length > 0 && (
            <MediaPickerModelList
              models={models}
              usual={usual}
              usualName={model}
              chosen={modelGroup}
              onChoose={modelGroup => change({ modelGroup })}
            />
          )}
          <PromptField title={t('mediaPickerPrompt.promptTitle')} {...field('prompt', prompt, 320)} />
          <View>
            <PromptField title={t('mediaPickerPrompt.musicPromptTitle')} {...field('music', music, 200)} />
            {!storyline._musicPlaylistIds?.length && <PromptNotice>{t('mediaPickerPrompt.musicNotUsed')}</PromptNotice>}
          </View>
          <View>
            <PromptField
              title={t('mediaPickerPrompt.illustrationPromptTitle')}
              {...field('illustration', illustration, 200)}
            />
            {!hasIllustrations(storyline) && <PromptNotice>{t('mediaPickerPrompt.illustrationNotUsed')}</PromptNotice>}
          </View>
        </>
      )}
    </EditorSubScreen>
  );
}

const styles = StyleSheet.create({
  example: { padding: 12, borderRadius: 12, backgroundColor: palette.blackAlpha[30] },
  mono: { fontFamily: 'monospace' },
});
