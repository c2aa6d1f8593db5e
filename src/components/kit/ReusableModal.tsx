/*
 * Shows content as a sheet at the bottom of the window, or as a centred dialog in the desktop
 * layout. While visible, `OpenModal` lives in a portal, measures the available height and its own
 * parts, and turns them into stops for `useSheetMotion`. The resulting `motion` object is shared
 * by backdrop, frame, grip and keyboard spacer. Its `closeModal` serves the close button, the
 * backdrop and Android's back button alike, and `onClose` is passed to the motion instead of being
 * called here.
 */
import { usePathname } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { Portal } from '@/components/layout/Portal';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { DESKTOP_READY_ROUTES } from '@/constants/routes';
import { Backdrop } from './modal/Backdrop';
import { ModalFocusTrap } from './modal/ModalFocusTrap';
import { useAndroidHardwareBack } from './modal/useAndroidHardwareBack';
import { MAX_SHEET_BUTTONS_WIDTH, SheetButtons, type SheetButtonsProps } from './sheet/SheetButtons';
import { SheetHeader } from './sheet/SheetHeader';
import { SHEET_BORDER_WIDTH, type SheetBackgroundOptions, SheetPanel } from './sheet/SheetPanel';
import { ModalScrollLockContext, useModalScrollLock } from './sheet/scrollLock';
import { KeyboardHeightSpacer, SheetBackdrop, SheetFrame, SheetGrip, useSheetMotion } from './sheet/sheetMotion';
import {
  computeAutoHeightSheetTop,
  computeDialogWidth,
  computeSheetSnapPoints,
  isFullWidthSheetPage,
} from './sheet/sheetRules';

export { ModalScrollLockContext, useModalScrollLock };

interface Props extends SheetBackgroundOptions, SheetButtonsProps {
  visible: boolean;
  /** Called when the closing animation has ended. It must set `visible` to false. */
  onClose: () => unknown;
  children?: ReactNode;
  title?: string;
  /**
   * Name for screen readers if there is no title; the text of the confirm button is the last
   * resort.
   */
  label?: string;
  /** Initial and maximum height of the sheet, as shares (0 to 1) of the window's height. */
  initialHeightPercent?: number;
  maxHeightPercent?: number;
  /**
   * The sheet is as tall as its content, and scrolls it if necessary. Otherwise the content fills the sheet and must
   * scroll by itself.
   */
  autoHeight?: boolean;
  /**
   * Removes the grip as well, since the grip wraps the header.
   */
  hideHeader?: boolean;
  dismissDisabled?: boolean;
  showConfirmButton?: boolean;
  /** One of `LAYER_Z_INDEXES`, for a sheet above other open sheets. */
  zIndex?: number;
  /**
   * Applies to dialogs only; the width of a sheet follows from the layout and the page.
   */
  maxWidth?: number;
  /** Has no effect: sheets are always drawn above all screens. */
  presentInNativeModal?: boolean;
}

/**
 * The content is mounted again each time the dialog opens, outside the screen that opens it, so the screen's context
 * providers are not available.
 */
export function ReusableModal({ visible, zIndex = LAYER_Z_INDEXES.sheet, ...props }: Props) {
  // Unmounting also discards the measured heights and the scroll lock, so each opening starts
  // without leftovers.
  if (!visible) return null;
  return (
    <Portal layer={zIndex}>
      <OpenModal {...props} />
    </Portal>
  );
}

