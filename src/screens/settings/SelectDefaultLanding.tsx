import { StyleSheet, View } from 'react-native';

import { FormPage } from '@/components/layout/FormPage';
import { Icon } from '@/components/pictures/Icon';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { type TDefaultLanding, useGetRAppDefaultLanding } from '@/core/store';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocale } from '@/i18n';
import { type Colors, type ImageName, useThemeStyles } from '@/theme';

import { ChoiceRow } from './ChoiceRow';

/** Chooses the tab on which the next start of the app begins. */
export function SelectDefaultLanding() {
  const goBack = useGoBack();
  const { t } = useLocale();
  const mainController = useController(MainController);
  const landing = useGetRAppDefaultLanding();

  const choose = (tab: TDefaultLanding) => {
    mainController.setDefaultLanding(tab);
    goBack();
  };

  return (
    <FormPage title={t('header')}>
      <View accessibilityRole="radiogroup" aria-label={t('header')}>
        {tabs.map(({ tab, icon, name }) => (
          <ChoiceRow
            key={tab}
            picture={<TabIcon name={icon} isSelected={tab === landing} />}
            title={t(name)}
            isSelected={tab === landing}
            onPress={() => choose(tab)}
          />
        ))}
      </View>
    </FormPage>
  );
}

const tabs = [
  { tab: RouteNames.TABS_HOME, icon: 'tab_home', name: 'home' },
  { tab: RouteNames.TABS_COINS, icon: 'tab_coins', name: 'coins' },
  { tab: RouteNames.TABS_WATCHLIST, icon: 'tab_watchlist', name: 'watchlist' },
  { tab: RouteNames.TABS_PORTFOLIO, icon: 'tab_portfolio', name: 'portfolio' },
] as const;

function TabIcon({ name, isSelected }: { name: ImageName; isSelected: boolean }) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={[styles.holder, isSelected && styles.selectedHolder]}>
      <Icon name={name} style={[styles.icon, isSelected && styles.selectedIcon]} />
    </View>
  );
}

const createStyles = ({ field, mutedText, accent, onAccent }: Colors) =>
  StyleSheet.create({
    holder: {
      width: 40,
      height: 40,
      borderRadius: 20,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: field,
    },
    selectedHolder: { backgroundColor: accent },
    icon: { width: 22, height: 22, tintColor: mutedText },
    selectedIcon: { tintColor: onAccent },
  });
