import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { SearchField } from '@/components/controls/SearchField';
import { Touchable } from '@/components/controls/Touchable';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { CoinsListSkeleton } from '@/components/lists/CoinsListSkeleton';
import { FlashList } from '@/components/lists/FlashList';
import { listKeyboard } from '@/components/lists/listKeyboard';
import { Faces } from '@/components/loaded/Faces';
import { useController } from '@/controllers/useController';
import { DEFAULT_WATCHLIST, WatchListController } from '@/controllers/WatchListController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TCoinListItem, TCompactCoin } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRWatchListData } from '@/core/store';
import { useSearched } from '@/hooks/useSearched';
import { useSending } from '@/hooks/useSending';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { OnboardingStep } from './OnboardingStep';
import { StepHeading } from './StepHeading';
import { TickedCoinRow } from './TickedCoinRow';
import { toggle } from './toggle';
import { offeredLists, useOfferedCoins, type OfferedList } from './useOfferedCoins';

/** Fills the user's first watchlist. Coins are only ever added to it here. */
export function OnBoardingWatchListCoins() {
  const { t } = useLocale();
  const { coins, hasCoins, input, ...search } = useSearched();
  const { tickedKeys, toggleCoin, isSending, save } = useTickedCoins();
  const isSearched = input.value.trim() !== '';

  const choice = { tickedKeys, onToggle: toggleCoin };
  return (
    <OnboardingStep
      current={2}
      skipLabel="skip_watchlist"
      footer={
        <Button
          type="blue"
          text={t('btn.add_$count_coins', { count: String(tickedKeys.length) })}
          disabled={tickedKeys.length === 0}
          loading={isSending}
          onPress={save}
        />
      }
    >
      <View style={styles.column}>
        <View style={styles.inset}>
          <StepHeading title={t('title')} text={t('text')} />
        </View>
        <View style={styles.inset}>
          <SearchField
            value={input.value}
            onChangeText={input.onChange}
            onFocus={() => logClick('field', 'search_focus')}
          />
        </View>
        {isSearched ? (
          <Faces
            of={{ ...search, data: coins }}
            // Once the list of all coins is there, a search takes no time that could be seen.
            skeleton={hasCoins ? <></> : <Skeletons />}
            nothing={<EmptyResultComponent text={input.value} />}
          >
            {(found) => <CoinChoice {...choice} coins={found} isFound />}
          </Faces>
        ) : (
          <OfferedCoins {...choice} />
        )}
      </View>
    </OnboardingStep>
  );
}

function useTickedCoins() {
  const navigation = useNavigation();
  const watchListController = useController(WatchListController);
  const watchlists = useGetRWatchListData();
  const [tickedKeys, setTickedKeys] = useState(() => {
    const coins = watchlists.find(({ name }) => name === DEFAULT_WATCHLIST.name)?.coins ?? [];
    return coins.map(({ key }) => key);
  });
  const { isSending, send } = useSending();

  const save = async () => {
    const isSaved = await send(() =>
      watchListController.addCoinsToDefaultWatchList(tickedKeys, RouteNames.ONBOARDING_WATCHLIST_COINS),
    );
    if (!isSaved) return;
    logClick('checkbox', tickedKeys.length);
    // Whoever has gone elsewhere meanwhile is left there.
    if (navigation.isFocused()) navigation.navigate(RouteNames.ONBOARDING_NOTIFICATIONS);
  };

  const toggleCoin = (key: string) => setTickedKeys((keys) => toggle(keys, key));
  return { tickedKeys, toggleCoin, isSending, save };
}

interface Choice {
  tickedKeys: string[];
  onToggle: (coinKey: string) => void;
}

function OfferedCoins(choice: Choice) {
  const { t } = useLocale();
  const { pill, activePill } = useThemeStyles(createStyles);
  const [selected, setSelected] = useState<OfferedList>('top100');
  const offered = useOfferedCoins(selected);

  const select = (list: OfferedList) => {
    logClick('chip', list);
    setSelected(list);
  };

  return (
    <>
      <ScrolledRow style={styles.chipRow} contentContainerStyle={styles.chips} role="tablist">
        {offeredLists.map((list) => (
          <Touchable
            key={list}
            accessibilityRole="tab"
            aria-selected={list === selected}
            touchMargin={3}
            style={[pill, list === selected && activePill]}
            onPress={() => select(list)}
          >
            <Typography
              type={TypographyTypes.UI_Elements_12_M}
              tone={list === selected ? 'onAccent' : 'main'}
            >
              {t(`ship.${list}`)}
            </Typography>
          </Touchable>
        ))}
      </ScrolledRow>
      <Faces of={offered} skeleton={<Skeletons />}>
        {/* Each list starts at its top. */}
        {(coins) => <CoinChoice key={selected} {...choice} coins={coins} />}
      </Faces>
    </>
  );
}

interface CoinChoiceProps extends Choice {
  coins: readonly (TCoinListItem | TCompactCoin)[];
  isFound?: boolean;
}

function CoinChoice({ coins, isFound, tickedKeys, onToggle }: CoinChoiceProps) {
  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <FlashList
        {...listKeyboard}
        data={coins}
        extraData={tickedKeys}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => (
          <TickedCoinRow
            coin={item}
            isFound={isFound}
            isTicked={tickedKeys.includes(item.key)}
            onPress={() => onToggle(item.key)}
          />
        )}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const Skeletons = () => (
  <View style={styles.list}>
    <CoinsListSkeleton rows={6} />
  </View>
);

const logClick = (element: string, label: string | number) =>
  analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_BTN_CLICK, [element, label]);

const styles = StyleSheet.create({
  column: { flex: 1, gap: 24, paddingTop: 20 },
  inset: { paddingHorizontal: 16 },
  chipRow: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16 },
  list: { paddingHorizontal: 16 },
});
