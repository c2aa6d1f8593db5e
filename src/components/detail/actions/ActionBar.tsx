/*
 * Fills the bottom bar of a detail page. On a current record it shows the save and like toggles
 * and one large main button; on an older copy from a chat it shows a note with the version and,
 * where provided, ways onward. The snapshot flag alone chooses between the two. Marks and presses
 * pass through to the parent, which holds the state.
 */
import saved from '@assets/CollectButton.png';
import save from '@assets/CollectButton-Trans.png';
import liked from '@assets/LikeButton.png';
import like from '@assets/LikeButton-Trans.png';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import type { GradientColors } from '@/components/kit/look/GradientBorderBackground';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { BottomBarArgs, DetailKind } from '@/types/detailPage';

/**
 * The label, icon, fill and onPress describe the main button and have no effect while a snapshot
 * is shown; onLiveView and onward matter only then.
 */
interface Props extends BottomBarArgs {
  kind: DetailKind;
  label: string;
  icon: ReactNode;
  fill?: GradientColors;
  onPress: () => void;
  /**
   * Opens the current version of the story or character, if the page shows an older copy from a chat. Missing if the
   * user may not see that version.
   */
  onLiveView?: () => void;
  /** An additional button, if the page shows an older copy from a chat. */
  onward?: ReactNode;
}

/**
 * Each pair holds the text for "off" first and "on" second, because the lookup uses index 0 or 1.
 * The outer keys must cover each DetailKind, the inner ones the activity types.
 */
const WORDS = {
  storyline: {
    collects: ['storylines.collect', 'storylines.collected'],
    likes: ['storylines.like', 'storylines.liked'],
  },
  character: {
    collects: ['characters.save', 'characters.unsave'],
    likes: ['characters.like', 'characters.unlike'],
  },
} as const;

/**
 * The remaining props stay together in `main`, since either branch needs a different part of them.
 */
export function ActionBar({ kind, isLiked, isCollected, snapshot, version, onActivity, ...main }: Props) {
  const { t } = useTranslation();
  // Returns before the toggles, so an older copy can't be liked or saved from this bar.
  if (snapshot) {
    // With an onward button, the text takes the full width and a smaller size, which moves it to a
    // line above the buttons. Without one, text and button share a single line. Boolean() keeps
    // the node itself out of the style array.
    return (
      <View style={[styles.snapshot, Boolean(main.onward) && styles.leading]}>
        <Text style={[styles.text, Boolean(main.onward) && styles.above]}>
          {t(`${kind}s.snapshot.text`, { version })}
        </Text>
        {main.onLiveView && (
          <PillButton quiet height={52} label={t(`${kind}s.snapshot.liveView`)} onPress={main.onLiveView} />
        )}
        {main.onward}
      </View>
    );
  }
  // For a saved character, words('collects', true) picks index 1, 'characters.unsave'.
  const words = (type: 'likes' | 'collects', isOn: boolean) => t(WORDS[kind][type][isOn ? 1 : 0]);
  // A fragment without a wrapper: the three buttons become direct children of the parent's
  // container, which therefore sets their direction and spacing.
  return (
    <>
      <Toggle
        label={words('collects', isCollected)}
        selected={isCollected}
        picture={isCollected ? saved : save}
        onPress={() => onActivity('collects')}
      />
      <Toggle
        label={words('likes', isLiked)}
        selected={isLiked}
        picture={isLiked ? liked : like}
        onPress={() => onActivity('likes')}
      />
      <PillButton
        label={main.label}
        icon={main.icon}
        rim={gradients.salmonToBlue}
        fill={main.fill}
        height={52}
        onPress={main.onPress}
        style={styles.main}
        labelStyle={styles.mainLabel}
      />
    </>
  );
}

interface ToggleProps {
  label: string;
  selected: boolean;
  /**
   * React Native represents a bundled image as a number, so this takes an imported asset, not a
   * URL.
   */
  picture: number;
  onPress: () => void;
}

/**
 * The picture carries no text, so the label and the selected state are all that a screen reader
 * gets.
 */
const Toggle = ({ label, selected, picture, onPress }: ToggleProps) => (
  <PressableElement label={label} accessibilityState={{ selected }} onPress={onPress}>
    <Picture source={picture} style={styles.toggle} />
  </PressableElement>
);

/**
 * The main button takes the space that the two 50 wide toggles leave, up to 460, so it doesn't
 * stretch across a wide screen.
 */
const styles = StyleSheet.create({
  toggle: { width: 50, height: 50 },
  main: { flex: 1, maxWidth: 460, boxShadow: `0 4px 28px ${palette.brandBlueAlpha[100]}` },
  mainLabel: { ...TEXT_SIZES[18], paddingHorizontal: 0, fontFamily: 'Poppins-Bold' },
  snapshot: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  leading: { flexWrap: 'wrap', rowGap: 6 },
  text: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium' },
  above: { ...TEXT_SIZES[12], width: '100%', color: palette.whiteAlpha[70] },
});
