/*
 * Draws a row of buttons that lead to the ways of creating media of one type. The fixed shortcuts
 * of the type come first, followed by those that the caller adds. A press runs the shortcut's own
 * `onPress` if there is one and otherwise opens its page, after an account check where the
 * shortcut asks for it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { requireFullAccount } from '@/services/auth/fullAccount';
import type { MediaType } from '@/types/media';

/**
 * Each shortcut needs either `screen` or `onPress`, which the type itself doesn't enforce. If both
 * are given, `onPress` wins and the page isn't opened.
 */
interface Shortcut {
  icon: keyof typeof Ionicons.glyphMap;
  /**
   * Translation key, also used as the React key, so it must be unique among the fixed and added
   * shortcuts of one row.
   */
  title: string;
  /** Page to open; without it the shortcut opens a dialog of the gallery. */
  screen?: string;
  /**
   * Calls `requireFullAccount` at the press and opens the page only if that returns true. It has
   * no effect on a shortcut with `onPress`, which must do such a check itself.
   */
  isForMembers?: boolean;
  onPress?: () => void;
}

/**
 * Speech is listed in addition to the media types. The paths have no leading slash, because the
 * slash is added when the page is opened.
 */
const SHORTCUTS: Record<MediaType | 'speech', readonly Shortcut[]> = {
  image: [
    { icon: 'sparkles', title: 'gallery.generateImage', screen: 'creation/generate-image' },
    { icon: 'create', title: 'gallery.editAIImage', screen: 'creation/edit-image' },
    {
      icon: 'cut',
      title: 'gallery.removeBackgroundButton',
      screen: 'creation/remove-background',
    },
  ],
  video: [
    { icon: 'videocam', title: 'gallery.generateVideo', screen: 'creation/generate-video' },
    { icon: 'infinite', title: 'gallery.generateLoopCover', screen: 'creation/generate-loop-cover' },
  ],
  music: [{ icon: 'sparkles', title: 'music.playlist.createMusic', screen: 'creation/generate-music' }],
  speech: [
    { icon: 'mic', title: 'voiceEdit.createVoice', screen: 'voices/new/edit', isForMembers: true },
    { icon: 'sparkles', title: 'audioGen.empty.cta', screen: 'voices/generate', isForMembers: true },
  ],
};

interface Props {
  mediaType: keyof typeof SHORTCUTS;
  /** Shortcuts for content that is created within the gallery. */
  others?: readonly Shortcut[];
}

export function CreationShortcuts({ mediaType, others = [] }: Props) {
  const { t } = useTranslation();
  const shortcuts = [...SHORTCUTS[mediaType], ...others];
  if (!shortcuts.length) return null;
  return (
    <View style={styles.row}>
      {shortcuts.map(({ icon, title, screen, isForMembers, onPress }) => (
        <PressableElement
          key={title}
          onPress={onPress ?? (() => (!isForMembers || requireFullAccount()) && router.push(`/${screen}` as Href))}
          style={styles.shortcut}
        >
          <LinearGradient colors={gradients.darkBlueToIndigo} style={styles.face}>
            <Ionicons aria-hidden name={icon} size={20} color={palette.pink[250]} />
            <Text numberOfLines={2} style={styles.title}>
              {t(title)}
            </Text>
          </LinearGradient>
        </PressableElement>
      ))}
    </View>
  );
}

/**
 * `flex: 1` with `minWidth: 0` gives all shortcuts the same width however long their titles are;
 * the fixed height leaves room for two lines of title.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  shortcut: {
    flex: 1,
    minWidth: 0,
    height: 64,
    overflow: 'hidden',
    borderRadius: 16,
  },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3, paddingHorizontal: 6 },
  title: { ...TEXT_SIZES[12], color: palette.white, fontFamily: 'Roboto-Medium', textAlign: 'center' },
});
