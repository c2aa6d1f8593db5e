import { useState } from 'react';
import { isSlowLine } from '@/helpers/device/window/slowNetwork';
import { useAppSelector } from '@/redux/store';

/** Whether videos must not play automatically, because of the user's setting or a slow network. */
export function useSavesData() {
  const [isSlow] = useState(isSlowLine);
  return useAppSelector(state => state.setting.lowDataMode) || isSlow;
}
