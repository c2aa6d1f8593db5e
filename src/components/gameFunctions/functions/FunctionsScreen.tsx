/*
 * Loads a storyline, the tool catalogue and the image models, and lets a writer set up the tools
 * through a working copy of settings, mode, prompt and reminder. Cards and fields change that
 * copy, and the token summary and limits are worked out from it on each render. Applying writes
 * the copy to the storyline's draft and then finishes. Presets, resets and image model choices
 * skip that step and reach the draft at once. The stat schema and codex are only read from the
 * storyline here, and their rows lead to separate routes.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { buildImageModelOptions, imageModelCost } from '@/components/chatSettings/imageModelOptions';
import { useTokenCount } from '@/components/kit/form/useTokenCount';
import { useTokenizerReady } from '@/components/kit/form/useTokenizerReady';
import { PillButton } from '@/components/kit/PillButton';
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
import { computeFunctionsTokenSummary } from '@/helpers/story/functionTokens';
import {
  DEFAULT_STORY_FUNCTION_SETTINGS,
  DISABLED_LEGACY_GAME_MASTER_FIELDS,
  FUNCTION_MODES,
  instructionOfTool,
  isCustomToolInstruction,
  selectToolSettingsToSave,
  type ToolSettingChange,
  updateToolSetting,
} from '@/helpers/story/toolSettings';
import { countTokens } from '@/helpers/text/tokens';
import { askConfirmation, askSelection } from '@/services/dialogs';
import type { AiTool } from '@/types/functions';
import type { GenerationModel } from '@/types/media';
import type { Storyline } from '@/types/storyline';
import { FunctionPresetList } from './FunctionPresetList';
import { FunctionSetupFields } from './FunctionSetupFields';
import { FunctionSetupTokenSummary } from './FunctionSetupTokenSummary';
import type { FunctionPreset } from './presets/functionPreset';
import type { FunctionSetupValues } from './setup';
import { FunctionSetupRow, FunctionSetupSection } from './setupRows';
import { MAX_INSTRUCTION_TOKENS, ToolCard } from './ToolCard';
import { ToolCatalogueSheet } from './ToolCatalogueSheet';

/**
 * Limits in tokens, not characters. Going over either one blocks apply, and both are also handed
 * to the setup fields, so the two places work with the same numbers.
 */
const PROMPT_TOKENS = 10_000;
const REMINDER_TOKENS = 100;

/**
 * A response without data counts as an empty catalogue. One id is filtered out here, so the rest
 * of the screen never meets that tool, neither as a card nor in the sheet.
 */
const readTools = async (signal: AbortSignal) =>
  ((await api.get<AiTool[]>('ai-tools', { signal })).data ?? []).filter(({ id }) => id !== 'vovoruv-azuv');

async function readModels(signal: AbortSignal) {
  const { data } = await api.get<GenerationModel[]>('/image-generation/models', { signal });
  // A model that lists no actions counts as able to do nothing, and every wanted action must be
  // present: one with 'generate' alone can serve for illustrations but not for portraits, which
  // also need 'edit'.
  const can = ({ actions = [] }: GenerationModel, ...wanted: NonNullable<GenerationModel['actions']>) =>
    wanted.every(action => actions.includes(action));
  return {
    portraits: data.filter(model => model.visualNovelReady && can(model, 'generate', 'edit')),
    illustrations: data.filter(model => model.lightNovelReady && can(model, 'generate')),
  };
}

