export { VoicesScreen as default } from '@/components/voices/VoicesScreen';
