import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { SecondaryScreen } from '../SecondaryScreen';
import { groupLinks } from './groupLinks';

/** The web links of a coin, a fund or a launchpad. */
export function CoinDetailLinks() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { params } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__LINKS'>>();

  return (
    <SecondaryScreen title={params?.title} contentStyle={styles.content}>
      {groupLinks(params?.links).map(({ group, rows }) => (
        <View key={group}>
          <Typography type={TypographyTypes.REGULAR15} accessibilityRole="header" style={styles.group}>
            {t(group)}
          </Typography>
          {rows.map((row, index) => (
            <LinkRow key={index} {...row} />
          ))}
        </View>
      ))}
    </SecondaryScreen>
  );
}

function LinkRow({ url, icon, text }: { url: string; icon: ImageName | undefined; text: string }) {
  const styles = useThemeStyles(createStyles);
  const mainController = useController(MainController);
  const open = () =>
    mainController.openSite({ url, isInAppBrowser: true, screen: RouteNames.COIN_DETAIL__LINKS });

  return (
    <Touchable onPress={open} accessibilityRole="link" style={styles.row}>
      {icon && <Icon name={icon} size={22} color={styles.address.color} />}
      <Typography type={TypographyTypes.SEMIBOLD16} numberOfLines={1} style={styles.address}>
        {text}
      </Typography>
      <Icon name="open_link" size={18} color={styles.group.color} />
    </Touchable>
  );
}

const createStyles = ({ text, quietText, border }: Colors) =>
  StyleSheet.create({
    content: { paddingHorizontal: 16, paddingTop: 16, gap: 24 },
    group: {
      marginBottom: 4,
      color: quietText,
    },
    row: {
      minHeight: 52,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      borderBottomWidth: 1,
      borderColor: border,
    },
    address: {
      flex: 1,
      color: text,
    },
  });