/** Editor for the tools that the storyteller uses in a story, such as dice and character sheets. */
export function FunctionsScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  useTokenizerReady();
  const { _storylineId: id } = useRouteParams<{ _storylineId: string }>();
  const edited = useEditStoryline(id);
  const { storyline, draft, isReady } = edited;
  const tools = useServerRecord({ key: 'tools', load: readTools });
  // Only the value is taken, so a failed load does not put the screen into its error state; the
  // rows for choosing an image model are simply not drawn.
  const models = useServerRecord({ key: 'models', load: readModels }).value;
  const usualReminder = t('storylineFunctions.functionsReminderPlaceholder');
  // The copy can start only when both the catalogue and the storyline are there. Until then
  // undefined is passed, and the screen stays unready for as long as there is no copy.
  const { copy, change, finish } = useWorkingCopy<FunctionSetupValues>(
    tools.value && isReady ? setupOf(storyline, usualReminder) : undefined,
    `/storylines/${id}/edit`,
    'functions',
  );
  // Id of the tool whose instruction is open for editing. A single value keeps two cards from
  // being open together.
  const [writingId, setWriting] = useState<string | null>(null);
  // The count is the key of the setup fields: raising it remounts them, so they drop any local
  // state that belonged to the replaced texts. isPreset tells them whether a preset or a reset
  // came last.
  const [begun, setBegun] = useState({ times: 0, isPreset: false });
  const [isChoosing, setChoosing] = useState(false);

  // An empty setup stands in while there is no copy, because the hooks below have to run on each
  // render, even before loading ends.
  const { settings, mode, prompt, reminder } = copy ?? setupOf({}, usualReminder);
  const catalogue = tools.value ?? [];
  const settingOf = (toolId: string) => settings.find(setting => setting.toolId === toolId);
  const set = (toolId: string, settingChange: ToolSettingChange) =>
    change({ settings: updateToolSetting(settings, toolId, settingChange) });
  // Follows the order of the settings, not of the catalogue. Settings of built-in tools, and of
  // ids that the catalogue lacks, yield an empty array, which flatMap drops.
  const added = settings.flatMap(({ toolId }) => catalogue.find(tool => tool.id === toolId && !tool.builtIn) ?? []);
  // An overall mode of 'default-off' puts every added tool on this list, even one that is itself
  // 'required'. In the other modes only tools whose own mode is 'default-off' or unset are on it.
  const addedToolsWithHiddenResults = added.filter(
    ({ id }) => mode === 'default-off' || (settingOf(id)?.mode ?? 'default-off') === 'default-off',
  );
  // Raises only what is off: with the overall mode and codex at 'default-off' and dice at
  // 'required', the first two become 'default-on' and dice stays as it is. The settings are folded
  // into one list and sent as a single change, because repeated calls to set would each start from
  // the same old settings and lose one another's work.
  const startWith = () =>
    change({
      mode: mode === 'default-off' ? 'default-on' : mode,
      settings: addedToolsWithHiddenResults.reduce(
        (all, { id }) =>
          settingOf(id)?.mode === 'required' ? all : updateToolSetting(all, id, { mode: 'default-on' }),
        settings,
      ),
    });
  const addable = catalogue.filter(tool => !tool.builtIn && !settingOf(tool.id));
  // Settings, prompt and reminder come from the working copy, so the counts follow edits that are
  // not applied yet. The stat schema and codex come from the storyline, as the copy does not hold
  // them.
  const summary = computeFunctionsTokenSummary(
    {
      toolSettings: settings,
      functionsPrompt: prompt,
      functionsReminder: reminder,
      statSchema: storyline.statSchema,
      codex: storyline.codex,
    },
    catalogue,
  );
  // An array instead of a chain of ||, which would stop at the first true value and skip the
  // second useTokenCount, breaking React's rule that hooks run in the same order on each render.
  // Among instructions only customized ones are measured, after trimming, and exactly 500 tokens
  // still pass.
  const isOver = [
    useTokenCount(prompt) > PROMPT_TOKENS,
    useTokenCount(reminder) > REMINDER_TOKENS,
    catalogue.some(
      tool =>
        isCustomToolInstruction(tool, settingOf(tool.id)) &&
        countTokens(instructionOfTool(tool, settingOf(tool.id)).trim()) > MAX_INSTRUCTION_TOKENS,
    ),
  ].includes(true);

  function apply() {
    if (isOver) return;
    const toolSettings = selectToolSettingsToSave(settings, catalogue);
    // A prompt of nothing but spaces is stored as null. The usual reminder is passed along because
    // setupOf fills it into the copy when none is stored. With no settings left to save, the
    // length is 0, spreading it adds nothing, and the legacy fields stay untouched.
    draft.change({
      toolSettings,
      functionsMode: mode,
      functionsPrompt: prompt.trim() || null,
      functionsReminder: customTextOrNull(reminder, usualReminder),
      ...(toolSettings.length && DISABLED_LEGACY_GAME_MASTER_FIELDS),
    });
    finish();
  }
  // Later spreads win: the defaults come first, then an empty tool list, then whatever the preset
  // brings. Called without a preset, as reset does, it therefore leaves the defaults with no
  // tools.
  function replaceToolsByPreset(preset?: FunctionPreset) {
    const written = {
      ...DEFAULT_STORY_FUNCTION_SETTINGS,
      toolSettings: [],
      ...preset,
      ...(preset?.toolSettings.length && DISABLED_LEGACY_GAME_MASTER_FIELDS),
    };
    // Both writes are needed. The draft takes the whole preset, including a stat schema and codex
    // that the working copy has no place for, while the copy must change too, or the cards would
    // go on showing the old setup and apply would write it back.
    draft.change(written);
    change(setupOf(written, usualReminder));
    setWriting(null);
    setBegun(({ times }) => ({ times: times + 1, isPreset: preset !== undefined }));
  }
  async function reset() {
    if (await askConfirmation({ message: t('storylineFunctions.resetAllConfirm') })) replaceToolsByPreset();
  }

  // Draws built-in and added tools alike. Removing a tool only filters its setting out of the
  // copy, which also makes it addable again. Some tool ids get an extra row as a child; those for
  // the stat schema and codex open another route, those for image models change the draft.
  const card = (tool: AiTool) => (
    <ToolCard
      key={tool.id}
      tool={tool}
      setting={settingOf(tool.id)}
      onChange={settingChange => set(tool.id, settingChange)}
      onRemove={() => change({ settings: settings.filter(({ toolId }) => toolId !== tool.id) })}
      isWriting={writingId === tool.id}
      onWrite={() => setWriting(writingId === tool.id ? null : tool.id)}
    >
      {tool.id === 'stats-manager' && (
        <FunctionSetupRow
          icon="clipboard-outline"
          label={
            storyline.statSchema?.length
              ? t('storylineFunctions.statSchemaDefined', { n: storyline.statSchema.length })
              : t('storylineFunctions.statSchemaDefine')
          }
          tokens={summary.schema}
          isSet={Boolean(storyline.statSchema?.length)}
          onPress={() => router.push(`/storylines/${id}/stat-schema?from=functions` as Href)}
        />
      )}
      {tool.id === 'codex' && (
        <FunctionSetupRow
          icon="book-outline"
          label={
            storyline.codex?.length
              ? t('storylineFunctions.codexEntries', { n: storyline.codex.length })
              : t('storylineFunctions.codexDefine')
          }
          tokens={summary.codexIndex + summary.codexLive}
          isSet={Boolean(storyline.codex?.length)}
          onPress={() => router.push(`/storylines/${id}/codex?from=functions` as Href)}
        />
      )}
      {tool.id === 'character-manager' && (
        <PortraitRow {...{ storyline }} models={models?.portraits} onChange={draft.change} />
      )}
      {tool.id === 'scene-illustrator' && (
        <IllustrationRow {...{ storyline }} models={models?.illustrations} onChange={draft.change} />
      )}
    </ToolCard>
  );
  const builtIn = catalogue.filter(tool => tool.builtIn);
  // The error and the reload are picked by the same order: if the storyline and the tools both
  // fail, the storyline's error is shown with the storyline's reload.
  return (
    <EditorSubScreen
      isReady={copy !== undefined}
      error={edited.error ?? tools.error}
      reload={edited.error ? edited.reload : tools.reload}
      canApply={!isOver}
      resetLabel={t('storylineFunctions.reset')}
      onReset={() => void reset()}
      onApply={apply}
    >
      {() => (
        <>
          <StyledText size="note" style={styles.alpha}>{`ALPHA · ${t('storylineFunctions.alphaWarning')}`}</StyledText>
          <View style={styles.words}>
            <StyledText>{t('storylineFunctions.description')}</StyledText>
            <StyledText size="label" style={settings.length > 0 && { color: palette.pink[250] }}>
              {settings.length
                ? t('storylineFunctions.configured', { count: settings.length })
                : t('storylineFunctions.usingDefault')}
            </StyledText>
          </View>
          <CollapsibleGuide title={t('storylineFunctions.guideTitle')}>
            {(['guideStep1', 'guideStep2', 'guideStep3', 'guideStep4'] as const).map((step, i) => (
              <StyledText key={step} size="note">{`${i + 1}. ${t(`storylineFunctions.${step}`)}`}</StyledText>
            ))}
            <Tip>{t('storylineFunctions.guideTip')}</Tip>
          </CollapsibleGuide>
          <FunctionPresetList onApply={replaceToolsByPreset} />
          <FunctionSetupFields
            key={begun.times}
            mode={mode}
            modes={FUNCTION_MODES}
            prompt={prompt}
            promptTokens={PROMPT_TOKENS}
            reminder={reminder}
            reminderTokens={REMINDER_TOKENS}
            usualReminder={usualReminder}
            onChange={change}
            isPreset={begun.isPreset}
          />
          {builtIn.length > 0 && (
            <FunctionSetupSection
              title={t('storylineFunctions.builtInSection')}
              hint={t('storylineFunctions.builtInHint')}
            >
              {builtIn.map(card)}
            </FunctionSetupSection>
          )}
          <FunctionSetupSection title={t('storylineFunctions.addedSection')} hint={t('storylineFunctions.addedHint')}>
            {added.map(card)}
            <PillButton
              quiet
              disabled={!addable.length}
              label={t(addable.length ? 'storylineFunctions.addFunction' : 'storylineFunctions.allAdded')}
              icon={<Ionicons name="add" size={18} color={palette.white} />}
              onPress={() => setChoosing(true)}
            />
            {addedToolsWithHiddenResults.length > 0 && (
              <>
                <Tip>
                  {t('storylineFunctions.startsWithout', {
                    names: addedToolsWithHiddenResults.map(({ name }) => name).join(', '),
                  })}
                </Tip>
                <PillButton quiet label={t('storylineFunctions.startWith')} onPress={startWith} />
              </>
            )}
          </FunctionSetupSection>
          <FunctionSetupSection
            title={t('storylineFunctions.tokenSummaryTitle')}
            hint={t('storylineFunctions.tokenSummaryHint')}
          >
            <FunctionSetupTokenSummary summary={summary} codexCharacters={storyline.estimatedCodexCharactersTokens} />
          </FunctionSetupSection>
          <View style={styles.soon}>
            <StyledText size="label">{`${t('storylineFunctions.customFunctions')} · ${t('storylineFunctions.comingSoon')}`}</StyledText>
            <StyledText size="note">{t('storylineFunctions.customFunctionsText')}</StyledText>
          </View>
          <ToolCatalogueSheet
            tools={addable}
            visible={isChoosing}
            onClose={() => setChoosing(false)}
            onAdd={({ id }) => {
              // A new tool starts as 'default-off', so it appears at once among the tools named in
              // the tip about hidden results. The codex tool begins with two functions switched on
              // explicitly.
              set(id, {
                mode: 'default-off',
                ...(id === 'codex' && { enabledFunctions: ['read_codex', 'update_codex'] }),
              });
              setChoosing(false);
            }}
          />
        </>
      )}
    </EditorSubScreen>
  );
}

