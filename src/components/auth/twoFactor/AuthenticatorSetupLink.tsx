/*
 * Offers a button that hands the setup address to openLink, for an authenticator app on the same
 * device.
 */
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { openLink } from '@/services/openLink';

export function AuthenticatorSetupLink({ address }: { address: string }) {
  const { t } = useTranslation();
  const open = () => openLink(address);
  return <PillButton quiet label={t('twoFactor.openInApp')} onPress={open} />;
}
