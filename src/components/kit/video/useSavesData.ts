import { useState } from 'react';
import { isSlowLine } from '@/helpers/device/window/slowNetwork';
import { useAppSelector } from '@/redux/store';

/** Whether films wait to be asked for: somebody wishes it, or the line is slow. */
export function useSavesData() {
  const [isSlow] = useState(isSlowLine);
  return useAppSelector(state => state.setting.lowDataMode) || isSlow;
}
