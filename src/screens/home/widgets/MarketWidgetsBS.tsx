import { useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { TMarketWidgets } from '@/core/records';
import { useGetHomeMarketSecondWidget } from '@/core/store';
import { useLocaleGlobal } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { WidgetChoices } from './MarketWidgets';

interface MarketWidgetsBSProps {
  forwardRef: RefObject<SheetHandle | null>;
  data: TMarketWidgets;
}

/** Chooses the second market widget. A pick that wasn't saved is still marked when the sheet opens again. */
export function MarketWidgetsBS({ forwardRef, data }: MarketWidgetsBSProps) {
  const { t } = useLocaleGlobal({ screen: 'HOME' });
  const mainController = useController(MainController);
  const stored = useGetHomeMarketSecondWidget();
  const [picked, setPicked] = useState(stored);

  const cancel = () => {
    setPicked(stored);
    forwardRef.current?.dismiss();
  };
  const save = () => {
    mainController.setHomeSecondWidget(picked);
    forwardRef.current?.dismiss();
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={t('MARKET_WIDGETS.BS.title')}
      bottomSheetHeaderStyle={styles.head}
      renderContent={() => (
        <View style={styles.column}>
          <Typography type={TypographyTypes.REGULAR14} tone="quiet">
            {t('MARKET_WIDGETS.BS.subtitle')}
          </Typography>
          <WidgetChoices data={data} selected={picked} onChange={setPicked} />
          <View style={styles.buttons}>
            <Button
              type="white"
              text={t('MARKET_WIDGETS.BS.btn.cancel')}
              onPress={cancel}
              wrapperStyle={StyleGuide.commonStyles.fl1}
            />
            <Button
              type="blue"
              text={t('MARKET_WIDGETS.BS.btn.save')}
              onPress={save}
              wrapperStyle={StyleGuide.commonStyles.fl1}
            />
          </View>
          <BottomSafeArea />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  // The line below the title explains it.
  head: { borderBottomWidth: 0 },
  column: { gap: 12 },
  buttons: { flexDirection: 'row', gap: 8 },
});
