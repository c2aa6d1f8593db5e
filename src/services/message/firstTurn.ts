import { honorModeChangeable, honorModeOffered, isHonorMode } from '@/helpers/story/honorMode';
import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';

/** One choice about a playthrough that is made before its first turn. */
export interface FirstTurnSwitch {
  key: 'dm' | 'functions' | 'honor';
  isOn: boolean;
  isRequired: boolean;
  isLocked: boolean;
  /** Key of the line that says how things stand. */
  status: string | null;
  /** What the other position changes; null where the chat's model cannot do it, and another has to be picked first. */
  changes: ChatSettings | null;
  /** What the model picker is asked to offer then. */
  picker?: 'fn' | 'agentic';
}

type Chat = Pick<ChatInfo, 'storylineSnapshot' | 'settings' | 'llm' | 'messageCount'>;

/** The switches under the opening message. Guests see the game master's only where the story insists on them. */
export const firstTurnSwitches = (chat: Chat, isGuest: boolean): FirstTurnSwitch[] =>
  [dmSwitch(chat, isGuest), functionsSwitch(chat, isGuest), honorSwitch(chat)].filter(one => one !== null);

export function dmSwitch({ storylineSnapshot: story, settings, llm }: Chat, isGuest: boolean): FirstTurnSwitch | null {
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

export function functionsSwitch(
  { storylineSnapshot: story, settings, llm }: Chat,
  isGuest: boolean,
): FirstTurnSwitch | null {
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

function honorSwitch(chat: Chat): FirstTurnSwitch | null {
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
