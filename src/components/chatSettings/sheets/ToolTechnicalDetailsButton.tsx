/*
 * Pairs a small button with the modal it opens, so a caller needs to pass just the tool and its
 * disabled functions and has no visibility to manage.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { AiTool } from '@/types/functions';
import ToolTechModal from './ToolTechModal';

export function ToolTechnicalDetailsButton({
  tool,
  disabledFunctions,
}: {
  tool: AiTool;
  /**
   * Handed on unchanged; it decides which functions the modal shows as disabled and folded.
   */
  disabledFunctions: readonly string[];
}) {
  const { t } = useTranslation();
  // Set by the button and reset by the modal's onClose.
  const [isOpen, setOpen] = useState(false);
  // The label adds the tool's name to the visible text, so that several of these buttons in a list
  // sound different to a screen reader. The modal is rendered even while closed and is steered by
  // its visible prop.
  return (
    <>
      <PressableElement
        label={`${t('chatSettings.functions.technical')}, ${tool.name}`}
        aria-haspopup="dialog"
        onPress={() => setOpen(true)}
        style={styles.button}
      >
        <Ionicons aria-hidden name="information-circle-outline" size={16} color={palette.blue[100]} />
        <Text style={styles.text}>{t('chatSettings.functions.technical')}</Text>
      </PressableElement>
      <ToolTechModal
        tool={tool}
        visible={isOpen}
        onClose={() => setOpen(false)}
        disabledFunctions={disabledFunctions}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 32,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginLeft: 34,
  },
  text: { ...TEXT_SIZES[13], color: palette.blue[100] },
});
