import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { SecondaryScreen } from '../SecondaryScreen';

/** What else there is to read about the coin's sale. */
export function CoinDetailAdditionalLinks() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const mainController = useController(MainController);
  const { data } = useCoinDetail();

  const open = (url: string) =>
    mainController.openSite({ url, isInAppBrowser: true, screen: RouteNames.COIN_DETAIL__ADDITIONAL_LINKS });

  return (
    <SecondaryScreen title={t('header.title')} contentStyle={styles.links}>
      {data?.icoData?.additionalLinks?.map(({ title, href }, index) => (
        <Touchable
          key={index}
          onPress={() => open(href)}
          accessibilityRole="link"
          touchMargin={4}
          style={styles.link}
        >
          <Typography type={TypographyTypes.REGULAR14} tone="main">
            {title}
          </Typography>
        </Touchable>
      ))}
    </SecondaryScreen>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    links: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingTop: 16 },
    link: {
      minHeight: 36,
      justifyContent: 'center',
      paddingHorizontal: 12,
      borderRadius: 18,
      backgroundColor: field,
    },
  });
