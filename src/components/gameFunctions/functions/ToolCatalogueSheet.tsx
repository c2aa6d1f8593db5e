/*
 * Shows a sheet of tools that can be added to a story, each with its description and a short piece
 * of its instruction. The parent supplies the list, and pressing the add button hands the whole
 * tool back without closing the sheet. The information button opens the technical details of one
 * tool in a second dialog, which has its own state and leaves the sheet open beneath it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import ToolTechModal from '@/components/chatSettings/sheets/ToolTechModal';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { getToolIcon } from '@/constants/toolIcons';
import type { AiTool } from '@/types/functions';

interface Props {
  /**
   * Drawn as given, with no filtering here. An empty list opens a sheet that has only its title.
   */
  tools: readonly AiTool[];
  visible: boolean;
  onClose: () => void;
  /**
   * The parent has to store the tool and close the sheet; FunctionsScreen does both in one
   * handler.
   */
  onAdd: (tool: AiTool) => void;
}

export function ToolCatalogueSheet({ tools, visible, onClose, onAdd }: Props) {
  const { t } = useTranslation();
  // The tool whose details are open, or null when none are. One dialog serves the whole list, and
  // closing it sets this back to null.
  const [read, setRead] = useState<AiTool | null>(null);
  return (
    <ReusableModal autoHeight visible={visible} onClose={onClose} title={t('storylineFunctions.catalogTitle')}>
      <View style={styles.list}>
        {tools.map(tool => (
          <View key={tool.id} style={styles.tool}>
            <View style={styles.head}>
              <GlyphIcon glyph={getToolIcon(tool.id)} size={22} color={palette.blue[100]} />
              <StyledText size="label" style={styles.name}>
                {tool.name}
              </StyledText>
              <IconButton
                icon="information-circle-outline"
                label={`${t('chatSettings.functions.technical')}, ${tool.name}`}
                onPress={() => setRead(tool)}
              />
              <PillButton
                height={40}
                label={t('storylineFunctions.add')}
                spoken={`${t('storylineFunctions.add')}: ${tool.name}`}
                onPress={() => onAdd(tool)}
              />
            </View>
            {tool.description && <StyledText size="note">{tool.description}</StyledText>}
            {tool.instruction && (
              <StyledText size="small" numberOfLines={3} style={styles.instruction}>
                {tool.instruction}
              </StyledText>
            )}
          </View>
        ))}
      </View>
      <ToolTechModal tool={read} visible={read !== null} onClose={() => setRead(null)} />
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  tool: { gap: 8, padding: 14, borderRadius: 16, backgroundColor: palette.whiteAlpha[4] },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
  instruction: { fontStyle: 'italic' },
});
