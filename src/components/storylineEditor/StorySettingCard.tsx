/*
 * Provides the building blocks for cards of story settings: a card with an explanation above its
 * content, and a row that leads to one setting. The row holds no state; its owner says whether the
 * setting differs from the default and supplies the actions. A customized setting is marked in
 * amber.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

interface Props {
  title: string;
  badge?: string;
  about: string;
  children: ReactNode;
}

export const StorySettingCard = ({ title, badge, about, children }: Props) => (
  <Card title={title} badge={badge}>
    <StyledText size="note">{about}</StyledText>
    {children}
  </Card>
);

interface RowProps {
  icon: ReactNode;
  label: string;
  about?: string;
  /** Shown at the end of the row. */
  facts?: ReactNode;
  /**
   * Turns the label, border and background amber; the `about` line is amber in either case.
   */
  isCustomized: boolean;
  disabled?: boolean;
  onPress: () => void;
  /**
   * Giving this puts a reset button at the end of the row in place of the arrow.
   */
  onReset?: () => void;
}

/**
 * The reset button stands beside the pressable part and not inside it, so pressing it does not
 * also open the setting.
 */
export function SettingLink({ icon, label, about, facts, isCustomized, disabled, onPress, onReset }: RowProps) {
  const { t } = useTranslation();
  const colour = isCustomized ? WARNING_AMBER : palette.white;
  return (
    <View style={[styles.row, isCustomized && styles.customized, disabled && styles.off]}>
      <PressableElement disabled={disabled} onPress={onPress} style={styles.link}>
        {icon}
        <View style={styles.words}>
          <StyledText size="label" style={{ color: colour }}>
            {label}
          </StyledText>
          {about && (
            <StyledText size="small" style={{ color: WARNING_AMBER }}>
              {about}
            </StyledText>
          )}
        </View>
        {facts}
        {!onReset && <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />}
      </PressableElement>
      {onReset && <IconButton icon="refresh" label={`${t('mediaPickerPrompt.reset')}: ${label}`} onPress={onReset} />}
    </View>
  );
}

/**
 * The `customized` style repeats this colour as 251, 191, 36 with transparency, so a new colour
 * has to be entered there too.
 */
export const WARNING_AMBER = '#fbbf24';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  customized: { borderColor: 'rgba(251,191,36,0.4)', backgroundColor: 'rgba(251,191,36,0.08)' },
  off: { opacity: 0.45 },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 14 },
  words: { flex: 1, gap: 2, paddingVertical: 8 },
});
