/*
 * Shows the technical side of a tool in a modal: its functions with their description, parameters
 * and, where known, output. Functions that are in use are always unfolded, while disabled ones
 * start folded and can be opened by pressing their heading. The modal owns the folding state and
 * picks the output schema, and the blocks merely draw what they are given.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { FONT_FAMILY_MONO } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { AiFunction, AiTool, JsonSchema } from '@/types/functions';
import { SchemaParams } from './SchemaParams';

interface Props {
  /**
   * May be null, in which case the title and the list are empty.
   */
  tool: AiTool | null;
  visible: boolean;
  onClose: () => void;
  /**
   * Compared with the functions' names, so the entries must match them exactly. Leaving it out
   * means nothing is disabled.
   */
  disabledFunctions?: readonly string[];
}

export default function ToolTechModal({ tool, visible, onClose, disabledFunctions = [] }: Props) {
  // Keyed by function name and read for disabled functions only. A missing name counts as folded,
  // and the state lasts as long as the component stays mounted, even while the modal is hidden.
  const [expanded, setExpanded] = useState<Record<string, boolean>>({});
  // A schema listed under the function's own name wins over the single one shared by the whole
  // tool. With neither, the output part is left out.
  const { outputSchemas, outputSchema } = tool?.technical ?? {};
  return (
    <ReusableModal visible={visible} onClose={onClose} title={tool ? `${tool.name} (${tool.id})` : ''} autoHeight>
      <View style={styles.list}>
        {(tool?.functions ?? []).map(one => {
          // Decides both the look and the folding: a function that is not disabled is open
          // whatever the expanded state says.
          const isOff = disabledFunctions.includes(one.name);
          return (
            <FunctionBlock
              key={one.name}
              one={one}
              output={outputSchemas?.[one.name] ?? outputSchema}
              isOff={isOff}
              isOpen={!isOff || Boolean(expanded[one.name])}
              onToggle={() => setExpanded(now => ({ ...now, [one.name]: !now[one.name] }))}
            />
          );
        })}
      </View>
    </ReusableModal>
  );
}

interface BlockProps {
  one: AiFunction;
  output?: JsonSchema;
  /**
   * Makes the heading pressable and dimmed. Without it the heading is plain and onToggle is never
   * called.
   */
  isOff: boolean;
  isOpen: boolean;
  onToggle: () => void;
}

function FunctionBlock({ one, output, isOff, isOpen, onToggle }: BlockProps) {
  const { t } = useTranslation();
  // Shared by the pressable and the plain heading so that both look alike. The icon and the name
  // are dimmed separately, which leaves the badge and the chevron at full strength.
  const head = (
    <>
      <Ionicons aria-hidden name="code-slash" size={18} color={palette.blue[100]} style={isOff && styles.dimmed} />
      <Text style={[styles.name, isOff && styles.dimmed]}>{one.name}</Text>
    </>
  );
  // The parameters are listed even when there are none, since SchemaParams then says so itself. An
  // output schema that exists but has no properties gives the same line inside the bordered box.
  return (
    <View style={styles.block}>
      {isOff ? (
        <PressableElement accessibilityState={{ expanded: isOpen }} onPress={onToggle} style={styles.head}>
          {head}
          <Text style={styles.badge}>{t('chatSettings.functions.disabledByCreatorBadge')}</Text>
          <Ionicons aria-hidden name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={palette.blue[100]} />
        </PressableElement>
      ) : (
        <View style={styles.head}>{head}</View>
      )}
      {isOpen && (
        <>
          {Boolean(one.description) && <StyledText>{one.description}</StyledText>}
          <Text style={styles.label}>{t('storylineFunctions.techParams')}</Text>
          <SchemaParams schema={one.parameters} />
          {output && (
            <>
              <Text style={styles.label}>{t('storylineFunctions.techOutput')}</Text>
              <View style={styles.output}>
                <SchemaParams schema={output} />
              </View>
            </>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 14, padding: 16 },
  block: { gap: 10, padding: 14, borderRadius: 16, backgroundColor: palette.whiteAlpha[4] },
  head: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white, fontFamily: FONT_FAMILY_MONO, fontWeight: 'bold' },
  dimmed: { opacity: 0.5 },
  badge: { ...TEXT_SIZES[12], flex: 1, color: palette.goldenrod, textAlign: 'right' },
  label: { ...TEXT_SIZES[12], color: palette.blue[100], letterSpacing: 0.8, textTransform: 'uppercase' },
  output: { padding: 12, borderRadius: 12, borderWidth: 1, borderColor: palette.whiteAlpha[12] },
});
