import type { LlmModel } from '@/types/llm';
import type { MessageJumpTarget } from '@/types/requests';
import type { SettingsModels, SettingsTabProps } from '@/types/settingsTabs';

export interface MainSettingProps extends SettingsTabProps, Partial<SettingsModels> {
  /** The address of the host: the model pickers open below it. */
  prevPath: string;
  onRestartChat?: () => unknown;
  onDeleteChat?: () => unknown;
  onGoToMessage?: (target: MessageJumpTarget) => void;
  /** In defaults mode: the model that new chats start with. */
  defaultLlmId?: LlmModel['_id'] | null;
  /** Opens another picker than the route below `prevPath`. */
  onPressLlmPicker?: (() => void) | null;
  hideCustomPrompts?: boolean;
  hideFunctions?: boolean;
  chatSettingsExpandedByDefault?: boolean;
}

/** What a section of the main tab works with. */
export interface MainSectionProps extends MainSettingProps {
  /** The model that the chat is told by, or in defaults mode the one that is being set. */
  model: LlmModel | null;
  /** The context limit as it is being typed: the model's card measures against it before it is saved. */
  limitText: string;
  onLimitText: (text: string) => void;
}
