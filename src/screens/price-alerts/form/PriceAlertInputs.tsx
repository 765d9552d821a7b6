import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { EnumInputType, Input } from '@/components/controls/Input';
import { InputLabel } from '@/components/controls/InputLabel';
import { useLocale } from '@/i18n';
import { type Colors, TypographyTypes, useThemeStyles } from '@/theme';

import { NOT_A_NUMBER, valueInputs } from './alertValues';
import type { useAlertForm } from './useAlertForm';

/** The values that the type asks for, side by side. */
export function PriceAlertInputs({ form }: { form: ReturnType<typeof useAlertForm> }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const inputs = valueInputs[form.alertType];
  if (!inputs.length) return null;

  const row = (draw: (input: (typeof inputs)[number]) => ReactNode) => (
    <View style={styles.row}>
      {inputs.map((input, index) => (
        <View key={input.name} style={[styles.input, index > 0 && styles.second]}>
          {draw(input)}
        </View>
      ))}
    </View>
  );

  return (
    <View style={styles.box}>
      {/* Apart, so that the fields stand side by side also where one label takes more lines. */}
      {row(({ label }) => (
        <InputLabel text={t(label)} type={TypographyTypes.REGULAR14} />
      ))}
      {row(({ name, label }) => {
        const error = form.errors[name];
        return (
          <Input
            type={EnumInputType.alert}
            aria-label={t(label)}
            keyboardType="decimal-pad"
            value={form.values[name]}
            onChangeText={(text) => form.type(name, text)}
            error={error && { text: error === NOT_A_NUMBER ? error : t(error) }}
          />
        );
      })}
    </View>
  );
}

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    box: { paddingVertical: 12, borderBottomWidth: 1, borderColor: border },
    row: { flexDirection: 'row' },
    input: { flex: 1, justifyContent: 'flex-end' },
    second: { marginLeft: 12, paddingLeft: 12, borderLeftWidth: 1, borderColor: border },
  });
