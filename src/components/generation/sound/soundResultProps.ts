import type { ReactNode } from 'react';
import type { GeneratedSound, SoundKind } from './generatedSound';

export interface SoundResultProps {
  kind: SoundKind;
  /** Has a URL once it is finished; missing before the first request. */
  sound?: GeneratedSound | null;
  isMaking: boolean;
  message?: string | null;
  /** Preview during generation. */
  previewUrl?: string | null;
  /** Closes the result; needed only where the result is shown above the form. */
  onClose?: () => void;
  /** Earlier results. */
  children?: ReactNode;
}
