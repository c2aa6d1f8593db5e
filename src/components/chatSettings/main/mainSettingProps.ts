import type { LlmModel } from '@/types/llm';
import type { MessageJumpTarget } from '@/types/requests';
import type { SettingsModels, SettingsTabProps } from '@/types/settingsTabs';

export interface MainSettingProps extends SettingsTabProps, Partial<SettingsModels> {
  /** URL of the parent page; the model pickers open below it. */
  prevPath: string;
  onRestartChat?: () => unknown;
  onDeleteChat?: () => unknown;
  onGoToMessage?: (target: MessageJumpTarget) => void;
  /** Id of the model for new chats, while the user edits the settings for new chats. */
  defaultLlmId?: LlmModel['_id'] | null;
  /** Opens the model picker. If it is missing, the picker's page below `prevPath` opens. */
  onPressLlmPicker?: (() => void) | null;
  hideCustomPrompts?: boolean;
  hideFunctions?: boolean;
  chatSettingsExpandedByDefault?: boolean;
}

export interface MainSectionProps extends MainSettingProps {
  /** The chat's model. While the user edits the settings for new chats, the model for those. */
  model: LlmModel | null;
  /** The context limit as typed, so that the model's card can use it before it is saved. */
  limitText: string;
  onLimitText: (text: string) => void;
}
