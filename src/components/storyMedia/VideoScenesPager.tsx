import type { Message, MessageChoice } from '@/types/message';

export interface VideoScenesPagerProps {
  message: Message;
  choice: MessageChoice;
}

/** The scenes that a reply was filmed in. There is nothing to show them with yet. */
export function VideoScenesPager(_props: VideoScenesPagerProps) {
  return null;
}
