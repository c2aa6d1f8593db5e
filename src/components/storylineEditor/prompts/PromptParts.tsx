import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useTokenCount } from '@/components/kit/form/useTokenCount';
import { Press } from '@/components/kit/Press';
import { Words } from '@/components/kit/Words';
import { palette } from '@/constants/palette';

/** Whether a text is the author's own, or the house's. */
export function CustomizedChip({ isCustomized }: { isCustomized: boolean }) {
  const { t } = useTranslation();
  const colour = isCustomized ? palette.gold[500] : palette.blueGray[200];
  return (
    <View style={[styles.chip, { borderColor: colour }]}>
      <Ionicons name={isCustomized ? 'color-wand-outline' : 'shield-checkmark-outline'} size={15} color={colour} />
      <Words size="small" style={{ color: colour }}>
        {t(isCustomized ? 'storytellerPrompt.customized' : 'storytellerPrompt.usingDefault')}
      </Words>
    </View>
  );
}

/** Explanations that nobody has to read: closed until somebody wants them. */
export function Guide({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.guide}>
      <Press accessibilityState={{ expanded: isOpen }} onPress={() => setOpen(!isOpen)} style={styles.guideHead}>
        <Ionicons aria-hidden name="help-circle-outline" size={20} color={palette.blue[100]} />
        <Words size="label" style={styles.guideTitle}>
          {title}
        </Words>
        <Ionicons aria-hidden name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={palette.blue[100]} />
      </Press>
      {isOpen && <View style={styles.guideBody}>{children}</View>}
    </View>
  );
}

export const Tip = ({ children }: { children: string }) => (
  <View style={styles.tip}>
    <Ionicons aria-hidden name="bulb-outline" size={18} color={palette.gold[500]} />
    <Words size="note" style={styles.tipText}>
      {children}
    </Words>
  </View>
);

export const Notice = ({ children }: { children: string }) => (
  <Words size="note" style={styles.notice}>
    {children}
  </Words>
);

interface Props {
  title: string;
  value: string;
  onChangeText: (text: string) => void;
  maxTokens: number;
  maxLength: number;
  minHeight: number;
  /** With {{max}}. */
  overLimit: string;
}

/** Instructions for a model, which may take only so much of its memory. */
export function PromptField({ maxLength, overLimit, ...field }: Props) {
  const isOver = useTokenCount(field.value) > field.maxTokens;
  return (
    <View>
      <EditInput {...field} showTokenCount inputProps={{ multiline: true, maxLength }} />
      {isOver && (
        <Words size="note" role="alert" style={styles.over}>
          {overLimit}
        </Words>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 99,
    borderWidth: 1,
  },
  guide: {
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[4],
  },
  guideHead: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingHorizontal: 16 },
  guideTitle: { flex: 1 },
  guideBody: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  tip: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  tipText: { flex: 1 },
  notice: { color: palette.gold[500] },
  over: { marginTop: 4, color: palette.red[275], textAlign: 'right' },
});
