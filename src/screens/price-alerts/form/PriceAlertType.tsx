import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { RadioButton } from '@/components/controls/RadioButton';
import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Icon } from '@/components/pictures/Icon';
import { alertTypes } from '@/core/constants';
import type { RouteParams } from '@/core/routeParams';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** What an alert waits for. A press chooses it and goes back. */
export function PriceAlertType() {
  const navigation = useNavigation();
  const { selectedId, onPress } =
    useRoute<RouteProp<RouteParams, 'PRICE_ALERT_CREATE__SELECT_TYPE'>>().params;
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <ScrollView contentContainerStyle={styles.column}>
          {alertTypes.map((alertType) => {
            const isSelected = alertType.type === selectedId;
            return (
              <TouchableScaleAnimated
                key={alertType.type}
                accessibilityRole="radio"
                aria-checked={isSelected}
                onPress={() => {
                  // The card can still be pressed while the page goes.
                  if (!navigation.isFocused()) return;
                  onPress(alertType);
                  navigation.goBack();
                }}
                style={[styles.card, isSelected && styles.selected]}
              >
                <Icon name={alertType.icon} size={32} />
                <View style={StyleGuide.commonStyles.fl1}>
                  <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
                    {t(`PRICE_ALERT_TYPES.${alertType.type}.title`)}
                  </Typography>
                  <Typography type={TypographyTypes.REGULAR14} tone="quiet">
                    {t(`PRICE_ALERT_TYPES.${alertType.type}.description`)}
                  </Typography>
                </View>
                <RadioButton isSelected={isSelected} />
              </TouchableScaleAnimated>
            );
          })}
          <BottomSafeArea />
        </ScrollView>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const createStyles = ({ fieldBorder, accent }: Colors) =>
  StyleSheet.create({
    column: { gap: 12, paddingHorizontal: 16, paddingTop: 8 },
    card: {
      minHeight: 72,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 12,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: fieldBorder,
    },
    selected: { borderColor: accent },
  });
