/*
 * Renders the storyteller settings of a storyline as a stack of cards that read one shared draft
 * record. StorytellerFields builds two helpers, one opening a sub-screen of the storyline and one
 * clearing settings after a confirmation, and passes both to Functions. Edits leave through
 * draft.change as partial records or through the input props from draft.field. Functions and the
 * legacy master exclude each other: a stored _dmConfigId replaces the function links with a locked
 * row, and a filled toolSettings list disables the link that picks a master.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, router } from 'expo-router';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSelection } from '@/components/kit/form/EditSelection';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { FunctionTokenCounts } from '@/helpers/story/functionTokens';
import { askConfirmation } from '@/services/dialogs';
import type { LlmModel } from '@/types/llm';
import type { Storyline } from '@/types/storyline';
import { SettingLink, StorySettingCard, WARNING_AMBER } from './StorySettingCard';
import type { StorylineTabProps } from './storylineDraft';

/**
 * Shared by the function settings and the honor mode. The key is the value stored in the record,
 * the title is the last part of a storylineFunctions translation key. Order matters: it is the
 * order of the honor buttons, and the first entry is the fallback for functionsMode.
 */
const MODES = [
  { key: 'default-off', title: 'modeOff' },
  { key: 'default-on', title: 'modeOn' },
  { key: 'required', title: 'modeRequired' },
] as const;
/**
 * Unlike those in MODES, these titles are shown as they stand and don't pass through t().
 */
const DM_MODES = [
  { key: 'required', title: 'Required' },
  { key: 'optional', title: 'Optional' },
] as const;
/**
 * Counted in characters and handed to the text input as maxLength, so typing stops there.
 */
const LONGEST_NOTE = 500;

/**
 * The tab props bring the storyline id and the draft. The models serve to find a name and icon for
 * the stored model id, and the token counts arrive already calculated.
 */
interface Props extends StorylineTabProps {
  models: readonly LlmModel[];
  functions: FunctionTokenCounts;
}

/**
 * Amber marks a customized setting, white one left at its default. The icon is hidden from screen
 * readers because the text beside it carries the meaning. Taking the name type from the icon
 * component makes a misspelt icon a type error.
 */
const Sign = ({ name, isOn }: { name: ComponentProps<typeof MaterialCommunityIcons>['name']; isOn: boolean }) => (
  <MaterialCommunityIcons aria-hidden name={name} size={22} color={isOn ? WARNING_AMBER : palette.white} />
);

