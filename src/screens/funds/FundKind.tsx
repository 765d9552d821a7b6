import { StyleSheet } from 'react-native';

import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

/** What kind of investor it is, in a small coloured field. */
export function FundKind({ name }: { name: string }) {
  const styles = useThemeStyles(createStyles);
  return (
    <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} style={styles.kind}>
      {name}
    </Typography>
  );
}

const createStyles = ({ isDark, accent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    kind: {
      flexShrink: 1,
      paddingHorizontal: 8,
      paddingVertical: 3,
      borderRadius: 10,
      overflow: 'hidden',
      color: accent,
      backgroundColor: isDark ? palette.DARKMOOD_FUND_LIST_TYPE_BG : palette.LIGHTMOOD_FUND_LIST_TYPE_BG,
    },
  });
};
