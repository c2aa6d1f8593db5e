import type { View } from 'react-native';
import type { ChatInfo } from '@/types/chat';
import type { LlmModel } from '@/types/llm';
import type { MessageJumpTarget } from '@/types/requests';
import type { OnSettingsUpdate } from '@/types/settingsTabs';

interface Props {
  chatId: string;
  chatInfo: ChatInfo;
  isExpanded: boolean;
  onToggleExpanded: () => void;
  onSettingsUpdate: OnSettingsUpdate;
  onGoToMessage?: (target: MessageJumpTarget) => void;
  /** Scrolls the tab to a view within the section. */
  onFocusList: (target: View | null) => void;
  allLlms: readonly LlmModel[];
}

/** What the story remembers: its chapters and arcs. */
export function MemorySection(_props: Props) {
  return null;
}
