/*
 * Tests the picker's rules on one small list of models: who is offered, in which order, how
 * providers are grouped and which badge a card gets. The models are told apart by their ids, and
 * the expected lists are written as ids joined by spaces.
 */
import type { LlmModel } from '@/types/llm';
import {
  chooseModelGroupBadge,
  chooseModelToShowInGroup,
  createChatSettingsForModel,
  filterModels,
  getModelRequirements,
  groupModels,
  type ModelPickerPurpose,
  orderModels,
} from './modelPickerRules';

const calls = { functionCall: true };
const thinks = { ...calls, reasoningModel: true };
/**
 * Array positions matter: later tests refer to models[3] and models[4]. The order values of the
 * last two differ from their positions, so sorting by order can be told from leaving the list
 * alone.
 */
const models: LlmModel[] = [
  { _id: 'free', free: true, ...thinks, modelProvider: 'a', modelGroup: 'x', order: 1 },
  { _id: 'plain', modelProvider: 'a', order: 2 },
  { _id: 'calls', ...calls, modelProvider: 'b', order: 3 },
  { _id: 'ill', ...thinks, modelGroup: 'x', order: 4, health: { status: 'down' }, modelProvider: 'c' },
  { _id: 'well', ...thinks, modelGroup: 'x', order: 6, dmReady: true, modelProvider: 'c', preferred: true },
  { _id: 'dear', ...thinks, premium: true, order: 5, modelProvider: 'c' },
];
/**
 * Filter that lets everything through, so a test sees the effect of the requirements alone.
 */
const any = { tier: 'all', provider: 'all' } as const;
const ids = (list: readonly LlmModel[]) => list.map(({ _id }) => _id).join(' ');
/**
 * Both flags are set, yet the mode "defaults" ignores them, so these requirements exclude nothing.
 */
const none = getModelRequirements('defaults', { agentic: 'true', fn: 'true' }, null);

// Columns: name, mode, route flags, story fields, ids offered and the changes expected when "well"
// is picked.
it.each([
  ['a chat', 'chat', {}, {}, 'free plain calls ill well dear', { _llmId: 'well' }],
  ['a game master', 'master', { fn: 'true' }, {}, 'well', { settings: { _dmLlmId: 'well' } }],
  [
    'a chat whose player enables the story’s tools',
    'chat',
    { fn: 'true' },
    {},
    'calls ill well dear',
    { useCreatorFunctions: true, reasoning: true },
  ],
  [
    'a chat whose player enables the game master',
    'chat',
    { agentic: 'true' },
    {},
    'ill well dear',
    { dmEnabled: true, reasoning: true },
  ],
  ['a story that requires its game master', 'chat', {}, { dmMode: 'required' }, 'ill well dear', { dmEnabled: true }],
  ['a story that requires its tools', 'chat', {}, { toolSettings: [{ mode: 'required' }] }, 'calls ill well dear', {}],
])(
  'offers only models that are suitable for %s, and enables the required settings',
  (_, mode, asked, story, offered, changes) => {
    const chat = { settings: {}, storylineSnapshot: { dmConfigSnapshot: {}, ...story } };
    const needs = getModelRequirements(mode as ModelPickerPurpose, asked, chat as never);
    expect(ids(filterModels(models, needs, any).models)).toBe(offered);
    // Uses "well", which supports reasoning, so the cases that ask for a feature also expect
    // reasoning to be switched on.
    const sent = createChatSettingsForModel(models[4]!, needs);
    // Changes that name a top-level key are compared with the whole result, the others with its
    // settings alone. Missing settings count as an empty object.
    expect('_llmId' in changes || 'settings' in changes ? sent : (sent.settings ?? {})).toMatchObject(changes);
  },
);

// The provider filter "c" narrows the models but not the list of providers, which still has all
// makers of standard models.
it('filters models by price and provider, and lists the providers for the selected price', () => {
  expect(filterModels(models, none, { tier: 'standard', provider: 'c' })).toMatchObject({
    models: [{ _id: 'ill' }, { _id: 'well' }],
    providers: ['a', 'b', 'c'],
  });
  expect(ids(filterModels(models, none, { ...any, tier: 'free' }).models)).toBe('free');
  expect(ids(filterModels(models, none, { ...any, tier: 'premium' }).models)).toBe('dear');
});

// "free" belongs to group x as well but keeps its ordinary place after "well": advice for a group
// doesn't lift a free model.
it('lists the current model first, then those that the creator recommends', () => {
  expect(ids(orderModels(models, 'dear', { defaultLlmGroup: 'x' }))).toBe('dear ill well free plain calls');
  expect(ids(orderModels(models, null, { _defaultLlmId: 'calls' }))).toBe('calls free plain ill dear well');
});

// "ill" has the lower order, but it is down, so "well" leads the paid group.
it('groups providers of the same model, prefers an available one and separates free models', () => {
  const groups = groupModels(models);
  expect(groups.map(({ key, members }) => `${key} ${ids(members)}`)).toEqual([
    'x::free free',
    'plain::paid plain',
    'calls::paid calls',
    'x::paid well ill',
    'dear::paid dear',
  ]);
  // The paid group x, with "well" as member 0 and "ill" as member 1.
  const group = groups[3]!;
  expect([
    chooseModelToShowInGroup(group, undefined, null),
    chooseModelToShowInGroup(group, undefined, 'ill'),
    chooseModelToShowInGroup(group, 'well', 'ill'),
  ]).toEqual([models[4], models[3], models[4]]);
  // Takes the position of the group, then that of the shown member within it.
  const mark = (at: number, member: number, currentId: string | null, defaultLlmGroup?: string, isMaster = false) =>
    chooseModelGroupBadge(groups[at]!, groups[at]!.members[member]!, {
      currentId,
      advice: { defaultLlmGroup },
      isMaster,
    });
  expect(mark(3, 0, 'well', 'x')).toBe('current');
  expect(mark(3, 0, 'ill', 'x')).toBe('creatorPick');
  expect(mark(0, 0, 'ill', 'x')).toBeNull();
  expect([mark(3, 0, null), mark(3, 0, null, undefined, true), mark(3, 1, null)]).toEqual(['preferred', null, null]);
});
