import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import type { TCoinDetail } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { AmountField } from './AmountField';
import { useConverter, type Field } from './useConverter';

/** What an amount of the coin is worth in another currency, and the other way round. */
export function Converter({ coin }: { coin: TCoinDetail }) {
  const styles = useThemeStyles(createStyles);
  const navigation = useNavigation();
  const { t } = useLocale();
  const labelOf = useIconLabel();
  const { isFailed, refresh, fields, type, choose, swap } = useConverter(coin);

  const renderField = (field: Field) => {
    const { side, currency, text } = fields[field];
    return (
      <AmountField
        text={text}
        currency={currency}
        onChange={(typed) => type(field, typed)}
        onPressCurrency={() =>
          navigation.navigate(RouteNames.COIN_DETAIL__CONVERTER_SELECT_COIN, {
            defaultCoinKey: side?.key,
            onSubmit: (key, chosen) => choose(field, { key, type: chosen }),
          })
        }
      />
    );
  };

  return (
    <View>
      <Typography type={TypographyTypes.SEMIBOLD16} accessibilityRole="header" style={styles.title}>
        {t('COIN_CONVERTER.title')}
      </Typography>
      <View style={styles.card}>
        {isFailed ? (
          <NotLoaded onRetry={refresh} isPart />
        ) : (
          <>
            {renderField(0)}
            <View style={styles.divider}>
              <View style={styles.line} />
              <Touchable
                onPress={swap}
                touchMargin={6}
                aria-label={labelOf('arrows_switch')}
                style={styles.swap}
              >
                <Icon name="arrows_switch" size={16} />
              </Touchable>
            </View>
            {renderField(1)}
          </>
        )}
      </View>
    </View>
  );
}

const createStyles = ({ text, border, background }: Colors) =>
  StyleSheet.create({
    title: {
      marginBottom: 12,
      color: text,
    },
    card: { borderWidth: 1, borderRadius: 12, borderColor: border },
    // The button stands on the line and takes no room of its own.
    divider: { height: 1, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
    line: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: border },
    swap: {
      width: 32,
      height: 32,
      borderRadius: 16,
      borderWidth: 1,
      borderColor: border,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: background,
    },
  });
