import type { ReactNode } from 'react';
import type { GeneratedSound, SoundKind } from './generatedSound';

export interface SoundResultProps {
  kind: SoundKind;
  /** Has a URL once it is finished; missing before the first request. */
  sound?: GeneratedSound | null;
  isMaking: boolean;
  message?: string | null;
  previewUrl?: string | null;
  onClose?: () => void;
  /** Earlier results. */
  children?: ReactNode;
}
