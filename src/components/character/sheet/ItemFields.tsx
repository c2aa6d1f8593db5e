import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { countIn } from '@/helpers/story/sheetEdit';
import { GAIN } from '@/services/message/results/statLines';
import type { SheetItem } from '@/types/functions';
import { Add, at, but, Description, type Fields, fieldStyles, Name, Order, Remove, WORDS } from './fields';

interface ItemFieldsProps extends Fields<SheetItem> {
  /** Whether items can be marked as equipped. */
  hasEquipped?: boolean;
}

export function ItemFields({
  rows,
  onChange,
  disabled = false,
  words,
  isOrdered,
  hasEquipped = true,
}: ItemFieldsProps) {
  const { t } = useTranslation();
  const text = { ...WORDS, ...words };
  return (
    <>
      {rows.map((item, i) => {
        const change = (news: Partial<SheetItem>) => onChange(at(rows, i, news));
        const { name, description, quantity = 1, equipped } = item;
        return (
          <View key={i} style={fieldStyles.entry}>
            <View style={fieldStyles.line}>
              {isOrdered && <Order rows={rows} index={i} disabled={disabled} onChange={onChange} />}
              <Name value={name} label={t(text.itemName)} disabled={disabled} onChange={name => change({ name })} />
              <EditInput
                value={quantity ? String(quantity) : ''}
                onChangeText={typed => change({ quantity: countIn(typed) })}
                inputProps={{
                  editable: !disabled,
                  accessibilityLabel: t('chatSettings.sheet.quantity'),
                  inputMode: 'numeric',
                  placeholder: '1',
                  selectTextOnFocus: true,
                }}
                inputStyles={fieldStyles.narrow}
                containerStyles={styles.count}
              />
              {hasEquipped && (
                <Press
                  label={t('chatSettings.sheet.equipped')}
                  accessibilityRole="checkbox"
                  accessibilityState={{ checked: equipped === true }}
                  disabled={disabled}
                  onPress={() => change({ equipped: !equipped })}
                  style={fieldStyles.icon}
                >
                  <Ionicons
                    name={equipped ? 'shield' : 'shield-outline'}
                    size={20}
                    color={equipped ? GAIN : palette.whiteAlpha[60]}
                  />
                </Press>
              )}
              <Remove name={name} disabled={disabled} onPress={() => onChange(but(rows, i))} />
            </View>
            <Description
              value={description}
              placeholder={t(text.itemText)}
              disabled={disabled}
              onChange={description => change({ description })}
            />
          </View>
        );
      })}
      <Add
        label={t(text.addItem)}
        disabled={disabled}
        onPress={() => onChange([...rows, { name: '', quantity: 1, description: '', equipped: false }])}
      />
    </>
  );
}

const styles = StyleSheet.create({
  count: { width: 62 },
});
