import { Tag } from '@/components/layout/Tag';
import { StyleGuide, useColors } from '@/theme';

/** What kind of investor it is, in a small coloured field. */
export function FundKind({ name }: { name: string }) {
  const { isDark } = useColors();
  const { DARKMOOD_FUND_LIST_TYPE_BG, LIGHTMOOD_FUND_LIST_TYPE_BG } = StyleGuide.palette;
  const backgroundColor = isDark ? DARKMOOD_FUND_LIST_TYPE_BG : LIGHTMOOD_FUND_LIST_TYPE_BG;

  return (
    <Tag tone="accent" numberOfLines={1} style={{ flexShrink: 1, backgroundColor }}>
      {name}
    </Tag>
  );
}
