export { CreditReservationsScreen as default } from '@/components/wallet/history/CreditReservationsScreen';
