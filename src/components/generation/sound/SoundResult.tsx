/*
 * Chooses the pane for wide layouts and the card for others; both take the same props, so callers
 * needn't know the layout.
 */
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SoundResultCard } from './SoundResultCard';
import { SoundResultPane } from './SoundResultPane';
import type { SoundResultProps } from './soundResultProps';

export function SoundResult(props: SoundResultProps) {
  const { isWideLayout } = useLayoutContext();
  return isWideLayout ? <SoundResultPane {...props} /> : <SoundResultCard {...props} />;
}
