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

/** How the story is told: its model, its rules, its memory and its people. */
export function MainSetting(_props: MainSettingProps) {
  return null;
}