/**
 * Copies the settings array, so the list in the copy is not the storyline's own. A missing or
 * unknown mode becomes 'default-off'. An empty reminder falls back to the usual text, while an
 * empty prompt stays empty.
 */
const setupOf = (
  { toolSettings, functionsMode, functionsPrompt, functionsReminder }: Partial<Storyline>,
  usualReminder: string,
): FunctionSetupValues => ({
  settings: [...(toolSettings ?? [])],
  mode: FUNCTION_MODES.find(mode => mode === functionsMode) ?? 'default-off',
  prompt: functionsPrompt ?? '',
  reminder: functionsReminder || usualReminder,
});

interface ModelProps {
  storyline: Partial<Storyline>;
  models: readonly GenerationModel[] | undefined;
  /**
   * Receives the draft's change function, so a chosen model does not wait for apply.
   */
  onChange: (change: Partial<Storyline>) => void;
}

function PortraitRow({ storyline, models = [], onChange }: ModelProps) {
  const { t } = useTranslation();
  // Covers both a list that is still loading and one without a suitable model. The hook above has
  // to stay before this return.
  if (!models.length) return null;
  const chosenId = storyline._characterManagerImageModelId;
  // Either mark is enough to mean that no images are made, so both are checked here, and choose
  // writes the two together.
  const isOff = storyline.characterManagerImageOff === true || chosenId === 'none';
  const model = isOff ? undefined : models.find(({ _id }) => _id === chosenId);
  async function choose() {
    const key = await askSelection({
      title: t('storylineFunctions.imageModelTitle'),
      options: buildImageModelOptions({
        models,
        defaultTitle: t('storylineFunctions.platformDefaultModel'),
        defaultDescription: t('storylineFunctions.platformDefaultModelHint'),
        perImageLabel: t('storylineFunctions.manaPerImage'),
        paidLabel: t('chatSettings.main.arcaneLabel'),
        noImageTitle: t('storylineFunctions.noImageModel'),
        noImageDescription: t('storylineFunctions.noImageModelHint'),
      }),
      selectedKey: isOff ? 'none' : model?._id,
    });
    // Undefined means that nothing was picked, and the stored choice stays.
    if (key === undefined) return;
    // Picking 'none' stores the id 'none' and true, 'default' stores an empty id and false, and a
    // model stores its id and false. Writing the flag each time clears an earlier 'none'.
    onChange({
      _characterManagerImageModelId: key === 'default' ? '' : key,
      characterManagerImageOff: key === 'none',
    });
  }
  // A stored id that is no longer among the models finds nothing and reads as the default, just
  // like an empty one.
  const label = isOff
    ? t('storylineFunctions.imageModelNone')
    : model
      ? t('storylineFunctions.imageModelSet', { name: model.name, cost: imageModelCost(model) })
      : t('storylineFunctions.imageModelDefault');
  return (
    <FunctionSetupRow
      icon="image-outline"
      label={label}
      isSet={isOff || Boolean(model)}
      onPress={() => void choose()}
    />
  );
}

