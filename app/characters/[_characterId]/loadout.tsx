export { LoadoutScreen as default } from '@/components/character/editor/LoadoutScreen';
