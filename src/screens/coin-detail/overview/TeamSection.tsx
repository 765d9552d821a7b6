import { StyleSheet, View } from 'react-native';

import { SectionTitle } from '@/components/layout/SectionTitle';
import { TeamMemberList } from '@/components/team/TeamMemberList';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

import { useTeam } from '../team/useTeam';
import { useOpenTab } from '../useOpenTab';

/** The first members of the coin's team. */
export function TeamSection() {
  const { t } = useLocale();
  const { data: team = [] } = useTeam();
  const openTeam = useOpenTab(RouteNames.COIN_DETAIL__TAB_TEAM);
  if (team.length === 0) return null;

  return (
    <View>
      <SectionTitle
        text={t('TEAM.header_label')}
        style={styles.title}
        all={openTeam && team.length > 1 ? { text: t('TEAM.view_all'), onPress: openTeam } : undefined}
      />
      <TeamMemberList data={team.slice(0, 3)} />
    </View>
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: 16 } });
