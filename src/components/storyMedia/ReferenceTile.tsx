/*
 * Draws a thumbnail that works as a checkbox for one media reference. It keeps no state: the
 * parent passes `isOn` and `name`, and a press reports back through `onToggle`. Selected and
 * locked are independent: a locked tile is disabled and shows a lock, yet `isOn` still decides
 * whether it is faded and what accessibility tools read as checked.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SelectablePictureThumbnail } from '@/components/kit/look/SelectablePictureThumbnail';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { MediaReference } from '@/services/message/media/mediaReferences';

interface Props {
  reference: MediaReference;
  isOn: boolean;
  /** Name that the prompt uses for this reference. */
  name?: string;
  onToggle: () => void;
}

/**
 * In the corner mark `isLocked` outranks `isOn`: a locked tile has the lock on gray even when
 * selected. Otherwise a selected tile has a checkmark on green, and an unselected one a plus on
 * gray.
 */
export function ReferenceTile({ reference: { kind, thumbUrl, label, isLocked = false }, isOn, name, onToggle }: Props) {
  const { t } = useTranslation();
  // The accessibility label skips missing parts, so no stray commas are left: without a `name`, a
  // tile labelled 'Garden' gives 'Garden' and the translated kind.
  return (
    <PressableElement
      label={[name, label, t(kind === 'video' ? 'title.video' : 'title.image')].filter(Boolean).join(', ')}
      disabled={isLocked}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isOn, disabled: isLocked }}
      onPress={onToggle}
      style={[styles.tile, !isOn && styles.off]}
    >
      <SelectablePictureThumbnail
        uri={thumbUrl}
        icon={kind === 'video' ? 'videocam-outline' : 'image-outline'}
        size={SIZE}
        isChosen={isOn}
      >
        {kind === 'video' && Boolean(thumbUrl) && (
          <View style={styles.kind}>
            <Ionicons name="play" size={9} color={palette.white} />
            <Text style={styles.kindText}>VIDEO</Text>
          </View>
        )}
      </SelectablePictureThumbnail>
      <View style={[styles.mark, isOn && !isLocked && styles.markOn]}>
        <Ionicons name={isLocked ? 'lock-closed' : isOn ? 'checkmark' : 'add'} size={13} color={palette.white} />
      </View>
      {Boolean(label) && (
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      )}
      {Boolean(name) && <Text style={styles.name}>{name}</Text>}
    </PressableElement>
  );
}

/**
 * Has to stay above `styles`, which reads it while the module loads. The component may stand
 * before it because it reads the value only when it renders.
 */
const SIZE = 80;

/**
 * The mark sticks out of the tile by 6 at the top and right. The strip in MediaPromptSheet pads
 * those sides by 8, which leaves room for it inside the scroll view.
 */
const styles = StyleSheet.create({
  tile: { width: SIZE, alignItems: 'center', gap: 4 },
  off: { opacity: 0.45 },
  kind: {
    position: 'absolute',
    left: 4,
    bottom: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: palette.blackAlpha[70],
  },
  kindText: { ...TEXT_SIZES[10], color: palette.white, fontWeight: '600' },
  mark: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.gray[525],
  },
  markOn: { backgroundColor: '#2E9E5B' },
  label: { ...TEXT_SIZES[12], maxWidth: SIZE, color: palette.whiteAlpha[80] },
  name: { ...TEXT_SIZES[12], color: palette.pink[250] },
});
