import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { UnsentTransaction } from './readForm';
import type { FormProps } from './useCommonInputs';
import { useSubmit } from './useSubmit';

interface TransactionFormProps extends FormProps {
  data: UnsentTransaction;
  isError: boolean;
  /** Says why the button can't be pressed, where no field tells. */
  hint?: string;
  children: ReactNode;
}

/** The column of inputs with the button below. */
export function TransactionForm({ coin, transaction, data, isError, hint, children }: TransactionFormProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const { isSaving, submit } = useSubmit(coin, data, transaction?.id);

  return (
    <ScrollView contentContainerStyle={styles.column} keyboardShouldPersistTaps="handled">
      {children}
      <View style={styles.end}>
        {hint ? (
          <Typography type={TypographyTypes.REGULAR14} style={styles.hint} role="status">
            {hint}
          </Typography>
        ) : null}
        <Button
          type="blue"
          text={t(transaction ? 'btn.save_transaction' : 'btn.add_transaction')}
          disabled={isError}
          loading={isSaving}
          onPress={submit}
        />
        <BottomSafeArea />
      </View>
    </ScrollView>
  );
}

const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    column: { flexGrow: 1, gap: 20, paddingHorizontal: 16, paddingTop: 20 },
    end: { flexGrow: 1, justifyContent: 'flex-end', gap: 12 },
    hint: { textAlign: 'center', color: quietText },
  });
