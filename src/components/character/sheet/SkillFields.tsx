import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { SheetSkill } from '@/types/functions';
import { Add, at, but, Description, type Fields, fieldStyles, Name, Order, Remove, WORDS } from './fields';

export function SkillFields({ rows, onChange, disabled = false, words, isOrdered }: Fields<SheetSkill>) {
  const { t } = useTranslation();
  const text = { ...WORDS, ...words };
  return (
    <>
      {rows.map((skill, i) => (
        <View key={i} style={fieldStyles.entry}>
          <View style={fieldStyles.line}>
            {isOrdered && <Order rows={rows} index={i} disabled={disabled} onChange={onChange} />}
            <Name
              value={skill.name}
              label={t(text.skillName)}
              disabled={disabled}
              onChange={name => onChange(at(rows, i, { name }))}
            />
            <Remove name={skill.name} disabled={disabled} onPress={() => onChange(but(rows, i))} />
          </View>
          <Description
            value={skill.description}
            placeholder={t(text.skillText)}
            disabled={disabled}
            onChange={description => onChange(at(rows, i, { description }))}
          />
        </View>
      ))}
      <Add
        label={t(text.addSkill)}
        disabled={disabled}
        onPress={() => onChange([...rows, { name: '', description: '' }])}
      />
    </>
  );
}
