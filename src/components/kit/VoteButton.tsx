/*
 * Draws a thumb icon with a formatted count for one kind of vote. The parent owns the state:
 * `isGiven` switches the icon, tint, background and selected state together, and a press only
 * calls `onPress`.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import type { VoteType } from '@/types/comment';
import { PressableElement } from './PressableElement';

interface Props {
  vote: VoteType;
  count?: number;
  isGiven: boolean;
  /**
   * Has to be a six-digit hex colour, because `26` is appended as its alpha for the background:
   * `#ff0000` becomes `#ff000026`, about 15 % opaque.
   */
  color: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `icon` names the filled glyph; a vote that isn't given appends `-outline`, so both names must
 * exist in the icon set. `label` ends a translation key.
 */
const LOOKS = {
  'up-vote': { icon: 'thumb-up', label: 'upVote' },
  'down-vote': { icon: 'thumb-down', label: 'downVote' },
} as const;

export function VoteButton({ vote, count = 0, isGiven, color, disabled, onPress }: Props) {
  const { t } = useTranslation();
  const { icon, label } = LOOKS[vote];
  const shown = formatNumber(count);
  const tint = isGiven ? color : palette.whiteAlpha[70];
  return (
    <PressableElement
      label={`${t(`chatSettings.llms.${label}`)}, ${shown}`}
      accessibilityState={{ selected: isGiven }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.vote, isGiven && { backgroundColor: `${color}26` }]}
    >
      <MaterialCommunityIcons name={isGiven ? icon : `${icon}-outline`} size={18} color={tint} />
      <Text style={[styles.votes, { color: tint }]}>{shown}</Text>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  vote: {
    minWidth: 56,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 99,
  },
  votes: { ...TEXT_SIZES[13], fontVariant: ['tabular-nums'] },
});
