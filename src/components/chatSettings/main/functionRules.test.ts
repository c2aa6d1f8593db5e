/*
 * Tests the rules that decide which storyteller functions are listed and which image models are
 * used. Small builders create tools, chats and models, so that each table row states just the
 * settings that matter to it. The expected values show the order of precedence between player,
 * creator and defaults.
 */
import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { AiTool, ToolSetting } from '@/types/functions';
import type { GenerationModel } from '@/types/media';
import type { StorylineSnapshot } from '@/types/storyline';
import { chooseIllustratorModel, choosePortraitModel, listStorytellerFunctions } from './functionRules';

/**
 * Both functions are present in each tool, so a setting that names one of them shows what happens
 * to the other.
 */
const tool = (id: string, builtIn = false): AiTool => ({
  id,
  name: id,
  builtIn,
  functions: [{ name: 'read' }, { name: 'write' }],
});
const tools = [tool('dice'), tool('vovoruv-azuv', true), tool('codex', true)];
const setting = (more: Partial<ToolSetting>): ToolSetting => ({ toolId: 'dice', instruction: null, ...more });

/**
 * The model supports function calls by default; passing free as true is what blocks them.
 */
const play = (story: Partial<StorylineSnapshot>, settings: ChatSettings = {}, free = false) => ({
  chatInfo: { storylineSnapshot: story, llm: { _id: 'm', functionCall: true, free } } as ChatInfo,
  settings,
});
/**
 * Condenses a row into text: "dice on fixed write" is a tool that is on, can't be switched and has
 * write disabled. The list of disabled functions comes last, so a row without any ends in a space.
 */
const shown = (...args: Parameters<typeof listStorytellerFunctions>) =>
  listStorytellerFunctions(...args).map(
    row => `${row.tool.id}${row.isOn ? ' on' : ''}${row.isSwitchable ? '' : ' fixed'} ${row.disabledFunctions}`,
  );

// In the expected lists the built-in codex comes before dice although the input has them the other
// way round, and the second built-in tool doesn't appear. Enabling just read leaves write
// disabled. For the free model both tools are off and fixed, even though enabledTools names them.
it.each<[string, ReturnType<typeof play> | { chatInfo: null; settings: ChatSettings }, string[]]>([
  ['only the built-in ones without a chat', { chatInfo: null, settings: { enabledTools: ['codex'] } }, ['codex on ']],
  [
    'the creator’s functions if the player uses them',
    play({ toolSettings: [setting({})] }, { useCreatorFunctions: true }),
    ['codex ', 'dice '],
  ],
  [
    'none of the creator’s functions if the player doesn’t use them',
    play({ toolSettings: [setting({ mode: 'required' })] }),
    ['codex '],
  ],
  [
    'those that the story requires, which can’t be turned off',
    play({ functionsMode: 'required', toolSettings: [setting({ mode: 'required', enabledFunctions: ['read'] })] }),
    ['codex ', 'dice on fixed write'],
  ],
  [
    'all turned off for a free model',
    play(
      { functionsMode: 'required', toolSettings: [setting({ disabledFunctions: ['read'] })] },
      { enabledTools: ['codex', 'dice'] },
      true,
    ),
    ['codex fixed ', 'dice fixed read'],
  ],
])('lists the functions of the storyteller: %s', (_what, chat, rows) => {
  expect(shown(tools, chat)).toEqual(rows);
});

const draws = (_id: string, more: Partial<GenerationModel> = {}): GenerationModel => ({
  _id,
  name: _id,
  actions: ['generate', 'edit'],
  visualNovelReady: true,
  lightNovelReady: true,
  ...more,
});
/**
 * The default is last on purpose: a result of 'c' can't come from simply taking the first model.
 */
const models = [draws('a'), draws('b'), draws('c', { visualNovelDefault: true, lightNovelDefault: true })];

// A model picked by the player beats the creator's "off", but the player's own "off" beats the
// player's model. An id that no longer matches a model falls back to the default.
it.each<[ChatSettings, Partial<StorylineSnapshot>, string]>([
  [{}, {}, 'c'],
  [{}, { _characterManagerImageModelId: 'b' }, 'b'],
  [{}, { _characterManagerImageModelId: 'b', characterManagerImageOff: true }, 'off'],
  [{ _autoCreateCharacterModelId: 'a' }, { characterManagerImageOff: true }, 'a'],
  [{ _autoCreateCharacterModelId: 'a', characterManagerImageOff: true }, {}, 'off'],
  [{ _autoCreateCharacterModelId: 'gone' }, {}, 'c'],
])('chooses the portrait model for player settings %j and creator settings %j', (settings, story, drawn) => {
  const { isOff, model } = choosePortraitModel(models, play(story, settings));
  expect(isOff ? 'off' : model?._id).toBe(drawn);
});

// Each call removes the source that won before, so the next one in line must take over. An empty
// model list gives undefined instead of an error.
it('prefers the player’s illustrator model, then the creator’s, the chat’s and the default', () => {
  const settings = { _sceneIllustratorImageModelId: 'a', _lightNovelImageGenModelId: 'a' };
  const story = { _sceneIllustratorImageModelId: 'b' };
  expect(chooseIllustratorModel(models, play(story, settings)).model?._id).toBe('a');
  expect(chooseIllustratorModel(models, play(story)).model?._id).toBe('b');
  expect(chooseIllustratorModel(models, play({}, { _imageGenModelId: 'a' })).model?._id).toBe('a');
  expect(chooseIllustratorModel(models, play({})).model?._id).toBe('c');
  expect(chooseIllustratorModel([], play({})).model).toBeUndefined();
});
