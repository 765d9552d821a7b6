import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { CheckBox } from '@/components/controls/CheckBox';
import { TouchableScaleFeedback } from '@/components/controls/TouchableScaleFeedback';
import { Icon } from '@/components/pictures/Icon';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { OnboardingStep } from './OnboardingStep';
import { StepHeading } from './StepHeading';
import { toggle } from './toggle';

/** Asks what brought the person here. The answer goes to analytics and nowhere else. */
export function SelectSections() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const isSignedIn = Boolean(useRUserToken());
  const [selectedIds, setSelectedIds] = useState<string[]>([]);

  const goOn = () => {
    analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_BTN_CLICK, ['checkbox', selectedIds.join(',')]);
    navigation.navigate(
      isSignedIn ? RouteNames.ONBOARDING_WATCHLIST_COINS : RouteNames.ONBOARDING_NOTIFICATIONS,
    );
  };

  return (
    <OnboardingStep
      current={1}
      skipLabel="skip_categories_jump"
      footer={<Button type="blue" text={t('next')} onPress={goOn} />}
    >
      <ScrollView contentContainerStyle={[styles.scroll, ownStyles.content]}>
        <StepHeading title={t('title')} text={t('text')} />
        <View style={ownStyles.cards}>
          {sections.map((section) => (
            <SectionCard
              key={section.id}
              {...section}
              isSelected={selectedIds.includes(section.id)}
              onPress={() => setSelectedIds(toggle(selectedIds, section.id))}
            />
          ))}
        </View>
      </ScrollView>
    </OnboardingStep>
  );
}

const sections = [
  { id: '1', name: 'funding_rounds', icon: 'onboarding_section_3' },
  { id: '2', name: 'funds', icon: 'onboarding_section_5' },
  { id: '3', name: 'token_unlocks', icon: 'onboarding_section_4' },
  { id: '4', name: 'token_sales', icon: 'onboarding_section_2' },
  { id: '5', name: 'drop_hunting', icon: 'onboarding_section_1' },
] as const;

type SectionCardProps = (typeof sections)[number] & { isSelected: boolean; onPress: () => void };

function SectionCard({ name, icon, isSelected, onPress }: SectionCardProps) {
  const { t } = useLocale();
  const { text16 } = useThemeStyles(createStyles);
  const styles = useThemeStyles(createCardStyles);

  return (
    <TouchableScaleFeedback
      activeScale={0.98}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.iconBox}>
        <Icon name={icon} size={24} />
      </View>
      <View style={styles.texts}>
        <Typography type={TypographyTypes.SEMIBOLD18} tone="main">
          {t(`sections.${name}.title`)}
        </Typography>
        <Typography type={TypographyTypes.REGULAR16} tone="quiet" style={text16}>
          {t(`sections.${name}.text`)}
        </Typography>
      </View>
      <CheckBox isSelected={isSelected} />
    </TouchableScaleFeedback>
  );
}

const ownStyles = StyleSheet.create({ content: { gap: 24 }, cards: { gap: 16 } });

const createCardStyles = ({ border }: Colors) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 16,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: border,
    },
    iconBox: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 8,
      borderColor: border,
    },
    texts: { flex: 1, gap: 8 },
  });
