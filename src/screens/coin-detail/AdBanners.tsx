import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Photo } from '@/components/pictures/Photo';
import { Picture } from '@/components/pictures/Picture';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TAdBanner } from '@/core/records';
import { useGetRAppSchemaIsDark } from '@/core/store';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

interface AdBannerProps {
  data: TAdBanner;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The card at the top of a coin's overview. */
export function AdBannerCoinDetailHeader({ data, containerStyle }: AdBannerProps) {
  const isDark = useGetRAppSchemaIsDark();
  const open = useOpenBanner(
    data,
    EnumAnalyticsEventType.COIN_DETAIL_OVERVIEW_AD_HEADER_CLICK,
    'AdBanCoinHeader',
  );

  return (
    <Touchable onPress={open} accessibilityRole="link" style={[styles.card, containerStyle]}>
      <View style={styles.texts}>
        <Typography type={TypographyTypes.REGULAR10} numberOfLines={1} tone="caption">
          {data.title}
        </Typography>
        <Typography type={TypographyTypes.SEMIBOLD15} numberOfLines={1} adjustsFontSizeToFit tone="main">
          {data.buttonText}
        </Typography>
      </View>
      <View style={styles.picture}>
        <Picture
          name={isDark ? 'ad_banner_bg_coin_detail_header_dark' : 'ad_banner_bg_coin_detail_header'}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <BannerSign uri={data.image} size={32} />
      </View>
    </Touchable>
  );
}

/** The slim button below a block of the coin's page. */
export function AdBannerCoinDetailButton({ data, containerStyle }: AdBannerProps) {
  const open = useOpenBanner(
    data,
    EnumAnalyticsEventType.COIN_DETAIL_OVERVIEW_AD_BUTTON_CLICK,
    'AdBanCoinBtn',
  );

  return (
    <Touchable onPress={open} accessibilityRole="link" style={[styles.button, containerStyle]}>
      <Typography
        type={TypographyTypes.SEMIBOLD15}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.buttonText}
      >
        {data.buttonText}
      </Typography>
      <BannerSign uri={data.icon} size={20} />
    </Touchable>
  );
}

function BannerSign({ uri, size }: { uri: string | undefined; size: number }) {
  if (!uri) return null;
  return <Photo source={uri} tintColor={BLUE} contentFit="contain" style={{ width: size, height: size }} />;
}

function useOpenBanner({ url, buttonText }: TAdBanner, event: EnumAnalyticsEventType, screen: string) {
  const mainController = useController(MainController);
  return () => {
    if (buttonText) analyticsLogEvent(event, [buttonText]);
    if (url) mainController.openSite({ url, isInAppBrowser: true, screen });
  };
}

const BLUE = StyleGuide.palette.Lightmood_Basic_blue;

const styles = StyleSheet.create({
  card: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: BLUE,
    overflow: 'hidden',
  },
  texts: { flex: 1, paddingHorizontal: 16, gap: 2 },
  picture: { width: 120, height: '100%', alignItems: 'center', justifyContent: 'center' },
  button: {
    height: 44,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: BLUE,
  },
  buttonText: { flexShrink: 1, color: BLUE },
});
