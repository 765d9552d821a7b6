import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { Typography, TypographyTypes, useColors, useThemeStyles, type Colors, type ImageName } from '@/theme';

/** The codes or the links of a reward, and what to do with them. */
export function CheckRewardInfo({ codes }: { codes: string[] }) {
  const { t } = useLocale();
  const { isDark } = useColors();
  const isLink = findAddress(codes[0]) !== undefined;
  const Item = isLink ? PromoLinkItem : PromoCopyItem;

  return (
    <View style={layout.column}>
      <Icon name={isDark ? 'reward_dark' : 'reward_light'} size={60} />
      <Typography type={TypographyTypes.SEMIBOLD18} tone="main" style={layout.centred}>
        {t('BOTTOM_SHEET.reward_info_title')}
      </Typography>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={layout.centred}>
        {t(`BOTTOM_SHEET.reward_info_description${isLink ? '_link' : ''}`)}
      </Typography>
      {codes.map((code, place) => (
        <Item key={place} code={code} />
      ))}
      <BottomSafeArea />
    </View>
  );
}

function PromoLinkItem({ code }: { code: string }) {
  const mainController = useController(MainController);
  const url = findAddress(code);
  const open = () =>
    url && mainController.openSite({ url, isSecret: true, screen: RouteNames.EARN_HUB__REWARD_DETAIL });
  return <PromoRow text={code} icon="share_2" isLink onPress={open} />;
}

/**
 * Some addresses stand within a sentence. The name of a site has a dot: what has none is a secret code, and must not be
 * opened, which would tell it to whoever answers.
 */
const findAddress = (code = '') =>
  code.match(/https:\/\/[^\s/?#]+\.\S+/)?.[0].replace(/[.,;:!?)\]»”"']+$/, '');

function PromoCopyItem({ code }: { code: string }) {
  const [isCopied, setIsCopied] = useState(false);
  // A browser may refuse the clipboard; then no check mark claims a copy.
  const copy = () =>
    copyText(code).then(
      () => setIsCopied(true),
      () => {},
    );
  return <PromoRow text={code} icon={isCopied ? 'check' : 'copy'} isDone={isCopied} onPress={copy} />;
}

interface PromoRowProps {
  text: string;
  icon: ImageName;
  isLink?: boolean;
  isDone?: boolean;
  onPress: () => void;
}

function PromoRow({ text, icon, isLink = false, isDone = false, onPress }: PromoRowProps) {
  const styles = useThemeStyles(createStyles);
  const { accent } = useColors();
  return (
    <Touchable accessibilityRole={isLink ? 'link' : 'button'} onPress={onPress} style={styles.row}>
      <Typography
        type={TypographyTypes.SEMIBOLD16}
        tone={isLink ? 'accent' : 'main'}
        numberOfLines={1}
        style={styles.text}
      >
        {text}
      </Typography>
      <Icon name={icon} size={20} color={isDone ? accent : undefined} />
    </Touchable>
  );
}

const layout = StyleSheet.create({
  column: { alignItems: 'center', gap: 12, paddingTop: 20 },
  centred: { textAlign: 'center' },
});

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    row: {
      alignSelf: 'stretch',
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 16,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: border,
    },
    text: { flex: 1 },
  });
