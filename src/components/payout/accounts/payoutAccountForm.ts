/*
 * Converts a payout account to flat, all-string form fields and back, and lists the checks for
 * each account type. Blank checks and conversion both trim, so spaces alone count as empty.
 */
import { EMAIL_REGEX } from '@/constants/account';
import type { FormFieldCheck } from '@/helpers/identity/formChecks';
import type { PayoutAccount } from '@/types/payout';

export type PayoutAccountForm = Record<'accountName' | 'address' | 'destinationTag' | 'email', string>;

/**
 * Accepts a partial account, so an empty object yields a blank form.
 */
export const createFormFromPayoutAccount = ({
  accountName = '',
  crypto,
  wise,
}: Partial<PayoutAccount>): PayoutAccountForm => ({
  accountName,
  address: crypto?.address ?? '',
  destinationTag: crypto?.destinationTag ?? '',
  email: wise?.email ?? '',
});

const isBlank = (field: keyof PayoutAccountForm) => (form: PayoutAccountForm) => !form[field].trim();

/** Only the server checks whether an address exists. */
export const PAYOUT_ACCOUNT_CHECKS: Record<
  NonNullable<PayoutAccount['accountType']>,
  readonly FormFieldCheck<PayoutAccountForm>[]
> = {
  crypto: [
    ['address', isBlank('address'), 'editPayoutAccount.errors.walletAddressRequired'],
    ['accountName', isBlank('accountName'), 'editPayoutAccount.errors.accountNameRequired'],
  ],
  wise: [
    ['email', isBlank('email'), 'editPayoutAccount.errors.wiseEmailRequired'],
    ['email', ({ email }) => !EMAIL_REGEX.test(email.trim()), 'editPayoutAccount.errors.invalidEmail'],
    ['accountName', isBlank('accountName'), 'editPayoutAccount.errors.accountNameRequired'],
  ],
};

/**
 * Fields of the other account type are dropped. Any type but 'wise', undefined included, produces
 * a crypto account.
 */
export function createPayoutAccountFromForm(
  form: PayoutAccountForm,
  accountType: PayoutAccount['accountType'],
): Omit<PayoutAccount, '_id'> {
  const accountName = form.accountName.trim();
  if (accountType === 'wise') return { accountType, accountName, wise: { email: form.email.trim() } };
  const destinationTag = form.destinationTag.trim();
  const address = form.address.trim();
  // An empty tag is left out rather than sent as '': spreading an empty string adds no key, so a
  // tag of two spaces gives { cryptoType, address }.
  return {
    accountType: 'crypto',
    accountName,
    crypto: { cryptoType: 'XRP', address, ...(destinationTag && { destinationTag }) },
  };
}
