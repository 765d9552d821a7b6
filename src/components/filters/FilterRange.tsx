import { StyleSheet, View } from 'react-native';

import type { FilterRangeProps } from './commonFilterScreens';
import { FilterRangeComponent } from './FilterRangeComponent';
import { FilterRangeScreenWrapper } from './FilterRangeScreenWrapper';

interface FilterRangeScreenProps {
  route: {
    params: {
      title: string;
      range?: FilterRangeProps;
      range1?: FilterRangeProps;
      range2?: FilterRangeProps;
      range3?: FilterRangeProps;
    };
  };
}

/** One range, or up to three that belong together. */
export function FilterRange({ route: { params } }: FilterRangeScreenProps) {
  const ranges = [params.range, params.range1, params.range2, params.range3];
  return (
    <FilterRangeScreenWrapper title={params.title}>
      <View style={styles.ranges}>
        {ranges.map((range, index) => range && <FilterRangeComponent key={index} {...range} />)}
      </View>
    </FilterRangeScreenWrapper>
  );
}

const styles = StyleSheet.create({ ranges: { gap: 32 } });
