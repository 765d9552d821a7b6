import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { SearchField } from '@/components/controls/SearchField';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RowButton } from '@/components/lists/listRowParts';
import { Table } from '@/components/lists/Table';
import { Faces } from '@/components/loaded/Faces';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { useController } from '@/controllers/useController';
import type { TCompactCoin } from '@/core/records';
import { useSearched } from '@/hooks/useSearched';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface CoinPickerProps {
  onPick: (coin: TCompactCoin) => void;
  autoFocus?: boolean;
}

/** A whole screen to choose a coin of the market. Its texts are those of the screen that shows it. */
export function CoinPicker({ onPick, autoFocus }: CoinPickerProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const searchController = useController(GlobalSearchController);
  const { coins, input, ...list } = useSearched();
  const shown = { ...list, data: coins };

  useEffect(() => {
    searchController.init();
  }, [searchController]);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <SearchField
          autoFocus={autoFocus}
          value={input.value}
          onChangeText={input.onChange}
          reset={{ visible: Boolean(input.value), onPress: input.onReset }}
          containerStyle={styles.search}
        />
        <Faces
          of={shown}
          skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.loader }} />}
          nothing={<EmptyResultComponent text={input.value} />}
        >
          {(data) => (
            <Table
              of={{ ...shown, data }}
              renderRow={(coin) => <CoinRow coin={coin} onPress={() => onPick(coin)} />}
              question={input.value.trim()}
              footer={<BottomSafeArea />}
              inset={0}
            />
          )}
        </Faces>
      </SafeAreaView>
    </ScreenContainer>
  );
}

function CoinRow({ coin, onPress }: { coin: TCompactCoin; onPress: () => void }) {
  const styles = useThemeStyles(createStyles);
  return (
    <RowButton onPress={onPress} style={styles.row}>
      <RoundPicture uri={coin.icon} size={32} name={coin.name} />
      <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
        {coin.symbol}
      </Typography>
      <Typography type={TypographyTypes.REGULAR14} numberOfLines={1} style={styles.name}>
        {coin.name}
      </Typography>
      <Icon name="arrow" style={styles.arrow} />
    </RowButton>
  );
}

const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    loader: { flex: 1 },
    search: { marginHorizontal: 16, marginVertical: 8 },
    row: { height: 50, gap: 8, paddingHorizontal: 16 },
    name: { flex: 1, color: quietText },
    // The picture of the arrow points back.
    arrow: { width: 18, height: 18, tintColor: quietText, transform: [{ rotate: '180deg' }] },
  });
