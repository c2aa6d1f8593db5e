/*
 * Reports whether autoplay is off, by the live low-data setting or the connection speed at mount.
 */
import { useState } from 'react';
import { isSlowConnection } from '@/helpers/device/window/slowNetwork';
import { useAppSelector } from '@/redux/store';

export function useIsVideoAutoplayDisabled() {
  const [isSlow] = useState(isSlowConnection);
  return useAppSelector(state => state.setting.lowDataMode) || isSlow;
}
