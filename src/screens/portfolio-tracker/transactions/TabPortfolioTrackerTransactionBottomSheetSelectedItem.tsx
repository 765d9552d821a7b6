/*
 * Shows the details of one transaction in a sheet that is steered by the store. A selected
 * transaction opens it, and its dismissal clears the selection again. Inside, the moved coins come
 * first, one part for each side of a swap, followed by rows of facts such as price, date, wallets,
 * network and hash. A coin leads to its own page, after the sheet has been told to close, and the
 * hash leads to the explorer of the network.
 */
import { useEffect, useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { getTransactionIconByType, getTransactionType } from '@/components/portfolio/transactionTypes';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { MainController } from '@/controllers/MainController';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { Networks } from '@/core/constants';
import { displayWalletName, formatMoment, formatPrice, renderHiddenPrice } from '@/core/format';
import type { TPortfolioTrackerTransaction, TPortfolioTrackerTransactionsData } from '@/core/records';
import { RouteNames } from '@/core/routes';
import {
  useGetRPortfolioIsTrackerHideBalance,
  useGetRPortfolioTrackerSelectedTransaction,
} from '@/core/store';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { describeRate } from './describeRate';
import { TransactionCoinPicture } from './TransactionCoinPicture';

interface SelectedItemProps {
  forwardRef: RefObject<SheetHandle | null>;
  /**
   * Base addresses by network. It may be missing altogether, or lack the network at hand.
   */
  transactionsExplorerUrl: TPortfolioTrackerTransactionsData['transactionsExplorerUrl'];
}

/** Everything about the transaction that was pressed. It opens by itself. */
export function TabPortfolioTrackerTransactionBottomSheetSelectedItem({
  forwardRef,
  transactionsExplorerUrl,
}: SelectedItemProps) {
  const controller = useController(PortfolioTrackerController);
  const selected = useGetRPortfolioTrackerSelectedTransaction();

  // Runs when the selection changes, not on each render. This is why onDismiss sets it back to
  // null: if the transaction stayed selected, choosing the same object again would change nothing
  // here and the sheet would remain closed.
  useEffect(() => {
    if (selected) forwardRef.current?.present();
  }, [selected, forwardRef]);

  // The content has to cope with an empty selection, since the sheet is rendered before anything
  // is chosen and again once the selection is cleared. In that state the title is empty and a
  // spinner takes the place of the content.
  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title=""
      renderTitle={() => selected && <Title transaction={selected} />}
      onDismiss={() => controller.setPortfolioTrackerSelectedTransaction(null)}
      renderContent={() =>
        selected ? (
          <Content
            transaction={selected}
            explorerUrl={transactionsExplorerUrl?.[selected.network]}
            onLeave={() => forwardRef.current?.dismiss()}
          />
        ) : (
          <ActivityIndicatorComponent wrapper={{ style: WAITING }} />
        )
      }
    />
  );
}

/**
 * Gives the spinner some height of its own while there are no details to fill the sheet.
 */
const WAITING = { height: 150 };

type TransactionProps = { transaction: TPortfolioTrackerTransaction };
type FactsProps = TransactionProps & { explorerUrl?: string };

/**
 * A transaction outside a swap is treated as a list of one, so both cases share the same markup.
 * The facts below are drawn once, from the selected transaction, and not for each part.
 */
function Content({ transaction, explorerUrl, onLeave }: FactsProps & Pick<PartProps, 'onLeave'>) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.content}>
      <View style={styles.box}>
        {(transaction.swapTransactions ?? [transaction]).map((part, index) => (
          <Part key={index} data={part} isFirst={index === 0} onLeave={onLeave} />
        ))}
      </View>
      <Facts transaction={transaction} explorerUrl={explorerUrl} />
      <BottomSafeArea />
    </View>
  );
}

