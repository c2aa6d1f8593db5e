export { WithdrawalPage as default } from '@/components/payout/WithdrawalPage';
