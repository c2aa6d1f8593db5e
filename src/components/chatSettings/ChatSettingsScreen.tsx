import { PlainPage } from '@/components/shell/PlainPage';
import { ChatTutorialOverlay } from '@/components/tutorial/ChatTutorialOverlay';

/** The settings of one chat. Newcomers end their way around here. */
export function ChatSettingsScreen() {
  return (
    <PlainPage>
      <ChatTutorialOverlay screen="settings" />
    </PlainPage>
  );
}
