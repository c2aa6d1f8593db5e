import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether somebody wants nothing to move that they have not set going. */
export function useReducedMotion() {
  const [isStill, setStill] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setStill);
  }, []);
  return isStill;
}
