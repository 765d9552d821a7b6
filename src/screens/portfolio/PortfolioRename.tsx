import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { ChooseColor } from '@/components/controls/ChooseColor';
import { Input } from '@/components/controls/Input';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { KAV } from '@/components/layout/KAV';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { DEFAULT_CHOOSE_COLORS, PORTFOLIO_NAME_MAX_LENGHT } from '@/core/constants';
import type { RouteParams } from '@/core/routeParams';
import { useGetRPortfolioAllList } from '@/core/store';
import { useSaving } from '@/hooks/useSaving';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { isNameTaken, keyOf, kindOf } from './portfolios';

/** Changes the name and the colour of a portfolio. */
export default function PortfolioRename() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const controller = useController(PortfolioController);
  const { portfolio } = useRoute<RouteProp<RouteParams, 'PORTFOLIO__RENAME'>>().params;
  const oldColor = portfolio.color || DEFAULT_CHOOSE_COLORS[0];
  const [name, setName] = useState(portfolio.name);
  const [color, setColor] = useState<string>(oldColor);
  const { isSaving, save } = useSaving();
  const others = useGetRPortfolioAllList()?.filter((other) => keyOf(other) !== keyOf(portfolio));
  const isTaken = name !== portfolio.name && isNameTaken(name, others);
  const isChanged = name !== portfolio.name || color !== oldColor;

  const rename = async () => {
    const change = { portfolioId: portfolio.id, name, color };
    const isRenamed = await save(() => controller.renameUserPortfolio(change, kindOf(portfolio)));
    // Whoever has gone elsewhere meanwhile is left there.
    if (isRenamed && navigation.isFocused()) navigation.goBack();
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <KAV>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
            <Input
              label={t('input.name.label')}
              value={name}
              onChangeText={setName}
              maxLength={PORTFOLIO_NAME_MAX_LENGHT}
              error={isTaken ? { text: t('input.name.error.portfolio_exist') } : undefined}
              autoFocus
            />
            <ChooseColor selectedColor={color} onPress={setColor} />
            <Button
              type="blue"
              text={t('btn.submit')}
              disabled={!name || !isChanged || isTaken}
              loading={isSaving}
              onPress={rename}
              wrapperStyle={styles.submit}
            />
            <BottomSafeArea />
          </ScrollView>
        </KAV>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, padding: 16 },
  submit: { marginTop: 'auto', paddingTop: 24 },
});
