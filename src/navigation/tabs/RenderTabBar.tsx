import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Fragment } from 'react';
import {
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { BlurWrapper } from '@/components/layout/BlurWrapper';
import { DoubleTapShield } from '@/components/navigation/DoubleTapShield';
import { HidingBar } from '@/components/navigation/HidingBar';
import { Icon } from '@/components/pictures/Icon';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useGetTabNavigatorHeight } from '@/hooks/useGetTabNavigatorHeight';
import { useIsScreenShown } from '@/hooks/useIsScreenShown';
import { useLocaleGlobal } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useEvenSize, useThemeStyles } from '@/theme';

import { tabs } from './tabs';

interface TabBarProps extends Pick<BottomTabBarProps, 'navigation'> {
  isMenuOpen: boolean;
  onMenuPress: () => void;
  onTabPress: () => void;
}

/** The state changes with every step on any tab's screens, but only another open tab draws the bar anew. */
export const RenderTabBar = ({
  state,
  navigation,
  isMenuOpen,
  onMenuPress,
  onTabPress,
}: TabBarProps & BottomTabBarProps) => (
  <TabBar
    openIndex={state.index}
    navigation={navigation}
    isMenuOpen={isMenuOpen}
    onMenuPress={onMenuPress}
    onTabPress={onTabPress}
  />
);

// The menu's button stands in the middle, before this tab. It isn't a tab itself, so the list of tabs only leaves a gap
// for it.
const MENU_POSITION = 2;

/** The bar floats over the screens: they run on beneath it and keep their own distance. */
function TabBar({
  openIndex,
  navigation,
  isMenuOpen,
  onMenuPress,
  onTabPress,
}: TabBarProps & { openIndex: number }) {
  const styles = useThemeStyles(createStyles);
  const height = useGetTabNavigatorHeight();
  const { t } = useLocaleGlobal({ screen: RouteNames.TABS_BOTTOM_STACK });

  const labels = tabs.map(({ label }) => t(label));
  const room = useWindowDimensions().width / (tabs.length + 1) - 2 * LABEL_INSET;
  const longest = Math.max(...labels.map(({ length }) => length));
  const labelStyle = { fontSize: useEvenSize(TypographyTypes.SEMIBOLD10, room, longest) };

  const openMenu = () => {
    if (!isMenuOpen) analyticsLogEvent(EnumAnalyticsEventType.TAB_MAIN_MENU);
    onMenuPress();
  };
  const openTab = (index: number) => {
    const route = navigation.getState().routes[index];
    if (!route) return;
    onTabPress();
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (index !== openIndex && !event.defaultPrevented) navigation.navigate(route.name, route.params);
  };

  return (
    <HidingBar depth={height + EXTRA_DEPTH}>
      <BlurWrapper viewStyle={styles.backdrop} />
      <View style={[styles.row, { height }]}>
        <View style={styles.tabs} role="tablist">
          {tabs.map(({ name, icon }, index) => {
            const isFocused = index === openIndex;
            const color = isFocused ? styles.focused.color : styles.idle.color;
            return (
              <Fragment key={name}>
                {index === MENU_POSITION && <View style={styles.button} />}
                <Pressable
                  style={styles.button}
                  role="tab"
                  aria-selected={isFocused}
                  onPress={() => openTab(index)}
                  onLongPress={() =>
                    navigation.emit({
                      type: 'tabLongPress',
                      target: navigation.getState().routes[index]?.key,
                    })
                  }
                >
                  <Icon name={icon} size={24} color={color} style={styles.icon} />
                  <Label text={labels[index]} color={color} style={labelStyle} />
                </Pressable>
              </Fragment>
            );
          })}
        </View>
        <Pressable
          style={[styles.button, styles.menu]}
          role="button"
          aria-expanded={isMenuOpen}
          onPress={openMenu}
        >
          <View style={styles.logoPlace}>
            <View style={styles.logo}>
              <Icon name="tab_logo" size={56} />
            </View>
          </View>
          <Label text="Explore" color={styles.idle.color} style={labelStyle} />
        </Pressable>
      </View>
      <UncoveredShield key={`${isMenuOpen}`} />
    </HidingBar>
  );
}

function Label({ text, color, style }: { text?: string; color: ColorValue; style: StyleProp<TextStyle> }) {
  return (
    <Typography
      type={TypographyTypes.SEMIBOLD10}
      color={color}
      numberOfLines={1}
      adjustsFontSizeToFit
      style={style}
    >
      {text}
    </Typography>
  );
}

/**
 * Whoever closes a screen by a double tap often hits the bar that lay beneath, and a double tap on the menu's button
 * would close what it has opened.
 */
const UncoveredShield = () => useIsScreenShown() && <DoubleTapShield style={{ top: -RAISED }} />;

/** Out of sight the bar lies this much deeper than its own height, so that the raised button is gone as well. */
const EXTRA_DEPTH = 50;

const LABEL_INSET = 2;

/** How far the menu's button stands out of the bar. */
const RAISED = 14;

const createStyles = ({ mutedText, background, border, accent }: Colors) =>
  StyleSheet.create({
    backdrop: { ...StyleSheet.absoluteFill, borderTopWidth: 1, borderColor: border },
    row: { paddingTop: 12 },
    tabs: { flexDirection: 'row', alignItems: 'flex-start' },
    menu: { position: 'absolute', top: 12, alignSelf: 'center', width: `${100 / (tabs.length + 1)}%` },
    button: { flex: 1, alignItems: 'center', minHeight: 44, gap: 5, paddingHorizontal: LABEL_INSET },
    icon: { marginTop: -6 },
    focused: { color: accent },
    idle: { color: mutedText },
    logoPlace: { width: 24, height: 24, marginTop: -6, alignItems: 'center', justifyContent: 'center' },
    logo: {
      width: 56,
      height: 56,
      borderRadius: 56,
      transform: [{ translateY: -RAISED }],
      backgroundColor: background,
    },
  });
