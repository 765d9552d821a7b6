import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProjectCard } from '@/components/fundraising/ProjectCard';
import { Fact } from '@/components/layout/Fact';
import { Unknown } from '@/components/layout/Unknown';
import { SocialActivityTwitterScore } from '@/components/social-activity/SocialActivityTwitterScore';
import type { CrowdsaleStatus } from '@/core/enums';
import { formatUtcDay, keepTogether } from '@/core/format';
import type { TLaunchpoolListItem, TNodeSaleListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { MoreCount, PictureName } from './PictureName';

interface SaleCardProps {
  data: TLaunchpoolListItem | TNodeSaleListItem;
  status: CrowdsaleStatus;
  onPress: (coin: Pressed) => void;
  /** Stands beside the date. */
  fact?: ReactNode;
  /** What is special about this kind of sale: facts with their value at the end. */
  children: ReactNode;
}

/** A project's launchpool or node sale: when it is, what it offers and who stands behind the project. */
export function SaleCard({ data, status, onPress, fact, children }: SaleCardProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { name, symbol, image, funds = [], twitterData } = data;
  const score = twitterData?.twitterScore;

  return (
    <ProjectCard
      head={
        <>
          <SaleDate data={data} status={status} />
          {fact}
        </>
      }
      name={name}
      image={image}
      category={symbol}
      onPress={() => onPress(data)}
    >
      {children}
      {(funds.length > 0 || typeof score === 'number') && (
        <View style={styles.project}>
          {funds.length > 0 && (
            <Fact place="end" label={t('LIST_ITEM.investors')}>
              <FirstOf all={funds} />
            </Fact>
          )}
          {typeof score === 'number' && (
            <Fact place="end" label={t('LIST_ITEM.x_score')}>
              <Typography
                type={score ? TypographyTypes.SEMIBOLD14 : TypographyTypes.REGULAR14}
                tone={score ? 'main' : 'quiet'}
              >
                {score}
              </Typography>
              <SocialActivityTwitterScore
                twitterScore={score}
                isHiddenTitle
                isHiddenLabels
                styleContainer={plain.bar}
              />
            </Fact>
          )}
        </View>
      )}
    </ProjectCard>
  );
}

function SaleDate({ data: { when, till }, status }: Pick<SaleCardProps, 'data' | 'status'>) {
  const { t } = useLocale();
  const label = { upcoming: 'LIST_ITEM.when', active: 'LIST_ITEM.till', past: 'LIST_ITEM.ended' } as const;
  const date = formatUtcDay(status === 'upcoming' ? when : till);
  return date ? <Fact label={t(label[status])}>{keepTogether(date)}</Fact> : <Unknown text="TBA" />;
}

/** The first one by its name, and how many more there are. */
export function FirstOf({ all }: { all: readonly { name?: string; image?: string }[] }) {
  const [first] = all;
  return first ? (
    <PictureName name={first.name ?? ''} image={first.image}>
      <MoreCount count={all.length - 1} />
    </PictureName>
  ) : (
    <Unknown type={TypographyTypes.SEMIBOLD14} />
  );
}

const plain = StyleSheet.create({
  // It shrinks before its label does.
  bar: { flex: 1, minWidth: 90, maxWidth: 150 },
});

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({ project: { gap: 12, paddingTop: 12, borderTopWidth: 1, borderColor: border } });
