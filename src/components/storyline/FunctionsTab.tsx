/*
 * Shows which functions a storyline uses and how strictly. The header gives the mode of the
 * storyline as a whole, and below it comes one row per tool setting with that tool's own mode.
 * Settings hold only a tool id, so names and descriptions are looked up in the separately passed
 * `tools`.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getToolIcon } from '@/constants/toolIcons';
import type { AiTool } from '@/types/functions';
import type { Storyline } from '@/types/storyline';
import { getFunctionModeTextKey } from './getBadgeInfo';
import { FunctionModeLabel, TabHeader } from './TabHeader';

interface Props {
  storyline: Storyline;
  /**
   * May be absent, in which case the rows still appear but show ids in place of names.
   */
  tools?: readonly AiTool[];
}

/**
 * The header passes on only `required` as a mode and turns other values into `null`, whereas its
 * label follows the actual value. Rows hand their mode over unchanged.
 */
export function FunctionsTab({ storyline: { functionsMode, toolSettings = [] }, tools }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.pane}>
      <TabHeader glyph={['community', 'wizard-hat']} title={t('chatSettings.functions.title')}>
        <FunctionModeLabel
          mode={functionsMode === 'required' ? 'required' : null}
          label={t(getFunctionModeTextKey(functionsMode))}
        />
      </TabHeader>
      <Text style={styles.text}>{t('storylines.dmv2Hint')}</Text>
      {toolSettings.map(({ toolId, mode }, i) => {
        // An id without a match leaves `tool` undefined: the row then shows the id and no
        // description, and its icon is unaffected because that depends on the id alone.
        const tool = tools?.find(({ id }) => id === toolId);
        return (
          <View key={i} style={styles.tool}>
            <GlyphIcon glyph={getToolIcon(toolId)} size={20} color={palette.blue[100]} />
            <View style={styles.words}>
              <Text style={styles.name}>{tool?.name ?? toolId}</Text>
              {tool?.description && (
                <Text numberOfLines={3} style={styles.text}>
                  {tool.description}
                </Text>
              )}
            </View>
            <FunctionModeLabel mode={mode} label={t(getFunctionModeTextKey(mode))} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { gap: 10, padding: 12 },
  tool: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[4],
  },
  words: { flex: 1, gap: 2 },
  name: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
  text: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
});
