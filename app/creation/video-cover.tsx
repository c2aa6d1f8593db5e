export { VideoCoverScreen as default } from '@/components/generation/video/VideoCoverScreen';