/**
 * Works like PortraitRow but passes no texts for a "no image" option and keeps no off flag, so the
 * label knows only two cases: a model that was found, or following the chat.
 */
function IllustrationRow({ storyline, models = [], onChange }: ModelProps) {
  const { t } = useTranslation();
  if (!models.length) return null;
  const model = models.find(({ _id }) => _id === storyline._sceneIllustratorImageModelId);
  async function choose() {
    const key = await askSelection({
      title: t('storylineFunctions.illustratorModelTitle'),
      options: buildImageModelOptions({
        models,
        defaultTitle: t('storylineFunctions.illustratorModelDefault'),
        defaultDescription: t('storylineFunctions.illustratorModelDefaultHint'),
        perImageLabel: t('storylineFunctions.manaPerImage'),
        paidLabel: t('chatSettings.main.arcaneLabel'),
      }),
      selectedKey: model?._id,
    });
    if (key !== undefined) onChange({ _sceneIllustratorImageModelId: key === 'default' ? '' : key });
  }
  const label = model
    ? t('storylineFunctions.imageModelSet', { name: model.name, cost: imageModelCost(model) })
    : t('storylineFunctions.illustratorModelFollowsChat');
  return <FunctionSetupRow icon="image-outline" label={label} isSet={Boolean(model)} onPress={() => void choose()} />;
}

const styles = StyleSheet.create({
  alpha: { padding: 12, borderRadius: 12, backgroundColor: palette.pinkAlpha[10] },
  words: { gap: 8 },
  soon: { gap: 4, padding: 16, borderRadius: 16, borderWidth: 1, borderColor: palette.whiteAlpha[12], opacity: 0.7 },
});
