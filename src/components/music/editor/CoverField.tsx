/*
 * A form field that shows the current cover and offers to upload a file, choose a picture from the
 * gallery or remove the cover. It holds no state of its own: each way ends in a call to the
 * parent, which must pass the new picture back for the field to change.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/components/kit/form/Field';
import type { FieldLabelProps } from '@/components/kit/form/FieldLabel';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import type { UploadFile } from '@/helpers/media/upload';
import { pickCover } from '@/services/music/musicCovers';
import { pick } from '@/services/pickerNavigation';
import type { MediaRecord } from '@/types/media';
import { Cover } from '../Cover';

/**
 * With an own title the default description is not used, so such a field has a tooltip only if the
 * caller gives one.
 */
interface Props extends Pick<FieldLabelProps, 'required' | 'tooltip'> {
  title?: string;
  picture?: string | null;
  /**
   * Receives the picked file as it is; nothing is uploaded from here, so sending it is up to the
   * parent.
   */
  onPick: (file: UploadFile) => void;
  /** Called with the URL of one of the user's pictures, or with an empty text to remove the cover. */
  onChoose: (url: string) => void;
}

export function CoverField({ picture, onPick, onChoose, title, tooltip, required }: Props) {
  const { t } = useTranslation();
  const name = title ?? t('music.cover');
  async function upload() {
    const file = await pickCover();
    // Leaving the picker without a file keeps the present cover.
    if (file) onPick(file);
  }
  // Opens the gallery as a picker and waits for its answer. Only the first picture counts, and an
  // empty answer or a picture without a URL changes nothing. It must not reach onChoose, where an
  // empty text would remove the cover.
  async function choose() {
    const pictures = await pick<MediaRecord[]>('/creation/gallery?mode=select');
    if (pictures?.[0]?.url) onChoose(pictures[0].url);
  }
  return (
    <Field title={name} tooltip={title ? tooltip : (tooltip ?? t('music.coverDesc'))} required={required}>
      <View style={styles.row}>
        <View>
          <Cover pictures={[picture]} icon="image-outline" size={130} />
          {Boolean(picture) && (
            <IconButton
              icon="close"
              label={`${t('common.remove')}: ${name}`}
              onPress={() => onChoose('')}
              size={18}
              style={styles.remove}
            />
          )}
        </View>
        <View style={styles.ways}>
          <PillButton quiet label={t('imageEdit.uploadFromDevice')} onPress={upload} />
          <PillButton quiet label={t('imageEdit.gallery')} onPress={choose} />
        </View>
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  remove: { position: 'absolute', top: -10, right: -10, backgroundColor: palette.navy[425] },
  ways: { flex: 1, minWidth: 0, maxWidth: 220, gap: 10 },
});
