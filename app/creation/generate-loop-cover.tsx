export { GenerateLoopCoverScreen as default } from '@/components/generation/film/GenerateLoopCoverScreen';
