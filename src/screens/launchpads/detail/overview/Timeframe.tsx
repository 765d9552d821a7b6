import { Touchable } from '@/components/controls/Touchable';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { Typography, TypographyTypes } from '@/theme';

interface TimeframeProps {
  /** What the analytics call the block. */
  block: 'Top 5 IDO' | 'Type Token Sales' | 'Project Categories';
  launchpadKey: string;
}

/** The year that a block is about. A press only tells that somebody would like to choose another. */
export const Timeframe = ({ block, launchpadKey }: TimeframeProps) => (
  <Touchable
    onPress={() =>
      analyticsLogEvent(EnumAnalyticsEventType.LAUNCHPAD_DETAIL_CLICK_TIMEFRAME, [block, launchpadKey])
    }
    touchMargin={12}
  >
    <Typography type={TypographyTypes.Label_14_SB} tone="accent">
      1Y
    </Typography>
  </Touchable>
);
