/*
 * Edits the storyteller prompt of a storyline. The text starts from the storyline's own prompt or,
 * without one, from the platform's standard prompt, and is held in a working copy that typing and
 * resetting change. Applying stores it in the storyline draft and then finishes the copy. The
 * standard text is needed throughout: as the starting text, as the target of a reset, and to tell
 * whether the prompt is customized.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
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
import { PromptCustomizedBadge, PromptField } from './PromptParts';

const MAX_TOKENS = 10_000;
/**
 * In characters. Set against 10,000 tokens this leaves 6.4 characters per token, so a text whose
 * tokens are shorter on average reaches the token limit first.
 */
const MAX_LENGTH = 64_000;

export function StorytellerPromptScreen() {
  const { t } = useTranslation();
  const { _storylineId: id } = useRouteParams<{ _storylineId: string }>();
  const edited = useEditStoryline(id);
  const { storyline, draft, isReady } = edited;
  const house = useServerRecord({
    key: 'storyteller',
    // A missing prompt becomes an empty string, so a finished load never gives undefined. The
    // check for isKnown relies on that.
    load: async signal => (await api.get('storylines/tools/storyteller-prompt', { signal })).data.prompt?.trim() ?? '',
  });
  // Empty both while loading and when the server has no standard prompt, so it can't be used to
  // tell whether loading is done.
  const standard = house.value ?? '';
  // Compares with undefined because an empty standard prompt is a valid answer; a truth test would
  // keep the screen waiting for good in that case.
  const isKnown = house.value !== undefined && isReady;
  const { copy, change, finish } = useWorkingCopy(
    isKnown ? { text: storyline.storytellerPrompt || standard } : undefined,
    `/storylines/${id}/edit`,
    'storytellerPrompt',
  );
  const text = copy?.text ?? '';
  // Counted on every render, also before the copy exists, when the text is empty. A text of
  // exactly 10,000 tokens can still be applied.
  const isOver = useTokenCount(text) > MAX_TOKENS;

  // Saves the text through customTextOrNull, the same call that feeds the badge, so what the badge
  // shows agrees with what is stored. The draft is changed before the copy is finished.
  function apply() {
    if (isOver) return;
    draft.change({ storytellerPrompt: customTextOrNull(text, standard) });
    finish();
  }
  // The storyline's error takes precedence, and the retry reloads whichever record the shown error
  // belongs to. Resetting touches the working copy alone and still has to be applied. The guide
  // steps are numbered by position, so "1." is index 0; using the index as key works because the
  // list is fixed. The template tags are passed in as values so that i18next prints them and
  // doesn't take them for its own variables.
  return (
    <EditorSubScreen
      isReady={copy !== undefined}
      error={edited.error ?? house.error}
      reload={edited.error ? edited.reload : house.reload}
      canApply={!isOver}
      onReset={() => change({ text: standard })}
      onApply={apply}
    >
      {() => (
        <>
          <View style={styles.head}>
            <MaterialCommunityIcons aria-hidden name="feather" size={24} color={palette.blue[100]} />
            <StyledText style={styles.description}>{t('storytellerPrompt.description')}</StyledText>
          </View>
          <PromptCustomizedBadge isCustomized={customTextOrNull(text, standard) !== null} />
          <CollapsibleGuide title={t('storytellerPrompt.guideTitle')}>
            {[
              t('storytellerPrompt.guideStep1'),
              t('storytellerPrompt.guideStep2'),
              t('storytellerPrompt.guideSfw', {
                sfwOpen: '{{#sfw}}',
                sfwClose: '{{/sfw}}',
                nsfwOpen: '{{#nsfw}}',
                nsfwClose: '{{/nsfw}}',
              }),
              t('storytellerPrompt.guideOutputFormat'),
              t('storytellerPrompt.guideStep3'),
              t('storytellerPrompt.guideVars', { userVar: '{{user}}' }),
            ].map((step, i) => (
              <StyledText key={i} size="note">{`${i + 1}. ${step}`}</StyledText>
            ))}
            <Tip>{t('storytellerPrompt.guideTip')}</Tip>
          </CollapsibleGuide>
          <PromptField
            title={t('storytellerPrompt.promptTitle')}
            value={text}
            onChangeText={text => change({ text })}
            maxTokens={MAX_TOKENS}
            maxLength={MAX_LENGTH}
            minHeight={420}
            overLimit={t('storytellerPrompt.overLimit', { max: MAX_TOKENS })}
          />
        </>
      )}
    </EditorSubScreen>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  description: { flex: 1 },
});