export function StorytellerFields(props: Props) {
  const { t } = useTranslation();
  const { id, draft, models } = props;
  const { record, change, field } = draft;
  // With id "abc" and part "functions" this opens /storylines/abc/functions. The cast is needed
  // because the path is put together at run time, so the compiler won't notice a misspelt part.
  const open = (part: string) => router.push(`/storylines/${id}/${part}` as Href);
  // Returns a press handler instead of acting at once, so the JSX can prepare message and changes
  // while rendering. The changes reach the draft after the user agrees; a refusal leaves the
  // record as it was.
  const reset = (message: string, changes: Partial<Storyline>) => async () => {
    if (await askConfirmation({ message })) change(changes);
  };

  // A default in destructuring replaces undefined but not null, so a null defaultChatSettings
  // passes through here. The ?? {} in the key count below catches that case.
  const { _defaultLlmId: modelId, defaultChatSettings = {}, storytellerPrompt } = record;
  // Undefined both when no id is stored and when the stored id isn't in the list. The card then
  // falls back to the chip icon and the automatic label, but it still counts as customized if an
  // id is stored.
  const model = models.find(({ _id }) => _id === modelId);
  // Counts keys, whatever their values: { a: 1, b: null } gives 2. Zero hides the description
  // line, and the card then looks customized only if a model id is stored.
  const settings = Object.keys(defaultChatSettings ?? {}).length;
  // One filled field of the four is enough. The reset further down sets the same four to null; a
  // field added here but not there would leave the card customized after a reset.
  const hasPicker = Boolean(
    record.mediaPickerPrompt ||
      record.musicPickerPrompt ||
      record.illustrationPickerPrompt ||
      record.mediaPickerModelGroup,
  );
  // The note input depends on a stored model id, but nothing here clears defaultLlmNote when it is
  // hidden. Reset handlers are passed only if there is something to clear, and they write null
  // rather than an empty text.
  return (
    <>
      <StorySettingCard
        title={t('storylineEdit.defaultChatSettings')}
        about={t('storylineEdit.defaultChatSettingsDescription')}
      >
        <SettingLink
          icon={
            model?.iconUrl ? (
              <Picture source={model.iconUrl} style={styles.model} />
            ) : (
              <Ionicons aria-hidden name="hardware-chip-outline" size={22} color={palette.white} />
            )
          }
          label={model?.name ?? t('defaultChatSettings.autoModel')}
          about={settings ? t('storylineEdit.defaultChatSettingsCustomized', { count: settings }) : undefined}
          isCustomized={Boolean(modelId) || settings > 0}
          onPress={() => open('default-chat-settings')}
        />
        {Boolean(modelId) && (
          <EditInput
            title={t('storylineEdit.recommendedLlmNoteTitle')}
            tooltip={t('storylineEdit.recommendedLlmNoteTooltip')}
            {...field('defaultLlmNote')}
            minHeight={80}
            inputProps={{
              multiline: true,
              maxLength: LONGEST_NOTE,
              placeholder: t('storylineEdit.recommendedLlmNotePlaceholder'),
            }}
          />
        )}
      </StorySettingCard>
      <StorySettingCard title={t('storylineEdit.storytellerAi')} about={t('storylineEdit.storytellerAiDescription')}>
        <SettingLink
          icon={<Sign name="feather" isOn={Boolean(storytellerPrompt)} />}
          label={t(storytellerPrompt ? 'storylineEdit.storytellerAiCustomized' : 'storylineEdit.storytellerAiDefault')}
          isCustomized={Boolean(storytellerPrompt)}
          onPress={() => open('storyteller-prompt')}
          onReset={
            storytellerPrompt
              ? reset(t('storylineEdit.storytellerAiClearConfirm'), { storytellerPrompt: null })
              : undefined
          }
        />
      </StorySettingCard>
      <StorySettingCard title={t('storylineEdit.mediaPickerAi')} about={t('storylineEdit.mediaPickerAiDescription')}>
        <SettingLink
          icon={<Sign name="image-search-outline" isOn={hasPicker} />}
          label={t(hasPicker ? 'storylineEdit.mediaPickerAiCustomized' : 'storylineEdit.mediaPickerAiDefault')}
          isCustomized={hasPicker}
          onPress={() => open('media-picker-prompt')}
          onReset={
            hasPicker
              ? reset(t('storylineEdit.mediaPickerAiClearConfirm'), {
                  mediaPickerPrompt: null,
                  musicPickerPrompt: null,
                  illustrationPickerPrompt: null,
                  mediaPickerModelGroup: null,
                })
              : undefined
          }
        />
      </StorySettingCard>
      <Functions {...props} open={open} reset={reset} />
      <HonorModeField draft={draft} />
      <LegacyMaster {...props} />
    </>
  );
}

/**
 * The two helpers come from the parent, so links and confirmations work the same way in all of its
 * cards.
 */
interface FunctionsProps extends Props {
  open: (part: string) => void;
  /**
   * The first call just prepares the handler; the question is asked when the returned function
   * runs.
   */
  reset: (message: string, changes: Partial<Storyline>) => () => Promise<void>;
}

/**
 * A stored _dmConfigId wins over everything else: the locked row is shown even if toolSettings has
 * entries. Without it, the main link comes first, followed by links that depend on which tools are
 * listed.
 */
