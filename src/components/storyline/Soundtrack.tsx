/*
 * Shows the first playlist of a storyline under a heading.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/components/detail/SectionTitle';
import type { Storyline } from '@/types/storyline';
import { PlaylistBanner } from './PlaylistBanner';

export function Soundtrack({ storyline: { musicPlaylists = [] } }: { storyline: Storyline }) {
  const { t } = useTranslation();
  // A missing list defaults to an empty one, which leaves first undefined, and the whole section
  // goes, heading included. Playlists after the first are not drawn.
  const [first] = musicPlaylists;
  if (!first) return null;
  return (
    <View style={styles.section}>
      <SectionTitle title={t('storylines.soundtrack')} style={styles.title} />
      <View style={styles.banner}>
        <PlaylistBanner item={first} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 16 },
  title: { marginBottom: 10, paddingHorizontal: 12 },
  banner: { paddingHorizontal: 12 },
});
