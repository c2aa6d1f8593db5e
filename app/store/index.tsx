export { StoreScreen as default } from '@/components/wallet/store/StoreScreen';