function Functions({ draft: { record }, functions, open, reset }: FunctionsProps) {
  const { t } = useTranslation();
  const { toolSettings = [], functionsMode, statSchema, codex, _dmConfigId } = record;
  const count = toolSettings.length;
  // Decides whether the rows for the stat schema and the codex appear. Resetting the functions
  // empties toolSettings, so both rows vanish, while statSchema and codex aren't part of that
  // change and stay in the record.
  const has = (id: string) => toolSettings.some(({ toolId }) => toolId === id);
  // Zero gives undefined, so the description line is left out instead of announcing 0 tokens.
  const tokens = (n: number) => (n > 0 ? t('storylineFunctions.tokensShort', { n }) : undefined);
  // A missing or unknown functionsMode is read as 'default-off', so the chip has a title to show.
  // Honor mode treats the same case differently: there, no match means the mode is off.
  const mode = MODES.find(({ key }) => key === functionsMode) ?? MODES[0];
  // The number of configured tools drives the amber sign, the label, the token line, the mode chip
  // and the reset together. The codex row adds index and live tokens; codexReadOnly is left out
  // here, and TokenSummary lists it as outside the context.
  return (
    <StorySettingCard
      title={t('storylineEdit.functionsDmV2')}
      badge="ALPHA"
      about={t('storylineEdit.functionsDescription')}
    >
      {_dmConfigId ? (
        <View style={styles.locked}>
          <Sign name="function-variant" isOn={false} />
          <StyledText style={styles.words}>{t('storylineEdit.functionsDmConflict')}</StyledText>
          <Ionicons aria-hidden name="lock-closed" size={18} color={palette.white} />
        </View>
      ) : (
        <>
          <SettingLink
            icon={<Sign name="function-variant" isOn={count > 0} />}
            label={count ? t('storylineEdit.functionsConfigured', { count }) : t('storylineEdit.functionsDefault')}
            about={count ? tokens(functions.inContext) : undefined}
            facts={
              count > 0 && (
                <View style={styles.chip}>
                  <StyledText
                    size="small"
                    style={{ color: mode.key === 'required' ? WARNING_AMBER : palette.pink[250] }}
                  >
                    {t(`storylineFunctions.${mode.title}`)}
                  </StyledText>
                </View>
              )
            }
            isCustomized={count > 0}
            onPress={() => open('functions')}
            onReset={count ? reset(t('storylineEdit.functionsClearConfirm'), { toolSettings: [] }) : undefined}
          />
          {has('stats-manager') && (
            <SettingLink
              icon={<Sign name="clipboard-text-outline" isOn={Boolean(statSchema?.length)} />}
              label={
                statSchema?.length
                  ? t('storylineFunctions.statSchemaDefined', { n: statSchema.length })
                  : t('storylineFunctions.statSchemaDefine')
              }
              about={tokens(functions.schema)}
              isCustomized={Boolean(statSchema?.length)}
              onPress={() => open('stat-schema')}
            />
          )}
          {has('codex') && (
            <SettingLink
              icon={<Sign name="book-open-variant" isOn={Boolean(codex?.length)} />}
              label={
                codex?.length
                  ? t('storylineFunctions.codexEntries', { n: codex.length })
                  : t('storylineFunctions.codexDefine')
              }
              about={tokens(functions.codexIndex + functions.codexLive)}
              isCustomized={Boolean(codex?.length)}
              onPress={() => open('codex')}
            />
          )}
        </>
      )}
    </StorySettingCard>
  );
}

/** In honor mode, players can't change earlier turns. */
function HonorModeField({ draft: { record, change } }: Pick<Props, 'draft'>) {
  const { t } = useTranslation();
  // Old records may contain other values, which mean off.
  const mode = MODES.find(({ key }) => key === record.honorMode)?.key;
  // All three modes count as enabled, even 'default-off', because the tests ask whether a mode is
  // set and not which one. The button switches between null and 'default-off', so turning honor
  // mode off and on again forgets an earlier 'required'.
  return (
    <Card>
      <View style={styles.head}>
        <Sign name="shield-crown-outline" isOn={mode !== undefined} />
        <StyledText size="title" style={styles.words}>
          {t('storylineFunctions.honorTitle')}
        </StyledText>
        <PillButton
          quiet
          height={40}
          label={t(mode ? 'storylineFunctions.honorEnabled' : 'storylineFunctions.honorEnable')}
          spoken={`${t('storylineFunctions.honorTitle')}: ${t(mode ? 'storylineFunctions.honorEnabled' : 'storylineFunctions.honorEnable')}`}
          labelStyle={mode && { color: WARNING_AMBER }}
          onPress={() => change({ honorMode: mode ? null : 'default-off' })}
        />
      </View>
      <StyledText size="note">{t('storylineFunctions.honorHint')}</StyledText>
      {mode && (
        <>
          <StyledText size="note">{t('storylineFunctions.honorModeHint')}</StyledText>
          <SingleChoiceButtons
            inLine
            label={t('storylineFunctions.honorTitle')}
            options={MODES.map(({ key, title }) => ({ key, title: t(`storylineFunctions.${title}`) }))}
            value={mode}
            onChange={honorMode => change({ honorMode })}
          />
        </>
      )}
    </Card>
  );
}

