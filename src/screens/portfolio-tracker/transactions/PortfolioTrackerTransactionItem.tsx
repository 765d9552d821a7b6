import { StyleSheet, View } from 'react-native';

import { useWriteDollars } from '@/components/coins/useWriteDollars';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { getTransactionIconByType, getTransactionType } from '@/components/portfolio/transactionTypes';
import { Networks } from '@/core/constants';
import { formatClockTime, formatPrice, renderHiddenPrice } from '@/core/format';
import type { TPortfolioTrackerTransaction } from '@/core/records';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import {
  PortfolioTrackerTransactionItemIcon,
  TRANSACTION_HEIGHT,
} from './PortfolioTrackerTransactionItemIcon';

interface PortfolioTrackerTransactionItemProps {
  data: TPortfolioTrackerTransaction;
  isHidden: boolean;
  onClick: (data: TPortfolioTrackerTransaction) => void;
}

/** What went out or came in. The rows of a swap read as one block. */
export function PortfolioTrackerTransactionItem({
  data,
  isHidden,
  onClick,
}: PortfolioTrackerTransactionItemProps) {
  const { type = 'SENT', network, timestamp, coin, price, value, swapId, swapPlace, transferRowSpan } = data;
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const writeDollars = useWriteDollars();
  const isReceived = type === 'RECEIVED';
  const amount = renderHiddenPrice(formatPrice(value, { preSymbol: isReceived ? '+ ' : '- ' }), isHidden);

  return (
    <Touchable style={styles.row} onPress={() => onClick(data)}>
      <PortfolioTrackerTransactionItemIcon data={data} />
      <View style={[styles.texts, !swapPlace && styles.line]}>
        <View style={styles.kind}>
          <View style={styles.pair}>
            <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
              {t(`TRANSACTION_ITEM.transaction_type.${isReceived ? 'received' : 'sent'}`)}
            </Typography>
            <Icon
              name={getTransactionIconByType(getTransactionType(type, Boolean(swapId), transferRowSpan))}
              size={16}
            />
          </View>
          <View style={styles.pair}>
            <View style={styles.network}>
              <Icon name={Networks[network]?.icon ?? 'portfolio_network_all'} size={16} />
            </View>
            <Typography type={TypographyTypes.REGULAR12} tone="quiet">
              {formatClockTime(timestamp)}
            </Typography>
          </View>
        </View>
        <View style={styles.amounts}>
          <Typography
            type={TypographyTypes.SEMIBOLD14}
            tone={isReceived ? 'positive' : 'negative'}
            numberOfLines={1}
          >
            {`${amount} ${coin?.symbol ?? ''}`}
          </Typography>
          <Typography type={TypographyTypes.REGULAR12} tone="quiet" numberOfLines={1}>
            {writeDollars(price * value, { isHidden })}
          </Typography>
        </View>
      </View>
    </Touchable>
  );
}

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    row: { height: TRANSACTION_HEIGHT, flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
    texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
    line: { borderTopWidth: 1, borderColor: border },
    kind: { gap: 8 },
    pair: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    network: { borderRadius: 8, overflow: 'hidden' },
    amounts: { flex: 1, alignItems: 'flex-end', gap: 8 },
  });
