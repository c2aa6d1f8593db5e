export { RemoveBackgroundScreen as default } from '@/components/generation/RemoveBackgroundScreen';
