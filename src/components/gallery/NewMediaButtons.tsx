/*
 * Offers two ways to obtain a new image or video while picking: generating it on a creation
 * screen, or uploading it through the caller's handler.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import type { MediaPicker } from './useMediaPicker';

interface Props {
  mediaType: 'image' | 'video';
  picker: MediaPicker;
  onUpload: () => void;
}

export function NewMediaButtons({ mediaType, picker: { rules, purpose }, onUpload }: Props) {
  const { t } = useTranslation();
  // Neither button is offered when the picker accepts only loops, so callers must cope with
  // nothing being rendered.
  if (rules.onlyLoops) return null;
  // The picker's purpose travels along as route parameters, so the creation screen receives what
  // the picking was for.
  const pathname = mediaType === 'video' ? '/creation/generate-video' : '/creation/generate-image';
  return (
    <View style={styles.ways}>
      <PillButton
        label={t('media.generateWithAI')}
        icon={<Ionicons aria-hidden name="sparkles" size={18} color={palette.white} />}
        onPress={() => router.push({ pathname, params: purpose })}
        style={styles.way}
      />
      <PillButton
        quiet
        label={t('media.uploadFromDevice')}
        icon={<Ionicons aria-hidden name="cloud-upload-outline" size={18} color={palette.blue[100]} />}
        onPress={onUpload}
        style={styles.way}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, alignSelf: 'stretch' },
  way: { minWidth: 220 },
});
