import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BlockButton } from '@/components/controls/BlockButton';
import { Touchable } from '@/components/controls/Touchable';
import { BlockView } from '@/components/layout/BlockView';
import { Icon } from '@/components/pictures/Icon';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { COMMUNITY_LINKS, REVIEW_PAGE, STORE_PAGE } from '@/core/constants';
import { RouteNames } from '@/core/routes';
import { useGetRAppIsFontScale } from '@/core/store';
import { useLocale } from '@/i18n';
import {
  type Colors,
  type ImageName,
  StyleGuide,
  Typography,
  TypographyTypes,
  useThemeStyles,
} from '@/theme';

/** Where the people around the app meet, and where to turn with a problem. */
export function CommunityBlock() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const mainController = useController(MainController);

  const open = ({ url, icon }: Channel) => {
    const isInAppBrowser = !isMessenger(icon);
    mainController.openSite({ url, isInAppBrowser, screen: RouteNames.SETTINGS__MAIN });
  };

  return (
    <BlockView label={t('community')} subBlock={<ReviewAndShareApp />}>
      {channels.map((channel) => (
        <BlockButton
          key={channel.title}
          icon={channel.icon}
          title={channel.title}
          onPress={() => open(channel)}
        />
      ))}
      <BlockButton
        icon="bug"
        title={t('report_bug')}
        onPress={() => navigation.navigate(RouteNames.SETTINGS__ISSUE_REPORT)}
      />
    </BlockView>
  );
}

type Channel = { title: string; icon: ImageName; url: string };

const channels: Channel[] = [
  { title: 'Twitter', icon: 'twitter', url: COMMUNITY_LINKS.twitter },
  { title: 'Telegram News', icon: 'telegram', url: COMMUNITY_LINKS.telegramNews },
  { title: 'Telegram Fundraising', icon: 'telegram', url: COMMUNITY_LINKS.telegramFundraising },
  { title: 'Telegram Chat (EN)', icon: 'telegram', url: COMMUNITY_LINKS.telegramChatEn },
  { title: 'Telegram Chat (RU)', icon: 'telegram', url: COMMUNITY_LINKS.telegramChatRu },
  { title: 'Telegram Insights (RU)', icon: 'telegram', url: COMMUNITY_LINKS.telegramInsightsRu },
  { title: 'LinkedIn', icon: 'linkedin', url: COMMUNITY_LINKS.linkedin },
  { title: 'Support', icon: 'support', url: COMMUNITY_LINKS.support },
];

/** The messenger's own app opens these, not a browser in this one. */
const isMessenger = (icon: ImageName) => icon === 'telegram' || icon === 'support';

function ReviewAndShareApp() {
  const { t } = useLocale();
  const mainController = useController(MainController);
  const hasLargeText = useGetRAppIsFontScale();

  const share = () => mainController.share({ url: STORE_PAGE, screen: RouteNames.SETTINGS_STACK });
  const review = () =>
    mainController.openSite({
      url: REVIEW_PAGE,
      isInAppBrowser: false,
      screen: 'ReviewAndShareApp',
    });

  return (
    <View style={[styles.buttons, hasLargeText && styles.stacked]}>
      <ButtonApp image="share_2" text={t('share_app')} onPress={share} />
      <ButtonApp image="feedback" text={t('review_app')} onPress={review} />
    </View>
  );
}

interface ButtonAppProps {
  image: ImageName;
  text: string;
  onPress: () => void;
}

function ButtonApp({ image, text, onPress }: ButtonAppProps) {
  const { button, icon } = useThemeStyles(createStyles);
  return (
    <Touchable onPress={onPress} style={button}>
      <Icon name={image} style={icon} />
      <Typography
        type={TypographyTypes.REGULAR16}
        tone="main"
        numberOfLines={2}
        adjustsFontSizeToFit
        style={styles.buttonText}
      >
        {text}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  stacked: { flexDirection: 'column' },
  buttonText: { flexShrink: 1 },
});

const createStyles = ({ isDark, card, accent }: Colors) =>
  StyleSheet.create({
    button: {
      flex: 1,
      minHeight: 48,
      paddingHorizontal: 16,
      paddingVertical: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      borderRadius: 12,
      backgroundColor: card,
      ...StyleGuide.shadow(isDark),
    },
    icon: { width: 22, height: 22, tintColor: accent },
  });
