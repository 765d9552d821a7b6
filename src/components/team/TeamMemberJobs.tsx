import { View } from 'react-native';

import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';

export function TeamMemberJobs({ jobs = [] }: { jobs?: string[] }) {
  const styles = useThemeStyles(createStyles);
  if (jobs.length === 0) return null;

  return (
    <View style={styles.jobs}>
      {jobs.map((job, index) => (
        <View key={index} style={styles.job}>
          <Typography type={TypographyTypes.REGULAR12} style={styles.name}>
            {job}
          </Typography>
        </View>
      ))}
    </View>
  );
}
