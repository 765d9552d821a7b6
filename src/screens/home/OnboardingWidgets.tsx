import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

import { OnboardingWidget } from './OnboardingWidget';
import { useNudges } from './useNudges';

/** Shows a new user what to begin with: one card at a time, each gone for good once it has served. */
export function OnboardingWidgets() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const { nudge, close } = useNudges();

  useEffect(() => {
    if (nudge) analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_HOME_WIDGET_VIEWED, [cards[nudge].label]);
  }, [nudge]);

  if (!nudge) return null;
  const { texts, image, target, label } = cards[nudge];
  return (
    <OnboardingWidget
      title={t(`${texts}.title`)}
      text={t(`${texts}.text`)}
      btnText={t(`${texts}.btn`)}
      image={image}
      onPress={() => {
        analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_HOME_WIDGET_BTN_CLICK, [`action_${label}`]);
        navigation.navigate(target);
      }}
      onClose={() => {
        analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_HOME_WIDGET_CLOSE_CLICK, [`close_${label}`]);
        close(nudge);
      }}
    />
  );
}

const cards = {
  portfolio: {
    texts: 'ONBOARDING_WIDGET_PORTFOLIO',
    image: 'onboarding_widget_portfolio',
    target: RouteNames.TABS_PORTFOLIO,
    label: 'portfolio_fill',
  },
  watchlist: {
    texts: 'ONBOARDING_WIDGET_WATCHLIST',
    image: 'onboarding_widget_coins',
    target: RouteNames.TABS_WATCHLIST,
    label: 'watchlist_fill',
  },
  priceAlerts: {
    texts: 'ONBOARDING_WIDGET_PRICE_ALERT',
    image: 'onboarding_widget_alert',
    target: RouteNames.PRICE_ALERTS_STACK,
    label: 'alert_create',
  },
} as const;
