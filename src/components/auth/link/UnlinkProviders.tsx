/*
 * Lists the linked social providers, each as a button that unlinks it. The rows come from
 * `useUnlinkProviders`, which reads them from the store, so a row disappears once the user's
 * provider list no longer has it.
 */
import { useTranslation } from 'react-i18next';
import { SOCIAL_PROVIDERS } from '@/constants/account';
import { AccountPageCard } from '../AccountPageCard';
import { AuthHeading } from '../AuthHeading';
import { ProviderButton } from '../ProviderButton';
import { useUnlinkProviders } from './useUnlinkProviders';

export function UnlinkProviders() {
  const { t } = useTranslation();
  const { linked, running, unlink, stepUpModal } = useUnlinkProviders();
  return (
    <AccountPageCard needsAccount>
      <AuthHeading
        title={t('account.unlinkAccount')}
        subtitle={t(linked.length ? 'account.minOneSignInMethod' : 'account.nothingLinked')}
      />
      {linked.map(({ name, email }) => {
        const { label } = SOCIAL_PROVIDERS[name];
        // `running` holds one name at most. Its row shows the progress, while all rows are
        // disabled for as long as a name is set.
        const isRunning = running === name;
        return (
          <ProviderButton
            key={name}
            provider={name}
            label={isRunning ? t('account.unlinking') : `${label}: ${email}`}
            accessibilityLabel={isRunning ? `Unlinking ${label} account` : `Unlink ${label}: ${email}`}
            onPress={() => unlink(name)}
            busy={isRunning}
            disabled={running !== null}
            action="unlink"
          />
        );
      })}
      {stepUpModal}
    </AccountPageCard>
  );
}
