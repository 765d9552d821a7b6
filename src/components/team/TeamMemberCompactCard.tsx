import { useWindowDimensions, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TTeamMember } from '@/core/records';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { TeamMemberJobs } from './TeamMemberJobs';

interface TeamMemberCompactCardProps {
  data?: TTeamMember;
  /** A lone member takes the whole width of the screen's column. */
  isFull: boolean;
}

export function TeamMemberCompactCard({ data, isFull }: TeamMemberCompactCardProps) {
  const styles = useThemeStyles(createStyles);
  const { width } = useWindowDimensions();
  const widths = isFull ? { width: width - 32 } : { minWidth: width - 100 };

  if (!data) {
    return (
      <Card style={[styles.compactCard, widths]}>
        <ContentLoaderContainer containerStyle={StyleGuide.commonStyles.fl1} height={55}>
          <Circle cx={27.5} cy={27.5} r={27.5} />
          <Rect x={67} y={6} width={120} height={14} rx={4} />
          <Rect x={67} y={30} width={80} height={22} rx={11} />
        </ContentLoaderContainer>
      </Card>
    );
  }
  return (
    <Card style={[styles.compactCard, widths]}>
      <RoundPicture uri={data.logo} size={55} name={data.name} />
      <View style={styles.compactTexts}>
        <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
          {data.name}
        </Typography>
        <TeamMemberJobs jobs={data.jobs} isOneLine={!isFull} />
      </View>
    </Card>
  );
}
