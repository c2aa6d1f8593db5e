export { RedeemScreen as default } from '@/components/earn/redemption/RedeemScreen';
