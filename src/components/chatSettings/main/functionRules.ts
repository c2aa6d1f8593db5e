/*
 * Works out which tools the storyteller may use and which models draw portraits, illustrate scenes
 * and act as game master. The functions read only their arguments: the full lists, the chat's
 * snapshot of the creator's setup and the player's settings. For tools, a creator's requirement
 * beats the player's switch. For models, a usable choice of the player comes first, then the
 * creator's or the recommended one, then a default.
 */
import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { AiTool, ToolSetting } from '@/types/functions';
import type { LlmModel } from '@/types/llm';
import type { GenerationModel } from '@/types/media';

/** The chat is missing while the user edits the settings for new chats. */
interface Play {
  chatInfo: Pick<ChatInfo, 'storylineSnapshot' | 'llm'> | null;
  settings: ChatSettings;
}

/**
 * Tool of the older game master, a separate model that applies the rules. It has a card of its own, so the list of the
 * storyteller's tools leaves it out.
 */
const LEGACY_TOOL = 'vovoruv-azuv';

/**
 * Without a chat there is no model to check, so the answer is true. A chat whose `llm` is missing
 * gives false.
 */
export const canStorytellerCallFunctions = (chatInfo: Play['chatInfo']) =>
  !chatInfo || Boolean(chatInfo.llm?.functionCall && !chatInfo.llm.free);

const settingOf = ({ chatInfo }: Play, toolId: string) =>
  chatInfo?.storylineSnapshot?.toolSettings?.find(setting => setting.toolId === toolId);

const isRequired = (play: Play, toolId: string) => settingOf(play, toolId)?.mode === 'required';

export const isToolEnabled = (play: Play, toolId: string) =>
  isRequired(play, toolId) || Boolean(play.settings.enabledTools?.includes(toolId));

/**
 * An empty tool list means no setup at all. Otherwise 'required' leaves the player no say, and in
 * other modes the player must have opted in with an explicit true.
 */
export const isCreatorFunctionSetupEnabled = ({ chatInfo, settings }: Play) =>
  Boolean(chatInfo?.storylineSnapshot?.toolSettings?.length) &&
  (chatInfo?.storylineSnapshot?.functionsMode === 'required' || settings.useCreatorFunctions === true);

export interface StorytellerFunctionState {
  tool: AiTool;
  isRequired: boolean;
  isSwitchable: boolean;
  isOn: boolean;
  disabledFunctions: string[];
}

export function listStorytellerFunctions(tools: readonly AiTool[], play: Play): StorytellerFunctionState[] {
  const { chatInfo } = play;
  const usesSetup = isCreatorFunctionSetupEnabled(play);
  const isOffered = ({ id, builtIn }: AiTool) =>
    id !== LEGACY_TOOL && (builtIn || (usesSetup && Boolean(settingOf(play, id))));
  // `filter` returns a new array, so the in-place sort leaves the caller's list alone. The sort is
  // stable: built-in tools come first, and each group keeps its given order.
  return tools
    .filter(isOffered)
    .sort((a, b) => Number(b.builtIn ?? false) - Number(a.builtIn ?? false))
    .map(tool => {
      const required = isRequired(play, tool.id);
      // A required tool is on and locked, even with a model that cannot call functions. With such
      // a model any other tool is locked and off, whatever the player enabled.
      const isSwitchable = !required && canStorytellerCallFunctions(chatInfo);
      return {
        tool,
        isRequired: required,
        isSwitchable,
        isOn: required || (isSwitchable && isToolEnabled(play, tool.id)),
        disabledFunctions: usesSetup ? leftOut(tool, settingOf(play, tool.id)) : [],
      };
    });
}

/**
 * `enabledFunctions` wins over `disabledFunctions`, even when empty. For a tool with roll and
 * move, enabling ['roll'] gives ['move'], and enabling [] gives both.
 */
function leftOut({ functions = [] }: AiTool, setting: ToolSetting | undefined) {
  const { enabledFunctions, disabledFunctions = [] } = setting ?? {};
  const names = functions.map(({ name }) => name);
  if (enabledFunctions) return names.filter(name => !enabledFunctions.includes(name));
  return names.filter(name => disabledFunctions.includes(name));
}

/**
 * Compares ids as strings, so an id object matches its text form.
 */
const byId = (models: readonly GenerationModel[], id: unknown) =>
  id ? models.find(({ _id }) => String(_id) === String(id)) : undefined;

const draws = (model: GenerationModel, ...actions: NonNullable<GenerationModel['actions']>) =>
  actions.every(action => model.actions?.includes(action));

/**
 * Model for portraits of invented characters: chosen by the player, else by the creator, else by the platform. `isOff`
 * means that no portraits are drawn.
 */
export function choosePortraitModel(all: readonly GenerationModel[], { chatInfo, settings }: Play) {
  const story = chatInfo?.storylineSnapshot;
  const models = all.filter(model => model.visualNovelReady && draws(model, 'generate', 'edit'));
  const own = byId(models, settings._autoCreateCharacterModelId);
  // The player's own switch always turns portraits off. The creator's does so only while the
  // player has no usable model chosen.
  const isOff = settings.characterManagerImageOff === true || (!own && story?.characterManagerImageOff === true);
  const usual = byId(models, story?._characterManagerImageModelId) ?? all.find(isVisualNovelDefault);
  return { models, isOff, model: isOff ? undefined : (own ?? usual) };
}

const isVisualNovelDefault = ({ visualNovelDefault, visualNovelReady }: GenerationModel) =>
  visualNovelDefault && visualNovelReady;

export function chooseIllustratorModel(all: readonly GenerationModel[], { chatInfo, settings }: Play) {
  const models = all.filter(model => model.lightNovelReady && draws(model, 'generate'));
  const model =
    byId(models, settings._sceneIllustratorImageModelId) ??
    byId(models, chatInfo?.storylineSnapshot?._sceneIllustratorImageModelId) ??
    byId(models, settings._lightNovelImageGenModelId || settings._imageGenModelId) ??
    models.find(({ lightNovelDefault }) => lightNovelDefault);
  return { models, model };
}

/** `isGone` means that the model chosen by the player no longer exists. */
export function chooseGameMasterModel(llms: readonly LlmModel[], chosenId: unknown, recommendedId: unknown) {
  const ready = llms.filter(({ dmReady }) => dmReady);
  const named = (id: unknown) => (id ? ready.find(({ _id }) => String(_id) === String(id)) : undefined);
  const chosen = named(chosenId);
  // An empty list says nothing about the choice, so it does not count as gone. A chosen model that
  // is still listed but lacks `dmReady` does.
  if (chosenId && llms.length && !chosen) return { isGone: true };
  return {
    model: chosen ?? named(recommendedId) ?? ready.find(({ dmDefault }) => dmDefault) ?? ready[0],
    isGone: false,
  };
}
