import { honorModeChangeable, honorModeOffered, isHonorMode } from '@/helpers/story/honorMode';
import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';

export interface FirstTurnOption {
  key: 'dm' | 'functions' | 'honor';
  isOn: boolean;
  isRequired: boolean;
  isLocked: boolean;
  /** Translation key of the status text. */
  status: string | null;
  /**
   * The chat settings that change when the player presses the switch; null if the chat's model doesn't support the
   * option and another one must be chosen.
   */
  changes: ChatSettings | null;
  /** Which models the player can choose from, if the chat's model doesn't support the option. */
  picker?: 'fn' | 'agentic';
}

type Chat = Pick<ChatInfo, 'storylineSnapshot' | 'settings' | 'llm' | 'messageCount'>;

/**
 * The options under the opening message. Guests see the option for a game master (an AI that applies game rules) only
 * if the story requires it.
 */
export const listFirstTurnOptions = (chat: Chat, isGuest: boolean): FirstTurnOption[] =>
  [createGameMasterOption(chat, isGuest), createFunctionsOption(chat, isGuest), honorSwitch(chat)].filter(
    one => one !== null,
  );

export function createGameMasterOption(
  { storylineSnapshot: story, settings, llm }: Chat,
  isGuest: boolean,
): FirstTurnOption | null {
  const isRequired = story?.dmMode === 'required';
  if (!story?._dmConfigId || !story.dmConfigSnapshot || (isGuest && !isRequired)) return null;
  const isOn = isRequired || settings?.dmEnabled === true;
  const isAble = llm?.functionCall && llm.reasoningModel && !llm.free;
  return {
    key: 'dm',
    isOn,
    isRequired,
    isLocked: isRequired,
    status: isRequired ? 'chat.dm.toggleRequired' : isOn ? 'chat.dm.toggleTapToDisable' : 'chat.dm.toggleTapToEnable',
    changes: isOn ? { dmEnabled: false } : isAble ? { dmEnabled: true, reasoning: true } : null,
    picker: 'agentic',
  };
}

export function createFunctionsOption(
  { storylineSnapshot: story, settings, llm }: Chat,
  isGuest: boolean,
): FirstTurnOption | null {
  const isRequired = story?.functionsMode === 'required';
  if (!story?.toolSettings?.length || (isGuest && !isRequired)) return null;
  const isOn = isRequired || settings?.useCreatorFunctions === true;
  const isAble = llm?.functionCall && !llm.free;
  const turnedOn = { useCreatorFunctions: true, ...(llm?.reasoningModel && { reasoning: true }) };
  return {
    key: 'functions',
    isOn,
    isRequired,
    isLocked: isRequired,
    status: isRequired ? 'chat.functions.toggleRequired' : isOn ? null : 'chat.functions.toggleTapToEnable',
    changes: isOn ? { useCreatorFunctions: false } : isAble ? turnedOn : null,
    picker: 'fn',
  };
}

function honorSwitch(chat: Chat): FirstTurnOption | null {
  if (!honorModeOffered(chat)) return null;
  const isOn = isHonorMode(chat);
  const isRequired = chat.storylineSnapshot?.honorMode === 'required';
  const isLocked = !honorModeChangeable(chat);
  const open = isOn ? 'chat.honor.toggleTapToDisable' : 'chat.honor.toggleTapToEnable';
  return {
    key: 'honor',
    isOn,
    isRequired,
    isLocked,
    status: isRequired ? 'chat.honor.toggleRequired' : isLocked ? 'chat.honor.toggleLocked' : open,
    changes: { honorMode: !isOn },
  };
}
