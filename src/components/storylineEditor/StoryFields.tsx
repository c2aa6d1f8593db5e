/*
 * Edits the written part of a storyline: language, category, title, summary, plot and opening
 * messages. All values are read from the shared draft and written back through its `change` or
 * `field`, so nothing typed is kept here. In the simple mode one plot field feeds both the public
 * plot and the one for the storyteller; the advanced mode separates them and adds more fields for
 * the storyteller. The plot and the opening messages share one preview, which fills in the user's
 * tags.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSelection } from '@/components/kit/form/EditSelection';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { FieldRow } from '@/components/kit/form/FieldRow';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { TextLink } from '@/components/kit/TextLink';
import { useIsPreviewBesideField } from '@/components/kit/writing/EditorFrame';
import { STORYLINE_CATEGORIES } from '@/constants/explore';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { replaceUser } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import { changeInterfaceLanguage } from '@/services/language';
import { openLink } from '@/services/openLink';
import type { StorylineDraft, StorylineTabProps } from './storylineDraft';

/**
 * Turns the table of language codes and names into the key and title pairs that the selection
 * field takes.
 */
const LANGUAGES = Object.entries(SUPPORTED_LANGUAGES).map(([key, title]) => ({ key, title }));
/**
 * Matches an opening bracket, at least one character that is no bracket, and a closing one: "<b>"
 * matches, "<>" and "a < b" do not, but "3 < 5 and 7 > 2" does. It has no `g` flag, so `test`
 * keeps no position between calls and the constant can be shared.
 */
const TAG = /<[^<>]+>/;
/**
 * A limit for the output reminder alone; the other two storyteller fields get none.
 */
const OUTPUT_REMINDER_TOKENS = 100;

