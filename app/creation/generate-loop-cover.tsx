export { GenerateLoopCoverScreen as default } from '@/components/generation/video/GenerateLoopCoverScreen';
