export { GenerateImageScreen as default } from '@/components/generation/GenerateImageScreen';
