export { ReservationScreen as default } from '@/components/wallet/history/ReservationScreen';
