import type { Message, MessageChoice } from '@/types/message';

export interface MangaSceneViewerProps {
  message: Message;
  choice: MessageChoice;
  /** Pages are being drawn for this reply, and how far they are. */
  isGenerating: boolean;
  status: string | null;
}

/** The manga pages of a reply. There is nothing to turn their pages with yet. */
export function MangaSceneViewer(_props: MangaSceneViewerProps) {
  return null;
}
