export { GenerateMusicScreen as default } from '@/components/generation/song/GenerateMusicScreen';
