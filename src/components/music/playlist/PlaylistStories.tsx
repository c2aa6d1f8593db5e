/*
 * Draws a titled shelf of the storylines that it is given, one card for each. It loads nothing
 * itself. Pressing a card opens the storyline's page, and a card without an `_id` ignores the
 * press.
 */
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ContentCard } from '@/components/feed/ContentCard';
import type { FeedItem } from '@/types/feed';
import { getRecordId, TitledMusicSection } from '../hub/HomeShelves';
import { MusicShelf } from '../MusicShelf';

export function PlaylistStories({ storylines }: { storylines: readonly FeedItem[] }) {
  const { t } = useTranslation();
  // With no storylines the title and the space above it vanish too. The hook stays above this
  // return, because React needs the same hooks at each render.
  if (!storylines.length) return null;
  return (
    <View style={{ paddingTop: 28 }}>
      <TitledMusicSection title={t('music.playlist.featuredInStories')}>
        <MusicShelf
          data={storylines}
          keyExtractor={getRecordId}
          renderItem={item => (
            <ContentCard
              width={150}
              type="storyline"
              item={item}
              hideChatCount
              impressionSource="music_playlist"
              onPress={({ _id }) => _id && router.push(`/storylines/${_id}?src=music_playlist`)}
            />
          )}
        />
      </TitledMusicSection>
    </View>
  );
}