function Title({ transaction: { type, swapId, transferRowSpan } }: TransactionProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  if (!type) return null;
  // Whatever isn't RECEIVED reads as sent. The parts below divide the types the same way.
  const direction = type === 'RECEIVED' ? 'received' : 'sent';
  // The order decides where several apply: a SENT transaction with a transferRowSpan of 2 is
  // titled as a transfer, even if it has a swapId as well. With neither of the two, the direction
  // is left.
  const kind = transferRowSpan ? 'transfer' : swapId ? 'swap' : direction;

  return (
    <View style={styles.title}>
      <Typography type={TypographyTypes.SEMIBOLD16} tone="main" accessibilityRole="header">
        {t(`BOTTOM_SHEET.TRANSACTION_DETAIL.transaction_type.${kind}`)}
      </Typography>
      <Icon
        name={getTransactionIconByType(getTransactionType(type, Boolean(swapId), transferRowSpan))}
        size={20}
      />
    </View>
  );
}

/**
 * Both sides of a swap use this, so the direction is read from each part's own type and not from
 * the selected transaction.
 */
interface PartProps {
  data: TPortfolioTrackerTransaction;
  isFirst: boolean;
  onLeave: () => void;
}

/** A coin that was moved, as the way to its page. */
function Part({ data: { type, coin, price, value }, isFirst, onLeave }: PartProps) {
  const openCoin = useOpenCoin();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const writeAmount = useWriteAmount();
  const isHidden = useGetRPortfolioIsTrackerHideBalance();
  const isReceived = type === 'RECEIVED';
  // The sign follows from the type: RECEIVED gives a plus, anything else a minus. The text then
  // goes through renderHiddenPrice, so that hidden balances apply to it too.
  const amount = renderHiddenPrice(formatPrice(value, { preSymbol: isReceived ? '+' : '-' }), isHidden);

  // Asks the sheet to close first, so that it doesn't stay above the coin's page.
  const leave = () => {
    onLeave();
    if (coin) openCoin(coin);
  };

  // A coin without a key can't be opened, so the press is disabled for it, as it is when there is
  // no coin at all. A coin without an icon is passed to the picture as undefined, while its symbol
  // is still written beside the amount.
  return (
    <Touchable onPress={leave} disabled={!coin?.key} style={[styles.part, !isFirst && styles.partLine]}>
      <View style={styles.pair}>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {t(`BOTTOM_SHEET.TRANSACTION_DETAIL.transaction_type.${isReceived ? 'received' : 'sent'}`)}
        </Typography>
        <Icon name={getTransactionIconByType(isReceived ? 'RECEIVED' : 'SENT')} size={16} />
      </View>
      <View style={styles.pair}>
        <TransactionCoinPicture coin={coin?.icon ? coin : undefined} />
        <View style={styles.amounts}>
          <Typography
            type={TypographyTypes.SEMIBOLD24}
            tone={isReceived ? 'positive' : 'negative'}
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {`${amount} ${coin?.symbol ?? ''}`}
          </Typography>
          <Typography type={TypographyTypes.REGULAR14} tone="quiet">
            {writeAmount(price * value, { isHidden })}
          </Typography>
        </View>
      </View>
    </Touchable>
  );
}

