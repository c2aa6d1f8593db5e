/*
 * Draws the sample ads. The full-screen one appears whenever the shared store holds an ad, counts
 * down and reports back through the two callbacks stored there; the banner is a plain box that
 * reports itself loaded as soon as it is mounted.
 */
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { StyledText } from '@/components/kit/StyledText';
import { Portal } from '@/components/layout/Portal';
import { palette } from '@/constants/palette';
import type { AdEventHandler } from '@/services/ads/adUnit';
import { currentSampleAd } from '@/services/ads/sampleAds';
import type { AdUnitProps } from './adUnitProps';

const SECONDS = 5;

/**
 * Takes no props: what to show comes from the store, and null there removes the ad. Because FullAd
 * is unmounted in between, the next ad starts with a full countdown.
 */
export function SampleAd() {
  const ad = useSyncExternalStore(currentSampleAd.subscribe, currentSampleAd.get, currentSampleAd.get);
  return (
    ad && (
      <Portal layer="confirmation">
        <FullAd {...ad} />
      </Portal>
    )
  );
}

function FullAd({ onSeen, onClose }: { onSeen: () => void; onClose: () => void }) {
  const { t } = useTranslation();
  const [left, setLeft] = useState(SECONDS);
  const isOver = left <= 0;
  // Lets the countdown call the latest callback without restarting when the callback changes.
  const seen = useEffectEvent(onSeen);
  // Each timeout lowers the number by one and so triggers the next run: 5, 4, 3, 2, 1, 0 takes
  // five seconds. At 0 no further timer is set and the ad counts as seen. The cleanup stops the
  // countdown if the ad is closed early.
  useEffect(() => {
    if (isOver) return seen();
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left, isOver]);
  // The back button does the same as the close button. Both work during the countdown, in which
  // case onClose runs without onSeen.
  useAndroidHardwareBack(true, onClose);
  return (
    <ModalFocusTrap label={t('sampleAd.title')} style={styles.page}>
      <StyledText size="heading">{t('sampleAd.title')}</StyledText>
      <StyledText style={styles.text}>{t('sampleAd.text')}</StyledText>
      <StyledText size="label" role="status">
        {isOver ? t('sampleAd.over') : t('sampleAd.left', { count: left })}
      </StyledText>
      <IconButton icon="close" size={28} label={t('common.close')} onPress={onClose} style={styles.close} />
    </ModalFocusTrap>
  );
}

/**
 * The adaptive banner fills the width of its parent; the other two have a fixed width, which
 * maxWidth in the banner style limits on narrow screens.
 */
const SIZES = {
  BANNER: { width: 320, height: 50 },
  MEDIUM_RECTANGLE: { width: 300, height: 250 },
  ANCHORED_ADAPTIVE_BANNER: { width: '100%', height: 60 },
} as const;

export function SampleBanner({ size, onEvent }: Pick<AdUnitProps, 'size'> & { onEvent?: AdEventHandler }) {
  const { t } = useTranslation();
  const loaded = useEffectEvent(() => onEvent?.('BANNER_LOADED'));
  // There is nothing to fetch, so the event is sent once, after the first render.
  useEffect(() => loaded(), []);
  return (
    <View style={[styles.banner, SIZES[size ?? 'ANCHORED_ADAPTIVE_BANNER']]}>
      <StyledText size="small">{t('sampleAd.title')}</StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: palette.navy[950],
  },
  text: { maxWidth: 360, textAlign: 'center' },
  close: { position: 'absolute', top: 16, right: 16 },
  banner: {
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
});
