/*
 * Opens the shared media gallery screen with its type fixed to videos.
 */
import { MediaGalleryScreen } from '@/components/gallery/MediaGalleryScreen';

export default function VideoGalleryRoute() {
  return <MediaGalleryScreen mediaType="video" />;
}
