import type { VisualNovelChapter } from '@/types/message';

export interface VisualNovelProps {
  data?: VisualNovelChapter | null;
  /** How far a chapter is that is still being made. */
  loading?: { percent?: number; message?: string } | null;
  /** After the last scene; also what closing does where there is no `onExit`. */
  onComplete: () => void;
  onExit?: () => void;
  /** Back from the first scene. */
  onNavigateToPrevious?: () => void;
  initialSceneIndex?: number;
  showInfoButton?: boolean;
  maxWidth?: number;
  /** Below the words while the journey bar is shown. */
  dialogueMargin?: number;
  onJourneyPress?: () => void;
  hideJourneyButton?: boolean;
  onHideJourneyButton?: (isHidden: boolean) => void;
}
