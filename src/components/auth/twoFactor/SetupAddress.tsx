import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { openLink } from '@/services/openLink';

/** Hands the account to the authenticator app on the same phone. */
export function SetupAddress({ address }: { address: string }) {
  const { t } = useTranslation();
  const open = () => openLink(address);
  return <PillButton quiet label={t('twoFactor.openInApp')} onPress={open} />;
}
