import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';

import { ChooseColor } from '@/components/controls/ChooseColor';
import { Input } from '@/components/controls/Input';
import { FormPage } from '@/components/layout/FormPage';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { DEFAULT_CHOOSE_COLORS, PORTFOLIO_NAME_MAX_LENGHT } from '@/core/constants';
import type { RouteParams } from '@/core/routeParams';
import { useGetRPortfolioAllList } from '@/core/store';
import { useSaveAndLeave } from '@/hooks/useSaveAndLeave';
import { useLocale } from '@/i18n';

import { isNameTaken, keyOf, kindOf } from './portfolios';

/** Changes the name and the colour of a portfolio. */
export default function PortfolioRename() {
  const { t } = useLocale();
  const controller = useController(PortfolioController);
  const { portfolio } = useRoute<RouteProp<RouteParams, 'PORTFOLIO__RENAME'>>().params;
  const oldColor = portfolio.color || DEFAULT_CHOOSE_COLORS[0];
  const [name, setName] = useState(portfolio.name);
  const [color, setColor] = useState<string>(oldColor);
  const { isSaving, saveAndLeave } = useSaveAndLeave();
  const others = useGetRPortfolioAllList()?.filter((other) => keyOf(other) !== keyOf(portfolio));
  const isTaken = name !== portfolio.name && isNameTaken(name, others);
  const isChanged = name !== portfolio.name || color !== oldColor;

  const rename = () =>
    saveAndLeave(() =>
      controller.renameUserPortfolio({ portfolioId: portfolio.id, name, color }, kindOf(portfolio)),
    );

  return (
    <FormPage
      title={t('header.title')}
      submit={{
        text: t('btn.submit'),
        disabled: !name || !isChanged || isTaken,
        loading: isSaving,
        onPress: rename,
      }}
    >
      <Input
        label={t('input.name.label')}
        value={name}
        onChangeText={setName}
        maxLength={PORTFOLIO_NAME_MAX_LENGHT}
        error={isTaken ? { text: t('input.name.error.portfolio_exist') } : undefined}
        autoFocus
      />
      <ChooseColor selectedColor={color} onPress={setColor} />
    </FormPage>
  );
}
