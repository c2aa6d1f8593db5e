/*
 * Shows the chosen model, or a card for automatic choice when the defaults have none, and leads to
 * the model picker on a press. Below it come a note for defaults without a model and the button
 * for updating the story version.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { SelectorField } from '@/components/kit/form/SelectorField';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { UpdateStoryVersionButton } from './ChatActionButtons';
import { ModelCard } from './ModelCard';
import type { MainSectionProps } from './mainSettingProps';

export function ModelSection(props: MainSectionProps) {
  const { chatInfo, model, defaultsMode, defaultLlmId, prevPath, onPressLlmPicker } = props;
  // A handler from the parent takes precedence; otherwise the picker opens as a route below
  // prevPath.
  const pick = onPressLlmPicker ?? (() => router.push(`${prevPath}/llms` as Href));
  // The card depends on the resolved model but the note on the id. A default id that isn't found
  // in the list therefore gives the automatic card without the note that asks for a model first.
  return (
    <>
      {defaultsMode && !model ? <RecommendedModelCard onPress={pick} /> : <ModelCard {...props} onPress={pick} />}
      {defaultsMode && !defaultLlmId && <AutoNote />}
      <UpdateStoryVersionButton chatInfo={chatInfo} />
    </>
  );
}

function RecommendedModelCard({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Card>
      <SelectorField
        icon={<MaterialCommunityIcons name="auto-fix" size={24} color={palette.pink[250]} />}
        label={t('defaultChatSettings.autoModel')}
        description={t('defaultChatSettings.aiModelDescription')}
        onPress={onPress}
      />
    </Card>
  );
}

function AutoNote() {
  const { t } = useTranslation();
  return <Text style={styles.note}>{t('defaultChatSettings.selectModelFirst')}</Text>;
}

const styles = StyleSheet.create({
  note: {
    ...TEXT_SIZES[13],
    padding: 14,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
    color: palette.whiteAlpha[80],
  },
});
