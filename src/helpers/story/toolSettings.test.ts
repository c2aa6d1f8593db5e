/*
 * Checks which tool settings are worth saving and which functions are on by default. Each case
 * passes one held setting through `selectToolSettingsToSave` with a catalogue of three tools and
 * compares the list that comes back. The codex tool isn't built in, while the other two are and
 * can be dropped when nothing differs from their defaults.
 */
import type { AiTool, ToolSetting } from '@/types/functions';
import { enabledFunctions, selectToolSettingsToSave } from './toolSettings';

const tool = (id: string, names: string[], more: Partial<AiTool> = {}): AiTool => ({
  id,
  name: id,
  instruction: 'Use it well.',
  functions: names.map(name => ({ name })),
  ...more,
});
const codex = tool('codex', ['read_codex', 'update_codex', 'create_codex', 'delete_codex']);
const names = tool('character-name-generator', ['generate_character_name'], { builtIn: true });
const people = tool('character-manager', ['create_character', 'edit_character'], { builtIn: true });
const setting = (toolId: string, more: Partial<ToolSetting> = {}): ToolSetting => ({
  toolId,
  mode: 'default-off',
  instruction: null,
  ...more,
});

// Each row holds a name, the setting before saving and the expected list. For the required tool
// the padded instruction equals the default once trimmed, so it becomes null, and a single
// function needs no list. The missing tool keeps its instruction but loses its function list,
// because no functions are known for it.
test.each<[string, ToolSetting, ToolSetting[]]>([
  [
    'an older record that lists disabled functions',
    setting('codex', { disabledFunctions: ['delete_codex'] }),
    [setting('codex', { enabledFunctions: ['read_codex', 'update_codex', 'create_codex'] })],
  ],
  ['a built-in tool with default settings', setting('character-manager'), []],
  [
    'a built-in tool with a disabled function',
    setting('character-manager', { enabledFunctions: ['create_character'] }),
    [setting('character-manager', { enabledFunctions: ['create_character'] })],
  ],
  [
    'a required tool with its default instruction and one function',
    setting('character-name-generator', { mode: 'required', instruction: ' Use it well. ' }),
    [setting('character-name-generator', { mode: 'required' })],
  ],
  [
    'a tool that no longer exists',
    setting('weather', { instruction: 'Rain.', enabledFunctions: ['rain'] }),
    [setting('weather', { instruction: 'Rain.' })],
  ],
])('tool settings to save for %s', (_what, held, stored) => {
  expect(selectToolSettingsToSave([held], [codex, names, people])).toEqual(stored);
});

test('functions that the server later adds to the codex tool are off by default', () => {
  const later = tool('codex', ['read_codex', 'burn_codex']);
  // The codex tool takes its defaults from a fixed table, so a function missing there stays off.
  // The story-ending tool has no entry, so everything it offers is on.
  expect(enabledFunctions(later, undefined)).not.toContain('burn_codex');
  expect(enabledFunctions(tool('story-ending', ['end_story', 'pause_story']), undefined)).toHaveLength(2);
});
