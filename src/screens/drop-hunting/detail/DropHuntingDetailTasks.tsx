import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Chips } from '@/components/controls/Chips';
import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { CustomRenderHtml } from '@/components/html/CustomRenderHtml';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { TDropHuntingActivityDetail, TDropHuntingTask } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { toSafeUrl } from '@/platform/webAddress';
import { Typography, TypographyTypes } from '@/theme';

import { chooseTasks } from './chooseTasks';
import { DropHuntingTaskPreview } from './DropHuntingTaskPreview';

/** What has to be done for a reward. Each task explains itself in a sheet. */
export function DropHuntingDetailTasks({ activity }: { activity: TDropHuntingActivityDetail }) {
  const { t } = useLocale();
  const sheet = useRef<SheetHandle>(null);
  const [selectedTypes, setSelectedTypes] = useState<string[]>([]);
  const [opened, setOpened] = useState<TDropHuntingTask>();
  const { types, selected, tasks } = chooseTasks(activity.tasks, selectedTypes);

  const toggle = (type: string) =>
    setSelectedTypes(selected.includes(type) ? selected.filter((one) => one !== type) : [...selected, type]);
  const open = (task: TDropHuntingTask) => {
    setOpened(task);
    sheet.current?.present();
  };

  return (
    <View style={styles.column}>
      <Typography type={TypographyTypes.SEMIBOLD18} tone="main" accessibilityRole="header">
        {t('instructions_for_task_label')}
      </Typography>
      {types.length > 0 && (
        <ScrolledRow style={styles.wide} contentContainerStyle={styles.chips}>
          {types.map((type) => (
            <Chips key={type} text={type} isSelected={selected.includes(type)} onPress={() => toggle(type)} />
          ))}
        </ScrolledRow>
      )}
      {tasks.map((task, index) => (
        <TouchableScaleAnimated key={index} onPress={() => open(task)}>
          <DropHuntingTaskPreview task={task} />
        </TouchableScaleAnimated>
      ))}
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={opened?.title ?? ''}
        renderContent={() => opened && <Instructions task={opened} />}
      />
    </View>
  );
}

function Instructions({ task }: { task: TDropHuntingTask }) {
  const controller = useController(MainController);
  const { description = '', buttonName, buttonUrl = '' } = task;
  const url = toSafeUrl(buttonUrl);

  return (
    <View style={styles.instructions}>
      <CustomRenderHtml renderHtmlProps={{ source: { html: description } }} />
      {url ? (
        <Button
          type="blue"
          text={buttonName || new URL(url).host}
          onPress={() =>
            controller.openSite({ url, screen: RouteNames.DROP_HUNTING__DETAIL, isInAppBrowser: false })
          }
        />
      ) : null}
      <BottomSafeArea />
    </View>
  );
}

const MARGIN = 16;

const styles = StyleSheet.create({
  column: { gap: 12 },
  // The chips scroll up to the edges of the screen.
  wide: { marginHorizontal: -MARGIN },
  chips: { gap: 8, paddingHorizontal: MARGIN },
  instructions: { gap: 16, paddingTop: 12 },
});
