import { StyleSheet, View } from 'react-native';

import { Copy } from '@/components/controls/Copy';
import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { displayWalletName } from '@/core/format';
import { useGetRPortfolioTrackerSelected } from '@/core/store';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface WalletSwitchesProps {
  title: string;
  /** The addresses that are switched off. */
  hidden: readonly string[];
  onChange: (hidden: string[]) => void;
}

/** The wallets of the portfolio, each with a switch that leaves it out. */
export function WalletSwitches({ title, hidden, onChange }: WalletSwitchesProps) {
  const styles = useThemeStyles(createStyles);
  const wallets = useGetRPortfolioTrackerSelected()?.wallets ?? [];

  const toggle = (address: string) =>
    onChange(hidden.includes(address) ? hidden.filter((other) => other !== address) : [...hidden, address]);

  return (
    <>
      <Typography type={TypographyTypes.SEMIBOLD16} style={styles.title}>
        {title}
      </Typography>
      <View style={styles.box}>
        {wallets.map(({ id, address }, index) => (
          <View key={id} style={[styles.row, index > 0 && styles.line]}>
            <Typography type={TypographyTypes.REGULAR16} style={styles.address} numberOfLines={1}>
              {displayWalletName(address)}
            </Typography>
            <Copy data={address} />
            <View style={styles.end}>
              <SwitchStyled
                aria-label={displayWalletName(address)}
                value={!hidden.includes(address)}
                onChange={() => toggle(address)}
              />
            </View>
          </View>
        ))}
      </View>
    </>
  );
}

const createStyles = ({ text, border, strongBorder }: Colors) =>
  StyleSheet.create({
    title: { paddingVertical: 16, color: text },
    box: { borderWidth: 1, borderRadius: 10, borderColor: strongBorder },
    row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
    line: { borderTopWidth: 1, borderColor: border },
    address: { flexShrink: 1, color: text },
    end: { flexGrow: 1, alignItems: 'flex-end' },
  });
