/*
 * Works out which game master options the chat has and draws a card for each. An option object
 * carries both the state to show and what a press should do, so the switches ignore the new value
 * they are handed and pass the whole option to change. That either saves the option's changes or
 * opens the model list.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { ModelBadge } from '@/components/models/ModelBadge';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import {
  createFunctionsOption,
  createGameMasterOption,
  type FirstTurnOption,
} from '@/services/message/firstTurnOptions';
import type { ChatInfo } from '@/types/chat';
import { LegacyGameMasterSettings } from './LegacyGameMasterSettings';
import type { MainSectionProps } from './mainSettingProps';

type Props = MainSectionProps & { chatInfo: ChatInfo };

/**
 * Switches for the story's game master, the AI that applies the game's rules: either a separate model (the older kind),
 * or the storyteller itself with its tools.
 */
export function GameMasterCards(props: Props) {
  const { t } = useTranslation();
  const { chatInfo, settings, prevPath, onSettingsUpdate } = props;
  const isGuest = useAppSelector(({ auth }) => Boolean(auth.user?.isAnonymous));
  // The older settings below read its dmConfigSnapshot with non-null assertions, so
  // createGameMasterOption must return an option only for a story that has one.
  const story = chatInfo.storylineSnapshot;
  // Puts the settings passed in as a prop over those inside chatInfo, so both options are worked
  // out from the former.
  const chat = { ...chatInfo, settings };
  // Either option can come back empty, and then its card is left out. A required master shows a
  // badge in place of the switch, while a required setup keeps its switch but disables it.
  const master = createGameMasterOption(chat, isGuest);
  const setup = createFunctionsOption(chat, false);

  /** If the chat's model doesn't support the game master, the user first picks one that does. */
  const change = ({ changes, picker }: FirstTurnOption) => {
    // An option without changes names a picker instead, which becomes the query parameter: a
    // picker called x opens the path ending in /llms?x=true.
    if (changes) void onSettingsUpdate(changes);
    else router.push(`${prevPath}/llms?${picker}=true` as Href);
  };
  // Pink when on and grey when off. The required master has no switch to show its state, so its
  // icon is passed true.
  const icon = (isOn: boolean) => (
    <MaterialCommunityIcons name="wizard-hat" size={24} color={isOn ? palette.pink[250] : palette.gray[400]} />
  );
  return (
    <>
      {master && (
        <Card>
          {master.isRequired ? (
            <View style={styles.required}>
              {icon(true)}
              <Text style={styles.title}>{t('chat.dm.name')}</Text>
              <ModelBadge color={palette.goldenrod} text={t('chat.dm.required')} />
            </View>
          ) : (
            <EditSwitch
              icon={icon(master.isOn)}
              title={t('chat.dm.name')}
              tooltip={t('chat.dm.description')}
              value={master.isOn}
              onValueChange={() => change(master)}
            />
          )}
          <LegacyGameMasterSettings {...props} config={story!.dmConfigSnapshot!} />
        </Card>
      )}
      {setup && (
        <Card>
          <EditSwitch
            icon={icon(setup.isOn)}
            title={t('chatSettings.functions.useCreatorSetup')}
            badge="ALPHA"
            tooltip={t('chatSettings.functions.useCreatorSetupDesc')}
            value={setup.isOn}
            disabled={setup.isRequired}
            onValueChange={() => change(setup)}
          />
          {setup.isRequired && <Text style={styles.note}>{t('chatSettings.functions.requiredByCreator')}</Text>}
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  required: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...TEXT_SIZES[16], flex: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  note: { ...TEXT_SIZES[13], color: palette.goldenrod },
});
