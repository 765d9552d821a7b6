import { StyleSheet, View } from 'react-native';

import { EnumInputType, Input } from '@/components/controls/Input';
import { useLocale } from '@/i18n';
import { type Colors, useThemeStyles } from '@/theme';

import { NOT_A_NUMBER, valueInputs } from './alertValues';
import type { useAlertForm } from './useAlertForm';

/** The values that the type asks for, side by side. */
export function PriceAlertInputs({ form }: { form: ReturnType<typeof useAlertForm> }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const inputs = valueInputs[form.alertType];
  if (!inputs.length) return null;

  return (
    <View style={styles.row}>
      {inputs.map(({ name, label }, index) => {
        const error = form.errors[name];
        return (
          <View key={name} style={[styles.input, index > 0 && styles.second]}>
            <Input
              type={EnumInputType.alert}
              label={t(label)}
              keyboardType="decimal-pad"
              value={form.values[name]}
              onChangeText={(text) => form.type(name, text)}
              error={error && { text: error === NOT_A_NUMBER ? error : t(error) }}
            />
          </View>
        );
      })}
    </View>
  );
}

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', paddingVertical: 12, borderBottomWidth: 1, borderColor: border },
    input: { flex: 1 },
    second: { marginLeft: 12, paddingLeft: 12, borderLeftWidth: 1, borderColor: border },
  });
