/*
 * Opens the shared media gallery screen with its type fixed to images.
 */
import { MediaGalleryScreen } from '@/components/gallery/MediaGalleryScreen';

export default function GalleryRoute() {
  return <MediaGalleryScreen mediaType="image" />;
}
