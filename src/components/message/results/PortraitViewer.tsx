/*
 * Shows a portrait over the whole screen, with the name and a hint below it. It is rendered
 * through a `Portal`, so it isn't confined to the message that opened it. It holds no state: the
 * caller shows it by rendering it and has to remove it in `onClose`.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text } from 'react-native';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { Picture } from '@/components/kit/Picture';
import { Portal } from '@/components/layout/Portal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

/**
 * `name` is an empty string if the character has none, and then the label of the modal is empty
 * too.
 */
export interface NamedPortrait {
  uri: string;
  name: string;
}

export function PortraitViewer({ portrait: { uri, name }, onClose }: { portrait: NamedPortrait; onClose: () => void }) {
  const { t } = useTranslation();
  // The button fills the whole area, so a press on the picture closes the viewer as well.
  return (
    <Portal layer="sheet">
      <AnimatedModal modal={{ onClose }} label={name} style={StyleSheet.absoluteFill}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
          onPress={onClose}
          style={styles.area}
        >
          <Picture source={{ uri }} alt={name} contentFit="contain" transition={200} style={styles.picture} />
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.hint}>{t('common.tapToClose')}</Text>
        </Pressable>
      </AnimatedModal>
    </Portal>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, backgroundColor: 'rgba(0,0,0,0.92)' },
  picture: { width: '90%', height: '78%' },
  name: { ...TEXT_SIZES[18], color: palette.white, fontWeight: '600' },
  hint: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60] },
});
