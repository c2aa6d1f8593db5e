import type { VisualNovelChapter } from '@/types/message';

export interface VisualNovelProps {
  data?: VisualNovelChapter | null;
  loading?: { percent?: number; message?: string } | null;
  /** Called after the last scene, and on closing if there is no `onExit`. */
  onComplete: () => void;
  onExit?: () => void;
  /** Called when the user goes back from the first scene. */
  onNavigateToPrevious?: () => void;
  initialSceneIndex?: number;
  showInfoButton?: boolean;
  maxWidth?: number;
  /** Space in pixels below the text, for the bar with the link to the story. */
  dialogueMargin?: number;
  onJourneyPress?: () => void;
  hideJourneyButton?: boolean;
  onHideJourneyButton?: (isHidden: boolean) => void;
}
