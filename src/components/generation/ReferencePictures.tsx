import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FieldWords } from '@/components/kit/form/FieldWords';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { Press } from '@/components/kit/Press';
import { Spinner } from '@/components/kit/Spinner';
import { useIsGone } from '@/components/kit/useIsGone';
import { palette } from '@/constants/palette';
import { moved } from '@/helpers/flow/moved';
import { secondsOf } from '@/helpers/media/filmRules';
import { whatFailed } from '@/helpers/net/whatFailed';
import { say } from '@/services/ask';
import { uploadOwnPictures } from '@/services/generation/ownPictures';
import { pick } from '@/services/handBack';
import type { MediaRecord } from '@/types/media';

interface Props {
  title: string;
  pictures: readonly MediaRecord[];
  /** Changes the list as it is by then: uploads and picks may end in any order. */
  onChange: (change: (now: MediaRecord[]) => MediaRecord[]) => void;
  most: number;
  galleryId?: string;
  disabled: boolean;
  onView: (picture: MediaRecord) => void;
  /** Films are taken, too: so many, and so many seconds of them all together. */
  films?: { most: number; seconds: number | null };
  /** Each shows by what name the prompt speaks of it, such as "@Image1". */
  hasTags?: boolean;
}

const isFilm = ({ type }: MediaRecord) => type === 'video';
/** Pictures and films are counted apart. */
const tagOf = (one: MediaRecord, all: readonly MediaRecord[]) =>
  `@${isFilm(one) ? 'Video' : 'Image'}${all.filter(other => isFilm(other) === isFilm(one)).indexOf(one) + 1}`;

