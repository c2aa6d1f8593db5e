/*
 * Draws the card that stands for leaving the choice of model to the app instead of naming one. It
 * keeps no state: the caller decides whether it is the current choice and handles the press. The
 * same card serves the player's defaults and a creator's recommendation, which differ only in the
 * description.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { ModelBadge } from '../ModelBadge';

interface Props {
  /**
   * Marks the card both visually, with a badge after the title, and for screen readers, through
   * the selected state.
   */
  isCurrent: boolean;
  /** Selects the creator's recommendation instead of the player's default. */
  isAdvice: boolean;
  /**
   * Also called if the card is already current, because the press isn't disabled then.
   */
  onPress: () => void;
}

export function AutomaticModelCard({ isCurrent, isAdvice, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <PressableElement accessibilityState={{ selected: isCurrent }} onPress={onPress} style={styles.card}>
      <MaterialCommunityIcons name="auto-fix" size={26} color={palette.pink[250]} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text style={styles.title}>{t('defaultChatSettings.autoModel')}</Text>
          {isCurrent && <ModelBadge color={palette.pink[100]} text={t('chatSettings.llms.current')} />}
        </View>
        <StyledText>
          {t(isAdvice ? 'storylineEdit.recommendedLlmAutoDescription' : 'defaultChatSettings.aiModelDescription')}
        </StyledText>
      </View>
    </PressableElement>
  );
}

/**
 * The words need flex: 1 to take the width that the icon leaves, so that a long description wraps
 * inside the card. The title line wraps on its own, which moves the badge below a long title.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[15],
    backgroundColor: palette.navy[650],
  },
  words: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Medium' },
});
