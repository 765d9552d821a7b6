import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Header } from '@/components/layout/Header';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { Pressed } from '@/core/routeParams';
import { Typography, TypographyTypes } from '@/theme';

interface CoinHeaderProps {
  coin?: Pick<Pressed, 'symbol' | 'name' | 'rank'>;
  picture?: string;
  /** The coin is still loading: there is a placeholder for its name, and room for its buttons. */
  isComing?: boolean;
  /** The buttons at the right. */
  children?: ReactElement;
}

/** The header of a coin's page: the coin's picture, its name and its rank, and what can be done with it. */
export function CoinHeader({
  coin: { symbol, name, rank } = {},
  picture,
  isComing,
  children,
}: CoinHeaderProps) {
  const label = symbol || name;

  return (
    <Header
      left={{
        goBack: true,
        render: () =>
          label ? <Title label={label} rank={rank} picture={picture} /> : isComing && <TitlePlaceholder />,
      }}
      right={{
        render: () => <View style={isComing ? styles.buttonsPlace : styles.buttons}>{children}</View>,
      }}
    />
  );
}

function Title({ label, rank, picture }: { label: string; rank?: number; picture?: string }) {
  const place = rank ? `#${rank}` : '';

  return (
    <View style={styles.title}>
      <RoundPicture uri={picture} size={25} name={label} />
      <View
        accessible
        accessibilityRole="header"
        aria-label={[label, place].join(' ').trim()}
        style={styles.texts}
      >
        <View style={styles.line}>
          <Typography type={TypographyTypes.SEMIBOLD18} tone="main" numberOfLines={1} adjustsFontSizeToFit>
            {label}
          </Typography>
        </View>
        <View style={styles.line}>
          <Typography type={TypographyTypes.REGULAR16} tone="quiet">
            {place}
          </Typography>
        </View>
      </View>
    </View>
  );
}

const TitlePlaceholder = () => (
  <ContentLoaderContainer height={LINE} containerStyle={styles.titlePlace}>
    <Circle cx={12.5} cy={LINE / 2} r={12.5} />
    <Rect x={33} y={9} width={80} height={17} rx={4} />
  </ContentLoaderContainer>
);

const LINE = 35;
const GAP = 8;

const styles = StyleSheet.create({
  titlePlace: { height: LINE },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Where the rank doesn't fit beside the name, it goes to a second line, which is cut off.
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 5,
    height: LINE,
    marginRight: -16,
    overflow: 'hidden',
  },
  line: { maxWidth: '100%', height: LINE, justifyContent: 'center' },
  buttons: { flexDirection: 'row', gap: GAP, paddingLeft: GAP },
  // As wide as three buttons, so that the title doesn't move when they appear.
  buttonsPlace: { width: 3 * (GAP + LINE) },
});
