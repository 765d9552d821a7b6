/*
 * Draws a bottom sheet in which networks are ticked on and off, either as rows or as cards. The
 * choice isn't kept here: the caller passes it in together with the networks, already split into
 * available and disabled ones. A press goes out through onChangeNetwork, and the ticks change when
 * the caller renders the sheet again with a new choice. The one piece of state held here is the
 * view, which picks the component that draws the items.
 */
import { useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { Networks } from '@/core/constants';
import type { EnumNetworks } from '@/core/enums';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { NetworkChoice } from './chooseNetworks';
import {
  TabPortfolioBottomSheetNetworksItemCard,
  TabPortfolioBottomSheetNetworksItemList,
} from './NetworkItems';

interface TabPortfolioBottomSheetNetworksProps {
  forwardRef: RefObject<SheetHandle | null>;
  /**
   * A network in disable gets no onPress and is drawn unticked, even if the choice still contains
   * it.
   */
  data: { available: EnumNetworks[]; disable: EnumNetworks[] };
  /**
   * Undefined and an empty list are opposites here: undefined ticks every available network and
   * the entry for all of them, while [] ticks none, because an empty array is truthy and passes
   * the ! check.
   */
  selectedNetworks: NetworkChoice;
  /** Without a network all of them are meant. */
  onChangeNetwork: (network?: EnumNetworks) => void;
  onDismiss: () => void;
}

/** The networks that a portfolio can be on, as a list or as cards. */
export function TabPortfolioBottomSheetNetworks({
  forwardRef,
  data: { available, disable },
  selectedNetworks,
  onChangeNetwork,
  onDismiss,
}: TabPortfolioBottomSheetNetworksProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const [view, setView] = useState<'list' | 'card'>('list');
  // Both components have to accept the same props, since the items below are written once for
  // either. A switch of view changes the component type, so React mounts the items anew and any
  // state inside them is lost.
  const Item =
    view === 'list' ? TabPortfolioBottomSheetNetworksItemList : TabPortfolioBottomSheetNetworksItemCard;

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={t('BOTTOMS_SHEET.NETWORKS.title')}
      onDismiss={onDismiss}
      renderContent={() => (
        <>
          <View style={styles.switch}>
            <Typography type={TypographyTypes.REGULAR14} style={styles.label}>
              {t('BOTTOMS_SHEET.NETWORKS.switch.label')}
            </Typography>
            <SwitcherAnimated
              data={[
                { id: 'list', icon: 'view_type_list', iconStyle: view === 'list' && styles.chosen },
                { id: 'card', icon: 'view_type_cards', iconStyle: view === 'card' && styles.chosen },
              ]}
              selectedItem={view}
              onSelect={setView}
            />
          </View>
          <View style={view === 'card' && styles.grid}>
            <Item
              icon="portfolio_network_all"
              label={t('all_networks')}
              isActive={!selectedNetworks}
              onPress={onChangeNetwork}
            />
            {available.map((network) => (
              <Item
                key={network}
                data={network}
                {...labelOf(network)}
                isActive={!selectedNetworks || selectedNetworks.includes(network)}
                onPress={onChangeNetwork}
              />
            ))}
            {disable.map((network) => (
              <Item key={network} data={network} {...labelOf(network)} isActive={false} />
            ))}
          </View>
          <BottomSafeArea />
        </>
      )}
    />
  );
}

/**
 * The result is spread into an item, so its keys must match the item's prop names. A network
 * without an entry in Networks would throw here.
 */
const labelOf = (network: EnumNetworks) => ({ icon: Networks[network].icon, label: Networks[network].name });

const createStyles = ({ quietText, accent }: Colors) =>
  StyleSheet.create({
    switch: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      paddingVertical: 12,
    },
    label: { flexShrink: 1, color: quietText },
    chosen: { tintColor: accent },
    grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6 },
  });
