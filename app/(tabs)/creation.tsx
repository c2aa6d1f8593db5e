export { CreatorCentreScreen as default } from '@/components/creator/CreatorCentreScreen';
