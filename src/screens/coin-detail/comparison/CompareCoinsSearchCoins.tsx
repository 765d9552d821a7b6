import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { RadioButton } from '@/components/controls/RadioButton';
import { SearchField } from '@/components/controls/SearchField';
import { SearchItem } from '@/components/controls/SearchItem';
import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { SolidView } from '@/components/layout/SolidView';
import { Faces } from '@/components/loaded/Faces';
import { NothingFound } from '@/components/loaded/NothingFound';
import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { useController } from '@/controllers/useController';
import { RGlobalSearchItemType } from '@/core/enums';
import { useCloseRequest } from '@/hooks/useCloseRequest';
import { useSearched } from '@/hooks/useSearched';
import { type Translate, useWords } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface CompareCoinsSearchCoinsProps {
  /** The coin being replaced. */
  selectedCoinKey: string;
  /** The other coin, which can't be chosen twice. */
  disabledCoinKey: string;
  onPress: (key: string) => void;
  onClose: () => void;
  t: Translate;
}

/** Finds another coin for the comparison. */
export function CompareCoinsSearchCoins({
  selectedCoinKey,
  disabledCoinKey,
  onPress,
  onClose,
  t,
}: CompareCoinsSearchCoinsProps) {
  const styles = useThemeStyles(createStyles);
  const words = useWords();
  const { height } = useWindowDimensions();
  const searchController = useController(GlobalSearchController);
  const { coins, hasCoins, input, ...search } = useSearched({ amountDefaultCoins: 20 });

  useEffect(() => {
    searchController.init();
  }, [searchController]);

  // Else the back key would close the whole sheet, and so would the gesture of an iPhone's screen reader.
  useCloseRequest(onClose);

  return (
    // The sheet keeps its height when a letter leaves few coins, or none.
    <SolidView onAccessibilityEscape={onClose} style={[styles.column, { minHeight: height * 0.7 }]}>
      <View style={styles.search}>
        <SearchField
          placeholder={t('BOTTOM_SHEET.COMPARE_COINS.search.placeholder')}
          value={input.value}
          onChangeText={input.onChange}
          reset={{ visible: Boolean(input.value), onPress: input.onReset }}
          containerStyle={StyleGuide.commonStyles.fl1}
        />
        <Touchable onPress={onClose} touchMargin={12}>
          <Typography type={TypographyTypes.REGULAR16} style={styles.close}>
            {t('BOTTOM_SHEET.COMPARE_COINS.btn.close')}
          </Typography>
        </Touchable>
      </View>
      <View style={styles.list}>
        <Faces
          of={{
            ...search,
            data: coins.filter(({ key }) => key !== disabledCoinKey),
          }}
          skeleton={hasCoins ? <></> : <ActivityIndicatorComponent />}
          nothing={<NothingFound text={words.nothingFound} />}
          isPart
        >
          {(found) =>
            found.map((coin) => (
              <View key={coin.key}>
                <SearchItem
                  data={{ ...coin, searchType: RGlobalSearchItemType.COIN }}
                  onPress={({ key }) => onPress(key)}
                />
                <View style={styles.radio}>
                  <RadioButton isSelected={coin.key === selectedCoinKey} isAlwaysVisible />
                </View>
              </View>
            ))
          }
        </Faces>
      </View>
    </SolidView>
  );
}

const createStyles = () =>
  StyleSheet.create({
    column: { paddingTop: 16, paddingBottom: 24, gap: 12 },
    search: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    close: { color: StyleGuide.palette.Darkmood_Basic_blue },
    list: { marginHorizontal: -16 },
    radio: {
      position: 'absolute',
      right: 16,
      top: 0,
      bottom: 0,
      justifyContent: 'center',
      pointerEvents: 'none',
    },
  });
