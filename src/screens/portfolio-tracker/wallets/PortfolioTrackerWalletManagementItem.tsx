import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { Copy } from '@/components/controls/Copy';
import { SwipeableItem } from '@/components/controls/SwipeableItem';
import { Touchable } from '@/components/controls/Touchable';
import { CopyWithN, displayWalletName } from '@/core/format';
import type { TPortfolioTrackerWallet } from '@/core/records';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface PortfolioTrackerWalletManagementItemProps {
  data: TPortfolioTrackerWallet;
  /** Whether the portfolio in sight follows it. */
  isSelected: boolean;
  onPress: () => void;
  onDelete: () => void;
}

export function PortfolioTrackerWalletManagementItem({
  data: { address },
  isSelected,
  onPress,
  onDelete,
}: PortfolioTrackerWalletManagementItemProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <SwipeableItem
      rightActions={[
        {
          icon: 'bin',
          text: t('LIST_ITEM.swipe_action.delete'),
          onPress: onDelete,
          viewStyle: styles.delete,
        },
      ]}
    >
      <View style={styles.row}>
        <Touchable
          onPress={onPress}
          accessibilityRole="checkbox"
          aria-checked={isSelected}
          aria-label={displayWalletName(address)}
          style={styles.wallet}
        >
          <CheckBox isSelected={isSelected} />
          <Typography type={TypographyTypes.REGULAR16} tone="main">
            {displayWalletName(address)}
          </Typography>
        </Touchable>
        <Copy onPress={() => CopyWithN(address)} />
      </View>
    </SwipeableItem>
  );
}

const createStyles = ({ background, strongBorder, negative }: Colors) =>
  StyleSheet.create({
    row: {
      height: 55,
      flexDirection: 'row',
      alignItems: 'center',
      paddingRight: 8,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: strongBorder,
      backgroundColor: background,
    },
    wallet: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 12 },
    delete: { borderRadius: 10, backgroundColor: negative },
  });