/** The pictures that something is made from, in their order: taken from one's own, or from the device. */
export function ReferencePictures({
  title,
  pictures,
  onChange,
  most,
  galleryId,
  disabled,
  onView,
  films = { most: 0, seconds: null },
  hasTags = false,
}: Props) {
  const { t } = useTranslation();
  const isGone = useIsGone();
  const [isUploading, setUploading] = useState(false);
  const free = most - pictures.length;
  const isMany = most > 1;

  function add(chosen: readonly MediaRecord[], isUploaded = false) {
    const known = new Set(pictures.map(({ _id }) => _id));
    const fresh = chosen.filter(({ _id }) => !known.has(_id));
    if (chosen.length && !fresh.length) return say(t('imageEdit.warning.allImagesAlreadyAdded'), 'warning');
    onChange(now => [...now, ...fresh.filter(one => now.every(({ _id }) => _id !== one._id))].slice(0, most));
    const key = isUploaded ? 'imageEdit.success.imagesUploaded' : 'imageEdit.success.imagesAdded';
    if (fresh.length && isMany) say(t(key, { count: Math.min(fresh.length, free) }));
  }
  async function choose() {
    const params = { mode: 'select', type: 'media', multiSelect: `${isMany}`, maxSelect: `${free}` };
    add((await pick<MediaRecord[]>({ pathname: '/creation/gallery', params })) ?? []);
  }
  const known = pictures.filter(isFilm);
  const freeFilms = Math.min(free, films.most - known.length);
  async function chooseFilms() {
    const params = { mode: 'select', multiSelect: `${freeFilms > 1}`, maxSelect: `${freeFilms}` };
    const chosen = (await pick<MediaRecord[]>({ pathname: '/creation/video-gallery', params })) ?? [];
    if (chosen.some(({ duration }) => !Number(duration)))
      return say(t('videoGeneration.error.videoMissingDuration'), 'warning');
    if (films.seconds && secondsOf([...known, ...chosen]) > films.seconds)
      return say(t('videoGeneration.error.videoDurationCap', { max: films.seconds }), 'warning');
    add(chosen.map(one => ({ ...one, type: 'video' })));
  }
  async function upload() {
    try {
      const uploaded = await uploadOwnPictures({
        most: free,
        galleryId,
        onPicked(selected) {
          setUploading(true);
          if (selected > free) say(t('imageEdit.warning.tooManyImagesSelected', { selected, max: free }), 'warning');
        },
      });
      if (!isGone()) add(uploaded, true);
    } catch (error) {
      if (!isGone()) say(t('imageEdit.error.uploadFailed', { error: whatFailed(error) }), 'error');
    }
    if (!isGone()) setUploading(false);
  }
  const move = (at: number, by: number) => onChange(now => moved(now, at, at + by));

  return (
    <View style={styles.area}>
      <View style={styles.head}>
        <FieldWords title={title} required />
        {isMany && (
          <Text style={styles.count}>
            {pictures.length}/{most}
          </Text>
        )}
      </View>
      {pictures.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {pictures.map((picture, i) => {
            const { _id, url, thumbnailUrl, width, height, description } = picture;
            const name = hasTags ? tagOf(picture, pictures) : t('imageEdit.imageIndex', { index: i + 1 });
            const button = (icon: 'close' | 'chevron-back' | 'chevron-forward', label: string, press: () => void) => (
              <Press key={icon} label={`${label}, ${name}`} onPress={press} style={styles.button}>
                <Ionicons aria-hidden name={icon} size={18} color={palette.white} />
              </Press>
            );
            return (
              <View key={_id} style={styles.tile}>
                <Press
                  label={[name, description].filter(Boolean).join(', ')}
                  disabled={disabled}
                  onPress={() => onView(picture)}
                >
                  <Picture
                    source={{ uri: thumbnailUrl ?? url }}
                    contentFit="cover"
                    style={[styles.picture, { aspectRatio: width && height ? width / height : 1 }]}
                  />
                  {hasTags && (
                    <Text style={styles.tag}>
                      {isFilm(picture) && '▶ '}
                      {name}
                    </Text>
                  )}
                </Press>
                {!disabled && (
                  <View style={styles.buttons}>
                    {i > 0 && button('chevron-back', t('media.moveEarlier'), () => move(i, -1))}
                    {i < pictures.length - 1 && button('chevron-forward', t('media.moveLater'), () => move(i, 1))}
                    {button('close', t('common.remove'), () => onChange(now => now.filter(one => one._id !== _id)))}
                  </View>
                )}
              </View>
            );
          })}
        </ScrollView>
      )}
      {free > 0 && (
        <View style={styles.ways}>
          {isUploading && <Spinner alone />}
          <PillButton
            quiet
            label={t('imageEdit.imageGallery')}
            icon={<Ionicons aria-hidden name="images-outline" size={18} color={palette.blue[100]} />}
            disabled={disabled || isUploading}
            onPress={choose}
            style={styles.way}
          />
          <PillButton
            quiet
            label={t('imageEdit.uploadFromDevice')}
            icon={<Ionicons aria-hidden name="cloud-upload-outline" size={18} color={palette.blue[100]} />}
            disabled={disabled || isUploading}
            onPress={upload}
            style={styles.way}
          />
          {freeFilms > 0 && (
            <PillButton
              quiet
              label={t('media.selectFromVideoGallery')}
              icon={<Ionicons aria-hidden name="film-outline" size={18} color={palette.blue[100]} />}
              disabled={disabled || isUploading}
              onPress={chooseFilms}
              style={styles.way}
            />
          )}
        </View>
      )}
    </View>
  );
}

const HEIGHT = 170;

const styles = StyleSheet.create({
  area: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { color: palette.whiteAlpha[70], fontSize: 13.5, fontVariant: ['tabular-nums'] },
  strip: { gap: 10 },
  tile: { overflow: 'hidden', borderRadius: 14, backgroundColor: palette.whiteAlpha[6] },
  picture: { height: HEIGHT, maxWidth: 300 },
  buttons: { position: 'absolute', top: 4, right: 4, flexDirection: 'row', gap: 2 },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: palette.blackAlpha[60],
  },
  tag: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 9,
    backgroundColor: palette.blackAlpha[60],
    color: palette.white,
    fontSize: 12.5,
  },
  ways: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  way: { flexGrow: 1, flexBasis: 140 },
});
