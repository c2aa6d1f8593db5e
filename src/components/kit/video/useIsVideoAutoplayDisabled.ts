import { useState } from 'react';
import { isSlowConnection } from '@/helpers/device/window/slowNetwork';
import { useAppSelector } from '@/redux/store';

/** Whether videos must not play automatically, because of the user's setting or a slow network. */
export function useIsVideoAutoplayDisabled() {
  const [isSlow] = useState(isSlowConnection);
  return useAppSelector(state => state.setting.lowDataMode) || isSlow;
}
