import { CommonActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeInDown, FadeOut, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { standardActions } from '@/components/controls/standardActions';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useGetTabNavigatorHeight } from '@/hooks/useGetTabNavigatorHeight';
import { useOverlay } from '@/hooks/useOverlay';
import { useLocaleGlobal } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { centerMenuItems, type CenterMenuItem } from './centerMenuItems';

const SPACE_ABOVE_BAR = 10;

/** The way to all that has no tab of its own. */
export default function CenterMenu({ onClose }: { onClose: () => void }) {
  const styles = useThemeStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const bottom = useGetTabNavigatorHeight() + SPACE_ABOVE_BAR;
  const { t } = useLocaleGlobal({ screen: RouteNames.TABS_BOTTOM_STACK });
  const labelOf = useIconLabel();
  const navigation = useNavigation();

  const frame = useRef<View>(null);
  useOverlay(onClose, frame);

  const open = ({ event, stack, screen, params }: CenterMenuItem) => {
    analyticsLogEvent(EnumAnalyticsEventType.TAB_SUB_MENU, [event]);
    navigation.dispatch(CommonActions.navigate(stack, screen && { screen, params }));
    onClose();
  };

  return (
    <Animated.View
      entering={FadeIn.duration(350)}
      exiting={FadeOut.duration(350)}
      style={[styles.layer, { bottom }]}
      accessibilityViewIsModal
    >
      <View ref={frame} style={[styles.frame, { paddingTop: top }]}>
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={onClose}
          role="button"
          aria-label={labelOf('close')}
          tabIndex={-1}
          // By itself, a phone's screen reader would press its middle, and so what the menu has there.
          accessibilityActions={standardActions('activate')}
          onAccessibilityAction={onClose}
          onAccessibilityTap={onClose}
        />
        <Animated.View
          entering={FadeInDown.duration(350)}
          exiting={FadeOutDown.duration(300)}
          style={styles.card}
          role="menu"
        >
          <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
            {centerMenuItems.map((item) => (
              <Pressable key={item.key} style={styles.item} role="menuitem" onPress={() => open(item)}>
                <View style={styles.disc}>
                  <Icon name={item.icon} size={16} color={StyleGuide.palette.Lightmood_Backgrounds_primary} />
                </View>
                <View style={styles.texts}>
                  <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
                    {t(`CENTER_MENU.${item.key}.title`)}
                  </Typography>
                  <Typography type={TypographyTypes.REGULAR12} tone="quiet">
                    {t(`CENTER_MENU.${item.key}.subTitle`)}
                  </Typography>
                </View>
                <Icon name="arrow" size={12} style={styles.arrow} />
              </Pressable>
            ))}
          </ScrollView>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

const { palette } = StyleGuide;

const createStyles = ({ isDark, quietText, accent }: Colors) =>
  StyleSheet.create({
    layer: { position: 'absolute', top: 0, left: 0, right: 0 },
    frame: { flex: 1, justifyContent: 'flex-end' },
    card: {
      flexShrink: 1,
      margin: 16,
      borderRadius: 10,
      overflow: 'hidden',
      backgroundColor: isDark ? palette.Darkmood_Backgrounds_tretiary : palette.Lightmood_Backgrounds_primary,
    },
    list: { paddingHorizontal: 16, paddingVertical: 8 },
    item: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
    disc: {
      width: 32,
      height: 32,
      marginRight: 12,
      borderRadius: 32,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: accent,
    },
    texts: { flex: 1, gap: 8 },
    arrow: { tintColor: quietText, transform: [{ rotate: '180deg' }] },
  });
