export { SelectAccountPage as default } from '@/components/payout/accounts/SelectAccountPage';
