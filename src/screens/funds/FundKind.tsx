import { StyleSheet, View } from 'react-native';

import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

/** What kind of investor it is, in a small coloured field. */
export function FundKind({ name }: { name: string }) {
  const { isDark } = useColors();
  const { DARKMOOD_FUND_LIST_TYPE_BG, LIGHTMOOD_FUND_LIST_TYPE_BG } = StyleGuide.palette;

  return (
    <View
      style={[
        styles.field,
        { backgroundColor: isDark ? DARKMOOD_FUND_LIST_TYPE_BG : LIGHTMOOD_FUND_LIST_TYPE_BG },
      ]}
    >
      <Typography type={TypographyTypes.REGULAR12} tone="accent" numberOfLines={1}>
        {name}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexShrink: 1, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10 },
});
