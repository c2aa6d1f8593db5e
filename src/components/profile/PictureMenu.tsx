/*
 * Offers three ways to change a profile picture in a popup beside the button that opened it:
 * upload a photo, reset it, or take one from the gallery. Both exported modals are the same menu
 * with a fixed kind of picture, which selects the texts, the position and the actions. The actions
 * object does the work and publishes its state, and the menu renders from that state. While one
 * action runs, all three entries are disabled, and an upload in progress can be cancelled.
 */
import { useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import type { MenuButtonRect } from '@/components/kit/menu/menuPosition';
import { PopupPanelFrame } from '@/components/kit/menu/PopupPanelFrame';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { Portal } from '@/components/layout/Portal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  createProfilePictureActions,
  PROFILE_PICTURE_KINDS,
  type ProfilePictureKind,
} from '@/services/profile/profilePicture';
import type { Glyph } from '@/types/glyph';
import { computePictureMenuPosition, PICTURE_MENU_SIZE } from './computePictureMenuPosition';

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * The rectangle of the button that the menu belongs to. It may be null, and the computed
   * position then decides whether there is anything to show.
   */
  anchor: MenuButtonRect | null;
}

/**
 * The kind is fixed for each wrapper, so it cannot change during the life of a mounted menu.
 * `PictureMenu` relies on this.
 */
export const AvatarCoverModal = (props: Props) => <PictureMenu picture="avatar" {...props} />;
export const BackgroundCoverModal = (props: Props) => <PictureMenu picture="background" {...props} />;

function PictureMenu({ picture, visible, onClose, anchor }: Props & { picture: ProfilePictureKind }) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  // The initializer runs once, so the same actions object serves every render and its subscription
  // stays stable. A later change of `picture` would not reach it.
  const [change] = useState(() => createProfilePictureActions(picture));
  // `work` names the running action, 'upload' or 'reset', and is null when idle. `percentage` is
  // separate from it: the progress bar shows for any value but null, including 0.
  const { isAway, work, percentage } = useSyncExternalStore(change.subscribe, change.get, change.get);
  const place = computePictureMenuPosition(picture, anchor, window);
  // Returning null hides the menu but does not unmount this component. The actions object and its
  // state therefore survive closing, and a menu opened again during an upload still shows its
  // progress. `isAway` hides the menu even while the parent keeps `visible` true. The return must
  // stay below the hooks.
  if (!visible || isAway || !place) return null;

  const { texts } = PROFILE_PICTURE_KINDS[picture];
  const title = t(texts.title);
  // Upload and reset receive `onClose` and decide themselves when to call it, so the menu can stay
  // open and show their progress.
  return (
    <Portal layer="sheet">
      <AnimatedModal modal={{ onClose }} label={title} lightBackdrop style={StyleSheet.absoluteFill}>
        <PopupPanelFrame place={{ ...place, width: PICTURE_MENU_SIZE.width }}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Way
            icon={['ion', 'cloud-upload-outline']}
            label={t(work === 'upload' ? 'profile.preparing' : texts.upload)}
            isRunning={work === 'upload'}
            isOff={work !== null}
            onPress={() => change.uploadPhoto(onClose)}
          />
          {percentage !== null && (
            <View style={styles.progress}>
              <View role="progressbar" aria-label={title} aria-valuenow={percentage} style={styles.track}>
                <View {...highContrastFillProps} style={[styles.bar, { width: `${percentage}%` }]} />
              </View>
              <Text style={styles.percentage}>{percentage}%</Text>
              <IconButton icon="close" size={18} label={t('common.cancel')} onPress={change.cancelUpload} />
            </View>
          )}
          <Way
            icon={picture === 'avatar' ? ['ion', 'trash-outline'] : ['ion', 'image-outline']}
            label={t(work === 'reset' ? 'profile.uploading' : texts.reset)}
            isRunning={work === 'reset'}
            isOff={work !== null}
            onPress={() => change.reset(onClose)}
          />
          <Way
            icon={['ion', 'folder-outline']}
            label={t('profile.selectFromGallery')}
            isOff={work !== null}
            onPress={() => {
              // The gallery entry closes the menu first, unlike the other two, as nothing in the
              // menu reports on that action.
              onClose();
              // `void` marks that the promise is not awaited; nothing here depends on its result.
              void change.takeFromGallery();
            }}
          />
        </PopupPanelFrame>
      </AnimatedModal>
    </Portal>
  );
}

interface WayProps {
  icon: Glyph;
  label: string;
  /**
   * Marks the one entry whose action is under way. It gets a spinner in place of its icon and is
   * announced as busy.
   */
  isRunning?: boolean;
  /**
   * True for all entries during any action, including the running one, so that a second action
   * can't start beside the first.
   */
  isOff: boolean;
  onPress: () => void;
}

/**
 * Only the entries that are waiting fade. The running one is disabled too but keeps its full
 * opacity, so that it stands out.
 */
const Way = ({ icon, label, isRunning = false, isOff, onPress }: WayProps) => (
  <PressableElement
    accessibilityState={{ busy: isRunning }}
    disabled={isOff}
    onPress={onPress}
    style={[styles.way, isOff && !isRunning && styles.off]}
  >
    {isRunning ? <Spinner /> : <GlyphIcon glyph={icon} size={20} color={palette.white} />}
    <Text style={styles.label}>{label}</Text>
  </PressableElement>
);

/**
 * Each entry draws its own top border, which also separates the first one from the title. The
 * percentage has a minimum width and is aligned right, so the bar keeps its length as the number
 * gains digits.
 */
const styles = StyleSheet.create({
  title: {
    ...TEXT_SIZES[14],
    paddingHorizontal: 16,
    paddingTop: 14,
    paddingBottom: 10,
    color: palette.blue[100],
    fontFamily: 'Roboto-Medium',
  },
  way: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: palette.whiteAlpha[8],
  },
  off: { opacity: 0.4 },
  label: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 16 },
  track: { flex: 1, height: 6, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.whiteAlpha[12] },
  bar: { height: 6, borderRadius: 99, backgroundColor: palette.blue[100] },
  percentage: { ...TEXT_SIZES[13], minWidth: 36, color: palette.whiteAlpha[80], textAlign: 'right' },
});
