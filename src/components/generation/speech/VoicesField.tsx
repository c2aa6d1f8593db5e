/*
 * Lets the user choose the voices for a script, or a style picture in their place. Voices come
 * from the picker route and pictures from an upload, and both reach the form through `change` with
 * an update function. The functions from `audioGenerationForm` keep the two exclusive: adding a
 * voice drops the picture, and setting a picture empties the voices. The picture part is therefore
 * offered only for a scene without voices.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/components/kit/form/Field';
import { SelectorField } from '@/components/kit/form/SelectorField';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { VoiceCard } from '@/components/voices/VoiceCard';
import { palette } from '@/constants/palette';
import { isMultiSpeakerAudioModel } from '@/helpers/media/audioGenerationRules';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { pickAndUploadStylePicture } from '@/services/generation/stylePicture';
import { pick } from '@/services/pickerNavigation';
import type { TtsVoice } from '@/types/voice';
import { type AudioGenerationForm, addVoiceToForm, canAddVoice, changeSpeechStylePicture } from './audioGenerationForm';

interface Props {
  form: AudioGenerationForm;
  /** Receives an update function, because voices and pictures arrive later than they were requested. */
  change: (how: (now: AudioGenerationForm) => AudioGenerationForm) => void;
  disabled: boolean;
  /** Reports whether a picture is being uploaded; generation has to wait for it. */
  onUploading: (isUploading: boolean) => void;
}

/** One to three voices for the script. Without a voice, a picture can describe the style. */
export function VoicesField({ form, change, disabled, onUploading }: Props) {
  const { t } = useTranslation();
  const { model, voices } = form;
  const isScene = isMultiSpeakerAudioModel(model);
  // Serves for the first voice, for another one and for a replacement. `addVoiceToForm` decides
  // which it is: a reading swaps its voice, a scene appends.
  async function choose() {
    const voice = await pick<TtsVoice>('/voices');
    // Without a voice in the answer the form stays as it is. The update works on the form of that
    // moment, so changes made while the picker was open survive.
    if (voice?._id) change(now => addVoiceToForm(now, voice));
  }
  const description = t(isScene ? 'audioGen.voiceDescSeed' : 'audioGen.voiceDesc');
  // A reading has to have a voice, whereas a scene can do without one and offers the style picture
  // below.
  if (!voices.length) {
    return (
      <>
        <SelectorField
          label={t('audioGen.voiceLabel')}
          description={description}
          value={t('audioGen.pickVoice')}
          required={!isScene}
          disabled={disabled}
          onPress={choose}
        />
        {isScene && <StyleField form={form} change={change} disabled={disabled} onUploading={onUploading} />}
      </>
    );
  }
  return (
    <Field title={t('audioGen.voiceLabel')} tooltip={description} required={!isScene} style={styles.voices}>
      {voices.map((voice, i) => (
        <View key={voice._id} style={styles.voice}>
          {isScene && (
            <View style={styles.tag}>
              <StyledText size="label">@Audio{i + 1}</StyledText>
              <IconButton
                icon="close"
                size={18}
                label={`${t('audioGen.removeVoice')}, ${voice.name}`}
                disabled={disabled}
                onPress={() => change(now => ({ ...now, voices: now.voices.filter(one => one._id !== voice._id) }))}
              />
            </View>
          )}
          <VoiceCard item={voice} hidePrice onPress={isScene || disabled ? undefined : choose} />
        </View>
      ))}
      {isScene && canAddVoice(form) && (
        <PillButton
          quiet
          height={44}
          label={t('audioGen.addVoice', { count: voices.length })}
          icon={<Ionicons aria-hidden name="add" size={20} color={palette.blue[100]} />}
          disabled={disabled}
          onPress={choose}
        />
      )}
    </Field>
  );
}

/**
 * Is mounted only as long as the scene has no voice, so it can disappear while an upload is still
 * running. The checks for unmounting below depend on that.
 */
function StyleField({ form: { picture }, change, disabled, onUploading }: Props) {
  const { t } = useTranslation();
  const isUnmounted = useIsUnmounted();
  // Drives the spinner on this button. The parent is told separately, because it has to lock the
  // other fields and hold generation back.
  const [isUploading, setUploading] = useState(false);
  async function upload() {
    // Changes both states together, so that the button and the rest of the form agree.
    const tell = (now: boolean) => {
      setUploading(now);
      onUploading(now);
    };
    try {
      // The busy state begins when the upload service calls back, not at the press, which leaves
      // the form usable until then.
      const chosen = await pickAndUploadStylePicture(() => tell(true));
      // Nothing changes if no picture was chosen. A picture that arrives after unmounting is
      // dropped, since setting it would empty the voices that may have been chosen or restored in
      // the meantime.
      if (chosen && !isUnmounted()) change(now => changeSpeechStylePicture(now, chosen));
    } catch (error) {
      // Prefers the message that belongs to the error and uses the general upload text if there is
      // none.
      if (!isUnmounted()) showMessage(userErrorMessage(error) || t('audioGen.error.imageUpload'), 'error');
    }
    if (!isUnmounted()) tell(false);
  }
  return (
    <Field title={t('audioGen.imageRefLabel')} tooltip={t('audioGen.imageRefDesc')}>
      {picture ? (
        <View style={styles.picture}>
          <Picture source={{ uri: picture.url }} contentFit="cover" style={styles.image} />
          <IconButton
            icon="close"
            size={18}
            label={`${t('common.remove')}, ${t('audioGen.imageRefLabel')}`}
            onPress={() => change(now => changeSpeechStylePicture(now, null))}
            style={styles.remove}
          />
        </View>
      ) : (
        <PillButton
          quiet
          height={44}
          label={t('audioGen.imageRefPick')}
          icon={<Ionicons aria-hidden name="image-outline" size={18} color={palette.blue[100]} />}
          busy={isUploading}
          disabled={disabled}
          onPress={upload}
        />
      )}
    </Field>
  );
}

/**
 * The frame and the picture share this size, so the remove button, which is placed relative to the
 * frame, sits on the picture's corner.
 */
const SIDE = 130;

const styles = StyleSheet.create({
  voices: { gap: 12 },
  voice: { gap: 4 },
  tag: { minHeight: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  picture: { width: SIDE, height: SIDE },
  image: { width: SIDE, height: SIDE, borderRadius: 12 },
  remove: { position: 'absolute', top: -8, right: -8, backgroundColor: palette.navy[425] },
});
