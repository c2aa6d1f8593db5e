import { useTranslation } from 'react-i18next';
import { Linking } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';

/** Hands the account to the authenticator app on the same phone. */
export function SetupAddress({ address }: { address: string }) {
  const { t } = useTranslation();
  const open = () => Linking.openURL(address).catch(() => {});
  return <PillButton quiet label={t('twoFactor.openInApp')} onPress={open} />;
}
