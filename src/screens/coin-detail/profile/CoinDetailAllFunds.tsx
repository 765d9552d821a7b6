import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useOpenFund } from '@/hooks/useOpenFund';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { SecondaryScreen } from '../SecondaryScreen';

/** Everybody who invested in the coin. */
export function CoinDetailAllFunds() {
  const styles = useThemeStyles(createStyles);
  const openFund = useOpenFund();
  const { t } = useLocale();
  const { investorsList } = useCoinDetail();

  return (
    <SecondaryScreen title={t('header.title')} contentStyle={styles.list}>
      {investorsList?.investors?.map(({ slug, name, image }) => (
        <Touchable key={slug} onPress={() => openFund({ key: slug, name, image })} style={styles.row}>
          <RoundPicture uri={image} size={32} name={name} />
          <Typography type={TypographyTypes.REGULAR16} numberOfLines={1} style={styles.name}>
            {name}
          </Typography>
        </Touchable>
      ))}
    </SecondaryScreen>
  );
}

const createStyles = ({ text, border }: Colors) =>
  StyleSheet.create({
    list: { paddingHorizontal: 16, paddingTop: 8 },
    row: {
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      borderBottomWidth: 1,
      borderColor: border,
    },
    name: {
      flex: 1,
      color: text,
    },
  });
