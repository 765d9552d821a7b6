import { StyleSheet, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { ProjectCard } from '@/components/fundraising/ProjectCard';
import { Fact } from '@/components/layout/Fact';
import { Unknown } from '@/components/layout/Unknown';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { SocialActivityTwitterScore } from '@/components/social-activity/SocialActivityTwitterScore';
import { EnumFundType } from '@/core/enums';
import { formatCount, formatFundingRoundTypes, formatRoundDate, keepTogether } from '@/core/format';
import type { TFundingRoundListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { MoreCount, PictureName } from '../PictureName';

interface FundingRoundsListItemProps {
  item: TFundingRoundListItem;
  onPress: (coin: Pressed) => void;
}

/** A funding round: when it was, how much it brought, how well known the project is, and who paid. */
export function FundingRoundsListItem({ item, onPress }: FundingRoundsListItemProps) {
  const { t } = useLocale();
  const now = useNow('day');
  const write = useWriteAmount();
  const { name, icon, category, date, raise, stage = '', funds = [], followersCount, twitterScore } = item;

  return (
    <ProjectCard
      head={
        <>
          {date ? (
            <Fact label={t('CARD.date')}>{keepTogether(formatRoundDate(item, now))}</Fact>
          ) : (
            <Unknown />
          )}
          <Fact label={t('CARD.raise')}>{write(raise, { withLetters: true })}</Fact>
        </>
      }
      name={name}
      image={icon}
      category={category?.name}
      kind={formatFundingRoundTypes(stage)}
      onPress={() => onPress(item)}
    >
      {followersCount !== undefined || twitterScore ? (
        <Fame followersCount={followersCount} twitterScore={twitterScore} />
      ) : null}
      {funds.length > 0 && <Investors funds={funds} />}
    </ProjectCard>
  );
}

function Fame({
  followersCount,
  twitterScore,
}: Pick<TFundingRoundListItem, 'followersCount' | 'twitterScore'>) {
  const { t } = useLocale();
  return (
    <View style={plain.fame}>
      {followersCount !== undefined && (
        <Fact place="below" label={t('CARD.followers')}>
          {formatCount(followersCount)}
        </Fact>
      )}
      {twitterScore ? (
        <View style={plain.score}>
          <Typography type={TypographyTypes.REGULAR12} tone="quiet">
            {`${t('CARD.x_score')} `}
            <Typography type={TypographyTypes.SEMIBOLD12} tone="main">
              {twitterScore}
            </Typography>
          </Typography>
          <SocialActivityTwitterScore
            twitterScore={twitterScore}
            isHiddenTitle
            isHiddenLabels
            styleContainer={plain.scoreBar}
          />
        </View>
      ) : null}
    </View>
  );
}

/** How many investors are shown by their picture alone, behind the first. */
const SIGNS = 3;

function Investors({ funds }: { funds: NonNullable<TFundingRoundListItem['funds']> }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const [first, ...others] = funds;
  if (!first) return null;

  return (
    <Fact place="below" label={t('CARD.investors')}>
      <PictureName name={first.name} image={first.image}>
        {first.type === EnumFundType.LEAD && (
          <Typography type={TypographyTypes.UI_Elements_10_M_CAPS} tone="accent">
            {t('CARD.lead').toUpperCase()}
          </Typography>
        )}
        {others.length > 0 && (
          <View style={plain.signs}>
            {others.slice(0, SIGNS).map(({ name, image }, index) => (
              <View key={index} style={[styles.sign, index > 0 && plain.behind]}>
                <RoundPicture uri={image} size={20} name={name} />
              </View>
            ))}
          </View>
        )}
        <MoreCount count={others.length - SIGNS} />
      </PictureName>
    </Fact>
  );
}

const plain = StyleSheet.create({
  fame: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  score: { gap: 8, minWidth: 115 },
  scoreBar: { minWidth: 115 },
  signs: { flexDirection: 'row' },
  behind: { marginLeft: -5 },
});

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({
    // The ring sets it off from the one that it covers.
    sign: { padding: 1, borderRadius: 11, backgroundColor: background },
  });
