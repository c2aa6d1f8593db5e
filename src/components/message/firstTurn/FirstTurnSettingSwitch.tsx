/*
 * Draws one first-turn option as a row that acts as a switch. The option brings its state and what
 * a press does, while LOOKS adds icon, colours and texts by the option's key. A press either saves
 * the option's changes to the chat or opens the chat's model page; the row keeps no state of its
 * own, so it looks different only once a new option is passed in.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { router } from 'expo-router';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SwitchIcon } from '@/components/kit/form/Switch';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { FirstTurnOption } from '@/services/message/firstTurnOptions';
import { changeChatSettings } from '@/services/settings/chatSettings';

interface Look {
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  colour: string;
  /**
   * Fills the row and also colours its border while the option is on, so the border blends into
   * the fill.
   */
  ground: string;
  /**
   * Like the description, this is a translation key and not the text itself; it goes through t
   * when drawn.
   */
  tag?: string;
  description?: string;
}

const PINK = { colour: '#F6B0E8', ground: 'rgba(246,176,232,0.15)' };
/**
 * Typed by the option's key, so a new key fails the type check until it gets a look here. The
 * shared pink is spread first, and each entry adds its own icon and texts.
 */
const LOOKS: Readonly<Record<FirstTurnOption['key'], Look>> = {
  dm: { ...PINK, icon: 'wizard-hat', tag: 'chat.dm.beta' },
  functions: {
    ...PINK,
    icon: 'function-variant',
    tag: 'chat.functions.alpha',
    description: 'chat.functions.description',
  },
  honor: {
    icon: 'shield-crown-outline',
    colour: '#fbbf24',
    ground: 'rgba(251, 191, 36, 0.12)',
    description: 'chat.honor.description',
  },
};

export function FirstTurnSettingSwitch({ chatId, toggle }: { chatId: string; toggle: FirstTurnOption }) {
  const { t } = useTranslation();
  // isLocked alone decides whether the row can be pressed. isRequired only swaps the switch for a
  // badge, and only for the dm option.
  const { key, isOn, isRequired, isLocked, status, changes, picker } = toggle;
  const { icon, colour, ground, tag, description } = LOOKS[key];
  // The key is part of the translation key: honor is looked up as chat.honor.name.
  const name = t(`chat.${key}.name`);
  // An option without changes cannot be settled here, so the press leads to the model page with
  // the picker's name as a query flag. For chat 42 and a picker named p the path is
  // /chats/42/llms?p=true. Any option without changes therefore needs a picker.
  const press = () => {
    if (changes) void changeChatSettings(chatId, changes, { immediate: true, undo: true });
    else router.push(`/chats/${chatId}/llms?${picker}=true`);
  };
  return (
    <PressableElement
      label={name}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn, disabled: isLocked }}
      disabled={isLocked}
      onPress={press}
      style={[styles.row, isOn && { backgroundColor: ground, borderColor: ground }]}
    >
      <MaterialCommunityIcons name={icon} size={24} color={isOn ? colour : palette.whiteAlpha[60]} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.name}>{name}</Text>
          {tag && <Text style={styles.tag}>{t(tag)}</Text>}
        </View>
        {description && <StyledText size="note">{t(description)}</StyledText>}
        {status && (
          <StyledText size="small" style={isOn && { color: colour }}>
            {t(status)}
          </StyledText>
        )}
      </View>
      {key === 'dm' && isRequired ? (
        <Text style={styles.badge}>{t('chat.dm.onBadge')}</Text>
      ) : (
        <View style={isLocked && styles.locked}>
          <SwitchIcon value={isOn} colour={colour} />
        </View>
      )}
    </PressableElement>
  );
}

/**
 * The tag and the badge are Text elements with rounded corners; overflow hidden is there because
 * iOS would otherwise draw their background past the corners.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[5],
  },
  texts: { flex: 1, gap: 3 },
  head: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  name: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600' },
  tag: {
    ...TEXT_SIZES[11],
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 6,
    backgroundColor: palette.whiteAlpha[12],
    color: palette.whiteAlpha[80],
    fontWeight: 'bold',
    letterSpacing: 0.6,
  },
  locked: { opacity: 0.5 },
  badge: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 8,
    backgroundColor: 'rgba(74,222,128,0.2)',
    color: '#4ade80',
    fontWeight: 'bold',
  },
});
