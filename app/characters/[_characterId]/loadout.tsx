export { AppearancesScreen as default } from '@/components/character/editor/AppearancesScreen';
