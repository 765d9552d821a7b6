import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { SocialActivityLatestFollowers } from '@/components/social-activity/SocialActivityLatestFollowers';
import { SocialActivityTwitterScoreWrapper } from '@/components/social-activity/SocialActivityTwitterScoreWrapper';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { TFundSocialActivity } from '@/core/records';
import { RouteNames } from '@/core/routes';
import type { Loaded } from '@/hooks/loaded';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';

import { Section } from './Section';

/** How much the fund counts on X, and whom it began to follow. */
export function SocialActivity({ of }: { of: Loaded<TFundSocialActivity | undefined> }) {
  const { t } = useLocale();
  const openCoin = useOpenCoin();
  const mainController = useController(MainController);
  const openSite = (url: string) =>
    mainController.openSite({ url, screen: RouteNames.FUND_DETAIL__TAB_OVERVIEW, isInAppBrowser: false });

  return (
    <Section title={t('SOCIAL_ACTIVITY.title')} of={of} isEmpty={isSilent} skeleton={skeleton}>
      {(activity) =>
        activity && (
          <View style={styles.cards}>
            {activity.twitter_score ? (
              <Card>
                <SocialActivityTwitterScoreWrapper data={activity} />
              </Card>
            ) : null}
            {activity.latest_followings?.length ? (
              <Card>
                <SocialActivityLatestFollowers
                  data={activity}
                  onNavigateToCoinDetail={(key) => openCoin({ key })}
                  onOpenSite={openSite}
                />
              </Card>
            ) : null}
          </View>
        )
      }
    </Section>
  );
}

const isSilent = (activity: TFundSocialActivity | undefined) =>
  !activity?.twitter_score && !activity?.latest_followings?.length;

const skeleton = (
  <ContentLoaderContainer height={300}>
    <Rect x={0} y={0} width="100%" height={90} rx={10} />
    <Rect x={0} y={102} width="100%" height={198} rx={10} />
  </ContentLoaderContainer>
);

const styles = StyleSheet.create({ cards: { gap: 12 } });
