export { TransactionScreen as default } from '@/components/wallet/history/TransactionScreen';
