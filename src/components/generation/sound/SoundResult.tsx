import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SoundCard } from './SoundCard';
import { SoundPane } from './SoundPane';
import type { SoundResultProps } from './soundResultProps';

/** What has come of a form that makes sounds: a card above it, or a pane beside it in a wide window. */
export function SoundResult(props: SoundResultProps) {
  const { isWideLayout } = useLayoutContext();
  return isWideLayout ? <SoundPane {...props} /> : <SoundCard {...props} />;
}