export function StoryFields({ draft }: StorylineTabProps) {
  const { t } = useTranslation();
  const { record, change, field } = draft;
  // A record without these flags counts as simple mode. There the plot field writes `plot` and
  // `promptPlot` with the same text on each change, and the advanced mode writes them apart.
  const { advancedMode: isAdvanced = false, secretMode: isSecret, plot, promptPlot, languageCode } = record;
  const preview = usePreview(draft);

  // Switching on changes just the flag, since both plots can be kept as they are. Switching off
  // must bring them back to one text, which may cost the author the storyteller's version.
  async function toggleAdvanced() {
    if (!isAdvanced) return change({ advancedMode: true });
    // Equivalent plots lose nothing, so the question is asked when they differ. On a refusal the
    // function returns before any change, and the switch stays on because its value comes from the
    // record.
    const isOne = isEquivalent(plot, promptPlot);
    if (!isOne && !(await askConfirmation({ message: t('storylineEdit.advancedModeWarning') }))) return;
    // The public plot wins. All three values go in one change, so the draft has no moment in
    // simple mode with two different plots; the secret mode is cleared too, as its notice belongs
    // to the advanced field.
    change({ promptPlot: plot, advancedMode: false, secretMode: false });
  }
  /** Warns that text for the storyteller is also public on the story's page, unless the author hides it. */
  const openNotice = isSecret
    ? undefined
    : `${t('storylineEdit.plotUserTooltip')}${t('storylineEdit.secretMode')}: ${t('storylineEdit.secretModeTooltip')}`;
  // The name is both the draft field and the stem of the translation keys: 'reminder' reads
  // `storylineEdit.reminder`, `storylineEdit.reminderTooltip` and
  // `storylineEdit.reminderPlaceholder`. Another name therefore needs all three texts.
  const getStorytellerFieldProps = (name: 'promptGuideline' | 'reminder' | 'aiOutputReminder') => ({
    ...field(name),
    title: t(`storylineEdit.${name}`),
    tooltip: t(`storylineEdit.${name}Tooltip`),
    inputProps: { multiline: true, placeholder: t(`storylineEdit.${name}Placeholder`) },
    showTokenCount: true,
    userTagHelper: true,
  });
  return (
    <>
      {HELP_PAGE_URLS.guides && (
        <View style={styles.guides}>
          <Ionicons aria-hidden name="book-outline" size={18} color={palette.blue[100]} />
          <TextLink
            question={t('storylineEdit.creatorsGuidesNote')}
            label={t('storylineEdit.creatorsGuidesLink')}
            onPress={() => openLink(HELP_PAGE_URLS.guides!)}
          />
        </View>
      )}
      <EditSwitch
        title={t('storylineEdit.advancedMode')}
        tooltip={t('storylineEdit.advancedModeTooltip')}
        value={isAdvanced}
        onValueChange={toggleAdvanced}
      />
      <FieldRow isNarrow>
        <EditSelection
          title={t('storylineEdit.language')}
          tooltip={t('storylineEdit.languageTooltip')}
          selection={LANGUAGES}
          value={languageCode}
          onChange={code => {
            // The choice sets the language of the story and that of the interface together; the
            // draft is changed first and does not wait for the interface.
            change({ languageCode: code });
            void changeInterfaceLanguage(code);
          }}
        />
        <EditSelection
          required
          title={t('storylineEdit.category')}
          tooltip={t('storylineEdit.categoryTooltip')}
          selection={STORYLINE_CATEGORIES.map(key => ({ key, title: t(`storylineEdit.categoryOptions.${key}`) }))}
          value={STORYLINE_CATEGORIES.find(key => key === record.category)}
          onChange={category => change({ category })}
        />
      </FieldRow>
      <EditInput
        required
        title={t('storylineEdit.title')}
        {...field('title')}
        inputProps={{ placeholder: t('storylineEdit.titlePlaceholder') }}
        inputStyles={styles.title}
      />
      <EditInput
        required
        title={t('storylineEdit.plotSummary')}
        tooltip={t('storylineEdit.plotSummaryTooltip')}
        {...field('plotSummary')}
        inputProps={{ multiline: true, placeholder: t('storylineEdit.plotSummaryPlaceholder') }}
        minHeight={80}
        userTagHelper
      />
      <View style={styles.text}>
        <EditInput
          required
          title={t(isAdvanced ? 'storylineEdit.plotUser' : 'storylineEdit.plot')}
          tooltip={
            (isAdvanced ? '' : t('storylineEdit.plotTooltip')) +
            t('storylineEdit.plotUserTooltip') +
            t('storylineEdit.writeUserTooltip', { user: '{{user}}' })
          }
          notice={isAdvanced ? t('storylineEdit.plotUserNotice') : undefined}
          value={plot}
          onChangeText={text => change({ plot: text, ...(!isAdvanced && { promptPlot: text }) })}
          inputProps={{ multiline: true, placeholder: t('storylineEdit.plotPlaceholder') }}
          minHeight={200}
          showTokenCount
          userTagHelper
          {...preview}
        />
        {TAG.test(plot ?? '') && <Note text={t('storylineEdit.htmlRecommendation')} />}
        {!isAdvanced && TAG.test(promptPlot ?? '') && <Note text={t('storylineEdit.htmlPromptWarning')} />}
      </View>
      {isAdvanced && (
        <>
          <View style={styles.text}>
            <EditInput
              required
              title={t('storylineEdit.promptPlot')}
              tooltip={t('storylineEdit.promptPlotTooltip')}
              notice={openNotice}
              {...field('promptPlot')}
              inputProps={{ multiline: true, placeholder: t('storylineEdit.plotPlaceholder') }}
              minHeight={200}
              showTokenCount
            />
            {TAG.test(promptPlot ?? '') && <Note text={t('storylineEdit.htmlPromptWarning')} />}
          </View>
          <EditInput {...getStorytellerFieldProps('promptGuideline')} />
          <EditInput {...getStorytellerFieldProps('reminder')} />
          <EditInput {...getStorytellerFieldProps('aiOutputReminder')} maxTokens={OUTPUT_REMINDER_TOKENS} />
        </>
      )}
      <AlternativeFirstMessages draft={draft} />
    </>
  );
}

/**
 * Returns props to be spread over an input, so that the fields using it show the tags replaced in
 * the same way.
 */
