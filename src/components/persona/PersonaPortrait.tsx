/*
 * Shows the persona's portrait as a pressable tile and lets the user replace it. Pressing the tile
 * opens a sheet with four sources: generating, uploading, choosing from the gallery, or editing a
 * gallery picture. Each source ends in the same function, which checks the result and hands the
 * new cover to the parent; the cover itself is not stored here. Local state covers only whether
 * the sheet is open and whether an upload is running.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { AddMediaModal } from '@/components/kit/writing/media/AddMediaModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { uploadOwnPictures } from '@/services/generation/ownPictures';
import type { PersonaForm } from '@/services/persona/personaForm';
import { pick } from '@/services/pickerNavigation';
import type { MediaRecord } from '@/types/media';

interface Props {
  cover: PersonaForm['cover'];
  name: string;
  isLit: boolean;
  onChange: (cover: PersonaForm['cover']) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shared by choosing and editing, which both begin with a gallery picture.
 */
const GALLERY = { pathname: '/creation/gallery', params: { mode: 'select', type: 'media' } } as const;

export function PersonaPortrait({ cover, name, isLit, onChange, style }: Props) {
  const { t } = useTranslation();
  // An upload can outlast this tile, so its end has to check whether the tile is still mounted.
  const isUnmounted = useIsUnmounted();
  const [isChoosing, setChoosing] = useState(false);
  const [isUploading, setUploading] = useState(false);

  // Passed to both the generating and the editing screen. It is rebuilt on each render, so
  // contextName follows the name currently in the form.
  const purpose = { returnType: 'character', contextName: name.trim(), compositionType: 'foreground' };
  // Accepts null, which leaves the cover as it was, and so does an empty list. Only the first
  // picture counts, and it needs both an id and a url; a record lacking either is ignored. The new
  // cover carries just those two fields, not the whole media record.
  const take = (pictures: readonly MediaRecord[] | null) => {
    const [picture] = pictures ?? [];
    if (picture?._id && picture.url) onChange({ _id: picture._id, url: picture.url });
  };
  const choose = async () => take(await pick<MediaRecord[]>(GALLERY));
  const generate = async () =>
    take(await pick<MediaRecord[]>({ pathname: '/creation/generate-image', params: purpose }));
  // Takes two picks in a row: the gallery supplies the source picture, then the editing screen
  // supplies the result. Leaving the first without a picture ends the flow, and leaving the second
  // keeps the current cover.
  async function edit() {
    const [picture] = (await pick<MediaRecord[]>(GALLERY)) ?? [];
    if (!picture) return;
    const params = { ...purpose, mediaId: picture._id };
    take(await pick<MediaRecord[]>({ pathname: '/creation/edit-image', params }));
  }
  async function upload() {
    try {
      // The spinner starts from onPicked rather than before the call, so the tile does not look
      // busy while the user is still selecting.
      const pictures = await uploadOwnPictures({ most: 1, onPicked: () => setUploading(true) });
      take(pictures);
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
    // Placed after the catch, so the busy state ends on success and on failure alike. Otherwise a
    // failed upload would leave the tile disabled.
    if (!isUnmounted()) setUploading(false);
  }
  // Returns a press handler that closes the sheet before the action starts, so the sheet does not
  // stay open over the screen or picker that follows.
  const closeSheetThen = (go: () => Promise<void>) => () => {
    setChoosing(false);
    void go();
  };
  // While uploading, the tile is disabled, which prevents a second upload from being started
  // beside the first. An explicit label is passed only when there is a cover; without one, the
  // tile's visible texts say what it does.
  return (
    <>
      <PressableElement
        label={cover ? `${t('customPersona.changePortrait')}: ${t('customPersona.portraitTitle')}` : undefined}
        accessibilityState={{ busy: isUploading }}
        disabled={isUploading}
        onPress={() => setChoosing(true)}
        style={[styles.tile, isLit && styles.lit, style]}
      >
        {cover ? (
          <Picture source={cover.url} contentFit="cover" contentPosition="top" style={StyleSheet.absoluteFill} />
        ) : (
          <View style={styles.empty}>
            <Ionicons name="image-outline" size={40} color={palette.blue[100]} />
            <Text style={styles.add}>{t('customPersona.addPortrait')}</Text>
          </View>
        )}
        {isUploading && <Spinner alone size="large" style={styles.busy} />}
        <View style={[styles.foot, cover && styles.shade]}>
          <Text style={styles.footText}>
            {t(cover ? 'customPersona.changePortrait' : 'customPersona.pickOrGenerate')}
          </Text>
        </View>
      </PressableElement>
      <AddMediaModal
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        title={t('customPersona.portraitTitle')}
        actions={[
          {
            key: 'generate',
            icon: 'sparkles',
            title: t('media.generateWithAI'),
            subtitle: t('media.createNewImages'),
            onPress: closeSheetThen(generate),
            primary: true,
          },
          {
            key: 'upload',
            icon: 'cloud-upload-outline',
            title: t('media.uploadFromDevice'),
            subtitle: t('media.addYourOwnImages'),
            onPress: closeSheetThen(upload),
          },
          {
            key: 'gallery',
            icon: 'images-outline',
            title: t('media.selectFromGallery'),
            // A count of 0 and an unknown count both give the general wording, so "0 images" is
            // not displayed.
            subtitle: count => (count ? t('media.imagesAvailable', { count }) : t('media.chooseExistingImages')),
            onPress: closeSheetThen(choose),
          },
          {
            key: 'edit',
            icon: 'color-wand-outline',
            title: t('media.editFromGallery'),
            subtitle: t('media.editExistingImages'),
            onPress: closeSheetThen(edit),
          },
        ]}
        onSelectRecent={picture => {
          // A recent picture is already at hand, so it goes straight to take without opening
          // another screen. It is wrapped in an array because take expects a list.
          setChoosing(false);
          take([picture]);
        }}
        onViewAll={closeSheetThen(choose)}
      />
    </>
  );
}

/**
 * The footer lies over the bottom of the picture. With a cover it also gets the shade, a fade to
 * dark that keeps the white text readable on bright images.
 */
const styles = StyleSheet.create({
  tile: {
    aspectRatio: 0.75,
    overflow: 'hidden',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  lit: { borderColor: palette.pink[250], boxShadow: `0 0 0 2px ${palette.pink[250]}` },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, paddingBottom: 30 },
  add: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Poppins-Medium' },
  busy: { ...StyleSheet.absoluteFill, backgroundColor: palette.blackAlpha[40] },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingHorizontal: 12, paddingVertical: 12 },
  shade: { paddingTop: 32, ...gradientStyle('to bottom', palette.blackAlpha[0], palette.blackAlpha[70]) },
  footText: { ...TEXT_SIZES[13], color: palette.white, textAlign: 'center' },
});
