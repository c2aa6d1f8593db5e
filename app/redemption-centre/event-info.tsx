export { EventInfoScreen as default } from '@/components/earn/redemption/EventInfoScreen';
