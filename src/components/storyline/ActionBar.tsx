/*
 * Renders the contents of the bar below a storyline, in one of two forms. A snapshot gets a notice
 * with its version and a button to the live storyline; otherwise there are two toggles, for
 * collecting and liking, and the start button. Nothing is stored here: the flags come in as props
 * and each press goes out through a callback.
 */
import saved from '@assets/CollectButton.png';
import save from '@assets/CollectButton-Trans.png';
import liked from '@assets/LikeButton.png';
import like from '@assets/LikeButton-Trans.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { Press } from '@/components/kit/Press';
import { gradients, palette } from '@/constants/palette';
import type { BottomBarArgs } from '@/types/detailPage';
import { START_FILL } from './StartDialogs';

interface Props extends BottomBarArgs {
  onStart: () => void;
  /** Leaves a chat's copy for the storyline as it is now. */
  onLiveView: () => void;
}

/** What one came for: to begin. */
export function ActionBar({ isLiked, isCollected, snapshot, version, onActivity, onStart, onLiveView }: Props) {
  const { t } = useTranslation();
  // Returns before the other buttons, so a snapshot can be neither collected, liked nor started
  // from this bar.
  if (snapshot) {
    return (
      <View style={styles.snapshot}>
        <Text style={styles.text}>{t('storylines.snapshot.text', { version })}</Text>
        <PillButton quiet label={t('storylines.snapshot.liveView')} onPress={onLiveView} />
      </View>
    );
  }
  // A fragment, so the toggles and the start button are laid out directly by the parent.
  return (
    <>
      <Toggle
        label={t(isCollected ? 'storylines.collected' : 'storylines.collect')}
        selected={isCollected}
        picture={isCollected ? saved : save}
        onPress={() => onActivity('collects')}
      />
      <Toggle
        label={t(isLiked ? 'storylines.liked' : 'storylines.like')}
        selected={isLiked}
        picture={isLiked ? liked : like}
        onPress={() => onActivity('likes')}
      />
      <PillButton
        label={t('storylines.startButton')}
        icon={<Ionicons name="play" size={19} color={palette.white} />}
        rim={gradients.salmonToBlue}
        fill={START_FILL}
        height={52}
        onPress={onStart}
        style={styles.start}
        labelStyle={styles.startLabel}
      />
    </>
  );
}

interface ToggleProps {
  label: string;
  selected: boolean;
  /**
   * The number by which React Native refers to a bundled image.
   */
  picture: number;
  onPress: () => void;
}

/**
 * The picture contains no readable text, so the label and the selected state tell a screen reader
 * what the button is and whether it is on. A press reports only the kind of activity; the look
 * changes once the parent passes a new flag.
 */
const Toggle = ({ label, selected, picture, onPress }: ToggleProps) => (
  <Press label={label} accessibilityState={{ selected }} onPress={onPress}>
    <Picture source={picture} style={styles.toggle} />
  </Press>
);

/**
 * `start` takes the width left by the toggles, up to 460. In the snapshot form the text may
 * shrink, which keeps room for the button on narrow screens.
 */
const styles = StyleSheet.create({
  toggle: { width: 50, height: 50 },
  start: { flex: 1, maxWidth: 460, boxShadow: `0 4px 28px ${palette.brandBlueAlpha[100]}` },
  startLabel: { paddingHorizontal: 0, fontFamily: 'Poppins-Bold', fontSize: 17 },
  snapshot: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: { flexShrink: 1, color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium', fontSize: 14 },
});