function Facts({ transaction, explorerUrl }: FactsProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const mainController = useController(MainController);
  const writeAmount = useWriteAmount();
  // Which way round the rate of a swap is read. It is local, so it starts from false whenever
  // these facts are mounted anew.
  const [isTurned, setIsTurned] = useState(false);
  const { type, price, timestamp, from, to, network, hash, swapTransactions } = transaction;
  // The user's own side: the receiver of what came in, the sender of what went out. It is shown
  // for swaps, where a single wallet row replaces those for from and to.
  const wallet = type === 'RECEIVED' ? to : from;
  // There is a rate for a swap with a price other than 0. In all other cases it is undefined, and
  // the price row falls back on the price itself.
  const rate = price && swapTransactions ? describeRate(swapTransactions, isTurned) : undefined;

  // One slash at the end of the base is dropped before another is added, so bases ending in "/tx"
  // and "/tx/" both lead to "/tx/" and the hash. Encoding keeps the hash a single path segment,
  // even if it holds a slash or a question mark.
  const openExplorer = () => {
    // Without an explorer for this network a press on the hash does nothing.
    if (!explorerUrl) return;
    mainController.openSite({
      url: `${explorerUrl.replace(/\/$/, '')}/${encodeURIComponent(hash)}`,
      isInAppBrowser: true,
      screen: RouteNames.PORTFOLIO_TRACKER__TAB_TRANSACTIONS,
      // The transaction tells whose wallet it is.
      isSecret: true,
    });
  };

  // A price of 0 or none is written as $0.00, also for a swap. The price row can be pressed just
  // when it shows a rate, and each press turns the rate round. A network that has no entry in
  // Networks gets the general icon instead of failing the whole sheet.
  return (
    <View>
      <Row
        label={t('BOTTOM_SHEET.TRANSACTION_DETAIL.price')}
        text={rate ?? (price ? writeAmount(price) : '$0.00')}
        onPress={rate ? () => setIsTurned(!isTurned) : undefined}
      >
        {rate && <Icon name="transaction_type_swap" style={styles.turn} />}
      </Row>
      <Row label={t('BOTTOM_SHEET.TRANSACTION_DETAIL.date')} text={formatMoment(timestamp)} />
      {swapTransactions ? (
        <Row label={t('BOTTOM_SHEET.TRANSACTION_DETAIL.wallet')} text={displayWalletName(wallet.address)} />
      ) : (
        <>
          <Row label={t('BOTTOM_SHEET.TRANSACTION_DETAIL.from')} text={displayWalletName(from.address)} />
          <Row label={t('BOTTOM_SHEET.TRANSACTION_DETAIL.to')} text={displayWalletName(to.address)} />
        </>
      )}
      <Row label={t('BOTTOM_SHEET.TRANSACTION_DETAIL.network')} text={network}>
        <View style={styles.network}>
          <Icon name={Networks[network]?.icon ?? 'portfolio_network_all'} size={16} />
        </View>
      </Row>
      <Row
        label={t('BOTTOM_SHEET.TRANSACTION_DETAIL.transaction_hash')}
        text={displayWalletName(hash)}
        onPress={openExplorer}
        isLast
      />
    </View>
  );
}

interface RowProps {
  label: string;
  text: string;
  /**
   * Its presence alone turns the row into a control: the text takes the accent colour and the row
   * becomes touchable.
   */
  onPress?: () => void;
  isLast?: boolean;
  /** Stands beside the text. */
  children?: ReactNode;
}

function Row({ label, text, onPress, isLast, children }: RowProps) {
  const styles = useThemeStyles(createStyles);
  const content = (
    <>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet">
        {label}
      </Typography>
      <View style={styles.value}>
        <Typography
          type={TypographyTypes.REGULAR14}
          tone={onPress ? 'accent' : 'main'}
          style={styles.valueText}
        >
          {text}
        </Typography>
        {children}
      </View>
    </>
  );
  // The line lies under a row, so the last one goes without.
  const row = [styles.fact, !isLast && styles.line];
  if (!onPress) return <View style={row}>{content}</View>;
  return (
    <Touchable onPress={onPress} style={row}>
      {content}
    </Touchable>
  );
}

/**
 * Both the value and its text may shrink, so a long value wraps within its side of the row,
 * aligned to the right, instead of pushing the label out. The minimum height lets such a row grow.
 */
const createStyles = ({ border, strongBorder, accent }: Colors) =>
  StyleSheet.create({
    title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    content: { paddingTop: 16, gap: 8 },
    box: { paddingHorizontal: 16, borderWidth: 1, borderRadius: 10, borderColor: strongBorder },
    part: { gap: 10, paddingVertical: 16 },
    partLine: { borderTopWidth: 1, borderColor: border },
    pair: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    amounts: { flex: 1, gap: 4 },
    fact: {
      minHeight: 45,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 24,
      paddingVertical: 8,
    },
    line: { borderBottomWidth: 1, borderColor: border },
    value: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
    valueText: { flexShrink: 1, textAlign: 'right' },
    turn: { width: 20, height: 20, tintColor: accent },
    network: { borderRadius: 8, overflow: 'hidden' },
  });
