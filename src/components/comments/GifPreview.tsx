/*
 * Shows the GIF attached to a draft as a small picture with a remove button on its corner.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import type { CommentGif } from '@/types/comment';

interface Props {
  gif: CommentGif;
  onRemove: () => void;
  disabled: boolean;
}

/**
 * Prefers the small preview address, while the picker's grid prefers the full one. The parent owns
 * the GIF: pressing the button merely calls onRemove, and disabled affects the button, not the
 * picture.
 */
export function GifPreview({ gif, onRemove, disabled }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Picture source={gif.previewUrl ?? gif.url} alt={gif.title ?? 'GIF'} transition={100} style={styles.picture} />
      <PressableElement
        label={t('common.delete')}
        disabled={disabled}
        onPress={onRemove}
        hitSlop={10}
        style={styles.remove}
      >
        <Ionicons name="close" size={16} color={palette.white} />
      </PressableElement>
    </View>
  );
}

/**
 * The button is 28 wide and hitSlop adds 10 on both sides, giving a touch width of 48.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start', marginLeft: 12 },
  picture: { width: 120, height: 90, borderRadius: 8 },
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.navy[950],
  },
});
