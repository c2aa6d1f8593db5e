export { EditImageScreen as default } from '@/components/generation/EditImageScreen';
