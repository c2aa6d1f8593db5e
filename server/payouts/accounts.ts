import { EMAIL_REGEX } from '@/constants/account';
import type { PayoutAccount } from '@/types/payout';
import { badRequest } from '../../kit/errors';
import type { StoredPayoutAccount } from './types';
import { isDestinationTag, isXrpAddress } from './xrpAddresses';

type Sent = Omit<PayoutAccount, '_id'>;

export function requireValidPayoutAccount({ accountType = 'crypto', accountName = '', crypto, wise }: Sent): Sent {
  const name = accountName.trim();
  if (!name) throw badRequest('Please give the account a name.');
  if (accountType === 'wise') {
    const email = wise?.email?.trim() ?? '';
    if (!EMAIL_REGEX.test(email)) throw badRequest('This is no e-mail address.');
    return { accountType, accountName: name, wise: { email } };
  }
  const address = crypto?.address?.trim() ?? '';
  const destinationTag = crypto?.destinationTag?.trim();
  if (!isXrpAddress(address)) {
    throw badRequest('This is no XRP address. It begins with “r”; please copy it once more, letter by letter.');
  }
  if (destinationTag && !isDestinationTag(destinationTag)) throw badRequest('A destination tag is a whole number.');
  return {
    accountType,
    accountName: name,
    crypto: { cryptoType: 'XRP', address, ...(destinationTag && { destinationTag }) },
  };
}

export const toPayoutAccount = ({
  _id,
  accountType,
  accountName,
  crypto,
  wise,
}: StoredPayoutAccount): PayoutAccount => ({
  _id,
  accountType,
  accountName,
  crypto,
  wise,
});
