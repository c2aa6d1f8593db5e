/*
 * Lets the user choose a bar colour in three ways that share one value: preset swatches, a picker
 * and a text field. The dialog stores nothing; each way reports through onChange at once, and
 * closing neither confirms nor reverts.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { HsvColorPicker } from '@/components/kit/colourPicker/HsvColorPicker';
import { EditInput } from '@/components/kit/form/EditInput';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { DEFAULT_STAT_BAR_COLOR, isHexColor, STAT_BAR_COLORS } from '@/helpers/story/statRows';

interface Props {
  colour?: string;
  visible: boolean;
  onClose: () => void;
  onChange: (colour: string) => void;
}

export function BarColourDialog({ colour = '', visible, onClose, onChange }: Props) {
  const { t } = useTranslation();
  // Adds a missing # to typed text, so "ef6bd4" becomes "#ef6bd4". Empty text stays empty, as
  // otherwise the field could not be cleared. Unfinished input such as "#ef" is reported too, so
  // the receiver must cope with text that is not yet a colour.
  const write = (typed: string) => {
    const text = typed.trim();
    onChange(text && !text.startsWith('#') ? `#${text}` : text);
  };
  // The picker gets the default colour while the text is not a valid one, and the length limit of
  // 7 fits # and six digits.
  return (
    <ReusableModal autoHeight visible={visible} onClose={onClose} title={t('statSchema.barColorTitle')}>
      <View style={styles.body}>
        <StyledText size="label">{t('statSchema.commonColors')}</StyledText>
        <View role="radiogroup" style={styles.swatches}>
          {STAT_BAR_COLORS.map(one => {
            // Hex digits may be typed in either case, so both sides are lowered before comparing.
            const isChosen = one.toLowerCase() === colour.toLowerCase();
            return (
              <PressableElement
                key={one}
                label={one}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                onPress={() => onChange(one)}
                style={[styles.swatch, { backgroundColor: one }, isChosen && styles.chosen]}
              />
            );
          })}
        </View>
        <StyledText size="label">{t('statSchema.customColor')}</StyledText>
        <HsvColorPicker value={isHexColor(colour) ? colour : DEFAULT_STAT_BAR_COLOR} onChange={onChange} />
        <EditInput
          value={colour}
          onChangeText={write}
          inputProps={{
            maxLength: 7,
            placeholder: '#EF6BD4',
            autoCapitalize: 'none',
            autoCorrect: false,
            accessibilityLabel: t('statSchema.customColor'),
          }}
        />
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, padding: 16 },
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  swatch: { width: 44, height: 44, borderRadius: 99, borderWidth: 3, borderColor: palette.transparent },
  chosen: { borderColor: palette.white },
});
