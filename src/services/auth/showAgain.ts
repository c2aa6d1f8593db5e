import { i18n } from '@/config/i18n';
import { SOCIAL_PROVIDERS } from '@/constants/account';
import { reauthenticateWithProvider } from '@/helpers/identity/reauth';
import { say } from '@/services/ask';

/** Lets somebody show at their provider that it is them. Its window says nothing of why it opens: this does. */
export function showAgainAt(providerId: string) {
  const provider = Object.values(SOCIAL_PROVIDERS).find(({ id }) => id === providerId)?.label ?? '';
  say(i18n.t('twoFactor.showAgain', { provider }), 'info');
  return reauthenticateWithProvider(providerId);
}
