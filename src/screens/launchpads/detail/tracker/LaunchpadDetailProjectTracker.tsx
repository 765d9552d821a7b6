import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceChip } from '@/components/controls/ChoiceChip';
import { SwitcherAnimated, type SwitcherItem } from '@/components/controls/SwitcherAnimated';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { Faces } from '@/components/loaded/Faces';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import type { TProjectsFundingPoint } from '@/core/records';
import { useLocale } from '@/i18n';

import { useLaunchpadDetail } from '../LaunchpadDetailContext';
import { trackerPeriods, type TrackerPeriod, type TrackerType } from './fundingYears';
import { LaunchpadDetailProjectTrackerComponent } from './LaunchpadDetailProjectTrackerComponent';

/** How many projects a launchpad had and what they raised, over the last year; a sheet goes further back. */
export function LaunchpadDetailProjectTracker() {
  const { t } = useLocale();
  const { projectsFundingTracker } = useLaunchpadDetail();
  const types = useTypes();
  const [type, setType] = useState<TrackerType>('raise');
  const sheet = useRef<SheetHandle>(null);

  return (
    <Faces
      of={projectsFundingTracker}
      skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.place }} />}
      isPart
    >
      {(points) => (
        <View>
          <SectionTitle
            text={t('PROJECT_FUNDING_TRACKER.title')}
            all={{ text: t('PROJECT_FUNDING_TRACKER.view_all'), onPress: () => sheet.current?.present() }}
          />
          <View style={styles.column}>
            <SwitcherAnimated
              data={types}
              selectedItem={type}
              onSelect={setType}
              containerStyle={styles.switch}
            />
            <LaunchpadDetailProjectTrackerComponent data={points} type={type} period="1Y" />
          </View>
          <BottomSheetModalCustom
            forwardRef={sheet}
            title={t('PROJECT_FUNDING_TRACKER.title')}
            renderContent={() => <AllBars points={points} firstType={type} />}
          />
        </View>
      )}
    </Faces>
  );
}

/** The same with a choice of its own, which leaves the page as it is. */
function AllBars({
  points,
  firstType,
}: {
  points: readonly TProjectsFundingPoint[];
  firstType: TrackerType;
}) {
  const { t } = useLocale();
  const types = useTypes();
  const [type, setType] = useState(firstType);
  const [period, setPeriod] = useState<TrackerPeriod>('1Y');

  return (
    <View style={[styles.column, styles.sheet]}>
      <SwitcherAnimated data={types} selectedItem={type} onSelect={setType} itemStyle={styles.half} />
      <View style={styles.periods}>
        {periods.map((one) => (
          <ChoiceChip
            key={one}
            text={t(`PROJECT_FUNDING_TRACKER.periods.${one === 'ALL' ? 'all' : one}`)}
            isChosen={one === period}
            onPress={() => setPeriod(one)}
          />
        ))}
      </View>
      <LaunchpadDetailProjectTrackerComponent data={points} type={type} period={period} />
      <BottomSafeArea />
    </View>
  );
}

const periods = ['1Y', '2Y', '3Y', 'ALL'] as const satisfies (keyof typeof trackerPeriods)[];

function useTypes(): SwitcherItem<TrackerType>[] {
  const { t } = useLocale();
  return [
    { id: 'project', label: t('PROJECT_FUNDING_TRACKER.switch.project') },
    { id: 'raise', label: t('PROJECT_FUNDING_TRACKER.switch.raise') },
  ];
}

const styles = StyleSheet.create({
  place: { height: 200 },
  column: { gap: 16 },
  switch: { alignSelf: 'flex-start' },
  sheet: { paddingTop: 16 },
  half: { flex: 1 },
  periods: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
