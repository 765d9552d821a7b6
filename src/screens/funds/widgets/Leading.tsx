import { StyleSheet } from 'react-native';

import { NOT_AVAILABLE } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

interface LeadingProps {
  name?: string;
  percent?: number;
}

/** The most frequent of many, with its share. */
export const Leading = ({ name, percent }: LeadingProps) => (
  <>
    <Typography type={TypographyTypes.SEMIBOLD16} tone="main" numberOfLines={1}>
      {name && (
        <Typography type={TypographyTypes.SEMIBOLD16} tone="accent">
          {'# '}
        </Typography>
      )}
      {name ?? NOT_AVAILABLE}
    </Typography>
    <Typography type={TypographyTypes.REGULAR12} tone="quiet" style={styles.percent}>
      {percent === undefined ? '' : `${percent}%`}
    </Typography>
  </>
);

const styles = StyleSheet.create({ percent: { marginTop: 8 } });
