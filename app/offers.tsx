export { OffersScreen as default } from '@/components/earn/walls/OffersScreen';
