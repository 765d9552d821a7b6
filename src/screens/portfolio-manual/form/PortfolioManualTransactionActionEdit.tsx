import { useDeferredValue, useState } from 'react';

import { Faces } from '@/components/loaded/Faces';
import { createSingleScreenNavigator } from '@/components/navigation/createSingleScreenNavigator';
import { tellFailure } from '@/controllers/failures';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import type { TRANSACTION_TYPES } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useLoaded } from '@/hooks/useLoaded';

import { useCoinRecord } from '../useCoinRecord';
import { ActionScreen, FormLoader } from './ActionScreen';
import { PortfolioManualTransactionActionBuy } from './PortfolioManualTransactionActionBuy';
import { PortfolioManualTransactionActionSell } from './PortfolioManualTransactionActionSell';
import { PortfolioManualTransactionActionTransfer } from './PortfolioManualTransactionActionTransfer';

const Stack = createSingleScreenNavigator();

const transfer = {
  // Gives the form the same texts as on the screen of new transactions.
  name: RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION_TAB_TRANSFER,
  Form: PortfolioManualTransactionActionTransfer,
};

const forms = {
  BUY: {
    name: RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION_TAB_BUY,
    Form: PortfolioManualTransactionActionBuy,
  },
  SELL: {
    name: RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION_TAB_SELL,
    Form: PortfolioManualTransactionActionSell,
  },
  TRANSFER_IN: transfer,
  TRANSFER_OUT: transfer,
} satisfies Record<TRANSACTION_TYPES, object>;

interface PortfolioManualTransactionActionEditProps {
  portfolioId?: number;
  transactionId: number;
}

/** The form of a saved transaction. */
export function PortfolioManualTransactionActionEdit({
  portfolioId,
  transactionId,
}: PortfolioManualTransactionActionEditProps) {
  const transaction = useSavedTransaction(transactionId);
  // There are many inputs: their drawing must not block touches.
  const coin = useDeferredValue(useCoinRecord(transaction.data?.baseCurrencyKey));

  return (
    <ActionScreen coin={coin.data} isLoading={transaction.isLoading || coin.isLoading}>
      <Faces of={transaction} skeleton={<FormLoader />}>
        {(saved) => (
          <Faces of={coin} skeleton={<FormLoader />}>
            {(record) => {
              const { name, Form } = forms[saved.type];
              return (
                <Stack.Navigator>
                  <Stack.Screen name={name}>
                    {() => (
                      <Form
                        portfolioId={portfolioId}
                        coin={record}
                        transaction={{ ...saved, id: transactionId }}
                      />
                    )}
                  </Stack.Screen>
                </Stack.Navigator>
              );
            }}
          </Faces>
        )}
      </Faces>
    </ActionScreen>
  );
}

function useSavedTransaction(id: number) {
  const controller = useController(PortfolioManualController);
  // Each opening loads the transaction anew, with what was saved meanwhile.
  const [openedAt] = useState(() => Date.now());

  const load = async () => {
    try {
      return await controller.getPortfolioManualTransaction(id);
    } catch (error) {
      tellFailure(error);
      throw error;
    }
  };
  // Kept for long: a failed refresh must not be reported while somebody fills in the form.
  return useLoaded(['manualTransaction', id, openedAt], load, { keepFor: DedupingIntervals.EXTRA_LONG });
}
