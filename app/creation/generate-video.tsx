export { GenerateVideoScreen as default } from '@/components/generation/video/GenerateVideoScreen';
