/*
 * Checks payout accounts sent by users and shapes stored ones for the answer. Both functions build
 * a new object from named fields, so anything else in the input is dropped.
 */
import { EMAIL_REGEX } from '@/constants/account';
import type { PayoutAccount } from '@/types/payout';
import { badRequest } from '../../kit/errors';
import type { StoredPayoutAccount } from './types';
import { isDestinationTag, isXrpAddress } from './xrpAddresses';

type Sent = Omit<PayoutAccount, '_id'>;

/**
 * Text is trimmed before it is checked, and the trimmed form is returned. Without an account type,
 * crypto is assumed.
 */
export function requireValidPayoutAccount({ accountType = 'crypto', accountName = '', crypto, wise }: Sent): Sent {
  const name = accountName.trim();
  if (!name) throw badRequest('Please give the account a name.');
  if (accountType === 'wise') {
    const email = wise?.email?.trim() ?? '';
    if (!EMAIL_REGEX.test(email)) throw badRequest('Please enter a valid email address.');
    return { accountType, accountName: name, wise: { email } };
  }
  const address = crypto?.address?.trim() ?? '';
  const destinationTag = crypto?.destinationTag?.trim();
  if (!isXrpAddress(address)) {
    throw badRequest('This is not a valid XRP address. It must start with “r”. Please copy it again.');
  }
  // The tag is optional: one made of spaces becomes empty, passes here and is left out of the
  // result.
  if (destinationTag && !isDestinationTag(destinationTag))
    throw badRequest('The destination tag must be a whole number.');
  return {
    accountType,
    accountName: name,
    crypto: { cryptoType: 'XRP', address, ...(destinationTag && { destinationTag }) },
  };
}

/**
 * A new field of the stored account stays out of the answers until it is added here.
 */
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
