/*
 * Shows content over a backdrop and fades it out before its owner is told to remove it. The close
 * button, the backdrop and the system's back button share `close`, which starts the fade and hands
 * the delayed call to `useCloseAfterAnimation`. The `closing` flag drives the opacity and also
 * blocks a second request during the fade.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { TransitionView } from '../motion/TransitionView';
import { Backdrop } from './Backdrop';
import { ModalFocusTrap } from './ModalFocusTrap';
import { useAndroidHardwareBack } from './useAndroidHardwareBack';
import { useCloseAfterAnimation } from './useCloseAfterAnimation';

/** The component that opened the dialog. It must remove the dialog in `onClose`. */
type ModalOwner = { onClose?: () => void; header?: { title: string } };

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Without an owner there is no header, and the back button isn't handled.
   */
  modal?: ModalOwner | null;
  transparent?: boolean;
  lightBackdrop?: boolean;
  disableBackdropDismiss?: boolean;
  /**
   * Names the dialog for screen readers if there is no header title.
   */
  label?: string;
};

/**
 * Used for both the style's transition and the delay of `onClose`, so that the dialog isn't
 * removed in the middle of its fade.
 */
const FADE_MS = 200;

/** `onClose` is called after the closing animation. */
export function AnimatedModal({
  children,
  style,
  modal,
  transparent = false,
  lightBackdrop = false,
  disableBackdropDismiss = false,
  label,
}: Props) {
  const { t } = useTranslation();
  const [closing, setClosing] = useState(false);
  const tellOwner = useCloseAfterAnimation({
    after: FADE_MS,
    // `modal` is read when this function runs, and a missing owner or handler is skipped.
    onClose: () => modal?.onClose?.(),
    // Clearing the flag makes the dialog opaque again and lets `close` work once more.
    comeBack: () => setClosing(false),
  });
  function close() {
    // A repeated press reports false and doesn't schedule another call to the owner.
    if (closing) return false;
    setClosing(true);
    tellOwner();
    return true;
  }
  useAndroidHardwareBack(Boolean(modal), close);

  // `transparent` takes precedence over `lightBackdrop`.
  const backdrop = transparent ? palette.transparent : palette.blackAlpha[lightBackdrop ? 20 : 70];
  const header = modal?.header;
  return (
    <TransitionView style={[StyleSheet.absoluteFill, styles.frame, closing && styles.faded]}>
      <Backdrop
        onPress={disableBackdropDismiss ? undefined : close}
        style={[StyleSheet.absoluteFill, { backgroundColor: backdrop, cursor: 'auto' }]}
      />
      <ModalFocusTrap label={header?.title ?? label} style={style}>
        {header && (
          <View style={styles.header}>
            <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
              {header.title}
            </Text>
            <IconButton icon="close" label={t('common.close', 'Close')} onPress={close} size={24} />
          </View>
        )}
        {children}
      </ModalFocusTrap>
    </TransitionView>
  );
}

const styles = StyleSheet.create({
  frame: {
    zIndex: LAYER_Z_INDEXES.sheet,
    transitionProperty: 'opacity',
    transitionDuration: `${FADE_MS}ms`,
  } as ViewStyle,
  faded: { opacity: 0 },
  header: { flexDirection: 'row', alignItems: 'center', height: 50, paddingLeft: 16, paddingRight: 4 },
  title: { ...TEXT_SIZES[18], flex: 1, color: palette.white, fontWeight: 'bold' },
});