function usePreview({ record }: StorylineDraft) {
  const user = useAppSelector(({ auth }) => auth.user);
  const splitPreview = useIsPreviewBesideField();
  // Full characters come before snapshots, so a snapshot is used when there is no full character.
  // With neither, `first` is undefined.
  const [first] = [...(record.characters ?? []), ...(record.characterSnapshots ?? [])];
  return {
    previewable: true,
    splitPreview,
    // Affects the preview alone; the draft keeps the text with its tags.
    previewTransform: (text: string) => replaceUser(text, user, first, record.languageCode),
  };
}

const Note = ({ text }: { text: string }) => (
  <StyledText size="note" style={styles.note}>
    {text}
  </StyledText>
);

/**
 * Edits a list of opening messages through one input and a row of numbered buttons. The texts are
 * in the draft, and the state here is just the position of the open one.
 */
function AlternativeFirstMessages({ draft }: { draft: StorylineDraft }) {
  const { t } = useTranslation();
  // The preview takes the font size of the user's chat setting, to look as the message would
  // there.
  const fontSize = useAppSelector(({ setting }) => setting.chat.fontSize);
  const preview = usePreview(draft);
  const [at, setAt] = useState(0);
  // Without messages the input still shows an empty text at position 0, and the first character
  // typed creates the entry: [] becomes ['H'].
  const messages = draft.record.firstMessages ?? [];
  const title = t('storylineEdit.firstMessage');
  // Takes the whole new list. Callers build a copy and leave the present array, which belongs to
  // the draft, unchanged.
  const write = (firstMessages: string[]) => draft.change({ firstMessages });

  // A press on another number opens that message; a press on the number already open asks to
  // delete it.
  async function press(i: number) {
    if (i !== at) return setAt(i);
    if (!(await askConfirmation({ message: t('storylineEdit.deleteMessageConfirm') }))) return;
    // Compares positions and not texts, since two messages may be the same and just one of them
    // should go.
    write(messages.filter((_, place) => place !== i));
    // Opens the message before the deleted one: deleting position 2 leads to 1. Deleting position
    // 0 stays at 0, where the next message has moved up.
    setAt(Math.max(0, i - 1));
  }
  // The position serves as key because messages have no id and may repeat; the labels count from
  // 1.
  const toolbar = () => (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.messages}>
      {messages.map((_, i) => (
        <PressableElement
          key={i}
          label={`${title} ${i + 1}`}
          accessibilityState={{ selected: i === at }}
          onPress={() => void press(i)}
          style={[styles.message, i === at && styles.open]}
        >
          <StyledText size="label">{i + 1}</StyledText>
        </PressableElement>
      ))}
      <PressableElement
        label={`${t('storylineEdit.add')}: ${title}`}
        onPress={() => {
          write([...messages, '']);
          // `messages` is still the list from before the addition, so its length is the position
          // of the new entry: with two messages, the third is at 2.
          setAt(messages.length);
        }}
        style={styles.message}
      >
        <Ionicons aria-hidden name="add" size={20} color={palette.white} />
      </PressableElement>
    </ScrollView>
  );
  // The position is the input's key, so switching messages mounts a new input and no inner state,
  // such as a cursor, carries over from one text to another.
  return (
    <EditInput
      key={at}
      required
      title={t('storylineEdit.firstMessages')}
      tooltip={t('storylineEdit.firstMessagesTooltip')}
      topToolbar={toolbar}
      value={messages[at] ?? ''}
      onChangeText={text => write(Object.assign([...messages], { [at]: text }))}
      inputProps={{ multiline: true, placeholder: t('storylineEdit.firstMessagePlaceholder') }}
      minHeight={200}
      showTokenCount
      userTagHelper
      previewFontSize={fontSize}
      {...preview}
    />
  );
}

const styles = StyleSheet.create({
  guides: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: TEXT_SIZES[20].fontSize, minHeight: 56, fontFamily: 'Poppins-Medium' },
  text: { gap: 6 },
  note: { color: palette.goldenrod },
  messages: { gap: 8, paddingBottom: 10 },
  message: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
  },
  open: { borderColor: palette.pink[250], backgroundColor: palette.navy[950] },
});
