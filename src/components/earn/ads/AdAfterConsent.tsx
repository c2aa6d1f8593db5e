/*
 * Holds ads back until consent is settled and allows them, then either renders a banner or loads a
 * full-screen ad. A full-screen ad is loaded by the effect but shown only when the parent calls
 * show through the ref.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useSyncExternalStore } from 'react';
import envConfig from '@/config/env';
import { adsConsent } from '@/services/ads/ads';
import { createAdVerificationOptions, loadFullScreenAd } from '@/services/ads/adUnit';
import { sampleAdsService } from '@/services/ads/sampleAds';
import type { AdUnitProps } from './adUnitProps';
import { SampleAd, SampleBanner } from './SampleAd';

export function AdAfterConsent({
  type,
  size,
  requestOptions,
  onEvent,
  userId,
  customData,
  ssvOptions,
  ref,
}: AdUnitProps) {
  const { isConsentReady, canRequestAds } = useSyncExternalStore(adsConsent.subscribe, adsConsent.get, adsConsent.get);
  const isAllowed = isConsentReady && canRequestAds;
  useEffect(() => void adsConsent.start(), []);
  const unit = useRef<ReturnType<typeof loadFullScreenAd> | null>(null);
  // Looks up the ad at the time of the call, so the handle can stay the same; show does nothing
  // before loading has begun, after cleanup or for a banner.
  useImperativeHandle(ref, () => ({ show: () => unit.current?.show() }), []);

  // An effect event reads the current props without being a dependency, so a parent that passes a
  // new options object on each render doesn't reload the ad.
  const open = useEffectEvent(() => {
    if (type === 'banner') return null;
    return loadFullScreenAd(sampleAdsService, {
      kind: type,
      unitId: envConfig.googleAdMod[type],
      options: requestOptions,
      verification: createAdVerificationOptions(type, { userId, customData, ssvOptions }),
      onEvent,
    });
  });
  useEffect(() => {
    if (!isAllowed) return;
    const opened = open();
    unit.current = opened;
    // Runs when the type or the permission changes and on unmount, so an old ad can't be shown
    // through the handle.
    return () => {
      opened?.leave();
      unit.current = null;
    };
  }, [type, isAllowed]);

  if (!isAllowed) return null;
  return type === 'banner' ? <SampleBanner size={size} onEvent={onEvent} /> : <SampleAd />;
}
