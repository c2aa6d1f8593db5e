export { WithdrawalHistory as default } from '@/components/payout/history/WithdrawalHistory';
