import { ProjectCard } from '@/components/fundraising/ProjectCard';
import {
  daysFromToday,
  formatFundingRoundTypes,
  formatRoundDate,
  keepTogether,
  writeDollars,
} from '@/core/format';
import type { TFundRecentFundingRound } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

interface RecentFundingRoundPreviewProps {
  data: TFundRecentFundingRound;
  onPress: (coin: Pressed) => void;
}

/** When a project was paid for, with how much, and at which stage. */
export function RecentFundingRoundPreview({ data, onPress }: RecentFundingRoundPreviewProps) {
  const { t } = useLocale();
  const { coinKey, coinName, coinLogo, categoryName, date, showOnlyYear, raise, stage = '' } = data;
  const now = useNow('day');
  const days = date && !showOnlyYear ? -daysFromToday(date, now) : undefined;

  return (
    <ProjectCard
      head={
        <>
          <Typography type={TypographyTypes.REGULAR14} tone="quiet">
            {days !== undefined && (
              <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
                {days < 1
                  ? t('FUNDING_ROUND_PREVIEW_CARD.today')
                  : t('FUNDING_ROUND_PREVIEW_CARD.days_ago', { days })}
              </Typography>
            )}
            {` ${keepTogether(formatRoundDate(data, now))}`}
          </Typography>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
            {writeDollars(raise || undefined)}
          </Typography>
        </>
      }
      name={coinName}
      image={coinLogo}
      category={categoryName}
      kind={formatFundingRoundTypes(stage)}
      onPress={() => onPress({ key: coinKey, name: coinName, image: coinLogo })}
    />
  );
}
