/*
 * Explains why a prompt was refused and, if there is a suggestion, offers a button that hands it
 * to onTake. On mount it scrolls the surrounding form to itself, so the reason does not go
 * unnoticed off screen.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useScrollFormToView } from '@/components/kit/form/formScroller';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { PromptRefusal } from './usePromptRefusal';

interface Props {
  refusal: PromptRefusal;
  /** Starts a generation with the suggested prompt. */
  onTake: (offer: string) => void;
}

/**
 * Without an offer only the reason is shown. The text has the alert role, so screen readers can
 * announce it when it appears.
 */
export function PromptRefusalMessage({ refusal: { message, offer }, onTake }: Props) {
  const { t } = useTranslation();
  const box = useRef<View>(null);
  const scrollTo = useScrollFormToView();
  // An effect event reads the current scrollTo without being a dependency. The effect therefore
  // runs on mount only, and a changed refusal in the same mounted message does not scroll again.
  const show = useEffectEvent(() => scrollTo(box.current, PROMPT_FIELD_HEIGHT_PX));
  useEffect(() => show(), []);
  return (
    <View ref={box} style={styles.box}>
      <View style={styles.reason}>
        <Ionicons aria-hidden name="bulb-outline" size={20} color={palette.orange[375]} style={styles.sign} />
        <StyledText role="alert" style={styles.text}>
          {message}
        </StyledText>
      </View>
      {offer && (
        <PillButton
          height={44}
          label={t('imageGeneration.tryInstead')}
          icon={<Ionicons aria-hidden name="sparkles-outline" size={17} color={palette.white} />}
          onPress={() => onTake(offer)}
        />
      )}
    </View>
  );
}

const PROMPT_FIELD_HEIGHT_PX = 270;

const styles = StyleSheet.create({
  box: { gap: 12, padding: 14, borderRadius: 16, backgroundColor: palette.goldAmberAlpha[8] },
  reason: { flexDirection: 'row', gap: 10 },
  sign: { marginTop: 1 },
  text: { flex: 1 },
});
