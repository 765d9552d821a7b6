import { Fragment } from 'react';

import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { getCountdown, type TUnlockEvent } from '../unlockEvents';
import { useVestingModel } from '../VestingContext';

/** "5 d away", "in 1 y 4 d", "2 m ago": how far an event is from today. */
export function CountdownText({ event }: { event: TUnlockEvent }) {
  const { t } = useLocale();
  const { today } = useVestingModel();
  const { day, isNearest, type } = event;
  const { years, months, days } = getCountdown(today, day);

  const isAhead = type === 'upcoming';
  const isDaysAhead = (distance: number) => isAhead && !years && !months && days === distance;
  if (isDaysAhead(0)) return <Whole text={t('UNLOCK_EVENTS.CARD.today')} />;
  if (isDaysAhead(1)) return <Whole text={t('UNLOCK_EVENTS.CARD.tomorrow')} />;

  const parts = [
    [years, 'y'],
    [months, 'm'],
    [days, 'd'],
  ] as const;
  return (
    <Typography type={TypographyTypes.REGULAR14} tone="main">
      {isAhead && !isNearest && `${t('UNLOCK_EVENTS.CARD.date_prefix_in')} `}
      {parts.map(
        ([count, unit]) =>
          count > 0 && (
            <Fragment key={unit}>
              <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
                {count}
              </Typography>
              {` ${t(`UNLOCK_EVENTS.CARD.date_format.${unit}`)} `}
            </Fragment>
          ),
      )}
      {isNearest
        ? t('UNLOCK_EVENTS.CARD.date_postfix_away')
        : !isAhead && t('UNLOCK_EVENTS.CARD.date_postfix_ago')}
    </Typography>
  );
}

function Whole({ text }: { text: string }) {
  return (
    <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
      {text}
    </Typography>
  );
}
