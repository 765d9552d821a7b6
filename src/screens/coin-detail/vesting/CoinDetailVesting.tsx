import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Card } from '@/components/layout/Card';
import { LatePart, LongPage } from '@/components/layout/LongPage';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { Icon } from '@/components/pictures/Icon';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { formatPrice } from '@/core/format';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { Allocation } from './Allocation';
import { UnlockEventCarousel } from './events/UnlockEventCarousel';
import { VestingScheduleWrapper } from './schedule/VestingScheduleWrapper';
import { TotalDistributionProgress } from './TotalDistributionProgress';
import { UpcomingTokens } from './UpcomingTokens';
import { useVestingModel, WithVesting } from './VestingContext';

/** Who gets how much of the coin, and when. */
export default function CoinDetailVesting() {
  return (
    <ScreenContainer>
      <WithVesting>
        <Sections />
      </WithVesting>
    </ScreenContainer>
  );
}

function Sections() {
  const { t } = useLocale();
  const navigation = useNavigation();

  return (
    <LongPage contentContainerStyle={styles.page}>
      <View style={styles.section}>
        <SectionTitle text={t('TOTAL_DISTRIBUTION_PROGRESS.title')} />
        <TotalDistributionProgress />
      </View>
      <View style={styles.section}>
        <SectionTitle text={t('ALLOCATION.title')}>
          <Supply />
        </SectionTitle>
        <Allocation />
      </View>
      <LatePart style={styles.parts}>
        <LatePart>
          <SectionTitle
            text={t('UNLOCK_EVENTS.title')}
            style={styles.section}
            all={{
              text: t('view_all'),
              onPress: () => navigation.navigate(RouteNames.COIN_DETAIL__VESTING_EVENTS_SCREEN),
            }}
          />
          <UnlockEventCarousel />
        </LatePart>
        <LatePart>
          <SectionTitle text={t('VESTING_SCHEDULE.title')} style={styles.section} />
          <VestingScheduleWrapper />
        </LatePart>
        <Links />
        <LatePart>
          <UpcomingTokens />
        </LatePart>
      </LatePart>
      <BottomSafeArea />
    </LongPage>
  );
}

/** The number of tokens from which all shares are taken. */
function Supply() {
  const textStyles = useThemeStyles(createTextStyles);
  const { t } = useLocale();
  const { supply, isMaxSupply, symbol } = useVestingModel();

  return (
    <Typography type={TypographyTypes.REGULAR12} style={textStyles.label}>
      {t(isMaxSupply ? 'ALLOCATION.max_supply' : 'ALLOCATION.total_supply')}
      <Typography type={TypographyTypes.SEMIBOLD12} tone="main">
        {formatPrice(supply, { withLetters: true, preSymbol: symbol })}
      </Typography>
    </Typography>
  );
}

/** Where the schedule was published. */
function Links() {
  const textStyles = useThemeStyles(createTextStyles);
  const { t } = useLocale();
  const mainController = useController(MainController);
  const { links = [] } = useVestingModel().vesting;
  if (!links.length) return null;

  return (
    <View style={styles.section}>
      <Card style={styles.links}>
        <Typography type={TypographyTypes.SEMIBOLD16} accessibilityRole="header" tone="main">
          {t('VESTING_INFO.title')}
        </Typography>
        {links.map((url) => (
          <Touchable
            key={url}
            accessibilityRole="link"
            onPress={() =>
              mainController.openSite({
                url,
                isInAppBrowser: true,
                screen: RouteNames.COIN_DETAIL__TAB_VESTING,
              })
            }
            touchMargin={10}
            style={styles.link}
          >
            <Typography type={TypographyTypes.REGULAR14} numberOfLines={1} style={textStyles.link}>
              {url}
            </Typography>
            <Icon name="open_link" size={16} style={textStyles.linkIcon} />
          </Touchable>
        ))}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 24 },
  parts: { gap: 24 },
  section: { paddingHorizontal: 16 },
  links: { gap: 16 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});

const createTextStyles = ({ quietText, accent }: Colors) =>
  StyleSheet.create({
    label: { flexShrink: 1, textAlign: 'right', color: quietText },
    link: { flexShrink: 1, color: accent },
    linkIcon: { tintColor: accent },
  });
