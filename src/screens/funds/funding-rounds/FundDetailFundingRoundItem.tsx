import { ProjectCard } from '@/components/fundraising/ProjectCard';
import { Fact } from '@/components/layout/Fact';
import { SocialActivityTwitterScore } from '@/components/social-activity/SocialActivityTwitterScore';
import { formatFundingRoundTypes, formatRoundDate, keepTogether, writeDollars } from '@/core/format';
import type { TFundingRoundListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { TypographyTypes } from '@/theme';

interface FundDetailFundingRoundItemProps {
  data: TFundingRoundListItem;
  onPress: (coin: Pressed) => void;
}

/** A round that the fund took part in. */
export function FundDetailFundingRoundItem({ data, onPress }: FundDetailFundingRoundItemProps) {
  const { t } = useLocale();
  const now = useNow('day');
  const { name, icon, category, raise, stage = '', twitterScore } = data;

  return (
    <ProjectCard
      head={
        <>
          <Fact label={t('FUNDING_ROUND_PREVIEW_CARD.date')}>{keepTogether(formatRoundDate(data, now))}</Fact>
          <Fact label={t('FUNDING_ROUND_PREVIEW_CARD.raise')}>{writeDollars(raise || undefined)}</Fact>
        </>
      }
      name={name}
      image={icon}
      category={category?.name}
      kind={formatFundingRoundTypes(stage)}
      onPress={() => onPress(data)}
    >
      {twitterScore !== undefined && (
        <SocialActivityTwitterScore
          twitterScore={twitterScore}
          isHiddenLabels
          labelTypography={TypographyTypes.REGULAR14}
        />
      )}
    </ProjectCard>
  );
}
