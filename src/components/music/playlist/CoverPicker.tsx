/*
 * Draws a collection's cover as a button for choosing a new picture. The parent owns the choice: a
 * picked file goes up through onPick and comes back as picked, whose uri then takes the place of
 * the saved imageUrl.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import type { UploadFile } from '@/helpers/media/upload';
import { pickCover } from '@/services/music/musicCovers';
import { CollectionCover } from '../Cover';

interface Props {
  type?: 'album' | 'playlist';
  imageUrl?: string | null;
  /**
   * Null until a picture has been chosen; the saved cover shows until then.
   */
  picked: UploadFile | null;
  onPick: (file: UploadFile) => void;
}

const SIDE = 120;

export function CoverPicker({ type, imageUrl, picked, onPick }: Props) {
  const { t } = useTranslation();
  async function pick() {
    const file = await pickCover();
    // When picking yields no file, the parent isn't told and keeps the cover it had.
    if (file) onPick(file);
  }
  return (
    <PressableElement label={t('music.albumForm.addCover')} onPress={pick} style={styles.picker}>
      <CollectionCover item={{ _id: '', type, imageUrl: picked?.uri ?? imageUrl }} size={SIDE} />
      <View style={styles.badge}>
        <Ionicons aria-hidden name="camera" size={17} color={palette.white} />
      </View>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  picker: { alignSelf: 'center' },
  badge: {
    position: 'absolute',
    right: -8,
    bottom: -8,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blue[375],
  },
});
