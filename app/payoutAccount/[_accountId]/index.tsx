export { EditPayoutAccount as default } from '@/components/payout/accounts/EditPayoutAccount';
