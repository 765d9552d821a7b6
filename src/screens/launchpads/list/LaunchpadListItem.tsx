import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { FundTierLabel } from '@/components/fundraising/FundTierLabel';
import { Card } from '@/components/layout/Card';
import { NameFirst } from '@/components/layout/NameFirst';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { PlatformsType } from '@/core/enums';
import { NOT_AVAILABLE, writeMultiple } from '@/core/format';
import type { TLaunchpad } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { LaunchpadListItemShield } from '../LaunchpadListItemShield';

interface LaunchpadListItemProps {
  data: TLaunchpad;
  type: PlatformsType;
  onPress: (launchpad: Pressed) => void;
}

/** A launchpad with what its sales have returned, and how many there are. */
export function LaunchpadListItem({ data, type, onPress }: LaunchpadListItemProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { name, image, rank, shield, avgRoi, projectCount } = data;
  const { active = 0, upcoming = 0, total = 0 } = projectCount ?? {};

  return (
    <TouchableScaleAnimated onPress={() => onPress(data)} style={styles.place}>
      <Card style={styles.card}>
        <NameFirst
          above={
            <View style={[styles.line, styles.head]}>
              <Roi label={t('LIST_ITEM.current_roi')} value={avgRoi?.current} goodFrom={1.5} />
              <Roi label={t('LIST_ITEM.ath_roi')} value={avgRoi?.ath} goodFrom={1} />
            </View>
          }
        >
          <View style={[styles.line, styles.body]}>
            <RoundPicture uri={image} size={28} name={name} />
            <Typography
              type={TypographyTypes.Subline_16_SB}
              numberOfLines={1}
              tone="main"
              style={styles.name}
            >
              {name}
            </Typography>
            <FundTierLabel tier={rank} label={t('LIST_ITEM.rank')} isHideIcon={(rank ?? 0) > 4} />
          </View>
        </NameFirst>
        <View style={[styles.line, styles.foot, !active && !upcoming && styles.quietFoot]}>
          <Count label={t('LIST_ITEM.project_counts.active')} count={active} dot={styles.activeDot} />
          <Count label={t('LIST_ITEM.project_counts.upcoming')} count={upcoming} dot={styles.upcomingDot} />
          <Typography type={TypographyTypes.Label_14_R} tone="quiet" style={styles.total}>
            {`${t('WIDGET.OVERVIEW.total_types', { type })} `}
            <Typography type={total ? TypographyTypes.Label_14_SB : TypographyTypes.Label_14_R} tone="main">
              {total}
            </Typography>
          </Typography>
        </View>
      </Card>
      <LaunchpadListItemShield shield={shield} />
    </TouchableScaleAnimated>
  );
}

/** A return of 0 is one that nobody knows. */
function Roi({ label, value, goodFrom }: { label: string; value: number | undefined; goodFrom: number }) {
  return (
    <Typography type={TypographyTypes.Label_14_R} tone="quiet">
      {`${label} `}
      <Typography
        type={value ? TypographyTypes.Label_14_SB : TypographyTypes.Label_14_R}
        tone={value && value >= goodFrom ? 'positive' : 'quiet'}
      >
        {value ? writeMultiple(value) : NOT_AVAILABLE}
      </Typography>
    </Typography>
  );
}

function Count({ label, count, dot }: { label: string; count: number; dot: object }) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.count}>
      <View style={[styles.dot, count > 0 && dot]} />
      <Typography type={TypographyTypes.Label_14_R} tone="quiet">
        {`${label} `}
        <Typography type={count ? TypographyTypes.Label_14_SB : TypographyTypes.Label_14_R} tone="main">
          {count || '-'}
        </Typography>
      </Typography>
    </View>
  );
}

const createStyles = ({ isDark, field, accent, positive }: Colors) => {
  const { palette } = StyleGuide;
  const scheme = isDark ? 'DM' : 'LM';
  return StyleSheet.create({
    place: { marginHorizontal: 16, marginBottom: 16 },
    card: { padding: 0, overflow: 'hidden' },
    line: { flexDirection: 'row', alignItems: 'center', columnGap: 12, rowGap: 4, paddingHorizontal: 12 },
    head: { flexWrap: 'wrap', justifyContent: 'space-between', paddingTop: 14 },
    body: { columnGap: 8, paddingVertical: 12 },
    name: { flex: 1 },
    foot: {
      flexWrap: 'wrap',
      paddingVertical: 10,
      backgroundColor: palette[`${scheme}_Color/Opacity/Nile blue 30%`],
    },
    quietFoot: { backgroundColor: field },
    count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: palette[`${scheme}_Color/Line/Tertiary`] },
    activeDot: { backgroundColor: positive },
    upcomingDot: { backgroundColor: accent },
    total: { marginLeft: 'auto' },
  });
};
