/*
 * Shows ads to users who don't pay, where the site carries ads: a rectangle during free
 * generations and small banners with replies that used no paid credits.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { AdUnit } from '@/components/earn/AdUnit';
import { SITE } from '@/config/platform';
import { TEXT_STYLES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { MessageChoice } from '@/types/message';

const useSeesAds = () => useAppSelector(({ auth }) => SITE.ads && !auth.user?.isPaying);

export function AdDuringGeneration({ isRunning }: { isRunning: boolean }) {
  const { t } = useTranslation();
  const isFree = useAppSelector(({ chat }) => Boolean(chat.chatInfo?.llm?.free));
  const isShown = useSeesAds() && isFree;
  const [isFetched, setFetched] = useState(false);
  // Set during render and never reset: the ad mounts on the first run and is then folded to zero
  // height between runs, so later runs reuse it.
  if (isShown && isRunning && !isFetched) setFetched(true);
  if (!isShown || !isFetched) return null;
  return (
    <>
      <View style={isRunning ? styles.ad : styles.folded}>
        <AdUnit type="banner" size="MEDIUM_RECTANGLE" />
      </View>
      {isRunning && <Text style={styles.hint}>{t('chat.removeAdsHint')}</Text>}
    </>
  );
}

const LAST_BANNER = 6;

export function EarlierReplyBannerAd({ index, choice }: { index: number; choice: MessageChoice | undefined }) {
  const usage = choice?.llmUsages?.[0];
  // The hook must stay first in the chain, since && would otherwise skip it on some renders. Index
  // 6 still gets a banner, 7 doesn't.
  return useSeesAds() && index <= LAST_BANNER && usage && !usage.paid && <Banner />;
}

const Banner = memo(function Banner() {
  return (
    <View style={styles.ad}>
      <AdUnit type="banner" size="BANNER" />
    </View>
  );
});

const styles = StyleSheet.create({
  ad: { alignItems: 'center', marginVertical: 10 },
  folded: { height: 0, overflow: 'hidden', opacity: 0 },
  hint: { ...TEXT_STYLES.small, textAlign: 'center' },
});
