import { View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TTeamMember } from '@/core/records';
import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { TeamMemberJobs } from './TeamMemberJobs';
import { TeamMemberLinks } from './TeamMemberLinks';

/** A member of a team with jobs and links; a skeleton while there is none. */
export function TeamMemberCard({ data }: { data?: TTeamMember }) {
  const styles = useThemeStyles(createStyles);

  if (!data) {
    return (
      <Card style={styles.card}>
        <ContentLoaderContainer height={107}>
          <Circle cx={35} cy={35} r={35} />
          <Rect x={82} y={8} width={140} height={16} rx={4} />
          <Rect x={82} y={38} width={90} height={24} rx={12} />
          <Rect x={0} y={82} width="100%" height={1} />
          {[0, 80, 160].map((x) => (
            <Rect key={x} x={x} y={93} width={60} height={14} rx={4} />
          ))}
        </ContentLoaderContainer>
      </Card>
    );
  }

  const { name, logo, jobs, links = [] } = data;
  return (
    <Card style={styles.card}>
      <View style={styles.person}>
        <RoundPicture uri={logo} size={70} name={name} />
        <View style={styles.texts}>
          <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
            {name}
          </Typography>
          <TeamMemberJobs jobs={jobs} />
        </View>
      </View>
      {links.length > 0 && (
        <>
          <View style={styles.line} />
          <TeamMemberLinks links={links} />
        </>
      )}
    </Card>
  );
}
