import type { ReactNode } from 'react';
import type { Sound, SoundKind } from './sound';

export interface SoundResultProps {
  kind: SoundKind;
  /** What is shown: finished once it has an address, or what is being made. Without it there is nothing yet. */
  sound?: Sound | null;
  isMaking: boolean;
  /** How far it is. */
  message?: string | null;
  /** What can be heard of it while it is made. */
  previewUrl?: string | null;
  /** Puts the result away, where it stands above the form. */
  onClose?: () => void;
  /** What was made before. */
  children?: ReactNode;
}
