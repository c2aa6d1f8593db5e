export { VideoCoverScreen as default } from '@/components/generation/film/VideoCoverScreen';
