import type { ChatHistory } from '@/types/chat';
import type { SettingsTabProps } from '@/types/settingsTabs';

interface Props extends Omit<SettingsTabProps, 'settings'> {
  onChangeHistory: (history: Pick<ChatHistory, '_id'>) => Promise<unknown>;
  /** A branch that is not the current one is gone. */
  onDeleteChatHistory: () => unknown;
  onDeleteLastHistory: () => void;
}

/** The branches of a chat. */
export function ChatHistories(_props: Props) {
  return null;
}
