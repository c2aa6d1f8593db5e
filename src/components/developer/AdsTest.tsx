/*
 * A developer page for trying out a banner and the full-screen ad formats. Pressing a load button
 * marks a format as wanted, which mounts its AdUnit. Events from the units come back through hear
 * into the shared states, and these decide when the matching show button is enabled.
 */
import { Redirect } from 'expo-router';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { AdUnit } from '@/components/earn/AdUnit';
import type { FullScreenAdHandle } from '@/components/earn/ads/adUnitProps';
import { StyledText } from '@/components/kit/StyledText';
import { showPlatformAlert } from '@/components/layers/showPlatformAlert';
import envConfig from '@/config/env';
import { SITE } from '@/config/platform';
import { useAppSelector } from '@/redux/store';
import type { FullScreenAdKind } from '@/services/ads/adsService';
import type { AdEventHandler } from '@/services/ads/adUnit';
import { applyAdEvent, FULL_SCREEN_AD_FORMATS, type FullScreenAdStates } from './adStates';
import { DevButton, DevPage } from './DevPage';

/**
 * The check sits outside Ads, so on a production build or a site without ads none of its hooks run
 * and no unit is mounted.
 */
export const AdsTest = () => (SITE.ads && !envConfig.production ? <Ads /> : <Redirect href="/" />);

function Ads() {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [states, setStates] = useState<FullScreenAdStates>({});
  // Handles of the mounted units by format. A ref is enough, because they are read on a press and
  // not while rendering.
  const units = useRef<Partial<Record<FullScreenAdKind, FullScreenAdHandle | null>>>({});
  const hear: AdEventHandler = (event, details) => {
    // Builds on the latest state, since several events may arrive before the next render.
    setStates(now => applyAdEvent(now, event));
    if (!event.endsWith('_EARNED_REWARD')) return;
    // The cast relies on the event name: only events that end in _EARNED_REWARD get this far, and
    // those are expected to carry a reward.
    const { reward } = details as { reward: { amount: number; type: string } };
    showPlatformAlert('Reward Earned!', `You earned: ${reward.amount} ${reward.type}`);
  };
  // The units below need a user id, so nothing is mounted until someone is logged in.
  if (!userId) {
    return (
      <DevPage>
        <StyledText style={{ textAlign: 'center' }}>Please log in to test ads with server-side verification</StyledText>
      </DevPage>
    );
  }
  return (
    <DevPage title="AdMob Test Screen">
      <StyledText selectable>User ID: {userId}</StyledText>
      <View style={{ alignItems: 'center' }}>
        <AdUnit type="banner" userId={userId} onEvent={hear} />
      </View>
      {FULL_SCREEN_AD_FORMATS.map(({ kind, load, show }) => {
        // A format that has not been touched yet has no entry and counts as neither wanted nor
        // loaded. Pressing load sets isLoaded to false, so only an event can enable the show
        // button.
        const { isWanted = false, isLoaded = false } = states[kind] ?? {};
        return (
          <View key={kind} style={{ gap: 8 }}>
            <DevButton
              label={load}
              onPress={() => setStates(now => ({ ...now, [kind]: { isWanted: true, isLoaded: false } }))}
            />
            <DevButton
              label={isLoaded ? show : 'Loading...'}
              spoken={isLoaded ? show : `${show}: Loading...`}
              disabled={!isLoaded}
              onPress={() => units.current[kind]?.show()}
            />
            {isWanted && (
              <AdUnit
                ref={unit => {
                  // React passes null here on unmount, and the optional call in the show button
                  // then does nothing.
                  units.current[kind] = unit;
                }}
                type={kind}
                userId={userId}
                onEvent={hear}
              />
            )}
          </View>
        );
      })}
    </DevPage>
  );
}
