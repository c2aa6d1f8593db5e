/*
 * Opens the shared gallery detail screen with its type fixed to images.
 */
import { GalleryDetailScreen } from '@/components/gallery/GalleryDetailScreen';

export default function GalleryDetailRoute() {
  return <GalleryDetailScreen mediaType="image" />;
}
