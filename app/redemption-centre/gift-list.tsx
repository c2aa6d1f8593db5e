export { GiftListScreen as default } from '@/components/earn/redemption/GiftListScreen';
