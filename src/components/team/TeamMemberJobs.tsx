import { View } from 'react-native';

import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';

interface TeamMemberJobsProps {
  jobs?: string[];
  /** For a card that grows as wide as the jobs are. */
  isOneLine?: boolean;
}

export function TeamMemberJobs({ jobs = [], isOneLine }: TeamMemberJobsProps) {
  const styles = useThemeStyles(createStyles);
  if (jobs.length === 0) return null;

  return (
    <View style={[styles.jobs, isOneLine && styles.oneLine]}>
      {jobs.map((job, index) => (
        <View key={index} style={styles.job}>
          <Typography type={TypographyTypes.REGULAR12} tone="main">
            {job}
          </Typography>
        </View>
      ))}
    </View>
  );
}