function OpenModal(props: Omit<Props, 'visible' | 'zIndex'>) {
  const { title, autoHeight = false, hideHeader = false, dismissDisabled = false, showConfirmButton = false } = props;
  const layout = useLayoutContext();
  const path = usePathname();
  const { bottom } = useSafeAreaInsets();
  const isDialog = layout.isDesktopLayout;

  // The window's height is only a first value; the layout of the plane that holds the sheet
  // replaces it.
  const [height, setHeight] = useState(layout.windowHeight);
  // List only parts that are really rendered: one that never reports its layout keeps `held` at
  // null. Without `autoHeight` the content is not measured, so `held` and `ownTop` stay null and
  // the initial stop is used.
  const [held, measure] = useTotalHeight(['content', !hideHeader && 'header', showConfirmButton && 'buttons']);
  // The content changes this through `ModalScrollLockContext`, which hands down the setter. Only
  // the ScrollView used with `autoHeight` obeys it.
  const [isScrollLocked, setScrollLocked] = useState(false);

  // In a plane 800 points high, the defaults stand for a sheet of 480 points at first and 720 at
  // most.
  const { initialHeightPercent = 0.6, maxHeightPercent = 0.9 } = props;
  const stops = computeSheetSnapPoints(height, initialHeightPercent, maxHeightPercent);
  // An inset of 34 gives 44 points below the buttons, and an inset of 0 gives the minimum of 20.
  const belowButtons = Math.max(20, bottom + 10);
  // A dialog does not touch the screen's edge, and the buttons get their own space through
  // `belowButtons`, so only a sheet without buttons needs the inset here.
  const belowContent = isDialog || showConfirmButton ? 0 : bottom;
  // The two borders are added because the measured parts do not include them. In a sheet without
  // buttons, a header of 60, content of 300 and an inset of 34 make 394 points plus the borders.
  const ownTop = held === null ? null : computeAutoHeightSheetTop(held + belowContent + 2 * SHEET_BORDER_WIDTH, stops);

  // With `autoHeight`, the measured top takes the place of the initial stop. Until everything is
  // measured, `stops` keeps its usual initial value while `rest` is null.
  const motion = useSheetMotion({
    stops: autoHeight ? { ...stops, initial: ownTop ?? stops.initial } : stops,
    rest: autoHeight ? ownTop : stops.initial,
    opensInPlace: autoHeight,
    isDialog,
    dismissDisabled,
    onClose: props.onClose,
  });
  // The first argument can be constant, because this component is mounted only while the modal is
  // open.
  useAndroidHardwareBack(true, motion.closeModal);

  const isNarrow = layout.isTabletLayout && !isFullWidthSheetPage(path, DESKTOP_READY_ROUTES);
  const tallest = height * maxHeightPercent;
  // A dialog whose content fills it has no height of its own, so `flexBasis` asks for the tallest
  // size; with `autoHeight`, the content decides up to `maxHeight`. A sheet gets only its width
  // here, as its stops go to the motion.
  const box = isDialog
    ? {
        width: computeDialogWidth(layout.windowWidth, props.maxWidth),
        maxHeight: tallest,
        flexBasis: autoHeight ? undefined : tallest,
      }
    : { width: isNarrow ? CONSTRAINED_WIDTH : layout.windowWidth };
  // The backdrop is positioned absolutely, so only the frame and the keyboard spacer share the
  // column. Height taken by the spacer lifts the frame, which can shrink if there is too little
  // room.
  return (
    <View
      onLayout={event => setHeight(event.nativeEvent.layout.height)}
      style={[styles.plane, isDialog && styles.dialogPlane]}
    >
      <SheetBackdrop motion={motion} style={styles.backdrop}>
        <Backdrop onPress={motion.closeModal} style={styles.backdropPress} />
      </SheetBackdrop>
      <SheetFrame motion={motion} style={[styles.frame, isDialog && styles.dialog, box]}>
        <ModalFocusTrap label={title ?? props.label ?? props.confirmButtonText} style={styles.fill}>
          <SheetPanel {...props} isDialog={isDialog}>
            {!hideHeader && (
              <SheetGrip motion={motion} style={!isDialog && !dismissDisabled && styles.grip}>
                <View onLayout={measure('header')}>
                  <SheetHeader
                    title={title}
                    isDialog={isDialog}
                    closeDisabled={dismissDisabled}
                    onClose={motion.closeModal}
                  />
                </View>
              </SheetGrip>
            )}
            <ModalScrollLockContext value={setScrollLocked}>
              {autoHeight ? (
                <ScrollView
                  // Makes the content focusable, so that the keyboard can scroll it.
                  tabIndex={ownTop === stops.highest ? 0 : undefined}
                  nestedScrollEnabled
                  scrollEnabled={!isScrollLocked}
                  bounces={!isScrollLocked}
                  showsVerticalScrollIndicator={Platform.OS !== 'web'}
                  keyboardShouldPersistTaps="handled"
                >
                  <View onLayout={measure('content')} style={showConfirmButton && !isDialog && styles.column}>
                    {props.children}
                  </View>
                </ScrollView>
              ) : (
                <View style={styles.fill}>{props.children}</View>
              )}
            </ModalScrollLockContext>
            {showConfirmButton ? (
              <SheetButtons {...props} bottom={belowButtons} onLayout={measure('buttons')} />
            ) : (
              <View style={{ height: belowContent }} />
            )}
          </SheetPanel>
        </ModalFocusTrap>
      </SheetFrame>
      <KeyboardHeightSpacer motion={motion} />
    </View>
  );
}

type Part = 'header' | 'content' | 'buttons';

/** The height is null until all parts have been measured. */
function useTotalHeight(parts: readonly (Part | false)[]) {
  const [heights, setHeights] = useState<Partial<Record<Part, number>>>({});
  const measure = (part: Part) => (event: LayoutChangeEvent) => {
    const { height } = event.nativeEvent.layout;
    // Returning the same object for an unchanged height lets React skip the update when a layout
    // event brings nothing new.
    setHeights(known => (known[part] === height ? known : { ...known, [part]: height }));
  };
  // NaN marks a part that is not measured yet and survives the addition, whereas 0 would look like
  // a real height. A header of 60 with unknown content gives null; once the content reports 300,
  // the total is 360.
  const held = parts.filter(part => part !== false).map(part => heights[part] ?? Number.NaN);
  const total = held.reduce((sum, height) => sum + height, 0);
  return [Number.isNaN(total) ? null : total, measure] as const;
}

/**
 * The plane lets touches through except on its children. The grip turns off text selection and the
 * browser's own touch scrolling, which would compete with dragging.
 */
const styles = StyleSheet.create({
  plane: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  dialogPlane: { justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: palette.blackAlpha[60] },
  backdropPress: { flex: 1, cursor: 'auto' },
  frame: { flexShrink: 1 },
  dialog: { borderRadius: 20, boxShadow: `0 24px 80px ${palette.blackAlpha[60]}` },
  fill: { flexGrow: 1, flexShrink: 1 },
  column: { width: '100%', maxWidth: MAX_SHEET_BUTTONS_WIDTH, alignSelf: 'center' },
  grip: { cursor: 'grab' as 'pointer', userSelect: 'none', touchAction: 'none' } as ViewStyle,
});
