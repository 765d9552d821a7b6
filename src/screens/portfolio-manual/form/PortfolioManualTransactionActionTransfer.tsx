import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceChip } from '@/components/controls/ChoiceChip';
import { TRANSACTION_TYPES } from '@/core/enums';
import { useGetRPortfolioManual } from '@/core/store';
import { useLocale } from '@/i18n';

import { TransactionForm } from './TransactionForm';
import { useCommonInputs, type FormProps } from './useCommonInputs';

const { TRANSFER_IN, TRANSFER_OUT } = TRANSACTION_TYPES;

export function PortfolioManualTransactionActionTransfer(props: FormProps) {
  const { t } = useLocale();
  const { portfolioId, coin, transaction } = props;
  const isHeld = useGetRPortfolioManual(portfolioId)?.holdings?.[coin.key] !== undefined;
  const [type, setType] = useState<TRANSACTION_TYPES>(transaction?.type ?? TRANSFER_IN);
  const { render, data, isError, isPriced } = useCommonInputs({ ...props, type });

  return (
    <TransactionForm {...props} data={data} isError={isError} hint={isPriced ? undefined : t('no_price')}>
      {!transaction && (
        <View style={styles.types} accessibilityRole="radiogroup">
          <ChoiceChip
            text={t('switch.transfer_in')}
            isChosen={type === TRANSFER_IN}
            onPress={() => setType(TRANSFER_IN)}
          />
          {isHeld && (
            <ChoiceChip
              text={t('switch.transfer_out')}
              isChosen={type === TRANSFER_OUT}
              onPress={() => setType(TRANSFER_OUT)}
            />
          )}
        </View>
      )}
      {render.inputAmount()}
      {render.inputAirDrop()}
      {render.inputDate()}
      {render.inputFee()}
      {render.inputNote()}
    </TransactionForm>
  );
}

const styles = StyleSheet.create({ types: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
