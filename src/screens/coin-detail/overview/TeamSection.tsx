import { StyleSheet, View } from 'react-native';

import { SectionTitle } from '@/components/layout/SectionTitle';
import { Faces } from '@/components/loaded/Faces';
import { TeamMemberList } from '@/components/team/TeamMemberList';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

import { useTeam } from '../team/useTeam';
import { useOpenTab } from '../useOpenTab';

/** The first members of the coin's team. */
export function TeamSection() {
  const { t } = useLocale();
  const team = useTeam();
  const openTeam = useOpenTab(RouteNames.COIN_DETAIL__TAB_TEAM);
  if (!openTeam || team.data?.length === 0) return null;

  return (
    <View>
      <SectionTitle
        text={t('TEAM.header_label')}
        style={styles.title}
        all={team.data && team.data.length > 1 ? { text: t('TEAM.view_all'), onPress: openTeam } : undefined}
      />
      <Faces of={team} skeleton={<TeamMemberList data={[]} />} isPart>
        {(members) => <TeamMemberList data={members.slice(0, 3)} />}
      </Faces>
    </View>
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: 16 } });
