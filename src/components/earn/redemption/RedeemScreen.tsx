/*
 * Chooses between two pages by the URL: with a code it previews that gift card, without one it
 * shows the redemption centre. Each sets its own title and back button.
 */
import { router, Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { IconButton } from '@/components/kit/IconButton';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { HeaderBackButton } from '@/components/shell/HeaderBackButton';
import { GiftCardPreview } from './GiftCardPreview';
import { RedemptionCentre } from './RedemptionCentre';

export function RedeemScreen() {
  const { t } = useTranslation();
  const params = useRouteParams<{ code?: string; redeem?: string }>();
  // An empty code parameter falls through to redeem.
  const code = params.code || params.redeem;
  const toCentre = () => <IconButton icon="chevron-back" size={26} label={t('common.back')} onPress={openCentre} />;
  // The key remounts the preview for another code, so no state of the previous card remains.
  return code ? (
    <>
      <Stack.Screen options={{ title: t('redeemCard.title'), headerLeft: toCentre }} />
      <GiftCardPreview key={code} code={code} />
    </>
  ) : (
    <>
      <Stack.Screen
        options={{ title: t('title.redeem'), headerLeft: () => <HeaderBackButton fallback="/profile" /> }}
      />
      <RedemptionCentre />
    </>
  );
}

/**
 * The new address has no code, and replacing the entry keeps the card out of the history.
 */
const openCentre = () => router.replace('/redeem');
