/*
 * Shows the GIF of a comment as a small picture that opens in a full-screen view when pressed. In
 * data saving mode the first press only starts the animation, and the next one opens the large
 * view. Both views share one height-to-width ratio, so the picture keeps its proportions.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Modal, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { CommentGif } from '@/types/comment';

const WIDEST = 240;

/** In data saving mode the picture plays only after a press. */
export function CommentGifView({ gif }: { gif: CommentGif }) {
  const lowDataMode = useAppSelector(({ setting }) => setting.lowDataMode);
  // Kept per GIF, so starting one doesn't start the others.
  const [isStarted, setStarted] = useState(false);
  const [isOpen, setOpen] = useState(false);
  // Height divided by width. If either is missing or 0, the ratio 0.75 stands in, which also
  // avoids a division by zero.
  const shape = gif.width && gif.height ? gif.height / gif.width : 0.75;
  // Small pictures aren't enlarged: a width of 120 stays 120, while 480 by 360 becomes 240 by 180.
  const width = Math.min(gif.width || WIDEST, WIDEST);
  const isStill = lowDataMode && !isStarted;
  const label = gif.title || 'GIF';
  if (!gif.url) return null;
  // The key changes when playing starts, so the picture is mounted anew instead of updating the
  // still one. Without a poster, the still view uses the GIF itself with autoplay off.
  return (
    <>
      <PressableElement label={label} onPress={() => (isStill ? setStarted(true) : setOpen(true))} style={styles.frame}>
        <Picture
          key={String(isStill)}
          source={(isStill && gif.posterUrl) || gif.url}
          autoplay={!isStill}
          loading="lazy"
          transition={100}
          style={{ width, height: Math.round(width * shape), borderRadius: 8 }}
        />
        {isStill && (
          <View style={styles.play}>
            <Ionicons name="play" size={12} color={palette.white} />
            <Text style={styles.playText}>GIF</Text>
          </View>
        )}
      </PressableElement>
      {isOpen && <Lightbox gif={gif} shape={shape} label={label} onClose={() => setOpen(false)} />}
    </>
  );
}

interface LightboxProps {
  gif: CommentGif;
  shape: number;
  label: string;
  onClose: () => void;
}

/**
 * Mounted only while open, which is why the handler for the back button can be active all the
 * time. A press anywhere, including on the picture, closes it.
 */
function Lightbox({ gif, shape, label, onClose }: LightboxProps) {
  const { t } = useTranslation();
  useAndroidHardwareBack(true, onClose);
  const window = useWindowDimensions();
  // Takes the largest width that keeps within 92% of the window's width and 80% of its height. In
  // a window of 400 by 800, a ratio of 2 gives min(368, 640 / 2) = 320, so the picture is 640
  // high.
  const width = Math.min(window.width * 0.92, (window.height * 0.8) / shape);
  return (
    <Modal transparent animationType="fade" statusBarTranslucent aria-label={label} onRequestClose={onClose}>
      <PressableElement label={t('common.close')} onPress={onClose} style={styles.backdrop}>
        <Picture
          source={gif.url}
          alt={label}
          contentFit="contain"
          style={{ width, height: Math.round(width * shape), borderRadius: 10 }}
        />
      </PressableElement>
    </Modal>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start', marginTop: 4 },
  play: {
    position: 'absolute',
    bottom: 8,
    left: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: palette.blackAlpha[60],
  },
  playText: { ...TEXT_SIZES[11], color: palette.white, fontWeight: 'bold' },
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: palette.blackAlpha[85] },
});
