export { GenerateVideoScreen as default } from '@/components/generation/film/GenerateVideoScreen';
