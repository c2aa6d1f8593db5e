/*
 * Opens the shared gallery detail screen with its type fixed to videos.
 */
import { GalleryDetailScreen } from '@/components/gallery/GalleryDetailScreen';

export default function VideoGalleryDetailRoute() {
  return <GalleryDetailScreen mediaType="video" />;
}
