/*
 * Checks which options a story, model, settings, message count and guest status lead to before the
 * first turn. A case gives only what differs from a shared story and model; outline merges the
 * two, calls listFirstTurnOptions and turns each option into one line of text, which is compared
 * by its key.
 */
import type { ChatSettings } from '@/types/chatSettings';
import type { LlmModel } from '@/types/llm';
import type { StorylineSnapshot } from '@/types/storyline';
import { listFirstTurnOptions } from './firstTurnOptions';

/**
 * Neither dmMode nor functionsMode is set, so a case has to add 'required' itself. One empty tool
 * is enough for functions to be offered.
 */
const story = { toolSettings: [{}], _dmConfigId: 'd', dmConfigSnapshot: {}, honorMode: 'default-on' };
const able = { functionCall: true, reasoningModel: true };

interface Case {
  story?: object;
  settings?: ChatSettings;
  llm?: Partial<LlmModel>;
  messageCount?: number;
  isGuest?: boolean;
}

/**
 * The text holds position, lock, status and changes. A null status and null changes are both
 * printed, as in 'off chat.dm.toggleTapToEnable null'.
 */
const outline = ({ story: more, settings = {}, llm = able, messageCount = 1, isGuest = false }: Case) =>
  Object.fromEntries(
    listFirstTurnOptions(
      {
        storylineSnapshot: { ...story, ...more } as unknown as StorylineSnapshot,
        settings,
        llm: llm as LlmModel,
        messageCount,
      },
      isGuest,
    ).map(({ key, isOn, isLocked, status, changes }) => [
      key,
      `${isOn ? 'on' : 'off'}${isLocked ? ' locked' : ''} ${status} ${JSON.stringify(changes)}`,
    ]),
  );

// toMatchObject ignores options that a case doesn't list, such as honor for the model without
// reasoning, so these rows can't prove that an option is absent.
test.each<[string, Case, Record<string, string>]>([
  [
    'all are off, and the model supports all of them',
    {},
    {
      dm: 'off chat.dm.toggleTapToEnable {"dmEnabled":true,"reasoning":true}',
      functions: 'off chat.functions.toggleTapToEnable {"useCreatorFunctions":true,"reasoning":true}',
      honor: 'off chat.honor.toggleTapToEnable {"honorMode":true}',
    },
  ],
  [
    'a model without reasoning supports functions but no game master',
    { llm: { functionCall: true } },
    {
      dm: 'off chat.dm.toggleTapToEnable null',
      functions: 'off chat.functions.toggleTapToEnable {"useCreatorFunctions":true}',
    },
  ],
  [
    'all are on, and can be turned off with a free model',
    { llm: { ...able, free: true }, settings: { dmEnabled: true, useCreatorFunctions: true, honorMode: true } },
    {
      dm: 'on chat.dm.toggleTapToDisable {"dmEnabled":false}',
      functions: 'on null {"useCreatorFunctions":false}',
      honor: 'on chat.honor.toggleTapToDisable {"honorMode":false}',
    },
  ],
  [
    'honor mode is locked once the story has begun',
    { messageCount: 2, settings: { honorMode: true } },
    { honor: 'on locked chat.honor.toggleLocked {"honorMode":false}' },
  ],
  [
    'a guest can’t turn off options that the story requires',
    { isGuest: true, story: { functionsMode: 'required', honorMode: 'required' } },
    {
      functions: 'on locked chat.functions.toggleRequired {"useCreatorFunctions":false}',
      honor: 'on locked chat.honor.toggleRequired {"honorMode":false}',
    },
  ],
])('options for the first turn: %s', (_, chat, switches) => expect(outline(chat)).toMatchObject(switches));

test('options that the story lacks, or doesn’t require for a guest, aren’t offered', () => {
  // The story requires neither a game master nor functions, so both are dropped for a guest.
  expect(outline({ isGuest: true, story: { honorMode: null } })).toEqual({});
  // Not a guest here: the missing configuration and the empty tool list are what remove the
  // options.
  expect(Object.keys(outline({ story: { _dmConfigId: null, toolSettings: [] } }))).toEqual(['honor']);
});
