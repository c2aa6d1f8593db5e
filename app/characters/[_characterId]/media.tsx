export { MediaPage as default } from '@/components/kit/writing/media/MediaPage';
