import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { CustomRenderHtml } from '@/components/html/CustomRenderHtml';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { EndlessList } from '@/components/lists/EndlessList';
import { Icon } from '@/components/pictures/Icon';
import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';
import { RewardsSortBy } from '@/core/enums';
import type { TMissionHistoryItem } from '@/core/records';
import { useGetRAppLanguage, useRMissionsData } from '@/core/store';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { formatTaskDate } from './formatTaskDate';
import { HubPage } from './HubPage';
import { RewardsEmpty } from './rewards/RewardsEmpty';
import { useStoredPages } from './useStoredPages';

/** What the user has been given points for. */
export function TasksHistory() {
  const { t } = useLocale();
  const controller = useController(GamificationController);
  const { rows, reload } = useStoredPages({
    page: useRMissionsData(),
    load: (query) => controller.getMissionsHistory({ ...query, sortBy: RewardsSortBy.NEWEST }),
  });
  // A bonus may have been claimed meanwhile.
  useOnReturn(reload);

  return (
    <HubPage>
      <EndlessList
        of={rows}
        tabIndex={0}
        keyOf={({ id }) => String(id)}
        renderItem={(item) => <TasksItem item={item} />}
        placeholder={<TaskSkeleton />}
        nothing={<RewardsEmpty title={t('empty_tasks_history_title')} description={null} />}
      />
    </HubPage>
  );
}

function TasksItem({ item: { title, description, sum, dateOfReceive } }: { item: TMissionHistoryItem }) {
  const styles = useThemeStyles(createStyles);
  const language = useGetRAppLanguage();

  return (
    <View style={styles.task}>
      <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
        {title}
      </Typography>
      {description ? (
        <View style={styles.description}>
          <CustomRenderHtml
            horizontalPadding={30}
            renderHtmlProps={{ source: { html: description }, defaultTextProps: { style: styles.quiet } }}
          />
        </View>
      ) : null}
      <View style={styles.foot}>
        <Icon name="spaceship_2" size={20} />
        <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
          {sum}
        </Typography>
        <Typography type={TypographyTypes.SEMIBOLD15} tone="main" style={styles.date}>
          {formatTaskDate(dateOfReceive, language)}
        </Typography>
      </View>
    </View>
  );
}

function TaskSkeleton() {
  const styles = useThemeStyles(createStyles);
  const { width } = useWindowDimensions();

  return (
    <ContentLoaderContainer containerStyle={styles.task} height={138}>
      <Rect x={0} y={2} width={220} height={18} rx={4} />
      <Rect x={0} y={29} width={width - 30} height={66} rx={4} />
      <Rect x={0} y={116} width={50} height={22} rx={4} />
      <Rect x={width - 150} y={116} width={120} height={22} rx={4} />
    </ContentLoaderContainer>
  );
}

const createStyles = ({ border, quietText }: Colors) =>
  StyleSheet.create({
    task: {
      marginTop: 16,
      marginHorizontal: 15,
      paddingBottom: 20,
      borderBottomWidth: 1,
      borderColor: border,
    },
    description: { marginTop: 8 },
    quiet: { color: quietText },
    foot: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 16 },
    date: { marginLeft: 'auto' },
  });