/**
 * The older game master (a separate model that applies the rules), only for stories that already use one. Its texts are
 * not translated.
 */
function LegacyMaster({ id, draft: { record, change } }: Props) {
  const { t } = useTranslation();
  const { _dmConfigId: masterId, _dmConfigName, dmConfig, dmConfigSnapshot: copy, toolSettings = [] } = record;
  // Uses || so that empty names are skipped too: with _dmConfigName '' and dmConfig.name 'Dungeon'
  // the label is 'Dungeon'. If no name is found, the id decides between 'Custom' and 'Disabled'.
  const name = _dmConfigName || dmConfig?.name || copy?.name || (masterId ? 'Custom' : 'Disabled');
  // Needs both versions, since without the current one there is nothing to offer. A copy at 2 and
  // a config at 3 give "v2 · v3 available"; a copy at 2 alone gives "v2".
  const isOutdated = Boolean(copy?.version && dmConfig?.version && dmConfig.version !== copy.version);
  // The five fields go together. A name or snapshot left behind would still supply the label after
  // the id is gone. Clearing the id also unlocks the function settings, and unlike the resets
  // above this runs without a confirmation.
  const clear = () =>
    change({ _dmConfigId: null, _dmConfigName: null, dmConfig: null, dmConfigSnapshot: null, dmMode: null });
  // Configured tools disable the link but not the remove button, which stands outside it, so a
  // master can still be taken away. The mode selection shows 'optional' while dmMode is unset,
  // without writing that value to the record.
  return (
    <>
      <StorySettingCard
        title="Vovoruv Azuv (Legacy)"
        badge="BETA"
        about="AI game agent — dice rolls, stats, inventory, skills, and rule enforcement"
      >
        <StyledText role="note" style={styles.warning}>
          {t('storylineEdit.dmDeprecatedWarning')}
        </StyledText>
        <View style={styles.head}>
          <View style={styles.words}>
            <SettingLink
              icon={<Sign name="wizard-hat" isOn={Boolean(masterId)} />}
              label={name}
              about={
                copy?.version ? `v${copy.version}${isOutdated ? ` · v${dmConfig?.version} available` : ''}` : undefined
              }
              isCustomized={Boolean(masterId)}
              disabled={toolSettings.length > 0}
              onPress={() =>
                router.push(`/creation/my-dm-configs?pick=true&_storylineId=${id}&selected=${masterId ?? ''}` as Href)
              }
            />
          </View>
          {Boolean(masterId) && <IconButton icon="close-circle" label={`Remove ${name}`} onPress={clear} />}
        </View>
      </StorySettingCard>
      {Boolean(masterId) && (
        <EditSelection
          title="DM Mode"
          tooltip="Should the legacy Vovoruv Azuv be required for this storyline?"
          selection={DM_MODES}
          value={record.dmMode ?? 'optional'}
          onChange={dmMode => change({ dmMode })}
        />
      )}
    </>
  );
}

/**
 * The words style takes the free width of a row, which pushes the lock or button after it to the
 * far end.
 */
const styles = StyleSheet.create({
  model: { width: 24, height: 24, borderRadius: 6 },
  locked: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, opacity: 0.6 },
  words: { flex: 1 },
  chip: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 99, backgroundColor: palette.whiteAlpha[8] },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  warning: { padding: 12, borderRadius: 12, color: palette.pink[200], backgroundColor: palette.redAlpha[10] },
});
