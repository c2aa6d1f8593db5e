/*
 * Lists the functions the storyteller may call, each with a switch, and adds a link to the codex
 * while that tool is enabled. The tools come from the server, listStorytellerFunctions turns them
 * into rows using the chat and its settings, and a switch writes a new enabledTools list back
 * through onSettingsUpdate. The rows are derived again from the updated settings, so no switch
 * state is held here.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { SelectorField } from '@/components/kit/form/SelectorField';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { globalApi } from '@/helpers/net/api';
import type { AiTool } from '@/types/functions';
import {
  canStorytellerCallFunctions,
  isCreatorFunctionSetupEnabled,
  isToolEnabled,
  listStorytellerFunctions,
} from './functionRules';
import type { MainSectionProps } from './mainSettingProps';
import { ReasoningHint } from './ReasoningHint';
import { StorytellerFunctionSwitch } from './StorytellerFunctionSwitch';

export function StorytellerFunctionCards(props: MainSectionProps) {
  const { t } = useTranslation();
  const { chatInfo, settings, model, prevPath, onSettingsUpdate } = props;
  // Until the tools have loaded the list is empty, which hides the functions card. The codex card
  // doesn't depend on the rows and can appear earlier.
  const { value: tools = [] } = useServerRecord({
    key: 'ai-tools',
    load: async signal => (await globalApi.get<AiTool[] | undefined>('ai-tools', { signal })).data ?? [],
  });
  const play = { chatInfo, settings };
  const rows = listStorytellerFunctions(tools, play);
  // When functions can't be called the rows remain visible below a notice. Its text tells apart a
  // model that supports functions but is barred from them as a free one, and a model without
  // support.
  const isAble = canStorytellerCallFunctions(chatInfo);
  const toggle = (toolId: string) => {
    const { enabledTools = [] } = settings;
    // A shorter list means the tool was on, so the list without it is saved; otherwise the id is
    // appended. From ['dice', 'codex'], toggling 'dice' saves ['codex'], and toggling it again
    // saves ['codex', 'dice']. The filter builds a new array, so the settings object isn't
    // mutated.
    const others = enabledTools.filter(id => id !== toolId);
    void onSettingsUpdate({ enabledTools: others.length < enabledTools.length ? others : [...others, toolId] });
  };
  return (
    <>
      {rows.length > 0 && (
        <Card
          collapsible
          title={t('chatSettings.functions.title')}
          summary={isCreatorFunctionSetupEnabled(play) ? t('chatSettings.functions.dmEnabled') : undefined}
          description={t('chatSettings.functions.description')}
        >
          {!isAble && (
            <Text style={styles.notice}>
              {t(`chatSettings.functions.${model?.functionCall ? 'freeModelNoFunctions' : 'notSupported'}`)}
            </Text>
          )}
          <ReasoningHint {...props} />
          {rows.map(row => (
            <StorytellerFunctionSwitch key={row.tool.id} {...props} row={row} onToggle={() => toggle(row.tool.id)} />
          ))}
        </Card>
      )}
      {chatInfo && isToolEnabled(play, 'codex') && (
        <Card>
          <SelectorField
            icon={<Ionicons name="library-outline" size={22} color={palette.blue[100]} />}
            label={t('chatSettings.functions.codexSectionTitle')}
            description={t('chatSettings.functions.codexSectionHint')}
            onPress={() => router.push(`${prevPath}/codex` as Href)}
          />
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({ notice: { ...TEXT_SIZES[13], color: palette.orange[375] } });
