import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SoundCard } from './SoundCard';
import { SoundPane } from './SoundPane';
import type { SoundResultProps } from './soundResultProps';

export function SoundResult(props: SoundResultProps) {
  const { isWideLayout } = useLayoutContext();
  return isWideLayout ? <SoundPane {...props} /> : <SoundCard {...props} />;
}
