export { MediaItemPage as default } from '@/components/kit/writing/media/MediaItemPage';
